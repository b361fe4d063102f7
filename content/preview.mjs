// Shows what a recipe draws, without making the rest:
//   node content/preview.mjs out.png games/bexa/job/bus [part of a name ...] [--en]
// Pictures and frames stand side by side; a skeleton has a row of moments for each of its moves, posed from its
// finished files. A skeleton from elsewhere is shown by its file:  node content/preview.mjs out.png some/skeleton.json
// The whole cast on one sheet, some of it, or their moves:  node content/preview.mjs out.png cast [mirel bexa ...] [wave eat ...]
// All that the kit can draw, on labelled sheets (out-backdrops.png, out-props.png, ...):  node content/preview.mjs out.png kit
// Icons beside a friend, by parts of their names:  node content/preview.mjs out.png icons fish clock
import { readFileSync, writeFileSync } from 'node:fs'
import { dirname, join, resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import { Resvg } from '@resvg/resvg-js'
import { catalogue, iconsLike } from './catalogue.mjs'
import { skeleton } from './kit/cast/acting.mjs'
import { cast, vehicles } from './kit/cast/cast.mjs'
import { face } from './kit/cast/faces.mjs'
import { child, friend } from './kit/cast/friends.mjs'
import { eased } from './kit/cast/keys.mjs'
import { vehicle } from './kit/cast/vehicles.mjs'
import { make as makeLineArt } from './kit/formats/lineart.mjs'
import { standing } from './kit/formats/posed.mjs'
import { fontFile, picture, render } from './kit/formats/render.mjs'
import { make as makeSkeleton } from './kit/formats/skeleton.mjs'

const [out, what, ...rest] = process.argv.slice(2)
const parts = rest.filter(p => p !== '--en'), lang = rest.includes('--en') ? 1 : 0
const width = 1600, cell = 200, moments = 8
let exhibits = [] // [name, drawing, width, height]

const embedded = (png, w, h) => `<image width="${w}" height="${h}" href="data:image/png;base64,${png.toString('base64')}"/>`
const showPicture = async (name, item) => {
  const size = Math.min(1, 780 / item.w), png = item.by === 'lineart' ? (await makeLineArt(item, 'a.png'))['a.png'] : render(item).png()
  exhibits.push([name, `<g transform="scale(${size})">${embedded(png, item.w, item.h)}</g>`, item.w * size, item.h * size])
}

function showSkeleton(name, json, atlas, page) {
  const regions = readAtlas(atlas, page)
  const stand = json.bones[1]?.y ?? 0
  for (const [move, animation] of Object.entries(json.animations)) {
    const length = Math.max(...JSON.stringify(animation).match(/"time":[\d.]+/g).map(t => +t.slice(7)))
    const row = Array.from({ length: moments }, (_, i) =>
      `<g transform="translate(${(i + 0.5) * cell} ${cell * 0.92}) scale(.55) translate(0 ${stand})">${pose(json, regions, animation, length * i / moments)}</g>`)
    exhibits.push([`${name}: ${move}, ${length} s`, row.join(''), width - 20, cell])
  }
}

/** Each region is cut out once: a whole page behind every part of every moment takes gigabytes. */
function readAtlas(text, page) {
  const lines = text.split('\n').filter(Boolean), numbers = line => line.match(/-?\d+/g).map(Number)
  const whole = embedded(page, ...numbers(lines[1])), regions = {}
  for (let i = 5; i < lines.length; i += 7) {
    const [x, y, w, h] = [...numbers(lines[i + 2]), ...numbers(lines[i + 3])]
    regions[lines[i]] = render(picture(w, h, `<g transform="translate(${-x} ${-y})">${whole}</g>`)).png()
  }
  return regions
}

function at(keys, time, field, still) {
  if (!keys) return still
  const value = key => key[field] ?? still
  const next = keys.findIndex(k => (k.time ?? 0) > time)
  if (next < 0) return value(keys.at(-1))
  if (next === 0) return value(keys[0])
  const [a, b] = [keys[next - 1], keys[next]]
  const share = (time - (a.time ?? 0)) / (b.time - (a.time ?? 0))
  return value(a) + (value(b) - value(a)) * (a.curve ? eased(share, a.c2 ?? 0, a.c4 ?? 1) : share)
}

function pose(json, regions, { bones = {}, slots = {} }, time) {
  const places = {}
  for (const { name, parent, x = 0, y = 0, rotation = 0, scaleX = 1 } of json.bones) {
    const k = (timeline, field, still = 0) => at(bones[name]?.[timeline], time, field, still)
    places[name] = `${places[parent] ?? ''} translate(${x + k('translate', 'x')} ${-y - k('translate', 'y')}) rotate(${-rotation - k('rotate', 'angle')}) ` +
      `scale(${scaleX * k('scale', 'x', 1)} ${k('scale', 'y', 1)})`
  }
  return json.slots.map(slot => {
    const changes = slots[slot.name]?.attachment?.filter(k => (k.time ?? 0) <= time)
    const look = changes?.length ? changes.at(-1).name : slot.attachment
    if (!look) return ''
    const { x, y, width: w, height: h } = json.skins[0].attachments[slot.name][look]
    return `<g transform="${places[slot.bone]}"><g transform="translate(${x - w / 2} ${-y - h / 2})">${embedded(regions[look], w, h)}</g></g>`
  }).join('')
}

async function showMade(name, item) {
  const { 'a.json': json, 'a.atlas': atlas, 'a.png': page } = await makeSkeleton(item, 'a.json')
  showSkeleton(name, JSON.parse(json), atlas, page)
}

async function showCast() {
  const names = parts.filter(part => cast[part]), does = Object.fromEntries(parts.filter(part => !cast[part]).map(move => [move, move]))
  const zoom = names.length ? 1.68 : 0.61
  for (const name of names.length ? names : Object.keys(cast)) {
    const figure = name === 'child' ? child('dino', face('smile')) : vehicles[name] ? vehicle(name) : friend(name)
    if (Object.keys(does).length) await showMade(name, skeleton(figure, does))
    else showPicture(name, picture(306 * zoom, 300 * zoom, standing(figure, 160 * zoom, 288 * zoom, zoom, 'still')))
  }
}

if (what === 'kit')
  for (const [title, pictures] of Object.entries(catalogue())) {
    pictures.forEach(one => showPicture(...one))
    write(out.replace(/(\.png)?$/, `-${title}.png`))
  }
else if (what === 'icons') iconsLike(parts).forEach(one => showPicture(...one))
else if (what === 'cast') await showCast()
else if (what.endsWith('.json')) {
  const file = end => readFileSync(what.replace(/json$/, end))
  showSkeleton(what, JSON.parse(file('json')), file('atlas').toString(), file('png'))
} else {
  const recipe = await import(pathToFileURL(resolve(join(dirname(process.argv[1]), `${what.replace(/\.mjs$/, '')}.mjs`))))
  const language = Object.assign((...texts) => texts[lang], { toString: () => ['kr', 'en'][lang] })
  const wanted = name => !parts.length || parts.some(part => name.includes(part))
  for (const target of [recipe.default].flat(9))
    for (const [file, item] of Object.entries(target.files(language))) {
      if (item?.by === 'sheet') Object.entries(item.frames).filter(([frame]) => wanted(frame) || wanted(file)).forEach(one => showPicture(...one))
      else if (!wanted(file)) continue
      else if (['render', 'lineart'].includes(item?.by)) await showPicture(file, item)
      else if (item?.by === 'skeleton') await showMade(file, item)
    }
}

if (what !== 'kit') write(out)

function write(out) {
  let x = 10, y = 10, row = 0
  const placed = exhibits.map(([name, drawing, w, h]) => {
    const room = Math.max(w, name.split('/').at(-1).length * 7.6)
    if (x + room > width) x = 10, y += row + 24, row = 0
    const here = `<g transform="translate(${x} ${y})">${drawing}<text y="${h + 15}" font-family="Jua" font-size="15">${name.split('/').at(-1)}</text></g>`
    x += room + 10
    row = Math.max(row, h)
    return here
  })
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${y + row + 24}"><rect width="100%" height="100%" fill="#c3d2e0"/>${placed.join('')}</svg>`
  writeFileSync(out, new Resvg(svg, { font: { fontFiles: [fontFile], loadSystemFonts: false, defaultFontFamily: 'Jua' } }).render().asPng())
  console.log(`${out}: ${exhibits.length} pictures`)
  exhibits = []
}
