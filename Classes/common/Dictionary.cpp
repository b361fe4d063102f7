#include "common/Dictionary.h"
#include "RSC.h"
#include "device/Damage.h"
#include "device/Files.h"
#include <pugixml.hpp>

Dictionary Dictionary::read(const std::string& file) { return readFile(RSC(RSC::Xml).getThemeLangPath(file)); }

Dictionary Dictionary::readFile(const std::string& path) {
    Dictionary dictionary;
    auto text = files::readText(path);
    pugi::xml_document document;
    if (!document.load_buffer(text.data(), text.size())) files::onDamage(path);
    auto dict = document.child("dict");
    if (!dict) dict = document.document_element().child("dict");   // as a property list has it
    // A key is followed by its text, whatever that element is called.
    for (auto key = dict.child("key"); key;) {
        auto value = key.next_sibling();
        dictionary.texts[key.text().get()] = value.text().get();
        key = value.next_sibling();
    }
    return dictionary;
}

std::string Dictionary::operator[](const std::string& key) const {
    auto found = texts.find(key);
    return found == texts.end() ? "" : found->second;
}
