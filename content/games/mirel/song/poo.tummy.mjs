// The poo song's first game: the tummy with its foods, and the three windings of the gut.
import {
  again, alive, around, bead, block, both, box, cream, cropped, disc, down, each, effect, egg, eyes, filesOf, glow, gold, icon, lighter,
  looking, mouths, move, oval, picture, pivoted, place, plump, rod, rounded, rows, several, shade, shape, sheet, skeleton, slab, solid,
  star, stroke, thing, together, twinkle, white, within,
} from '../../../kit.mjs'
import { bodies, plan } from '../../../kit/things/mazes.mjs'
import { sized } from './songs.pack.mjs'

// Little ones of some 110 points, with arms and feet.
const little = (body, colour, faceY, wide = 44) => alive({
  ...Object.fromEntries([['L', -1], ['R', 1]].flatMap(([side, s]) => [
    [`leg${side}`, [plump(egg(s * 18, -6, 14, 7), colour, 1.5), s * 16, -14]],
    [`arm${side}`, [rod(`M${s * (wide - 6)} -42L${s * (wide + 10)} -24`, colour, 10), s * (wide - 6), -42]]])),
  body,
}, { face: { at: [0, faceY], size: 0.72 }, foot: [0, 0] })
export const swirl = colour => solid(slab(-50, -46, 50, -8, 19), colour) + solid(slab(-40, -72, 40, -36, 18), colour) +
  solid('M-26 -68Q-30 -88 -8 -92Q6 -96 4 -110Q30 -100 27 -70Q0 -62 -26 -68Z', colour) + oval(0, -42, 36, 20, colour)
export const poo = colour => little(swirl(colour), shade(colour, 0.3), -50, 48)
export const droplet = little(solid('M0 -112Q44 -62 42 -42Q40 -8 0 -8Q-40 -8 -42 -42Q-44 -62 0 -112Z', '#6cc4fa'), '#4fa8ec', -52, 40)
export const broccoli = little(solid(slab(-30, -76, 30, -8, 10, 22), '#c4ea8f') +
  rows([[-34, -82, 20], [34, -82, 20], [-16, -98, 22], [17, -98, 22], [0, -84, 18]], (x, y, r) => bead(x, y, r, '#45b85c')), '#8fcf62', -48, 30)

// The tummy: food comes in at the top right, and leaves at the bottom left.
const bag = 'M636 -30V46Q620 110 520 124Q380 150 250 130Q70 130 62 330Q60 420 92 480Q60 560 40 650H166Q176 590 214 566Q300 600 520 598' +
  'Q800 596 910 480Q1000 370 978 200Q960 60 776 44V-30Z'
const juice = shape(`M0 470${'q32 -20 64 0t64 0'.repeat(8)}V660H0Z`, down('#ffe9a8', '#ffcf7a'), { see: 0.8 })
const tummy = stroke(bag, '#e8709a', 34) + stroke(bag, '#ff9fb8', 22) + shape(bag, down('#fff0ea', '#ffdcd6')) + within(bag,
  stroke('M110 290Q120 210 190 180M840 110Q920 150 934 250', white, 12, 0.7) + juice +
  rows([[250, 520, 12], [330, 548, 8], [700, 520, 14], [760, 500, 7], [820, 420, 10], [180, 410, 9]], (x, y, r) => bead(x, y, r, '#fff6d6'))) +
  both(s => oval(380 + s * 92, 232, 24, 15, '#ffc4cc')) +
  place(eyes([32, 0], 1, { colour: '#d9709a' }).happy + mouths(16, 1, { plain: true, colour: '#d9709a' }).smile, 380, 200, { size: 1.7 })
const flesh = box(0, 0, 1024, 614, 0, down('#c9609c', '#a84f9c')) +
  several(40, i => disc(i * 197 % 1024, i * 131 % 614, 14 + i % 4 * 8, white, { see: 0.07 }))

const foods = { c: ['red-apple', '#fff0c4', '#f4574f'], d: ['broccoli', '#a8dc78', '#45b85c'], e: ['bread', '#fff0c4', '#e8a860'],
  f: ['carrot', '#ffb060', '#ff8433'], g: ['watermelon', '#ff7d8e', '#45b85c'] }
const bite = (x, y) => rows([[0, 0], [-16, -14], [12, 18]], (dx, dy) => disc(x + dx, y + dy, 19, '#000000'))
const bitten = (drawing, bites) => `<mask id="bites${bites}">${box(-70, -70, 140, 140, 0, white)}` +
  `${[bite(36, -16), bite(-30, 26)].slice(0, bites).join('')}</mask><g mask="url(#bites${bites})">${drawing}</g>`
const crumb = (inner, skin, i) =>
  place(solid(rounded(9, [-24, -16], [20, -22], [26, 14], [-12, 22]), inner, box(-30, -30, 60, 17, 0, skin)), 0, 0, { turn: i * 100 })
const stages = ([letter, [name, inner, skin]]) => filesOf(Array.from({ length: letter === 'g' ? 7 : 6 }), (_, i) => ({
  [`poo_1_1_${letter}_${i + 1}.png`]: i < 3 ? pivoted(bitten(icon(name, 0, 0, 116), i), { size: [120, 120] }) : pivoted(crumb(inner, skin, i)) }))

const bomb = alive({
  body: stroke('M0 -50Q4 -68 20 -68', cream, 5) + block(-13, -56, 26, 18, 5, '#b9b0e8') + solid(egg(0, 0, 46), '#8471d1'),
  spark: [star(24, -68, 13, gold) + disc(24, -68, 5, white), 24, -68],
}, { face: { at: [0, -6], size: 0.8 }, foot: [0, 0] })
const puff = turn => pivoted(place(around(7, i => bead(0, -58, 34 + i % 2 * 8, '#e6dcfa')) + disc(0, 0, 56, '#f3eeff') +
  around(5, star(0, -36, 13, gold)), 0, 0, { turn, size: 1 + turn / 200 }))
// Its head comes down on the finger, 75 points to the left and below.
const mallet = thing({ mallet: rod('M0 0L-70 46', gold, 13) + place(solid(slab(-24, -38, 24, 38, 14), '#55b4fa',
  both(s => box(-26, s * 24 - 4, 52, 8, 0, white))), -78, 50, { turn: -33 }) })

// Start, two friends and the toilet's foot, as PooMaze.cpp has them; and a friend's head, which would hide a wall.
const places = [[[218, 393], [130, 156], [517, 291], [900, 560]], [[119, 515], [401, 295], [726, 439], [888, 184], [726, 399]],
  [[122, 521], [763, 521], [790, 280], [908, 560]]]
const belly = { edges: [18, 84, 1006, 610], clear: 44, narrowest: 100 }
// The good germs that live there.
const germ = (colour, look) => around(9, rod('M0 -22V-32', colour, 7)) + bead(0, 0, 25, colour) +
  place(eyes([20, 0])[look] + mouths(18, 0.9, { plain: true }).smile, 0, -3, { size: 0.5 })
const germColours = ['#ffe08a', '#a8e8c8', '#b9d4ff']
const nest = (x, y, w, h) => place(oval(0, 0, w / 2 - 12, h / 2 - 12, '#8f4690') + disc(0, 0, 50, glow('#ffc4e0'), { see: 0.5 }) +
  place(germ(germColours[0], 'closed'), -12, 8, { size: 0.85, turn: -12 }) +
  place(germ(germColours[1], 'closed'), 24, -14, { size: 0.5, turn: 16 }), x + w / 2, y + h / 2)
const onlookers = each(Object.values(foods), ([, inner, skin], i) =>
  place(place(germ(germColours[i % 3], 'happy'), 0, 0, { turn: i % 2 ? 12 : -12 }) + place(crumb(inner, skin, i), 40, 14, { size: 0.6 }),
    90 + i * 180, 42, { size: 0.9 + i % 2 * 0.15 }))

/** Where two walls meet, the gut bends round: an outline that fills the corner. */
function bends(walls, r) {
  const isWall = (x, y) => walls.some(([[x1, y1], [x2, y2]]) => x >= x1 && x <= x2 && y >= y1 && y <= y2)
  return rows(walls.flat(), (x, y) => both(a => both(b =>
    isWall(x + a * 30, y) && isWall(x, y + b * 30) ? `M${x} ${y}h${a * r}q${-a * r} 0 ${-a * r} ${b * r}Z` : '')))
}
function winding({ walls, beds }, [doorX, doorY], colour) {
  const corners = bends(walls, 62), lines = rows(walls, ([x1, y1], [x2, y2]) => `M${x1} ${y1}L${x2} ${y2}`) + corners
  const fringe = rows(walls, ([x1, y1], [x2, y2]) => {
    const count = Math.round((x2 - x1 + y2 - y1) / 22)
    return several(count, i => place(rod(`M0 ${-21 - i % 2 * 4}V${25 - i % 2 * 4}`, lighter(colour, 0.3), 12),
      x1 + (x2 - x1) * (i + 0.5) / count, y1 + (y2 - y1) * (i + 0.5) / count, { turn: x1 === x2 ? 90 : 0 }))
  })
  const fizz = (x, y) => rows([[0, 0, 12], [20, 8, 7], [14, -16, 5]], (dx, dy, r) => bead(x + dx, y + dy, r, '#fff4ec'))
  const inner = '#c05a9c'
  return picture(1024, 614, flesh, box(18, 84, 988, 526, 10, down('#ffe6d2', '#ffd0b8')),
    several(21, i => stroke(`M${i * 50 - 10} 84${'q22 44 0 88t0 88'.repeat(3)}`, '#ffb9a8', 7, 0.3)),
    several(9, i => fizz(90 + i * 331 % 860, 170 + i % 4 * 128)),
    disc(doorX, doorY - 22, 96, glow('#6cc4fa')), oval(doorX, doorY + 22, 42, 12, '#55b4fa'),
    stroke(lines, colour, 76, 0.16), stroke(lines, colour, 58, 0.2), fringe,
    place(stroke(lines, shade(colour, 0.45), 36), 0, 3), stroke(lines, colour, 34), stroke(lines, lighter(colour, 0.35), 22),
    stroke(lines, inner, 14), shape(corners, inner), rows(beds.filter(Boolean), (x, y, w, h) => box(x, y, w, h, 0, inner) + nest(x, y, w, h)),
    onlookers)
}
const loo = alive({
  halo: { none: '', lit: disc(0, -56, 84, glow('#ffe97f')) + both(s => twinkle(s * 54, -92, 13, gold)) },
  body: block(-34, -110, 68, 62, 12, white) + block(-39, -116, 78, 15, 7, '#55b4fa') +
  solid('M-42 -50H42Q40 -24 20 -19L26 0H-26L-20 -19Q-40 -24 -42 -50Z', white),
  lid: { shut: oval(0, -50, 45, 12, '#3f98e0') + oval(0, -54, 45, 11, '#7cc8ff'),
    open: oval(0, -51, 45, 12, '#55b4fa') + oval(0, -52, 31, 7, '#d8f2ff') },
}, { face: { at: [0, -87], size: 0.55, mouth: 18 }, foot: [0, 0] })

export const insides = () => ({
  'source/1_1/poo_1_1_back.jpg': picture(1024, 614, flesh),
  'source/1_1/songGame_14_1_source.plist': sheet({
    'poo_1_1_a.png': cropped(picture(1024, 614, tummy)), ...filesOf(Object.entries(foods), stages),
    'poo_1_1_b_6.png': puff(0), 'poo_1_1_b_7.png': puff(26),
  }),
  'json/1_1_b.json': skeleton(bomb, [move(0.6, { spark: { size: again(2, 0.7, 1.3) } }),
    move(0.7, looking('wide', 'o'), { all: { size: [1, 1.3, 1.15, 1.6, 1.4, 1.9] } })]),
  'json/1_1_h.json': skeleton(mallet, [{ length: 0.35, body: { turn: [[0, 45, 'quickening'], [0.1, -8], [0.35, 16]] } }]),
  ...filesOf(places.map((spots, i) => plan(i + 4, spots, belly)), (maze, i) => ({
    [`source/1_2/poo_1_2_back_${i + 1}.jpg`]: winding(maze, places[i][3], ['#ff7fa8', '#ff8496', '#f084c8'][i]),
    [`source/1_2/${i + 1}.json`]: bodies(maze.walls, String(i + 1)),
  })),
  'json/1_2_a.json': sized(droplet, ['call', 'walk', 'hop', 'cheer'], 0.72, 52),
  'json/1_2_b.json': sized(broccoli, ['call', 'walk', 'hop', 'cheer'], 0.72, 52),
  'json/1_2_c.json': sized(poo(gold), ['wave', 'walk', 'cheer', 'hop'], 0.8, 52, true),
  'json/1_2_d.json': skeleton(loo, [move(3, looking('closed', 'smile'), { body: { tall: [1, 1.03, 1] } }),
    together('dance', { halo: { look: ['lit'] }, lid: { look: ['open'] } })], { size: 0.85, middle: 66 }),
  'sound/snd_jump_0.mp3': effect('jump'),
  'sound/snd_endLine.mp3': effect(({ scene, known }) => scene([0, known('splash')], [0.3, known('fanfare')])),
})
