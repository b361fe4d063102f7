/*
 * Runs a tap game over seven beds. Three timers raise a friend or a bomb at random; a tap on a
 * friend that is awake tucks it in, and one on a sleeper or the bomb locks touch until the
 * player's Oops move is over. A bed's state tells what a tap would meet, while isBusy reserves the
 * bed until its figure is down again. The seventh friend tucked in stops the spawning, lays
 * everyone in bed and starts the cheer that finishes the stage.
 */
#include "Mirel/song/sleepy/SleepBeds.h"
#include "common/Paint.h"
#include "task/Motions.h"

namespace {
// The look of one depth of the room: the further back, the smaller bed and figures. playerAside is
// how far to the left of the finger the player appears.
struct Row {
    float bedScale, figureScale, playerAside;
    int z;
};
constexpr Row frontRow{1, 0.9f, 150, 10}, middleRow{0.85f, 0.765f, 125, 4}, backRow{0.7f, 0.63f, 100, 2};
constexpr struct {
    Point at;
    Row row;
} bedPlaces[] = {
    {{202, H - 606}, frontRow}, {{520, H - 496}, frontRow}, {{830, H - 606}, frontRow}, {{201, H - 383}, middleRow},
    {{861, H - 363}, middleRow}, {{409, H - 274}, backRow}, {{638, H - 281}, backRow},
};
constexpr struct {
    const char *name, *voice;
} chNameStrList[] = {
    {"dabu_", "sound/se_dabu_sleep_4.mp3"}, {"fennic_", "sound/se_fennic_sleep_1.mp3"}, {"sisel_", "sound/se_sisel_sleep_1.mp3"},
    {"gavi_", "sound/se_gavi_sleep_1.mp3"}, {"hulm_", "sound/se_hulm_sleep_1.mp3"}, {"mirel_", "sound/se_mirel_sleep_1.mp3"},
    {"nemt_", "sound/se_nemt_sleep_1.mp3"},
};
// Seven friends at 14.25 each bring the gauge to 99.75. A peek of 320 stops 80 short of the whole
// rise.
constexpr float inBed = 190.5f, wholeRise = 400, peekRise = 320, worth = 14.25f;
constexpr int mostAttempts = 4999;

enum BedMove { Slumber = 1, FoldBack, Front, Cover, Back };
enum PlayerMove { Hover = 1, Oops = 3, Cheer, Wave };

Action wobble(int times) { return tremble({0, 10}, 0.1f, times); }
}

void SleepBeds::build() {
    seedRandom();
    SetObject();
    CreateCharacter();
    every(0.02f, [this](float dt) { gameSchedule(dt); });
}

void SleepBeds::SetObject() {
    sheets::load(pack("source/1/songGame_10_1_source.plist"));
    add(backdrop("source/1/1_back.jpg"));
    // The picture at 6 lies over the middle row, whose bed fronts are at 5, and under the front
    // row at 10. The one at 20 covers the beds of all rows.
    for (auto [letter, z] : {std::pair{'a', 4}, {'b', 6}, {'c', 20}}) add(backdrop("source/1/1_back_{}.png", letter), {}, z);
    add(Sprite::frame("1_gauge_1.png"), {510, H - 65});
    gaugeBar = add(ProgressBar::create(sheets::find("1_gauge_2.png")), {510, H - 65});
    add(Sprite::frame("1_gauge_3.png"), {265, H - 65});
}

void SleepBeds::CreateCharacter() {
    for (int i = 0; i < int(beds.size()); i++) {
        auto [at, row] = bedPlaces[i];
        // The same skeleton stands here twice, as back and as front of the bed. The window with
        // the figure comes between them, so that a friend rises out of the bed and not before it.
        auto back = add(packSkeleton("json/1_a"), at, row.z), front = add(packSkeleton("json/1_a"), at + Point(0, 15), row.z + 1);
        back->scale = front->scale = row.bedScale;
        loopMove(back, Back);
        loopMove(front, Front);
        whenDone(front, Cover, [this, front] {
            front->timeScale = 1;
            cleared ? loopMove(front, Slumber) : startMove(front, FoldBack);
        });
        whenDone(front, FoldBack, [front] { loopMove(front, Front); });

        auto inside = Node::create();
        inside->size = {400, 400};
        add(ScrollView::create(inside->size, inside), at - Point(200, 0), row.z)->enabled = false;
        beds[i] = {.front = front, .window = inside, .figureScale = row.figureScale};
        sleepers[i] = {packSkeleton("json/1_character"), chNameStrList[i].name, chNameStrList[i].voice};
    }

    player = add(packSkeleton("json/2_c"), {}, 50);
    player->visible = false;
    song->wearFaces(player);
    loopMove(player, Hover);
    whenDone(player, Wave, [this] { player->visible = false; });
    whenDone(player, Oops, [this] {
        player->visible = false;
        touchOn = true;
    });
    whenDone(player, Cheer, [this] { song->finishStage(); }, 3);
}

// Who comes up

void SleepBeds::gameSchedule(float dt) {
    for (auto& timer : spawnTimers) {
        // An interval of 0 asks for a new one, of 2 to 4 seconds. It stays in force until the
        // reset below: with an interval of 2 and a reset after 5 seconds, the timer fires again
        // after 2 and after 4.
        if (timer.interval == 0) timer.interval = 2 + dice(3);
        if ((timer.elapsed += dt) < timer.interval) continue;
        int seconds = 4 + dice(2);
        timer.elapsed = 0;
        RandMakeCharacter(seconds);
        after(seconds, [&timer] { timer.interval = 0; });
    }
}

void SleepBeds::RandMakeCharacter(int seconds) {
    if (cleared) return;
    // Bed and friend are drawn blindly, and drawn again until both are free. A friend's rise
    // doesn't reset the count, so it adds up over the calls. The limit also ends the loop when all
    // beds are busy; that turn then raises nobody.
    while (bugNum++ < mostAttempts) {
        bool isBomb = dice(7) == 6 && !bomb;
        auto& bed = beds[dice(7)];
        auto& sleeper = sleepers[dice(7)];
        if (bed.isBusy) continue;
        if (isBomb) return raiseBomb(bed, seconds * 0.5f);
        if (!sleeper.isOut) return raiseFriend(bed, sleeper, seconds * 0.5f);
    }
    log("bugNum  =============== {}", std::exchange(bugNum, 0));
}

void SleepBeds::putUnder(Bed& bed, Skeleton* figure) {
    bed.isBusy = true;
    bed.window->add(figure, {inBed, -wholeRise})->scale = bed.figureScale;
}

void SleepBeds::raiseBomb(Bed& bed, float stay) {
    auto figure = packSkeleton("json/1_character");
    putUnder(bed, bomb = figure);
    bugNum = 0;
    // The bomb can be hit from the first moment of its rise, whereas a friend can be hit only once
    // it is fully up.
    bed.state = Bomb;
    bomb->play("bomb_1", true, 1);
    bomb->run(sequence(moveBy(0.5f, {0, wholeRise}), sound("ui_base_7.mp3")));
    bomb->run(sequence(wait(stay), moveBy(0.4f, {0, -wholeRise}), [this, &bed] {
        removeSprite(std::exchange(bomb, nullptr));
        bed.isBusy = false;
        bed.state = Empty;
    }));
}

void SleepBeds::pose(Sleeper& sleeper, bool asleep) {
    int move = asleep ? 2 : 1;
    sleeper.figure->playAfresh(sleeper.name + std::to_string(move), true, move);
}

void SleepBeds::raiseFriend(Bed& bed, Sleeper& sleeper, float stay) {
    Skeleton* figure = sleeper.figure;
    putUnder(bed, figure);
    sleeper.isOut = true;
    bed.guest = &sleeper;
    auto isUp = [&bed, &sleeper] {
        playThemeEffect("ui_base_6.mp3");
        bed.state = sleeper.sleeps ? Asleep : Awake;
    };
    enum { Slowly = 2, AtOnce };               // the other two only peek
    int way = dice(4);
    // A friend that only peeks shows its waking pose even if it sleeps already, so a peek doesn't
    // give that away. Except when it rises at once, the figure is frozen at first by a time scale
    // of 0.
    pose(sleeper, sleeper.sleeps && way >= Slowly);
    figure->timeScale = way == AtOnce ? 1 : 0;
    if (way == AtOnce) {
        figure->run(sequence(moveBy(0.5f, {0, wholeRise}), isUp));
    } else if (way == Slowly) {
        stay += 1;
        auto stir = [figure] { figure->timeScale = 1; };
        figure->run(sequence(moveBy(0.5f, {0, peekRise}), wobble(5), stir, moveBy(0.25f, {0, wholeRise - peekRise}), isUp));
    } else {
        bed.state = Peeking;
        figure->run(sequence(moveBy(0.5f, {0, peekRise}), wobble(10)));
    }
    after(stay, [this, &bed, &sleeper] { sink(bed, sleeper); });
}

void SleepBeds::sink(Bed& bed, Sleeper& sleeper) {
    if (cleared) return;
    // The way down must equal the way up, so that the figure ends at -400 again: a peek went up
    // 320, the others 400. One that was tucked in waits 1.5 seconds and sinks for 3.65, the rest
    // go down in 0.65 without a wait.
    float depth = std::exchange(bed.state, Empty) == Peeking ? peekRise : wholeRise;
    sleeper.figure->run(sequence(wait(bed.holdTime * 0.5f), moveBy(bed.holdTime + 0.65f, {0, -depth}), [&bed, &sleeper] {
        sleeper.figure->remove();              // first: once free, it may rise again in this very step
        bed.holdTime = 0;
        bed.isBusy = sleeper.isOut = false;
    }));
}

// The child's tap

void SleepBeds::touchBegan(Point finger) {
    playThemeEffect("ui_base_2.mp3");
    auto& row = finger.y >= H - 240 ? backRow : finger.y >= H - 350 ? middleRow : frontRow;
    player->position = finger - Point(row.playerAside, 0);
    player->scale = row.figureScale;
    player->visible = true;
    startMove(player, Wave);
    auto isAt = [finger](Bed& bed, bool byPaint) {
        return byPaint ? isPaintedAt(bed.window->children()[0], finger) : finger.distance(bed.front->position + Point(0, 100)) < 100;
    };
    // The first pass wants a painted spot of the figure under the finger, the second accepts a
    // near miss around the bed, so an exact hit on one bed wins over a near miss on another. The
    // state is tested first because an empty window has no child to look at.
    for (bool byPaint : {true, false})         // the front row first
        for (auto& bed : beds)
            if (bed.state > Peeking && isAt(bed, byPaint)) return bed.state == Awake ? tuckIn(bed) : disturb(bed);
}

void SleepBeds::tuckIn(Bed& bed) {
    playPack("sound/success_snd_0.mp3");
    // From here on a second tap can't count the same friend again. It stays in its bed until
    // sink() takes it down.
    bed.state = Empty;
    bed.holdTime = 3;
    gaugeBar->run(sequence(progressFromTo(0.5f, gaugePercent, gaugePercent + worth), [this] {
        if (++successes == int(sleepers.size())) clearGame();
    }));
    // Raised only after the action above has taken the old value: the third friend moves the bar
    // from 28.5 to 42.75. The success itself counts when the bar has arrived.
    gaugePercent += worth;
    pose(*bed.guest, bed.guest->sleeps = true);
    playPack(bed.guest->voice);
    bed.front->timeScale = 0.4f;
    startMove(bed.front, Cover);
}

void SleepBeds::disturb(Bed& bed) {
    playThemeEffect("fail_0.mp3");
    // A tapped bomb isn't taken away here. Its own actions from raiseBomb() still carry it down
    // and free the bed.
    if (std::exchange(bed.state, Empty) == Bomb) {
        playThemeEffect("game_base_9.mp3");
        bomb->playAfresh("bomb_2", false, 2);
    }
    touchOn = false;
    startMove(player, Oops);
}

void SleepBeds::clearGame() {
    // Must come before the beds are filled: it keeps the timers from raising anybody and a pending
    // sink() from taking a friend away.
    cleared = true;
    touchOn = false;
    playThemeEffect("se_mirel_laugh.mp3");
    fillBeds();
    for (auto& bed : beds) startMove(bed.front, Cover);
    loopMove(player, Cheer);
}

// All seven lie there and sleep, those who had gone under as well.
void SleepBeds::fillBeds() {
    removeSprite(std::exchange(bomb, nullptr));
    // There are as many friends as beds, and a window holds one figure at most. So once the bomb
    // is gone, there is a friend without a parent for each empty window, and the search can't run
    // past the end.
    auto next = sleepers.begin();
    for (auto& bed : beds) {
        if (bed.window->children().empty()) {
            while (next->figure->parent()) next++;
            bed.window->add(next->figure)->scale = bed.figureScale;
        }
        Node* figure = bed.window->children()[0];
        figure->stopActions();
        figure->position = {inBed, 0};
    }
    for (auto& sleeper : sleepers) {
        // Those caught during a peek still have a time scale of 0 and would lie there frozen.
        sleeper.figure->timeScale = 1;
        pose(sleeper, true);
    }
}
