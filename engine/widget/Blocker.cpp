#include "widget/Blocker.h"
#include "base/Tell.h"
#include "draw/Painter.h"
#include "scene/Engine.h"

Ref<Blocker> Blocker::create(Color dim) {
    auto blocker = make<Blocker>();
    blocker->dim = dim;
    return blocker;
}

Blocker::Blocker() {
    onTouch([](const Touch&) { return true; }, {}, [this](const Touch&) { tell(onTap); })->cancelled = [](const Touch&) {};
}

void Blocker::enter() {
    Layer::enter();
    engine().letGo();
}

void Blocker::draw(Painter& painter, const Affine& world, Color look) {
    painter.fill({{}, size}, world, dim * look);
}
