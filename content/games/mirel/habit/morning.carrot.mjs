// Mirel lives in a carrot, at the end of her vegetable garden. Sweet peas climb the trellis of her walls.
import {
  around, bead, block, blossom, both, box, bush, disc, door, egg, fence, flame, greens, hill, icon, leaf, lighter, oval, place, plump,
  rod, rounded, rows, several, shade, shadow, slab, solid, stroke, tree, tulip, within,
} from '../../../kit.mjs'
import { dashed, ground, ivory, kettle, leafGreen, litPane, morningSky, paved, plaster, tableEdge, tabletop } from './morning.joinery.mjs'

const pink = '#ff8fb5', orange = '#ff9a45', clay = '#f2a07e', wicker = '#f3d09a'
const tops = (x, y, long) => rows([-34, 34, 0], turn => leaf(x, y, long, turn))
const carrot = (x, y, size, turn = 0) => place(tops(0, -26, 34) +
  solid('M-17 -20Q0 -38 17 -20Q14 16 0 42Q-14 16 -17 -20Z', orange, stroke('M-18 -8h14M18 4h-13M-12 16h9', shade(orange, 0.5), 3)),
  x, y, { size, turn })
const bloom = (x, y, r, colour = '#ffffff') => place(blossom(r, colour), x, y)
const cabbage = (x, y, size) => place(both(s => plump(egg(s * 24, -18, 22, 18), '#7fcf6a')) +
  solid(egg(0, -26, 26, 25), '#b5e68a', stroke('M-20 -44Q6 -34 4 0M22 -40Q8 -34 2 -24', '#86c868', 3)), x, y, { size })
const wateringCan = rod('M-24 -46Q-58 -44 -28 -12', '#6cc4e8', 7) + rod('M22 -14L52 -50', '#6cc4e8', 9) + bead(54, -53, 10, ivory) +
  solid(slab(-28, -56, 28, 0, 10), '#6cc4e8', bloom(0, -28, 14))
const flowerpot = (w, h) => shadow(0, 0, w * 0.5) + solid(rounded(10, [-w * 0.46, 8 - h], [w * 0.46, 8 - h], [w * 0.37, 0], [-w * 0.37, 0]),
  clay,
  several(Math.round(w / 60), i => bloom((i - (Math.round(w / 60) - 1) / 2) * 42, 12 - h / 2, 13))) +
    block(-w / 2, -h, w, 28, 9, lighter(clay, 0.15))

export default {
  colour: pink, quilt: '#8fd47a', timber: ivory, china: '#fff3f6',
  shell: floor => plaster(floor, '#bfebd8') +
    within(`M0 0H1024V${floor}H0Z`, stroke(several(20, i => `M${i * 88 - 620} 0l620 620M${i * 88} 0l-620 620`), '#ffffff', 7, 0.42)) +
    ground(floor, '#f6d9c0') + paved(floor, i => oval(0, 0, 44, 14, i % 3 ? '#fdeede' : '#fbd0c4')) +
    several(24, i => plump(rounded(6, [i * 44 + 4, floor + 4], [i * 44 + 4, floor - 62], [i * 44 + 20, floor - 82], [i * 44 + 36, floor - 62],
      [i * 44 + 36, floor + 4]), '#f4fbf2', 2)) +
    rows([14, 1010], x => stroke(`M${x} ${floor}${'q22 -35 0 -70t0 -70'.repeat(5)}`, leafGreen, 6) +
      several(8, i => leaf(x, floor - 40 - i * 70, 44, i % 2 ? 60 : -60) + (i % 2 ? bloom(x + 4, floor - 70 - i * 70, 16, '#ffb9d2') : ''))) +
    several(27, i => leaf(i * 40, -14, 50 + i % 3 * 8, 160 + i % 3 * 20, i % 2 ? '#9bdc8c' : '#84d078')),
  trim: d => rod(d, leafGreen, 16) + dashed(d, '#ffffff', 25, 0, 46) + dashed(d, '#ffcf4a', 10, 0, 46),
  pane: egg(0, 0, 80),
  motif: (x, y, r) => carrot(x, y, r / 30, 24),
  weave: (w, h) => several(Math.ceil(w / 52), i => box(i * 52, 0, 26, h, 0, '#ffffff', { see: 0.22 })),
  pelmet: several(21, i => leaf(122 + i * 39, 50, 58, 165 + i % 2 * 30)) + rod('M112 54H912', leafGreen, 14) +
    several(11, i => bloom(132 + i * 76, 58, 22, i % 2 ? '#ffb9d2' : '#ffffff')),
  headboard: place(several(7, i => place(solid(egg(0, -128, 42, 56), i % 2 ? '#ffffff' : '#ffc9dc'), 0, 0, { turn: i * 30 - 90 })), 0, -26) +
    solid('M-130 0V-30A130 112 0 0 1 130 -30V0Z', '#ffd75e'),
  stand: flowerpot,
  rug: around(14, oval(0, -150, 34, 50, '#ffd3e2')) + disc(0, 0, 140, '#fff3c4'),
  pride: shadow(0, 0, 80) + rows([[-36, 190, '#ffb9d2'], [40, 160, '#c9b4ff'], [0, 240, '#ffd84a']], (x, tall, colour) =>
    rod(`M0 -70Q${x} -110 ${x} ${-tall}`, leafGreen, 7) + leaf(x * 0.6, -108, 50, x < 0 ? -60 : 60) + bloom(x, -tall, 38, colour)) +
      flowerpot(116, 90),
  hearth: shadow(0, 0, 120) + rod('M-56 -140V-230Q-56 -260 -86 -260H-200', '#ffc4d6', 30) + both(s => bead(s * 78, -10, 13, '#ffd166')) +
    solid(slab(-104, -140, 104, -14, 24), '#ffc4d6') + block(-114, -152, 228, 22, 11, ivory) + bead(-30, -74, 42, ivory) +
    disc(-30, -74, 32, '#a8607a') + flame(-30, -48, 52) + carrot(58, -72, 0.9, 20) + kettle(30, -150, '#6cc4e8'),
  tank: rod('M130 -230Q250 -220 140 -70', '#ffd75e', 24) +
    solid(slab(-154, -270, 154, 0, 14, 50), '#ffd75e', rows([-226, -36], y => box(-160, y, 320, 12, 0, '#fff0b8')),
      rows([[-96, 26], [-20, 20], [100, 24]], (x, r) => stroke(`M${x} -36v-40`, leafGreen, 6) + bloom(x, -80, r))),
  hung: [
    stroke('M-66 -50Q0 -26 66 -50', '#d9a56b', 4) + rows([[-42, -2, 6], [0, 8, 0], [42, -2, -6]], (x, y, turn) => carrot(x, y, 1, turn)) +
      both(s => bead(s * 66, -50, 6, pink)),
    solid(egg(0, 0, 56), wicker, rows([46, 38], r => dashed(egg(0, 0, r), shade(wicker, 0.4), 2, 5, 6))) +
      rod('M4 28L-6 72M8 28L24 68', pink, 8) +
      disc(0, 0, 33, pink) + solid(egg(0, -2, 27), wicker) + bloom(10, 28, 14),
  ],
  trinkets: [wateringCan, cabbage(0, 0, 1), icon('potted-plant', 0, -32, 68)],
  table: tabletop('#8fd47a', '#f0fbe4', several(22, i => box(i * 50 - 20, 0, 25, 300, 0, '#bfe8a8', { see: 0.35 })),
    several(7, i => box(0, i * 46, 1024, 23, 0, '#bfe8a8', { see: 0.35 }))) + dashed(tableEdge(16), '#ffffff', 20, 0, 40) +
    dashed(tableEdge(16), '#ffcf4a', 8, 0, 40),
  land: sun => morningSky(sun) + hill(1024, 614, 310, greens.far, { swing: 26 }) + tree(110, 350, 1.9, '#ffb3cf') + tree(700, 330, 1.3, '#ffb3cf') +
    hill(1024, 614, 380, greens.near, { swing: 8 }) + fence(0, 400, 50, 1.1) + bush(960, 420, 1.2, { dots: '#ffffff' }) +
    rows([450, 590], (y, row) => rod(`M-20 ${y}H1044`, '#cf9c70', 30 + row * 14) + several(13, i => i % 3 === 1
      ? cabbage(i * 84 + row * 30, y + 6, 0.8 + row * 0.3) : bead(i * 84 + row * 30, y - 4, 12, orange) +
        tops(i * 84 + row * 30, y - 10, 40 + row * 10))),
  house: shadow(0, 0, 170) + rows([-56, 56, -26, 26, 0], (turn, i) => leaf(0, -306, 130 + i * 6, turn, i < 2 ? '#57b556' : leafGreen)) +
    solid('M-108 0Q-160 -170 -140 -260Q-120 -326 0 -326T140 -260Q160 -170 108 0Q0 12 -108 0Z', orange,
      stroke('M-150 -250q40 14 70 10M150 -170q-36 14 -66 10M-150 -130q30 12 62 10M130 -70q-24 10 -48 8M120 -290q-30 10 -56 6',
        shade(orange, 0.5), 6)) +
    litPane(-48, -200, 32) + litPane(56, -232, 26) + place(door(88, 128, pink), 0, 4) + rows([-120, -92, 96, 126], x => tulip(x, 12, 1.5)),
}
