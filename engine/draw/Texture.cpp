#include "draw/Texture.h"
#include "base/Log.h"
#include "device/Files.h"
#include "device/Window.h"
#include <GLES2/gl2.h>
#include <GLES2/gl2ext.h>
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

void divide(std::vector<uint8_t>& pixels) {
    for (size_t i = 0; i < pixels.size(); i += 4) {
        unsigned a = pixels[i + 3];
        if (a == 255 || a == 0) continue;
        for (int c = 0; c < 3; c++) pixels[i + c] = uint8_t(std::min(255u, (pixels[i + c] * 255 + a / 2) / a));
    }
}
}

Ref<Texture> Texture::file(const std::string& path) {
    auto key = keyOf(path);
    if (auto known = cache().find(key); known != cache().end()) return known->second;
    auto image = Image::read(key);
    if (image.empty()) return nullptr;
    auto texture = from(image);
    texture->path = key;
    texture->cached = true;
    cache()[key] = texture;
    return texture;
}

Ref<Texture> Texture::decode(std::span<const uint8_t> file, const std::string& name) {
    auto image = Image::decode(file);
    if (image.empty()) {
        log("No picture in the bytes of {}", name);
        return nullptr;
    }
    forget(name);
    auto texture = from(image);
    texture->path = keyOf(name);
    texture->cached = true;
    cache()[texture->path] = texture;
    return texture;
}

Ref<Texture> Texture::from(const Image& image) {
    auto texture = make<Texture>();
    texture->upload(image);
    return texture;
}

Ref<Texture> Texture::canvas(int width, int height) {
    return from(Image(std::max(width, 1), std::max(height, 1)));
}

void Texture::reload(const std::string& path) {
    auto known = cache().find(keyOf(path));
    if (known == cache().end()) return;
    auto image = Image::read(known->first);
    if (!image.empty()) known->second->upload(image);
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

void Texture::upload(const Image& image) {
    window::needContext();
    auto pixels = image.pixels;
    opaque = premultiply(pixels);
    width = image.width;
    height = image.height;
    if (!id) glGenTextures(1, &id);
    glBindTexture(GL_TEXTURE_2D, id);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE, pixels.data());
    for (auto wrap : {GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T}) glTexParameteri(GL_TEXTURE_2D, wrap, GL_CLAMP_TO_EDGE);
    for (auto filter : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER}) glTexParameteri(GL_TEXTURE_2D, filter, GL_LINEAR);
    sampledSoft = true;
}

unsigned Texture::framebuffer() {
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

void Texture::smooth(bool on) { soft = on; }

Image Texture::read() const {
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
    return {pixel.x / texture->width, pixel.y / texture->height};
}
