// A word of the course: how it looks, moves and sounds.
import { alive, bounds, icon, inkColour, fitting, move, once, place, posed, skeleton, squash, sway, voice, white,
  words } from '../../../kit.mjs'

/** The English packs teach Korean too, so their narrator speaks both. */
export const teaching = text => ({ ...voice(text, 'narrator', { isLesson: true }), by: 'bilingual' })

export function wordOf([korean, english, { looks, size = 1, flies = false } = {}]) {
  const name = english.toLowerCase().replaceAll(' ', '-')
  looks ??= name
  const figure = looks.slots ? looks : alive(looks.startsWith('<') ? looks : icon(looks, 0, 0, 200))
  const drawing = posed(figure), { left, top, right, bottom } = bounds(drawing)
  const [x, y] = [(left + right) / 2, (top + bottom) / 2]
  const scaleFor = (wide, tall) => Math.min(wide / (right - left), tall / (bottom - top))
  const idle = flies ? move(2.4, { all: { lift: sway(7), turn: [0, 3, 0, -3, 0] } }) : looks.slots ? 'stand'
    : move(2.4, { body: { ...squash([1, 1.04, 1]), turn: [0, 1.5, 0, -1.5, 0] } })
  return {
    korean, english, name, size, flies,
    heightIn: (wide, tall) => (bottom - top) * scaleFor(wide, tall),
    /** As large as fits, with its middle at a place. */
    drawn: (atX, atY, wide, tall = wide) => place(place(drawing, -x, -y), atX, atY, { size: scaleFor(wide, tall) }),
    moving: (wide, tall, joy = once('hop')) => skeleton(figure, [idle, joy], { size: scaleFor(wide, tall), middle: -y, aside: x }),
    written: (atX, atY, room, most) => words(korean, atX, atY, fitting(korean, room, most), inkColour, { edge: white }),
    said: teaching(`${korean}!`),
    explained: lang => teaching(lang(`${korean}!`, `${korean}! ${english}!`)),
  }
}
