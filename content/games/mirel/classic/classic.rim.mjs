import { icon, several, silhouette, white } from '../../../kit.mjs'

/** An icon on the origin, with a white rim that lifts it off the sky, or off its neighbours in a heap. */
export const rimmed = (name, size, rim = 5) => several(12, i =>
  silhouette(icon(name, rim * Math.cos(i * Math.PI / 6), rim * Math.sin(i * Math.PI / 6), size, { flat: true }), white)) +
  icon(name, 0, 0, size)
