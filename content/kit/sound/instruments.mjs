// The orchestra. Each instrument turns a pitch and a length into a wave; all begin softly.
import { dice, filter, rate, silence, soften } from './wave.mjs'

export const hertz = midi => 440 * 2 ** ((midi - 69) / 12)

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

/** A plucked string (Karplus-Strong): a burst of noise goes round a delay line, which dulls it a little each time. */
function plucked(hz, seconds, soft) {
  const wave = silence(seconds), length = rate / hz - 0.5, n = Math.floor(length), part = length - n
  const next = dice(Math.round(hz)), line = new Float32Array(n + 2).map(() => next() * 2 - 1)
  for (let pass = 0; pass < soft; pass++) for (let i = 1; i < line.length; i++) line[i] = (line[i] + line[i - 1]) / 2
  const mean = line.reduce((a, b) => a + b) / line.length
  for (let i = 0; i < wave.length; i++) {
    const a = i - n, b = a - 1, c = a - 2
    if (c < 0) wave[i] = line[i % line.length] - mean
    else wave[i] = 0.996 * 0.5 * ((1 - part) * wave[a] + wave[b] + part * wave[c])
  }
  return soften(wave, 0.004, seconds * 0.4)
}

/** Something that is blown or bowed: harmonics that swell, tremble a little and stop with the note. */
function blown(hz, seconds, { harmonics, attack, release, tremble = 0.004, breath = 0 }) {
  const wave = silence(seconds + release), next = dice(7)
  const noise = breath ? filter(new Float32Array(wave.length).map(() => next() * 2 - 1), 'band', hz * 2, { q: 2 }) : null
  let phase = 0
  for (let i = 0; i < wave.length; i++) {
    const t = i / rate
    const swell = Math.min(1, t / attack) * Math.min(1, Math.max(0, (seconds + release - t) / release))
    phase += (2 * Math.PI * hz * (1 + tremble * Math.min(1, t * 2) * Math.sin(2 * Math.PI * 5 * t))) / rate
    let y = noise ? breath * noise[i] : 0
    for (let h = 0; h < harmonics.length; h++) y += harmonics[h] * Math.sin(phase * (h + 1))
    wave[i] = y * swell * swell * (3 - 2 * swell)
  }
  return wave
}

const hiss = (seconds, low, high, seed = 3) => {
  const next = dice(seed), wave = silence(seconds).map((_, i, all) => (next() * 2 - 1) * (1 - i / all.length) ** 3)
  return filter(filter(wave, 'high', low), 'low', high)
}

/** A drum skin: a low tone that sinks while it fades. */
function skin(from, to, seconds) {
  let phase = 0
  return soften(silence(seconds).map((_, i, all) => {
    const left = 1 - i / all.length
    phase += (2 * Math.PI * (to + (from - to) * left ** 8)) / rate
    return Math.sin(phase) * left ** 3
  }), 0.004)
}

const both = (a, b, share) => a.map((y, i) => y + share * (b[i] ?? 0))

export const instruments = {
  marimba: hz => struck(hz, [[1, 0.7, 0.9], [4, 0.16, 0.22], [9.9, 0.04, 0.07]]),
  musicbox: hz => struck(hz, [[1, 0.5, 1.8], [2, 0.1, 1.1], [3.01, 0.09, 0.5], [5.9, 0.03, 0.2]]),
  glockenspiel: hz => struck(hz, [[1, 0.4, 1.5], [2.76, 0.1, 0.5], [5.4, 0.04, 0.2]]),
  bell: hz => struck(hz, [[0.5, 0.2, 2.4], [1, 0.4, 2], [1.19, 0.15, 1.4], [2, 0.2, 1.1], [3, 0.08, 0.6]]),
  ukulele: hz => plucked(hz, 1.1, 3),
  bass: hz => struck(hz, [[1, 0.7, 0.7], [2, 0.45, 0.5], [3, 0.25, 0.3], [4, 0.1, 0.2]], 0.008),
  flute: (hz, s) => blown(hz, s, { harmonics: [0.5, 0.12, 0.05, 0.01], attack: 0.06, release: 0.1, breath: 0.12 }),
  whistle: (hz, s) => blown(hz, s, { harmonics: [0.5, 0.03], attack: 0.04, release: 0.08, tremble: 0.007, breath: 0.05 }),
  horn: (hz, s) => blown(hz, s, { harmonics: [0.4, 0.28, 0.16, 0.09, 0.04, 0.02], attack: 0.05, release: 0.09, tremble: 0.002 }),
  clarinet: (hz, s) => blown(hz, s, { harmonics: [0.5, 0.02, 0.2, 0.02, 0.07], attack: 0.04, release: 0.08 }),
  violin: (hz, s) => blown(hz, s, { harmonics: [0.3, 0.25, 0.2, 0.14, 0.1, 0.07, 0.05, 0.03], attack: 0.07, release: 0.12, tremble: 0.007 }),
  strings: (hz, s) => blown(hz, s, { harmonics: [0.3, 0.15, 0.08, 0.04, 0.02], attack: 0.35, release: 0.5 }),
}

export const drums = {
  kick: () => skin(120, 52, 0.28),
  tom: () => skin(190, 110, 0.3),
  brush: () => hiss(0.16, 1200, 6500).map(y => y * 0.6),
  snare: () => both(hiss(0.14, 1500, 7000).map(y => y * 0.6), skin(240, 180, 0.1), 0.5),
  shaker: () => soften(hiss(0.07, 4500, 10000), 0.012, 0.02).map(y => y * 0.5),
  wood: () => struck(820, [[1, 0.5, 0.07], [2.6, 0.15, 0.04]]),
  clap: () => hiss(0.12, 900, 4500, 5).map((y, i) => y * (i < 900 && i % 420 > 260 ? 0.2 : 0.8)),
  triangle: () => struck(2900, [[1, 0.12, 0.9], [1.9, 0.08, 0.7], [2.85, 0.04, 0.4]]),
}
