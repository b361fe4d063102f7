#pragma once
#include "Walk.h"

// Plays a game, a story or a screen by a script of places in its picture. Whoever writes one can't fall back on what the code wants:
// it has to look. So play what you have drawn once like this, or let somebody who doesn't know it.
//
//     HAND=strokes.txt tools/game tractor      LANGUAGE=ko: in Korean. CHANCE=7: another deal
//
// A game begins at its title, a story and a screen at its walk's first look. Places are x and y from the picture's top left.
//
//     wait 3.5                                 seconds; a title answers after 3
//     look title                               leaves title.png beside the contact sheet
//     tap 512 300
//     hold 512 300 2                           for two seconds
//     drag 300 500 600 200 0.6                 from, to, seconds
//     path 2 100 100 300 120 500 90            seconds, and one stroke's way
//     down 1 300 300                           another finger: its number, a place; and so move 1 ..., up 1 ...
//     back                                     the back key
//
// Each line is printed with what begins to sound meanwhile, so one hears what was praised, and what was refused.
void playByHand(const std::string& script, const std::string& folder, std::optional<GameId>, const Walk::Play&);
