#pragma once
#include "common/ToolTipNode.h"
#include "play/GameScene.h"
#include "task/Nearest.h"

// What all of Mirel's episodes stand on. An episode has no title: its film sets the scene, and then `gameBegin` is called,
// in every play anew. What it builds goes on `stage`.
//
// A further episode is three things, and edits no other file:
//   - its class here, with its line InMenu<>{Theme::Mirel, 6, index}. One that runs its own rounds derives from Episode
//     (GameFennic01_01); a row of stages, format layers or its own, is a table for StagedEpisode (GameMirel03_03);
//   - its recipe in content/games/mirel/episode/, written with episode.parts.mjs: film, ending, hints, and each layer's pictures;
//   - its walk in tests/walks/mirel/episode/, written with episode.h.
class Episode : public GameScene {
public:
    bool init() override { return init({.sheets = {"data_item"}}); }

protected:
    Episode() { customs.opening = Customs::Film; }
    bool init(const Needs&);
    Dictionary ownTexts;                       // of the pack, if it has any: `textDict` holds those of the pause box
    void endGame() { initEndingScene(); }

    // A friend's "yaho", "cry", "smile" or "thanks": in the child's language, or as it sounds in both
    void playVoice(std::string_view who, std::string_view cry);
    void playCommonVoice(std::string_view who, std::string_view cry);

    // A round has a layer of its own, and comes from the right: next = addRound(W); next->run(slideLeft())
    Layer* addRound(float x = 0, int z = 0) { return stage->add(Layer::create(), {x, 0}, z); }
    static Action slideLeft() { return moveBy(1, {-W, 0}); }
    // Or rounds lie stacked: after the delay the next one is built below, and two seconds later the won one fades away
    void giveWay(Layer* won, float delay, std::function<void()> buildNext);

    // The bubble at the top left fades in after the delay, and out a second after the round is won
    ToolTipNode* addHint(Node* on, const std::vector<std::string>& parts, const std::vector<Color>& colours, float delay = 0);
    ToolTipNode* addHint(Node* on, const std::string& key, float delay = 0) { return addHint(on, {ownTexts[key]}, {ToolTipNode::ink}, delay); }
    void dismissHint(Node* hint);

    Ref<BlingBling> makeSparkle(Size area, int kind, float scale, float delay) const override {
        return BlingBling2::create(area, kind, scale, delay, true);
    }
    BlingBling* starsAt(Node* on, Point at, int z = 199) { return sparkle(on, at, {100, 100}, BlingBling::Stars, 1, z); }   // one right answer

    // Who gets what a finger brings: the nearest whose place is in reach, or whose picture the finger is on
    template <class All, class Figure> static auto receiver(All& all, Figure figure, Point at, float reach) {
        auto found = nearest(all, [&](auto& one) {
            auto& it = std::invoke(figure, one);
            return std::min(within(reach, it->position, at), within(it->worldBox(), at));
        });
        return found == all.end() ? nullptr : &*found;
    }

    BlingBling* celebrate(Node* round, float delay);          // a round is won: the whole screen twinkles, and a fanfare
    BlingBling* twinkleOver(Node* on, float delay) {
        return sparkleAfter(delay, on, middle(), visibleSize * 0.8f, BlingBling::Twinkles, 1.5f);
    }
    static void flashCross(Node* cross);                      // a wrong answer: in and out in a second
    void markWrong(Node* on, const std::string& frame, Point at, int z, std::function<void()> then = {});   // or a cross for this once
};
