#include "Playing.h"
#include "bones/Skeleton.h"
#include "bones/SkeletonData.h"

// How animations play: loops, ends, and who is told what. What a pose looks like is in BonesTest.cpp.
namespace {
const char* walker = R"({
    "bones": [{"name": "root"}, {"name": "arm", "parent": "root", "x": 10}, {"name": "leg", "parent": "root"}],
    "events": {"step": {"int": 3, "float": 1.5, "string": "tap"}},
    "animations": {
        "walk": {"bones": {"arm": {"translate": [{"x": 0, "y": 0}, {"time": 1, "x": 100}]}},
                 "events": [{"name": "step"}, {"time": 0.5, "name": "step", "int": 7}]},
        "wave": {"bones": {"arm": {"rotate": [{"angle": 90}, {"time": 0.5, "angle": 90}]}}},
        "kick": {"bones": {"leg": {"rotate": [{"angle": 40}, {"time": 0.5, "angle": 40}]}}},
        "still": {"bones": {"leg": {"translate": [{"x": 5}]}}}
    }
})";

struct SkeletonTracks : Playing {
    using Heard = std::vector<std::string>;
    Ref<Skeleton> bear = scene->add(Skeleton::of(SkeletonData::parse(walker, {})));
    Heard heard;

    void SetUp() override {
        Playing::SetUp();
        auto hear = [this](const char* what) { return [=, this](const TrackTime& t) { heard.push_back(fmt::format("{} {} on {}, {}", what, t.animation, t.track, t.loops)); }; };
        bear->onStart(hear("start"));
        bear->onEnd(hear("end"));
        bear->onComplete(hear("complete"));
    }
    Heard news() { return std::exchange(heard, {}); }
    float arm() { return bear->bone("arm").at.x; }
    float turned(const char* bone) { return bear->bone(bone).rotation; }
};
}

TEST_F(SkeletonTracks, CompleteComesAfterEveryLoopAlsoInALongStep) {
    bear->play("walk", true, 7);
    EXPECT_EQ(news(), Heard{"start walk on 7, 0"});
    steps(59);
    EXPECT_EQ(news(), Heard{});
    steps(1);
    EXPECT_EQ(news(), Heard{"complete walk on 7, 1"});
    bear->advance(3.5f);
    EXPECT_EQ(news(), (Heard{"complete walk on 7, 2", "complete walk on 7, 3", "complete walk on 7, 4"}));
    EXPECT_NEAR(bear->at(7).time, 4.5f, 1e-4f);
    seconds(600);
    EXPECT_EQ(news().back(), "complete walk on 7, 604");
}

TEST_F(SkeletonTracks, WhatPlaysOnceFreesItsTrackAndItsPoseStays) {
    bear->play("walk");
    seconds(1.1f);
    EXPECT_EQ(news(), (Heard{"start walk on 0, 0", "complete walk on 0, 1", "end walk on 0, 1"}));
    EXPECT_FALSE(bear->isPlaying(0));
    seconds(1);
    EXPECT_FLOAT_EQ(arm(), 110);
    bear->toSetupPose();
    EXPECT_FLOAT_EQ(arm(), 10);
    EXPECT_EQ(news(), Heard{});
}

TEST_F(SkeletonTracks, ClearingTellsNobodyAndKeepsThePose) {
    bear->play("walk", true, 3);
    bear->play("kick", true, 1000);
    seconds(0.5f);
    news();
    bear->clear();
    bear->play("still", true);
    seconds(2);
    EXPECT_EQ(news(), (Heard{"start still on 0, 0", "complete still on 0, 1"}));   // what has no length completes once
    EXPECT_NEAR(arm(), 60, 0.01f);
    EXPECT_FLOAT_EQ(turned("leg"), 40);
    EXPECT_TRUE(bear->isPlaying(0));
}

TEST_F(SkeletonTracks, AnUnknownAnimationChangesNothing) {
    bear->play("walk", true);
    seconds(0.5f);
    news();
    bear->play("fly");
    bear->queue("fly");
    bear->playAfresh("fly");
    EXPECT_EQ(bear->playing(0), "walk");
    EXPECT_NEAR(arm(), 60, 0.01f);
    EXPECT_EQ(news(), Heard{});
}

TEST_F(SkeletonTracks, EventsCarryTheirOwnValuesOrTheUsualOnes) {
    std::vector<int> steps;
    bear->onEvent([&](const SkeletonEvent& e) {
        steps.push_back(e.number);
        EXPECT_EQ(e.text, "tap");
        EXPECT_EQ(e.value, 1.5f);
    });
    bear->play("walk", true);
    bear->advance(0);
    EXPECT_EQ(steps, std::vector{3});
    bear->advance(0.49f);
    EXPECT_EQ(steps.size(), 1);
    bear->advance(1.02f);
    EXPECT_EQ(steps, (std::vector{3, 7, 3, 7}));
}

TEST_F(SkeletonTracks, TheQueueGoesOnWhereTheLastOneEnds) {
    bear->play("kick");
    bear->queue("walk", true);
    bear->queue("wave", false, 0, 1.25f);
    bear->advance(0.6f);
    EXPECT_EQ(news(), (Heard{"start kick on 0, 0", "complete kick on 0, 1", "start walk on 0, 0"}));
    EXPECT_NEAR(arm(), 20, 0.01f);
    bear->advance(1.2f);
    EXPECT_EQ(news(), (Heard{"end kick on 0, 1", "complete walk on 0, 1", "start wave on 0, 0"}));
    bear->advance(0.5f);
    EXPECT_EQ(news(), (Heard{"end walk on 0, 1", "complete wave on 0, 1", "end wave on 0, 1"}));
}

TEST_F(SkeletonTracks, HigherTracksWin) {
    bear->play("still", true, 2);
    bear->play("kick", true, 5);
    bear->play("wave", true, 1);
    steps(1);
    EXPECT_FLOAT_EQ(turned("leg"), 40);
    EXPECT_FLOAT_EQ(turned("arm"), 90);
    bear->clear(5);
    bear->clear(2);
    bear->play("walk", true, 0);
    steps(30);
    EXPECT_FLOAT_EQ(turned("arm"), 90);
    EXPECT_NEAR(arm(), 60, 0.01f);
}

TEST_F(SkeletonTracks, OneAnimationFadesIntoTheNext) {
    bear->mixAll(5);
    bear->mix("wave", "kick", 0.5f);
    bear->play("wave", true);
    seconds(1);
    EXPECT_FLOAT_EQ(turned("arm"), 90);
    bear->play("kick", true);
    bear->advance(0.25f);
    EXPECT_NEAR(turned("arm"), 45, 0.01f);
    EXPECT_NEAR(turned("leg"), 20, 0.01f);
    news();
    bear->advance(0.25f);
    EXPECT_EQ(news().front(), "end wave on 0, 2");
    EXPECT_FLOAT_EQ(turned("arm"), 0);
    EXPECT_FLOAT_EQ(turned("leg"), 40);
}

TEST_F(SkeletonTracks, WithoutAFadeWhatOnlyTheOldOneMovedReturnsAtOnce) {
    bear->play("wave", true);
    seconds(0.2f);
    bear->play("kick", true);
    EXPECT_FLOAT_EQ(turned("arm"), 0);
    EXPECT_FLOAT_EQ(turned("leg"), 40);
}

TEST_F(SkeletonTracks, TimeCanStandStillButThePoseShows) {
    bear->timeScale = 0;
    bear->play("kick", true);
    steps(100);
    EXPECT_FLOAT_EQ(turned("leg"), 40);
    EXPECT_EQ(news(), Heard{"start kick on 0, 0"});
    bear->timeScale = 2;
    bear->setTrackSpeed(0, 0.5f);
    seconds(0.5f);
    EXPECT_EQ(news(), Heard{"complete kick on 0, 1"});
}

TEST_F(SkeletonTracks, ListenersMayChangeEverything) {
    // One plays something else, and replaces itself: the rest of a long step doesn't count for the new animation.
    bear->onComplete([this](const TrackTime&) {
        bear->playAfresh("kick", true, 2);
        bear->onComplete([this](const TrackTime& t) { heard.push_back("later " + t.animation); });
    });
    bear->play("walk", true);
    news();
    bear->advance(10);
    EXPECT_EQ(news(), Heard{"start kick on 2, 0"});
    seconds(0.5f);
    EXPECT_EQ(news(), Heard{"later kick"});

    // If one pauses the scene, the rest of the step's events come after the pause.
    bear->onComplete([this](const TrackTime& t) {
        heard.push_back(fmt::format("loop {}", t.loops));
        if (t.loops == 2) scene->freeze();
    });
    bear->playAfresh("walk", true);
    news();
    bear->advance(4.5f);
    seconds(1);
    EXPECT_EQ(news(), (Heard{"loop 1", "loop 2"}));
    scene->unfreeze();
    seconds(1);
    EXPECT_EQ(news(), Heard{"loop 3"});
}

TEST_F(SkeletonTracks, AListenerMayApplyThePoseWhileOthersStillMove) {
    bear->onComplete([this](const TrackTime&) { bear->advance(0); });
    bear->play("kick", true, 0);
    bear->play("walk", true, 1);
    seconds(0.5f);
    EXPECT_NEAR(bear->at(1).time, 0.5f, 1e-4f);
}

TEST_F(SkeletonTracks, ListenersMayDropTheSkeleton) {
    int told = 0;
    auto drop = [&](auto&) {
        told++;
        bear->remove();
        bear = nullptr;
    };
    bear->onComplete(drop);
    bear->play("walk", true);
    bear->advance(5);
    EXPECT_EQ(told, 1);
    EXPECT_FALSE(bear);

    bear = scene->add(Skeleton::of(SkeletonData::parse(walker, {})));
    bear->onStart(drop);
    bear->play("walk", true);
    EXPECT_FALSE(bear);

    bear = scene->add(Skeleton::of(SkeletonData::parse(walker, {})));
    bear->onEvent(drop);
    bear->play("walk", true);
    steps(1);
    EXPECT_EQ(told, 3);
    EXPECT_FALSE(bear);
}

TEST_F(SkeletonTracks, ALoopOfNextToNoLengthLetsTheStepEnd) {
    auto blink = R"({"bones": [{"name": "root"}], "animations": {"a": {"bones": {"root": {"rotate": [{"time": 1e-9}]}}}}})";
    auto figure = scene->add(Skeleton::of(SkeletonData::parse(blink, {})));
    figure->play("a", true);
    steps(1);
    EXPECT_LT(figure->at(0).loops, 100);
}
