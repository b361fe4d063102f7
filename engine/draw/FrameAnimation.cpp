/*
 * Makes animations out of frames and keeps them under names for the whole program. Numbered frames
 * are turned into names, names into frames, and create takes the frames in the order given.
 */
#include "draw/Sheet.h"
#include <fmt/core.h>
#include <unordered_map>

Ref<FrameAnimation> FrameAnimation::create(std::vector<Ref<Frame>> frames, float frameSeconds, int loops) {
    auto animation = make<FrameAnimation>();
    // Names that gave no frame are skipped here, so the animation may be shorter than its list, or
    // empty.
    std::erase(frames, nullptr);
    animation->frames = std::move(frames);
    animation->frameSeconds = frameSeconds;
    animation->loops = loops;
    return animation;
}

Ref<FrameAnimation> FrameAnimation::named(const std::vector<std::string>& names, float frameSeconds, int loops) {
    std::vector<Ref<Frame>> frames;
    for (auto& name : names) frames.push_back(sheets::find(name));
    return create(std::move(frames), frameSeconds, loops);
}

Ref<FrameAnimation> FrameAnimation::numbered(const std::string& frames, const std::vector<int>& numbers, float frameSeconds, int loops) {
    std::vector<std::string> names;
    // The pattern is known only at run time: "walk_{:02}" with 3 gives "walk_03".
    for (int number : numbers) names.push_back(fmt::format(fmt::runtime(frames), number));
    return named(names, frameSeconds, loops);
}

namespace {
std::unordered_map<std::string, Ref<FrameAnimation>>& kept() {
    // Never deleted, so no frame is released while the program's other statics are being torn
    // down.
    static auto animations = new std::unordered_map<std::string, Ref<FrameAnimation>>;
    return *animations;
}
}

void animations::add(const std::string& name, Ref<FrameAnimation> animation) { kept()[name] = animation; }

// Null for an unknown name; looking it up with [] would add an empty entry.
Ref<FrameAnimation> animations::find(const std::string& name) {
    auto entry = kept().find(name);
    return entry == kept().end() ? nullptr : entry->second;
}

void animations::clear() { kept().clear(); }
