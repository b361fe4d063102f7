#pragma once
#include "play/PlayLayer.h"

// One part of a game: it is built while nobody sees it, opens for the finger when it has come into view, and tells when it is over.
//
//     class Bubbles : public Stage {
//         void build() override {
//             add(backdrop("sky.jpg"));
//             for (int x : {212, 512, 812}) bubbles.push_back(add(Sprite::frame("bubble.png"), {x, 300}));
//         }
//         bool began(const Touch& touch) override {
//             ...
//             if (bubbles.empty()) finish();
//             return false;
//         }
//     };
//
// A StagedGame plays a row of them. Another game shows one by itself:
//
//     auto bubbles = stage->add(built<Bubbles>(gamePath));
//     bubbles->over = [this] { initEndingScene(); };
//     bubbles->open();
class Stage : public PlayLayer {
public:
    // For the game
    int number = 0;                                   // from 1, as in the names of its files
    std::function<void()> over;                       // told once
    std::function<void(Ref<Frame>, int number)> cardFormat;   // a card is won on the way
    virtual void build() {}                           // `gamePath` and `number` are known
    virtual void open() { touchOn = !isOver; }        // the child's turn
    virtual void close() { touchOn = false; }         // the next one comes
    void narrate(int part);                           // "narr_<number>_<part>.mp3"
    bool touchOn = false;                             // it is the child's turn. A stage that is busy for a moment clears it itself

protected:
    explicit Stage(bool swallows = true);
    virtual bool hears(const Touch& touch) const { return touch.id == 0; }   // the first finger
    virtual bool began(const Touch&) { return false; }   // one that it hears, only while touchOn, and not while the game waits
    virtual void moved(const Touch&) {}
    virtual void ended(const Touch&) {}
    bool hearsOut = false;                            // `moved` and `ended` come though the turn is over meanwhile
    void finish(float seconds = 1);                   // deaf at once; the game hears of it so much later
    bool isOver = false;
};

template <class One, class... Arguments> Ref<One> built(const std::string& folder, Arguments&&... arguments) {
    auto stage = make<One>(std::forward<Arguments>(arguments)...);
    stage->gamePath = folder;
    static_cast<Stage&>(*stage).build();
    return stage;
}
