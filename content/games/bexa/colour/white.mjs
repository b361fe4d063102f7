// White: a sheep's pasture, a night on the ice, and washing day in the snow. All grounds are strong, so that white stands out.
import {
  alive, around, bead, block, both, down, egg, fence, fir, hill, house, icon, lighter, oval, picture, place, plump, rod, rounded, rows,
  shade, shadow, sky, solid, stars, steel, stroke, sun, tree, tuft, tulip, vehicle, windmill, wood,
} from '../../../kit.mjs'
import { colourGame, fitted, picker } from './colours.mjs'
import { along, basket, put } from './colours.places.mjs'
import { bird, bloom, cheerful, numbered, shirt, sock, touchedUp } from './colours.things.mjs'
import { snow, world } from './white.world.mjs'

const blush = '#ffc4d6', carrot = '#ff9a3c', deepSky = ['#2f96f0', '#6fc0fa', '#a8e0ff'], grass = ['#8fd65a', '#52ad47']

/** With its orange and pink trimmings washed out too. */
const bleached = figure => touchedUp(figure, 'side', (_, red, green, blue) =>
  red - Math.min(green, blue) > 40 && lighter('#c9d2e8', Math.min(1, green / 200)))

const fleece = 'M-44 34C-80 34 -80 -14 -52 -16C-54 -52 -12 -56 0 -40C22 -62 58 -44 52 -16C82 -12 78 34 44 34Q22 50 0 38Q-22 50 -44 34Z'
const puff = () => cheerful(solid(fleece, snow), -6, 0.8)
const sheep = () => alive({
  body: rows([-34, -14, 20, 40], x => rod(`M${x} 30V58`, '#8a84a8', 10)) + solid(fleece, snow),
  head: [both(s => plump(egg(s * 30 - 44, -16, 14, 8), blush, 1)) + solid(egg(-44, -6, 27, 29), '#fff3ea') +
    place(solid(fleece, snow), -44, -34, { size: 0.36 }), -40, 10],
}, { face: { at: [-44, -9], size: 0.52 } })
const bunny = () => alive({
  ...Object.fromEntries([['earL', -16], ['earR', 16]].map(([name, x]) =>
    [name, [solid(egg(x, -66, 13, 32), snow, oval(x, -64, 6, 22, blush)), x, -40]])),
  body: bead(38, 42, 12, snow) + solid(egg(0, 32, 35, 32), snow) + both(s => solid(egg(s * 20, 60, 16, 8), snow)) +
  solid(egg(0, -14, 40, 33), snow),
}, { face: { at: [0, -18], size: 0.7 } })
const snowman = () => alive({
  armL: [rod('M-40 14L-78 -10', wood, 6), -40, 14], armR: [rod('M40 14L78 -10', wood, 6), 40, 14],
  body: solid(egg(0, 36, 52, 48), snow) + rows([28, 50], y => bead(0, y, 5, '#6f8fd0')) + solid(egg(0, -36, 40, 37), snow) +
    rod('M-28 -4Q0 8 28 -4', '#6fc0fa', 9) + plump(rounded(2, [-2, -37], [18, -31], [-2, -27]), carrot, 1),
}, { face: { at: [0, -43], size: 0.66, mouth: 26 } })
const snowflake = () => cheerful(around(6, rod('M0 0V-64M-16 -56L0 -42L16 -56', snow, 10)) + solid(egg(0, 0, 28), snow), -5, 0.5)
const seal = () => alive({
  tail: [solid(rounded(8, [44, 24], [74, -12], [92, 18]), snow), 54, 22],
  body: solid(egg(12, 20, 54, 28), snow) + solid(egg(-32, -6, 38, 36), snow) + oval(-32, -1, 5, 3.5, '#6b6488'),
  armR: [solid(egg(2, 40, 20, 9), snow), -10, 36],
}, { face: { at: [-32, -11], size: 0.66 } })
const swan = () => alive({
  body: rod('M-34 20C-66 -4 -14 -34 -34 -58', snow, 19) + solid('M-54 20Q-30 -6 20 4Q48 4 68 -16Q76 54 4 54Q-56 54 -54 20Z', snow) +
    plump(rounded(3, [-52, -70], [-78, -58], [-52, -54]), carrot, 1) + solid(egg(-38, -64, 21, 19), snow),
  armR: [solid('M-14 24Q6 0 48 4Q40 44 -14 24Z', snow), -6, 22],
}, { face: { at: [-40, -67], size: 0.56, apart: 0, mouth: 0 } })
const daisy = () => alive(bloom(snow, '#ffd92b'), { face: { at: [0, -5], size: 0.5 } })
const henEgg = () => cheerful(solid('M0 -56C30 -56 46 -6 46 14C46 68 -46 68 -46 14C-46 -6 -30 -56 0 -56Z', snow), 4, 0.75)

const dress = colour => solid('M-24 -52H-12Q0 -36 12 -52H24L22 -12L52 44Q0 62 -52 44L-22 -12Z', colour,
  stroke('M-24 -12H24M-50 34Q0 52 50 34', shade(colour, 0.45), 4))
const shorts = colour => solid(rounded(6, [-40, -46], [40, -46], [52, 40], [8, 44], [0, -2], [-8, 44], [-52, 40]), colour,
  stroke('M-44 -30H44M-44 -8q18 0 18 -20M44 -8q-18 0 -18 -20', shade(colour, 0.45), 3))

const pasture = () => sky(1024, 380, deepSky) + hill(1024, 614, 336, ['#7fd0b0', '#6fc49a'], { swing: 22, waves: 1.8 }) + windmill(760, 372, 0.42) +
  hill(1024, 614, 376, grass, { swing: 8, from: 1 }) + fence(190, 412, 11, 1, wood) + tree(990, 392, 1.3, '#45ab5b') +
  shadow(591, 474, 76) + shadow(931, 478, 44) + rows([[240, 470], [760, 460], [420, 450]],
    (x, y) => tulip(x, y, 1.1, '#ffd23e') + tuft(x + 30, y + 6))

const polarNight = () => sky(1024, 360, ['#23307a', '#2f5aa8', '#4f9ac4']) + stars(1024, 240, 26) +
  rows([[0, '#7ff5c4'], [34, '#b99cf5']], (y, colour) => stroke(`M160 ${150 + y}Q330 ${40 + y} 500 ${110 + y}T1040 ${50 + y}`, colour, 44, 0.22)) +
  rows([[90, 1.3], [500, 1.5], [560, 1], [1000, 1.5]], (x, size) => fir(x, 340, size, { leaves: '#3f86a8' })) +
  hill(1024, 614, 326, ['#7fc0f0', '#5a9ade'], { swing: 5 }) + oval(120, 440, 150, 34, '#2f68b8', { line: '#a8dcff', width: 5 }) +
  stroke('M420 450l60 -16M450 464l90 -24M800 440l70 -18', '#a8dcff', 4) + shadow(300, 408, 110) + shadow(640, 444, 66) +
  shadow(887, 334, 70)

const washTub = () => shadow(0, 0, 80) + place(block(-26, -70, 52, 80, 6, wood) +
  stroke('M-16 -54h32M-16 -42h32M-16 -30h32', shade(wood), 4), 30, -66, { turn: 14 }) +
  rows([[-50, -70, 17], [-22, -78, 21], [8, -70, 16], [-36, -122, 9], [-10, -146, 6]], (x, y, r) => bead(x, y, r, '#d9f3ff')) +
  solid(rounded(10, [-76, -66], [76, -66], [62, 0], [-62, 0]), '#d9a06a', stroke('M-80 -48H80M-80 -18H80', steel, 7))
const washingDay = () => sky(1024, 460, ['#2478e0', '#4fa8f5', '#8fd0ff']) + sun(270, 130, 30) +
  along(1024, 17, 448, i => fir(0, 0, 0.5 + i * 7 % 4 * 0.1, { leaves: '#5fa8d8' })) +
  hill(1024, 614, 436, ['#dcecff', '#a8ccf5'], { swing: 8 }) +
  fir(290, 440, 1.7, { snow: true, leaves: '#3f96a8' }) +
  house(130, 420, 1.25, { walls: '#e8a878', tiles: '#dcecff', paint: '#ff8f7a', lit: true }) +
  oval(760, 580, 330, 64, down('#7fbcf2', '#5f9ee8'), { line: '#dcecff', width: 7 }) +
  stroke('M600 580l60 -16M630 594l90 -24', '#a8dcff', 4) +
  put(washTub(), [500, 516, 0.85]) + icon('seal', 800, 520, 104) + shadow(800, 570, 36) + icon('seal', 880, 548, 66) +
  shadow(880, 580, 24) +
  stroke('M352 134H1004M352 269H1004', '#ffe0a0', 4) +
  rows([352, 1004], x => shadow(x, 470, 20) + rod(`M${x} 470V124`, wood, 13) + bead(x, 120, 10, '#ff8f7a')) +
  rows([[479, 134], [606, 134], [739, 134], [866, 134], [421, 269], [543, 269], [674, 269], [799, 269], [932, 269]], (x, y) =>
    rows([-17, 17], dx => block(x + dx - 4, y - 16, 8, 26, 3, '#ffcb3d', 2))) +
  shadow(94, 492, 76)

const byCuff = [46, 48, 84]   // a sock's cuff is beside its middle, and both pegs hold the cuff

export default colourGame({ index: 8, colour: snow, tile: sheep(), tileGround: '#5fb4f5' }, () => {
  const [oskel, moffa] = ['oskel', 'moffa'].map(name => bleached(vehicle(name, snow)))
  return {
    name: ['하얀색', 'white'], edge: '#3f6fc0', cardGround: '#6fb8f5', bubbleFill: '#2a58c8',
    blank: '#e8c896', barGround: ['#6fb8f5', '#4f98e0'],
    voices: ['oskel_smile', 'oskel_cry', 'moffa_smile', 'moffa_cry', 'wemi_yaho', 'wemi_smile', 'wemi_cry'],
    leaving: 'propeller',                               // has a small motor in it, too: for both
    vehicles: [
      { figure: oskel, files: ['1_a_all.png', '1_a_sketch.png', '1_a'], at: [537, 320], points: [284, 198, 788, 478] },
      { figure: moffa, files: ['1_b_all.png', '1_b_sketch.png', '1_b'], at: [504, 378], points: [306, 277, 698, 445] },
    ],
    shadows: { 'shadow.png': 500 },
    world,

    sheets: [
      { back: pasture, bar: '1_h_1', stickers: [
        ['1_i_1', '1_e_all', '1_g_5', 'e', sheep(), 170],
        ['1_i_2', '1_f_all', '1_g_6', 'f', bunny(), 136],
        ['1_i_3', '1_a_all', '1_g_1', 'a', puff(), 170],
        ['1_i_4', '1_b_all', '1_g_2', 'b', bird(snow), 116],
        ['1_i_5', '1_c_all', '1_g_3', 'c', oskel, 270],
        ['1_i_6', '1_d_1', '1_g_4', 'd', daisy(), 116],
      ] },
      { back: polarNight, bar: '2_h_1', stickers: [
        ['2_i_1', '2_b_1', '2_g_2', 'b', snowflake(), 120],
        ['2_i_2', '2_e_all', '2_g_5', 'e', snowman(), 200],
        ['2_i_3', '2_c_1', '2_g_3', 'c', seal(), 160],
        ['2_i_4', '2_f_all', '2_g_6', 'f', swan(), 140],
        ['2_i_5', '2_a_1', '2_g_1', 'a', puff(), 130],
        ['2_i_6', '2_d_all', '2_g_4', 'd', moffa, 240],
      ] },
    ],

    picking: {
      says: [['하얀색 빨래만 바구니에 담아 주세요!', 'Put the white clothes into the basket!']],
      files: { '3_back.jpg': picture(1024, 614, washingDay()), 'pick/1_a.json': picker(vehicle('wemi'), 172) },
      frames: {
        'pick_1_1.png': basket(220, 170, 86, snow, { badge: '#4f9fee' }),
        ...numbered('pick_2_{}.png', [[shirt(snow)], [sock(snow), ...byCuff], [dress(snow)], [shorts(snow)], [shirt('#f5504a')],
          [sock('#ffd92b'), ...byCuff], [dress('#a94fe0')], [shorts('#ff9a3c')], [shirt('#3fb84f')]],
          ([clothes, x = 58, y = 58, room = 104]) => picture(116, 116, fitted(clothes, x, y, room))),
      },
    },

    items: { 1: sheep(), 2: bunny(), 3: swan(), 4: snowflake(), 5: seal(), 6: puff(), 7: henEgg(), 8: daisy(), 9: sock(snow) },
    finalItem: snowman(),
    cards: [[puff(), '구름', 'A white cloud'], [[shirt(snow), sock(snow), dress(snow), shorts(snow)], '빨래', 'White clothes'],
      [snowman(), '눈사람', 'A white snowman']],
  }
})
