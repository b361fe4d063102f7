/*
 * Draws a box and a play button for each voice and rebuilds them all from the files on disk after
 * a change, so no list of recordings is kept in memory. A tap on a box records or deletes,
 * depending on isDeletingVoices. Recording itself is left to `record`, whose `done` callback must
 * come, because only showVoices enables the menu again.
 */
#include "room/VoiceMenu.h"
#include "Engine.h"
#include "Host.h"
#include "Sounds.h"
#include "common/MyMenuItem.h"
#include "common/Popup.h"
#include "common/Slots.h"
#include "room/LayerMyRoom.h"

namespace {
// Centres lie 160 apart around the board's middle: 100, 260 and 420.
Point boxPlace(int voice) { return {VoiceMenu::board.width / 2 + 160 * float(voice - 1), 170}; }
}

VoiceMenu::VoiceMenu(int slot, Record record) : slot(slot), record(std::move(record)) { showVoices(); }

void VoiceMenu::leave() {
    // Otherwise a recording would sound on after the menu is gone.
    effects::stop(playingVoice);
    Menu::leave();
}

void VoiceMenu::showVoices() {
    removeChildren();
    enabled = true;
    auto bin = [](bool isOpen) { return Sprite::frame(isOpen ? "s_trashcan_empty.png" : "s_trashcan.png"); };
    MenuItem* asked = nullptr;             // the first, as long as nothing is recorded
    add(MenuItem::create(bin(isDeletingVoices), bin(!isDeletingVoices), [this](MenuItem*) { menuDeleteVoiceCallback(); }), {480, 280});
    for (int voice = 0; voice < slots::voices; voice++) {
        auto box = add(MyMenuItem::create("voice_box.png", [=, this](MenuItem*) { menuSelectVoiceCallback(voice); }), boxPlace(voice));
        auto play = MyMenuItem::create("icon_sound.png", [=, this](MenuItem*) { menuPlayVoiceCallback(voice); });
        add(play, {box->position.x, 60});
        box->add(Label::create(std::to_string(voice + 1), 70), box->middle() + Point(22, 2));
        // A missing file disables the button, so menuPlayVoiceCallback need not look for it.
        bool isRecorded = play->enabled = files::exists(slots::voicePath(slot, voice));
        // Any recorded voice clears `asked`, and only voice 0 sets it. With just voice 1 recorded
        // it goes from the box to null and stays null.
        asked = isRecorded ? nullptr : voice == 0 ? box : asked;
        box->opacity = play->opacity = isRecorded ? 255 : LayerMyRoom::pale;
        if (isRecorded && isDeletingVoices) box->add(Sprite::frame("delete.png"), {box->size.width - 22, box->size.height - 22});
    }
    if (asked && !isDeletingVoices) breathe(asked, 1.06f);
}

void VoiceMenu::menuDeleteVoiceCallback() {
    playThemeEffect(isDeletingVoices ? "ui_base_2.mp3" : "ui_base_1.mp3");
    isDeletingVoices = !isDeletingVoices;
    showVoices();
}

void VoiceMenu::menuSelectVoiceCallback(int voice) {
    if (!isDeletingVoices) {
        enabled = false;
        add(Sprite::frame("voice_listens.png"), boxPlace(voice));
        effects::stop(playingVoice);       // or the microphone would hear it
        playThemeEffect("ui_base_1.mp3");
        record(voice, [this] { showVoices(); });
    } else if (auto file = slots::voicePath(slot, voice); files::exists(file)) {
        playThemeEffect("ui_base_2.mp3");
        host->removeVoice(slot, voice);
        files::remove(file);
        showVoices();
    }
}

void VoiceMenu::menuPlayVoiceCallback(int voice) {
    // Two recordings never overlap, since the handle remembers one only.
    effects::stop(playingVoice);
    playingVoice = playEffect(slots::voicePath(slot, voice));
}
