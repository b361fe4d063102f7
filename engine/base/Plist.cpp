/*
 * Reads plists with pugixml. Each Plist pairs a node with a share in the document, so it stays
 * valid after the root is gone. An empty node yields empty text and no children, so lookups can be
 * chained.
 */
#include "base/Plist.h"
#include "base/Text.h"
#include "device/Damage.h"
#include "device/Files.h"
#include <cstring>

Plist Plist::file(const std::string& path) {
    Plist root;
    root.document = std::make_shared<pugi::xml_document>();
    auto text = files::read(path);
    // Only unreadable or unparsable files count as damaged; one without the expected dictionary
    // just gives an empty value.
    if (text && root.document->load_buffer(text->data(), text->size())) return root.of(root.document->child("plist").child("dict"));
    files::onDamage(path);
    return {};
}

Plist Plist::of(pugi::xml_node other) const {
    Plist value;
    value.document = document;
    value.node = other;
    return value;
}

Plist Plist::operator[](const char* key) const {
    // Keys and values are siblings in turn, so a key's value is the element right after it.
    for (auto each : node.children("key"))
        if (!std::strcmp(each.child_value(), key)) return of(each.next_sibling());
    return {};
}

std::vector<std::pair<std::string, Plist>> Plist::members() const {
    std::vector<std::pair<std::string, Plist>> all;
    for (auto key : node.children("key")) all.emplace_back(key.child_value(), of(key.next_sibling()));
    return all;
}

std::vector<Plist> Plist::items() const {
    std::vector<Plist> all;
    for (auto item : node.children()) all.push_back(of(item));
    return all;
}

float Plist::number(float otherwise) const { return float(::number(node.child_value(), otherwise)); }
std::vector<float> Plist::numbers() const { return ::numbers(node.child_value()); }

Point Plist::pair() const {
    auto all = numbers();
    // Fills up with zeros: a text with just 5 gives 5, 0.
    all.resize(2);
    return {all[0], all[1]};
}

Rect Plist::box() const {
    auto all = numbers();
    all.resize(4);
    return {all[0], all[1], all[2], all[3]};
}
