#include "common/KidsLock.h"
#include "Sounds.h"
#include "base/Random.h"
#include "common/MyMenuItem.h"
#include "common/Popup.h"
#include "common/ToastBox.h"
#include "draw/Label.h"
#include "scene/Engine.h"

namespace {
constexpr int lockNeeded = 3;              // taps
constexpr float lockWaits = 0.7f;          // seconds, for one tap too many
constexpr int decisionTag = 1;
}

KidsLock::KidsLock(const Dictionary& texts, std::function<void(bool)> answer) : answer(std::move(answer)), lockTarget(dice(3)) {
    dim = {0, 0, 0, 100};
    onTap = [this] { remove(); };
    add(ToastBox::create({}, [this](ToastBox*, int) { onTap(); }))->visible = false;   // the back key answers the box in front
    auto board = addPopupBox(this, {600, 300});
    auto sentence = fmt::format("{}{} {}{}", texts["lock_start"], texts[fmt::format("lock_{}", lockTarget + 1)], lockNeeded, texts["lock_end"]);
    board->add(Label::create(sentence, 30, {100, 100, 100}), {300, 270}, 2)->anchor = {0.5f, 1};
    auto menu = board->add(Menu::create(), {}, 3);
    for (int number = 0; auto picture : {"kids_red.png", "kids_yellow.png", "kids_green.png"}) {
        menu->add(MyMenuItem::create(picture, [this, number](MenuItem*) { menuLockCallback(number); }), {180 + 120 * number, 100});
        number++;
    }
}

void KidsLock::menuLockCallback(int button) {
    playThemeEffect("ui_base_2.mp3");
    if (button == lockTarget) lockHits++;
    if (++lockTaps < lockNeeded) return;
    stop(decisionTag);
    run(sequence(wait(lockWaits), [this] {
        remove();
        answer(lockTaps == lockNeeded && lockHits == lockNeeded);
    }), decisionTag);
}

void askGrownUp(std::function<void(bool)> answer) {
    seedRandom();                          // before the first hub nobody has: each start would ask for the same picture
    for (auto sheet : {"common_data", "main/theme_common"}) sheets::load(commonSheet(sheet));
    auto lock = engine().scene()->add(make<KidsLock>(Dictionary::read("strings_theme.xml"), answer), {}, 5000);
    lock->onTap = [lock, answer] {
        lock->remove();
        answer(false);
    };
}
