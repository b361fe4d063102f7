// What turns or is driven: engines, horns, sirens.
import { dice, filter, lay, rate, silence, soften } from '../wave.mjs'
import { air, pipe } from './air.mjs'
import { course } from './time.mjs'

/**
 * An engine: one cylinder after the other fires into the exhaust, and none as it did before. `turns`: its revolutions a second on
 * their way, 17 when it idles. Its `cylinders`, the `metres` of its pipe, how `open` that is (in Hz) and how `rough` it runs make it
 * another. 20 revolutions are a whole number of strokes in any round that they go.
 */
export function chug(turns, seconds, { cylinders = 4, metres = 0.36, open = 900, rough = 1, breath = 0.3 } = {}) {
  const next = dice(3), speed = course(turns), most = Math.max(...[turns].flat()), wave = silence(seconds)
  const own = Array.from({ length: cylinders }, () => 1 + 0.2 * rough * (next() - 0.5))
  for (let at = 0, n = 0; at < seconds; n++) {
    const now = speed(at / seconds), start = Math.round((at + 0.02 * rough * next() / now) * rate)
    const force = own[n % cylinders] * (1 + 20 / now * rough * (next() - 0.5)) * (0.5 + 0.5 * now / most)
    for (let i = 0, t = 0; t < 8 && start + i < wave.length; i++) {
      t = 3 * cylinders * now * i / rate   // the faster it turns, the sooner the valve shuts
      wave[start + i] += force * t * Math.exp(1 - 1.5 * t) * 2 * next()
    }
    at += 2 / (now * cylinders)
  }
  const body = filter(pipe(wave, metres), 'high', 250), rush = air(seconds, { low: 500, seed: 3 })
  let pressure = 0
  for (let i = 0; i < wave.length; i++) {
    pressure += 0.003 * (Math.abs(body[i]) - pressure)
    rush[i] *= breath * (0.2 + 2 * pressure)
  }
  return lay(filter(body, 'low', open), rush)
}

/**
 * What is blown or driven until it blares: a horn's disc, a siren, a pipe of a whistle. `pitch` in Hz on its way; the `sharp`er its
 * pulses (1 to 20), the brighter. `breath`: air that rushes past.
 */
export function blare(pitch, seconds, { sharp = 6, swell = 1, breath = 0, waver = 0, seed = 2 } = {}) {
  const next = dice(seed), hz = course(pitch), loud = course(swell)
  let phase = 0, drift = 0, mean = 0
  const wave = silence(seconds).map((_, i, all) => {
    const t = i / all.length
    drift += 0.001 * (next() - 0.5 - drift)
    phase += 2 * Math.PI * hz(t) * (1 + waver * drift) / rate
    const pulse = Math.exp(sharp * (Math.cos(phase) - 1))
    mean += 0.002 * (pulse - mean)
    return loud(t) * (pulse - mean + breath * (next() - 0.5) * (0.4 + pulse))
  })
  return soften(filter(wave, 'low', 6000), 0.012, 0.04)
}
