// The hero song's town on a bright morning: streets, a green, five houses with one great window each, and who calls from them.
import {
  alive, arch, awning, ball, bead, block, blossom, both, box, bunting, bush, card, clockFace, cloud, cropped, disc, door, down,
  each, fence, fir, friend, glow, gold, icon, lawn, lighter, looking, move, oval, pane, picture, pivoted, place, posed, posy, roof,
  rounded, several, shape, sheet, skeleton, skies, sky, skyline, solid, spire, standing, star, starOutline, streetLamp, stroke, sway,
  together, townHouse, tree, twinkle, wall, white,
} from '../../../kit.mjs'
import { grounded } from './songs.pack.mjs'
import { heroMoves, soaring, superKid } from './hero.cast.mjs'

// ---- the town, flat wherever the hero may walk: two streets, and between them a green with paths ---------------------------
const asphalt = '#b9bfdc', kerb = '#fff8ec', sand = '#fbe6c4'
const lane = (y, tall, crossing) => box(0, y - 8, 1024, tall + 16, 0, kerb) + box(0, y, 1024, tall, 0, down('#aeb4d4', asphalt, '#c4c9e4')) +
  several(15, i => Math.abs(i * 72 + 28 - crossing) < 70 ? '' : box(i * 72 + 10, y + tall / 2 - 2, 36, 5, 3, white, { see: 0.8 })) +
  several(4, i => box(crossing - 34, y + 4 + i * (tall - 4) / 4, 68, tall / 7, 3, white))
const path = d => stroke(d, '#8fcf6a', 56) + stroke(d, kerb, 50) + stroke(d, sand, 42) +
  `<path d="${d}" fill="none" stroke="#f0d0a4" stroke-width="13" stroke-dasharray="5 27" stroke-linecap="round"/>`
const mosaic = (x, y, size = 1) => `<g transform="translate(${x} ${y}) scale(${size} ${size / 2})">${disc(0, 0, 190, kerb) +
  disc(0, 0, 176, sand) + disc(0, 0, 146, 'none', { line: '#f5c0a8', width: 14 }) + star(0, 0, 112, '#ffd76e')}</g>`
const bed = (x, y, colour) => oval(x, y, 44, 17, '#8ccb66') + oval(x, y - 1, 38, 13, '#74bd58') +
  each([[-24, 0], [-8, -6], [10, -4], [25, 1], [0, 5]], ([dx, dy], i) => place(blossom(8, i % 2 ? white : colour), x + dx, y + dy - 2))
const green = top => box(0, top, 1024, 614 - top, 0, down('#c9ee9c', '#aee282')) + lawn(46, { y: top + 24, w: 1024, h: 590 - top })

const fronts = [['#ffd9b0', '#ff9d8c'], ['#d9ccff', '#a892ee'], ['#ffeeb0', '#7fc4f2'], ['#ffd0de', '#f58fb4'], ['#c8eedd', '#62c8a8']]
const farTown = (y, size) => sky(1024, y, skies.morning) + cloud(700, y * 0.24, 0.5) + skyline(1024, y - 6, { tall: y * 0.7 }) +
  several(Math.ceil(9 / size), i => i % 4 === 2 ? tree(i * 118 * size + 20, y, size * 1.6, i % 8 === 2 ? '#ffb0c8' : '#74cf62') :
    townHouse(i * 118 * size + 20, y, size, { colour: fronts[i % 5][0], tiles: fronts[i % 5][1], floors: 2 + (i % 3 === 1) }))

const square = farTown(122, 0.52) + green(122) +
  path('M640 170Q650 270 590 370Q560 450 600 570') + path('M-20 452Q150 470 280 420T590 370T1044 372') + path('M310 170Q330 300 280 420') +
  mosaic(590, 372, 0.62) + lane(128, 46, 640) + lane(568, 54, 600) +
  bed(58, 236, '#ff8fb5') + bed(968, 470, '#ffb02e') + bed(984, 250, '#b79cff') + bed(210, 530, '#ffd23e')

// ---- houses, each around the middle of its window: an animal stands on the sill, 60 points below -------------------------
// While nobody calls, the window is shut and pale.
const lookout = colour => place(arch(118, 118, white) + arch(104, 110, down('#bfe4fb', '#e4f5ff')), 0, 60) +
  both(s => shape(`M${s * 52} 2Q${s * 50} -44 ${s * 4} -50Q${s * 24} -6 ${s * 52} 28Z`, lighter(colour, 0.5))) +
  stroke('M0 -50V58M-52 14H52', white, 5) + block(-66, 58, 132, 12, 6, colour, 3)
const on = (ground, drawing) => place(drawing, 0, ground)
const plaque = (y, name, colour) => disc(0, y, 23, white, { line: colour, width: 5 }) + icon(name, 0, y, 32)
const plot = (ground, wide) => box(-wide / 2, ground - 40, wide, 54, 22, '#e6c49c') + box(-wide / 2, ground - 44, wide, 54, 22, kerb)
const chimney = (x, y) => block(x - 11, y, 22, 44, 4, '#f0a088') + block(x - 15, y - 6, 30, 11, 4, '#fff1e0', 2)

const houses = [
  plot(76, 236) + on(76, wall(196, 150, '#bfeee0')) + lookout('#ff8fb5') + icon('soft-ice-cream', 72, -118, 58) +
    place(awning(216, '#ff8fb5'), 0, -90) + both(s => icon(s < 0 ? 'doughnut' : 'shaved-ice', s * 79 - 2, 6, 32) + posy(s * 96, 82, 0.7)),
  plot(92, 244) + tree(-98, 70, 1.15) + chimney(50, -144) + on(92, wall(200, 164, '#ffe9bd')) + on(-68, roof(224, 58, '#ff7b6b')) +
    lookout('#ff7b6b') + place(door(30, 64, '#5cb8f0'), 80, 88) + pane(-80, 0, 20, 36) + fence(-112, 100, 4, 0.7) +
    plaque(-96, 'bread', '#ffc15e'),
  plot(118, 190) + on(118, wall(144, 236, '#e2d4ff')) + on(-116, spire(156, 56, '#8f6fe8')) + lookout('#8f6fe8') +
    place(door(38, 42, '#ffb02e'), 0, 115) + both(s => fir(s * 72, 124, 0.62)) +
    place(clockFace(19, 4), 0, -88),
  plot(90, 244) + both(s => icon('balloon', s * 84, -104, 54)) + on(90, wall(206, 162, '#ffc9c0')) +
    block(-110, -88, 220, 22, 8, '#f4574f') + lookout('#f4574f') + plaque(-92, 'teddy-bear', '#f4574f') +
    both(s => pane(s * 82 - 2, -8, 20, 30) + block(s * 88 - 15, 64, 30, 28, 6, s < 0 ? '#5cb8f0' : gold) + star(s * 88, 76, 7, white)),
  plot(88, 244) + tree(100, 66, 1.1, '#ffb0c8') + chimney(-52, -140) + on(88, wall(202, 158, '#cfe8ff')) +
    on(-66, roof(224, 56, '#4f9ff2')) + lookout('#4f9ff2') + plaque(-94, 'open-book', '#ffc15e') +
    both(s => pane(s * 81 - 2, -4, 20, 34) + bush(s * 86, 96, 0.55, { dots: white })),
]

// ---- who calls -------------------------------------------------------------------------------------------------------------
// The first, third, sixth and seventh have the high voices.
export const animals = ['cat', 'dog', 'chick', 'pig', 'panda', 'mouse', 'penguin', 'koala']
const help = together('call', looking('wide', ['o', 'gape', 'gape', 'o']),
  { armL: { turn: sway(84, 124) }, armR: { turn: sway(-124, -84) } })
// Close up, in a window that flashes, with an alarm sign. The lowest ten points are behind the sill.
const alarm = disc(0, 0, 16, '#f4303f', { line: white, width: 4 }) + stroke('M0 -8V2M0 9v.1', white, 5.5)
const litFor = name => name === 'chick' ? ball('#c4b0ff', '#7a55d8') : ball('#fffbd0', '#ffd21e')
const caller = (name, moment, n) => cropped(picture(112, 120,
  place(arch(112, 120, n === 1 ? '#ffb02e' : '#f4303f') + arch(98, 113, litFor(name)), 56, 120),
  place(posed(friend(name), help, moment), 56, 160, { size: 0.62 }), place(alarm, 92, 20, { size: n === 1 ? 1.1 : 0.95, turn: 12 })))
const grounds = ['#ffe08a', '#b5e48c', '#8fcbff', '#a8ecd8', '#ffc2d6', '#c9b4ff', '#ffd0a0', '#bfe6ff']

const power = alive(disc(0, 0, 74, glow('#fff3a0')) + solid(starOutline(0, 0, 58, 0.52, 9), gold) + twinkle(50, -44, 10) + twinkle(-54, 30, 8),
  { face: { at: [0, -2], size: 0.62 }, foot: [0, 0] })

export const marker = picture(80, 96, oval(30, 70, 26, 11, 'none', { line: white, width: 9 }),
  oval(30, 70, 26, 11, 'none', { line: '#ff6f9c', width: 5 }),
  stroke('M30 70V12', '#8f6fe8', 5), solid(rounded(5, [31, 10], [74, 25], [31, 42]), '#f4474f', star(45, 26, 7, gold)), bead(30, 9, 5, gold))

export const town = {
  'source/1/1_back_2.jpg': picture(1024, 614, square),
  'source/1/1_back_2.png': picture(1024, 110, posy(24, 52, 0.8), posy(290, 54, 0.7, 1), posy(930, 54, 0.7, 2), posy(992, 50, 0.8)),
  'source/1/songGame_1_1_source.plist': sheet({
    ...Object.fromEntries(houses.map((house, i) => [`building_${i + 1}.png`, pivoted(house)])),
    ...Object.fromEntries(animals.flatMap((name, i) =>
      [0, 0.25, 0.5].map((moment, n) => [`animal_${'abcdefgh'[i]}_${n + 1}.png`, caller(name, moment, n)]))),
    'all_o.png': marker,
  }),
  'card/songGame_1_1_card.plist': sheet(Object.fromEntries(animals.map((name, i) =>
    [`${i}.png`, picture(528, 528, place(card(standing(friend(name), 220, 400, 1.45, 'wave', 0.3), grounds[i]), 0, 0, { size: 1.2 }))]))),
  'json/1_a.json': skeleton(power, [move(0.8, looking('happy', 'open'), { all: { turn: sway(-14), size: [1, 1.15, 1] } })]),
  'json/1_b.json': skeleton(grounded(superKid), { 1: soaring, 5: heroMoves[5] }, { middle: 100, flip: true }),
}

/** The square from nearer by, dressed for a feast. */
export const feast = farTown(280, 0.9) + green(280) + path('M-20 440Q512 480 1044 440') + mosaic(512, 462, 1.2) +
  each([[2, 120, 232], [1, 300, 250], [4, 730, 252], [3, 920, 254]], ([i, x, y]) => place(houses[i], x, y, { size: 0.9 })) +
  streetLamp(420, 330, 1) + bunting([-10, 20], [512, 10], 50, 1.2) + bunting([512, 10], [1034, 20], 50, 1.2)
