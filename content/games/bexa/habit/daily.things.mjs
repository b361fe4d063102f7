// What several of the daily habits draw: bedding for a vehicle, gauges, cards, and the child who helps.
import {
  bead, bounds, box, cardOf, child, cream, face, place, plump, several, slab, solid, standing, star, stroke, together, withPart,
} from '../../../kit.mjs'

export const helper = child('dino', face('happy'))
export const mirrored = (figure, x, y, ...how) => place(standing(figure, 0, 0, ...how), x, y, { flip: true })

/** A vehicle on a card, with something `behind` it. */
export const portrait = (figure, does, colour, behind = '', moment = 0) =>
  cardOf(behind + standing(figure, 208, 366, 1.22, does, moment), colour)

const reachOf = (figure, slot) => bounds(figure.slots.find(({ name }) => name === slot).looks.plain)

/** With a quilt and a nightcap. They show in every move that isn't `upAndAbout`. `drape` outlines the quilt of who has no flank. */
export function tuckedIn(figure, colour, drape) {
  const side = reachOf(figure, 'side'), cab = reachOf(figure, 'body'), [x] = figure.bones.head, [cheek] = figure.bones.dream
  const [left, right, top, hem] = [side.left - 5, 2 * x - cheek + 12, Math.max(side.top - 5, cab.top + 10), -34], wave = (left - right) / 4
  const outline = `M${left} ${hem}V${top + 44}Q${left} ${top} ${left + 44} ${top}H${right}V${hem}${`q${wave / 2} 16 ${wave} 0`.repeat(4)}Z`
  const quilt = solid(drape?.(right) ?? outline, colour,
    several(12, i => star(left + 22 + i % 3 * 38 + (i % 6 > 2) * 18, hem - 16 - Math.floor(i / 3) * 32, 8, cream)),
    box(right - 30, top, 30, hem - top + 12, 0, '#fffaf4'))
  const cap = place(solid('M44 0Q40 -52 -8 -54Q-52 -54 -66 -16Q-50 -28 -40 -22L-44 0Z', colour,
    stroke('M-40 -56Q-22 -30 -22 0M0 -60Q12 -30 10 0', cream, 9)) + plump(slab(-52, -12, 52, 8, 12), '#fffaf4') +
      bead(-67, -12, 11, '#fffaf4'),
    x, cab.top + 4)
  return withPart(withPart(figure, 'quilt', { at: [left, hem], shows: quilt, under: 'body' }),
    'nightcap', { at: [x, cab.top], shows: cap, under: 'dream' })
}
export const inBed = { hat: { see: [0] }, siren: { see: [0] } }
export const upAndAbout = { quilt: { see: [0] }, nightcap: { see: [0] } }
/** The dream floats over the quilt, where it is in no neighbour's way. */
export const slumber = together('sleep', inBed, { dream: { shift: [-210], lift: [26, 34, 26] }, nightcap: { turn: [4, 0, 4] } })
