// Mazes: the maze game's ten, or one around any places. The game fixes where the child starts, the friends wait and the door is.
// Rows and columns are laid around these places, and two cells become flower beds that nobody enters. Walls are taken away until
// every cell can be reached, and then a few more, so that nobody is stuck for long.
import { dice } from '../../kit.mjs'

const width = 1024, height = 614
/** Start, two friends and door of each maze, from the upper left corner. */
export const places = [
  [[108, 207], [106, 474], [780, 205], [905, 528]], [[115, 442], [444, 207], [710, 570], [900, 528]],
  [[114, 178], [342, 448], [778, 345], [900, 528]], [[114, 178], [314, 443], [806, 574], [900, 156]],
  [[116, 180], [566, height - 118], [906, height - 454], [910, height - 54]], [[132, 187], [381, 451], [648, 192], [890, height - 111]],
  [[131, height - 448], [149, height - 125], [750, 296], [883, height - 442]], [[118, 553], [300, 189], [770, 558], [891, 180]],
  [[126, height - 447], [222, height - 200], [520, 300], [890, height - 87]], [[118, 176], [310, 553], [690, 365], [900, 528]],
]

const thick = 24
// Its outer walls, and how far it is at least from a place to a wall, and from wall to wall.
const garden = { edges: [26, 100, 998, 612], clear: 44, narrowest: 100 }

/** Where the walls stand along one axis: as many as leave a child room to steer, evenly spread but clear of the places. */
function lines(from, to, spots, most, { clear, narrowest }) {
  const free = Array.from({ length: to - from }, (_, i) => from + i).filter(at => spots.every(spot => Math.abs(spot - at) >= clear))
  const nearest = wish => free.reduce((best, at) => Math.abs(at - wish) < Math.abs(best - wish) ? at : best)
  const all = Array.from({ length: most + 1 }, (_, i) => from + (to - from) * i / most)
  for (let round = 0; round < 30; round++) for (let i = 1; i < most; i++) all[i] = nearest((all[i - 1] + all[i + 1]) / 2)
  return all.every((at, i) => !i || at - all[i - 1] >= narrowest) ? all : lines(from, to, spots, most - 1, { clear, narrowest })
}

const between = (a, b) => [a, b].map(String).sort().join('|')

/** Which neighbours are joined: a spanning tree of all cells, by a random depth-first search, and a few more. */
function ways(cells, roll) {
  const beside = ([i, j]) => cells.filter(([a, b]) => Math.abs(a - i) + Math.abs(b - j) === 1)
  const open = new Set(), seen = new Set([cells[0]]), road = [cells[0]]
  while (road.length) {
    const next = beside(road.at(-1)).filter(cell => !seen.has(cell)), to = next[Math.floor(roll(0, next.length))]
    if (!to) { road.pop(); continue }
    open.add(between(road.at(-1), to))
    seen.add(to)
    road.push(to)
  }
  for (const cell of cells) for (const to of beside(cell)) if (roll() < 0.04) open.add(between(cell, to))
  return open
}

/** Maze 0 to 9, or one around other `spots`: its `walls` as lines from corner to corner, and its `beds` as [x, y, w, h]. */
export function plan(maze, spots = places[maze], ground = garden) {
  const [left, top, right, bottom] = ground.edges, roll = dice(maze + 3)
  const xs = lines(left, right, spots.map(([x]) => x), 8, ground), ys = lines(top, bottom, spots.map(([, y]) => y), 4, ground)
  const cells = xs.slice(1).flatMap((_, i) => ys.slice(1).map((_, j) => [i, j]))
  const area = ([i, j]) => [xs[i], ys[j], xs[i + 1] - xs[i], ys[j + 1] - ys[j]]
  const isEmpty = ([x, y, w, h]) => spots.every(([a, b]) => a < x || a > x + w || b < y || b > y + h)
  // One bed in each half, with a column between them: they never bar the way.
  const middle = Math.floor(xs.length / 2) - 1
  const beds = [i => i < middle, i => i > middle].map(half => cells.filter(cell => half(cell[0]) && isEmpty(area(cell))))
    .map(some => some[Math.floor(roll(0, some.length))])
  const open = ways(cells.filter(cell => !beds.includes(cell)), roll)

  const walls = [[[left, top], [right, top]], [[left, top], [left, bottom]]]
  for (const [i, j] of cells) {
    const far = [xs[i + 1], ys[j + 1]]
    if (!open.has(between([i, j], [i + 1, j]))) walls.push([[xs[i + 1], ys[j]], far])
    if (!open.has(between([i, j], [i, j + 1]))) walls.push([[xs[i], ys[j + 1]], far])
  }
  return { walls, beds: beds.map(area) }
}

/** The same walls as the game's bodies: boxes around the lines, in widths of the picture from its lower left corner. */
export const bodies = (lines, name = '1', [w, h] = [width, height]) => ({
  rigidBodies: [{ name, polygons: lines.map(([[x1, y1], [x2, y2]]) => {
    const length = Math.hypot(x2 - x1, y2 - y1), ux = (x2 - x1) / length * thick / 2, uy = (y2 - y1) / length * thick / 2
    return [[x1 - ux + uy, y1 - uy - ux], [x1 - ux - uy, y1 - uy + ux], [x2 + ux - uy, y2 + uy + ux], [x2 + ux + uy, y2 + uy - ux]]
      .map(([x, y]) => ({ x: +(x / w).toFixed(5), y: +((h - y) / w).toFixed(5) }))
  }) }],
})
