#pragma once
#include "play/PlayLayer.h"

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
