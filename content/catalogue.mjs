// What the kit can draw, for preview.mjs: [label, picture] each. A new piece shows up by itself if its parameters are like its neighbours'.
import * as kit from './kit.mjs'
import * as buildings from './kit/places/buildings.mjs'
import * as furniture from './kit/places/furniture.mjs'
import * as everyday from './kit/things/everyday.mjs'
import * as indoors from './kit/places/indoors.mjs'
import * as nature from './kit/places/nature.mjs'
import * as outdoors from './kit/places/outdoors.mjs'

const { bounds, friend, icon, picture, place, standing } = kit

/** In a cell, no larger than it is drawn. */
function shown(label, drawing, side = 148) {
  const { left, top, right, bottom } = bounds(drawing), w = right - left, h = bottom - top, size = Math.min(1, (side - 8) / Math.max(w, h))
  return [`${label} ${w}x${h}`, picture(side, side, place(place(drawing, -left - w / 2, -top - h / 2), side / 2, side / 2, { size }))]
}

const called = (start, ...modules) => modules.flatMap(Object.entries).filter(([, draw]) => typeof draw === 'function' && start.test(draw))
const placed = (...modules) => called(/^\(x, y(\)|, size|, r = |, \{)/, ...modules)
  .map(([name, draw]) => [name, draw(0, 0)]).filter(([, drawing]) => !/undefined|NaN/.test(drawing)).map(one => shown(...one))
const small = (label, drawing) => [label, picture(384, 230, place(drawing, 0, 0, { size: 0.375 }))]

export const catalogue = () => ({
  backdrops: [
    ...called(/^(function \w+)?\(w, h, (\{|floor =)/, outdoors, indoors).map(([name, draw]) => small(`${name}(1024, 614)`, draw(1024, 614))),
    ...['morning', 'evening'].map(time => small(`meadow(1024, 614, { time: '${time}' })`, kit.meadow(1024, 614, { time }))),
  ],
  props: placed(nature, buildings, furniture),
  things: [
    ...placed(everyday),
    ...kit.toolNames.map(name => shown(name, kit.tool(name))),
    ...kit.foodKinds.map(name => shown(name, kit.helping(name))),
  ],
})

/** Icons with these parts in their names ("=cat": just that one); a friend stands before them. */
export function iconsLike(parts) {
  const all = kit.iconNames().filter(name => !/-(light|medium|dark)$/.test(name))
  const names = parts.flatMap(part => part.startsWith('=') ? part.slice(1) : all.filter(name => name.includes(part)).slice(0, 30))
  return [['mirel', picture(188, 188, standing(friend('mirel'), 94, 182, 0.66))], ...names.map(name => [name, picture(188, 188, icon(name, 94, 94, 160))])]
}
