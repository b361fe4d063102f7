// Six bedrooms at night, each made for its sleeper. What is wished for comes to stand on the table, in the lamplight.
import {
  around, bead, block, blossom, both, box, cream, darker, disc, door, down, egg, glow, gold, heart, hill, icon, lighter, lilyPad, oval,
  place, plump, puffs, reeds, rod, rounded, rows, sailboat, several, shade, shadow, shape, slab, solid, stagecraft, star, stars, stroke,
  tinted, tulip, white, wood,
} from '../../../kit.mjs'
import { curtains, roundWindow } from './sleepy.attic.mjs'

const [tableX, tableTop, floor] = [418, 342, 400]
const hanging = (x, y, drawing) => stroke(`M${x} 0V${y}`, '#fff0d0', 2.5, 0.7) + place(drawing, x, y)
const mobile = draw => rows([[318, 52], [418, 34], [520, 60], [800, 44], [890, 60]], (x, y, i) => hanging(x, y, draw(i)))
const papered = motif => several(44, i => place(motif, i % 11 * 100 + Math.floor(i / 11) % 2 * 50, 40 + Math.floor(i / 11) * 84))
const waves = (y, colour, from) => hill(1024, floor, y, [colour, colour], { swing: 12, waves: 7, from })
const cloth = (colour, ...marks) => solid(egg(0, 2, 128, 20), colour, ...marks)

// Each table's top lies at its origin, and its foot 126 below.
const toadstool = solid('M-40 30H40Q36 90 58 124Q0 136 -58 124Q-36 90 -40 30Z', cream) + place(door(34, 52, '#7fd0c0'), 0, 128) +
  solid('M-140 44Q-140 -14 0 -14T140 44Q140 62 0 62T-140 44Z', '#ff7080', rows([[-100, 30, 15], [-40, 40, 12], [30, 34, 16], [98, 36, 13]],
    (x, y, r) => oval(x, y, r * 1.3, r * 0.8, cream)))
const lander = both(s => rod(`M${s * 60} 60L${s * 98} 118`, '#c9cdf0', 12) + solid(egg(s * 100, 122, 26, 9), '#ff8a6b')) +
  solid('M-120 4H120Q110 88 0 88T-120 4Z', '#eef0ff', box(-130, 22, 260, 10, 0, '#ff8a6b')) +
  rows([-52, 0, 52], x => bead(x, 54, 13, gold)) + cloth('#8fc4ff')
const cottonReel = solid(egg(0, 114, 112, 20), wood) +
  solid(slab(-80, 8, 80, 116, 4, 22), '#5fd0c8', stroke(several(7, i => `M-84 ${24 + i * 13}q84 16 168 -2`), '#a8f0e8', 4)) +
  stroke('M78 84Q150 80 140 120T200 130', '#5fd0c8', 5) + solid(egg(0, 10, 124, 22), shade(wood, 0.3)) + cloth('#f7d4a0')
const honeyBarrel = solid('M-104 4H104Q126 64 96 122Q0 140 -96 122Q-126 64 -104 4Z', '#d9935c',
  stroke('M-56 0Q-70 64 -52 132M0 0V136M56 0Q70 64 52 132', '#b9744a', 3),
  stroke('M-120 92Q0 118 120 92', '#ffe0ad', 11)) +
  plump('M-116 4H116Q120 50 98 40Q84 24 66 42Q54 84 36 44Q10 28 -14 44Q-30 70 -48 42Q-70 26 -86 46Q-118 60 -116 4Z', '#ffc23c') +
  cloth('#ffd966')
const lilyTable = rod('M0 10Q-26 70 0 120', '#4fb06a', 22) +
  rows([-64, -32, 64, 32, 0], turn => place(solid(egg(0, -32, 17, 34), '#ffb3d1'), 0, 130, { turn })) +
  solid('M-138 2H138Q134 36 0 38T-138 2Z', '#4fb06a') +
  solid(egg(0, 2, 138, 22), '#9fe080', stroke('M-110 2H110M-70 -12L70 16M70 -12L-70 16', '#74c86a', 3))
const spout = stroke('M0 56V10M0 44Q-10 10 -60 8M0 44Q10 10 60 8', '#bfeeff', 13) +
  solid('M60 110Q116 100 112 64L92 46Q116 44 124 56Q134 42 156 48L138 68Q140 130 60 130Z', '#7f9cf5') +
  solid('M-100 110Q-104 44 -10 44T92 116Q86 132 0 132T-100 110Z', '#7f9cf5', oval(-10, 134, 90, 18, cream)) +
  stroke('M-66 88q9 9 18 0M-96 106q16 10 36 4', '#4a4a9e', 3.5) +
  plump(puffs([[-100, 6, 20], [-60, 8, 24], [-20, 10, 24], [20, 10, 24], [60, 8, 24], [100, 6, 20]]), '#dff6ff')

const carrot = both(s => place(solid(egg(0, -12, 6, 13), '#7fd06a'), 0, 4, { turn: s * 28 })) +
  disc(0, 24, 46, glow('#ffd9a0'), { see: 0.6 }) +
  solid('M-14 8Q0 -4 14 8Q10 40 0 56Q-10 40 -14 8Z', '#ffa24a', stroke('M-14 20h12M2 32h10', '#e8802e', 2.5))
const planet = i => bead(0, 16, 20, ['#ff9f8a', '#8fdcc0', '#ffd97a'][i % 3]) +
  (i % 2 ? '' : stroke('M-19 10C-58 28 -6 36 22 22S40 2 18 6', cream, 4))
const woolBall = (r, colour) => solid(egg(0, r, r), colour,
  stroke(several(3, i => `M${-r} ${r * (0.3 + i * 0.5)}q${r} ${-r * 0.3} ${2 * r} ${r * 0.5}`), lighter(colour, 0.5), 3))
const cell = fill => shape('M0 -44L38 -22V22L0 44L-38 22V-22Z', fill, { line: fill, width: 8 })
const firefly = (x, y) => disc(x, y, 22, glow('#f3ffa8')) + disc(x, y, 4, white)
const rocket = both(s => solid(rounded(6, [s * 20, -80], [s * 58, -20], [s * 58, 0], [s * 20, -24]), '#ff8a6b')) +
  solid('M-28 -16Q-56 -130 0 -206Q56 -130 28 -16Z', '#eef0ff', box(-50, -210, 100, 52, 0, '#ff8a6b')) + bead(0, -116, 20, gold) +
  disc(0, -116, 13, '#7fc4f5')
const shipsWheel = around(8, rod('M0 0V-62', wood, 8)) + disc(0, 0, 44, 'none', { line: wood, width: 12 }) + bead(0, 0, 13, gold)

const rooms = {
  mirel: { wall: '#8a5cc8', boards: '#c98f8f', mat: '#8fd68a', drapes: '#ffb45c', table: toadstool,         // a burrow
    paper: papered(place(blossom(11, '#b48ce8', 5), 0, 0, { see: 0.5 })) + shape('M0 0H1024V260Q980 10 512 14Q44 10 0 260Z', '#6a4298') +
      several(17, i => tulip(30 + i * 60, floor - 6, 1.6 + i % 3 * 0.3, ['#ffb3d1', '#ffe08a'][i % 2])),
    things: mobile(() => carrot) + place(stagecraft.crate(0, 0, 'carrot'), 640, 440, { size: 0.8 }) },
  fennic: { wall: '#3f58c0', boards: '#7f84d0', mat: '#ffd97a', drapes: '#ff8a6b', table: lander,             // among the stars
    paper: stars(1024, 320, 50) + hill(1024, floor, 336, ['#8f9cec', '#7480dc'], { swing: 16, waves: 2 }) +
      rows([[250, 372], [580, 356], [70, 360]], (x, y) => oval(x, y, 34, 9, '#6470cc')),
    things: mobile(planet) + shadow(640, 432, 60) + place(rocket, 640, 432) },
  sisel: { wall: '#c4549c', boards: '#d99a94', mat: '#b9a0f5', drapes: '#7fdcd0', table: cottonReel,         // all knitted
    paper: stroke(several(5, row => `M0 ${40 + row * 60}${several(26, () => 'l20 16l20 -16')}`), '#dc74b0', 7) +
      several(13, i => box(i * 80, 320, 80, 80, 0, i % 2 ? '#f59ac0' : '#e8b0e0') + heart(i * 80 + 40, 356, 16, cream)),
    things: mobile(i => woolBall(19, ['#ffd97a', '#8fdcc0', '#9fc4ff'][i % 3])) + rod('M640 370L612 280M650 370L676 284', cream, 6) +
      rows([[614, '#ffd97a'], [668, '#9fc4ff']], (x, colour) => place(woolBall(32, colour), x, 330)) +
      solid(slab(574, 374, 708, 440, 6, 28), wood, stroke('M570 396H712M570 418H712', shade(wood, 0.5), 3)) },
  dabu: { wall: '#b0603c', boards: '#b9805c', mat: '#7fc8a8', drapes: '#7fc8a8', table: honeyBarrel,         // a honeycomb
    paper: several(72, i => place(cell(i * 7 % 5 ? '#b8683c' : '#cc8040'),
      i % 12 * 92 + Math.floor(i / 12) % 2 * 46, Math.floor(i / 12) * 80)),
    things: mobile(i => icon('honeybee', 0, 14, 50, { flip: i % 2 === 1 })) + shadow(640, 438, 60) + icon('honey-pot', 640, 390, 110) },
  gavi: { wall: '#1f8a88', boards: '#4fb0cc', mat: '#9fe080', drapes: '#ffb3d1', table: lilyTable,           // by the pond
    paper: waves(330, '#3fa89c', 0) + tinted(several(12, i => reeds(20 + i * 92, floor, 2 + i * 2 % 3 * 0.7)), '#4fb8a0') +
      rows([[290, 180], [570, 220], [270, 290], [760, 40], [990, 200]], firefly),
    things: mobile(i => disc(0, 16, 44, glow('#fff0b0'), { see: 0.6 }) +
      solid('M-22 32Q-22 -2 0 -2T22 32L11 25L0 34L-11 25Z', i % 2 ? '#fff0b8' : '#ffc4dc')) +
      lilyPad(640, 440, 3) + icon('duck', 640, 400, 90) },
  hulm: { wall: '#2f80c0', boards: '#c9986e', mat: '#ff9f94', drapes: '#ffd97a', table: spout,               // a ship's cabin
    paper: stroke(several(6, i => `M0 ${30 + i * 50}H1024`), '#2468a8', 3) + waves(300, '#5cb0e0', 0) + waves(346, '#8fd4f0', 3),
    things: mobile(i => i % 2 ? star(0, 14, 18, '#ffb38a') : icon('tropical-fish', 0, 16, 50)) +
      place(shipsWheel, 636, 262, { size: 0.9 }) + sailboat(640, 440, 0.9) },
}

export function bedroomOf(name) {
  const { wall, boards, mat, drapes, table, paper, things } = rooms[name]
  return box(0, 0, 1024, floor, 0, down(darker(wall, 0.3), wall)) + paper +
    box(0, floor, 1024, 614 - floor, 0, down(darker(boards, 0.15), boards)) +
    stroke('M0 432H1024M0 474H1024M0 530H1024', shade(boards, 0.6), 2.5, 0.5) + block(-8, floor - 8, 1040, 14, 0, lighter(boards, 0.3)) +
    oval(tableX, 466, 230, 40, mat) + oval(tableX, 466, 208, 30, 'none', { line: cream, width: 4 }) +
    disc(tableX, 240, 250, glow('#ffe9b8')) + disc(tableX, 240, 190, glow('#fff8e0')) + things + shadow(tableX, 470, 110) +
    place(table, tableX, tableTop) + roundWindow(150, 150, 78) + curtains(150, 46, drapes)
}
export const wallOf = name => rooms[name].wall
