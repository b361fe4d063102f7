#include "Temper.h"
#include "Whim.h"
#include "device/Window.h"
#include "driver/Sight.h"
#include "story/StoryScene.h"

namespace {
constexpr int second = 60;                           // in steps
constexpr int tooLong = 12 * 60 * second;            // the word games take nearly ten minutes

// Taps every two seconds, and thinks for eight after each look. By then, what moves is elsewhere.
class Calm : public Child {
public:
    Calm() : Child(Language::English) { fastest = 250; }
    Driver& look(const std::string& name) override {
        thinksUntil = engine().steps() + 8 * second;
        return Child::look(name);
    }

private:
    void ready() override {
        if (int left = thinksUntil - engine().steps(); left > 0 && !isTouching) steps(left);
    }
    void stepped() override {
        Child::stepped();
        if (!isTouching && std::exchange(hasTouched, false)) steps(2 * second - tapSteps);
    }
    void touched(Point, bool) override { hasTouched = true; }
    static constexpr int tapSteps = 6;
    int thinksUntil = 0;
    bool hasTouched = false;
};

// Between the right touches it makes stray, double and interrupted ones, and the sound is off.
class Fumbling : public Child {
public:
    Fumbling() : Child(Language::English) {}

private:
    void stepped() override {
        Child::stepped();
        if (Util::isBackSound) Util::setIsBackground(false);
    }
    void ready() override {
        auto frame = first<GameFrame>();
        if (!isInPlay || (frame && frame->isWaiting()) || !std::exchange(hasTouched, false)) return;
        auto at = whim.somewhere(), other = whim.somewhere();
        bool isFree = frame || first<StoryScene>();   // elsewhere a stray tap may rightly open another screen
        switch (turn++ % 5) {
            case 0: isFree ? void(down(at).up(at)) : leaveInMidTouch(at); break;
            case 1: down(at, 1).move(other, 1), isFree ? void(up(other, 1)) : engine().touchCancelled(1); break;
            case 2: down(at); engine().touchCancelled(0); break;
            case 3: isFree ? void(down(at).up(at).down(at).up(at)) : leaveInMidTouch(at); break;
            default: frame ? void(down(at).back().wait(1).back().wait(0.6f).up(at)) : leaveInMidTouch(at);
        }
        if (frame && frame->isPaused) press("No");   // it has hit the home button
        wait(0.4f);                                  // until whatever that has set off is under way
        hasTouched = false;
    }
    void leaveInMidTouch(Point at) {                 // a call comes in
        down(at);
        engine().touchCancelled(0);
        App::toBackground();
        wait(1);
        App::toForeground();
    }
    void touched(Point, bool) override { hasTouched = true; }
    Whim whim{7};
    int turn = 0;
    bool hasTouched = false;
};

// Plays up to one of the walk's looks, and then only watches. On a screen, or in a story, it watches at each look, and goes on.
class Still : public Child {
public:
    struct HasSeenEnough {};
    explicit Still(int look) : Child(Language::English), left(look) {}
    Driver& look(const std::string& name) override {
        Child::look(name);
        if (!isInPlay) return *this;
        if (!first<GameFrame>()) return watchTheScreen();
        if (isOver() || --left > 0) return *this;
        if (isTouching) throw HasSeenEnough();       // a finger that is down does something
        if (hasTouched) wait(90);                    // what it has done before may still come to its end
        if (isOver()) throw HasSeenEnough();
        auto cards = [&] { return game() ? game()->cardCount : 0; };
        int had = cards();
        wait(120);
        if (isOver()) throw std::runtime_error("the game goes on to its end while nobody touches it");
        if (cards() > had) throw std::runtime_error("a card is won while nobody touches it");
        throw HasSeenEnough();
    }

private:
    Driver& watchTheScreen() {
        Ref<Scene> scene = engine().scene();
        if (!isTouching) wait(120);
        if (engine().scene() != scene) throw std::runtime_error("it goes away while nobody touches it");
        return *this;
    }
    bool isOver() const {
        auto frame = first<GameFrame>();
        return hasEnded || !frame || frame->isWaiting();
    }
    void touched(Point, bool) override { hasTouched |= isInPlay; }
    int left;
    bool hasTouched = false;
};

// Has missed what the voice said, and needs a hint. It takes pictures from the 5th to the 10th second after each look, and compares
// them around the next touches: several, since the first may be meant to be wrong, and what is rubbed is large. It never fails, but
// lists where nothing there moves more than a friend who breathes.
class Lost : public Child {
public:
    Lost() : Child(Language::English) {}
    ~Lost() override { tell(); }
    Driver& look(const std::string& name) override {
        tell();
        isAtALoss = isInPlay && !isTouching;
        return Child::look(name);
    }

private:
    void ready() override { watch(); }
    void watch() {
        if (!std::exchange(isAtALoss, false)) return;
        wait(5);
        for (int i = 0; i < 28; i++) steps(11), pictures.push_back(window::picture());   // an odd interval, so that no blinking is missed
    }
    void touched(Point at, bool) override {
        watch();
        auto isSeen = [at](Point place) { return at.distance(place) < reach; };
        if (pictures.empty() || most >= breath || way.size() == 20 || std::ranges::any_of(way, isSeen)) return;
        way.push_back(at);
        auto before = around(at, pictures[0]);
        for (auto& picture : pictures) most = std::max(most, sight::differingPixels(before, around(at, picture)));
    }
    void tell() {
        if (!way.empty())
            fmt::print("{} after \"{}\", at {:.0f}, {:.0f}: {} points change\n", most < breath ? "Nothing beckons" : "It beckons", lastLook, way[0].x, way[0].y, most);
        pictures.clear();
        way.clear();
        most = 0;
    }
    static Image around(Point at, const Image& picture) {
        Image part(2 * reach, 2 * reach);
        float zoom = picture.width / engine().view.width;
        for (int x = 0; x < part.width; x++)
            for (int y = 0; y < part.height; y++) {
                int column = (at.x - reach + x) * zoom, row = (engine().view.height - at.y - reach + y) * zoom;
                if (column >= 0 && column < picture.width && row >= 0 && row < picture.height) part.set(x, y, picture.at(column, row));
            }
        return part;
    }
    static constexpr int reach = 120, breath = 1500;  // points, and how many of them change when a friend breathes
    std::vector<Image> pictures;
    std::vector<Point> way;
    int most = 0;                                    // points that change around one of these
    bool isAtALoss = false;
};

void follow(Child& child, std::optional<GameId> id, const Walk::Play& walk, const Manner& manner) {
    try {
        child.follow(id, walk, manner, 1);
    } catch (const std::exception& trouble) {
        throw std::runtime_error(fmt::format("After \"{}\": {}", child.lastLook, trouble.what()));
    }
}

template <class Kind> void playAs(std::optional<GameId> id, const Walk::Play& walk, const Manner& manner) {
    if (std::is_same_v<Kind, Calm> && manner.isQuick) return;
    Kind child;
    int start = engine().steps();
    follow(child, id, walk, manner);
    if (int took = engine().steps() - start; id && took > tooLong) throw std::runtime_error(fmt::format("it takes {} minutes", took / 60 / second));
}

void watch(std::optional<GameId> id, const Walk::Play& walk, const Manner& manner) {
    for (int look = 1; !manner.endsAlone; look *= 2) {   // the first is before any touch
        Still child(look);
        try {
            follow(child, id, walk, manner);
            return;                                  // the walk has no more looks
        } catch (Still::HasSeenEnough) {}
    }
}

// A game that asks for quick fingers may be lost meanwhile.
void waitForASign(std::optional<GameId> id, const Walk::Play& walk, const Manner& manner) {
    try {
        playAs<Lost>(id, walk, manner);
    } catch (const std::exception&) {
        if (!manner.isQuick) throw;
    }
}

constexpr Temper all[] = {{"calm", playAs<Calm>}, {"still", watch}, {"fumbling", playAs<Fumbling>}}, lost{"lost", waitForASign};
}

std::vector<Temper> chosenTempers() {
    std::string name = getenv("TEMPER") ? getenv("TEMPER") : "";
    std::vector<Temper> chosen;
    for (auto& temper : all)
        if (name == "all" || name == temper.name) chosen.push_back(temper);
    if (name == lost.name) chosen.push_back(lost);
    if (chosen.empty() && !name.empty()) throw std::runtime_error("TEMPER is calm, still, fumbling, lost or all");
    return chosen;
}
