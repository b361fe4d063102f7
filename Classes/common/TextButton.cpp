#include "common/TextButton.h"
#include "RSC.h"
#include "draw/Label.h"

namespace {
constexpr const char* signNames[] = {"yes", "no", "play", "home", "bin"};
constexpr float signWidth = 36, margin = 10;
constexpr float aboveEdge = 3;             // the button's lower edge is no part of its face

Ref<Sprite> pictureFor(Sign sign, const char* kind) { return Sprite::file(commonImage(fmt::format("btn/{}_{}.png", kind, signNames[int(sign)]))); }
}

Ref<Sprite> signPicture(Sign sign) { return pictureFor(sign, "sign"); }

Ref<MenuItem> textButton(Sign sign, const std::string& text, float textSize, MenuItem::Pressed pressed) {
    auto picture = [&] {
        auto sprite = pictureFor(sign, "button");
        auto label = Label::create(text, textSize);
        label->fit(sprite->size.width - signWidth - 2 * margin - 4);
        auto face = sprite->middle() + Point(0, aboveEdge);
        sprite->add(label, face + Point(signWidth / 2, 0));
        sprite->add(signPicture(sign), {face.y - margin / 2, face.y});
        return sprite;
    };
    auto button = MenuItem::create(picture(), picture(), std::move(pressed));
    button->pressedPicture()->scale = 1.05f;
    return button;
}
