// Waves: what every sound is made of. A wave is a Float32Array of samples between -1 and 1;
// a finished sound is a list of one (mono) or two (left, right) of them.
import { mp3 } from './mp3.mjs'

export const rate = 44100
export const silence = seconds => new Float32Array(Math.round(seconds * rate))

/** Random numbers between 0 and 1 from a seed, so that a sound is the same on every run and machine. */
export function dice(seed = 1) {
  return () => {
    seed = (seed + 0x6d2b79f5) | 0
    let t = Math.imul(seed ^ (seed >>> 15), 1 | seed)
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t
    return ((t ^ (t >>> 14)) >>> 0) / 2 ** 32
  }
}

/** Mixes `wave` into `into`, `at` seconds from its start; what sticks out at the end is dropped. */
export function lay(into, wave, at = 0, gain = 1) {
  const start = Math.round(at * rate)
  const end = Math.min(wave.length, into.length - start)
  for (let i = Math.max(0, -start); i < end; i++) into[start + i] += gain * wave[i]
  return into
}

/** Resamples another program's 16 bit samples to our rate, `speed` times as fast, with cubic interpolation. */
export function atOurRate(from, fromRate, speed) {
  const step = (speed * fromRate) / rate, out = new Float32Array(Math.max(0, Math.floor((from.length - 3) / step)))
  for (let i = 0; i < out.length; i++) {
    const at = 1 + i * step, k = Math.floor(at), t = at - k
    const a = from[k - 1], b = from[k], c = from[k + 1], d = from[k + 2]
    out[i] = (b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)))) / 32768
  }
  return out
}

/** Second-order filter with its corner at `hz`. Changes the wave in place. */
export function filter(wave, kind, hz, { q = 0.707, db = 0 } = {}) {
  const w = (2 * Math.PI * Math.min(hz, rate * 0.49)) / rate
  const cos = Math.cos(w), alpha = Math.sin(w) / (2 * q), a = 10 ** (db / 40), root = 2 * Math.sqrt(a) * alpha
  const [b0, b1, b2, a0, a1, a2] = {
    low: () => [(1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha],
    high: () => [(1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha],
    band: () => [alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha],
    shelf: () => [
      a * (a + 1 + (a - 1) * cos + root), -2 * a * (a - 1 + (a + 1) * cos), a * (a + 1 + (a - 1) * cos - root),
      a + 1 - (a - 1) * cos + root, 2 * (a - 1 - (a + 1) * cos), a + 1 - (a - 1) * cos - root,
    ],
  }[kind]()
  return filtered(wave, Float64Array.of(b0, b1, b2, a1, a2).map(factor => factor / a0))
}

function filtered(wave, factors) {
  const b0 = factors[0], b1 = factors[1], b2 = factors[2], a1 = factors[3], a2 = factors[4]
  let x1 = 0, x2 = 0, y1 = 0, y2 = 0
  for (let i = 0; i < wave.length; i++) {
    const x = wave[i]
    // The 1e-20 keeps a pause from fading into denormal numbers, with which the processor is slow.
    const y = 1e-20 + b0 * x + b1 * x1 + b2 * x2 - a2 * y2 - a1 * y1
    x2 = x1, x1 = x, y2 = y1, y1 = y
    wave[i] = y
  }
  return wave
}

/** The reverb of a small room (comb and all-pass filters), without the sound itself: to be mixed in quietly. */
export function room(wave, { size = 1, seconds = 0.9 } = {}) {
  const out = new Float32Array(wave.length)
  for (const length of [1557, 1617, 1491, 1422]) {
    const n = Math.round(length * size), line = new Float32Array(n)
    const back = 10 ** ((-3 * n) / rate / seconds)
    let soft = 0
    for (let i = 0, k = 0; i < wave.length; i++, k = k + 1 === n ? 0 : k + 1) {
      const y = line[k]
      soft = 0.7 * y + 0.3 * soft
      line[k] = wave[i] + back * soft
      out[i] += y / 4
    }
  }
  for (const n of [225, 556]) {
    const line = new Float32Array(n)
    for (let i = 0, k = 0; i < out.length; i++, k = k + 1 === n ? 0 : k + 1) {
      const y = line[k] - 0.5 * out[i]
      line[k] = out[i] + 0.5 * y
      out[i] = y
    }
  }
  return out
}

/**
 * How loud a sound is to the ear, in LUFS (the weighting and gates of ITU-R BS.1770).
 * `loudest` tells the loudest 0.4 s instead of the whole: right for short effects.
 */
export function loudness(sound, { loudest = false } = {}) {
  const block = Math.round(0.4 * rate), step = block / 4
  const count = Math.max(1, Math.ceil((sound[0].length - block) / step) + 1)
  const power = new Float64Array(count)
  for (const wave of sound) {
    const heard = filter(filter(wave.slice(), 'shelf', 1682, { db: 4 }), 'high', 38, { q: 0.5 })
    // Blocks overlap: each step belongs to four of them.
    for (let n = 0; n < count + 3; n++) {
      let sum = 0
      for (let i = n * step, end = Math.min(heard.length, i + step); i < end; i++) sum += heard[i] * heard[i]
      for (let b = Math.max(0, n - 3); b <= n && b < count; b++) power[b] += sum / block
    }
  }
  const lufs = p => -0.691 + 10 * Math.log10(p + 1e-12)
  if (loudest) return lufs(Math.max(...power))
  const mean = list => list.reduce((a, b) => a + b, 0) / (list.length || 1)
  const spoken = power.filter(p => lufs(p) > -70)
  const gate = mean(spoken) / 10
  return lufs(mean(spoken.filter(p => p > gate)))
}

/** Brings a sound to a loudness; peaks above half are rounded off and never reach full scale. */
export function level(sound, lufs, how) {
  const gain = 10 ** ((lufs - loudness(sound, how)) / 20)
  const knee = 0.5, room = 0.35
  for (const wave of sound) {
    for (let i = 0; i < wave.length; i++) {
      const x = gain * wave[i], over = Math.abs(x) - knee
      wave[i] = over <= 0 ? x : Math.sign(x) * (knee + room * Math.tanh(over / room))
    }
  }
  return sound
}

/** Fades the first and last moments, so that no sound begins or ends with a click. */
export function soften(wave, attack = 0.003, release = 0.02) {
  const a = Math.round(attack * rate), r = Math.round(release * rate)
  for (let i = 0; i < a && i < wave.length; i++) wave[i] *= i / a
  for (let i = 0; i < r && i < wave.length; i++) wave[wave.length - 1 - i] *= i / r
  return wave
}

/** A channel in 16 bits. */
const pcm = wave => new Int16Array(wave.map(y => Math.floor(y * 32767 + 0.5)))

function wav(channels) {
  const count = channels.length, bytes = 2 * count * channels[0].length, file = Buffer.alloc(44 + bytes)
  file.write('RIFF    WAVEfmt ', 'latin1')
  file.writeUInt32LE(36 + bytes, 4)
  file.writeUInt32LE(16, 16)
  file.writeUInt16LE(1, 20)
  file.writeUInt16LE(count, 22)
  file.writeUInt32LE(rate, 24)
  file.writeUInt32LE(rate * count * 2, 28)
  file.writeUInt16LE(count * 2, 32)
  file.writeUInt16LE(16, 34)
  file.write('data', 36, 'latin1')
  file.writeUInt32LE(bytes, 40)
  channels.forEach((wave, side) => wave.forEach((y, i) => file.writeInt16LE(y, 44 + 2 * (i * count + side))))
  return file
}

/** A finished file; its name says of which kind. */
export const file = (name, sound, kbps) => ({ [name]: name.endsWith('.wav') ? wav(sound.map(pcm)) : mp3(sound.map(pcm), kbps) })
