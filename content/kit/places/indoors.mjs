// Rooms. Each is w x h points and its floor begins `floor` points below the top. They keep the middle free for whoever plays there,
// and the top 90 points quiet for a game's slots and buttons.
import * as a from './furniture.mjs'
import { box, darker, down, lighter, place, several, shape, stroke } from '../drawing/shapes.mjs'
import { block, within } from '../drawing/solid.mjs'

const papers = {
  stripes: (w, h) => several(Math.ceil(w / 96), i => box(i * 96 + 24, 0, 48, h, 0, '#ffffff', { see: 0.2 })),
  dots: (w, h) => several(Math.ceil(h / 56), row =>
    stroke(several(Math.ceil(w / 72) + 1, i => `M${i * 72 + row % 2 * 36} ${row * 56 + 24}h0`), '#ffffff', 11, 0.45)),
  bricks: (w, h) => several(Math.ceil(h / 40), row => several(Math.ceil(w / 96) + 1, i =>
    (i * 7 + row * 3) % 5 < 2 ? box(i * 96 - row % 2 * 48, row * 40 + 4, 88, 32, 8, '#ffffff', { see: 0.24 }) : '')),
}

/** Square tiles on a part of the wall. */
const tiles = (w, from, to, colour) => box(0, from, w, to - from, 0, darker(colour, 0.05)) + several(Math.ceil((to - from) / 40), row =>
  several(Math.ceil(w / 40), i => box(i * 40 + 1, from + row * 40 + 1, 38, 38, 6, lighter(colour, (i + row) % 2 ? 0.75 : 0.35))))

/** Boards that run towards the child. */
const boards = (w, h, top, colour) => box(0, top, w, h - top, 0, down(darker(colour, 0.04), lighter(colour, 0.2))) +
  stroke(several(15, i => `M${w / 2 + (i - 7) * w / 13} ${top}L${w / 2 + (i - 7) * w / 7} ${h}`), darker(colour, 0.25), 2, 0.3)

/** From the height `top` down, a screen wide; its squares grow towards the child. */
export const chequeredFloor = (top, [light, dark]) => box(0, top, 1024, 614 - top, 0, light) + several(4, row => {
  const [far, near] = [row, row + 1].map(n => [top + (614 - top) * (n / 4) ** 1.3, 70 + 46 * (n / 4) ** 1.3])
  const corner = ([y, wide], i) => `${512 + i * wide} ${y}`
  return shape(several(9, n => {
    const i = n * 2 - 8 - row % 2
    return `M${corner(far, i)}L${corner(far, i + 1)}L${corner(near, i + 1)}L${corner(near, i)}Z`
  }), dark)
})

/** An empty room. `paper` is stripes, dots or bricks; the wall has tiles from `tiled` downwards. */
export const walls = (w, h, floor, wall, { ground = '#edc79c', paper = 'stripes', tiled } = {}) =>
  box(0, 0, w, floor, 0, down(lighter(wall, 0.5), wall)) + papers[paper](w, floor) + (tiled ? tiles(w, tiled, floor, wall) : '') +
  boards(w, h, floor, ground) + block(-8, floor - 16, w + 16, 20, 0, '#fffaf4')

/** A living room; its window is at the place `window`. */
export const room = (w, h, floor = h * 0.65, wall = '#ffe0c2', { window = [w * 0.18, floor * 0.5], ...more } = {}) =>
  walls(w, h, floor, wall, more) + a.rug(w / 2, (floor + h) / 2 + 10, { w: w * 0.55 }) + a.window(...window) +
  a.plant(w * 0.06, floor + 26, { size: 1.3 }) +
  a.shelf(w * 0.83, floor - 200, { on: a.books(-40, 0) + a.plant(50, 0, { size: 0.6 }) }) + a.sofa(w * 0.83, floor + 34, { size: 0.9 })

export const bedroom = (w, h, floor = h * 0.65, wall = '#d9d2fa') =>
  walls(w, h, floor, wall, { paper: 'dots' }) + a.rug(w * 0.45, (floor + h) / 2 + 10, { colour: '#ffe08a' }) +
  a.window(w * 0.17, floor * 0.5, { curtain: '#ffd166' }) +
  a.frame(w * 0.74, floor - 220) + a.clock(w * 0.87, floor - 230) + a.bed(w * 0.8, floor + 50, { flip: true }) +
  a.counter(w * 0.12, floor + 30, { doors: 2, size: 0.8, colour: '#ffb3c7' })

export function kitchen(w, h, floor = h * 0.65, wall = '#ffe2b0', { cupboards = '#9fdcc8' } = {}) {
  const feet = floor + 16, top = feet - 124
  return walls(w, h, floor, wall, { paper: 'dots', tiled: top - 60 }) + a.window(w - 190, top - 112, { h: 116 }) +
    a.shelf(250, top - 110, { w: 170, on: a.plant(-52, 0, { size: 0.55 }) + a.jar(-6, 0, { colour: '#ffc94a', h: 40 }) + a.jar(48, 0, { h: 36 }) }) +
    a.fridge(78, feet + 4, { size: 1.08 }) + a.counter(w - 160, feet, { doors: 4, colour: cupboards }) + a.tap(w - 176, top) +
    a.jar(w - 50, top, { colour: '#9bdc8c' }) +
    a.counter(308, feet, { doors: 1, colour: cupboards }) + a.stove(208, feet) + a.pot(208, top - 4)
}

export const bathroom = (w, h, floor = h * 0.65, wall = '#bfe8f5') =>
  walls(w, h, floor, wall, { paper: 'dots', tiled: floor - 200, ground: '#c9d8f2' }) +
  a.rug(w / 2, (floor + h) / 2 + 10, { colour: '#ffe08a' }) +
  a.mirror(110, floor - 220) + a.basin(110, floor + 26) + a.toilet(276, floor + 26) +
  a.towelRail(w - 200, floor - 250, { colour: '#ffd166' }) + a.tub(w - 190, floor + 40)

/** The vehicles' home: its gate stands open on the garden. */
export function workshop(w, h, floor = h * 0.65, wall = '#c4e0f7') {
  const [wide, high] = [w * 0.36, floor - 96], gate = `M${-wide / 2} ${high / 2}v${40 - high}q0 -40 40 -40h${wide - 80}q40 0 40 40v${high - 40}Z`
  const shutter = several(2, i => block(-wide / 2, i * 18 - high / 2, wide, 20, 0, '#ffe08a'))
  return walls(w, h, floor, wall, { paper: 'bricks', ground: '#d5cde8' }) +
    place(shape(gate, 'none', { line: '#fffaf4', width: 22 }) + within(gate, a.outlook(wide, high) + shutter), w / 2, floor - high / 2 - 6) +
    a.toolBoard(w * 0.15, floor * 0.46, { size: 0.8 }) + a.tyres(46, floor + 22, { size: 0.8 }) + a.clock(w * 0.78, floor * 0.36) +
    a.pump(w - 50, floor + 16, { size: 0.85, flip: true })
}
