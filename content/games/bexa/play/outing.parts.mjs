// What the train, the zoo, the insects, the school and the garden have in common.
import { eachLook, effect, grown, known, place, stroke, together, white } from '../../../kit.mjs'

export const cardColours = ['#ffd166', '#a5d8ff', '#c3f0a8', '#ffc9de', '#d9c7ff', '#ffd8a8']
/** Files or frames from a list: `make(one, number from 1)` answers some by their names. */
export const forEach = (list, make) => Object.assign({}, ...list.map((one, i) => make(one, i + 1)))
/** A move that leaves the child's face to the game. */
export const calmly = (...moves) => together(...moves, { mood: { look: [] } })

/**
 * One figure `on` a bone of another, with its feet `at` a place, and `under` a slot if it sits within.
 * `both(a, b)` is a move of the two: what the carrier does, and what its rider does.
 */
export function carrying(carrier, rider, { at: [x, y], size = 1, on = 'body', under }) {
  const own = name => `rider.${name}`, small = grown(rider, size)
  const bones = Object.entries(small.bones).map(([name, [bx, by, parent]]) => [own(name), [x + bx, y + by, parent ? own(parent) : on]])
  const slots = small.slots.map(({ square, ...slot }) => ({
    ...slot, name: square ? slot.name : own(slot.name), bone: own(slot.bone), looks: eachLook(slot.looks, one => one && place(one, x, y)),
    ...square && { square: { x: x + square.x * size, y: y + square.y * size, size: square.size * size } },
  }))
  const has = ([name]) => name in rider.bones || rider.slots.some(slot => slot.name === name)
  const split = under ? carrier.slots.findIndex(slot => slot.name === under) : carrier.slots.length
  return {
    figure: { ...carrier, bones: { ...carrier.bones, ...Object.fromEntries(bones) }, reach: Math.max(carrier.reach ?? 0, 520),
      slots: [...carrier.slots.slice(0, split), ...slots, ...carrier.slots.slice(split)] },
    both: (below, ...above) => {
      const { length, ...parts } = together(...above), pace = known(below).length / length
      const inStep = keys => Array.isArray(keys) ? keys.map(key => Array.isArray(key) ? [key[0] * pace, ...key.slice(1)] : key) : keys
      return together(below, Object.fromEntries(Object.entries(parts).filter(has).map(([name, part]) => [own(name), eachLook(part, inStep)])))
    },
  }
}

export const cross = r => place(stroke('M-30 -30L30 30M30 -30L-30 30', white, 32) +
  stroke('M-30 -30L30 30M30 -30L-30 30', '#ff6b6b', 20), 0, 0, { size: r / 46 })

/** What a hose sounds like. */
export const hissing = () => effect('hose', { loop: true, loud: -24 })
export const drivingOn = () => effect('engine', { seconds: 3, loud: -25 })
