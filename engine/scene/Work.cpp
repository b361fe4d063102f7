#include "scene/Stage.h"

// What runs on a node: actions, timers, and who listens to fingers and keys.

Node::Work& Node::working() {
    if (!work) work = std::make_unique<Work>();
    if (running) engine().stage->busy.add(*this);
    return *work;
}

void Node::dropWork() {
    frozen = false;
    stopActions();
    stopTimers();
    for (auto& kid : kids) kid->dropWork();
}

// What stops while the engine walks over the list stays in its place until that walk is over.
template <class List, class Which> static void end(List& list, bool running, Which which) {
    for (auto& one : list) if (which(*one)) one->stop();
    if (!running) std::erase_if(list, [](auto& one) { return one->done(); });
}
template <class List> static void endAll(List& list) {
    for (auto& one : list) one->stop();
    list.clear();
}

void Node::pause() { paused = true; }
void Node::resume() { paused = false; }
bool Node::isPaused() const { return paused; }

void Node::hold(bool held) {
    frozen = held && running;
    if (work) {
        for (auto& action : work->actions) action->frozen = held;
        for (auto& timer : work->timers) timer->frozen = held;
    }
    for (auto& kid : kids) kid->hold(held);
}

// Actions

Running* Node::run(Action action, int tag) {
    return working().actions.emplace_back(new Running(*this, std::move(action), tag));
}

Running* Node::after(float seconds, std::function<void()> then) { return run(sequence(wait(seconds), std::move(then))); }

Running* Node::action(int tag) const {
    if (work) for (auto& action : work->actions) if (action->tag == tag && !action->done()) return action;
    return nullptr;
}

void Node::stop(int tag) {
    if (work) end(work->actions, running, [tag](auto& action) { return action.tag == tag; });
}

void Node::stopActions() {
    if (work) endAll(work->actions);
}

bool Node::isActing() const {
    return work && std::any_of(work->actions.begin(), work->actions.end(), [](auto& action) { return !action->done(); });
}

void Node::act(float dt) {
    auto& actions = work->actions;
    auto each = [&](auto call) {
        for (size_t i = 0; i < actions.size(); i++) {
            Ref<Running> action = actions[i];
            if (!paused && !action->frozen && !action->done() && action->born != engine().steps()) call(*action);
        }
    };
    each([](Running& action) { action.begin(); });  // all see the node as it is before any has moved it
    each([dt](Running& action) { action.advance(dt); });
    std::erase_if(actions, [](auto& action) { return action->done(); });
}

// Timers

void Node::every(float seconds, std::function<void(float)> call, const std::string& name) {
    auto& timers = working().timers;
    auto same = std::find_if(timers.begin(), timers.end(), [&](auto& timer) { return timer->name == name && !timer->done(); });
    Ref<Timer> timer = same != timers.end() ? *same : timers.emplace_back(make<Timer>(name, engine().steps()));
    timer->interval = std::max(0.0f, seconds);
    timer->call = std::make_shared<std::function<void(float)>>(std::move(call));
}

void Node::everyStep(std::function<void(float)> call, const std::string& name) { every(0, std::move(call), name); }

void Node::stopTimer(const std::string& name) {
    if (work) end(work->timers, running, [&name](auto& timer) { return timer.name == name; });
}

void Node::stopTimers() {
    if (work) endAll(work->timers);
}

void Node::tick(float dt) {
    auto& timers = work->timers;
    for (size_t i = 0; i < timers.size(); i++) {
        Ref<Timer> timer = timers[i];
        auto works = [&] { return running && !paused && !timer->done() && !timer->frozen; };
        if (!works() || timer->born == engine().steps()) continue;
        auto call = timer->call;
        if (timer->interval == 0) {
            (*call)(dt);
            continue;
        }
        timer->waited += dt;
        while (works() && timer->interval > 0 && timer->waited >= timer->interval) {
            timer->waited -= timer->interval;
            call = timer->call;
            (*call)(float(timer->interval));
        }
    }
    std::erase_if(timers, [](auto& timer) { return timer->done(); });
    if (timers.empty() && work->actions.empty()) engine().stage->busy.remove(*this);
}

// Fingers and keys

TouchListener* Node::onTouch(Ref<TouchListener> listener) { return working().touches.emplace_back(std::move(listener)); }

TouchListener* Node::onTouch(std::function<bool(const Touch&)> began, std::function<void(const Touch&)> moved,
                             std::function<void(const Touch&)> ended, bool swallows) {
    auto listener = make<TouchListener>();
    listener->began = std::move(began);
    listener->moved = std::move(moved);
    listener->ended = std::move(ended);
    listener->swallows = swallows;
    return onTouch(listener);
}

void Node::stopTouches() {
    if (work) work->touches.clear();
}

void Node::onKey(std::function<void(Key)> released) { working().keys.push_back(std::move(released)); }
