// An orchard at harvest time. Fennic tosses fruit from behind a hedge, and the child holds the basket.
import {
  box, bush, card, cloud, disc, down, effect, faceOf, filesOf, foliage, friend, glow, gold, hill, house, icon, lawn, lighter, looking,
  narrated, picture, place, posed, rod, rows, several, shade, shadow, sheet, sky, slab, solid, standing, stroke, together, trail, tree,
  twinkle, voice, white,
} from '../../../kit.mjs'
import { armsAt, kidAs } from './classic.kid.mjs'
import { rimmed } from './classic.rim.mjs'

const fruits = [
  ['사과', 'Apple', 'red-apple'], ['바나나', 'Banana', 'banana'], ['포도', 'Grapes', 'grapes'], ['딸기', 'Strawberry', 'strawberry'],
  ['수박', 'Watermelon', 'watermelon'], ['귤', 'Tangerine', 'tangerine'], ['파인애플', 'Pineapple', 'pineapple'], ['복숭아', 'Peach', 'peach'],
  ['배', 'Pear', 'pear'], ['체리', 'Cherries', 'cherries'], ['레몬', 'Lemon', 'lemon'], ['키위', 'Kiwi', 'kiwi-fruit'],
  ['멜론', 'Melon', 'melon'], ['망고', 'Mango', 'mango'],
]
const noFruits = ['hiking-boot', 'socks', 'alarm-clock'], cardColours = ['#d4f2c0', '#bfe3ff', '#fff0a8', '#e0d4ff']
const numbered = i => String(i + 1).padStart(2, '0'), wicker = '#e2a25e', bark = '#b9835a'

const basket = solid('M-74 -24H74Q70 30 48 34H-48Q-70 30 -74 -24Z', wicker,
  stroke('M-74 -4Q0 6 74 -4M-70 16Q0 26 70 16', shade(wicker, 0.6), 3),
  stroke(several(7, i => `M${i * 20 - 60} -24L${i * 16 - 48} 34`), lighter(wicker, 0.35), 4)) + rod('M-74 -25Q0 -17 74 -25', '#f2bd7c', 13)
const ladder = (x, y) => place(rod(several(6, i => `M-18 ${-24 - i * 32}H18`), '#f0cf9c', 6) + rod('M-20 0V-210M20 0V-210', '#e8bd82', 8),
  x, y, { turn: -9 })
const crate = (x, y, name) => place(shadow(0, 0, 52) + rows([-26, 26, 0], (dx, i) => icon(name, dx, -48 - (i >> 1) * 6, 36)) +
  rows([-42, -20], top => solid(slab(-46, top, 46, top + 19, 5), '#edc28a')), x, y, { size: 0.8 })

// The two near trees lean in from the sides and bear nothing, so that all that looks like fruit can be tapped.
const nearTree = solid('M-20 560Q22 420 8 250Q4 190 -20 150L20 120Q44 170 50 200Q84 160 130 130L144 150Q76 210 62 280Q58 440 96 560Z',
  bark) +
  foliage([[0, 40, 96], [110, 20, 80], [200, 10, 56], [150, 92, 52], [60, 116, 58], [-10, 140, 50]], '#7cc95e')
const orchard = sky(1024, 430, ['#8fd4ff', '#d8f1ff', '#fff0cf']) + disc(512, 380, 260, glow('#fff6d0'), { see: 0.7 }) +
  cloud(400, 150, 0.8) + cloud(690, 200, 0.55) + hill(1024, 614, 388, ['#dcecb4', '#cfe6a0'], { swing: 20, waves: 1.2 }) +
  house(560, 402, 0.36) + several(9, i => i === 4 ? '' : tree(150 + i * 100, 412 - i % 2 * 6, 0.56,
    ['#b4dd8c', '#f3d488', '#a8d9a0'][i % 3])) +
  box(0, 412, 1024, 202, 0, down('#d2ec98', '#a4d96c')) + trail([560, 412], [500, 614], 240, 50) +
  rows([[290, 470], [770, 464]], (x, y, i) => tree(x, y, 1.05, ['#9ed476', '#f0c874'][i])) + lawn(14, { y: 450, w: 1024, h: 70 }) +
  nearTree + place(nearTree, 1024, 0, { flip: true }) + ladder(984, 470)
const bushes = (...places) => rows(places, (x, i) =>
  bush(x, 618 + i % 2 * 8, 1.9, { leaves: i % 2 ? '#62c25a' : '#52b45c', dots: i % 2 ? white : undefined }))
const sideBushes = bushes(10, 140, 1010, 870), hedge = bushes(290, 400, 510, 620, 726)

const kid = kidAs('pig')
const fennic = (left, right, eyes, mouth, lean = 0) =>
  together(armsAt(left, right), looking(eyes, mouth), { head: { turn: [lean] }, tail: { turn: [lean * 2] } })
const fennics = [fennic(0, 0, 'open', 'smile'), fennic(10, -20, 'open', 'smile', 4), fennic(20, 80, 'open', 'open', -5),
  fennic(84, 84, 'happy', 'open', 6), fennic(50, 50, 'happy', 'gape', -6)]

const harvest = isOver => picture(1024, 614, orchard, sideBushes, hedge, crate(160, 520, 'red-apple'), crate(880, 520, 'pear'),
  standing(friend('fennic'), 330, 450, 1.1, fennics[isOver ? 3 : 2]), shadow(700, 450, 70), kid.standing(700, 450, 1.1, armsAt(90, 90)),
  isOver ? rows([[6, 512, 330], [2, 452, 366], [1, 574, 362], [0, 484, 388], [3, 542, 392]], (i, x, y) =>
    icon(fruits[i][2], x, y - 34, 92)) +
      rows([[420, 270], [600, 250], [520, 220]], (x, y) => twinkle(x, y, 16, gold))
    : rows([[0, 420, 190], [1, 520, 120], [2, 600, 186], [3, 520, 290]], (i, x, y) =>
      place(rimmed(fruits[i][2], 88), x, y - 30, { turn: i * 14 - 20 })),
  shadow(512, 450, 80), place(basket, 512, 406, { size: 1.3 }))

export default {
  game: [0, 6],
  tile: box(0, 0, 118, 118, 0, down('#a5e1ff', '#fff0cf')) + icon('banana', 82, 50, 48) + icon('grapes', 34, 52, 48) +
    icon('red-apple', 58, 54, 50) +
    place(basket, 59, 84, { size: 0.6 }),
  files: lang => ({
    ...narrated({
      opText: lang('과수원에 과일이 잘 익었어요!', 'The fruit in the orchard is ripe!'),
      edText: lang('바구니에 과일이 가득해요!', 'The basket is full of fruit!'),
      opVal: faceOf(700, 450, 1.1), edVal: faceOf(700, 450, 1.1),
    }),
    'title.mp3': voice(lang('새콤달콤 과일 따기!', 'Catch the fruit!')),
    'voice.mp3': voice(lang('내가 던질게! 과일만 눌러서 바구니에 담아 줘!', 'Here they come! Tap only the fruit!'), 'fennic'),
    ...filesOf(fruits, ([ko, en], i) => ({ [`card_${i}.mp3`]: voice(`${lang(ko, en)}!`) })),
    'game_fruit_1.mp3': effect(({ scene, known, notes }) => scene([0, known('pop')], [0.08, notes('marimba', 0.07, 77, 81, 84), 0.7])),
    'op.jpg': harvest(false), 'ed.jpg': harvest(true),

    'bg.jpg': picture(1028, 618, place(orchard + sideBushes, 0, 0, { size: 618 / 614 })),   // some more than the screen, for it shakes
    'bg2.png': picture(1024, 130, place(hedge, 0, 130 - 614)),
    'data_item.plist': sheet({
      ...filesOf([...fruits.map(fruit => fruit[2]), ...noFruits], (name, i) =>
        ({ [`${numbered(i)}.png`]: picture(132, 132, place(rimmed(name, 112), 66, 66)) })),
      ...filesOf(fruits, ([, , name], i) => ({ [`${numbered(i)}_1.png`]: picture(440, 440,
        card(icon(name, 220, 222, 280), cardColours[i % 4])) })),
    }),
    'data_other.plist': sheet({
      ...filesOf(fennics, (pose, i) => ({ [`fennic${i + 1}.png`]: picture(260, 290, place(posed(friend('fennic'), pose), 130, 286)) })),
      'hood.png': kid.hood,
      'kid_body.png': picture(240, 150, shadow(150, 138, 42), place(kid.body(armsAt(14, 0), 1.05), 150, 34)),
      'kid_basket.png': picture(220, 68, place(basket, 72, 33, { size: 0.8 })),
      'x.png': picture(140, 140, stroke('M30 30L110 110M110 30L30 110', white, 36), rod('M30 30L110 110M110 30L30 110', '#ff6b6b', 22)),
    }),
  }),
}
