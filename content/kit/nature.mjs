// What is out of doors.
import { icon } from './props.mjs'
import { ball, box, darker, dice, disc, down, glow, lighter, oval, place, shape } from './shapes.mjs'

export const cloud = (x, y, size = 1, colour = '#ffffff') => place(
  shape('M-70 26A27 27 0 0 1 -62 -26A36 36 0 0 1 -4 -46A40 40 0 0 1 60 -22A25 25 0 0 1 68 26Z', down(colour, '#e6f1ff')), x, y, { size, see: 0.92 })

export const sun = (x, y, r = 46) => disc(x, y, r * 2.2, glow('#fff3b0')) +
  Array.from({ length: 12 }, (_, i) => place(box(-4.5, -r * 1.5, 9, r * 0.32, 5, '#ffc533'), x, y, { turn: i * 30 })).join('') + disc(x, y, r, ball('#ffe36b', '#ffb92e'))

export const sky = (w, h, colours = ['#5fc3ff', '#a9e3ff', '#e3f7ff']) => box(0, 0, w, h, 0, down(...colours))

/** A soft hill line across the picture: it starts at height y and swings by `swing`, down to the bottom. */
export const hill = (w, h, y, colours, { swing = 50, waves = 1.5, from = 0 } = {}) => {
  const at = x => y - swing * Math.sin((x / w) * waves * Math.PI * 2 + from)
  const points = Array.from({ length: 41 }, (_, i) => `${(w * i / 40).toFixed(1)} ${at(w * i / 40).toFixed(1)}`)
  return shape(`M0 ${h}L${points.join('L')}L${w} ${h}Z`, down(...colours))
}
export const greens = { far: ['#c9ec86', '#9fd860'], near: ['#93d75a', '#5fb945'], low: ['#76c94c', '#48a53f'] }

/** Trees, standing on the place, 100 points tall at size 1. */
export const tree = (x, y, size = 1, leaves = '#5fb53f') => place(
  box(-6, -34, 12, 34, 4, '#8a5a3b') + disc(-20, -46, 20, darker(leaves, 0.12)) + disc(20, -46, 20, darker(leaves, 0.12)) + disc(0, -72, 26, ball(lighter(leaves, 0.15), leaves)) +
  disc(-15, -52, 20, ball(lighter(leaves, 0.1), leaves)) + disc(15, -52, 20, ball(lighter(leaves, 0.1), leaves)), x, y, { size })
export const fir = (x, y, size = 1, { leaves = '#3f9a57', snow } = {}) => place(
  box(-6, -16, 12, 16, 3, '#8a5a3b') + [[0, 38, -14], [-26, 32, -38], [-50, 25, -62]].map(([, w, y0]) =>
    shape(`M${-w} ${y0}Q0 ${y0 + 10} ${w} ${y0}Q${w * 0.4} ${y0 - 14} 0 ${y0 - 36}Q${-w * 0.4} ${y0 - 14} ${-w} ${y0}Z`, down(lighter(leaves, 0.15), leaves)) +
    (snow ? shape(`M${-w * 0.55} ${y0 - 15}Q0 ${y0 - 4} ${w * 0.55} ${y0 - 15}Q${w * 0.3} ${y0 - 24} 0 ${y0 - 36}Q${-w * 0.3} ${y0 - 24} ${-w * 0.55} ${y0 - 15}Z`, '#ffffff') : '')).join(''), x, y, { size })

/** Small things strewn over an area, larger towards the front. */
export const strewn = (names, count, { x = 0, y, w, h, size = 26, seed = 1 }) => {
  const roll = dice(seed)
  return Array.from({ length: count }, (_, i) => [names[i % names.length], x + roll(0, w), y + roll(0, h)]).sort((a, b) => a[2] - b[2])
    .map(([name, px, py]) => icon(name, px, py, size * (0.7 + 0.6 * (py - y) / h))).join('')
}

/** A meadow with sky, clouds, hills and trees: what most outdoor pictures begin with. */
export const meadow = (w, h, { horizon = h * 0.5, seed = 3, flowers = 12 } = {}) => sky(w, horizon + 60) + sun(w * 0.1, h * 0.18, 42) +
  cloud(w * 0.3, h * 0.2, 0.8) + cloud(w * 0.62, h * 0.13, 1.1) + cloud(w * 0.88, h * 0.26, 0.8) +
  hill(w, h, horizon, greens.far, { swing: 28, from: 0.6 }) + tree(w * 0.07, horizon + 30, 1.1) + fir(w * 0.17, horizon + 10, 0.9) + fir(w * 0.8, horizon + 26, 0.9) + tree(w * 0.93, horizon + 50, 1.4) +
  hill(w, h, horizon + h * 0.14, greens.near, { swing: 22, waves: 1, from: 2.4 }) +
  strewn(['sunflower', 'tulip', 'cherry-blossom', 'mushroom'], flowers, { y: horizon + h * 0.2, w, h: h * 0.26, seed })

export const shadow = (x, y, w = 60) => oval(x, y, w, w * 0.16, '#1d3b1a', { see: 0.2 })
