#include "Mirel/song/hide/HideStage.h"

Ref<Sprite> HideStage::hidingPicture(int kind, int count) {
    constexpr float shadowScales[kinds] = {0.86f, 0.88f, 0.5f, 0.69f, 0.88f, 0.64f};
    auto picture = Sprite::frame("hide_1_{}_{}.png", char('r' + kind), count);
    picture->add(Sprite::frame("shadow.png"), {picture->size.width / 2, 23}, -1)->scale = shadowScales[kind];
    return picture;
}

Ref<Button> HideStage::pictureButton(Ref<Frame> picture, std::function<void(Button*)> pressed) {
    auto button = Button::create(picture);
    button->pressedZoom = 0.1f;
    button->onPress = std::move(pressed);
    return button;
}

Skeleton* HideStage::addSparkle(Point at, int z) {
    auto stars = add(packSkeleton("hide_1_h"), at, z);   // unchecked
    startMove(stars, 1);
    stars->run(sequence(wait(3), removeSelf()));
    return stars;
}
