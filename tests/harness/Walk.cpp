/*
 * Registers walks as googletest tests and plays them. A Walk's constructor hands a Plan to enter,
 * which derives folder and test name and registers a factory for WalkTest. TestBody then chooses
 * between a script, the chosen tempers and play(). There a WatchfulChild goes through the walk in
 * English, then in Korean, and fills the album, voices and skeletons that are checked afterwards.
 * If nothing has failed, PatientChild replays the walk up to some of its looks and touches at
 * random.
 */
#include "Walk.h"
#include "Album.h"
#include "Hand.h"
#include "Temper.h"
#include "Voices.h"
#include "Whim.h"
#include "base/Missing.h"
#include "driver/Sight.h"
#include "layer/SketchLayer.h"
#include <filesystem>
#include <gtest/gtest-spi.h>
#include <map>

namespace {
struct Plan {
    std::string folder;
    std::optional<GameId> id;      // a screen has none
    Walk::Play play;
    Manner manner;
};

constexpr auto failedHere = "FAILED HERE";
using Skeletons = std::map<std::string, bool>;   // by name, all that were shown: was it ever on the screen?

// Takes the pictures for the album, and checks voices, skeletons and covers meanwhile.
class WatchfulChild : public Child {
public:
    WatchfulChild(Language language, Album& album, Skeletons& skeletons, Voices& voices)
        : Child(language), album(album), skeletons(skeletons), voices(voices) {}
    int looks = 0;                 // in the first play

    Driver& look(const std::string& name) override {
        bool isKorean = language == Language::Korean;
        auto remark = isKorean ? "(Korean)" : round > 0 ? fmt::format("(play {})", round + 1) : "";
        bool isFrame = name == "title" || name == "ending", hasWords = isFrame && round == 0;
        if (isFrame) strokes.clear();
        // The exchange gives this picture the strokes since the last one and starts anew. The last
        // argument is true for looks in Korean or in a later round, but not for a first round's
        // title and ending, nor for the picture of a failure.
        album.take(name, remark, std::exchange(strokes, {}), !remark.empty() && !hasWords && name != failedHere);
        // Title and ending don't count, so that play() can spread the patient children over the
        // looks between them.
        looks += round == 0 && !hasWords;
        lastLook = fmt::format("\"{}\" {}", name, remark);
        return *this;
    }

private:
    void touched(Point at, bool isNewStroke) override {
        if (game() && game()->isNarrationPending) return;   // the taps on title and ending
        if (isNewStroke || strokes.empty()) strokes.emplace_back();
        // Points within 8 of the last one kept are dropped, which thins out a slow stroke.
        if (strokes.back().empty() || strokes.back().back().distance(at) > 8) strokes.back().push_back(at);
    }

    void stepped() override {
        Child::stepped();
        voices.listen(isTouching);
        // Walking through all nodes is left to every tenth step, while voices must be heard at
        // each.
        if (engine().steps() % 10) return;
        sight::forEachShown([&](Node* node) {
            if (dynamic_cast<Skeleton*>(node)) {
                // Once seen on the screen, a skeleton stays seen. Until then its entry is renewed,
                // and one without width isn't entered at all.
                if (auto known = skeletons.find(node->name); known != skeletons.end() && known->second) return;
                if (node->worldBox().width > 0) skeletons[node->name] = sight::isOnScreen(node);
            } else if (auto layer = dynamic_cast<SketchLayer*>(node); layer && std::ranges::find(covers, layer, &Ref<Node>::get) == covers.end()) {
                covers.push_back(node);
                sight::checkCover(layer);
            }
        });
    }

    Album& album;
    Skeletons& skeletons;
    Voices& voices;
    Album::Strokes strokes;
    std::vector<Ref<Node>> covers;
};

// A value that isn't a number counts as 0, as atoi has it.
int setting(const char* name, int usually) { return getenv(name) ? std::atoi(getenv(name)) : usually; }

// The monkey test: follows the walk up to one of its looks, and then touches things at random for 8 s, or as many as PATIENCE says.
class PatientChild : public Child {
public:
    struct HasHadEnough {};
    // Odd looks are played in English, even ones in Korean. The seed differs by look and by
    // CHANCE, and can be repeated: look 3 gives 3, and with CHANCE=7 it gives 6003.
    explicit PatientChild(int look)
        : Child(look % 2 ? Language::English : Language::Korean), left(look), whim(look + 1000 * (setting("CHANCE", 1) - 1)) {}

    Driver& look(const std::string& name) override {
        if (name == "title" || --left > 0) return *this;
        int seconds = setting("PATIENCE", 8);
        // A copy, since touched() overwrites last as soon as a new stroke begins below.
        auto held = last;          // something answers where the walk's finger was
        up(held).down(held).move(held + Point(30, 20)).down(whim.somewhere(), 1).back().wait(0.6f).up(held).up(held, 1).back().wait(0.6f);
        // The time is counted in steps, 60 to the second, so 8 s are 480 steps whatever the
        // machine's speed.
        for (int end = engine().steps() + 60 * seconds; engine().steps() < end && !engine().hasQuit();) whim.touchSomething(*this);
        throw HasHadEnough();
    }

private:
    void touched(Point at, bool isNewStroke) override { if (isNewStroke) last = at; }
    int left;
    Whim whim;
    Point last{512, 300};
};

class WalkTest : public testing::Test {
public:
    explicit WalkTest(Plan plan) : plan(std::move(plan)) {}

private:
    void TestBody() override {
        if (auto script = getenv("HAND")) return playByHand(script, plan.folder, plan.id, plan.play);
        auto tempers = chosenTempers();
        tempers.empty() ? play() : playAs(tempers);
    }

    void playAs(const std::vector<Temper>& tempers) {
        for (auto& temper : tempers) {
            testing::TestPartResultArray ofItsPace;
            std::string fault;
            {
                // Catches the walk's own failed EXPECTs in ofItsPace. It must be gone before
                // ADD_FAILURE below, or that failure would be caught as well; hence the inner
                // block.
                testing::ScopedFakeTestPartResultReporter kept(testing::ScopedFakeTestPartResultReporter::INTERCEPT_ALL_THREADS, &ofItsPace);
                try {
                    temper.play(plan.id, plan.play, plan.manner);
                } catch (const std::exception& trouble) {
                    fault = trouble.what();
                }
            }
            if (fault.empty()) continue;
            // Failed EXPECTs alone don't count, but the first may explain the fault.
            if (ofItsPace.size() > 0) fault += fmt::format("\nBefore that: {}", ofItsPace.GetTestPartResult(0).message());
            ADD_FAILURE() << "A child that is " << temper.name << ". " << fault;
            Driver().picture(fmt::format("{}/{}.png", std::filesystem::absolute(plan.folder).string(), temper.name));
        }
    }

    void play() {
        Album album(plan.folder);
        bool isQuick = setting("QUICK", 0);
        int looks = watch(album, Language::English, isQuick ? 1 : plan.manner.plays);
        if (!hasFailed && !isQuick) watch(album, Language::Korean, 1);
        for (auto& line : voices.together()) ADD_FAILURE() << "Two voices at once: " << line;
        for (auto& sound : voices.unstopped()) ADD_FAILURE() << "Nobody stops it: " << sound;
        for (auto& line : voices.stutters) ADD_FAILURE() << "Cut short, it begins anew: " << line;
        if (plan.id) album.addTile(*plan.id);
        if (album.isWanted) fmt::print("Contact sheet: {}\n", album.writeSheet());
        else if (hasFailed || HasFailure()) fmt::print("With ALBUM=shown it leaves its contact sheet\n");
        // What follows needs a whole walk: one that broke off, or was played only once, would
        // leave sounds and skeletons out for no fault of the game.
        if (hasFailed || HasFailure() || isQuick) return;
        for (auto& [name, wasSeen] : skeletons)   // a screen may be wider than the view
            if (!wasSeen && plan.id) missing("This skeleton never comes on the screen:", name);
        if (!pack.empty())                        // a screen has none
            for (auto& sound : voices.unheard(pack)) missing("This sound is never heard:", sound);

        int turns = std::min(looks, plan.manner.patientLooks);
        for (int turn = 1; turn <= turns; turn++) try {
            // Spreads the turns evenly and ends at the last look: 10 looks in 3 turns give 3, 6
            // and 10. With no looks there are no turns, and so no division by zero.
            PatientChild child(looks * turn / turns);
            child.follow(plan.id, plan.play, plan.manner, 1);
        } catch (PatientChild::HasHadEnough) {}
    }

    int watch(Album& album, Language language, int plays) {
        WatchfulChild child(language, album, skeletons, voices);
        try {
            child.follow(plan.id, plan.play, plan.manner, plays);
        } catch (const std::exception& trouble) {
            hasFailed = true;
            // Must come before look(), which overwrites lastLook with the failure's own name.
            ADD_FAILURE() << "After " << child.lastLook << ": " << trouble.what();
            child.look(failedHere);
        }
        // The Korean play comes last, so after a full run it is its pack that is searched for
        // unheard sounds.
        pack = child.pack;
        return child.looks;
    }

    Plan plan;
    std::string pack;
    Skeletons skeletons;
    Voices voices;
    // Set only when an exception broke a play off. A failed EXPECT lets the walk go on, and shows
    // in HasFailure() alone.
    bool hasFailed = false;
};

// tests/walks/bexa/job/bus.cpp gives the test "Walk/bexa/job.bus", and the folder build/pictures/bexa/job/bus.
void enter(const char* name, Plan plan, std::source_location where) {
    std::string file = where.file_name(), top = "tests/walks/";
    // The last match counts, in case the path holds the same folders further up. The walk's file
    // must lie below top.
    auto from = file.rfind(top) + top.size();
    auto shelf = file.substr(from, file.rfind('/') - from);
    plan.folder = fmt::format("build/pictures/{}/{}", shelf, name);
    std::string test = name;
    std::ranges::replace(test, '-', '_');   // in a filter, a dash means "but not"
    // The lambda keeps its own copy of the plan, since the test is made long after enter has
    // returned.
    testing::RegisterTest(("Walk/" + shelf).c_str(), test.c_str(), nullptr, nullptr, file.c_str(), int(where.line()),
                          [plan] { return new WalkTest(plan); });
}
}

// Walks are constants at namespace scope, so they register before RUN_ALL_TESTS, as googletest
// demands. The folder stays empty until enter fills it.
Walk::Walk(const char* name, GameId id, Play play, Manner manner, std::source_location where) { enter(name, {"", id, play, manner}, where); }
Walk::Walk(const char* name, Play play, Manner manner, std::source_location where) { enter(name, {"", {}, play, manner}, where); }
