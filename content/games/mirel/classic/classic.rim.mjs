import { icon, place, several, silhouette, white } from '../../../kit.mjs'

/** A white rim around a drawing, which lifts it off the sky, or off its neighbours in a heap. */
export const rim = (drawing, width = 5) => several(12, i =>
  place(silhouette(drawing, white), width * Math.cos(i * Math.PI / 6), width * Math.sin(i * Math.PI / 6)))

/** An icon on the origin, with its rim. */
export const rimmed = (name, size, width) => rim(icon(name, 0, 0, size, { flat: true }), width) + icon(name, 0, 0, size)
