#pragma once
#include <malloc.h>

// Many threads load pictures by the megabyte. By itself the C library would hold on to what they leave, and grow with
// every game that is played.
inline void keepMemorySmall() {
    mallopt(M_MMAP_THRESHOLD, 256 << 10);
    mallopt(M_ARENA_MAX, 2);
}
