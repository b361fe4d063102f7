// What the washing routines draw with: water, lather and foam, shower heads, towels, a duck, a grin to brush; and what is heard of them.
// It is imported by itself, as its names are common ones.
import {
  alive, ball, bead, blob, box, bubble, cardOf, dice, disc, down, effect, egg, gleam, lighter, oval, picture, place, plump, puffs, rod,
  rounded, rows, several, shade, shape, sheet, slab, solid, steel, stroke, twinkle, voice, white, within,
} from '../../kit.mjs'

export { bubble } from './everyday.mjs'

const tear = 'M0 -15Q11 0 10 6A10 10 0 0 1 -10 6Q-11 0 0 -15Z'
export const droplet = (x, y, size = 1, turn = 0) =>
  place(shape(tear, ball('#d5f4ff', '#4fb4f7'), { line: '#ffffff', width: 1.6 }) + oval(-3.5, 4, 2.2, 4, white), x, y, { size, turn })
/** A drop in the air; it flies with its round end first. */
export const flyingDrop = picture(36, 52, droplet(18, 27, 1.35))
/** One of a jet, which flies to the right. */
export const waterDrop = (w, h) => picture(w, h, `<g transform="scale(${w / 40} ${h / 20})">` +
  shape('M2 10Q18 2 30 2A8 8 0 0 1 30 18Q18 18 2 10Z', '#4db8ff', { line: '#e2f6ff', width: 1.5 }) + disc(31, 8, 2.6, white) + '</g>')

const heaps = [
  [[-16, -10, 20], [15, -15, 16], [21, 10, 17], [-20, 16, 14], [1, 12, 22], [-2, -28, 8]],
  [[0, -16, 20], [-22, 3, 18], [23, 0, 15], [6, 16, 21], [-16, 25, 10], [27, -22, 7]],
  [[14, -10, 22], [-17, -14, 15], [-14, 12, 21], [18, 19, 14], [33, 6, 8], [-31, -26, 6]],
]
/** A heap of lather, one of three, about 80 points wide. */
export const lather = (x, y, size = 1, kind = 0) => place(rows(heaps[kind % 3], (x, y, r) => disc(x, y + 1, r + 2, '#b3dcf7')) +
  rows(heaps[kind % 3], (x, y, r) => disc(x, y, r, ball('#ffffff', '#e4f3ff')) + gleam(x - r / 3, y - r / 2.6, r / 3)), x, y, { size })
export const latherFrames = (names, size) => Object.fromEntries(names.map((name, kind) =>
  [name, picture(96 * size, 96 * size, lather(48 * size, 48 * size, size, kind))]))

export const smudge = (x, y, size = 1, turn = 0) =>
  place(shape('M-20 -4Q-18 -16 -4 -12Q6 -20 15 -10Q27 -5 19 6Q14 17 1 11Q-12 18 -16 7Q-25 4 -20 -4Z',
    '#8a5a3c', { see: 0.62 }) + disc(27, 12, 4, '#8a5a3c', { see: 0.62 }) + disc(-25, -15, 2.8, '#8a5a3c', { see: 0.62 }), x, y, { size, turn })
export const glints = (...places) => rows(places, (x, y, r) => twinkle(x, y, r * 1.25, '#ffd84a') + twinkle(x, y, r * 0.7))

/** It turns about the origin and sprays upwards, from a face `far` away. */
export const showerHead = (colour, far, half = 62) => rod(`M0 0V${40 - far}`, steel, 22) + bead(0, 0, 19, steel) +
  solid(`M${-half} ${-far}C${-half} ${62 - far} ${half} ${62 - far} ${half} ${-far}Z`, colour) +
  oval(0, -far, half + 3, 22, shade(steel, 0.3)) + oval(0, -far - 1, half, 19, down('#ffffff', '#e3ebfa')) +
  rows([[-0.72, 0], [-0.38, -8], [-0.38, 8], [0, -10], [0, 0], [0, 10], [0.38, -8], [0.38, 8], [0.72, 0]], (x, y) =>
    oval(x * half, y - far - 1, 4, 3, '#4fa4e8'))
/** A shower at work, for cards and titles: its head's joint at the place, spraying down to the left. */
export const showering = (x, y, size, colour) => place(
  rows([[-40, -112], [2, -122], [42, -108], [-62, -160], [-20, -172], [24, -166], [64, -156]], (x, y) => droplet(x, y, 1.2, 180 + x / 4)) +
  showerHead(colour, 62), x, y, { size, turn: -140 })

const stripes = (y, half) => rows([y, y + 13], at => stroke(`M${-half} ${at}H${half}`, '#ffffff', 6))
/** It lies there with its shadow, which goes with it. */
export const foldedTowel = colour => oval(0, 40, 104, 10, '#4b3a63', { see: 0.12 }) + solid(slab(-92, -4, 92, 42, 22), shade(colour, 0.12), stroke('M-92 19H56', shade(colour, 0.6), 3)) +
  solid(slab(-86, -46, 86, 4, 24), colour, stroke('M-56 -50V8M-42 -50V8', '#ffffff', 7), stroke('M90 -19H-20', shade(colour, 0.5), 3))
/** Over a rail or through a ring at the height -70. */
export const hangingTowel = colour => solid(slab(-50, -76, 62, 52, 14), shade(colour, 0.25)) +
  solid('M-58 -66Q-58 -80 -44 -80H40Q54 -80 54 -66L58 70Q58 82 46 82Q0 76 -50 82Q-62 82 -62 70Z', colour, stripes(42, 64),
    disc(-2, -12, 17, lighter(colour, 0.5)))

export const bottle = (x, y, colour, size = 1) => place(rod('M0 -74V-96H-20', '#ffffff', 9) + solid(slab(-11, -82, 11, -64, 4), '#ffffff') +
  solid(blob(27, -70, 0, { up: 0.62, low: 0.9, belt: -26 }), colour, disc(0, -32, 15, '#ffffff'), droplet(0, -32, 0.7)), x, y, { size })

/** A rubber duck, sitting on the origin and looking to the left. */
export const duck = alive({
  body: solid('M-40 -30Q-38 -56 -4 -52Q30 -46 52 -66Q64 -8 8 0Q-42 2 -40 -30Z', '#ffd93b'),
  tail: [plump('M-8 -34Q16 -42 34 -38Q28 -12 6 -14Q-10 -18 -8 -34Z', '#ffc21f', 2), -4, -30],
  head: [solid(egg(-16, -76, 33, 30), '#ffdf4d') + plump(rounded(8, [-46, -74], [-14, -72], [-14, -58], [-42, -58]), '#ff8a3c', 2), -14, -52],
}, { face: { at: [-23, -84], size: 0.62, apart: 21, mouth: 0 } })

/** Square tiles on a wall, some with a picture. */
export const tiling = (top, bottom, colour, side = 64) => box(0, top, 1024, bottom - top, 0, shade(colour, 0.14)) +
  several(Math.ceil((bottom - top) / side), row => several(Math.ceil(1024 / side), i =>
    box(i * side + 1.5, top + row * side + 1.5, side - 3, side - 3, 9, lighter(colour, (i + row) % 2 ? 0.55 : 0.3))))

/** A routine's steps, each [picture around the origin, colour of its card, its name, what the narrator asks for]. */
export const stepFiles = steps => ({
  'data_card.plist': sheet(Object.fromEntries(steps.map(([drawing, colour], i) =>
    [`${i + 1}.png`, cardOf(place(drawing, 220, 217), colour)]))),
  ...Object.fromEntries(steps.map(([, , , ask], i) => [`narr_0${i + 1}.mp3`, voice(ask)])),
})
export const cardVoices = steps => Object.fromEntries(steps.map(([, , name], i) => [`card_${i}.mp3`, voice(name)]))

/** The water comes from a `faucet` or a `shower`. */
export const washSounds = (from = 'faucet') => ({
  'snd_water.mp3': effect(from, { loop: true, loud: -24 }),
  'snd_bubble.mp3': effect('lather', { loop: true, loud: -22 }),
  'snd_towel.mp3': effect('towel', { loop: true, loud: -23 }),
})
export const squeaks = () => effect(({ scene, repeat, glide, known }) => scene(
  [0, known('lather', { loop: true })],
  [0, repeat(5, 0.24, i => glide(i % 2 ? 900 : 640, i % 2 ? 700 : 980, 0.16, { fade: 1, wobble: 22, depth: 0.03 }), { loose: 0.12 }), 0.06]),
  { loop: true, loud: -25 })

export const water = '#5cc4fa'

/** A heap of foam around the origin, some 140 points across. No two seeds give the same. */
export function foam(seed, tint = '#cfe9ff') {
  const roll = dice(seed)
  const heap = Array.from({ length: 8 }, (_, i) => [Math.cos(i * 0.785) * roll(34, 46), Math.sin(i * 0.785) * roll(30, 44), roll(19, 28)])
  return stroke(puffs(heap), shade(tint, 0.7), 5) + rows([...heap, [0, 0, 38]], (x, y, r) => disc(x, y, r, ball(white, white, tint))) +
    bubble(roll(-50, -30), -62, 11) + bubble(roll(40, 56), -52, 7)
}

const lips = 'M-22 -9Q-11 -3 0 -8Q11 -3 22 -9Q28 -11 27 -3C24 31 -24 31 -27 -3Q-28 -11 -22 -9Z'
export const grin = shape(lips, '#b8436a') + within(lips, oval(0, 20, 17, 11, '#ff8fa5') + stroke('M0 12V17', '#f0708f', 1.4) +
  rows([[-18.6, 8, 0.5], [-10.2, 10, 4], [0.2, 10, 4], [10.6, 8, 0.5]], (x, wide, tip) => box(x, -16, wide, 16 + tip, 4.4, '#ffffff'))) +
  stroke(lips, shade('#b8436a', 0.3), 1.2)
