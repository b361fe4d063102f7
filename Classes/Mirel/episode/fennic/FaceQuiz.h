#pragma once
#include "Mirel/episode/Episode.h"

// Who is it? On the left somebody can be seen only a little, on the right four faces wait. Five rounds, and a card for each.
class FaceQuiz : public Episode {
public:
    bool init() override { return Episode::init({.itemSlots = 5}); }

protected:
    struct Answers {
        std::array<float, 2> columns, rows;
        const char *face, *rightMark, *wrongMark;   // frames; a face's name follows its prefix
    };
    explicit FaceQuiz(const Answers& answers) : answers(answers) {}

    // Begins a play among these friends, in an order of its own: round r asks for `cast[r]`.
    template <class Cast> void beginWith(Cast& cast) {
        shuffle(cast);
        names.clear();
        for (auto& character : cast) names.push_back(character.name);
        roundIndex = 0;
        makeBg();
    }
    virtual Node* makeRiddle(Sprite* background) = 0;   // sets `sceneCharacter`, and answers what jiggles at a wrong face
    virtual void reveal() = 0;                          // ends with `win`
    void win(Ref<Frame> card, int value);
    void whenRoundShows(std::function<void()>);

    Ref<Skeleton> sceneCharacter;
    int roundIndex = 0;

private:
    void makeBg();
    void makeMenu(Sprite* background);
    void answer(bool isRight, Point at);

    const Answers answers;
    std::vector<std::string> names;
    Ref<Layer> roundLayer;
    Ref<Menu> answerMenu;
    Ref<Node> jiggling;
};
