#pragma once
#include <memory>
#include <type_traits>
#include <utility>

// Things that several others may hold: they live as long as somebody holds a Ref to them.
// A tree of nodes holds its children, so most game code needs only what `add` hands back.
class Counted {
public:
    Counted() = default;
    Counted(const Counted&) = delete;
    Counted& operator=(const Counted&) = delete;
    virtual ~Counted() { if (self) *self = nullptr; }

    int holders() const { return count; }

private:
    template <class> friend class Ref;
    template <class> friend class Weak;
    int count = 0;
    std::shared_ptr<Counted*> self;  // made for the first Weak, emptied at the end
};

// Holds a thing. Converts to and from a bare pointer, so that both read alike: but not a Ref that nobody keeps,
// since what it holds may end with the line.
template <class T> class Ref {
public:
    Ref() = default;
    Ref(std::nullptr_t) {}
    Ref(T* t) : thing(t) { hold(); }
    Ref(const Ref& other) : thing(other.thing) { hold(); }
    Ref(Ref&& other) noexcept : thing(std::exchange(other.thing, nullptr)) {}
    template <class U, class = std::enable_if_t<std::is_convertible_v<U*, T*>>>
    Ref(const Ref<U>& other) : Ref(other.get()) {}
    ~Ref() { drop(); }
    Ref& operator=(Ref other) noexcept { std::swap(thing, other.thing); return *this; }

    T* get() const { return thing; }
    T* operator->() const { return thing; }
    T& operator*() const { return *thing; }
    operator T*() const & { return thing; }
    operator T*() const && = delete;
    explicit operator bool() const { return thing; }

private:
    void hold() { if (thing) static_cast<Counted*>(thing)->count++; }
    void drop() {
        auto counted = static_cast<Counted*>(std::exchange(thing, nullptr));
        if (counted && --counted->count == 0) delete counted;
    }
    T* thing = nullptr;
};

// Remembers a thing without holding it: empty once the thing is gone.
template <class T> class Weak {
public:
    Weak() = default;
    Weak(T* t) {
        if (!t) return;
        Counted* counted = t;
        if (!counted->self) counted->self = std::make_shared<Counted*>(counted);
        self = counted->self;
    }
    Weak(const Ref<T>& t) : Weak(t.get()) {}
    T* get() const { return self && *self ? static_cast<T*>(*self) : nullptr; }
    T* operator->() const { return get(); }
    operator T*() const { return get(); }

private:
    std::shared_ptr<Counted*> self;
};

template <class T, class... Args> Ref<T> make(Args&&... args) {
    return Ref<T>(new T(std::forward<Args>(args)...));
}
