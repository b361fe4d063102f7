/*
 * Runs a search: a friend walks in thinking of one thing, and the child finds it among the many
 * lying about. The index currentItem ties a round together, as it picks the sprite asked for, the
 * number of its card and the friend. makeCharacters opens the round, touchItem tests that one
 * sprite, callCard takes it away and nextNumber moves on. The found sprite's entry is null until
 * the index advances, so touches between rounds are refused.
 */
#include "Mirel/classic/GamePuzzle.h"
#include "task/Draws.h"
#include "task/Motions.h"

const InMenu<GamePuzzle> inMenu{Theme::Mirel, 0, 5};

namespace {
struct Picture { const char* frame; Point at; int z; };
struct Group { float scale; std::vector<Point> places; };
struct Setting {
    std::vector<Picture> pictures;                // the friends walk between the first two, and show where the second is open
    Point kid, characters, thinkBubble;
    bool hidesAnywhere;                           // otherwise what is asked for lies in the first group
    std::vector<Group> groups;
};
// Things lie at layer 9, so pictures at 10 can cover them and those at 8 lie behind. The friends
// are at 1, between the first two pictures.
const Setting settings[] = {
    {{{"fennic_bg1.png", {682, 370}, 0}, {"fennic_bg2.png", {W / 2, H / 2}, 2}, {"fennic_bg3.png", {280, 158}, 8},
      {"fennic_bg4.png", {152, 48}, 10}, {"fennic_bg5.png", {875, 107}, 10}},
     {544, 230}, {840, 367}, {804, 416}, true,
     {{0.93f, {{462, 134}, {526, 162}, {519, 102}, {489, 88}, {570, 99}, {638, 51}, {719, 85}, {691, 34}, {788, 37}, {24, 60}, {159, 121},
               {133, 187}, {230, 201}, {203, 154}, {302, 133}, {249, 119}, {353, 106}, {308, 75}, {256, 45}, {185, 46}, {979, 69},
               {979, 118}, {934, 69}, {123, 244}}},
      {0.85f, {{99, 500}, {87, 350}, {140, 344}, {92, 392}, {587, 156}, {602, 194}, {643, 136}, {656, 181}, {707, 160}}},
      {0.75f, {{229, 353}, {280, 368}, {296, 458}, {351, 454}, {249, 266}, {300, 277}, {350, 207}, {378, 230}, {358, 288}, {414, 207},
               {770, 244}, {808, 201}, {860, 235}, {932, 300}, {981, 285}}},
      {0.66f, {{729, 288}, {834, 287}, {439, 288}, {485, 292}, {444, 417}, {481, 423}, {438, 472}, {887, 558}, {996, 369}, {931, 385},
               {893, 390}}}}},
    {{{"mirel_bg1.png", {791, 429}, 0}, {"mirel_bg2.png", {W / 2, H / 2}, 2}, {"mirel_bg3.png", {720, 163}, 8},
      {"mirel_bg4.png", {289, 220}, 8}},
     {645, 300}, {950, 429}, {904, 455}, false,
     {{0.93f, {{52, 45}, {114, 64}, {177, 52}, {237, 81}, {253, 27}, {332, 101}, {396, 73}, {80, 267}, {34, 225}, {154, 263}, {185, 191},
               {290, 195}, {330, 157}, {253, 141}, {170, 125}, {109, 165}, {49, 110}, {266, 236}}},
      {0.85f, {{960, 21}, {960, 95}, {918, 56}, {1002, 71}, {975, 191}, {890, 183}, {587, 19}, {679, 21}, {759, 93}, {810, 126},
               {852, 148}, {833, 186}, {766, 213}, {724, 236}, {729, 178}, {600, 179}, {596, 126}, {527, 128}, {700, 77}, {456, 234},
               {428, 180}, {408, 279}, {365, 234}, {327, 271}, {395, 393}, {361, 384}, {287, 396}, {146, 446}, {677, 212}}},
      {0.75f, {{806, 269}, {845, 297}, {926, 301}, {930, 348}, {988, 289}, {977, 342}, {995, 435}, {289, 489}, {348, 494}, {409, 494},
               {442, 406}, {417, 331}, {455, 320}, {494, 329}, {559, 335}, {561, 386}}}}},
};
constexpr int glad = 1;
constexpr float chin = 88;                        // in the child's picture

// Which of the item numbers the k-th thing shows. None of the first ten comes again.
int entryOf(int k) { return k < 10 ? k : 10 + k % 20; }
Action walkOn() { return jumpBy(1.5f, {-160, 0}, 8, 3); }
Action rejoice() { return jumpBy(1, {}, 30, 3); }
}

bool GamePuzzle::init() {
    if (!ClassicGame::init({"data_other", "data_fennic", "data_mirel", "data_card"}, {0, glad}, chin)) return false;
    // Chance decides just the first play: buildPlay flips the variant before using it, so later
    // plays alternate.
    variant = dice(2);
    return true;
}

void GamePuzzle::decorateEnding(Sprite* picture) {
    if (variant == 0) picture->showFile(pack("ed_2.jpg"));
}

void GamePuzzle::buildPlay() {
    variant = 1 - variant;
    auto& setting = settings[variant];
    for (auto [frame, at, z] : setting.pictures) stage->add(Sprite::frame(frame), at, z);

    kidSprite = stand(stage->add(Sprite::frame("kid.png"), setting.kid, 7));   // behind the things, so that it hides none
    kidSprite->run(breathing());
    hooded(addHeroFace(kidSprite, kidSprite->middle().x, 0.4f));

    for (int i = 0; i < int(characterSprites.size()); i++)
        characterSprites[i] = stage->add(Sprite::frame("ch{}.png", i + 1), setting.characters, 1);
    thinkBubble = stage->add(Sprite::frame("think.png"), setting.thinkBubble, 3);
    thinkBubble->visible = false;
    thinkBubble->run(bobbing(-3, 1).forever());
    questPicture = thinkBubble->add(Sprite::create(), {70, 110}, 4);
}

void GamePuzzle::gameBegin() {
    currentItem = 0;
    characterOrder = shuffledNumbers(0, characterSprites.size());
    makeItems();
    makeCharacters(11);
    say("voice.mp3");
    onFinger(stage, [this](const Touch& touch) { return touchItem(touch.at); });
}

void GamePuzzle::makeItems() {
    // The list gets 30 entries: 0 to 19 shuffled, then 20 to 29 in order. entryOf(10) is 20,
    // entryOf(20) is 10 and entryOf(30) is 20 again, so entries 10 to 29 repeat to fill the
    // places, while the first ten are used once.
    itemNumbers = shuffledNumbers(0, 20);
    for (int fillers = 20; fillers < 30; fillers++) itemNumbers.push_back(fillers);
    size_t places = 0;
    for (auto& group : settings[variant].groups) places += group.places.size();
    itemSprites.resize(places);
    for (int k = int(places) - 1; k >= 0; k--)    // where things overlap, what is asked for lies on top
        itemSprites[k] = stage->add(Sprite::frame("item_{}.png", itemNumbers[entryOf(k)]), {}, 9);
    makePositions();
}

// Deals out the places, shuffled within their group so that each keeps the group's scale. Copies
// are shuffled, because itemSprites must keep its order: for the first ten, itemSprites[i] belongs
// to itemNumbers[i]. Without hidesAnywhere the sprites are dealt in order, so those ten land in
// the first group, which needs at least ten places; here it has 18.
void GamePuzzle::makePositions() {
    auto groups = settings[variant].groups;
    for (auto& group : groups) shuffle(group.places);
    auto items = itemSprites;
    if (settings[variant].hidesAnywhere) shuffle(items);
    auto item = items.begin();
    for (auto& [scale, places] : groups)
        for (auto at : places) {
            (*item)->position = at;
            (*item++)->scale = scale;
        }
}

// Opens a round. In the first, the walk lasts from 2 to 3.5 s and the bubble opens at 4; in later
// ones the walk starts at once and the bubble opens at 1.5 s. The sound comes 0.45 s into the walk
// either way. After hintSeconds the thing itself pulses.
void GamePuzzle::makeCharacters(float hintSeconds) {
    bool isFirst = currentItem == 0;
    character()->run(sequence(wait(isFirst ? 2 : 0), walkOn()));
    stage->after(isFirst ? 2.45f : 0.45f, [this] { playPack("game_find_1.mp3"); });
    thinkBubble->scale = 0;
    thinkBubble->visible = true;
    thinkBubble->run(sequence(wait(isFirst ? 4 : 1.5f), scaleTo(0.3f, 1).backOut(), [this] { questItems(); }));

    Sprite* item = itemSprites[currentItem];
    item->after(hintSeconds, [item] { item->run(pulse(1.2f, 0.3f)); });
}

void GamePuzzle::questItems() {
    // The thing can be touched before the bubble has opened. Then it is already gone, and there is
    // no picture to show.
    if (!itemSprites[currentItem]) return;
    questPicture->show(Ref<Frame>(itemSprites[currentItem]->picture()));
    questPicture->visible = true;
}

// Returns false when nothing is there to be found; a miss still takes the touch and gives its
// effect. The finger is tested against the box of the thing asked for, so others lying over it
// don't matter.
bool GamePuzzle::touchItem(Point finger) {
    auto item = itemSprites[currentItem];
    if (!item) return false;
    showEffect(finger);
    playThemeEffect("game_base_5.mp3");
    if (!item->box().has(finger)) return true;

    auto burst = stage->add(Particles::flower(), finger, 15);
    burst->picture = Frame::file(pack("stars.png"));
    burst->scale = 0.5f;
    burst->duration = 0.1f;
    burst->removeWhenDone = true;
    item->run(sequence(scaleTo(0.2f, 1.2f), scaleTo(0.1f, 0.2f), [this] { callCard(); }));
    return true;
}

void GamePuzzle::callCard() {
    std::exchange(itemSprites[currentItem], nullptr)->remove();   // and with it the answer to a second tap
    playThemeEffect("game_base_7.mp3");
    showGetItemPopup(sheets::find("card_{}.png", itemNumbers[currentItem]), itemNumbers[currentItem]);
    showHeroFace(glad);
    kidSprite->run(rejoice());
    // Two walks of -160 and a move of 320 add up to 0, which puts the friend back at the start.
    // That matters because there are eight friends: the ninth thing brings the first one again.
    character()->run(sequence(rejoice(), [this] { playPack("game_find_2.mp3"); }, walkOn(), moveBy(0, {320, 0})));
    questPicture->visible = thinkBubble->visible = false;
    if (currentItem + 1 == cardsToWin) endAfter(3);
    else stage->after(2.5f, [this] { nextNumber(); });
}

// The index must go up before makeCharacters, which reads it for the friend and the thing. From
// the second round on, the hint comes after 7 seconds instead of 11.
void GamePuzzle::nextNumber() {
    restoreFace();
    currentItem++;
    makeCharacters(7);
}
