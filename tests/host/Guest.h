#pragma once
#include "bridge/Java.h"

// The main function of a library that Guest.java loads into the activity's process. Its result is the exit status.
int visit(std::vector<std::string> words);

namespace guest {
inline JNIEnv* env;
inline jclass self;

// Calls a static method of Guest.java, with or without a text. Returns its result, or false if it has none.
inline bool call(const char* name, const std::string& signature, const char* text = nullptr) {
    auto method = env->GetStaticMethodID(self, name, signature.c_str());
    bool result = false;
    if (signature.ends_with('Z')) result = env->CallStaticBooleanMethod(self, method, env->NewStringUTF(text));
    else env->CallStaticVoidMethod(self, method, env->NewStringUTF(text));
    if (env->ExceptionCheck()) env->FatalError(name);
    return result;
}
}

extern "C" JNIEXPORT jint JNICALL Java_app_mirelbexa_Guest_visit(JNIEnv* env, jclass self, jobjectArray given) {
    guest::env = env;
    guest::self = self;
    std::vector<std::string> words;
    for (int i = 0; i < env->GetArrayLength(given); i++) {
        auto word = jstring(env->GetObjectArrayElement(given, i));
        words.push_back(java::text(env, word));
    }
    return visit(words);
}
