/*
 * Runs a page in separate steps: the constructor reads and builds it silently, `open` prepares its
 * successor and starts it, and `destroy` ends its actions and sounds before another scene takes
 * over. Because building starts nothing, the next page can wait ready while this one is read.
 * `nextScene` decides between another page, the next story and the title. The music number in
 * `Util::storyMusic` outlives the pages and lets a tune run on.
 */
#include "story/StoryScene.h"
#include "Host.h"
#include "Sounds.h"
#include "common/ToastBox.h"
#include "device/Store.h"
#include "story/Story.h"
#include "story/StoryMainScene.h"

// The life of a page, from its start to the next one's.

namespace {
constexpr float turnSeconds = 1;
constexpr float tutorialShown = 6.5f, tutorialFades = 0.5f, afterTutorial = 5;
constexpr Color paper{255, 246, 224};
}

StoryScene::StoryScene(int number) : pageNo(number), page(PageData::read(story::folder(), number)) {
    tag = pageNo;
    // A story is told aloud even while the sound is switched off; only its effects are silent then.
    if (!Util::isBackSound) {
        music::setVolume(musicVolume);
        effects::setVolumeOfAll(effectsVolume);
        effects::resumeAll();
    }
    // A page that cannot be read or built is only marked here. The message waits for `startScene`,
    // as this page may still be out of sight.
    isWhole = page.isRead && build();
    onKey([this](Key key) {
        if (key == Key::Back && !ToastBox::replyOpenBox(nullptr)) menuHomeCallback();
    });
}

// The successor is constructed but not opened, so it makes no successor of its own, and only one
// page is prepared ahead.
Ref<Scene> StoryScene::open(Ref<StoryScene> shown) {
    if (shown->pageNo < shown->page.total) shown->nextPage = make<StoryScene>(shown->pageNo + 1);
    shown->startScene();
    return Scene::with(shown);
}

void StoryScene::startScene() {
    if (!isWhole) {
        add(ColorLayer::create(paper), {}, tutorialZ);
        return story::sayDamaged(this);
    }
    // The new number is stored and compared at once. Pages with the same music let it play on; a
    // change also stops the effects.
    if (std::exchange(Util::storyMusic, page.music) != page.music) {
        effects::stopAll();
        playBackground(fmt::format("{}music_{}.mp3", page.storyDir, page.music));
    }
    // The ids are kept so that `destroy` can stop these sounds with the page.
    for (auto& name : {page.effect, page.effectOnce})
        if (!name.empty()) pageSounds.push_back(playEffect(page.file(name + ".mp3")));

    bool isFirstEver = !store::get("isStoryTutorial", false);
    // On the very first page shown, script and narration start five seconds later: a `narrTime` of
    // 2 becomes 7.
    float late = isFirstEver ? afterTutorial : 0;
    if (Util::isAutoPlay) playScript(late);
    if (isFirstEver) showTutorial();
    if (Util::isNarration) after(page.narrTime + late, [this] { startNarration(0); });

    onTouch([this](auto& t) { return touchBegan(t); }, [this](auto& t) { touchMoved(t); }, [this](auto& t) { touchEnded(t); }, false);
    everyStep([this](float dt) { touchTime += dt; });
    if (nextPage) warmNextPage();
}

// A picture takes longest when it is first drawn. That happens bit by bit while this page is read, and not all in the turn.
void StoryScene::warmNextPage() {
    auto scrap = Canvas::create(4, 4);
    float when = turnSeconds;
    // The first part is painted at 1.05 seconds and the next at 1.1, so this begins once the page
    // has turned.
    for (auto& part : nextPage->children()) after(when += 0.05f, [=] { scrap->paint(part); });
}

void StoryScene::showTutorial() {
    store::set("isStoryTutorial", true);
    store::flush();
    auto cover = add(Blocker::create(), {}, tutorialZ);
    cover->add(Sprite::file(RSC(RSC::Image).getThemeLangPath("story/fairy_tutorial.png")), middle())
        ->run(sequence(wait(tutorialShown), fadeOut(tutorialFades)));
    // The picture fades by itself, but the cover stays for the full 7 seconds and then removes
    // itself with it.
    cover->run(sequence(wait(tutorialShown + tutorialFades), removeSelf()));
}

// Requests are ignored once the page is being left, or if they name this page. A number past the
// last page ends the story: continuous play sets the flag that starts the next title by itself,
// otherwise this story's title returns.
void StoryScene::nextScene(int sw) {
    log(">>>>>> nextScene , SceneId : {} , sw(Parameter) : {}", pageNo, sw);
    if (leaving || sw == pageNo) return;
    destroy();
    if (sw <= page.total) return engine().post(whileHere([this, sw] { turnTo(sw); }));
    if (Util::isStoryAutoPlay) {
        Util::isStoryDirectStart = true;
        Util::storyIndex = story::next();
    }
    story::leaveFor(StoryMainScene::createScene);
}

void StoryScene::turnTo(int sw) {
    textLabel->visible = false;
    // The prepared page is used only if its number matches. After a jump, or on the way back, it
    // is dropped and the right one is made.
    auto prepared = std::exchange(nextPage, nullptr);
    engine().turnPage(open(prepared && prepared->pageNo == sw ? prepared : make<StoryScene>(sw)), turnSeconds, sw < pageNo);
}

void StoryScene::menuHomeCallback() {
    if (leaving) return;
    destroy();
    story::leaveFor(StoryMainScene::createScene);
    playThemeEffect("ui_base_2.mp3");
}

void StoryScene::destroy() {
    // Set before all else, since it makes `nextScene` and `menuHomeCallback` refuse a second
    // departure.
    leaving = true;
    stopActions();
    // Stopping this node's actions does not cover its children, so both layers are walked.
    // `backLayer` may be null.
    for (auto layer : {static_cast<Node*>(this), backLayer})
        if (layer) for (auto& child : layer->children()) child->stopActions();
    effects::stop(narrSoundId);
    for (int id : pageSounds) effects::stop(id);
    host->stopMusic();
    Texture::forgetUnused();
}
