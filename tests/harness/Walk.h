#pragma once
#include "Missing.h"
#include "driver/Driver.h"
#include "play/GameScene.h"
#include <gtest/gtest.h>
#include <source_location>

// A walk is a game's test and its album. It plays from the first touch to the last, and takes a screenshot (a look) where it matters:
//
//     const Walk walk{"bubbles", {Theme::Bexa, 2, 5}, [](Child& child) {
//         child.wait(2).look("three bubbles");
//         while (child.sees("bubble.png")) child.tap("bubble.png").wait(3);
//     }};
//
// Write it as a child would play who believes its eyes and ears: name what is touched, and where it is put, by its picture
// (tap("bubble.png"), drag("seed.png", "hole.png"), rub("mud.png"), finish()). The finger chooses one of its visible pixels.
// Use coordinates only for what has no picture of its own, and read them off the screen, never from the game's code or recipe.
// Where the finger fails, look at the contact sheet first: mostly the game answers beside what is drawn. Then mend the game.
// TEMPER=calm, still or fumbling plays a walk as another child does (Temper.h).
//
// All else is done for it: the title, the ending, a second play, one in Korean, the contact sheet, and a monkey test: the patient
// child takes over at some of the looks (the walk is played anew up to each). It fails after an hour, on what is missing (Missing.h),
// on a game's skeleton that never comes on the screen or a sound in its pack that is never heard (allowMissing("heard: its name")
// where that is meant), and on a cover that hides nothing.
//
// A family is a table, `const Walk walks[] = {...}`. A screen's walk has no GameId, and opens it itself: settleIn(), play(), a Server.
// A walk is named as its recipe, or its file is. Rules that it doesn't show are TESTs in the same file.
class Child;

// How a game differs from the usual course. If its base isn't GameScene, it needs all three functions.
struct Manner {
    std::function<void(Child&)> begin, end, again;   // instead of Child's own
    bool ends = true;                                // false: it has no ending, and is played once in each language
    int plays = 2;                                   // in English, one after the other: as many as there are variants
    int patientLooks = 3;                            // where the patient child takes over: spread over the walk, the last one included
    bool isQuick = false;                            // its own rules ask for quick fingers: no calm child wins it
    bool endsAlone = false;                          // its own rules drive it to its end, though nobody touches it
};

class Child : public Driver {
public:
    explicit Child(Language language) : language(language) {}
    explicit Child(const GameId&, Language = Language::English);   // with the game just opened

    GameId id;
    const Language language;
    int round = 0;                                   // 1 in the second play
    std::string pack;                                // the folder of the game or the story that it plays
    bool isInPlay = false;                           // not at a title or a concert, nor at the ending
    bool hasEnded = false;                           // this play has, even if the next began at once
    template <class Game = GameScene> Game* game() const { return first<Game>(); }

    void begin();                                    // through film and title, if there are any, until gameBegin
    void end();                                      // waits for the ending
    void again();
    void follow(std::optional<GameId>, const std::function<void(Child&)>& walk, const Manner&, int plays);   // from opening the game on
    Driver& look(const std::string& name) override { return lastLook = name, *this; }
    std::string lastLook = "the start";

protected:
    void stepped() override;

private:
    const int begun = engine().steps();
};

struct Walk {
    using Play = std::function<void(Child&)>;
    Walk(const char* name, GameId, Play, Manner = {}, std::source_location = std::source_location::current());
    Walk(const char* name, Play, Manner = {}, std::source_location = std::source_location::current());
};
