#include "draw/Painter.h"
#include "scene/Stage.h"

// What the child sees: a scene, or two during a change.

namespace {
// A gradient from left to right, over the whole height.
void band(Painter& painter, float from, float to, float height, Color left, Color right) {
    Vertex corners[] = {{{from, 0}, {}, left}, {{to, 0}, {}, right}, {{to, height}, {}, right}, {{from, height}, {}, left}};
    uint16_t order[] = {0, 1, 2, 0, 2, 3};
    painter.triangles(nullptr, corners, order);
}

// The page folds over from its right edge to the left, and shows what lies under it.
void turn(Painter& painter, Scene& page, Scene& under, Size view, float share) {
    constexpr Color paper{255, 251, 240}, crease{214, 202, 180}, shadow{60, 40, 20, 90}, noShadow{60, 40, 20, 0};
    constexpr float curl = 90, shade = 60;
    float fold = view.width * (1 + std::cos(float(M_PI) * share)) / 2, edge = 2 * fold - view.width;
    painter.clip(Rect(fold, 0, view.width - fold, view.height));
    under.visit(painter, {});
    painter.unclip();
    if (edge > 0) {
        painter.clip(Rect(0, 0, edge, view.height));
        page.visit(painter, {});
        painter.unclip();
        band(painter, edge - shade / 2, edge, view.height, noShadow, shadow);
    }
    float flat = std::max(edge, fold - curl);
    band(painter, edge, flat, view.height, paper, paper);
    band(painter, flat, fold, view.height, paper, crease);
    band(painter, fold, fold + shade, view.height, shadow, noShadow);
}
}

void Engine::draw(Painter& painter) {
    auto& s = *stage;
    float share = s.changeShare();
    if (!s.leaving) {
        if (s.scene) s.scene->visit(painter, {});
    } else if (s.change == Stage::Change::Forward) {
        turn(painter, *s.leaving, *s.scene, view, share);
    } else if (s.change == Stage::Change::Back) {
        turn(painter, *s.scene, *s.leaving, view, 1 - share);
    } else {
        bool away = share < 0.5f;
        (away ? s.leaving : s.scene)->visit(painter, {});
        Color cover = s.through;
        cover.a = uint8_t(std::lround(255 * (away ? 2 * share : 2 - 2 * share)));
        painter.fill({{}, view}, {}, cover);
    }
}
