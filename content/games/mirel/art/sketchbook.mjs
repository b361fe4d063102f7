// The sketch book: fifteen pages to paint. The eraser brings out the picture as we would have painted it.
import {
  around, bead, block, box, cropped, darker, dice, disc, down, friend, lighter, lineArt, picture, pierced, place, plate, plist, rows,
  several, shape, sheet, skeleton, standing, star, stroke, thing, twinkle, voice,
} from '../../../kit.mjs'
import { pages } from './sketchbook.pages.mjs'
import { sounds } from './sketchbook.sounds.mjs'

// ---- crayons and buttons -------------------------------------------------------------------------------------------------
// The colours that the game paints with. Crayons stand 48 points apart; the lowest 25 of their 96 are seen only of the chosen one.
const colours = [
  '#ed3c4b', '#ff8f34', '#ffe549', '#bbf832', '#30b563', '#dbfaff', '#8aebf9', '#0c98ff', '#c77ae2', '#ffb0d2', '#343434', '#ffffff',
]
const crayon = colour => shape('M9 32L18 6Q23 -2 28 6L37 32Z', colour, { line: darker(colour, 0.14), width: 1.5 }) +
  box(4, 28, 38, 76, 7, colour, { line: darker(colour, 0.14), width: 1.5 }) + box(4, 42, 38, 46, 0, lighter(colour, 0.3)) +
  stroke('M5 48q4.5 -5 9 0t9 0t9 0t9 0M5 82q4.5 -5 9 0t9 0t9 0t9 0', darker(colour, 0.2), 2.5) + stroke('M20 10l-5 14', '#ffffff', 3, 0.6)
const eraser = block(3, 4, 40, 60, 12, '#ffd9e4') + block(1, 36, 44, 66, 5, '#5cb8f0') + star(23, 56, 11, '#ffffff') +
  stroke('M11 26v-8q0 -6 6 -6', '#ffffff', 4)
const tray = box(0, 0, 1024, 92, 0, down('#ffe3b3', '#f7c98a')) + box(0, 0, 1024, 5, 0, '#fff6e3') +
  box(349, 14, 664, 110, 20, down('#cf9560', '#e3ad74'))
const button = (colour, sign) => picture(76, 76, place(plate(72, 72, colour, { round: 30, deep: 7 }), 2, 2), place(sign, 38, 35))
const arrow = stroke('M14 16Q16 -8 -10 -7M0 -18L-13 -7L0 4', '#ffffff', 7)
const freshPage = shape('M-14 -18H5L14 -9V19H-14Z', '#ffffff', { line: '#ffffff', width: 4 }) + twinkle(0, 2, 10, '#ff8fb5')

const texts = lang => ({ edText: lang('정말 멋진 그림이에요!', 'What a beautiful picture!') })
const saving = {
  question: ['그림을 앨범에 저장할까요?', 'Save the picture to the album?'], cancel: ['아니요', 'No'], confirm: ['네', 'Yes'],
  success: ['앨범에 저장했어요!', 'It is in the album now!'], fail: ['저장하지 못했어요.', 'It could not be saved.'],
}

// ---- the ending: the child's picture hangs in a golden frame, between two friends, in a rain of confetti -------------------
// The frame's middle is at (512, 294) from the upper left; the picture, 700 x 357, lies 28 higher.
const hole = 'M56 38V384H744V38Z', rim = 'M50 8H750Q784 8 784 42V440Q784 472 750 472H50Q16 472 16 440V42Q16 8 50 8Z'
const frame = place(pierced(rim + 'M56 20V384H744V20Z', '#e39b2e'), 0, 7) + pierced(rim + hole, down('#ffe27a', '#ffbe45')) +
  box(52, 34, 696, 354, 10, 'none', { line: '#fffaf0', width: 10 }) +
  several(17, i => bead(80 + i * 40, 19, 5, '#fff6d0')) +
  rows([[40, 28], [760, 28]], (x, y) => star(x, y + 3, 24, '#e8694f') + star(x, y, 24, '#ff8f7a'))
// Each paper is a picture of its own: one large one would be drawn over the whole screen.
const roll = dice(4)
const papers = Array.from({ length: 46 }, () => [colours[Math.floor(roll(0, 10))], roll(-500, 500), roll(-307, 307), roll(0, 180)])
const falling = { reach: 940, ...thing(Object.fromEntries(papers.flatMap(([colour, x, y, turn], i) =>
  [0, 614].map(above => [`${i}-${above}`, place(box(-8, -5, 16, 10, 3, colour), x, y - above, { turn })])))) }
// Both friends are one figure, a flip book of their cheering.
const moments = Array.from({ length: 12 }, (_, i) => `m${i}`), flipping = { look: [...moments, 'm0'] }
const cheering = (name, x) => Object.fromEntries(moments.map((look, i) =>
  [look, standing(friend(name), x, 292, 0.9, 'cheer', i / moments.length)]))
const audience = { reach: 620, ...thing({ left: cheering('mirel', -410), right: cheering('fennic', 404) }) }

export default {
  game: [3, 1],
  tile: place(block(-36, -32, 72, 66, 8, '#ffffff') + rows(['#ff6b6b', '#ffd23e', '#5cb8f0'], (colour, i) =>
    stroke(`M${i * 8 - 25} 16a${25 - i * 8} ${32 - i * 9} 0 0 1 ${50 - i * 16} 0`, colour, 7)), 54, 52, { turn: -8 }) +
    place(crayon(colours[7]), 58, 72, { size: 0.55, turn: -40 }),
  files: lang => ({
    'strings.json': texts(lang), 'narr_ed.mp3': voice(texts(lang).edText), ...sounds(lang),
    'strings_save.xml': plist(Object.fromEntries(Object.entries(saving).map(([key, both]) => [key, lang(...both)]))),

    ...Object.fromEntries(Object.entries(pages).flatMap(([letter, page]) =>
      [[`sketch_${letter}_1.png`, lineArt(page)], [`sketch_${letter}_2.png`, page]])),
    'data_item.plist': sheet({
      'sketch_r.png': picture(1024, 92, tray),
      ...Object.fromEntries([eraser, ...colours.map(crayon)].map((one, i) => [`sketch_p_${i + 1}.png`, cropped(picture(46, 96, one))])),
      'sketch_q_1.png': button('#ffb02e', arrow), 'sketch_q_2.png': button('#ffb02e', place(arrow, 0, 0, { flip: true })),
      'sketch_q_3.png': button('#ff8fb5', freshPage), 'sketch_q_4.png': button('#5cc24a', stroke('M-15 0L-4 12L16 -13', '#ffffff', 9)),
      'sketch_s_3.png': picture(46, 46, disc(23, 23, 21, '#ffffff')),
    }),

    'ed.jpg': picture(1024, 614, box(0, 0, 1024, 614, 0, down('#8fd8ff', '#ffd6e8'))),
    'ed_a.png': picture(1240, 1240, place(rows([300, 430, 560], (r, i) => around(10 + i * 4, star(0, -r, 34 + i * 8, '#ffffff', { see: 0.6 }))), 620, 620)),
    'ed_b.png': picture(800, 480, frame),
    'ed_c-f.json': skeleton(audience, { 1: { length: 1.2, left: flipping, right: flipping } }),
    'ed_falling.json': skeleton(falling, { 1: { length: 5, body: { lift: [0, -614], even: true } } }),
  }),
}
