// What stands in rooms, on its place, and what hangs in them, around its place. At size 1 it suits a friend of 230 points.
import { gleam, plump } from '../cast/features.mjs'
import { cloud, greens, shadow, tree } from './nature.mjs'
import { box, darker, disc, down, glow, lighter, oval, place, rows, several, star, stroke } from '../drawing/shapes.mjs'
import { bead, block, rod, within } from '../drawing/solid.mjs'
import { steel, tool } from '../things/tools.mjs'

export const wood = '#e8b57e'
const white = '#fffaf4', dark = '#6b6488', pastels = ['#ff9fa8', '#ffd166', '#9bdc8c', '#8fcbff', '#c9b4ff']

/** A piece of furniture, piece(x, y, { size, flip, ... }), from a function that draws it about the origin by its other options. */
const piece = draw => (x, y, { size, flip, ...options } = {}) => place([draw(options)].flat().join(''), x, y, { size, flip })
const door = (x, y, w, h, colour, knob) => block(x, y, w, h, 10, lighter(colour, 0.25), 3) +
  bead(x + w * knob, y + Math.min(20, h / 2), 5, white)
const legs = (apart, h, colour = wood) => rows([-apart, apart], x => box(x - 7, -h, 14, h, 5, darker(colour, 0.15)))

// ---- on walls and from ceilings -------------------------------------------------------------------------------------

/** The garden, as windows and gates show it. */
export const outlook = (w, h) => box(-w / 2, -h / 2, w, h, 0, down('#8fdcff', '#e2f7ff')) + cloud(-w * 0.2, -h * 0.2, h / 380) +
  oval(-w * 0.3, h * 0.52, w * 0.6, h * 0.3, down(...greens.far)) + oval(w * 0.3, h * 0.56, w * 0.7, h * 0.3, down(...greens.near)) +
  tree(w * 0.2, h * 0.36, h / 210)

export const window = piece(({ w = 180, h = 140, curtain = '#ff9fa8' }) => {
  const [x, y] = [w / 2, h / 2]
  const drape = plump(`M${-x - 24} ${-y - 16}h64Q${-x + 36} ${-y * 0.1} ${-x - 2} ${y * 0.3}Q${-x + 12} ${y * 0.7} ${-x + 8} ${y}h-32Z`, curtain) +
    rod(`M${-x - 22} ${y * 0.3}h20`, white, 8)
  return [block(-x - 10, -y - 10, w + 20, h + 24, 18, white), within(`M${-x} ${-y}h${w}v${h}h${-w}Z`, outlook(w, h)),
    stroke(`M0 ${-y}V${y}M${-x} 0H${x}`, white, 7),
    block(-x - 22, y + 2, w + 44, 16, 7, white), drape, place(drape, 0, 0, { flip: true }), rod(`M${-x - 32} ${-y - 16}H${x + 32}`, wood, 9)]
})
/** A board; `on` stands on the origin. */
export const shelf = piece(({ w = 200, on = '' }) =>
  [rows([-1, 1], s => plump(`M${s * w * 0.34 - 6} 8h12v20q-12 -2 -12 -20Z`, darker(wood, 0.1))), on, block(-w / 2, 0, w, 14, 7, wood)])
export const clock = piece(({ colour = '#ff9f8a', hour = 4 }) => [bead(0, 0, 38, colour), disc(0, 0, 29, white),
  several(12, i => place(disc(0, -23, i % 3 ? 1.3 : 2.4, colour), 0, 0, { turn: i * 30 })), stroke('M0 -17V0', dark, 4),
  place(stroke('M0 0V-13', dark, 4), 0, 0, { turn: hour * 30 })])
export const frame = piece(({ shows = star(0, 0, 20, '#ffd166'), colour = '#d9f1ff' }) =>
  [block(-44, -38, 88, 80, 10, wood), box(-35, -29, 70, 58, 5, colour), shows])
/** It hangs from the place. */
export const lamp = piece(({ colour = '#ffd166', cord = 50 }) =>
  [disc(0, cord + 44, 70, glow('#fff8d0')), stroke(`M0 0V${cord}`, darker(colour, 0.3), 4),
    disc(0, cord + 40, 13, '#fffbe0'), plump(`M-44 ${cord + 38}q2 -40 44 -40t44 40Z`, colour), gleam(-18, cord + 14, 9)])
export const mirror = piece(({ colour = '#ffd166' }) =>
  [oval(0, 4, 66, 80, darker(colour, 0.18)), oval(0, 0, 66, 80, colour), oval(0, 0, 55, 69, down('#f2fcff', '#c4e9fb')),
    stroke('M-32 -10L2 -46M-26 14L18 -32', '#ffffff', 7, 0.8)])
export const towelRail = piece(({ colour }) => [rod('M-58 0H58', steel, 9), place(tool('towel', colour), 0, 40, { size: 0.8 })])
export const toolBoard = piece(() => [block(-105, -62, 210, 128, 16, '#f5d9ac'),
  several(32, i => disc(i % 8 * 25 - 87, Math.floor(i / 8) * 30 - 46, 2, '#d9b27c')),
  rows([['wrench', -66, -34, 40], ['hammer', -24, -36, 24], ['screwdriver', 64, -46, 40]], (name, x, y, turn) =>
    place(tool(name), x, y, { size: 0.5, turn }))])

// ---- small things that stand on others ------------------------------------------------------------------------------

export const plant = piece(({ pot = '#f59a7a' }) => [
  rows([[-52, 0.8], [52, 0.8], [-24, 1], [24, 1], [0, 1.1]], (turn, size, i) =>
    place(plump('M0 0Q-22 -34 0 -62Q22 -34 0 0Z', i < 2 ? '#56b064' : '#78cc6c', 2), 0, -34, { turn, size })),
  plump('M-22 -34H22L16 -3H-16Z', pot), block(-26, -42, 52, 14, 6, pot)])
export const jar = piece(({ colour = '#ff8f8f', h = 50 }) =>
  [block(-19, -h, 38, h, 11, '#eef9ff'), block(-15, -h * 0.74, 30, h * 0.68, 8, colour),
    disc(0, -h * 0.42, 7, white), block(-16, -h - 8, 32, 12, 5, wood)])
export const pot = piece(({ colour = '#ff8f7a' }) => [rod('M-46 -34H46', dark, 8), block(-37, -46, 74, 46, 14, colour), bead(0, -62, 6, dark),
  plump('M-40 -46Q0 -74 40 -46Z', lighter(colour, 0.25)), several(3, i => disc(i * 20 - 20, -22, 4.5, white))])
export const books = piece(() => rows([[-36, 54], [-18, 62], [0, 48], [18, 58]],
  (x, h, i) => block(x, -h, 17, h, 3, pastels[i]) + box(x + 3, 10 - h, 11, 5, 2, white)))

// ---- on the floor ---------------------------------------------------------------------------------------------------

/** Cupboards, 124 points high. */
export const counter = piece(({ doors = 3, colour = '#9fdcc8' }) =>
  [shadow(0, 0, doors * 44), block(doors * -40, -112, doors * 80, 112, 8, colour, 10),
    several(doors, i => door(i * 80 - doors * 40 + 6, -100, 68, 82, colour, i % 2 ? 0.2 : 0.8)),
    block(doors * -40 - 6, -124, doors * 80 + 12, 18, 8, wood)])
export const stove = piece(({ colour = white }) =>
  [shadow(0, 0, 62), block(-56, -120, 112, 120, 10, colour, 10), block(-44, -128, 88, 12, 5, dark),
    several(4, i => bead(i * 24 - 36, -100, 6, pastels[i])), block(-42, -82, 84, 60, 14, '#a99fc6'),
    box(-33, -66, 66, 32, 9, down('#ffe9a8', '#ffc178')), rod('M-26 -74H26', white, 5)])
export const fridge = piece(({ colour = '#a8d8fa' }) =>
  [shadow(0, 0, 72), legs(40, 12, dark), block(-62, -250, 124, 244, 26, colour, 8), stroke('M-61 -166H61', darker(colour, 0.15), 4),
    rod('M44 -212v28M44 -146v44', white, 8), stroke('M-46 -200v-20q0 -14 14 -15', '#ffffff', 6, 0.6),
    place(box(-22, -26, 44, 52, 4, white) + star(0, 4, 13, '#ffc94a') + bead(0, -24, 5, '#ff7f7a'), -14, -112, { turn: -7 })])
export const tap = piece(() => [rod('M0 0V-36Q0 -54 -17 -54T-34 -38', steel, 10), bead(-16, -6, 7, '#ff8f8f'), bead(16, -6, 7, '#8fcbff')])
export const chair = piece(({ colour = wood }) =>
  [shadow(0, 0, 76), legs(56, 70, colour), block(-70, -200, 140, 140, 44, colour), block(-54, -186, 108, 112, 32, lighter(colour, 0.45)),
    block(-76, -78, 152, 24, 12, colour)])
export const sofa = piece(({ colour = '#ff9fa8' }) => [shadow(0, 0, 160), legs(116, 18), block(-128, -150, 256, 110, 40, colour),
  rows([-112, 2], x => block(x, -76, 110, 38, 16, lighter(colour, 0.3))), block(-130, -44, 260, 32, 12, colour),
  rows([-152, 108], x => block(x, -100, 44, 88, 21, colour)),
  place(block(-28, -26, 56, 54, 16, '#ffe08a'), -70, -100, { turn: -12 })])
export const bed = piece(({ colour = '#8fb8f5' }) =>
  [shadow(0, 0, 190), block(-176, -170, 30, 170, 15, wood), block(-152, -84, 310, 44, 16, white), block(-144, -116, 88, 42, 20, white),
    block(-152, -48, 310, 26, 6, wood), block(-66, -102, 222, 72, 24, colour), block(-72, -104, 40, 76, 18, lighter(colour, 0.55)),
    rows([[4, -76], [52, -56], [104, -78]], (x, y) => star(x, y, 9, '#fff3b0')), block(148, -116, 28, 116, 14, wood)])
export const rug = piece(({ w = 420, colour = '#ffc4cf' }) =>
  several(4, i => oval(0, 0, w / 2 - i * 22, w / 8 - i * 8, i % 2 ? lighter(colour, 0.55) : colour)))
export const tub = piece(({ colour = '#ffb3c7' }) => [shadow(0, 0, 160), rows([-100, 100], x => bead(x, -13, 13, '#ffd166')), tap(136, -126),
  several(7, i => bead(i * 34 - 124, -130 - i * 5 % 3 * 7, 20 + i % 2 * 6, '#eefaff')),
  plump('M-156 -116H156Q152 -18 84 -18H-84Q-152 -18 -156 -116Z', colour, 5), block(-168, -128, 336, 26, 13, white),
  stroke('M-128 -84Q-120 -54 -98 -44', '#ffffff', 8, 0.5)])
export const basin = piece(({ colour = white }) => [shadow(0, 0, 50), plump('M-20 -90H20L30 -3H-30Z', darker(colour, 0.04)), tap(14, -130),
  plump('M-68 -122H68Q62 -76 0 -76T-68 -122Z', colour), block(-76, -134, 152, 20, 10, colour)])
export const toilet = piece(({ colour = '#8fcbff' }) =>
  [shadow(0, 0, 56), block(-46, -170, 92, 96, 16, white), block(-52, -178, 104, 20, 9, colour), bead(26, -142, 7, steel),
    plump('M-56 -74H56Q52 -38 26 -30L34 -3H-34L-26 -30Q-52 -38 -56 -74Z', white), oval(0, -74, 60, 18, darker(colour, 0.15)),
    oval(0, -78, 60, 17, colour), oval(0, -79, 38, 9, '#e2f7ff')])
export const tyres = piece(({ count = 3 }) => [shadow(0, 0, 60), several(count, i => place(block(-48, -34, 96, 34, 16, '#7d769c') +
  several(5, k => stroke(`M${k * 16 - 34} -25l5 7l-5 7`, '#5d5680', 3)), i % 2 * 7, -i * 30))])
export const pump = piece(({ colour = '#ff8f7a' }) =>
  [shadow(0, 0, 64), rod('M40 -70Q78 -30 72 -110', dark, 8), place(block(-9, -26, 20, 34, 7, '#ffd166'), 68, -120, { turn: -20 }),
    block(-44, -180, 88, 176, 24, colour), block(-52, -18, 104, 18, 7, dark), box(-30, -164, 60, 46, 12, white),
    stroke('M-18 -130a18 18 0 0 1 36 0', '#9bdc8c', 6),
    stroke('M0 -128l9 -15', dark, 4), plump('M0 -100Q20 -74 17 -64A17 17 0 0 1 -17 -64Q-20 -74 0 -100Z', white, 2)])
