// Things to press, to read from and to win.
import { picture } from '../formats/render.mjs'
import { twinkle } from '../places/nature.mjs'
import { fitting, words } from './props.mjs'
import { box, clipped, darker, disc, down, glow, lighter, oval, place, shape, star, stroke } from '../drawing/shapes.mjs'

export const inkColour = '#5a4470'
/** What a colour means is the same everywhere. */
export const paints = { yes: '#55c24e', no: '#ff6b6b', plain: '#ff8a4c', calm: '#55b4f2', frame: '#ffc15e', paper: '#fffaf0', mirel: '#ff8fb5',
  bexa: '#ffb52e' }

const solid = (d, colour, width = 7) => shape(d, colour, { line: colour, width })
/** What buttons say to those who can't read: about 44 points large, around the origin, in a colour. */
export const signs = {
  yes: colour => stroke('M-16 1L-5 13L17 -12', colour, 10),
  no: colour => stroke('M-13 -13L13 13M13 -13L-13 13', colour, 10),
  play: colour => solid('M-9 -15L16 0L-9 15Z', colour),
  pause: colour => stroke('M-9 -13V13M9 -13V13', colour, 11),
  onward: colour => solid('M-19 -11L-3 0L-19 11ZM4 -11L20 0L4 11Z', colour, 6),
  fetch: colour => stroke('M0 -16V12M-13 1L0 15L13 1', colour, 9),
  swap: colour => stroke('M-15 -9H15M7 -17L15 -9L7 -1M15 10H-15M-7 2L-15 10L-7 18', colour, 6),
  home: colour => solid('M-20 0L0 -19L20 0H15V17H7V3H-7V17H-15V0Z', colour, 5),
  gear: colour => disc(0, 0, 11.5, 'none', { line: colour, width: 9 }) +
    [0, 60, 120].map(turn => place(box(-5, -22, 10, 11, 3.5, colour) + box(-5, 11, 10, 11, 3.5, colour), 0, 0, { turn })).join(''),
  heart: colour => solid('M0 17C-30 -2 -14 -26 0 -9C14 -26 30 -2 0 17Z', colour, 4),
  star: colour => star(0, 1, 20, colour),
  leaf: colour => solid('M-14 14C-20 -8 -2 -18 17 -17C18 2 8 20 -14 14Z', colour, 4) + stroke('M-19 19L-10 10', colour, 5),
}

// ---- to press -------------------------------------------------------------------------------------------------------

/** A thick round-cornered plate, as everything that can be pressed has: light above, a darker edge below. */
export const plate = (w, h, colour, { round = 26, deep = 8 } = {}) => {
  const r = Math.min(round, (h - deep) / 2)
  return box(0, deep, w, h - deep, round, darker(colour, 0.22)) + box(0, 0, w, h - deep, round, down(lighter(colour, 0.2), colour)) +
    stroke(`M${r * 0.36} ${r * 0.8}Q${r * 0.5} ${r * 0.36} ${r * 1.1} ${r * 0.28}`, '#ffffff', r * 0.16, 0.6)
}

/** A round button with a white rim on a square of `size` points; the drawing is around the origin, as one of the `signs`. */
export const knob = (size, colour, drawing) =>
  place(disc(0, 2, 38, '#4b3a63', { see: 0.2 }) + disc(0, -1, 38, '#ffffff') + disc(0, -1, 34, darker(colour, 0.2)) +
    oval(0, -3, 33, 32, down(lighter(colour, 0.25), colour)) + stroke('M-25 -14Q-21 -25 -10 -29', '#ffffff', 3.5, 0.55) +
    place(drawing, 0, -3, { size: 0.92 }),
    size / 2, size / 2, { size: size / 80 })

/** A square button with a picture on it, as the game menu shows one for every game. */
export const tile = (drawing, colour, size = 118) =>
  place(box(3, 8, 112, 110, 30, darker(colour, 0.2)) + box(3, 2, 112, 110, 30, colour) + box(6, 5, 106, 104, 28, '#ffffff') +
    clipped(9, 8, 100, 98, 25, box(9, 8, 100, 98, 0, down(lighter(colour, 0.55), lighter(colour, 0.1))) + drawing), 0, 0, { size: size / 118 })

/** A picture with its word below, on a plate with a white rim: the buttons of the hub's header. */
export const labelled = (w, h, drawing, text, colour) => box(0, 5, w, h - 5, 22, darker(colour, 0.15)) +
  box(0, 0, w, h - 5, 22, lighter(colour, 0.2)) +
  box(1.5, 1.5, w - 3, h - 8, 21, '#ffffff') + box(4, 4, w - 8, h - 33, 18, down(lighter(colour, 0.7), lighter(colour, 0.35))) +
  drawing + words(text, w / 2, h - 18, fitting(text, w - 20, 17), inkColour)

// ---- to read from ---------------------------------------------------------------------------------------------------

/** Paper in a thick frame, from the origin to the right and down. */
export const board = (w, h, colour = paints.frame, { round = 40, rim = 9 } = {}) => box(0, 6, w, h - 6, round, darker(colour, 0.18)) +
  box(0, 0, w, h - 6, round, down(lighter(colour, 0.25), colour)) + box(rim, rim, w - 2 * rim, h - 6 - 2 * rim, round - rim, paints.paper)

/** A drawing from the origin, cut to a picture with round corners at the place. */
export const framed = (x, y, w, h, drawing, round = 28) => place(clipped(0, 0, w, h, round, drawing), x, y)

/** What somebody says, around the place; its tail points down at the x of `from`. */
export const speech = (text, x, y, w, from) => box(x - w / 2, y - 30, w, 68, 34, '#4b3a63', { see: 0.16 }) +
  box(x - w / 2, y - 34, w, 68, 34, '#ffffff') +
  (from ? solid(`M${from - 14} ${y + 30}L${from} ${y + 50}L${from + 12} ${y + 30}Z`, '#ffffff', 4) : '') +
  words(text, x, y, fitting(text, w - 40, 29), inkColour)

// ---- to win ---------------------------------------------------------------------------------------------------------

/** Glints around a place, `r` points from it. */
export const sparkles = (x, y, r, colour = '#ffffff') =>
  [[-0.8, -0.8, 0.1], [-0.95, -0.5, 0.05], [0.82, -0.72, 0.07], [0.82, 0.7, 0.09], [-0.84, 0.76, 0.05]]
    .map(([dx, dy, size]) => twinkle(x + dx * r, y + dy * r, size * r, colour)).join('')

/** A card to win: 440 points, white, with a drawing on a coloured ground. Its origin is the upper left corner. */
export const card = (drawing, colour = '#ffe08a') =>
  box(6, 12, 428, 426, 64, '#4b3a63', { see: 0.18 }) + box(6, 4, 428, 426, 64, '#ffffff') +
    box(28, 26, 384, 382, 46, down(lighter(colour, 0.35), colour)) +
  clipped(28, 26, 384, 382, 46, disc(220, 210, 190, glow('#ffffff')) + sparkles(220, 217, 176) + drawing)
/** The same as a picture. */
export const cardOf = (drawing, colour) => picture(440, 440, card(drawing, colour))
