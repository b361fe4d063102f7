/*
 * Parses JSON with rapidjson and reads values from the parsed tree. Each Json is a pointer into
 * that tree together with a share in its document, so a value outlives the root it was read from.
 * Lookups that fail give an empty Json, which the readers answer with their defaults, so calls can
 * be chained without checks.
 */
#include "base/Json.h"
#include "base/Missing.h"
#include "device/Damage.h"
#include "device/Files.h"
#include <algorithm>
#include <climits>
#include <fmt/core.h>
#include <rapidjson/document.h>
#include <rapidjson/error/en.h>
#include <rapidjson/stringbuffer.h>
#include <rapidjson/writer.h>

Json Json::file(const std::string& path) {
    auto root = parse(files::readText(path));
    // Tests whether there is a value, not its kind: a file that holds just null parses and isn't
    // reported.
    if (!root) {
        missing("No data", path);
        files::onDamage(path);
    }
    return root;
}

// Iterative: a recursive parser's stack would overflow on a deeply nested file.
Json Json::parse(const std::string& text, std::string* error) {
    auto document = std::make_shared<rapidjson::Document>();
    // rapidjson gets the text without its three-byte mark, so the mark is added back to the
    // error's offset, which then counts from the start of the text.
    size_t mark = text.starts_with("\xEF\xBB\xBF") ? 3 : 0;
    document->Parse<rapidjson::kParseIterativeFlag>(text.data() + mark, text.size() - mark);
    if (document->HasParseError()) {
        if (error) *error = fmt::format("{} At {}", rapidjson::GetParseError_En(document->GetParseError()), document->GetErrorOffset() + mark);
        return {};
    }
    auto root = document.get();
    return {document, root};
}

bool Json::isNull() const { return !value || value->IsNull(); }
bool Json::isObject() const { return value && value->IsObject(); }
bool Json::isNumber() const { return value && value->IsNumber(); }
bool Json::isInteger() const { return value && value->IsInt(); }

Json Json::operator[](const char* key) const {
    if (!isObject()) return {};
    auto member = value->FindMember(key);
    return member == value->MemberEnd() ? Json() : Json(document, &member->value);
}

Json Json::operator[](int index) const {
    // size() is 0 for whatever isn't an array, so this one test also covers missing values and
    // other kinds.
    return index >= 0 && index < size() ? Json(document, &(*value)[index]) : Json();
}

int Json::size() const { return value && value->IsArray() ? int(value->Size()) : 0; }

std::vector<std::pair<std::string, Json>> Json::members() const {
    std::vector<std::pair<std::string, Json>> all;
    if (isObject())
        for (auto& [name, member] : value->GetObject()) all.emplace_back(std::string(name.GetString(), name.GetStringLength()), Json(document, &member));
    return all;
}

float Json::number(float otherwise) const { return isNumber() ? float(value->GetDouble()) : otherwise; }
int Json::integer(int otherwise) const {
    if (!isNumber()) return otherwise;
    // A cast of a double beyond the range of int is undefined, hence the clamp: 3e9 becomes
    // 2147483647, and 2.7 becomes 2.
    return value->IsInt() ? value->GetInt() : int(std::clamp<double>(value->GetDouble(), INT_MIN, INT_MAX));
}
bool Json::flag(bool otherwise) const { return value && value->IsBool() ? value->GetBool() : otherwise; }
std::string Json::text(const std::string& otherwise) const {
    // Passes the length along, since a JSON string may contain a zero character.
    return value && value->IsString() ? std::string(value->GetString(), value->GetStringLength()) : otherwise;
}

std::string Json::write() const {
    if (!value) return "null";
    rapidjson::StringBuffer buffer;
    rapidjson::Writer writer(buffer);
    value->Accept(writer);
    return buffer.GetString();
}
