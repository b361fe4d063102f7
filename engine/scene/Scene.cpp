#include "scene/Scene.h"
#include "scene/Stage.h"

Scene::Scene() { size = engine().view; }

Scene::~Scene() = default;

bool Scene::hasPhysics() const { return bool(world); }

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
