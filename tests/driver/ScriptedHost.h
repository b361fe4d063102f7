#pragma once
#include "Host.h"
#include "sound/Sound.h"
#include <fmt/core.h>
#include <vector>

// A mock host: it gives the answers that the test has set, and records the calls. The engine plays its narrations, so that
// they follow the stepped time.
struct ScriptedHost : Host {
    std::string language = "en";
    bool hasWifi = true;
    std::vector<std::string> pages, films, savedPictures;
    Answer<> endFilm;                      // called by the test
    int narration = effects::none;

    std::string getNewDeviceId() override { return "a-device"; }
    std::string getDeviceVer() override { return "1.0.0"; }
    std::string getLanguage() override { return language; }
    std::string getLocal() override { return language == "ko" ? "KR" : "US"; }
    bool isWifiConnected() override { return hasWifi; }

    bool showBoard(int board) override { return note(pages, fmt::format("board {}", board)); }
    bool moveGoogleStore() override { return note(pages, "store"); }
    bool sendMail() override { return note(pages, "mail"); }
    bool savePhotoZoneImage(const std::string& file) override { return note(savedPictures, file); }

    void makeVideoView(const std::string& path, Answer<> ended) override {
        note(films, path);
        endFilm = ended;
    }

    bool playMusic(const std::string& path) override {
        stopMusic();
        narration = effects::play(path);
        return true;
    }
    bool pauseMusic() override { return effects::pause(narration), true; }
    bool resumeMusic() override { return effects::resume(narration), true; }
    bool stopMusic() override { return effects::stop(narration), true; }

private:
    static bool note(std::vector<std::string>& list, const std::string& what) { return list.push_back(what), true; }
};

// moveIn() resets it.
extern ScriptedHost scriptedHost;
