// Each friend has a home of its own, and here a morning's rooms are furnished from it. A home tells:
//   colour, quilt, timber, china   of cloths, of the blanket, of woodwork, and of basin and toilet
//   shell(floor)                   an empty room whose floor begins there
//   trim(outline), pane            what frames its windows and mirrors, and the outline of a small window
//   motif(x, y, r), weave(w, h)    the pattern of its cloths
//   pelmet, table, land(sun)       at their places: over the bedroom's window, at breakfast, and all that is outside, behind which `sun` stands
//   doorstep                       what the friend stands on outside, where `land` has no ground
//   headboard, stand(w, h), pride, hearth, tank, trinkets, house
//                                  what stands on the origin; `pride` is its finest piece, `tank` the toilet's
//   hung, rug                      what lies around the origin; the rug is seen from above, 400 points across
import {
  blob, block, box, down, egg, lighter, oval, place, rod, rows, shade, shadow, shape, shelf, slab, solid, steel, stroke, sun, tap,
  towelRail, within,
} from '../../../kit.mjs'
import attic from './morning.attic.mjs'
import cabin from './morning.cabin.mjs'
import carrot from './morning.carrot.mjs'
import hole from './morning.hole.mjs'
import pond from './morning.pond.mjs'
import ship from './morning.ship.mjs'
import tree from './morning.tree.mjs'
import wagon from './morning.wagon.mjs'

const homes = { mirel: carrot, sisel: attic, dabu: cabin, gavi: pond, fennic: tree, hulm: ship, wobin: hole, kukku: wagon }
const glass = down('#f6fdff', '#cfeeff')

function roomsOf({
  colour, timber, china, shell, trim, pane, motif, land, doorstep = '', house, headboard, stand, pride, hearth, hung, trinkets, rug,
}) {
  const window = (x, y, size = 1) =>
    place(within(pane, place(land(sun(600, 190, 56)), -190, -108, { size: 0.36 })) + trim(pane), x, y, { size })
  const mirror = (x, y) => place(shape(egg(0, 0, 62, 78), glass) + stroke('M-32 -10L2 -46M-26 14L18 -32', '#ffffff', 7, 0.8) +
    trim(egg(0, 0, 62, 78)), x, y)
  const mat = (x, y, w) => `<g transform="translate(${x} ${y}) scale(${w / 400} ${w / 1700})">${rug}</g>`
  const standWith = (x, y, w, h, on = '') => place(stand(w, h) + place(on, 0, 2 - h), x, y)
  const bowl = tap(20, -30) + solid('M-64 -40H64Q58 0 24 0H-24Q-58 0 -64 -40Z', lighter(colour, 0.3), motif(0, -18, 10)) +
    block(-70, -48, 140, 15, 7, china)
  const pair = (a, b) => place(trinkets[a], -38, 0, { size: 0.9 }) + place(trinkets[b], 40, 0, { size: 0.9 })
  const bigPane = slab(226, 90, 798, 374, 12), bigMirror = blob(290, 24, 750, { x: 512, up: 0.66 })
  const windowFrame = within(bigPane, place(land(sun(512, 200, 76)), 220, 70, { size: 0.57 })) + trim(bigPane) +
    block(196, 368, 632, 22, 11, timber)
  return {
    windowFrame,
    bedroom: shell(590) + windowFrame + mat(522, 728, 760) + place(hung[0], 84, 330, { size: 0.85 }) +
      place(hung[1], 944, 300, { size: 0.85 }) + standWith(120, 650, 170, 130, pair(0, 1)) + standWith(752, 684, 116, 124) +
      place(pride, 922, 690, { size: 1.05 }) + place(trinkets[2], 800, 766),
    washroom: shell(560) + window(134, 216) + rod('M969 65Q1004 70 1004 130V480', steel, 16) + place(hung[0], 134, 390, { size: 0.8 }) +
      shelf(892, 352, { w: 160, on: pair(1, 2) }),
    washstand: box(0, 468, 1024, 130, 0, down(lighter(timber, 0.45), lighter(timber, 0.7))) + block(-8, 460, 1040, 14, 0, timber) +
      box(0, 590, 1024, 24, 0, down(lighter(colour, 0.2), colour)) + rows([64, 192, 320, 448, 576, 704, 832, 960], x => motif(x, 602, 8)) +
      shape(egg(490, 530, 180, 44), china) + within(egg(490, 530, 180, 44), oval(490, 546, 166, 40, down('#8fdcff', '#bdeeff')) +
        stroke('M400 538q20 -7 40 0M520 548q24 -8 48 0', '#ffffff', 4, 0.8)) + trim(egg(490, 530, 180, 44)) +
      oval(779, 574, 84, 16, shade(colour, 0.2)) + oval(779, 568, 86, 17, lighter(colour, 0.45)) +
      shadow(936, 536, 44) + place(trinkets[0], 936, 536, { size: 1.15 }),
    kitchen: shell(366) + place(hearth, 176, 388) + window(836, 176, 0.9) + place(hung[0], 676, 170, { size: 0.85 }) +
      place(hung[1], 352, 170, { size: 0.75 }) + standWith(846, 410, 240, 96, pair(0, 2)) + place(headboard, 512, 380, { size: 0.8 }),
    washCorner: shell(470) + mat(430, 556, 440) + mirror(150, 216) + standWith(150, 530, 140, 130, bowl) + place(hung[1], 880, 190) +
      towelRail(880, 310, { colour, size: 1.05 }) + solid(blob(88, 104, 318, { x: 659, up: 0.8, low: 0.7 }), lighter(colour, 0.6)) +
      standWith(742, 596, 320, 100) + solid(slab(574, 482, 910, 504, 11), china) +
      shadow(966, 596, 40) + place(trinkets[1], 966, 596, { size: 1.2 }),
    atTheMirror: shell(600) + shape(bigMirror, glass) + stroke('M280 230L380 110M290 280L330 232', '#ffffff', 14, 0.8) + trim(bigMirror) +
      shelf(908, 389, { w: 190 }) + shelf(124, 389, { w: 170, on: pair(2, 0) }) + place(hung[0], 128, 210),
    lavatory: shell(430) + mat(492, 506, 400) + solid(slab(204, 216, 316, 262, 16), colour) + rod('M208 253H314', steel, 9) +
      window(722, 170, 0.85) + standWith(712, 480, 124, 100, bowl) + place(pride, 900, 520, { size: 1.1 }),
    byTheCistern: shell(500) + window(450, 190) + place(hung[1], 270, 170, { size: 0.9 }),
    onTheCistern: place(pair(1, 0), 780, 228, { size: 1.25 }),
    outside: land(sun(150, 110, 44)) + place(house, 812, 486) + doorstep,
  }
}

/** The friend at home: the routines take their rooms and patterns from `home`. */
export const atHome = who => ({ ...who, colour: homes[who.name].colour, home: { ...homes[who.name], ...roomsOf(homes[who.name]) } })
