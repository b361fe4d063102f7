// Throats: whoever breathes, from a chick to a giant.
import { remembered } from '../../formats/remembered.mjs'
import { dice, rate, silence, soften } from '../wave.mjs'
import { course } from './time.mjs'

/** Where a grown-up's mouth rings when it says these, in Hz. */
const vowels = {
  m: [250, 1000, 2200, 3300], u: [320, 800, 2250, 3400], o: [480, 880, 2500, 3400], a: [800, 1250, 2700, 3600],
  e: [520, 1850, 2600, 3600], i: [290, 2250, 3000, 3700],
}

/**
 * A throat: folds that let out a pulse of air each time they open, and a mouth that goes through the vowels of a `word`.
 * `pitch`, `loud` and `breath` (air that rushes past the folds) may move, but by lists: it is remembered by what it is given, and a function
 * would be lost. `size`: a grown-up's mouth is 1, a cat's 0.6, a cow's 1.6.
 * `bright` folds (up to 1) close with a clap; `rough` ones never open twice alike; others `wobble` so many times in a second, by `depth`.
 */
export const throat = remembered((word, seconds, {
  pitch = 200, loud = [0, 1, 0.8, 0], breath = 0.05, size = 1, rough = 0.05, bright = 0, wobble = 0, depth = 0.05, seed = 1,
} = {}) => {
  const next = dice(seed), wave = silence(seconds), [high, strong, airy] = [pitch, loud, breath].map(way => course(way))
  const rings = [0, 1, 2, 3].map(n => course([...word].map(letter => vowels[letter][n] / size)))
  const turn = new Float64Array(4), back = new Float64Array(4), last = new Float64Array(4), before = new Float64Array(4)
  let phase = 0, force = 1, haste = 1, hz = 0, power = 0, air = 0, folds = 0
  for (let i = 0; i < wave.length; i++) {
    if (i % 64 === 0) {
      const t = i / wave.length, swing = depth * Math.sin(2 * Math.PI * wobble * i / rate)
      hz = high(t) * (1 + swing), power = strong(t) * (1 + 3 * swing), air = airy(t)
      for (let n = 0; n < 4; n++) {
        const tone = Math.min(rings[n](t), 15000), fade = Math.exp(-Math.PI * (50 + 0.06 * tone) / rate)
        turn[n] = 2 * fade * Math.cos(2 * Math.PI * tone / rate), back[n] = -fade * fade
      }
    }
    phase += hz * haste / rate
    if (phase >= 1) phase -= 1, force = 1 - rough * next(), haste = 1 + rough * (next() - 0.5)
    const open = phase / 0.6, were = folds
    folds = open < 1 ? force * open * (2 - 3 * open) : 0
    let y = power * ((1 - air) * (folds - bright * were) + air * (next() - 0.5) * (open < 1 ? 1 : air ** 4))
    for (let n = 0; n < 4; n++) {
      y = (1 - turn[n] - back[n]) * y + turn[n] * last[n] + back[n] * before[n]
      before[n] = last[n], last[n] = y
    }
    wave[i] = y
  }
  const most = wave.reduce((a, y) => Math.max(a, Math.abs(y)), 1e-9)
  return soften(wave.map(y => y / most), 0.01, 0.03)
})
