/*
 * Calls methods of the running activity by name, with C++ values in and out. java::call builds the
 * signature from the values, fetches the activity, converts the arguments and invokes the method
 * that fits; a pending exception becomes a line in the log and an empty result. java::connect must
 * have succeeded before, since it sets the machine and the class that the rest relies on.
 */
#include "bridge/Java.h"
#include "base/Log.h"

using java::Value;

namespace {
JavaVM* machine;
jclass activityClass;

JNIEnv* environment() {
    void* env = nullptr;
    machine->GetEnv(&env, JNI_VERSION_1_6);
    return static_cast<JNIEnv*>(env);
}

// Frees the local references of its scope. The engine's thread never returns to Java, which would do so.
struct LocalReferences {
    JNIEnv* env;
    explicit LocalReferences(JNIEnv* env) : env(env) { env->PushLocalFrame(32); }
    ~LocalReferences() { env->PopLocalFrame(nullptr); }
};

// Clears the pending exception, if there is one, and returns its text.
std::optional<std::string> thrown(JNIEnv* env) {
    auto error = env->ExceptionOccurred();
    if (!error) return {};
    // Cleared before toString is called, as JNI allows hardly any call while an exception is
    // pending. toString may throw as well, hence the second clearing.
    env->ExceptionClear();
    auto words = env->CallObjectMethod(error, env->GetMethodID(env->GetObjectClass(error), "toString", "()Ljava/lang/String;"));
    env->ExceptionClear();
    return java::text(env, jstring(words));
}

std::string signature(const std::vector<Value>& with, const Value& like) {
    // In the order of Value's alternatives, since index() picks from it. A text and an int with a
    // bool as result give "(Ljava/lang/String;I)Z".
    constexpr const char* signs[] = {"V", "Z", "I", "Ljava/lang/String;"};
    std::string all = "(";
    for (auto& value : with) all += signs[value.index()];
    return all + ")" + signs[like.index()];
}

// Strings are passed as bytes: JNI's own functions use a modified UTF-8, which spoils emoji.
jvalue give(JNIEnv* env, const Value& value) {
    if (auto yes = std::get_if<bool>(&value)) return {.z = *yes};
    if (auto number = std::get_if<int>(&value)) return {.i = *number};
    // An argument must hold a bool, an int or a text; with an empty Value std::get throws.
    auto& text = std::get<std::string>(value);
    auto bytes = env->NewByteArray(jsize(text.size()));
    env->SetByteArrayRegion(bytes, 0, jsize(text.size()), reinterpret_cast<const jbyte*>(text.data()));
    auto string = env->FindClass("java/lang/String");
    auto made = env->NewObject(string, env->GetMethodID(string, "<init>", "([BLjava/lang/String;)V"), bytes, env->NewStringUTF("UTF-8"));
    return {.l = made};
}

jobject activity(JNIEnv* env) {
    auto find = env->GetStaticMethodID(activityClass, "cppCall_logsth", "()Ljava/lang/Object;");
    auto found = find ? env->CallStaticObjectMethod(activityClass, find) : nullptr;
    // thrown() is called even when `find` is null, as a missing method leaves an exception that
    // has to be cleared.
    return thrown(env) ? nullptr : found;
}

// Of `like` only the type counts, never its value.
Value invoke(JNIEnv* env, jobject on, jmethodID method, const jvalue* with, const Value& like) {
    if (std::holds_alternative<bool>(like)) return bool(env->CallBooleanMethodA(on, method, with));
    if (std::holds_alternative<int>(like)) return int(env->CallIntMethodA(on, method, with));
    if (std::holds_alternative<std::string>(like)) {
        auto result = env->CallObjectMethodA(on, method, with);
        // No text is read while an exception is pending; it is left for java::call to fetch.
        return env->ExceptionCheck() ? "" : java::text(env, jstring(result));
    }
    env->CallVoidMethodA(on, method, with);
    return {};
}
}

bool java::connect(JavaVM* to) {
    machine = to;
    auto env = environment();
    auto found = env ? env->FindClass("app/mirelbexa/HostActivity") : nullptr;
    // `found` is a local reference and wouldn't outlive the call from Java; the global one does.
    if (found) activityClass = jclass(env->NewGlobalRef(found));
    return found;
}

std::string java::text(JNIEnv* env, jstring string) {
    if (!string) return {};
    LocalReferences borrowed(env);
    auto getBytes = env->GetMethodID(env->GetObjectClass(string), "getBytes", "(Ljava/lang/String;)[B");
    auto bytes = jbyteArray(env->CallObjectMethod(string, getBytes, env->NewStringUTF("UTF-8")));
    if (env->ExceptionCheck()) return {};
    // The length is in bytes, not letters: an emoji such as a smiley takes 4 in UTF-8.
    std::string text(env->GetArrayLength(bytes), 0);
    env->GetByteArrayRegion(bytes, 0, jsize(text.size()), reinterpret_cast<jbyte*>(text.data()));
    return text;
}

std::optional<Value> java::call(const char* name, const std::vector<Value>& with, const Value& like) {
    auto skip = [name](const std::string& why) {
        log("The host's {} is skipped: {}", name, why);
        return std::nullopt;
    };
    auto env = environment();
    if (!env) return skip("this is no thread of Java's");
    // Opened once env is known to be there, and closed on each return below. The result is C++
    // data by then and needs no reference.
    LocalReferences borrowed(env);
    auto on = activity(env);
    if (!on) return skip("no activity runs");
    auto method = env->GetMethodID(env->GetObjectClass(on), name, signature(with, like).c_str());
    if (thrown(env)) return skip("there is no such method");

    std::vector<jvalue> given;
    for (auto& value : with) given.push_back(give(env, value));
    auto result = invoke(env, on, method, given.data(), like);
    // A method that threw has no result worth keeping, so its words go to the log and the caller
    // gets nothing.
    if (auto error = thrown(env)) return skip(*error);
    return result;
}
