#include "draw/Texture.h"
#include "base/Log.h"
#include "base/Missing.h"
#include "device/Damage.h"
#include "device/Files.h"
#include "device/Window.h"
#include "draw/Batch.h"
#include <GLES2/gl2.h>
#include <GLES2/gl2ext.h>
#include <future>
#include <unordered_map>

namespace {
bool isAwaited = false;

// A picture is found as long as anybody holds it. The cache itself does, from when it is asked for until `forgetUnused`.
struct Known {
    Weak<Texture> texture;
    Ref<Texture> kept;
};

// By their full paths, since the same name means different files when search paths change.
std::unordered_map<std::string, Known>& cache() {
    static auto textures = new std::unordered_map<std::string, Known>;
    return *textures;
}

Texture* known(const std::string& key) {
    auto found = cache().find(key);
    return found == cache().end() ? nullptr : found->second.texture.get();
}

std::string keyOf(const std::string& path) {
    auto full = files::find(path);
    return full.empty() ? path : full;
}

// Mesa's software renderer is quickest when blue comes first.
unsigned pixelOrder() { return Painter::Batch::isByProcessor() ? GL_BGRA_EXT : GL_RGBA; }

// What the graphics chip can hold, in pixels.
float widestPicture() {
    window::needContext();
    static float widest = [] {
        int most;
        glGetIntegerv(GL_MAX_TEXTURE_SIZE, &most);
        return float(most);
    }();
    return widest;
}

// The texture pool: storage of deleted textures, for the next of that size; new memory is slow at first use. A picture that comes
// back soon finds its pixels still there.
struct Storage {
    Size size;
    unsigned id;
    size_t content;       // hash of the file that it shows; 0: of none
    bool opaque;
    size_t pixels() const { return size_t(size.width) * size_t(size.height); }
};
std::vector<Storage> pool;   // the oldest first
size_t pooled = 0;           // pixels

Storage takeFromPool(std::vector<Storage>::iterator found) {
    auto storage = *found;
    pool.erase(found);
    pooled -= storage.pixels();
    return storage;
}

auto inPool(size_t content) { return content ? std::ranges::find(pool, content, &Storage::content) : pool.end(); }

unsigned storageFor(Size size) {
    bool isFilling = pooled > Texture::poolSize / 2;
    auto fitting = std::ranges::find_if(pool, [=](const Storage& storage) { return storage.size == size && (isFilling || !storage.content); });
    if (fitting != pool.end()) return takeFromPool(fitting).id;
    unsigned id;
    glGenTextures(1, &id);
    glBindTexture(GL_TEXTURE_2D, id);
    glTexImage2D(GL_TEXTURE_2D, 0, int(pixelOrder()), int(size.width), int(size.height), 0, pixelOrder(), GL_UNSIGNED_BYTE, nullptr);
    return id;
}

// The texture that is bound. Its storage may still show another.
void wipe(int width, int height) {
    constexpr int strip = 32;
    std::vector<uint8_t> clear(size_t(width) * strip * 4);
    for (int y = 0; y < height; y += strip)
        glTexSubImage2D(GL_TEXTURE_2D, 0, 0, y, width, std::min(strip, height - y), pixelOrder(), GL_UNSIGNED_BYTE, clear.data());
}

void putInPool(Storage storage) {
    constexpr size_t smallest = 1 << 17;
    if (storage.pixels() > Texture::poolSize || (!storage.content && storage.pixels() < smallest)) return glDeleteTextures(1, &storage.id);
    pool.push_back(storage);
    pooled += storage.pixels();
    while (pooled > Texture::poolSize) {
        auto oldest = takeFromPool(pool.begin());
        glDeleteTextures(1, &oldest.id);
    }
}

// Premultiplies them for OpenGL, or soft edges would change their colour. Tells whether all are opaque.
bool prepare(std::span<uint8_t> pixels, bool isPremultiplied = false) {
    constexpr uint32_t both = 0x00ff00ff;         // two of the four channels at a time
    uint32_t common = ~0u;
    bool blueFirst = pixelOrder() == GL_BGRA_EXT;
    auto pixel = reinterpret_cast<uint32_t*>(pixels.data());
    for (auto end = pixel + pixels.size() / 4; pixel < end; pixel++) {
        uint32_t p = *pixel, a = p >> 24;
        common &= p;
        if (a == 0) p = 0;
        else if (a < 255 && !isPremultiplied) {
            auto times = [a](uint32_t channels) {   // a / 255, rounded
                uint32_t product = channels * a + 0x007f007f;
                return (product + 0x00010001 + (product >> 8 & both)) >> 8 & both;
            };
            p = times(p & both) | times(p >> 8 & 0xff) << 8 | a << 24;
        }
        *pixel = blueFirst ? (p & ~both) | (p >> 16 & 0xff) | (p & 0xff) << 16 : p;
    }
    return common >> 24 == 255;
}

// When premultiplied, no colour exceeds its alpha; else some always do, at soft edges. Clear pixels tell nothing: tools
// that make files smaller give them any colour.
bool isPremultiplied(const Bulk& pixels) {
    for (size_t i = 0; i < pixels.size(); i += 4)
        if (pixels[i + 3] && std::max({pixels[i], pixels[i + 1], pixels[i + 2]}) > pixels[i + 3] + 1) return false;
    return true;
}

// Undoes `prepare`.
void restore(Bulk& pixels) {
    bool blueFirst = pixelOrder() == GL_BGRA_EXT;
    for (size_t i = 0; i < pixels.size(); i += 4) {
        auto p = &pixels[i];
        if (blueFirst) std::swap(p[0], p[2]);
        unsigned a = p[3];
        if (a == 255 || a == 0) continue;
        for (int c = 0; c < 3; c++) p[c] = uint8_t(std::min(255u, (p[c] * 255 + a / 2) / a));
    }
}

// Also halves the image, each pixel the mean of four: two rows at a time, while they are in the processor's cache.
bool prepareHalf(Image& image, bool isPremultiplied) {
    auto half = Image::blank(image.width / 2, image.height / 2);
    bool opaque = true;
    size_t length = size_t(image.width) * 4;
    auto to = reinterpret_cast<uint32_t*>(half.pixels.data());
    for (int y = 0; y < half.height; y++) {
        auto rows = &image.pixels[2 * y * length];
        opaque &= prepare({rows, 2 * length}, isPremultiplied);
        auto upper = reinterpret_cast<uint32_t*>(rows), lower = upper + image.width;
        for (auto end = lower; upper < end; upper += 2, lower += 2) {
            auto mean = [=](int shift) {           // of every second channel
                constexpr uint32_t both = 0x00ff00ff, round = 0x00020002;
                return (((upper[0] >> shift & both) + (upper[1] >> shift & both) + (lower[0] >> shift & both) + (lower[1] >> shift & both) + round) >> 2 & both) << shift;
            };
            *to++ = mean(0) | mean(8);
        }
    }
    image = std::move(half);
    return opaque;
}
}

// Pixels on their way to OpenGL. When somebody waits for the picture, a thread of its own makes it ready.
struct Texture::Pixels {
    Image image;
    Size size;            // the file's; the image may have half of it
    int density;
    bool opaque = false, isBroken = false;
    size_t content = 0;   // hash of its file
    std::future<void> work;
    bool isDone() const { return work.wait_for(std::chrono::seconds(0)) != std::future_status::timeout; }

    explicit Pixels(Image picture) : image(std::move(picture)), size(image.width, image.height), density(image.density) {
        work = std::async(std::launch::deferred, [this] { opaque = prepare(image.pixels); });
    }
    Pixels(Size clear, int density) : size(clear), density(density) { work = std::async(std::launch::deferred, [] {}); }   // without an image
    Pixels(std::vector<uint8_t> file, std::string name, bool isPage) : size(Image::sizeOf(file)), density(Image::densityOf(file)) {
        bool isEven = int(size.width) % 2 == 0 && int(size.height) % 2 == 0;
        bool isHalf = isEven && density > 1 && (density > sharpness || std::max(size.width, size.height) > widestPicture());
        content = std::hash<std::string_view>()({reinterpret_cast<const char*>(file.data()), file.size()}) + isPage + 2 * isHalf;
        if (isAwaited) pixelOrder();   // only this thread may ask OpenGL
        bool isThere = inPool(content) != pool.end();
        work = std::async(isAwaited && !isThere ? std::launch::async : std::launch::deferred, [this, file = std::move(file), name = std::move(name), isPage, isHalf] {
            image = Image::decode(file, isHalf);
            isBroken = image.empty();
            if (isBroken) {
                log("The picture {} is broken", name);
                files::onDamage(name);
                image = Image(1, 1);       // clear at any size
            }
            bool isWhole = image.width == int(size.width), isReady = isPage && isPremultiplied(image.pixels);
            opaque = isHalf && isWhole ? prepareHalf(image, isReady) : prepare(image.pixels, isReady);
        });
    }
};

Texture::Texture() = default;

void Texture::decodeBeside() {
    isAwaited = true;
}

Ref<Texture> Texture::file(const std::string& path, bool isPage) {
    auto key = keyOf(path);
    if (auto texture = known(key)) {
        texture->cached = true;
        return cache()[key].kept = texture;
    }
    auto file = files::read(key);
    if (file) return decode(std::move(*file), key, isPage);
    missing("No picture", path);
    return nullptr;
}

Ref<Texture> Texture::decode(std::vector<uint8_t> file, const std::string& name, bool isPage) {
    if (Image::sizeOf(file) == Size()) {
        missing("No picture in the bytes of", name);
        files::onDamage(name);
        return nullptr;
    }
    forget(name);
    auto texture = make<Texture>();
    texture->path = keyOf(name);
    texture->cached = true;
    texture->isPage = isPage;
    texture->take(std::make_shared<Pixels>(std::move(file), name, isPage));
    cache()[texture->path] = {texture, texture};
    return texture;
}

Ref<Texture> Texture::from(const Image& image) {
    auto texture = make<Texture>();
    texture->take(std::make_shared<Pixels>(image));
    return texture;
}

Ref<Texture> Texture::canvas(int width, int height, int density) {
    auto texture = make<Texture>();
    texture->take(std::make_shared<Pixels>(Size(std::max(width, 1), std::max(height, 1)) * density, density));
    return texture;
}

void Texture::reload(const std::string& path) {
    auto texture = known(keyOf(path));
    if (!texture) return;
    auto file = files::read(texture->path);
    if (file && Image::sizeOf(*file) != Size()) texture->take(std::make_shared<Pixels>(std::move(*file), path, texture->isPage));
}

// What is still shown goes as soon as it no longer is: a scene that fades out takes its pictures with it.
void Texture::forgetUnused() {
    for (auto& [key, entry] : cache())
        if (auto texture = std::exchange(entry.kept, nullptr)) texture->cached = false;
    std::erase_if(cache(), [](auto& entry) { return !entry.second.texture; });
}

void Texture::forget(const std::string& path) {
    auto key = keyOf(path);
    if (auto texture = known(key)) texture->cached = false;
    cache().erase(key);
}

void Texture::take(std::shared_ptr<Pixels> pixels) {
    waiting = pixels;
    width = int(pixels->size.width);
    height = int(pixels->size.height);
    density = pixels->density;
}

void Texture::ready() {
    if (!waiting) return;
    window::needContext();
    if (auto found = inPool(waiting->content); found != pool.end()) {
        auto storage = takeFromPool(found);
        releaseStorage();
        id = storage.id, room = storage.size, content = storage.content, opaque = storage.opaque;
        glBindTexture(GL_TEXTURE_2D, id);
    } else show(*waiting);
    for (auto wrap : {GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T}) glTexParameteri(GL_TEXTURE_2D, wrap, GL_CLAMP_TO_EDGE);
    for (auto filter : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER}) glTexParameteri(GL_TEXTURE_2D, filter, GL_LINEAR);
    sampledSoft = true;
    waiting = nullptr;
    Painter::Batch::picturesChanged++;
}

void Texture::show(Pixels& pixels) {
    pixels.work.get();
    auto& image = pixels.image;
    if (Size needed = image.empty() ? pixels.size : Size(image.width, image.height); room != needed) {
        releaseStorage();
        id = storageFor(room = needed);
    }
    opaque = pixels.opaque;
    content = pixels.isBroken ? 0 : pixels.content;   // so that a broken one is reported each time
    glBindTexture(GL_TEXTURE_2D, id);
    if (image.empty()) wipe(width, height);
    else glTexSubImage2D(GL_TEXTURE_2D, 0, 0, 0, image.width, image.height, pixelOrder(), GL_UNSIGNED_BYTE, image.pixels.data());
}

// A large sheet takes as long as several pictures: better now, as its scene comes in, than in the midst of the game.
bool Texture::readyAhead() {
    bool isMoreToCome = false;
    for (auto& [key, entry] : cache()) {
        auto texture = entry.texture.get();
        if (!texture || !texture->waiting) continue;
        isMoreToCome = true;
        if (!texture->waiting->isDone()) continue;
        texture->ready();
        break;
    }
    return isMoreToCome;
}

// One without a stencil, since that is quicker to draw on, and one with it for clips.
unsigned Texture::framebuffer(bool withStencil) {
    ready();
    content = 0;
    auto& target = targets[withStencil];
    if (target) return target;
    glGenFramebuffers(1, &target);
    glBindFramebuffer(GL_FRAMEBUFFER, target);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, id, 0);
    if (!withStencil) return target;
    glGenRenderbuffers(1, &stencil);
    glBindRenderbuffer(GL_RENDERBUFFER, stencil);
    glRenderbufferStorage(GL_RENDERBUFFER, GL_DEPTH24_STENCIL8_OES, int(room.width), int(room.height));
    for (auto part : {GL_DEPTH_ATTACHMENT, GL_STENCIL_ATTACHMENT}) glFramebufferRenderbuffer(GL_FRAMEBUFFER, part, GL_RENDERBUFFER, stencil);
    return target;
}

void Texture::releaseStorage() {
    if (!id) return;
    glDeleteFramebuffers(2, targets);
    glDeleteRenderbuffers(1, &stencil);
    targets[0] = targets[1] = stencil = 0;
    putInPool({room, std::exchange(id, 0), std::exchange(content, 0), opaque});
}

Texture::~Texture() { releaseStorage(); }

Image Texture::read() {
    auto target = framebuffer();
    auto image = Image::blank(int(room.width), int(room.height));
    int before;
    glGetIntegerv(GL_FRAMEBUFFER_BINDING, &before);
    glBindFramebuffer(GL_FRAMEBUFFER, target);
    glReadPixels(0, 0, image.width, image.height, pixelOrder(), GL_UNSIGNED_BYTE, image.pixels.data());
    glBindFramebuffer(GL_FRAMEBUFFER, unsigned(before));
    restore(image.pixels);
    image.density = image.width * density / width;
    return image;
}

Ref<Frame> Frame::whole(Ref<Texture> texture) {
    return texture ? part(texture, {{}, texture->size()}) : nullptr;
}

Ref<Frame> Frame::part(Ref<Texture> texture, Rect place) {
    auto frame = make<Frame>();
    frame->texture = texture;
    frame->place = place;
    frame->size = place.size();
    frame->sheet = texture->size();
    return frame;
}

Ref<Frame> Frame::file(const std::string& path) { return whole(Texture::file(path)); }

Rect Frame::trimmed() const {
    Size part = turned ? Size(place.height, place.width) : place.size();
    return {size.middle() + offset - part.middle(), part};
}

Point Frame::uv(Point p) const {
    auto box = trimmed();
    float right = p.x - box.x, down = box.top() - p.y;
    Point there = turned ? Point(place.right() - down, place.y + right) : Point(place.x + right, place.y + down);
    return {there.x / sheet.width, there.y / sheet.height};
}
