// Small props by the names of their icons, and lettering.
import { createRequire } from 'node:module'
import { ink, shade, starOutline } from '../cast/features.mjs'
import { ball, lighter, mix, place } from '../drawing/shapes.mjs'
import { escaped } from '../formats/sheet.mjs'

const icons = createRequire(import.meta.url)('@iconify-json/fluent-emoji-flat/icons.json')
// A white cross on red is a protected sign, on toys, too: this helmet has a firefighter's star.
const helmet = icons.icons['rescue-workers-helmet']
helmet.body = helmet.body.replace(/<path fill="#fff".*?\/>/, `<path fill="#ffd23e" d="${starOutline(16.5, 11, 4.6)}"/>`)
// What these leave out, and a child would draw: a guitar's and a violin's strings, and two of an octopus's eight arms.
const strings = (colour, from, to, ...sums) => sums.map(sum =>
  `<path fill="${colour}" d="M${from} ${sum - from}L${to} ${sum - to}l.16 .16L${from + 0.16} ${sum - from + 0.16}z"/>`).join('')
const { guitar, violin, octopus } = icons.icons
guitar.body = guitar.body.replace('</g>', strings('#b3abcf', 7.4, 24.6, 30.5, 30.95, 31.4, 31.85, 32.3, 32.75) + '</g>')
violin.body = violin.body.replace('<path fill="#e1ada0"', strings('#f7ead9', 7.6, 25.2, 31.05, 31.5, 31.95, 32.4) + '<path fill="#e1ada0"')
const fourArms = s => [[5, 20, 11.5, 24, 13, 17], [4.6, 20.5, 8.6, 26.5, 13.5, 23], [4, 20.5, 5.6, 28.5, 10.2, 27.2], [1.3, 20.5, 0.7, 28, 3.8, 29.3]]
  .map(([x, y, x2, y2, x3, y3]) => `M${16 + s * x} ${y}Q${16 + s * x2} ${y2} ${16 + s * x3} ${y3}`).join('')
octopus.body = `<path fill="none" stroke="#ff5e59" stroke-width="3" stroke-linecap="round" d="${fourArms(-1) + fourArms(1)}"/>` +
  '<path fill="#ff8257" d="M6.5 12.5a9.5 9.5 0 0 1 19 0a9.5 9.5 0 0 1-19 0z"/>' +
  '<path fill="#1c1c1c" d="M10.9 13.5a1.6 1.6 0 0 1 3.2 0a1.6 1.6 0 0 1-3.2 0zM17.9 13.5a1.6 1.6 0 0 1 3.2 0a1.6 1.6 0 0 1-3.2 0z"/>'
// A strawberry's seeds are yellow, and a rainbow has seven colours in Korea, and in most songs.
icons.icons.strawberry.body = icons.icons.strawberry.body.replace(/#(1c1c1c|212121|000)\b/gi, '#ffd23e')
icons.icons.rainbow.body = ['#f8312f', '#ff8a2e', '#ffd93d', '#2fc45a', '#3aa0ff', '#4a55e0', '#8d55d0'].map((colour, i) =>
  `<path fill="none" stroke="${colour}" stroke-width="2.7" d="M${3.3 + i * 2.5} 30A${26.7 - i * 2.5} ${26.7 - i * 2.5} 0 0 1 30 ${3.3 + i * 2.5}"/>`).join('')

export const iconNames = () => Object.keys(icons.icons)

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
  const found = icons.icons[name] ?? icons.icons[icons.aliases?.[name]?.parent]
  if (!found) throw new Error(`No icon is called ${name}. Look for one: node content/preview.mjs out.png icons ${name.split('-')[0]}`)
  return place(place(flat ? found.body : lit(found.body, size), -16, -16), x, y, { size: size / 32, turn, flip, see })
}

/** The largest size, up to `most`, at which a text is no wider than `room`; Korean letters are square, Latin ones narrow. */
export const fitting = (text, room, most) => Math.min(most, room / [...text].reduce((sum, c) => sum + (c > '~' ? 0.92 : c === ' ' ? 0.3 : 0.56), 0))

/** A line of text with its middle at the place. `edge` draws a rim around the letters. */
export const words = (text, x, y, size, colour, { edge, width = size / 5, anchor = 'middle' } = {}) => {
  const line = more => `<text x="${x}" y="${y + size * 0.34}" font-family="Jua" font-size="${size}" text-anchor="${anchor}" ${more}>${escaped(text)}</text>`
  return (edge ? line(`fill="${edge}" stroke="${edge}" stroke-width="${width}" stroke-linejoin="round"`) : '') + line(`fill="${colour}"`)
}
