#include "Bexa/play/GameGarden.h"
#include "task/Motions.h"

const InMenu<GameGarden> inMenu{Theme::Bexa, 2, 9};

namespace {
constexpr int pages = 3, bedCount = 2 * pages, budCount = 5;
constexpr int fenceOfKind[] = {1, 1, 2, 2, 2, 2, 3, 3};
constexpr Point budSpots[][budCount] = {   // from the fence's upper left corner
    {{96, 117}, {263, 66}, {429, 136}, {503, 55}, {599, 116}},
    {{100, 74}, {191, 139}, {302, 66}, {458, 150}, {546, 82}},
    {{108, 87}, {219, 117}, {320, 80}, {445, 108}, {563, 92}},
};
constexpr Point nozzles[] = {{162, 351}, {162, 347}};
constexpr float budReach = 50, growthByDrop = 0.02f, bloomsAt = 1.5f;
}

void GameGarden::initGame() {
    bed = bloomed = 0;
    beds.clear();
    for (int kind = 1; kind <= int(std::size(fenceOfKind)); kind++) flowerIds.push_back(kind);
    shuffle(flowerIds);
}

void GameGarden::makeBg() {
    garden = stage->add(Node::create());
    auto front = stage->add(Node::create(), {}, 2);
    for (int i = 0; i < pages; i++) {
        auto page = garden->add(backdrop("garden_back_1.jpg"));
        pageWidth = page->size.width;
        page->position.x = pageWidth * i;
        (i < pages - 1 ? front : garden.get())->add(packSprite("garden_back_2.png"), {pageWidth * (i + 0.5f), 0})->anchor = {0.5f, 0};
        plantBed(page, 679);
        plantBed(page, 679 + pageWidth / 2);
    }
    int gardener = 1 - variant;
    hero = stage->add(packSkeleton("{}", gardener + 1), {67, H - 369}, 1);
    wearFace(hero, "face0_0", 0);
    hero->play("1", true);
    addHose({.nozzle = nozzles[gardener], .bone = "bone18", .drops = 10, .dropShows = sequence(wait(0.1f), fadeIn(0.1f))});
    touchEnabled = true;
    narrateAfter(1, 1);
}

void GameGarden::plantBed(Node* page, float x) {
    int kind = flowerIds[beds.size()], style = fenceOfKind[kind - 1];
    auto& [fence, buds] = beds.emplace_back(Bed{page->add(Sprite::frame("fence_{}.png", style), {x, H - 439})});
    for (int i = 0; i < budCount; i++) {
        Point spot = budSpots[style - 1][i];
        auto bud = fence->add(Sprite::frame("flower_2_{}.png", kind), {spot.x, fence->size.height - spot.y});
        bud->run(sequence(wait(3 + 0.1f * i), shake({4, 0}, 0.08f, 2), wait(2 - 0.1f * i)).forever());   // thirsty
        buds.push_back(bud);
    }
}

bool GameGarden::waterCheck(Point drop) {
    if (bloomed == budCount) return false;
    auto& [fence, buds] = beds[bed];
    auto isWet = [&](auto& bud) {
        Point at = fence->toWorld(bud->position);
        bool isBelow = drop.y < at.y && fence->worldBox().has(drop);   // its leaves and its foot drink, too
        return at.distance({drop.x, isBelow ? at.y : drop.y}) <= budReach;
    };
    auto hit = std::ranges::find_if(buds, isWet);
    if (hit == buds.end()) return false;
    (*hit)->scale += growthByDrop;
    if ((*hit)->scale >= bloomsAt) bloom(*hit);
    return false;
}

void GameGarden::bloom(Ref<Sprite> bud) {
    sparkle(beds[bed].fence, bud->position, {80, 80});
    std::erase(beds[bed].buds, bud);
    bud->stopActions();
    bud->showFrame("flower_1_{}.png", flowerIds[bed]);
    bud->run(scaleTo(0.3f, 1));
    if (++bloomed == budCount) finishBed();
}

void GameGarden::finishBed() {
    showGetItemPopup(sheets::find("card_{}.png", flowerIds[bed]), flowerIds[bed]);
    bed++;
    closeHose();
    hero->playAfresh("2", true, 2);
    playThemeEffect("snd_jump.mp3");
    hero->onComplete([this](const TrackTime& t) {
        if (t.track != 2) return;
        if (t.loops == 1) playThemeEffect("snd_jump.mp3");
        if (t.loops == 2) moveOn();
    });
}

void GameGarden::moveOn() {
    if (bed == bedCount) {
        playThemeEffect("snd_jump.mp3");
        after(1, [this] { endGame(); });
        return;
    }
    playPack("snd_move.mp3");
    hero->playAfresh("3", true, 3);
    garden->run(sequence(moveBy(3, {-pageWidth / 2, 0}), [this] {
        bloomed = 0;
        hero->playAfresh("1", true);
        touchEnabled = true;
    }));
}
