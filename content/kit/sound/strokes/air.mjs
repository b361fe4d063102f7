// Air: what blows, howls, is chopped or beaten by wings, and what comes back of a sound on its way to the ear.
import { remembered } from '../../formats/remembered.mjs'
import { dice, filter, lay, rate, room, silence, soften } from '../wave.mjs'
import { course, eased, swelling } from './time.mjs'

/** Air that is on the move: noise between `low` and `high`, as loud as the points of `swell` say from its start to its end. */
export function air(seconds, { low = 300, high = 3000, swell = [1, 1], seed = 1 } = {}) {
  const next = dice(seed)
  return swelling(filter(filter(silence(seconds).map(() => next() * 2 - 1), 'high', low), 'low', high), swell)
}

/** Air that is let out by a valve. */
export const letOut = seconds => air(seconds, { low: 1200, high: 7000, swell: [0, 1, 0.5, 0.2, 0] })

/** Air that finds a gap, which sings at some `hz`; both tell of each moment. The narrower (`width`), the clearer. */
function sung(seconds, hz, loud, width, seed = 1) {
  const next = dice(seed)
  let low = 0, band = 0
  return silence(seconds).map((_, i, all) => {
    const t = i / all.length, f = 2 * Math.sin(Math.PI * hz(t) / rate)
    low += f * band
    band += f * ((next() * 2 - 1) - low - width * band)
    return band * loud(t)
  })
}

/** A gust: its pitch slides `from` - `to`, and it is loudest at the moment `peak` (0 to 1). */
export const gust = remembered((from, to, seconds, { peak = 0.3, seed = 11 } = {}) => soften(filter(
  sung(seconds, t => from * (to / from) ** t, t => (t < peak ? t / peak : (1 - t) / (1 - peak)) ** 1.5, 0.7, seed),
  'low', 2 * Math.max(from, to)), 0.004))

/** Wind: the harder it blows, the higher it howls, from `low` to `high`; through a gap (`width` 0.1) more than through a tree (1). */
export function howl(seconds, { low = 250, high = 900, width = 0.4, swell = [1, 1] } = {}) {
  const hard = course(swell, eased)
  return sung(seconds, t => low * (high / low) ** hard(t), hard, width)
}

/** Blades that chop the air, so many times a second: the more `slap`, the shorter. */
export function chop(beats, seconds, { low = 60, high = 900, slap = 3 } = {}) {
  const speed = course(beats)
  let phase = 0
  return air(seconds, { low, high, seed: 4 }).map((y, i, all) => {
    phase += 2 * Math.PI * speed(i / all.length) / rate
    return y * Math.exp(slap * (Math.cos(phase) - 1))
  })
}

/** Wings that beat so many times a second, and never twice as hard. Whoever has them comes by. */
export function wings(beats, seconds) {
  const next = dice(2)
  let turn = 0, haste = 0, force = 0
  return filter(soften(silence(seconds).map((_, i, all) => {
    const t = i / rate
    haste = 0.99 * haste + 0.02 * (next() - 0.5), force = 0.998 * force + 0.1 * (next() - 0.5)
    turn += 2 * Math.PI * beats * (1 + haste + 0.08 * Math.sin(5 * t + 2 * Math.sin(3 * t))) / rate
    let beat = 0
    for (let h = 1; h < 10; h++) beat += Math.sin(h * turn + h * h) / h ** 0.7
    return beat * (1 + force) * (0.4 + 0.6 * Math.sin(Math.PI * i / all.length))
  }), 0.2, 0.3), 'low', 4000)
}

/** A pipe of so many metres, open at its end: what runs through it comes back upside down, and duller each time. */
export function pipe(wave, metres, back = 0.6) {
  const line = new Float32Array(Math.max(1, Math.round(metres / 170 * rate)))
  let soft = 0
  for (let i = 0, k = 0; i < wave.length; i++, k = k + 1 === line.length ? 0 : k + 1) {
    soft += 0.5 * (line[k] - soft)
    line[k] = wave[i] -= back * soft
  }
  return wave
}

/** What flies by is heard twice: the ground sends it back, so many milliseconds `late` on their way. */
export function grounded(wave, late) {
  const way = course(late)
  return wave.map((y, i) => y + 0.9 * (wave[i - Math.round(way(i / wave.length) * rate / 1000)] ?? 0))
}

/** Out of doors: what is loud comes back from hills and houses. */
export function outdoors(wave, loud = 0.8) {
  const heard = lay(silence(wave.length / rate + 0.5), wave)
  return lay(heard, room(heard, { size: 2.2, seconds: 1.4 }), 0, loud)
}
