#pragma once
#include "draw/Sprite.h"
#include <map>

// The pictures of a character's face: how they are coloured and decorated, and how they reach the disk.
namespace faces {
constexpr int moods = 5;                   // smiling, happy, sad, angry, surprised; each has a companion five numbers on
constexpr int firstExpression = 10;        // of the four that can stand in for a mood

std::string originPath(int slot, int face);   // as it was registered, never decorated

enum Colour { Plain, Yellow, Red, Blue, Green };
struct Look {
    int colour = Plain;
    int upper = 0, under = 0;              // stickers on the forehead and on the cheeks, from 1
    float upperHeight = 0.6f;
    bool bothCheeks = true;
};
Ref<Sprite> decorated(const std::string& picture, const Look&);

// Pictures and keys of the store that belong together: after a failure or a kill there are all of the old ones, or all of the new.
class Saving {
public:
    Saving();
    void add(const std::string& path, const std::string& picture, const Look&);
    void addTinted(Colour, int slot, int face, const std::string& picture);   // as the stories show their heroes
    void set(const std::string& key, int value) { keys[key] = value; }
    bool finish();                         // whoever shows one of the pictures shows the new one

private:
    std::map<std::string, int> keys;
    bool isWhole = true;
};
std::string tintedPath(Colour, int slot, int face);
bool finishSaving();                       // also at the app's start: what the last one left half done
}
