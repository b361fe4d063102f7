// What all figures are made of: plump shapes in the sun, eyes and mouths in all their moods.
import { around, ball, both, disc, lighter, mix, oval, place, shape, star, stroke } from '../drawing/shapes.mjs'

export const ink = '#33223f', white = '#ffffff', cream = '#fff6e3', gold = '#ffcb3d'

/** A colour in its own shadow: deeper, not greyer, so that yellow turns to honey. */
export const shade = (colour, share = 0.3) => {
  const deep = [1, 3, 5].map((at, i) => Math.round([208, 196, 222][i] * (parseInt(colour.slice(at, at + 2), 16) / 255) ** 1.9))
  return mix(colour, `#${deep.map(v => v.toString(16).padStart(2, '0')).join('')}`, share)
}

// ---- outlines ---------------------------------------------------------------------------------------------------------
const short = n => +n.toFixed(1)

/** Round all over and widest at the height `belt`; `up` and `low` go from pointed (0.4) over round (0.55) to boxy (0.9). */
export const blob = (half, top, bottom, { belt = (top + bottom) / 2, up = 0.55, low = up, x = 0 } = {}) => {
  const [above, below] = [belt + (top - belt) * up, belt + (bottom - belt) * low]
  return `M${x} ${top}C${[x + half * up, top, x + half, above, x + half, belt, x + half, below, x + half * low, bottom, x, bottom,
    x - half * low, bottom, x - half, below, x - half, belt, x - half, above, x - half * up, top, x, top].map(short).join(' ')}Z`
}
export const egg = (x, y, rx, ry = rx) => blob(rx, y - ry, y + ry, { x })

/** Corners [x, y] joined and rounded by `round`, or each by a third number of its own. */
export const rounded = (round, ...corners) => corners.map(([x, y, r = round], i) => {
  const towards = ([tx, ty]) => {
    const share = Math.min(0.5, r / Math.hypot(tx - x, ty - y))
    return `${short(x + (tx - x) * share)} ${short(y + (ty - y) * share)}`
  }
  return `${i ? 'L' : 'M'}${towards(corners.at(i - 1))}Q${x} ${y} ${towards(corners[(i + 1) % corners.length])}`
}).join('') + 'Z'
export const slab = (left, top, right, bottom, round, low = round) =>
  rounded(round, [left, top], [right, top], [right, bottom, low], [left, bottom, low])

/** A plump star with its middle at the place; `inner` is how far out the corners between its tips lie. */
export const starOutline = (x, y, r, inner = 0.54, round = r / 6) => rounded(round, ...Array.from({ length: 10 }, (_, i) => {
  const turn = i * Math.PI / 5, far = i % 2 ? r * inner : r
  return [short(x + far * Math.sin(turn)), short(y - far * Math.cos(turn))]
}))

/** The right half of an outline, in absolute pairs of numbers, and its mirror image. */
export const symmetric = half => `${half}Z${half.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, x, y) => `${-x} ${y}`)}Z`

// ---- filling them -----------------------------------------------------------------------------------------------------
/** Lit from the upper left, with a darker edge of its own colour below. */
export const plump = (outline, colour, edge = 3) =>
  place(shape(outline, shade(colour, 0.55)), 0, edge) + shape(outline, ball(lighter(colour, 0.22), shade(colour, 0.1)))
export const gleam = (x, y, r, turn = -32) => place(oval(0, 0, r, r * 0.42, white, { see: 0.5 }), x, y, { turn })

export const heart = (x, y, r, colour) =>
  place(shape(symmetric('M0 -5.5C3 -12 12 -9 11 -2C10 3 4 7 0 10'), colour), x, y, { size: r / 10 })
export const daisy = (x, y, r, colour = white) =>
  place(around(6, plump(egg(0, -6, 3.6, 4.6), colour, 0.7)) + disc(0, 0, 3.6, ball(gold, '#ffa826')), x, y, { size: r / 10 })
export const bow = (x, y, r, colour, turn = 0) =>
  place(both(s => plump(rounded(5, [0, 0, 0], [s * 21, -14], [s * 21, 14]), colour, 1.5)) + plump(egg(0, 0, 5.5), shade(colour, 0.15), 1),
    x, y, { size: r / 20, turn })

// ---- faces ------------------------------------------------------------------------------------------------------------
/**
 * Eyes in all their moods, at a distance from the middle and a height.
 * `style` is "lashes", "brows" or "glasses"; `colour` is what they are drawn with.
 */
export function eyes([dx, y], size = 1, { style, colour = ink, iris = '#7a4f8f' } = {}) {
  const rim = { line: shade(iris, 0.2), width: 2.6 }
  const glasses = s => style === 'glasses' ? disc(0, 0, 14.5, 'none', rim) + shape(`M${s * -14.5} -2L${s * -dx / size} -3`, 'none', rim) : ''
  const pair = draw => both(s => place(draw(s) + glasses(s), s * dx, y, { size }))
  const line = (d, s, width = 4) => place(stroke(d, colour, width), 0, 0, { flip: s < 0 })
  const lashes = (s, d) => style === 'lashes' ? line(d, s, 2.4) : ''
  const brow = (s, inner, outer) => line(`M-6 ${inner}Q1 ${Math.min(inner, outer) - 2.5} 8 ${outer}`, s, style === 'brows' ? 3.8 : 2.6)
  const calmBrow = s => style === 'brows' ? brow(s, -17, -16) : ''
  const pupil = (w, h) => oval(0, 0, w, h, colour) +
    (colour === ink ? oval(0, h * 0.42, w * 0.66, h * 0.42, iris) + oval(0, 0, w * 0.6, h * 0.56, ink) : '') +
    disc(-w * 0.3, -h * 0.38, w * 0.4, white) + disc(w * 0.36, h * 0.36, w * 0.17, white)
  const open = s => pupil(8.6, 10.8) + lashes(s, 'M6.5 -6Q10 -6 12 -9M8 -2Q11.5 -1 14 -3.5')
  const tear = (s, drop) => place(shape('M0 -9Q7 1 5 5Q0 11 -5 5Q-7 1 0 -9Z', ball('#d8f2ff', '#4fb0f5')), s * (9 + drop / 3), 13 + drop)
  const crying = drop => s => line('M9 -5L-7 1L9 5', s) + brow(s, -17, -11) + tear(s, drop)
  return {
    open: pair(s => open(s) + calmBrow(s)),
    closed: pair(s => line('M-9 1Q0 9 9 1', s) + lashes(s, 'M8 3L12 6') + calmBrow(s)),
    happy: pair(s => line('M-9 4Q0 -10 9 4', s, 4.4) + lashes(s, 'M7 0L13 -3') + calmBrow(s)),
    wink: pair(s => s < 0 ? open(s) + calmBrow(s) : line('M9 -5L-7 1L9 5', s) + calmBrow(s)),
    wide: pair(s => pupil(10.2, 12.6) + lashes(s, 'M7 -8L12.5 -12') + brow(s, -20, -18)),
    sad: pair(s => open(s) + oval(0, 9.5, 8, 2.6, '#8fd4ff') + brow(s, -19, -13)),
    angry: pair(s => pupil(8, 9) + line('M-9 -8L9 -15', s)),
    cry: pair(crying(0)),
    cry2: pair(crying(11)),
  }
}

/** Mouths at a height. A `plain` smile is one curve, as people and vehicles have; `teeth` are drawn at the upper lip. */
export function mouths(y, size = 1, { colour = ink, plain = false, teeth = '', half = 14 } = {}) {
  const inside = colour === ink ? '#7d2748' : colour
  const tongue = (low, r) => colour === ink ? shape(blob(r, low - r, low, { up: 0.6, low: 0.45 }), '#ff8299') : ''
  const opened = (w, low) => shape(`M${-w} -1Q0 3 ${w} -1C${w} ${low * 1.3} ${-w} ${low * 1.3} ${-w} -1Z`, inside, { line: inside, width: 3 })
  const looks = {
    smile: teeth + stroke(plain ? `M${-half} ${7 - half / 2}Q0 ${7 + half / 2} ${half} ${7 - half / 2}` : 'M-13 0Q-6.5 8 0 0Q6.5 8 13 0',
      colour, 3.6),
    open: opened(half, 19) + tongue(18, 8.5) + place(teeth, 0, 0, { size: 0.72 }),
    gape: opened(half + 4, 24) + tongue(23, 11) + place(teeth, 0, 0, { size: 0.72 }),
    eat: stroke('M-10 4Q0 10 10 4', colour, 3.6) + both(s => stroke(`M${s * 11} -2Q${s * 9} 5 ${s * 15} 9`, colour, 2.8)),
    yum: (colour === ink ? place(oval(0, 0, 5.5, 7, '#ff8299'), 7, 8, { turn: -24 }) : '') +
      stroke(`M${-half} 0Q0 11 ${half} 0`, colour, 3.6),
    o: oval(0, 8, 7.5, 8.5, inside) + tongue(15.5, 4.6),
    sad: stroke('M-10 10Q0 0 10 10', colour, 3.6),
    wail: shape(blob(12, 1, 18, { belt: 13, low: 0.8 }), inside) + tongue(17.5, 6.5),
  }
  return eachLook(looks, drawing => place(drawing, 0, y, { size }))
}

export const eachLook = (looks, change) => Object.fromEntries(Object.entries(looks).map(([look, drawing]) => [look, change(drawing, look)]))
export const cheeks = (dx, y, r = 10, colour = '#ff94ab') => both(s => oval(s * dx, y, r, r * 0.68, colour, { see: 0.85 }))

/** What floats over a sleeper, rising from the place. */
export const dream = (x, y) => place(disc(0, 0, 4, white) + disc(9, -12, 6.5, white) + plump(egg(26, -42, 25, 22), white, 2) +
  shape('M29 -55A14 14 0 1 1 18 -34A12 12 0 0 0 29 -55Z', gold) + star(12, -48, 4.5, gold), x, y)
