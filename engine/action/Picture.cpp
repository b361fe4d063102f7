#include "action/Play.h"
#include "draw/Sprite.h"

// Actions for nodes that show pictures. On others they do nothing.

namespace {
template <class Kind> Action on(float seconds, std::function<Course(Kind&)> begin) {
    return change(seconds, [begin](Node& node) -> Course {
        auto kind = dynamic_cast<Kind*>(&node);
        return kind ? begin(*kind) : [](float) {};
    });
}
}

Action flipX(bool flipped) {
    return on<Sprite>(0, [flipped](Sprite& sprite) -> Course { return [&sprite, flipped](float) { sprite.flippedX = flipped; }; });
}

// Frames, their time and loops are as they stand at this call.
Action animate(Ref<FrameAnimation> animation) {
    if (!animation || animation->frames.empty()) return wait(0);
    auto frames = animation->frames;
    Action once = on<Sprite>(animation->frameSeconds * float(frames.size()), [frames](Sprite& sprite) -> Course {
        return [&sprite, frames](float share) {
            constexpr float rounding = 1e-4f;
            size_t index = size_t(std::clamp(share, 0.0f, 1.0f) * float(frames.size()) + rounding);
            auto& frame = frames[std::min(index, frames.size() - 1)];
            if (sprite.picture() != frame) sprite.show(frame);
        };
    });
    if (animation->loops == FrameAnimation::endless) return once.forever();
    if (!animation->restore) return once.times(animation->loops);
    auto first = frames.front();
    return sequence(once.times(animation->loops), on<Sprite>(0, [first](Sprite& sprite) -> Course {
        return [&sprite, first](float) { sprite.show(first); };
    }));
}

Action progressTo(float seconds, float percent) {
    return on<ProgressBar>(seconds, [percent](ProgressBar& bar) -> Course {
        return [&bar, from = bar.percent, percent](float share) { bar.percent = between(from, percent, share); };
    });
}
Action progressFromTo(float seconds, float from, float to) {
    return on<ProgressBar>(seconds, [from, to](ProgressBar& bar) -> Course {
        return [&bar, from, to](float share) { bar.percent = between(from, to, share); };
    });
}
