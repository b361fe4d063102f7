// The insects: a walk with a net, among flowers as tall as trees, or among the toadstools of an evening wood.
import {
  around, box, cardOf, child, cloud, cutOut, dice, disc, effect, egg, face, faceOf, fir, glow, gold, greens, hill, lawn, leaf,
  narrated, oval, picture, place, plump, posed, rock, rod, rows, several, shade, shadow, shape, sheet, skeleton, sky, slab, solid, standing,
  stroke, toTheRight, together, tuft, voice, white, within, withPart,
} from '../../../kit.mjs'
import { bugs } from './insects.bugs.mjs'
import { calmly, cardColours, forEach } from './outing.parts.mjs'

// For each landscape and each of its three screens: the five places where an insect may sit, and the middle of the leaves before them.
const areas = [
  [[[290, 250], [604, 148], [819, 210], [599, 273], [679, 380], [572, 295]],
    [[278, 151], [579, 158], [847, 224], [600, 355], [845, 368], [556, 268]],
    [[60, 175], [444, 227], [902, 175], [515, 463], [760, 400], [490, 316]]],
  [[[279, 120], [623, 188], [825, 198], [445, 371], [747, 459], [558, 295]],
    [[300, 162], [596, 187], [812, 304], [398, 410], [656, 463], [563, 310]],
    [[141, 201], [443, 229], [787, 167], [477, 460], [823, 315], [459, 306]]],
].map(screens => screens.map(places => ({ spots: places.slice(0, 5), middle: places[5] })))

// Every place is something to sit on, and paler than who sits there.
const ground = 556
const blade = (x, y, tall, lean, colour) => shape(`M${x - 9} ${y}Q${x - 6 + lean * 0.2} ${y - tall * 0.6} ${x + lean} ${y - tall}` +
  `Q${x + 10 + lean * 0.3} ${y - tall * 0.5} ${x + 9} ${y}Z`, colour)
const grass = (count, w, y, tall, colours, seed) => {
  const roll = dice(seed)
  return several(count, i => blade(Math.round((i + roll()) * w / count), y, Math.round(tall * roll(0.6, 1.15)), Math.round(roll(-46, 46)),
    colours[i % colours.length]))
}
const petals = (count, r, half, long, colour) => around(count, solid(egg(0, -r, half, long), colour,
  stroke(`M0 ${long * 0.4 - r}V${-r - long * 0.3}`, shade(colour, 0.16), 4)))
const heartOf = (r, colour, dots) => solid(egg(0, 0, r), colour, around(9, disc(0, -r * 0.62, r * 0.11, dots)) +
  around(5, disc(0, -r * 0.28, r * 0.11, dots)))
// A daisy, a poppy, a sunflower, a mallow and a cornflower; each is about 180 points wide.
const blooms = [
  petals(11, 62, 20, 34, '#fffaf2') + heartOf(36, '#ffd257', '#f2a93a'),
  petals(5, 44, 46, 46, '#ff8f7a') + place(petals(5, 26, 28, 28, '#ff7866'), 0, 0, { turn: 36 }) + heartOf(22, '#8fcf74', '#6aa858'),
  petals(14, 64, 17, 32, '#ffcf45') + place(petals(14, 52, 15, 28, '#ffb930'), 0, 0, { turn: 13 }) + heartOf(42, '#c98f5c', '#a8704a'),
  petals(6, 50, 36, 42, '#cc96fa') + around(6, stroke('M0 -24V-54', '#a870e0', 5)) + heartOf(24, '#ffe48a', '#f5b84a'),
  petals(9, 56, 25, 38, '#a3b4fb') + place(petals(9, 34, 15, 22, '#8298f2'), 0, 0, { turn: 20 }) + heartOf(22, '#fff0b8', '#e8c45c'),
]
const bigFlower = (x, y, i) => {
  const foot = x + (i % 2 ? 46 : -34), colour = '#7cc46a'
  return shadow(foot, ground + 2, 44) + rod(`M${foot} ${ground}Q${foot} ${y + 70} ${x} ${y}`, colour, 14) +
    leaf(foot, ground - 14, 104, i % 2 ? 42 : -42, colour) +
    leaf(foot, ground - 60, 76, i % 2 ? -48 : 48, '#94d480') + tuft(foot, ground + 8, 2) +
      place(blooms[(i + Math.round(x / 7)) % 5], x, y + 6, { turn: i * 17 })
}
const toadstool = (x, y) => shadow(x, ground, 50) + solid(slab(x - 22, y + 20, x + 22, ground, 10, 16), '#fff0d9') +
  solid(`M${x - 96} ${y + 44}C${x - 90} ${y - 66} ${x + 90} ${y - 66} ${x + 96} ${y + 44}Q${x} ${y + 70} ${x - 96} ${y + 44}Z`, '#ff9c8e',
    rows([[-58, 22, 13], [-20, -14, 11], [36, -4, 14], [68, 32, 9], [4, 34, 10]], (dx, dy, r) => disc(x + dx, y + dy, r, '#fff6e3')))
const trunk = `M-92 ${ground - 26}Q-46 ${ground - 60} -44 380C-42 280 -60 200 -50 110Q-46 60 -84 -20H84Q44 60 48 120C54 220 38 300 46 390` +
  `Q50 ${ground - 60} 94 ${ground - 26}Q50 ${ground - 20} 26 ${ground - 36}Q0 ${ground - 8} -28 ${ground - 36}Q-56 ${ground - 18} -92 ${ground - 26}Z`
const bracket = (x, y, r) => solid(`M${x - r} ${y}Q${x} ${y - r * 1.3} ${x + r} ${y}Q${x} ${y + r * 0.4} ${x - r} ${y}Z`, '#ffd9a0')
const bigTree = (x, y) => place(shadow(0, ground - 26, 104) + solid(trunk, '#dcb490',
  stroke('M-26 60q10 50 -2 110M22 90q-8 50 4 100M-22 290q8 50 -2 110M24 420q-2 40 14 70M-14 440q0 30 -14 56', '#c49a74', 5),
  oval(10, y + 150, 13, 20, '#b98c66', { line: '#ecd0b0', width: 5 })) + bracket(-46, y + 170, 26) + bracket(-42, y + 196, 18), x, 0) +
  tuft(x + 70, ground - 20, 1.6) + leaf(x + 42, y - 30, 70, 60, '#9fd68a') +
  rows([[-90, 6, 90, 52], [90, 6, 90, 52], [0, 14, 90, 52]], (dx, dy, rx, ry) => plump(egg(x + dx, dy, rx, ry), '#7fbf8f'))
const screens = (list, draw) => rows(list.map(area => [area]), ({ spots }, n) => place(rows(spots, draw), n * 1024, 0))
// Dandelions that have gone to seed, pale and far.
const clock = (x, y, r) => place(stroke(`M0 0Q-8 ${(ground - y) / 2} 10 ${ground - y}`, '#b9e2a8', 7) +
  disc(0, 0, r * 1.25, glow(white), { see: 0.7 }) +
  around(16, stroke(`M0 0V${-r}`, white, 2.5, 0.8) + disc(0, -r, r * 0.1, white)) + disc(0, 0, r * 0.2, '#e0d0a8'), x, y)
const firefly = (x, y) => disc(x, y, 20, glow('#fff59a')) + disc(x, y, 4, '#fffde0')
// Somebody lives in the wood's trunks.
const tinyDoor = (x, y) => place(solid('M-21 0V-34Q-21 -58 0 -58T21 -34V0Z', '#c9785c', stroke('M-7 -56V0M7 -56V0', '#a85f48', 2.5)) +
  disc(12, -24, 3.5, gold), x, y)
const tinyWindow = (x, y) => disc(x, y, 34, glow('#ffe98a'), { see: 0.7 }) + disc(x, y, 15, '#fff0a0', { line: '#b07a58', width: 5 }) +
  stroke(`M${x} ${y - 14}V${y + 14}M${x - 14} ${y}H${x + 14}`, '#b07a58', 3.5)
const pebbles = several(24, i => rock(i * 131 % 3050 + 10, 594 + i * 7 % 18, 0.5 + i % 3 * 0.16, ['#b9a8d0', '#d4bd98', '#a9bccf'][i % 3]))
const sunlight = (x, y) => several(3, i => disc(x + i * 1024, y, 280, glow('#fff6c8'), { see: 0.9 }))
const landscapes = [
  shown => sky(3072, 480, ['#6cc6fa', '#bfe9fb', '#fdf6d8']) + sunlight(700, 130) +
    several(8, i => cloud(150 + i * 390, 130 + i % 3 * 44, 0.7)) + hill(3072, 614, 330, ['#d3f0cf', '#c0e8bc'], { swing: 30, waves: 4 }) +
    grass(150, 3072, 560, 260, ['#c4eab8', '#d3f0c4', '#b8e4b0'], 4) +
    several(9, i => clock(210 + i * 345, 280 + i * 53 % 90, 40 + i % 3 * 9)) +
    grass(130, 3072, 560, 170, ['#a8de94', '#b9e6a0', '#9ad68a'], 9) +
    hill(3072, 614, 520, ['#a2df76', '#6cc24e'], { swing: 8, waves: 6 }) + screens(shown, bigFlower) + pebbles +
    grass(120, 3072, 618, 44, ['#5bb548', '#74c95a', '#4ca644'], 3) + lawn(24, { y: 578, w: 3072, h: 24 }),
  shown => sky(3072, 480, ['#8f80e8', '#f0a8cc', '#ffdf9e']) + sunlight(560, 360) +
    several(26, i => fir(40 + i * 120, 470, 1.8 + i % 3 * 0.5, { leaves: i % 2 ? '#a8a4dc' : '#bcaee0' })) +
    grass(110, 3072, 520, 120, ['#a4cfa8', '#93c49c'], 6) + hill(3072, 614, 460, ['#b5dca5', '#8cc98a'], { swing: 10, waves: 5 }) +
      hill(3072, 614, 524, ['#8fcf7a', '#5fae6a'], { swing: 7, waves: 7 }) +
    screens(shown, (x, y) => y < 260 ? bigTree(x, y) + tinyDoor(x + 2, ground - 34) + tinyWindow(x, 446) : toadstool(x, y)) +
    several(30, i => firefly(60 + i * 103, 240 + i * 97 % 290)) + pebbles + grass(120, 3072, 618, 44, ['#4a9a5c', '#5fae6a', '#418c58'], 3),
]
// No leaves where they would hide the face of somebody below.
const isClear = ([x, y], _, spots) => !spots.some(([x2, y2]) => Math.abs(x2 - x) < 70 && y2 > y && y2 - y < 160)
const cover = ({ spots }) => rows(spots.filter(isClear), (x, y, i) => place(
  leaf(0, 0, 74, -62, '#4fb85f') + leaf(0, 0, 66, 58, '#62c76a'), x +
  (i % 2 ? 8 : -8), y + 80))

// The child stands so that the net's mouth is where the insects fly to, (80, 424) of the screen.
const [childX, childY] = [196, 584], mouth = [80 - childX, 424 - childY]
const bag = 'M-46 0C-52 110 30 130 46 0Z'
const net = rod(`M-66 -58L${mouth[0] + 30} ${mouth[1] + 20}`, '#d9a56b', 9) +
  place(`<path d="${bag}" fill="#ffffff" fill-opacity="0.7"/>` +
    within(bag, stroke(several(9, i => `M${i * 18 - 110} 0l90 110M${i * 18 - 34} 0l-90 110`), '#9fc4e0', 1.6)) +
    oval(0, 0, 47, 27, '#e6f4ff', { line: '#ff6b6b', width: 9 }), ...mouth, { turn: 12 })
const catcher = withPart(child('chick', face('happy')), 'net', { at: [-66, -58], shows: net, under: 'armL' })
const gripping = { armL: { turn: [6] }, face: { shift: [0] } }
const hurrying = together(toTheRight('walk'), { length: 0.5 })
const hopping = together('hop', { length: 1.2 })   // by then the last insect has been named
const sitting = (n, x, y, size = 0.65) => place(posed(bugs[n].figure), x, y, { size })
const nearby = [greens.near, ['#8fcf7a', '#5fae6a']]
const hiding = (n, [one, two, three], [area] = areas[n]) => picture(1024, 614, landscapes[n]([area]),
  rows([[1, one, 0.85], [0, two, 0.8], [2, three, 0.75]], (bug, spot, size) => sitting(bug, ...area.spots[spot], size)), cover(area),
  place(hill(1024, 152, 14, nearby[n], { swing: 6 }), 0, 462), standing(catcher, childX, 484, 1, together('stand', gripping), 0))
// Chance deals the insects, so all thirteen are there.
const found = n => picture(1024, 614, place(landscapes[n]([]), 0, -70), hill(1024, 614, 462, nearby[n],
  { swing: 5 }), rows(bugs, (bug, i) => sitting(i, 345 + i * 48, [112, 240, 366][i % 3], 0.6)),
  standing(catcher, childX, 470, 1, together('point', gripping), 0))

export default {
  game: [2, 2],
  tile: box(0, 0, 118, 118, 0, '#d9f5c4') + leaf(22, 116, 134, 38, '#8fd66f') + sitting(0, 59, 62, 0.36),
  files: lang => ({
    ...narrated({
      opText: lang('풀숲에 곤충 친구들이 놀러 왔어요.\n살금살금 찾아볼까요?', 'Little insects live among the leaves.\nShall we find them?'),
      edText: lang('곤충 친구들을 많이 만났어요!', 'We met so many little friends!'), opVal: faceOf(childX, 484, 1), edVal: faceOf(childX, 470, 1),
    }),
    'title.mp3': voice(lang('곤충을 찾아요!', 'The insect hunt!')),
    'narr_1.mp3': voice(lang('곤충을 찾아서 톡 눌러 보세요!', 'Find the insects, and tap them!')),
    'snd_good_1.mp3': voice(lang('와, 다 찾았다!', 'Hooray, we found them all!'), 'child'),
    'snd_good_2.mp3': voice(lang('만세! 정말 많다!', 'Wow, so many!'), 'child'),
    'snd_move.mp3': effect('steps', { times: 7, loud: -24 }),

    'op.jpg': hiding(0, [1, 2, 4]), 'op_2.jpg': hiding(1, [1, 2, 3]),
    'ed.jpg': found(0), 'ed_2.jpg': found(1),
    ...forEach(landscapes, (land, n) => ({ [`${n}_back.jpg`]: picture(3072, 614, land(areas[n - 1])) })),
    ...forEach([30, 36], (x, n) => ({                 // girl and boy wear the same
      [`b_${n}.json`]: skeleton(catcher, [hurrying, 'stand', hopping].map(one => calmly(one, gripping)),
        { aside: x - childX, middle: childY - 436 }),
    })),
    ...forEach(bugs, ({ figure, fidget, korean, english }, n) => ({
      [`a_${n}.json`]: skeleton(figure, [fidget], { size: 0.78, middle: -8 }), [`card_${n}.mp3`]: voice(lang(`${korean}!`, `${english}!`)),
    })),
    'data_item.plist': sheet(forEach(areas, (three, land) => forEach(three, (area, n) =>
      ({ [`hide_${land}_${n}.png`]: cutOut(cover(area), [area.middle[0], 614 - area.middle[1]]) })))),
    'data_card.plist': sheet(forEach(bugs, (_, n) => ({ [`${n}.png`]: cardOf(sitting(n - 1, 220, 240, 1.26), cardColours[n % 6]) }))),
  }),
}
