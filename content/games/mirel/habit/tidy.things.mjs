// What the tidying games are made of. A room is its `scenery` and ten `things`: [icon, Korean, English, x, y, hanging()],
// at the places where the game wants them, from the top.
import {
  around, bead, block, bounds, card, each, icon, lighter, mix, picture, place, recoloured, several, shadow, shelf, silhouette, tinted,
  white, wood,
} from '../../../kit.mjs'

/** From a peg, and turned by so much to hang straight. */
export const hanging = (turn = 0) => ({ turn })
const foot = 36, peg = 44   // how far below its place a thing stands on something, or above it hangs

/** Round the colour wheel by a third: a red drum is blue, and a brown bear lilac. */
const repainted = drawing => recoloured(drawing, colour => mix(`#${colour.slice(3)}${colour.slice(1, 3)}`, white, 0.08))

/** A thing about its place, in its first look or its second. */
function look([name, , , , , hangs], isSecond) {
  const drawing = place(icon(name, 0, 0, 88), 0, 0, hangs), { top, bottom } = bounds(drawing), size = Math.min(1, 88 / (bottom - top))
  return place(isSecond ? repainted(drawing) : drawing, 0, hangs ? -peg - top * size : foot - bottom * size, { size })
}
const edged = (drawing, colour, width) => around(12, i => place(place(silhouette(drawing, colour), 0, 0, { turn: -30 * i }), width, 0)) +
  drawing
const framed = drawing => picture(100, 108, place(drawing, 50, 54))

export const thingFrame = (thing, isSecond) => framed(edged(look(thing, isSecond), white, 2.5))
export const placeFrame = thing => framed(edged(recoloured(tinted(look(thing), '#9d92c9'), colour => mix(colour, '#aaa0d4', 0.72)), white, 3.5))
export const thingCard = ([name], isSecond, colour) =>
  picture(440, 440, card((isSecond ? repainted : same => same)(icon(name, 220, 217, 290)), colour))

export const board = (left, right, y) => shelf((left + right) / 2, y, { w: right - left })
/** A chest of drawers between two sides, its top and the floor. */
export function chest(left, right, top, floor, colour, across = 2, high = 1) {
  const w = (right - left - 16) / across, h = (floor - top - 26) / high
  return shadow((left + right) / 2, floor, (right - left) * 0.55) + block(left, top + 6, right - left, floor - top - 6, 10, colour) +
    several(across * high, i => place(block(4, 0, w - 8, h - 6, 8, lighter(colour, 0.4), 3) + bead(w / 2, h / 2 - 4, 5, '#fffaf4'),
      left + 8 + i % across * w, top + 20 + Math.floor(i / across) * h)) + block(left - 8, top, right - left + 16, 14, 7, wood)
}

export const emptyRoom = ({ scenery, things }) =>
  scenery + each(things, ([, , , x, y, hangs]) => hangs ? bead(x, y - peg - 2, 8, '#e09a55') : '')
export const tidyRoom = room => emptyRoom(room) + room.things.map(thing => place(look(thing), thing[3], thing[4])).join('')
export const messyRoom = room => emptyRoom(room) +
  room.things.map((thing, i) => place(look(thing), 70 + i * 98, 440 + i * 2 % 3 * 22 + (i < 2 || i > 7) * 70,
    { turn: i * 47 % 80 - 40 })).join('')
