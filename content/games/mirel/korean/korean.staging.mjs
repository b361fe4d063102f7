// How each page of each story shows its sentence: page(set, friends, ...its three words).
//
// A friend is [name, x, feet, size, { does, flip, sits, isBare, z }]; the first is the hero, who does what the page says.
// A word is [x, foot, its greater extent, { turn, flip, does, z, hangs, still, tag }], or is `held` or `worn` by the hero.
// Its tag lies below it unless told. A set is a drawing, or [behind, in front of] everybody. The text begins at 495.
import {
  basin, bead, bench, block, box, cloud, counter, disc, down, friend, icon, lilyPad, moon, oval, place, posed, rock, rod, rounded, rows, several,
  shelf, slab, solid, stove, stroke, white, winterCoat, within, wood,
} from '../../../kit.mjs'
import {
  blanket, bubbleHelmet, clothesRail, crate, dashes, dresser, glitter, hanger, laidTable, nest, notes, perch, plate, ripple, slope, snore,
  softCloud, soil, soupPot, sprig, stall, steam, stump, thought, vine, web,
} from '../../../kit/places/stagecraft.mjs'
import { ripe, scarf, shell } from './korean.creatures.mjs'

const page = (set, friends, ...things) => ({ set: [set].flat(), friends: Array.isArray(friends[0]) ? friends : [friends], things })
const held = (extent, tag, more) => ({ on: 'hand', extent, tag, ...more })
const worn = (on, y, extent, tag, more) => ({ on, y, extent, tag, ...more })
const hangs = { hangs: true }, fixed = { hangs: true, still: true }, flip = { flip: true }, sits = { sits: true }
const tag = (x, y, more) => ({ tag: [x, y], ...more })
const onCrate = (x, extent) => [x, 296, extent, tag(x, 400, hangs)]
const crates = (x, ...goods) => rows(goods, (kind, i) => crate(x + (i - 1) * 172, 368, kind))
const basket = { carries: icon('basket', 0, 26, 92) }, diver = { wears: bubbleHelmet, hangs: true }
const openDoor = solid(slab(20, 70, 190, 356, 60, 4), '#bfe0ff', box(0, 290, 200, 80, 0, white),
  rows([[60, 120], [120, 100], [160, 160], [90, 190], [140, 240], [60, 260], [110, 290]], (x, y) => disc(x, y, 5, white))) +
  solid(rounded(6, [16, 100], [68, 62], [68, 382], [16, 356]), '#f0b080') + bead(56, 236, 8, '#ffd166')
const atWindow = within('M500 64H620V197H500Z', place(posed(friend('mirel')), 560, 262, { size: 0.52 })) +
  stroke('M560 64V197M500 131H620', '#fff6ea', 8)
/** A bamboo basket over a pot; what is steamed lies in it. */
const steamer = (x, y) => rod(`M${x - 54} ${y - 14}H${x + 54}`, '#f08a8a', 8) + solid(slab(x - 44, y - 24, x + 44, y, 8), '#ff9f9f') +
  solid(slab(x - 54, y - 52, x + 54, y - 20, 8), '#e3b577', several(6, i => box(x - 42 + i * 16, y - 52, 3, 32, 0, '#c9935a'))) +
  oval(x, y - 52, 54, 11, '#f0cb94', { line: '#c9935a', width: 2 }) + oval(x, y - 51, 45, 7, '#fff6e3')
const moonward = (x, y) => thought(x, y, moon(0, 0, 40))

/** Its ears sit beside the stalk, and its flower on top. */
const corn = x => rod(`M${x} 416V176`, '#68c963', 11) + stroke(`M${x} 178l-16 -26M${x} 178v-34M${x} 178l16 -26`, '#f2c14e', 6) +
  rows([[390, -1], [366, 1], [262, -1], [226, 1]], (y, s) =>
    solid(`M${x} ${y}Q${x + s * 12} ${y - 66} ${x + s * 72} ${y - 44}Q${x + s * 30} ${y - 38} ${x} ${y + 14}Z`, '#68c963'))

const market = [
  page(stall(690, '#ff8f8f') + crates(690, 'red-apple', 'grapes', 'banana'), ['mirel', 270, 474, 1.1, { ...basket, does: 'stand' }],
    onCrate(518, 72), onCrate(690, 84), onCrate(862, 84)),
  page(stall(330, '#6fcf9a') + crate(156, 368, 'strawberry') + crate(504, 368, 'tangerine') + plate(330, 366, 76),
    ['mirel', 770, 474, 1.15, basket],
    onCrate(156, 60), [330, 360, 130, tag(330, 400)], onCrate(504, 62)),
  page(stall(690, '#ffc15e') + ripe(crate(520, 368, 'peach')) + crate(868, 368, 'lemon'), ['mirel', 220, 474, 1.2, { does: 'shake' }],
    onCrate(520, 70), [694, 366, 160, tag(694, 400)], held(64, [336, 440])),
  page(vine(640, 410, 'herb') + vine(880, 430, 'tomato') + soil(250, 462, 400) + rows([100, 160, 400], x => icon('seedling', x, 432, 60)),
    ['mirel', 290, 466, 1.1, { does: 'hop' }], held(96, [450, 440], { turn: -30 }), [640, 330, 100, hangs], [880, 330, 70, hangs]),
  page(soil(200, 446, 280) + icon('potato', 130, 432, 52) + icon('potato', 272, 436, 48) + crate(860, 450, 'brown-mushroom') + soil(660, 420, 170) +
    corn(606) + corn(700), ['mirel', 440, 474, 1.1, basket],
    [200, 446, 76], [640, 344, 104, hangs], [860, 378, 84, tag(860, 478, hangs)]),
  page(counter(800, 470, { size: 1.1 }) + stove(520, 470, { size: 1.15 }) + soupPot(520, 318) + steam(520, 190),
    ['mirel', 290, 474, 1.15, { does: 'stand' }],
    held(90, [400, 462]), [740, 334, 72], [870, 334, 92]),
  page(blanket(520, 436) + plate(520, 430, 80), [['mirel', 250, 450, 1.1, sits], ['dabu', 790, 450, 1.1, { ...sits, does: 'eat' }]],
    [400, 446, 62], [520, 424, 120], [646, 450, 80]),
]

const farm = [
  page(nest(440, 420) + dashes('M520 424Q580 390 620 440Q690 400 740 446Q780 424 820 446'), ['dabu', 250, 474, 1.05],
    [440, 414, 180, tag(430, 462, flip)], [590, 400, 110, tag(600, 262, { does: 'surprise' })], [870, 452, 84, { turn: 60 }]),
  page('', ['dabu', 130, 474, 1.05], [410, 400, 250], [610, 452, 170, { does: 'point' }], [840, 420, 270]),
  page(rock(480, 400, 2.6) + dashes('M240 480Q600 440 1020 470'), ['dabu', 880, 474, 1, flip],
    [190, 430, 190, flip], [480, 330, 160, hangs], [690, 440, 150, { does: 'hop' }]),
  page([lilyPad(640, 392, 3.4) + rock(800, 456, 2.6), ripple(460, 376, 76)], ['dabu', 170, 474, 1.1],
    [460, 384, 120, tag(460, 424, hangs)], [640, 394, 120], [800, 382, 120, hangs]),
  page(stump(640, 410) + rows([470, 540, 720, 790], (x, i) => icon('paw-prints', x, 462 - i % 2 * 10, 34, { turn: 80, see: 0.5 })),
    ['dabu', 150, 474, 1.05], [380, 446, 170], [640, 342, 150, tag(640, 424)], [880, 450, 110, { does: 'call' }]),
  page([stump(590, 440) + glitter(720, 320), icon('egg', 720, 384, 44)], ['dabu', 880, 474, 1.05],
    [340, 424, 300], [590, 372, 100, tag(590, 414)], [720, 456, 120, tag(720, 478)]),
  page([nest(520, 440) + glitter(520, 290), stroke('M478 418l14 14l14 -14l14 14l14 -14l14 14l14 -14q0 34 -42 34t-42 -34', '#f7b676', 14)],
    [['dabu', 150, 474, 1], ['gavi', 890, 474, 1]], [350, 440, 180, flip], [520, 440, 124, tag(520, 478, { does: 'cheer' })], [690, 446, 124]),
]

const wild = [
  page(rock(480, 410, 3) + snore(30, 170), ['fennic', 240, 474, 0.95],
    [480, 326, 190, tag(470, 396, hangs)], [640, 456, 180], [860, 440, 240]),
  page(snore(40, 190), ['fennic', 890, 474, 0.9], [230, 440, 380, flip], [470, 452, 200, flip], [690, 390, 230, flip]),
  page(perch(960, 440, 210, -290) + perch(60, 430, 170, 240), ['fennic', 400, 474, 0.95],
    [220, 262, 150, { ...hangs, does: 'dance' }], [640, 450, 200], [770, 232, 110, hangs]),
  page([snore(40, 180), ripple(420, 396, 86)], ['fennic', 140, 474, 1],
    [420, 410, 220, tag(410, 440, { ...hangs, does: 'dance' })], [660, 454, 290, hangs], [870, 330, 210, tag(900, 356)]),
  page(perch(470, 420, 190, 190) + snore(900, 200), ['fennic', 110, 474, 0.95],
    [320, 450, 210, { does: 'talk' }], [590, 232, 130, hangs], [810, 446, 250]),
  page(rock(900, 460, 2.4), ['fennic', 400, 474, 0.95], [190, 440, 240, flip], [622, 392, 230, { does: 'surprise' }], [900, 394, 96, hangs]),
  page(notes(440, 150), [['fennic', 110, 474, 0.9], ['sisel', 910, 474, 0.9]],
    [300, 440, 220, { does: 'dance' }], [510, 452, 250, { does: 'dance' }], [740, 430, 350]),
]

const sea = [
  page('', ['gavi', 260, 474, 1.1, { does: 'stand' }], held(116, [390, 470]), [560, 366, 170, hangs], [740, 276, 140, fixed]),
  page(rock(200, 420, 2.8), ['gavi', 800, 474, 1.15], [200, 344, 110, hangs], [420, 450, 80], [580, 420, 96]),
  page(dashes('M300 250Q500 330 700 220T1000 300'), ['gavi', 190, 360, 1, diver], [470, 220, 130, flip], [640, 390, 80], [810, 230, 150]),
  page(rock(230, 460, 3.6), ['gavi', 820, 400, 0.95, { ...diver, does: 'dangle' }], [230, 364, 200, tag(230, 430, hangs)],
    [440, 220, 160], [600, 350, 110]),
  page('', ['gavi', 130, 440, 0.85, diver], [380, 270, 220], [780, 330, 280], [560, 440, 150]),
  page(disc(820, 400, 90, '#fff6c4', { see: 0.5 }) + place(shell, 890, 380, { size: 0.36 }) + glitter(880, 310), ['gavi', 140, 460, 0.95, diver],
    [520, 230, 210, flip], [420, 450, 160, { does: 'point' }], [790, 450, 190]),
  page(glitter(520, 320), [['gavi', 410, 470, 1.1, { does: 'stand' }], ['mirel', 650, 470, 1.1]], [190, 446, 104], held(84, [526, 462]),
    [860, 446, 90]),
]

/** Where the rails end, at the height of a train's foot. The runway begins beyond their grass. */
const siding = y => box(0, y - 80, 456, 124, 0, down('#9bdb63', '#83ce59')) + block(-30, y - 24, 480, 40, 20, '#e6d2b0') +
  several(8, i => box(i * 52 - 4, y - 12, 28, 17, 4, '#b98a5e')) +
  rod(`M-10 ${y - 8}H424`, '#a9add0', 8) + rod(`M424 ${y}v-34`, wood, 12) + block(412, y - 46, 24, 22, 6, '#ff7b6b')
const toTheMoon = [
  page(moonward(398, 90), ['sisel', 240, 368, 1], [470, 452, 200], [660, 400, 130], [870, 452, 230]),
  page('', ['sisel', 90, 370, 0.8], [330, 452, 290], [600, 400, 200], [850, 452, 270]),
  page(rows([[20, 400], [330, 446], [560, 390]], (x, y) => stroke(`M${x} ${y - 70}h44m-60 24h56m-36 24h40`, white, 5, 0.8)),
    ['sisel', 930, 370, 0.8],
    [210, 410, 270, { does: 'drive' }], [480, 456, 190, { does: 'drive' }], [730, 410, 230, { does: 'drive' }]),
  page(soil(940, 380, 170), ['sisel', 100, 368, 0.9], [350, 452, 220], [530, 370, 250, { still: true }], [790, 390, 280, flip]),
  page(cloud(560, 230, 1.1) + cloud(860, 270, 0.9) + siding(452),
    ['sisel', 690, 392, 0.8], [270, 452, 280], [540, 190, 210], [830, 230, 190]),
  page(place(moon(0, 0, 36), 800, 62, { flip: true }),   // lit from the left, where the sun is
    ['sisel', 620, 392, 0.8], [280, 290, 230], [500, 180, 130], [790, 450, 330, { turn: -45 }]),
  page('', [['sisel', 340, 470, 0.9, { wears: bubbleHelmet }], ['fennic', 900, 470, 0.9, { wears: bubbleHelmet }]], [130, 450, 190], [540, 420, 330, { turn: -45 }], [750, 450, 130]),
]

// Mirel wears the things that are named, one after another.
const coat = { ...winterCoat('#f5c682', '#a8683f'), paws: '#a06be0', hat: icon('billed-cap', 0, -222, 104) }, boots = { shoes: '#7f9cf5' }
const forSledging = { ...coat, ...boots, body: coat.body + place(scarf, 0, -66, { size: 0.5 }) }
const clothes = [
  page(clothesRail(610, 450, 330) + hanger(530, 186) + hanger(690, 186) + dresser(910, 450, '#a8d8fa', 160), ['mirel', 270, 474, 1.1],
    [530, 330, 126, hangs], [690, 366, 150, hangs], [910, 354, 76]),
  page(clothesRail(330, 450, 230) + hanger(330, 186) + dresser(880, 450, '#a8d8fa') + glitter(620, 150), ['mirel', 620, 474, 1.2],
    [330, 380, 176, hangs], [880, 354, 76], worn('head', -232, 76, [760, 190])),
  page(dresser(420, 456, '#ffc4cf', 280), ['mirel', 740, 474, 1.15, { does: 'stand' }],
    [350, 358, 96, tag(350, 400)], [490, 358, 52, tag(490, 400)], held(116, [860, 470])),
  page(openDoor + hanger(466, 132) + dresser(290, 456, '#ffc4cf', 160) +
    rows([150, 200, 250], y => stroke(`M190 ${y}q60 -24 110 0t60 -14`, white, 6, 0.9)),
    ['mirel', 720, 474, 1.15], [466, 336, 186, hangs], worn('head', -222, 104, [860, 270]), [290, 358, 80, tag(290, 400)]),
  page(bench(700, 440, 3.2), ['mirel', 300, 474, 1.2, { over: coat }], worn('body', -66, 96, [160, 400]), [630, 356, 96, tag(620, 410, hangs)],
    [770, 356, 104, tag(780, 410, hangs)]),
  page(slope, ['mirel', 330, 292, 0.85, { ...sits, over: forSledging, hangs: true, does: 'stand' }],
    held(150, [550, 200], { lift: 56, turn: 14 }), [330, 322, 190, tag(296, 364, { ...fixed, flip: true, turn: -24 })], [830, 450, 240]),
  page('', [['mirel', 250, 474, 1.1, { over: { ...coat, ...boots } }],
    ['sisel', 850, 474, 1.05, { over: winterCoat('#b79cf5', '#f4574f') }]],
    [520, 284, 104, tag(650, 250, { ...fixed, z: 3 })], [520, 452, 300, { still: true }], [520, 416, 142, tag(660, 330, { ...fixed, z: 3 })]),
]

const birthday = [
  page(laidTable(680, 520, '#8fcbff') + plate(510, 366, 74) + plate(690, 366), ['dabu', 280, 474, 1.15], [510, 360, 110, tag(510, 404)],
    [690, 360, 84, tag(690, 404)], [850, 366, 90, tag(850, 404)]),
  page(laidTable(400, 400, '#ffb86b') + plate(310, 366, 76) + plate(490, 366) + stove(900, 470, { size: 1.1 }) + steamer(900, 329) +
    steam(900, 210),
    ['dabu', 720, 474, 1.15], [310, 360, 110, tag(310, 404)], [490, 360, 90, tag(490, 404)], [900, 281, 70, tag(900, 400)]),
  page(stall(690, '#ff9fd0') + crates(690, 'candy', 'cookie', 'chocolate-bar'), ['dabu', 240, 474, 1.15],
    onCrate(518, 70), held(64, [370, 440]), onCrate(862, 80)),
  page(laidTable(400, 560, '#c9b4ff') + plate(200, 366, 70) + icon('cooked-rice', 200, 326, 74), ['dabu', 810, 474, 1.15, { does: 'stand' }],
    [316, 400, 96, tag(304, 410, { turn: 134, hangs: true })], [436, 398, 110, tag(424, 410, { turn: 64, hangs: true })], [580, 366, 90, tag(580, 410)]),
  page(laidTable(680, 560, '#c9b4ff') + plate(490, 366) + plate(720, 366, 90) + thought(360, 140, icon('red-question-mark', 0, 0, 76)),
    ['dabu', 200, 474, 1.15], [490, 360, 76, tag(490, 404)], held(96, [310, 462], { lift: 24 }), [880, 366, 110, tag(880, 404)]),
  page(laidTable(540, 280, '#c9b4ff') + plate(540, 366, 90), [['dabu', 220, 474, 1.15], ['fennic', 930, 420, 0.9, { does: 'wave' }]],
    [540, 360, 160, tag(540, 404)], held(130, [410, 210], { lift: 64 }), [770, 452, 116]),
  page(laidTable(560, 360, '#ff9fc0') + plate(490, 366, 86) + plate(660, 366),
    [['dabu', 120, 474, 1.05], ['fennic', 850, 474, 1.15, { wears: icon('crown', 0, -232, 70) }]],
    [290, 452, 110], [490, 360, 156, tag(490, 404)], [660, 360, 90, tag(660, 404)]),
]

const toys = [
  page(dresser(880, 440, '#ffb3c7'), ['fennic', 290, 466, 1.1, sits], [470, 452, 84], [650, 440, 170, { does: 'sad' }], [880, 344, 120]),
  page(rows([[150, 440], [300, 384]], (x, y, i) => icon('puzzle-piece', x, y, 56, { turn: i * 70 })), ['fennic', 660, 474, 1.15],
    [240, 448, 110], [460, 448, 96], [900, 450, 170]),
  page(laidTable(650, 520, '#7fd8c0') + rows([560, 730], (x, i) => icon('admission-tickets', x, 350, 64, { turn: i * 20 - 10 })),
    ['fennic', 260, 474, 1.15],
    held(96, [400, 270], { lift: 30, turn: 180 }), [640, 372, 80, tag(630, 410)], [830, 372, 84, tag(830, 410, { turn: 70 })]),
  page(icon('artist-palette', 540, 450, 70), ['fennic', 370, 474, 1.1, { does: 'work' }], [160, 450, 110], held(96, [530, 290], { lift: 24, turn: 180 }),
    [790, 450, 290]),
  page(notes(700, 170) + notes(250, 190), ['fennic', 500, 464, 1.15], [270, 450, 140], held(110, [640, 446]), [830, 450, 210, { turn: -40 }]),
  page(notes(640, 170) + dresser(850, 450, '#ffd166', 130), ['fennic', 560, 470, 1.15], [280, 440, 250, { still: true }],
    [850, 354, 140, { turn: -40 }], held(66, [680, 446])),
  page(notes(560, 160), [['fennic', 385, 450, 1.1], ['gavi', 890, 474, 0.9]], [190, 452, 180, { does: 'cheer' }], [570, 452, 130], [740, 452, 120]),
]

const garden = [
  page(soil(540, 440, 220) + rock(740, 456, 2.4), ['gavi', 280, 474, 1.15], [540, 436, 110], [740, 392, 130, hangs], [910, 452, 110]),
  page('', ['gavi', 300, 474, 1], [160, 210, 170], [512, 210, 150], [856, 300, 290, tag(856, 300)]),
  page(soil(480, 450, 180) + icon('seedling', 480, 360, 190) + rock(290, 460, 2.4), ['gavi', 800, 474, 1.1],
    [270, 230, 120], [600, 220, 104], [290, 398, 112, hangs]),
  page(stump(850, 450) + soil(600, 450, 160) + rod('M600 446Q586 300 600 130', '#7fce54', 14) + sprig(600, 134) + sprig(596, 240),
    ['gavi', 430, 474, 0.95],
    [170, 430, 310], [662, 350, 130, tag(690, 374, hangs)], [850, 384, 130]),
  page(perch(950, 440, 330, -240) + web(800, 220) + stump(190, 440), ['gavi', 420, 466, 1.1, sits],
    [190, 374, 124], [800, 266, 130, hangs], [650, 452, 156]),
  page(soil(700, 450, 380) + perch(50, 430, 220, 200), ['gavi', 400, 474, 1], [190, 214, 84, flip], [590, 446, 120], [780, 446, 370]),
  page(soil(520, 450, 200), [['gavi', 280, 474, 1], ['dabu', 860, 474, 1]], [730, 200, 110], [520, 446, 360], [690, 450, 112]),
]

const home = [
  page('', ['sisel', 400, 474, 0.85, { does: 'stand' }], [700, 440, 420, tag(910, 300, { still: true })], held(92, [500, 462], { turn: 180, lift: 34 }),
    [700, 434, 170, tag(700, 462, { ...fixed, z: 3 })]),
  page(dresser(600, 440, '#9fdcc8', 240) + dresser(880, 450, '#ffc4cf', 130) + notes(880, 240),
    ['sisel', 270, 376, 0.9, { ...sits, hangs: true }],
    [270, 456, 260, { still: true }], [600, 344, 180, { still: true }], [880, 354, 80]),
  page(basin(820, 450, { size: 1.1 }) + shelf(640, 270, { w: 130 }), ['sisel', 310, 366, 1, { isBare: true, hangs: true, does: 'stand', z: 1 }],
    [350, 456, 400, { still: true }], [640, 270, 60, tag(640, 316, hangs)], held(84, [500, 190], { lift: 44 })),
  page(basin(200, 440) + rod('M850 270h90', '#c9cdf7', 9), ['sisel', 420, 474, 1.1], [200, 230, 170, tag(320, 110, fixed)],
    [720, 450, 220, { still: true }],
    [896, 316, 70, fixed]),
  page([dresser(640, 450, '#ffc4cf', 130), atWindow], ['sisel', 800, 474, 1], [350, 456, 400, { still: true }], [640, 354, 70], [560, 220, 170, fixed]),
  page(perch(900, 440, 180, -200, '#4a94a0'), [['mirel', 420, 474, 1, { does: 'walk' }], ['sisel', 150, 390, 0.6, { does: 'wave' }]],
    [290, 170, 130], [590, 130, 70], [760, 264, 110, hangs]),
  page(softCloud(400, 460, 1.7) + softCloud(640, 464, 1.7),
    [['sisel', 470, 362, 0.8, { ...sits, hangs: true }], ['mirel', 620, 362, 0.8, { ...sits, hangs: true }]],
    [170, 210, 150], [520, 450, 440, fixed], [860, 200, 84]),
]

export const stagings = [market, farm, wild, sea, toTheMoon, clothes, birthday, toys, garden, home]
