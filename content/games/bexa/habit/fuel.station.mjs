// The filling station by the sea, from the road and from under its roof, and the robot who works there.
import {
  across, again, alive, awning, bead, blink, block, both, box, cloud, disc, down, drop, frame, framed, icon, lighthouse, looking, move,
  oval, palm, place, pump, rod, rounded, rows, sailboat, sea, several, shade, shadow, shape, shelf, sky, slab, solid, squash, steel,
  stroke, sun, sway, tyres, walls, white,
} from '../../../kit.mjs'

export const ground = 524, honey = '#ffb92e'
const coral = '#ff7f6e', mint = '#4fcfc0', milk = '#fffaf4', blue = '#3f8fef'

const can = (x, y, colour, size = 1) => place(stroke('M-10 -52V-62H12V-52', shade(colour), 6) + block(-24, -60, 10, 12, 3, milk) +
  solid(slab(-24, -52, 24, -2, 10), colour) + drop(0, -25, 9, milk), x, y, { size })
const cone = (x, y, size = 1) => place(shadow(0, 0, 36) + solid(rounded(9, [-6, -74], [6, -74], [25, -8], [-25, -8]), '#ff9552',
  box(-30, -48, 60, 15, 0, milk)) + block(-33, -12, 66, 13, 6, '#ff9552'), x, y, { size })
const forecourt = top => box(0, top, 1024, 614 - top, 0, down('#cfcde6', '#a9add0')) + block(-8, top - 12, 1040, 20, 0, '#fdeed2')
const pillar = (x, top, foot) => shadow(x, foot, 34) + box(x - 15, top, 30, foot - top, 6, across(white, '#e6def0')) +
  block(x - 22, foot - 56, 44, 56, 10, mint)

export const roadside = sky(1024, 280) + sun(830, 86, 40) + cloud(690, 60, 0.6) + cloud(60, 200, 0.6) +
  box(0, 270, 1024, 110, 0, down('#4fb9f2', '#a8f0ec')) + oval(70, 274, 110, 22, '#a9df94') + lighthouse(70, 262, 0.5) +
  stroke(several(9, i => `M${i * 120 + 20} ${300 + i % 3 * 22}q9 8 18 0q9 8 18 0`), white, 3, 0.7) + sailboat(810, 330, 0.55) +
  box(0, 372, 1024, 50, 0, '#fdeab8') +
  palm(690, 400, 2.3) + forecourt(414) + pillar(150, 150, 436) + pillar(600, 150, 436) + pump(520, 440, { size: 1.15, colour: coral })
export const markings = shape(rounded(18, [156, 474], [584, 474], [610, 552], [130, 552]), '#9a98c8', { line: '#ffe08a', width: 8 }) +
  rows([680, 760, 840], x => stroke(`M${x + 24} 540L${x} 562L${x + 24} 584`, white, 12, 0.8))

export const canopy = solid(slab(104, 104, 646, 164, 26, 12), coral, box(100, 140, 550, 11, 0, milk)) +
  bead(375, 106, 50, milk) + drop(375, 108, 24, honey)
export const kerbside = cone(60, 600, 0.9) + can(140, 606, mint, 0.8)

/** A signal on a post, whose lamp is at (60, 383). */
export const signal = shadow(60, 500, 34) + rod('M60 420V494', '#8d87ad', 12) + block(38, 486, 44, 16, 7, '#8d87ad') +
  solid(slab(6, 345, 114, 421, 30), milk) + box(16, 357, 88, 52, 24, '#ffc4c4') + stroke('M84 383H38M52 369L37 383L52 397', white, 8)
export const greenLight = box(-44, -26, 88, 52, 24, down('#8fef9a', '#3fc46a')) + stroke('M24 0H-22M-8 -14L-23 0L-8 14', white, 8)

export const underRoof = walls(1024, 614, 420, '#c4eee6', { paper: 'stripes', tiled: 340 }) +
  block(392, 176, 316, 160, 24, milk) +
  framed(402, 186, 296, 136, place(sea(1024, 614, { horizon: 270, shore: 900 }), 0, 0, { size: 0.3 }), 16) +
  shelf(916, 180, { w: 190, on: can(-56, 0, coral, 0.9) + can(0, 0, honey, 0.9) + can(56, 0, '#8fb8f5', 0.9) }) + forecourt(420) +
  tyres(70, 462, { size: 0.95 }) + frame(96, 240, { shows: icon('spiral-shell', 0, 0, 46) }) +
  rod('M226 400C130 420 150 478 300 474H700C800 474 760 500 811 490', '#8d87ad', 12) +
  shadow(276, 462, 84) + solid(slab(210, 196, 346, 452, 40, 8), coral, box(200, 418, 160, 12, 0, milk)) +
  block(198, 442, 160, 22, 10, '#8d87ad') +
  bead(278, 248, 34, milk) + drop(278, 250, 17, honey) + shadow(811, ground, 74) + shadow(512, ground, 170)
export const eaves = place(awning(1060, coral, 15), 512, -6) + rows([380, 644], x => stroke(`M${x} 30V112`, '#8d87ad', 5)) + cone(980, 606, 1.1)

/** The pump's window, whose three bars light up. */
export const meter = lit => (lit ? '' : block(-56, -42, 112, 88, 18, milk)) +
  several(3, i => box(i * 31 - 44, 8 - i * 20, 26, 24 + i * 20, 9, lit ? down('#ffe066', honey) : '#e6def0'))

const nozzle = rod('M-50 -84H-92', blue, 15) + rod('M-120 -88H-180', '#6b6488', 13) +
  stroke('M-114 -70q0 18 14 16t8 -16', coral, 6) + solid(slab(-126, -106, -82, -68, 14), honey)
/** It stands at the origin, 190 points tall. Its nozzle points to the left, where the vehicle's tank is. */
export const robot = alive({
  wheels: both(s => bead(s * 36, -19, 18, '#6b6488') + disc(s * 36, -19, 8, steel)),
  nozzle: [nozzle, -50, -84],
  armR: [rod('M50 -88Q76 -84 78 -60', blue, 13) + bead(78, -54, 13, coral), 50, -88],
  body: solid(slab(-58, -112, 58, -24, 30), blue) + disc(0, -66, 30, milk) + disc(0, -66, 25, '#fff0bd'),
  fuel: [drop(0, -64, 13, honey), 0, -64],
  head: [both(s => bead(s * 62, -146, 12, coral)) + solid(slab(-60, -186, 60, -108, 34), '#6fb4fa') + box(-48, -175, 96, 57, 24, '#f0fbff'), 0, -110],
}, { face: { at: [0, -154], size: 0.85 }, foot: [0, 0] })

const raised = 50, inTank = 20
export const robotMoves = [
  move(2, looking(blink(1.3), 'smile'), { nozzle: { turn: sway(raised, raised - 8) }, armR: { turn: again(2, -80, -50) },
    body: squash([1, 1.03, 1]), head: { turn: sway(-3) }, fuel: { size: again(2, 1, 1.4) } }),
  move(0.7, looking('wide', 'o'),
    { nozzle: { turn: [raised, raised + 8, inTank, inTank] }, all: { lift: [0, 14, 0, 0] }, head: { turn: [0, -6] } }),
  move(0.6, looking('happy', 'open'), { nozzle: { turn: sway(inTank, inTank + 2) }, body: squash(again(2, 1, 0.96)),
    fuel: { size: again(2, 0.8, 1.35) }, head: { turn: sway(-6, -2) },
    armR: { turn: again(2, 0, -30) } }),
  move(0.7, looking('wink', 'smile'), { nozzle: { turn: [inTank, raised + 8, raised] }, armR: { turn: [0, -80] } }),
]
