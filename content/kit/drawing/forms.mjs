// The same thing in other colours. Each takes a drawing, a picture or a figure, and answers one of that kind.
import { eachLook } from '../cast/features.mjs'
import { around, mix, place } from './shapes.mjs'

const paints = /(?<=(?:fill|stroke)=")(?:#[\da-f]{3,6}|url\(#(?:down|across|ball|glow)-[^)]+\))/gi

/** With each colour changed into another. */
export function recoloured(what, change) {
  if (what.slots) return { ...what, slots: what.slots.map(slot => ({ ...slot, looks: eachLook(slot.looks, look => recoloured(look, change)) })) }
  if (typeof what !== 'string') return { ...what, svg: recoloured(what.svg, change) }
  return what.replace(paints, paint => paint.replace(/^#(.)(.)(.)$/, '#$1$1$2$2$3$3').replace(/[\da-f]{6}/gi, hex => change(`#${hex}`).slice(1)))
}

const brightness = colour => Buffer.from(colour.slice(1), 'hex').reduce((sum, value, i) => sum + value * [0.3, 0.59, 0.11][i], 0) / 255

/** In shades of one colour, with its light and shadow kept: a yellow fish from a blue one. */
export const tinted = (what, colour) => recoloured(what, old => {
  const bright = brightness(old)
  return bright < 0.6 ? mix('#33223f', colour, bright / 0.6) : mix(colour, '#ffffff', ((bright - 0.6) / 0.4) ** 2)
})

/** Not yet won, or switched off. */
export const grey = what => tinted(what, '#b4b2c2')

/** Only its shape: the place where it belongs, or a riddle. */
export const silhouette = (what, colour = '#6b6488') => recoloured(what, () => colour)

/** Its shape, so many points wider all around, in one colour. */
export const swollen = (what, by, colour = '#ffffff') => {
  const shape = silhouette(what, colour)
  return around(12, i => place(place(shape, 0, 0, { turn: i * -30 }), by, 0))
}
/** With a rim around it, which lifts it off what is behind. */
export const rimmed = (drawing, colour, width = 4) => swollen(drawing, width, colour) + drawing

/** Only its outline, with nothing inside, so that what is behind stays visible. */
export function contour(drawing, colour = '#ffffff', width = 6) {
  const id = `around${[...drawing].reduce((sum, c) => (sum * 31 + c.charCodeAt(0)) >>> 0, 7)}`
  return `<mask id="${id}" maskUnits="userSpaceOnUse" x="-2000" y="-2000" width="4000" height="4000">` +
    `<rect x="-2000" y="-2000" width="4000" height="4000" fill="#ffffff"/>${silhouette(drawing, '#000000')}</mask>` +
    `<g mask="url(#${id})">${swollen(drawing, width, colour)}</g>`
}

// Moonlight takes more of red and green than of blue, so that the dark is not grey.
const moonlit = colour =>
  '#' + Buffer.from(colour.slice(1), 'hex').map((value, i) => value * [0.3, 0.32, 0.5][i] + [20, 24, 60][i]).toString('hex')
export const byMoonlight = (what, share = 1) => recoloured(what, colour => mix(colour, moonlit(colour), share))

/** Its plain parts get a look by moonlight, and this is the move that shows them. */
export function withDusk(figure) {
  const plain = figure.slots.filter(({ looks }) => looks.plain)
  const slots = figure.slots.map(slot =>
    plain.includes(slot) ? { ...slot, looks: { ...slot.looks, dusk: byMoonlight(slot.looks.plain, 0.25) } } : slot)
  return [{ ...figure, slots }, Object.fromEntries(plain.map(({ name }) => [name, { look: ['dusk'] }]))]
}
