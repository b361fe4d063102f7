// Six places to sleep in: each a `room` that gets dark, the night that is `behind` it or `seen` in its window, perhaps a `prop` in front,
// and a `lamp` that is drawn on or off. A lamp lies where the game takes the touch that puts it out.
import {
  bead, bench, block, box, bunting, clock, counter, disc, down, egg, fir, flag, foliage, frame, greens, hill, house, icon, lawn, moon,
  mushroom, oval, place, posy, rod, rounded, rows, rug, several, shade, shadow, shape, shelf, signpost, skies, sky, skyline, slab, solid,
  star, stars, steel, stroke, tyres, walls, wood,
} from '../../../kit.mjs'
import { bulb, halo, lampFace, light } from '../../../kit/things/lamps.mjs'

const milk = '#fffaf4', post = '#8d87ad'

const nightSky = (x, y) => sky(1024, 614, skies.night) + stars(1024, 400, 46) + moon(x, y, 40)
/** A window through which the sky is seen, drawn over the wall. */
const nightWindow = (x, y, w, h) => place(box(-w / 2, -h / 2, w, h, 22, down(...skies.night)) + moon(-w * 0.2, -h * 0.2, 22) +
  rows([[0.24, -0.28], [0.3, 0.2], [-0.26, 0.28]], (dx, dy) => star(dx * w, dy * h, 6, light)), x, y)
const sash = (x, y, w, h) => block(x - w / 2 - 12, y - h / 2 - 12, w + 24, h + 28, 30, milk)

const beam = (d, isOn) => isOn ? shape(d, light, { see: 0.13 }) : ''

const pendant = (x, colour, shadeOutline) => isOn => beam(`M${x - 56} 104H${x + 56}L${x + 250} 500Q${x} 560 ${x - 250} 500Z`, isOn) +
  halo(x, 116, 104, isOn) + stroke(`M${x} 2V60`, post, 5) + bulb(egg(x, 116, 38, 35), isOn) +
  place(solid(shadeOutline, isOn ? colour : shade(colour, 0.9)), x, 98) + lampFace(x, 120, isOn)

const lantern = (x, y, size, colour, isOn) => halo(x, y, 118 * size, isOn) + place(stroke('M-20 -56Q0 -100 20 -56', post, 6) +
  bulb(rounded(18, [-44, -40], [44, -40], [36, 42], [-36, 42]), isOn) + solid('M-54 -36Q-40 -66 0 -66T54 -36Z', colour) +
  block(-42, 38, 84, 18, 8, colour) + lampFace(0, -2, isOn, 0.75), x, y, { size })
const flowerBox = (x, y) => several(4, i => posy(x - 75 + i * 50, y - 34, 1.25, i)) + block(x - 110, y - 42, 220, 44, 12, wood)
const tent = (x, y) => place(shadow(0, 0, 116) + solid(rounded(14, [0, -156], [112, 0], [-112, 0]), '#ffb85e') +
  shape('M0 -104Q14 -40 50 0H-50Q-14 -40 0 -104Z', '#a8625e') + place(flag('#ff7b6b'), 0, -148), x, y)
const toyBlock = (x, y, colour) => block(x - 24, y - 48, 48, 48, 9, colour) + star(x, y - 25, 12, milk)

export const depot = {
  room: walls(1024, 614, 400, '#b4dcf5', { paper: 'bricks', ground: '#d9cfec' }) + sash(170, 230, 190, 150) +
    clock(850, 160, { size: 1.1, hour: 9 }) + signpost(930, 440, 1.7) + tyres(800, 440) + bench(130, 450, 1.7) +
    rug(490, 520, { w: 620, colour: '#ffb9c9' }) +
    icon('teddy-bear', 130, 380, 84),
  seen: nightWindow(170, 230, 190, 150),
  lamp: pendant(486, '#ff8a4c', 'M-46 0Q-42 -50 0 -50T46 0Z'),
}

export const fireStation = {
  room: walls(1024, 614, 410, '#ffcfc0', { paper: 'bricks', ground: '#e8d2b8' }) + sash(850, 220, 170, 160) +
    shadow(84, 470, 50) + rod('M84 -10V462', '#ffcb3d', 16) + oval(84, 466, 46, 11, '#ff8f7a') +
    shelf(230, 190, { w: 190, on: rows([-46, 46], x => icon('rescue-workers-helmet', x, -30, 76)) }) +
    bead(210, 310, 54, milk) + rows([42, 29, 16], r => disc(210, 310, r, 'none', { line: '#ff7b6b', width: 9 })) +
    shadow(920, 468, 40) + icon('fire-extinguisher', 920, 414, 120) + rug(490, 530, { w: 640, colour: '#ffe08a' }),
  seen: nightWindow(850, 220, 170, 160),
  lamp: pendant(508, '#f7655a', rounded(12, [-24, -52], [24, -52], [47, 0], [-47, 0])),
}

export const rooftop = {
  behind: nightSky(170, 170),
  room: skyline(1024, 420, { tall: 190, colours: ['#7f7fc9', '#9484cf', '#6f86c9'], lights: light }) +
    box(0, 404, 1024, 210, 0, down('#c4c0e6', '#a9add0')) + block(-8, 384, 1040, 34, 0, '#e6e0f5') +
    oval(540, 500, 310, 66, '#6fcfc0') + oval(540, 500, 280, 54, 'none', { line: milk, width: 8 }) +
    rod('M90 400V250', milk, 7) +
    solid(rounded(8, [94, 248], [204, 268], [204, 290], [94, 298]), '#ff9552', stroke('M128 240v70M172 240v70', milk, 20)) +
    shadow(900, 450, 44) + rod('M900 444V110Q900 40 840 40H800', post, 14) + block(870, 430, 60, 22, 8, post),
  lamp: isOn => beam('M742 100L820 146L760 520Q520 560 300 470Z', isOn) + halo(788, 104, 100, isOn) +
    solid(egg(792, 96, 60), isOn ? '#ff9552' : '#8a628f') + bulb(egg(786, 103, 46), isOn) + lampFace(786, 100, isOn, 0.78),
  prop: flowerBox(170, 606),
}

export const station = {
  behind: nightSky(720, 130),
  room: hill(1024, 614, 330, ['#7fb8b0', '#6faf9a'], { swing: 24 }) + fir(770, 372, 1.5) + fir(700, 366, 1.1) +
    house(120, 392, 1.15, { lit: true }) + box(0, 384, 1024, 110, 0, down('#e0cdb4', '#cdb79e')) +
    several(17, i => place(block(-13, 0, 26, 52, 6, '#b9835a'), i * 64, 412, { turn: 14 })) + rod('M0 424H1024M0 450H1024', steel, 9) +
    box(0, 484, 1024, 130, 0, down('#fdeed2', '#f0d6ac')) + block(-8, 478, 1040, 20, 0, '#ffd23e') +
    shadow(918, 548, 44) + rod('M918 250V540', post, 16) + block(892, 512, 52, 36, 12, post),
  lamp: isOn => lantern(918, 204, 1.12, isOn ? '#3fb894' : '#3f6f8a', isOn),
  prop: bench(150, 590, 1.9) + shadow(740, 586, 70) + icon('luggage', 716, 540, 100) + icon('handbag', 786, 556, 64),
}

export const nursery = {
  room: walls(1024, 614, 400, '#ffdcea', { paper: 'dots' }) + sash(850, 210, 190, 160) + bunting([260, 84], [720, 84], 30, 1.1) +
    frame(330, 210, { shows: icon('lady-beetle', 0, 0, 48) }) + counter(147, 470, { doors: 2, size: 0.95, colour: '#b9dcfa' }) +
    rug(560, 510, { w: 600, colour: '#d3c4fa' }) + toyBlock(900, 520, '#7fd6a4') + toyBlock(954, 524, '#ffc75e') +
    toyBlock(926, 476, '#8fb8f5') +
    icon('teddy-bear', 110, 550, 104),
  seen: nightWindow(850, 210, 190, 160),
  lamp: isOn => halo(147, 286, 130, isOn) + bulb(slab(107, 268, 187, 352, 20, 26), isOn) +
    solid('M78 280Q84 210 147 210T216 280Q147 298 78 280Z', isOn ? '#ff6b6b' : '#8a5580',
      rows([[112, 252, 11], [152, 232, 9], [184, 262, 12]], (x, y, r) => disc(x, y, r, isOn ? milk : '#b9b4d9'))) + lampFace(147, 314, isOn),
}

export const campsite = {
  behind: nightSky(820, 140),
  room: hill(1024, 614, 350, ['#7fb8b0', '#6faf9a'], { swing: 26 }) +
    rows([[700, 1.5], [780, 1.9], [980, 2.2], [360, 1.3]], (x, size) => fir(x, 410, size)) +
    hill(1024, 614, 410, greens.near, { swing: 10 }) + tent(890, 452) + lawn(16, { y: 450, w: 1024, h: 150 }) +
    solid('M-10 520Q24 400 14 90H70Q62 400 100 520Q44 534 -10 520Z', '#b9835a') + rod('M54 190Q130 150 250 160', '#b9835a', 20) +
    foliage([[20, 70, 90], [130, 70, 70], [220, 96, 48], [270, 140, 26]], '#5cc24f') + mushroom(130, 560, 1.4) + mushroom(176, 572, 0.9),
  lamp: isOn => lantern(170, 284, 1.45, isOn ? '#ff8a4c' : '#8a5f80', isOn),
  prop: shadow(890, 578, 90) + icon('wood', 850, 540, 100) + icon('backpack', 944, 532, 104),
}
