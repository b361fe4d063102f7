/*
 * Runs a word quiz of up to three scenes, in which four friends each hold a button with a word and
 * one word is right. build reads the scenes and seats the friends, makeBg dresses the scene at
 * slot, and ask lets the buttons be tapped. A right tap goes through menuClick to success. From
 * there the end of each animation drives the game: characterDid counts the cheers of the chosen
 * friend, then calls replaceGame or endGame. The overlay, window, leaf and figure fields refer to
 * the current scene alone.
 */
#include "Mirel/korean/KoreanGameC.h"
#include "common/MyMenuItem.h"
#include "task/Motions.h"

namespace {
// One entry for each seat from the left: the x of the friend, the x of the button and the button's
// tilt. The same seat number indexes characters and is the button's tag.
constexpr struct {
    float character, button, turn;
} row[] = {{156, 152, 1}, {405.5f, 390, 0}, {640, 632, -2}, {864.5f, 870, 0}};

enum Reaction { SecondOnce = 1, SecondForEver, FirstForEver, FirstOnce };   // with the last two, the figure stands still until then
constexpr size_t mostScenes = 3;
constexpr int applause = 4;                    // the track of those whose word it wasn't
constexpr int scrolling = 0, glowing = 0;      // an action's tag, and a child's
constexpr Color green{170, 255, 140};
}

// The data counts y from the top, hence H - y. A loop without a speed is refused, because
// makeWindow divides by that speed.
KoreanGameC::KOREAN_GAMEC_ITEM_DATA::KOREAN_GAMEC_ITEM_DATA(const Json& item)
    : name(item["name"].text()), at(item["x"].number(), H - item["y"].number()), ani(item["ani"].integer(SecondOnce)),
      moveX(item["moveX"].integer()), moveY(item["moveY"].integer()), speed(item["speed"].integer()),
      loop(item["loop"].integer() == 1 && speed != 0), speed_val(item["speed_val"].number()) {}

// moveX wins when both are set. The division is between integers: 250 points at speed 100 take 2
// seconds, and a way shorter than the speed takes 0, as does a speed of zero or less.
void KoreanGameC::KOREAN_GAMEC_ITEM_DATA::move(Node* node) const {
    int way = moveX ? moveX : moveY, wholeSeconds = speed > 0 ? std::abs(way) / speed : 0;
    if (way) node->run(moveBy(float(wholeSeconds), moveX ? Point(way, 0) : Point(0, way)));
}

void KoreanGameC::build() {
    log("____ KoreanGameC [initGame] , GamePath :: {}", gamePath);
    readScenes();
    loadSheets({"data_item", "data_item_big", "data_item_small"});
    add(backdrop("3_bg.jpg"));
    add(Sprite::frame("3_a_1.png"), {512, H - 270.5f}, 5);
    add(Sprite::frame("3_b_1.png"), {512, H - 555}, 7);

    characters = {{Character::Mirel, 436}, {Character::Dabu, 447.5f}, {Character::Sisel, 435.5f}, {Character::Gavi, 439.5f}};
    shuffle(characters);
    for (int i = 0; i < 4; i++) {
        auto& one = characters[i];
        one.figure = add(packSkeleton("character/" + nameOf(one.who)), {row[i].character, H - one.belowTop}, 6);
        one.figure->play("1", true);
        one.figure->onComplete([this, who = one.figure.get()](const TrackTime& time) { characterDid(who, time); });
    }
    if (!scenes.empty()) makeBg();
}

// An entry counts only with four words or more and its background, text and figure files in place;
// others are skipped in silence. The cap comes before the shuffle, so it is the first three whole
// entries that are played, in random order.
void KoreanGameC::readScenes() {
    using Item = KOREAN_GAMEC_ITEM_DATA;
    auto isThere = [this](const std::string& file) { return !file.empty() && files::exists(gamePath + file); };
    for (auto data : Json::file(fmt::format("{}{}/data.json", gamePath, part))["data"]) {
        KOREAN_GAMEC_DATA read{Item(data["bg"]), Item(data["spine"]), Item(data["text"]), Item(data["leaf"]), {}, data["snd_idx"].integer()};
        read.leaf.name = fmt::format("leaf/leaf{}", data["leaf"]["cnt"].integer());
        for (auto word : data["str"]) read.str.push_back(word.text());
        bool isWhole = read.str.size() >= 4 && isThere(read.bg.name) && isThere(read.text.name) && isThere(read.spine.name + ".json");
        if (isWhole && scenes.size() < mostScenes) scenes.push_back(read);
    }
    shuffle(scenes);
}

// Each scene lies under the one before.
void KoreanGameC::makeBg() {
    makeWindow();
    // The z values fall with slot: overlays lie at 20, 19, 18 and windows at 3, 2, 1. A new scene
    // is thus covered by the old one until that has faded.
    overlay = add(Layer::create(), {}, 20 - slot);
    auto text = overlay->add(packSprite(shown().text.name), {520.5f, H - 57});
    // From the second scene on, these two start unseen and replaceGame fades them in. makeWindow
    // has to run first, since it sets figure.
    if (slot > 0) figure->opacity = text->opacity = 0;

    leaf = add(packSkeleton(shown().leaf.name), shown().leaf.at, 20);
    auto glow = leaf->add(packSkeleton(shown().leaf.name));
    glow->tag = glowing;
    glow->color = green;
    glow->run(sequence(scaleTo(0.7f, 1.05f), scaleTo(0.5f, 1)).forever());
    makeButtons();
}

void KoreanGameC::makeWindow() {
    auto &bg = shown().bg, &spine = shown().spine;
    auto stencil = packSprite("stencil.png");
    stencil->position = {525, H - 245.5f};
    window = add(Clip::create(stencil), {}, 3 - slot);

    // The previous scene's pictures are dropped here, so that success moves only the ones on show.
    backgrounds.clear();
    for (int copy = 0; copy < (bg.loop ? 2 : 1); copy++) {
        auto picture = backgrounds.emplace_back(window->add(packSprite(bg.name), bg.at));
        float height = picture->size.height;
        // The second copy hangs one height below the first. Both rise by a height and jump back in
        // no time, when each copy stands where the seam can't be seen. A height of 600 at speed 60
        // makes a round of 10 seconds.
        picture->position.y -= copy * height;
        if (bg.loop && height > 0)
            picture->run(sequence(moveBy(std::abs(height / bg.speed), {0, height}), moveBy(0, {0, -height})).forever(), scrolling);
    }
    figure = window->add(packSkeleton(spine.name), spine.at);
    if (spine.ani != FirstForEver && spine.ani != FirstOnce) figure->play("1", true);
}

// The seats stay in order and the words are shuffled over them, so word 0, the right one, may be
// under any friend. The menu stays shut until ask opens it.
void KoreanGameC::makeButtons() {
    wordMenu = overlay->add(AnswerMenu::create());
    wordMenu->enabled = false;
    int words[] = {0, 1, 2, 3};
    shuffle(words);
    for (int i = 0; i < 4; i++) {
        auto button = MyMenuItem::create(fmt::format("3_c_{}.png", i + 1), [this, word = words[i]](MenuItem* item) { menuClick(item, word); });
        wordMenu->add(button, {row[i].button, H - 556});
        button->tag = i;
        button->rotation = row[i].turn;
        for (auto picture : {button->normalPicture(), button->pressedPicture()})
            if (picture) addWord(picture, shown().str[words[i]], 45);
    }
}

void KoreanGameC::open() {
    if (scenes.empty()) return endGame();
    say("narr_game_c.mp3");
    ask();
}

// The leaf above glows, but it is the words that want to be touched.
void KoreanGameC::ask() {
    touchOn = wordMenu->enabled = true;
    invite(wordMenu->children(), true, 1.1f);
}

// The tag leads from the button to its friend. A wrong word shuts only its own button, and the
// others can still be tried. Files count from one: index 4, part 1, snd_idx 3 and word 0 give
// 5_c_1_3_01.mp3.
void KoreanGameC::menuClick(MenuItem* button, int word) {
    auto& chosen = characters[button->tag];
    invite(std::array{button}, false);
    if (word == 0) {
        for (auto& other : characters)
            if (&other != &chosen) other.figure->playAfresh("4", false, applause);
        for (auto& other : wordMenu->children())
            if (other != button) other->opacity = ruledOut;
        showBling(button->position, BlingBling::Stars, {100, 100}, yellow);
        chosen.figure->playAfresh("3", true, Cheer);
        playCharacterSnd(chosen.who, Voice::Yaho);
        success();
    } else {
        cry(chosen.figure, chosen.who);
        button->enabled = false;
        button->opacity = ruledOut;
        showX(button->position, {button->size.height, button->size.height});
    }
    wordId = say("{}_c_{}_{}_0{}.mp3", index + 1, part, shown().snd_idx, word + 1);
}

void KoreanGameC::success() {
    auto &bg = shown().bg, &spine = shown().spine;
    touchOn = wordMenu->enabled = false;
    invite(wordMenu->children(), false);
    leaf->child(glowing)->remove();
    leaf->play("1", false, 1);

    bg.move(backgrounds.front());
    // A background without a loop has no scrolling action, and a speed_val of zero or less leaves
    // the scroll as it was.
    for (auto& picture : backgrounds)
        if (auto scroll = picture->action(scrolling); scroll && bg.speed_val > 0) scroll->speed = bg.speed_val;

    playEffect(gamePath + spine.name + ".mp3");
    if (spine.ani == SecondOnce || spine.ani == SecondForEver) figure->playAfresh("2", spine.ani == SecondForEver, 2);
    if (spine.ani == FirstOnce || spine.ani == FirstForEver) figure->play("1", spine.ani == FirstForEver, 1);
    spine.move(figure);
}

void KoreanGameC::characterDid(Skeleton* who, const TrackTime& time) {
    if (time.track == Sad) who->playAfresh("1", true);
    // After the last scene the applause goes on in a loop; before that the friend goes back to
    // animation 1, ready for the next question.
    if (time.track == applause) isLast() ? who->playAfresh("4", true) : who->playAfresh("1", true, 1);
    if (time.track != Cheer) return;
    // The cheer loops, and its rounds are counted: the praise is due after the first, the change
    // of scene or the end after the fifth. wordId is still the right word here, because success
    // has shut the menu.
    if (time.loops == 1) {
        auto praise = [this] { say("{}_c_{}_{}.mp3", index + 1, part, shown().snd_idx); };
        effects::isPlaying(wordId) ? effects::onEnd(wordId, this, praise) : praise();   // a long word isn't over yet
    } else if (time.loops == 5) {
        if (isLast()) return endGame();
        who->playAfresh("1", true, 1);
        replaceGame();
    }
}

// The old nodes are held in a local array, since makeBg overwrites both fields. slot must go up
// before makeBg, which reads the scene and the z values from it, and the leaf must go before its
// field is reused. The wait of 1.1 seconds outlasts the fade of 1, and touches stay off until ask.
void KoreanGameC::replaceGame() {
    std::array<Ref<Node>, 2> old{overlay, window};
    for (auto& node : old) fadeAll(node, true, 1);
    slot++;
    leaf->remove();
    makeBg();
    fadeAll(overlay, false, 1);
    fadeAll(window, false, 1);
    after(1.1f, [this, old] {
        for (auto& node : old) node->remove();
        ask();
    });
}
