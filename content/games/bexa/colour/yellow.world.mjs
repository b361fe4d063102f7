// Yellow's world: the bees' hive, and their field of sunflowers.
import {
  arch, around, bead, block, box, cream, disc, down, egg, gleam, glow, greens, hill, icon, ink, oval, place, plump, rod, rounded, rows,
  several, shadow, shape, sky, solid, stroke, trail, tree, white, wood,
} from '../../../kit.mjs'
import { along, bank, dais, dripping, mat, put } from './colours.places.mjs'
import { leaf } from './colours.things.mjs'

export const yellow = '#ffd92b'
const honey = '#ffc41f', wax = '#fff0b0', stripe = '#7a5238', stem = '#5cb84f'

const hexagon = r => rounded(r / 6, ...Array.from({ length: 6 }, (_, i) =>
  [Math.sin, Math.cos].map(side => Math.round(r * side(i * Math.PI / 3)))))
const bee = () => rows([[-4, -18], [16, 22]], (x, turn) =>
  place(oval(0, -20, 13, 22, '#f0faff', { line: '#b5dcf5', width: 3 }), x, -16, { turn })) +
  stroke('M36 2h10M-24 -20q-2 -14 -12 -16', stripe, 4) +
  solid(egg(0, 0, 38, 27), yellow, stroke('M0 -30Q8 0 0 30M20 -30Q28 0 20 30', stripe, 10)) +
  disc(-22, -5, 4, ink) + stroke('M-29 7q6 7 13 1', ink, 3)
const sunHead = () => around(14, plump('M0 -20Q-19 -44 0 -68Q19 -44 0 -20Z', yellow, 2)) + bead(0, 0, 29, '#b9803f') +
  around(8, disc(0, -17, 3, stripe))
const sunflower = (tall = 170) => rod(`M0 0Q10 ${-tall / 2} 0 ${-tall}`, stem, 9) + leaf(4, -tall * 0.3, -62, 1.1) + leaf(4, -tall * 0.45, 62) +
  place(sunHead(), 0, -tall, { size: 0.85 })
const sunflowers = () => put(sunflower(120), [-66, 0, 0.85], [70, 0, 0.7]) + sunflower(200)
const skep = () => shadow(0, 0, 90) + rod('M-56 0V-30M56 0V-30', wood, 12) + block(-92, -42, 184, 16, 7, wood) +
  rows([[-58, 80], [-86, 78], [-114, 68], [-140, 52], [-162, 30]], (y, half) => block(-half, y - 16, 2 * half, 34, 17, '#ffcf4a')) +
  place(arch(38, 42, stripe), 0, -42) + put(bee(), [86, -170, 0.55, -10])
const honeyPot = () => shadow(0, 0, 56) + solid('M-44 -102Q-76 -60 -56 -16Q-48 2 0 2T56 -16Q76 -60 44 -102Z', '#6fb4f0',
  box(-80, -62, 160, 36, 0, cream)) +
  put(bee(), [10, -42, 0.42])
const honeyJar = () => honeyPot() + dripping(-50, 50, -112, 3, honey, 16)
const lemonTree = () => tree(0, 0, 2.1, '#7fce66') + rows([[-42, -122], [8, -168], [42, -110], [-8, -96]], (x, y) => icon('lemon', x, y, 36))

const land = w => sky(w, 340, ['#2f96f0', '#6fc4ff', '#d9f3ff']) + bank(w, Math.round(w / 110), 250, 62, '#eef8ff') +
  hill(w, 614, 268, ['#ffec80', '#f8dc50'], { swing: 18, waves: 2 }) + hill(w, 614, 318, ['#a8dc70', '#7fc858'], { swing: 4, waves: 3 }) +
  rows([[316, 44, 0.2], [346, 64, 0.3]], (y, step, size) => along(w, Math.round(w / step), y, i => put(sunHead(), [0, i % 2 * 8, size])))

export const world = {
  studio: () => box(0, 0, 1024, 420, 0, '#b3daf5') +
    several(6, row => several(12, i => place((i * 5 + row * 3) % 7 ? shape(hexagon(50), down('#d4ecfc', '#eef8ff'))
      : plump(hexagon(50), honey) + gleam(-16, -20, 12), i * 96 + row % 2 * 48 - 20, row * 83))) +
    put(shape(hexagon(52), down('#6fc4ff', '#d9f3ff')) + put(sunHead(), [0, 6, 0.5]), [76, 166], [940, 166]) +
    box(0, 404, 1024, 210, 0, down('#e8b868', '#f6d89a')) + block(-10, 392, 1044, 22, 0, '#e8a83a') + mat('#cfe8ff', white) +
    dripping(0, 1024, 0, 13, honey, 46) + put(bee(), [96, 292, -1, 8], [944, 290, 0.9, -8]) + put(honeyJar(), [60, 500, 0.85], [120, 598]) +
    oval(300, 596, 60, 10, honey) + put(rod('M0 0H84', wood, 9) + several(4, i => block(i * 11 - 40, -16, 10, 32, 5, '#e8a83a')), [300, 584, 1, -6]),
  vessel: honeyPot,

  land,
  way: w => box(0, 380, w, 200, 0, '#e8c488') + several(6, row => several(19, i =>
    shape(rounded(5, ...[[0, -20], [47, -10], [47, 10], [0, 20], [-47, 10], [-47, -10]].map(([x, y]) =>
      [x + (i + row % 2 / 2) * w / 18, y + 398 + row * 34])),
      (i + row * 2) % 3 ? '#fff8e0' : wax))) + block(-10, 372, w + 20, 14, 0, cream) +
    hill(w, 614, 566, greens.low, { swing: 4, waves: 8 }) + along(w, 12, 606, i => put(sunHead(), [0, i % 2 * 14, 0.6 + i % 3 * 0.1])) +
    along(w, 4, 90, i => stroke('M30 6q40 30 70 0t60 -6', white, 3, 0.7) + put(bee(), [0, i % 2 * 14, 0.6])),
  sights: [sunflowers, skep, lemonTree, () => sunflower(150) + put(honeyJar(), [74, 0, 0.6])],

  stage: () => sky(1024, 520, ['#2f7fe0', '#5fb4f8', '#c9efff']) + bank(1024, 10, 440, 66, '#e3f3ff') +
    place(rows([[0.5, honey], [0, yellow]], (shift, colour) => several(18, i =>
      place(plump('M0 -170Q-66 -250 0 -322Q66 -250 0 -170Z', colour), 0, 0, { turn: (i + shift) * 20 }))) +
      disc(0, 0, 212, '#a8703a') + disc(0, 0, 196, down('#b9824a', '#d9a868')) +
      rows([[170, 30], [130, 22], [90, 16]], (r, count) => around(count, oval(0, -r, 5, 8, '#a8703a'))), 512, 370) +
    hill(1024, 614, 470, greens.low, { swing: 10, waves: 2 }) + put(skep(), [130, 490, 0.9]) + put(sunflowers(), [900, 500]) +
    dais('#fff8dc', honey, 300, 44) + several(9, i => put(shape(hexagon(17), '#ffe58a'), [272 + i * 60, 572 - (i - 4) ** 2 * 1.6])) +
    put(bee(), [140, 170, -0.9, 10], [880, 150, 0.8, -10]) + put(honeyJar(), [130, 604, 0.8], [900, 604, 0.7]),
  emblem: () => disc(0, -6, 62, white) + bee(),
  fringe: () => dripping(0, 1024, 0, 14, honey, 30),
  light: () => disc(0, 10, 56, glow('#fffbe0')) + place(bee(), 0, 10, { size: 0.8 }),

  title: { hero: [520, 170], isAloft: true, pot: [750, 466],
    scenery: () => land(1024) + disc(520, 170, 220, glow('#fffbe0')) + trail([520, 366], [512, 640], 600, 60) + put(skep(), [300, 440, 0.95]) +
      put(sunflowers(), [100, 420, 1.3], [940, 420, 1.15]) + put(bee(), [290, 150, -0.8, 10], [620, 390, 0.7]) },
}
