// Brown: an oak in the mountains, a river in the jungle, and the bear's nut stand in the wood.
import {
  alive, around, bead, block, both, box, bush, cloud, cream, cutOut, disc, egg, fir, friend, greens, hill, lawn, lighter, mountain,
  mushroom, oval, palm, picture, place, plump, rod, rounded, rows, several, shade, shadow, shape, sky, solid, spot, stroke, tinted, trail,
  tuft, vehicle, white,
} from '../../../kit.mjs'
import { brown, chocolate, cookie, works, world } from './brown.world.mjs'
import { colourGame, framed, picker } from './colours.mjs'
import { basket, put } from './colours.places.mjs'
import { bird, cheerful, coated, leaf, numbered, thing, touchedUp } from './colours.things.mjs'

const tan = '#e3b98a', birch = '#f3e9d9', oak = '#cda27a'

/** With its cream sides brown too. */
const stained = figure => touchedUp(figure, 'side', (_, red, green, blue) =>
  green > 150 && red > blue + 8 && lighter(brown, (green - 150) / 500))

const acorn = () => rod('M0 -40q0 -14 10 -20', shade(brown), 8) + solid('M-38 -12Q-42 44 0 58Q42 44 38 -12Z', lighter(brown, 0.12)) +
  solid('M-46 -6C-50 -56 50 -56 46 -6Q0 4 -46 -6Z', shade(brown, 0.3), stroke('M-36 -36L-14 0M-12 -44L12 0M14 -44L36 -4', brown, 3))
const chestnut = () => solid('M0 -52C14 -30 54 -24 54 16C54 58 -54 58 -54 16C-54 -24 -14 -30 0 -52Z', brown, oval(0, 50, 52, 20, tan))
const cone = () => rows([[0, -38], [-13, -22], [13, -22], [-24, -2], [24, -2], [0, -4], [-28, 18], [28, 18], [0, 16], [-15, 36], [15, 36]],
  (x, y) => solid(`M${x - 17} ${y}Q${x - 12} ${y - 16} ${x} ${y - 20}Q${x + 12} ${y - 16} ${x + 17} ${y}Q${x} ${y + 30} ${x - 17} ${y}Z`, brown))
const coconut = () => rod('M0 -46V-66', shade(brown), 9) + solid(egg(0, 0, 52, 50), brown,
  stroke('M-34 -12q-4 9 -2 18M-20 8q-2 9 1 18M-6 -14v17M8 14q1 9 -1 18M20 -10q3 9 2 18M36 2q1 9 -3 17M-36 20q3 8 8 13', shade(brown, 0.45), 4)) +
  both(s => solid(`M0 -54Q${s * 30} -62 ${s * 36} -34Q${s * 20} -22 0 -34Z`, '#8cc152')) + solid('M-17 -48Q0 -60 17 -48Q16 -26 0 -18Q-16 -26 -17 -48Z', '#a5d86a')
const owl = () => alive({
  armL: [solid(egg(-44, 16, 14, 30), shade(brown)), -40, -6], armR: [solid(egg(44, 16, 14, 30), shade(brown)), 40, -6],
  body: both(s => solid(rounded(5, [s * 14, -46], [s * 42, -66], [s * 42, -26]), brown) + plump(egg(s * 16, 56, 11, 6), '#ffb53d', 1)) +
    solid(egg(0, 0, 48, 56), brown, oval(0, 40, 28, 28, lighter(brown, 0.3)), both(s => disc(s * 19, -16, 20, cream))) +
    plump(rounded(3, [-7, -6], [7, -6], [0, 10]), '#ffb53d', 1),
}, { face: { at: [0, -16], size: 0.86, mouth: 0 } })
const hedgehog = () => alive(solid(rounded(3, ...Array.from({ length: 23 }, (_, i) => [Math.cos, Math.sin].map((side, axis) =>
  Math.round(-side(i * Math.PI / 19 - 0.25) * (i % 2 ? 54 : 68) + axis * 16)))), brown) +
  both(s => plump(egg(s * 26 + 6, 44, 13, 7), tan, 1)) + solid(egg(20, 14, 36, 30), tan) + disc(20, 17, 4.5, '#5a3a2a'),
  { face: { at: [20, 6], size: 0.62, mouth: 26 } })
const canoe = () => rod('M20 -44L-16 30', tan, 7) + solid('M-100 -24Q0 4 100 -24Q84 36 0 36Q-84 36 -100 -24Z', brown,
  stroke('M-100 -6Q0 22 100 -6', shade(brown, 0.6), 3))

const bough = d => rod(d, oak, 14)
const oakTrunk = shadow(900, 440, 90) + solid('M872 -10H928L924 380Q930 424 962 440Q900 450 838 440Q870 424 876 380Z', oak,
  stroke('M890 100V190M910 160V260M888 290V370M912 330V410', shade(oak, 0.3), 4))
const birchTree = (x, y, tall) => block(x - 19, y - tall, 38, tall, 10, birch) +
  several(Math.floor(tall / 56), i => stroke(`M${x - 14 + i % 2 * 16} ${y - 34 - i * 56}h12`, '#b9b0c4', 4))
const canopy = (from, count) => several(count, i => plump(egg(from + i * 84, i % 2 * 22, 76, 62), i % 2 ? '#9bd98a' : '#b5e69a'))

const mountains = () => sky(1024, 340) + cloud(420, 90, 0.6) + mountain(200, 300, 1.25) + mountain(520, 300, 0.9) +
  hill(1024, 614, 300, greens.far, { swing: 6 }) + rows([[40, 1.5], [110, 1.1], [560, 1], [990, 1.6]], (x, size) =>
    fir(x, 326, size, { leaves: '#7fcca0' })) +
  hill(1024, 614, 346, ['#b5e67f', '#93d666'], { swing: 5, from: 1 }) + trail([350, 310], [470, 640], 420, -50) + shadow(353, 340, 110) +
  bough('M890 236Q760 200 570 208') + leaf(574, 206, -80, 0.8) + bough('M890 136Q850 108 800 114') + oakTrunk +
  canopy(800, 4) +
  shadow(738, 466, 56) + shadow(122, 420, 64) + mushroom(222, 440, 1.4) + lawn(8, { y: 450, w: 1024, h: 40 })

const jungle = () => sky(1024, 320, ['#a8e8e0', '#e3f9dc', '#fffbd9']) + cloud(300, 130, 0.6) +
  several(9, i => plump(egg(i * 128, 290, 96, 60 + i * 29 % 40), i % 2 ? '#b5e6b0' : '#9fdcb0')) + palm(90, 340, 1.9) +
  hill(1024, 614, 310, ['#b5e67f', '#93d666'], { swing: 4 }) +
  shape('M520 306H660Q760 350 660 400T640 614H330Q480 470 470 400T520 306Z', '#9fe0f5', { line: '#e0f9ff', width: 6 }) +
  stroke('M500 420q10 7 20 0t20 0M560 460q10 7 20 0t20 0', white, 3) + palm(790, 400, 2.7) +
  shadow(236, 432, 120) + shadow(886, 426, 50) + shadow(737, 452, 44) + bush(1000, 470, 1.2, { dots: '#ff8f9c' }) + bush(30, 480, 1.1)

const clearing = () => sky(1024, 420, ['#c9f0dc', '#f0fad9', '#fffbe0']) +
  several(9, i => fir(40 + i * 122, 400, 1.7 + i * 7 % 5 * 0.2, { leaves: '#a8dfc0' })) +
  put(works(), [196, 392, 0.66]) + box(0, 0, 1024, 400, 0, '#f0fad9', { see: 0.3 }) +
  hill(1024, 614, 390, ['#c6ec92', '#8fd466'], { swing: 6 }) +
  birchTree(50, 430, 430) + birchTree(340, 410, 410) + birchTree(990, 440, 440) + canopy(0, 6) + canopy(900, 3) +
  mushroom(420, 540, 1.5) + mushroom(970, 580, 1.9) + tuft(230, 420, 1.4) + shadow(109, 520, 84)

/** A barrow with three shelves, pale so that brown stands out. */
const nutStand = () => shadow(710, 534, 230) + solid(rounded(18, [514, 250], [906, 250], [930, 514], [490, 514]), '#fff6e0',
  stroke(several(7, i => `M${560 + i * 50} 250L${548 + i * 54} 514`), '#f0dfbc', 3)) +
  rod('M514 256L490 510M906 256L930 510M508 252H912', '#6fc49a', 15) + leaf(510, 250, -40, 0.9) + leaf(910, 250, 40, 0.9) +
  rows([[299, 214], [379, 222], [462, 234]], (y, half) => block(710 - half, y + 32, 2 * half, y > 400 ? 26 : 11, 6, '#6fc49a')) +
  both(s => place(bead(0, 0, 24, '#ffcb3d') + around(6, disc(0, -14, 3.5, cream)) + disc(0, 0, 5, '#ff8f7a'), 710 + s * 186, 516))

export default colourGame({ index: 7, colour: brown, tile: acorn() }, () => {
  const [skav, brimo] = [vehicle('skav', brown), coated(vehicle('brimo', brown), brown, 'hat')].map(stained)
  const [bear, monkey] = [friend('bear'), tinted(friend('monkey'), shade(brown))]
  return {
    name: ['갈색', 'brown'], cardGround: '#e3f5cf',
    voices: ['car1_smile', 'car1_cry', 'car2_smile', 'car2_cry', 'kelpo_yaho', 'kelpo_smile', 'kelpo_cry'],
    speakers: { car1: 'skav', car2: 'brimo' },
    vehicles: [
      { figure: skav, files: ['1_a_full.png', '1_a_sketch.png', '1_a'], at: [548, 340], points: [300, 201, 804, 481], slot: '1_a_1' },
      { figure: brimo, files: ['1_b_full.png', '1_b_sketch.png', '1_b'], at: [552, 300], points: [232, 156, 848, 436], slot: '1_b_1',
        room: [600, 360] },
    ],
    world,

    stickerMove: 'animation',
    sheets: [
      { back: mountains, bar: '1_g_1', stickers: [
        ['1_g_2', '1_a_full', '1_f_1', 'a', owl(), 120],
        ['1_g_3', '1_e_full', '1_f_5', 'e', bear, 190],
        ['1_g_4', '1_c_full', '1_f_3', 'c', cheerful(acorn(), 16, 0.6), 104],
        ['1_g_5', '1_b_full', '1_f_2', 'b', skav, 250],
        ['1_g_6', '1_d_full', '1_f_4', 'd', hedgehog(), 140],
      ] },
      { back: jungle, bar: '2_h_1', stickers: [
        ['2_h_2', '2_b_1', '2_g_2', 'b', coconut(), 88],
        ['2_h_3', '2_e_full', '2_g_5', 'e', monkey, 170],
        ['2_h_4', '2_a_1', '2_g_1', 'a', bird(brown), 124],
        ['2_h_5', '2_c_full', '2_g_3', 'c', canoe(), 180],
        ['2_h_6', '2_f_full', '2_g_6', 'f', brimo, 260],
        ['2_h_7', '2_d_full', '2_g_4', 'd', hedgehog(), 110],
      ] },
    ],

    picking: {
      says: [['갈색 열매만 바구니에 담아 주세요!', 'Put the brown things into the basket!']],
      files: {
        '3_back.jpg': picture(1024, 614, clearing()),
        'pick/1_a.json': picker(bear, 270), 'pick/1_b.json': picker(vehicle('kelpo'), 180),
      },
      frames: {
        '1_c_1.png': cutOut(nutStand(), spot(712, 346), { size: [560, 400] }),
        '1_d_1.png': basket(200, 190, 96, brown),
        ...numbered('1_e_{}.png', [acorn(), chestnut(), cone(), thing('lemon'), thing('blueberries'), thing('green-apple')],
          one => framed(one, 72)),
      },
    },

    items: { 1: acorn(), 2: chestnut(), 3: cone(), 4: owl(), 5: hedgehog(), 6: monkey, 7: bird(brown), 8: cookie(), 9: chocolate(), 10: coconut() },
    finalItem: bear,
    cards: [[hedgehog(), '고슴도치', 'A brown hedgehog'], [[acorn(), chestnut(), cone()], '열매', 'Brown things'], [bear, '곰', 'A brown bear']],
  }
})
