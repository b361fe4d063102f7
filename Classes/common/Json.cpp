#include "common/Json.h"
#include "device/Files.h"
#include <rapidjson/stringbuffer.h>
#include <rapidjson/writer.h>

Json Json::file(const std::string& path) { return parse(files::readText(path)); }

Json Json::parse(const std::string& text) {
    auto document = std::make_shared<rapidjson::Document>();
    document->Parse(text.data(), text.size());
    if (document->HasParseError()) return {};
    auto root = document.get();
    return {document, root};
}

Json Json::operator[](const char* key) const {
    if (!value || !value->IsObject()) return {};
    auto member = value->FindMember(key);
    return member == value->MemberEnd() ? Json() : Json(document, &member->value);
}

Json Json::operator[](int index) const {
    return index >= 0 && index < size() ? Json(document, &(*value)[index]) : Json();
}

int Json::size() const { return value && value->IsArray() ? int(value->Size()) : 0; }
float Json::number(float otherwise) const { return value && value->IsNumber() ? float(value->GetDouble()) : otherwise; }
int Json::integer(int otherwise) const {
    if (!value || !value->IsNumber()) return otherwise;
    return value->IsInt() ? value->GetInt() : int(value->GetDouble());
}
bool Json::flag(bool otherwise) const { return value && value->IsBool() ? value->GetBool() : otherwise; }
std::string Json::text(const std::string& otherwise) const {
    return value && value->IsString() ? std::string(value->GetString(), value->GetStringLength()) : otherwise;
}

std::string Json::write() const {
    if (!value) return "null";
    rapidjson::StringBuffer buffer;
    rapidjson::Writer writer(buffer);
    value->Accept(writer);
    return buffer.GetString();
}
