/*
 * Picks the music file for a game's title, play and ending by walking one of three ordered tables
 * to the first row that fits the game's theme, category and index. That row names a file in the
 * game's pack or in the folder its theme shares. An empty string comes back when the row names no
 * file or when no row fits. Rows for a single game must therefore stand above the wider rows of
 * their category and theme.
 */
#include "GameMusic.h"
#include <span>

namespace {
using enum Theme;
enum Where { Common, Pack };
constexpr int any = -1;

// The first line that fits holds.
struct Line {
    Theme theme;
    int category, index;
    Where where = Common;
    // Left empty, the row still ends the search, so it keeps a game from reaching a wider row
    // below.
    const char* file = "";
};

const Line openings[] = {
    {Mirel, 1, 5, Pack, "intro.mp3"},
    {Mirel, 3, any},
    {Mirel, 6, any},
    {Mirel, 9, any, Common, "korean_intro.mp3"},
    {Mirel, any, any, Common, "game_intro.mp3"},
    {Bexa, 0, 1, Pack, "intro.mp3"},
    {Bexa, 0, 8, Pack, "intro.mp3"},
    {Bexa, 0, any, Common, "intro_job.mp3"},
    {Bexa, 1, 7, Pack, "intro.mp3"},
    {Bexa, 1, any, Common, "intro_habit.mp3"},
    {Bexa, 2, any, Common, "intro_english.mp3"},
    {Bexa, 3, any, Common, "intro_color.mp3"},
    {Bexa, 4, any, Common, "intro_repair.mp3"},
    {Bexa, 5, any, Pack, "game_op.mp3"},
};

// Mirel 3, 0 stops at the third row and gets an empty string, while Mirel 3, 1 passes it and falls
// through to play0.mp3. Bexa 5 fits no row here.
const Line plays[] = {
    {Mirel, 0, 1},
    {Mirel, 2, 0},
    {Mirel, 3, 0},
    {Mirel, 6, 15, Pack, "bgm_main.mp3"},
    {Mirel, 1, any, Common, "play1.mp3"},
    {Mirel, 5, any, Common, "play1.mp3"},
    {Mirel, any, any, Common, "play0.mp3"},
    {Bexa, 0, 1, Pack, "play.mp3"},
    {Bexa, 0, 8, Pack, "play.mp3"},
    {Bexa, 0, any, Common, "play_job.mp3"},
    {Bexa, 1, 7, Pack, "play.mp3"},
    {Bexa, 1, any, Common, "play_habit.mp3"},
    {Bexa, 2, 6, Pack, "play.mp3"},
    {Bexa, 2, 7, Pack, "play.mp3"},
    {Bexa, 2, any, Common, "play_english.mp3"},
    {Bexa, 3, any, Common, "play_color.mp3"},
    {Bexa, 4, any, Common, "play_repair.mp3"},
};

const Line endings[] = {
    {Mirel, 1, 5, Pack, "intro.mp3"},
    {Mirel, 6, 15, Pack, "bgm_ed.mp3"},
    {Mirel, 9, any},
    {Mirel, any, any, Common, "end.mp3"},
    {Bexa, 0, 1, Pack, "end.mp3"},
    {Bexa, 0, 8, Pack, "end.mp3"},
    {Bexa, 0, any, Common, "end_job.mp3"},
    {Bexa, 1, 7, Pack, "end.mp3"},
    {Bexa, 1, any, Common, "end_habit.mp3"},
    {Bexa, 2, any, Common, "end_english.mp3"},
    {Bexa, 3, any, Common, "end_color.mp3"},
    {Bexa, 4, any, Common, "end_repair.mp3"},
    {Bexa, any, any, Pack, "game_ed.mp3"},
};

std::string find(std::span<const Line> lines, const GameId& id, const std::string& pack) {
    for (auto& line : lines) {
        if (line.theme != id.theme || (line.category != any && line.category != id.category) || (line.index != any && line.index != id.index)) continue;
        if (!*line.file) return "";
        // The pack is joined to the file name as it is, so it must end with its separator.
        return line.where == Pack ? pack + line.file : RSC(RSC::Sound).getThemeCommonPath(line.file);
    }
    return "";
}
}

std::string GameMusic::opening(const GameId& id, const std::string& pack) { return find(openings, id, pack); }
std::string GameMusic::play(const GameId& id, const std::string& pack) { return find(plays, id, pack); }
std::string GameMusic::ending(const GameId& id, const std::string& pack) { return find(endings, id, pack); }
