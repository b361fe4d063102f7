#pragma once
#include "Faces.h"
#include "Util.h"
#include "room/LayerMyRoomChar.h"
#include "widget/Blocker.h"

class EditBox;
class Wardrobe;

// The sheet of one character: its figure, its five faces, its name, its place in the family, its clothes and its voices.
// A new character exists only here, until it has a face.
class LayerMyStatus : public Blocker {
public:
    LayerMyStatus(LayerMyRoomChar* list, int listIndex);   // beyond the list's end: a new one
    void menuHomeCallback();               // closes what is in front, and at last the sheet
    void menuVoiceCallback();
    void deleteCharacter(bool onlyCharacter);
    void refreshData();                    // the shop has brought clothes

private:
    static constexpr int inFront = 100;
    using Call = void (LayerMyStatus::*)();

    IndexData& who();
    bool isNew() { return who().grade < 0; }
    MenuItem* addButton(const std::string& picture, Point at, Call);
    void showState();
    void guide(Guide::Step);
    void begin();                          // something else than typing
    void setGradeData();
    void menuCheckCallback();
    void menuGradeCallback();
    void menuSelectGradeCallback(int grade);
    void menuHelpCallback();
    void menuTrashCallback();
    Node* openPopup(LayerMyRoom::BackType, Call onTapBeside);
    Node* addBoard(Node* popup, Size, const char* title);
    void menuVoiceBackCallback();
    void menuBackCallback();
    void closePopup();
    void close();
    LayerMyRoomChar* list;
    LayerMyRoom* room;
    IndexData newcomer;                    // its slot is the sheet's, new or not
    Menu* buttonMenu;
    Wardrobe* wardrobe;
    MenuItem *visibleButton, *nameButton, *gradeButton, *customFaceButton, *voiceButton, *helpButton, *trashButton;
    Node* popup = nullptr;

    // What the host makes of face and name: LayerMyStatusFace.cpp
    void makeFaceBoxes();
    void showFaces();
    void loadingPopup();
    void onceBack(std::function<void()> done);
    std::function<void(bool)> standStillUntil(std::function<void(bool ok)> done);   // the answer to hand to the host
    void menuFaceCallback(int face);
    void doneSetFace(int face, bool ok);
    void menuCustomFaceCallback();
    void makeNameBox();
    void menuNameCallback();
    void stopTyping();
    void editBoxReturn();
    void setTextData(const std::string& name);
    void doneSetMyName(const std::string& name, int dur0, int dur1);
    std::array<MenuItem*, faces::moods> faceBoxes;
    EditBox* nameBox;
    Blocker* besideName;                   // a tap there ends typing, as the return key does
    Node* loading = nullptr;
    bool isWaiting = false;                // for the host
};
