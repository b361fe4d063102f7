// What the friends hide behind, each standing on the origin and about 110 points tall, and the gardens where they do it.
import {
  bench, block, both, bow, box, bush, cloud, disc, egg, fence, fir, flag, gold, greens, heart, hill, house, icon, lawn, mountain,
  oval, place, plump, pond, posy, rock, rod, rounded, rows, several, shade, shape, skies, sky, slab, solid, stroke, tree, tulip, white, windmill,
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
  rod('M0 -84Q0 -104 14 -108', '#4fa851', 11) + both(s => solid(egg(s * 26, -44, 36, 44), '#ff8a2e')) + solid(egg(0, -44, 27, 45), '#ff9f45'),
  place(flag('#f4574f', 20), 0, -104) + solid(rounded(8, [0, -114], [66, 0], [-66, 0]), '#3cc9a0', stroke('M-70 -20H70', '#fff6e3', 9),
    shape('M0 -66L22 2H-22Z', '#22806e')),
]
/** Alone, or with a little one beside it. */
export const counted = (kind, count, behind = '') => count === 1 ? behind + things[kind]
  : place(behind + things[kind], 22, 0) + place(things[kind], -62, 4, { size: 0.5 })

const heaven = (y, time) => sky(1024, y + 40, skies[time]) + cloud(240, y * 0.45, 0.5) + cloud(760, y * 0.35, 0.4)
const grass = (y, colours) => hill(1024, 614, y, colours, { swing: 6, waves: 1 }) + lawn(26, { x: 0, y: y + 50, w: 1024, h: 540 - y })

// A wood behind the meadow, so that even the farthest thing stands before leaves, and not before the sky.
const thicket = (y, leaves, other) => several(12, i => tree(i * 94, y - 8, 0.95 + i * 7 % 3 * 0.14, i % 2 ? leaves : other)) +
  several(14, i => bush(i * 80, y + 8, 0.95, { leaves: i % 3 ? leaves : other }))
const way = (d, colour) => stroke(d, shade(colour, 0.15), 62) + stroke(d, colour, 54)
const flowerBed = (x, y) => oval(x, y, 76, 17, '#c99a6a') + several(5, i =>
  tulip(x - 52 + i * 26, y + i % 2 * 6, 1.15, i % 2 ? gold : undefined))

export const garden = heaven(110, 'day') + grass(90, greens.far) + thicket(100, '#a5dc8c', '#bce6a0') + fence(330, 126, 26) +
  oval(560, 400, 420, 80, '#fdeec6') + tree(130, 410, 3.9) + bush(980, 230, 1.2, { dots: white }) + posy(60, 560, 1.5) + posy(970, 570, 1.4, 2)

export const glade = heaven(280, 'morning') + grass(270, greens.far) +
  rows([150, 390, 640, 880], (x, i) => i % 2 ? fir(x, 290, 1.6) : tree(x, 296, 1.9))

const nearBushes = leaves => both(s => bush(512 + s * 500, 620, 2.2, { leaves, dots: white }))
const logs = (x, y) => rows([[-44, 0], [0, 0], [44, 0], [-22, -36], [22, -36]], (dx, dy) =>
  solid(egg(x + dx, y + dy - 22, 23), '#e8b57e', disc(x + dx, y + dy - 22, 11, 'none', { line: '#c98f58', width: 3 })))

// Each has its backdrop, and what stands before the things: [drawing, x, y], placed as HideSearch.cpp has them.
export const places = [
  { bar: ['i', '#ffc15e'], back: heaven(120, 'morning') + grass(110, greens.far) + thicket(124, '#9ad884', '#b4e298') + fence(340, 160, 30) +
      way('M200 260Q200 370 420 420T1060 330', '#fdeec6') + house(200, 260, 1.25) + tree(750, 240, 1.9, '#ffb0c8') + flowerBed(70, 290) +
      bench(620, 220, 1.1) + pond(250, 470, 0.9) + flowerBed(760, 490) + nearBushes(),
    a: [bush(630, 410, 1.1, { dots: white }) + several(3, i => tulip(520 + i * 26, 410, 1.1)), 571.5, 364.5],
    b: [bush(476, 348, 0.9, { dots: '#ffb9d2' }), 483.5, 318] },
  { bar: ['b', '#ff9a6a'], back: heaven(120, 'evening') + grass(110, ['#f0e49a', '#d9cf6c']) + thicket(124, '#f5c070', '#f5a878') +
      way('M150 260Q170 350 420 350T1060 290', '#fff0c8') + windmill(150, 260, 1.2) +
    tree(470, 200, 1.5, '#ff9a4a') +
      tree(810, 210, 1.7, '#f5734f') + fence(860, 440, 7, 1.2) + nearBushes('#e8a040') +
      rows([[270, 420], [640, 300], [860, 340], [300, 480], [50, 320]], (x, y, i) =>
        icon(i % 2 ? 'fallen-leaf' : 'maple-leaf', x, y, 28, { turn: i * 70 })),
    a: [logs(420, 440), 493, 372.5] },
  { bar: ['c', '#6cc8a8'], back: heaven(110, 'day') + mountain(180, 110, 0.6) + mountain(800, 110, 0.5) +
      grass(100, ['#b9e6a8', '#8fd47c']) + way('M-40 400Q150 380 300 430T700 400T1060 330', '#ecdcb0') +
      several(19, i => fir(i * 57, 122 + i % 2 * 10, 0.8 + i % 3 * 0.1, { leaves: '#86cfa0' })) +
      rows([[40, 230], [130, 210], [520, 190], [1000, 200], [790, 180]], (x, y) => fir(x, y, 1.3)) +
        solid(slab(296, 214, 392, 262, 14), '#b9835a') +
      oval(344, 216, 48, 12, '#f0cf9c') + pond(860, 460, 0.8) + nearBushes('#45ab6b'),
    a: [rock(420, 340, 1.6) + bush(470, 346, 0.7), 430.5, 305], b: [bush(637, 280, 0.9, { dots: '#f4574f' }), 637, 246] },
]
export const bar = colour => block(100, 4, 824, 130, 40, colour) + box(112, 13, 800, 120, 32, '#fffaf0')
