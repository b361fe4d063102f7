// The child in two pieces, for games that move its face: a hood that goes with the face, and a body to put below it.
import { child, face, only, picture, place, posed, without } from '../../../kit.mjs'

const head = ['head', 'earL', 'earR', 'hat']

/** `hat` is drawn on the hood, whose top is 235 points above the feet. */
export function kidAs(costume, hat = '') {
  const whole = child(costume, face('happy')), grown = 256 / 110, headless = without(whole, ...head, 'face0', 'tail')
  return {
    /** For "hood.png": its middle is the face's, and it fits a face of 256 points. */
    hood: picture(520, 700, place(posed(only(whole, ...head)) + hat, 260, 350 + 164 * grown, { size: grown })),
    /** In a pose, with the chin at the origin. */
    body: (pose, size, moment = 0) => place(posed(headless, pose, moment), 0, 104 * size, { size }),
    /** All of it, for a title; the head keeps still for `faceOf`. */
    standing: (x, y, size, pose) => place(posed(whole, pose, 0) + hat, x, y, { size }),
  }
}

/** How far each arm is raised, in degrees: 0 hangs, 60 is level. */
export const armsAt = (left, right) => ({ length: 1, armL: { turn: [left] }, armR: { turn: [-right] } })
