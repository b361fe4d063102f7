// Whales, and the sea that they live in.
import {
  alive, both, box, cloud, disc, down, egg, lighter, lighthouse, oval, palm, place, plump, puffs, rock, rod, rows, several, shade, shape,
  skies, sky, solid, star, stroke, sun, white,
} from '../../../kit.mjs'

export const blue = '#5b8cf0', foam = '#e9fbff'

/** It looks to the right, and is 440 points long; its face is near the origin, its back 130 above, and its belly 130 below. */
export const whale = (colour, more = {}) => alive({
  tail: [solid('M-150 60Q-250 30 -232 -70Q-290 -74 -296 -140Q-240 -146 -208 -108Q-186 -150 -132 -146Q-130 -84 -184 -70Q-180 -30 -130 -30Z',
    shade(colour, 0.15)), -160, 10],
  ...more,
  body: solid('M-190 10C-170 -60 -120 -130 0 -130C110 -130 156 -60 156 14C156 96 90 130 -10 130C-110 130 -180 90 -190 10Z', colour,
    oval(20, 150, 170, 78, lighter(colour, 0.75)), several(5, i => stroke(`M${i * 40 - 56} 88q-4 20 -14 42`, lighter(colour, 0.35), 4)),
    rows([[-120, -30, 10], [-96, -62, 7], [-136, 0, 6]], (x, y, r) => disc(x, y, r, lighter(colour, 0.45)))),
  armL: [place(solid(egg(0, 32, 24, 44), shade(colour, 0.15)), -100, 50, { turn: 36 }), -100, 50],
}, { face: { at: [30, -14], size: 2.1 } })

const scallops = (w, y, long, high) => `M0 ${y}${several(w / long, () => `q${long / 2} ${high} ${long} 0`)}`
/** A row of waves, from its crests down. */
export const waves = (w, y, deep, colour, long = 128) =>
  shape(`${scallops(w, y, long, long / 4)}v${deep}H0Z`, down(lighter(colour, 0.2), colour)) +
  stroke(scallops(w, y, long, long / 4), foam, 5, 0.9)

export const island = (x, y, size) => place(plump('M-150 0Q-110 -56 0 -56Q110 -56 150 0Q0 18 -150 0Z', '#fbe3a8') + palm(-84, -26, 1.5) +
  rock(112, -4, 0.5) + star(10, -20, 12, '#ff9a7d'), x, y, { size })

export const ocean = (w, horizon, time = 'day') => sky(w, horizon + 2, skies[time]) +
  several(w / 256, i => cloud(130 + i * 256, horizon * (0.28 + i * 37 % 5 * 0.09), 0.55 + i % 3 * 0.16)) +
  box(0, horizon, w, 614 - horizon, 0, down('#a5e6f5', '#5cc6ee', '#3fa9e6')) +
  several(w / 32, i => stroke(`M${i * 197 % w} ${horizon + 24 + i * i * 53 % (590 - horizon)}q12 9 24 0q12 9 24 0`, white, 3, 0.4))

export const bay = (horizon = 170, time) => ocean(1024, horizon, time) + sun(776, horizon * 0.4, 36) + island(250, horizon + 4, 0.6) +
  oval(880, horizon + 2, 90, 16, '#a9df94') + lighthouse(880, horizon - 6, 0.55)

export const ripples = (x, y, r) => oval(x, y, r, r * 0.17, '#8fdcf7', { line: foam, width: r / 26 })
export const froth = (x, y, r) => plump(puffs([-1, -0.6, -0.2, 0.2, 0.6, 1].map((at, i) =>
  [x + at * r, y + (1 - at * at) * r * 0.06, r * (i % 2 ? 0.2 : 0.24)])), foam, 2)

/** From a crown of foam at the origin, so far down. */
export const spout = long => shape(`M-44 0Q-12 40 -14 ${long}H14Q12 40 44 0Z`, down('#d5f4ff', '#8fdcf7'), { line: foam, width: 4 }) +
  stroke(`M-3 30V${long}`, white, 4, 0.7) + both(s => rod(`M${s * 30} 8Q${s * 70} -4 ${s * 78} 30`, '#bfeeff', 10) + disc(s * 80, 50, 6, foam)) +
  froth(0, 0, 54)
