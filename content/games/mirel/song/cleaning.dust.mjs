// The dust of the cleaning song: the little monsters, the dirt that they leave, and the great heap.
import {
  again, alive, around, ball, blink, both, dice, disc, ears, egg, gleam, gold, lighter, looking, move, oval, place, plump, puffs, rows,
  several, shade, shape, spin, squash, star, stroke, sway, tinted, white, withPart,
} from '../../../kit.mjs'
import { smudge } from '../../../kit/things/washing.mjs'

/** A ball of fluff. */
export function fluff(x, y, rx, ry, colour, count = 11) {
  const r = Math.min(rx, ry) * 3.4 / count
  const outline = egg(x, y, rx - r * 0.7, ry - r * 0.7) + puffs(Array.from({ length: count }, (_, i) => {
    const angle = i * 2 * Math.PI / count, size = r * (i % 3 ? 1 : 1.18)
    return [x + (rx - r) * Math.sin(angle), y - (ry - r) * Math.cos(angle), size].map(n => Math.round(n))
  }))
  return stroke(outline, shade(colour, 0.55), 4) + plump(outline, colour)
}
const curl = (x, y, colour, size = 1) => place(stroke('M-9 3q2 -11 11 -8q7 4 0 9', shade(colour, 0.5), 3), x, y, { size })

/** It sits on the origin, some 130 points tall. */
export const dustBunny = (colour, top = 'ears') => alive({
  ...top === 'ears' && { earL: [fluff(-26, -116, 17, 28, colour, 7), -22, -92], earR: [fluff(26, -116, 17, 28, colour, 7), 22, -92] },
  ...top === 'curl' && { hat: [stroke('M0 -104q-4 -26 14 -28q16 4 4 16', shade(colour, 0.4), 6), 0, -104] },
  ...top === 'horns' && { hat: [both(s => plump(`M${s * 16} -100Q${s * 24} -136 ${s * 40} -128Q${s * 46} -108 ${s * 40} -88Z`, '#fff0b8')),
    0, -100] },
  legL: [plump(egg(-24, -8, 17, 9), shade(colour, 0.4)), -24, -16], legR: [plump(egg(24, -8, 17, 9), shade(colour, 0.4)), 24, -16],
  body: fluff(0, -60, 62, 52, colour) + gleam(-28, -90, 11) + curl(36, -84, colour, 0.8),
}, { face: { at: [0, -64], size: 0.95 } })
export const monsters = [dustBunny('#b9aedc'), dustBunny('#9cc4ec', 'curl'), dustBunny('#86c9a4', 'horns')]

const flights = [['open', 'yum', 10], ['happy', 'open', 16], ['wink', 'smile', 6], ['open', 'o', 22],
  ['happy', 'yum', 12]].map(([eyes, mouth, by]) =>
    move(0.6 + by / 30, looking(eyes, mouth), { hips: { turn: sway(-by) }, body: squash(again(2, 1, 0.92)), ...ears(sway(16)),
      legL: { turn: sway(20) }, legR: { turn: sway(-20) }, hat: { turn: sway(8) } }))
const poof = move(0.6, looking('wide', 'o'), { all: { size: [[0, 1], [0.15, 1.3], [0.6, 0]], turn: [0, 90], lift: [0, 50] } })
/** Each flight, and after it its end. */
export const monsterMoves = flights.flatMap(flight => [flight, poof])

// ---- the dirt of the first room: three layers -----------------------------------------------------------------------------
export const cobweb = (x, y, turn, size = 1) => place(several(4, i =>
  place(stroke('M0 0H170', white, 3, 0.85), 0, 0, { turn: 4 + i * 27 })) +
  rows([56, 102, 146], r => several(3, i =>
    place(stroke(`M${r} 0Q${r * 0.84} ${r * 0.2} ${r * 0.89} ${r * 0.454}`, white, 3, 0.85), 0, 0, { turn: 4 + i * 27 }))),
    x, y, { turn, size })
const scatter = (count, seed, [top, bottom], draw) => {
  const next = dice(seed)
  return several(count, i => draw(Math.round((i + next()) * 1024 / count), Math.round(next(top, bottom)), next(0.7, 1.3), i))
}
const film = (colour, see) => shape('M0 0H1024V614H0Z', colour, { see })
const drifts = scatter(9, 4, [500, 596], (x, y, size) => fluff(x, y, 54 * size, 26 * size, '#c4b8d0', 13))
export const dirt = [
  film('#5a4a80', 0.2) + cobweb(0, 0, 0, 1.4) + cobweb(1024, 0, 90, 1.4) + cobweb(470, 0, 40, 0.7),
  film('#8a7a60', 0.14) + drifts + scatter(40, 7, [30, 480], (x, y, size) => disc(x, y, 4 * size, '#8f82a6', { see: 0.5 })),
  film('#8a6a40', 0.08) + scatter(16, 2, [70, 590], (x, y, size, i) => smudge(x, y, size * 1.3, i * 50)),
]

// ---- the heap: drawn about the place of its skeleton -----------------------------------------------------------------------
const fur = '#cfc4ea'
// Where the tools clean its eight spots, and how far from each the game expects the bone.
const spots = [[-100, -182, 0, -80], [100, -182, 0, -80], [-214, -46, -80, 50], [-148, 110, 15, -20], [214, -46, 80, 50],
  [148, 110, 15, -20], [0, 28, 0, 0], [0, 160, 0, 80]]
// Nozzle and mop are up and to the left of the finger, which goes to the dirt: so that lies as far down and to the right.
const seen = spots.map(([x, y]) => [x + 26, y + 22])
const toys = [[-100, -164, -18], [116, -164, 16], [-188, -32, -24], [204, -32, 20], [-126, 100, 10], [146, 100, -12], [10, 54, 0], [12, 166, 8]]
const tuft = (x, y, size = 1) => fluff(x, y, 58 * size, 44 * size, '#8f84a8', 10) + curl(x - 16, y - 4, '#8f84a8') + curl(x + 18, y + 10, '#8f84a8')
const stain = (x, y, size = 1) =>
  tinted(smudge(x, y, 1.8 * size, x) + smudge(x + 4, y, 1.3 * size, x + 90), x < 0 ? '#35b07a' : '#f0b02e')
const halves = (draw, [x, y]) => [draw(x - 32, y, 0.85), draw(x + 32, y, 0.85)]
const slotsOf = (letter, numbers, drawings) => numbers.map((number, i) =>
  ({ name: `2_2/cleaning_2-2_${letter}_${number}`, ...drawings[i] }))
const onSpot = (i, ...drawings) => drawings.map(drawing => ({ bone: `spot${i}`, looks: { on: drawing, off: '' } }))
const stains = slotsOf('e', [1, 2, 3, 4, 5, 6, 7, 8, 9, 10], seen.flatMap(([x, y], i) =>
  onSpot(i, ...i < 6 ? [stain(x, y)] : halves(stain, [x, y]))))
const tufts = slotsOf('c', [1, 2, 3, 4, 5, 6, 7, 11, 12],
  seen.flatMap(([x, y], i) => onSpot(i, ...i < 7 ? [tuft(x, y)] : halves(tuft, [x, y]))))

const bare = alive({
  earL: [fluff(-96, -176, 58, 58, fur), -70, -130], earR: [fluff(96, -176, 58, 58, fur), 70, -130],
  body: both(s => fluff(s * 196, -40, 70, 58, fur) + fluff(s * 66, 186, 76, 38, shade(fur, 0.15), 14)) + fluff(0, 10, 196, 190, fur, 20) +
    oval(0, 84, 110, 84, ball(lighter(fur, 0.55), lighter(fur, 0.25))) +
      rows([[-130, -50], [136, -40], [0, -140]], (x, y) => curl(x, y, fur, 1.5)),
}, { face: { at: [0, -92], size: 2, apart: 24, mouth: 18 } })
export const heap = {
  ...bare, reach: 306,
  bones: {
    ...bare.bones,
    ...Object.fromEntries(spots.map(([x, y, dx, up], i) => [`spot${i}`, [x - dx, y + up, 'body']])),
    ...Object.fromEntries(toys.map(([x, y], i) => [`stuff${i + 1}`, [x, y, 'body']])),
  },
  slots: [...bare.slots, ...stains, ...tufts],
}
export const heapNames = Object.fromEntries(spots.map((_, i) => [`spot${i}`, `${i + 2}`]))
const gone = slots => Object.fromEntries(slots.map(({ name }) => [name, { look: ['off'] }]))
const stuck = Object.fromEntries(toys.map(([, , turn], i) => [`stuff${i + 1}`, { turn: again(2, turn - 9, turn + 9) }]))
const breathing = { body: squash([1, 1.015, 1]), ...ears([0, 4, 0]) }
const giggling = move(0.36, looking('happy', 'open'), { hips: { turn: sway(-0.8) }, ...ears(sway(-5)) })
export const heapMoves = [
  move(2.6, looking(blink(1.8, 'sad'), 'sad'), breathing, stuck),
  move(0.8, looking('happy', 'o'), { body: squash([1, 0.95, 1.03, 1]) }, stuck),
  move(2.6, looking(blink(1.6), 'o'), breathing), giggling,
  move(2.6, looking(blink(1.6), 'smile'), breathing, gone(tufts)), { ...giggling, ...gone(tufts) },
  move(2.2, looking([[0, 'closed'], [0.8, 'happy']], [[0, 'o'], [0.4, 'gape']]), gone([...tufts, ...stains]),
    { body: squash([[0, 1], [0.7, 1.1], [0.85, 0.84], [1.3, 1], [2.2, 1]]) }),
]

/** What its sneeze leaves: a cloud over the whole room. */
const question = rows([['#a394cc', 44], ['#fffaf4', 32]], (colour, width) =>
  stroke('M-48 -50C-48 -120 56 -120 52 -54C50 -18 0 -16 0 26', colour, width) + disc(0, 86, width / 2 + 4, colour))
export const cloudOfDust = film('#bdb1dc', 1) + several(4, row => several(6, i =>
  fluff(i * 200 + row % 2 * 90 - 20, 60 + row * 170, 150, 112, ['#cfc4ea', '#c6badf', '#d9cff0'][(i + row * 2) % 3], 14) +
  curl(i * 200 + row % 2 * 90, 40 + row * 170, fur, 2.2))) + place(question, 512, 270) +
  rows([[330, 230, -16], [700, 300, 14]], (x, y, turn) => place(question, x, y, { size: 0.5, turn }))

/** With stars that go round it. */
export const gleaming = figure => withPart(figure, 'stars', { at: [0, -130], on: 'all', under: figure.slots[0].name,
  shows: place(around(8, i => star(0, -150, i % 2 ? 7 : 11, i % 2 ? white : gold)), 0, -130) })
export const starsGoRound = { stars: spin(0.25) }
