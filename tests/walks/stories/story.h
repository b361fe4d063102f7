#pragma once
#include "Walk.h"
#include "device/Store.h"
#include "story/Story.h"
#include "story/StoryMainScene.h"
#include "story/StoryScene.h"

// A host that takes a narrator's time for a sentence, and writes it down.
struct Storyteller : ScriptedHost {
    std::vector<std::string> said;
    Ref<Running> speaking;

    void speakTTS(const std::string& text, const std::string&, int, int, int, Answer<> spoken) override {
        said.push_back(text);
        speaking = engine().scene()->after(0.4f + 0.07f * float(text.size()), spoken);
    }
    bool stopMusic() override { return speaking = nullptr, true; }
    bool isSpeaking() const { return speaking && !speaking->done(); }
};
inline Storyteller storyteller;

// A new home in which the list has just opened a story. Its pack is the caller's to bring.
inline void chooseStory(Theme theme, int category, int index, Language language = Language::English) {
    settleIn(theme, language);
    host = &(storyteller = {});
    store::set("isStoryTutorial", true);
    Util::storyCategory = category;
    Util::storyIndex = index;
    Util::storyCount = index + 1;
    story::pack(category, index).setState(ContentPack::present);
}

inline StoryScene* untilPage(Driver& child, int number, float seconds = 5) {
    child.until([&] { return !engine().isChanging() && child.first<StoryScene>() && child.first<StoryScene>()->pageNo == number; }, seconds);
    return child.first<StoryScene>();
}
inline void untilTitle(Driver& child, float seconds = 5) {
    child.until([&] { return !engine().isChanging() && child.first<StoryMainScene>(); }, seconds);
}

constexpr Point startButton{512, 140};
inline Driver& swipeOn(Driver& child) {              // a flick, as quick with a calm child
    child.wait(0.2f).down({900, 30});
    for (float x : {850, 800, 750, 700}) child.move({x, 30});
    return child.up({700, 30});
}
