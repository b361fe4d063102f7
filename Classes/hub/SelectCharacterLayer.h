#pragma once
#include "common/Dictionary.h"
#include "widget/Menu.h"

class SelectCharacterLayer;

class SelectCharacterLayerDelegate {
public:
    virtual ~SelectCharacterLayerDelegate() = default;
    virtual void characterLayerCallback(SelectCharacterLayer*) = 0;   // the theme is chosen and stored; remove the layer
};

// Mirel or Bexa? Before the first start on the whole screen; later, out of the hub, as a question whether to visit the
// other theme.
class SelectCharacterLayer : public Layer {
public:
    enum Answer { Confirmed = 101, Cancelled = 102 };  // the question's, told by the layer's tag

    static Ref<SelectCharacterLayer> create(bool isPopUp, SelectCharacterLayerDelegate*);

private:
    enum Button { None, Mirel, Bexa, Confirm = 4 };   // their tags
    void initFullBg();
    void initPopupBg();
    void menuCharacterCallback(MenuItem*);
    void menuConfirmCallback(MenuItem*);
    void menuCancelCallback(MenuItem*);
    void setRoundImg(int which);
    void startCharacterProcess();
    void answer(Answer);
    MenuItem* addButton(Button, const char* picture, Point at);

    SelectCharacterLayerDelegate* delegate = nullptr;
    Dictionary texts;
    Menu* menu = nullptr;
    MenuItem *characters[3] = {}, *confirm = nullptr;
    Ref<Sprite> ring;
    int selected = None;
};
