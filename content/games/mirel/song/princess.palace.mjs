// The princess song's palace: its towers, its ballroom, and the long way that leads to it.
import {
  arch, around, bead, block, both, box, bush, cloud, disc, down, egg, flag, glow, gold, greens, heart, hedge, hill, lighter, lilyPad,
  oval, place, plump, rainbow, rod, rounded, rows, scattered, several, shade, shape, skies, sky, slab, solid, spire, stroke, tree,
  twinkle, wall, white,
} from '../../../kit.mjs'

export const rose = '#ff8fb5', lilac = '#a98cf0'

export const crown = solid(rounded(4, [-28, 0], [-36, -36], [-16, -22], [0, -44], [16, -22], [36, -36], [28, 0]), gold) +
  rows([[-35, -36], [0, -44], [35, -36]], (x, y) => bead(x, y, 5, white)) + heart(0, -13, 8, '#f4577f')

const tower = (x, w, h, colour) => place(wall(w, h, '#fff0f5') + place(arch(w * 0.34, w * 0.5, '#b9a4f5'), 0, w * 0.85 - h) +
  place(flag(gold, 26), 0, -h - w * 0.9) + place(spire(w + 14, w, colour), 0, 4 - h), x, 0)
export const palace = (x, y, size) => place(tower(0, 76, 210, rose) + wall(280, 110, '#ffdfea') +
  several(7, i => block(i * 38 - 126, -124, 24, 22, 5, '#ffdfea', 0)) +
    both(s => tower(s * 78, 48, 150, lilac) + tower(s * 152, 58, 124, rose)) +
  arch(76, 92, white) + arch(62, 84, down('#c9a4f5', '#8f6fe8')) + heart(0, -50, 12, gold), x, y, { size })

export const park = (y, time = 'morning') => sky(1024, y + 40, skies[time]) + cloud(150, y * 0.4, 0.8) + cloud(850, y * 0.3, 0.6) +
  hill(1024, 614, y, greens.far, { swing: 12, waves: 1 })

const pillar = (x, floor) => box(x - 15, 0, 30, floor, 0, down(white, '#f3dcf5')) + block(x - 22, floor - 24, 44, 28, 6, '#ffe3a0')
export const ballroom = floor => box(0, 0, 1024, floor, 0, down('#d9c4fa', '#fbd3e6')) +
  several(5, i => place(arch(124, floor - 110, white) + place(arch(108, floor - 124, down('#8f8ae8', '#ffd0d8')), 0, -6) +
    stroke(`M0 -6V${132 - floor}M-54 -90H54`, white, 4) + twinkle(-24, -130, 8) + twinkle(28, -56, 6), 102 + i * 205, floor - 36)) +
  box(0, floor, 1024, 614 - floor, 0, down('#f7d9e8', '#fff3f6')) +
  several(5, row => several(10, i => shape(rounded(4, ...[[0, -28], [62, 0], [0, 28], [-62, 0]].map(([x, y]) =>
    [x + i * 128 - 64, y + floor + 30 + row * 60])), '#e9c4ee', { see: 0.5 }))) +
  several(6, i => pillar(i * 205, floor)) + several(8, i => plump(`M${i * 128} -4h128q-64 76 -128 0Z`, rose))

export const dais = (x, y, r, high) => oval(x, y + high, r, r / 4, shade(rose, 0.4)) +
  box(x - r, y, 2 * r, high, 0, down(rose, shade(rose, 0.4))) +
  oval(x, y, r, r / 4, lighter(rose, 0.6), { line: gold, width: 4 })

export const chandelier = isLit => (isLit ? disc(70, 74, 66, glow('#fff3a0')) : '') + stroke('M70 6V90', '#e8b040', 4) +
  rod('M30 72Q34 100 70 92Q106 100 110 72', gold, 6) + bead(70, 98, 8, '#bfe6ff') +
  rows([[30, 72], [70, 66], [110, 72]], (x, y) => block(x - 5, y - 18, 10, 20, 3, white, 1) +
    oval(x, y - 25, 5, 8, isLit ? '#ffb02e' : '#e6d4f5'))

export const beam = h => shape(`M84 100H116L186 ${h - 50}H14Z`, '#fff6b0', { see: 0.5 }) + oval(100, h - 50, 88, 26, '#fff6b0', { see: 0.8 })

const topiary = (x, y) => place(rod('M0 -20V-56', '#b9835a', 6) + solid(egg(0, -70, 26), '#5cc874', heart(0, -70, 10, '#ffd0e0')) +
  solid(rounded(5, [-18, -26], [18, -26], [13, 0], [-13, 0]), '#fff0f5'), x, y)
export const fountain = (x, y) => place(both(s => rod(`M0 -70Q${s * 30} -130 ${s * 52} -34`, '#d4f2ff', 7)) +
  rod('M0 -20V-66', '#fff0f5', 14) +
  solid('M-32 -70H32Q28 -50 0 -50Q-28 -50 -32 -70Z', '#fff0f5') +
  solid(slab(-76, -30, 76, 0, 6, 20), '#e2d4fa', heart(0, -15, 9, rose)), x, y)
const coach = (x, y) => place(solid(egg(0, -62, 56, 46), '#ffc4dc') + place(arch(38, 52, '#b9a4f5', { line: gold, width: 4 }), 0, -38) +
  place(crown, 0, -104, { size: 0.5 }) + both(s => place(around(8, stroke('M0 0V-20', gold, 3)) +
    disc(0, 0, 21, 'none', { line: gold, width: 6 }), s * 44, -22)), x, y)

export const swan = (x, y, size = 1, flip) =>
  place(oval(0, 0, 44, 7, white, { see: 0.4 }) + rod('M-20 -14Q-34 -26 -22 -44Q-16 -62 -32 -60', white, 10) +
    shape(rounded(2, [-36, -64], [-50, -55], [-35, -55]), '#ff9a4d') + disc(-30, -61, 1.8, '#54458f') +
    solid('M-32 -12Q-24 -28 6 -24Q26 -22 40 -36Q44 2 0 2Q-32 2 -32 -12Z', white, stroke('M-6 -14q14 10 28 -6', '#dcd0f5', 3)),
    x, y, { size, flip })
export const roses = (x, y, size) => bush(x, y, size, { leaves: '#58bc78' }) +
  rows([[-28, -18], [-4, -34], [8, -14], [30, -20]], (dx, dy, i) =>
    place(bead(0, 0, 8, i % 2 ? rose : '#ff6f94') + stroke('M0 0a2 2 0 0 1 3 1a4 4 0 0 1 -7 1', '#ffd9e6', 1.6),
      x + dx * size, y + dy * size, { size }))
const roseArch = x => stroke(`M${x - 54} 226V140a54 54 0 0 1 108 0V226`, white, 9) + several(9, i =>
  roses(x - 56 * Math.cos(i * Math.PI / 8), 160 - 62 * Math.sin(i * Math.PI / 8), 0.42))
const pavilion = x => place(rows([-74, -26, 26, 74], dx => block(dx - 7, -104, 14, 100, 4, white)) + block(-96, -14, 192, 16, 6, '#fff0f5') +
  solid('M-96 -102Q-90 -160 0 -164Q90 -160 96 -102Z', lilac, stroke('M-40 -100Q-40 -150 0 -166Q40 -150 40 -100', '#d6c8fa', 4)) +
  several(8, i => disc(i * 24 - 84, -102, 12, i % 2 ? white : rose)), x, 226)
const pennant = (x, colour) => rod(`M${x} 236V112`, gold, 6) + bead(x, 106, 7, gold) +
  solid(rounded(4, [x - 22, 118], [x + 22, 118], [x + 22, 190], [x, 174], [x - 22, 190]), colour) + place(crown, x, 156, { size: 0.42 })
const balustrade = (from, to, y, size = 1) => several(Math.round((to - from) / 26 / size), i =>
  place(shape('M-4 -34H4Q2 -26 7 -16Q9 -8 4 -4H-4Q-9 -8 -7 -16Q-2 -26 -4 -34Z', down(white, '#e6d8f7')), from + (i + 0.5) * 26 * size, y, { size })) +
  block(from, y - 42 * size, to - from, 11 * size, 4, '#fff6fa') + block(from, y - 6 * size, to - from, 10 * size, 3, '#e6d8f7')

// Four screens of it: out of the rose garden, over the swans' bridge, past the coach and up to the palace. The racers run on one
// marble promenade, the child's on a red carpet. What crosses it leans as PrincessRace.cpp staggers them, 60 points a lane.
const leaning = drawing => `<g transform="translate(0 548) skewX(-33.7) translate(0 -548)">${drawing}</g>`
const chequered = x => several(16, i => several(2, j => box(x + j * 22, 234 + i * 22, 22, 22, 0, (i + j) % 2 ? white : lilac)))
const rosette = colour => disc(0, 0, 190, '#fffafc', { line: '#f7d890', width: 10 }) + around(12, disc(44, -164, 8, '#f7d890')) +
  around(12, oval(0, -116, 27, 60, lighter(colour, 0.55))) + disc(0, 0, 62, lighter(colour, 0.4)) + heart(0, 0, 38, white)
const medallion = (x, colour) => `<g transform="translate(${x} 368) scale(1 .56)">${rosette(colour)}</g>`
const marble = box(0, 232, 4096, 382, 0, down('#ecdcfa', '#fff0f5')) + leaning(several(50, n => several(4, row =>
  (n + row) % 2 ? box(n * 90 - 270, 232 + row * 89, 90, 89, 0, '#d9c4f5', { see: 0.45 }) : ''))) +
  rows([[720, rose], [1536, '#6fc0f0'], [2400, lilac], [3150, rose]], medallion) +
  scattered(70, { y: 250, w: 4096, h: 240 }, (x, y, near, i) => place(oval(0, 0, 7, 4, '#ff9fc0'), x, y, { size: near, turn: i * 50 }))
const carpet = stroke(several(342, i => `M${i * 12} 502v84`), '#f0b840', 4) + box(0, 508, 4096, 72, 0, gold) +
  box(0, 513, 4096, 62, 0, down('#f4577f', '#e03c6c'))
const lake = shape('M960 240Q1000 130 1200 126H1900Q2100 130 2130 240Z', down('#b4ecfa', '#62c4f0')) +
  rows([1100, 1190, 1900, 1990], x => lilyPad(x, 168))
const gardens = sky(4096, 200, ['#9fc8fa', '#e0d8fa', '#ffe0e6']) + rainbow(2700, 200, 190, 0.3) +
  several(11, i => cloud(120 + i * 380, 50 + i % 3 * 18, 0.55)) + hill(4096, 260, 122, greens.haze, { swing: 8, waves: 9 }) +
  hill(4096, 260, 168, greens.far, { swing: 8, waves: 7 }) + lake +
  rows([60, 250, 900, 2220, 2640, 3040, 3450], (x, i) => tree(x, 204, 1.4 + i % 2 * 0.2, i % 3 ? '#ffb0c8' : '#d0b8fa')) +
  rows([[0, 21], [2120, 42]], (x, count) => hedge(x, 230, count, 0.7, { dots: rose }))
const every = (count, from, step) => Array.from({ length: count }, (_, i) => from + i * step)

export function track(screen) {
  // The renderer fails on a clipped thing far outside its picture, so each screen has only what is near it.
  const at = (xs, draw) => rows(xs, (x, i) => Math.abs(x - 512 - 1024 * screen) < 700 ? draw(x, i) : '')
  return place(gardens + at([1360, 1456, 1630], (x, i) => swan(x, 178, 0.9, i === 0)) + at([1706, 1750], x => swan(x, 180, 0.4)) +
    at([150, 560, 860, 2330, 2900], roseArch) + at([710], x => place(fountain(0, 0), x, 232, { size: 1.1 })) +
    at([2520], x => place(coach(0, 0), x, 232, { size: 1.25 })) + at([3200], pavilion) + at([2740, 3360, 3540], x => topiary(x, 232)) +
    marble + block(0, 228, 4096, 10, 0, '#fff6fa') + balustrade(1000, 2092, 232) +
    at(every(5, 1000, 273), (x, i) => pennant(x, i % 2 ? lilac : rose)) + at([3900], x => palace(x, 238, 0.68)) + carpet +
    at(every(32, 64, 128), (x, i) => i % 2 ? heart(x, 544, 11, '#ff9fb8') : place(crown, x, 556, { size: 0.55, see: 0.55 })) +
    leaning(box(156, 238, 14, 344, 0, white) + chequered(3562)) + at([378, 3790], x => place(flag('#f4577f', 40), x, 238, { size: 2.4 })) +
    box(1000, 592, 1092, 22, 0, '#62c4f0') + balustrade(1000, 2092, 622, 0.9) +
    at([...every(8, 60, 130), ...every(16, 2110, 130)], (x, i) => roses(x, 628 + i % 2 * 6, 1 + i % 3 * 0.12)), -1024 * screen, 0)
}
