#pragma once
#include "base/Geometry.h"
#include <pugixml.hpp>
#include <cstdlib>
#include <cstring>

// A dictionary of a plist, as artists' tools write them: keys, each followed by its value.
struct Plist {
    pugi::xml_node node;

    static Plist root(const pugi::xml_document& file) { return {file.child("plist").child("dict")}; }
    pugi::xml_node operator[](const char* key) const {
        for (auto k : node.children("key")) if (!strcmp(k.child_value(), key)) return k.next_sibling();
        return {};
    }
    float number(const char* key, float otherwise = 0) const { return (*this)[key].text().as_float(otherwise); }
    bool isSet(const char* key) const { return !strcmp((*this)[key].name(), "true"); }
    Rect numbers(const char* key) const { return numbers((*this)[key]); }
    Point pair(const char* key) const { return pair((*this)[key]); }

    // The numbers in "{{1,2},{3,4}}".
    static Rect numbers(pugi::xml_node value) {
        float n[4] = {};
        const char* text = value.child_value();
        for (auto& number : n) {
            text += strcspn(text, "-+.0123456789");
            char* end;
            number = strtof(text, &end);
            text = end;
        }
        return {n[0], n[1], n[2], n[3]};
    }
    static Point pair(pugi::xml_node value) { return {numbers(value).x, numbers(value).y}; }
};
