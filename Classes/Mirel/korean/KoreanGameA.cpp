#include "Mirel/korean/KoreanGameA.h"
#include "task/Motions.h"

namespace {
using enum KOREAN_GAME_CHARACTER;
constexpr struct {
    const char* skeleton;
    KOREAN_GAME_CHARACTER who;
    float jumpsAfter;                          // seconds into the cheer
} helpers[] = {{"1_gavi", Gavi, 1}, {"2_dabu", Dabu, 0}, {"3_mirel", Mirel, 0.7f}, {"4_fennic", Fennic, 0}, {"5_sisel", Sisel, 1}};

constexpr Point cardHomes[] = {{196, H - 555.5f}, {406, H - 555.5f}, {615, H - 555.5f}, {825, H - 555.5f}};
constexpr float slotsAt[4][4] = {{669}, {584, 752}, {518, 669, 816}, {454, 597, 740, 883}};   // by the number of words
constexpr float reach = 100;                  // of the finger for a card, and of a card for the gap
constexpr int rightCard = 1, refusedCard = 2;  // their tags
constexpr int beckoning = 1;                   // a card's action
}

void KoreanGameA::build() {
    log("gamePath === {}", gamePath);
    lastCharacter = characterNo;
    loadSheets({"data_item"});
    readSentences();
    add(backdrop("1_back.jpg"));
    character = add(packSkeleton(helpers[characterNo].skeleton), {186, H - 336});
    character->play("1", true);
    character->onComplete([this](const TrackTime& time) { characterDid(time); });
    add(backdrop("1_a.png"));
    cardLayer = add(Layer::create(), {}, 2);
    sentenceLayer = add(Layer::create(), {}, 1);
    if (!sentences.empty()) makeBg();
}

void KoreanGameA::readSentences() {
    auto canBeAsked = [](const KOREAN_GAMEA_DATA& word) { return word.list.size() == 4 && std::ranges::count(word.list, word.correct) > 0; };
    int number = 0;
    for (auto words : Json::file(pack("data.json"))[fmt::format("{}-A-{}", index + 1, part)]) {
        number++;
        Sentence sentence{.picture = fmt::format("a_{}-{}_{}.png", index + 1, part, number),
                          .sound = fmt::format("{}_a_{}_{}.mp3", index + 1, part, number)};
        for (auto word : words) {
            auto& read = sentence.words.emplace_back();
            read.correct = word["correct"].text();
            for (auto offered : word["list"]) read.list.push_back(offered.text());
        }
        if (!sheets::has(sentence.picture)) log("____ ERROR!! KoreanGameA [readSentences] {}, targetSpr is null", sentence.picture);
        else if (words.size() >= 1 && words.size() <= 4 && std::ranges::all_of(sentence.words, canBeAsked)) sentences.push_back(sentence);
    }
    shuffle(sentences);
}

void KoreanGameA::makeBg() {
    auto [frame, sound, words] = sentences.front();
    sentences.erase(sentences.begin());
    sentenceSound = sound;
    sentenceLayer->removeChildren();

    picture = sentenceLayer->add(Sprite::frame(frame), {669, H - 151});
    picture->opacity = 0;
    picture->run(pulse(1.05f, 0.5f));

    int count = int(words.size()), gap = dice(count);
    makeCards(words[gap]);
    for (int i = 0; i < count; i++) {
        auto slot = sentenceLayer->add(Sprite::frame("1_d.png"), {slotsAt[count - 1][i], H - 369});
        auto label = addWord(slot, words[i].correct, 40);
        label->scale = 1.75f;
        label->opacity = 0;
        label->visible = i != gap;
        if (i == gap) blank = slot;
    }
}

void KoreanGameA::makeCards(KOREAN_GAMEA_DATA missing) {
    cardLayer->removeChildren();
    cards.clear();
    dragWith({.reach = reach,
              .heldScale = 1.2f,
              .pulse = 1.32f,
              .picked = [this](int) { itemAnimation(false); },
              .hover = [this](int, Point at) { return at.distance(blank->position) <= reach; },
              .drop = [this](int card, Point at) { return drop(card, at); },
              .home = [this](int) { touchOn = true; itemAnimation(true); }});
    shuffle(missing.list);
    for (int i = 0; i < 4; i++) {
        auto card = cards.emplace_back(cardLayer->add(Sprite::frame("1_b.png"), cardHomes[i]));
        addWord(card, missing.list[i], 45);
        if (missing.list[i] == missing.correct) card->tag = rightCard;
        fadeAll(card, true, 0);
        card->sharesLook = true;
        drag.add(card);
    }
    itemAnimation(true);
}

void KoreanGameA::itemAnimation(bool on) {
    for (int i = 0; i < int(cards.size()); i++) {
        if (i == drag.held() || cards[i]->tag == refusedCard) continue;
        cards[i]->stop(beckoning);
        cards[i]->scale = 1;
        if (on) cards[i]->run(pulseInTurn(i), beckoning);
    }
}

void KoreanGameA::open() {
    if (!picture) return endGame();
    say("narr_game_a.mp3");
    replaceGame(true);
}

void KoreanGameA::replaceGame(bool in) {
    for (auto& layer : {cardLayer, sentenceLayer}) fadeAll(layer, !in, 1);
    if (in) {
        after(1, [this] { touchOn = true; });
    } else {
        character->playAfresh("1", true);
        run(sequence(wait(1.05f), [this] { makeBg(); }, wait(0.05f), [this] { replaceGame(true); }));
    }
}

bool KoreanGameA::drop(int card, Point at) {
    if (at.distance(blank->position) > reach) {
        touchOn = false;                      // until it is home
        return false;
    }
    if (cards[card]->tag == rightCard) {
        cards[card]->visible = false;
        success();
    } else {
        refuse(card);
    }
    return true;
}

// A wrong card goes home, and can't be taken again.
void KoreanGameA::refuse(int number) {
    cry(character, helpers[characterNo].who);
    auto card = cards[number].get();
    card->tag = refusedCard;
    auto home = cardHomes[number];
    card->run(sequence(moveTo(card->position.distance(home) / homeSpeed, home), [=, this] {
        card->opacity = ruledOut;
        showX(home, {80, 80});
        itemAnimation(true);
    }));
}

void KoreanGameA::success() {
    touchOn = false;
    say(sentenceSound);
    for (auto& card : cards)
        if (card->tag != rightCard) card->opacity = ruledOut;
    auto word = blank->child("label");
    word->opacity = 0;
    word->visible = true;
    word->run(fadeIn(1));
    picture->run(hops({{30, 0.3f}, {20, 0.2f}, {10, 0.1f}}));
    playCharacterSnd(helpers[characterNo].who, sentences.size() % 2 ? Voice::Yaho : Voice::Smile);
    playJumpSnd();
    character->playAfresh("3", true, Cheer);
    showBling(blank->position);
}

void KoreanGameA::playJumpSnd() {
    after(helpers[characterNo].jumpsAfter, [this] { playCommon("snd_jump.mp3"); });
}

void KoreanGameA::characterDid(const TrackTime& time) {
    if (time.track == Sad) character->playAfresh("1", true);
    if (time.track != Cheer) return;
    bool isEnough = time.loops == 2;
    if (isEnough && !sentences.empty()) return replaceGame(false);
    playJumpSnd();
    if (isEnough) endGame();
}
