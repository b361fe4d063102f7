// The way to the moon: a tall truck factory, its roof in the evening, and the stars. Pictures that follow each other meet in one colour.
import {
  bead, block, box, cloud, dice, disc, down, each, egg, glow, gold, lighter, oval, place, puffs, rod, rows, several, shade, shape, sky, slab,
  solid, spares, star, stroke, twinkle, tyres, white, within,
} from '../../../kit.mjs'
import { barrel } from './truck.arena.mjs'

const wall = '#d6f0ee', brass = '#f3dfb4', copper = '#f8cfc0', steel = '#b9d6e6', dusk = '#ffd9b0', lilac = '#a58fe6', space = '#45439a'

// ---- the factory ------------------------------------------------------------------------------------------------------------
const pillar = (x, h) => box(x - 26, 0, 52, h, 0, steel) + box(x - 15, 0, 30, h, 0, lighter(steel, 0.4)) +
  stroke(`M${x - 13} 0${several(h / 61.4, () => 'l26 30.7l-26 30.7')}`, steel, 6)
const pipe = (d, colour, ...joints) => rod(d, colour, 26) + rows(joints, (x, y) => block(x - 20, y - 9, 40, 20, 7, shade(colour, 0.15), 2))
const gears = (x, y) => rows([[0, 0, 84, brass], [118, 62, 56, copper], [-62, 108, 46, '#d5d0f5']],
  (dx, dy, r, colour) => place(spares.gear(r, colour), x + dx, y + dy, { turn: dx, see: 0.5 }))
const view = sky(200, 200, ['#a9dcff', '#e6f7ff'])
const porthole = (x, y) => spares.porthole(x, y, 76, place(view + cloud(84, 124, 0.62), -100, -100), '#eef8f8')
const dial = (x, y) => place(bead(0, 0, 34, brass) + disc(0, 0, 25, white) + stroke('M0 0L12 -13', '#f2a08c', 5) + disc(0, 0, 5, steel), x, y)
const plates = h => box(0, 0, 1024, h, 0, wall) + several(h / 153.5, row => several(5, i => {
  const x = i * 256 - row % 2 * 128, y = row * 153.5
  return box(x + 4, y + 4, 248, 145, 16, lighter(wall, 0.3)) +
    each([20, 236], dx => disc(x + dx, y + 20, 4, '#c2e2e2') + disc(x + dx, y + 133, 4, '#c2e2e2'))
}))
const storey = (...fittings) => plates(614) + fittings.join('') + pillar(26, 614) + pillar(998, 614)
const lower = storey(pipe('M40 130H110Q150 130 150 170V440Q150 480 110 480H40', copper, [150, 220], [150, 400]), dial(150, 310),
  porthole(390, 170), gears(730, 220))
const upper = storey(pipe('M990 90H900Q860 90 860 130V330Q860 370 900 370H990', brass, [860, 170], [860, 290]), gears(250, 170),
  porthole(630, 420))

export const hall = upper + place(lower, 0, 614)
export const floor = lower + box(0, 440, 1024, 56, 0, '#a9dcd6') + box(0, 436, 1024, 9, 0, white, { see: 0.7 }) +
  box(0, 494, 1024, 120, 0, down('#f6e3c6', '#ecc99c')) + stroke('M0 495H1024', '#d9b88c', 5) +
  stroke(several(11, i => `M${i * 100} 582h48`), white, 8, 0.6) +
  tyres(830, 512, { size: 0.8 }) + barrel(920, 510, 0.9, '#ff9fae') + spares.cone(730, 510, 0.7)

const chimney = (x, tall, colour) =>
  shape(puffs([[x + 10, 270 - tall, 18], [x + 34, 242 - tall, 25], [x + 70, 226 - tall, 20]]), white, { see: 0.7 }) +
  solid(slab(x - 30, 306 - tall, x + 30, 330, 8), colour, stroke(`M${x - 34} ${340 - tall}h68M${x - 34} ${390 - tall}h68`, white, 20)) +
  block(x - 38, 294 - tall, 76, 22, 9, colour)
export const roof = sky(1024, 330, [dusk, '#fff1d0']) + disc(620, 290, 170, glow('#fff6c4')) + disc(620, 290, 70, '#ffe08a') +
  chimney(150, 170, '#ffa898') + chimney(260, 110, '#9fd0f5') + chimney(880, 150, '#ffa898') +
  place(within('M0 0H1024V307H0Z', plates(307) + porthole(300, 170) + porthole(724, 170) + pillar(26, 307) + pillar(998, 307)), 0, 307) +
  several(16, i => solid(slab(i * 64, 290, i * 64 + 64, 344, 4, 30), i % 2 ? '#ffb8a4' : '#fff1dc')) + rod('M0 290H1024', '#f79a88', 18)

// ---- the sky ----------------------------------------------------------------------------------------------------------------
function starry(h, seed) {
  const thrown = dice(seed)
  return several(Math.round(h / 12), i => {
    const x = thrown(14, 1010), y = thrown(14, h - 14)
    return i % 4 ? disc(x, y, thrown(1.5, 3), white, { see: 0.7 }) : twinkle(x, y, thrown(6, 12), '#ffeaa8')
  })
}
const planet = (x, y, r, colour, isRinged) =>
  place((isRinged ? oval(0, 0, r * 1.7, r * 0.42, 'none', { line: '#b9a8e8', width: r * 0.16 }) : '') +
  solid(egg(0, 0, r), colour, stroke(`M${-r} ${-r * 0.3}H${r}M${-r} ${r * 0.4}H${r}`, lighter(colour, 0.2), r * 0.2)) +
  (isRinged ? stroke(`M${-r * 1.7} 0A${r * 1.7} ${r * 0.42} 0 0 0 ${r * 1.7} 0`, '#b9a8e8', r * 0.16) : ''), x, y, { turn: -16 })
const comet = (x, y) => place(stroke('M-110 0H0M-76 -14H-10M-70 14H-10', '#8f86d8', 7) + star(0, 0, 22, '#ffeaa8'), x, y, { turn: 24 })
const heavens = (seed, ...things) => box(0, 0, 1024, 614, 0, space) + oval(260 + seed % 2 * 500, 307, 420, 290, glow('#6f5cc0')) +
  starry(614, seed) + things.join('')

export const evening = sky(1024, 614, [space, lilac, '#ffb8c4', dusk]) + starry(230, 3) +
  rows([[170, 470, 1.3], [820, 380, 1.1], [520, 550, 0.8]], (x, y, size) => cloud(x, y, size, '#ffe3e6'))
export const nearStars = heavens(4, planet(780, 330, 60, '#c98fc8', true), comet(270, 160))
export const farStars = heavens(7, planet(220, 300, 66, '#6f9fdc'), planet(350, 200, 20, '#a89ce0'), comet(850, 420))

const craters = spots => rows(spots, (x, y, r, flat) => oval(x, y, r, r * flat, '#f2d37e') +
  oval(x + 2, y + 3, r * 0.8, r * 0.72 * flat, '#f8e09a'))
export const fullMoon = (x, y, size = 1) => place(disc(0, 0, 290, glow('#fff0b0'), { see: 0.55 }) +
  solid(egg(0, 0, 180), '#ffeeb0', craters([[-112, -84, 30, 1], [96, -112, 22, 1], [140, 10, 28, 1], [-128, 76, 18, 1], [50, 146, 24, 1]])) +
  stroke('M-76 0q20 -26 40 0M36 0q20 -26 40 0M-34 50q34 34 68 0', '#a8744e', 8) +
  each([-88, 88], dx => oval(dx, 40, 22, 14, '#ffb8a8')), x, y, { size })
export const moonSky = heavens(9, fullMoon(512, 240), planet(130, 470, 34, '#6f9fdc'), star(860, 440, 22, gold))

/** The moon's own ground, from the height y down, with home in the sky. */
export const onTheMoon = y => heavens(5, place(disc(0, 0, 110, glow('#8fc8ff')) + solid(egg(0, 0, 58), '#5cb4f0',
  shape(puffs([[-26, -22, 20], [-8, -32, 16], [-28, 0, 12], [28, 20, 20], [16, 36, 12]]), '#8fdc7a')), 850, 130)) +
  oval(512, y + 300, 900, 300, down('#fff3c4', '#e8c878', '#e8c878')) +
  craters([[110, y + 120, 64, 0.3], [900, y + 130, 76, 0.3], [300, y + 190, 40, 0.3], [720, y + 40, 30, 0.3]])
