#include "common/ToastBox.h"
#include "Sounds.h"
#include "Util.h"
#include "common/Popup.h"
#include "draw/Label.h"
#include "widget/Blocker.h"

namespace {
constexpr Color ink{66, 66, 66};
constexpr float widestMessage = 600, edge = 10;
constexpr float textSize = 25, titleSize = 32, buttonTextSize = 23;
constexpr float buttonScale = 1.4f, buttonHeight = 50;

std::vector<ToastBox*> openBoxes;          // the oldest first

// The latest, unless an older one beside it stands higher.
ToastBox* frontBox() {
    ToastBox* front = nullptr;
    for (auto box : openBoxes)
        if (box->parent() && !(front && front->parent() == box->parent() && front->z > box->z)) front = box;
    return front;
}

// A long message gets longer lines, then smaller letters, and at last loses its end: the buttons must stay in reach.
void fitMessage(Label& message, float room) {
    constexpr float widest = 880, smallest = 16;
    auto style = message.style();
    while (message.size.height > room && style.size > smallest) {
        if (std::exchange(style.wrap, widest) == widest) style.size--;
        message.setStyle(style);
    }
    for (auto text = message.text(); message.size.height > room && !text.empty();) {
        auto end = text.size() * 9 / 10;
        while (end > 0 && (text[end] & 0xc0) == 0x80) end--;   // not inside a letter
        text.resize(end);
        message.setText(text + "...");
    }
}
}

Ref<ToastBox> ToastBox::create(const Contents& contents, Answer answer) {
    auto box = make<ToastBox>();
    box->answer = std::move(answer);
    box->setContents(contents);
    return box;
}

Ref<ToastBox> ToastBox::create(const Contents& contents, ToastBoxDelegate* delegate) {
    auto box = create(contents, Answer{});
    box->delegate = delegate;
    return box;
}

ToastBox::~ToastBox() { makeWay(); }

void ToastBox::makeWay() {
    std::erase(openBoxes, this);
    if (Util::toastBox == this) Util::toastBox = frontBox();
}

void ToastBox::setContents(const Contents& contents) {
    Util::toastBox = openBoxes.emplace_back(this);
    asksToWait = contents.asksToWait;
    auto dim = add(Blocker::create({0, 0, 0, 100}));
    bool titled = !contents.title.empty(), twoButtons = !contents.second.empty();

    TextStyle style{.size = textSize, .color = ink, .align = titled ? Align::Left : Align::Centre};
    auto message = Label::create(contents.message, style);
    if (message->size.width > widestMessage) {
        style.wrap = widestMessage;
        message->setStyle(style);
    }
    float around = titled ? 171 : 121;
    fitMessage(*message, this->size.height - around - 4 * edge);

    Size size{std::max(message->size.width + 60, twoButtons ? 512.0f : 450.0f), message->size.height + around};
    auto box = dim->add(Node::create(), dim->middle());
    box->size = size;
    box->anchor = {0.5f, 0.5f};
    box->add(NineSlice::frame("box_4.png", {size.width + 2 * edge, size.height + 2 * edge}), box->middle());
    float y = std::trunc(size.height - message->size.height / 2 - 15);
    if (titled) {
        auto title = Label::create(contents.title, titleSize, ink);
        box->add(title, {size.width / 2, size.height - title->size.height}, 2);
        y = std::trunc(y - 1.5f * title->size.height);
    }
    box->add(message, {size.width / 2, y}, 2);
    if (contents.popsIn) popIn(box);

    auto menu = box->add(Menu::create(), {}, 3);
    auto yes = contents.leadsTo, no = yes == Sign::Yes ? Sign::No : Sign::Play;
    auto first = menu->add(button(twoButtons ? no : yes, contents.first, 0), {size.width / 2, buttonHeight});
    if (!twoButtons) return;
    float apart = first->size.width / 2 + 50;
    first->position.x -= apart;
    menu->add(button(yes, contents.second, 1), {size.width / 2 + apart, buttonHeight});
}

Ref<MenuItem> ToastBox::button(Sign sign, const std::string& text, int index) {
    auto item = textButton(sign, text, buttonTextSize, [this, index](MenuItem*) { menuButtonCallback(index); });
    item->scale = buttonScale;
    item->tag = index;
    return item;
}

void ToastBox::menuButtonCallback(int index) {
    playThemeEffect("ui_base_2.mp3");
    reply(index);
}

void ToastBox::reply(int index) {
    Ref<ToastBox> alive(this);             // the answer may remove the box's parent
    makeWay();
    if (answer) answer(this, index);
    else if (delegate) delegate->clickedButtonAtIndex(this, index);
    remove();
}

void ToastBox::endWait() {
    for (auto box : std::vector(openBoxes))
        if (box->asksToWait) box->reply(0);
}

bool ToastBox::replyOpenBox(ToastBoxDelegate* orElse) {
    auto box = Util::toastBox ? frontBox() : nullptr;
    if (!box) return false;
    if (!box->hasAnswer()) box->delegate = orElse;
    box->reply(0);
    return true;
}
