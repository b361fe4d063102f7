#pragma once
#include "Util.h"
#include "device/Store.h"
#include <functional>

// The child's characters live in numbered slots: keys of the store that end in the number, and files that bear it.
// Util's list of them is kept in step.
namespace slots {
constexpr int voices = 3;
constexpr int firstNames = 4;              // that a character may have before it is given one
constexpr int choicesOfAFace = 4;

template <class Value> void set(int slot, const std::string& what, const Value& value) {
    store::set(what + "_" + std::to_string(slot), value);
    store::flush();
}
void forgetChoices(int slot, int face);
std::string choiceKey(int slot, int face, int tab);   // what was chosen in the face editor
std::string voicePath(int slot, int voice);
std::string bodyFolder();                  // where all clothes lie

void add();                                // an empty one
void welcomeBack();                        // faces that the backup has brought into a new home become characters again
int firstEmpty();
int place(int slot);                       // in Util's list; -1 while it is empty
void fill(IndexData);                      // a new character, which comes first in the list
bool isBachim(const std::string& name);    // whether the host shall take it for one that ends in a consonant
void makeNameSound(int slot, const std::string& name, std::function<void(int, int)> lengths);   // by the host
void setName(IndexData&, const std::string& name, int dur0, int dur1);   // with the lengths of its two sounds
void refreshFace(IndexData&, int face);    // its files have changed: all who wear it show the new one
void remove(int slot);
void reset(IndexData&, const std::string& name);      // to the sample character
void tidyUp();                             // at the app's start: what the last one left half done

Ref<Skeleton> figureOf(const IndexData&);  // in its clothes, with its face; nothing when the clothes are gone
}
