#include "Mirel/song/rowing/SongGame_4.h"
#include "driver/Sight.h"
#include "sound/Heard.h"
#include "song.h"

namespace {
void remember(Child& child) {
    Ref<RowingMemory> game = child.first<RowingMemory>();
    for (char round : {'a', 'b', 'c'}) {
        auto onBoard = fmt::format("1_1_{}_[1-6].png", round), inScene = fmt::format("1_2_{}_[1-6].png", round);
        child.until([&] { return child.sees(onBoard); }).wait(1.6f);
        auto shown = sight::nameOf(child.thing(onBoard)).replace(2, 1, "2");   // the same thing, elsewhere
        if (round == 'a' && !isCalm(child)) child.look("the board").tap(512, 300);   // it would leave by itself
        child.until([&] { return child.sees(inScene); }).wait(1.6f);
        if (child.round == 0) child.look(fmt::format("scene {}", round));

        auto all = child.things(inScene);
        if (!isCalm(child)) child.tap(all[all[0] == child.thing(shown)]).tap(shown).wait(1);
        EXPECT_EQ(game->curStage, round - 'a') << "No answer counts while a wrong one shakes";
        for (int taps = 0; taps < 5 && game->curStage == round - 'a'; taps++) child.tap(shown).wait(1);   // a stray finger's picture may still shake
        child.wait(4.2f);
        if (round == 'a' && !isCalm(child)) child.look("a card");   // who looks at it for long misses the next board
    }
}

const std::string boat = "2_avatar.json", puffer = "2_bg_[ab].json", flag = "2_bg_d.json";

// Round the islands, a few strokes at a time; and down the river, as long as there is nothing to row to.
void rowUntil(Child& child, const std::function<Ref<Node>()>& next, const std::function<bool()>& isThere) {
    for (int strokes = 0; !isThere(); strokes++) {
        if (strokes > 200) throw std::runtime_error("The boat is stuck");
        auto goal = next();
        sight::Ground water(boat, 64, "2_animal_?.json");
        auto way = water.way(Aim(boat).foot(), goal ? Aim(goal).foot() : Point(W - 60, H / 2));
        auto finger = way[std::min<size_t>(14, way.size() - 1)];
        child.down(finger).wait(0.4f).up(finger);
    }
}

Ref<Node> leftmost(Child& child, const std::string& name) {
    auto all = child.things(name);
    return all.empty() ? nullptr : std::ranges::min(all, {}, [](auto& it) { return it->worldBox().x; });
}

void row(Child& child) {
    Ref<RowingRiver> river = child.first<RowingRiver>();
    child.look("the river");
    rowUntil(child, [&] { return leftmost(child, puffer); }, [&] { return river->hazards.size() < 5; });
    EXPECT_TRUE(river->isThrownBack) << "It is thrown back";
    auto whoCalls = [&] {                                  // with a heart above it
        auto heart = leftmost(child, "1_c.png");
        return heart ? Ref<Node>(heart->parent()) : nullptr;
    };
    for (size_t left = river->animals.size(); left > 0; left = river->animals.size()) {
        rowUntil(child, whoCalls, [&] { return river->animals.size() < left; });
        if (left == 6) child.wait(1.1f).look("picked up");
        if (left == 3) child.wait(3).look("down the river");
    }
    child.wait(3).look("the goal");
    rowUntil(child, [] { return nullptr; }, [&] { return child.sees(flag); });
    child.hold(sight::partOf(flag, "jetty"), [&] { return river->goalReached; });
    child.wait(1.8f).look("landed");
}

const Walk walk{"rowing", {Theme::Mirel, 7, 3}, [](Child& child) {
    allowMissing("heard: sound/s3_g2_hint");               // it needs none
    remember(child);
    toSecondGame(child);
    row(child);
}, songManner};

TEST(RowingRiver, TheBoatFollowsAFingerThatStaysDownAndRestsWithoutOne) {
    for (bool meetsAHazard : {false, true}) {
        Child child({Theme::Mirel, 7, 3});
        skipToSecondGame(child);
        Ref<RowingRiver> river = child.first<RowingRiver>();
        Point finger{200, H - 382};
        (meetsAHazard ? river->hazards : river->animals)[0]->position = finger;
        child.down(finger).wait(0.3f);
        EXPECT_EQ(river->isThrownBack, meetsAHazard);
        child.wait(4);
        EXPECT_LT(river->boatNode->position.distance(finger), 20) << "It came back by itself";
        child.up(finger).wait(0.1f);
        for (auto& sound : effects::heard()) EXPECT_EQ(sound.file.find("rowing"), std::string::npos);
    }
}
}
