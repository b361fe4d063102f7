// Time: what comes first, what comes again, what goes on, and how it changes on its way.
import { dice, lay, rate, silence, soften } from '../wave.mjs'

/** Mixes sounds: [start in seconds, wave, loudness] each. */
export function scene(...parts) {
  const wave = silence(Math.max(...parts.map(([at, part]) => at + part.length / rate)))
  for (const [at, part, loud = 1] of parts) lay(wave, part, at, loud)
  return wave
}

/**
 * The same sound again and again: `times` times, `every` seconds; `make` gets the count, and dice. By hand it comes each time a little
 * later and softer, or not (`loose`). In a `loop`, what still rings at the end does so at the start.
 */
export function repeat(times, every, make, { loose = 0, loop = false } = {}) {
  const next = dice(1), seconds = times * every
  const wave = scene(...Array.from({ length: Math.ceil(times) }, (_, i) => [(i + loose * next()) * every, make(i, next), 1 - 3 * loose * next()]))
  return loop ? lay(lay(silence(seconds), wave), wave, -seconds) : wave
}

/** What goes round and round: its last `seam` seconds run into its beginning. */
function looped(wave, seam) {
  const n = Math.round(seam * rate), ring = wave.slice(0, -n)
  for (let i = 0; i < n; i++) ring[i] = ring[i] * Math.sqrt(i / n) + wave[ring.length + i] * Math.sqrt(1 - i / n)
  return ring
}

/** An effect that goes on for the `seconds` that it is given, or as long as is `usual`; in a `loop`, it runs round without a seam. */
export const lasting = (usual, make) => ({ seconds = usual, loop = false, ...how } = {}) => {
  const made = long => lay(silence(long), make(long, { loop, ...how }))
  return loop ? looped(made(seconds + 0.25), 0.25) : soften(made(seconds), 0.04, 0.3)
}

/**
 * A value on its way from the start (0) to the end (1): a number stays, a list is walked through evenly or as it says
 * ([[moment, value], ...]), a function tells. Pitches go straight from one to the next, what swells is `eased`.
 */
export function course(way, pace = t => t) {
  if (typeof way === 'function') return way
  const keys = [way].flat().map((key, i, all) => Array.isArray(key) ? key : [i / (all.length - 1), key]), last = keys.length - 1
  if (!last) return () => keys[0][1]
  let i = 1
  return t => {
    while (i < last && t >= keys[i][0]) i++
    while (i > 1 && t < keys[i - 1][0]) i--
    const [from, a] = keys[i - 1], [to, b] = keys[i]
    return a + (b - a) * pace(Math.min(1, (t - from) / (to - from)))
  }
}
export const eased = t => t * t * (3 - 2 * t)

/** A sound that comes and goes, as the points of `swell` say from its start to its end. */
export function swelling(wave, swell) {
  const loud = course(swell, eased)
  return wave.map((y, i) => y * loud(i / wave.length))
}

/** So many moments of something that is never the same for long, from `least` to 1: a `swell`. */
export const uneven = (many, least = 0, seed = 1) => Array.from({ length: Math.max(2, Math.round(many)) }, dice(seed)).map(y => least + (1 - least) * y)
