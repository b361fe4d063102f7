#pragma once
#include "Mirel/episode/Episode.h"
#include "common/MyMenuItem.h"

// Detective Fennic looks for the odd one out, twice over: among toys and fruit, among butterflies, and among animals.
class GameFennic01_07 : public Episode {
public:
    bool init() override;
    void gameBegin() override;

private:
    struct Candidate {
        Skeleton* figure;
        bool isOdd;
        float height = 0;                      // of one that stands on its place; a butterfly is around it
        Point middle() const { return figure->position + Point(0, height / 2); }
    };
    void makeBg();
    int variant() const { return variantOrder[roundIndex % 3][roundIndex / 3]; }
    void showCross(Point at) { markWrong(layer, "x.png", at, 100); }
    void markRight(Point at);

    void makeFirstBg();
    Action shuffleAnimation(Point at);

    void makeSecondBg();
    void makeThirdBg();
    Candidate& addCandidate(const std::string& name, bool isOdd);
    Candidate* candidateAt(Point);
    void inviteAll(bool on = true);
    void slideOver(Point at);
    void answer();

    std::array<std::array<int, 2>, 3> variantOrder;
    Ref<Layer> layer;                          // of this round
    Ref<Node> hint;
    Ref<Skeleton> catchSpine;
    Ref<AnswerMenu> answerMenu;
    std::vector<Candidate> candidates;
    Candidate* selectedItem = nullptr;
    int roundIndex = 0;
    bool playEnabled = false;
};
