#include "Mirel/episode/season4/GameMirel04_22.h"
#include "common/Paint.h"
#include "task/Motions.h"
#include "task/Nearest.h"

const InMenu<GameMirel04_22> inMenu{Theme::Mirel, 6, 21};

namespace {
const struct { Point at; const char* bite; } dishes[] = {
    {{517, H - 543}, "c.png"}, {{831, H - 509}, "e.png"}, {{220, H - 499}, "b.png"}, {{622, H - 414}, "a.png"}, {{434, H - 422}, "d.png"},
};
constexpr int eatenUp = 4, jigsawPieces = 9, usualTrack = 100, biteTrack = 2;
constexpr float mouthReach = 100;
}

void GameMirel04_22::gameBegin() {
    eatenCount = reportCount = 0;
    eatSoundId = effects::none;
    isFeeding = false;
    foods.clear();
    playStages(Change::Slide, {
        jigsaw("puzzle_bg.jpg", "puzzle_a.jpg", Voice::PackAndKind).telling([this](Node*) { if (++reportCount == jigsawPieces) playPack("snd_cold.mp3"); }),
        {.build = [this](Layer* on) { layTable(on); }, .start = [this] { isFeeding = true, say("narr_2.mp3"); }},
        sketch({
            .background = "sketch_bg.jpg", .picture = "sketch_a_2.png", .cover = "sketch_a_1.png", .at = {547, H - 290},
            .points = grid({170, H - 81}, {
                "...###.........",
                "...#####....##.",
                "...#######.....",
                "...#########...",
                "...#########...",
                "....#######....",
                "###.#######....",
                ".##....###.....",
            }),
            .spared = 2, .areFiles = true,
        }, Voice::PackAndKind),
    });
}

void GameMirel04_22::layTable(Layer* on) {
    auto kitchen = on->add(backdrop("back.jpg"));
    nemt = kitchen->add(packSkeleton("nemt_eat"), {542, H - 256});
    nemt->play("1", true, usualTrack);
    nemt->onComplete([this](const TrackTime& done) { if (done.track == biteTrack) nemt->playAfresh("1", true, usualTrack); });
    kitchen->add(Sprite::frame("table.png"), {512, H - 495});
    for (int i = 0; auto& dish : dishes) {
        foods.push_back({kitchen->add(Sprite::frame("{}_1.png", ++i), dish.at)});
        foods.back().sprite->run(pulseInTurn(i, 1.1f));
    }
    bite = kitchen->add(Sprite::create(), {}, 1);
    drop();
    on->onTouch([this](const Touch& touch) { return take(touch); }, [this](const Touch& touch) { carry(touch.at); },
                [this](const Touch& touch) { letGo(touch); }, false);
}

bool GameMirel04_22::take(const Touch& touch) {
    if (touch.id != 0 || !isFeeding) return false;
    showEffect(touch.at);
    auto food = nearest(foods, [&](auto& one) { return one.state == eatenUp ? INFINITY : within(one.sprite->box(), touch.at); });
    if (food == foods.end()) return true;
    playThemeEffect("snd_click.mp3");
    held = int(food - foods.begin());
    bite->showFrame(dishes[*held].bite);
    bite->position = touch.at;
    bite->visible = true;
    return true;
}

void GameMirel04_22::carry(Point to) {
    if (!held) return;
    bite->position = to;
    if (to.distance(nemt->position) <= mouthReach) eat(*held);
}

// Anywhere on Nemt is to eat, but where the dish stands before him it is to put back.
void GameMirel04_22::letGo(const Touch& touch) {
    if (held && !touch.isTap() && isPaintedAt(nemt, touch.at) && !isPaintedAt(foods[*held].sprite, touch.at, 2)) eat(*held);
    else drop();
}

void GameMirel04_22::drop() {
    held.reset();
    bite->visible = false;
}

void GameMirel04_22::eat(int dish) {
    auto& food = foods[dish];
    food.sprite->showFrame("{}_{}.png", dish + 1, ++food.state);
    drop();
    effects::stop(eatSoundId);
    if (food.state < eatenUp) {
        eatSoundId = playPack("snd_eat.mp3");
        return nemt->playAfresh("2", false, biteTrack);
    }
    food.sprite->stopActions();
    food.sprite->scale = 1;
    say("snd_good.mp3");                       // who eats has understood, and who eats fast is thanked once
    playThemeEffect("game_base_3.mp3");
    if (++eatenCount < int(foods.size())) return nemt->playAfresh("3", false, biteTrack);

    playThemeEffect("game_base_7.mp3");
    endSparkle = twinkleOver(stageLayer(), 0);
    isFeeding = false;
    nemt->playAfresh("3", true, usualTrack);
    nextStage(3);
}
