/*
 * Feeds small skeletons, written as text right in the tests, through the parser and compares the
 * outcome with numbers worked out by hand. The earlier tests stop at curves and poses: they choose
 * a time or move a joint, then ask for bone matrices or the corners of a slot. The later ones
 * build a Skeleton, give its slots tiny textures, paint it on a small canvas and read the colours
 * back. Skeletons given as text share one atlas, so the sizes and places of its pictures are part
 * of the expected numbers.
 */
#include "Folder.h"
#include "Near.h"
#include "bones/Pose.h"
#include "bones/Skeleton.h"
#include "draw/Canvas.h"

// What skeleton files mean: poses computed by hand, and pictures by their pixels.
namespace {
using Data = std::shared_ptr<const SkeletonData>;

// One picture, 40 x 20, of which the atlas kept 30 x 10 and turned it on its side; and a plain one.
const Atlas atlas = Atlas::parse(R"(
one.png
size: 100, 200
format: RGBA8888
filter: Linear,Linear
repeat: none
hat
  rotate: true
  xy: 50, 100
  size: 30, 10
  orig: 40, 20
  offset: 4, 2
  index: -1
heads/round
  rotate: false
  xy: 0, 0
  size: 10, 10
  orig: 10, 10
  offset: 0, 0
  index: -1

two.png
size: 64,64
format: RGBA8888
filter: Linear,Linear
repeat: none
scarf
  rotate: false
  xy: 2, 2
  size: 32, 32
  orig: 32, 32
  offset: 0, 0
  index: -1
)", "pack/");

// Single quotes save escapes in the C++ source. All of them become double ones, so no text here
// can contain an apostrophe.
Data read(std::string json) {
    std::ranges::replace(json, '\'', '"');
    return SkeletonData::parse(json, atlas);
}

// For a picture the list starts with its lower left, upper left and upper right corner, whatever
// way it is turned; for a mesh it follows the points of the file.
std::vector<Point> corners(Pose& pose, int slot = 0) {
    std::vector<Point> all;
    pose.corners(slot, all);
    return all;
}

// A pose is made in rounds: beginRound comes first, then the animations of that moment, here a
// single one at full strength.
Pose posed(const Data& data, const std::string& animation, float time) {
    Pose pose(data);
    pose.beginRound();
    pose.apply(data->animations.at(animation), time, 1);
    return pose;
}
}

TEST(Bones, TakeOverFromTheirParentsWhatTheyShould) {
    // The parent is turned by 90 degrees and twice as long; `mirrored` also turned over.
    struct Case { const char* inherit; float parentY; Point x, y; } cases[] = {
        {"normal", 1, {0, 2}, {-1, 0}},
        {"onlyTranslation", 1, {1, 0}, {0, 1}},
        {"noRotationOrReflection", 1, {1, 0}, {0, 2}},
        {"noScale", 1, {0, 1}, {-1, 0}},
        {"noScaleOrReflection", 1, {0, 1}, {-1, 0}},
        {"normal", -1, {0, 2}, {1, 0}},
        {"noRotationOrReflection", -1, {1, 0}, {0, 2}},
        {"noScale", -1, {0, 1}, {1, 0}},
        {"noScaleOrReflection", -1, {0, 1}, {-1, 0}},
    };
    // With its turn left out, the parent's stretch still points up in the picture. That is why
    // noRotationOrReflection gives the length of 2 to the child's y axis instead of its x axis.
    for (auto& c : cases) {
        Pose pose(read(fmt::format(R"({{'bones': [{{'name': 'root', 'x': 1, 'y': 2}},
            {{'name': 'p', 'parent': 'root', 'rotation': 90, 'scaleX': 2, 'scaleY': {}}},
            {{'name': 'c', 'parent': 'p', 'x': 10, 'transform': '{}'}}]}})", c.parentY, c.inherit)));
        auto& m = pose.bones()[2];
        // The columns of the matrix are the axes: (a, b) is where the bone's x axis points and how
        // long it is, (c, d) the same for y.
        expectNear({m.a, m.b}, c.x, c.inherit);
        expectNear({m.c, m.d}, c.y, c.inherit);
        // The place is inherited in every mode: 10 along the parent's axis of (0, 2) is 20 up,
        // from the root at (1, 2).
        expectNear({m.tx, m.ty}, {1, 22}, c.inherit);
    }
    // The oldest files have two flags for it.
    for (auto [old, now] : {std::pair{"'inheritRotation': false", Inherit::NoRotationOrReflection}, {"'inheritScale': false", Inherit::NoScale},
                            {"'inheritRotation': false, 'inheritScale': false", Inherit::OnlyTranslation}})
        EXPECT_EQ(read(fmt::format("{{'bones': [{{'name': 'root', {}}}]}}", old))->bones[0].inherit, now) << old;
    // Shear leans the axes, each by its own angle.
    Pose leaning(read("{'bones': [{'name': 'root', 'rotation': 10, 'shearX': 20, 'shearY': -40, 'scaleY': 2}]}"));
    auto& m = leaning.bones()[0];
    // The x axis points to 10 + 20 = 30 degrees. The y axis points to 10 + 90 - 40 = 60 degrees
    // and is 2 long, which gives (1, 1.732).
    expectNear({m.a, m.b}, {0.866f, 0.5f}, "x");
    expectNear({m.c, m.d}, {1, 1.732f}, "y");
}

TEST(Bones, CurvesRunAsTheyAreDrawn) {
    // The share of time is the curve's x, so its parameter has to be found before y can be read.
    // The hard rows are {1, 0, 0, 1}, which stands upright in its middle, and {0, 0, 0, 0}, which
    // starts without any speed: dividing by the slope fails there. At a share of 1 even a curve
    // that overshoots gives 1.
    struct Case { Curve curve; float share, value; } cases[] = {
        {{}, 0.3f, 0.3f},
        {{Curve::Stepped}, 0.99f, 0},
        {{Curve::Bezier, 0.25f, 0.1f, 0.25f, 1}, 0.5f, 0.80240f},
        {{Curve::Bezier, 0.42f, 0, 1, 1}, 0.5f, 0.31536f},
        {{Curve::Bezier, 0.37f, 0, 0.63f, 1}, 0.5f, 0.5f},
        {{Curve::Bezier, 1, 0, 0, 1}, 0.5f, 0.5f},
        {{Curve::Bezier, 0, 0, 0, 0}, 0.125f, 0.125f},
        {{Curve::Bezier, 0.3f, -0.5f, 0.7f, 1.5f}, 1, 1},
    };
    for (auto& c : cases) EXPECT_NEAR(c.curve.at(c.share), c.value, 1e-4f) << c.curve.x1 << " at " << c.share;
}

TEST(Bones, BothGenerationsOfFilesReadAlike) {
    const char* body = R"({'skeleton': {'spine': '%'}, 'bones': [{'name': 'root'}, {'name': 'b', 'parent': 'root'}],
        'slots': [{'name': 's', 'bone': 'b', 'attachment': 'look', 'color': 'ff000080'}], 'skins': SKINS,
        'animations': {'a': {'bones': {'b': {
            'rotate': [{'time': 0, 'angle': 170, CURVE}, {'time': 1, 'angle': -170}],
            'translate': [{'time': 0, 'x': 0, 'y': 0, 'curve': 'stepped'}, {'time': 1, 'x': 10, 'y': 20}, {'time': 2, 'x': 20, 'y': 40}],
            'scale': [{'time': 0, 'x': 1, 'y': 3}, {'time': 2, 'x': 2, 'y': 1}]}},
            'slots': {'s': {'color': [{'time': 0, 'color': '00000000'}, {'time': 2, 'color': 'ffffffff'}], 'attachment': [{'time': 1.5, 'name': null}]}}}}})";
    const char* attachments = "{'s': {'look': {'name': 'heads/round', 'x': 5, 'width': 20, 'height': 20}}}";
    for (bool isNew : {false, true}) {
        std::string json = body;
        // Newer files have a list of skins with names, older ones an object with the names as
        // keys. The format is chosen at run time, which fmt accepts only through fmt::runtime.
        json.replace(json.find("SKINS"), 5, fmt::format(fmt::runtime(isNew ? "[{{'name': 'default', 'attachments': {}}}]" : "{{'default': {}}}"), attachments));
        // The newer form leaves out what has its default value: 0.42 and c3 alone mean the same
        // curve as the four numbers 0.42, 0, 1, 1.
        json.replace(json.find("CURVE"), 5, isNew ? "'curve': 0.42, 'c3': 1" : "'curve': [0.42, 0, 1, 1]");
        auto data = read(json);
        ASSERT_TRUE(data);
        auto pose = posed(data, "a", 0.5f);
        // From 170 to -170 it is 20 degrees forwards. The curve has done 0.31536 of that at half
        // time, so the angle is about 176.3.
        EXPECT_NEAR(pose.joints[1].rotation, 170 + 20 * 0.31536f, 0.01f);   // the short way
        // A stepped key holds its value until the next one, so nothing has moved yet at 0.5.
        expectNear(pose.joints[1].at, {0, 0}, "stepped");
        // The scale has no key at 1, so 0.5 is a quarter of its way from (1, 3) to (2, 1).
        expectNear(pose.joints[1].scale, {1.25f, 2.5f}, "scale");
        EXPECT_NEAR(pose.slots[0].tint.a, 0.25f, 0.01f);
        EXPECT_TRUE(pose.shows(0));
        auto later = posed(data, "a", 1.5f);
        expectNear(later.joints[1].at, {15, 30}, "translate");
        // The key that takes the picture away lies at exactly 1.5, and a key counts from its own
        // time on.
        EXPECT_FALSE(later.shows(0));
        EXPECT_EQ(data->animations.at("a").length, 2);
        Pose setup(data);
        // The attachment's size of 20 x 20 decides, not the 10 x 10 of the picture in the atlas.
        // Its middle is at (5, 0), so it reaches from -5 to 15 and from -10 to 10.
        expectNear(corners(setup)[0], {-5, -10}, "corner");
        expectNear(corners(setup)[2], {15, 10}, "corner");
    }
}

TEST(Bones, PicturesLieWhereTheAtlasKeptThem) {
    Pose pose(read(R"({'bones': [{'name': 'root'}], 'slots': [{'name': 's', 'bone': 'root', 'attachment': 'hat'}, {'name': 't', 'bone': 'root', 'attachment': 'm'}],
        'skins': {'default': {'s': {'hat': {'x': 100, 'rotation': 90, 'scaleX': 2, 'width': 80, 'height': 40}},
            't': {'m': {'type': 'mesh', 'path': 'scarf', 'uvs': [0, 0, 1, 0, 1, 1], 'triangles': [0, 1, 2], 'vertices': [1, 2, 3, 4, 5, 6]}}}}})"));
    // The picture is 40 x 20 and drawn twice as large, then twice as wide. What was kept begins 4 from its left and
    // 2 from its bottom: at -64, -16 from its middle, before it is turned.
    auto at = corners(pose);
    // Turning by 90 degrees makes (-y, x) of (x, y): (-64, -16) becomes (16, -64), and the
    // attachment's x adds 100.
    expectNear(at[0], {116, -64}, "lower left");
    // The kept part is 10 high, drawn as 20, so its upper edge is at -16 + 20 = 4 before the turn,
    // and at 100 - 4 = 96 after it.
    expectNear(at[1], {96, -64}, "upper left");
    // It is 30 wide and drawn four times as wide: -64 + 120 = 56.
    expectNear(at[2], {96, 56}, "upper right");
    auto& hat = *pose.slots[0].shown;
    // On its side the picture takes up 10 x 30 of the page, from (50, 100) to (60, 130).
    // Coordinates are shares of that page's 100 x 200.
    expectNear(hat.uvs[0], {60 / 100.f, 130 / 200.f}, "lower left");      // turned anticlockwise: its right points up
    expectNear(hat.uvs[1], {50 / 100.f, 130 / 200.f}, "upper left");
    expectNear(hat.uvs[2], {50 / 100.f, 100 / 200.f}, "upper right");
    auto& mesh = *pose.slots[1].shown;
    EXPECT_EQ(mesh.page, 1);
    // The corner (1, 1) lies at 2 + 32 = 34 on a page of 64.
    expectNear(mesh.uvs[2], {34 / 64.f, 34 / 64.f}, "mesh");

    // A mesh's texture coordinates are those of the untrimmed picture.
    expectNear(atlas.regions.at("hat").onPage({0.1f, 0.4f}), {50, 130}, "kept corner");
}

TEST(Bones, SkinsDressSlotsAndTheDefaultSkinComesLast) {
    auto data = read(R"({'bones': [{'name': 'root'}], 'slots': [{'name': 's', 'bone': 'root', 'attachment': 'top'}],
        'skins': [{'name': 'default', 'attachments': {'s': {'top': {'path': 'hat'}, 'plain': {'path': 'scarf'}}}},
            {'name': 'winter', 'attachments': {'s': {'top': {'path': 'scarf'}}}}]})");
    Pose pose(data);
    EXPECT_EQ(pose.slots[0].shown->page, 0);
    // The slot goes on showing the look called top, but this is now looked up in the winter skin
    // first, which has a picture from the other page for it.
    pose.wear(&data->skins.at("winter"));
    EXPECT_EQ(pose.slots[0].shown->page, 1);
    // The winter skin has no plain, so the default skin has to supply it.
    pose.show(0, data->looks.at("plain"));
    EXPECT_EQ(pose.slots[0].shown, data->skins.at("default").find(0, data->looks.at("plain")));
}

TEST(Bones, MeshesFollowSeveralBonesAndBend) {
    // Each point in the weighted mesh starts with its number of bones, followed by bone, x, y and
    // weight for each of them. The linked mesh stands before the one it refers to, so links can't
    // be resolved while the meshes are being read one by one.
    auto data = read(R"({'bones': [{'name': 'root'}, {'name': 'a', 'parent': 'root', 'x': 100}],
        'slots': [{'name': 's', 'bone': 'root', 'attachment': 'linked'}],
        'skins': [{'name': 'default', 'attachments': {'s': {
            'linked': {'type': 'linkedmesh', 'path': 'hat', 'parent': 'm'},
            'm': {'type': 'mesh', 'path': 'scarf', 'uvs': [0, 0, 1, 0, 1, 1], 'triangles': [0, 1, 2],
                'vertices': [1, 0, 1, 2, 1,  2, 0, 10, 0, 0.5, 1, 0, 0, 0.5,  1, 1, 5, 5, 1]}}}}],
        'animations': {'bend': {'deform': {'default': {'s': {'m': [{'vertices': []}, {'time': 1, 'offset': 4, 'vertices': [20, 40]}]}}},
                                'bones': {'a': {'translate': [{'time': 0, 'x': 10}]}}}}})");
    auto pose = posed(data, "bend", 0.5f);
    auto at = corners(pose);
    expectNear(at[0], {1, 2}, "one bone");
    // Deformations count only x and y, not bones and weights: offset 4 is the second point's place
    // on its second bone. Half way to the key this is moved by (10, 20). Bone a stands at 100 +
    // 10, so the halves are 10 / 2 + 120 / 2 = 65 across and 20 / 2 = 10 up.
    expectNear(at[1], {10 / 2.f + 120 / 2.f, 10}, "half of each, and bent");
    expectNear(at[2], {115, 5}, "the other bone");
    // The linked mesh bends by the keys of m, but keeps its own picture, the hat on the first
    // page.
    EXPECT_EQ(pose.slots[0].shown->page, 0);

    // Before its first key a mesh has its own shape, even if another mesh of its slot is deformed.
    auto two = read(R"({'bones': [{'name': 'root'}], 'slots': [{'name': 's', 'attachment': 'b'}],
        'skins': {'default': {'s': {'a': {'type': 'mesh', 'path': 'scarf', 'uvs': [0, 0], 'vertices': [0, 0]}, 'b': {'type': 'mesh', 'path': 'scarf', 'uvs': [0, 0], 'vertices': [1, 2]}}}}, 'animations': {'bent': {'deform': {'default': {'s': {'b': [{'vertices': [9]}]}}}},
            'late': {'deform': {'default': {'s': {'a': [{'vertices': [5]}], 'b': [{'time': 1, 'vertices': [7]}]}}}}}})");
    // The key has a single number, so only x changes: 1 + 9. The missing y counts as no change.
    auto late = posed(two, "bent", 0);
    expectNear(corners(late)[0], {10, 2}, "bent");
    // The same pose is used again: the 9 from the round before must be gone, although the new
    // animation has no key for this mesh yet.
    late.beginRound();
    late.apply(two->animations.at("late"), 0.5f, 1);
    expectNear(corners(late)[0], {1, 2}, "not yet");
}

TEST(Bones, DrawingOrderChangesByPlaces) {
    auto data = read(R"({'bones': [{'name': 'root'}], 'slots': [{'name': 'a'}, {'name': 'b'}, {'name': 'c'}, {'name': 'd'}],
        'animations': {'x': {'drawOrder': [{'offsets': [{'slot': 'a', 'offset': 2}]}, {'time': 1, 'offsets': [{'slot': 'b', 'offset': 2}, {'slot': 'd', 'offset': -3}]}, {'time': 2}]}}})");
    // Slot a moves from place 0 to 2; the slots not named fill the free places in their usual
    // order.
    EXPECT_EQ(posed(data, "x", 0.5f).order, (std::vector{1, 2, 0, 3}));
    // Offsets count from the order of the setup, not from the previous key: b goes from 1 to 3, d
    // from 3 to 0, and a and c fill the places between.
    EXPECT_EQ(posed(data, "x", 1.5f).order, (std::vector{3, 0, 2, 1}));
    EXPECT_EQ(posed(data, "x", 2).order, (std::vector{0, 1, 2, 3}));
}

TEST(Bones, ArmsReachTheirTarget) {
    // Both bones are 70.71 long, so the arm reaches 141.42, and a target 100 away bends it at a
    // right angle with the elbow at 50. The softness of 20 works before and behind the full reach:
    // at 121 the hand is still on its target, at 141.42 it is 5 short, and at 162 the arm is
    // straight. NAN means that the elbow isn't checked.
    struct Case { const char* what; float x, y; const char *arm, *ik; Point hand, elbow; } cases[] = {
        {"bends up", 100, 0, "", "", {100, 0}, {50, -50}},
        {"bends down", 100, 0, "", "'bendPositive': false", {100, 0}, {50, 50}},
        {"too far", 0, 300, "", "", {0, 141.42f}, {0, 70.71f}},
        {"stretched", 0, 300, "", "'stretch': true", {0, 300}, {0, 150}},
        {"uneven", 60, 80, "'scaleY': 0.5", "", {60, 80}, {NAN, 0}},
        {"mirrored", 60, 80, "'scaleY': -1", "", {60, 80}, {NAN, 0}},
        {"backwards", 60, 80, "'scaleX': -1", "", {60, 80}, {NAN, 0}},
        {"turned before", -60, 80, "'rotation': 200", "", {-60, 80}, {NAN, 0}},
        {"soft, near", 121, 0, "", "'softness': 20", {121, 0}, {NAN, 0}},
        {"soft, at its end", 141.42f, 0, "", "'softness': 20", {136.42f, 0}, {NAN, 0}},
        {"soft, straight", 162, 0, "", "'softness': 20", {141.42f, 0}, {70.71f, 0}},
    };
    for (auto& c : cases) {
        auto comma = [](const char* s) { return *s ? std::string(", ") + s : ""; };
        Pose pose(read(fmt::format(R"({{'bones': [{{'name': 'root', 'rotation': 30}}, {{'name': 'target', 'parent': 'root', 'transform': 'onlyTranslation'}},
            {{'name': 'arm', 'parent': 'root', 'length': 70.71{}}}, {{'name': 'hand', 'parent': 'arm', 'x': 70.71, 'length': 70.71, 'rotation': 5}},
            {{'name': 'tip', 'parent': 'hand', 'x': 70.71}}], 'ik': [{{'name': 'reach', 'bones': ['arm', 'hand'], 'target': 'target'{}}}]}})", comma(c.arm), comma(c.ik))));
        float cos = std::cos(radians(30)), sin = std::sin(radians(30));
        // The target hangs on a root turned by 30 degrees, so its wanted place is turned back by
        // 30 first. Joints have to be set before bones() is asked for, as the matrices are worked
        // out from them.
        pose.joints[1].at = {c.x * cos + c.y * sin, c.y * cos - c.x * sin};
        auto& bones = pose.bones();
        // The tip is a bone at the end of the hand, so its place shows where the arm reaches; the
        // hand's own place is the elbow.
        expectNear({bones[4].tx, bones[4].ty}, c.hand, c.what, 0.1f);
        if (!std::isnan(c.elbow.x)) expectNear({bones[3].tx, bones[3].ty}, c.elbow, c.what, 0.1f);
    }
    // Inverse kinematics with a single bone: it turns to the target, or half way with a mix of a half.
    Pose one(read(R"({'bones': [{'name': 'root'}, {'name': 'target', 'x': 10, 'y': 10}, {'name': 'eye', 'x': 10}],
        'ik': [{'name': 'look', 'bones': ['eye'], 'target': 'target', 'mix': 0.5}]})"));
    auto& eye = one.bones()[2];
    // The target is straight above the eye, at 90 degrees, and the mix of 0.5 leaves half of the
    // turn.
    EXPECT_NEAR(degrees(std::atan2(eye.b, eye.a)), 45, 0.01f);
}

TEST(Bones, CopyTheTransformsOfOthersInTheirOrder) {
    const char* json = R"({'bones': [{'name': 'root'}, {'name': 'leader', 'parent': 'root', 'x': 50, 'rotation': 40, 'scaleX': 3},
            {'name': 'mid', 'parent': 'root', 'rotation': -20}, {'name': 'copy', 'parent': 'mid', 'x': 10}, {'name': 'child', 'parent': 'copy', 'x': 1}],
        'transform': [{'name': 't', 'order': 1, 'bones': ['copy'], 'target': 'leader', 'rotation': 10, 'x': 2, 'rotateMix': %, 'translateMix': 0.5, 'scaleMix': 1, 'shearMix': 0 EXTRA}]})";
    // Only what is added at the end of the constraint differs between the two poses. It starts
    // with a comma, as it continues an object.
    auto pose = [&](const char* extra) {
        std::string text = json;
        text.replace(text.find("EXTRA"), 5, extra);
        text.replace(text.find('%'), 1, "0.5");
        return Pose(read(text));
    };
    auto inSpace = pose("");
    auto& m = inSpace.bones()[3];
    // The leader's 40 degrees and the constraint's own 10 make 50. The copy stands at -20, so a
    // mix of a half leads to 15.
    EXPECT_NEAR(degrees(std::atan2(m.b, m.a)), (-20 + 50) / 2, 0.01f);
    EXPECT_NEAR(std::hypot(m.a, m.b), 3, 0.01f);
    // The constraint's x of 2 is measured in the leader's space, which is stretched by 3: 6 points
    // along its 40 degrees. Without the constraint the copy would be 10 along the -20 degrees of
    // mid.
    Point before{10 * std::cos(radians(-20)), 10 * std::sin(radians(-20))}, there{50 + 6 * std::cos(radians(40)), 6 * std::sin(radians(40))};
    expectNear({m.tx, m.ty}, (before + there) / 2, "half way");
    // Its child has to be placed after the constraint has moved the copy, or it would stay behind
    // at the old place.
    expectNear({inSpace.bones()[4].tx, inSpace.bones()[4].ty}, m * Point{1, 0}, "what hangs on it follows");

    auto inJoints = pose(", 'local': true, 'relative': true");
    auto& r = inJoints.bones()[3];
    // Here the leader's joint is added instead of approached: half of 40 + 10 is 25, on top of the
    // copy's own 0 and the -20 of its parent.
    EXPECT_NEAR(degrees(std::atan2(r.b, r.a)), -20 + 25, 0.01f);
    EXPECT_NEAR(std::hypot(r.a, r.b), 3, 0.01f);
}

TEST(Bones, FollowOthersInAMirrorToo) {
    // Each kind of constraint has a part: a leg of two bones, an eye of one, a copied transform
    // and two bones on a path. They work with angles, whose sense is reversed in a mirror, so a
    // knee could easily bend to the wrong side.
    const char* json = R"({'bones': [{'name': 'root', 'scaleY': %}, {'name': 'hip', 'parent': 'root', 'x': 10, 'y': 60, 'rotation': 15},
            {'name': 'thigh', 'parent': 'hip', 'rotation': -100, 'length': 50}, {'name': 'shin', 'parent': 'thigh', 'x': 50, 'length': 45, 'rotation': 20},
            {'name': 'goal', 'parent': 'root', 'x': 40, 'y': 20, 'rotation': 30, 'scaleX': 1.5, 'shearY': 12},
            {'name': 'eye', 'parent': 'hip', 'x': 20, 'y': 30, 'length': 15, 'shearX': 5}, {'name': 'copy', 'parent': 'hip', 'x': -20, 'rotation': 50},
            {'name': 'car', 'parent': 'hip', 'length': 20}, {'name': 'trailer', 'parent': 'car', 'x': 20, 'length': 20}],
        'slots': [{'name': 'road', 'bone': 'hip', 'attachment': 'road'}],
        'skins': {'default': {'road': {'road': {'type': 'path', 'vertexCount': 6, 'vertices': [-9, 0, 0, 0, 30, 10, 50, 30, 70, 40, 90, 50]}}}},
        'ik': [{'name': 'leg', 'bones': ['thigh', 'shin'], 'target': 'goal', 'bendPositive': false}, {'name': 'look', 'bones': ['eye'], 'target': 'goal', 'mix': 0.7}],
        'transform': [{'name': 'like', 'bones': ['copy'], 'target': 'goal', 'rotation': 20, 'x': 5, 'y': 7, 'shearY': 15, 'rotateMix': 0.5, 'translateMix': 0.3, 'shearMix': 0.6}],
        'path': [{'name': 'drive', 'bones': ['car', 'trailer'], 'target': 'road', 'position': 0.1, 'rotation': 10}]})";
    auto standing = [&](const char* side) {
        std::string text = json;
        // The bones are returned as a copy, since the Pose they belong to ends with this
        // statement.
        return Pose(read(text.replace(text.find('%'), 1, side))).bones();
    };
    auto plain = standing("1"), mirrored = standing("-1");
    for (size_t i = 1; i < plain.size(); i++) {
        // The mirrored figure is the plain one with y turned round in the picture: both axes and
        // the place of each bone keep x and change the sign of y.
        auto &one = plain[i], &other = mirrored[i];
        expectNear({other.a, other.b}, {one.a, -one.b}, fmt::format("x axis of {}", i));
        expectNear({other.c, other.d}, {one.c, -one.d}, fmt::format("y axis of {}", i));
        expectNear({other.tx, other.ty}, {one.tx, -one.ty}, fmt::format("place of {}", i), 0.1f);
    }
}

TEST(Bones, SpreadAlongAPath) {
    // From (10, 0) straight to the right for 100, then up for 100.
    auto train = [](const char* constraint) {
        // The nine points are three knots, each with a handle before and after it, and the lengths
        // are sums from the start. The handles aren't at thirds, so equal steps of the curve's
        // parameter aren't equal distances: the path has to be measured.
        return read(std::string(R"({'bones': [{'name': 'root', 'x': 10}, {'name': 'a', 'length': 30}, {'name': 'b', 'length': 30}, {'name': 'c', 'length': 30}],
            'slots': [{'name': 's', 'bone': 'root', 'attachment': 'p'}],
            'skins': {'default': {'s': {'p': {'type': 'path', 'vertexCount': 9, 'lengths': [100, 200],
                'vertices': [-9, 0, 0, 0, 30, 0,  70, 0, 100, 0, 100, 30,  100, 70, 100, 100, 100, 110]}}}},
            'path': [{'name': 'p', 'bones': ['a', 'b', 'c'], 'target': 's', )") + constraint + "}]}");
    };
    // A position of 0.1 is 20 of the 200, and the bones' lengths of 30 space them. With fixed
    // values the bones stand at 80, 120 and 160, the last two past the bend, 20 and 60 up. From
    // the end of the path the chain goes straight on. In the last row each bone goes only half way
    // from 0, and doesn't turn.
    struct Case { const char* constraint; Point a, b, c; float turnA, turnB; } cases[] = {
        {"'position': 0.1", {30, 0}, {60, 0}, {90, 0}, 0, 0},
        {"'position': 80, 'positionMode': 'fixed', 'spacing': 40, 'spacingMode': 'fixed', 'rotation': 5", {90, 0}, {110, 20}, {110, 60}, 5, 95},
        {"'position': 0, 'spacing': 0.5, 'spacingMode': 'percent', 'rotateMode': 'chainScale'", {10, 0}, {110, 0}, {110, 100}, 0, 90},
        {"'position': 1, 'rotateMode': 'chain'", {110, 100}, {110, 130}, {110, 160}, 90, 90},
        {"'position': 0.1, 'translateMix': 0.5, 'rotateMix': 0", {15, 0}, {30, 0}, {45, 0}, 0, 0},
    };
    for (auto& c : cases) {
        Pose pose(train(c.constraint));
        auto& bones = pose.bones();
        auto place = [&](int i) { return Point{bones[i].tx, bones[i].ty}; };
        expectNear(place(1), c.a, c.constraint, 0.3f);
        expectNear(place(2), c.b, c.constraint, 0.3f);
        expectNear(place(3), c.c, c.constraint, 0.3f);
        // In the second row the constraint's rotation of 5 comes on top of the path's direction: 0
        // before the bend and 90 after it.
        EXPECT_NEAR(degrees(std::atan2(bones[1].b, bones[1].a)), c.turnA, 0.1f) << c.constraint;
        EXPECT_NEAR(degrees(std::atan2(bones[2].b, bones[2].a)), c.turnB, 0.1f) << c.constraint;
    }
}

TEST(Bones, ComeFromFilesAndTheirPagesMayBePremultiplied) {
    Folder folder;
    files::write(folder / "ball.json", R"({"slots": [{"name": "s", "attachment": "ball"}], "skins": {"default": {"s": {"ball": {"x": 2, "y": 1}}}}})");
    // A byte order mark and Windows line ends must not become part of the names or numbers. Size 4
    // x 2 without an original size means that nothing was trimmed.
    files::write(folder / "ball.atlas", "\xEF\xBB\xBFpage.png\r\nformat: RGBA8888\r\nfilter: Nearest,Nearest\r\nball\r\n  rotate: false\r\n  xy: 0, 0\r\n  size: 4, 2\r\n");   // without the page's size
    // Both pages must look the same on black: 100 is taken as already multiplied, and 200 becomes
    // 200 * 128 / 255, about 100.
    for (int red : {100, 200}) {   // with an alpha of 128, premultiplied colours can't be above that: 200 isn't
        Image page(4, 2, {red, 0, 0, 128});
        // Its red is above its alpha of 0. If this pixel counted, the first page would be taken
        // for one that isn't premultiplied, and its 100 would come out as 50.
        page.set(3, 1, {99, 0, 0, 0});   // what is clear may have any colour
        ASSERT_TRUE(page.savePng(folder / "page.png"));
        // The second round writes another picture under the same path, so what was loaded from it
        // before has to go.
        Texture::forget(folder / "page.png");
        auto ball = Skeleton::create(folder / "ball");
        EXPECT_EQ(ball->box(), Rect(0, 0, 4, 2));
        auto canvas = Canvas::create(4, 2);
        canvas->wipe(black);
        canvas->paint(ball);
        EXPECT_NEAR(canvas->read().at(0, 0).r, 100, 1);
        EXPECT_EQ(canvas->read().at(3, 1).r, 0);
        // The page's filter, Nearest, comes from the atlas file and has to reach the texture.
        EXPECT_FALSE(Texture::file(folder / "page.png")->smooth);
    }
    files::remove(folder.path);
    // With its files gone the skeleton is empty, but can still be created and asked for its box.
    EXPECT_EQ(Skeleton::create(folder / "ball")->box().size(), Size());
}

TEST(Bones, ShowOtherPicturesOnThisSkeletonAlone) {
    Image quarters(2, 2);
    const Color colors[] = {{255, 0, 0}, {0, 255, 0}, {0, 0, 255}, {255, 255, 0}};
    for (int i = 0; i < 4; i++) quarters.set(i % 2, i / 2, colors[i]);
    auto texture = Texture::from(quarters);
    // Two pixels are stretched over 20. Without smoothing, each quarter keeps its plain colour up
    // to the edge, and colours can be compared exactly.
    texture->smooth = false;
    auto data = read(R"({'bones': [{'name': 'root'}], 'slots': [{'name': 'face', 'attachment': 'heads/round'}, {'name': 'empty'}],
        'skins': {'default': {'face': {'heads/round': {'x': 20, 'y': 20, 'width': 20, 'height': 20}, 'scarf': {}}}},
        'animations': {'1': {'slots': {'face': {'color': [{'color': 'ffffffff'}, {'time': 1, 'color': 'ffffffff'}]}}},
            '2': {'slots': {'face': {'attachment': [{'name': 'scarf'}, {'time': 1, 'name': 'heads/round'}]}}}}})");
    auto one = Skeleton::of(data), other = Skeleton::of(data);
    EXPECT_TRUE(one->setPicture("face", Frame::whole(texture)));
    // False tells that nothing was changed: a slot without a picture, an unknown slot and a file
    // that doesn't exist.
    EXPECT_FALSE(one->setPicture("empty", Frame::whole(texture)));
    EXPECT_FALSE(one->setPicture("nose", Frame::whole(texture)));
    EXPECT_FALSE(one->setPicture("face", "no such file.png"));

    auto canvas = Canvas::create(40, 40);
    auto look = [&](Skeleton* figure) {
        canvas->wipe();
        canvas->paint(figure);
        auto image = canvas->read();
        // The face covers 10 to 30 both ways, so these four places lie in the middle of its
        // quarters, the upper row first.
        return std::vector{image.at(15, 15), image.at(25, 15), image.at(15, 25), image.at(25, 25)};
    };
    std::vector upright(colors, colors + 4);
    EXPECT_EQ(look(one), upright);
    // Both figures share the same data, so the new picture must be kept with the figure and not
    // written into it.
    EXPECT_EQ(look(other), std::vector(4, clear));
    one->playAfresh("1", true);
    one->advance(3);
    EXPECT_EQ(look(one), upright);
    one->playAfresh("2");
    // The new picture belongs to the look it replaced, not to the slot: while the slot shows the
    // scarf there is nothing to see, and it is back once the animation returns to that look.
    EXPECT_EQ(look(one), std::vector(4, clear));
    one->advance(1);
    EXPECT_EQ(look(one), upright);

    // A listener changes what is seen at its moment: at the start still the old face, at an event the new one.
    auto listening = Skeleton::of(read(R"({'bones': [{'name': 'root'}], 'slots': [{'name': 'face', 'attachment': 'scarf'}], 'skins': {'default': {'face': {'scarf': {'x': 16, 'y': 16}, 'heads/round': {'x': 20, 'y': 20, 'width': 20, 'height': 20}}}},
        'animations': {'late': {'slots': {'face': {'attachment': [{'name': null}, {'time': 1, 'name': 'heads/round'}, {'time': 2, 'name': 'scarf'}]}}, 'events': [{'time': 1, 'name': 'face_change'}]}}})"));
    listening->onEvent([&](auto&) { EXPECT_TRUE(listening->setPicture("face", Frame::whole(texture))); });
    listening->onStart([&](auto&) { EXPECT_TRUE(listening->setPicture("face", Frame::whole(Texture::from(Image(1, 1, colors[0]))))); });
    // The start is reported while the slot still shows the scarf of its setup, so red goes to the
    // scarf. Then the first key hides the face.
    listening->play("late");
    EXPECT_EQ(look(listening), std::vector(4, clear));
    // The event and the change of the picture both lie at 1. The pose has to reach that moment
    // before the listener is called, or the colours would go to the wrong look.
    listening->advance(1.5f);
    EXPECT_EQ(look(listening), upright);
    // At 2.5 the scarf is shown again, still in the red it got at the start.
    listening->advance(1);
    EXPECT_EQ(look(listening), std::vector(4, colors[0]));

    one->setSlotAlpha("face", 0);
    EXPECT_EQ(look(one), std::vector(4, clear));
    // The setup pose brings back the slot's opacity, but the replaced picture stays.
    one->toSetupPose();
    EXPECT_EQ(look(one), upright);
}

TEST(Bones, SlotsMixLikeLightAndHaveAColourForTheirDarkParts) {
    // Multiplying gives 100 * 51 / 255 = 20, and screen 51 + 51 - 51 * 51 / 255, about 92. With a
    // dark colour, the brightness of 204 / 255 = 0.8 takes 0.8 of the light colour and 0.2 of the
    // dark one: 204 red and 51 blue. When the slot's alpha is 0, its dark colour must not show
    // either.
    struct Case { const char* slot; Color below, picture, seen; } cases[] = {
        {"'blend': 'normal'", {100, 0, 0}, {0, 50, 0, 255}, {0, 50, 0}},
        {"'blend': 'additive'", {100, 0, 0}, {0, 50, 0, 255}, {100, 50, 0}},
        {"'blend': 'multiply'", {100, 100, 0}, {255, 51, 0, 255}, {100, 20, 0}},
        {"'blend': 'screen'", {51, 0, 0}, {51, 0, 255, 255}, {92, 0, 255}},
        {"'color': 'ff8000ff'", {0, 0, 0}, {200, 200, 200, 255}, {200, 100, 0}},
        {"'color': 'ff0000ff', 'dark': '0000ff'", {0, 0, 0}, {204, 204, 204, 255}, {204, 0, 51}},
        {"'color': 'ff000000', 'dark': '0000ff'", {9, 9, 9}, {204, 204, 204, 255}, {9, 9, 9}},
    };
    for (auto& c : cases) {
        auto figure = Skeleton::of(read(fmt::format("{{'bones': [{{'name': 'root'}}], 'slots': [{{'name': 's', 'attachment': 'scarf', {}}}], 'skins': {{'default': {{'s': {{'scarf': {{}}}}}}}}}}", c.slot)));
        // A single pixel is stretched over the scarf's 32 x 32, which covers the whole canvas.
        figure->setPicture("s", Frame::whole(Texture::from(Image(1, 1, c.picture))));
        auto canvas = Canvas::create(2, 2);
        canvas->wipe(c.below);
        canvas->paint(figure);
        auto seen = canvas->read().at(0, 0);
        EXPECT_NEAR(seen.r, c.seen.r, 1) << c.slot;
        EXPECT_NEAR(seen.g, c.seen.g, 1) << c.slot;
        EXPECT_NEAR(seen.b, c.seen.b, 1) << c.slot;
    }
}

TEST(Bones, ClippingPolygonsMayHaveDents) {
    // A U of 30 x 30: its middle is open at the top. The second slot is clipped too, the last isn't.
    auto figure = Skeleton::of(read(R"({'bones': [{'name': 'root'}], 'slots': [{'name': 'u', 'attachment': 'u'}, {'name': 'a', 'attachment': 'scarf'}, {'name': 'b', 'attachment': 'scarf'}, {'name': 'c', 'attachment': 'scarf'}],
        'skins': {'default': {'u': {'u': {'type': 'clipping', 'end': 'b', 'vertexCount': 8, 'vertices': [0, 0, 30, 0, 30, 30, 20, 30, 20, 10, 10, 10, 10, 30, 0, 30]}},
            'a': {'scarf': {'x': 20, 'y': 20, 'width': 40, 'height': 40}}, 'b': {'scarf': {'x': 5, 'y': 35, 'width': 10, 'height': 10}}, 'c': {'scarf': {'x': 35, 'y': 35, 'width': 10, 'height': 10}}}}})"));
    for (auto slot : {"a", "b", "c"}) EXPECT_TRUE(figure->setPicture(slot, Frame::whole(Texture::from(Image(1, 1, white)))));
    auto canvas = Canvas::create(40, 40);
    for (float side : {1.0f, -1.0f}) {   // also when it is mirrored
        // Mirroring reverses the direction in which the polygon runs. The position of 40 brings
        // the figure back onto the canvas.
        figure->scale = {side, 1};
        figure->position = {side < 0 ? 40 : 0, 0};
        canvas->wipe();
        canvas->paint(figure);
        auto image = canvas->read();
        // Three places lie in the arms and the bottom of the U; then come its hollow and a place
        // beside it. (5, 35) is in slot b, which is wholly above the U, and (35, 35) in slot c,
        // after the end of the clipping.
        struct { int x, y; bool seen; } cases[] = {{5, 25, true}, {25, 25, true}, {15, 5, true}, {15, 20, false}, {35, 5, false}, {5, 35, false}, {35, 35, true}};
        // Rows of an image count from the top while the skeleton's y points up, hence 39 - y.
        for (auto [x, y, seen] : cases) EXPECT_EQ(image.at(side < 0 ? 39 - x : x, 39 - y).a, seen ? 255 : 0) << x << ", " << y;
    }
}

TEST(Bones, AClippingThatEndsAtItselfClipsAllAfterIt) {
    auto figure = Skeleton::of(read(R"({'bones': [{'name': 'root'}],
        'slots': [{'name': 'u', 'attachment': 'u'}, {'name': 'a', 'attachment': 'scarf'}],
        'skins': {'default': {'u': {'u': {'type': 'clipping', 'end': 'u', 'vertexCount': 4, 'vertices': [0, 0, 20, 0, 20, 40, 0, 40]}},
            'a': {'scarf': {'x': 20, 'y': 20, 'width': 40, 'height': 40}}}}})"));
    // The picture covers the whole 40 x 40, so its missing right half can only come from the
    // polygon, which ends at 20.
    figure->setPicture("a", Frame::whole(Texture::from(Image(1, 1, white))));
    auto image = Canvas::snapshot(figure, {40, 40});
    EXPECT_EQ(image.at(10, 20).a, 255);
    EXPECT_EQ(image.at(30, 20).a, 0);
}

TEST(Bones, BrokenFilesHarmNobody) {
    // After texts that are empty, cut off or of the wrong types come names that lead nowhere, a
    // triangle with a point 7 of two, a bone 99, a mesh linked to itself, which could be followed
    // endlessly, and a drawing order beyond the only slot.
    for (const char* json : {"", "[]", "{'bones': [", "{'bones': 3, 'slots': {}, 'skins': 'x', 'animations': []}",
             "{'bones': [{'name': 'a', 'parent': 'nobody'}], 'slots': [{'name': 's', 'bone': 'lost', 'attachment': 'gone'}], 'ik': [{'bones': ['x'], 'target': 'a'}]}",
             "{'slots': [{'name': 's', 'attachment': 'm'}], 'skins': {'default': {'s': {'m': {'type': 'mesh', 'path': 'hat', 'uvs': [0, 0, 1, 1], 'triangles': [0, 1, 7], 'vertices': [0, 0, 1, 1]}}}}}",
             "{'slots': [{'name': 's', 'attachment': 'm'}], 'skins': {'default': {'s': {'m': {'type': 'mesh', 'path': 'hat', 'uvs': [0, 0], 'triangles': [0, 0, 0], 'vertices': [1, 99, 0, 0, 1]}}}}}",
             "{'slots': [{'name': 's', 'attachment': 'm'}], 'skins': {'default': {'s': {'m': {'type': 'linkedmesh', 'path': 'hat', 'parent': 'm'}}}}, 'animations': {'a': {'drawOrder': [{'offsets': [{'slot': 's', 'offset': 9}]}]}}}"}) {
        auto figure = Skeleton::of(read(json));
        // Most of these figures have no such animation, so asking for it has to be harmless, too.
        figure->play("a");
        figure->advance(1);
        EXPECT_EQ(figure->box().size(), Size()) << json;
    }
}
