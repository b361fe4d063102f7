// The princess song's palace: its towers, its ballroom, and the long way that leads to it.
import {
  arch, around, bead, block, blossom, both, box, bush, cloud, disc, down, egg, flag, glow, gold, greens, heart, hedge, hill, lighter, oval,
  place, plump, rainbow, rod, rounded, rows, several, shade, shape, skies, sky, slab, solid, spire, stroke, tree, twinkle, wall, white,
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
const fountain = (x, y) => place(both(s => rod(`M0 -70Q${s * 30} -130 ${s * 52} -34`, '#d4f2ff', 7)) + rod('M0 -20V-66', '#fff0f5', 14) +
  solid('M-32 -70H32Q28 -50 0 -50Q-28 -50 -32 -70Z', '#fff0f5') + solid(slab(-76, -30, 76, 0, 6, 20), '#e2d4fa', heart(0, -15, 9, rose)), x, y)
const coach = (x, y) => place(solid(egg(0, -62, 56, 46), '#ffc4dc') + place(arch(38, 52, '#b9a4f5', { line: gold, width: 4 }), 0, -38) +
  place(crown, 0, -104, { size: 0.5 }) + both(s => place(around(8, stroke('M0 0V-20', gold, 3)) +
    disc(0, 0, 21, 'none', { line: gold, width: 6 }), s * 44, -22)), x, y)

// Four screens of it: three paved ways between flower borders, and a red carpet for the child's racer. The lanes lie under the
// racers' feet. What crosses them leans as PrincessRace.cpp staggers the racers, 60 points a lane.
const leaning = drawing => `<g transform="translate(0 548) skewX(-33.7) translate(0 -548)">${drawing}</g>`
const chequered = x => several(16, i => several(2, j => box(x + j * 22, 228 + i * 22, 22, 22, 0, (i + j) % 2 ? white : lilac)))
const paved = y => box(0, y, 4096, 62, 0, down('#f8e2c4', '#fff1dc')) +
  leaning(several(70, n => several(2, row => box(n * 62 - 240 + row * 31, y + 5 + row * 28, 56, 24, 9, (n + row * 2) % 5 ? '#fff8ea' : '#ffe0e4'))))
const carpet = box(0, 506, 4096, 76, 0, gold) + box(0, 513, 4096, 62, 0, down('#f4577f', '#e03c6c'))
const border = (y, shift) => several(30, n => bush(n * 140 + shift, y, 0.36, { dots: n % 2 ? white : rose }) +
  place(blossom(8, [white, '#ffe680', '#ffb9d2'][n % 3]), n * 140 + shift + 70, y - 9))
const longWay = sky(4096, 220, skies.day) + rainbow(2500, 230, 210, 0.3) +
  several(11, i => cloud(120 + i * 380, 60 + i % 3 * 26, 0.55)) + hill(4096, 614, 160, greens.far, { swing: 14, waves: 7 }) +
  several(12, i => tree(90 + i * 310, 184, 1 + i % 2 * 0.2, i % 3 ? '#ffb0c8' : '#74cf62')) + hedge(0, 206, 92, 0.7, { dots: rose }) +
  box(0, 204, 4096, 410, 0, down('#b4e47c', '#8fd460')) + palace(3900, 222, 0.66) +
  rows([240, 329, 418], paved) + carpet + rows([[324, 0], [413, 50], [502, 100], [608, 20]], border) +
  leaning(box(156, 232, 14, 350, 0, white) + chequered(3562)) + rows([378, 3790], x => place(flag('#f4577f', 40), x, 234, { size: 2.4 }))
export const track = screen => place(longWay, -1024 * screen, 0) + several(4, i => place(crown, 64 + i * 256, 556, { size: 0.55, see: 0.55 })) +
  rows(screen < 3 ? [170, 510, 850] : [170, 510], x => topiary(x, 226)) + (screen % 2 ? coach : fountain)(screen < 3 ? 680 : 340, 228)
