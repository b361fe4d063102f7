// Blue's world: a harbour, from the boathouse along the pier to a ship's deck.
import {
  around, bead, block, box, cloud, cream, disc, door, down, glow, gold, oval, place, plump, rock, rod, rounded, rows, sailboat, several,
  shade, shadow, shape, skies, sky, slab, solid, spire, stroke, sun, white, within,
} from '../../../kit.mjs'
import { along, barrel, boards, courses, garland, mat, put } from './colours.places.mjs'

export const blue = '#2f86f5'
const navy = '#2f5cb8', rope = '#e8c88f', deck = '#f3d9ac', brine = ['#8fe0ec', '#4fb4e8'], sunrise = ['#ffc9b8', '#ffe3c4', '#fff6dc']

const ring = () => disc(0, 0, 40, 'none', { line: '#c9d6f0', width: 28 }) + disc(0, -1, 40, 'none', { line: white, width: 24 }) +
  around(4, shape('M-17 -51Q0 -57 17 -51L10 -26Q0 -30 -10 -26Z', blue))
const anchor = colour => rod('M0 -34V50M-22 -18H22M-42 18Q-34 52 0 52T42 18M-48 30L-42 16L-28 24M48 30L42 16L28 24', colour, 10) +
  disc(0, -46, 11, 'none', { line: colour, width: 7 })
const helm = () => around(8, rod('M0 0V-62', '#c98f5e', 8)) + disc(0, 0, 43, 'none', { line: '#b97c4c', width: 12 }) + bead(0, 0, 13, gold)
export const gull = () => stroke('M-26 0Q-12 -16 0 2Q12 -16 26 0', white, 6)
export const beacon = () => disc(0, -216, 80, glow('#fff6c4')) + rock(-30, 4, 1.4, '#b5c4d9') + solid('M-46 0L-28 -190H28L46 0Z', white,
  box(-50, -76, 100, 36, 0, blue), box(-50, -152, 100, 36, 0, blue)) + block(-22, -234, 44, 44, 4, '#ffe98a') +
  block(-42, -198, 84, 14, 6, navy) +
  place(spire(66, 34, blue), 0, -232) + door(24, 34, navy)
export const steamer = () => cloud(-30, -176, 0.3) + block(-20, -150, 36, 56, 5, navy) + box(-20, -136, 36, 11, 0, white) +
  block(-66, -104, 124, 56, 12, white) +
  rows([-40, -4, 32], x => bead(x, -80, 10, '#9fdcff')) +
  solid(rounded(16, [-108, -56, 3], [116, -64, 3], [82, 0], [-88, 0]), blue, stroke('M-110 -14H110', white, 6)) +
  put(ring(), [-40, -36, 0.28]) + stroke('M-120 0' + 'q15 12 30 0'.repeat(8), white, 5)
const cabins = () => rows([[-66, blue], [0, '#7fbcfa'], [66, navy]], (x, colour) => place(solid('M-30 0V-84L0 -112L30 -84V0Z', white,
  stroke('M-20 0V-110M0 0V-110M20 0V-110', colour, 9)) + rod('M-34 -82L0 -114L34 -82', colour, 8) + door(26, 52, colour), x, 0))
const porthole = () => bead(0, 0, 58, gold) + disc(0, 0, 45, down(...sunrise)) + shape('M-44 8a45 45 0 0 0 88 0Z', brine[1]) +
  around(8, disc(0, -52, 3, shade(gold, 0.5)))
const pennant = i => plump('M-15 0H15L0 34Z', [blue, white, navy][i % 3], 2)
const waves = (w, y, count, colour) => shape(`M0 614V${y}${`q${w / count / 2} 30 ${w / count} 0`.repeat(count)}V614Z`, colour) +
  stroke(`M0 ${y}${`q${w / count / 2} 30 ${w / count} 0`.repeat(count)}`, white, 5)

const land = w => sky(w, 240, sunrise) + along(w, Math.round(w / 450), 90, i => cloud(0, i % 2 * 40, 0.7) + put(gull(), [150, -30], [196, 0, 0.7])) +
  box(0, 226, w, 388, 0, down(...brine)) + along(w, Math.round(w / 340), 246, i => sailboat(i % 2 * 60, 0, 0.42, blue)) +
  rows([276, 318], (y, row) => along(w, Math.round(w / 170), y, stroke(`M${row * 60 - 50} 0q10 8 20 0q10 8 20 0`, white, 3, 0.8)))
const pier = (w, top) => along(w, Math.round(w / 182), 530, block(-15, 0, 30, 90, 8, '#b9835a')) +
  courses(w, top, 530, [Math.round(w / 260), 5], '#d9b07c', [deck, '#f8e3bf', '#efd0a0'], 3) + block(-10, 526, w + 20, 22, 0, '#c9955f') +
  waves(w, 584, Math.round(w / 91), '#3f9ae8')

export const world = {
  studio: () => courses(1024, 0, 400, [2, 9], '#a8ccf0', ['#d9ecff', '#c9e3fc'], 2) + boards(396, deck) +
    within(slab(260, 70, 800, 396, 60, 0), land(1024) + put(beacon(), [700, 330, 0.7])) +
    rod('M260 392V130Q260 70 320 70H740Q800 70 800 130V392', '#8fb8e8', 18) +
    put(porthole(), [88, 160], [948, 170]) + put(ring(), [80, 310]) + put(helm(), [948, 312]) +
    within('M560 0Q700 110 830 40Q930 130 1024 70V0Z', stroke(several(24, i => `M${480 + i * 26} 0l130 130M${600 + i * 26} 0l-130 130`),
      '#c9a870', 3)) +
    garland([0, 10], [560, 6], 16, 10, pennant, navy) + mat('#e6f3ff', '#9fc8fa') + put(barrel(), [56, 520]) + shadow(130, 600, 60) +
    put(anchor(navy), [130, 540, 1.15, 12]) +
    rows([46, 32, 18], (r, i) => oval(270, 590 - i * 5, r, r * 0.3, 'none', { line: shade(rope, 0.3 - i * 0.1), width: 9 })),
  vessel: () => barrel() + put(anchor(navy), [12, -50, 0.34]),

  land,
  way: w => pier(w, 372) + along(w, 5, 552, put(ring(), [0, 0, 0.55])),
  sights: [beacon, () => put(steamer(), [0, -26]), cabins, () => put(barrel(), [-50, 0, 0.7]) + put(anchor(navy), [30, -50, 0.9, 10])],

  stage: () => sky(1024, 340, skies.evening) + sun(150, 300, 40) + box(0, 310, 1024, 140, 0, down(...brine)) + put(beacon(), [880, 326, 0.6]) +
    stroke('M512 40L60 380M512 40L964 380', cream, 3) + rod('M512 440V20', '#b9835a', 22) +
    solid('M310 96H714Q790 240 730 372Q512 330 294 372Q234 240 310 96Z', '#fffaf0',
      stroke('M390 90Q340 240 380 380M634 90Q684 240 644 380', '#cfe3fc', 50)) +
    rod('M286 94H738', '#b9835a', 15) + put(anchor('#9fc8fa'), [512, 170, 0.9]) +
    garland([40, 120], [290, 96], 26, 6, pennant) + garland([734, 96], [984, 120], 26, 6, pennant) +
    along(1024, 22, 384, block(-7, 0, 14, 54, 5, white)) + rod('M0 382H1024', '#c98f5e', 14) + boards(432, deck) +
    put(block(-8, 0, 16, 90, 5, '#b9835a') + helm(), [150, 410]) + put(barrel(), [880, 510, 0.9]) +
    plump('M-10 520Q512 600 1034 520V620H-10Z', navy) + rod('M-10 520Q512 600 1034 520', white, 12) +
    put(ring(), [190, 574, 0.6], [834, 574, 0.6]) +
    rows([392, 512, 632], x => bead(x, 592, 15, gold) + disc(x, 592, 10, '#bfe8ff')),
  emblem: () => anchor(white),
  fringe: () => rod('M0 4H1024', rope, 9) + along(1024, 22, 8, i => put(pennant(i), [0, 0, 1.3])),
  light: () => disc(0, 16, 54, glow('#fff6c4')) + block(-16, -4, 32, 38, 8, '#fff3b0') + block(-21, -14, 42, 14, 6, navy) +
    block(-19, 30, 38, 9, 4, navy),

  title: { hero: [470, 250], isAloft: true, pot: [700, 480],
    scenery: () => land(1024) + put(steamer(), [170, 340]) +
      rows([190, 150], r => oval(470, 366, r, r * 0.17, 'none', { line: white, width: 5 })) + pier(1024, 420) +
      put(beacon(), [900, 430, 1.25]) },
}
