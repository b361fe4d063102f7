// The tow truck's two maps, and his garage. Roads lie a little below the middles of their tiles, where the wheels are.
import {
  bead, bench, both, box, bush, cream, disc, down, egg, fence, fir, glow, gold, greens, hedge, hill, icon, lawn, lilyPad, millTower,
  mountain, place, pond, posy, reeds, rod, rounded, rows, school, several, shade, shadow, shape, shop, sky, skyline, slab, solid, spares,
  stroke, townHouse, tree, white, within,
} from '../../../kit.mjs'

const column = c => 97 + 60 * c, [top, low] = [164, 566], half = 29, blue = '#2fa3d6'
const ring = middle => `${slab(column(0), top, column(14), low, 40)}M${column(0)} ${middle}H${column(14)}`
const dashed = (d, colour) => stroke(d, colour, 4).replace('<path', '<path stroke-dasharray="14 20"')
/** What lies between four roads. */
const plot = (from, to, upper, lower, edge, colour, ...marks) => {
  const outline = slab(column(from) + half, upper + half, column(to) - half, lower - half, 26)
  return place(stroke(outline, shade(edge, 0.35), 8), 0, 4) + shape(outline, colour) + within(outline, marks.join('')) +
  stroke(outline, edge, 8)
}

export const depot = (x, y, size) => place(shadow(0, 0, 110) + solid(slab(-92, -104, 92, 0, 8, 2), '#fff3dc', box(-92, -30, 184, 30, 0, blue)) +
  solid('M-104 -96Q0 -160 104 -96V-84H-104Z', blue) + solid(slab(-60, -84, 60, 0, 16, 0), gold, spares.warning(-64, -84, 130, 12)) +
  box(-50, -70, 100, 70, 8, down('#5a4a8a', '#9a86c8')) + disc(0, -50, 36, glow('#fff0b0')) + place(spares.hook(16), 0, -70, { size: 0.5 }) +
  solid(egg(0, -118, 23), white) + icon('wrench', 0, -118, 32) + both(s => bead(s * 76, -62, 8, '#ffa826')), x, y, { size })

// ---- the city
const zebra = (x, y, turn) => place(box(-20, -25, 40, 50, 0, '#b4b8e8') + several(4, i => box(-17, i * 12 - 22, 34, 8, 3, white)), x, y,
  { turn })
const cityRoads = `${ring(365)}M${column(5)} ${top}V${low}M${column(10)} 365V${low}`
const paving = colour => stroke(several(24, i => `M${i * 44} 180l-60 380`) + several(16, i => `M0 ${190 + i * 24}H1024`), colour, 2)
const terrace = ['#ffb98a', '#a8dcff', '#ffc2d6', '#bfe8a8', '#d6ccff', '#ffe08a'], roofs = ['#ff7b6b', '#5c9cf0', '#b07be0']
const cityMap = sky(1024, 130) + skyline(1024, 110, { tall: 90 }) + box(0, 104, 1024, 510, 0, down('#aae37c', '#86d162')) +
  several(14, i => i % 4 === 2 ? tree(i * 76 + 18, 128, 0.9) : townHouse(i * 76 + 18, 126, 0.5,
    { colour: terrace[i % 6], tiles: roofs[i % 3] })) +
  stroke(cityRoads, '#fff0d4', 82) + stroke(cityRoads, '#b4b8e8', 62) + dashed(cityRoads, '#fff3c4') +
  plot(0, 5, top, 365, cream, '#ffd9b8', paving('#f7c49c')) + plot(5, 14, top, 365, cream, '#ffe9a8', paving('#f5d788')) +
  plot(0, 5, 365, low, cream, '#bfe3f7', paving('#a8d4f0')) +
  plot(5, 10, 365, low, cream, '#9fdf72', lawn(10, { x: 430, y: 410, w: 240, h: 120 })) +
  plot(10, 14, 365, low, cream, '#8fd86a') + box(204, 516, 90, 28, 0, '#b4b8e8') +
  rows([[340, 365, 0], [456, 365, 0], [397, 290, 90], [697, 440, 90], [620, top, 0], [97, 440, 90], [937, 280, 90], [780, low, 0]], zebra) +
  rows([210, 320, 430, 540, 640], (y, i) => both(s => tree(512 + s * 492, y + s * 14, 1.05, (i + s) % 2 ? '#5cc24f' : '#ffa9c6'))) +
  hedge(90, 630, 12, 0.6, { dots: '#ffe08a' })
export const city = {
  map: cityMap,
  buildings: [
    [244, 202, townHouse(222, 326, 0.72, { colour: '#ffc2d6' }) + shop(316, 330, 0.6, { colour: '#5cc9a8', sells: 'red-apple' }) +
      bush(150, 330, 0.5, { dots: white })],
    [666, 199, school(524, 330, 0.68) + townHouse(676, 328, 0.74, { colour: '#d6ccff', tiles: '#8f7be0' }) + shop(774, 330, 0.7) +
      icon('ice-cream', 884, 312, 40)],
    [249, 430, depot(249, 524, 0.92) + spares.cone(148, 530, 0.4)],
    [553, 426, icon('circus-tent', 556, 464, 136) + tree(456, 500, 0.95) + bush(644, 528, 0.5, { dots: '#ff8fa8' })],
    [810, 450, pond(814, 482, 0.66) + tree(750, 452, 0.75, '#ffa9c6') + bench(866, 432, 0.6) + posy(750, 528, 0.7)],
  ],
  ornaments: ['tree', 'flag', 'tree', 'balloon', 'tree', 'fountain', 'duck', 'pinwheel', 'tulips', 'tyre', 'pinwheel'],
}

// ---- the riverside, with sandy lanes
const lanes = `${ring(340)}M${column(9)} ${top}V${low}M${column(3)} 340V${low}`, sand = '#f7dcab'
const stream = 'M-20 250Q120 228 260 246T540 246T800 244T1050 250'
const furrows = (colour, crop, x, count) => several(3, row => stroke(`M${x - 20} ${436 + row * 38}h${count * 34}`, colour, 14) +
  several(count, i => icon(crop, x + i * 34, 426 + row * 38, 30)))
const bridge = x => box(x - 34, 200, 68, 94, 6, '#d9a066') + several(7, i => box(x - 32, 202 + i * 13, 64, 10, 3, '#f0c088'))
const railings = x => both(s => rod(`M${x + s * 36} 198v92`, '#ff7b6b', 8) + rows([198, 244, 290], y => bead(x + s * 36, y, 7, white)))
const riverMap = sky(1024, 130) + rows([[180, 0.6], [620, 0.75], [800, 0.55]], (x, size) => mountain(x, 116, size)) +
  hill(1024, 200, 92, greens.far, { swing: 12, waves: 3 }) + box(0, 118, 1024, 496, 0, down('#aae37c', '#7fce5c')) +
  lawn(50, { y: 130, w: 1024, h: 480 }) + several(9, i => fir(i * 124 + i % 3 * 20, 126, 0.55 + i % 2 * 0.2)) + fence(690, 128, 12, 0.6) +
  stroke(stream, '#fdeab8', 100) + stroke(stream, '#4fb8f0', 86) + stroke(stream, '#74cdf5', 54) +
  several(16, i => stroke(`M${i * 66} ${228 + i * 17 % 44}q7 6 14 0q7 6 14 0`, white, 3, 0.7)) +
  stroke(lanes, '#dcb47c', 64) + stroke(lanes, sand, 56) + dashed(lanes, '#fff6e0') + rows([0, 9, 14], c => bridge(column(c))) +
  railings(column(0)) + railings(column(14)) + plot(0, 3, 340, low, '#8fd36a', '#c9935f', furrows('#b07a4c', 'carrot', 152, 3)) +
  plot(3, 9, 340, low, '#8fd36a', '#b9e884', box(520, 360, 100, 190, 0, '#ffe08a'), furrows('#f5c85c', 'sunflower', 548, 2)) +
  plot(9, 14, 340, low, '#8fd36a', '#a2df72') + box(742, 516, 86, 32, 0, sand) +
  rows([190, 380, 480, 590], y => both(s => fir(512 + s * 492, y + s * 10, 0.95))) + hedge(90, 632, 12, 0.6, { dots: '#ff8fa8' })
const barn = (x, y) => place(shadow(0, 0, 70) + solid(rounded(6, [-60, 0], [-60, -66], [-38, -102], [0, -120], [38, -102], [60, -66], [60, 0]),
  '#f7705c') + rod('M-66 -60L-40 -104L0 -123L40 -104L66 -60', cream, 9) + stroke('M-28 -2V-56H28V-2ZL28 -56M-28 -56L28 -2', cream, 5) +
  bead(0, -84, 12, '#ffe08a'), x, y)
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
