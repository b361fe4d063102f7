// The shapes of a jigsaw: 546 points wide, three by three pieces; each row says where its tongues reach out.
import { picture } from '../formats/render.mjs'
import { box, place, shape } from '../drawing/shapes.mjs'

const side = 546, cuts = [0, 190, 356, 546], reach = 42
const pieces = [ // middle, tongues: left, right, up, down
  [128, 104, '_>__'], [273, 128.5, '___v'], [418, 104, '<___'],
  [104, 273, '__^v'], [273, 273, '<>__'], [442.5, 273, '__^v'],
  [128, 442, '_>__'], [273, 418, '__^_'], [418, 442, '<___'],
]

/** An edge from corner to corner with a tongue in its middle that bends to the left (1) or to the right (-1) of the way. */
const edge = ([x0, y0], [x1, y1], bend) => {
  if (!bend) return `L${x1} ${y1}`
  const length = Math.hypot(x1 - x0, y1 - y0), [ux, uy] = [(x1 - x0) / length, (y1 - y0) / length]
  const at = (along, out) => `${(x0 + ux * along + uy * out * bend).toFixed(1)} ${(y0 + uy * along - ux * out * bend).toFixed(1)}`
  const m = length / 2
  return `L${at(m - 17, 0)}C${at(m - 8, 8)} ${at(m - 30, reach * 0.5)} ${at(m - 22, reach * 0.8)}` +
    `C${at(m - 14, reach * 1.07)} ${at(m + 14, reach * 1.07)} ${at(m + 22, reach * 0.8)}C${at(m + 30, reach * 0.5)} ${at(m + 8, 8)} ${at(m + 17, 0)}L${x1} ${y1}`
}

const outline = n => {
  const column = n % 3, row = Math.floor(n / 3)
  const [l, r, t, b] = [cuts[column], cuts[column + 1], cuts[row], cuts[row + 1]]
  // Where this piece has no tongue but its neighbour has one, it is cut out for that.
  const bend = (own, dx, dy, theirs) => {
    if (pieces[n][2].includes(own)) return 1
    const x = column + dx, y = row + dy
    return x >= 0 && x < 3 && y >= 0 && y < 3 && pieces[y * 3 + x][2].includes(theirs) ? -1 : 0
  }
  return `M${l} ${t}${edge([l, t], [r, t], bend('^', 0, -1, 'v'))}${edge([r, t], [r, b], bend('>', 1, 0, '<'))}` +
    `${edge([r, b], [l, b], bend('v', 0, 1, '^'))}${edge([l, b], [l, t], bend('<', -1, 0, '>'))}Z`
}
/** A piece's picture: its middle is the piece's place, and it holds all that reaches out. */
const piece = (n, draw) => {
  const [x, y, tongues] = pieces[n], column = n % 3, row = Math.floor(n / 3)
  const out = sign => tongues.includes(sign) ? reach : 0
  const half = (middle, from, to) => Math.max(middle - from, to - middle) + 3
  const w = 2 * half(x, cuts[column] - out('<'), cuts[column + 1] + out('>')), h = 2 * half(y, cuts[row] - out('^'), cuts[row + 1] + out('v'))
  return picture(w, h, place(draw(outline(n)), w / 2 - x, h / 2 - y))
}

/** For a sheet: each piece's edge and mask, and the veil that shows their places. */
export const jigsawFrames = () => ({
  ...Object.fromEntries(pieces.flatMap((_, n) => [
    [`piece${n + 1}.png`, piece(n, d => shape(d, 'none', { line: '#ffffff', width: 5, see: 0.9 }) +
      shape(d, 'none', { line: '#6b5a7e', width: 1.5, see: 0.5 }))],
    [`piece${n + 1}-2.png`, piece(n, d => shape(d, '#ffffff'))],
  ])),
  'linebg.png': picture(side, side, box(0, 0, side, side, 0, '#ffffff', { see: 0.62 }),
    pieces.map((_, n) => shape(outline(n), 'none', { line: '#a08cb8', width: 3, see: 0.7 })).join('')),
})
