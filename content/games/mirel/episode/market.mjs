// Market day: the friends ride to Hulm's stall in cars of one colour, and fill Sisel's cart with food of one colour.
import {
  again, alive, around, bead, blink, block, both, box, bunting, bush, cloud, cropped, disc, down, egg, filesOf, friend, heart, hill, icon,
  lighter, looking, move, once, oval, picture, place, posed, posy, rod, rounded, rows, seatBelt, several, shade, shape, sheet, shop, skeleton, sky,
  slab, solid, songs, spin, standing, stroke, swollen, townHouse, tree, voice, windmill,
} from '../../../kit.mjs'
import { cross, episode, H, screen, W } from './episode.parts.mjs'

const names = {
  black: '검은색', blue: '파란색', green: '초록색', orange: '주황색', red: '빨간색', white: '하얀색', yellow: '노란색',
}
export const paints = { black: '#34303f', blue: '#2f7ff5', green: '#3ec271', red: '#e8121f', white: '#fbfbff', yellow: '#ffdc2b' }
const foods = { green: ['cucumber', 'broccoli'], orange: ['carrot', 'tangerine'], red: ['cherries', 'strawberry'], yellow: ['banana', 'lemon'] }
const riders = ['mirel', 'fennic', 'dabu', 'gavi']
const [wood, glass, chrome, cloth] = ['#e8b57e', '#dff4ff', '#e8e6f5', '#ff9fb8']

// ---- three kinds of cars, heading left. Each has an empty seat that waits for somebody: there the game puts its rider.
const pane = (left, top, right, bottom) => box(left, top, right - left, bottom - top, 14, down(glass, '#b5e2fa'))
/** Somebody is missing here. It is small enough for any rider to hide it. */
const vacant = (x, y) => place(shape('M-27 0V-8Q-27 -24 -14 -26A19 19 0 1 1 14 -26Q27 -24 27 -8V0Z', '#ffffff', { see: 0.75 }) +
  stroke('M-27 0V-8Q-27 -24 -14 -26A19 19 0 1 1 14 -26Q27 -24 27 -8V0', '#ff8fa8', 3.5).replace('/>', ' stroke-dasharray="7 7"/>'), x, y)
const goods = (names, x, y, size) => rows(names, (name, i) => icon(name, x + i * size * 0.62, y - i % 2 * 6, size))
const bodies = {
  bus: paint => block(-30, -92, 66, 20, 8, wood) + goods(['basket', 'potted-plant'], -12, -96, 30) +
    solid(slab(-96, -78, 94, 54, 36, 16), paint, box(-100, -84, 200, 24, 0, '#fff6e3')) + pane(-18, -56, 62, 9) + vacant(22, 9) +
      pane(70, -52, 88, -2),
  car: paint => vacant(13, 2) + solid(slab(42, -42, 66, 12, 11), '#ffe3bd') + rod('M-34 0L-24 -40', '#bfe6fa', 10) +
    solid('M-96 34Q-98 -22 -58 -24Q-32 -24 -24 0H52Q58 -16 74 -14Q98 -10 96 36Q96 54 78 54H-78Q-96 54 -96 34Z', paint),
  truck: paint => goods(['carrot', 'leafy-green', 'carrot'], 44, -26, 34) + block(28, -16, 64, 26, 7, wood) +
    solid('M-96 34Q-98 -22 -64 -24V-54Q-64 -78 -40 -78H8Q30 -78 30 -54V0H84Q94 0 94 10V40Q94 54 78 54H-78Q-96 54 -96 34Z', paint) +
    pane(-54, -68, 20, 7) + vacant(-17, 7),
}
const wheel = x => [place(disc(0, 0, 21, '#57507a') + disc(0, 0, 13, '#fff6e3') + around(5, disc(0, -8, 2.6, '#ffb347')), x, 54), x, 54, 'all']
const car = (kind, colour) => alive({
  shadow: [oval(0, 74, 96, 9, '#4b3a63', { see: 0.2 }), 0, 74, 'all'],
  body: bodies[kind](paints[colour]) + stroke('M-20 26H80', lighter(paints[colour], 0.35), 6) + block(2, 34, 18, 7, 3, chrome, 2) +
    both(s => solid(egg(-66 + s * 14, 2, 14, 17), '#ffffff')) + bead(91, 22, 6, '#ffb08a') +
      rows([-100, 76], x => block(x, 42, 24, 14, 7, chrome)) +
    both(s => oval(-66 + s * 25, 24, 6, 4, '#ff8fa8', { see: 0.8 })),
  front: wheel(-44), back: wheel(56),
}, { face: { at: [-66, 3], size: 0.62, apart: 20, mouth: 34, blush: false } })
const rolling = move(2.4, looking(blink(1.6), 'smile'), { front: spin(-3), back: spin(-3), body: { lift: again(6, 0, 2) } })

/** From the shoulders up, standing on the origin's height. */
const bust = (who, moment) => cropped(picture(96, 100, place(posed(friend(who, { wears: { body: seatBelt } }), 'wave', moment), 46, 100 + 34, { size: 0.44 })))
const riding = (kind, colour, who, [x, y], ...at) => place(posed(car(kind, colour)) +
  `<svg x="${x - 48}" y="${y - 100}" width="96" height="100">${bust(who, 0.2).svg}</svg>`, ...at)

// ---- the road: nothing crosses its left and right edges, for it scrolls
const lane = y => box(0, y, W, 10, 0, '#fff4e0') + box(0, y + 10, W, 116, 0, down('#c3c6ec', '#b4b6e2')) +
  several(8, i => box(i * 128 + 28, y + 64, 72, 8, 4, '#ffffff', { see: 0.6 }))
const lanes = lane(162) + box(0, 282, W, 62, 0, down('#b8e986', '#8ed667')) +
  several(16, i => i % 4 === 1 ? bush(i * 64 + 32, 300, 0.5, { dots: '#ffffff' }) : posy(i * 64 + 32, 304, 0.55, i)) + lane(330) +
  box(0, 456, W, 14, 0, '#fff4e0') + box(0, 470, W, H - 470, 0, down('#a9e07a', '#7fce5c')) +
  rows([[90, 560], [300, 590], [470, 540], [690, 584], [900, 552]], (x, y, i) =>
    bush(x, y, 1 + i % 2 * 0.4, { dots: i % 2 ? '#ff8fa8' : '#ffffff' }))
const pale = [['#ffe3c2', '#ff9f8f'], ['#e3dcfa', '#9fb8f5'], ['#ffd9e0', '#c9a3ee'], ['#d9f2e4', '#6fcfb8']]
const road = sky(W, 170, ['#5cbcf7', '#b5e4ff', '#fff0d2']) +
  rows([[150, 60, 0.6], [610, 40, 0.5], [880, 66, 0.6]], (x, y, size) => cloud(x, y, size)) +
  hill(W, 170, 118, ['#cdee9f', '#b4e084'], { swing: 14, waves: 2 }) + windmill(812, 120, 0.55) +
  rows([[66, 2], [128, 3], [398, 2], [460, 3], [676, 2], [960, 3]], (x, floors, i) =>
    townHouse(x, 164, 0.56, { floors, colour: pale[i % 4][0], tiles: pale[i % 4][1] })) +
  rows([[250, 'carrot', '#ffb88a'], [560, 'cheese-wedge', '#8fd0f5'], [864, 'bread', '#ff9fb8']], (x, sells, colour) =>
    shop(x, 164, 0.6, { sells, colour })) + rows([186, 330, 628, 740, 780], (x, i) => tree(x, 166, 0.62 + i % 2 * 0.12, '#8fd67a') +
      several(3, k => disc(x - 12 + k * 12, 132 - k % 2 * 13, 4, '#ff8a7a'))) + lanes

/** Where the friends wait, 158 high: each on a mat between two stop signs. */
const stopSign = x => oval(x, 142, 28, 7, '#d98f5a', { see: 0.5 }) + rod(`M${x} 70V140`, '#ffffff', 9) + bead(x, 50, 36, '#5cb8f0') +
  disc(x, 49, 28, '#ffffff') + icon('oncoming-bus', x, 49, 40)
const mats = ['#ff9fb5', '#ffe08a', '#9fe0c0', '#b9b0f5']
const busStop = box(0, 0, W, 158, 0, down('#ffd9a6', '#ffc489')) + several(9, i => stroke(`M${i * 128 - 20} 12l-34 146`, '#f7b678', 4)) +
  stroke(`M0 66H${W}M0 118H${W}`, '#f7b678', 4) + several(16, i => block(i * 64 + 1, -6, 62, 20, 7, '#fff4e0')) +
  rows([210, 418, 631, 840], (x, i) => oval(x, 142, 84, 15, shade(mats[i], 0.2)) + oval(x, 139, 84, 14, mats[i]) +
    oval(x, 139, 66, 10, 'none', { line: '#ffffff', width: 3 })) + rows([66, 964], stopSign)

// ---- the market square
const posts = [372, 1002]
const square = sky(W, 400) + cloud(250, 130, 0.7) +
  townHouse(60, 400, 1.25, { colour: '#ffe6c4', tiles: '#ffb3a3' }) + townHouse(200, 400, 1.05, { colour: '#e3dcfa', tiles: '#a8d0f5' }) +
  tree(310, 400, 1.6, '#a3dc8c') +
  box(372, 60, 630, 340, 0, down('#f7dcc0', '#fff6e6')) + several(7, i => box(395 + i * 90, 60, 45, 340, 0, '#ffffff', { see: 0.35 })) +
  rows([[450, 'garlic'], [936, 'basket']], (x, name) => stroke(`M${x} 70V150`, wood, 3) + icon(name, x, 178, 70)) +
  box(0, 392, W, H - 392, 0, down('#f7e6cc', '#efd3ab')) +
  several(44, i => oval(i % 11 * 98 + (i / 11 | 0) % 2 * 46, 420 + (i / 11 | 0) * 54, 34, 10, '#ffffff', { see: 0.3 })) +
  bunting([-10, 150], [372, 120], 36) + rows(posts, x => rod(`M${x} 70V540`, wood, 14)) +
  solid(rounded(16, [386, 6], [988, 6], [1024, 62], [346, 62]), cloth) +
  several(10, i => solid(`M${346 + i * 68} 56h68v16a34 28 0 0 1 -68 0Z`, i % 2 ? '#ffffff' : cloth)) +
  oval(687, 558, 350, 12, '#4b3a63', { see: 0.14 }) + oval(250, 574, 112, 8, '#4b3a63', { see: 0.14 })

/** Two steps, 680 by 230: the food stands at 68 and at 170. */
const rack = block(50, 22, 570, 60, 14, '#f5dcb4') + block(40, 64, 590, 20, 9, wood) + box(34, 82, 602, 90, 8, down('#ecd0a4', '#fbeacb')) +
  rows([40, 606], x => block(x, 190, 30, 38, 8, shade(wood, 0.3))) +
  solid(slab(14, 176, 662, 216, 6, 14), cloth, several(13, i => disc(40 + i * 50, 200, 6, '#ffffff'))) + block(6, 164, 664, 20, 9, wood)
const food = (name, x = 46, y = 46, size = 90) => icon(name, x, y, size)

/** Of wire, so that what is bought can be seen: 250 by 190. */
const wire = '#a583f0'
const cart = stroke('M66 146L58 164H214', shade(wire, 0.3), 7) +
  rows([72, 196], x => bead(x, 172, 15, '#57507a') + disc(x, 172, 6, '#e8e6f5')) +
  several(5, i => stroke(`M${70 + i * 34} 72L${80 + i * 29} 142`, lighter(wire, 0.25), 3.5)) +
  stroke('M46 108H232', lighter(wire, 0.25), 3.5) + rod('M14 34H28L54 144H222L240 70H38', wire, 9) + rod('M10 34H26', '#ff8fb5', 15)
const bag = (x, y, colour) => solid(rounded(5, [x - 25, y - 34], [x + 25, y - 34], [x + 29, y + 48], [x - 29, y + 48]), colour, heart(x, y + 4, 11, '#ffffff'))
const fullCart = place(rows(mats.slice(0, 3), (colour, i) => bag(88 + i * 54, 70 - i % 2 * 14, colour)) + cart, 690, 266, { size: 0.95 })

const [hulm, sisel] = [friend('hulm'), friend('sisel')]
const wares = Object.values(foods).flat()
const stall = square + standing(hulm, 696, 400, 1.2, 'wave') +
  place(rack + several(6, i => food(wares[7 - i], 112 + i * 89, 28, 80) + food(wares[i], 82 + i * 102, 125)), 347, 329)
const shopper = (who, size, above) => skeleton(who, ['stand', once('cheer'), once('shake')], { size, middle: above / size })
/** Empty, for chance deals the colour that the friends will ride in. */
const convoy = () => road + rows([['bus', 'red', 240, 340, 1.45], ['car', 'yellow', 540, 200, 1.2], ['truck', 'blue', 800, 210, 1.15],
  ['car', 'green', 640, 370, 1.45]], (kind, colour, x, y, size) => place(posed(car(kind, colour), 'drive'), x, y, { size }))

export default {
  game: [6, 0],
  tile: riding('car', 'red', 'fennic', [13, 2], 59, 60, { size: 0.48 }),
  files: lang => ({
    ...episode({
      title: lang('알록달록 장보기', 'A colourful market day'),
      music: songs.rainbow,
      shots: () => [
        [stall + standing(sisel, 230, 560, 1.2, 'cheer', 0.02), lang('오늘은 장날이야! 모두 놀러 와!', 'It\'s market day! Come, everybody!'), 'hulm'],
        [road + rows(riders, (who, i) => standing(friend(who), 230 + i * 190, 540, 1.25, 'wave')),
          lang('시장까지 무엇을 타고 갈까?', 'How shall we get there?'), 'fennic'],
        [convoy(), lang('알록달록 자동차가 왔어요!', 'Here come cars of every colour!')],
      ],
      ending: [
        road + riding('truck', 'blue', 'gavi', [-17, 7], 330, 190, { size: 1.15 }) +
          riding('bus', 'yellow', 'dabu', [22, 9], 660, 186, { size: 1.2 }) +
          riding('car', 'green', 'fennic', [13, 2], 190, 346, { size: 1.35 }) + stroke('M630 396Q680 400 700 300', wood, 5) +
          riding('car', 'red', 'mirel', [13, 2], 506, 346, { size: 1.35 }) + fullCart,
        lang('알록달록 가득 싣고 집으로 가요!', 'Home we go, with a cart full of colours!'),
      ],
      hints: {
        ...filesOf(Object.keys(names), colour => ({ [colour]: lang(names[colour], colour) })),
        tooltip1: lang(' 자동차에 친구들을 태워 주세요!', 'Put the friends in the'), tooltip1_1: lang('', ' cars!'),
        tooltip2: lang(' 과일과 채소를 카트에 담아 주세요!', 'Put the'), tooltip2_1: lang('', ' food in the cart!'),
      },
    }),
    ...filesOf(Object.keys(paints), colour => ({
      [`narr_bus_${colour}.mp3`]: voice(lang(`${names[colour]} 자동차에 친구들을 태워 주세요!`, `Put the friends in the ${colour} cars!`)),
      ...filesOf(Object.keys(bodies), kind => ({ [`${kind}_${colour}.json`]: skeleton(car(kind, colour), [rolling], { size: 1.04 }) })),
    })),
    ...filesOf(Object.keys(foods), colour => ({
      [`narr_cart_${colour}.mp3`]: voice(lang(`${names[colour]} 과일과 채소를 카트에 담아 주세요!`, `Put the ${colour} food in the cart!`)),
    })),
    '1_back.jpg': screen(road),
    '2_back.jpg': screen(square),
    'a_hulm.json': shopper(hulm, 1.2, 400 - 265),
    'a_sisel.json': shopper(sisel, 0.76, 578 - 456),
    'data_item.plist': sheet({
      ...filesOf(riders, who => {
        const waiting = place(posed(friend(who), 'stand'), 80, 168, { size: 0.58 })
        return { [`a_${who}.png`]: picture(160, 216, swollen(waiting, 3, '#ffffff'), waiting), [`b_${who}_1.png`]: bust(who, 0.17),
          [`b_${who}_2.png`]: bust(who, 0.34) }
      }),
      ...filesOf(Object.keys(foods), colour => filesOf([0, 1], i =>
        ({ [`b_${colour}_${i + 1}.png`]: picture(92, 92, food(foods[colour][i])) }))),
      'a_back.png': picture(W, 158, busStop),
      'b_back.png': picture(680, 230, rack),
      'c.png': picture(250, 190, cart),
      'x.png': cross,
    }),
  }),
}
