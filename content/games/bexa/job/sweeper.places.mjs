// Where the sweeper works: a market square in autumn, a boardwalk after a sandy wind, and the hall where robots are made.
import {
  arch, around, awning, bead, block, both, box, cloud, cream, disc, door, down, flag, glow, gold, greens, hill, icon, lighter, lighthouse,
  oval, palm, place, rod, rounded, rows, sailboat, scattered, several, shade, shadow, shape, skies, sky, skyline, slab, solid, spares,
  star, stroke, sunBall, townHouse, tree, tuft, walls, white, within, wood,
} from '../../../kit.mjs'

const { chrome, iron } = spares, fall = ['#ff9a4d', '#f7bd3a', '#ee7656', '#ffd35c']

// ---- the market square
const maple = rounded(3, [0, -24], [7, -10], [21, -15], [16, -1], [25, 5], [8, 13], [0, 14], [-8, 13], [-25, 5], [-16, -1], [-21, -15], [-7, -10])
export const leaf = (x, y, size, i, colour = fall[i % 4]) => place(
  shape(i % 3 ? maple : 'M0 -24Q24 -2 0 17Q-24 -2 0 -24Z', colour, { line: shade(colour, 0.25), width: 2 }) +
  stroke('M0 23V-12M0 6l-9 -7M0 6l9 -7', shade(colour, 0.45), 2), x, y, { size, turn: i * 67 })
export const leafHeap = (x, y, size) => place(shape('M-104 10Q-60 -54 0 -56Q64 -52 104 10Q0 28 -104 10Z', '#e8933f') +
  rows([[2, -46], [4, -24], [6, 0]], (count, up) => several(count, i => leaf((i - (count - 1) / 2) * 35, up + i % 2 * 6, 1.05, i + count))),
  x, y, { size })
export const puddle = (x, y, size) => place(solid('M-80 0Q-84 -24 -40 -20Q-10 -38 30 -22Q88 -26 78 2Q70 24 24 18Q-14 34 -44 18Q-78 20 -80 0Z',
  '#bd8a5c', oval(6, -2, 34, 9, 'none', { line: '#dcb184', width: 3 })) + oval(100, 12, 12, 6, '#bd8a5c'), x, y, { size })
const stall = (x, y, size, colour, goods) => place(shadow(0, 0, 80) + rod('M-62 -4V-96M62 -4V-96', wood, 7) +
  several(4, i => icon(goods, i * 30 - 45, -50 - i % 2 * 5, 36)) + solid(slab(-72, -42, 72, 0, 7), wood, box(-72, -30, 144, 12, 0, colour)) +
  place(awning(160, colour), 0, -112), x, y, { size })
/** Rows of stones that grow towards us. */
const cobbles = (top, joint, ...stones) => box(0, top, 1024, 614 - top, 0, joint) + several(11, row => {
  const w = 58 + row * 5, h = 27 + row * 3, y = top + row * 27 + row * (row - 1) * 1.5
  return several(Math.ceil(1024 / w) + 1, i => box(i * w - row % 2 * w / 2 + 2, y + 2, w - 5, h - 4, 12,
    stones[(i * i + row * 5) % stones.length]))
})
const mosaic = (x, y) => `<g transform="translate(${x} ${y}) scale(1 0.52)">${disc(0, 0, 250, '#fff3dc') + disc(0, 0, 234, '#7fd6cf') +
  around(24, disc(0, -212, 11, white)) + disc(0, 0, 188, '#fff3dc') + around(12, i => oval(0, -114, 30, 62, i % 2 ? '#ff9fb8' : '#ffd166')) +
  disc(0, 0, 54, '#ffab4a')}</g>`
const square = (top, size) => sky(1024, top, skies.morning) + skyline(1024, top - 20, { tall: 90 * size }) +
  rows([[150, '#ffc9c0'], [330, '#d6ccff'], [560, '#ffe3a3'], [770, '#bfe8d8']], (x, colour) =>
    townHouse(x, top - 24, 0.7 * size, { colour })) +
  box(0, top - 30, 1024, 30, 0, '#fdeed2') + rows([20, 440, 680, 1000], (x, i) => tree(x, top - 16, 1.35 * size, fall[i])) +
  rows([[420, '#5cb8f0', 'grapes'], [610, '#5cc9a8', 'pear'], [850, '#ff9a4d', 'bread']],
    (x, colour, goods) => stall(x, top - 12, 0.55 + 0.35 * size, colour, goods)) +
  cobbles(top, '#98a0d8', '#b4bcec', '#aab2e6', '#bfc4f0') + block(-8, top - 8, 1040, 13, 0, white)
export const market = square(152, 1) + mosaic(512, 390)
export const marketFromAfar = square(350, 2)
const paws = (x, y, count, turn, colour) => place(several(count, i => place(oval(0, 0, 8, 7, colour) +
  rows([[9, -8], [13, 0], [9, 8]], (a, b) => disc(a, b, 3.5, colour)), i * 36, i % 2 * 20)), x, y, { turn })
// The stones show through the dust, and the leaves lie thickest where no litter has to be seen.
const fallenLeaves = box(0, 152, 1024, 462, 0, '#fbdc9c', { see: 0.9 }) + cobbles(152, 'none', '#f6d08a', 'none', '#f3cb86') +
  scattered(34, { y: 190, w: 1024, h: 400, seed: 3 }, (x, y, near, i) => leaf(x, y, near * 0.85, i, lighter(fall[i % 4], 0.25))) +
  puddle(250, 310, 0.9) + paws(350, 320, 8, 14, '#c99a68') + puddle(790, 470, 1.1) +
  scattered(44, { y: 176, w: 1024, h: 26, seed: 8 }, (x, y, near, i) => leaf(x, y, 0.75, i)) +
  leafHeap(70, 240, 0.9) + leafHeap(950, 236, 0.8) + leafHeap(40, 606, 1.3) + leafHeap(540, 622, 0.9) + leafHeap(990, 610, 1.2)

// ---- the boardwalk
const hut = (x, colour) => place(solid(rounded(5, [-36, 0], [-36, -62], [0, -88], [36, -62], [36, 0]), white,
  stroke('M-27 0V-90M-9 0V-90M9 0V-90M27 0V-90', colour, 9)) + rod('M-42 -58L0 -90L42 -58', shade(colour, 0.2), 8) + door(26, 48, colour),
  x, 132)
const planks = box(0, 140, 1024, 474, 0, '#58b8c4') + several(10, row => several(5, i => {
  const x = i * 260 - row % 3 * 86, y = 144 + row * 47
  return box(x, y, 255, 42, 8, ['#8fdcdc', '#a3e4e0', '#84d4d8'][(i + row * 2) % 3]) + disc(x + 14, y + 21, 3, '#58b8c4') +
    disc(x + 241, y + 21, 3, '#58b8c4')
}))
export const promenade = sky(1024, 90, skies.evening) + place(sunBall(34), 640, 72) + box(0, 72, 1024, 50, 0, down('#7fc8f5', '#4fa8ec')) +
  sailboat(720, 96, 0.5) + box(0, 112, 1024, 30, 0, '#ffe6b0') + lighthouse(900, 128, 0.72) +
  rows([[110, '#ff7d9c'], [200, '#ffb92e'], [290, '#5cb8f0'], [450, '#5cc9a8'], [540, '#b58cf0']], hut) +
  rows([20, 372, 800], x => palm(x, 134, 1.2)) + planks + block(-8, 132, 1040, 13, 0, white) +
  rows([[260, 420, 'dolphin'], [540, 330, 'spouting-whale'], [800, 450, 'octopus']], (x, y, name) =>
    oval(x, y, 104, 76, '#f0fffa') + icon(name, x, y, 110))
const sandcastle = (x, y, size) => place(shadow(0, 0, 76) + place(flag('#ff6b6b'), 0, -96) + rows([[0, 98], [-44, 60], [44, 66]], (at, tall) =>
  solid(`M${at - 27} 0L${at - 22} ${-tall}h11v10h6v-10h10v10h6v-10h11L${at + 27} 0Z`, '#f2c06e')) + arch(22, 32, '#c98f4f'), x, y, { size })
const scallop = solid('M-6 12L-17 -4Q0 -26 17 -4L6 12Z', '#ffc2d6', stroke('M0 10V-14M-3 10L-9 -10M3 10L9 -10', '#f09ab8', 2))
const blownSand = box(0, 144, 1024, 470, 0, '#ffe9b8', { see: 0.9 }) +
  rows([[250, 1], [370, 3.4], [500, 5.5]], (y, from) => hill(1024, 614, y, ['#fff0c8', '#f0c47c'], { swing: 26, waves: 1.6, from })) +
  scattered(26, { y: 180, w: 980, h: 410, seed: 6 }, (x, y) => stroke(`M${x} ${y}q14 -9 28 0t28 0`, '#e8bc74', 3.5)) +
  paws(120, 400, 9, -12, '#e3b26a') + sandcastle(90, 290, 0.95) + sandcastle(950, 600, 1.1) + sandcastle(930, 250, 0.6) +
  scattered(12, { y: 200, w: 1024, h: 390, seed: 4 }, (x, y, near, i) => i % 2 ? place(scallop, x, y, { size: near, turn: i * 50 })
    : star(x, y, 14 * near, '#ff9f8a') + disc(x, y, 3, cream)) +
  rows([[20, 612], [70, 622], [990, 250]], (x, y) => tuft(x, y, 3.4, '#8fc46a'))
export const dirts = [fallenLeaves, blownSand]

// ---- the robot works
const turbine = (x, y, size) => place(rod('M0 0V-120', white, 7) + place(around(3, oval(0, -32, 7, 32, white)), 0, -120, { turn: x }) +
  bead(0, -120, 7, '#ff9f8a'), x, y, { size })
const glassWall = slab(400, 96, 800, 370, 170, 6)
const bale = (x, y, colour) => place(solid(slab(-44, -62, 44, 0, 10), colour,
  several(12, i => place(box(-10, -6, 20, 12, 4, i % 2 ? lighter(colour, 0.5) : shade(colour, 0.2)), i % 4 * 22 - 33, (i >> 2) * 19 - 50,
    { turn: i * 53 })), stroke('M-20 -64V2M20 -64V2', cream, 4)), x, y)
const blueprint = (x, y) => place(solid(slab(-62, -44, 62, 44, 8), '#6aa8ec') +
  rows([[-40, -30, 36, 26], [-36, 0, 28, 24]], (...area) => box(...area.slice(0, 4), 7, 'none', { line: white, width: 3 })) +
  stroke('M-29 -18h1M-16 -18h1M-29 24v10M-15 24v10M-36 6l-12 10M-8 6l12 -8M18 -22h28M18 -8h20', white, 4) +
  place(spares.gear(14, gold), 32, 20),
  x, y, { size: 0.85, turn: -4 })
const limelight = slab(826, 236, 1004, 540, 89, 6)
export const works = walls(1024, 614, 430, '#8fdcc4', { paper: 'bricks', ground: '#f3d2a4' }) +
  within(glassWall, sky(1024, 380, skies.morning) + cloud(620, 150, 0.5) + turbine(480, 330, 1) + turbine(740, 320, 0.9) +
    hill(1024, 400, 310, greens.far, { swing: 16, waves: 3 })) +
  stroke('M533 110V370M667 110V370M400 236H800', cream, 6) + rod(glassWall, cream, 14) +
  rod('M-10 104H300Q340 104 340 64V-10', '#ffb98a', 26) + rows([60, 250], x => block(x, 85, 18, 40, 6, '#ff8f6b')) + blueprint(160, 126) +
  rod('M420 26H1034', '#6fb8d8', 14) + rows([[820, 70, 26, gold], [876, 116, 20, '#ff9fc4'], [930, 136, 28, '#8fcbff']], (x, drop, r, colour) =>
    stroke(`M${x} 30v${drop}`, iron, 3) + place(spares.gear(r, colour), x, 30 + drop)) +
  shadow(90, 452, 100) + bale(46, 452, '#ffb3c7') + bale(136, 452, '#a8d4f7') +
  rows([30, 340], x => shadow(x, 500, 34) + rod(`M${x} 330V490`, '#ff9a5c', 18) + block(x - 26, 484, 52, 16, 6, '#e8763c')) +
  solid(limelight, '#9a86e8', disc(915, 400, 150, glow('#fff3c4'))) + stroke(limelight, '#ffd166', 14) +
  several(7, i => bead(915 - 89 * Math.cos(i * Math.PI / 6), 325 - 89 * Math.sin(i * Math.PI / 6), 7, white)) +
  several(4, i => both(s => bead(915 + s * 89, 370 + i * 45, 7, white))) +
  oval(650, 560, 250, 34, '#e8bf8c') + oval(650, 560, 236, 27, 'none', { line: cream, width: 5 }) +
  solid(slab(812, 548, 1018, 592, 14), '#ff8f7a', spares.warning(806, 570, 220, 22, cream)) + oval(915, 550, 102, 20, '#ffe08a') +
  shadow(330, 606, 60) + place(spares.gear(30, '#b9a8f5'), 316, 578) + place(spares.nut(17, chrome), 366, 594)
