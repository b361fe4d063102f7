#include "base/Geometry.h"

Affine Affine::inverse() const {
    float det = a * d - b * c;
    if (det == 0) return {0, 0, 0, 0, 0, 0};  // a scale of 0 has no inverse: every point becomes the origin
    return {d / det, -b / det, -c / det, a / det, (c * ty - d * tx) / det, (b * tx - a * ty) / det};
}
