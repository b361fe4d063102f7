#include "Bexa/repair/mava/MavaTest.h"
#include "task/Motions.h"

namespace {
constexpr Point brushHome{226, H - 438}, bin{306, H - 216}, offStage{1200, H - 331}, onStage{863, H - 331};
}

void MavaTest::build() {
    auto points = grid({380, H - 185}, {"..#########.", ".##########.", ".###########", ".###########", ".###########", "############"});
    host(SketchLayer::create({.background = backdrop("4_back.jpg"), .picture = picture("4_c_2.png"), .cover = picture("4_c_1.png"),
                              .position = {686, H - 332}, .points = points, .needed = 63, .swallows = false}),
         [this] { swept(); });
    addPatient(this);
    collector = add(picture("4_d_1.png"), {200, H - 223}, 1);
    openCollector = collector->add(backdrop("4_d_2.png"));
    figureSpine = add(packSkeleton("4_a"), {105, H - 393}, 1);
    toolSpine = add(packSkeleton("4_b"), brushHome, 2);
    for (auto& one : {figureSpine, toolSpine}) one->play("2", true);
    trashThrower = add(packSkeleton("4_f"), offStage, 2);
    openCollector->visible = trashThrower->visible = false;
    shuffle(trashSpots);
    shuffle(trashPictureNumbers);
}

bool MavaTest::began(const Touch& touch) {
    if (isSwept) {
        collect(touch.at);
        return true;
    }
    toolSpine->stopActions();
    for (auto& one : {figureSpine, toolSpine}) one->playAfresh("1", true);
    moved(touch);
    return true;
}

void MavaTest::putBrushBack() {
    for (auto& one : {figureSpine, toolSpine}) one->playAfresh("2", true);
    toolSpine->stopActions();
    toolSpine->run(moveTo(0.1f, brushHome));
}

void MavaTest::swept() {
    touchOn = false;
    isSwept = true;
    putBrushBack();
    react("glad");
    after(2, [this] {
        bringThrower();
        narrate(1);
    });
}

void MavaTest::bringThrower() {
    toolSpine->z = 0;
    collector->opacity = 0;
    openCollector->visible = trashThrower->visible = true;
    trashThrower->playAfresh("1", true);
    trashThrower->run(sequence(moveTo(2, onStage), [this] {
        throwPiece(0);
        react("wince");
        trashThrower->playAfresh("2", true, 2);
    }));
    trashThrower->onComplete([this](const TrackTime& time) {
        if (time.track != 2) return;
        if (time.loops < int(trashPictureNumbers.size())) return throwPiece(time.loops);
        touchOn = true;
        for (int i = 0; auto& piece : trashPieces) piece->run(pulseInTurn(i++));
        trashThrower->playAfresh("1", true);
        trashThrower->scale = {-1, 1};
        trashThrower->run(moveTo(2, offStage));
    });
}

void MavaTest::throwPiece(int k) {
    auto piece = trashPieces.emplace_back(add(Sprite::frame("4_e_{}.png", trashPictureNumbers[k]), trashThrower->position, trashThrower->z - 1));
    piece->visible = false;
    piece->run(sequence(wait(0.2f), [this] { playPack("snd_pop_trash.mp3"); }, show(), jumpTo(0.5f, trashSpots[k], 150)));
}

void MavaTest::collect(Point at) {
    auto hit = met(trashPieces, at);
    if (hit == trashPieces.end()) return;
    Point from = (*hit)->position, crest{(from.x + bin.x) / 2, std::max(from.y, bin.y) + 100};
    float seconds = from.distance(bin) / 1200;
    sparkle(this, from, {80, 80}, BlingBling::Stars, 1, 100);
    (*hit)->run(sequence(bezierTo(seconds, {crest, crest, bin}), removeSelf()));
    trashPieces.erase(hit);
    react("glad");
    if (!trashPieces.empty()) return;
    rejoice(figureSpine, "3", 2);
    finish(seconds + 1);
}
