// The delivery van: Brimo brings presents to ten friends along an autumn lane.
import {
  awning, bead, block, bow, box, bush, cloud, cream, disc, doorway, down, effect, egg, faceOf, fence, filesOf, flag, gold, heart, hill,
  icon, mountain, narrated, once, pane, picture, pivoted, place, plate, rod, roof, rounded, rows, several, shape, sheet, skeleton, skies,
  sky, slab, solid, spire, standing, street, stroke, tree, vehicle, voice, wall, white, windmill, withPart,
} from '../../../kit.mjs'
import { hero, rescueCard, withRider } from './rescue.parts.mjs'

const recipients = [
  ['jorb', 'thanks'], ['quon', 'thanks'], ['wemi', 'yaho'], ['gusto', 'yaho'], ['kelpo', 'thanks'],
  ['skav', 'thanks'], ['pirra', 'yaho'], ['pumbo', 'yaho'], ['rulik', 'thanks'], ['quesh', 'thanks'],
]
const gifts = [['teddy-bear', '#ffc94d'], ['birthday-cake', '#ff9fc4'], ['soccer-ball', '#6fd08a'], ['rocket', '#6fc0f7']]
const homes = [['#ffe9bd', '#ff7b6b'], ['#d9f2ff', '#5c9ff0'], ['#ffe0ec', '#e870a8'], ['#e6dcff', '#8f7be0'], ['#e2f7d4', '#4fb894']]

// The lane joins itself at both ends.
const long = 1430, kerb = 372
const lane = sky(long, 340, skies.morning) + rows([[160, 130, 0.8], [620, 96, 0.6], [1080, 150, 0.9]], (x, y, size) => cloud(x, y, size)) +
  mountain(420, 290, 0.9) + mountain(1000, 290, 0.7) + hill(long, 614, 276, ['#e4ecb0', '#d4e29a'], { swing: 14, waves: 2 }) +
  windmill(760, 296, 0.6) +
  hill(long, 614, 322, ['#c6e28a', '#a9d472'], { swing: 6, waves: 3 }) +
  rows([[90, '#ffc46b'], [330, '#ffa98a'], [560, '#ffd97a'], [930, '#ffb37a'], [1270, '#ffc46b']], (x, leaves, i) =>
    tree(x, 340, 1.1 + i % 2 * 0.3, leaves)) +
  fence(130, 350, 8, 0.7) + fence(1010, 350, 10, 0.7) + box(0, kerb - 18, long, 20, 0, '#fdeed2') +
  box(0, kerb, long, 614 - kerb, 0, down('#a9add0', '#9094bb')) + box(0, kerb - 2, long, 8, 0, white) +
  several(11, i => box(30 + i * 130, 432, 70, 9, 5, white, { see: 0.7 }))

// A house stands at the right of a wide picture: the room before it keeps it from running into the house ahead.
const tops = [
  tiles => place(roof(264, 84, tiles), 0, -164) + bead(0, -206, 15, white) + heart(0, -206, 9, tiles),
  tiles => rows([-78, 78], x => place(spire(100, 84, tiles), x, -168)) + block(-122, -178, 244, 18, 8, white) + place(flag(gold, 56), 0, -176),
  tiles => solid(slab(-134, -262, 134, -160, 100, 12), tiles,
    rows([[-84, -196, 17], [-26, -232, 20], [30, -190, 14], [84, -212, 18]], (x, y, r) => disc(x, y, r, white))),
  tiles => solid(rounded(12, [-136, -160], [0, -266], [136, -160]), tiles) + pane(0, -202, 36, 36, { round: 99, lit: true }),
  tiles => rows([-70, 0, 70], (x, i) => bush(x, -190, 0.55 + i % 2 * 0.2, { dots: '#ff8fa8' })) + place(awning(256, tiles), 0, -192),
]
const home = i => wall(230, 170, homes[i][0]) + doorway(170, 150) + tops[i](homes[i][1])
const house = (name, i, moment) => picture(700, 290, place(home(i % 5), 436, 276),
  standing(vehicle(name), 436, 280, 0.62, moment ? 'wave' : 'stand', 0.2))
const wish = ([name, colour]) => picture(140, 250, shape('M24 96L4 132L44 118Z', colour),
  solid(egg(72, 70, 64), colour), disc(72, 69, 54, white), icon(name, 72, 69, 86))
const parcel = ([name, colour]) => solid(slab(-46, -42, 46, 46, 14), colour) + disc(0, 3, 38, white) + icon(name, 0, 3, 62) +
  bow(0, -46, 20, '#ff5d7a')
const button = ([name, colour], isChosen) => picture(150, 120, isChosen ? box(0, 0, 150, 120, 32, white) : '',
  place(plate(138, 110, colour), 6, 5), disc(75, 56, 44, white, { see: 0.85 }), icon(name, 75, 56, 80))

// His load rides in an open hatch, at (107, 368) on the screen.
const hatch = box(-120, -168, 96, 106, 12, '#b9835a') + box(-115, -163, 86, 96, 9, down('#8f5f42', '#c99a6e'))
const brimo = withRider(withPart(vehicle('brimo'), 'hatch', { shows: hatch, under: 'body' }), 'face0_0',
  { at: [4, -112], size: 0.5, pose: 'wave' })

export default {
  game: [0, 7],
  tile: box(0, 0, 118, 118, 0, '#ffe9b0') + standing(vehicle('brimo'), 60, 104, 0.37) + icon('wrapped-gift', 90, 26, 40),
  files: lang => ({
    ...narrated({
      opText: lang('친구들이 선물을 기다려요.\n집집마다 배달해요!', 'Our friends are waiting for presents.\nLet\'s deliver them!'),
      edText: lang('배달 끝! 모두 기뻐해요!', 'All delivered! Everybody is happy!'),
      opVal: faceOf(560, 470, 0.85), edVal: faceOf(512, 450, 0.8),
    }),
    'title.mp3': voice(lang('선물 배달 왔어요!', 'Special delivery!')),
    'narr_1.mp3': voice(lang('친구가 갖고 싶은 선물을 아래에서 골라 눌러요!', 'Look at what your friend wants, and tap the same present!')),
    'card_0.mp3': effect('twinkle'),
    ...filesOf(recipients, ([name, kind]) => ({
      [`snd_${name}_${kind}.mp3`]: voice(kind === 'thanks' ? lang('정말 고마워!', 'Thank you so much!') : lang('야호, 신난다!', 'Hooray, my present!'), name),
    })),

    'op.jpg': picture(1024, 614, lane, street(1024, 614, 354, { pavement: 150 }), place(home(0), 840, 366, { size: 1.15 }), standing(vehicle('wemi'), 840, 372, 0.7, 'wave'),
      standing(vehicle('brimo'), 260, 484, 1.6, 'drive'), standing(hero, 560, 470, 0.85, 'wave', 0),
      rows([[690, 446], [790, 452], [890, 444]], (x, y, i) => place(parcel(gifts[i]), x, y))),
    'ed.jpg': picture(1024, 614, lane, street(1024, 614, 354, { pavement: 120 }), rows([150, 512, 874], (x, i) => place(home(i + 1), x, 362)),
      icon('wrapped-gift', 42, 340, 60),
      standing(vehicle('brimo'), 270, 452, 1.15, 'cheer', 0), standing(vehicle('kelpo'), 720, 448, 0.85, 'cheer', 0),
      standing(vehicle('wemi'), 908, 440, 0.8, 'wave'),
      standing(hero, 512, 450, 0.8, 'wave', 0)),

    'bg.png': picture(long, 614, lane),
    '3.json': skeleton(brimo, ['drive', once('hop'), once('shake')], { size: 1.05, aside: -10, middle: 146 }),
    'data_item.plist': sheet({
      ...filesOf(recipients, ([name], i) => ({ [`1_${i + 1}.png`]: house(name, i, 0), [`1_${i + 1}_2.png`]: house(name, i, 1) })),
      ...filesOf(gifts, (gift, i) => ({
        [`2_${i + 1}.png`]: wish(gift), [`4_${i + 1}.png`]: pivoted(parcel(gift)),
        [`${i + 6}_1.png`]: button(gift, false), [`${i + 6}_2.png`]: button(gift, true),
      })),
      '5_1.png': picture(860, 124, block(0, 2, 860, 122, 40, '#d9a56b'), box(10, 10, 840, 102, 32, cream)),
      'x.png': pivoted(stroke('M-70 -70L70 70M70 -70L-70 70', white, 56) + rod('M-70 -70L70 70M70 -70L-70 70', '#ff6b6b', 38)),
    }),
    'data_card.plist': sheet(filesOf(recipients, ([name], i) =>
      ({ [`${i + 1}.png`]: rescueCard(standing(vehicle(name), 222, 350, 1.2, 'wave', 0) + icon('wrapped-gift', 110, 340, 120), i) }))),
  }),
}
