#pragma once
#include "draw/Sprite.h"

// A picture 2048 points wide and its mirror image, which pass to the left without end.
class Panorama : public Node {
public:
    explicit Panorama(const std::string& path) {
        for (bool isSecond : {false, true}) {
            auto half = add(Sprite::file(path), {isSecond * width, 0});
            half->anchor = {};
            half->flippedX = isSecond;
        }
    }
    void pass(float points) {
        for (auto& half : kids)
            if ((half->position.x -= points) <= -width) half->position.x = width;
    }

private:
    static constexpr float width = 2048;
};
