/*
 * Shows three numbered boxes for recording, each with a button that plays what was recorded, and a
 * bin that switches the boxes from recording to deleting. Whether a voice exists is read from its
 * file each time, so showVoices() builds the whole menu again after a recording, a deletion or a
 * switch of the bin. Recording goes through the host and standStillUntil(), and until the answer
 * is there the menu is off and the panel can't be closed.
 */
#include "Engine.h"
#include "Host.h"
#include "Sounds.h"
#include "common/MyMenuItem.h"
#include "common/Popup.h"
#include "common/Slots.h"
#include "room/LayerMyStatus.h"

// Three things that the character says on the hub, in the child's own voice.

namespace {
constexpr Size board{520, 320};
// The middle box is at 260, its neighbours 160 away, at 100 and 420.
Point boxPlace(int voice) { return {board.width / 2 + 160 * float(voice - 1), 170}; }
}

void LayerMyStatus::menuVoiceCallback() {
    if (Util::isTutorial) return;
    voiceMenu = addBoard(openPopup(LayerMyRoom::VoicePanel, &LayerMyStatus::menuVoiceBackCallback), board, "input_voice");
    isDeletingVoices = false;
    showVoices();
}

void LayerMyStatus::showVoices() {
    voiceMenu->removeChildren();
    // Recording has switched the menu off; this is where it comes on again.
    voiceMenu->enabled = true;
    auto bin = [](bool isOpen) { return Sprite::frame(isOpen ? "s_trashcan_empty.png" : "s_trashcan.png"); };
    MenuItem* asked = nullptr;             // the first, as long as nothing is recorded
    // The pressed picture is that of the other state, so the finger already sees what the tap will
    // bring.
    voiceMenu->add(MenuItem::create(bin(isDeletingVoices), bin(!isDeletingVoices), [this](MenuItem*) { menuDeleteVoiceCallback(); }), {480, 280});
    for (int voice = 0; voice < slots::voices; voice++) {
        auto box = voiceMenu->add(MyMenuItem::create("voice_box.png", [=, this](MenuItem*) { menuSelectVoiceCallback(voice); }), boxPlace(voice));
        auto play = MyMenuItem::create("icon_sound.png", [=, this](MenuItem*) { menuPlayVoiceCallback(voice); });
        voiceMenu->add(play, {box->position.x, 60});
        box->add(Label::create(std::to_string(voice + 1), 70), box->middle() + Point(22, 2));
        bool isRecorded = play->enabled = files::exists(slots::voicePath(who().slot, voice));
        // Box 0 is put forward while its own voice is missing, and any recorded voice after it
        // takes that back: with only voice 2 recorded, asked is box 0, box 0 and at last nullptr.
        asked = isRecorded ? nullptr : voice == 0 ? box : asked;
        box->opacity = play->opacity = isRecorded ? 255 : pale;
        if (isRecorded && isDeletingVoices) box->add(Sprite::frame("delete.png"), {box->size.width - 22, box->size.height - 22});
    }
    if (asked && !isDeletingVoices) breathe(asked, 1.06f);
}

void LayerMyStatus::menuVoiceBackCallback() {
    if (!isWaiting) menuBackCallback();
}

void LayerMyStatus::menuDeleteVoiceCallback() {
    playThemeEffect(isDeletingVoices ? "ui_base_2.mp3" : "ui_base_1.mp3");
    isDeletingVoices = !isDeletingVoices;
    showVoices();
}

void LayerMyStatus::menuSelectVoiceCallback(int voice) {
    int slot = who().slot;
    if (!isDeletingVoices) {
        voiceMenu->enabled = false;
        // Lies over the chosen box until showVoices() clears the menu.
        voiceMenu->add(Sprite::frame("voice_listens.png"), boxPlace(voice));
        effects::stop(playingVoice);       // or the microphone would hear it
        playThemeEffect("ui_base_1.mp3");
        // The answer's flag isn't needed: whether it went well or not, the boxes go by the files.
        host->makeVoice(slot, voice, standStillUntil([this](bool) { showVoices(); }));
    } else if (auto file = slots::voicePath(slot, voice); files::exists(file)) {
        playThemeEffect("ui_base_2.mp3");
        host->removeVoice(slot, voice);
        // Before showVoices(), which would otherwise still find the file. The bin stays open, so
        // that another voice can go next.
        files::remove(file);
        showVoices();
    }
}

void LayerMyStatus::menuPlayVoiceCallback(int voice) {
    // One voice at a time; the number kept here also lets a recording silence it.
    effects::stop(playingVoice);
    playingVoice = playEffect(slots::voicePath(who().slot, voice));
}
