// What waking up, brushing teeth and the toilet share: hints, gauges, cards and pyjamas.
import {
  around, blob, box, cardOf, disc, down, effect, friends, lighter, picture, pivoted, place, rod, rounded, rows, shade, shape, sheet, slab,
  solid, star, stroke, voice, withPart,
} from '../../../kit.mjs'
import { animals } from '../../../kit/cast/animals.mjs'
import { figureOf } from './morning.friends.mjs'

const hint = outline => stroke(outline, '#ffffff', 12) + solid(outline, '#ffc531')
/** Around the origin; it points down unless it is turned. */
export const hintArrow = (turn = 0, size = 1) =>
  place(hint(rounded(8, [-15, -40], [15, -40], [15, -2], [38, -2], [0, 42], [-38, -2], [-15, -2])), 0, 0, { turn, size })
/** "Tap here": the fingertip is at the origin. */
export const tappingHand = disc(0, 0, 26, 'none', { line: '#ffffff', width: 5, see: 0.9 }) + place(hint(
  'M-10 4A10 10 0 0 1 10 4V26Q22 20 26 30Q38 26 41 37Q54 35 53 52Q52 90 20 90Q-2 90 -12 72L-28 50Q-30 36 -18 40L-10 48Z') +
  stroke('M10 28V44M26 32V46M41 39V49', '#e89a1e', 3), 0, 0, { turn: -18 })

/** The frames of a gauge, by the game's names for its back, its bar and the rays of a full one.
 * The bar's picture ends where it ends, so that it looks full only when it is. */
export const gaugeFrames = ([back, bar, rays], colour) => ({
  [back]: picture(290, 60, box(2, 6, 286, 52, 26, shade(colour, 0.3)), box(2, 2, 286, 52, 26, '#ffffff'),
    box(12, 11, 266, 34, 17, lighter(colour, 0.78))),
  [bar]: picture(279, 60, box(12, 11, 266, 34, 17, down(lighter(colour, 0.25), shade(colour, 0.1))), stroke('M30 20H260', '#ffffff', 5, 0.5)),
  [rays]: pivoted(around(10, shape(rounded(4, [-9, -30], [0, -58], [9, -30]), '#ffd84a')), { anchor: [0.2, 0.5] }),
})
export const gaugeBadge = (drawing, colour) =>
  pivoted(disc(0, 3, 38, shade(colour, 0.3)) + disc(0, 0, 38, '#ffffff') + disc(0, 0, 33, lighter(colour, 0.7)) + drawing, { anchor: [0.2, 0.5] })

/** Cards "01.png", "02.png" ... by their numbers, each [drawing around the origin, colour]. */
export const cardSheet = cards => sheet(Object.fromEntries(Object.entries(cards).map(([number, [drawing, colour]]) =>
  [`0${number}.png`, cardOf(place(drawing, 220, 217), colour)])))
export const narrations = lines => Object.fromEntries(Object.entries(lines).map(([number, line]) => [`narr_${number}.mp3`, voice(line)]))

const kindOf = ({ name }) => animals[friends[name].is](friends[name].colour)

export function inPyjamas(who) {
  const cloth = who.name === 'gavi' ? '#ffd95e' : who.name === 'hulm' ? '#ff9a8c' : who.name === 'mirel' ? '#6fd3d0' : lighter(who.colour, 0.2)
  return figureOf(who, { isBare: true, wears: { body: solid(blob(kindOf(who).girth + 2, -121, -19, { belt: -54, up: 0.62, low: 0.68 }), cloth,
    rows([[-24, -82], [26, -72], [-30, -46], [22, -38]], (x, y) => star(x, y, 6, '#fff8dc')), stroke('M0 -110V-20', shade(cloth, 0.4), 2),
    rows([-88, -68, -48], y => disc(5, y, 3, '#ffffff'))) } })
}

export const stepStool = (x, y, colour) =>
  rod(`M${x - 44} ${y - 40}L${x - 52} ${y - 6}M${x + 44} ${y - 40}L${x + 52} ${y - 6}`, shade(colour, 0.2), 16) +
  solid(slab(x - 70, y - 58, x + 70, y - 32, 13), colour)

export const snoring = () => effect('snore', { size: 0.9, loop: true, seconds: 3.2, loud: -27 })

/** withPart() for each of { name: part }. */
export const withParts = (figure, parts) => Object.entries(parts).reduce((so, [name, part]) => withPart(so, name, part), figure)
