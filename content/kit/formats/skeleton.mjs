// The files of a figure and its moves (see acting.mjs): skeleton, atlas and picture.
import { curved, keysOf, round, valueAt, ways } from '../cast/keys.mjs'
import { density } from './render.mjs'
import { packPictures, pageFile } from './sheet.mjs'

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
