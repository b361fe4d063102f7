// The strokes that effects are composed of, each named after what makes the sound: air, water, an engine, a throat.
import { remembered } from '../formats/remembered.mjs'
import { hertz, instruments, struck } from './instruments.mjs'
import { dice, filter, lay, rate, room, silence, soften } from './wave.mjs'

/** Mixes sounds: [start in seconds, wave, loudness] each. */
export function scene(...parts) {
  const wave = silence(Math.max(...parts.map(([at, part]) => at + part.length / rate)))
  for (const [at, part, loud = 1] of parts) lay(wave, part, at, loud)
  return wave
}

/** The same sound again and again: `times` times, `every` seconds; `make` gets the count. */
export const repeat = (times, every, make) => scene(...Array.from({ length: times }, (_, i) => [i * every, make(i)]))

/** Notes one after the other, `every` seconds; 72 is the C above middle C, null is a rest. */
export const notes = (instrument, every, ...midi) =>
  scene(...midi.flatMap((m, i) => (m === null ? [] : [[i * every, instruments[instrument](hertz(m), every * 1.5)]])))

/** A tone that slides from one pitch to another and fades. `wobble` is the speed of its vibrato in Hz, `depth` its width. */
export const glide = remembered((from, to, seconds, { fade = 2, wobble = 0, depth = 0.08, rich = 0.1 } = {}) => {
  let phase = 0
  return soften(silence(seconds).map((_, i, all) => {
    const t = i / all.length
    phase += (2 * Math.PI * from * (to / from) ** t * (1 + depth * Math.sin((2 * Math.PI * wobble * i) / rate))) / rate
    return (Math.sin(phase) + rich * Math.sin(2 * phase) + rich * Math.sin(3 * phase)) * (1 - t) ** fade
  }), 0.006, 0.02)
})

/** Air: noise, band-passed around a pitch that slides `from` - `to`, and loudest at the moment `peak` (0 to 1). */
export const gust = remembered((from, to, seconds, { peak = 0.3, width = 0.7, seed = 11 } = {}) => {
  const next = dice(seed)
  let low = 0, band = 0
  const air = silence(seconds).map((_, i, all) => {
    const t = i / all.length, f = 2 * Math.sin((Math.PI * from * (to / from) ** t) / rate)
    low += f * band
    band += f * ((next() * 2 - 1) - low - width * band)
    return band * (t < peak ? t / peak : (1 - t) / (1 - peak)) ** 1.5
  })
  return soften(filter(air, 'low', 2 * Math.max(from, to)), 0.004)
})

/** How high a line through such points ([0, 1, 0.3]: as far from each other) is at the moment t (0 to 1). */
function along(points, t) {
  const at = t * (points.length - 1), i = Math.min(points.length - 2, Math.floor(at)), part = at - i
  return points[i] + (points[i + 1] - points[i]) * part * part * (3 - 2 * part)
}

/** A sound that comes and goes. */
export const swelling = (wave, swell) => wave.map((y, i) => y * along(swell, i / wave.length))

/** So many moments of something that is never the same for long, from `least` to 1: a `swell`. */
export const uneven = (many, least = 0, seed = 1) => Array.from({ length: Math.max(2, Math.round(many)) }, dice(seed)).map(y => least + (1 - least) * y)

/** Air that is on the move: noise between `low` and `high`, as loud as the points of `swell` say from its start to its end. */
export function air(seconds, { low = 300, high = 3000, swell = [1, 1], seed = 1 } = {}) {
  const next = dice(seed)
  return swelling(filter(filter(silence(seconds).map(() => next() * 2 - 1), 'high', low), 'low', high), swell)
}

/** Wind: the harder it blows, the higher it howls, from `low` to `high`; through a gap (`width` 0.1) more than through a tree (1). */
export function howl(seconds, { low = 250, high = 900, width = 0.4, swell = [1, 1], seed = 1 } = {}) {
  const next = dice(seed)
  let slow = 0, band = 0
  return silence(seconds).map((_, i, all) => {
    const hard = along(swell, i / all.length), f = 2 * Math.sin((Math.PI * low * (high / low) ** hard) / rate)
    slow += f * band
    band += f * ((next() * 2 - 1) - slow - width * band)
    return band * hard
  })
}

/**
 * Many small things: `many` a second, each of which rings between `low` and `high` for some `ring` waves. A drop closes over a bubble,
 * which sings a little and rises (`rise`); a spark, a crumb or a leaf cracks and is gone. The `rare`r, the fewer are loud.
 * `swell`: how many and how loud they are, from the start to the end; `slow`: how many waves one takes until it is loud.
 */
export function grains(seconds, { many = 200, low = 500, high = 3000, ring = 8, rise = 0, rare = 2, slow = 0.25, swell = [1, 1], seed = 1 } = {}) {
  const next = dice(seed), wave = silence(seconds), most = Math.max(...swell)
  for (let n = Math.round(many * seconds); n > 0; n--) {
    const t = next(), hz = low * (high / low) ** next(), loud = next() ** rare, now = along(swell, t) / most
    if (next() < now) sing(wave, Math.round(t * wave.length), hz, now * loud, ring, rise, slow)
  }
  return wave
}

/** A pointer that turns and shrinks, and turns a little faster all the time. */
function sing(wave, from, hz, loud, ring, rise, slow) {
  const length = Math.round((4 * ring * rate) / hz), w = (2 * Math.PI * hz) / rate, up = (w * rise) / length, fade = Math.exp(-hz / ring / rate)
  const moreX = Math.cos(up), moreY = Math.sin(up)
  let x = loud, y = 0, turnX = fade * Math.cos(w), turnY = fade * Math.sin(w)
  for (let i = 0, end = Math.min(length, wave.length - from); i < end; i++) {
    wave[from + i] += y * Math.min(1, (i * hz) / rate / slow)
    const nextX = x * turnX - y * turnY, nextTurn = turnX * moreX - turnY * moreY
    y = x * turnY + y * turnX, x = nextX
    turnY = turnX * moreY + turnY * moreX, turnX = nextTurn
  }
}

/**
 * Water: fine `spray`, clear `drops` and deep `gulps`, so many a second, in a `hiss`: none of them is water by itself.
 * `near`: how loud spray and hiss are beside the others; `deep`: how much water lies beneath.
 */
export const water = (seconds, { spray = 2200, drops = 60, gulps = 0, hiss = 0.3, near = 1, deep = 1, swell } = {}) => scene(
  [0, air(seconds, { low: 700, high: 8000, swell }), near * hiss],
  [0, grains(seconds, { many: spray, low: 2000, high: 8000, ring: 3, rise: 0.2, rare: 3, swell }), near],
  [0, grains(seconds, { many: drops, low: 700 / deep, high: 2500 / deep, ring: 10, rise: 0.3, rare: 1, swell, seed: 3 }), 0.4],
  [0, grains(seconds, { many: gulps, low: 200 / deep, high: 600 / deep, ring: 5, rise: 1.2, rare: 1, slow: 9, swell, seed: 4 }), 0.4])

/** What goes round and round: its last `seam` seconds run into its beginning. */
export function round(wave, seam = 0.25) {
  const n = Math.round(seam * rate), ring = wave.slice(0, -n)
  for (let i = 0; i < n; i++) ring[i] = ring[i] * Math.sqrt(i / n) + wave[ring.length + i] * Math.sqrt(1 - i / n)
  return ring
}

/** As `repeat`, but by hand: each time a little later (`loose`) and softer or not. What rings on at the end does so at the start, for a loop. */
export function byHand(times, every, make, { loose = 0.12, seed = 1 } = {}) {
  const next = dice(seed), wave = silence(times * every)
  for (let i = 0; i < times; i++) {
    const at = (i + loose * next()) * every, part = make(i, next), loud = 1 - 3 * loose * next()
    lay(wave, part, at, loud)
    lay(wave, part, at - times * every, loud)
  }
  return wave
}

/** A value on its way from the start (0) to the end (1): a number stays, a list is gone through evenly or as it says ([[moment, value], ...]), a function tells. */
const course = way => {
  if (typeof way === 'function') return way
  const keys = [way].flat().map((key, i, all) => (Array.isArray(key) ? key : [all.length > 1 ? i / (all.length - 1) : 0, key]))
  return t => {
    const next = keys.findIndex(([at]) => at > t)
    if (next < 1) return keys.at(next)[1]
    const [from, a] = keys[next - 1], [to, b] = keys[next]
    return a + (b - a) * (t - from) / (to - from)
  }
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

/**
 * An engine: one cylinder after the other fires into the exhaust, and none as it did before. `turns`: its revolutions a second on
 * their way, 17 when it idles. Its `cylinders`, the `metres` of its pipe, how `open` that is (in Hz) and how `rough` it runs make it
 * another. 20 revolutions are a whole number of strokes in any round that they go.
 */
export function engine(turns, seconds, { cylinders = 4, metres = 0.36, open = 900, rough = 1, breath = 0.3, seed = 3 } = {}) {
  const next = dice(seed), speed = course(turns), most = Math.max(...[turns].flat()), wave = silence(seconds)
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
  const body = filter(pipe(wave, metres), 'high', 250), rush = air(seconds, { low: 500, seed })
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

/** Blades that chop the air, so many times a second: the more `slap`, the shorter. */
export function chop(beats, seconds, { low = 60, high = 900, slap = 3, seed = 4 } = {}) {
  const speed = course(beats)
  let phase = 0
  return air(seconds, { low, high, seed }).map((y, i, all) => {
    phase += 2 * Math.PI * speed(i / all.length) / rate
    return y * Math.exp(slap * (Math.cos(phase) - 1))
  })
}

/** What flies by is heard twice: the ground sends it back, so many milliseconds `late` on their way. */
export function grounded(wave, late, back = 0.9) {
  const way = course(late)
  return wave.map((y, i) => y + back * (wave[i - Math.round(way(i / wave.length) * rate / 1000)] ?? 0))
}

/** Out of doors: what is loud comes back from hills and houses. */
export function outdoors(wave, loud = 0.8) {
  const heard = lay(silence(wave.length / rate + 0.5), wave)
  return lay(heard, room(heard, { size: 2.2, seconds: 1.4 }), 0, loud)
}

/** Something hard is hit: a board, or metal, which rings on for longer (`ring` seconds). The blow itself is a `hard` burst of air. */
export const knock = (hz, ring = 0.1, { hard = 1, seed = 1 } = {}) => scene(
  [0, struck(hz, [[1, 0.6, ring], [2.1, 0.5, 0.7 * ring], [3.7, 0.4, 0.5 * ring], [6.1, 0.3, 0.4 * ring]], 0.0003)],
  [0, air(0.04, { low: Math.max(300, hz), high: 6000, swell: [1, 0.15, 0.03, 0], seed }), hard])

/** Where a grown-up's mouth rings when it says these, in Hz. */
const vowels = {
  m: [250, 1000, 2200, 3300], u: [320, 800, 2250, 3400], o: [480, 880, 2500, 3400], a: [800, 1250, 2700, 3600],
  e: [520, 1850, 2600, 3600], i: [290, 2250, 3000, 3700],
}

/**
 * A throat: folds that let out a pulse of air each time they open, and a mouth that goes through the vowels of a `word`.
 * `pitch`, `loud` and `breath` (air that rushes past the folds) may move. `size`: a grown-up's mouth is 1, a cat's 0.6, a cow's 1.6.
 * `bright` folds (up to 1) close with a clap; `rough` ones never open twice alike; others `wobble` so many times in a second, by `depth`.
 */
export const throat = remembered((word, seconds, {
  pitch = 200, loud = [0, 1, 0.8, 0], breath = 0.05, size = 1, rough = 0.05, bright = 0, wobble = 0, depth = 0.05, seed = 1,
} = {}) => {
  const next = dice(seed), wave = silence(seconds), [high, strong, airy] = [pitch, loud, breath].map(course)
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

// What a child's mouth lets through, for each vowel.
const mouths = { a: [1030, 1600, 3200], e: [690, 2600, 3400], i: [370, 3200, 3700], o: [560, 1050, 3200], u: [430, 1150, 3200] }

/** A child's voice that calls: its pitch goes through some points, its mouth from one vowel to another: call(0.8, [380, 520, 360], 'ie'). */
export function call(seconds, pitch, vowels, seed = 1) {
  const next = dice(seed)
  let phase = 0, drift = 0
  const cords = silence(seconds).map((_, i, all) => {
    drift = 0.9995 * drift + 0.0015 * (next() - 0.5)
    phase = (phase + (along(pitch, i / all.length) * (1 + drift + 0.012 * Math.sin((36 * i) / rate + seed))) / rate) % 1
    return 1 - 2 * phase + 0.2 * (next() - 0.5)
  })
  const [from, to] = [...vowels].map(vowel => scene(...mouths[vowel].map((hz, i) => [0, filter(cords.slice(), 'band', hz, { q: 5 + 2 * i }), 1 - 0.3 * i])))
  return soften(from.map((y, i, all) => y + (to[i] - y) * Math.min(1, (4 * i) / all.length)), 0.05, 0.4 * seconds)
}
