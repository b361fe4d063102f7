#include "action/Play.h"
#include "scene/Engine.h"
#include "scene/Node.h"
#include <limits>

// Actions that put others in order, and those that take no time.

namespace {
constexpr double endless = std::numeric_limits<double>::infinity();

// Steps one after the other, all of them for a number of rounds.
struct Chain : Action::Plan {
    std::vector<Action> steps;
    std::vector<double> starts;  // of each step, in its round
    double round = 0;            // the length of one
    double rounds;

    Chain(std::vector<Action> all, double rounds) : steps(std::move(all)), rounds(rounds) {
        for (auto& step : steps) {
            starts.push_back(round);
            round += step.plan->seconds();
        }
    }
    double seconds() const override { return rounds == endless ? endless : round * rounds; }
    double start(size_t link) const {
        size_t before = link / steps.size();
        return (before ? double(before) * round : 0) + starts[link % steps.size()];
    }
    std::unique_ptr<Player> player() const override;
};

struct ChainPlayer : Player {
    const Chain& plan;
    std::vector<std::unique_ptr<Player>> links;  // those begun; an endless chain keeps only the last
    size_t now = 0, first = 0;                   // the link at work, and the first that is kept
    int roundBegan = notYet;
    static constexpr int notYet = -1;

    explicit ChainPlayer(const Chain& plan) : plan(plan) { open(); }

    void open() { links.push_back(plan.steps[now % plan.steps.size()].plan->player()); }
    Player& link() const { return *links[now - first]; }
    bool isLast() const { return double(now + 1) == plan.rounds * double(plan.steps.size()); }

    void begin(Running& running) override { link().begin(running); }

    void to(Running& running, double time) override {
        while (now > first && time < plan.start(now)) {
            link().to(running, 0);
            now--;
        }
        while (true) {
            if (roundBegan == notYet) roundBegan = engine().steps();
            double begin = plan.start(now), end = plan.start(now + 1), length = plan.steps[now % plan.steps.size()].plan->seconds();
            bool passes = time >= end && !isLast();
            link().to(running, passes || time == end ? length : time - begin);
            if (!passes || running.done() || !link().over() || !next(running)) return;
        }
    }

    // Begins the next link. False if it has to wait for the next step: an endless chain that takes no time would hang.
    bool next(Running& running) {
        constexpr double noTime = 1e-4;
        bool waits = false;
        if (++now % plan.steps.size() == 0) {
            waits = plan.rounds == endless && plan.round < noTime && roundBegan == engine().steps();
            roundBegan = notYet;
        }
        if (plan.rounds == endless) {
            links.clear();
            first = now;
        }
        if (now - first == links.size()) {
            open();
            begin(running);
        }
        return !waits;
    }

    bool over() const override { return isLast() && link().over(); }
};

std::unique_ptr<Player> Chain::player() const { return std::make_unique<ChainPlayer>(*this); }

struct Together : Action::Plan {
    std::vector<Action> parts;
    double length = 0;

    explicit Together(std::vector<Action> all) : parts(std::move(all)) {
        for (auto& part : parts) length = std::max(length, part.plan->seconds());
    }
    double seconds() const override { return length; }

    struct All : Player {
        const Together& plan;
        struct Part { std::unique_ptr<Player> player; double end; bool over = false; };
        std::vector<Part> parts;

        explicit All(const Together& plan) : plan(plan) {
            for (auto& part : plan.parts) parts.push_back({part.plan->player(), part.plan->seconds()});
        }
        void begin(Running& running) override {
            for (auto& part : parts) part.player->begin(running);
        }
        void to(Running& running, double time) override {
            for (auto& part : parts) {
                bool shorter = part.end < plan.length;
                if (shorter && part.over && time >= part.end) continue;
                part.player->to(running, shorter ? std::min(time, part.end) : time);
                if (running.done()) return;
                part.over = time >= part.end && part.player->over();
            }
        }
        bool over() const override {
            return std::all_of(parts.begin(), parts.end(), [](auto& part) { return part.over; });
        }
    };
    std::unique_ptr<Player> player() const override { return std::make_unique<All>(*this); }
};

struct Call : Action::Plan {
    std::function<void()> function;
    explicit Call(std::function<void()> f) : function(std::move(f)) {}

    struct Once : Player {
        const Call& plan;
        bool called = false;
        explicit Once(const Call& plan) : plan(plan) {}
        void to(Running&, double) override {
            if (!std::exchange(called, true) && plan.function) plan.function();
        }
    };
    std::unique_ptr<Player> player() const override { return std::make_unique<Once>(*this); }
};

// Lets time pass; no time at all means until the next step.
struct Wait : Action::Plan {
    double length;
    explicit Wait(double seconds) : length(std::max(0.0, seconds)) {}
    double seconds() const override { return length; }

    struct Waiting : Player {
        double length;
        int began = engine().steps();
        explicit Waiting(double length) : length(length) {}
        void to(Running&, double) override {}
        bool over() const override { return length > 0 || engine().steps() != began; }
    };
    std::unique_ptr<Player> player() const override { return std::make_unique<Waiting>(length); }
};

// Takes the node away in the next step, so that its last state can be seen.
struct Removal : Action::Plan {
    struct Removing : Player {
        int began = engine().steps();
        bool gone = false;
        void to(Running& running, double) override {
            if (gone || engine().steps() == began) return;
            gone = true;
            running.node()->remove();
        }
        bool over() const override { return gone; }
    };
    std::unique_ptr<Player> player() const override { return std::make_unique<Removing>(); }
};
}

Action::Action(std::function<void()> function) : plan(std::make_shared<Call>(std::move(function))) {}

Action sequence(std::vector<Action> actions) {
    if (actions.empty()) return [] {};
    return Action(std::make_shared<Chain>(std::move(actions), 1));
}

Action together(std::vector<Action> actions) { return Action(std::make_shared<Together>(std::move(actions))); }

Action Action::times(int n) const {
    if (n <= 0) return [] {};
    return Action(std::make_shared<Chain>(std::vector{*this}, n));
}

Action Action::forever() const { return Action(std::make_shared<Chain>(std::vector{*this}, endless)); }

Action wait(double seconds) { return Action(std::make_shared<Wait>(seconds)); }
Action removeSelf() { return Action(std::make_shared<Removal>()); }
