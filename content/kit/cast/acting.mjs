// Who does what: a figure and its moves, each in this figure's own way.
import { crc32 } from '../formats/zip.mjs'
import { changed, eachTrack, keysOf, ways } from './keys.mjs'
import { known, moves, otherSide, together, toTheRight } from './moves.mjs'

/**
 * A figure and what it does, by the names under which a game plays it: { 1: 'stand', 2: 'wave', 3: { length: 1, ... } };
 * a list is numbered from 1, as most games do.
 * `size` 1 is as drawn; `middle` is how high above the ground the point lies at which the game places it, `aside` how far to the right;
 * `flip` turns it to the other side.
 * `names` are what the game calls its bones and slots, where that differs: { armR: 'bone22' }.
 */
export function skeleton(figure, does, { size = 1, middle = 0, aside = 0, flip = false, names = {} } = {}) {
  const named = Array.isArray(does) ? does.map((move, i) => [i + 1, move]) : Object.entries(does)
  const all = Object.fromEntries(named.map(([name, move]) => [name, suited(move, figure)]))
  for (const [name, move] of Object.entries(all)) checkMove(name, move, figure)
  // Only the looks that are ever shown are worth their pixels.
  const shown = new Set(Object.values(all).flatMap(move => Object.entries(move).flatMap(([slot, part]) =>
    (part?.look ?? []).map(look => `${slot}/${Array.isArray(look) ? look[1] : look}`))))
  const slots = figure.slots.map(slot => ({ ...slot,
    looks: Object.fromEntries(Object.entries(slot.looks).filter(([look], i) =>
      !i || look === slot.look || shown.has(`${slot.name}/${look}`))) }))
  return { by: 'skeleton', figure: { ...figure, slots }, moves: all, size, middle, aside, flip, names }
}

// The kit's moves are for anybody, so they may name what a figure lacks. Any other unknown name is a typing error.
const common = new Set(Object.values(moves).flatMap(Object.keys))
const boneFields = ['turn', 'shift', 'lift', 'wide', 'tall', 'size'], slotFields = ['look', 'see']

/** Throws if a move takes no time, or speaks of what its figure doesn't have. */
function checkMove(title, { length, says, ...parts }, figure) {
  const bones = Object.keys(figure.bones), slots = figure.slots.map(slot => slot.name), names = Object.keys(parts)
  if (!(length > 0)) throw new Error(`The move ${title} takes no time: give it a length`)
  const refuse = what => { throw new Error(`the move ${title} ${what}. Bones: ${bones.join(', ')}. Slots: ${slots.join(', ')}`) }
  for (const name of names)
    for (const field of Object.keys(parts[name]).filter(field => field !== 'even')) {
      const [kind, own] = boneFields.includes(field) ? ['bone', bones] : slotFields.includes(field) ? ['slot', slots] : []
      if (!kind) refuse(`gives ${name} a "${field}", but there are only ${[...boneFields, ...slotFields].join(', ')}`)
      if (!own.includes(name) && !common.has(name)) refuse(`names ${name}, which is no ${kind} of its figure`)
      const odd = parts[name][field]?.map(key => Array.isArray(key) && key[2]).find(way => way && way !== 'soft' && !ways[way])
      if (odd) refuse(`moves ${name} "${odd}", but the ways are ${Object.keys(ways).join(', ')}`)
    }
  if (names.length && !names.some(name => [...bones, ...slots, 'mood'].includes(name))) refuse('names nothing that its figure has')
}

// Nobody waits for what these moves are made of, wherever it is borrowed: so it may come so many times as early, or as late. Talk is
// mostly an answer, and begins soon.
const leeway = new Map(Object.entries({ talk: 1.25, stand: 2, sad: 2, sleep: 2 }).flatMap(([name, most]) =>
  Object.values(moves[name]).flatMap(Object.values).filter(Array.isArray).map(track => [track, most])))

/**
 * Nobody keeps step with others. At ease, when somebody looks about, blinks and twitches an ear, and to which side, follows from how they
 * are drawn; who cheers jumps a little sooner or later. All begin and end alike, and who begins with its head to one side stays there.
 */
export function inOwnTime(move, { slots }) {
  const { length } = move, looks = crc32(Buffer.from(JSON.stringify(slots.find(({ name }) => name === 'body')) ?? ''))
  const [about, blinks, twitches, side] = [0, 8, 16, 24].map(bit => looks >>> bit & 255)
  /** `most` times as early, or as late */
  const paced = (part, field, most, temper) =>
    keysOf(part, field, length).map(([time, ...key]) => [length * (time / length) ** most ** (temper / 127.5 - 1), ...key])
  const cheers = move.all?.lift === moves.cheer.all.lift
  if (cheers) return eachTrack(move, (keys, name, field) => field === 'look' ? keys : paced(move[name], field, 1.2, about))

  const temper = { body: about, head: about, face: about, armL: about, armR: about, eyes: blinks, earL: twitches, earR: twitches, tail: twitches }
  const toItsSide = side % 2 && !keysOf(move.head ?? {}, 'turn', length)?.[0][1] ? toTheRight(move) : move
  return eachTrack(move, (keys, name, field) => name in temper && [name, otherSide(name)].every(one => leeway.has(move[one]?.[field])) ?
    paced(toItsSide[name], field, leeway.get(keys), temper[name]) : keys)
}

/**
 * A move as this figure does it: an arm that holds something turns less far, and keeps it upright. Hanging ears swing out where others
 * droop, or they would vanish behind the head.
 */
export function suited(general, figure) {
  const { holds = [], earsHang } = figure, move = inOwnTime(known(general), figure)
  const turned = (part, share) => ({ turn: changed(keysOf(move[part], 'turn', move.length), angle => angle * share) })
  return together(move,
    ...['earL', 'earR'].filter(ear => earsHang && move[ear]?.turn).map(ear => ({ [ear]: turned(ear, -0.3) })),
    ...holds.filter(({ arm }) => move[arm]?.turn).map(({ arm, held, swings }) =>
      swings ? { [arm]: turned(arm, 0.7) } : { [arm]: turned(arm, 0.35), [held]: { ...turned(arm, -0.35), ...move[held] } }))
}
