// The river of two screens, with its banks and islands, the boat, and whom it meets there.
import {
  again, alive, block, blossom, both, box, bush, disc, down, egg, filesOf, flag, friend, gold, heart, house, lilyPad, looking, move, oval,
  picture, place, plump, reeds, rock, rod, rounded, rows, several, shape, skeleton, solid, standing, star, stroke, sway, thing, together,
  tree, white, withPart,
} from '../../../kit.mjs'
import { pufferfish } from './rowing.creatures.mjs'
import { largeCard, ripples } from './rowing.scenes.mjs'
import { kidAs } from './songs.pack.mjs'

const wake = (y, r) => oval(0, y, r, r / 6, white, { see: 0.55 })
const hull = wake(16, 132) + solid('M-124 -62Q0 -36 132 -68Q112 20 50 22H-66Q-116 14 -124 -62Z', '#f4674f',
  stroke('M-130 -52Q0 -26 136 -58', '#fff6e3', 14), star(76, -12, 13, gold))
const oar = rod('M0 -70L-52 10', '#c98f58', 9) + place(plump(egg(0, 0, 14, 28), '#e8b57e'), -60, 22, { turn: 32 })
export const afloat = figure => withPart(withPart(figure, 'boat', { on: 'all', shows: hull, under: 'armL' }), 'oar',
  { at: [0, -70], on: 'all', shows: oar })
export const rower = afloat(kidAs('fox', { sits: true }))

const rocking = { all: { turn: sway(-2), lift: sway(0, 4) } }
const rowing = move(0.8, rocking, { oar: { turn: sway(-40, 16) }, body: { turn: sway(6, -6) }, armL: { turn: sway(-50, -20) },
  armR: { turn: sway(10, 50) } })
const armsUp = length => move(length, looking('happy', 'open', 'happy'), rocking,
  { armL: { turn: again(2, 60, 110) }, armR: { turn: again(2, -60, -110) } })

export const swimmers = ['chick', 'pig', 'cat', 'dog', 'mouse', 'koala']
const colours = ['#ff8fb5', '#4f9ff2', '#ffb02e', '#3cc98a', '#a98cf0', '#f4674f']
const swimRing = colour => wake(-14, 104) + solid('M-84 -52Q0 -34 84 -52Q100 -10 0 -6Q-100 -10 -84 -52Z', colour,
  both(s => box(s * 44 - 11, -60, 22, 60, 0, white)))
const swimmer = (name, i) => withPart(friend(name, { sits: true }), 'ring',
  { on: 'all', shows: place(swimRing(colours[i]), 0, 10), under: 'armL' })

// Both look to the left.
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
const landing = thing({ glow: disc(0, -10, 100, '#fff6c4', { see: 0.45 }), jetty: jetty + place(flag('#f4474f', 40), -30, 6, { size: 3 }) +
  star(40, -50, 24, gold) })

// Islands are round, so that the boat slides off them; they keep clear of all the game's spots.
const islands = [[300, 310, 62, 34], [1130, 326, 66, 34], [1590, 330, 70, 36]]
const shores = [[0, 0, 2048, 62], [0, 600, 2048, 614]]
const outlines = [
  ...islands.map(([x, y, rx, ry]) => Array.from({ length: 8 }, (_, i) =>
    [x + rx * Math.cos(i * Math.PI / 4), y + ry * Math.sin(i * Math.PI / 4)])),
  ...shores.map(([left, top, right, bottom]) => [[left, top], [right, top], [right, bottom], [left, bottom]]),
]
const land = box(0, 0, 2048, 76, 0, '#ffe9b8') + box(0, 0, 2048, 64, 0, down('#c6ec92', '#a2df66')) + box(0, 590, 2048, 24, 0, '#ffe9b8') +
  box(0, 598, 2048, 16, 0, '#a2df66') +
  rows(islands, (x, y, rx, ry) => oval(x, y + 4, rx + 12, ry + 8, white, { see: 0.5 }) + oval(x, y, rx + 4, ry + 3, '#ffe9b8') +
    oval(x, y - 4, rx - 6, ry - 6, '#a2df66'))
const growth = several(12, i => i % 4 === 3 ? house(520 + i * 130, 58, 0.26) : i % 2 ? bush(520 + i * 130, 56, 0.6,
  { dots: white }) : tree(520 + i * 130, 58, 0.52)) +
  rows(islands, (x, y, rx, ry, i) => tree(x - 14, y, 0.75, i % 2 ? '#ffb0c8' : undefined) + rock(x + 26, y + 8, 0.55)) +
    several(9, i => reeds(130 + i * 210, 610, 0.8))

export const river = () => ({
  'source/2/2_bg.jpg': picture(2048, 614, box(0, 0, 2048, 614, 0, down('#a8e8f7', '#6cc8f2')), ripples(2048, 90, 580, 80)),
  'source/2/2_bg_layer1.png': picture(2048, 614, land), 'source/2/2_bg_layer2.png': picture(2048, 614, growth),
  'source/2/1.json': { rigidBodies: [{ name: '1', polygons: outlines.map(corners =>
    corners.map(([x, y]) => ({ x: x / 2048, y: (614 - y) / 2048 }))) }] },
  'source/2/1_c.png': picture(110, 120, solid('M55 112L40 92A46 46 0 1 1 70 92Z', white), heart(55, 50, 28, '#f4476f')),
  'json/2_avatar.json': skeleton(rower, [together('stand', rocking), rowing, armsUp(0.8), armsUp(1.2), armsUp(1)],
    { size: 0.56, middle: 96 }),
  'json/2_bg_a.json': skeleton(crocodile, lurking), 'json/2_bg_b.json': skeleton(puffer, lurking),
  'json/2_bg_c.json': skeleton(lotus, [move(2.4, rocking)]),
  'json/2_bg_d.json': skeleton(landing, [move(1, { glow: { see: sway(0.3, 1) } })]),
  ...filesOf(swimmers, (name, i) => ({
    [`json/2_animal_${'abcdef'[i]}.json`]: skeleton(swimmer(name, i), [together('call', rocking)], { size: 0.46, middle: 120 }),
    [`card/2_${i + 1}.png`]: largeCard(standing(friend(name), 220, 400, 1.45, 'wave', 0.3), '#a8ecd8'),
  })),
})
