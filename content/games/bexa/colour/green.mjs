// Green: an oasis, a kitchen garden, and the greengrocer's. The places are sandy, so that green is what stands out.
import {
  alive, awning, bead, block, both, box, cloud, cream, down, egg, fence, fir, friend, hill, lighter, named, oval, picture, place, plump,
  posed, rock, rod, rounded, rows, several, shade, shadow, skies, sky, solid, stroke, sun, tinted, tree, vehicle, wood,
} from '../../../kit.mjs'
import { colourGame, framed, picker } from './colours.mjs'
import { along, bank, basket, boards, put } from './colours.places.mjs'
import { cheerful, coated, dyed, leaf, thing } from './colours.things.mjs'
import { bamboo, eggs, green, liana, longNeck, world } from './green.world.mjs'

const sand = ['#fbe9bd', '#f3d79c']

const melon = () => solid(egg(0, 0, 60, 50), green, stroke('M-14 -50Q-64 0 -14 50M-4 -50Q-22 0 -4 50M4 -50Q22 0 4 50M14 -50Q64 0 14 50',
  shade(green, 0.6), 7))
const caterpillar = () => alive({
  tail: [rows([[70, 18], [42, 14]], (x, y) => solid(egg(x, y, 21), green)), 30, 16],
  body: solid(egg(12, 16, 24), green) + both(s => rod(`M${-24 + s * 10} -32l${s * 8} -20`, shade(green, 0.4), 4)) +
  solid(egg(-24, -2, 36), lighter(green, 0.12)),
}, { face: { at: [-24, -8], size: 0.62 } })

const oasis = () => sky(1024, 280, skies.morning) + sun(620, 100, 32) + cloud(130, 150, 0.55) +
  rows([[190, 0.8], [880, 1], [990, 0.6]], (x, size) =>
    place(plump(rounded(16, [0, -130], [150, 20], [-150, 20]), '#f3cfae'), x, 250, { size })) +
  hill(1024, 614, 240, ['#f7dfb0', '#f3d49c'], { swing: 12, waves: 2 }) + hill(1024, 614, 300, sand, { swing: 8, from: 2 }) +
  oval(170, 482, 260, 70, '#fff6dc') + oval(166, 482, 244, 58, down('#8fdcf5', '#66c4f0')) + oval(104, 484, 62, 13, '#d9f2c0') +
  rock(560, 400, 0.9, '#d9bfb0') + rock(600, 406, 0.5, '#d9bfb0') +
  shadow(406, 346, 130) + shadow(787, 388, 70) + shadow(680, 462, 56) + shadow(949, 482, 40)

const kitchenGarden = () => sky(1024, 330) + cloud(450, 110, 0.7) + hill(1024, 614, 270, ['#f3e6b8', '#ecd9a0'], { swing: 14 }) +
  fence(0, 336, 48, 1.1) +
  box(0, 330, 1024, 284, 0, down('#ecd0a4', '#dcb888')) +
  stroke(several(5, i => `M0 ${372 + i * 52}q256 -14 512 0t512 0`), '#d2ab78', 8, 0.6) +
  stroke('M105 350V140M165 350V128M225 350V140M84 180H246M84 240H246M84 300H246', '#d9a56b', 7) + tree(940, 350, 3.2, '#ffd98a') +
  shadow(387, 456, 120) + shadow(633, 356, 56) + shadow(883, 474, 52) + shadow(134, 482, 60)

const greengrocers = () => sky(1024, 440, ['#ffd9a8', '#fff6d9']) + bank(1024, 11, 330, 56, '#d9f0cc') +
  put(longNeck('#b5e3b8'), [170, 420, 1.25]) +
  along(1024, 36, 434, i => block(-14, -92 - i % 2 * 10, 28, 104, 9, '#ecd9a0')) + rod('M0 372H1024', '#d9b070', 6) +
  boards(430, '#f0d6a4') +
  put(liana(130), [380, 0], [470, -40]) + put(bamboo(450, '#d9d98a'), [548, 450], [1004, 450]) + put(eggs(), [560, 596, 0.8]) +
  shadow(775, 520, 200) + block(588, 112, 378, 408, 20, '#dba56e') + box(604, 128, 346, 296, 10, '#fff8ea') +
  rows([224, 321, 416], y => block(596, y, 362, 14, 5, '#c98a4e')) +
  rows([606, 782], x => block(x, 440, 166, 66, 10, wood) + bead(x + 83, 468, 8, cream)) +
  place(awning(410, green, 9), 777, 84) + shadow(427, 506, 66) + shadow(92, 514, 84)

export const peppers = [green, '#c4162a', '#ffdc3a']

export default colourGame({ index: 3, colour: green, tile: thing('green-apple') }, () => {
  const [valo, dravo] = [vehicle('valo', green), coated(vehicle('dravo', green), '#12962a', 'tipper')]
  const [frog, dino] = [friend('frog'), tinted(friend('dino'), green)]
  const [pepper, ...otherPeppers] = peppers.map(colour => dyed('bell-pepper', colour))
  const [cucumber, broccoli, clover, turtle] = [thing('cucumber'), dyed('broccoli', green), dyed('four-leaf-clover', '#1fa834'), dyed('turtle', green)]
  const grocer = (move, moment) => picture(240, 330, place(posed(friend('pig'), move, moment), 120, 290, { size: 1.1 }))
  return {
    name: ['초록색', 'green'],
    voices: ['valo_yaho', 'valo_cry', 'dravo_yaho', 'dravo_cry', 'skav_yaho', 'skav_smile', 'skav_cry'],
    vehicles: [
      { figure: valo, files: ['1_a_full.png', '1_a_sketch.png', '1_a'], at: [532.5, 318], points: [252, 154, 812, 454], slot: '1_a_1' },
      { figure: dravo, files: ['1_b_full.png', '1_b_sketch.png', '1_b'], at: [530, 310], points: [212, 151, 828, 461], slot: '1_b_1' },
    ],
    world,

    sheets: [
      { back: oasis, bar: '1_g_1', stickers: [
        ['1_g_2', '1_b_full', '1_f_2', 'b', dino, 216],
        ['1_g_3', '1_c_full', '1_f_3', 'c', frog, 108],
        ['1_g_4', '1_e_full', '1_f_5', 'e', dyed('cactus', '#1fa834'), 130],
        ['1_g_5', '1_a_full', '1_f_1', 'a', valo, 280],
        ['1_g_6', '1_d_full', '1_f_4', 'd', turtle, 124],
      ] },
      { back: kitchenGarden, bar: '2_h_1', stickers: [
        ['2_h_2', '2_e_full', '2_g_5', 'e', dravo, 260],
        ['2_h_3', '2_d_full', '2_g_4', 'd', cheerful(melon(), -4), 114],
        ['2_h_4', '2_a_1', '2_g_1', 'a', thing('green-apple'), 80],
        ['2_h_5', '2_c_full', '2_g_3', 'c', cheerful(fir(0, 0, 1.6, { leaves: green }), -62, 0.6), 210],
        ['2_h_6', '2_b_full', '2_g_2', 'b', cheerful(cucumber, 4, 0.5, 10), 130],
        ['2_h_7', '2_f_full', '2_g_6', 'f', turtle, 124],
      ] },
    ],

    picking: {
      says: [['초록색 채소만 바구니에 담아 주세요!', 'Put the green vegetables into the basket!']],
      files: { '3_back.jpg': picture(1024, 614, greengrocers()), 'pick/1_b.json': picker(vehicle('skav'), 176) },
      frames: {
        '1_c_1.png': basket(196, 170, 88, green),
        '1_a_1.png': grocer('shake', 0.2), '1_a_2.png': grocer('cheer', 0), '1_a_3.png': grocer('point', 0),
        ...named([cucumber, broccoli, pepper, ...otherPeppers, thing('eggplant')],
          (one, i) => [`1_d_${i + 1}.png`, framed(one, 82)]),
      },
    },

    items: { 1: cucumber, 2: broccoli, 3: melon(), 5: frog, 6: turtle, 7: caterpillar(), 9: clover, 10: dyed('cactus', '#1fa834'),
      11: leaf(0, 0, 30, 2, green) },
    finalItem: dino,
    cards: [[turtle, '거북이', 'A green turtle'], [[cucumber, broccoli, pepper], '채소', 'Green vegetables'],
      [dino, '공룡', 'A green dinosaur']],
  }
})
