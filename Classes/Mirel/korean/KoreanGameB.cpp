#include "Mirel/korean/KoreanGameB.h"
#include "common/MyMenuItem.h"

namespace {
using enum KOREAN_GAME_CHARACTER;
constexpr struct {
    KOREAN_GAME_CHARACTER who;
    float pedestal, turn, bubble, character;
} row[] = {{Fennic, 120, 0, 93, 150}, {Mirel, 317, 2, 287, 345}, {Dabu, 510, 0, 481, 539}, {Sisel, 704, -2, 679, 737}, {Gavi, 902, 0, 874, 931}};

constexpr int asked = 3;
constexpr float lowEnough = 380;               // to be handed over: by its string to a friend, or beside the head
}

void KoreanGameB::build() {
    log("gamePath === {}", gamePath);
    loadSheets({"data_item", "data_item_big", "data_item_small"});
    readWords();
    add(backdrop("2_back.jpg"));
    add(backdrop("2_c_1.png"), {}, 2);
    makePlaces();
    if (answers.size() >= asked && decoys.size() == 2) makeBg();
}

void KoreanGameB::readWords() {
    int answerRow = index * 2 + part - 1;
    log("correctIdx == {}", answerRow);
    auto rows = Json::file(pack("data.json"))["data"];
    std::vector<std::string> others;
    for (int r = 0; r < rows.size(); r++)
        for (int n = 1; n <= rows[r]["list"].size(); n++) {
            auto text = rows[r]["list"][n - 1].text();
            auto image = fmt::format("b_{}-{}_{}.png", index + 1, part, n);
            if (r != answerRow && r != 4 && r != 6) others.push_back(text);
            if (r == answerRow && sheets::has(image))
                answers.push_back({text, image, fmt::format("{}_b_{}_{}.mp3", index + 1, part, n)});
        }
    shuffle(answers);
    shuffle(others);
    for (auto& word : others)
        if (decoys.empty() || (decoys.size() == 1 && word != decoys[0])) decoys.push_back(word);
}

void KoreanGameB::makePlaces() {
    wordMenu = add(Menu::create(), {}, 3);
    for (int i = 0; i < 5; i++) {
        auto& place = places[i];
        place.pedestal = wordMenu->add(MyMenuItem::create(fmt::format("2_d_{}.png", i + 1), [this, i](MenuItem*) { hint(places[i]); }),
                                       {row[i].pedestal, H - 554});
        place.pedestal->rotation = row[i].turn;
        place.bubble = add(Sprite::frame("2_b_1.png"), {row[i].bubble, H - 399});
        place.bubble->visible = false;
        place.character = add(packSkeleton("2_" + nameOf(row[i].who)), {row[i].character, H - 438}, 1);
        place.character->play("1", true);
        place.character->onComplete([figure = place.character.get()](const TrackTime& time) {
            if (time.track == Sad) figure->playAfresh("1", true);
        });
    }
}

void KoreanGameB::makeBg() {
    Point homes[] = {{278, H - 120}, {532, H - 151}, {794, H - 120}};
    int colours[] = {1, 2, 3}, choices[] = {0, 1, 2, 3, 4};
    shuffle(homes);
    shuffle(colours);
    shuffle(choices);

    // A balloon can be taken by its string, too: so all of its picture counts.
    dragWith({.hover = [](int, Point at) { return at.y <= lowEnough; },
              .drop = [this](int balloon, Point at) { return at.y <= lowEnough && drop(balloon, at); },
              .home = [this](int balloon) { bubbleAction(balloons[balloon].sprite); }});
    for (int i = 0; i < asked; i++) {
        auto balloon = add(Sprite::frame("2_a_{}.png", colours[i]), homes[i], 10);
        balloon->add(Sprite::frame(answers[i].image), balloon->middle());
        bubbleAction(balloon);
        balloons.push_back({balloon, homes[i]});
        drag.add(balloon);
    }

    for (int k = 0; k < 5; k++) {
        auto& [character, pedestal, bubble, answer, isSolved] = places[k];
        int choice = choices[k];
        addWord(pedestal, choice < asked ? answers[choice].text : decoys[choice - asked], 30)->z = 1;
        if (choice >= asked) continue;
        answer = choice;
        bubble->showFrame("2_b_{}.png", colours[choice]);
        bubble->add(Sprite::frame("s_" + answers[choice].image), bubble->middle());
        bubble->add(Sprite::of(bubble->picture()), bubble->middle())->opacity = 70;
        bubbleAction(bubble);
    }
}

void KoreanGameB::bubbleAction(Node* node) {
    node->stopActions();
    float height = dice(100) * 0.1f + 10, seconds = dice(200) * 0.01f + 1;
    node->run(jumpBy(seconds, {}, height).forever());
}

void KoreanGameB::open() {
    if (balloons.empty()) return endGame();
    say("narr_game_b.mp3");
    after(1, [this] { touchOn = true; });
}

bool KoreanGameB::drop(int balloon, Point at) {
    auto place = std::ranges::min_element(places, {}, [at](const Place& one) { return one.character->position.distance(at); });
    auto who = row[place - places.begin()].who;
    if (place->isSolved) return false;
    if (place->answer != balloon) {
        cry(place->character, who);
        float side = place->pedestal->size.height;
        showX(place->pedestal->position, {side, side});
        return false;
    }
    place->isSolved = true;
    place->bubble->visible = true;
    place->bubble->opacity = 0;
    place->bubble->run(fadeIn(1));
    balloons[balloon].sprite->visible = false;
    place->character->playAfresh("3", true, Cheer);
    showBling(place->character->position);
    playCharacterSnd(who, Voice::Smile);
    say(answers[balloon].sound);
    if (++placed == asked) success();
    return true;
}

// The balloon of a tapped word throbs. It sinks to its place meanwhile, or every tap would lift it further out of reach.
void KoreanGameB::hint(const Place& place) {
    if (place.answer < 0 || place.isSolved || place.answer == drag.held()) return;
    auto balloon = balloons[place.answer].sprite.get();
    auto throb = sequence(scaleTo(0.2f, 1.1f), scaleTo(0.1f, 1)).times(3);
    balloon->stopActions();
    balloon->run(sequence(together(throb, moveTo(0.2f, balloons[place.answer].home)), [balloon] { bubbleAction(balloon); }));
    place.pedestal->enabled = false;
    after(0.9f, [pedestal = place.pedestal] { pedestal->enabled = true; });
}

void KoreanGameB::success() {
    touchOn = wordMenu->enabled = false;
    after(1, [this] { showBling(middle(), BlingBling::Twinkles, size * 0.8f, yellow); });
    after(3, [this] { endGame(); });
}
