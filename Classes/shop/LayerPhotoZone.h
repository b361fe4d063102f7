#pragma once
#include "common/BaseLayer.h"
#include "common/FileData.h"
#include "common/LayerSelect.h"

class FrameTabs;
class Home;

// A place for a face in a photo frame, and what the child has made of it.
struct PhotoZoneData {
    MenuItem* item;
    Sprite *face, *outline, *selection;
    float holeScale, baseRotation;
    float scale = 1, rotation = baseRotation;
};

// The photo zone, in front of the hub: the frames that the child owns. One of them opens large, takes the faces of the
// child's characters, and goes into the device's pictures.
class LayerPhotoZone : public BaseLayer, public LayerSelectDelegate {
public:
    explicit LayerPhotoZone(Home*);
    void findPhotoItem(int tab);
    void enableGrid(bool on) { grid->enabled = on; }
    void menuHomeCallback(MenuItem* = nullptr) override;
    void clickedButtonAtIndex(ToastBox*, int button) override;
    void selectedAtIndex(LayerSelect*, int index) override;
    std::vector<PhotoZoneData> holes;      // of the open frame

private:
    // The list
    void menuDeleteCallback();
    void showDeleteMode();
    void menuImgaeNumChangeCallback(int cell);
    Home* hub;
    const Dictionary texts;                // "strings_photozone.xml"
    std::vector<FileData> frames;          // of the tab, the newest first
    bool isDeleting = false;
    ScrollView* list;
    Node* header;
    FrameTabs* tabs;
    MenuItem* deleteButton;
    Menu* grid;

    // The open frame: LayerPhotoZoneWindow.cpp
    enum Control { Mirror, Flip, Outline };
    void showDetailWindow(const std::string& frame);
    void addHole(Menu*, Point, float scale, float rotation);
    void addControls();
    void select(int hole, float turns);
    void valueRotChanged(float);
    void valueScaleChanged(float);
    void menuImageControlCallBack(Control);
    void menuFaceChangeCallback(int hole);
    void showFacePopup();
    void showFaces();
    void menuFaceCallback(int face);
    void menuFaceOtherCallback();
    void menuPopupBackCallback();
    void menuBackCallback();
    void menuSaveCallback();
    void showForPhoto(bool);
    void restorePhoto(const std::string& file, bool isWritten);
    void showSharePopup();
    PhotoZoneData& selected() { return holes[selectedHole]; }
    int slot = 0;                          // whose faces are offered
    int selectedHole = 0;
    Node *window = nullptr, *facePopup = nullptr;
    Sprite *picture = nullptr, *controlBar = nullptr;
    Slider *rotationSlider = nullptr, *scaleSlider = nullptr;
    std::vector<Sprite*> faceSprites;      // in the pop-up
};
