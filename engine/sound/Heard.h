#pragma once
#include <string>
#include <vector>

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
