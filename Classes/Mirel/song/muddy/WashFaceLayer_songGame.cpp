/*
 * Takes two sleeping faces through wetting, lathering, rinsing and drying. After a delay open
 * starts update, which runs on every step, moves the drops and advances playStep once both faces
 * meet the current goal. Touches only pick up tools and move them; the drops, the soap and the
 * towel change each Face's wetness, lather and flags, which update then reads. Moves that run once
 * report to moveDone, which decides by isFelt whether the friend goes on reacting.
 */
#include "Mirel/song/muddy/WashFaceLayer_songGame.h"
#include "task/Motions.h"

namespace {
constexpr struct {
    const char *name, *cheer;
} friends[] = {{"sisel", "yaho_3.mp3"}, {"fennic", "yaho_5.mp3"}, {"mirel", "yaho_4.mp3"}, {"gavi", "yaho_2.mp3"}};
constexpr const char *deeply = "deep_sleep", *lightly = "sleep";

constexpr struct {
    Point face, sparkle;
    float fromX, toX;                          // where drops wet it, at the height of its brow
} places[] = {{{286, H - 281}, {270, H - 280}, 70, 410}, {{734, H - 281}, {735, H - 280}, 650, 950}};
constexpr float browFrom = 370, browTo = 390;
constexpr float splash = 80;                   // round the finger: a flat jet to a cheek never gets as high as the brow

constexpr float soaked = 255;                  // wetness is also the opacity of the picture that shows it
// At 1.5 a drop, the 134th brings wetness to 201, past 200, and it jumps to 255. The towel takes
// 1.5 a rub from there: the 137th leaves 49.5, which counts as dry and becomes 0.
constexpr float dropWets = 1.5f, wetEnough = 200, towelTakes = 1.5f, dryEnough = 50;
constexpr int enoughLather = 14;
}

WashFaceLayer_songGame::WashFaceLayer_songGame(Sleeper left, Sleeper right) {
    initEnvironment(left, right);
    hearsOut = true;
    after(1.5f, [this] { open(); });
}

void WashFaceLayer_songGame::initEnvironment(Sleeper left, Sleeper right) {
    sheets::load(pack("source/2/songGame_18_2_source.plist"));
    add(backdrop("source/2/wash_2_back.jpg"));
    faces[1].isRight = true;
    addFace(faces[0], left, places[0].face);
    addFace(faces[1], right, places[1].face);

    auto toolLayer = add(Layer::create(), {}, 2);
    toolLayer->add(backdrop("wash_2_l.png"));
    towel = WashTool::lay(toolLayer, "wash_2_n_1.png", "wash_2_n_2.png", {125, H - 526});
    soap = WashTool::lay(toolLayer, "wash_2_m_1.png", "wash_2_m_2.png", {889, H - 502});
    shower.showerHead = add(Node::create(), {510, H - 655}, 3);
    shower.showerHead->add(Sprite::frame("wash_2_o.png"), {}, 1)->anchor = {0.5f, 0};
    shower.dropLayer = add(Layer::create(), {}, 2);
    shower.nozzleDistance = {100, 100, 100};
    shower.nozzleAngle = {20, 0, -20};
}

void WashFaceLayer_songGame::addFace(Face& face, Sleeper who, Point at) {
    // The friends use every other letter, and the smudge takes the one after. Index 2 with variant
    // 1 gives skeleton wash_2_e and smudge wash_2_f_2.png.
    char letter = 'a' + 2 * who.characterIndex;
    face.characterIndex = who.characterIndex;
    face.character = add(packSkeleton("json/wash_2_{}", letter), at);
    // The lambda keeps a reference to the face, which stays valid because faces is an array inside
    // the layer.
    face.character->onComplete([this, &face](const TrackTime& move) { moveDone(face, move.track); });
    face.facePicture = face.character->add(Sprite::frame("wash_2_{}_{}.png", char(letter + 1), who.variant + 1), {0, 17});
    face.facePicture->run(pulse(1.05f, 0.5f));   // the paint wants to come off
    face.faceLayer = add(Lather::create({{"wash_2_j_1.png", "wash_2_j_2.png", "wash_2_j_3.png"}, 200}), at, 1);
    face.wetOverlay = face.faceLayer->add(Sprite::frame("wash_2_i.png"));
    face.wetOverlay->scale = 0.9f;
    face.wetOverlay->opacity = 0;
}

void WashFaceLayer_songGame::open() {
    HabitGameScene_WashType_2_songGame::open();
    for (auto& face : faces) {
        hum(face, deeply, true);
        show(face, Asleep);
    }
    playPack("sound/narr_01.mp3");
    playStep = Wetting;
    touchOn = true;
    everyStep([this](float) { update(); });
}

void WashFaceLayer_songGame::update() {
    // The flag flips first, so drops are due on every second step, beginning with the second.
    if ((isDropDue = !isDropDue)) createWaterDrops("3_1.png", 0, 24);
    updateWaterDrops();

    if (playStep == Wetting && both(&Face::faceWet)) {
        // showerOn has to be read before nextStep, whose putToolsDown stops the shower.
        if (shower.showerOn) for (auto& face : faces) show(face, Wet);
        nextStep("narr/se_bubble_narr.mp3");
        playAniamtion(soap.atRest, "Pulse");
    }
    if (playStep == Lathering && both(&Face::latherDone)) {
        nextStep("narr/se_water_narr.mp3");
        soap.putAway();
    }
    if (playStep == Rinsing) {
        for (auto& face : faces) {
            // latherCount holds at least 14 from the lathering until a drop finds no foam left.
            // The Awake test keeps a rinsed face from sparkling again on each step while the other
            // is still soapy.
            if (face.latherCount > 0 || face.faceState == Awake) continue;
            bigSparkle(face);
            effects::stop(face.sleepSoundId);
            show(face, Awake);
        }
        if (faces[0].latherCount == 0 && faces[1].latherCount == 0) {
            nextStep("narr/se_towel_narr.mp3");
            playAniamtion(towel.atRest, "Pulse");
        }
    }
    // exchange is reached only when both faces are dry, so the flag is set then and the block runs
    // once. playStep stays at Drying; cheerIfDry moves it to Finished.
    if (playStep == Drying && both(&Face::faceDried) && !std::exchange(isTowelDone, true)) {
        towel.putAway();
        effects::stop(effectSoundId);
        after(1, [this] { playPack("snd_happy.mp3"); });
    }
    if (playStep == Finished) {
        // Stops the steps before finishing, or the next one would find Finished again.
        stopEveryStep();
        finish(3);
    }
}

// The theme's narrator names the next step at once, and the song's own words follow.
void WashFaceLayer_songGame::nextStep(const char* narration) {
    putToolsDown();
    playStep = Step(playStep + 1);
    beckon();
    playEffect(RSC(RSC::Sound).getThemeLangPath(narration));
    // The number is copied now, as playStep may have moved on after two seconds. Lathering plays
    // narr_02, Rinsing narr_03 and Drying narr_04; open has played narr_01.
    after(2, [this, number = int(playStep)] { playPack("narr_{:02}.mp3", number); });
}

void WashFaceLayer_songGame::beckon() {
    // Must be called whenever the step or the shower changes, which nextStep, began and ended do.
    callForWater({faces[0].faceLayer, faces[1].faceLayer}, playStep == Rinsing && !shower.showerOn);
}

void WashFaceLayer_songGame::updateWaterDrops() {
    for (auto& drop : shower.drops()) {
        shower.updateWaterDropBasicFunction(drop);
        auto [x, y] = drop->position;
        for (auto& face : faces) {
            bool isAtBrow = y >= browFrom && y <= browTo, isAtFinger = playStep == Wetting && drop->position.distance(aim) < splash;
            // The two x ranges do not overlap, so a drop wets one face at most. One at (200, 380)
            // is in the brow band and wets the left face; at x 500 it wets neither.
            if (auto& place = places[face.isRight]; x >= place.fromX && x <= place.toX && (isAtBrow || isAtFinger)) {
                wetFace(face);
                drop->run(removeSelf());
            }
            if (face.faceLayer->removeBubbleByWaterDrop(drop) == 0) face.latherCount = 0;
        }
    }
}

// The smudge fades as the wet look comes.
void WashFaceLayer_songGame::wetFace(Face& face) {
    // Drops go on hitting the face while it is rinsed; without this they would begin the wetting
    // again.
    if (face.faceWet) return;
    // Drops still in the air after the finger has lifted wet the face, but do not keep it
    // stirring.
    if (shower.showerOn) face.isFelt.note();
    // Tested before this drop is added. In steps of 1.5 the whole part is a multiple of 20 at 0,
    // 40.5, 60, 100.5, 120, 160.5 and 180, so a face sparkles seven times on its way.
    if (int(face.wetness) % 20 == 0) {
        playThemeEffect("ui_base_4.mp3");
        Point aside{dice(80), dice(80)};
        sparkle(face.facePicture, Point(165, 120) + aside * (coin() ? -1 : 1), {100, 100}, BlingBling::Stars, 2, 110);
    }
    if ((face.wetness += dropWets) >= wetEnough) {
        face.wetness = soaked;
        face.faceWet = true;
        bigSparkle(face);
        effects::stop(face.sleepSoundId);
        show(face, Wet);
    } else if (face.faceState != Stirring && shower.showerOn) {
        hum(face, lightly, face.isRight);
        show(face, Stirring);
    }
    // At wetness 60 the smudge has opacity 195 and the wet look 60; at the end they are 0 and 255.
    face.facePicture->opacity = int(soaked - face.wetness);
    face.wetOverlay->opacity = int(face.wetness);
}

// All of the face takes soap.
void WashFaceLayer_songGame::latherFace(Face& face, Point finger) {
    Point middle = face.faceLayer->position;
    if (face.latherDone || !isCollidedAsPositionWithOffset(finger, middle, 145, 125)) return;
    finger = foamAt(finger, middle, {100, 70});
    // putToolsDown arms this again, so the looped rubbing sound starts once a touch and not at
    // every move.
    if (std::exchange(rubSoundArmed, false)) {
        hum(face, lightly, true);
        playEffectGetId(pack("sound/snd_bubble.mp3"), true);
    }
    if (face.faceLayer->hasLatherAt(finger) && face.faceState != Soaped) show(face, Soaped);
    int count = face.faceLayer->latherFace(finger);
    if (count < enoughLather) return;
    // Has to be above 0 before Rinsing begins, or update would take the face for rinsed at once.
    face.latherCount = count;
    face.latherDone = true;
    bigSparkle(face);
}

void WashFaceLayer_songGame::dryFace(Point finger) {
    if (both(&Face::faceDried)) return;
    for (auto& face : faces) {
        if (!isCollidedAsPositionWithOffset(finger, face.faceLayer->position, 200)) continue;
        if ((face.wetness -= towelTakes) <= dryEnough) face.wetness = 0;
        face.wetOverlay->opacity = inSight(face.wetness);
        if (face.wetness == 0 && !std::exchange(face.faceDried, true)) bigSparkle(face);
        if (std::exchange(rubSoundArmed, false)) playEffectGetId(pack("sound/snd_towel.mp3"), true);
        // A dry face must not go back to Towelled: it would lose Fresh, and cheerIfDry would cheer
        // for it again.
        if (face.wetness == 0) continue;
        face.isFelt.note();
        if (face.faceState != Towelled) show(face, Towelled);
    }
}

void WashFaceLayer_songGame::cheerIfDry() {
    for (auto& face : faces) {
        if (!face.faceDried || face.faceState == Fresh) continue;
        show(face, Fresh);
        face.sleepSoundId = playThemeEffect(friends[face.characterIndex].cheer);
        // The index picks the other face. The second friend to turn Fresh finds the first one so,
        // even when both turn in one call, and the timer starts once.
        if (faces[!face.isRight].faceState == Fresh) after(0.5f, [this] { playStep = Finished; });
    }
}

// Tools are taken up only here. When a step ends under the finger, nextStep puts them down, and
// the next tool needs a new touch.
bool WashFaceLayer_songGame::began(const Touch& touch) {
    aim = touch.at;
    if (playStep == Lathering) soap.take(touch.at);
    if ((towelHeld = playStep == Drying && !isTowelDone)) towel.take(touch.at);
    if ((playStep == Wetting || playStep == Rinsing) && !shower.showerOn) {
        playEffectGetId(pack("sound/snd_water.mp3"), true);
        shower.startUsingShower(touch);
        beckon();
    }
    return true;
}

void WashFaceLayer_songGame::moved(const Touch& touch) {
    aim = touch.at;
    if (shower.showerOn) shower.useShower(touch);
    if (soap.isHeld()) {
        soap.inHand->position = touch.at;
        for (auto& face : faces) latherFace(face, touch.at);
    }
    if (towelHeld) {
        towel.inHand->position = touch.at;
        // Comes before dryFace, so a face dried by this move cheers at the next one, or at the
        // lift through putToolsDown.
        cheerIfDry();
        dryFace(touch.at);
    }
}

void WashFaceLayer_songGame::ended(const Touch&) {
    putToolsDown();
    beckon();
}

void WashFaceLayer_songGame::putToolsDown() {
    if (std::exchange(towelHeld, false)) cheerIfDry();   // the very last rub may have dried them
    shower.stopUsingShower();
    soap.putBack();
    towel.putBack();
    effects::stop(effectSoundId);
    rubSoundArmed = true;
}

// The left one stirs once and snores once; the right one does both round and round.
void WashFaceLayer_songGame::show(Face& face, Mood mood) {
    face.faceState = mood;
    startMove(face.character, mood, mood == Stirring ? face.isRight : mood != Towelled);
}

void WashFaceLayer_songGame::moveDone(Face& face, int move) {
    if (move == Stirring) {
        // A friend felt lately stirs again; otherwise it sinks back into deep sleep. If the
        // wetting has ended meanwhile, wetFace has already shown another move.
        hum(face, face.isFelt ? lightly : deeply, face.isRight);
        show(face, face.isFelt ? Stirring : Asleep);
    } else if (move == Towelled && face.isFelt) {
        show(face, Towelled);
    } else if (move == Towelled) {
        // With the state back at Awake, the next rub in dryFace sees that it is not Towelled and
        // starts that move again.
        face.faceState = Awake;
        face.character->clear();
        face.character->play(std::to_string(Awake), true, Awake);
    }
}

void WashFaceLayer_songGame::hum(Face& face, const char* sleep, bool loop) {
    // One id holds a friend's current voice, the cheer included, so the old one has to stop before
    // the id is overwritten.
    effects::stop(face.sleepSoundId);
    face.sleepSoundId = playEffect(pack("sound/{}_{}.mp3", friends[face.characterIndex].name, sleep), loop);
}

void WashFaceLayer_songGame::bigSparkle(const Face& face) {
    playThemeEffect("ui_base_4.mp3");
    sparkle(this, places[face.isRight].sparkle, {200, 200}, BlingBling::Twinkles, 2, 110)->run(sequence(wait(2), removeSelf()));
}
