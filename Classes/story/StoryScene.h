#pragma once
#include "Engine.h"
#include "story/Actor.h"
#include "story/PageBar.h"
#include <deque>
#include <map>

// One page of a story. It is built while the page before it is read, so that turning to it only starts what is ready.
// Its tag is its number.
class StoryScene : public Layer {
public:
    explicit StoryScene(int page);
    static Ref<Scene> open(Ref<StoryScene>);         // started, in a scene of its own, with the page after it prepared

    const int pageNo;
    const PageData page;
    Ref<StoryScene> nextPage;
    bool leaving = false;

    void startScene();
    void nextScene(int sw);                          // beyond the last page the story ends
    void menuHomeCallback();

    // What is read aloud: StorySceneNarration.cpp
    struct NarrInfo {
        int sceneId, narrType, narrationIndex, narrDelay;
        std::string narrText;
    };
    void startNarration(int sw);
    std::vector<NarrInfo> narrList;
    int narrSoundId = effects::none;
    Label* textLabel = nullptr;

    // Taps and drags, a child's or the script's: StorySceneTouch.cpp
    void myTouchBegan(Point);
    void myTouchEnded(Point);
    void autoTouchMoved(Point pos, Point step, int count);
    std::vector<Actor*> charList;                    // who still answers; the page's data counts in this list
    bool darkOn = false;

private:
    static constexpr int weatherZ = 98, barZ = 100, captionZ = 110, tutorialZ = 111;

    void playScript(float late);
    void showTutorial();
    void warmNextPage();
    void turnTo(int sw);
    void destroy();
    bool isWhole = false;
    PageBar* pageBar = nullptr;
    std::vector<int> pageSounds;

    void makeNarration();
    void narrateOn();
    int narrPosition = 0;

    // What is seen: StorySceneBuild.cpp
    bool build();
    bool makeBackground();
    void makeWeather();
    void makeSnow();
    bool makeCharacter(const PageData::Character&);
    void giveFace(Skeleton*);
    bool makePicture(const PageData::Picture&);
    void put(Node*, const PageData::Entry&, int zInBack);
    enum class Pan { None, Left, Down };             // what the first tap on anybody does to the background
    Pan backState = Pan::None;
    Node* backLayer = nullptr;
    Sprite *backPicture = nullptr, *darkSprite = nullptr;
    int faceColor = 0;
    std::deque<Actor> actors;
    std::vector<Sprite*> spriteList;

    struct DragItem {
        Node* node;
        Actor* actor;                                // null: a picture
        PageData::Drag data;
        bool hasTarget() const { return data.target != PageData::Drag::noTarget; }
    };
    bool touchBegan(const Touch&);
    void touchMoved(const Touch&);
    void touchEnded(const Touch&);
    bool touchStart();
    void carry(Point to);
    Actor* actorUnder(Point) const;
    bool tapCharacter(Point);
    bool tapArea(Point);
    bool drop(Point);
    bool hasArrived(const DragItem&, Point finger) const;
    void changeBackground(const PageData::Character&);
    void endRunAnimation(Actor&);
    void pickUp(Node* runner, const PageData::Load&);
    Actor* actorAt(int position) const;
    bool react(Actor&, Actor::Occasion, const PageData::Reaction&);
    void playSound(const std::string& name);
    void wobble(Point finger);
    std::map<std::string, int> answers;              // the sounds that the last touch set off, and their ids
    int answeredAt = 0;                              // the step of that touch
    int jumpedAt = 0;                                // the step of the last answer without a sound of its own
    std::vector<DragItem> dragList;
    std::vector<PageData::Area> touchList;
    std::optional<size_t> dragIndex;                 // what is held
    Point dragStartPos, touchStartPos, swipeStartPos;
    Actor* meant = nullptr;                          // by the finger that came down; it may have hopped away meanwhile
    float touchTime = 0;
    bool touchLatch = false, touchEnabled = true;
};
