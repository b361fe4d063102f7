// Animals of the course that are nobody's friend elsewhere, each around its middle and some 180 points across.
import { alive, both, disc, egg, oval, place, plump, rod, rounded, rows, solid, stroke, white } from '../../../kit.mjs'

const faced = (drawing, x, y, size, more) => alive(drawing, { face: { at: [x, y], size, ...more } })
const fin = (x, y, rx, ry, turn, colour) => place(plump(egg(0, 0, rx, ry), colour, 2), x, y, { turn })

export const squid = faced(rows([-44, -22, 0, 22, 44], (x, i) => rod(`M${x * 0.6} 30q${x * 0.3} 22 ${x * 0.2} ${i % 2 ? 52 : 40}`, '#f272a8', 13)) +
  both(s => fin(s * 40, -66, 16, 30, s * 36, '#f272a8')) +
  solid('M0 -104Q40 -70 48 -4Q54 44 0 46Q-54 44 -48 -4Q-40 -70 0 -104Z', '#ff92bd', rows([[14, -58, 8], [-6, -72, 5]], (x, y, r) => disc(x, y, r, '#ffc7de'))),
0, 2, 0.75)

export const shark = faced(fin(76, -22, 12, 30, 28, '#6f8fc4') + fin(78, 18, 10, 22, -36, '#6f8fc4') +
  solid(rounded(8, [-6, -34], [30, -82], [40, -30]), '#6f8fc4') +
  solid('M-92 4Q-88 -46 -20 -46Q40 -46 84 -4Q48 46 -24 46Q-86 46 -92 4Z', '#86a6db', oval(-40, 52, 78, 30, white),
    stroke('M14 -18q8 14 0 28M28 -16q8 12 0 24', '#6f8fc4', 4)) + fin(4, 40, 14, 26, -40, '#6f8fc4'), -46, -6, 0.7)

export const shrimp = faced(rod('M-56 -44Q-20 -92 40 -84M-60 -40Q-50 -84 -4 -104', '#ff9a7a', 4) +
  rows([-20, 0, 20, 38], (x, i) => rod(`M${x} ${22 - i * 3}l-8 26`, '#f4745c', 6)) + fin(28, 78, 22, 10, -14, '#f4745c') + fin(32, 62, 22, 9, -40, '#f4745c') +
  solid('M-78 -18Q-66 -58 -14 -58Q72 -58 72 12Q72 66 26 72Q14 60 28 44Q40 30 10 26H-40Q-84 22 -78 -18Z', '#ff8a70',
    stroke('M6 -62Q18 -20 6 30M40 -54Q34 -14 22 30M74 -14Q50 2 34 40', '#ffc2ac', 8)), -38, -14, 0.62)

export const gorilla = faced(both(s => rod(`M${s * 50} -14Q${s * 84} 26 ${s * 70} 66`, '#5d5f88', 30) + oval(s * 68, 74, 18, 13, '#8b8db8') +
  fin(s * 26, 84, 24, 13, 0, '#8b8db8') + disc(s * 44, -58, 14, '#8b8db8')) +
  solid(egg(0, 30, 58, 56), '#6b6d9b', oval(0, 44, 34, 32, '#a7a9d0')) +
  solid(egg(0, -56, 44, 44), '#6b6d9b', both(s => oval(s * 15, -60, 20, 20, '#d9c7d6')) + oval(0, -38, 32, 22, '#d9c7d6')), 0, -52, 0.72)

export const snake = faced(rod('M-30 -44Q24 -60 24 -16T-30 24Q-70 44 -30 64H50Q84 62 78 36', '#58c474', 28) +
  rows([[12, -42], [16, 2], [-34, 26], [-30, 64], [10, 66], [48, 62]], (x, y) => disc(x, y, 6, '#ffe27a')) +
  stroke('M-76 -34l-22 4M-98 -30l-9 -7M-98 -30l-7 9', '#ff6f7d', 5) + solid(egg(-44, -44, 40, 32), '#6fd588'), -48, -48, 0.62)

export const ant = faced(both(s => rod(`M${s * 10 - 56} -44q${s * 4} -22 ${s * 16} -30`, '#8a6cc4', 5) + disc(s * 26 - 56, -76, 6, '#ff9fc0')) +
  rows([-10, 14, 38], x => rod(`M${x} 14q-4 20 -14 34`, '#8a6cc4', 7)) + solid(egg(62, -4, 42, 34), '#a98be0', stroke('M62 -40q12 36 0 72', '#c9b4f2', 7)) +
  solid(egg(12, 2, 24, 20), '#a98be0') + solid(egg(-50, -12, 38, 36), '#a98be0'), -54, -14, 0.66)
