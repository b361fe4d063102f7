// The small guests of garden, sea and desert, each a figure some 180 points across that looks to the left.
import { alive, around, bead, both, disc, egg, lighter, oval, place, rod, rounded, rows, shade, solid, stroke, white } from '../../kit.mjs'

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

// At sea. On land a turtle has feet, here it has flippers.
export const turtle = () => alive({
  armL: [solid(rounded(14, [-44, 14], [2, 14], [22, 92], [-22, 78]), '#a6e07c'), -20, 22],
  armR: [solid(rounded(12, [44, 14], [84, 10], [118, 64], [78, 66]), '#a6e07c'), 64, 20],
  body: solid(egg(-88, -6, 46, 42), '#a6e07c') + solid('M-62 24Q-56 -70 18 -70T98 24Q18 48 -62 24Z', '#3fb58a',
    stroke('M-26 32L-12 -6L-36 -46M-12 -6H46L70 -44M46 -6L60 30M-12 -6L4 -74', '#8fe0b8', 7)),
}, face(-94, -10, 0.68))
export const crab = () => alive(both(side => rows([[49, 14, 40], [43, 26, 33], [37, 37, 26], [29, 48, 18]], (x, y, far, i) =>
  rod(`M${side * x} ${y}q${side * far} 0 ${side * (far + 6)} ${26 + i * 2}`, '#f4574f', 9)) +
  rod(`M${side * 52} 2Q${side * 78} -8 ${side * 72} -34`, '#f4574f', 13) +
  place(solid('M-4 -26L0 -3L14 -23Q35 0 14 17Q-9 29 -22 9Q-29 -14 -4 -26Z', '#ff6b5c'), side * 71, -49, { flip: side < 0 })) +
  solid(egg(0, 17, 65, 46), '#ff7b6b'), face(0, 6, 0.94))

/** It grows where the camels of Africa and Arabia live; there are no cacti there. */
export const desertRose = () => {
  const leaf = (x, y, turn) => place(solid('M0 0Q-17 -26 0 -54Q17 -26 0 0Z', '#45b265'), x, y, { turn })
  const bloom = (x, y, size) => place(around(5, solid(egg(0, -16, 11, 14), pink)) + bead(0, 0, 7, yellow), x, y, { size })
  return alive(rod('M-14 10Q-30 -20 -52 -34M4 0Q6 -30 2 -52M18 12Q38 -10 54 -28', '#9cc285', 19) +
    rows([[-50, -36, -96], [-50, -36, -24], [2, -52, -40], [2, -52, 40], [54, -28, 100], [54, -28, 28]], leaf) +
    solid('M-24 2Q0 -14 24 2Q32 28 54 48Q80 92 36 92H-36Q-80 92 -54 48Q-32 28 -24 2Z', '#b2d49a') +
    rows([[-56, -46, 1], [2, -66, 1.2], [58, -40, 0.95]], bloom), face(0, 48, 0.85))
}
