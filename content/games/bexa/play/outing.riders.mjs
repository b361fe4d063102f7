// What the games of flying, bouncing and driving share: the child on board, and the alphabet by the names they ask for.
import { bead, both, disc, each, egg, face, gold, place, rod, solid, white, withFace, withPart } from '../../../kit.mjs'
import { letterBall, letterCards } from '../../../kit/things/letters.mjs'

const capitals = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ']
/** "a.png" to "z.png" */
export const plainLetterCards = () => Object.fromEntries(Object.entries(letterCards()).map(([name, card]) =>
  [name.slice('card_'.length), card]))
/** A frame for each letter, numbered from 1. */
export const numberedLetters = (prefix, draw) => Object.fromEntries(capitals.map((letter, i) => [`${prefix}${i + 1}.png`, draw(letter, i)]))

/** All letters on an arc around [x, y], clockwise from the left. On an ending any of them may have been won. */
export const alphabet = (x, y, rx, ry, arc) => each(capitals, (letter, i) => {
  const angle = (i + 0.5) / capitals.length * arc
  return place(letterBall(letter), Math.round(x - rx * Math.cos(angle)), Math.round(y - ry * Math.sin(angle)), { size: 0.43 })
})

/** With a part behind all others. Unless it is `on` a bone, it stays where it is while the figure moves. */
export const behind = (figure, name, shows, at = [0, 0], on = 'root') =>
  withPart(figure, name, { at, on, shows, under: figure.slots[0].name })

/** The child, in suit and helmet, waves out of a vehicle's roof. Its face is `width` wide, about [x, y]. */
export function withRider(figure, [x, y], width, colour) {
  const suit = rod('M-32 74L-70 54M32 72L56 76', colour, 20) + bead(-76, 48, 13, white) + bead(62, 72, 12, white) +
    solid(egg(0, 96, 46, 50), colour, disc(0, 72, 7, gold))
  const helmet = place(suit + both(s => bead(s * 60, 6, 11, gold)) + solid(egg(0, -4, 61, 60), colour) +
    disc(0, 0, 53, white), x, y, { size: width / 100 })
  const seated = withPart(figure, 'rider', { at: [x, y + width / 2], shows: helmet, under: 'side' })
  return { ...withFace(seated, 'face0_0', { at: [x, y], width, on: 'rider', under: 'side', face: face('smile') }),
    riderFace: [x, y, width], reach: 400 }
}

/** For "opVal" and "edVal": the child's glad face, where a rider is placed so in a picture. */
export function riderFace({ riderFace: [dx, dy, width] }, x, y, { size = 1, turn = 0 }) {
  const [sin, cos] = [Math.sin(turn * Math.PI / 180), Math.cos(turn * Math.PI / 180)]
  return [x + size * (dx * cos - dy * sin), y + size * (dx * sin + dy * cos), size * width, turn, 1].map(Math.round)
}

/** Glad, and otherwise at rest: the child's face is laid over such a picture. */
export const beaming = { length: 1, eyes: { look: ['happy'] }, mouth: { look: ['open'] } }

/** A rocket's flame, from the origin to the left. */
export const flame = solid('M0 -20Q-46 -30 -104 0Q-46 30 0 20Z', '#ff8a3d') + solid('M0 -11Q-28 -17 -62 0Q-28 17 0 11Z', '#ffe66e')
