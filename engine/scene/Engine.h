#pragma once
#include "scene/Scene.h"
#include <memory>

// Plays scenes. It knows no clock: somebody hands it steps of 1/60 s, the window's loop in the app, a
// driver in a test. In a step come touches and keys, then actions, skeletons, timers.
class Engine {
public:
    static constexpr float stepSeconds = 1.0f / 60;
    Engine();
    ~Engine();

    void step();
    void draw(Painter&);                    // the running scene, or two during a change
    int steps() const;                      // since the start

    float timeScale = 1;                    // of all actions, timers and skeletons; 1 again with each new scene
    Size view{1024, 614};
    enum class Fit { Stretch, Letterbox } fit = Fit::Stretch;

    // Scenes
    Scene* scene() const;                   // the one that plays, or that comes in during a change
    void play(Ref<Scene> scene);            // at once
    void replace(Ref<Scene> scene, float fadeSeconds, Color through = black);
    void turnPage(Ref<Scene> scene, float seconds, bool back = false);
    void push(Ref<Scene> scene);
    void pop();
    bool isChanging() const;                // then nobody gets touches or keys; a scene that fades in does once it is seen

    // The whole app stands still as long as there is a reason; posted functions still run.
    enum Reason { Background, Page, Film, Dialog };
    void pause(Reason);
    void resume(Reason);
    bool isPaused() const;

    // From any thread: runs on the engine's, in the next step.
    void post(std::function<void()> function);
    void runPosted();                       // now, between two steps: for a test that waits for an answer

    // Input, from the window or a test; each takes effect in the next step.
    void touchBegan(long finger, Point at);
    void touchMoved(long finger, Point at);
    void touchEnded(long finger, Point at);
    void touchCancelled(long finger);
    void keyReleased(Key);
    void letGo();                           // cancels every touch, in the next step
    void letGoNow();                        // the same at once: before a scene freezes

    std::string outline() const;            // what the scene holds, where, and who listens: for the log, or a debugger's `call`

    void quit(bool really = true);          // asks the window's loop to end; false takes it back
    bool hasQuit() const;

private:
    friend class Node;
    friend class Scene;
    struct Stage;
    std::unique_ptr<Stage> stage;
};

// The one engine of the process.
Engine& engine();
