// Wobin has nibbled his rooms out of a cheese, and furnished them with what fell off the sewing table.
import {
  around, bead, block, both, box, disc, door, egg, flame, icon, lighter, oval, place, rod, rounded, rows, several, shade, shadow, shape,
  slab, solid, star, stroke, wood,
} from '../../../kit.mjs'
import { brass, dashed, ground, ivory, litPane, morningSky, plaster, steam, tableEdge, tabletop } from './morning.joinery.mjs'

const orange = '#ff8a3c', cheese = '#ffe488', tin = '#c4cbe8', threads = ['#5cb8f0', '#ff8fb5', '#6fcf97', '#b49af5']
const hole = (x, y, r, colour = cheese) => disc(x, y, r, shade(colour, 0.4)) + disc(x + r * 0.1, y + r * 0.14, r * 0.84, shade(colour, 0.18))
const button = (x, y, r, colour) => bead(x, y, r, colour) + disc(x, y, r * 0.72, 'none', { line: shade(colour, 0.3), width: r / 9 }) +
  place(around(4, disc(r * 0.22, r * 0.22, r * 0.12, shade(colour, 0.8))), x, y)
const spool = (w, h, colour) => solid(slab(-w * 0.38, 8 - h, w * 0.38, -8, 6), colour,
  stroke(several(Math.floor(h / 11), i => `M${-w / 2} ${-i * 11}l${w} -7`), lighter(colour, 0.4), 3)) +
    rows([-h, -18], y => block(-w / 2, y, w, 18, 8, wood))
const thimble = (w, h) => solid(slab(-w / 2, -h, w / 2, 0, 4, w * 0.34), tin,
  several(3, row => dashed(`M${-w / 2 + row % 2 * w / 12} ${-h * (0.2 + row * 0.2)}h${w}`, shade(tin, 0.4), w / 13, 0, w / 6))) +
    block(-w * 0.56, -h - 4, w * 1.12, h * 0.2, 6, tin)
const needle = (x, y, tall) => rod(`M${x} ${y}v${-tall}`, '#fbe2b4', 15) + bead(x, y - tall, 18, threads[2])
const domino = (x, tall, pips) => solid(slab(x - 36, -tall, x + 36, 0, 12), ivory, stroke(`M${x - 26} ${70 - tall}h52`, '#8f86c4', 4),
  rows([[0, 0], [-17, -17], [17, 17], [17, -17], [-17, 17]].slice(1 - pips % 2, pips + 1 - pips % 2), (dx, dy) =>
    disc(x + dx, 36 - tall + dy, 7, '#6f66b0')))

export default {
  colour: orange, quilt: '#5cb8f0', timber: '#8fb8e8', china: '#eef1fc',
  shell: floor => plaster(floor, cheese) + rows([[20, 90, 50], [150, 20, 34], [290, 120, 30], [340, 180, 13], [470, 40, 40], [660, 110, 22],
    [790, 30, 44], [1010, 170, 46],
    [930, 100, 14], [40, 330, 24], [250, 340, 38], [420, 290, 20], [690, 300, 42], [960, 380, 26], [810, 400, 16], [100, 470, 36],
    [300, 520, 22], [880, 520, 40]], (x, y, r) => hole(x, y, r)) +
    ground(floor, '#fdf1e6') + several(12, i => shape(`M${i * 100 - 60} ${floor}h50l${(i - 5) * 70 + 20} 430h-120Z`, '#f4877f', { see: 0.25 })) +
    several(6, i => box(0, floor + i * (44 + i * 7) + 12, 1024, 20 + i * 7, 0, '#f4877f', { see: 0.25 })) +
    // A tape measure is the skirting board.
    block(-8, floor - 30, 1040, 34, 0, '#a5dcf0') + stroke(several(52, i => `M${i * 20 + 6} ${floor - 28}v${i % 5 ? 8 : 17}`), '#4f8fc0', 3),
  trim: d => rod(d, threads[0], 20) + dashed(d, ivory, 4, 10, 12),
  pane: 'M-74 76V-10A74 74 0 0 1 74 -10V76Z',
  motif: (x, y, r) => button(x, y, r * 1.05, lighter(threads[Math.round(x / 9 + y / 7 + 400) % 4], 0.35)),
  weave: (w, h) => several(Math.ceil(h / 96), i => stroke(`M0 ${i * 96 + 10}${'l18 14l18 -14'.repeat(Math.ceil(w / 36))}`, '#ffffff', 5, 0.5)),
  pelmet: block(150, 48, 700, 42, 4, '#6fcf97') + stroke('M156 62H844M156 76H844', '#a5e6bf', 3) + block(104, 48, 40, 42, 14, '#ff9fb5') +
    block(134, 46, 26, 46, 4, tin) +
    solid('M850 48L922 67L850 88Z', '#fde3bd', box(898, 50, 30, 40, 0, '#6f66b0')),
  headboard: rows([[-72, 186, 3], [72, 186, 4], [0, 202, 5], [-144, 160, 2], [144, 160, 5]], domino) + both(s => needle(s * 184, 50, 150)),
  stand: (w, h) => shadow(0, 0, w * 0.55) + several(Math.round(w / 120), i =>
    place(spool(w / Math.round(w / 120), h, threads[(i + h) % 4]), (i + 0.5) * w / Math.round(w / 120) - w / 2, 0)),
  rug: around(24, disc(0, -184, 20, '#c4e6f8')) + disc(0, 0, 184, '#c4e6f8') + dashed(egg(0, 0, 160), ivory, 9, 0, 24) + disc(0, 0, 130, '#e3f4fc'),
  pride: shadow(0, 0, 84) + rows([[-56, -220], [6, -256], [62, -200]],
    (x, y, i) => rod(`M${x / 4} -90L${x} ${y}`, tin, 6) + bead(x, y, 18, threads[i])) +
    solid(egg(0, -60, 82, 60), '#f4675f', stroke('M0 -120Q-70 -70 -36 0M0 -120Q70 -70 36 0M0 -120V0', shade('#f4675f', 0.4), 4)) +
    `<g transform="translate(0 -112) scale(1 .45)">${star(0, 0, 40, '#6fcf97')}</g>`,
  // Porridge in a thimble, over the stump of a candle.
  hearth: shadow(0, 0, 120) + both(s => needle(s * 92, -8, 262)) + rod('M-100 -246H100', tin, 7) +
    stroke('M-44 -206L0 -246L44 -206', '#8f86c4', 4) + steam(14, -214) +
    place(thimble(92, 76), 0, -130) + solid(slab(-48, -76, 48, -8, 10), '#ffc4d6',
      shape('M-50 -80H50V-58q-10 26 -20 0h-30q-12 36 -24 0H-50Z', ivory)) + flame(0, -76, 56) +
    block(-70, -16, 140, 18, 8, brass),
  tank: thimble(290, 266),
  hung: [
    dashed(slab(-44, -54, 44, 54, 1), ivory, 13, 0, 15) + box(-44, -54, 88, 108, 0, ivory) + box(-35, -45, 70, 90, 3, '#bfe8f5') +
      icon('strawberry', 0, 0, 62),
    rod(egg(0, -58, 11), brass, 5) + bead(0, 0, 50, brass) + disc(0, 0, 40, ivory) + around(12, disc(0, -33, 2.4, '#8f86c4')) +
      stroke('M0 -26V0L-12 16', '#6f66b0', 5),
  ],
  trinkets: [icon('game-die', 0, -28, 60), spool(50, 58, threads[1]), button(0, -28, 28, threads[2])],
  table: tabletop('#5cb8f0', '#c9e9fb', stroke(tableEdge(70), '#a5d6f5', 12),
    rows([[-50, 0], [50, 0], [-56, 40], [56, 40]], (x, y) => oval(522 + x, 126 + y, 26, 11, '#9fcff0'))),
  // The kitchen's window sill, where all things are giants.
  land: sun => morningSky(sun) + rod('M-10 8H1034M250 0V430M774 0V430M-10 420H1034', ivory, 36) +
    solid(slab(-10, 170, 190, 450, 40), '#f58a9a', box(20, 260, 140, 120, 16, ivory), icon('strawberry', 90, 320, 96)) +
      block(0, 130, 180, 54, 14, ivory) +
    rod('M470 290Q560 280 540 360Q520 400 450 400', '#b9a6f0', 24) +
      solid('M250 250H490Q490 450 370 450T250 250Z', '#c9b9f8', dashed('M260 310H490', ivory, 24, 0, 44)) +
    icon('red-apple', 700, 340, 230) + icon('pear', 930, 320, 260) + ground(436, '#edc79c') + stroke('M0 490H1024M0 560H1024', '#d9a877', 4) +
    button(70, 570, 34, threads[0]) + rows([[620, 570], [660, 590], [380, 584]], (x, y) => bead(x, y, 9, cheese)),
  house: shadow(0, 0, 200) + needle(110, -250, 110) +
    solid(rounded(16, [-180, -190], [90, -330], [186, -250], [186, -190]), lighter(cheese, 0.3),
      oval(60, -270, 30, 12, shade(cheese, 0.25))) +
    solid(rounded(16, [-182, -194], [188, -254], [188, 4], [-182, 4]), '#ffd75e',
      rows([[-176, -70, 28], [-110, -160, 16], [176, -40, 30], [20, -190, 18], [90, -50, 14]], (x, y, r) => hole(x, y, r, '#ffd75e'))) +
    litPane(110, -156, 34, threads[0]) + litPane(-108, -90, 24, threads[0]) + place(door(92, 132, orange), -10, 4) +
      button(-10, -90, 17, ivory),
}
