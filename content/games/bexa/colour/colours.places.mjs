// The places and props that all colours share: the paint shop, the road, the theatre, baskets and stalls.
import {
  bead, block, box, cloud, cream, dice, disc, down, each, egg, glow, gold, hill, lighter, oval, picture, place,
  plump, rod, rounded, rows, several, shade, shadow, shape, skeleton, sky, skies, slab, solid, star, steel, street, stroke, sway, twinkle,
    walls,
  white, wood,
} from '../../../kit.mjs'

// ---- the paint shop -------------------------------------------------------------------------------------------------------
/** A blot of paint, some 250 points wide, around the origin. */
export function splash(colour) {
  const reaches = [128, 104, 124, 100, 130, 108, 120, 102, 116]
  const at = (turn, r) => [Math.sin, Math.cos].map(side => (r * side(turn * 2 * Math.PI / reaches.length)).toFixed(1)).join(' ')
  const outline = `M${at(-0.5, 74)}` + each(reaches, (r, i) =>
    `C${at(i - 0.2, 74)} ${at(i - 0.36, r)} ${at(i, r)}C${at(i + 0.36, r)} ${at(i + 0.2, 74)} ${at(i + 0.5, 74)}`) + 'Z'
  return solid(outline, colour) + rows([[-104, -84, 9], [116, 62, 8], [-50, 116, 6]], (x, y, r) => bead(x, y, r, colour))
}

const tin = colour => shadow(0, 0, 62) + solid('M-56 -104L-48 -8Q0 8 48 -8L56 -104Z', steel, box(-60, -62, 120, 38, 0, colour)) +
  plump(egg(0, -104, 58, 15), steel) + oval(0, -104, 50, 10, colour) +
  shape('M-44 -98Q-44 -66 -34 -68Q-26 -68 -26 -84Q-18 -72 -12 -84L-8 -98Z', colour)
const brush = colour => rod('M0 -50V-128', wood, 15) + block(-19, -58, 38, 22, 5, steel) + solid(slab(-20, -38, 20, 6, 4, 12), colour)
/** An open tin with a brush in it, standing on the origin. */
export const bucket = colour => place(brush(colour), 10, -84, { turn: 16, size: 0.82 }) + tin(colour)

/** A page of a colouring book, taped up by its corners. */
export const page = (left, top, right, bottom, paper = white) => box(left, top + 5, right - left, bottom - top, 22, '#cfc6e2') +
  box(left, top, right - left, bottom - top, 22, paper) +
  rows([[left + 16, -42], [right - 16, 42]], (x, turn) => place(box(-28, -9, 56, 18, 4, '#e3d6ff'), x, top + 16, { turn }))

/** Its things hang in frames on both sides; the middle is kept free for the page. */
export function paintShop({ colour, wall = lighter(colour, 0.8), paper = 'dots', cardGround = cream, items }, fitted) {
  const things = Object.values(items)
  const border = several(16, i => disc(32 + i * 64, 0, 34, lighter(colour, i % 2 ? 0.55 : 0.3)))
  const framed = (x, y, turn, i) => place(stroke('M-26 -48L0 -68L26 -48', shade(wood), 3) + bead(0, -68, 5, gold) +
    block(-52, -52, 104, 108, 16, wood) +
    box(-42, -42, 84, 84, 10, cardGround) + fitted(things[i * 2], 0, 0, 66), x, y, { turn })
  return walls(1024, 614, 350, wall, { paper, ground: '#f3dcc0' }) + border +
    rows([[84, 156, -4], [90, 288, 3], [952, 158, 4], [956, 290, -3]], framed) +
    place(tin(colour), 62, 548, { size: 0.72 }) + place(tin(lighter(colour, 0.3)), 128, 580, { size: 0.56 }) +
    place(brush(colour), 270, 590, { turn: -84, size: 0.6 })
}

/** Spilt paint, where the vehicle stands. */
export const pool = colour => rows([[530, 470, 384, 108], [110, 410, 30, 8], [820, 582, 26, 8], [400, 596, 20, 6]], (x, y, rx, ry) =>
  oval(x, y, rx, ry, lighter(colour, 0.5), { see: 0.55 }))

// ---- the colour's land ----------------------------------------------------------------------------------------------------
function country(w, { air = skies.day, far = ['#c6ec92', '#a3da70'], near = ['#a2df66', '#8fd35c'], isSea }) {
  const waves = Math.round(w / 600)
  return sky(w, 400, air) + several(Math.round(w / 360), i => cloud(170 + i * 364, 80 + i * 53 % 70, 0.6 + i % 3 * 0.17)) +
    hill(w, 614, isSea ? 226 : 270, far, { swing: isSea ? 0 : 22, waves }) + hill(w, 614, 322, near, { swing: 8, waves: waves + 1, from: 2 })
}

/** A road that can be laid end to end. Along it stand the `land`'s sights, each drawn at (x, y), in turn. */
export function drive(w, land) {
  const count = Math.round(w / 228), { sights } = land
  return country(w, land) + street(w, 614, 372, { pavement: 22 }) +
    several(count, i => sights[i % sights.length]((i + 0.5) * w / count, 366))
}

/** The same land off the road, with its sights on both sides, far and near. */
export const homeland = land => country(1024, land) +
  rows([[1, 216, 340, 0.6], [3, 812, 340, 0.6], [0, 90, 378, 0.95], [2, 934, 378, 0.95]], (sight, x, y, size) =>
    place(land.sights[sight](0, 0), x, y, { size }))

/** Somebody sits in a lagoon. */
export const afloat = (x, y, swimmer) => oval(x, y, 200, 52, down('#8fe6ea', '#5fd0e0'), { line: white, width: 6 }) + swimmer +
  place(shape('M-170 6q17 14 34 0t34 0t34 0t34 0t34 0t34 0t34 0t34 0t34 0t34 0Q150 44 0 46Q-150 44 -170 6Z', '#6fd6e3', { see: 0.85 }) +
    stroke('M-170 6q17 14 34 0t34 0t34 0t34 0t34 0t34 0t34 0t34 0t34 0t34 0', white, 4), x, y)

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
      const [a, b] = [i, i + 1].map(n => left + n * step), [c, d] = [i, i + 1].map(n => left + 44 + n * (w - 88) / stripes)
      return plump(`M${c} ${roof}H${d}L${b} ${roof + 62}v6a${step / 2} 22 0 0 1 ${-step} 0v-6Z`, i % 2 ? cream : colour, 2)
    }) + rod(`M${left + 44} ${roof + 2}H${right - 44}`, shade(wood, 0.15), 10) +
    shadow((left + right) / 2, foot - 4, w * 0.48) +
    each(tiers, ([y, from, to], i) => block(from + 8, y, to - from - 16, (tiers[i + 1]?.[0] ?? foot) - y, 8,
      i === tiers.length - 1 ? board : lighter(board, 0.55)) +
      block(from, y - 4, to - from, 18, 9, shade(board, 0.12))) +
    stroke(several(7, i => `M${left + (i + 1) * w / 8} ${tiers.at(-1)[0] + 20}V${foot - 10}`), shade(board, 0.25), 3)
}

// ---- the theatre ----------------------------------------------------------------------------------------------------------
export const bubble = (r, fill = '#f2fbff') => disc(0, 0, r - 1, fill, { see: 0.86 }) +
  disc(0, 0, r - 1.5, 'none', { line: '#b5e2fa', width: 3 }) +
  stroke(`M${-r * 0.82} ${-r * 0.25}A${r * 0.86} ${r * 0.86} 0 0 1 ${-r * 0.3} ${-r * 0.8}`, white, r * 0.1) +
  stroke(`M${r * 0.84} ${r * 0.22}A${r * 0.87} ${r * 0.87} 0 0 1 ${r * 0.26} ${r * 0.83}`, '#e2c8ff', r * 0.07)

export function theatre({ colour, stage = '#5b55ab' }) {
  const roll = dice(7), bulbs = several(15, i => {
    const turn = Math.PI * i / 14, [x, y] = [512 - 292 * Math.cos(turn), 420 - 292 * Math.sin(turn)].map(Math.round)
    return disc(x, y, 20, glow('#fff6c4')) + disc(x, y, 7, '#fffbe6')
  })
  return box(0, 0, 1024, 614, 0, down(shade(stage, 0.4), lighter(stage, 0.15))) +
    several(30, () => twinkle(Math.round(roll(60, 964)), Math.round(roll(60, 380)), roll(4, 10), lighter(stage, 0.5))) +
    disc(512, 420, 310, lighter(colour, 0.15)) + disc(512, 420, 274, down(lighter(stage, 0.4), lighter(stage, 0.7))) + bulbs +
    box(0, 416, 1024, 150, 0, down('#d9a877', '#f3cf9f')) +
    stroke(several(13, i => `M${512 + (i - 6) * 84} 418L${512 + (i - 6) * 112} 560`), '#cf9c68', 2) +
    oval(512, 474, 230, 42, '#fff6d8', { see: 0.7 }) + block(-10, 556, 1044, 70, 0, shade(colour, 0.3)) + box(0, 552, 1024, 10, 0, gold) +
    several(11, i => star(52 + i * 92, 589, 12, '#ffe9a8'))
}

/** Two lamps whose beams wander over the stage. The game puts them at (506, 165). */
export function spotlights() {
  const lamp = x => place(shape('M-14 20L-84 400Q0 430 84 400L14 20Z', '#fff8d0', { see: 0.16 }) +
    plump(slab(-22, -14, 22, 30, 14, 4), '#69648a') +
    oval(0, 30, 19, 6, '#fffbe0'), x, -100)
  const figure = {
    bones: { left: [-250, -100], right: [262, -100] }, reach: 420,
    slots: [['left', -250], ['right', 262]].map(([name, x]) => ({ name, bone: name, looks: { plain: lamp(x) } })),
  }
  return skeleton(figure, [{ length: 5, left: { turn: sway(-36, 12) }, right: { turn: sway(36, -12) } }])
}

/** It hangs closed; "1" draws it aside. In "2" there is only confetti. The game puts it at (512, 301). */
export function curtain(colour) {
  const half = side => place(several(8, i => box(i * 64 - 2, -301, 68, 630, 26,
    down(lighter(colour, i % 2 * 0.12), shade(colour, 0.3 - i % 2 * 0.15))) +
    stroke(`M${i * 64 + 2} -290V310`, shade(colour, 0.6), 4, 0.5)) + box(0, 280, 512, 12, 0, gold), 0, 0, { flip: side < 0 })
  const valance = several(8, i => plump(`M${i * 128 - 512} -304h128v26q-64 48 -128 0Z`, colour) +
    stroke(`M${i * 128 - 512} -276q64 48 128 0`, gold, 5))
  const roll = dice(3), flakes = Array.from({ length: 10 }, (_, i) => [`flakes${i}`, i * 100 - 450])
  const scraps = x => several(7, n => place(n % 3 ? box(-9, -5, 18, 10, 3, n % 2 ? colour : lighter(colour, 0.4)) : star(0, 0, 11, white),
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
