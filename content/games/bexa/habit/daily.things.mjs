// What several of the daily habits draw: bedding for a vehicle, gauges, cards, and the child who helps.
import {
  across, around, bead, block, bounds, box, card, child, cream, disc, face, finger, gleam, picture, place, plump, several, silhouette,
  slab, solid, standing, star, stroke, together, white, withPart,
} from '../../../kit.mjs'

export const helper = child('dino', face('happy'))
export const centred = (w, h, ...drawing) => picture(w, h, place(drawing.join(''), w / 2, h / 2))
export const mirrored = (figure, x, y, ...how) => place(standing(figure, 0, 0, ...how), x, y, { flip: true })

/** A vehicle on a card, with something `behind` it. */
export const portrait = (figure, does, colour, behind = '', moment = 0) =>
  picture(440, 440, card(behind + standing(figure, 208, 366, 1.22, does, moment), colour))

/** A gauge is a tube, what fills it, and a round badge at its left end. */
export const tube = (w, colour) => centred(w, 64, block(-w / 2, -30, w, 60, 30, colour), box(7 - w / 2, -23, w - 14, 42, 21, '#fffaf0'))
export const filling = (w, ...colours) =>
  centred(w - 22, 64, box(11 - w / 2, -19, w - 22, 34, 17, across(...colours)), box(28 - w / 2, -14, w - 56, 7, 4, white, { see: 0.5 }))
export const badge = colour => centred(104, 104, bead(0, -2, 46, colour), disc(0, -2, 38, '#fffaf0'))

/** A white glove is lost on a pale picture without its edge. It points down at the origin. */
export const pointer = around(12, i => place(place(silhouette(finger, '#ff5d9e'), 0, 0, { turn: -30 * i }), 5, 0)) + finger

export const drip = (x, y, r, colour) =>
  place(plump('M0 -15Q10 -2 10 5A10 10 0 0 1 -10 5Q-10 -2 0 -15Z', colour, 1) + gleam(-4, 2, 3.5, -70),
  x, y, { size: r / 10 })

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
