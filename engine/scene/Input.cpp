#include "scene/Stage.h"

// Touches and keys: kept until the next step, then passed to their listeners, front first.

void Engine::touchBegan(long finger, Point at) { stage->inputs.push_back({Input::Began, finger, at}); }

void Engine::touchMoved(long finger, Point at) {
    auto& inputs = stage->inputs;
    auto last = std::find_if(inputs.rbegin(), inputs.rend(), [&](auto& input) { return input.finger == finger && input.kind != Input::Released; });
    if (last != inputs.rend() && last->kind == Input::Moved) last->at = at;  // one move for a finger and step
    else inputs.push_back({Input::Moved, finger, at});
}

void Engine::touchEnded(long finger, Point at) { stage->inputs.push_back({Input::Ended, finger, at}); }
void Engine::touchCancelled(long finger) { stage->inputs.push_back({Input::Cancelled, finger}); }

// Who lifts a finger before the next step presses nothing, either: two hands often go up in the same moment.
void Engine::letGo() {
    for (auto& finger : stage->fingers) {
        finger.isLetGo = true;
        touchCancelled(finger.name);
    }
}

void Engine::letGoNow() { while (!stage->fingers.empty()) stage->answer({Input::Cancelled, stage->fingers.back().name}); }
void Engine::keyReleased(Key key) { stage->inputs.push_back({.kind = Input::Released, .key = key}); }

namespace {
// The drawing order backwards: children behind their parent's own picture come after it.
template <class Call> void frontFirst(const std::vector<Ref<Node>>& kids, Node& node, Call call) {
    auto kid = kids.rbegin();
    for (; kid != kids.rend() && (*kid)->z >= 0; ++kid) call(**kid);
    call(node);
    for (; kid != kids.rend(); ++kid) call(**kid);
}
}

void Engine::Stage::gather(Node& node, Point at, std::vector<Claim>& who) {
    if (!node.visible || !node.opensTo(at)) return;
    node.sortChildren();
    frontFirst(node.kids, node, [&](Node& one) {
        if (&one != &node) return gather(one, at, who);
        if (node.work) for (auto& listener : node.work->touches) who.push_back({&node, listener});
    });
}

void Engine::Stage::gather(Node& node, std::vector<Listener>& who) {
    node.sortChildren();
    frontFirst(node.kids, node, [&](Node& one) {
        if (&one != &node) return gather(one, who);
        if (node.work) for (auto& call : node.work->keys) who.push_back({&node, call});
    });
}

bool Engine::Stage::listens(const Claim& claim) {
    Node* node = claim.node;
    if (!node || !node->running || !node->work || !claim.listener->enabled) return false;
    auto& touches = node->work->touches;
    return std::find(touches.begin(), touches.end(), claim.listener) != touches.end();
}

// Functions are copied before they are called, since they may replace themselves.
void Engine::Stage::answer(const Input& input) {
    if (input.kind == Input::Released) return release(input.key);
    auto finger = std::find_if(fingers.begin(), fingers.end(), [&](auto& one) { return one.name == input.finger; });

    if (input.kind == Input::Began) {
        if (finger != fingers.end()) answer({Input::Cancelled, input.finger});  // its end was lost
        return touchBegins(input);
    }
    if (finger == fingers.end()) return;

    auto kind = input.kind == Input::Ended && finger->isLetGo ? Input::Cancelled : input.kind;
    Touch touch{finger->id, kind == Input::Cancelled ? finger->at : input.at, finger->at, finger->start};
    finger->at = touch.at;
    auto claims = finger->claims;
    if (kind != Input::Moved) fingers.erase(finger);
    for (auto& claim : claims) {
        if (!listens(claim)) continue;
        auto& who = *claim.listener;
        auto call = kind == Input::Moved ? who.moved : kind == Input::Cancelled && who.cancelled ? who.cancelled : who.ended;
        if (call) call(touch);
    }
}

// Small hands hold a tablet by its edge: a finger that lies there, on an empty spot or on what has gone makes way for the next.
void Engine::Stage::touchBegins(const Input& input) {
    constexpr int rim = 20;
    auto free = Rect({}, engine().view).grown(-rim);
    auto hearsAll = [](auto& claim) { return claim.listener->hearsAll; };
    for (auto& one : std::vector(fingers))
        if (!free.has(one.start) && !free.has(one.at) && std::ranges::none_of(one.claims, hearsAll)) answer({Input::Cancelled, one.name});
    std::erase_if(fingers, [](auto& one) { return std::none_of(one.claims.begin(), one.claims.end(), listens); });
    int id = 0;
    while (std::any_of(fingers.begin(), fingers.end(), [id](auto& one) { return one.id == id; })) id++;
    fingers.push_back({input.finger, id, input.at, input.at, {}});
    if (!isSeen()) return;

    std::vector<Claim> who;
    Ref<Scene> asked = scene;
    gather(*asked, input.at, who);
    for (auto& claim : who) {
        auto began = claim.listener->began;
        if (!listens(claim) || !began || !began({id, input.at, input.at, input.at})) continue;
        if (scene != asked || fingers.empty()) return;   // its answer changed the scene, or let go of it
        fingers.back().claims.push_back(claim);
        if (claim.listener->swallows) return;
    }
}

void Engine::Stage::forgetClaims() {
    for (auto& finger : fingers) finger.claims.clear();
}

void Engine::Stage::release(Key key) {
    if (!isSeen()) return;
    std::vector<Listener> who;
    gather(*scene, who);
    for (auto& listener : who) listener.call(key);
}
