// From drawings to pixels and picture files.
import { Resvg } from '@resvg/resvg-js'
import { existsSync } from 'node:fs'
import { createRequire } from 'node:module'
import { Readable } from 'node:stream'
import { createDeflate } from 'node:zlib'
import { run } from './programs.mjs'
import { remembered } from './remembered.mjs'
import { definitions } from '../drawing/shapes.mjs'
import { crc32 } from './zip.mjs'

export const fontFile = createRequire(import.meta.url).resolve('@expo-google-fonts/jua/400Regular/Jua_400Regular.ttf')

/** Screens are sharp: every picture that is made has so many pixels to a point, each way, and its file says so. */
export const density = 2

/** A picture of a size in points; its drawing's origin is the upper left corner. */
export const picture = (w, h, ...drawing) => ({ by: 'render', w, h, svg: drawing.flat(9).join('') })

/** A picture whose drawing is meant to run over its edge. */
export const cropped = picture => ({ ...picture, isCropped: true })

/** A picture that is meant to show nothing: a place to touch, or to hang others on. */
export const empty = (w, h) => ({ ...picture(w, h), isEmpty: true })

function parsed({ w, h, svg, x = 0, y = 0, pixels = 1 }) {
  // The renderer would leave such a shape out, and say nothing. An embedded picture's letters may say anything.
  const drawn = svg.replace(/base64,[^"]*/g, ''), hole = drawn.search(/NaN|undefined|\[object /)
  if (hole >= 0) throw new Error(`Something is missing from a drawing: ${drawn.slice(Math.max(0, hole - 80), hole + 40)}`)
  const text = `<svg xmlns="http://www.w3.org/2000/svg" width="${Math.round(w * pixels)}" height="${Math.round(h * pixels)}" viewBox="${x} ${y} ${w} ${h}">` +
    `${definitions(svg)}${svg}</svg>`
  const fonts = svg.includes('<text') ? { fontFiles: [fontFile], defaultFontFamily: 'Jua' } : {}
  if (fonts.fontFiles && !existsSync(fontFile)) throw new Error(`The letters' font has gone: ${fontFile}`)   // nor would it miss the letters
  return new Resvg(text, { font: { loadSystemFonts: false, ...fonts } })
}

/** The same picture with `pixels` pixels to a point. */
export function render(picture) {
  const image = parsed(picture).render()
  return { w: image.width, h: image.height, data: image.pixels, png: () => image.asPng() }
}

/** How far a drawing reaches, in whole points. Nothing is drawn for that. */
export const bounds = remembered(drawing => {
  const { x = 0, y = 0, width = 0, height = 0 } = parsed({ w: 100, h: 100, svg: drawing }).getBBox() ?? {}
  return { left: Math.floor(x), top: Math.floor(y), right: Math.ceil(x + width), bottom: Math.ceil(y + height) }
})

/** The picture with as many pixels as its file has. */
export const renderSharp = picture => render({ ...picture, pixels: (picture.pixels ?? 1) * density })

/** For each side of an image, the share of its outermost pixels that are well seen. */
function rims({ w, h, data }) {
  const share = (from, step, count) => {
    let seen = 0
    for (let i = 0; i < count; i++) seen += data[(from + i * step) * 4 + 3] > 96
    return seen / count
  }
  return { top: share(0, 1, w), bottom: share(w * (h - 1), 1, w), left: share(0, w, h), right: share(w - 1, w, h) }
}

/** Throws if a picture is blank or cut off, unasked. `image` is all that can be seen of it. */
export function inspect(picture, image) {
  const { w, h, x = 0, y = 0, pixels = 1 } = picture
  if (picture.isEmpty) return
  let at = 3
  while (at < image.data.length && image.data[at] < 8) at += 4
  if (at >= image.data.length) throw new Error(`nothing can be seen in its ${w} x ${h} points. If that is meant, say empty(${w}, ${h})`)

  // What spans the screen or fills its whole picture is a backdrop, and ends where that ends.
  const touched = Object.values(rims(image)), spansScreen = !picture.slot && (w >= 1024 || h >= 614)
  if (picture.isCropped || picture.whole || spansScreen || !touched.some(Boolean) || touched.every(share => share === 1)) return
  const more = 3 / pixels, beyond = rims(render({ ...picture, x: x - more, y: y - more, w: w + 2 * more, h: h + 2 * more }))
  const sides = Object.keys(beyond).filter(side => beyond[side])
  if (sides.length) throw new Error(`its drawing is cut off (${sides.join(', ')}). Give it room, or say cropped(picture(...))`)
}

/** The smallest rectangle that holds all that can be seen, with a clear edge of one pixel. */
export function seenPart({ w, h, data }) {
  let left = w, right = -1, top = h, bottom = -1
  for (let y = 0; y < h; y++)
    for (let x = 0; x < w; x++)
      if (data[(y * w + x) * 4 + 3]) {
        if (x < left) left = x
        if (x > right) right = x
        if (y < top) top = y
        bottom = y
      }
  if (right < 0) return { x: 0, y: 0, w: 1, h: 1 }
  left = Math.max(0, left - 1), top = Math.max(0, top - 1)
  return { x: left, y: top, w: Math.min(w, right + 2) - left, h: Math.min(h, bottom + 2) - top }
}

/** Copies an image, or a part of it, into another. */
export function copy(from, to, x, y, part = { ...from, x: 0, y: 0 }) {
  for (let row = 0; row < part.h; row++) {
    const start = ((part.y + row) * from.w + part.x) * 4
    from.data.copy(to.data, ((y + row) * to.w + x) * 4, start, start + part.w * 4)
  }
}

export const blank = (w, h) => ({ w, h, data: Buffer.alloc(w * h * 4) })

/** The part as an image of its own: the memory of the whole can go. */
export function crop(image, part) {
  const own = blank(part.w, part.h)
  copy(image, own, 0, 0, part)
  return own
}

function chunk(name, body) {
  const out = Buffer.alloc(body.length + 12)
  out.writeUInt32BE(body.length, 0)
  out.write(name, 4, 'latin1')
  body.copy(out, 8)
  out.writeUInt32BE(crc32(out.subarray(4, body.length + 8)), body.length + 8)
  return out
}

const dotsToAnInch = 72 * density, dotsToAMetre = Math.round(dotsToAnInch / 0.0254)

/** A PNG that says how dense it is, right after its head. */
function markPng(file) {
  const dots = Buffer.alloc(9, 1)   // the last byte stands for metres
  dots.writeUInt32BE(dotsToAMetre, 0)
  dots.writeUInt32BE(dotsToAMetre, 4)
  return Buffer.concat([file.subarray(0, 33), chunk('pHYs', dots), file.subarray(33)])
}

/**
 * A PNG's rows, some at a time, since a page is large. The renderer's colours are premultiplied by their alpha, a PNG's aren't.
 * Each row is stored as its difference from the one above, which packs better.
 */
function* rowsOf({ w, h, data }) {
  const above = Buffer.alloc(w * 4), atOnce = 128
  for (let top = 0, from = 0; top < h; top += atOnce) {
    const rows = Buffer.alloc(Math.min(atOnce, h - top) * (w * 4 + 1))
    for (let to = 0; to < rows.length;) {
      rows[to++] = from ? 2 : 0   // the row's filter
      for (let i = 0; i < above.length; i++, from++) {
        const alpha = data[from | 3], isPlain = alpha === 0 || alpha === 255 || (i & 3) === 3
        const value = isPlain ? data[from] : Math.min(255, Math.round(data[from] * 255 / alpha))
        rows[to++] = value - above[i]
        above[i] = value
      }
    }
    yield rows
  }
}

export async function encodePng(image) {
  const { w, h } = image, head = Buffer.alloc(13), packed = []
  for await (const piece of Readable.from(rowsOf(image)).pipe(createDeflate({ level: 6 }))) packed.push(piece)
  head.writeUInt32BE(w, 0)
  head.writeUInt32BE(h, 4)
  head.set([8, 6, 0, 0, 0], 8)
  return markPng(Buffer.concat([Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'), chunk('IHDR', head), chunk('IDAT', Buffer.concat(packed)), chunk('IEND', Buffer.alloc(0))]))
}

/** With chroma subsampling: the colours have one pixel to a point, as the eye sees sharpness by the brightness. */
async function encodeJpeg({ w, h, data }) {
  const colours = Buffer.allocUnsafe(w * h * 3)
  for (let from = 0, to = 0; to < colours.length; from += 4, to += 3)
    colours[to] = data[from], colours[to + 1] = data[from + 1], colours[to + 2] = data[from + 2]
  const file = await run('cjpeg', ['-quality', '88', '-sample', `${density}x${density}`], Buffer.concat([Buffer.from(`P6 ${w} ${h} 255\n`), colours]))
  file.set([1, 0, dotsToAnInch, 0, dotsToAnInch], 13)   // its head says how dense it is
  return file
}

/** The file of a picture, as its name asks: JPEG for .jpg, else PNG. `after`: bytes that follow the picture in its file. */
export async function make(item, name) {
  const image = renderSharp(item)
  inspect(name.endsWith('.jpg') ? cropped(item) : item, image)   // a JPEG is a backdrop
  const file = name.endsWith('.jpg') ? await encodeJpeg(image) : markPng(image.png())
  return { [name]: item.after ? Buffer.concat([file, Buffer.from(item.after)]) : file }
}
