// What the teeth song shows: germs, a wide open mouth, three great teeth, and what cleans them.
import {
  alive, around, bead, blob, block, both, box, disc, down, egg, glow, gold, lighter, oval, pierced, place, puffs, rod, rows, several,
  shade, shape, slab, solid, star, stroke, twinkle, white, within,
} from '../../../kit.mjs'

export const mint = '#5fd0c0'
const gum = '#ff9fb4'

// ---- germs: some 100 points wide, around their middle. They are cheeky, never frightening ----
const feeler = (colour, tall) => rod(`M0 -30V${-tall}`, shade(colour, 0.15), 6) + bead(0, -tall, 8, lighter(colour, 0.25))
const horns = colour => both(s => place(feeler(colour, 58), 0, 0, { turn: s * 22 }))
const kinds = [
  ['#8fd14f', egg(0, 0, 42), colour => around(8, feeler(colour, 52))],
  ['#b583f0', blob(44, -42, 40, { belt: 14, low: 0.8 }), horns],
  ['#ffb347', egg(0, 0, 44, 40), colour => around(10, solid(egg(0, -42, 10, 13), shade(colour, 0.15)))],
  ['#5cc4f0', slab(-36, -46, 36, 44, 35), colour => feeler(colour, 64)],
  ['#ffe14d', egg(0, 0, 41), colour => star(0, 0, 56, shade(colour, 0.3), {}, { points: 9, inner: 0.72 })],
  ['#4fd6a8', blob(48, -38, 38, { belt: 8 }), horns],
]
export const germs = kinds.map(([colour, outline, behind]) => alive(behind(colour) +
  solid(outline, colour, rows([[-26, 26, 6], [28, 22, 5], [14, -30, 5]], (x, y, r) => disc(x, y, r, shade(colour, 0.3)))),
{ face: { at: [0, -10], size: 0.85, apart: 19, style: 'brows' } }))

// ---- the mouth ----
const opening = 'M512 92C760 92 992 60 992 300C992 540 800 578 512 578C224 578 32 540 32 300C32 60 264 92 512 92Z'
export const throat = box(0, 0, 1024, 614, 0, down('#b8456e', '#d9628a')) + oval(512, 290, 250, 130, glow('#8f2f5a')) +
  solid(blob(22, 130, 236, { x: 512, belt: 210 }), '#f07fa0') +
  solid('M190 620Q170 372 400 366Q480 364 512 384Q544 364 624 366Q854 372 834 620Z', '#ff8fab', stroke('M512 388V470', '#f0709a', 7))

/** Both rows, in screen points: `count` teeth in each. Towards the cheeks they are smaller. */
export const jaws = count => within(opening, several(count, i => {
  const w = 900 / count, x = 62 + i * w, side = Math.abs(i - (count - 1) / 2) / (count / 2), curve = side * side
  return solid(slab(x + 5, 60, x + w - 5, 166 + curve * 12, 12, 34), white) +
    solid(slab(x + 5, 484 - curve * 30, x + w - 5, 600, 34, 12), white)
}) + stroke(opening, gum, 56))

const furAround = (fur, light) => pierced(`M-4 -4H1028V618H-4Z${opening}`, down(lighter(fur, 0.15), fur)) +
  stroke(opening, shade(fur, 0.4), 30) +
  stroke(opening, light, 22) + both(s => stroke(`M${512 + s * 170 - 34} 52q34 -52 68 0`, '#33223f', 11) +
    oval(512 + s * 320, 46, 46, 22, '#ff94ab', { see: 0.85 }))
export const faces = [
  furAround('#c08055', '#f7ddb4') + oval(512, 62, 120, 40, '#f7ddb4') + solid(blob(48, 18, 74, { x: 512, belt: 36 }), '#4a3048'),
  furAround('#93bdf0', '#c9e0fb') +
    solid('M456 66Q512 92 568 66Q548 20 560 -30H476Q478 20 456 66Z', '#86b2ea', stroke('M482 52q32 12 62 0M490 28q26 10 48 0', '#6f9bd8', 5)),
]

// ---- the great teeth, in screen points, where each stands in its turn ----
export const toothShapes = [
  'M492 168C560 118 716 112 712 290C710 400 700 566 622 566C560 566 566 474 492 474C418 474 424 566 362 566C284 566 274 400 272 290C268 112 424 118 492 168Z',
  'M492 130C640 126 706 150 708 290C710 410 704 566 626 566C566 566 560 490 492 490C424 490 418 566 358 566C280 566 274 410 276 290C278 150 344 126 492 130Z',
  'M420 156Q492 108 564 156C660 104 718 170 714 290C710 410 704 566 624 566C562 566 564 482 492 482C420 482 422 566 360 566C280 566 274 410 270 290C266 170 324 104 420 156Z',
]
export const enamel = outline => stroke(outline, '#b4c4ea', 9) + shape(outline, down(white, white, '#e4ecff')) +
  stroke('M312 270Q310 204 356 184', '#dcefff', 16)
const stains = [['#e8c85a', '#b98a52'], ['#e0c070', '#ff9fc4'], ['#d8cc62', '#8fc45a']]
export const dirt = (outline, i) => within(outline, shape(outline, '#f7e6a0', { see: 0.85 }) +
  rows([[340, 250, 1], [590, 230, 0.8], [660, 380, 0.9], [350, 470, 1.1], [480, 200, 0.6], [610, 520, 0.7]], (x, y, size, n) =>
    place(shape(puffs([[-24, 0, 26], [10, -12, 30], [22, 16, 22], [-4, 20, 20], [52, -26, 8]]), stains[i][(n + i) % 3 ? 0 : 1]), x, y,
      { size, turn: n * 70 })))

/** Only its face and arms, around the tooth's middle: they lie over the dirt. */
const arm = s => stroke(`M${s * 212} 30Q${s * 232} 44 ${s * 238} 76`, '#b4c4ea', 36) +
  stroke(`M${s * 212} 30Q${s * 232} 44 ${s * 238} 76`, white, 27)
export const toothFace = style => alive({
  armL: [arm(-1), -212, 30], armR: [arm(1), 212, 30],
  shine: [{ none: '', on: rows([[-150, -130, 38], [160, -90, 30], [120, 130, 24], [-140, 110, 20]], (x, y, r) =>
    twinkle(x, y, r, gold)) }, 0, 0],
}, { face: { at: [0, -20], size: 2.7, apart: 26, style }, foot: [0, 0] })

export const gums = w => shape(`M0 130V46${several(Math.ceil(w / 400), i => `Q${i * 400 + 100} 20 ${i * 400 + 200} 30T${i * 400 +
  400} 46`)}V130Z`,
  down('#ffb9c8', '#ff8fab')) + several(Math.floor(w / 190), i => oval(90 + i * 190, 96 + i % 2 * 14, 26, 5, white, { see: 0.35 }))

export const soapBubble = (x, y, r) => disc(x, y, r, white, { see: 0.3 }) + disc(x, y, r, 'none', { line: white, width: 3, see: 0.8 }) +
  stroke(`M${x - r * 0.6} ${y - r * 0.2}q0 ${-r * 0.4} ${r * 0.4} ${-r * 0.42}`, white, 3)
export const freshAir = box(0, 0, 1024, 614, 0, down('#8fe0dc', '#d8f7ee')) + disc(492, 330, 380, glow(white), { see: 0.5 }) +
  rows([[70, 190, 34], [160, 270, 18], [190, 140, 22], [830, 170, 40], [950, 240, 22], [790, 290, 14]], soapBubble) +
  several(9, i => solid(slab(i * 120 - 24, -30, i * 120 + 88, 70, 12, 34), '#f4fbff')) + box(0, 0, 1024, 22, 0, down(gum, '#ffb9c8'))

export const foam = tint => {
  const outline = puffs([[-34, 8, 44], [10, -26, 48], [36, 22, 42], [-4, 34, 40]])
  return stroke(outline, shade(tint, 0.3), 12) + shape(outline, down(white, lighter(tint, 0.55))) + stroke('M-12 -34q10 -20 32 -16', tint, 8)
}

/** Lying, 300 points long: its head is at 50, its bristles point down. */
export const brush = several(5, i => block(12 + i * 16, 44, 14, 42, 6, i % 2 ? '#8fdcff' : white)) + rod('M20 36H130', '#ff7d6e', 22) +
  solid(slab(120, 22, 294, 60, 19), '#ff7d6e', several(3, i => stroke(`M${150 + i * 16} 32v18`, white, 6)))

/** A cup that pours to the left, onto the place 100 points from its origin. */
export const cup = place(rod('M36 -26Q74 -26 70 4T32 28', gold, 13) +
  solid('M-44 -52H44L36 44Q34 54 24 54H-24Q-34 54 -36 44Z', gold, star(0, 6, 17, white)) +
  oval(0, -52, 44, 12, '#ffe9a0') + oval(0, -52, 36, 8, '#6fcbff'), 26, -62, { turn: -62 })
export const stream = rod('M-28 -66Q-86 -74 -100 -6', '#6fcbff', 24)
export const splash = around(7, i => bead(0, -30 - i % 2 * 10, 7 + i % 2 * 2, '#9fe0ff')) + disc(0, 0, 22, '#c9f0ff')
