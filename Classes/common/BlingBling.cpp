#include "common/BlingBling.h"
#include "RSC.h"
#include "Sounds.h"
#include "base/Random.h"

struct BlingBling::Look {
    float scale = 1, delay = 0, countFactor = 1;
    float fadeOut = 0.3f;                  // of a twinkle
    float fadeInStep = 0.025f;             // each twinkle comes a little slower than the one before
    bool hiddenUntilFlight = false;        // stars
    std::vector<Color> tints;
};

namespace {
constexpr float starSpeed = 200;           // points a second
const std::string dot = "etc/twinkle.png", star = "etc/blingbling.png";
constexpr Color red{255, 99, 112}, orange{255, 154, 77}, yellow{255, 217, 74},
    green{104, 211, 106}, blue{92, 174, 255}, magenta{255, 122, 204};

std::vector<Point> shuffledDirections() {
    constexpr float d = 0.70710677f;
    std::vector<Point> directions{{-1, 0}, {1, 0}, {0, 1}, {0, -1}, {d, d}, {d, -d}, {-d, d}, {-d, -d}};
    shuffle(directions);
    return directions;
}

int howMany(Size area, int cell, int extra) {
    return (int(area.width / cell) + extra) * (int(area.height / cell) + extra);
}
}

Sprite* BlingBling::addSparkle(const std::string& picture) {
    sparkles.push_back(Sprite::file(commonImage(picture)));
    if (picture == star) sparkles.back()->color = yellow;  // the picture is white, to take any colour
    return add(sparkles.back());
}

// Fades in and out somewhere on a grid of 21 x 21 spots.
void BlingBling::twinkle(Sprite* star, const Look& look, int number) {
    int x = dice(21), y = dice(21);
    star->position = {x * int(size.width * 0.05f), y * int(size.height * 0.05f)};
    star->scale = dice(5) * 0.1f * look.scale + 0.3f;
    star->opacity = 0;
    star->run(sequence(wait(look.delay), fadeIn(number * look.fadeInStep), fadeOut(look.fadeOut), removeSelf()));
}

// Flies out of the middle, turning half round.
void BlingBling::fly(Sprite* star, const Look& look, int number, const std::vector<Point>& directions) {
    star->position = middle();
    star->scale = (dice(3) - 1) / 10.0f + 0.5f;
    auto way = directions[number % directions.size()];
    way.x += (dice(3) - 1) / 10.0f;
    way.y += (dice(3) - 1) / 10.0f;
    way = {way.x * size.width, way.y * size.height};
    float seconds = way.length() / starSpeed, spin = coin() ? -180 : 180;
    star->visible = !look.hiddenUntilFlight;
    star->run(sequence(wait(look.delay), wait(dice(3) / 10.0f), show(),
                       together(moveBy(seconds, way), rotateBy(seconds, spin)), removeSelf()));
}

void BlingBling::fill(int kind, const Look& look) {
    if (kind == Twinkles) {
        int twinkles = int(howMany(size, 50, 1) * look.countFactor);
        for (int i = 0; i < twinkles; i++) {
            auto one = addSparkle(dot);
            if (!look.tints.empty()) one->color = look.tints[i % look.tints.size()];
            twinkle(one, look, i);
        }
    } else if (kind == Stars) {
        auto directions = shuffledDirections();
        int stars = howMany(size, 70, 2);
        for (int i = 0; i < stars; i++) {
            auto one = addSparkle(star);
            if (!look.tints.empty()) one->color = look.tints[i % look.tints.size()];
            fly(one, look, i, directions);
        }
    }
}

Ref<BlingBling> BlingBling::create(Size area, int kind, float scale, float delay, bool sound) {
    return createWithRemoveDelay(area, kind, scale, delay, 1, sound);
}

Ref<BlingBling> BlingBling::createWithRemoveDelay(Size area, int kind, float scale, float delay, float countFactor, bool sound) {
    auto node = create(area);
    bool bexa = currentTheme() == Theme::Bexa;
    if (sound && bexa && kind >= Twinkles && kind <= Coloured)
        node->after(delay, [kind] { playThemeEffect(kind == Twinkles ? "twinkle.mp3" : "ui_base_4.mp3"); });

    Look look{.scale = scale, .delay = delay, .countFactor = countFactor, .hiddenUntilFlight = true};
    if (kind == Coloured && bexa) {
        look.tints = {red, orange, yellow, green, blue, magenta, white};
        shuffle(look.tints);
        kind = Stars;
    } else if (kind == Coloured) {
        look.tints = {magenta};
        kind = Twinkles;
    } else if (bexa) {
        look.fadeOut = 1;
    }
    node->fill(kind, look);
    return node;
}

Ref<BlingBling> BlingBling::create(Size area) {
    auto node = make<BlingBling>();
    node->size = area;
    return node;
}

void BlingBling::setImg() {
    auto& picture = idx == Twinkles ? dot : star;
    int sparkles = idx == Twinkles ? howMany(size, 50, 2) : idx == Stars ? howMany(size, 70, 2) : 0;
    for (int i = 0; i < sparkles; i++) addSparkle(picture);
}

void BlingBling::blingAction() {
    Look look{.scale = twinkleScale, .fadeOut = 0.5f, .fadeInStep = 0.05f};
    auto directions = shuffledDirections();
    for (size_t i = 0; i < sparkles.size(); i++)
        idx == Twinkles ? twinkle(sparkles[i], look, int(i)) : fly(sparkles[i], look, int(i), directions);
}

void BlingBling::setBlingColor(Color color) {
    for (auto& sparkle : sparkles) sparkle->color = color;
}

void BlingBling::pauseBlingAction() {
    for (auto& sparkle : sparkles) sparkle->pause();
}

void showTouch(Node* on, Point at, int z) {
    auto burst = animations::find("effect_anim");
    if (!burst) animations::add("effect_anim", burst = FrameAnimation::numbered("effectStar{}.png", {0, 1, 2, 3, 4, 5, 6, 7, 8, 9}, 0.05f));
    auto star = on->add(Sprite::create(), at, z);
    star->scale = 1.2f;
    star->run(sequence(animate(burst), removeSelf()));
}

Ref<BlingBling2> BlingBling2::create(Size area, int kind, float scale, float delay, bool sound) {
    auto node = make<BlingBling2>();
    node->size = area;
    if (sound && (kind == Twinkles || kind == Stars))
        node->after(delay, [kind] { playThemeEffect(kind == Twinkles ? "twinkle.mp3" : "ui_base_4.mp3"); });
    node->fill(kind, {.scale = scale, .delay = delay});
    return node;
}
