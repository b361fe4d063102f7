// Red's world: Strawberry Village and its fire brigade.
import {
  arch, bead, block, both, box, cloud, cream, daisy, disc, door, down, egg, garage, glow, gold, greens, hill, icon, oval, pane, place,
  plump, rod, rounded, rows, shade, shadow, shape, shelf, sky, slab, solid, spire, star, stars, steel, stroke, trail, tree, white, within,
} from '../../../kit.mjs'
import { along, bank, courses, dais, ladder, put } from './colours.places.mjs'
import { leaf } from './colours.things.mjs'

export const red = '#f23a36'
const brick = '#f58a72', hose = '#fff0d0', dusk = ['#4a4a9e', '#9a7fd0', '#ffc0a8']

const seeds = spots => rows(spots, (x, y) => oval(x, y, 3.5, 6, '#ffe9a8'))
const calyx = (y, size) => rod(`M0 ${y}q0 ${-24 * size} ${10 * size} ${-32 * size}`, '#4fa851', 9 * size) +
  rows([-98, 98, -135, 135, 180], turn => leaf(0, y, turn, size))
const berry = () => solid('M0 50C-30 44 -52 0 -44 -22C-38 -46 38 -46 44 -22C52 0 30 44 0 50Z', red,
  seeds([[-26, -2], [0, 6], [26, -2], [-13, 26], [13, 26]])) + calyx(-38, 0.62)
export const berryHouse = () => shadow(0, 0, 90) +
  solid('M-58 0C-96 -40 -112 -110 -88 -152C-66 -192 66 -192 88 -152C112 -110 96 -40 58 0Z', red,
    seeds([[-80, -120], [80, -120], [-74, -66], [74, -66], [0, -100], [-48, -30], [48, -30]])) + calyx(-184, 1.35) +
  both(s => pane(s * 44, -96, 32, 32, { round: 99 })) + arch(56, 70, cream) + door(44, 64, '#8fd47a')
const berryBush = () => shadow(0, 0, 60) + rows([-68, 68, -34, 34, 0], turn => leaf(0, -4, turn, 1.5, turn % 68 ? '#7fd062' : '#5cc24f')) +
  daisy(6, -66, 13) + put(berry(), [-36, -24, 0.44, 12], [34, -20, 0.38, -14])

export const hydrant = () => block(-46, -16, 92, 26, 10, red) + solid(slab(-28, -44, 28, 54, 6), red) + block(-38, 46, 76, 18, 7, red) +
  solid(slab(-30, -72, 30, -42, 30, 2), red) + block(-36, -48, 72, 13, 6, red) + block(-7, -82, 14, 13, 4, red)
const helmet = () => solid('M-36 0C-38 -56 38 -56 36 0Z', red, star(0, -20, 10, gold)) + block(-48, -5, 96, 13, 6, red)
const bell = () => bead(0, 44, 7, shade(gold)) + solid('M-28 40Q-18 30 -18 16C-18 -8 18 -8 18 16Q18 30 28 40Z', gold)
const reel = () => bead(0, 0, 62, red) + rows([48, 35, 22], r => disc(0, 0, r, 'none', { line: hose, width: 10 })) + bead(0, 0, 11, gold) +
  rod('M48 0V86', hose, 10) + solid(rounded(4, [37, 82], [59, 82], [53, 118], [43, 118]), gold)
const tower = () => block(-38, -230, 76, 232, 6, brick) + place(arch(46, 62, '#8f4a5e'), 0, -156) + put(bell(), [0, -204, 0.75]) +
  place(spire(100, 56, red), 0, -226) + pane(0, -106, 26, 36, { round: 99 })
const station = () => place(tower(), 96, 0) + garage(-36, 0, 0.95, { colour: '#f5574c', sign: 'fire-engine' })
const appleTree = () => tree(0, 0, 2.1) + rows([[-42, -122], [8, -168], [42, -110], [-8, -96]], (x, y) => icon('red-apple', x, y, 32))

const land = w => sky(w, 340) + along(w, Math.round(w / 400), 80, i => cloud(0, i * 53 % 60, 0.6 + i % 2 * 0.2)) +
  hill(w, 614, 236, greens.haze, { swing: 22, waves: 2 }) + hill(w, 614, 278, ['#f6dfb0', '#ecc890'], { swing: 4, waves: 3 }) +
  rows([[298, 40, 0.5], [324, 28, 0.75], [356, 20, 1]], (y, count, size) => along(w, Math.round(count * w / 1820), y,
    place(plump(egg(0, -6, 42, 17), '#93d674') + disc(-18, -4, 6, red) + disc(14, 2, 6, red) + disc(4, -14, 4, white), 0, 0, { size }))) +
  box(0, 366, w, 248, 0, down(...greens.near))

export const world = {
  // Where the vehicle is painted. Its page hides the middle, and the paint stands in the `vessel` in the lower right corner.
  studio: () => courses(1024, 0, 390, [13, 11], '#ffe9dc', ['#ffc9b8', '#ffd3c2', '#fcbfae']) +
    box(0, 384, 1024, 230, 0, down('#d9d6ec', '#f0edf8')) +
    place(arch(660, 400, red) + arch(620, 380, cream) + arch(596, 368, down('#bfe6ff', '#f0faf0')), 530, 388) +
    place(shape('M-298 0V-70Q-150 -120 0 -76T298 -84V0Z', '#cdeeb0') + put(berryHouse(), [-190, -50, 0.4], [200, -46, 0.5]), 530, 388, { see: 0.6 }) +
    stroke('M250 400L130 614M810 400L930 614', '#ffd95e', 12) + put(reel(), [82, 176]) + put(ladder(330), [176, 420, 1, 3]) +
    shelf(950, 176, { w: 130 }) + shelf(950, 276, { w: 130 }) + put(helmet(), [950, 166], [950, 266]) +
    oval(872, 420, 44, 11, red) + rod('M872 416V-10', gold, 13) + put(bell(), [530, 0, 0.8]) +
    rod('M96 540C200 520 150 600 260 586S380 570 420 592', hose, 15) + put(block(0, -11, 46, 22, 7, gold), [416, 590, 1, 18]) +
    shadow(66, 588, 56) + put(hydrant(), [66, 520, 1.1]),
  vessel: () => shadow(0, 0, 54) + stroke('M-52 -96C-84 -30 84 -30 52 -96', steel, 5) + solid('M-54 -102L-42 -4Q0 8 42 -4L54 -102Z', red) +
    disc(8, -42, 24, cream) + icon('fire', 8, -43, 34),

  // The drive: the `land`, the `way` from the height 372 down, and the `sights` beside it, each standing on the origin
  land,
  way: w => courses(w, 384, 570, [22, 9], '#f3d6b8', ['#fbe3c8', '#f8dabb', '#ffecd6'], 13) +
    along(w, 26, 378, i => block(-35, 0, 70, 16, 5, i % 2 ? red : white)) + along(w, 9, 626, berryBush()),
  sights: [berryHouse, () => put(berryBush(), [-50, 0], [60, 0, 0.8]) + put(hydrant(), [10, -30, 0.5]), station, appleTree],

  // The bubble show: the vehicle dances at (512, 480). The curtain is strewn with the `emblem` and hangs from the `fringe`.
  stage: () => sky(1024, 440, dusk) + stars(1024, 200, 24) + bank(1024, 12, 400, 60, '#7f8fc0') +
    put(berryHouse(), [120, 430, 0.8], [910, 430, 0.7]) +
    within(slab(232, 130, 792, 440, 10), courses(1024, 130, 440, [18, 11], '#ffc4b0', [brick, '#f79a82'])) +
    plump('M400 136a112 76 0 0 1 224 0Z', brick) + block(212, 120, 600, 26, 12, cream) + put(bell(), [512, 70, 0.9]) +
    place(arch(420, 276, cream) + arch(388, 260, down('#ffe9a8', '#fffbe6')), 512, 440) +
    both(s => pane(512 + s * 230, 196, 44, 44, { round: 99, lit: true })) +
    courses(1024, 436, 614, [12, 5], '#c9a8b8', ['#e8cdd0', '#f0dad8'], 14) + dais('#fff0dc', red, 300, 26) +
    put(ladder(300, gold), [178, 470, 1, 11], [846, 470, 1, -11]) + put(hydrant(), [130, 536, 0.9], [894, 536, 0.9]) +
    put(berryBush(), [220, 630, 1.1], [806, 630, 1.1]),
  emblem: () => disc(0, -4, 68, cream) + berry(),
  fringe: () => rod('M0 8' + 'q64 36 128 0'.repeat(8), hose, 14) + along(1024, 8, 48, place(berry(), 0, 0, { size: 0.4 })),
  light: () => disc(0, 16, 60, glow('#ffd0c0')) + block(-24, -14, 48, 16, 5, steel) + solid(slab(-19, 0, 19, 40, 2, 19), red),

  // Title and ending: where the hero and the paint stand in the scenery
  title: { hero: [430, 452], pot: [650, 450],
    scenery: () => land(1024) + trail([560, 366], [512, 640], 620, 40) + put(berryHouse(), [140, 392, 1.25], [290, 340, 0.5]) +
      put(station(), [850, 386, 1.05]) + put(berryBush(), [268, 420, 0.7], [750, 440, 0.7]) },
}
