// What there is to eat. A food comes in a bowl, or in pieces of about 70 points around their middle.
import { gleam, plump } from '../cast/features.mjs'
import { ball, box, darker, disc, down, lighter, oval, place, rows, several, shape, stroke } from '../drawing/shapes.mjs'
import { bead, rod, within } from '../drawing/solid.mjs'

const green = '#5cb84a', white = '#fffaf0'
const tilted = (turn, ...parts) => place(parts.join(''), 0, 0, { turn })
const leaf = (x, y, turn, size = 1) => place(plump('M0 0Q-9 -10 0 -22Q9 -10 0 0Z', green, 1), x, y, { turn, size })
const crown = (y, size = 0.75) => rows([-110, -60, 0, 60, 110], turn => leaf(0, y, turn, turn ? size : size * 0.6))
const specks = (spots, colour, r = 1.8) => rows(spots, (x, y) => oval(x, y, r, r * 1.3, colour))
const bone = (x, y, to) => rod(`M${x} ${y}H${to}`, white, 9) + bead(to, y - 5, 6.5, white) + bead(to, y + 5, 6.5, white)

const pieces = {
  fishCake: tilted(24, rod('M0 -44V46', '#c98f52', 5),   // a thin sheet, folded to and fro onto its stick
    rows([['#c8843c', 17], ['#f6c06c', 13]], (colour, width) =>
      stroke('M-13 -27H10Q19 -27 19 -18T10 -9H-10Q-19 -9 -19 0T-10 9H10Q19 9 19 18T10 27H-13', colour, width)),
    stroke('M-11 -30H8M8 -12H-8M-8 6H8M8 24H-11', '#ffe0a6', 3), specks([[14, -20], [-14, 2], [13, 16], [-4, 29], [2, -25]], '#d9964a', 1.5)),
  broccoli: plump('M-9 30Q-6 12 -18 0H18Q6 12 9 30Q0 34 -9 30Z', '#b5e07c') +
    rows([[-21, -4, 13], [21, -4, 13], [-11, -19, 14], [11, -19, 14], [0, -4, 13]],
      (x, y, r) => disc(x, y + 2, r, '#35853f') + disc(x, y, r, ball('#74c95c', '#469f45'))) +
    specks([[-14, -22], [8, -24], [-23, -6], [20, -7], [-2, -7]], '#a8e584', 1.5),
  carrot: tilted(34, rows([-30, 0, 30], turn => leaf(0, -20, turn)),
    plump('M-16 -14Q-15 -25 0 -25T16 -14Q12 20 3 37Q0 40 -3 37Q-12 20 -16 -14Z', '#ff8f34'),
    stroke('M-14 -6h10M12 6h-9M-8 18h7', '#e06f22', 2.5), gleam(-6, -16, 5)),
  corn: tilted(26, plump('M0 -37Q18 -34 18 4Q18 30 0 30T-18 4Q-18 -34 0 -37Z', '#f5b62e'),
    several(21, i => box(i % 3 * 9.5 - 13.5 + (i < 3 ? 2 - i * 2 : 0), Math.floor(i / 3) * 8 - 30, 8, 7, 3, '#ffe26b')),
    plump('M2 36Q-26 32 -25 -4Q-4 6 2 36Z', green), plump('M-2 36Q26 32 25 0Q4 8 -2 36Z', '#7ccb54')),
  potato: plump('M-32 4Q-34 -22 -4 -24Q30 -28 33 0Q34 24 2 25Q-30 28 -32 4Z', '#dcae6e') +
    specks([[-14, 6], [12, -10], [18, 10], [-2, 15]], '#b07f48') + gleam(-15, -12, 7),
  tomato: bead(0, 2, 28, '#f8554a') + crown(-20),
  cucumber: disc(0, 4, 28, '#2f8240') + disc(0, 0, 28, '#46a44c') + disc(0, 0, 24, ball('#f2fbd8', '#cdeea0')) +
    several(6, i => tilted(i * 60, oval(0, -11, 2.6, 5.5, '#9fd070'))),
  mushroom: plump('M-10 0H10L13 24Q0 32 -13 24Z', '#f2d6ac') + plump('M-32 2Q-30 -29 0 -29T32 2Q0 14 -32 2Z', '#c08552') + gleam(-14, -16, 8),
  peas: tilted(-18, plump('M-38 -6Q0 -26 38 -8Q30 22 0 22T-38 -6Z', '#3f9a45'), rows([-19, 0, 19], x => bead(x, -3, 10, '#9fe060')),
    plump('M-38 -6Q0 16 38 -8Q30 22 0 22T-38 -6Z', green)),
  eggplant: tilted(28, plump('M0 -26Q13 -26 14 -8Q24 10 19 23Q14 35 0 35T-19 23Q-24 10 -14 -8Q-13 -26 0 -26Z', '#8d5cd0'),
    rod('M0 -26q0 -8 4 -11', green, 6),
    rows([135, 180, 225], turn => leaf(0, -28, turn, 0.9)), gleam(-10, 12, 8, -80)),
  pepper: rod('M0 -20q0 -11 8 -13', '#3f8f45', 7) +
    plump('M0 -18Q26 -32 28 -4Q26 32 10 27Q0 33 -10 27Q-26 32 -28 -4Q-26 -32 0 -18Z', '#63c24a') +
    stroke('M-9 -13Q-15 6 -10 24M9 -13Q15 6 10 24', '#469f45', 2.5) + gleam(-20, -8, 6, -80),
  egg: plump('M0 -32Q24 -28 26 6Q24 30 0 30T-26 6Q-24 -28 0 -32Z', '#fff8ee') + bead(0, 6, 15, '#ffc229'),
  cheese: plump('M-32 -2L12 -26Q30 -20 32 -4V22L-32 24Z', '#ffc53d') + shape('M-32 -2L12 -26Q30 -20 32 -4Z', '#ffe489') +
    rows([[-18, 12, 5], [4, 7, 4], [19, 13, 6]], (x, y, r) => disc(x, y, r, '#eba428')) + oval(10, -13, 6, 3, '#f7c94e'),
  fish: plump('M16 0L37 -16Q32 0 37 16Z', '#4f9ce0') + plump('M-14 -16Q0 -30 12 -12Z', '#4f9ce0') +
    plump('M-37 0Q-14 -34 24 0Q-14 34 -37 0Z', '#84c4f5') +
    stroke('M-14 -11Q-8 0 -14 11M0 -7q4 7 0 14M9 -4q3 4 0 8', '#4f9ce0', 2.5) + disc(-24, -3, 3, '#4b3a63'),
  shrimp: rows([-50, -95], turn => place(plump('M0 0Q-10 -12 0 -22Q10 -12 0 0Z', '#f8654a', 1), -8, 21, { turn })) +
    rows([[-5, 21, 8], [7, 19, 10], [16, 9, 12], [15, -6, 14], [3, -15, 15], [-13, -14, 15]], (x, y, r) =>
      disc(x, y + 1, r + 1, '#ee7350') + disc(x, y, r, ball('#ffd0b0', '#ff9468'))),
  dumpling: plump('M-35 10Q-32 -12 -20 -15Q-16 -25 -7 -22Q0 -29 7 -22Q16 -25 20 -15Q32 -12 35 10Q30 24 0 24T-35 10Z', '#ffe9c4') +
    stroke('M-19 -13q4 6 3 14M-7 -20q3 8 2 16M7 -20q-3 8 -2 16M19 -13q-4 6 -3 14', '#e0b884', 2.5),
  chicken: tilted(-36, bone(8, 0, 31), plump('M-36 0Q-36 -22 -14 -22Q4 -20 16 -6V6Q4 20 -14 22Q-36 22 -36 0Z', '#df8f42'),
    specks([[-20, 8], [-8, 3], [-10, 13]], '#b56a30'), gleam(-18, -12, 8, 0)),
  meat: tilted(-20, bone(0, 0, 32), bone(0, 0, -32), plump('M-20 -18Q0 -28 20 -18Q28 0 20 18Q0 28 -20 18Q-28 0 -20 -18Z', '#b8623e'),
    stroke('M-8 -10l-5 20M3 -10l-5 20M14 -10l-5 20', '#8f4632', 3), gleam(-9, -17, 7, 0)),
  sweetPotato: tilted(32, plump('M0 -30Q21 -26 21 2H-21Q-21 -26 0 -30Z', '#ffd04e'),
    plump('M-22 -6L-12 0L-4 -7L5 1L13 -6L22 -2Q22 24 2 38Q-22 24 -22 -6Z', '#b4558a'),
    stroke('M-12 12h7M5 20h6', '#8d3f72', 2.5), gleam(-7, -19, 6)),
  lettuce: plump('M0 30Q-30 24 -27 6Q-36 -8 -22 -15Q-20 -31 -5 -27Q8 -36 17 -23Q33 -21 28 -5Q36 20 0 30Z', '#8fd455') +
    stroke('M0 26V-16M0 14L-15 0M0 6L14 -8', '#dff7b5', 3) + bead(17, 17, 12, '#f8554a'),
  riceBall: plump('M-12 -23Q0 -37 12 -23L30 8Q37 27 16 27H-16Q-37 27 -30 8Z', '#fbf9f6') + box(-12, 4, 24, 26, 4, '#3f5f52') +
    specks([[-7, -12], [7, -8], [-20, 12], [21, 14]], '#ddd6e0'),
  strawberry: plump('M0 -20Q28 -28 27 0Q20 24 0 32Q-20 24 -27 0Q-28 -28 0 -20Z', '#fa4d62') +
    specks([[-15, -2], [0, 0], [15, -2], [-8, 11], [8, 11], [0, 22]], '#ffe9a8') + crown(-19),
  grapes: rod('M0 -20q0 -10 5 -14', '#a8714a', 4) + leaf(2, -24, 70) +
    rows([[0, 22], [-10, 7], [10, 7], [-19, -10], [19, -10], [0, -11]], (x, y) => bead(x, y, 11.5, '#9a6be0')),
  banana: rod('M24 -20l2 -11', '#a8914a', 7) + plump('M-36 8Q8 16 20 -23H29Q38 28 -8 29Q-28 26 -36 14Z', '#ffd840') +
    stroke('M-28 15Q18 28 26 -12', '#eeb52c', 2.5),
  watermelon: plump('M-34 16Q0 44 34 16L0 -30Z', '#3f9f50') + shape('M-30 11Q0 35 30 11L0 -30Z', '#eefad2') +
    shape('M-27 7Q0 28 27 7L2 -31Q0 -33 -2 -31Z', down('#ff8088', '#fa4d62')) +
    specks([[0, -10], [-10, 4], [10, 4], [0, 9]], '#4b3a63'),
  tangerine: bead(0, 3, 27, '#ff9f2e') + specks([[12, 12], [17, 4], [6, 18]], '#e8821e', 1.1) + leaf(0, -21, 62) + disc(0, -21, 3, '#3f8f45'),
}

// What fills a bowl lies around the middle of its rim, 110 points wide: heaped, or level like soup.
const mound = 'M-52 2Q-48 -40 0 -42T52 2Q0 22 -52 2Z'
const heaped = (colour, ...on) => shape(mound, ball(lighter(colour, 0.3), colour)) + within(mound, on.join(''))
const level = (colour, ...on) => oval(0, 0, 55, 16, ball(lighter(colour, 0.2), colour)) + on.join('')
const grains = rows([[-34, -8], [-22, -24], [-4, -32], [16, -27], [34, -11], [-14, -8], [4, -16], [18, -4], [-2, 2]], (x, y, i) =>
  place(oval(0, 0, 4.5, 2, '#ddd6e0'), x, y, { turn: i * 50 }))
const strands = colour => several(4, i => stroke(`M${i * 11 - 46} 10Q${i * 11 - 44} ${i * 10 - 34} 0 ${i * 10 - 35}T${46 - i * 11} 10`, colour, 3))
const cubes = (...all) => rows(all, (x, y, colour) => box(x - 7, y - 5, 14, 12, 4, darker(colour, 0.15)) + box(x - 7, y - 7, 14, 11, 4, colour))
const small = (name, x, y, size) => place(pieces[name], x, y, { size })

const bowls = { // its colour, and what is in it
  rice: ['#ff7f7a', heaped('#f6f2f0', grains)],
  curry: ['#62b5f5', heaped('#f6f2f0', grains, plump('M6 -46Q-16 -22 -4 -10T-14 20H60V-46Z', '#e8982e'),
    cubes([14, -22, '#ff7a3c'], [32, -6, '#ffe08a'], [8, 0, '#8fd455']))],
  spaghetti: ['#7ccb6a', heaped('#ffd668', strands('#e8ac3c')) +
    plump('M-26 -30Q-16 -46 2 -45T28 -30Q24 -18 12 -22Q0 -12 -10 -22Q-24 -18 -26 -30Z', '#f0553f') +
    bead(-8, -38, 8, '#a85c3c') + leaf(6, -38, 50, 0.8)],
  noodles: ['#5c8df0', level('#f2c678') + place(heaped('#fff0bd', strands('#e8c470')), -8, 2, { size: 0.76 }) +
    small('egg', 30, -10, 0.5) + small('cucumber', -30, -4, 0.36)],
  stew: ['#9a86cf', level('#e8683c', small('mushroom', 2, -14, 0.5),
    cubes([-30, -2, white], [30, -2, white], [-10, 6, '#8fd455'], [14, 7, '#ffd166']))],
  soup: ['#ff9f56', level('#ffdf8a', stroke('M-30 2q10 -12 34 -7t8 11t-20 -3', white, 4), cubes([-26, -3, '#e3a050'], [32, 0, '#e3a050']),
    leaf(4, -2, -30, 0.7), leaf(4, -2, 40, 0.7))],
}

const steam = rows([-22, 2, 26], (x, i) => stroke(`M${x} ${-30 - i % 2 * 8}q-7 -7 0 -14t0 -14`, '#ffffff', 5, 0.75))

/** A bowl that stands on the origin; it empties in three spoonfuls. */
function bowl(name, eaten) {
  const [colour, filling] = bowls[name], opening = 'M-56 -70V0a56 16 0 0 0 112 0V-70Z'
  const rest = eaten < 3 ? within(opening, place(filling, 0, eaten * 5.5, { size: 1 - eaten * 0.24 })) : ''
  return place(box(-26, 42, 52, 14, 6, darker(colour, 0.2)) + plump('M-63 0Q-60 46 -20 48H20Q60 46 63 0Z', colour) +
    rows([[-40, 25], [-14, 32], [14, 32], [40, 25]], (x, y) => disc(x, y, 5, '#ffffff', { see: 0.8 })) +
    oval(0, 0, 63, 21, lighter(colour, 0.6)) + oval(0, 0, 56, 16, down(darker(colour, 0.08), lighter(colour, 0.4))) + rest +
    (!eaten && !filling.includes(mound) ? steam : ''), 0, -56)
}

// Three pieces lie on each other; the top one goes first.
const pile = [[-31, -27, -8], [31, -27, 8], [0, -62, 0]]

/** A helping that stands on the origin, some 130 points wide, after so many of its three spoonfuls. */
export const helping = (name, eaten = 0) => bowls[name] ? bowl(name, eaten)
  : rows(eaten === 2 ? [[0, -28, 0]] : pile.slice(0, 3 - eaten).reverse(), (x, y, turn) => place(morsel(name), x, y, { turn }))

/** What one spoon holds, around its middle. */
export function morsel(name) {
  if (bowls[name]) return place(bowls[name][1], 0, 13, { size: 0.68 })
  if (!pieces[name]) throw new Error(`No food is called ${name}: there are ${foodKinds.join(', ')}`)
  return pieces[name]
}

/** The food as a card shows it, around its middle and 280 points large. */
export const portrait = name => bowls[name] ? place(bowl(name, 0), 0, 122, { size: 2.3 }) : place(morsel(name), 0, 0, { size: 3.9 })

export const foodKinds = Object.keys({ ...bowls, ...pieces })
