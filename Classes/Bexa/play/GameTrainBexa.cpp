/*
 * Fills the ten seats of a train from twenty passengers who walk past or fly by in a helicopter.
 * Ids circulate: makeCharacter takes one from the front of waitingIds, and removeCharacter puts it
 * at the back again if the passenger leaves the screen untaken. Whoever is touched while holding a
 * ticket goes through ticketAnimation and sitDown instead, and the id stays in riders. Tickets
 * left, tickets being carried and riders always add up to ten, which keeps riders from outgrowing
 * the seats.
 */
#include "Bexa/play/GameTrainBexa.h"
#include "common/Paint.h"
#include "task/Draws.h"
#include "task/MoveBackGround.h"
#include "task/Nearest.h"

const InMenu<GameTrainBexa> inMenu{Theme::Bexa, 2, 0};

namespace {
constexpr int passengers = 20, seatCount = 10, seatsInWindow = 3;
constexpr float seatX[seatCount] = {50, 106, 161, 311, 367, 422, 566, 622, 677, 820}, seatY = H - 488;
constexpr struct {
    const char* bone;
    Size size;
    Point offset;
    float seatBase;
} windows[] = {
    {"11", {242, 131}, {117.20f, 52.36f}, 83.72f}, {"16", {236, 129}, {112.66f, 49.81f}, 81.36f},
    {"21", {236, 128}, {114.21f, 50.25f}, 82.04f}, {"26", {233, 128}, {112.38f, 51.06f}, 79.52f},
};
// Each pace is also given to the ground layer of its lane in makeBg, so walkers and ground keep
// step.
constexpr struct {
    float scale;
    int z;
    float pace;                        // that of the ground under their feet
} frontLane{1, 3, 200}, backLane{0.7f, 1, 130};
constexpr float walkerReach = 70, helicopterReach = 130;

Action hop() { return jumpBy(0.5f, {}, 10, 2); }
}

void GameTrainBexa::initGame() {
    walkers.clear();
    flier = nullptr;
    waitingIds = shuffledNumbers<std::deque<int>>(1, passengers);
    isTicketDue = isHelicopterDue = false;
    riders.clear();
    seatedCount = 0;
    helicopterSound = effects::none;
    ticketsLeft = seatCount;
    playEffect(pack("snd_bg.mp3"), true);
}

void GameTrainBexa::makeBg() {
    stage->add(MoveBackGround::create(pack("train_back_1.jpg"), true, 60));
    stage->add(MoveBackGround::create(pack("train_back_2.png"), true, 50));
    stage->add(MoveBackGround::passing(pack("train_back_3.png"), backLane.pace));
    stage->add(MoveBackGround::passing(pack("train_back_4.png"), frontLane.pace), {}, 2);
    makeTrain();
    helicopter = stage->add(packSkeleton("train_e"), {}, 10);
    helicopter->scale = {-1, 1};
    helicopter->visible = false;

    after(2, [this] {
        everyStep([this](float) { bounceRiders(); });
        run(sequence([this] { makeCharacter(); }, wait(2)).forever());
        // A ticket falls due every 6 seconds and a character comes every 2, so about one walker in
        // three gets one. As it is a flag and not a count, tickets that find no taker don't pile
        // up.
        run(sequence([this] { isTicketDue = true; }, wait(6)).forever());
    });
    after(12, [this] { isHelicopterDue = true; });
    touchEnabled = true;
    narrateAfter(1, 1);
}

// The train stands a little higher there, and the friends whom the child has taken along ride in it.
void GameTrainBexa::decorateEnding(Sprite* picture) {
    for (size_t i = 0; i < riders.size(); i++) picture->add(Sprite::frame("train_c_{}.png", riders[i]), {seatX[i] - 14, seatY + 140});
}

void GameTrainBexa::makeTrain() {
    train = stage->add(packSkeleton("train_b"), {515, H - 525}, 3);
    for (int tag = 0; auto& [bone, size, offset, seatBase] : windows) {
        auto window = train->add(Node::create(), train->bone(bone).at + Point{offset.x, 0});
        // Half the window's height plus the offset: for the first, 131 / 2 + 52.36 = 117.86. The
        // anchor at the bottom keeps the riders' feet in place when bounceRiders stretches the
        // node.
        window->size = {size.width, size.height / 2 + offset.y};
        window->anchor = {0.5f, 0};
        window->tag = tag++;
    }
    wearFace(train, "face0_0", 1);
    train->play("1", true);
}

void GameTrainBexa::bounceRiders() {
    if (flier) flier->scale.y = helicopter->bone("1").scale.y;
    // The nodes are children of the train and not of its bones, so the bone's stretch is copied to
    // them at each step. The tags follow the order of windows.
    for (int tag = 0; auto& window : windows) train->child(tag++)->scale.y = train->bone(window.bone).scale.y;
}

void GameTrainBexa::makeCharacter() {
    if (waitingIds.empty()) return;
    int id = waitingIds.front();
    waitingIds.pop_front();
    // Whoever flies always gets a ticket, so the helicopter waits until one is left. There is
    // never a second flight at the same time, because the flag comes back only 20 seconds after
    // the last one ended.
    if (isHelicopterDue && ticketsLeft > 0) sendHelicopter(id);
    else sendWalker(id);
}

void GameTrainBexa::sendWalker(int id) {
    bool isInFront = dice(2) == 0;
    float frontY = H - 380 + dice(200) * 0.1f, backY = H - 187 - dice(100) * 0.1f, y = isInFront ? frontY : backY;
    auto lane = isInFront ? frontLane : backLane;
    auto walker = stage->add(make<Passenger>(id, sheets::find("train_a_{}_1.png", id)), {W + 100, y}, lane.z);
    walker->scale = lane.scale;
    walker->run(animate(FrameAnimation::create({walker->picture(), sheets::find("train_a_{}_2.png", id)}, 0.5f)).forever());
    walker->run(sequence(moveTo((W + 200) / lane.pace, {-100, y}), [=, this] { removeCharacter(walker); }));
    walkers.emplace_back(walker);
    // The order of the test matters: while no ticket is left, the exchange is not reached and the
    // due ticket stays due.
    if (ticketsLeft > 0 && std::exchange(isTicketDue, false)) giveTicket(walker);
}

// The passenger is taken by value, so this copy keeps it alive while it leaves walkers and the
// stage.
void GameTrainBexa::removeCharacter(Ref<Passenger> passenger) {
    if (passenger->ticket) ticketsLeft++;
    waitingIds.push_back(passenger->id);
    std::erase(walkers, passenger);
    passenger->remove();
}

void GameTrainBexa::sendHelicopter(int id) {
    helicopterSound = playEffect(pack("snd_heli.mp3"), true);
    isHelicopterDue = false;
    helicopter->playAfresh("animation", true);
    helicopter->position = {-300, 400};
    helicopter->visible = true;
    helicopter->run(sequence(moveTo(5, {W + 300, 400}), [this] { endHelicopter(); }));
    flier = helicopter->add(make<Passenger>(id, sheets::find("train_c_{}.png", id)), {-58, -10});
    flier->scale.x = -1;               // ticket and all
    giveTicket(flier);
}

void GameTrainBexa::endHelicopter() {
    stopSound(helicopterSound);
    // The flier is null if the child has taken it. Otherwise its ticket and id go back into play.
    if (auto missed = std::exchange(flier, nullptr)) removeCharacter(missed);
    helicopter->visible = false;
    helicopter->clear();
    after(20, [this] { isHelicopterDue = true; });
}

void GameTrainBexa::giveTicket(Passenger* passenger) {
    ticketsLeft--;
    passenger->ticket = passenger->add(Sprite::frame("train_d.png"), {50, 148});
}

bool GameTrainBexa::touchBegan(const Touch& touch) {
    showEffect(touch.at);
    // The helicopter is tested before the walkers, so it wins where both are within reach.
    if (flier && (helicopter->position.distance(touch.at) <= helicopterReach || isPaintedAt(helicopter, touch.at))) {   // by its tail, too
        takeFromHelicopter();
        return true;
    }
    auto near = nearest(walkers, [&](auto& walker) {
        return std::min(within(walkerReach, walker->position, touch.at), within(walker->box(), touch.at));
    });
    if (near == walkers.end()) return true;
    if ((*near)->ticket) ticketAnimation(*near);
    else if (!(*near)->isRefused) refuse(*near);
    return true;
}

void GameTrainBexa::takeFromHelicopter() {
    // The flier is a child of the helicopter, so a new passenger takes its place on the stage.
    // removeCharacter is not called, as it would hand back the ticket and the id, and both are
    // used up now.
    auto passenger = stage->add(make<Passenger>(flier->id, sheets::find("train_a_{}_1.png", flier->id)), helicopter->toWorld(flier->position));
    std::exchange(flier, nullptr)->remove();
    ticketAnimation(passenger);
}

// touchBegan passes an element of walkers itself, so a copy is needed here: the erase would shift
// another walker into that place.
void GameTrainBexa::ticketAnimation(Ref<Passenger> passenger) {
    playThemeEffect("game_base_2.mp3");
    std::erase(walkers, passenger);
    removeSprite(passenger->ticket);
    // The walk has to end here, or on arrival it would call removeCharacter and put a rider back
    // among those waiting.
    passenger->stopActions();
    passenger->z = 10;
    // The seat is given at take-off, by the number of riders before this one is added, so several
    // can be in the air without sharing a seat.
    Point seat{seatX[riders.size()], seatY}, bend{seat.x, passenger->position.y + 100};
    riders.push_back(passenger->id);
    passenger->run(sequence(bezierTo(passenger->position.distance(seat) / 900, {bend, bend, seat}).easeOut(1.2f),
                            [this, flying = passenger.get()] { sitDown(flying); }, removeSelf()));
}

void GameTrainBexa::sitDown(Passenger* passenger) {
    // Landings are counted apart from take-offs. The first three go to window 0, the next three to
    // 1, then 2, and the tenth has window 3 to itself, since 9 / 3 is 3.
    int carriage = seatedCount++ / seatsInWindow;
    auto window = train->child(carriage);
    auto seated = window->add(Sprite::frame("train_c_{}.png", passenger->id), {}, 10);
    seated->anchor = {0.5f, 0};
    // The picture is anchored at its foot, so half its height is taken off to bring its middle to
    // seatBase.
    seated->position = {window->toLocal(passenger->position).x, windows[carriage].seatBase - seated->size.height / 2};
    showGetItemPopup(sheets::find("{}.png", seatedCount), seatedCount);
    train->run(hop());
    if (seatedCount < seatCount) return;
    touchEnabled = false;
    after(4, [this] { endGame(); });
}

void GameTrainBexa::refuse(Passenger* walker) {
    playThemeEffect("game_base_6.mp3");
    auto cross = walker->add(Sprite::frame("x.png"), {50, 74});
    cross->scale = 0.4f;
    cross->run(sequence(scaleTo(0.25f, 0.45f), scaleTo(0.25f, 0.4f), removeSelf()));
    // Until the hop is over, touchBegan ignores further touches on this walker, so crosses and
    // hops don't pile up.
    walker->isRefused = true;
    walker->run(sequence(hop(), [walker] { walker->isRefused = false; }));
}
