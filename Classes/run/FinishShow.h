#pragma once
#include "play/PlayLayer.h"

// The monster trucks' finish: flags and blinking lights, which stay, and 49 fireworks, the last of which goes off after 2.4 seconds.
void showFinish(const PlayLayer& game, Node* flagsOn, Node* fireworksOn);
