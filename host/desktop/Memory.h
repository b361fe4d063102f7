#pragma once
#include <malloc.h>

// Many threads load pictures by the megabyte. By itself the C library would hold on to what they leave, and grow with
// every game that is played. A little it may keep, or it would give back and fetch again what each picture needs to be drawn.
inline void keepMemorySmall() {
    mallopt(M_MMAP_THRESHOLD, 256 << 10);
    mallopt(M_TRIM_THRESHOLD, 8 << 20);
    mallopt(M_ARENA_MAX, 2);
}
