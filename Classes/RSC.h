#pragma once
#include <string>

enum class Theme { Mirel, Bexa };

// Which theme and language the app stands in now. Both are settings, read anew each time.
Theme currentTheme();
std::string themeWord();                          // "mirel" or "bexa"
std::string themeWord(Theme);
bool isKorean();
std::string languageFolder();                     // "kr" or "en"

// Finds resources by kind, theme and language: RSC(RSC::Sound).getThemeCommonPath("twinkle.mp3").
class RSC {
public:
    enum Kind { Image, Sound, Xml, Plist, Pack };  // Pack: below the writable folder
    explicit RSC(Kind kind) : kind(kind) {}

    std::string getThemeLangPath(const std::string& file) const;
    std::string getThemeCommonPath(const std::string& file) const;      // shared by the theme's languages
    std::string getCommonAllLangPath(const std::string& file) const;    // shared by the themes
    static std::string getCharacterImageFile(const std::string& name);  // the theme's own: "name_mi.png"

private:
    Kind kind;
};

constexpr int packIsPresent = -1;                   // what the store says under its key. 0: it isn't; above: a paused download, in percent

std::string commonImage(const std::string& file);  // pictures and sheets that everybody shares
std::string commonSheet(const std::string& name);  // its plist
