#pragma once
#include <string>
#include <vector>

namespace effects {
struct Heard {
    int id;
    std::string file;   // its full path
    float volume;       // its own; all of them have another
};
std::vector<Heard> heard();   // at this moment, in the order in which they began
}
