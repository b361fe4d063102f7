#pragma once
#include <map>
#include <set>
#include <string>
#include <vector>

// Listens for spoken lines that cover each other: nobody understands two at once. Half a second is let be, and so is
// whoever speaks at less than half the volume, as a crowd does. Also for sounds that pile up: a loop that begins anew was never
// stopped, and what is heard more than thirty times at once begins in each step.
class Voices {
public:
    void listen();                               // at each step
    std::vector<std::string> together() const;   // "hello.mp3 + yahoo.mp3: 1.2 s", the longest of each two
    const std::set<std::string>& piledUp() const { return piles; }

private:
    std::map<std::pair<int, int>, int> steps;    // of two ids at once
    std::map<int, std::string> names;
    std::set<std::string> piles;
};
