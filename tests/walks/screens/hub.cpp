#include "header.h"
#include "device/Store.h"
#include "hub/GameButton.h"
#include "service/Packs.h"

namespace {
using enum Theme;

// The playground as it opens, at its ends and high up, each with its toys at play; then what is behind the header's buttons
void hub(Child& child, Theme theme) {
    settleIn(theme, child.language);
    store::set("isVoicePopup", true);
    play(ThemeScene::createScene());
    auto tapToys = [&]() -> Driver& {
        for (Point at : {Point(160, 330), {512, 370}, {860, 290}, {810, 430}}) child.tap(at).step();
        return child.wait(0.8f);
    };
    child.wait(4).look("the playground");
    tapToys().look("toys").wait(3).drag({100, 480}, {700, 480});
    tapToys().look("to the left").wait(3).drag({950, 480}, {10, 480});
    tapToys().look("to the right").drag({400, 590}, {840, 90}).wait(1).look("high up");

    settleIn(theme, child.language);
    store::set("isVoicePopup", true);
    play(ThemeScene::createScene());
    auto cancel = Dictionary::read("strings_logo.xml")["cancel"], letter = Dictionary::read("strings_theme.xml")["email_request"];
    child.wait(2).tap(969, 559).wait(1).look("the header");
    enterBy(child, RSC::getCharacterImageFile("character"), [&] { return child.shows(cancel); }).look("the other theme").press(cancel).wait(1);
    enterBy(child, "option.png", [&] { return child.sees("option_contact.png"); }).look("options");
    child.tap("option_contact.png").wait(1).look("help").press(letter).wait(1).look("a letter");
    auto riddle = child.find(Dictionary::read("strings_theme.xml")["lock_end"]);
    EXPECT_GT(riddle->size.height, 1.5f * Label::create("l", 30)->size.height) << "its lines lie below each other";
}

// With most packs at home
void menu(Child& child, Theme theme) {
    settleIn(theme, child.language);
    for (int category = 0; category < (theme == Mirel ? 10 : 6); category++)
        for (int i = 0; i < 24; i++) {     // the longest list
            GameId id{theme, category, i};
            if (i % 4 == 0) continue;
            store::set(packKey(id), ContentPack::present);
            files::write(packFolder(id) + "version.dat", "1");
        }
    packs::noteSizes(files::writable());
    play(ThemeScene::createScene());
    child.step().first<ThemeScene>()->menuGameCallback();
    child.wait(1).look("as it opens").tap(144, 559).wait(1).tap(660, 450);
    child.first<GameButton>()->show(PackButton::Coming);
    child.first<GameButton>()->showProgress(60);
    child.wait(1).look("a pack comes").tap(227, 559).wait(1).tap(290, 450).wait(1).look("another shelf");
    if (theme == Mirel) child.tap(555, 559).wait(1).look("episodes").tap(846, 446).wait(0.5f).look("without their films");

    // More characters than the list is wide
    for (int slot = 1; slot < 7; slot++) {
        store::set(fmt::format("grade_{}", slot), 6);
        files::copy(Util::facePath(0, slot), Util::facePath(slot, 0));
    }
    Util::initFaceData();
    child.tap(870, 270).wait(1).look("who plays").drag({700, 300}, {570, 300}).wait(0.5f).look("more of them");
}

// The patient child has tests of its own in both: see PatientChildTest.cpp.
const Walk walks[] = {
    {"garden", [](Child& child) { hub(child, Mirel); }, {.patientLooks = 0}},
    {"town", [](Child& child) { hub(child, Bexa); }, {.patientLooks = 0}},
    {"gardenMenu", [](Child& child) { menu(child, Mirel); }, {.patientLooks = 0}},
    {"townMenu", [](Child& child) { menu(child, Bexa); }, {.patientLooks = 0}},
};
}
