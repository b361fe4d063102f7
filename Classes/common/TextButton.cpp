#include "common/TextButton.h"
#include "RSC.h"
#include "draw/Label.h"

Ref<MenuItem> textButton(const std::string& text, float textSize, MenuItem::Pressed pressed) {
    auto picture = [&] {
        auto sprite = Sprite::fileNamed(commonImage("btn/button_small.png"));
        auto label = Label::create(text, textSize);
        label->fit(sprite->size.width - 20);
        sprite->add(label, sprite->middle());
        return sprite;
    };
    auto button = MenuItem::create(picture(), picture(), std::move(pressed));
    button->pressedPicture()->scale = 1.05f;
    return button;
}
