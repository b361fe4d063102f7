#pragma once
#include "Mirel/episode/Episode.h"
#include "task/Drag.h"

// Counting to ten, twice: chicks leap out of a basket one by one, and then each gets a cookie in its turn.
class GameFennic01_02 : public Episode {
public:
    void gameBegin() override;

private:
    bool began(const Touch&);
    void ended(const Touch&);
    void addNumbers(char series);
    void addArrow(Layer* on, Point at, int z);
    void removeArrow();
    void rejoice(Layer* scene, int hops);

    void makeFirstBg();
    bool pressBox(Point);
    void launch();
    void land();
    void changeScene();

    void makeSecondBg();
    void makePanel();
    bool feed(int cookie, Point finger);

    Ref<Layer> firstLayer, secondLayer;
    Ref<Sprite> boxSprite, arrowSprite, wrongMark, panel;
    Ref<ToolTipNode> hint;
    std::vector<Ref<Skeleton>> figureSpines;
    std::vector<Ref<Sprite>> cookieSprites, numberSprites;
    Drag drag;
    int countNo = 0;                           // landed, or fed: so also whose turn it is
    int moveSoundId = effects::none;
    bool playEnabled = false, firstScene = true, isBoxPressed = false;
};
