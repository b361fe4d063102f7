// The hero song's battle: a hill above the town at dusk, ten shapes, and what the heroes throw.
import {
  again, around, bead, box, bush, cloud, disc, down, each, egg, fence, glow, gold, lighter, moon, oval, picture, place, plate,
  posy, puffs, rounded, several, shape, sheet, skeleton, skies, sky, skyline, slab, solid, star, stars, streetLamp, stroke,
  thing, tree, tuft, twinkle, white, withPart,
} from '../../../kit.mjs'
import { missMark } from './songs.pack.mjs'

export const dusk = sky(1024, 400, ['#7468d8', ...skies.evening.slice(1)]) + stars(1024, 150, 26) + moon(900, 130, 36) +
  cloud(140, 150, 0.8, '#ffd9e4') + cloud(760, 226, 0.55, '#ffe4dc') + disc(470, 370, 190, glow('#fff3c4')) +
  skyline(1024, 384, { tall: 150, colours: ['#c5a6e4', '#d6acdf', '#b9a4e6'], lights: '#fff3b0' }) +
  shape('M0 372Q512 344 1024 372V614H0Z', down('#a8d88a', '#6cb878')) + fence(250, 372, 9, 0.8, '#fff0f0') +
    fence(620, 372, 7, 0.8, '#fff0f0') +
  tree(30, 384, 1.6, '#7cc48a') + bush(204, 380, 0.8, { leaves: '#7cc48a', dots: '#ffd6e4' }) + streetLamp(520, 380, 1, { lit: true }) +
  bush(830, 380, 0.9, { leaves: '#7cc48a' }) + tree(985, 386, 1.4, '#e8a8d0') +
  shape('M0 432Q512 404 1024 416V486Q512 500 0 506Z', down('#fbe6c4', '#f0cfa8')) +
  each([[300, 408], [700, 404], [420, 560], [80, 580], [900, 570]], ([x, y]) => tuft(x, y, 1.1, '#5aa868')) + posy(24, 560, 1.2) +
    posy(996, 556, 1.2, 1)

// ---- shapes, about 70 points large: no two are alike in form or in colour --------------------------------------------------
const corners = (count, radius, round) => rounded(round, ...Array.from({ length: count }, (_, i) =>
  [Math.sin(i * 2 * Math.PI / count), -Math.cos(i * 2 * Math.PI / count)].map(n => +(n * radius(i)).toFixed(1))))
const starOutline = corners(10, i => i % 2 ? 19 : 39, 5),
  heartOutline = 'M0 -17C10 -38 38 -28 34 -5C31 10 13 22 0 32C-13 22 -31 10 -34 -5C-38 -28 -10 -38 0 -17Z'
const shapes = [
  [egg(0, 0, 31), '#f4474f'], [rounded(9, [0, -35], [37, 29], [-37, 29]), '#3fbf5c'], [slab(-28, -28, 28, 28, 8), '#3f8ff2'],
  [starOutline, '#ffc21e'], [heartOutline, '#ff7db0'], [rounded(6, [0, -37], [28, 0], [0, 37], [-28, 0]), '#9a6bf0'],
  ['M10 -32A33 33 0 1 0 32 14A27 27 0 0 1 10 -32Z', '#ff8f2e'], ['M0 -36Q26 -4 26 9A26 24 0 0 1 -26 9Q-26 -4 0 -36Z', '#38cfe0'],
  [puffs([[0, 0, 16], [0, -19, 14], [19, -6, 14], [12, 16, 14], [-12, 16, 14], [-19, -6, 14]]), '#b5733f'],
  [rounded(5, [-11, -32], [11, -32], [11, -11], [32, -11], [32, 11], [11, 11], [11, 32], [-11, 32], [-11, 11], [-32, 11], [-32, -11], [-11, -11]),
    '#4f4a9e'],
]
const tick = disc(0, 0, 15, '#3fbf5c', { line: white, width: 3 }) + stroke('M-7 0L-2 6L8 -6', white, 4.5)
const button = (drawing, colour, sunk) => picture(112, 100, place(plate(108, 98 - sunk, colour, { round: 30, deep: 9 - sunk }), 2, 1 + sunk),
  place(drawing, 56, 46 + sunk))

// Six places for a star each, and below them room for three shapes.
const panel = picture(390, 150, place(plate(386, 148, '#8f6fe8', { round: 32, deep: 7 }), 2, 1), box(12, 45, 366, 90, 24, '#fffaf0'),
  each([370.5, 428, 485, 539, 596.5, 653.5], x => star(x - 317, 23.5, 14, '#6449b8')))

const pieces = Object.fromEntries(shapes.flatMap(([outline, colour], i) => {
  const drawing = solid(outline, colour)
  return Object.entries({
    a: picture(90, 80, place(drawing, 45, 38)),
    b: picture(90, 80, box(2, 0, 86, 80, 18, '#dff7d0'), place(drawing, 42, 36, { size: 0.8 }), place(tick, 68, 60)),
    d: button(drawing, '#fff3dc', 0), e: button(drawing, '#ffe08a', 5),
  }).map(([kind, frame]) => [`2_${kind}_${i + 1}.png`, frame])
}))

// ---- what flies: to the right, with its tail behind it ---------------------------------------------------------------------
const gifts = {
  mirel: ['#ff7db0', solid(heartOutline, '#ff6f9c')],
  dabu: ['#5fd9c0', bead(0, 0, 31, '#2fb8a0') + oval(0, 8, 12, 10, white) + each([[-14, -6], [-5, -14], [5, -14], [14, -6]], ([x, y]) =>
    disc(x, y, 4.6, white))],
  kid: ['#ffd24a', solid(starOutline, gold)],
}

function missile([colour, gift], size) {
  const tail = each([[150, 32, 0.45], [112, 22, 0.7], [74, 12, 0.95]], ([long, half, see], i) =>
    shape(`M0 ${-half}Q${-long * 0.5} ${-half} ${-long} 0Q${-long * 0.5} ${half} 0 ${half}Z`, lighter(colour, i * 0.4), { see })) +
    twinkle(-90, -30, 9) + twinkle(-126, 22, 7) + disc(0, 0, 58, glow(lighter(colour, 0.5)))
  return skeleton(withPart(thing({ trail: tail }), 'gift', { on: 'all', shows: gift }),
    [{ length: 0.5, body: { wide: again(2, 1, 1.15), tall: again(2, 1, 0.9) }, gift: { turn: [0, 360], even: true } }], { size })
}

const hit = ([colour, gift], size) => skeleton(thing({
  burst: star(0, 0, 70, lighter(colour, 0.4), {}, { points: 10, inner: 0.6 }) + star(0, 0, 42, white, {}, { points: 10, inner: 0.6 }) +
    around(7, place(gift, 0, -100, { size: 0.42 })),
}), [{ length: 0.6, body: { size: [[0, 0.3, 'slowing'], [0.35, 1], [0.6, 1.15]], turn: [0, 30] }, burst: { see: [1, 1, 0] } }], { size })

// On both sides of the panel, which hides its middle.
const glints = [[-420, -40, 26], [-370, 70, 18], [450, -30, 22], [500, 70, 28], [-490, 40, 14], [560, 0, 14]]
const glitter = glints.reduce((figure, [x, y, r], i) =>
  withPart(figure, `glint${i}`, { at: [x, y], shows: disc(x, y, r * 1.8, glow('#fff3b0')) + twinkle(x, y, r, i % 2 ? gold : white) }),
    { ...thing({}), reach: 640 })

const named = (letters, make) => Object.fromEntries([gifts.mirel, gifts.dabu, gifts.kid].flatMap((gift, hero) =>
  [1, 1.25].map((size, round) => [`json/2_${letters[round * 3 + hero]}.json`, make(gift, size)])))

// The buttons lie on the wall that holds the hill.
const parapet = box(0, 484, 1024, 130, 0, '#b9a0f0') +
  several(27, i => box(i % 9 * 128 - (Math.floor(i / 9) % 2) * 64 + 3, 496 + Math.floor(i / 9) * 42, 122, 37, 12,
    i % 4 ? '#cdb8fa' : '#dcc8ff')) +
  box(0, 484, 1024, 9, 0, '#f0e4ff')

export const battle = {
  'source/2/2_back.jpg': picture(1024, 614, dusk, parapet),
  'source/2/songGame_1_2_source.plist': sheet({
    ...pieces, '2_c_1.png': panel, '2_c_2.png': picture(24, 30, stroke('M8 7L17 15L8 23', '#c9b4f0', 6)),
    '2_c_3.png': picture(50, 50, disc(25, 25, 24, glow('#fff6b0')), star(25, 26, 16, gold, { line: white, width: 3 })),
    'hidden_c_2.png': missMark,
  }),
  ...named('onmrqp', missile), ...named('utsxwv', hit),
  'json/2_f.json': skeleton(glitter, [{ length: 1.6,
    ...Object.fromEntries(glints.map((_, i) => [`glint${i}`, { size: i % 2 ? [0.3, 1, 0.3] : [1, 0.3, 1] }])) }]),
}
