// The ten mazes. The game fixes where the child starts, where the two friends wait and where the door is;
// a net of cells is bent until each of them lies in the middle of a cell, and walls are taken away
// until there is one way from everywhere to everywhere, and some more, so that nobody is stuck for long.
import { dice } from '../../kit/shapes.mjs'

const width = 1024, height = 614
/** Start, two friends and door of each maze, from the upper left corner. */
export const places = [
  [[108, 207], [106, 474], [780, 205], [905, 528]], [[115, 442], [444, 207], [710, 570], [900, 528]],
  [[114, 178], [342, 448], [778, 345], [900, 528]], [[114, 178], [314, 443], [806, 574], [900, 156]],
  [[116, 180], [566, height - 118], [906, height - 454], [910, height - 54]], [[132, 187], [381, 451], [648, 192], [890, height - 111]],
  [[131, height - 448], [149, height - 125], [750, 296], [883, height - 442]], [[118, 553], [300, 189], [770, 558], [891, 180]],
  [[126, height - 447], [222, height - 200], [520, 300], [890, height - 87]], [[118, 176], [310, 553], [690, 365], [900, 528]],
]

const [left, top, right, bottom] = [36, 92, 988, 606]
const thick = 18

/** The corners of a net of columns x rows cells, bent towards the places; and in which cell each place lies. */
function net(spots, columns, rows) {
  const cw = (right - left) / columns, ch = (bottom - top) / rows
  const cells = spots.map(([x, y]) => [Math.min(columns - 1, Math.max(0, Math.floor((x - left) / cw))), Math.min(rows - 1, Math.max(0, Math.floor((y - top) / ch)))])
  if (new Set(cells.map(String)).size < spots.length) return null
  const at = (i, j) => j * (columns + 1) + i
  const pulls = new Map()
  spots.forEach(([x, y], n) => {
    const [i, j] = cells[n]
    const pull = [x - (left + (i + 0.5) * cw), y - (top + (j + 0.5) * ch)]
    for (const corner of [at(i, j), at(i + 1, j), at(i, j + 1), at(i + 1, j + 1)]) pulls.set(corner, [...(pulls.get(corner) ?? []), pull])
  })
  let moved = Array.from({ length: (columns + 1) * (rows + 1) }, () => [0, 0])
  for (let round = 0; round < 200; round++) moved = moved.map((_, k) => {
    const i = k % (columns + 1), j = Math.floor(k / (columns + 1))
    const own = pulls.get(k)
    const around = [[i - 1, j], [i + 1, j], [i, j - 1], [i, j + 1]].filter(([a, b]) => a >= 0 && b >= 0 && a <= columns && b <= rows).map(([a, b]) => moved[at(a, b)])
    const mean = axis => own ? own.reduce((sum, p) => sum + p[axis], 0) / own.length : around.reduce((sum, p) => sum + p[axis], 0) / around.length
    return [i === 0 || i === columns ? 0 : mean(0), j === 0 || j === rows ? 0 : mean(1)]
  })
  const corners = moved.map(([dx, dy], k) => [left + (k % (columns + 1)) * cw + dx, top + Math.floor(k / (columns + 1)) * ch + dy])
  return { columns, rows, cells, corner: (i, j) => corners[at(i, j)] }
}

/** Which neighbours are joined: a tree that reaches every cell, and every tenth wall less. */
function ways({ columns, rows }, roll) {
  const open = new Set(), seen = new Set(['0,0']), road = [[0, 0]]
  const between = (a, b) => [a, b].map(String).sort().join('|')
  while (road.length) {
    const [i, j] = road.at(-1)
    const next = [[i - 1, j], [i + 1, j], [i, j - 1], [i, j + 1]].filter(([a, b]) => a >= 0 && b >= 0 && a < columns && b < rows && !seen.has(`${a},${b}`))
    if (!next.length) { road.pop(); continue }
    const to = next[Math.floor(roll(0, next.length))]
    open.add(between([i, j], to))
    seen.add(String(to))
    road.push(to)
  }
  for (let i = 0; i < columns; i++) for (let j = 0; j < rows; j++) for (const to of [[i + 1, j], [i, j + 1]])
    if (to[0] < columns && to[1] < rows && roll() < 0.1) open.add(between([i, j], to))
  return (a, b) => open.has(between(a, b))
}

/** How near a place may come to the line between two corners. */
const distance = ([x, y], [x1, y1], [x2, y2]) => {
  const t = Math.max(0, Math.min(1, ((x - x1) * (x2 - x1) + (y - y1) * (y2 - y1)) / ((x2 - x1) ** 2 + (y2 - y1) ** 2)))
  return Math.hypot(x - x1 - t * (x2 - x1), y - y1 - t * (y2 - y1))
}

const planned = []
/** The walls of maze 0 to 9 as lines from corner to corner. */
export const walls = maze => planned[maze] ??= plan(maze)

function plan(maze) {
  const spots = places[maze]
  // How narrow the net is at its narrowest: across a cell, and from a place to the walls around it.
  const roomy = ({ columns, rows, cells, corner: c }) => {
    const sides = (i, j) => [[c(i, j), c(i + 1, j)], [c(i, j + 1), c(i + 1, j + 1)], [c(i, j), c(i, j + 1)], [c(i + 1, j), c(i + 1, j + 1)]]
    const across = (i, j) => Math.min(distance(c(i, j), ...sides(i, j)[1]), distance(c(i + 1, j + 1), ...sides(i, j)[0]), distance(c(i, j), ...sides(i, j)[3]), distance(c(i + 1, j + 1), ...sides(i, j)[2]))
    const all = Array.from({ length: columns * rows }, (_, k) => across(k % columns, Math.floor(k / columns)))
    return Math.min(...all, ...spots.flatMap((spot, n) => sides(...cells[n]).map(side => 2 * distance(spot, ...side))))
  }
  const sizes = [5, 6, 7, 8, 9].flatMap(columns => [3, 4, 5].map(rows => [columns, rows]))
  const grids = sizes.map(size => net(spots, ...size)).filter(Boolean).map(grid => ({ ...grid, room: roomy(grid) })).sort((a, b) => b.columns * b.rows - a.columns * a.rows)
  // The most cells in which a child finds it easy to steer.
  const grid = grids.find(({ room }) => room >= 84) ?? grids.sort((a, b) => b.room - a.room)[0]
  const { columns, rows, corner } = grid
  const joined = ways(grid, dice(maze + 3))
  const lines = [[corner(0, 0), corner(columns, 0)], [corner(columns, 0), corner(columns, rows)], [corner(columns, rows), corner(0, rows)], [corner(0, rows), corner(0, 0)]]
  for (let i = 0; i < columns; i++) for (let j = 0; j < rows; j++) {
    if (i + 1 < columns && !joined([i, j], [i + 1, j])) lines.push([corner(i + 1, j), corner(i + 1, j + 1)])
    if (j + 1 < rows && !joined([i, j], [i, j + 1])) lines.push([corner(i, j + 1), corner(i + 1, j + 1)])
  }
  return lines
}

/** The same walls as the game's bodies: boxes around the lines, in widths of the picture from its lower left corner. */
export const bodies = lines => ({
  rigidBodies: [{ name: '1', polygons: lines.map(([[x1, y1], [x2, y2]]) => {
    const length = Math.hypot(x2 - x1, y2 - y1), ux = (x2 - x1) / length * thick / 2, uy = (y2 - y1) / length * thick / 2
    return [[x1 - ux + uy, y1 - uy - ux], [x1 - ux - uy, y1 - uy + ux], [x2 + ux - uy, y2 + uy + ux], [x2 + ux + uy, y2 + uy - ux]]
      .map(([x, y]) => ({ x: +(x / width).toFixed(5), y: +((height - y) / width).toFixed(5) }))
  }) }],
})
export const wallWidth = thick
