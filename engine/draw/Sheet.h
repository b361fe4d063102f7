#pragma once
#include "draw/Texture.h"
#include <climits>
#include <fmt/core.h>

// Sprite sheets hold many small pictures in one texture, very large ones in several: a plist tells where each lies. Frames are found by
// name; of equal names the sheet loaded last wins.
namespace sheets {
void load(const std::string& plist, const std::string& picture = "");  // beside the plist when not named
void unload(const std::string& plist);                                 // only frames that are still its own
void add(const std::string& name, Ref<Frame>);
Ref<Frame> find(const std::string& name);                              // null, and a line in the log, if none
template <class... A> requires (sizeof...(A) > 0) Ref<Frame> find(fmt::format_string<A...> name, A&&... args) {   // find("card_{}.png", n)
    return find(fmt::format(name, std::forward<A>(args)...));
}
bool has(const std::string& name);
void clear();
}

// Pictures that follow each other.
class FrameAnimation : public Counted {
public:
    static constexpr int endless = INT_MAX;
    static Ref<FrameAnimation> create(std::vector<Ref<Frame>> frames, float frameSeconds, int loops = 1);
    static Ref<FrameAnimation> named(const std::vector<std::string>& frames, float frameSeconds, int loops = 1);
    static Ref<FrameAnimation> numbered(const std::string& frames, const std::vector<int>& numbers, float frameSeconds, int loops = 1);  // "walk_{}.png"

    std::vector<Ref<Frame>> frames;
    float frameSeconds = 0.1f;
    int loops = 1;
    bool restore = false;      // show the first picture again at the end
};

// Animations that several screens share, by name.
namespace animations {
void add(const std::string& name, Ref<FrameAnimation>);
Ref<FrameAnimation> find(const std::string& name);
void clear();
}
