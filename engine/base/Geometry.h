/*
 * Supplies the small value types that positions, sizes, boxes and transforms are computed with.
 * They own nothing, and their operators return new values except for the compound assignments.
 * Affine maps points, and boxAround() turns mapped corners back into an upright Rect.
 */
#pragma once
#include <algorithm>
#include <array>
#include <cmath>
#include <iterator>

// The view is measured in points; x grows to the right, y upwards, angles in degrees clockwise.

struct Point {
    float x = 0, y = 0;
    constexpr Point() = default;
    // Takes any mix of number types and casts each to float, so that braces with an int or a
    // double don't fail as narrowing.
    template <class A, class B> constexpr Point(A x, B y) : x(float(x)), y(float(y)) {}
    constexpr Point operator+(Point p) const { return {x + p.x, y + p.y}; }
    constexpr Point operator-(Point p) const { return {x - p.x, y - p.y}; }
    constexpr Point operator-() const { return {-x, -y}; }
    constexpr Point operator*(float f) const { return {x * f, y * f}; }
    constexpr Point operator/(float f) const { return {x / f, y / f}; }
    Point& operator+=(Point p) { x += p.x; y += p.y; return *this; }
    Point& operator-=(Point p) { x -= p.x; y -= p.y; return *this; }
    // Compares exactly, without tolerance: results of different calculations may differ in the
    // last digit.
    constexpr bool operator==(const Point&) const = default;
    float length() const { return std::hypot(x, y); }
    float distance(Point p) const { return (*this - p).length(); }
};

struct Size {
    float width = 0, height = 0;
    constexpr Size() = default;
    template <class A, class B> constexpr Size(A w, B h) : width(float(w)), height(float(h)) {}
    constexpr Size operator*(float f) const { return {width * f, height * f}; }
    constexpr bool operator==(const Size&) const = default;
    constexpr Point middle() const { return {width / 2, height / 2}; }
};

struct Rect {
    float x = 0, y = 0, width = 0, height = 0;
    constexpr Rect() = default;
    template <class A, class B, class C, class D>
    constexpr Rect(A x, B y, C w, D h) : x(float(x)), y(float(y)), width(float(w)), height(float(h)) {}
    constexpr Rect(Point corner, Size s) : Rect(corner.x, corner.y, s.width, s.height) {}
    constexpr float right() const { return x + width; }
    constexpr float top() const { return y + height; }
    constexpr Point middle() const { return {x + width / 2, y + height / 2}; }
    constexpr Size size() const { return {width, height}; }
    // All four edges count as inside, so a point on the border of two neighbours is in both.
    constexpr bool has(Point p) const { return p.x >= x && p.x <= right() && p.y >= y && p.y <= top(); }
    // Touching edges are enough to meet, though the overlap then has no width or no height.
    constexpr bool meets(const Rect& r) const { return x <= r.right() && r.x <= right() && y <= r.top() && r.y <= top(); }
    Rect overlap(const Rect& r) const {  // of no width or height when they don't meet
        Point low{std::max(x, r.x), std::max(y, r.y)};
        // The boxes 0, 0, 10, 10 and 6, 4, 10, 10 give low = 6, 4 and a size of 10 - 6 = 4 by 10 -
        // 4 = 6. The max with 0 keeps boxes that lie apart from getting a negative size.
        return {low, Size(std::max(0.0f, std::min(right(), r.right()) - low.x), std::max(0.0f, std::min(top(), r.top()) - low.y))};
    }
    // Moves each edge outwards, so the middle stays. A negative value shrinks the box, and beyond
    // half its width or height the size falls below 0.
    constexpr Rect grown(float by) const { return {x - by, y - by, width + 2 * by, height + 2 * by}; }
    constexpr bool operator==(const Rect&) const = default;
};

// The bounding box of some points.
template <class Points> Rect boxAround(const Points& points) {
    // Starts from the first point, so the list must hold at least one.
    Point low = *std::begin(points), high = low;
    for (Point p : points) {
        low = {std::min(low.x, p.x), std::min(low.y, p.y)};
        high = {std::max(high.x, p.x), std::max(high.y, p.y)};
    }
    return {low.x, low.y, high.x - low.x, high.y - low.y};
}

// A value for each axis, mostly the same for both: `scale = 0.5f`, `scale = {1, -1}`, `scale < 0.7f`.
struct Axes {
    float x = 0, y = 0;
    constexpr Axes(float both) : x(both), y(both) {}
    template <class A, class B> constexpr Axes(A x, B y) : x(float(x)), y(float(y)) {}
    // Reads as x alone: where the axes differ, y is lost in comparisons and in arithmetic with
    // floats.
    constexpr operator float() const { return x; }
    Axes& operator+=(float f) { x += f; y += f; return *this; }
    Axes& operator-=(float f) { return *this += -f; }
    Axes& operator*=(float f) { x *= f; y *= f; return *this; }
};

// Where the points of one space lie in another: x' = a x + c y + tx, y' = b x + d y + ty.
struct Affine {
    float a = 1, b = 0, c = 0, d = 1, tx = 0, ty = 0;
    constexpr Point operator*(Point p) const { return {a * p.x + c * p.y + tx, b * p.x + d * p.y + ty}; }
    // Order matters: a scale by 2 times a shift by 3 shifts by 6, since the shift is scaled too;
    // the shift times the scale shifts by 3.
    constexpr Affine operator*(const Affine& m) const {  // first m, then this
        return {a * m.a + c * m.b, b * m.a + d * m.b, a * m.c + c * m.d, b * m.c + d * m.d,
                a * m.tx + c * m.ty + tx, b * m.tx + d * m.ty + ty};
    }
    Affine inverse() const;
    std::array<Point, 4> corners(const Rect& r) const {  // lower left, lower right, upper left, upper right
        return {*this * Point(r.x, r.y), *this * Point(r.right(), r.y), *this * Point(r.x, r.top()), *this * Point(r.right(), r.top())};
    }
    // Upright even when the transform turns: a box 4 wide and 2 high, turned by 90 degrees, gives
    // one 2 wide and 4 high.
    Rect box(const Rect& r) const { return boxAround(corners(r)); }
};

constexpr float radians(float degrees) { return degrees * 0.017453292519943295f; }
constexpr float degrees(float radians) { return radians * 57.29577951308232f; }
