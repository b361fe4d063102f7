#include "draw/Texture.h"
#include "base/Log.h"
#include "device/Files.h"
#include "device/Window.h"
#include <GLES2/gl2.h>
#include <GLES2/gl2ext.h>
#include <future>
#include <unordered_map>

namespace {
// By their full paths, since the same name means different files when search paths change.
std::unordered_map<std::string, Ref<Texture>>& cache() {
    static auto textures = new std::unordered_map<std::string, Ref<Texture>>;
    return *textures;
}

std::string keyOf(const std::string& path) {
    auto full = files::find(path);
    return full.empty() ? path : full;
}

// Pictures are drawn premultiplied, so that soft edges keep their colour.
bool premultiply(std::vector<uint8_t>& pixels) {
    bool opaque = true;
    for (size_t i = 0; i < pixels.size(); i += 4) {
        unsigned a = pixels[i + 3];
        if (a == 255) continue;
        opaque = false;
        for (int c = 0; c < 3; c++) pixels[i + c] = uint8_t((pixels[i + c] * a + 127) / 255);
    }
    return opaque;
}

// Then no colour is stronger than its alpha; elsewhere, at the soft edges of a picture, some always are.
bool isPremultiplied(const std::vector<uint8_t>& pixels) {
    for (size_t i = 0; i < pixels.size(); i += 4)
        if (std::max({pixels[i], pixels[i + 1], pixels[i + 2]}) > pixels[i + 3] + 1) return false;
    return true;
}

void divide(std::vector<uint8_t>& pixels) {
    for (size_t i = 0; i < pixels.size(); i += 4) {
        unsigned a = pixels[i + 3];
        if (a == 255 || a == 0) continue;
        for (int c = 0; c < 3; c++) pixels[i + c] = uint8_t(std::min(255u, (pixels[i + c] * 255 + a / 2) / a));
    }
}
}

// What OpenGL shall have. With a window, somebody waits for the picture: a thread of its own decodes it.
struct Texture::Pixels {
    Image image;                           // premultiplied
    Size size;
    bool opaque = false;
    std::future<void> decoding;

    explicit Pixels(Image picture) : image(std::move(picture)), size(image.width, image.height) {
        opaque = premultiply(image.pixels);
    }
    Pixels(std::vector<uint8_t> file, std::string name, bool isPage) : size(Image::sizeOf(file)) {
        auto decode = [this, file = std::move(file), name = std::move(name), isPage] {
            image = Image::decode(file);
            if (image.empty()) log("The picture {} is broken", name);
            if (image.empty()) image = Image(std::max(1, int(size.width)), std::max(1, int(size.height)));
            if (isPage && isPremultiplied(image.pixels)) return;
            opaque = premultiply(image.pixels);
        };
        decoding = std::async(window::isOpen() ? std::launch::async : std::launch::deferred, std::move(decode));
    }
    Image& ready() {
        if (decoding.valid()) decoding.get();
        return image;
    }
};

Texture::Texture() = default;

Ref<Texture> Texture::file(const std::string& path, bool isPage) {
    auto key = keyOf(path);
    if (auto known = cache().find(key); known != cache().end()) return known->second;
    auto file = files::read(key);
    if (file) return decode(*file, key, isPage);
    log("No picture {}", path);
    return nullptr;
}

Ref<Texture> Texture::decode(std::span<const uint8_t> file, const std::string& name, bool isPage) {
    if (Image::sizeOf(file) == Size()) {
        log("No picture in the bytes of {}", name);
        return nullptr;
    }
    forget(name);
    auto texture = make<Texture>();
    texture->path = keyOf(name);
    texture->cached = true;
    texture->isPage = isPage;
    texture->take(std::make_shared<Pixels>(std::vector(file.begin(), file.end()), name, isPage));
    cache()[texture->path] = texture;
    return texture;
}

Ref<Texture> Texture::from(const Image& image) {
    auto texture = make<Texture>();
    texture->take(std::make_shared<Pixels>(image));
    return texture;
}

Ref<Texture> Texture::canvas(int width, int height) {
    return from(Image(std::max(width, 1), std::max(height, 1)));
}

void Texture::reload(const std::string& path) {
    auto known = cache().find(keyOf(path));
    if (known == cache().end()) return;
    auto file = files::read(known->first);
    if (file && Image::sizeOf(*file) != Size()) known->second->take(std::make_shared<Pixels>(std::move(*file), path, known->second->isPage));
}

void Texture::forgetUnused() {
    std::erase_if(cache(), [](auto& entry) { return entry.second->holders() == 1; });
}

void Texture::forget(const std::string& path) {
    auto known = cache().find(keyOf(path));
    if (known == cache().end()) return;
    known->second->cached = false;
    cache().erase(known);
}

void Texture::take(std::shared_ptr<Pixels> pixels) {
    waiting = pixels;
    width = int(pixels->size.width);
    height = int(pixels->size.height);
}

void Texture::ready() {
    if (!waiting) return;
    window::needContext();
    auto& image = waiting->ready();
    opaque = waiting->opaque;
    if (!id) glGenTextures(1, &id);
    glBindTexture(GL_TEXTURE_2D, id);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, image.width, image.height, 0, GL_RGBA, GL_UNSIGNED_BYTE, image.pixels.data());
    for (auto wrap : {GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T}) glTexParameteri(GL_TEXTURE_2D, wrap, GL_CLAMP_TO_EDGE);
    for (auto filter : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER}) glTexParameteri(GL_TEXTURE_2D, filter, GL_LINEAR);
    sampledSoft = true;
    waiting = nullptr;
}

unsigned Texture::framebuffer() {
    ready();
    if (target) return target;
    glGenFramebuffers(1, &target);
    glBindFramebuffer(GL_FRAMEBUFFER, target);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, id, 0);
    return target;
}

void Texture::needStencil() {
    if (stencil) return;
    glGenRenderbuffers(1, &stencil);
    glBindRenderbuffer(GL_RENDERBUFFER, stencil);
    glRenderbufferStorage(GL_RENDERBUFFER, GL_DEPTH24_STENCIL8_OES, width, height);
    for (auto part : {GL_DEPTH_ATTACHMENT, GL_STENCIL_ATTACHMENT}) {
        glFramebufferRenderbuffer(GL_FRAMEBUFFER, part, GL_RENDERBUFFER, stencil);
    }
}

Texture::~Texture() {
    if (target) glDeleteFramebuffers(1, &target);
    if (stencil) glDeleteRenderbuffers(1, &stencil);
    if (id) glDeleteTextures(1, &id);
}

Image Texture::read() const {
    if (waiting) {
        auto image = waiting->ready();
        divide(image.pixels);
        return image;
    }
    Image image(width, height);
    glBindFramebuffer(GL_FRAMEBUFFER, const_cast<Texture*>(this)->framebuffer());
    glReadPixels(0, 0, width, height, GL_RGBA, GL_UNSIGNED_BYTE, image.pixels.data());
    divide(image.pixels);
    return image;
}

Ref<Frame> Frame::whole(Ref<Texture> texture) {
    return texture ? part(texture, {{}, texture->size()}) : nullptr;
}

Ref<Frame> Frame::part(Ref<Texture> texture, Rect pixels) {
    auto frame = make<Frame>();
    frame->texture = texture;
    frame->pixels = pixels;
    frame->size = pixels.size();
    frame->sheet = texture->size();
    return frame;
}

Ref<Frame> Frame::file(const std::string& path) { return whole(Texture::file(path)); }

Rect Frame::trimmed() const {
    Size part = turned ? Size(pixels.height, pixels.width) : pixels.size();
    return {size.middle() + offset - part.middle(), part};
}

Point Frame::uv(Point p) const {
    auto box = trimmed();
    float right = p.x - box.x, down = box.top() - p.y;
    Point pixel = turned ? Point(pixels.right() - down, pixels.y + right) : Point(pixels.x + right, pixels.y + down);
    return {pixel.x / sheet.width, pixel.y / sheet.height};
}
