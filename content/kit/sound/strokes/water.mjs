// Water: what flows, splashes, gulps and gurgles.
import { filter } from '../wave.mjs'
import { air } from './air.mjs'
import { grains } from './grains.mjs'
import { throat } from './throat.mjs'
import { scene, swelling, uneven } from './time.mjs'
import { glide } from './tones.mjs'

/**
 * Water that flows: fine `spray`, clear `drops` and deep `gulps`, so many a second, in a `hiss`: none of them is water by itself.
 * `near`: how loud spray and hiss are beside the others; `deep`: how much water lies beneath. It never pierces.
 */
export const flow = (seconds, { spray = 2200, drops = 60, gulps = 0, hiss = 0.3, near = 1, deep = 1, swell } = {}) => filter(scene(
  [0, air(seconds, { low: 700, high: 8000, swell }), near * hiss],
  [0, grains(seconds, { many: spray, low: 2000, high: 8000, ring: 3, rise: 0.2, rare: 3, swell }), near],
  [0, grains(seconds, { many: drops, low: 700 / deep, high: 2500 / deep, ring: 10, rise: 0.3, rare: 1, swell, seed: 3 }), 0.4],
  [0, grains(seconds, { many: gulps, low: 200 / deep, high: 600 / deep, ring: 5, rise: 1.2, rare: 1, slow: 9, swell, seed: 4 }), 0.4],
), 'shelf', 2200, { db: -3 })

/** Something falls in: water flies up, the hole closes with a gulp, and drops rain back. */
export const splash = () => scene(
  [0, flow(0.9, { gulps: 20, swell: [0.4, 1, 1, 0.8, 0.65, 0.5, 0.4, 0.3, 0.2, 0] })],
  [0.35, flow(0.6, { spray: 300, drops: 50, hiss: 0.05, swell: [0.2, 1, 0.7, 0.4, 0] })])

/** Air goes in through the neck of a bottle, which sings and rises, and water comes out. */
export function glug(next, deep = 1) {
  const hz = (180 + 80 * next()) / deep, long = 0.14 + 0.1 * next()
  return scene([0, swelling(glide(hz, 2.7 * hz, long, { fade: 0, rich: 0 }), [0, 0.2, 0.6, 1, 0]), 0.3],
    [0.6 * long, flow(0.22, { near: 0.5, drops: 150, gulps: 10, deep, swell: [0.2, 1, 0.5, 0.1] })])
}

/** A pipe or a throat sings, and bubbles let it through one after the other; `least` of it even the smallest. */
export function gurgle(seconds, hz, word, { least, near }) {
  const voice = throat(word, seconds, { pitch: [hz, 1.1 * hz, hz, 1.06 * hz], loud: 1, size: 0.65, breath: 0.1 })
  return scene([0, swelling(voice, uneven(44 * seconds, least).map((y, i) => (i % 2 ? y : 0.2 * y)))], [0, flow(seconds, { near, drops: 40, gulps: 50 })])
}
