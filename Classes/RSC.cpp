#include "RSC.h"
#include "device/Store.h"
#include <fmt/core.h>

namespace {
constexpr const char* folders[] = {"image", "sound", "xml", "plist"};
}

Theme currentTheme() { return store::get("current_theme_key", 0) == 0 ? Theme::Mirel : Theme::Bexa; }
std::string themeWord(Theme theme) { return theme == Theme::Mirel ? "mirel" : "bexa"; }
std::string themeWord() { return themeWord(currentTheme()); }
bool isKorean() { return store::get("langSw", 1) == 1; }
std::string languageFolder() { return isKorean() ? "kr" : "en"; }

std::string RSC::getThemeLangPath(const std::string& file) const {
    if (kind == Pack) return fmt::format("{}/{}/{}", themeWord(), languageFolder(), file);
    return fmt::format("{}/{}/{}/{}", folders[kind], themeWord(), languageFolder(), file);
}

std::string RSC::getThemeCommonPath(const std::string& file) const {
    if (kind == Pack) return "";
    return fmt::format("{}/{}/common/{}", folders[kind], themeWord(), file);
}

std::string RSC::getCommonAllLangPath(const std::string& file) const {
    if (kind == Pack) return "";
    if (kind == Plist) return fmt::format("plist/common/{}/{}", languageFolder(), file);
    return fmt::format("{}/commonAll/{}/{}", folders[kind], languageFolder(), file);
}

std::string RSC::getCharacterImageFile(const std::string& name) {
    return name + (currentTheme() == Theme::Mirel ? "_mi.png" : "_be.png");
}

std::string commonImage(const std::string& file) { return "image/commonAll/common/" + file; }
std::string commonSheet(const std::string& name) { return fmt::format("plist/common/{}.plist", name); }
