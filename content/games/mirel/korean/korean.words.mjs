// A word of the course: how it looks, moves and sounds.
import { alive, bounds, icon, inkColour, fitting, move, once, place, posed, skeleton, squash, sway, voice, white,
  words } from '../../../kit.mjs'

/** The English packs teach Korean too, so their narrator speaks both. */
export const teaching = text => ({ ...voice(text, 'narrator', { isLesson: true }), by: 'bilingual' })

export function wordOf([korean, english, { looks, turn, flies = false } = {}]) {
  const name = english.toLowerCase().replaceAll(' ', '-')
  looks ??= name
  const figure = looks.slots ? looks : alive(place(looks.startsWith('<') ? looks : icon(looks, 0, 0, 200), 0, 0, { turn }))
  const drawing = posed(figure), { left, top, right, bottom } = bounds(drawing)
  const [x, y] = [(left + right) / 2, (top + bottom) / 2]
  const scaleFor = (wide, tall) => Math.min(wide / (right - left), tall / (bottom - top))
  const idle = flies ? move(2.4, { all: { lift: sway(7), turn: [0, 3, 0, -3, 0] } }) : looks.slots ? 'stand'
    : move(2.4, { body: { ...squash([1, 1.04, 1]), turn: [0, 1.5, 0, -1.5, 0] } })
  const word = {
    korean, english, name, flies,
    turned: by => by ? wordOf([korean, english, { looks, flies, turn: by }]) : word,
    heightIn: (wide, tall) => (bottom - top) * scaleFor(wide, tall),
    /** As large as fits, with its middle at a place. */
    drawn: (atX, atY, wide, tall = wide) => place(place(drawing, -x, -y), atX, atY, { size: scaleFor(wide, tall) }),
    moving: (wide, tall, joy = once('hop'), { still, does = still ? move(1, { all: { lift: [0] } }) : idle, flip } = {}) =>
      skeleton(figure, [does, joy], { size: scaleFor(wide, tall), middle: -y, aside: x, flip }),
    written: (atX, atY, room, most) => words(korean, atX, atY, fitting(korean, room, most), inkColour, { edge: white }),
    said: teaching(`${korean}!`),
    explained: lang => teaching(lang(`${korean}!`, `${korean}! ${english}!`)),
  }
  return word
}
