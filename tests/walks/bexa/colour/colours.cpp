#include "Bexa/colour/GameColorBlack.h"
#include "Bexa/colour/GameColorBlue.h"
#include "Bexa/colour/GameColorBrown.h"
#include "Bexa/colour/GameColorGreen.h"
#include "Bexa/colour/GameColorOrange.h"
#include "Bexa/colour/GameColorPink.h"
#include "Bexa/colour/GameColorPupple.h"
#include "Bexa/colour/GameColorRed.h"
#include "Bexa/colour/GameColorWhite.h"
#include "Bexa/colour/GameColorYellow.h"
#include "Walk.h"
#include <set>

namespace {
// What a child sees of a picking stage: the things of the colour, the others, and where they go.
struct Harvest {
    std::string right, wrong, basket;
    int count;
    std::optional<Point> rug = {};         // painted on the ground, where there is no basket
};

// Not those that are in the basket already, or close beside it.
std::vector<Ref<Node>> lyingAbout(Driver& child, const std::string& name, Node* basket) {
    auto things = child.things(name);
    std::erase_if(things, [basket](auto& thing) { return thing->parent() == basket || thing->position.distance(basket->position) < 180; });
    return things;
}

void expectNobodyTwice(Driver& child) {
    std::set<std::string> met;
    for (auto& figure : child.things("*.json")) EXPECT_TRUE(met.insert(figure->name).second) << figure->name << " is there twice";
}

void colourAndStick(Driver& child) {
    child.wait(1.2f).trace({{330, 330}, {700, 380}, {340, 270}, {690, 310}, {350, 215}}).look("colouring").finish();
    child.wait(2.5f).look("it comes alive").until([&] { return child.sees("1_back_2.jpg"); }).wait(5.5f).look("the drive");
    child.wait(1.3f).look("the first card").wait(5).look("stickers").finish();
    child.wait(4.3f).look("they come alive");
    expectNobodyTwice(child);
    child.wait(6.2f);
}

void pick(Driver& child, const Harvest& harvest) {
    Ref<Node> basket = child.thing(harvest.basket);
    Aim goal = harvest.rug ? Aim(*harvest.rug) : Aim(basket);
    child.look("picking");
    expectNobodyTwice(child);
    Ref<Node> wrong = lyingAbout(child, harvest.wrong, basket).at(0);
    Point home = wrong->position;
    child.drag(wrong, goal).wait(0.4f);
    EXPECT_TRUE(child.sees("x.png"));
    child.look("a wrong thing").wait(0.5f);
    EXPECT_LE(wrong->position.distance(home), 6);

    auto far = [&](auto& thing) { return thing->position.distance(basket->position); };
    child.tap(std::ranges::min(lyingAbout(child, harvest.right, basket), {}, far)).wait(0.3f);   // a tap carries nothing
    auto right = lyingAbout(child, harvest.right, basket);
    ASSERT_EQ(int(right.size()), harvest.count);
    child.drag(right[0], Point(560, 40)).wait(0.3f);       // beside the basket it counts for nothing
    for (auto& thing : right) child.wait(0.4f).drag(thing, goal);
    EXPECT_TRUE(lyingAbout(child.wait(0.9f), harvest.right, basket).empty());
    child.look("all picked").wait(4.8f);
}

void awaitBubbles(Driver& child) { child.until([&] { return child.sees("bubble_1.png"); }).wait(4); }

// A stray finger may pop it first.
bool isWhole(const Ref<Node>& bubble) { return bubble->isRunning() && bubble->opacity > 0; }
void touch(Driver& child, const Ref<Node>& bubble) {
    if (isWhole(bubble)) child.tap(Aim(bubble).at());
}

void popBubbles(Driver& child) {
    for (int wave = 0; wave < 3; wave++) {
        awaitBubbles(child);
        auto bubbles = child.things("bubble_1.png");
        ASSERT_EQ(bubbles.size(), 9u);
        if (wave < 2) child.look("bubbles");
        for (auto& bubble : bubbles) touch(child, bubble);
        EXPECT_EQ(child.things("bubble_1.png").size(), 9u);   // one tap isn't enough
        for (auto& bubble : bubbles)
            while (isWhole(bubble)) touch(child, bubble);
        if (wave == 0) child.wait(0.5f).look("a wave is cleared");
    }
    awaitBubbles(child);
    Ref<Node> big = child.thing("bubble_1.png");
    for (int taps = 1; taps < 10; taps++) {
        touch(child, big);
        EXPECT_TRUE(child.wait(0.2f).sees(fmt::format("{}.png", taps)));
    }
    child.look("the big bubble");
    touch(child, big);
    child.wait(3);
}

Walk::Play colour(std::vector<Harvest> harvests) {
    return [harvests](Child& child) {
        allowMissing("heard: snd_car");                    // they only cry over bubbles that were left too long
        colourAndStick(child);
        for (auto& harvest : harvests) pick(child, harvest);
        popBubbles(child.wait(3).look("the curtain"));
        EXPECT_EQ(child.game()->cardValues, (std::vector{1, 2, 3, 4}));
    };
}

const Manner quick{.isQuick = true};       // nine bubbles, two taps each, within 25 s

const Walk walks[] = {
    {"red", {Theme::Bexa, 3, 0}, colour({{"pick_3_[1-3].png", "pick_3_[4-9].png", "pick_2.png", 6}}), quick},
    {"orange", {Theme::Bexa, 3, 1}, colour({{"pick_1_2.png", "1_[c-f].json", "pick_1_1.png", 5},
                                            {"pick_2_1.png", "pick_2_[4-6].png", "pick_1_1.png", 5},
                                            {"pick_3_1.png", "pick_3_2.png", "pick_1_1.png", 5}}), quick},
    {"yellow", {Theme::Bexa, 3, 2}, colour({{"1_balloon_3.png", "1_balloon_[12].png", "1_b_.json", 4}}), quick},
    {"green", {Theme::Bexa, 3, 3}, colour({{"1_d_[1-3].png", "1_d_[4-6].png", "1_c_1.png", 5}}), quick},
    {"blue", {Theme::Bexa, 3, 4}, colour({{"1_e_[1-3].png", "1_e_[4-6].png", "1_d_1.png", 5}}), quick},
    {"purple", {Theme::Bexa, 3, 5}, colour({{"1_shoes_[1-3].png", "1_shoes_[4-9].png", "1_b_total.png", 4}}), quick},
    {"pink", {Theme::Bexa, 3, 6}, colour({{"3_c_[1-3].png", "3_c_[4-6].png", "1_b_1.png", 5}}), quick},
    {"brown", {Theme::Bexa, 3, 7}, colour({{"1_e_[1-3].png", "1_e_[4-6].png", "1_d_1.png", 5}}), quick},
    {"white", {Theme::Bexa, 3, 8}, colour({{"pick_2_[1-4].png", "pick_2_[5-9].png", "pick_1_1.png", 4}}), quick},
    {"black", {Theme::Bexa, 3, 9}, colour({{"1_[bfg]_.json", "1_[cde]_.json", "1_a_.json", 3, Point(265, 110)}}), quick},
};
}

TEST(Colours, BubblesThatAreLeftTooLongComeAgainAsNew) {
    Child child({Theme::Bexa, 3, 0});
    child.begin();
    colourAndStick(child);
    pick(child, {"pick_3_[1-3].png", "pick_3_[4-9].png", "pick_2.png", 6});
    awaitBubbles(child);
    Ref<Node> popped = child.thing("bubble_1.png");
    child.tap(popped).tap(popped).wait(18);
    EXPECT_EQ(child.things("bubble_1.png").size(), 8u);
    EXPECT_FALSE(child.wait(3.5f).sees("bubble_1.png"));
    awaitBubbles(child);
    EXPECT_EQ(child.things("item_[1-3].png").size(), 9u);
    popBubbles(child);
    child.end();
}
