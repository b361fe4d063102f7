#include "layer/Jigsaw_PuzzleLayer.h"
#include "base/Tell.h"

Jigsaw_PuzzleLayer::Jigsaw_PuzzleLayer(Ref<Sprite> background, Ref<Sprite> whole) : GameFormatLayer("jigsaw"), picture(whole) {
    sheets::load(commonSheet("game/item_etc"));
    background->anchor = {};
    add(background);
    add(picture, {652, size.height - 307});
    picture->add(Sprite::frame("linebg.png"), picture->middle(), 1);
    sparkleArea = picture->size;
    sparklePosition = picture->position;

    jigsaw = add(make<Jigsaw>(Ref<Frame>(picture->picture()), picture.get(), "scroll.png"));
}

bool Jigsaw_PuzzleLayer::began(const Touch& touch) {
    if (jigsaw->pickUp(touch)) playThemeEffect("snd_click.mp3");
    return true;
}

void Jigsaw_PuzzleLayer::settle(const std::optional<Jigsaw::Piece>& piece) {
    if (!piece) return;
    jigsaw->letTrayScroll();
    sparkle(this, piece->target);
    tell(actionFormat, piece->placed);
    if (++found < 9) return;

    touchOn = false;
    after(1, [this] {                          // the seams fade, and the whole picture is left
        for (auto& all : jigsaw->placed) all->run(fadeOut(1));
        picture->run(fadeOut(1));
        after(1, [this] { endGame1(); });
    });
}
