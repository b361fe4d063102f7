#include "Bexa/colour/ColorGame.h"
#include "Mirel/song/hide/HideShadows.h"
#include "Walk.h"
#include "driver/Sight.h"
#include <map>
#include <regex>

// A hint shows what can be touched, never what is right. The things beat one after the other: with the answers shuffled, none of these
// turns may be the right answer's more often than by chance.
namespace {
using Things = std::vector<Ref<Node>>;

struct Riddle {
    const char* name;
    GameId id;
    std::string answers;                             // all that there are
    std::function<Things(Child&)> right;
    std::function<void(Child&)> deal = [](Child& child) { clear(child)->gameBegin(); };   // anew

    static GameScene* clear(Child& child) {
        auto game = child.game();
        game->stopActions();
        game->stage->removeChildren();
        game->stage->stopTouches();
        return game;
    }
    friend void PrintTo(const Riddle& riddle, std::ostream* out) { *out << riddle.name; }
};

// The answer whose name is seen in the clue, too: "icon_dabu.png" and "blind_dabu_a.png"
std::function<Things(Child&)> named(const std::string& answer, const std::string& clue) {
    return [=, rule = std::regex(std::regex_replace(answer, std::regex("\\*"), "(.+)"))](Child& child) {
        auto right = child.things(answer);
        std::erase_if(right, [&](auto& one) {
            std::smatch key;
            auto name = sight::nameOf(one);
            return !std::regex_match(name, key, rule) || !child.sees(fmt::format(fmt::runtime(clue), key[key.size() - 1].str()));
        });
        return right;
    };
}

Things sumOnTheWall(Child& child) {
    auto numberOf = [](const Node* sign) { return std::atoi(sight::nameOf(sign).c_str() + 3); };   // "no_7.png"
    int result = 0;
    for (auto& sign : child.thing("wall_e_2.png")->children())
        if (int number = numberOf(sign)) result += result && child.sees("wall_minus.png") ? -number : number;
    auto answers = child.things("wall_g.png");
    std::erase_if(answers, [&](auto& answer) {
        return std::ranges::none_of(child.things(fmt::format("no_{}.png", result)), [&](auto& sign) { return answer->worldBox().has(sign->worldBox().middle()); });
    });
    return answers;
}

Things likeTheShadow(Child& child) {
    auto shadow = child.thing("hide_1_j_*");
    return {std::ranges::max(child.things("hide_1_[l-q]_[12].png"), {}, [&](auto& choice) { return sight::likeness(shadow, choice); })};
}

void dealShadows(Child& child) {
    auto song = child.first<SongGameScene>();
    for (auto& layer : song->children()) if (layer != song->homeMenu) layer->remove();
    auto game = song->add(make<HideShadows>());
    game->song = song;
    game->gamePath = song->pack("gameSong/game_5/");
    game->setGameBg();
    game->setCharacter();
    game->startGame();
}

Riddle picking(const char* colour, int index, const std::string& things, const std::string& ofTheColour) {
    return {colour, {Theme::Bexa, 3, index}, things, [=](Child& child) { return child.things(ofTheColour); }, [](Child& child) {
        auto& game = static_cast<ColorGame&>(*Riddle::clear(child));
        game.stage->add(built<PickingStage>(game.gamePath, game.table.pickings[0]));
    }};
}

const Riddle riddles[] = {
    {"shadow", {Theme::Mirel, 4, 6}, "icon_*.png", named("icon_*.png", "blind_{}_*.png")},
    {"magicwall", {Theme::Mirel, 4, 9}, "wall_g.png", sumOnTheWall},
    {"weather", {Theme::Mirel, 4, 4}, "*_b.png", named("*_b.png", "{}_back.jpg")},
    {"surprise", {Theme::Mirel, 6, 2}, "f_*.png", named("f_*.png", "{}_full.png")},
    {"shadowplay", {Theme::Mirel, 6, 3}, "a_*.png", named("a_*.png", "{}*_shadow.png")},
    {"school", {Theme::Bexa, 2, 4}, "*_card_*.png", named("*_card_*.png", "*_{}.json")},
    {"hide", {Theme::Mirel, 7, 4}, "hide_1_[l-q]_[12].png", likeTheShadow, dealShadows},
    picking("red", 0, "pick_3_*.png", "pick_3_[1-3].png"),
    picking("blue", 4, "1_e_*.png", "1_e_[1-3].png"),
    picking("purple", 5, "1_shoes_*.png", "1_shoes_[1-3].png"),
    picking("pink", 6, "3_c_*.png", "3_c_[1-3].png"),
    picking("brown", 7, "1_e_*.png", "1_e_[1-3].png"),
    picking("white", 8, "pick_2_*.png", "pick_2_[1-4].png"),
};

// In the order in which they begin to beat
Things wave(Child& child, Things things) {
    Things beaten;
    std::ranges::sort(things, {}, [](auto& thing) { return thing->worldBox().y; });   // some beat together
    std::map<Node*, float> rest;
    for (auto& thing : things) rest[thing] = thing->worldBox().width;
    child.until([&] {
        for (auto& thing : things)
            if (thing->worldBox().width > 1.02f * rest[thing] && !std::ranges::count(beaten, thing)) beaten.push_back(thing);
        return beaten.size() == things.size();
    }, 10);
    return beaten;
}

struct Hint : testing::TestWithParam<Riddle> {};
}

TEST_P(Hint, IsNeverTheAnswer) {
    constexpr int plays = 24;
    auto& riddle = GetParam();
    Child child(riddle.id);
    if (child.game()) child.begin();                 // a song has no title
    std::map<size_t, int> hits;                      // by the turn in which it beats
    float share = 0;
    for (int play = 0; play < plays; play++) {
        riddle.deal(child);
        child.until([&] { return child.things(riddle.answers).size() > 2; }).wait(1);   // before the first beat
        auto right = riddle.right(child), order = wave(child, child.things(riddle.answers));
        ASSERT_FALSE(right.empty());
        for (size_t place = 0; place < order.size(); place++) hits[place] += std::ranges::count(right, order[place]);
        share = float(right.size()) / order.size();
    }
    float atMost = plays * share + 4 * std::sqrt(plays * share * (1 - share));
    for (auto [place, count] : hits) EXPECT_LT(count, atMost) << "whoever beats as number " << place + 1 << " is right";
}

INSTANTIATE_TEST_SUITE_P(Riddles, Hint, testing::ValuesIn(riddles), [](auto& riddle) { return riddle.param.name; });
