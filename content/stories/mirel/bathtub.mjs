// Uncle Lion washes his mane with the whole bottle, and his bath flies away. In the blue cape the child flies after it.
import {
  across, alive, around, bead, block, both, box, bush, cloud, cream, disc, down, egg, fence, friend, glow, gold, hill, holding, house, icon,
  lighter, looking, oval, place, plump, posed, posy, puffs, rod, rounded, rows, sailboat, scattered, several, shade, shadow,
  shape, sky, slab, solid, songs, spire, squash, stars, stroke, sway, together, townHouse, tree, tuft, white, within, wood,
} from '../../kit.mjs'
import { bottle, duck, lather } from '../../kit/things/washing.mjs'
import { jiggle, popsUp, softly, trembling, unseen } from '../manuscript.acting.mjs'
import { becomes, hero, keeps, story, toggles } from '../manuscript.mjs'
import { afloat, blueCape, captainBlue, comingRound, dressed, showing } from '../manuscript.scenery.mjs'

// ---- things -------------------------------------------------------------------------------------------------------------
const giant = (x, y, r) => place(disc(0, 0, r, glow(white), { see: 0.35 }) + disc(0, 0, r, across('#e8fbff', '#ffd9ee'), { see: 0.42 }) +
  disc(0, 0, r, 'none', { line: white, width: 5, see: 0.95 }) + stroke(`M${-r * 0.78} ${-r * 0.3}A${r * 0.84} ${r * 0.84} 0 0 1 ${-r * 0.3} ${-r * 0.78}`,
    white, r * 0.1) + stroke(`M${r * 0.84} ${r * 0.12}A${r * 0.86} ${r * 0.86} 0 0 1 ${r * 0.24} ${r * 0.82}`, '#ffa8d8', r * 0.07, 0.8) +
  stroke(`M${r * 0.7} ${r * 0.16}A${r * 0.72} ${r * 0.72} 0 0 1 ${r * 0.24} ${r * 0.68}`, '#9fe3ff', r * 0.06, 0.8), x, y)
const threeBubbles = giant(-128, -262, 84) + giant(126, -250, 72) + giant(6, -380, 132)
const heaps = (count, r, size) => around(count, i => lather(0, -r, size * (i % 2 ? 0.85 : 1), i))
const foamy = { some: place(heaps(9, 74, 0.62), 0, -166), much: place(heaps(11, 92, 0.95), 0, -168),
  great: place(heaps(13, 100, 1.15) + heaps(9, 128, 1), 0, -172) + lather(0, -316, 1.3) + lather(14, -362, 0.9, 1) + lather(4, -396, 0.5, 2) }
const fluff = shape(puffs(Array.from({ length: 15 }, (_, i) => [Math.sin(i * 0.419) * 112, -172 - Math.cos(i * 0.419) * 112, 36])), shade('#f59a3e', 0.5)) +
  place(shape(puffs(Array.from({ length: 15 }, (_, i) => [Math.sin(i * 0.419) * 110, -174 - Math.cos(i * 0.419) * 110, 33])) +
    puffs([[0, -172, 116]]), '#f9a548'), 0, 0) + place(around(24, i => stroke(`M0 ${-84 - i % 2 * 14}V-126`, i % 3 ? '#ffc272' : '#e88a34', 5)), 0, -172)

const mint = '#4fcabb'
const tubFront = both(s => bead(s * 96, 38, 15, gold)) + several(9, i => lather(i * 38 - 152, -88 - i * 5 % 3 * 6, 0.5 + i % 2 * 0.16, i)) +
  solid('M-160 -78H160Q156 30 84 32H-84Q-156 30 -160 -78Z', mint, stroke('M-170 -30q17 16 34 0t34 0t34 0t34 0t34 0t34 0t34 0t34 0t34 0t34 0', lighter(mint, 0.55),
    7)) +
  solid(slab(-172, -92, 172, -66, 13), white)
const gush = both(s => rod(`M${s * 9} 30Q${s * 14} 180 ${s * 30} 420`, '#8fdcff', 20)) + rod('M0 30V430', '#c9f2ff', 24) +
  rows([[-44, 150, 0.4], [40, 230, 0.5], [-30, 330, 0.5], [52, 370, 0.4]], (x, y, size) => lather(x, y, size))
const sail = rod('M146 -70V-350', wood, 12) + rod('M150 -336H268M150 -150H258', wood, 9) +
  solid('M146 -330H270Q340 -240 262 -154H146Q196 -240 146 -330Z', '#ffe27a', stroke('M140 -304H340M140 -284H340M140 -188H340', white, 9))
const inTub = (figure, more = {}) => {
  const sitting = dressed(figure, 'tub', tubFront, { on: 'all' })
  return { ...dressed(dressed(sitting, 'gush', more.gush ?? '', { on: 'all', under: 'cape' }), 'bubbles', more.bubbles ?? '', { on: 'all', under: 'gush' }),
    reach: 560 }
}
const lion = friend('lion'), soapy = dressed(lion, 'foam', foamy, { under: 'mouth' })
const lionInTub = inTub(soapy, { bubbles: { none: '', three: threeBubbles }, gush: { none: '', pours: gush, sail } })
const wriggling = { length: 0.5, ...looking('happy', 'open'), body: squash([1, 0.92, 1.05, 1]) }   // ready for the next tap at once
const flyingTub = does => showing('bubbles', 'three', showing('foam', 'much', afloat(does)))
const fluffy = dressed(lion, 'mane', fluff, { under: 'head' })

const showerCap = place(plump('M-60 0Q-74 -58 0 -64T60 0Z', '#ff9fc4') + rows([[-30, -26], [0, -44], [30, -26], [0, -14]], (x, y) => disc(x, y, 7, white)) +
  rod('M-62 0Q0 -14 62 0', white, 13), 0, -196)
const koala = friend('koala', { wears: { head: showerCap }, eyes: 'glasses' })
const keeper = holding(koala, icon('soap', 0, 0, 70))

const theDuck = posed(duck, 'stand')
const me = hero('elephant'), { captain, before, changes } = captainBlue(me)
const withDuck = dressed(captain, 'duck', place(theDuck, 4, -232, { size: 0.72 }))
const flying = (at, says, more) => ({ at, is: withDuck, flies: true, does: afloat('wave'), tap: afloat('cheer'), says, ...more })

const bunny = '#ff9fb8'
// A bunny slipper, its toe to the left.
const slipper = solid('M-78 -6Q-88 -46 -48 -54Q-10 -56 14 -34L78 -24Q92 0 76 6H-66Q-76 6 -78 -6Z', bunny) + rod('M8 -40Q44 -12 82 -28', white, 17) +
  rows([[-62, -30], [-34, 4]], (x, turn) => place(solid(egg(0, -24, 11, 28), bunny, oval(0, -22, 5, 18, '#ffe0e8')), x, -44, { turn })) +
  disc(-56, -28, 4.5, '#5a4a78') + disc(-30, -30, 4.5, '#5a4a78') + oval(-45, -18, 6, 4.5, '#e0607f') + rod('M-70 7H74', '#8f7cc0', 9)
const wing = (colour, tip) => solid('M-6 -46C-4 -108 44 -160 112 -172Q124 -140 100 -122Q112 -104 86 -92Q94 -72 66 -66Q66 -40 30 -32Z', colour,
  shape('M60 -190H140V-116H92Z', tip))
const gull = hat => alive({
  tail: [solid(rounded(8, [36, -40], [96, -58], [92, -28]), '#c3d0ea'), 40, -40],
  armR: [place(wing('#d3ddf2', '#8f9cc8'), 6, 0, { turn: 14 }), 14, -46],
  body: both(s => rod(`M${s * 12} -8v14h-9`, '#ff9a3c', 5)) + solid(egg(0, -42, 58, 40), white) + solid(egg(-40, -74, 34, 32), white) +
    solid(rounded(4, [-68, -80], [-64, -62], [-100, -64]), '#ffb02e'),
  armL: [wing('#e6ecf9', '#8f9cc8'), 4, -46], hat,
}, { face: { at: [-46, -80], size: 0.6, mouth: 0, apart: 16 }, foot: [0, 0] })
const flapping = { length: 0.9, armL: { turn: sway(0, 46) }, armR: { turn: sway(0, 40) }, all: { lift: sway(10) } }
const beard = rows([[-52, -46, 0.34], [-34, -36, 0.4], [-64, -32, 0.3], [-48, -20, 0.36], [-46, -4, 0.24]], (x, y, size) => lather(x, y, size))

const bubble = (at, r) => ({ at, is: giant(0, 0, r), sways: 'floats',
  drag: { vanishes: true, then: { lionInTub: { length: 0.9, all: { lift: [0, -30, 6, 0], turn: [0, 4, -3, 0] }, eyes: { look: ['wide'] },
    mouth: { look: ['o'] } } } } })
const nested = dressed(fluffy, 'duck', place(theDuck, 6, -262, { size: 0.8 }))
const sudsy = dressed(friend('penguin'), 'suds', { none: '', on: lather(-34, -214, 0.8) + lather(30, -212, 0.9, 1) + lather(0, -244, 0.9, 2) +
  lather(6, -278, 0.5) })
const plug = rod('M0 -50V-8', '#dde3f2', 6) + rows([-44, -30, -16], y => disc(0, y, 6, 'none', { line: '#a9b2d0', width: 4 })) +
  solid(rounded(8, [-34, -10], [34, -10], [26, 26], [-26, 26]), '#ff7d8e')
const towel = solid('M-74 -150Q0 -166 74 -150L80 0Q0 16 -80 0Z', '#ffe27a', stroke('M-90 -34H90M-90 -14H90M-90 -122H90', white, 9))

// ---- places -------------------------------------------------------------------------------------------------------------
const golden = ['#ffb98a', '#ffd9a0', '#fff0c9'], coral = ['#f58fa6', '#ffb39a', '#ffe0a8'], dusk = ['#5f5cb4', '#b583c8', '#ffb3a8'],
  night = ['#23265e', '#3d4490', '#6f74c4']
const glints = (x, y, w, count, colour = '#fff3c4') => several(count, i => {
  const half = (w / 2) * (0.35 + 0.65 * i / count) * (0.6 + i * 7 % 5 / 10)
  return stroke(`M${x - half + i * 13 % 30} ${y + i * i * 1.1 + i * 4}H${x + half - i * 17 % 26}`, colour, 3 + i / 3, 0.75)
})
const lowSun = (x, y, r) => disc(x, y, r * 4, glow('#fff3c4'), { see: 0.8 }) + disc(x, y, r, down('#fffbe0', '#ffd977'))
const bay = (colours, horizon, water, sun = '') => sky(1024, horizon + 4, colours) + sun + box(0, horizon, 1024, 614 - horizon, 0, down(...water)) +
  stroke(`M0 ${horizon}H1024`, lighter(colours.at(-1), 0.4), 3, 0.7)
const streaky = (colour, ...lines) => rows(lines, (x, y, w) => rod(`M${x} ${y}h${w}`, colour, 15) + rod(`M${x + w * 0.3} ${y - 15}h${w * 0.5}`, colour, 13))
const lightTower = (x, y, size) => place(shape('M-150 0Q0 -64 150 0Z', '#8a6a9c') + shape('M-40 -20L-26 -190H26L40 -20Z', '#fff3e6') +
  within('M-40 -20L-26 -190H26L40 -20Z', rows([-62, -128], y => box(-50, y, 100, 34, 0, '#f26a5e'))) +
  disc(0, -208, 70, glow('#fff3b0')) + box(-18, -226, 36, 36, 6, '#fff0a8') + block(-36, -194, 72, 10, 5, '#7a6aa8') +
  place(spire(52, 26, '#f26a5e'), 0, -226), x, y, { size })

const lawnGreen = ['#cfd878', '#93b552']
const garden = bay(golden, 300, ['#7fc9d0', '#4aa3bd'], lowSun(700, 240, 46) + streaky('#fff0d4', [90, 90, 210], [780, 120, 170])) + glints(700, 306, 130, 7) +
  lightTower(900, 312, 0.62) + hill(1024, 614, 372, lawnGreen, { swing: 12, waves: 0.8 }) + fence(-10, 396, 18, 1.2, '#fff3e2') +
  tree(44, 470, 4.4, '#f0a04e') + bush(984, 452, 1.6, { leaves: '#a3b552', dots: '#ffe3ec' }) + place(slipper, 96, 476, { size: 0.8 }) +
    place(slipper, 178, 490, { size: 0.8, turn: 4 }) +
  scattered(14, { y: 500, w: 1024, h: 90 }, (x, y, near) => tuft(x, y, near, '#86a84a')) + posy(30, 606, 2.2) + posy(1000, 610, 2, 2)
const aboveTheRoofs = bay(coral, 400, ['#6fb4c4', '#4a8fb4'], lowSun(150, 330, 40) + streaky('#ffe3d4', [30, 130, 230], [760, 90, 240], [560, 210, 130])) +
  glints(150, 406, 120, 5) + hill(1024, 614, 420, lawnGreen, { swing: 10, waves: 0.7 }) + townHouse(40, 470, 1.1, { colour: '#ffd0a8' }) +
  house(880, 482, 1.6) + fence(130, 462, 20, 1, '#fff3e2') + tuft(470, 600, 3, '#7fa045')
const boards = y => box(0, y, 1024, 614 - y, 0, down('#e8b98c', '#c98f6c')) + several(9, i => stroke(`M${i * 128} ${y}L${i * 160 - 128} 614`, '#b57c5e', 4)) +
  box(0, y - 4, 1024, 12, 5, '#f7d3a4')
const quay = bay(coral, 360, ['#6fb4c4', '#3f86ac'], lowSun(330, 318, 54) + streaky('#ffe3d4', [20, 110, 240], [470, 190, 180])) + glints(330, 366, 190, 7) +
  sailboat(560, 400, 0.8) + boards(440) + rod('M770 470V24', '#fff3e6', 15) + bead(770, 20, 15, gold) +
  shadow(920, 478, 60) + place(several(4, i => rod(`M${i * 3 - 62} ${-8 - i * 15}H${62 - i * 3}`, '#f0cf96', 15)), 920, 474) + shadow(66, 474, 60) +
  solid(slab(16, 384, 118, 470, 10), '#6fb4d9', stroke('M0 412H140M0 440H140', shade('#6fb4d9', 0.5), 4)) +
    rows([40, 68, 96], x => icon('fish', x, 374, 58, { turn: -60 }))
const rosy = down('#f796a4', '#ffb7a0', '#ffdcae', '#ffb7a0', '#f796a4')
const upInTheClouds = box(0, 0, 1024, 614, 0, rosy) + comingRound(cloud(150, 120, 1.5, '#ffe6dc') + cloud(880, 260, 1.8, '#fff0e2') +
  cloud(420, 470, 1.2, '#ffd3cc') + cloud(760, 560, 0.8, '#ffe6dc') +
    rows([[300, 60, 20], [620, 150, 34], [80, 360, 26], [960, 460, 18], [560, 330, 14], [240, 560, 22]], giant), 0, 614)

const stall = (x, colour, wares) => place(rod('M-120 0V-130M120 0V-130', wood, 10) +
  solid(slab(-132, -64, 132, 0, 8), '#e8b57e', stroke('M-140 -32H140', '#c98f5c', 4)) +
  box(-120, -78, 240, 22, 8, '#e8fbff') + rows([-84, -28, 28, 84], dx => icon(wares, dx, -84, 52)) +
  within(`M-150 -122L-124 -176H124L150 -122${'q0 18 -18.75 18t-18.75 -18'.repeat(8)}Z`,
    box(-160, -180, 320, 90, 0, cream) + several(4, i => box(i * 75 - 150, -180, 37.5, 90, 0, colour))), x, 0)
const market = bay(['#ef8aa0', '#ffb39a', '#ffe0a8'], 340, ['#6fa8c0', '#3f7ea6'], lowSun(120, 300, 44)) + glints(120, 346, 150, 6) + lightTower(960, 352, 0.6) +
  boards(440) + place(stall(180, '#f26a5e', 'fish'), 0, 478) + place(stall(850, '#4f9fe0', 'shrimp'), 0, 478)
const openWater = sky(1024, 404, ['#d9749c', '#ff9f8a', '#ffd98f']) + lowSun(440, 384, 84) + box(0, 400, 1024, 214, 0, down('#f2a07e', '#a86a9c', '#5a5aa0')) +
  glints(440, 408, 260, 10)
const passing = comingRound(streaky('#ffc4b0', [60, 90, 240], [560, 60, 200], [800, 200, 180]) +
  several(16, i => stroke(`M${i * 64} ${430 + i * 53 % 160}q18 9 36 0t36 0`, '#ffd0b8', 4, 0.7)), 1024)
const fallingDusk = box(0, 0, 1024, 614, 0, down('#6a62b8', '#c286c4', '#6a62b8')) + comingRound(cloud(130, 130, 1.7, '#d9a8dc') + cloud(900, 330, 1.9, '#e6b8dc') +
  cloud(300, 500, 1.2, '#b794d8') + stars(1024, 600, 26), 0, 614)

const railing = (y, colour) => several(13, i => rod(`M${i * 88 - 16} ${y}v96`, colour, 9)) + rod(`M-20 ${y}H1044M-20 ${y + 44}H1044`, colour, 11)
const lampRoom = place(disc(0, -330, 260, glow('#fff3b0'), { see: 0.8 }) + box(-118, -440, 236, 210, 16, across('#fff0a8', '#fffbe0', '#ffd98a')) +
  bead(0, -322, 50, '#ffd24a') + rows([-112, -38, 38, 112], x => rod(`M${x} -436V-240`, '#b8607f', 9)) +
    solid('M-150 -424Q-90 -540 0 -560Q90 -540 150 -424Z', '#f26a5e') +
  box(-136, -236, 272, 240, 8, across('#fff6ea', '#ffe3d6', '#d3aac4')) + box(-136, -196, 272, 26, 0, across('#ff8a76', '#f26a5e', '#c9527a')) +
  block(-164, -252, 328, 30, 12, '#fff3e6') + shape('M-58 0V-134a58 58 0 0 1 116 0V0Z', down('#ffe9a8', '#ffc46b'), { line: '#b8607f', width: 12 }), 210, 472)
const gallery = sky(1024, 614, dusk) + stars(1024, 190, 26) + streaky('#e0a0c8', [420, 190, 190], [800, 130, 260]) + lowSun(560, 318, 30) +
  box(0, 330, 1024, 200, 0, down('#d08ab8', '#5a62b0')) + glints(560, 336, 110, 5) + hill(1024, 420, 352, ['#7a5aa4', '#5f4f9c'], { swing: -30, waves: 0.5 }) +
  rows([[690, 366], [760, 376], [838, 366], [900, 384], [980, 372]], (x, y, i) => block(x - 14, y - 20, 28, 22, 3, i % 2 ? '#c98fb8' : '#a884c4') +
    shape(`M${x - 19} ${y - 18}L${x} ${y - 36}L${x + 19} ${y - 18}Z`, '#8f5a98') + disc(x, y - 9, 13, glow('#ffe9a8')) + box(x - 4, y - 13, 8, 9, 2, '#ffe9a8')) +
  railing(384, '#b9a3e0') + box(0, 466, 1024, 148, 0, down('#b193cc', '#6f5fa8')) + several(9, i => stroke(`M${i * 128} 470L${i * 150 - 90} 614`, '#8f74b8', 5)) +
  oval(210, 474, 230, 20, '#ffe9b0', { see: 0.35 }) + lampRoom
const doorLeaf = solid('M-56 0V-148a56 56 0 0 1 112 0V0Z', '#4fa3d9', rows([-30, 10], x => box(x - 4, -230, 8, 240, 0, shade('#4fa3d9', 0.3))),
  disc(0, -140, 22, '#fff0a8', { line: white, width: 7 })) + bead(36, -74, 9, gold)

const bigTower = shape('M-250 80Q0 -50 250 80Z', '#4a4888') +
  solid('M-84 60L-62 -176H62L84 60Z', '#e6dcf5', rows([-36, -142], y => box(-110, y, 220, 54, 0, '#c85f86'))) +
  shape('M-20 0V-34a20 20 0 0 1 40 0V0Z', '#ffe08a') + box(-52, -244, 104, 66, 8, across('#ffe9a0', '#fffbe0', '#ffe9a0')) +
  rows([-48, 0, 48], x => rod(`M${x} -240V-182`, '#8f7cc0', 6)) + block(-96, -190, 192, 20, 9, '#cfc3ea') + block(-104, -262, 208, 22, 9, '#cfc3ea')
const nightSea = sky(1024, 430, night) + stars(1024, 360, 56) + disc(620, 70, 90, glow('#fff6c4'), { see: 0.5 }) + disc(620, 70, 32, '#fff6d0') +
  box(0, 420, 1024, 194, 0, down('#4a55a4', '#272c6a')) + glints(620, 428, 150, 7, '#cfd4ff') +
    rows([[820, 410, 44], [880, 410, 60], [950, 410, 50], [1010, 410, 66]], (x, y, h) =>
      block(x - 24, y - h, 48, h + 14, 6, '#4a4a92') + disc(x, y - h / 2, 16, glow('#ffe9a8')) + box(x - 6, y - h / 2 - 7, 12, 14, 3, '#ffe08a'))
const beams = alive({
  tower: [place(bigTower, 0, 210), 0, 0],
  rays: [shape('M0 0L900 -130V130ZM0 0L-900 -130V130Z', glow('#fff3b0'), { see: 0.6 }), 0, 0], body: disc(0, 0, 90, glow('#fff3b0')) + bead(0, 0, 22, '#ffe680'),
  near: [rows([[20, -30, 17], [70, 10, 24], [120, -50, 14], [170, -10, 20]], giant), 0, 0],
  far: [rows([[40, -60, 22], [110, -110, 15], [190, -70, 26], [240, -130, 17]], giant), 0, 0],
}, { foot: [0, 0] })
const shining = { length: 4, rays: { wide: sway(1, 0.12) }, near: { size: [0.01] }, far: { size: [0.01] } }
const bubbling = { length: 3, rays: { wide: [1, -1, 1] }, near: { size: [0.1, 1, 1.1], shift: [0, 120, 300], lift: [0, -20, 60], see: [1, 1, 0] },
  far: { size: [0.1, 0.9, 1.2], shift: [0, 60, 330], lift: [0, 30, 130], see: [1, 1, 0] } }
const swell = y => hill(1060, 620, y, ['#3f4a9c', '#23265e'], { swing: 7, waves: 7 })
const oar = s => place(rod('M0 -44V70', wood, 12) + solid(slab(-20, 50, 20, 120, 10), '#7fd0f5') + rows([62, 80, 98], y => rod(`M22 ${y}h14`, white, 9)), s * 176,
  -56, { turn: s * -50 })
const soapDish = both(oar) + solid('M-190 -56H190Q180 20 90 22H-90Q-180 20 -190 -56Z', '#ffb3cf', rows([-110, 0, 110], x => disc(x, -18, 13, white))) +
  solid(slab(-204, -70, 204, -46, 12), '#ffd6e6')

export default story({
  shelf: ['mirel', 6, 1],
  version: 3,
  title: ['파랑 용사와\n날아간 욕조', 'Captain Blue and\nthe Flying Bath'],
  colour: '#ff8f6b',
  cover: { page: 7, at: [470, 270], width: 580 },
  music: songs.hello,
  cast: { me, lionInTub, koala: keeper, duck, beams },
  roles: { me: ['나', 'Me'] },
  pages: [
    {
      text: ['사자 아저씨가 마당에서 갈기를 감아요.\n{name}와 함께 톡톡! 거품을 내 주세요.', 'Uncle Lion is washing his mane.\nHelp {name} make lots of foam. Tap, tap, tap!'],
      scene: garden,
      who: {
        lionInTub: { at: [400, 430], size: 1.3, flies: true, voice: 'lion', does: 'stand', says: ['보글보글, 간지러워!', 'Ooh, that tickles!'],
          tap: toggles({ ...showing('foam', 'great', wriggling), foam: { look: [[0, 'some'], [0.15, 'much'], [0.35, 'great']] } }, showing('foam', 'great', 'stand'),
            showing('foam', 'great', wriggling)) },
        me: { at: [790, 486], size: 1.1, tap: 'surprise', says: ['샴푸를 한 통 다 썼어요!', 'I used the whole bottle!'] },
        shampoo: { at: [640, 476], is: shadow(-6, 2, 40) + bottle(0, 0, '#b99cf0', 1.05), does: 'still', tap: jiggle, sound: 'bubbles' },
        duck: { at: [930, 484], tap: 'hop', says: ['꽥!', 'Quack!'] },
      },
    },
    {
      text: ['거품이 자꾸자꾸 커져서 집채만 해졌어요.\n욕조를 톡 눌러 보세요. 어, 어, 두둥실!', 'The bubbles grow as big as a house.\nTap the tub. Oh! Oh! Up it goes!'],
      scene: aboveTheRoofs,
      who: {
        me: { at: [250, 486], size: 0.7, does: 'hungry', tap: 'surprise', says: ['앗, 아저씨!', 'Uncle Lion!'] },
        duck: { at: [350, 484], size: 0.7, tap: 'hop', says: ['꽥!', 'Quack!'] },
        lionInTub: { at: [560, 452], size: 0.78, flies: true, voice: 'lion', does: flyingTub('stand'), says: ['거기 누구 없어요?', 'Hello? Is anybody down there?'],
          runs: { to: [610, 250], seconds: 3, moving: flyingTub('surprise'), then: keeps(flyingTub('wave')), meets: { me: 'surprise' } } },
      },
      order: ['lionInTub', 'me'],
    },
    {
      text: ['깃대에서 펄럭펄럭. 깃발이 아니라 망토예요!\n{name}에게 망토를 입혀 주세요. 변신!', 'That\'s no flag up there. It\'s a cape!\nPut the cape on {name}!'],
      scene: quay,
      who: {
        farAway: { at: [560, 190], is: place(posed(lionInTub, flyingTub('wave'), 0.3), 0, 0, { size: 0.3 }), sways: 'floats' },
        me: { at: [300, 488], is: before, size: 1.4, tap: 'wave', says: ['아저씨, 수건 챙겨 갈게요!', 'I\'ll bring you a towel, Uncle Lion!'],
          later: { says: ['파랑 용사, 출동!', 'Here comes Captain Blue!'] } },
        duck: { at: [520, 486], does: 'hungry', tap: 'hop', says: ['꽥! 나도 갈래!', 'Quack! Me too!'] },
        cape: { at: [612, 152], is: place(blueCape, 0, 0, { turn: 90 }), size: 1.3, sways: 'quivers', drag: { to: 'me', sound: 'sparkle', then: { me: changes } } },
      },
      order: ['me', 'cape', 'duck'],
    },
    {
      text: ['파랑 용사가 하늘로 슈웅! 갈매기를 톡톡.\n갈매기야, 머리에 쓴 게 뭐야?', 'Whoosh! Up flies Captain Blue. Tap the gulls.\nGull, what\'s that on your head?'],
      scene: upInTheClouds, background: ['down', 4], tinted: true, sound: 'whoosh',
      who: {
        gull: { at: [800, 260], is: gull([place(slipper, -36, -104, { size: 0.95, turn: -6 }), -44, -100]), size: 1.2, flies: true, voice: 'monkey', does: flapping,
          tap: 'talk',
          says: ['새 모자야. 멋지지?', 'My new hat. Isn\'t it lovely?'] },
        bearded: { at: [200, 250], is: gull(beard), size: 1.1, flip: true, flies: true, voice: 'hippo', does: flapping, tap: 'talk',
          says: ['에헴, 나는 할아버지다!', 'Ahem! I\'m a grandpa!'] },
        me: flying([500, 450], ['아저씨, 지금 가요!', 'I\'m coming, Uncle Lion!'], { size: 1.2 }),
      },
      order: ['gull', 'bearded'],
    },
    {
      text: ['물을 빼면 욕조가 내려올까요?\n마개를 아래로 쑥 당겨 보세요. 쏴아!', 'Will the tub come down without its water?\nPull the plug, down and out!'],
      scene: market, tinted: true,
      who: {
        penguin: { at: [420, 484], is: sudsy, size: 0.75, tap: 'hop', sound: softly('splash') },
        me: flying([210, 270], ['하나, 둘, 셋!', 'One, two, three!'], { size: 0.66 }),
        lionInTub: { at: [560, 282], size: 0.78, flies: true, voice: 'lion', does: flyingTub('stand'), tap: flyingTub('wave'),
          says: ['여기 경치 참 좋구나!', 'What a lovely view!'], later: { says: ['어? 더 올라가네!', 'Oh! Now I\'m going up!'] } },
        plug: { at: [560, 350], is: plug, sways: 'quivers', drag: { to: [300, 400, 500, 214], then: {
          lionInTub: becomes(showing('gush', 'pours', flyingTub('surprise')), together(showing('gush', 'pours', flyingTub('stand')),
            { all: { lift: sway(24, 32) } })),
          penguin: becomes(showing('suds', 'on', 'surprise'), showing('suds', 'on', 'dance')) } } },
      },
      order: ['lionInTub', 'plug', 'me'],
    },
    {
      text: ['물이 없으니 아이, 추워! 덜덜덜.\n사자 아저씨께 수건을 드리세요.', 'No warm water? Brr! Uncle Lion is cold.\nGive him the towel!'],
      scene: openWater, tinted: true,
      who: {
        passing: { at: [0, 0], is: passing, scrolls: ['left', 14] },
        lionInTub: { at: [610, 436], size: 0.78, flies: true, voice: 'lion',
          does: showing('bubbles', 'three', showing('foam', 'much', trembling('sad'))), tap: flyingTub('shake'),
          says: ['아이고, 엉덩이 시려!', 'Brr! My bottom is cold!'], later: { says: ['펄럭! 수건이 돛이 됐네!', 'Look! My towel is a sail!'] } },
        me: flying([230, 440], ['따뜻하게 해 드릴게요!', 'This will keep you warm!'], { size: 0.9 }),
        towel: { at: [366, 372], is: towel, size: 0.85, sways: 'quivers', drag: { to: 'lionInTub', sound: 'whoosh', then: {
          lionInTub: becomes(showing('gush', 'sail', flyingTub('surprise')),
            showing('gush', 'sail', together(flyingTub('wave'), { all: { turn: sway(-7, -3) } }))) } } },
      },
    },
    {
      text: ['비눗방울을 한꺼번에 터뜨리면 쿵 떨어져요.\n천천히 하나씩, 퐁, 퐁, 퐁!', 'Pop the bubbles all at once, and Uncle Lion goes bump!\nSo one by one: pop, pop, pop!'],
      scene: fallingDusk, background: ['up', 9], tinted: true,
      who: {
        left: bubble([336, 206], 78), right: bubble([706, 200], 82), middle: bubble([518, 106], 94),
        lionInTub: { at: [520, 420], size: 0.78, flies: true, voice: 'lion', does: showing('foam', 'much', afloat('stand')),
          tap: showing('foam', 'much', afloat('surprise')), says: ['어이쿠!', 'Whoops!'] },
        me: flying([300, 480], ['제가 꽉 잡을게요!', 'I\'ve got you!'], { size: 0.85, does: afloat('point') }),
      },
      order: ['left', 'right', 'middle'],
    },
    {
      text: ['욕조가 등대 꼭대기에 사뿐 내려앉았어요.\n작은 문을 똑똑 두드려 보세요!', 'The tub lands on top of the lighthouse.\nKnock, knock on the little door!'],
      scene: gallery, tinted: true,
      who: {
        koala: { at: [220, 478], size: 0.8, does: unseen, says: ['욕조를 시켰는데, 벌써 왔네요!', 'I ordered a bath. That was quick!'] },
        door: { at: [220, 470], is: doorLeaf, drag: { vanishes: true, sound: 'steps', then: { koala: becomes(popsUp('surprise'), 'wave') } } },
        me: { at: [500, 486], is: captain, does: 'wave', tap: 'cheer', says: ['배달 왔습니다!', 'Special delivery!'] },
        lionInTub: { at: [780, 440], is: inTub(fluffy), flies: true, voice: 'lion', tap: 'cheer', says: ['내 갈기 좀 봐! 뽀송뽀송!', 'Look at my mane! So fluffy!'] },
      },
      order: ['door', 'lionInTub', 'me'],
    },
    {
      text: ['{name}와 아저씨는 비누 접시를 타고 집에 가요.\n등대를 톡 누르면, 반짝! 비눗방울이 둥실.', '{name} and Uncle Lion row home in a soap dish.\nTap the lighthouse. Good night, bubbles!'],
      scene: nightSea, tinted: true, music: songs.letters,
      who: {
        beams: { at: [230, 226], flies: true, does: shining, tap: bubbling, sound: 'bubbles' },
        koala: { at: [230, 156], is: inTub(koala), size: 0.46, flies: true, tap: 'wave', says: ['아, 따뜻해!', 'Ah, lovely and warm!'] },
        lion: { at: [690, 480], is: nested, size: 0.8, flies: true, does: afloat(), tap: 'cheer', says: ['영차, 영차!', 'Row, row, row!'] },
        me: { at: [840, 480], is: captain, size: 0.72, flies: true, does: afloat('wave'), tap: 'cheer', says: ['안녕히 주무세요!', 'Good night!'] },
        dish: { at: [765, 486], is: soapDish, size: 1, sways: 'floats' },
        swell: { at: [-18, 0], is: swell(500), sways: 'floats' },
      },
      order: ['beams', 'koala', 'lion'],
    },
  ],
})
