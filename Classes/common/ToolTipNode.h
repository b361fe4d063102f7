#pragma once
#include "draw/Label.h"

// A line of instruction in a speech bubble at the top left. Parts of it may have colours of their own.
class ToolTipNode : public Node {
public:
    static Ref<ToolTipNode> create() { return make<ToolTipNode>(); }
    static constexpr Color ink{54, 54, 54};
    void setString(const std::string& text);
    void setStrings(const std::vector<std::string>& parts, const std::vector<Color>& colours);
};
