#pragma once
#include "base/Bulk.h"
#include "base/Color.h"
#include "base/Geometry.h"
#include "base/Ref.h"
#include <cstdint>
#include <memory>
#include <span>
#include <string>
#include <vector>

// Pixels in memory, rows from the top, four bytes each (red, green, blue, alpha), colours not premultiplied.
struct Image {
    int width = 0, height = 0;
    int density = 1;                                            // pixels for a point, each way: its file tells
    Bulk pixels;
    Image() = default;
    Image(int width, int height, Color = clear);
    static Image blank(int width, int height);                  // with whatever pixels, for who fills them all
    bool empty() const { return pixels.empty(); }
    Color at(int x, int y) const;                               // from the top left
    void set(int x, int y, Color);

    static Image read(const std::string& path);                 // empty, and a line in the log, when it can't
    static Image decode(std::span<const uint8_t> file, bool mayBeHalf = false);   // PNG (also with bytes after its end) or JPEG, which comes half as large if it may
    static Size sizeOf(std::span<const uint8_t> file);          // in pixels, without decoding a PNG or JPEG
    static int densityOf(std::span<const uint8_t> file);
    bool savePng(const std::string& path) const;                // false when it can't be written
    bool saveJpeg(const std::string& path, int quality = 90) const;
};

// A picture that can be drawn. Files are read once and kept while somebody shows them. Only the size is known
// at once: other threads decode the pixels, or without a window the first draw does.
class Texture : public Counted {
public:
    // Null when it can't be read. A skeleton's page is often exported with its colours premultiplied.
    static Ref<Texture> file(const std::string& path, bool isPage = false);
    static Ref<Texture> from(const Image& image);
    static Ref<Texture> decode(std::vector<uint8_t> file, const std::string& name, bool isPage = false);  // found again by `file(name)`
    static Ref<Texture> canvas(int width, int height, int density = 1);   // so many points, clear, to be painted on
    static void reload(const std::string& path);                // in place: all who show it see the new file
    static void decodeBeside();                                 // from now on other threads decode, before a picture is shown: somebody watches
    static bool readyAhead();                                   // hands OpenGL one decoded picture before it is first drawn; false if none was waiting
    static void forgetUnused();                                 // what only the cache holds
    static void forget(const std::string& path);                // the next `file` reads it anew
    static inline float poolSize = 3 << 20;                     // in pixels: storage of deleted textures, kept for others
    static inline int sharpness = 1;                            // pixels for a point that the screen can show: of files with more, half are kept
    Texture();
    ~Texture() override;

    Size size() const { return Size(width, height) * (1.0f / density); }   // in points
    bool isMine() const { return holders() <= 1 + cached; }     // only the caller, and perhaps the cache, hold it
    Image read();

    int width = 0, height = 0;                                  // in its file's pixels
    int density = 1;                                            // of them for a point, each way
    bool smooth = true;                                         // false: shows its pixels when enlarged
    std::string path;

private:
    friend class Painter;
    struct Pixels;
    void take(std::shared_ptr<Pixels>);
    void ready();                                               // sees to it that OpenGL has the pixels
    void show(Pixels&);
    void releaseStorage();
    unsigned framebuffer(bool withStencil = false);             // to paint on it
    std::shared_ptr<Pixels> waiting;
    unsigned id = 0, targets[2] = {}, stencil = 0;              // OpenGL's names
    Size room;                                                  // of its storage there, in pixels
    size_t content = 0;                                         // hash of the file that it shows; 0 once somebody has painted on it
    bool opaque = false;                                        // no pixel shows what lies behind
    bool isPage = false, cached = false, sampledSoft = true;
};

// A part of a texture, as an artist's sheet holds it: perhaps turned by 90 degrees, with its empty edges
// trimmed away. It counts in points, however many pixels they have.
class Frame : public Counted {
public:
    static Ref<Frame> whole(Ref<Texture>);
    static Ref<Frame> part(Ref<Texture>, Rect place);           // from the top left
    static Ref<Frame> file(const std::string& path);

    Ref<Texture> texture;
    Rect place;                // in the texture, from the top left, as it lies there
    bool turned = false;       // lies clockwise by 90 degrees
    Point offset;              // of the trimmed part's middle from the whole picture's middle
    Size size;                 // of the whole picture
    Size sheet;                // of the texture, when this was measured: it may be reloaded with another
    std::string name;
    std::vector<Point> outline;           // its own part of the whole picture, in a sheet where others reach
    std::vector<uint16_t> triangles;      // into its rectangle; else empty

    Rect trimmed() const;      // where it lies in the whole picture, from the lower left
    Point uv(Point) const;     // where a point of the whole picture lies in the texture, 0 to 1 from its top left
};
