#include "Temper.h"
#include "Whim.h"
#include <gtest/gtest-spi.h>

namespace {
constexpr int second = 60;                           // in steps
constexpr int tenMinutes = 600 * second;

// A tap every two seconds, and eight seconds of thought whenever it looks up. It rests before it chooses: what moves has moved on.
class Calm : public Child {
public:
    Calm() : Child(Language::English) { fastest = 250; }
    Driver& look(const std::string&) override { return isTouching ? *this : wait(8); }

private:
    void stepped() override {
        Child::stepped();
        if (!isTouching && std::exchange(hasTouched, false)) steps(2 * second - tapSteps);
    }
    void touched(Point, bool) override { hasTouched = true; }
    static constexpr int tapSteps = 6;
    bool hasTouched = false;
};

// Between the right moves its hand does what small hands do.
class Fumbling : public Child {
public:
    Fumbling() : Child(Language::English) { Util::setIsBackground(false); }

private:
    void ready() override {
        if (!game() || !game()->isPlayBegun || game()->isEnding || !std::exchange(hasTouched, false)) return;
        auto at = whim.somewhere(), other = whim.somewhere();
        switch (turn++ % 5) {
            case 0: down(at).up(at); break;
            case 1: down(at, 1).move(other, 1).up(other, 1); break;
            case 2: down(at); engine().touchCancelled(0); break;
            case 3: down(at).up(at).down(at).up(at); break;
            default: down(at).back().wait(1).back().wait(0.6f).up(at);
        }
        wait(0.2f);
        hasTouched = false;
    }
    void touched(Point, bool) override { hasTouched = true; }
    Whim whim{7};
    int turn = 0;
    bool hasTouched = false;
};

// Plays up to one of the walk's looks, and then only watches.
class Still : public Child {
public:
    struct HasSeenEnough {};
    explicit Still(int look) : Child(Language::English), left(look) {}
    Driver& look(const std::string& name) override {
        if (name == "title" || name == "ending" || --left > 0) return *this;
        if (isTouching) throw HasSeenEnough();       // a finger that is down does something
        wait(90);                                    // what it has done before may still come to its end
        if (hasEnded || !game()) throw HasSeenEnough();
        int cards = game()->cardCount;
        wait(120);
        if (hasEnded) throw std::runtime_error(fmt::format("at \"{}\" the game goes on to its end while nobody touches it", name));
        if (game() && game()->cardCount > cards) throw std::runtime_error(fmt::format("at \"{}\" a card is won while nobody touches it", name));
        throw HasSeenEnough();
    }
    int left;
};

template <class Kind> void playAs(std::optional<GameId> id, const Walk::Play& walk, const Manner& manner) {
    if (std::is_same_v<Kind, Calm> && manner.isQuick) return;
    Kind child;
    int start = engine().steps();
    child.follow(id, walk, manner, 1);
    if (engine().steps() - start > tenMinutes) throw std::runtime_error("it takes more than ten minutes");
}

void watch(std::optional<GameId> id, const Walk::Play& walk, const Manner& manner) {
    for (int look = 1; !manner.endsAlone; look++) {
        Still child(look);
        try {
            child.follow(id, walk, manner, 1);
            return;                                  // there was no such look any more
        } catch (Still::HasSeenEnough) {}
    }
}

constexpr Temper all[] = {{"calm", playAs<Calm>}, {"still", watch}, {"fumbling", playAs<Fumbling>}};
}

std::vector<Temper> chosenTempers() {
    std::string name = getenv("TEMPER") ? getenv("TEMPER") : "";
    std::vector<Temper> chosen;
    for (auto& temper : all)
        if (name == "all" || name == temper.name) chosen.push_back(temper);
    if (chosen.empty() && !name.empty()) throw std::runtime_error("TEMPER is calm, still, fumbling or all");
    return chosen;
}
