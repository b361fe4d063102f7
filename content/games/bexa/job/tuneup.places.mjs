// The bus clinic: its hall, the lift, what lies under a bonnet, and the yard where buses are washed.
import {
  around, bead, block, both, box, bush, chequeredFloor, cloud, cream, disc, down, egg, glow, gold, icon, lighter, oval, place, posed,
  posy, rainbow, rod, rounded, rows, several, shade, shadow, shape, shelf, sky, slab, solid, spares, stroke, tool, toolBoard, town, tree,
  tyres, white, within, wood,
} from '../../../kit.mjs'
import { duck, lather } from '../../../kit/things/washing.mjs'

const { chrome, iron, red } = spares, girderPaint = '#ff8f6b', hose = '#ff9f80'

// ---- indoors
const girder = block(-10, 8, 1044, 12, 0, girderPaint) + stroke(`M-20 18${several(14, () => 'l40 44l40 -44')}`, girderPaint, 8) +
  block(-10, 58, 1044, 14, 0, girderPaint)
const shed = (floor, paint) => box(0, 0, 1024, floor, 0, down(shade(paint, 0.15), lighter(paint, 0.35))) +
  stroke(several(26, i => `M${i * 40 + 12} 0V${floor}`), white, 12, 0.14) + box(0, floor - 84, 1024, 84, 0, shade(paint, 0.4)) +
  spares.chequers(0, floor - 104, 74, 2, 14) + chequeredFloor(floor, ['#f6e6d2', '#e8c9b4']) +
  block(-8, floor - 10, 1040, 14, 0, cream) + girder
const workLamp = x => shape(`M${x - 34} 118L${x - 130} 400H${x + 130}L${x + 34} 118Z`, '#fffbd8', { see: 0.2 }) + stroke(`M${x} 70v24`, iron, 5) +
  bead(x, 120, 14, '#fff3a8') + solid(slab(x - 42, 88, x + 42, 120, 34, 3), gold)
const dial = (x, y, r) => place(solid(egg(0, 0, r), gold) + disc(0, 0, r * 0.76, white) +
  stroke(`M${-r * 0.5} ${r * 0.1}a${r / 2} ${r / 2} 0 0 1 ${r} 0`, '#8fd36a', r * 0.16) +
  stroke(`M0 ${r * 0.2}l${r * 0.3} ${-r / 2}`, red, 4), x, y)
const reel = (x, y, colour) => place(solid(egg(0, 0, 52), cream) + rows([40, 28], r => rod(egg(0, 0, r), colour, 10)) + spares.nut(17, chrome) +
  rod('M0 0L30 30', iron, 7) + bead(30, 30, 8, gold), x, y)
const tyreRack = (x, y) => rows([[-62, gold], [0, red], [62, '#55b4fa']], (dx, hub) => place(spares.tyre(31, hub), x + dx, y - 31)) +
  shelf(x, y, { w: 210 })
const gateway = slab(40, 132, 330, 426, 40, 0)
const openDoor = within(gateway, place(town(1024, 614), -60, 66, { size: 0.7 }) + box(30, 120, 310, 84, 0, down('#fff3dc', '#f3dcb8')) +
  stroke('M30 152H340M30 170H340M30 188H340', '#e3c294', 3) + block(30, 198, 310, 14, 0, girderPaint)) +
  rod('M40 424V172Q40 132 80 132H290Q330 132 330 172V424', gold, 18)
const pulseSign = (x, y) => place(solid(slab(-130, -44, 130, 44, 44), cream) + stroke('M-104 4h44l14 -28l20 52l14 -24H20', '#ff6f8a', 8) +
  icon('bus', 68, -4, 70), x, y)
export const hall = shed(430, '#7fb8f0') + openDoor + workLamp(560) + workLamp(900) + pulseSign(730, 134) + reel(420, 196, '#6cd06a') +
  rod('M458 206V280Q458 310 432 300', '#6cd06a', 9) + spares.chest(440, 452, 0.85) + tyreRack(930, 262) +
  spares.drum(984, 462, 0.8, '#5cc9a8') +
  tyres(990, 650, { size: 1.2 })
export const turntable = oval(725, 518, 282, 42, '#7f6fd0') + oval(725, 508, 282, 42, '#b9a8f5') +
  oval(725, 508, 252, 31, '#d9ceff', { line: white, width: 4 }) +
  several(9, i => bead(725 + 266 * Math.cos((i + 1) * Math.PI / 10), 510 + 37 * Math.sin((i + 1) * Math.PI / 10), 5, gold)) +
  rod('M400 556Q450 600 500 576T560 548', '#9a7bf0', 8)

const liftPost = x => shadow(x, 474, 60) + solid(slab(x - 24, 96, x + 24, 468, 12), red, stroke(`M${x} 130V440`, shade(red, 0.6), 10)) +
  block(x - 46, 456, 92, 20, 7, iron) + place(spares.beacon(), x, 92, { size: 0.7 })
export const onTheLift = shed(400, '#b9a0f0') + workLamp(400) + workLamp(640) + toolBoard(50, 200, { size: 0.7 }) +
  spares.chest(50, 430, 0.75, '#5cc9a8') +
  shadow(560, 480, 420) + liftPost(150) + liftPost(970) + rod('M150 430H250M970 430H700', gold, 24) +
  solid(slab(150, 464, 970, 486, 8), gold, spares.warning(140, 464, 840, 22)) + dial(150, 250, 26)

// ---- under the bonnet
/** The bus's nose from above: the raised lid, the wings with their lamps, and the well between them. */
const bonnet = colour => box(0, 0, 1024, 614, 0, down(lighter(colour, 0.3), colour)) + solid(slab(60, -40, 964, 56, 40), shade(colour, 0.25)) +
  solid(slab(26, 76, 998, 600, 70), '#9fa6dc', stroke(several(13, i => `M${i * 76 + 56} 80V600`), '#949bd4', 16),
    disc(512, 330, 440, glow('#e6e8ff')), box(0, 76, 1024, 26, 0, '#4b3a63', { see: 0.16 })) +
  rod('M250 44V92M774 44V92', chrome, 16) + rod('M40 170Q200 110 380 140T700 120T990 150', '#ff8fb0', 6) +
  rod('M40 186Q220 140 380 156T700 140T990 128', '#6fd8c0', 6)
const nose = solid(slab(110, 580, 914, 640, 26), chrome, stroke(several(19, i => `M${188 + i * 36} 596v30`), iron, 9)) +
  rows([44, 980], x => solid(egg(x, 596, 62), chrome) + bead(x, 596, 46, '#fff08a'))
const ribbed = (d, colour, width) => rod(d, colour, width) +
  stroke(d, shade(colour, 0.3), width).replace('stroke-linecap="round"', 'stroke-dasharray="3 13"')
const battery = (x, y) => place(both(s => block(s * 44 - 13, -84, 26, 26, 6, s < 0 ? red : '#55b4fa')) +
  solid(slab(-78, -62, 78, 62, 16), '#6cd06a', box(-80, -64, 160, 26, 0, '#3fa85a')) + disc(0, 12, 40, cream) +
  icon('high-voltage', 0, 12, 60) +
  stroke('M-66 -20h16M-58 -28v16M50 -20h16', white, 5), x, y)
const radiator = (x, y) => place(block(-22, -190, 44, 26, 8, gold) + solid(slab(-92, -170, 92, 170, 30), '#6cbcf5',
  stroke(several(11, i => `M-70 ${i * 28 - 140}H70`), '#a8dcff', 9)) + solid(egg(0, 0, 80), cream) + disc(0, 0, 68, '#5a8fd8') +
  around(5, solid('M0 0Q-34 -40 -12 -62Q34 -66 0 0Z', '#ffe08a')) + bead(0, 0, 15, red), x, y)
const washerTank = (x, y) => place(block(-16, -56, 32, 20, 6, '#55b4fa') +
  solid(slab(-56, -40, 56, 40, 20), '#f4fbff', shape('M-60 -4q15 -12 30 0t30 0t30 0t30 0V50H-60Z', '#8fdcf5'), disc(-16, 18, 6, white)), x, y)
const airFilter = (x, y) => place(solid(egg(0, 0, 52), '#ff9fc4') + around(16, stroke('M0 -26V-43', white, 5)) + spares.nut(17), x, y)
export const engineBay = bonnet('#ffc229') + ribbed('M200 210H420M700 330H820M690 514H880V440', hose, 32) +
  rod('M146 280Q120 240 160 220M234 280Q280 250 330 330', red, 8) + rod('M190 520H400', '#8fdcf5', 12) + airFilter(200, 200) +
  battery(190, 366) +
  washerTank(190, 516) + radiator(890, 300) + place(spares.engine('#7fdcc0'), 540, 366, { size: 1.1 }) + dial(770, 514, 32) + nose
export const oilBay = bonnet('#22b8b0') + ribbed('M440 540H800M890 440V480', hose, 32) + radiator(890, 280) + battery(860, 526) +
  place(spares.engine('#7fdcc0'), 280, 480, { size: 0.95 }) +
  solid(rounded(8, [296, 296], [424, 296], [376, 350], [376, 380], [344, 380], [344, 350]), '#ff8a4c') +
  oval(360, 297, 62, 13, '#c9622f', { line: '#ffb07a', width: 5 }) +
  solid(slab(510, 440, 750, 572, 20), '#b98cf5') + dial(574, 508, 38) + airFilter(684, 510) + block(490, 428, 280, 24, 10, chrome) + nose

// ---- the yard
const fenceBoards = several(19, i => solid(slab(i * 56 - 14, 246 + i % 2 * 10, i * 56 + 38, 440, 26, 0), i % 2 ? '#ffe6c4' : '#ffdcb0'))
const rags = stroke('M-10 120Q170 190 350 130', cream, 4) + rod('M350 124V440', wood, 12) +
  rows([[60, 176, '#ff9fc4', 10], [160, 192, '#ffe08a', 0], [264, 186, '#8fdcc4', -9]], (x, y, colour, turn) =>
    place(tool('towel', colour), x, y, { size: 0.7, turn }))
export const washYard = sky(1024, 440) + cloud(480, 120, 0.6) + rainbow(700, 330, 290, 0.4) + tree(60, 360, 2.6) + tree(960, 380, 2.4, '#7fd06a') +
  fenceBoards + box(0, 430, 1024, 184, 0, down('#a2df66', '#7fce54')) + rows([30, 230, 860], x => bush(x, 444, 1.1, { dots: white })) + rags +
  solid(rounded(40, [290, 452], [900, 452], [1010, 640], [170, 640]), '#d9dcf5',
    stroke('M230 520H960M440 452L400 620M750 452L790 620', '#c3c7e6', 4)) +
  oval(590, 540, 290, 36, '#9fdcfa') + oval(590, 540, 250, 26, 'none', { line: '#d6f3ff', width: 4 }) +
  rod('M900 70Q990 30 1000 160V400', '#4fb85a', 20) + rod('M950 470L976 410L1010 470', iron, 9) + reel(976, 410, '#4fb85a') +
  shadow(130, 560, 90) + solid(slab(60, 470, 200, 560, 10, 30), '#ff9f8a', stroke('M56 496H204M56 534H204', cream, 7)) +
  lather(104, 466, 0.8) + lather(160, 462, 0.7, 1) + place(posed(duck), 134, 462, { size: 0.55 }) + posy(30, 604, 1.5) +
  shadow(900, 596, 70) + solid(rounded(10, [826, 526], [960, 526], [944, 596], [842, 596]), '#55b4fa') +
  oval(893, 526, 67, 13, '#e6f7ff', { line: '#8fcbff', width: 6 })
