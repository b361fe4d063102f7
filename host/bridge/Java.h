#pragma once
#include <jni.h>
#include <optional>
#include <string>
#include <variant>
#include <vector>

// Calls into the Java activity, from threads that are attached to the JVM, as the engine's is. A method that the activity
// lacks, or that throws, is logged and skipped.
namespace java {
using Value = std::variant<std::monostate, bool, int, std::string>;

bool connect(JavaVM*);                     // false without the activity's class
std::string text(JNIEnv*, jstring);

// The signature is made from the types of `with` and of `like`, which is any value of the return type.
std::optional<Value> call(const char* method, const std::vector<Value>& with, const Value& like);

// Whether the method ran.
template <class... What> bool tell(const char* method, const What&... what) { return call(method, {what...}, {}).has_value(); }

// The method's result; false or an empty text when it was skipped.
template <class Result, class... What> Result ask(const char* method, const What&... what) {
    return std::get<Result>(call(method, {what...}, Result{}).value_or(Result{}));
}
}

// A native method of the activity.
#define NATIVE(Result, name) extern "C" JNIEXPORT Result JNICALL Java_app_mirelbexa_HostActivity_##name
