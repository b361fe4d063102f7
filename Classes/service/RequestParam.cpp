#include "service/RequestParam.h"
#include "Util.h"
#include "base/Json.h"
#include "base/Log.h"
#include "device/Store.h"
#include <algorithm>
#include <cctype>
#include <rapidjson/document.h>
#include <rapidjson/stringbuffer.h>
#include <rapidjson/writer.h>

namespace {
// Who plays is nobody's business but the service's.
bool isSecret(std::string_view key) {
    constexpr std::string_view secrets[] = {"id", "nid", "mail", "phone", "push"};
    return std::ranges::find(secrets, key) != std::end(secrets);
}
constexpr const char* hidden = "***";

void hideSecrets(rapidjson::Value& value) {
    if (value.IsArray())
        for (auto& item : value.GetArray()) hideSecrets(item);
    if (!value.IsObject()) return;
    for (auto& [name, item] : value.GetObject()) {
        if (isSecret({name.GetString(), name.GetStringLength()})) item.SetString(rapidjson::StringRef(hidden));
        else hideSecrets(item);
    }
}

enum State { Normal = 1, UpdateRequired = 2, ServicePaused = 3 };
}

void RequestParam::putData(const std::string& key, int value) { putData(key, std::to_string(value)); }
void RequestParam::putData(const std::string& key, const std::string& value) { data.emplace(key, value); }

std::string RequestParam::makeParameters() const {
    log("____ makeParameters, Make Parametar :: {}", written(true));
    return written(false);
}

std::string RequestParam::written(bool forLog) const {
    std::string text;
    auto add = [&](const std::string& key, const std::string& value) {
        text += (text.empty() ? "" : "&") + encoded(key) + "=" + (forLog && isSecret(key) ? hidden : encoded(value));
    };
    for (auto& [key, value] : data) add(key, value);
    add("id", Util::deviceId);
    add("os", "aos");
    add("ver", Util::appVersion);
    add("theme", themeWord());
    add("lang", languageFolder());
    add("country", Util::country);
    return text;
}

std::string RequestParam::encoded(const std::string& text) {
    std::string code;
    for (unsigned char c : text) {
        if (std::isalnum(c) || c == '*' || c == '-' || c == '.' || c == '_') code += char(c);
        else if (c == ' ') code += '+';
        else code += fmt::format("%{:02X}", c);
    }
    return code;
}

std::string RequestParam::masked(const std::string& reply) {
    rapidjson::Document document;
    document.Parse(reply.data(), reply.size());
    if (document.HasParseError()) return reply;
    hideSecrets(document);
    rapidjson::StringBuffer buffer;
    rapidjson::Writer writer(buffer);
    document.Accept(writer);
    return buffer.GetString();
}

RequestParam::Answer RequestParam::resultParser(const std::string& reply) {
    constexpr int mostBrackets = 1000;     // no answer has so many; nested, they would be too deep to walk
    if (std::ranges::count(reply, '[') + std::ranges::count(reply, '{') > mostBrackets) return {};
    log("____ RequestParam [resultParser], PARSER RESULT (2) :: {}", masked(reply));
    auto root = Json::parse(reply);
    if (!root) return {};
    auto common = root["common"];
    if (common.isNull()) return {reply};
    auto status = common["status_info"];
    auto text = [&](const char* message) { return status[fmt::format("{}_{}", message, store::get("langReal", 1) == 1 ? "kor" : "eng")].text(); };
    switch (status["active"].integer()) {
    case Normal: return {root["result"].write()};
    case UpdateRequired: return {"", Answer::UpdateApp, text("update_msg")};
    case ServicePaused: return {"", Answer::Pause, text("pause_msg")};
    }
    return {};
}
