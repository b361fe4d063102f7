// What the teeth song shows: germs, a wide open mouth, three great teeth, and what cleans them.
import {
  alive, around, bead, blob, block, both, box, bubble, cloud, disc, down, egg, glow, gold, lighter, oval, pierced, place, puffs, reeds,
  rod, rows, several, shade, shape, slab, solid, star, stroke, twinkle, white, within,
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

// ---- the mouth: a hippo's or a crocodile's, at the river ----
const opening = 'M512 172C660 172 740 146 850 172C930 192 956 270 956 350C956 540 770 580 512 580C254 580 68 540 68 350' +
  'C68 270 94 192 174 172C284 146 364 172 512 172Z'
const muzzle = 'M512 112C640 112 700 70 830 92C970 118 1012 240 1012 360C1012 590 780 640 512 640C244 640 12 590 12 360' +
  'C12 240 54 118 194 92C324 70 384 112 512 112Z'
export const throat = shape(muzzle, down('#b8456e', '#d9628a')) + oval(512, 330, 250, 120, glow('#8f2f5a')) +
  solid(blob(22, 180, 276, { x: 512, belt: 250 }), '#f07fa0') +
  solid('M210 590Q180 402 400 396Q480 394 512 414Q544 394 624 396Q844 402 814 590Z', '#ff8fab', stroke('M512 418V490', '#f0709a', 7))

/** Both rows, in screen points: `count` teeth in each, their tips as `round` as told. A germ that rests behind the lower ones is hidden. */
const jaws = (count, round) => within(opening, several(count, i => {
  const w = 760 / count, x = 132 + i * w, side = Math.abs(i - (count - 1) / 2) / (count / 2), curve = side * side
  return solid(slab(x + 7, 130, x + w - 7, 216 + curve * 4, 12, round), white) +
    solid(slab(x + 1, 440 - curve * 44, x + w - 1, 600, round, 12), white)
}) + stroke(opening, gum, 36))

export const riverSky = down('#9fdcff', '#e4f7ff')
export const aroundMouth = pierced(`M-4 -4H1028V618H-4Z${opening}`, riverSky) + cloud(110, 56, 0.7) + cloud(850, 36, 0.5) +
  pierced(`M-4 440H40Q140 618 512 618Q884 618 984 440H1028V618H-4Z`, down('#7fd0f0', '#5cb8f0')) + reeds(22, 600, 2) + reeds(1004, 606, 1.7)

// The brow stands on the origin, and its foot is hidden behind the muzzle.
const browOf = (skin, ear, style) => alive({
  ...Object.fromEntries([['earL', -1], ['earR', 1]].map(([name, s]) => [name, [ear(s), s * 130, -50]])),
  body: solid(puffs([[-68, -52, 62], [68, -52, 62]]) + egg(0, -12, 180, 58), skin),
}, { face: { at: [0, -56], size: 2.1, apart: 32, mouth: 0, style }, foot: [0, 0] })
const muzzleOf = (skin, marks) => pierced(muzzle + opening, down(lighter(skin, 0.35), skin)) + stroke(muzzle, shade(skin, 0.6), 5) +
  stroke(opening, shade(skin, 0.45), 12) + marks + both(s => oval(512 + s * 400, 172, 34, 20, '#ff94ab', { see: 0.85, turn: s * 40 }) +
    oval(512 + s * 232, 120, 26, 15, shade(skin, 0.9)) + stroke(`M${512 + s * 232 - 34} 112q34 -30 68 0`, shade(skin, 0.4), 5))
const [lilac, green] = ['#b9a4f0', '#7fd070']
export const patients = [
  { brow: browOf(lilac, s => solid(egg(s * 152, -76, 30, 34), lilac, oval(s * 152, -74, 15, 20, '#ffb9d0')), 'lashes'), skin: lilac,
    teeth: jaws(6, 30), muzzle: muzzleOf(lilac, rows([[452, 140], [512, 146], [572, 140]], (x, y) => disc(x, y, 5, shade(lilac, 0.3)))) },
  { brow: browOf(green, s => rows([[136, -62], [164, -38]], (x, y) => solid(egg(s * x, y, 18, 22), shade(green, 0.35)))), skin: green,
    teeth: jaws(9, 35), muzzle: muzzleOf(green, rows([[420, 134], [480, 144], [544, 144], [604, 134]], (x, y) =>
      oval(x, y, 16, 8, shade(green, 0.25)))) },
]
/** The same muzzle at ease, around its middle. */
const smile = 'M-100 -12Q0 14 100 -12Q84 70 0 70Q-84 70 -100 -12Z'
export const smileOf = ({ skin }) => solid(egg(0, -6, 160, 102), lighter(skin, 0.2)) + shape(smile, '#c4507a') +
  within(smile, oval(0, 72, 56, 28, '#ff8fab') + several(4, i => solid(slab(i * 40 - 78, -20, i * 40 - 42, i % 3 ? 28 : 20, 4, 13), white))) +
  stroke(smile, shade(skin, 0.45), 5) +
  both(s => oval(s * 56, -62, 13, 9, shade(skin, 0.9)) + oval(s * 126, -18, 18, 12, '#ff94ab', { see: 0.85 }))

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
    place(shape(puffs([[-24, 0, 26], [10, -12, 30], [22, 16, 22], [-4, 20, 20], [52, -26, 8]]), stains[i][(n + i) % 3 ? 0 : 1]),
      x, y, { size, turn: n * 70 })))

/** Only its face and arms, around the tooth's middle: they lie over the dirt. */
const arm = s => stroke(`M${s * 212} 30Q${s * 232} 44 ${s * 238} 76`, '#b4c4ea', 36) +
  stroke(`M${s * 212} 30Q${s * 232} 44 ${s * 238} 76`, white, 27)
export const toothFace = style => alive({
  armL: [arm(-1), -212, 30], armR: [arm(1), 212, 30],
  shine: [{ none: '', on: rows([[-150, -130, 38], [160, -90, 30], [120, 130, 24], [-140, 110, 20]], (x, y, r) =>
    twinkle(x, y, r, gold)) }, 0, 0],
}, { face: { at: [0, -20], size: 2.7, apart: 26, style }, foot: [0, 0] })

export const gums = w => shape(`M0 130V46${several(Math.ceil(w / 400), i => `Q${i * 400 + 100} 20 ${i * 400 + 200} 30T${i * 400 + 400} 46`)}V130Z`,
  down('#ffb9c8', '#ff8fab')) + several(Math.floor(w / 190), i => oval(90 + i * 190, 96 + i % 2 * 14, 26, 5, white, { see: 0.35 }))

export const freshAir = box(0, 0, 1024, 614, 0, down('#8fe0dc', '#d8f7ee')) + disc(492, 330, 380, glow(white), { see: 0.5 }) +
  rows([[70, 190, 34], [160, 270, 18], [190, 140, 22], [830, 170, 40], [950, 240, 22], [790, 290, 14]], bubble) +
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
