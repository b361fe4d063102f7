#pragma once
#include <functional>
#include <string>
#include <vector>

class Node;

namespace music {
// The piece that plays was heard to its end: where the game is slower than the loudspeaker, that is sooner than by the engine's time.
// Not told when it was stopped, nor to an owner that is gone.
void onEnd(Node* owner, std::function<void()>);
}

namespace effects {
struct Heard {
    int id;
    const std::string& file;   // its full path, for as long as it plays
    float volume;              // its own, without that of all effects
    bool loops;
};
std::vector<Heard> heard();   // at this moment, in the order in which they began
}

namespace music {
std::string heard();          // the full path of its file; empty while none plays
}
