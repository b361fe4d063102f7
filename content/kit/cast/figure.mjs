// Ways to make a figure into the one that a game asks for. Each answers a new figure.
//
// A figure is { bones: { name: [x, y, parent] }, slots: [{ name, bone, looks: { look: drawing }, look }] }:
// everything in the figure's own drawing, y downwards, the origin where it stands on the ground.
// A slot shows one of its looks at a time (open or closed eyes), or none. The cast also tell where their `mouth` is.
import { eachLook } from './features.mjs'
import { place } from '../drawing/shapes.mjs'

export const looksOf = drawing => typeof drawing === 'string' ? { plain: drawing } : drawing

/** A thing as a figure: a drawing for each slot, or several looks of it. All of it moves as "body". */
export const thing = slots => ({
  bones: { all: [0, 0], body: [0, 0, 'all'] },
  slots: Object.entries(slots).map(([name, looks]) => ({ name, bone: 'body', looks: looksOf(looks) })),
})

const withSlot = (figure, slot, under) => {
  const at = under ? figure.slots.findIndex(s => s.name === under) : figure.slots.length
  if (at < 0) throw new Error(`Nothing can lie under ${under}: there are ${figure.slots.map(s => s.name).join(', ')}`)
  return { ...figure, slots: [...figure.slots.slice(0, at), slot, ...figure.slots.slice(at)] }
}

/**
 * With one more bone `at` a place `on` another, and a slot of the same name if it `shows` a drawing or several looks:
 * withPart(friend('dabu'), 'spoon', { at: [60, -56], on: 'armR', shows: spoon, under: 'armR' }).
 */
export function withPart(figure, name, { at = [0, 0], on = 'body', shows, under }) {
  const jointed = { ...figure, bones: { ...figure.bones, [name]: [...at, on] } }
  return shows ? withSlot(jointed, { name, bone: name, looks: looksOf(shows) }, under) : jointed
}

/** With a square slot that the app fills with the child's face. Until then it shows `face`, a drawing 300 points wide. */
export function withFace(figure, name, { at: [x, y], width, on = 'body', under, face }) {
  const square = { x: x - width / 2, y: y - width / 2, size: width }
  return withSlot(figure, { name, bone: on, square, looks: { face: place(face, x, y, { size: width / 300 }) } }, under)
}

/** Larger or smaller all over. */
export function grown(figure, size = 1) {
  if (size === 1) return figure
  return {
    ...figure,
    bones: eachLook(figure.bones, ([x, y, ...parent]) => [x * size, y * size, ...parent]),
    slots: figure.slots.map(slot => ({ ...slot, looks: eachLook(slot.looks, drawing => drawing && place(drawing, 0, 0, { size })) })),
    mouth: figure.mouth?.map(n => n * size), shadow: (figure.shadow ?? 62) * size, reach: Math.ceil((figure.reach ?? 400) * Math.max(1, size)),
  }
}

/** Without what some slots show: without(vehicle('bus'), 'wheelL') waits for its wheel. */
export function without(figure, ...names) {
  const all = figure.slots.map(slot => slot.name), unknown = names.find(name => !all.includes(name))
  if (unknown) throw new Error(`No slot is called ${unknown}: there are ${all.join(', ')}`)
  return { ...figure, slots: figure.slots.map(slot => names.includes(slot.name) ? { name: slot.name, bone: slot.bone, looks: {} } : slot) }
}

/** With nothing but these slots: the wheel that the bus waits for. */
export const only = (figure, ...names) =>
  without(figure, ...without(figure, ...names).slots.map(slot => slot.name).filter(name => !names.includes(name)))

/**
 * A friend or the child with a prop, gripped at the prop's origin; its bone and slot are "heldR", or "heldL" for `hand` "L".
 * It stays upright, as an ice cream must, unless it `swings` with the arm, as a hammer does.
 */
export function holding(figure, prop, { hand = 'R', swings = false } = {}) {
  const arm = `arm${hand}`, held = `held${hand}`
  if (!figure.bones[arm]) throw new Error(`It has no ${arm} to hold something with`)
  // The arm is held out, so that the prop is clear of the face.
  const [x, y] = figure.bones[arm], side = Math.sign(x), size = -y / 94, at = [x + side * 50 * size, y + 16 * size]
  const raised = drawing => place(place(drawing, -x, -y), x, y, { turn: side * -42 })
  const slots = figure.slots.map(slot => slot.bone === arm ? { ...slot, looks: eachLook(slot.looks, raised) } : slot)
  const shows = eachLook(looksOf(prop), drawing => drawing && place(drawing, ...at))
  const holds = [...figure.holds ?? [], { arm, held, swings }]
  return { ...withPart({ ...figure, slots }, held, { at, on: arm, shows, under: arm }), holds, reach: 480 }
}
