// What the jobs in several stages share: the site, the farm, the sweeper and the tune-up. All places count y from the top.
import {
  centred, child, cutOut, down, effect, face, icon, numbered, only, pivoted, place, posed, rounded, shade, shape, skeleton, slab, solid,
  spares, stroke, together, white, withFace, without, withPart,
} from '../../../kit.mjs'
import { badge, filling, tube } from '../../../kit/things/guides.mjs'

export const kid = slot => child('dino', face('happy'), { slot })

/** What is drawn on the screen, as the frame that the game puts at (x, y). */
export const cut = (drawing, x, y, options) => cutOut(drawing, [x, 614 - y], options)
/** A skeleton that the game puts `at` one place, while it `stands` on another. */
export const actor = (figure, does, { at, stands, size = 1, ...more }) =>
  skeleton(figure, does, { size, aside: (at[0] - stands[0]) / size, middle: (stands[1] - at[1]) / size, ...more })

/** A vehicle on which the child sits, with its own face in the slot "face". */
export function ridden(figure, [x, y], size, under) {
  const rider = child('dino', face('happy'), { slot: 'face', sits: true }), { square } = rider.slots.find(slot => slot.square)
  const piece = shown => ({ at: [x, y], shows: place(posed(shown), x, y, { size }), under })
  const seated = withFace(withPart(figure, 'rider', piece(without(rider, 'face', 'hat'))), 'face',
    { at: [x, y + (square.y + square.size / 2) * size], width: square.size * size, under, face: face('happy') })
  return withPart(seated, 'hood', piece(only(rider, 'hat')))
}
/** For `ridden`: the face is the game's business. */
export const noMood = ({ mood, ...rest }) => rest

/** A move without rearing up, for what is long or laden. */
export const level = does => together(does, { chassis: { turn: [0] }, body: { turn: [0] } })

/** A lorry's cab with another `back` behind it. */
export const rebuilt = (figure, colour, back, ...drop) => withPart(without(figure, 'side', ...drop), 'back', { under: 'body', shows: back +
  solid(slab(-30, -144, 50, -28, 24, 8), shade(colour, 0.14)) + shape(slab(-21, -128, 3, -92, 10), down('#e6f7ff', '#9fd6f7')) })

export const pinkArrow = pivoted(place(spares.arrow('#ff5d9e'), 0, 40))
const bent = 'M-96 22Q-30 -56 44 -22L54 -46L100 22L20 34L31 9Q-24 -18 -74 40Z'
/** It fills from the left, along the way to drag. */
export const dragArrow = pivoted(stroke(bent, white, 12) + solid(bent, '#ff5d9e'))

export const oilGauge = name => numbered(name, [tube(310, '#ff9a3d'), filling(310, '#ffe27a', '#ffb02e'), badge('#ff9a3d'),
  centred(70, 70, solid('M0 -28Q22 0 21 9A21 21 0 0 1 -21 9Q-22 0 0 -28Z', '#ffb92e'))])
export const sign = (x, y, name, colour = '#ffd23e') => place(stroke('M0 0V-80', '#9d9bc0', 7) +
  solid(rounded(9, [0, -150], [44, -106], [0, -62], [-44, -106]), colour) + icon(name, 0, -106, 42), x, y)

export const glugging = effect('pouring', { loop: true })
