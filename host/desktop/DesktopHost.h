#pragma once
#include "../Host.h"

// The host of the desktop app and of the tests. It speaks names and sentences with espeak-ng, and plays what it says as the
// engine plays its sounds. What a desktop hasn't got, a camera or a store page, is answered as by any host that can't.
class DesktopHost : public Host {
public:
    std::string pictures;  // the folder for the family's photos, with its "/"; by default beside the app's files
    std::string boards;    // the address of the notices and the help, with its "/"
    std::function<void(const std::string& address)> browse;  // shows a page in the browser; tests leave it out

    std::string getNewDeviceId() override;
    std::string getDeviceVer() override { return "1.0.0"; }
    std::string getLocal() override;
    std::string getLanguage() override;
    bool isWifiConnected() override { return true; }
    bool isSpecialCode(const std::string& name) override;

    bool showBoard(int board) override;
    bool showLink(const std::string& address) override;

    void playMusic(const std::string& path) override;
    void pauseMusic() override;
    void resumeMusic() override;
    void stopMusic() override;
    void speakTTS(const std::string& text, const std::string& voice, int page, int position, int delay,
                  Answer<> spoken) override;

    void removeFaceData(int slot, bool isOnlyCharacter) override;
    void makeNameSound(const std::string& name, bool endsInConsonant, int slot, Answer<int, int> lengths) override;
    bool savePhotoZoneImage(const std::string& file) override;

private:
    int narration = -1;  // the id of what is being told
};
