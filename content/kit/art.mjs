// Scenery, props, buttons and cards. Everything is a drawing (SVG text) that can be placed, grown and turned.
import { createRequire } from 'node:module'
import { ball, box, clipped, darker, dice, disc, down, glow, lighter, oval, place, shape, star } from './shapes.mjs'
import { escaped } from './sheet.mjs'

const icons = createRequire(import.meta.url)('@iconify-json/fluent-emoji-flat/icons.json')

/** A prop by the name of its icon, with its middle at the place, `size` points large. */
export function icon(name, x, y, size, { turn, flip, see } = {}) {
  const found = icons.icons[name] ?? icons.icons[icons.aliases?.[name]?.parent]
  if (!found) throw new Error(`No icon is called ${name}. Look for one: grep -o '"[a-z-]*${name.split('-')[0]}[a-z-]*": {' node_modules/@iconify-json/fluent-emoji-flat/icons.json`)
  return place(place(found.body, -16, -16), x, y, { size: size / 32, turn, flip, see })
}

/** The largest size, up to `most`, at which a text is no wider than `room`; Korean letters are square, Latin ones narrow. */
export const fitting = (text, room, most) => Math.min(most, room / [...text].reduce((sum, c) => sum + (c > '~' ? 0.92 : c === ' ' ? 0.3 : 0.56), 0))

/** A line of text with its middle at the place. `edge` draws a rim around the letters. */
export const words = (text, x, y, size, colour, { edge, width = size / 5, anchor = 'middle' } = {}) => {
  const line = more => `<text x="${x}" y="${y + size * 0.34}" font-family="Jua" font-size="${size}" text-anchor="${anchor}" ${more}>${escaped(text)}</text>`
  return (edge ? line(`fill="${edge}" stroke="${edge}" stroke-width="${width}" stroke-linejoin="round"`) : '') + line(`fill="${colour}"`)
}

// ---- outdoors -------------------------------------------------------------------------------------------------------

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

// ---- indoors --------------------------------------------------------------------------------------------------------

/** A room: striped wall, a window on the garden, and a floor that begins `floor` points below the top. */
export const room = (w, h, floor, wall, { ground = '#e8b98a', window = [w * 0.16, floor * 0.42] } = {}) => {
  const [x, y] = window
  const pane = clipped(x - 96, y - 78, 192, 156, 24, box(x - 96, y - 78, 192, 156, 0, down('#8fdcff', '#e2f7ff')) + cloud(x - 30, y - 30, 0.5) + oval(x + 20, y + 90, 150, 44, down(...greens.near)) + tree(x + 52, y + 64, 0.8))
  return box(0, 0, w, floor + 4, 0, down(lighter(wall, 0.45), wall)) + Array.from({ length: Math.ceil(w / 96) }, (_, i) => box(i * 96 + 24, 0, 48, floor, 0, '#ffffff', { see: 0.16 })).join('') +
    box(x - 108, y - 90, 216, 180, 32, '#ffffff') + pane + box(x - 4, y - 78, 8, 156, 0, '#ffffff') + box(x - 96, y - 4, 192, 8, 0, '#ffffff') +
    box(0, floor - 16, w, 20, 0, '#ffffff', { see: 0.8 }) + box(0, floor, w, h - floor, 0, down(lighter(ground, 0.15), ground))
}

// ---- things to press and to win -------------------------------------------------------------------------------------

/** A thick round-cornered plate, as everything that can be pressed has: light above, a darker edge below. */
export const plate = (w, h, colour, { round = 26, deep = 8 } = {}) =>
  box(0, deep, w, h - deep, round, darker(colour, 0.22)) + box(0, 0, w, h - deep, round, down(lighter(colour, 0.22), colour)) +
  box(round * 0.5, 6, w - round, (h - deep) * 0.2, 10, '#ffffff', { see: 0.3 })

/** A card to win: 440 points, white, with a drawing on a coloured ground. Its origin is the upper left corner. */
export const card = (drawing, colour = '#ffe08a') =>
  box(6, 12, 428, 426, 64, '#4b3a63', { see: 0.18 }) + box(6, 4, 428, 426, 64, '#ffffff') + box(28, 26, 384, 382, 46, down(lighter(colour, 0.35), colour)) +
  clipped(28, 26, 384, 382, 46, disc(220, 210, 190, glow('#ffffff')) + star(76, 76, 15, '#ffffff') + star(366, 330, 12, '#ffffff') + star(362, 82, 9, '#ffffff') + drawing)

/** A square button with a picture on it, as the game menu shows one for every game. */
export const tile = (drawing, colour, size = 118) => {
  const s = size / 118
  return place(box(3, 8, 112, 110, 30, darker(colour, 0.25)) + box(3, 2, 112, 110, 30, '#ffffff') + clipped(9, 8, 100, 98, 25, box(9, 8, 100, 98, 0, down(lighter(colour, 0.45), colour)) + drawing), 0, 0, { size: s })
}

/** A picture with its word below, on a white plate with a coloured rim and foot: the buttons of the hub's header. */
export const labelled = (w, h, drawing, text, colour) => {
  return box(0, 0, w, h, 24, colour) + box(3, 3, w - 6, h - 12, 21, '#ffffff') + drawing + words(text, w / 2, h - 24, fitting(text, w - 18, 19), '#5a4a6e')
}
