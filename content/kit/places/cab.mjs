// A bus from within, on a screen of 1024 x 614: the driver's seat with its toys, and the passengers' seats.
import { gleam, plump } from '../cast/features.mjs'
import { thing } from '../cast/figure.mjs'
import { cloud, shadow } from './nature.mjs'
import { around, ball, box, darker, disc, down, glow, lighter, oval, place, rows, several, shape, star, stroke } from '../drawing/shapes.mjs'
import { bead, block, pierced, rod, within } from '../drawing/solid.mjs'
import { steel } from '../things/tools.mjs'

const dark = '#5d5680', cream = '#fffaf0'

// ---- the driver's seat ----------------------------------------------------------------------------------------------

const dial = (x, y, turn) => place(bead(0, 0, 42, cream) + disc(0, 0, 34, '#f1edfa') +
  rows([['M-24 10A26 26 0 0 1 -15 -21', '#7fd48a'], ['M-9 -24A26 26 0 0 1 9 -24', '#ffd166'],
    ['M15 -21A26 26 0 0 1 24 10', '#ff8f8f']], (d, colour) => stroke(d, colour, 6)) +
  place(stroke('M0 0V-19', dark, 4), 0, 2, { turn }) + disc(0, 2, 6, dark), x, y)
const vent = (x, y, colour) => box(x - 50, y - 17, 100, 34, 17, darker(colour, 0.14)) +
  stroke(several(5, i => `M${x - 30 + i * 15} ${y - 7}v14`), lighter(colour, 0.4), 6)
const mirror = colour => rod('M0 0V34', dark, 10) + stroke('M30 70V104', cream, 2.5) + star(30, 116, 14, '#ffd84a') +
  block(-68, 28, 136, 50, 22, colour) +
  box(-59, 35, 118, 32, 15, down('#f2fcff', '#bfe6fb')) + stroke('M-36 59l14 -16M-20 59l8 -9', '#ffffff', 4)

/** The frame of the windscreen and the dashboard, which begins 420 points below the top. Dials and vents go where the toys leave room. */
export function cab(colour, { dials = [], vents = [] } = {}) {
  const glass = 'M76 14Q32 14 29 58L16 440H1008L995 58Q992 14 948 14Z', ledge = 'M0 436Q512 404 1024 436'
  return stroke(glass, darker(colour, 0.2), 10) + pierced(`M0 0H1024V470H0Z${glass}`, down(lighter(colour, 0.25), colour)) +
    place(mirror(colour), 640, 10) +
    shape(`${ledge}V614H0Z`, down(lighter(colour, 0.62), lighter(colour, 0.4))) + stroke(ledge, lighter(colour, 0.15), 9) +
    shape('M0 548Q512 508 1024 548V614H0Z', down(lighter(colour, 0.15), colour)) + stroke('M0 548Q512 508 1024 548', cream, 6) +
    oval(511, 570, 96, 110, down(darker(colour, 0.1), darker(colour, 0.2))) +
    rows(dials, (x, y, i) => dial(x, y, i * 70 - 40)) + rows(vents, (x, y) => vent(x, y, colour))
}

/** A steering wheel of 250 points around its middle; the horn lies on it. */
export const wheel = colour => rod('M-100 4H100M0 0V100', cream, 28) + rod('M-106 0a106 106 0 1 0 212 0a106 106 0 1 0 -212 0', colour, 30) +
  rows([-58, 58, 180], turn => place(stroke('M-17 -105Q0 -108 17 -105', cream, 30), 0, 0, { turn }))

const trumpet = shape('M-24 -5H-8Q6 -6 13 -20V20Q6 6 -8 5H-24Z', '#ffffff', { line: '#ffffff', width: 3 }) + disc(-27, 0, 11, '#ffe27a') +
  stroke('M24 -12l9 -6M26 0h11M24 12l9 6', '#ffffff', 4.5)
export const horn = (colour, pressed) => disc(0, 2, 54, cream) +
  place(bead(0, 0, 48, pressed ? lighter(colour, 0.25) : colour) + trumpet, 0, pressed ? 2 : -3)

/** A gear stick on its plate, 76 x 108, up for fast or down for slow. */
export const stick = (up, colour = '#ff6b6b') => block(-38, -50, 76, 102, 26, cream) + box(-10, -34, 20, 68, 10, dark) +
  rod(`M0 0V${up ? -26 : 20}`, steel, 11) + bead(0, up ? -30 : 22, 25, colour)

/** It points down at the origin. */
export const finger = plump('M-11 -11V-62Q-20 -44 -32 -52Q-40 -58 -34 -72Q-26 -98 -12 -108H40' +
  'Q54 -84 52 -56Q50 -42 38 -48Q32 -36 22 -46Q16 -42 11 -46V-11a11 11 0 0 1 -22 0Z', '#ffffff', 5) +
  stroke('M11 -48v-14M24 -48v-14M38 -50v-12', '#cfc8e0', 2.5) + block(-20, -124, 68, 24, 10, '#5cb8f0')

// ---- toys on the dashboard, as figures --------------------------------------------------------------------------------

const feet = y => shadow(0, y + 10, 62) + rows([-42, 24], x => block(x, y, 18, 12, 5, dark, 2))
const note = (x, y, colour, turn) => place(stroke('M7 0V-24q10 2 12 11', colour, 4.5) + oval(0, 0, 9, 7, colour), x, y, { turn })

/** `shows` are drawings of 60 points; its screen has two looks of each, as "0a" and "0b". */
export const television = (colour, shows) => thing({
  body: feet(42) + stroke('M-6 -46L-26 -68M6 -46L26 -68', dark, 4) + bead(-26, -68, 6, '#ffd23e') + bead(26, -68, 6, '#ffd23e') +
    block(-60, -50, 120, 98, 24, colour) +
    box(-50, -40, 80, 74, 17, cream) + bead(44, -20, 8, '#fff3c4') + stroke('M39 2h10M39 11h10M39 20h10', darker(colour, 0.25), 3.5),
  screen: Object.fromEntries([
    ['off', box(-45, -35, 70, 64, 13, down('#a8d8fa', '#7fb4ee')) + stroke('M-27 -8q5 5 10 0M-3 -8q5 5 10 0M-15 7q5 5 10 0', dark, 3) +
      gleam(-31, -24, 8)],
    ...shows.flatMap((show, i) => [['a', -9], ['b', 9]].map(([look, turn]) =>
      [`${i}${look}`, box(-45, -35, 70, 64, 13, '#fff0b8') + place(show, -10, -3 - turn / 4, { turn, size: 0.85 })])),
  ]),
})

export const radio = colour => thing({
  body: feet(38) + rod('M-38 -36q0 -22 22 -22H16q22 0 22 22', cream, 9) + block(-68, -40, 136, 84, 26, colour) + disc(-28, 0, 30, cream) +
    disc(-28, 0, 24, dark) +
    place(around(8, disc(0, -15, 2.6, steel)) + bead(0, 0, 7, steel), -28, 0) + box(12, -28, 44, 28, 9, cream) +
    place(note(0, 0, dark, 0), 31, -8, { size: 0.55 }) +
    bead(22, 18, 9, '#ffd23e') + bead(46, 18, 9, '#fff3c4'),
  notes: { off: '', one: note(-44, -72, '#ff6b9a', -14) + note(40, -88, '#4f9cf5', 12),
    two: note(-34, -90, '#4f9cf5', 10) + note(48, -70, '#ff6b9a', -10) },
})

/** Two arrows, `spread` points to each side; its lamps are off, left or right. */
export const indicator = (spread, y = 0) => {
  const lamp = (side, on) => place(bead(0, 0, 37, cream) + disc(0, 0, 31, on ? ball('#c4ff8f', '#4fd65a') : ball('#7fd48a', '#4cb368')) +
    shape('M-16 -6H0V-15L18 0L0 15V6H-16Z', on ? '#fffbc4' : '#ffffff', { line: on ? '#fffbc4' : '#ffffff', width: 5 }) +
    (on ? disc(0, 0, 56, glow('#fffbc4'), { see: 0.6 }) : ''), side * spread, y, { flip: side < 0 })
  return thing({ lamps: { off: lamp(-1) + lamp(1), left: lamp(1) + lamp(-1, true), right: lamp(-1) + lamp(1, true) } })
}

// ---- the passengers' seats ------------------------------------------------------------------------------------------

/** What passes by outside: it suits summer and winter. */
const passing = (w, h) => box(-w / 2, -h / 2, w, h, 0, down('#8fdcff', '#e2f7ff')) + cloud(-w * 0.2, -h * 0.12, h / 320) +
  cloud(w * 0.26, h * 0.2, h / 400)

/** Looking back from the front: the aisle, windows on both sides, and handles that hang from the roof. */
export function inside(colour, carpet) {
  const wall = lighter(colour, 0.5), view = (d, x, y, w, h) => shape(d, cream, { line: cream, width: 18 }) +
    within(d, place(passing(w, h), x, y))
  const handle = (x, y, size) => place(stroke('M0 0V30', cream, 6) + rod('M-14 44a14 14 0 1 0 28 0a14 14 0 1 0 -28 0', carpet, 7), x, y, { size })
  const side = shape('M0 -20L250 80V330L0 560Z', down(lighter(colour, 0.62), wall)) +
    shape('M0 360L250 256V330L0 560Z', lighter(colour, 0.15)) +
    view('M-20 62L112 100V272L-20 318Z', 30, 190, 200, 260) + view('M142 108L226 132V232L142 262Z', 170, 186, 150, 160) +
    rod('M90 -10L296 74', steel, 8) + handle(150, 14, 1.1) + handle(226, 46, 0.85)
  return box(0, 0, 1024, 614, 0, down(lighter(colour, 0.85), wall)) + box(250, 80, 524, 252, 0, wall) +
    box(250, 256, 524, 76, 0, lighter(colour, 0.1)) +
    view('M320 104H704q24 0 24 24V214q0 20 -24 20H320q-24 0 -24 -20V128q0 -24 24 -24Z', 512, 168, 440, 136) +
    shape('M250 330H774L1024 560V614H0V560Z', down('#cfc6e6', '#e2dbf2')) +
    shape('M456 330H568L690 614H334Z', down(lighter(carpet, 0.3), lighter(carpet, 0.5))) +
    rows([[356, 11], [404, 15], [468, 20], [552, 26]], (y, r) => `<g transform="translate(512 ${y}) scale(1 .6)">${star(0, 0, r, cream)}</g>`) +
    side + place(side, 1024, 0, { flip: true }) + oval(512, 34, 90, 34, glow('#fffbd8')) + block(462, 22, 100, 22, 11, '#fffbe0')
}

/** A seat on each side of the aisle, for friends whose middles are at the height y. */
export const seats = (colour, left, right, y, size = 1) => rows([left, right], x => place(
  shadow(0, 146, 92) + rod('M-54 110V142M54 110V142', steel, 12) + block(-76, -70, 152, 160, 44, colour) +
    box(-58, -54, 116, 120, 32, lighter(colour, 0.45)) +
  block(-84, 70, 168, 50, 22, lighter(colour, 0.12), 10) + rows([-96, 72], at => block(at, 36, 24, 60, 12, darker(colour, 0.06))),
  x, y, { size }))

/** Who rides wears it as `{ body: seatBelt }`. */
export const seatBelt = rod('M34 -106L-36 -42', dark, 10) + block(-45, -48, 16, 15, 4, '#ff6b6b')
