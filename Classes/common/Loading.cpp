#include "common/Loading.h"
#include "RSC.h"

Ref<FrameAnimation> loadingAnimation() {
    if (auto kept = animations::find("load_anim")) return kept;
    auto frames = currentTheme() == Theme::Mirel ? "load_mi{}.png" : "load_be{}.png";
    auto animation = FrameAnimation::numbered(frames, {1, 2, 3, 2}, 0.2f, FrameAnimation::endless);
    animations::add("load_anim", animation);
    return animation;
}
