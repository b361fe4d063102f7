// Who appears in the monster-truck games: the trucks, their moves, and the monsters. Their places are in truck.arena.mjs.
import {
  again, alive, around, ball, bead, blink, blob, both, cast, churning, cream, disc, each, eachLook, egg, glow, gold, grown, icon, lighter, looking,
  move, oval, place, plump, posed, puffs, rod, rounded, rows, several, shade, shape, slab, solid, spares, spin, squash, star, stroke, sway,
  together, vehicle, white, withPart,
} from '../../../kit.mjs'

const { chrome, iron, rubber } = spares

// ---- the parts of a truck, each about its own origin and fine enough for a close-up ---------------------------------------
export const giantTyre = (r, hub = gold) =>
  around(14, plump(slab(-r * 0.15, -r, r * 0.15, -r * 0.7, r * 0.07), rubber, 0)) + disc(0, 0, r * 0.89, ball('#6d6490', rubber)) +
  around(14, stroke(`M${-r * 0.07} ${-r * 0.82}l${r * 0.1} ${r * 0.06}l${-r * 0.1} ${r * 0.06}`, '#8279a8', r * 0.04)) +
  disc(0, 0, r * 0.6, '#3b3454') + disc(0, 0, r * 0.54, ball(lighter(hub, 0.3), shade(hub, 0.25))) + disc(0, 0, r * 0.41, ball(white, chrome)) +
  around(5, disc(0, -r * 0.29, r * 0.055, iron)) + star(0, 0, r * 0.17, shade(hub, 0.2))

/** It stands on its origin. */
export const coilSpring = (tall, colour = gold, half = 11) => stroke(`M0 0V${-tall}`, chrome, half * 0.8) +
  several(6, i => rod(`M${-half} ${-tall * (i + 0.6) / 7}l${2 * half} ${-tall / 16}`, colour, half * 0.62)) +
  bead(0, 0, half * 0.7, iron) + bead(0, -tall, half * 0.7, iron)

/** It leaves its origin to the left. */
export const flame = (size = 1) => place(solid('M0 -12Q-24 -30 -52 -18Q-42 -14 -42 -10Q-66 -12 -88 2Q-62 4 -48 10Q-52 14 -60 17Q-24 28 0 12Z', '#ff8a3c') +
  shape('M0 -7Q-24 -14 -50 1Q-24 13 0 7Z', '#ffe97f'), 0, 0, { size })

/** A cloud that lies on the ground at the place, 100 points wide at size 1. */
export const dust = (x, y, size = 1, colour = '#fbe6c4') =>
  place(plump(puffs([[-32, -15, 17], [-8, -28, 25], [20, -20, 20], [38, -11, 12], [0, -13, 15]]), colour, 2) + disc(-52, -40, 6, colour) +
    disc(30, -52, 4, colour), x, y, { size })

// ---- trucks ---------------------------------------------------------------------------------------------------------------
/** At size 1 a truck is 290 points long and some 260 tall; it stands on its origin and heads right. Its body begins at `floor`. */
export const truckMeasures = { tyre: 56, axles: [-84, 84], floor: -130 }
const { tyre, axles, floor } = truckMeasures
const kitLift = 64, lift = -floor - 26, springTall = 84

function onGiantWheels(figure, hub, sinks) {
  const deck = floor + sinks, rise = kitLift - lift + sinks
  const low = ['all', 'chassis', 'wheelL', 'wheelR'], sides = [['L', -1], ['R', 1]]
  const slot = (name, bone, plain) => ({ name, bone, looks: { plain } })
  const sometimes = (name, look, drawing) => ({ name, bone: name, looks: { none: '', [look]: drawing } })
  const body = figure.slots.filter(({ name }) => !['underside', ...low].includes(name))
    .map(one => ({ ...one, looks: eachLook(one.looks, drawing => drawing && place(drawing, 0, rise)) }))
  return {
    bones: {
      ...eachLook(figure.bones, ([x, y, ...on], name) => [x, low.includes(name) ? y : y + rise, ...on]),
      chassis: [axles[0], -tyre, 'all'], wheelL: [axles[0], -tyre, 'chassis'], wheelR: [axles[1], -tyre, 'chassis'],
      ...Object.fromEntries(sides.map(([side, s]) => [`spring${side}`, [s * 44, -tyre, 'chassis']])),
      flame: [-140, deck - 8, 'body'], dust: [-130, 0, 'all'],
    },
    slots: [
      sometimes('flame', 'fire', place(flame(0.8), -140, deck - 8)),
      ...sides.map(([side, s]) => slot(`spring${side}`, `spring${side}`, place(coilSpring(springTall - sinks, hub), s * 34, -tyre, { turn: s * -9 }))),
      slot('underside', 'chassis', rod(`M${axles[0]} ${-tyre}H${axles[1]}`, iron, 13) + bead(0, -tyre, 15, chrome) + disc(0, -tyre, 5, iron)),
      slot('frame', 'body', rod(`M-100 ${deck + 2}H-122L-138 ${deck - 7}`, chrome, 15) +
        plump(slab(-112, deck - 12, 112, deck + 9, 9), iron, 2)),
      ...body,
      ...sides.map(([side], i) => slot(`wheel${side}`, `wheel${side}`, place(giantTyre(tyre, hub), axles[i], -tyre))),
      sometimes('dust', 'cloud', dust(-150, 0, 0.9)),
    ],
    mouth: [figure.mouth[0], figure.mouth[1] + rise], shadow: 150, reach: 380,
  }
}

// Trucks in fancy dress. A body lies between -120 and 40 and down to -28; the face is above x 64, its roof at -140.
const flank = rounded(56, [-122, -124], [40, -134, 10], [40, -28, 4], [-122, -28, 22])
const onRoof = draw => place(both(s => place(draw, 0, 0, { flip: s < 0 })), 64, -136)
const spike = (x, y, turn, colour, size = 1) => place(solid(rounded(7, [-16, 8], [0, -30], [16, 8]), colour), x, y, { turn, size })
const spots = colour => rows([[-84, -84, 15], [-44, -104, 11], [-36, -62, 17], [-92, -48, 9]], (x, y, r) => oval(x, y, r * 1.2, r, colour))
const longTail = colour => solid('M-108 -92Q-146 -84 -168 -128Q-180 -48 -108 -40Z', colour)
const horn = colour => solid('M18 6Q36 -6 32 -36Q62 -14 44 10Z', colour)
const costumes = {
  shark: { paint: '#5cb4f0', hub: '#ff8a5c', hat: '',
    back: solid('M-70 -122Q-66 -160 -84 -186Q-24 -176 -8 -126Z', '#3f93dc'),
    tail: solid('M-112 -84Q-136 -92 -166 -132Q-170 -96 -152 -72Q-164 -54 -162 -34Q-134 -54 -112 -54Z', '#3f93dc'),
    marks: oval(-30, -24, 110, 30, white) + several(3, i => stroke(`M${-50 + i * 16} -104q-9 16 0 32`, '#2f7cc4', 5)) },
  dino: { paint: '#62cf62', hub: '#ffa826', tail: longTail('#55bf5a'), marks: spots('#3fae55'),
    back: rows([[-104, -108, -42], [-68, -126, -14], [-28, -131, -4]], (x, y, turn) => spike(x, y, turn, '#ffa826')),
    hat: spike(42, -140, -12, '#ffa826', 0.8) + spike(72, -142, 4, '#ffa826') },
  bull: { paint: '#d98f5a', hub: '#f7554a', marks: spots(cream),
    tail: rod('M-118 -84Q-150 -92 -148 -126', '#c07a48', 8) + bead(-148, -132, 12, '#8a5636'),
    hat: onRoof(horn(cream)) + plump(puffs([[52, -140, 11], [66, -144, 13], [79, -139, 10]]), '#8a5636', 1) },
  unicorn: { paint: '#ffc4e4', hub: '#9a7bf0', marks: star(-66, -76, 22, white) + star(-26, -100, 10, gold) + star(-24, -56, 8, white),
    back: rows([[-74, -124, '#8fd0ff'], [-44, -132, '#9fe38f'], [-14, -136, '#ffe680'], [14, -140, '#b99cf0']], (x, y, c) => bead(x, y, 21, c)),
    tail: each(['#b99cf0', '#ffe680', '#8fd0ff'], (c, i) => rod(`M-116 ${-92 + i * 8}q${-44 + i * 9} -24 ${-46 + i * 13} 36`, c, 13)),
    hat: onRoof(spike(34, 0, 16, '#ffb0d8', 0.8)) + solid(rounded(5, [50, -134], [66, -198], [80, -134]), gold,
      stroke('M50 -148l32 -8M54 -166l24 -6', white, 4)) },
  bee: { paint: '#ffd23e', hub: '#55b4fa', marks: each([-92, -48, -4], x => stroke(`M${x} -140q-16 56 0 116`, '#6b4f6e', 20)),
    back: rows([[-66, -150, -32], [-28, -158, 8]], (x, y, turn) => place(solid(egg(0, 0, 22, 38), '#dff4ff'), x, y, { turn })),
    tail: spike(-124, -70, -90, '#6b4f6e', 0.9), hat: onRoof(stroke('M16 0Q16 -22 30 -32', '#6b4f6e', 5) + bead(32, -35, 9, '#ff7d9c')) },
  dragon: { paint: '#f7655a', hub: '#5fd9ac', tail: spike(-166, -126, -18, gold, 0.8) + longTail('#e8554f'),
    hat: onRoof(spike(28, -2, 16, gold)),
    back: solid('M-14 -124Q-18 -176 -58 -196Q-90 -184 -112 -158Q-88 -162 -82 -142Q-64 -150 -56 -120Z', '#ffb347',
      stroke('M-58 -194L-80 -146M-58 -194L-48 -128', '#f08a2c', 4)),
    marks: oval(-30, -24, 110, 24, '#ffd98a') + rows([[-84, -92], [-56, -98], [-28, -96], [-70, -72], [-42, -74]],
      (x, y) => stroke(`M${x - 9} ${y}q9 13 18 0`, '#ffb0a0', 4)) },
  tiger: { paint: '#ff9a3c', hub: '#22b8b0', tail: rod('M-116 -64Q-158 -66 -150 -122', '#ff9a3c', 15) + bead(-150, -126, 10, '#7a4a3e'),
    marks: oval(-30, -22, 110, 22, cream) + each([-88, -52, -16],
      x => shape(rounded(6, [x - 13, -140], [x + 13, -140], [x - 2, -62]), '#7a4a3e')),
    hat: onRoof(solid(egg(34, -8, 18), '#ff9a3c', disc(34, -6, 9, cream))) },
  rabbit: { paint: '#b9a6f5', hub: '#ff7d9c', tail: plump(puffs([[-132, -84, 15], [-142, -68, 15], [-126, -62, 15]]), white, 2),
    marks: oval(-30, -22, 110, 22, white) + place(stroke('M0 -20l-7 -13M0 -20l7 -13', '#62cf62', 7) +
      solid(rounded(8, [-13, -22], [13, -22], [0, 30]), '#ff9a3c'), -56, -82, { turn: 50 }),
    hat: onRoof(place(solid(egg(0, -30, 14, 35), '#b9a6f5', oval(0, -28, 6, 23, '#ffc4dc')), 22, 4, { turn: 12 })) },
}
export const costumeNames = Object.keys(costumes)

function dressedUp({ paint, back = '', marks, tail, hat }) {
  const plain = withPart(vehicle('quesh', paint), 'tail', { at: [-116, -70 - kitLift], shows: place(tail, 0, -kitLift), under: 'side' })
  const own = { side: back + solid(flank, shade(paint, 0.1), marks), hat }
  return { ...plain, slots: plain.slots.map(slot =>
    slot.name in own ? { ...slot, looks: { plain: own[slot.name] && place(own[slot.name], 0, -kitLift) } } : slot) }
}

/**
 * Any vehicle of the cast on giant wheels, or one of the `costumeNames`: truck('bexa'), truck('shark'), truck('hozu', { hub: '#f7554a' }).
 * Its body `sinks` by so many points, onto shorter springs.
 * Beside a vehicle's own slots (side, body, eyes, mouth, wheelL, wheelR) it has springL, springR, underside, frame, flame and dust.
 */
export function truck(name, { paint, hub, sinks = 0 } = {}) {
  const costume = costumes[name]
  if (costume) return onGiantWheels(dressedUp({ ...costume, paint: paint ?? costume.paint }), hub ?? costume.hub, sinks)
  return onGiantWheels(grown(vehicle(name, paint, { monster: true }), 1 / (cast[name]?.size ?? 1)), hub ?? '#ff7a45', sinks)
}

/** With a shadow of its own, for a skeleton that is moved about. */
export const grounded = figure =>
  withPart(figure, 'shadow', { on: 'all', shows: oval(0, -2, 150, 11, '#5a3420', { see: 0.2 }), under: 'flame' })

/** A hand with its fingertip at the place: press here. */
export const hand = (x, y, turn = 0) => disc(x, y, 40, glow(white)) + disc(x, y, 22, 'none', { line: white, width: 5 }) +
  place(icon('backhand-index-pointing-up', 8, 40, 88), x, y, { turn })

/** With a hand that shows where to press, in those of its moves that are `beckoning`. */
export const inviting = (figure, x = -50, y = -190, size = 1) =>
  withPart(figure, 'hint', { at: [x, y], on: 'all', shows: { none: '', hand: place(hand(0, 0), x, y, { size }) } })
export const beckoning = { hint: { look: ['hand'], size: again(1, 1.15, 0.85) } }

// ---- what trucks do, beside the kit's moves -----------------------------------------------------------------------------------
/** The body rises and sinks by so many points, and the springs go with it. */
export const bouncing = lifts => {
  const spring = { tall: lifts.map(by => 1 + by / springTall) }
  return { body: { lift: lifts }, springL: spring, springR: spring }
}
export const rolling = turns => ({ wheelL: spin(turns), wheelR: spin(turns) })
const truckMove = (length, ...words) => move(length, churning(1), { flame: { look: ['none'] }, dust: { look: ['none'] } }, ...words)
const dusty = { dust: { look: ['cloud'], size: [[0, 0.4, 'slowing'], [0.4, 1.25]], shift: [[0, 10, 'slowing'], [0.4, -34]], see: [1, 1, 0.2] } }
const fiery = { flame: { look: ['fire'], size: again(2, 0.8, 1.2) } }
const still = { drum: { look: ['1'] } }
const wagging = { tail: { turn: sway(-8) }, mirror: { turn: sway(12) } }

export const truckMoves = {
  idle: truckMove(2.4, still, bouncing(again(3, 0, -6)), looking(blink(1.6), 'smile'), wagging),
  drive: truckMove(0.7, rolling(1), bouncing(again(2, 2, -7)), wagging,
    { dust: { look: ['cloud'], size: [0.3, 0.8], shift: [6, -30], see: [1, 1, 0] } }),
  race: truckMove(0.4, rolling(1), bouncing([0, -6, 0]), looking('happy', 'open'), dusty, fiery, wagging, { chassis: { turn: [-7, -10, -7] } }),
  push: truckMove(0.4, rolling(1), bouncing([-3, -9, -3]), looking('wink', 'eat'), dusty, fiery, wagging),
  pushed: truckMove(0.5, rolling(-1), bouncing(again(2, 5, -1)), looking('wide', 'o'), wagging, { body: { turn: again(2, -4, -2) } }),
  fly: truckMove(0.8, rolling(1), bouncing([10, 16, 10]), looking('happy', 'open'), fiery, wagging),
  dizzy: truckMove(0.6, rolling(1), bouncing([14, -6, 14]), looking('wink', 'o'), wagging, { body: { turn: sway(-6) } }),
  cheer: truckMove(0.7, bouncing([-4, -16, 12, 14, 4, -14, -4]), looking('happy', 'open'), wagging, {
    all: { lift: [[0, 0], [0.12, 0, 'slowing'], [0.34, 34, 'quickening'], [0.56, 0], [0.7, 0]] }, chassis: { turn: [0, 0, -8, -9, -3, 0, 0] },
    siren: { look: ['left', 'right', 'left'] },
  }),
  sorry: truckMove(1.6, still, bouncing([-10, -16, -10]), looking(blink(1, 'sad'), 'sad'), { mirror: { turn: [60, 50, 60] }, tail: { turn: [-14] } }),
}

/** A truck, whole, around a place: for cards and tiles. It is about `wide` points wide. */
export const truckPortrait = (figure, x, y, wide, does = truckMoves.idle) =>
  place(posed(figure, does, 0), x + wide * 0.02, y + wide * 0.44, { size: wide / 320 })

// ---- monsters: soft, silly, and never frightening ------------------------------------------------------------------------------
const fur = (rx, ry, y) => puffs([[0, y, rx], ...Array.from({ length: 13 }, (_, i) =>
  [Math.round(rx * Math.sin(i * 0.483)), Math.round(y - ry * Math.cos(i * 0.483)), 21])])
const feeler = (colour, tip) => rod('M20 -160Q22 -190 40 -200', colour, 8) + bead(42, -203, 13, tip)
const pair = drawing => both(s => place(drawing, 0, 0, { flip: s < 0 }))
const kinds = {
  fuzzy: { colour: '#b08cf5', outline: fur(60, 62, -96), hat: pair(place(horn(gold), 6, -166)) },
  blinky: { colour: '#8fdc5a', outline: blob(76, -182, -16, { belt: -70, low: 0.75 }), face: { apart: 0, size: 2.2, mouth: 17, at: [0, -126] },
    hat: rod('M0 -176q-8 -20 8 -32', '#6cc24e', 8) + bead(10, -212, 13, '#ff7d9c') },
  jelly: { colour: '#ff8fbd', outline: 'M-80 -30Q-88 -176 0 -176T80 -30Q74 -6 54 -22Q40 -2 20 -20Q0 0 -20 -20Q-40 -2 -54 -22Q-74 -6 -80 -30Z',
    hat: pair(feeler('#f06fa6', '#ffe27a')) },
  spiky: { colour: '#ffa04a', outline: egg(0, -94, 78), hat: several(5,
    i => place(spike(0, -78, 0, '#22b8b0', 1.1), 0, -94, { turn: i * 28 - 56 })) },
  yeti: { colour: '#8fd4ff', outline: fur(56, 68, -102), hat: pair(solid(egg(66, -168, 24), '#6cb8f0', disc(66, -168, 12, '#ffc4dc'))) },
  boxy: { colour: '#ffd84a', outline: slab(-72, -172, 72, -16, 52, 36), hat: pair(spike(42, -170, 18, '#f7655a', 1.2)) },
}
export const monsterNames = Object.keys(kinds)

/** One of the `monsterNames`: 210 points tall, standing on its origin. All the kit's moves suit it, and `monsterMoves`. */
export function monster(name, paint) {
  const { colour: own, outline, hat, face } = kinds[name], colour = paint ?? own, limb = shade(colour, 0.2)
  const arm = s => [rod(`M${s * 66} -88L${s * 92} -58`, limb, 22) + bead(s * 94, -55, 15, limb), s * 66, -88]
  const leg = s => [solid(blob(27, -34, -2, { x: s * 36, belt: -12 }), limb) + several(3, i => disc(s * 38 + i * 13 - 13, -8, 5, cream)), s * 34, -30]
  const tummy = oval(0, -38, 42, 26, lighter(colour, 0.55)) +
    rows([[-56, -78, 7], [-46, -60, 4], [58, -74, 6]], (x, y, r) => disc(x, y, r, limb))
  return alive({ hat: [hat, 0, -150], legL: leg(-1), legR: leg(1), armL: arm(-1), armR: arm(1), body: plump(outline, colour, 4) + tummy },
    { face: { at: [0, -122], size: 1.4, apart: 19, ...face }, foot: [0, 0] })
}

export const monsterMoves = {
  stomp: together('walk', looking('open', 'open'), { face: { shift: [0] }, armL: { turn: sway(50, 100) }, armR: { turn: sway(-100, -50) } }),
  tease: together('dance', looking('wink', 'yum')),
  tickled: move(0.5, looking('happy', 'gape'), { body: { ...squash(again(2, 0.86, 1.06)), turn: sway(-5) }, armL: { turn: again(2, 20, 80) },
    armR: { turn: again(2, -20, -80) } }),
}
