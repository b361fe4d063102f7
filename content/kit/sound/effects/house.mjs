// Things of the house.
import { air } from '../strokes/air.mjs'
import { grains } from '../strokes/grains.mjs'
import { rub } from '../strokes/rubbed.mjs'
import { clockwork, hit, struck, thud } from '../strokes/struck.mjs'
import { lasting, repeat, scene, uneven } from '../strokes/time.mjs'
import { flow } from '../strokes/water.mjs'
import { dice } from '../wave.mjs'

export default {
  paper: () => scene([0, grains(1.2, { many: 250, low: 900, high: 7000, ring: 2, rare: 4, swell: uneven(8, 0.1) })],
    [0, air(1.2, { low: 1500, high: 6000, swell: uneven(16, 0.1, 3) }), 0.05], [0, air(1.2, { low: 90, high: 500, swell: uneven(10, 0.3, 6) }), 0.1]),
  // Knuckles on a door, which rattles a little in its frame.
  knock: () => repeat(3, 0.22, (i, next) => scene(
    [0, thud(340 + 120 * next(), 99 * next())],
    [0, grains(0.02, { many: 400, low: 300, high: 2500, ring: 2, rare: 1, swell: [1, 0], seed: 99 * next() }), 0.3],
    [0.05, grains(0.1, { many: 150, low: 500, high: 3000, ring: 2, swell: [1, 0.2], seed: 99 * next() }), 0.06]), { loose: 0.12 }),
  // A tower of blocks comes down. Pans and cups are higher (`hz`), and `ring` for longer.
  tumble: ({ hz = 500, ring = 0.04 }) => {
    const next = dice(2)
    return scene(...Array.from({ length: 14 }, (_, i) => {
      const t = i && next() ** 1.5
      const block = scene([0, thud(720 + 480 * next(), i), (500 / hz) ** 2], [0, hit(hz * (0.8 + 0.5 * next()), ring, { hard: 0.1, seed: i })])
      return [0.9 * t, block, (1 - 0.7 * t) * (0.5 + 0.5 * next())]
    }))
  },
  // It tinkles in a bowl.
  spoon: () => grains(0.6, { many: 30, low: 1600, high: 5000, ring: 50, slow: 0.1, seed: 6 }),
  // At the door: ding, dong.
  bell: () => scene(...[[0, 988], [0.6, 784]].map(([at, hz]) => [at, struck(hz, [[1, 0.5, 1.8], [2, 0.35, 1.2], [2.99, 0.25, 0.9], [4.07, 0.12, 0.5]], 0.001)])),
  // So many `times` a little hammer goes to and fro between two bells; a smaller clock's are higher.
  alarm: ({ times = 2, high = 1, loop }) => repeat(times, 0.92, () => repeat(14, 0.035, i =>
    struck((i % 2 ? 1520 : 1608) * high, [[1, 0.4, 0.3], [1.5, 0.3, 0.25], [2.1, 0.2, 0.2]], 0.0005), { loose: 0.08 }), { loop }),
  tick: () => clockwork(8, 0.25),
  clock: () => clockwork(4, 0.5),
  // A painter's, along a wall.
  brush: lasting(1.1, seconds => rub(seconds, 4, { low: 700, high: 3500, rough: 0.1 })),
  toothbrush: lasting(1.8, seconds => rub(seconds, 5.5, { low: 800, high: 3500, rough: 0.4 })),
  lather: lasting(1.2, seconds => scene([0, rub(seconds, 3, { low: 400, high: 2500 }), 0.5], [0, flow(seconds, { near: 0.15, drops: 60, gulps: 20 })])),
  towel: lasting(1.2, seconds => rub(seconds, 3, { low: 500, high: 2500 })),
}
