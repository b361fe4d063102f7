#include "Sounds.h"
#include "RSC.h"
#include "Util.h"
#include "base/Log.h"
#include "base/Missing.h"
#include "device/Files.h"

int playEffect(const std::string& path, bool loop) {
    if (!Util::isBackSound) return effects::none;
    if (!files::exists(path)) {
        missing("____ FILE ERROR ::", path);
        return effects::none;
    }
    log("____ PlayEffect :: {}", path);
    return effects::play(path, loop);
}

int playThemeEffect(const std::string& file, bool loop) {
    return playEffect(RSC(RSC::Sound).getThemeCommonPath(file), loop);
}

void playBackground(const std::string& path) {
    log("____ Sounds [playBackground], PlayBackground file Path :: {}", path);
    music::play(path);
}

void setMusicVolume(float volume) {
    if (Util::isBackSound) music::setVolume(volume);
}

void stopAllSound() {
    music::stop();
    effects::stopAll();
    Util::applySound();
}
