// Who and what lives in castles, haunts an autumn night, is conjured up, or is met in space.
import {
  again, alive, arch, around, bead, block, both, box, chest, disc, down, egg, friend, glow, holding, lighter, mirrored, move, oval, place,
  rod, rounded, rows, several, shade, shadow, shape, slab, solid, spire, stagecraft, star, stroke, white, withPart, wood,
} from '../../../kit.mjs'
import { blue, green, orange, pink, red, violet, yellow } from './search.parts.mjs'

export const plum = '#6b5496', mint = '#7fe0bd', stone = '#f3dcec'
const face = (x, y, size = 1, more) => ({ face: { at: [x, y], size, ...more } })
export const flutter = move(1.5, { all: { wide: again(2, 1, 0.72) } })
export const wearing = (name, head) => friend(name, { wears: { head } })

// ---- at court --------------------------------------------------------------------------------------------------------------------
export const coronet = solid(rounded(4, [-32, -212], [-42, -262], [-18, -240], [0, -272], [18, -240], [42, -262], [32, -212]), yellow) +
  bead(0, -228, 7, red)
const plume = colour => solid('M-4 -250Q-10 -300 44 -288Q20 -276 10 -248Z', colour) +
  solid('M-58 -198Q-56 -258 0 -258T58 -198Q0 -216 -58 -198Z', '#d3dbf2', stroke('M-60 -204Q0 -224 60 -204', yellow, 10))
const shield = colour => solid('M-38 -42Q0 -56 38 -42Q42 26 0 48Q-42 26 -38 -42Z', colour, star(0, -8, 20, yellow))
export const knight = (name, colour) => holding(wearing(name, plume(colour)), shield(colour))
export const dragon = () => withPart(friend('dino'), 'wings', { under: 'tail',
  shows: mirrored(solid('M30 -84Q66 -164 134 -150Q112 -128 122 -98Q94 -106 88 -72Q62 -84 40 -56Z', orange)) })
export const banner = (x, y, colour, sign) => place(solid(rounded(5, [-40, 0], [40, 0], [40, 134], [0, 108], [-40, 134]), colour) +
  rod('M-48 0H48', yellow, 9) + place(sign, 0, 54), x, y)
export const tower = (x, y, wide, tall, tiles, walls = stone) => place(solid(slab(-wide / 2, -tall, wide / 2, 0, 6), walls,
  several(Math.floor(tall / 50), i => box((i % 2 ? 0.08 : -0.4) * wide, -30 - i * 50, wide * 0.3, 15, 6, shade(walls, 0.25)))) +
  place(spire(wide + 30, wide * 0.85, tiles), 0, 4 - tall) + place(arch(26, 42, down('#ffe9a0', '#ffc45e'), { line: white }), 0, 72 - tall), x, y)
export const rampart = (from, to, top, foot) => several(Math.round((to - from) / 52),
  i => block(from + 8 + i * 52, top - 24, 36, 36, 6, stone)) +
  block(from, top, to - from, foot - top, 6, stone) +
  several(Math.round((to - from) / 44), i => box(from + 8 + i * 42, top + 22 + i % 3 * 30, 32, 14, 6, shade(stone, 0.25)))
export const archWindow = (x, y, colours, seen) => place(arch(116, 156, white) + place(arch(98, 138, down(...colours)), 0, -9) + seen +
  block(-66, -8, 132, 16, 7, white), x, y)
export const throne = (x, y) => place(shadow(0, 0, 110) + arch(184, 290, down('#ffe27a', '#f7b733')) +
  place(arch(148, 250, down('#ff8f9c', red)), 0, -22) +
  bead(0, -292, 17, blue) + both(side => block(side * 92 - 17, -110, 34, 112, 14, yellow)), x, y)
export const treasure = (x, y) => chest(x, y, 94, '#d18f56',
  rows([[-38, 2], [36, 0], [-16, -8], [14, -12], [0, 4]], (dx, dy, i) => bead(dx, dy, 15, i === 3 ? mint : yellow)))
export const coach = rod('M-110 -44H110', yellow, 10) + bead(0, -232, 14, yellow) + solid(egg(0, -134, 116, 92), '#ffc4dc',
  stroke('M-50 -226Q-110 -134 -50 -42M50 -226Q110 -134 50 -42', '#ff9fc4', 5)) + disc(0, -140, 66, down('#8a5fb0', '#c99be0'))
export const coachDoor = solid('M-74 -112H74Q70 -46 0 -44T-74 -112Z', pink, star(0, -78, 17, yellow))
export const cartwheel = around(8, stroke('M0 0V-38', white, 5)) + disc(0, 0, 40, 'none', { line: '#ffc93c', width: 10 }) + bead(0, 0, 10, red)
export const fountain = (x, y) => place(shadow(0, 0, 140) + mirrored(rod('M0 -150Q20 -250 74 -190T104 -60', '#b4ecff', 9)) +
  block(-20, -120, 40, 80, 10, white) + solid('M-66 -136H66Q60 -96 0 -96T-66 -136Z', white) + oval(0, -56, 124, 18, '#7fd4fa') +
  solid('M-130 -56Q0 -30 130 -56Q130 4 0 4T-130 -56Z', '#e6dcfa', rows([-80, -28, 28, 80], dx => disc(dx, -22, 9, pink))), x, y)

// ---- on an autumn night ------------------------------------------------------------------------------------------------------------
export const pointedHat = colour => solid('M-46 -218Q-22 -290 16 -316Q44 -318 50 -296Q28 -300 28 -284L46 -218Z', colour,
  box(-50, -246, 100, 16, 0, yellow), star(4, -272, 10, white)) + solid(egg(0, -217, 78, 14), colour)
export const pumpkin = (colour = orange) => alive(rod('M0 -104q0 -20 16 -26', '#58b34a', 15) +
  both(side => solid(egg(side * 36, -54, 44, 52), shade(colour, 0.15))) + solid(egg(0, -55, 50, 55), colour), face(0, -62, 0.95))
export const ghost = (colour = '#fbfaff') => alive({
  armL: [solid(egg(-62, 6, 22, 13), colour), -46, 6], armR: [solid(egg(62, 6, 22, 13), colour), 46, 6],
  body: solid('M-56 -14Q-56 -76 0 -76T56 -14V62Q44 80 28 62Q14 82 0 62Q-14 82 -28 62Q-44 80 -56 62Z', colour),
}, face(0, -22, 0.95))
export const bat = (colour = violet) => {
  const wing = solid('M24 -10Q60 -52 104 -18Q84 -10 84 14Q64 2 56 28Q40 12 24 24Z', shade(colour, 0.3))
  return alive({ armL: [place(wing, 0, 0, { flip: true }), -26, 4], armR: [wing, 26, 4],
    body: mirrored(solid(rounded(5, [8, -32], [34, -60], [36, -16]), colour)) + solid(egg(0, 0, 42, 39), colour) }, face(0, -6, 0.72))
}
export const spider = () => alive(stroke('M0 -30V-130', white, 3) +
  mirrored(rod('M24 -16q24 -26 36 -4M28 -4q26 -16 36 10M28 8q24 -6 29 18M20 20q18 0 18 20', violet, 6)) +
  solid(egg(0, 0, 38, 35), '#b99cf0'), { ...face(0, -6, 0.65), foot: [0, -130] })
export const cauldron = (x, y, brew) => place(shadow(0, 0, 96) + both(side => bead(side * 52, -12, 14, plum)) +
  solid(egg(0, -68, 94, 64), plum, star(0, -52, 22, yellow)) + solid(egg(0, -116, 86, 20), lighter(plum, 0.2)) + oval(0, -118, 72, 12, brew), x, y)
export const bubbles = colour => rows([[-30, 0, 15], [18, -22, 20], [-16, -62, 13], [26, -88, 10]], (x, y, r) => bead(x, y, r, colour))
export const flask = (x, y, colour, size = 1) => place(block(-9, -86, 18, 18, 4, wood) +
  solid('M-11 -72H11V-54Q36 -44 34 -22T16 0H-16Q-32 0 -34 -22T-11 -54Z', '#eaf6ff', box(-40, -36, 80, 40, 0, colour)), x, y, { size })
export const astride = (name, head, mount) => withPart(friend(name, { wears: { head }, sits: true }), 'mount',
  { on: 'all', shows: mount, under: 'tail' })
export const broom = rod('M-150 -32L90 -18', '#c08a5e', 14) +
  solid('M80 -32Q140 -66 176 -50Q160 -18 178 18Q130 24 78 -4Z', '#ffd970', stroke('M100 -26l66 -14M100 -16h66M100 -8l62 16', '#e8b64c', 3)) +
  block(72, -36, 18, 36, 7, red)

// ---- by magic ------------------------------------------------------------------------------------------------------------------------
export const wand = rod('M0 12L16 -70', white, 8) + disc(19, -84, 40, glow('#fff3a8')) + star(19, -84, 22, yellow)
export const topHat = (x, y) => place(solid(slab(-54, -84, 54, 0, 4, 16), plum, box(-56, -66, 112, 20, 0, pink)) + solid(egg(0, -84, 80, 13), plum),
  x, y)
export const carpet = solid('M-150 -50Q-70 -70 0 -48T160 -62L176 -2Q90 30 0 12T-172 12Z', red,
  stroke('M-170 -2Q-80 -18 0 0T176 -16', yellow, 8), rows([-116, 116], x => star(x, -28, 13, white))) +
  rows([[-174, 18], [178, 4], [-154, -50], [164, -62]], (x, y) => bead(x, y, 9, yellow))
export const dome = (x, y, r, colour) => place(solid(slab(-r * 0.8, 0, r * 0.8, 200, 4), '#ffe9cf') +
  place(arch(r * 0.7, r * 1.1, plum), 0, r * 1.6) +
  solid(`M${-r * 0.8} 4Q${-r * 1.5} ${-r * 0.8} 0 ${-r * 1.7}Q${r * 1.5} ${-r * 0.8} ${r * 0.8} 4Z`, colour) + bead(0, -r * 1.7, 7, yellow),
  x, y)
export const fairy = name => withPart(holding(friend(name), wand), 'wings', { under: 'tail',
  shows: mirrored(solid(egg(84, -122, 50, 40), '#c9f4ff') + solid(egg(68, -62, 36, 28), '#ffd9f2')) })
export const crystals = (x, y, colour, size = 1) => place(shadow(0, 0, 50) +
  rows([[-22, -26, 0.7], [24, 24, 0.8], [0, 0, 1]], (dx, turn, tall) =>
    place(solid(rounded(4, [-15, 0], [-21, -72], [0, -102], [21, -72], [15, 0]), colour, shape('M0 -104L24 -72L16 0H0Z', lighter(colour, 0.4))),
      dx, 0, { turn, size: tall })), x, y, { size })

// ---- in space ------------------------------------------------------------------------------------------------------------------------
export const astronaut = name => withPart(friend(name), 'helmet', { on: 'head', shows: stagecraft.bubbleHelmet })
export const alien = (colour = green) => alive({
  armL: [rod('M-40 -50L-70 -70', colour, 16), -40, -50], armR: [rod('M40 -50L70 -70', colour, 16), 40, -50],
  body: mirrored(rod('M18 -118q2 -22 18 -32', colour, 7) + bead(36, -152, 11, yellow) + solid(egg(26, -9, 21, 10), shade(colour, 0.3))) +
    solid(egg(0, -68, 54, 58), colour, oval(0, -18, 32, 22, lighter(colour, 0.55))),
}, face(0, -82, 0.95))
export const saucer = (colour, pilot) => alive(disc(0, -22, 58, '#d6f3ff', { see: 0.5 }) + solid(egg(0, -22, 40, 40), pilot) +
  disc(0, -22, 58, 'none', { line: white, width: 3 }) + solid(egg(0, 28, 106, 29), colour) +
  rows([-68, -24, 24, 68], x => bead(x, 32, 9, yellow)),
  face(0, -32, 0.7))
export const craters = (colour, ...places) => rows(places, (x, y, r) => oval(x, y + 3, r, r * 0.36, lighter(colour, 0.4)) +
  oval(x, y, r, r * 0.34, shade(colour, 0.4)))
export const telescope = (x, y) => place(shadow(0, 0, 66) + rod('M0 -110L-50 0M0 -110L50 0M0 -110V0', wood, 10) +
  place(block(-100, -12, 50, 24, 7, yellow) + solid(slab(-62, -24, 70, 24, 10), blue, star(0, 0, 13, white)) +
    block(58, -32, 28, 64, 10, yellow),
    0, -128, { turn: -28 }), x, y)
