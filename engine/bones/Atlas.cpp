/*
 * Reads the text that describes an atlas and finds places on its pages. parse() goes line by line:
 * the first line after a blank one names a page, then come the page's settings, then region names,
 * each with its own settings. A region is stored when the next name, a blank line or the end of
 * the text closes it. onPage() later uses its offset and turn.
 */
#include "bones/Atlas.h"
#include "base/Text.h"
#include <set>
#include <sstream>

Point Atlas::Region::onPage(Point share) const {
    // The share is of the whole picture; taking off the offset gives the place within the part
    // that is on the page.
    float x = share.x * whole.width - offset.x, y = share.y * whole.height - offset.y;
    switch (turn) {
    // In a part 30 wide, x = 10, y = 5 lands at 5, 30 - 10 = 20 from the region's corner.
    case 90: return at + Point{y, size.width - x};
    case 180: return at + Point{size.width - x, size.height - y};
    case 270: return at + Point{size.height - y, x};
    default: return at + Point{x, y};
    }
}

namespace {
std::string trimmed(const std::string& text) {
    auto from = text.find_first_not_of(" \t\r"), to = text.find_last_not_of(" \t\r");
    return from == std::string::npos ? "" : text.substr(from, to - from + 1);
}
}

Atlas Atlas::parse(const std::string& text, const std::string& folder) {
    Atlas atlas;
    bool inPage = false;
    std::string name;
    Region region;
    auto finish = [&] {   // its lines come in any order, so what hangs together is worked out at its end
        if (name.empty()) return;
        if (region.whole == Size{}) region.whole = region.size;
        // Counts the offset from the opposite edge: whole height 100, part 60 and offset 10 give
        // 30.
        region.offset.y = region.whole.height - region.size.height - region.offset.y;
        // Of regions with the same name, the first stays.
        atlas.regions.emplace(name, region);
        name.clear();
    };
    static const std::set<std::string, std::less<>> told{"size", "format", "filter", "repeat", "pma", "rotate", "xy", "orig", "offset", "index", "split", "pad"};
    std::istringstream lines(text.substr(text.starts_with("\xEF\xBB\xBF") ? 3 : 0));
    for (std::string line; std::getline(lines, line);) {
        line = trimmed(line);
        auto colon = line.find(':');
        // A colon alone doesn't make a setting, as names may contain one: the word before it must
        // be a known key.
        bool isName = colon == std::string::npos || !told.contains(line.substr(0, colon));
        if (line.empty()) {
            finish();
            inPage = false;
        } else if (!inPage) {
            inPage = true;
            atlas.pages.push_back({folder + line, {}});
        } else if (isName) {
            finish();
            name = line;
            region = {int(atlas.pages.size()) - 1};
        } else {
            auto key = line.substr(0, colon), value = trimmed(line.substr(colon + 1));
            auto pair = numbers(value);
            pair.resize(2);
            // Until a region has been named, the size is the page's.
            if (key == "size") (name.empty() ? atlas.pages.back().size : region.size) = Size{pair[0], pair[1]};
            if (key == "filter") atlas.pages.back().smooth = !value.ends_with("Nearest");   // when smaller, when larger
            if (key == "xy") region.at = {pair[0], pair[1]};
            if (key == "orig") region.whole = {pair[0], pair[1]};
            if (key == "offset") region.offset = {pair[0], pair[1]};
            if (key == "rotate") region.turn = value == "true" ? 90 : int(pair[0]);
        }
    }
    finish();
    return atlas;
}
