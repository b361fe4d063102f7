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
    enum Character { None, Mirel, Bexa };
    void initFullBg();
    void initPopupBg();
    void choose(Character);
    void menuConfirm();
    void startCharacterProcess();
    void answer(Answer);
    MenuItem* addButton(const char* picture, Point at, std::function<void()> pressed);

    SelectCharacterLayerDelegate* delegate = nullptr;
    Dictionary texts;
    Menu* menu = nullptr;
    MenuItem* characters[3] = {};
    Ref<Sprite> ring;
    Character selected = None;
};
