// The true app in its window and in real time, with its true host and service: from the first consent to the hub, into a
// game that has to be fetched first. It leaves its pictures in build/pictures/tour/.
#include "play/GameScene.h"
#include "Guest.h"
#include "app/GameButtons.h"
#include "driver/Driver.h"
#include "hub/GameButton.h"
#include "hub/ThemeScene.h"
#include "start/PrivacyLayer.h"

namespace {
constexpr Point agreeToTerms{256, 120}, agreeToPrivacy{768, 120}, mirel{344, 391};
constexpr Point headerOpener{969, 559}, gamesButton{406, 565}, anywhere{512, 300};
constexpr float patience = 300;            // packs may have to be made first

Driver child;

// A box on the way says that something has failed.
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

void walk() {
    arriveAt<PrivacyLayer>();
    child.wait(0.3f).tap(agreeToTerms);
    see("consent", "a parent consents");
    child.tap(agreeToPrivacy);

    arriveAt<SelectCharacterLayer>();
    child.wait(0.3f).tap(mirel).wait(0.5f);
    see("theme", "the child chooses Mirel");
    press("strings_logo.xml", "confirm");
    press("strings_logo.xml", "agree");
    child.wait(0.6f);
    see("start", "the app logs in and fetches its playground");

    arriveAt<ThemeScene>();
    press("strings_theme.xml", "confirm");   // the guide's hello
    press("strings_theme.xml", "not_like");
    child.wait(2);
    see("hub", "the friends wander on the hub");

    child.tap(headerOpener).wait(0.6f).tap(gamesButton);
    arriveAt<GameButton>();
    auto button = firstShown();
    child.wait(1).tap(button);
    await([id = button->id] { return isPackPresent(id); });
    child.wait(1);
    see("menu", "a game has been fetched in the menu");
    child.tap(firstShown());

    auto game = arriveAt<GameScene>();
    child.wait(1);
    see("title", "its title waits for a tap");
    child.tap(anywhere).until([game] { return game->isPlayBegun; }).wait(3);
    see("game", "the game is on");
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
