// What somebody does without words. `size`: a grown-up is 1, a child less, a giant more.
import { glide, repeat, scene, throat } from '../strokes.mjs'
import { dice, filter, rate } from '../wave.mjs'

const sized = (size, ...pitches) => pitches.map(hz => hz / size)

export default {
  // The soft palate flutters while air is drawn in past it; then it comes out through the lips.
  snore: ({ size = 1 }) => scene(
    [0, throat('eei', 1, { pitch: sized(size ** 0.5, 24, 30, 26), loud: [0, 0.7, 1, 0.8, 0], breath: 0.85, rough: 0.6, size: 0.9 * size ** 0.3 })],
    [1.2, throat('ou', 0.7, { loud: [0, 1, 0.6, 0], breath: 1, size }), 0.15]),
  yawn: ({ size = 1 }) => throat('aaaaou', 1.7, { pitch: sized(size, 230, 290, 280, 230, 170, 130), loud: [0, 0.6, 1, 0.8, 0.5, 0.2, 0],
    breath: [0.97, 0.85, 0.85, 0.92, 1], size: 0.65 * size }),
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
}
