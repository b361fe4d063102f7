#include "Playing.h"
#include "base/Text.h"
#include "device/Files.h"
#include "device/Window.h"
#include "draw/Canvas.h"
#include "draw/Label.h"

struct Text : Playing {
    void SetUp() override {
        files::setPackage("build/content/package");
        Playing::SetUp();
    }
};

TEST_F(Text, IsCutIntoLettersWhateverIsBroken) {
    const std::pair<std::string, std::u32string> cases[]{
        {"a가😀", U"a가😀"},
        {"a\xFFz", U"a\xFFFDz"},
        {"\xEA\xB0", U"\xFFFD"},                // truncated
        {"\xEA\xB0z", U"\xFFFDz"},
        {"\xC0\x80", U"\xFFFD\xFFFD"},          // overlong
        {"\xED\xA0\x80", U"\xFFFD"},            // a lone surrogate
    };
    for (auto& [bytes, expected] : cases) EXPECT_EQ(letters(bytes), expected) << bytes;
    EXPECT_EQ(utf8(U"aé가😀"), "aé가😀");
}

TEST_F(Text, BeginsWithANumberOrNot) {
    const std::pair<const char*, double> cases[]{
        {"12", 12}, {" +1.5", 1.5}, {"-.5e1 apples", -5}, {"1,5", 1},
        {"", 7}, {"apples 3", 7}, {"- 3", 7}, {"nan", 7}, {"1e999", 7},
    };
    for (auto& [text, expected] : cases) EXPECT_EQ(number(text, 7), expected) << text;
    EXPECT_EQ(integer("-1e99"), INT_MIN);
    EXPECT_EQ(numbers("{{1,-2.5},{+3,4}}"), (std::vector<float>{1, -2.5f, 3, 4}));
}

TEST_F(Text, KnowsItsSizeAtOnce) {
    EXPECT_LT(Label::create(std::string(10'000'000, 'l'), 20)->size.width, 100'000);   // as a damaged file may have it
    auto label = Label::create("버스", 40);
    float line = label->size.height, width = label->size.width;
    EXPECT_NEAR(width, 2 * 40 * 0.8f, 4);
    label->setText("버스버스");
    EXPECT_FLOAT_EQ(label->size.width, 2 * width);
    label->setText("버스\n버스\n");
    EXPECT_EQ(label->size, Size(width, 3 * line));
    label->setStyle({.size = 40, .lineHeight = 45, .letterSpacing = -2});
    EXPECT_EQ(label->size, Size(width - 2, 3 * 45));
    label->setText("");
    EXPECT_EQ(label->size, Size(0, 45));
}

TEST_F(Text, BreaksBetweenWordsAndInsideTooLongOnes) {
    float letter = Label::create("가", 20)->size.width, space = Label::create("가 가", 20)->size.width - 2 * letter;
    auto lines = [&](const std::string& text, float letters) {
        auto label = Label::create(text, {.size = 20, .wrap = letters * letter + 0.1f, .lineHeight = 1});
        EXPECT_FLOAT_EQ(label->size.width, letters * letter + 0.1f);
        return int(label->size.height);
    };
    EXPECT_EQ(lines("가나다", 3), 1);
    EXPECT_EQ(lines("가나다 라마", 3), 2);
    EXPECT_EQ(lines("가나 다라 마바", 4 + space / letter), 2);
    EXPECT_EQ(lines("가나다 라", 3), 2);         // a space may hang over the edge
    EXPECT_EQ(lines("가나다라마바사", 3), 3);
    EXPECT_EQ(lines("가나다.", 3), 2);           // "가나", "다."
    EXPECT_EQ(lines("가나다라", 0.5f), 4);       // narrower than a letter
    EXPECT_EQ(lines("가\n\n나", 3), 3);
}

TEST_F(Text, FitsByGettingSmaller) {
    auto label = Label::create("A long answer", 30);
    float width = label->size.width;
    label->fit(width + 1);
    EXPECT_EQ(label->style().size, 30);
    label->fit(width / 2);
    EXPECT_EQ(label->style().size, 15);
    EXPECT_LE(label->size.width, width / 2);
}

TEST_F(Text, DrawsItsLinesBelowEachOther) {
    auto label = Label::create("l\n\nl", 100);
    label->anchor = {};
    auto picture = Canvas::snapshot(label, label->size);
    std::string lines;                           // at the middle of each
    for (int line = 0; line < 3; line++) {
        bool hasInk = false;
        for (int x = 0; x < picture.width; x++) hasInk |= picture.at(x, picture.height * (2 * line + 1) / 6).a > 0;
        lines += hasInk ? 'l' : '.';
    }
    EXPECT_EQ(lines, "l.l");
}

// Sharp pixels: a white letter's inside is white, its outline black, its shadow below it red.
TEST_F(Text, IsDrawnWithOutlineAndShadow) {
    auto label = scene->add(Label::create("l", {.size = 100, .outline = 8, .shadow = {255, 0, 0}, .shadowOffset = {0, -20}}), {512, 307});
    steps(1);
    auto picture = window::picture();
    auto has = [&](Color c, int row) {
        for (int x = 0; x < picture.width; x++) if (picture.at(x, row) == c) return true;
        return false;
    };
    int middle = 307, foot = middle + 35;        // of a capital, 70 points high
    EXPECT_TRUE(has(white, middle));
    EXPECT_FALSE(has(white, foot + 4));
    EXPECT_TRUE(has({255, 0, 0}, foot + 20));
    label->opacity = 0;
    EXPECT_FALSE(window::picture().at(512, 307) == white);
}
