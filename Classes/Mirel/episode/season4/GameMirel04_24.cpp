#include "Mirel/episode/season4/GameMirel04_24.h"
#include "task/Draws.h"

const InMenu<GameMirel04_24> inMenu{Theme::Mirel, 6, 23};

namespace {
constexpr int allPieces = 20, onTable = 4;
constexpr float tableTop = H - 467;
constexpr Point atTable{798, H - 355};
}

void GameMirel04_24::gameBegin() {
    served = 0;
    isPlayEnabled = false;
    numbers = shuffledNumbers(1, allPieces);
    customers = {{'d', "sisel", {590, H - 385}, 0.68f}, {'e', "fennic", {290, H - 385}, 0.68f}, {'f', "dabu", {106, H - 511}, 0.78f},
                 {'g', "gavi", {740, H - 385}, 0.68f}, {'h', "kukku", {912, H - 514}, 0.74f}};
    shuffle(customers);

    stage->add(backdrop("change_bg.jpg"));
    host = stage->add(Sprite::frame("change_c_1.png"), {323, H - 321});
    float room = (stage->add(Sprite::frame("change_table.png"), {313, H - 489})->size.width - 20) / onTable;
    pieces.clear();
    for (int i = 0; i < onTable; i++) {
        auto piece = addPiece(stage, {127 + room / 2 + room * i, tableTop});
        piece->position.y += piece->size.height / 2;
        pieces.push_back(piece);
    }
    after(2, [this] { makeCharacter(); });
    playEffectsDelayed({pack("narr_1.mp3")}, 0);
    stage->onTouch([this](const Touch& touch) { return touch.id == 0 && isPlayEnabled && (choose(touch.at), true); });
}

Sprite* GameMirel04_24::addPiece(Node* on, Point at) {
    auto piece = on->add(Sprite::frame("change_a_{}.png", numbers.front()), at);
    piece->tag = numbers.front();
    numbers.erase(numbers.begin());
    return piece;
}

void GameMirel04_24::makeCharacter() {
    if (served == int(customers.size())) {
        playThemeEffect("game_base_7.mp3");
        playPack("snd_good.mp3");
        sparkle(stage, middle(), visibleSize * 0.8f, BlingBling::Twinkles);
        after(2, [this] { endGame(); });
        return;
    }

    character = stage->add(Sprite::create(), {}, 1);
    showMood(Calm);
    character->position = {W + character->size.width / 2, atTable.y};
    worn = addPiece(character, character->middle() - Point(2, 104));
    shadow = stage->add(Sprite::frame("a_shadow.png"), character->position + Point(0, 5 - character->size.height / 2));
    shadow->scale.x = 2;
    character->run(sequence(jumpTo(2, atTable, 8, 3), [this] { isPlayEnabled = true; }));
    shadow->run(moveTo(2, {atTable.x, shadow->position.y}));
    playSteps();
    makeWish();
}

void GameMirel04_24::makeWish() {
    wanted = pieces[dice(onTable)];
    wanted->run(sequence(wait(10), sequence(scaleTo(0.2f, 1.2f), wait(0.1f), scaleTo(0.2f, 1)).times(1000)));
    bubble = stage->add(Sprite::frame("change_i_1.png"), {574, H - 191});
    bubble->add(Sprite::frame("change_b_{}.png", wanted->tag), bubble->middle() + Point(3, 42));
    bubble->scale = 0;
    bubble->visible = false;
    bubble->run(sequence(wait(2), show(), scaleTo(0.3f, 1).backOut()));
    after(2, [] { playThemeEffect("ui_base_10.mp3"); });
}

void GameMirel04_24::playSteps() {
    auto step = [this] { playPack("snd_move.mp3"); };
    step();
    for (float seconds : {0.7f, 1.4f}) after(seconds, step);
}

void GameMirel04_24::showMood(Mood mood) {
    host->showFrame("change_c_{}.png", int(mood));
    character->showFrame("change_{}_{}.png", customers[served].letter, int(mood));
}

void GameMirel04_24::choose(Point at) {
    showEffect(at);
    playThemeEffect("game_base_5.mp3");
    auto chosen = std::ranges::find_if(pieces, [at](auto& piece) { return piece->box().has(at); });
    if (chosen == pieces.end()) return;

    bool isRight = *chosen == wanted;
    host->stopActions();
    showMood(isRight ? Glad : Sad);
    playVoice("mirel", isRight ? "yaho" : "cry");
    playCommonVoice(customers[served].name, isRight ? "smile" : "cry");
    if (isRight) changeItem();
    else host->after(1, [this] { showMood(Calm); });
}

// The two change places in flight: the new one over the top, the old one below.
void GameMirel04_24::changeItem() {
    isPlayEnabled = false;
    fadeAll(bubble, true, 0.5f);
    bubble->run(sequence(wait(0.5f), removeSelf()));
    wanted->stopActions();
    wanted->scale = 1;                         // the hint may have been beating

    Ref<Frame> fresh(wanted->picture()), old(worn->picture());
    customers[served].favourite = fresh;
    Point table = wanted->position, body = character->toWorld(worn->position);
    auto fly = [&](Ref<Frame> piece, Point from, Point to, float bend) {
        Point over((table.x + body.x) / 2, body.y + bend);
        stage->add(Sprite::of(piece), from, 2)->run(sequence(wait(0.5f), bezierTo(1, {over, over, to}), removeSelf()));
    };
    fly(fresh, table, body, 150);
    fly(old, body, table, -150);
    after(0.5f, [] { playThemeEffect("game_base_9.mp3"); });

    wanted->position.y = tableTop + worn->size.height / 2;
    wanted->show(old);
    worn->show(fresh);
    std::swap(wanted->tag, worn->tag);
    for (auto& piece : {wanted, worn}) {
        piece->visible = false;
        piece->run(sequence(wait(1.5f), show()));
    }
    after(1.5f, [this] { exitCharacter(); });
    showGetItemPopup(fresh, 0);
}

void GameMirel04_24::exitCharacter() {
    served++;
    float outside = W + character->size.width / 2;
    character->run(sequence(jumpBy(0.5f, {}, 8, 3), jumpTo(2, {outside, atTable.y}, 8, 3), wait(1), [this] { makeCharacter(); }, removeSelf()));
    shadow->run(sequence(wait(0.5f), moveTo(2, {outside, shadow->position.y}), removeSelf()));
    after(0.5f, [this] { playSteps(); });
}

void GameMirel04_24::decorateEnding(Sprite* picture) {
    for (auto& customer : customers) {
        if (customer.favourite) picture->add(Sprite::of(customer.favourite), customer.inEnding)->scale = customer.sizeInEnding;
    }
}
