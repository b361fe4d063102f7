#include "Mirel/song/eating/EatingCounter.h"

namespace {
constexpr struct {
    int wishes[4];                 // two pairs
    bool comesFromRight;
    const char *eats, *refuses, *cheers;
    const char* full[2];           // after each pair
} guests[] = {
    {{1, 2, 4, 3}, false, "se_mirel_eat.mp3", "fail_0.mp3", "yaho_4.mp3", {"json/eat_1_e2", "json/eat_1_e3"}},
    {{1, 2, 5, 6}, true, "se_fennic_eat.mp3", "fail_4.mp3", "yaho_5.mp3", {"json/eat_1_f3", "json/eat_1_f2"}},
    {{5, 6, 10, 9}, false, "se_dabu_eat.mp3", "fail_1.mp3", "yaho_1.mp3", {"json/eat_1_g3", "json/eat_1_g3"}},
    {{7, 8, 4, 3}, false, "se_gavi_eat.mp3", "fail_2.mp3", "yaho_2.mp3", {"json/eat_1_h3", "json/eat_1_h3"}},
};
constexpr Point counter{509, H - 270}, mouth = counter - Point(0, 50);
constexpr Point restSpots[] = {{99, H - 328}, {913, H - 305}, {249, H - 172}};
constexpr float beltShift = 0.35f;
constexpr int lastFriend = 3, steps = 333;
enum Move { Walk = 1, Wait, Eat, Refuse };
}

void EatingCounter::build() {
    seedRandom();
    SetObject();
    CreateCharacter();
    every(tick, [this](float) { gameSchedule(); });
}

void EatingCounter::SetObject() {
    sheets::load(pack("source/1/songGame_16_1_source.plist"));
    add(backdrop("source/1/1_bg.jpg"));
    after(0.25f, [this] { playPack("sound/s16_g1_walk_machine.mp3"); });
}

void EatingCounter::CreateCharacter() {
    for (int i = 0; i <= lastFriend; i++) {
        auto figure = friends[i] = add(packSkeleton("json/eat_1_{}", char('e' + i)));
        figure->visible = false;
        loopMove(figure, Walk);
        for (auto move : {Eat, Refuse}) whenDone(figure, move, [figure] { loopMove(figure, Wait); });
    }
    CreateCollect();
    RandMakeFood();                            // it has to know what is wished for
}

void EatingCounter::RandMakeFood() {
    belt = add(make<DishBelt>(DishBelt::Settings{
        .tile = "eat_1_a.png", .plate = "eat_1_b.png", .plateY = H - 534, .reach = 80,
        .firstDish = [this] { return makeDish(true); }, .nextRound = [this](Sprite*) { return makeDish(false); },
    }), {}, 20);
}

// Every third is the one that is wished for, so nobody waits long.
Ref<Sprite> EatingCounter::makeDish(bool isFirstFill) {
    int number = dice(10) + 1;
    if (!isFirstFill || number != wishDish) dishesSinceWanted++;
    if (dishesSinceWanted >= 3) {
        number = wishDish;
        dishesSinceWanted = 0;
    }
    auto dish = Sprite::frame("eat_1_c_{}.png", number);
    dish->tag = number;
    return dish;
}

// A friend comes

void EatingCounter::CreateCollect() {
    do currentFriend = dice(4);
    while (std::exchange(friendUsed[currentFriend], true));
    int wishPair = dice(2);
    wishFor(2 * wishPair + dice(2));
    after(2, [this] { walkIn(); });
}

void EatingCounter::wishFor(int column) { wishDish = guests[currentFriend].wishes[wishChoice = column]; }

void EatingCounter::walkIn() {
    bool fromRight = guests[currentFriend].comesFromRight;
    guest()->z = fedFriends + 1;
    guest()->visible = true;
    guest()->scale = {fromRight ? 1.0f : -1.0f, 1};
    guest()->position = {fromRight ? W + 300 : -300, counter.y};
    guest()->run(sequence(moveTo(3, counter), [this] { arrive(); }));
    after(0.5f, [this] { run(footsteps("snd_foot_0.mp3"), steps); });
}

void EatingCounter::arrive() {
    starve();
    stop(steps);
    touchOn = true;
    loopMove(guest(), Wait);
    wishBubble = add(Sprite::frame("eat_1_d.png"), {828, H - 273}, 5);
    wishBubble->opacity = 0;
    wishBubble->run(fadeIn(1));
    wishBubble->run(sequence(scaleTo(0.4f, 1.1f), scaleTo(0.6f, 1)).forever());
    showWish();
}

void EatingCounter::starve() { starvingSoundId = playEffect(pack("sound/se_starving.mp3"), true); }

void EatingCounter::showWish() {
    wishPicture = wishBubble->add(Sprite::frame("eat_1_c_{}.png", wishDish), wishBubble->middle());
    wishPicture->opacity = 0;
    wishPicture->run(fadeIn(1));
}

void EatingCounter::hideWish() {
    wishPicture->stopActions();
    wishPicture->run(sequence(fadeOut(0.5f), removeSelf()));
}

// A dish arrives

// At the mouth it is tried at once, and anywhere else on the guest, or on its wish, when it is let go. Feet may stand
// right behind a plate, and a tap there feeds nobody.
void EatingCounter::touchEnded(Point) {
    for (Node* eater : std::initializer_list<Node*>{guest(), wishBubble})
        if (auto dish = friendReady() && !isTap ? belt->dishFor(eater) : nullptr) serve(dish);
    belt->letGo();
}

void EatingCounter::gameSchedule() {
    if (auto dish = friendReady() ? belt->dishAt(mouth) : nullptr) serve(dish);
    belt->roll(beltShift);
}

void EatingCounter::serve(Sprite* dish) {
    effects::stop(voiceSoundId);
    stopSound(starvingSoundId);
    if (dish->tag != wishDish) answer(guests[currentFriend].refuses, Refuse);
    else if (++dishesEaten == 1) eatFirst();
    else eatSecond();
    belt->replaceHeld(makeDish(false));
}

// While the guest answers, its tummy keeps quiet.
void EatingCounter::answer(const char* voice, int move) {
    voiceSoundId = playThemeEffect(voice);
    startMove(guest(), move);
    after(1.5f, [this] { if (friendReady() && starvingSoundId == effects::none) starve(); });
}

void EatingCounter::eatFirst() {
    answer(guests[currentFriend].eats, Eat);
    hideWish();
    wishFor(wishChoice ^ 1);
    showWish();
}

void EatingCounter::eatSecond() {
    touchOn = false;
    dishesSinceWanted = dishesEaten = 0;
    auto whirl = add(packSkeleton("json/eat_1_k"), counter, 10);
    loopMove(whirl, 1);
    whenDone(whirl, 1, [this, whirl, cheer = guests[currentFriend].cheers] {
        effects::stop(voiceSoundId);
        voiceSoundId = playThemeEffect(cheer);
        whirl->remove();
    }, 1);
    guest()->visible = false;
    hideWish();
    wishBubble->run(sequence(fadeOut(0.5f), removeSelf()));
    playThemeEffect("game_base_9.mp3");
    after(0.2f, [this] { CompleteAction(); });
    if (fedFriends < lastFriend) return;
    stopTimer();
    after(4, [this] { song->finishStage({.playsOnce = true}); });
}

void EatingCounter::CompleteAction() {
    auto fullFriend = add(packSkeleton(guests[currentFriend].full[wishChoice / 2]), counter);
    loopMove(fullFriend, 1);
    if (fedFriends == lastFriend) return;
    after(1.2f, [this, fullFriend] {
        Point seat = restSpots[fedFriends++];
        auto boing = sound("snd_jump.mp3");
        fullFriend->run(together(sequence(boing, jumpTo(0.8f, seat, 200), boing, jumpTo(0.4f, seat, 100)), scaleTo(1.2f, 0.4f)));
        CreateCollect();
    });
}
