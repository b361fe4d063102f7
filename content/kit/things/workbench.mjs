// For games in which a vehicle is mended: the vehicle in its place, parts on a bench, and the places that wait for them.
import { rimmed, silhouette } from '../drawing/forms.mjs'
import { bounds, picture } from '../formats/render.mjs'
import { scene } from '../drawing/scene.mjs'
import { place } from '../drawing/shapes.mjs'

/** Somebody at [figure, x, y, size] as a skeleton that stands so when the game puts it at [x, points below the top]. */
export function acting([figure, ...where], [x, y], does, options) {
  const { left, top, right, bottom } = bounds(figure.slots.flatMap(slot => Object.values(slot.looks)).join(''))
  const reach = Math.max(-left, -top, right, bottom) + 8   // large figures are slow to make with more room than they need
  return scene({ it: [{ ...figure, reach }, ...where] }).skeleton('it', [x, 614 - y], does, options)
}

/** A drawing with its middle in the picture's, small enough for the bench and large enough for a finger. */
export function onBench(drawing, widest = 170) {
  const { left, top, right, bottom } = bounds(drawing), size = Math.min(1.2, widest / (right - left), 92 / (bottom - top))
  return picture(Math.max(120, Math.ceil((right - left) * size) + 16), 114,
    place(drawing, Math.max(120, (right - left) * size + 16) / 2 - size * (left + right) / 2, 60 - size * (top + bottom) / 2, { size }))
}

/** The place that waits for a part. */
export const outlineOf = drawing => rimmed(silhouette(drawing, '#a9a3cc'))
