// The tow truck's two maps, and his garage. Roads lie a little below the middles of their tiles, where the wheels are.
import {
  around, bead, block, both, box, bush, cloud, cream, disc, down, egg, fence, fir, glow, gold, greens, hedge, hill, icon, lawn,
  lighthouse, lilyPad, millTower, mountain, oval, place, reeds, rod, rounded, rows, sailboat, scattered, school, several, shade, shadow,
  shape, shop, sky, skyline, slab, solid, spares, stroke, sun, townHouse, tree, white, within,
} from '../../../kit.mjs'

const column = c => 97 + 60 * c, [top, low] = [164, 566], half = 29, blue = '#2fa3d6'
const ring = middle => `${slab(column(0), top, column(14), low, 40)}M${column(0)} ${middle}H${column(14)}`
const dashed = (d, colour) => stroke(d, colour, 4).replace('<path', '<path stroke-dasharray="14 20"')
/** What lies between four roads. */
const plot = (from, to, upper, lower, edge, colour, ...marks) => {
  const outline = slab(column(from) + half, upper + half, column(to) - half, lower - half, 26)
  return place(stroke(outline, shade(edge, 0.35), 8), 0, 4) + shape(outline, colour) + within(outline, marks.join('')) + stroke(outline, edge, 8)
}

export const depot = (x, y, size) => place(shadow(0, 0, 110) +
  solid(slab(-92, -104, 92, 0, 8, 2), '#fff3dc', box(-92, -30, 184, 30, 0, blue)) + solid('M-104 -96Q0 -160 104 -96V-84H-104Z', blue) +
  solid(slab(-60, -84, 60, 0, 16, 0), gold, spares.warning(-64, -84, 130, 12)) + box(-50, -70, 100, 70, 8, down('#5a4a8a', '#9a86c8')) +
  disc(0, -50, 36, glow('#fff0b0')) + place(spares.hook(16), 0, -70, { size: 0.5 }) + solid(egg(0, -118, 23), white) +
  icon('wrench', 0, -118, 32) + both(s => bead(s * 76, -62, 8, '#ffa826')), x, y, { size })

// ---- the harbour town: its roads are quays, and bridges where boats pass below
const cityRoads = `${ring(365)}M${column(5)} ${top}V${low}M${column(10)} 365V${low}`
const paving = colour => stroke(several(24, i => `M${i * 44} 180l-60 380`) + several(16, i => `M0 ${190 + i * 24}H1024`), colour, 2)
const [deep, water] = ['#35a9dc', '#5fc8ee']
const waves = (count, { x = 0, y, w, h }) => scattered(count, { x, y, w, h, seed: 8 }, (px, py) =>
  stroke(`M${px - 14} ${py}q7 -6 14 0q7 6 14 0`, white, 3.5, 0.55))
/** Of red planks, over or under the middle of a road that runs upwards, or `across`. */
const drawbridge = (x, y, across) => place(box(-34, -38, 68, 76, 5, '#d9895f') +
  several(6, i => box(-32, i * 12.6 - 37, 64, 10.6, 3, '#f2b287')) +
  both(s => rod(`M${s * 37} -44V44`, '#f7604f', 9) + rows([-44, 0, 44], y => bead(s * 37, y, 7.5, white))), x, y,
  { turn: across ? 90 : 0 })
const lifebuoy = (x, y, r) => place(disc(0, 0, r, 'none', { line: white, width: r * 0.62 }) +
  around(4, stroke(`M${-r * 0.34} ${-r * 0.94}Q0 ${-r * 1.06} ${r * 0.34} ${-r * 0.94}`, '#f7604f', r * 0.62)), x, y)
const steamer = (x, y, size) => place(oval(0, 4, 128, 12, deep, { see: 0.6 }) + block(26, -124, 30, 56, 5, '#f7604f') +
  box(26, -108, 30, 12, 0, white) + rows([[50, -142, 12], [70, -160, 17]], (dx, dy, r) => disc(dx, dy, r, white, { see: 0.9 })) +
  solid(slab(-52, -76, 78, -30, 12), white, box(-60, -44, 150, 6, 0, '#7fb8f0')) +
  several(4, i => bead(-34 + i * 30, -59, 8, '#ffd45e')) +
  rows([[-98, -58, '#ffc23e'], [-98, -36, '#62c9a4'], [-70, -36, '#ff8fb0']], (dx, dy, colour) => block(dx, dy - 4, 27, 21, 4, colour)) +
  solid('M-122 -26Q-60 -18 118 -26Q112 2 92 10Q0 14 -94 10Q-116 2 -122 -26Z', '#4a6fd0', box(-130, -2, 260, 16, 0, '#f7604f')) +
  stroke('M-124 8q10 -8 20 0t20 0t20 0t20 0t20 0t20 0t20 0t20 0t20 0t20 0t20 0t20 0', white, 5, 0.9), x, y, { size })
const jetty = (x, y, w) => rows([0, 0.5, 1], at => block(x + at * (w - 8), y, 8, 18, 3, '#a86f45')) +
  block(x - 4, y - 8, w + 8, 14, 4, '#e0a871')
const cityMap = sky(1024, 90, ['#7fcbfa', '#d5f0ff', '#fff3dc']) + skyline(1024, 74, { tall: 70 }) +
  hill(1024, 120, 66, ['#bfe6a8', '#a5d98f'], { swing: 5, waves: 3 }) + box(0, 76, 1024, 538, 0, down('#8adcf5', water, deep)) +
  waves(60, { y: 90, w: 1024, h: 510 }) + rows([[660, 116, 0.5, '#ff9a3c'], [770, 112, 0.42, '#f7604f']], (x, y, size, colour) =>
    sailboat(x, y, size, colour)) + lighthouse(884, 122, 0.62) + place(stroke(cityRoads, '#b98f66', 84), 0, 11) +
  stroke(cityRoads, '#fff0d4', 84) + stroke(cityRoads, '#c3c4ea', 62) + dashed(cityRoads, white) +
  plot(0, 5, top, 365, cream, '#ffd9b8', paving('#f7c49c')) + plot(5, 14, top, 365, cream, '#ffe9a8', paving('#f5d788')) +
  plot(0, 5, 365, low, cream, '#d9e4fb', paving('#c3d2f5')) + box(204, 516, 90, 28, 0, '#c3c4ea') +
  plot(5, 10, 365, low, cream, water, box(420, 390, 260, 22, 0, deep), waves(9, { x: 440, y: 420, w: 210, h: 110 })) +
  plot(10, 14, 365, low, cream, water, box(690, 390, 260, 22, 0, deep), waves(9, { x: 730, y: 420, w: 180, h: 110 })) +
  drawbridge(column(10), 466) + drawbridge(column(14), 466) + drawbridge(817, low, true) + drawbridge(547, low, true) +
  rows([[22, 230], [18, 470], [1004, 300], [1000, 560]], (x, y) => lifebuoy(x, y, 13) +
    stroke(`M${x - 20} ${y + 20}q10 -7 20 0t20 0`, white, 3, 0.7)) + sailboat(1000, 440, 0.5, '#b07be0') + sailboat(24, 370, 0.5, '#5cc9a8')
/** The quay by the garage, seen from the side; its yard begins 384 below the top. */
export const quay = colours => sky(1024, 300, colours) + sun(140, 84, 40) + cloud(330, 70, 0.7) + cloud(700, 96, 0.9) +
  skyline(1024, 236, { tall: 80 }) + hill(1024, 260, 226, ['#bfe6a8', '#a5d98f'], { swing: 6, waves: 3 }) +
  box(0, 236, 1024, 150, 0, down('#8adcf5', water, deep)) + waves(26, { y: 256, w: 1024, h: 90 }) + lighthouse(70, 262, 0.9) +
  sailboat(250, 300, 0.8, '#ff9a3c') + steamer(480, 344, 1.05) + box(0, 350, 1024, 40, 0, down('#fff3dc', '#f2d9b0')) +
  several(9, i => rod(`M${i * 128 + 20} 356v-22`, '#8f84b8', 13) + bead(i * 128 + 20, 330, 11, '#a79cd0')) +
  box(0, 384, 1024, 230, 0, down('#b7b8e4', '#9fa0d2')) + block(-8, 380, 1040, 12, 0, cream)
export const city = {
  map: cityMap,
  buildings: [
    [244, 202, townHouse(214, 326, 0.74, { colour: '#ffc2d6', tiles: '#5c9cf0' }) +
      shop(312, 330, 0.62, { colour: '#5cc9a8', sells: 'fish' }) +
      bush(146, 330, 0.5, { dots: white })],
    [666, 199, school(532, 330, 0.68, { walls: '#fff6e3', tiles: '#f7785c' }) +
      townHouse(676, 328, 0.74, { colour: '#d6ccff', tiles: '#5c9cf0' }) +
      shop(774, 330, 0.7, { sells: 'soft-ice-cream' }) + block(862, 322, 44, 14, 5, '#e8e0f5') + icon('anchor', 884, 302, 42)],
    [249, 430, depot(249, 524, 0.92) + spares.cone(148, 530, 0.4)],
    [553, 426, steamer(548, 504, 0.84)],
    [810, 450, jetty(742, 478, 104) + rows([[748, 446, '#ff8fb0'], [818, 450, '#62c9a4']], (x, y, colour) =>
      block(x, y, 26, 22, 5, colour))],
  ],
  ornaments: ['tree', 'flag', 'tree', 'balloon', 'tree', 'gull', 'boat', 'gull', 'flag', 'tyre', 'pinwheel'],
}

// ---- the riverside, with sandy lanes
const lanes = `${ring(340)}M${column(9)} ${top}V${low}M${column(3)} 340V${low}`, sand = '#f7dcab'
const stream = 'M-20 250Q120 228 260 246T540 246T800 244T1050 250'
/** The earth lies before what grows in it. */
const furrows = (colour, crop, x, count, y, turn = 0) => several(3, row => several(count, i => icon(crop, x + i * 34, y + row * 38, 30, { turn })) +
  stroke(`M${x - 20} ${436 + row * 38}h${count * 34}`, colour, 14))
const bridge = x => box(x - 34, 200, 68, 94, 6, '#d9a066') + several(7, i => box(x - 32, 202 + i * 13, 64, 10, 3, '#f0c088'))
const railings = x => both(s => rod(`M${x + s * 36} 198v92`, '#ff7b6b', 8) + rows([198, 244, 290], y => bead(x + s * 36, y, 7, white)))
const riverMap = sky(1024, 130) + rows([[180, 0.6], [620, 0.75], [800, 0.55]], (x, size) => mountain(x, 116, size)) +
  hill(1024, 200, 92, greens.far, { swing: 12, waves: 3 }) + box(0, 118, 1024, 496, 0, down('#aae37c', '#7fce5c')) +
  lawn(50, { y: 130, w: 1024, h: 480 }) + several(9, i => fir(i * 124 + i % 3 * 20, 126, 0.55 + i % 2 * 0.2)) + fence(690, 128, 12, 0.6) +
  stroke(stream, '#fdeab8', 100) + stroke(stream, '#4fb8f0', 86) + stroke(stream, '#74cdf5', 54) +
  several(16, i => stroke(`M${i * 66} ${228 + i * 17 % 44}q7 6 14 0q7 6 14 0`, white, 3, 0.7)) +
  stroke(lanes, '#dcb47c', 64) + stroke(lanes, sand, 56) + dashed(lanes, '#fff6e0') + rows([0, 9, 14], c => bridge(column(c))) +
  railings(column(0)) + railings(column(14)) + plot(0, 3, 340, low, '#8fd36a', '#c9935f', furrows('#b07a4c', 'carrot', 152, 3, 423, -45)) +
  plot(3, 9, 340, low, '#8fd36a', '#b9e884', box(520, 360, 100, 190, 0, '#ffe08a'), furrows('#f5c85c', 'sunflower', 548, 2, 416)) +
  plot(9, 14, 340, low, '#8fd36a', '#a2df72') + box(742, 516, 86, 32, 0, sand) +
  rows([190, 380, 480, 590], y => both(s => fir(512 + s * 492, y + s * 10, 0.95))) + hedge(90, 632, 12, 0.6, { dots: '#ff8fa8' })
const barn = (x, y) => place(shadow(0, 0, 70) + solid(rounded(6, [-60, 0], [-60, -66], [-38, -102], [0, -120], [38, -102], [60, -66],
      [60, 0]), '#f7705c') + rod('M-66 -60L-40 -104L0 -123L40 -104L66 -60', cream, 9) +
  stroke('M-28 -2V-56H28V-2ZL28 -56M-28 -56L28 -2', cream, 5) + bead(0, -84, 12, '#ffe08a'), x, y)
export const river = {
  map: riverMap,
  buildings: [
    [364, 209, rows([[156, 300], [330, 302], [570, 298]], (x, y) => reeds(x, y, 0.9)) + lilyPad(330, 244, 1.4) + icon('frog', 330, 230, 30) +
      icon('swan', 540, 240, 52)],
    [781, 212, reeds(880, 300, 0.9) + lilyPad(872, 240, 1.2) + bush(790, 308, 0.45, { dots: white })],
    [633, 209, railings(column(9))],
    [192, 419, fence(146, 538, 6, 0.6)],
    [462, 410, barn(376, 506) + place(millTower, 500, 490, { size: 0.8 }) + icon('cow', 440, 504, 58) + fence(326, 538, 14, 0.6)],
    [785, 415, depot(785, 524, 0.98) + tree(690, 420, 0.7)],
  ],
  ornaments: ['boat', 'boat', 'butterfly', 'duck', 'fish', 'bee', 'butterfly', 'tyre', 'pinwheel', 'sails', 'butterfly', 'tulips'],
}
