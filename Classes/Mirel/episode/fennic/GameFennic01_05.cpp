#include "Mirel/episode/fennic/GameFennic01_05.h"
#include "task/Motions.h"

const InMenu<GameFennic01_05> inMenu{Theme::Mirel, 6, 4};

namespace {
const struct {
    struct { const char* name; Point at; } characters[2];
    std::vector<float> itemXPositions;
} scenes[] = {
    {{{"hulm", {370, H - 293}}, {"wobin", {707, H - 333}}}, {432, 592}},
    {{{"sisel", {361, H - 299}}, {"gavi", {698, H - 299}}}, {272, 432, 592, 752}},
    {{{"dabu", {363, H - 306}}, {"mirel", {694, H - 306}}}, {272, 432, 592, 752}},
    {{{"fennic", {355, H - 286}}, {"nemt", {699, H - 272}}}, {312, 512, 712}},
};
constexpr int rounds = std::size(scenes), sadTrack = 2;
constexpr float itemReach = 80, characterReach = 150;

char letter(int scene) { return 'a' + scene; }
const char* gesture(bool forTheFirst) { return forTheFirst ? "5" : "6"; }   // their hands show how large
}

void GameFennic01_05::gameBegin() {
    isPlayEnabled = false;
    roundIndex = 0;
    shuffle(sceneOrder);
    onFinger(stage, [this](const Touch& touch) {
        if (!isPlayEnabled) return false;
        showEffect(touch.at);
        return drag.began(touch);   // the tall ones by their tops, too
    }, [this](const Touch& touch) { drag.moved(touch); }, [this](const Touch& touch) { drag.ended(touch); });
    makeBg();
}

void GameFennic01_05::makeBg() {
    int scene = sceneOrder[roundIndex], variant = dice(2);
    float delay = roundIndex == 0 ? 1 : 3;
    giftCount = 0;
    roundLayer = addRound(0, rounds - roundIndex);
    hint = addHint(roundLayer, fmt::format("tooltip{}_{}", scene, variant), delay);
    after(delay, [=, this] {
        say("narr_{}_{}.mp3", scene, variant);
        isPlayEnabled = true;
    });

    auto background = roundLayer->add(backdrop("back_{}.jpg", letter(scene)));
    characters.clear();
    for (int i = 0; i < 2; i++) {
        auto [name, at] = scenes[scene].characters[i];
        auto figure = background->add(packSkeleton("{}_{}", letter(scene), i + 1), at);
        auto wish = gesture(i != variant);
        figure->play(wish, true);
        figure->onComplete([=](const TrackTime& done) { if (done.track == sadTrack) figure->playAfresh(wish, true); });
        characters.push_back({figure, name, i == variant ? Wish::Last : Wish::First});
    }
    makeShelf(scene, delay);
}

void GameFennic01_05::makeShelf(int scene, float delay) {
    auto fadeInLater = [delay](Node* node) {
        node->opacity = 0;
        node->run(sequence(wait(delay), fadeIn(1)));
    };
    shelf = roundLayer->add(backdrop("back_box.png"), {}, 1);
    fadeInLater(shelf);

    drag = Drag({
        .reach = itemReach, .jumpsToFinger = false, .heldScale = 1.2f, .beckons = 1.1f, .backSeconds = 0,
        .picked = [this](int held) {
            playThemeEffect("snd_click.mp3");
            items[held].picture->opacity = 255;   // a quick child picks while they still fade in
        },
        .hover = [this](int, Point at) {
            auto near = receiver(characters, &Character::figure, at, characterReach);
            for (auto& character : characters) character.figure->scale = &character == near ? 1.1f : 1;
            return false;
        },
        .drop = [this](int item, Point at) { return give(items[item], at); },
    });
    auto& places = scenes[scene].itemXPositions;
    items.clear();
    for (int n = 1, count = places.size(); n <= count; n++)
        items.push_back({Sprite::frame("{}_3_{}.png", letter(scene), n), n == 1 ? Wish::First : n == count ? Wish::Last : Wish::Other});
    shuffle(items);
    for (size_t i = 0; i < items.size(); i++) {
        fadeInLater(shelf->add(items[i].picture, {places[i], 57}));
        drag.add(items[i].picture);
    }
}

bool GameFennic01_05::give(Item& item, Point at) {
    for (auto& character : characters) character.figure->scale = 1;
    auto target = receiver(characters, &Character::figure, at, characterReach);
    if (!target) return false;
    if (target->isServed || target->wish != item.fulfils) {
        playThemeEffect("game_base_6.mp3");
        if (target->isServed) return false;
        target->figure->playAfresh("4", false, sadTrack);
        playCommonVoice(target->name, "cry");
        return false;
    }

    target->isServed = true;
    target->figure->playAfresh(target->wish == Wish::First ? "3" : "2", true);
    item.picture->visible = false;
    starsAt(stage, target->figure->position);
    playVoice(target->name, "thanks");
    after(1, [this] { if (++giftCount == int(characters.size())) winRound(); });
    return true;
}

void GameFennic01_05::winRound() {
    isPlayEnabled = false;
    drag = {};                                 // what is still in the hand fades where it is
    shelf->run(fadeOut(1));
    for (auto& item : items) item.picture->run(fadeOut(1));
    fadeAll(hint, true, 1);
    celebrate(roundLayer, 1);
    if (++roundIndex == rounds) after(5, [this] { endGame(); });
    else giveWay(roundLayer, 2, [this] { makeBg(); });
}
