#include "common/ToolTipNode.h"
#include "RSC.h"
#include "scene/Engine.h"

void ToolTipNode::setString(const std::string& text) { setStrings({text}, {ink}); }

void ToolTipNode::setStrings(const std::vector<std::string>& parts, const std::vector<Color>& colours) {
    constexpr float edge = 28;
    constexpr Color glow{200, 200, 200};
    removeChildren();

    std::vector<Ref<Label>> labels;
    float width = 0;
    for (size_t i = 0; i < parts.size(); i++) {
        TextStyle style{.size = 24, .color = i < colours.size() ? colours[i] : ink};
        bool plain = style.color.r == ink.r && style.color.g == ink.g && style.color.b == ink.b;
        if (!plain) {
            style.outline = 2;
            style.letterSpacing = -2;
            style.outlineColor = style.shadow = glow;
        }
        auto label = Label::create(parts[i], style);
        label->anchor = {0, 0.5f};
        width += label->size.width;
        labels.push_back(label);
    }

    auto bubble = NineSlice::file(commonImage("tooltip.png"), {width + 2 * edge, 60});
    bubble->anchor = {0, 1};
    add(bubble, {edge, engine().view.height - edge});
    float x = edge;
    for (auto& label : labels) {
        bubble->add(label, {x, bubble->size.height / 2}, 10);
        x += label->size.width;
    }
    size = bubble->size;
}
