// Sheets: many small pictures on one large one, with a list of where each lies.
import { blank, copy, encodePng, inspect, render, seenPart } from './render.mjs'

/** A sheet of pictures by their frame names. */
export const sheet = frames => ({ by: 'sheet', frames })

const gap = 2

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

/** Where in a picture there is something to see, in its pixels, and that part's image. */
function look(picture) {
  if (picture?.by === 'lineart') throw new Error('lineArt() cannot lie in a sheet: give it a file of its own')
  if (typeof picture?.svg !== 'string') throw new Error('a frame is a picture(w, h, drawing)')
  const { x = 0, y = 0, w, h, pixels = 1 } = picture
  const full = { w: Math.round(w * pixels), h: Math.round(h * pixels) }
  const near = { x: 0, y: 0, ...full }
  // A glance at an eighth of the size saves most of a large, nearly empty picture. Not all: the renderer fails
  // on half-transparent things that lie further away than twice the size of what it draws.
  if (!picture.whole && full.w * full.h > 160 ** 2) {
    const seen = seenPart(render({ ...picture, pixels: pixels / 8 }))
    for (const [from, size] of [['x', 'w'], ['y', 'h']]) {
      near[size] = Math.min(full[size], Math.max((seen[size] + 2) * 8, Math.ceil(full[size] / 2)))
      near[from] = Math.max(0, Math.min((seen[from] - 1) * 8, full[size] - near[size]))
    }
  }
  const image = render({ ...picture, x: x + near.x / pixels, y: y + near.y / pixels, w: near.w / pixels, h: near.h / pixels })
  inspect(picture, image)
  const cut = picture.whole ? { x: 0, y: 0, w: image.w, h: image.h } : seenPart(image)
  return { image, cut, full, part: { ...cut, x: cut.x + near.x, y: cut.y + near.y } }
}

/** Renders pictures, cuts off what is empty around them and lays them on one page. */
export function packPictures(pictures) {
  const pieces = [], faults = []
  for (const [name, picture] of Object.entries(pictures))
    try {
      const seen = look(picture)
      pieces.push({ name, picture, ...seen, w: seen.part.w, h: seen.part.h })
    } catch (error) { faults.push(`${name}: ${error.message}`) }
  if (faults.length) throw new Error(faults.join('\n  '))
  const page = blank(...Object.values(pack(pieces)))
  for (const { image, cut, x, y } of pieces) copy(image, cut, page, x, y)
  return { page, pieces }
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

export function make({ frames }, name) {
  const { page, pieces } = packPictures(frames)
  const picture = name.replace('.plist', '.png')
  const rows = pieces.map(({ name, full, part, x, y, w, h }) => [name, {
    frame: `{{${x},${y}},{${w},${h}}}`,
    offset: `{${part.x + w / 2 - full.w / 2},${full.h / 2 - part.y - h / 2}}`,
    rotated: false,
    sourceColorRect: `{{${part.x},${part.y}},{${w},${h}}}`,
    sourceSize: `{${full.w},${full.h}}`,
  }])
  const list = {
    frames: Object.fromEntries(rows),
    metadata: { format: 2, realTextureFileName: picture, size: `{${page.w},${page.h}}`, textureFileName: picture },
  }
  return { [name]: plistFile(list), [picture]: encodePng(page) }
}
