/*
 * Turns the JSON of one page, and of its auto-play script, into plain structs that need no JSON
 * afterwards. Small converters at the top flip coordinates and tell an absent value from zero. The
 * readers above them in rank are built from these: a character is an entry with more fields, and
 * an entry may hold a drag. PageData::read and AutoScript::read open the files and put the readers
 * together. Nothing is shared between calls.
 */
#include "story/PageData.h"
#include "App.h"
#include "base/Json.h"
#include "device/Files.h"
#include <fmt/core.h>

namespace {
constexpr float height = App::viewHeight;
constexpr int mostEntries = 100;

// For places on the page: the distance from the top becomes the height above the bottom, so y 0
// gives `height`.
Point fromTop(Json x, Json y) { return {x.number(), height - y.number()}; }
// For offsets: only the sign turns. Subtracting from `height` here would shift the distance by a
// whole screen.
Point downwards(Json x, Json y) { return {x.number(), -y.number()}; }
// A Rect starts at its lower left corner, hence `left` with `bottom`. With top 100 and bottom 300
// it begins at height - 300 and is 200 high.
Rect between(Json left, Json top, Json right, Json bottom) {
    return {fromTop(left, bottom), Size(right.number() - left.number(), bottom.number() - top.number())};
}
PageData::Reaction reaction(Json move, Json kind) { return {move.text(), kind.integer()}; }

// What is read of a value, if it is there
template <class Read> auto ifThere(Json value, Read read) -> std::optional<decltype(read(value))> {
    // Null becomes an empty optional, so callers can tell a missing value from a real 0.
    if (value.isNull()) return {};
    return read(value);
}
float number(Json value) { return value.number(); }
int integer(Json value) { return value.integer(); }
std::string text(Json value) { return value.text(); }

// The members "0", "1" and so on, up to the first gap
template <class Read> auto entries(Json list, Read read) {
    std::vector<decltype(read(list))> all;
    // The bound keeps this to the keys "0" to "99", whatever the list holds.
    for (int i = 0; i < mostEntries && list[std::to_string(i)]; i++) all.push_back(read(list[std::to_string(i)]));
    return all;
}

// A flat list, so many values at a time
template <class Read> auto groups(Json list, int length, Read read) {
    // The element type is found by calling `read` with a dummy accessor, whose type differs from
    // the real one below. So `read` must be generic and take its accessor as `auto`.
    std::vector<decltype(read([](int) { return Json(); }))> all;
    // An incomplete group at the end is dropped: 14 values in groups of 4 give three groups, and
    // the last two values are ignored.
    for (int first = 0; first + length <= list.size(); first += length) all.push_back(read([&](int i) { return list[first + i]; }));
    return all;
}

// 1 becomes 0. Zero, and whatever is below it, becomes -1, which is no valid position.
int position(Json fromOne) { return std::max(fromOne.integer(), 0) - 1; }

PageData::Drag readDrag(Json json) {
    PageData::Drag drag{.effect = ifThere(json["effect"], text), .special = json["special"].integer()};
    drag.targetRect = ifThere(json["targetRect"], [](Json r) {
        // Here the file gives left, top, width and height, unlike `between`. Top 100 and height 50
        // put the lower edge at height - 150.
        return Rect(r[0].number(), height - r[1].number() - r[3].number(), r[2].number(), r[3].number());
    });
    // The number counts only where there is no rectangle; beside one, `target` keeps its default
    // 0.
    if (!drag.targetRect) drag.target = json["target"].integer();
    for (auto who : json["charData"]) drag.charData.push_back(position(who));
    // Unlike `charData`, these numbers stay as they are, because their sign tells characters from
    // pictures.
    for (auto what : json["removeData"]) drag.removeData.push_back(what.integer());
    // A special drag takes nothing from the action fields, which keep their empty defaults.
    if (drag.special != PageData::Drag::Plain) return drag;
    drag.action = reaction(json["action"], json["actionVar"]);
    drag.dragAction = json["dragAction"].text();
    return drag;
}

// Each entry sits one unit lower than the file says: y 100 becomes height - 101.
PageData::Entry readEntry(Json json) {
    return {json["name"].text(), fromTop(json["x"], json["y"]) - Point(0, 1), json["z"].integer(), ifThere(json["drag"], readDrag)};
}

// x and y are taken without a flip. If `a_delay` is absent, the second delay is `staysSo`, and
// there is no way back.
PageData::BackChange readBackChange(Json json) {
    return {{json["x"].number(), json["y"].number()}, json["delay"].number(), json["duration"].number(),
            json["a_delay"].number(PageData::BackChange::staysSo), json["a_duration"].number()};
}

// Targets come in two layouts, with a load in groups of 12 or without one in groups of 4. The last
// value of a group is not read in either, but must be counted in the length, or the following
// groups would shift.
PageData::Run readRun(Json json) {
    bool hasLoads = !json["a_targetMove"].isNull();
    auto targets = groups(json[hasLoads ? "a_targetMove" : "a_target"], hasLoads ? 12 : 4, [&](auto at) {
        PageData::Target target{position(at(0)), reaction(at(1), at(2))};
        if (hasLoads) target.load = {at(3).text(), {at(4).number(), at(5).number()}, at(6).integer(), at(7).number(),
                                     downwards(at(8), at(9)), at(10).number()};
        return target;
    });
    return {{json["a_runX"].number(), json["a_runY"].number()}, json["a_runTime"].number(),
            reaction(json["a_runAfter"], json["a_runVar"]), targets};
}

// The entry is read first, since the effect falls back on the character's name. Entrance and run
// exist only if their x is a number.
PageData::Character readCharacter(Json json) {
    PageData::Character who{readEntry(json), reaction(json["first"], json["firstVar"]), reaction(json["second"], json["secondVar"])};
    who.effect = json["effect"].text(who.name);
    who.delay = ifThere(json["delay"], number);
    if (json["runX"].isNumber())
        who.entrance = {downwards(json["runX"], json["runY"]), json["runDelay"].number(), json["runTime"].number(),
                        reaction(json["runAfter"], json["runVar"]), json["runEffect"].text()};
    if (json["a_runX"].isNumber()) who.run = readRun(json);
    who.zoom = ifThere(json["backZoom"], readBackChange);
    // This comes after `backZoom` and replaces it if both are given. A `zoom` of 5 gives a second
    // delay of 3, and `zoomVar` serves as the duration both ways.
    if (float seconds = json["zoomVar"].number(); json["zoom"].isNumber())
        who.zoom = {.duration1 = seconds, .delay2 = json["zoom"].number() - 2, .duration2 = seconds, .fitsWidth = true};
    who.backMove = ifThere(json["backMove"], readBackChange);
    // A box with fewer than four values is ignored, and the character then has no place to wander.
    if (auto box = json["move"]; box.size() >= 4) who.move = between(box[0], box[1], box[2], box[3]);
    return who;
}

PageData::Picture readPicture(Json json) {
    return {readEntry(json), json["backVar"].integer(), json["backSpeed"].integer(), json["action"].integer(), json["motion"].integer(),
            json["distanceY"].number(), json["actionDuration"].number()};
}

PageData::Area readArea(Json json) {
    return {between(json["left"], json["top"], json["right"], json["bottom"]), json["index"].integer(),
            reaction(json["action"], json["actionVar"])};
}

PageData::Speech readSpeech(Json json) {
    if (json["ttsType"].text().empty()) return {};
    return {json["ttsType"].text(), json["text"].text(), json["hasName"].integer() == 1, json["indexName"][0].integer(), json["delay"].integer()};
}

// Recorded and skipped lines each use up a number; spoken ones do not. Types 0, 1, -1, 0 give the
// recorded lines the indices 0 and 2, with "text1" and "text3".
std::vector<PageData::Line> readLines(Json json) {
    std::vector<PageData::Line> lines;
    int used = 0;                          // of the numbered texts
    for (auto type : json["narrIndex"]) {
        auto& line = lines.emplace_back(PageData::Line{type.integer()});
        if (line.narrType == PageData::Recorded) line = {line.narrType, used, json[fmt::format("text{}", used + 1)].text()};
        used += line.narrType == PageData::Recorded || line.narrType == PageData::Skipped;
    }
    return lines;
}
}

// If the file does not hold an object, `isRead` is false, and callers must check it before they
// use the rest.
PageData PageData::read(const std::string& folder, int page) {
    auto json = Json::file(fmt::format("{}story{}_data.json", folder, page));
    return {
        .isRead = json.isObject(), .storyDir = folder,
        .total = json["total"].integer(), .music = json["music"].integer(), .faceColor = json["faceColor"].integer(),
        .effect = json["effect"].text(), .effectOnce = json["effectOnce"].text(),
        .narrTime = json["narrTime"][0].number(), .originName = json["originName"].integer() == 1,
        .ttsInfo = readSpeech(json["ttsInfo"]), .lines = readLines(json),
        .back = json["back"].text(),
        .backVar = json["backVar"].integer(), .backSpeed = json["backSpeed"].integer(), .backZoomJump = json["backZoomJump"].integer(),
        .backTime = json["backTime"].number(), .backZoomTime = json["backZoomTime"].number(), .backZoom = ifThere(json["backZoom"], number),
        .weather = json["weather"].integer(), .weatherVar = ifThere(json["weatherVar"], integer),
        .characters = entries(json["char"], readCharacter), .pictures = entries(json["sprite"], readPicture),
        .areas = entries(json["touch"], readArea),
    };
}

std::string PageData::file(const std::string& name) const { return files::isInside(storyDir + name, storyDir) ? storyDir + name : ""; }

// An `indexName` of 0 puts the name first, 1 puts it last, and other values give nothing unless
// the text is empty. "Bo" and " runs" with 0 make "Bo runs".
std::string PageData::Speech::with(const std::string& name) const {
    if (!hasName) return text;
    return text.empty() || indexName == 0 ? name + text : indexName == 1 ? text + name : "";
}

// The script may be missing. A null Json then yields no taps, no drags and no `next`.
AutoScript AutoScript::read(const std::string& folder, int page) {
    auto path = fmt::format("{}story{}_auto.json", folder, page);
    auto json = files::exists(path) ? Json::file(path) : Json();
    return {
        groups(json["touch"], 3, [](auto at) { return Tap{at(0).number(), fromTop(at(1), at(2))}; }),
        groups(json["drag"], 6, [](auto at) { return Drag{at(0).number(), at(1).number(), fromTop(at(2), at(3)), fromTop(at(4), at(5))}; }),
        ifThere(json["next"], number),
    };
}
