/*
 * Gives episodes their shared steps: voices, hints, the change from one round's layer to the next,
 * and the marks for right and wrong answers. Delays run as actions or timers on nodes, so the
 * calls return at once.
 */
#include "Mirel/episode/Episode.h"
#include "base/Tell.h"
#include "task/Motions.h"

namespace {
std::string voiceFile(std::string_view who, std::string_view cry) { return fmt::format("character/{}_{}.mp3", who, cry); }
}

bool Episode::init(const Needs& needs) {
    if (!GameScene::init(needs)) return false;
    if (auto texts = pack("strings_game.xml"); files::exists(texts)) ownTexts = Dictionary::readFile(texts);   // unchecked
    return true;
}

void Episode::playVoice(std::string_view who, std::string_view cry) { playEffect(RSC(RSC::Sound).getThemeLangPath(voiceFile(who, cry))); }
void Episode::playCommonVoice(std::string_view who, std::string_view cry) { playThemeEffect(voiceFile(who, cry)); }

// The sequence runs on the won layer itself. Its last wait matches the 1 second fade, so the layer
// is removed once unseen, delay + 3 seconds after the call.
void Episode::giveWay(Layer* won, float delay, std::function<void()> buildNext) {
    won->run(sequence(wait(delay), buildNext, wait(2), [this, won] { fadeAll(won, true, 1); }, wait(1), removeSelf()));
}

ToolTipNode* Episode::addHint(Node* on, const std::vector<std::string>& parts, const std::vector<Color>& colours, float delay) {
    auto hint = on->add(ToolTipNode::create(), {}, 10);
    hint->setStrings(parts, colours);
    // Faded out in no time, so that it stays unseen until the delay is over.
    fadeAll(hint, true, 0);
    hint->after(delay, [this, hint] { fadeAll(hint, false, 1); });
    return hint;
}

void Episode::dismissHint(Node* hint) {
    hint->after(1, [this, hint] { fadeAll(hint, true, 1); });
}

BlingBling* Episode::celebrate(Node* round, float delay) {
    stage->after(delay, [] { playThemeEffect("game_base_7.mp3"); });
    return twinkleOver(round, delay);
}

// The callback comes after 0.2 + 0.5 + 0.2 + 0.1 = 1 second, just before the cross is removed.
void Episode::markWrong(Node* on, const std::string& frame, Point at, int z, std::function<void()> then) {
    playThemeEffect("game_base_6.mp3");
    auto cross = on->add(Sprite::frame(frame), at, z);
    cross->opacity = 0;
    cross->run(sequence(fadeIn(0.2f), wait(0.5f), fadeOut(0.2f), wait(0.1f), [then] { tell(then); }, removeSelf()));
}

// Works on a lasting cross, which is hidden and not removed; a call during a flash starts it over.
void Episode::flashCross(Node* cross) {
    cross->stopActions();
    cross->visible = true;
    cross->opacity = 0;
    cross->run(sequence(fadeIn(0.5f), fadeOut(0.5f), hide()));
}
