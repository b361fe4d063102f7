/*
 * Makes face pictures with a tint and stickers, and saves a group of them together with their
 * stored keys. New files first go to a folder of their own, and finish() adds the list of keys if
 * every picture succeeded. Then finishSaving() moves the files into place, stores the keys and
 * removes the folder; without the list it only removes the folder. A saving cut short after the
 * list was written is completed by the next call.
 */
#include "Faces.h"
#include "RSC.h"
#include "device/Files.h"
#include "device/Store.h"
#include "draw/Canvas.h"
#include <sstream>

namespace faces {
namespace {
// Indexed by Colour, so the rows must stay in the order of that enum.
const struct {
    float hue, saturation;
    const char* prefix;
    Look inStories;
} colours[] = {
    {0, 0, "", {}},
    {22, 0.3f, "y", {Yellow, 2, 4, 0.7f}},
    {-21, 0.1f, "r", {Red, 6, 6, 0.7f, false}},
    {180, 0.1f, "b", {Blue, 4, 5, 0.7f}},
    {87, 0.1f, "g", {Green}},
};
constexpr const char* upperStickerFiles[] = {"face_heart", "face_thunder", "face_moon", "face_star", "face_leaf", "face_fire"};
constexpr const char* underStickerFiles[] = {"heart", "bing", "flower", "shy", "drop", "light"};

// New pictures wait here. The list of keys is written last: once it is there, the saving counts.
std::string aside(const std::string& name = "") { return files::writable() + "new_faces/" + name; }
constexpr const char* keyList = ".keys";
}

std::string originPath(int slot, int face) { return fmt::format("{}origin_face{}_{}.png", files::writable(), slot, face); }

// The prefix keeps the tints apart: yellow, slot 2, face 3 gives y_face2_3.png.
std::string tintedPath(Colour colour, int slot, int face) {
    return fmt::format("{}{}_face{}_{}.png", files::writable(), colours[colour].prefix, slot, face);
}

Ref<Sprite> decorated(const std::string& picture, const Look& look) {
    auto face = Sprite::file(picture);
    if (look.colour != Plain) {
        face->SetH(colours[look.colour].hue);
        face->SetS(colours[look.colour].saturation);
    }
    auto stick = [&](const char* sticker, float x, float y) {
        face->add(Sprite::file(commonImage(fmt::format("customFace/{}.png", sticker))), {face->size.width * x, face->size.height * y});
    };
    // Stickers count from 1 and 0 means none: an upper of 2 takes entry 1, face_thunder.
    if (look.upper) stick(upperStickerFiles[look.upper - 1], 0.5f, look.upperHeight);
    if (look.under) stick(underStickerFiles[look.under - 1], 0.3f, 0.28f);
    if (look.under && look.bothCheeks) stick(underStickerFiles[look.under - 1], 0.7f, 0.28f);
    return face;
}

// Settles what an earlier saving left behind, so that its files don't mix with the new ones.
Saving::Saving() { finishSaving(); }

void Saving::add(const std::string& path, const std::string& picture, const Look& look) {
    auto face = decorated(picture, look);
    // One failure lasts: later pictures are skipped, and finish() then writes no list.
    isWhole = isWhole && face->picture();
    if (!isWhole) return;
    face->position = face->middle();
    auto canvas = Canvas::create(int(face->size.width), int(face->size.height), face->picture()->texture->density);
    canvas->paint(face);

    // Games take a face's last byte for how far to move it, so the new picture ends as its source does.
    auto file = aside(path.substr(path.rfind('/') + 1)), source = files::readText(picture);
    // The order counts: source must not be empty before back() is called, and the PNG must be
    // written before it is read again and lengthened by one byte.
    isWhole = !source.empty() && canvas->savePng(file) && files::write(file, files::readText(file) + source.back());
}

void Saving::addTinted(Colour colour, int slot, int face, const std::string& picture) {
    add(tintedPath(colour, slot, face), picture, colours[colour].inStories);
}

bool Saving::finish() {
    std::string lines;
    for (auto& [key, value] : keys) lines += fmt::format("{} {}\n", key, value);
    if (isWhole) files::write(aside(keyList), lines);
    return finishSaving();
}

bool finishSaving() {
    bool isSaved = files::exists(aside(keyList));
    // After an interruption only the files not yet moved are still here, so the loop carries on
    // with the rest.
    for (auto& name : files::list(aside())) {
        isSaved = isSaved && files::move(aside(name), files::writable() + name);
        if (isSaved) Texture::reload(files::writable() + name);
    }
    if (isSaved) {
        std::istringstream lines(files::readText(aside(keyList)));
        std::string key;
        // Reading stops at white space, so a key must not contain any, and its value must be a
        // whole number.
        for (int value; lines >> key >> value;) store::set(key, value);
        store::flush();
    }
    // Comes after the flush: if the program ends before this, the list is still there and the same
    // keys are simply set again.
    files::remove(aside());
    return isSaved;
}
}
