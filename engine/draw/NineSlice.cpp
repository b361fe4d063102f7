/*
 * Draws a picture as three by three parts, so that a box of any size keeps the corners of the
 * picture undistorted. The centre rectangle tells where the picture is cut; the parts beside it
 * stretch along one side and the middle one along both.
 */
#include "draw/Sprite.h"

Ref<NineSlice> NineSlice::of(Ref<Frame> frame, Size size, Rect centre) {
    auto box = make<NineSlice>();
    box->show(frame);
    // Without a centre the picture is cut into thirds. This reads the size that show has left, so
    // the wanted size must be set later.
    if (centre == Rect()) centre = {box->size.width / 3, box->size.height / 3, box->size.width / 3, box->size.height / 3};
    box->centre = centre;
    box->size = size;
    return box;
}

Ref<NineSlice> NineSlice::frame(const std::string& name, Size size, Rect centre) { return of(sheets::find(name), size, centre); }
Ref<NineSlice> NineSlice::file(const std::string& path, Size size, Rect centre) { return of(Frame::file(path), size, centre); }

void NineSlice::draw(Painter& painter, const Affine& world, Color look) {
    if (!shown) return;
    // Where the columns (and, from below, the rows) begin and end: in the picture, and in the box. In a box
    // smaller than its edges these shrink together.
    auto stops = [](float picture, float before, float after, float box, float (&from)[4], float (&to)[4]) {
        // Edges of 20 and 20 in a box of 30 shrink by 0.75 to 15 each, which leaves the middle no
        // room. The small minimum avoids a division by zero when there are no edges.
        float shrink = std::min(1.0f, box / std::max(before + after, 0.001f));
        float f[] = {0, before, picture - after, picture}, t[] = {0, before * shrink, box - after * shrink, box};
        std::copy(f, f + 4, from);
        std::copy(t, t + 4, to);
    };
    auto picture = shown->size;
    float fromX[4], fromY[4], toX[4], toY[4];
    stops(picture.width, centre.x, picture.width - centre.right(), size.width, fromX, toX);
    // The centre is measured from the picture's top but rows run from below, so the lower edge
    // comes first: in a height of 30, a centre from 5 to 20 leaves 10 below and 5 above.
    stops(picture.height, picture.height - centre.top(), centre.y, size.height, fromY, toY);
    auto place = flipped(world);
    for (int y = 0; y < 3; y++) {
        for (int x = 0; x < 3; x++) {
            painter.part(*shown, {fromX[x], fromY[y], fromX[x + 1] - fromX[x], fromY[y + 1] - fromY[y]},
                         {toX[x], toY[y], toX[x + 1] - toX[x], toY[y + 1] - toY[y]}, place, look, blend, shader);
        }
    }
}
