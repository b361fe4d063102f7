#include "Mirel/art/GameMusic.h"
#include "common/MyMenuItem.h"
#include "task/Motions.h"

const InMenu<GameMusic> inMenu{Theme::Mirel, 3, 0};

namespace {
constexpr float singerDepth[] = {363, 362, 373, 364, 358, 332, 406};   // from the top
constexpr int instrumentX[] = {427, 512, 597};
constexpr auto recordFrame = "4_a_1.png", playFrame = "4_a_2.png", stopFrame = "4_a_3.png", beatFrame = "4_a_4.png";
constexpr int dimmed = 100;

void click() { playThemeEffect("game_base_5.mp3"); }

void showOn(MenuItem* button, const char* frame) {
    button->normalPicture()->showFrame(frame);
    button->pressedPicture()->showFrame(frame);
}

void allow(MenuItem* button, bool isAllowed) {
    button->enabled = isAllowed;
    button->normalPicture()->opacity = isAllowed ? 255 : dimmed;
}
}

bool GameMusic::init() {
    if (!GameScene::init({.sheets = {"game_song_img"}})) return false;
    for (int note = 0; note < 7; note++) lights.push_back(Frame::file(pack("1_back_{}.jpg", note)));
    return true;
}

void GameMusic::directPlay() {
    after(1, [this] { playPack("narr_01.mp3"); });
    makeBg();
    // Every finger plays where it comes down, however quickly; only the first may slide.
    stage->onTouch([this](const Touch& touch) {
        if (isWaiting()) return false;
        for (auto& key : keys) key.sprite->stop(inviting);
        setTouchMotion(touch);
        return true;
    }, [this](const Touch& touch) { if (touch.id == 0) setTouchMotion(touch); }, [this](const Touch& touch) { release(touch); }, false);
}

void GameMusic::makeBg() {
    back = stage->add(packSprite("1_back.jpg"), {0, H - 220});
    back->anchor = {0, 0.5f};
    makeButtons();
    stage->add(backdrop("3.jpg"), {}, 2);
    keys.clear();
    for (int note = 0; note < 7; note++) {
        float x = 117 + 133 * note;
        char letter = 'a' + note;
        keys.push_back({stage->add(Sprite::frame("3_{}.png", letter), {x, 145}, 2),
                        stage->add(packSkeleton("2_{}", letter), {x, H - singerDepth[note]}, 1)});
        keys[note].sprite->run(pulseInTurn(note, 1.05f), inviting);   // until the child touches one
        keys[note].singer->play("rest", true);
        keys[note].singer->onComplete([this, note](const TrackTime&) {
            if (std::exchange(keys[note].isSinging, false)) keys[note].singer->playAfresh("rest", true);
        });
    }
}

void GameMusic::makeButtons() {
    auto panel = stage->add(packSprite("4.png"), {0, H - 1});
    panel->anchor = {0, 1};
    auto menu = panel->add(Menu::create(), {});
    auto button = [&](const std::string& frame, float x, float depth, auto pressed) {
        return menu->add(MyMenuItem::create(frame, [pressed](MenuItem*) { pressed(); }), {x, panel->size.height - depth});
    };
    recordButton = button(recordFrame, 62, 51, [this] { menuRecordCallback(); });
    playButton = button(playFrame, 168, 51, [this] { menuPlayCallback(); });
    beatButton = button(beatFrame, 856, 51, [this] { menuBeatCallback(); });
    instrumentButtons.clear();
    for (int i = 0; i < 3; i++)
        instrumentButtons.push_back(button(fmt::format("4_b_{}.png", i + 1), instrumentX[i], 53, [this, i] { menuInstrumentCallback(i); }));
    showInstrument();
}

// A finger plays each key once, as it comes onto it. All keys that it isn't on rise, whoever held them.
void GameMusic::setTouchMotion(const Touch& touch) {
    for (int note = 0; note < int(keys.size()); note++) {
        auto& key = keys[note];
        if (!key.sprite->box().has(touch.at)) {
            key.finger.reset();
            key.sprite->scale = 1;
        } else if (!key.finger) {
            playMusic(note);
            key.finger = touch.id;
            if (recording) recorded.push_back({elapsed, note});
        }
    }
}

void GameMusic::release(const Touch& touch) {
    auto key = std::ranges::find_if(keys, [&](const Key& key) { return key.finger == touch.id; });
    if (key == keys.end()) return;
    key->finger.reset();
    key->sprite->scale = 1;
}

void GameMusic::playMusic(int note) {
    playPack("snd{}_{}.mp3", instrument, note);
    back->show(lights[note]);
    keys[note].sprite->scale = 1.05f;
    if (!std::exchange(keys[note].isSinging, true)) keys[note].singer->play("1");
}

void GameMusic::menuRecordCallback() {
    click();
    recording = !recording;
    if (recording) {
        recorded.clear();
        elapsed = 0;
        stage->everyStep([this](float dt) { gameSchedule(dt); });
    } else {
        stage->stopEveryStep();
        recorded.push_back({elapsed, endMark});
    }
    allow(playButton, !recording);
    showOn(recordButton, recording ? stopFrame : recordFrame);
}

void GameMusic::menuPlayCallback() {
    click();
    if (recorded.empty()) return;
    playing = !playing;
    allow(recordButton, !playing);
    showOn(playButton, playing ? stopFrame : playFrame);
    if (!playing) return playButton->stopActions();
    for (auto event : recorded)
        playButton->after(event.time, [this, event] { event.note == endMark ? menuPlayCallback() : playMusic(event.note); });
}

void GameMusic::menuBeatCallback() {
    click();
    beatOn = !beatOn;
    showOn(beatButton, beatOn ? stopFrame : beatFrame);
    if (beatOn) return playBackground(pack("snd_drum_beat.mp3"));
    stopEffect();
    music::stop();
}

void GameMusic::menuInstrumentCallback(int chosen) {
    click();
    instrument = chosen;
    showInstrument();
}

void GameMusic::showInstrument() {
    for (auto& button : instrumentButtons) {
        button->enabled = button != instrumentButtons[instrument];
        button->normalPicture()->opacity = button->pressedPicture()->opacity = button->enabled ? dimmed : 255;
    }
}
