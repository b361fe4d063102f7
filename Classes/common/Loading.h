#pragma once
#include "draw/Sheet.h"

// The theme's own friend, running on the spot while something loads. Made at its first use.
Ref<FrameAnimation> loadingAnimation();
