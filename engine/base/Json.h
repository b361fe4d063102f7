#pragma once
#include <rapidjson/fwd.h>
#include <memory>
#include <string>
#include <utility>
#include <vector>

// A value of a JSON file that may not be there: what is missing or of another kind reads as the default, so
// that a broken file shows what it can.
//
//     for (auto item : Json::file(path)["items"]) place(item["name"].text(), item["x"].number());
class Json {
public:
    Json() = default;
    static Json file(const std::string& path);
    static Json parse(const std::string& text, std::string* error = nullptr);   // error: what is wrong with the text

    explicit operator bool() const { return value; }
    bool isNull() const;                    // missing counts as null
    bool isObject() const;
    bool isNumber() const;
    bool isInteger() const;
    Json operator[](const char* key) const;
    Json operator[](const std::string& key) const { return (*this)[key.c_str()]; }
    Json operator[](int index) const;
    int size() const;                       // of an array
    std::vector<std::pair<std::string, Json>> members() const;   // of an object
    float number(float otherwise = 0) const;
    int integer(int otherwise = 0) const;   // without its fraction
    bool flag(bool otherwise = false) const;
    std::string text(const std::string& otherwise = "") const;
    std::string write() const;              // as compact JSON

    struct Iterator {
        const Json& list;
        int index;
        Json operator*() const { return list[index]; }
        Iterator& operator++() { index++; return *this; }
        bool operator!=(const Iterator& other) const { return index != other.index; }
    };
    Iterator begin() const { return {*this, 0}; }
    Iterator end() const { return {*this, size()}; }

private:
    Json(std::shared_ptr<rapidjson::Document> document, const rapidjson::Value* value) : document(std::move(document)), value(value) {}
    std::shared_ptr<rapidjson::Document> document;
    const rapidjson::Value* value = nullptr;
};
