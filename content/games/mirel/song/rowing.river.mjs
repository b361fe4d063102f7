// The river of two screens, with its banks and islands, the boat, and whom it meets there.
import {
  again, alive, arms, bench, block, blossom, both, box, disc, down, egg, filesOf, fir, flag, friend, glow, gold, heart, hill, house, icon,
  lifeJacket, lilyPad, looking, move, oval, palm, picture, place, plump, posy, reeds, rock, rod, rounded, rows, several, shape, skeleton, solid,
  standing, star, stroke, sway, thing, together, tree, white, withPart,
} from '../../../kit.mjs'
import { pufferfish } from './rowing.creatures.mjs'
import { footbridge, largeCard, ripples, stream, waterMill, willow } from './rowing.scenes.mjs'
import { kidAs } from './songs.pack.mjs'

const wake = (y, r) => oval(0, y, r, r / 6, white, { see: 0.55 })
const hull = wake(16, 132) + solid('M-124 -62Q0 -36 132 -68Q112 20 50 22H-66Q-116 14 -124 -62Z', '#f4674f',
  stroke('M-130 -52Q0 -26 136 -58', '#fff6e3', 14), star(76, -12, 13, gold))
const oar = rod('M0 -70L-52 10', '#c98f58', 9) + place(plump(egg(0, 0, 14, 28), '#e8b57e'), -60, 22, { turn: 32 })
export const afloat = figure => withPart(withPart(withPart(figure, 'lifeJacket', { shows: lifeJacket, under: 'armL' }),
  'boat', { on: 'all', shows: hull, under: 'armL' }), 'oar', { at: [0, -70], on: 'all', shows: oar })
export const rower = afloat(kidAs('fox', { sits: true }))

const rocking = { all: { turn: sway(-2), lift: sway(0, 4) } }
const rowing = move(0.8, rocking, { oar: { turn: sway(-40, 16) }, body: { turn: sway(6, -6) }, armL: { turn: sway(-50, -20) },
  armR: { turn: sway(10, 50) } })
const armsUp = length => move(length, looking('happy', 'open', 'happy'), rocking, arms(again(2, 60, 110)))

export const swimmers = ['chick', 'pig', 'cat', 'dog', 'mouse', 'koala']
const colours = ['#ff8fb5', '#4f9ff2', '#ffb02e', '#3cc98a', '#a98cf0', '#f4674f']
const swimRing = colour => wake(-14, 104) + solid('M-84 -52Q0 -34 84 -52Q100 -10 0 -6Q-100 -10 -84 -52Z', colour,
  both(s => box(s * 44 - 11, -60, 22, 60, 0, white)))
const swimmer = (name, i) => withPart(friend(name, { sits: true }), 'ring',
  { on: 'all', shows: place(swimRing(colours[i]), 0, 10), under: 'armL' })

// Crocodile and pufferfish look to the left.
const crocodile = alive({
  tail: [solid(rounded(8, [30, 18], [44, -8], [88, -12], [64, 18]), '#4fb86a'), 40, 12],
  body: wake(22, 80) + several(3, i => plump(rounded(3, [14 + i * 14, -8], [22 + i * 14, -26 + i * 4], [30 + i * 14, -4]), '#2f9858')) +
    solid('M-72 4Q-74 -14 -40 -12Q-36 -42 -10 -40Q14 -40 16 -14Q60 -14 58 20H-56Q-72 20 -72 4Z', '#5fc874') +
      stroke('M-68 6H-14', '#2f7848', 3) +
    several(4, i => shape(`M${-62 + i * 12} 7l4 8l4 -8Z`, white)) + disc(-62, -5, 2.5, '#2f7848'),
}, { face: { at: [-14, -24], size: 0.55, apart: 18, mouth: 0, style: 'brows' } })
const puffer = alive(wake(40, 66) + pufferfish, { face: { at: [-20, -8], size: 0.58, style: 'brows' } })
const lurking = [move(1.4, looking('angry', 'sad'), rocking, { tail: { turn: sway(-10) } }),
  move(0.5, looking('wide', 'o'), { all: { lift: [0, 40, 10], size: [1, 1.3] } })]
const lotus = thing({ pads: lilyPad(-14, 8, 1.7) + lilyPad(34, 22, 1) + place(blossom(17, '#ffb9d2'), -14, -2) })
export const jetty = rows([-70, 0, 70], x => rod(`M${x} 20V56`, '#a8744c', 12)) +
  several(7, i => block(i * 26 - 92, -6, 25, 44, 4, '#e8b57e'))
const landing = thing({ glow: disc(0, -10, 130, glow('#fff6c4')),
  jetty: jetty + place(flag('#f4474f', 20), -30, 6, { size: 3 }) + star(72, -28, 22, gold) })

// Islands are round, so that the boat slides off them; they keep clear of all the game's spots.
const islands = [[300, 310, 62, 34], [1130, 326, 66, 34], [1590, 330, 70, 36]]
const shores = [[0, 0, 2048, 96], [0, 600, 2048, 614]]
const outlines = [
  ...islands.map(([x, y, rx, ry]) => Array.from({ length: 8 }, (_, i) =>
    [x + rx * Math.cos(i * Math.PI / 4), y + ry * Math.sin(i * Math.PI / 4)])),
  ...shores.map(([left, top, right, bottom]) => [[left, top], [right, top], [right, bottom], [left, bottom]]),
]
const ashore = [(x, y) => tree(x - 22, y, 0.8) + icon('tent', x + 22, y - 14, 44), (x, y) => tree(x - 12, y, 0.95, '#ffb0c8') +
  bench(x + 34, y + 8, 0.5), (x, y) => palm(x - 10, y, 1) + icon('parrot', x + 30, y - 14, 36)]
const land = box(0, 0, 2048, 106, 0, '#2f9fb8', { see: 0.22 }) + hill(2048, 96, 92, ['#ffe9b8', '#ffdf9f'], { swing: 4, waves: 14 }) +
  box(0, 0, 2048, 96, 0, '#ffe9b8') + box(0, 0, 2048, 82, 0, down('#b4e584', '#86d062')) +
  box(0, 576, 2048, 38, 0, white, { see: 0.5 }) + box(0, 584, 2048, 30, 0, '#ffe9b8') + box(0, 594, 2048, 20, 0, '#84cf62') +
  rows(islands, (x, y, rx, ry) => oval(x, y + 10, rx + 16, ry + 10, '#2f9fb8', { see: 0.25 }) +
    oval(x, y + 4, rx + 12, ry + 8, white, { see: 0.5 }) + oval(x, y, rx + 4, ry + 3, '#ffe9b8') + oval(x, y - 4, rx - 6, ry - 6, '#a2df66'))
const growth = rows([[40, willow, 0.44], [470, fir, 0.66], [520, fir, 0.76], [600, willow, 0.46], [770, willow, 0.44], [980, fir, 0.7],
    [1030, willow, 0.46], [1150, fir, 0.74], [1430, willow, 0.46], [1500, fir, 0.7], [1545, fir, 0.6], [1830, willow, 0.46],
    [2010, fir, 0.7]], (x, draw, size) => draw(x, 80, size)) +
  rows([[684, 0.42, '#ff7b6b'], [1090, 0.42, '#8f9ff0'], [1620, 0.42, '#ffa94d']], (x, size, tiles) => house(x, 82, size, { tiles })) +
  waterMill(880, 96, 0.62) + footbridge(1290, 104, 0.74) + waterMill(1730, 96, 0.62) +
  rows(islands, (x, y, rx, ry, i) => ashore[i](x, y)) + rows(islands, (x, y, rx) => reeds(x - rx + 6, y + 12, 0.5) +
    rock(x + rx - 12, y + 14, 0.5)) + rows([[150, 110, 1], [560, 116, 1.2], [596, 124, 0.8], [1010, 112, 1.1], [1440, 116, 1.2],
      [1480, 124, 0.8], [60, 572, 1.2], [700, 570, 1.3], [748, 578, 0.9], [1300, 572, 1.2], [1660, 568, 1.3]], (x, y, size) =>
      lilyPad(x, y, size)) + several(9, i => reeds(130 + i * 210, 612, 1.1) + rock(180 + i * 210, 614, 1) +
        posy(240 + i * 210, 614, 0.7, i) + reeds(300 + i * 210, 618, 0.7))
/** Light shallows, the current that leads to the landing, and fish deep below. */
const bed = box(0, 0, 2048, 614, 0, down(...stream)) + stroke('M-40 250Q260 140 560 250T1130 220T1640 230T2100 420', white, 120, 0.1) +
  stroke('M-40 400Q260 440 620 400T1180 430T1700 400T2100 520', white, 70, 0.12) +
  rows([[430, 190, 1], [760, 520, -1], [990, 330, 1], [1330, 520, 1], [1480, 170, -1], [1800, 360, 1], [180, 470, -1]], (x, y, way) =>
    place(shape('M-34 0Q-6 -17 22 -4L38 -14V14L22 4Q-6 17 -34 0Z', '#2690b5', { see: 0.28 }), x, y, { flip: way > 0 })) +
  ripples(2048, 96, 575, 90)

export const river = () => ({
  'source/2/2_bg.jpg': picture(2048, 614, bed),
  'source/2/2_bg_layer1.png': picture(2048, 614, land), 'source/2/2_bg_layer2.png': picture(2048, 614, growth),
  'source/2/1.json': { rigidBodies: [{ name: '1', polygons: outlines.map(corners =>
    corners.map(([x, y]) => ({ x: x / 2048, y: (614 - y) / 2048 }))) }] },
  'source/2/1_c.png': picture(110, 120, solid('M55 112L40 92A46 46 0 1 1 70 92Z', white), heart(55, 50, 28, '#f4476f')),
  'json/2_avatar.json': skeleton(rower, [together('stand', rocking), rowing, armsUp(0.8), armsUp(1.2), armsUp(1)], { size: 0.58, middle: 94 }),
  'json/2_bg_a.json': skeleton(crocodile, lurking), 'json/2_bg_b.json': skeleton(puffer, lurking),
  'json/2_bg_c.json': skeleton(lotus, [move(2.4, rocking)]),
  'json/2_bg_d.json': skeleton(landing, [move(1, { glow: { see: sway(0.3, 1) } })]),
  ...filesOf(swimmers, (name, i) => ({
    [`json/2_animal_${'abcdef'[i]}.json`]: skeleton(swimmer(name, i), [together('call', rocking)], { size: 0.54, middle: 112 }),
    [`card/2_${i + 1}.png`]: largeCard(standing(friend(name), 220, 400, 1.45, 'wave', 0.3), '#a8ecd8'),
  })),
})
