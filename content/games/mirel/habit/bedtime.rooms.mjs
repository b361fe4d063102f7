// Where the friends sleep. Each has a `room` that gets dark, the night that is `seen` in its window, and a `lamp` around the origin,
// which is drawn on or off.
import {
  block, books, box, bunting, counter, disc, down, egg, frame, icon, lilyPad, moon, place, posy, reeds, rod, rounded, rows, rug, shade,
  shadow, shape, skies, slab, solid, starOutline, stroke, walls, wood,
} from '../../../kit.mjs'
import { bulb, lampFace } from '../../../kit/things/lamps.mjs'

const milk = '#fffaf4'

const night = (x, y, w, h, round = 24) => ({
  sash: block(x - w / 2 - 12, y - h / 2 - 12, w + 24, h + 28, round + 10, milk),
  sky: box(x - w / 2, y - h / 2, w, h, round, down(...skies.night)) + moon(x - w * 0.22, y + h * 0.14, 22),
})
const pole = (x, top, floor) => shadow(x, floor, 46) + rod(`M${x} ${top}V${floor - 10}`, wood, 12) + block(x - 36, floor - 18, 72, 18, 9, wood)
const painted = (outline, colour, isOn, ...marks) => solid(outline, isOn ? colour : shade(colour, 0.9), ...isOn ? marks : [])
const toy = (name, x, floor, size) => shadow(x, floor, size * 0.42) + icon(name, x, floor - size * 0.44, size)

const easel = (x, y) => place(shadow(0, 0, 70) + rod('M-50 0L-8 -190M50 0L8 -190', wood, 11) + block(-62, -166, 124, 104, 10, milk) +
  icon('tropical-fish', 0, -116, 76) + block(-70, -66, 140, 12, 6, wood), x, y)
const studioNight = night(236, 150, 190, 130)
export const studio = {
  room: walls(1024, 614, 410, '#e0d6ff') + studioNight.sash + rug(519, 540, { w: 620, colour: '#ffe9a8' }) + easel(120, 490) +
    frame(760, 150, { shows: icon('artist-palette', 0, 0, 52) }) + pole(938, 240, 480) + toy('yarn', 850, 570, 80),
  seen: studioNight.sky,
  lamp: isOn => bulb(egg(0, 24, 44, 42), isOn) + lampFace(0, 28, isOn, 0.72) +
    painted(rounded(12, [-36, -72], [36, -72], [68, 2], [-68, 2]), '#9a7bf0', isOn,
      rows([[-30, -20], [4, -44], [34, -18]], (x, y) => disc(x, y, 8, milk))),
}

const burrowNight = night(124, 210, 160, 160, 80)
export const burrow = {
  room: walls(1024, 614, 410, '#c9f0e4', { paper: 'dots' }) + burrowNight.sash + rug(440, 540, { w: 620, colour: '#ffd3df' }) +
    stroke('M864 0V70', '#6fbf73', 6) + counter(850, 470, { colour: '#ffc4cf' }) + posy(790, 346, 1.5) + books(900, 346) +
    frame(690, 220, { shows: icon('carrot', 0, 0, 50) }) + toy('teddy-bear', 90, 540, 110),
  seen: burrowNight.sky,
  lamp: isOn => bulb(egg(0, 28, 44, 42), isOn) + lampFace(0, 32, isOn, 0.72) +
    painted('M-68 12Q-66 -62 0 -62T68 12Q44 16 28 -6Q0 18 -28 -6Q-44 16 -68 12Z', '#ff8fb5', isOn) +
    painted(egg(0, -62, 22, 11), '#6fbf73', isOn),
}

const cabinNight = night(620, 130, 110, 110, 55)
export const cabin = {
  room: walls(1024, 614, 410, '#c4e0f7') + cabinNight.sash + icon('ring-buoy', 790, 64, 84) + rug(780, 530, { w: 480, colour: '#ffd9c7' }) +
    pole(477, 280, 480) + toy('sailboat', 500, 590, 90),
  seen: cabinNight.sky,
  lamp: isOn => bulb(slab(-42, -32, 42, 44, 16), isOn) + lampFace(0, 2, isOn, 0.75) +
    painted('M-56 -28Q-40 -72 0 -72T56 -28Z', '#f4675f', isOn, stroke('M0 -76V-26', milk, 16)) +
    painted(slab(-50, 40, 50, 60, 9), '#f4675f', isOn),
}

/** Wobin's corner lies over Hulm's room, and his tent over him. */
export const nook = {
  room: shape('M0 0H400V410H0Z', down('#fff6dc', '#ffe6ae')) + shape('M0 410H400L420 614H0Z', down('#cfe8b4', '#dff2c9')) +
    block(-8, 394, 408, 20, 0, milk) + bunting([0, 110], [400, 100], 24) + block(388, -10, 20, 428, 6, wood) +
    rug(250, 520, { w: 320, colour: '#ffc98f' }) + pole(58, 390, 500) + toy('cheese-wedge', 90, 590, 70) +
    shape(rounded(20, [256, 150], [400, 500], [112, 500]), '#d9803f'),
  front: rod('M256 112V170', wood, 8) + solid(rounded(5, [260, 112], [304, 126], [260, 142]), '#ff7d8e') + rows([false, true], flip => place(
    solid('M0 150L-150 500Q-128 512 -104 502Q-118 430 -96 400Q-84 270 0 226Z', '#ffa65c', stroke('M-160 470H-90', milk, 10)),
    256, 0, { flip })),
  lamp: isOn => bulb(egg(0, 8, 42, 44), isOn) + lampFace(0, 12, isOn, 0.7) +
    painted('M-48 -14Q-44 -54 0 -54T48 -14Q0 -26 -48 -14Z', '#c98a55', isOn) + painted(slab(-5, -68, 5, -50, 4), '#c98a55', isOn),
}

const pondNight = night(840, 150, 200, 150)
export const pondHouse = {
  room: walls(1024, 614, 410, '#d8f2bd', { paper: 'dots', ground: '#e8d2a8' }) + pondNight.sash + rug(610, 540, { w: 640, colour: '#b4e4f7' }) +
    lilyPad(350, 550, 1.6) + counter(96, 470, { doors: 2, colour: '#ffd98f' }) + reeds(950, 470, 2.4) + reeds(900, 460, 1.7) +
    frame(340, 190, { shows: icon('lotus', 0, 0, 52) }) + toy('umbrella', 110, 590, 100),
  seen: pondNight.sky,
  lamp: isOn => bulb('M0 -66Q62 -10 50 26Q40 58 0 58T-50 26Q-62 -10 0 -66Z', isOn) + lampFace(0, 6, isOn, 0.78) +
    rows([false, true], flip => place(painted('M0 74Q-66 76 -72 14Q-24 28 0 74Z', '#ff9fc2', isOn), 0, 0, { flip })),
}

const atticNight = night(890, 210, 160, 150, 70)
export const attic = {
  room: walls(1024, 614, 420, '#ffdfc4', { paper: 'bricks' }) + rod('M-20 130L200 -20M1044 130L824 -20', wood, 30) + atticNight.sash +
    rug(566, 548, { w: 620, colour: '#bfe8d9' }) + counter(177, 486, { doors: 2, colour: '#9fdcc8' }) + toy('telescope', 890, 500, 150) +
    toy('rocket', 90, 590, 84),
  seen: atticNight.sky,
  lamp: isOn => painted(slab(-34, 52, 34, 76, 10), '#2fbf8f', isOn) + painted(slab(-7, 20, 7, 56, 3), '#2fbf8f', isOn) +
    bulb(starOutline(0, 0, 78, 0.564, 12), isOn) +
    lampFace(0, -2, isOn, 0.75),
}
