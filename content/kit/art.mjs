// One door to the scenery, props, buttons and cards. Everything is a drawing (SVG text) that can be placed, grown and turned.
import { cloud, greens, tree } from './nature.mjs'
import { box, clipped, down, lighter, oval } from './shapes.mjs'

export * from './buildings.mjs'
export * from './buttons.mjs'
export * from './nature.mjs'
export * from './outdoors.mjs'
export * from './props.mjs'

// ---- indoors --------------------------------------------------------------------------------------------------------

/** A room: striped wall, a window on the garden, and a floor that begins `floor` points below the top. */
export const room = (w, h, floor, wall, { ground = '#e8b98a', window = [w * 0.16, floor * 0.42] } = {}) => {
  const [x, y] = window
  const pane = clipped(x - 96, y - 78, 192, 156, 24, box(x - 96, y - 78, 192, 156, 0, down('#8fdcff', '#e2f7ff')) + cloud(x - 30, y - 30, 0.5) + oval(x + 20, y + 90, 150, 44, down(...greens.near)) + tree(x + 52, y + 64, 0.8))
  return box(0, 0, w, floor + 4, 0, down(lighter(wall, 0.45), wall)) + Array.from({ length: Math.ceil(w / 96) }, (_, i) => box(i * 96 + 24, 0, 48, floor, 0, '#ffffff', { see: 0.16 })).join('') +
    box(x - 108, y - 90, 216, 180, 32, '#ffffff') + pane + box(x - 4, y - 78, 8, 156, 0, '#ffffff') + box(x - 96, y - 4, 192, 8, 0, '#ffffff') +
    box(0, floor - 16, w, 20, 0, '#ffffff', { see: 0.8 }) + box(0, floor, w, h - floor, 0, down(lighter(ground, 0.15), ground))
}
