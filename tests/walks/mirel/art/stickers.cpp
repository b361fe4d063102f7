/*
 * Fills sticker pages by likeness: each sticker in the strip is tried on the shadows that resemble
 * it most, until it is no longer shown. The walk also checks that a wrong shadow sends a sticker
 * back and that a near miss still sticks. Pages follow one another by themselves, so whoever goes
 * on has to wait for inputEnabled first.
 */
#include "Mirel/art/GameSticker.h"
#include "Walk.h"
#include "driver/Sight.h"

namespace {
constexpr GameId book{Theme::Mirel, 3, 2};

const std::string inStrip = "?_sticker_?.png", shadows = "?_shadow_?.png";

// Those that look most like it first
std::vector<Ref<Node>> shadowsFor(Driver& child, const Node* sticker) {
    auto all = child.things(shadows);
    std::ranges::sort(all, std::greater(), [&](auto& shadow) { return sight::likeness(sticker, shadow); });
    return all;
}

// A wrong guess does no harm, since the sticker goes back to its place and the next likeliest
// shadow is tried. Once it sticks, isShown() is false and the remaining shadows are passed over.
void stickAll(Driver& child) {
    for (auto& sticker : child.things(inStrip))
        for (auto& shadow : shadowsFor(child, sticker))
            if (sticker->isShown()) child.drag(sticker, shadow).wait(0.3f);
}

const Walk walk{"stickers", book, [](Child& child) {
    auto game = child.game<GameSticker>();
    child.wait(1).look("shadows wait");
    // Takes the sticker with the surest match, so that the front of places is its own shadow and
    // the back one surely another's.
    Ref<Node> first = std::ranges::max(child.things(inStrip), {}, [&](auto& it) { return sight::likeness(it, shadowsFor(child, it).front()); });
    auto places = shadowsFor(child, first);
    Point home = Aim(first).box().middle(), own = Aim(places.front()).box().middle();
    child.drag(first, places.back()).wait(0.4f);
    EXPECT_LT(Aim(first).box().middle().distance(home), 1) << "another's shadow took it";

    // Let go 24 to the right and 24 below the middle, it still has to stick.
    child.down(home).step().move(own + Point(24, -24)).wait(0.2f).look("here it fits").up(own + Point(24, -24)).wait(0.3f).look("it sticks");
    child.drag(home, {512, 600}).wait(0.4f);
    EXPECT_FALSE(first->isShown()) << "it came off again";
    stickAll(child);
    child.wait(2.2f).look("the page is alive").wait(3.1f).look("the next slides in");
    for (int page = 2; page <= 3; page++) {
        child.until([&] { return game->inputEnabled; }, 8).look(fmt::format("page {}", page));
        stickAll(child);
        child.wait(4.8f).look(fmt::format("page {} is full", page));
    }
    child.until([&] { return game->inputEnabled; }, 8);
}, {.ends = false}};
}

TEST(Stickers, AllPagesCanBeFilledAndComeRound) {
    auto child = play(book).wait(1);
    auto game = child.first<GameSticker>();
    std::string seen;
    for (int page = 0; page < 20; page++) {
        seen += game->scenes[game->sceneIndex].letter;
        // The name is noted while the page is there, to ask later whether its picture has left
        // memory.
        auto shadow = sight::nameOf(child.thing(shadows));
        stickAll(child);
        ASSERT_FALSE(game->inputEnabled) << "page " << seen.back();
        child.until([&] { return game->inputEnabled; }, 8);
        EXPECT_FALSE(sheets::has(shadow));
    }
    // Twenty pages with 19 different letters: the twentieth has to be the first again.
    EXPECT_EQ(std::set(seen.begin(), seen.end()).size(), 19u);
    EXPECT_EQ(seen.back(), seen.front());
}
