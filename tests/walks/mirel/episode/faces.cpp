#include "Mirel/episode/fennic/GameFennic01_03.h"
#include "Mirel/episode/fennic/GameFennic01_04.h"
#include "Walk.h"
#include "driver/Sight.h"
#include <set>

namespace {
// Five riddles. `clues` are the frames that give a friend away, with {} for the name.
Walk::Play guess(std::string clues, std::string faces, std::string ring, std::string cross) {
    return [=](Child& child) {
        auto face = [&](bool isRight) {
            for (auto name : {"dabu", "fennic", "gavi", "hulm", "kukku", "mirel", "nemt", "sisel"})
                if (child.sees(faces + name + ".png") && child.sees(fmt::format(fmt::runtime(clues), name)) == isRight) return faces + name + ".png";
            return std::string();
        };
        std::set<std::string> met;
        for (int round = 0; round < 5; round++) {
            child.wait(round == 0 ? 1 : 4).look(fmt::format("riddle {}", round + 1));
            if (face(true).empty()) return;                       // a slow child's second try came when the cross had gone
            EXPECT_FALSE(sight::Paint(child.thing(fmt::format(fmt::runtime(clues), "*"))).empty()) << "nothing gives the friend away";
            EXPECT_TRUE(met.insert(face(true)).second) << "nobody comes twice";
            if (round == 0) {
                child.tap(face(false)).wait(0.3f).tap(face(true)).wait(0.1f).look("somebody else");
                EXPECT_TRUE(child.sees(cross));
                child.wait(4);
                EXPECT_EQ(child.game()->cardCount, 0) << "no face counts while the cross shows";
            }
            for (int tap = 0; tap < 9 && !child.sees(ring) && !face(true).empty(); tap++) child.tap(face(true)).wait(0.1f);
            child.wait(round == 0 ? 1.1f : 1.8f);
            if (round < 2) child.look("there you are");
            child.wait(round == 0 ? 1.5f : 0.8f);
            if (round == 0) child.look("a card");
        }
    };
}
}

const Walk walks[] = {
    {"surprise", {Theme::Mirel, 6, 2}, guess("{}_full.png", "f_", "e_1.png", "e_2.png")},
    {"shadowplay", {Theme::Mirel, 6, 3}, guess("{}*_shadow.png", "a_", "b_1.png", "b_2.png")},
};
