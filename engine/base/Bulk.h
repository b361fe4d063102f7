#pragma once
#include <cstddef>
#include <cstdint>
#include <utility>

// Memory for pixels and other large data. It isn't initialized, and freed blocks are reused: the first use of new memory takes
// longer than decoding a picture into it.
class Bulk {
public:
    Bulk() = default;
    explicit Bulk(size_t size);
    Bulk(const Bulk&);
    Bulk(Bulk&& other) noexcept { swap(other); }
    Bulk& operator=(Bulk other) { return swap(other), *this; }
    ~Bulk();

    size_t size() const { return count; }
    bool empty() const { return count == 0; }
    void shorten(size_t size) { count = size; }
    uint8_t* data() { return bytes; }
    const uint8_t* data() const { return bytes; }
    uint8_t& operator[](size_t i) { return bytes[i]; }
    const uint8_t& operator[](size_t i) const { return bytes[i]; }
    uint8_t* begin() { return bytes; }
    uint8_t* end() { return bytes + count; }
    const uint8_t* begin() const { return bytes; }
    const uint8_t* end() const { return bytes + count; }

private:
    void swap(Bulk& other) {
        std::swap(bytes, other.bytes);
        std::swap(count, other.count);
        std::swap(room, other.room);
    }
    uint8_t* bytes = nullptr;
    size_t count = 0, room = 0;   // room: of the block, which may be larger
};
