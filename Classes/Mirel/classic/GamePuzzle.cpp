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
    std::vector<Group> groups;                    // a place for each thing, and none hides another
};
const Setting settings[] = {
    {{{"fennic_bg1.png", {682, 370}, 0}, {"fennic_bg2.png", {W / 2, H / 2}, 2}, {"fennic_bg3.png", {280, 158}, 8},
      {"fennic_bg4.png", {152, 48}, 10}, {"fennic_bg5.png", {875, 107}, 10}},
     {544, 230}, {840, 367}, {804, 416},
     {{1, {{123, 254}, {159, 131}, {230, 211}, {256, 55}, {353, 116}, {462, 144}, {570, 109}, {719, 95}, {966, 79}}},
      {0.92f, {{92, 402}, {656, 191}, {280, 378}, {350, 217}, {351, 464}, {808, 211}, {932, 310}}},
      {0.85f, {{439, 298}, {444, 427}, {834, 297}, {931, 395}}}}},
    {{{"mirel_bg1.png", {791, 429}, 0}, {"mirel_bg2.png", {W / 2, H / 2}, 2}, {"mirel_bg3.png", {720, 163}, 8},
      {"mirel_bg4.png", {289, 220}, 8}},
     {645, 300}, {950, 429}, {904, 455},
     {{1, {{52, 55}, {80, 277}, {109, 175}, {177, 62}, {266, 246}, {396, 83}}},
      {0.92f, {{146, 456}, {287, 406}, {365, 244}, {456, 244}, {596, 136}, {700, 87}, {729, 188}, {918, 66}, {975, 201}}},
      {0.85f, {{409, 504}, {455, 330}, {559, 345}, {806, 279}, {977, 352}}}}},
};
constexpr int glad = 1;
constexpr float chin = 88;                        // in the child's picture

Action walkOn() { return jumpBy(1.5f, {-160, 0}, 8, 3); }
Action rejoice() { return jumpBy(1, {}, 30, 3); }
}

bool GamePuzzle::init() {
    if (!ClassicGame::init({"data_other", "data_fennic", "data_mirel", "data_card"}, {0, glad}, chin)) return false;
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
    questPicture = thinkBubble->add(Sprite::create(), {70, 108}, 4);
    questPicture->scale = 0.95f;
}

void GamePuzzle::gameBegin() {
    currentItem = 0;
    characterOrder = shuffledNumbers(0, characterSprites.size());
    makeItems();
    makeCharacters(11);
    playPack("voice.mp3");
    onFinger(stage, [this](const Touch& touch) { return touchItem(touch.at); });
}

void GamePuzzle::makeItems() {
    itemNumbers = shuffledNumbers(0, itemSprites.size());
    auto numbers = shuffledNumbers(0, itemSprites.size());
    for (auto& [scale, places] : settings[variant].groups)
        for (auto at : places) {
            int number = numbers.back();
            numbers.pop_back();
            itemSprites[number] = stage->add(Sprite::frame("item_{}.png", number), at, 9);
            itemSprites[number]->scale = scale;
        }
}

void GamePuzzle::makeCharacters(float hintSeconds) {
    bool isFirst = currentItem == 0;
    character()->run(sequence(wait(isFirst ? 2 : 0), walkOn()));
    stage->after(isFirst ? 2.45f : 0.45f, [this] { playPack("game_find_1.mp3"); });
    thinkBubble->scale = 0;
    thinkBubble->visible = true;
    thinkBubble->run(sequence(wait(isFirst ? 4 : 1.5f), scaleTo(0.3f, 1).backOut(), [this] { questItems(); }));

    Sprite* item = wantedItem();
    item->after(hintSeconds, [item] { item->run(pulse(1.2f, 0.3f)); });
}

void GamePuzzle::questItems() {
    if (!wantedItem()) return;
    questPicture->show(Ref<Frame>(wantedItem()->picture()));
    questPicture->visible = true;
}

bool GamePuzzle::touchItem(Point finger) {
    auto item = wantedItem();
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
    std::exchange(wantedItem(), nullptr)->remove();   // and with it the answer to a second tap
    playThemeEffect("game_base_7.mp3");
    showGetItemPopup(sheets::find("card_{}.png", itemNumbers[currentItem]), itemNumbers[currentItem]);
    showHeroFace(glad);
    kidSprite->run(rejoice());
    character()->run(sequence(rejoice(), [this] { playPack("game_find_2.mp3"); }, walkOn(), moveBy(0, {320, 0})));
    questPicture->visible = thinkBubble->visible = false;
    if (currentItem + 1 == cardsToWin) endAfter(3);
    else stage->after(2.5f, [this] { nextNumber(); });
}

void GamePuzzle::nextNumber() {
    restoreFace();
    currentItem++;
    makeCharacters(7);
}
