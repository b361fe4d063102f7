#pragma once
#include "Engine.h"

class LayerSelect;

class LayerSelectDelegate {
public:
    virtual ~LayerSelectDelegate() = default;
    virtual void selectedAtIndex(LayerSelect*, int index) = 0;   // in Util::faceDataList
};

// The child's characters side by side, to choose who plays. A tap beside them closes the list.
class LayerSelect : public Layer {
public:
    static Ref<LayerSelect> create(LayerSelectDelegate*);
    void menuHomeCallback();

private:
    void choose(int index);
    LayerSelectDelegate* delegate = nullptr;
    bool touched = false;
};
