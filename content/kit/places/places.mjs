// Forty places as large as the screen, by name: placeCalled('barnyard'). Their fronts are bare, for those who play there:
// feet stand at 440.
import { bunting, door, fence, house, streetLamp, townHouse, windmill } from './buildings.mjs'
import { egg, rounded, slab, white } from '../cast/features.mjs'
import { books, clock, counter, frame, fridge, jar, lamp, plant, rug, shelf, towelRail, window, wood } from './furniture.mjs'
import { walls } from './indoors.mjs'
import {
  bush, cloud, fir, flower, greens, hill, lawn, lilyPad, mountain, mushroom, palm, pond, posy, reeds, rock, scattered, shadow, skies,
  sky, stars, sun, tree, tuft, twinkle,
} from './nature.mjs'
import { meadow, road, sea, town } from './outdoors.mjs'
import { icon } from '../things/props.mjs'
import { box, disc, down, glow, lighter, oval, place, rows, several, shape, star, stroke } from '../drawing/shapes.mjs'
import { bead, block, rod, solid } from '../drawing/solid.mjs'

const w = 1024, h = 614, pastels = ['#ffd0a8', '#d6ccff', '#ffd6e4', '#bfe8d4']

const land = (time, far, near, ...between) => sky(w, 340, skies[time]) + (time === 'evening' ? sun(740, 170, 36) : sun(330, 78, 32)) +
  cloud(90, 110, 0.6) + cloud(560, 70, 0.7) + cloud(850, 120, 0.55) + hill(w, h, 268, far, { swing: 16, waves: 1.6 }) + between.join('') +
  hill(w, h, 336, near, { swing: 8, waves: 1, from: 2 })
const green = (time, ...between) => land(time, greens.far, greens.near, ...between) + lawn(22, { y: 370, w, h: 230 })
const indoors = (wall, more, ...furniture) => walls(w, h, 350, wall, more) + furniture.join('')

const square = () => green('morning') + several(8, i => townHouse(i * 146, 352, 0.9, { colour: pastels[i % 4], floors: 2 + i % 2 })) +
  box(0, 0, w, 350, 0, white, { see: 0.4 }) + box(0, 350, w, 264, 0, down('#fbe7c6', '#f0cf9e')) +
  scattered(34, { y: 380, w, h: 220 }, (x, y, near) => oval(x, y, 24 * near, 7 * near, '#e9c48f'))
const barn = (x, y) => place(shadow(0, 0, 110) +
  solid(rounded(8, [-90, 0], [-90, -96], [-56, -150], [0, -174], [56, -150], [90, -96], [90, 0]), '#f07f72') +
  rod('M-100 -90L-60 -156L0 -182L60 -156L100 -90', '#fff4e6', 12) + box(-40, -84, 80, 82, 4, '#d9625c', { line: white, width: 6 }) +
  stroke('M-40 -84L40 -2M40 -84L-40 -2', white, 6) + disc(0, -126, 15, '#ffe9a8', { line: white, width: 5 }), x, y)
const hay = (x, y, size) => place(shadow(0, 0, 56) + solid('M-54 0Q-56 -78 0 -80T54 0Z', '#ffd970',
  stroke('M-26 -50l-8 24M4 -62v26M28 -42l8 22M-6 -24v16', '#e8b64c', 4)), x, y, { size })
const farm = time => green(time, windmill(900, 290, 0.7)) + barn(150, 340) + fence(250, 350, 36, 1) + hay(985, 400, 1.1)
const acacia = (x, y, size) => place(rod('M0 0Q4 -40 -4 -76M0 -36Q20 -52 30 -78M-2 -50L-34 -78', '#b98a5e', 9) +
  solid(egg(-22, -88, 50, 16), '#9cc75a') + solid(egg(24, -98, 54, 18), '#aed464'), x, y, { size })
const plain = time => land(time, ['#f3e3a0', '#e8d384'], ['#f7dc8c', '#eec46a'], time === 'evening' ? '' : mountain(740, 272, 0.9), acacia(470, 290, 0.6)) +
  acacia(70, 360, 2) + acacia(980, 350, 1.4) + scattered(20, { y: 370, w, h: 230 }, (x, y, near) => tuft(x, y, near, '#cfae4c'))
const thicket = (leaves, grows) => box(0, 0, w, 360, 0, down(lighter(leaves, 0.55), lighter(leaves, 0.85))) +
  several(7, i => grows(i * 165 + 20, 330, 2.2 + i % 2 * 0.6, lighter(leaves, 0.5))) + hill(w, h, 330, greens.near, { swing: 8 }) +
  several(8, i => bush(i * 150, 350, 1.4, { leaves: lighter(leaves, 0.3) })) + lawn(16, { y: 380, w, h: 220 })
const jungle = () => thicket('#45b882', (x, y, size) => place(palm(0, 0, size), x, y, { see: 0.4 })) +
  rows([[40, 130], [300, 70], [560, 50], [820, 80]], (x, sag) => rod(`M${x - 140} -10Q${x} ${sag * 2} ${x + 150} -10`, '#5cb86e', 7) +
    icon('hibiscus', x, sag - 4, 40))
const forest = () => thicket('#6cc24e', tree) + mushroom(40, 520, 1.5) + mushroom(84, 536, 1) + mushroom(985, 540, 1.4)
const weed = (x, y, tall, colour) => rows([-16, 0, 18], (dx, i) =>
  rod(`M${x + dx} ${y}q-18 ${-tall / 6} 0 ${-tall / 3}t0 ${-tall / 3}${i === 1 ? `t0 ${-tall / 3}` : ''}`, colour, 11))
const seabed = (top, low) => box(0, 0, w, h, 0, down(top, low, low)) +
  rows([120, 400, 700], x => shape(`M${x} 0h90l150 400h-170Z`, white, { see: 0.1 })) +
    hill(w, h, 350, [lighter(low, 0.2), low], { swing: 26, waves: 2.4 }) +
  hill(w, h, 400, ['#fdeab8', '#ecce94'], { swing: 10, waves: 2 }) + weed(34, 440, 260, '#5cd0a0') + weed(990, 450, 220, '#7fd88a') +
    rock(950, 520, 1.5) +
  scattered(14, { y: 30, w, h: 300 }, (x, y, near) => disc(x, y, 9 * near, 'none', { line: white, width: 2.5, see: 0.5 }))
const winter = time => land(time, ['#e6f1ff', '#d3e4fb'], ['#ffffff', '#dbe9fb'], house(760, 290, 0.6, { lit: true }),
  rows([430, 500, 900], x => fir(x, 300, 0.9, { snow: true }))) + fir(40, 380, 2.2, { snow: true }) + fir(995, 390, 1.8, { snow: true }) +
  scattered(46, { y: 0, w, h: 420 }, (x, y, near) => disc(x, y, 4 * near, white))
const weather = (x, colours, falling) => block(x - 96, 64, 192, 172, 18, white) + box(x - 84, 76, 168, 144, 10, down(...colours)) +
  scattered(14, { x: x - 74, y: 88, w: 148, h: 110 }, falling) + stroke(`M${x} 76v144M${x - 84} 148h168`, white, 7)
const snowing = x => weather(x, ['#9fd0fa', '#e6f3ff'], (x, y) => disc(x, y, 4, white))
const raining = x => weather(x, ['#9aaed6', '#cfdcf0'], (x, y) => stroke(`M${x} ${y}l-4 13`, white, 3))
const dusk = x => weather(x, ['#6f6cc8', '#ffb9ac'], (x, y) => twinkle(x, y, 6, '#fff6c4'))
const festive = wall => indoors(wall, { paper: 'dots' }, bunting([0, 20], [512, 20], 34, 1.4), bunting([512, 20], [1024, 20], 34, 1.4),
  scattered(26, { y: 110, w, h: 190 }, (x, y, _, i) => star(x, y, 6, ['#ffd23e', '#7fd8c0', '#ff9fc0'][i % 3])))
const blooming = time => green(time) + fence(0, 346, 48, 1.1) +
  several(15, i => i % 2 ? flower(i * 72, 362, 1.3, '#ffd6e4') : flower(i * 72 + 8, 358, 1.1, '#fff3b0')) + posy(50, 590, 1.9) +
    posy(980, 594, 1.7, 2)
const curtain = () => solid('M-10 -10H150Q140 210 50 300Q84 360 76 420H-10Z', '#f0707f',
  stroke('M40 0Q44 200 20 296M96 0Q90 190 36 296', '#d9566e', 6))

const controlTower = (x, y) => place(block(-36, -150, 72, 150, 10, '#fff6ee') +
  rows([-118, -70], at => block(-36, at, 72, 22, 3, '#ff7b6b')) + block(-56, -196, 112, 60, 14, '#a8e0ff') + rod('M-20 -190v48M20 -190v48', white, 5) +
  block(-64, -146, 128, 16, 8, '#a184f0') + block(-66, -208, 132, 20, 10, '#a184f0') + door(28, 40, '#5aa9f5'), x, y)

const all = {
  market: square,
  vegetablePatch: () => green('morning', house(130, 300, 0.7)) + fence(240, 346, 38),
  picnic: () => meadow(w, h, { time: 'evening', horizon: 270 }),
  kitchen: () => indoors('#ffe2b0', { tiled: 220 }, fridge(60, 376), window(620, 120, { w: 200, h: 120 }), lamp(330, 0),
    shelf(880, 150, { w: 170, on: jar(-44, 0) + jar(6, 0, { colour: '#ffd166' }) + plant(54, 0, { size: 0.5 }) })),
  barnyard: () => farm('morning'),
  farmAtDusk: () => farm('evening'),
  pasture: () => green('day', rows([420, 480, 760], x => tree(x, 296, 0.7, '#93d276'))) + fence(0, 346, 48, 1, '#f0cfa0') + tree(990, 370, 2),
  pond: () => green('day', tree(880, 310, 1.5)) + pond(630, 390, 2) + reeds(290, 380, 1.6) + reeds(970, 390, 1.8) + lilyPad(540, 350, 1.2),
  savanna: () => plain('morning'),
  savannaAtDusk: () => plain('evening'),
  waterhole: () => plain('day') + pond(620, 410, 2.4) + reeds(990, 470, 1.7),
  jungle,
  cave: () => forest() + solid('M380 372Q390 110 620 104T870 372Z', '#c3bcd6') +
    shape('M480 374Q490 176 622 176T764 374Z', down('#7a6e9c', '#a398bd')),
  wood: forest,
  beach: () => sea(w, h, { horizon: 220, shore: 360 }),
  beachAtDusk: () => sea(w, h, { horizon: 220, shore: 360, time: 'evening' }),
  reef: () => seabed('#8fe6f5', '#5cc4e8'),
  deep: () => seabed('#62b8f0', '#5c92dc'),
  lane: () => road(w, h, { horizon: 230, kerb: 370 }),
  town: () => town(w, h, { kerb: 350 }),
  airfield: () => green('day', controlTower(126, 330)) +
    box(0, 384, w, 110, 0, down('#bcc0dc', '#a9add0')) + several(9, i => box(i * 124, 452, 64, 8, 4, white, { see: 0.7 })) +
    several(12, i => bead(i * 92 + 8, 382, 6, '#ffd23e')),
  moon: () => sky(w, h, skies.night) + stars(w, 320) + icon('globe-showing-asia-australia', 800, 100, 110) +
    hill(w, h, 350, ['#fdf2c4', '#e6d49c'], { swing: 16, waves: 0.5 }) +
    scattered(9, { y: 380, w, h: 220 }, (x, y, near) => oval(x, y, 40 * near, 11 * near, '#dcc68a', { line: '#fff8dc', width: 3 })),
  wardrobe: () => indoors('#e0d2fa', { paper: 'dots' }, snowing(620),
    solid(slab(-20, 70, 150, 372, 18), '#ffc4cf', stroke('M64 80V360', '#e89fb2', 4)),
    bead(50, 220, 7, white), bead(80, 220, 7, white), clock(860, 130), rug(620, 440, { w: 720, colour: '#fff0b8' })),
  hall: () => indoors('#c8ecdc', {}, snowing(820), solid(slab(20, 70, 190, 356, 60, 4), '#f0b080'), bead(164, 230, 9, '#ffd166'),
    block(360, 120, 280, 20, 9, wood), several(4, i => bead(398 + i * 68, 132, 9, '#ff9fa8')), rug(620, 440, { w: 720 })),
  snow: () => winter('day'),
  snowAtDusk: () => winter('evening'),
  party: () => festive('#ffd6e4'),
  partyAtDusk: () => festive('#dcc8fa') + disc(620, 250, 260, glow('#fff6c4')),
  playroom: () => indoors('#ffe9a8', {}, raining(640), shelf(880, 170, { w: 170, on: books(-30, 0) + icon('yo-yo', 48, -24, 46) }),
    frame(360, 130), rug(620, 440, { w: 720, colour: '#a8e6d4' })),
  craftTable: () => indoors('#ffe9a8', {}, raining(160), frame(500, 120), frame(640, 100, { shows: icon('rainbow', 0, 0, 48) }),
    frame(780, 124, { shows: icon('sun', 0, 0, 48) })),
  stage: () => indoors('#9a8fe0', { paper: 'dots' },
    rows([390, 620, 850], x => shape(`M${x - 20} 0h40l100 440h-240Z`, '#fff6c4', { see: 0.3 }) +
      oval(x, 440, 120, 26, '#fff6c4', { see: 0.6 })), curtain(), place(curtain(), w, 0, { flip: true }),
    several(12, i => solid(egg(i * 93, 0, 54, 44), '#ff8590'))),
  shower: () => rows([['#8fa6d8', '#cdd8ee'], ['#5cbcff', '#dff5ff'], ['#8cc2ee', '#ece4ff']], (top, low, i) =>   // then sun, then a rainbow
    box(i * 342, 0, 342, 420, 0, down(top, low))) + stroke('M342 0V420M684 0V420', white, 8) + hill(w, h, 392, greens.near, { swing: 10 }) + lawn(20, { y: 420, w, h: 180 }) +
    solid(egg(625, 484, 90, 16), '#c99468') + icon('seedling', 625, 440, 90),
  wayHome: () => green('evening', rows([310, 760, 820], x => fir(x, 296, 0.8))) + tree(30, 380, 2.2) +
    box(0, 410, w, 80, 0, down('#fbe7c6', '#f0cf9e')) + streetLamp(995, 420, 1.7, { lit: true }),
  dream: () => sky(w, h, skies.night) + stars(w, 380) + several(7, i => cloud(i * 180 - 20, 470, 2, '#c9c4fa')) +
    box(0, 500, w, 114, 0, '#bdbaf5') + several(6, i => cloud(i * 210, 600, 1.8, '#aaa6e6')),
  flowerBed: () => blooming('morning'),
  gardenAtDusk: () => blooming('evening') + bunting([0, 30], [1024, 30], 40, 1.3),
  lounge: () => indoors('#ffe0c2', {}, dusk(620), lamp(330, 0), plant(40, 380, { size: 1.4 }), frame(880, 130), rug(620, 440, { w: 720 })),
  bathroom: () => indoors('#bfe8f5', { tiled: 190, ground: '#ccd8f5', paper: 'dots' }, towelRail(860, 110),
    rug(620, 440, { w: 720, colour: '#fff0b8' }),
    scattered(12, { y: 40, w, h: 200 }, (x, y, near) => disc(x, y, 14 * near, white, { see: 0.6 }))),
  nursery: () => indoors('#aaa6e6', { paper: 'dots', ground: '#d6b4a8' }, lamp(330, 0),
    counter(60, 376, { doors: 2, size: 0.8, colour: '#ffb3c7' }),
    scattered(12, { y: 30, w, h: 240 }, (x, y) => twinkle(x, y, 9, '#fff6c4')), rug(620, 440, { w: 720, colour: '#c9c4fa' })),
  night: () => sky(w, 400, skies.night) + stars(w, 260) + hill(w, h, 320, ['#5a72b4', '#4a5ea3'], { swing: 18 }) +
    house(70, 330, 0.7, { lit: true }) +
    hill(w, h, 372, ['#4c86a0', '#35618a'], { swing: 8 }) + tree(990, 400, 2, '#4a94a0'),
}

export const placeCalled = name => all[name]()
