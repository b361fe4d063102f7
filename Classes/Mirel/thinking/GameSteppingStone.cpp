#include "Mirel/thinking/GameSteppingStone.h"
#include "task/Draws.h"
#include "task/Motions.h"
#include "task/Stars.h"

const InMenu<GameSteppingStone> inMenu{Theme::Mirel, 4, 8};

namespace {
constexpr int stages = 4;
constexpr float stoneXs[] = {171, 341, 511, 690, 856}, stoneY = H - 557;
constexpr float slotXs[] = {220, 335, 450, 565, 680, 795}, slotY = H - 300;
constexpr Point nearBank{99, H - 229}, farBank{933, H - 229};
constexpr Color barColour{242, 94, 108};
constexpr int frog = 6;                // leaps sooner than the others
}

bool GameSteppingStone::init() { return ThinkingGame::init(stages); }

// The stones lie as the child has laid them, and those who have crossed cheer on them.
void GameSteppingStone::decorateEnding(Sprite* brook) {
    for (auto& slot : slots) brook->add(Sprite::frame("2_c_{}.png", slot.number), slot.picture->position);
    for (int i = 0; i < stages; i++) brook->add(packSkeleton("{}_c", friendNumbers[i]), {slotXs[i + 1], nearBank.y})->play("1", true);
}

void GameSteppingStone::initGame() {
    friendNumbers = shuffledNumbers(3, 5);
    isTouchAllowed = true;
    onFinger(stage, [this](auto& t) { return pick(t); }, [this](auto& t) { carry(t); }, [this](auto&) { drop(); });
}

void GameSteppingStone::makeBg() {
    stageLayer = stage->add(Layer::create(), {}, stages - 1 - stageIndex);
    river = stageLayer->add(packSprite("1_back.jpg"), middle());
    river->add(packSkeleton("1_a"), {514, H - 307})->play("animation", true);
    auto pose = [this](char letter) { return river->add(packSkeleton("{}_{}", friendNumbers[stageIndex], letter), nearBank, 1); };
    waiting = pose('a');
    hopping = pose('b');
    arrived = pose('c');
    showOnly(waiting, true);
    nextSlot = 0;

    river->add(ColorLayer::create(barColour, {W, 120}))->add(Sprite::frame("tray.png"), {W / 2, 60});
    makeStonesAndSlots();
    carried = river->add(Sprite::create(), {}, 2);
    inHand = 0;
    below = nullptr;
    after(stageIndex == 0 ? 0.5f : 2, [this] { riverSoundId = playEffect(pack("snd_bg.mp3"), true); });
}

void GameSteppingStone::makeStonesAndSlots() {
    for (size_t i = 0; i < stones.size(); i++) stones[i] = river->add(Sprite::frame("2_a_{}.png", i + 1), {stoneXs[i], stoneY});
    allowTouch(isTouchAllowed);        // not before the next friend's veil has gone
    invite(stones);
    std::array numbers = {1, 2, 3, 4, 5, dice(5) + 1};
    shuffle(numbers);
    for (size_t i = 0; i < slots.size(); i++) slots[i] = {river->add(Sprite::frame("2_b_{}.png", numbers[i]), {slotXs[i], slotY}), numbers[i]};
}

bool GameSteppingStone::pick(const Touch& touch) {
    if (!isTouchAllowed) return false;
    auto stone = std::ranges::find_if(stones, [&](auto& one) { return one->box().has(touch.at); });
    if (stone == stones.end()) return true;
    inHand = int(stone - stones.begin()) + 1;
    invite(stones, false);
    playPack("snd_click.mp3");
    carried->showFrame("2_c_{}.png", inHand);
    carried->position = touch.at;
    carried->visible = true;
    return true;
}

void GameSteppingStone::carry(const Touch& touch) {
    if (!inHand) return;
    carried->position = touch.at;
    auto found = std::ranges::find_if(slots, [&](auto& slot) { return slot.picture->box().has(touch.at); });
    if (found != slots.end() && found->isFilled) {     // half over a stone that lies there, it means its own slot beside
        auto own = std::ranges::find_if(slots, [&](auto& slot) { return fits(&slot) && slot.picture->box().grown(30).has(touch.at); });
        if (own != slots.end()) found = own;
    }
    auto now = found == slots.end() ? nullptr : &*found;
    if (std::exchange(below, now) == now) return;
    carried->stopActions();
    carried->scale = 1;
    if (fits(below)) carried->run(pulse());
}

void GameSteppingStone::drop() {
    carried->visible = false;
    carried->stopActions();
    carried->scale = 1;
    if (fits(below)) lay(*below);
    else {
        if (below) playThemeEffect("game_base_6.mp3");
        invite(stones);
    }
    inHand = 0;
    below = nullptr;
}

void GameSteppingStone::lay(Slot& slot) {
    playThemeEffect("ui_base_4.mp3");
    slot.isFilled = true;
    slot.picture->run(fadeOut(0.3f));
    auto stone = river->add(Sprite::frame("2_c_{}.png", slot.number), slot.picture->position);
    stone->opacity = 0;
    stone->run(fadeIn(0.3f));
    burstStars(river, stone->position, {70, 70});
    allowTouch(false);
    goOn();
}

// While somebody hops, the stones are pale: they can't be taken.
void GameSteppingStone::allowTouch(bool isAllowed) {
    isTouchAllowed = isAllowed;
    for (auto& stone : stones) stone->opacity = isAllowed ? 255 : 130;
}

// One hop, if there is something to land on. Otherwise it is the child's turn.
void GameSteppingStone::goOn() {
    bool isLastHop = nextSlot == slots.size();
    if (!isLastHop && !slots[nextSlot].isFilled) {
        allowTouch(true);
        invite(stones);
        if (hopping->visible) showOnly(waiting, true);
        return;
    }
    Point goal = isLastHop ? farBank : Point(slotXs[nextSlot++], nearBank.y);
    waiting->position = arrived->position = goal;
    showOnly(hopping, false);
    hopping->run(sequence(wait(friendNumbers[stageIndex] == frog ? 0.2f : 0.28f), [this] { playPack("snd_jump.mp3"); }, moveTo(0.7f, goal),
                          wait(0.4f), [=, this] { isLastHop ? arrive() : goOn(); }));
}

void GameSteppingStone::showOnly(Skeleton* pose, bool loops) {
    waiting->visible = hopping->visible = arrived->visible = false;
    pose->visible = true;
    pose->playAfresh("1", loops);
}

void GameSteppingStone::arrive() {
    effects::stop(riverSoundId);
    showOnly(arrived, true);
    playPack("{}_yaho.mp3", friendNumbers[stageIndex]);
    after(2, [this] { giveCard(); });
}

void GameSteppingStone::giveCard() {
    showGetItemPopup(sheets::find("{}.png", friendNumbers[stageIndex]), 0);
    if (stageIndex + 1 == stages) {
        after(3, [this] { endGame(); });
        return;
    }
    stageLayer->run(sequence(wait(2.5f), removeSelf()));
    stageIndex++;
    makeBg();
    stageLayer->add(ColorLayer::create(black), {}, 100)->run(sequence(wait(2.5f), fadeOut(2), [this] { goOn(); }, removeSelf()));
}
