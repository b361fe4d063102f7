// How the format layers are played to their end: by their pictures alone.
#include "driver/Formats.h"
#include "driver/Sight.h"
#include "layer/FindLayer.h"
#include "layer/Jigsaw_PuzzleLayer.h"
#include "layer/SketchLayer.h"
#include "layer/StickerLayer.h"
#include <fmt/format.h>
#include <map>
#include <stdexcept>

namespace {
constexpr float trayHeight = 120;

template <class T> std::vector<Ref<T>> picturesOn(Node* layer) {
    std::vector<Ref<T>> found;
    for (auto& child : layer->children())
        if (auto one = dynamic_cast<T*>(child.get()); one && one->visible && one->opacity > 0 && sight::isOnScreen(one)) found.push_back(one);
    return found;
}

// Rubs only where the picture is still hidden.
void wipe(Driver& child, SketchLayer* layer) {
    child.rub(picturesOn<Canvas>(layer).at(0), [=] { return !layer->isInPlay(); });
}

// Drags each sticker to the place with the most similar outline; if it comes back, to the next one.
void stick(Driver& child, StickerLayer* layer) {
    auto isInTray = [](auto& thing) { return thing->worldBox().middle().y < trayHeight; };
    auto isPicture = [](auto& thing) { return thing->size.width < 0.8f * engine().view.width; };
    std::vector<Ref<Sprite>> pieces, places;
    child.wait(2);                                   // the tray may still be sliding in
    for (auto& thing : picturesOn<Sprite>(layer))
        if (isPicture(thing)) (isInTray(thing) ? pieces : places).push_back(thing);
    for (auto& place : places)
        if (std::ranges::count(places, place->position, &Sprite::position) > 1)
            throw std::runtime_error(fmt::format("two stickers belong where \"{}\" does", sight::nameOf(place)));
    for (auto& piece : pieces) {
        std::multimap<float, Ref<Sprite>, std::greater<>> best;
        for (auto& place : places) best.emplace(sight::likeness(piece, place), place);
        for (auto& [likeness, place] : best) {
            if (!layer->isInPlay()) return;
            if (place->opacity == 0) continue;       // it is filled
            child.drag(piece, place).wait(0.7f);
            if (!piece->visible) break;              // else it has come back
        }
    }
}

}

// Taps each place once: a difference stays in the picture when it is found.
void compare(Driver& child, const Holds& isInPlay) {
    auto [width, height] = engine().view;
    for (auto& place : sight::differences({0, trayHeight, width / 2, height - trayHeight}))
        if (isInPlay()) child.tap(place).wait(0.5f);
}

void search(Driver& child, const Holds& isInPlay) {
    auto [width, height] = engine().view;
    auto touch = [&](Point at, float seconds) { if (!sight::pauseButton().has(at)) child.tap(at).wait(seconds); };
    std::vector<Ref<Node>> wanted;
    sight::forEachShown([&](Node* node) {
        auto box = node->worldBox();
        if (dynamic_cast<Sprite*>(node) && box.top() <= trayHeight && box.width > 0 && box.width < width / 2) wanted.push_back(node);
    });
    for (auto& thing : wanted)
        if (isInPlay()) touch(sight::twinOf(thing, {0, trayHeight, width, height - trayHeight}, true), 0.5f);
    for (float y = trayHeight + 30; y < height; y += 60)   // what is half hidden is found by touching all over
        for (float x = 30; x < width && isInPlay(); x += 60) touch({x, y}, 0.1f);
}

void puzzle(Driver& child, const Holds& isInPlay) {
    constexpr float trayWidth = 340;
    auto [width, height] = engine().view;
    for (int tries = 0; tries < 30 && isInPlay(); tries++) {
        auto pieces = child.things("piece?.png");
        std::erase_if(pieces, [](auto& piece) { return piece->worldBox().middle().x > trayWidth; });
        if (pieces.empty()) break;
        Point finger = Aim(pieces[tries % pieces.size()]).at(), aside = finger + Point(20, 0);
        child.down(finger).wait(0.2f);
        sight::Hand hand;
        child.move(aside);
        if (Ref<Node> piece = hand.carried(finger, aside)) {
            Point goal = aside + sight::twinOf(piece, {trayWidth, 0, width - trayWidth, height}) - piece->worldBox().middle();
            for (int i = 1; i <= 20; i++) child.move(aside + (goal - aside) * (i / 20.0f));
            aside = goal;
        }
        child.up(aside).wait(0.5f);
    }
}

Driver& Driver::finish(GameFormatLayer* given) {
    Ref<GameFormatLayer> layer = given;
    until([&] {
        if (!given)
            sight::forEachShown([&](Node* node) { if (auto one = dynamic_cast<GameFormatLayer*>(node); one && one->isInPlay()) layer = one; });
        return layer && layer->isInPlay();
    });
    auto isInPlay = [&] { return layer->isInPlay(); };
    if (auto one = dynamic_cast<SketchLayer*>(layer.get())) wipe(*this, one);
    else if (auto one = dynamic_cast<StickerLayer*>(layer.get())) stick(*this, one);
    else if (dynamic_cast<FindWrongLayer*>(layer.get())) compare(*this, isInPlay);
    else if (dynamic_cast<FindHiidenLayer*>(layer.get())) search(*this, isInPlay);
    else if (dynamic_cast<Jigsaw_PuzzleLayer*>(layer.get())) puzzle(*this, isInPlay);
    else throw std::runtime_error("the driver doesn't know this kind of layer: teach it in tests/driver/Formats.cpp");
    try {
        return until([&] { return layer->isFinished() || !layer->isRunning(); }, 15);
    } catch (const std::runtime_error&) {
        throw std::runtime_error("all that can be seen is done, and nothing comes");
    }
}

void sight::checkCover(SketchLayer* layer) {
    constexpr int aSpeck = 50;
    auto covers = picturesOn<Canvas>(layer);
    if (covers.empty()) return;                            // a stencil covers nothing
    auto covered = Canvas::snapshot(layer, engine().view);
    covers[0]->visible = false;
    auto free = Canvas::snapshot(layer, engine().view);
    covers[0]->visible = true;
    if (differingPixels(covered, free) >= aSpeck) return;
    std::string pictures;
    for (auto& child : layer->children()) pictures += " " + nameOf(child);
    throw std::runtime_error("a wipe layer's cover can't be told from its picture:" + pictures);
}
