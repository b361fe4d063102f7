// What a track is: how one field of a part goes through the time of a move, from key to key.
// [a, b, c] is spread evenly over the length in seconds, [[time, value], ...] has its own times. A movement slows down where it turns
// back, and passes all keys between in full swing, unless its part is `even` or the first of two keys says otherwise:
// [time, value, 'slowing' | 'quickening' | 'even' | 'springing'], which is fast at once, goes too far and comes back.

/** What each field is at rest. */
export const atRest = { turn: 0, shift: 0, lift: 0, wide: 1, tall: 1, size: 1, see: 1 }

/** The keys of one field of a part, each as [time, value, way]. */
export const keysOf = (part, field, length) => part[field]?.map((key, i, { length: count }) => {
  const [time, value, way = part.even ? 'even' : 'soft'] = Array.isArray(key) ? key : [length * i / Math.max(1, count - 1), key]
  return [time, value, way]
})

/** The same keys with other values. */
export const changed = (keys, change) => keys.map(key => Array.isArray(key) ? [key[0], change(key[1]), ...key.slice(2)] : change(key))

/** A move with what `change` makes of each of its tracks. */
export const eachTrack = (move, change) => Object.fromEntries(Object.entries(move).map(([name, part]) => [name, part?.constructor !== Object ? part :
  Object.fromEntries(Object.entries(part).map(([field, keys]) => [field, Array.isArray(keys) ? change(keys, name, field) : keys]))]))

export const round = n => Math.round(n * 1000) / 1000

/** The easings between keys: of a cubic Bézier curve from 0 to 1, the heights of its two inner control points. */
export const ways = { slowing: [2 / 3, 1], quickening: [0, 1 / 3], even: [1 / 3, 2 / 3], springing: [1.7, 1] }
export const eased = (t, a, b) => 3 * (1 - t) * t * ((1 - t) * a + t * b) + t ** 3

/**
 * Keys with their easings, or with none where nothing changes. A soft movement comes to rest where it turns back or waits, and passes all
 * other keys in full swing: also the one where a round ends and begins.
 */
export function curved(keys) {
  if (!keys) return undefined
  const last = keys.length - 1, goesRound = keys[0][1] === keys[last][1]
  const paces = keys.slice(1).map(([time, value], i) => (value - keys[i][1]) / (time - keys[i][0]))
  const swings = keys.map((_, i) => {
    const [before, after] = i % last ? [paces[i - 1], paces[i]] : goesRound ? [paces[last - 1], paces[0]] : [0, 0]
    return before * after > 0 ? 3 / (1 / before + 1 / after) : 0
  })
  return keys.map(([time, value, way], i) => !paces[i] ? [time, value] :
    [time, value, way === 'soft' ? [swings[i] / paces[i] / 3, 1 - swings[i + 1] / paces[i] / 3].map(round) : ways[way]])
}

/** Where curved keys are at a time; without any, it is `still`. */
export function valueAt(keys, time, still) {
  if (!keys) return still
  const next = keys.findIndex(([t]) => t >= time)
  if (next <= 0) return keys.at(next)[1]
  const [[t0, v0, way], [t1, v1]] = [keys[next - 1], keys[next]]
  return way ? v0 + (v1 - v0) * eased((time - t0) / (t1 - t0), ...way) : v0
}
