// The app's host is a Java activity: each call goes to its method of that name, and its native methods bring the answers.
#include "Host.h"
#include "Util.h"
#include "base/Log.h"
#include "bridge/Java.h"
#include "bridge/Messages.h"
#include <deque>
#include <map>

using java::ask, java::tell;

namespace {
// A queue of callbacks for one kind of answer. The activity answers each call once, and in the order of the calls, so a
// late answer never reaches the wrong screen.
template <class... What> class Waiting {
public:
    // When the activity was not reached, `otherwise` is the answer.
    void join(Host::Answer<What...> done, bool isReached, What... otherwise) {
        if (isReached) line.push_back(std::move(done));
        else engine().post([=] { done(otherwise...); });
    }

    // From any thread.
    void answer(What... what) {
        engine().post([=, this] {
            if (line.empty()) return;
            auto done = std::move(line.front());
            line.pop_front();
            done(what...);
        });
    }

private:
    std::deque<Host::Answer<What...>> line;
};

// Never deleted: the activity's threads may still answer while the process ends.
struct JavaHost : Host {
    Waiting<> permission, film;
    Waiting<int> backup;
    Waiting<std::string> token;
    Waiting<bool> face, voice;
    Waiting<int, int> nameSound;
    std::map<std::pair<int, int>, Answer<>> sentences;   // by page and position

    std::string getOldDeviceId() override { return ask<std::string>("getOldDeviceIdJni"); }
    std::string getNewDeviceId() override { return ask<std::string>("getNewDeviceIdJni"); }
    std::string getDeviceVer() override { return ask<std::string>("getDeviceVerJni"); }
    std::string getPhoneNumber() override { return ask<std::string>("getPhoneNumberJni"); }
    std::string getMailInfo() override { return ask<std::string>("getMailInfoJni"); }
    std::string getLocal() override { return ask<std::string>("getLocalJni"); }
    std::string getLanguage() override { return ask<std::string>("getLanguageJni"); }
    bool isWifiConnected() override { return ask<bool>("isWifiConnectedJNI"); }
    bool isSpecialCode(const std::string& name) override { return ask<bool>("isSpecialCode", name); }

    void showPermission(Answer<> settled) override { permission.join(settled, messages::send("showPermission")); }
    void getBackupData(int slots, Answer<int> done) override { backup.join(done, tell("getBackupDataJni", slots), 0); }
    void getFirebaseToken(Answer<std::string> done) override { token.join(done, tell("getFirebaseTokenJni"), ""); }

    bool showBoard(int board) override { return tell("showBoardJni", board); }
    bool moveGoogleStore() override { return tell("moveGoogleStoreJni"); }
    bool goMoreApps(const std::string& package) override { return tell("goMoreAppsJni", package); }
    bool sendMail() override { return tell("sendMailJni"); }
    bool showLink(const std::string& address) override { return messages::send("showLink", {{"link", address}}); }

    bool playMusic(const std::string& path) override { return tell("playMusicJni", path); }
    bool pauseMusic() override { return tell("pauseMusicJni"); }
    bool resumeMusic() override { return tell("resumeMusicJni"); }
    bool stopMusic() override {
        sentences.clear();
        return tell("stopMusicJni");
    }
    void makeVideoView(const std::string& path, Answer<> ended) override {
        tell("setVideoSoundJni", Util::isBackSound);   // the activity plays the film, out of reach of the app's own volume
        film.join(ended, tell("makeVideoView", path));
    }
    void speakTTS(const std::string& text, const std::string& kind, int page, int position, int delay, Answer<> spoken) override {
        if (tell("speakTTSJni", text, kind, page, position, delay)) sentences[{page, position}] = spoken;
        else answer(spoken);
    }

    void makeFaceData(int slot, int number, Answer<bool> done) override { face.join(done, tell("makeFaceDataJni", slot, number), false); }
    bool removeFaceData(int slot, bool isOnlyCharacter) override { return tell("removeFaceDataJni", slot, isOnlyCharacter); }
    void makeNameSound(const std::string& name, bool endsInConsonant, int slot, Answer<int, int> lengths) override {
        nameSound.join(lengths, tell("makeNameSoundJni", name, endsInConsonant, slot), 0, 0);
    }
    bool setCharData(int slot, int endsInConsonant, int one) override { return tell("setCharDataJni", slot, endsInConsonant, one); }
    void makeVoice(int slot, int number, Answer<bool> done) override { voice.join(done, tell("makeVoiceJni", slot, number), false); }
    bool removeVoice(int slot, int number) override { return tell("removeVoiceJni", slot, number); }
    bool savePhotoZoneImage(const std::string& file) override { return ask<bool>("savePhotoZoneImage", file); }
}& activity = *new JavaHost;
}

// The library is loaded: from here on the app has its host.
extern "C" JNIEXPORT jint JNICALL JNI_OnLoad(JavaVM* machine, void*) {
    if (!java::connect(machine)) return JNI_ERR;
    host = &activity;
    return JNI_VERSION_1_6;
}

NATIVE(void, nativeCppEndVideo)(JNIEnv*, jclass) { activity.film.answer(); }
NATIVE(void, nativeCppSoundDuration)(JNIEnv*, jclass, jint first, jint second) { activity.nameSound.answer(first, second); }
NATIVE(void, nativeCppMakeFaceResult)(JNIEnv*, jclass, jboolean isMade) { activity.face.answer(isMade); }
NATIVE(void, nativeCppRecordVoiceResult)(JNIEnv*, jclass, jboolean isRecorded) { activity.voice.answer(isRecorded); }
NATIVE(void, nativeCppResultBackup)(JNIEnv*, jclass, jint result) { activity.backup.answer(result); }
NATIVE(void, nativeCppGetTokenInfo)(JNIEnv* env, jclass, jstring token) { activity.token.answer(java::text(env, token)); }

NATIVE(void, nativeCppGoogleTTSDone)(JNIEnv*, jclass, jint page, jint position) {
    engine().post([=] {   // a sentence that was stopped meanwhile answers nobody
        if (auto spoken = activity.sentences.extract({page, position})) spoken.mapped()();
    });
}

NATIVE(void, nativeMessage)(JNIEnv* env, jclass, jstring jName, jstring parameters) {
    auto name = java::text(env, jName);
    for (auto& [key, value] : messages::read(java::text(env, parameters))) log("The host says to {}: {} is {}", name, key, value);
    if (name == "showPermission") activity.permission.answer();
}
