#pragma once
#include "draw/Sheet.h"

class Node;

// The theme's own friend, running on the spot while something loads. Made at its first use.
Ref<FrameAnimation> loadingAnimation();

// In the middle of a veil that takes every touch at once. Both fade in only when it takes longer, or each page of a shop would flash.
Node* addLoading(Node* to, float unseen = 0.3f);
