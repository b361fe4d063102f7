// Things of the house, feet and hands.
import { struck } from '../instruments.mjs'
import { air, byHand, call, grains, repeat, scene, swelling, uneven, water } from '../strokes.mjs'
import { dice, filter } from '../wave.mjs'
import { gurgle, lasting } from './nature.mjs'

/** Knuckles on a door: its boards ring in their own ways, and rattle a little in the frame. */
const rap = next => scene(
  [0, air(0.14, { low: 60, high: 340 + 120 * next(), swell: [0.2, 1, 0.3, 0.1, 0], seed: 99 * next() })],
  [0, grains(0.02, { many: 400, low: 300, high: 2500, ring: 2, rare: 1, swell: [1, 0], seed: 99 * next() }), 0.3],
  [0.05, grains(0.1, { many: 150, low: 500, high: 3000, ring: 2, swell: [1, 0.2], seed: 99 * next() }), 0.06])

/** A heel, the sole after it with some grit beneath, and trousers. */
const step = next => scene(
  [0, air(0.14, { low: 60, high: 760 + 270 * next(), swell: [0.2, 1, 0.3, 0.1, 0], seed: 99 * next() })],
  [0, grains(0.05, { many: 200, low: 300, high: 2000, ring: 1.5, swell: [1, 0.2, 0], seed: 99 * next() }), 0.8],
  [0.1 + 0.03 * next(), air(0.1, { low: 80, high: 700, swell: [0, 1, 0.3, 0], seed: 99 * next() }), 0.1],
  [0.1, grains(0.16, { many: 300, low: 1000, high: 5000, ring: 1.5, rare: 3, swell: [0.2, 1, 0.4, 0], seed: 99 * next() }), 0.3],
  [0, air(0.4, { low: 400, high: 4000, swell: [0.5, 1, 0.5], seed: 99 * next() }), 0.03])

/** To and fro, so many times a second: one way is higher than the other, and where it turns, bristles scratch. */
function rubbing(seconds, times, { low, high, rough = 0 }) {
  const moves = uneven(2 * times * seconds + 1, 0.7, 3), way = side => moves.map((y, i) => (i % 4 === side ? y : 0.05))
  return scene([0, air(seconds, { low, high, swell: way(1) })], [0, air(seconds, { low: 1.5 * low, high: 1.5 * high, swell: way(3), seed: 2 }), 0.8],
    [0, grains(seconds, { many: 1000, low: 1500, high: 6000, ring: 2, rare: 3, swell: moves.map((y, i) => (i % 2 ? 0.2 : 1)) }), rough])
}

/** Brass clicks three times in a case of wood. */
const tick = i => scene(
  ...[[0, 0.25], [0.012, 0.5], [0.03, 0.2]].map(([at, loud], k) =>
    [at, grains(0.02, { many: 300, low: i % 2 ? 2600 : 2000, high: i % 2 ? 6500 : 5000, ring: 2, rare: 1, swell: [1, 0.1, 0], seed: i + k + 1 }), loud]),
  [0.012, struck(700, [[1, 0.15, 0.06], [1.6, 0.12, 0.05], [2.7, 0.1, 0.03]], 0.0005)])

/** So many ticks and tocks, while the wheels whirr. */
const clockwork = (times, every) => scene([0, repeat(times, every, tick)],
  [0, grains(times * every, { many: 60, low: 2000, high: 6000, ring: 2, rare: 1 }), 0.01], [0, air(times * every, { low: 300, high: 3000 }), 0.004])

/** Hits something that rings in eight ways of its own, for about so many seconds. */
const hit = (next, hz, seconds) => scene(
  [0, air(0.12, { low: 60, high: 720 + 480 * next(), swell: [0.2, 1, 0.3, 0.1, 0], seed: 99 * next() }), (500 / hz) ** 2],
  [0, struck(hz * (0.8 + 0.5 * next()), Array.from({ length: 8 }, () => [1 + 4 * next(), 0.3 * next(), seconds * (0.5 + next())]), 0.0005)],
  [0, air(0.01, { low: 1500, high: 7000, seed: 99 * next() }), 0.2])

/** Palms, each with a hollow and a pace of its own; farther away there are more than anybody can tell apart. */
function hands(seconds, near) {
  const next = dice(7)
  const palms = Array.from({ length: 16 }, (_, i) => {
    const slap = air(0.08, { low: 400, high: 8000, seed: i + 1 }).map((y, k) => y * Math.min(1, k / 30) * Math.exp(-k / 440))
    return scene([0, filter(slap.slice(), 'band', 700 * 1.07 ** i, { q: 2.5 })], [0, slap, 0.1])
  })
  const claps = Array.from({ length: near }, () => {
    const every = 0.18 + 0.12 * next(), loud = 0.1 + 0.9 * next() ** 2, palm = palms[Math.floor(16 * next())]
    return Array.from({ length: Math.floor(seconds / every) }, (_, i) => [(i + next() / 4) * every, palm, loud * (0.7 + 0.3 * next())])
  })
  return scene(...claps.flat(), [0, filter(air(seconds, { low: 300, high: 8000, swell: uneven(9 * seconds, 0.6) }), 'band', 1400, { q: 1.4 }), 0.3])
}

/** Children who call for joy, one over the other. */
function joy(seconds, children) {
  const next = dice(11)
  return scene(...Array.from({ length: children }, (_, i) => {
    const hz = 330 + 300 * next(), long = 0.5 + 0.5 * next()
    return [next() ** 1.5 * (seconds - long), call(long, [hz, 1.35 * hz, 1.3 * hz, 0.95 * hz], ['ie', 'ea', 'uu'][i % 3], i), 0.4 + 0.6 * next()]
  }))
}

export default {
  cheer: () => swelling(scene([0, hands(2, 20)], [0, joy(1.9, 12), 0.17]), [0.8, 1, 1, 1, 1, 0.8, 0]),
  /** Four bites into something crisp. */
  munch: () => {
    const bites = uneven(9, 0.7, 2).map((y, i) => (i % 2 ? y : 0.2))
    return scene([0, grains(0.9, { many: 90, low: 700, high: 7000, ring: 3, rare: 3, swell: bites })],
      [0, air(0.9, { low: 1500, high: 6000, swell: bites }), 0.05], [0, air(0.9, { low: 90, high: 500, swell: bites }), 0.1])
  },
  paper: () => scene([0, grains(1.2, { many: 250, low: 900, high: 7000, ring: 2, rare: 4, swell: uneven(8, 0.1) })],
    [0, air(1.2, { low: 1500, high: 6000, swell: uneven(16, 0.1, 3) }), 0.05], [0, air(1.2, { low: 90, high: 500, swell: uneven(10, 0.3, 6) }), 0.1]),
  frying: lasting(2, seconds => scene([0, grains(seconds, { many: 200, low: 3000, high: 8000, ring: 2, rare: 3 })],
    [0, air(seconds, { low: 2000, high: 8000, swell: uneven(6 * seconds, 0.7) }), 0.3])),
  knock: () => byHand(3, 0.22, (i, next) => rap(next)),
  /** One step; no two who walk step alike (`who`). */
  steps: ({ who = 1 } = {}) => step(dice(who)),
  /** A tower of blocks comes down. Pans and cups are higher (`hz`), and `ring` for longer. */
  tumble: ({ hz = 500, ring = 0.04 } = {}) => {
    const next = dice(2)
    return scene(...Array.from({ length: 14 }, (_, i) => {
      const t = i && next() ** 1.5
      return [0.9 * t, hit(next, hz, ring), (1 - 0.7 * t) * (0.5 + 0.5 * next())]
    }))
  },
  /** It tinkles in a bowl. */
  spoon: () => grains(0.6, { many: 30, low: 1600, high: 5000, ring: 50, slow: 0.1, seed: 6 }),
  /** At the door: ding, dong. */
  bell: () => scene(...[[0, 988], [0.6, 784]].map(([at, hz]) => [at, struck(hz, [[1, 0.5, 1.8], [2, 0.35, 1.2], [2.99, 0.25, 0.9], [4.07, 0.12, 0.5]], 0.001)])),
  /** So many `times` a little hammer goes to and fro between two bells; a smaller clock's are higher. */
  alarm: ({ times = 2, high = 1 } = {}) => byHand(times, 0.92, () => byHand(14, 0.035, i =>
    struck((i % 2 ? 1520 : 1608) * high, [[1, 0.4, 0.3], [1.5, 0.3, 0.25], [2.1, 0.2, 0.2]], 0.0005), { loose: 0.08 }), { loose: 0 }),
  tick: () => clockwork(8, 0.25),
  clock: () => clockwork(4, 0.5),
  /** A painter's, along a wall. */
  brush: lasting(1.1, seconds => rubbing(seconds, 4, { low: 700, high: 3500, rough: 0.1 })),
  toothbrush: lasting(1.8, seconds => rubbing(seconds, 5.5, { low: 800, high: 3500, rough: 0.4 })),
  lather: lasting(1.2, seconds => scene([0, rubbing(seconds, 3, { low: 400, high: 2500 }), 0.5], [0, water(seconds, { near: 0.15, drops: 60, gulps: 20 })])),
  towel: lasting(1.2, seconds => rubbing(seconds, 3, { low: 500, high: 2500 })),
  gargle: lasting(1.6, seconds => gurgle(seconds, 250, 'ao', { least: 0.3, near: 0.05 })),
  /** It goes off with a great soft puff, and what it was falls down in crumbs. */
  bang: () => scene([0, air(1.2, { low: 80, high: 700, swell: [0.1, 1, 0.7, 0.6, 0.4, 0.25, 0.12, 0.05, 0] })],
    [0.05, air(0.5, { low: 700, high: 4000, swell: [1, 0.4, 0.2, 0.05, 0], seed: 3 }), 0.05],
    [0.2, grains(0.9, { many: 50, low: 300, high: 2000, ring: 3, rare: 3, swell: [1, 0.6, 0.3, 0] }), 0.6]),
}
