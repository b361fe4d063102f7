/*
 * Reads sprite sheets into one table of frames by name. `load` takes the main plist and then its
 * further pages; `loadPage` finds the texture, lets `read` translate the layout of the sheet's
 * format into a Frame, and enters it under its name and aliases. Each entry notes the main plist,
 * by which `unload` finds it.
 */
#include "draw/Sheet.h"
#include "base/Log.h"
#include "base/Missing.h"
#include "base/Plist.h"
#include "device/Files.h"
#include <unordered_map>

namespace {
struct Entry { Ref<Frame> frame; std::string sheet; };

std::unordered_map<std::string, Entry>& known() {
    // Never freed, so that no static destructor drops textures when the process ends.
    static auto frames = new std::unordered_map<std::string, Entry>;
    return *frames;
}

// Some sheets pack pictures by their outlines, so that each reaches into the rectangles of others.
void readOutline(const Plist& d, Frame& frame) {
    auto corners = d["vertices"].numbers();
    float points = 1.0f / float(frame.texture->density);
    // Sheets count pixels from the top, frames points from the bottom: at density 2 and a height
    // of 50, a y of 30 becomes 50 - 15 = 35.
    for (size_t i = 0; i + 1 < corners.size(); i += 2) frame.outline.push_back({corners[i] * points, frame.size.height - corners[i + 1] * points});
    for (float corner : d["triangles"].numbers()) {
        // One bad index drops all triangles, and `Painter::quad` then draws the plain rectangle.
        // Written as a negation, the test catches NaN, too.
        if (!(corner >= 0 && corner < float(frame.outline.size()))) return frame.triangles.clear();
        frame.triangles.push_back(uint16_t(corner));
    }
}

// In pixels, as sheets count. `part` is the trimmed picture's place in the texture, with the size that it has unturned.
Ref<Frame> frameOf(Texture* texture, Rect part, bool turned, Point offset, Point size) {
    // A picture of 30 by 50 that was turned takes up 50 by 30 in the texture.
    if (turned) std::swap(part.width, part.height);
    float points = 1.0f / float(texture->density);
    auto frame = Frame::part(texture, {Point(part.x, part.y) * points, part.size() * points});
    frame->turned = turned;
    frame->offset = offset * points;
    frame->size = Size(std::abs(size.x), std::abs(size.y)) * points;
    return frame;
}

Ref<Frame> read(const Plist& d, int format, Texture* texture) {
    switch (format) {
    case 0:
        return frameOf(texture, {d["x"].number(), d["y"].number(), d["width"].number(), d["height"].number()}, false,
                       {d["offsetX"].number(), d["offsetY"].number()}, {d["originalWidth"].number(), d["originalHeight"].number()});
    case 1:
    case 2:
        return frameOf(texture, d["frame"].box(), d["rotated"].flag(), d["offset"].pair(), d["sourceSize"].pair());
    default:
        auto part = d["textureRect"].box();
        if (Point size = d["spriteSize"].pair(); size != Point()) part = {part.x, part.y, size.x, size.y};   // some tools turn the rectangle, too
        return frameOf(texture, part, d["textureRotated"].flag(), d["spriteOffset"].pair(), d["spriteSourceSize"].pair());
    }
}

// As the sheet says; or the picture was moved or converted since, and lies beside it.
std::string pictureOf(const std::string& plist, const std::string& told) {
    // Without a slash, npos + 1 wraps to 0: the folder is empty and `own` is the whole path.
    auto folder = plist.substr(0, plist.rfind('/') + 1), own = plist.substr(folder.size());
    if (!told.empty() && files::exists(folder + told)) return folder + told;
    // Endings come off one by one: "hero.pvr.ccz" tries hero.pvr.ccz, hero.pvr and hero, each with
    // .png and then .jpg. After the told name the plist's own gets the same treatment.
    for (auto name : {told.substr(told.find_last_of("/\\") + 1), own})
        for (; !name.empty(); name.resize(name.find('.') == std::string::npos ? 0 : name.rfind('.')))
            for (auto suffix : {".png", ".jpg"})
                if (files::exists(folder + name + suffix)) return folder + name + suffix;
    return folder + own.substr(0, own.rfind('.')) + ".png";
}

void loadPage(const Plist& file, const std::string& plist, const std::string& picture, const std::string& sheet) {
    auto about = file["metadata"];
    auto texture = Texture::file(files::exists(picture) ? picture : pictureOf(plist, about["textureFileName"].text()), about["premultiplyAlpha"].flag());
    // Nothing is entered without a texture, so frames known by these names before stay.
    if (!texture) return;

    int format = int(about["format"].number());
    for (auto& [name, entry] : file["frames"].members()) {
        auto frame = read(entry, format, texture);
        frame->name = name;
        readOutline(entry, *frame);
        // Replaces the sheet along with the frame, so unloading the earlier sheet leaves this
        // entry alone.
        known()[name] = {frame, sheet};
        for (auto& alias : entry["aliases"].items()) known()[alias.text()] = {frame, sheet};
    }
}
}

void sheets::load(const std::string& plist, const std::string& picture) {
    auto file = Plist::file(plist);
    if (!file) return missing("No sheet", plist);
    loadPage(file, plist, picture, plist);
    for (auto& further : file["metadata"]["relatedMultiPackFiles"].items()) {
        auto page = plist.substr(0, plist.rfind('/') + 1) + further.text();
        // Further pages are entered under the main plist's name, so one `unload` of that removes
        // them all.
        if (auto file = Plist::file(page)) loadPage(file, page, "", plist);
        else missing("No sheet", page);
    }
}

void sheets::unload(const std::string& plist) {
    // Only the table lets go here; a frame that someone else still holds by a Ref lives on.
    std::erase_if(known(), [&](auto& entry) { return entry.second.sheet == plist; });
}

void sheets::add(const std::string& name, Ref<Frame> frame) {
    // A null frame is ignored and doesn't wipe what the name stood for.
    if (frame) known()[name] = {frame, ""};
}

Ref<Frame> sheets::find(const std::string& name) {
    auto entry = known().find(name);
    if (entry != known().end()) return entry->second.frame;
    missing("No frame", name);
    return nullptr;
}

bool sheets::has(const std::string& name) { return known().contains(name); }

void sheets::clear() { known().clear(); }
