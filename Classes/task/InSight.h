#pragma once

// How plainly dirt, drops or flames are seen, of which `left` is left of 255. The last of them don't fade away: all would look
// done before it is, and nothing would follow.
inline int inSight(float left) { return left > 0 ? int(110 + left * 145 / 255) : 0; }
