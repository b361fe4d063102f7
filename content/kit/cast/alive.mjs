// Any drawing or icon as a small living figure.
import { cheeks, eachLook, eyes, mouths } from './features.mjs'
import { looksOf } from './figure.mjs'
import { bounds } from '../formats/render.mjs'
import { place } from '../drawing/shapes.mjs'

/** The slots of a face like the cast's, with its middle between the eyes. */
function features({ at: [x, y], size = 1, apart = 22, mouth = 22, blush = true, ...style }) {
  const placed = (looks, also = '') => eachLook(looks, drawing => place(also + drawing, x, y, { size }))
  const lips = mouth ? placed(mouths(mouth, 0.9, { plain: true, half: 12 }), blush ? cheeks(apart + 15, mouth - 3, 8.5) : '') : {}
  return [{ name: 'mouth', bone: 'face', looks: lips }, { name: 'eyes', bone: 'face', looks: placed(eyes([apart, 0], 1, style)) }]
}

/**
 * A figure from one drawing, or from its parts, back to front. All the kit's moves suit it: it breathes, blinks, hops, eats and cries.
 *   alive({ tail: [fin, 50, 0], body: trunk }, { face: { at: [-20, -8], size: 0.7 } })
 * A part is a drawing (or several looks) that goes with the body, or [drawing, x, y, on]: with a joint there, on the body or on another
 * such part. One that is called tail, armL, armR, legL, legR, earL, earR, head or hat moves in the kit's moves as a friend's does.
 * `face`: where, how large, the eyes how far `apart` from the middle (0: a single eye), the `mouth` how far below (0: none), `blush`,
 * `style` ("lashes", "brows", "glasses"), and `on` which part. The body squashes and sways about `foot`: the middle of its lower edge.
 */
export function alive(parts, { face, foot } = {}) {
  const all = Object.entries(typeof parts === 'string' ? { body: parts } : parts).map(([name, part]) => {
    const [shows, x, y, on = 'body'] = [part].flat()
    return { name, looks: looksOf(shows), joint: x === undefined ? undefined : [x, y, name === 'body' ? 'hips' : on] }
  })
  const { left, top, right, bottom } = bounds(all.flatMap(({ looks }) => Object.values(looks)).join(''))
  foot ??= [(left + right) / 2, bottom]
  const joints = Object.fromEntries(all.filter(({ joint }) => joint).map(({ name, joint }) => [name, joint]))
  if (face) joints.face = [...face.at, face.on ?? (joints.head ? 'head' : 'body')]
  const bones = { all: foot, hips: [...foot, 'all'], body: joints.body ?? [...foot, 'hips'] }
  const join = (name, on) => {   // parents before their children
    if (!joints[on] && !bones[on]) throw new Error(`${name} is on ${on}, which is no part with a joint`)
    if (!bones[on]) join(on, joints[on][2])
    bones[name] = joints[name]
  }
  Object.entries(joints).forEach(([name, [, , on]]) => join(name, on))
  return {
    bones,
    slots: [...all.map(({ name, looks, joint }) => ({ name, bone: joint ? name : 'body', looks })), ...(face ? features(face) : [])],
    mouth: face && [face.at[0], face.at[1] + ((face.mouth ?? 22) + 6) * (face.size ?? 1)],
    shadow: (right - left) * 0.4, reach: Math.max(-left, -top, right, bottom) + 60,
  }
}
