#pragma once
#include "Bexa/repair/RepairStages.h"

// A traffic light is put together from five grey parts, and then painted with a roller that follows the finger.
class HozuSignal : public repair::FormatStage {
    void build() override;
    void open() override { stickers->open(); }
    void offerRoller();
    bool began(const Touch&) override;
    void moved(const Touch& touch) override { toolHeld->position = touch.at; }
    void ended(const Touch&) override { holdTool(false); }
    void holdTool(bool);

    Ref<StickerLayer> stickers;
    Ref<SketchLayer> sketch;
    Ref<Sprite> toolIdle, toolHeld;
};
