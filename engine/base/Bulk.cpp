/*
 * Gives Bulk its memory from a pool of freed blocks that all threads share under one mutex. A
 * constructor takes the oldest spare block that fits or allocates a new one. The destructor hands
 * the block back, and the pool then frees its oldest blocks until it holds 24 MB at most.
 */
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

// Freed blocks, kept for the next. Threads that decode pictures use them, too, even while the program ends.
constexpr size_t smallest = 1 << 16, most = 24 << 20;
struct Spares {
    std::mutex mutex;
    std::vector<Block> blocks;   // the oldest first
    size_t room = 0;             // of them all
};
Spares& spares() {
    static auto all = new Spares;
    return *all;
}

Block take(size_t size) {
    auto& [mutex, blocks, room] = spares();
    std::lock_guard lock(mutex);
    // A block may have about twice the room asked for: 100 KB can get a block of 200 KB but not
    // one of 300 KB, which would waste too much.
    auto fitting = std::ranges::find_if(blocks, [=](const Block& block) { return block.room >= size && block.room / 2 <= size; });
    if (fitting == blocks.end()) return {new uint8_t[size], size};
    auto block = *fitting;
    blocks.erase(fitting);
    room -= block.room;
    return block;
}

void leave(Block block) {
    if (block.room < smallest || block.room > most) return delete[] block.bytes;
    auto& [mutex, blocks, room] = spares();
    std::lock_guard lock(mutex);
    blocks.push_back(block);
    for (room += block.room; room > most; blocks.erase(blocks.begin())) {
        room -= blocks.front().room;
        delete[] blocks.front().bytes;
    }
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
