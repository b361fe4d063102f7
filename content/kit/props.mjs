// Small props by the names of their icons, and lettering.
import { createRequire } from 'node:module'
import { place } from './shapes.mjs'
import { escaped } from './sheet.mjs'

const icons = createRequire(import.meta.url)('@iconify-json/fluent-emoji-flat/icons.json')

/** A prop by the name of its icon, with its middle at the place, `size` points large. */
export function icon(name, x, y, size, { turn, flip, see } = {}) {
  const found = icons.icons[name] ?? icons.icons[icons.aliases?.[name]?.parent]
  if (!found) throw new Error(`No icon is called ${name}. Look for one: grep -o '"[a-z-]*${name.split('-')[0]}[a-z-]*": {' node_modules/@iconify-json/fluent-emoji-flat/icons.json`)
  return place(place(found.body, -16, -16), x, y, { size: size / 32, turn, flip, see })
}

/** The largest size, up to `most`, at which a text is no wider than `room`; Korean letters are square, Latin ones narrow. */
export const fitting = (text, room, most) => Math.min(most, room / [...text].reduce((sum, c) => sum + (c > '~' ? 0.92 : c === ' ' ? 0.3 : 0.56), 0))

/** A line of text with its middle at the place. `edge` draws a rim around the letters. */
export const words = (text, x, y, size, colour, { edge, width = size / 5, anchor = 'middle' } = {}) => {
  const line = more => `<text x="${x}" y="${y + size * 0.34}" font-family="Jua" font-size="${size}" text-anchor="${anchor}" ${more}>${escaped(text)}</text>`
  return (edge ? line(`fill="${edge}" stroke="${edge}" stroke-width="${width}" stroke-linejoin="round"`) : '') + line(`fill="${colour}"`)
}
