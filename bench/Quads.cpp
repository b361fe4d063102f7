#include "Quads.h"
#include <algorithm>
#include <cmath>

std::vector<Quads::One> Quads::at(int frame) const {
    std::vector<One> all;
    all.reserve(size_t(count));
    int across = sheet / size;
    uint32_t chance = 1;
    auto draw = [&](int sides) { return int((chance = chance * 1664525 + 1013904223) >> 8) % sides; };
    for (int i = 0; i < count; i++) {
        int x = draw(width - size), y = draw(height - size);
        all.push_back({float((x + frame) % (width - size) + size / 2), float(y + size / 2), i % across, i / across % across});
    }
    return all;
}

std::vector<uint8_t> Quads::pixels() {
    std::vector<uint8_t> rgba(size_t(sheet) * sheet * 4);
    for (int y = 0; y < sheet; y++) {
        for (int x = 0; x < sheet; x++) {
            auto p = &rgba[size_t(y * sheet + x) * 4];
            float away = std::hypot(float(x % 32) - 15.5f, float(y % 32) - 15.5f);
            p[0] = uint8_t(x / 4), p[1] = uint8_t(y / 4), p[2] = 128;
            p[3] = uint8_t(std::clamp((17 - away) * 100, 0.0f, 255.0f));
        }
    }
    return rgba;
}
