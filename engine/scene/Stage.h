#pragma once
#include "scene/Engine.h"
#include <mutex>
#include <set>

// What the engine and its nodes share behind their headers.

// Nodes that are called in each step. They may be added and removed while the list is walked: a new one is
// called from the next walk on.
class NodeList {
public:
    explicit NodeList(int seat) : seat(seat) {}

    void add(Node& node) {
        if (node.seats[seat] >= 0) return;
        node.seats[seat] = int(nodes.size());
        nodes.push_back(&node);
    }
    void remove(Node& node) {
        if (node.seats[seat] < 0) return;
        nodes[size_t(node.seats[seat])] = nullptr;
        node.seats[seat] = -1;
        gaps = true;
    }
    template <class Call> void walk(Call call) {
        size_t count = nodes.size();
        for (size_t i = 0; i < count; i++)
            if (Ref<Node> node = nodes[i]) call(*node);
        closeGaps();
    }

private:
    void closeGaps() {
        if (!std::exchange(gaps, false)) return;
        std::erase(nodes, nullptr);
        for (size_t i = 0; i < nodes.size(); i++) nodes[i]->seats[seat] = int(i);
    }
    std::vector<Node*> nodes;
    int seat;
    bool gaps = false;
};

struct Timer : Counted {
    Timer(std::string name, int born) : name(std::move(name)), born(born) {}
    std::string name;
    int born;                                           // the step in which it was started: it counts from the next one on
    double interval = 0, waited = Running::ahead;       // no interval: each step
    std::shared_ptr<std::function<void(float)>> call;   // shared, since a call may replace it
    bool frozen = false, stopped = false;
    void stop() { stopped = true; }
    bool done() const { return stopped; }
};

struct Node::Work {
    std::vector<Ref<Running>> actions;
    std::vector<Ref<Timer>> timers;
    std::vector<Ref<TouchListener>> touches;
    std::vector<std::function<void(Key)>> keys;
};

struct Claim { Weak<Node> node; Ref<TouchListener> listener; };

struct Finger {
    long name;
    int id;
    Point at, start;
    std::vector<Claim> claims;
    bool isLetGo = false;
};

struct Input {
    enum Kind { Began, Moved, Ended, Cancelled, Released } kind;
    long finger = 0;
    Point at;
    Key key = Key::Other;
};

struct Engine::Stage {
    int steps = 0;
    bool quit = false;
    std::set<Reason> pausedFor;

    Ref<Scene> scene, leaving;                          // two during a change
    std::vector<Ref<Scene>> below;                      // pushed aside
    enum class Change { Fade, Forward, Back } change = Change::Fade;
    Color through;
    double changeSeconds = 0, changed = 0;
    float changeShare() const { return changeSeconds > 0 ? float(std::min(1.0, changed / changeSeconds)) : 1; }
    bool isSeen() const;                                // the scene that plays, so that it can be touched
    void come(Ref<Scene> next);
    void endChange();

    NodeList busy{0};                                   // with actions or timers
    NodeList movers{1};                                 // with an `advance` of their own
    std::vector<Ref<Node>> removed;                     // since the last step
    void sweep();

    std::vector<Input> inputs;
    std::vector<Finger> fingers;
    struct Listener { Ref<Node> node; std::function<void(Key)> call; };
    void answer(const Input&);
    void touchBegins(const Input&);
    void release(Key);
    void forgetClaims();
    static void gather(Node&, Point, std::vector<Claim>&);
    static void gather(Node&, std::vector<Listener>&);
    static bool listens(const Claim&);

    std::mutex postMutex;
    std::vector<std::function<void()>> posted;
    void runPosted();
};
