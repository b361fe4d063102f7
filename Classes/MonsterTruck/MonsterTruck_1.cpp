#include "MonsterTruck/MonsterTruck_1.h"
#include "task/Motions.h"

const InMenu<MonsterTruck_1> inMenu{Theme::Bexa, 5, 0};

namespace {
constexpr float panelWidth = 3072, scrollOrigin = -1024;
constexpr float decorationPlaces[] = {-598, 14, 992, 1606, 2474, 3086, 4064, 4678, -3670, -3058, -2080, -1466};
constexpr float pushFactor = 0.85f, slowMotion = 0.008f;
constexpr int rivals = 8, lastByDay = 3;
const Point playerHome{278, H - 409};

// A beaten rival flies past the child, straight on, or far into the sky.
constexpr struct { float seconds, rise, scale, scaleSeconds; } flights[] = {{1.15f, 200, 2, 0.5f}, {1.65f, 700, 1, 0.5f}, {2.15f, 1200, 0.15f, 0.4f}};

enum Animation { Standing = 1, PushedBack, Pushing, Decided };
void perform(Skeleton* truck, Animation animation) { truck->playAfresh(std::to_string(animation), true, animation); }
}

bool MonsterTruck_1::init() {
    log("game init");
    seedRandom();
    return GameScene::init({.itemSlots = rivals, .sheets = {"source/monsterTruck_1_source", "source/monsterTruck_1_card"}});
}

void MonsterTruck_1::gameBegin() {
    SetObject();
    CreateCharacter();
    stage->onTouch([this](const Touch& touch) { return touchBegan(touch); }, {}, [this](const Touch&) { touchHeld = false; });
    after(4, [this] { every(0.02f, [this](float dt) { gameSchedule(dt); }); });
    after(1, [this] { playNarration(pack("narr_1.mp3")); });
}

// ---- the arena ----

void MonsterTruck_1::SetObject() {
    backgroundLayer = stage->add(Layer::create());
    for (int i = -2; i <= 2; i++)
        backgroundPanels.push_back(backgroundLayer->add(backdrop("source/1_back.jpg"), {scrollOrigin + i * panelWidth, 0}));
    gameLayer = stage->add(Layer::create());
    placeDecorations();
    makeGauge();
}

// Fans on the wall. The last four are drawn from all of them, so some may leave an earlier place empty.
void MonsterTruck_1::placeDecorations() {
    std::vector<Sprite*> decorations;
    for (int i = 0; i < 24; i++) {
        int kind = i % 8 + 1;
        auto fans = decorations.emplace_back(backgroundLayer->add(Sprite::frame("a_{}-1.png", kind)));
        fans->run(flipBook({fmt::format("a_{}-1.png", kind), fmt::format("a_{}-2.png", kind)}, 0.2f));
        fans->visible = false;
    }
    for (int i = 0; i < 12; i++) {
        if (i == 8) shuffle(decorations);
        decorations[i]->position = {decorationPlaces[i], H - 227};
        decorations[i]->visible = true;
    }
}

void MonsterTruck_1::makeGauge() {
    gaugeFrame = gameLayer->add(Sprite::frame("o_1.png"), {1536 - W, H - 121});
    gaugeFrame->opacity = 0;
    auto makeBar = [this](const char* frame, float from) {
        auto bar = gameLayer->add(ProgressBar::create(sheets::find(frame)), {1536.5f - W, H - 120.5f}, 1);
        bar->midpoint = {from, 0};
        bar->percent = 50;
        bar->opacity = 0;
        return bar;
    };
    playerBar = makeBar("o_2.png", 0);
    rivalBar = makeBar("o_3.png", 1);
}

void MonsterTruck_1::fadeGauge(Action fade) {
    for (Node* part : std::initializer_list<Node*>{gaugeFrame, playerBar, rivalBar}) part->run(fade);
}

// ---- who meets whom ----

void MonsterTruck_1::CreateCharacter() {
    auto draw = [this](size_t count, char firstLetter, int letters) {
        std::vector<Ref<Skeleton>> trucks;
        while (trucks.size() < count) {
            int tag = dice(letters);
            if (std::ranges::any_of(trucks, [tag](auto& truck) { return truck->tag == tag; })) continue;
            trucks.emplace_back(packSkeleton("json/{}", char(firstLetter + tag)))->tag = tag;
        }
        return trucks;
    };
    playerTrucks = draw(2, 'k', 4);
    rivalTrucks = draw(rivals, 'b', rivals);
    StageSetting();
    AnimationComplete();
}

void MonsterTruck_1::AnimationComplete() {
    player()->onComplete([this](const TrackTime& time) { if (time.track == Decided && time.loops == 3) perform(player(), Standing); });
    rival()->onComplete([this](const TrackTime&) { rival()->toSetupPose(); });
}

void MonsterTruck_1::StageSetting() {
    if (rivalIndex >= 0) rival()->remove();
    if (rivalIndex == rivals - 1) {
        touchEnabled = false;
        sparkle(this, middle(), {0.7f * W, 0.7f * H}, BlingBling::Twinkles, 1, 1000);
        after(2.5f, [this] { initEndingScene(); });
        return;
    }
    truckAnimState = Pusher::Nobody;
    if (rivalIndex == lastByDay && !nightDone) return fallNight();

    rivalIndex++;
    handicap = rivalIndex == 0 || rivalIndex == lastByDay + 1 ? 0 : 0.15f;
    if (playerIndex < 0) every(0.15f, [this](float) { SpeedDown(); }, "weaken");
    if (playerIndex < 0 || (playerIndex == 0 && nightDone)) {
        playerIndex++;
        perform(gameLayer->add(player(), playerHome), Standing);
    }
    bringRival();
}

void MonsterTruck_1::fallNight() {
    nightDone = true;
    after(1, [this] {
        veil(2, 2, 100, [this] {
            player()->visible = false;
            for (auto& panel : backgroundPanels) panel->showFile(pack("source/2_back.jpg"));
            StageSetting();
        });
    });
}

void MonsterTruck_1::bringRival() {
    float delay = rivalIndex == 0 ? 4 : 0;                  // the first waits until the game is explained
    perform(gameLayer->add(rival(), {W + 200, H - 409}), Standing);
    after(delay + 0.75f, [this] { playPack("snd_enemy_{}.mp3", dice(5)); });
    rival()->run(sequence(wait(delay), moveTo(1.2f, {player()->tag == 1 ? 677.0f : 685.0f, H - 443}), [this] { openBout(); }));
}

// ---- a bout ----

void MonsterTruck_1::openBout() {
    playerBar->percent = rivalBar->percent = 50;
    fadeGauge(fadeIn(0.5f));
    boutOver = false;
    touchEnabled = true;
    pushState = Pusher::Rival;
}

bool MonsterTruck_1::touchBegan(const Touch& touch) {
    if (touch.id != 0 || touchHeld || !touchEnabled || boutOver) return false;
    touchHeld = true;
    cheerTimer = 0;
    if (touch.at.distance(player()->position) > 250 || !player()->box().has(touch.at)) return true;
    sparkleAfter(0.02f, this, touch.at, {80, 80}, BlingBling::Coloured, 0.5f, 100);
    pushCount += pushCount < 4 ? 4 : pushCount < 6 ? 1 : 0;
    pushState = Pusher::Player;
    return true;
}

void MonsterTruck_1::SpeedDown() {
    if (pushCount < 1) return;
    pushState = pushCount < 4 ? Pusher::Rival : Pusher::Player;
    pushCount--;
}

void MonsterTruck_1::gameSchedule(float dt) {
    if (boutOver) return;
    if ((cheerTimer += dt) >= 3.5f) {
        playPack("narr0_fighting.mp3");
        cheerTimer = 0;
    }
    if (pushState == Pusher::Player) pushRival();
    else if (pushState == Pusher::Rival) pushPlayer();
}

void MonsterTruck_1::pushRival() {
    stopSound(stopSoundId);
    if (playerBar->percent >= 100) return winBout();
    bool isAtEdge = rival()->position.x >= 850;
    shove(0.5f - handicap, (pushFactor - handicap) * pushCount + (isAtEdge ? 1 : 2), isAtEdge);
    if (std::exchange(truckAnimState, Pusher::Player) == Pusher::Player) return;
    effects::stop(moveSoundId);
    moveSoundId = playThemeEffect("snd_move.mp3");
    for (auto truck : {player(), rival()}) perform(truck, Pushing);
}

void MonsterTruck_1::pushPlayer() {
    stopSound(moveSoundId);
    if (playerBar->percent <= 0) return;
    shove(-0.25f - handicap, -(pushFactor + handicap - 0.25f) * (7 - pushCount), player()->position.x <= 250);
    if (std::exchange(truckAnimState, Pusher::Rival) == Pusher::Rival) return;
    effects::stop(stopSoundId);
    stopSoundId = playEffect(pack("car_stop.mp3"), true);
    for (auto truck : {player(), rival()}) perform(truck, PushedBack);
}

// To the right, or to the left below 0. At the screen's edge the trucks stay, and the arena moves instead.
void MonsterTruck_1::shove(float percent, float points, bool isAtEdge) {
    playerBar->percent = std::clamp(playerBar->percent + percent, 0.0f, 100.0f);
    rivalBar->percent = 100 - playerBar->percent;
    for (auto truck : {player(), rival()}) {
        truck->stopActions();
        if (!isAtEdge) truck->position.x += points;
    }
    if (!isAtEdge) return;
    float& x = backgroundLayer->position.x;
    x -= points;
    if (std::abs(x) > 2 * panelWidth) x -= std::copysign(panelWidth, x);   // a long to and fro would run off the last panel
}

void MonsterTruck_1::winBout() {
    boutOver = true;
    pushState = Pusher::Nobody;
    engine().timeScale = slowMotion;
    playPack("snd_enemy_finish_{}.mp3", dice(5));
    after(slowMotion, [this, card = sheets::find(fmt::format("{}.png", rival()->tag + 1))] {   // a second, as the child feels it
        playPack("snd_goaway.mp3");
        engine().timeScale = 1;
        showGetItemPopup(card, 0);
    });
    fadeGauge(fadeOut(0.5f));

    auto& flight = flights[dice(3)];
    perform(rival(), Decided);
    rival()->run(rotateBy(0.25f, 360).forever());
    rival()->run(together(jumpBy(flight.seconds, {900, flight.rise}, 100), scaleTo(flight.scaleSeconds, flight.scale)));
    perform(player(), Decided);
    player()->run(moveTo(1, playerHome));
    after(1, [this] { StageSetting(); });
}
