// Purple: a vineyard, the bottom of the sea, and a shoe shop.
import {
  alive, around, bead, block, both, bow, box, cloud, cream, disc, down, egg, gold, greens, hill, house, lamp, lighter, oval, picture,
  place, plant, rock, rod, rounded, rows, rug, several, shade, shadow, shape, silhouette, sky, slab, solid, star, starOutline, stroke,
  trail, vehicle, walls, white, window, without, wood,
} from '../../../kit.mjs'
import { colourGame, fitted, picker } from './colours.mjs'
import { splash } from './colours.places.mjs'
import { bird, bloom, boots, butterfly, cheerful, coated, dyed, fish, kite, leaf, numbered, pail, umbrella } from './colours.things.mjs'
import { purple, weed, world } from './purple.world.mjs'

const grapes = () => rod('M0 -44q0 -16 10 -24', '#9a6b45', 6) + leaf(2, -50, -70, 0.85) +
  rows([[0, 54], [-15, 28], [15, 28], [-30, 0], [30, 0], [0, 2], [-42, -26], [42, -26], [-15, -29], [15, -29]], (x, y) => bead(x, y, 18, purple))
const aubergine = () => cheerful(solid('M-18 -44Q0 -60 18 -44Q20 -16 38 10C56 70 -56 70 -38 10Q-20 -16 -18 -44Z', purple) +
  rod('M0 -52q0 -12 8 -18', '#5cb84f', 7) + solid('M-26 -30Q-22 -58 0 -58Q22 -58 26 -30L10 -38L0 -24L-10 -38Z', '#5cc24f'), 14, 0.7)
const octopus = () => alive({
  armL: [rod('M-30 22Q-70 44 -78 6', purple, 19), -30, 22], armR: [rod('M30 22Q70 44 78 6', purple, 19), 30, 22],
  body: both(s => rod(`M${s * 28} 24Q${s * 52} 58 ${s * 82} 38M${s * 24} 24Q${s * 34} 70 ${s * 62} 62M${s * 8} 24Q${s * 4} 66 ${s * 22} 74`, purple, 18)) +
    solid(egg(0, -16, 56, 54), purple, rows([[20, -54, 7], [36, -40, 5]], (x, y, r) => disc(x, y, r, lighter(purple, 0.35)))),
}, { face: { at: [0, -12], size: 0.9 } })
const jellyfish = () => cheerful(several(4, i => rod(`M${i * 22 - 33} 14q-10 14 0 26t0 26`, lighter(purple, 0.2), 8)) +
  solid('M-54 16C-58 -66 58 -66 54 16Q40 30 27 18Q14 32 0 18Q-14 32 -27 18Q-40 30 -54 16Z', purple), -16, 0.72)
const starfish = () => cheerful(solid(starOutline(0, 0, 74, 0.49, 14), purple), -6, 0.62)
const violet = () => alive(bloom(purple, '#ffe9a8'), { face: { at: [0, -5], size: 0.5 } })

const sole = colour => block(-60, 22, 122, 13, 6, colour)
const trainer = colour => solid('M-56 26V-26Q-36 -10 -16 -32Q6 -6 42 -2Q62 2 60 26Z', colour, star(-32, 6, 10, white)) +
  stroke('M-8 -20l-7 9M4 -12l-6 9M17 -7l-5 9', white, 4) + sole(white)
const bootee = colour => solid('M-42 26V-36H8V-12Q56 -8 56 26Z', colour, disc(-16, 0, 6, gold)) +
  block(-47, -44, 60, 18, 8, lighter(colour, 0.4)) +
  block(-45, 22, 104, 13, 6, shade(colour, 0.6))
const partyShoe = colour => oval(-18, -10, 34, 10, shade(colour, 0.9)) + stroke('M-26 0Q-22 -40 4 -12', colour, 8) +
  solid('M-54 26Q-62 0 -52 -18Q-20 8 14 -16Q62 -12 60 26Z', colour) + bow(30, -14, 15, lighter(colour, 0.45)) + sole(shade(colour, 0.6))

const shoeBox = () => picture(250, 190, shadow(125, 182, 112), solid(slab(20, 116, 230, 182, 4, 12), '#ffe9c4'),
  block(12, 106, 226, 22, 8, purple), place(splash(purple), 125, 154, { size: 0.18 }))

const vineyard = () => sky(1024, 320, ['#8fd8f5', '#d9f3f5', '#fff6d0']) + cloud(700, 90, 0.7) + cloud(190, 130, 0.55) +
  hill(1024, 614, 256, greens.haze, { swing: 16 }) + house(770, 282, 0.45, { tiles: '#ffab80' }) +
  hill(1024, 614, 296, greens.far, { swing: 8, from: 2 }) +
  several(3, row => several(9, i => oval(480 + i * (46 + row * 8), 316 + row * 20, 19 + row * 3, 8 + row, '#86c96a'))) +
  hill(1024, 614, 376, ['#b5e67f', '#93d666'], { swing: 4 }) + trail([250, 316], [300, 640], 420, -60) + shadow(268, 346, 130) +
  oval(710, 464, 80, 16, '#d9b080') + oval(528, 450, 44, 10, '#d9b080') +
  rod('M852 440V142M1016 440V142M820 146H1030', wood, 13) + several(10, i => leaf(826 + i * 22, 150, i * 47 % 140 - 70, 0.9, '#7fce66'))

const seaBed = () => sky(1024, 614, ['#c6f5f2', '#86dcea', '#5fc0e0']) +
  several(4, i => shape(`M${120 + i * 240} 0h70l-60 440h-130Z`, white, { see: 0.14 })) +
  hill(1024, 614, 390, ['#8fd6de', '#7cc9d9'], { swing: 24, waves: 2 }) + weed(60, 460, 170) + weed(720, 450, 130) + weed(990, 470, 220) +
  hill(1024, 614, 440, ['#fdeab8', '#f8d48e'], { swing: 8, waves: 2 }) + rock(890, 470, 2.3, '#b5c4d9') + weed(370, 470, 70, '#ffab94') +
  several(14, i => disc(60 + i * 211 % 920, 90 + i * 83 % 250, 5 + i % 3 * 3, 'none', { line: white, width: 2.5, see: 0.7 }))

const shoeShop = () => walls(1024, 614, 452, '#d5f2e6', { ground: '#f3d5ae' }) + window(170, 226, { curtain: '#ffd98a' }) +
  lamp(350, 0, { cord: 70 }) + plant(372, 462, { size: 1.1 }) + rug(210, 548, { w: 440, colour: '#ffe6a8' }) + shadow(126, 506, 80) +
  // The open lid of the box, which the shoes are stacked against
  solid(rounded(10, [206, 420], [394, 420], [402, 530], [198, 530]), '#ffe9c4', box(214, 432, 172, 110, 6, '#f0d3a0')) +
  shadow(692, 560, 290) + block(418, 108, 548, 452, 26, wood) +
  rows([238, 372, 512], y => box(436, y - 112, 512, 112, 12, down('#f3e0c4', '#fffaf0')) +
    block(410, y - 2, 564, 18, 8, shade(wood, 0.15))) +
  place(around(12, disc(0, -42, 12, cream)) + bead(0, 0, 44, cream), 692, 66) + fitted(silhouette(trainer(wood), shade(wood)), 692, 64, 62)

export default colourGame({ index: 5, colour: purple, tile: grapes() }, () => {
  const [pelmo, lirra] = [vehicle('pelmo', purple), coated(without(vehicle('lirra', purple), 'hat'), purple, 'body')]
  return {
    name: ['보라색', 'purple'],
    voices: ['pelmo_smile', 'pelmo_cry', 'lirra_smile', 'lirra_cry', 'wemi_yaho', 'wemi_smile', 'wemi_cry'],
    jumping: 2, driving: 1,
    vehicles: [
      { figure: pelmo, files: ['1_a_total.png', '1_a_sketch.png', '1_a_'], at: [530, 314], points: [267, 138, 771, 474], sunk: [0, -20],
        room: [650, 400] },
      { figure: lirra, files: ['1_b_total.png', '1_b_sketch.png', '1_a_2'], at: [534, 339], points: [289, 186, 793, 466] },
    ],
    shadows: { 'shadow.png': 500 },
    world,

    stickerFile: (number, letter) => `${number}_${letter}_`,
    sheets: [
      { back: vineyard, bar: '1_h_1', stickers: [
        ['1_h_2', '1_c_1', '1_g_2', 'c', bird(purple), 124],
        ['1_h_7', '1_d_1', '1_g_4', 'd', pail(purple), 116],
        ['1_h_6', '1_b_1', '1_g_5', 'b', grapes(), 128],
        ['1_h_4', '1_a_total', '1_g_3', 'a', butterfly(purple), 112],
        ['1_h_3', '1_f_total', '1_g_1', 'f', pelmo, 290],
        ['1_h_5', '1_e_1', '1_g_6', 'e', violet(), 160],
      ] },
      { back: seaBed, bar: '2_h_5', stickers: [
        ['2_h_6', '2_b_1', '2_g_4', 'b', pail(purple), 108],
        ['2_h_2', '2_c_1', '2_g_5', 'c', starfish(), 116, { by: [-9, -31] }],
        ['2_h_3', '2_f_total', '2_g_2', 'f', octopus(), 240],
        ['2_h_7', '2_d_total', '2_g_3', 'd', fish(purple), 130],
        ['2_h_1', '2_e_1', '2_g_1', 'e', dyed('whale', purple), 200],
        ['2_h_4', '2_a_1', '2_g_6', 'a', jellyfish(), 140],
      ] },
    ],

    picking: {
      says: [['보라색 신발만 상자에 담아 주세요!', 'Put the purple shoes into the box!']],
      files: { '3_back.jpg': picture(1024, 614, shoeShop()), 'pick/1_a_.json': picker(vehicle('wemi'), 190) },
      frames: {
        '1_b_total.png': shoeBox(),
        ...numbered('1_shoes_{}.png', [trainer(purple), bootee(purple), partyShoe(purple), trainer('#ff9a3c'), bootee('#ffd92b'),
          partyShoe('#f5504a'), trainer('#4cc25a'), bootee('#4cc25a'), partyShoe('#ffd92b')], shoe =>
          picture(132, 88, place(shoe, 65, 51))),
      },
    },

    items: { 1: grapes(), 2: aubergine(), 3: violet(), 4: fish(purple), 5: starfish(), 6: jellyfish(), 7: umbrella(purple),
      8: boots(purple),
      9: kite(purple) },
    finalItem: octopus(),
    cards: [[pail(purple), '양동이', 'A purple bucket'], [[trainer(purple), bootee(purple), partyShoe(purple)], '신발', 'Purple shoes'],
      [octopus(), '문어', 'A purple octopus']],
  }
})
