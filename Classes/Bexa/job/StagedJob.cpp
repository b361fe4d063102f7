#include "Bexa/job/StagedJob.h"

void StagedJob::initGame() {
    stageIndex = 0;
    field = stage->add(Layer::create());
    listen({});
}

void StagedJob::nextField(StageChange change) {
    stageIndex++;
    listen({});
    change.from = field;
    change.to = field = stage->add(Layer::create(), {3 * W, 0});
    change.build = [this] { makeBg(); };
    change.swapped = [this, swapped = change.swapped] {
        field->position = {};
        if (swapped) swapped();
    };
    changeStage(field, change);
}

void StagedJob::listen(Finger next) {
    touchStarted = false;
    finger = {};
    if (next.began) finger.began = [this, began = next.began](const Touch& touch) { return began(field->toLocal(touch.at)); };
    if (next.moved) finger.moved = [this, moved = next.moved](const Touch& touch) { moved(field->toLocal(touch.at), touch.at - touch.before); };
    if (next.ended) finger.ended = [ended = next.ended](const Touch&) { ended(); };
}

void StagedJob::listen(Drag& drag) {
    touchStarted = false;
    finger = {[&](const Touch& touch) { return drag.began(touch); }, [&](const Touch& touch) { drag.moved(touch); },
              [&](const Touch& touch) { drag.ended(touch); }};
}

// Each is called as a copy: it may hand over to the next stage's finger.
bool StagedJob::touchBegan(const Touch& touch) {
    auto began = finger.began;
    touchStarted = true;
    return began && began(touch);
}

void StagedJob::touchMoved(const Touch& touch) {
    if (auto moved = finger.moved; moved && touchEnabled && touchStarted) moved(touch);
}

void StagedJob::touchEnded(const Touch& touch) {
    if (auto ended = finger.ended; ended && touchEnabled && touchStarted) ended(touch);
}

Skeleton* StagedJob::addFigure(const std::string& name, Point at, int z, int track) {
    auto figure = field->add(packSkeleton(name), at, z);
    figure->play("1", true, track);
    return figure;
}

void StagedJob::sparkleAllOver(Node* on, float scale, int z, float delay) {
    sparkleAfter(delay, on, middle(), visibleSize * 0.8f, BlingBling::Twinkles, scale, z);
}

std::vector<Point> StagedJob::checkPoints(const std::vector<Row>& rows, float gap) {
    std::vector<Point> points;
    for (auto [y, firstX, count] : rows)
        for (int i = 0; i < count; i++) points.push_back({firstX + gap * i, y});
    return points;
}
