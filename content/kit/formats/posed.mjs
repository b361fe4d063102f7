// A figure at a moment, as a drawing: for pictures and films.
import { suited } from '../cast/acting.mjs'
import { atRest, curved, keysOf, round, valueAt } from '../cast/keys.mjs'
import { oval, place } from '../drawing/shapes.mjs'

let motion = { share: 0 }

/**
 * A drawing at so many moments of a few seconds, which begin as they end. Meanwhile everybody who is posed in it goes through its move,
 * faster or slower to fit.
 */
export const inMotion = (moments, seconds, draw) => Array.from({ length: moments }, (_, i) => {
  motion = { share: i / moments, seconds }
  try { return draw() } finally { motion = { share: 0 } }
})

/** A figure at a moment (0 to 1) of a move, as a drawing. */
export function posed(figure, name = 'still', moment = 0) {
  const move = suited(name, figure), { share, seconds } = motion
  const time = (share ? (moment + share * Math.max(1, Math.round(seconds / move.length))) % 1 : moment) * move.length
  const keys = (part, field) => keysOf(move[part] ?? {}, field, move.length)
  const now = (part, field, still = atRest[field]) => round(valueAt(curved(keys(part, field)), time, still))
  const places = {}
  for (const [bone, [x, y, parent]] of Object.entries(figure.bones))
    places[bone] = `${places[parent] ?? ''}translate(${x + now(bone, 'shift')} ${y - now(bone, 'lift')}) rotate(${now(bone, 'turn')}) ` +
      `scale(${now(bone, 'wide', now(bone, 'size'))} ${now(bone, 'tall', now(bone, 'size'))}) translate(${-x} ${-y}) `
  return figure.slots.map(({ name, bone, looks, look = Object.keys(looks)[0] }) => {
    const drawing = looks[keys(name, 'look')?.findLast(([t]) => t <= time)?.[1]] ?? looks[look], see = now(name, 'see')
    return drawing ? `<g transform="${places[bone]}"${see < 1 ? ` opacity="${see}"` : ''}>${drawing}</g>` : ''
  }).join('')
}

/** Someone in a picture: standing on the place with a shadow, in the middle of a move. */
export const standing = (figure, x, y, size = 1, name = 'stand', moment = 0.3) =>
  place(oval(0, -2, figure.shadow ?? 62, 12, '#20203a', { see: 0.16 }) + posed(figure, name, moment), x, y, { size })
