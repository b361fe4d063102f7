#include "Mirel/episode/fennic/GameFennic01_03.h"

const InMenu<GameFennic01_03> inMenu{Theme::Mirel, 6, 2};

GameFennic01_03::GameFennic01_03() : FaceQuiz({{662, 889}, {H - 170, H - 426}, "f_", "e_1.png", "e_2.png"}) { customs.cardsSpeakAgain = true; }

void GameFennic01_03::gameBegin() {
    characters = {{"dabu", {250, H - 329}}, {"fennic", {251, H - 259}}, {"gavi", {256, H - 289}}, {"mirel", {251, H - 296}},
                  {"nemt", {258, H - 298}}, {"sisel", {257, H - 274}},  {"kukku", {255, H - 308}}};
    shuffle(coverTypes);
    beginWith(characters);
}

Node* GameFennic01_03::makeRiddle(Sprite* background) {
    auto [name, position] = characters[roundIndex];
    int type = coverTypes[roundIndex];
    sceneCharacter = background->add(packSkeleton(name), position);
    sceneCharacter->visible = false;
    fullPicture = background->add(Sprite::frame("{}_full.png", name), position);
    whenRoundShows([this, type] { say("narr_{}.mp3", type); });

    auto picture = Sprite::frame("a_{}.png", type), hole = Sprite::frame("b_{}.png", type), rim = Sprite::frame("c_{}.png", type);
    picture->anchor = {};
    hole->position = rim->position = {253, 2 * H - (dice(2) ? 355 : 232) - picture->size.height};
    cover = background->add(Canvas::create(511, 586), {255, H - 293}, 1);
    cover->paint(picture);
    cover->paint(hole, Blend::Erase);
    cover->paint(rim);
    return cover;
}

void GameFennic01_03::reveal() {
    playVoice(characters[roundIndex].name, "yaho");
    sceneCharacter->visible = true;
    sceneCharacter->playAfresh("1", true);
    fullPicture->visible = false;
    int type = coverTypes[roundIndex];
    cover->run(sequence(moveBy(2, {0, H}), [this, type] { win(sheets::find(fmt::format("{}.png", type)), type); }));
}
