#pragma once
#include "draw/Sprite.h"

class SketchLayer;

// What a child can see of the scene.
namespace sight {
void forEachShown(const std::function<void(Node*)>&);     // in drawing order
bool isOnScreen(const Node*);
std::string nameOf(const Node*);                           // its frame's, its file's or its own
int differingPixels(const Image&, const Image&);           // plainly, not by a shade
void checkCover(SketchLayer*);                       // throws when wiping it away would change nothing
void checkPoints(SketchLayer*);                      // throws when a child who rubs only the cover could not come to the end
}
