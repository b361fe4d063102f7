#pragma once
#include "Mirel/episode/StagedEpisode.h"

// Kukku's magic goes wrong twice. The child sets out his things as stickers, and then there are five of Mirel, and later five
// of Fennic: a tap makes a copy vanish, and the real one must stay.
class GameMirel04_23 : public StagedEpisode {
public:
    void gameBegin() override;

private:
    struct Crowd;
    Row findStage(const Crowd&);
    void addFigures(Layer* on, const Crowd&);
    void tap(Point, const Crowd&);
    void makeEffect(Point);
    void allFound();

    std::vector<Ref<Sprite>> figures;          // the real one first
};
