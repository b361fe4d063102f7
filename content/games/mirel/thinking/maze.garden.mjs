// How the mazes look: hedges around sandy ways, in five seasons.
import {
  arch, bead, block, blossom, box, bush, darker, dice, disc, down, fence, fir, flower, lighter, lilyPad, mushroom, oval, place, plump,
  puffs, rod, rows, several, shadow, shape, stroke, tree, tulip,
} from '../../../kit.mjs'

const berry = (r, colour) => bead(0, 0, r * 0.6, colour)
export const seasons = [
  { way: '#fdeec6', grass: '#aee276', leaves: '#55b94f', crowns: '#ffb3cd', blooms: ['#ff9fc0', '#ffffff'], bloom: blossom },
  { way: '#fbe6b8', grass: '#9fdc78', leaves: '#3fa868', crowns: '#6cc955', blooms: ['#ffd84a', '#ffffff'], bloom: blossom },
  { way: '#fff0d2', grass: '#d9df7c', leaves: '#8dba3f', crowns: '#ff9a4a', blooms: ['#f2604f', '#ffae3c'], bloom: berry },
  { way: '#eef4ff', grass: '#b9d4f7', leaves: '#4aa890', tops: '#f4faff', blooms: ['#ff6b6b', '#ff6b6b'], bloom: berry },
  { way: '#fdebe2', grass: '#b4e49a', leaves: '#49b573', crowns: '#c7abf7', blooms: ['#c4a3ff', '#ffc4e0'], bloom: blossom },
]

/** Hedges along lines, seen from above and a little from the front, where they are `tall`. */
export function hedges(lines, { leaves, tops = lighter(leaves, 0.16), blooms, bloom }, { tall = 13, seed = 1 } = {}) {
  const roll = dice(seed), near = (at, by) => Math.round(at + roll(-by, by))
  const tufts = lines.flatMap(([[x1, y1], [x2, y2]]) => {
    const count = Math.round(Math.hypot(x2 - x1, y2 - y1) / 17)
    return Array.from({ length: count + 1 }, (_, i) =>
      [near(x1 + (x2 - x1) * i / count, 1.5), near(y1 + (y2 - y1) * i / count, 1.5), near(16.5, 1.5)])
  })
  const layer = (x, y, fill, more, less = 0) => place(shape(puffs(tufts.map(([a, b, r]) => [a, b, r - less])), fill, more), x, y)
  const foot = 5, top = foot - tall
  return layer(5, foot + 6, '#1d3b1a', { see: 0.14 }) +
    several(Math.ceil(tall / 8), i => layer(0, foot - i * 8, darker(leaves, 0.24 - i * 0.02))) +
    layer(0, top, leaves) + layer(-1, top - 2, tops, {}, 3) +
    stroke(rows(tufts, (x, y) => `M${near(x - 4, 5)} ${near(y + top - 2, 6)}q4 -5 8 0`), lighter(leaves, 0.55), 2.5, 0.8) +
    rows(tufts.filter(() => roll() < 0.2), (x, y, r, i) => place(bloom(8, blooms[i % 2], 5), near(x, 7), near(y + top, 7)))
}

// What the beds between the hedges hold, around the origin, in a room of w x h.
const pool = (w, h) => block(-w / 2, -h / 2, w, h, 30, '#e9e2f2') + box(6 - w / 2, 5 - h / 2, w - 12, h - 15, 25, down('#4fb4ee', '#9fe6ff'))
const duck = plump('M-19 -8Q-10 -2 0 -8H14Q20 10 -2 10Q-20 8 -19 -8Z', '#ffdf5e') + plump('M16 -18l10 3l-10 4Z', '#ff9440', 1) +
  bead(9, -15, 10, '#ffdf5e') + disc(12, -17, 1.8, '#4b3a63')
const fillings = [
  (w, h) => pool(w, h) + lilyPad(w * 0.2, h * 0.22, 0.6) + oval(-4, 4, 24, 6, '#ffffff', { see: 0.5 }) + place(duck, -4, -4),
  (w, h, { crowns }) => crowns ? tree(0, h * 0.36, 1.05, crowns) + mushroom(w * 0.32, h * 0.42, 0.6) : fir(0, h * 0.4, 1, { snow: true }),
  (w, h, { blooms }) => block(-w / 2, -h / 2, w, h, 22, '#c99a6e') + several(9, i =>
    (i % 2 ? flower : tulip)((i % 3 - 1) * w * 0.3, (Math.floor(i / 3) - 0.6) * h * 0.28, 0.8, i % 2 ? blooms[1] : '#ff7d9c')),
]

export function garden({ walls, beds }, number) {
  const season = seasons[number % seasons.length], { way, grass, leaves, crowns } = season, roll = dice(number + 1)
  const pebbles = several(90, () => oval(Math.round(roll(40, 990)), Math.round(roll(120, 600)), 4, 2.5, darker(way, 0.08)))
  // Beyond the top hedge, between the slots and the pause button.
  const beyond = fence(380, 78, 24) + several(5, i => i % 2 ? bush(i * 130 + 380, 86, 0.9, { leaves, dots: season.blooms[0] })
    : crowns ? tree(i * 130 + 380, 98, 0.92, crowns) : fir(i * 130 + 380, 98, 0.9, { snow: true }))
  return box(0, 0, 1024, 614, 0, down(lighter(grass, 0.3), grass)) + beyond + box(26, 100, 972, 514, 0, way) + pebbles +
    stroke(rows(walls, ([x1, y1], [x2, y2]) => `M${x1} ${y1 + 4}L${x2} ${y2 + 4}`), grass, 58) +
    rows(beds, (x, y, w, h) => box(x, y, w, h, 0, grass)) +
    hedges(walls, season, { seed: number + 1 }) +
    rows(beds, (x, y, w, h, i) => place(fillings[crowns ? (number + i) % 3 : 1](w - 46, h - 54, season), x + w / 2, y + h / 2 - 1))
}

/** A bow of roses over the origin: 120 points wide and 120 high. */
export const bower = rod('M-45 0V-62a45 45 0 0 1 90 0V0', '#fffaf0', 13) + several(9, i => {
  const [x, y] = [-47 * Math.cos(i * Math.PI / 8), -60 - 47 * Math.sin(i * Math.PI / 8)]
  return bead(x, y, 12, '#55b94f') + place(blossom(9, ['#ff7d9c', '#ffffff'][i % 2], 5), x, y - 1)
})
export const gate = shadow(0, 0, 56) + arch(84, 104, down('#ff9f6b', '#f2764f')) + stroke('M-20 -94V-2M0 -100V-2M20 -94V-2', '#d95f45', 2.5) +
  shape('M0 -52Q-22 -68 -12 -78Q-4 -83 0 -74Q4 -83 12 -78Q22 -68 0 -52Z', '#fff3b0') + bead(28, -38, 5.5, '#ffd23e') + bower
