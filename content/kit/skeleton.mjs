// Figures that move: drawn in parts, written as skeleton, atlas and picture.
//
// A figure is { bones: { name: [x, y, parent] }, slots: [{ name, bone, looks: { look: drawing }, look }] }:
// everything in the figure's own drawing, y downwards, the origin where it stands on the ground.
// A slot shows one of its looks at a time (open or closed eyes), or none.
import { moves } from './moves.mjs'
import { encodePng } from './render.mjs'
import { oval, place } from './shapes.mjs'
import { packPictures } from './sheet.mjs'

/**
 * A figure and what it does, by the names under which a game plays it: { 1: 'stand', 2: 'wave', 3: { length: 1, ... } }.
 * `size` 1 is as drawn; `middle` is how high above the ground the point lies at which the game places it; `flip` turns it to the other side.
 */
export function skeleton(figure, does, { size = 1, middle = 0, flip = false } = {}) {
  const known = move => {
    if (typeof move !== 'string') return move
    if (!moves[move]) throw new Error(`Nobody can ${move}: there are ${Object.keys(moves).join(', ')}`)
    return moves[move]
  }
  const all = Object.fromEntries(Object.entries(does).map(([name, move]) => [name, known(move)]))
  // Only the looks that are ever shown are worth their pixels.
  const shown = new Set(Object.values(all).flatMap(move => Object.entries(move).flatMap(([slot, part]) =>
    (part?.look ?? []).map(look => `${slot}/${Array.isArray(look) ? look[1] : look}`))))
  const slots = figure.slots.map(slot => ({ ...slot,
    looks: Object.fromEntries(Object.entries(slot.looks).filter(([look], i) => !i || look === slot.look || shown.has(`${slot.name}/${look}`))) }))
  return { by: 'skeleton', figure: { ...figure, slots }, moves: all, size, middle, flip }
}

const round = n => Math.round(n * 100) / 100
// From key to key a movement starts and ends softly.
const soft = { curve: 0.37, c2: 0, c3: 0.63, c4: 1 }

/** A thing as a figure: a drawing for each slot, or several looks of it. All of it moves as "body". */
export const thing = slots => ({
  bones: { all: [0, 0], body: [0, 0, 'all'] },
  slots: Object.entries(slots).map(([name, looks]) => ({ name, bone: 'body', looks: typeof looks === 'string' ? { plain: looks } : looks })),
})

/** A figure at a moment (0 to 1) of a move, as a drawing. */
export function posed(figure, name = 'still', moment = 0) {
  const move = typeof name === 'string' ? moves[name] : name
  const time = moment * move.length
  const places = {}
  for (const [bone, [x, y, parent]] of Object.entries(figure.bones)) {
    const parts = move[bone] ?? {}
    const v = (field, still) => valueAt(parts[field] && timed(parts[field], move.length), time, still)
    places[bone] = `${places[parent] ?? ''}translate(${round(x + v('shift', 0))} ${round(y - v('lift', 0))}) rotate(${round(v('turn', 0))}) ` +
      `scale(${round(v('wide', v('size', 1)))} ${round(v('tall', v('size', 1)))}) translate(${-x} ${-y}) `
  }
  return figure.slots.map(({ name, bone, looks, look = Object.keys(looks)[0] }) => {
    const seen = move[name]?.look && timed(move[name].look, move.length).findLast(([t]) => t <= time)?.[1]
    return look ? `<g transform="${places[bone]}">${looks[seen] ?? looks[look]}</g>` : ''
  }).join('')
}

/** Someone in a picture: standing on the place with a shadow, in the middle of a move. */
export const standing = (figure, x, y, size = 1, name = 'stand', moment = 0.3) =>
  place(oval(0, -2, figure.bones.wheelL ? 120 : 62, 12, '#20203a', { see: 0.16 }) + posed(figure, name, moment), x, y, { size })

/** [1, 2, 3] is spread evenly over the length; [[0.5, 2], ...] says its own times. */
const timed = (values, length) => Array.isArray(values?.[0]) ? values : values.map((v, i) => [length * i / Math.max(1, values.length - 1), v])

const valueAt = (keys, time, still) => {
  if (!keys) return still
  const next = keys.findIndex(([t]) => t >= time)
  if (next < 0) return keys.at(-1)[1]
  if (next === 0) return keys[0][1]
  const [[t0, v0], [t1, v1]] = [keys[next - 1], keys[next]]
  return v0 + (v1 - v0) * (time - t0) / (t1 - t0)
}

function boneTimelines(parts, length, size) {
  const out = {}
  const write = (timeline, keys, key) => {
    out[timeline] = keys.map((time, i) => ({ time: round(time), ...key(time), ...(i < keys.length - 1 && !parts.even ? soft : {}) }))
  }
  const pair = (timeline, first, second, still) => {
    const [a, b] = [first, second].map(values => values && timed(values, length))
    if (!a && !b) return
    const times = [...new Set([...(a ?? []), ...(b ?? [])].map(([t]) => round(t)))].sort((p, q) => p - q)
    write(timeline, times, time => ({ x: round(valueAt(a, time, still)), y: round(valueAt(b, time, still)) }))
  }
  if (parts.turn) {
    const keys = timed(parts.turn, length)
    write('rotate', keys.map(([t]) => t), time => ({ angle: round(-keys.find(([t]) => t === time)[1]) }))
  }
  const grown = values => values && timed(values, length).map(([t, v]) => [t, v * size])
  pair('translate', grown(parts.shift), grown(parts.lift), 0)
  pair('scale', parts.wide ?? parts.size, parts.tall ?? parts.size, 1)
  return out
}

function animation(move, figure, size) {
  const { length, says = [], ...parts } = move
  const bones = {}, slots = {}
  for (const [name, part] of Object.entries(parts)) {
    if (figure.bones[name]) bones[name] = boneTimelines(part, length, size)
    const slot = figure.slots.find(s => s.name === name)
    if (slot && part.look) {
      const known = look => look && slot.looks[look] ? `${name}/${look}` : null
      slots[name] = { attachment: timed(part.look, length).map(([time, look]) => ({ time: round(time), name: known(look) })) }
    }
  }
  // The last key tells the length, so even a still pose has one.
  bones.root ??= {}
  bones.root.rotate ??= [{ time: 0, angle: 0 }, { time: length, angle: 0 }]
  return { bones, slots, ...(says.length ? { events: says.map(([time, name, int]) => ({ time, name, int })) } : {}) }
}

export function make({ figure, moves, size, middle, flip }, file) {
  figure = { ...figure, slots: figure.slots.filter(s => Object.keys(s.looks).length) }
  const name = file.replace('.json', '')
  const reach = figure.reach ?? 400
  const pictures = {}
  for (const slot of figure.slots)
    for (const [look, svg] of Object.entries(slot.looks)) {
      if (!svg) continue   // a look that shows nothing takes no room
      const { x, y, size: side } = slot.square ?? { x: -reach, y: -reach, size: reach * 2 }
      pictures[`${slot.name}/${look}`] = { svg, x, y, w: side, h: side, pixels: size, whole: !!slot.square }
    }
  const { page, pieces } = packPictures(pictures)

  const bones = Object.entries(figure.bones).map(([name, [x, y, parent = 'root']]) => {
    const [px, py] = figure.bones[parent] ?? [0, -middle]
    return { name, parent, x: round((x - px) * size), y: round((py - y) * size), ...(flip && parent === 'root' ? { scaleX: -1 } : {}) }
  })
  const attachments = {}
  for (const { name: key, picture, part } of pieces) {
    const slot = figure.slots.find(s => s.name === key.split('/')[0])
    const [bx, by] = figure.bones[slot.bone] ?? [0, 0]
    const middle = { x: picture.x * size + part.x + part.w / 2, y: picture.y * size + part.y + part.h / 2 }
    ;(attachments[slot.name] ??= {})[key] = { x: round(middle.x - bx * size), y: round(by * size - middle.y), width: part.w, height: part.h }
  }
  const events = new Set(Object.values(moves).flatMap(m => (m.says ?? []).map(([, name]) => name)))
  const json = {
    skeleton: { spine: '3.8.99', images: '', audio: '' },
    bones: [{ name: 'root' }, ...bones],
    slots: figure.slots.map(({ name, bone, looks, look = Object.keys(looks)[0] }) => ({ name, bone, ...(looks[look] ? { attachment: `${name}/${look}` } : {}) })),
    skins: [{ name: 'default', attachments }],
    ...(events.size ? { events: Object.fromEntries([...events].map(e => [e, {}])) } : {}),
    animations: Object.fromEntries(Object.entries(moves).map(([name, move]) => [name, animation(move, figure, size)])),
  }
  const base = name.split('/').at(-1)
  const regions = pieces.map(({ name, x, y, w, h }) =>
    `${name}\n  rotate: false\n  xy: ${x}, ${y}\n  size: ${w}, ${h}\n  orig: ${w}, ${h}\n  offset: 0, 0\n  index: -1\n`)
  const atlas = `\n${base}.png\nsize: ${page.w},${page.h}\nformat: RGBA8888\nfilter: Linear,Linear\nrepeat: none\n${regions.join('')}`
  return { [file]: JSON.stringify(json), [`${name}.atlas`]: atlas, [`${name}.png`]: encodePng(page) }
}
