#pragma once
#include "Faces.h"
#include "common/Dictionary.h"
#include "common/ToastBox.h"
#include "draw/Label.h"
#include <array>

// The face editor, a scene of its own in front of a character's sheet: each of the five faces gets a colour, stickers and
// perhaps another expression. Nothing is kept until the child saves.
class CustomFaceLayer : public Layer, public ToastBoxDelegate {
public:
    using Done = std::function<void(bool saved)>;
    static Ref<Scene> createScene(int slot, Done);
    CustomFaceLayer(int slot, Done);
    void clickedButtonAtIndex(ToastBox*, int button) override;

    enum FACE { FACE_SMILE, FACE_HAPPY, FACE_SAD, FACE_ANGRY, FACE_SURPRISE, FACE_ALL };
    enum TAB_TYPE { TAB_COLOR, TAB_UPPER, TAB_UNDER, TAB_EMOTION };

private:
    enum Box { AskReset = 1, AskSave, AskExit, ResetDone, SaveDone, SaveFailed };
    static constexpr int tabs = 4;

    // What is chosen, by face and tab: the item's place in its bar, 0 for none
    using Choices = std::array<std::array<int, tabs>, FACE_ALL + 1>;
    void getFaceDataFromLocal();
    void setReviceData(int value);
    bool isFixFace() const { return reviceData != originalData; }
    std::string pictureOf(int face) const;
    faces::Look lookOf(int face) const;
    bool saveFaceToPNG() const;
    Choices originalData{}, reviceData{};

    // What is seen of it
    void setInit();
    void setHeaderMenu();
    void setFaceMenu();
    void setTabMenu();
    void setBar();
    void showFace(int face);
    void showState();
    void checkTopButtonState();
    void setToggleState();
    void setSelectorPosition();
    MenuItem* addButton(Menu*, const std::string& picture, Point fromTop, std::function<void()> pressed);
    void goHome();
    void ask(const char* question, Box);
    void showToastConfirm(const char* text, Box);

    const int slotIndex;
    const Done doneCallback;
    const Dictionary texts;                // "strings_custom.xml"
    bool isApplyAll = false;
    int currentFace = FACE_SMILE, currentTab = TAB_COLOR;
    Menu *headerMenu, *barMenu;
    MenuItem *resetButton, *saveButton, *applyAllButton;
    Label* applyAllLabel;
    Sprite* selector;
    std::array<MenuItem*, faces::moods> faceItems;
    std::array<Label*, faces::moods> faceNameLabels;
    std::array<Sprite*, faces::moods> faceNameFrames;
    std::array<MenuItem*, tabs> tabToggles;
    std::array<Label*, tabs> tabLabels;
};
