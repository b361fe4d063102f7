// The hero song's town on a bright morning: a square, five houses with one great window each, and who calls from them.
import {
  alive, arch, awning, ball, bead, block, both, box, bunting, bush, card, clockFace, clockHand, cloud, cropped, dice, disc, door, down, each,
  friend, glow, gold, icon, lighter, looking, move, oval, pane, picture, pivoted, place, posed, posy, roof, several, shape, sheet,
  skeleton, skies, sky, skyline, solid, spire, standing, star, streetLamp, stroke, sway, together, tree, twinkle, wall, white, rounded,
} from '../../../kit.mjs'
import { grounded } from './songs.pack.mjs'
import { heroMoves, soaring, superKid } from './hero.cast.mjs'

// ---- the square, flat wherever the hero may walk -------------------------------------------------------------------------
function paving(top) {
  const roll = dice(4)
  return box(0, top, 1024, 614 - top, 0, down('#fbe9cf', '#f6d9b4')) +
    several(130, () => box(roll(-20, 1024), roll(top + 16, 610), roll(26, 44), 13, 6, roll() < 0.5 ? '#fff6e6' : '#ecc9a0', { see: 0.55 }))
}
const grass = (x, y, rx, ry) => oval(x, y + 4, rx + 8, ry + 7, '#e6c49c') + oval(x, y, rx + 8, ry + 7, '#fff8ec') +
  oval(x, y, rx, ry, down('#c4ec94', '#a5dc78'))
const mosaic = (x, y) => `<g transform="translate(${x} ${y}) scale(1 .5)">${disc(0, 0, 190, '#fff6e6', { see: 0.7 }) +
  disc(0, 0, 168, 'none', { line: '#f5c9b0', width: 14 }) + star(0, 0, 118, '#ffe3a0')}</g>`
const farTown = y => sky(1024, y, skies.morning) + cloud(640, y - 84, 0.6) + cloud(860, y - 96, 0.45) +
  skyline(1024, y - 6, { tall: y * 0.6 })
const verge = y => box(0, y - 12, 1024, 22, 0, '#a5dc78') + box(0, y + 8, 1024, 7, 0, '#fff8ec') +
  each([40, 150, 330, 610, 720, 990], (x, i) => i % 2 ? bush(x, y + 2, 0.6, { dots: '#ffb9d2' }) : tree(x, y + 2, 0.66,
    i % 4 ? '#ffb0c8' : '#74cf62'))

const square = farTown(130) + paving(130) + mosaic(540, 380) + grass(-10, 610, 190, 80) + grass(1040, 600, 150, 100) +
  grass(30, 180, 120, 30) + verge(126)

// ---- houses, each around the middle of its window: an animal stands on the sill, 45 points below -------------------------
const lookout = colour => place(arch(112, 106, white) + arch(96, 98, down('#6b5a9e', '#a08cc8')), 0, 46) +
  both(s => shape(`M${s * 48} -4Q${s * 46} -44 ${s * 8} -51Q${s * 30} -24 ${s * 48} 14Z`, lighter(colour, 0.35))) +
    block(-62, 44, 124, 13, 6, colour, 3)
const on = (ground, drawing) => place(drawing, 0, ground)
const plaque = (y, name, colour) => disc(0, y, 23, white, { line: colour, width: 5 }) + icon(name, 0, y, 32)

const houses = [
  on(64, wall(184, 128, '#bfeee0')) + lookout('#ff8fb5') + place(awning(204, '#ff8fb5'), 0, -88) +
    both(s => icon(s < 0 ? 'soft-ice-cream' : 'shaved-ice', s * 74, 14, 36)),
  on(92, wall(190, 160, '#ffe9bd')) + on(-64, roof(206, 52, '#ff7b6b')) + lookout('#ff7b6b') + place(door(28, 62, '#5cb8f0'), 74, 88) +
    pane(-75, 0, 20, 36) +
    posy(-62, 92, 0.8) + plaque(-88, 'bread', '#ffc15e'),
  on(118, wall(132, 232, '#e2d4ff')) + on(-112, spire(140, 44, '#8f6fe8')) + lookout('#8f6fe8') + place(door(40, 52, '#ffb02e'), 0, 114) +
    place(clockFace(19) + clockHand(14) + place(clockHand(10), 0, 0, { turn: 110 }), 0, -88),
  on(90, wall(196, 158, '#ffc9c0')) + block(-104, -82, 208, 20, 8, '#f4574f') + lookout('#f4574f') + plaque(-86, 'teddy-bear', '#f4574f') +
    both(s => pane(s * 78, -8, 20, 30) + block(s * 72 - 15, 60, 30, 28, 6, s < 0 ? '#5cb8f0' : gold) + star(s * 72, 72, 7, white)),
  on(88, wall(192, 154, '#cfe8ff')) + on(-62, roof(208, 54, '#4f9ff2')) + lookout('#4f9ff2') + plaque(-88, 'open-book', '#ffc15e') +
    both(s => pane(s * 76, -4, 20, 34) + bush(s * 66, 92, 0.55, { dots: white })),
]

// ---- who calls -------------------------------------------------------------------------------------------------------------
// The first, third, sixth and seventh have the high voices.
export const animals = ['cat', 'dog', 'chick', 'pig', 'panda', 'mouse', 'penguin', 'monkey']
const help = together('call', looking('wide', ['o', 'gape', 'gape', 'o']),
  { armL: { turn: sway(84, 124) }, armR: { turn: sway(-124, -84) } })
const caller = (name, moment) => cropped(picture(90, 90, place(arch(88, 88, ball('#fffbd0', '#ffd24a')), 45, 90),
  place(posed(friend(name), help, moment), 45, 110, { size: 0.45 })))
const grounds = ['#ffe08a', '#b5e48c', '#8fcbff', '#a8ecd8', '#ffc2d6', '#c9b4ff', '#ffd0a0', '#bfe6ff']

const power = alive(disc(0, 0, 74, glow('#fff3a0')) + solid(rounded(9, ...Array.from({ length: 10 }, (_, i) =>
  [Math.sin(i * Math.PI / 5), -Math.cos(i * Math.PI / 5)].map(n => Math.round(n * (i % 2 ? 30 : 58))))), gold) + twinkle(50, -44, 10) +
    twinkle(-54, 30, 8),
{ face: { at: [0, -2], size: 0.62 }, foot: [0, 0] })

export const marker = picture(80, 96, oval(30, 70, 26, 11, 'none', { line: white, width: 9 }),
  oval(30, 70, 26, 11, 'none', { line: '#ff6f9c', width: 5 }),
  stroke('M30 70V12', '#8f6fe8', 5), solid(rounded(5, [31, 10], [74, 25], [31, 42]), '#f4474f', star(45, 26, 7, gold)), bead(30, 9, 5, gold))

export const town = {
  'source/1/1_back_2.jpg': picture(1024, 614, square),
  'source/1/1_back_2.png': picture(1024, 110, posy(30, 76, 0.9), posy(140, 100, 0.8, 1), posy(930, 96, 0.8, 2), posy(992, 62, 0.9)),
  'source/1/songGame_1_1_source.plist': sheet({
    ...Object.fromEntries(houses.map((house, i) => [`building_${i + 1}.png`, pivoted(house)])),
    ...Object.fromEntries(animals.flatMap((name, i) =>
      [0, 0.25, 0.5].map((moment, n) => [`animal_${'abcdefgh'[i]}_${n + 1}.png`, caller(name, moment)]))),
    'all_o.png': marker,
  }),
  'card/songGame_1_1_card.plist': sheet(Object.fromEntries(animals.map((name, i) =>
    [`${i}.png`, picture(528, 528, place(card(standing(friend(name), 220, 400, 1.45, 'wave', 0.3), grounds[i]), 0, 0, { size: 1.2 }))]))),
  'json/1_a.json': skeleton(power, [move(0.8, looking('happy', 'open'), { all: { turn: sway(-14), size: [1, 1.15, 1] } })]),
  'json/1_b.json': skeleton(grounded(superKid), { 1: soaring, 5: heroMoves[5] }, { middle: 100, flip: true }),
}

/** The square from nearer by, dressed for a feast. */
export const feast = farTown(300) + paving(300) + mosaic(512, 460) + verge(296) +
  each([[2, 120, 232], [1, 300, 250], [4, 730, 252], [3, 920, 254]], ([i, x, y]) => place(houses[i], x, y, { size: 0.9 })) +
  streetLamp(420, 330, 1) + bunting([-10, 20], [512, 10], 50, 1.2) + bunting([512, 10], [1034, 20], 50, 1.2)
