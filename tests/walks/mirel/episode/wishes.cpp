#include "Mirel/episode/fennic/GameFennic01_05.h"
#include "Walk.h"

namespace {
// The season, and whether the friend on the left wishes for the first thing: as the bubble and the voice say.
std::pair<int, bool> asked(Child& child) {
    auto texts = Dictionary::readFile(child.game()->pack("strings_game.xml"));
    for (int i = 0; i < 8; i++)
        if (child.shows(texts[fmt::format("tooltip{}_{}", i / 2, i % 2)])) {
            EXPECT_TRUE(child.hears(fmt::format("narr_{}_{}.mp3", i / 2, i % 2))) << "the wish is only written";
            return {i / 2, i % 2};
        }
    throw std::runtime_error("nobody wishes for anything");
}
}

const Walk walk{"wishes", {Theme::Mirel, 6, 4}, [](Child& child) {
    allowMissing("heard: narr_");                          // chance deals the wishes
    for (int round = 0; round < 4; round++) {
        child.wait(round == 0 ? 1.3f : 4.6f);
        auto [scene, isFirstLeft] = asked(child);
        char letter = 'a' + scene;
        int count = std::array{2, 4, 4, 3}[scene];
        auto item = [=](int n) { return fmt::format("{}_3_{}.png", letter, n); };
        auto friendOn = [=](bool left) { return fmt::format("{}_{}.json", letter, left ? 1 : 2); };
        auto wantsFirst = friendOn(isFirstLeft), wantsLast = friendOn(!isFirstLeft);

        if (round == 0) {
            child.drag(item(1), wantsLast).wait(0.5f).look("not that one");
            for (auto& thing : child.things("*_3_*.png")) EXPECT_EQ(thing->opacity, 255) << "picked while the shelf faded in";
        }
        child.wait(2.6f).look("two wishes");             // it hears the whole wish
        if (count > 2) child.drag(item(2), wantsFirst).wait(0.2f);
        child.drag(item(1), wantsFirst).wait(0.2f).drag(item(count), wantsFirst).wait(0.2f);
        EXPECT_EQ(int(child.things("*_3_*.png").size()), count - 1) << "only the wished thing is taken, and only one";
        child.drag(item(count), wantsLast).wait(0.6f).look("both come true");
        if (Point spare; count > 2 && child.sees(item(2))) {
            spare = child.thing(item(2))->worldBox().middle();
            child.down(spare).wait(0.7f).up(spare);
        } else {
            child.wait(0.7f);
        }
        child.wait(1.2f);
        EXPECT_FALSE(child.sees("*_3_*.png")) << "what is in the hand when the round is won fades with the rest";
    }
}};
