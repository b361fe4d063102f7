// What is struck: boards, metal, doors, the floor, two hands.
import { dice, filter, rate, silence, soften } from '../wave.mjs'
import { air } from './air.mjs'
import { grains } from './grains.mjs'
import { repeat, scene, uneven } from './time.mjs'

/** Something that is struck and rings: partials as [times the pitch, loudness, seconds until it's gone]. */
export function struck(hz, partials, attack = 0.003) {
  const wave = silence(Math.max(...partials.map(p => p[2])))
  for (const [times, loud, seconds] of partials) {
    const w = (2 * Math.PI * hz * times) / rate
    if (w > 2.8) continue
    const fade = 10 ** (-2.5 / (seconds * rate)), turn = 2 * fade * Math.cos(w)
    let before = 0, now = loud * Math.sin(w)
    for (let i = 0, end = seconds * rate; i < end && i < wave.length; i++) {
      wave[i] += now
      const after = turn * now - fade * fade * before
      before = now, now = after
    }
  }
  return soften(wave, attack, 0.05)
}

/**
 * Something hard is hit, and rings for some `ring` seconds in eight ways of its own, from `hz` upwards: wood hardly, metal for longer.
 * The blow itself is a `hard` burst of air.
 */
export function hit(hz, ring = 0.1, { hard = 1, seed = 1 } = {}) {
  const next = dice(seed), ways = Array.from({ length: 8 }, () => [1 + 4 * next(), 0.3 * next(), ring * (0.5 + next())])
  return scene([0, struck(hz, ways, 0.0003)], [0, air(0.04, { low: Math.max(300, hz), high: 6000, swell: [1, 0.15, 0.03, 0], seed }), hard])
}

/** Something heavy meets what gives a little: a foot the floor, knuckles a door. The harder both are, the higher (`hz`). */
export const thud = (hz, seed = 1) => air(0.14, { low: 60, high: hz, swell: [0.2, 1, 0.3, 0.1, 0], seed })

/** Brass clicks three times in a case of wood. */
const tick = i => scene(
  ...[[0, 0.25], [0.012, 0.5], [0.03, 0.2]].map(([at, loud], k) =>
    [at, grains(0.02, { many: 300, low: i % 2 ? 2600 : 2000, high: i % 2 ? 6500 : 5000, ring: 2, rare: 1, swell: [1, 0.1, 0], seed: i + k + 1 }), loud]),
  [0.012, struck(700, [[1, 0.09, 0.06], [1.6, 0.07, 0.05], [2.7, 0.06, 0.03]], 0.0005)])

/** So many ticks and tocks, while something whirrs: a clock's wheels, or the engine behind a blinker. */
export const clockwork = (times, every) => scene([0, repeat(times, every, tick)],
  [0, grains(times * every, { many: 60, low: 2000, high: 6000, ring: 2, rare: 1 }), 0.01], [0, air(times * every, { low: 300, high: 3000 }), 0.004])

/** Loose things that knock together, `many` a second: stones in a drum, a bed on castors. */
export function rattle(seconds, many, hard) {
  const next = dice(5)
  return scene([0, silence(seconds)], ...Array.from({ length: many * seconds }, () =>
    [(seconds - 0.1) * next(), hit(200 + 900 * next(), 0.03, { hard, seed: 1 + 99 * next() }), next() ** 2]))
}

/** Palms, each with a hollow and a pace of its own; farther away there are more than anybody can tell apart. */
export function applause(seconds, near) {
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
