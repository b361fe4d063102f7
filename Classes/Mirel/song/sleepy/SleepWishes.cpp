/*
 * Serves six friends one after another, in random order. SetObject() builds the scene with five
 * items, one of them right, and CreateCharacter() adds the figures and what follows their moves.
 * An answer closes answerLock; after a wrong one it opens again for another try, after the right
 * one the player's cheer leads to the next scene or the end of the stage. Meanwhile a timer counts
 * idle ticks, for a wave of the items or a hint at the right one.
 */
#include "Mirel/song/sleepy/SleepWishes.h"
#include "common/MyMenuItem.h"
#include "task/Draws.h"

namespace {
constexpr struct {
    const char *name, *yawn;
    int item;
} wishes[] = {
    {"mirel", "sound/se_mirel_sleep_1.mp3", 1}, {"fennic", "sound/se_fennic_sleep_1.mp3", 3}, {"sisel", "sound/se_sisel_sleep_1.mp3", 5},
    {"dabu", "sound/se_dabu_sleep_4.mp3", 7}, {"gavi", "sound/se_gavi_sleep_1.mp3", 9}, {"hulm", "sound/se_hulm_sleep_1.mp3", 12},
};
constexpr int friendCount = std::size(wishes), itemKinds = 12;
constexpr float itemX[] = {129, 321, 511, 702, 894}, barY = H - 557;
// The timer runs every 0.02 seconds, so 50 ticks make a second: the hint is due after 250 ticks,
// the wave after 150.
constexpr int second = 50, hintAfter = 5 * second, waveAfter = 3 * second;   // in ticks

enum FriendMove { Restless = 1, Sleep, Refuse };
enum PlayerMove { Hover = 1, Conjure, Oops, Cheer };
}

void SleepWishes::build() {
    seedRandom();
    order = drawDifferent(friendCount, friendCount);
    sheets::load(pack("source/2/songGame_10_2_source.plist"));
    SetObject();
    CreateCharacter();
    every(0.02f, [this](float) { gameSchedule(); });
}

void SleepWishes::SetObject() {
    _stageNum = order[servedCount++];
    auto& wish = wishes[_stageNum];
    playPack(wish.yawn);
    background = add(backdrop("source/2/2_{0}/2_{0}_back.jpg", _stageNum + 1));
    background->add(Sprite::frame("2_bar_{}.png", _stageNum + 1), {512, barY});

    int rightPlace = dice(5);
    // The table counts items from 1, the draw from 0: item 5 is drawn as 4 and shown by picture 5.
    // The swap relies on the wished item being first in the draw, and moves it to its random
    // place.
    auto offered = drawDifferent(5, itemKinds, {wish.item - 1});
    std::swap(offered[0], offered[rightPlace]);
    auto menu = background->add(AnswerMenu::create());
    // The buttons of the scene before went with its background, so their pointers must not stay in
    // the list.
    items.clear();
    for (int i = 0; i < 5; i++) {
        auto item = MyMenuItem::create(fmt::format("2_item_{}.png", offered[i] + 1), [this](MenuItem* it) { ItemCall(it); });
        items.push_back(menu->add(item, {itemX[i], barY}));
    }
    rightItem = items[rightPlace];
}

void SleepWishes::CreateCharacter() {
    friendFigure = background->add(packSkeleton("json/2_{}_a", _stageNum + 1), {858, H - 236});
    swapFigure = background->add(packSkeleton("json/2_{}_b", _stageNum + 1), {418, H - 245});
    player = background->add(packSkeleton("json/2_c"), {107, H - 381}, 5);
    song->wearFaces(player);
    for (auto figure : {friendFigure, swapFigure, player}) loopMove(figure, 1);

    whenDone(friendFigure, Refuse, [this] { loopMove(friendFigure, Restless); });
    whenDone(player, Oops, [this] {
        after(0.5f, [this] { answerLock = false; });
        loopMove(player, Hover);
    });
    // SetObject() has already counted the present friend, so at the sixth the count is 6 and the
    // stage ends.
    whenDone(player, Cheer, [this] { servedCount < friendCount ? ResetStage() : song->finishStage(); }, 3);
}

// An answer counts as a finger that stays down until the next friend comes: so after a wrong one the wave gives way to the hint.
void SleepWishes::gameSchedule() {
    if (answerLock) return void(hintTicks = waveTicks = 0);
    // The count runs on past 250 while no finger is down. A touch after a long pause therefore
    // gets the hint on the next tick.
    if (++hintTicks >= hintAfter && touchActive) hint();
    if (++waveTicks < waveAfter || touchActive) return;
    waveTicks = 0;
    for (int i = 0; i < int(items.size()); i++) items[i]->run(sequence(wait(i * 0.2f), scaleTo(0.2f, 1.2f), scaleTo(0.2f, 1)));
}

void SleepWishes::hint() {
    hintTicks = 0;
    rightItem->stopActions();
    if (hintSoundId == effects::none) hintSoundId = playThemeEffect("ui_base_1_1.mp3");
    rightItem->run(sequence(sequence(scaleTo(0.25f, 1.1f), scaleTo(0.25f, 1)).times(5), [this] { stopSound(hintSoundId); }));
}

void SleepWishes::ItemCall(MenuItem* item) {
    if (std::exchange(answerLock, true)) return;
    touchActive = true;
    item == rightItem ? grant() : refuse(item);
}

void SleepWishes::grant() {
    // This also cancels the step at the end of hint() that would stop its sound, so the sound has
    // to be stopped here.
    rightItem->stopActions();
    stopSound(hintSoundId);
    startMove(player, Conjure);
    after(1, [this] {
        loopMove(background->add(packSkeleton("json/2_{}_c", _stageNum + 1), swapFigure->position), 1);
        swapFigure->remove();
    });
    auto magic = background->add(packSkeleton("json/2_b"), {384, H - 238}, 1);
    startMove(magic, 1);
    whenDone(magic, 1, [this, magic] {
        magic->remove();
        loopMove(player, Cheer);
        loopMove(friendFigure, Sleep);
    });
    song->say("sound/s10_g2_{}_right.mp3", wishes[_stageNum].name);
}

void SleepWishes::refuse(MenuItem* item) {
    item->enabled = false;
    item->opacity = 100;
    song->say("sound/s10_g2_{}_wrong.mp3", wishes[_stageNum].name);
    startMove(player, Oops);
    startMove(friendFigure, Refuse);
}

void SleepWishes::ResetStage() {
    touchActive = false;
    song->veil(1, 1, 200, whileHere([this] {
        // Items, figures and menu are children of the background and leave with it. The lock stays
        // closed until a second after the new scene stands.
        background->remove();
        SetObject();
        CreateCharacter();
        after(1, [this] { answerLock = false; });
    }));
}
