#include "../AllWalks.h"
#include "draw/Painter.h"
#include <deque>

// Plays walks once, and tells how often they flash: the most turns from dark to light or back within a second, of all colours and of red
// alone. Three flashes are 6 turns; more can set off a fit in a child (ITU-R BT.1702, WCAG 2.3.1). What fills a quarter of any field of
// 341 x 256 points counts, since so much lies near the eye.
//
//     build/flashes bexa/job/bus >build/flashes.log                               the app's log goes there. Without a name it lists all
//     build/flashes | xargs -n 1 -P $(nproc) build/flashes >build/flashes.log     plays all, on all cores
//
// What only moves by can count, too: a monster that hops on the windscreen.

namespace {
constexpr int columns = 128, rows = 77;                    // of cells, each 8 x 8 points
constexpr int fieldWidth = 43, fieldHeight = 32, apart = 6, fieldsInAll = 15 * 8;
constexpr int second = 60, atOnce = 6;                     // steps

// Goes up and down, and turns when it has come back by so much from its last height or depth.
struct Light {
    float last = 0;
    int way = 1;

    int turn(float value, float change, float brightest) { // 1: up, -1: down
        if ((value - last) * way > 0) return last = value, 0;
        if (std::abs(value - last) < change || std::min(value, last) >= brightest) return 0;
        return last = value, way = -way;
    }
};

class Flashes {
public:
    int most = 0, step = 0;                                // turns in a second, and when

    void see(int cell, float value, float change, float brightest, int now) {
        if (int way = cells[cell].turn(value, change, brightest)) (way > 0 ? up : down)[cell] = now;
    }

    // A field turns with a quarter of its cells, unless half as many go the other way.
    void count(int now) {
        auto field = fields.begin();
        for (int y = 0; y + fieldHeight <= rows; y += apart)
            for (int x = 0; x + fieldWidth <= columns; x += apart, field++) {
                int ups = 0, downs = 0;
                for (int row = y; row < y + fieldHeight; row++)
                    for (int cell = row * columns + x; cell < row * columns + x + fieldWidth; cell++)
                        ups += up[cell] > now - atOnce, downs += down[cell] > now - atOnce;
                auto& [way, turns] = *field;
                int next = ups >= 2 * downs ? 1 : downs >= 2 * ups ? -1 : 0;
                if (std::max(ups, downs) < fieldWidth * fieldHeight / 4 || next == 0 || next == way) continue;
                way = next;
                turns.push_back(now);
                while (turns.front() <= now - second) turns.pop_front();
                if (int(turns.size()) > most) most = int(turns.size()), step = now;
            }
    }

private:
    struct Field { int way = 0; std::deque<int> turns; };
    std::vector<Light> cells = std::vector<Light>(columns * rows);
    std::vector<int> up = std::vector<int>(columns * rows, -second), down = up;
    std::array<Field, fieldsInAll> fields;
};

class SharpEyedChild : public Child {
public:
    SharpEyedChild() : Child(Language::English) {}
    Flashes light, red;

private:
    void stepped() override {
        Child::stepped();
        painter.begin(*view, engine().view);
        painter.clear(black);
        engine().draw(painter);
        painter.end();
        look(view->read(), engine().steps() - begun);
    }

    void look(const Image& picture, int now) {
        static const auto linear = [] {
            std::array<float, 256> all;
            for (int i = 0; i < 256; i++) all[i] = std::pow(i / 255.0f, 2.2f);
            return all;
        }();
        for (int cell = 0; cell < columns * rows; cell++) {
            std::array<float, 3> sum{};
            for (int corner : {0, 1, 2 * columns, 2 * columns + 1})
                for (int c = 0; c < 3; c++) sum[c] += linear[picture.pixels[4 * (cell / columns * 4 * columns + cell % columns * 2 + corner) + c]] / 4;
            auto [r, g, b] = sum;
            light.see(cell, 0.2126f * r + 0.7152f * g + 0.0722f * b, 0.1f, 0.8f, now);
            red.see(cell, r >= 0.8f * (r + g + b) ? std::max(0.0f, r - g - b) : 0, 0.0625f, 2, now);
        }
        light.count(now);
        red.count(now);
    }

    const int begun = engine().steps();
    Ref<Texture> view = Texture::canvas(2 * columns, 2 * rows);
    Painter painter;
};
}

int main(int count, char** names) {
    setenv("LP_NUM_THREADS", "0", 0);                      // each process draws on one core
    if (count == 1) for (auto& [name, play] : allWalks()) fmt::print("{}\n", name);
    for (int i = 1; i < count; i++) {
        SharpEyedChild child;
        try {
            allWalks().at(names[i])(child);
            fmt::print(stderr, "{:<34} {} turns, at step {}; {} of red\n", names[i], child.light.most, child.light.step, child.red.most);
        } catch (const std::exception& trouble) {
            fmt::print(stderr, "{:<34} FAILED: {}\n", names[i], trouble.what());
        }
    }
}
