// What mechanics work on and with: screws and nuts, parts of vehicles seen close, and what stands about in a workshop.
// Parts lie around their origin; what stands has its foot at the place.
import { cream, egg, gleam, gold, plump, rounded, shade, slab, white } from '../cast/features.mjs'
import { puffs, shadow } from '../places/nature.mjs'
import { around, ball, both, box, dice, disc, down, each, glow, lighter, oval, place, rows, several, shape, stroke } from '../drawing/shapes.mjs'
import { bead, block, rod, solid, within } from '../drawing/solid.mjs'

export const chrome = '#c9d3e8', iron = '#6f6a94', rubber = '#4d4568', red = '#f7554a'

// ---- small things -----------------------------------------------------------------------------------------------------
const hexagon = r => rounded(r / 4, ...[0, 1, 2, 3, 4, 5].map(i => [r * Math.cos(i * Math.PI / 3), r * Math.sin(i * Math.PI / 3)]))
export const nut = (r, colour = gold) => solid(hexagon(r), colour) + disc(0, 0, r * 0.46, shade(colour, 0.6)) + bead(0, 0, r * 0.34, chrome)
export const screw = (r, colour = chrome) => solid(egg(0, 0, r), colour) +
  stroke(`M${-r / 2} 0H${r / 2}M0 ${-r / 2}V${r / 2}`, shade(colour, 0.95), r / 4.5)
/** Half out of its hole, and crooked. */
export const looseScrew = (colour = gold) => disc(-16, 20, 19, '#5b5478', { see: 0.5 }) + rod('M-18 24L12 -14', chrome, 21) +
  stroke('M-26 12L-9 26M-19 3L-2 17', shade(chrome, 0.6), 3) + place(screw(34, colour), 12, -14)
export const rivets = (...places) => rows(places, (x, y) => bead(x, y, 5, white))
export const gear = (r, colour) => around(8, plump(slab(-r * 0.2, -r, r * 0.2, 0, r * 0.12), colour, 0)) +
  solid(egg(0, 0, r * 0.76), colour) +
  disc(0, 0, r * 0.3, shade(colour, 0.7))
export const pulley = (r, colour) => solid(egg(0, 0, r), colour) + disc(0, 0, r * 0.76, shade(colour, 0.3)) +
  around(6, disc(0, -r * 0.56, r * 0.12, shade(colour, 0.8))) + bead(0, 0, r * 0.3, chrome)
export const tyre = (r, hub) => around(18, box(-r * 0.11, -r, r * 0.22, r * 0.2, r * 0.05, rubber)) +
  disc(0, 0, r * 0.93, ball('#6f6791', rubber)) +
  disc(0, 0, r * 0.72, 'none', { line: '#7d769c', width: r * 0.04 }) + solid(egg(0, 0, r * 0.55), '#e8edf8') +
  around(5, disc(0, -r * 0.36, r * 0.08, '#8a86a0')) + bead(0, 0, r * 0.2, hub)
export const hook = (drop = 50) => stroke(`M0 0V${drop}`, iron, 6) +
  rod(`M0 ${drop + 10}v16a19 19 0 1 1 -21 23`, chrome, 13) + bead(0, drop + 4, 15, red)
export const chain = (x, from, to) => several(Math.ceil((to - from) / 26), i => i % 2 ? stroke(`M${x} ${from + i * 26 - 8}v20`, iron, 7)
  : oval(x, from + i * 26 + 2, 9, 16, 'none', { line: '#9d9bc0', width: 6 }))
/** The dark squares of a finishing flag. */
export const chequers = (left, top, columns, lines, side) => several(columns * lines, i => (i % columns + Math.floor(i / columns)) % 2
  ? box(left + i % columns * side, top + Math.floor(i / columns) * side, side, side, 0, rubber) : '')
/** Slanted warning stripes over a box, to keep inside an outline. */
export const warning = (left, top, w, h, colour = rubber) =>
  several(Math.ceil(w / h / 1.4), i => shape(`M${left + i * h * 1.4} ${top + h}l${h * 0.6} ${-h}h${h * 0.7}l${-h * 0.6} ${h}Z`, colour))

/** A splash of mud, some 170 points wide. */
export function mud(seed, colour = '#a9713f') {
  const thrown = dice(seed * 13), lump = (i, far, r) => [far * Math.cos(i * 0.9 + seed), far * 0.8 * Math.sin(i * 0.9 + seed), r]
  const outline = puffs([[0, 0, 44], ...Array.from({ length: 7 }, (_, i) => lump(i, thrown(34, 52), thrown(16, 28)))])
  return stroke(`M-18 30v${thrown(30, 44)}M22 30v${thrown(18, 30)}`, shade(colour, 0.2), 15) + plump(outline, colour, 4) +
    several(5, i => disc(...lump(i * 1.4 + 0.5, thrown(80, 90), thrown(5, 9)), colour)) +
    several(4, i => disc(...lump(i * 1.7, thrown(14, 36), thrown(4, 8)), shade(colour, 0.4))) + gleam(-18, -24, 12)
}

/** For the app's task/Wrench.h: its jaws are at the origin, and open to the left. */
export const wrench = (colour = red) => place(rod('M30 0H110', chrome, 24) + rod('M104 0H190', colour, 34) +
  several(3, i => stroke(`M${128 + i * 16} -8v16`, lighter(colour, 0.5), 4)) + disc(190, 0, 6, shade(colour, 0.7)), 0, 0, { turn: -5 }) +
  solid('M-22 -23Q-6 -38 16 -32Q42 -22 42 -1Q42 20 16 29Q-6 34 -22 21H12L24 -1L12 -23Z', chrome)

/** A thick arrow that points down at the origin. */
export const arrow = (colour = '#ff7a45') => {
  const outline = rounded(7, [0, 0], [-38, -42], [-16, -42], [-16, -78], [16, -78], [16, -42], [38, -42])
  return stroke(outline, white, 10) + solid(outline, colour)
}
/** An arrow that goes clockwise around the origin, from the right to below. */
export const turnArrow = (r, colour = '#ff7a45') => {
  const at = angle => [r * Math.cos(angle * Math.PI / 180), r * Math.sin(angle * Math.PI / 180)], way = `M${at(18)}A${r} ${r} 0 0 1 ${at(66)}`
  const head = (fill, width) => place(shape('M0 -22L34 0L0 22Z', fill, { line: fill, width }), ...at(66), { turn: 162 })
  return stroke(way, white, 30) + head(white, 18) + stroke(way, colour, 19) + head(colour, 7)
}

// ---- close-ups --------------------------------------------------------------------------------------------------------
/** A crane's boom that lies level, from `left` to `right`. */
export const boom = (left, right, half, colour = gold) => solid(slab(left, -half, right, half, half * 0.4), colour,
  box(left, half * 0.56, right - left, half, 0, shade(colour, 0.2)), warning(left, half * 0.56, right - left, half * 0.44),
  stroke(`M${left + 20} ${-half * 0.78}H${right - 20}`, white, half / 10, 0.5))

/** An engine, 420 points wide and 380 tall, in a vehicle's colour. Its cover leans, and a belt runs over two pulleys. */
export const engine = colour => rod('M-120 -60H-176Q-200 -60 -200 -30V60', '#ff8a5c', 26) +
  several(3, i => rod(`M120 ${-70 + i * 40}q60 -6 66 ${50 - i * 10}V${70}`, chrome, 22)) + block(160, 50, 54, 70, 18, iron) +
  solid(slab(-150, 110, 130, 186, 10, 40), iron) +
  solid(slab(-170, -110, 160, 140, 36), colour, several(5, i => stroke(`M-144 ${-44 + i * 22}h${110 - i * 6}`, shade(colour, 0.5), 8))) +
  rivets([-146, 114], [-96, 114], [134, -70], [134, -20]) +
  place(several(3, i => rod(`M${-84 + i * 62} -46v-22`, white, 12) + bead(-84 + i * 62, -74, 11, gold)) + block(84, -68, 40, 30, 9, gold) +
    solid(slab(-150, -48, 150, 48, 40, 14), red, stroke('M-150 34H150', shade(red, 0.4), 6)), -30, -136, { turn: -10.2 }) +
  stroke('M31 70L132 147', rubber, 112) + disc(31, 70, 76, rubber) + place(pulley(66, cream), 31, 70) + place(pulley(47, cream), 132, 147) +
  place(solid(egg(0, 0, 30), white) + stroke('M-17 6A18 18 0 1 1 17 6', '#8fd36a', 6) + stroke('M0 2L10 -12', red, 4), 72, -46)

// ---- in the workshop --------------------------------------------------------------------------------------------------
export const cone = (x, y, size = 1) => place(shadow(0, 0, 40) + block(-36, -12, 72, 13, 5, '#f0703a') +
  solid(rounded(7, [-26, -10], [-7, -84], [7, -84], [26, -10]), '#ff8a4c', box(-30, -56, 60, 18, 0, white)), x, y, { size })
export const drum = (x, y, size = 1, colour = '#ff8f7a') => place(shadow(0, 0, 52) +
  solid(slab(-42, -112, 42, 0, 12), colour, stroke('M-44 -84H44M-44 -28H44', shade(colour, 0.4), 5)) +
  shape('M0 -74Q14 -56 12 -49A12 12 0 0 1 -12 -49Q-14 -56 0 -74Z', white) + block(12, -120, 18, 12, 4, chrome), x, y, { size })
export const chest = (x, y, size = 1, colour = '#ff8f7a') => place(shadow(0, 0, 76) + both(s => bead(s * 46, -11, 11, iron)) +
  solid(slab(-66, -130, 66, -18, 12), colour) + several(3, i => block(-55, -116 + i * 31, 110, 27, 7, lighter(colour, 0.3), 3) +
    rod(`M-20 ${-105 + i * 31}h40`, white, 6)) + block(-72, -140, 144, 15, 7, iron), x, y, { size })
export const paintPot = (x, y, size, colour) => place(shadow(0, 0, 44) +
  solid(slab(-36, -68, 36, 0, 4, 12), '#eef2fb', box(-40, -44, 80, 28, 0, colour)) +
  oval(0, -68, 38, 11, chrome) + oval(0, -68, 32, 8, colour) + stroke('M-18 -62v12M-4 -61v6', colour, 9), x, y, { size })
export const beacon = (colour = '#ffa826') => disc(0, -4, 44, glow('#fff0b0')) + solid(slab(-21, -28, 21, 16, 21, 3), colour) +
  block(-27, 12, 54, 14, 6, chrome)

/** A round window on a `view`, which is drawn around the origin. */
export const porthole = (x, y, r, view, colour = '#ffd98a') => place(solid(egg(0, 0, r + 16), colour) + within(egg(0, 0, r), view) +
  disc(0, 0, r, 'none', { line: shade(colour, 0.4), width: 3 }) + around(8, disc(0, -r - 8, 3.5, white)), x, y)

/** A crate with something on its side. */
export const crate = (w, h, colour, label) => solid(slab(-w / 2, -h / 2, w / 2, h / 2 - 3, 10), colour,
  stroke(each([-1, 1], s => `M${-w / 2} ${s * h / 6}h${w}`), shade(colour, 0.35), 3),
  both(s => box(s * (w / 2 - 9) - 9, -h / 2, 18, h, 0, down(lighter(colour, 0.4), colour)))) +
  both(s => rivets([s * (w / 2 - 10), 13 - h / 2], [s * (w / 2 - 10), h / 2 - 16])) + disc(0, -1, h * 0.38, cream) + label
