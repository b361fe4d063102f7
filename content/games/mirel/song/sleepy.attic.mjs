// The sleep song's attic, its beds, and the six things that help a friend to sleep.
import {
  bead, block, both, bow, box, cream, disc, down, friend, glow, gold, heart, icon, moon, oval, place, posed, rod, rounded, several, shade,
  shadow, shape, slab, solid, star, stars, stroke, white, wood,
} from '../../../kit.mjs'
import { notes } from './songs.pack.mjs'

export const pastels = ['#ff9fb8', '#ffd97a', '#8fdcc0', '#9fc4ff']

export const roundWindow = (x, y, r) => place(bead(0, 0, r + 11, '#f3d9b4') + disc(0, 0, r, down('#2f3080', '#6a5cb8')) +
  place(stars(r * 1.3, r * 1.3, 7, 3), -r * 0.65, -r * 0.7) + moon(r * 0.34, -r * 0.43, r * 0.28) +
  stroke(`M${-r} ${r * 0.15}H${r}M${-r * 0.15} ${-r}V${r}`, '#f3d9b4', 6), x, y)
/** They hang from a rail at `y`, tied back on both sides of a window. */
export const curtains = (x, y, colour) => both(s => place(solid('M-112 0H-44Q-50 96 -96 136Q-80 176 -78 214Q-98 222 -118 214Z', colour,
  stroke('M-88 8Q-88 80 -104 128M-66 8Q-70 76 -98 126', shade(colour, 0.3), 3)) + rod('M-116 138L-94 134', gold, 8), x, y, { flip: s > 0 })) +
  rod(`M${x - 122} ${y}H${x + 122}`, wood, 9)
/** The village, asleep far below. */
export const rooftops = y => oval(512, y + 60, 700, 100, '#3f4292') + several(11, i => place(box(-24, -34, 48, 60, 4, '#5a58b0') +
  shape(rounded(5, [-34, -30], [0, -60], [34, -30]), '#7a68c0') + box(-7, -22, 14, 16, 4, i % 3 ? '#45449a' : '#ffe08a'),
  50 + i * 93, y + i * 7 % 3 * 7, { size: 0.8 + i % 3 * 0.14 }))
export const fairyLights = (from, to, y, count) => stroke(`M${from} ${y}Q${(from + to) / 2} ${y + 60} ${to} ${y}`, '#e8dcc8', 2.5) +
  several(count, i => {
    const t = (i + 0.5) / count, [x, low] = [from + (to - from) * t, y + 120 * t * (1 - t) + 7]
    return disc(x, low, 22, glow('#fff0b0'), { see: 0.6 }) + bead(x, low, 7, pastels[i % 4])
  })

/** Under a sloping roof; its floor begins `floor` below the top. */
export const attic = (floor, wall = '#5f8fb0') => box(0, 0, 1024, floor, 0, down(shade(wall, 0.5), wall)) +
  several(16, i => stroke(`M${i * 64 + 32} 0V${floor}`, shade(wall, 0.7), 2.5, 0.4)) +
  box(0, floor, 1024, 614 - floor, 0, down('#8f7f9f', '#c4a49c')) +
  stroke(several(15, i => `M${512 + (i - 7) * 80} ${floor}L${512 + (i - 7) * 140} 614`), '#6f5f88', 2, 0.3) +
  block(-8, floor - 12, 1040, 16, 0, '#b9a8b8') + both(s => place(shape(`M0 0H230L0 ${floor * 0.7}Z`, shade(wall, 0.95)) +
    rod(`M240 -8L-10 ${floor * 0.7 + 6}`, '#a8806e', 22), s < 0 ? 0 : 1024, 0, { flip: s > 0 }))

// A bed is seen from its foot. Whoever is in it stands at the origin, between these parts.
export const bedBack = (colour = wood) => both(s => rod(`M${s * 96} -186V-70`, colour, 15) + bead(s * 96, -192, 12, gold)) +
  solid('M-92 -70V-168Q0 -226 92 -168V-70Z', colour, heart(0, -176, 11, cream)) +
  solid(rounded(14, [-94, -118], [94, -118], [112, 0], [-112, 0]), '#f4f0ff') + solid(slab(-72, -152, 72, -96, 26), white)
export const quilt = solid('M-112 -4Q-118 -52 -96 -58Q0 -70 96 -58Q118 -52 112 -4Z', pastels[0],
  several(12, i => box(-120 + i % 6 * 40, -52 + Math.floor(i / 6) * 22, 40, 30, 0, pastels[(i + Math.floor(i / 6) * 3) % 4])),
  stroke('M-112 -52Q0 -72 112 -52', white, 15))
export const bedFoot = (colour = wood) => shadow(0, 24, 128) + solid('M-110 23V-16Q0 -34 110 -16V23Z', colour, star(0, -1, 11, cream)) +
  both(s => rod(`M${s * 112} -26V22`, colour, 16) + bead(s * 112, -32, 12, gold))

// Each is about 200 points tall, and stands 100 below its origin.
export const comforts = {
  lamp: solid('M-44 100Q-52 46 -14 22V-10H14V22Q52 46 44 100Z', '#ff9fb8', heart(0, 66, 14, white)) +
    solid(rounded(16, [-42, -96], [42, -96], [78, 6], [-78, 6]), '#ffe07a', star(-26, -26, 13, white), star(22, -58, 10, white),
      star(36, -16, 9, white)) + stroke('M48 8V40', '#e8a83c', 3) + bead(48, 44, 7, '#ff7d9c'),
  book: solid(slab(-66, -80, 76, 100, 12), cream) + solid(slab(-76, -92, 66, 92, 14), '#5f8ff0', box(-80, -96, 24, 200, 0, '#4670d0')) +
    disc(6, -8, 48, '#e4efff') + icon('rocket', 6, -8, 72) + stroke('M-26 62H38', gold, 8),
  water: rod('M52 -24Q104 -28 98 20T48 62', '#7fd0f0', 16) + rod('M10 -40L22 -92L48 -96', '#ff7d9c', 9) +
    solid(slab(-68, -52, 60, 100, 10, 40), '#7fd0f0', disc(-4, 32, 40, white), icon('droplet', -4, 32, 58)) + oval(-4, -46, 58, 15, '#dff4ff'),
  teddy: place(posed(friend('bear', { sits: true, wears: { body: bow(0, -100, 26, '#ff6b7d') } })), 0, 102, { size: 0.86 }),
  musicBox: solid(slab(-66, -84, 66, 10, 22, 4), '#a98af0', box(-52, -70, 104, 70, 14, '#f1eaff')) +
    place(notes('#ff6f9c'), -2, -36, { size: 1.15 }) + rod('M70 52H92V22H102', gold, 8) +
    solid(slab(-76, 4, 76, 100, 12), '#a98af0', box(-80, 16, 160, 9, 0, gold), star(0, 60, 22, gold)),
  blanket: several(8, i => rod(`M${i * 22 - 77} 76v20`, '#ffd166', 7)) +
    solid('M-86 -72Q-88 -86 -70 -86Q-20 -76 26 -86L88 -22Q82 30 92 70Q92 84 76 82Q0 72 -76 82Q-92 84 -92 70Q-80 0 -86 -72Z', '#ff8a6b',
      several(4, n => box(-68 + n * 40, -90, 16, 180, 0, cream, { see: 0.5 }) + box(-100, -66 + n * 38, 200, 16, 0, cream, { see: 0.5 }))) +
    solid('M26 -86Q32 -56 20 -26Q18 -14 30 -16Q60 -26 88 -22Q66 -62 26 -86Z', cream),
}
