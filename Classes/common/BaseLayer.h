#pragma once
#include "common/Dictionary.h"
#include "common/ToastBox.h"
#include "device/Http.h"

// The base of the screens that the hub opens: a home button, the usual message boxes, a sign that something loads,
// and the back key. A screen closes itself in its `menuHomeCallback`.
class BaseLayer : public Layer, public ToastBoxDelegate {
public:
    // A box's tag, so that `clickedButtonAtIndex` knows which question was answered. The texts: see BaseLayer.cpp.
    enum POPUP_MESSAGE {
        WarningAddSlot = 0, CannotDelete = 1, ConfirmDeleteChar = 2, ConfirmDeleteTheme = 3, AtLeastOne = 5,
        DownloadComplete = 6, FailedNetwork = 7, FailedFile = 8, NotYet = 9, ConfirmExit = 10, FailedSave = 11,
        CannotExecute = 13, CannotName = 14, ConfirmAutoplay = 15, SpecialCharacter = 17, ConfirmMovieplay = 18,
        DamagedPack = 19,
    };
    BaseLayer();
    void showPopup(POPUP_MESSAGE);
    void showPopup(const std::string& question, POPUP_MESSAGE);
    void clickedButtonAtIndex(ToastBox*, int /*index*/) override {}

    virtual void menuHelpCallback(MenuItem* = nullptr);
    virtual void menuHomeCallback(MenuItem* = nullptr);   // no item: the back key

    void showLoading();
    void stopLoading();

    // Asks whether a pack is outdated: then the answer's body is "1". Nothing can be touched until `stopLoading`, and no
    // answer comes after it.
    void checkVersion(int category, int subject, int sw, int ver);
    virtual void onHttpVersionCompleted(const HttpReply&) {}

protected:
    Dictionary popupDict;                  // "strings_popup.xml"
    Menu* buttonMenu;
    Node* block(Color dim);                // against fingers and the back key, until `stopLoading`

private:
    void backKey();
    void addBox(const ToastBox::Contents&, POPUP_MESSAGE);
};
