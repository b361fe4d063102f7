// The four dark rooms of the torch game. Their furniture stands where RascalTorch.cpp puts it, beside or before the hiding places.
import {
  arch, basin, bead, bed, block, books, box, chair, clock, counter, cutOut, disc, down, frame, fridge, glow, gold, icon, jar, lamp, mirror,
  moon, picture, place, plant, pot, rounded, rug, several, shadow, sheet, shelf, sofa, solid, star, stove, stroke, toilet, towelRail, tub,
  walls, white,
} from '../../../kit.mjs'
import { filesOf } from './songs.pack.mjs'

const nightWindow = (x, y) => place(arch(132, 140, white) + place(arch(116, 126, down('#34348a', '#7a6cc8')), 0, -7) + moon(-16, -84, 22) +
  star(30, -44, 6, '#fff6c4') + block(-74, -6, 148, 14, 6, white), x, y)
const chest = (x, y, colour, toy) => shadow(x, y, 84) + icon(toy, x - 30, y - 86, 64, { turn: -12 }) +
  block(x - 74, y - 70, 148, 70, 12, colour) +
  block(x - 80, y - 78, 160, 20, 8, gold) + star(x, y - 30, 15, white)
const basket = (x, y) => shadow(x, y, 70) + bead(x - 26, y - 60, 22, '#ff9fa8') + bead(x + 22, y - 62, 24, '#8fcbff') +
  solid(rounded(12, [x - 70, y - 60], [x + 70, y - 60], [x + 56, y], [x - 56, y]), '#e8b57e',
    stroke(several(3, i => `M${x - 70} ${y - 45 + i * 15}h140`), '#c98f58', 3))

// Each thing is [its drawing, x and y of the game's table].
const rooms = [
  { back: walls(1024, 614, 290, '#ffe0c2') + nightWindow(380, 210) + frame(800, 130) + clock(110, 90) + rug(620, 510, { w: 500 }),
    things: [[plant(232, 340, { size: 1.5 }), 232, 278], [sofa(636, 384, { size: 0.85 }), 636.5, 304],
      [chest(255, 540, '#55b4fa', 'teddy-bear'), 255, 481],
      [chair(878, 470, { size: 0.85 }), 878.5, 387.5]] },
  { back: walls(1024, 614, 280, '#ffe2b0', { paper: 'dots', tiled: 190 }) + nightWindow(640, 180) + stove(440, 310) + pot(440, 182) +
      shelf(230, 110, { on: jar(-50, 0) + jar(0, 0, { colour: '#ffc94a' }) + jar(50, 0, { colour: '#9bdc8c' }) }) +
        rug(620, 510, { colour: '#bfe8d0' }),
    things: [[fridge(819, 340, { size: 0.9 }), 819, 233.5], [plant(80, 400, { size: 1.3 }), 80, 341],
      [counter(305, 520, { size: 0.9 }), 305.5, 455.5], [basket(900, 520) + icon('red-apple', 900, 450, 48), 863.5, 464.5]] },
  { back: walls(1024, 614, 256, '#d9d2fa', { paper: 'dots' }) + nightWindow(660, 190) + frame(110, 110) +
    rug(620, 510, { colour: '#ffe08a' }),
    things: [[bed(336, 340, { size: 0.9 }), 336.5, 265], [counter(920, 320, { doors: 2, colour: '#ffb3c7' }) + books(920, 196), 880.5, 211.5],
      [chest(105, 520, '#ff8fb5', 'kite'), 105.5, 460.5], [icon('soccer-ball', 200, 510, 60), 105.5, 460.5]] },
  { back: walls(1024, 614, 246, '#bfe8f5', { paper: 'dots', tiled: 120, ground: '#c9d8f2' }) + nightWindow(330, 170) +
    mirror(70, 110, { size: 0.7 }) +
      towelRail(790, 110, { colour: '#ffd166' }) + toilet(920, 290, { size: 0.9 }) + rug(620, 510, { colour: '#ffe08a' }),
    things: [[basin(90, 350, { size: 0.85 }), 103.5, 278], [tub(517, 310, { size: 0.85 }), 517, 241.5],
      [shadow(880, 498, 36) + icon('bucket', 880, 462, 80), 768, 454.5], [basket(128, 570), 128, 476.5]] },
]
const ceilingLamp = lamp(512, 0, { size: 0.8 })
export const litRoom = i => rooms[i].back + disc(512, 70, 200, glow('#fff6c4')) + ceilingLamp +
  rooms[i].things.map(([drawing]) => drawing).join('')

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
