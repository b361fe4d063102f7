// A sunny studio. A friend poses on a little stage, and the child paints the portrait on the easel.
import {
  bead, both, box, bunting, clipped, cloud, disc, down, effect, egg, empty, face, filesOf, flower, friend, gold, icon, lineArt, narrated, oval,
  picture, place, posed, rod, rows, shade, shadow, shape, sheet, skeleton, slab, solid, standing, star, voice, walls, white,
} from '../../../kit.mjs'
import { arm, faceAt, hats, jacket, legs } from './job.crew.mjs'

const wood = '#e3ab6f', paints = ['#ff6f6f', '#ffd23e', '#5cc96f', '#5cb8f0', '#b99cf0'], paper = '#fffdf8'
// The game's name for each, who it is, and how far below the top the game puts it for each of its portraits.
const sitters = [
  ['fenx', 'fennic', [269, 268, 265]], ['gavi', 'gavi', [280, 280, 280]], ['mirel', 'mirel', [290, 285, 285]],
  ['sisel', 'sisel', [278, 289, 274]], ['dabu', 'dabu', [307, 318, 297]],
]
const ground = colour => shape('M0 340Q220 290 440 340V440H0Z', colour)
const settings = [
  ['wave', '#a5e1ff', ground('#9fdc6a') + disc(70, 70, 40, gold) + cloud(366, 90, 0.6) + flower(56, 400, 2.4, '#ff9db8') + flower(388, 404, 2.2)],
  ['dance', '#ffd9e6', disc(372, 72, 40, '#ffb25e') + cloud(84, 76, 0.6) + box(0, 250, 440, 120, 0, '#6fd0f0') + ground('#ffe9a8') +
    icon('sailboat', 66, 220, 104) + icon('spiral-shell', 380, 386, 76)],
  ['cheer', '#8f8fe0', ground('#7fd0a8') + rows([[60, 70, 34], [380, 84, 40], [48, 220, 24], [394, 230, 26]], (x, y, r) => star(x, y, r, gold))],
]
const motif = (who, [does, sky, around]) =>
  box(0, 0, 440, 440, 0, sky) + around + place(posed(friend(who), does, does === 'wave' ? 0.3 : 0), 220, 410, { size: 1.3 })
const portrait = (who, setting) =>
  clipped(0, 0, 440, 440, 14, motif(who, setting)) + box(7, 7, 426, 426, 9, 'none', { line: '#f5b83c', width: 14 })

const pot = (x, y, colour) => shadow(x, y, 30) + solid(slab(x - 25, y - 44, x + 25, y, 10), '#f4f0ff', box(x - 26, y - 26, 52, 15, 0, colour)) +
  solid(egg(x, y - 43, 23, 8), colour)
const easel = shadow(278, 592, 220) + both(s => rod(`M${278 + s * 110} 90L${278 + s * 176} 584`, wood, 22)) +
  solid(slab(46, 72, 510, 534, 20), '#fff3dc') + solid(slab(30, 524, 526, 550, 11), wood)
const stage = solid('M610 490V524A175 34 0 0 0 960 524V490Z', shade('#ff9fb5', 0.4)) + oval(785, 490, 175, 34, down('#ffc9d6', '#ffb0c4'))
const studio = walls(1024, 664, 440, '#d8f0e4') + solid('M600 446V250a185 160 0 0 1 370 0V446Z', '#fff3d0') +
  bunting([560, 96], [1010, 96], 34) + stage +
  rows([[560, 560], [700, 596], [90, 604], [830, 584], [440, 600]], (x, y, i) => oval(x, y, 24, 7, paints[i], { see: 0.55 }) +
    oval(x + 32, y + 4, 6, 3, paints[i], { see: 0.55 })) + easel +
  rod('M986 560L996 490M974 560L966 496', wood, 7) + bead(997, 486, 8, paints[0]) + bead(965, 492, 8, paints[3]) +
  rows([[980, 596, 4], [922, 606, 1], [770, 608, 0]], (x, y, i) => pot(x, y, paints[i]))

/** The tip is at the origin. */
const brush = place(rod('M0 44V120', '#5cb8f0', 14) + solid(slab(-10, 24, 10, 48, 4), '#dfe6f7') +
  solid('M0 -16Q20 8 11 26H-11Q-20 8 0 -16Z', paints[0]), 0, 0, { turn: -45 })
const beret = solid(egg(-6, -52, 58, 21), paints[0]) + bead(-6, -74, 6, paints[0])
const palette = solid(egg(0, 0, 40, 27), wood) + rows([[-24, -2], [-10, -14], [10, -14], [24, -2], [8, 12]], (x, y, i) => bead(x, y, 7, paints[i]))
const artist = legs('#5a6cc0', gold) + jacket('#b99cf0', white) + place(brush, -100, 30, { size: 0.7 }) + arm(-1, [-54, 76], '#b99cf0') +
  arm(1, [54, 96], '#b99cf0') + place(palette, 66, 84) + place(face('happy'), 0, 0, { size: 0.34 }) + place(beret, 0, 2)
// Where the brush has not been yet, the picture is only a faint sketch.
const unpainted = shape('M0 400q30 -50 70 -30q10 -60 70 -40q10 -56 70 -34q16 -56 74 -36q14 -56 72 -38q20 -50 84 -40V440H0Z', paper, { see: 0.82 })
const lifted = 46                                                   // clear of the words and cards
const asideAtLast = 630                                             // for the game hangs the child's own portrait there
const show = (isOver, x = isOver ? asideAtLast : 612) => picture(1024, 614, place(studio +
  place(isOver ? portrait('mirel', settings[0]) : clipped(0, 0, 440, 440, 14, motif('mirel', settings[0]) + unpainted), 58, 82) +
  standing(friend('mirel'), 840, 496, 1.2, isOver ? 'cheer' : 'wave', 0) + shadow(x, 490, 56) +
  place(artist, x, 275, { size: 1.25 }), 0, -lifted))

export default {
  game: [2, 4],
  tile: box(0, 0, 118, 118, 0, down('#d8f0e4', '#fff3d0')) + place(palette, 56, 68, { size: 1.2 }) + place(brush, 46, 26, { size: 0.7 }),
  files: lang => ({
    ...narrated({
      opText: lang('화가가 되어 친구들을 그려 볼까요?', 'Shall we be painters, and paint our friends?'),
      edText: lang('우아, 멋진 그림을 다섯 장이나 그렸어요!', 'Wow! Five wonderful paintings!'),
      opVal: faceAt(612, 275 - lifted, 1.25), edVal: faceAt(asideAtLast, 275 - lifted, 1.25),
    }),
    'title.mp3': voice(lang('나는 화가!', 'The little painter!')),
    'narr_01.mp3': voice(lang('그림을 쓱쓱 문질러서 색칠해요!', 'Rub the picture to paint it!')),
    'snd_paint.mp3': effect('brush', { loop: true, loud: -25 }),
    'op.jpg': show(false), 'ed.jpg': show(true), ...hats(place(beret, 0, 2), 1.25),
    'back.png': picture(1024, 614, studio,
      place(palette, 250, 584, { size: 0.9 }), place(brush, 268, 586, { turn: -38, size: 0.8 })),
    ...filesOf(sitters, ([key, who, depths], number) => ({
      // A hum: the first one comes while the narrator speaks.
      [`snd_char${number}s.mp3`]: voice(lang('랄라!', 'La la!'), who, { loud: -25 }),
      [`snd_char${number}.mp3`]: voice(lang('와, 나랑 똑같아! 고마워!', 'That\'s me! Thank you!'), who),
      [`card_${number}.mp3`]: effect('chime', { loud: -26 }),
      ...filesOf(settings, (setting, i) => ({
        [`${key}_${i + 1}.json`]: skeleton(friend(who), { animation: setting[0] }, { size: 1.3, middle: (496 - depths[i]) / 1.3 }),
        [`sketch_${key}_${i + 1}.png`]: lineArt(picture(440, 440, motif(who, setting)), { on: box(0, 0, 440, 440, 12, paper) }),
      })),
    })),
    'data_item1.plist': sheet({
      'brush.png': picture(224, 224, place(brush, 98, 98)),
      'brush_1.png': empty(196, 196),   // so much smaller that the tip is just above the finger
    }),
    'data_card.plist': sheet(filesOf(sitters, ([key, who]) =>
      filesOf(settings, (setting, i) => ({ [`color_${key}_${i + 1}.png`]: picture(440, 440, portrait(who, setting)) })))),
  }),
}
