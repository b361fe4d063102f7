/*
 * Builds the title screen of the open story and prepares what its pages need. The constructor
 * reads the roles, then casts players from the family, then draws the figures, and each step needs
 * the one before. The cast lives in `Util::storyCast` as positions in `faceDataList`, where the
 * selection layer's answer changes it and the pages find it later. Starting stores the hero's
 * name, refills the picture caches and opens page 1.
 */
#include "story/StoryMainScene.h"
#include "Sounds.h"
#include "base/Json.h"
#include "base/Text.h"
#include "common/FinalConsonant.h"
#include "common/Home.h"
#include "common/MyMenuItem.h"
#include "device/Store.h"
#include "story/Story.h"
#include "story/StoryScene.h"
#include "task/Motions.h"
#include "task/MoveBackGround.h"
#include <numeric>

namespace {
constexpr size_t mostRoles = 5, longestRoleName = 29;   // bytes
constexpr Size roleBox{171, 275}, startBox{300, 70};
constexpr float rowHeight = 340, roleSpacing = 190, besideBook = 20, coverSeconds = 40;
constexpr float beforeAutoStart = 4, whileTitleIsSaid = 2;
constexpr int off = 150;                   // opacity

// Never through the middle of a letter
std::string shortened(const std::string& name) {
    // The cut at 33 bytes may split a letter, but such a fragment has at most three bytes and so
    // begins past the 29 that are kept. Eleven letters of three bytes each shrink to nine, which
    // is 27 bytes.
    auto kept = letters(name.substr(0, longestRoleName + 4));
    while (utf8(kept).size() > longestRoleName) kept.pop_back();
    return utf8(kept);
}

// It stores the slot and not the position, since `assignCast` searches the family by slot.
void keep(const char* key, const IndexData& who) {
    store::set(key, who.slot);
    store::flush();
}

// The button keeps a reference to `setting` and the bare pointer `key`, so both must outlive it.
// The members of `Util` and string literals do.
Ref<MenuItem> toggle(const std::string& picture, bool& setting, const char* key) {
    auto item = MyMenuItem::create(picture, [&setting, key](MenuItem* pressed) {
        playThemeEffect("ui_base_1.mp3");
        Util::change(setting, key, !setting);
        pressed->opacity = setting ? 255 : off;
    });
    item->opacity = setting ? 255 : off;
    return item;
}

// Needed twice: when the screen is built, and again in `menuStartCallback` after the caches are
// emptied.
void loadSheets() {
    sheets::load("img_story_main.plist");
    sheets::load(commonSheet("common_data"));
}
}

StoryMainScene::StoryMainScene()
    : storyDir(story::folder()), texts(Dictionary::read("strings_story.xml")), popupTexts(Dictionary::read("strings_popup.xml")) {
    after(1, [] { if (Util::isBackSound) playBackground(RSC(RSC::Sound).getThemeCommonPath("fairy_intro.mp3")); });
    onKey([this](Key key) { if (key == Key::Back) backKey(); });
    packs::moveInNext();
    loadSheets();
    readRoles();
    assignCast();
    makeCover();
    makeOptions();
    makeRoleButtons();

    // The flag is cleared as it is read, so it holds for one title screen only. The list is tested
    // before this story joins it below; the other way round it would never be empty during
    // continuous play.
    autoStart = std::exchange(Util::isStoryDirectStart, false) && Util::isStoryAutoPlay && !Util::storyRunList.empty();
    if (Util::isStoryAutoPlay && !std::ranges::count(Util::storyRunList, Util::storyIndex)) Util::storyRunList.push_back(Util::storyIndex);
    // No roles means that the story's data could not be used, so nothing may start here.
    if (roles.empty()) {
        story::sayDamaged(this);
    } else if (autoStart) {
        // The menus are locked during the wait, so that a tap cannot start the story a second
        // time.
        shut();
        after(beforeAutoStart, [this] { menuStartCallback(); });
    }
}

void StoryMainScene::readRoles() {
    auto json = Json::file(storyDir + "main_data.json");
    // The number of roles read so far is also the next key, so reading ends at the first gap or
    // after five roles.
    while (auto role = roles.size() < mostRoles ? json[std::to_string(roles.size())] : Json())
        roles.push_back({shortened(role["name"].text()), role["type"].integer()});
}

// The hero of last time plays the hero again. Then each role looks for its place in the family; who is left takes what is left.
void StoryMainScene::assignCast() {
    auto& all = Util::faceDataList;
    // Positions in `faceDataList` that are still free. `give` takes the first that fits and
    // removes it, so nobody gets two roles.
    std::vector<int> candidates(all.size());
    std::iota(candidates.begin(), candidates.end(), 0);
    auto give = [&](size_t role, auto fits) {
        auto found = std::ranges::find_if(candidates, [&](int place) { return fits(all[place]); });
        if (found == candidates.end()) return false;
        Util::storyCast[role] = *found;
        candidates.erase(found);
        return true;
    };
    Util::storyCast.fill(-1);
    for (size_t role = 0; role < roles.size(); role++) {
        // Only role 0 asks for the stored hero. If that player is gone, the role goes on to look
        // by grade like the others.
        if (role == 0 && give(role, [](auto& who) { return who.slot == store::get("storyHero", -1); })) continue;
        if (give(role, [&](auto& who) { return who.grade == roles[role].type; })) keep("storyHero", *story::playerOf(role));
    }
    // A second pass, so that nobody is given away before a role that asks for that grade had its
    // turn. With grades 2, 1 and role types 3, 2, role 1 gets the first player and role 0 the
    // second. With fewer players than roles, the rest keep -1.
    for (size_t role = 0; role < roles.size(); role++)
        if (Util::storyCast[role] < 0) give(role, [](auto&) { return true; });
}

void StoryMainScene::makeCover() {
    auto land = RSC(RSC::Image).getThemeCommonPath(fmt::format("story/fairy_intro{}.jpg", Util::storyCategory));
    add(MoveBackGround::create(land, true, coverSeconds));
}

void StoryMainScene::makeOptions() {
    optionMenu = add(Menu::create());
    optionMenu->add(toggle(RSC(RSC::Image).getThemeLangPath("story/auto_play.png"), Util::isAutoPlay, "isAutoPlay"), {964, size.height - 55});
    optionMenu->add(toggle(RSC(RSC::Image).getThemeLangPath("story/narration.png"), Util::isNarration, "isNarration"), {860, size.height - 55});
    optionMenu->add(MyMenuItem::create("home.png", [this](MenuItem*) { menuHomeCallback(); }), {60, size.height - 48});

    auto start = optionMenu->add(MyMenuItem::create("story_start.png", [this](MenuItem*) { menuStartCallback(); }), {512, 140});
    start->add(Label::create(texts["read_book"], 43), start->middle() + Point(28, 3), 2)->fit(startBox.width - 90);
    start->run(pulse(1.05f, 0.7f));
}

// The book and the roles stand in one row, about the middle. On two shelves the book stands alone.
void StoryMainScene::makeRoleButtons() {
    heroMenu = add(Menu::create());
    heroMenu->visible = Util::storyCategory != 3 && Util::storyCategory != 4;
    int count = int(roles.size());
    float shrunk = count == 5 ? 0.8f : count == 4 ? 0.9f : 1, spacing = roleSpacing * shrunk;
    auto book = add(Sprite::file(storyDir + "main_icon.png"), {size.width / 2, rowHeight});
    book->scale = shrunk;
    // Centres the book and roles together at 512. A book 200 wide and three roles give firstX 512
    // + 110 - 190 = 432 and the book at 226.5, so the row runs from 126.5 to 897.5.
    float bookWidth = book->size.width * shrunk, firstX = 512 + (bookWidth + besideBook) / 2 - spacing * (count - 1) / 2;
    // Where the roles are hidden, the book keeps the centre it was given above.
    if (heroMenu->visible) book->position.x = firstX - roleBox.width * shrunk / 2 - besideBook - bookWidth / 2;

    for (int role = 0; role < count; role++) {
        auto button = heroMenu->add(MenuItem::area(roleBox * shrunk, [this](MenuItem* item) { menuChangeHeroCallback(item); }),
                                    {firstX + role * spacing, rowHeight});
        // The tag tells `menuChangeHeroCallback` which role was pressed.
        button->tag = role;
        // The button's area is already shrunk, while the box keeps its full size and is scaled as
        // a whole. Positions inside it can therefore stay in unshrunk units.
        auto box = roles[role].box = button->add(NineSlice::frame("box_1.png", roleBox), button->middle());
        box->scale = shrunk;
        box->add(Sprite::frame("character_stage.png"), {85.5f, 155}, 2);
        roles[role].label = box->add(Label::create("", 30), {roleBox.width / 2, 23}, 2);
        if (role == 0)
            box->add(Sprite::file(RSC(RSC::Image).getCommonAllLangPath("character/character_main.png")), {0, roleBox.height}, 4)->anchor = {0, 1};
        makeAvatar(role);
    }
}

// Runs once for each role at first, and again when its player changes. The old figure is then
// removed, while box and label stay. Without a player the figure keeps its own face.
void StoryMainScene::makeAvatar(int number) {
    auto& role = roles[number];
    auto player = story::playerOf(number);
    if (role.figure) role.figure->remove();
    role.figure = role.box->add(Skeleton::create(fmt::format("{}char_{}", storyDir, number)), {roleBox.width / 2, 55}, 3);
    role.figure->play("stand", true);
    if (player) {
        for (auto save : {Util::saveFaceYellow, Util::saveFaceBlue, Util::saveFaceRed, Util::saveFaceGreen}) save(player->slot, false);
        Util::changeSpineFace(role.figure, player->slot, 0, "face0");
    }
    // Only the hero bears the player's name; the other roles keep the story's.
    role.label->setText(number == 0 && player ? player->name : role.name);
    role.label->fit(roleBox.width - 20);
}

void StoryMainScene::menuChangeHeroCallback(MenuItem* roleButton) {
    playThemeEffect("ui_base_1.mp3");
    // Remembered here because the answer comes later, in `selectedAtIndex`, and does not name the
    // role.
    chosenRole = roleButton->tag;
    add(LayerSelect::create(this));
}

void StoryMainScene::selectedAtIndex(LayerSelect*, int index) {
    // The exchange stores the choice and compares it with the old one in one step. If it is the
    // same player, the figure need not be rebuilt.
    if (std::exchange(Util::storyCast[chosenRole], index) == index) return;
    keep("storyHero", Util::faceDataList[index]);
    makeAvatar(chosenRole);
}

// In Korean, a name that ends in a consonant is called with one more syllable. Without a player the role lends its own name.
void StoryMainScene::setNameText() {
    auto hero = story::playerOf(0);
    auto name = hero ? hero->name : roles[0].name;
    Util::storyHeroName = endsInConsonant(name) ? name + texts["bachim"] : name;
}

// The disabled menu also serves as a sign to `backKey` that the screen is being left.
void StoryMainScene::shut() { optionMenu->enabled = heroMenu->enabled = false; }

// The hero and the name must be settled before page 1 is made. Caches are emptied before the
// sheets are loaded, or the fresh sheets would be lost.
void StoryMainScene::menuStartCallback() {
    shut();
    // The pages compare their music with this number, so the -1 lets page 1 start its own even if
    // the same number played last.
    Util::storyMusic = -1;
    if (auto hero = story::playerOf(0)) keep("mainFace", *hero);
    setNameText();
    auto pack = [](int index) { return story::pack(Util::storyCategory, index); };
    if (Util::isStoryAutoPlay) packs::lookAhead(pack(Util::storyIndex), pack(story::next()));

    Util::emptyCaches();
    loadSheets();
    sheets::load(storyDir + "story_thumb.plist");
    sheets::load(commonSheet("img_effect"));

    stopAllSound();
    autoStart ? playEffect(storyDir + "title.mp3") : playThemeEffect("ui_base_1.mp3");
    // The page is made inside the callback, so in continuous play the title has two seconds before
    // that work begins.
    after(autoStart ? whileTitleIsSaid : 0, [] { engine().replace(StoryScene::open(make<StoryScene>(1)), story::fadeSeconds); });
}

void StoryMainScene::menuHomeCallback() {
    playThemeEffect("ui_base_2.mp3");
    add(ToastBox::create({.message = texts["confirm_exit"], .first = popupTexts["cancel"], .second = popupTexts["confirm"], .leadsTo = Sign::Home}, this),
        {}, 100);
}

void StoryMainScene::clickedButtonAtIndex(ToastBox*, int button) {
    // Button 1 is the second one, "confirm"; any other answer leaves the screen as it is.
    if (button == 1) exitStory();
}

void StoryMainScene::exitStory() {
    // Going home by choice ends the round of continuous play, so the next one begins with an empty
    // list.
    if (Util::isStoryAutoPlay) Util::storyRunList.clear();
    shut();
    story::leaveFor(Home::createScene);
}

// The topmost thing goes first: the selection layer, then an open box, and only then comes the
// question about going home.
void StoryMainScene::backKey() {
    if (!optionMenu->enabled) return;
    if (auto chooser = child("selectLayer")) chooser->remove();
    else if (!ToastBox::replyOpenBox(this)) menuHomeCallback();
}
