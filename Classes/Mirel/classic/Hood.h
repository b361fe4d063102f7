#pragma once
#include "draw/Sprite.h"

// The costume's hood behind the child's face, so that it goes wherever the face goes. The pack brings "hood.png".
inline Sprite* hooded(Sprite* face) {
    face->add(Sprite::frame("hood.png"), face->middle(), -1);   // unchecked
    return face;
}
