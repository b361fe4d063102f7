#pragma once
#include <map>
#include <string>

// The texts of a screen, by key. An absent key gives an empty text.
class Dictionary {
public:
    Dictionary() = default;
    static Dictionary read(const std::string& file);     // of the current theme and language: "strings_game.xml"
    static Dictionary readFile(const std::string& path);
    std::string operator[](const std::string& key) const;
    bool empty() const { return texts.empty(); }

private:
    std::map<std::string, std::string> texts;
};
