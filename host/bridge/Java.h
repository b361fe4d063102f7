#pragma once
#include <jni.h>
#include <optional>
#include <string>
#include <variant>
#include <vector>

// Calls into the Java activity, from a thread of Java's, as the engine's is. A method that the activity lacks, or that
// throws, is logged and skipped.
namespace java {
using Value = std::variant<std::monostate, bool, int, std::string>;

bool connect(JavaVM*);                     // false without the activity's class
std::string text(JNIEnv*, jstring);

// The method's signature is that of the values; `like` is of the kind that it returns.
std::optional<Value> call(const char* method, const std::vector<Value>& with, const Value& like);

// Whether it was done.
template <class... What> bool tell(const char* method, const What&... what) { return call(method, {what...}, {}).has_value(); }

// What the activity says; else false, or an empty text.
template <class Result, class... What> Result ask(const char* method, const What&... what) {
    return std::get<Result>(call(method, {what...}, Result{}).value_or(Result{}));
}
}

// A native method of the activity.
#define NATIVE(Result, name) extern "C" JNIEXPORT Result JNICALL Java_app_mirelbexa_HostActivity_##name
