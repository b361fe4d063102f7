// The view from a driver's seat. Drawn for a screen of 1024 x 614; the middle of the cab lies 500 points below the top.
import { ball, box, darker, disc, down, lighter, oval, place, shape, stroke } from './shapes.mjs'

/** The frame of the windscreen and the dashboard, with a clear view between them. */
export const cab = (colour, { dash = darker(colour, 0.12) } = {}) =>
  shape('M0 0H1024V470H0ZM62 20Q40 20 38 42L22 400Q22 424 46 424H978Q1002 424 1002 400L986 42Q984 20 962 20Z', colour).replace('<path', '<path fill-rule="evenodd"') +
  stroke('M62 20Q40 20 38 42L22 400Q22 424 46 424H978Q1002 424 1002 400L986 42Q984 20 962 20Z', darker(colour, 0.25), 5) +
  shape('M0 440Q512 396 1024 440V614H0Z', down(lighter(colour, 0.4), lighter(colour, 0.12))) + shape('M0 484Q512 440 1024 484V614H0Z', down(lighter(dash, 0.12), dash)) +
  stroke('M0 484Q512 440 1024 484', lighter(dash, 0.35), 4)

/** A steering wheel of 250 points around its middle; the horn lies on it. */
export const wheel = (colour, spokes = lighter(colour, 0.12)) =>
  stroke('M-100 6H100M0 0V100', spokes, 26) + disc(0, 0, 108, 'none', { line: darker(colour, 0.3), width: 34 }) + disc(0, -2, 108, 'none', { line: colour, width: 28 }) +
  stroke('M-82 -74A110 110 0 0 1 60 -92', lighter(colour, 0.35), 7) + [-1, 1].map(s => box(s * 108 - 15, -20, 30, 44, 12, lighter(colour, 0.18))).join('')

export const horn = (colour, { pressed = false, sign = '' } = {}) =>
  disc(0, 5, 50, darker(colour, 0.3)) + place(disc(0, 0, 50, ball(lighter(colour, pressed ? 0.4 : 0.2), colour)) + oval(-12, -26, 20, 9, '#ffffff', { see: 0.4 }) + sign, 0, pressed ? 4 : 0)

/** A gear stick on its plate, up for fast or down for slow. */
export const stick = (up, colour = '#ff6b6b') => {
  const y = up ? -34 : 14
  return box(-25, -52, 50, 104, 20, '#4b4460') + box(-18, -45, 36, 90, 14, '#2f2942') + stroke(`M0 0V${y}`, '#cfd5e4', 9) + disc(0, y, 20, ball(lighter(colour, 0.2), colour))
}

/** Inside a bus, looking back from the front: the aisle, windows on both sides and the first pair of seats. */
export const inside = (colour, seat) => {
  const side = s => place(shape('M-512 -307L-250 -190V70L-512 307Z', down(lighter(colour, 0.5), lighter(colour, 0.25))) +
    shape('M-512 -236L-400 -176V-16L-512 24Z', down('#8fdcff', '#dff6ff')) + shape('M-386 -168L-292 -130V-40L-386 -20Z', down('#8fdcff', '#dff6ff')) +
    shape('M-512 6L-400 -30V-16L-512 24ZM-386 -34L-292 -52V-40L-386 -20Z', '#8fd36a') + stroke('M-512 74L-250 20', darker(colour, 0.1), 9), 512, 307, { flip: s > 0 })
  return box(0, 0, 1024, 614, 0, lighter(colour, 0.4)) + shape('M0 0H1024L762 117H262Z', down(lighter(colour, 0.75), lighter(colour, 0.55))) + side(-1) + side(1) +
    box(262, 117, 500, 262, 0, down(lighter(colour, 0.3), lighter(colour, 0.1))) + box(330, 136, 364, 116, 30, down('#8fdcff', '#dff6ff')) +
    shape('M330 226Q420 196 512 222T694 214V232Q694 252 664 252H360Q330 252 330 232Z', '#8fd36a') +
    shape('M262 377H762L1024 614H0Z', down('#b9a3c9', '#9c86b4')) + shape('M452 377H572L690 614H334Z', down('#d9c8e6', '#c4b0d6')) +
    seats(seat, 351, 661, 232, 0.86)
}

/** Two seats left and right of the aisle, their middles at height y. */
export const seats = (colour, left, right, y, size = 1) => [left, right].map(x => place(
  box(-84, -92, 168, 190, 44, down(lighter(colour, 0.25), colour), { line: darker(colour, 0.18), width: 5 }) + box(-62, -72, 124, 104, 30, lighter(colour, 0.35), { see: 0.6 }) +
  box(-92, 50, 184, 62, 26, down(lighter(colour, 0.1), darker(colour, 0.1))), x, y, { size })).join('')
