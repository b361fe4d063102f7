/*
 * Puts screens on the scripted driver and checks how they react to taps, popup buttons, the back
 * key and server replies. A small BaseLayer subclass keeps what its callbacks were told, so a test
 * acts through the driver and then reads the fields. The menus and the tooltip are played alone in
 * scenes of their own. Each test calls moveIn() before it plays its scene.
 */
#include "driver/Driver.h"
#include "driver/Server.h"
#include "Util.h"
#include "common/BaseLayer.h"
#include "common/KidsLock.h"
#include "common/MyMenuItem.h"
#include "common/ToolTipNode.h"
#include "device/Store.h"
#include "device/Window.h"
#include <gtest/gtest.h>

// The fields start at -1, which is neither a popup's tag nor a button index used here, so a
// callback that never came can't pass for answer 0. A failed version reply is kept as "none",
// apart from the server's own "0" and "1".
struct Screen : BaseLayer {
    int asked = -1, answer = -1;
    std::string version;
    void onHttpVersionCompleted(const HttpReply& reply) override { version = reply.ok() ? reply.body : "none"; }
    void clickedButtonAtIndex(ToastBox* box, int index) override { asked = box->tag, answer = index; }
    void menuHomeCallback(MenuItem* item) override {
        // The base class handles the callback first; only then does the screen leave its parent,
        // which a test can see as a null parent().
        BaseLayer::menuHomeCallback(item);
        remove();
    }
};

TEST(BaseLayers, TellWhichQuestionWasAnswered) {
    moveIn();
    store::set("langSw", 2);
    auto screen = make<Screen>();
    auto app = play(Scene::with(screen));
    const std::tuple<BaseLayer::POPUP_MESSAGE, const char*, bool, const char*> table[] = {
        {BaseLayer::FailedNetwork, "no connection", false, "yes"}, {BaseLayer::ConfirmExit, "saved photos", true, "yes"},
        {BaseLayer::NotYet, "not ready", false, "yes"}, {BaseLayer::SpecialCharacter, "special", false, "yes"},
        {BaseLayer::AtLeastOne, "at least one", true, "bin"}, {BaseLayer::ConfirmDeleteChar, "this character", true, "bin"},
        {BaseLayer::ConfirmDeleteTheme, "this playground", true, "bin"}};
    for (auto& [message, text, isQuestion, sign] : table) {
        screen->showPopup(message);
        EXPECT_TRUE(app.sees(fmt::format("sign_{}.png", sign))) << text;
        EXPECT_TRUE(app.shows(text));
        EXPECT_EQ(app.shows("Cancel"), isQuestion) << text;
        app.wait(0.4f).press("OK");
        EXPECT_EQ(screen->asked, message);
        // A question has Cancel as button 0 and OK as button 1. A plain message has OK alone,
        // which is therefore 0.
        EXPECT_EQ(screen->answer, isQuestion ? 1 : 0);
        EXPECT_FALSE(Util::toastBox);
    }
    // The last question of the table left 1 in answer, so the 0 below can only come from this
    // popup's Cancel.
    screen->showPopup("Really?", BaseLayer::ConfirmExit);
    app.wait(0.4f).picture("base.png").press("Cancel");
    EXPECT_EQ(screen->answer, 0);
}

TEST(BaseLayers, CloseWithTheBackKeyOneThingAtATime) {
    moveIn();
    auto screen = make<Screen>();
    auto app = play(Scene::with(screen));
    // The Ref keeps the layer alive after it is taken off the screen, so that its parent() can
    // still be asked.
    Ref<Layer> heroes = screen->add(Layer::create());
    heroes->name = "selectLayer";
    screen->showPopup(BaseLayer::ConfirmExit);
    screen->showLoading();
    for (int step = 0, light = 0; step < 32; step++) {
        // exchange() hands back the brightness of the step before and stores the new one: a fall
        // from 200 to 185 passes, one from 200 to 180 fails. The first round compares with 0 and
        // can't fail.
        int before = std::exchange(light, window::picture().at(10, 10).r);
        EXPECT_LT(before - light, 20) << "it darkens at once";
        app.step();
    }
    app.picture("loading.png").tap(60, 566).back();   // nothing reacts
    EXPECT_TRUE(heroes->parent());
    EXPECT_TRUE(screen->parent());
    screen->stopLoading();
    // With the loading cover gone, one press takes away only the layer; the popup needs the next
    // press, which counts as Cancel.
    app.back();
    EXPECT_FALSE(heroes->parent());
    EXPECT_TRUE(Util::toastBox);
    app.back();
    EXPECT_EQ(screen->answer, 0);
    // Starts as true, so that only a call with false, the back key's answer to the lock, can clear
    // it.
    bool isLocked = true;
    askGrownUp([&](bool isGrownUp) { isLocked = isGrownUp; });
    app.back().step();
    EXPECT_FALSE(isLocked || Util::toastBox);
    EXPECT_FALSE(Util::isBackKeyClosed);
    app.back();
    EXPECT_TRUE(Util::isBackKeyClosed);
    EXPECT_FALSE(screen->parent());
}

TEST(BaseLayers, AskWhetherAPackIsOutdated) {
    Server server;
    moveIn();
    auto screen = make<Screen>();
    auto app = play(Scene::with(screen));
    server.trouble(R"({"outdated": ["game1_2"]})");
    // The first two rows differ only in the index, the last makes the request itself fail.
    for (auto& [index, trouble, answer] : {std::tuple{2, "{}", "1"}, {99, "{}", "0"}, {99, R"({"closed": ["consume"]})", "none"}}) {
        server.trouble(trouble);
        screen->checkVersion(0, 1, index, 1000);
        app.tap(60, 566).step();
        EXPECT_TRUE(screen->parent());                       // nothing can be touched meanwhile
        EXPECT_EQ(screen->version, answer);
        screen->stopLoading();
    }
    // Position 0 means the request begins with these values; what follows "id=" is left open.
    EXPECT_EQ(server.asked("consume_candy").front().find("category=0&subject=1&sw=2&ver=1000&id="), 0u);
}

TEST(AToolTip, SetsItsPartsInARow) {
    moveIn();
    auto tip = ToolTipNode::create();
    std::vector<std::string> parts{"Put the", " red", " food in the cart!"};
    tip->setStrings(parts, {ToolTipNode::ink, {255, 0, 0}, ToolTipNode::ink});
    auto screen = Layer::create();
    screen->add(tip);
    auto app = play(Scene::with(screen));
    // Starts at the first part's own left edge; from then on each part has to begin within 1 of
    // where the one before it ended.
    float end = app.find(parts[0])->worldBox().x;
    for (auto& part : parts) {
        auto box = app.find(part)->worldBox();
        EXPECT_NEAR(box.x, end, 1) << part;
        end = box.right();
    }
}

TEST(AScrollMenu, PressesWhatWasTappedAndNotWhatWasScrolled) {
    moveIn();
    std::string pressed;
    std::vector<Ref<MenuItem>> items;
    // The name is captured by value, as the loop variable is gone by the time an item is pressed.
    for (auto name : {"below", "above"}) items.push_back(MenuItem::area({100, 100}, [&, name](MenuItem*) { pressed += name; }));
    for (auto& item : items) item->position = {500, 300};
    auto app = play(Scene::with(ScrollMenu::createWithArray(items)));
    // The limit holds for each axis by itself: 30 both ways is still a tap, though about 42 in a
    // straight line, while 31 on one axis is a scroll. Both ends lie within the item's 100 x 100,
    // so leaving it is not what cancels the press.
    for (auto [moved, expected] : {std::pair{Point(30, -30), "above"}, {{31, 0}, ""}, {{0, -31}, ""}}) {
        pressed.clear();
        app.down({500, 300}).move(Point(500, 300) + moved).up(Point(500, 300) + moved);
        EXPECT_EQ(pressed, expected);
    }
}

TEST(AnAnswer, IsChosenWhereItLiesOrCarriedToTheQuestion) {
    moveIn();
    std::string chosen;
    auto menu = AnswerMenu::create();
    for (float x : {300, 500}) menu->add(MenuItem::area({100, 100}, [&, x](MenuItem*) { chosen = x == 300 ? "left" : "right"; }), {x, 60});
    auto app = play(Scene::with(menu));
    auto carry = [&](Point to) {
        chosen.clear();
        app.down({300, 60}).move(to).up(to);
        return chosen;
    };
    // Without a question area, letting go well above the answers counts, but not on the other
    // answer, beside the row or below it.
    for (auto [to, expected] : {std::pair{Point(300, 60), "left"}, {{300, 400}, "left"}, {{800, 300}, "left"}, {{500, 60}, ""}, {{200, 60}, ""}, {{300, 5}, ""}})
        EXPECT_EQ(carry(to), expected) << to.x << ", " << to.y;
    // Once the area is set, it alone decides where a carried answer counts: 800 lies within 600 to
    // 1000, while the spot above the answer, good before, no longer does.
    menu->question = {600, 0, 400, 400};
    EXPECT_EQ(carry({800, 60}), "left");
    EXPECT_EQ(carry({300, 400}), "");
}
