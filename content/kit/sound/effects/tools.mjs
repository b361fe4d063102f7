// Tools and machines.
import { air, blare, chop, engine, knock, pipe, repeat, scene } from '../strokes.mjs'
import { dice } from '../wave.mjs'
import { lasting } from './nature.mjs'
import { letOut, running } from './vehicles.mjs'

/** Loose things that knock together, `many` a second: stones in a drum, a bed on castors. */
function rattle(seconds, many, hard) {
  const next = dice(5)
  return scene(...Array.from({ length: many * seconds }, () =>
    [(seconds - 0.1) * next(), knock(200 + 900 * next(), 0.03, { hard, seed: 1 + 99 * next() }), next() ** 2]))
}

export default {
  lever: () => scene([0, knock(900, 0.03), 0.6], [0.02, air(0.16, { high: 2500, swell: [0, 0.5, 0.2] }), 0.3], [0.16, knock(260, 0.1, { seed: 2 })]),
  hammer: () => knock(300, 0.04, { hard: 3 }),
  ratchet: () => scene(...[0, 0.42, 0.84].map(at => [at, repeat(8, 0.042, i => knock(1900, 0.02, { hard: 0.6, seed: i + 1 }))])),
  // Forth, and back more lightly.
  saw: () => repeat(2, 0.3, i => chop(110, 0.28, { low: 400, high: 5000, slap: 1, seed: i + 1 })
    .map((y, at, all) => y * Math.sin(Math.PI * at / all.length) * (i ? 0.5 : 1))),
  chainsaw: lasting(1.9, time => engine([40, 150, 120, 170, 165, 90], time, { cylinders: 2, metres: 0.15, open: 4000, breath: 1 })),
  drill: lasting(1.5, time => scene([0, chop([60, 170, 175, 175, 60], time, { low: 500, high: 6000, slap: 2 })],
    [0, blare([500, 1450, 1500, 1480, 600], time, { sharp: 3, waver: 1, breath: 0.5 }), 0.5])),
  vacuum: lasting(2, time =>
    scene([0, pipe(air(time, { low: 400, high: 5000 }), 0.08, 0.5)], [0, blare(300, time, { sharp: 8, waver: 0.5, breath: 0.3 }), 0.4])),
  spray: lasting(1, time => air(time, { low: 1500, high: 6000 })),
  // What lifts, tips and winds: a crane, a ladder, a ramp. When it stops, its valve lets out air.
  lift: ({ loop, seconds = loop ? 2 : 1.6 }) => {
    const pump = speeds => time => scene([0, engine(speeds, time, { cylinders: 6, metres: 0.25, open: 2500, breath: 0.5 })],
      [0, blare(speeds.map(turns => 9 * turns), time, { sharp: 4, breath: 0.3 }), 0.3])
    return loop ? running(seconds, true, pump([60, 60])) : scene(
      [0, running(seconds - 0.3, false, pump([40, 60, 60, 60, 40]))],
      [seconds - 0.4, letOut(0.4), 0.3])
  },
  belt: lasting(2, time =>
    scene([0, engine(30, time, { open: 600 })], [0, repeat(time / 0.25, 0.25, i => knock(i % 2 ? 300 : 340, 0.05, { hard: 0.1 })), 0.3])),
  mixer: lasting(2, time => scene(
    [0, engine(20, time, { cylinders: 6, metres: 0.5, rough: 1.5 })], [0, pipe(rattle(time, 40, 1), 0.6, 0.7), 0.4])),
  trolley: lasting(2, time => scene([0, chop(7, time, { low: 150, high: 1200, slap: 0.5 })], [0, rattle(time, 10, 0), 0.3])),
  robot: () => {
    const next = dice(8)
    return scene([0, blare([200, 520, 520, 300], 0.35, { sharp: 12, breath: 0.5 }), 0.4], ...Array.from({ length: 6 }, (_, i) => {
      const hz = 400 * 2 ** (1.6 * next())
      return [0.3 + 0.13 * i, blare([hz, hz * (next() < 0.5 ? 1.4 : 0.8)], 0.11, { sharp: 2 })]
    }))
  },
  scanner: lasting(2, time =>
    scene([0, blare(120, time, { sharp: 30, breath: 0.2 }), 0.2], [0, repeat(time / 0.5, 0.5, () => blare(1050, 0.2, { sharp: 0.8 })), 0.5])),
}
