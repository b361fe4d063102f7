#include "Mirel/song/cleaning/CleaningRoom.h"
#include "task/Motions.h"
#include <ranges>

namespace {
// Each lies beside a bone of the heap, and shows in one slot or two, by their numbers: for the cleaner, and for the mop.
const struct {
    const char* bone;
    Point offset;
    std::vector<int> slots[2];
} spots[CleaningRoom::spotCount] = {
    {"2", {0, -80}, {{1}, {1}}},  {"3", {0, -80}, {{2}, {2}}},   {"4", {-80, 50}, {{3}, {3}}}, {"5", {15, -20}, {{4}, {4}}},
    {"6", {80, 50}, {{5}, {5}}},  {"7", {15, -20}, {{6}, {6}}},  {"8", {0, 0}, {{7}, {7, 8}}}, {"9", {0, 80}, {{11, 12}, {9, 10}}},
};
constexpr float toySize = 0.5f;
constexpr int twinSpot = 7;                    // its two halves sparkle each
constexpr int thick = 100, thinEnough = 15;

constexpr struct {
    char slotLetter, toolLetter;
    Point tip;                                 // from the finger
    float reach;
    const char* sound;
    int idleMove, activeMove;
} chores[] = {{'c', 'h', {-50, 50}, 100, "sound/cleaner.mp3", 3, 4}, {'e', 'i', {-50, 20}, 130, "sound/s19_g2_mop.mp3", 5, 6}};
auto& choreOf(CleaningRoom::Step step) { return chores[step - CleaningRoom::Cleaner]; }

enum { Laden = 1, Relieved, Sneezing = 7 };    // the heap's other moves
enum { Open = 1, Grasp };                      // the hand's
constexpr int mopRests = 777;
constexpr const char* cheers[] = {"smile_3.mp3", "yaho_6.mp3", "smile_2.mp3"};   // of the friend who is found

Skeleton* alive(Skeleton* figure, int move = 1) { return loopMove(figure, move), figure; }
}

// The two rooms

void CleaningRoom::setHall() {
    room = add(backdrop("source/2_1/cleaning_2-1_back.jpg"));
    alive(room->add(packSkeleton("json/cleaning_2-1_a"), {510, H - 423}))->scale = 0.7f;
    creatures = {alive(room->add(packSkeleton("json/cleaning_2-1_b"), {339, H - 335}), 1),
                 alive(room->add(packSkeleton("json/cleaning_2-1_b"), {680, H - 335}), 3)};
    room->add(backdrop("source/2_1/cleaning_2-1_c.png"));
    alive(room->add(packSkeleton("json/cleaning_2-1_d"), {512, H - 307}));
}

void CleaningRoom::openDoor() {
    playPack("sound/door.mp3");
    playPack("sound/s19_g2_2_monster.mp3");
    startMove(creatures[0], 2);
    startMove(creatures[1], 4);
    blockFor(4);
    after(2, [this] { song->veil(1, 1, 10, whileHere([this] { SetObject(); })); });
    after(4, [this] { song->say("sound/s19_g2_narr2.mp3"); });
}

void CleaningRoom::SetObject() {
    step = PuttingAway;
    sheets::load(pack("source/2_2/songGame_19_2_source.plist"));
    room->remove();
    room = add(backdrop("source/2_2/cleaning_2-2_back1.jpg"));
    room->add(Sprite::frame("cleaning_2-2_a_1.png"), {510, H - 471});
    heap = alive(room->add(packSkeleton("json/cleaning_2-2_c"), {510, H - 292}), Laden);
    whenDone(heap, Relieved, [this] { loopMove(heap, Laden); });
    room->add(backdrop("source/2_2/cleaning_2-2_p.png"), {}, 150);
    stepPicture = room->add(Sprite::frame("cleaning_2-2_q_1.png"), {510, H - 558}, 1005);
    for (int n = 1; auto& thing : things) {
        thing = heap->add(Sprite::frame("cleaning_2-2_f_{}.png", n++));
        thing->scale = toySize;
        thing->run(pulseInTurn(n, 1.2f * toySize, 0.2f, toySize));
    }
    hand = alive(room->add(packSkeleton("json/cleaning_2-2_g")), Open);
    hand->visible = false;
    CreateCharacter();
    everyStep([this](float) { update(); });
}

void CleaningRoom::CreateCharacter() {
    auto part = [this](char letter, int number) {
        auto figure = alive(room->add(packSkeleton("json/cleaning_2-2_{}{}", letter, number), {}, 20));
        figure->visible = false;
        return figure;
    };
    for (int i : {0, 1}) tools[i] = {part(chores[i].toolLetter, 1), part(chores[i].toolLetter, 2)};
}

void CleaningRoom::update() {
    for (int i = 0; i < int(things.size()); i++) {
        if (!things[i]) continue;
        auto bone = fmt::format("stuff{}", i + 1);
        things[i]->position = heap->bonePosition(bone);
        things[i]->rotation = heap->bone(bone).rotation;
    }
    if (!isDusting()) return;
    if (std::ranges::count(dust, 0) == spotCount) return nextStep();
    if (!tool().effect->visible) stopSound(toolSoundId);
    if (step == Cleaner) dustCleaning();
}

void CleaningRoom::nextStep() {
    if (isDusting()) tool().figure->visible = tool().effect->visible = false;
    stopSound(toolSoundId);
    stop(mopRests);
    step = Step(step + 1);
    stepPicture->showFrame("cleaning_2-2_q_{}.png", int(step));
    if (step == Wiping) return raiseCloud();

    dust.fill(thick);
    showWork(false);
    song->say(step == Cleaner ? "sound/s19_g2_narr3.mp3" : "sound/s19_g2_narr4.mp3");
    if (step == Mop) playPack("sound/s19_g2_2_sigh.mp3");
}

// The finger

void CleaningRoom::touchBegan(Point finger) {
    if (step == AtTheDoor) openDoor();
    else if (step == PuttingAway) pickUp(finger);
    else if (isDusting()) {
        tool().figure->visible = true;
        tool().figure->position = finger;
    }
}

void CleaningRoom::touchMoved(Point finger) {
    if (held) {
        held->position = finger - heap->position;
        held->z = 10;
        moveHand(finger);
    }
    if (isDusting()) tool().figure->position = finger;
    if (step != Mop) return;
    dustCleaning();
    stop(mopRests);
    run(sequence(wait(0.2f), [this] { showWork(false); }), mopRests);
}

void CleaningRoom::touchEnded(Point finger) {
    if (held) putAway(finger);
    else if (isDusting()) tool().figure->visible = tool().effect->visible = false;
}

// Putting away

void CleaningRoom::pickUp(Point finger) {
    auto thing = nearest(things, [&](auto& it) { return it ? within(100, it->position + heap->position, finger) : INFINITY; });
    if (thing == things.end()) return;
    held = std::exchange(*thing, nullptr);
    held->stopActions();
    held->scale = toySize;
    playThemeEffect("ui_base_4.mp3");
    burst(held->position + heap->position);
    playThemeEffect("ui_base_2.mp3");
    moveHand(finger);
    hand->visible = true;
    startMove(hand, Grasp);
}

void CleaningRoom::moveHand(Point finger) { hand->position = finger - Point(held->size.width, held->size.height) * 0.2f; }

// Wherever it is let go, it bounces off.
void CleaningRoom::putAway(Point finger) {
    startMove(heap, Relieved);
    startMove(hand, Open);
    playPack("sound/snd_jump_down.mp3");
    float side = finger.x <= W / 2 + 200 ? -1 : 1;
    auto bounce = sound("game_base_5.mp3");
    held->run(sequence(jumpBy(0.5f, {100 * side, 150 - finger.y}, 100), bounce, jumpBy(0.35f, {50 * side, -25}, 50), bounce,
                       fadeOut(0.2f), removeSelf()));
    held = nullptr;
    blockFor(0.25f);
    after(0.25f, [this] { hand->visible = false; });
    if (std::ranges::none_of(things, [](auto& it) { return bool(it); })) nextStep();
}

// The cleaner and the mop

Point CleaningRoom::spotPoint(int spot) const { return heap->bonePosition(spots[spot].bone) + heap->position + spots[spot].offset; }

// The nearest spot within reach that isn't clean yet.
void CleaningRoom::dustCleaning() {
    auto& chore = choreOf(step);
    int spot = spotCount;
    for (float nearest = chore.reach; int i : std::views::iota(0, +spotCount))
        if (float away = spotPoint(i).distance(tool().figure->position + chore.tip); dust[i] > 0 && away < nearest) nearest = away, spot = i;
    bool isAtWork = tool().figure->visible && spot < spotCount;
    if (isAtWork) clean(spot);
    showWork(isAtWork);
}

void CleaningRoom::clean(int spot) {
    if (toolSoundId == effects::none) toolSoundId = playEffect(pack(choreOf(step).sound), true);
    tool().effect->position = tool().figure->position;
    if (--dust[spot] > thinEnough) return;
    dust[spot] = 0;
    for (int i = 0; i < (spot == twinSpot ? 2 : 1); i++) {
        playThemeEffect("ui_base_4.mp3");
        burst(spotPoint(spot));
    }
}

// The heap wriggles for as long as a tool tickles it.
void CleaningRoom::showWork(bool isAtWork) {
    tool().effect->visible = isAtWork;
    int move = isAtWork ? choreOf(step).activeMove : choreOf(step).idleMove;
    if (std::exchange(heapMove, move) != move) loopMove(heap, move);
    setAnimation();
}

// A new move brings all dust back, so the slots are told how much is left.
void CleaningRoom::setAnimation() {
    for (int spot = 0; spot < spotCount; spot++)
        for (int number : spots[spot].slots[step - Cleaner])
            heap->setSlotAlpha(fmt::format("2_2/cleaning_2-2_{}_{}", choreOf(step).slotLetter, number), dust[spot] / float(thick));
}

// The last cloud

void CleaningRoom::raiseCloud() {
    touchOn = false;
    stopEveryStep();
    loopMove(heap, Sneezing);
    after(2, [this, sneeze = playPack("sound/snd_dust.mp3")] {
        effects::stop(sneeze);
        heap->visible = false;
        variant = dice(3);
        song->say("sound/s19_g2_narr4.mp3");
        alive(room->add(packSkeleton("json/cleaning_2-2_{}", char('l' + variant)), {509, H - 278}));
    });

    constexpr auto cloud = "source/2_2/cleaning_2-2_o.png";
    auto rising = room->add(backdrop(cloud), {}, 1);
    rising->opacity = 0;
    rising->run(sequence(fadeIn(1.5f), [this] {
        room->showFile(pack("source/2_2/cleaning_2-2_back2.jpg"));
        auto points = createCheckNode();
        auto layer = room->add(SketchLayer_songGame::create({.picture = packSprite("source/2_2/cleaning_2-2_p.png"), .cover = packSprite(cloud),
                                                             .position = middle(), .points = points, .needed = int(points.size()) - 3}), {}, 1);
        layer->over = [this] {
            playThemeEffect(cheers[variant]);
            after(2, [this] { song->finishStage(); });
        };
    }, removeSelf()));
}

std::vector<Point> CleaningRoom::createCheckNode() {
    std::vector<Point> points;
    for (int row = 0; row < 10; row++)
        for (int column = 0; column < 17; column++) points.push_back({70 + 56 * column, H - 50 - 56 * row});
    return points;
}
