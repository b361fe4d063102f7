// How things on a page wobble, hide, pop up and change, and what hides in them.
import { alive, disc, effect, friend, inTurn, place, posed, squash, together, underWords } from '../kit.mjs'

export const jiggle = { length: 0.9, body: { ...squash([1, 0.86, 1.1, 0.95, 1]), turn: [0, -4, 4, -2, 0] } }
export const swinging = (degrees, length = 1.4) => ({ length, body: { turn: [0, degrees, -degrees, degrees / 2, 0] } })
export const trembling = does => together(does, { all: { shift: Array.from({ length: 25 }, (_, i) => i % 2 * 4) } })

/** At one size all through a move, or at several in turn. It takes the place of the move's own squashing, which would win. */
export const sized = (does, ...size) => together(does, { all: { size, wide: undefined, tall: undefined } })
/** Round on the spot, so many times: it shows its other side by turns. */
export const pirouette = (length, turns) => ({ wide: [[0, 1], ...Array.from({ length: 2 * turns }, (_, i) => {
  const at = (i + 0.5) * length / 2 / turns, side = i % 2 ? -1 : 1
  return [[at - 0.06, side], [at + 0.06, -side]]
}).flat(), [length, 1]] })

/** Too faint to be seen, it widens the box of a picture: who is asked for a light takes it by the lantern, not by the flame. */
export const speck = (x, y) => disc(x, y, 6, '#ffffff', { see: 0.06 })

/** Somebody who waits for its cue, and then `popsUp`. */
export const unseen = sized('still', 0.01)
export const popsUp = does => sized(does, [0, 0.3], [0.2, 1.08], [0.35, 1])
/** For who `holds` it: long enough for a page, on which others wait for something, too. */
export const andStays = does => inTurn(does, ...Array(9).fill('stand'))

/** What is heard of somebody while another speaks: an effect that doesn't cover the words, and may wait so many seconds. */
export const softly = (sound, after = 0) => effect(({ scene, known }) => scene([after, known(sound)]), underWords)

/** A thing with several looks shows the first, until it `turnsInto` another, which it then `staysAs`. */
export const changing = (looks, more) => alive({ body: looks }, more)
export const staysAs = look => ({ length: 1, body: { look: [look] } })
export const turnsInto = look => ({ length: 0.7, body: { look: [look], ...squash([1, 0.88, 1.06, 1]) } })

/** A box or a pot, so `tall`, with somebody in it who comes up as it `opens`. */
export const hideout = (front, lid, tall, who, size = 0.55) =>
  alive({ guest: [place(posed(friend(who)), 0, -6, { size }), 0, 0], body: front, lid: [lid, 0, -tall] }, { foot: [0, 0] })
const opened = (length, ...shares) => ({ length, guest: { lift: shares.map(share => share * 100) },
  lid: { lift: shares.map(share => share * 104), turn: shares.map(share => share * -10) } })
export const opens = opened(0.7, 0, 1.15, 1), standsOpen = opened(1.6, 1, 0.9, 1), peeks = opened(2, 0, 1.1, 1, 1, 1, 0)
export const rustles = { length: 2.4, body: { turn: [[0, 0], [1.6, 0], [1.8, 3], [2, -3], [2.2, 2], [2.4, 0]] } }
