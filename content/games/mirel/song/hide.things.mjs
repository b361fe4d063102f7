// What the friends hide behind, each standing on the origin and about 110 points tall, and the gardens where they do it.
import {
  bead, block, both, bow, box, bush, cloud, cream, disc, each, egg, fence, fir, flag, foliage, glow, gold, greens, heart, hill, house,
  icon, lawn, lighter, mix, moon, mountain, oval, place, plump, pond, posy, recoloured, rock, rod, rounded, rows, several, shade, shape,
  skies, sky, slab, solid, stalk, stars, stroke, tree, tulip, white, windmill,
} from '../../../kit.mjs'

export const things = [
  // a toadstool, a pot of honey, a watering can, a present, a pumpkin and a tent
  solid(slab(-26, -60, 26, 0, 14), '#fff0dc') + solid('M-62 -48Q-58 -110 0 -110Q58 -110 62 -48Q0 -34 -62 -48Z', '#f4574f',
    rows([[-32, -70, 10], [4, -90, 9], [32, -64, 11]], (x, y, r) => disc(x, y, r, white))),
  solid(egg(0, -48, 54, 48), '#f5a83c', oval(0, -42, 26, 20, '#fff6e3'), heart(0, -42, 12, '#f5a83c')) +
    solid(slab(-40, -106, 40, -84, 10), '#c98a55') +
    plump('M-34 -86H30V-76Q24 -62 16 -76Q2 -80 -8 -68Q-18 -58 -22 -76Q-34 -72 -34 -86Z', gold, 1),
  rod('M32 -78Q72 -76 38 -24', '#3f9fe8', 9) + rod('M-34 -26L-58 -78', '#3f9fe8', 12) +
    place(plump(egg(0, 0, 14, 7), gold), -60, -84, { turn: -25 }) +
    solid(rounded(12, [-34, -98], [34, -98], [42, 0], [-42, 0]), '#55b4fa', box(-44, -58, 88, 14, 0, white)),
  solid(slab(-46, -72, 46, 0, 8), '#a98cf0', box(-9, -80, 18, 80, 0, gold)) +
    solid(slab(-54, -90, 54, -66, 7), '#bda4f7', box(-9, -92, 18, 30, 0, gold)) +
    bow(0, -98, 26, gold),
  rod('M0 -84Q0 -104 14 -108', '#4fa851', 11) + both(s => solid(egg(s * 26, -44, 36, 44), '#ff8a2e')) +
    solid(egg(0, -44, 27, 45), '#ff9f45'),
  place(flag('#f4574f', 20), 0, -104) + solid(rounded(8, [0, -114], [66, 0], [-66, 0]), '#3cc9a0', stroke('M-70 -20H70', '#fff6e3', 9),
    shape('M0 -66L22 2H-22Z', '#22806e')),
]
/** Alone, or with a little one beside it. */
export const counted = (kind, count, behind = '') => count === 1 ? behind + things[kind]
  : place(behind + things[kind], 22, 0) + place(things[kind], -62, 4, { size: 0.5 })

const heaven = (y, time) => sky(1024, y + 40, skies[time]) + cloud(240, y * 0.45, 0.5) + cloud(760, y * 0.35, 0.4)
const grass = (y, colours) => hill(1024, 614, y, colours, { swing: 6, waves: 1 }) +
  rows([0.22, 0.5, 0.84], at => stroke(`M-30 ${y + (614 - y) * at}q270 -34 540 0t560 -10`, lighter(colours[0], 0.25), 46 * at +
    16, 0.3)) + lawn(30, { x: 0, y: y + 50, w: 1024, h: 540 - y })

// A wood behind the meadow, so that even the farthest thing stands before leaves, and not before the sky.
const thicket = (y, leaves, other) => several(12, i => tree(i * 94, y - 8, 0.95 + i * 7 % 3 * 0.14, i % 2 ? leaves : other)) +
  several(14, i => bush(i * 80, y + 8, 0.95, { leaves: i % 3 ? leaves : other }))
const way = (d, colour) => stroke(d, shade(colour, 0.15), 62) + stroke(d, colour, 54)
const flowerBed = (x, y) => oval(x, y, 76, 17, '#c99a6a') + several(5, i =>
  tulip(x - 52 + i * 26, y + i % 2 * 6, 1.15, i % 2 ? gold : undefined))

// ---- where they play: a tree house, a washing line, a farm, and a camp at night
const timber = '#c98f58', sheets = ['#ffd3e0', '#fff3c4', '#cfe6ff', '#d8f5dc', '#e6dcff']
const washing = (from, to, y, count) => {
  const wide = (to - from - 30) / count - 10
  const sheet = i => {
    const x = from + 20 + i * (wide + 10), top = y + 6 + 8 * Math.sin((i + 0.5) / count * Math.PI)
    return solid(`M${x} ${top}h${wide}v${66 + i % 2 * 10}q${-wide / 4} 9 ${-wide / 2} 0t${-wide / 2} 0Z`, sheets[i % 5],
      stroke(`M${x} ${top + 50}h${wide}`, white, 7)) + each([x + 8, x + wide - 8], peg => block(peg - 3, top - 6, 6, 15, 2, '#ff9f6a', 1))
  }
  return each([from, to], x => oval(x, y + 108, 24, 6, '#1d3b1a', { see: 0.16 }) + rod(`M${x} ${y + 106}V${y - 10}`, timber, 10)) +
    stroke(`M${from} ${y}Q${(from + to) / 2} ${y + 26} ${to} ${y}`, white, 4) + several(count, sheet)
}
const treeHouse = (x, y, size) => place(oval(0, 4, 62, 9, '#1d3b1a', { see: 0.18 }) +
  solid('M-34 4Q-18 -40 -26 -150H26Q18 -40 34 4Q0 12 -34 4Z', '#b08458') +
  foliage([[-70, -230, 52], [0, -280, 62], [72, -236, 54], [-104, -180, 40], [106, -184, 42], [0, -210, 58]], '#5fbf62') +
  solid(slab(-56, -214, 56, -138, 6), '#f2c48c', stroke('M-60 -194H60M-60 -176H60M-60 -158H60', '#dda768', 3)) +
  solid(rounded(8, [-76, -206], [0, -262], [76, -206]), '#ff7b6b') + solid('M-40 -138V-172A15 15 0 0 1 -10 -172V-138Z', '#a8653c') +
  bead(24, -174, 17, white) + disc(24, -174, 12, '#9fdcff') + stroke('M24 -186v24M12 -174h24', white, 4) +
  block(-84, -140, 168, 15, 6, timber) + rows([-44, -14], at => rod(`M${at} -128L${at - 16} 2`, timber, 7)) +
  several(6, i => rod(`M${-46 - i * 2.6} ${-110 + i * 20}h31`, timber, 6)) + stroke('M46 -126V-40M78 -126V-40', '#efd7a8', 5) +
  block(38, -44, 48, 11, 5, '#ff7b6b'), x, y, { size })
const barn = (x, y, size) => place(oval(0, 3, 100, 10, '#1d3b1a', { see: 0.16 }) +
  solid(rounded(8, [-84, 2], [-84, -92], [-54, -142], [0, -166], [54, -142], [84, -92], [84, 2]), '#f0705c',
    stroke('M-90 -64H90M-90 -34H90', '#e05c4c', 4)) + rod('M-92 -86L-57 -144L0 -170L57 -144L92 -86', cream, 12) +
  box(-38, -74, 76, 76, 4, '#c94a40') + stroke('M-38 0V-74H38V0M-38 -74L38 0M38 -74L-38 0', cream, 7) + bead(0, -112, 17, cream) +
  disc(0, -112, 11, '#ffe08a'), x, y, { size })
const hay = (x, y, size) => place(oval(0, 2, 52, 8, '#1d3b1a', { see: 0.16 }) + solid(egg(14, -34, 38, 34), '#edb84c') +
  solid(egg(-8, -34, 34), '#ffd978', rows([22, 13, 5], r => disc(-8, -34, r, 'none', { line: '#e8b040', width: 3.5 }))), x, y, { size })
const scarecrow = (x, y, size) => place(rod('M0 4V-90M-54 -74H54', timber, 9) +
  solid(rounded(8, [-50, -88], [50, -88], [50, -62], [26, -58], [30, -14], [-30, -14], [-26, -58], [-50, -62]), '#5c9cf0',
    box(-12, -40, 24, 22, 4, '#ffd45e')) + solid(egg(0, -112, 26, 25), '#ffe3b8') +
  both(s => stroke(`M${s * 10 - 5} -114q5 -6 10 0`, '#7a4a3a', 3.5) + disc(s * 16, -106, 4, '#ff9f8a')) +
  stroke('M-7 -103q7 7 14 0', '#7a4a3a', 3.5) + solid('M-42 -126Q0 -142 42 -126Q30 -134 22 -136L10 -166L-22 -136Q-34 -134 -42 -126Z', '#e0a04c'),
  x, y, { size })
const bulbs = ['#ffe27a', '#ff9fc0', '#8fe0ff']
/** A string of coloured lamps from tree to tree. */
const lights = (...trees) => rows(trees.slice(1), (x, y, i) => {
  const [x0, y0] = trees[i], sag = 60
  const lamp = k => {
    const t = (k + 0.5) / 5, at = [x0 + (x - x0) * t, y0 + (y - y0) * t + 2 * sag * t * (1 - t) + 8]
    return disc(...at, 20, glow(lighter(bulbs[k % 3], 0.4))) + disc(...at, 6, bulbs[k % 3])
  }
  return stroke(`M${x0} ${y0}Q${(x0 + x) / 2} ${(y0 + y) / 2 + sag} ${x} ${y}`, '#5a5286', 3) + several(5, lamp)
})
const campfire = (x, y, size) => place(disc(0, -20, 130, glow('#ffcf7a'), { see: 0.8 }) +
  rod('M-34 0L26 -14M34 0L-26 -14', '#a8714e', 14) + solid('M0 -78Q34 -44 28 -18Q14 0 0 -2Q-14 0 -28 -18Q-26 -34 -12 -44Q-10 -60 0 -78Z',
    '#ff9a3c', solid('M2 -44Q18 -24 12 -10Q0 0 -12 -10Q-12 -24 2 -44Z', '#ffe27a')), x, y, { size })
const cabin = (x, y, size) => place(solid(slab(-84, -92, 84, 2, 8), '#c08a5e',
    stroke('M-88 -70H88M-88 -46H88M-88 -22H88', '#a8724a', 5)) + block(40, -172, 22, 50, 5, '#9f8fb8') +
  solid(rounded(10, [-108, -84], [0, -166], [108, -84]), '#5f76c9') + solid('M-20 2V-44A20 20 0 0 1 20 -44V2Z', '#7f4f3a') +
  both(s => disc(s * 52, -48, 44, glow('#fff0a0')) + block(s * 52 - 17, -64, 34, 32, 7, '#ffe88a') +
    stroke(`M${s * 52} -64v32M${s * 52 - 17} -48h34`, '#a8724a', 4)), x, y, { size })

export const garden = heaven(110, 'day') + grass(90, greens.far) + thicket(100, '#a5dc8c', '#bce6a0') + fence(330, 126, 32) +
  washing(620, 980, 130, 5) + oval(560, 404, 430, 84, '#eed29c') + oval(560, 398, 424, 80, '#fdeec6') + treeHouse(140, 420, 1.25) +
  bush(470, 150, 0.9, { dots: '#ff8fb5' }) + posy(60, 560, 1.5) + posy(970, 570, 1.4, 2)

export const glade = heaven(230, 'morning') + rows([[120, 250, 1.7], [420, 240, 1.4], [560, 244, 1.7], [800, 240, 1.5], [960, 250, 1.8]],
  (x, y, size, i) => tree(x, y, size, i % 2 ? '#a5dc8c' : '#bce6a0')) + grass(236, greens.far) +
  several(14, i => bush(i * 80, 250, 0.95, { leaves: i % 3 ? '#a5dc8c' : '#bce6a0' })) + fence(300, 282, 34) +
  washing(610, 900, 268, 5) + treeHouse(150, 430, 1.15)

const nearBushes = leaves => both(s => bush(512 + s * 500, 620, 2.2, { leaves, dots: white }))
const logs = (x, y) => rows([[-44, 0], [0, 0], [44, 0], [-22, -36], [22, -36]], (dx, dy) =>
  solid(egg(x + dx, y + dy - 22, 23), '#e8b57e', disc(x + dx, y + dy - 22, 11, 'none', { line: '#c98f58', width: 3 })))
const sunflowers = rows([[30, 300], [64, 292], [98, 304], [870, 440], [906, 430], [944, 442], [982, 430], [1016, 442]], (x, y, i) =>
  place(stalk(30), x, y, { size: 1.5 }) + icon('sunflower', x, y - 50, 44 + i % 3 * 5, { turn: i * 40 }))
/** Deep blue, but as clear as by day. */
const atNight = drawing => recoloured(drawing, colour => mix(colour, '#2f55b5', 0.42))

// Each has its backdrop, and what stands before the things: [drawing, x, y], placed as HideSearch.cpp has them.
export const places = [
  { bar: ['i', '#ffc15e'], back: heaven(120, 'morning') + grass(110, greens.far) + thicket(124, '#9ad884', '#b4e298') + fence(340, 150, 32) +
      way('M200 260Q200 370 420 420T1060 330', '#fdeec6') + house(190, 262, 1.32) + washing(370, 690, 112, 5) +
        tree(800, 250, 2.1, '#ffb0c8') + flowerBed(70, 290) +
      pond(250, 474, 0.95) + place(icon('duck', 0, 0, 46), 220, 456) + flowerBed(760, 490) + nearBushes(),
    a: [bush(630, 410, 1.1, { dots: white }) + several(3, i => tulip(520 + i * 26, 410, 1.1)), 571.5, 364.5],
    b: [bush(476, 348, 0.9, { dots: '#ffb9d2' }), 483.5, 318] },
  { bar: ['b', '#ff9a6a'], back: heaven(120, 'evening') + grass(110, ['#f5dc8a', '#dfbd62']) + thicket(124, '#f5b860', '#f59a78') +
      way('M150 260Q170 350 420 350T1060 290', '#fff0c8') + windmill(330, 200, 0.95) + barn(140, 262, 1.3) +
        tree(480, 200, 1.4, '#ff9a4a') +
      scarecrow(770, 250, 1.05) + tree(880, 200, 1.6, '#f5734f') + hay(960, 330, 1) + hay(40, 470, 1.1) + fence(860, 446, 7, 1.2) +
        sunflowers + nearBushes('#e8a040') +
      rows([[270, 420], [640, 300], [300, 480], [560, 470]], (x, y, i) =>
        icon(i % 2 ? 'fallen-leaf' : 'maple-leaf', x, y, 28, { turn: i * 70 })),
    a: [logs(420, 440), 493, 372.5] },
  { bar: ['c', '#7f8fe8'], back: sky(1024, 150, skies.night) + stars(1024, 90, 30) + moon(707, 30, 24) +
    atNight(mountain(180, 110, 0.6) + mountain(860, 110, 0.5) +
      grass(100, ['#86e8bd', '#57cf9c']) + way('M-40 400Q150 380 300 430T700 400T1060 330', '#dccbff') +
      several(19, i => fir(i * 57, 122 + i % 2 * 10, 0.8 + i % 3 * 0.1, { leaves: '#6fdcae' })) +
      rows([[30, 236], [520, 190], [1000, 200], [790, 180]], (x, y) => fir(x, y, 1.4)) +
        solid(slab(296, 214, 392, 262, 14), '#b9835a') +
      oval(344, 216, 48, 12, '#f0cf9c') + pond(860, 466, 0.9) + nearBushes('#45ab6b')) +
      cabin(160, 236, 0.9) + lights([240, 120], [520, 86], [790, 70], [1010, 90]) + campfire(250, 372, 0.9) +
      rows([[90, 300], [460, 240], [600, 430], [730, 240], [960, 300], [380, 470], [840, 380]],
        (x, y) => disc(x, y, 18, glow('#f4ffa0')) + disc(x, y, 4, '#fdffc9')),
    a: [atNight(rock(420, 340, 1.6) + bush(470, 346, 0.7)), 430.5, 305], b: [atNight(bush(637, 280, 0.9, { dots: '#f4574f' })), 637, 246] },
]
export const bar = colour => block(100, 4, 824, 130, 40, colour) + box(112, 13, 800, 120, 32, '#fffaf0')
