#include "Mirel/song/fart/FartMachine.h"

namespace {
constexpr struct {
    const char *eats, *sighs, *cheers;
} voices[] = {
    {"sound/mirel_eat.mp3", "fail_0.mp3", "yaho_4.mp3"}, {"sound/fennic_eat.mp3", "fail_4.mp3", "yaho_5.mp3"},
    {"sound/dabu_eat.mp3", "fail_1.mp3", "yaho_1.mp3"}, {"sound/nemt_eat.mp3", "fail_6.mp3", "yaho_6.mp3"},
};
constexpr Point waitSpots[] = {{100, H - 289}, {921, H - 289}, {245, H - 194}, {778, H - 194}};
constexpr Point gate{512, H - 129}, feedingSpot{512, H - 329}, gaugeAt{495, H - 62};
constexpr float waitingScale = 0.4f, percentPerBite = 16.667f;
constexpr int foods = 15, boom = 16, fullAt = 6, lastTurn = 3, steps = 555;
enum Move { Idle = 1, Walk, Eat, Fizz, IdleRound, EatRound, FizzRound, Full, Rest };
}

void FartMachine::build() {
    seedRandom();
    SetObject();
    CreateCharacter();
    every(tick, [this](float) { gameSchedule(); });
}

void FartMachine::SetObject() {
    sheets::load(pack("source/1/songGame_13_1_source.plist"));
    add(backdrop("source/1/fart_1_back.jpg"));
    RandMakeFood();
    after(1, [this] { playPack("sound/s13_g1_machine.mp3"); });
}

// What the machine makes

void FartMachine::RandMakeFood() {
    belt = add(make<DishBelt>(DishBelt::Settings{
        .tile = "fart_1_f.png", .plate = "fart_1_g.png", .plateY = H - 505, .reach = 100,
        .firstDish = [this] { return drawItem(turnIndex + 1); }, .nextRound = [this](Sprite* item) { return comeRound(item); },
    }), {}, 20);
}

Ref<Sprite> FartMachine::makeItem(int number) {
    auto item = Sprite::frame("fart_1_h_{}.png", number);
    item->tag = number;
    if (number != boom) return item;
    auto flicker = [this](int look) { return Ref<Frame>(packSprite("source/1/fart_1_h_{}.png", look)->picture()); };
    item->run(animate(FrameAnimation::create({flicker(boom), flicker(boom + 1)}, 0.2f)).forever());
    return item;
}

// Every third is a boom, unless there are enough of them.
Ref<Sprite> FartMachine::drawItem(int mostBooms) {
    int number = plateCycle == 2 ? boom : dice(boom) + 1;
    plateCycle = (plateCycle + 1) % 3;
    if (boomsOnBelt >= mostBooms) number = dice(foods) + 1;
    if (number == boom) boomsOnBelt++;
    return makeItem(number);
}

// Of the booms that nobody took, every other one comes back.
Ref<Sprite> FartMachine::comeRound(Sprite* item) {
    if (item->tag != boom) return nullptr;
    wrapBoomCount = (wrapBoomCount + 1) % 2;
    return makeItem(wrapBoomCount == 0 ? boom : dice(foods) + 1);
}

// The friends

void FartMachine::CreateCharacter() {
    for (int who = 0; who <= lastTurn; who++) {
        auto figure = characters.emplace_back(add(packSkeleton("json/fart_1_{}", char('b' + who))));
        figure->tag = who;
        loopMove(figure, Idle);
        for (auto move : {Eat, Fizz, EatRound, FizzRound})
            whenDone(figure, move, [this, figure] { loopMove(figure, fedCount < 3 ? Idle : IdleRound); });
    }
    shuffle(characters);
    for (int turn = 0; turn <= lastTurn; turn++) {
        characters[turn]->z = 5 - turn;
        characters[turn]->position = turn ? waitSpots[turn] : feedingSpot;
        characters[turn]->scale = turn ? waitingScale : 1;
    }
    makeGauge();
}

void FartMachine::makeGauge() {
    auto part = [this](int number) { return fmt::format("fart_1_{}_{}.png", char('i' + eater()->tag), number); };
    gauge = add(Node::create(), gaugeAt, 9);
    float width = gauge->add(Sprite::frame(part(1)))->size.width;
    gaugeBar = gauge->add(ProgressBar::create(sheets::find(part(2))));
    for (int mark : {3, 4}) gauge->add(Sprite::frame(part(mark)), {-width / 2, 0});
}

void FartMachine::touchBegan(Point finger) {
    showEffect(finger);
    playThemeEffect("ui_base_1.mp3");
    if (belt->pick(finger)) playThemeEffect("ui_button_clicked.mp3");
}

// The mouth snaps at what comes near it, and what is let go on the tummy is eaten, too.
void FartMachine::touchEnded(Point) {
    if (auto item = touchOn && !isTap ? belt->dishFor(eater()) : nullptr) feed(item);
    belt->letGo();
}

void FartMachine::gameSchedule() {
    if (auto item = belt->dishAt(eater()->position)) feed(item);
    belt->roll(beltStep);
}

void FartMachine::feed(Sprite* item) {
    effects::stop(feedVoiceId);
    item->tag == boom ? swallowBoom() : eat();
    if (fedCount < fullAt || turnIndex < lastTurn) belt->replaceHeld(drawItem(turnIndex + 2));
}

void FartMachine::fill(int by) {
    touchOn = (fedCount += by) != fullAt;
    gaugeBar->stopActions();
    gaugeBar->run(progressTo(0.2f, fedCount * percentPerBite));
}

void FartMachine::eat() {
    feedVoiceId = playPack(voices[eater()->tag].eats);
    fill(1);
    beltStep += 0.075f;
    if (fedCount == fullAt) return turnIndex == lastTurn ? allAreFull() : becomeFull();
    startMove(eater(), fedCount <= 3 ? Eat : EatRound);
}

void FartMachine::swallowBoom() {
    playThemeEffect("game_base_9.mp3");
    feedVoiceId = playThemeEffect(voices[eater()->tag].sighs);
    if (boomsOnBelt > 0) boomsOnBelt--;
    startMove(eater(), fedCount <= 3 ? Fizz : FizzRound);
    if (fedCount > 0) fill(-1);
}

void FartMachine::becomeFull() {
    beltStep = 0.25f + 0.1f * turnIndex;
    effects::stop(feedVoiceId);
    for (auto joy : {"chime.mp3", voices[eater()->tag].cheers, "snd_jump.mp3"}) playThemeEffect(joy);
    loopMove(eater(), Full);
    auto sitDown = [this] {
        gauge->remove();
        loopMove(eater(), Rest);
        eater()->scale = waitingScale;
        eater()->position = waitSpots[turnIndex];
        eater()->z = 5 - turnIndex;
    };
    eater()->onComplete([this, sitDown](const TrackTime& jump) {
        if (jump.track != Full) return;
        playThemeEffect("snd_jump.mp3");
        if (jump.loops != 2) return;
        eater()->onComplete({});
        eater()->run(sequence(fadeOut(0.5f), sitDown, fadeIn(0.5f), [this] { StageUp(); }));
    });
}

void FartMachine::StageUp() {
    turnIndex++;
    makeGauge();
    playPack("sound/snd_jump.mp3");
    auto setOff = [this] {
        loopMove(eater(), Walk);
        run(footsteps("snd_foot_0.mp3"), steps);
    };
    auto arrive = [this] {
        stop(steps);
        fedCount = 0;
        touchOn = true;
        loopMove(eater(), Idle);
    };
    eater()->run(sequence(fadeOut(0.5f), place(gate), [this] { eater()->z = 11; }, fadeIn(0.5f), setOff,
                          together(scaleTo(2, 1), moveTo(2, feedingSpot)), arrive));
}

void FartMachine::allAreFull() {
    stopAllSound();
    playThemeEffect("chime.mp3");
    for (auto& voice : voices) playThemeEffect(voice.cheers);
    playThemeEffect("snd_jump.mp3");
    stopTimer();
    for (auto figure : characters) loopMove(figure, Full);
    whenDone(characters[0], Full, [] { playThemeEffect("snd_jump.mp3"); }, 1);
    afterLoops(characters[0], Full, 2, [this] { song->finishStage(); });
}
