// The two villages that the cookie thief goes about in: mushroom houses in a wood, and gingerbread houses in the snow.
import {
  bead, bench, block, both, box, bush, disc, down, fir, flower, glow, hill, icon, lighter, mushroom, oval, place, pond, posy, rod,
  rounded, rows, scattered, several, shade, shadow, shape, shop, sky, slab, solid, streetLamp, stroke, townHouse, tree, tuft, twinkle,
  white, within,
} from '../../../kit.mjs'

const red = '#ff5d6e', bread = '#d9915a', cocoa = '#a8663c',
  sweets = ['#ff7d9c', '#ffd45e', '#6fd6b0', '#7fc0ff', '#c59bf5']

// ---- the roads
/** `lanes` are the two short roads of the lower half. */
function roads([west, east], { verge, tar, dashes }, ground) {
  const blocks = rows([[73, 126, 463, 315], [463, 126, 951, 315], [73, 315, west, 551], [west, 315, east, 551], [east, 315, 951, 551]],
    (left, top, right, bottom) => slab(left + 32, top + 32, right - 32, bottom - 32, 30))
  const middle = slab(73, 126, 951, 551, 40) + `M93 315H931M463 146V295M${west} 335V531M${east} 335V531`,
    around = slab(41, 94, 983, 583, 66)
  return place(stroke(around, shade(tar, 0.35), 12), 0, 5) + shape(around, tar, { line: verge, width: 12 }) + within(blocks, ground) +
    place(stroke(blocks, shade(tar, 0.35), 8), 0, -4) + stroke(blocks, verge, 12) +
      `<g stroke-dasharray="16 22">${stroke(middle, dashes, 5)}</g>`
}
const strewn = draw => several(70, i => draw(20 + i * 283 % 990, 20 + i * 157 % 590, i))
const edge = draw => several(17, i => draw(i * 64 + i % 3 * 7, 76 + i % 2 * 10, i)) +
  several(6, i => draw(8 + i % 2 * 6, 190 + i * 84, i) + draw(1016 - i % 2 * 6, 200 + i * 84, i + 1))

// ---- in the wood
const leaves = ['#5fbf6a', '#4fae6c', '#7fce62']
const grass = box(0, 0, 1024, 614, 0, down('#a5de78', '#84cf62')) +
  strewn((x, y, i) => i % 4 ? tuft(x, y, 0.7, '#68b853') : flower(x, y, 0.55))
export const wood = grass + roads([414, 610], { verge: '#fff3d6', tar: '#a3b0dc', dashes: white }, grass) +
  edge((x, y, i) => i % 4 === 3 ? mushroom(x, y, 1.9, sweets[i % 5]) : i % 2 ? tree(x, y, 0.9, leaves[i % 3]) : fir(x, y, 0.95)) +
  pond(850, 236, 0.36) + tree(535, 226, 0.7, leaves[0]) + mushroom(410, 262, 0.9) + mushroom(432, 268, 0.6, '#ffb347') +
  tree(140, 428, 0.7, '#ffb3c7') + bench(690, 490, 0.7) + tree(686, 434, 0.75, leaves[2]) + bush(330, 392, 0.6, { dots: red }) +
  several(7, i => posy(80 + i * 146, 612, 0.6, i))

const litPane = (x, y, r, frame) => bead(x, y, r + 4, frame) + disc(x, y, r, '#fff0a3') +
  stroke(`M${x} ${y - r}v${r * 2}M${x - r} ${y}h${r * 2}`, frame, 3)
const dots = places => rows(places, (x, y, r) => disc(x, y, r, '#fffaf0'))
const hangingSign = sells => rod('M-52 -44V-30', '#a8714e', 4) + bead(-52, -16, 17, '#fffaf0') + icon(sells, -52, -16, 25)

/** Its foot stands 56 below the middle; `sells` hangs before it. */
export const toadstoolHouse = (colour, sells) => {
  const chimney = block(32, -132, 16, 40, 5, '#c98d5e')
  const stem = solid('M-40 0Q-34 -30 -42 -56H42Q34 -30 40 0Q0 7 -40 0Z', '#fff0d2')
  const door = solid('M-13 2V-26A13 13 0 0 1 13 -26V2Z', '#a8714e', disc(7, -14, 2.5, '#ffd45e'))
  const windows = both(s => litPane(s * 26, -32, 7, '#e0a568'))
  const cap = solid('M-72 -50Q-74 -118 0 -122Q74 -118 72 -50Q66 -38 0 -40T-72 -50Z', colour,
    dots([[-44, -74, 12], [-10, -98, 11], [34, -84, 14], [6, -62, 8], [62, -58, 9], [-68, -52, 7]]))
  return place(shadow(0, 0, 62) + chimney + stem + door + windows + cap + (sells ? hangingSign(sells) : ''), 0, 56, { size: 0.9 })
}
export const toadstoolMill = place(shadow(0, 0, 46) +
  solid('M-34 0Q-26 -40 -28 -92H28Q26 -40 34 0Q0 7 -34 0Z', '#fff0d2') +   // its stem, door, window and cap
  solid('M-11 2V-22A11 11 0 0 1 11 -22V2Z', '#a8714e') +
  litPane(0, -52, 7, '#e0a568') +
  solid('M-46 -86Q-46 -128 0 -130T46 -86Q40 -78 0 -79T-46 -86Z', '#ff9a5c', dots([[-20, -100, 7], [14, -112, 7], [30, -92, 5]])), 0, 60)

// ---- in the snow
const drift = box(0, 0, 1024, 614, 0, down('#dbe6ff', '#f6f9ff')) +
  strewn((x, y, i) => i % 3 ? oval(x, y, 22, 6, white, { see: 0.8 }) : twinkle(x, y, 6))
const cane = (x, y, size, flip) => place(shadow(0, 0, 14) + rod('M0 0V-58Q0 -78 17 -78T34 -60', '#ffdbe3', 13) +
  stroke('M-6 -8l12 -9M-6 -28l12 -9M-6 -48l12 -9M4 -72l10 6M26 -82l2 12', red, 6), x, y, { size, flip })
const lollipop = (x, y, size, colour) => place(shadow(0, 0, 12) + rod('M0 0V-50', white, 7) + bead(0, -66, 25, colour) +
  stroke('M0 -66q9 -7 11 3t-14 11t-16 -17t22 -15', white, 5), x, y, { size })
export const snow = drift + roads([283, 699], { verge: white, tar: '#93a1d6', dashes: white }, drift) +
  edge((x, y, i) => i % 4 === 1 ? cane(x - 8, y, 0.9, i % 8 === 1) : i % 4 === 3 ? lollipop(x, y, 0.95, sweets[i % 5])
    : fir(x, y, 0.95, { leaves: '#5fb8a0', snow: true })) + oval(570, 216, 62, 26, '#a5def9', { line: white, width: 8 }) +
  stroke('M536 218q20 -16 38 -2t30 -6', white, 3) + rows([[395, 256], [870, 236]], (x, y) =>
    fir(x, y, 0.75, { leaves: '#5fb8a0', snow: true })) + cane(340, 400, 0.7) + cane(650, 400, 0.7, true)

const icing = (d, width = 8) => place(stroke(d, '#d5dcf5', width), 0, 2) + stroke(d, white, width)
const drops = (from, to, y, count) => several(count, i => bead(from + i * (to - from) / (count - 1), y, 5.5, sweets[i % 5]))
const arched = (w, h, y, colour) => solid(`M${-w} ${y}V${y - h + w}A${w} ${w} 0 0 1 ${w} ${y - h + w}V${y}Z`, colour)
/** A white line that swings from left to right, `count` times up and down. */
const garland = (x, y, count) => stroke(`M${x} ${y}q8 -9 17 0${'t17 0'.repeat(count - 1)}`, white, 5)

/** Its foot stands 56 below the middle. */
export const gingerbread = (roof, sells) => {
  const chimney = block(30, -112, 18, 40, 5, cocoa) + icing('M30 -112H48', 9)
  const walls = solid(slab(-50, -66, 50, 0, 8), bread, garland(-50, -8, 6))
  const door = arched(13, 38, 0, cocoa) + icing('M-16 0V-24A16 16 0 0 1 16 -24V0', 4)
  const windows = both(s => litPane(s * 33, -32, 8, white))
  const tiles = several(5, i => stroke(`M-70 ${-60 - i * 14}q7 8 14 0${'t14 0'.repeat(9)}`, lighter(roof, 0.3), 3))
  const tiledRoof = solid(rounded(12, [-70, -54], [-6, -118], [6, -118], [70, -54], [58, -46], [-58, -46]), roof, tiles)
  const snowOnTop = solid('M-32 -96Q-6 -126 0 -124T32 -96Q28 -82 20 -92Q14 -76 4 -90Q-6 -72 -14 -90Q-24 -78 -32 -96Z', white)
  const eaves = icing('M-68 -50H68', 9) + drops(-60, 60, -50, 7)
  return place(shadow(0, 0, 66) + chimney + walls + door + windows + tiledRoof + snowOnTop + eaves +
    (sells ? bead(0, -72, 19, white) + icon(sells, 0, -72, 30) : ''), 0, 56)
}

const caneChimney = s => solid(slab(s * 62 - 14, -128, s * 62 + 14, -60, 6), white,
  several(4, i => stroke(`M${s * 62 - 18} ${-66 - i * 18}l36 -14`, red, 8))) + icing(`M${s * 62 - 14} -126h28`, 9)
/** Where all the cookies come from: they roll out at its right. */
export const factory = place(shadow(0, 0, 100) + both(caneChimney) +
  solid(slab(-94, -82, 94, 0, 10), bread, garland(-94, -9, 11)) +                                // walls
  solid(slab(-102, -94, 102, -72, 10), cocoa) + icing('M-98 -93H98', 10) + drops(-88, 88, -80, 9) +   // roof
  arched(19, 50, 0, cocoa) + icing('M-22 0V-30A22 22 0 0 1 22 -30V0', 5) +                       // door
  both(s => rows([40, 68], x => litPane(s * x, -42, 10, white))) +
  disc(0, -106, 40, glow('#fff0a8')) + bead(0, -104, 31, white) + icon('cookie', 0, -104, 52) +  // sign
  block(52, -20, 62, 12, 6, '#8f9ad6') + rows([62, 84, 106], x => icon('cookie', x, -28, 20)), 0, 56)   // belt

// ---- streets seen from the side: the shop in town, where the thief comes from, and one for the ending in each village
const atFoot = (drawing, x, y, size) => place(drawing, x, y - 56 * size, { size })
const tarred = (verge, tufts = 9) => box(0, 372, 1024, 292, 0, down('#aab6e2', '#8c99cf')) +
  box(0, 366, 1024, 22, 10, verge) + several(tufts, i => oval(i * 128, 388, 40, 9, verge))
export const streetInTown = sky(1024, 400, ['#6f7fd8', '#a9a4ea', '#ffd9c9']) +
  scattered(26, { y: 10, w: 1024, h: 200, seed: 3 }, (x, y, near, i) => twinkle(x, y, 4 + i % 3 * 2)) +
  hill(1024, 420, 300, ['#9fb4d8', '#86a3cc'], { swing: 22 }) +
  townHouse(130, 378, 1.35, { colour: '#ffc98a', tiles: sweets[0], lit: true }) + townHouse(905, 378, 1.35, { colour: '#bfe0c8', lit: true }) +
  shop(545, 378, 1.6, { colour: '#ff9a5c', sells: 'cookie', lit: true }) + streetLamp(300, 380, 1.6, { lit: true }) +
  streetLamp(770, 380, 1.6, { lit: true }) + tarred('#f0dfd2', 0)
export const streetInTheWood = sky(1024, 400, ['#7ccbff', '#c9ecff', '#fff6dc']) + hill(1024, 420, 290, ['#b9e38c', '#93cf6e'], { swing: 22 }) +
  rows([[40, 1.5], [330, 1.3], [700, 1.4], [985, 1.5]], (x, size, i) => tree(x, 372, size, leaves[i % 3])) +
  atFoot(toadstoolHouse(sweets[0]), 160, 378, 1.9) + atFoot(toadstoolHouse(sweets[3], 'cookie'), 545, 378, 2.2) +
  atFoot(toadstoolHouse('#ff9a5c'), 872, 378, 1.9) + mushroom(320, 380, 1.5) + mushroom(730, 380, 1.3, sweets[4]) + tarred('#8fd068')
export const streetInTheSnow = sky(1024, 400, ['#7fa8f5', '#bcd0ff', '#ffe3e6']) +
  scattered(70, { y: 0, w: 1024, h: 350, seed: 5 }, (x, y, near, i) => disc(x, y, 2 + i % 3, white, { see: 0.9 })) +
  hill(1024, 420, 300, ['#eaf0ff', '#d5e0fb'], { swing: 22 }) +
  rows([[40, 1.5], [330, 1.2], [650, 1.3], [985, 1.5]], (x, size) => fir(x, 372, size, { leaves: '#6fc0aa', snow: true })) +
  atFoot(factory, 560, 378, 1.75) + atFoot(gingerbread('#ff9fb5'), 160, 378, 1.75) + atFoot(gingerbread('#8fb8f5'), 872, 378, 1.75) +
  lollipop(300, 380, 1.4, sweets[4]) + cane(738, 380, 1.5) + tarred(white)
