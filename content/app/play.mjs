// What all games share: sparkles, hints, and the pieces of the jigsaw and the search games.
import { icon } from '../kit/art.mjs'
import { friend } from '../kit/friends.mjs'
import { picture } from '../kit/render.mjs'
import { ball, blurred, box, disc, down, glow, oval, place, shape, star, stroke } from '../kit/shapes.mjs'
import { sheet } from '../kit/sheet.mjs'
import { posed } from '../kit/skeleton.mjs'
import { arrow } from '../kit/spares.mjs'

// ---- the jigsaw: 546 points wide, three by three pieces; each row says where its tongues reach out ------------------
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
  // Where this piece has no tongue but its neighbour has one, it has a bay.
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

// ---- the search for differences: a burning fuse with Mirel at its end -----------------------------------------------
const bomb = (spark, x = 0) => picture(100, 110, disc(48, 66, 38, ball('#7a7396', '#3a3454')), oval(36, 50, 12, 8, '#ffffff', { see: 0.45 }),
  box(36, 22, 24, 14, 5, '#8b84a8'),
  stroke('M48 22Q50 8 66 10', '#c98f5a', 6), star(70 + x, spark + 2, spark, '#ffb02e'), star(70 + x, spark + 2, spark * 0.5, '#fff3a8'),
  disc(38, 68, 5, '#ffffff'), disc(58, 68, 5, '#ffffff'), stroke('M40 80Q48 86 56 80', '#ffffff', 4))
const boom = (r, turn) => picture(220, 220, place(star(0, 0, r, '#ff8a3d', {}, { points: 9, inner: 0.66 }) +
  star(0, 0, r * 0.7, '#ffd23e', {}, { points: 9, inner: 0.66 }) + disc(0, 0, r * 0.3, '#ffffff'), 110, 110, { turn }))
const windows = 'M0 0H1024V614H0ZM30 12Q12 12 12 30V500Q12 518 30 518H486Q504 518 504 500V30Q504 12 486 12ZM538 12Q520 12 520 30V500Q520 518 538 518H994Q1012 518 1012 500V30Q1012 12 994 12Z'


export default {
  files: () => ({
    'plist/common/game/item_etc.plist': sheet({
      ...Object.fromEntries(pieces.flatMap((_, n) => [
        [`piece${n + 1}.png`, piece(n, d => shape(d, 'none', { line: '#ffffff', width: 5, see: 0.9 }) +
          shape(d, 'none', { line: '#6b5a7e', width: 1.5, see: 0.5 }))],
        [`piece${n + 1}-2.png`, piece(n, d => shape(d, '#ffffff'))],
      ])),
      'linebg.png': picture(side, side, box(0, 0, side, side, 0, '#ffffff', { see: 0.62 }),
        pieces.map((_, n) => shape(outline(n), 'none', { line: '#a08cb8', width: 3, see: 0.7 })).join('')),
      'scroll.png': picture(190, 570, box(0, 4, 190, 566, 34, '#e0a567'), box(0, 0, 190, 562, 34, '#ffcf96'),
        box(9, 9, 172, 544, 27, down('#fff6e6', '#ffe9c9'))),
      'o.png': picture(120, 120, disc(60, 60, 46, 'none', { line: '#ffffff', width: 19 }),
        disc(60, 60, 46, 'none', { line: '#ff5d7a', width: 11 })),
      'x.png': picture(110, 110, stroke('M26 26L84 84M84 26L26 84', '#ffffff', 27), stroke('M26 26L84 84M84 26L26 84', '#5c8df0', 17)),
      'wrong_a.png': picture(1024, 614, shape(windows, '#ffc46b').replace('<path', '<path fill-rule="evenodd"'),
        box(148, 524, 150, 84, 30, '#fff8ec')),
      'wrong_b_1.png': picture(602, 26, box(0, 0, 602, 26, 13, '#d98f3a')),
        'wrong_b_2.png': picture(602, 26, box(3, 4, 596, 18, 9, down('#fff3a8', '#ff8a3d'))),
      'wrong_b_3.png': bomb(13), 'wrong_b_4.png': bomb(19, 2), 'wrong_b_5.png': boom(86, 0), 'wrong_b_6.png': boom(98, 20),
      'wrong_b_7.png': picture(110, 112, place(posed(friend('mirel'), 'surprise', 1), 55, 110, { size: 0.37 })),
        'wrong_b_8.png': picture(110, 112, place(posed(friend('mirel'), 'call', 0.25), 55, 110, { size: 0.37 })),
    }),
    'image/commonAll/common/etc/twinkle.png': picture(96, 96, disc(48, 48, 46, glow('#fff3a8')),
      star(48, 48, 40, '#ffffff', { width: 2 }, { points: 4, inner: 0.2 }), disc(48, 48, 9, '#ffffff')),
    'image/commonAll/common/etc/blingbling.png': picture(92, 92, star(46, 49, 34, '#dcdcdc', { width: 12 }),
      star(46, 46, 32, '#ffffff', { width: 10 }), oval(38, 36, 8, 5, '#ffffff', { see: 0.7 })),
    'image/commonAll/common/x.png': picture(150, 150, stroke('M36 36L114 114M114 36L36 114', '#ffffff', 36),
      stroke('M36 36L114 114M114 36L36 114', '#ff5d6e', 24)),
    'image/commonAll/common/all_arrow.png': picture(92, 94, place(arrow(), 46, 86)),
    'image/commonAll/common/tooltip.png': picture(90, 60, box(0, 3, 90, 57, 28, '#4b3a63', { see: 0.2 }), box(0, 0, 90, 56, 28, '#ffffff')),
    'image/commonAll/common/shadow.png': picture(220, 60, blurred(4, oval(110, 30, 92, 18, '#20203a', { see: 0.32 }))),
    'rain.png': picture(8, 54, box(1, 0, 6, 54, 3, down('#e6f7ff', '#9bd7ff'), { see: 0.75 })),
      'snow.png': picture(40, 40, disc(20, 20, 19, glow('#ffffff')), disc(20, 20, 10, '#ffffff')),
  }),
}
