#include "Mirel/episode/season4/GameMirel04_23.h"

const InMenu<GameMirel04_23> inMenu{Theme::Mirel, 6, 22};

struct GameMirel04_23::Crowd {
    const char* who;
    char frames;
    Point places[5];                           // of the real one, and of the copies
    Point shifts[2];                           // for each of the real one's two poses
};

void GameMirel04_23::gameBegin() {
    static constexpr Crowd mirels{"mirel", 'a', {{502, H - 202}, {154, H - 160}, {863, H - 101}, {462, H - 377}, {819, H - 489}}, {{5, 0}, {}}};
    static constexpr Crowd fennics{"fennic", 'b', {{297, H - 147}, {903, H - 150}, {311, H - 481}, {512, H - 379}, {842, H - 487}}, {{}, {6, -1}}};
    playStages(Change::Slide, {
        stickers({
            .background = "sticker_bg_1.jpg", .bar = {255, 115, 20},
            .piece = "a_sticker_{}_3.png", .picture = "a_sticker_{}_2.png", .outline = "a_sticker_{}_1.png", .keys = "ecdba",
            .inBar = {{214, H - 554}, {370, H - 554}, {531, H - 554}, {664, H - 554}, {808, H - 554}},
            .targets = {{777, H - 113}, {637, H - 270}, {625, H - 422}, {410, H - 155}, {280, H - 341}},
        }, Voice::PackAndKind),
        findStage(mirels),
        stickers({
            .background = "sticker_bg_2.jpg", .bar = {255, 68, 152},
            .piece = "b_sticker_{}_3.png", .picture = "b_sticker_{}_2.png", .outline = "b_sticker_{}_1.png", .keys = "ecbad",
            .inBar = {{240, H - 555}, {366, H - 555}, {503, H - 555}, {647, H - 555}, {797, H - 555}},
            .targets = {{932, H - 271}, {583, H - 229}, {321, H - 273}, {153, H - 273}, {723, H - 220}},
        }, Voice::PackAndKind),
        findStage(fennics),
    });
}

StagedEpisode::Row GameMirel04_23::findStage(const Crowd& crowd) {
    return {.build = [this, &crowd](Layer* on) { addFigures(on, crowd); }, .start = [this, &crowd] {
        say("narr_{}.mp3", stageNumber + 1);
        stageLayer()->onTouch([this, &crowd](const Touch& touch) { return touch.id == 0 && !isWaiting() && (tap(touch.at, crowd), true); });
    }};
}

void GameMirel04_23::addFigures(Layer* on, const Crowd& crowd) {
    auto background = on->add(backdrop("find_bg.jpg"));
    figures.clear();
    for (int i = 0; i < 5; i++) {
        int pose = i == 0 ? dice(2) : 0;
        auto figure = background->add(Sprite::frame("{}_find_{}_{}.png", crowd.frames, char('a' + i), pose + 1));
        figure->anchor = {0.5f, 0};
        figure->position = crowd.places[i] + (i == 0 ? crowd.shifts[pose] : Point()) - Point(0, figure->size.height / 2);
        figure->run(sequence(scaleTo(0.3f, {1, 0.98f}), scaleTo(0.3f, 1)).forever());
        figures.push_back(figure);
    }
}

void GameMirel04_23::tap(Point at, const Crowd& crowd) {
    showEffect(at);
    auto far = [at](auto& figure) { return figure->box().has(at) ? figure->box().middle().distance(at) : INFINITY; };
    auto tapped = std::ranges::min_element(figures, {}, far);          // ears may reach up to the next one's feet
    if (far(*tapped) == INFINITY) return void(playThemeEffect("game_base_5.mp3"));
    if (tapped == figures.begin()) {
        playVoice(crowd.who, "cry");
        playThemeEffect("game_base_6.mp3");
        return;
    }

    (*tapped)->run(sequence(fadeOut(0.5f), removeSelf()));
    makeEffect((*tapped)->box().middle());
    figures.erase(tapped);
    if (figures.size() > 1) playVoice(crowd.who, "smile");
    else allFound();
}

void GameMirel04_23::makeEffect(Point at) {
    playThemeEffect("snd_bomb.mp3");
    auto puff = stageLayer()->add(Sprite::frame("effect.png"), at, 1);
    puff->opacity = 0;
    puff->scale = 0;
    puff->run(sequence(together(fadeIn(0.4f), scaleTo(0.4f, 1)), wait(0.2f), together(fadeOut(0.4f), scaleTo(0.4f, 0)), removeSelf()));
}

void GameMirel04_23::allFound() {
    stageLayer()->stopTouches();
    playThemeEffect("game_base_7.mp3");
    endSparkle = twinkleOver(stageLayer(), 1);
    if (stageLayer() == stageLayers.back().get()) {
        playVoice("fennic", "yaho");
        after(4, [this] { endGame(); });
    } else {
        nextStage(3);
        playCommonVoice("mirel", "yaho");
    }
}
