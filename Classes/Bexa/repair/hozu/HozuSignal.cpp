#include "Bexa/repair/hozu/HozuSignal.h"
#include "task/Turn.h"

void HozuSignal::build() {
    auto back = backdrop("2_back.jpg");
    addPatient(back);
    stickers = host(makeStickers(back, "2_e_1.png", {{"2_f_1.png", "2_a_3.png", "2_b_1.png", {163, H - 558}, {663, 204}},
                                                     {"2_f_2.png", "2_a_6.png", "2_b_4.png", {331, H - 556}, {640, 433}},
                                                     {"2_f_3.png", "2_a_4.png", "2_b_2.png", {497, H - 560}, {644, 329}},
                                                     {"2_f_4.png", "2_a_5.png", "2_b_3.png", {631, H - 563}, {484, 330}},
                                                     {"2_f_5.png", "2_a_7.png", "2_b_5.png", {819, H - 556}, {387, 430}}}, false),
                    [this] { offerRoller(); });
    stickers->actionFormat = [this](Node*) { react("glad"); };
    auto points = grid({250, H - 180}, {"#########", "#########", "....#####", "......###", ".......##", ".......##"});
    sketch = host(SketchLayer::create({.picture = picture("2_c_1.png"), .cover = picture("2_a_2.png"), .position = {505, H - 307},
                                       .points = points, .needed = 29, .swallows = false}), [this] {
        holdTool(false);
        patient->playAfresh("cheer", true);
        finish();
    });
    toolIdle = back->add(picture("2_d_2.png"), {90, H - 536});
    toolIdle->scale = 0.6f;
    toolHeld = add(picture("2_d_1.png"), {}, 1);
    toolHeld->scale = 0.5f;
    sketch->visible = toolIdle->visible = toolHeld->visible = false;
}

void HozuSignal::offerRoller() {
    for (auto& part : stickers->getMoveItemList()) part->remove();
    sketch->visible = toolIdle->visible = true;
    toolIdle->opacity = 0;
    toolIdle->run(sequence(fadeIn(0.5f), [this] {
        narrate(1);
        touchOn = true;
        sketch->open();
        toolIdle->run(rock(-15));
    }));
}

bool HozuSignal::began(const Touch& touch) {
    holdTool(true);
    moved(touch);
    return true;
}

void HozuSignal::holdTool(bool isHeld) {
    toolHeld->visible = isHeld;
    toolIdle->visible = !isHeld;
}
