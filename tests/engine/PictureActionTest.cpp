/*
 * Checks actions that change what a sprite or a bar shows. The fixture runs an action on its
 * sprite, and `shown` steps the engine and writes down one digit per step, so that a whole
 * animation can be compared as a string.
 */
#include "Playing.h"
#include "draw/Sprite.h"

struct PictureActions : Playing {
    Ref<Sprite> sprite = scene->add(Sprite::create());
    std::vector<Ref<Frame>> frames{make<Frame>(), make<Frame>(), make<Frame>()};
    std::string shown(int count) {  // the frame of each step
        std::string all;
        while (count-- > 0) {
            steps(1);
            // The digit is the frame's index in the list; a picture that isn't in it would give 3.
            all += char('0' + (std::find(frames.begin(), frames.end(), sprite->picture()) - frames.begin()));
        }
        return all;
    }
};

TEST_F(PictureActions, FramesFollowEachOther) {
    auto animation = FrameAnimation::create(frames, 2 / 60.f, 2);
    sprite->run(animate(animation));
    animation->frames.clear();  // a running one keeps its own
    // Two steps for each frame, but the second step already ends the first one, so 0 is seen once
    // at the start. After two loops, at step 12, the last frame stays.
    EXPECT_EQ(shown(14), "01122001122222");
    EXPECT_FALSE(sprite->isActing());
    animation = FrameAnimation::create(frames, 1 / 60.f, FrameAnimation::endless);
    sprite->run(animate(animation));
    EXPECT_EQ(shown(7), "1201201");
    sprite->stopActions();
    animation->loops = 1;
    animation->restore = true;
    sprite->run(animate(animation));
    // With `restore` the end goes back to frame 0 instead of staying at 2.
    EXPECT_EQ(shown(4), "1200");
}

TEST_F(PictureActions, NumberedFramesAreFoundByTheirNames) {
    for (int i : {1, 2}) sheets::add(fmt::format("walk_{}.png", i), frames[size_t(i)]);
    auto walk = FrameAnimation::numbered("walk_{}.png", {2, 1, 2}, 0.1f);
    // The numbers are put into the pattern in the order given, and one may come twice.
    EXPECT_EQ(walk->frames, (std::vector{frames[2], frames[1], frames[2]}));
    sheets::clear();
}

TEST_F(PictureActions, BarsFill) {
    auto bar = scene->add(ProgressBar::create(frames[0]));
    bar->run(sequence(progressTo(0.5f, 50), progressFromTo(0.5f, 80, 100)));
    seconds(0.25f);
    EXPECT_NEAR(bar->percent, 25, 0.01f);
    seconds(0.5f);
    // The second action is halfway after 0.75 s, and half of the way from 80 to 100 is 90.
    EXPECT_NEAR(bar->percent, 90, 0.01f);
    seconds(0.5f);
    EXPECT_EQ(bar->percent, 100);
    scene->run(progressTo(0, 5));  // no bar: nothing happens
    steps(2);
}
