// A colouring page from any picture: one even line around every shape that is large enough to be painted, and nothing between the lines.
// Light and shadow are left out; what is drawn in ink, as eyes and mouths are, stays as it is.
import { blank, density, encodePng, render, renderSharp } from './render.mjs'
import { box } from '../drawing/shapes.mjs'

/** `on` is a drawing to lie below the lines: the paper of a page that is rubbed away. */
export const lineArt = (picture, { on } = {}) => ({ ...picture, by: 'lineart', on })

const ink = [74, 59, 92]
// In pixels: half the line's width, and half the width of the narrowest shape that gets a line of its own.
const [pen, narrowest] = [3.4, 6]

const brightness = paint => {
  const colours = (paint.match(/[\da-f]{6}/gi) ?? ['ffffff']).map(hex => Buffer.from(hex, 'hex'))
  if (paint.includes('#ball') && colours.length === 3) colours.splice(0, 3, colours[1])   // an icon's own colour, between light and shade
  return colours.reduce((sum, [r, g, b]) => sum + 0.3 * r + 0.59 * g + 0.11 * b, 0) / colours.length
}

const paints = /(?<=(?:fill|stroke)=")(?!none)[^"]+/g
// A number is written in red and green. Blue is its check, which fails where a clip has blended two numbers.
const check = number => number * 37 % 256
const asColour = number => `#${(number * 256 + check(number)).toString(16).padStart(6, '0')}`

/** Which shape is seen at each pixel, by its number in `shapes`: the picture is drawn with numbers in place of colours. */
function numbered(picture) {
  const shapes = [{}], drawn = /<(?:path|rect|ellipse|circle)\b[^>]*\/>|<g fill[^>]*>/g
  const paper = box(0, 0, picture.w, picture.h, 0, '#ffffff')   // or shapes would grow over the empty page
  const svg = (paper + picture.svg)
    .replace(/<!--edge-->.*?<!--\/edge-->/g, '').replace(drawn, tag => {
      if (/opacity=|#glow/.test(tag)) return tag.startsWith('<g') ? '<g display="none">' : ''
      const [paint] = tag.match(paints) ?? []
      if (!paint) return tag
      // A shape and the darker edge below it are one: the same outline twice, a little apart.
      const outline = tag.replace(/ (?:c?y|fill|stroke)="[^"]*"/g, ''), bright = brightness(paint), below = shapes.at(-1)
      const isIris = below.bright < 48 && bright < 150 && [outline, below.outline].every(one => one.startsWith('<ellipse'))
      if (outline === below.outline && !tag.startsWith('<g') && bright > below.bright) shapes.pop()
      shapes.push({ outline, bright, isInk: bright < 48 || isIris, isStroke: tag.includes('fill="none"') })
      return tag.replace(paints, asColour(shapes.length - 1))
    }).replace(/ opacity="[^"]*"/g, '')
  const { w, h, data } = render({ ...picture, svg: `<g shape-rendering="crispEdges">${svg}</g>`, pixels: density })
  const seen = Uint16Array.from({ length: w * h }, (_, i) => data.readUInt16BE(4 * i)).map((n, i) =>
    shapes[n] && data[4 * i + 2] === check(n) ? n : 0)
  return { w, h, seen, shapes }
}

/** Marks the shapes in which a crayon's tip has room somewhere. */
function findRoomy({ w, h, seen, shapes }) {
  const r = narrowest, d = Math.round(r * 0.7), ring = [r, -r, r * w, -r * w, d * w + d, d * w - d, d - d * w, -d - d * w]
  for (let i = r * w + r; i < (h - r) * w - r; i++)
    if (seen[i] && !shapes[seen[i]].isRoomy && ring.every(step => seen[i + step] === seen[i])) shapes[seen[i]].isRoomy = true
}

/** The picture without its slivers (dark edges, gleams, specks): their neighbours grow over them. */
function tidied({ w, seen, shapes }) {
  const kept = seen.map(n => shapes[n].isRoomy || shapes[n].isInk ? n : 0), around = [1, -1, w, -w]
  const front = []
  kept.forEach((n, i) => n && around.some(step => kept[i + step] === 0) && front.push(i))
  for (const i of front) for (const step of around) if (kept[i + step] === 0) kept[i + step] = kept[i], front.push(i + step)
  return kept
}

/** Smooths the jagged edges of the lines: a box blur, then more contrast. */
function smoothed(dark, w) {
  const mean = (from, step) => from.map((_, i) => {
    let sum = 0
    for (let n = -2; n <= 2; n++) sum += from[i + n * step] ?? 0
    return sum / 5
  })
  return mean(mean(dark, 1), w).map(share => Math.min(1, Math.max(0, 2.5 * share - 0.75)))
}

export async function make(picture, name) {
  const page = numbered(picture), { w, h, seen, shapes } = page
  findRoomy(page)
  const kept = tidied(page), dark = new Float32Array(w * h), isInk = n => shapes[n].isInk
  const dot = (x, y) => {
    for (let v = Math.max(0, y - 4); v < Math.min(h, y + 5); v++)
      for (let u = Math.max(0, x - 4); u < Math.min(w, x + 5); u++)
        dark[v * w + u] = Math.max(dark[v * w + u], Math.min(1, pen + 0.5 - Math.hypot(u - x, v - y)))
  }
  for (let y = 0; y < h - 1; y++)
    for (let x = 0, i = y * w; x < w - 1; x++, i++) {
      const { isStroke, isRoomy, bright } = shapes[seen[i]]
      if (isInk(seen[i]) || (isStroke && !isRoomy && bright < 170)) dark[i] = 1   // also whiskers and stalks
      if (!isInk(kept[i]) && [kept[i + 1], kept[i + w]].some(next => next !== kept[i] && !isInk(next))) dot(x, y)
    }

  const lines = picture.on ? renderSharp({ ...picture, svg: picture.on }) : blank(w, h)
  smoothed(dark, w).forEach((alpha, i) => {
    if (alpha) lines.data.set([...ink, 255].map((channel, c) => Math.round(channel * alpha + lines.data[4 * i + c] * (1 - alpha))), 4 * i)
  })
  return { [name]: await encodePng(lines) }
}
