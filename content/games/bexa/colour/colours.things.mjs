// Things that come in any colour, and ways to give a thing a face or a coat of paint.
import {
  alive, around, bead, block, both, cream, disc, egg, icon, ink, lighter, oval, place, plump, recoloured, rod, rounded, rows, shade,
  shape, slab, solid, star, stroke, tinted, white, wood,
} from '../../../kit.mjs'

export const thing = name => icon(name, 0, 0, 120)
/** An icon in another colour. */
export const dyed = (name, colour) => tinted(thing(name), colour)
/** With eyes and a mouth, so far from its middle. */
export const cheerful = (drawing, y = 4, size = 0.8, x = 0) => alive(drawing, { face: { at: [x, y], size } })
const withSlots = (figure, names, change) =>
  ({ ...figure, slots: figure.slots.map(slot => names.includes(slot.name) ? change({ slots: [slot] }).slots[0] : slot) })
/** A figure with some more of its slots in the colour. */
export const coated = (figure, colour, ...names) => withSlots(figure, names, part => tinted(part, colour))
/** With some paints of a slot changed: `change` is given a paint and its red, green and blue, and answers another or nothing. */
export const touchedUp = (figure, name, change) =>
  withSlots(figure, [name], part => recoloured(part, old => change(old, ...Buffer.from(old.slice(1), 'hex')) || old))

/** A mouth in ink couldn't be seen on black. */
export const paleMouthed = figure => touchedUp(figure, 'mouth', old => old === ink && '#ffe3ea')
/** A dark thing, alive, with a black cat's golden eyes. White ones, above a pale mouth, are an old mockery of black people. */
export function peering(parts, [x, y], size, mouth = 24) {
  const gold = both(s => oval(x + s * 22 * size, y, 16 * size, 18 * size, '#ffe066'))
  return paleMouthed(alive({ ...parts, gold }, { face: { at: [x, y], size, mouth } }))
}

/** So many of a thing's kinds as frames: "{}" in the name counts from 1. */
export const numbered = (name, things, draw) => Object.fromEntries(things.map((one, i) => [name.replace('{}', i + 1), draw(one)]))

export const leaf = (x, y, turn, size = 1, colour = '#5cc24f') =>
  place(solid('M0 0Q-22 -24 0 -52Q22 -24 0 0Z', colour, stroke('M0 -4V-38', shade(colour, 0.4), 2.5)), x, y, { turn, size })

export const balloon = colour => stroke('M0 56q-7 9 0 17t0 15', '#8a86a0', 2.5) + plump(rounded(3, [0, 42], [9, 58], [-9, 58]), colour, 1) +
  solid('M0 48C-26 44 -44 16 -44 -8C-44 -66 44 -66 44 -8C44 16 26 44 0 48Z', colour)

export const bird = colour => alive({
  tail: [solid(rounded(8, [30, 0], [76, -26], [70, 18]), shade(colour, 0.2)), 36, 4],
  body: both(s => rod(`M${s * 13} 38v16h-8`, '#f0a040', 4)) + plump(rounded(3, [-40, -12], [-64, -2], [-40, 8]), '#ffb53d', 1) +
    solid(egg(0, 0, 48, 44), colour, oval(-10, 36, 30, 18, lighter(colour, 0.45))) +
    rod('M-4 -42q-2 -12 -10 -14M0 -42q2 -12 8 -13', colour, 5),
  armR: [solid(egg(26, 12, 19, 13), shade(colour, 0.2)), 12, 8],
}, { face: { at: [-14, -12], size: 0.7, mouth: 0 } })

export const butterfly = colour => alive({
  earL: [solid(egg(-34, -18, 32, 28), colour, disc(-40, -20, 10, lighter(colour, 0.6))) + solid(egg(-26, 24, 22, 20), colour), -4, 0],
  earR: [solid(egg(34, -18, 32, 28), colour, disc(40, -20, 10, lighter(colour, 0.6))) + solid(egg(26, 24, 22, 20), colour), 4, 0],
  body: both(s => stroke(`M${s * 5} -30q${s * 3} -16 ${s * 14} -20`, shade(colour, 0.8), 3)) + solid(egg(0, 12, 10, 30), shade(colour, 0.4)) +
    solid(egg(0, -18, 19), lighter(colour, 0.4)),
}, { face: { at: [0, -21], size: 0.36 } })

export const fish = colour => alive({
  tail: [solid(rounded(12, [36, 0], [92, -40], [82, 0], [92, 40]), shade(colour, 0.15)), 48, 0],
  body: solid(rounded(12, [-24, -36], [16, -66], [30, -30]), shade(colour, 0.15)) +
    solid(egg(0, 0, 62, 48), colour, stroke('M24 -50Q42 0 24 50', lighter(colour, 0.55), 11)),
}, { face: { at: [-20, -10], size: 0.72 } })

export const umbrella = colour => rod('M0 -10V54q0 14 -12 14t-12 -12', wood, 7) + bead(0, -58, 6, colour) +
  solid('M-70 8C-66 -76 66 -76 70 8Q52 -8 35 8Q18 -8 0 8Q-18 -8 -35 8Q-52 -8 -70 8Z', colour,
    stroke('M0 -56Q-34 -34 -35 8M0 -56V8M0 -56Q34 -34 35 8', shade(colour, 0.4), 2.5))

export const boots = colour => rows([[-30, -5], [14, 0]], (x, y) =>
  place(solid(rounded(8, [-22, -50], [20, -50], [18, 8, 10], [52, 18, 20], [52, 44], [-22, 44]),
    colour, shape('M-30 34H60V50H-30Z', shade(colour, 0.6))) + block(-25, -54, 48, 15, 6, lighter(colour, 0.4)), x, y))

export const pail = colour => stroke('M-42 -26C-44 -88 44 -88 42 -26', shade(colour, 0.4), 6) +
  solid(rounded(10, [-46, -26, 2], [46, -26, 2], [34, 52], [-34, 52]), colour, star(0, 16, 16, lighter(colour, 0.6))) +
  block(-52, -34, 104, 17, 8, colour)

export const ball = colour => solid(egg(0, 0, 54), colour, stroke('M-56 -10Q0 22 56 -10', lighter(colour, 0.6), 13))

export const bloom = (colour, middle = cream) => rod('M0 0V104', '#5cb84f', 7) + leaf(0, 90, -55, 0.8) + leaf(0, 76, 55, 0.8) +
  around(9, solid(egg(0, -38, 15, 23), colour)) + solid(egg(0, 0, 28), middle)

export const kite = colour => stroke('M0 56q-22 14 -8 28t-18 24', shade(colour, 0.5), 3) +
  rows([[-12, 76], [-12, 100]], (x, y) => bead(x, y, 6, colour)) +
  solid(rounded(6, [0, -66], [50, -14], [0, 60], [-50, -14]), colour, stroke('M0 -66V60M-50 -14H50', lighter(colour, 0.5), 3))

export const boat = colour => rod('M0 24V-76', wood, 5) +
  solid(rounded(5, [6, -76], [56, 14], [6, 14]), colour, stroke('M0 -8H60', white, 7)) +
  solid(rounded(5, [-6, -56], [-6, 14], [-44, 14]), lighter(colour, 0.3)) +
  solid(rounded(14, [-62, 22, 3], [66, 22, 3], [46, 56], [-44, 56]), colour)

export const toyCar = colour => solid(rounded(16, [-58, 22], [-58, -10], [-36, -12, 3], [-24, -42], [24, -42], [36, -12, 3], [60, -8], [60, 22]),
  colour,
  shape(slab(-22, -32, 22, -10, 9, 3), '#e6f7ff')) + both(s => bead(s * 32, 22, 14, '#5b5378') + disc(s * 32, 22, 5, white))

export const sock = colour => solid('M-8 -52H34V14Q34 28 22 34L-16 52Q-38 58 -42 40Q-44 28 -28 20L-8 8Z', colour,
  shape('M-50 20L-28 16L-12 60H-50Z', shade(colour, 0.3)), stroke('M-10 -26H36M-10 -14H36', shade(colour, 0.4), 4)) +
  block(-11, -56, 48, 18, 6, colour)

export const shirt = colour => solid(rounded(6, [-20, -48], [0, -34, 14], [20, -48], [62, -26], [48, 0], [34, -7, 2], [34, 50], [-34, 50],
  [-34, -7, 2], [-48, 0], [-62, -26]), colour, stroke('M-22 -48Q0 -16 22 -48M-40 40H40', shade(colour, 0.45), 3)) +
  rows([-14, 2], y => disc(0, y, 3, shade(colour, 0.6)))
