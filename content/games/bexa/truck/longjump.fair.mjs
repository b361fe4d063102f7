// The fair where the long jump is shown: its big tent from within, and the way to the ramp.
import {
  airBalloon, bead, bigWheel, block, both, box, bunting, cloud, disc, down, each, egg, flag, glow, gold, hill, lighter, oval, picture,
  place, rod,
  rounded, rows, several, shade, shadow, shape, sky, slab, solid, star, stroke, tree, tuft, white, words,
} from '../../../kit.mjs'

export const gay = ['#ff8f9c', '#ffc15e', '#7fd6b0', '#7fc0ff', '#bfa0ff']

// ---- props ------------------------------------------------------------------------------------------------------------------
const tent = (x, y, size = 1, colour = '#ff8f9c') => place(shadow(0, 0, 110) + place(flag(gold), 0, -172) +
  solid(slab(-92, -90, 92, 0, 4), white, several(5, i => box(i * 41 - 92, -92, 20, 94, 0, colour))) +
  shape('M-32 0Q-6 -30 0 -76Q6 -30 32 0Z', shade(colour, 0.7)) +
  solid('M-108 -82Q-36 -118 0 -176Q36 -118 108 -82Q0 -66 -108 -82Z', colour, both(s => shape(`M0 -178L${s * 18} -66H${s * 62}Z`, white))),
    x, y, { size })
export const balloons = (x, y, size = 1) => place(shadow(0, 0, 20) + rows([[-30, -150], [30, -156], [0, -190]], (dx, dy, i) =>
  stroke(`M0 -10L${dx} ${dy}`, white, 2.5) + solid(egg(dx, dy, 25, 30), gay[(i * 2 + 3) % 5])) + block(-14, -18, 28, 18, 7, '#bfa0ff'),
  x, y, { size })
export const pedestal = (x, y, size = 1, colour = '#7fc0ff') => place(shadow(0, 0, 66) +
  solid(rounded(8, [-60, 0], [-48, -70], [48, -70], [60, 0]), colour, stroke('M-60 -8l20 -54l20 54l20 -54l20 54l20 -54l20 54', white, 5)) +
  block(-54, -80, 108, 16, 8, gold), x, y, { size })
const bulbs = (x0, x1, y, sag) => stroke(`M${x0} ${y}Q${(x0 + x1) / 2} ${y + 2 * sag} ${x1} ${y}`, white, 2.5) + several(9, i => {
  const t = (i + 0.5) / 9, at = [x0 + (x1 - x0) * t, y + 4 * sag * t * (1 - t) + 7]
  return disc(...at, 18, glow('#fff3b8')) + disc(...at, 6, '#fffbe0')
})

/** In the big tent, whose canvas has a colour; the ring's floor begins at the height `floor`. */
export const bigTop = (colour, floor = 400) => box(0, 0, 1024, floor, 0, '#fff8ec') +
  several(8, i => shape(`M${i * 112 + 92} 0h56Q${i * 140 + 62} 120 ${i * 140 + 57} ${floor}h-70Q${i * 140 - 8} 120 ${i * 112 + 92} 0Z`,
    down(lighter(colour, 0.45), lighter(colour, 0.68)))) +
  bulbs(-20, 512, 70, 50) + bulbs(512, 1044, 70, 50) + several(16, i => oval(i * 64 + 32, 4, 33, 30, i % 2 ? white : lighter(colour, 0.2))) +
  box(0, floor, 1024, 614 - floor, 0, down('#ffe9c4', '#f5cf98')) + block(-8, floor - 44, 1040, 50, 0, lighter(colour, 0.15)) +
  several(12, i => star(i * 88 + 28, floor - 18, 10, white)) + box(0, floor - 50, 1024, 11, 0, down('#fff0b0', gold)) +
  oval(512, (floor + 614) / 2, 400, (614 - floor) * 0.36, '#fff6dc', { see: 0.7 })

// ---- out of doors -------------------------------------------------------------------------------------------------------------
const heavens = ['#8f9cf2', '#b9b4f8', '#ffc9d0', '#ffe9b8']
/** The fair's front row, one screen wide, standing on the height y. It goes round. */
export const booths = y => bigWheel(790, y, 1.15) + tent(150, y, 1.05) + tree(330, y, 1.2, '#8fd68a') + tent(470, y, 0.72, '#7fc0ff') +
  balloons(606, y, 0.62) + tree(970, y, 1, '#ffb9d2') + box(0, y - 4, 1024, 40, 0, down('#b4e68c', '#94d670'))
export const fairground = y => sky(1024, y, heavens.slice(1)) + airBalloon(610, y - 190, 0.45) + cloud(300, 130, 0.6) +
  hill(1024, y, y - 70, ['#d6d0f5', '#e6d6f0'], { swing: 20, waves: 2 }) + booths(y) + box(0, y + 22, 1024, 592 - y, 0, down('#f7d3a0', '#e9b57c'))

// Twice as large as the screen, for the view from high up.
export const distance = picture(2048, 1228, sky(2048, 1228, ['#6f86ec', heavens[0], ...heavens]),
  rows([[260, 300, 1.5], [1100, 190, 1.2], [1650, 430, 1.6], [760, 560, 1.1], [330, 800, 0.7], [1300, 780, 0.8], [1850, 840, 0.6]],
    (x, y, k) => cloud(x, y, k)),
  airBalloon(620, 400, 0.9), airBalloon(1400, 620, 0.7, ['#7fc0ff', white]), airBalloon(900, 890, 0.4, ['#7fd6b0', white]),
  hill(2048, 1228, 1040, ['#d6d0f5', '#e6d6f0'], { swing: 34, waves: 3 }))

// ---- the way. Heights count upwards, as the game counts them ---------------------------------------------------------------------
export const level = 40, rampFoot = 5500, rampLip = 6960, rampEnd = 7140
export const heightAt = x => level + 290 * (Math.max(0, Math.min(x, rampLip) - rampFoot) / (rampLip - rampFoot)) ** 1.6
const road = (w, h) => box(0, h - 76, w, 76, 0, down('#f7d3a0', '#e2a96e')) + box(0, h - 78, w, 8, 0, white) +
  several(w / 64, i => box(i * 64, h - 78, 32, 8, 2, '#ff8f9c') + stroke(`M${i * 64 + 22} ${h - 46}l10 7l-10 7`, '#c98f5a', 4, 0.4))
export const roadTile = picture(1024, 78, road(1024, 78))
export const verge = picture(1024, 30, box(0, 20, 1024, 10, 0, '#7fce54'), several(16, i => tuft(i * 64 + 30, 24, 0.8 + i % 3 * 0.2)))

// It begins at 4096: boards on a striped scaffold, and a landing for the starter.
const tall = 400, at = (x, up = 0) => `${x - 4096} ${(tall - heightAt(x) - up).toFixed(1)}`
const deck = (up, to = rampEnd) => several((to - rampFoot) / 20 + 1, i => `${i ? 'L' : 'M'}${at(rampFoot + 20 * i, up)}`)
export const rampPicture = picture(3072, tall, road(3072, tall),
  solid(`${deck(-2)}V${tall - level + 6}H${rampFoot - 4096}Z`, '#fff1dc',
    several(14, i => box(rampFoot - 4096 + i * 120, 0, 60, tall, 0, '#ff9fa8')),
    each([6550, 6790, 7030], x => bead(x - 4066, tall - (heightAt(x) + level) / 2 + 8, 34, '#7683e8') +
      star(x - 4066, tall - (heightAt(x) + level) / 2 + 8, 20, gold))),
  rod(deck(-8), gold, 18), several(20, i => disc(...at(rampFoot + 80 * i + 80, -8).split(' ').map(Number), 4.5, white)))

/** A sign that tells the way so far; its post stands 26 below the origin. */
export const milestone = n => rod('M0 24V-50', white, 9) + solid(slab(-56, -106, 56, -44, 22), gay[n % 5]) +
  words(String(n * 100), 0, -76, 44, white, { edge: shade(gay[n % 5], 0.6) })

// It covers what showed the run-up.
export const scoreBoard = both(s => rod(`M${s * 200} -130V-420`, white, 5)) + solid(slab(-260, -146, 260, 100, 44), '#7f78e0') +
  each([-124, 79], y => several(12, i => disc(i * 40 - 220, y, 14, glow('#fff3b8')) + disc(i * 40 - 220, y, 6, '#fffbe0'))) +
  bunting([-236, -102], [236, -102], 9, 0.7) +
  each([-95, 2, 95], x => box(x - 42, -54, 84, 108, 18, shade('#7f78e0', 0.6)) +
    box(x - 38, -50, 76, 100, 15, down('#e9e4fa', white, white, '#e9e4fa'))) +
  both(s => star(s * 196, 0, 30, gold)) + bunting([-256, 92], [256, 92], 10, 0.8)
