#include "common/Loading.h"
#include "RSC.h"
#include "draw/Sprite.h"
#include "widget/Blocker.h"

Ref<FrameAnimation> loadingAnimation() {
    if (auto kept = animations::find("load_anim")) return kept;
    auto frames = currentTheme() == Theme::Mirel ? "load_mi{}.png" : "load_be{}.png";
    auto animation = FrameAnimation::numbered(frames, {1, 2, 3, 2}, 0.2f, FrameAnimation::endless);
    animations::add("load_anim", animation);
    return animation;
}

Node* addLoading(Node* to, float unseen) {
    auto veil = to->add(Blocker::create({0, 0, 0, 100}), {}, 100);
    veil->add(Sprite::create(), veil->middle())->run(animate(loadingAnimation()));
    if (unseen == 0) return veil;
    veil->sharesLook = true;
    veil->opacity = 0;
    veil->run(sequence(wait(unseen), fadeIn(0.2f)));
    return veil;
}
