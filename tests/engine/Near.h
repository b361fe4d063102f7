/*
 * Compares two points coordinate by coordinate within a tolerance, so that a failure tells which
 * axis is off.
 */
#pragma once
#include "base/Geometry.h"
#include <gtest/gtest.h>
#include <string>

inline void expectNear(Point is, Point wanted, const std::string& what, float by = 0.01f) {
    EXPECT_NEAR(is.x, wanted.x, by) << what;
    EXPECT_NEAR(is.y, wanted.y, by) << what;
}
inline void expectNear(Point is, Point wanted, float by = 0.01f) { expectNear(is, wanted, "", by); }
