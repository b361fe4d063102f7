#include "scene/Scene.h"
#include "physics/Physics.h"
#include "scene/Stage.h"

Scene::Scene() { size = engine().view; }

Scene::~Scene() = default;

PhysicsWorld& Scene::physics() {
    if (!world) world = std::make_unique<PhysicsWorld>();
    return *world;
}

void Scene::freeze() {
    if (!still) paceBefore = std::exchange(engine().timeScale, 1);
    still = true;
    hold(true);
}

void Scene::unfreeze() {
    if (!still) return;
    if (engine().scene() == this && engine().timeScale == 1) engine().timeScale = paceBefore;
    still = false;
    hold(false);
}
