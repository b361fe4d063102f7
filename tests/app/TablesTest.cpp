#include "Walk.h"
#include "Util.h"
#include "base/Log.h"
#include "device/Store.h"
#include "layer/TileGame.h"
#include <filesystem>
#include <fstream>
#include <gtest/gtest.h>

using enum Theme;

TEST(Resources, LieByKindThemeAndLanguage) {
    moveIn();
    struct { int theme, language; RSC::Kind kind; const char *own, *common, *all; } const table[] = {
        {0, 1, RSC::Image, "image/mirel/kr/a", "image/mirel/common/a", "image/commonAll/kr/a"},
        {1, 2, RSC::Sound, "sound/bexa/en/a", "sound/bexa/common/a", "sound/commonAll/en/a"},
        {1, 1, RSC::Xml, "xml/bexa/kr/a", "xml/bexa/common/a", "xml/commonAll/kr/a"},
        {0, 0, RSC::Plist, "plist/mirel/en/a", "plist/mirel/common/a", "plist/common/en/a"},
        {5, 2, RSC::Pack, "bexa/en/a", "", ""},
    };
    for (auto& [theme, language, kind, own, common, all] : table) {
        store::set("current_theme_key", theme);
        store::set("langSw", language);
        EXPECT_EQ(RSC(kind).getThemeLangPath("a"), own);
        EXPECT_EQ(RSC(kind).getThemeCommonPath("a"), common);
        EXPECT_EQ(RSC(kind).getCommonAllLangPath("a"), all);
    }
}

// From the title to the ending. "p/" is the game's pack; all else are sounds of the theme.
TEST(Music, IsTheGamesOwnOrItsKinds) {
    struct { GameId id; const char *opening, *play, *ending; } const table[] = {
        {{Mirel, 0, 0}, "game_intro", "play0", "end"},
        {{Mirel, 0, 1}, "game_intro", "music", "end"},
        {{Mirel, 1, 1}, "game_intro", "play1", "end"},
        {{Mirel, 1, 5}, "p/intro", "p/play", "p/intro"},
        {{Mirel, 2, 0}, "game_intro", "p/back", "end"},
        {{Mirel, 2, 9}, "game_intro", "play0", "end"},
        {{Mirel, 3, 0}, "", "", "end"},
        {{Mirel, 4, 0}, "game_intro", "play0", "end"},
        {{Mirel, 5, 7}, "game_intro", "play1", "end"},
        {{Mirel, 6, 0}, "", "play0", "end"},
        {{Mirel, 6, 15}, "", "p/bgm_main", "p/bgm_ed"},
        {{Mirel, 9, 3}, "korean_intro", "play0", ""},
        {{Bexa, 0, 0}, "intro_job", "play_job", "end_job"},
        {{Bexa, 0, 1}, "p/intro", "p/play", "p/end"},
        {{Bexa, 0, 8}, "p/intro", "p/play", "p/end"},
        {{Bexa, 1, 3}, "intro_habit", "play_habit", "end_habit"},
        {{Bexa, 1, 7}, "p/intro", "p/play", "p/end"},
        {{Bexa, 2, 0}, "intro_english", "play_english", "end_english"},
        {{Bexa, 2, 6}, "intro_english", "p/play", "end_english"},
        {{Bexa, 2, 7}, "intro_english", "p/play", "end_english"},
        {{Bexa, 3, 0}, "intro_color", "play_color", "end_color"},
        {{Bexa, 4, 9}, "intro_repair", "play_repair", "end_repair"},
        {{Bexa, 5, 2}, "p/game_op", "p/game_back", "p/game_ed"},
    };
    for (auto& [id, opening, play, ending] : table) {
        std::vector<std::string> heard;
        LogListener listener([&](std::string_view line) {
            if (line.find("PlayBackground") == line.npos) return;
            bool isOwn = line.find(packFolder(id)) != line.npos;
            auto name = line.substr(line.rfind('/') + 1);
            heard.push_back((isOwn ? "p/" : "") + std::string(name.substr(0, name.find('.'))));
        });
        Child child(id);
        child.begin();
        child.game()->initEndingScene();
        std::vector<std::string> expected;
        for (std::string name : {opening, play, ending})
            if (!name.empty()) expected.push_back(name);
        EXPECT_EQ(heard, expected) << packKey(id);
    }
}

// The layers of the app, from the top down. Only App.cpp, which launches it, may include what is above it.
TEST(Folders, UseOnlyThoseBelowThem) {
    const std::vector<std::string> floors{"start", "hub", "room", "shop", "story", "MonsterTruck", "Bexa", "Mirel", "layer", "run", "task", "play", "common", "service"};
    auto floorOf = [&](const std::string& path) { return std::ranges::find(floors, path.substr(0, path.find('/'))) - floors.begin(); };
    const std::string include = "#include \"";
    for (auto& entry : std::filesystem::recursive_directory_iterator("Classes")) {
        auto file = entry.path().lexically_relative("Classes").string();
        std::ifstream lines(entry.path());
        for (std::string line; file != "App.cpp" && std::getline(lines, line);) {
            auto used = line.starts_with(include) ? line.substr(include.size()) : "";
            EXPECT_GE(floorOf(used), floorOf(file)) << file << ": " << line;
        }
    }
}

TEST(Heroes, WearTheColourOfTheirStory) {
    moveIn();
    struct { int category, story; const char* face; } const table[] = {
        {6, 0, "b_face3_2.png"}, {6, 4, "b_face3_2.png"}, {6, 5, "r_face3_2.png"}, {7, 4, "y_face3_2.png"}, {7, 9, "g_face3_2.png"},
        {7, 10, ""}, {5, 0, ""},
    };
    std::string face;
    LogListener listener([&](std::string_view line) { if (line.find("Spine Face Path") != line.npos) face = line.substr(line.rfind('/') + 1); });
    for (auto& [category, story, worn] : table) {
        face = "";
        Util::storyCategory = category;
        Util::changeSpineFaceForHero(nullptr, 3, 2, {"face"}, 1, story);
        EXPECT_EQ(face, worn) << category << ", " << story;
    }
}

// Five by four tiles of ten points. S is the start, G the goal, # an obstacle; or, where only marked tiles may be
// walked on, # is the path.
TEST(TilePath, LeadsAroundObstaclesOrAlongMarks) {
    struct { bool onMarked; int neighbours; std::vector<std::string> map; size_t tiles; } const table[] = {
        {false, 4, {"S...G", ".....", ".....", "....."}, 5},
        {false, 4, {"S.#.G", "..#..", "..#..", "....."}, 11},
        {false, 8, {"S.#.G", "..#..", "..#..", "....."}, 7},
        {false, 8, {"S.#..", "..#..", "..###", "..#G."}, 0},
        {false, 8, {"S#...", "#G...", ".....", "....."}, 2},       // diagonally between two obstacles
        {true, 8, {"S##..", "...#.", "....#", "....G"}, 6},
        {true, 4, {"S##..", "...#.", "....#", "....G"}, 0},
    };
    for (auto& [onMarked, neighbours, map, tiles] : table) {
        auto parent = Node::create();
        auto grid = TileGame::createWithInfo(5, 4, parent, {100, 0}, {50, 40});
        Point start, goal;
        for (int row = 0; row < 4; row++)
            for (int column = 0; column < 5; column++) {
                char sign = map[3 - row][column];
                Point centre{105 + 10 * column, 5 + 10 * row};
                if (sign == 'S') start = centre;
                if (sign == 'G') goal = centre;
                if (sign == '#' || (onMarked && sign != '.')) grid->setInterruptTile(column, row);
            }
        auto way = grid->getMoveTileList(start, goal, onMarked, neighbours);
        ASSERT_EQ(way.size(), tiles) << map[0] << map[1];
        if (way.empty()) continue;
        EXPECT_EQ(way.front()->centre, start);
        EXPECT_EQ(way.back()->centre, goal);
        for (size_t i = 1; i < way.size(); i++) EXPECT_LT(way[i]->centre.distance(way[i - 1]->centre), 15);
        EXPECT_TRUE(grid->getMoveTileList(start, start, onMarked, neighbours).empty());
    }
}
