#pragma once
#include "bones/Skeleton.h"
#include "story/PageData.h"

// Somebody on a story's page, and the ways in which it answers.
class Actor {
public:
    Actor(Ref<Skeleton> body, const PageData::Character& part);
    Actor(const Actor&) = delete;
    ~Actor() { body->onComplete({}); }

    const Ref<Skeleton> body;
    PageData::Character part;              // its animations and its sound change as the page goes on
    bool isBusy = false;                   // taps pass it by
    bool toggleState = false;

    // A reaction's kind means something a little different on each occasion.
    enum Occasion { Arrived, RanThere, Met, Tapped, AreaTapped, Dropped };
    enum Kind { ThreeMoves = 6, Runs = 3, Toggles = 8 };
    bool react(Occasion, const PageData::Reaction&);   // true: that was its last answer on this page

    void begin();
    void loop(const std::string& move);
    void switchLight(bool isDark);
    std::string tapSound() const;

private:
    enum Listener { AsBefore, Rests, Frees, FreesAndGoesOn };
    struct Row;
    static const std::vector<Row>& table(Occasion);
    void listen(Listener);
};
