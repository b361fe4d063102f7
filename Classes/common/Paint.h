#pragma once
#include "scene/Node.h"

// Whether a fingertip there meets what is drawn of a thing, and not only the box around it, much of which may be clear.
bool isPaintedAt(Node* thing, Point finger, int fingertip = 16);

// Whom a finger means: the front one of those that are drawn right under it, or else close by, or else whose box it is in. Null: none.
//
//     if (auto dish = frontAt(dishes, touch.at, &Dish::picture)) fill(*dish);
//
// `figure` tells what is seen of a thing; one without a figure doesn't count.
template <class All, class Figure = std::identity> auto frontAt(All& things, Point finger, Figure figure = {}) {
    decltype(&*std::begin(things)) found = nullptr;
    for (int fingertip : {2, 16, 0}) {
        Node* front = nullptr;
        for (auto& thing : things) {
            Node* seen = std::invoke(figure, thing);
            if (!seen || (front && seen->z < front->z) || !seen->worldBox().has(finger)) continue;
            if (fingertip && !isPaintedAt(seen, finger, fingertip)) continue;
            front = seen;
            found = &thing;
        }
        if (found) break;
    }
    return found;
}
