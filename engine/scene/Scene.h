#pragma once
#include "scene/Node.h"

class PhysicsWorld;

// The root of what is shown. Only one scene plays; two during a change.
class Scene : public Node {
public:
    static Ref<Scene> create() { return make<Scene>(); }
    template <class T> static Ref<Scene> with(const Ref<T>& layer) {  // nothing when the layer is nothing
        if (!layer) return nullptr;
        auto scene = create();
        scene->add(layer);
        return scene;
    }
    Scene();
    ~Scene() override;

    // Holds all that runs at this moment, skeletons included. What starts later runs, at normal speed, and touches
    // work. One `unfreeze` ends it, however many freezes there were; what was paused by itself stays paused.
    void freeze();
    void unfreeze();

    PhysicsWorld& physics();    // made at the first call, stepped with the scene

private:
    friend class Engine;
    std::unique_ptr<PhysicsWorld> world;
    bool still = false;         // frozen
    float paceBefore = 1;       // the time scale when that began
};
