#pragma once
#include "Mirel/episode/StagedEpisode.h"

// Fennic and Nemt build a robot friend out of stickers, and the child paints the cake for its first birthday.
class GameMirel03_03 : public StagedEpisode {
public:
    void gameBegin() override;

private:
    void enjoy(Node* placed);
    static void cheer(Skeleton*);
    Skeleton* addOnlooker(Node* on, const std::string& name, Point at, const char* who);
    Ref<Skeleton> fennic, nemt;
};
