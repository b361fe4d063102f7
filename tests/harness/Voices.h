#pragma once
#include <map>
#include <set>
#include <string>
#include <vector>

// Finds spoken lines that overlap, since nobody understands two at once. Half a second is allowed, and so are voices at less than
// half the volume, as in a crowd. Also finds sounds that pile up: a loop that plays twice at once, since nobody stopped the first,
// and a sound that plays more than thirty times at once, since it is started in each step.
class Voices {
public:
    void listen();                               // at each step
    std::vector<std::string> together() const;   // "hello.mp3 + yahoo.mp3: 1.2 s", the longest of each two
    const std::set<std::string>& piledUp() const { return piles; }

private:
    std::map<std::pair<int, int>, int> steps;    // in which both ids play
    std::map<int, std::string> names;
    std::set<std::string> piles;
};
