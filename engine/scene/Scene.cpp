#include "scene/Scene.h"
#include "scene/Stage.h"

Scene::Scene() { size = engine().view; }

Scene::~Scene() = default;

bool Scene::hasPhysics() const { return bool(world); }

void Scene::freeze() {
    still = true;
    hold(true);
}

void Scene::unfreeze() {
    still = false;
    hold(false);
}
