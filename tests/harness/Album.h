#pragma once
#include "draw/Texture.h"
#include "play/Games.h"

// The looks of one walk: each a picture in its folder, and all on one sheet, with the finger's way since the look before.
class Album {
public:
    using Strokes = std::vector<std::vector<Point>>;
    explicit Album(std::string folder);
    void take(const std::string& name, const std::string& remark, Strokes, bool onlyIfNew);
    void addTile(const GameId&);
    std::string writeSheet() const;                  // answers its path
    const bool isWanted = getenv("ALBUM");           // tools/game shows every album, ./test only that of a failure, which plays again for it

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
