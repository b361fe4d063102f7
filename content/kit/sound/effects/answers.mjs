// Answers to a finger, joy, and what the things of a game do.
import { drums, hertz, instruments } from '../instruments.mjs'
import { air, gust } from '../strokes/air.mjs'
import { grains } from '../strokes/grains.mjs'
import { repeat, scene } from '../strokes/time.mjs'
import { glide, notes } from '../strokes/tones.mjs'

export default {
  // To a finger
  pop: () => glide(380, 900, 0.11, { fade: 1.5 }),
  drop: () => glide(760, 330, 0.13, { fade: 1.5 }),
  click: () => scene([0, drums.wood(), 0.7], [0, glide(600, 900, 0.06), 0.5]),
  slide: () => scene([0, gust(500, 2200, 0.3, { peak: 0.6 })], [0.18, glide(500, 900, 0.14), 0.4]),
  tap: () => notes('marimba', 0.06, 79, 84),
  wrong: () => scene([0, glide(300, 230, 0.2, { wobble: 14 })], [0.22, glide(240, 150, 0.34, { wobble: 11 })]),
  quit: () => notes('marimba', 0.1, 79, 76, 72),
  ask: () => notes('marimba', 0.12, 76, 81),
  again: () => scene([0, gust(1800, 400, 0.4, { peak: 0.6 }), 0.7], [0.4, notes('marimba', 0.09, 67, 72, 76)]),
  // Joy
  sparkle: () => notes('glockenspiel', 0.055, 79, 84, 88, 91, 93),
  twinkle: () => notes('musicbox', 0.08, 88, 84, 86, 79, 84, 88, 91),
  chime: () => scene([0, notes('bell', 0.16, 76, 81)], [0.32, notes('glockenspiel', 0.05, 88, 93), 0.6]),
  card: () => scene([0, notes('marimba', 0.1, 67, 72, 76, 79)], [0.4, notes('bell', 0.1, 84)], [0.4, notes('glockenspiel', 0.06, 88, 91, 96), 0.7]),
  done: () => scene([0, notes('marimba', 0.13, 72, 76, 79, null, 76, 84)], [0.65, notes('glockenspiel', 0.07, 88, 91, 96), 0.6]),
  fanfare: () => scene(
    [0, notes('horn', 0.14, 67, 67, 67)], [0.42, notes('horn', 0.5, 72)], [0.42, notes('horn', 0.5, 76), 0.7],
    [0.42, notes('glockenspiel', 0.07, 84, 88, 91, 96), 0.7]),
  countdown: () => scene(
    [0.5, repeat(3, 1, () => notes('marimba', 0.2, 72))], [3.5, notes('marimba', 0.05, 84, 88, 91)],
    [3.5, notes('bell', 0.5, 84), 0.8], [3.7, notes('glockenspiel', 0.08, 84, 88, 91, 96), 0.6]),
  // What things do, in a cartoon
  whoosh: () => gust(300, 1800, 0.45, { peak: 0.55 }),
  boing: () => glide(180, 420, 0.5, { wobble: 13, depth: 0.22, fade: 1.6 }),
  jump: () => glide(260, 720, 0.24, { fade: 1.2 }),
  whee: () => glide(520, 1300, 0.55, { fade: 0.8, wobble: 7, depth: 0.015, rich: 0.03 }),
  bump: () => scene([0, drums.kick()], [0.09, glide(260, 460, 0.3, { wobble: 12, depth: 0.18 }), 0.8]),
  // It goes off with a great soft puff, and what it was falls down in crumbs.
  bang: () => scene([0, air(1.2, { low: 80, high: 700, swell: [0.1, 1, 0.7, 0.6, 0.4, 0.25, 0.12, 0.05, 0] })],
    [0.05, air(0.5, { low: 700, high: 4000, swell: [1, 0.4, 0.2, 0.05, 0], seed: 3 }), 0.05],
    [0.2, grains(0.9, { many: 50, low: 300, high: 2000, ring: 3, rare: 3, swell: [1, 0.6, 0.3, 0] }), 0.6]),
  // Instruments
  strum: () => scene(...[[0, 0], [0.5, 5], [1, 7], [1.5, 0], [1.75, 0], [2, 0]].flatMap(([at, up]) =>
    [53, 57, 60, 65].map((midi, i) => [at + i * 0.02, instruments.guitar(hertz(midi + up))]))),
  piano: () => notes('piano', 0.2, 60, 64, 67, 72),
  violin: () => notes('violin', 0.3, 67, 71, 74, 79),
}
