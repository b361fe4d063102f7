// The four dark rooms of the torch game. Their furniture stands where RascalTorch.cpp puts it, beside or before the hiding places.
import {
  arch, basin, basket, bead, bed, block, books, both, box, bunting, chair, clock, counter, cutOut, disc, down, egg, filesOf, frame,
  fridge, glow, gold, heart, icon, jar, lamp, mirror, moon, oval, picture, place, plant, plump, pot, rod, rounded, rows, rug, several,
  shade, shadow, shape, sheet, shelf, slab, sofa, solid, star, stove, stroke, toilet, tub, walls, white, wood,
} from '../../../kit.mjs'

const nightWindow = (x, y) => place(arch(132, 140, white) + place(arch(116, 126, down('#34348a', '#7a6cc8')), 0, -7) + moon(-16, -84, 22) +
  star(30, -44, 6, '#fff6c4') + block(-74, -6, 148, 14, 6, white), x, y)
const chest = (x, y, colour, toy) => shadow(x, y, 84) + icon(toy, x - 30, y - 86, 64, { turn: -12 }) +
  block(x - 74, y - 70, 148, 70, 12, colour) +
  block(x - 80, y - 78, 160, 20, 8, gold) + star(x, y - 30, 15, white)

const paints = ['#ff8f9c', '#ffd166', '#8fcbff', '#9bdc8c', '#bfa8ff']
const onFloor = (r, drawing) => (x, y, size = 1) => place(shadow(0, 0, r) + drawing, x, y, { size })
const drape = (x, top, w, h, colour) => solid(slab(x, top, x + w, top + h, 6, 18), colour,
  stroke(several(Math.floor(w / 24), i => `M${x + 16 + i * 24} ${top}v${h}`), shade(colour, 0.25), 4)) + rod(`M${x - 10} ${top}h${w + 20}`, wood, 9)
const tiles = (floor, colour) => several(6, row => several(14, i => {
  const y = step => floor + 8 + (606 - floor) * (step / 6) ** 1.3, x = (column, step) => 512 + (column - 7) * (78 + step * 11)
  return (i + row) % 2 ? '' : shape(`M${x(i, row)} ${y(row)}H${x(i + 1, row)}L${x(i + 1, row + 1)} ${y(row + 1)}H${x(i, row + 1)}Z`, colour)
}))
const cushion = (x, y, colour) => shadow(x, y, 70) + solid(egg(x, y - 24, 72, 28), colour, disc(x, y - 32, 5, shade(colour, 0.5)))
const bricks = onFloor(52, rows([[-44, -38], [0, -38], [-22, -74]], (x, y, i) =>
  block(x, y, 42, 38, 7, paints[i]) + star(x + 21, y + 17, 10, white)))

const fireplace = onFloor(110, solid(slab(-92, -140, 92, 0, 6), '#f0a088',
  stroke(several(5, i => `M-92 ${-24 - i * 24}h184${several(4, n => `M${n * 46 - 80 + i % 2 * 23} ${-24 - i * 24}v24`)}`), '#ffd4c0', 3)) +
  arch(104, 100, down('#6b4a6e', '#a8746e')) + disc(0, -30, 46, glow('#ffb347')) + rod('M-30 -10L30 -18M-28 -20L30 -8', '#b9835a', 13) +
  block(-108, -156, 216, 20, 8, white) + jar(-70, -156, { h: 40 }) + books(56, -156, { size: 0.7 }))
const bookcase = onFloor(96, block(-84, -220, 168, 220, 12, wood) + several(3, i => box(-72, -208 + i * 68, 144, 58, 6, '#c98f58') +
  books(i % 2 ? 32 : -28, -150 + i * 68, { size: 0.85 }) + jar(i % 2 ? -42 : 44, -150 + i * 68, { colour: paints[i + 1], size: 0.75 })))
const teaTable = onFloor(116, both(s => rod(`M${s * 76} -50V-6`, wood, 14)) +
  solid('M-104 -108H104L116 -44Q87 -26 58 -44Q29 -26 0 -44Q-29 -26 -58 -44Q-87 -26 -116 -44Z', '#ff9fa8',
    several(7, i => box(i * 34 - 110, -110, 16, 84, 0, white, { see: 0.5 }))) + oval(0, -108, 104, 16, '#fff0f0') +
  icon('teapot', -58, -134, 64) + icon('shortcake', 64, -128, 50))
const pans = (x, y) => place(rod('M-70 0H70', wood, 7) + rows([-46, 0, 46],
  (dx, i) => rod(`M${dx} 0V30`, '#9a8cc0', 6) + bead(dx, 44, 20 - i * 3, paints[i])), x, y)
const wardrobe = onFloor(90, solid(slab(-76, -214, 76, -4, 40, 8), '#9fdcc8', stroke('M0 -214V-54M-76 -54H76', '#5fb8a0', 4),
  both(s => heart(s * 38, -156, 15, white))) + both(s => bead(s * 14, -110, 6, gold)) + bead(0, -28, 6, gold))
const tent = onFloor(116, solid(rounded(10, [0, -206], [112, 0], [-112, 0]), '#fff3dc',
  stroke('M-120 -30H120', paints[0], 16), shape('M0 -110L40 2H-40Z', '#b98fa8')))
const washer = onFloor(70, solid(slab(-60, -136, 60, 0, 14), '#f6f4ff', box(-60, -136, 120, 28, 0, '#bfa8ff')) + bead(0, -56, 40, '#bfa8ff') +
  bead(0, -56, 30, '#8fdcff') + rows([-38, -16], x => bead(x, -122, 6, white)) + rows([0, 1, 2], i =>
    block(-40, -152 - i * 15, 80, 17, 8, paints[i])))
const airer = onFloor(100, both(s => rod(`M${s * 96} 0L${s * 80} -130L${s * 64} 0`, wood, 8)) + rod('M-84 -128H84', wood, 8) +
  solid(slab(-62, -134, -6, -50, 6), paints[1], box(-62, -74, 56, 9, 0, white)) +
  rows([14, 48], x => plump(`M${x} -132h18v46q0 14 -22 12q-12 -10 4 -18Z`, paints[0], 2)))
const foam = (x, y) => rows([[-80, 0, 22], [-48, -10, 28], [-10, -2, 22], [24, -8, 24], [-60, -64, 10], [-20, -86, 7]], (dx, dy, r) =>
  bead(x + dx, y + dy, r, '#f4fbff'))

// Each thing is [its drawing, x and y of the game's table].
const rooms = [
  { back: walls(1024, 614, 290, '#ffe0c2') + nightWindow(150, 200) + drape(14, 40, 84, 256, '#f58f8f') + drape(204, 40, 52, 256, '#f58f8f') +
      fireplace(390, 304) + clock(390, 86, { hour: 8 }) + frame(640, 130) + bookcase(870, 310) + rug(620, 510, { w: 560 }) +
      cushion(60, 600, paints[4]) + cushion(980, 610, paints[1]) + bricks(90, 470),
    things: [[plant(232, 350, { size: 1.5 }), 232, 278], [sofa(636, 390), 636.5, 304], [chest(255, 540, '#55b4fa', 'teddy-bear'), 255, 481],
      [chair(900, 480) + icon('yarn', 820, 476, 44), 878.5, 387.5]] },
  { back: walls(1024, 614, 280, '#ffe2b0', { paper: 'dots', tiled: 190, ground: '#fff0dc' }) + tiles(280, '#f7cdb0') + nightWindow(640, 160) +
      counter(270, 310) + counter(630, 310) + stove(450, 310) + pot(450, 182) + icon('bread', 240, 164, 56) + jar(310, 186) + pans(400, 60) +
      shelf(170, 100, { on: jar(-50, 0) + jar(0, 0, { colour: '#ffc94a' }) + jar(50, 0, { colour: '#9bdc8c' }) }) +
      clock(820, 60, { size: 0.8, hour: 8 }) +
      rug(620, 510, { colour: '#bfe8d0' }) + chair(140, 550, { size: 0.7 }),
    things: [[fridge(819, 340, { size: 0.9 }), 819, 233.5], [plant(80, 400, { size: 1.3 }), 80, 341], [teaTable(305, 540), 305.5, 455.5],
      [basket(900, 520, 80, '#e8b57e', icon('red-apple', -26, -12, 52) + icon('tangerine', 24, -10, 50)), 863.5, 464.5]] },
  { back: walls(1024, 614, 256, '#d9d2fa', { paper: 'dots' }) + nightWindow(660, 190) + drape(560, 40, 48, 170, paints[1]) +
      drape(712, 40, 48, 170, paints[1]) + wardrobe(96, 290) + bunting([190, 30], [480, 20], 36) + frame(400, 140, { shows: moon(0, 0, 18) }) +
      rug(620, 510, { w: 520, colour: '#ffe08a' }) + tent(940, 590) + bricks(330, 590, 1.1) + cushion(620, 320, paints[0]) +
      shadow(350, 450, 44) + icon('locomotive', 350, 414, 84),
    things: [[bed(336, 340), 336.5, 265], [counter(920, 320, { doors: 2, colour: '#ffb3c7' }) + books(920, 196), 880.5, 211.5],
      [chest(105, 520, '#ff8fb5', 'kite'), 105.5, 460.5], [icon('soccer-ball', 200, 510, 60), 105.5, 460.5]] },
  { back: walls(1024, 614, 246, '#bfe8f5', { paper: 'dots', tiled: 120, ground: '#e6f0fc' }) + tiles(246, '#bcd4f5') + nightWindow(250, 140) +
      mirror(70, 110, { size: 0.7 }) + drape(356, 40, 84, 220, '#a8e4c8') + drape(610, 40, 84, 220, '#a8e4c8') + rod('M346 40H704', wood, 9) +
      washer(790, 300) + toilet(940, 300, { size: 0.9 }) + rug(620, 510, { colour: '#ffe08a' }) +
      airer(320, 470) + plant(980, 610, { size: 1.7 }),
    things: [[basin(90, 350, { size: 0.85 }), 103.5, 278], [foam(517, 206) + tub(517, 320), 517, 241.5],
      [shadow(880, 498, 36) + icon('bucket', 880, 462, 80), 768, 454.5],
      [basket(128, 570, 80, '#e8b57e', bead(-26, -4, 22, '#ff9fa8') + bead(22, -6, 24, '#8fcbff')), 128, 476.5]] },
]
const ceilingLamp = lamp(512, 0, { size: 0.8 })
export const litRoom = (i, things = 4) => rooms[i].back + disc(512, 70, 200, glow('#fff6c4')) + ceilingLamp +
  rooms[i].things.slice(0, things).map(([drawing]) => drawing).join('')

// Without a margin to trim: a ring that closes is cut from the whole square.
const ring = (colour, width) => picture(258, 258, disc(129, 129, 118, 'none', { line: colour, width }))
const torch = {
  'rascal_3_1_e_2.png': picture(240, 240, disc(120, 120, 112, white)), '1_5.png': ring('#fff3b0', 16), '1_5_1.png': ring('#ff6f9c', 20),
  '1_6.png': picture(70, 64, solid(rounded(7, [35, 4], [66, 36], [47, 36], [47, 56], [23, 56], [23, 36], [4, 36]), gold)),
}

export const darkRooms = () => filesOf(rooms, ({ back, things }, i) => ({
  [`3_${i + 1}/rascal_3_${i + 1}_back1.jpg`]: picture(1024, 614, back, ceilingLamp, box(0, 0, 1024, 614, 0, '#6a6ad8', { see: 0.16 })),
  [`3_${i + 1}/rascal_3_${i + 1}_back2.jpg`]: picture(1024, 614, litRoom(i)),
  [`3_${i + 1}/songGame_3_2_${i + 1}_source.plist`]: sheet({
    ...filesOf(things, ([drawing, x, y], j) => ({ [`rascal_3_${i + 1}_a_${j + 1}.png`]: cutOut(drawing, [x, 614 - y]) })), ...!i && torch,
  }),
}))
