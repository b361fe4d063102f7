// Musical instruments, and the ways to hold and play them.
import { gold, shade, slab, white } from '../cast/features.mjs'
import { withPart } from '../cast/figure.mjs'
import { both, box, disc, oval, place, rows, several, star, stroke } from '../drawing/shapes.mjs'
import { bead, rod, solid } from '../drawing/solid.mjs'

const wood = '#e09a55', dark = '#6b4a6e', steel = '#dfe3f5', brass = '#ffc233'
export const rainbow = ['#ff5d6e', '#ff9a3c', '#ffd23e', '#5fd068', '#3fc5e8', '#5b8cf5', '#a678f0']

// Each lies about the origin.
export const drum = solid('M-58 -24V24Q0 52 58 24V-24Z', '#ff5a5f', stroke('M-56 -14L-38 30L-19 -6L0 36L19 -6L38 30L56 -14', white, 4)) +
  rod('M-58 24Q0 50 58 24', gold, 8) + oval(0, -24, 62, 18, shade(gold, 0.3)) + oval(0, -26, 61, 17, gold) +
  oval(0, -27, 53, 12.5, '#fffaf0')
export const trumpet = rod('M-26 4V14Q-26 22 -16 22H12Q22 22 22 14V4', brass, 7) + rod('M-56 0H30', brass, 9) + rod('M-60 -5V5', steel, 6) +
  rows([-14, -2, 10], x => rod(`M${x} 12V-13`, brass, 6) + box(x - 5, -19, 10, 5, 2.5, white)) +
  solid('M22 -5Q46 -7 56 -28V28Q46 7 22 5Z', brass) + oval(57, 0, 9, 29, '#ffdd70') + oval(58, 0, 5, 22, shade(brass, 0.9))
export const piano = both(s => rod(`M${s * 66} 14L${s * 72} 46`, shade('#ff7db4', 0.3), 11)) + solid(slab(-92, -24, 92, 22, 14), '#ff7db4') +
  several(10, i => box(-80 + i * 16, -15, 15, 29, 4, white)) + rows([1, 2, 4, 5, 6, 8, 9], i => box(-85 + i * 16, -16, 9, 17, 3, dark))
const stringed = (body, colour, neck, strings, marks) => rod(`M0 0H${neck}`, dark, 11) + solid(body, colour, marks) +
  solid(slab(neck - 4, -8, neck + 17, 8, 7), colour) +
  several(strings.length / 2, i => both(s => bead(neck + 1.5 + i * 6.6, s * 11, 3, white))) +
  box(-36, -9, 6, 18, 3, dark) + stroke(rows(strings, y => `M-33 ${y}H${neck}`), '#fff6e3', strings.length > 4 ? 0.9 : 1.2)
export const violin = stringed('M-54 0C-54 -32 -24 -30 -19 -19Q-10 -10 -3 -19C6 -28 26 -22 26 0C26 22 6 28 -3 19Q-10 10 -19 19C-24 30 -54 32 -54 0Z',
  '#d9743a', 52, [-3.6, -1.2, 1.2, 3.6], both(s => stroke(`M-31 ${s * 15}q6 ${s * 3} 10 ${s * -3}t9 ${s * -2}`, dark, 2.6)) + box(-6, -5, 34, 10, 4, dark))
export const guitar = stringed('M-60 0C-60 -44 -22 -40 -10 -25C2 -34 32 -28 32 0C32 28 2 34 -10 25C-22 40 -60 44 -60 0Z',
  '#33b9e8', 74, [-4.5, -2.7, -0.9, 0.9, 2.7, 4.5], disc(-2, 0, 15, white) + disc(-2, 0, 12, dark) + box(12, -5.5, 24, 11, 0, dark) + star(-42, 19, 7, gold))
export const xylophone = both(s => rod(`M${s * 64} 10L${s * 70} 46`, wood, 9)) + rod('M-86 -14L86 -6M-86 14L86 6', wood, 8) +
  rows(rainbow, (colour, i) => solid(slab(-82 + i * 24, -29 + i * 2, -62 + i * 24, 27 - i * 2, 8), colour) +
    both(s => disc(-72 + i * 24, s * (15 - i * 1.3) - 1, 2.4, white)))
export const stick = (long, knob, colour) => rod(`M0 6V${-long}`, '#f0b46e', 7) + bead(0, -long, knob, colour)
export const fiddleBow = rod('M0 8V-92', dark, 4) + stroke('M0 -92L7 -84V0H0', '#fff6e3', 2.4)

export const behindHands = (figure, drawing, on = 'all') => withPart(figure, 'instrument', { shows: drawing, on, under: 'armL' })
export const overHands = (figure, drawing, on) => withPart(figure, 'instrument', { shows: drawing, on })
export function inHand(figure, hand, tool, turn) {
  const [x, y] = figure.bones[`arm${hand}`], at = [x + Math.sign(x) * 23, y + 40]
  return withPart(figure, `tool${hand}`, { at, on: `arm${hand}`, shows: place(tool, ...at, { turn }) })
}
export const withSticks = (figure, tool) => inHand(inHand(figure, 'L', tool, 104), 'R', tool, -104)

// How arms and tools turn, from one end of a beat to the other.
export const arms = (left, right) => ({ armL: { turn: left }, armR: { turn: right } })
export const beating = { ...arms([64, 14], [-14, -64]), toolL: { turn: [-186, -20] }, toolR: { turn: [20, 186] } }
