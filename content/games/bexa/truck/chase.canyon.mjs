// The canyon that the coin thief flees through: a railway bridge, a stone arch, a town of the gold diggers, and old bones in the sand.
import {
  airBalloon, bead, block, both, box, disc, hill, icon, lighter, oval, palm, place, pond, ridge, rod, rounded, rows, several, shade,
  shadow, shop, solid, stroke, townHouse, white,
} from '../../../kit.mjs'
import { cactus, mesa } from './truck.arena.mjs'

const timber = '#c98d5e', bone = '#fff8e6'
export const heavens = ['#3f9df0', '#8fd6fb', '#ffe2c2']

const arch = (x, y, size) =>
  place(solid('M-230 0Q-214 -120 -170 -176Q-120 -238 20 -226Q170 -232 196 -130Q214 -70 226 0H140Q150 -140 30 -152Q-112 -160 -122 0Z',
    '#f5ab86', stroke('M-230 -62H240M-220 -128H240M-200 -186H210', lighter('#f5ab86', 0.3), 12)), x, y, { size })
const waterTower = (x, y, size) => place(both(s => rod(`M${s * 34} 0L${s * 22} -96`, timber, 8)) +
  stroke('M-32 -14L26 -82M32 -14L-26 -82', timber, 5) + block(-44, -168, 88, 76, 12, '#e8a973') +
  stroke('M-44 -148H44M-44 -112H44', '#b5764a', 5) + solid(rounded(8, [-54, -166], [0, -206], [54, -166]), '#f7785c'), x, y, { size })
/** Ribs and a long neck, half buried: somebody large slept here. */
const bones = (x, y, size) => place(shadow(0, 0, 150) + several(6, i =>
    rod(`M${i * 34 - 92} 0Q${i * 34 - 128} ${-50 - i % 5 * 9} ${i * 34 - 74} ${-84 - [0, 14, 20, 16, 8, 0][i]}`, bone, 10)) +
  rod('M-150 -46Q-60 -120 30 -104T150 -130', bone, 12) + solid('M132 -150Q150 -184 196 -172L236 -142Q244 -126 226 -122L160 -118Q130 -124 132 -150Z', bone) +
  disc(176, -148, 9, '#d9bfa0') + stroke('M196 -126v-9M210 -126v-9M224 -128v-8', '#d9bfa0', 4), x, y, { size })

/** A small engine and its wagons full of gold, heading right, on the height y. */
const wheels = (...at) => rows(at, x => bead(x, -9, 9, '#6d639c') + disc(x, -9, 3, white))
const train = (x, y, size) => place(rows([-74, -148, -222], (at, i) =>
    block(at - 30, -42, 62, 32, 8, ['#ffd45e', '#7fd6b0', '#ff9fb5'][i]) +
    several(3, k => disc(at - 14 + k * 15, -44 - k % 2 * 5, 9, '#ffc93c')) + rod(`M${at + 32} -16h10`, '#6d639c', 5) +
    wheels(at - 16, at + 18)) + block(-30, -76, 42, 62, 9, '#f7785c') + box(-20, -66, 22, 20, 6, '#d9f3ff') +
  block(-36, -84, 54, 12, 6, '#6d639c') + block(6, -50, 52, 36, 14, '#5cb8f0') + block(32, -74, 14, 26, 4, '#6d639c') +
  bead(60, -32, 7, '#ffe27a') + wheels(-16, 12, 42) + rows([[38, -92, 11], [20, -106, 15], [-8, -116, 19]], (dx, dy, r) =>
    disc(dx, dy, r, white, { see: 0.9 })), x, y, { size })
/** From cliff to cliff, its deck at the origin and its feet so far below. */
const bridge = (x, y, wide, deep) => {
  const third = deep * 0.3, gap = (wide - 40) / 6
  const trestle = i => place(rod(`M-5 0L-13 ${deep}M5 0L13 ${deep}`, timber, 6) +
    (i < 6 ? stroke(`M0 ${third}l${gap} ${third}m0 ${-third}l${-gap} ${third}`, timber, 4) : ''), 20 + i * gap, 0)
  return place(several(7, trestle) + stroke(`M0 ${third}H${wide}M0 ${2 * third}H${wide}`, timber, 5) +
    block(-10, -4, wide + 20, 15, 6, '#e8a973') + stroke(`M-8 -5H${wide + 8}`, '#8f84b8', 4), x, y)
}

/** Two screens wide and going round: 520 high, and its sand begins some 360 below the top. */
const ground = 362, sand = { swing: 12, waves: 3 }, crest = ridge(2048, ground, sand)
export const canyon = rows([[120, 1.7], [560, 1.25], [960, 1.8], [1530, 1.5], [2168, 1.7]], (x, size, i) =>
  mesa(x, ground + 4, size, i % 2 ? '#e6c6ee' : '#f3c9dc')) +
  rows([[690, 1.15], [1235, 1.55], [1815, 1.55]], (x, size) => mesa(x, ground + 6, size, '#f7b795')) +
  bridge(1330, ground - 130, 392, 142) + train(1590, ground - 134, 1) + arch(310, ground + 14, 1.12) +
  airBalloon(880, 190, 0.62, ['#ff8f9c', '#fff0c9']) + hill(2048, 520, ground, ['#ffe6b5', '#f7cf98'], sand) +
  rows([[640, '#ffe0c2', '#f7785c', 2], [900, '#e0eefc', '#7f9ff0', 2]], (x, colour, tiles, floors) =>
    townHouse(x, crest(x) + 14, 0.8, { colour, tiles, floors })) + shop(735, crest(735) + 16, 0.72, { sells: 'coin', colour: '#ffb347' }) +
  shop(828, crest(828) + 14, 0.56, { sells: 'soft-ice-cream', colour: '#6fcfb8' }) + waterTower(566, crest(566) + 16, 0.78) +
  bones(1130, crest(1130) + 22, 0.72) + pond(1500, crest(1500) + 40, 0.72) +
  rows([[1400, 0.95], [1436, 1.2], [1600, 1.05]], (x, size) => palm(x, crest(x) + 26, size)) +
  rows([[60, 0.5], [128, 0.34], [460, 0.46], [980, 0.4], [1260, 0.5], [1740, 0.42], [1930, 0.55], [1985, 0.36]], (x, size) =>
    cactus(x, crest(x) + 24, size))

/** Small ones who live in the sand, and watch the chase from their hole. */
const lookout = (x, y, size, isCheering) => place(solid('M-17 4V-46Q-17 -78 0 -78T17 -46V4Z', '#d9a06c',
    oval(0, -22, 10, 22, '#ffe8c4')) + both(s => bead(s * 14, -72, 6, '#c98d5e') + disc(s * 7, -58, 6, '#8f5f42') +
      disc(s * 7, -58, 3, '#2f2450') + disc(s * 7 + 1, -59.5, 1.2, white) +
      rod(isCheering ? `M${s * 14} -34Q${s * 30} -44 ${s * 30} -62` : `M${s * 14} -36Q${s * 20} -22 ${s * 8} -18`, '#c98d5e', 7)) +
  oval(0, -49, 4, 3, '#57305a') + stroke('M-5 -44q5 6 10 0', '#57305a', 2.5), x, y, { size })
export const lookouts = (x, y) => lookout(x - 72, y - 6, 1.6) + lookout(x + 74, y - 6, 1.45) + lookout(x, y - 4, 2, true) +
  place(solid('M-136 8Q-126 -24 -70 -20Q0 -34 70 -20Q128 -24 136 8Z', '#f2c083'), x, y)
export const goldSign = (x, y) => place(shadow(0, 0, 60) + rows([-46, 46], dx => rod(`M${dx} 0V-120`, timber, 12)) +
  solid(rounded(10, [-86, -178], [74, -178], [104, -142], [74, -106], [-86, -106]), '#ffe0a8') +
  icon('coin', -18, -142, 52), x, y, { size: 1.2 })
export const goldCart = (x, y) => place(shadow(0, 0, 90) +
  rows([[-34, -92], [0, -104], [36, -92], [16, -86], [-14, -84]], (dx, dy) => disc(dx, dy, 20, '#f2a92c') +
    disc(dx, dy - 2, 17, '#ffd95e')) + solid(rounded(10, [-80, -84], [80, -84], [58, -22], [-58, -22]), '#9d8fd6',
      stroke('M-80 -64H80', shade('#9d8fd6', 0.4), 7)) + rows([-40, 40], dx => bead(dx, -18, 20, '#6d639c') +
        disc(dx, -18, 7, white)), x, y, { size: 1.15 })
