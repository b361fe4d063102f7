#include "Mirel/job/MechanicStages.h"
#include "draw/Clip.h"
#include "task/Motions.h"
#include "task/Stars.h"

namespace {
constexpr Point vanAt{514, H - 241}, buttonAt{511, H - 527};
constexpr Point findings[] = {{381, H - 199}, {352, H - 313}, {666, H - 200}, {480, H - 191}, {566, H - 298}};
constexpr Point spots[] = {{220, H - 274}, {341, H - 366}, {549, H - 318}, {409, H - 509}, {838, H - 236}, {768, H - 422}, {853, H - 480}};
constexpr Point bolts[] = {{176, H - 63}, {607, H - 63}, {937, H - 48}, {151, H - 202}, {607, H - 202}, {777, H - 313}, {974, H - 227}};
constexpr int strokesToClean = 20;
constexpr Rect oilCan{585, 45, 335, 465};        // with its spout and foot
}

bool VanStage::began(const Touch& touch) {
    if (!touchStart()) return false;
    tell(work.down, touch.at);
    return true;
}

void VanStage::blinkInTurn(Node* on, Point at, const std::string& first, const std::string& second) {
    on->add(Sprite::frame(first), at)->run(sequence(sequence(fadeOut(0.5f), fadeIn(0.5f)).times(2), removeSelf()));
    auto later = on->add(Sprite::frame(second), at);
    later->opacity = 0;
    later->run(sequence(sequence(fadeIn(0.5f), fadeOut(0.5f)).times(2), removeSelf()));
}

// A touch anywhere takes the towel or the sponge from its place.
Handiwork VanStage::rubbingWith(const std::string& atRest, const std::string& inHand, Point at, const std::string& sound) {
    tool = WashTool::lay(this, atRest, inHand, at);
    tool.inHand->z = 1;
    tool.atRest->run(pulse());
    return {.down = [=, this](Point finger) {
                tool.take(rubPoint = finger);
                playEffectGetId(pack(sound), true);
            },
            .up = [this] {
                tool.putBack();
                stopSound(effectSoundId);
            }};
}

void VanInspection::build() {
    put("1_1_1.png", vanAt);
    put("1_1_2.png", {540, H - 485});
    put("1_2_1.png", {516, H - 489});
    auto button = put("1_2_2.png", buttonAt);
    auto hint = button->add(packSprite("item_sam.png"), {button->size.width / 2, button->size.height});
    hint->scale = 2;
    hint->run(beckon());
    put("1_2_3.png", {513, H - 574});

    auto scanner = add(Node::create());                // at 0 it has arrived
    auto head = scanner->add(Sprite::frame("1_3_3.png")), window = scanner->add(Sprite::frame("1_3_1.png"));
    head->anchor = window->anchor = {0.5f, 0};
    head->position = {511, H - 241 - head->size.height / 2};
    window->position = {511, H - 191 - window->size.height / 2};
    scanner->position.y = H - head->position.y;
    auto glass = add(Clip::create(Sprite::frame("1_3_1.png"), 0));
    glass->stencil->anchor = window->anchor;
    glass->add(Sprite::frame("1_3_2.png"), vanAt);
    auto follow = [=](float) { glass->stencil->position = scanner->position + window->position; };
    follow(0);
    glass->everyStep(follow);

    auto letGo = [=](float dip, int times) {
        button->stopActions();
        button->position = buttonAt;
        scanner->stopActions();
        scanner->run(tremble({0, -dip}, 0.1f, times));
    };
    work = {.down = [=, this](Point finger) {
        if (!button->box().has(finger) && !hint->covers(finger)) return;
        playPack("snd_button.mp3");
        playPack("snd_exam1.mp3");
        hint->visible = false;
        button->run(moveBy(0.2f, {0, -30}));
        scanner->stopActions();
        scanner->run(sequence(moveTo(std::max(0.0f, scanner->position.y) / 300, {}), [=, this] {
            letGo(5, 3);
            showFindings();
        }));
    }, .up = [=] {
        if (!std::exchange(hint->visible, true)) letGo(10, 1);
    }};
}

void VanInspection::showFindings() {
    work = {};
    after(0.5f, [this] { playPack("snd_exam2.mp3"); });
    for (int i = 0; i < 5; i++)
        after(0.8f + 0.2f * i, [this, i] { add(Sprite::frame("1_3_{}.png", i + 4), findings[i]); });
    finish(2.5f);
}

void VanMotor::build() {
    say("narr_02.mp3");
    for (Point at : spots) {
        items.push_back(add(Sprite::frame("2_1_{}.png", items.size() + 1), at));
        items.back()->run(pulseInTurn(int(items.size()), 1.12f));
    }
    work = rubbingWith("2_2_1.png", "2_2_2.png", {94, H - 541}, "snd_towel.mp3");
    work.move = [this](const Touch& touch) {
        tool.inHand->position = touch.at;
        int i = thingUnder(items, touch.at);
        if (i < 0 || touch.at.distance(rubPoint) < items[i]->size.width / 10) return;
        rubPoint = touch.at;
        items[i]->opacity -= 10;
        if (++strokes[i] < strokesToClean) return;
        std::exchange(items[i], nullptr)->remove();
        if (++doneCount < int(items.size())) return;
        work = {};
        stopSound(effectSoundId);
        playThemeEffect("ui_base_4.mp3");
        tool.inHand->remove();
        tool.atRest->remove();
        blinkInTurn(this, {510, H - 330}, "2_3_1.png", "2_3_2.png");
        after(2, [this] { tightenBolts(); });
    };
}

void VanMotor::tightenBolts() {
    doneCount = 0;
    say("narr_03.mp3");
    auto wrench = put("2_4_6.png", {922, H - 600});
    put("2_4_1.png", {511, H - 346});
    items.clear();
    for (Point at : bolts) items.emplace_back(put("2_4_2.png", at))->run(pulse(1.06f, 0.5f));
    work = toolwork([=, this](Point finger) {
        auto hit = std::ranges::find_if(items, [&](auto& bolt) {
            return bolt->visible && Rect(bolt->position - bolt->middle(), {100, 120}).has(finger);
        });
        if (!wrench->visible || hit == items.end()) return;   // there is only the one wrench
        Sprite* bolt = *hit;
        playPack("snd_bolt.mp3");
        wrench->visible = bolt->visible = false;
        auto turning = add(packSkeleton("job_mechanic_2"), bolt->position);
        turning->play("1");
        turning->onComplete([=, this](const TrackTime&) {
            wrench->visible = true;
            playThemeEffect("ui_base_4.mp3");
            burstStars(this, bolt->position - bolt->middle() + Point{53, 55}, {80, 80}, 0, BlingBling::Twinkles);
            if (++doneCount == int(items.size())) finish(0);
        });
    });
}

void VanOil::build() {
    say("narr_04.mp3");
    auto frame = put("3_2_1.png", {255, H - 167});
    gauge = put("3_2_2.png", frame->position);
    gauge->position.x -= gauge->size.width / 2;
    gauge->scale.x = 0;
    put("3_2_3.png", {248, H - 167});
    gauge->anchor = put("3_2_4.png", {248 - frame->size.width / 2, H - 167})->anchor = {0, 0.5f};
    van = add(packSkeleton("jpb_mechanic_3"), {463, H - 359});
    van->onComplete([this](const TrackTime&) {
        if (pouring == Lowering && gauge->scale.x >= 1) return;   // who has drunk its fill stays glad
        if (pouring != Idle && pouring != Pours) pourAs(pouring == Lowering ? Idle : pouring + 1);
    });
    pourAs(Idle);
    work = {.down = [this](Point finger) {
        if (!oilCan.has(finger)) return;
        playEffectGetId(pack("snd_oil.mp3"));
        pourAs(Lifting);
        isHeld = true;
    }, .up = [this] { stopPouring(); }};
}

void VanOil::pourAs(int state) {
    pouring = state;
    van->playAfresh(std::to_string(state), state == Idle || state == Pours);
    if (state != Pours) return;
    gauge->run(sequence(scaleTo((1 - gauge->scale.x) / 0.3f, 1), [this] {
        stopPouring();
        finish(0);
    }));
}

void VanOil::stopPouring() {
    if (!std::exchange(isHeld, false)) return;
    stopSound(effectSoundId);
    gauge->stopActions();
    pourAs(pouring == Pours ? Righting : Lowering);
}
