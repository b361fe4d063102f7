// The small guests of a garden, each a figure some 180 points across that looks to the left.
import { alive, bead, both, disc, egg, lighter, oval, place, rod, rounded, rows, shade, solid, stroke, white } from '../../kit.mjs'

const [red, orange, yellow, violet, pink] = ['#ff6b6b', '#ffa24a', '#ffd23e', '#a184f0', '#ff8fbd']
const plum = '#6b5488', cream = '#fff3dc', glass = '#d6f3ff'
const face = (x, y, size, more) => ({ face: { at: [x, y], size, ...more } })

export const bird = colour => alive({
  tail: [rod('M44 26L92 -8M44 26L98 14M44 26L88 36', shade(colour, 0.3), 16), 46, 26],
  body: both(side => rod(`M${side * 16} 46v22h-10`, orange, 6)) + solid(egg(0, 0, 60, 54), colour, oval(-14, 42, 42, 28, cream)) +
    rod('M-6 -52q0 -14 12 -16', colour, 8) + solid(rounded(3, [-28, 0], [-4, 0], [-16, 17]), orange),
  armR: [solid('M16 8Q44 -10 66 -4Q64 38 22 32Z', lighter(colour, 0.4)), 28, 12],
}, face(-16, -14, 0.8, { mouth: 0 }))

const feelers = (x, y) => both(side => rod(`M${x + side * 12} ${y}q0 -18 ${side * 12} -26`, plum, 4) + bead(x + side * 24, y - 26, 7, plum))
export const bee = () => alive({
  armL: [solid(egg(2, -62, 22, 32), glass), 12, -34], armR: [solid(egg(42, -58, 24, 30), glass), 26, -34],
  body: feelers(-36, -36) + solid(rounded(3, [62, -10], [92, 2], [62, 14]), plum) +
    solid(egg(0, 0, 74, 52), yellow, stroke('M14 -56q18 56 0 112M48 -56q18 56 0 112', plum, 16)),
}, face(-30, -6, 0.75))
export const butterfly = () => {
  const wing = solid(egg(46, 40, 34, 32), violet, disc(52, 44, 12, white)) + solid(egg(56, -22, 48, 46), pink, disc(66, -26, 19, '#fff3b0'))
  return alive({ armL: [place(wing, 0, 0, { flip: true }), 0, 10], armR: [wing, 0, 10],
    body: feelers(0, -54) + solid(egg(0, 28, 16, 42), orange) + solid(egg(0, -28, 36, 32), '#ffe08a') }, face(0, -33, 0.6))
}
export const ladybird = () => alive(rows([-8, 26, 58], x => rod(`M${x} 24v22h-8`, plum, 8)) +
  solid('M-46 32Q-50 -62 22 -62T92 32Q22 42 -46 32Z', red,
    rows([[12, -36, 13], [56, -22, 12], [26, 8, 14], [74, 16, 9]], (x, y, r) => disc(x, y, r, plum))) + feelers(-46, -32) +
  solid(egg(-46, 2, 42, 38), '#ffe3c4'), face(-48, -3, 0.7))
export const caterpillar = () => alive(rows([[104, 26], [72, 12], [38, 20], [4, 26], [-28, 16]], (x, y, i) =>
  rod(`M${x} ${y}V54`, orange, 9) + solid(egg(x, y, 22 + i * 1.5), i % 2 ? '#c4e85c' : '#3fb868', disc(x, y - 8, 6, '#fff3b0'))) + feelers(-52, -58) +
  solid(egg(-52, -24, 42, 39), '#c4e85c'), face(-54, -28, 0.72))
export const snail = colour => alive(feelers(-56, -44) +
  solid('M-92 -16Q-92 -50 -56 -50T-20 -16V22H70L104 52H-52Q-92 52 -92 -16Z', '#ffdca0') +
  solid(egg(30, -14, 56, 54), colour, stroke('M30 -14q14 -2 12 12t-24 8t-6 -38t50 6t-10 58', lighter(colour, 0.55), 7)), face(-57, -18, 0.62))
