#include "Mirel/thinking/GamePipe.h"
#include "Walk.h"

namespace {
// A piece of the way lights up when it lies right: so the child turns each until it does, or has been all the way round.
bool turnUntilLit(Child& child, const Sprite* piece) {
    auto isLit = [&] { return piece->picture() == sheets::find("1_d_3.png").get() || piece->picture() == sheets::find("1_d_4.png").get(); };
    for (int taps = 0; taps < 4 && !isLit(); taps++) child.tap(piece).wait(0.15f);
    return isLit();
}

const Walk walk{"pipe", {Theme::Mirel, 4, 2}, [](Child& child) {
    for (int scene = 1; scene <= 4; scene++) {
        child.wait(1);
        if (child.round == 0) child.look("thirsty");
        auto water = [&] { return child.first<Particles>(); };
        std::set<Ref<Node>> ofTheWay;
        for (int round = 0; round < 12 && !water(); round++)    // what a stray finger has turned is turned again
            for (auto& piece : child.things("1_d_*.png"))
                if (!water() && (round % 4 == 0 || ofTheWay.count(piece)) && turnUntilLit(child, static_cast<Sprite*>(piece.get()))) ofTheWay.insert(piece);
        child.until(water, 5).until([&] { return Aim("1_b.json").box().has(water()->position); }, 5).wait(1);   // in the shower
        if (child.round == 0) child.look("water");
        child.wait(2);
        if (scene == 1) child.look("a card");
        child.wait(3.2f);
    }
}};
}
