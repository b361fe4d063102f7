#include "layer/Jigsaw_PuzzleLayer.h"
#include "RSC.h"
#include "Sounds.h"

Jigsaw_PuzzleLayer::Jigsaw_PuzzleLayer(Ref<Sprite> background, Ref<Sprite> whole) : GameFormatLayer("jigsaw"), picture(whole) {
    sheets::load(commonSheet("game/item_etc"));
    background->anchor = {};
    add(background);
    add(picture, {652, size.height - 307});
    picture->add(Sprite::frameNamed("linebg.png"), picture->middle(), 1);
    sparkleArea = picture->size;
    sparklePosition = picture->position;

    jigsaw = add(make<Jigsaw>(Ref<Frame>(picture->picture()), picture.get(), "scroll.png"));
    claim([this](const Touch& touch) { if (jigsaw->pickUp(touch)) playThemeEffect("snd_click.mp3"); },
          [this](const Touch& touch) { drag(touch); }, [this](const Touch& touch) { jigsaw->drop(touch); });
}

void Jigsaw_PuzzleLayer::drag(const Touch& touch) {
    auto piece = playEnabled ? jigsaw->drag(touch) : std::nullopt;
    if (!piece) return;
    jigsaw->letTrayScroll();
    sparkle(piece->target);
    report(piece->placed);
    if (++found < 9) return;

    playEnabled = false;
    after(1, [this] {                          // the seams fade, and the whole picture is left
        for (auto& all : jigsaw->placed) all->run(fadeOut(1));
        picture->run(fadeOut(1));
        after(1, [this] { endGame1(); });
    });
}
