#pragma once
#include <gtest/gtest.h>

// Walks that a child can't finish yet, through a game's own fault, and what it runs into; null for all others. Such a walk is
// skipped, and fails once it passes after all: then it leaves the table, which only ever shrinks.
const char* owed(const testing::TestInfo*);
