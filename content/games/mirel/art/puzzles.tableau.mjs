// A square picture that comes alive: its drawings and actors, from the back to the front, joined into one figure with one move.
import { bounds, keysOf, oval, picture, place, posed, skeleton, suited, thing } from '../../../kit.mjs'

export const side = 546
const half = side / 2
const length = 3                                   // seconds, for which the games show it
const stiff = /^(leg|ear|hat|cape|face)/           // too small to be seen moving here, and each would cost a picture

/** A figure, or a drawing that moves as a whole, with its origin at the place. */
export const actor = (figure, x, y, size, does) => ({ figure: figure.slots ? figure : thing({ body: figure }), x, y, size, does })
export const onGround = (figure, x, y, size, does) =>
  [oval(x, y - 2, (figure.shadow ?? 62) * size, 11 * size, '#20203a', { see: 0.16 }), actor(figure, x, y, size, does)]

/** One part of a move, as often as fits into the picture's time, for somebody of that size. */
function repeated(part, own, size) {
  const rounds = Math.max(1, Math.round(length / own))
  return Object.fromEntries(Object.keys(part).filter(field => field !== 'even').map(field => [field,
    Array.from({ length: rounds }, (_, round) => keysOf(part, field, own)
      .filter(([time]) => round === rounds - 1 || time < own - 0.001)
      .map(([time, value, way]) => [(round + time / own) * length / rounds, /shift|lift/.test(field) ? value * size : value, way])).flat()]))
}

/** Told where to look, the renderer needn't search the whole picture for each eye and arm. What overhangs the picture is cut off. */
function squareAround({ looks }) {
  const { left, top, right, bottom } = bounds(Object.values(looks).join(''))
  const [x, y] = [left, top].map(from => Math.max(from - 3, -half))
  const size = Math.max(Math.min(right + 3, half) - x, Math.min(bottom + 3, half) - y)
  return { x: Math.min(x, half - size), y: Math.min(y, half - size), size }
}

export function tableau(layers) {
  const bones = { all: [0, 0] }, slots = [], life = { length }
  const paint = (bone, drawing) => {
    if (slots.at(-1)?.bone === bone && slots.at(-1).looks.paint) slots.at(-1).looks.paint += drawing
    else slots.push({ name: `paint${slots.length}`, bone, looks: { paint: drawing } })
  }
  layers.flat(9).forEach((layer, i) => {
    if (typeof layer === 'string') return paint('all', place(layer, -half, -half))
    const { figure, size } = layer, x = layer.x - half, y = layer.y - half, does = suited(layer.does, figure)
    const joints = { undefined: 'all' }            // for each of its bones, the nearest that moves
    for (const [name, [dx, dy, parent]] of Object.entries(figure.bones)) {
      const moves = does[name] && !stiff.test(name)
      joints[name] = moves ? `${name}${i}` : joints[parent]
      if (!moves) continue
      bones[joints[name]] = [x + dx * size, y + dy * size, joints[parent]]
      const { look, ...motion } = does[name]
      life[joints[name]] = repeated(motion, does.length, size)
    }
    for (const { name, bone, looks } of figure.slots) {
      const placed = Object.entries(looks).map(([look, drawing]) => [look, drawing && place(drawing, x, y, { size })])
      if (!placed[0]?.[1]) continue
      if (!does[name]?.look) { paint(joints[bone], placed[0][1]); continue }
      slots.push({ name: `${name}${i}`, bone: joints[bone], looks: Object.fromEntries(placed) })
      life[`${name}${i}`] = { ...life[`${name}${i}`], ...repeated({ look: does[name].look }, does.length, size) }
    }
  })
  const figure = { bones, slots: slots.map(slot => ({ ...slot, square: squareAround(slot) })) }
  return { whole: (...over) => picture(side, side, place(posed(figure), half, half), over), living: skeleton(figure, [life]) }
}
