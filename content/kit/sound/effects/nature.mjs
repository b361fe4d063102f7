// Water, weather and fire. What goes on takes its `seconds`, and runs round in a `loop`.
import { air, howl } from '../strokes/air.mjs'
import { grains } from '../strokes/grains.mjs'
import { lasting, repeat, scene, swelling, uneven } from '../strokes/time.mjs'
import { flow, glug, gurgle, splash } from '../strokes/water.mjs'

export default {
  splash,
  bubbles: lasting(1.1, seconds => flow(seconds, { near: 0.25, drops: 10, gulps: 30 })),
  faucet: lasting(2, seconds => flow(seconds, { drops: 300, gulps: 12 })),
  hose: lasting(2, seconds => flow(seconds, { drops: 100, hiss: 2 })),
  shower: lasting(2, seconds => flow(seconds, { spray: 5000, drops: 20 })),
  stream: lasting(4, seconds => flow(seconds, { near: 0.3, gulps: 12, swell: uneven(3 * seconds, 0.4, 3) })),
  // Out of a bottle; oil and concrete are `deep`er.
  pouring: lasting(1.2, (seconds, { deep = 1 }) => scene(
    [0, flow(seconds, { near: 0.3 }), 0.5], [0, repeat(Math.floor(seconds / 0.28), 0.28, (i, next) => glug(next, deep), { loose: 0.12 })])),
  // It rushes down, and the pipe gurgles after it.
  flush: () => scene(
    [0, flow(2.2, { drops: 200, hiss: 1, swell: [0, 0.7, 1, 0.8, 0.5, 0.2, 0] }), 0.5],
    [0.7, swelling(gurgle(2.4, 320, 'oo', { least: 0, near: 0.2 }), [0, 0.8, 1, 1, 0.7, 0.3, 0])]),
  waves: lasting(6, seconds => scene(
    [0, howl(seconds, { low: 150, high: 500, width: 1, swell: [0.3, 0.4, 0.8, 1, 0.6, 0.3, 0.3] })],
    [0, flow(seconds, { hiss: 1, drops: 20, swell: [0.05, 0.1, 0.3, 1, 0.6, 0.2, 0.05] }), 0.2])),
  rain: lasting(2, seconds => flow(seconds, { spray: 8000, drops: 20, hiss: 0.6 })),
  // It cracks a little, far away, and rolls about in the rain.
  thunder: lasting(3, seconds => {
    const rolling = uneven(8 * seconds, 0.1).map((y, i, all) => y * (i ? 1 - i / all.length : 0.3))
    return scene(
      [0, air(seconds, { low: 50, high: 200, swell: rolling })],
      [0, air(seconds, { low: 200, high: 400, swell: rolling, seed: 2 })],   // a tablet plays little of the rest
      [0, air(0.7, { high: 4000, swell: [0.1, 1, 0.3, 0.7, 0.2, 0.3, 0.1, 0] }), 0.1], [0, flow(seconds, { spray: 3000, drops: 10, hiss: 0.5 }), 0.005])
  }),
  // `wild`: from a breeze (0) to a whirl that howls (1).
  wind: lasting(2.5, (seconds, { wild = 0.6 }) => scene(
    [0, air(seconds, { low: 90, high: 300 + 100 * wild, swell: uneven((10 + 6 * wild) * seconds, 0, 1) })],
    [0, air(seconds, { low: 1500, high: 6000, swell: uneven(4 * seconds, 0.1, 2), seed: 2 }), 0.01 + 0.02 * wild],
    [0, howl(seconds, { low: 300, high: 900 + 300 * wild, width: 0.3 - 0.15 * wild, swell: uneven((1.2 + wild) * seconds, 0, 4) }), 0.1 + 0.3 * wild])),
  // `high`: how high its flames are, from twigs (0) to a house (1).
  fire: lasting(3, (seconds, { high = 0.5 }) => scene(
    [0, air(seconds, { low: 90, high: 500, swell: uneven(9 * seconds, 0.3, 1) }), 0.15 + 0.85 * high],
    [0, air(seconds, { low: 1500, high: 6000, swell: uneven(14 * seconds, 0.1, 3) }), 0.05 + 0.35 * high],
    [0, grains(seconds, { many: 200 + 400 * high, low: 900, high: 7000, ring: 1.2, rare: 10 + 4 * high, swell: uneven(5 * seconds, 0.3, 5) }), 3])),
  // Somebody pushes through them, or the wind does.
  leaves: () => {
    const swell = [0, ...uneven(6, 0.1, 2), 0]
    return scene([0, air(1, { low: 2500, high: 8000, swell }), 0.5], [0, grains(1, { many: 800, low: 2500, high: 8000, ring: 1, rare: 3, swell })],
      [0, air(1, { low: 100, high: 500, swell }), 0.3])
  },
}
