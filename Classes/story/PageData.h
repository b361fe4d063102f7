#pragma once
#include "base/Geometry.h"
#include <optional>
#include <string>
#include <vector>

// One page of a story, as its file "story<n>_data.json" tells it. Fields bear the file's names. The file counts y from the
// top and some positions from 1; here y grows upwards, and positions begin at 0.
struct PageData {
    static PageData read(const std::string& folder, int page);
    std::string file(const std::string& name) const;   // in the story's folder; nothing for a name that leads out of it

    struct Reaction {                      // an animation, and its row in one of the tables of Actor.cpp
        std::string move;
        int kind = 0;
    };
    struct Drag {
        static constexpr int noTarget = -1;
        enum Special { Plain, LightSwitch };
        std::optional<std::string> effect;
        std::optional<Rect> targetRect;
        int target = 0;
        std::vector<int> charData;         // who answers the drop
        std::vector<int> removeData;       // what it hides: characters from 1, pictures from -1
        int special = Plain;
        Reaction action;
        std::string dragAction;
    };
    struct BackChange {                    // a tap zooms or moves the background
        Point to;
        float delay1 = 0, duration1 = 0;
        float delay2 = staysSo, duration2 = 0;   // the way back
        bool fitsWidth = false;            // in place of `to`: the whole picture comes into view
        static constexpr float staysSo = -1;
    };
    struct Entrance {
        Point from;                        // seen from its place
        float delay = 0, seconds = 0;
        Reaction after;
        std::string effect;
    };
    struct Load {                          // a picture that flies to a runner, who carries it off
        std::string sprite;
        Point from;
        int jump = 0;
        float seconds = 0;
        Point away;
        float awaySeconds = 0;
    };
    struct Target {
        int target = 0;
        Reaction after;
        std::optional<Load> load;
    };
    struct Run {
        Point by;
        float seconds = 0;
        Reaction after;
        std::vector<Target> targets;
    };
    struct Entry {
        std::string name;
        Point at;
        int z = 0;                         // 0: it belongs to the background
        std::optional<Drag> drag;
    };
    struct Character : Entry {
        Reaction first, second;            // at rest, and when tapped
        std::string effect;
        std::optional<float> delay;
        std::optional<Entrance> entrance;
        std::optional<Run> run;
        std::optional<BackChange> zoom, backMove;
        std::optional<Rect> move;          // where it wanders
    };
    struct Picture : Entry {
        int backVar = 0, backSpeed = 0, action = 0, motion = 0;
        float distanceY = 0, actionDuration = 0;
    };
    struct Area {
        Rect box;
        int index = 0;
        Reaction action;
    };
    struct Speech {                        // what the host speaks: the hero's name, and what belongs to it
        std::string ttsType, text;
        bool hasName = false;
        int indexName = 0, delay = 0;
        std::string with(const std::string& name) const;
    };
    enum NarrType { Skipped = -1, Recorded = 0, Spoken = 1 };
    struct Line {
        int narrType = Recorded, narrationIndex = 0;
        std::string text;
    };

    bool isRead = false;
    std::string storyDir;
    int total = 0, music = 0, faceColor = 0;
    std::string effect, effectOnce;

    float narrTime = 0;
    bool originName = false;
    Speech ttsInfo;
    std::vector<Line> lines;

    std::string back;
    int backVar = 0, backSpeed = 0, backZoomJump = 0;
    float backTime = 0, backZoomTime = 0;
    std::optional<float> backZoom;
    int weather = 0;
    std::optional<int> weatherVar;

    std::vector<Character> characters;
    std::vector<Picture> pictures;
    std::vector<Area> areas;
};

// What a page does by itself while auto reading is on: "story<n>_auto.json". Times count from the page's start.
struct AutoScript {
    static AutoScript read(const std::string& folder, int page);
    struct Tap { float time; Point at; };
    struct Drag { float time, seconds; Point from, to; };
    std::vector<Tap> taps;
    std::vector<Drag> drags;
    std::optional<float> next;
};
