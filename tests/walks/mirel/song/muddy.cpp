#include "Mirel/song/muddy/SongGame_18.h"
#include "driver/Sight.h"
#include "song.h"

namespace {
using Washing = WashFaceLayer_songGame;

// Whatever is still muddy, until it sparkles.
Driver& wipe(Child& child) {
    Ref<MuddySleeper> mud = child.first<MuddySleeper>();
    child.rub("wash_1_?.json", [&] { return !mud->isInPlay(); });
    EXPECT_FALSE(mud->isInPlay());
    return child.wait(0.5f);
}

void wipeSleepers(Child& child) {
    child.look("a muddy sleeper");
    child.down({300, 420}).move({700, 440}).step().move({320, 380}).step().move({620, 250}).wait(0.3f).look("it tickles").up({620, 250});
    wipe(child).look("paint under the mud").wait(4.6f).look("the other one");
    wipe(child).look("wiped too");
}

void washFaces(Child& child) {
    Ref<Washing> layer = child.first<Washing>();
    auto& sleepers = child.first<SongGame_18>()->sleepers;
    EXPECT_NE(sleepers[0].characterIndex, sleepers[1].characterIndex);
    for (int i : {0, 1}) {
        auto paint = fmt::format("wash_2_{}_{}.png", "bdfh"[sleepers[i].characterIndex], sleepers[i].variant + 1);
        EXPECT_EQ(child.thing(paint), layer->faces[i].facePicture.get());
    }
    // As they are seen, from left to right
    auto sleeper = [&](auto& face) {
        auto both = child.things("wash_2_[aceg].json");
        return std::ranges::min(both, {}, [&](auto& it) { return (face.isRight ? -1 : 1) * it->worldBox().middle().x; });
    };
    child.look("at the basin").wait(0.6f);
    for (auto& face : layer->faces)
        for (int tries = 0; !face.faceWet && tries < 10; tries++) {   // no jet reaches the tip of an ear
            Point place = Aim(sleeper(face)).at();
            child.down(place).wait(1.5f);
            if (!face.isRight && tries == 0) child.look("water");
            child.wait(2).up(place);
        }
    child.wait(2);
    for (auto& face : layer->faces) {
        Point brow = face.faceLayer->position + Point(0, 110);
        child.trace({brow - Point(40, 0), brow + Point(40, 0)}, 0.3f);
        EXPECT_GT(face.faceLayer->count(), 0) << "All of the face takes soap";
        child.rub(sleeper(face), [&] { return face.latherDone; });
    }
    child.look("lather");
    for (int tries = 0; child.sees("wash_2_j_?.png") && tries < 300; tries++)   // where the water falls short, it is aimed higher
        child.hold(Aim("wash_2_j_?.png").at() + Point(0, tries % 4 * 40), 0.5f);
    child.wait(0.2f).look("awake");
    for (auto& face : layer->faces) child.rub(sleeper(face), [&] { return face.faceDried; });
    child.look("dry");
}

const Walk walk{"muddy", {Theme::Mirel, 8, 7}, [](Child& child) {
    wipeSleepers(child);
    toSecondGame(child);
    washFaces(child);
}, songManner};

TEST(TheSleepers, HaveSoManyCheckPoints) {
    for (int i = 0; size_t count : {60, 58, 49, 58, 68, 57, 67, 69}) {
        EXPECT_EQ(WashingSleepers::createCheckNode({i / 2, i % 2}).size(), count) << i;
        i++;
    }
    EXPECT_EQ(WashingSleepers::createCheckNode({3, 1}).back(), Point(261 + 6 * 56, H - 83 - 8 * 56));
}

TEST(TheSleepers, ShowWhatIsStillMuddyWhenTheFingerRests) {
    Child child({Theme::Mirel, 8, 7});
    child.first<SongGame_18>()->skipCallReturn();
    child.wait(2.1f).trace({{400, 300}, {600, 300}}, 0.5f);
    auto faces = [&] { return child.things("wash_1_[bdfh]_?.png").size(); };
    EXPECT_EQ(faces(), 1);
    EXPECT_EQ((child.wait(4.4f), faces()), 2);
}
}
