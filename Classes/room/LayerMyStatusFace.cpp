/*
 * Asks the host for a face picture or the sound of a name, keeps the sheet waiting meanwhile, and
 * takes in the result. A request sets isWaiting, the answer passes through onceBack(), and
 * doneSetFace() or doneSetMyName() then changes the character. The first face of a new character
 * puts it into the list, and outside the guide its name is made straight after, as a second wait.
 * Typing runs from menuNameCallback() to editBoxReturn(), which checks the name before
 * setTextData() sends it off.
 */
#include "Engine.h"
#include "Host.h"
#include "Sounds.h"
#include "common/Loading.h"
#include "common/MyMenuItem.h"
#include "common/Slots.h"
#include "room/CustomFaceLayer.h"
#include "room/LayerMyStatus.h"
#include "room/Wardrobe.h"
#include "task/Motions.h"
#include "widget/EditBox.h"

// The character's face and name. The host makes both; they count once it has answered.

namespace {
constexpr float facePixels = 256;
constexpr int longestName = 10;
}

// Waiting for the host

void LayerMyStatus::loadingPopup() {
    isWaiting = true;
    loading = addLoading(this, 0);         // it always takes longer
}

void LayerMyStatus::onceBack(std::function<void()> done) {
    after(0.5f, [this, done] {
        // The flag and the loading sign go before done(), which may start the next wait:
        // doneSetFace() does so through setTextData(), and clearing them later would end that wait
        // too early.
        isWaiting = false;
        if (loading) std::exchange(loading, nullptr)->remove();
        done();
    });
}

std::function<void(bool)> LayerMyStatus::standStillUntil(std::function<void(bool)> done) {
    isWaiting = true;
    music::pause();
    engine().pause(Engine::Dialog);
    // What touches the sheet is wrapped in whileHere(). Resuming the engine stands outside it, in
    // the returned function, and so doesn't depend on the sheet.
    auto goOn = whileHere([this, done](bool ok) {
        onceBack([=, this] {
            music::resume();
            // Only a full disk is reported here; what else a failure means is up to done().
            if (!ok && !files::hasRoom()) room->showPopup(BaseLayer::FailedFile);
            done(ok);
        });
    });
    return [goOn](bool ok) {
        engine().resume(Engine::Dialog);
        goOn(ok);
    };
}

// The face

void LayerMyStatus::makeFaceBoxes() {
    for (int face = 0; face < faces::moods; face++) {
        auto box = MyMenuItem::create("face_box.png", [this, face](MenuItem*) { menuFaceCallback(face); });
        // The boxes stand 140 apart, from 330 to 330 + 4 * 140 = 890 for the fifth.
        faceBoxes[face] = buttonMenu->add(box, {330 + 140 * face, 360});
        box->add(Label::create(room->texts[fmt::format("status_{}", face)], 25, {114, 69, 69}), box->middle() + Point(0, 85));
        box->add(Sprite::frame("face_camera.png"), {box->size.width - 18, 16}, 2);
    }
    // The pulse shows a new character where to begin; doneSetFace() ends it.
    if (isNew()) faceBoxes[0]->run(pulse(1.05f, 0.3f));
    else showFaces();
}

void LayerMyStatus::showFaces() {
    for (int face = 0; auto box : faceBoxes) {
        // Taken away before the file is looked for, so that a face without a file is left with an
        // empty box.
        if (auto before = box->child("face")) before->remove();
        auto path = Util::facePath(who().slot, face++);
        if (!files::exists(path)) continue;
        auto picture = box->add(Sprite::file(path), box->middle(), 1);
        picture->name = "face";
        // Leaves 5 free on each side: a box 138 wide gives 128 / 256 = 0.5.
        picture->scale = (box->size.width - 10) / facePixels;
    }
}

void LayerMyStatus::menuFaceCallback(int face) {
    begin();
    loadingPopup();
    host->makeFaceData(who().slot, face, standStillUntil([this, face](bool ok) { doneSetFace(face, ok); }));
}

void LayerMyStatus::doneSetFace(int face, bool ok) {
    // Asked before slots::fill() makes it a stored character, because the steps below depend on
    // what it was.
    bool wasNew = isNew();
    if (!ok) return guide(wasNew ? Guide::Goodbye : Guide::TellName);   // the guide holds nobody who has no photo to give

    Util::isCharChanged = true;
    for (int changed = 0; changed < faces::moods; changed++) {
        // Face 2 renews just itself, face 0 renews each of them.
        if (changed != face && face != 0) continue;                // the first stands for all
        slots::forgetChoices(who().slot, changed);                 // the new photo is plain
        slots::refreshFace(who(), changed);
    }
    if (wasNew) {
        faceBoxes[0]->stopActions();
        // The pulse may have been stopped halfway, at a scale above 1.
        faceBoxes[0]->scale = 1;
        // From here on who() finds the character in the list, so menuCheckCallback() can make it
        // visible, store that and tell the host.
        slots::fill(newcomer);
        menuCheckCallback();
        wardrobe->openAtWornItem();
    }
    showFaces();

    // In the guide the child gives the name itself. Otherwise a new character gets the sound of
    // the name drawn for it, and a stored one with a new first face is announced to the host
    // again.
    if (Util::isTutorial) guide(Guide::TellName);
    else if (wasNew) setTextData(who().name);
    else if (face == 0) setGradeData();
    for (auto save : {Util::saveFaceYellow, Util::saveFaceBlue, Util::saveFaceRed, Util::saveFaceGreen}) save(who().slot, true);
}

void LayerMyStatus::menuCustomFaceCallback() {
    stopTyping();
    // Without the first expression's file there is nothing to paint on; the child is asked instead
    // whether to take the first face again, which renews the others too. Button 1 is the second
    // one, "yes".
    if (files::exists(Util::facePath(who().slot, faces::firstExpression))) {
        playThemeEffect("ui_base_2.mp3");
        return engine().push(CustomFaceLayer::createScene(who().slot, whileHere([this](bool saved) { if (saved) showFaces(); })));
    }
    ToastBox::Contents question{.message = room->texts["register_again"], .first = room->texts["no"], .second = room->texts["yes"], .popsIn = false};
    add(ToastBox::create(question, [this](ToastBox*, int button) { if (button == 1) menuFaceCallback(0); }), {}, inFront);
}

// The name

void LayerMyStatus::makeNameBox() {
    // At 6 it covers the sheet's buttons but not the name box at 7.
    besideName = add(Blocker::create(), {}, 6);
    besideName->onTap = [this] { editBoxReturn(); };
    besideName->visible = false;
    nameBox = add(EditBox::create(nameButton->size, Sprite::frame("name_edit.png")), nameButton->position, 7);
    nameBox->maxLetters = longestName;
    nameBox->visible = false;
    nameBox->onDone = [this](EditBox*) { editBoxReturn(); };
}

void LayerMyStatus::menuNameCallback() {
    begin();
    // Set at each opening, so that a name typed and given up earlier doesn't come back.
    nameBox->setText(who().name);
    nameBox->visible = besideName->visible = true;
    nameBox->open();
}

void LayerMyStatus::stopTyping() {
    nameBox->close();
    nameBox->visible = besideName->visible = false;
}

void LayerMyStatus::editBoxReturn() {
    stopTyping();
    auto name = nameBox->text();
    // "  Mia " becomes "Mia". With nothing but spaces the first search finds none, npos + 1 is 0
    // and the whole text goes.
    name.erase(name.find_last_not_of(' ') + 1).erase(0, name.find_first_not_of(' '));   // stories add a particle to it
    if (name.empty()) room->showPopup(BaseLayer::CannotName);
    else if (Util::isSpecialCodeJNI(name)) room->showPopup(BaseLayer::SpecialCharacter);
    else setTextData(name);
}

void LayerMyStatus::setTextData(const std::string& name) {
    loadingPopup();
    slots::makeNameSound(who().slot, name, whileHere([this, name](int dur0, int dur1) {
        onceBack([=, this] { doneSetMyName(name, dur0, dur1); });
    }));
}

void LayerMyStatus::doneSetMyName(const std::string& name, int dur0, int dur1) {
    // The name counts only if at least one of the two sounds has a length; with 0 and 0 the old
    // name stays.
    if (dur0 || dur1) slots::setName(who(), name, dur0, dur1);
    else room->showPopup(files::hasRoom() ? BaseLayer::CannotName : BaseLayer::FailedFile);
    // Needed besides guide(), which does nothing outside the tutorial.
    showState();
    guide(Guide::TellGrade);               // also without a name: this host may be able to say none
}
