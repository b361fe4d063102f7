// Shows skeletons as a game would: a row for each move, with moments from left to right.
//   node content/preview.mjs out.png skeleton.json [move ...]
import { readFileSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { Resvg } from '@resvg/resvg-js'

const [out, file, ...only] = process.argv.slice(2)
const moments = 6, cell = 260
const json = JSON.parse(readFileSync(file))
const regions = readAtlas(file.replace(/json$/, 'atlas'))
const names = Object.keys(json.animations).filter(n => !only.length || only.includes(n))

const rows = names.map((name, row) => {
  const animation = json.animations[name]
  const length = Math.max(...JSON.stringify(animation).match(/"time":[\d.]+/g).map(t => +t.slice(7)))
  return Array.from({ length: moments }, (_, i) =>
    `<g transform="translate(${(i + 0.5) * cell} ${(row + 0.92) * cell}) scale(.7) translate(0 ${json.bones[1]?.y ?? 0})">${pose(animation, length * i / moments)}</g>`).join('') +
    `<rect y="${(row + 1) * cell - 1}" width="100%" height="1" fill="#888"/>`
})
const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${moments * cell}" height="${names.length * cell}"><rect width="100%" height="100%" fill="#dcefd8"/>${rows.join('')}</svg>`
writeFileSync(out, new Resvg(svg).render().asPng())
console.log(`${out}: ${names.join(', ')}`)

function readAtlas(path) {
  const lines = readFileSync(path, 'utf8').split('\n').filter(Boolean)
  const page = readFileSync(join(dirname(path), lines[0])).toString('base64')
  const [width, height] = lines[1].match(/\d+/g)
  const regions = { page, width, height }
  for (let i = 5; i < lines.length; i += 7) regions[lines[i]] = { at: lines[i + 2].match(/\d+/g), size: lines[i + 3].match(/\d+/g) }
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
  return value(a) + (value(b) - value(a)) * (a.curve ? (1 - Math.cos(Math.PI * share)) / 2 : share)
}

function pose({ bones = {}, slots = {} }, time) {
  const places = {}
  for (const { name, parent, x = 0, y = 0, rotation = 0, scaleX = 1 } of json.bones) {
    const keys = bones[name] ?? {}
    const k = (timeline, field, still = 0) => at(keys[timeline], time, field, still)
    places[name] = `${places[parent] ?? ''} translate(${x + k('translate', 'x')} ${-y - k('translate', 'y')}) rotate(${-rotation - k('rotate', 'angle')}) ` +
      `scale(${scaleX * k('scale', 'x', 1)} ${k('scale', 'y', 1)})`
  }
  return json.slots.map(slot => {
    const changes = slots[slot.name]?.attachment?.filter(k => (k.time ?? 0) <= time)
    const look = changes?.length ? changes.at(-1).name : slot.attachment
    if (!look) return ''
    const { x, y, width: w, height: h } = json.skins[0].attachments[slot.name][look]
    const { at: [rx, ry], size: [rw, rh] } = regions[look]
    return `<g transform="${places[slot.bone]}"><svg x="${x - w / 2}" y="${-y - h / 2}" width="${w}" height="${h}" viewBox="${rx} ${ry} ${rw} ${rh}">` +
      `<image width="${regions.width}" height="${regions.height}" href="data:image/png;base64,${regions.page}"/></svg></g>`
  }).join('')
}
