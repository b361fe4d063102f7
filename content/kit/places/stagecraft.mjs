// What the things of a story lie on, hang from and hide behind. Each stands with its foot at the place.
import { awning } from './buildings.mjs'
import { egg, plump, rounded, shade, slab, white } from '../cast/features.mjs'
import { wood } from './furniture.mjs'
import { cloud, foliage, shadow, twinkle } from './nature.mjs'
import { icon, words } from '../things/props.mjs'
import { both, box, disc, down, lighter, oval, place, rows, several, shape, stroke } from '../drawing/shapes.mjs'
import { bead, block, rod, solid } from '../drawing/solid.mjs'

/** Things stand on it at `top`. */
export const laidTable = (x, wide, cloth, top = 362) => place(shadow(0, 112, wide / 2) +
  both(side => block(side * (wide / 2 - 50) - 10, 38, 20, 76, 8, wood)) +
  several(wide / 40, i => disc(20 - wide / 2 + i * 40, 54, 20, i % 2 ? white : lighter(cloth, 0.1))) +
    block(-wide / 2, 14, wide, 44, 4, cloth, 0) +
  shape(rounded(12, [34 - wide / 2, -26], [wide / 2 - 34, -26], [wide / 2 + 4, 20], [-wide / 2 - 4, 20]),
    down(lighter(cloth, 0.75), lighter(cloth, 0.55))), x, top)
export const stall = (x, colour) => both(side => block(x + side * 262 - 8, 70, 16, 400, 7, wood)) +
  laidTable(x, 560, colour) + place(awning(280, colour, 11), x, 34, { size: 2.15 })
/** A heap of one kind; the best of them goes on top, 76 higher. */
export const crate = (x, y, goods) => place(rows([[-24, -70], [26, -70], [-48, -52], [0, -50], [48, -52]], (dx, dy, i) =>
  icon(goods, dx, dy, 56, { turn: i * 17 - 30 })) + block(-78, -44, 156, 48, 8, wood) + stroke('M-70 -22H70', shade(wood, 0.3), 3) +
  both(side => block(side * 68 - 8, -46, 16, 52, 5, lighter(wood, 0.25))), x, y)
export const plate = (x, y, r = 62) => oval(x, y - 2, r, r * 0.24, '#d9def5') + oval(x, y - 5, r, r * 0.22, white)
export const blanket = (x, y) => place(shape(rounded(16, [-300, -54], [300, -54], [360, 50], [-360, 50]), '#ffb3b3') +
  several(7, i => stroke(`M${i * 85 - 255} -50L${i * 102 - 305} 46`, white, 20, 0.45)) +
    stroke('M-312 -24H312M-336 18H336', white, 14, 0.45), x, y)
export const steam = (x, y) => rows([-30, 0, 30], dx => stroke(`M${x + dx} ${y}q-14 -16 0 -30t0 -30`, white, 8, 0.8))
export const soupPot = (x, y) => place(rod('M-112 -74H112', '#7d769c', 12) + solid(slab(-92, -100, 92, 0, 8, 36), '#ff8f7a',
  rows([-50, 0, 50], dx => disc(dx, -44, 9, white))) + oval(0, -100, 96, 20, '#ffb3a3') + oval(0, -98, 84, 14, '#ffc95c') +
  rows([-46, 8, 50], (dx, i) => bead(dx, -102, 7 + i, '#ffe08a')), x, y)

export const soil = (x, y, wide) => solid(egg(x, y, wide / 2, 24), '#c99468',
  stroke(`M${x - wide * 0.36} ${y + 6}h${wide * 0.72}`, '#b07c54', 5))
/** Its root is in the earth, only its shoulders show. */
export const carrot = (x, y, size = 1) => place(rows([[-58, 30], [58, 30], [-28, 42], [28, 42], [0, 48]], (turn, long) =>
  place(rod(`M0 0V${-long}`, '#4fa845', 4) + rows([0.45, 0.7, 0.95], (at, i) =>
    both(side => oval(side * (8 - i * 2), -long * at, 7 - i, 5, i % 2 ? '#7ccb54' : '#5cb84a'))), 0, -14, { turn })) +
  plump('M-19 2Q-21 -17 0 -17T19 2Z', '#ff8f34') + stroke('M-12 -7h9M13 -5h-8', '#e06f22', 2.5) + oval(0, 4, 27, 6, '#b07c54'), x, y, { size })
export const vine = (x, y, fruit) => place(soil(0, 0, 190) + both(side => rod(`M${side * 60} 0V-230`, wood, 8)) + rod('M-74 -200H74', wood, 7) +
  foliage([[-44, -180, 38], [20, -196, 42], [50, -140, 36], [-10, -130, 50], [-48, -84, 34], [36, -70, 40], [-6, -36, 34]], '#9fdc8a') +
  icon(fruit, -40, -186, 42) + icon(fruit, 44, -56, 40), x, y)
export const sprig = (x, y) => both(side => place(solid(egg(side * 40, 0, 42, 18), '#8fd86a'), x, y, { turn: side * -24 }))
/** What lies in it is drawn before it. */
export const nest = (x, y) => place(rod('M-94 -24L-50 0M96 -20L50 2M-92 26L-54 14M90 28L56 12', '#e8b64c', 5) +
  solid('M-76 -19Q0 -1 76 -19Q92 -20 88 -4Q78 32 38 32H-38Q-78 32 -88 -4Q-92 -20 -76 -19Z', '#ffd970',
    stroke('M-74 -4Q-40 14 -6 10M-64 20Q-30 24 4 12M-30 -2L6 24M14 2Q46 2 74 -6M0 24Q44 26 70 6M30 24L54 -4', '#e8b64c', 4)), x, y)
export const stump = (x, y) => place(shadow(0, 0, 70) + solid('M-66 0Q-50 -14 -52 -70H52Q50 -14 66 0Z', '#c08a5e',
  stroke('M-24 -50v36M16 -44v34', '#a5714a', 4)) + oval(0, -70, 54, 14, '#f5d9ac') + oval(0, -70, 28, 7, '#e8c28c'), x, y)
/** A tree with a bough so `high` that reaches to one side, for somebody to sit on. */
export const perch = (x, y, high, reach, leaves = '#5cb86e') =>
  place(shadow(0, 0, 60) + rod(`M0 ${20 - high}Q${reach / 2} ${4 - high} ${reach} ${8 - high}`,
    '#b98a5e', 18) + solid('M-40 0Q-20 -30 -22 -400H22Q20 -30 40 0Z', '#b98a5e') +
    foliage([[-90, -390, 62], [0, -410, 84], [90, -394, 60]], leaves), x, y)
export const web = (x, y) => place(several(8, i =>
  place(stroke('M0 0V-104M0 -34L24 -24M0 -62L44 -44M0 -90L64 -64', white, 3), 0, 0, { turn: i * 45 })), x, y)
/** In front of a bather's legs. */
export const ripple = (x, y, r) => oval(x, y, r, r * 0.26, '#7fcdf7') +
  stroke(`M${x - r * 0.8} ${y - r * 0.1}q${r * 0.8} ${r * 0.2} ${r * 1.6} 0`, white, 4, 0.8)
export const slope = shape('M-10 230Q200 230 420 350T900 470Q980 490 1034 492V624H-10Z', down(white, '#dbe9fb')) +
  stroke('M-10 230Q200 230 420 350T900 470Q980 490 1034 492', '#c4d8f5', 4)

/** The way that something has gone. */
export const dashes = d => stroke(d, white, 5, 0.9).replace('/>', ' stroke-dasharray="4 16"/>')
export const snore = (x, y) => several(3, i => words('Z', x + i * 30, y - i * 34, 34 + i * 12, '#8f7bd0', { edge: white }))
export const notes = (x, y) => icon('musical-notes', x, y, 56, { turn: -10 }) + icon('musical-note', x + 56, y - 40, 40, { turn: 12 })
export const glitter = (x, y) => rows([[-50, 0, 16], [0, -40, 22], [52, -8, 14]], (dx, dy, r) => twinkle(x + dx, y + dy, r, '#fff3a0'))
/** What somebody below it, to its left, thinks of. */
export const thought = (x, y, of) => disc(x - 84, y + 84, 8, white) + disc(x - 64, y + 62, 13, white) + solid(egg(x, y, 78, 62), white) +
  place(of, x, y)
export const bubbleHelmet = disc(0, -176, 92, '#e6f8ff', { see: 0.25 }) + disc(0, -176, 92, 'none', { line: white, width: 4 })

export const clothesRail = (x, y, wide) => place(both(side => shadow(side * wide / 2, 0, 40) +
  rod(`M${side * wide / 2} 0V-270m-26 270h52`, wood, 12)) +
  rod(`M${-wide / 2} -264H${wide / 2}`, wood, 10), x, y)
export const hanger = (x, y) => stroke(`M${x} ${y}v18l-44 20h88l-44 -20`, '#8f7bd0', 5)
/** Things stand on it 96 higher. */
export const dresser = (x, y, colour, wide = 190) =>
  place(shadow(0, 0, wide * 0.56) + both(side => block(side * (wide / 2 - 24) - 8, -20, 16, 20, 5, wood)) +
    solid(slab(-wide / 2, -90, wide / 2, -14, 12), colour,
      rows([-80, -48], top => box(12 - wide / 2, top, wide - 24, 26, 7, lighter(colour, 0.4)) +
        bead(0, top + 13, 5, '#ffd166'))) + block(-wide / 2 - 8, -100, wide + 16, 15, 7, wood), x, y)
export const softCloud = (x, y, size) => cloud(x, y, size, '#eeebff')
