// The car wash: its hall with the two rollers, its shower room, and mud and foam.
import {
  again, alive, bead, blink, block, both, box, bubble, cloud, disc, down, drop, icon, lighter, looking, move, oval, place, plump, puffs,
  rod, rounded, rows, several, shade, shadow, shape, shelf, slab, solid, steel, stroke, sway, towelRail, walls, white,
} from '../../../kit.mjs'
import { foam, water } from '../../../kit/things/washing.mjs'

const milk = '#fffaf4', pink = '#ff8fb5', blue = '#4fa8f0'

const splat = (x, y, r, i) => place(plump(puffs([[0, 0, 14], [13, 3, 9], [-13, 4, 9], [4, -10, 9], [-3, 13, 6], [-4, 21, 4], [26, -9, 3.5],
  [-22, -11, 4]]), '#9c6b45', 1.5), x, y, { size: r / 14, flip: i % 2 > 0 })
/** On a vehicle as it is drawn, clear of its eyes and mouth. */
export const mud = rows([[-92, -66, 17], [-42, -62, 13], [-8, -84, 11], [22, -42, 11], [104, -46, 12], [-70, -30, 10], [108, -84, 7]], splat)

const bucket = (x, y, size) => place(shadow(0, 0, 44) + place(foam(3), 0, -66, { size: 0.5 }) +
  solid(rounded(10, [-40, -62], [40, -62], [31, -2], [-31, -2]), '#ffc94a') + block(-45, -68, 90, 15, 7, '#ffc94a'), x, y, { size })
const puddle = (x, y, w) => oval(x, y, w, w * 0.16, '#a5dcfa') + oval(x - w * 0.25, y - 2, w * 0.36, w * 0.04, white, { see: 0.7 })
const shove = s => place(solid(rounded(7, [0, -11], [56, -11], [52, -27], [104, 0], [60, 27], [58, 11], [0, 11]), '#ffd23e'),
  512 + s * 36, 482, { flip: s < 0 })

// The wet mat that the wheels stand on narrows towards the wall, and so do its grooves.
const mat = solid(rounded(26, [150, 372], [874, 372], [990, 514], [34, 514]), '#8fd3e8',
  stroke(several(13, i => `M${200 + i * 52} 380L${104 + i * 68} 506`), '#b9e9f5', 6), box(396, 430, 220, 26, 13, '#6bbbd8') + several(10, i => box(405 + i * 21, 434, 13, 18, 6, '#4691b8')))

export const hall = walls(1024, 614, 330, '#c4e8fa', { paper: 'dots', tiled: 210, ground: '#d3dcf5' }) +
  rows([70, 954], x => bead(x, 190, 52, milk) + disc(x, 190, 41, down('#8fdcff', '#e2f7ff')) + cloud(x, 196, 0.34)) +
  mat + puddle(700, 566, 80) + bucket(930, 596, 1.15) + icon('sponge', 836, 574, 66) +
  rows([[400, 180, 16], [440, 150, 9], [620, 170, 13]], bubble)
export const arrows = both(shove)

const bristles = (colour, turn) => {
  const strand = (angle, tone) =>
    rod(`M${Math.sin(angle) * 26} -8Q${Math.sin(angle) * 52} -4 ${Math.sin(angle) * 60} ${10 + Math.cos(angle) * 12}`, tone, 13)
  const ring = row => rows([-4, 4, -3, 3, -2, 2, -1, 1, 0], k =>
    strand((k + (row + turn) % 3 / 3 - 0.33) * 0.36, lighter(colour, (row + k + turn + 9) % 3 ? 0.05 : 0.55)))
  return box(-40, -146, 80, 286, 20, shade(colour, 0.6)) + several(11, i => place(ring(i), 0, 124 - i * 26))
}
const roller = (x, colour) => [Object.fromEntries([0, 1, 2].map(turn => [turn, place(bristles(colour, turn), x, 56)])), x, 56]
/** Around the place where the game puts it: 240 points below the top. */
export const rollers = alive({
  posts: both(s => shadow(s * 272, 236, 60) + rod(`M${s * 272} -120V224`, steel, 16) + block(s * 272 - 44, 216, 88, 22, 10, blue)),
  rollerL: roller(-272, pink), rollerR: roller(272, '#5fd9ac'),
  body: solid(slab(-340, -152, 340, -96, 28), blue, box(-350, -116, 700, 8, 0, milk)) + bead(0, -134, 42, milk) + drop(0, -132, 20, water),
  lamps: Object.fromEntries([0, 1].map(on =>
    [on, rows([-280, -200, -120, 120, 200, 280], (x, i) => bead(x, -132, 10, i % 2 === on ? '#ffe03d' : milk))])),
}, { foot: [0, 236] })
const bothRollers = does => ({ rollerL: does, rollerR: does })
export const rollerMoves = [
  move(2, bothRollers({ wide: [1, 1.05, 1] }), { lamps: { look: [0, 1, 0] } }),
  move(1.2, bothRollers({ look: again(6, 0, 1, 2), wide: again(4, 1.1, 1.22) }), { lamps: { look: again(3, 0, 1) } }),
]

export const showerRoom = walls(1024, 614, 440, '#c9f0e2', { paper: 'dots', tiled: 240, ground: '#c9dcf5' }) +
  rod('M1030 104H880Q850 104 850 74V56Q850 30 820 30H542Q512 30 512 60V136', '#a9b8e0', 22) +
  place(stroke('M-20 0H20M0 -20V20', pink, 7) + disc(0, 0, 22, 'none', { line: pink, width: 8 }), 930, 104) +
  towelRail(118, 230, { colour: '#ffd166', size: 1.2 }) +
  shelf(910, 300, { w: 160, on: icon('lotion-bottle', -36, -36, 76) + icon('soap', 36, -26, 60) }) +
  puddle(512, 572, 330) + icon('duck', 890, 540, 92) + bucket(100, 560, 1.2)

const jets = turn => several(5, k => several(6, i => {
  const far = 84 + (i + (turn + k) % 3 / 3) * 36
  return drop((k - 2) * (14 + far * 0.05), far, 5 + far / 90, i % 2 ? water : '#a5e1ff')
}))
/** It hangs from the origin. */
export const shower = alive({
  jets: { none: '', ...Object.fromEntries([0, 1, 2].map(turn =>
    [`on${turn}`, shape('M-46 60H46L74 290Q0 316 -74 290Z', '#bfeaff', { see: 0.4 }) + jets(turn)])) },
  drop: [{ one: drop(0, 78, 8, water), none: '' }, 0, 70],
  body: bead(0, -6, 19, steel) + solid('M-66 58Q-62 -2 0 -2T66 58Z', '#ffc94a') + block(-72, 52, 144, 18, 9, milk),
}, { face: { at: [0, 26], size: 0.7 }, foot: [0, 0] })
export const showerMoves = [
  move(1.6, looking(blink(1), 'smile'), { all: { turn: sway(-5) }, drop: { lift: [[0, 0, 'quickening'], [1.6, -46]], see: [1, 1, 0] } }),
  move(0.3, looking('happy', 'open'), { jets: { look: ['on0', 'on1', 'on2', 'on0'] }, drop: { look: ['none'] } }),
]
export const foamMove = rise =>
  move(1.5, { all: { size: [[0, 0.2], [0.25, 1], [1.5, 1.15]], lift: [0, rise] }, body: { see: [1, 1, 1, 0] } })
