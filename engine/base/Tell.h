#pragma once
#include <functional>

// Calls a listener, if there is one. The call may replace or drop the very function that it runs in.
template <class... Told, class... Args> void tell(const std::function<void(Told...)>& listener, Args&&... args) {
    if (!listener) return;
    auto held = listener;
    held(std::forward<Args>(args)...);
}
