#pragma once
#include "Faces.h"
#include "Util.h"
#include "common/FileData.h"
#include "room/LayerMyRoomChar.h"
#include "sound/Sound.h"
#include "widget/Blocker.h"

class EditBox;
class Label;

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
    static constexpr int pale = 150, inFront = 100;
    static constexpr Color ink{60, 60, 60}, softInk{100, 100, 100};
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
    Menu* addBoard(Node* popup, Size, const char* title);
    void menuBackCallback();
    void closePopup();
    void close();
    LayerMyRoomChar* list;
    LayerMyRoom* room;
    IndexData newcomer;                    // its slot is the sheet's, new or not
    Menu* buttonMenu;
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

    // LayerMyStatusClothes.cpp
    void makeWardrobe();
    void findBodyItem(int category);
    void openAtWornItem();
    void showTab(int category);
    void scrollToWornItem(bool glides);
    void menuItemListCallback(int category);
    void tableCellTouched(int index);
    void menuShopCallback();
    void makeAvatar();
    std::array<MenuItem*, 4> clothesTabs;
    Sprite* wardrobe;
    MenuItem* shopArea;
    CardRow* clothesRow;
    Node* bareHangers;
    std::vector<FileData> clothes;
    int clothesTab = 0;
    Ref<Skeleton> avatar;

    // LayerMyStatusVoice.cpp
    void showVoices();
    void menuVoiceBackCallback();
    void menuDeleteVoiceCallback();
    void menuSelectVoiceCallback(int voice);
    void menuPlayVoiceCallback(int voice);
    Menu* voiceMenu = nullptr;
    bool isDeletingVoices = false;
    int playingVoice = effects::none;
};
