#pragma once
#include "base/Geometry.h"
#include <map>
#include <string>
#include <vector>

// Where the pictures of a skeleton lie on its pages. Pictures may be turned, with their empty edges
// trimmed away.
struct Atlas {
    struct Page {
        std::string picture;   // its path
        Size size;             // 0 when the file doesn't tell
        bool smooth = true;    // false: shows its pixels when enlarged
    };
    struct Region {
        int page = 0;
        Point at;              // from the page's top left, in pixels
        Size size;             // of the trimmed part, as the artist sees it
        Size whole;            // with its empty edges
        Point offset;          // of the trimmed part from the whole picture's top left
        int turn = 0;          // how it lies on the page: degrees anticlockwise
        Point onPage(Point share) const;   // a place in the whole picture (0 to 1 from its top left), in pixels
    };
    std::vector<Page> pages;
    std::map<std::string, Region, std::less<>> regions;

    static Atlas parse(const std::string& text, const std::string& folder);
};
