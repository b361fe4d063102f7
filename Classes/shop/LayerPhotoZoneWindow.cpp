#include "Faces.h"
#include "Host.h"
#include "Sounds.h"
#include "Util.h"
#include "base/Json.h"
#include "common/MyMenuItem.h"
#include "shop/LayerPhotoZone.h"
#include "shop/PhotoFrames.h"
#include "shop/ShopScreen.h"
#include <ctime>

// The open frame: faces in its holes, the sliders and buttons that change them, and the photo.

namespace {
constexpr Size holeSize{256, 256};
constexpr float pictureHeight = 533;       // above the control bar
constexpr float controlsY = 40;
constexpr int resting = 200;               // the opacity of a hole's frame while another is selected
constexpr Color ink{100, 100, 100};

void wear(PhotoZoneData& hole, const std::string& face) {
    for (auto sprite : {hole.face, hole.outline}) {
        sprite->showFile(face);
        sprite->position = sprite->middle() + Point(0, 20);
    }
}

std::string nameForPhoto() {
    auto now = std::time(nullptr);
    auto& t = *std::localtime(&now);
    return fmt::format("photozone_{}{}{}{}{}{}.jpg", t.tm_year + 1900, t.tm_mon + 1, t.tm_mday, t.tm_hour, t.tm_min, t.tm_sec);   // unchecked
}
}

// Its data has four numbers for each hole: x, y from the top, the scale in 256ths, and degrees.
void LayerPhotoZone::showDetailWindow(const std::string& frame) {
    auto paths = filesOfFrame(frame);
    auto texture = files::exists(paths[1]) ? Texture::file(paths[1]) : nullptr;
    if (!texture) {
        enableGrid(true);
        return showPopup(DamagedPack);
    }
    Texture::forget(paths[1]);             // it goes with the window
    window = add(Blocker::create(black), {}, 5);
    picture = window->add(Sprite::of(texture), {size.width / 2, size.height});
    picture->anchor = {0.5f, 1};

    log("jsonPath === {}", paths[0]);
    auto data = Json::parse(files::readText(paths[0]))["data"];
    auto menu = picture->add(Menu::create(), {}, 1);
    for (int i = 0; i + 3 < data.size(); i += 4)
        addHole(menu, {data[i].number(), size.height - data[i + 1].number() - 1}, data[i + 2].number() / 256, data[i + 3].number());
    addControls();
    showForPhoto(false);
}

void LayerPhotoZone::addHole(Menu* menu, Point at, float scale, float rotation) {
    auto item = menu->add(MenuItem::area(holeSize, [this, index = int(holes.size())](MenuItem*) { menuFaceChangeCallback(index); }), at);
    item->scale = scale;
    item->rotation = rotation;
    auto& hole = holes.emplace_back(PhotoZoneData{
        .item = item,
        .face = item->add(Sprite::create(), {}, 1),
        .outline = item->add(Sprite::create()),
        .selection = item->add(NineSlice::frame("e_face_select.png", holeSize), item->middle(), 1),
        .holeScale = scale,
        .baseRotation = rotation,
    });
    hole.selection->opacity = resting;
    hole.outline->scale = 1.02f;
    hole.outline->color = black;
    hole.outline->visible = false;
    wear(hole, Util::facePath(slot, 0));
}

void LayerPhotoZone::addControls() {
    controlBar = window->add(Sprite::frame("e_photo_bottom.png"));
    controlBar->anchor = {};
    auto menu = controlBar->add(Menu::create(), {}, 1);
    menu->add(MyMenuItem::create("home.png", [this](MenuItem*) { menuBackCallback(); }), {60, size.height - 48});
    menu->add(MyMenuItem::create("e_photo_save.png", [this](MenuItem*) { menuSaveCallback(); }), {956, controlsY});
    if (holes.empty()) return;

    for (auto control : {Mirror, Flip, Outline})
        menu->add(MyMenuItem::create(fmt::format("e_photo_btn{}.png", control + 1), [=, this](MenuItem*) { menuImageControlCallBack(control); }),
                  {608 + 103 * int(control), controlsY});
    auto addSlider = [this](const char* thumb, float x, void (LayerPhotoZone::*changed)(float)) {
        auto slider = Slider::create(Sprite::frame("sliderprogress_back.png"), Sprite::frame("sliderprogress_gage.png"),
                                     Sprite::file(RSC(RSC::Image).getCommonAllLangPath(thumb)));
        slider->onChange = [this, changed](float value) { (this->*changed)(value); };
        return controlBar->add(slider, {x, controlsY});
    };
    rotationSlider = addSlider("photozone/p_rotate.png", 142, &LayerPhotoZone::valueRotChanged);
    scaleSlider = addSlider("photozone/p_size.png", 415, &LayerPhotoZone::valueScaleChanged);
    selectedHole = 0;
    select(0, 45);
}

// The chosen face's frame blinks, and the sliders are for this face alone: they turn it by up to `turns` degrees either way.
void LayerPhotoZone::select(int index, float turns) {
    auto before = selected().selection;
    before->stopActions();
    before->scale = 1;
    before->opacity = resting;
    selectedHole = index;
    auto& hole = selected();
    hole.selection->run(sequence(fadeIn(0), scaleTo(0, 1.1f), together(fadeOut(1), scaleTo(1, 1))).forever());
    rotationSlider->set(hole.baseRotation - turns, hole.baseRotation + turns, 2 * hole.baseRotation - hole.rotation);
    scaleSlider->set(0.8f, 1.2f, hole.scale);
}

void LayerPhotoZone::valueRotChanged(float value) {
    auto& hole = selected();
    hole.item->rotation = hole.rotation = 2 * hole.baseRotation - value;
}

void LayerPhotoZone::valueScaleChanged(float value) {
    auto& hole = selected();
    hole.scale = value;
    hole.item->scale = value * hole.holeScale;
}

void LayerPhotoZone::menuImageControlCallBack(Control control) {
    playThemeEffect("ui_base_1.mp3");
    auto& hole = selected();
    switch (control) {
    case Mirror: hole.outline->flippedX = hole.face->flippedX = !hole.face->flippedX; break;
    case Flip: hole.outline->flippedY = hole.face->flippedY = !hole.face->flippedY; break;
    case Outline: hole.outline->visible = !hole.outline->visible; break;
    }
}

// Another face

void LayerPhotoZone::menuFaceChangeCallback(int hole) {
    playThemeEffect("ui_base_1.mp3");
    select(hole, 20);
    showFacePopup();
}

void LayerPhotoZone::showFacePopup() {
    auto dim = add(Blocker::create({0, 0, 0, 150}), {}, 20);
    facePopup = dim;
    dim->onTap = [this] { menuPopupBackCallback(); };
    closeOnBackKey(dim, "face", dim->onTap);
    auto box = dim->add(NineSlice::frame("box_4.png", {800, 350}), dim->middle());
    box->add(Label::create(texts["select_face"], 40, ink), {box->size.width / 2, 310}, 3);

    auto menu = dim->add(Menu::create());
    faceSprites.clear();
    for (int face = 0; face < faces::moods; face++) {
        auto item = menu->add(MyMenuItem::create("e_face_box.png", [this, face](MenuItem*) { menuFaceCallback(face); }), {222 + 145 * face, 342});
        faceSprites.push_back(item->add(Sprite::create(), item->middle(), 2));
        faceSprites.back()->scale = (item->size.width - 10) / holeSize.width;
    }
    showFaces();

    auto button = [this] {
        auto plate = Sprite::frame("e_change_char.png");
        auto label = plate->add(Label::create(texts["change_char"], 30), plate->middle() + Point(34, 3), 2);
        label->fit(152);
        return plate;
    };
    auto change = menu->add(MenuItem::create(button(), button(), [this](MenuItem*) { menuFaceOtherCallback(); }), {size.width / 2, 202});
    change->pressedPicture()->scale = 1.05f;
}

void LayerPhotoZone::showFaces() {
    for (int face = 0; auto sprite : faceSprites) sprite->showFile(Util::facePath(slot, face++));
}

void LayerPhotoZone::menuFaceCallback(int face) {
    wear(selected(), Util::facePath(slot, face));
    menuPopupBackCallback();
}

void LayerPhotoZone::menuFaceOtherCallback() {
    playThemeEffect("ui_base_1.mp3");
    add(LayerSelect::create(this), {}, 25);
}

// The holes keep their faces until one of the new ones is tapped.
void LayerPhotoZone::selectedAtIndex(LayerSelect*, int index) {
    slot = Util::faceDataList[index].slot;
    showFaces();
}

void LayerPhotoZone::menuPopupBackCallback() {
    if (!facePopup) return;
    playThemeEffect("ui_base_2.mp3");
    faceSprites.clear();
    std::exchange(facePopup, nullptr)->remove();
}

// Leaving

void LayerPhotoZone::menuBackCallback() {
    playThemeEffect("ui_base_2.mp3");
    showPopup(ConfirmExit);
}

void LayerPhotoZone::clickedButtonAtIndex(ToastBox* box, int button) {
    BaseLayer::clickedButtonAtIndex(box, button);
    if (box->tag != ConfirmExit || button != 1 || !window) return;
    menuPopupBackCallback();               // a second finger may have opened it
    holes.clear();
    std::exchange(window, nullptr)->remove();
    enableGrid(true);
}

// The photo

void LayerPhotoZone::showForPhoto(bool on) {
    controlBar->visible = !on;
    picture->scale = on ? 1 : pictureHeight / size.height;
    for (auto& hole : holes) hole.selection->visible = !on;
}

void LayerPhotoZone::menuSaveCallback() {
    playThemeEffect("game_base_2.mp3");
    block(clear);
    showForPhoto(true);
    auto file = nameForPhoto();
    bool isWritten = Canvas::snapshot(window, size, Texture::sharpness).saveJpeg(files::writable() + file);
    after(0.2f, [=, this] { restorePhoto(file, isWritten); });
}

void LayerPhotoZone::restorePhoto(const std::string& file, bool isWritten) {
    stopLoading();
    if (window) showForPhoto(false);
    isWritten && host->savePhotoZoneImage(file) ? showSharePopup() : showPopup(FailedSave);
}

void LayerPhotoZone::showSharePopup() { add(ToastBox::create({.message = texts["save_complete2"], .first = texts["close"]}, this), {}, 100); }
