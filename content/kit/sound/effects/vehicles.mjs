// What drives, flies and sails, and its parts.
import { air, chop, grounded, gust, letOut, outdoors, pipe } from '../strokes/air.mjs'
import { creak } from '../strokes/rubbed.mjs'
import { clockwork } from '../strokes/struck.mjs'
import { lasting, repeat, scene } from '../strokes/time.mjs'
import { blare, chug } from '../strokes/turning.mjs'
import { splash } from '../strokes/water.mjs'
import { filter } from '../wave.mjs'

/**
 * An engine that drives off, or idles if it goes round and round. `turns`, its revolutions a second, may say otherwise; a small one
 * has a higher `pitch`.
 */
const motor = (off, usual, build) => lasting(usual, (seconds, { loop, pitch = 1, turns = loop ? 20 : off }) =>
  chug([turns].flat().map(speed => speed * pitch), seconds, build))

/** Out of a horn's flare, which rings at some `hz`. */
function flared(wave, hz = 1100) {
  const rings = filter(wave.slice(), 'band', hz, { q: 0.8 })
  return filter(wave.map((y, i) => 0.4 * y + rings[i]), 'low', 3000)
}

/** Discs or pipes that blare together, and need a moment to come to their pitch. */
const horns = (pitches, seconds, how) =>
  scene(...pitches.map((hz, i) => [0, blare([0.94 * hz, ...Array(9).fill(hz)], seconds, { seed: i + 2, ...how })]))

/** A siren: `howls` tells how high it is after so many seconds. */
const siren = howls => lasting(2.4, time => flared(blare(t => howls(t * time), time, { sharp: 8 })))

const diesel = motor([14, 30, 20, 34], 1.5, { metres: 0.3, rough: 1.3 })

const thrust = seconds => grounded(air(seconds, { low: 60, high: 1000, swell: [0, 1, 1, 0.9, 0.8, 0.6, 0.4, 0.2, 0] }), [2, 0.5])

/** A wheel that runs over the joint of two rails. */
const joint = seed => pipe(air(0.16, { low: 120, high: 1500, swell: [1, 0.4, 0.15, 0.05, 0], seed }), 0.3)

export default {
  engine: motor([17, 60, 35, 70, 55], 1.5, { cylinders: 6, metres: 0.5, rough: 1.5 }),
  // Its brake lets out air when it sets off.
  lorry: how => scene([0, diesel(how)], ...(how.loop ? [] : [[0, letOut(0.4), 0.3]])),
  monster: motor([14, 45, 20, 70, 60, 30], 1.1, { cylinders: 8, metres: 0.5, rough: 2 }),
  tractor: motor([20, 22, 22], 2, { cylinders: 3, metres: 0.3, rough: 1.2 }),
  propeller: lasting(2, time => grounded(scene(
    [0, chug(30, time, { metres: 0.45, open: 2500, rough: 1.2, breath: 1 }), 0.6], [0, chop(30, time, { low: 100, high: 2000, slap: 2 }), 1.5],
    [0, air(time, { high: 2500 }), 0.15]), [1.5, 1])),
  helicopter: lasting(2, (time, { beats = 11 }) => scene([0, chop(beats, time)], [0, air(time, { low: 800 }), 0.06])),
  thrust: ({ seconds = 2.4 }) => thrust(seconds),
  'hot-air-balloon': () => thrust(1.4),   // its burner
  // It coughs three times before it lifts off.
  rocket: () => scene([0, repeat(3, 0.4, () => gust(300, 900, 0.3)), 0.5], [1.2, thrust(2)]),
  // Steam that goes in and out of the cylinders, and wheels on the rails.
  train: lasting(2, time => scene(
    [0, pipe(chop(4, time, { low: 200, high: 2500, slap: 1.2 }), 0.5)], [0, air(time, { low: 1000, high: 6000 }), 0.2], [0, air(time, { low: 100, high: 900 }), 0.2],
    [0.02, repeat(2 * time, 0.5, i => scene([0, joint(2 * i + 1)], [0.15, joint(2 * i + 2)])), 0.7])),
  horn: () => flared(scene(...[[0, 0.14], [0.24, 0.42]].flatMap(([at, seconds]) => [415, 500].map(hz => [at, blare(hz, seconds, { sharp: 8 })])))),
  hooter: () => outdoors(flared(horns([300, 370], 0.9, { sharp: 20 })), 0.5),
  foghorn: () => outdoors(flared(horns([165], 1.8, { sharp: 10, waver: 2, breath: 0.6, swell: [0.3, 1, 1, 1, 0.7] }), 450)),
  steamWhistle: () => outdoors(scene(...[[0, 0.25], [0.4, 0.8]].map(([at, seconds]) => [at, horns([698], seconds, { sharp: 1.2, waver: 2, breath: 0.5 })]))),
  'fire-engine': siren(t => 800 - 300 * Math.cos(2 * Math.PI * t / 2.4)),
  'police-car': siren(t => 950 - 300 * Math.cos(2 * Math.PI * t / 0.4)),
  ambulance: siren(t => (t % 1 < 0.5 ? 880 : 700)),
  // An oar creaks, and dips in.
  rowing: lasting(2.4, time => repeat(time / 1.2, 1.2, i => scene([0, creak([260, 300, 250], 0.22, i + 1), 0.15], [0.15, splash()]))),
  skid: lasting(1.3, time => scene([0, chop(70, time, { low: 700, high: 5000, slap: 1 }), 0.4],
    [0, blare([1300, 1250, 1150], time, { waver: 8, breath: 2, swell: [0.8, 1, 1, 0] })])),
  blinker: () => clockwork(8, 0.36),
}
