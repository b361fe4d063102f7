// Whole scenes out of doors, each the backdrop of a game in one line: picture(1024, 614, town(1024, 614)).
// `horizon` is the height at which the land begins. The middle and the front stay calm, for those who play there.
import {
  airBalloon, fence, hedge, house, lighthouse, sailboat, school, shop, skyline, street, streetLamp, townHouse, windmill,
} from './buildings.mjs'
import { bush, cloud, fir, greens, hill, lawn, moon, mountain, palm, posy, rainbow, ridge, rock, scattered, skies, sky, stars, sun, tree } from './nature.mjs'
import { box, disc, glow, oval, several, star, stroke } from '../drawing/shapes.mjs'

/** The sun keeps clear of the buttons in the upper corners; `sunAt` is its share of the width, -1 out of sight. */
const daylight = (w, horizon, time, { bottom = horizon + 60, sunAt = 0.2 } = {}) =>
  sky(w, bottom, skies[time]) + (sunAt < 0 ? '' : sun(w * sunAt, horizon * 0.34, Math.min(38, horizon * 0.15))) +
  [[0.05, 0.6, 0.55], [0.4, 0.48, 0.6], [0.66, 0.3, 0.95], [0.92, 0.52, 0.7]].map(([x, y, size]) =>
    cloud(w * x, horizon * y, size * Math.min(1, w / 900))).join('')

/** Mountains in the haze, and the first hill with small trees on it. */
const distance = (w, h, horizon) => {
  const size = Math.min(1, w / 800), line = { swing: 18 * size, waves: 1.4, from: 0.6 }, at = ridge(w, horizon, line)
  return mountain(w * 0.3, horizon, 0.6 * size) + mountain(w * 0.76, horizon, 0.78 * size) + mountain(w * 0.63, horizon, 0.5 * size) +
    hill(w, h, horizon - 18 * size, greens.haze, { swing: 14 * size, waves: 2.2, from: 2.6 }) + hill(w, h, horizon, greens.far, line) +
    [0.16, 0.2, 0.43, 0.56, 0.59, 0.83].map((x, i) => i % 3 === 1
      ? fir(w * x, at(w * x) + 14, 0.5 * size, { leaves: '#7cc795' })
        : tree(w * x, at(w * x) + 16, (0.42 + i % 2 * 0.1) * size, '#93d276')).join('')
}

/** A meadow between two trees: what most outdoor pictures begin with. `time` is one of the `skies`. */
export const meadow = (w, h, { horizon = h * 0.5, seed = 3, flowers = 12, time = 'day', sunAt } = {}) => {
  const y = horizon + h * 0.12, line = { swing: 14, waves: 1, from: 2.4 }, at = ridge(w, y, line), size = h / 614
  return daylight(w, horizon, time, { sunAt }) + distance(w, h, horizon) + hill(w, h, y, greens.near, line) +
    tree(w * 0.072, at(w * 0.072) + 26 * size, 1.7 * size) + bush(w * 0.125, at(w * 0.125) + 28 * size, 0.8 * size, { dots: '#ffffff' }) +
    tree(w * 0.935, at(w * 0.935) + 28 * size, 1.5 * size, '#ffa9c6') + bush(w * 0.875, at(w * 0.875) + 26 * size, 0.7 * size) +
    lawn(flowers * 2, { y: y + 44 * size, w, h: h - y - 56 * size, seed }) +
    (flowers ? posy(w * 0.045, h - 14 * size, 1.3 * size) + posy(w * 0.955, h - 16 * size, 1.2 * size, 2) : '')
}

/** A country road from left to right; its lanes begin at the height `kerb`, or lower where the pavement is wider. */
export const road = (w, h, { horizon = h * 0.42, kerb = h * 0.66, pavement = 22, time = 'day' } = {}) => {
  const y = kerb - 30
  return daylight(w, horizon, time) + distance(w, h, horizon) + windmill(w * 0.7, horizon + 40, 0.62) +
    hill(w, h, y - 34, greens.near, { swing: 8, waves: 1.5 }) + house(w * 0.2, y - 14, 0.72) + tree(w * 0.07, y - 6, 1.4) +
    fence(w * 0.29, y - 4, 7, 0.7) +
    hedge(w * 0.78, y - 4, 2, 0.7, { dots: '#ff8fa8' }) + tree(w * 0.93, y - 6, 1.5) + street(w, h, kerb - 22, { pavement })
}

const highStreet = [
  (x, y, lit) => townHouse(x, y, 0.9, { colour: '#ffd0a8', lit }),
  (x, y, lit) => shop(x, y, 0.88, { lit }),
  (x, y) => tree(x - 34, y, 1.2) + streetLamp(x + 44, y + 8, 0.9),
  (x, y) => school(x - 12, y, 0.8),
  (x, y, lit) => shop(x + 20, y, 0.88, { colour: '#5cc9a8', sells: 'red-apple', lit }),
  (x, y, lit) => townHouse(x, y, 0.9, { colour: '#d6ccff', tiles: '#8f7be0', floors: 2, lit }),
]

/** A street of shops and houses; its lanes begin at the height `kerb`. */
export const town = (w, h, { kerb = h * 0.68, time = 'morning', sunAt } = {}) => {
  const y = kerb - 34
  return daylight(w, y * 0.7, time, { bottom: y, sunAt }) + skyline(w, y - 30, { tall: y * 0.5 }) +
    hill(w, h, y - 34, greens.far, { swing: 6, waves: 3 }) + street(w, h, y) +
    several(Math.ceil(w / 172), i => highStreet[i % highStreet.length](78 + i * 172, y + 8, time === 'evening'))
}

/** The sea with a lighthouse, and a beach from the height `shore` on; none if that is the picture's height. */
export const sea = (w, h, { horizon = h * 0.42, shore = h * 0.72, time = 'day' } = {}) => {
  const line = { swing: 12, waves: 2.2, from: 1 }
  const beach = hill(w, h, shore - 16, ['#e6fbff', '#ffffff'], { ...line, waves: 3.4, swing: 7 }) +
    hill(w, h, shore, ['#fdeab8', '#f8d48e'], line) +
    scattered(30, { y: shore + 30, w, h: h - shore - 36 }, (x, y, near) => oval(x, y, 4 * near, 2 * near, '#e8bf7c')) +
    palm(w * 0.09, shore + 60, 2.3) + rock(w * 0.94, shore + 50, 1.3) + star(w * 0.89, shore + 66, 14, '#ff9a7d')
  return daylight(w, horizon, time) + oval(w * 0.86, horizon + 4, 120, 34, '#a9df94') + lighthouse(w * 0.86, horizon - 24, 0.66) +
    hill(w, h, horizon, ['#4fb9f2', '#7fe0f0', '#a8f0ec'], { swing: 0 }) +
    scattered(16, { y: horizon + 20, w, h: shore - horizon - 56 }, (x, y, near) =>
      stroke(`M${x} ${y}q${9 * near} 7 ${18 * near} 0q${9 * near} 7 ${18 * near} 0`, '#ffffff', 3, 0.6)) +
    sailboat(w * 0.36, horizon + 26, 0.55) + (shore < h ? beach : '')
}

/** High above the land, over a bank of clouds. */
export const aloft = (w, h, { time = 'day' } = {}) => daylight(w, h * 0.6, time, { bottom: h, sunAt: -1 }) +
  rainbow(w * 0.7, h * 0.95, h * 0.42, 0.25) + airBalloon(w * 0.1, h * 0.68, 0.45) +
  several(Math.ceil(w / 210) + 1, i => cloud(i * 210 + 60, h - 52 - i % 2 * 20, 1.5, '#eaf5ff')) +
  several(Math.ceil(w / 250) + 1, i => cloud(i * 250, h - 6 + i % 2 * 10, 2.1)) + box(0, h - 26, w, 26, 0, '#ffffff')

/** The meadow asleep: moon, stars, a lit window and fireflies. */
export const night = (w, h, { horizon = h * 0.6 } = {}) => sky(w, horizon + 60, skies.night) + stars(w, horizon - 50) +
  moon(w * 0.8, horizon * 0.34) +
  cloud(w * 0.22, horizon * 0.5, 0.8, '#7672c0') + hill(w, h, horizon, ['#5a72b4', '#4a5ea3'], { swing: 22, waves: 1.4, from: 0.6 }) +
  house(w * 0.18, horizon + 16, 0.6, { walls: '#b4aede', tiles: '#7a62b8', paint: '#6a7fd0', lit: true }) +
  fir(w * 0.3, horizon + 14, 0.8, { leaves: '#43809a' }) +
  hill(w, h, horizon + h * 0.12, ['#4c86a0', '#35618a'], { swing: 14, waves: 1, from: 2.4 }) +
  tree(w * 0.93, horizon + h * 0.16, 1.7, '#4a94a0') +
  scattered(9, { y: horizon, w, h: h - horizon - 30 }, (x, y, near) => disc(x, y, 13 * near, glow('#f3ffa8')) + disc(x, y, 2.2, '#ffffff'))
