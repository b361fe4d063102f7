#include "draw/Sheet.h"
#include "base/Log.h"
#include "base/Plist.h"
#include "device/Files.h"
#include <unordered_map>

namespace {
struct Entry { Ref<Frame> frame; std::string sheet; };

std::unordered_map<std::string, Entry>& known() {
    static auto frames = new std::unordered_map<std::string, Entry>;
    return *frames;
}

// `part` is the trimmed picture's place in the texture, with the size that it has unturned.
Ref<Frame> frameOf(Texture* texture, Rect part, bool turned, Point offset, Point size) {
    if (turned) std::swap(part.width, part.height);
    auto frame = Frame::part(texture, part);
    frame->turned = turned;
    frame->offset = offset;
    frame->size = {std::abs(size.x), std::abs(size.y)};
    return frame;
}

Ref<Frame> read(const Plist& d, int format, Texture* texture) {
    switch (format) {
    case 0:
        return frameOf(texture, {d.number("x"), d.number("y"), d.number("width"), d.number("height")}, false,
                       {d.number("offsetX"), d.number("offsetY")}, {d.number("originalWidth"), d.number("originalHeight")});
    case 1:
    case 2:
        return frameOf(texture, d.numbers("frame"), d.isSet("rotated"), d.pair("offset"), d.pair("sourceSize"));
    default:
        return frameOf(texture, d.numbers("textureRect"), d.isSet("textureRotated"), d.pair("spriteOffset"), d.pair("spriteSourceSize"));
    }
}
}

void sheets::load(const std::string& plist, const std::string& picture) {
    pugi::xml_document file;
    auto text = files::read(plist);
    if (!text || !file.load_buffer(text->data(), text->size())) return log("No sheet {}", plist);
    Plist root = Plist::root(file), about{root["metadata"]}, frames{root["frames"]};

    auto path = picture.empty() ? plist.substr(0, plist.rfind('/') + 1) + about["textureFileName"].child_value() : picture;
    if (path.ends_with('/') || path.empty() || !files::exists(path)) path = plist.substr(0, plist.rfind('.')) + ".png";
    auto texture = Texture::file(path, about.isSet("premultiplyAlpha"));
    if (!texture) return;

    int format = about["format"].text().as_int();
    for (auto key : frames.node.children("key")) {
        Plist entry{key.next_sibling()};
        auto frame = read(entry, format, texture);
        frame->name = key.child_value();
        known()[frame->name] = {frame, plist};
        for (auto alias : entry["aliases"].children("string")) known()[alias.child_value()] = {frame, plist};
    }
}

void sheets::unload(const std::string& plist) {
    std::erase_if(known(), [&](auto& entry) { return entry.second.sheet == plist; });
}

void sheets::add(const std::string& name, Ref<Frame> frame) {
    if (frame) known()[name] = {frame, ""};
}

Ref<Frame> sheets::find(const std::string& name) {
    auto entry = known().find(name);
    if (entry != known().end()) return entry->second.frame;
    log("No frame {}", name);
    return nullptr;
}

bool sheets::has(const std::string& name) { return known().contains(name); }

void sheets::clear() { known().clear(); }
