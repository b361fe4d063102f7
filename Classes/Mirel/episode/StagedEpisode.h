#pragma once
#include "Mirel/episode/Episode.h"
#include "layer/FindLayer.h"
#include "task/Grid.h"

// An episode that is a row of stages, each in a layer of its own. Its `gameBegin` is the table:
//
//     playStages(Change::Slide, {
//         jigsaw("puzzle_bg.jpg", "puzzle_a.jpg", Voice::Pack),
//         {.build = [this](Layer* on) { layTable(on); }, .start = [this] { isFeeding = true; }, .voice = Voice::Pack},
//         hidden({"hidden_bg.jpg", {255, 98, 134}, "hidden_a_{}.png", areas}, Voice::Layer),
//     });
//
// Format layers hand over by themselves. A stage of the game's own calls `nextStage`, or as the last one `endGame`.
class StagedEpisode : public Episode {
public:
    int stageNumber = 0;                       // rises as soon as the next stage is built
    bool isStageOn = false;                    // it has arrived, and takes touches

protected:
    enum class Change { Slide, Fade };
    enum class Voice {
        None,
        Pack,                                  // "narr_1.mp3" for the first stage, and so on
        PackAndKind,                           // and then the call of its kind, which has no words
        Layer,                                 // what the format layer says by itself
    };
    struct Row {
        std::function<Ref<GameFormatLayer>()> format = {};
        std::function<void(Layer*)> build = {};       // a stage of the game's own, or what stands in front of the format layer
        std::function<void()> start = {};             // when it is switched on
        Voice voice = Voice::None;
        const char* kind = "";
        std::function<void(Node*)> found = {};        // hears of all that the child finds or places
        float delay = 0;

        Row telling(std::function<void(Node*)> hears) && { return found = std::move(hears), std::move(*this); }
        Row startingAfter(float seconds) && { return delay = seconds, std::move(*this); }
    };

    // Names of pictures are the pack's files; "{}" in a frame's name stands for a sticker's key, or a number from 1.
    struct Stickers {
        const char* background;
        Color bar;
        const char *piece, *picture, *outline;        // in the bar, in the hand and in its place, and where it belongs
        std::string_view keys;                        // a letter or digit for each: "cbda"
        std::vector<Point> inBar, targets;
        std::function<void(Node*)> onBackground = {}; // adds those who look on
    };
    struct Sketch {
        const char* background;
        std::string picture, cover;
        Point at;
        std::vector<Point> points;
        int spared;                                   // so many of them needn't be wiped
        bool areFiles = false;                        // picture and cover: else frames
        bool isRiddle = false;                        // nothing of the picture shines through before it is wiped
    };
    struct Hidden {
        const char* picture;
        Color bar;
        const char* icon;
        std::vector<HitCircle> areas;
    };
    Row stickers(Stickers, Voice);
    Row sketch(Sketch, Voice);
    Row jigsaw(const char* background, const char* picture, Voice);
    Row hidden(Hidden, Voice);
    Row wrong(const char* left, const char* right, std::vector<HitCircle> differences, Voice);

    void playStages(Change, std::vector<Row>);
    virtual void endFormat();                  // a format layer is done
    void endGame();
    void nextStage(float delay = 0);           // builds it now; the slide, or the wait for the fade, begins after the delay
    Layer* stageLayer() const { return stageLayers[stageNumber]; }
    std::vector<Ref<Layer>> stageLayers;
    Ref<BlingBling> endSparkle;                // of a stage of the game's own: it is stopped when that slides away
    float fadeSeconds = 2;

private:
    void makeBg();
    void slide(Layer* from, GameFormatLayer* finished);
    void fade(Layer* from);
    void switchOn();
    std::vector<Row> stages;
    Ref<GameFormatLayer> format;               // of the newest stage, if it is one
    Change change = Change::Slide;
};
