#pragma once
#include <malloc.h>

// Many threads load pictures by the megabyte. By default the C library keeps what they free, and the process grows with
// every game that is played. It may keep 8 MB: otherwise it returns the memory for drawing after each frame, and fetches it anew.
inline void keepMemorySmall() {
    mallopt(M_MMAP_THRESHOLD, 256 << 10);
    mallopt(M_TRIM_THRESHOLD, 8 << 20);
    mallopt(M_ARENA_MAX, 2);
}
