// The shop and the photo zone: their walls, cards and buttons. What is on their shelves is made in packs/shop.mjs.
import {
  anyFace, ball, bead, block, board, both, box, bunting, clipped, darker, disc, down, face, fitting, glow, icon, inkColour, knob, lighter, oval, paints,
  picture, place, plant, plate, rows, several, shape, sheet, signs, stroke, twinkle, walls, words,
} from '../kit.mjs'
import { pictures } from './hub.pictures.mjs'
import { arrow, awning, bin, button, clothesKinds, faint, plus, round, tabIcon } from './room.mjs'

const [w, h] = [1024, 614], white = '#ffffff', lilac = '#a98af0'
const pastels = ['#ff9fa8', '#ffd166', '#9bdc8c', '#8fcbff', '#c9b4ff']

// ---- walls: the header has the upper 100 points, the cards hang between 174 and 522 ---------------------------------------

const line = (x, wide, count, draw) => stroke(`M${x} 108q${wide / 2} 40 ${wide} 0`, white, 3) + several(count, i => {
  const t = (i + 0.5) / count
  return place(draw(i), x + t * wide, 108 + 80 * t * (1 - t), { turn: (0.5 - t) * 20 })
})
const bulb = i => disc(0, 12, 24, glow(lighter(pastels[i % 5], 0.5))) + box(-3, -1, 6, 7, 2, white) + bead(0, 13, 8, pastels[i % 5])
const snapshot = (x, y, turn, shows, i) => place(block(-34, -38, 68, 80, 6, white) + box(-28, -32, 56, 54, 4, lighter(pastels[i + 2], 0.4)) +
  icon(shows, 0, -5, 42) + bead(0, -38, 6, pastels[i]), x, y, { turn })
const themes = {
  mirel: { shop: '#f3e0fb', studio: '#ffe6d6', paper: 'dots' },
  bexa: { shop: '#d6ecfb', studio: '#fff0c7', paper: 'stripes' },
}
// Only flags hang beside the tabs: little clothes would look like more of them.
const shopWall = ({ shop, paper }, theme) => picture(w, h, walls(w, h, 600, shop, { paper }),
  bunting([-6, 112], [326, 108], 16), bunting([698, 108], [1030, 112], 16), box(0, 0, w, 100, 0, paints[theme]))
const studioWall = ({ studio, paper }, theme) => picture(w, h, walls(w, h, 700, studio, { paper }), line(680, 344, 7, bulb),
  faint(rows([[52, 250, -8, 'sun-with-face'], [62, 350, 7, 'rainbow'], [968, 232, 8, 'tulip']], snapshot)),
  box(0, 0, w, 100, 0, paints[theme]))

// The page's number stands on its sign.
const counter = colour => picture(w, 92, box(0, 14, w, 78, 0, down(lighter(colour, 0.25), colour)),
  several(32, i => box(i * 32 + 8, 14, 16, 78, 0, white, { see: 0.16 })), box(0, 14, w, 10, 0, darker(colour, 0.15), { see: 0.4 }),
  block(-10, 2, w + 20, 16, 6, '#f5cd98'), place(board(170, 62, paints.frame, { round: 28, rim: 5 }), 427, 24),
  rows([200, 270, 340, 684, 754, 824], (x, i) => twinkle(x, 50 + i % 2 * 12, 9 + i % 2 * 3)))
const studioFloor = picture(w, 260, box(0, 186, w, 74, 0, down('#e8bd8c', '#f5d6ac')), block(-10, 176, w + 20, 14, 4, white),
  stroke(several(12, i => `M${i * 92 + 10} 192l${(i - 5.5) * 9} 68`), '#dcae7c', 2), plant(56, 226, { size: 1.3 }),
  plant(972, 228, { size: 1.2 }))

// ---- cards -----------------------------------------------------------------------------------------------------------

const cubicle = picture(176, 280, box(0, 5, 176, 275, 28, darker(lilac, 0.18)), box(0, 0, 176, 275, 28, down('#d3bfff', lilac)),
  place(clipped(0, 0, 162, 232, 22, box(0, 0, 162, 232, 0, down('#d9f1ff', '#fffaf0')) + oval(81, 110, 90, 110, glow(white)) +
    twinkle(22, 40, 7, '#ffe08a') + twinkle(142, 66, 5, '#ffe08a') + box(0, 196, 162, 36, 0, '#fbe3c0') + oval(81, 210, 66, 14, '#ffc4cf')),
    7, 7))
const wideCard = picture(96, 204, box(0, 5, 96, 199, 28, darker(lilac, 0.18)), box(0, 0, 96, 199, 28, down('#d3bfff', lilac)),
  box(7, 7, 82, 140, 21, paints.paper))
const pill = picture(108, 71, box(0, 3, 108, 68, 34, '#4b3a63', { see: 0.14 }), box(0, 0, 108, 68, 34, white))
const choice = (drawing, isChosen) =>
  picture(78, 72, isChosen ? disc(39, 35, 34, white) +
    disc(39, 35, 31, down('#ffe9a0', '#ffc94a')) : '', place(drawing, 39, 35, { size: isChosen ? 1 : 0.86 }))
const track = (wide, high, fill) => picture(wide, high, fill ? box(5, 5, wide - 10, high - 10, high, down(lighter(fill, 0.4), fill)) +
  box(16, 8, wide - 32, high / 7, 3, white, { see: 0.5 }) : box(0, 0, wide, high, high, white) +
  box(5, 5, wide - 10, high - 10, high, '#d9d0ee'))
const arrows = letter => ({ [`${letter}_under_arrow_l.png`]: arrow(84, true), [`${letter}_under_arrow_r.png`]: arrow(84, false) })
const fetchSign = round(50, paints.calm, signs.fetch(white))

// ---- the photo zone --------------------------------------------------------------------------------------------------

const head = (x, y, r, turn, mood = 'smile') => disc(x, y, r + 1.5, white) + place(face(mood, turn), x, y, { size: r / 148 })
const people = [head(0, 0, 23, 3), head(-13, -4, 16, 1) + head(13, 5, 16, 2, 'happy'),
  head(0, -12, 14, 5) + head(-15, 9, 14, 4, 'happy') + head(15, 9, 14, 0, 'winking')]
const halves = turn => place(shape('M-7 -14V14L-24 14Z', white, { line: white, width: 4 }) + stroke('M7 -14V14L24 14Z', white, 4), 0, 0, { turn })
const controls = [[paints.calm, halves(0)], ['#b48cf5', halves(90)],
  ['#ff8fb5', disc(0, 0, 23, inkColour) + place(anyFace('smile'), 0, 0, { size: 0.125 })]]
const turning = stroke('M14 -8A16 16 0 1 0 15 7', white, 7) + shape('M22 -18L21 0L5 -6Z', white, { line: white, width: 3 })
const sizing = stroke('M-13 13L13 -13M0 -16H16V0M0 16H-16V0', white, 7)
// A photo booth: curtains at both sides of the picture, which is 889 points wide, and the desk below it.
const curtain = box(0, 0, 68, 540, 0, down('#ff8fa0', '#f26f86')) + several(3, i => box(6 + i * 21, 0, 9, 540, 4, white, { see: 0.16 })) +
  box(63, 0, 6, 540, 0, '#ffd166')
const booth = picture(w, h, both(s => place(curtain, 512 + s * 512, 0, { flip: s > 0 })),
  box(0, 533, w, 81, 0, down('#8fe6d0', '#5fd0b8')), box(0, 530, w, 6, 0, '#ffd166'))

export default {
  files: lang => ({
    ...Object.fromEntries(Object.entries(themes).flatMap(([theme, look]) => [
      [`image/${theme}/common/shop/back.jpg`, shopWall(look, theme)],
      [`image/${theme}/common/photozone/back.jpg`, studioWall(look, theme)],
      ...[['nor', lang('사진관', 'Photos'), ''], ['down', lang('액자', 'Frames'), place(knob(30, paints.calm, signs.fetch(white)), 46, 26)]]
        .map(([name, text, sign]) => [`image/${theme}/${lang}/photozone/p_icon_${name}.png`, picture(80, 84,
          sign ? icon('framed-picture', 38, 31, 46) : place(pictures.photo, 40, 34, { size: 0.8 }),
          sign, words(text, 40, 68, fitting(text, 68, 18), inkColour))]),
    ])),
    [`image/commonAll/${lang}/shop/s_char.png`]: tabIcon(icon('t-shirt', 0, 0, 52), lang('옷 가게', 'Clothes')),
    [`image/commonAll/${lang}/shop/s_theme.png`]: tabIcon(place(pictures.scenery, 0, 0, { size: 0.86 }), lang('놀이터', 'Playgrounds')),
    [`image/commonAll/${lang}/photozone/p_rotate.png`]: round(66, paints.plain, turning),
    [`image/commonAll/${lang}/photozone/p_size.png`]: round(66, paints.plain, sizing),

    'plist/common/shop/character_shop.plist': sheet({
      'trash.png': button('trash'),
      's_shop_bar.png': awning,
      's_under.png': counter(lilac),
      ...arrows('s'),
      's_cloth_back.png': cubicle,
      's_fetch.png': fetchSign,
      's_clothicon_back.png': pill,
      ...Object.fromEntries(['01_man', '02_woman', '03_etc', '04_vehicle'].flatMap((name, i) =>
        ['', '_s'].map(end => [`s_clothicon${name}${end}.png`, choice(icon(clothesKinds[i], 0, 0, 50), end)]))),
      'down_back.png': track(520, 44),
      'down_gage.png': track(520, 44, paints.yes),
    }),
    'plist/common/shop/theme_shop.plist': sheet({
      'theme_back.png': wideCard,
      'theme_question.png': picture(560, 44, box(0, 0, 560, 44, 22, down('#8468d6', '#6f55c0'))),
    }),
    'plist/common/photozone/common_photozone.plist': sheet({
      'p_photo_bar.png': picture(w, 123, place(awning.svg, 0, 5)),
      'p_down_photo_bar.png': awning,
      'p_under.png': studioFloor,
      'p_down_under.png': counter('#6fd6be'),
      ...arrows('p'),
      'p_candyzone.png': picture(160, 72, rows([36, 80, 124], (x, i) => twinkle(x, 36, 9 + i % 2 * 4, '#ffd9a8'))),
      'p_trashcan.png': round(72, '#ff9f43', bin(white)),
      'p_trashcan_empty.png': round(72, paints.no, bin(white, true)),
      'delete.png': round(48, paints.no, signs.no(white)),
      'p_plus.png': round(100, paints.yes, plus(white)),
      'p_rim.png': picture(60, 60, box(4.5, 5.5, 51, 51, 9, 'none', { line: '#d9b48c', width: 7 }),
        box(4.5, 4, 51, 51, 9, 'none', { line: white, width: 7 })),
      'p_peopleicon_back.png': pill,
      ...Object.fromEntries(people.flatMap((drawing, i) =>
        ['basic', 'pick'].map(end => [`p_peopleicon0${i + 1}_${end}.png`, choice(drawing, end === 'pick')]))),
    }),
    'plist/common/photozone/edit_photozone.plist': sheet({
      'e_photo_bottom.png': booth,
      'e_face_select.png': picture(150, 150, [[white, 15], ['#ff9f2e', 9]].map(([colour, width]) =>
        stroke('M8 46V34Q8 8 34 8H46M104 8H116Q142 8 142 34V46M142 104V116Q142 142 116 142H104M46 142H34Q8 142 8 116V104', colour, width))),
      'e_face_box.png': picture(135, 135, disc(67.5, 68, 67, ball('#ffd98a', paints.frame))),
      'e_change_char.png': picture(250, 70, plate(250, 70, paints.calm, { round: 31, deep: 6 }), place(people[1], 42, 31, { size: 0.9 })),
      'sliderprogress_back.png': track(200, 26),
      'sliderprogress_gage.png': track(200, 26, '#ffc229'),
      ...Object.fromEntries(controls.map(([colour, drawing], i) => [`e_photo_btn${i + 1}.png`, round(76, colour, drawing)])),
      'e_photo_save.png': picture(124, 74, box(0, 0, 124, 74, 34, white), place(plate(116, 66, '#ff8a4c', { round: 30, deep: 5 }), 4, 4),
        place(pictures.photo, 62, 34, { size: 0.92 })),
    }),
  }),
}
