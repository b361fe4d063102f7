// Pink's world: a land of ice cream and cake.
import {
  bead, block, both, box, cloud, cream, disc, door, down, egg, gleam, glow, gold, heart, hill, lighter, oval, pierced, place, plump, rod,
  rounded, rows, several, shade, shadow, shelf, sky, slab, solid, steel, stroke, trail, white, wood,
} from '../../../kit.mjs'
import { along, bank, dais, dripping, put } from './colours.places.mjs'

export const pink = '#ff80bf', biscuit = '#f3cf9a'
const mint = '#9fe6cf', icing = '#ffc4e0'

const sprinkles = spots => rows(spots, (x, y, i) => place(stroke('M-4 0H4', white, 4), x, y, { turn: i * 67 }))
export const cupcake = colour => solid(rounded(8, [-42, 8], [42, 8], [32, 56], [-32, 56]), lighter(colour, 0.3),
  stroke('M-22 10L-17 56M0 10V56M22 10L17 56', colour, 4)) +
  solid(egg(0, 2, 50, 20), colour) + solid(egg(0, -18, 38, 18), colour) +
  solid('M-24 -32Q-18 -48 6 -60Q28 -38 22 -30Q0 -20 -24 -32Z', colour) +
  sprinkles([[-28, 6], [26, 6], [-12, -14], [18, -18]])
export const doughnut = colour => pierced(egg(0, 6, 54, 50) + egg(0, 2, 12), shade(biscuit)) + pierced(egg(0, 3, 54, 50) + egg(0, 2, 12), biscuit) +
  pierced(egg(0, 0, 52, 47) + egg(0, 0, 17), shade(colour, 0.5)) + pierced(egg(0, -2, 51, 45) + egg(0, -1, 18), down(lighter(colour), colour)) +
  gleam(-26, -28, 9) + sprinkles([[-32, 6], [30, -16], [8, -32], [-14, 28], [26, 20]])
export const lolly = colour => rod('M0 20V66', biscuit, 8) + solid(egg(0, -12, 44), colour,
  stroke('M0 -12a6 6 0 0 1 12 0a13 13 0 0 1 -26 0a20 20 0 0 1 40 0a27 27 0 0 1 -54 0', lighter(colour, 0.6), 5))
export const iceCream = () => solid(rounded(6, [-30, 10], [30, 10], [0, 80]), biscuit,
  stroke('M-24 20L12 56M24 20L-12 56', shade(biscuit), 3)) +
  solid('M-40 4C-52 -66 52 -66 40 4Q48 22 26 20Q14 30 0 20Q-14 30 -26 20Q-48 22 -40 4Z', pink)
export const cane = (x, y, size) => place(rod('M0 0V-110a24 24 0 0 0 -48 0', white, 16) +
  stroke('M-7 -16l14 -8M-7 -46l14 -8M-7 -76l14 -8M-7 -104l14 -8M-24 -141v14', '#6fd6b8', 6), x, y, { size })
const cherry = () => stroke('M0 -10q2 -18 14 -22', '#5f9e45', 3) + bead(0, 0, 13, '#f5508a')
const dollop = colour => plump('M-22 0C-30 -18 -8 -20 2 -36C10 -20 30 -18 22 0Q0 8 -22 0Z', colour)
const macaron = colour => block(-32, -16, 64, 16, 8, colour) + box(-29, -21, 58, 8, 4, white) + block(-32, -36, 64, 18, 9, colour)
const macarons = () => shadow(0, 0, 40) + rows([pink, mint, icing], (colour, i) => place(macaron(colour), i % 2 * 6, -i * 35))
const tier = (half, y, tall) => block(-half, y - tall, 2 * half, tall, 10, cream) +
  dripping(-half, half, y - tall - 4, Math.round(half / 20), pink, tall * 0.25)
const cakeCastle = () => shadow(0, 0, 120) + both(s => block(s * 96 - 20, -130, 40, 132, 8, icing) +
  put(dollop(pink), [s * 96, -128, 1.4])) +
  tier(84, 0, 90) + tier(58, -92, 64) + tier(34, -158, 48) + put(cherry(), [0, -220]) + door(38, 50, mint) +
  both(s => heart(s * 52, -26, 12, pink))
const cupcakeHouse = () => shadow(0, 0, 70) + put(cupcake(pink), [0, -106, 1.9]) + door(38, 54, mint) + put(cherry(), [10, -226])
const lollies = () => put(lolly(pink), [-40, -112, 1.7], [54, -72, 1.1])
const candle = () => disc(0, -108, 36, glow('#fff6c4')) +
  solid(slab(-10, -88, 10, 0, 4), white, stroke('M-12 -10l24 -12M-12 -38l24 -12M-12 -66l24 -12', pink, 7)) +
  plump('M0 -124Q18 -96 0 -92Q-18 -96 0 -124Z', gold, 1)
const mixer = () => shadow(0, 0, 66) + block(-60, -16, 120, 18, 8, pink) + block(-58, -110, 32, 100, 10, pink) + rod('M20 -100V-50', steel, 7) +
  solid(slab(-62, -140, 54, -94, 23), pink, disc(-34, -117, 8, white)) + put(dollop(white), [22, -60, 1]) +
  solid('M-22 -64H64Q62 -14 21 -14T-22 -64Z', mint)
const wafer = (w, top, bottom) => box(0, top, w, bottom - top, 0, '#e8bc80') + several(Math.round((bottom - top) / 36), row =>
  along(w, Math.round(w / 52), top + 5 + row * 36, box(-21, 0, 42, 27, 6, '#fbe0b0')))

const land = w => sky(w, 360, ['#5fd0e0', '#b5f0ec', '#f3fff0']) +
  along(w, Math.round(w / 360), 80, i => cloud(0, i * 53 % 60, 0.75, '#ffdcee')) +
  along(w, Math.round(w / 228), 330, i => put(plump(egg(0, 0, 112, 118), [icing, '#fff3c4', '#c9f3e0'][i % 3]) +
    plump('M-78 -84Q0 -154 78 -84Q66 -52 46 -76Q24 -36 2 -72Q-22 -48 -38 -76Q-64 -56 -78 -84Z', white) + put(cherry(), [0, -126]),
    [0, i % 2 * 34])) +
  hill(w, 614, 340, ['#c9f5dc', '#8fe0c0'], { swing: 8, waves: 4 })

export const world = {
  studio: () => along(1024, 16, 0, i => box(-32, 0, 65, 400, 0, i % 2 ? '#d9f7ec' : '#f3fff8')) + heart(530, 220, 150, pink) +
    heart(530, 220, 130, '#dff6ff') +
    box(0, 396, 1024, 218, 0, '#fff6f0') + several(5, row =>
      several(7, i => box(i * 160 + row % 2 * 80 - 40, 396 + row * 44, 80, 44, 0, '#ffdcec'))) +
    block(-10, 384, 1044, 18, 0, biscuit) + dripping(0, 1024, 0, 11, '#ffa3d0', 40) +
    sprinkles([[380, 12], [470, 16], [560, 10], [660, 16], [760, 12], [860, 14]]) +
    rows([[90, 196], [90, 310], [946, 196], [946, 310]], (x, y) => shelf(x, y, { w: 150 })) +
    put(cupcake(pink), [56, 162, 0.6], [124, 162, 0.6]) +
    put(doughnut(pink), [58, 276, 0.6], [126, 276, 0.6]) + put(macarons(), [914, 196, 0.7], [978, 196, 0.55]) +
    put(tier(56, 0, 56) + put(cherry(), [0, -70]), [946, 310]) +
    put(mixer(), [88, 584, 1.25]) + put(rod('M-70 0H70', wood, 10) + block(-46, -14, 92, 28, 10, biscuit), [280, 588, 1, -5]),
  vessel: () => shadow(0, 0, 52) + solid(rounded(8, [-58, -100], [58, -100], [42, 0], [-42, 0]), mint,
    stroke('M-32 -100L-23 0M0 -100V0M32 -100L23 0', white, 6)),

  land,
  way: w => wafer(w, 380, 560) + along(w, 40, 386, i => put(dollop(i % 2 ? white : icing), [0, 0, 0.7])) + box(0, 556, w, 58, 0, cream) +
    dripping(0, w, 548, 20, '#ffa3d0', 20),
  sights: [cakeCastle, lollies, cupcakeHouse, () => put(doughnut(pink), [-30, -76, 1.4]) + cane(90, 0, 1.1), () =>
    put(iceCream(), [-30, -126, 1.6]) + put(macarons(), [66, 0, 0.8])],

  stage: () => sky(1024, 614, ['#3fa8c8', '#8fdcdc', '#e0fff0']) +
    disc(512, 330, 360, glow(white), { see: 0.7 }) +
    bank(1024, 10, 470, 70, '#ffdcee') + put(cane(0, 0, 2.1), [110, 480, -1], [914, 480]) +
    rod('M290 450V330C290 110 512 130 512 200C512 130 734 110 734 330V450', white, 30) +
    both(s => rows([[222, 420], [222, 350], [214, 270], [182, 200], [122, 162], [52, 162]], (x, y, i) =>
      i % 2 ? bead(512 + s * x, y, 12, mint) : heart(512 + s * x, y, 17, pink))) + heart(512, 196, 22, pink) +
    oval(512, 590, 440, 60, white) + dais('#fff3f8', biscuit, 350, 80) + stroke('M164 534a350 66 0 0 0 696 0', pink, 16) +
    put(candle(), [214, 466], [810, 466]) + several(11, i =>
      put(dollop(i % 2 ? white : pink), [192 + i * 64, 556 - (i - 5) ** 2 * 1.6, 0.9])) +
    put(macarons(), [100, 604], [926, 604]),
  emblem: () => heart(0, 0, 46, white),
  fringe: () => along(1024, 16, 0, plump('M-33 0v12a33 33 0 0 0 66 0V0Z', white) +
    rows([[-17, 24], [0, 32], [17, 24]], (x, y) => disc(x, y, 4, pink))),
  light: () => place(iceCream(), 0, 16, { size: 0.6, turn: 180 }),

  title: { hero: [420, 456], pot: [640, 456],
    scenery: () => land(1024) + trail([760, 370], [512, 640], 620, -60) + put(cakeCastle(), [860, 394, 1.2]) +
      put(cupcakeHouse(), [100, 390, 1.05]) + put(lollies(), [236, 396, 0.7]) },
}
