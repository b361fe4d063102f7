#pragma once

#include "scene/Engine.h"
#include <functional>
#include <string>

/// What the app asks of the device around it: who plays, a voice, a camera, the pages outside.
///
/// Questions are answered at once. Whatever takes time takes an answer with it, which is called exactly once, on the
/// engine's thread. All else tells whether the host took it on; only a page that opens will bring the app back to the
/// foreground afterwards.
///
/// `Host` itself is the host that can do nothing, and says so at once: no screen ever waits for it. In the app each call
/// goes to the Java activity's method of the same name, mostly with `Jni` at its end; in tests, to a script.
class Host {
public:
    virtual ~Host();

    template <class... What>
    using Answer = std::function<void(What...)>;

    // Who plays, and on what
    virtual std::string getOldDeviceId() { return {}; }
    virtual std::string getNewDeviceId() { return {}; }
    virtual std::string getDeviceVer() { return {}; }  ///< the app's version: "1.0.0"
    virtual std::string getPhoneNumber() { return {}; }
    virtual std::string getMailInfo() { return {}; }
    virtual std::string getLocal() { return {}; }  ///< the country: "KR"
    virtual std::string getLanguage() { return {}; }  ///< the device's: "ko"
    virtual bool isWifiConnected() { return false; }
    virtual bool isSpecialCode(const std::string& /*name*/) { return false; }  ///< can't be a child's name

    // The start-up road
    virtual void showPermission(Answer<> settled) { answer(settled); }
    virtual void getBackupData(int /*slots*/, Answer<int /*0: none*/> done) { answer(done, 0); }
    virtual void getFirebaseToken(Answer<std::string> done) { answer(done, std::string()); }

    // Pages outside the app
    virtual bool showBoard(int /*0 notices, 2 help, 3 help in Korean*/) { return false; }
    virtual bool moveGoogleStore() { return false; }
    virtual bool goMoreApps(const std::string& /*package*/) { return false; }
    virtual bool sendMail() { return false; }
    virtual bool showLink(const std::string& /*address*/) { return false; }

    // A game's narration, which pauses with the game; its film; a story's sentences
    virtual bool playMusic(const std::string& /*path*/) { return false; }
    virtual bool pauseMusic() { return false; }
    virtual bool resumeMusic() { return false; }
    virtual bool stopMusic() { return false; }  ///< stops a spoken sentence too, which then has no answer
    virtual void makeVideoView(const std::string& /*path*/, Answer<> ended) { answer(ended); }
    virtual void speakTTS(const std::string& /*text*/, const std::string& /*voice*/, int /*page*/, int /*position*/,
                          int /*delay*/, Answer<> spoken) {
        answer(spoken);
    }

    // A character's faces (0 to 4), name and voices (0 to 2), which the host writes beside the app's own files
    virtual void makeFaceData(int /*slot*/, int /*face*/, Answer<bool> done) { answer(done, false); }
    virtual bool removeFaceData(int /*slot*/, bool /*isOnlyCharacter*/) { return false; }
    virtual void makeNameSound(const std::string& /*name*/, bool /*endsInConsonant*/, int /*slot*/,
                               Answer<int, int> lengths /*ms; both 0: no sound*/) {
        answer(lengths, 0, 0);
    }
    virtual bool setCharData(int /*slot*/, int /*endsInConsonant*/, int /*one*/) { return false; }
    virtual void makeVoice(int /*slot*/, int /*voice*/, Answer<bool> done) { answer(done, false); }
    virtual bool removeVoice(int /*slot*/, int /*voice*/) { return false; }
    virtual bool savePhotoZoneImage(const std::string& /*file*/) { return false; }  ///< into the gallery

protected:
    template <class Done, class... What>
    static void answer(Done done, What... what) {
        engine().post([=] { done(what...); });
    }
};

/// The host that the app runs in: at first one that can do nothing.
extern Host* host;
