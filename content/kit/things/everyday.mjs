// What is at hand everywhere, so that a game draws only its own things. `size` is how tall one is, in points, as an icon's is. What stands
// is drawn from the ground, a leaf from its stalk, and a lantern hangs from the place. Balloons, bubbles and drops go by their middle and
// radius, as a disc does.
import { alive } from '../cast/alive.mjs'
import { egg, gleam, gold, plump, rounded, shade, slab, white } from '../cast/features.mjs'
import { ball, both, box, disc, down, glow, lighter, place, rows, several, shape, stroke } from '../drawing/shapes.mjs'
import { bead, block, rod, solid } from '../drawing/solid.mjs'
import { flag } from '../places/buildings.mjs'
import { shadow } from '../places/nature.mjs'

const drawn = (drawing, x, y, size, turn) => place(drawing, x, y, { size: size / 100, turn })
const wood = '#a8744f', wicker = '#e8b06c'

/** A figure as tall as a friend: standing(snowman(), x, y, 0.5). Its `hat` is a top hat of that colour, or another, drawn from its rim up. */
export function snowman({ scarf = '#ff6b6b', hat = '#7683e8', snow = '#f4f8ff' } = {}) {
  const twig = s => [rod(`M${s * 50} -84L${s * 108} -122M${s * 90} -110L${s * 112} -104`, wood, 7), s * 50, -84]
  const topHat = colour => solid(slab(-33, -54, 33, 0, 7), colour, stroke('M-40 -15H40', gold, 9)) + rod('M-50 0H50', colour, 12)
  return alive({
    armL: twig(-1), armR: twig(1), body: solid(egg(0, -60, 74, 63), snow) + rows([-70, -42], y => bead(0, y, 7, '#8f7be0')),
    head: [solid(egg(0, -158, 56, 50), snow) + rod('M-44 -118Q0 -100 44 -118M30 -112L40 -74', scarf, 17) +
      solid(rounded(3, [-2, -160], [30, -151], [-2, -146]), '#ff9a3c'), 0, -112],
    hat: [place(hat.startsWith('#') ? topHat(hat) : hat, 0, -196), 0, -196, 'head'],
  }, { face: { at: [0, -167], size: 0.85, mouth: 29, on: 'head' }, foot: [0, 0] })
}

/** At a fair, or a circus. */
export const tent = (x, y, size = 200, colour = '#ff7f7a') => drawn(shadow(0, 0, 52) + place(flag(gold, 17), 0, -84) +
  solid(slab(-44, -46, 44, 0, 2), white, several(4, i => box(i * 24 - 41, -50, 12, 50, 0, colour))) +
  shape('M0 -40Q-5 -12 -18 0H18Q5 -12 0 -40Z', shade(colour, 0.9)) +
  solid('M0 -86Q12 -58 50 -45Q0 -36 -50 -45Q-12 -58 0 -86Z', colour, both(s => shape(`M0 -87L${s * 11} -36H${s * 31}Z`, white))) +
  several(8, i => disc(i * 12.4 - 43.4, -43 + Math.abs(i - 3.5) * -0.4, 6.4, i % 2 ? white : colour)), x, y, size)

const tongue = 'M0 0C-34 0 -44 -24 -32 -48Q-27 -36 -19 -35Q-24 -76 12 -100Q8 -74 25 -62Q28 -70 27 -76C46 -50 44 0 0 0Z'
export const flame = (x, y, size = 100, colour = '#ff6f3c') => drawn(solid(tongue, colour) +
  place(shape(tongue, down('#ffb02e', '#ffc94a')), 1, -3, { size: 0.68 }) + place(shape(tongue, '#fff3b0'), 1, -5, { size: 0.38 }), x, y, size)

/** Of paper, with a light in it. */
export const lantern = (x, y, size = 100, colour = '#ff8f6b') => drawn(disc(0, 54, 84, glow('#ffe9a8'), { see: 0.75 }) + stroke('M0 0V18', wood, 4) +
  solid(egg(0, 54, 40, 35), colour, disc(0, 56, 34, glow('#fff6c4')), both(s => stroke(`M${s * 8} 18Q${s * 30} 54 ${s * 8} 90`, lighter(colour, 0.45), 3))) +
  rows([15, 84], top => block(-16, top, 32, 10, 4, gold, 2)), x, y, size)

/** Its `string` is a path from the knot; with '' it has none. */
export const balloon = (x, y, r = 34, colour = '#ff7d9c', string = 'q-6 6 0 12t0 8') => drawn(stroke(`M0 32${string}`, '#9a94b8', 2) +
  solid(rounded(2, [0, 22], [7, 33], [-7, 33]), colour) +
  solid('M0 28C-20 25 -34 3 -34 -15C-34 -60 34 -60 34 -15C34 3 20 25 0 28Z', colour), x, y, r / 0.34)

/** Of soap. */
export const bubble = (x, y, r = 30) => drawn(disc(0, 0, 48, ball(white, '#e3f4ff', '#b8e4ff'), { see: 0.5 }) +
  disc(0, 0, 48, 'none', { line: white, width: 3.4, see: 0.95 }) + stroke('M-37 -15A40 40 0 0 1 -17 -36', white, 5.5) +
  stroke('M40 8A41 41 0 0 1 12 39', '#ffb8e4', 4.5, 0.85), x, y, 2 * r)

export const drop = (x, y, r = 17, colour = '#5cc4fa', turn = 0) =>
  drawn(solid('M0 -50Q36 -2 34 16A34 34 0 0 1 -34 16Q-36 -2 0 -50Z', colour) + gleam(-15, 14, 10, -64), x, y, r / 0.34, turn)

export const leaf = (x, y, size = 60, turn = 0, colour = '#6cc95a') => drawn(plump('M0 0C-42 -22 -34 -74 0 -100C34 -74 42 -22 0 0Z', colour) +
  stroke('M0 -2V-82M0 -22L-17 -40M0 -22L17 -40M0 -46L-13 -61M0 -46L13 -61', lighter(colour, 0.4), 3), x, y, size, turn)

/** It `holds` what is drawn from the middle of its rim. */
export const basket = (x, y, size = 90, colour = wicker, holds = '') => drawn(shadow(0, 0, 76) + place(holds, 0, -94, { size: 100 / size }) +
  solid(rounded(14, [-82, -86], [82, -86], [64, 0], [-64, 0]), colour, several(4, row => several(8, i =>
    box(i * 26 - 104 + row % 2 * 13, -72 + row * 19, 18, 10, 5, shade(colour, 0.35))))) +
  block(-90, -100, 180, 22, 11, lighter(colour, 0.15)), x, y, size)

/** For treasure. Open, it `holds` what is drawn from the middle of its rim. */
export const chest = (x, y, size = 100, colour = '#c9804f', holds) => drawn(shadow(0, 0, 74) + (holds
  ? solid(slab(-60, -112, 60, -50, 30, 2), shade(colour, 0.5)) + place(holds, 0, -58, { size: 100 / size })
  : solid(slab(-66, -100, 66, -50, 34, 2), colour, both(s => box(s * 42 - 7, -100, 14, 60, 0, gold)))) +
  solid(slab(-66, -58, 66, 0, 4, 10), colour, both(s => box(s * 42 - 7, -60, 14, 62, 0, gold))) + block(-12, -66, 24, 28, 7, gold) +
  disc(0, -51, 4, shade(gold, 1)), x, y, size)

/** Who is on the water wears it over the clothes. */
export const lifeJacket = both(s => solid(slab(s * 22 - 19, -116, s * 22 + 19, -40, 14), '#ffd02e')) + box(-42, -78, 84, 10, 3, '#f4674f')
