#include "Mirel/song/notes/NoteStage.h"
#include "Mirel/song/Fireworks.h"

void NoteStage::finishShow(int cheer) {
    addConfetti(*this, this, 0.3f)->run(sequence(wait(3), fadeOut(0.5f), removeSelf()));
    launchFireworks(*this, this, {100, 200, 800, 400}, 0.2f);
    playPack("sound/s8_g1_game_finish.mp3");
    for (auto& character : characters) loopMove(character, cheer);
    whenDone(characters[0], cheer, [this] { song->finishStage(); }, 3);
}
