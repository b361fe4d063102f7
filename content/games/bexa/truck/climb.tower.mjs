// The way to the moon: a tall truck factory, its roof in the evening, and the stars. Pictures that follow each other meet in one colour.
import {
  bead, block, box, cloud, dice, disc, down, each, egg, glow, gold, lighter, mix, oval, place, puffs, recoloured, rod, rows, several,
  shade, shape, sky, skyline, slab, solid, spares, star, stroke, twinkle, tyres, white, within,
} from '../../../kit.mjs'
import { barrel } from './truck.arena.mjs'

const sunny = '#cdeaf8', peach = '#ffe4c9', steel = '#a9c4e6', dusk = '#ffd9b0', lilac = '#a58fe6', space = '#45439a'

const craters = spots => rows(spots, (x, y, r, flat) => oval(x, y, r, r * flat, '#f2d37e') +
  oval(x + 2, y + 3, r * 0.8, r * 0.72 * flat, '#f8e09a'))
const asleep = (x, y, size, colour = '#a8744e') => place(stroke('M-76 0q20 -26 40 0M36 0q20 -26 40 0M-34 50q34 34 68 0', colour, 8) +
  each([-88, 88], dx => oval(dx, 40, 22, 14, '#ffb8a8')), x, y, { size })
export const fullMoon = (x, y, size = 1) => place(disc(0, 0, 290, glow('#fff0b0'), { see: 0.55 }) +
  solid(egg(0, 0, 180), '#ffeeb0', craters([[-112, -84, 30, 1], [96, -112, 22, 1], [140, 10, 28, 1], [-128, 76, 18, 1],
      [50, 146, 24, 1]])) + asleep(0, 0, 1), x, y, { size })

// ---- the factory: two storeys, each with a gallery full of work, paler than what is jumped on -------------------------------
const hazy = (drawing, colour, share) => recoloured(drawing, old => mix(old, colour, share))
const pillar = (x, h) => box(x - 26, 0, 52, h, 0, steel) + box(x - 15, 0, 30, h, 0, lighter(steel, 0.4)) +
  stroke(`M${x - 13} 0${several(h / 61.4, () => 'l26 30.7l-26 30.7')}`, steel, 6)
const boards = (w, h, colour) => box(0, 0, w, h, 0, down(lighter(colour, 0.5), colour)) +
  several(w / 64 - 1, i => stroke(`M${i * 64 + 64} 0V${h}`, shade(colour, 0.08), 3))
const gallery = y => stroke(`M0 ${y - 66}H1024M0 ${y - 36}H1024${several(13, i => `M${i * 84 + 8} ${y - 66}V${y}`)}`, '#f2a57c', 7) +
  block(-10, y, 1044, 34, 4, '#9aa6e0') + box(0, y + 8, 1024, 12, 0, '#ffd98a') +
  several(22, i => shape(`M${i * 48} ${y + 20}l12 -12h14l-12 12Z`, '#9aa6e0'))
const hanging = (x, y) => stroke(`M${x} 0V${y - 40}`, '#8f9ad6', 5) + disc(x, y, 90, glow('#fff6c8')) +
  solid(`M${x - 44} ${y}Q${x - 40} ${y - 44} ${x} ${y - 44}T${x + 44} ${y}Z`, '#ff9f7a') + oval(x, y, 26, 9, '#fff6c8')

/** It reaches up and hands on a wheel. */
const robot = (x, y, colour, flip) => place(block(-56, -34, 112, 34, 12, '#8f9ad6') + rod('M0 -36L-46 -170', colour, 38) +
  bead(0, -38, 27, white) + rod('M-46 -170L76 -262', colour, 30) + bead(-46, -170, 23, white) + rod('M76 -262L118 -214', '#8f9ad6', 18) +
  bead(76, -262, 17, white) + place(spares.tyre(56, '#ffd45e'), 126, -164), x, y, { flip })
const rack = (x, y) => place(each([-96, 96], dx => rod(`M${dx} 0V-300`, '#e0a36c', 13)) +
  rows([-20, -160], (dy, row) => block(-112, dy, 224, 15, 6, '#f2bd85') +
    each([-58, 50], (dx, i) => place(spares.tyre(50, ['#ff8f9c', '#7fd6b0', '#7fc0ff', '#ffd45e'][row * 2 + i]), dx, dy - 50))), x, y)
const outside = sky(480, 400, ['#7cc8fa', '#c9ecff', '#fff3dc']) + cloud(120, 90, 0.8) + cloud(260, 190, 0.6) + skyline(480, 400, { tall: 130 })
const arched = 'M-220 200V0A220 200 0 0 1 220 0V200Z'
const greatWindow = (x, y, seen = '') => place(shape(arched, '#8f9ad6', { line: '#8f9ad6', width: 30 }) +
  within(arched, place(outside + seen, -240, -200)) + stroke('M0 -200V200M-220 20H220M-130 -160V200M130 -160V200', '#8f9ad6', 9), x, y)
const boiler = (x, y) => place(rod('M70 -330V-420H300V-700', '#ffb08a', 34) +
  solid(slab(-130, -340, 130, 0, 90, 30), '#f58f7a', stroke('M-140 -262H140M-140 -60H140', '#ffd0b8', 12)) +
  asleep(0, -176, 0.86, '#7a3f52') + rows([-96, 96], dx => spares.rivets([dx, -286], [dx, -34])) + bead(-84, -366, 36, '#ffd45e') +
  disc(-84, -366, 25, white) + stroke('M-84 -366l13 -14', '#f58f7a', 6) + disc(0, -400, 26, white, { see: 0.8 }) +
  disc(22, -440, 34, white, { see: 0.7 }), x, y)
const gears = (x, y) => rows([[0, 0, 128, '#ffc95e'], [176, 96, 84, '#7fc0ff'], [-110, 156, 66, '#b9a0f5']], (dx, dy, r, colour) =>
  place(spares.gear(r, colour), x + dx, y + dy, { turn: dx }))
const hoisted = (x, y) => spares.chain(x, 0, y - 60) + place(place(spares.hook(0), 0, -64) +
  place(spares.engine('#7fd6b0'), 0, 60, { size: 0.42 }), x, y)

const lower = boards(1024, 614, sunny) + hazy(greatWindow(512, 250, fullMoon(352, 92, 0.24)) + robot(170, 440, '#ff9a6b') +
  rack(850, 440) + hanging(330, 70) + hanging(700, 70), sunny, 0.42) + hazy(gallery(580), sunny, 0.2) + pillar(26, 614) + pillar(998, 614)
const upper = boards(1024, 614, peach) + hazy(gears(700, 190) + boiler(240, 580) + hoisted(470, 300) +
  spares.drum(890, 580, 1.1, '#7fc0ff') + spares.drum(800, 580, 0.9, '#ff8f9c') + spares.paintPot(440, 580, 1, '#b9a0f5') +
  spares.paintPot(520, 580, 0.9, '#7fd6b0'), peach, 0.5) + hazy(gallery(580), peach, 0.2) + pillar(26, 614) + pillar(998, 614)

export const hall = upper + place(lower, 0, 614)
export const floor = lower + box(0, 436, 1024, 60, 0, down('#b7c2f0', '#9fabe6')) + box(0, 436, 1024, 9, 0, white, { see: 0.7 }) +
  several(16, i => shape(`M${i * 66 + 4} 484l22 -26h24l-22 26Z`, '#ffd98a', { see: 0.8 })) +
  box(0, 494, 1024, 120, 0, down('#fbe3c0', '#efc898')) + stroke('M0 495H1024', '#d9b88c', 5) +
  stroke(several(11, i => `M${i * 100} 582h48`), white, 8, 0.6) + tyres(830, 512, { size: 0.9 }) + barrel(926, 510, 1.1, '#ff9fae') +
  spares.cone(730, 510, 0.8)

const chimney = (x, tall, colour) =>
  shape(puffs([[x + 10, 270 - tall, 18], [x + 34, 242 - tall, 25], [x + 70, 226 - tall, 20]]), white, { see: 0.7 }) +
  solid(slab(x - 30, 306 - tall, x + 30, 330, 8), colour, stroke(`M${x - 34} ${340 - tall}h68M${x - 34} ${390 - tall}h68`, white, 20)) +
  block(x - 38, 294 - tall, 76, 22, 9, colour)
export const roof = sky(1024, 330, [dusk, '#fff1d0']) + disc(620, 290, 170, glow('#fff6c4')) + disc(620, 290, 70, '#ffe08a') +
  skyline(1024, 290, { tall: 120, colours: ['#ffd0ae', '#fbc7b4', '#ffdcb4'], lights: '#fff6d8' }) + chimney(150, 170, '#ffa898') +
  chimney(260, 110, '#9fd0f5') + chimney(880, 150, '#ffa898') +
  place(boards(1024, 307, sunny) + hazy(each([256, 512, 768], x => place(greatWindow(0, 0), x, 196, { size: 0.46 })), sunny, 0.3) +
    pillar(26, 307) + pillar(998, 307), 0, 307) + several(16, i =>
      solid(slab(i * 64, 290, i * 64 + 64, 344, 4, 30), i % 2 ? '#ffb8a4' : '#fff1dc')) + rod('M0 290H1024', '#f79a88', 18)

// ---- the sky ----------------------------------------------------------------------------------------------------------------
function starry(h, seed) {
  const thrown = dice(seed)
  return several(Math.round(h / 12), i => {
    const x = thrown(14, 1010), y = thrown(14, h - 14)
    return i % 4 ? disc(x, y, thrown(1.5, 3), white, { see: 0.7 }) : twinkle(x, y, thrown(6, 12), '#ffeaa8')
  })
}
const planet = (x, y, r, colour, isRinged) => place((isRinged
    ? oval(0, 0, r * 1.7, r * 0.42, 'none', { line: '#b9a8e8', width: r * 0.16 }) : '') +
  solid(egg(0, 0, r), colour, stroke(`M${-r} ${-r * 0.5}H${r}M${-r} ${r * 0.62}H${r}`, lighter(colour, 0.2), r * 0.18)) +
  (isRinged ? stroke(`M${-r * 1.7} 0A${r * 1.7} ${r * 0.42} 0 0 0 ${r * 1.7} 0`, '#b9a8e8', r * 0.16) : ''), x, y, { turn: -16 })
const comet = (x, y) => place(stroke('M-110 0H0M-76 -14H-10M-70 14H-10', '#8f86d8', 7) + star(0, 0, 22, '#ffeaa8'), x, y, { turn: 24 })
const satellite = (x, y, turn, size = 1) => place(rod('M-64 0H64', '#b9b4dc', 6) +
  each([-74, 74], dx => block(dx - 34, -17, 68, 34, 6, '#7fa8f0') +
    stroke(`M${dx - 12} -15v30M${dx + 11} -15v30M${dx - 32} 0h64`, '#b5d0ff', 3)) + block(-24, -26, 48, 50, 13, '#ffd98a') +
  (size > 1 ? asleep(0, -4, 0.17) : bead(0, -2, 12, '#8fd8f5')) + rod('M0 -26V-44', '#b9b4dc', 5) + bead(0, -48, 7, '#ff8fa0'), x, y, { turn, size })
const rocks = (...places) => rows(places, (x, y, r) => solid(egg(x, y, r, r * 0.84), '#8f83cf',
    disc(x - r * 0.3, y + r * 0.1, r * 0.26, '#7d70bf'), disc(x + r * 0.36, y - r * 0.24, r * 0.18, '#7d70bf')))
const sleepyRock = (x, y) => place(solid(egg(0, 0, 92, 78), '#a396e0', rows([[-56, -34, 17], [38, -52, 12], [62, 6, 15], [-30, 58, 12]],
  (dx, dy, r) => disc(dx, dy, r, '#8f83cf'))) + asleep(0, 0, 0.42, '#54468f'), x, y, { turn: -12 })
const heavens = (seed, ...things) => box(0, 0, 1024, 614, 0, space) + oval(260 + seed % 2 * 500, 307, 420, 290, glow('#7a5fd0')) +
  oval(760 - seed % 2 * 500, 307, 380, 250, glow('#4f78d8'), { see: 0.8 }) + oval(512, 307, 260, 200, glow('#b567c4'), { see: 0.45 }) +
  starry(614, seed) + things.join('')

export const evening = sky(1024, 614, [space, lilac, '#ffb8c4', dusk]) + starry(230, 3) +
  rows([[170, 470, 1.3], [820, 380, 1.1], [520, 550, 0.8]], (x, y, size) => cloud(x, y, size, '#ffe3e6'))
export const nearStars = heavens(4, satellite(770, 330, -18, 2), comet(270, 160), planet(330, 430, 22, '#e58fc0', true),
  rocks([600, 120, 20], [648, 96, 12], [560, 150, 10]))
export const farStars = heavens(7, sleepyRock(230, 310), planet(390, 190, 16, '#ffc98a'), comet(850, 430),
  satellite(800, 190, 16), rocks([560, 440, 22], [610, 470, 13], [520, 480, 10]))

export const moonSky = heavens(9, fullMoon(512, 240), planet(130, 470, 34, '#6f9fdc'), star(860, 440, 22, gold))

/** The moon's own ground, from the height y down, with home in the sky. */
export const onTheMoon = y => heavens(5, place(disc(0, 0, 110, glow('#8fc8ff')) + solid(egg(0, 0, 58), '#5cb4f0',
  shape(puffs([[-26, -22, 20], [-8, -32, 16], [-28, 0, 12], [28, 20, 20], [16, 36, 12]]), '#8fdc7a')), 850, 130)) +
  oval(512, y + 300, 900, 300, down('#fff3c4', '#e8c878', '#e8c878')) +
  craters([[110, y + 120, 64, 0.3], [900, y + 130, 76, 0.3], [300, y + 190, 40, 0.3], [720, y + 40, 30, 0.3]])
