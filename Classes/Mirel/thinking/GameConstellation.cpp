#include "Mirel/thinking/GameConstellation.h"
#include "base/Json.h"
#include "task/Motions.h"
#include "task/StageChange.h"

const InMenu<GameConstellation> inMenu{Theme::Mirel, 4, 1};

namespace {
constexpr int perPlay = 4, sets = 3, mostStars = 100;
constexpr float flight = 0.3f, starRadius = 43;
constexpr Color lineColor{255, 217, 34};
constexpr Point inTheEnd[perPlay] = {{270, H - 130}, {490, H - 220}, {670, H - 120}, {890, H - 200}};
constexpr float sizeInTheEnd = 230;

Point placeOf(const Json& thing, const char* x, const char* y) { return {thing[x].integer(), H - thing[y].integer()}; }
}

bool GameConstellation::init() { return ThinkingGame::init(perPlay); }

void GameConstellation::initGame() {
    setIndex = (setIndex + 1) % sets;
    onFinger(stage, [this](const Touch& touch) {
        answerTouch(touch.at);
        return false;
    });
}

void GameConstellation::decorateEnding(Sprite* sky) {
    for (int i = 0; i < perPlay; i++) {
        auto found = sky->add(Sprite::frame("starzary_{}.png", perPlay * setIndex + i + 1), inTheEnd[i]);
        found->scale = sizeInTheEnd / std::max({found->size.width, found->size.height, 1.f});
    }
}

int GameConstellation::constellation() const { return perPlay * setIndex + stageIndex + 1; }

// A star that the file lacks is passed over, and so is a line that names no star.
std::vector<StarInfo> GameConstellation::readStars(const Json& file) {
    int total = std::min(file["total"].integer(), mostStars);
    auto star = [&](int number) { return number >= 1 && number <= total ? file["star"][std::to_string(number)] : Json(); };
    std::vector<StarInfo> stars;
    for (int number = 1; number <= total; number++) {
        auto entry = star(number);
        if (!entry.isObject()) continue;
        stars.push_back({number, placeOf(entry, "xPos", "yPos"), {}});
        for (int i = 0, count = std::min(entry["lineCnt"].integer(), mostStars); i < count; i++) {
            auto line = entry["line"][std::to_string(i)];
            auto start = star(line["start"].integer()), end = star(line["end"].integer());
            if (start.isObject() && end.isObject())
                stars.back().lines.push_back({placeOf(start, "xPos", "yPos"), placeOf(end, "xPos", "yPos")});
        }
    }
    return stars;
}

void GameConstellation::makeBg() {
    auto path = pack("star_{}.json", constellation());
    log("path === {}", path);
    auto file = Json::file(path);
    stars = readStars(file);
    expected = drawnOver = 0;

    stageLayer = stage->add(Layer::create());
    guide = addFigure(stageLayer, "a", {514, H - 326}, 30);
    guide->onComplete([this](const TrackTime& t) {
        if (t.track == 1) guide->playAfresh("1", true);
    });

    auto sky = stageLayer->add(backdrop("a_back.jpg"));
    lines = sky->add(Node::create());
    picture = sky->add(Sprite::frame("starzary_{}.png", constellation()), placeOf(file, "bgXPos", "bgYPos"));
    picture->opacity = 0;
    saucer = sky->add(Sprite::frame("ufo_1.png"), middle(), 10);
    shipAnimation(Idle);
    starMenu = sky->add(Menu::create(), {}, 2);
    for (auto& star : stars) {
        auto item = MenuItem::create(Sprite::frame("star_1.png"), Sprite::frame("star_2.png"), [this](MenuItem* it) { starCallBack(it); });
        starMenu->add(item, star.position)->tag = star.number;
        sky->add(Label::create(std::to_string(star.number), {.size = 21, .color = black, .outline = 1, .outlineColor = white}),
            star.position, 3);
    }
    auto isFirst = [this](const Touch& touch) {
        if (touch.id != 0 || isWaiting()) return false;
        stroke = InOrder;
        return true;
    };
    sky->add(Node::create(), {}, 4)->onTouch(isFirst, [this](const Touch& touch) { draw(touch); }, {}, false);   // before the stars
}

// A finger that draws the lines joins the stars, too, until it comes to one that isn't next: then it goes on from the last.
// Only on its way to the first may it pass over others.
void GameConstellation::draw(const Touch& touch) {
    for (Point at : {touch.before, touch.at})
        for (size_t star = 0; star < stars.size(); star++) {
            if (stars[star].position.distance(at) > starRadius) continue;
            if (star + 1 == drawnOver) stroke = InOrder;
            else if (stroke == InOrder && star == drawnOver) drawnOver++;
            else if (stroke == InOrder && star > drawnOver && drawnOver > 0 && !touch.isTap()) stroke = Astray;
        }
    followFinger();
}

// It is quicker than the saucer.
void GameConstellation::followFinger() {
    if (!starMenu->enabled) return;
    if (drawnOver > expected) starCallBack(itemOf(expected));
    else if (stroke == Astray) refuse();
}

void GameConstellation::refuse() {
    stroke = Refused;
    guide->playAfresh("3", false, 1);
    shipAnimation(Failure);
}

void GameConstellation::starCallBack(MenuItem* item) {
    auto& star = stars[expected];
    if (item->tag != star.number) return refuse();
    drawnOver = std::max(drawnOver, expected + 1);
    if (&star == &stars.back()) guide->playAfresh("2", true);
    else guide->playAfresh("2", false, 1);
    playPack("ship_move.mp3");
    if (!effects::isPlaying(cheerId)) cheerId = callOut("yaho");   // it is heard out

    starMenu->enabled = item->enabled = false;
    saucer->stopActions();
    saucer->showFrame("ufo_1.png");
    saucer->run(sequence(moveTo(flight, star.position), [this] { arrive(); }));
    for (auto line : star.lines) drawLine(line);
}

void GameConstellation::drawLine(StarInfo::Line line) {
    auto drawing = lines->add(Drawing::create());
    drawing->run(onValue(flight, 0, 1, [=](float grown) {
        drawing->wipe();
        if (grown > 0) drawing->line(line.start, line.start + (line.end - line.start) * grown, lineColor, 3);
    }));
}

void GameConstellation::shipAnimation(Saucer state) {
    saucer->stopActions();
    saucer->showFrame("ufo_1.png");
    if (state == Idle) {
        saucer->run(jumpBy(0.5f, {}, 5).forever());
        return;
    }
    starMenu->enabled = false;
    playPack("ship_fail.mp3");
    callOut("cry");
    saucer->run(flipBook({"ufo_2.png", "ufo_3.png"}, 0.1f));
    saucer->after(1, [this] { tryAgain(); });
}

int GameConstellation::callOut(const char* cry) {
    const char* friends[] = {"mirel", "fennic", "nemt", "dabu"};
    shuffle(friends);
    return say("{}_{}.mp3", friends[0], cry);
}

void GameConstellation::tryAgain() {
    starMenu->enabled = true;
    shipAnimation(Idle);
    followFinger();
}

void GameConstellation::arrive() {
    if (expected + 1 < stars.size()) {
        expected++;
        return tryAgain();
    }
    shipAnimation(Idle);
    picture->run(fadeIn(1));
    saucer->run(fadeOut(1));
    after(1.5f, [this] { winCard(); });
}

void GameConstellation::winCard() {
    showGetItemPopup(sheets::find("{}.png", constellation()), constellation());
    after(4, [this] { nextStage(); });
}

void GameConstellation::nextStage() {
    if (++stageIndex == perPlay) initEndingScene();
    else changeStage(this, {.from = stageLayer, .lighten = 1, .z = 1, .build = [this] { makeBg(); }});
}
