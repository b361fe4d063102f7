/*
 * Shows a random number and compares it with what is typed on the keypad. The keypad as a whole is
 * off until a number has been dealt and again from the moment of calling, while the call and clear
 * keys have switches of their own. A right call ends the stage; a wrong one clears the typed
 * number and deals another.
 */
#include "Bexa/repair/ziva/ZivaPhone.h"

namespace {
// A key's index gives its sign and its place: key 10 is '0', in column 10 % 3 = 1 and row 10 / 3 =
// 3.
constexpr std::string_view signs = "123456789*0#";
constexpr float keyX[] = {663, 766, 871}, keyY[] = {H - 181, H - 280, H - 378, H - 477};
// Both count signs, not digits: in 1234-5678 the dash follows four signs and the whole has nine.
constexpr size_t beforeDash = 4, wholeNumber = 9;
}

void ZivaPhone::build() {
    addPatient(add(backdrop("2_back.jpg")));
    keypad = add(Menu::create(), {});
    keypad->enabled = false;
    for (int key = 0; key < std::ssize(signs); key++)
        addKey(fmt::format("2_a_{}.png", key + 1), fmt::format("2_b_{}.png", key + 1), {keyX[key % 3], keyY[key / 3]},
               [=, this] { type(key); });
    callKey = addKey("2_c_1.png", "2_c_2.png", {308, H - 506}, [this] { call(); });
    clearKey = addKey("2_d_1.png", "2_d_2.png", {470, H - 506}, [this] { erase(); });
    callKey->enabled = clearKey->enabled = false;

    TextStyle digits{.size = 43, .outline = 2, .shadow = black, .shadowOffset = {0, -3}, .lineHeight = 45};
    targetNumber = add(Label::create("", digits), {388, H - 235});
    targetNumber->name = "targetNumber";
    typedNumber = add(Label::create("", digits), {388, H - 382});
}

MenuItem* ZivaPhone::addKey(const std::string& normal, const std::string& pressed, Point at, std::function<void()> press) {
    // The pressed picture serves for the disabled state as well, so a key that is switched off
    // looks held down.
    auto key = MenuItem::create(Sprite::frame(normal), Sprite::frame(pressed), [press](MenuItem*) { press(); }, Sprite::frame(pressed));
    return keypad->add(key, at);
}

void ZivaPhone::dealNumber() {
    std::string number;
    while (number.size() < wholeNumber) number += number.size() == beforeDash ? '-' : char('0' + dice(10));
    targetNumber->setText(number);
    targetNumber->run(sequence(fadeTo(0.5f, 255), [this] { keypad->enabled = true; }));
}

void ZivaPhone::type(int key) {
    auto typed = typedNumber->text();
    if (typed.size() == wholeNumber) return;
    // Keys 0 to 8 play bells 1 to 9, and the whole bottom row shares bell 10.
    playPack("bell_{}.mp3", std::min(key + 1, 10));
    // The dash comes by itself with the fifth digit: 1234 and then 5 gives 1234-5.
    if (typed.size() == beforeDash) typed += '-';
    typedNumber->setText(typed += signs[key]);
    if (typed.size() == wholeNumber) callKey->enabled = true;
    clearKey->enabled = true;
}

void ZivaPhone::erase() {
    typedNumber->setText("");
    callKey->enabled = false;
}

void ZivaPhone::call() {
    // Switched off first, so that no key can change the number during the answer. Only
    // dealNumber() switches it on again.
    keypad->enabled = false;
    if (typedNumber->text() == targetNumber->text()) {
        playPack("snd_call_1.mp3");
        after(3.2f, [this] {
            playPack("snd_call_2.mp3");
            react("glad");
            finish(2);
        });
        return;
    }
    playPack("snd_fail.mp3");
    react("wince");
    auto cross = add(Sprite::frame("x.png"), typedNumber->position, 10);
    cross->scale = 0.4f;
    cross->run(sequence(scaleTo(0.25f, 0.45f), scaleTo(0.25f, 0.4f), [this] {
        typedNumber->setText("");
        // The old number fades out before the new one is set, so the change is not seen.
        targetNumber->run(sequence(fadeOut(0.5f), [this] { dealNumber(); }));
    }, removeSelf()));
}
