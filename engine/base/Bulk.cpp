#include "base/Bulk.h"
#include <algorithm>
#include <cstring>
#include <mutex>
#include <vector>

namespace {
struct Block {
    uint8_t* bytes;
    size_t room;
};

// What was left lately. Threads that decode pictures leave and take, too, even while the program ends.
constexpr size_t mostSpares = 6, smallest = 1 << 16, largest = 1 << 22;
struct Spares {
    std::mutex mutex;
    std::vector<Block> blocks;
};
Spares& spares() {
    static auto all = new Spares;
    return *all;
}

Block take(size_t size) {
    auto& [mutex, blocks] = spares();
    std::lock_guard lock(mutex);
    auto fitting = std::ranges::find_if(blocks, [=](const Block& block) { return block.room >= size && block.room / 2 <= size; });
    if (fitting == blocks.end()) return {new uint8_t[size], size};
    auto block = *fitting;
    blocks.erase(fitting);
    return block;
}

void leave(Block block) {
    if (block.room >= smallest && block.room <= largest) {
        auto& [mutex, blocks] = spares();
        std::lock_guard lock(mutex);
        blocks.push_back(block);
        if (blocks.size() <= mostSpares) return;
        block = blocks.front();
        blocks.erase(blocks.begin());
    }
    delete[] block.bytes;
}
}

Bulk::Bulk(size_t size) : count(size) {
    if (!size) return;
    auto block = take(size);
    bytes = block.bytes;
    room = block.room;
}

Bulk::Bulk(const Bulk& other) : Bulk(other.count) {
    if (count) std::memcpy(bytes, other.bytes, count);
}

Bulk::~Bulk() {
    if (bytes) leave({bytes, room});
}
