#include "story/Actor.h"

namespace {
// In the tables below, these two stand for an animation that the page names; "1" to "4" are a skeleton's own.
constexpr const char *own = "the reaction's own", *first = "the one at rest";
constexpr bool once = false, loops = true;
enum Then { Stays, Busy, Free, Leaves };

constexpr int endlessly = -1, thenSecondEndlessly = -10;   // how it begins
constexpr int settles = 7;                                 // an arrival after which it rests in another way
constexpr int mostRepeats = 1000;
constexpr size_t toggleNameLength = 7;
const std::string inTheDark = "_2", toggledAgain = "4";
}

struct Actor::Row {
    std::vector<const char*> moves;        // one after the other
    bool lastLoops;
    Then then = Stays;
    Listener listener = AsBefore;
};

// By the reaction's kind
const std::vector<Actor::Row>& Actor::table(Occasion occasion) {
    static const std::vector<Row> arrived{
        {{own}, once, Busy, Rests}, {{own}, once}, {{own, first}, loops, Busy, Rests}, {{own}, loops},
        {{own, "3"}, loops}, {{own, first}, loops}, {{own}, once, Free, Frees}, {{own}, loops, Free, Frees},
    }, ranThere{
        {{own}, once, Stays, Rests}, {{own}, once}, {{own, first}, loops, Busy, Rests}, {{own}, loops},
        {{own, "3"}, loops}, {{own, first}, loops}, {{own, "3", first}, loops, Busy, Rests},
    }, reached{
        {{own}, once, Busy}, {{own}, once, Leaves}, {{own, first}, loops, Busy}, {{own}, loops, Leaves},
        {{own, "3"}, loops, Leaves}, {{own, first}, loops, Leaves}, {{own, "3", first}, loops, Busy},
    }, areaTapped{
        reached[0], reached[1], reached[2], reached[3], reached[4], reached[5], reached[2],
    }, tapped{
        reached[0], reached[1], reached[2], reached[3], reached[4], reached[5], reached[6], {{"3"}, loops, Leaves},
        {{own, "3"}, loops, Busy, Frees}, {{"3", "2"}, loops, Busy, Frees}, {{"2", "3"}, loops, Leaves, Frees},
        {{"3", "4"}, loops, Leaves, Frees}, {{"2", "3"}, once, Busy, FreesAndGoesOn},
    };
    switch (occasion) {
    case Arrived: return arrived;
    case RanThere: return ranThere;
    case Tapped: return tapped;
    case AreaTapped: return areaTapped;
    default: return reached;
    }
}

Actor::Actor(Ref<Skeleton> body, const PageData::Character& part) : body(body), part(part) {
    if (part.second.kind != 1 && part.second.kind != Runs) listen(Rests);
}

void Actor::begin() {
    auto& [move, times] = part.first;
    if (times == endlessly || times == thenSecondEndlessly || times >= 0) body->play(move, times == endlessly);
    if (times == thenSecondEndlessly) body->queue("2", true);
    for (int i = 1; i < std::min(times, mostRepeats); i++) body->queue(move);
}

void Actor::loop(const std::string& move) {
    body->toSetupPose();
    body->play(move, true);
}

bool Actor::react(Occasion occasion, const PageData::Reaction& reaction) {
    auto [move, kind] = reaction;
    if (occasion != Tapped || kind != Toggles) body->toSetupPose();
    else if (std::exchange(toggleState, true)) move = toggledAgain;

    if (move.empty() && (occasion == Arrived || occasion == RanThere)) {
        isBusy = false;
        body->clear(0);
        if (occasion == Arrived) listen(Rests);
        return false;
    }
    if (kind < 0 || kind >= int(table(occasion).size())) return false;
    if (occasion == Arrived && kind == settles) part.first.move = move;

    auto& [moves, lastLoops, then, listener] = table(occasion)[kind];
    for (size_t i = 0; i < moves.size(); i++) {
        std::string name = moves[i] == own ? move : moves[i] == first ? part.first.move : moves[i];
        bool isLoop = lastLoops && i + 1 == moves.size();
        i == 0 ? body->play(name, isLoop) : body->queue(name, isLoop);
    }
    if (then == Busy || then == Free) isBusy = then == Busy;
    if (listener != AsBefore) listen(listener);
    return then == Leaves;
}

void Actor::listen(Listener listener) {
    body->onComplete([this, listener](const TrackTime&) {
        if (std::exchange(isBusy, false) && listener == Rests) body->toSetupPose();
        if (listener == FreesAndGoesOn) body->queue("1", true);
    });
}

// It has a second set of animations and sounds for the dark.
void Actor::switchLight(bool isDark) {
    for (auto name : {&part.first.move, &part.second.move, &part.effect}) {
        if (isDark && !name->empty()) *name += inTheDark;
        if (!isDark && name->ends_with(inTheDark)) name->resize(name->size() - inTheDark.size());
    }
    loop(part.first.move);
}

// One who toggles may have two: "snd_one,snd_two".
std::string Actor::tapSound() const {
    auto& names = part.effect;
    if (names.find(',') == names.npos) return names;
    return toggleState ? names.substr(std::min(names.size(), toggleNameLength + 1)) : names.substr(0, toggleNameLength);
}
