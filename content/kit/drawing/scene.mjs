// A scene is drawn once, in screen points, and cut into the pieces that a game puts together again: so they fit.
// Drawings count y from the top. The game's places and anchors count it from the bottom, and are given here as its code has them.
import { skeleton } from '../cast/acting.mjs'
import { alive } from '../cast/alive.mjs'
import { standing } from '../formats/posed.mjs'
import { bounds, picture } from '../formats/render.mjs'
import { place } from './shapes.mjs'

const [width, height] = [1024, 614]

/** A place of the game as a place to draw at: icon('duck', ...spot(700, 200), 90). */
export const spot = (x, y) => [x, height - y]

/** A picture with the drawing's origin at its `anchor`, about which the game turns it. Without a `size` [w, h] it is just large enough. */
export function pivoted(drawing, { anchor: [ax, ay] = [0.5, 0.5], size } = {}) {
  const span = (before, after, share) => 2 * Math.ceil(Math.max(share > 0 ? (before + 2) / share : 0, share < 1 ? (after + 2) / (1 - share) : 0) / 2)
  const fit = ({ left, top, right, bottom }) => [span(-left, right, ax), span(bottom, -top, ay)]
  const [w, h] = size ?? fit(bounds(drawing))
  return picture(w, h, place(drawing, w * ax, h * (1 - ay)))
}

/** What is drawn in screen points, as the picture that shows it there when the game puts it at [x, y]. Takes what pivoted() takes. */
export const cutOut = (drawing, [x, y], options) => pivoted(place(drawing, -x, y - height), options)

/** Its parts by name, back to front: each a drawing, or somebody as standing() takes them: [figure, x, y, size, move]. */
export function scene(parts) {
  const part = name => {
    if (!parts[name]) throw new Error(`The scene has no ${name}: there are ${Object.keys(parts).join(', ')}`)
    return parts[name]
  }
  const drawn = names => names.map(part).map(one => Array.isArray(one) ? standing(...one) : one).join('')
  const drawing = (...names) => drawn(names.length ? names : Object.keys(parts))
  return {
    /** These parts, or all, as one drawing: for a title or a tile. */
    drawing,
    /** These parts, or all, as a whole screen. */
    picture: (...names) => picture(width, height, drawing(...names)),
    /** A part, or a list of them, as a frame that the game puts `at` a place. */
    frame: (names, at, options) => cutOut(drawn([names].flat()), at, options),
    /** A part as a skeleton that the game puts `at` a place. A plain drawing comes alive for it. */
    skeleton(name, at, does, options = {}) {
      const [figure, x, y, size = 1] = Array.isArray(part(name)) ? part(name) : [alive(place(part(name), -at[0], at[1] - height)), ...spot(...at)]
      return skeleton(figure, does, { ...options, size, aside: (at[0] - x) / size, middle: (y - spot(...at)[1]) / size })
    },
  }
}
