// What the tales of far places share.
import { alive, bead, darker, leaf, mirrored, place, posed, rod, rows, several, solid, stroke } from '../../../kit.mjs'

export const [coral, mint, yolk, violet, azure, pink, cream, wood] =
  ['#ff7f6e', '#52cdb4', '#ffcb3d', '#a583f0', '#5cb8f0', '#ff9fc4', '#fff6e3', '#d69a5f']

/** With the cast's face at a place; takes what `alive` takes. */
export const faced = (drawing, at, size = 1, more = {}) => posed(alive(drawing, { face: { at, size, ...more } }))

/** Somebody without a shadow: in a sticker, in a basket, in the air. */
export const figure = (who, x, y, size, move = 'stand', how = {}) => place(posed(who, move, 0.3), x, y, { size, ...how })

/** Leaves that fan out from one place. */
export const fan = (x, y, size, colour, turn = 0) =>
  [-62, 62, -30, 30, 0].map((aside, i) => leaf(x, y, size * (80 + i * 5), turn + aside, i < 2 ? darker(colour, 0.08) : colour)).join('')

/** 340 points tall, with fruit of this colour. */
export const tallPalm = fruit => rod('M0 0Q-20 -130 6 -240', wood, 30) +
  several(6, i => stroke(`M${-20 + Math.abs(i - 2) * 3} ${-30 - i * 34}q11 8 22 0`, '#b97a45', 4)) +
  place(rows([32, -12, -56], turn =>
    mirrored(place(solid('M0 0Q56 -54 122 6Q60 -4 0 12Z', turn < 0 ? '#62c96f' : '#45ab6b'), 0, 0, { turn }))) +
    rows([[-17, 18], [17, 18], [0, 32]], (x, y) => bead(x, y, 15, fruit)), 6, -244)
