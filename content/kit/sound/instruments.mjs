// The orchestra. Each instrument turns a pitch and a length into a wave; all begin softly.
import { remembered } from '../formats/remembered.mjs'
import { struck } from './strokes/struck.mjs'
import { dice, filter, lay, rate, silence, soften } from './wave.mjs'

export const hertz = midi => 440 * 2 ** ((midi - 69) / 12)

const gusts = new Float32Array(2 ** 16).map(dice(3)).map(y => 2 * y - 1)
/** Air on the move. All breaths and scratches are taken from it; it never ends. */
const wind = i => gusts[i & 0xffff]

/** What a body, a case or a shell makes of a sound: it lets some of it through (`open`), and rings with it: [Hz, how clearly, how loud] each. */
function bodied(wave, open, ...rings) {
  const out = wave.map(y => open * y)
  for (const [hz, q, loud] of rings) lay(out, filter(wave.slice(), 'band', hz, { q }), 0, loud)
  return out
}

/** Whoever plays listens, and plays all notes equally loud. */
function even(wave, loud, end = wave.length) {
  let sum = 0
  for (let i = 0; i < end; i++) sum += wave[i] * wave[i]
  const gain = loud / Math.sqrt(sum / end)
  return wave.map(y => gain * y)
}

/** The blow by itself: the harder the mallet, the sooner it is over (in seconds). `rings`: the wood, the case or the shell, as above. */
const blow = remembered((seconds, loud, ...rings) => {
  const hit = silence(0.16).map((_, i) => (i < seconds * rate ? Math.sin(Math.PI * i / rate / seconds) ** 2 : 0))
  return soften(even(bodied(hit, 0, ...rings), loud), 0.001, 0.06)
})

/**
 * A string that is plucked at some part of its length (`at`): a step runs round it, which the bridge hands on to the body, and which is
 * a little duller each time. `nail`: how bright the finger is, in Hz; `ring`: seconds until middle C is gone.
 */
function plucked(hz, seconds, { at, nail, ring, loud, body }) {
  const turn = rate / hz, n = Math.floor(turn - 0.7), part = turn - n - 0.35, tune = (1 - part) / (1 + part)
  const fade = 10 ** (-3 / (Math.sqrt(hz * 262) * ring))
  const pull = silence(0.15).map((_, i) => (i < turn ? (i < at * turn ? 1 - at : -at) + 0.6 * wind(i + Math.round(hz)) : 0))
  const wave = lay(silence(seconds), soften(bodied(filter(filter(pull, 'high', hz / 2), 'low', nail), ...body), 0, 0.05))
  let x = 0, dull = 0, y = 0
  for (let i = n; i < wave.length; i++) {
    const back = wave[i - n], was = dull
    dull = back + 0.35 * (x - back), x = back
    y = tune * (dull - y) + was   // a part of a sample late, or it would be out of tune
    wave[i] += fade * y
  }
  return soften(even(wave, loud, 0.3 * rate), 0.001, seconds * 0.4)
}

/** How a held note comes, stays and goes. */
const swell = (seconds, { attack, release }) => t => {
  const y = Math.min(1, t / attack, Math.max(0, (seconds + release - t) / release))
  return y * y * (3 - 2 * y)
}

function held(wave, force, { loud, body }) {
  const note = even(body ? bodied(wave, ...body) : wave, loud)
  for (let i = 0; i < note.length; i++) note[i] *= force(i / rate)
  return note
}

/**
 * A string under a bow, near the bridge. The bow catches it and takes it along until the corner that runs round the string tears it
 * loose: the faster it slips, the less the bow holds. Then the finger begins to tremble. No two `players` are quite together.
 */
function bowed(hz, seconds, { players = 1, ...how }) {
  const wave = silence(seconds + how.release), nut = new Float32Array(2048), bridge = new Float32Array(2048)
  for (let player = 0; player < players; player++) {
    const own = dice(Math.round(hz) + player), speed = 2 * Math.PI * (5 + own()) / rate, first = 6 * own(), grain = 9999 * player
    const turn = rate / hz * (1 + 0.002 * (player - (players - 1) / 2)) - 0.82, near = Math.max(2, Math.round(0.13 * turn))
    let soft = 0, far = 0
    nut.fill(0), bridge.fill(0)
    for (let i = 0; i < wave.length; i++) {
      if (i % 32 === 0) far = turn * (1 - 0.008 * Math.min(1, 3 * i / rate) * Math.sin(speed * i + first)) - near
      const n = Math.floor(far), part = far - n
      soft += 0.55 * (bridge[(i - near) & 2047] - soft)
      const fromBridge = -0.95 * soft, fromNut = (part - 1) * nut[(i - n) & 2047] - part * nut[(i - n - 1) & 2047]
      const slip = Math.min(0.2, 10 * i / rate) * (1 + 0.2 / players * wind(i + grain)) - fromBridge - fromNut
      const loose = (1.5 * Math.abs(slip) + 0.75) ** 2, push = slip * Math.min(0.98, 1 / (loose * loose))
      nut[i & 2047] = fromBridge + push
      wave[i] += bridge[i & 2047] = fromNut + push
    }
  }
  return held(wave, swell(seconds, how), how)
}

/**
 * Air that swings in a pipe. The harder it is blown, the `sharp`er its pulses. A reed shuts the pipe at one end: what comes back from
 * there is upside down (`closed`). Lips open `late`, and a little too low. `breath`: air that misses the edge, most of all at first.
 */
function blown(hz, seconds, { sharp, closed = 0, late, breath, tremble = 0.004, ...how }) {
  const wave = filter(silence(seconds + how.release).map((_, i) => wind(i)), 'band', hz * 1.5, { q: 1.5 })
  const force = swell(seconds, how)
  let phase = 0, step = 0, hard = 0, soft = 0, air = 0, mean = 0
  for (let i = 0; i < wave.length; i++) {
    if (i % 64 === 0) {
      const t = i / rate
      step = 2 * Math.PI * hz / rate * (1 + tremble * Math.min(1, 2 * t) * Math.sin(2 * Math.PI * 5 * t) - late * Math.exp(-t / 0.025))
      hard = sharp * (0.3 + 0.7 * force(t)), soft = Math.exp(-hard)
      air = breath * (1 + 3 * Math.exp(-t / 0.04))
    }
    phase += step
    const pulse = Math.exp(hard * Math.cos(phase)), pressure = soft * (pulse - closed / pulse)
    mean += 0.003 * (pressure - mean)
    wave[i] = pressure - mean + air * wave[i]
  }
  return held(wave, force, how)
}

/** A piano's strings are stiff, which sharpens their upper partials; and of those that one hammer hits, none is tuned quite like another. */
const courses = Array.from({ length: 10 }, (_, i) => i + 1).flatMap(n => {
  const times = n * Math.sqrt(1 + 0.0004 * n * n), loud = 0.3 / n ** 1.6, long = 6 / n ** 0.6
  return [[times, loud, long], [1.0005 * times, 0.3 * loud, 0.5 * long]]
})

// A violin's air, belly, back and bridge.
const fiddle = [0.12, [290, 4, 0.5], [470, 6, 0.6], [560, 6, 0.5], [1050, 3, 0.4], [2500, 1.5, 0.5]]

export const instruments = {
  marimba: hz => lay(struck(hz, [[1, 0.66, 1], [3.98, 0.17, 0.25], [9.6, 0.04, 0.06]], 0.002),
    blow(0.003, 0.04, [160, 3, 1], [310, 4, 1], [620, 4, 0.7])),
  musicbox: hz => lay(struck(hz, [[1, 0.46, 1.8], [1.0016, 0.11, 1.5], [2.003, 0.08, 0.9], [3.01, 0.06, 0.4], [6.27, 0.05, 0.12]], 0.001),
    blow(0.0006, 0.02, [640, 6, 1], [1250, 6, 1], [2600, 4, 0.7])),
  glockenspiel: hz => lay(struck(hz, [[1, 0.35, 1.5], [1.0012, 0.06, 1.2], [2.756, 0.1, 0.5], [5.4, 0.04, 0.15]], 0.001),
    blow(0.0008, 0.025, [900, 2, 0.5], [3200, 2, 0.6])),
  bell: hz => struck(hz, [[0.5, 0.09, 2.4], [1, 0.23, 2.4], [1.004, 0.12, 2.4], [1.19, 0.15, 2], [1.194, 0.08, 2], [2, 0.3, 2], [2.008, 0.15, 2],
    [3, 0.15, 1.2], [4.1, 0.08, 0.8]], 0.001),
  piano: hz => soften(lay(struck(hz, courses, 0.001).slice(0, 2.4 * rate), blow(0.004, 0.03, [110, 2, 1], [260, 2, 1], [700, 2, 0.5])), 0, 1),
  ukulele: hz => plucked(hz, 1.1, { loud: 0.12, at: 0.25, nail: 4000, ring: 3, body: [0.6, [310, 4, 1], [410, 6, 1], [620, 6, 0.5], [1300, 1, 0.6], [2600, 1, 0.5]] }),
  guitar: hz => plucked(hz, 2.2, { loud: 0.14, at: 0.14, nail: 3000, ring: 8, body: [0.5, [105, 8, 0.6], [205, 12, 1], [390, 10, 0.8]] }),
  bass: hz => plucked(hz, 0.75, { loud: 0.235, at: 0.25, nail: 700, ring: 2, body: [0.5, [62, 6, 0.6], [98, 8, 1], [190, 10, 1.2], [310, 10, 1]] }),
  flute: (hz, s) => blown(hz, s, { loud: 0.35, sharp: 0.9, attack: 0.05, release: 0.1, breath: 0.03, late: 0.01 }),
  whistle: (hz, s) => blown(hz, s, { loud: 0.4, sharp: 0.25, attack: 0.04, release: 0.08, breath: 0.1, late: 0.04, tremble: 0.007 }),
  horn: (hz, s) => blown(hz, s, { loud: 0.39, sharp: 3, attack: 0.06, release: 0.09, breath: 0.02, late: 0.02, tremble: 0.002, body: [0.5, [480, 1.2, 0.8]] }),
  trumpet: (hz, s) => blown(hz, s, { loud: 0.35, sharp: 7, attack: 0.045, release: 0.07, breath: 0.02, late: 0.02, body: [0.3, [1250, 1, 1]] }),
  clarinet: (hz, s) => blown(hz, s, { loud: 0.4, sharp: 4, closed: 0.95, attack: 0.06, release: 0.1, breath: 0.05, late: 0.01, tremble: 0.002 }),
  violin: (hz, s) => bowed(hz, s, { loud: 0.35, attack: 0.06, release: 0.12, body: fiddle }),
  strings: (hz, s) => bowed(hz, s, { loud: 0.22, players: 3, attack: 0.3, release: 0.5, body: fiddle }),
}

/** A skin that is hit: its tones sink while they fade, and the shell knocks. */
function skin(from, to, seconds, shell) {
  let phase = 0
  const wave = silence(seconds).map((_, i, all) => {
    const left = 1 - i / all.length
    phase += (2 * Math.PI * (to + (from - to) * left ** 8)) / rate
    return left ** 3 * (Math.sin(phase) + left * (0.35 * Math.sin(1.59 * phase) + 0.2 * Math.sin(2.14 * phase)))
  })
  return soften(lay(wave, shell), 0.002)
}

/** Beans in a gourd: each hits the wall when it likes, and on no two ways alike. Most do when the hand stops. */
function beans(seconds, way, ...gourd) {
  const wave = silence(seconds)
  let stirred = 0
  for (let i = 0; i < wave.length; i++) {
    const t = i / wave.length
    if (Math.abs(wind(i + 5000 * way)) < 1200 / rate) stirred += Math.sin(Math.PI * t ** 0.6)
    wave[i] = stirred * wind(i)
    stirred *= 0.985
  }
  return soften(even(bodied(wave, 0, ...gourd), 0.03), 0.004, 0.02)
}

/** Air that two hollow hands drive out. */
const palms = hz =>
  filter(filter(silence(0.12).map((_, i) => wind(i + 9 * hz) * Math.exp(-i / rate / 0.015)), 'band', hz, { q: 1 }), 'low', 5000)

const hiss = (seconds, low, high) =>
  filter(filter(silence(seconds).map((_, i, all) => wind(i) * (1 - i / all.length) ** 3), 'high', low), 'low', high)

/** What is played to and fro is told which way it goes: 0 or 1. */
export const drums = {
  kick: () => skin(140, 55, 0.28, blow(0.0015, 0.05, [180, 2, 1], [420, 2, 1.5], [1100, 2, 1])),
  tom: () => skin(190, 110, 0.3, blow(0.0008, 0.07, [330, 3, 1], [800, 2, 1], [1900, 2, 0.8])),
  brush: () => hiss(0.16, 1200, 6500).map((y, i, all) => 0.72 * y * Math.min(1, 0.3 + 8 * i / all.length)),
  snare: () => lay(skin(270, 185, 0.14, blow(0.001, 0.05, [420, 2, 1], [1100, 2, 1])).map(y => 0.4 * y), hiss(0.2, 1100, 7000), 0.002, 0.5),
  shaker: (back = 0) => beans(back ? 0.08 : 0.1, 1 + back, [5500, 1, 1], [8000, 1, 0.7]),
  wood: () => struck(820, [[1, 0.5, 0.07], [2.6, 0.15, 0.04]]),
  clap: () => [0, 0.007, 0.011].reduce((all, at, i) => lay(all, palms(1300 + 300 * i), at), silence(0.14)),
  triangle: () => struck(2900, [[1, 0.1, 0.9], [1.003, 0.05, 0.8], [1.43, 0.05, 0.6], [1.9, 0.05, 0.7], [2.36, 0.03, 0.4], [2.85, 0.03, 0.4]], 0.001),
}
