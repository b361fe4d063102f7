// Blue: the seaside at sunset, a rainy day at the railway, and a toy stall on the beach. Skies are warm, so that blue stands out.
import {
  alive, block, bush, cloud, cutOut, doorway, friend, greens, hill, house, icon, named, oval, picture, place, plump, rainbow, rod, rows,
  scattered, several, shadow, sky, slab, solid, spot, stroke, sun, vehicle, white,
} from '../../../kit.mjs'
import { beacon, blue, gull, steamer, world } from './blue.world.mjs'
import { colourGame, fitted, picker } from './colours.mjs'
import { basket, put, stall } from './colours.places.mjs'
import {
  ball, bird, bloom, boat, boots, butterfly, cheerful, dyed, fish, kite, pail, thing, touchedUp, toyCar, umbrella,
} from './colours.things.mjs'

const peach = ['#ffc9b8', '#ffe3c4', '#fff6dc'], water = ['#b5ecea', '#d6f7ee'], sand = ['#fdeab8', '#f8d48e']

const raindrop = () => cheerful(solid('M0 -66Q46 -4 46 20A46 44 0 0 1 -46 20Q-46 -4 0 -66Z', blue), 12, 0.7)
const ripples = (y, h) => scattered(14, { y, w: 1024, h }, (x, top, near) =>
  stroke(`M${x} ${top}q${9 * near} 7 ${18 * near} 0q${9 * near} 7 ${18 * near} 0`, white, 3, 0.8))
const shore = (horizon, beach) => sky(1024, horizon + 10, peach) + sun(400, horizon - 40, 34) + cloud(600, horizon * 0.4, 0.55) +
  hill(1024, 614, horizon, water, { swing: 0 }) +
  ripples(horizon + 16, beach - horizon - 50) + hill(1024, 614, beach - 14, [white, white], { swing: 7, waves: 3.4 }) +
  hill(1024, 614, beach, sand, { swing: 10, waves: 2.2, from: 1 }) +
  scattered(26, { y: beach + 30, w: 1024, h: 580 - beach }, (x, y, near) => oval(x, y, 4 * near, 2 * near, '#e8bf7c'))

const seaside = () => shore(170, 366) + rows([[508, 300, 110], [138, 256, 76], [921, 272, 56]], (x, y, r) =>
  oval(x, y, r, 12, white, { see: 0.7 })) +
  rows([[640, 46, 60], [720, 46, 60], [680, 70, 86]], (x, w, h) => block(x - w / 2, 466 - h, w, h, 6, '#f0c880') +
    several(3, i => block(x - w / 2 + i * w * 0.38, 454 - h, w * 0.24, 20, 3, '#f0c880'))) +
  place(doorway(20, 30), 680, 462) + icon('spiral-shell', 420, 450, 46) + shadow(151, 470, 116) + shadow(813, 468, 44)

const railway = () => sky(1024, 340, ['#d9d0f0', '#f3e6f0', '#fff3e0']) + rainbow(520, 330, 190, 0.45) + cloud(665, 46, 1.2, '#f5f2ff') +
  cloud(400, 100, 0.6, '#f5f2ff') +
  hill(1024, 614, 290, greens.haze, { swing: 14 }) + hill(1024, 614, 340, ['#cdeca0', '#aadd80'], { swing: 4 }) +
  house(700, 346, 0.7, { tiles: '#ffab94', paint: '#ffc94d' }) +
  plump(slab(-30, 364, 600, 394, 14), '#e3d2c0') + several(17, i => block(i * 34, 372, 20, 16, 4, '#c99a6b')) +
  rod('M-10 372H572', '#aab4cc', 7) + block(562, 330, 18, 48, 5, '#ff9f8a') +
  oval(420, 472, 96, 17, '#e3f7fa') + oval(640, 480, 50, 9, '#e3f7fa') + bush(867, 420, 0.9, { leaves: '#8fd47a' }) +
  stroke(several(30, i => `M${20 + i * 173 % 990} ${90 + i * 67 % 220}l-5 16`), white, 3, 0.9)

export default colourGame({ index: 4, colour: blue, tile: thing('spouting-whale') }, () => {
  const bexa = vehicle('bexa', blue), tiru = ['side', 'body', 'hat', 'wheelL', 'wheelR'].reduce((one, part) =>
    touchedUp(one, part, (_, red, green, blue) => red - blue > 100 && (red > 230 ? '#ffe9c4' : '#dfb98a')), vehicle('tiru', blue))
  const [whale, dolphin] = ['spouting-whale', 'dolphin'].map(name => dyed(name, blue))
  const bellflower = alive(bloom(blue, '#fff0b0'), { face: { at: [0, -5], size: 0.5 } })
  return {
    name: ['파란색', 'blue'],
    voices: ['bexa_yaho', 'bexa_cry', 'tiru_yaho', 'tiru_cry', 'kelpo_yaho', 'kelpo_smile', 'kelpo_cry'],
    hoot: 'steamWhistle',
    leaving: ({ scene, known }) => scene([0, known('engine'), 0.7], [0, known('train', { seconds: 1.5 })]),   // a motor and steam: for both
    vehicles: [
      { figure: bexa, files: ['1_a_all.png', '1_a_sketch.png', '1_a'], at: [531, 320], points: [252, 153, 812, 463] },
      { figure: tiru, files: ['1_b_all.png', '1_b_sketch.png', '1_b'], at: [508, 352], points: [329, 215, 665, 439] },
    ],
    shadows: { 'shadow.png': 500 },
    world,

    sheets: [
      { back: seaside, bar: '1_h_1', stickers: [
        ['1_i_1', '1_e_all', '1_g_6', 'e', bexa, 240],
        ['1_i_2', '1_d_all', '1_g_4', 'd', whale, 180],
        ['1_i_3', '1_b_1', '1_g_2', 'b', boat(blue), 140],
        ['1_i_4', '1_a_1', '1_g_1', 'a', bird(blue), 110],
        ['1_i_5', '1_c_all', '1_g_3', 'c', dolphin, 124],
        ['1_i_6', '1_f_all', '1_g_5', 'f', pail(blue), 116],
      ] },
      { back: railway, bar: '2_h_1', stickers: [
        ['2_i_1', '2_e_all', '2_g_1', 'e', boots(blue), 112],
        ['2_i_2', '2_d_all', '2_g_2', 'd', umbrella(blue), 140],
        ['2_i_3', '2_f_all', '2_g_3', 'f', bird(blue), 110],
        ['2_i_4', '2_b_1', '2_g_4', 'b', bellflower, 170],
        ['2_i_5', '2_a_all', '2_g_5', 'a', raindrop(), 112],
        ['2_i_6', '2_c_all', '2_g_6', 'c', tiru, 250],
      ] },
    ],

    picking: {
      says: [['파란색 장난감만 바구니에 담아 주세요!', 'Put the blue toys into the basket!']],
      files: {
        '3_back.jpg': picture(1024, 614, shore(250, 380), put(steamer(), [280, 306, 0.6]), put(beacon(), [96, 392, 1.05]),
          put(gull(), [250, 130], [300, 160, 0.7]), shadow(82, 506, 76)),
        'pick/1_a.json': picker(friend('monkey'), 270), 'pick/1_c.json': picker(vehicle('kelpo'), 156),
      },
      frames: {
        'tent.png': cutOut(stall({ left: 400, right: 976, roof: 56, foot: 566, colour: '#7fb8fa', board: '#f0cf9f',
          tiers: [[382, 446, 930], [444, 430, 946], [504, 416, 960]] }),
          spot(687, 291)),
        '1_d_1.png': basket(200, 190, 112, blue),
        ...named([toyCar(blue), ball(blue), boat(blue), toyCar('#f5504a'), ball('#ffd92b'), boat('#ff9a3c')], (toy, i) =>
          [`1_e_${i + 1}.png`, picture(100, 80, fitted(toy, 50, 44, [88, 58]))]),
      },
    },

    items: { 1: fish(blue), 2: dolphin, 3: boat(blue), 4: raindrop(), 5: umbrella(blue), 6: boots(blue), 7: bird(blue), 8: butterfly(blue),
      9: kite(blue) },
    finalItem: whale,
    cards: [[bird(blue), '새', 'A blue bird'], [[toyCar(blue), ball(blue), boat(blue)], '장난감', 'Blue toys'], [whale, '고래', 'A blue whale']],
  }
})
