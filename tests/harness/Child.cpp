#include "Walk.h"

namespace {
constexpr Point aboveTheCards{512, 400};
constexpr int anHour = 60 * 60 * 60;                 // in steps: a story that is only watched takes half of it
}

Child::Child(const GameId& id, Language language) : id(id), language(language) {
    play(id, language);
    Util::isGameAutoPlay = false;
}

void Child::stepped() {
    if (engine().steps() - begun > anHour) throw std::runtime_error("it has played for an hour");
    if (auto endFilm = std::exchange(scriptedHost.endFilm, {})) endFilm();
    if (!engine().scene()) return;
    for (auto& layer : engine().scene()->children())
        if (auto now = dynamic_cast<GameScene*>(layer.get())) hasEnded |= now->isEnding;
}

void Child::begin() {
    until([&] { return game()->isPlayBegun || game()->isNarrationPending; }, 10);
    if (game()->isNarrationPending) wait(3.2f).look("title").tap(aboveTheCards);   // some have no title
    until([&] { return game()->isPlayBegun; }, 10);
    hasEnded = false;
}

void Child::end() {
    until([&] { return hasEnded; });
    if (auto& face = game()->heroFace) { EXPECT_LE(std::abs(float(face->rotation)), 20) << "the child's face stays upright"; }
    if (game()->customs.hasEnding) wait(4).look("ending");
    else wait(2);                                    // it is praised while the next play begins
}

void Child::again() {
    if (game()->isEnding) tap(aboveTheCards);
    until([&] { return !engine().isChanging() && !game()->isEnding; }, 10);
}

void Child::follow(std::optional<GameId> place, const Walk::Play& walk, const Manner& manner, int plays) {
    isInPlay = !place;
    if (!place) return walk(*this);   // a screen opens itself
    id = Child(*place, language).id;
    pack = packFolder(id);
    auto either = [&](const Walk::Play& own, void (Child::*usual)()) { own ? own(*this) : (this->*usual)(); };
    for (; round < plays; round++) {
        if (round > 0) either(manner.again, &Child::again);
        either(manner.begin, &Child::begin);
        isInPlay = true;
        walk(*this);
        isInPlay = false;
        if (!manner.ends) return;
        either(manner.end, &Child::end);
    }
}
