// Ways to make a figure into the one that a game asks for. Each answers a new figure.
//
// A figure is { bones: { name: [x, y, parent] }, slots: [{ name, bone, looks: { look: drawing }, look }] }:
// everything in the figure's own drawing, y downwards, the origin where it stands on the ground.
// A slot shows one of its looks at a time (open or closed eyes), or none. The cast also tell where their `mouth` is.
import { eachLook } from './features.mjs'
import { place } from './shapes.mjs'

export const looksOf = drawing => typeof drawing === 'string' ? { plain: drawing } : drawing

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
    mouth: figure.mouth.map(n => n * size), shadow: figure.shadow * size,
  }
}
