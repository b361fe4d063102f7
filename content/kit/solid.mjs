// Shapes with a body: lit from the upper left, with a darker edge of their own colour below. Furniture, tools and food are made of them.
import { ball, box, darker, disc, down, lighter, oval, place, shape, stroke } from './shapes.mjs'

const lit = colour => ball(lighter(colour, 0.24), colour)

/** Any outline. */
export const solid = (d, colour, deep = 3) => place(shape(d, darker(colour, 0.2)), 0, deep) + shape(d, lit(colour))
/** A box by its upper left corner. */
export const block = (x, y, w, h, round, colour, deep = 4) =>
  box(x, y + deep, w, h - deep, round, darker(colour, 0.18)) + box(x, y, w, h - deep, round, down(lighter(colour, 0.2), colour))
export const gleam = (x, y, r, turn = -30) => place(oval(0, 0, r, r * 0.55, '#ffffff', { see: 0.6 }), x, y, { turn })
export const bead = (x, y, r, colour) =>
  disc(x, y + r * 0.1, r, darker(colour, 0.2)) + disc(x, y, r, lit(colour)) + gleam(x - r * 0.38, y - r * 0.46, r * 0.28)
/** A handle, a pipe, a stalk: round all along a line. */
export const rod = (d, colour, width) => place(stroke(d, darker(colour, 0.2), width), 0, width * 0.14) + stroke(d, colour, width) +
  place(stroke(d, lighter(colour, 0.35), width * 0.28), -width * 0.08, -width * 0.18)
/** What lies under a thing that stands indoors. */
export const shade = (x, y, rx, ry = rx * 0.12) => oval(x, y, rx, ry, '#4b3a63', { see: 0.15 })

/** A drawing for each line of a table. */
export const each = (lines, draw) => lines.map((line, i) => draw(...[line].flat(), i)).join('')

/** Only what lies inside an outline. */
export function within(d, drawing) {
  const id = `in${[...d].reduce((sum, c) => (sum * 31 + c.charCodeAt(0)) >>> 0, 7)}`
  return `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="url(#${id})">${drawing}</g>`
}
/** An outline whose inner outlines are holes. */
export const pierced = (d, fill) => `<path fill-rule="evenodd" d="${d}" fill="${fill}"/>`
