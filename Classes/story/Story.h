#pragma once
#include "Util.h"
#include "service/Packs.h"

class Node;
class Scene;

// What list, title screen and pages know of a story. The one that is open is told by `Util`.
namespace story {
constexpr float fadeSeconds = 3;

ContentPack pack(int category, int index);
std::string folder();                      // of the open one; ends in "/"
const IndexData* playerOf(int role);       // null: nobody plays it
int next();                                // on its shelf, of those that are here; after the last, the first

void leaveFor(Ref<Scene> (*screen)());   // sounds and pictures end, and it fades in
void sayDamaged(Node* screen);             // and then back to the list, where it can be fetched again
}
