// Dabu's log cabin stands under the mountains, with a fire in the hearth and honey on every shelf.
import {
  block, both, box, disc, door, down, egg, fir, flame, greens, hill, icon, lighter, mountain, oval, place, plump, pond, puffs, rock, rod,
  rounded, rows, several, shade, shadow, shape, slab, solid, stroke,
} from '../../../kit.mjs'
import { dashed, ivory, kettle, litPane, morningSky, planks, rings, steam, tableEdge, tabletop } from './morning.joinery.mjs'

const red = '#ec6a5c', log = '#d39a62', bark = '#b57e50', stone = '#c4bfd9', honey = '#ffbe3c'
const plaid = (w, h, colour, see) => several(Math.ceil(w / 72), i => box(i * 72, 0, 36, h, 0, colour, { see })) +
  several(Math.ceil(h / 72), i => box(0, i * 72, w, 36, 0, colour, { see }))
const bee = (x, y, size = 1) => place(both(s => oval(s * 5, -12, 6, 9, '#ffffff', { see: 0.85 })) +
  solid(egg(0, 0, 14, 10), '#ffd84a', stroke('M-1 -10V10M7 -10V10', '#8a5a3c', 4)) + disc(-8, -2, 1.8, '#33223f'), x, y, { size })
const honeyPot = solid('M-20 -50H20Q42 -28 22 0H-22Q-42 -28 -20 -50Z', '#7fb4e8', box(-14, -28, 28, 18, 6, ivory)) +
  plump('M-24 -58H24Q30 -44 18 -44Q16 -26 8 -42H-8Q-14 -32 -18 -44Q-30 -44 -24 -58Z', honey, 1)
const stones = (x, y, across, high) => several(high, row => several(across, i =>
  block(x + i * 44 + row % 2 * 18 - 12, y + row * 32, 41, 30, 12, lighter(stone, (i + row * 2) % 3 * 0.16))))
const pine = (x, y, r, colour) => shape(rounded(r / 7, [x, y - r * 1.2], [x + r * 0.6, y - r * 0.1], [x + r * 0.3, y - r * 0.1],
  [x + r * 0.9, y + r],
  [x - r * 0.9, y + r], [x - r * 0.3, y - r * 0.1], [x - r * 0.6, y - r * 0.1]), colour)

export default {
  colour: red, quilt: '#4fae86', timber: log, china: '#fff6e8',
  shell: floor => several(Math.ceil(floor / 58), i => box(0, floor - 58 - i * 58, 1024, 58, 0, down('#fde8c4', '#f6d6a6', '#e9bf8a')) +
      stroke(`M${90 + i * 337 % 700} ${floor - 34 - i * 58}h110m24 10h50M${880 - i * 211 % 800} ${floor - 24 - i * 58}h70`, '#dfb078', 3, 0.7)) +
    planks(floor, '#d9a877') + box(0, floor, 1024, 8, 0, bark, { see: 0.4 }) +
    several(Math.ceil(floor / 58), i => rows([10, 1014], x => rings(x, floor - 29 - i * 58, 33, 31, log))) + rod('M-10 6H1034', log, 40),
  trim: d => rod(d, bark, 20) + dashed(d, shade(bark, 0.4), 3, 22, 26),
  pane: slab(-78, -72, 78, 72, 6),
  motif: (x, y, r) => pine(x, y, r, '#fff3dc'),
  weave: (w, h) => plaid(w, h, '#5a2a4a', 0.14),
  pelmet: rod('M124 66H900', log, 46) + stroke('M200 60h120m60 14h90m110 -16h140m40 14h70', bark, 3) +
    both(s => rings(512 + s * 392, 68, 27, 27, bark)),
  headboard: several(4, i => rod(`M-160 ${-24 - i * 42}H160`, lighter(log, 0.12), 42)) +
    both(s => block(s * 164 - 21, -180, 42, 220, 10, bark) + rings(s * 164, -180, 23, 12, bark)) + pine(-124, -150, 12, '#4fae86') +
      pine(124, -150, 12, '#4fae86'),
  stand: (w, h) => shadow(0, 0, w * 0.55) + several(Math.round((h - 14) / 38), row => several(Math.floor(w / 42), i =>
    rings((i - (Math.floor(w / 42) - 1) / 2) * 42, -20 - row * (h - 14) / Math.round((h - 14) / 38), 22, 21, bark))) +
      block(-w / 2, -h, w, 20, 8, log),
  rug: rows([red, ivory, '#4fae86', ivory, honey], (colour, i) => disc(0, 0, 200 - i * 26, lighter(colour, 0.35))) +
    dashed(egg(0, 0, 187), ivory, 6, 10, 16),
  pride: shadow(0, 0, 76) + rod('M-40 -4L-30 -80M40 -4L30 -80', bark, 15) + block(-70, -92, 140, 20, 8, log) +
    rows([[66, 90], [64, 120], [54, 150], [36, 178]], (half, y) => solid(slab(-half, -y - 36, half, -y, 18), honey)) +
      oval(0, -112, 15, 17, '#8a5a3c') +
    dashed('M10 -130Q90 -170 50 -240', ivory, 3, 3, 9) + bee(44, -252, 1.2) + bee(-56, -220),
  hearth: shadow(0, 0, 130) + solid(slab(-70, -430, 70, -170, 4), shade(stone, 0.2), stones(-80, -430, 4, 8)) +
    solid(slab(-116, -180, 116, 0, 8), shade(stone, 0.2), stones(-124, -184, 6, 6)) +
      shape('M-66 0V-80Q-66 -136 0 -136T66 -80V0Z', down('#5f4060', '#b0705c')) +
    flame(0, -16, 98) + rod('M-40 -8L36 -20M40 -8L-36 -20', bark, 15) + block(-130, -196, 260, 24, 9, log) + kettle(-70, -194, red) +
      place(honeyPot, 84, -194),
  tank: solid(rounded(16, [-160, -270], [160, -270], [136, 0], [-136, 0]), '#c98a52',
    stroke(several(7, i => `M${i * 42 - 126} -270L${i * 36 - 108} 0`), shade(bark, 0.3), 4),
    rows([-230, -66], y => box(-170, y, 340, 22, 0, '#4fae86') + dashed(`M-140 ${y + 11}H150`, ivory, 8, 0, 40))),
  hung: [
    both(s => place(rod('M0 20V66', log, 7) + stroke('M-20 -30L18 6M20 -30L-18 6M-22 -12L8 20M22 -12L-8 20M-10 -46L22 -16M10 -46L-22 -16', ivory, 3) +
      rod(egg(0, -14, 24, 40), log, 8) + rod('M-20 -12H20', red, 7), s * 18, 0, { turn: s * 20 })),
    solid(egg(0, 0, 62, 42), log) + icon('fish', 0, 0, 84),
  ],
  trinkets: [honeyPot, rod('M20 -38Q46 -28 20 -12', red, 7) + solid(slab(-24, -48, 24, 0, 4, 12), red, pine(0, -24, 11, ivory)) +
    steam(-8, -52), solid(slab(-20, -22, 20, 0, 6), red) + fir(0, -18, 0.6)],
  table: tabletop(bark, '#f3d09c', rows([70, 130, 190, 250], inset => stroke(tableEdge(inset), '#e3b97e', 5)),
    stroke('M760 20L716 70L724 84M110 110L190 136', '#dfb67c', 5)) + dashed(tableEdge(11), shade(bark, 0.4), 4, 26, 22),
  land: sun => morningSky(sun) + mountain(200, 370, 1.5) + mountain(800, 370, 1.7) + mountain(500, 380, 1.05, '#bcd8f5') +
    hill(1024, 614, 380, greens.haze, { swing: 10 }) +
    several(19, i => fir(i * 58, 410 + i % 3 * 8, 0.8 + i * 7 % 4 * 0.12, { leaves: '#74c49a' })) +
      hill(1024, 614, 430, greens.near, { swing: 8 }) +
    fir(56, 500, 2.7) + rock(620, 580, 1.2) + rock(670, 592, 0.7) + pond(900, 600, 1.1),
  house: shadow(0, 0, 200) + shape(puffs([[104, -392, 16], [126, -420, 22], [158, -436, 15]]), '#ffffff', { see: 0.85 }) +
    solid(slab(70, -366, 126, -220, 6), shade(stone, 0.2), stones(60, -366, 2, 5)) + shape('M-160 -190L0 -316L160 -190Z', bark) +
    several(9, i => rod(`M${-Math.min(156, 380 - i * 42)} ${-16 - i * 32}H${Math.min(156, 380 - i * 42)}`, log, 32)) +
    several(6, i => both(s => rings(s * 158, -16 - i * 32, 18, 17, bark))) + rod('M-190 -180L0 -326L190 -180', red, 34) +
      litPane(0, -226, 24) +
    both(s => litPane(s * 96, -100, 28)) + door(84, 136, '#4fae86') + place(honeyPot, -104, 16, { size: 0.9 }) + bee(-130, -60),
}
