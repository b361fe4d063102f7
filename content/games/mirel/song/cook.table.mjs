// The cook song's tea table: two cakes of six pieces, a glass of water, and three guests.
import {
  bead, box, bunting, chair, cream, cropped, cutOut, disc, down, each, egg, filesOf, friend, icon, inTurn, jar, lighter, move, oval,
  picture, pivoted, place, several, shade, shape, sheet, shelf, skeleton, solid, spot, stroke, walls, white,
} from '../../../kit.mjs'

const recipes = [
  { icing: '#ffb3cb', sponge: '#ffe6a8', filling: '#ff7d9c', topping: 'strawberry' },
  { icing: '#96603f', sponge: '#c08a5c', filling: cream, topping: 'cherries' },
]

// A cake's top is an oval round the origin. Each piece is a sixth of it, told by the angle at which it begins, clockwise from the right.
const tall = 48, rim = angle => [112 * Math.cos(angle * Math.PI / 180), 60 * Math.sin(angle * Math.PI / 180)].map(n => +n.toFixed(1))
function piece(kind, from) {
  const { icing, sponge, filling, topping } = recipes[kind], arc = Array.from({ length: 7 }, (_, i) => rim(from + i * 10))
  const band = (line, top, bottom, colour) =>
    shape(`M${[...line.map(([x, y]) => [x, y + top]), ...line.map(([x, y]) => [x, y + bottom]).reverse()].join('L')}Z`, colour,
      { line: colour, width: 1.5 })
  const side = (line, dim) => band(line, 0, tall, shade(sponge, dim)) + band(line, 22, 31, filling) + band(line, 0, 9, shade(icing, 0.25))
  const [x, y] = rim(from + 30), isInFront = y > 0
  const cuts = [arc[0], arc[6]].sort(([, a], [, b]) => a - b)   // the further one first
  return place(each(cuts, end => side([[0, 0], end], 0.2)) + (isInFront ? side(arc, 0) : '') +
    shape(`M0 0L${arc.join('L')}Z`, down(lighter(icing, 0.2), icing), { line: shade(icing, 0.3), width: 2 }) +
    each([1, 3, 5], i => bead(arc[i][0] * 0.9, arc[i][1] * 0.9 - 3, 8, white)) + icon(topping, x * 0.58, y * 0.58 - 13, 40), x * 0.05, y * 0.05)
}
const pieces = [[240, 180, 300, 120, 0, 60], [240, 300, 180, 0, 120, 60]]   // in the order of CookTable.cpp
const platter = oval(0, 58, 150, 74, shade('#dfeeff', 0.4)) + oval(0, 52, 150, 74, white) + oval(0, 52, 128, 62, '#eaf3ff')
/** On a plate of its own. */
export const slice = kind => place(platter, 0, 54, { size: 0.5 }) + piece(kind, 60)
export const cake = kind => place(platter, 0, 6, { size: 0.88 }) + each(pieces[kind], from => piece(kind, from))

const places = [[[307.5, 501.5], [310.5, 422.5], [258.5, 425.5], [363.5, 425.5], [252.5, 478], [368, 477], [311, 486.9]],
  [[725, 501.5], [725.5, 423.5], [779, 429], [672.5, 428.5], [783.5, 475.5], [667.5, 476.5], [727, 487]]]
const laid = kind => filesOf([platter, ...pieces[kind].map(from => piece(kind, from))], (drawing, i) =>
  ({ [`cook_3_${'ef'[kind]}_${i + 1}.png`]: cutOut(place(drawing, kind ? 725 : 310, 436), spot(...places[kind][i])) }))

const glass = solid('M-38 -50H38L30 44Q0 54 -30 44Z', '#e2f5ff', shape('M-40 -22Q0 -12 40 -22V60H-40Z', down('#7fd0ff', '#4fb0f5')),
  disc(12, 8, 5, white, { see: 0.7 }), disc(-6, 26, 4, white, { see: 0.7 })) + oval(0, -50, 38, 9, '#f5fcff', { line: '#a8d4f0', width: 3 })
const wish = drawing => pivoted(bead(84, 80, 9, white) + bead(62, 62, 14, white) +
  oval(4, -10, 78, 70, white, { line: '#ffc15e', width: 5 }) + drawing)
const wishFor = kind => wish(place(piece(kind, 60), 4, -60, { size: 0.92 }))

export const tearoom = walls(1024, 614, 420, '#8fdcc4') +
  each([362, 690], x => shelf(x, 300, { w: 110, on: jar(-22, 0) + jar(22, 0, { colour: '#ffd166' }) })) +
  bunting([0, 10], [512, 10], 34) + bunting([512, 10], [1024, 10], 34)
export const tableTop = box(-20, 378, 1064, 240, 30, down('#fff4d0', '#ffe9b0')) +
  several(12, i => stroke(`M${512 + (i - 5.5) * 92} 392L${512 + (i - 5.5) * 112} 614`, '#ffd27a', 30, 0.3)) +
  each([412, 474, 548], y => box(0, y, 1024, 26, 0, '#ffd27a', { see: 0.3 })) + box(0, 376, 1024, 7, 0, white) +
  each([74, 950], x => icon('tulip', x, 412, 80) + solid(egg(x, 466, 30, 36), '#8fcbff'))

const seats = [202, 523.5, 852]
export const party = () => ({
  'source/3/bg.jpg': picture(1024, 614, tearoom, each(seats, x => chair(x, 540, { size: 1.5, colour: '#f5c99a' }))),
  'source/3/songGame_12_2_source.plist': sheet({
    'cook_3_d.png': cropped(picture(1024, 240, place(tableTop, 0, -374.5))), ...laid(0), ...laid(1),
    'cook_3_h_1.png': pivoted(oval(0, 10, 48, 16, '#8fcbff') + oval(0, 7, 48, 16, '#c4e6ff')), 'cook_3_h_2.png': pivoted(glass),
    'cook_3_j-3.png': wishFor(0), 'cook_3_j-2.png': wishFor(1), 'cook_3_j.png': wish(place(glass, 4, -8, { size: 0.9 })),
    // A cake slice, whose blade lies under the piece.
    'cook_3_k.png': pivoted(stroke('M-26 22L16 -30', '#ff8a5c', 18) + solid('M8 -20L-4 -56Q40 -86 98 -70Q70 -30 8 -20Z', '#dfe6f5')),
  }),
  ...filesOf(['sisel', 'gavi', 'hulm'], (name, i) => ({ [`json/cook_3_${'abc'[i]}.json`]:
    skeleton(friend(name), { 1: 'stand', 3: 'hungry', 5: inTurn('eat', move(0.1)), 6: 'cheer' }, { size: 1.2, middle: 130 }) })),
})
