#pragma once
#include "draw/Sheet.h"

class Node;

// The theme's own friend, running on the spot while something loads. Made at its first use.
Ref<FrameAnimation> loadingAnimation();
Node* addLoading(Node* to);                // in the middle of a veil that takes every touch
