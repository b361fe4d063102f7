// Shapes with a body, beside `plump`: lit from the upper left, with a darker edge of their own colour below.
// Furniture, tools and food are made of them.
import { gleam, plump, shade } from '../cast/features.mjs'
import { bounds } from '../formats/render.mjs'
import { ball, box, disc, down, lighter, place, shape, stroke } from './shapes.mjs'

/** A box by its upper left corner. */
export const block = (x, y, w, h, round, colour, deep = 4) =>
  box(x, y + deep, w, h - deep, round, shade(colour, 0.5)) + box(x, y, w, h - deep, round, down(lighter(colour, 0.2), colour))
export const bead = (x, y, r, colour) =>
  disc(x, y + r * 0.1, r, shade(colour, 0.5)) + disc(x, y, r, ball(lighter(colour, 0.24), colour)) + gleam(x - r * 0.38, y - r * 0.46, r * 0.28)
/** A handle, a pipe, a stalk: round all along a line. */
export const rod = (d, colour, width) => place(stroke(d, shade(colour, 0.2), width), 0, width * 0.14) + stroke(d, colour, width) +
  place(stroke(d, lighter(colour, 0.35), width * 0.28), -width * 0.08, -width * 0.18)

/** Only what lies inside an outline. */
export function within(d, drawing) {
  const id = `in${[...d].reduce((sum, c) => (sum * 31 + c.charCodeAt(0)) >>> 0, 7)}`
  return `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="url(#${id})">${drawing}</g>`
}
/** An outline whose inner outlines are holes. */
export const pierced = (d, fill) => `<path fill-rule="evenodd" d="${d}" fill="${fill}"/>`

/** Any outline as a finished thing: light, edge and gleam, with `marks` (stripes, spots, a label) kept inside it. */
export const solid = (outline, colour, ...marks) => bodied(outline, colour, marks, (w, h) => w > 500 ? 0 : Math.min(w, h) * 0.11)
/** The same in soil, stone or cloth, which don't gleam. Nor does what is wider than 500. */
export const matt = (outline, colour, ...marks) => bodied(outline, colour, marks, () => 0)

function bodied(outline, colour, marks, gleaming) {
  const { left, top, right, bottom } = bounds(shape(outline, colour)), w = right - left, h = bottom - top
  const edge = Math.min(4, 1 + Math.min(w, h) / 40), shine = gleaming(w, h)
  return stroke(outline, shade(colour, 0.55), edge * 0.7) + plump(outline, colour, edge) +
    within(outline, marks.join('') + (shine ? gleam(left + w * 0.27, top + h * 0.2, shine) : ''))
}
