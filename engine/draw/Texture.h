#pragma once
#include "base/Color.h"
#include "base/Geometry.h"
#include "base/Ref.h"
#include <cstdint>
#include <span>
#include <string>
#include <vector>

// Pixels in memory, rows from the top, four bytes each, colours not premultiplied.
struct Image {
    int width = 0, height = 0;
    std::vector<uint8_t> pixels;
    bool empty() const { return pixels.empty(); }
    Color at(int x, int y) const;

    static Image read(const std::string& path);                 // empty, and a line in the log, when it can't
    static Image decode(std::span<const uint8_t> file);         // PNG (also with bytes after its end) or JPEG
    bool savePng(const std::string& path) const;
    bool saveJpeg(const std::string& path, int quality = 90) const;
};

// A picture that can be drawn. Files are read once and kept while somebody shows them.
class Texture : public Counted {
public:
    static Ref<Texture> file(const std::string& path);          // null when it can't be read
    static Ref<Texture> from(const Image& image);
    static Ref<Texture> decode(std::span<const uint8_t> file, const std::string& name);
    static Ref<Texture> canvas(int width, int height);          // empty, to be painted on
    static void reload(const std::string& path);                // in place: all who show it see the new file
    static void forgetUnused();                                 // what only the cache holds
    static void forget(const std::string& path);                // the next `file` reads it anew
    ~Texture() override;

    Size size() const { return {width, height}; }
    bool isMine() const { return holders() <= 2; }              // only the caller and the cache hold it
    void repeat(bool);                                          // beyond its edges, for scrolling backgrounds
    void smooth(bool);
    Image read() const;

    int width = 0, height = 0;
    unsigned id = 0;                                            // OpenGL's name
    bool opaque = false;                                        // no pixel shows what lies behind
    std::string path;
};

// A part of a texture, as an artist's sheet holds it: perhaps turned by 90 degrees, with its empty edges
// trimmed away.
class Frame : public Counted {
public:
    static Ref<Frame> whole(Ref<Texture>);
    static Ref<Frame> part(Ref<Texture>, Rect pixels);          // from the top left
    static Ref<Frame> file(const std::string& path);

    Ref<Texture> texture;
    Rect pixels;               // in the texture, from the top left, as it lies there
    bool turned = false;       // lies clockwise by 90 degrees
    Point offset;              // of the trimmed part's middle from the whole picture's middle
    Size size;                 // of the whole picture, in points
    std::string name;
};
