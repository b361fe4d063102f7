// Who lives on, by and under the water. Each is drawn around the origin, within 70 points of it, and looks to the left.
import {
  alive, around, bead, both, bow, box, cream, disc, egg, gold, oval, place, plump, posed, rod, rounded, rows, solid, starOutline,
  stroke, white,
} from '../../../kit.mjs'
import { crab as shoreCrab } from '../../../kit/cast/critters.mjs'

const smiling = (drawing, x, y, size, more) => posed(alive(drawing, { face: { at: [x, y], size, ...more } }))
const fin = (x, y, rx, ry, turn, colour) => place(plump(egg(0, 0, rx, ry), colour, 2), x, y, { turn })
const spots = (list, colour) => rows(list, (x, y, r) => disc(x, y, r, colour))
const beak = (x, y) => plump(rounded(3, [x - 8, y], [x + 8, y], [x, y + 14]), '#ff9a2e', 1)
const fishTail = (x, colour) => solid(rounded(8, [x - 8, 0], [x + 34, -28], [x + 26, 0], [x + 34, 28]), colour)

export const duck = smiling(solid('M-46 14Q0 0 34 10Q52 8 62 -8Q72 54 6 54Q-54 54 -46 14Z', '#ffd84a') + fin(16, 28, 24, 14, -14, '#ffbe2e') +
  solid(egg(-22, -22, 35, 33), '#ffd84a') + fin(-32, -8, 17, 8, 0, '#ff8a2e'), -27, -28, 0.6, { mouth: 0 })

export const butterfly = smiling(both(s => solid(egg(s * 30, 30, 25, 24), '#ffb347', disc(s * 34, 34, 9, cream)) +
  solid(egg(s * 37, -14, 30, 33), '#ff7fb0', spots([[s * 46, -22, 10], [s * 48, 2, 5]], cream)) +
  stroke(`M${s * 6} -36Q${s * 8} -52 ${s * 17} -56`, '#8f6fe8', 3) + bead(s * 18, -57, 5, gold)) +
  solid(egg(0, 20, 11, 30), '#a98cf0') + solid(egg(0, -18, 24, 22), '#d4c4ff'), 0, -21, 0.45)

export const owl = smiling(both(s => plump(rounded(5, [s * 14, -46], [s * 42, -66], [s * 42, -26]), '#b9774a') +
  fin(s * 46, 14, 13, 30, s * -12, '#a8683f')) +
  solid(egg(0, 2, 47, 56), '#cf9058', oval(0, 38, 30, 28, cream), both(s => disc(s * 19, -16, 21, cream)),
    stroke('M-16 28q5 7 10 0m12 0q5 7 10 0M-5 40q5 7 10 0', '#cf9058', 3)) + beak(0, -6) + both(s => fin(s * 16, 58, 11, 6, 0, '#ff9a2e')),
  0, -17, 0.85, { mouth: 0 })

export const kite = smiling(stroke('M0 36Q4 66 30 58T62 56', '#c98f58', 3) + bow(24, 59, 10, gold, -20) + bow(54, 53, 9, '#4f9ff2', 10) +
  solid(rounded(6, [0, -68], [50, -22], [0, 44], [-50, -22]), '#ff7b6b', box(0, -70, 52, 48, 0, gold), box(-52, -22, 52, 70, 0, gold)), 0, -24, 0.6)

export const turtle = smiling(rows([-14, 40], x => fin(x, 34, 12, 15, 0, '#a5de6e')) + fin(58, 20, 10, 5, -20, '#a5de6e') +
  solid('M-32 22Q-30 -38 14 -38Q56 -38 58 22Z', '#2fae7c', spots([[14, -16, 12], [-12, 4, 10], [40, 4, 10], [14, 12, 8]], '#8fe0b0')) +
  rod('M-30 22H56', '#ffe08a', 10) + solid(egg(-42, -4, 27, 25), '#a5de6e'), -44, -9, 0.48)

export const snail = smiling(rows([-52, -30], x => rod(`M${x} -26V-46`, '#ffdca8', 5) + bead(x, -49, 6, '#ff8fb5')) +
  solid('M-66 -8Q-66 -34 -41 -34Q-16 -34 -16 -8V24L66 36Q66 48 40 48H-36Q-66 48 -66 -8Z', '#ffdca8') +
  solid(egg(20, -2, 40), '#b07cf0', stroke('M20 -2q10 -2 9 8q-4 14 -20 6q-14 -14 0 -30q26 -16 38 14', '#ecdcff', 5)), -41, -10, 0.45)

export const crab = place(posed(shoreCrab()), 0, 0, { size: 0.7 })

const whaleWith = spout => smiling(spout + fin(45, -28, 15, 8, 35, '#5a7fe8') +
  fin(58, -28, 14, 8, -50, '#5a7fe8') + solid('M-68 16Q-68 -32 -16 -32Q20 -32 32 0Q46 6 48 -22H58Q66 52 -14 52Q-68 52 -68 16Z', '#6f94f5',
    oval(-22, 58, 56, 24, '#e2eeff')) + fin(16, 36, 15, 8, 40, '#5a7fe8'), -26, 4, 0.65)
export const whale = whaleWith(both(s => rod(`M-16 -30Q-16 -66 ${s * 20 - 16} -54`, '#4fb8f5', 7))), divingWhale = whaleWith('')

export const parrot = smiling(fin(26, 44, 9, 24, -40, '#4f9ff2') + fin(34, 34, 8, 24, -60, gold) +
  rows([-24, 0, 24], turn => fin(turn / 2 - 8, -54, 6, 13, turn, gold)) +
  solid(egg(-2, 18, 31, 38), '#f4574f', oval(-14, 26, 16, 24, '#ffd166')) +
  fin(18, 18, 14, 27, -20, '#3cc98a') + solid(egg(-8, -22, 31, 28), '#f4574f', oval(-11, -21, 24, 17, cream)) + beak(-12, -17) +
  rows([-14, 6], x => fin(x, 57, 9, 5, 0, '#ff9a2e')), -11, -25, 0.55, { mouth: 0 })

export const seal = smiling(fin(54, 6, 8, 16, 10, '#b4ace0') + fin(58, 18, 7, 12, 60, '#b4ace0') +
  solid('M-56 -12Q-56 -48 -20 -48Q14 -48 16 -8Q24 22 54 16Q54 54 -12 54Q-60 54 -56 -12Z', '#d4cff2', spots([[18, 30, 5], [32, 34, 4], [8, 16, 3]], '#b4ace0')) +
  fin(-46, 44, 17, 9, -30, '#b4ace0') + fin(-4, 46, 17, 9, 25, '#b4ace0') + oval(-21, -11, 5, 3.5, '#6b5a8a'), -21, -19, 0.6)

export const airplane = smiling(fin(52, -18, 10, 21, 25, '#f4574f') + fin(10, -26, 12, 20, 30, '#f4574f') +
  solid('M-58 2Q-58 -28 -20 -28Q20 -28 62 -6Q54 30 -20 30Q-58 30 -58 2Z', gold, spots([[14, -6, 6], [32, -3, 5]], white)) +
  fin(14, 28, 13, 23, -40, '#f4574f') + oval(-62, 2, 5, 30, '#e6d4ff', { see: 0.85 }) + bead(-61, 2, 7, '#f4574f'), -27, -5, 0.5)

export const buoy = smiling(rod('M0 -30V-62', '#c98f58', 5) + plump(rounded(3, [2, -66], [32, -55], [2, -44]), gold, 1) +
  solid(rounded(14, [-22, -38], [22, -38], [42, 42], [-42, 42]), '#ff8a2e', box(-50, -14, 100, 40, 0, cream)) + rod('M-46 44H46', '#f4574f', 18),
  0, 0, 0.55)

export const starfish = smiling(solid(starOutline(0, 0, 74, 0.49, 13), '#ff9a4a',
  around(5, disc(0, -48, 4, cream))), 0, -6, 0.58)

export const octopus = smiling(both(s => rod(`M${s * 28} 2Q${s * 60} 18 ${s * 58} -8`, '#f56fa8', 13) +
  rod(`M${s * 26} 8Q${s * 58} 42 ${s * 67} 16`, '#f56fa8', 13) + rod(`M${s * 20} 14Q${s * 30} 58 ${s * 48} 44`, '#ff7fb5', 13) +
  rod(`M${s * 8} 14Q${s * 4} 56 ${s * 18} 58`, '#ff8fbf', 13)) +
  solid(egg(0, -18, 45, 43), '#ff8fbf', spots([[20, -46, 6], [32, -34, 4]], '#ffd0e4')), 0, -14, 0.68)

export const fish = smiling(fishTail(34, '#f4574f') + fin(0, -36, 24, 13, 12, '#f4574f') +
  solid(egg(-12, 0, 53, 40), '#ff8a3c', stroke('M6 -44Q20 0 6 44M30 -40Q40 0 30 40', cream, 10)) +
  fin(2, 24, 14, 8, 30, '#f4574f'), -32, -8, 0.55)

export const seahorse = smiling(fin(26, 4, 14, 18, 0, gold) + rows([[-4, -58], [12, -54], [22, -42]], (x, y) => bead(x, y, 8, gold)) +
  rod('M8 20Q18 60 -6 60Q-22 56 -12 44', '#2fbf8f', 13) +
  solid(egg(0, 8, 23, 29), '#3cd0a0', stroke('M-24 0h18M-24 11h20M-20 22h16', cream, 4)) +
  rod('M-24 -24L-46 -19', '#3cd0a0', 15) + solid(egg(-4, -32, 28, 25), '#3cd0a0'), -6, -36, 0.46)

export const jellyfish = smiling(rows([-30, -10, 10, 30], (x, i) => rod(`M${x} 6q-12 14 0 28t0 ${18 + i % 2 * 8}`, '#e6d4ff', 8)) +
  rows([-38, -19, 0, 19, 38], x => bead(x, 8, 12, '#9a74ec')) + solid('M-50 6Q-52 -58 0 -58Q52 -58 50 6Z', '#b494f5'), 0, -24, 0.65)

// Without a face: on the river it has a cross one.
export const pufferfish = fishTail(36, '#ff8a2e') +
  rows([-50, -22, 6, 34, 150, 180], turn => place(plump(rounded(2, [-7, -38], [0, -54], [7, -38]), '#e8962e', 1), -6, 0, { turn })) +
  solid(egg(-6, 0, 47, 43), '#ffcb4d', oval(-10, 38, 48, 30, cream), spots([[14, -26, 4], [26, -14, 4], [2, -33, 3]], '#e8962e')) +
  fin(24, 12, 14, 9, 25, '#ff8a2e')
export const puffer = smiling(pufferfish, -20, -8, 0.58)
