#include "Mirel/job/GameTrain.h"
#include "task/Draws.h"
#include "task/Motions.h"

const InMenu<GameTrain> inMenu{Theme::Mirel, 2, 9};

namespace {
constexpr int animalCount = 20, birdCount = 6;
constexpr int ticketTag = 100, crossTag = 200;
constexpr float layerPeriod = 7.5f, layerWidths[] = {W, 1536, 2048};   // sky, far meadow, near meadow
constexpr Point seatPlaces[] = {{70, H - 518},  {142, H - 519}, {245, H - 520}, {317, H - 517},
                                {425, H - 514}, {497, H - 517}, {600, H - 517}, {672, H - 518}};
constexpr int seatCount = std::size(seatPlaces);
constexpr float endingLift = 132;                 // of all that is drawn there, clear of the words
constexpr int birdCalls[birdCount] = {1, 2, 2, 3, 3, 0};

int takeFirst(std::deque<int>& queue) {
    int first = queue.front();
    queue.pop_front();
    return first;
}

void giveTicket(Sprite* character, float above) {
    character->add(Sprite::frame("e_1.png"), {character->size.width / 2, character->size.height + above})->tag = ticketTag;
}
}

void GameTrain::gameBegin() {
    initGame();
    makeBg();
    stage->every(1, [this](float) { characterSchedule(); });
    say("narr_01.mp3");
    makeRepeatSound();
    onFinger(stage, [this](const Touch& touch) {
        if (boardedCount == seatCount) return false;
        Sprite* met = nullptr;                        // where some overlap, the one with a ticket, or else the one in front
        for (auto& one : characters)
            if (one->box().has(touch.at) && (!met || !met->child(ticketTag))) met = one;
        if (met) tapCharacter(met);
        return true;
    });
}

void GameTrain::initGame() {
    characters.clear();
    passengers.clear();
    ticketCountdown = dice(5);
    boardedCount = 0;
    whistleCounter = -1;
    birdQueue = shuffledNumbers<std::deque<int>>(1, birdCount);
    animalQueue = shuffledNumbers<std::deque<int>>(1, animalCount);
}

void GameTrain::makeBg() {
    addStrip(0, {"a_baak.jpg"});
    for (int layer : {1, 2}) addStrip(layer, {fmt::format("b_babk_{}_1.png", layer), fmt::format("b_babk_{}_2.png", layer)});
    trainLayer = stage->add(Layer::create(), {}, 5);
    auto engineer = trainLayer->add(packSkeleton("engineer_b"), {517, H - 487}, 1);
    wearFace(engineer, "face0_0", 0);
    engineer->play("1", true);
}

// A strip has its tiles twice, so that nobody sees it jump back.
void GameTrain::addStrip(int layer, const std::vector<std::string>& tiles) {
    auto strip = stage->add(Node::create(), {0, layer == 1 ? -30 : 0}, layer);
    for (size_t i = 0; i < 2 * tiles.size(); i++) {
        auto tile = backdrop(tiles[i % tiles.size()]);
        strip->add(tile, {i * tile->size.width, 0});
    }
    strip->run(sequence(moveBy(layerPeriod, {-layerWidths[layer], 0}), place(strip->position)).forever());
}

void GameTrain::characterSchedule() {
    if (isWaiting()) return;
    bool marked = ticketCountdown == 5;
    ticketCountdown = marked ? dice(3) : ticketCountdown + 1;
    dice(6) != 0 ? makeAnimal(marked) : makeBird(marked);
}

void GameTrain::makeBird(bool marked) {
    if (birdQueue.empty()) return;
    float y = H - 150 - 20 * dice(10);
    int number = takeFirst(birdQueue);
    auto bird = addCharacter(fmt::format("a_{}", number), 0.2f, animalCount + number, {0, y}, 3);
    if (int call = birdCalls[number - 1]) playPack("snd_train{}.mp3", call);
    bird->run(sequence(moveTo(dice(3) + 3, {W + 150, y}), [=, this] { removeCharacter(bird); }));
    if (marked) giveTicket(bird, 15);
}

// An animal goes as fast as its meadow does, and so stands still on it.
void GameTrain::makeAnimal(bool marked) {
    if (animalQueue.empty()) return;
    int heights[] = {375 + dice(20), 225 + dice(20)}, lane = dice(2), number = takeFirst(animalQueue);
    auto animal = addCharacter(fmt::format("b_{}", number), 0.5f, number, {W, heights[lane]}, lane + 1);
    animal->scale = lane == 0 ? 0.9f : 1;
    float speed = layerWidths[lane + 1] / layerPeriod;
    animal->run(sequence(moveTo((W + 150) / speed, {-150, heights[lane]}), [=, this] { removeCharacter(animal); }));
    if (marked) giveTicket(animal, 10);
}

Sprite* GameTrain::addCharacter(const std::string& frames, float frameSeconds, int number, Point at, int z) {
    auto character = stage->add(Sprite::frame(frames + "_1.png"), at, z);
    character->tag = number;
    character->run(flipBook(frames + "_{}.png", {1, 2}, frameSeconds));
    characters.push_back(character);
    return character;
}

// Whoever is left behind comes again later.
void GameTrain::removeCharacter(Sprite* character) {
    if (character->tag <= animalCount) animalQueue.push_back(character->tag);
    else birdQueue.push_back(character->tag - animalCount);
    character->remove();
    std::erase(characters, Ref<Sprite>(character));
}

void GameTrain::tapCharacter(Sprite* character) {
    if (character->child(ticketTag)) {
        playThemeEffect("game_base_2.mp3");
        enterTrain(character);
    } else if (!character->child(crossTag)) {
        playThemeEffect("game_base_6.mp3");
        character->run(jumpBy(0.5f, {}, 20).bounceIn());
        auto cross = character->add(Sprite::frame("x.png"), character->middle());
        cross->tag = crossTag;
        cross->scale = 0.3f;
        cross->run(sequence(scaleTo(0.5f, 0.4f), scaleTo(0.5f, 0.3f), removeSelf()));
    }
}

void GameTrain::enterTrain(Sprite* character) {
    std::erase(characters, Ref<Sprite>(character));   // a second tap on its way is no mistake
    character->child(ticketTag)->remove();
    character->stopActions();
    passengers.push_back(character->tag);
    character->scale = 1;
    character->z = 4;
    Point seat = seatPlaces[boardedCount++], bend{W / 2, character->position.y};
    float seconds = character->position.distance(seat) / 500;
    character->run(sequence(bezierTo(seconds, {bend, bend, seat}), [=, this] { cardAnimation(character); }));
    character->run(jumpBy(seconds * 0.2f, {}, 50));
    trainLayer->run(sequence(wait(seconds), jumpBy(0.5f, {}, 20)));
}

void GameTrain::cardAnimation(Sprite* passenger) {
    auto seated = trainLayer->add(Sprite::frame("c_{}.png", passenger->tag), passenger->position);
    seated->anchor = {0.5f, 0};
    seated->run(jumpBy(0.5f, {}, 5).forever());
    showGetItemPopup(sheets::find("{}.png", passenger->tag), 0);
    passenger->remove();
    if (boardedCount == seatCount && !std::exchange(isNarrationPending, true)) stage->after(2.5f, [this] { initEndingScene(); });
}

void GameTrain::decorateEnding(Sprite* picture) {
    for (size_t i = 0; i < passengers.size(); i++)
        picture->add(Sprite::frame("c_{}.png", passengers[i]), seatPlaces[i] + Point(0, endingLift))->anchor = {0.5f, 0};
    picture->add(packSprite("ed_train.png"), picture->middle());
}

void GameTrain::makeRepeatSound() {
    if (boardedCount == seatCount) return;
    if (whistleCounter == 0) playPack("snd_train4.mp3");
    whistleCounter = (whistleCounter + 1) % 4;
    effectSoundId = playPack("snd_train5.mp3");
    stage->after(3, [this] { makeRepeatSound(); });
}
