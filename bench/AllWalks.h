#pragma once
#include "Walk.h"
#include <map>

// All walks by their names, as "bexa/job/bus", each to be played once. For a program's one file: this is where the walks enter themselves.

inline auto& allWalks() {
    static std::map<std::string, std::function<void(Child&)>> all;
    return all;
}

static void enter(const char* name, std::optional<GameId> id, Walk::Play play, Manner manner, std::source_location where) {
    std::string file = where.file_name(), top = "tests/walks/";
    auto from = file.rfind(top) + top.size();
    allWalks()[file.substr(from, file.rfind('/') + 1 - from) + name] = [=](Child& child) { child.follow(id, play, manner, 1); };
}

Walk::Walk(const char* name, GameId id, Play play, Manner manner, std::source_location where) { enter(name, id, play, manner, where); }
Walk::Walk(const char* name, Play play, Manner manner, std::source_location where) { enter(name, {}, play, manner, where); }
