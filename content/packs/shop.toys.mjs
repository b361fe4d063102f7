// The toys of the shop's playgrounds, and who lives there. Some of their drawings stand in the photo frames, too.
import {
  arch, around, ball, balloon, bead, blob, block, both, box, cloud, cream, disc, doorway, down, drop, each, egg, endsInConsonant, fir,
  flag, flame, friend, garage, glow, gold, heart, house, icon, lighter, lighthouse, lilyPad, mirrored, moon, oval, palm, pane, place,
  plump, posed, reeds, rod, rounded, sailboat, several, shade, shadow, shape, shutter, slab, solid, spin, spire, star, stroke, tree,
  twinkle, vehicle, wandering, white,
} from '../kit.mjs'
import { counted, during, flies, gladUntil, hidden, note, rocks, smiley, springs, toy } from './default.toys.mjs'
import { driving } from './default.town.mjs'

const red = '#f4574f', pink = '#ff8fb5', blue = '#55b4fa', lilac = '#b99cff', mint = '#5fd9ac', wood = '#b9835a', sand = '#f7cd7f', dark = '#5a4470'
const gay = [red, gold, mint, blue, lilac, pink]
const small = (figure, size, move = 'wave') => place(posed(figure, move, 0.3), 0, 0, { size })

// ---- what many of them do ----------------------------------------------------------------------------------------------

/** Things that fly up from a place in a fan: their parts, and what they do in a tap. */
function burst(draw, [x, y], { count = 7, far = 110, from = 0.1 } = {}) {
  const ways = Array.from({ length: count }, (_, i) => (i / (count - 1) - 0.5) * 2.4)
    .map((a, i) => [Math.sin(a), Math.cos(a)].map(n => Math.round(n * far * (i % 2 ? 0.75 : 1))))
  return { parts: counted('bit', ways, (_, i) => [hidden(draw(i)), x, y]), tap: counted('bit', ways, (to, i) => flies(from + i % 3 * 0.08, 0.9, to)) }
}
const sparks = i => star(0, 0, 11, gay[i % 6]), drops = () => drop(0, 0, 10), hearts = i =>
  heart(0, 0, 12, [pink, red][i % 2])

/** Parts that answer a tap with a move and a burst. */
const merry = (parts, { idle, tap, bits, ...more }) =>
  toy({ ...parts, ...bits.parts }, { idle: { length: 3, ...idle }, tap: { length: 1.6, ...tap, ...bits.tap }, ...more })

/** Knock, and somebody comes out at `x`. What is on `top` stirs in the wind. */
const home = (walls, guest, { x = 0, top: [top, ...at], sound = 'bell', size, front }) => toy({
  top: [top, ...at, 'walls'], walls: [walls], ...front && { front: [place(front, 0, 114), 0, -114] }, guest: [hidden(guest), x, 0],
}, {
  idle: { length: 2, top: { wide: [1, 0.8, 1], ...rocks(4) } },
  tap: { length: 3, walls: springs(0, 0.05), ...front && { front: { tall: [[0, 1], [0.3, 0.08], [2.6, 0.08], [2.95, 1]] } },
    guest: { ...during(0.2, 2.7), size: [[0, 0.3], [0.2, 0.3], [0.6, 1.1], [2.3, 1.1], [2.7, 0.3]], turn: [0, 0, -8, 8, -8, 8, 0, 0] } },
  sound, size,
})

/** It bobs on water or in the air. */
const afloat = (drawing, bits, sound, size) => merry({ body: [drawing] },
  { idle: { body: { lift: [0, 5, 0], ...rocks(3) } }, tap: { body: { lift: [0, 26, 0, 8, 0], turn: [0, -10, 10, -5, 0] } }, bits, sound, size })

// ---- in the snow -------------------------------------------------------------------------------------------------------

const snow = '#f4f9ff'
export const snowCap = (x, y, w) => plump(`M${x - w} ${y}q0 -20 ${w * 0.3} -20H${x + w * 0.7}q${w * 0.3} 0 ${w * 0.3} 20` +
  several(5, i => `q${-w * 0.2} ${i % 2 ? 12 : 24} ${-w * 0.4} 0`) + 'Z', white, 2)
export const woollyHat = colour => place(bead(0, -38, 10, white) + plump(blob(36, -34, 4, { belt: 0 }), colour) + block(-40, -8, 80, 17, 8, white),
  0, -212)

const snowman = merry({
  ...counted('arm', [-1, 1], s => [rod(`M0 0L${s * 52} -30M${s * 34} -20l${s * 2} -18`, wood, 6), s * 42, -76]),
  body: [shadow(0, 0, 70) + solid(egg(0, -52, 60, 54), snow) + each([-68, -46, -24], (y, i) => bead(0, y, 6, gay[i + 2]))],
  head: [solid(egg(0, -36, 44, 40), snow) + block(-36, -6, 72, 16, 8, red) + place(block(0, 0, 17, 40, 6, red), 14, 0, { turn: -14 }), 0, -96],
  face: [smiley(1.05), 0, -136, 'head'], nose: [plump(rounded(3, [-4, -5], [26, 1], [-4, 6]), '#ff8a3c', 1), 0, -133, 'head'],
  hat: [place(woollyHat(blue), 0, 212), 0, -168, 'head'],
}, { idle: { head: rocks(4), arm0: rocks(8), arm1: rocks(-8) }, bits: burst(() => twinkle(0, 0, 12, '#9fd8ff'), [0, -170]),
  sound: 'boing', size: 1.1,
  tap: { body: springs(), face: gladUntil(1.5), hat: { lift: [0, 70, 60, 0, 0], turn: [0, 120, 240, 360, 360] }, arm0: rocks(40),
    arm1: rocks(-40) } })

const igloo = home(shadow(0, 0, 130) + solid('M-118 0C-118 -170 118 -170 118 0Q0 8 -118 0Z', '#e0f0ff',
  stroke('M-120 -34H120M-110 -68H110M-90 -100H90M-76 0V-34M76 0V-34' +
    'M-92 -34V-68M-50 -34V-68M50 -34V-68M92 -34V-68M-66 -68V-100M0 -68V-100M66 -68V-100M-28 -100V-130M28 -100V-130',
    '#a9cdf2', 3)) + arch(96, 84, snow, { line: '#a9cdf2', width: 3 }) + arch(66, 68, down('#4f6fb8', '#8fb0e8')),
  small(friend('rabbit'), 0.4), { top: [flag(pink, 44), 0, -124], sound: 'whee', size: 1.1 })

const lodge = home(house(0, 0, 1, { walls: '#e8b57e', tiles: red, lit: true, open: true }) + snowCap(0, -158, 62) + snowCap(-76, -96, 26) +
  snowCap(76, -96, 26),
  small(friend('bear'), 0.36), { top: [disc(0, -8, 9, white) + disc(9, -26, 12, white), 49, -188], size: 1.36 })

const baubles = [[-46, -50], [2, -38], [50, -52], [-26, -98], [30, -94], [0, -138]]
const festiveFir = merry({
  tree: [fir(0, 0, 2.3, { snow: true })], crown: [disc(0, 0, 40, glow('#fff6c4')) + star(0, 0, 22, gold), 0, -226, 'tree'],
  ...counted('bauble', baubles, ([x, y], i) => [bead(0, 10, 11, gay[i]), x, y - 8, 'tree']),
  gifts: [icon('wrapped-gift', -58, -14, 46) + icon('wrapped-gift', 60, -10, 36, { turn: 10 })],
}, { idle: { crown: rocks(10), ...counted('bauble', baubles, (_, i) => rocks(i % 2 ? 16 : -16)) }, bits: burst(sparks, [0, -226], { far: 80 }),
  sound: 'chime',
  tap: { tree: { turn: [0, 4, -4, 3, 0] }, crown: spin(2), ...counted('bauble', baubles, (_, i) => springs(i * 0.12, 0.5)) } })

const rink = merry({
  ice: [oval(0, 0, 150, 40, white) + oval(0, 2, 138, 33, down('#8fd4f7', '#d0f0ff')) + stroke('M-100 4q40 22 90 4t100 4M-60 -14h40', white, 3)],
  skater: [small(friend('penguin', { wears: { head: woollyHat(pink) } }), 0.44), 0, 8],
}, { idle: { length: 6, skater: { shift: [0, -80, 0, 80, 0], turn: [-8, 0, 8, 0, -8] } }, bits: burst(() => twinkle(0, 0, 12), [0, -40]),
  sound: 'whee',
  tap: { skater: { lift: [0, 60, 70, 0, 0], wide: [1, -1, 1, -1, 1] } } })

const ploughShed = home(garage(0, 0, 1, { colour: '#ff9a52', sign: 'snowflake', open: true }) + snowCap(-84, -142, 34) + snowCap(84, -142, 34),
  small(vehicle('dravo'), 0.5, 'cheer'), { top: [flag(blue, 34), 0, -196], front: shutter, sound: 'hooter', size: 1.14 })

const cableCar = colour => merry({ body: [rod('M0 0V34', '#8f9cc0', 5) + bead(0, 0, 7, '#8f9cc0') +
  solid(slab(-38, 30, 38, 96, 22, 14), colour) +
  box(-29, 40, 58, 28, 10, '#e6f7ff') + place(smiley(0.6).calm, 0, 53)] },
  { idle: { body: rocks(5) }, tap: { body: { turn: [0, 26, -22, 14, -6, 0] } }, bits: burst(i => note(gay[i]), [0, 40], { count: 4 }),
    sound: 'bell' })

// ---- in the rain -------------------------------------------------------------------------------------------------------

export const toadstoolHouse = shadow(0, 0, 100) + solid('M-78 0Q-88 -80 -58 -140H58Q88 -80 78 0Q0 8 -78 0Z', '#fff0d6') + doorway(50, 76) +
  both(s => pane(s * 52, -82, 26, 26, { round: 99, lit: true })) +
  solid('M-142 -140C-134 -280 134 -280 142 -140Q142 -116 0 -116T-142 -140Z', red,
    each([[-92, -166, 20], [-30, -206, 24], [22, -152, 17], [66, -204, 18], [108, -156, 15]], spot => disc(...spot, cream)))
const mushroomHome = home(toadstoolHouse, small(friend('fennic'), 0.42), { top: [flag(gold, 34), 0, -242], size: 1.1 })

const canopy = (r, colour) => solid(`M${-r} 0C${-r} ${-r} ${r} ${-r} ${r} 0` + several(4, () => `q${-r / 4} ${-r / 5} ${-r / 2} 0`) + 'Z', colour,
  shape(`M0 ${-r * 0.8}Q${-r * 0.5} ${-r * 0.5} ${-r / 2} 4H0Z` +
    `M0 ${-r * 0.8}Q${r} ${-r * 0.7} ${r + 4} 4H${r / 2}Q${r * 0.5} ${-r * 0.5} 0 ${-r * 0.8}Z`, white, { see: 0.55 })) +
  bead(0, -r * 0.78, 5, gold)
const brollies = [[-62, -12, pink], [66, 14, blue], [0, 0, gold]]
const umbrellas = merry({
  ...counted('brolly', brollies, ([x, turn, colour], i) => [shadow(0, 0, 20) +
    place(rod(`M0 -2V${-100 - i * 22}`, wood, 6) + place(canopy(64, colour), 0, -90 - i * 22), 0, 0, { turn }), x, 0]),
}, { idle: counted('brolly', brollies, (_, i) => rocks(i % 2 ? 3 : -3)), bits: burst(drops, [0, -170]), sound: 'whoosh',
  tap: counted('brolly', brollies, (_, i) =>
    ({ lift: [[0, 0], [0.01 + i * 0.15, 0], [0.5 + i * 0.15, 70], [1.2 + i * 0.15, 0]], turn: [0, 14, -14, 8, 0] })) })

export const water = (rx, ry) => oval(0, 0, rx + 5, ry + 4, '#d6f0ff') + oval(0, 1, rx, ry, down('#62b4ea', '#a8e0fb'))
const ripples = { parts: { ripple: [oval(0, 0, 50, 11, 'none', { line: white, width: 3 }), 40, 6] },
  idle: { ripple: { size: [0.2, 1], see: [1, 0], even: true } } }
const frogPond = merry({
  water: [reeds(-124, -10, 1.5) + water(140, 34) + lilyPad(-30, 6, 2.4) + lilyPad(92, -8, 1.1) + reeds(132, -4, 1.2)], ...ripples.parts,
  frog: [small(friend('frog', { sits: true }), 0.42, 'stand'), -34, 6],
}, { idle: { length: 2, ...ripples.idle, frog: { tall: [1, 1.05, 1] } }, tap: { frog: { lift: [0, 120, 0, 20, 0], ...springs(0.75, 0.2) } },
  bits: burst(drops, [-30, 0], { from: 0.4 }), sound: 'frog' })
const puddle = merry({
  water: [water(96, 20)], ...ripples.parts,
  boat: [plump(rounded(3, [-20, -14], [0, -50], [20, -14]), white, 1) +
    plump(rounded(3, [-40, -22], [0, -14], [40, -22], [24, 2], [-24, 2]), pink, 1), -24, 4],
}, { idle: { length: 2, ...ripples.idle, boat: rocks(6) }, tap: { boat: { lift: [0, 70, 0, 0], turn: [0, 180, 360, 360] } },
  bits: burst(drops, [0, 0]), sound: 'splash' })

const snail = merry({
  body: [shadow(0, 0, 70) + both(s => rod(`M${-48 + s * 10} -78l${s * 8} -26`, '#ffd98a', 5) + bead(-48 + s * 18, -106, 6, pink)) +
    solid('M-80 -54C-80 -96 -16 -96 -16 -54V-30H50Q74 -16 84 0H-46Q-80 -4 -80 -54Z', '#ffd98a')],
  face: [smiley(0.8), -48, -58, 'body'],
  shell: [solid(egg(0, 0, 46), lilac, stroke('M0 0a7 7 0 1 1 12 5a18 18 0 1 1 -4 -28a30 30 0 0 1 24 40', shade(lilac, 0.5), 5)), 22, -58],
}, { idle: { body: { wide: [1, 1.06, 1] }, shell: rocks(5) }, tap: { shell: { ...spin(1), lift: [0, 50, 0] }, face: gladUntil(1.5) },
  bits: burst(hearts, [-46, -100], { count: 4, far: 70 }), sound: 'boing' })

// ---- by the sea --------------------------------------------------------------------------------------------------------

export const shell = (x, y, size = 1) =>
  place(each([-50, 50, -25, 25, 0], turn => place(plump(egg(0, -13, 6, 13), '#ffc4d6', 1), 0, 0, { turn })), x, y, { size })

/** With a gate, two towers, and a third one behind; `roofs` is a colour, or battlements without one. */
export const castle = (stone, roofs) => {
  const battlements = (x, y, w) => several(3, i => block(x - w / 2 - 4 + i * (w - 8) / 2, y - 16, 16, 24, 4, stone))
  const tower = (x, tall, w) => (roofs ? '' : battlements(x, -tall, w)) + solid(slab(x - w / 2, -tall, x + w / 2, 0, 5), stone) +
    (roofs ? place(spire(w + 16, w * 1.1, roofs), x, -tall + 4) : '') + place(arch(16, 26, shade(stone, 0.9)), x, -tall + 48)
  return shadow(0, 0, 140) + tower(0, 160, 70) + battlements(0, -90, 100) + solid(slab(-80, -90, 80, 0, 5), lighter(stone, 0.15)) +
    both(s => tower(s * 96, 122, 56)) + arch(58, 68, down(shade(stone, 1), shade(stone, 0.6)))
}
const sandcastle = home(castle(sand) + shell(-96, -22) + star(96, -34, 13, '#ff8f7a'), icon('crab', 0, -30, 76),
  { top: [flag(red, 50), 0, -170], sound: 'fanfare', size: 1.1 })

const nuts = [[6, -176], [32, -172], [19, -160]]
const coconuts = toy({ tree: [palm(0, 0, 2.4)], ...counted('nut', nuts, ([x, y]) => [bead(0, 0, 14, '#a06d4a'), x, y, 'tree']) }, {
  idle: { length: 4, tree: rocks(2) },
  tap: { length: 2.4, tree: { turn: [0, 5, -5, 3, 0, 0, 0] }, ...counted('nut', nuts, ([, y], i) => ({
    lift: [[0, 0], [0.2 + i * 0.2, 0], [0.6 + i * 0.2, y + 8], [0.75 + i * 0.2, y + 40], [0.9 + i * 0.2, y + 8], [1.9, y + 8], [1.95, 0]],
    shift: [[0, 0], [0.2, 0], [1.3, i * 50 - 60], [1.9, i * 50 - 60], [1.95, 0]], size: [[0, 1], [1.6, 1], [1.88, 0], [2, 0], [2.4, 1]] })) },
  sound: 'bump',
})

const parasol = merry({
  towel: [plump(rounded(8, [-70, -12], [90, -12], [110, 20], [-96, 20]), mint, 2) + stroke('M-50 -11L-68 19M70 -11L84 19', white, 9)],
  shade: [place(rod('M0 0V-150', white, 7) + place(canopy(104, red), 0, -130), 0, 0, { turn: 10 }), -50, 0],
  ball: [solid(egg(0, 0, 28), white, shape('M0 -30Q-22 0 0 30H-30V-30Z', blue), shape('M0 -30Q24 0 0 30H30V-30Z', gold)), 48, -22],
}, { idle: { shade: rocks(2), ball: rocks(14) }, tap: { ball: { ...spin(2), even: false, lift: [0, 90, 0, 50, 0, 16, 0] }, shade: springs() },
  bits: burst(sparks, [48, -30], { count: 4, far: 70 }), sound: 'boing' })

const whale = merry({
  tail: [solid('M-14 8Q20 -4 18 -34Q-8 -38 -8 -62Q18 -62 28 -46Q42 -64 64 -58Q60 -34 38 -32Q42 0 20 8Z', '#6f9cf0'), 56, -8],
  body: [solid('M-84 0C-92 -98 70 -104 76 0Z', '#6f9cf0', oval(-20, 6, 70, 20, '#dff0ff'))], face: [smiley(0.95), -24, -42, 'body'],
  foam: [stroke(`M-96 0${several(7, () => 'q14 10 28 0')}`, white, 7)],
}, { idle: { tail: rocks(9), body: { tall: [1, 1.05, 1] } },
  tap: { body: springs(0, 0.15), tail: { turn: [0, 24, -14, 24, 0] }, face: gladUntil(1.5) },
  bits: burst(drops, [-10, -76], { count: 9 }), sound: 'whale', size: 0.8 })

const beacon = size => toy({ beam: [both(s => shape(`M0 0L${s * 130} -26V26Z`, '#fff3a0', { see: 0.6 })), 0, -140], tower: [lighthouse(0, 0)] }, {
  idle: { length: 4, beam: { wide: [1, 0.1, 1] } }, tap: { length: 2, tower: springs(), beam: { ...spin(1), size: [1, 1.5, 1] } },
  sound: 'chime', size,
})

const ship = afloat(solid(rounded(5, [10, -150], [50, -150], [54, -90], [6, -90]), gold, box(0, -140, 60, 14, 0, red)) +
  solid(slab(-84, -104, 76, -50, 18, 0), white) +
  several(4, i => disc(i * 36 - 58, -80, 10, '#8fdcff', { line: gold, width: 3 })) +
  solid(rounded(16, [-140, -64], [130, -56], [104, 0], [-96, 0]), '#7fc4fb', box(-150, -14, 300, 20, 0, red)) +
  place(smiley(0.9).calm, -56, -38) +
  stroke(`M-126 0${several(9, () => 'q14 10 28 0')}`, white, 7), burst(() => cloud(0, 0, 0.22), [30, -150], { count: 4, far: 80 }),
  'foghorn', 0.95)

const crate = colour => block(-50, 0, 100, 54, 7, colour) + stroke(several(6, i => `M${i * 15 - 37} 10v30`), shade(colour, 0.4), 3.5)
const crane = merry({
  stack: [shadow(40, 0, 130) + place(crate(blue), 20, -54) + place(crate(mint), 124, -54)],
  load: [stroke('M0 -70V0M-30 12L0 -8L30 12', dark, 3) + place(crate(pink), 0, 10), 70, -160],
  mast: [rod('M-96 -4V-226M-62 -4V-226', gold, 9) + stroke(`M-96 -10${several(3, () => 'l34 -34l-34 -34')}`, gold, 5) +
    block(-112, -14, 66, 16, 6, '#8f9cc0') +
    block(-140, -244, 250, 22, 9, gold) + solid(slab(-116, -226, -40, -164, 16), '#ff9a52') + box(-108, -216, 60, 38, 10, '#e6f7ff')],
  face: [smiley(0.7), -78, -200],
}, { idle: { load: rocks(2) }, tap: { load: { shift: [0, -60, -60, 20, 0], turn: [0, 8, -8, 6, 0] }, face: gladUntil(1.5) },
  bits: burst(sparks, [70, -130], { count: 4, far: 70 }), sound: 'lift' })

// ---- after dark --------------------------------------------------------------------------------------------------------

const tent = home(shadow(0, 0, 140) + solid(rounded(12, [-140, 0], [0, -180], [140, 0]), '#ff9a52', stroke('M-150 -14H150', gold, 12),
  stroke('M-40 -140H40', gold, 10)) +
  shape('M0 -120Q14 -40 58 0H-58Q-14 -40 0 -120Z', down('#fff3b0', '#ffc15e')), small(friend('koala'), 0.42),
  { top: [flag(mint, 40), 0, -172], size: 1.1 })

const campfire = merry({
  shine: [disc(0, 0, 120, glow('#ffd98a'), { see: 0.6 }), 0, -44], logs: [both(s => rod(`M${s * -48} -2L${s * 44} -20`, wood, 18))],
  flame: [flame(0, 0, 104), 0, -14],
}, { idle: { length: 0.9, flame: { tall: [1, 1.1, 0.96, 1], ...rocks(3) }, shine: { size: [1, 1.08, 1] } }, sound: 'whoosh',
  tap: { flame: { size: [1, 1.5, 1.3, 1.5, 1] } }, bits: burst(() => twinkle(0, 0, 10, gold), [0, -100]) })

const owlTree = merry({ tree: [tree(0, 0, 2.6, '#4a9a98') + rod('M4 -70Q50 -66 96 -78', '#a06d4a', 11)],
  owl: [icon('owl', 0, -34, 76), 70, -74] },
  { idle: { owl: rocks(6) }, tap: { owl: { lift: [0, 60, 30, 60, 0], wide: [1, 1.2, 0.9, 1.2, 1] } },
    bits: burst(i => note(gay[i]), [70, -130], { count: 4 }), sound: 'owl' })

const telescope = merry({
  legs: [shadow(0, 0, 50) + rod('M0 -80L-36 -2M0 -80L36 -2M0 -80V0', wood, 7)],
  tube: [place(block(-66, -9, 30, 18, 5, gold) + block(-44, -16, 100, 32, 8, lilac) + block(46, -21, 20, 42, 7, gold) +
    star(2, -2, 9, white), 0, 0, { turn: -28 }), 0, -88],
}, { idle: { length: 5, tube: rocks(5) }, tap: { tube: { turn: [0, -26, -26, 8, 0] } }, bits: burst(sparks, [50, -150]),
  sound: 'twinkle', size: 1.15 })

const sleepyMoon = afloat(moon(0, 0, 52), burst(() => star(0, 0, 10, '#ffe98a'), [0, 0]), 'chime')
const firefly = merry({ light: [disc(0, 0, 30, glow('#f3ffa8')) + disc(0, 0, 8, '#fbffd0')],
  body: [both(s => oval(s * 8 - 6, -12, 7, 4, white, { see: 0.8 })) + disc(-10, -4, 6, dark)] },
  { idle: { length: 1.4, light: { size: [1, 0.6, 1] } }, tap: { light: { size: [1, 2.4, 1] } },
    bits: burst(() => twinkle(0, 0, 7, '#f3ffa8'), [0, 0], { far: 60 }), sound: 'twinkle' })

// ---- at the fair -------------------------------------------------------------------------------------------------------

const stripes = (half, top, low, colour) => several(4, i => shape(`M0 ${top}L${(i - 2) * half * 0.56 + 8} ${low}h${half * 0.28}Z`, colour))
const bigRoof = (half, top, low, colour) => several(7, i => plump(egg((i - 3) * half * 0.28, low, half * 0.15, 15), i % 2 ? cream : gold, 2)) +
  solid(`M${-half} ${low}Q${-half * 0.4} ${low - 24} 0 ${top}Q${half * 0.4} ${low - 24} ${half} ${low}Z`, cream, stripes(half, top, low, colour))
const bigTop = home(shadow(0, 0, 140) +
  solid(rounded(6, [-116, -112], [116, -112], [126, 0], [-126, 0]), cream, several(5, i => box(i * 54 - 122, -120, 27, 124, 0, red))) +
  shape('M0 -100Q16 -30 52 0H-52Q-16 -30 0 -100Z', down('#6b4a8e', '#a874be')) + bigRoof(140, -210, -112, red),
  small(friend('kukku'), 0.42, 'cheer'), { top: [flag(blue, 36), 0, -206], sound: 'fanfare', size: 1.1 })

const mounts = [['kelpo', -74], ['jorb', 74], ['lumio', 0]]
const riding = (length, high) =>
  ({ length, ...counted('mount', mounts, (_, i) => ({ lift: i % 2 ? [0, high, 0, high, 0] : [high, 0, high, 0, high] })) })
const carousel = merry({
  poles: [shadow(0, 0, 130) + box(-30, -150, 60, 140, 0, down('#c9a8ff', '#e6d9ff')) +
    each(mounts, ([, x]) => rod(`M${x} -20V-150`, gold, 6)) + block(-122, -26, 244, 28, 12, pink)],
  ...counted('mount', mounts, ([name, x]) => [small(vehicle(name), 0.29, 'stand'), x, -34]),
  roof: [bigRoof(130, -70, 0, blue) + bead(0, -72, 10, gold), 0, -152],
}, { idle: riding(5, 26), tap: { ...riding(1.6, 44), roof: springs() }, bits: burst(i => note(gay[i % 6]), [0, -200], { far: 90 }), sound: 'strum' })

const bunch = [[-20, 150], [22, 158], [-8, 190], [10, 126], [0, 150]]
const balloons = merry({
  ...counted('balloon', bunch, ([turn, high], i) =>
    [place(stroke(`M0 0V${30 - high}`, white, 2) + balloon(0, 10 - high, 28, gay[i]), 0, 0, { turn }), 0, -20]),
  weight: [shadow(0, 0, 30) + icon('wrapped-gift', 0, -20, 48)],
}, { idle: counted('balloon', bunch, (_, i) => rocks(i % 2 ? 4 : -4)),
  tap: counted('balloon', bunch, ([turn]) => ({ turn: [0, turn * 1.6, -turn * 0.4, turn * 0.6, 0] })),
  bits: burst(sparks, [0, -170]), sound: 'pop' })

const firework = colour => toy({ bloom: [around(12, i => stroke(`M0 -18V${i % 2 ? -40 : -52}`, colour, 4) +
  disc(0, i % 2 ? -50 : -62, 4, white))] },
  { idle: { length: 2.4, bloom: { size: [0.6, 1, 0.6], see: [0.5, 1, 0.5] } },
    tap: { length: 1.2, bloom: { size: [0.1, 1.7, 1.9, 0.6], turn: [0, 30, 0] } }, sound: 'sparkle' })

// ---- on the moon -------------------------------------------------------------------------------------------------------

export const rocketShip = mirrored(solid('M30 -84Q76 -56 70 0L30 -30Z', red)) +
  block(-24, -32, 48, 20, 6, '#8f9cc0') +
  solid('M0 -230C56 -180 52 -80 34 -26H-34C-52 -80 -56 -180 0 -230Z', '#f4f6ff', box(-60, -236, 120, 58, 0, red),
    box(-60, -56, 120, 12, 0, gold)) +
  disc(0, -128, 29, '#c4ecff', { line: blue, width: 7 }) + place(smiley(0.66).calm, 0, -131)
const rocket = toy({
  pad: [shadow(0, 0, 100) + block(-90, -12, 180, 18, 8, '#8f9cc0')],
  flame: [hidden(place(flame(0, 0, 84), 0, 0, { turn: 180 })), 0, -22, 'ship'],
  ship: [rocketShip, 0, -8],
}, { idle: { length: 3, ship: { tall: [1, 1.015, 1] } }, sound: 'rocket',
  tap: { length: 3.2, flame: during(0.3, 3),
    ship: { lift: [[0, 0], [0.5, 0], [1.5, 330], [1.8, 330], [3.1, 0]], turn: [0, 2, -2, 5, -5, 2, 0] } } })

const dome = home(shadow(0, 0, 140) +
  solid('M-124 -30C-124 -200 124 -200 124 -30Z', '#a8e6f5', stroke('M-60 -30Q-60 -130 0 -158Q60 -130 60 -30M-110 -90Q0 -116 110 -90', white, 4)) +
  block(-136, -44, 272, 46, 14, '#f4f6ff') + each([-108, -78, 78, 108], (x, i) => bead(x, -23, 7, gay[i])) + arch(84, 92, '#ff9a52') +
  arch(62, 80, down('#4a3f8f', '#7a6fd0')),
  small(friend('nemt'), 0.4), { top: [rod('M0 0V-36', white, 5) + bead(0, -42, 10, red), 0, -154], sound: 'sparkle', size: 1.1 })

const martian = both(s => rod(`M${s * 14} -60l${s * 10} -26`, '#8fe05e', 5) + bead(s * 25, -90, 7, pink)) +
  solid(blob(38, -68, 0, { belt: -20, low: 0.9 }), '#8fe05e')
export const crater = r => oval(0, 0, r, r * 0.3, '#e6dffa') + oval(0, 1, r * 0.8, r * 0.2, down('#8f82c9', '#b4a8e3'))
const peeker = merry({ hole: [crater(84)], body: [martian, 0, 8], face: [smiley(0.9), 0, -30, 'body'] },
  { idle: { body: { tall: [1, 0.86, 1], ...rocks(4) } },
    tap: { body: { lift: [0, 110, 120, 0, 0], ...springs(0.9, 0.25) }, face: gladUntil(1.5) },
    bits: burst(hearts, [0, -80], { count: 5 }), sound: 'jump' })

export const ringed = colour => place(oval(0, 0, 88, 20, 'none', { line: '#ffe8b0', width: 10 }) +
  solid(egg(0, 0, 50), colour, stroke('M-52 -22H52', lighter(colour, 0.3), 10)) + stroke('M-88 0A88 20 0 0 0 88 0', '#ffe8b0', 10),
  0, 0, { turn: -16 })
const saucer = afloat(place(martian + place(smiley(0.9).glad, 0, -36), 0, -4, { size: 0.55 }) +
  shape('M-40 -6C-40 -78 40 -78 40 -6Z', '#c4ecff', { see: 0.45 }) +
  solid(egg(0, 2, 72, 18), lilac) + several(4, i => disc(i * 30 - 45, 4, 5.5, gold)), burst(sparks, [0, 0]), 'whee')
const earth = afloat(disc(0, 0, 80, glow('#9fd8ff')) + disc(0, 0, 46, ball('#8fdcff', '#3f96e0')) +
  icon('globe-showing-asia-australia', 0, 0, 104), burst(hearts, [0, 0]), 'chime')

export const toys = {
  snowman, igloo, lodge, festiveFir, rink, ploughShed, redCar: cableCar(red), yellowCar: cableCar(gold),
  mushroomHome, umbrellas, frogPond, puddle, snail,
  sandcastle, coconuts, parasol, whale, farBeacon: beacon(0.7), beacon: beacon(1.35), ship, crane, tent, campfire, owlTree, telescope,
  sleepyMoon, firefly,
  boat: afloat(sailboat(0, 0), burst(drops, [0, -10]), 'splash', 0.66),
  crab: afloat(icon('crab', 0, -30, 84), burst(hearts, [0, -50], { far: 70 }), 'boing'),
  bigTop, carousel, balloons, pinkFirework: firework('#ffb0d0'), goldFirework: firework('#ffe98a'), rocket, dome, peeker, saucer, earth,
  planet: afloat(ringed('#ff9a7d'), burst(sparks, [0, 0]), 'twinkle'),
}

// ---- who lives there ---------------------------------------------------------------------------------------------------

const inKorean = {
  mirel: '미렐', dabu: '다부', fennic: '페닉', sisel: '시셀', gavi: '가비', hulm: '훌름', kukku: '꾸꾸', wobin: '워빈', nemt: '넴트',
  bexa: '벡사', wemi: '웨미', valo: '발루', kelpo: '켈포', jorb: '조브', gusto: '구스토', teskel: '테스켈', rulik: '룰릭', brimo: '브리모', mava: '마바',
  lumio: '루미오', moffa: '모파', lirra: '리라', pelmo: '펠모', skav: '스카브', tufo: '투포',
}
/** Each says its name, and two of the place's lines. */
const living = (names, lines) => ({
  inKorean,
  residents: Object.fromEntries(names.map((name, i) => [name,
    [[`안녕, 나는 ${inKorean[name]}${endsInConsonant(inKorean[name]) ? '이야' : '야'}!`, `Hello, I'm ${name[0].toUpperCase()}${name.slice(1)}!`],
      lines[i % lines.length], lines[(i + 1) % lines.length]]])),
})
export const friendsThere = (names, lines, more) =>
  ({ ...living(names, lines), figure: name => [friend(name, more?.(name)), wandering, { size: 0.76 }], onCard: 0.8 })
export const vehiclesThere = (names, lines) => ({ ...living(names, lines), ...driving })
