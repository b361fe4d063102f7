#include "base/Log.h"
#include "common/Popup.h"
#include "hub/ThemeScene.h"
#include "room/LayerMyRoom.h"
#include "widget/Blocker.h"

// The first run: pages and pointing hands lead the child to a figure of its own. My room goes on with them from step 4.

namespace {
using namespace Guide;
constexpr int pictureTag = 256, tutorialZ = 100;
constexpr int lastPicture = 8;
constexpr float headerHeight = 100;

Ref<Sprite> picture(int number) {
    return Sprite::file(RSC(RSC::Image).getCommonAllLangPath(fmt::format("tutorial/tuto{}.png", number)));
}
}

void ThemeScene::showTutorial(int step) {
    log("____ ThemeSceneTutorial.cpp [showTutorial], SW :: {}", step);
    Util::tutorialStep = step;
    if (step < TapHeader || step > GradeOffered) return showTutorialPage(step == Goodbye ? lastPicture : step);
    if (auto before = child(pictureTag)) before->remove();
    if (step == GradeOffered) return;
    auto hint = add(picture(step), middle(), tutorialZ);
    hint->tag = pictureTag;
    if (step >= ChooseFigure) {
        auto strip = hint->add(Node::create(), {0, size.height - headerHeight});
        strip->size = {size.width, headerHeight};
        strip->onTouch([strip](const Touch& touch) { return strip->covers(touch.at); });
    }
}

void ThemeScene::showTutorialPage(int number) {
    auto dim = add(Blocker::create({0, 0, 0, 100}), {}, tutorialZ);
    auto page = dim->add(picture(number), dim->middle() + Point(0, 44.25f));
    popIn(page);
    auto menu = page->add(Menu::create());
    auto confirm = [this, number] { menuTutoConfirmCallback(number); };
    float width = page->size.width;
    if (number == Hello) return void(addPageButton(menu, Sign::Yes, "confirm", width / 2, confirm));
    addPageButton(menu, Sign::Yes, "like", width - 118, confirm);
    addPageButton(menu, Sign::No, "not_like", 118, [this, number] { menuTutoCancelCallback(number); });
}

void ThemeScene::menuTutoConfirmCallback(int number) {
    if (number != lastPicture) return showTutorial(number + 1);
    if (room) room->endTutorial();
    menuTutoCancelCallback(number);
}

void ThemeScene::menuTutoCancelCallback(int number) {
    Util::isTutorial = Util::isBackKeyClosed = false;   // a back key that was pressed meanwhile has closed nothing
    if (number != lastPicture) readyPopup();
}
