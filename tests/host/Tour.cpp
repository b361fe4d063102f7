// The real app in its window and in real time, with its real host and service: from the first consent to the hub and my room, through a
// story, the shop and the photo zone, into a song and a game that have to be fetched first. Its pictures go to build/pictures/tour/.
#include "play/GameScene.h"
#include "Guest.h"
#include "Mirel/song/SongStageGame.h"
#include "app/GameButtons.h"
#include "driver/Driver.h"
#include "hub/GameButton.h"
#include "hub/ThemeScene.h"
#include "room/Guide.h"
#include "shop/Pager.h"
#include "shop/PhotoFrames.h"
#include "start/PrivacyLayer.h"
#include "story/LayerStory.h"
#include "story/StoryMainScene.h"
#include "story/StoryScene.h"

namespace {
constexpr Point agreeToTerms{256, 120}, agreeToPrivacy{768, 120}, mirel{344, 391};
constexpr Point headerOpener{969, 559}, gamesButton{406, 565}, anywhere{512, 300};
constexpr Point roomButton{194, 565}, shopButton{281, 565}, firstCharacter{607, 277}, firstFace{330, 360}, nameButton{150, 145}, gradeButton{150, 80};
constexpr Point expressionsTab{859, 208}, storiesButton{510, 565}, photoButton{617, 565};
constexpr Point firstClothes{132, 250}, themesTab{380, 560}, firstPlayground{267, 280};
constexpr float patience = 300;            // packs may have to be made first

Driver child;

// A message box means that something has failed.
void await(const std::function<bool()>& holds) {
    child.until([&] { return holds() || child.first<ToastBox>(); }, patience);
    if (!holds()) throw std::runtime_error("a box stands in the way");
}

template <class Screen> Screen* arriveAt() {
    await([] { return child.first<Screen>() && !engine().isChanging(); });
    return child.first<Screen>();
}

GameButton* firstShown() {
    for (auto button : buttons())
        if (button->isShown()) return button;
    throw std::runtime_error("the menu shows no game");
}

void see(const char* name, const char* what) {
    static int count = 0;
    child.picture(fmt::format("tour/{}-{}.png", ++count, name));
    fmt::print(stderr, "    {}\n", what);
}

void press(const char* dictionary, const char* key) {
    auto text = Dictionary::read(dictionary)[key];
    child.untilShown(text).wait(0.5f).press(text);
}

// The host takes a photo, says the name and records a voice.
void followTheGuide() {
    press("strings_theme.xml", "confirm");
    press("strings_theme.xml", "like");
    child.tap(headerOpener).wait(0.6f).tap(roomButton).wait(0.3f).tap(firstCharacter).wait(0.3f).tap(firstFace);
    await([] { return Util::tutorialStep == Guide::TellName; });
    auto name = child.tap(nameButton).first<EditBox>();
    name->setText("Noa");
    name->onDone(name);
    await([] { return Util::tutorialStep == Guide::TellGrade; });
    child.tap(gradeButton);
    press("strings_theme_myroom.xml", "grade_1");
    press("strings_theme.xml", "not_like");

    child.tap("icon_voice.png").tap(anywhere);
    await([] { return !engine().isPaused(); });   // there may be no microphone
    child.wait(0.7f).back().tap("*magicstick.png").tap(expressionsTab);
    for (int face = 1; face < 5; face++) child.tap(187 + 162.f * float(face), 397).tap(fmt::format("*select_{:c}.png", 'a' + face - 1));
    child.wait(0.4f);
    see("face", "the guide has led to a character with a photo, a name and a voice; now its faces are decorated");
    child.tap("*save.png").wait(0.4f).tap("*sign_yes.png").wait(0.4f).tap("*sign_yes.png").wait(0.2f).back().back();
}

// The second page begins with the child's name, which the host speaks; then a recording goes on.
void hearAStory() {
    child.tap(storiesButton).wait(0.6f).tap("story0_0.png");
    await([] { return child.first<StoryMainScene>() || !Util::freshPacks.empty(); });
    if (!child.first<StoryMainScene>()) child.tap("story0_0.png");   // where the service is slow to tell its version, it was fetched anew
    arriveAt<StoryMainScene>();
    child.tap("story_start.png");
    arriveAt<StoryScene>()->nextScene(2);
    auto page = (child.step(), arriveAt<StoryScene>());
    await([page] { return effects::isPlaying(page->narrSoundId); });
    see("story", "a story calls the child by name");
    child.back();
    arriveAt<StoryMainScene>();
    child.back();
    press("strings_popup.xml", "confirm");
    arriveAt<LayerStory>();
    child.back();
}

// What has been asked for comes, and says so.
void fetch(Aim what) {
    child.tap(what).untilShown(Dictionary::read("strings_popup.xml")["download_complete"], patience);
    press("strings_popup.xml", "confirm");
}

void awaitThumbnails() {
    await([] { return child.first<Pager>() && child.first<Pager>()->item(0) && child.first<Pager>()->item(0)->thumbnail; });
    child.wait(1);
}

void goShopping() {
    child.wait(0.6f).tap(headerOpener).wait(0.6f).tap(shopButton);
    awaitThumbnails();
    see("shop", "the shop has clothes");
    fetch(firstClothes);
    child.tap(themesTab).wait(3).tap(firstPlayground);
    child.until([] { return child.sees("sign_yes.png"); }, patience);
    child.wait(0.4f);
    fetch("sign_yes.png");
    child.back().wait(0.6f).tap(roomButton).wait(0.3f).tap(firstCharacter).wait(0.3f);
    child.tap("a_1s.png").back().back().wait(0.3f).tap("ch_theme.png").wait(2);
    see("snow", "the child wears its new clothes on a new playground");
}

void takeAPhoto() {
    child.tap(photoButton).wait(0.5f).tap("p_plus.png");
    awaitThumbnails();
    fetch(framePlace(0));
    child.back().wait(0.5f).tap(framePlace(1)).wait(1.2f);
    see("photo", "its face is in a frame");
    child.tap("e_photo_save.png");
    press("strings_photozone.xml", "close");
    child.back();
    press("strings_popup.xml", "confirm");
    child.back().wait(0.2f);
}

// The first tap fetches its pack, the second one opens it.
void openFirstOfShelf() {
    auto button = firstShown();
    child.wait(1).tap(button);
    await([id = button->id] { return isPackPresent(id); });
    child.wait(1);
    see("menu", "a pack has been fetched in the menu");
    child.tap(button);
}

// The whole concert, and on into its first game. The way home leads to the menu.
void hearASong() {
    child.tap("*game_song_nor.png");
    openFirstOfShelf();
    auto song = arriveAt<SongStageGame>();
    child.wait(1).tap("title.png").wait(9);
    see("song", "the friends sing, and bubbles rise");
    child.until([song] { return song->stageIndex == SongStageGame::FirstGame; }, 90).wait(4);
    see("song-game", "the concert has led into a game");
    child.back();
    press("strings_game.xml", "yes");
    arriveAt<GameButton>();
}

void playAGame() {
    child.tap("*game_habit_nor.png");
    openFirstOfShelf();
    auto game = arriveAt<GameScene>();
    child.wait(1);
    see("title", "its title waits for a tap");
    child.tap(anywhere).until([game] { return game->isPlayBegun; }).wait(3);
    see("game", "the game is on");
}

void walk() {
    arriveAt<PrivacyLayer>();
    child.wait(0.3f).tap(agreeToTerms).unlock();
    see("consent", "a parent consents");
    child.tap(agreeToPrivacy);

    arriveAt<SelectCharacterLayer>();
    child.wait(0.3f).tap(mirel).wait(0.5f);
    see("theme", "the child chooses Mirel");
    press("strings_logo.xml", "confirm");
    press("strings_logo.xml", "agree");
    see("start", "the app logs in and fetches its playground");

    arriveAt<ThemeScene>();
    followTheGuide();
    child.wait(2);
    see("hub", "the friends wander on the hub, and the child among them");

    hearAStory();
    goShopping();
    takeAPhoto();
    child.tap(gamesButton);
    arriveAt<GameButton>();
    hearASong();
    playAGame();
}
}

int visit(std::vector<std::string>) try {
    if (!guest::call("launch", "()Z")) throw std::runtime_error("no window opens");
    walk();
    return 0;
} catch (const std::exception& failure) {
    fmt::print(stderr, "The tour has got stuck: {}\n", failure.what());
    if (engine().scene()) see("stuck", "this is where");
    return 1;
}
