#include "Mirel/song/notes/NoteStage.h"

void NoteStage::finishShow(int cheer) {
    auto confetti = add(Sprite::frame("intro_n_1.png"));
    confetti->anchor = {};
    auto flutter = FrameAnimation::create({Frame::file(pack("intro/intro_n_1.png")), Frame::file(pack("intro/intro_n_2.png"))}, 0.3f);
    confetti->run(sequence(animate(flutter).times(5), fadeOut(0.5f), removeSelf()));
    for (int i = 1; i <= 49; i++) {
        auto kind = std::to_string(dice(5) + 1);
        auto firework = add(packSkeleton("intro/intro_o"), {dice(800) + 100, dice(400) + 200});
        firework->after(i / 2 * 0.2f, [=] { firework->play(kind); });
    }
    playPack("sound/s8_g1_game_finish.mp3");
    for (auto& character : characters) loopMove(character, cheer);
    whenDone(characters[0], cheer, [this] { song->finishStage(); }, 3);
}
