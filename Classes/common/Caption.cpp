#include "common/Caption.h"

namespace {
constexpr float widest = 1010, middleHeight = 80;
constexpr int mostLines = 10;              // of its own; what follows stands in the last one
}

Ref<Label> checkNarrationText(std::string text) {
    TextStyle style{.size = 33, .outline = 2, .shadow = black, .shadowOffset = {0, -3}};
    auto caption = Label::create(text, style);
    if (caption->size.width <= widest) return caption;
    for (size_t line = 1, cut; line < mostLines && (cut = text.find('\n')) != text.npos; line++) text[cut] = ' ';
    style.wrap = widest;
    return Label::create(text, style);
}

Label* addCaption(Node* page, const std::string& text, int z) {
    auto caption = checkNarrationText(text);
    return page->add(caption, {page->size.width / 2, std::max(middleHeight, caption->size.height / 2)}, z);
}
