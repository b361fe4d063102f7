// What the four workshop games are drawn with: spare parts, close-ups of a truck, stickers and hints.
import {
  around, ball, bead, block, both, box, cream, disc, down, each, egg, gold, heart, icon, lighter, mix, oval, place, recoloured, rimmed, rod,
  rows, several, shade, shadow, shape, slab, solid, spares, star, stroke, white,
} from '../../../kit.mjs'
import { coilSpring, giantTyre, truckMeasures } from './truck.art.mjs'

const { chrome, iron, red, rivets, rubber } = spares

// ---- spare parts, each within 60 points of its origin -------------------------------------------------------------------------
export const parts = {
  gear: colour => spares.gear(60, colour),
  pulley: colour => spares.pulley(57, colour),
  fan: colour => around(5, solid('M0 0Q-34 -30 -14 -56Q10 -66 22 -48Q22 -20 0 0Z', colour)) + bead(0, 0, 15, white),
  battery: colour => both(s => block(s * 28 - 11, -52, 22, 20, 5, s < 0 ? red : chrome)) + solid(slab(-54, -38, 54, 46, 12), colour,
    box(-56, -40, 112, 20, 0, shade(colour, 0.4))) + shape('M6 -12L-16 16H-2L-6 38L18 6H3Z', white, { line: white, width: 3 }),
  piston: colour => rod('M0 0V34', chrome, 22) + bead(0, 40, 20, chrome) + disc(0, 40, 8, iron) +
    solid(slab(-44, -56, 44, 8, 14, 8), colour, stroke('M-46 -38H46M-46 -25H46', shade(colour, 0.5), 5)) + bead(0, -8, 8, white),
  dial: colour => solid(egg(0, 0, 57), colour) + disc(0, 0, 43, white) + stroke('M-27 17A32 32 0 0 1 0 -32', '#8fd36a', 9) +
    stroke('M0 -32A32 32 0 0 1 27 17', '#ffa826', 9) + stroke('M0 4L15 -17', red, 6) + bead(0, 4, 8, iron),
  lamp: colour => solid(egg(0, 0, 57), colour) + disc(0, 0, 43, ball('#fffbe0', '#ffd93d')) + star(0, 2, 23, white),
  horn: colour => solid('M-30 -8Q16 -10 46 -46Q62 0 46 46Q16 10 -30 8Z', colour) + oval(48, 0, 10, 43, shade(colour, 0.5)) + bead(-38, 0, 22, red),
  can: colour => block(18, -58, 26, 20, 6, chrome) + rod('M-32 -36V-50H2V-36', colour, 10) + solid(slab(-46, -40, 46, 54, 14), colour) +
    shape('M0 -22Q24 8 20 20A21 21 0 0 1 -20 20Q-24 8 0 -22Z', white),
  spring: colour => place(coilSpring(96, colour, 26), 0, 46),
}
/** These go round when the engine runs; the others throb. */
export const turning = ['gear', 'pulley', 'fan']

/** Rusty, cracked, askew and patched up. */
export const worn = drawing => place(rimmed(recoloured(drawing, colour => mix(colour, '#a88468', 0.62)), white, 3) +
  stroke('M-8 -42l12 18l-14 12l12 16', '#6b4436', 5) +
    rows([[-26, 16, 8], [-14, 28, 5], [26, -16, 6]], (x, y, r) => disc(x, y, r, '#a5583a')) +
  place(box(-24, -9, 48, 18, 9, '#ffc2d8') + box(-8, -9, 16, 18, 2, '#ff8fb5'), 22, 24, { turn: -35 }), 0, 0, { turn: -12 })

// ---- close-ups: each truck draws its own side and its own engine with these ---------------------------------------------------
/** Where a part of the radius `r` sits. */
export const sockets = (places, r) => rows(places, (x, y) => solid(egg(x, y, r + 10), chrome) + disc(x, y, r, down(rubber, iron)))
export const vents = (x, y, count, paint) => several(count, i => stroke(`M${x + i * 26} ${y - 12}l-8 24`, shade(paint, 0.5), 9))

/** A `body` that fills the screen down to the height 420, on its frame and on wheels at the `axles`. */
export const onChassis = (body, axles, hub, tyre = giantTyre(100, hub)) => each(axles, x => shadow(x, 596, 130)) +
  rod(`M${axles[0]} 496H${axles.at(-1)}`, iron, 28) + each([470, 640], x => place(coilSpring(90, hub, 22), x, 496)) +
  block(40, 400, 944, 44, 20, iron) + body + each(axles, x => place(tyre, x, 496))

/** A cylinder with cooling fins, that stands on its origin. */
export const cylinder = (half, tall, colour, head = colour) => solid(slab(14 - half, -tall, half - 14, 0, 10), shade(colour, 0.3)) +
  several(Math.floor(tall / 26) - 1, i => block(-half, 44 - tall + i * 26, 2 * half, 18, 9, lighter(colour, 0.3))) +
  solid(slab(-half, -tall - 6, half, 38 - tall, 26, 8), head) + both(s => rivets([s * (half - 22), 18 - tall]))
/** An exhaust pipe that rises from the height `foot`, and is open at the place. */
export const stack = (x, y, foot) => rod(`M${x} ${foot}V${y + 14}`, chrome, 32) + solid(slab(x - 24, y, x + 24, y + 20, 8), chrome)
/** A belt around sockets of the radius `r`. */
export const belt = (places, r, inside) => each([[rubber, 50], ['#8279a8', 34], [inside, 28]],
  ([colour, more]) => shape(`M${places.map(at => at.join(' ')).join('L')}Z`, colour, { line: colour, width: 2 * r + more }))

/** On three axles, with smaller wheels. */
export function sixWheeled(figure, axles, hub) {
  const r = 45, wheels = ['wheelL', 'wheelM', 'wheelR']
  const own = {
    underside: [{ name: 'underside', bone: 'chassis',
      looks: { plain: rod(`M${axles[0]} ${-r}H${axles[2]}M-34 ${-r}v-11M34 ${-r}v-11`, iron, 13) } }],
    wheelL: wheels.map((name, i) => ({ name, bone: name, looks: { plain: place(giantTyre(r, hub), axles[i], -r) } })), wheelR: [],
  }
  return { ...figure, slots: figure.slots.flatMap(slot => own[slot.name] ?? slot), axles, tyre: r,
    bones: { ...figure.bones, ...Object.fromEntries(wheels.map((name, i) => [name, [axles[i], -r, 'chassis']])) } }
}
export const wheelsOf = figure => ({ ...truckMeasures, ...figure })

// ---- tools and hints ----------------------------------------------------------------------------------------------------------
export const hand = icon('backhand-index-pointing-down', 0, 0, 104)
export const pointer = (turn = 0, size = 0.8) => place(place(spares.arrow(), 0, 40), 0, 0, { turn, size })
/** An arrow that bends anticlockwise over the origin, or under it when it is turned by half. */
export const roundArrow = (turn = 0) => place(place(place(spares.turnArrow(130), 0, 0, { turn: -139 }), 0, 120, { flip: true }), 0, 0, { turn })

export const longWrench = colour => rod('M30 0H120', chrome, 28) + rod('M112 0H204', colour, 44) +
  several(3, i => stroke(`M${140 + i * 20} -11v22`, lighter(colour, 0.5), 5)) +
  solid('M-28 -29Q-8 -47 20 -40Q50 -28 50 0Q50 28 20 40Q-8 47 -28 29H14L30 0L14 -29Z', chrome)
/** It leans to the left, away from the pause button. */
export const looseScrew = place(spares.looseScrew(chrome), 0, 0, { flip: true })

export const tray = (wide, colour) => solid(slab(-wide / 2, -54, wide / 2, 80, 30), colour) +
  box(12 - wide / 2, -44, wide - 24, 120, 22, down(white, cream))

// ---- stickers -----------------------------------------------------------------------------------------------------------------
export const signs = {
  star: star(0, 2, 27, white), heart: heart(0, 2, 25, white), bolt: shape('M8 -30L-20 6H-3L-8 30L22 -8H4Z', white, { line: white, width: 4 }),
  flake: around(6, stroke('M0 0V-29M-9 -26L0 -17L9 -26', white, 5)), sun: around(8, stroke('M0 -23V-30', white, 6)) + disc(0, 0, 15, white),
  flower: around(6, oval(0, -18, 9, 13, white)) + disc(0, 0, 9, gold),
}
export const rosette = (colour, sign) =>
  place(around(12, disc(0, -41, 10, shade(colour, 0.2))) + solid(egg(0, 0, 42), colour) + sign, 0, 0, { size: 0.86 })
/** For the place where no rosette fits, so that a child sees which is which. */
export const lozenge = (colour, sign) => place(solid(slab(-32, -32, 32, 32, 11), colour,
  block(-24, -24, 48, 48, 7, shade(colour, 0.12))), 0, 0, { turn: 45 }) + place(sign, 0, 0, { size: 0.9 })

// ---- out of doors ---------------------------------------------------------------------------------------------------------------
/** The earth below the height 440, cut open, with a pit from `left` to `right` and down to `floor`. */
export function earthAround([left, right, floor], colour, rim) {
  const hole = `H${left}V${floor - 24}q0 24 24 24H${right - 24}q24 0 24 -24V440`
  return shape(`M0 440${hole}H1024V614H0Z`, down(colour, shade(colour, 0.3))) +
    rows([[70, 530, 22], [190, 580, 14], [270, 505, 12], [400, 560, 24], [480, 500, 10], [990, 520, 13]],
      (x, y, r) => solid(egg(x, y, r * 1.4, r), lighter(colour, 0.3))) + rod(`M-10 449${hole.replace('V440', 'V449')}H1034`, rim, 16)
}
export const pitWall = ([left, right, floor], colour) =>
  box(left, 440, right - left, floor - 440, 0, down(shade(colour, 0.5), shade(colour, 0.8)))
