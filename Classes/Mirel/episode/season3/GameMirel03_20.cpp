#include "Mirel/episode/season3/GameMirel03_20.h"
#include "task/Motions.h"

const InMenu<GameMirel03_20> inMenu{Theme::Mirel, 6, 14};

namespace {
constexpr float reach = 200, swelling = 1.1f, shrinking = 0.83f;

constexpr struct Form {
    const char* skeleton;
    float belly;                               // so far below his middle the air comes out
    float smallest;                            // below this scale he takes his next form
} forms[] = {{"hulm_b", 230, 0.8f}, {"hulm_c", 170, 0.7f}, {"hulm_d"}};
constexpr int himself = std::size(forms) - 1;
}

void GameMirel03_20::gameBegin() {
    canThrow = isPressed = false;
    form = 0;
    playStages(Change::Fade, {
        stickers({
            .background = "sticker_bg.jpg", .bar = {231, 86, 177},
            .piece = "sticker_{}_3.png", .picture = "sticker_{}_2.png", .outline = "sticker_{}_1.png", .keys = "dcab",
            .inBar = {{270, H - 555}, {426, H - 555}, {609, H - 555}, {790, H - 555}},
            .targets = {{874, H - 129}, {839, H - 373}, {141, H - 212}, {480, H - 250}},
        }, Voice::PackAndKind),
        {.build = [this](Layer* on) { buildSky(on); }, .start = [this] { canThrow = true; }, .voice = Voice::Pack},
        sketch({
            .background = "sketch_bg.jpg", .picture = "sketch_a_2.png", .cover = "sketch_a_1.png", .at = {523, H - 310},
            .points = grid({219, H - 86}, {
                "..########.",
                "..#########",
                "..#########",
                "#.#########",
                "###########",
                "###########",
                "###########",
                "#######..#.",
                "..###......",
            }),
            .spared = 3,
        }, Voice::PackAndKind),
    });
}

void GameMirel03_20::buildSky(Layer* on) {
    sky = on->add(backdrop("hulm_bg.jpg"));
    sky->add(Sprite::frame("hulm_a_1.png"), middle());
    floatHulm(sky);
    on->onTouch([this](const Touch& touch) { return press(touch); }, {}, [this](const Touch&) { letGo(); });
}

void GameMirel03_20::floatHulm(Node* on) {
    hulm = on->add(packSkeleton(forms[form].skeleton), {512, H - 278}, 1);
    hulm->play("1", true);
    hulm->run(bob({0, 10}, 0.4f, 0.3f));
}

bool GameMirel03_20::press(const Touch& touch) {
    if (touch.id != 0 || !canThrow) return false;
    log("touchpoint yy = {:f}", touch.at.y);
    bool isOnHim = hulm->box().has(touch.at) || touch.at.distance(hulm->position) <= reach;   // his hat and hands are farther out
    if (!isOnHim) return true;
    pressSoundId = playThemeEffect("game_base_8.mp3");
    playPack(coin() ? "snd_hulm3.mp3" : "snd_hulm2.mp3");
    isPressed = true;
    hulm->scale = hulm->scale.x * swelling;
    return true;
}

void GameMirel03_20::letGo() {
    if (!std::exchange(isPressed, false)) return;
    starsAt(stage, hulm->position, 10);
    effects::stop(pressSoundId);
    playThemeEffect("game_base_10.mp3");
    canThrow = false;
    float scale = hulm->scale.x * shrinking;
    hulm->run(sequence(scaleTo(0.5f, scale), [this] { landed(); }));
    puff(scale);
}

void GameMirel03_20::puff(float scale) {
    bool isRight = coin();
    float below = scale * forms[form].belly;
    auto air = sky->add(Sprite::frame(isRight ? "hulm_e_2.png" : "hulm_e_1.png"), {W / 2, hulm->position.y - below});
    air->anchor = {isRight ? 0.f : 1.f, 0.5f};
    air->scale = 0;
    air->opacity = 50;
    air->run(sequence(together(scaleTo(0.5f, below / forms[0].belly), fadeIn(0.5f)), removeSelf()));
}

void GameMirel03_20::landed() {
    canThrow = true;
    if (hulm->scale.x >= forms[form].smallest) return;
    playPack("snd_hulm1.mp3");
    hulm->remove();
    form++;
    floatHulm(stageLayer());
    if (form < himself) return;

    canThrow = false;
    hulm->run(sequence(wait(1), [] { playThemeEffect("game_base_9.mp3"); }, moveBy(1, {0, -500}), hide(), [this] { nextStage(); }));
}
