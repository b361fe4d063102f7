#include "common/Loading.h"
#include "RSC.h"
#include <fmt/core.h>

Ref<FrameAnimation> loadingAnimation() {
    if (auto kept = animations::find("load_anim")) return kept;
    auto theme = currentTheme() == Theme::Mirel ? "mi" : "be";
    std::vector<std::string> frames;
    for (int i : {1, 2, 3, 2}) frames.push_back(fmt::format("load_{}{}.png", theme, i));
    auto animation = FrameAnimation::named(frames, 0.2f, FrameAnimation::endless);
    animations::add("load_anim", animation);
    return animation;
}
