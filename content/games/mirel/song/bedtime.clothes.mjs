// What hangs in the wardrobe beside the pyjamas: each is plainly for the day. They are drawn around their middle, 150 points tall.
import { around, bead, both, box, cream, disc, each, egg, gold, lighter, place, plump, rod, shade, slab, solid, stroke, white }
  from '../../../kit.mjs'

const sleeves = (colour, long, cuff) => both(s =>
  place(solid(slab(-15, 0, 15, long, 12), colour, box(-18, long - 12, 36, 14, 0, cuff)), s * 28, -56, { turn: s * -34 }))

const yellow = '#ffcf3f'
const raincoat = solid(egg(0, -62, 34, 22), shade(yellow, 0.2)) + sleeves(yellow, 72, '#ff9f43') +
  solid('M-28 -62Q0 -46 28 -62Q50 -10 56 48Q0 66 -56 48Q-50 -10 -28 -62Z', yellow, stroke('M0 -52V60', shade(yellow, 0.4), 3),
    each([-32, -8, 16], y => bead(9, y, 5, '#55b4fa')), both(s => box(s * 31 - 11, 14, 22, 20, 7, '#ff9f43'))) +
  both(s => solid(`M${s * 8} 62H${s * 30}V82Q${s * 48} 84 ${s * 46} 98H${s * 8}Z`, '#ff6b6b'))

const pink = '#ff7fae'
const partyDress = both(s => solid(egg(s * 38, -46, 19, 17), lighter(pink, 0.5))) +
  each([-56, -28, 0, 28, 56], x => plump(egg(x, 72 - Math.abs(x) / 5, 18, 15), white, 1.5)) +
  solid('M-26 -8H26Q62 20 72 56Q0 84 -72 56Q-62 20 -26 -8Z', pink,
    each([[-40, 44], [-14, 24], [0, 54], [20, 28], [42, 48]], ([x, y]) => disc(x, y, 6, cream))) +
  solid('M-30 -62Q0 -42 30 -62L26 -4H-26Z', pink) + rod('M-26 -6H26', gold, 10) +
  both(s => plump(`M0 -6L${s * 24} -20Q${s * 30} -6 ${s * 24} 8Z`, gold, 1.5)) + bead(0, -6, 7, gold)

const red = '#f4574f'
const footballKit = solid('M-40 22H40L48 76H8L0 56L-8 76H-48Z', white, both(s => stroke(`M${s * 36} 22L${s * 44} 78`, red, 6))) +
  sleeves(red, 42, white) + solid('M-32 -62Q0 -40 32 -62Q44 -20 42 30Q0 40 -42 30Q-44 -20 -32 -62Z', red,
    each([-22, 0, 22], x => box(x - 5, -64, 10, 110, 0, white))) +
  place(solid(egg(0, 0, 26), white, disc(0, 0, 9, '#6b6488'), around(5, disc(0, -25, 8, '#6b6488'))), 52, 78)

export const daywear = [raincoat, partyDress, footballKit]
