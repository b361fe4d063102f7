#pragma once
#include "Mirel/episode/StagedEpisode.h"

// Nemt has stood in the snow too long. Five warm dishes, three bites each, thaw him, and out he goes again, on the sledge.
class GameMirel04_22 : public StagedEpisode {
public:
    void gameBegin() override;

private:
    void layTable(Layer* on);
    bool take(const Touch&);
    void carry(Point to);
    void letGo(const Touch&);
    void drop();
    void eat(int dish);

    struct Food {
        Ref<Sprite> sprite;
        int state = 1;                         // whole; one more with each bite
    };
    std::vector<Food> foods;
    Ref<Skeleton> nemt;
    Ref<Sprite> bite;
    std::optional<int> held;                   // the dish that the bite is from
    int eatenCount = 0, reportCount = 0, eatSoundId = effects::none;
    bool isFeeding = false;
};
