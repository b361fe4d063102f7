// The carpenter's two beds, and what is painted for them. Places are screen points; a piece is drawn about its own place.
import {
  bead, both, cheeks, cream, disc, egg, eyes, gold, heart, lighter, place, rod, rows, several, shade, slab, solid, star, stroke, white,
  wood,
} from '../../../kit.mjs'

const sea = '#5cb8f0', coral = '#ff8f7d', mint = '#62cfb4', lilac = '#b79cf5', pink = '#ff9fc2', yellow = '#ffd166'
/** Two pillows, and two posts: of one shape, but each has its place. */
export const unlike = [[pink, yellow], [mint, coral]]

const whale = solid('M262 300Q214 292 204 258Q140 262 138 206Q166 208 184 196Q140 170 150 112Q226 118 234 190Q246 214 266 210' +
  'Q256 104 380 104H780Q892 104 892 230V310Q892 424 780 424H370Q262 424 262 300Z', sea,
  '<path d="M250 350Q560 300 900 330V440H250Z" fill="#e4f6ff"/>', stroke(several(6, i => `M${420 + i * 80} 352q8 34 0 66`), '#b5e2fa', 5),
  rows([[380, 180, 22], [440, 240, 14], [350, 256, 11]], (x, y, r) => disc(x, y, r, lighter(sea, 0.45)))) +
  solid('M500 296Q590 280 584 330Q560 388 496 378Q480 336 500 296Z', shade(sea, 0.25)) +
  place(eyes([24, 0], 1).open + cheeks(42, 19, 9) + stroke('M-12 18Q0 30 12 18', '#33223f', 3.4), 750, 214, { size: 2.3 })
const chest = stroke('M860 236Q936 274 860 312', '#f0cf9a', 16) + solid(slab(264, 150, 884, 424, 10, 28), coral,
  stroke('M260 330H890', shade(coral, 0.3), 4)) + solid(slab(252, 108, 896, 178, 34, 12), gold) + solid(slab(538, 152, 598, 196, 10), mint) +
  rows([[381, lilac], [563, mint], [744, sea]], (x, colour) => solid(egg(x, 282, 72), cream) + star(x, 284, 44, colour)) +
  rows([300, 848], x => bead(x, 392, 9, gold))

const post = (top, bottom, colour) => solid(slab(-21, top, 21, bottom, 12), wood,
  stroke(`M-6 ${top + 30}v50M7 ${bottom - 70}v50`, shade(wood), 3)) +
  solid(egg(0, top - 8, 27), colour)
const bunk = (blanket, front) => solid(slab(-256, -32, 256, 4, 16), '#ffe9f0',
  stroke(several(12, i => `M${i * 42 - 232} -34v40`), '#ffb3c7', 9)) + solid(slab(front - 150, -40, front + 150, 6, 18), blanket,
    several(5, i => star(front - 112 + i * 56, -19, 8, white))) + solid(slab(-262, -4, 262, 36, 10), wood) +
    both(s => bead(s * 240, 16, 5, '#c3cde2'))
const ladder = (top, bottom, colour) => several(5, i => rod(`M-38 ${top + (i + 0.6) * (bottom - top) / 5.2}h76`, lighter(colour, 0.35), 14)) +
  both(s => rod(`M${s * 40} ${top}V${bottom}`, colour, 17))
const pillow = (colour, drop) => place(solid('M-62 -26Q0 -38 62 -26Q70 0 62 26Q0 36 -62 26Q-70 0 -62 -26Z', colour) + heart(0, 0, 14, white), 0, drop)
const small = (drawing, x, y, size) => place(place(drawing, -x, -y), 0, 0, { size })

// In the order of the tray: the number of a piece's picture, its place, its drawing, how wide it may be in the tray, and a stouter
// drawing for there if it would be too thin.
export const beds = [
  { painted: whale, paintedAt: [516, 276], wall: '#d9eefc', speaker: 'mirel', customers: { '4_dabu': [113, 331], '4_mirel': [923, 323] },
    ladder: 3, pieces: [
      [4, [407, 170], pillow(pink, -2), 120], [1, [512, 388], bunk(mint, 96) + place(small(whale, 516, 276, 0.13), -20, 18), 200],
      [5, [234, 274], post(-130, 184, gold), 84, post(-40, 80, gold)],
      [7, [669, 301], ladder(-104, 154, coral), 96], [2, [342, 338], pillow(yellow, -2), 116],
      [3, [512, 220], bunk(lilac, 104) + rod('M-246 0V-66H100V0M-130 -66V0M-15 -66V0', wood, 12), 180],
      [6, [790, 274], post(-130, 184, gold), 84, post(-40, 80, gold)]] },
  { painted: chest, paintedAt: [560, 281], wall: '#ffe3ea', speaker: 'sisel', customers: { '4-2_sisel': [97, 312], '4-2_gavi': [924, 319] },
    ladder: 0, pieces: [
      [6, [368, 286], ladder(-90, 168, mint), 110], [1, [614, 399], place(small(chest, 574, 266, 0.42), 0, -4), 170],
      [4, [790, 318], post(-130, 140, mint), 100, post(-40, 70, mint)],
      [3, [512, 220], bunk(sea, -70) + rod('M246 0V-66H-84V0M26 -66V0M136 -66V0', wood, 12), 240],
      [2, [667, 158], pillow(lilac, 8), 130],
      [5, [234, 274], post(-130, 184, coral), 96, post(-40, 80, coral)]] },
]

/** All of it, with the ladder in front. */
export const assembled = ({ pieces, ladder }) => [...pieces.filter((_, i) => i !== ladder), pieces[ladder]]
  .map(([, at, drawing]) => place(drawing, ...at)).join('')
