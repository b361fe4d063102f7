/*
 * Starts the closing show on two given nodes and returns at once, while lights and fireworks run
 * on by themselves.
 */
#include "run/FinishShow.h"

void showFinish(const PlayLayer& game, Node* flagsOn, Node* fireworksOn) {
    playThemeEffect("intro_score_finish.mp3");
    flagsOn->add(game.backdrop("source/intro_m.png"), {}, 100);
    auto lights = flagsOn->add(game.backdrop("source/intro_n_1.png"), {}, 100);
    auto light = [lights](std::string file) { return sequence([=] { lights->showFile(file); }, wait(0.3f)); };
    lights->run(sequence(light(game.pack("source/intro_n_1.png")), light(game.pack("source/intro_n_2.png"))).forever());

    for (int n = 1; n <= 49; n++) {
        auto kind = std::to_string(dice(5) + 1);
        auto firework = fireworksOn->add(game.packSkeleton("json/intro_o"), Point{dice(800) + 100, dice(500) + 100}, 100);
        // The integer division pairs them: 2 and 3 go off after 0.1 seconds, 48 and 49 after 2.4.
        firework->after(n / 2 * 0.1f, [=] { firework->play(kind); });
    }
}
