#include "Mirel/song/dance/DanceColours.h"
#include "common/MyMenuItem.h"
#include "task/Motions.h"

namespace {
constexpr struct {
    const char* name;
    int button;
    float x;
} colours[] = {{"red", 6, 899}, {"orange", 5, 745}, {"yellow", 3, 438}, {"green", 2, 284}, {"blue", 1, 131}, {"purple", 4, 592}};
constexpr float slotXs[] = {138, 214, 289, 365, 440, 515, 591, 666, 741, 816, 892, 967}, slotY = H - 476;
constexpr int slots = std::size(slotXs);

enum Part { Rest = 1, Dance, Finale };         // the child has these three moves for each colour
int moveOf(int colour, Part part) { return 3 * colour + part; }
enum PartnerMove { Waits = 1, Joins };
}

void DanceColours::build() {
    SetObject();
    CreateCharacter();
}

void DanceColours::SetObject() {
    sheets::load(pack("source/2/songGame_6_2_source.plist"));
    row = add(Node::create(), {}, 3);
    row->add(Sprite::frame("dance_2_p_1.png"), {512, H - 525}, 2);
    partner = row->add(packSkeleton("json/dance_2_s"), {52, H - 478}, 2);
    loopMove(partner, Waits);
    marker = row->add(Sprite::frame("dance_2_s_9.png"), {97, slotY}, 5);

    menu = row->add(AnswerMenu::create(), {}, 2);
    for (int colour = 0; colour < int(std::size(colours)); colour++) {
        backdrops.push_back(add(backdrop("source/2/dance_2_back{}.jpg", colour + 1), {}, 2));
        backdrops[colour]->visible = colour == 0;
        auto picture = [&] { return Sprite::frame("dance_2_q_{}.png", colours[colour].button); };
        menu->add(MenuItem::create(picture(), picture(), [=, this](MenuItem*) { ItemCall(colour); }), {colours[colour].x, H - 571});
    }
    for (float x : slotXs) row->add(Sprite::frame("dance_2_r_1.png"), {x, slotY}, 2);
    invite(menu->children(), true, 1.1f);                  // while nobody dances
}

void DanceColours::CreateCharacter() {
    kid = row->add(packSkeleton("json/dance_2"), {512, H - 244});
    song->wearFaces(kid);
    loopMove(kid, moveOf(0, Rest));
}

Sprite* DanceColours::addTile(int colour) {
    return row->add(Sprite::frame("dance_2_r_{}.png", colours[colour].button + 1), {slotXs[slotCount], slotY}, 2);
}

// Of the taps during a dance, the last one is danced next.
void DanceColours::ItemCall(int colour) {
    if (slotCount == slots) return;
    removeSprite(preview);
    preview = addTile(lastColour = colour);
    isQueued = isDancing;
    if (isQueued) return;

    isDancing = true;
    invite(menu->children(), false);
    preview = nullptr;                         // it stays
    slotCount++;
    for (auto& backdrop : backdrops) backdrop->visible = backdrop == backdrops[colour];
    loopMove(partner, Joins);
    colourSound = playPack("sound/s6_g2_btn_{}.mp3", colours[colour].name);
    after(4.8f, [sound = colourSound] { effects::stop(sound); });
    marker->run(moveBy(5, {75.75f, 0}));
    startMove(kid, moveOf(colour, Dance));
    kid->onComplete([this](const TrackTime&) { danceDone(); });
}

// A rest comes to its end here, too, and goes round.
void DanceColours::danceDone() {
    loopMove(partner, Waits);
    if (slotCount < slots) {
        bool hasDanced = std::exchange(isDancing, false);
        startMove(kid, moveOf(lastColour, Rest));
        if (isQueued) ItemCall(lastColour);
        else if (hasDanced) invite(menu->children(), true, 1.1f);
        return;
    }
    marker->stopActions();
    effects::stop(colourSound);
    playPack("sound/s6_g2_clear.mp3");
    kid->onComplete({});
    loopMove(kid, moveOf(lastColour, Finale));
    afterLoops(kid, moveOf(lastColour, Finale), 2, [this] { song->finishStage(); });
}
