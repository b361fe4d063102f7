#include "play/Stage.h"
#include "base/Tell.h"

Stage::Stage(bool swallows) {
    onTouch([this](const Touch& touch) { return touchOn && hears(touch) && !isWaiting() && began(touch); },
            [this](const Touch& touch) { if (touchOn || hearsOut) moved(touch); },
            [this](const Touch& touch) { if (touchOn || hearsOut) ended(touch); }, swallows);
}

void Stage::finish(float seconds) {
    touchOn = false;
    if (std::exchange(isOver, true)) return;
    if (seconds > 0) after(seconds, [this] { tell(over); });
    else tell(over);
}

void Stage::narrate(int part) { playNarration(pack("narr_{}_{}.mp3", number, part)); }
