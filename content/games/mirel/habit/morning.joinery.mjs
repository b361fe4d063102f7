// What several of the friends' homes are built with.
import {
  box, cloud, disc, down, egg, lighter, oval, place, rod, rows, several, shade, shape, skies, sky, solid, stroke, within,
} from '../../../kit.mjs'

export const ivory = '#fffaf4', brass = '#ffc94a', leafGreen = '#6cc65a'

/** Stitches, the twist of a rope, or (with `on` 0) beads, all along a line. */
export const dashed = (d, colour, width, on, off) => stroke(d, colour, width).replace('/>', ` stroke-dasharray="${on || 0.01} ${off}"/>`)
export const rope = (d, width = 12) => rod(d, '#f0cf94', width) + dashed(d, '#cfa062', width * 0.55, 0, width * 1.1)
/** The sawn end of a log. */
export const rings = (x, y, rx, ry, bark) => oval(x, y, rx, ry, bark) + oval(x, y, rx * 0.86, ry * 0.84, '#fbe2b4') +
  rows([0.58, 0.28], share => oval(x, y, rx * share, ry * share, 'none', { line: '#e8c088', width: 3 }))
export const steam = (x, y) => stroke(`M${x} ${y}q-10 -12 0 -24t0 -24M${x + 18} ${y - 4}q-8 -10 0 -20`, '#ffffff', 6, 0.7)
export const kettle = (x, y, colour) => place(rod('M-20 -44Q0 -82 20 -44', shade(colour, 0.3), 6) + rod('M24 -18Q42 -22 46 -42', colour, 11) +
  solid('M-34 0Q-40 -50 0 -50T34 0Z', colour, stroke('M-40 -14H40', ivory, 5)) + steam(50, -56), x, y)
/** A small window from outside, with the lamp still lit. */
export const litPane = (x, y, r, colour = ivory) => disc(x, y, r, down('#fff3b8', '#ffd878')) +
  stroke(`M${x - r} ${y}h${2 * r}M${x} ${y - r}v${2 * r}`, colour, 5) + rod(egg(x, y, r), colour, 9)

export const plaster = (floor, colour) => box(0, 0, 1024, floor, 0, down(lighter(colour, 0.35), colour))
export const ground = (floor, colour) => box(0, floor, 1024, 830 - floor, 0, down(shade(colour, 0.14), lighter(colour, 0.2), colour))
export const planks = (floor, colour) => ground(floor, colour) +
  stroke(several(15, i => `M${512 + (i - 7) * 80} ${floor}l${(i - 7) * 110} 430`), shade(colour, 0.5), 3, 0.4)
/** Something for each place of a floor, larger as it comes nearer. */
export const paved = (floor, draw) => several(4, row => several(11, i =>
  place(draw(i + row), (i + row % 2 / 2 - 5) * (104 + row * 24) + 512, floor + 26 + row * (44 + row * 8), { size: 1 + row * 0.24 })))
/** The left side of a room, and its mirror image. */
export const eitherSide = drawing => drawing + place(drawing, 1024, 0, { flip: true })
export const morningSky = (sun, colours = skies.morning) => sky(1024, 420, colours) + sun + cloud(330, 110, 0.7) + cloud(640, 170, 0.5) + cloud(930, 90, 0.6)

/** The breakfast table, 1024 x 290: its middle is at (512, 215). */
export const tableEdge = inset => `M${inset - 70} 215a${582 - inset} ${215 - inset * 0.6} 0 1 1 ${1164 - 2 * inset} 0V330H${inset - 70}Z`
export const tabletop = (rim, face, ...marks) => shape(tableEdge(0), down(lighter(rim, 0.1), rim)) + shape(tableEdge(24), face) +
  within(tableEdge(24), marks.join(''))
