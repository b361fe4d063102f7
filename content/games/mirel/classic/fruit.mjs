// An orchard at harvest time. Fennic tosses fruit from behind a hedge, and the child holds the basket.
import {
  alive, bead, both, box, bunting, bush, cardOf, cloud, cutOut, disc, down, effect, egg, faceOf, filesOf, foliage, friend, glow, gold,
  hill, icon, lawn, leaf, lighter, looking, move, narrated, oval, picture, place, posed, rimmed, rod, rows, several, shade, shadow, shape,
  sheet, sky, slab, solid, standing, stroke, swollen, together, trail, tree, twinkle, voice, white, within,
} from '../../../kit.mjs'
import { armsAt, kidAs } from './classic.kid.mjs'

const wicker = '#e2a25e', bark = '#b9835a'

// The last three say where its face is, and how large, on a fruit of 150 points.
const fruits = [
  ['사과', 'Apple', 'red-apple', 0, 10, 0.95], ['바나나', 'Banana', 'banana', -8, 16, 0.62], ['포도', 'Grapes', 'grapes', 0, 4, 0.95],
  ['딸기', 'Strawberry', 'strawberry', 0, 0, 0.95], ['수박', 'Watermelon', 'watermelon', 0, 2, 0.9],
  ['귤', 'Tangerine', 'tangerine', 0, 6, 1], ['파인애플', 'Pineapple', 'pineapple', 9, 18, 0.8], ['복숭아', 'Peach', 'peach', 0, 0, 1],
  ['블루베리', 'Blueberries', 'blueberries', -16, 26, 0.9], ['체리', 'Cherries', 'cherries', 34, 30, 0.62],
  ['레몬', 'Lemon', 'lemon', 7, 0, 0.9],
  ['키위', 'Kiwi', 'kiwi-fruit', -4, 0, 0.84], ['멜론', 'Melon', 'melon', 0, 10, 1], ['망고', 'Mango', 'mango', 9, 6, 0.94],
]
// Where the icon's own pips would be in the face's way, the fruit is drawn here.
const own = {
  grapes: place(rod('M0 -44Q2 -60 -8 -70', bark, 7) + leaf(2, -48, 46, 50) +
    rows([[-44, -30], [44, -30], [0, -36], [-24, 46], [24, 46], [0, 64], [-52, 4], [52, 4], [-22, 4], [22, 4], [0, 24]],
      (x, y) => bead(x, y, 24, '#a56be0')), 0, -4, { size: 0.92 }),
  strawberry: solid('M0 -46C30 -66 74 -40 60 2C50 36 20 62 0 70C-20 62 -50 36 -60 2C-74 -40 -30 -66 0 -46Z', '#ff5468',
    rows([[-44, -24], [44, -24], [-40, 16], [40, 16], [-17, 44], [17, 44], [0, -28]], (x, y) => oval(x, y, 3, 5, '#ffd98a'))) +
    solid('M0 -38L-22 -30L-26 -46L-50 -48L-26 -64L0 -58L26 -64L50 -48L26 -46L22 -30Z', '#6cc24e') + rod('M0 -58Q2 -68 8 -74', '#5bb04a', 7),
  watermelon: solid('M-76 -34A76 76 0 0 0 76 -34Z', '#4fb85f') + shape('M-68 -36A68 68 0 0 0 68 -36Z', '#f3ffd6') +
    solid('M-60 -38A60 60 0 0 0 60 -38Q0 -46 -60 -38Z', '#ff6474',
      rows([[-40, -22], [40, -22], [-24, -30], [24, -30], [0, -32]], (x, y) => oval(x, y, 3, 4.5, '#8a3048'))),
  peach: place(rod('M0 -52Q2 -64 8 -72', bark, 7) + leaf(4, -54, 52, 62) +
    solid('M0 -54C30 -80 84 -50 74 8C66 48 34 66 0 74C-34 66 -66 48 -74 8C-84 -50 -30 -80 0 -54Z', '#ffa6bd',
      disc(44, 26, 50, glow('#ff7d9c')), stroke('M0 -56Q-16 -42 -14 -24', '#f5809c', 4)), 0, 4, { size: 0.88 }),
  blueberries: leaf(30, -42, 54, -60) + rows([[4, -34, 34], [42, 10, 32], [-16, 24, 46]], (x, y, r) => bead(x, y, r, '#6673e0')),
  cherries: rod('M-34 6Q-24 -40 10 -66Q34 -34 34 6', '#7a9a3c', 7) + leaf(10, -60, 46, 72) + both(s => bead(s * 34, 34, 35, '#f84a5c')),
}
const bare = (i, size, look = 'open') => {
  const [, , name, x, y, faceSize] = fruits[i], middles = name === 'cherries' ? [-x, x] : [x]
  return place((own[name] ?? icon(name, 0, 0, 150)) + rows(middles, at => posed(alive('',
    { foot: [at, y], face: { at: [at, y - 6], size: faceSize } }),
    move(1, looking(look, 'open')))), 0, 0, { size: size / 150 })
}
const fruit = (i, size, look) => {
  const name = fruits[i][2]
  return place(swollen(own[name] ?? icon(name, 0, 0, 150), 5), 0, 0, { size: size / 150 }) + bare(i, size, look)
}
const noFruits = ['hiking-boot', 'socks', 'alarm-clock'], cardColours = ['#d4f2c0', '#bfe3ff', '#fff0a8', '#e0d4ff']
const numbered = i => String(i + 1).padStart(2, '0')

const basket = solid('M-74 -24H74Q70 30 48 34H-48Q-70 30 -74 -24Z', wicker,
  stroke('M-74 -4Q0 6 74 -4M-70 16Q0 26 70 16', shade(wicker, 0.6), 3),
  stroke(several(7, i => `M${i * 20 - 60} -24L${i * 16 - 48} 34`), lighter(wicker, 0.35), 4)) + rod('M-74 -25Q0 -17 74 -25', '#f2bd7c', 13)
const ladder = (x, y) => place(rod(several(6, i => `M-18 ${-24 - i * 32}H18`), '#f0cf9c', 6) + rod('M-20 0V-210M20 0V-210', '#e8bd82', 8),
  x, y, { turn: -9 })
const crate = (x, y, name) => place(shadow(0, 0, 52) + rows([-26, 26, 0], (dx, i) => icon(name, dx, -48 - (i >> 1) * 6, 36)) +
  rows([-42, -20], top => solid(slab(-46, top, 46, top + 19, 5), '#edc28a')), x, y, { size: 0.8 })

// The two near trees lean in from the sides and bear nothing, so that all that looks like fruit can be tapped.
const nearTree = solid('M-20 560Q22 420 8 250Q4 190 -20 150L20 120Q44 170 50 200Q84 160 130 130L144 150Q76 210 62 280Q58 440 96 560Z', bark) +
  foliage([[0, 40, 96], [110, 20, 80], [200, 10, 56], [150, 92, 52], [60, 116, 58], [-10, 140, 50]], '#7cc95e')
const barn = solid('M-66 0V-66L-44 -104L0 -122L44 -104L66 -66V0Z', '#f28470', stroke(several(7, i => `M${i * 20 - 60} -120V0`), '#e0705f', 2.5)) +
  stroke('M-74 -62L-47 -108L0 -128L47 -108L74 -62', '#fff3df', 9) + solid(slab(-30, -58, 30, 0, 4), '#fff3df') +
  stroke('M-25 -53L25 -4M25 -53L-25 -4', '#f28470', 5) + solid(egg(0, -84, 12), '#fff0a8')
const bale = solid(egg(0, -28, 44, 29), '#f7d478', stroke('M-20 -56Q-32 -28 -20 0M16 -56Q4 -28 16 0', '#dfae4c', 4))
const scarecrow = rod('M0 0V-84M-46 -66H46', '#c98a55', 8) + solid('M-40 -78H40V-58L22 -54V-20H-22V-54L-40 -58Z', '#7fb4f0',
  stroke('M-40 -68H40M0 -78V-20', white, 4, 0.5)) +
  solid(egg(0, -100, 24, 22), '#ffe9c4') + stroke('M-9 -104v3M9 -104v3M-9 -94q9 8 18 0', '#8a5a44', 4) +
  solid('M-40 -112Q-20 -116 -18 -142Q0 -152 18 -142Q20 -116 40 -112Q0 -102 -40 -112Z', '#f2bd5c',
    stroke('M-22 -118Q0 -112 22 -118', '#ff7d6b', 7))

// Mown stripes and two rows of trees run towards the barn.
const far = [512, 366]
const mown = several(14, i => shape(`M${far}L${i * 240 - 1400} 614H${i * 240 - 1280}Z`, '#c8ec8c', { see: 0.55 }))
const alley = rows([[64, 396, 0.62, '#c6e29a', '#f3dc98'], [118, 412, 0.9, '#f0cf86', '#b4dc8c'], [196, 436, 1.3, '#a4d880', '#f2c878'],
  [306, 474, 1.9, '#f2c46e', '#94d070']], (dx, y, size, left, right) =>
  tree(far[0] - dx, y, size, left) + tree(far[0] + dx, y, size, right))
const orchard = sky(1024, 430, ['#7cc8f7', '#cdeefb', '#fff0c4']) + disc(512, 340, 300, glow('#fff3c0')) +
  cloud(330, 150, 0.8) + cloud(720, 180, 0.6) + hill(1024, 614, 356, ['#cfe6b8', '#bfe0a0'], { swing: 22, waves: 1.2 }) +
  hill(1024, 614, 380, ['#d6ee9c', '#8fcf5e'], { swing: 4, waves: 1 }) +
  within('M0 384H1024V614H0Z', mown) + trail([512, 384], [512, 614], 230, 0) + place(barn, 512, 394, { size: 0.74 }) + alley +
  bunting([196, 118], [828, 118], 56, 1) + place(shadow(0, 0, 50) + bale, 742, 494) +
  place(shadow(0, 0, 44) + bale, 690, 508, { size: 0.8 }) + lawn(16, { y: 500, w: 1024, h: 40 }) + nearTree +
  place(nearTree, 1024, 0, { flip: true }) + ladder(984, 470)
const bushes = (...places) => rows(places, (x, i) =>
  bush(x, 618 + i % 2 * 8, 1.9, { leaves: i % 2 ? '#62c25a' : '#52b45c', dots: i % 2 ? white : undefined }))
const sideBushes = bushes(10, 140, 1010, 870), hedge = bushes(290, 400, 510, 620, 726)

const kid = kidAs('bear')
const fennic = (left, right, eyes, mouth, lean = 0) =>
  together(armsAt(left, right), looking(eyes, mouth), { head: { turn: [lean] }, tail: { turn: [lean * 2] } })
const fennics = [fennic(0, 0, 'open', 'smile'), fennic(10, -20, 'open', 'smile', 4), fennic(20, 80, 'open', 'open', -5),
  fennic(84, 84, 'happy', 'open', 6), fennic(50, 50, 'happy', 'gape', -6)]

const bigBasket = place(basket, 512, 406, { size: 1.3 })
const harvest = isOver => picture(1024, 614, orchard, sideBushes, hedge, crate(160, 520, 'red-apple'), crate(880, 520, 'pear'),
  standing(friend('fennic'), 330, 450, 1.1, fennics[isOver ? 3 : 2]), shadow(700, 450, 70), kid.standing(700, 450, 1.1, armsAt(90, 90)),
  isOver ? rows([[420, 270], [600, 250], [520, 220]], (x, y) => twinkle(x, y, 16, gold))
    : rows([[0, 420, 190], [5, 520, 120], [2, 600, 186], [3, 520, 290]], (i, x, y) =>
      place(fruit(i, 104), x, y - 30, { turn: i * 14 - 20 })),
  shadow(512, 450, 80), bigBasket)

export default {
  game: [0, 6],
  tile: box(0, 0, 118, 118, 0, down('#a5e1ff', '#fff0cf')) + rows([[1, 86, 48], [2, 32, 50], [0, 59, 46]], (i, x, y) => place(fruit(i, 56), x, y)) +
    place(basket, 59, 84, { size: 0.6 }),
  files: lang => ({
    ...narrated({
      opText: lang('과수원에 과일이 잘 익었어요!', 'The fruit in the orchard is ripe!'),
      edText: lang('바구니에 과일이 가득해요!', 'The basket is full of fruit!'),
      opVal: faceOf(700, 450, 1.1), edVal: faceOf(700, 450, 1.1),
    }),
    'title.mp3': voice(lang('새콤달콤 과일 따기!', 'Catch the fruit!')),
    'voice.mp3': voice(lang('과일을 하나도 놓치지 말고 눌러 줘!', 'Catch every single fruit!'), 'fennic'),
    ...filesOf(fruits, ([ko, en], i) => ({ [`card_${i}.mp3`]: voice(`${lang(ko, en)}!`) })),
    'game_fruit_1.mp3': effect(({ scene, known, notes }) => scene([0, known('pop')], [0.08, notes('marimba', 0.07, 77, 81, 84), 0.7]), { loud: -26 }),
    'op.jpg': harvest(false), 'ed.jpg': harvest(true),

    // Some more than the screen, for it shakes.
    'bg.jpg': picture(1028, 618, place(orchard + place(scarecrow, 306, 488, { size: 0.94 }) + sideBushes, 0, 0, { size: 618 / 614 })),
    'bg2.png': picture(1024, 130, place(hedge, 0, 130 - 614)),
    'data_item.plist': sheet({
      ...filesOf([...fruits.map((_, i) => fruit(i, 142)), ...noFruits.map(name => rimmed(icon(name, 0, 0, 130), white, 5))], (thing, i) =>
        ({ [`${numbered(i)}.png`]: picture(164, 164, place(thing, 82, 82)) })),
      ...filesOf(fruits, (_, i) => ({ [`${numbered(i)}_1.png`]: cardOf(place(bare(i, 280, 'happy'), 220, 222), cardColours[i % 4]) })),
    }),
    'data_other.plist': sheet({
      ...filesOf(fennics, (pose, i) => ({ [`fennic${i + 1}.png`]: picture(260, 290, place(posed(friend('fennic'), pose), 130, 286)) })),
      'hood.png': kid.hood,
      'kid_body.png': picture(240, 150, shadow(150, 138, 42), place(kid.body(armsAt(14, 0), 1.05), 150, 34)),
      'ed_basket.png': cutOut(bigBasket, [512, 208]),             // the game heaps up in it what was caught
      'kid_basket.png': picture(220, 68, place(basket, 72, 33, { size: 0.8 })),
      'x.png': picture(140, 140, stroke('M30 30L110 110M110 30L30 110', white, 36), rod('M30 30L110 110M110 30L30 110', '#ff6b6b', 22)),
    }),
  }),
}
