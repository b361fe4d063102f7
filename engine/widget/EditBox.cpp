#include "widget/EditBox.h"
#include "base/Tell.h"
#include "base/Text.h"
#include "device/Window.h"

constexpr float margin = 12;
constexpr Color marker{80, 160, 255, 90};

static Weak<EditBox> typing;               // the one that gets the letters
static bool isMarked = false;              // its text is selected, as it is at first: a letter replaces it

EditBox::EditBox() {
    anchor = {0.5f, 0.5f};
    auto isOn = [this](const Touch& t) { return covers(t.at); };
    onTouch(isOn, {}, [this, isOn](const Touch& t) { if (isOn(t)) open(); });
}

EditBox::~EditBox() {
    composed = behind = "";
    close();
}

Ref<EditBox> EditBox::create(Size size, Ref<Sprite> background, TextStyle style) {
    auto box = make<EditBox>();
    box->size = size;
    if (background) box->add(background, box->middle(), -1);  // behind the caret
    style.wrap = 0;
    box->style = style;
    float left = style.align == Align::Left ? 0 : style.align == Align::Right ? 1 : 0.5f;
    box->label = box->add(Label::create("", style), {margin + left * (size.width - 2 * margin), size.height / 2});
    box->label->anchor.x = left;
    return box;
}

void EditBox::setText(const std::string& text) {
    typed = text;
    composed = behind = "";
    if (isOpen()) isMarked = false;
    layOut();
}

std::string EditBox::bounded(const std::string& text) const {
    auto all = letters(text);
    return maxLetters && int(all.size()) > maxLetters ? utf8(all.substr(0, size_t(maxLetters))) : text;
}

void EditBox::layOut() {
    label->setStyle(style);
    label->setText(bounded(typed + composed));
    label->fit(size.width - 2 * margin);
}

void EditBox::type(const std::string& text) {
    bool isKey = text.size() == 1 && composed.size() > 1;   // it ends a syllable, and comes before it
    if (isKey) {
        behind += text;
        return;
    }
    auto fresh = letters(text + std::exchange(behind, ""));
    std::erase_if(fresh, [](char32_t c) { return c < ' '; });   // what is pasted stays one line
    if (!fresh.empty() && isOpen() && std::exchange(isMarked, false)) typed.clear();
    setText(bounded(typed + utf8(fresh)));
    tell(onChange, this);
}

void EditBox::compose(const std::string& text) {
    if (!text.empty() && isOpen() && std::exchange(isMarked, false)) typed.clear();
    composed = text;
    layOut();
}

void EditBox::eraseLast() {
    if (!composed.empty()) return;         // that one is the input method's to erase
    auto all = letters(typed);
    if (all.empty()) return;
    isOpen() && isMarked ? all.clear() : all.pop_back();
    setText(utf8(all));
    tell(onChange, this);
}

bool EditBox::isOpen() const { return typing == this; }

void EditBox::open() {
    if (typing && typing != this) typing->close();
    isMarked = !isOpen() && !typed.empty();   // a second tap only sets the caret behind it
    typing = this;
    blink = 0;
    window::startTyping({[this](auto& text) { type(text); }, [this](auto& text) { compose(text); }, [this] { eraseLast(); },
                         [this] {
                             close();
                             tell(onDone, this);
                         }}, worldBox());
}

// A letter that is still being composed counts: it can be seen already.
void EditBox::close() {
    if (!isOpen()) return;
    typing = {};
    window::stopTyping();
    if (!composed.empty() || !behind.empty()) type(std::exchange(composed, ""));
}

void EditBox::leave() {
    composed = behind = "";                // there is nobody left to tell
    close();
    Node::leave();
}

void EditBox::advance(float dt) { blink = std::fmod(blink + dt, 1.0f); }

// The caret, behind the last letter.
void EditBox::draw(Painter& painter, const Affine& world, Color) {
    if (!isOpen()) return;
    Rect words = label->box();
    if (isMarked) return painter.fill({words.x - 3, words.y, words.width + 6, words.height}, world, marker);
    if (blink > 0.5f) return;
    float x = typed.empty() && composed.empty() ? label->position.x : words.right() + 2;
    painter.fill({x, size.height / 2 - style.size * 0.6f, 2, style.size * 1.2f}, world, style.color);
}
