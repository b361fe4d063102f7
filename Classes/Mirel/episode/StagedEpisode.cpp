/*
 * Plays a table of rows one after another, each in a layer made up front. `makeBg` builds a row
 * ahead of time and `switchOn` makes it live: the first at once or after its delay, a later one
 * when it has slid in or the layer above it has faded. A format layer that is done calls
 * `endFormat`, which goes on to `nextStage` or ends the game. `stageNumber` picks both row and
 * layer, so it rises before the next `makeBg`.
 */
#include "Mirel/episode/StagedEpisode.h"
#include "layer/Jigsaw_PuzzleLayer.h"
#include "layer/SketchLayer.h"
#include "layer/StickerLayer.h"

namespace {
// The pattern is known only at run time, so fmt can't check it while compiling. "a_{}.png" becomes
// "a_c.png" for the char 'c' and "a_1.png" for the number 1.
Ref<Sprite> frameOf(const char* pattern, auto key) { return Sprite::frame(fmt::format(fmt::runtime(pattern), key)); }
}

void StagedEpisode::playStages(Change how, std::vector<Row> all) {
    change = how;
    stages = std::move(all);
    stageNumber = 0;
    endSparkle = nullptr;
    stageLayers.clear();
    // Fading layers all lie at 0, three of them with 3, 2, 1, so that the first covers the others.
    // Sliding ones wait at W, to the right.
    for (int i = 0, count = int(stages.size()); i < count; i++)
        stageLayers.push_back(change == Change::Fade ? addRound(0, count - i) : addRound(i == 0 ? 0 : W));
    makeBg();
    if (float delay = stages[0].delay; delay > 0) after(delay, [this] { switchOn(); });
    else switchOn();
}

void StagedEpisode::makeBg() {
    auto& next = stages[stageNumber];
    isStageOn = false;
    format = next.format ? next.format() : nullptr;
    if (format) {
        format->over = [this] { endFormat(); };
        format->actionFormat = next.found;
        stageLayer()->add(format);
    }
    if (next.build) next.build(stageLayer());
}

void StagedEpisode::switchOn() {
    auto& now = stages[stageNumber];
    isStageOn = true;
    if (format) format->open();
    if (format && now.voice == Voice::Layer) format->explain();
    if (now.voice == Voice::Pack || now.voice == Voice::PackAndKind)
        playEffects({pack("narr_{}.mp3", stageNumber + 1), fmt::format("sound/narr/{}.mp3", now.kind)}, now.voice == Voice::Pack ? 1 : 2);
    if (now.start) now.start();
}

void StagedEpisode::endGame() {
    Episode::endGame();
    stageLayers.clear();
    format = nullptr;
}

void StagedEpisode::endFormat() {
    // A fade has a wait of its own, so only a slide asks for a second here.
    if (stageNumber + 1 < int(stages.size())) nextStage(change == Change::Slide ? 1 : 0);
    else stageLayer()->after(1, [this] { endGame(); });
}

void StagedEpisode::nextStage(float delay) {
    auto from = stageLayer();
    // `finished` is taken now, because `makeBg` puts the next row's layer, or null, into `format`.
    // `leave` reads `stageNumber` when it runs, after the rise, so another `nextStage` must not
    // come before that.
    auto leave = [this, from, finished = format.get()] {
        stageLayers[stageNumber - 1] = nullptr;        // gone with all its pictures as soon as it is out of sight
        change == Change::Slide ? slide(from, finished) : fade(from);
    };
    stageNumber++;
    makeBg();
    if (delay > 0) from->after(delay, leave);
    else leave();
}

void StagedEpisode::slide(Layer* from, GameFormatLayer* finished) {
    if (finished) finished->pauseBling();
    if (endSparkle) std::exchange(endSparkle, nullptr)->pauseBlingAction();
    from->run(sequence(slideLeft(), removeSelf()));
    stageLayer()->run(sequence(slideLeft(), [this] { switchOn(); }));
}

void StagedEpisode::fade(Layer* from) {
    // `removeSelf` stands last, since the sequence runs on the very layer it removes.
    from->run(sequence(wait(2), [this, from] { fadeAll(from, true, fadeSeconds); }, wait(fadeSeconds), [this] { switchOn(); }, removeSelf()));
}

// The kinds of stages

StagedEpisode::Row StagedEpisode::stickers(Stickers it, Voice voice) {
    // The row keeps a copy of `it`, as it is built long after this returns. `inBar` and `targets`
    // need an entry for each key: `at` throws if one is missing.
    return {.format = [=, this] {
        StickerLayer::Task task{.background = packSprite(it.background), .barColour = it.bar, .stickers = {}};
        if (it.onBackground) it.onBackground(task.background);
        for (size_t i = 0; i < it.keys.size(); i++) {
            char key = it.keys[i];
            task.stickers.push_back({frameOf(it.piece, key), frameOf(it.picture, key), frameOf(it.outline, key), it.inBar.at(i), it.targets.at(i)});
        }
        return StickerLayer::create(std::move(task));
    }, .voice = voice, .kind = "sticker"};
}

StagedEpisode::Row StagedEpisode::sketch(Sketch it, Voice voice) {
    return {.format = [=, this] {
        auto sprite = [&](const std::string& name) { return it.areFiles ? packSprite(name) : Sprite::frame(name); };
        // With 10 points and 2 spared, 8 are needed.
        return SketchLayer::create({.background = packSprite(it.background), .picture = sprite(it.picture), .cover = sprite(it.cover),
                                    .position = it.at, .points = it.points, .needed = int(it.points.size()) - it.spared,
                                    .isRiddle = it.isRiddle});
    }, .voice = voice, .kind = "sketch"};
}

StagedEpisode::Row StagedEpisode::jigsaw(const char* background, const char* picture, Voice voice) {
    return {.format = [=, this] { return Jigsaw_PuzzleLayer::create(packSprite(background), packSprite(picture)); },
            .voice = voice, .kind = "jigsaw"};
}

StagedEpisode::Row StagedEpisode::hidden(Hidden it, Voice voice) {
    return {.format = [=, this] {
        std::vector<Ref<Sprite>> icons;
        for (size_t i = 1; i <= it.areas.size(); i++) icons.push_back(frameOf(it.icon, i));
        return FindHiidenLayer::create(packSprite(it.picture), it.bar, icons, it.areas);
    }, .voice = voice, .kind = "hidden"};
}

StagedEpisode::Row StagedEpisode::wrong(const char* left, const char* right, std::vector<HitCircle> differences, Voice voice) {
    return {.format = [=, this] { return FindWrongLayer::create(packSprite(left), packSprite(right), differences); },
            .voice = voice, .kind = "wrong"};
}
