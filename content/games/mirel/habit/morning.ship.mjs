// Hulm sleeps aboard: white planks, brass and rope, and the sea at every porthole.
import {
  around, bead, block, both, box, disc, door, down, egg, flag, flame, icon, lighthouse, oval, palm, place, rod, rows, sailboat, several,
  shade, shadow, shape, slab, solid, star, stroke, wood,
} from '../../../kit.mjs'
import { brass, dashed, eitherSide, ivory, kettle, litPane, morningSky, planks, rope, tableEdge, tabletop } from './morning.joinery.mjs'

const navy = '#4a78d0', red = '#f4675f', teak = '#c98a58'
const anchor = (x, y, r, colour) => place(stroke('M0 -10V16M-8 -4H8M-14 6Q-10 17 0 17T14 6', colour, 4.4) +
  disc(0, -15, 4.5, 'none', { line: colour, width: 3.4 }), x, y, { size: r / 15 })
const lifebuoy = rope(egg(0, 0, 56), 5) + rod(egg(0, 0, 38), ivory, 26) + around(4, stroke('M-9 -37Q0 -39 9 -37', red, 25))
const helm = r => around(8, rod(`M0 0V${-r * 1.28}`, wood, r * 0.13) + bead(0, -r * 1.3, r * 0.11, teak)) +
  rod(egg(0, 0, r), teak, r * 0.24) + bead(0, 0, r * 0.26, brass)
const barrel = (w, h) => solid(`M${-w * 0.42} ${-h}H${w * 0.42}Q${w * 0.58} ${-h / 2} ${w * 0.42} 0H${-w * 0.42}Q${-w * 0.58} ${-h / 2} ${-w * 0.42} ${-h}Z`, '#dfa56c',
  stroke(several(5, i => `M${(i - 2) * w * 0.18} ${-h}V0`), teak, 3), rows([0.24, 0.72], at => box(-w, -h * at - 5, 2 * w, 11, 0, '#8fa3cf')))
const signal = (x, y, i) => block(x, y, 48, 54, 4, [red, brass, ivory, '#4fc4a8'][i % 4]) +
  [box(x + 14, y + 14, 20, 22, 2, ivory), shape(`M${x} ${y}h48l-48 50Z`, red),
    stroke(`M${x + 24} ${y + 8}v36M${x + 7} ${y + 26}h34`, navy, 9), disc(x + 24, y + 26, 12, ivory)][i % 4]
const swell = (y, colour) => shape(`M-20 ${y}${'q30 22 60 0'.repeat(18)}V614H-20Z`, colour)

export default {
  colour: navy, quilt: red, timber: teak, china: '#f1f5ff',
  shell: floor => several(Math.ceil(floor / 44), i => box(0, i * 44, 1024, 44, 0, down('#fffdf6', '#fbf3e2', '#ece0ca'))) +
    box(0, floor - 170, 1024, 170, 0, down('#b4e6dc', '#8fd4cc')) + stroke(several(3, i => `M0 ${floor - 126 + i * 42}H1024`), '#7cc4bf', 3) +
    box(0, floor - 184, 1024, 16, 0, '#f8948a') + dashed(`M10 ${floor - 150}H1024`, ivory, 8, 0, 48) + planks(floor, '#e8bd88') +
      rope(`M-10 ${floor}H1034`, 14) +
    eitherSide(rod(`M26 ${floor}Q-14 ${floor / 2} 30 80Q44 24 130 12H520`, teak, 40) +
      dashed(`M26 ${floor - 20}Q-12 ${floor / 2} 30 80Q44 24 130 12H500`, brass, 9, 0, 60)),
  trim: d => rod(d, brass, 22) + dashed(d, shade(brass, 0.7), 8, 0, 40),
  pane: egg(0, 0, 78),
  motif: (x, y, r) => anchor(x, y, r, ivory),
  weave: (w, h) => several(Math.ceil(h / 48), i => box(0, i * 48 + 8, w, 18, 0, '#ffffff', { see: 0.2 })),
  pelmet: several(14, i => signal(126 + i * 55.7, 54, i)) + rope('M112 54H912', 14) + both(s => bead(512 + s * 404, 54, 14, brass)),
  headboard: place(helm(112), 0, -52) + both(s => block(s * 162 - 18, -130, 36, 170, 10, teak) +
    rope(`M${s * 162 - 16} -96h32m-32 12h32m-32 12h32`, 10) + bead(s * 162, -138, 17, brass)),
  stand: (w, h) => shadow(0, 0, w * 0.55) + several(Math.round(w / 120), i =>
    place(barrel(w / Math.round(w / 120) - 6, h - 8), (i + 0.5) * w / Math.round(w / 120) - w / 2, 0)) + block(-w / 2, -h, w, 16, 7, teak),
  rug: disc(0, 0, 200, '#f6dfae') + several(6, i => dashed(egg(0, 0, 190 - i * 30), '#dfb878', 8, 16, 14)),
  pride: shadow(0, 0, 84) + rod('M40 -100V-190M4 -190H76', wood, 9) + icon('parrot', 40, -228, 92) + solid(slab(-80, -76, 80, 0, 8), teak) +
    solid(slab(-84, -126, 84, -70, 40, 4), '#dfa56c') + both(s => block(s * 52 - 8, -124, 16, 124, 4, brass)) + bead(0, -68, 15, brass) +
      disc(0, -68, 5, teak),
  hearth: shadow(0, 0, 120) + rod('M-54 -150V-270Q-54 -300 -20 -300', brass, 40) + oval(-8, -298, 16, 32, red) +
    oval(-5, -298, 9, 23, shade(red, 0.7)) +
    solid(slab(-104, -144, 104, 0, 16), '#566cb0', dashed('M-90 -124H96M-90 -14H96', brass, 7, 0, 22)) +
      block(-114, -156, 228, 20, 9, brass) +
    bead(-30, -70, 42, brass) + disc(-30, -70, 32, '#5f4060') + flame(-30, -44, 52) + anchor(58, -70, 24, ivory) + kettle(34, -154, red),
  tank: barrel(316, 270),
  hung: [lifebuoy, rod('M-40 -54H30', teak, 10) + rope('M0 -52V70', 6) + bead(0, 30, 9, shade(brass, 0.3)) +
    solid('M-40 26Q-26 10 -26 -12Q-24 -40 0 -40T26 -12Q26 10 40 26Z', brass)],
  trinkets: [solid(slab(-40, -44, 30, 0, 20), '#cdf0f0') + block(28, -30, 20, 16, 5, teak) +
    sailboat(-6, -5, 0.27), star(0, -26, 28, '#ff9f6a') + place(around(5, disc(0, -13, 2.6, ivory)), 0, -26), icon('crab', 0, -28, 66)],
  table: tabletop(teak, '#d4eefb', stroke(several(9, i => `M${i * 110 + 70} 0l${(i - 4) * 40} 300`) + 'M0 60H1024M0 130H1024M0 220H1024',
    '#b0d8f0', 3),
    rows([[270, 96, 70], [790, 250, 90], [60, 250, 80]], (x, y, r) => oval(x, y, r, r * 0.3, '#fbeab8') +
      oval(x + 14, y - 4, r * 0.5, r * 0.14, '#c4e6a0')),
    dashed('M290 120Q440 190 600 140T780 240', '#f8948a', 5, 10, 14)) + rope(tableEdge(14), 13),
  land: sun => morningSky(sun) + box(0, 320, 1024, 294, 0, down('#8fd8f8', '#3f9fe8')) + oval(130, 328, 120, 20, '#fbe3a8') +
    lighthouse(110, 324, 0.9) + palm(190, 326, 0.7) +
    sailboat(380, 356, 0.55) + sailboat(680, 346, 0.4, brass) +
      stroke('M250 150q14 -14 26 0q12 -14 26 0M700 220q10 -10 20 0q10 -10 20 0', '#ffffff', 5) +
    swell(390, '#6cc2f3') + swell(450, '#55b2ee') + swell(560, '#3f9fe8'),
  // The jetty, which only the ending shows.
  doorstep: rows([60, 320, 580], x => block(x - 18, 540, 36, 90, 8, shade(teak, 0.2))) +
    several(11, i => block(i * 58 - 10, 492, 57, 70, 6, wood, 16)) +
    block(40, 430, 36, 76, 10, teak) + rope('M40 456h36m-36 11h36', 9),
  house: rod('M60 -100V-420', teak, 13) + place(flag(red, 30), 60, -416) +
    solid('M72 -400Q190 -320 186 -170H72Q100 -290 72 -400Z', ivory, box(60, -300, 140, 26, 0, red), box(60, -240, 140, 26, 0, red)) +
    rod('M-70 -220V-290', brass, 40) + solid(slab(-136, -226, 36, -90, 14), ivory) + block(-150, -240, 200, 24, 11, red) +
      litPane(-92, -166, 22, brass) + place(door(54, 92, navy), -12, -104) +
    solid('M-176 -116H120L206 -140Q190 0 110 30H-120Q-176 -10 -176 -116Z', navy, stroke('M-180 -104H120L210 -128', ivory, 16),
      box(-180, 0, 400, 40, 0, red)) +
    rows([-30, 40], x => litPane(x, -52, 17, brass)) + place(lifebuoy, -112, -54, { size: 0.6 }) + anchor(130, -62, 24, brass) +
      rod(`M-170 26${'q22 16 44 0'.repeat(8)}`, '#e6f7ff', 12),
}
