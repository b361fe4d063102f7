#include "room/CustomFaceLayer.h"
#include "Engine.h"
#include "Sounds.h"
#include "common/Slots.h"

namespace {
constexpr Color grey{192, 192, 192}, pink{245, 81, 121};
constexpr float faceHeight = 146;
constexpr float headerRow = 49, faceRow = 217, nameRow = 317, tabRow = 406, barRow = 504;   // below the top

constexpr struct { const char* label; float x; } faceRowItems[] = {{"basic", 187}, {"happy", 350}, {"sad", 513}, {"angry", 675}, {"surprised", 836}};

const std::vector<float> colorPosX{259, 385, 512, 639, 766}, stickerPosX{131, 258, 385, 512, 640, 766, 894};
const struct {
    const char* label;
    float x;
    int shape;                             // the outer tabs have round corners
    const std::vector<float>& itemX;
    std::vector<const char*> items;
} tabRowItems[] = {
    {"color", 166, 1, colorPosX, {"eraser", "yellow", "red", "blue", "green"}},
    {"top", 397, 2, stickerPosX, {"eraser", "up_heart", "thunder", "moon", "star", "leaf", "fire"}},
    {"bottom", 628, 2, stickerPosX, {"eraser", "down_heart", "bing", "flower", "shy", "drop", "light"}},
    {"expression", 859, 3, colorPosX, {"eraser", "a", "b", "c", "d"}},
};

std::string file(const std::string& name) { return commonImage("customFace/" + name + ".png"); }
std::string tabPicture(int tab, bool isOn) { return fmt::format("custom_select_{}_{}", tabRowItems[tab].shape, isOn ? "on" : "off"); }
Point below(float x, float top) { return {x, engine().view.height - top}; }
}

Ref<Scene> CustomFaceLayer::createScene(int slot, Done done) { return Scene::with(make<CustomFaceLayer>(slot, std::move(done))); }

CustomFaceLayer::CustomFaceLayer(int slot, Done done)
    : slotIndex(slot), doneCallback(std::move(done)), texts(Dictionary::readFile(RSC(RSC::Xml).getCommonAllLangPath("strings_custom.xml"))) {
    for (int face = 0; face < faces::firstExpression + 4; face++) Texture::reload(faces::originPath(slot, face));   // the host may have new ones
    onKey([this](Key key) { if (key == Key::Back && !ToastBox::replyOpenBox(this)) goHome(); });

    add(ColorLayer::create({254, 251, 222}));
    add(Sprite::file(file("face_bg")), below(size.width / 2, 235));
    add(Sprite::file(file("custom_bg")), below(size.width / 2, 480));
    barMenu = add(Menu::create());
    headerMenu = add(Menu::create());
    selector = add(Sprite::file(file("select_on")));
    setHeaderMenu();
    setFaceMenu();
    setTabMenu();
    setInit();
}

// As it opens, and after a reset
void CustomFaceLayer::setInit() {
    isApplyAll = false;
    currentFace = FACE_SMILE;
    currentTab = TAB_COLOR;
    getFaceDataFromLocal();
    for (int face = 0; face < faces::moods; face++) showFace(face);
    setBar();
    showState();
}

// The choices

void CustomFaceLayer::getFaceDataFromLocal() {
    for (int face = 0; face < faces::moods; face++)
        for (int tab = 0; tab < tabs; tab++) {
            int value = store::get(slots::choiceKey(slotIndex, face, tab), 0);
            originalData[face][tab] = value >= 0 && value < int(tabRowItems[tab].items.size()) ? value : 0;
        }
    reviceData = originalData;
}

void CustomFaceLayer::setReviceData(int value) {
    for (int face = 0; face <= FACE_ALL; face++) {
        if (!isApplyAll && face != currentFace) continue;
        reviceData[face][currentTab] = value;
        if (face == FACE_ALL) continue;
        showFace(face);
        faceItems[face]->stopActions();
        faceItems[face]->run(sequence(scaleTo(0.08f, 1.08f), scaleTo(0.25f, 1).backOut()));
    }
}

std::string CustomFaceLayer::pictureOf(int face) const {
    int expression = reviceData[face][TAB_EMOTION];
    return faces::originPath(slotIndex, expression ? faces::firstExpression + expression - 1 : face);
}

faces::Look CustomFaceLayer::lookOf(int face) const {
    return {.colour = reviceData[face][TAB_COLOR], .upper = reviceData[face][TAB_UPPER], .under = reviceData[face][TAB_UNDER]};
}

// The stories' tinted faces follow the expression, but have colours and stickers of their own.
bool CustomFaceLayer::saveFaceToPNG() const {
    faces::Saving saving;
    for (int face = 0; face < faces::moods; face++) {
        for (auto colour : {faces::Yellow, faces::Blue, faces::Red, faces::Green}) saving.addTinted(colour, slotIndex, face, pictureOf(face));
        saving.add(Util::facePath(slotIndex, face), pictureOf(face), lookOf(face));
        for (int tab = 0; tab < tabs; tab++) saving.set(slots::choiceKey(slotIndex, face, tab), reviceData[face][tab]);
    }
    return saving.finish();
}

// The screen. A button changes what is chosen; then all is shown anew.

MenuItem* CustomFaceLayer::addButton(Menu* menu, const std::string& picture, Point at, std::function<void()> pressed) {
    return menu->add(MenuItem::create(picture.empty() ? nullptr : Sprite::file(file(picture)), nullptr, [this, pressed](MenuItem*) {
        playThemeEffect("ui_base_2.mp3");
        pressed();
        showState();
    }), at);
}

void CustomFaceLayer::setHeaderMenu() {
    addButton(headerMenu, "home", below(53, headerRow), [this] { goHome(); });
    resetButton = addButton(headerMenu, "reset", below(141, headerRow), [this] { ask("reset", AskReset); });
    saveButton = addButton(headerMenu, "save", below(969, headerRow), [this] { ask("do_save_face", AskSave); });
    applyAllButton = addButton(headerMenu, "off", below(512, headerRow), [this] { isApplyAll = !isApplyAll; });
    applyAllLabel = add(Label::create("", 24), applyAllButton->position);
}

void CustomFaceLayer::setFaceMenu() {
    for (int face = 0; auto [label, x] : faceRowItems) {
        faceItems[face] = addButton(headerMenu, "", below(x, faceRow), [this, face] { if (!isApplyAll) currentFace = face; });
        faceItems[face]->size = {faceHeight, faceHeight};
        auto name = faceNameLabels[face] = add(Label::create(texts[label], isKorean() ? 24 : 20), below(x, nameRow), 1);
        Size frame{std::max(88.0f, name->size.width + 28), 40};
        faceNameFrames[face++] = add(NineSlice::file(file("text_select"), frame, {25, 0, 38, 40}), name->position);
    }
}

void CustomFaceLayer::setTabMenu() {
    for (int tab = 0; tab < tabs; tab++) {
        tabToggles[tab] = addButton(headerMenu, tabPicture(tab, false), below(tabRowItems[tab].x, tabRow), [this, tab] {
            currentTab = tab;
            setBar();
        });
        auto tabLabel = tabLabels[tab] = add(Label::create(texts[tabRowItems[tab].label], 24), tabToggles[tab]->position + Point(20, 0));
        auto sign = Sprite::file(file(fmt::format("tab_{}", tabRowItems[tab].label)));     // for who doesn't read
        add(sign, tabLabel->position - Point(tabLabel->size.width / 2 + 30, 0));
    }
}

void CustomFaceLayer::setBar() {
    auto& bar = tabRowItems[currentTab];
    barMenu->removeChildren();
    for (int value = 0; value < int(bar.items.size()); value++)
        addButton(barMenu, fmt::format("select_{}", bar.items[value]), below(bar.itemX[value], barRow), [this, value] { setReviceData(value); });
}

void CustomFaceLayer::showFace(int face) {
    auto item = faceItems[face];
    item->removeChildren();
    auto picture = item->add(faces::decorated(pictureOf(face), lookOf(face)), item->middle());
    if (picture->picture()) picture->scale = faceHeight / picture->size.height;
}

void CustomFaceLayer::showState() {
    applyAllButton->normalPicture()->showFile(file(isApplyAll ? "on" : "off"));
    applyAllLabel->setText(texts["apply_all"] + (isApplyAll ? " ON" : " OFF"));
    applyAllLabel->color = isApplyAll ? black : grey;
    for (int face = 0; face < faces::moods; face++) {
        bool isChosen = faceNameFrames[face]->visible = isApplyAll || face == currentFace;
        faceNameLabels[face]->color = isChosen ? white : grey;
    }
    checkTopButtonState();
    setToggleState();
    setSelectorPosition();
}

void CustomFaceLayer::checkTopButtonState() {
    for (auto button : {resetButton, saveButton}) {
        button->enabled = isFixFace();
        button->opacity = button->enabled ? 255 : 128;
    }
}

void CustomFaceLayer::setToggleState() {
    for (int tab = 0; tab < tabs; tab++) {
        tabToggles[tab]->normalPicture()->showFile(file(tabPicture(tab, tab == currentTab)));
        tabLabels[tab]->color = tab == currentTab ? pink : grey;
    }
}

void CustomFaceLayer::setSelectorPosition() {
    selector->position = below(tabRowItems[currentTab].itemX[reviceData[isApplyAll ? FACE_ALL : currentFace][currentTab]], barRow);
}

// Questions and answers

void CustomFaceLayer::goHome() { isFixFace() ? ask("quest_exit", AskExit) : engine().pop(); }

void CustomFaceLayer::ask(const char* question, Box tag) {
    add(ToastBox::create({.message = texts[question], .first = texts["no"], .second = texts["yes"]}, this), {}, 100)->tag = tag;
}

void CustomFaceLayer::showToastConfirm(const char* text, Box tag) {
    add(ToastBox::create({.message = texts[text], .first = texts["confirm"]}, this), {}, 100)->tag = tag;
}

void CustomFaceLayer::clickedButtonAtIndex(ToastBox* box, int button) {
    if (box->tag == SaveDone) {
        if (doneCallback) doneCallback(true);
        return engine().pop();
    }
    if (button != 1) return;
    switch (box->tag) {
    case AskReset:
        setInit();
        return showToastConfirm("reset_complete", ResetDone);
    case AskSave: return saveFaceToPNG() ? showToastConfirm("save_face", SaveDone) : showToastConfirm("failed_save", SaveFailed);
    case AskExit: return engine().pop();
    }
}
