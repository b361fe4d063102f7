#pragma once
#include "run/RunStageBase.h"

// A run of nine segments to a flag, with stars to collect and four items on the way: an oil can that boosts, a bomb that throws
// the vehicle, a spring that sends it up to a great star. Whatever the child does, the vehicle arrives.
class StarRun : public RunStageBase {
public:
    int starCount = 0;

protected:
    enum Item { Oil, Bomb, Spring };
    struct Course {                                   // pictures are frames, or files of the pack
        std::string sun, bird, cloud;                 // a bird by its letter, a cloud by 1 to 3
        int cloudsFrom = 500, cloudZ = 1, birdZ = 2;
        std::array<std::string, 3> items;             // the can's picture, and two skeletons
        float itemSize = 1, itemsLater = 0;
        Ball starBall;
        int starZ = 1, starSparkle = BlingBling::Stars;
        std::string flag;
        float flagY = 205;
        std::string drives = "1", thrown = "2", flies = "3";   // the car's animations; it may have none for flying
        std::string finisher, cheers = "1";
        float finishY = 43;                           // of the lower edge of the car at the flag
    };
    StarRun(Land land, Course course) : RunStageBase(std::move(land)), course(std::move(course)) {}

    // To build it, after this, in this order: the sky, makeBackground, the land, addVehicle, and the others.
    void build() override;
    void makeSky();
    void makeLand();
    void makeBoostCar(const std::string& skeleton, const std::string& shape, const std::string& animation);
    void makeGauge(const std::string& bar, Point barAt, const std::string& marker, Point markerAt);
    void makeCounter(Ref<Sprite> icon, Point at, float labelY);

    virtual Ref<Sprite> makeStar() const = 0;
    virtual void reached(Item) {}
    virtual void endBomb(bool second);
    virtual void finishGame();
    Course course;

private:
    void makeGround(Node* segment) override;
    void tileLaid(float left, float width, int number) override;
    void segmentSwapped() override;
    void travel(float dt, float step) override;
    void landedFromSpring() override;

    struct Lying { Ref<Node> node; Item kind; bool isUsed = false; };
    void makeItem();
    void passItems(float step);
    void getItem(Lying&);
    void boost();
    void wearOffBoost(float dt);
    void springUp();
    void passStars(float step);
    void collect(Sprite* star, bool isPulled);
    void rollToFlag();
    void showResult();
    Ref<Label> makeCount() const;

    std::vector<Lying> items;
    std::vector<int> itemOrder;
    std::vector<Ref<Sprite>> stars;
    Ref<Skeleton> boostCar, blinkCar;
    Ref<Sprite> gageBar, progressMarker, starIcon;
    Ref<Label> starLabel;
    float boostTime = -1;
    bool isBlinking = false;
};
