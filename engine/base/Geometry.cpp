#include "base/Geometry.h"

Affine Affine::inverse() const {
    float det = a * d - b * c;
    if (det == 0) return {0, 0, 0, 0, 0, 0};  // squeezed flat: every point lies at its corner
    return {d / det, -b / det, -c / det, a / det, (c * ty - d * tx) / det, (b * tx - a * ty) / det};
}

Rect Affine::box(const Rect& r) const {
    Point corners[] = {*this * Point(r.x, r.y), *this * Point(r.right(), r.y), *this * Point(r.x, r.top()), *this * Point(r.right(), r.top())};
    return boxAround(corners);
}
