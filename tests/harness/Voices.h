#pragma once
#include <map>
#include <string>
#include <vector>

// Listens for spoken lines that cover each other: nobody understands two at once. Half a second is let be, and so is
// whoever speaks at less than half the volume, as a crowd does.
class Voices {
public:
    void listen();                               // at each step
    std::vector<std::string> together() const;   // "hello.mp3 + yahoo.mp3: 1.2 s", the longest of each two

private:
    std::map<std::pair<int, int>, int> steps;    // of two ids at once
    std::map<int, std::string> names;
};
