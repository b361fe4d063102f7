// Short sounds, each composed of a few strokes: notes, glides and gusts of air.
import { remembered } from '../formats/remembered.mjs'
import { drums, hertz, instruments, struck } from './instruments.mjs'
import { dice, file, filter, lay, level, rate, room, silence, soften } from './wave.mjs'

/** Mixes sounds: [start in seconds, wave, loudness] each. */
function scene(...parts) {
  const wave = silence(Math.max(...parts.map(([at, part]) => at + part.length / rate)))
  for (const [at, part, loud = 1] of parts) lay(wave, part, at, loud)
  return wave
}

/** The same sound again and again: `times` times, `every` seconds; `make` gets the count. */
const repeat = (times, every, make) => scene(...Array.from({ length: times }, (_, i) => [i * every, make(i)]))

/** Notes one after the other, `every` seconds; 72 is the C above middle C, null is a rest. */
const notes = (instrument, every, ...midi) =>
  scene(...midi.flatMap((m, i) => (m === null ? [] : [[i * every, instruments[instrument](hertz(m), every * 1.5)]])))

/** A tone that slides from one pitch to another and fades. `wobble` is the speed of its vibrato in Hz, `depth` its width. */
const glide = remembered((from, to, seconds, { fade = 2, wobble = 0, depth = 0.08, rich = 0.1 } = {}) => {
  let phase = 0
  return soften(silence(seconds).map((_, i, all) => {
    const t = i / all.length
    phase += (2 * Math.PI * from * (to / from) ** t * (1 + depth * Math.sin((2 * Math.PI * wobble * i) / rate))) / rate
    return (Math.sin(phase) + rich * Math.sin(2 * phase) + rich * Math.sin(3 * phase)) * (1 - t) ** fade
  }), 0.006, 0.02)
})

/** Air: noise, band-passed around a pitch that slides `from` - `to`, and loudest at the moment `peak` (0 to 1). */
const gust = remembered((from, to, seconds, { peak = 0.3, width = 0.7, seed = 11 } = {}) => {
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

/** Many small things at random moments, thickest at `peak`: drops, hands, crumbs. */
function shower(count, seconds, make, { seed = 5, peak = 0.4 } = {}) {
  const next = dice(seed)
  return scene(...Array.from({ length: count }, (_, i) => {
    const at = (peak + (next() - 0.5) * (next() + 0.2)) * seconds
    return [Math.max(0, Math.min(seconds, at)), make(next, i), 0.4 + 0.6 * next()]
  }))
}

/** A motor: soft beats of a low tone, with enough above it for the small loudspeaker of a tablet. */
const motor = remembered((from, to, seconds, { swell = 0 } = {}) => {
  let phase = 0
  const wave = silence(seconds).map((_, i, all) => {
    const t = i / all.length
    phase += (2 * Math.PI * (from + (to - from) * t)) / rate
    let beat = 0
    for (let h = 1; h <= 14; h++) beat += Math.sin(h * phase + h * h) / h ** 0.6
    return beat * (0.75 + 0.25 * Math.sin(phase / 2)) * (swell ? Math.min(1, t / swell) : 1)
  })
  return filter(wave, 'low', 1300)
})

const drop = next => glide(500 + 900 * next(), 1500 + 900 * next(), 0.07, { fade: 3, rich: 0 })
const clap = next => filter(filter(drums.clap(), 'band', 700 + 700 * next(), { q: 1.2 }), 'low', 2400)
const crunch = next => filter(gust(900 + 900 * next(), 500, 0.06, { peak: 0.1, seed: 1 + next() * 99 }), 'high', 300)

const effects = {
  // Answers to a finger
  pop: () => glide(380, 900, 0.11, { fade: 1.5 }),
  drop: () => glide(760, 330, 0.13, { fade: 1.5 }),
  click: () => scene([0, drums.wood(), 0.7], [0, glide(600, 900, 0.06), 0.5]),
  slide: () => scene([0, gust(500, 2200, 0.3, { peak: 0.6 })], [0.18, glide(500, 900, 0.14), 0.4]),
  tap: () => notes('marimba', 0.06, 79, 84),
  wrong: () => scene([0, glide(300, 230, 0.2, { wobble: 14 })], [0.22, glide(240, 150, 0.34, { wobble: 11 })]),
  quit: () => notes('marimba', 0.1, 79, 76, 72),
  ask: () => notes('marimba', 0.12, 76, 81),
  // Joy
  sparkle: () => notes('glockenspiel', 0.055, 79, 84, 88, 91, 93),
  twinkle: () => notes('musicbox', 0.08, 88, 84, 86, 79, 84, 88, 91),
  chime: () => scene([0, notes('bell', 0.16, 76, 81)], [0.32, notes('glockenspiel', 0.05, 88, 93), 0.6]),
  card: () => scene([0, notes('marimba', 0.1, 67, 72, 76, 79)], [0.4, notes('bell', 0.1, 84)], [0.4, notes('glockenspiel', 0.06, 88, 91, 96), 0.7]),
  done: () => scene([0, notes('marimba', 0.13, 72, 76, 79, null, 76, 84)], [0.65, notes('glockenspiel', 0.07, 88, 91, 96), 0.6]),
  fanfare: () => scene(
    [0, notes('horn', 0.14, 67, 67, 67)], [0.42, notes('horn', 0.5, 72)], [0.42, notes('horn', 0.5, 76), 0.7],
    [0.42, notes('glockenspiel', 0.07, 84, 88, 91, 96), 0.7]),
  cheer: () => scene(
    [0, shower(110, 2, clap)], [0.1, glide(420, 780, 0.5, { fade: 0.7, wobble: 6, depth: 0.02 }), 0.1],
    [0.35, glide(520, 980, 0.5, { fade: 0.7, wobble: 7, depth: 0.02 }), 0.08]),
  // Things that happen
  whoosh: () => gust(300, 1800, 0.45, { peak: 0.55 }),
  boing: () => glide(180, 420, 0.5, { wobble: 13, depth: 0.22, fade: 1.6 }),
  jump: () => glide(260, 720, 0.24, { fade: 1.2 }),
  whee: () => glide(520, 1300, 0.55, { fade: 0.8, wobble: 7, depth: 0.015, rich: 0.03 }),
  bump: () => scene([0, drums.kick()], [0.09, glide(260, 460, 0.3, { wobble: 12, depth: 0.18 }), 0.8]),
  splash: () => scene([0, gust(1500, 500, 0.5, { peak: 0.08 })], [0.08, shower(16, 0.5, drop), 0.35]),
  bubbles: () => shower(22, 0.9, drop),
  munch: () => scene(...[0, 0.2, 0.42, 0.64].map((at, i) => [at, shower(9, 0.09, crunch, { seed: i + 2 })])),
  spoon: () => scene([0, struck(hertz(86), [[1, 0.4, 0.25], [1.5, 0.16, 0.18], [2.7, 0.04, 0.08]])], [0.09, gust(700, 1100, 0.12), 0.3]),
  bell: () => notes('bell', 0.3, 79, 74),
  tick: () => repeat(8, 0.25, i => struck(i % 2 ? 900 : 1200, [[1, 0.5, 0.09], [2.6, 0.2, 0.05]])),
  clock: () => repeat(4, 0.5, i => struck(i % 2 ? 700 : 850, [[1, 0.5, 0.07], [2.4, 0.2, 0.04]])),
  steps: () => scene([0, glide(420, 260, 0.09), 0.6], [0.01, drums.wood(), 0.4]),
  bang: () => scene(
    [0, gust(1000, 200, 0.7, { peak: 0.02, width: 1.2 }), 1.6], [0, drums.kick(), 0.6],
    [0.25, glide(900, 240, 0.7, { wobble: 9, depth: 0.1, fade: 1 }), 0.25]),
  again: () => scene([0, gust(1800, 400, 0.4, { peak: 0.6 }), 0.7], [0.4, notes('marimba', 0.09, 67, 72, 76)]),
  brush: () => scene(...[0, 0.28, 0.56, 0.84].map((at, i) =>
    [at, gust(i % 2 ? 1500 : 1000, i % 2 ? 1000 : 1500, 0.28, { peak: 0.5, seed: i + 3 })])),
  countdown: () => scene(
    ...[0.5, 1.5, 2.5].map(at => [at, notes('marimba', 0.2, 72)]), [3.5, notes('marimba', 0.05, 84, 88, 91)],
    [3.5, notes('bell', 0.5, 84), 0.8], [3.7, notes('glockenspiel', 0.08, 84, 88, 91, 96), 0.6]),
  meow: () => scene(...[[0, 620, 760], [0.55, 700, 480], [1.5, 620, 760], [2.05, 720, 470]].map(([at, from, to]) =>
    [at, filter(glide(from, to, 0.62, { fade: 0.5, rich: 0.5, wobble: 6, depth: 0.01 }), 'low', 1800)])),
  rocket: () => scene(
    ...[0, 0.4, 0.8].map(at => [at, notes('marimba', 0.2, 79), 0.4]), [1.2, gust(180, 900, 1.9, { peak: 0.25, width: 1 })],
    [1.2, glide(160, 900, 1.8, { fade: 0.8 }), 0.2]),
  whale: () => scene(
    [0, glide(210, 330, 1.3, { fade: 0.6, wobble: 4, depth: 0.03 })], [1.2, glide(340, 170, 1.4, { fade: 0.8, wobble: 4, depth: 0.03 })],
    [0.9, shower(20, 1.6, drop), 0.15]),
  strum: () => scene(...[[0, 0], [0.5, 5], [1, 7], [1.5, 0], [1.75, 0], [2, 0]].flatMap(([at, up]) =>
    [53, 57, 60, 65].map((midi, i) => [at + i * 0.02, instruments.ukulele(hertz(midi + up))]))),
  // On the road
  horn: () => scene(...[0, 0.24].flatMap(at => [349, 440].map(hz => [at, instruments.horn(hz, at ? 0.4 : 0.12)]))),
  engine: () => scene([0, motor(55, 105, 1.5, { swell: 0.2 }).map((y, i, all) => y * (1 - i / all.length) ** 0.7)], [0, gust(250, 600, 1.3), 0.25]),
  lever: () => scene([0, drums.wood(), 0.6], [0.05, glide(380, 220, 0.16), 0.8], [0.06, struck(1300, [[1, 0.2, 0.08]]), 0.6]),
  blinker: () => repeat(8, 0.36, i => struck(i % 2 ? 1000 : 1400, [[1, 0.5, 0.05], [2.3, 0.2, 0.03]])),
}
export const effectNames = Object.keys(effects)

/** A recipe's own sound is a function, which can't be sent to a worker: it is computed here, and its samples are sent. */
function samplesOf(compose) {
  const strokes = { scene, repeat, notes, glide, gust, shower, motor, drums, instruments, hertz, struck, filter, silence, soften, rate }
  const wave = compose({ ...strokes, known: name => effects[name]() })
  if (!(wave instanceof Float32Array) || !wave.some(Boolean) || !wave.every(Number.isFinite)) throw new Error(`No sound comes of ${compose}`)
  return Buffer.from(wave.slice().buffer).toString('base64')
}

/**
 * One of the sounds above by its name, or a recipe's own, written in the same strokes:
 *   effect(({ scene, glide, known }) => scene([0, glide(300, 900, 0.2)], [0.2, known('pop')]))
 * `loop`: it repeats without a gap; `seconds`: cut or padded to this length.
 */
export function effect(sound, { loud = -20, loop = false, seconds } = {}) {
  if (typeof sound === 'function') {
    let samples   // composed when they are wanted: a recipe is often read only for its cover
    return { by: 'effect', get samples() { return samples ??= samplesOf(sound) }, loud, loop, seconds }
  }
  if (!effects[sound]) throw new Error(`No effect is called ${sound}. There are: ${Object.keys(effects).join(', ')}`)
  return { by: 'effect', sound, loud, loop, seconds }
}

export async function make({ sound, samples, loud, loop, seconds }, name) {
  let wave = samples ? new Float32Array(new Uint8Array(Buffer.from(samples, 'base64')).buffer) : effects[sound]()
  if (!loop) {
    const air = room(lay(silence(wave.length / rate + 0.2), wave), { size: 0.7, seconds: 0.4 })
    wave = soften(lay(air.map(y => 0.1 * y), wave), 0.001, 0.1)
  }
  if (seconds) wave = soften(lay(silence(seconds), wave), 0, 0.02)
  return file(name, level([wave], loud, { loudest: true }), 64)
}
