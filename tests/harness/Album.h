#pragma once
#include "draw/Texture.h"
#include "play/Games.h"

// The looks (screenshots) of one walk: each a file in its folder, and all on a contact sheet, with the finger's path since the last one.
class Album {
public:
    using Strokes = std::vector<std::vector<Point>>;
    explicit Album(std::string folder);
    void take(const std::string& name, const std::string& remark, Strokes, bool onlyIfNew);
    void addTile(const GameId&);
    std::string writeSheet() const;                  // returns its path
    const bool isWanted = getenv("ALBUM");           // set by tools/game, and by ./test when it plays a failed walk again

private:
    struct Look {
        std::string name, remark;
        Image picture;
        Strokes strokes;
    };
    void keep(Look);
    std::string folder;
    std::vector<Look> looks;
};
