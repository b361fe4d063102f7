// Market day: the friends ride to Hulm's stall in cars of one colour, and fill Sisel's cart with food of one colour.
import {
  again, alive, around, bead, blink, block, box, bunting, bush, cloud, cropped, disc, down, egg, filesOf, friend, icon, lighter, looking,
  move, once, oval, picture, place, posed, rod, rounded, rows, several, shade, sheet, shop, skeleton, sky, slab, solid, songs, spin,
  standing, stroke, townHouse, tree, voice, windmill,
} from '../../../kit.mjs'
import { cross, episode, H, screen, swollen, W } from './episode.parts.mjs'

const names = {
  black: '검은색', blue: '파란색', green: '초록색', orange: '주황색', red: '빨간색', white: '하얀색', yellow: '노란색',
}
const paints = { black: '#34303f', blue: '#2f7ff5', green: '#35b84a', red: '#f43b3b', white: '#fbfbff', yellow: '#ffdc2b' }
const foods = { green: ['broccoli', 'green-apple'], orange: ['carrot', 'tangerine'], red: ['red-apple', 'strawberry'], yellow: ['banana', 'lemon'] }
const riders = ['mirel', 'fennic', 'dabu', 'gavi']
const [wood, glass, chrome, cloth] = ['#e8b57e', '#dff4ff', '#e8e6f5', '#ff9fb8']

// ---- three kinds of cars, heading left. Each has an empty seat where the game puts its rider.
const pane = (left, top, right, bottom) => box(left, top, right - left, bottom - top, 11, down(glass, '#b5e2fa'))
const bodies = {
  bus: paint => solid(slab(-94, -76, 94, 54, 34, 16), paint) + pane(-80, -62, -26, -8) + pane(-16, -66, 60, 9) + pane(67, -60, 86, -8),
  car: paint => block(42, -34, 20, 44, 9, '#f0d2ac') + rod('M-42 0L-28 -38', '#bfe6fa', 9) +
    solid('M-94 34Q-96 -10 -50 -10Q-32 -10 -26 2H52Q56 -12 72 -12Q96 -10 94 36Q94 54 78 54H-78Q-94 54 -94 34Z', paint),
  truck: paint => block(38, -30, 46, 36, 6, wood) + stroke('M44 -19h34M44 -8h34', '#c9925c', 3) +
    solid('M-94 34Q-96 -8 -62 -10V-52Q-62 -76 -38 -76H6Q28 -76 28 -52V-2H86Q94 -2 94 8V40Q94 54 78 54H-78Q-94 54 -94 34Z', paint) + pane(-52, -66, 18, 7),
}
const wheel = x => [place(disc(0, 0, 20, '#57507a') + disc(0, 0, 12, '#e8e6f5') + around(4, disc(0, -7, 2.4, '#9a93bd')), x, 54), x, 54, 'all']
const car = (kind, colour) => alive({
  shadow: [oval(0, 73, 92, 7, '#4b3a63', { see: 0.18 }), 0, 73, 'all'],
  body: bodies[kind](paints[colour]) + stroke('M-44 22H76', lighter(paints[colour], 0.3), 5) + block(-2, 32, 18, 7, 3, chrome, 2) +
    solid(egg(-68, 9, 15, 16), '#ffffff') + stroke('M-93 28Q-78 41 -64 32', colour === 'black' ? '#ffffff' : '#57305a', 4) +
    bead(90, 22, 5, '#ffb08a') + rows([-99, 76], x => block(x, 42, 24, 14, 7, chrome)),
  front: wheel(-40), back: wheel(56),
}, { face: { at: [-70, 9], size: 0.8, apart: 0, mouth: 0, blush: false } })
const rolling = move(2.4, looking(blink(1.6), 'smile'), { front: spin(-3), back: spin(-3), body: { lift: again(6, 0, 2) } })

/** From the shoulders up, standing on the origin's height. */
const bust = (who, moment) => cropped(picture(96, 100, place(posed(friend(who), 'wave', moment), 46, 100 + 34, { size: 0.44 })))
const riding = (kind, colour, who, [x, y], ...at) => place(posed(car(kind, colour)) +
  `<svg x="${x - 48}" y="${y - 100}" width="96" height="100">${bust(who, 0.2).svg}</svg>`, ...at)

// ---- the road: nothing crosses its left and right edges, for it scrolls
const lanes = box(0, 168, W, 18, 0, '#fff0d4') + box(0, 186, W, 276, 0, down('#d9cfe6', '#cbbfdd')) +
  several(8, i => box(i * 128 + 28, 284, 72, 7, 4, '#ffffff', { see: 0.8 })) + box(0, 456, W, 14, 0, '#fff0d4') +
  box(0, 470, W, H - 470, 0, down('#a9e07a', '#7fce5c')) +
  rows([[90, 560], [300, 590], [470, 540], [690, 584], [900, 552]], (x, y, i) => bush(x, y, 1 + i % 2 * 0.4, { dots: i % 2 ? '#ff8fa8' : '#ffffff' }))
const road = sky(W, 170) + cloud(150, 60, 0.6) + cloud(600, 44, 0.5) + cloud(900, 70, 0.6) +
  box(0, 140, W, 30, 0, '#c6ec9f') + oval(260, 150, 250, 46, '#c6ec9f') + oval(780, 150, 236, 60, '#c6ec9f') + windmill(800, 120, 0.5) +
  rows([60, 130, 390, 620, 690, 950], (x, i) => tree(x, 166, 0.7 + i % 2 * 0.15, '#8fd67a') + several(3, k => disc(x - 14 + k * 14, 124 - k % 2 * 16, 4, '#ff9a8a'))) +
  townHouse(250, 166, 0.55, { floors: 2 }) + shop(500, 166, 0.55, { sells: 'carrot', colour: '#ffb88a' }) + lanes

/** Where the friends wait, 158 high: each on a mat between two stop signs. */
const stopSign = x => oval(x, 142, 26, 6, '#00b894') + rod(`M${x} 70V140`, '#ffffff', 7) + bead(x, 52, 32, '#ffffff') + icon('oncoming-bus', x, 50, 40)
const busStop = box(0, 0, W, 158, 0, down('#8ff0d8', '#00d9ad')) + several(16, i => block(i * 64 + 1, -6, 62, 18, 6, '#fff0d4')) +
  rows([210, 418, 631, 840], x => oval(x, 144, 66, 12, '#d6fff2')) + rows([66, 964], stopSign)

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
const cart = stroke('M66 146L58 164H214', shade(wire, 0.3), 7) + rows([72, 196], x => bead(x, 172, 15, '#57507a') + disc(x, 172, 6, '#e8e6f5')) +
  several(5, i => stroke(`M${70 + i * 34} 72L${80 + i * 29} 142`, lighter(wire, 0.25), 3.5)) + stroke('M46 108H232', lighter(wire, 0.25), 3.5) +
  rod('M14 34H28L54 144H222L240 70H38', wire, 9) + rod('M10 34H26', '#ff8fb5', 15)
const fullCart = (x, y, size, bought) => place(rows(bought, (name, i) => food(name, 86 + i * 54, 84 - i % 2 * 16)) + cart, x, y, { size })

const [hulm, sisel] = [friend('hulm'), friend('sisel')]
const wares = Object.values(foods).flat()
const stall = square + standing(hulm, 696, 400, 1.2, 'wave') +
  place(rack + several(6, i => food(wares[7 - i], 112 + i * 89, 28, 80) + food(wares[i], 82 + i * 102, 125)), 347, 329)
const shopper = (who, size, above) => skeleton(who, ['stand', once('cheer'), once('cry')], { size, middle: above / size })
const convoy = road + riding('bus', 'red', 'dabu', [22, 9], 240, 340, { size: 1.45 }) + riding('car', 'yellow', 'mirel', [13, 2], 540, 200, { size: 1.2 }) +
  riding('truck', 'blue', 'gavi', [-17, 7], 800, 210, { size: 1.15 }) + riding('car', 'green', 'fennic', [13, 2], 640, 370, { size: 1.45 })

export default {
  game: [6, 0],
  tile: riding('car', 'red', 'fennic', [13, 2], 59, 60, { size: 0.48 }),
  files: lang => ({
    ...episode({
      title: lang('알록달록 장보기', 'A colourful market day'),
      music: songs.rainbow,
      shots: [
        [stall + standing(sisel, 230, 560, 1.2, 'cheer', 0.02), lang('오늘은 장날이야! 모두 놀러 와!', 'It is market day! Come, everybody!'), 'hulm'],
        [road + rows(riders, (who, i) => standing(friend(who), 230 + i * 190, 540, 1.25, 'wave')), lang('시장까지 무엇을 타고 갈까?', 'How shall we get there?'), 'fennic'],
        [convoy, lang('알록달록 자동차를 타고 출발해요!', 'Off we go, in cars of every colour!')],
      ],
      ending: [
        road + riding('truck', 'blue', 'gavi', [-17, 7], 330, 190, { size: 1.15 }) + riding('bus', 'yellow', 'dabu', [22, 9], 660, 186, { size: 1.2 }) +
          riding('car', 'green', 'fennic', [13, 2], 190, 346, { size: 1.35 }) + stroke('M630 396Q680 400 700 300', wood, 5) +
          riding('car', 'red', 'mirel', [13, 2], 506, 346, { size: 1.35 }) + fullCart(690, 266, 0.95, ['carrot', 'banana', 'broccoli']),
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
        const waiting = place(posed(friend(who), 'stand'), 70, 148, { size: 0.5 })
        return { [`a_${who}.png`]: picture(140, 156, swollen(waiting, 3, '#ffffff'), waiting), [`b_${who}_1.png`]: bust(who, 0.17), [`b_${who}_2.png`]: bust(who, 0.34) }
      }),
      ...filesOf(Object.keys(foods), colour => filesOf([0, 1], i => ({ [`b_${colour}_${i + 1}.png`]: picture(92, 92, food(foods[colour][i])) }))),
      'a_back.png': picture(W, 158, busStop),
      'b_back.png': picture(680, 230, rack),
      'c.png': picture(250, 190, cart),
      'x.png': cross,
    }),
  }),
}
