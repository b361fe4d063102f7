// What several repair games have beside the usual stages: Wemi, who watches the tests, and pieces of their workshops.
import {
  block, box, down, effect, lighter, place, rod, several, shade, shadow, shape, slab, solid, spares, stroke, together, vehicle, white, within,
} from '../../../kit.mjs'
import { acting, beaming } from './repair.stages.mjs'

/** Wemi standing at [x, y, size], for a game that puts her `at` a place: she eggs on, waits, and cheers. */
export const wemi = (where, at) => acting([vehicle('wemi'), ...where], at, ['call', 'stand', 'hop'])

/** Glad of new parts, which do what is `more`. */
export const showingOff = more => together(beaming, more)

export const rumble = (seconds, options) => effect(({ soften, motor }) => soften(motor(70, 70, seconds), 0.02, 0.02),
  { loud: -26, ...options })

/** A window whose `view` is drawn on the screen. */
export const lookout = (left, top, right, bottom, view, colour, { round = 22, panes = 2 } = {}) => {
  const glass = slab(left, top, right, bottom, round, 8)
  return stroke(glass, shade(colour, 0.3), 22) + within(glass, view) + stroke(glass, colour, 15) +
    stroke(several(panes - 1, i => `M${left + (right - left) * (i + 1) / panes} ${top}V${bottom}`), colour, 8) +
    block(left - 18, bottom, right - left + 36, 18, 8, colour)
}

/** A wall of upright boards, down to the floor. */
export const planks = (floor, colour) => box(0, 0, 1024, floor, 0, down(lighter(colour, 0.25), colour)) +
  several(16, i => box(i * 64, 0, 64, floor, 0, white, { see: i * 7 % 3 * 0.06 }) +
    stroke(`M${i * 64} 0V${floor}`, shade(colour, 0.25), 3, 0.6))

/** The ground from a height downwards, with a skirting above it. */
export const flooring = (floor, colour, skirting) => box(0, floor, 1024, 614 - floor, 0,
  down(shade(colour, 0.12), colour, lighter(colour, 0.2))) +
  block(-10, floor - 16, 1044, 20, 0, skirting)

/** A striped trestle whose top is so high above its feet. */
export const trestle = (x, y, tall = 70, colour = '#ff8a4c') => place(shadow(0, 0, 62) +
  rod(`M-46 -4L-32 ${12 - tall}M46 -4L32 ${12 - tall}`, '#fff3dc', 11) +
  solid(slab(-62, -tall, 62, 28 - tall, 8), colour, spares.warning(-70, -tall, 150, 28, white)), x, y)

/** Where a load of this `outline` is wanted. */
export const waitingFor = outline => shape(outline, white, { see: 0.35 }) + stroke(outline, white, 5, 0.9)
