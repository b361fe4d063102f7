// Figures that move (see figure.mjs and moves.mjs): written as skeleton, atlas and picture, or posed in a drawing.
import { looksOf } from '../cast/figure.mjs'
import { atRest, checkMove, keysOf, known, suited } from '../cast/moves.mjs'
import { density } from './render.mjs'
import { oval, place } from '../drawing/shapes.mjs'
import { packPictures, pageFile } from './sheet.mjs'

/**
 * A figure and what it does, by the names under which a game plays it: { 1: 'stand', 2: 'wave', 3: { length: 1, ... } };
 * a list is numbered from 1, as most games do.
 * `size` 1 is as drawn; `middle` is how high above the ground the point lies at which the game places it, `aside` how far to the right;
 * `flip` turns it to the other side.
 * `names` are what the game calls its bones and slots, where that differs: { armR: 'bone22' }.
 */
export function skeleton(figure, does, { size = 1, middle = 0, aside = 0, flip = false, names = {} } = {}) {
  const named = Array.isArray(does) ? does.map((move, i) => [i + 1, move]) : Object.entries(does)
  const all = Object.fromEntries(named.map(([name, move]) => [name, suited(known(move), figure)]))
  for (const [name, { length }] of Object.entries(all)) if (!(length > 0)) throw new Error(`The move ${name} takes no time: give it a length`)
  // Only the looks that are ever shown are worth their pixels.
  const shown = new Set(Object.values(all).flatMap(move => Object.entries(move).flatMap(([slot, part]) =>
    (part?.look ?? []).map(look => `${slot}/${Array.isArray(look) ? look[1] : look}`))))
  const slots = figure.slots.map(slot => ({ ...slot,
    looks: Object.fromEntries(Object.entries(slot.looks).filter(([look], i) =>
      !i || look === slot.look || shown.has(`${slot.name}/${look}`))) }))
  return { by: 'skeleton', figure: { ...figure, slots }, moves: all, size, middle, aside, flip, names }
}

/** A thing as a figure: a drawing for each slot, or several looks of it. All of it moves as "body". */
export const thing = slots => ({
  bones: { all: [0, 0], body: [0, 0, 'all'] },
  slots: Object.entries(slots).map(([name, looks]) => ({ name, bone: 'body', looks: looksOf(looks) })),
})

const round = n => Math.round(n * 1000) / 1000

// The easings between keys: of a cubic Bézier curve from 0 to 1, the heights of its two inner control points.
const ways = { slowing: [2 / 3, 1], quickening: [0, 1 / 3], even: [1 / 3, 2 / 3], springing: [1.7, 1] }
export const eased = (t, a, b) => 3 * (1 - t) * t * ((1 - t) * a + t * b) + t ** 3

/**
 * Keys with their easings, or with none where nothing changes. A soft movement comes to rest where it turns back or waits, and passes all
 * other keys in full swing: also the one where a round ends and begins.
 */
function curved(keys) {
  if (!keys) return undefined
  const last = keys.length - 1, goesRound = keys[0][1] === keys[last][1]
  const paces = keys.slice(1).map(([time, value], i) => (value - keys[i][1]) / (time - keys[i][0]))
  const swings = keys.map((_, i) => {
    const [before, after] = i % last ? [paces[i - 1], paces[i]] : goesRound ? [paces[last - 1], paces[0]] : [0, 0]
    return before * after > 0 ? 3 / (1 / before + 1 / after) : 0
  })
  return keys.map(([time, value, way], i) => !paces[i] ? [time, value] :
    [time, value, way === 'soft' ? [swings[i] / paces[i] / 3, 1 - swings[i + 1] / paces[i] / 3].map(round) : ways[way]])
}

const valueAt = (keys, time, still) => {
  if (!keys) return still
  const next = keys.findIndex(([t]) => t >= time)
  if (next <= 0) return keys.at(next)[1]
  const [[t0, v0, way], [t1, v1]] = [keys[next - 1], keys[next]]
  return way ? v0 + (v1 - v0) * eased((time - t0) / (t1 - t0), ...way) : v0
}

let motion = { share: 0 }

/** A drawing at so many moments of a few seconds, which begin as they end. Meanwhile everybody who is posed in it goes through its move, faster or slower to fit. */
export const inMotion = (moments, seconds, draw) => Array.from({ length: moments }, (_, i) => {
  motion = { share: i / moments, seconds }
  try { return draw() } finally { motion = { share: 0 } }
})

/** A figure at a moment (0 to 1) of a move, as a drawing. */
export function posed(figure, name = 'still', moment = 0) {
  const move = suited(known(name), figure), { share, seconds } = motion
  const time = (share ? (moment + share * Math.max(1, Math.round(seconds / move.length))) % 1 : moment) * move.length
  const keys = (part, field) => keysOf(move[part] ?? {}, field, move.length)
  const now = (part, field, still = atRest[field]) => round(valueAt(curved(keys(part, field)), time, still))
  const places = {}
  for (const [bone, [x, y, parent]] of Object.entries(figure.bones))
    places[bone] = `${places[parent] ?? ''}translate(${x + now(bone, 'shift')} ${y - now(bone, 'lift')}) rotate(${now(bone, 'turn')}) ` +
      `scale(${now(bone, 'wide', now(bone, 'size'))} ${now(bone, 'tall', now(bone, 'size'))}) translate(${-x} ${-y}) `
  return figure.slots.map(({ name, bone, looks, look = Object.keys(looks)[0] }) => {
    const drawing = looks[keys(name, 'look')?.findLast(([t]) => t <= time)?.[1]] ?? looks[look], see = now(name, 'see')
    return drawing ? `<g transform="${places[bone]}"${see < 1 ? ` opacity="${see}"` : ''}>${drawing}</g>` : ''
  }).join('')
}

/** Someone in a picture: standing on the place with a shadow, in the middle of a move. */
export const standing = (figure, x, y, size = 1, name = 'stand', moment = 0.3) =>
  place(oval(0, -2, figure.shadow ?? 62, 12, '#20203a', { see: 0.16 }) + posed(figure, name, moment), x, y, { size })

// ---- the files --------------------------------------------------------------------------------------------------------
/** Undefined, and so left out of the file, where it is what every reader takes for granted. */
const unless = (granted, n) => round(n) === granted ? undefined : round(n)
const curve = way => !way || way === ways.even ? {} : { curve: 0.333, c2: unless(0, way[0]), c3: 0.667, c4: unless(1, way[1]) }

/**
 * One timeline from the keys of one or two fields; `write` makes a key of the file from a time. The file has one curve for both
 * and turns the short way round: what cannot be said so is written frame by frame.
 */
function timeline(fields, length, write, isSayable = true) {
  const given = fields.filter(Boolean), moving = given.filter(list => list.length > 1), [keys, other = keys] = moving.length ? moving : given
  if (!keys) return undefined
  const inStep = keys.length === other.length &&
    keys.every(([time, , way], i) => time === other[i][0] && `${way ?? other[i][2]}` === `${other[i][2] ?? way}`)
  const frames = Math.ceil(length * 30)
  const steps = isSayable && inStep ? keys.map(([time, , way], i) => [time, 0, way ?? other[i][2]]) :
    Array.from({ length: frames + 1 }, (_, i) => [length * i / frames, 0, ways.even])
  return steps.map(([time, , way], i) => ({ time: round(time), ...write(time), ...(i < steps.length - 1 ? curve(way) : {}) }))
}

function boneTimelines(part, length, size) {
  const [turn, shift, lift, wide, tall, both] = ['turn', 'shift', 'lift', 'wide', 'tall', 'size'].map(field => curved(keysOf(part, field, length)))
  const pair = (x, y, still, times = 1) =>
    timeline([x, y], length, time => ({ x: unless(still, valueAt(x, time, still) * times), y: unless(still, valueAt(y, time, still) * times) }))
  const turnsLittle = turn?.every(([, angle], i) => !i || Math.abs(angle - turn[i - 1][1]) < 180)
  return {
    rotate: timeline([turn], length, time => ({ angle: round(-valueAt(turn, time)) }), turnsLittle),
    translate: pair(shift, lift, 0, size),
    scale: pair(wide ?? both, tall ?? both, 1),
  }
}

function slotTimelines(part, length, { name, looks }) {
  const see = curved(keysOf(part, 'see', length))
  return {
    attachment: keysOf(part, 'look', length)?.map(([time, look]) => ({ time: round(time), name: looks[look] ? `${name}/${look}` : null })),
    color: timeline([see], length, time => ({ color: `ffffff${Math.round(valueAt(see, time) * 255).toString(16).padStart(2, '0')}` })),
  }
}

// The numbers of the child's own faces. Only the first five are there for every child, so a sleeper smiles.
const faceNumbers = { smile: 0, happy: 1, sad: 2, angry: 3, surprised: 4, asleep: 0 }

/** A figure with the child's face tells the game its moods, unless the move has something of its own to say. */
function events({ length, says = [], mood = {} }, figure) {
  const moods = figure.slots.some(slot => slot.square) ? keysOf(mood, 'look', length) ?? [] : []
  const all = says.length ? says : moods.map(([time, mood]) => [Math.max(time, 0.01), 'face', faceNumbers[mood]])
  return all.map(([time, name, int]) => ({ time: round(time), name, int }))
}

function animation(move, figure, size, called) {
  const { length } = move, said = events(move, figure)
  const bones = Object.keys(figure.bones).filter(bone => move[bone]).map(bone => [called(bone), boneTimelines(move[bone], length, size)])
  const slots = figure.slots.filter(({ name }) => move[name]?.look || move[name]?.see)
  return {
    // The last key tells the length, so even a still pose has one.
    bones: { root: { rotate: [{ time: 0, angle: 0 }, { time: round(length), angle: 0 }] }, ...Object.fromEntries(bones) },
    slots: Object.fromEntries(slots.map(slot => [called(slot.name), slotTimelines(move[slot.name], length, slot)])),
    ...(said.length ? { events: said } : {}),
  }
}

export async function make({ figure, moves, size, middle, aside = 0, flip, names = {} }, file) {
  for (const [title, move] of Object.entries(moves)) checkMove(title, move, figure)
  const called = name => names[name] ?? name
  figure = { ...figure, slots: figure.slots.filter(s => Object.values(s.looks).some(Boolean)) }
  const name = file.replace('.json', '')
  const reach = figure.reach ?? 400
  const pictures = {}
  for (const slot of figure.slots)
    for (const [look, svg] of Object.entries(slot.looks)) {
      if (!svg) continue   // a look that shows nothing takes no room
      const { x, y, size: side } = slot.square ?? { x: -reach, y: -reach, size: reach * 2 }
      pictures[`${slot.name}/${look}`] = { svg, x, y, w: side, h: side, pixels: size, whole: !!slot.square, slot }
    }
  const [page, more] = await packPictures(pictures), { pieces } = page
  if (more) throw new Error('its pictures need more than one page: give it a smaller size')

  const bones = Object.entries(figure.bones).map(([name, [x, y, parent = 'root']]) => {
    const [px, py] = figure.bones[parent] ?? [aside, -middle]
    return { name: called(name), parent: called(parent), x: round((x - px) * size), y: round((py - y) * size),
      ...(flip && parent === 'root' ? { scaleX: -1 } : {}) }
  })
  const attachments = {}
  for (const { name: key, picture, part } of pieces) {
    const { slot } = picture
    const [bx, by] = figure.bones[slot.bone] ?? [0, 0]
    const middle = { x: picture.x * size + part.x + part.w / 2, y: picture.y * size + part.y + part.h / 2 }
    ;(attachments[called(slot.name)] ??= {})[key] = { x: round(middle.x - bx * size), y: round(by * size - middle.y), width: part.w, height: part.h }
  }
  const animations = Object.entries(moves).map(([name, move]) => [name, animation(move, figure, size, called)])
  const said = animations.flatMap(([, { events = [] }]) => events.map(({ name }) => [name, {}]))
  const json = {
    skeleton: { spine: '3.8.99', images: '', audio: '' },
    bones: [{ name: 'root' }, ...bones],
    slots: figure.slots.map(({ name, bone, looks, look = Object.keys(looks)[0] }) =>
      ({ name: called(name), bone: called(bone), ...(looks[look] ? { attachment: `${name}/${look}` } : {}) })),
    skins: [{ name: 'default', attachments }],
    ...(said.length ? { events: Object.fromEntries(said) } : {}),
    animations: Object.fromEntries(animations),
  }
  const base = name.split('/').at(-1)
  const pair = (a, b) => `${a * density}, ${b * density}`   // of pixels
  const regions = pieces.map(({ name, x, y, w, h }) =>
    `${name}\n  rotate: false\n  xy: ${pair(x, y)}\n  size: ${pair(w, h)}\n  orig: ${pair(w, h)}\n  offset: 0, 0\n  index: -1\n`)
  const atlas = `\n${base}.png\nsize: ${page.w},${page.h}\nformat: RGBA8888\nfilter: Linear,Linear\nrepeat: none\n${regions.join('')}`
  return { [file]: JSON.stringify(json), [`${name}.atlas`]: atlas, [`${name}.png`]: await pageFile(page) }
}
