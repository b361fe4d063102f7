#include "Playing.h"
#include "bones/Skeleton.h"
#include "bones/SkeletonData.h"

// How animations play: loops, ends, who is told what. Poses are looked at in BonesTest.cpp.
namespace {
const char* mover = R"({
    "bones": [{"name": "root"}, {"name": "arm", "parent": "root", "x": 10}, {"name": "leg", "parent": "root"}],
    "events": {"step": {"int": 3, "float": 1.5, "string": "tap"}},
    "animations": {
        "walk": {"bones": {"arm": {"translate": [{"x": 0, "y": 0}, {"time": 1, "x": 100}]}}, "events": [{"name": "step"}, {"time": 0.5, "name": "step", "int": 7}]},
        "wave": {"bones": {"arm": {"rotate": [{"angle": 90}, {"time": 0.5, "angle": 90}]}}},
        "kick": {"bones": {"leg": {"rotate": [{"angle": 40}, {"time": 0.5, "angle": 40}]}}},
        "still": {"bones": {"leg": {"translate": [{"x": 5}]}}}
    }
})";

struct Tracks_ : Playing {
    Ref<Skeleton> friend_ = scene->add(Skeleton::of(SkeletonData::parse(mover, {})));
    std::vector<std::string> heard;
    void hear(const char* what, const TrackTime& t) { heard.push_back(fmt::format("{} {}{} x{}", what, t.animation, t.track, t.loops)); }
    Tracks_() {
        friend_->onStart([this](auto& t) { hear("start", t); });
        friend_->onEnd([this](auto& t) { hear("end", t); });
        friend_->onComplete([this](auto& t) { hear("complete", t); });
    }
    using Heard = std::vector<std::string>;
};
}

TEST_F(Tracks_, CompleteComesAfterEveryLoopAlsoInALongStep) {
    friend_->play("walk", true, 7);
    EXPECT_EQ(heard, Heard{"start walk7 x0"});
    heard.clear();
    steps(59);
    EXPECT_TRUE(heard.empty());
    steps(1);
    EXPECT_EQ(heard, Heard{"complete walk7 x1"});
    friend_->advance(3.5f);
    EXPECT_EQ(heard, (Heard{"complete walk7 x1", "complete walk7 x2", "complete walk7 x3", "complete walk7 x4"}));
    EXPECT_NEAR(friend_->at(7).time, 4.5f, 1e-4f);
    heard.clear();
    for (int i = 0; i < 60 * 60; i++) friend_->advance(1 / 60.0f);   // a minute later it is still exact
    EXPECT_EQ(heard.size(), 60);
    EXPECT_EQ(heard.back(), "complete walk7 x64");
}
