#include "base/Log.h"
#include "base/Missing.h"
#include "device/Files.h"
#include "draw/Texture.h"
#include <libdeflate.h>
#include <png.h>
#include <turbojpeg.h>
#include <algorithm>
#include <cstring>

namespace {
using Turbo = std::unique_ptr<void, decltype(&tjDestroy)>;

// Encoded in memory first, so that a file is written whole or not at all. `encode` answers how much of the room it has filled.
template <class Encode> bool save(const Image& image, const std::string& path, size_t room, Encode encode) {
    if (image.empty()) return false;
    Bulk file(room);
    size_t size = encode(file);
    bool done = size && files::write(path, file.data(), size);
    if (!done) log("The picture {} can't be written", path);
    return done;
}

int number(std::span<const uint8_t> file, size_t at, int bytes) {
    int n = 0;
    while (bytes--) n = n << 8 | file[at++];
    return n;
}

bool isPng(std::span<const uint8_t> file) {   // its mark, and the chunk that tells its size
    return file.size() > 24 && number(file, 0, 4) == int(0x89504e47) && number(file, 12, 4) == 0x49484452;
}

bool isJpeg(std::span<const uint8_t> file) { return file.size() > 4 && number(file, 0, 2) == 0xffd8; }

// How a file tells that it has 144 dots to an inch: a chunk that counts them to a metre, and a part of JPEG's first segment.
constexpr std::string_view sharpPng("\0\0\0\x09pHYs\0\0\x16\x25\0\0\x16\x25\1\x49\x52\x24\xf0", 21), sharpJpeg("\1\0\x90\0\x90", 5);

// Undoes PNG's filters in place: before each row a byte names its own. The last two of the five are rare and left to libpng.
bool unfilter(uint8_t* rows, int height, size_t length) {
    using Pixel [[gnu::vector_size(4), gnu::aligned(1), gnu::may_alias]] = uint8_t;
    using Pixels [[gnu::vector_size(16), gnu::aligned(1), gnu::may_alias]] = uint8_t;
    enum { None, Sub, Up };
    auto from = rows, to = rows;
    for (int y = 0; y < height; y++, from += length, to += length) {
        int filter = *from++;
        size_t x = 0;
        if (filter == None || (filter == Up && y == 0)) {
            std::memmove(to, from, length);
        } else if (filter == Sub) {
            for (Pixel sum{}; x < length; x += 4) *(Pixel*)(to + x) = sum += *(Pixel*)(from + x);
        } else if (filter == Up) {
            for (; x + 16 <= length; x += 16) *(Pixels*)(to + x) = *(Pixels*)(from + x) + *(Pixels*)(to + x - length);
            for (; x < length; x += 4) *(Pixel*)(to + x) = *(Pixel*)(from + x) + *(Pixel*)(to + x - length);
        } else {
            return false;
        }
    }
    return true;
}

// RGBA with eight bits a channel, not interlaced, as all of ours are: libdeflate unpacks it several times as fast as libpng does.
// Empty if it is of another kind, or broken.
Image decodeRgbaPng(std::span<const uint8_t> file, int width, int height) {
    auto text = [&](size_t at, size_t size) { return std::string_view(reinterpret_cast<const char*>(&file[at]), size); };
    if (file.size() < 33 || text(24, 5) != std::string_view("\x08\x06\0\0\0", 5)) return {};
    std::vector<uint8_t> packed;
    for (size_t at = 33, size; at + 12 <= file.size() && text(at + 4, 4) != "IEND"; at += 12 + size) {
        size = uint32_t(number(file, at, 4));
        if (size > file.size() - at - 12 || text(at + 4, 4) == "gAMA") return {};
        if (text(at + 4, 4) == "IDAT") packed.insert(packed.end(), &file[at + 8], &file[at + 8 + size]);
    }
    size_t length = size_t(width) * 4;
    Image image;
    image.pixels = Bulk((length + 1) * height);
    std::unique_ptr<libdeflate_decompressor, decltype(&libdeflate_free_decompressor)> unpacker(libdeflate_alloc_decompressor(), libdeflate_free_decompressor);
    if (libdeflate_zlib_decompress(unpacker.get(), packed.data(), packed.size(), image.pixels.data(), image.pixels.size(), nullptr)) return {};
    if (!unfilter(image.pixels.data(), height, length)) return {};
    image.pixels.shorten(length * height);
    image.width = width;
    image.height = height;
    return image;
}

Image decodeAnyPng(std::span<const uint8_t> file) {
    png_image png{.version = PNG_IMAGE_VERSION};
    if (!png_image_begin_read_from_memory(&png, file.data(), file.size())) return {};
    png.format = PNG_FORMAT_RGBA;
    auto image = Image::blank(int(png.width), int(png.height));
    if (!png_image_finish_read(&png, nullptr, image.pixels.data(), 0, nullptr)) image = {};
    return image;
}

// A JPEG is a chain of segments; one of them begins the frame and tells its size and colours. 0: none does.
size_t frameOf(std::span<const uint8_t> jpeg) {
    for (size_t at = 2; at + 9 < jpeg.size() && jpeg[at] == 0xff; at += 2 + size_t(number(jpeg, at + 2, 2))) {
        while (at + 10 < jpeg.size() && jpeg[at + 1] == 0xff) at++;   // filling
        int kind = jpeg[at + 1];
        if (kind >= 0xc0 && kind <= 0xcf && kind != 0xc4 && kind != 0xc8 && kind != 0xcc) return at;
    }
    return 0;
}

// From CMYK, as made for print, to RGB. A JPEG tells how much of white each ink leaves.
void unprint(Image& image) {
    for (size_t i = 0; i < image.pixels.size(); i += 4) {
        auto p = &image.pixels[i];
        for (int c = 0; c < 3; c++) p[c] = uint8_t((p[c] * p[3] + 127) / 255);
        p[3] = 255;
    }
}

Image decodeJpeg(std::span<const uint8_t> file, int width, int height) {
    bool isForPrint = file[frameOf(file) + 9] == 4;
    auto image = Image::blank(width, height);
    Turbo turbo(tjInitDecompress(), tjDestroy);
    int trouble = tjDecompress2(turbo.get(), file.data(), file.size(), image.pixels.data(), width, 0, height, isForPrint ? TJPF_CMYK : TJPF_RGBA, 0);
    if (trouble && tjGetErrorCode(turbo.get()) != TJERR_WARNING) return {};   // cut off, it still shows something
    if (isForPrint) unprint(image);
    return image;
}
}

Image::Image(int width, int height, Color color) : Image(blank(width, height)) {
    if (color == clear) std::ranges::fill(pixels, 0);
    else for (size_t i = 0; i < pixels.size(); i += 4) {
        pixels[i] = color.r, pixels[i + 1] = color.g, pixels[i + 2] = color.b, pixels[i + 3] = color.a;
    }
}

Image Image::blank(int width, int height) {
    Image image;
    image.width = width;
    image.height = height;
    image.pixels = Bulk(size_t(width) * height * 4);
    return image;
}

Color Image::at(int x, int y) const {
    if (x < 0 || y < 0 || x >= width || y >= height) return clear;
    auto p = &pixels[(size_t(y) * width + x) * 4];
    return {p[0], p[1], p[2], p[3]};
}

void Image::set(int x, int y, Color color) {
    if (x < 0 || y < 0 || x >= width || y >= height) return;
    auto p = &pixels[(size_t(y) * width + x) * 4];
    p[0] = color.r, p[1] = color.g, p[2] = color.b, p[3] = color.a;
}

Image Image::read(const std::string& path) {
    auto file = files::read(path);
    Image image = file ? decode(*file) : Image();
    if (image.empty()) missing("No picture", path);
    return image;
}

Image Image::decode(std::span<const uint8_t> file, bool mayBeHalf) {
    auto size = sizeOf(file);
    if (size == Size()) return {};
    int width = int(size.width), height = int(size.height), share = mayBeHalf ? 2 : 1;
    auto image = isPng(file) ? decodeRgbaPng(file, width, height) : decodeJpeg(file, width / share, height / share);
    if (image.empty() && isPng(file)) image = decodeAnyPng(file);
    image.density = densityOf(file);
    return image;
}

// Made for sharp screens, it has 144 dots to an inch, two to a point. Whatever else cameras and painting programs tell there is
// about paper.
int Image::densityOf(std::span<const uint8_t> file) {
    std::string_view head(reinterpret_cast<const char*>(file.data()), std::min<size_t>(file.size(), 1024));
    bool isSharp = isJpeg(file) ? head.find("JFIF") == 6 && head.find(sharpJpeg) == 13 : head.find(sharpPng) != head.npos;
    return isSharp ? 2 : 1;
}

// A small file can claim any size. One that is beyond reason is no picture, nor is a kind whose size we can't tell beforehand.
Size Image::sizeOf(std::span<const uint8_t> file) {
    constexpr float longestSide = 16384, mostPixels = 8192 * 4096;
    Size size;
    if (isPng(file)) size = {number(file, 16, 4), number(file, 20, 4)};
    else if (auto frame = isJpeg(file) ? frameOf(file) : 0) size = {number(file, frame + 7, 2), number(file, frame + 5, 2)};
    auto [shorter, longer] = std::minmax(size.width, size.height);
    return shorter > 0 && longer <= longestSide && shorter * longer <= mostPixels ? size : Size();
}

bool Image::savePng(const std::string& path) const {
    return save(*this, path, pixels.size() * 5 / 4 + 65536, [this](Bulk& file) {
        png_image png{.version = PNG_IMAGE_VERSION, .width = unsigned(width), .height = unsigned(height), .format = PNG_FORMAT_RGBA, .flags = PNG_IMAGE_FLAG_FAST};
        png_alloc_size_t size = file.size();
        if (!png_image_write_to_memory(&png, file.data(), &size, 0, pixels.data(), 0, nullptr)) return png_alloc_size_t(0);
        if (density == 1) return size;
        auto afterHead = file.data() + 33;
        std::copy_backward(afterHead, file.data() + size, file.data() + size + sharpPng.size());
        std::ranges::copy(sharpPng, afterHead);
        return size + sharpPng.size();
    });
}

bool Image::saveJpeg(const std::string& path, int quality) const {
    // A photo has no alpha: what shines through is dark behind.
    Image opaque = *this;
    for (size_t i = 0; i < pixels.size(); i++) if (i % 4 < 3) opaque.pixels[i] = uint8_t(pixels[i] * pixels[i | 3] / 255);
    return save(opaque, path, tjBufSize(width, height, TJSAMP_420), [&](Bulk& file) {
        Turbo turbo(tjInitCompress(), tjDestroy);
        auto to = file.data();
        unsigned long size = file.size();
        int trouble = tjCompress2(turbo.get(), opaque.pixels.data(), width, 0, height, TJPF_RGBX, &to, &size, TJSAMP_420, quality, TJFLAG_NOREALLOC);
        return trouble ? 0 : size;
    });
}
