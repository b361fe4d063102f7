// Between the app and HostActivity: each call of the Host goes to the activity's method of that name, and its native methods
// bring the answers back. A method that is missing, or throws, is answered at once as by a host that can't.
#include "../Host.h"

#include <jni.h>
#include <rapidjson/stringbuffer.h>
#include <rapidjson/writer.h>

#include <utility>

namespace {

JavaVM* java;
// A global reference, set in JNI_OnLoad and kept for as long as the library is loaded.
jclass activityClass;

// A type needs its own line here before reach() can take or return it: the null of the general
// case can't be joined to a signature.
template <class T> constexpr const char* sign = nullptr;
template <> constexpr const char* sign<void> = "V";
template <> constexpr const char* sign<bool> = "Z";
template <> constexpr const char* sign<int> = "I";
template <> constexpr const char* sign<std::string> = "Ljava/lang/String;";

// The member of jvalue that is filled must be the one that the type's sign announces, as Java
// reads it by the signature.
jvalue give(JNIEnv*, bool what) { return {.z = what}; }
jvalue give(JNIEnv*, int what) { return {.i = what}; }

// By way of bytes, as JNI's own texts know no smileys.
jvalue give(JNIEnv* env, const std::string& what) {
    // The local references made here are not freed one by one; the frame that reach() opens takes
    // them all.
    const auto bytes = env->NewByteArray(jsize(what.size()));
    env->SetByteArrayRegion(bytes, 0, jsize(what.size()), reinterpret_cast<const jbyte*>(what.data()));
    const auto text = env->FindClass("java/lang/String");
    const auto make = env->GetMethodID(text, "<init>", "([BLjava/lang/String;)V");
    return {.l = env->NewObject(text, make, bytes, env->NewStringUTF("UTF-8"))};
}

// A null text of Java's becomes an empty one. The letters are copied before they are released, as
// the pointer is invalid afterwards.
std::string take(JNIEnv* env, jstring text) {
    if (!text) return {};
    const char* letters = env->GetStringUTFChars(text, nullptr);
    std::string taken = letters;
    env->ReleaseStringUTFChars(text, letters);
    return taken;
}

// The type of the last argument chooses the overload. A new result type needs one of its own: an
// int*, say, would quietly turn into void* and end up in this one, which leaves the result unset.
void call(JNIEnv* env, jobject on, jmethodID method, const jvalue* with, void*) { env->CallVoidMethodA(on, method, with); }
void call(JNIEnv* env, jobject on, jmethodID method, const jvalue* with, bool* result) {
    *result = env->CallBooleanMethodA(on, method, with);
}
void call(JNIEnv* env, jobject on, jmethodID method, const jvalue* with, std::string* result) {
    *result = take(env, jstring(env->CallObjectMethodA(on, method, with)));
}

// Of this thread, which must be one of Java's, as the engine's is.
JNIEnv* environment() {
    // Stays null on a thread that isn't attached to Java, which reach() answers with false.
    void* env = nullptr;
    java->GetEnv(&env, JNI_VERSION_1_6);
    return static_cast<JNIEnv*>(env);
}

// Calls the activity's method; false when it could not be done.
template <class Result, class... What>
bool reach(Result* result, const char* name, const What&... what) {
    JNIEnv* env = environment();
    // The frame frees all local references of this call at once. A result must therefore be copied
    // into C++ before PopLocalFrame, as take() does with texts.
    if (!env || env->PushLocalFrame(32) != 0) return false;
    // The activity is asked for anew at each call and no reference to it is kept. If one of these
    // steps gives null, those after it are passed over down to the check for exceptions.
    const auto find = env->GetStaticMethodID(activityClass, "cppCall_logsth", "()Ljava/lang/Object;");
    const auto activity = find ? env->CallStaticObjectMethod(activityClass, find) : nullptr;
    // Put together from the argument types: playMusicJni with its path gives
    // "(Ljava/lang/String;)V". The empty std::string at the start keeps the sum valid when there
    // are no arguments.
    const auto signature = "(" + (std::string() + ... + sign<What>) + ")" + sign<Result>;
    const auto method = activity ? env->GetMethodID(activityClass, name, signature.c_str()) : nullptr;
    if (method) {
        // The empty value at the end keeps the array from having no elements when there are no
        // arguments; Java doesn't read it.
        const jvalue given[] = {give(env, what)..., {}};
        call(env, activity, method, given, result);
    }
    // A missing method leaves an exception too, not just one that throws. It must be cleared, or
    // the next JNI calls of this thread would run with it pending.
    const bool hasThrown = env->ExceptionCheck();
    if (hasThrown) {
        env->ExceptionDescribe();
        env->ExceptionClear();
    }
    env->PopLocalFrame(nullptr);
    // True says that the method ran to its end, not that it achieved anything.
    return method && !hasThrown;
}

template <class... What> bool tell(const char* name, const What&... what) {
    // The null pointer is there for its type alone: it makes Result void, and so the sign "V".
    return reach(static_cast<void*>(nullptr), name, what...);
}

template <class Result, class... What> Result ask(const char* name, const What&... what) {
    Result result{};
    // After a failure a fresh value is returned, since the call may already have written to
    // `result`: false for a bool, an empty text for a string.
    return reach(&result, name, what...) ? result : Result{};
}

// Who waits for an answer. The screens see to it that nobody asks twice at a time for the same.
struct {
    // Each place holds a single answer. A new request writes over the one before, which is then
    // never called.
    Host::Answer<> permission, film, spoken;
    std::pair<int, int> sentence;  // page and position of the one being spoken
    Host::Answer<int> backup;
    Host::Answer<std::string> token;
    Host::Answer<bool> face, voice;
    Host::Answer<int, int> name;
} waiting;

// The types come from `who` alone; type_identity_t keeps the values out of the deduction, so that
// "" passes for a std::string and a jboolean for a bool.
template <class... What> void answer(Host::Answer<What...>& who, std::type_identity_t<What>... what) {
    Host::post([&who, what...] {
        // The place is emptied before the call, so that `done` may ask for the same again at once.
        // A second answer to one request finds nothing and is dropped.
        if (auto done = std::exchange(who, nullptr)) done(what...);
    });
}

class AndroidHost : public Host {
    // The names must match the activity's methods letter by letter, with their endings Jni, JNI or
    // none. A wrong one still compiles and gives the empty answer at run time.
    std::string getOldDeviceId() override { return ask<std::string>("getOldDeviceIdJni"); }
    std::string getNewDeviceId() override { return ask<std::string>("getNewDeviceIdJni"); }
    std::string getDeviceVer() override { return ask<std::string>("getDeviceVerJni"); }
    std::string getPhoneNumber() override { return ask<std::string>("getPhoneNumberJni"); }
    std::string getMailInfo() override { return ask<std::string>("getMailInfoJni"); }
    std::string getLocal() override { return ask<std::string>("getLocalJni"); }
    std::string getLanguage() override { return ask<std::string>("getLanguageJni"); }
    bool isWifiConnected() override { return ask<bool>("isWifiConnectedJNI"); }
    bool isSpecialCode(const std::string& name) override { return ask<bool>("isSpecialCode", name); }

    void showPermission(Answer<> settled) override {
        // Stored before the activity is called, as its answer may come before the call returns.
        // The other requests with an answer keep this order too.
        waiting.permission = settled;
        // Wrapped in std::string, as a bare literal would be deduced as an array of char, for
        // which there is no sign.
        if (!tell("sendMessage", std::string("showPermission"), std::string("{}"))) answer(waiting.permission);
    }
    void getBackupData(int slots, Answer<int> done) override {
        waiting.backup = done;
        if (!tell("getBackupDataJni", slots)) answer(waiting.backup, 0);
    }
    void getFirebaseToken(Answer<std::string> done) override {
        waiting.token = done;
        if (!tell("getFirebaseTokenJni")) answer(waiting.token, "");
    }

    // These return whether the activity's method could be run, while those that use ask<bool>
    // return what the method itself said.
    bool showBoard(int board) override { return tell("showBoardJni", board); }
    bool moveGoogleStore() override { return tell("moveGoogleStoreJni"); }
    bool goMoreApps(const std::string& package) override { return tell("goMoreAppsJni", package); }
    bool sendMail() override { return tell("sendMailJni"); }
    bool showLink(const std::string& address) override {
        // The writer escapes quotes and backslashes in the address, which would break the JSON if
        // it were pasted together.
        rapidjson::StringBuffer parameters;
        rapidjson::Writer json(parameters);
        json.StartObject();
        json.Key("link");
        json.String(address.c_str());
        json.EndObject();
        return tell("sendMessage", std::string("showLink"), std::string(parameters.GetString()));
    }

    void playMusic(const std::string& path) override { tell("playMusicJni", path); }
    void pauseMusic() override { tell("pauseMusicJni"); }
    void resumeMusic() override { tell("resumeMusicJni"); }
    void stopMusic() override {
        // Music and speech stop together: a sentence that is cut off no longer reports its end,
        // even if the activity still sends one.
        waiting.spoken = nullptr;
        tell("stopMusicJni");
    }
    void makeVideoView(const std::string& path, Answer<> ended) override {
        waiting.film = ended;
        // The film counts as ended when it can't be shown, so whoever waits for its end goes on.
        if (!tell("makeVideoView", path)) answer(waiting.film);
    }
    void speakTTS(const std::string& text, const std::string& voice, int page, int position, int delay,
                  Answer<> spoken) override {
        waiting.spoken = spoken;
        // Kept to tell a late end from the right one: if page 3, position 2 was left for page 4,
        // position 0, the end of (3, 2) no longer matches.
        waiting.sentence = {page, position};
        if (!tell("speakTTSJni", text, voice, page, position, delay)) answer(waiting.spoken);
    }

    void makeFaceData(int slot, int face, Answer<bool> done) override {
        waiting.face = done;
        if (!tell("makeFaceDataJni", slot, face)) answer(waiting.face, false);
    }
    void removeFaceData(int slot, bool isOnlyCharacter) override { tell("removeFaceDataJni", slot, isOnlyCharacter); }
    void makeNameSound(const std::string& name, bool endsInConsonant, int slot, Answer<int, int> lengths) override {
        waiting.name = lengths;
        if (!tell("makeNameSoundJni", name, endsInConsonant, slot)) answer(waiting.name, 0, 0);
    }
    void setCharData(int slot, int endsInConsonant, int one) override { tell("setCharDataJni", slot, endsInConsonant, one); }
    void makeVoice(int slot, int voice, Answer<bool> done) override {
        waiting.voice = done;
        if (!tell("makeVoiceJni", slot, voice)) answer(waiting.voice, false);
    }
    void removeVoice(int slot, int voice) override { tell("removeVoiceJni", slot, voice); }
    bool savePhotoZoneImage(const std::string& file) override { return ask<bool>("savePhotoZoneImage", file); }
} androidHost;

}

// The library is loaded: from here on the app has its host.
extern "C" JNIEXPORT jint JNICALL JNI_OnLoad(JavaVM* vm, void*) {
    // Set first, as environment() reads it.
    java = vm;
    JNIEnv* env = environment();
    const auto found = env ? env->FindClass("app/mirelbexa/HostActivity") : nullptr;
    // JNI_ERR makes the loading of the library fail on the Java side.
    if (!found) return JNI_ERR;
    // What FindClass returns is a local reference that ends with this function; the later calls
    // need one that lasts.
    activityClass = jclass(env->NewGlobalRef(found));
    host = &androidHost;
    return JNI_VERSION_1_6;
}

// Java finds a native method by this exported name, made of package, class and method:
// nativeCppEndVideo becomes Java_app_mirelbexa_HostActivity_nativeCppEndVideo. If the package or
// class is renamed, this line and the FindClass above must follow. The jclass argument means that
// the methods are static in Java.
#define ANSWER(name) extern "C" JNIEXPORT void JNICALL Java_app_mirelbexa_HostActivity_##name

ANSWER(nativeCppEndVideo)(JNIEnv*, jclass) { answer(waiting.film); }
ANSWER(nativeCppSoundDuration)(JNIEnv*, jclass, jint first, jint second) { answer(waiting.name, first, second); }
ANSWER(nativeCppMakeFaceResult)(JNIEnv*, jclass, jboolean isMade) { answer(waiting.face, isMade); }
ANSWER(nativeCppRecordVoiceResult)(JNIEnv*, jclass, jboolean isRecorded) { answer(waiting.voice, isRecorded); }
ANSWER(nativeCppResultBackup)(JNIEnv*, jclass, jint result) { answer(waiting.backup, result); }
// The text is copied before anything is posted, as `token` is valid only during this call.
ANSWER(nativeCppGetTokenInfo)(JNIEnv* env, jclass, jstring token) { answer(waiting.token, take(env, token)); }
ANSWER(nativeCppGoogleTTSDone)(JNIEnv*, jclass, jint page, jint position) {
    Host::post([=] {  // a sentence that was left meanwhile answers nobody
        if (waiting.sentence == std::pair<int, int>(page, position)) answer(waiting.spoken);
    });
}
ANSWER(nativeMessage)(JNIEnv* env, jclass, jstring name, jstring) {
    // Messages of any other name are passed over.
    if (take(env, name) == "showPermission") answer(waiting.permission);
}
