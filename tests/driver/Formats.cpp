// How the format layers are played to their end. This file alone may read their private fields: it knows the solutions.
#include "driver/Driver.h"
#include "driver/Sight.h"
#include "layer/FindLayer.h"
#include "layer/Jigsaw_PuzzleLayer.h"
#include "layer/SketchLayer.h"
#include "layer/StickerLayer.h"
#include <fmt/format.h>
#include <stdexcept>

namespace {
void wipe(Driver& child, SketchLayer* layer) {
    auto area = layer->toWorld().box(layer->activeArea.grown(-layer->brushRadius));
    child.rub(area, {}, layer->brushRadius);
}

void stick(Driver& child, StickerLayer* layer) {
    for (auto& sticker : layer->stickers) {
        if (!layer->playEnabled || sticker.placed) continue;
        child.until([&] { return sticker.piece->position.distance(sticker.inBar) < 1; }, 5);   // the bar may still be sliding in
        child.drag(sticker.piece, layer->toWorld(sticker.target->position)).wait(0.7f);
    }
}

void search(Driver& child, FindLayer* layer) {
    for (auto& find : layer->finds)
        if (!find.done) child.tap(layer->toWorld(find.area.at)).wait(0.5f);
}

void puzzle(Driver& child, Jigsaw_PuzzleLayer* layer) {
    for (auto left = layer->jigsaw->pieces.size(); left > 0 && !layer->jigsaw->pieces.empty(); left--) {
        auto piece = layer->jigsaw->pieces.front();
        child.drag(piece.inTray, layer->toWorld(piece.target)).wait(0.5f);
    }
}
}

Driver& Driver::finish(GameFormatLayer* given) {
    Ref<GameFormatLayer> layer = given;
    until([&] {
        if (!given)
            sight::forEachShown([&](Node* node) {
                if (auto one = dynamic_cast<GameFormatLayer*>(node); one && one->playEnabled && !one->finished) layer = one;
            });
        return layer && layer->playEnabled;
    });
    if (auto one = dynamic_cast<SketchLayer*>(layer.get())) wipe(*this, one);
    else if (auto one = dynamic_cast<StickerLayer*>(layer.get())) stick(*this, one);
    else if (auto one = dynamic_cast<FindLayer*>(layer.get())) search(*this, one);
    else if (auto one = dynamic_cast<Jigsaw_PuzzleLayer*>(layer.get())) puzzle(*this, one);
    else throw std::runtime_error("the driver doesn't know this kind of layer: teach it in tests/driver/Formats.cpp");
    return until([&] { return layer->finished || !layer->isRunning(); }, 15);
}

void sight::checkCover(SketchLayer* layer) {
    constexpr int aSpeck = 50;
    if (layer->found > 0 || !layer->canvas->visible || !layer->canvas->parent()) return;   // a stencil covers nothing
    auto covered = Canvas::snapshot(layer, engine().view);
    layer->canvas->visible = false;
    auto free = Canvas::snapshot(layer, engine().view);
    layer->canvas->visible = true;
    if (differingPixels(covered, free) >= aSpeck) return;
    std::string pictures;
    for (auto& child : layer->children()) pictures += " " + nameOf(child);
    throw std::runtime_error("a wipe layer's cover can't be told from its picture:" + pictures);
}

// Only half the brush is allowed for: a child may wipe the cover's edge from its far side.
void sight::checkPoints(SketchLayer* layer) {
    auto cover = layer->canvas->read();
    int reach = int(layer->brushRadius / 2);
    auto isCovered = [&](Point at) {
        int x = int(at.x), row = cover.height - 1 - int(at.y);
        bool isInside = x >= 0 && x < cover.width && row >= 0 && row < cover.height;
        return isInside && layer->activeArea.has(at) && cover.at(x, row).a > 128;
    };
    auto isOnCover = [&](Point point) {
        for (int y = -reach; y <= reach; y++)
            for (int x = -reach; x <= reach; x++)
                if (x * x + y * y <= reach * reach && isCovered(point + Point(x, y))) return true;
        return false;
    };
    int reached = layer->found;
    std::string astray;
    for (auto point : layer->points) {
        if (isOnCover(point)) reached++;
        else astray += fmt::format(" ({}, {})", point.x, point.y);
    }
    if (reached < layer->needed)
        throw std::runtime_error(fmt::format("a wipe layer needs {} points, but only {} lie on its cover. Not:{}", layer->needed, reached, astray));
}
