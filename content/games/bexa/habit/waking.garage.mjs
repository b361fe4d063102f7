// The garage at sunrise, 830 points tall: the sky and the roof are seen first, the four bays once the picture has slid up.
import {
  again, alive, arch, around, ball, bead, blink, block, both, box, bush, cloud, disc, down, each, egg, greens, lighter, looking, move,
  oval, place, plump, rod, rounded, rows, several, shade, shape, sky, solid, spin, steel, stroke, sun, tree, white, within,
} from '../../../kit.mjs'

export const tall = 830, floor = 738

const bay = (x, trim) => place(arch(204, 262, '#fffaf4') + arch(186, 252, down('#6f6ab8', '#aaa2e0')) +
  within('M-93 0V-159a93 93 0 0 1 186 0V0Z', several(3, i => block(-93, i * 17 - 254, 186, 19, 0, lighter(trim, 0.3))) +
    box(-93, -34, 186, 34, 0, '#c9c2ee')) + oval(0, 0, 96, 13, lighter(trim, 0.25)), x, floor)

/** A bay for each of the sleepers, in the colour of its bedding. */
export const building = ({ wall, tiles, sleepers, perched }) => box(72, 430, 880, floor - 430, 10, down(lighter(wall, 0.3), wall)) +
  rows([300, 512, 724], x => box(x - 22, 474, 44, 14, 6, white, { see: 0.5 }) + box(x - 9, 494, 22, 14, 6, white, { see: 0.5 })) +
  solid(rounded(22, [110, 376], [914, 376], [990, 460, 12], [34, 460, 12]), tiles,
    several(2, row => stroke(`M${row * 24} ${398 + row * 28}${'q24 24 48 0'.repeat(22)}`, shade(tiles, 0.4), 3))) +
  block(392, 372, 240, 26, 13, '#fffaf4') + perched + each(sleepers, ([, colour, x]) => bay(192 + Math.round((x - 192) / 213) * 213, colour))

export const garageYard = morning =>
  sky(1024, 670, morning.heaven) + sun(150, 290, 66) + cloud(310, 150, 0.7) + cloud(850, 130, 1) + cloud(730, 240, 0.55) + morning.far +
  box(0, 660, 1024, 170, 0, down(...greens.near)) + tree(14, 720, 2.7) + tree(1014, 724, 2.5, '#7fd060') +
  shape(`M60 ${floor - 4}H964L1024 ${tall}H0Z`, down('#ddd7ee', '#bdb8dc')) + building(morning) +
  stroke(several(3, i => `M${300 + i * 212} ${floor + 22}L${270 + i * 242} ${tall}`), white, 7, 0.7) +
  bush(10, 826, 1.5, { dots: '#ffffff' }) + bush(1016, 830, 1.6, { dots: '#ffb3c7' })

const bell = (side, colour) => [place(rod('M0 0V-26', steel, 12) + bead(0, -62, 9, steel) + solid('M-46 -16Q-46 -60 0 -60T46 -16Z', colour) +
  block(-51, -22, 102, 14, 7, shade(colour, 0.2)), side * 58, -82, { turn: side * 34 }), side * 58, -82]
const clang = side => place(stroke('M0 -26Q14 0 0 26M18 -40Q38 0 18 40', white, 8), side * 150, -112, { flip: side < 0, turn: side * -28 })

/** Its middle is the origin, and its feet are 128 points below. */
export const alarmClock = (colour, brass) => alive({
  feet: both(s => rod(`M${s * 52} 84L${s * 74} 116`, steel, 16) + plump(egg(s * 78, 119, 20, 10), brass)),
  hammer: [rod('M0 -100V-128', steel, 8) + block(-17, -142, 34, 20, 9, brass), 0, -100],
  bellL: bell(-1, brass), bellR: bell(1, brass),
  body: solid(egg(0, 4, 110), colour) + disc(0, 4, 88, shade(colour, 0.5)) + disc(0, 6, 85, ball(white, '#fff0cf')) +
    place(around(12, i => disc(0, -74, i % 3 ? 3 : 5.5, colour)), 0, 6),
  hour: [stroke('M0 8L-13 27', shade(colour, 0.4), 7), 0, 8], minute: [stroke('M0 8V-52', shade(colour, 0.4), 7) + bead(0, 8, 8, brass), 0, 8],
  clangs: { none: '', loud: both(clang) },
}, { face: { at: [0, -8], size: 1.4, apart: 25, mouth: 31 } })

export const ticking = move(2, looking(blink(1.4), 'smile'), { all: { turn: again(2, -2, 2) }, minute: { turn: again(2, -4, 4) } })
/** For as long as the picture slides. */
export const ringing = move(4, looking('happy', 'gape'), {
  all: { turn: again(14, 0, -6, 6), lift: again(8, 0, 14) }, hammer: { turn: again(24, -26, 26) },
  minute: spin(12), hour: spin(1), bellL: { turn: again(24, 6, -6) }, bellR: { turn: again(24, 6, -6) }, clangs: { look: again(12, 'loud', 'none') },
})
