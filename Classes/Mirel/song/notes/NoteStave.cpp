#include "Mirel/song/notes/NoteStave.h"
#include "task/Draws.h"
#include "task/Motions.h"
#include "task/Nearest.h"

namespace {
// Above 100: an empty note that wants this colour.
constexpr int pattern[] = {4, 5, 105, 2, 4, 3, 104, 3, 4, 102, 4, 5, 5, 2, 4, 103, 4, 3, 4, 2, 4, 105, 5, 2, 104, 3, 4, 3, 4, 2, 4,
                           103, 4, 5, 2, 105, 3, 3, 102, 4, 3, 4, 3, 4, 3, 7, 3, 4, 3, 104, 3, 4, 101, 5, 3, 3, 2, 5, 103, 3, 2};
constexpr int patternLength = std::size(pattern), emptyNotes = 12;
constexpr float keyXs[] = {139, 290, 475, 687, 876}, keyY = H - 559;
constexpr Point markAt{53, H - 150};

// The first is the child, who says nothing.
constexpr struct {
    Point at;
    float upFrom;
    const char *glad, *sorry;
} audience[] = {
    {{107, H - 452}, H - 460, nullptr, nullptr},              {{322, H - 453}, H - 460, "smile_0.mp3", "fail_0.mp3"},
    {{523, H - 440}, H - 460, "smile_3.mp3", "fail_3.mp3"},   {{682, H - 421}, H - 430, "smile_7.mp3", "fail_8.mp3"},
    {{877, H - 445}, H - 460, "smile_5.mp3", "fail_5.mp3"},
};
enum Move { Sways = 1, Glad, Sorry, Cheers };
}

void NoteStave::build() {
    SetObject();
    CreateCharacter();
    every(0.006f, [this](float) { gameSchedule(); });
    seedRandom();
    creation = run(sequence(wait(0.7f), [this] { CreateNote(); }).forever());
}

void NoteStave::SetObject() {
    sheets::load(pack("source/2/songGame_8_2_source.plist"));
    background = add(make<Panorama>(pack("source/2/2_back.jpg")));
    scrollLayer = add(Node::create());
    for (float x : {1532, 4572}) decorations.emplace_back(scrollLayer->add(packSprite("source/2/2_a_1.png"), {x, H - 139}));
    tune = scrollLayer->add(Node::create(), {}, 1);
    tray = scrollLayer->add(Sprite::frame("2_e_1.png"), {512, H - 557}, 2);
    for (int colour = 1; float x : keyXs) tray->add(Sprite::frame("2_f_{}.png", colour++), {x, keyY});
    crackMark = scrollLayer->add(Sprite::frame("2_d_1.png"), markAt, 5);
}

void NoteStave::CreateCharacter() {
    for (int i = 0; i < friends; i++) {
        auto character = scrollLayer->add(packSkeleton("json/2_{}", char('g' + i)), audience[i].at - Point(0, 200));
        whenDone(characters.emplace_back(character), Glad, [character] { loopMove(character, Sways); });
    }
    song->wearFaces(characters[0]);
}

void NoteStave::gameSchedule() {
    if (!cracked) {
        background->pass(2);
        for (auto& stave : decorations)
            if ((stave->position.x -= 2) <= -1532) stave->position.x = 4552;
    }
    if (heldBall)
        if (auto target = std::ranges::find(targets, heldBall->tag, &Node::tag); target != targets.end()) paint(*target);
    if (!cracked && std::ranges::any_of(targets, [&](auto& target) { return target->box().meets(crackMark->box()); })) crack();
}

void NoteStave::CreateNote() {
    if (patternCounter == patternLength && paintCount == emptyNotes) {
        creation->stop();
        after(3, [this] { finishShow(Cheers); });
    }
    if (cracked || patternCounter == patternLength) return;
    int entry = pattern[patternCounter++];
    auto note = entry > 100 ? targets.emplace_back(Sprite::frame("2_c_{}.png", entry - 100))
                            : Sprite::frame("2_b_{}.png", entry);   // unchecked
    note->tag = entry % 100;
    send(tune->add(note, {1100, H - 200 + dice(100)}));
}

void NoteStave::send(Node* note) { note->run(sequence(moveTo((note->position.x + 100) / 333.333f, {-100, note->position.y}), removeSelf())); }

bool NoteStave::began(const Touch& touch) {
    touchActive = true;
    auto key = nearest(keyXs, [&](float x) { return within(100, {x, keyY}, touch.at); });
    if (key != std::end(keyXs)) {
        int colour = int(key - keyXs) + 1;
        playThemeEffect("game_base_5.mp3");
        heldBall = tray->add(Sprite::frame("2_b_{}.png", colour), touch.at);   // unchecked
        heldBall->tag = colour;
        heldBall->run(sequence(fadeOut(0.1f), [this, ball = heldBall.get()] { if (heldBall == ball) heldBall = nullptr; }, removeSelf()));
        letGo();
    }
    showEffect(touch.at);
    return true;
}

void NoteStave::letGo() {
    touchActive = false;
    after(0.5f, [this] { touchActive = false; });
}

void NoteStave::paint(Ref<Sprite> target) {
    std::erase(targets, target);
    if (++paintCount % 2 == 0 && risen.size() < friends) raiseAFriend();
    if (std::exchange(cracked, false)) {
        crackPicture->remove();
        creation->speed = 1;
        for (auto& note : tune->children()) send(note);
    }
    for (int i = 0; i < friends; i++) {
        startMove(characters[i], Glad);
        if (isUp(i) && audience[i].glad) playThemeEffect(audience[i].glad);
    }
    Point from = heldBall->position - target->position + target->middle();
    auto colour = target->add(Sprite::of(Ref<Frame>(heldBall->picture())), from);
    std::exchange(heldBall, nullptr)->remove();
    colour->run(sequence(moveTo(0.1f, target->middle()), [this] {
        playThemeEffect("game_base_2.mp3");
        for (int sound : std::exchange(crackSounds, {})) effects::stop(sound);
        touchActive = false;
    }));
}

void NoteStave::raiseAFriend() {
    risen = drawDifferent(risen.size() + 1, friends, risen);
    playThemeEffect("snd_jump.mp3");
    characters[risen.back()]->run(moveTo(1, audience[risen.back()].at + Point(0, 20)).elasticOut(0.3f));
}

void NoteStave::crack() {
    cracked = true;
    creation->speed = 0;
    for (auto& note : tune->children()) note->stopActions();
    scrollLayer->run(tremble({0, -10}, 0.04f, 5));
    playPack("sound/s8_g2_crack.mp3");
    crackPicture = scrollLayer->add(Sprite::frame("2_d_2.png"), markAt, 5);
    for (int i = 0; i < friends; i++) {
        loopMove(characters[i], Sorry);
        if (isUp(i) && audience[i].sorry) crackSounds.push_back(playThemeEffect(audience[i].sorry));
    }
}

bool NoteStave::isUp(int character) const { return characters[character]->position.y >= audience[character].upFrom; }
