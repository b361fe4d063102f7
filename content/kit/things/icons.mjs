// The icons as they come, and what a child knows better.
import { createRequire } from 'node:module'
import { starOutline } from '../cast/features.mjs'

const { icons, aliases } = createRequire(import.meta.url)('@iconify-json/fluent-emoji-flat/icons.json')

export const iconNames = () => Object.keys(icons)
/** An icon's drawing, in a square of 32 points from its upper left corner. */
export const iconCalled = name => (icons[name] ?? icons[aliases?.[name]?.parent])?.body

const mend = (name, part, by) => { icons[name].body = icons[name].body.replace(part, by) }

// A white cross on red is a protected sign, on toys, too: this helmet has a firefighter's star.
mend('rescue-workers-helmet', /<path fill="#fff".*?\/>/, `<path fill="#ffd23e" d="${starOutline(16.5, 11, 4.6)}"/>`)
mend('strawberry', /#1c1c1c/g, '#ffd23e')                                                  // only a melon's seeds are black
mend('alarm-clock', /(?=d="M15)/, 'transform="matrix(-1 0 0 1 32 0)" ')                    // eight: bedtime, and time to get up

// A guitar has six strings, and a violin four. They run from the lower left to the upper right, so x and y have the same sum all along.
const strings = (colour, from, to, ...sums) => sums.map(sum =>
  `<path fill="${colour}" d="M${from} ${sum - from}L${to} ${sum - to}l.16 .16L${from + 0.16} ${sum - from + 0.16}z"/>`).join('')
mend('guitar', '</g>', `${strings('#b3abcf', 7.4, 24.6, 30.5, 30.95, 31.4, 31.85, 32.3, 32.75)}</g>`)
mend('violin', '<path fill="#e1ada0"', `${strings('#f7ead9', 7.6, 25.2, 31.05, 31.5, 31.95, 32.4)}$&`)

const line = (d, colour, width) => `<path fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" d="${d}"/>`
// An octopus has eight arms, and a rainbow seven colours.
const arms = (colour, ...ways) => line([-1, 1].flatMap(s => ways.map(([x, y, x2, y2, x3, y3]) =>
  `M${16 + s * x} ${y}Q${16 + s * x2} ${y2} ${16 + s * x3} ${y3}`)).join(''), colour, 2.9)
icons.octopus.body = arms('#ff8687', [6, 18, 12, 22, 13.4, 15.5], [3, 20, 6, 29, 10.2, 27.8]) +
  arms('#ff5e59', [5, 19, 10.5, 25, 14.2, 21.6], [1.4, 20, 0.8, 28.6, 4.4, 30]) + '<circle cx="16" cy="12" r="9.4" fill="#ff8257"/>' +
  [12.4, 19.6].map(x => `<circle cx="${x}" cy="13.5" r="1.6" fill="#1c1c1c"/>`).join('')
icons.rainbow.body = ['#f8312f', '#ff8a2e', '#ffd93d', '#2fc45a', '#3aa0ff', '#4a55e0', '#8d55d0'].map((colour, i) =>
  `<path fill="none" stroke="${colour}" stroke-width="2.7" d="M${3.3 + i * 2.5} 30A${26.7 - i * 2.5} ${26.7 - i * 2.5} 0 0 1 30 ${3.3 + i * 2.5}"/>`).join('')
