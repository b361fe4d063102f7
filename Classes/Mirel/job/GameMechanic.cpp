#include "Mirel/job/GameMechanic.h"
#include "task/Motions.h"
#include "draw/Clip.h"

const InMenu<GameMechanic> inMenu{Theme::Mirel, 2, 8};

namespace {
constexpr Point vanAt{514, H - 241}, buttonAt{511, H - 527};
constexpr Point findings[] = {{381, H - 199}, {352, H - 313}, {666, H - 200}, {480, H - 191}, {566, H - 298}};
constexpr Point spots[] = {{220, H - 274}, {341, H - 366}, {549, H - 318}, {409, H - 509}, {838, H - 236}, {768, H - 422}, {853, H - 480}};
constexpr Point bolts[] = {{176, H - 63}, {607, H - 63}, {937, H - 48}, {151, H - 202}, {607, H - 202}, {777, H - 313}, {974, H - 227}};
constexpr int strokesToClean = 20;
constexpr Rect oilCan{600, 70, 320, 440};
}

bool GameMechanic::init() { return GameScene::init({.itemSlots = 5, .sheets = {"data_card", "data_item1", "data_item2"}}); }

void GameMechanic::buildPlay() {
    step = Inspection;
    actionRunning = false;
    makeStep();
    onFinger(stage, [this](const Touch& touch) { tell(work.down, touch.at); return true; },
             [this](const Touch& touch) { tell(work.move, touch); }, [this](const Touch&) { tell(work.up); });
}

void GameMechanic::gameBegin() {
    surprisePlayed = false;
    playPack("narr_01.mp3");
    stage->after(1, [this] { playPack("snd_tired.mp3"); });
}

void GameMechanic::makeStep() {
    stage->removeChildren();
    doneCount = 0;
    items.clear();
    movingItems.clear();
    background = stage->add(packSprite("{}_bg.jpg", step), middle());
    switch (step) {
    case Inspection: return inspect();
    case Motor: return wipe();
    case Oil: return fillOil();
    case Wheels: return takeTyresOff();
    case Wash: return soap();
    }
}

void GameMechanic::finishStep() {
    work = {};
    showGetItemPopup(sheets::find("{}.png", step), step - 1);
    if (step++ == Wash) stage->after(3, [this] { initEndingScene(); });
    else stage->after(2, [this] { makeStep(); });
}

void GameMechanic::blinkInTurn(Node* on, Point at, const std::string& first, const std::string& second) {
    on->add(Sprite::frame(first), at)->run(sequence(sequence(fadeOut(0.5f), fadeIn(0.5f)).times(2), removeSelf()));
    auto later = on->add(Sprite::frame(second), at);
    later->opacity = 0;
    later->run(sequence(sequence(fadeIn(0.5f), fadeOut(0.5f)).times(2), removeSelf()));
}

// A touch anywhere takes the towel or the sponge from its place.
Handiwork GameMechanic::rubbingWith(Node* atRest, Node* inHand, const std::string& sound) {
    inHand->visible = false;
    return {.down = [=, this](Point finger) {
                atRest->visible = false;
                inHand->visible = true;
                inHand->position = rubPoint = finger;
                holdEffect(sound);
            },
            .up = [=, this] {
                atRest->visible = true;
                inHand->visible = false;
                stopSound(effectSoundId);
            }};
}

// While the button is held, a scanner sinks over the van and shows what is inside.
void GameMechanic::inspect() {
    put("1_1_1.png", vanAt);
    put("1_1_2.png", {540, H - 485});
    put("1_2_1.png", {516, H - 489});
    auto button = put("1_2_2.png", buttonAt);
    auto hint = button->add(packSprite("item_sam.png"), {button->size.width / 2, button->size.height});
    hint->scale = 2;
    hint->run(beckon());
    put("1_2_3.png", {513, H - 574});

    auto scanner = background->add(Node::create());
    auto head = scanner->add(Sprite::frame("1_3_3.png"), {511, H});
    auto window = scanner->add(Sprite::frame("1_3_1.png"));
    head->anchor = window->anchor = {0.5f, 0};
    Point headRest{511, H - 241 - head->size.height / 2}, windowRest{511, H - 191 - window->size.height / 2};
    window->position = windowRest + Point{0, 240 + head->size.height / 2};
    auto stencil = Sprite::frame("1_3_1.png");
    stencil->anchor = window->anchor;
    stencil->position = window->position;
    background->add(Clip::create(stencil, 0))->add(Sprite::frame("1_3_2.png"), vanAt);

    std::array<Node*, 3> sinking{head, window, stencil};
    auto letGo = [=](float dip, int times) {
        button->stopActions();
        button->position = buttonAt;
        for (auto part : sinking) {
            part->stopActions();
            part->run(tremble({0, -dip}, 0.1f, times));
        }
    };
    work = {.down = [=, this](Point finger) {
        if (!button->box().has(finger)) return;
        playPack("snd_button.mp3");
        playPack("snd_exam1.mp3");
        hint->visible = false;
        button->run(moveBy(0.2f, {0, -30}));
        float seconds = std::max(0.0f, window->position.y - windowRest.y) / 300;
        for (auto part : sinking) part->stopActions();
        for (auto part : {sinking[1], sinking[2]}) part->run(moveTo(seconds, windowRest));
        head->run(sequence(moveTo(seconds, headRest), [=, this] {
            for (auto part : {sinking[1], sinking[2]}) part->position = windowRest;
            letGo(5, 3);
            showFindings();
        }));
    }, .up = [=] {
        if (!std::exchange(hint->visible, true)) letGo(10, 1);
    }};
}

void GameMechanic::showFindings() {
    work = {};
    stage->after(0.5f, [this] { playPack("snd_exam2.mp3"); });
    for (int i = 0; i < 5; i++)
        stage->after(0.8f + 0.2f * i, [this, i] { background->add(Sprite::frame("1_3_{}.png", i + 4), findings[i]); });
    stage->after(2.5f, [this] { finishStep(); });
}

void GameMechanic::wipe() {
    playPack("narr_02.mp3");
    for (Point at : spots) items.emplace_back(background->add(Sprite::frame("2_1_{}.png", items.size() + 1), at))->tag = strokesToClean;
    auto atRest = put("2_2_1.png", {94, H - 541}), towel = put("2_2_2.png", {});
    work = rubbingWith(atRest, towel, "snd_towel.mp3");
    work.move = [=, this](const Touch& touch) {
        towel->position = touch.at;
        int i = firstUnder(items, touch.at);
        if (i < 0 || touch.at.distance(rubPoint) < items[i]->size.width / 10) return;
        rubPoint = touch.at;
        items[i]->opacity -= 10;
        if (--items[i]->tag > 0) return;
        std::exchange(items[i], nullptr)->remove();
        if (++doneCount < int(items.size())) return;
        work = {};
        stopSound(effectSoundId);
        playThemeEffect("ui_base_4.mp3");
        towel->remove();
        atRest->remove();
        blinkInTurn(background, {510, H - 330}, "2_3_1.png", "2_3_2.png");
        stage->after(2, [this] { tightenBolts(); });
    };
}

void GameMechanic::tightenBolts() {
    doneCount = 0;
    playPack("narr_03.mp3");
    auto wrench = put("2_4_6.png", {922, H - 600});
    put("2_4_1.png", {511, H - 346});
    items.clear();
    for (Point at : bolts) items.push_back(put("2_4_2.png", at));
    work.down = [=, this](Point finger) {
        auto hit = std::ranges::find_if(items, [&](auto& bolt) {
            return bolt->visible && Rect(bolt->position - bolt->middle(), {100, 120}).has(finger);
        });
        if (!wrench->visible || hit == items.end()) return;   // there is only the one wrench
        Sprite* bolt = *hit;
        playPack("snd_bolt.mp3");
        wrench->visible = bolt->visible = false;
        auto turning = background->add(packSkeleton("job_mechanic_2"), bolt->position);
        turning->play("1");
        turning->onComplete([=, this](const TrackTime&) {
            wrench->visible = true;
            playThemeEffect("ui_base_4.mp3");
            sparkle(background, bolt->position - bolt->middle() + Point{53, 55}, {80, 80}, BlingBling::Twinkles);
            if (++doneCount == int(items.size())) finishStep();
        });
    };
}

void GameMechanic::fillOil() {
    playPack("narr_04.mp3");
    auto frame = put("3_2_1.png", {255, H - 167});
    gauge = put("3_2_2.png", frame->position);
    gauge->position.x -= gauge->size.width / 2;
    gauge->scale.x = 0;
    put("3_2_3.png", {248, H - 167});
    gauge->anchor = put("3_2_4.png", {248 - frame->size.width / 2, H - 167})->anchor = {0, 0.5f};
    character = background->add(packSkeleton("jpb_mechanic_3"), {463, H - 359});
    character->onComplete([this](const TrackTime&) {
        if (character->tag != Idle && character->tag != Pours) pourAs(character->tag == Lowering ? Idle : character->tag + 1);
    });
    pourAs(Idle);
    work = {.down = [this](Point finger) {
        if (!oilCan.has(finger)) return;
        holdEffect("snd_oil.mp3", false);
        pourAs(Lifting);
        actionRunning = true;
    }, .up = [this] { stopPouring(); }};
}

void GameMechanic::pourAs(int state) {
    character->tag = state;
    character->playAfresh(std::to_string(state), state == Idle || state == Pours);
    if (state != Pours) return;
    gauge->run(sequence(scaleTo((1 - gauge->scale.x) / 0.3f, 1), [this] {
        stopPouring();
        finishStep();
    }));
}

void GameMechanic::stopPouring() {
    if (!std::exchange(actionRunning, false)) return;
    stopSound(effectSoundId);
    gauge->stopActions();
    pourAs(character->tag == Pours ? Righting : Lowering);
}
