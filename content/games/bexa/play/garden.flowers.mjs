// Eight flowers, asleep as buds and awake in bloom, and the beds that they grow in.
import {
  around, bead, block, both, cheeks, disc, egg, eyes, leaf, lighter, mouths, oval, place, plump, rod, rounded, rows, several, shade, slab,
  solid, stroke, white,
} from '../../../kit.mjs'

const smiling = (y, size, look = 'happy') => place(eyes([16, 0], 0.8)[look] + cheeks(27, 14, 7) + mouths(15, 0.7, { plain: true }).smile,
  0, y, { size })
const petals = (count, outline, colour, turn = 0) => place(around(count, stroke(outline, shade(colour, 0.4), 2) + plump(outline, colour, 1)),
  0, 0, { turn })
const eye = (r, colour) => solid(egg(0, 0, r), colour) + smiling(-3, r / 38)

/** Its name in both languages, its colour, and its head around the origin. */
export const flowers = [
  ['튤립', 'A tulip', '#ff5d6e', c => solid('M-26 -10Q-24 -40 0 -54Q24 -40 26 -10Z', shade(c)) +
    solid('M-44 -44Q-18 -40 0 -16Q18 -40 44 -44C56 20 34 44 0 44C-34 44 -56 20 -44 -44Z', c) + smiling(6, 0.8)],
  ['데이지', 'A daisy', white, c => petals(12, egg(0, -35, 10, 19), c) + eye(25, '#ffd23e')],
  ['해바라기', 'A sunflower', '#ffc928', c => petals(12, egg(0, -40, 10, 16), '#ffa826', 15) + petals(12, egg(0, -38, 10, 17), c) + eye(30, '#d99552')],
  ['장미', 'A rose', '#f2467a', c => petals(6, egg(0, -28, 25, 24), c) + petals(5, egg(0, -19, 20, 19), lighter(c, 0.25), 30) +
    eye(24, lighter(c, 0.55))],
  ['나팔꽃', 'A morning glory', '#6f8cff', c => petals(5, egg(0, -24, 32, 28), c) + petals(5, 'M-12 -16L0 -48L12 -16Z', '#e3e9ff') + eye(23, '#fff6e3')],
  ['코스모스', 'A cosmos', '#ff9fd0', c => petals(8, rounded(5, [-6, -10], [-17, -48], [-7, -55], [0, -50], [7, -55], [17, -48], [6, -10]), c) +
    eye(22, '#ffd23e')],
  ['팬지', 'A pansy', '#a678f0', c => both(s => solid(egg(s * 21, -23, 28), shade(c))) + both(s => solid(egg(s * 28, 8, 26), c)) +
    solid(egg(0, 27, 28, 23), lighter(c, 0.3)) + eye(24, '#ffe680')],
  ['나리꽃', 'A tiger lily', '#ff9447', c => petals(6, 'M0 0C-26 -18 -18 -42 0 -57C18 -42 26 -18 0 0Z', c) +
    around(6, disc(0, -36, 2.6, '#d9552e')) + eye(22, '#fff0b8')],
]

export const bud = colour => solid('M0 -36C30 -16 32 26 0 26C-32 26 -30 -16 0 -36Z', colour === white ? '#ffe27a' : colour) +
  both(s => leaf(0, 33, 34, s * 66)) + smiling(-3, 0.48, 'closed')

// Where the game puts the buds, from the upper left corner of a bed's picture
export const budSpots = [
  [[96, 117], [263, 66], [429, 136], [503, 55], [599, 116]],
  [[100, 74], [191, 139], [302, 66], [458, 150], [546, 82]],
  [[108, 87], [219, 117], [320, 80], [445, 108], [563, 92]],
]
export const [bedWidth, bedHeight] = [680, 420]
const soil = 250
const borders = [
  several(20, i => solid(rounded(6, [38 + i * 31, soil + 56], [38 + i * 31, soil + 4], [50 + i * 31, soil - 10], [62 + i * 31, soil + 4],
    [62 + i * 31, soil + 56]), '#fffaf0')),
  several(9, i => block(36 + i * 68, soil + 28, 66, 28, 7, '#e8875f')) + several(8, i => block(70 + i * 68, soil + 2, 66, 28, 7, '#f29b73')),
  solid(slab(44, soil + 6, 636, soil + 56, 4, 16), '#5cb8e0', several(9, i => bead(84 + i * 64, soil + 38, 7, '#fff6e3'))) +
    block(32, soil, 616, 20, 10, '#7fcdf0'),
]
export const bed = style => oval(340, soil + 54, 324, 12, '#1d3b1a', { see: 0.16 }) +
  solid(slab(50, soil - 18, 640, soil + 46, 30, 8), '#a8744e') +
  rows(budSpots[style], (x, y, i) => rod(`M${x} ${soil - 6}Q${x + (i % 2 ? 14 : -14)} ${(y + soil) / 2} ${x} ${y + 16}`, '#4fae55', 9) +
    leaf(x, soil - 14, 62, -50) + leaf(x, soil - 26, 56, 52, '#72cf5c')) + borders[style]
