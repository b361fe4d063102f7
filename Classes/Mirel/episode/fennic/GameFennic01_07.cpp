#include "Mirel/episode/fennic/GameFennic01_07.h"
#include "task/Motions.h"

const InMenu<GameFennic01_07> inMenu{Theme::Mirel, 6, 6};

namespace {
constexpr int rounds = 6, flashes = 7;
constexpr float reach = 100, untilSlidIn = 3, flashSeconds = 1.0f / flashes;
constexpr Point answerPoints[] = {{499, H - 189}, {815, H - 189}, {499, H - 396}, {815, H - 396}};
constexpr Point colourPoints[] = {{315, H - 182}, {743, H - 182}, {315, H - 454}, {743, H - 454}};
constexpr Point rowPoints[] = {{212, H - 564}, {412, H - 564}, {612, H - 564}, {812, H - 564}};
constexpr Point barnPoints[] = {{482, H - 220}, {542, H - 220}, {482, H - 180}, {542, H - 180}};

// By variant: the barn's front, or a rock, hides each animal for so long; and when all have landed.
constexpr struct { Point cover; float covered, landed; } places[] = {{{511, H - 359.5f}, 1, 5.1f}, {{772.5f, H - 311.5f}, 1.5f, 6.1f}};

Action growTo(float seconds, Point at, float scale) { return together(moveTo(seconds, at), scaleTo(seconds, scale)); }
Action outOfTheBarn(Point to) { return sequence(growTo(1, {W / 2, H - 350}, 0.6f), together(jumpTo(0.5f, to, 200), scaleTo(0.5f, 1))); }
Action downTheHill(Point to) {
    return sequence(growTo(0.2f, {880, H - 130}, 0.1f), growTo(0.3f, {860, H - 190}, 0.15f), growTo(0.5f, {740, H - 250}, 0.2f),
                    growTo(0.5f, {810, H - 205}, 0.5f), growTo(1, to, 1));
}
Action setShadowOpacity(Skeleton* animal, float alpha) { return [=] { animal->setSlotAlpha("shadow", alpha); }; }

std::string shuffled(std::string letters) { return shuffle(letters), letters; }
}

bool GameFennic01_07::init() {
    for (auto& pair : variantOrder) {
        pair = {1, 2};
        shuffle(pair);
    }
    return Episode::init();
}

void GameFennic01_07::gameBegin() {
    roundIndex = 0;
    playEnabled = false;
    selectedItem = nullptr;
    onFinger(stage, [this](const Touch& touch) {
        if (!playEnabled) return false;
        showEffect(touch.at);
        inviteAll(false);
        if ((selectedItem = candidateAt(touch.at))) {
            playThemeEffect("snd_click.mp3");
            selectedItem->figure->scale = 1.2f;
        }
        return true;
    }, [this](const Touch& touch) { slideOver(touch.at); }, [this](const Touch&) { answer(); });
    layer = addRound();
    makeBg();
}

void GameFennic01_07::makeBg() {
    candidates.clear();
    switch (roundIndex % 3) {
    case 0: return makeFirstBg();
    case 1: return makeSecondBg();
    case 2: return makeThirdBg();
    }
}

// The right answer gets a ring, and wins the round.
void GameFennic01_07::markRight(Point at) {
    playPack("snd_succes.mp3");
    auto ring = layer->add(Sprite::frame("o.png"), at, 100);
    ring->opacity = 0;
    ring->run(sequence(fadeIn(0.5f), wait(1), fadeOut(0.5f), removeSelf()));
    celebrate(layer, 2);
    dismissHint(hint);
    if (++roundIndex == rounds) return void(stage->after(5, [this] { endGame(); }));
    layer->run(sequence(wait(5), slideLeft(), removeSelf()));
    layer = addRound(W);
    layer->run(sequence(wait(3), [this] { makeBg(); }, wait(2), slideLeft()));
}

// Toys and fruit

void GameFennic01_07::makeFirstBg() {
    float delay = roundIndex == 0 ? 2 : untilSlidIn;
    hint = addHint(layer, "tooltip1", delay);
    layer->add(backdrop("catch_bg.jpg"));
    catchSpine = layer->add(packSkeleton("catch_d"), {149, H - 381});
    catchSpine->play("1", true);
    layer->add(Sprite::frame("catch_a_{}.png", variant()), {651, H - 291});
    answerMenu = layer->add(AnswerMenu::create());
    answerMenu->enabled = false;

    auto wrong = [this](MenuItem* item) { showCross(item->position); };
    auto right = [this](MenuItem* item) {
        answerMenu->enabled = false;
        invite(answerMenu->children(), false);
        catchSpine->toSetupPose();
        catchSpine->play("2", false, 10);
        playVoice("fennic", "smile");
        markRight(item->position);
    };
    char odd = variant() == 1 ? 'b' : 'c', alike = variant() == 1 ? 'c' : 'b';
    auto picture = [](char letter, char number) { return fmt::format("catch_{}_{}.png", letter, number); };
    std::vector answerItems{MyMenuItem::create(picture(odd, shuffled("123")[0]), right)};
    for (char number : shuffled("123")) answerItems.push_back(MyMenuItem::create(picture(alike, number), wrong));
    shuffle(answerItems);

    for (int k = 0; k < 4; k++) {
        auto item = answerMenu->add(answerItems[k], answerPoints[k]);
        item->visible = false;
        item->run(sequence(wait(delay + 0.2f * k), shuffleAnimation(answerPoints[k]), show(), [this, k] {
            if (k < 3) return;
            answerMenu->question = catchSpine->worldBox();
            answerMenu->enabled = true;
            invite(answerMenu->children(), true, 1.08f);
            say("narr_1.mp3");
        }));
    }
    layer->after(delay, [this] { playPack("snd_suffle.mp3"); });
}

// For a second, all six pictures flash by at an answer's place.
Action GameFennic01_07::shuffleAnimation(Point at) {
    auto wheel = layer->add(Node::create(), at);
    std::vector<Sprite*> pictures;
    for (auto numbers = shuffled("123"); char letter : shuffled("bc"))
        for (char number : numbers) pictures.push_back(wheel->add(Sprite::frame("catch_{}_{}.png", letter, number)));
    for (auto picture : pictures) picture->opacity = 0;

    std::vector steps{wait(flashSeconds)};
    for (int i = 1; i < flashes; i++) {
        auto flash = [picture = pictures[i % pictures.size()]] { picture->run(sequence(fadeIn(flashSeconds), fadeOut(flashSeconds))); };
        steps.push_back(sequence(flash, wait(flashSeconds)));
    }
    return sequence(sequence(steps), [wheel] { wheel->remove(); });
}

// Butterflies and animals

GameFennic01_07::Candidate& GameFennic01_07::addCandidate(const std::string& name, bool isOdd) {
    auto figure = layer->add(packSkeleton(name));
    figure->play("1", true);
    return candidates.emplace_back(figure, isOdd);
}

void GameFennic01_07::makeSecondBg() {
    layer->after(4, [this] { say("narr_2.mp3"); });
    hint = addHint(layer, "tooltip2", untilSlidIn);
    layer->add(backdrop("color_bg.jpg"));
    auto letters = shuffled("abcd");
    addCandidate(fmt::format("color_{}_{}", variant(), letters[0]), true);
    for (int i = 0; i < 3; i++) addCandidate(fmt::format("color_{}_{}", 3 - variant(), letters[1]), false);
    shuffle(candidates);
    float delays[] = {0, 0.1f, 0.2f, 0.3f};
    shuffle(delays);

    for (int i = 0; i < 4; i++) {
        auto butterfly = candidates[i].figure;
        butterfly->position = {W, H};
        butterfly->scale = 0;
        butterfly->opacity = 0;
        butterfly->run(sequence(wait(untilSlidIn + delays[i]), together(growTo(1, colourPoints[i], 1), fadeIn(1))));
    }
    layer->after(4.3f, [this] {
        playEnabled = true;
        inviteAll();
    });
}

void GameFennic01_07::makeThirdBg() {
    int where = variant();
    bool isFarm = where == 1;
    auto& place = places[where - 1];
    hint = addHint(layer, "tooltip3", untilSlidIn);
    layer->add(backdrop("animal_bg_{}.jpg", where));
    auto tame = shuffled("abc"), wild = shuffled("def");
    char guest = (isFarm ? wild : tame)[0];
    for (char letter : (isFarm ? tame : wild) + guest)
        addCandidate(fmt::format("animal_{}", letter), letter == guest).height = Sprite::frame("animal_{}_full.png", letter)->size.height;
    shuffle(candidates);

    for (int i = 0; i < 4; i++) {
        auto animal = candidates[i].figure;
        float start = untilSlidIn + 0.2f * i;
        animal->z = 6 - 2 * i;
        animal->position = isFarm ? barnPoints[i] : Point(900, H - 110);
        animal->scale = isFarm ? 0.1f : 0.05f;
        animal->run(sequence(wait(start), setShadowOpacity(animal, 0), isFarm ? outOfTheBarn(rowPoints[i]) : downTheHill(rowPoints[i]),
                             setShadowOpacity(animal, 1)));
        auto cover = layer->add(Sprite::frame("animal_bg_{}_1.png", where), place.cover, animal->z + 1);
        cover->run(sequence(wait(start + place.covered), removeSelf()));
    }
    layer->after(untilSlidIn, [this, where] { playPack("snd_layer_{}.mp3", where); });
    layer->after(place.landed, [this] {
        playEnabled = true;
        inviteAll();
        say("narr_3.mp3");
    });
}

void GameFennic01_07::inviteAll(bool on) {
    std::vector<Ref<Node>> figures;
    for (auto& one : candidates) figures.push_back(one.figure);
    invite(figures, on, 1.08f);
}

// The nearest, if the finger is around its middle or anywhere on it: a giraffe is taller than the reach.
GameFennic01_07::Candidate* GameFennic01_07::candidateAt(Point at) {
    auto found = nearest(candidates, [at](auto& one) {
        return std::min(within(reach, one.middle(), at), within(one.figure->worldBox(), at));
    });
    return found == candidates.end() ? nullptr : &*found;
}

// The choice follows the finger, and counts when it lifts.
void GameFennic01_07::slideOver(Point at) {
    if (!playEnabled) return;
    auto other = candidateAt(at);
    if (other == selectedItem) return;
    if (selectedItem) {
        selectedItem->figure->z = 0;
        selectedItem->figure->scale = 1;
    }
    if (other) {
        playPack("snd_click.mp3");
        other->figure->z = 1;
        other->figure->scale = 1.2f;
    }
    selectedItem = other;
}

void GameFennic01_07::answer() {
    if (!playEnabled) return;
    auto chosen = std::exchange(selectedItem, nullptr);
    if (!chosen || !chosen->isOdd) {
        inviteAll();
        if (chosen) showCross(chosen->middle());
        return;
    }
    playEnabled = false;
    chosen->figure->play("2", true);
    markRight(chosen->middle());
}
