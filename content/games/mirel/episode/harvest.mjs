// A gust blows Dabu's apple harvest into the sky. He flies after it, high over the autumn orchards, and then there is pie.
import {
  airBalloon, around, bead, block, both, box, cloud, cropped, disc, down, effect, egg, fence, filesOf, friend, glow, hill, house, icon,
  lighter, mountain, oval, picture, pivoted, place, posed, puffs, rainbow, ridge, rod, rounded, rows, school, several, shade, shadow,
  shape, sheet, sky, slab, solid, songs, stalk, standing, star, stroke, sun, swollen, tree, tuft, twinkle, windmill, without,
} from '../../../kit.mjs'
import { episode, H, W } from './episode.parts.mjs'

const [red, gold, teal, cream, wicker, ink] = ['#f4483f', '#ffcb3d', '#2fb8b0', '#fff6e3', '#e0a565', '#4a2f63']
const [dabu, mirel] = [friend('dabu'), friend('mirel')]

// ---- three kinds of apples, each around its middle
const fruit = (colour, leaf, ...marks) => rod('M0 -26Q0 -40 6 -46', '#8f5f42', 6) +
  place(solid(egg(0, 0, 15, 8), leaf), 20, -40, { turn: -22 }) +
  solid('M0 -26C16 -42 44 -32 42 0C40 26 22 44 0 37C-22 44 -40 26 -42 0C-44 -32 -16 -42 0 -26Z', colour, ...marks)
const apple = fruit(red, '#62c24e')
const golden = turn => disc(0, 0, 62, glow('#fffbd0')) + place(around(8, twinkle(0, -53, 8)), 0, 0, { turn }) +
  fruit(gold, '#8fdc6a', star(0, 5, 19, '#ffffff'))
const worm = rod('M28 -8Q46 -8 46 -26', '#b5e05a', 12) + bead(46, -32, 10, '#b5e05a') + both(s => disc(46 + s * 4, -34, 2, ink))
const rotten = fruit('#8f5fc9', '#a39a5e', oval(-27, 20, 10, 8, '#6f45a8'), oval(18, 30, 9, 7, '#6f45a8'), disc(28, -8, 9, '#55338a')) +
  worm + both(s => stroke(`M${-6 + s * 18} -8l${-s * 10} 6l${s * 10} 6`, '#ffffff', 4)) + stroke('M-19 20q4 -7 9 0t9 0t9 0', '#ffffff', 4)
const apples = (x, y, size, places) =>
  rows(places, (dx, dy, i) => place(apple, x + dx * size, y + dy * size, { size: size * 0.6, turn: i * 37 % 50 - 25 }))
const basket = (x, y, size, isFull = true) =>
  (isFull ? apples(x, y, size, [[0, -108], [-24, -90], [26, -92], [-46, -72], [0, -70], [46, -72]]) : '') +
  place(solid(rounded(14, [-72, -62], [72, -62], [56, 0], [-56, 0]), wicker,
    stroke(`M-70 -40H70M-70 -20H70${several(5, i => `M${i * 26 - 52} -60L${i * 21 - 42} 0`)}`, shade(wicker, 0.5), 3)) +
    block(-78, -70, 156, 17, 8, lighter(wicker)), x, y, { size })

// ---- the plane, around its middle, with the basket behind its pilot
const pilot = without(friend('dabu', { wears: { head: stroke('M-56 -196Q0 -218 56 -196', '#7a4d38', 9) +
  both(s => disc(s * 19, -208, 17, gold) + disc(s * 19, -208, 12, '#c9f0ff')) } }), 'legL', 'legR')
const plane = (beat, move = 'stand', moment = 0.1) => solid(rounded(14, [-140, -46], [-108, -46], [-76, 20], [-128, 26]), gold) +
  basket(-66, 22, 0.42) + (move ? rod(`M4 -22Q-22 ${-44 + beat * 6} -46 ${-38 - beat * 5}T-92 ${-52 + beat * 8}`, red, 13) +
    place(posed(pilot, move, moment), 14, 46, { size: 0.6 }) : '') + rod('M40 66L48 88', '#8f84b8', 7) + bead(48, 91, 15, '#5d5486') +
  disc(48, 91, 6, cream) + solid('M-136 12Q-90 4 -26 2Q14 24 56 0Q118 -2 122 36Q120 74 40 74Q-60 74 -136 28Z', teal,
    stroke('M-140 22Q-30 44 124 36', cream, 9), box(98, -10, 40, 90, 0, gold), several(5, i => disc(90, 6 + i * 14, 2.5, '#1d8f8a'))) +
  shape('M56 2L60 -24Q78 -18 84 3Z', '#e2f7ff', { see: 0.85 }) + solid(egg(6, 56, 56, 15), gold) + solid(egg(-118, 24, 28, 8), gold) +
  oval(131, 36, 9, 58, '#ffffff', { see: 0.45 }) + oval(131, 36, 6, [56, 34, 14][beat], '#ff8f6e') + bead(129, 36, 11, red)
// Plane and golden apples are so small that it can fly between the lanes: who steers nowhere picks nothing.
const inFlight = drawing => pivoted(place(drawing, 0, 0, { size: 0.68 }), { size: [232, 150] })
const reeling = beat => place(plane(beat, 'shake', 0.25 + beat * 0.15), 0, 0, { turn: beat * 3 - 3 }) +
  several(3, i => { const a = (i + beat / 3) * 2.094; return star(14 + 62 * Math.cos(a), -86 + 10 * Math.sin(a), 11, gold) })
const rush = beat => rows([[-60, -92, 110], [-146, -20, 130], [-40, 52, 170]], (x, y, long, i) =>
  stroke(`M${x - (beat + i) % 2 * 22} ${y}h${-long}`, ['#ff9fb5', '#fff08a', '#ffffff'][i], 13, 0.9)) +
  rows([[-110, -116], [-150, 26], [70, -70], [-20, 72]], (x, y, i) => twinkle(x + beat * 24, y, 10 + (beat + i) % 2 * 7, '#fff3a0'))
const fumes = turn => place(solid(puffs([[0, 0, 44], [-40, -14, 30], [38, -20, 32], [-26, 32, 28], [32, 28, 30], [0, -40, 28]]),
    '#c9a8ee') + stroke('M0 0q12 -12 20 4t-20 22t-26 -28t34 -26', '#8f5fc9', 6), 0, 0, { turn })

// ---- the land far below, on a golden afternoon: two screens wide, and its end fits its beginning
const leaves = ['#f5a83c', '#f2773f', '#ffc94d', '#e85d4a', '#a9cc52']
const appleTree = (x, y, size, i, isBare) => tree(x, y, size, leaves[i % 5]) +
  (isBare ? '' : place(rows([[-20, -58], [4, -80], [20, -54], [-4, -46]], (dx, dy) =>
      bead(dx, dy, 5, i % 5 === 3 ? '#ffe08a' : '#f2544f')), x, y, { size }))
const heaven = ['#3fa9f0', '#8fd3fb', '#ffe9c4', '#ffd9a8']
const farLine = { swing: 24, waves: 3 }, midLine = { swing: 20, waves: 2, from: 2 }, line = { swing: 14, waves: 3, from: 1 }
const [farCrest, midCrest, crest] = [ridge(2 * W, 428, farLine), ridge(2 * W, 486, midLine), ridge(2 * W, 84, line)]
/** Rows of trees that run over a hill, as they are planted. */
const grove = (crest, x, trees, size, deep, first) => rows([0, 1, 2], row => several(trees, i => {
  const at = x + (i + row * 0.5) * 62 * size
  return appleTree(at, crest(at) + 14 + row * deep, size * (1 + row * 0.12), first + i + row)
}))
/** What reaches over one end comes in at the other. */
const wrapped = drawing => rows([0, -2 * W, 2 * W], x => place(drawing, x, 0))
const geese = (x, y) => rows([[0, 0], [-30, 14], [-60, 28], [-26, -16], [-54, -30]], (dx, dy) =>
  stroke(`M${x + dx - 12} ${y + dy - 6}q8 -4 12 5q4 -9 12 -5`, '#ffffff', 4))
const bale = (x, y, size) => place(oval(4, 1, 34, 6, '#4b3a63', { see: 0.15 }) + block(-6, -42, 40, 42, 18, '#f5c65c') +
  bead(-8, -21, 21, '#ffdf8a') + stroke('M-8 -21m-11 0a11 11 0 1 0 11 -11', '#dda544', 3), x, y, { size })
const far = sky(2 * W, H, heaven) + rainbow(1500, 470, 300, 0.45) +
  wrapped( rows([[120, 400, 2.6], [330, 420, 2], [760, 390, 2.9], [1010, 424, 2], [1320, 408, 2.4], [1760, 396, 2.9], [1950, 426, 1.8]],
    (x, y, size) => cloud(x, y, size, '#fff6ea')) + geese(560, 120) + geese(1640, 90) +
    rows([[250, 1.5], [470, 1.05], [930, 1.4], [1180, 1], [1600, 1.55], [1830, 1]], (x, size) => mountain(x, 470, size, '#a9b4ee'))) +
  hill(2 * W, H, 428, ['#f3e08a', '#d3d878'], farLine) + rows([[60, 5], [560, 7], [1010, 5], [1420, 7], [1780, 4]], (x, trees, i) =>
    grove(farCrest, x, trees, 0.32, 8, i)) + rows([[420, 0.42, windmill], [1300, 0.4, windmill]], (x, size, draw) =>
      draw(x, farCrest(x) + 8, size)) + hill(2 * W, H, 486, ['#d6e070', '#a8cd5c'], midLine) +
  rows([[150, 6], [1060, 5], [1560, 7]], (x, trees, i) => grove(midCrest, x, trees, 0.56, 14, i + 2)) +
  rows([[640, 0.5], [730, 0.42], [890, 0.5]], (x, size, i) =>
    house(x, midCrest(x) + 16, size, { tiles: ['#ff7b6b', '#f59652', '#c98ae0'][i] })) +
  school(812, midCrest(812) + 12, 0.42, { tiles: '#e8664f' }) + fence(930, midCrest(960) + 20, 6, 0.6)
const sunflowers = wrapped(rows([40, 420, 580, 940, 1120, 1330, 1700, 1960], (x, i) =>
    rows([-34, 30, 0], (dx, k) => place(stalk(30), x + dx * 1.2, 190, { size: 1.5 }) +
      icon('sunflower', x + dx * 1.2, 150 + k % 2 * 8 - i % 3 * 5, 46 + k * 5, { turn: dx / 3 }))))
// They stand near the lower edge, so that the low clouds are seen to drift between them and the plane.
const orchards = hill(2 * W, 174, 84, ['#c5e069', '#94cc55'], line) +
  several(34, i => tuft(20 + i * 60, 120 + i * 37 % 50, 0.9, '#7fbb48')) +
  rows([330, 372, 1170, 1500], (x, i) => bale(x, crest(x) + 26 + i % 2 * 8, 0.6)) + fence(480, 124, 12, 0.62) +
  fence(1620, 124, 10, 0.62) + rows([80, 190, 640, 760, 1000, 1290, 1400, 1800, 1920], (x, i) =>
    appleTree(x, crest(x) + 34 + i % 2 * 6, 0.72 + i % 3 * 0.07, i)) +
  rows([[250, 0.5], [860, 0.42], [1470, 0.5]], (x, size) => basket(x, crest(x) + 44, size)) + sunflowers

// ---- the farm, for the film and the ending
const farm = isBare => sky(W, 420, heaven) + sun(860, 100, 38) + cloud(330, 110, 0.8) +
  hill(W, H, 310, ['#dfe6b0', '#cfe0a5'], { swing: 20 }) + windmill(640, 345, 0.75) + house(390, 370, 0.9) +
  hill(W, H, 376, ['#cfe27e', '#9fce5f'], { swing: 12, from: 2 }) + fence(700, 410, 9) + appleTree(110, 450, 3.2, 0, isBare) +
  appleTree(930, 450, 2.9, 2, isBare) + several(9, i => tuft(40 + i * 118, 520 + i * 37 % 80, 1.2) +
    icon('fallen-leaf', 90 + i * 110, 470 + i * 53 % 130, 26, { turn: i * 70 }))
const gust = rows([[180, 250], [330, 150], [420, 310]], (x, y) =>
  stroke(`M${x} ${y}q120 20 240 -30c50 -24 20 -76 -14 -50`, '#ffffff', 9, 0.85)) +
  apples(0, 0, 1.3, [[400, 280], [440, 200], [510, 225], [500, 130], [590, 150], [640, 85], [380, 110]])
const pie = (x, y) => place(solid(rounded(10, [-84, -26], [84, -26], [66, 0], [-66, 0]), '#8fb8f5') +
  solid('M-84 -26Q0 -100 84 -26Z', '#e8664f', stroke(several(5, i => `M${i * 36 - 100} -20l50 -50M${i * 36 - 44} -20l-50 -50`),
      '#ffd48a', 9)) + several(9, i => bead(i * 21 - 84, -26, 12, '#f7c372')), x, y)
const table = shadow(512, 450, 120) + both(s => block(504 + s * 86, 380, 16, 70, 6, wicker)) +
  solid(slab(394, 356, 630, 398, 12), '#ffffff', several(6, i => box(404 + i * 39, 350, 20, 50, 0, '#ff9f9f')))

export default {
  game: [6, 11],
  tile: place(plane(0), 61, 62, { size: 0.34 }) + place(apple, 92, 30, { size: 0.3 }),
  files: lang => ({
    ...episode({
      title: lang('날아간 사과를 잡아라', 'The flying apples'),
      music: songs.meadow,
      shots: () => [
        [farm() + shadow(620, 540, 100) + basket(620, 540, 1.3) + standing(dabu, 370, 545, 1.5, 'wave'),
          lang('사과를 다 땄다! 파이를 구워야지.', 'So many apples! I\'ll bake a pie.'), 'dabu'],
        [farm(true) + gust + shadow(620, 540, 100) + basket(620, 540, 1.3, false) + standing(dabu, 330, 545, 1.5, 'surprise'),
          lang('어머나, 바람에 사과가 다 날아가요!', 'Oh no! The wind blows them all away!')],
        [far + place(orchards, 0, H - 174) + place(plane(0, 'wave'), 400, 290, { size: 1.7, turn: -8 }) +
          apples(0, 0, 1.6, [[450, 170], [510, 110], [530, 200]]),
          lang('비행기를 타고 쫓아가자!', 'Into the plane, and after them!'), 'dabu'],
      ],
      stages: [lang('비행기를 끌어서 빨간 사과를 모아 주세요! 보라색 사과는 피해요.', 'Drag the plane and catch the red apples! Keep away from the purple ones.')],
      ending: [
        farm() + table + pie(512, 358) + standing(dabu, 270, 450, 1.2, 'wave') + standing(mirel, 750, 450, 1.15, 'wave') +
          shadow(134, 600, 110) + place(plane(0, null), 130, 520, { size: 0.76 }) +
          shadow(890, 590, 90) + basket(890, 590, 1.05),
        lang('사과를 모두 찾아서 파이를 구웠어요!', 'All the apples are back. Time for pie!'),
      ],
    }),
    'apple_bg.jpg': picture(2 * W, H, far),
    'apple_a_1.png': cropped(picture(2 * W, 174, orchards)),
    'game_fly_2.mp3': effect(({ scene, known }) => scene([0, known('bump')], [0.3, known('wrong')])),
    'game_fly_3.mp3': effect(({ scene, known }) => scene([0, known('sparkle')], [0.2, known('whee')])),
    'game_fly_5.mp3': effect('pop'),
    'data_item.plist': sheet({
      'apple_a_2.png': pivoted(place(cloud(0, 0), 0, 20, { see: 0.85 })),
      'apple_a_3.png': pivoted(airBalloon(0, 90, 0.85, ['#ff9fb5', '#fff3d9']) +
        both(s => stroke(`M${s * 22 - 9} -34q9 -11 18 0`, ink, 4) + oval(s * 38, -22, 9, 6, '#ff7d9c', { see: 0.6 })) +
          stroke('M-9 -22q9 10 18 0', ink, 4)),
      ...filesOf([0, 1, 2], beat => ({
        [`apple_b_${beat + 1}.png`]: inFlight(plane(beat)),
        [`apple_b_${beat + 4}.png`]: inFlight(reeling(beat)),
      })),
      ...filesOf([0, 1], beat => ({
        [`apple_b_${beat + 7}.png`]: pivoted(place(rush(beat), 0, 0, { size: 0.62 })),
        [`apple_b_${beat + 9}.png`]: pivoted(fumes(beat * 40)),
        [`apple_c_${beat + 2}.png`]: pivoted(place(golden(beat * 22.5), 0, 0, { size: 0.83 }), { size: [108, 108] }),
      })),
      'apple_c_1.png': pivoted(swollen(apple, 3, '#ffffff') + apple),
      'apple_c_4.png': pivoted(rotten),
      'apple_d_1.png': picture(370, 50, block(2, 2, 366, 46, 23, wicker), box(11, 9, 348, 28, 14, cream)),
      'apple_d_2.png': picture(340, 50, box(0, 12, 340, 22, 11, down('#ff8a75', red)), stroke('M12 18H328', '#ffffff', 3, 0.5)),
      'apple_d_3.png': pivoted(basket(0, 36, 0.6)),
    }),
  }),
}
