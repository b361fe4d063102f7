// What the colours' worlds are built with, and the props that they share: page, baskets, stalls, lamps and curtain.
import {
  bead, block, box, cream, dice, disc, down, each, egg, glow, gold, lighter, oval, picture, place, plump, puffs, rod, rounded, rows,
  several, shade, shadow, shape, skeleton, slab, solid, steel, stroke, sway, white, within, wood,
} from '../../../kit.mjs'

// ---- for building worlds --------------------------------------------------------------------------------------------------
/** One drawing at several places, each [x, y, size, turn]. A negative size mirrors it. */
export const put = (drawing, ...places) =>
  each(places, ([x, y, size = 1, turn]) => place(drawing, x, y, { size: Math.abs(size), flip: size < 0, turn }))

/** So many of a drawing, evenly across a width; laid end to end, the row goes on. */
export const along = (w, count, y, drawing) =>
  several(count, i => place(typeof drawing === 'function' ? drawing(i) : drawing, Math.round((i + 0.5) * w / count), y))

/** Bricks, tiles or cobbles between two heights, each row half a stone further. */
export function courses(w, top, bottom, [across, up], joint, colours, round = 5) {
  const long = w / across, high = (bottom - top) / up
  return box(0, top, w, bottom - top, 0, joint) + several(up, row => several(across + 1, i =>
    box((i - row % 2 / 2) * long + 2, top + row * high + 2, long - 4, high - 4, round, colours[(i % across * 7 + row * row) % colours.length])))
}

/** A floor whose boards run towards the eye. */
export const boards = (top, colour) => box(0, top, 1024, 614 - top, 0, down(shade(colour, 0.12), lighter(colour, 0.25))) +
  stroke(several(15, i => `M${512 + (i - 7) * 76} ${top + 2}L${512 + (i - 7) * 122} 614`), shade(colour, 0.3), 3, 0.6)

/** A string that sags between two places, with so many things on it. */
export const garland = ([x0, y0], [x1, y1], sag, count, hanging, cord = cream) =>
  stroke(`M${x0} ${y0}Q${(x0 + x1) / 2} ${(y0 + y1) / 2 + 2 * sag} ${x1} ${y1}`, cord, 3) + several(count, i => {
    const share = (i + 0.5) / count
    return place(hanging(i), x0 + (x1 - x0) * share, y0 + (y1 - y0) * share + 4 * sag * share * (1 - share))
  })

/** Icing, honey or chocolate that runs down from the height y, in so many drops. */
export function dripping(left, right, y, drops, colour, long = 44) {
  const r = (right - left) / drops / 4
  return plump(`M${left} ${y}v22` + several(drops, i => {
    const run = long * [0.5, 0.1, 1, 0.3, 0.75][i % 5]
    return `a${r} ${r * 0.7} 0 0 1 ${2 * r} 0v${run}a${r} ${r} 0 0 0 ${2 * r} 0v${-run}`
  }) + `V${y}Z`, colour)
}

/** A round platform under the dancing vehicle. */
export const dais = (top, side, r = 330, tall = 44) =>
  plump(`M${512 - r} 484v${tall}a${r} 66 0 0 0 ${2 * r} 0v${-tall}Z`, side) + oval(512, 484, r, 66, down(lighter(top, 0.3), top))

export const lantern = (colour, r = 17) => disc(0, r + 4, r * 2.6, glow('#fff0b8'), { see: 0.6 }) +
  block(-r * 0.4, 0, r * 0.8, 9, 3, gold) +
  solid(egg(0, r + 5, r * 1.1, r), colour, oval(0, r + 5, r * 0.5, r, lighter(colour, 0.45)))

/** A round mat with a scalloped edge, where the vehicle is painted. */
export const mat = (colour, edge) => several(36, i =>
  oval(530 + 362 * Math.cos(i * Math.PI / 18), 492 + 72 * Math.sin(i * Math.PI / 18), 30, 12, edge)) + oval(530, 492, 362, 72, colour) +
  oval(530, 492, 310, 56, 'none', { line: edge, width: 4 })

export const ladder = (tall, colour = wood) =>
  rod(several(Math.floor(tall / 38), i => `M-22 ${-24 - i * 38}h44`), shade(colour, 0.15), 7) +
  rod(`M-24 0V${-tall}M24 0V${-tall}`, colour, 9)

export const barrel = (colour = '#d9a06a') => shadow(0, 0, 52) + solid('M-40 0Q-60 -52 -40 -104H40Q60 -52 40 0Q0 8 -40 0Z', colour,
  stroke('M-16 -104Q-24 -52 -16 4M16 -104Q24 -52 16 4', shade(colour), 3), stroke('M-56 -80Q0 -70 56 -80M-56 -28Q0 -18 56 -28', steel, 8))

/** A bank of round bushes, corals or clouds across a width. */
export const bank = (w, count, y, r, colour) => shape(puffs(Array.from({ length: count + 1 }, (_, i) =>
  [i * w / count, y - i % count * 37 % 5 * r / 7, r])), down(lighter(colour, 0.2), colour)) + box(0, y, w, 614 - y, 0, colour)

// ---- paint ----------------------------------------------------------------------------------------------------------------
/** A blot of paint, some 250 points wide, around the origin. */
export function splash(colour) {
  const reaches = [128, 104, 124, 100, 130, 108, 120, 102, 116]
  const at = (turn, r) => [Math.sin, Math.cos].map(side => (r * side(turn * 2 * Math.PI / reaches.length)).toFixed(1)).join(' ')
  const outline = `M${at(-0.5, 74)}` + each(reaches, (r, i) =>
    `C${at(i - 0.2, 74)} ${at(i - 0.36, r)} ${at(i, r)}C${at(i + 0.36, r)} ${at(i + 0.2, 74)} ${at(i + 0.5, 74)}`) + 'Z'
  return solid(outline, colour) + rows([[-104, -84, 9], [116, 62, 8], [-50, 116, 6]], (x, y, r) => bead(x, y, r, colour))
}

const brush = colour => rod('M0 -50V-128', wood, 15) + block(-19, -58, 38, 22, 5, steel) + solid(slab(-20, -38, 20, 6, 4, 12), colour)
/** A world's own vessel, some 100 points tall on the origin, full of paint and with a brush in it. */
export const paintPot = (vessel, colour) => vessel + plump(egg(0, -102, 50, 14), cream) + oval(0, -102, 43, 9, colour) +
  within('M-80 -220H80V-99H-80Z', place(brush(colour), 6, -80, { turn: 16, size: 0.82 })) +
  plump('M-38 -98Q-40 -66 -30 -68Q-22 -68 -22 -84Q-14 -72 -8 -84L-4 -98Z', colour, 2)

/** A page of a colouring book, taped up by its corners. */
export const page = (left, top, right, bottom, paper = white) => box(left, top + 5, right - left, bottom - top, 22, '#cfc6e2') +
  box(left, top, right - left, bottom - top, 22, paper) +
  rows([[left + 16, -42], [right - 16, 42]], (x, turn) => place(box(-28, -9, 56, 18, 4, '#e3d6ff'), x, top + 16, { turn }))

/** A world's road, to be laid end to end. Its sights stand along it in turn, in a haze: the vehicle has their colour too. */
export const drive = (w, { land, sights, way }) => land(w) + way(w) +
  along(w, 7, 376, i => place(sights[i % sights.length](), 0, 0, { size: 0.86 })) + box(0, 0, w, 614, 0, white, { see: 0.14 })

export const stickerBar = (colour, ground = ['#fffdf8', '#f6ecdc']) =>
  box(0, 0, 1024, 120, 0, down(...ground)) + box(0, 0, 1024, 7, 0, lighter(colour, 0.25))

// ---- picking --------------------------------------------------------------------------------------------------------------
/** The front of a basket, with a bow of the colour that belongs in it. What lies in it looks over the `rim`; `aside` moves it in its picture. */
export function basket(w, h, rim, colour, { aside = 0, badge = white } = {}) {
  const half = w / 2 - Math.abs(aside) - 8, tall = h - rim - 8,
    body = rounded(18, [6 - half, 4, 2], [half - 6, 4, 2], [half - 22, tall], [22 - half, tall])
  const weave = several(Math.ceil(tall / 16), row => several(Math.ceil(half / 14), i =>
    box(i * 30 - half + row % 2 * 15, 14 + row * 16, 22, 9, 5, lighter(wood, 0.35))))
  return picture(w, h, place(shadow(0, tall - 3, half - 6) + solid(body, '#dfa263', weave) + block(-half, -6, 2 * half, 20, 10, '#c98a4e') +
    disc(0, tall / 2 + 5, Math.min(30, tall * 0.44), badge) + place(splash(colour), 0, tall / 2 + 5, { size: Math.min(0.2, tall * 0.003) }),
      w / 2 + aside, rim))
}

/** A market stall in screen points, open between roof and counter. Things lie on its `tiers`, each [height, left, right]. */
export const stall = ({ left, right, roof, tiers, foot, colour, board = wood }) => {
  const w = right - left, stripes = 9, step = w / stripes, top = tiers[0]
  return rows([top[1] + 14, top[2] - 14], x => rod(`M${x} ${roof + 60}V${top[0]}`, shade(wood, 0.15), 14)) +
    several(stripes, i => {
      const b = left + (i + 1) * step, [c, d] = [i, i + 1].map(n => left + 44 + n * (w - 88) / stripes)
      return plump(`M${c} ${roof}H${d}L${b} ${roof + 62}v6a${step / 2} 22 0 0 1 ${-step} 0v-6Z`, i % 2 ? cream : colour, 2)
    }) + rod(`M${left + 44} ${roof + 2}H${right - 44}`, shade(wood, 0.15), 10) +
    shadow((left + right) / 2, foot - 4, w * 0.48) +
    each(tiers, ([y, from, to], i) => block(from + 8, y, to - from - 16, (tiers[i + 1]?.[0] ?? foot) - y, 8,
      i === tiers.length - 1 ? board : lighter(board, 0.55)) +
      block(from, y - 4, to - from, 18, 9, shade(board, 0.12))) +
    stroke(several(7, i => `M${left + (i + 1) * w / 8} ${tiers.at(-1)[0] + 20}V${foot - 10}`), shade(board, 0.25), 3)
}

// ---- the theatre ----------------------------------------------------------------------------------------------------------
/** A world's stage with the lights turned low, so that the bubbles are the brightest thing on it. */
export const theatre = ({ stage }) => stage() + box(0, 0, 1024, 614, 0, '#5a30d0', { see: 0.11 }) +
  oval(512, 420, 330, 210, glow('#fff6d8'), { see: 0.55 })

export const bubble = (r, fill = '#f2fbff') => disc(0, 0, r - 1, fill, { see: 0.94 }) +
  disc(0, 0, r - 2.5, 'none', { line: '#8fd4fa', width: 5 }) +
  stroke(`M${-r * 0.82} ${-r * 0.25}A${r * 0.86} ${r * 0.86} 0 0 1 ${-r * 0.3} ${-r * 0.8}`, white, r * 0.1) +
  stroke(`M${r * 0.84} ${r * 0.22}A${r * 0.87} ${r * 0.87} 0 0 1 ${r * 0.26} ${r * 0.83}`, '#e2c8ff', r * 0.07)

/** Two lamps whose beams wander over the stage. The game puts them at (506, 165). */
export function spotlights({ light }) {
  const lamp = x => place(shape('M-14 20L-84 400Q0 430 84 400L14 20Z', '#fff8d0', { see: 0.16 }) + light(), x, -100)
  const figure = {
    bones: { left: [-250, -100], right: [262, -100] }, reach: 420,
    slots: [['left', -250], ['right', 262]].map(([name, x]) => ({ name, bone: name, looks: { plain: lamp(x) } })),
  }
  return skeleton(figure, [{ length: 5, left: { turn: sway(-36, 12) }, right: { turn: sway(36, -12) } }])
}

/** It hangs closed; "1" draws it aside. In "2" there is only confetti. The game puts it at (512, 301). */
export function curtain(colour, { emblem, fringe, drape = colour }) {
  const half = side => place(several(8, i => box(i * 64 - 2, -301, 68, 630, 26,
    down(lighter(drape, i % 2 * 0.12), shade(drape, 0.3 - i % 2 * 0.15))) + stroke(`M${i * 64 + 2} -290V310`, shade(drape, 0.6), 4, 0.5)) +
    put(emblem(), ...Array.from({ length: 8 }, (_, i) => [64 + i % 4 * 128, (i >> 2) * 240 + i % 2 * 120 - 170, 0.7, i % 3 * 14 - 14])) +
    box(0, 280, 512, 12, 0, gold), 0, 0, { flip: side < 0 })
  const valance = place(fringe(), -512, -303)
  const roll = dice(3), flakes = Array.from({ length: 10 }, (_, i) => [`flakes${i}`, i * 100 - 450])
  const keepsake = place(emblem(), 0, 0, { size: 0.28 })
  const scraps = x => several(7, n => place(n % 3 ? box(-9, -5, 18, 10, 3, n % 2 ? colour : lighter(colour, 0.4)) : keepsake,
    x + Math.round(roll(-60, 60)), Math.round(roll(-330, -150)), { turn: Math.round(roll(0, 180)) }))
  const cloth = { left: half(-1), right: half(1), valance }
  const figure = {
    bones: { left: [-512, 0], right: [512, 0], valance: [0, 0], ...Object.fromEntries(flakes.map(([name, x]) => [name, [x, -240]])) },
    reach: 560,
    slots: [...Object.entries(cloth).map(([name, plain]) => ({ name, bone: name, looks: { plain, none: '' } })),
      ...flakes.map(([name, x]) => ({ name, bone: name, looks: { none: '', scraps: scraps(x) } }))],
  }
  const aside = { wide: [[0, 1], [1.7, 0.08], [2, 0.1]] }, gone = { look: ['none'] }
  const falling = ([name], i) => [name, { look: ['scraps'], lift: [[0, 120, 'even'], [1.3, -380 - i * 53 % 170]],
    turn: sway(i % 2 ? 24 : -24),
    see: [[0, 1], [1, 1], [1.3, 0]] }]
  return skeleton(figure, [{ length: 2, left: aside, right: aside },
    { length: 1.3, left: gone, right: gone, valance: gone, ...Object.fromEntries(flakes.map(falling)) }])
}
