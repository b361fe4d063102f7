#include "Mirel/episode/season3/GameMirel03_03.h"
#include "layer/StickerLayer.h"

const InMenu<GameMirel03_03> inMenu{Theme::Mirel, 6, 8};

void GameMirel03_03::gameBegin() {
    playStages(Change::Fade, {
        stickers({
            .background = "sticker_bg.jpg", .bar = {246, 87, 117},
            .piece = "sticker_a_{}.png", .picture = "sticker_f_{}.png", .outline = "sticker_b_{}.png", .keys = "123456",
            .inBar = {{107, H - 552}, {248, H - 552}, {389, H - 552}, {520, H - 552}, {627, H - 552}, {823, H - 552}},
            .targets = {{231, H - 165}, {512, H - 343}, {338, H - 329}, {680, H - 328}, {787, H - 165}, {508, H - 144}},
            .onBackground = [this](Node* on) {
                fennic = addOnlooker(on, "sticker_d", {118, H - 343}, "fennic");
                nemt = addOnlooker(on, "sticker_e", {893, H - 365}, "nemt");
            },
        }, Voice::Pack).telling([this](Node* placed) { enjoy(placed); }),
        sketch({
            .background = "color_bg.jpg", .picture = "color_a_2.png", .cover = "color_a_1.png", .at = {512, H - 368},
            .points = grid({148, H - 179}, {
                ".############.",
                ".############.",
                ".############.",
                ".############.",
                "##############",
                "##############",
                "##############",
                "...########...",
            }),
            .spared = 3,
        }, Voice::Pack),
    });
}

// The idle move goes on below the cheer, so it is there again when that is over.
Skeleton* GameMirel03_03::addOnlooker(Node* on, const std::string& name, Point at, const char* who) {
    auto onlooker = on->add(packSkeleton(name), at);
    onFinger(onlooker, [this, onlooker, who](const Touch& touch) {     // who looks alive answers, too
        if (!onlooker->worldBox().has(touch.at)) return false;
        cheer(onlooker);
        playVoice(who, "smile");
        return true;
    });
    onlooker->play("1", true);
    onlooker->onComplete([onlooker](const TrackTime& done) { if (done.track != 0) onlooker->toSetupPose(); });
    return onlooker;
}

void GameMirel03_03::cheer(Skeleton* onlooker) {
    onlooker->toSetupPose();
    onlooker->play("2", false, 2);
}

void GameMirel03_03::enjoy(Node* placed) {
    if (placed->tag == StickerLayer::AllPlaced) return;
    for (auto& onlooker : {fennic, nemt}) cheer(onlooker);
    playVoice("fennic", "yaho");
    playVoice("nemt", "thanks");
}
