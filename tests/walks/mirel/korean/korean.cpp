#include "Mirel/korean/GameKorean.h"
#include "Mirel/korean/KoreanFormat.h"
#include "Walk.h"
#include "device/Store.h"
#include "driver/Sight.h"
#include "service/Packs.h"
#include "sound/Heard.h"

namespace {
const std::string& wordOn(const Node* card) { return card->child<Label>("label")->text(); }

// One step after the other comes out of the dark, and is bright two seconds after it can be seen.
void untilBright(Child& child, const std::string& thing) { child.until([&] { return child.sees(thing); }, 40).wait(2.2f); }

// Not every step is worth a picture twice.
void lookIf(bool isNew, Child& child, const std::string& name) { if (isNew) child.look(name); }

void listen(Child& child, int page) {
    untilBright(child, "*-label.json");
    child.look(fmt::format("page {}", page));
    std::vector<Ref<Node>> words;
    auto labels = child.things("*-label.json");
    for (auto& label : labels) {                         // now and then the picture itself is touched
        bool isPicture = (words.size() + page + int(child.language)) % 2;
        words.push_back(isPicture ? child.things(label->name.substr(0, label->name.find("-label")) + ".json").front() : label);
        auto others = labels;
        std::erase(others, label);
        EXPECT_LT(sight::covered(words.back(), others), 0.2f) << words.back()->name << " is behind a neighbour's word";
    }
    for (auto& word : words) {
        child.ready();
        // While a calm child thinks, the page turns by itself, and this doesn't count.
        if (sight::Paint(word, true).empty()) FAIL() << word->name << " can't be seen";
        child.tap(word);
        EXPECT_TRUE(static_cast<Skeleton&>(*word).isPlaying(2)) << word->name << " says its word, and no other";
    }
    if (child.language == Language::English) return;     // the heroes speak, too, and once is enough
    for (auto who : {"dabu.json", "fennic.json", "gavi.json", "mirel.json", "sisel.json"})
        for (auto& hero : child.things(who))
            if (!sight::Paint(hero).empty()) child.tap(hero);
}

// As a child who can't read yet: one card after the other, until the gap is filled.
void fillGaps(Child& child, bool isNew) {
    for (int word = 0; word < 3; word++) {
        child.until([&] {
            auto cards = child.things("1_b.png");
            return cards.size() == 4 && std::ranges::all_of(cards, [](auto& card) { return card->opacity == 255; });
        }, 40).wait(0.1f);
        auto slots = child.things("1_d.png");
        auto gap = *std::ranges::find_if(slots, [](auto& slot) { return !slot->child("label")->visible; });
        lookIf(isNew && word == 0, child, "a letter is missing");
        for (auto& card : child.things("1_b.png")) {
            child.drag(card, gap).wait(0.4f);
            if (gap->child("label")->visible) {
                EXPECT_EQ(wordOn(card), wordOn(gap));
                break;
            }
            if (!isNew || word > 0) continue;
            child.drag(card, {512, 200}, 0.1f);
            EXPECT_LT(card->position.y, 100) << "a wrong card stays out of play";
        }
        lookIf(isNew && word == 1, child, "the word is whole");
    }
}

void handOverBalloons(Child& child, bool isNew) {
    untilBright(child, "2_a_*.png");
    child.wait(1);
    for (auto& balloon : child.things("2_a_*.png")) {
        for (auto& who : child.things("2_*.json"))
            if (balloon->visible) child.drag(balloon, who, 0.1f).wait(0.4f);
        EXPECT_FALSE(balloon->visible);
        if (isNew && child.things("2_a_*.png").size() == 2) child.wait(1).look("a balloon for each word");
    }
}

void nameScenes(Child& child, bool isNew) {
    untilBright(child, "3_c_*.png");
    for (int scene = 0; scene < 3; scene++) {
        lookIf(isNew && scene == 0, child, "what is on the stage?");
        auto leaves = child.things("leaf?.json").front();
        for (auto& word : child.things("3_c_*.png"))
            if (!leaves->children().empty()) child.tap(word).wait(0.3f);   // they glow until they fly away
        lookIf(isNew && scene == 1, static_cast<Child&>(child.wait(1.2f)), "the leaves are gone");
        if (scene < 2) child.until([&] { return !leaves->scene(); }, 20).wait(1.2f);
    }
}

float speedOf(Child& child, const Ref<Node>& falling) {   // points a second
    float before = falling->position.y;
    child.wait(0.1f);
    return (before - falling->position.y) / 0.1f;
}

// Each bubble twice, as the voice says; and a prickly ball, once they are too fast for that.
void popBubbles(Child& child) {
    auto isInSight = [](const Node* thing) { return thing->position.y > -50 && thing->position.y < 420; };   // below the pause button
    auto newest = [&](const char* name) {
        auto things = child.things(name);
        std::erase_if(things, [&](auto& thing) { return !isInSight(thing) || sight::nameOf(thing->parent()) == name; });   // a burst lies on its bubble
        return things.empty() ? nullptr : *std::ranges::max_element(things, {}, [](auto& thing) { return thing->position.y; });
    };
    auto isOver = [&] { return child.sees("3_b.json") || child.sees("3_c.json"); };   // friends cheer amid all the words
    untilBright(child, "3_a.json");
    child.wait(4.8f).look("bubbles");
    Ref<Node> begun;                                 // once
    child.until([&] {
        child.ready();                               // chosen any sooner, it would be elsewhere by the time of a calm child's tap
        auto ball = newest("bomb.png"), bubble = begun && begun->parent() && isInSight(begun) ? begun : newest("bubble_1.png");
        if (!bubble) return isOver();
        if (ball && speedOf(child, bubble) > 180) {
            child.tap(ball).wait(0.6f);
            EXPECT_LT(speedOf(child, bubble), 160);
        } else {
            child.tap(bubble);
            begun = begun == bubble ? nullptr : bubble;   // the first one may have got away
        }
        return false;
    }, 500);
    child.wait(2.2f).look("all popped");
}

void lesson(Child& child) {
    constexpr int pages = 7;
    for (int page = 1; page <= pages; page++) {
        listen(child, page);
        if (page == pages) popBubbles(child);
        else std::array{fillGaps, handOverBalloons, nameScenes}[(page - 1) % 3](child, page <= 3);
    }
}

// For the rules of a single step
void skipTo(Child& child, int step) {
    while (child.game<GameKorean>()->stageIndex < step) {
        child.first<KoreanFormat>()->over();
        child.wait(4.1f);
    }
    child.until([&] { return child.first<KoreanFormat>()->touchOn; }, 10);
}

const Manner once{.plays = 1, .patientLooks = 1};
const Walk walks[] = {
    {"market", {Theme::Mirel, 9, 0}, lesson, {.patientLooks = 7}},
    {"farm", {Theme::Mirel, 9, 1}, lesson, once},
    {"wild", {Theme::Mirel, 9, 2}, lesson, once},
    {"sea", {Theme::Mirel, 9, 3}, lesson, once},
    {"moon", {Theme::Mirel, 9, 4}, lesson, once},
    {"clothes", {Theme::Mirel, 9, 5}, lesson, once},
    {"birthday", {Theme::Mirel, 9, 6}, lesson, once},
    {"toys", {Theme::Mirel, 9, 7}, lesson, once},
    {"garden", {Theme::Mirel, 9, 8}, lesson, once},
    {"bedtime", {Theme::Mirel, 9, 9}, lesson, once},
};

TEST(Korean, ContinuousPlayGoesOnWithTheNextLessonThatIsHere) {
    constexpr GameId first{Theme::Mirel, 9, 0}, third{Theme::Mirel, 9, 2};
    Child child(first);
    unpackHost(fmt::format("mibe/{}/game/game9_2.zip", themeWord(Theme::Mirel)));
    store::set(packKey(third), ContentPack::present);
    Util::isGameAutoPlay = true;
    for (auto next : {third, first}) {
        child.begin();
        lesson(child);
        child.until([&] { return currentGame() == next && !engine().isChanging(); }, 20);
    }
    Util::isGameAutoPlay = false;
}

TEST(Korean, WhatCannotBeBuiltIsSkipped) {
    allowMissing();
    Child child({Theme::Mirel, 9, 0});
    auto spoil = [&](const char* file, const std::string& text) { files::write(child.game()->pack(file), text); };
    std::string word = R"({"correct": "a", "list": ["a", "b", "c", "d"]})";
    spoil("A/data.json", fmt::format(R"({{"1-A-1": [[], [{0}, {0}, {0}, {0}, {0}], [{{"correct": "a", "list": ["a"]}}], [{0}]]}})", word));
    spoil("B/data.json", R"({"data": [{"list": ["a", "b"]}, {"list": ["c"]}]})");
    auto scene = Json::file(child.game()->pack("C/1/data.json"))["data"][0].write();
    spoil("C/1/data.json", fmt::format(R"({{"data": [{{"str": ["a", "b", "c", "d"]}}, {0}, {0}, {0}, {0}]}})", scene));
    spoil("C/2/data.json", R"({"data": [{"str": ["a"]}]})");
    spoil("02/data.json", "{");
    child.begin();
    child.until([&] { return child.sees("3_c_1.png"); }, 80);
    nameScenes(child, false);
    child.until([&] { return child.sees("bubble_1.png"); }, 120);
}

TEST(Korean, APageScrollsWrapsAndHides) {
    Child child({Theme::Mirel, 9, 0});
    files::write(child.game()->pack("01/data.json"), fmt::format(R"({{"bg": "bg.jpg", "speed": -100, "music": 1, "narr": {{"text": "{}\nend"}},
        "data": [{{"name": "apple", "x": 200, "y": 300, "isAni": -1, "special": 2, "moveX": 300, "speed": 200}}]}})", std::string(70, 'm')));
    child.begin();
    child.wait(1.1f);
    auto backdrops = child.things("bg.jpg");
    ASSERT_EQ(backdrops.size(), 2u);
    EXPECT_NEAR(backdrops[0]->toWorld({}).x, 110, 5);
    EXPECT_LE(child.find("m end")->size.width, 1010);
    EXPECT_FALSE(child.sees("apple.json"));
    EXPECT_TRUE(child.tap(590, 314).wait(0.1f).sees("apple.json")) << "it has slid all the way in one whole second";
    EXPECT_FALSE(child.wait(3.2f).sees("apple.json"));
    EXPECT_TRUE(child.tap(590, 314).wait(0.1f).sees("apple.json")) << "it answers a second tap";
}

TEST(Korean, APageTurnsThoughItsWordsAreTouchedOnAndOn) {
    Child child({Theme::Mirel, 9, 0});
    child.begin();
    auto words = child.wait(1).things("*-label.json");
    for (int tap = 0; tap < 24; tap++) child.tap(words[tap % words.size()]->position).wait(0.5f);
    EXPECT_GT(child.game<GameKorean>()->stageIndex, 0);
}

TEST(Korean, WhatTheFingerCameDownOnAnswersThoughItSlidesAway) {
    Child child({Theme::Mirel, 9, 0});
    files::write(child.game()->pack("01/data.json"), R"({"bg": "bg.jpg", "music": 1, "narr": {"text": "a"},
        "data": [{"name": "apple", "x": 100, "y": 300, "moveX": 900, "speed": 100, "range": 1}]})");
    child.begin();
    Ref<Node> apple = child.wait(1.1f).thing("apple.json");
    Point at = Aim(apple).at();
    child.down(at).wait(1.5f).up(at);
    EXPECT_TRUE(static_cast<Skeleton&>(*apple).isPlaying(2));
}

TEST(Korean, HintsNeverLiftABalloonOutOfReach) {
    Child child({Theme::Mirel, 9, 0});
    child.begin();
    skipTo(child, 3);
    for (int round = 0; round < 20; round++)
        for (float x : {120, 317, 510, 704, 902}) child.tap(x, 60).wait(0.3f);
    for (auto& balloon : child.things("2_a_*.png")) EXPECT_LT(balloon->position.y, H - 99);
}

TEST(Korean, ABalloonCanBeTakenByItsString) {
    Child child({Theme::Mirel, 9, 0});
    child.begin();
    skipTo(child, 3);
    auto balloon = child.things("2_a_*.png").back();
    Point string = balloon->position - Point(0, 130);
    child.down(string).move({500, 420});
    EXPECT_EQ(balloon->position, Point(500, 420));
    child.up({500, 420});
}

TEST(Korean, AWordIsHeardToItsEndBeforeItIsPraised) {
    Child child({Theme::Mirel, 9, 0});
    auto file = [&](const std::string& name) { return child.game()->pack("C/" + name); };
    for (int scene = 1; scene <= 3; scene++) files::copy(file("narr_game_c.mp3"), file(fmt::format("1_c_1_{}_01.mp3", scene)));   // a long word
    child.begin();
    skipTo(child, 5);
    auto isRight = [](auto& sound) { return sound.file.ends_with("_01.mp3"); };
    auto heard = effects::heard();
    for (auto& word : child.things("3_c_*.png"))
        if (std::ranges::none_of(heard, isRight)) child.tap(word).wait(0.1f), heard = effects::heard();
    int id = std::ranges::find_if(heard, isRight)->id;
    float length = effects::length(id), at = 0;
    for (; effects::isPlaying(id); child.wait(0.05f)) at = effects::position(id);
    EXPECT_GT(length, 2);
    EXPECT_GT(at, length - 0.1f);
}

TEST(Korean, TheBubbleUnderTheFingerAnswersThoughAnotherIsInReach) {
    Child child({Theme::Mirel, 9, 0});
    child.begin();
    skipTo(child, 13);
    std::vector<Ref<Node>> near;
    child.until([&] {
        near = child.things("bubble_1.png");
        std::erase_if(near, [&](auto& one) { return sight::nameOf(one->parent()) == "bubble_1.png"; });
        std::ranges::sort(near, {}, [](auto& one) { return one->position.y; });
        return near.size() > 1 && near[0]->position.y > 50 && near[1]->position.y < 450 && near[0]->position.distance(near[1]->position) < 270;
    }, 300);
    child.tap(near[1]->position + (near[0]->position - near[1]->position) * 0.3f);
    EXPECT_EQ(near[1]->opacity, 180);
    EXPECT_EQ(near[0]->opacity, 255);
}
}
