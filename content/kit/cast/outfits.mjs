// What the friends wear. An outfit is cut to its wearer: `band(from, to)` is the outline of the body between two heights.
//   body: drawn on it; hat: on the head; cape: behind all; sleeves, trousers, shoes: colours
import { blob, bow, cream, daisy, egg, gleam, gold, heart, plump, rounded, shade, slab, white } from './features.mjs'
import { ball, both, box, disc, each, place, shape, star, stroke } from '../drawing/shapes.mjs'

const skirt = (colour, half) => plump(`M-24 -112H24Q40 -84 ${half} -40Q${half} -27 0 -26Q${-half} -27 ${-half} -40Q-40 -84 -24 -112Z`, colour)
const collar = colour => both(s => place(plump(egg(0, 0, 16, 10), colour, 1.5), s * 14, -102, { turn: s * -16 }))
const buttons = (colour, ...heights) => each(heights, y => disc(0, y, 3.8, colour))

/** Over what a friend wears already; the collar and buttons are of the second colour. */
export const winterCoat = (colour, trim) => ({
  body: skirt(colour, 57) + stroke('M0 -104V-28', shade(colour, 0.6), 2.5) + buttons(trim, -82, -64, -46) + collar(trim),
  sleeves: colour, longSleeves: true,
})

export const outfits = {
  sundress: () => ({
    body: each([-45, -27, -9, 9, 27, 45], x => disc(x, -23 - x * x / 340, 9, white)) + skirt('#35c4c9', 55) + collar(white) +
      heart(0, -62, 13, white),
    hat: daisy(-40, -208, 20), sleeves: '#35c4c9', shoes: '#f4577f',
  }),
  dungarees: ({ band }) => ({
    body: plump(band(-62, -20), '#4a90e8') + shape(slab(-26, -90, 26, -52, 9), '#5a9cf0') +
      both(s => stroke(`M${s * 19} -86L${s * 25} -110`, '#3f7fd6', 9) + disc(s * 18, -83, 4.6, gold)) +
      shape(slab(-13, -72, 13, -50, 3, 12), gold) + stroke('M-8 -66H8', '#f0a020', 2.5),
    trousers: '#4a90e8',
  }),
  scarf: ({ band }) => ({
    body: plump(band(-50, -20), '#3d5aa8') + shape(band(-55, -48), '#7a4d38') + box(-6, -54, 12, 11, 3, gold) +
      place(plump(slab(-10, 0, 10, 44, 5), '#2fbf8f', 2) + stroke('M-8 28H8M-8 36H8', cream, 3.4), -16, -102, { turn: 12 }) +
      plump(slab(-36, -116, 36, -93, 12), '#2fbf8f', 2),
    trousers: '#3d5aa8',
  }),
  beret: () => ({
    body: skirt('#8f6fe8', 53) + each([[-30, -44], [0, -38], [30, -44], [-16, -60], [16, -60], [0, -76]], ([x, y]) =>
      disc(x, y, 4.4, white)) + bow(0, -99, 18, '#f4574f'),
    hat: place(stroke('M0 -22L3 -32', '#d63c3c', 5) + plump(blob(38, -24, 6, { belt: -4, low: 0.7 }), '#f4574f') +
      gleam(-16, -14, 9, -18), -8, -209, { turn: -10 }),
    sleeves: '#8f6fe8', shoes: '#f4574f',
  }),
  raincoat: () => ({
    body: skirt('#ffd633', 54) + stroke('M7 -104V-28', '#eeae1c', 2.5) + buttons('#f4574f', -82, -64, -46) + collar('#ffe46b') +
      both(s => shape(slab(s * 30 - 9, -58, s * 30 + 9, -42, 2, 8), '#f7bd24')),
    sleeves: '#ffd633', longSleeves: true, shoes: '#f4574f', trousers: '#f4574f',
  }),
  sailor: ({ band }) => ({
    body: plump(band(-116, -40), white, 2) + each([-94, -75, -56], y => shape(band(y, y + 9), '#f4574f')),
    hat: place(disc(0, -30, 7, ball('#ff8a7a', '#e8433f')) + plump(blob(32, -27, -2, { up: 0.6 }), white, 2) +
      plump(slab(-25, -10, 25, 3, 5), '#3d5aa8', 1), 10, -221, { turn: 9 }),
    sleeves: white,
  }),
  dials: () => ({
    body: shape(slab(-31, -94, 31, -42, 13), white) + heart(0, -74, 15, '#ff5f7e') +
      each(['#ffcb3d', '#4fd1a0', '#55b4fa'], (colour, i) => disc(i * 16 - 16, -52, 4.6, colour)),
    hat: stroke('M0 -216V-242', '#8fa3c4', 5) + plump(slab(-15, -223, 15, -213, 6), '#8fa3c4', 1) +
      plump(egg(0, -249, 11), '#ff5f7e', 1.5) + gleam(-4, -253, 4),
  }),
  magician: ({ band }) => ({
    cape: plump(rounded(14, [-40, -116], [40, -116], [84, -22], [-84, -22]), '#e8435f'),
    body: plump(band(-116, -38), '#463a8c') + shape('M-24 -112H24L0 -58Z', white) + buttons(gold, -52, -41) + bow(0, -94, 20, gold) +
      both(s => star(s * 33, -58, 6, gold)),
    hat: place(plump(rounded(9, [-29, -48], [29, -48], [23, 0], [-23, 0]), '#463a8c') + box(-24.5, -18, 49, 12, 2, '#e8435f') +
      star(0, -31, 8, gold) +
      plump(egg(0, -1, 39, 7.5), '#463a8c', 2), -3, -219, { turn: -8 }),
    paws: white,
  }),
  jumper: ({ band }) => ({
    body: plump(band(-116, -36), '#ff8a3c') + shape(band(-44, -35), shade('#ff8a3c', 0.4)) +
      stroke('M-30 -66l10 -9l10 9l10 -9l10 9l10 -9l10 9', cream, 4.5),
    sleeves: '#ff8a3c', longSleeves: true,
  }),
}

/** The opening of a hood, whose soft rim lies over the edge of the face. */
export const rim = (y, r, colour) =>
  disc(0, y + 1.5, r + 3, 'none', { line: shade(colour, 0.6), width: 9 }) + disc(0, y, r + 2.5, 'none', { line: colour, width: 8 })
