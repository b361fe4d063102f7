// What people do without words, alone and many together. `size`: a grown-up is 1, a child less, a giant more.
import { air } from '../strokes/air.mjs'
import { grains } from '../strokes/grains.mjs'
import { applause, thud } from '../strokes/struck.mjs'
import { throat } from '../strokes/throat.mjs'
import { lasting, repeat, scene, swelling, uneven } from '../strokes/time.mjs'
import { glide } from '../strokes/tones.mjs'
import { gurgle } from '../strokes/water.mjs'
import { dice, filter, rate } from '../wave.mjs'

const sized = (size, ...pitches) => pitches.map(hz => hz / size)

/** A heel, the sole after it with some grit beneath, and trousers. No two steps are alike. */
function step(count) {
  const next = dice(count)
  return scene(
    [0, thud(760 + 270 * next(), 99 * next())],
    [0, grains(0.05, { many: 200, low: 300, high: 2000, ring: 1.5, swell: [1, 0.2, 0], seed: 99 * next() }), 0.8],
    [0.1 + 0.03 * next(), air(0.1, { low: 80, high: 700, swell: [0, 1, 0.3, 0], seed: 99 * next() }), 0.1],
    [0.1, grains(0.16, { many: 300, low: 1000, high: 5000, ring: 1.5, rare: 3, swell: [0.2, 1, 0.4, 0], seed: 99 * next() }), 0.7],
    [0, air(0.4, { low: 400, high: 4000, swell: [0.5, 1, 0.5], seed: 99 * next() }), 0.03])
}

/** Children who call for joy, one over the other. */
function joy(seconds, children) {
  const next = dice(11)
  return scene(...Array.from({ length: children }, (_, i) => {
    const hz = 330 + 300 * next(), long = 0.5 + 0.5 * next()
    return [next() ** 1.5 * (seconds - long), throat(['ie', 'ea', 'uu'][i % 3], long, {
      pitch: [hz, 1.35 * hz, 1.3 * hz, 0.95 * hz], loud: [[0, 0], [0.1, 1], [0.6, 1], [1, 0]], breath: 0.2, size: 0.75, seed: i + 1 }), 0.4 + 0.6 * next()]
  }))
}

export default {
  // The soft palate flutters while air is drawn in past it; then it comes out through the lips.
  snore: ({ size = 1 }) => scene(
    [0, throat('eei', 1, { pitch: sized(size ** 0.5, 24, 30, 26), loud: [0, 0.7, 1, 0.8, 0], breath: 0.85, rough: 0.6, size: 0.9 * size ** 0.3 })],
    [1.2, throat('ou', 0.7, { loud: [0, 1, 0.6, 0], breath: 1, size }), 0.15]),
  // Much air goes in; the voice holds while the mouth is wide open, and sinks as it closes.
  yawn: ({ size = 1 }) => scene([0, throat('eaa', 0.7, { loud: [0, 0.4, 1, 0.7], breath: 1, size: 0.7 * size }), 0.3],
    [0.65, throat('aaaaou', 1.05, { pitch: sized(size ** 0.3, 230, 290, 285, 260, 190, 120), loud: [0, 0.8, 1, 0.9, 0.35, 0],
      breath: [0.93, 0.91, 0.92, 0.95, 1], size: 0.65 * size ** 0.5 })]),
  sigh: ({ size = 1 }) => throat('aaaou', 1, { pitch: sized(size, 260, 230, 170, 120), loud: [0, 1, 0.6, 0.3, 0.1, 0],
    breath: [0.98, 0.9, 0.95, 1], size: 0.6 * size }),
  giggle: ({ size = 1 }) => repeat(7, 0.16, i => {
    const hz = 450 * (1 - i * 0.03) / size
    return throat('eee', 0.14, { pitch: [[0, hz], [0.3, 1.04 * hz], [1, 0.8 * hz]], loud: [0, 0.2, 1, 0.6, 0.1, 0], breath: [1, 0.5, 0.1, 0.4, 1],
      size: 0.55 * size, seed: i + 1 })
  }),
  // It presses, with its mouth shut.
  strain: () => throat('emm', 0.8, { pitch: [140, 180, 200, 210], loud: [0, 1, 0.9, 1, 0], breath: 0.5, rough: 0.7, size: 0.5 }),
  toot: ({ pitch = [60, 40, 80, 50, 35], seconds = 0.5 }) => filter(throat('oo', seconds, { pitch, loud: [0, 1, 0.8, 0.9, 0], rough: 0.3, size: 0.5 }),
    'band', 600, { q: 2 }).map(y => 2 * y),
  mumble: ({ size = 1 }) => repeat(3, 0.25, i => throat('maem', 0.22, { pitch: sized(size, 230 - i * 15, 190 - i * 15), loud: [0, 1, 0.5, 0],
    breath: 0.75, size: 0.7 * size })),
  // An empty stomach moves what air it has.
  rumble: () => {
    const next = dice(6), loud = Array.from({ length: 9 }, (_, i) => (i % 2 ? 0.6 * next() : 0.5 + next() / 2))
    return filter(filter(throat('uououu', 1.6, { pitch: [26, 34, 24, 40, 26], loud: [0, ...loud, 0], breath: 0.5, rough: 0.7, size: 1.4 }), 'low', 900), 'high', 180)
  },
  // Two notes that rub against each other, and a pea that dances in front of them.
  whistle: () => {
    const air = hz => glide(hz, 0.98 * hz, 0.5, { fade: 0.2, wobble: 60, rich: 0.02 })
    return scene([0, air(2050)], [0, air(2350)]).map((y, i) => y * (0.65 + 0.35 * Math.sin(2 * Math.PI * 60 * i / rate)))
  },
  cheer: () => swelling(scene([0, applause(2, 20)], [0, joy(1.9, 12), 0.17]), [0.8, 1, 1, 1, 1, 0.8, 0]),
  // Four bites into something crisp.
  munch: () => {
    const bites = uneven(9, 0.7, 2).map((y, i) => (i % 2 ? y : 0.2))
    return scene([0, grains(0.9, { many: 90, low: 700, high: 7000, ring: 3, rare: 3, swell: bites })],
      [0, air(0.9, { low: 1500, high: 6000, swell: bites }), 0.05], [0, air(0.9, { low: 90, high: 500, swell: bites }), 0.1])
  },
  gargle: lasting(1.6, seconds => gurgle(seconds, 250, 'ao', { least: 0.3, near: 0.05 })),
  step: () => step(1),
  steps: ({ times = 4, loop }) => repeat(times, 0.4, step, { loose: 0.12, loop }),
}
