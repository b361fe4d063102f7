#pragma once
#include "Mirel/song/SongStageGame.h"
#include "Walk.h"
#include "driver/Sight.h"

// What the walks of all songs share. The concert and the last ending come with the manner; a walk plays the two games:
//
//     const Walk walk{"hero", {Theme::Mirel, 7, 0}, [](Child& child) {
//         playTheTown(child, child.first<HeroTown>());
//         toSecondGame(child);
//         playTheBattle(child, child.first<HeroBattle>());
//     }, songManner};

inline bool isCalm(Child& child) { return child.fastest < 1000; }

inline void liftCurtain(Child& child) { child.tap("title.png").wait(5.1f); }

// One that has risen far enough, has no bomb or other bubble near it, and isn't behind a bomb's smoke.
inline void popABubble(Child& child) {
    auto bubbles = child.things("intro_[f-j]_1.png");
    for (auto& bubble : bubbles) {
        auto isNear = [&](auto& other) { return other != bubble && other->position.distance(bubble->position) < 90; };
        if (bubble->name != "boom" && bubble->position.y > 60 && bubble->position.y < 480 && std::ranges::none_of(bubbles, isNear)
            && !sight::Paint(bubble, true).empty())
            return void(child.tap(bubble));
    }
    child.wait(0.1f);
}

// The first time, up to a fever; later the child only listens, and so does a calm one, whom bubbles outrun.
inline void hearConcert(Child& child) {
    Ref<GameSongIntro> intro = child.first<GameSongIntro>();
    child.wait(1).look("title");
    liftCurtain(child);
    if (child.round == 0 && child.language == Language::English && !isCalm(child)) {
        child.wait(2.6f).look("the concert");
        while (!intro->isFever && !child.sees("intro_p.png")) popABubble(child);
        child.wait(1.4f).look("fever");
        child.until([&] { return child.sees("intro_m.png"); }).wait(1.5f).look("the score");
    }
    child.until([&] { return !intro->isRunning(); }, 70).wait(1);
}

inline void seeEnding(Child& child, const char* look) {
    child.until([&] { return child.first<SongGameScene>()->ending; }).wait(3.1f).look(look);
}

// Waits for the first ending, and taps it away.
inline void toSecondGame(Child& child) {
    seeEnding(child, "first ending");
    child.tap(512, 400).wait(2.1f);
}

// For a test of its rules.
inline void skipToSecondGame(Child& child) {
    auto song = child.first<SongStageGame>();
    for (int stage = 0; stage < 2; stage++) {
        song->skipCallReturn();
        child.wait(2.1f);
    }
}

inline const Manner songManner{
    .begin = hearConcert,
    .end = [](Child& child) { seeEnding(child, "ending"); },
    .again = [](Child& child) { child.tap(512, 400).until([&] { return child.first<GameSongIntro>() && !engine().isChanging(); }, 10); },
};

inline const Manner songThatEndsAlone = [] {
    auto manner = songManner;
    manner.endsAlone = true;
    return manner;
}();
