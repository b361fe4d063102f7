// What all drawings are made of: colours, plain shapes and placing. All are SVG text, y downwards,
// so that drawings compose by being written one after another.

const hex = colour => colour.replace('#', '')
const channels = colour => [0, 2, 4].map(i => parseInt(hex(colour).slice(i, i + 2), 16))

/** A colour between two others: 0 is the first, 1 the second. */
export const mix = (from, to, share) => {
  const [a, b] = [channels(from), channels(to)]
  return '#' + a.map((v, i) => Math.round(v + (b[i] - v) * share).toString(16).padStart(2, '0')).join('')
}
export const lighter = (colour, share = 0.2) => mix(colour, '#ffffff', share)
export const darker = (colour, share = 0.15) => mix(colour, '#2a1a4a', share)

// A gradient is named by its colours; whoever renders the drawing finds the names and writes the definitions.
/** From the top to the bottom. */
export const down = (...colours) => `url(#down-${colours.map(hex).join('-')})`
/** From left to right. */
export const across = (...colours) => `url(#across-${colours.map(hex).join('-')})`
/** Lit from the upper left, as a ball is. */
export const ball = (inner, outer = darker(inner, 0.12), ...further) => `url(#ball-${[inner, outer, ...further].map(hex).join('-')})`
/** From the middle outwards to nothing. */
export const glow = colour => `url(#glow-${hex(colour)})`
/** The drawing with a Gaussian blur of so many points. */
export const blurred = (points, drawing) => `<g filter="url(#blur-${points})">${drawing}</g>`

/** Only what lies inside a round-cornered box. */
export const clipped = (x, y, w, h, round, drawing) => `<g clip-path="url(#clip-${[x, y, w, h, round].join('-')})">${drawing}</g>`

const gradients = {
  down: colours => `x1="0" y1="0" x2="0" y2="1">${stops(colours)}</linearGradient>`,
  across: colours => `x1="0" y1="0" x2="1" y2="0">${stops(colours)}</linearGradient>`,
  ball: colours => `cx=".38" cy=".28" r=".8">${stops(colours)}</radialGradient>`,
  glow: ([c]) => `cx=".5" cy=".5" r=".5"><stop offset="0" stop-color="#${c}"/><stop offset=".4" stop-color="#${c}" stop-opacity=".6"/>` +
    `<stop offset="1" stop-color="#${c}" stop-opacity="0"/></radialGradient>`,
}
const stops = colours => colours.map((c, i) => `<stop offset="${i / (colours.length - 1)}" stop-color="#${c}"/>`).join('')

/** The definitions of all gradients and blurs that a drawing names. */
export function definitions(drawing) {
  const names = new Set([...drawing.matchAll(/url\(#((?:down|across|ball|glow|blur|clip)-[\w.-]+)\)/g)].map(m => m[1]))
  return [...names].map(name => {
    const [kind, ...rest] = name.split('-')
    if (kind === 'blur') return `<filter id="${name}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="${rest[0]}"/></filter>`
    if (kind === 'clip') return `<clipPath id="${name}">${box(...rest.map(Number), '#000000')}</clipPath>`
    return `<${kind === 'down' || kind === 'across' ? 'linear' : 'radial'}Gradient id="${name}" ${gradients[kind](rest)}`
  }).join('')
}

const edge = ({ line, width = 4, see = 1 } = {}, fill) =>
  (line ? ` stroke="${line}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"` : '') +
  // A see-through shape with one colour needs no layer of its own, which is much faster.
  (see < 1 ? ` ${!line ? 'fill-' : fill === 'none' ? 'stroke-' : ''}opacity="${see}"` : '')

export const oval = (x, y, rx, ry, fill, more) => `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"${edge(more, fill)}/>`
export const disc = (x, y, r, fill, more) => oval(x, y, r, r, fill, more)
/** A box by its upper left corner, with round corners. */
export const box = (x, y, w, h, round, fill, more) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${Math.min(round, w / 2, h / 2)}" fill="${fill}"${edge(more, fill)}/>`
export const shape = (d, fill, more) => `<path d="${d}" fill="${fill}"${edge(more, fill)}/>`
export const stroke = (d, colour, width = 4, see = 1) => shape(d, 'none', { line: colour, width, see })

/** Puts a drawing's origin at a place, grown, turned clockwise or mirrored. */
export const place = (drawing, x, y, { size = 1, turn = 0, flip = false, see = 1 } = {}) =>
  `<g transform="translate(${x} ${y})${turn ? ` rotate(${turn})` : ''}${size !== 1 || flip ? ` scale(${flip ? -size : size} ${size})` : ''}"` +
  `${see < 1 ? ` opacity="${see}"` : ''}>${drawing}</g>`

// The same thing again.
export const each = (list, draw) => list.map(draw).join('')
export const several = (count, draw) => each(Array.from({ length: count }), (_, i) => draw(i))
/** For each row of a table. */
export const rows = (lines, draw) => each(lines, (line, i) => draw(...[line].flat(), i))
/** For the left (-1) and for the right (1). */
export const both = draw => draw(-1) + draw(1)
/** What is drawn on the right of the origin, and its mirror image. */
export const mirrored = drawing => both(side => place(drawing, 0, 0, { flip: side < 0 }))
/** All around the origin, like petals or spokes: one drawing, or one for each number. */
export const around = (count, drawing) =>
  several(count, i => place(typeof drawing === 'function' ? drawing(i) : drawing, 0, 0, { turn: i * 360 / count }))

/** A star with its middle at the place. */
export const star = (x, y, r, fill, more, { points = 5, inner = 0.5 } = {}) => {
  const corner = i => {
    const a = Math.PI * i / points - Math.PI / 2, d = i % 2 ? r * inner : r
    return `${(x + d * Math.cos(a)).toFixed(1)} ${(y + d * Math.sin(a)).toFixed(1)}`
  }
  return shape(`M${Array.from({ length: points * 2 }, (_, i) => corner(i)).join('L')}Z`, fill, { line: fill, width: r * 0.2, ...more })
}

/** Random numbers from a seed: a drawing is the same each time. */
export function dice(seed = 1) {
  let state = seed * 2654435761 >>> 0
  return (from = 0, to = 1) => {
    state = (state * 1664525 + 1013904223) >>> 0
    return from + (to - from) * state / 2 ** 32
  }
}
