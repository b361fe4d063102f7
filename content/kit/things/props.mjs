// Small props by the names of their icons, and lettering.
import { ink, shade } from '../cast/features.mjs'
import { ball, lighter, mix, place } from '../drawing/shapes.mjs'
import { escaped } from '../formats/sheet.mjs'
import { iconCalled } from './icons.mjs'

export { iconNames } from './icons.mjs'

const paints = /(fill|stroke)="#([\da-f]{6}|[\da-f]{3})"/gi

/** In the cast's colours: darks become ink, greys lean to lilac, dull colours get brighter, and strong ones a little paler. */
function warmed(hex) {
  const colour = `#${hex.length === 3 ? hex.replace(/./g, '$&$&') : hex}`.toLowerCase(), channels = [...Buffer.from(colour.slice(1), 'hex')]
  const most = Math.max(...channels), least = Math.min(...channels)
  if (most < 80) return ink
  if (most - least > 16) {
    if (channels[1] === most && channels[0] < 30 && channels[2] < most * 0.65) channels[0] = most * 0.4   // mint to leaf green
    const gain = 1 + 0.3 * (1 - most / 255) * Math.min(2, 255 / most)
    return mix(`#${Buffer.from(channels.map(c => Math.min(255, c * gain))).toString('hex')}`, '#fff4f0', 0.17 * (1 - least / most))
  }
  return most > 250 ? colour : mix(colour, most < 170 ? '#69648a' : '#dde3f8', 0.45)
}

/** A flat icon as the cast is drawn: each shape lit like a ball, and all around them an edge of their own colours, thicker below. */
function lit(flat, size) {
  const edge = Math.min(0.8, 100 / size)   // of the icon's 32: a large one's edge is no thicker than a friend's
  const under = flat.replace(paints, (_, what, hex) => {
    const colour = shade(warmed(hex), 0.7)
    return what === 'fill' && !flat.includes('stroke=') ? `fill="${colour}" stroke="${colour}"` : `${what}="${colour}"`
  })
  const over = flat.replace(paints, (_, what, hex) => {
    const colour = warmed(hex)
    return `${what}="${what === 'fill' ? ball(lighter(colour, 0.34), colour, shade(colour, 0.26)) : colour}"`
  })
  return `<!--edge--><g transform="translate(0 ${edge * 0.7})" stroke-width="${edge}" stroke-linejoin="round">${under}</g><!--/edge-->${over}`
}

/** A prop by the name of its icon, with its middle at the place, `size` points large. `flat` leaves it unlit, as a print or a sign is. */
export function icon(name, x, y, size, { turn, flip, see, flat } = {}) {
  const found = iconCalled(name)
  if (!found) throw new Error(`No icon is called ${name}. Look for one: node content/preview.mjs out.png icons ${name.split('-')[0]}`)
  return place(place(flat ? found : lit(found, size), -16, -16), x, y, { size: size / 32, turn, flip, see })
}

/** The largest size, up to `most`, at which a text is no wider than `room`; Korean letters are square, Latin ones narrow. */
export const fitting = (text, room, most) => Math.min(most, room / [...text].reduce((sum, c) => sum + (c > '~' ? 0.92 : c === ' ' ? 0.3 : 0.56), 0))

/** A line of text with its middle at the place. `edge` draws a rim around the letters. */
export const words = (text, x, y, size, colour, { edge, width = size / 5, anchor = 'middle' } = {}) => {
  const line = more => `<text x="${x}" y="${y + size * 0.34}" font-family="Jua" font-size="${size}" text-anchor="${anchor}" ${more}>${escaped(text)}</text>`
  return (edge ? line(`fill="${edge}" stroke="${edge}" stroke-width="${width}" stroke-linejoin="round"`) : '') + line(`fill="${colour}"`)
}
