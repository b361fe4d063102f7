#include "physics/Physics.h"
#include "scene/Scene.h"

PhysicsWorld& Scene::physics() {
    if (!world) {
        world = std::make_shared<PhysicsWorld>();
        stepWorld = [this](float dt) { world->step(dt); };
    }
    return *world;
}
