#pragma once
#include "base/Geometry.h"
#include <pugixml.hpp>
#include <memory>
#include <string>
#include <utility>
#include <vector>

// A value of a plist, as artists' tools write them. What is missing reads as nothing.
class Plist {
public:
    static Plist file(const std::string& path);
    explicit operator bool() const { return bool(node); }
    Plist operator[](const char* key) const;                      // of a dictionary
    std::vector<std::pair<std::string, Plist>> members() const;
    std::vector<Plist> items() const;                             // of an array
    std::string text() const { return node.child_value(); }
    float number(float otherwise = 0) const;
    bool flag() const { return node.name() == std::string_view("true"); }
    std::vector<float> numbers() const;                           // all in the text "1 2 3", or "{{1,2},{3,4}}"
    Point pair() const;
    Rect box() const;

private:
    std::shared_ptr<pugi::xml_document> document;
    pugi::xml_node node;
    Plist of(pugi::xml_node other) const;
};
