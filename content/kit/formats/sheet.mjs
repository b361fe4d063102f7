// Sheets: many small pictures on one large one, with a list of where each lies.
// All is worked out in points, each of them `density` pixels wide; only images and files count in pixels.
import { breathe } from './breathe.mjs'
import { blank, copy, crop, density, encodePng, inspect, render, renderSharp, seenPart } from './render.mjs'

/** A sheet of pictures by their frame names. */
export const sheet = frames => ({ by: 'sheet', frames })

const gap = 2
const longestSide = 4096 / density   // the largest texture that every graphics chip takes

/** Gives each piece its x and y on one page, in rows of falling height; answers the page's size. */
export function pack(pieces) {
  const area = pieces.reduce((sum, p) => sum + (p.w + gap) * (p.h + gap), 0)
  const widest = Math.max(...pieces.map(p => p.w))
  const width = Math.max(widest + 2 * gap, Math.ceil(Math.sqrt(area * 1.1)))
  let x = gap, y = gap, row = 0
  for (const piece of [...pieces].sort((a, b) => b.h - a.h || b.w - a.w)) {
    if (x + piece.w + gap > width) x = gap, y += row + gap, row = 0
    piece.x = x, piece.y = y
    x += piece.w + gap
    row = Math.max(row, piece.h)
  }
  const even = n => n + n % 2
  return { w: even(width), h: even(y + row + gap) }
}

const toPixels = ({ x, y, w, h }) => ({ x: x * density, y: y * density, w: w * density, h: h * density })

/** The whole points that a part of an image covers. */
function toPoints({ x, y, w, h }) {
  const [left, top] = [x, y].map(at => Math.floor(at / density)), [right, bottom] = [x + w, y + h].map(at => Math.ceil(at / density))
  return { x: left, y: top, w: right - left, h: bottom - top }
}

/** Where in a picture there is something to see, and the image of that part. */
function look(picture) {
  if (picture?.by === 'lineart') throw new Error('lineArt() cannot lie in a sheet: give it a file of its own')
  if (typeof picture?.svg !== 'string') throw new Error('a frame is a picture(w, h, drawing)')
  const { x = 0, y = 0, w, h, pixels = 1 } = picture
  const full = { w: Math.round(w * pixels), h: Math.round(h * pixels) }
  const near = { x: 0, y: 0, ...full }
  // Drawn at an eighth of the size first, a large picture shows what of it is empty and needn't be drawn in full. At least half of
  // each side is drawn: the renderer fails on half-transparent things that lie further away than twice the size of what it draws.
  if (!picture.whole && full.w * full.h > 160 ** 2) {
    const seen = seenPart(render({ ...picture, pixels: pixels / 8 }))
    for (const [from, size] of [['x', 'w'], ['y', 'h']]) {
      near[size] = Math.min(full[size], Math.max((seen[size] + 2) * 8, Math.ceil(full[size] / 2)))
      near[from] = Math.max(0, Math.min((seen[from] - 1) * 8, full[size] - near[size]))
    }
  }
  const image = renderSharp({ ...picture, x: x + near.x / pixels, y: y + near.y / pixels, w: near.w / pixels, h: near.h / pixels })
  inspect(picture, image)
  const cut = picture.whole ? { ...full, x: 0, y: 0 } : toPoints(seenPart(image))
  return { image: crop(image, toPixels(cut)), full, part: { ...cut, x: cut.x + near.x, y: cut.y + near.y } }
}

/** Gives pieces their places on as many pages as it takes. */
function pagesOf(pieces) {
  const { w, h } = pack(pieces), half = Math.ceil(pieces.length / 2)
  if (Math.max(w, h) > longestSide && half < pieces.length) return [pieces.slice(0, half), pieces.slice(half)].flatMap(pagesOf)
  return [{ w: w * density, h: h * density, pieces }]
}

/** A page's PNG. The images of its pieces go into it, and are freed. */
export async function pageFile({ w, h, pieces }) {
  const page = blank(w, h)
  for (const piece of pieces) {
    copy(piece.image, page, piece.x * density, piece.y * density)
    delete piece.image
  }
  await breathe()
  return encodePng(page)
}

/** Renders pictures, cuts off what is empty around them and arranges them on pages, nearly always on one. */
export async function packPictures(pictures) {
  const pieces = [], faults = []
  for (const [name, picture] of Object.entries(pictures)) {
    try {
      const seen = look(picture)
      pieces.push({ name, picture, ...seen, w: seen.part.w, h: seen.part.h })
    } catch (error) { faults.push(`${name}: ${error.message}`) }
    await breathe()
  }
  if (faults.length) throw new Error(faults.join('\n  '))
  return pagesOf(pieces)
}

export const escaped = text => String(text).replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;')

/** A value as a property list writes it. */
export const plist = value =>
  typeof value === 'boolean' ? `<${value}/>`
  : typeof value === 'number' ? (Number.isInteger(value) ? `<integer>${value}</integer>` : `<real>${value}</real>`)
  : Array.isArray(value) ? `<array>${value.map(plist).join('')}</array>`
  : typeof value === 'object' ? `<dict>${Object.entries(value).map(([k, v]) => `<key>${escaped(k)}</key>${plist(v)}\n`).join('')}</dict>`
  : `<string>${escaped(value)}</string>`
export const plistFile = value => `<?xml version="1.0" encoding="UTF-8"?>\n<plist version="1.0">${plist(value)}</plist>\n`

/** A pair of lengths in points, as a sheet tells it. */
const pair = (a, b) => `{${a * density},${b * density}}`

const frameOf = ({ full, part, x, y, w, h }) => ({
  frame: `{${pair(x, y)},${pair(w, h)}}`,
  offset: pair(part.x + w / 2 - full.w / 2, full.h / 2 - part.y - h / 2),
  rotated: false,
  sourceColorRect: `{${pair(part.x, part.y)},${pair(w, h)}}`,
  sourceSize: pair(full.w, full.h),
})

/** Further pages are sheets of their own, and the first names them. */
export async function make({ frames }, name) {
  const pages = await packPictures(frames), names = pages.map((_, i) => i ? name.replace('.plist', `-${i + 1}.plist`) : name), files = {}
  for (const [i, page] of pages.entries()) {
    const picture = names[i].replace('.plist', '.png')
    files[names[i]] = plistFile({
      frames: Object.fromEntries(page.pieces.map(piece => [piece.name, frameOf(piece)])),
      metadata: { format: 2, realTextureFileName: picture, size: `{${page.w},${page.h}}`, textureFileName: picture,
        ...(!i && pages[1] ? { relatedMultiPackFiles: names.slice(1) } : {}) },
    })
    files[picture] = await pageFile(page)
  }
  return files
}
