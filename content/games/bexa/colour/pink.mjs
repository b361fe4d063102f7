// Pink: a lake under cherry trees, a land of sweets, and the sweet shop.
import {
  alive, around, bead, block, both, box, cloud, cream, disc, down, egg, friend, greens, hill, jar, lighter, oval, pane, picture, place,
  plump, pond, puffs, reeds, rod, rounded, rows, several, shade, shadow, shape, shelf, skies, sky, solid, stroke, tinted, tree, vehicle,
  walls, white, without,
} from '../../../kit.mjs'
import { colourGame, framed, picker } from './colours.mjs'
import { basket, dripping } from './colours.places.mjs'
import { balloon, boots, butterfly, cheerful, numbered, sock, umbrella } from './colours.things.mjs'
import { biscuit, cane, cupcake, doughnut, iceCream, lolly, pink, world } from './pink.world.mjs'

const candyFloss = () => cheerful(rod('M0 20V74', biscuit, 8) +
  solid('M-40 28C-76 24 -72 -22 -46 -24C-48 -62 -6 -66 4 -48C30 -68 58 -42 48 -20C78 -10 68 30 38 28Q0 48 -40 28Z', pink), -12, 0.75)
const cherryBlossom = () => cheerful(around(5, solid('M0 0C-44 -30 -26 -66 -8 -64L0 -55L8 -64C26 -66 44 -30 0 0Z', pink)) +
  disc(0, 0, 25, lighter(pink, 0.6)), -5, 0.46)
const flamingo = () => alive({
  tail: [solid(rounded(6, [30, -6], [76, -14], [44, 26]), shade(pink, 0.2)), 40, 6],
  body: rod('M4 30V112h-14M14 30L38 62L6 72', shade(pink), 6) + rod('M-26 6C-62 -16 -14 -44 -30 -76', pink, 17) + solid(egg(8, 6, 46, 31), pink) +
    solid('M-50 -92Q-80 -90 -76 -62Q-66 -74 -50 -74Z', cream, disc(-78, -64, 12, '#6b5a78')) + solid(egg(-34, -86, 24, 22), pink),
  armR: [solid(egg(18, 6, 27, 16), shade(pink, 0.2)), 0, 0],
}, { face: { at: [-36, -89], size: 0.62, apart: 0, mouth: 0 } })

const cherryLake = () => sky(1024, 320, skies.morning) + cloud(590, 70, 0.6) + hill(1024, 614, 262, greens.haze, { swing: 16, waves: 2 }) +
  rows([[330, 0.9], [560, 1.1], [640, 0.8], [990, 1.3]], (x, size) => tree(x, 300, size, '#ffe0ee')) +
  hill(1024, 614, 300, ['#c6ec92', '#93d666'], { swing: 6 }) + pond(880, 366, 1.15) + reeds(1000, 372, 1.1) +
  tree(120, 440, 3.3, '#ffe3ef') +
  oval(400, 440, 210, 34, '#f6e6c4') + shadow(372, 444, 126) + shadow(756, 490, 44) +
  several(22, i => place(oval(0, 0, 7, 4, '#ffe3ef'), 230 + i * 151 % 780, 70 + i * 97 % 400, { turn: i * 40 }))

const sweetLand = () => sky(1024, 360, ['#9fe3ea', '#d9f7ee', '#fffbe0']) + cloud(640, 80, 0.6) +
  rows([[150, 330, 150, '#fff0b8'], [470, 340, 130, '#c4f0d9'], [860, 340, 160, '#cfe3ff']], (x, y, r, colour) =>
    plump(egg(x, y, r * 1.3, r * 0.8), colour) + shape(puffs([[x - 44, y - r * 0.66, 24], [x, y - r * 0.64, 32], [x + 44, y - r * 0.66, 24]]),
      white)) +
  hill(1024, 614, 356, ['#fff3d0', '#f8dca8'], { swing: 8, waves: 2 }) + cane(540, 390, 1) + cane(985, 440, 1.4) +
  rod('M849 420V230', biscuit, 12) + shadow(849, 426, 30) + stroke('M108 230Q92 320 70 420', white, 3) + bead(70, 424, 13, '#8fd0ff') +
  shadow(692, 440, 70) + block(672, 372, 40, 68, 12, white) + plump(egg(692, 370, 104, 17), white) + shadow(274, 462, 124) +
  rows([[470, 450, '#ffd92b'], [500, 466, '#8fd0ff'], [800, 462, '#8fe0b0'], [900, 470, '#ffd92b']], (x, y, colour) => bead(x, y, 13, colour))

const sweetShop = () => walls(1024, 614, 440, '#dff0ff', { paper: 'dots', ground: '#f6dfbc' }) + dripping(0, 1024, 0, 11, '#ffd6ea', 60) +
  shelf(250, 290, { w: 300, on: rows([[-100, '#ffd92b', 64], [-36, '#8fe0b0', 80], [34, '#ffab70', 56], [100, '#b9a8ee', 72]],
    (x, colour, h) =>
    jar(x, 0, { colour, h, size: 1.15 })) }) + pane(968, 250, 70, 130) + cane(990, 470, 1.1) + cane(450, 460, 0.9) + shadow(82, 544, 56) +
  shadow(696, 574, 220) + block(496, 150, 400, 426, 22, '#8fdcc8') + box(514, 172, 364, 346, 14, down('#f3ecdc', '#fffdf6')) +
  rows([236, 348, 460], y => block(506, y + 48, 380, 14, 6, '#a8e8d6') +
    rows([579, 696, 812], x => oval(x, y + 47, 46, 6, white, { line: '#e3d6c4', width: 2 }))) +
  several(7, i => plump(`M${500 + i * 56} 92h56L${486 + (i + 1) * 60} 150a30 22 0 0 1 -60 0Z`, i % 2 ? cream : pink, 2)) + rod('M506 92H886', '#6fc4b0', 12) +
  both(s => bead(696 + s * 60, 546, 8, white))

export default colourGame({ index: 6, colour: pink, tile: cupcake(pink) }, () => {
  // On a colouring page, Lirra's sunglasses would be a second pair of eyes.
  const [lirra, tufo] = [without(vehicle('lirra', pink), 'hat'), vehicle('tufo', pink)]
  const [pig, heart] = [tinted(friend('pig'), pink), cheerful(solid('M0 52C-90 -6 -40 -72 0 -30C40 -72 90 -6 0 52Z', pink), -6, 0.7)]
  return {
    name: ['분홍색', 'pink'], edge: '#f05aa5', cardGround: '#d9f5ea',
    voices: ['lirra_smile', 'lirra_cry', 'tufo_smile', 'child_smile', 'child_cry'],
    vehicles: [
      { figure: lirra, files: ['1_a_full.png', '1_a_sketch.png', '1_a'], at: [513, 344], points: [284, 236, 732, 460], slot: '1_a_1' },
      { figure: tufo, files: ['1_b_full.png', '1_b_sketch.png', '1_b'], at: [513, 364], points: [293, 241, 741, 465], slot: '1_b_1',
        room: [490, 330] },
    ],
    world,

    stickerMove: 'animation',
    sheets: [
      { back: cherryLake, bar: '1_h_1', stickers: [
        ['1_h_2', '1_d_1', '1_g_4', 'd', flamingo(), 220],
        ['1_h_3', '1_f_1', '1_g_6', 'f', pig, 120],
        ['1_h_4', '1_a_1', '1_g_1', 'a', cherryBlossom(), 120],
        ['1_h_5', '1_c_1', '1_g_3', 'c', butterfly(pink), 112],
        ['1_h_6', '1_b_full', '1_g_2', 'b', cheerful(balloon(pink), -12, 0.7), 160],
        ['1_h_7', '1_e_full', '1_g_5', 'e', lirra, 270],
      ] },
      { back: sweetLand, bar: '2_h_1', stickers: [
        ['2_h_2', '2_d_1', '2_g_4', 'd', lolly(pink), 170],
        ['2_h_3', '2_c_full', '2_g_3', 'c', candyFloss(), 130],
        ['2_h_4', '2_a_full', '2_g_1', 'a', balloon(pink), 150],
        ['2_h_5', '2_e_full', '2_g_5', 'e', cupcake(pink), 180],
        ['2_h_6', '2_b_1', '2_g_2', 'b', heart, 104],
        ['2_h_7', '2_f_full', '2_g_6', 'f', tufo, 260],
      ] },
    ],

    picking: {
      says: [['분홍색 간식만 바구니에 담아 주세요!', 'Put the pink sweets into the basket!']],
      files: { '3_back.jpg': picture(1024, 614, sweetShop()), 'pick/1_a.json': picker(friend('cat'), [150, 200]) },
      frames: {
        '1_b_1.png': basket(230, 170, 84, pink),
        ...numbered('3_c_{}.png', [cupcake(pink), doughnut(pink), lolly(pink), cupcake('#2f86f5'), doughnut('#6fcf5a'), lolly('#ffcf2b')],
          sweet => framed(sweet, 92)),
      },
    },

    items: { 1: cupcake(pink), 2: doughnut(pink), 3: lolly(pink), 4: iceCream(), 5: candyFloss(), 6: pig, 7: flamingo(), 8: butterfly(pink),
      9: cherryBlossom(), 10: umbrella(pink), 11: boots(pink), 12: sock(pink) },
    finalItem: candyFloss(),
    cards: [[cheerful(balloon(pink), -12, 0.7), '풍선', 'A pink balloon'], [[cupcake(pink), doughnut(pink), lolly(pink)], '간식', 'Pink sweets'],
      [candyFloss(), '솜사탕', 'Pink candyfloss']],
  }
})
