#include "Mirel/job/GameDentist.h"
#include "task/Motions.h"

const InMenu<GameDentist> inMenu{Theme::Mirel, 2, 7};

namespace {
constexpr int spotCount = 7;
constexpr float betweenJaws = H - 338;

constexpr Point dabuTools[] = {{934, H - 117}, {938, H - 187}, {937, H - 253}, {950, H - 345}, {935, H - 508}};
constexpr Point crumbAt[] = {{674, H - 176}, {400, H - 142}, {281, H - 479}, {663, H - 501}, {531, H - 172}};
constexpr Point tartarAt[] = {{522, H - 127}, {339, H - 539}, {272, H - 165}, {419, H - 543}, {597, H - 538}};
constexpr Point tartarTool[] = {{527, H - 231}, {340, H - 438}, {280, H - 267}, {421, H - 456}, {599, H - 438}};
const std::vector<Point> dabuFoam{
    {195, 382}, {214, 448}, {259, 412}, {282, 486}, {313, 450}, {363, 505}, {382, 456}, {433, 515}, {451, 462}, {501, 512}, {520, 461},
    {569, 509}, {580, 454}, {647, 493}, {634, 424}, {580, 454}, {647, 493}, {634, 424}, {688, 459}, {686, 392}, {743, 428},
    {232, 241}, {246, 200}, {226, 149}, {292, 163}, {273, 110}, {346, 128}, {340, 80}, {404, 112}, {414, 63}, {467, 108}, {491, 64},
    {534, 121}, {561, 77}, {596, 143}, {634, 105}, {653, 181}, {690, 137}, {725, 197}, {668, 246}};

constexpr Point kukTools[] = {{933, H - 117}, {932, H - 163}, {938, H - 232}, {863, H - 298}, {936, H - 393}, {935, H - 513}};
constexpr Point gumAt[] = {{268, H - 112}, {593, H - 97}, {429, H - 587}, {695, H - 558}};
constexpr Point gumTool[] = {{364, H - 241}, {688, H - 226}, {332, H - 455}, {599, H - 427}};
constexpr struct { Point at, tongs, twinkle; } badTeeth[] = {
    {{704, H - 497}, {704, H - 489}, {704, H - 485}},
    {{437, H - 538}, {440, H - 521}, {425, H - 525}},
    {{591, H - 190}, {595, H - 167}, {591, H - 177}},
    {{275, H - 187}, {275, H - 180}, {275, H - 177}}};
const std::vector<Point> kukFoam{
    {190, 371}, {247, 376}, {206, 427}, {257, 429}, {305, 408}, {269, 491}, {319, 472}, {364, 390}, {373, 451}, {426, 422}, {431, 483},
    {479, 456}, {493, 412}, {503, 512}, {539, 454}, {556, 400}, {577, 510}, {603, 450}, {630, 399}, {670, 452}, {692, 392}, {735, 440},
    {746, 378},
    {212, 225}, {249, 195}, {201, 150}, {272, 150}, {222, 106}, {285, 97}, {319, 192}, {330, 141}, {340, 86}, {385, 129}, {393, 73},
    {445, 117}, {451, 73}, {512, 76}, {552, 127}, {578, 84}, {641, 94}, {610, 170}, {656, 150}, {713, 125}, {731, 181}, {656, 227},
    {715, 241}};

Action throb(float first, float second) { return pulse(first, 0.5f, second); }
Action fadeAway(float seconds) { return sequence(fadeOut(seconds), removeSelf()); }
}

struct GameDentist::Patient {
    const char* folder;                                // of the skeletons
    const char* opening;                               // its first words
    std::vector<Treatment> treatments;                 // each with the tool of its number
    const char *stepNumbers, *spots, *pliers, *stars;  // the beginnings of their frames' names
    std::vector<Point> pliersAt;                       // for each thing to pull out
    float pullLength, pullFade;
    float arrowBelow;                                  // how far beside the pliers the arrow stands, at the lower jaw
    const char* brush;
    const std::vector<Point>& foam;
    const char* water;
    const char* cleanTeeth;
    Point cleanTeethAt;
};

const GameDentist::Patient GameDentist::dabu{
    .folder = "dabu",
    .opening = "narr_dabu_op.mp3",
    .treatments = {{&GameDentist::laser, nullptr, 1},
                   {&GameDentist::stroke, "narr_dabu1.mp3", 2},
                   {&GameDentist::scrape, "narr_dabu2.mp3", 3},
                   {&GameDentist::foam, "narr_02.mp3", 4},
                   {&GameDentist::rinse, "narr_03.mp3", 5},
                   {&GameDentist::gleam, "narr_dabu_ed.mp3", 0}},
    .stepNumbers = "dabu_d",
    .spots = "dabu_a",
    .pliers = "dabu_move_tool_2",
    .stars = "dabu_teeth",
    .pliersAt = {{724, H - 271}, {449, H - 239}, {329, H - 382}, {706, H - 416}, {583, H - 276}},
    .pullLength = 20,
    .pullFade = 0.5f,
    .arrowBelow = -100,
    .brush = "dabu_move_tool_4_2.png",
    .foam = dabuFoam,
    .water = "dabu/move_tool_5",
    .cleanTeeth = "dabu_teeth_white.png",
    .cleanTeethAt = {470, H - 337},
};

const GameDentist::Patient GameDentist::kukku{
    .folder = "kukku",
    .opening = "narr_kuk_op.mp3",
    .treatments = {{&GameDentist::laser, nullptr, 1},
                   {&GameDentist::numb, "narr_kuk1.mp3", 0},
                   {&GameDentist::stroke, "narr_kuk2.mp3", 6},
                   {&GameDentist::whiten, "narr_kuk3.mp3", 7},
                   {&GameDentist::foam, "narr_02.mp3", 4},
                   {&GameDentist::rinse, "narr_03.mp3", 5},
                   {&GameDentist::gleam, "narr_kuk_ed.mp3", 0}},
    .stepNumbers = "kuk_c",
    .spots = "kuk_b",
    .pliers = "kuk_move_tool_3",
    .stars = "kuk_a_6",
    .pliersAt = {{704, H - 383}, {437, H - 436}, {587, H - 303}, {281, H - 296}},
    .pullLength = 40,
    .pullFade = 1,
    .arrowBelow = 100,
    .brush = "kuk_move_tool_5_2.png",
    .foam = kukFoam,
    .water = "kukku/move_tool_6",
    .cleanTeeth = "kuk_a_5.png",
    .cleanTeethAt = {469, H - 344},
};

bool GameDentist::init() {
    isDabu = dice(100) >= 50;
    return GameScene::init({.itemSlots = 5, .sheets = {"data_item_dabu", "data_item_kuk", "data_card"}});
}

void GameDentist::buildPlay() {
    initGame();
    isDabu ? makeDabu() : makeKuk();
    makeStep();
    onFinger(stage, [this](const Touch& touch) {
        touchTray(touch.at);
        if (touchReady) tell(work.down, touch.at);
        return true;
    }, [this](const Touch& touch) {
        if (touchReady) tell(work.move, touch);
    }, [this](const Touch& touch) {
        if (touchReady) tell(work.drop, touch.at);
        if (touchReady) tell(work.up);
        stopSound(effectSoundId);
    });
}

void GameDentist::touchTray(Point finger) {
    int touched = thingUnder(tools, finger);
    if (touched >= 0 && !tools[touched]->isActing()) tools[touched]->run(sequence(scaleTo(0.1f, 1.2f), scaleTo(0.2f, 1).backOut()));
}

void GameDentist::gameBegin() {
    say("narr_01.mp3");
    stage->after(1.2f, [this] { playPack(patient().opening); });
}

void GameDentist::initGame() {
    isDabu = !isDabu;
    stepIndex = 0;
    for (auto list : {&tools, &spots, &strokePieces, &scalingPieces, &pistonPoints, &foamDots, &blackTeeth}) list->clear();
    toolPoints.clear();
    stains = nullptr;
}

void GameDentist::makeFace(const std::string& back, const std::string& eyesName, const std::string& panel) {
    background = stage->add(backdrop(back));
    eyes = background->add(packSkeleton(eyesName), {470, H - 110});
    eyes->play("1", true);
    stepPanel = background->add(Sprite::frame(panel), {102, H - 452}, 5);
    stepNumber = stepPanel->add(Sprite::create(), {95, stepPanel->size.height - 138});
}

void GameDentist::makeDabu() {
    makeFace("dabu_back.png", "dabu/eyes", "dabu_d.png");
    teeth = background->add(Sprite::frame("dabu_teeth_yellow.png"), {470, H - 337});
    makeSpots({{{330, H - 160}, {367, H - 282}}, {{463, H - 131}, {497, H - 257}}, {{625, H - 129}, {652, H - 252}},
               {{266, H - 492}, {304, H - 375}}, {{370, H - 492}, {402, H - 375}}, {{464, H - 515}, {487, H - 405}},
               {{547, H - 504}, {576, H - 392}}, {{629, H - 494}, {659, H - 396}}, {{729, H - 205}, {756, H - 322}}}, 3);
    for (int i = 0; i < 5; i++) {
        strokePieces.push_back(background->add(Sprite::frame("dabu_b_{}.png", i + 1), crumbAt[i], 2));
        scalingPieces.push_back(background->add(Sprite::frame("dabu_c_{}.png", i + 1), tartarAt[i], 1));
        tools.push_back(background->add(Sprite::frame("dabu_tool_{}.png", i + 1), dabuTools[i]));
    }
}

void GameDentist::makeKuk() {
    makeFace("kuk_back.png", "kukku/eyes", "kuk_c.png");
    teeth = background->add(Sprite::frame("kuk_a_1.png"), {469, H - 349}, 2);
    for (int i = 0; i < 4; i++) blackTeeth.push_back(background->add(Sprite::frame("kuk_a_2_black_{}.png", i + 1), badTeeth[i].at, 2));
    strokePieces = blackTeeth;
    stains = background->add(Sprite::frame("kuk_a_4.png"), {486, H - 342}, 3);
    makeSpots({{{221, H - 179}, {248, H - 291}}, {{352, H - 202}, {383, H - 322}}, {{389, H - 122}, {417, H - 242}},
               {{463, H - 179}, {489, H - 286}}, {{537, H - 141}, {568, H - 262}}, {{668, H - 179}, {698, H - 300}},
               {{260, H - 472}, {291, H - 355}}, {{340, H - 511}, {370, H - 397}}, {{508, H - 527}, {538, H - 411}},
               {{601, H - 515}, {629, H - 395}}, {{658, H - 452}, {685, H - 333}}}, 4);
    for (int n = 1; n <= 6; n++)
        tools.push_back(background->add(Sprite::frame("kuk_tool_{}{}.png", n, n == 4 ? "_1" : ""), kukTools[n - 1]));
    for (int aside : {46, 92, 137}) tools[3]->add(Sprite::frame("kuk_tool_4_1.png"), tools[3]->middle() + Point{aside, 0});
}

void GameDentist::makeSpots(std::vector<Place> places, int z) {
    shuffle(places);
    for (int i = 0; i < spotCount; i++) {
        auto wriggle = FrameAnimation::numbered(fmt::format("{}_{}", patient().spots, i + 1) + "_{}.png", {1, 2, 3}, 0.3f, FrameAnimation::endless);
        spots.emplace_back(background->add(Sprite::of(wriggle->frames[0]), places[i].at, z))->run(animate(wriggle));
        toolPoints.push_back(places[i].tool);
    }
}

void GameDentist::makeStep() {
    _successCnt = 0;
    work = {};
    if (stepIndex > 0) {
        auto& last = tools[stepIndex - 1];
        last->stopActions();
        last->scale = 1;
        last->visible = true;
    }
    if (toolPicture) std::exchange(toolPicture, nullptr)->remove();
    if (stepIndex == int(tools.size())) stepPanel->visible = false;
    else stepNumber->showFrame("{}_{}.png", patient().stepNumbers, stepIndex + 1);
    auto& treatment = patient().treatments[stepIndex];
    if (treatment.narration) say(treatment.narration);
    (this->*treatment.setUp)();
    touchReady = true;
}

// One more is done, and the tool is free again.
void GameDentist::count(int need) {
    touchReady = ++_successCnt < need;
    if (touchReady) return;
    int card = patient().treatments[stepIndex++].card;
    if (isDabu) stopSound(effectSoundId);
    if (card == 0) return makeStep();
    showGetItemPopup(sheets::find("0{}.png", card), 0);
    stage->after(2, [this] { makeStep(); });
}

// A finger on an open target takes the tool off its tray, and brings it to that jaw.
void GameDentist::onTarget(Targets& targets, std::function<void(int, Sprite*)> treat) {
    work = toolwork([this, &targets, treat](Point finger) {
        int index = thingUnder(targets, finger);
        if (index < 0) return;
        tools[stepIndex]->visible = touchReady = false;
        upperSide = finger.y >= betweenJaws;
        strokeStart = finger;
        eyes->playAfresh("2");
        eyes->queue("1", true);
        treat(index, std::exchange(targets[index], nullptr).get());
    });
}

void GameDentist::runTool(Point at, int loops, std::function<void()> then) {
    toolSkeleton = stage->add(packSkeleton("{}/move_tool_{}_{}", patient().folder, stepIndex + 1, side()), at, 10);
    toolSkeleton->play("1", loops > 1);
    afterLoops(toolSkeleton, 0, loops, [this, then] {
        toolSkeleton->remove();
        tools[stepIndex]->visible = true;
        then();
    });
}

void GameDentist::holdTool(const std::string& frame) {
    if (toolPicture) toolPicture->remove();
    toolPicture = stage->add(Sprite::frame(frame), {}, 10);
}

void GameDentist::laser() {
    onTarget(spots, [this](int i, Sprite* spot) {
        playPack("snd_lazer{}.mp3", dice(3) + 1);
        spot->stopActions();
        spot->showFrame("{}_{}_4.png", patient().spots, i + 1);
        spot->run(fadeAway(2));
        runTool(toolPoints[i], 1, [this] { count(spotCount); });
    });
}

void GameDentist::scrape() {
    for (auto& piece : scalingPieces) piece->run(throb(1, 1.1f));
    onTarget(scalingPieces, [this](int i, Sprite* piece) {
        playPack("snd_scaling.mp3");
        piece->stopActions();
        piece->run(fadeAway(1));
        runTool(tartarTool[i], 2, [this] { count(scalingPieces.size()); });
    });
}

void GameDentist::numb() {
    for (Point at : gumAt) pistonPoints.emplace_back(stage->add(Sprite::frame("move_tool_2_point .png"), at, 1))->run(throb(0.9f, 1));
    onTarget(pistonPoints, [this](int i, Sprite* point) {
        playPack("snd_piston.mp3");
        runTool(gumTool[i], 1, [this, point] {
            point->run(fadeAway(1));
            count(pistonPoints.size());
        });
    });
}

void GameDentist::stroke() {
    for (auto& piece : strokePieces) piece->run(throb(1, 1.1f));
    pullNext();
}

void GameDentist::pullNext() {
    onTarget(strokePieces, [this](int i, Sprite* piece) { pull(i, piece); });
}

// The tool has taken hold. The same finger or the next one, wherever it is, pulls the piece out the way the arrow points.
void GameDentist::pull(int index, Sprite* piece) {
    playPack("snd_teeth1.mp3");
    piece->stopActions();
    holdTool(fmt::format("{}_{}.png", patient().pliers, side()));
    toolPicture->position = patient().pliersAt[index];
    float way = upperSide ? -1 : 1;
    Point out{0, 20 * way}, beside{upperSide ? 100 : patient().arrowBelow, 0};
    auto arrow = stage->add(packSprite(upperSide ? "arrow_1.png" : "arrow_2.png"), toolPicture->position + beside, 11);
    arrow->run(sequence(show(), moveBy(1, out), hide(), place(arrow->position), wait(0.1f)).forever());
    touchReady = true;
    auto stroke = [=, this](const Touch& touch) {
        if ((touch.at.y - strokeStart.y) * way <= patient().pullLength) return;
        touchReady = false;
        piece->run(together(moveBy(0.5f, out), fadeOut(patient().pullFade)));
        if (isDabu) playPack("snd_teeth1.mp3");
        playPack("snd_teeth2.mp3");
        toolPicture->run(sequence(moveBy(0.5f, out), hide(), [=, this] {
            arrow->remove();
            tools[stepIndex]->visible = true;
            pullNext();
            count(strokePieces.size());
        }));
    };
    work = {.down = [this](Point finger) { strokeStart = finger; }, .move = stroke};
}

void GameDentist::whiten() {
    for (int i = 0; i < 4; i++) {
        blackTeeth[i]->showFrame("a_2_white_{}_1.png", i + 5);
        blackTeeth[i]->opacity = 255;
        blackTeeth[i]->position = badTeeth[i].at;
        blackTeeth[i]->run(throb(1, 1.1f));
    }
    onTarget(blackTeeth, [this](int i, Sprite* tooth) {
        playPack("snd_teeth3.mp3");
        Point in{0, upperSide ? 30 : -30};
        tooth->stopActions();
        tooth->scale = 1;
        tooth->showFrame("kuk_a_2_white_{}.png", i + 5);
        tooth->opacity = 0;
        tooth->position -= in;
        tooth->run(together(fadeIn(0.5f), moveBy(0.5f, in)));
        holdTool(fmt::format("kuk_move_tool_4_{}.png", side()));
        toolPicture->position = badTeeth[i].tongs;
        toolPicture->run(sequence(fadeOut(0.5f), hide(), [this, i] {
            tools[stepIndex]->visible = true;
            auto twinkle = stage->add(Sprite::frame("kuk_a_3_twinkle.png"), badTeeth[i].twinkle, 10);
            twinkle->run(sequence(fadeOut(0.3f), fadeIn(0.3f), fadeAway(0.3f)));
            count(blackTeeth.size());
        }));
    });
}

// A speck lies wherever the brush has yet to go: the foam around it would hide the gap.
void GameDentist::foam() {
    holdTool(patient().brush);
    toolPicture->visible = false;
    auto specks = background->add(Node::create(), {}, 5);
    for (Point at : patient().foam) {
        auto speck = specks->add(Sprite::frame("plaque.png"), at);
        speck->tag = foamDots.size();
        speck->run(pulseInTurn(speck->tag % 20, 1.5f));
        auto dot = foamDots.emplace_back(background->add(Sprite::frame("dabu_move_tool_4_1.png"), at, 4));
        dot->visible = false;
        dot->rotation = dice(60) - 30;
        dot->scale = 0.7f;
    }
    work = carrying(toolPicture, "snd_bubble.mp3");
    work.move = [this, specks](const Touch& touch) {
        toolPicture->position = touch.at;
        float half = toolPicture->size.width / 2;
        Rect bristles{touch.at - Point(half, 0), {half, 1}};
        auto bare = std::ranges::find_if(foamDots, [&](auto& dot) {
            return !dot->visible && Rect(dot->position - dot->middle() / 2, {dot->size.width / 2, dot->size.height / 2}).meets(bristles);
        });
        if (bare == foamDots.end()) return;
        (*bare)->visible = true;
        (*bare)->opacity = 240 - dice(30);
        specks->child(bare - foamDots.begin())->remove();
        count(foamDots.size() - 1);
        if (!touchReady) specks->remove();
    };
}

// The tool is in the hand, and sounds, for as long as the finger is down.
Handiwork GameDentist::carrying(Node* tool, const std::string& sound) {
    tools[stepIndex]->run(pulse());
    return {.down = [=, this](Point finger) {
                tools[stepIndex]->visible = false;
                tool->visible = true;
                tool->position = finger;
                playEffectGetId(pack(sound), true);
            },
            .move = [=](const Touch& touch) { tool->position = touch.at; },
            .up = [=, this] {
                tools[stepIndex]->visible = true;
                tool->visible = false;
            }};
}

void GameDentist::rinse() {
    teeth->run(fadeAway(1));
    if (stains) stains->run(fadeAway(1));
    auto clean = background->add(Sprite::frame(patient().cleanTeeth), patient().cleanTeethAt);
    clean->opacity = 0;
    clean->run(fadeIn(1));
    std::erase_if(foamDots, [](auto& dot) { return !dot->visible; });
    toolSkeleton = stage->add(packSkeleton(patient().water), middle(), 10);
    toolSkeleton->visible = false;
    toolSkeleton->onComplete([this](const TrackTime&) { washAway(); });
    work = carrying(toolSkeleton, "snd_water.mp3");
    work.down = [this, take = work.down](Point finger) {
        take(finger);
        toolSkeleton->playAfresh("1", true);
    };
}

// With each spurt, where the water lands.
void GameDentist::washAway() {
    if (!toolSkeleton->visible) return;
    auto wet = Rect(toolSkeleton->position - sheets::find("dabu_move_tool_5_all.png")->size.middle(), Size()).grown(80);
    std::erase_if(foamDots, [&](auto& dot) { return wet.has(dot->position) && dot->run(fadeAway(1)); });
    if (!foamDots.empty()) return;
    toolSkeleton->remove();
    touchReady = false;
    stage->after(1, [this] { count(1); });
}

void GameDentist::gleam() {
    eyes->playAfresh("3", true);
    for (int n : {1, 2}) {
        auto stars = stage->add(Sprite::frame("{}_twinkle_{}.png", patient().stars, n), {452, H - 314}, 7);
        stars->visible = n == 1;
        stars->every(1, [stars](float) { stars->visible = !stars->visible; });
    }
    stage->after(4, [this] { initEndingScene(); });
}
