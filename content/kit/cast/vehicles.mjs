// Vehicles with faces, put together from a kind of the fleet: eyes in the windscreen, and mirrors for hands.
// They stand at the origin, about 240 points long and 170 tall, head to the right and look at the child.
import { vehicles } from './cast.mjs'
import { cheeks, dream, eachLook, egg, eyes, gold, mouths, plump, rounded, shade, slab, white } from './features.mjs'
import { grown, looksOf } from './figure.mjs'
import { fleet, iron, rubber, steel } from './fleet.mjs'
import { around, ball, both, box, disc, down, each, oval, place, shape, stroke } from '../drawing/shapes.mjs'

export const vehicleNames = Object.keys(vehicles)

/**
 * A face by its measures: its middle `x` and `half` its width, the heights of its `top`, of the `screen`'s upper edge, of the `sill`
 * below it and of its `low` edge; how `round` the roof and the `chin` are, how much wider its `nose`, and how large its `eyes`.
 */
const measured = (front, colour) => {
  const { top, paint = colour } = front
  return { x: 64, half: 56, screen: top + 12, sill: -88, low: -26, nose: 0, chin: 16, eyes: 1.35, lamps: 'round', bumper: steel, paint,
    roof: paint, ...front }
}

const lamps = {
  round: () => disc(0, 0, 10, white) + disc(0, 0, 7.5, ball('#fffbe0', gold)),
  square: () => box(-10, -8, 20, 16, 6, white) + box(-7.5, -5.5, 15, 11, 4, ball('#fffbe0', gold)),
  slanted: s => place(oval(0, 0, 12, 7, white) + oval(0, 0, 9.5, 4.6, gold), 0, 0, { turn: s * -20 }),
}

function front({ x, half, top, screen, sill, low, round, chin, nose, paint, roof, bumper, lamps: lamp }) {
  const lean = nose ? 6 : 3, wide = half + nose
  const cabin = rounded(round, [lean - half, top], [half - lean, top], [half + 1, low, chin], [-half - 1, low, chin])
  const glass = rounded(screen - top > 20 ? 12 : round * 0.8, [lean + 9 - half, screen], [half - lean - 9, screen],
    [half - 8, sill, 13], [8 - half, sill, 13])
  const bonnet = nose || roof !== paint ? plump(slab(-wide - 1, sill + 2, wide + 1, low, nose ? 30 : 3, 16), paint) : ''
  return place(place(shape(cabin, shade(roof, 0.6)), -3, 1) + plump(cabin, roof) + stroke(glass, shade(roof, 0.45), 4) +
    shape(glass, down(white, '#d5efff')) + bonnet +
    (lamp ? both(s => place(lamps[lamp](s), s * (wide - 14), low - 21)) : '') +
    (bumper ? plump(slab(-wide - 4, low - 7, wide + 4, low + 5, 8), bumper, 2) : ''), x, 0)
}

const wheel = (r, colour, isRough) => (isRough ? around(12, box(-r * 0.13, -r - 1, r * 0.26, 9, 3, rubber)) : '') +
  disc(0, 0, isRough ? r - 3 : r, ball('#5b5378', rubber)) +
  disc(0, 0, r * 0.58, ball(white, '#c9d0e0')) + around(5, disc(0, -r * 0.39, r * 0.08, '#8a86a0')) + disc(0, 0, r * 0.23, colour)
const mudguard = (x, r, colour) => stroke(`M${x - r - 2} ${-r - 8}A${r + 4} ${r + 4} 0 0 1 ${x + r + 2} ${-r - 8}`, shade(colour, 0.75), 7)
const puff = (x, y) => place(disc(0, 0, 11, white) + disc(-12, 3, 8, white) + disc(10, 4, 7, white), x, y)

/** What it stands on besides the wheels on this side: the far wheel, tracks, a roller, or the springs of a monster truck. */
function underside({ tracks, drum, giant, wheels }, { x, half }) {
  if (tracks) return plump(slab(-80, -44, 108, -2, 26), rubber, 2)
  if (drum) return plump(slab(x - half - 10, -58, x + half + 10, -2, 18), '#b9c2d9', 2) +
    box(x - half + 2, -42, 2 * half - 4, 7, 4, white, { see: 0.6 })
  const r = wheels.at(-1)[1]
  if (giant) return each(wheels, ([at]) => stroke(`M${at} ${-r}L${at * 0.5} -100`, gold, 9)) +
    stroke(`M${wheels[0][0]} ${-r}H${wheels[1][0]}`, iron, 11)
  return stroke(`M${x + half - 26} ${-r}V-44`, iron, 6) + oval(x + half - 26, -r, r * 0.8, r, rubber)
}

// A monster truck is any body, high up on giant wheels.
const giantWheels = { wheels: [[-72, 46], [66, 46]], tracks: false, drum: false, giant: true, rough: true }, giantLift = 64

const mirror = (x, y, paint) =>
  [x, y, place(stroke('M0 0Q13 0 15 -14', iron, 4) + plump(egg(16, -22, 9.5, 13), paint, 2) + oval(16, -22, 5.5, 9, '#e6f7ff'), x, y)]

// These parts lie over the face; all others between it and the side.
const onTop = ['hat', 'siren', 'rotor', 'propeller', 'puff', 'dream']

function assemble(kind, colour, style) {
  const face = measured(kind.front, colour), { x, half, screen, sill, low, paint } = face
  const { wheels = [[-82, 24], [-14, 24]], trim = '', hubs = shade(colour), exhaust = [-132, -40] } = kind
  const lift = kind.giant ? giantLift : 0, mouthY = (sill + low) / 2 - 11, eyesY = (screen + sill) / 2 + 3
  const parts = {
    ...kind.parts, ...(kind.mirrors === false ? {} : { mirror: mirror(x + half, sill - 6, paint) }),
    puff: [...exhaust, { none: '', cloud: puff(...exhaust) }], dream: [x + half, screen, { none: '', moon: dream(x + half, screen) }],
  }
  const axles = wheels.map(([at, r], i) =>
    ({ name: i === 0 ? 'wheelL' : i === wheels.length - 1 ? 'wheelR' : 'wheelM', r, at: [at, kind.tracks ? -r - 7 : -r] }))
  const guards = kind.giant || kind.tracks ? '' : each(wheels.filter(([, r]) => r > 15), ([at, r]) => mudguard(at, r, paint))
  const blushing = (mouth, look) => cheeks(half * 0.6, mouthY - 6, look === 'eat' ? 11 : 8) + mouth

  const slot = (name, bone, looks, dx = 0) => ({ name, bone, looks: eachLook(looksOf(looks), one => one && place(one, dx, -lift)) })
  const part = name => parts[name] ? [slot(name, name, parts[name][2])] : []
  return {
    bones: {
      all: [0, 0], chassis: [...axles[0].at, 'all'], body: [0, -30 - lift, 'chassis'], head: [x, sill - lift, 'body'],
      ...Object.fromEntries(axles.map(({ name, at }) => [name, [...at, 'chassis']])),
      ...eachLook(parts, ([jointX, jointY, , on = 'body']) => [jointX, jointY - lift, on]),
    },
    slots: [
      { name: 'underside', bone: 'chassis', looks: { plain: underside({ ...kind, wheels }, face) } },
      slot('side', 'body', kind.side + guards),
      ...Object.keys(parts).filter(name => !onTop.includes(name)).flatMap(part),
      slot('body', 'body', front(face) + trim),
      slot('eyes', 'head', eyes([half * 0.38, eyesY], Math.min(face.eyes, half / 39), { style, iris: shade(hubs, 0.5) }), x),
      slot('mouth', 'head', eachLook(mouths(mouthY, 1.15, { plain: true }), blushing), x),
      ...axles.map(({ name, r, at }) => ({ name, bone: name, looks: { plain: place(wheel(r, hubs, kind.rough && r > 25), ...at) } })),
      ...onTop.flatMap(part),
    ],
    mouth: [x, mouthY + 8 - lift], shadow: 120, reach: 320,
  }
}

/**
 * One of the cast by name, or any kind; in its own colour or another `paint`; also as a `monster` truck:
 * vehicle('bexa'), vehicle('taxi', '#ffd23e'), vehicle('quon', null, { monster: true }).
 */
export function vehicle(name, paint, { monster = false } = {}) {
  const one = vehicles[name] ?? Object.values(vehicles).find(({ is }) => is === name)
  if (!one) throw new Error(`No vehicle is called ${name}: there are ${[...vehicleNames, ...Object.keys(fleet)].join(', ')}`)
  const colour = paint ?? one.colour, kind = fleet[one.is](colour)
  return grown(assemble(monster || kind.giant ? { ...kind, ...giantWheels } : kind, colour, one.eyes), one.size)
}
