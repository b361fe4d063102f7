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

std::vector<float> numbers(const char* text) {
    std::vector<float> all;
    for (char* end; ; text = end) {
        float number = std::strtof(text, &end);
        if (end == text) return all;
        all.push_back(number);
    }
}

// Some sheets pack pictures by their outlines, so that each reaches into the rectangles of others.
void readOutline(const Plist& d, Frame& frame) {
    auto corners = numbers(d["vertices"].child_value());
    for (size_t i = 0; i + 1 < corners.size(); i += 2) frame.outline.push_back({corners[i], frame.size.height - corners[i + 1]});
    for (float corner : numbers(d["triangles"].child_value())) {
        if (!(corner >= 0 && corner < float(frame.outline.size()))) return frame.triangles.clear();
        frame.triangles.push_back(uint16_t(corner));
    }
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
        auto part = d.numbers("textureRect");
        if (Point size = d.pair("spriteSize"); size != Point()) part = {part.x, part.y, size.x, size.y};   // some tools turn the rectangle, too
        return frameOf(texture, part, d.isSet("textureRotated"), d.pair("spriteOffset"), d.pair("spriteSourceSize"));
    }
}

// As the sheet says; or the picture was moved or converted since, and lies beside it.
std::string pictureOf(const std::string& plist, const std::string& told) {
    auto folder = plist.substr(0, plist.rfind('/') + 1), own = plist.substr(folder.size());
    if (!told.empty() && files::exists(folder + told)) return folder + told;
    for (auto name : {told.substr(told.find_last_of("/\\") + 1), own})
        for (; !name.empty(); name.resize(name.find('.') == std::string::npos ? 0 : name.rfind('.')))
            for (auto suffix : {".png", ".jpg"})
                if (files::exists(folder + name + suffix)) return folder + name + suffix;
    return folder + own.substr(0, own.rfind('.')) + ".png";
}
}

void sheets::load(const std::string& plist, const std::string& picture) {
    pugi::xml_document file;
    auto text = files::read(plist);
    if (!text || !file.load_buffer(text->data(), text->size())) return log("No sheet {}", plist);
    Plist root = Plist::root(file), about{root["metadata"]}, frames{root["frames"]};

    auto texture = Texture::file(files::exists(picture) ? picture : pictureOf(plist, about["textureFileName"].child_value()), about.isSet("premultiplyAlpha"));
    if (!texture) return;

    int format = about["format"].text().as_int();
    for (auto key : frames.node.children("key")) {
        Plist entry{key.next_sibling()};
        auto frame = read(entry, format, texture);
        frame->name = key.child_value();
        readOutline(entry, *frame);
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
