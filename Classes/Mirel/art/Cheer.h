#pragma once
#include "play/PlayLayer.h"

// One more is found, or in its place.
inline void sparkleOn(Node* on, Point at, Size area) {
    auto stars = on->add(BlingBling::create(area), at, 199);
    stars->anchor = {0.5f, 0.5f};
    stars->setIdx(BlingBling::Stars);
    stars->setImg();
    stars->blingAction();
    stars->run(sequence(wait(2), removeSelf()));
}

// All is found: after half a second Mirel cheers in the middle of the screen, for three seconds.
inline void cheer(PlayLayer* game, Node* on, Ref<Skeleton> friends, int z) {
    on->add(friends, game->middle(), z);
    friends->play("1", true);
    friends->visible = false;
    auto hooray = [game] {
        game->playPack("snd_success.mp3");
        game->playPack("snd_good.mp3");
    };
    friends->run(sequence(wait(0.5f), show(), hooray, wait(3), removeSelf()));
}
