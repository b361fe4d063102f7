#include "Mirel/song/hide/HideShadows.h"
#include "common/MyMenuItem.h"
#include "task/Draws.h"
#include "task/Motions.h"

namespace {
constexpr struct {
    char choice;
    int firstShadow;
    Point hidingPlace;
} kindTable[] = {{'p', 3, {633.5, H - 141}}, {'q', 1, {484.5, H - 165}}, {'n', 9, {839.5, H - 115}},
                 {'m', 5, {791, H - 226}},   {'o', 7, {653, H - 255}},   {'l', 11, {753, H - 110.5}}};

// The first and the last lack a neighbour, and get the fourth instead.
auto& rowOf(int kind) { return kindTable[kind >= 0 && kind < int(std::size(kindTable)) ? kind : 3]; }
int matchShadow(int kind, int count) { return rowOf(kind).firstShadow + (count != 1); }

constexpr int friendsToHide = 3;
constexpr float friendY = H - 249.5f, outside = W + 200;
}

void HideShadows::setGameBg() { add(backdrop("hide_1_bg.jpg")); }   // unchecked

void HideShadows::setCharacter() {
    seekerSkel = add(packSkeleton("hide_1_a"), {349.5f, H - 258}, 20);   // unchecked
    song->wearFaces(seekerSkel);
    loopMove(seekerSkel, SeekerMove::Idle);
    seekerSkel->onComplete([this](const TrackTime& done) {
        if (done.track == SeekerMove::Wrong) {
            for (auto& choice : choices) choice->enabled = choice->opacity > 150;
            loopMove(seekerSkel, SeekerMove::Idle);
        } else if (done.track == SeekerMove::Right) {
            playThemeEffect("smile_6.mp3");
            loopMove(seekerSkel, SeekerMove::Count);
        }
    });

    for (int kind : drawDifferent(friendsToHide, kinds)) {
        auto figure = add(packSkeleton("hide_1_{}", char('b' + kind)), {outside, friendY}, 30);   // unchecked
        friends.push_back({kind, dice(50) / 25 + 1, figure});
        loopMove(figure, FriendMove::Walk);
        figure->onComplete([figure](const TrackTime& done) {
            if (done.track != FriendMove::Walk) startMove(figure, done.track == FriendMove::Think ? FriendMove::Wait : FriendMove::Think);
        });
    }
}

void HideShadows::startGame() {
    playLanguage("narr/narr_1.mp3");
    appearCharacter();
}

void HideShadows::appearCharacter() {
    auto& next = friends[roundIndex];
    next.friendSkel->run(sequence(moveTo(3, {820, friendY}), [figure = next.friendSkel.get()] { startMove(figure, FriendMove::Think); }));

    tBox = add(Sprite::frame("hide_1_i.png"), {700, H - 300}, 30);
    tBox->anchor = {1, 0};
    tBox->scale = 0;
    tBox->run(sequence(wait(3.8f), [] { playThemeEffect("game_base_5.mp3"); },
                       together(moveTo(0.5f, {698, H - 259}).elasticOut(), scaleTo(0.4f, 1).bounceOut())));

    shadow = add(Sprite::frame("hide_1_j_{}.png", matchShadow(next.friendKind, next.friendCount)), {583, H - 135}, 40);
    shadow->scale = 0;
    auto wobble = sequence(rotateTo(0.05f, {0, 2}), rotateTo(0.05f, {0, -2})).times(5);
    shadow->run(sequence(wait(4), scaleTo(0.1f, 1), [] { playThemeEffect("ui_base_3.mp3"); }, wobble, rotateTo(0.05f, 0), wait(0.2f),
                         [this] { setExampleBox(); }));
}

// The right one, its two neighbours, and the right one in the wrong number.
void HideShadows::setExampleBox() {
    auto appear = [](Node* node) {
        node->opacity = 0;
        node->run(fadeIn(0.8f));
    };
    playThemeEffect("ui_base_4.mp3");
    appear(eBox = add(Sprite::frame("hide_1_k.png"), {514.5f, H - 503}, 40));
    float places[] = {148.2f, 311.4f, 479.6f, 642.8f};
    swapAtRandom(places, 10);

    int wanted = friends[roundIndex].friendKind, many = friends[roundIndex].friendCount;
    auto menu = eBox->add(AnswerMenu::create(), {}, 1);
    const std::pair<int, int> offers[] = {{wanted - 1, many}, {wanted, many}, {wanted + 1, many}, {wanted, 3 - many}};
    for (auto [kind, count] : offers) {
        auto choice = MyMenuItem::create(fmt::format("hide_1_{}_{}.png", rowOf(kind).choice, count), [this](MenuItem* it) { touchScene(it); });
        choice->tag = matchShadow(kind, count);
        appear(menu->add(choice, {places[choices.size()], 85}));
        choices.push_back(choice);
    }
    invite(choices, true, 1.1f);
}

void HideShadows::touchScene(MenuItem* button) {
    auto& asking = friends[roundIndex];
    for (auto& choice : choices) choice->enabled = false;
    playThemeEffect("game_base_5.mp3");
    button->stopActions();                     // it may still be fading in
    button->scale = 1;
    if (button->tag != matchShadow(asking.friendKind, asking.friendCount)) {
        button->run(fadeTo(0.5f, 100));
        playThemeEffect("fail_6.mp3");
        startMove(seekerSkel, SeekerMove::Wrong);
        playCry("fail", asking.friendKind);
        return startMove(asking.friendSkel, FriendMove::Sorry);
    }
    playLanguage(fmt::format("character/thanks_{}.mp3", asking.friendKind));
    shadow->remove();
    tBox->run(sequence(together(moveTo(0.5f, {W / 2 + 100, H / 2 + 100}), scaleTo(0.5f, 0), fadeOut(0.5f)), [this] {
        playThemeEffect("game_base_7.mp3");
        startMove(seekerSkel, SeekerMove::Right);
    }, removeSelf()));
    button->run(sequence(together(moveTo(1, {W / 2 + 100, H / 2}), scaleTo(1, 2), fadeOut(1)), wait(0.5f), [this] { setAnswer(); }));
}

// The friend vanishes behind its thing, which flies to the back of the garden.
void HideShadows::setAnswer() {
    auto& hider = friends[roundIndex];
    eBox->remove();
    choices.clear();
    hider.friendSkel->position.x = outside;

    auto picture = add(hidingPicture(hider.friendKind, hider.friendCount), {800, H - 309.5f}, 10);
    picture->scale = 0;
    picture->run(sequence(wait(0.3f), scaleTo(0.5f, 1.5f), wait(1), [] { playThemeEffect("game_base_2.mp3"); },
                          together(scaleTo(1, 0.65f), moveTo(1, rowOf(hider.friendKind).hidingPlace)).quintIn()));
    picture->children()[0]->run(sequence(wait(0.5f), fadeOut(0.1f), wait(2), fadeIn(0.2f)));
    playThemeEffect("game_base_9.mp3");
    addSparkle({758, H - 274}, 40);
    after(3, [this] { endStep(); });
}

void HideShadows::endStep() {
    loopMove(seekerSkel, SeekerMove::Idle);
    if (++roundIndex < friendsToHide) appearCharacter();
    else after(1, won);
}
