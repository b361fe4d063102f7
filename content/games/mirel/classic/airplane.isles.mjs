// What the plane flies past: islands that float over a sea of clouds, late in the afternoon.
import {
  airBalloon, arch, block, both, box, bush, cloud, cream, disc, door, down, egg, fir, glow, gold, house, lighter, lighthouse, mix, oval,
  place, plump, puffs, recoloured, rod, rounded, rows, several, shade, shape, sky, slab, solid, star, stroke, tree, wall, white, windmill,
  wood,
} from '../../../kit.mjs'

const hazy = (drawing, share) => recoloured(drawing, colour => mix(colour, '#cfe0fa', share))
const stone = '#d9a8b8', turf = '#8fdc78'

/** 300 points wide; what is `onIt` stands on the origin's line. */
export const isle = (...onIt) =>
  solid(rounded(16, [-146, 4], [146, 4], [118, 62], [78, 70], [50, 122], [20, 116], [-8, 164], [-48, 100], [-84, 104], [-108, 54], [-128, 50]), stone,
    shape('M50 0L30 80L-8 170H160V0Z', shade(stone, 0.3), { see: 0.6 }),
    stroke('M-110 52Q-40 70 10 58M-50 98Q0 108 60 88', lighter(stone, 0.4), 5)) +
  stroke('M-104 20q-10 30 0 50t-4 36M96 20q10 24 0 50', '#6cc27a', 5) +
  plump(`M-154 8Q-150 -14 0 -14T154 8${several(7, i => `q-22 ${26 + i % 3 * 8} -44 0`)}Z`, turf) + onIt.join('')
const waterfall = (x, long) => oval(x - 14, -2, 40, 7, '#8fe0fa') + box(x - 17, -2, 34, long, 12, down('#8fe0fa', '#e2f7ff', white)) +
  stroke(`M${x - 7} 20v46m14 -16v60m-12 14v40`, white, 4, 0.8) + cloud(x, long, 0.5)
const ropeBridge = (from, to, y) => stroke(`M${from} ${y - 22}Q${(from + to) / 2} ${y + 34} ${to} ${y - 22}`, '#c9935e', 3) +
  several(11, i => {
    const t = i / 10, [x, low] = [from + (to - from) * t, y + 112 * t * (1 - t)]
    return stroke(`M${x} ${low}v-22`, '#c9935e', 2) + block(x - 8, low, 16, 8, 3, wood, 2)
  })
export const windsock = rod('M0 0V-110', white, 6) +
  solid('M2 -112L76 -98V-84L2 -80Z', white, rows([2, 32, 62], x => box(x, -116, 15, 40, 0, '#ff7b5c')))
export const hangar = solid('M-100 0Q-104 -124 0 -124T100 0Z', '#7fc4f5', stroke('M-84 0Q-86 -108 0 -108T84 0', white, 6)) +
  arch(116, 84, down('#5f6fc0', '#8f9ce0')) + star(0, -98, 10, gold)
export const tower = wall(46, 130, cream) + solid(rounded(8, [-46, -176], [46, -176], [34, -126], [-34, -126]), '#bfefff',
  stroke('M-14 -180V-120M14 -180V-120', white, 4)) + solid('M-54 -174Q0 -216 54 -174Z', '#ff7b6b') + door(24, 40, '#ff7b6b')
const airship = both(s => solid(rounded(8, [70, 0], [112, s * 52], [136, s * 52], [124, 0]), '#ff9fb8')) +
  stroke('M-40 30L-26 66M40 30L26 66', '#a8806e', 3) +
  solid(slab(-40, 60, 40, 86, 6, 16), wood, rows([-20, 0, 20], x => disc(x, 72, 5, white))) +
  solid(egg(0, 0, 116, 48), cream, stroke('M-120 0H120M-116 -4Q0 -62 116 -4M-116 4Q0 62 116 4', '#ff9fb8', 11))
const geese = (x, y) => stroke(rows([[0, 0], [30, -16], [34, 18], [62, -30], [68, 34]], (dx, dy) =>
  `M${x + dx - 12} ${y + dy}q7 -8 12 2q5 -10 12 -2`), white, 3, 0.8)

/** Billows from left to right, which join themselves every 2048 points. */
const billows = (y, r, count, colours) => shape(puffs(Array.from({ length: count + 1 }, (_, i) =>
  [i * 2048 / count, y - i % count * 7 % 5 * r * 0.14, r * (0.8 + i % count * 3 % 4 * 0.12)])), down(...colours))
const thunderhead = (x, size) => place(shape(puffs([[-170, -40, 80], [-96, -130, 84], [-10, -220, 92], [84, -150, 80], [160, -60, 86],
  [0, -60, 130]]),
  down('#f3f0ff', '#e0d8fa', '#ffd9dc'), { see: 0.55 }), x, 520, { size })

export const heights = sky(2048, 614, ['#3f9cf0', '#7fbffa', '#d0cdfa', '#ffd6c4', '#ffe9b8']) +
  disc(420, 470, 300, glow('#fff3c4')) + rows([[820, 1.2], [1400, 0.9], [1780, 1.3]], thunderhead) +
  hazy(rows([[110, 400, 0.34], [620, 190, 0.3], [1160, 400, 0.36], [1900, 170, 0.3]], (x, y, size) =>
    place(isle(tree(-50, 0, 1.3), fir(50, 0, 1.5)), x, y, { size })), 0.6) + geese(880, 140) + geese(1560, 130) +
  billows(540, 66, 24, ['#ffe9e0', '#f0c9e8']) +
  hazy(place(airship, 1230, 170, { size: 0.85 }) + airBalloon(1990, 400, 0.5) +
    place(isle(waterfall(70, 250), windmill(-40, 0, 0.95), tree(-116, 2, 0.7, '#ffb9d2'), bush(116, 2, 0.5)), 760, 330, { size: 0.9 }) +
    ropeBridge(1490, 1650, 372) + place(isle(place(hangar, -30, 0, { size: 0.8 }), place(windsock, 80, 0, { size: 0.8 })),
      1390, 374, { size: 0.74 }) +
    place(isle(waterfall(-60, 200), house(10, 0, 0.62, { tiles: '#ff9d8f' }), tree(104, 2, 0.9), fir(-104, 0, 0.7)), 1760, 372, { size: 0.8 }),
    0.28) +
  billows(596, 60, 28, [white, '#e0d4fa']) +
  hazy(rows([[230, lighthouse(0, 0, 0.9) + bush(70, 2, 0.7)], [1060, tree(-50, 0, 1.2, '#ffb9d2') + house(50, 0, 0.5, { tiles: '#8fc8f5' })]],
    (x, onIt) => place(isle(onIt), x, 540, { size: 0.76 })), 0.15) + billows(650, 56, 26, [white, '#f3eeff'])
