// What shows a child how far it has come, and where to touch.
import { across, bead, block, box, centred, disc, finger, place, rimmed, white } from '../../kit.mjs'

/** A gauge is a tube, what fills it, and a round badge at its left end. Only a full one covers the `goal` at its right end. */
export const tube = (w, colour, goal = '') => centred(w, 64, block(-w / 2, -30, w, 60, 30, colour), box(7 - w / 2, -23, w - 14, 42, 21, '#fffaf0'),
  goal && place(goal, w / 2 - 28, -2))
export const filling = (w, ...colours) =>
  centred(w - 22, 64, box(11 - w / 2, -19, w - 22, 34, 17, across(...colours)), box(28 - w / 2, -14, w - 56, 7, 4, white, { see: 0.5 }))
export const badge = colour => centred(104, 104, bead(0, -2, 46, colour), disc(0, -2, 38, '#fffaf0'))

/** A white glove is lost on a pale picture without its edge. It points down at the origin. */
export const pointer = rimmed(finger, '#ff5d9e', 5)
