// Gavi's house floats on the pond, with a lily pad for a roof. Its rooms lie below the water, and fish look in.
import {
  around, bead, block, both, box, disc, door, down, egg, flame, greens, hill, icon, leaf, lighter, lilyPad, oval, place, plump, reeds,
  rock, rod, rows, several, shade, shadow, shape, slab, solid, stroke, tree,
} from '../../../kit.mjs'
import { bubble, droplet } from '../../../kit/things/washing.mjs'
import { dashed, ground, ivory, kettle, litPane, morningSky, paved, tabletop } from './morning.joinery.mjs'

const iris = '#cf86e6', amber = '#ffb02e', pad = '#5fbf78', cane = '#d6d47e', lotus = '#ffb0cf', pebble = '#b9c4e0'
const lily = (x, y, size, colour = lotus) => place(rows([-76, 76, -50, 50, -24, 24, 0], (turn, i) =>
  place(plump('M0 0C-20 -14 -16 -40 0 -56C16 -40 20 -14 0 0Z', lighter(colour, i * 0.07), 1.5), 0, 0, { turn })) +
    oval(0, -8, 13, 9, '#ffd84a'), x, y, { size })
const minnow = (x, y, flip, colour) => place(shape('M-26 0Q-4 -20 18 -3L32 -13V13L18 3Q-4 20 -26 0Z', colour, { see: 0.55 }) +
  disc(-15, -2, 2.4, '#ffffff'), x, y, { flip })
const weed = (x, floor, waves, colour) => stroke(`M${x} ${floor}${'q16 -22 0 -44t0 -44'.repeat(waves)}`, colour, 14, 0.55)
const cattail = (x, tall, bend) => rod(`M${x / 3} -10Q${x} ${-tall / 2} ${x + bend} ${-tall}`, pad, 7) +
  rod(`M${x + bend * 0.9} ${56 - tall}L${x + bend} ${14 - tall}`, '#c08a5c', 22)
const canes = (x, top, w, h) => several(Math.round(w / 20), i =>
  block(x + i * w / Math.round(w / 20), top, 20, h, 8, lighter(cane, i % 2 * 0.2)))

export default {
  colour: iris, quilt: '#5cb8f0', timber: cane, china: '#f0fbf6',
  shell: floor => box(0, 0, 1024, floor, 0, down('#d2f6fa', '#9fe0f0', '#86cfe8')) +
    rows([120, 420, 760], x => shape(`M${x} 0h80l130 ${floor}h-150Z`, '#ffffff', { see: 0.16 })) +
    rows([[26, 4], [62, 2], [300, 1], [330, 2], [700, 1], [962, 2], [998, 4]], (x, waves, i) =>
      weed(x, floor, waves, i % 2 ? '#6cc9a8' : '#52b89a')) +
    rows([[270, 130, true], [318, 164, true], [730, 110, false], [690, 290, false], [90, 380, true]], (x, y, flip) => minnow(x, y, flip, '#ff9f6a')) +
    rows([[70, 120, 12], [88, 84, 7], [372, 90, 9], [950, 330, 13], [968, 290, 8], [640, 200, 8]], bubble) +
    ground(floor, '#f6e8bc') + paved(floor, i => stroke('M-26 0q13 -7 26 0t26 0', '#e3cd94', 3, i % 2 ? 0.8 : 0.3)) +
    several(23, i => plump(egg(i * 47, floor - 2, 22 + i % 3 * 4, 11 + i * 5 % 3 * 3), lighter(pebble, i % 3 * 0.2), 2)) +
    several(7, i => plump(egg(i * 170, 2, 92, 26 + i % 2 * 8), lighter(pad, i % 2 * 0.2))),
  trim: d => rod(d, shade(pebble, 0.2), 14) + dashed(d, pebble, 25, 8, 44) + dashed(d, '#eef2fb', 17, 0, 52),
  pane: egg(0, 0, 84, 74),
  motif: (x, y, r) => lily(x, y + r * 0.7, r / 36, '#ffe3ee'),
  weave: (w, h) => several(Math.ceil(h / 48), i => stroke(`M0 ${i * 48}${'q18 -14 36 0t36 0'.repeat(Math.ceil(w / 72))}`, '#ffffff', 5, 0.3)),
  pelmet: several(8, i => solid(egg(162 + i * 100, 72, 60, 28), lighter(pad, i % 2 * 0.2),
    stroke(`M${162 + i * 100} 66l-30 24m30 -24l30 24m-30 -24v32`, '#b5ecb0', 3))) +
    rows([212, 512, 812], x => lily(x, 80, 0.85)),
  headboard: rows([-68, 68, -46, 46, -23, 23, 0], (turn, i) =>
    place(solid('M0 0C-70 -50 -56 -150 0 -206C56 -150 70 -50 0 0Z', lighter(lotus, i * 0.06),
      stroke('M0 -60V-176', '#ffffff', 4, 0.6)), 0, 0, { turn })),
  stand: (w, h) => shadow(0, 0, w * 0.55) + canes(-w * 0.42, 8 - h, w * 0.84, h - 8) +
    rod(`M${-w * 0.42} ${-h * 0.4}H${w * 0.42}`, '#c08a5c', 7) +
    solid(slab(-w / 2, -h, w / 2, 22 - h, 14), pad),
  rug: shape('M0 0L150 132A200 200 0 1 1 186 74Z', '#a5dfa0') + around(9, stroke('M0 -30V-170', '#c9f0bc', 6)),
  pride: shadow(0, 0, 76) + rows([-30, 26, -12], (turn, i) => leaf(turn / 2, -10, 130 + i * 14, turn, pad)) + cattail(-30, 220, -18) +
    cattail(4, 270, 4) + cattail(32, 200, 22) +
    rock(-34, 4, 1.3, pebble) + rock(36, 6, 1, pebble) + icon('snail', -34, -58, 54),
  // A snail's shell that somebody has moved out of.
  hearth: shadow(0, 0, 120) + rod('M40 -170V-250', cane, 26) + rows([[44, -282, 12], [60, -316, 17], [38, -350, 9]], bubble) +
    solid(egg(10, -98, 104, 98), '#ffd2a0', stroke('M24 -104q-14 -2 -12 -16t24 -14q30 6 24 40t-50 34q-54 -10 -46 -66t76 -54', '#e8a070', 7)) +
    solid('M-122 0V-50Q-122 -104 -66 -104T-10 -50V0Z', '#ffe3c0') + shape('M-106 0V-48Q-106 -88 -66 -88T-26 -48V0Z', '#8a5a6a') +
      flame(-66, -6, 68) + kettle(-68, -102, pad),
  tank: canes(-150, -270, 300, 270) + rows([-226, -50], y => rod(`M-148 ${y}H148`, '#c08a5c', 12)) + lily(100, -40, 0.9),
  hung: [
    stroke('M0 -10V44q0 16 -13 16t-13 -14', '#c08a5c', 6) +
      solid('M-62 0Q-56 -56 0 -56T62 0q-15 -14 -31 0q-15 -14 -31 0q-15 -14 -31 0q-15 -14 -31 0Z', '#ff7b6b',
        rows([[-30, -24], [2, -38], [30, -22]], (x, y) => disc(x, y, 7, ivory))) + bead(0, -60, 5, amber),
    bubble(0, 0, 54) + icon('tropical-fish', 0, 0, 76),
  ],
  trinkets: [lily(0, -2, 0.85), rows([-18, 12], x =>
    solid(`M${x - 12} -52h24v32q20 2 20 20h-44Z`, '#ff7b6b', box(x - 14, -52, 28, 9, 0, ivory))), icon('turtle', 0, -28, 70)],
  table: tabletop(pad, down('#e6f9d6', '#d6f3c4'), stroke(several(13, i =>
    `M512 200L${512 + 700 * Math.cos(i * 0.5)} ${200 - 260 * Math.sin(i * 0.5)}`), '#bfe8ac', 6),
    droplet(270, 110, 1), droplet(770, 120, 0.8)) + lily(40, 290, 1.2) + lily(990, 292, 1),
  land: sun => morningSky(sun) + hill(1024, 614, 300, greens.haze, { swing: 16 }) +
    rows([90, 250, 700, 940], (x, i) => tree(x, 338, 1.2 + i % 2 * 0.3, '#8fd49a')) +
    box(0, 334, 1024, 280, 0, down('#bdeeff', '#62c0ee')) + several(12, i => reeds(i * 92 + 10, 346, 0.9 + i % 3 * 0.2)) +
    stroke('M80 400h70M330 380h90M560 420h60M620 570h90M60 580h60', '#ffffff', 5, 0.6) +
    rows([[140, 430], [400, 424], [640, 400], [880, 440], [700, 590], [950, 580]],
      (x, y, i) => lilyPad(x, y, 2.2) + (i % 2 ? lily(x - 8, y, 0.6) : '')) +
    rows([[230, 530, 110], [480, 524, 134]], (x, y, r) => solid(egg(x, y, r, 32), '#7fd47a')) + reeds(36, 640, 3.4),
  house: solid(egg(0, 0, 190, 36), '#7fd47a') + canes(-130, -220, 260, 224) + rod('M-130 -40H130M-130 -180H130', '#c08a5c', 7) +
    solid('M-186 -196Q-150 -316 0 -316T186 -196Q140 -176 93 -200Q46 -176 0 -200Q-46 -176 -93 -200Q-140 -176 -186 -196Z', pad,
      stroke('M0 -316Q-80 -280 -93 -200M0 -316V-200M0 -316Q80 -280 93 -200', '#b5ecb0', 5)) + lily(0, -306, 1.7) +
    both(s => litPane(s * 88, -116, 26)) + place(door(82, 130, amber), 0, 4) + reeds(166, 6, 2),
}
