#include "common/ToastBox.h"
#include "Sounds.h"
#include "Util.h"
#include "draw/Label.h"
#include "widget/Blocker.h"

namespace {
constexpr Color ink{66, 66, 66};
constexpr float widestMessage = 600, edge = 10;
constexpr float textSize = 25, titleSize = 32, buttonTextSize = 23;
constexpr float buttonScale = 1.4f, buttonHeight = 50;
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

ToastBox::~ToastBox() {
    if (Util::toastBox == this) Util::toastBox = nullptr;
}

void ToastBox::setContents(const Contents& contents) {
    Util::toastBox = this;
    auto dim = add(Blocker::create({0, 0, 0, 100}));
    bool titled = !contents.title.empty(), twoButtons = !contents.second.empty();

    TextStyle style{.size = textSize, .color = ink, .align = titled ? Align::Left : Align::Centre};
    auto message = Label::create(contents.message, style);
    if (message->size.width > widestMessage) {
        style.wrap = widestMessage;
        message->setStyle(style);
    }

    Size size{std::max(message->size.width + 60, twoButtons ? 512.0f : 450.0f), message->size.height + (titled ? 171 : 121)};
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
    if (contents.popsIn) {
        box->scale = 0.7f;
        box->run(scaleTo(0.3f, 1).backOut());
    }

    auto menu = box->add(Menu::create(), {}, 3);
    auto [no, yes] = contents.leadsHome ? std::pair(Sign::Play, Sign::Home) : std::pair(Sign::No, Sign::Yes);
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
    if (Util::toastBox == this) Util::toastBox = nullptr;
    if (answer) answer(this, index);
    else if (delegate) delegate->clickedButtonAtIndex(this, index);
    remove();
}

bool ToastBox::replyOpenBox(ToastBoxDelegate* orElse) {
    auto box = Util::toastBox;
    if (!box) return false;
    if (!box->hasAnswer()) box->delegate = orElse;
    box->reply(0);
    return true;
}
