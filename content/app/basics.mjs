// What every screen stands on: the font, the tint program, and the sheets that all themes share.
import { readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import {
  around, board, box, darker, disc, down, facePicture, fontFile, framed, friend, glow, icon, knob, lighter, oval, paints, picture, place, plate,
  posed, rows, shape, sheet, signs, sparkles, star, stroke, vehicle, words,
} from '../kit.mjs'
import { bin } from './room.mjs'

const numbered = (count, name, draw, from = 1) => Object.fromEntries(Array.from({ length: count }, (_, i) => [name(i + from), draw(i + from)]))

// The buttons of all boxes and pages. The app writes on them, and puts a sign before the words: who can't read goes by it, and by its colour.
const button = (colour = paints.plain) => picture(150, 52, plate(150, 52, colour, { deep: 6 }))
const buttonSigns = { yes: paints.yes, no: paints.no, play: paints.yes, home: paints.calm, bin: paints.no }
const buttonSign = (name, colour) => picture(40, 40, disc(20, 20, 18.5, '#ffffff'), place({ ...signs, bin }[name](colour), 20, 20, { size: 0.6 }))

// A star that bursts: ten moments of it.
const burst = moment => {
  const t = moment / 9, far = 20 + 75 * Math.sqrt(t), size = 15 * (1 - t) + 2
  return picture(210, 210, disc(105, 105, 30 + 55 * t, glow('#fff3b0'), { see: 1 - t }), ...Array.from({ length: 8 }, (_, i) => {
    const a = i * Math.PI / 4 + t * 0.7
    return star(105 + far * Math.cos(a), 105 + far * Math.sin(a), size, ['#ffd23e', '#ff8fb5', '#8fdcff', '#a6e86d'][i % 4])
  }))
}

// Behind a won card: a golden glow, and stars in it.
const halo = picture(760, 760, disc(380, 380, 380, glow('#ffe27a')), disc(380, 380, 330, glow('#fff6c9')),
  place(rows([[124, 9, 13], [190, 11, 18], [262, 13, 25], [334, 19, 16]], (far, count, r, ring) =>
    place(around(count, star(0, -far, r, ring % 2 ? '#fff3b0' : '#ffc928')), 0, 0, { turn: ring * 13 })), 380, 380))

const count = (number, colour) => words(number, 150, 158, 190, colour, { edge: darker(colour, 0.2), width: 32 }) +
  words(number, 150, 150, 190, down(lighter(colour, 0.25), colour), { edge: '#ffffff', width: 32 })

// "Off you go!", in any language: a flag like a racer's. It waves to the right of its pole, in five columns of three.
const corner = (x, y) => `${100 + x * 46} ${Math.round(52 + y * 44 - 13 * Math.sin(x * 1.26))}`
const cloth = `M${[0, 1, 2, 3, 4, 5].map(x => corner(x, 0)).join('L')}L${[5, 4, 3, 2, 1, 0].map(x => corner(x, 3)).join('L')}Z`
const squares = Array.from({ length: 15 }, (_, i) => [i % 5, Math.floor(i / 5)]).filter(([x, y]) => (x + y) % 2 === 0)
  .map(([x, y]) => `M${corner(x, y)}L${corner(x + 1, y)}L${corner(x + 1, y + 1)}L${corner(x, y + 1)}Z`).join('')
const startFlag = green => rows([[8, darker(green, 0.2), 34], [0, '#ffffff', 34]], (y, colour, width) =>
  place(stroke(cloth, colour, width) + stroke('M94 44V262', colour, width + 14), 0, y)) +
  shape(cloth, '#ffffff') + shape(squares, down(lighter(green, 0.25), green)) + stroke(cloth, green, 6) +
  stroke('M94 44V262', '#d99a5b', 15) + disc(94, 38, 15, '#ffc93c')

const running = (figure, size, low) => moment =>
  picture(200, 200, place(posed(figure, figure.bones.wheelL ? 'drive' : 'walk', (moment - 1) / 4), 100, low, { size }))

export default {
  files: () => ({
    'font/BMJUA_ttf.ttf': readFileSync(fontFile),
    'licences/font.txt': readFileSync(join(dirname(fontFile), '../LICENSE_FONT')),   // whoever hands on the app hands on these
    'licences/icons.txt': readFileSync(new URL('basics.icons.txt', import.meta.url)),
    'licences/voices.txt': readFileSync(new URL('basics.voices.txt', import.meta.url)),
    'shader/colorHSL.fsh': readFileSync(new URL('basics.colorHSL.fsh', import.meta.url)),
    'image/commonAll/common/btn/button_small.png': button(),
    'image/commonAll/common/btn/button_big.png': picture(250, 92, place(plate(250, 84, paints.yes, { round: 38 }), 0, 8)),   // its face is in the middle
    'image/commonAll/common/btn/home.png': picture(76, 76, knob(76, paints.calm, signs.pause('#ffffff'))),
    ...Object.fromEntries(Object.entries(buttonSigns).flatMap(([name, colour]) => [
      [`image/commonAll/common/btn/sign_${name}.png`, buttonSign(name, colour)],
      [`image/commonAll/common/btn/button_${name}.png`, button(colour)],
    ])),
    'face.png': facePicture('smile'),
    'stars.png': picture(64, 64, star(32, 34, 27, '#ffffff')),   // particles give it their colours
    'icon.png': picture(128, 128, box(2, 2, 124, 124, 30, down('#9adcff', '#e6f8ff')),
      place(posed(friend('mirel'), 'wave', 0.3), 64, 123, { size: 0.39 })),

    'plist/common/common_data.plist': sheet({
      'home.png': picture(88, 88, knob(88, paints.calm, signs.home('#ffffff'))),
      // Boxes that stretch by their middle third
      'box_1.png': picture(96, 204, box(0, 5, 96, 199, 28, darker(paints.plain, 0.18)), box(0, 0, 96, 199, 28, down('#ffcb75', '#ff9a52')),
        box(7, 7, 82, 152, 21, paints.paper)),
      'box_4.png': picture(150, 150, board(150, 150, paints.frame, { round: 32 })),
      'button_small.png': button(),
      'character_stage.png': picture(149, 226, framed(0, 0, 149, 219, box(0, 0, 149, 219, 0, down('#9adcff', '#e6f8ff')) +
        oval(74, 220, 120, 40, down('#a6e07a', '#6dbf52')) + sparkles(74, 100, 66), 17)),
      'new.png': picture(40, 40, star(20, 21, 14, '#ffffff', { line: '#ffffff', width: 9 }), star(20, 21, 13, down('#ffe14d', '#ffb800'), { line: '#ffb800' })),
      ...numbered(3, i => `load_mi${i}.png`, running(friend('mirel'), 0.62, 194)),
      ...numbered(3, i => `load_be${i}.png`, running(vehicle('bexa'), 0.6, 164)),
    }),
    'plist/common/data_game.plist': sheet({
      'item_slot.png': picture(70, 70, box(2, 2, 66, 66, 20, paints.paper, { see: 0.8 }),
        box(2.5, 2.5, 65, 65, 19, 'none', { line: '#ffd48a', width: 3 }),
        place(signs.star('#ffe6b8'), 35, 34, { size: 0.85 })),
      'light.png': halo,
      'tap_here.png': picture(120, 124, icon('backhand-index-pointing-up', 60, 62, 104, { turn: -18 })),
    }),
    'plist/common/img_icon.plist': sheet({
      ...numbered(3, i => `icon_start_${i}.png`, i => picture(300, 300, count(i, ['#ff6b6b', '#ffb02e', '#4fb6ff'][i - 1]))),
      'icon_start_4.png': picture(420, 300, startFlag('#5cc24a')),
    }),
    'plist/common/img_effect.plist': sheet(numbered(10, i => `effectStar${i}.png`, burst, 0)),
  }),
}
