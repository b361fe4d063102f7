#include "Host.h"
#include "story/Story.h"
#include "story/StoryScene.h"

// A page is read item by item: recordings from the pack, and between them the host speaks what has the hero's name in it.

namespace {
constexpr float captionWidth = 1010, captionHeight = 80;
constexpr int mostLines = 10;
const TextStyle captionStyle{.size = 33, .outline = 2, .shadow = black, .shadowOffset = {0, -3}};

float widthOf(const std::string& text) { return Label::create(text, captionStyle)->size.width; }
}

StoryScene::Caption StoryScene::checkNarrationText(const std::string& text) {
    if (widthOf(text) <= captionWidth) return {text};
    auto joined = text;
    int breaks = 0;
    std::ranges::replace_if(joined, [&](char letter) { return letter == '\n' && ++breaks < mostLines; }, ' ');
    return {joined, int(widthOf(joined) / captionWidth) + 1};
}

void StoryScene::makeNarration() {
    auto hero = story::playerOf(0);
    auto name = page.originName && hero ? hero->name : Util::storyHeroName;
    std::string all;
    for (auto& [type, index, text] : page.lines) {
        bool isSpoken = type == PageData::Spoken;
        narrList.push_back({pageNo, type, index, isSpoken ? page.ttsInfo.delay : 0, isSpoken ? page.ttsInfo.with(name) : text});
        all += narrList.back().narrText;
    }
    auto caption = checkNarrationText(all);
    auto style = captionStyle;
    if (caption.lines) style.wrap = captionWidth;
    textLabel = add(Label::create(caption.text, style), {size.width / 2, captionHeight}, captionZ);
    textLabel->position.y = std::max(captionHeight, textLabel->size.height / 2);   // a long one grows upwards
}

void StoryScene::startNarration(int sw) {
    if (leaving || sw < 0 || sw >= int(narrList.size())) return;
    auto& item = narrList[narrPosition = sw];
    log(">>>> Start Narration ( Current Index : {} ) , SW : {}, SceneID : {}, Narration Type : {}, NarrationIndex : {}, TEXT : {}",
        narrPosition, sw, item.sceneId, item.narrType, item.narrationIndex, item.narrText);
    switch (item.narrType) {
    case PageData::Spoken:
        return host->speakTTS(item.narrText, page.ttsInfo.ttsType, item.sceneId, sw, item.narrDelay, whileHere([this] { narrateOn(); }));
    case PageData::Recorded: {
        auto file = fmt::format("{}narr{}_{}.mp3", page.folder, item.sceneId, item.narrationIndex);
        log(">>>>> startNarration File NAME : {}", file);
        narrSoundId = effects::play(file);
        log(">>>>>> Startnarration MP3 file done : {}", narrSoundId);
        return effects::onEnd(narrSoundId, this, [this] { narrateOn(); });
    }
    case PageData::Skipped:
        return narrateOn();
    }
}

void StoryScene::narrateOn() { startNarration(std::exchange(narrPosition, 0) + 1); }
