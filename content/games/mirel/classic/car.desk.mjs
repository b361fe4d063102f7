// What the car passes: a land of books and pencils, a road chalked on a blackboard, and the friends who cheer before their houses.
import {
  around, bead, block, both, box, bunting, cloud, disc, door, down, egg, friend, gold, heart, holding, lighter, mix, oval, pane, place,
  puffs, recoloured, rod, rounded, rows, several, shade, shape, sky, slab, solid, stagecraft, standing, star, stroke, white,
} from '../../../kit.mjs'

const [coral, sunny, mint, azure, violet] = ['#ff8a8a', '#ffd05c', '#6fd6b0', '#74bdf7', '#b79cf5'], paper = '#fffaf0', desk = '#f7d9a8'
const hues = [coral, azure, sunny, violet, mint], hue = i => hues[i % 5]
const hazy = (drawing, share) => recoloured(drawing, colour => mix(colour, '#fff3e0', share))

// ---- what lies on a desk. All stand on the origin.
export const pencil = (tall, colour, w = 30) => solid(rounded(3, [-w / 2, w * 1.2 - tall], [0, -tall], [w / 2, w * 1.2 - tall]), '#ffe3b8',
  box(-w, -tall, 2 * w, w * 0.5, 0, colour)) + solid(slab(-w / 2, w * 1.15 - tall, w / 2, 0, 4), colour,
    both(s => stroke(`M${s * w / 6} 0V${-tall}`, shade(colour, 0.35), 2)))
const crayon = (long, colour) => solid(rounded(5, [0, -22], [long - 24, -22], [long, -15], [long, -7], [long - 24, 0], [0, 0]), colour,
  box(10, -24, long - 44, 26, 0, lighter(colour, 0.55)), oval(long / 2 - 12, -11, long / 6, 5, colour))
export const book = (w, h, colour) => solid(slab(-w / 2, -h, w / 2, 0, h / 3.4), colour) +
  box(14 - w / 2, 6 - h, w - 15, h - 12, 5, paper) +
  stroke(`M${26 - w / 2} ${-h * 0.6}H${w / 2 - 8}M${40 - w / 2} ${-h * 0.38}H${w / 2 - 8}`, '#ecd9bd', 2)
const pile = (count, w, first) => several(count, i => place(book(w - i * 14, 34, hue(first + i)), i % 2 * 16 - 8, -35 * i))
const spine = (w, h, colour) => solid(slab(-w / 2, -h, w / 2, 0, 7), colour, rows([18 - h, -24], y => box(-w, y, 2 * w, 6, 0, paper)),
  box(-w / 4, -h * 0.68, w / 2, h * 0.3, 5, lighter(colour, 0.6)))
const shelfful = first => rows([[-92, 44, 170], [-46, 46, 214], [0, 44, 186], [42, 38, 150]], (x, w, h, i) =>
  place(spine(w, h, hue(first + i)), x, 0)) + place(spine(38, 164, hue(first + 4)), 128, -4, { turn: -20 })
const pot = (colour, ...inIt) => inIt.join('') + solid(rounded(10, [-62, -130], [62, -130], [54, 0], [-54, 0]), colour,
  box(-70, -120, 140, 9, 0, paper))
const pencilPot = colour => pot(colour, rows([[-22, 214, -14], [22, 200, 15], [0, 244, 1]], (x, tall, turn, i) =>
  place(pencil(tall, hue(i + 1)), x * 0.6, -20, { turn })))
const brush = colour => rod('M0 0V-180', '#e8a868', 13) + solid('M-11 -196Q-24 -228 4 -256Q22 -224 11 -196Z', colour) +
  block(-11, -198, 22, 24, 4, '#dfe3f7')
const globe = rod('M0 -6V-40M-70 -56A100 100 0 0 0 72 -194', '#f0b860', 11) + solid(slab(-56, -18, 56, 0, 9), '#f0b860') +
  solid(egg(0, -126, 86), azure, shape(puffs([[-44, -160, 30], [-22, -136, 22], [-28, -98, 18], [52, -132, 26], [44, -166, 16], [40, -70, 18]]),
    mint))
const dart = (x, y, size, turn) => place(stagecraft.dashes('M-60 14Q-130 50 -170 10T-250 30') + shape('M50 -8L-34 34L-28 8Z', '#cfe0fa') +
  shape('M50 -8L-56 -20L-36 4ZM50 -8L-28 10L-6 30Z', white), x, y, { size, turn })
// Open, and so large that its pages are two hills.
const openBook = colour => box(-330, -16, 660, 22, 10, colour) + both(s => place(
  shape('M0 -14H318L296 -118Q130 -200 0 -96Z', '#f3e0c4') + shape('M0 -22Q150 -80 306 -34L284 -132Q130 -214 0 -104Z', down(white, paper)) +
  stroke(several(4, i => `M34 ${-108 + i * 19}Q150 ${-178 + i * 25} ${258 + i * 4} ${-124 + i * 21}`), lighter(colour, 0.5), 5),
  0, 0, { flip: s < 0 })) +
  shape('M-9 -100H9V-20L0 -30L-9 -20Z', coral)

/** 2048 points wide and without a seam, down to where the road begins. The sky is a page, with a child's drawings on it. */
export const bookland = bottom => sky(2048, bottom, ['#7fd8e0', '#c4f0e8', '#fff0cf', '#ffe3bd']) +
  stroke(several(7, i => `M0 ${40 + i * 46}H2048`), white, 2.5, 0.35) +
  place(around(12, stroke('M0 -56V-78', '#ffd866', 8)) + disc(0, 0, 44, '#fff0a8') +
    stroke('M0 0a7 7 0 0 1 14 0a16 16 0 0 1 -32 0a25 25 0 0 1 50 0a37 37 0 0 1 -72 6', '#ffd866', 7), 760, 160) +
  rows([[250, 150, 1], [1180, 130, 0.8], [1700, 160, 1.1]], (x, y, size) => cloud(x, y, size)) + dart(560, 130, 0.8, -10) +
  dart(1500, 150, 0.7, 6) +
  hazy(rows([[400, azure], [1090, violet], [1712, mint]], (x, colour) => place(openBook(colour), x, bottom - 58)), 0.35) +
  box(0, bottom - 56, 2048, 56, 0, down('#ffe9c4', desk)) +
  hazy(rows([[130, pencilPot(violet), 0.86], [420, pile(3, 190, 0), 0.8], [730, shelfful(1), 0.86], [1090, globe, 0.8],
    [1400, pile(5, 200, 2), 0.86],
    [1560, pot(mint, place(brush(coral), -8, -10, { turn: -12 }), place(brush(azure), 8, 0, { turn: 12 })), 0.72], [1880, shelfful(3), 0.76]],
    (x, thing, size) => oval(x, bottom - 32, 96, 8, '#e8c088') + place(thing, x, bottom - 34, { size })) +
    rows([250, 900, 1210, 1660], (x, n) => several(4, i => place(pencil(70 + (i + n) % 3 * 16, hue(i + n), 19), x + i * 22, bottom - 22))), 0.5)

/** 1024 points of it, from its far kerb down to the ruler and the crayons in front. */
export const rallyRoad = h => box(0, 0, 1024, 96, 0, down('#5cb8a8', '#3f9c96')) + box(0, 0, 1024, 9, 0, down('#f0bc78', '#dc9f5c')) +
  stroke(several(4, i => `M${i * 256 + 50} 66q50 -4 104 0`), white, 6, 0.7) +
  stroke('M200 52l14 12l-14 12m22 -24l14 12l-14 12M712 52l14 12l-14 12m22 -24l14 12l-14 12', '#fff0a8', 5, 0.7) +
  box(0, 96, 1024, h - 96, 0, down('#e8b878', '#f7d09c')) + box(0, 90, 1024, 36, 0, '#e8a83c') +
  box(0, 90, 1024, 31, 0, down('#ffe680', sunny)) +
  stroke(several(64, i => `M${i * 16 + 8} 92v${i % 4 ? 8 : 17}`), '#c9822e', 2.5) +
  rows([[70, -4], [220, 5], [590, -6], [850, 3]], (x, turn, i) => place(crayon(120, hue(i + i % 2 * 2)), x, h - 8, { turn })) +
  rows([[440, azure], [780, coral]], (x, colour) => stroke(`M${x + 8} ${h - 20}h30a5 5 0 0 1 0 10h-42a9 9 0 0 1 0 -18h44`, colour, 3.5))

export const chequered = (columns, lines, side) =>
  several(columns * lines, i => box(i % columns * side, Math.floor(i / columns) * side, side, side, 0,
    (i % columns + Math.floor(i / columns)) % 2 ? white : '#6b5a9e'))
const raceFlag = stroke('M0 14V-84', '#c98a55', 6) + place(chequered(4, 3, 15), 2, -84) + disc(0, -87, 6, '#ffcb3d')
export const fan = name => holding(friend(name), place(raceFlag, 0, 0, { turn: 12 }))

const front = (colour, x = 0) => place(door(48, 76, colour), x, -2)
const windows = (y, ...xs) => rows(xs, x => pane(x, y, 38, 38))
const toyBrick = (x, y, colour, mark) => solid(slab(x - 44, y - 86, x + 44, y, 10), colour, box(x - 32, y - 74, 64, 62, 8, paper), mark)
const places = {
  10: ['mirel', () => solid(rounded(8, [-112, 0], [-112, -130], [0, -226], [112, -130], [112, 0]), paper) + front(azure) + windows(-80, -68, 68) +
    both(s => place(book(214, 32, coral), s * 74, -168, { turn: s * 40, flip: s < 0 })) + heart(0, -140, 20, coral)],
  2: ['dabu', () => rod('M-40 -200Q0 -262 40 -200', '#d98a48', 13) + solid(slab(-124, -206, 124, 0, 40, 16), '#ffab5e') + front(mint) +
    solid(slab(-130, -210, 130, -104, 40, 30), coral) + windows(-160, -40, 40) +
    both(s => block(s * 88 - 11, -130, 22, 74, 6, '#d98a48') + block(s * 88 - 17, -104, 34, 24, 6, gold))],
  3: ['fennic', beat => place(pencil(236, sunny, 96), 0, 0) + front(coral) + place(around(4, i =>
    solid('M0 0L-4 -88Q52 -64 44 -22Z', hue(i + i % 2 * 2))) + bead(0, 0, 10, gold), 0, -186, { turn: beat * 45 })],
  4: ['wobin', () => place(shelfful(0), -10, 0, { size: 1.2 }) + front(violet, -38) + windows(-130, -120, -10) + pane(-65, -190, 30, 30)],
  5: ['kukku', () => rows([[-92, 0, azure], [92, 0, mint], [0, 0, sunny], [-46, -88, coral], [46, -88, violet]], (x, y, colour) =>
    toyBrick(x, y, colour, star(x, y - 42, 20, colour))) + solid(rounded(10, [-92, -176], [0, -262], [92, -176]), azure) + front(coral)],
  7: ['sisel', () => place(pot(violet, rows([[-18, coral], [0, sunny], [18, mint]], (turn, colour) =>
    place(brush(colour), turn, -8, { turn, size: 0.79 }))),
    0, 0, { size: 1.34 }) + front(sunny) + windows(-116, -36, 36)],
  8: ['nemt', () => place(pile(3, 250, 1), 0, 0) + front(coral) + place(globe, 0, -104, { size: 0.84 })],
}

/** A friend's place, 720 points wide, on the origin's line; paler than what lies on the road. `beat` is 0 or 1. */
export function home(number, beat) {
  const [who, building] = places[number]
  return oval(360, -3, 350, 9, '#e0b070', { see: 0.5 }) +
    hazy(bunting([70, -160], [650, -160], 26, 0.9) + place(pencil(200, mint), 70, 0) + place(pencil(200, coral), 650, 0) +
      place(building(beat), 310, 0), 0.1) +
    standing(fan(who), 530, 2, 0.6, beat ? 'cheer' : 'wave', beat ? 0.26 : 0.17)
}
export const houseNumbers = Object.keys(places)
