#pragma once
#include "sound/Sound.h"
#include "widget/Menu.h"

// Three things that the character says on the hub, in the child's own voice.
class VoiceMenu : public Menu {
public:
    using Record = std::function<void(int voice, std::function<void()> done)>;
    VoiceMenu(int slot, Record);
    void leave() override;
    static constexpr Size board{520, 320};

private:
    void showVoices();
    void menuDeleteVoiceCallback();
    void menuSelectVoiceCallback(int voice);
    void menuPlayVoiceCallback(int voice);
    const int slot;
    const Record record;
    bool isDeletingVoices = false;
    int playingVoice = effects::none;
};
