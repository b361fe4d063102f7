#include "Mirel/song/whale/WhaleFeeding.h"
#include "common/Paint.h"
#include "task/Motions.h"

namespace {
constexpr struct {
    const char *eats, *arrives, *grows, *name;
} colours[] = {
    {"se_nemt_eat.mp3", "se_nemt_laugh.mp3", "se_nemt_laugh.mp3", "yellow"},
    {"se_kukku_eat.mp3", "se_kukku_laugh.mp3", "se_kukku_laugh.mp3", "green"},
    {"se_fennic_eat.mp3", "se_fennic_laugh.mp3", "se_fennic_laugh.mp3", "purple"},
    {"se_sisel_eat.mp3", "se_sisel.mp3", "se_sisel_laugh.mp3", "pink"},
};
constexpr Point stagePlaces[] = {{98, H - 315}, {933, H - 315}, {188, H - 233}, {828, H - 233}};
constexpr int friends = 4, purple = 2, decoy = 1000, fullyGrown = 2;
constexpr int foodZ = 10;
constexpr float songBehindWords = 0.25f;       // or what is sung would cover the colour that is named

enum Move { Idle = 1, Ride, Eat, Refuse = 5, GrownIdle, GrownEat = 8, GrownRefuse, Full, Content };
int homeZ(int place) { return 5 - place; }
}

void WhaleFeeding::build() {
    SetObject();
    CreateCharacter();
    every(0.012f, [this](float) { gameSchedule(); });
}

void WhaleFeeding::SetObject() {
    sheets::load(pack("source/1/songGame_7_1_source.plist"));
    background = add(backdrop("source/1/whale_1_back.jpg"));
    holderStrip = background->add(backdrop("whale_1_g.png"), {}, 10);
    seedRandom();
    for (Point at{-250, H - 561}; auto& holder : holders) {
        int kind = dice(friends), picture = rand();
        holder.ring = holderStrip->add(Sprite::frame("whale_1_h.png"), at);
        holder.food = addFood(kind, picture, 0, at + Point(0, 10));
        at.x += 250;
    }
}

// One in twelve is nothing to eat.
Sprite* WhaleFeeding::addFood(int kind, int picture, int luck, Point at) {
    bool isDecoy = luck % 12 == 2;
    auto food = isDecoy ? Sprite::frame("whale_1_m_{}.png", (kind & 1) + 1)
                        : Sprite::frame("whale_1_{}_{}.png", char('i' + kind), picture % 6 + 1);
    food->tag = isDecoy ? decoy : kind;
    return holderStrip->add(food, at, foodZ);
}

void WhaleFeeding::CreateCharacter() {
    seedRandom();
    while (mChSelectNumList.size() < friends) {
        int drawn = dice(friends);
        bool isTooEarly = drawn == purple && mChSelectNumList.size() < 2;
        if (!isTooEarly && !std::ranges::count(mChSelectNumList, drawn)) mChSelectNumList.push_back(drawn);
    }
    for (int i = 0; i < friends; i++) {
        auto little = background->add(packSkeleton("json/whale_1_{}", char('a' + mChSelectNumList[i])), stagePlaces[i], homeZ(i));
        little->scale = 0.3f;
        loopMove(friendSkeletons.emplace_back(little), Idle);
        loopMove(friendOverlays.emplace_back(little->add(packSkeleton("json/whale_1_e"))), Idle);
        for (int move : {Eat, Refuse}) whenDone(little, move, [this] { act(Idle); }, 1);
        for (int move : {GrownEat, GrownRefuse}) whenDone(little, move, [this] { act(GrownIdle); }, 1);
    }
    afterLoops(hungry(), Idle, 1, [this] { fetchFriend(); });
}

void WhaleFeeding::gameSchedule() {
    for (auto& holder : holders) {
        auto& at = holder.ring->position;
        if (at.x >= 2250) wrap(holder);
        at.x += 2;
        if (!holder.isAway) holder.food->position = at + Point(2, 50);
    }
}

// The holder comes round with a new food, even if the old one is in the hand. Every second one that would be of no use has the wanted
// colour instead.
void WhaleFeeding::wrap(Holder& holder) {
    if (held == &holder) held = nullptr;
    if (std::exchange(holder.isAway, false)) holder.food->run(sequence(tremble({8, 0}, 0.05f, 8), removeSelf()));
    else holder.food->remove();
    int kind = dice(friends), picture = rand(), luck = rand();
    if (kind != colour() && ++missCount == 2) {
        missCount = 0;
        kind = colour();
    }
    holder.ring->position.x = -250;
    holder.food = addFood(kind, picture, luck, holder.ring->position);
}

// The big whale

void WhaleFeeding::dive(Point at, float scale, std::function<void()> then) {
    playPack("sound/whale_snd_0.mp3");
    hungry()->visible = false;
    auto whale = background->add(Sprite::frame("whale_1_f_1.png"), at, hungry()->z);
    whale->scale = scale;
    whale->run(sequence(animate(FrameAnimation::numbered("whale_1_f_{}.png", {1, 2, 3, 4}, 0.2f)), then, removeSelf()));
}

void WhaleFeeding::fetchFriend() { dive(stagePlaces[mChcount], 1, [this] { CallWhale(); }); }

void WhaleFeeding::CallWhale() {
    playThemeEffect(colours[colour()].arrives);
    whaleSoundId = playPack("sound/whale_snd_1.mp3");
    hungry()->position = {W / 2, H / 2};
    hungry()->visible = true;
    hungry()->run(sequence(together(moveTo(2, {W / 2, H / 2 - 50}), scaleTo(2, 0.5f)), [this] { CallWaveChange(); }));
    friendOverlays[mChcount]->position = {0, -25};
    loopMove(friendOverlays[mChcount], Ride);
    act(Ride);
}

void WhaleFeeding::CallWaveChange() {
    after(0.5f, [this] { touchOn = true; });
    effects::stop(whaleSoundId);
    friendOverlays[mChcount]->position = {};
    loopMove(friendOverlays[mChcount], Idle);
    act(Idle);
}

void WhaleFeeding::EndLoop() {
    bool isLast = mChcount == friends - 1;
    touchOn = false;
    act(Full);
    if (isLast) playPack("sound/s7_g1_all_laugh.mp3");
    afterLoops(hungry(), Full, 2, [=, this] {
        setMusicVolume(musicVolume);
        if (isLast) song->finishStage();
        else dive({W / 2, 180}, 2, [this] { CallReset(); });
    });
}

void WhaleFeeding::CallReset() {
    hungry()->position = stagePlaces[mChcount];
    hungry()->z = homeZ(mChcount);
    hungry()->scale = 0.42f;
    hungry()->visible = true;
    act(Content);
    afterLoops(hungry(), Content, 1, [this] {
        mChcount++;
        growCount = 0;
        fetchFriend();
    });
}

// Feeding

bool WhaleFeeding::began(const Touch& touch) {
    playThemeEffect("ui_button_clicked.mp3");
    auto isNear = [&](auto& it) { return it.food->visible && it.food->position.distance(touch.at) <= 120; };
    auto holder = std::ranges::find_if(holders, isNear);
    if (holder == holders.end()) return true;
    held = &*holder;
    held->isAway = true;
    held->food->stopActions();
    held->food->z = 1000;
    moved(touch);
    return true;
}

void WhaleFeeding::moved(const Touch& touch) {
    if (held) held->food->position = touch.at;
}

void WhaleFeeding::ended(const Touch& touch) {
    showEffect(touch.at);
    auto holder = std::exchange(held, nullptr);
    if (!holder) return;
    auto& food = holder->food;
    Point returnPoint = holder->ring->position;
    Point at = food->position;
    if (at.distance(hungry()->position) <= 90 || hungry()->box().has(at) || isPaintedAt(hungry(), at)) {   // by its rider or its foam, too
        food->tag == colour() ? eat() : refuse();
        food->remove();
        seedRandom();
        int kind = dice(friends), picture = rand(), luck = rand();
        food = addFood(kind, picture, luck, returnPoint);
        food->visible = false;                 // its holder rides on empty
    }
    food->z = foodZ;
    food->run(sequence(moveTo(0.1f, returnPoint), [holder] { holder->isAway = false; }));
}

void WhaleFeeding::eat() {
    auto& sounds = colours[colour()];
    effects::stop(effectSoundId);
    effectSoundId = playThemeEffect(sounds.eats);
    if (++feedCount == 2) {
        feedCount = 0;
        if (++growCount == fullyGrown) {
            setMusicVolume(songBehindWords);
            playPack("sound/s7_g1_{}_fin.mp3", sounds.name);
        } else {
            playThemeEffect("se_success.mp3");
            playThemeEffect(sounds.grows);
        }
        hungry()->z = 6;
        hungry()->position = {W / 2, H / 2 + 50 * growCount - 50};
        hungry()->scale = 0.3f + 0.3f * growCount;
    }
    if (growCount == fullyGrown) EndLoop();
    else act(growCount ? GrownEat : Eat);
}

void WhaleFeeding::refuse() {
    after(0.35f, [this] {
        effects::stop(effectSoundId);
        effectSoundId = playPack("sound/fail_snd_0.mp3");
    });
    act(growCount ? GrownRefuse : Refuse);
}
