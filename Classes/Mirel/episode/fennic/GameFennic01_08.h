#pragma once
#include "Mirel/episode/Episode.h"

// At Fennic's bakery: Mirel and Dabu share their cookies evenly, and then the baker asks three sums about his trays.
class GameFennic01_08 : public Episode {
public:
    bool init() override { return Episode::init({.sheets = {"game_cookie_img"}}); }
    void gameBegin() override;

private:
    enum class Mode { Sharing, Quiz, Locked };
    struct Guest {
        const char* name;
        Rect zone;
        Skeleton* figure;
        Sprite* plate;
        int count = 0;
    };
    struct Term {
        Sprite *picture, *number;
    };
    struct Card {
        Sprite *paper, *picture;
        int value = 0;
    };
    Skeleton* addFigure(Layer* on, const char* name, Point at, int z);
    void react(const char* who, Skeleton*, bool isGlad);

    void makeTable();
    bool pickCookie(Point at);
    void dropCookie();
    void serve(Guest&);
    void shared();

    void makeQuiz();
    void nextScene();
    void makeQuestion();
    void makeAnswer();
    void fadeChoices(bool out);
    bool pressCard(Point at);
    bool isChoosing(Point at) const;
    void releaseCard(Point at);
    void answeredRight();
    void answeredWrong(Point at);

    Mode playMode = Mode::Locked;
    Ref<Layer> shareLayer, quizLayer;
    Ref<ToolTipNode> toolTip;
    Ref<Node> shareStrip, quizStrip;

    std::vector<Guest> guests;
    std::vector<Ref<Sprite>> cookieSprites;    // still on the strip
    Ref<Sprite> pickedCookie, dragCookie;
    Point touchStart;
    int cookiesEach = 0;

    Ref<Skeleton> fennicSpine;
    Ref<Sprite> wrongMark;
    std::array<Term, 3> terms;                 // two addends, and their sum
    std::array<Card, 4> answerCards;
    Card* pressedCard = nullptr;
    std::array<int, 3> kindOrder;
    int questionKind = 0, sum = 0, rightAnswers = 0;
};
