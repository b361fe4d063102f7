// Sisel paints in an attic above the roofs, and nothing in it has escaped her brush.
import {
  airBalloon, bead, block, box, cloud, disc, door, flame, icon, lighter, oval, place, plump, puffs, rainbow, rod, rounded, rows, several, shade,
  shadow, shape, skyline, slab, solid, stroke, townHouse, within, wood,
} from '../../../kit.mjs'
import { brass, dashed, eitherSide, ivory, kettle, litPane, morningSky, paved, planks, plaster, tabletop } from './morning.joinery.mjs'

const violet = '#9a7bf0', rafter = '#c9a08a', paints = ['#ff7d8f', '#ffd24a', '#5cc8f0', '#7fd46a', '#ff9f4a']
const splash = (x, y, r, colour, see = 1) => place(shape(puffs([[0, 0, 12], [12, -7, 6], [-11, -9, 5], [-12, 7, 7], [7, 12, 5], [22, 7, 3],
  [-3, -20, 2.5]]), colour, { see }), x, y, { size: r / 16, turn: x * 7 % 360 })
const brush = (x, y, size, turn, colour) => place(rod('M0 0V-70', wood, 9) + block(-6, -86, 12, 20, 3, '#d5d9f0') +
  plump('M-7 -86Q-16 -104 2 -124Q14 -102 7 -86Z', colour, 1), x, y, { size, turn })
const tin = (w, h, colour) => solid(slab(-w / 2, -h, w / 2, 0, 8), '#f3f0fb', box(-w / 2, -h * 0.45, w, h * 0.25, 0, lighter(colour, 0.5)),
  box(-w / 2, -h, w, h * 0.18, 0, colour), several(Math.ceil(w / 26), i =>
    box(i * 26 - w / 2 + 3, -h, 14, h * (0.28 + i * 7 % 3 * 0.09), 7, colour)))
const painting = (w, h, ...shown) => block(-w / 2 - 9, -h / 2 - 9, w + 18, h + 22, 8, brass) +
  within(slab(-w / 2, -h / 2, w / 2, h / 2, 4), box(-w / 2, -h / 2, w, h, 0, '#e6f7ff') + shown.join(''))
const pencil = (x, tall, colour) => plump(rounded(4, [x - 20, 36 - tall], [x, -tall], [x + 20, 36 - tall]), '#fde3bd', 1) +
  shape(rounded(3, [x - 8, 14 - tall], [x, -tall], [x + 8, 14 - tall]), colour) + block(x - 20, 34 - tall, 40, tall - 34, 5, colour) +
  stroke(`M${x - 7} ${44 - tall}V-8`, '#ffffff', 4, 0.4)

export default {
  colour: violet, quilt: '#ff8fb5', timber: wood, china: '#f6f2ff',
  shell: floor => plaster(floor, '#ddd2fb') +
    rows([[90, 330], [330, 150], [250, 400], [640, 90], [730, 330], [940, 380], [560, 300], [860, 250]], (x, y, i) =>
      splash(x, y, 20 + i % 3 * 8, paints[i % 5], 0.3)) +
    planks(floor, '#f0dcc8') + paved(floor, i => i % 3 ? '' : `<g transform="scale(1 .4)">${splash(i * 9, 0, 20, paints[i % 5], 0.55)}</g>`) +
    block(-8, floor - 16, 1040, 20, 0, rafter) +
    eitherSide(shape('M0 0H330L0 290Z', '#b9a6e8') + stroke('M250 0L0 220M170 0L0 150M90 0L0 80', '#a590dc', 4) +
      rod(`M14 290V${floor - 12}`, rafter, 28) + rod('M-20 308L350 -18', rafter, 34)) + rod('M300 16H724', rafter, 24),
  trim: d => rod(d, ivory, 18) + paints.slice(0, 4).map((colour, i) =>
    dashed(d, colour, 11, 16, 104).replace('/>', ` stroke-dashoffset="${i * 30}"/>`)).join(''),
  pane: rounded(10, [-74, 78], [-74, -22], [0, -90], [74, -22], [74, 78]),
  motif: (x, y, r) => splash(x, y, r, paints[Math.round(Math.abs(x) / 47 + Math.abs(y) / 31) % 5]),
  weave: () => '',
  pelmet: several(13, i => plump(`M${128 + i * 59} 52h59v26q0 ${20 + i % 3 * 8} -29.5 ${20 + i % 3 * 8}t-29.5 ${-20 - i % 3 * 8}Z`, paints[i % 5])) +
    rod('M112 52H820', wood, 20) + block(812, 38, 50, 30, 6, '#d5d9f0') + solid('M860 38Q900 22 944 58Q900 80 860 66Z', paints[0]),
  headboard: several(9, i => pencil(i * 40 - 160, 204 - Math.abs(i - 4) * 10, paints[i % 5])),
  stand: (w, h) => shadow(0, 0, w * 0.55) + several(Math.round(w / 120), i =>
    place(tin(w / Math.round(w / 120) - 14, h - 8, paints[(i + w) % 5]), (i + 0.5) * w / Math.round(w / 120) - w / 2, 0)) +
      block(-w / 2, -h, w, 16, 7, wood),
  rug: rows([...paints, ivory], (colour, i) => disc(0, 0, 200 - i * 20, lighter(colour, 0.55))),
  pride: shadow(0, 0, 80) + rod('M0 -250L8 -14', shade(wood, 0.3), 11) + rod('M-8 -270L-62 -4M8 -270L62 -4', wood, 13) +
    place(painting(136, 118, rainbow(0, 54, 70), cloud(36, -38, 0.3)), 0, -168) + block(-86, -100, 172, 16, 6, wood) +
      splash(-40, -94, 9, paints[0]),
  hearth: shadow(0, 0, 110) + rod('M-30 -150V-230Q-30 -256 -56 -270L-120 -330', '#8f86c4', 30) +
    rod('M-70 -2L-54 -40M50 -2L34 -40', '#8f86c4', 13) +
    solid('M-70 -156H50Q96 -80 44 -26H-64Q-116 -80 -70 -156Z', '#8f86c4', splash(50, -70, 15, paints[1]), splash(-76, -110, 11, paints[0])) +
    block(-88, -166, 156, 18, 9, '#a9a1d8') + block(-50, -124, 80, 78, 20, brass) + box(-42, -116, 64, 58, 14, '#6b4a6e') +
      flame(-10, -60, 52) +
    kettle(24, -164, paints[0]),
  tank: tin(304, 270, paints[0]) + splash(-90, -36, 22, paints[1]) + splash(100, -30, 16, paints[2]),
  hung: [
    solid('M-62 0Q-62 -50 0 -50T62 -4Q62 20 36 18T18 38Q14 52 -10 48Q-62 42 -62 0Z', '#f8dcae', disc(30, -2, 8, '#ddd2fb')) +
      rows([[-18, 26], [-40, 4], [-30, -24], [0, -32], [30, -28]], (x, y, i) => bead(x, y, 10, paints[i])),
    place(painting(92, 72, icon('tropical-fish', 0, 0, 66)), 0, 0, { turn: -7 }),
  ],
  trinkets: [rows([-16, 2, 18], (turn, i) => brush(0, -6, 0.7, turn, paints[i])) + solid(slab(-22, -42, 22, 0, 8), '#bfe8f5'),
    tin(52, 50, paints[3]), icon('yarn', 0, -27, 58)],
  table: tabletop('#e3b47e', '#fdeed2', rows([[90, 150], [260, 70], [780, 74], [960, 170], [520, 170], [270, 250], [780, 262]],
    (x, y, i) => `<g transform="translate(${x} ${y}) scale(1 .45)">${splash(i * 9, 0, 44, paints[i % 5], 0.4)}</g>`)),
  land: sun => morningSky(sun, ['#a9b8ff', '#ffd9e6', '#fff1d6']) + airBalloon(880, 220, 0.5) + skyline(1024, 440, { tall: 220 }) +
    rows([60, 200, 340, 690, 830, 970], (x, i) => townHouse(x, 452, 0.85 + i % 2 * 0.15,
      { colour: lighter(paints[i % 5], 0.6), tiles: '#f5a9a0' })) +
    box(0, 448, 1024, 166, 0, '#e6d8ee') + paved(448, i => oval(0, 0, 44, 14, i % 4 ? '#f4ecf8' : lighter(paints[i % 5], 0.55))),
  house: shadow(0, 0, 170) + block(60, -400, 42, 110, 6, '#f59a7a') +
    solid(slab(-136, -230, 136, 0, 10), '#fff3dc', rainbow(0, 0, 118), splash(-100, -110, 20, paints[2]), splash(104, -130, 18, paints[0])) +
    solid(rounded(18, [-176, -204], [0, -430], [176, -204]), violet,
      several(5, row => stroke(`M${-200 + row % 2 * 20} ${-380 + row * 38}${'q20 24 40 0'.repeat(10)}`, shade(violet, 0.4), 4))) +
    litPane(0, -288, 46) + rows([-74, 0, 74], x => litPane(x, -162, 22, wood)) + place(door(70, 96, paints[0]), 0, 0) +
      brush(164, 6, 1.7, -8, paints[2]) +
    place(tin(46, 44, paints[1]), -120, 16),
}
