#include "Bexa/job/ResidentWindow.h"

ResidentWindow::ResidentWindow(Size opening) {
    size = opening;
    anchor = {0.5f, 0.5f};
    content = add(Clip::create(ColorLayer::create(white, size)))->add(Node::create());
}

void ResidentWindow::raise(Ref<Skeleton> resident) {
    content->add(resident, middle())->play("1", true);
    content->stopActions();
    content->position = {0, -size.height};
    content->run(moveTo(slideSeconds, {}));
}

void ResidentWindow::sink() { content->run(moveTo(slideSeconds, {0, -size.height})); }
