/*
 * Wakes a band by tapped notes. A timer sends notes, and one bomb at a time, across the field
 * through drift; began finds what was tapped, and CallBoundNote flies a note to its player, where
 * CallGageUp lowers that player's sleep. At 0 the player wakes, its instrument becomes audible and
 * everything drifts faster, until allAwake ends the game. A note is in notes only while it can be
 * tapped, and blockedPoint is set only while the bomb bursts.
 */
#include "Mirel/song/notes/NoteBand.h"
#include "task/Motions.h"

namespace {
constexpr struct {
    Point at;
    const char* laugh;
} players[] = {{{169, H - 533}, "se_sisel.mp3"},      {{340, H - 537}, "se_gavi_laugh.mp3"}, {{510, H - 513}, "se_fennic_laugh.mp3"},
               {{730, H - 523}, "se_hulm_laugh.mp3"}, {{879, H - 539}, "se_mirel_laugh.mp3"}};
constexpr int kid = 2, instruments = 4;        // Mirel only conducts
constexpr float laneY[] = {H - 125, H - 220, H - 315, H - 410}, farEnd = 1050;
constexpr int drifting = 1;                    // the tag of that action

enum Move { Plays = 1, Cheers, Dozes };
enum BombMove { Glows = 1, Bursts };
}

void NoteBand::build() {
    // Comes first, because CreateCharacter adds the friends to the background made here.
    SetObject();
    CreateCharacter();
    seedRandom();
    every(0.4f, [this](float) { SetRandNote(); }, "SetRandNote");
}

// The instruments all start now, unheard, so that they keep time with each other.
void NoteBand::SetObject() {
    instrumentSounds.fill(effects::none);
    for (int i = 0; i < instruments; i++) {
        instrumentSounds[i] = playEffect(pack("sound/s8_g1_musicSnd_{}.mp3", i + 1), true);
        effects::setVolume(instrumentSounds[i], 0);
    }
    sheets::load(pack("source/1/songGame_8_1_source.plist"));
    background = add(backdrop("source/1/1_bg.jpg"));
    background->add(backdrop("source/1/1_h_1.png"), {}, 1000);
    field = background->add(Node::create(), {}, 11);   // the lowest notes drift past in front of the friends
}

void NoteBand::CreateCharacter() {
    for (int i = 0; i < friends; i++) {
        auto addGauge = [&](int z) {
            auto bar = background->add(ProgressBar::create(sheets::find("1_{}_2.png", char('b' + i))), players[i].at, z);
            bar->rate = {0, 1};
            bar->percent = 100;
            return bar;
        };
        gaugeBars.emplace_back(addGauge(0));
        characters.emplace_back(background->add(packSkeleton("json/1_{}", char('b' + i)), players[i].at, 10));
        gaugeOverlays.emplace_back(addGauge(10))->opacity = 128;
        if (i == kid) song->wearFaces(characters[i]);
        loopMove(characters[i], Dozes);
    }
}

void NoteBand::allAwake() {
    touchOn = false;
    // Ends the supply of notes, and must come before the delay below, which still has to fire.
    stopTimers();
    for (auto& it : field->children())
        if (it != bomb) it->remove();
    after(2, [this] {
        field->visible = false;
        finishShow(Cheers);
    });
}

void NoteBand::SetRandNote() {
    int lane = dice(12), picture = dice(24), kind = dice(8);
    Point start{-1024, laneY[lane % std::size(laneY)]};
    // While a bomb is about, a 7 falls through and gives an ordinary note.
    if (kind == 7 && !bomb) {
        bomb = field->add(packSkeleton("json/1_g"), start);
        loopMove(bomb, Glows);
        return drift(bomb);
    }
    auto& note = notes.emplace_back(field->add(Sprite::frame("1_a_{}.png", picture + 1), start));
    // Five pictures in a row belong to one player, and the last has only four. Picture 13 shows
    // 1_a_14.png and gets tag 2.
    note->tag = picture / 5;
    note->run(pulse(1.15f, 0.5f));
    drift(note);
}

void NoteBand::drift(Node* it) {
    it->stop(drifting);
    auto leave = [this, it] {
        std::erase_if(notes, [it](auto& note) { return note == it; });
        if (it == bomb) bomb = nullptr;
    };
    // The time comes from the distance left, so the speed is the same from any place: from -1024
    // at rate 300 it takes about 6.9 seconds. The tag lets a new drift replace the old one while a
    // note's pulse goes on.
    it->run(sequence(moveTo((farEnd - it->position.x) / driftRate, {farEnd, it->position.y}), leave, removeSelf()), drifting);
}

bool NoteBand::began(const Touch& touch) {
    // The bursting bomb stands at this point, so the wide ban also keeps it from being set off a
    // second time.
    if (blockedPoint && blockedPoint->distance(touch.at) <= 350) return false;
    auto distance = [&](Node* it) { return it->position.distance(touch.at); };
    if (bomb && distance(bomb) <= 70) {
        explode();
    } else {
        Ref<Sprite> nearest;
        int best = 100;                        // in whole points, so of two that are about as near the earlier wins
        for (auto& note : notes)
            if (distance(note) <= 90 && distance(note) < best) best = int(distance(nearest = note));
        if (nearest) CallBoundNote(touch.at, nearest);
    }
    showEffect(touch.at);
    return true;
}

void NoteBand::explode() {
    playThemeEffect("game_base_9.mp3");
    playPack("sound/s8_g1_bomb.mp3");
    blockedPoint = bomb->position;
    auto smoke = background->add(packSkeleton("json/hide_1_h"), bomb->position, 100);
    smoke->scale = 1.2f;
    loopMove(smoke, 1);
    loopMove(bomb, Bursts);
    bomb->stopActions();
    bomb->visible = false;
    // The hidden bomb serves as the clock for the smoke. As long as bomb is set, SetRandNote sends
    // no other.
    afterLoops(bomb, Bursts, 3, [this, smoke] {
        smoke->remove();
        std::exchange(bomb, nullptr)->remove();
        blockedPoint.reset();
    });
}

void NoteBand::CallBoundNote(Point touch, Ref<Sprite> note) {
    int player = note->tag;
    // Out of the list at once, so a note in flight cannot be tapped again or sent drifting by
    // CallGageUp; the parameter's own Ref still holds it.
    std::erase(notes, note);
    if (gauges[player] <= 0) {
        playThemeEffect("game_base_6.mp3");
        note->run(sequence(fadeOut(0.5f), removeSelf()));
        return showEffect(touch);
    }
    playThemeEffect("ui_base_4.mp3");
    note->stopActions();
    note->run(sequence(rotateBy(0.2f, 360).times(player == 0 ? 2 : 3), moveTo(0.5f, characters[player]->position),
                       [this, player] { CallGageUp(player); }, removeSelf()));
}

void NoteBand::CallGageUp(int player) {
    int& sleep = gauges[player];
    // Several notes may be on their way to one player. With 10 left, the first brings 0 and wakes
    // it; the second brings -10 and stops here, as the bars are gone by then.
    if ((sleep -= 10) < 0) return;
    auto sink = progressFromTo(0.5f, sleep + 10, sleep);
    gaugeBars[player]->stopActions();
    gaugeBars[player]->visible = true;
    gaugeBars[player]->run(together(sink, blink(0.7f, 3)));
    gaugeOverlays[player]->run(sink);
    if (sleep > 0) return;

    driftRate += 50;
    // Notes already under way are started again from where they are, to take on the new rate; five
    // wakings raise it from 300 to 550.
    for (auto& note : notes) drift(note);
    // A bursting bomb has to stay put: drifting out would clear bomb before the end of the burst
    // removes it.
    if (bomb && !blockedPoint) drift(bomb);
    playThemeEffect(players[player].laugh);
    effects::setVolume(instrumentSounds[player], 1);
    loopMove(characters[player], Plays);
    gaugeBars[player]->remove();
    gaugeOverlays[player]->remove();
    if (std::ranges::max(gauges) <= 0) allAwake();
}
