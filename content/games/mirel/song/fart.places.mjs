// Where the fart song plays: a harvest garden with its food machine, and the sky above it.
import {
  airBalloon, basket, bead, block, both, box, bunting, cloud, disc, down, egg, fence, glow, gold, greens, helping, hill, house, icon,
  lawn, lighter, mix, morsel, oval, picture, place, puffs, rainbow, rod, rows, several, shade, shadow, shape, sky, slab, solid,
  star, stars, stroke, sun, tree, twinkle, white,
} from '../../../kit.mjs'

/** A toot, some 100 points wide: a small round cloud with a curl. */
export const puff = (colour, curl = true) => {
  const outline = puffs([[-26, 4, 22], [0, -10, 27], [26, 2, 23], [2, 14, 22]])
  return stroke(outline, shade(colour, 0.4), 5) + shape(outline, down(lighter(colour, 0.65), colour)) +
    (curl ? stroke('M-16 8Q-20 -12 0 -12Q14 -10 11 3Q7 12 -2 7', white, 4.5, 0.9) : '')
}

const pumpkin = (x, y, size) => place(shadow(0, 0, 52) + rod('M0 -62Q0 -76 10 -80', '#69b455', 9) +
  both(s => solid(egg(s * 24, -32, 27, 31), '#ff9d47')) + solid(egg(0, -32, 24, 34), '#ffad55'), x, y, { size })
const crop = (x, y, food, size = 1) => basket(x, y, 66 * size, '#e0a866', place(helping(food), 0, 20 * size, { size: 0.8 * size }))
const mat = (x, y, colour) => oval(x, y + 3, 64, 17, shade(colour, 0.4)) + oval(x, y, 64, 17, lighter(colour, 0.4)) +
  oval(x, y, 48, 11, 'none', { line: white, width: 3 })

// It stands behind the belt: the harvest goes in at the top.
const machine = rod('M-70 -40H-128Q-150 -40 -150 -16V20', '#9fd8e8', 30) + block(-172, -8, 44, 16, 6, gold) +
  rows([[-38, 'sweetPotato', -20], [2, 'corn', 8], [38, 'peas', 30]], (x, food, turn) => place(morsel(food), x, -136, { size: 0.6, turn })) +
  solid('M-62 -130H62L26 -88H-26Z', gold) + rod('M-62 -130H62', '#ffe08a', 9) + solid(slab(-96, -96, 96, 30, 40), '#ff8a7a') +
  disc(-30, -44, 33, gold) + disc(-30, -44, 27, '#dff6ff') + place(puff('#c8ec8c'), -30, -44, { size: 0.44 }) +
  rows(['#7fd8a8', '#fff08a', '#8fcbff'], (colour, i) => bead(24 + i * 24, -62, 8, colour)) + block(18, -40, 60, 22, 10, '#fff3dc')

export const farm = (floor = 150) => sky(1024, floor + 40, ['#8fd2ff', '#ffeccb']) + cloud(150, 50, 0.7) + cloud(830, 44, 0.55) +
  hill(1024, 614, floor - 22, ['#f3dc94', '#e4d584'], { swing: 16 }) +
  hill(1024, 614, floor + 8, ['#cfe98e', '#9fd46e'], { swing: 5, from: 2 }) +
  rows([[44, 1.5, '#ffb14a'], [132, 1.1, '#ff8f66'], [690, 1, '#ffc94d'], [984, 1.3, '#ff8f66']], (x, size, leaves) =>
    tree(x, floor + 26, size, leaves)) + house(880, floor + 22, 0.55) + fence(310, floor + 22, 5, 0.8) + fence(590, floor + 22, 3, 0.8)

export const harvest = farm() + lawn(16, { y: 210, w: 1024, h: 270, seed: 5 }) +
  shape('M476 162Q512 154 548 162Q600 330 720 520H304Q424 330 476 162Z', down('#fbeccb', '#f7dfb0')) +
  rows([[100, 349, '#ff9fb8'], [921, 349, '#8fcbff'], [245, 254, gold], [778, 254, '#b9a2f0']], mat) +
  pumpkin(216, 470, 1) + crop(92, 494, 'sweetPotato', 1.1) + pumpkin(272, 496, 0.62) +
  place(machine, 790, 498, { size: 0.95 }) +
  crop(962, 496, 'corn', 0.9)

export const picnic = farm(290) + lawn(14, { y: 350, w: 1024, h: 250, seed: 3 }) + pumpkin(70, 590, 1.1) +
  crop(950, 596, 'sweetPotato', 1.1)

// ---- the race: one sky, eight screens high, from the garden up to the stars ----
export const laneColours = ['#ff9fc4', '#ffb866', '#8fcbff', '#b9a2f0', '#a8e070']
const laneX = [169, 343, 680, 855, 510]
const air = ['#fff1d6', '#a5e1ff', '#7ccbff', '#8fb8fa', '#c9b0f2', '#ffb9c8', '#9a86dc', '#5650ac', '#3d3c8e']
const trails = (top, bottom) => rows(laneX, (x, lane) =>
  box(x - 62, top, 124, bottom - top, 0, lighter(laneColours[lane], 0.45), { see: 0.3 }) +
  several(7, i => 44 + i * 87.7 > top && 44 + i * 87.7 < bottom ? stroke(`M${x - 16} ${52 + i * 87.7}l16 -14l16 14`, white, 6, 0.5) : ''))
const bank = (y, colour) => shape(puffs(Array.from({ length: 11 }, (_, i) => [i * 104, y + 62 + i % 2 * 12, 76])), colour)
export const cloudTop = bank(348, '#cfc4f7') + box(0, 420, 1024, 194, 0, '#cfc4f7') + bank(400, '#f3eeff') +
  box(0, 470, 1024, 144, 0, down('#f3eeff', '#ddd2fa'))
export const starry = stars(1024, 380, 50) + rainbow(512, 400, 330, 0.15)

const sights = [
  hill(1024, 614, 420, greens.haze, { swing: 20 }) + house(60, 470, 0.5) + tree(970, 476, 1.3, '#ffb14a') + cloud(60, 130, 0.8) +
    cloud(960, 230, 0.7),
  sun(70, 190, 44) + cloud(970, 420, 0.9) + cloud(420, 90, 0.6) + icon('kite', 966, 150, 100),
  airBalloon(56, 400, 0.7) + cloud(950, 120, 1) + cloud(600, 480, 0.7) + icon('dove', 966, 380, 80),
  rainbow(512, 520, 420, 0.45) + cloud(110, 520, 1.3) + cloud(914, 520, 1.3) + icon('small-airplane', 60, 110, 96),
  cloud(70, 160, 1, '#ffeef4') + cloud(760, 330, 0.7, '#ffeef4') + airBalloon(966, 560, 0.66, ['#8fcbff', white]),
  stars(1024, 300, 16) + cloud(960, 470, 1, '#ffe0e8') + cloud(250, 520, 0.7, '#ffe0e8') + icon('rocket', 56, 200, 96),
  stars(1024, 614, 44, 7) + icon('ringed-planet', 60, 470, 100) + icon('shooting-star', 966, 90, 84),
]
const startingPlace = hill(1024, 614, 476, greens.near, { swing: 5 }) + pumpkin(46, 590, 0.8) + crop(974, 596, 'sweetPotato', 0.7) +
  rows(laneX, (x, lane) => mat(x, 528, laneColours[lane]))
const topOfTheSky = starry + bank(360, '#cfc4f7') + bank(396, '#f3eeff') +
  rows(laneX, (x, lane) => mat(x, 372, laneColours[lane]))

export const track = air.slice(1).map((colour, i) => picture(1024, 614, sky(1024, 614, [colour, air[i]]),
  i === 7 ? trails(480, 614) + topOfTheSky : sights[i] + trails(0, i ? 614 : 500), i ? '' : startingPlace))

export const endLine = picture(1024, 190, several(32, i =>
  several(2, row => box(i * 32, 66 + row * 28, 32, 28, 0, (i + row) % 2 ? white : '#8f6fe8'))),
  rod('M0 64H1024M0 124H1024', gold, 8), bunting([0, 126], [512, 126], 14), bunting([512, 126], [1024, 126], 14),
  both(s => disc(512 + s * 468, 92, 70, glow('#fff6c4')) + star(512 + s * 468, 94, 40, gold)))

// A hoop, so that whoever passes it is still seen.
export const pad = colour => picture(170, 100, rows([[shade(colour, 0.5), 15], [colour, 11], [white, 3]], (line, width) =>
  oval(85, 50, 62, 38, 'none', { line, width })),
  both(s => place(morsel('sweetPotato'), 85 + s * 62, 52, { size: 0.6, turn: s * 14 })), twinkle(34, 14, 11, gold), twinkle(138, 86, 10, gold))

/** Not for eating: a round boom with a fizzing string, and a face that is up to something. */
export const boom = spark => rod('M14 -84Q22 -102 40 -98', '#e0b47a', 6) + place(block(-14, -8, 28, 18, 6, gold), 12, -82, { turn: 18 }) +
  solid(egg(0, -41, 43), mix('#6f62c0', '#ff6b8a', spark * 0.35)) +
    both(s => disc(s * 15, -46, 9, white) + disc(s * 15 + spark * 4 - 2, -45, 4.6, '#33223f')) +
  oval(0, -24, 6, 5 + spark * 2, '#33223f') + star(46, -100, 15 + spark * 5, spark ? '#ff8a4c' : gold, {}, { points: 7 }) +
    disc(46, -100, 6, '#fff6c4')
