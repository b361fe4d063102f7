/*
 * Moves a song from stage to stage behind a black layer that fades in for a second, lets the stage
 * be swapped unseen and fades out for another. endingCall tells the song of the phases, so it can
 * clean up and build at the right moment. A game's ending first puts up a picture with text and
 * perhaps a face, and a tap on it runs endGameEnding, the fade to what follows.
 */
#include "Mirel/song/SongGameScene.h"
#include "base/Json.h"
#include "common/Popup.h"

// The black between the stages of a song, and the pictures that end its two games.

namespace {
constexpr int none = -1;

// Which of the child's faces a song's first and second ending show, from song 1 on.
constexpr int endingFaces[20][2] = {
    {1, 0}, {0, 1}, {none, none}, {0, 0}, {0, 0}, {0, 1}, {0, 1}, {1, 0}, {1, 3}, {0, 0},
    {none, none}, {0, 0}, {1, 0}, {none, none}, {none, none}, {none, 1}, {none, none}, {none, 1}, {1, 1}, {1, 0},
};

// Endings that lay a crown or a head over the face.
constexpr struct {
    int song, type, face;
    Point at;
    float seconds;
} overlays[] = {{2, 1, 1, {174, H - 324}, 1}, {2, 2, 1, {334, H - 266}, 1}, {11, 2, 5, {515, H - 266}, 0.5f}};
}

ColorLayer* SongGameScene::addBlack() {
    auto black = add(ColorLayer::create(::black), {}, 200);
    black->opacity = 0;
    return black;
}

// Leaving is told when it is already dark, while the stage still stands. A song that sets ending
// there keeps the screen black: the fade stops and no further phase is told.
void SongGameScene::endIntroEnding(Node* stageLayer) {
    auto black = addBlack();
    auto inTheDark = [this, black, stage = Ref<Node>(stageLayer)] {
        endingCall(Leaving);
        if (ending) return black->stopActions();
        removeSprite(stage);
        endingCall(InTheDark);
    };
    black->run(sequence(fadeIn(1), inTheDark, fadeOut(1), [this] { endingCall(Arrived); }, removeSelf()));
}

MenuItem* SongGameScene::addEnding(Node* stageLayer, const std::string& image, int songNo, const std::string& textDir, int type) {
    ending = true;
    // makeFaceSprite reads this, so it is set before the callers ask for a face.
    _gameNo = songNo;
    auto menu = add(Menu::create(), {}, 5);
    menu->visible = false;
    auto tapped = [this](MenuItem* it) { endGameEnding(it); };
    auto picture = menu->add(MenuItem::create(Sprite::file(image), Sprite::file(image), tapped), middle());
    // Enabled again after both fades, so a tap can't leave before the picture is seen.
    picture->enabled = false;
    // Also loads edFace, which the callers' makeFaceSprite needs.
    picture->add(makeLabel(textDir, type))->z = 100;
    askForATap(picture, type == 2);

    auto inTheDark = [this, menu, stage = Ref<Node>(stageLayer)] {
        // Nulled as well as removed, so a card still on show finds no strip to fly to.
        removeSprite(std::exchange(cardStrip, nullptr));
        removeSprite(stage);
        menu->visible = true;
    };
    addBlack()->run(sequence(fadeIn(1), inTheDark, fadeOut(1), [picture] { picture->enabled = true; }, removeSelf()));
    return picture;
}

void SongGameScene::askForATap(Node* ending, bool isLast) {
    ending->after(7, [=, this] {
        breathe(ending, 1.08f);
        if (isLast) breathe(homeMenu->children().front(), 1.1f);   // or only "once more" would beckon
    });
}

void SongGameScene::showGameEnding(Node* stageLayer, const std::string& endingImage, int songNo, const std::string& textDir, int type) {
    auto picture = addEnding(stageLayer, endingImage, songNo, textDir, type);
    bool isListed = songNo >= 1 && songNo <= int(std::size(endingFaces)) && (type == 1 || type == 2);
    int number = isListed ? endingFaces[songNo - 1][type - 1] : none;
    if (number == none) return;
    auto face = picture->add(makeFaceSprite(number));
    // This face is placed by hand, 150 wide whatever its picture: one 300 wide gets scale 0.5. A
    // sprite without a picture is left out, having no width to divide by.
    if (songNo == 8 && type == 1 && face->picture()) {
        face->position = {513, H - 217};
        face->scale = 150 / face->size.width;
        face->rotation = 0;
    }
}

void SongGameScene::showGameEnding(Node* stageLayer, const std::string& endingImage, const std::string& overlayImage, int songNo,
                                   const std::string& textDir, int type) {
    auto picture = addEnding(stageLayer, endingImage, songNo, textDir, type);
    for (auto& row : overlays) {
        // An ending without a row gets no face here. In song 2's first, the overlay waits a
        // second, then fades in over the face for another.
        if (row.song != songNo || row.type != type) continue;
        picture->add(makeFaceSprite(row.face));
        auto overlay = picture->add(Sprite::file(overlayImage), row.at);
        overlay->opacity = 0;
        overlay->run(sequence(wait(1), fadeIn(row.seconds)));
    }
}

void SongGameScene::endGameEnding(MenuItem* sender) {
    // A second tap must not start a second fade.
    if (sender) sender->enabled = false;
    auto inTheDark = [this, menu = Ref<Node>(sender ? sender->parent() : nullptr)] {
        stopAllSound();
        removeSprite(menu);
        endingCall(InTheDark);
    };
    addBlack()->run(sequence([this] { endingCall(Leaving); }, fadeIn(1), inTheDark, fadeOut(1),
                             [this] { endingCall(Arrived); }, removeSelf()));
}

Ref<Label> SongGameScene::makeLabel(const std::string& textDir, int type) {
    auto texts = Json::file(textDir + "strings.json");
    edText1 = texts["edText1"].text();
    edText2 = texts["edText2"].text();
    // Without OneVal, or with fewer than four values, edFace stays as it was, even for the second
    // ending.
    if (auto place = texts[type == 1 ? "OneVal" : "TwoVal"]; texts["OneVal"].size() > 0 && place.size() >= 4) edFace = readFace(place);
    auto label = Label::create(type == 1 ? edText1 : edText2,
                               {.size = 36, .outline = 2, .shadow = black, .shadowOffset = {0, -3}, .lineHeight = 45});
    label->position = {W / 2, 100};
    label->tag = 2;
    return label;
}

// Empty when the child has no such face.
Ref<Sprite> SongGameScene::makeFaceSprite(int number) {
    edFace.index = number;
    auto face = makeFace(edFace);
    // Down from the face, turned with it: angle 0 gives 270 degrees, straight down; 90 gives 180,
    // to the left.
    float towardsChin = radians(270 - edFace.angle);
    face->position += Point(std::cos(towardsChin), std::sin(towardsChin)) * Util::faceOffset(heroId, number);
    if (_gameNo == 11) face->position = {515, H - 292};
    return face;
}
