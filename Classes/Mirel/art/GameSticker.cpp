/*
 * Lets the child drag stickers from the strip at the bottom onto their shadows, and slides in
 * another page once all of them are placed. A finger goes through pickUp, carry and drop, which
 * ends in stick or flyBack; in between, `dragged` points into `stickers`. initGame has to run
 * before makeBg, because it loads the sheet and makes the background on which makeBg hangs the
 * rest. inputEnabled keeps new stickers from being picked up while one flies back or a page turns.
 */
#include "Mirel/art/GameSticker.h"
#include "task/Motions.h"

const InMenu<GameSticker> inMenu{Theme::Mirel, 3, 2};

namespace {
// Both are heights above the lower edge, as y grows upwards: a touch above stripHeight picks
// nothing up, and stripY is where the stickers rest.
constexpr float stripHeight = 114, stripY = H - 557;
// Drawing order on the background: a sticker in the hand passes over those already stuck, and
// sparkles cover them all.
enum Depth { InStrip = 1, Stuck, InHand, Sparkles = 199 };

// The backdrops are drawn around these places: content/stickers.test.mjs sees that they agree.
const GameSticker::StickerInfo pages[] = {
    {'a', {{'b', 201, 130, 361}, {'c', 325, 768, 94}, {'e', 441, 871, 318}, {'f', 571, 556, 360},
           {'g', 694, 306, 220}, {'d', 817, 294, 399}}},
    {'b', {{'f', 216, 277, 108}, {'e', 353, 223, 379}, {'b', 456, 764, 97}, {'c', 575, 646, 373},
           {'d', 694, 416, 239}, {'g', 823, 814, 254}}},
    {'c', {{'e', 251, 529, 325}, {'c', 377, 190, 350}, {'b', 503, 730, 132}, {'d', 629, 809, 308}, {'f', 755, 359, 275}}},
    {'d', {{'b', 238, 470, 237}, {'e', 369, 344, 407}, {'c', 495, 876, 362}, {'d', 620, 162, 351}, {'f', 766, 694, 276}}},
    {'e', {{'e', 213, 886, 345}, {'g', 335, 457, 374}, {'c', 456, 677, 247}, {'f', 579, 289, 311},
           {'b', 702, 169, 135}, {'d', 823, 507, 195}}},
    {'f', {{'d', 154, 884, 109}, {'b', 300, 659, 250}, {'g', 440, 915, 334}, {'e', 594, 337, 365},
           {'c', 746, 452, 83}, {'f', 899, 112, 199}}},
    {'g', {{'d', 200, 525, 98}, {'g', 307, 709, 303}, {'b', 413, 890, 288}, {'e', 520, 193, 153},
           {'f', 626, 809, 105}, {'h', 732, 299, 363}, {'c', 839, 383, 201}}},
    {'h', {{'g', 259, 268, 372}, {'c', 362, 548, 286}, {'f', 466, 850, 313}, {'b', 570, 694, 347},
           {'d', 673, 406, 146}, {'e', 776, 113, 344}}},
    {'i', {{'g', 248, 824, 334}, {'d', 352, 583, 395}, {'c', 456, 705, 122}, {'e', 560, 185, 338},
           {'b', 664, 339, 127}, {'f', 768, 458, 315}}},
    {'j', {{'f', 193, 359, 360}, {'c', 300, 888, 361}, {'g', 406, 116, 188}, {'h', 512, 200, 81},
           {'e', 619, 719, 185}, {'d', 725, 440, 145}, {'b', 832, 597, 349}}},
    {'k', {{'f', 237, 580, 362}, {'c', 342, 602, 115}, {'g', 427, 154, 358}, {'d', 522, 433, 336},
           {'b', 617, 752, 289}, {'h', 712, 875, 372}, {'e', 807, 285, 215}}},
    {'l', {{'c', 140, 190, 132}, {'d', 258, 850, 204}, {'b', 406, 507, 385}, {'h', 550, 745, 368},
           {'f', 678, 610, 177}, {'e', 783, 236, 365}, {'g', 896, 396, 107}}},
    {'m', {{'c', 103, 129, 314}, {'g', 213, 911, 170}, {'d', 338, 684, 134}, {'h', 482, 724, 352},
           {'e', 609, 444, 244}, {'b', 754, 260, 132}, {'f', 917, 377, 398}}},
    {'n', {{'d', 176, 452, 214}, {'f', 295, 672, 120}, {'h', 410, 237, 112}, {'c', 514, 823, 87},
           {'g', 617, 580, 382}, {'e', 733, 846, 298}, {'b', 871, 260, 327}}},
    {'o', {{'e', 163, 651, 282}, {'h', 281, 133, 309}, {'g', 404, 477, 429}, {'d', 520, 524, 82},
           {'b', 638, 906, 391}, {'c', 748, 353, 121}, {'f', 867, 840, 131}}},
    {'p', {{'c', 174, 924, 363}, {'g', 259, 193, 282}, {'b', 407, 519, 120}, {'d', 565, 789, 231},
           {'e', 684, 387, 283}, {'f', 828, 606, 370}}},
    {'q', {{'f', 222, 594, 407}, {'g', 346, 807, 185}, {'b', 450, 86, 248}, {'d', 566, 603, 70},
           {'c', 704, 394, 222}, {'e', 828, 881, 368}}},
    {'r', {{'d', 184, 947, 332}, {'g', 285, 269, 87}, {'e', 387, 460, 452}, {'c', 489, 842, 415},
           {'h', 591, 304, 335}, {'b', 703, 115, 386}, {'f', 821, 574, 204}}},
    {'s', {{'d', 183, 787, 373}, {'g', 297, 607, 427}, {'c', 399, 740, 150}, {'h', 493, 359, 399},
           {'b', 613, 471, 124}, {'f', 721, 571, 229}, {'e', 827, 305, 219}}},
};
}

bool GameSticker::init() {
    // Shuffled once per game: after the last page the same order comes round again.
    addInfo();
    // No sheets are asked for here, since initGame loads the one each page needs.
    return GameScene::init({.sheets = {}});
}

void GameSticker::addInfo() {
    scenes.assign(std::begin(pages), std::end(pages));
    shuffle(scenes);
}

void GameSticker::directPlay() {
    playPackAfter(1, "narr_01.mp3");
    // Only pickUp asks for inputEnabled. carry and drop go by `dragged` instead, and do nothing
    // when no sticker is held.
    onFinger(stage, [this](const Touch& touch) {
        if (inputEnabled) pickUp(touch.at);
        return true;
    }, [this](const Touch& touch) { carry(touch.at); }, [this](const Touch& touch) { drop(touch.at); });
    gameBegin();
}

void GameSticker::gameBegin() {
    initGame(0);
    makeBg();
    inputEnabled = true;
}

// x is where the page starts: 0 for the first one, W for one that waits beyond the right edge.
void GameSticker::initGame(float x) {
    sheets::load(sheetOf(scenes[sceneIndex].letter));
    background = stage->add(backdrop("bg/{}_back.jpg", scenes[sceneIndex].letter), {x, 0});
}

void GameSticker::makeBg() {
    auto& [scene, places] = scenes[sceneIndex];
    // Emptied before the vector it points into is cleared. The nodes of an old page live on below
    // their own background until that is removed.
    dragged = nullptr;
    stickers.clear();
    strip = background->add(backdrop("bottom/{}_a.jpg", scene));
    for (auto [letter, stripX, x, depth] : places) {
        // For {'b', 201, 130, 361} the sticker rests at x = 201 in the strip, while its shadow
        // lies at x = 130 and y = H - 361.
        Point home{stripX, stripY};
        stickers.push_back({background->add(Sprite::frame("{}_sticker_{}.png", scene, letter), home, InStrip),
                            background->add(Sprite::frame("{}_shadow_{}.png", scene, letter), {x, H - depth}),
                            background->add(packSkeleton("spine/{}_{}", scene, letter), home, InHand), home});
        // Strip sprite and figure are two nodes for one sticker, and they take turns: the figure
        // stays hidden until pickUp swaps them.
        stickers.back().figure->visible = false;
    }
    pulseStrip();
}

void GameSticker::pulseStrip() {
    // Only stickers still in the strip get a rank, so the wave has no pauses for those that are
    // gone: with three left, the ranks are 0, 1 and 2.
    int rank = 0;
    for (auto& sticker : stickers)
        if (!sticker.isPlaced) sticker.inStrip->run(pulseInTurn(rank++, 1.1f, 0.1f));
}

void GameSticker::pickUp(Point at) {
    showEffect(at);
    if (at.y > stripHeight) return;
    auto touched = std::ranges::find_if(stickers, [&](const Sticker& one) { return !one.isPlaced && one.inStrip->box().has(at); });
    if (touched == stickers.end()) return;
    playPack("sound/snd_click.mp3");
    for (auto& sticker : stickers) {
        // All of them rest during a drag, and drop starts the wave anew. The scale is put back
        // because a stopped pulse leaves it wherever it was.
        sticker.inStrip->stopActions();
        sticker.inStrip->scale = 1;
    }
    dragged = &*touched;
    dragged->inStrip->visible = false;
    dragged->figure->visible = true;
    dragged->figure->scale = 1;
    dragged->figure->position = at;
}

void GameSticker::carry(Point at) {
    if (!dragged) return;
    dragged->figure->position = at;
    bool fits = dragged->shadow->box().has(at);
    // Goes on only when the finger enters or leaves the shadow. Without this, each small movement
    // over the shadow would start another pulse.
    if (std::exchange(hoverPulse, fits) == fits) return;
    if (fits) dragged->figure->run(pulse());
    else dragged->figure->stopActions();
}

void GameSticker::drop(Point at) {
    if (!dragged) return;
    // The hand is emptied first, while the reference still leads to the sticker for the steps
    // below.
    auto& sticker = *std::exchange(dragged, nullptr);
    sticker.figure->stopActions();
    hoverPulse = false;
    // The same test as in carry, made with the finger's point and not the figure's outline, so a
    // pulsing sticker is one that will stick.
    if (sticker.shadow->box().has(at)) stick(sticker);
    else flyBack(sticker, at);
    pulseStrip();
}

void GameSticker::stick(Sticker& sticker) {
    playThemeEffect("ui_base_4.mp3");
    sparkle(background, sticker.shadow->position, {70, 70}, BlingBling::Stars, 1, Sparkles)->run(sequence(wait(2), removeSelf()));
    sticker.isPlaced = true;
    // Made transparent but kept, as its position is still needed for the figure.
    sticker.shadow->opacity = 0;
    sticker.figure->scale = 1;
    sticker.figure->position = sticker.shadow->position;
    // Lowered from InHand, so that the next sticker is carried over this one.
    sticker.figure->z = Stuck;
    if (!std::ranges::all_of(stickers, &Sticker::isPlaced)) return;
    // Closed from the last sticker until the next page has arrived, through the second of waiting
    // and the turn itself.
    inputEnabled = false;
    after(1, [this] { turnPage(); });
}

void GameSticker::flyBack(Sticker& sticker, Point from) {
    // pickUp stops the actions of the whole strip. A touch during this tenth of a second would end
    // the flight halfway, and the callback that opens input again would not come.
    inputEnabled = false;
    sticker.figure->visible = false;
    sticker.inStrip->visible = true;
    // The strip sprite takes over where the finger let go, so the swap of nodes looks like one
    // movement home.
    sticker.inStrip->position = from;
    sticker.inStrip->run(sequence(moveTo(0.1f, sticker.home), [this] { inputEnabled = true; }));
}

// The full page lives for four seconds, while the next one waits at its right.
void GameSticker::turnPage() {
    // Kept by value, since sceneIndex moves on now and the old page is unloaded only about five
    // seconds later.
    char finished = scenes[sceneIndex].letter;
    sceneIndex = (sceneIndex + 1) % int(scenes.size());
    for (auto& sticker : stickers) sticker.figure->play("animation", true);
    sparkle(background, {W / 2, H / 2}, {0.8f * W, 0.8f * H}, BlingBling::Twinkles, 2, Sparkles);   // goes with the page
    strip->run(sequence(fadeOut(0.5f), [this] { playPack("sound/snd_success.mp3"); }));

    // Both pages run the same sequence and so move side by side: after four seconds the old one
    // goes from 0 to -W and the new one from W to 0.
    auto slide = sequence(wait(4), moveBy(1, {-W, 0}));
    // Has to be started before initGame, which puts the new page into `background`.
    background->run(sequence(slide, removeSelf()));
    initGame(W);
    makeBg();
    background->run(sequence(slide, [this, finished] {
        inputEnabled = true;
        unload(finished);
    }));
}

void GameSticker::unload(char scene) {
    // These paths must match the ones that initGame and makeBg load, or the page's textures would
    // stay in memory.
    Texture::forget(pack("bg/{}_back.jpg", scene));
    Texture::forget(pack("bottom/{}_a.jpg", scene));
    sheets::unload(sheetOf(scene));
    Texture::forgetUnused();                   // the pages of its sheet and figures
}
