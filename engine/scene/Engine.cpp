#include "scene/Engine.h"
#include "physics/Physics.h"
#include "scene/Stage.h"
#include "sound/Sound.h"

Engine::Engine() : stage(std::make_unique<Stage>()) {}
Engine::~Engine() = default;

Engine& engine() {
    static Engine& one = *new Engine;  // never deleted: nodes that end after `main` still ask for it
    return one;
}

void Engine::step() {
    auto& s = *stage;
    s.steps++;
    s.runPosted();
    if (isPaused()) {
        // Touches and keys that begin now are dropped, or they would act when the pause ends.
        std::erase_if(s.inputs, [](auto& input) { return input.kind == Input::Began || input.kind == Input::Released; });
    } else {
        for (auto& input : std::exchange(s.inputs, {})) s.answer(input);
        // The time scale is read anew for each, since any of them may change it.
        s.busy.walk([&](Node& node) { node.act(stepSeconds * timeScale); });
        s.movers.walk([&](Node& node) { if (!node.standsStill()) node.advance(stepSeconds * timeScale); });
        s.busy.walk([&](Node& node) { node.tick(stepSeconds * timeScale); });
        for (Ref<Scene> scene : {s.scene, s.leaving})
            if (scene && scene->world && !scene->still) scene->world->step(stepSeconds * timeScale);
        sound::step(stepSeconds);
        if (s.leaving && (s.changed += stepSeconds) >= s.changeSeconds) s.endChange();
    }
    s.sweep();
}

int Engine::steps() const { return stage->steps; }

// Scenes

Scene* Engine::scene() const { return stage->scene; }
bool Engine::isChanging() const { return stage->leaving; }

bool Engine::Stage::isSeen() const {
    constexpr float seen = 0.6f;   // of a fade: a fifth of its light is there
    return scene && (!leaving || (change == Change::Fade && changeShare() >= seen));
}

void Engine::Stage::endChange() {
    Ref<Scene> old = std::exchange(leaving, nullptr);
    if (!old) return;
    if (old->isRunning()) old->leave();
    old->dropWork();
    removed.push_back(old);
}

// The scene that plays begins to leave; one that was still leaving is gone at once.
void Engine::Stage::come(Ref<Scene> next) {
    endChange();
    forgetClaims();
    engine().timeScale = 1;
    leaving = std::exchange(scene, next);
    if (next) next->enter();
}

void Engine::play(Ref<Scene> scene) {
    if (scene == stage->scene) return;
    stage->come(scene);
    stage->endChange();
}

void Engine::replace(Ref<Scene> scene, float fadeSeconds, Color through) {
    if (!scene || scene == stage->scene) return;
    double light = stage->leaving && stage->isSeen() ? 2 * stage->changeShare() - 1 : 1;   // from there it goes dark again
    stage->come(scene);
    stage->change = Stage::Change::Fade;
    stage->through = through;
    stage->changeSeconds = fadeSeconds;
    stage->changed = fadeSeconds * (1 - light) / 2;
    if (fadeSeconds <= 0) stage->endChange();
}

void Engine::turnPage(Ref<Scene> scene, float seconds, bool back) {
    replace(scene, seconds);
    stage->change = back ? Stage::Change::Back : Stage::Change::Forward;
    stage->changed = 0;
}

void Engine::push(Ref<Scene> scene) {
    if (!scene || scene == stage->scene) return;
    stage->endChange();
    stage->forgetClaims();
    if (stage->scene) {
        stage->scene->leave();
        stage->below.push_back(stage->scene);
    }
    stage->scene = nullptr;
    stage->come(scene);
}

void Engine::pop() {
    if (stage->below.empty()) return;
    Ref<Scene> back = stage->below.back();
    stage->below.pop_back();
    play(back);
}

// The app

void Engine::pause(Reason why) { stage->pausedFor.insert(why); }
void Engine::resume(Reason why) { stage->pausedFor.erase(why); }
bool Engine::isPaused() const { return !stage->pausedFor.empty(); }

void Engine::quit(bool really) { stage->quit = really; }
bool Engine::hasQuit() const { return stage->quit; }

void Engine::post(std::function<void()> function) {
    std::lock_guard lock(stage->postMutex);
    stage->posted.push_back(std::move(function));
}

void Engine::runPosted() {
    stage->runPosted();
    stage->sweep();
}

// Destroying what was removed may remove more.
void Engine::Stage::sweep() {
    while (!removed.empty()) std::exchange(removed, {});
}

void Engine::Stage::runPosted() {
    sweep();   // whoever has gone since the last step hears no answer
    std::vector<std::function<void()>> now;
    {
        std::lock_guard lock(postMutex);
        now.swap(posted);
    }
    for (auto& function : now) function();
}
