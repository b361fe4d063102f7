// What the tidying games are made of. A room is its `scenery` and ten `things`: [icon, Korean, English, x, y, standsOn() or
// hangsFrom()], at the places where the game wants them, from the top.
import {
  bead, block, bounds, box, cardOf, down, each, heart, icon, lighter, mix, picture, place, recoloured, rimmed, rows, several, shade, shadow,
  slab, solid, tinted, white, wood,
} from '../../kit.mjs'

/** On something at this height, and no taller or wider than `large`. */
export const standsOn = (level, large) => ({ level, large })
/** From a peg at this height, and turned by so much to hang straight. */
export const hangsFrom = (level, large, turn = 0) => ({ level, large, turn, hangs: true })
const levelOf = (y, { level, hangs } = {}) => level ?? y + (hangs ? -44 : 36)   // unless told, just above or below its place

/** Round the colour wheel by a third: a red drum is blue, and a brown bear lilac. */
const repainted = drawing => recoloured(drawing, colour => mix(`#${colour.slice(3)}${colour.slice(1, 3)}`, white, 0.08))

/** A thing about its place, in its first look or its second. */
function look([name, , , , y, rests = {}], isSecond) {
  const { large = 88, turn, hangs } = rests, level = levelOf(y, rests) - y
  const drawing = place(icon(name, 0, 0, large), 0, 0, { turn }), { top, bottom } = bounds(drawing)
  const size = Math.min(1, large / (bottom - top))
  return place(isSecond ? repainted(drawing) : drawing, 0, level - (hangs ? top : bottom) * size, { size })
}
// Its middle is the place; a slim thing is still wide enough for a finger.
function framed(drawing) {
  const { left, top, right, bottom } = bounds(drawing), x = Math.ceil(Math.max(50, 1 - left, right + 1))
  const y = Math.ceil(Math.max(54, 1 - top, bottom + 1))
  return picture(2 * x, 2 * y, place(drawing, x, y))
}

export const thingFrame = (thing, isSecond) => framed(rimmed(look(thing, isSecond), white, 2.5))
export const placeFrame = thing => framed(rimmed(recoloured(tinted(look(thing), '#9d92c9'), colour => mix(colour, '#aaa0d4', 0.72)), white, 3.5))
export const thingCard = ([name], isSecond, colour) =>
  cardOf((isSecond ? repainted : same => same)(icon(name, 220, 217, 290)), colour)

/** A chest of drawers between two sides, its top and the floor. */
export function chest(left, right, top, floor, colour, across = 2, high = 1) {
  const w = (right - left - 16) / across, h = (floor - top - 26) / high
  return shadow((left + right) / 2, floor, (right - left) * 0.55) + block(left, top + 6, right - left, floor - top - 6, 10, colour) +
    several(across * high, i => place(block(4, 0, w - 8, h - 6, 8, lighter(colour, 0.4), 3) + bead(w / 2, h / 2 - 4, 5, '#fffaf4'),
      left + 8 + i % across * w, top + 20 + Math.floor(i / across) * h)) + block(left - 8, top, right - left + 16, 14, 7, wood)
}

/** A tall piece of furniture on feet, with a top to stand things on. `fronts` are its cubbies and doors. */
export const cupboard = (left, right, top, floor, colour, ...fronts) => shadow((left + right) / 2, floor, (right - left) * 0.56) +
  rows([left + 14, right - 38], x => block(x, floor - 20, 24, 22, 9, shade(wood, 0.3))) +
  solid(slab(left, top + 4, right, floor - 10, 18), colour) + fronts.join('') + block(left - 9, top, right - left + 18, 14, 7, wood)
export const cubby = (left, right, top, bottom) => box(left, top, right - left, bottom - top, 13, down('#f3dcc0', '#fff6e6', '#fffaf0')) +
  block(left - 3, bottom - 3, right - left + 6, 9, 4, wood, 3)
export const door = (left, right, top, bottom, colour) => block(left, top, right - left, bottom - top, 12, lighter(colour, 0.45), 3) +
  heart((left + right) / 2, (top + bottom) / 2 - 1, Math.min(15, (bottom - top) / 3.4), '#ffffff')

export const emptyRoom = ({ scenery, things }) =>
  scenery + each(things, ([, , , x, y, rests]) => rests?.hangs ? bead(x, levelOf(y, rests) - 2, 8, '#e09a55') : '')
export const tidyRoom = room => emptyRoom(room) + room.things.map(thing => place(look(thing), thing[3], thing[4])).join('')
export const messyRoom = room => emptyRoom(room) +
  room.things.map((thing, i) => place(look(thing), 70 + i * 98, 440 + i * 2 % 3 * 22 + (i < 2 || i > 7) * 70,
    { turn: i * 47 % 80 - 40 })).join('')
