#include "play/MusicTable.h"

namespace {
using enum Theme;
constexpr int any = -1;

// In the pack, or among the theme's common sounds; none: an empty name.
struct File {
    const char* name = "";
    bool inPack = false;
    std::string path(const std::string& pack) const {
        if (!*name) return "";
        return inPack ? pack + name : RSC(RSC::Sound).getThemeCommonPath(name);
    }
};
constexpr File own(const char* name) { return {name, true}; }

// The first line that fits holds.
struct Line {
    Theme theme;
    int category, index;
    File opening, play, ending;
};
const Line lines[] = {
    {Mirel, 0, 1, {"game_intro.mp3"}, {}, {"end.mp3"}},
    {Mirel, 1, 5, own("intro.mp3"), {"play1.mp3"}, own("intro.mp3")},
    {Mirel, 1, any, {"game_intro.mp3"}, {"play1.mp3"}, {"end.mp3"}},
    {Mirel, 2, 0, {"game_intro.mp3"}, {}, {"end.mp3"}},
    {Mirel, 3, 0, {}, {}, {"end.mp3"}},
    {Mirel, 3, any, {}, {"play0.mp3"}, {"end.mp3"}},
    {Mirel, 5, any, {"game_intro.mp3"}, {"play1.mp3"}, {"end.mp3"}},
    {Mirel, 6, 15, {}, own("bgm_main.mp3"), own("bgm_ed.mp3")},
    {Mirel, 6, any, {}, {"play0.mp3"}, {"end.mp3"}},
    {Mirel, 9, any, {"korean_intro.mp3"}, {"play0.mp3"}, {}},
    {Mirel, any, any, {"game_intro.mp3"}, {"play0.mp3"}, {"end.mp3"}},

    {Bexa, 0, 1, own("intro.mp3"), own("play.mp3"), own("end.mp3")},
    {Bexa, 0, 8, own("intro.mp3"), own("play.mp3"), own("end.mp3")},
    {Bexa, 0, any, {"intro_job.mp3"}, {"play_job.mp3"}, {"end_job.mp3"}},
    {Bexa, 1, 7, own("intro.mp3"), own("play.mp3"), own("end.mp3")},
    {Bexa, 1, any, {"intro_habit.mp3"}, {"play_habit.mp3"}, {"end_habit.mp3"}},
    {Bexa, 2, 6, {"intro_english.mp3"}, own("play.mp3"), {"end_english.mp3"}},
    {Bexa, 2, 7, {"intro_english.mp3"}, own("play.mp3"), {"end_english.mp3"}},
    {Bexa, 2, any, {"intro_english.mp3"}, {"play_english.mp3"}, {"end_english.mp3"}},
    {Bexa, 3, any, {"intro_color.mp3"}, {"play_color.mp3"}, {"end_color.mp3"}},
    {Bexa, 4, any, {"intro_repair.mp3"}, {"play_repair.mp3"}, {"end_repair.mp3"}},
    {Bexa, 5, any, own("game_op.mp3"), {}, own("game_ed.mp3")},
};

const Line& lineOf(const GameId& id) {
    for (auto& line : lines)
        if (line.theme == id.theme && (line.category == any || line.category == id.category) && (line.index == any || line.index == id.index)) return line;
    static const Line silent{};
    return silent;
}
}

std::string MusicTable::opening(const GameId& id, const std::string& pack) { return lineOf(id).opening.path(pack); }
std::string MusicTable::play(const GameId& id, const std::string& pack) { return lineOf(id).play.path(pack); }
std::string MusicTable::ending(const GameId& id, const std::string& pack) { return lineOf(id).ending.path(pack); }
