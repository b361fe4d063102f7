#include "Mirel/art/GameSticker.h"
#include "Walk.h"

namespace {
constexpr GameId book{Theme::Mirel, 3, 2};

// Of the page that is open: "sticker" or "shadow"
std::string piece(GameSticker* game, const char* kind, int which) {
    auto& page = game->scenes[game->sceneIndex];
    return fmt::format("{}_{}_{}.png", page.letter, kind, page.places[which].letter);
}

void stickAll(Driver& child, GameSticker* game, int from = 0) {
    for (int i = from; i < int(game->scenes[game->sceneIndex].places.size()); i++)
        child.drag(piece(game, "sticker", i), piece(game, "shadow", i)).wait(0.2f);
}

const Walk walk{"stickers", book, [](Child& child) {
    auto game = child.game<GameSticker>();
    child.wait(1).look("shadows wait");
    auto first = piece(game, "sticker", 0);
    Point home = Aim(first).box().middle(), own = child.thing(piece(game, "shadow", 0))->position;
    child.drag(home, piece(game, "shadow", 1)).wait(0.4f);
    EXPECT_LT(Aim(first).box().middle().distance(home), 1) << "another's shadow took it";

    child.down(home).step().move(own + Point(24, -24)).wait(0.2f).look("here it fits").up(own + Point(24, -24)).wait(0.3f).look("it sticks");
    child.drag(home, {512, 600}).wait(0.4f);
    EXPECT_FALSE(child.sees(first)) << "it came off again";
    stickAll(child, game, 1);
    child.wait(2.2f).look("the page is alive").wait(3.1f).look("the next slides in");
    for (int page = 2; page <= 3; page++) {
        child.until([&] { return game->inputEnabled; }, 8).look(fmt::format("page {}", page));
        stickAll(child, game);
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
        auto shadow = piece(game, "shadow", 0);
        stickAll(child, game);
        ASSERT_FALSE(game->inputEnabled) << "page " << seen.back();
        child.until([&] { return game->inputEnabled; }, 8);
        EXPECT_FALSE(sheets::has(shadow));
    }
    EXPECT_EQ(std::set(seen.begin(), seen.end()).size(), 19u);
    EXPECT_EQ(seen.back(), seen.front());
}
