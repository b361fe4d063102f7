// The princess song's palace: its towers, its ballroom, and the long way that leads to it.
import {
  arch, bead, block, both, box, bunting, bush, cloud, disc, down, each, fence, flag, glow, gold, greens, heart, hill, lawn, lighter, oval,
  place, plump, rainbow, rod, rounded, rows, several, shade, shape, skies, sky, solid, spire, stroke, tree, twinkle, wall, white,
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

// Four screens of it. The lanes lie under the racers' feet; start and finish are where the game has them.
const chequered = x => several(16, i => several(2, j => box(x + j * 22, 228 + i * 22, 22, 22, 0, (i + j) % 2 ? white : lilac)))
export const track = sky(4096, 220, skies.day) + rainbow(2500, 230, 210, 0.3) +
  several(11, i => cloud(120 + i * 380, 60 + i % 3 * 26, 0.55)) +
  hill(4096, 614, 165, greens.far, { swing: 14, waves: 7 }) +
  several(17, i => i % 3 ? tree(60 + i * 200, 204, 1 + i % 2 * 0.2, i % 2 ? '#ffb0c8' : '#74cf62') : bush(60 + i * 200, 204, 1,
    { dots: rose })) +
  palace(3840, 212, 0.62) + several(8, i => fence(i * 440 + 110, 222, 7, 0.8)) +
  each(['#dccbff', '#c4e6ff', '#fff0c4', '#ff8fa8'], (colour, i) => box(0, 226 + i * 89, 4096, 89, 0, down(lighter(colour, 0.3), colour)) +
    several(24, n => heart(260 + n * 170 + i % 2 * 85, 272 + i * 89, 11, shade(colour, 0.2)))) +
  stroke(several(5, i => `M0 ${226 + i * 89}H4096`), white, 6) + box(166, 226, 12, 356, 0, white) + chequered(3562) +
  both(s => rod(`M${3584 + s * 110} 222V96`, gold, 8)) + bunting([3474, 100], [3694, 100], 20) +
  box(0, 585, 4096, 30, 0, '#a2df66') + lawn(70, { x: 0, y: 598, w: 4096, h: 12 })
