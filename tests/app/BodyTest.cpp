/*
 * Parses outlines from JSON, puts one on a picture as its physics body and feels for its edges
 * with a tiny probe.
 */
#include "driver/Driver.h"
#include "common/MyBodyParser.h"
#include <gtest/gtest.h>

TEST(BodyFiles, GiveOutlinesInWidthsOfThePicture) {
    auto app = play(Scene::create());
    auto& file = MyBodyParser::getInstance();
    ASSERT_TRUE(file.parse(R"({"rigidBodies": [{"name": "none"}, {"name": "wall", "polygons": [[{"x": 0.5, "y": 0}, {"x": 1, "y": 0}, {"x": 1, "y": 0.5}, {"x": 0.5, "y": 0.5}]]}]})"));
    auto picture = engine().scene()->add(Node::create(), {300, 300});
    picture->size = {200, 100};
    picture->anchor = {0.5f, 0.5f};
    // Both axes are scaled by the width of 200. The picture's lower left corner is at (200, 250),
    // so the outline covers 300 to 400 across and 250 to 350 upwards; scaled by height it would
    // end at 300.
    picture->setBody(file.bodyFormJson(picture, "wall"));
    ASSERT_TRUE(picture->body());
    picture->body()->moves = false;

    bool touched = false;
    engine().scene()->physics().onTouchBegan = [&](Body*, Body*) { touched = true; };
    auto isHit = [&](Point at) {
        touched = false;
        auto probe = engine().scene()->add(Node::create(), at);
        probe->setBody(Body::circle(1));
        app.step();
        probe->remove();
        return touched;
    };
    EXPECT_TRUE(isHit({305, 255}) && isHit({395, 345}));
    EXPECT_FALSE(isHit({295, 300}) || isHit({405, 300}) || isHit({350, 355}));
    EXPECT_TRUE(file.bodyFormJson(picture, "none"));
    EXPECT_FALSE(file.bodyFormJson(picture, "nobody"));
    // A failed parse also drops the outlines read before.
    EXPECT_FALSE(file.parse("{"));
    EXPECT_FALSE(file.bodyFormJson(picture, "wall"));
}
