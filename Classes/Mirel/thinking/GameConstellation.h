#pragma once
#include "Mirel/thinking/ThinkingGame.h"

struct StarInfo {
    struct Line {
        Point start, end;
    };
    int number = 0;
    Point position;
    std::vector<Line> lines;       // that grow when this star is reached
};

// The child taps numbered stars in their order, or draws a line through them, a flying saucer joins them, and the
// constellation's picture appears. Four make a play, and three plays the zodiac.
class GameConstellation : public ThinkingGame {
public:
    GameConstellation() { customs.cardsSpeakAgain = true; }
    bool init() override;
    void decorateEnding(Sprite*) override;

    static std::vector<StarInfo> readStars(const class Json& file);

private:
    enum Saucer { Idle, Failure };
    enum Stroke { InOrder, Astray, Refused };

    int constellation() const;
    void initGame() override;
    void makeBg() override;
    MenuItem* itemOf(size_t star) const { return starMenu->child<MenuItem>(stars[star].number); }
    void draw(const Touch&);
    void followFinger();
    void refuse();
    void starCallBack(MenuItem* star);
    void drawLine(StarInfo::Line);
    void shipAnimation(Saucer);
    void tryAgain();
    void arrive();
    void winCard();
    void nextStage();
    int callOut(const char* cry);      // somebody, by chance

    int setIndex = -1;
    int cheerId = effects::none;
    std::vector<StarInfo> stars;
    size_t expected = 0;           // in `stars`
    size_t drawnOver = 0;          // so many of them; the saucer comes after
    Stroke stroke = InOrder;       // the finger's
    Ref<Menu> starMenu;
    Ref<Node> lines;
    Ref<Sprite> picture, saucer;
    Ref<Skeleton> guide;
};
