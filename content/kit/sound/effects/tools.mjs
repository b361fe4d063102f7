// Tools and machines.
import { air, chop, letOut, pipe } from '../strokes/air.mjs'
import { grains } from '../strokes/grains.mjs'
import { hit, rattle, thud } from '../strokes/struck.mjs'
import { lasting, repeat, scene, swelling, uneven } from '../strokes/time.mjs'
import { blare, chug } from '../strokes/turning.mjs'
import { dice, filter } from '../wave.mjs'

const pump = (turns, seconds) => scene([0, chug(turns, seconds, { cylinders: 6, metres: 0.25, open: 1500, breath: 0.5 })],
  [0, blare(turns.map(speed => 2 * speed), seconds, { sharp: 10, breath: 0.3, waver: 1 }), 0.4], [0, air(seconds, { low: 200, high: 1500 }), 0.3])

export default {
  lever: () => scene([0, hit(900, 0.03), 0.6], [0.02, air(0.16, { high: 2500, swell: [0, 0.5, 0.2] }), 0.3], [0.16, hit(260, 0.1, { seed: 2 })]),
  hammer: () => scene([0, hit(500, 0.08, { hard: 0.5 })], [0, thud(600, 3), 2]),
  // A toy's: its bellows squeak when they are squashed, and again while they fill.
  squeakyHammer: () => scene([0, thud(900, 3), 0.5], [0, blare([1000, 1700], 0.12, { sharp: 3, breath: 0.05, swell: [0.6, 1, 0.7, 0] }), 0.5],
    [0.11, blare([1350, 1850, 1000], 0.11, { sharp: 3, breath: 0.1, swell: [0, 0.7, 0.5, 0] }), 0.2]),
  ratchet: () => repeat(3, 0.42, () => repeat(9, 0.035, i => hit(2500, 0.015, { hard: 0.1, seed: i % 3 + 1 }))),
  // The faster it goes, the faster its teeth pluck at a board, which hums along. Back, it goes more lightly.
  saw: () => repeat(2, 0.3, i => {
    const teeth = chop([40, 180, 220, 200, 70], 0.28, { low: 1500, high: 7000, slap: 1.4 }), board = filter(teeth.slice(), 'band', 650, { q: 3 })
    return swelling(scene([0, pipe(teeth, 0.15, 0.5)], [0, board, 3]), i ? [0, 0.65, 0.8, 0.55, 0] : [0, 0.8, 1, 0.7, 0])
  }),
  chainsaw: lasting(1.9, time => chug([40, 150, 120, 170, 165, 90], time, { cylinders: 2, metres: 0.15, open: 4000, breath: 1 })),
  drill: lasting(1.5, time => scene([0, chop([60, 170, 175, 175, 60], time, { low: 500, high: 6000, slap: 2 })],
    [0, blare([500, 1450, 1500, 1480, 600], time, { sharp: 3, waver: 1, breath: 0.5 }), 0.5])),
  vacuum: lasting(2, time =>
    scene([0, pipe(air(time, { low: 400, high: 5000 }), 0.08, 0.5)], [0, blare(300, time, { sharp: 8, waver: 0.5, breath: 0.3 }), 0.4])),
  // A can's nozzle sputters.
  spray: lasting(1, time => scene(
    [0, air(time, { low: 1500, high: 6000, swell: uneven(16 * time, 0.2, 2) })], [0, grains(time, { many: 1500, low: 2500, high: 7000, ring: 2, rare: 3 }), 0.3])),
  // What lifts, tips and winds: a crane, a ladder, a ramp. When it stops, its valve lets out air.
  lift: lasting(1.6, (time, { loop }) => loop ? pump([60, 60], time) : scene(
    [0, swelling(pump([40, 60, 60, 60, 40], time - 0.3), [[0, 1], [0.8, 1], [1, 0]])], [time - 0.4, letOut(0.4), 0.5])),
  belt: lasting(2, time =>
    scene([0, chug(30, time, { open: 600 })], [0, repeat(time / 0.25, 0.25, i => hit(i % 2 ? 300 : 340, 0.05, { hard: 0.1 })), 0.3])),
  mixer: lasting(2, time => scene(
    [0, chug(20, time, { cylinders: 6, metres: 0.5, rough: 1.5 })], [0, pipe(rattle(time, 40, 1), 0.6, 0.7), 0.4])),
  trolley: lasting(2, time => scene([0, chop(7, time, { low: 150, high: 1200, slap: 0.5 })], [0, rattle(time, 10, 0), 0.3])),
  robot: () => {
    const next = dice(8)
    return scene([0, blare([200, 520, 520, 300], 0.35, { sharp: 12, breath: 0.5 }), 0.4], ...Array.from({ length: 6 }, (_, i) => {
      const hz = 400 * 2 ** (1.6 * next())
      return [0.3 + 0.13 * i, blare([hz, hz * (next() < 0.5 ? 1.4 : 0.8)], 0.11, { sharp: 2 })]
    }))
  },
  // A little motor takes its light along, step by step.
  scanner: lasting(2, time => scene([0, repeat(time / 0.04, 0.04, i => hit(i % 2 ? 990 : 900, 0.01, { hard: 0.05, seed: i % 9 + 1 }))],
    [0, air(time, { high: 2000 }), 0.1])),
}
