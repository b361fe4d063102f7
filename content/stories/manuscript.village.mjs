// A Korean village: its tiled houses, walls and jars, its snowy roofs, and what is worn there on a feast day.
import {
  bead, block, both, box, cream, down, each, friend, house, lighter, oval, place, plump, rod, rounded, rows,
  several, shade, shadow, shape, slab, solid, stroke, white, withPart, within,
} from '../kit.mjs'

// ---- clothes ------------------------------------------------------------------------------------------------------------
/**
 * A friend or the child in a festive jacket with a ribbon, above a wide skirt, or trousers without one. The sleeves are striped,
 * unless they have a colour of their own. From `behind`, neither collar nor ribbon is seen.
 */
export function inHanbok(figure, { jacket = '#fff3d6', collar = '#e8435f', ribbon = collar, skirt, trousers = '#6f8fe0', sleeves, behind } = {}) {
  const [x, y] = figure.bones.armR, size = y / -94, girth = (x / size - 10) / 0.62, half = girth + 5
  const striped = rows(['#ff7d9c', '#ffd23e', '#7fce8a', white, '#6fb4f5', '#ff9a3c'], (colour, i) => box(-20, i * 7 - 13, 40, 7, 0, colour))
  const sleeve = solid('M-15 -12Q0 -22 15 -12L20 30Q0 40 -20 30Z', sleeves ?? jacket, sleeves ? '' : striped, box(-22, 27, 44, 12, 0, white))
  const lower = skirt
    ? solid(`M${-half * 0.8} -80H${half * 0.8}Q${half + 14} -50 ${half + 15} -28Q0 -10 ${-half - 15} -28Q${-half - 14} -50 ${-half * 0.8} -80Z`,
      skirt, several(9, i => stroke(`M${(i - 4) * 9} -70L${(i - 4) * 15} -16`, shade(skirt, 0.25), 2.4)))
    : solid(`M${-half} -70H${half}Q${half + 9} -40 ${half - 4} -20Q${half * 0.5} -12 6 -20L0 -32L-6 -20` +
      `Q${-half * 0.5} -12 ${4 - half} -20Q${-half - 9} -40 ${-half} -70Z`, trousers)
  const clothes = lower +
    solid(`M-26 -118H26Q${half} -100 ${half + 2} -64Q0 -50 ${-half - 2} -64Q${-half} -100 -26 -118Z`, jacket, ...behind ? [] : [
      stroke('M-24 -110L-3 -84M26 -112Q8 -84 -16 -50', collar, 11), stroke('M-21 -112L-2 -88M23 -114Q8 -90 -4 -76', white, 4)]) +
    (behind ? '' : rod('M-10 -72Q2 -56 -4 -30M-8 -72Q10 -60 14 -38', ribbon, 7) + plump('M-10 -74Q8 -92 28 -80Q12 -70 -10 -74Z', ribbon, 2))
  const looks = { plain: place(clothes, 0, 0, { size }) }
  const sleeved = (worn, side, s) =>
    withPart(worn, `sleeve${side}`, { at: [s * x, y], on: `arm${side}`, shows: place(sleeve, s * x, y, { size, turn: s * -30 }) })
  const dressed = { ...figure, slots: figure.slots.map(slot => slot.name === 'clothes' ? { ...slot, looks } : slot) }
  return sleeved(sleeved(dressed, 'L', -1), 'R', 1)
}
/** One of the cast for a feast: in the jacket, and with the hat that it always wears. */
export const festive = (name, colours) => {
  const hat = friend(name).slots.find(slot => slot.name === 'hat').looks.plain
  return inHanbok(friend(name, { isBare: true, wears: { head: hat } }), colours)
}

// ---- houses -------------------------------------------------------------------------------------------------------------
const slate = '#7d7ab8', timber = '#b9744f', plaster = '#fff1dc', snow = '#f4f8ff'

/** A pillow of snow on a flat top, between two places. */
const snowOn = (left, right, y, thick) =>
  plump(`M${left} ${y}Q${left - 2} ${y - thick} ${left + thick} ${y - thick}H${right - thick}Q${right + 2} ${y - thick} ${right} ${y}` +
    [0.75, 0.25].map(at => `Q${left + (right - left) * at} ${y + thick * 0.8} ${left + (right - left) * (at - 0.25)} ${y}`).join('') + 'Z', snow, 1.5)

/** Tiles over a wall or a house: the eaves lie at the origin and swing up at their ends; the ridge is `high` above, and shorter. */
export const tiledRoof = (w, high, { colour = slate, snowy, short = 0.78, swing = 22 } = {}) => {
  const eaves = x => -swing * (2 * x / w) ** 2 + 6, ridge = x => -high - swing * 0.5 * (2 * x / w) ** 2 + 4
  const line = (at, share, from, to) => several(25, i => {
    const x = w / 2 * (from + (to - from) * i / 24)
    return `L${(x * share).toFixed(1)} ${at(x).toFixed(1)}`
  })
  const outline = `M${-w / 2} ${eaves(-w / 2)}${line(eaves, 1, -1, 1)}${line(ridge, short, 1, -1)}Z`, count = Math.round(w / 26)
  const spots = Array.from({ length: count }, (_, i) => (i + 0.5) / count * w - w / 2)
  const crest = (more, lift, half = w / 2 * short + more) =>
    `M${-half} ${ridge(w / 2) + lift}Q0 ${ridge(0) + swing * 0.45 + lift} ${half} ${ridge(w / 2) + lift}`
  return place(shape(outline, shade(colour, 0.9)), 0, 9) + shape(outline, down(lighter(colour, 0.12), shade(colour, 0.25))) +
    each(spots, x => stroke(`M${x * short} ${ridge(x)}L${x} ${eaves(x)}`, lighter(colour, 0.18), 8)) +
    (snowy ? shape(`M${-w / 2 * short} ${ridge(w / 2)}${line(x => eaves(x) - high * 0.26 - 4 * Math.sin(x / 13), 0.97, -1, 1)}` +
      `${line(ridge, short, 1, -1)}Z`, down(white, '#dfe8ff'), { line: snow, width: 8 }) : '') +
    each(spots, x => bead(x, eaves(x) + 2, 7, lighter(colour, 0.3))) +
    rod(crest(6, -8), snowy ? snow : lighter(colour, 0.1), 15) + (snowy ? '' : stroke(crest(0, -4), cream, 3, 0.8))
}

const paperDoor = (x, y, w, h, lit) => place(block(-w / 2 - 5, -h - 5, w + 10, h + 8, 4, timber, 2) +
  box(-w / 2, -h, w, h, 2, lit ? down('#fff3b8', '#ffc95e') : down('#fffdf4', '#f2e4cc')) +
  stroke(several(3, i => `M${w * (i + 1) / 4 - w / 2} ${-h}v${h}`) + several(5, i => `M${-w / 2} ${-h * (i + 1) / 6}h${w}`),
    lighter(timber, 0.25), 2.4), x, y)

/** A tiled house with its porch: 460 points wide and 290 tall at size 1. Its floor, to sit on, is 46 above the ground. */
export const tiledHouse = (x, y, size = 1, { lit, snowy } = {}) => place(shadow(0, 0, 240) +
  box(-214, -170, 428, 130, 0, down(shade(plaster, 0.3), plaster)) + rows([-150, -50, 50, 150], at => paperDoor(at, -50, 64, 96, lit)) +
  rows([-206, -100, 0, 100, 206], at => block(at - 8, -176, 16, 172, 4, timber, 0)) + block(-216, -182, 432, 16, 4, timber, 3) +
  block(-226, -52, 452, 20, 6, lighter(timber, 0.3), 6) + stroke(several(8, i => `M${i * 54 - 190} -49v9`), shade(timber, 0.1), 2, 0.5) +
  rows([-206, -100, 0, 100, 206], at => oval(at, -2, 17, 8, '#cfc4d6')) + place(tiledRoof(540, 96, { snowy }), 0, -178), x, y, { size })

/** A wall of stones and earth under tiles, from left to right and so tall. */
export const villageWall = (left, right, y, tall = 110, { snowy, colour = '#f0cfa4' } = {}) => {
  const w = right - left, body = `M${left} ${y}V${y - tall}H${right}V${y}Z`
  const stones = ['#d9b7a4', '#c9b4c4', '#e6c3a0']
  const stone = (i, row) => place(plump(rounded(11, [0, 0], [40 + i * 13 % 9, 2], [42, 22], [2, 24]), stones[(i * 2 + row) % 3], 2),
    left + i * 62 - row % 2 * 30, y - tall + 16 + row * tall / 3.3)
  return shape(body, down(lighter(colour, 0.25), colour)) + within(body, several(3, row => several(Math.ceil(w / 62) + 1, i => stone(i, row)))) +
    place(tiledRoof(w + 30, 30, { snowy, short: 1, swing: 0 }), (left + right) / 2, y - tall)
}

/** An earthen jar with its lid, 100 points tall at size 1. */
export const jar = (x, y, size = 1, { colour = '#a8604a', snowy } = {}) => place(shadow(2, 0, 40) +
  solid('M-26 -80Q-50 -52 -42 -24Q-36 -2 -24 0H24Q36 -2 42 -24Q50 -52 26 -80Z', colour, stroke('M-44 -52Q0 -38 44 -52', lighter(colour, 0.25), 3)) +
  solid('M-36 -80Q-30 -92 0 -94Q30 -92 36 -80Q0 -72 -36 -80Z', shade(colour, 0.15)) + bead(0, -95, 6, colour) +
  (snowy ? plump('M-38 -84Q-36 -104 0 -107Q36 -104 38 -84Q24 -76 10 -83Q-4 -76 -18 -83Q-30 -77 -38 -84Z', snow, 2) : ''), x, y, { size })
/** Where the sauces ripen: jars of all sizes on their stones, 330 points wide. */
export const jarTerrace = (x, y, size = 1, { snowy } = {}) => place(shadow(0, 4, 180) + solid(slab(-170, -26, 170, 4, 12), '#cfc4d6') +
  rows([[-122, -34, 1.05], [-48, -36, 1.25], [34, -34, 1.1], [112, -32, 0.9], [-88, -12, 0.7], [-6, -10, 0.8], [74, -10, 0.66],
    [134, -8, 0.5]], (dx, dy, tall, i) => jar(dx, dy, tall, { colour: ['#a8604a', '#b9744f', '#96544a'][i % 3], snowy })), x, y, { size })

/** A cottage after a snowfall. It takes what house() takes. */
export const snowyHouse = (x, y, size = 1, look) => place(house(0, 0, 1, look) +
  shape('M-92 -106Q-82 -142 -58 -168Q-30 -178 0 -176Q32 -178 56 -168Q82 -142 92 -106Q78 -92 64 -108Q52 -118 40 -106' +
    'Q27 -112 23 -132Q18 -152 0 -152Q-18 -152 -23 -132Q-27 -112 -40 -106Q-54 -118 -66 -106Q-80 -92 -92 -106Z',
    down(white, '#dfe8ff')) + snowOn(30, 70, -182, 12) + both(s => snowOn(s * 52 - 24, s * 52 + 24, -34, 8)), x, y, { size })
