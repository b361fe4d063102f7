/*
 * Draws on the sketchbook's page by dragging over fixed points, then judges the result by the
 * colours in a snapshot of the scene. The walk rubs, draws with three crayons and keeps the page;
 * the tests go through undo, redo, bin and save, with a host of their own where saving has to
 * fail. Saving takes two steps, the button and then a yes to its question, which keepThePage does
 * together.
 */
#include "Mirel/art/GameSketchBook.h"
#include "Walk.h"

namespace {
using enum Theme;
constexpr Point red{428, 40}, undo{61, 46}, redo{143, 46}, bin{226, 46}, save{309, 46};

// The half second lets the question come up before its answer is pressed, and the answer is found
// by its text, so it has to be in the child's language.
void keepThePage(Child& child) { child.tap(save).wait(0.5f).press(child.language == Language::Korean ? "네" : "Yes"); }

const Walk walk{"sketchbook", {Mirel, 3, 1}, [](Child& child) {
    child.wait(1).look("a new page").rub(Rect(200, 150, 300, 400)).look("rubbed free");
    // Crayons lie 96 apart, at x = 428, 524 and 620, and their circles have radii of 60, 110 and
    // 160, so none covers another.
    for (int crayon = 0; crayon < 3; crayon++) child.tap(red + Point(96 * crayon, 0)).wait(0.3f).circle({700, 350}, 60 + 50 * crayon);
    child.look("three crayons").tap(save).wait(0.6f).look("shall it be kept");
    child.press(child.language == Language::Korean ? "네" : "Yes").wait(0.8f).look("it is kept");
}};
}

TEST(SketchBook, HasFifteenPages) {
    Child child({Mirel, 3, 1});
    for (int page = 0; page < 15; page++) {
        child.begin();
        child.wait(1);
        keepThePage(child);
        child.end();
        child.again();
    }
}

TEST(SketchBook, PaintsGoesBackAndKeepsThePage) {
    auto driver = play({Mirel, 3, 1});
    auto game = driver.first<GameSketchBook>();
    constexpr Point paper{512, 560};
    // Points count y from the bottom but the rows of a snapshot from the top, hence the height
    // less 560.
    auto colour = [&] { return Canvas::snapshot(engine().scene(), engine().view).at(int(paper.x), int(engine().view.height - paper.y)); };
    driver.wait(2);
    auto blank = colour();
    // The stroke runs from x = 400 to 600 at the height of the paper point, so it crosses the
    // place where colour() looks, x = 512.
    driver.tap(red).wait(0.3f).drag({400, paper.y}, {600, paper.y}).wait(0.2f);
    auto painted = colour();
    EXPECT_NE(painted, blank);
    driver.tap(undo).wait(0.2f);
    EXPECT_EQ(colour(), blank);
    driver.tap(redo).wait(0.2f);
    EXPECT_EQ(colour(), painted);
    driver.tap(save).wait(0.5f).press("Yes").until([&] { return game->isEnding; }, 5);
}

TEST(SketchBook, APageThatCannotBeSavedStaysForASecondTry) {
    // Static, so that the pointer given to host does not outlive what it points to.
    static struct : ScriptedHost {
        bool hasRoom = false;
        bool savePhotoZoneImage(const std::string&) override { return hasRoom; }
    } album;
    Child child({Mirel, 3, 1});
    // Both rounds fail at the first try; the second try succeeds in the first round and fails once
    // more in the second.
    for (bool hasRoomThen : {true, false}) {
        child.begin();
        // Set anew in each round, after begin().
        host = &album;
        album.hasRoom = false;
        child.wait(1);
        keepThePage(child);
        child.untilShown("could not be saved", 2).wait(3);
        EXPECT_FALSE(child.game()->isEnding);
        album.hasRoom = hasRoomThen;
        keepThePage(child);
        child.end();
        child.again();
    }
}

TEST(SketchBook, GoesBackFourSteps) {
    auto driver = play({Mirel, 3, 1});
    auto stripe = [](int i) { return Point(512, 570 - i * 40); };
    // One letter for each stripe, x if at least one of ten points along it has exactly the
    // crayon's red, else a dot.
    auto painted = [&] {
        auto view = Canvas::snapshot(engine().scene(), engine().view);
        std::string all(6, '.');
        for (int i = 0; i < 6; i++)
            for (int x = 460; x < 560; x += 10)            // a line of the picture may lie over some of it
                if (view.at(x, int(engine().view.height - stripe(i).y)) == Color(237, 60, 75)) all[i] = 'x';
        return all;
    };
    auto press = [&](Point button, int times) { while (times--) driver.tap(button).wait(0.2f); };
    driver.wait(2).tap(red).wait(0.3f);
    for (int i = 0; i < 6; i++) driver.drag(stripe(i) - Point(60, 0), stripe(i) + Point(60, 0)).wait(0.2f);
    EXPECT_EQ(painted(), "xxxxxx");
    // Nine presses take back four stripes at most, so the first two of the six stay; nine redos
    // bring back just those four.
    press(undo, 9);
    EXPECT_EQ(painted(), "xx....");
    press(redo, 9);
    EXPECT_EQ(painted(), "xxxxxx");
    press(bin, 2);                                         // the second is no step of its own
    EXPECT_EQ(painted(), "......");
    // The first undo brings back what the bin cleared, the second takes away the last stripe.
    press(undo, 2);
    // A new stroke after an undo has to drop the steps that could be redone. Were they still
    // there, the redos below would empty the bin again and leave "......".
    driver.drag(stripe(5) - Point(60, 0), stripe(5) + Point(60, 0)).wait(0.2f);
    press(redo, 3);                                        // what was taken back is gone for good
    EXPECT_EQ(painted(), "xxxxxx");
}
