/*
 * Draws nodes into an image and compares the pixels: frames from sheets, textures and their files,
 * sprites, bars, clips and canvases. Small pictures are written as rows of letters, which
 * `picture` turns into an image and `letters` turns back, so a failure can be read by eye;
 * `expectColor` is for colours that are rounded. Files go into a temporary folder. Sheets, known
 * textures and the sharpness are shared by the whole process, so tests that change them put them
 * back or use file names of their own.
 */
#include "device/Files.h"
#include "draw/Canvas.h"
#include "draw/Clip.h"
#include "scene/Engine.h"
#include <gtest/gtest.h>
#include <libdeflate.h>
#include <unistd.h>
#include <filesystem>

// What a child sees, pixel by pixel.

namespace {
constexpr Color red{255, 0, 0}, green{0, 255, 0}, blue{0, 0, 255}, yellow{255, 255, 0};

// In a folder of this process's own, gone afterwards
std::string temporary(const std::string& name) {
    // The process number keeps test programs that run side by side out of each other's folder.
    // Being static, the object is destroyed when the program ends, and takes the folder with it.
    static const struct Place {
        std::string path = testing::TempDir() + fmt::format("pictures-{}/", getpid());
        ~Place() { std::filesystem::remove_all(path); }
    } place;
    return place.path + name;
}

// Points count from the lower left, as everywhere on the stage.
Color at(const Image& image, float x, float y) { return image.at(int(x), image.height - 1 - int(y)); }

// Allows each channel to be off by 2, since blending and premultiplied colours round. Two wholly
// clear pixels are equal whatever colour lies under them.
void expectColor(Color is, Color wanted, const std::string& where = "") {
    bool near = std::abs(is.r - wanted.r) <= 2 && std::abs(is.g - wanted.g) <= 2 && std::abs(is.b - wanted.b) <= 2 && std::abs(is.a - wanted.a) <= 2;
    // The plus signs turn the channels into numbers; a stream would print bytes as characters.
    EXPECT_TRUE(near || (is.a == 0 && wanted.a == 0))
        << where << ": " << +is.r << " " << +is.g << " " << +is.b << " " << +is.a << ", not " << +wanted.r << " " << +wanted.g << " " << +wanted.b << " " << +wanted.a;
}

// A picture from letters, rows from the top: "r", "g", "b", "y", "w", and "." for nothing.
Image picture(const std::vector<std::string>& rows) {
    // The first row gives the width, so there has to be one, and no other may be shorter.
    Image image(int(rows[0].size()), int(rows.size()));
    for (int y = 0; y < image.height; y++) {
        for (int x = 0; x < image.width; x++) {
            switch (rows[size_t(y)][size_t(x)]) {
            case 'r': image.set(x, y, red); break;
            case 'g': image.set(x, y, green); break;
            case 'b': image.set(x, y, blue); break;
            case 'y': image.set(x, y, yellow); break;
            case 'w': image.set(x, y, white); break;
            }
        }
    }
    return image;
}

// The way back from `picture`. It is exact: a colour off by one gives "?", so it suits drawings in
// which nothing is blended or rounded.
std::vector<std::string> letters(const Image& image) {
    std::vector<std::string> rows(size_t(image.height));
    for (int y = 0; y < image.height; y++) {
        for (int x = 0; x < image.width; x++) {
            Color c = image.at(x, y);
            rows[size_t(y)] += c.a == 0 ? '.' : c == red ? 'r' : c == green ? 'g' : c == blue ? 'b' : c == yellow ? 'y' : c == white ? 'w' : '?';
        }
    }
    return rows;
}

std::vector<std::string> drawn(Ref<Node> node, Size size) { return letters(Canvas::snapshot(node, size)); }

// Moves the anchor to the lower left corner, so that a node at the origin fills the image from its
// first pixel.
template <class T> Ref<T> cornered(Ref<T> node) {
    node->anchor = {0, 0};
    return node;
}

using Rows = std::vector<std::string>;
}

TEST(Sheets, FramesLookLikeThePictureBeforeItWasPacked) {
    // Its left column and lower row are empty and were trimmed away; beside it lies the same, turned clockwise.
    const Rows whole{".rg", ".by", ".wr", "..."};
    // The upright picture takes columns 0 and 1. The turned one starts at column 3, row 1: its
    // upper row "wbr" is the upright left column read from below.
    auto sheet = picture({"rg....", "by.wbr", "wr.ryg"});
    ASSERT_TRUE(sheet.savePng(temporary("sheet.png")));

    // Where `turned` is null, the case has no turned frame to check.
    struct Case { const char* name; int format; const char* upright; const char* turned; };
    // The formats name the same things differently. The offset goes from the middle of the whole
    // picture to the middle of the trimmed one: (2, 2.5) - (1.5, 2) = (0.5, 0.5). A negative
    // original width, as in the first case, counts as positive. In the last case the rectangle is
    // given as it lies in the sheet, 3 x 2, and the sprite's size tells which way it is meant.
    const Case cases[] = {
        {"format 0", 0,
         "<key>x</key><integer>0</integer><key>y</key><integer>0</integer><key>width</key><real>2</real><key>height</key><real>3</real>"
         "<key>offsetX</key><real>0.5</real><key>offsetY</key><real>0.5</real><key>originalWidth</key><integer>-3</integer><key>originalHeight</key><integer>4</integer>", nullptr},
        {"format 1", 1, "<key>frame</key><string>{{0,0},{2,3}}</string><key>offset</key><string>{0.5,0.5}</string><key>sourceSize</key><string>{3,4}</string>", nullptr},
        {"format 2", 2,
         "<key>frame</key><string>{{0,0},{2,3}}</string><key>offset</key><string>{0.5, 0.5}</string><key>rotated</key><false/><key>sourceSize</key><string>{3,4}</string>",
         "<key>frame</key><string>{{3,1},{2,3}}</string><key>offset</key><string>{0.5, 0.5}</string><key>rotated</key><true/><key>sourceSize</key><string>{3,4}</string>"},
        {"format 3", 3,
         "<key>aliases</key><array><string>other</string></array><key>spriteOffset</key><string>{0.5,0.5}</string><key>spriteSize</key><string>{2,3}</string>"
         "<key>spriteSourceSize</key><string>{3,4}</string><key>textureRect</key><string>{{0,0},{2,3}}</string><key>textureRotated</key><false/>",
         "<key>aliases</key><array/><key>spriteOffset</key><string>{0.5,0.5}</string><key>spriteSourceSize</key><string>{3,4}</string>"
         "<key>textureRect</key><string>{{3,1},{2,3}}</string><key>textureRotated</key><true/>"},
        {"format 3, its rectangle turned too", 3,
         "<key>aliases</key><array><string>other</string></array><key>spriteOffset</key><string>{0.5,0.5}</string><key>spriteSourceSize</key><string>{3,4}</string>"
         "<key>textureRect</key><string>{{0,0},{2,3}}</string><key>textureRotated</key><false/>",
         "<key>spriteOffset</key><string>{0.5,0.5}</string><key>spriteSize</key><string>{2, 3}</string><key>spriteSourceSize</key><string>{3,4}</string>"
         "<key>textureRect</key><string>{{3,1},{3,2}}</string><key>textureRotated</key><true/>"},
    };
    for (auto& c : cases) {
        SCOPED_TRACE(c.name);
        std::string frames = fmt::format("<key>upright</key><dict>{}</dict>", c.upright);
        if (c.turned) frames += fmt::format("<key>turned</key><dict>{}</dict>", c.turned);
        files::write(temporary("sheet.plist"),
                     fmt::format("<?xml version=\"1.0\"?><!DOCTYPE plist PUBLIC \"-//Apple Computer//DTD PLIST 1.0//EN\" \"http://www.apple.com/DTDs/PropertyList-1.0.dtd\">"
                                 "<plist version=\"1.0\"><dict><key>frames</key><dict>{}</dict><key>metadata</key><dict><key>format</key><integer>{}</integer>"
                                 "<key>textureFileName</key><string>sheet.png</string></dict></dict></plist>", frames, c.format));
        sheets::load(temporary("sheet.plist"));
        for (auto name : {"upright", "turned"}) {
            if (!c.turned && name == std::string("turned")) continue;
            auto sprite = cornered(Sprite::frame("{}", name));
            // The size is that of the picture before trimming, so a layout doesn't depend on how
            // it was packed.
            EXPECT_EQ(sprite->size, Size(3, 4));
            EXPECT_EQ(drawn(sprite, {3, 4}), whole) << name;
            sprite->flippedX = true;
            // Flipping mirrors the whole picture with its empty border: the empty column goes from
            // left to right.
            EXPECT_EQ(drawn(sprite, {3, 4}), (Rows{"gr.", "yb.", "rw.", "..."})) << name;
        }
        // An alias is a second name for a frame; only the sheets of format 3 have one here.
        EXPECT_EQ(sheets::has("other"), c.format == 3);
        // The next case uses the same file and the same names, so without this it might be shown
        // the frames of this one.
        sheets::unload(temporary("sheet.plist"));
        EXPECT_FALSE(sheets::has("upright"));
    }
}

TEST(Sheets, PicturesMayReachIntoEachOthersRectangles) {
    // The blue pixels belong to a neighbour that reaches into the rectangle of the red corner.
    ASSERT_TRUE(picture({"rrrb", "rrbb", "rbbb", "bbbb"}).savePng(temporary("close.png")));
    // The triangle says which part of the rectangle is the frame's own, so the blue stays out
    // although it is inside the 4 x 4. The sheet names a picture by a path from elsewhere that
    // doesn't exist; the one beside the sheet is found by its bare name, with the ending that is
    // there.
    files::write(temporary("close.plist"), R"(<plist><dict><key>frames</key><dict><key>corner</key><dict>
        <key>spriteOffset</key><string>{0.5,-0.5}</string><key>spriteSize</key><string>{4,4}</string><key>spriteSourceSize</key><string>{5,5}</string>
        <key>textureRect</key><string>{{0,0},{4,4}}</string><key>textureRotated</key><false/>
        <key>triangles</key><string>0 1 2</string><key>vertices</key><string>1 1 5 1 1 5</string><key>verticesUV</key><string>0 0 4 0 0 4</string></dict></dict>
        <key>metadata</key><dict><key>format</key><integer>3</integer><key>textureFileName</key><string>of\another/machine/close.pvr.ccz</string></dict></dict></plist>)");
    sheets::load(temporary("close.plist"));
    EXPECT_EQ(drawn(cornered(Sprite::frame("corner")), {5, 5}), (Rows{".....", ".rrr.", ".rr..", ".r...", "....."}));
    sheets::clear();
}

TEST(Sheets, TheOneLoadedLastWinsAndRemovingTakesOnlyWhatIsItsOwn) {
    // Writes a sheet with two frames over one pixel: "shared", which both sheets have, and one of
    // its own. It names no picture, so the one with the sheet's own name is taken. The braces are
    // doubled because fmt would read single ones as places to fill.
    auto write = [](const std::string& name, const Rows& rows, const std::string& frame) {
        picture(rows).savePng(temporary(name + ".png"));
        files::write(temporary(name + ".plist"),
                     fmt::format("<plist><dict><key>frames</key><dict><key>shared</key><dict><key>frame</key><string>{{{{0,0}},{{1,1}}}}</string>"
                                 "<key>sourceSize</key><string>{{1,1}}</string></dict><key>{}</key><dict><key>frame</key><string>{{{{0,0}},{{1,1}}}}</string></dict></dict>"
                                 "<key>metadata</key><dict><key>format</key><integer>2</integer></dict></dict></plist>", frame));
    };
    write("first", {"r"}, "one");
    write("second", {"g"}, "two");
    auto shown = [] { return drawn(cornered(Sprite::frame("shared")), {1, 1})[0]; };
    sheets::load(temporary("first.plist"));
    auto old = cornered(Sprite::frame("shared"));
    sheets::load(temporary("second.plist"));
    EXPECT_EQ(shown(), "g");
    // A sprite made earlier keeps its frame; only those asked for from now on get the new one.
    EXPECT_EQ(drawn(old, {1, 1})[0], "r");
    // "shared" belongs to the second sheet by now, so unloading the first takes "one" alone.
    sheets::unload(temporary("first.plist"));
    EXPECT_EQ(shown(), "g");
    EXPECT_FALSE(sheets::has("one"));
    EXPECT_TRUE(sheets::has("two"));
    sheets::clear();
}

TEST(Textures, AreReadAgainInPlaceWhenTheirFileChanges) {
    auto path = temporary("face.png");
    picture({"rr", "rr"}).savePng(path);
    auto sprite = cornered(Sprite::file("{}", path));
    EXPECT_EQ(drawn(sprite, {2, 2}), (Rows{"rr", "rr"}));

    picture({"gb"}).savePng(path);
    // The file has changed, but a texture once read is used again, even for a new sprite.
    EXPECT_EQ(drawn(cornered(Sprite::file("{}", path)), {2, 2}), (Rows{"rr", "rr"}));   // until told
    Texture::reload(path);
    // The sprite shows the new 2 x 1 pixels stretched over its old 2 x 2 points; a sprite made
    // afterwards takes the new size.
    EXPECT_EQ(drawn(sprite, {2, 2}), (Rows{"gb", "gb"}));                       // keeps its size
    EXPECT_EQ(Sprite::file("{}", path)->size, Size(2, 1));
    picture({"y"}).savePng(path);
    Texture::forget(path);
    // Forgetting only cuts the tie between file and texture. The sprite that holds the old one
    // goes on showing it, while the next sprite reads the file anew.
    EXPECT_EQ(drawn(sprite, {2, 2}), (Rows{"gb", "gb"}));
    EXPECT_EQ(drawn(cornered(Sprite::file("{}", path)), {1, 1}), Rows{"y"});
}

TEST(Textures, GoWithTheirLastSpriteOnceForgottenUnlessAskedForAgain) {
    auto path = temporary("kept.png");
    picture({"r"}).savePng(path);
    for (bool isAskedFor : {false, true}) {
        auto sprite = Sprite::file("{}", path);
        // A weak reference sees whether the texture is still there without keeping it.
        Weak<Texture> texture = sprite->picture()->texture;
        // The sprite still shows the texture, so it can't go yet; it is let go together with the
        // sprite. Asking for the file in between takes that back, and then the texture outlives
        // its last sprite.
        Texture::forgetUnused();
        if (isAskedFor) { EXPECT_EQ(Texture::file(path).get(), texture.get()); }
        sprite = nullptr;
        EXPECT_EQ(texture.get() != nullptr, isAskedFor);
    }
}

TEST(Textures, ComeBackAsTheirFileIsWhoeverHasPaintedOnTheirPlace) {
    auto path = temporary("back.png");
    auto shown = [&] { return drawn(cornered(Sprite::file("{}", path)), {1, 1})[0]; };
    picture({"r"}).savePng(path);
    // The last round matters most: it reads the file after the texture was painted over and
    // forgotten, and has to find red, not the green left by the round before.
    for (bool isPainted : {false, true, false}) {
        EXPECT_EQ(shown(), "r");
        if (isPainted) {
            auto texture = Texture::file(path);
            Painter painter;
            painter.begin(*texture);
            painter.clear({0, 255, 0});
            painter.end();
        }
        Texture::forget(path);
    }
    picture({"g"}).savePng(path);
    EXPECT_EQ(shown(), "g");
}

TEST(Textures, KnowWhetherSomebodyElseShowsThem) {
    auto path = temporary("mine.png");
    picture({"r"}).savePng(path);
    auto texture = Texture::file(path);
    // That the texture is known by its file doesn't count as somebody else showing it. A sprite
    // counts, and so does a second reference.
    EXPECT_TRUE(texture->isMine());
    auto sprite = Sprite::of(texture);
    EXPECT_FALSE(texture->isMine());
    sprite = nullptr;
    Texture::forget(path);
    EXPECT_TRUE(texture->isMine());
    Ref<Texture> other = texture;
    EXPECT_FALSE(texture->isMine());
}

TEST(Textures, ComeFromBytesWithMoreAfterTheirEnd) {
    auto path = temporary("tail.png");
    picture({"rgb"}).savePng(path);
    auto bytes = *files::read(path);
    // Bytes after the end of the picture are ignored.
    bytes.insert(bytes.end(), 100, 'x');
    auto texture = Texture::decode(bytes, "from bytes");
    ASSERT_TRUE(texture);
    // Decoding has entered the texture under the name given, so a sprite finds it like a file.
    EXPECT_EQ(drawn(cornered(Sprite::file("from bytes")), {3, 1}), Rows{"rgb"});

    // The signature and the header chunk of a PNG take 8 + 25 = 33 bytes, so a cut at 40 falls
    // into the chunk after them.
    bytes.resize(40);                                                           // cut off: nothing is shown, nothing crashes
    EXPECT_EQ(drawn(cornered(Sprite::of(Texture::decode(bytes, "broken"))), {3, 1}), Rows{"..."});
    // Keeps just the signature and the header; then comes the start of a chunk that promises four
    // bytes and has none.
    bytes.resize(33);
    for (char c : std::string("\0\0\0\4gAMA", 8)) bytes.push_back(uint8_t(c));   // a library would wait for the rest for ever
    EXPECT_TRUE(Image::decode(bytes).empty());
    EXPECT_FALSE(Texture::decode({}, "nothing"));

    Image photo(40, 20, {200, 100, 50, 128});
    ASSERT_TRUE(photo.saveJpeg(temporary("photo.jpg")));
    auto sprite = Sprite::file("{}", temporary("photo.jpg"));
    EXPECT_EQ(sprite->size, Size(40, 20));
    // The colour is multiplied by the alpha of 128 / 255: 200 becomes 100, 100 becomes 50 and 50
    // becomes 25.
    expectColor(sprite->picture()->texture->read().at(20, 10), {100, 50, 25});   // JPEG has no alpha: it is black behind
}

TEST(Textures, WithMorePixelsForSharpScreensAreNoLarger) {
    auto sharp = picture({"rgbb", "rgbb", "wwyr", "wwgb"});
    // Two pixels to a point: the picture of 4 x 4 pixels is 2 x 2 points large.
    sharp.density = 2;
    ASSERT_TRUE(sharp.savePng(temporary("sharp.png")));
    files::write(temporary("sharp.plist"), R"(<plist><dict><key>frames</key><dict><key>upper right</key><dict><key>frame</key><string>{{2,0},{2,2}}</string>
        <key>offset</key><string>{1,1}</string><key>sourceSize</key><string>{4,4}</string></dict></dict>
        <key>metadata</key><dict><key>format</key><integer>2</integer></dict></dict></plist>)");
    for (int sharpness : {1, 2}) {
        // At sharpness 1 the texture is halved when it is read, at 2 it keeps all its pixels. The
        // size in points is the same, so a game's layout doesn't change.
        Texture::sharpness = sharpness;
        sheets::load(temporary("sharp.plist"));
        auto part = cornered(Sprite::frame("upper right")), whole = cornered(Sprite::file("{}", temporary("sharp.png")));
        EXPECT_EQ(part->size, Size(2, 2));
        EXPECT_EQ(drawn(part, {2, 2}), (Rows{".b", ".."}));
        EXPECT_EQ(whole->size, Size(2, 2));
        auto fine = whole->picture()->texture->read();
        // Halving takes the mean of each 2 x 2 pixels. The upper left ones are red and green and
        // become (128, 128, 0), a "?"; blocks of one colour stay as they are.
        EXPECT_EQ(letters(fine), sharpness == 1 ? (Rows{"?b", "w?"}) : letters(sharp));
        expectColor(fine.at(0, 0), sharpness == 1 ? Color(128, 128, 0) : red);
        // The snapshot takes two pixels to a point as well, so each pixel of the file is seen
        // again.
        if (sharpness == 2) { EXPECT_EQ(letters(Canvas::snapshot(whole, {2, 2}, 2)), letters(sharp)); }
        // Otherwise the next round would get the texture as it was read for the other sharpness.
        Texture::forget(temporary("sharp.png"));
        sheets::clear();
    }
    // The setting holds for all textures, and what follows here and in other tests counts on 1.
    Texture::sharpness = 1;

    Image(40, 20, red).saveJpeg(temporary("sharp.jpg"));
    auto jpeg = files::readText(temporary("sharp.jpg"));
    EXPECT_EQ(Sprite::file("{}", temporary("sharp.jpg"))->size, Size(40, 20));
    // These five bytes of the JFIF header hold the unit and the density across and down. They
    // become 144 dots per inch, twice the usual 72, so the 40 x 20 pixels are 20 x 10 points.
    files::write(temporary("sharper.jpg"), jpeg.replace(13, 5, "\1\0\x90\0\x90", 5));
    auto sharper = Sprite::file("{}", temporary("sharper.jpg"));
    EXPECT_EQ(sharper->size, Size(20, 10));
    auto halved = sharper->picture()->texture->read();
    EXPECT_EQ(Size(halved.width, halved.height), Size(20, 10));
    expectColor(halved.at(19, 9), {254, 0, 0});
}

TEST(Textures, StayClearWhereTheyWereWhenHalved) {
    // Each 2 x 2 pixels have a single colour, so halving may mix nothing. A faint edge between
    // clear and red would show as "?" over the blue.
    auto sharp = picture({"....", "....", "rrrr", "rrrr"});
    sharp.density = 2;
    ASSERT_TRUE(sharp.savePng(temporary("half clear.png")));
    auto sky = ColorLayer::create(blue, {2, 2});
    sky->add(cornered(Sprite::file("{}", temporary("half clear.png"))));
    EXPECT_EQ(drawn(sky, {2, 2}), (Rows{"bb", "rr"}));
}

TEST(Textures, ComeFromPngsOfAnyFilter) {
    constexpr int width = 5, height = 3, length = width * 4;
    Image image(width, height);
    // The products overflow a byte and wrap around, which gives neighbours that differ widely,
    // alpha included.
    for (size_t i = 0; i < image.pixels.size(); i++) image.pixels[i] = uint8_t(i * i * 7 + 3);
    for (int filter = 0; filter <= 4; filter++) {
        std::string rows;
        // Writes the rows by hand, since a library would choose the filter itself. Each row begins
        // with the number of its filter and then holds the differences between the bytes and a
        // guess.
        for (int y = 0; y < height; y++) {
            rows += char(filter);
            for (int x = 0; x < length; x++) {
                // Gives the byte `left` bytes back and `up` rows above. Outside the picture it
                // counts as 0, as PNG demands. One pixel is four bytes, hence the 4 below.
                auto near = [&](int left, int up) { return x < left || y < up ? 0 : int(image.pixels[size_t((y - up) * length + x - left)]); };
                int a = near(4, 0), b = near(0, 1), c = near(4, 1), all = a + b - c;
                // The fourth filter takes whichever of the three neighbours is nearest to a + b -
                // c. Pairs are compared by their second number when the first are equal, so a tie
                // goes to a, then b, then c, the order PNG lays down.
                int nearest = std::min({std::pair(std::abs(all - a), 0), {std::abs(all - b), 1}, {std::abs(all - c), 2}}).second;
                int guess[] = {0, a, b, (a + b) / 2, nearest == 0 ? a : nearest == 1 ? b : c};
                // The difference wraps around within a byte, and the reader's sum wraps back.
                rows += char(near(0, 0) - guess[filter]);
            }
        }
        auto number = [](uint32_t n) { return std::string{char(n >> 24), char(n >> 16), char(n >> 8), char(n)}; };
        // The length of a PNG chunk leaves out its four letters, while the checksum covers them.
        auto chunk = [&](std::string body) { return number(uint32_t(body.size() - 4)) + body + number(libdeflate_crc32(0, body.data(), body.size())); };
        std::string packed(1000, 0);
        auto packer = libdeflate_alloc_compressor(6);
        packed.resize(libdeflate_zlib_compress(packer, rows.data(), rows.size(), packed.data(), packed.size()));
        libdeflate_free_compressor(packer);
        auto file = "\x89PNG\r\n\x1a\n" + chunk("IHDR" + number(width) + number(height) + std::string("\x08\x06\0\0\0", 5)) +
                    chunk("IDAT" + packed.substr(0, 9)) + chunk("IDAT" + packed.substr(9)) + chunk("IEND");
        auto read = Image::decode({reinterpret_cast<const uint8_t*>(file.data()), file.size()});
        EXPECT_TRUE(std::ranges::equal(read.pixels, image.pixels)) << filter;
    }
}

TEST(Textures, AreReadyAheadOfTheirFirstShow) {
    picture({"r"}).savePng(temporary("ahead.png"));
    auto texture = Texture::file(temporary("ahead.png"));
    // Each call gets on with textures that wait and tells whether it had something to do. The
    // limit ends the loop if that never stops.
    int turns = 0;
    while (Texture::readyAhead() && turns < 1000) turns++;
    EXPECT_GT(turns, 0);
    EXPECT_LT(turns, 1000) << "one is never ready";
}

TEST(Textures, OfASizeBeyondReasonAreNone) {
    picture({"rgb"}).savePng(temporary("large.png"));
    picture({"rgb"}).saveJpeg(temporary("large.jpg"));
    auto png = files::readText(temporary("large.png")), jpeg = files::readText(temporary("large.jpg"));
    auto with = [](std::string file, size_t at, std::string_view bytes) { return file.replace(at, bytes.size(), bytes); };
    using namespace std::literals;
    // Puts impossible sizes into the headers of good files. In a PNG the width is at byte 16 and
    // the height at 20; in a JPEG the height comes five bytes after its frame marker, and 0x4e20
    // is 20000. The view literal is needed where the bytes contain zeros, since a plain string
    // would end at the first.
    for (auto& file : {with(png, 16, "\x40"), with(png, 20, "\x80"), with(png, 16, "\0\0\x3e\x80\0\0\x3e\x80"sv),   // 16000 x 16000
                       with(jpeg, jpeg.find("\xff\xc0") + 5, "\x4e\x20\x4e\x20"), R"(<svg width="900" height="900"></svg>)"s}) {
        std::vector<uint8_t> bytes(file.begin(), file.end());
        EXPECT_FALSE(Texture::decode(bytes, "large"));
        EXPECT_TRUE(Image::decode(bytes).empty());
    }
}

TEST(Textures, MadeForPrintKeepTheirColours) {
    // A zero byte would end a string literal, so zeros are added as strings with a length.
    auto zeros = [](size_t count) { return std::string(count, 0); };
    std::string file = "\xff\xd8\xff\xee" + zeros(1) + "\x0e" "Adobe" + zeros(1) + "d" + zeros(5)        // a JPEG of one block,
        + "\xff\xdb" + zeros(1) + "C" + zeros(1) + std::string(64, 8)
        + "\xff\xc0" + zeros(1) + "\x14\x08" + zeros(1) + "\x08" + zeros(1) + "\x08\x04";             // 8 x 8, four inks
    for (char ink = 1; ink <= 4; ink++) file += ink + std::string("\x11") + zeros(1);
    file += "\xff\xc4" + zeros(1) + "\x15" + zeros(1) + "\1\1" + zeros(14) + "\7\x08"
        + "\xff\xc4" + zeros(1) + "\x14\x10\1" + zeros(16) + "\xff\xda" + zeros(1) + "\x0e\4";
    for (char ink = 1; ink <= 4; ink++) file += ink + zeros(1);
    file += zeros(1) + "?" + zeros(1) + "\x9f\xcf\xe7\xf2\x63\xff\xd9";                              // all cyan and a fifth black
    auto image = Image::decode({reinterpret_cast<const uint8_t*>(file.data()), file.size()});
    // Full cyan takes away all red, and a fifth of black leaves four fifths of the rest: 255 * 0.8
    // = 204.
    expectColor(image.at(3, 3), {0, 204, 204});
}

TEST(Sprites, AreEmptyWithoutTheirPictureAndTakeTheSizeOfTheNext) {
    // A missing file still gives a sprite, of size 0, which draws nothing and can be handed a
    // picture later.
    auto sprite = cornered(Sprite::file("no such picture.png"));
    EXPECT_EQ(sprite->size, Size());
    EXPECT_EQ(drawn(sprite, {2, 1}), Rows{".."});
    sprite->show(Frame::whole(Texture::from(picture({"rg"}))));
    EXPECT_EQ(sprite->size, Size(2, 1));
    sprite->showFrame("no such frame");                                         // keeps what it has
    EXPECT_EQ(drawn(sprite, {2, 1}), Rows{"rg"});
}

// Sprites are drawn in batches, which mustn't change how they look.
TEST(Sprites, LookTheSameWhoeverIsDrawnWithThem) {
    auto texture = Texture::from(Image(100, 100, white));
    auto stage = Node::create();
    struct Piece { Point at; float scale; Color color; int opacity; Blend blend; };
    // The sprites lie on two large ones and differ in size, colour, opacity and blending, so a
    // batch that let one sprite's state slip into the next would show. They are drawn in this
    // order.
    const Piece pieces[] = {
        {{0, 0}, 1, white, 255, Blend::Over},          // large and plain
        {{10, 10}, 0.1f, red, 255, Blend::Over},       // small and coloured
        {{30, 10}, 0.1f, blue, 51, Blend::Over},       // faint
        {{50, 10}, 0.1f, white, 255, Blend::Erase},
        {{0, 50}, 0.8f, green, 255, Blend::Over},      // large and coloured
        {{10, 60}, 0.1f, white, 255, Blend::Over},
        {{30, 60}, 0.1f, red, 255, Blend::Add},
        {{50, 60}, 0.1f, {128, 128, 128}, 255, Blend::Multiply},
    };
    for (auto& p : pieces) {
        auto sprite = cornered(Sprite::of(texture));
        sprite->scale = p.scale;
        sprite->color = p.color;
        sprite->opacity = p.opacity;
        sprite->blend = p.blend;
        stage->add(sprite, p.at);
    }
    auto image = Canvas::snapshot(stage, {100, 100});
    // The faint blue has an opacity of 51 / 255 = 0.2 and leaves 0.8 of the white: 204. Erasing
    // leaves nothing, red added to green is yellow, and half grey multiplied with green gives 128.
    const std::pair<Point, Color> seen[] = {{{5, 5}, white}, {{15, 15}, red}, {{35, 15}, {204, 204, 255}}, {{55, 15}, clear}, {{5, 55}, green},
                                            {{15, 65}, white}, {{35, 65}, yellow}, {{55, 65}, {0, 128, 0}}, {{90, 90}, white}};
    for (auto& [place, color] : seen) expectColor(at(image, place.x, place.y), color, fmt::format("{}, {}", place.x, place.y));
}

TEST(Sprites, AreColouredByTheirOwnShader) {
    const std::string program = "precision mediump float; varying vec2 v_uv; varying vec4 v_color; uniform sampler2D u_texture; uniform float u_blue;"
                                 "void main() { gl_FragColor = vec4(texture2D(u_texture, v_uv).rg, u_blue, 1.0) * v_color; }";
    auto stage = Node::create();
    auto texture = Texture::from(picture({"r"}));
    for (int i = 0; i < 3; i++) {
        auto sprite = stage->add(cornered(Sprite::of(texture)), {i, 0});
        if (i < 2) sprite->shader = Shader::source(program);
        // Both sprites use the same program, but the value is set for one. The first must keep its
        // 0 and stay red, the second turns magenta, and the third has no shader.
        if (i == 1) sprite->shader->set("u_blue", 1);
    }
    auto image = Canvas::snapshot(stage, {3, 1});
    expectColor(image.at(0, 0), red);
    expectColor(image.at(1, 0), {255, 0, 255});
    expectColor(image.at(2, 0), red);

    auto sprite = cornered(Sprite::of(Texture::from(Image(100, 100, {200, 100, 0}))));
    // A program may choose its own precision, even for the texture. The sprite's colour still
    // comes in through `v_color`: 200 * 128 / 255 is 100.
    sprite->shader = Shader::source("precision highp float; varying vec2 v_uv; varying vec4 v_color; uniform highp sampler2D u_texture;"
                                    "void main() { gl_FragColor = texture2D(u_texture, v_uv) * v_color; }");
    sprite->color = {128, 255, 0};
    expectColor(Canvas::snapshot(sprite, {100, 100}).at(50, 50), {100, 100, 0});
    EXPECT_FALSE(Shader::source("no program"));
}

// Along each axis the part shown is 1 - rate + rate * percent, so a rate of 0 shows the whole
// length. At 50 percent and a rate of 0.8 that is 0.6, or 6 of 10. Around the midpoint 2.5 it
// would begin at -0.5 and is moved to 0. More than 100 percent counts as 100.
TEST(ProgressBars, ShowTheirPartAroundTheMidpoint) {
    auto frame = Frame::whole(Texture::from(Image(10, 10, red)));
    struct Case { float percent; Point midpoint, rate; Rect seen; };
    const Case cases[] = {
        {0, {0.5f, 0.5f}, {1, 1}, {}},
        {50, {0.5f, 0.5f}, {1, 1}, {2.5f, 2.5f, 5, 5}},
        {40, {0, 0.5f}, {1, 0}, {0, 0, 4, 10}},          // from the left
        {40, {1, 0.5f}, {1, 0}, {6, 0, 4, 10}},          // from the right
        {70, {0.5f, 0}, {0, 1}, {0, 0, 10, 7}},          // upwards
        {50, {0.25f, 0.5f}, {0.8f, 0}, {0, 0, 6, 10}},   // pushed back inside
        {250, {0, 0}, {1, 0}, {0, 0, 10, 10}},
    };
    for (auto& c : cases) {
        auto bar = cornered(ProgressBar::create(frame));
        bar->percent = c.percent;
        bar->midpoint = c.midpoint;
        bar->rate = c.rate;
        bar->scale = 4;                                  // so that half points have pixels
        auto image = Canvas::snapshot(bar, {40, 40});
        // Goes through the middles of the pixels, so none falls on the edge of the part shown.
        for (float y = 0.5f; y < 40; y++) {
            for (float x = 0.5f; x < 40; x++) {
                bool seen = x > c.seen.x * 4 && x < c.seen.right() * 4 && y > c.seen.y * 4 && y < c.seen.top() * 4;
                ASSERT_EQ(at(image, x, y).a, seen ? 255 : 0) << c.percent << " at " << x << ", " << y;
            }
        }
    }
    auto arrow = cornered(ProgressBar::create(Frame::whole(Texture::from(picture({"rgby"})))));
    arrow->flippedX = true;                              // the picture, not the way it fills
    arrow->percent = 50;
    // The flipped picture reads "ybgr", and its left half is seen: the bar still fills from the
    // left.
    EXPECT_EQ(drawn(arrow, {4, 1}), Rows{"yb.."});
    auto ring = cornered(ProgressBar::create(frame, ProgressBar::Kind::Radial));
    struct Quarter { float percent; bool reversed; Rows corners; };              // upper left, upper right; lower left, lower right
    // A ring fills clockwise from the top, so the upper right quarter comes first; reversed, it is
    // the upper left one.
    for (auto& [percent, reversed, corners] : {Quarter{25, false, {".r", ".."}}, {50, false, {".r", ".r"}}, {75, false, {".r", "rr"}}, {25, true, {"r.", ".."}}, {100, true, {"rr", "rr"}}}) {
        ring->percent = percent;
        ring->reversed = reversed;
        auto image = Canvas::snapshot(ring, {10, 10});
        // Looks at one pixel well inside each quarter, away from the slanted or blended edges.
        EXPECT_EQ((Rows{letters(image)[2].substr(2, 1) + letters(image)[2].substr(7, 1), letters(image)[7].substr(2, 1) + letters(image)[7].substr(7, 1)}), corners) << percent;
    }
    // The frame is the red middle of a larger texture, with an empty border of its own around it.
    // Neither the ring's shape nor its half may let in the green next to it.
    auto trimmed = Frame::part(Texture::from(picture({"gggg", "grrg", "grrg", "gggg"})), {1, 1, 2, 2});   // among its neighbours
    trimmed->size = {4, 4};
    ring = cornered(ProgressBar::create(trimmed, ProgressBar::Kind::Radial));
    ring->percent = 50;
    EXPECT_EQ(drawn(ring, {4, 4}), (Rows{"....", "..r.", "..r.", "...."}));
}

TEST(NineSlices, KeepTheirEdges) {
    auto frame = Frame::whole(Texture::from(picture({"rgr", "bwb", "rgr"})));
    // Without smoothing the stretched pixels keep their plain colours, which `letters` needs.
    frame->texture->smooth = false;
    EXPECT_EQ(drawn(cornered(NineSlice::of(frame, {6, 5})), {6, 5}), (Rows{"rggggr", "bwwwwb", "bwwwwb", "bwwwwb", "rggggr"}));
    auto tail = Frame::whole(Texture::from(picture({"yrb"})));                   // only its left stretches
    tail->texture->smooth = false;
    // The rectangle names the part that stretches: the first pixel. The other two keep their
    // width, which leaves 5 - 2 = 3 for yellow.
    EXPECT_EQ(drawn(cornered(NineSlice::of(tail, {5, 1}, {0, 0, 1, 1})), {5, 1}), Rows{"yyyrb"});
}

TEST(TiledSprites, RepeatAndScroll) {
    picture({"rg", "by"}).savePng(temporary("tile.png"));
    auto tiled = cornered(TiledSprite::file(temporary("tile.png"), {5, 3}));
    // The tiles start in the lower left corner and are cut off at the right and at the top. The
    // sixth column lies outside the sprite.
    EXPECT_EQ(drawn(tiled, {6, 3}), (Rows{"bybyb.", "rgrgr.", "bybyb."}));
    tiled->scroll = {1, 0};
    EXPECT_EQ(drawn(tiled, {5, 3}), (Rows{"ybyby", "grgrg", "ybyby"}));
    // The scroll is taken modulo the tile, below zero as well: for a tile of 2 x 2 both -7 and 101
    // come to a shift of one.
    tiled->scroll = {-7, 101};
    EXPECT_EQ(drawn(tiled, {5, 3}), (Rows{"grgrg", "ybyby", "grgrg"}));
}

namespace {
// A stencil of three columns: opaque, half, clear. Under it lies red.
struct Clips : testing::Test {
    Ref<Node> stage = Node::create();
    static Ref<Sprite> stencil() {
        Image columns(3, 2, white);
        // The columns have the alphas 255, 128 and 0.
        for (int y = 0; y < 2; y++) columns.set(1, y, {255, 255, 255, 128}), columns.set(2, y, clear);
        auto sprite = Sprite::of(Texture::from(columns));
        sprite->anchor = {0, 0};
        return sprite;
    }
    // Covers the whole image, so what is missing from a drawing was cut away by a clip.
    static Ref<Node> sheet(Color color = red) { return ColorLayer::create(color, {8, 2}); }
};
}

TEST_F(Clips, ShowWhereTheStencilsAlphaIsAboveTheThreshold) {
    struct Case { float threshold; bool inverted; const char* row; };
    // A pixel passes when its alpha is greater than the threshold, and the middle column has 128 /
    // 255 = 0.5. A threshold of 1 is special: nothing could be above it, so the alpha isn't looked
    // at and the whole rectangle of the stencil counts. Inverted, the rest is shown.
    for (auto& [threshold, inverted, row] : {Case{0, false, ".rr....."}, {0.6f, false, ".r......"}, {1, false, ".rrr...."}, {0.6f, true, "r.rrrrrr"}, {1, true, "r...rrrr"}}) {
        auto clip = Clip::create(stencil(), threshold);
        clip->inverted = inverted;
        clip->stencil->position.x = 1;
        clip->stencil->opacity = 99;                     // only its picture's own alpha counts
        clip->add(sheet());
        EXPECT_EQ(drawn(clip, {8, 2}), (Rows{row, row})) << threshold;
    }
}

TEST_F(Clips, LieInsideEachOtherAndBesideEachOther) {
    auto outer = stage->add(Clip::create(stencil(), 0));             // columns 0 and 1
    auto inner = outer->add(Clip::create(stencil(), 0), {1, 0});     // columns 1 and 2: 1 is left
    // The inner clip stands at 1, so its sheet is moved back by 1 to cover the image again. It
    // fills columns 1 to 7 and more, but only column 1 is inside both stencils.
    inner->add(sheet(green), {-1, 0}, 1);
    outer->add(sheet(red), {}, -1);
    auto frame = stage->add(Clip::create(ColorLayer::create(white, {2, 1})), {4, 0});
    frame->add(sheet(blue), {-4, 0});
    // Drawn after the clips are done, so none of them may still cut it.
    stage->add(ColorLayer::create(yellow, {1, 1}), {7, 0});          // free again
    EXPECT_EQ(drawn(stage, {8, 2}), (Rows{"rg......", "rg..bb.y"}));
}

TEST_F(Clips, FollowAStencilThatMovesOrIsPainted) {
    auto canvas = Canvas::create(8, 2);
    canvas->anchor = {0, 0};
    auto clip = stage->add(Clip::create(canvas, 0.5f));
    clip->add(sheet());
    // Nothing is painted on the canvas yet, so its alpha is 0 throughout and nothing passes.
    EXPECT_EQ(drawn(stage, {8, 2})[0], "........");
    canvas->paint(ColorLayer::create(white, {3, 2}).get());
    EXPECT_EQ(drawn(stage, {8, 2})[0], "rrr.....");
    canvas->position.x = 4;
    EXPECT_EQ(drawn(stage, {8, 2})[0], "....rrr.");
    clip->position.x = 1;                                            // the stencil is in the clip's coordinates
    // The stencil covered 4 to 6 and now 5 to 7, since it goes along with the clip.
    EXPECT_EQ(drawn(stage, {8, 2})[0], ".....rrr");
}

// A stencil that becomes a child of its clip as well goes on moving, but isn't stepped twice.
TEST_F(Clips, KeepAStencilGoingThatIsAdopted) {
    auto scene = Scene::create();
    engine().play(scene);
    auto stencil = ColorLayer::create(white, {1, 1});
    auto clip = scene->add(Clip::create(stencil));
    engine().step();
    // From here the stencil is both the clip's stencil and its child, two ways by which a step
    // could reach it.
    clip->add(stencil);
    stencil->run(moveBy(0.1f, {6, 0}));
    for (int i = 0; i < 3; i++) engine().step();
    // Three steps are 0.05 s, half of the action, so it has gone half of 6. Stepped twice each
    // time it would be at 6 already.
    EXPECT_NEAR(stencil->position.x, 3, 0.01f);
    engine().play(nullptr);
    // Leaving the scene stops the stencil too, not just the children.
    EXPECT_FALSE(stencil->isRunning());
}

TEST(Canvases, KeepColoursPremultipliedAndSaveThemPlain) {
    auto canvas = Canvas::create(4, 2);
    canvas->paint(ColorLayer::create({200, 100, 50, 128}, {4, 1}).get());
    auto image = canvas->read();
    // The colour comes back undimmed by its alpha, because reading divides by it again.
    expectColor(at(image, 0, 0), {200, 100, 50, 128});               // upright: painted below
    expectColor(at(image, 0, 1), clear);

    auto half = ColorLayer::create({0, 0, 0, 128}, {2, 1});
    canvas->paint(half, Blend::Erase);
    image = canvas->read();
    // Erasing with 128 leaves 1 - 128 / 255 of the alpha, 64 of 128. The colour itself doesn't
    // change, and the right half, which the brush didn't reach, keeps its alpha.
    expectColor(at(image, 0, 0), {200, 100, 50, 64});
    expectColor(at(image, 3, 0), {200, 100, 50, 128});

    auto path = temporary("canvas.png");
    ASSERT_TRUE(canvas->savePng(path));
    EXPECT_TRUE(std::ranges::equal(Image::read(path).pixels, image.pixels));   // without loss
    // A plain file stands where the path needs a folder, so neither picture can be written, and
    // saving has to say so by its result.
    files::write(temporary("file"), "no folder");
    EXPECT_FALSE(canvas->savePng(temporary("file/canvas.png")));
    EXPECT_FALSE(canvas->saveJpeg(temporary("file/canvas.jpg")));
}

TEST(Canvases, ShowWhatWasPaintedOverManyCalls) {
    auto canvas = cornered(Canvas::create(20, 10));
    canvas->wipe(white);
    canvas->stroke({5, 5}, {15, 5}, 4, blue);
    // The second stroke erases down through the white and ends where the blue begins, so (3, 5) is
    // clear and (10, 5) still blue.
    canvas->stroke({0, 5}, {5, 5}, 4, black, Blend::Erase);
    Point places[] = {{17, 8}, {10, 8}};
    auto brush = ColorLayer::create(red, {1, 1});
    brush->position = {3, 3};
    canvas->paintEach(brush, places);
    // Painting sets the brush on each place in turn and afterwards gives it back its own position.
    EXPECT_EQ(brush->position, Point(3, 3));
    auto image = Canvas::snapshot(canvas, {20, 10});                 // the canvas shown as a picture
    const std::pair<Point, Color> seen[] = {{{10, 5}, blue}, {{3, 5}, clear}, {{10, 1}, white}, {{17, 8}, red}, {{10, 8}, red}, {{12, 8}, white}};
    for (auto& [place, color] : seen) expectColor(at(image, place.x, place.y), color, fmt::format("{}, {}", place.x, place.y));
}

TEST(Fingerprints, ChangeWithThePictureAndOnlyThen) {
    auto stage = Node::create();
    auto sprite = stage->add(Sprite::of(Texture::from(picture({"rg"}))), {5, 5});
    auto canvas = stage->add(Canvas::create(4, 4), {5, 5});
    auto view = Texture::canvas(10, 10);
    Painter painter;
    Rect frame(0, 0, 8, 8);
    // Takes the fingerprint of a whole drawing, clipping included: the function passed in makes
    // the same calls as a real drawing would.
    auto take = [&] {
        return painter.fingerprint(*view, view->size(), [&] {
            painter.clip(frame);
            stage->visit(painter, {});
            painter.unclip();
        });
    };
    // The changes add up, each made on the stage the last one left. Among them are some without a
    // moved node: new pixels in the canvas, another clip, another order.
    std::function<void()> changes[] = {
        [&] { sprite->position.x += 0.25f; }, [&] { sprite->opacity = 254; }, [&] { canvas->wipe(red); }, [&] { frame.width = 5; },
        [&] { sprite->show(Frame::whole(Texture::from(picture({"gr"})))); }, [&] { sprite->z = 1; }, [&] { canvas->visible = false; }};
    for (auto& change : changes) {
        auto before = take();
        // Twice the same stage has to give the same value, else a drawing would be repeated for
        // nothing.
        EXPECT_EQ(take(), before);
        change();
        EXPECT_NE(take(), before) << &change - changes;
    }
    // The view is still clear: taking fingerprints has painted nothing on it.
    EXPECT_EQ(view->read().at(4, 4).a, 0);
}
