#include "driver/Sight.h"
#include "story.h"
#include <filesystem>
#include <fstream>
#include <ranges>
#include <set>

// Every story below content/stories/ is read twice in each language: by a hand that touches all that a child sees, and by itself.
// The sheet shows each page in English before it is touched, and in Korean after.
namespace {
struct Book {
    std::string name;
    Theme theme;
    int category, index;
};

// A page as a child meets it: what can be carried goes to whom it belongs, and then everybody is tapped who still answers.
class Explorer {
public:
    Explorer(Child& child, Ref<StoryScene> page) : child(child), page(page), everybody(page->charList) {
        for (auto actor : everybody) actor->body->onStart([awake = awake, actor](const TrackTime&) { awake->insert(actor); }, "touch");
    }

    // The light switch comes last. Then all are tapped who have only now come into view, or have another answer: in the dark, or at
    // a second tap.
    void touchAll() {
        for (bool atSwitches : {false, true}) {
            auto isItsTurn = [&](auto& item) { return item && isOpen() && (item->special == item->LightSwitch) == atSwitches; };
            for (size_t i = 0; i < everybody.size(); i++)
                if (auto& item = page->page.characters[i].drag; isItsTurn(item)) carry(everybody[i]->body, *item);
            for (auto& picture : page->page.pictures | std::views::reverse)   // the front one first; and it may hide another
                if (isItsTurn(picture.drag) && child.sees(picture.name)) carry(child.thing(picture.name), *picture.drag);
            for (auto who : everybody)
                if (answers(who) && (!tapped.contains(who) || page->darkOn || who->toggleState)) tap(who);
        }
    }
    bool isOpen() const { return !page->leaving; }   // a stray touch may lead to another, or to the title

private:
    bool answers(Actor* who) const {
        bool isAsked = !page->page.areas.empty() || !who->part.second.move.empty();
        return isAsked && isOpen() && std::ranges::count(page->charList, who) && Aim(who->body).isThere();
    }
    void carry(const Node* thing, const PageData::Drag& item) {
        awake->clear();
        bool wasDark = page->darkOn;
        if (item.target == item.noTarget) child.tap(thing);
        else if (item.targetRect) child.drag(thing, item.targetRect->middle(), 0.6f);
        else child.drag(thing, page->charList.at(item.target)->body, 0.6f);
        EXPECT_TRUE(!isOpen() || !awake->empty() || page->darkOn != wasDark) << sight::nameOf(thing) << " is carried in vain";
        child.wait(3);
    }
    void tap(Actor* who) {
        awake->clear();
        tapped.insert(who);
        child.tap(who->body);
        EXPECT_TRUE(!isOpen() || awake->contains(who)) << who->part.name << " doesn't answer";
        auto seconds = [](auto& change) { return change ? std::max(0.0f, change->delay1 + change->duration1 + change->delay2 + change->duration2) : 0; };
        child.wait(2.5f + seconds(who->part.zoom) + seconds(who->part.backMove) + (who->part.run ? who->part.run->seconds : 0));
    }

    Child& child;
    Ref<StoryScene> page;
    std::vector<Actor*> everybody;
    std::set<Actor*> tapped;
    std::shared_ptr<std::set<Actor*>> awake = std::make_shared<std::set<Actor*>>();   // whoever has begun to do something since a touch
};

struct Gesture {
    float time, seconds;
    Point at;
};
std::vector<Gesture> gesturesOf(int page) {
    auto script = AutoScript::read(story::folder(), page);
    std::vector<Gesture> all;
    for (auto tap : script.taps) all.push_back({tap.time, 0, tap.at});
    for (auto drag : script.drags) all.push_back({drag.time, drag.seconds, drag.from});
    std::ranges::sort(all, {}, &Gesture::time);
    return all;
}

void openBook(Child& child, const Book& book) {
    chooseStory(book.theme, book.category, book.index, child.language);
    unpackHost(fmt::format("mibe/{}/storyTTS/story{}_{}.zip", themeWord(book.theme), book.category, book.index));
    Util::faceDataList[0].name = child.language == Language::Korean ? "하늘" : "Robin";
    child.pack = story::folder();
    play(StoryMainScene::createScene());
}

bool isRead(StoryScene* page) { return effects::isPlaying(page->narrSoundId) || storyteller.isSpeaking(); }

// Until nobody has read for a while
void hearOut(Child& child, StoryScene* page) {
    for (int quiet = 0; quiet < 15; quiet = isRead(page) ? 0 : quiet + 1) child.wait(0.1f);
}

void readByHand(Child& child) {
    bool isKorean = child.language == Language::Korean;
    child.wait(1.5f).look("title").tap(startButton);
    for (int number = 1, total = 1; number <= total; number++) {
        SCOPED_TRACE(fmt::format("page {}", number));
        Ref<StoryScene> page = untilPage(child, number);
        if (!page->textLabel || Util::toastBox) throw std::runtime_error(fmt::format("page {} can't be read", number));
        total = page->page.total;
        EXPECT_LT(page->textLabel->size.height, 100) << "more than two lines";
        EXPECT_EQ(page->textLabel->style().wrap, 0) << "a line is too long: " << page->textLabel->text();

        child.wait(std::max(2.0f, page->page.narrTime));
        hearOut(child, page);
        if (!isKorean) child.look(fmt::format("page {}", number));
        Explorer explorer(child, page);
        explorer.touchAll();
        if (!explorer.isOpen()) {
            child.until([] { return !engine().isChanging(); });
            auto another = child.first<StoryScene>();
            number = another ? another->pageNo - 1 : 0;
            if (!another) child.tap(startButton);
            continue;
        }
        if (isKorean) child.look(fmt::format("page {}, touched", number));
        child.wait(3);
        isKorean && number == 1 ? child.tap("story_in_bar_icon.png").wait(0.3f).tap("sum_p2.png") : swipeOn(child);
    }
    untilTitle(child);
    auto hasName = [](auto& sentence) { return sentence.find(Util::faceDataList[0].name) != std::string::npos; };
    EXPECT_TRUE(std::ranges::any_of(storyteller.said, hasName)) << "the hero is never called by name";
}

// The story's script touches the pages, and each of its touches is answered.
void listen(Child& child) {
    child.tap(964, 559).tap(startButton);
    for (int number = 1, total = 1; number <= total; number++) {
        SCOPED_TRACE(fmt::format("page {}, by itself", number));
        Ref<StoryScene> page = untilPage(child, number);
        total = page->page.total;
        auto moves = std::make_shared<int>();
        for (auto actor : page->charList) actor->body->onStart([=](const TrackTime&) { ++*moves; }, "walk");
        float now = number == 1 ? story::fadeSeconds : 1;
        auto waitUntil = [&](float time) { child.wait(std::max(0.0f, time - std::exchange(now, std::max(now, time)))); };
        for (auto& [time, seconds, at] : gesturesOf(number)) {
            waitUntil(time + seconds - 0.2f);
            *moves = 0;
            bool wasDark = page->darkOn;
            waitUntil(time + seconds + 0.3f);
            EXPECT_TRUE(*moves > 0 || page->darkOn != wasDark) << fmt::format("nobody answers at ({}, {})", at.x, 614 - at.y);
        }
        bool isHeard = false;
        child.until([&] { return page->leaving || (isHeard = isRead(page), false); });
        EXPECT_FALSE(isHeard) << "it turns before it is read";
    }
    untilTitle(child);
}

// A manuscript tells its place in a line `shelf: ['mirel', 0, 0]`.
bool walkAll() {
    namespace fs = std::filesystem;
    std::error_code none;
    for (auto theme : {Theme::Mirel, Theme::Bexa})
        for (auto& file : fs::directory_iterator("content/stories/" + themeWord(theme), none)) {
            Book book{file.path().stem(), theme};
            std::ifstream lines(file.path());
            for (std::string line; std::getline(lines, line);)
                if (std::sscanf(line.c_str(), " shelf: ['%*[a-z]', %d, %d]", &book.category, &book.index) == 2)
                    Walk(book.name.c_str(), [book](Child& child) {
                        openBook(child, book);
                        readByHand(child);
                        listen(child);
                    });
        }
    return true;
}
[[maybe_unused]] const bool areWalked = walkAll();
}
