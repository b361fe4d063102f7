#pragma once
#include <map>
#include <set>
#include <string>
#include <vector>

// Finds spoken lines that overlap, since nobody understands two at once. Half a second is allowed, and so are voices at less than
// half the volume, as in a crowd. Also finds sounds that nobody stops: a loop that plays twice at once, a sound that plays more than
// thirty times at once, since it is started in each step, and a loop that begins only under a finger, and outlasts it by a second.
// And it finds lines that stutter: who was cut short doesn't begin anew within two seconds.
class Voices {
public:
    void listen(bool isTouching = false);        // at each step
    std::vector<std::string> together() const;   // "hello.mp3 + yahoo.mp3: 1.2 s", the longest of each two
    std::vector<std::string> unstopped() const;  // "rain.mp3 piles up"
    std::vector<std::string> unheard(const std::string& pack) const;   // sounds that lie in this folder, and that nobody has heard yet
    std::set<std::string> stutters;              // names of lines

private:
    std::map<std::pair<int, int>, int> steps;    // in which both ids play
    std::map<int, std::string> names;
    std::map<int, bool> loops;                   // by id: has it begun under a finger?
    int sinceTouch = 0;                          // steps
    struct Line {
        int id = 0, step = 0;                    // when it was last heard
        float left = 0;                          // seconds that were still to come
    };
    std::map<std::string, Line> lines;           // by file
    std::set<std::string> sounds;                // files of all that was heard
    int now = 0;                                 // steps
    std::set<std::string> piles, outlasting, selfStarting;   // their names
};
