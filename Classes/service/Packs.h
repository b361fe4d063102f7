#pragma once
#include "RSC.h"
#include <functional>
#include <vector>

class Node;

// Where a pack of some kind belongs. Whatever else its zip holds is dropped: the child's own things lie in the same folder.
struct PackPlace {
    std::vector<std::string> owns;         // the files that it may write, with the shell's wildcards
    std::string folder;                    // below the writable one; the other names start there
    std::string brings;                    // a file or folder: a pack without it is the wrong one, and nothing of it stays
    bool furnishesHome = false;            // its files outside the packs' own folders have their sizes noted, too
};

// Packs on the disk. One is unpacked aside, and moves over only when all of it is there; if the app ends in between,
// the next start finishes the move. Each folder <theme>/<language>/<name>/ gets a note of its files' sizes,
// and without that it isn't whole.
namespace packs {
enum class Outcome { Installed, Damaged, NotSaved };

std::vector<std::string> inBothLanguages(Theme, const std::string& path);
std::string placeForZip(const std::string& name);          // one that nobody else uses
Outcome install(const std::string& zip, const PackPlace&);   // takes time, on any thread; the zip goes
bool isWhole(const std::string& folder);                   // as it was unpacked
bool noteSizes(const std::string& folder, const PackPlace& = {});   // of all packs that lie there
void distrust(const std::string& path);                    // a file makes no sense: its pack counts as whole no more. Once in a run
void tidyUp();                                             // at the app's start: what the last one left half done
}

// A game, a story or a playground: a folder in each language, and for the first two a key in the store.
struct ContentPack {
    static constexpr int present = packIsPresent;

    Theme theme;
    std::string name;                      // "game1_2"
    std::string key;
    std::string shelf;                     // the content host's folder: "game"

    std::string address() const;
    PackPlace place() const;
    int state() const;
    void setState(int) const;
    bool isPresent() const;                // and whole
    bool isFresh() const;                  // fetched in this run, or tried: as new as can be
    int version() const;
    void checkVersion(Node* asker, std::function<void(bool isOutdated)>) const;   // without an answer it isn't
    void remove() const;
};

// For continuous play. While a game or a story is played, the next one is fetched anew, if it is outdated. It waits aside, and moves in just
// before a game or a story begins: never under one, so one that follows itself stays as it is. If it hasn't come by then, the old one is played.
namespace packs {
void lookAhead(const ContentPack& now, const ContentPack& next);
void moveInNext();
}
