// The attic at night: a den of blankets under the rafters, and a bedsheet pegged to a line before it.
import {
  bead, block, both, bow, box, cream, disc, down, egg, glow, icon, lighter, moon, oval, place, recoloured, rod, rows, several, shade,
  shadow, shape, slab, solid, star, stroke, twinkle, white, within, wood,
} from '../../../kit.mjs'

const timber = '#a86a48', rope = '#ffe9c4', patches = ['#4fb8b0', '#ffc86b', '#7fd0c0', '#ff9f80', '#5fa0d0']
export const peg = (x, y, colour, turn = 0) => place(block(-7, -20, 14, 44, 5, colour) + stroke('M0 4V20', shade(colour, 0.8), 2.5) +
  disc(0, -4, 3, white), x, y, { turn })
const line = d => rod(d, rope, 5)

export const attic = box(0, 0, 1024, 520, 0, down('#1f4f66', '#35808a')) +
  stroke(several(10, i => `M0 ${24 + i * 52}H1024`), '#1a4458', 3, 0.45) +
  both(s => place(shape('M0 0H400L0 330Z', '#6f4a48') + stroke('M0 80L100 0M0 160L200 0M0 240L296 0', '#5a3a40', 4) +
    rod('M-20 350L420 -16', timber, 36),
    s < 0 ? 0 : 1024, 0, { flip: s > 0 })) + block(-10, -8, 1044, 40, 0, timber, 8) +
  box(0, 516, 1024, 98, 0, down('#a8704f', '#d49a68')) +
  stroke(several(15, i => `M${512 + (i - 7) * 84} 516L${512 + (i - 7) * 112} 614`), '#8f5a44', 3, 0.6) +
  block(-10, 506, 1044, 16, 0, timber)
export const skylight = (x, y, r) => bead(x, y, r, wood) + disc(x, y, r * 0.84, down('#2b2c6e', '#4a4a9e')) + moon(x + r * 0.1, y, r * 0.45) +
  twinkle(x - r * 0.5, y - r * 0.3, 6) + twinkle(x - r * 0.36, y + r * 0.5, 4)

const lantern = (x, y, size = 1) => place(disc(0, -44, 110, glow('#ffe9a0'), { see: 0.8 }) + stroke('M-18 -78q18 -40 36 0', '#ff9f80', 5) +
  solid(egg(0, -42, 26, 32), '#fff3c4', oval(0, -38, 8, 15, '#ffb02e')) + block(-22, -84, 44, 16, 7, '#ff8a6b') +
  block(-28, -16, 56, 16, 7, '#ff8a6b'), x, y, { size })
const cushion = (x, y, colour) => place(solid('M-66 -22Q0 -36 66 -22Q58 0 74 18Q0 32 -74 18Q-58 0 -66 -22Z', colour) + bead(0, -2, 6, cream), x, y)
// What they dress up from.
export const costumeChest = (x, y, size = 1) =>
  place(shadow(0, 0, 90) + solid(slab(-76, -136, 76, -60, 30, 4), '#8f5a44', box(-62, -122, 124, 60, 18, '#ffb8a0')) +
    icon('crown', -30, -84, 56, { turn: -14 }) + icon('top-hat', 32, -88, 60, { turn: 12 }) +
    solid(slab(-82, -68, 82, 0, 8), '#d98a50', both(s => box(s * 54 - 7, -70, 14, 72, 0, '#ffd98a'))) + bead(0, -48, 10, '#ffd98a') +
    solid('M14 -70H44Q50 -40 40 -16L30 -26L18 -18Q24 -44 14 -70Z', '#7fd0c0'), x, y, { size })
export const seats = oval(790, 574, 230, 36, '#4fa8a8') + oval(790, 574, 208, 27, 'none', { line: '#ffe0a0', width: 5 }) +
  cushion(668, 574, '#ffc86b') + cushion(926, 578, '#ff9f80') + icon('popcorn', 796, 556, 84)
export const lights = (from, to, y, sag) => stroke(`M${from} ${y}Q${(from + to) / 2} ${y + 2 * sag} ${to} ${y}`, rope, 3) + several(8, i => {
  const t = (i + 0.5) / 8, at = [from + (to - from) * t, y + 4 * sag * t * (1 - t) + 9]
  return disc(...at, 24, glow('#ffe9a0'), { see: 0.6 }) + bead(...at, 7, ['#ffe680', '#ffb3cb', '#a8f0dc'][i % 3])
})
// The faces hang in pairs, from two pegs.
export const portraits = line('M520 70Q780 40 1030 60') + lights(528, 1034, 262, 24) +
  rows([689, 897], (x, i) => line(`M${x} 54V420`) + peg(x, 52, patches[1 + i * 2]) + bow(x, 290, 20, '#ff9f80'))

// ---- the den. The sheet and all who stand behind it keep within 25 to 479 across, and 37 to 567 down.
const quilt = outline => solid(outline, patches[0], several(99, i => box(i % 9 * 64 - 30, Math.floor(i / 9) * 56, 64, 56, 0,
  patches[(i % 9 * 2 + Math.floor(i / 9) * 3) % 5], { line: cream, width: 2 })))
const inside = shape('M-10 560Q10 300 40 110L252 30L464 110Q500 300 540 560Z', down('#ffcf8f', '#ffe9bf')) +
  oval(252, 330, 230, 250, glow('#fffdf0')) +
  rows([[150, 150], [356, 156], [96, 290], [410, 280]], (x, y) => stroke(`M${x} 80V${y}`, '#d99a58', 2) + star(x, y, 15, '#ffb84a')) +
  oval(256, 544, 264, 40, '#f0a878') + oval(256, 542, 230, 28, 'none', { line: cream, width: 4 }) + lantern(424, 520, 0.8) +
  oval(252, 530, 100, 9, '#4b3a63', { see: 0.14 })
const den = oval(256, 572, 330, 44, glow('#ffe9a0'), { see: 0.7 }) + inside +
  quilt('M252 8L20 92Q-4 300 -40 566H22Q62 330 66 128L252 58L438 128Q444 330 486 566H560Q512 300 484 92Z')
const washingLine = line('M-10 74Q252 116 520 70') + rod('M520 56L540 580', wood, 13) + bow(521, 72, 14, rope)
const pegs = rows([[44, 84, 8], [180, 95, 2], [324, 94, -3], [460, 81, -8]], (x, y, turn, i) => peg(x, y, patches[(i + 3) % 5], turn))
const linen = 'M34 84Q110 108 180 96Q252 112 324 95Q396 104 470 81Q462 300 477 550Q420 570 364 558T252 560T140 558T27 552Q42 300 34 84Z'
const bedsheet = shape(linen, down('#ffe9c0', '#ffdca0'), { line: '#f0c080', width: 3 }) +
  within(linen, oval(252, 330, 290, 320, glow('#fffef5')) +
    stroke('M46 96Q76 190 62 330M180 104q-12 30 -8 64M324 104q12 30 8 64M458 94Q428 190 444 330M70 430q-2 60 -12 110M436 420q2 60 12 120',
      '#f0c88c', 5, 0.6) +
    stroke('M20 536Q84 556 140 544T252 546T364 544T484 534', '#7fc8d0', 6) +
    place(box(-22, -20, 44, 40, 5, '#b4e0d8') + stroke('M-26 -8h9M-26 8h9M17 -8h9M17 8h9M-8 -24v9M8 -24v9M-8 15v9M8 15v9', '#5fa8a8', 2.5),
      424, 150, { turn: 10 }))
export const opened = den + washingLine + pegs, closed = den + bedsheet + washingLine + pegs
/** The show is over: the quilt is their backcloth, and the sheet lies at their feet. */
export const curtainCall = recoloured(both(s =>
  place(quilt('M0 60Q130 100 256 60Q384 100 512 60V430H0Z'), 512, 0, { flip: s < 0, size: 0.9 })),
  colour => lighter(colour, 0.35)) +
  line('M0 50H1024') + several(5, i => peg(52 + i * 230, 52, patches[i])) + oval(512, 300, 500, 220, glow('#fff6d8'), { see: 0.9 }) +
  box(0, 384, 1024, 230, 0, down('#a8704f', '#d49a68')) + stroke('M0 500H1024M0 556H1024', '#8f5a44', 3, 0.5) +
  solid('M40 400Q512 376 984 400L1010 456Q900 480 760 464T512 468T264 464T14 456Z', '#fff3dc') + lantern(70, 580, 1.1) +
  costumeChest(930, 596, 0.9)
