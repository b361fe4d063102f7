#include "MonsterTruck/workshop/Job.h"
#include "task/StageChange.h"

void Job::cheer() {
    laugh();
    sparkle(this, middle(), visibleSize * 0.8f, BlingBling::Twinkles, 1.5f, 999);
}

void Job::finishInTheDark(float lighten) {
    touchOn = false;
    changeStage(parent(), {.from = this, .wait = 3, .darken = 1, .lighten = lighten, .build = [this] { finish(0); }});
}

Skeleton* Job::addFigure(Node* on, const std::string& skeleton, Point at, int z) {
    auto figure = on->add(packSkeleton(skeleton), at, z);
    figure->play("1", true);
    figure->advance(0);
    return figure;
}

void Job::addWatcher(Node* on, const std::string& skeleton) {
    patient = on->add(packSkeleton(skeleton), middle());
    patient->play("wait", true);
}
