// Things to press and to win.
import { fitting, words } from './props.mjs'
import { box, clipped, darker, disc, down, glow, lighter, place, star } from './shapes.mjs'

/** A thick round-cornered plate, as everything that can be pressed has: light above, a darker edge below. */
export const plate = (w, h, colour, { round = 26, deep = 8 } = {}) =>
  box(0, deep, w, h - deep, round, darker(colour, 0.22)) + box(0, 0, w, h - deep, round, down(lighter(colour, 0.22), colour)) +
  box(round * 0.5, 6, w - round, (h - deep) * 0.2, 10, '#ffffff', { see: 0.3 })

/** A card to win: 440 points, white, with a drawing on a coloured ground. Its origin is the upper left corner. */
export const card = (drawing, colour = '#ffe08a') =>
  box(6, 12, 428, 426, 64, '#4b3a63', { see: 0.18 }) + box(6, 4, 428, 426, 64, '#ffffff') + box(28, 26, 384, 382, 46, down(lighter(colour, 0.35), colour)) +
  clipped(28, 26, 384, 382, 46, disc(220, 210, 190, glow('#ffffff')) + star(76, 76, 15, '#ffffff') + star(366, 330, 12, '#ffffff') + star(362, 82, 9, '#ffffff') + drawing)

/** A square button with a picture on it, as the game menu shows one for every game. */
export const tile = (drawing, colour, size = 118) => {
  const s = size / 118
  return place(box(3, 8, 112, 110, 30, darker(colour, 0.25)) + box(3, 2, 112, 110, 30, '#ffffff') + clipped(9, 8, 100, 98, 25, box(9, 8, 100, 98, 0, down(lighter(colour, 0.45), colour)) + drawing), 0, 0, { size: s })
}

/** A picture with its word below, on a white plate with a coloured rim and foot: the buttons of the hub's header. */
export const labelled = (w, h, drawing, text, colour) => {
  return box(0, 0, w, h, 24, colour) + box(3, 3, w - 6, h - 12, 21, '#ffffff') + drawing + words(text, w / 2, h - 24, fitting(text, w - 18, 19), '#5a4a6e')
}
