// Red: an apple farm, the fire station, and a fruit stall.
import {
  block, box, bunting, bush, cloud, cream, cutOut, disc, doorway, down, fence, flag, friend, greens, hill, icon, lawn, named, oval, pane,
  picture, place, rows, several, shadow, skies, sky, skyline, spot, street, streetLamp, tree, vehicle, windmill,
} from '../../../kit.mjs'
import { colourGame, framed, picker } from './colours.mjs'
import { bank, basket, put, stall } from './colours.places.mjs'
import { balloon, bird, boots, cheerful, dyed, thing, umbrella } from './colours.things.mjs'
import { berryHouse, hydrant, red, world } from './red.world.mjs'

const farm = () => sky(1024, 340, skies.morning) + cloud(640, 80, 0.7) + cloud(300, 130, 0.5) +
  hill(1024, 614, 250, greens.haze, { swing: 18 }) +
  windmill(480, 290, 0.62) + hill(1024, 614, 300, greens.far, { swing: 10, waves: 1 }) + fence(330, 322, 9, 0.8) +
  hill(1024, 614, 345, ['#b5e67f', '#93d666'], { swing: 6, from: 2 }) + oval(700, 420, 200, 36, '#f0d9a8') + tree(140, 400, 3, '#7fce66') +
  tree(960, 380, 3.1, '#7fce66') +
  oval(262, 424, 100, 24, '#d9b080') + bush(200, 424, 0.7) + bush(318, 426, 0.6) + lawn(10, { y: 440, w: 1024, h: 40 })

const fireStation = () => sky(1024, 340) + cloud(560, 70, 0.7) + skyline(1024, 320, { tall: 190 }) +
  street(1024, 614, 330, { pavement: 76 }) +
  block(30, 172, 420, 176, 8, '#ffe0bd') + several(14, i => box(44 + i * 97 % 370, 196 + i * 41 % 130, 30, 11, 4, '#f7c9a0')) +
  block(14, 160, 452, 26, 10, '#b9a8ee') + pane(96, 226, 56, 48) + disc(284, 231, 52, cream) + icon('bell', 400, 222, 44) +
  rows([200, 368], x => place(doorway(104, 78), x, 344)) + place(flag('#ffd23e', 70), 400, 162) +
  tree(510, 342, 1.4) + streetLamp(960, 380, 1.3) + shadow(711, 392, 150) + shadow(104, 398, 42)

const market = () => sky(1024, 400, skies.morning) + bank(1024, 12, 340, 50, '#bfe8c4') +
  put(berryHouse(), [90, 384, 0.95], [270, 380, 0.65]) +
  box(0, 0, 1024, 384, 0, '#eaf6ff', { see: 0.4 }) + bunting([0, 96], [400, 70], 26) +
  box(0, 380, 1024, 234, 0, down('#f6e6cc', '#ecd3ae')) +
  several(40, i => oval(i % 10 * 108 + (i / 10 | 0) % 2 * 54, 410 + (i / 10 | 0) * 58, 34, 9, '#fff6e3', { see: 0.45 })) +
  shadow(96, 496, 86)

export default colourGame({ index: 0, colour: red, tile: thing('red-apple') }, () => {
  const [jorb, gusto] = [vehicle('jorb', red), vehicle('gusto', red)]
  const [apple, strawberry, cherries] = ['red-apple', 'strawberry', 'cherries'].map(thing)
  return {
    name: ['빨간색', 'red'],
    voices: ['jorb_yaho', 'jorb_cry', 'gusto_yaho', 'gusto_cry', 'wemi_yaho', 'wemi_smile', 'wemi_cry'],

    // `points` are the outermost check points: left, top, right, bottom. A `slot` holds the vehicle's own shadow.
    vehicles: [
      { figure: jorb, files: ['1_a_full.png', '1_a_sketch.png', '1_a'], at: [531, 336], points: [253, 205, 813, 485], slot: '1_a_1' },
      { figure: gusto, files: ['1_b_full.png', '1_b_sketch.png', '1_b'], at: [594, 297], points: [241, 83, 857, 475], slot: '1_b_1' },
    ],
    world,

    // A sticker: its frames in the bar, in the hand and at its place, its skeleton's letter, the thing, and how large it is.
    sheets: [
      { back: farm, bar: '1_g_1', stickers: [
        ['1_g_2', '1_c_1', '1_f_3', 'c', cherries, 104],
        ['1_g_3', '1_e_full', '1_f_5', 'e', jorb, 280],
        ['1_g_4', '1_a_1', '1_f_1', 'a', cheerful(apple), 120],
        ['1_g_5', '1_b_1', '1_f_2', 'b', cheerful(balloon(red), -12, 0.7), 150],
        ['1_g_6', '1_d_full', '1_f_4', 'd', strawberry, 116],
      ] },
      { back: fireStation, bar: '2_g_1', stickers: [
        ['2_g_2', '2_a_1', '2_f_1', 'a', balloon(red), 78],
        ['2_g_3', '2_d_full', '2_f_4', 'd', cheerful(thing('red-heart'), -6), 86],
        ['2_g_4', '2_b_full', '2_f_2', 'b', cheerful(hydrant(), 4, 0.55), 120],
        ['2_g_5', '2_c_full', '2_f_3', 'c', bird(red), 100],
        ['2_g_6', '2_e_full', '2_f_5', 'e', gusto, 330],
      ] },
    ],

    picking: {
      says: [['빨간색 과일만 바구니에 담아 주세요!', 'Put the red fruit into the basket!']],
      files: {
        '3_back.jpg': picture(1024, 614, market()),
        'pick/1_a.json': picker(friend('panda'), 290, { by: [0, 25] }), 'pick/1_c.json': picker(vehicle('wemi'), 186),
      },
      frames: {
        'pick_1.png': cutOut(stall({ left: 362, right: 1012, roof: 36, foot: 546, colour: red,
          tiers: [[344, 410, 962], [414, 404, 968], [502, 378, 998]] }),
          spot(687, 288), { size: [674, 520] }),
        'pick_2.png': basket(240, 180, 108, red),
        ...named([apple, strawberry, cherries, dyed('banana', '#ffd83d'), thing('grapes'), thing('lemon'), thing('pear'),
          thing('blueberries'),
          thing('green-apple')], (fruit, i) => [`pick_3_${i + 1}.png`, framed(fruit, 76)]),
      },
    },

    // In the bubbles, by their numbers; the big bubble's takes the next one.
    items: { 1: apple, 2: strawberry, 3: cherries, 4: thing('lady-beetle'), 5: thing('crab'), 6: bird(red), 7: umbrella(red), 8: boots(red),
      9: thing('rose') },
    finalItem: cheerful(thing('red-heart'), -6),
    // After the stickers, the picking and the show
    cards: [[cheerful(balloon(red), -12, 0.7), '풍선', 'A red balloon'], [[apple, strawberry, cherries], '과일', 'Red fruit'],
      [cheerful(thing('red-heart'), -6), '하트', 'A red heart']],
  }
})
