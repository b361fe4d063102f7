// Brown's world: the bear's chocolate works.
import {
  arch, around, bead, blob, block, box, cloud, cream, disc, door, down, egg, gold, greens, hill, lighter, oval, pane, place, plump, rod,
  rows, several, shade, shadow, shape, sky, slab, solid, stroke, white, wood,
} from '../../../kit.mjs'
import { along, bank, boards, courses, dripping, mat, put } from './colours.places.mjs'

export const brown = '#96592f'
const copper = '#eda060', teal = '#5fc0b8', belt = '#8f9ac0', foil = '#ffd970'

export const cookie = () => solid(egg(0, 0, 52), lighter(brown, 0.15),
  rows([[-24, 4], [6, -28], [28, -4], [0, 4], [-8, 30], [24, 26]], (x, y) => disc(x, y, 7, shade(brown, 0.8))))
export const chocolate = () => place(block(-40, -54, 80, 108, 8, shade(brown)) +
  several(6, i => block(i % 2 * 36 - 34, (i >> 1) * 32 - 48, 32, 29, 5, brown)), 0, 0, { turn: 14 })
const praline = () => solid(blob(22, -36, -4), brown, stroke('M-16 -22q6 -12 11 0t11 0t11 -2', cream, 3)) +
  plump('M-27 -14H27L20 0H-20Z', foil, 2)
const cog = colour => around(10, box(-10, -58, 20, 22, 5, colour)) + disc(0, 0, 45, colour) +
  around(5, disc(0, -26, 8, shade(colour, 0.25))) + bead(0, 0, 10, cream)
const gauge = () => bead(0, 0, 23, gold) + disc(0, 0, 17, white) + stroke('M0 0L9 -9', '#f5504a', 4)
const pipe = (d, ...joints) => rod(d, copper, 24) + rows(joints, (x, y, turn) => place(block(-8, -18, 16, 36, 5, gold), x, y, { turn }))
const vat = () => shadow(0, 0, 84) + rod('M-50 0L-42 -30M50 0L42 -30', belt, 12) + rod('M10 -130L44 -204', wood, 11) +
  solid(slab(-76, -140, 76, -20, 4, 44), copper) +
  dripping(-80, 80, -148, 4, brown, 26) + put(gauge(), [0, -54, 0.9])
const tank = () => shadow(0, 0, 70) + pipe('M0 -190V-380', [0, -250, 90]) +
  solid(slab(-56, -190, 56, -30, 30, 4), '#eafcff', box(-60, -140, 120, 120, 0, brown),
    rows([[-20, -100, 8], [18, -70, 11], [24, -118, 5]], (x, y, r) => disc(x, y, r, lighter(brown, 0.25)))) +
  block(-66, -44, 132, 46, 10, teal) +
  block(-36, -202, 72, 22, 8, teal) + rows([-34, 0, 34], (x, i) => bead(x, -23, 8, [gold, '#ff8f7a', white][i]))
const press = () => shadow(0, 0, 100) + put(cog(gold), [52, -164, 0.7]) + solid('M-76 -214H4L-20 -150H-52Z', copper) +
  dripping(-78, 6, -222, 3, brown, 10) +
  solid(slab(-90, -156, 90, 0, 22, 6), teal) + box(-68, -94, 136, 74, 14, '#fff3dc') + put(praline(), [-32, -24], [32, -24]) +
  put(gauge(), [-48, -124, 0.85]) +
  rows([6, 34, 62], x => bead(x, -124, 8, cream))
const sack = () => shadow(0, 0, 54) + several(6, i => plump(egg(i * 13 - 32, -92 - i % 2 * 9, 11, 8), brown, 2)) +
  solid('M-40 -84Q-64 -20 -46 0H46Q64 -20 40 -84Z', '#ecd3a4', plump('M0 -66Q20 -50 17 -36Q14 -18 0 -12Q-14 -18 -17 -36Q-20 -50 0 -66Z', brown, 1),
    stroke('M0 -62V-16M-8 -54Q-13 -36 -7 -20M8 -54Q13 -36 7 -20', '#ecd3a4', 2)) +
  block(-47, -92, 94, 18, 9, '#e0bf88')
const bar = () => put(chocolate(), [0, -74, 1.2, -14]) + solid('M-52 -70L0 -52L52 -76V0H-52Z', foil, box(-54, -44, 108, 32, 0, teal))
export const works = () => shadow(0, 0, 190) + rows([[110, 290], [156, 240]],
  (x, tall) => cloud(x + 24, -tall - 26, 0.4) + block(x - 17, -tall, 34, tall, 5, copper)) +
  solid('M-180 0V-150L-70 -206V-150L40 -206V-150H180V0Z', brown) +
  several(12, i => block(i % 6 * 58 - 172, (i / 6 | 0) * 66 - 138, 53, 60, 7, lighter(brown, 0.1))) +
  rod('M-186 -148L-70 -208V-152L40 -208V-152H186', cream, 12) +
  rows([-116, 0, 116], x => pane(x, -106, 36, 36, { round: 99, lit: true })) + arch(76, 72, cream) + door(62, 66, teal)
const tiling = (w, bottom) => courses(w, 0, bottom, [Math.round(w / 91), 8], '#f0fffa', ['#c9f0e6', '#d6f5ec'])

export const world = {
  studio: () => tiling(1024, 400) + boards(396, '#f6dfbc') + rows([380, 530, 680], x => pane(x, 220, 104, 200, { round: 52 })) +
    put(cog('#a8ddd4'), [220, 130], [850, 330, 1.1]) + pipe('M-10 110H60Q96 110 96 146V190', [30, 110, 0]) +
    pipe('M180 -10Q180 30 220 30H1034', [420, 30, 0], [700, 30, 0]) +
    put(gauge(), [560, 30]) + rod('M96 204V310', brown, 17) + block(74, 184, 44, 22, 6, gold) + put(vat(), [96, 450]) +
    put(tank(), [950, 420]) +
    mat('#fff3dc', '#e8b878') + put(sack(), [56, 604, 1.1]) + put(bar(), [156, 606, 0.7, 8]) + put(praline(), [250, 604], [306, 608, 0.9]),
  vessel: () => shadow(0, 0, 56) + rod('M44 -80C84 -86 84 -24 42 -30', teal, 12) + solid(slab(-52, -102, 52, 0, 4, 26), teal) +
    put(cookie(), [8, -42, 0.44]),

  land: w => tiling(w, 372) + along(w, 7, 190, i =>
    i % 2 ? put(cog('#a8ddd4'), [130, 0], [190, 64, 0.6]) : pane(i ? -130 : 130, 0, 80, 150, { round: 40 })) +
    pipe(`M-20 40H${w + 20}`) + along(w, 10, 40, i => i % 3 ? block(-8, -18, 16, 36, 5, gold) : gauge()) +
    box(0, 356, w, 258, 0, '#f6dfbc'),
  // A conveyor belt, over a river of chocolate
  way: w => box(0, 540, w, 74, 0, down(brown, lighter(brown, 0.15))) +
    along(w, 10, 594, stroke('M-40 0q20 10 40 0t40 0', lighter(brown, 0.4), 5)) +
    box(0, 396, w, 130, 0, down('#c9d0ec', '#e0e4f6')) + along(w, 35, 398, stroke('M8 0L-8 126', '#b5bde0', 3)) +
    block(-10, 520, w + 20, 50, 0, belt) +
    along(w, 26, 543, bead(0, 0, 16, gold) + disc(0, 0, 5, belt)) +
    along(w, 14, 420, i => i % 2 ? praline() : put(cookie(), [0, -16, 0.36])),
  sights: [press, tank, () => put(sack(), [-50, 0]) + put(bar(), [56, 0]), vat],

  stage: () => sky(1024, 440, ['#1f7480', '#4fb0a8']) +
    put(cog('#3f9a9a'), [130, 190, 1.9], [250, 340, 1.2], [900, 170, 1.6], [790, 320, 1.3]) +
    pipe('M130 440V280Q130 240 170 240H300M894 440V280Q894 240 854 240H724', [130, 350, 90], [894, 350, 90]) +
    put(gauge(), [210, 240], [814, 240]) +
    place(disc(0, 0, 236, '#e8b878') + around(26, disc(0, -232, 26, '#e8b878')) + disc(0, 0, 216, down('#fbe3b8', '#fff3dc')) +
      around(16, disc(0, -186, 7, '#e0b070')), 512, 350) +
    box(0, 430, 1024, 184, 0, down(brown, shade(brown))) +
    stroke('M60 590q24 12 48 0t48 0M860 596q24 12 48 0t48 0', lighter(brown, 0.35), 5) +
    put(vat(), [140, 520, 0.85], [884, 520, -0.85]) + plump('M280 424H744L810 530H214Z', '#fff0c4') +
    several(8, i => block(214 + i * 74.5, 528, 74, 62, 8, lighter(brown, 0.12)) +
      block(226 + i * 74.5, 538, 50, 38, 6, lighter(brown, 0.22))) + rod('M214 528H810', foil, 9),
  emblem: () => disc(0, 0, 62, cream) + cookie(),
  fringe: () => dripping(0, 1024, 0, 10, shade(brown), 22) + pipe('M-10 6H1034', [400, 6, 0], [624, 6, 0]),
  light: () => solid('M-10 -14H10L26 28H-26Z', copper) + oval(0, 28, 23, 6, '#fffbe0'),

  title: { hero: [580, 450], pot: [764, 440],
    scenery: () => sky(1024, 380, ['#7fd8d0', '#d0f5dc', '#fffbd0']) + cloud(700, 80, 0.7) + bank(1024, 12, 320, 54, '#a8e0c0') +
      hill(1024, 614, 356, greens.near, { swing: 6 }) +
      shape('M330 380Q420 400 380 470T420 614H760Q480 520 470 450T400 376Z', lighter(brown, 0.1), { line: '#e3b98a', width: 7 }) +
      put(works(), [226, 384, 1.05]) +
      put(vat(), [944, 390, 0.9]) },
}
