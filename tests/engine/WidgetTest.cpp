#include "Playing.h"
#include "device/Files.h"
#include "draw/Canvas.h"
#include "widget/Widgets.h"

struct Widgets : Playing {
    std::string told;

    void SetUp() override {
        files::setPackage("build/content/package");
        Playing::SetUp();
    }
    void down(Point at, long finger = 0) { engine().touchBegan(finger, at); steps(1); }
    void move(Point at, long finger = 0) { engine().touchMoved(finger, at); steps(1); }
    void up(Point at, long finger = 0) { engine().touchEnded(finger, at); steps(1); }
    void tap(Point at) { down(at); up(at); }
    std::string tellings() { return std::exchange(told, ""); }

    // Two areas side by side, "a" around (100, 100) and "b" around (200, 100).
    Menu* menu() {
        auto menu = scene->add(Menu::create());
        for (int i = 0; i < 2; i++) {
            std::string name(1, char('a' + i));
            menu->add(MenuItem::area({80, 80}, [this, name](MenuItem*) { told += name; }), {100 + 100 * i, 100})->name = name;
        }
        return menu;
    }
};

TEST_F(Widgets, AMenuItemIsPressedWhereTheFingerWentDownAndUp) {
    auto items = menu();
    auto a = items->child<MenuItem>("a");
    tap({100, 100});
    EXPECT_EQ(tellings(), "a");

    down({100, 100});
    EXPECT_TRUE(a->isHeld());
    move({200, 100});
    EXPECT_FALSE(a->isHeld());
    up({200, 100});
    EXPECT_EQ(tellings(), "");                   // neither: it began on one and ended on the other
    down({100, 100});
    move({300, 300});
    move({110, 110});
    up({110, 110});
    EXPECT_EQ(tellings(), "a");

    down({135, 100});
    move({150, 100});
    up({150, 100});
    EXPECT_EQ(tellings(), "a");                  // a small finger rolls a little

    down({100, 100});
    down({200, 100}, 1);                         // a second finger is not minded
    up({200, 100}, 1);
    up({100, 100});
    EXPECT_EQ(tellings(), "a");

    down({100, 100});
    engine().touchCancelled(0);
    steps(1);
    tap({200, 100});
    EXPECT_EQ(tellings(), "b");
}

TEST_F(Widgets, WhatIsHiddenOrDisabledLetsTheFingerPass) {
    auto below = menu();
    auto items = menu();
    for (auto& kid : below->children()) static_cast<MenuItem*>(kid.get())->onPress = [this](auto) { told += "below"; };
    auto a = items->child<MenuItem>("a");
    bool* switches[]{&items->visible, &items->enabled, &a->visible, &a->enabled};
    for (auto on : switches) {
        tap({100, 100});
        EXPECT_EQ(tellings(), "a");
        *on = false;
        tap({100, 100});
        EXPECT_EQ(tellings(), "below");
        *on = true;
    }
    down({100, 100});                            // switched off while the finger is on it
    a->enabled = false;
    up({100, 100});
    EXPECT_EQ(tellings(), "");
}

TEST_F(Widgets, AMenuMayEndInItsOwnCall) {
    auto items = menu();
    items->child<MenuItem>("a")->onPress = [&](MenuItem* item) {
        item->onPress = {};
        items->remove();
        told += "gone";
    };
    tap({100, 100});
    tap({100, 100});
    EXPECT_EQ(tellings(), "gone");

    auto again = menu();
    Ref<Menu> kept = again;
    down({100, 100});
    again->remove();
    up({100, 100});
    scene->add(kept);                            // it listens again, and has forgotten the finger
    tap({100, 100});
    EXPECT_EQ(tellings(), "a");
}

TEST_F(Widgets, AnItemShowsThePictureOfItsState) {
    Ref<Sprite> normal = Sprite::create(), pressed = Sprite::create(), disabled = Sprite::create(), other = Sprite::create();
    normal->size = other->size = {60, 40};
    auto item = MenuItem::create(normal, pressed, {}, disabled);
    auto shown = [&] {
        std::string all;
        for (auto& [name, picture] : {std::pair{"normal", normal}, {"pressed", pressed}, {"disabled", disabled}, {"other", other}})
            if (picture->parent() == item && picture->visible) all += name;
        return all;
    };
    EXPECT_EQ(item->size, Size(60, 40));
    EXPECT_EQ(shown(), "normal");
    item->setHeld(true);
    EXPECT_EQ(shown(), "pressed");
    item->setHeld(false);
    item->setNormal(other);
    EXPECT_EQ(shown(), "other");
    EXPECT_EQ(normal->parent(), nullptr);
    EXPECT_EQ(other->position, Point(30, 20));
}

TEST_F(Widgets, AToggleTurnsBeforeItTells) {
    auto toggle = ToggleItem::create(MenuItem::area({80, 80}), MenuItem::area({80, 80}), [this](MenuItem* item) {
        told += std::to_string(static_cast<ToggleItem*>(item)->chosen());
    });
    scene->add(Menu::with({toggle}));
    toggle->position = {100, 100};
    tap({100, 100});
    tap({100, 100});
    EXPECT_EQ(tellings(), "10");
    toggle->choose(1);
    EXPECT_EQ(tellings(), "");
    EXPECT_EQ(toggle->chosen(), 1);
}

TEST_F(Widgets, ABlockerTakesEveryFinger) {
    menu();
    auto blocker = scene->add(Blocker::create());
    down({500, 500}, 5);
    tap({100, 100});
    EXPECT_EQ(tellings(), "");
    blocker->visible = false;
    tap({100, 100});
    EXPECT_EQ(tellings(), "a");
}

TEST_F(Widgets, ABlockerTakesTheFingerThatIsLiftedInTheSameMoment) {
    menu();
    scene->add(Menu::create())->add(MenuItem::area({80, 80}, [this](MenuItem*) { scene->add(Blocker::create()); }), {300, 100});
    down({100, 100}, 1);
    down({300, 100}, 2);
    engine().touchEnded(2, {300, 100});
    up({100, 100}, 1);
    EXPECT_EQ(tellings(), "");
}

TEST_F(Widgets, AButtonTellsAllThatHappens) {
    auto button = scene->add(Button::create(nullptr), {100, 100});
    button->size = {80, 80};
    button->onTouchEvent = [this](Button*, Button::Event e) { told += "bmec"[int(e)]; };
    button->onPress = [this](Button*) { told += "!"; };
    down({100, 100});
    move({110, 100});
    up({110, 100});
    EXPECT_EQ(tellings(), "bme!");
    down({100, 100});
    move({300, 100});
    up({300, 100});
    EXPECT_EQ(tellings(), "bmc");
    button->enabled = false;
    tap({100, 100});
    EXPECT_EQ(tellings(), "");
}

TEST_F(Widgets, AButtonGrowsOnceUnderTheFinger) {
    scene->add(Button::create(Frame::whole(Texture::from(Image(80, 80, white)))), {100, 100});
    auto drawn = [&] { return std::ranges::count(Canvas::snapshot(scene, {200, 200}).pixels, 255); };
    auto usual = drawn();
    down({100, 100});
    auto held = drawn();
    EXPECT_GT(held, usual);
    EXPECT_EQ(drawn(), held);
    up({100, 100});
    EXPECT_EQ(drawn(), usual);
}

struct Lists : Widgets {
    int made = 0, count = 20;

    // Cells of 100 points in a window of 250, around (500, 300).
    TableView* table() {
        TableView::Source source{
            .count = [this] { return count; },
            .cellSize = [](int) { return Size(200, 100); },
            .cell = [this](TableView* t, int) {
                auto cell = t->reuse();
                if (!cell) made++, cell = Node::create();
                return cell;
            },
            .onPress = [this](TableView*, Node* cell, Point) { told += "press" + std::to_string(cell->tag); },
            .onHold = [this](TableView*, Node*, bool held) { told += held ? "+" : "-"; }};
        auto table = scene->add(TableView::create({200, 250}, source), {500, 300});
        table->cornered = false;
        return table;
    }
    std::string cells(TableView* t) {
        std::string all;
        for (int i = 0; i < count; i++) if (t->cellAt(i)) all += std::to_string(i) + " ";
        return all;
    }
};

TEST_F(Lists, CellsAreUsedAgainAndTaggedByTheirIndex) {
    auto t = table();
    EXPECT_EQ(cells(t), "0 1 2 ");
    EXPECT_EQ(t->cellAt(0)->box(), t->content()->child(0)->box());
    EXPECT_EQ(t->cellAt(0)->position, Point(0, 1900));    // the first is the uppermost
    for (int y = 0; y <= 1750; y += 50) t->scrollTo({0, -1750 + y});
    EXPECT_EQ(cells(t), "17 18 19 ");
    EXPECT_LE(made, 5);

    count = 2;
    t->reload();
    EXPECT_EQ(cells(t), "0 1 ");
    EXPECT_EQ(t->offset(), Point(0, 50));        // few cells stay at the top
    count = 0;
    t->reload();
    EXPECT_EQ(cells(t), "");
}

TEST_F(Lists, ATapPressesAndADragScrolls) {
    auto t = table();
    auto behind = scene->add(MenuItem::area({1024, 614}));
    behind->z = -1;
    behind->onTouch([this](const Touch&) { told += "behind "; return true; });
    tap({500, 400});
    EXPECT_EQ(tellings(), "+behind -press0");

    float top = t->offset().y;
    down({500, 250});
    move({500, 265});
    EXPECT_EQ(t->offset().y, top);               // not yet more than a wobble
    for (int y = 260; y <= 400; y += 20) move({500, y});
    EXPECT_TRUE(t->isDragging());
    EXPECT_EQ(t->offset().y, top + 140);
    up({500, 400});
    EXPECT_EQ(tellings(), "+behind -");
    float left = t->offset().y;
    seconds(0.2f);
    EXPECT_GT(t->offset().y, left + 20);         // it goes on by itself
    tap({500, 250});
    EXPECT_EQ(tellings(), "behind ");            // this finger only stopped it
    left = t->offset().y;
    seconds(1);
    EXPECT_EQ(t->offset().y, left);

    down({500, 250});                            // switched off while a finger does something else
    t->enabled = false;
    move({500, 200});
    t->enabled = true;
    move({500, 400});
    EXPECT_EQ(t->offset().y, left);
    EXPECT_EQ(tellings(), "+behind -");
    up({500, 400});
    t->enabled = false;
    tap({500, 250});
    EXPECT_EQ(tellings(), "behind ");
}

TEST_F(Lists, ComeBackFromBeyondTheirEdge) {
    auto t = table();
    float top = t->offset().y;
    auto pull = [&] {
        down({500, 400});
        for (int y = 380; y >= 200; y -= 20) move({500, y});
        float pulled = t->offset().y;
        up({500, 200});
        seconds(3);
        EXPECT_EQ(t->offset().y, top);
        return pulled;
    };
    EXPECT_LT(pull(), top - 50);
    t->bounces = false;
    EXPECT_EQ(pull(), top);
}

TEST_F(Lists, ScrollByThemselvesInTheGivenTime) {
    auto t = table();
    int calls = 0;
    t->onScroll = [&](ScrollView*) { calls++; };
    t->scrollTo({0, 0}, 0.5f);
    seconds(0.25f);
    EXPECT_NEAR(t->offset().y, -875, 40);
    seconds(0.25f);
    EXPECT_EQ(t->offset(), Point(0, 0));
    EXPECT_EQ(cells(t), "17 18 19 ");
    EXPECT_EQ(calls, 30);
}

TEST_F(Lists, WhatIsScrolledOutOfSightCannotBeTouched) {
    auto content = Node::create();
    content->size = {100, 1000};
    auto items = content->add(Menu::create());
    items->add(MenuItem::area({100, 100}, [this](auto) { told += "in"; }), {50, 50});
    items->add(MenuItem::area({100, 100}, [this](auto) { told += "out"; }), {50, 250});
    scene->add(ScrollView::create({100, 200}, content), {300, 300});
    tap({350, 350});
    EXPECT_EQ(tellings(), "in");
    tap({350, 550});
    EXPECT_EQ(tellings(), "");
}

TEST_F(Widgets, ASliderFollowsTheFinger) {
    auto picture = [](Size size) {
        auto sprite = Sprite::create();
        sprite->size = size;
        return sprite;
    };
    auto slider = scene->add(Slider::create(picture({200, 20}), picture({200, 20}), picture({40, 40})), {300, 100});
    slider->onChange = [this](float v) { told += fmt::format("{:.0f} ", v); };
    slider->set(-45, 45, 100);
    EXPECT_EQ(slider->value(), 45);
    EXPECT_EQ(tellings(), "");
    down({300, 110});
    move({351, 300});
    move({900, 300});
    move({910, 300});
    up({910, 300});
    EXPECT_EQ(tellings(), "0 23 45 ");
}

TEST_F(Widgets, AnEditBoxTakesKoreanLettersAsTheyGrow) {
    auto box = scene->add(EditBox::create({300, 60}), {300, 100});
    box->maxLetters = 3;
    box->onChange = [this](EditBox* b) { told += b->text() + " "; };
    tap({300, 100});
    EXPECT_TRUE(box->isOpen());
    box->compose("ㅎ");
    box->compose("하");
    EXPECT_EQ(tellings(), "");
    box->type("한");
    box->type("글\n");
    box->type("이름");
    box->eraseLast();
    EXPECT_EQ(tellings(), "한 한글 한글이 한글 ");
    box->compose("도");
    box->close();                                // text that is still being composed counts
    EXPECT_EQ(tellings(), "한글도 ");
    EXPECT_FALSE(box->isOpen());

    box->setText("");
    box->compose("우");
    box->eraseLast();                            // the input method does
    box->type(" ");                              // it has ended the syllable, and is heard first
    box->compose("");
    box->type("우");
    EXPECT_EQ(tellings(), "우  ");
    box->eraseLast();
    EXPECT_EQ(tellings(), "우 ");

    for (auto [taps, expected] : {std::pair{1, "새"}, {2, "한글새"}}) {   // the first tap selects all, the second deselects it
        box->setText("한글");
        for (int i = 0; i < taps; i++) tap({300, 100});
        box->compose("ㅅ");
        box->type("새");
        EXPECT_EQ(box->text(), expected);
        box->close();
    }

    box->open();
    Ref<EditBox> other = scene->add(EditBox::create({300, 60}), {300, 300});
    other->open();
    EXPECT_FALSE(box->isOpen());
    other->remove();
    EXPECT_FALSE(other->isOpen());
}
