// Wash day. Dabu would rather play hide-and-seek; meanwhile the wind takes the washing, and what is left of the suds makes bubbles.
import {
  around, bead, block, blossom, both, box, bush, cloud, cutOut, daisy, disc, effect, egg, fence, foliage, friend, gleam, heart, holding,
  house, icon, lighter, morsel, once, oval, pane, picture, place, plant, posed, posy, rod, rounded, rows, several, shade, shadow, shape,
  sheet, skeleton, slab, solid, songs, stagecraft, standing, stroke, sun, tree, tuft, tulip,
} from '../../../kit.mjs'
import { bottle, bubble, duck, lather } from '../../../kit/things/washing.mjs'
import { H, episode, hidden, screen, sketch } from './episode.parts.mjs'
import { land } from './garden.parts.mjs'

const [coral, mint, yolk, violet, blue, pink, timber] = ['#ff7f6e', '#52cdb4', '#ffcb3d', '#a583f0', '#5cb8f0', '#ff9fc4', '#e8b57e']
const [mirel, dabu, white] = [friend('mirel'), friend('dabu'), '#ffffff']

// ---- the washing, each piece around its middle
const sock = solid('M-6 -40H26V8Q26 20 14 27L-12 40Q-30 46 -34 30Q-36 20 -24 13L-6 2Z', coral,
  stroke('M-8 -33H28M-8 -15H28', white, 8), disc(-32, 34, 17, yolk))
const shirt = solid(rounded(7, [-18, -46], [0, -36], [18, -46], [62, -26], [50, 2], [34, -6], [34, 46], [-34, 46], [-34, -6], [-50, 2], [-62, -26]),
  yolk, heart(0, 4, 17, coral), stroke('M-36 36H36', white, 5))
const bonnet = bead(0, -32, 11, white) + solid('M-36 20Q-38 -28 0 -28T36 20Z', pink,
  stroke('M-32 0l11 -9l11 9l10 -9l10 9l11 -9l11 9', white, 4)) +
  solid(slab(-41, 14, 41, 34, 9), '#ff6b8a')
const mitten = solid(egg(-25, 2, 12, 17), violet) + solid(slab(-23, -40, 27, 28, 25, 8), violet, daisy(2, -8, 13)) +
  solid(slab(-25, 22, 29, 41, 7), white)
const shorts = solid(rounded(7, [-34, -32], [34, -32], [46, 30], [8, 36], [0, 6], [-8, 36], [-46, 30]), '#4f8ff2',
  box(-40, -34, 80, 13, 0, white),
  rows([[-22, -6], [20, -8], [-28, 18], [27, 17]], (x, y) => disc(x, y, 5, white)))

const peg = (x, y) => block(x - 4, y - 12, 8, 24, 3, timber, 2)
const pole = (x, top, foot) => shadow(x, foot, 22) + rod(`M${x} ${foot}V${top}`, timber, 13) + bead(x, top - 4, 10, coral)
const line = (left, right, y, foot, hung = []) => stroke(`M${left} ${y}Q${(left + right) / 2} ${y + 36} ${right} ${y}`, white, 4) +
  hung.map((piece, i) => {
    const along = (i + 1) / (hung.length + 1), [x, top] = [left + (right - left) * along, y + 72 * along * (1 - along)]
    return place(piece, x + 2, top + 32, { size: 0.85, turn: -6 }) + peg(x, top)
  }).join('') + pole(left, y - 6, foot) + pole(right, y - 6, foot)
const washing = [sock, shirt, bonnet, shorts, mitten]

// ---- the yard. Dabu comes up from the basket, over either side of the burrow's hill, and out of the hydrangea.
const yard = land('morning', 380, sun(860, 84, 36), cloud(150, 70, 0.7), cloud(690, 60, 0.55), tree(1000, 390, 2.4, '#93d276')) +
  fence(0, 392, 48, 1.1) +
  line(22, 322, 226, 420, [sock, shirt]) + line(700, 1004, 226, 420, [bonnet, shorts, mitten])
const washtub = shadow(651, 478, 60) + lather(650, 404, 0.62) + solid(rounded(10, [608, 412], [694, 412], [682, 474], [620, 474]), blue,
  stroke('M604 430H700', lighter(blue, 0.5), 7)) + solid(slab(602, 404, 700, 420, 8), coral)
// Mirel's burrow: whoever looks over it stands on the hill.
const burrow = shadow(500, 474, 260) +
  solid('M246 474C254 380 262 290 300 232C352 148 420 92 481 92C548 92 600 176 650 250C704 328 748 400 752 474Z', '#8ed667',
    shape('M300 474C300 330 380 190 481 190S676 330 690 474Z', '#a8e07c', { see: 0.7 })) +
  rows([[330, 300, 1.1], [392, 190, 0.9], [596, 250, 1], [660, 350, 1.1], [300, 420, 1.2]], (x, y, size) => tuft(x, y, size, '#6fbf52')) +
  rows([[362, 250], [566, 190], [620, 330], [560, 420]], (x, y, i) => place(blossom(9, i % 2 ? pink : white, 5), x, y)) +
  pane(478, 196, 54, 54, { round: 99 }) +
  solid(slab(394, 266, 538, 474, 72, 4), '#e8b57e') + solid(slab(408, 280, 524, 474, 58, 4), '#9fdcc8', stroke('M446 290V474M486 290V474', '#7cc6b0', 3)) +
  bead(506, 384, 7, yolk) + washtub + rod('M356 340V432', timber, 7) +
  solid(rounded(6, [346, 424], [366, 424], [380, 472], [332, 472]), yolk, box(330, 434, 52, 6, 0, coral))
const basket = shadow(211, 602, 110) + both(s => rod(`M${211 + s * 92} 452q${s * 36} 6 ${s * 2} 46`, shade(timber, 0.3), 10)) +
  solid(rounded(24, [108, 430], [314, 430], [294, 602], [128, 602]), '#f2c078',
    several(30, i => box(104 + i % 6 * 38 + Math.floor(i / 6) % 2 * 19, 462 + Math.floor(i / 6) * 28, 24, 9, 4, '#d99d52'))) +
  solid(slab(98, 418, 324, 450, 15), timber) + solid(slab(118, 414, 180, 516, 10), '#b9e2ff', stroke('M116 488h66M116 502h66', white, 6))
const hydrangea = shadow(826, 598, 130) +
  foliage([[800, 440, 58], [858, 478, 50], [748, 496, 56], [904, 516, 44], [820, 530, 68], [748, 556, 42], [892, 558, 40]], '#4fb862') +
  rows([[788, 432, violet], [862, 488, blue], [748, 516, blue], [826, 552, pink], [902, 548, violet]], (x, y, colour) =>
    place(around(6, place(blossom(11, lighter(colour, 0.3), 4), 0, -16)) + blossom(12, lighter(colour, 0.55), 4), x, y))
const hidingPlaces = burrow + basket + hydrangea
const peeking = (move, moment) => picture(170, 200, place(posed(dabu, move, moment), 85, 190, { size: 0.8 }))

// ---- the vegetable patch, where the wind has left it all
const scarecrow = shadow(131, 486, 40) + rod('M131 486V300M52 352H210', timber, 11) +
  both(s => rows([-12, 0, 12], dy => stroke(`M${131 + s * 74} 352l${s * 20} ${dy}`, '#f5c542', 5)))
const strawHead = solid(egg(131, 302, 34, 32), '#ffe9bd') +
  both(s => disc(131 + s * 12, 302, 4, '#6b4a6e') + oval(131 + s * 22, 312, 6, 4, pink)) +
  stroke('M123 315q8 8 16 0', '#6b4a6e', 3) + solid('M104 280Q106 244 131 244T158 280Z', timber, box(100, 266, 62, 9, 0, coral)) +
  solid(egg(131, 281, 52, 9), timber)
const bed = (x, y, wide, grows) => solid(slab(x, y, x + wide, y + 34, 17), '#c08a5c') + several(Math.floor(wide / 62), i => {
  const crop = grows[i % grows.length], at = x + 36 + i * 62
  return crop === 'carrot' ? stagecraft.carrot(at, y + 12) : place(morsel(crop), at, y - 6, { size: 0.85 })
})
const patch = land('day', 370, cloud(480, 130, 0.8), tree(590, 340, 1.3, '#93d276')) +
  rows([[250, 150], [400, 220], [520, 70]], (x, y) => stroke(`M${x} ${y}q50 -16 100 -4q34 6 30 -18q-8 -18 -24 -4`, white, 5, 0.8)) +
  tree(40, 400, 3.7) + rows([[20, 90], [140, 190], [10, 230], [126, 100]], (x, y) => icon('red-apple', x, y, 34)) +
  fence(250, 400, 13, 1.5) + house(830, 410, 1.55, { tiles: '#ff9f8a', paint: mint }) + scarecrow
const inFront = strawHead + foliage([[56, 176, 22], [88, 184, 19]], '#5cc24f') + bush(456, 424, 1.35, { dots: pink }) + tulip(512, 420, 1.7) +
  bed(224, 452, 260, ['lettuce', 'tomato', 'broccoli']) + plant(566, 490, { size: 0.9 }) + icon('potted-plant', 668, 452, 82) +
  bed(730, 456, 270, ['carrot', 'lettuce'])
const search = hidden({ picture: 'bg_2.jpg', icon: 'hidden_2_a_{}.png' }, patch, [
  [sock, [613, 450], { turn: 20, size: 0.9 }], [shirt, [131, 378]], [bonnet, [87, 131], { turn: -16 }],
  [mitten, [472, 344], { turn: 12, size: 0.9 }], [shorts, [772, 159], { turn: -14, size: 0.95 }],
], inFront)

// ---- bubbles, in the evening
const giantBubble = (x, y, r, colour) => solid(egg(x, y, r), lighter(colour, 0.35),
  rows([[0.86, pink], [0.74, yolk], [0.62, mint]], (share, tint) =>
    stroke(`M${x + r * share} ${y}A${r * share} ${r * share} 0 0 1 ${x} ${y + r * share}`, lighter(tint, 0.3), r * 0.1)),
  gleam(x - r * 0.4, y - r * 0.5, r * 0.3))
const tub = lather(222, 346, 1.2) + lather(316, 346, 1.2, 1) + place(posed(duck), 270, 340, { size: 0.8 }) +
  solid(rounded(22, [176, 364], [366, 364], [342, 504], [200, 504]), blue, stroke('M170 410H372M170 470H372', lighter(blue, 0.5), 9)) +
  solid(slab(166, 352, 376, 382, 14), coral) + lather(214, 372, 0.7, 2)
const wand = rod('M0 22L-20 -36', coral, 7) + disc(-30, -62, 26, lighter(blue, 0.6), { line: coral, width: 8 }) + gleam(-38, -70, 9)
const blowing = giantBubble(134, 190, 78, blue) + giantBubble(458, 138, 76, violet) + giantBubble(596, 204, 40, mint) +
  bottle(668, 526, mint, 0.8) + tub +
  place(posed(mirel, 'wave', 0.4), 470, 526, { size: 1.15 }) +
  place(posed(holding(dabu, wand, { hand: 'L' }), 'wave', 0.35), 780, 526, { size: 1.68 })
const painting = sketch({ picture: 'sketch_3_a_2.png', cover: 'sketch_3_a_1.png' }, blowing, [523, 310], [960, 520])
const dusk = land('evening', 420, cloud(150, 70, 0.7), house(70, 396, 0.6, { lit: true })) + fence(0, 432, 48, 1) + posy(60, 590, 2) +
  posy(970, 596, 1.8, 2) +
  rows([[270, 100, 16], [320, 210, 11], [600, 80, 18], [690, 60, 10], [50, 310, 12]], bubble)

export default {
  game: [6, 10],
  tile: place(place(posed(dabu, 'stand'), 211, 540, { size: 1.15 }) + basket, -6, -76, { size: 0.31 }),
  files: lang => ({
    ...episode({
      title: lang('꼭꼭 숨어라, 다부', 'Where is Dabu?'),
      music: songs.morning,
      shots: () => [
        [yard + hidingPlaces + standing(mirel, 465, 560, 1.1, 'wave') + standing(dabu, 630, 560, 1.1),
          lang('오늘은 빨래하는 날이에요.', 'Today is wash day.')],
        [yard + hidingPlaces + standing(dabu, 520, 560, 1.5, 'cheer'),
          lang('빨래 다 널었다! 우리 숨바꼭질하자!', 'All done! Now let\'s play hide and seek!'), 'dabu'],
        [yard + place(posed(dabu, 'wave'), 211, 506, { size: 0.8 }) + hidingPlaces + standing(mirel, 520, 560, 1.3, 'call'),
          lang('하나, 둘, 셋! 이제 찾는다!', 'One, two, three! Here I come!'), 'mirel'],
      ],
      stages: [lang('다부가 쏙 나오면 얼른 눌러 주세요!', 'When Dabu peeks out, tap him quickly!')],
      ending: [
        dusk + line(190, 834, 90, 446, washing) + giantBubble(100, 190, 50, blue) + giantBubble(920, 190, 42, violet) +
          standing(mirel, 380, 444, 0.9, 'wave') + standing(dabu, 640, 444, 0.95, 'wave') + shadow(190, 598, 76) +
          place(place(tub, -270, -504), 190, 598, { size: 0.7 }) + place(place(basket, -211, -602), 850, 598, { size: 0.6 }),
        lang('다부도 찾고, 빨래도 모두 찾았어요!', 'We found Dabu, and all the washing!'),
      ],
    }),
    'bg_1.jpg': screen(yard, shadow(465, 570, 50)),
    ...search.files,
    'bg_3.jpg': screen(dusk, shadow(270, 504, 96), shadow(470, 524, 66), shadow(780, 524, 104)),
    'hiding_c.json': skeleton(mirel, ['stand', 'cheer', once('shake')], { size: 0.85, middle: 90 / 0.85 }),
    'snd_appear.mp3': effect('boing'),
    'data_item.plist': sheet({
      'hiding_1_b_1.png': cutOut(hidingPlaces, [462, H - 328]),
      'hiding_1_a_1.png': peeking('stand', 0), 'hiding_1_a_2.png': peeking('wave', 0.4), 'hiding_1_a_3.png': peeking('eat', 0.95),
      ...search.frames, ...painting.frames,
    }),
  }),
}
