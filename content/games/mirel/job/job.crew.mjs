// What the jobs share: the child in working clothes, and the ten neighbours it works for. The child is drawn about the middle of its face.
import {
  bead, blob, both, box, cardOf, egg, endsInConsonant, faceHeight, friend, lighter, only, picture, place, posed, rod, shade, slab, solid,
  stroke, voice,
} from '../../../kit.mjs'

export const faceWidth = 102

/** From the shoulder on one side (-1 or 1) to a hand, which wears a glove. */
export const arm = (side, [x, y], coat) => rod(`M${side * 24} 66Q${(side * 40 + x) / 2} ${(78 + y) / 2 + 6} ${x} ${y}`, coat, 19) +
  solid(egg(x, y, 12), '#5a6cc0')
export const boot = (x, y, colour) => place(solid(blob(19, -22, 0, { belt: -7, low: 0.9 }), colour), x, y)
export const jacket = (coat, band) => solid(blob(39, 42, 134, { belt: 108, up: 0.7, low: 0.9 }), coat, box(-44, 104, 88, 12, 0, band),
  stroke('M0 50V134', shade(coat, 0.4), 2.5)) + bead(8, 72, 3.5, band) + bead(8, 90, 3.5, band)
/** The soles are 172 points below the face. */
export const legs = (trousers, boots) => both(s => solid(slab(s * 17 - 13, 120, s * 17 + 13, 162, 8), trousers) + boot(s * 19, 172, boots))
/** For "opVal" and "edVal". */
export const faceAt = (x, y, size = 1) => [x, y, Math.round(faceWidth * size), 0, 1]
const hatOver = (hat, size) => picture(...Array(2).fill(Math.round(220 * size)), place(hat, 110 * size, 110 * size, { size }))
/**
 * The app puts the child's own face on title and ending, and these on top of it: the hat, drawn about the middle of the face or
 * taken from a figure, for a child of these sizes.
 */
export function hats(hat, atFirst, atLast = atFirst) {
  const drawing = typeof hat === 'string' ? hat : place(posed(only(hat, 'hat')), 0, faceHeight)
  return { 'op_hat.png': hatOver(drawing, atFirst), 'ed_hat.png': hatOver(drawing, atLast) }
}

export const neighbours = [
  ['cat', '고양이', '#ffd9a8'], ['dog', '강아지', '#bfe3ff'], ['pig', '돼지', '#c8f0c0'], ['panda', '판다', '#ffc9dc'], ['lion', '사자', '#b8ecec'],
  ['monkey', '원숭이', '#fff0a8'], ['koala', '코알라', '#ffd0c0'], ['frog', '개구리', '#e0d0ff'], ['penguin', '펭귄', '#ffe3b8'],
  ['chick', '병아리', '#c4dcff'],
].map(([kind, ko, colour], i) => ({ kind, ko, colour, n: i + 1, figure: friend(kind) }))

export const thanksOf = (lang, { kind, ko }) =>
  voice(lang(`고마워! 나는 ${ko}${endsInConsonant(ko) ? '이야' : '야'}!`, `Thank you! I'm the ${kind}!`), kind)

/** A glad neighbour, and what else belongs on the card. */
export const gladCard = ({ figure, colour }, more = '') =>
  cardOf(place(posed(figure, 'cheer', 0), 220, 372, { size: 1.15 }) + more, lighter(colour, 0.1))
