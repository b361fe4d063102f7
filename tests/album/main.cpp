// Pictures of the screens and games at several moments, to look at side by side:
//
//   build/album [piece of a page's name] [--korean]      -> build/pictures/album/
#include "driver/Driver.h"
#include "hub/ThemeScene.h"
#include <cstring>

namespace {
std::string wanted;
Language language = Language::English;

// Its pictures are numbered as they are taken.
struct Page {
    std::string name;
    int count = 0;
    bool isWanted() const { return name.find(wanted) != name.npos; }
    Driver& take(Driver& driver) { return driver.picture(fmt::format("album/{}-{}.png", name, ++count)); }
};

void hub(Theme theme) {
    Page page{fmt::format("{}-hub", themeWord(theme))};
    if (!page.isWanted()) return;
    settleIn(theme, language);
    auto driver = play(ThemeScene::createScene());
    auto hub = driver.first<ThemeScene>();
    page.take(driver.wait(4));
    hub->menuMenuCallback();
    page.take(driver.wait(2));
    hub->menuGameCallback();
    page.take(driver.wait(3));
}

void game(const GameId& id) {
    Page page{packKey(id)};
    if (!page.isWanted()) return;
    auto driver = play(id, language);
    page.take(driver.wait(3.5f)).tap(512, 300);
    for (int i = 0; i < 3; i++) page.take(driver.wait(5));
}
}

int main(int count, char** words) {
    for (int i = 1; i < count; i++) {
        if (std::strcmp(words[i], "--korean") == 0) language = Language::Korean;
        else wanted = words[i];
    }
    for (auto theme : {Theme::Mirel, Theme::Bexa}) hub(theme);
    for (auto& one : games()) game(one.id);
}
