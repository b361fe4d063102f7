// What the lamps of the bedtime games are made of, lit and put out.
import { cheeks, disc, eyes, glow, mouths, place, solid } from '../../kit.mjs'

export const light = '#fff3a8'

/** Every lamp has a face, and shuts its eyes when it is put out. */
export const lampFace = (x, y, isOn, size = 0.62) =>
  place(eyes([19, 0])[isOn ? 'open' : 'closed'] + mouths(16, 0.9, { plain: true }).smile + cheeks(34, 14, 8), x, y, { size })
export const bulb = (outline, isOn) => solid(outline, isOn ? '#ffe866' : '#b9b4d9')
export const halo = (x, y, r, isOn) => isOn ? disc(x, y, r, glow(light)) : ''
