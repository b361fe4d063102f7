#include "Mirel/song/muddy/SongGame_18.h"
#include "song.h"

namespace {
using Washing = WashFaceLayer_songGame;

// Row by row, until it sparkles.
Driver& wipe(Child& child) {
    for (int y = 570; y > 60 && !child.first<BlingBling>(); y -= 44) child.drag({250, y}, {780, y});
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
    child.look("at the basin").wait(0.6f).down({286, 333}).wait(2).look("water").up({286, 333});
    for (auto& face : layer->faces) child.hold(face.faceLayer->position, [&] { return face.faceWet; });
    child.wait(2);
    for (auto& face : layer->faces) child.rub(Rect(face.faceLayer->position - Point(95, 65), Size(190, 130)));
    child.look("lather");
    for (int i = 0; i < 20 && layer->playStep == Washing::Rinsing; i++) child.drag({100, 333}, {920, 333}, 4);
    child.look("awake");
    for (int i = 0; i < 9 && layer->playStep == Washing::Drying; i++) child.rub(Rect({200, 260}, Size(620, 150)));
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
}
