/*
 * Applauds each act in the limelight until ten cards are won. inTheLimelight returns the act for
 * which isPlaying(2) holds, or null, and nextAct waits until there is one. The test lets the first
 * act go by and expects it again after nine others.
 */
#include "Bexa/play/GameCircus.h"
#include "Walk.h"

namespace {
constexpr GameId circus{Theme::Bexa, 2, 6};

Node* inTheLimelight(Child& child) {
    for (auto name : {"[12]_[a-e].json", "face"})
        for (auto& it : child.things(name))
            if (static_cast<Skeleton*>(it.get())->isPlaying(2)) return it;
    return nullptr;
}

Node* nextAct(Child& child) {
    child.until([&] { return inTheLimelight(child); });
    // until gives back the child and not the act, so the act is looked up once more.
    return inTheLimelight(child);
}

const Walk walk{"circus", circus, [](Child& child) {
    for (int turn = 0;; turn++) {
        child.until([&] { return inTheLimelight(child) || child.game()->cardCount == 10; });
        auto act = inTheLimelight(child);
        if (!act) break;
        child.wait(0.5f);
        if (turn < 3) child.look("a trick");
        child.tap(act).wait(0.8f);
        // That is turn 4 in round 0 and turn 9 in round 1.
        if (turn == 4 + 5 * child.round) child.look("a card");
    }
}};
}

TEST(Circus, AnActThatNobodyApplaudsComesAgainAfterAllOthers) {
    Child child(circus);
    child.begin();
    auto first = nextAct(child);
    for (auto& other : child.things("[12]_[a-e].json"))
        if (!first->box().has(other->position)) child.tap(other->position);   // its edges may reach into the first one's box
    child.until([&] { return !inTheLimelight(child); });
    EXPECT_EQ(child.game()->cardCount, 0);
    for (int turn = 0; turn < 9; turn++) child.tap(nextAct(child));
    EXPECT_EQ(nextAct(child), first);
}
