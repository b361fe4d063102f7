// What animals say, by their names.
import { air, wings } from '../strokes/air.mjs'
import { thud } from '../strokes/struck.mjs'
import { throat } from '../strokes/throat.mjs'
import { repeat, scene } from '../strokes/time.mjs'
import { glide } from '../strokes/tones.mjs'
import { blare } from '../strokes/turning.mjs'
import { filter, lay, room, silence, soften } from '../wave.mjs'

/** The same again and again, but never quite. */
const calls = (times, every, call) => repeat(times, every, i => call({ seed: i + 1 }))
/** A beak lets nothing deep out. */
const beak = (word, seconds, how) => filter(throat(word, seconds, how), 'high', 900)
const whistled = (...notes) => scene(...notes.map(([at, from, to, seconds, how]) => [at, glide(from, to, seconds, { fade: 0.5, rich: 0, ...how })]))
/** A call that rises and falls. */
const arched = hz => [hz, 1.3 * hz, 1.2 * hz, hz]
/** What growls, chatters or creaks lets its air out in some thirty puffs a second. */
const fluttering = { wobble: 30, depth: 0.2 }
const bleat = size => throat('meeea', 1, { pitch: [205, 222, 220, 212, 205].map(hz => hz / size), size: 0.9 * size, loud: [0, 1, 1, 0.8, 0],
  bright: 0.98, rough: 0.15, breath: 0.01, wobble: 9, depth: 0.1 })

export default {
  meow: () => scene(...[[0, 0.95, 1], [1.25, 0.8, 1.08]].map(([at, seconds, high]) => [at, throat('ieaau', seconds, {
    pitch: [[0, 560 * high], [0.3, 740 * high], [0.6, 700 * high], [1, 500 * high]], size: 0.42, loud: [0, 0.6, 1, 0.6, 0], breath: 0.1, rough: 0.04 })])),
  sheep: () => bleat(1), goat: () => bleat(0.93),
  bear: () => throat('aaou', 1.2, { pitch: [90, 140, 120, 80], size: 1.3, loud: [0, 0.8, 1, 0.7, 0], bright: 0.7, rough: 0.9, breath: 0.3 }),
  // "Oo, oo, ah, ah, ah!", each higher than the last.
  monkey: () => scene([0, repeat(2, 0.22, i => throat('u', 0.15, { pitch: arched(360 + 25 * i), size: 0.7, breath: 0.15, ...fluttering })), 0.7],
    [0.46, repeat(3, 0.24, i => throat('aea', 0.17, { pitch: arched(660 + 40 * i), size: 0.6, bright: 0.9, rough: 0.15, ...fluttering }))]),
  // It growls, and beats its chest, which is a drum full of air.
  gorilla: () => scene([0, throat('uaau', 0.8, { pitch: [90, 130, 80], size: 1.4, bright: 0.9, rough: 0.6, breath: 0.2, ...fluttering })],
    [0.7, repeat(8, 0.09, i => thud(i % 2 ? 700 : 560, i + 1), { loose: 0.1 }), 2]),

  duck: () => calls(3, 0.26, how => beak('eaa', 0.17, { pitch: [180, 190, 160], size: 0.55, loud: [0, 1, 0.9, 0], breath: 0.1, rough: 0.25, ...how })),
  crow: () => calls(3, 0.5, how => beak('aaa', 0.34, { pitch: [380, 440, 360], size: 0.6, loud: [0, 1, 1, 0.7, 0], breath: 0.15, rough: 0.35, ...how })),
  gull: () => calls(3, 0.4, how => beak('eaa', 0.32, { pitch: [620, 900, 850, 600], size: 0.45, loud: [0, 1, 0.9, 0], breath: 0.1, rough: 0.35, ...how })),
  // It squawks, and has something to say.
  parrot: () => scene([0, beak('iaa', 0.3, { pitch: [500, 900, 700], size: 0.45, loud: [0, 1, 0.9, 0], breath: 0.15, rough: 0.4 })],
    [0.4, beak('aeou', 0.5, { pitch: [330, 400, 300, 360, 260], size: 0.6, loud: [0, 1, 0.3, 1, 0], rough: 0.2 })]),
  penguin: () => scene([0, beak('aaa', 0.22, { pitch: [230, 260, 230], size: 0.6, rough: 0.3 })],
    [0.3, beak('eaaa', 0.8, { pitch: [250, 290, 280, 240], size: 0.55, loud: [0, 1, 1, 0], rough: 0.3, wobble: 14, depth: 0.12 })]),
  owl: () => scene(...[[0, 0.26], [0.45, 0.2], [0.87, 0.2], [1.29, 0.3]].map(([at, seconds]) =>
    [at, filter(throat('uuu', seconds, { pitch: [350, 410, 395, 350], loud: [0, 0.7, 1, 0.7, 0], breath: 0.35 }), 'low', 700)])),
  bird: () => whistled(...[0, 0.09, 0.18, 0.27].map(at => [at, 2900, 2100, 0.06]), [0.42, 2100, 2900, 0.12], [0.58, 2900, 2000, 0.14]),
  chick: () => whistled(...[0, 0.2, 0.38].map((at, i) => [at, 3100 + i % 2 * 250, 2200, 0.09, { rich: 0.05 }])),

  // Its throat swells into a bag of air, which rings at one pitch.
  frog: () => calls(3, 0.5, how => filter(throat('aa', 0.3, { pitch: [60, 70], size: 0.5, loud: [0, 0.6, 1, 0.9, 0], ...how }), 'band', 1300, { q: 4 })),
  snake: () => soften(air(1.1, { low: 2500, high: 5500, seed: 3 }), 0.15, 0.4),
  bee: () => wings(230, 1.4),
  // It clicks so quickly that it creaks, and whistles.
  dolphin: () => scene([0, throat('eae', 0.5, { pitch: arched(900), size: 0.28, bright: 0.9, rough: 0.2, ...fluttering })],
    [0.55, blare([1500, 3000, 2200], 0.4, { sharp: 0.6, swell: [0, 1, 1, 0] }), 0.3]),
  // Far away, in a sea that gives everything back.
  whale: () => {
    const song = scene([0, throat('ouo', 1.2, { pitch: [130, 170, 360, 480], size: 1.2, loud: [0, 1, 1, 0], rough: 0.12 })],
      [1.2, throat('aou', 1.1, { pitch: [680, 520, 330, 180], size: 1.2, loud: [0, 1, 1, 0], rough: 0.12 })], [2.6, silence(0.3)])
    return lay(room(song, { size: 2.4, seconds: 2.5 }), song, 0, 0.5)
  },
}
