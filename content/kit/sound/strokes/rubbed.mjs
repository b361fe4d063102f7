// What rubs against something else: a brush, a towel, a gate that squeaks.
import { air } from './air.mjs'
import { grains } from './grains.mjs'
import { scene, uneven } from './time.mjs'
import { blare } from './turning.mjs'

/** To and fro, so many times a second: one way is higher than the other, and where it turns, bristles scratch (`rough`). */
export function rub(seconds, times, { low, high, rough = 0 }) {
  const moves = uneven(2 * times * seconds + 1, 0.7, 3), way = side => moves.map((y, i) => (i % 4 === side ? y : 0.05))
  return scene([0, air(seconds, { low, high, swell: way(1) })], [0, air(seconds, { low: 1.5 * low, high: 1.5 * high, swell: way(3), seed: 2 }), 0.8],
    [0, grains(seconds, { many: 1000, low: 1500, high: 6000, ring: 2, rare: 3, swell: moves.map((y, i) => (i % 2 ? 0.2 : 1)) }), rough])
}

/** It sticks, slips and sticks again, at a `pitch` on its way: an oar, a gate, a stair. */
export const creak = (pitch, seconds, seed = 1) =>
  blare(pitch, seconds, { sharp: 12, waver: 30, breath: 0.3, swell: [0, 1, 0.7, 0], seed })
