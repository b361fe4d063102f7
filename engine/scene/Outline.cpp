#include "draw/Sprite.h"
#include "scene/Stage.h"
#include <cxxabi.h>
#include <fmt/format.h>

namespace {
std::string kindOf(const Node& node) {
    int status;
    std::unique_ptr<char, void (*)(void*)> name(abi::__cxa_demangle(typeid(node).name(), nullptr, nullptr, &status), std::free);
    return name ? name.get() : typeid(node).name();
}

std::string nameOf(const Node& node) {
    auto sprite = dynamic_cast<const Sprite*>(&node);
    auto frame = sprite ? sprite->picture() : nullptr;
    return !frame ? node.name : frame->name.empty() && frame->texture ? frame->texture->path : frame->name;
}
}

std::string Engine::outline() const {
    std::string lines;
    auto add = [&](auto& add, const Node& node, int depth) -> void {
        auto box = node.worldBox();
        lines += fmt::format("{:{}}{} {} at ({:.0f}, {:.0f}), {:.0f} x {:.0f}{}{}{}{}\n", "", 2 * depth, kindOf(node), nameOf(node), box.x, box.y, box.width,
                             box.height, node.visible ? "" : ", hidden", node.opacity == 255 ? "" : fmt::format(", opacity {}", node.opacity),
                             node.work && !node.work->touches.empty() ? ", listens" : "", node.isActing() ? ", acts" : "");
        for (auto& child : node.children()) add(add, *child, depth + 1);
    };
    if (scene()) add(add, *scene(), 0);
    return lines;
}
