// What somebody has built out of doors. Each stands on its place; what can move on it is a drawing of its own,
// so that a picture takes the whole and a figure the parts.
import { bush, shadow } from './nature.mjs'
import { icon } from '../things/props.mjs'
import { around, ball, box, darker, disc, down, glow, lighter, oval, place, several, shape, stroke } from '../drawing/shapes.mjs'

const white = '#fffaf2', wood = '#c98d5c', iron = '#6f6a94'
const glass = lit => lit ? down('#fff6c4', '#ffcf5e') : down('#8fd6ff', '#dff5ff')

// ---- what houses are made of ----------------------------------------------------------------------------------------

export const wall = (w, h, colour, round = 10) => shadow(4, 0, w * 0.58) + box(-w / 2, -h, w, h, round, darker(colour, 0.1)) +
  box(-w / 2, -h, w - 7, h - 1, round, down(lighter(colour, 0.3), colour)) + box(-w / 2 - 3, -10, w + 6, 11, 5, darker(colour, 0.16))

/** A window around the place; `round` 99 makes it a porthole. */
export const pane = (x, y, w, h, { round = 8, lit, bars = true } = {}) => place(
  box(-w / 2 - 4, -h / 2 - 4, w + 8, h + 8, round + 4, white) + box(-w / 2, -h / 2, w, h, round, glass(lit)) +
  stroke(`M${-w * 0.3} ${-h * 0.1}L${-w * 0.14} ${-h * 0.3}`, '#ffffff', 2.5, 0.8) +
  (bars ? stroke(`M0 ${-h / 2}V${h / 2}M${-w / 2} 0H${w / 2}`, white, 3) : ''), x, y)

export const arch = (w, h, fill, more) => shape(`M${-w / 2} 0V${w / 2 - h}a${w / 2} ${w / 2} 0 0 1 ${w} 0V0Z`, fill, more)
export const door = (w, h, colour) => arch(w, h, down(lighter(colour, 0.2), colour)) +
  disc(0, w / 2 - h + 2, w * 0.17, glass(), { line: white, width: 2.5 }) +
  disc(w * 0.28, -h * 0.36, w * 0.07, ball('#fff3b0', '#ffc233'))
export const doorway = (w, h) => arch(w + 8, h + 4, white) + arch(w, h, down('#6b4a6e', '#a8746e'))

/** A soft roof whose eaves lie at the origin. */
export const roof = (w, h, colour) => {
  const outline = `M${-w / 2} -6Q${-w * 0.43} ${-h * 0.6} ${-w * 0.26} ${-h}H${w * 0.26}Q${w * 0.43} ${-h * 0.6} ${w / 2} -6Q0 6 ${-w / 2} -6Z`
  const tiles = (y, count) => stroke(`M${-count * w / 18} ${y}` + several(count, () => `q${w / 18} ${h * 0.17} ${w / 9} 0`),
    darker(colour, 0.14), 2.2, 0.55)
  const light = down(lighter(colour, 0.28), colour)
  return place(shape(outline, darker(colour, 0.2), { line: darker(colour, 0.2), width: 12 }), 0, 6) +
    shape(outline, light, { line: light, width: 12 }) +
    tiles(-h * 0.78, 5) + tiles(-h * 0.52, 6) + tiles(-h * 0.26, 7)
}

/** A pointed roof, for towers. */
export const spire = (w, h, colour) => {
  const outline = `M${-w / 2} -3Q${-w * 0.2} ${-h * 0.45} 0 ${-h}Q${w * 0.2} ${-h * 0.45} ${w / 2} -3Q0 6 ${-w / 2} -3Z`,
    light = down(lighter(colour, 0.3), colour)
  return place(shape(outline, darker(colour, 0.2), { line: darker(colour, 0.2), width: 9 }), 0, 4) +
    shape(outline, light, { line: light, width: 9 })
}

export const awning = (w, colour, stripes = 7) => several(stripes, i => {
  const wide = w / stripes, x = i * wide - w / 2, paint = i % 2 ? white : colour
  return shape(`M${x * 0.9} 0h${wide * 0.9}L${x + wide} 22a${wide / 2} ${wide * 0.42} 0 0 1 ${-wide} 0Z`,
    down(lighter(paint, 0.2), paint, darker(paint, 0.08)))
}) + box(-w * 0.46, -4, w * 0.92, 7, 4, darker(colour, 0.1))

export const flag = (colour, tall = 34) => stroke(`M0 0V${-tall}`, white, 3) +
  place(shape('M1 0Q12 -2 26 8Q12 12 1 17Z', colour, { line: colour, width: 2 }), 0, -tall)

const windowBox = (x, y) => [-13, -4, 5, 14].map((dx, i) => disc(x + dx, y - 3, 5.5, '#62be4c') +
  disc(x + dx, y - 6, 3.6, ['#ff7d9c', '#ffd23e'][i % 2])).join('') +
  box(x - 21, y - 1, 42, 9, 4, wood)

// ---- houses ---------------------------------------------------------------------------------------------------------

/** A cottage, 200 points wide and 180 tall at size 1. With `open` its doorway is empty. */
export const house = (x, y, size = 1, { walls = '#ffe9bd', tiles = '#ff7b6b', paint = '#5cb8f0', lit, open } = {}) => place(
  wall(166, 100, walls) + box(38, -184, 22, 50, 4, down('#f0b08a', '#d98a68')) + box(34, -188, 30, 11, 5, white) +
  place(roof(190, 70, tiles), 0, -92) +
  pane(0, -128, 26, 26, { round: 99, lit }) + [-53, 51].map(dx => pane(dx, -54, 28, 30, { lit }) + windowBox(dx, -36)).join('') +
  place(doorway(42, 68) + (open ? '' : door(42, 68, paint)), 0, -4) + box(-30, -6, 60, 9, 4, '#e9dcd0'), x, y, { size })

/** A shop with a striped awning, 190 points wide and 190 tall at size 1; `sells` is the icon on its sign and in its window. */
export const shop = (x, y, size = 1, { colour = '#ff8fb5', sells = 'shortcake', lit } = {}) => place(
  wall(176, 150, lighter(colour, 0.6)) + box(-94, -160, 188, 18, 8, darker(colour, 0.1)) + box(-94, -163, 188, 16, 8, lighter(colour, 0.15)) +
  pane(-28, -52, 88, 52, { bars: false, lit }) + (sells ? [-54, -28, -2].map(dx => icon(sells, dx, -40, 25)).join('') : '') +
  box(-80, -28, 104, 8, 4, colour) +
  place(arch(44, 78, white) + door(36, 74, colour), 54, -4) + place(awning(190, colour), 0, -114) +
  (sells ? disc(0, -156, 34, darker(colour, 0.1)) + disc(0, -159, 33, white, { line: colour, width: 5 }) + icon(sells, 0, -159, 44) : ''),
  x, y, { size })

/** A narrow town house, 110 points wide at size 1, and 50 tall for each floor. */
export const townHouse = (x, y, size = 1, { colour = '#ffc98a', tiles = '#ff7b6b', floors = 3, lit } = {}) => place(
  wall(108, floors * 50 + 16, colour) + place(floors % 2 ? roof(118, 36, tiles) : spire(118, 54, tiles), 0, -floors * 50 - 12) +
  several(floors - 1, i => [-25, 21].map(dx => pane(dx, -86 - i * 48, 22, 26, { lit })).join('')) +
  pane(-25, -36, 22, 24, { lit }) + place(arch(34, 52, white) + door(28, 49, tiles), 22, -4), x, y, { size })

/** A wide house with a great door for a vehicle: 230 points wide and 190 tall at size 1. With `open` there is no shutter. */
export const garage = (x, y, size = 1, { colour = '#ff7b6b', sign = 'wrench', open } = {}) => place(
  wall(220, 150, colour) + shape('M-116 -146H-60Q-50 -196 0 -196T60 -146H116', lighter(colour, 0.3), { line: white, width: 12 }) +
  box(-52, -150, 104, 14, 0, lighter(colour, 0.3)) +
  [[-98, -120], [-92, -60], [82, -96], [80, -40]].map(([dx, dy]) => box(dx, dy, 16, 7, 3, lighter(colour, 0.45))).join('') +
  disc(0, -158, 26, white) + icon(sign, 0, -158, 36) + box(-75, -121, 150, 121, 18, white) +
  box(-68, -114, 136, 114, 12, down('#5a4a78', '#8a78a8')) +
  (open ? '' : shutter), x, y, { size })
export const shutter = box(-68, -114, 136, 114, 12, down('#ffffff', '#dde3f2')) + stroke('M-64 -60H64M-64 -40H64M-64 -20H64', '#c3cbe3', 2.5) +
  [-42, 0, 42].map(dx => box(dx - 15, -98, 30, 22, 7, glass())).join('')

export const clockHand = (long, colour = iron) => stroke(`M0 0V${-long}`, colour, 4) + disc(0, 0, 3.5, colour)
/** Its hands show the `hour`; without one, it has none. */
export const clockFace = (r, hour) => disc(0, 0, r + 5, '#ffc93c') + disc(0, 0, r, white) +
  around(12, i => disc(0, -r * 0.8, r * (i % 3 ? 0.04 : 0.08), iron)) +
  (hour ? clockHand(r * 0.7) + place(clockHand(r * 0.5), 0, 0, { turn: hour * 30 }) : '')

/** A school with a clock tower: 270 points wide and 260 tall at size 1. Without an `hour` the clock, 160 above the ground, has no hands. */
export const school = (x, y, size = 1, { walls = '#ffe3a3', tiles = '#5cb8f0', hour = 4 } = {}) => place(
  wall(250, 96, walls) + place(roof(262, 40, tiles), 0, -92) + [-100, -66, 62, 96].map(dx => pane(dx, -50, 20, 36, { round: 9 })).join('') +
  wall(88, 204, lighter(walls, 0.3)) + place(spire(104, 52, tiles), 0, -202) + place(clockFace(26, hour), -2, -160) +
  pane(-2, -104, 22, 22, { round: 99 }) + place(doorway(46, 68) + door(46, 68, '#ff7b6b'), -2, -4) +
  box(-36, -6, 68, 9, 4, '#e9dcd0'), x, y, { size })

/** Far, pale houses in a row across the picture, standing on the height y. */
export const skyline = (w, y, { tall = 150, colours = ['#b4d6f7', '#c9cdf7', '#aee0ee'], lights = '#ffffff' } = {}) =>
  several(Math.ceil(w / 78), i => {
    const wide = 62 + i * 37 % 26, high = tall * (0.5 + i * 71 % 53 / 100), left = i * 78 - 8, colour = colours[i % colours.length]
    return box(left, y - high, wide, high + 60, i % 4 === 1 ? 40 : 10, down(colour, lighter(colour, 0.25))) +
    several(2 * Math.floor(high / 34), n =>
      box(left + wide / 2 - 17 + n % 2 * 22, y - high + 24 + (n >> 1) * 28, 12, 15, 4, lights, { see: (n + i) % 3 ? 0.6 : 0.25 }))
  })

// ---- towers and wheels ----------------------------------------------------------------------------------------------

export const millTower = shadow(3, 0, 52) + shape('M-42 0L-27 -112H27L42 0Q0 6 -42 0Z', down('#fffaf0', '#f6dfc0')) +
  place(door(24, 36, wood), 0, 2) +
  pane(0, -66, 12, 14, { bars: false }) + place(spire(68, 38, '#ff8f7d'), 0, -110)
export const millSails = around(4, box(0, -88, 24, 66, 5, white, { line: '#e3b98a', width: 2 }) +
  stroke('M2 -66H22M2 -44H22', '#e3b98a', 2) + stroke('M0 0V-90', wood, 4)) +
  disc(0, 0, 8, ball('#ffd977', '#f2a93b'))
export const windmill = (x, y, size = 1) => place(millTower + place(millSails, 0, -116, { turn: 25 }), x, y, { size })

export const lighthouse = (x, y, size = 1) => place(disc(0, -140, 50, glow('#fff6c4')) +
  several(4, i => shape(`M${-32 + i * 3} ${-i * 30}h${64 - i * 6}l-3 -30h${i * 6 - 58}Z`, i % 2 ? white : '#ff7b6b')) +
  place(door(18, 26, '#5cb8f0'), 0, 0) +
  box(-15, -152, 30, 30, 5, glass(true)) + box(-27, -126, 54, 9, 4, iron) + place(spire(42, 20, '#ff7b6b'), 0, -152), x, y, { size })

/** The big wheel turns around (0, -150); its cabins hang at `wheelSeats`. */
export const wheelSeats = Array.from({ length: 8 }, (_, i) =>
  [Math.round(104 * Math.sin(i * Math.PI / 4)), Math.round(-150 - 104 * Math.cos(i * Math.PI / 4))])
export const wheelStand = stroke('M-54 0L0 -150L54 0', '#b9b0e8', 10) + disc(0, -150, 14, ball('#ffe97f', '#ffb92e')) +
  box(-72, -8, 144, 12, 6, '#a79ddb')
export const wheelSpokes = place(around(8, stroke('M0 0V-104', white, 4)) + disc(0, 0, 104, 'none', { line: white, width: 7 }) +
  disc(0, 0, 62, 'none', { line: '#ffc2d6', width: 5 }), 0, -150)
export const wheelCabin = i => {
  const colour = ['#ff8fa8', '#ffc94a', '#6fd0a8', '#7fb8ff'][i % 4]
  return place(box(-17, -2, 34, 34, 14, ball(lighter(colour, 0.25), colour)) + box(-11, 5, 22, 12, 5, '#eefaff') + disc(0, -1, 4, white),
    ...wheelSeats[i])
}
export const bigWheel = (x, y, size = 1) => place(wheelSpokes + wheelStand + several(8, wheelCabin), x, y, { size })

// ---- by the way -----------------------------------------------------------------------------------------------------

/** From the place to the right, `pickets` of 22 points each. */
export const fence = (x, y, pickets, size = 1, colour = white) =>
  place([-30, -14].map(dy => box(-4, dy, pickets * 22, 6, 3, darker(colour, 0.12))).join('') +
    several(pickets, i => place(arch(14, 42, down(colour, colour, darker(colour, 0.08))), i * 22 + 7, 0)), x, y, { size })

const post = (tall, colour = iron) => shadow(1, 0, 18) + box(-3.5, -tall, 7, tall, 3, colour) + box(-9, -13, 18, 14, 5, colour)

export const streetLamp = (x, y, size = 1, { lit } = {}) => place((lit ? disc(0, -128, 60, glow('#fff0a8')) : '') + post(116) +
  disc(0, -128, 15, ball('#fffbe0', '#ffe08a')) + shape('M-17 -134Q0 -158 17 -134Z', iron, { line: iron, width: 3 }) +
  box(-8, -116, 16, 6, 3, iron), x, y, { size })

/** The lamps of a traffic light: 0 red, 1 yellow or 2 green is on. */
export const signals = on => ['#ff5d6e', '#ffd23e', '#4fdc7a'].map((colour, i) => i === on
  ? disc(0, -150 + i * 27, 22, glow(colour)) +
    disc(0, -150 + i * 27, 11.5, ball(lighter(colour, 0.5), colour)) : disc(0, -150 + i * 27, 10.5, darker(colour, 0.55))).join('')
export const trafficLight = (x, y, size = 1, on = 2) =>
  place(post(90) + box(-20, -169, 40, 92, 18, down('#7d78a3', '#5a5480')) + signals(on), x, y, { size })

export const bench = (x, y, size = 1) => place(shadow(2, 0, 46) + stroke('M-30 0V-42M30 0V-42', iron, 5) +
  [-47, -35].map(dy => box(-40, dy, 80, 9, 4, lighter(wood, 0.2))).join('') + box(-44, -22, 88, 9, 4, wood), x, y, { size })

export const signpost = (x, y, size = 1, name = 'bus', colour = '#5cb8f0') =>
  place(post(90) + disc(0, -106, 26, white, { line: colour, width: 6 }) + icon(name, 0, -108, 32), x, y, { size })

/** A string of little flags that hangs between two places. */
export const bunting = ([x0, y0], [x1, y1], sag = 30, size = 1) => {
  const count = Math.round((x1 - x0) / 34 / size), colours = ['#ff8fa8', '#ffd23e', '#6fd0a8', '#7fb8ff', '#c9a8ff']
  return stroke(`M${x0} ${y0}Q${(x0 + x1) / 2} ${(y0 + y1) / 2 + 2 * sag} ${x1} ${y1}`, white, 2.5 * size) + several(count, i => {
    const t = (i + 0.5) / count, colour = colours[i % colours.length], turn = Math.atan2(y1 - y0 + 4 * sag * (1 - 2 * t), x1 - x0) * 180 / Math.PI
    return place(shape('M-11 2H11L0 24Z', colour, { line: colour, width: 3 }), x0 + (x1 - x0) * t, y0 + (y1 - y0) * t + 4 * sag * t * (1 - t),
      { turn, size })
  })
}

/**
 * A road seen from the side: a pavement at the height y, and the lanes from below it down to h, or to a `near` pavement. `crossing` is the x
 * of a zebra crossing. A lane in a village isn't `lined`.
 */
export const street = (w, bottom, y, { pavement = 34, crossing, near, lined = true } = {}) => {
  const kerb = y + pavement, h = near ?? bottom, slabs = (top, foot) => box(0, top, w, foot - top, 0, down('#fdeed2', '#f6dfba')) +
    stroke(several(Math.ceil(w / 64), i => `M${i * 64 + 20} ${top + 2}l${(top - foot) / 4} ${foot - top - 6}`), '#ecd0a6', 2)
  const paint = (...area) => box(...area, 5, '#ffffff', { see: 0.7 })
  return slabs(y, kerb) +
    box(0, kerb, w, h - kerb, 0, down('#a9add0', '#9094bb')) + box(0, kerb + 6, w, 6, 0, '#4b3a63', { see: 0.1 }) +
    box(0, kerb - 2, w, 9, 0, white) +
    several(lined ? Math.ceil(w / 130) : 0, i =>
      Math.abs(65 + i * 130 - crossing) < 100 ? '' : paint(30 + i * 130, kerb + (h - kerb) * 0.52, 70, 9)) +
    (crossing ? several(Math.floor((h - kerb) / 30), i => paint(crossing - 38 - i * 4, kerb + 20 + i * 28, 76 + i * 8, 15)) : '') +
    (near ? slabs(near, bottom) + box(0, near - 2, w, 9, 0, white) : '')
}

export const hedge = (x, y, bushes, size = 1, look) =>
  several(bushes, i => bush(x + i * 66 * size, y + i % 2 * 3, size * (i % 2 ? 0.85 : 1), look))

// ---- what floats ----------------------------------------------------------------------------------------------------

/** A hot-air balloon: the place is the foot of its basket; 150 points wide and 230 tall at size 1. */
export const airBalloon = (x, y, size = 1, [colour, stripe] = ['#ff7d9c', '#ffe08a']) => {
  const gore = (wide, paint) => shape(`M${-wide * 0.27} -60C${-wide * 0.6} -96 ${-wide} -112 ${-wide} -156S${-wide * 0.5} -228 0 -228S${wide} -200 ${wide} -156S${wide * 0.6} -96 ${wide * 0.27} -60Z`,
    ball(lighter(paint, 0.25), darker(paint, 0.05)))
  return place(stroke('M-18 -60L-14 -24M18 -60L14 -24', wood, 2.5) + box(-18, -24, 36, 24, 7, down('#e3ad74', wood)) +
    box(-21, -28, 42, 8, 4, '#f0c590') +
    gore(74, colour) + gore(50, stripe) + gore(20, colour) + box(-23, -64, 46, 9, 4, white) +
    place(oval(0, 0, 6, 16, '#ffffff', { see: 0.5 }), -50, -188, { turn: 34 }), x, y, { size })
}

export const sailboat = (x, y, size = 1, colour = '#ff7b6b') => place(stroke('M0 -20V-106', wood, 4) + place(flag('#ffd23e', 16), 0, -104) +
  shape('M5 -100Q44 -66 48 -30H5Z', down('#ffffff', '#e6f0ff')) + shape('M-5 -86Q-32 -60 -38 -30H-5Z', down('#ffe9a8', '#ffd25e')) +
  shape('M-54 -22H56Q48 4 26 4H-26Q-48 4 -54 -22Z', down(lighter(colour, 0.2), colour)) + box(-56, -25, 114, 7, 4, white) +
  stroke('M-50 4q12 6 25 0t25 0t25 0t25 0', '#ffffff', 4), x, y, { size })
