// What every screen stands on: the font, the tint program, and the sheets that all themes share.
import { readFileSync } from 'node:fs'
import { plate, words } from '../kit/art.mjs'
import { facePicture } from '../kit/faces.mjs'
import { friend } from '../kit/friends.mjs'
import { fontFile, picture } from '../kit/render.mjs'
import { box, clipped, disc, down, glow, oval, place, shape, star } from '../kit/shapes.mjs'
import { sheet } from '../kit/sheet.mjs'
import { posed } from '../kit/skeleton.mjs'
import { vehicle } from '../kit/vehicles.mjs'

const numbered = (count, name, draw, from = 1) => Object.fromEntries(Array.from({ length: count }, (_, i) => [name(i + from), draw(i + from)]))

const home = size => picture(size, size, place(disc(50, 54, 45, '#e8694f') + disc(50, 49, 45, down('#ffb27a', '#ff8a5c')) +
  shape('M22 52L50 26L78 52H70V73H30V52Z', '#ffffff', { line: '#ffffff', width: 6 }) + box(43, 55, 14, 20, 4, '#ff8a5c'), 0, 0, { size: size / 100 }))

// A star that bursts: ten moments of it.
const burst = moment => {
  const t = moment / 9, far = 20 + 75 * Math.sqrt(t), size = 15 * (1 - t) + 2
  return picture(210, 210, disc(105, 105, 30 + 55 * t, glow('#fff3b0'), { see: 1 - t }), ...Array.from({ length: 8 }, (_, i) => {
    const a = i * Math.PI / 4 + t * 0.7
    return star(105 + far * Math.cos(a), 105 + far * Math.sin(a), size, ['#ffd23e', '#ff8fb5', '#8fdcff', '#a6e86d'][i % 4])
  }))
}

// Behind a won card: rays that grow faint towards their ends.
const around = (degrees, far = 380) => [380 + far * Math.cos(degrees * Math.PI / 180), 380 + far * Math.sin(degrees * Math.PI / 180)].map(Math.round).join(' ')
const beams = half => shape(Array.from({ length: 12 }, (_, i) => `M380 380L${around(i * 30 - half)}L${around(i * 30 + half)}Z`).join(''), glow('#ffd84a'))
const rays = picture(760, 760, disc(380, 380, 380, glow('#fff6c9')), beams(9), beams(7), beams(5))

const sign = (text, colour, size = 190) => words(text, 150, 150, size, colour, { edge: '#ffffff', width: size / 6 })

const running = (figure, size, low) => moment => picture(200, 200, place(posed(figure, figure.bones.wheelL ? 'drive' : 'walk', (moment - 1) / 4), 100, low, { size }))

export default {
  files: () => ({
    'font/BMJUA_ttf.ttf': readFileSync(fontFile),
    'shader/colorHSL.fsh': readFileSync(new URL('basics.colorHSL.fsh', import.meta.url)),
    'face.png': facePicture('smile'),

    'plist/common/common_data.plist': sheet({
      'home.png': home(88),
      // Boxes that stretch by their middle third
      'box_1.png': picture(96, 204, box(0, 0, 96, 204, 26, down('#ffc46b', '#ff9f56')), box(7, 7, 82, 152, 20, down('#fffdf6', '#fff0d6'))),
      'box_4.png': picture(150, 150, box(3, 8, 144, 142, 44, '#4b3a63', { see: 0.25 }), box(3, 2, 144, 142, 44, '#ffc46b'), box(11, 10, 128, 126, 36, down('#ffffff', '#fff8ec'))),
      'button_small.png': picture(124, 49, plate(124, 49, '#ff8a5c', { round: 21, deep: 6 })),
      'character_stage.png': picture(140, 170, clipped(0, 0, 140, 170, 22, box(0, 0, 140, 170, 0, down('#9adcff', '#e6f8ff')) + oval(70, 160, 96, 34, down('#a6e07a', '#6dbf52'))), star(24, 26, 7, '#ffffff'), star(116, 44, 5, '#ffffff')),
      'new.png': picture(50, 32, box(1, 4, 48, 28, 13, '#d63d5e'), box(1, 1, 48, 28, 13, '#ff5d7a'), words('NEW', 25, 15, 16, '#ffffff')),
      ...numbered(3, i => `load_mi${i}.png`, running(friend('mirel'), 0.72, 192)),
      ...numbered(3, i => `load_be${i}.png`, running(vehicle('bexa'), 0.78, 170)),
    }),
    'plist/common/data_game.plist': sheet({
      'item_slot.png': picture(70, 70, box(1, 1, 68, 68, 20, '#ffffff', { see: 0.55 }), box(1, 1, 68, 68, 20, 'none', { line: '#8a78ad', width: 2, see: 0.35 }), box(3, 3, 64, 64, 18, 'none', { line: '#ffffff', width: 3, see: 0.9 })),
      'light.png': rays,
    }),
    'plist/common/img_icon.plist': sheet({
      ...numbered(3, i => `icon_start_${i}.png`, i => picture(300, 300, sign(i, ['#ff6b6b', '#ffb02e', '#4fb6ff'][i - 1]))),
      'icon_start_4.png': picture(420, 300, place(sign('GO!', '#5cc24a', 170), 60, 0)),
    }),
    'plist/common/img_effect.plist': sheet(numbered(10, i => `effectStar${i}.png`, burst, 0)),
  }),
}
