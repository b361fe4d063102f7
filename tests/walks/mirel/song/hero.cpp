#include "Mirel/song/hero/SongGame_1.h"
#include "driver/Sight.h"
#include "song.h"
#include <map>
#include <set>

namespace {
constexpr GameId heroSong{Theme::Mirel, 7, 0};

// Runs to whoever calls, by a tap on it, and perhaps once to the star, with which it flies at the rascals. Hands back the windows that
// it has rescued from, by their x.
std::set<float> rescueAll(Child& child, bool wantsStar) {
    Ref<HeroTown> town = child.first<HeroTown>();
    std::set<float> reached;
    float window = 0;
    bool hasFlown = false;
    child.until([&] { return town->animalReady; }).look("a call for help");
    for (int turns = 0, looked = 0; town->rescuedCount < 8; turns++) {
        if (turns > 2000) throw std::runtime_error("The animals can't all be reached");
        child.ready();                               // a card may cover them
        auto animals = child.things("animal_*"), goals = wantsStar ? child.things(town->isSuper ? "2_[jkl].json" : "1_a.json") : std::vector<Ref<Node>>();
        int before = town->rescuedCount;
        if (!animals.empty()) window = animals[0]->parent()->parent()->position.x;
        if (!goals.empty() && goals[0]->position.y < 480 && !sight::Paint(goals[0], true).empty()) child.tap(goals[0]);
        else if (!animals.empty() && animals[0]->worldBox().height > 60 && !town->walker()->isActing() &&
                 !sight::Paint(animals[0], true).empty()) child.tap(animals[0]);
        child.wait(0.3f);
        if (town->rescuedCount > before) reached.insert(window);
        if (town->isSuper && !std::exchange(hasFlown, true)) child.wait(0.3f).look("wings");
        if (town->rescuedCount == 1 && !looked++) child.wait(0.4f).look("a card");
    }
    child.wait(2.2f).look("all are safe");
    return reached;
}

// The button of the shape that throbs on the panel, or another one.
Aim button(Child& child, bool isRight) {
    auto asked = child.things("2_a_*");
    auto wanted = asked.at(std::ranges::find_if(asked, &Node::isActing) - asked.begin());
    auto all = child.things("2_d_*");
    auto right = sight::ofColour(wanted, all);
    return isRight ? right : all[all[0] == right];
}

void winWaves(Child& child) {
    Ref<HeroBattle> battle = child.first<HeroBattle>();
    float thought = child.round == 0 ? 1 : 8;
    auto answer = [&](bool isRight) { child.until([&] { return battle->awaitsAnswer(); }).wait(isRight ? thought : 1).tap(button(child, isRight)); };
    child.wait(1).look("shapes");

    // The first wave is lost once: wrong answers bring the rascal near, and then it charges.
    Ref<Node> rascal = child.thing("2_j.json");
    while (rascal->isRunning() && rascal->position.x > 400) {
        answer(false);
        child.wait(1.1f);
    }
    if (battle->awaitsAnswer()) child.wait(0.3f).tap(button(child, false));
    child.until([&] { return !rascal->isActing(); }, 3).wait(1.2f).look("caught").until([&] { return !rascal->isRunning(); }, 3);
    EXPECT_EQ(battle->battleWave, 0);

    int answers = 0;
    for (bool isWon = false; !isWon; answers++) {    // a wave that a stray finger has lost comes again
        child.until([&] { return battle->awaitsAnswer(); });
        int wave = battle->battleWave;
        auto ticks = [&] { return child.things("2_b_*").size(); };
        auto before = ticks();
        answer(true);
        if (wave == 1 && before == 0) {
            child.wait(1.2f).look("Dabu throws");
            for (auto& button : child.things("2_d_*")) EXPECT_LT(button->opacity, 150) << "Nobody hears it now, and it looks so";
        }
        if (wave == 2 && before == 2) child.wait(2).look("a wave is won");
        if (wave == 5 && before == 1) child.wait(1.75f).look("meteors");
        isWon = wave == 5 && ticks() == 3;
    }
    EXPECT_EQ(answers, 1 + 2 + 3 + 3 + 3 + 3);
}

const Walk walk{"hero", heroSong, [](Child& child) {
    allowMissing("heard: sound/gavi");                     // he only shouts when the second wave charges
    rescueAll(child, !isCalm(child));
    toSecondGame(child);
    winWaves(child);
}, songManner};

TEST(HeroTown, HasEveryWindowWithinReachInAllItsLayouts) {
    std::map<float, std::set<float>> layouts;
    auto isDone = [](auto& layout) { return layout.second.size() == 5; };
    for (unsigned seed = 1; std::ranges::count_if(layouts, isDone) < 3; seed++) {
        ASSERT_LT(seed, 100) << testing::PrintToString(layouts);
        Child child(heroSong);
        auto song = child.first<SongGame_1>();
        song->skipCallReturn();
        srand(seed);
        for (unsigned cut = 0; cut < seed; cut++) Shuffler()();       // or every town calls from its windows in the same order
        child.wait(2.1f);
        auto& reached = layouts[child.thing("building_1.png")->position.x];
        if (reached.size() < 5) reached.merge(rescueAll(child, false));
    }
}
}
