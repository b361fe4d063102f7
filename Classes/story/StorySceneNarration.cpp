#include "Host.h"
#include "common/Caption.h"
#include "story/Story.h"
#include "story/StoryScene.h"

// A page is read item by item: recordings from the pack, and between them the host says the hero's name.

void StoryScene::makeNarration() {
    auto hero = story::playerOf(0);
    auto name = page.originName && hero ? hero->name : Util::storyHeroName;
    std::string all;
    for (auto& [type, index, text] : page.lines) {
        bool isSpoken = type == PageData::Spoken;
        narrList.push_back({pageNo, type, index, isSpoken ? page.ttsInfo.delay : 0, isSpoken ? page.ttsInfo.with(name) : text});
        all += narrList.back().narrText;
    }
    textLabel = addCaption(this, all, captionZ);
}

void StoryScene::startNarration(int sw) {
    if (leaving || sw < 0 || sw >= int(narrList.size())) return;
    auto& item = narrList[narrPosition = sw];
    log(">>>> Start Narration ( Current Index : {} ) , SW : {}, SceneID : {}, Narration Type : {}, NarrationIndex : {}, TEXT : {}",
        narrPosition, sw, item.sceneId, item.narrType, item.narrationIndex, item.narrType == PageData::Spoken ? "***" : item.narrText);   // a child's name
    switch (item.narrType) {
    case PageData::Spoken:
        return host->speakTTS(item.narrText, page.ttsInfo.ttsType, item.sceneId, sw, item.narrDelay, whileHere([this] { narrateOn(); }));
    case PageData::Recorded: {
        auto file = fmt::format("{}narr{}_{}.mp3", page.storyDir, item.sceneId, item.narrationIndex);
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
