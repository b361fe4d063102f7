#pragma once
#include <map>
#include <set>
#include <string>
#include <vector>

// Finds spoken lines that overlap, since nobody understands two at once. Half a second is allowed, and so are voices at less than
// half the volume, as in a crowd. Also finds sounds that nobody stops: a loop that plays twice at once, a sound that plays more than
// thirty times at once, since it is started in each step, and a loop that begins only under a finger, and outlasts it by a second.
class Voices {
public:
    void listen(bool isTouching = false);        // at each step
    std::vector<std::string> together() const;   // "hello.mp3 + yahoo.mp3: 1.2 s", the longest of each two
    std::vector<std::string> unstopped() const;  // "rain.mp3 piles up"

private:
    std::map<std::pair<int, int>, int> steps;    // in which both ids play
    std::map<int, std::string> names;
    std::map<int, bool> loops;                   // by id: has it begun under a finger?
    int sinceTouch = 0;                          // steps
    std::set<std::string> piles, outlasting, selfStarting;   // their names
};
