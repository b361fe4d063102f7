// What a child's finger carries. Each tool works at its origin, and its handle points to the lower right, out of the way; about 200 points.
import { gleam, plump } from '../cast/features.mjs'
import { picture } from '../formats/render.mjs'
import { box, darker, disc, lighter, oval, place, rows, several, stroke } from '../drawing/shapes.mjs'
import { bead, block, rod, within } from '../drawing/solid.mjs'

export const steel = '#c3cde2'
const wood = '#e3a868', dark = '#5d5680', water = '#8fdcff'

// Long tools are drawn upright, the tip at the origin, and then lean.
const leaning = (...parts) => place(parts.join(''), 0, 0, { turn: -40 })
const grip = (y, length, colour, width = 28) => rod(`M0 ${y}v${length}`, colour, width) + disc(0, y + length, width * 0.16, darker(colour, 0.3))
const foam = (...bubbles) => rows(bubbles, (x, y, r) => disc(x, y, r, '#eefaff', { line: '#b5e2fa', width: 2 }) +
  gleam(x - r / 3, y - r / 3, r / 3))
const pistol = colour => rod('M104 14L118 84', darker(colour, 0.12), 32) + rod('M80 26q-4 14 4 22', dark, 9) +
  block(48, -28, 98, 58, 26, colour) + gleam(74, -16, 12, 0)

const tools = {
  spoon: (colour = '#5cb8f0') => rod('M30 8L70 28', colour, 14) + rod('M70 28L112 50', colour, 24) +
    place(oval(0, 4, 45, 28, darker(colour, 0.2)) + oval(0, 0, 45, 27, lighter(colour, 0.4)) + oval(1, 2, 37, 20, colour), 0, 0, { turn: 6 }),
  toothbrush: (colour = '#5cb8f0') => leaning(several(5, i => rod(`M-4 ${i * 10 - 20}h26`, i % 2 ? '#bdeeff' : '#ffffff', 9)),
    rod('M28 -24V70', lighter(colour, 0.2), 16),
    place(grip(74, 84, colour, 26) + several(3, i => stroke(`M-6 ${84 + i * 11}h12`, '#ffffff', 4)), 28, 0)),
  toothpaste: (colour = '#62c9c4') => leaning(rod('M0 8q-2 -14 -16 -16', '#ffffff', 15), block(-12, 10, 24, 24, 5, steel),
    plump('M-26 44Q0 20 26 44L36 150H-36Z', colour), bead(0, 92, 17, '#ffffff'), block(-39, 146, 78, 16, 6, '#ffffff')),
  brush: (colour = '#ff9f56') => several(9, i => rod(`M${i * 14 - 56} -22L${i * 16 - 64} 14`, '#ffe7a8', 11)) +
    rod('M-36 -36Q-36 -70 0 -70T36 -36', darker(colour, 0.08), 16) + block(-74, -46, 148, 34, 16, colour),
  paintbrush: (colour = '#ff6b6b') => leaning(grip(80, 84, wood, 22), plump('M0 -14Q30 16 20 52H-20Q-28 16 0 -14Z', '#ffe7c2'),
    plump('M0 -14Q24 10 22 30Q10 38 2 28Q-10 38 -22 28Q-20 6 0 -14Z', colour, 1), block(-19, 50, 38, 32, 7, steel)),
  sponge: (colour = '#ffd23e') => plump('M-64 -18Q-68 -46 -36 -44Q0 -32 36 -44Q68 -46 64 -18V16Q68 42 36 40Q0 30 -36 40Q-68 42 -64 16Z', colour, 9) +
    rows([[-38, -14, 8], [-8, 10, 10], [30, -14, 7], [42, 16, 6], [-42, 18, 5], [2, -18, 4]], (x, y, r) =>
      disc(x, y, r, darker(colour, 0.14))) +
    foam([46, -46, 15], [64, -32, 10], [28, -50, 8]),
  soap: (colour = '#ff9fc2') => block(-60, -32, 120, 74, 32, colour, 12) + box(-38, -18, 76, 34, 17, lighter(colour, 0.4)) +
    foam([-42, -36, 16], [-18, -46, 11], [52, -34, 10]),
  towel: (colour = '#8fcbff') => {
    const cloth = 'M-56 -54Q0 -66 56 -54Q50 0 62 54Q30 66 0 56T-62 54Q-50 0 -56 -54Z'
    return plump(cloth, colour, 7) + within(cloth, rows([24, 38], y => stroke(`M-64 ${y}q32 10 64 2t64 -2`, '#ffffff', 6))) +
      plump('M20 -59Q40 -58 56 -54Q52 -36 53 -20Q30 -30 20 -59Z', lighter(colour, 0.45))
  },
  comb: (colour = '#b79cf5') => leaning(several(8, i => rod(`M-14 ${i * 12 - 40}h34`, lighter(colour, 0.2), 7)),
    place(grip(-40, 170, colour, 22), 24, 0)),
  cup: (colour = '#8fd36a') => rod('M36 20Q74 18 70 48T30 74', colour, 13) + plump('M-44 0H44L37 78Q36 92 22 92H-22Q-36 92 -37 78Z', colour) +
    oval(0, 0, 44, 12, lighter(colour, 0.5)) + oval(0, 1, 37, 8, water) + stroke('M-29 26L-25 66', '#ffffff', 6, 0.5),
  shower: (colour = '#5cb8f0') => rod('M14 -14Q70 -34 92 30', steel, 20) + rod('M92 30L112 96', colour, 28) +
    place(plump('M-48 0Q-42 -44 0 -44T48 0Z', colour) + oval(0, 0, 48, 18, '#f4f7fd') +
      rows([[-30, 0], [-14, -7], [-14, 7], [0, 0], [14, -7], [14, 7], [30, 0]], (x, y) =>
        disc(x, y, 3, darker(colour, 0.1))), 0, 0, { turn: 32 }),
  hose: (colour = '#5cbf72') => rod('M118 84Q128 140 178 132', '#ffb02e', 17) + rod('M20 0H52', steel, 22) + pistol(colour) +
    block(0, -24, 24, 50, 9, '#ffb02e'),
  spray: (colour = '#ff7fa8') => rod('M26 12q-2 16 -12 26', dark, 9) + block(38, 10, 32, 30, 6, steel) +
    plump('M36 36H72Q100 66 98 132Q98 148 82 148H26Q10 148 10 132Q8 66 36 36Z', colour) + bead(54, 100, 22, '#ffffff') +
    disc(54, 100, 12, colour) +
    plump('M8 -14H62Q86 -12 86 16H8Z', '#ffffff') + block(-2, -11, 16, 26, 5, colour),
  wateringCan: (colour = '#62c9c4') => rod('M150 10Q204 4 196 52T148 86', darker(colour, 0.06), 13) + rod('M76 78L10 8', colour, 18) +
    place(plump('M-22 0H22L8 24H-8Z', '#ffd23e') + oval(0, 0, 22, 8, '#fff0b0'), 0, 0, { turn: -44 }) +
    block(62, -4, 100, 110, 22, colour) + oval(112, 2, 42, 9, darker(colour, 0.3)) + bead(112, 58, 18, '#ffffff'),
  net: (colour = '#ffb02e') => leaning(grip(56, 120, wood, 17), plump('M-44 -26Q-104 -10 -100 26Q-70 56 -20 46Z', '#e4f4ff'),
    oval(0, 0, 46, 54, '#f6fcff'),
    within('M-46 0a46 54 0 1 0 92 0a46 54 0 1 0 -92 0',
      several(7, i => stroke(`M${i * 18 - 54} -60v120M-60 ${i * 18 - 54}h120`, '#b5d6ee', 2))),
    rod('M-46 0a46 54 0 1 0 92 0a46 54 0 1 0 -92 0', colour, 11)),
  wrench: (colour = '#4f9cf5') => leaning(rod('M0 36V90', steel, 26), grip(84, 72, colour, 32),
    plump('M-15 -28Q-42 -14 -40 14Q-34 46 0 46T40 14Q42 -14 15 -28V6L0 16L-15 6Z', steel, 4), gleam(-28, 2, 8, -70)),
  hammer: (colour = '#ff6b6b') => place(rod('M46 0V100', wood, 22) + place(grip(92, 56, colour, 30), 46, 0) +
    plump('M18 -20H72Q104 -16 110 16Q90 6 72 20H18Z', steel, 4) + block(-2, -27, 28, 57, 9, steel) + gleam(48, -10, 14, 0),
    0, 0, { turn: -24 }),
  screwdriver: (colour = '#ffc229') => leaning(rod('M0 20V86', steel, 13), plump('M-6 0H6L11 20L6 32H-6L-11 20Z', steel),
    block(-21, 78, 42, 18, 8, dark),
    grip(108, 54, colour, 38), stroke('M-7 110v36M8 110v36', darker(colour, 0.15), 4)),
  drill: (colour = '#ff9440') => plump('M-4 -2L8 -6H34V6H8L-4 2Z', steel, 1) + stroke('M-1 0H9M18 -5V5', dark, 2, 0.5) +
    plump('M28 -10L52 -20V20L28 10Z', dark) +
    pistol(colour) + several(3, i => stroke(`M${108 + i * 10} -10v16`, darker(colour, 0.3), 4)) + block(84, 82, 68, 28, 10, dark),
  scanner: (colour = '#9a7bf0') => leaning(grip(70, 70, darker(colour, 0.08), 32), block(-62, -50, 124, 116, 34, colour),
    box(-48, -37, 96, 78, 22, '#c9fff0'),
    stroke('M-36 4h18l9 -22l14 40l9 -18h22', '#38b6a0', 6),
    rows([[-16, '#ff6b6b'], [0, '#ffd23e'], [16, '#8fd36a']], (x, lamp) => disc(x, 52, 5, lamp))),
}
export const toolNames = Object.keys(tools)

/** A tool by its name, in its own colour or another. */
export function tool(name, colour) {
  if (!tools[name]) throw new Error(`No tool is called ${name}: there are ${toolNames.join(', ')}`)
  return tools[name](colour)
}

/** As a game puts it under a finger: the picture's middle is where the tool works. Sheets cut off what is empty. */
export const inHand = (name, colour) => picture(440, 440, place(tool(name, colour), 220, 220))
