/*
 * Shows a story page from its data file, reads it aloud and ends it by itself. build sets up the
 * backdrops, the caption and the figures; began and ended pick the figure that a touch means,
 * react starts its answer, and rest brings it back when the animation is over. The narration runs
 * on the music channel, and gameSchedule polls that channel to learn when the page is done.
 */
#include "Mirel/korean/KoreanStory.h"
#include "common/Caption.h"
#include "common/Paint.h"

namespace {
enum Special { Idles, Waits, Hides };          // until it is tapped
constexpr int answering = 2, stirring = 100, appearing = 200;   // tracks
}

// isAni is true for every number but -1, and y is counted from the top. A figure without a range
// is in reach within 100 points.
KoreanStory::KOREAN_STORY_INFO::KOREAN_STORY_INFO(const Json& item)
    : name(item["name"].text()), at(item["x"].number(), H - item["y"].number()), z(item["z"].integer()),
      isAni(item["isAni"].integer() != -1), special(item["special"].integer()), isSpr(item["isSpr"].integer() == 1),
      range(item["range"].number(100)), moveX(item["moveX"].integer()), speed(item["speed"].integer()) {}

void KoreanStory::build() {
    touchOn = true;                            // while it comes into view, too
    auto page = Json::file(pack(getStoryPath() + "data.json"));
    // Without a page narrationPath stays empty, so open plays no narration.
    if (!page) return;
    musicNo = page["music"].integer();
    setBg(page["bg"].text(), page["speed"].number(), 0, page["bg_obj"]);
    setBg(page["bg2"].text(), page["speed"].number(), 10);
    narrationPath = fmt::format("{}sound/story/narr{}_{}.mp3", gamePath, gameIndex + 1, storyNo + 1);
    log("____ KoreanStory[ initGame ] narrSndPath :: {}", narrationPath);
    addCaption(this, page["narr"]["text"].text(), 10);
    setCharacter(page["data"]);
}

// The front one of those that are drawn where the finger comes down is meant: by the time that it lifts, an ear may have swung aside.
bool KoreanStory::began(const Touch& touch) {
    meant = nullptr;
    // With equal z the later figure wins. The pointer into pageItems holds, because the list
    // doesn't grow after build.
    for (auto& item : pageItems)
        if ((!meant || item.z >= meant->z) && isPaintedAt(item.figure, touch.at, 4)) meant = &item;
    return KoreanFormat::began(touch);
}

// Where the finger has met nobody who can answer now, the first does who has it in reach.
void KoreanStory::ended(const Touch& touch) {
    if (meant && react(*meant)) return;
    for (auto& item : pageItems)
        if (item.figure->position.distance(toLocal(touch.start)) <= item.range && react(item)) return;
}

// A rate of zero leaves one still picture, without riders.
void KoreanStory::setBg(const std::string& name, float rate, int z, const Json& riders) {
    if (name.empty()) return;
    auto holder = add(Layer::create(), {}, z);
    auto first = holder->add(backdrop(getStoryPath() + name));
    if (rate == 0 || first->size.width == 0) return;

    auto second = holder->add(backdrop(getStoryPath() + name));
    // The sign of the rate sets the side of the second copy and the direction. With a width of
    // 1200, rate 60 puts it at 1200 and moves left for 20 seconds; rate -60 puts it at -1200 and
    // moves right for as long. Both copies carry the same riders, so the jump back doesn't show.
    float way = second->position.x = std::copysign(first->size.width, rate);
    for (auto copy : {first, second})
        for (auto entry : riders) {
            KOREAN_STORY_INFO rider(entry);
            if (rider.isSpr) copy->add(packSprite(getStoryPath() + rider.name), rider.at, rider.z);
            else copy->add(packSkeleton(getStoryPath() + rider.name), rider.at, rider.z)->play("1", true);
        }
    holder->run(sequence(moveBy(way / rate, {-way, 0}), place({})).forever());
}

void KoreanStory::setCharacter(const Json& items) {
    for (auto entry : items) {
        KOREAN_STORY_INFO item(entry);
        if (item.name.empty()) continue;
        if (item.isSpr) {
            add(packSprite(getStoryPath() + item.name), item.at, item.z);
            continue;
        }
        item.figure = add(packSkeleton(getStoryPath() + item.name), item.at, item.z);
        int wholeSeconds = item.speed > 0 ? std::abs(item.moveX) / item.speed : 0;
        if (item.moveX) item.figure->run(moveBy(float(wholeSeconds), {item.moveX, 0}));
        item.figure->visible = item.special != Hides;
        if (item.special == Idles) item.figure->play("1", true);
        // The handler keeps an index, since push_back may move the items to new memory. It is
        // taken before the push, so it is the place this item will get.
        item.figure->onComplete([this, i = pageItems.size()](const TrackTime& time) { rest(pageItems[i], time.track); });
        pageItems.push_back(item);
    }
}

// False means that the figure is busy or has no answer, and lets ended go on to the next one. A
// figure with isAni plays animation 2; the others become visible and play animation 1 once.
bool KoreanStory::react(KOREAN_STORY_INFO& item) {
    if (item.isReacting || !(item.isAni || item.special == Waits || item.special == Hides)) return false;
    item.isReacting = true;
    playSpineSound(item.name);
    if (item.isAni) {
        item.figure->playAfresh("2", false, answering);
    } else {
        item.figure->visible = true;
        item.figure->playAfresh("1", false, item.special == Hides ? appearing : stirring);
    }
    return true;
}

// Idle loops also report their ends and are passed over. After an answer the figure idles again,
// after stirring it rests in its setup pose, and after appearing it hides; each can then be tapped
// anew.
void KoreanStory::rest(KOREAN_STORY_INFO& item, int track) {
    if (track == Idle) return;
    item.isReacting = false;
    item.figure->clear();
    item.figure->toSetupPose();
    if (track == answering) item.figure->play("1", true);
    if (track == appearing) item.figure->visible = false;
}

void KoreanStory::playSpineSound(const std::string& name) {
    auto file = fmt::format("sound/story/{}.mp3", name);
    log("path === {}", pack(file));
    wordId = say(file);
    effects::setVolume(wordId, 0.5f);
}

// The check runs ten times a second.
void KoreanStory::open() {
    narrationPath.empty() ? music::stop() : music::play(narrationPath, false);
    every(0.1f, [this](float) { gameSchedule(); });
}

// The narrator falls silent while a touched word is heard, but doesn't wait: whoever touches on and on would never see the next page.
void KoreanStory::gameSchedule() {
    bool isTold = music::isPlaying();
    setMusicVolume(isTold && effects::isPlaying(wordId) ? 0 : musicVolume);
    if (isTold) return;
    // The timer stops first, or each further check would order another endGame during the 2.5
    // seconds.
    stopTimer();
    after(2.5f, [this] { endGame(); });
}
