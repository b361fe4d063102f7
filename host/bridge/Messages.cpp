/*
 * Packs named texts into one JSON object for the activity's sendMessage, and unpacks JSON from the
 * activity into texts again.
 */
#include "bridge/Messages.h"
#include "bridge/Java.h"
#include <cstdlib>
#include <jansson.h>
#include <memory>

namespace {
struct Release { void operator()(json_t* json) const { json_decref(json); } };
using Owned = std::unique_ptr<json_t, Release>;

std::string written(const json_t* json) {
    // Without JSON_ENCODE_ANY, jansson dumps only arrays and objects: a lone 5 would come out
    // empty.
    std::unique_ptr<char, void (*)(void*)> text(json_dumps(json, JSON_COMPACT | JSON_ENCODE_ANY), std::free);
    return text ? text.get() : "";
}
}

bool messages::send(const std::string& name, const Parameters& parameters) {
    Owned object(json_object());
    for (auto& [key, value] : parameters)
        if (json_object_set_new(object.get(), key.c_str(), json_string(value.c_str()))) return false;   // not UTF-8
    return java::tell("sendMessage", name, written(object.get()));
}

messages::Parameters messages::read(const std::string& json) {
    Parameters parameters;
    Owned object(json_loads(json.c_str(), 0, nullptr));
    const char* key;
    json_t* value;
    // An array, or the null left by broken JSON, gives the loop no members. Strings bypass
    // written(), which would keep their quotes.
    json_object_foreach(object.get(), key, value) parameters[key] = json_is_string(value) ? json_string_value(value) : written(value);
    return parameters;
}
