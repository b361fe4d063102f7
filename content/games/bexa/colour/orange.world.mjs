// Orange's world: a pumpkin farm at harvest time.
import {
  arch, around, bead, block, both, box, cheeks, cream, disc, door, down, egg, hill, icon, ink, oval, pane, place, plump, rod, rounded,
  rows, scattered, several, shade, shadow, sky, slab, solid, stars, stroke, trail, tree, within, wood,
} from '../../../kit.mjs'
import { along, bank, boards, dais, garland, lantern, put } from './colours.places.mjs'
import { leaf } from './colours.things.mjs'

export const orange = '#ff8419', amber = ['#8fd0ff', '#d9efff', '#fff0cf']
export const autumn = { haze: ['#e6e0b8', '#dcd9a4'], far: ['#e3e79a', '#cdd97e'], near: ['#cfe07c', '#b2d066'] }
const straw = '#f7d774', timber = '#c98f5e', fall = [orange, '#ffa83d', '#f56f24']

export const gourd = colour => rod('M0 -36q-2 -16 12 -20', '#5f9e45', 11) + both(s => solid(egg(s * 28, 0, 32, 42), colour)) +
  solid(egg(0, 2, 29, 44), colour)
const pumpkin = () => shadow(0, 0, 56) + place(gourd(orange), 0, -44)
const maple = colour => stroke('M0 20V54', shade(colour, 0.5), 5) +
  solid(rounded(4, [0, -54], [15, -22], [44, -34], [34, -4], [54, 8], [22, 34],
    [0, 28], [-22, 34], [-54, 8], [-34, -4], [-44, -34], [-15, -22]), colour, stroke('M0 30V-30M0 20L28 -16M0 20L-28 -16', shade(colour), 3))
export const bale = () => shadow(0, 0, 70) + solid(slab(-64, -66, 64, 0, 14), straw,
  stroke('M-54 -48h18M-14 -36h26M38 -50h16M-50 -20h14M-10 -14h18M40 -24h14', shade(straw), 3), stroke('M-26 -68V2M26 -68V2', timber, 5))
export const haystack = () => shadow(0, 0, 74) + rod('M0 -110V-146', timber, 6) +
  solid('M-72 0C-76 -70 -40 -124 0 -124S76 -70 72 0Z', straw,
    stroke('M-30 -90l-8 20M6 -96v20M34 -70l6 20M-46 -44l-4 22M-8 -50v24M26 -30l2 18', shade(straw), 3))
export const scarecrow = (coat = '#7fa8e8') => shadow(0, 0, 30) + rod('M0 0V-120', timber, 10) +
  both(s => rod(`M${s * 60} -112l${s * 20} -8M${s * 60} -110h${s * 24}M${s * 60} -108l${s * 20} 10M${s * 12} -56l${s * 6} 18`, straw, 5)) +
  solid(rounded(6, [-64, -126], [64, -126], [64, -98], [26, -96], [32, -50], [-32, -50], [-26, -96], [-64, -98]), coat,
    box(4, -80, 17, 17, 3, cream)) +
  solid(egg(0, -148, 28, 26), '#ffe9c4') + both(s => disc(s * 10, -150, 3.5, ink)) + cheeks(18, -141, 5) +
  stroke('M-8 -139q8 7 16 0', ink, 3) +
  solid('M-24 -168Q-20 -202 0 -202T24 -168Z', straw) + plump(egg(0, -168, 46, 8), straw)
export const barn = (paint = '#f5934a') => shadow(0, 0, 110) + solid('M-96 0V-104L-62 -164L0 -192L62 -164L96 -104V0Z', paint,
  stroke(several(7, i => `M${i * 26 - 78} 0V-200`), shade(paint, 0.2), 2)) +
  rod('M-104 -98L-66 -168L0 -198L66 -168L104 -98', '#9a6a5a', 13) +
  box(-44, -86, 88, 84, 2, shade(paint), { line: cream, width: 6 }) + stroke('M-44 -86L44 -2M44 -86L-44 -2', cream, 6) +
  pane(0, -134, 30, 30, { round: 99 })
const pumpkinHouse = () => shadow(0, 0, 110) + block(40, -190, 24, 50, 4, timber) + put(gourd(orange), [0, -84, 1.9]) +
  both(s => pane(s * 76, -92, 30, 34, { round: 99, lit: true })) + arch(58, 82, cream) + door(46, 76, '#8fb85a')
const cart = () => shadow(0, 0, 90) + put(gourd(orange), [-36, -96, 0.6], [38, -94, 0.55], [0, -116, 0.6]) +
  rod('M70 -52L124 -8', timber, 8) +
  rows([-88, -64], y => block(-80, y, 160, 24, 6, wood)) +
  place(around(8, stroke('M0 0V-30', timber, 4)) + disc(0, 0, 31, 'none', { line: shade(timber), width: 7 }) + bead(0, 0, 7, timber), -10, -34)
const drifting = (w, count, y, h) => scattered(count, { y, w: w - 40, x: 20, h }, (x, top, near, i) =>
  leaf(x, top, i * 67, 0.36 * near, fall[i % 3]))

const land = w => sky(w, 340, ['#7fd0e8', '#d9f0e8', '#ffe9b8']) + hill(w, 614, 220, ['#f5d9b0', '#f0c89a'], { swing: 30, waves: 2 }) +
  bank(w, Math.round(w / 70), 290, 44, '#f8c07a') + hill(w, 614, 306, ['#f3e08a', '#e3cc6a'], { swing: 8, waves: 3 }) +
  along(w, Math.round(w / 150), 332, i => put(haystack(), [i % 2 * 30 - 15, i % 3 * 5, 0.26])) +
  box(0, 362, w, 252, 0, down(...autumn.near)) +
  drifting(w, 14, 50, 180)

export const world = {
  studio: () => box(0, 0, 1024, 400, 0, '#e3b98a') + along(1024, 14, 0, i => box(-34, -6, 68, 410, 4, i % 3 ? '#f6dab4' : '#f0cfa4')) +
    boards(396, '#ecc898') +
    within(slab(340, 110, 720, 398, 6), land(1024) + tree(630, 380, 1.8, '#ffa83d')) +
    box(340, 110, 380, 288, 4, 'none', { line: timber, width: 12 }) +
    rows([222, 724], x => box(x, 112, 114, 284, 4, '#f0b888', { line: cream, width: 9 }) +
      stroke(`M${x} 112l114 284m0 -284l-114 284`, cream, 9)) +
    rod('M168 400V150L330 20H730L884 150V400M-10 110H200M850 110H1034', timber, 28) +
    garland([0, 130], [150, 130], 12, 4, i => icon('carrot', 0, 40 + i % 2 * 8, 62, { turn: -45 }), timber) +
    stroke('M964 120V160', timber, 4) + put(lantern(orange, 28), [964, 156]) + put(bale(), [966, 420], [980, 356, 0.9]) +
    put(pumpkin(), [974, 298, 0.6]) +
    put(scarecrow(), [82, 450, 1.1]) + put(bale(), [50, 560, 1.1]) + put(pumpkin(), [60, 494, 0.7], [140, 604, 0.9], [226, 608, 0.5]) +
    stroke(several(22, i => `M${260 + i * 173 % 580} ${540 + i * 37 % 64}l22 ${i % 3 * 6 - 6}`), '#e8b84a', 4),
  vessel: () => shadow(0, 0, 66) + put(gourd(orange), [0, -56, 1.25]),

  land,
  way: w => box(0, 384, w, 190, 0, down('#f0d3a0', '#e3b982')) + stroke(`M0 440H${w}M0 506H${w}`, '#d9ab72', 14, 0.6) +
    along(w, 20, 376, rod('M-46 -34H46M-46 -16H46', wood, 6) + rod('M0 4V-46', timber, 9)) + drifting(w, 40, 410, 150) +
    hill(w, 614, 566, autumn.near, { swing: 6, waves: 6 }) + along(w, 8, 618, i => put(pumpkin(), [0, 0, 0.6 + i % 2 * 0.2], [66, 0, 0.4])),
  sights: [pumpkinHouse, () => tree(-40, 0, 2.4, orange) + tree(60, 0, 1.6, '#ffb03d'), barn, () => scarecrow() + put(pumpkin(), [70, 0, 0.6]), cart],

  stage: () => sky(1024, 450, ['#27406e', '#3f7090', '#9fc0a8']) + stars(1024, 260, 26) + bank(1024, 11, 400, 64, '#4a7480') +
    box(0, 430, 1024, 184, 0, down('#7f9a62', '#5f7f52')) + rod('M512 130q-6 -50 40 -62', '#5f9e45', 34) + leaf(500, 116, -76, 1.8) +
    rows([[-190, 130, 2], [190, 130, 2], [-100, 140, 1], [100, 140, 1], [0, 120, 0]], (x, r, tone) =>
      solid(egg(512 + x, 296, r, 192 - tone * 10), shade(orange, tone * 0.08))) +
    place(arch(432, 300, '#ffc46a') + arch(400, 284, down('#ffe6a8', '#fffbe6')), 512, 474) + dais('#ffeeb8', '#e8bb52', 320, 30) +
    garland([40, 150], [270, 190], 30, 3, i => lantern(fall[i])) + garland([754, 190], [984, 150], 30, 3, i => lantern(fall[i])) +
    put(scarecrow(), [126, 480]) + put(haystack(), [910, 470]) + put(bale(), [110, 590], [920, 590]) +
    put(pumpkin(), [200, 606, 0.7], [900, 530, 0.7]),
  emblem: () => maple('#ffd98a'),
  fringe: () => along(1024, 18, 16, i => place(maple(fall[i % 3]), 0, i % 2 * 10, { size: 0.66, turn: 160 + i * 23 % 44 })),
  light: () => place(gourd('#ffb03d'), 0, 10, { size: 0.48 }) + oval(0, 28, 15, 5, '#fffbe0'),

  title: { hero: [600, 456], pot: [376, 456],
    scenery: () => land(1024) + trail([500, 362], [512, 640], 640, -60) + tree(990, 380, 3.2, orange) + put(barn(), [830, 376, 0.9]) +
      put(pumpkinHouse(), [140, 384, 1.15]) + put(scarecrow(), [286, 396, 0.6]) + put(pumpkin(), [756, 446, 0.5]) +
      drifting(1024, 16, 420, 180) },
}
