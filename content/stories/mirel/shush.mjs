// Snail loves her birthday, but not the noise. A lion with a very big voice finds out how one visits a snail.
import {
  across, alive, around, ball, bead, both, box, bunting, daisy, disc, down, effect, egg, friend, gleam, glow, gold, icon, ink, lighter, mushroom,
  oval, pierced, place, plump, rod, rounded, rows, scattered, several, shade, shadow, shape, sky, slab, solid, songs, squash, stars, stroke, sway,
  together, white,
} from '../../kit.mjs'
import { ladybird as ladybug } from '../../kit/cast/critters.mjs'
import { andStays, softly } from '../manuscript.acting.mjs'
import { becomes, hero, holds, story } from '../manuscript.mjs'
import { comingRound, dressed, greatLeaf, showing } from '../manuscript.scenery.mjs'

// ---- things -------------------------------------------------------------------------------------------------------------
const dew = (x, y, r = 10) => disc(x, y, r, ball(white, '#d9f4ff', '#8fcdf2'), { see: 0.85 }) + gleam(x - r * 0.3, y - r * 0.4, r * 0.4)
const red = '#fa4d62', seeds = rows([[-40, -40], [0, -30], [42, -42], [-22, -74], [24, -76], [0, -112]], (x, y) => oval(x, y, 4, 6, '#ffe9a8'))
const sepals = rows([-78, -46, 46, 78], turn => place(plump('M0 0Q-16 -28 0 -62Q16 -28 0 0Z', '#5cb84a', 2), 0, -10, { turn }))
const berry = sepals + solid('M0 -160Q66 -138 84 -64Q92 0 0 0T-84 -64Q-66 -138 0 -160Z', red, seeds)
const nibbled = sepals + solid('M-46 -126a26 26 0 0 0 44 14a26 26 0 0 0 46 6Q78 -96 84 -64Q92 0 0 0T-84 -64Q-78 -106 -46 -126Z', red, seeds)
const cone = colour => place(solid(rounded(6, [-30, 0], [0, -72], [30, 0]), colour, stroke('M-40 -14L30 -44M-20 8L50 -22', white, 8)) + bead(0, -72, 11, gold),
  0, -206)

/** A line that winds out around a place, from the radius `r`, so much further with each turn. */
const coiled = (x, y, r, pitch, turns, from = 0) => `M${Array.from({ length: 120 * turns + 1 }, (_, i) => {
  const far = r + pitch * i / 120, angle = from + i * Math.PI / 60
  return `${(x + far * Math.cos(angle)).toFixed(1)} ${(y + far * Math.sin(angle)).toFixed(1)}`
}).join('L')}`

// Snail goes into her house, and her little door shuts. What she has been given stands before it.
const skin = '#ffe0a8', coral = '#ff8f8a'
const feelers = (x, y) => both(s => rod(`M${x + s * 14} ${y}q${s * 2} -26 ${s * 16} -36`, shade(skin, 0.2), 8) + bead(x + s * 30, y - 38, 10, coral))
const planks = (x, y, r, colour) => solid(egg(x, y, r), colour, rows([-0.36, 0.3], at => stroke(`M${x + r * at} ${y - r}v${2 * r}`, shade(colour, 0.45), 4))) +
  bead(x + r * 0.6, y, r * 0.14, gold)
const snail = alive({
  sole: [solid('M-160 0Q-170 -32 -120 -34H80Q140 -30 178 0Z', skin), -70, -10],
  body: solid(egg(10, -126, 124, 116), coral, stroke(coiled(22, -128, 6, 38, 2.25), '#ffd6bd', 17)) + disc(-70, -62, 50, '#8a4a5c') +
    disc(-70, -62, 50, 'none', { line: '#ffd6bd', width: 9 }),
  head: [feelers(-136, -176) + solid('M-40 -40Q-70 -84 -96 -116L-170 -110Q-180 -10 -120 -8Q-60 -8 -40 -40Z', skin) + solid(egg(-136, -142, 52, 48), skin), -70,
    -50],
  horn: [{ none: '', out: rod('M-96 -92q-40 -20 -52 -50', shade(skin, 0.2), 11) + bead(-150, -146, 15, coral) + disc(-153, -147, 6, ink) }, -90, -84],
  door: { open: plump(egg(-22, -62, 12, 50), '#5fbf8f'), shut: planks(-70, -62, 48, '#5fbf8f'), ajar: plump(egg(-34, -62, 26, 50), '#5fbf8f') },
  gift: { none: '', whole: place(berry, -170, 0, { size: 0.72 }), nibbled: place(nibbled, -170, 0, { size: 0.72 }) },
}, { face: { at: [-138, -146], on: 'head', size: 0.9, style: 'lashes' }, foot: [0, 0] })
const within = (does, door = 'shut') => together(does, { sole: { size: [0.01] }, head: { size: [0.01] }, door: { look: [door] } })
const inside = within('stand')
const goesIn = { length: 1.4, sole: { size: [[0, 1], [0.7, 1], [0.9, 0.01]] }, head: { size: [[0, 1], [0.5, 1.1], [0.8, 0.01]] },
  door: { look: [[0, 'open'], [0.95, 'shut']] }, body: squash([[0, 1], [0.8, 1], [0.95, 0.9], [1.15, 1.05], [1.4, 1]]), eyes: { look: ['wide'] },
  mouth: { look: ['o'] } }
const tastes = { ...within({ length: 3 }), door: { look: [[0, 'shut'], [0.8, 'ajar']] }, gift: { look: [[0, 'whole'], [1.9, 'nibbled']] },
  horn: { look: ['out'], size: [[0, 0.01], [0.8, 0.01], [1.2, 1.1], [1.4, 1], [3, 1]], turn: [[0, 0], [1.6, 0], [1.8, -24], [2, 8], [2.3, 0]] } }
const savours = together(within({ length: 1.6 }, 'ajar'), { gift: { look: ['nibbled'] }, horn: { look: ['out'], turn: sway(-12) } })

// What the friends put over themselves, to be snails as well: a house with a round door before the face.
const house = (outline, colour, [x, y, r], marks, top) => {
  const all = `${outline}M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`
  return top + place(pierced(all, shade(colour, 0.55)), 0, 5) + pierced(all, ball(lighter(colour, 0.22), shade(colour, 0.1))) + marks +
    disc(x, y, r, 'none', { line: lighter(colour, 0.5), width: 12 })
}
const horns = (y, draw) => both(s => rod(`M${s * 26} ${y + 20}Q${s * 30} ${y - 20} ${s * 50} ${y - 44}`, '#6cbe4e', 9) + draw(s * 52, y - 52))
const clay = '#f0936e', china = '#7fb8f5', rubber = '#ffc93c'
const houses = {
  pot: [[0, -164, 62], house(rounded(16, [-100, -296], [100, -296], [126, -30], [-126, -30]), clay, [0, -164, 62], solid(slab(-138, -66, 138, -20, 14),
    lighter(clay, 0.15)), horns(-296, (x, y) => daisy(x, y, 30)))],
  teapot: [[0, -172, 74], house(slab(-136, -290, 136, -20, 96, 60), china, [0, -172, 74], rows([[-100, -70], [-56, -52], [0, -46], [56, -52], [100, -70]],
    (x, y) => disc(x, y, 10, white)), rod('M110 -240C230 -260 220 -80 116 -84', china, 24) +
    solid('M-120 -60Q-196 -80 -206 -214L-172 -222Q-156 -150 -116 -150Z', china) + horns(-286, (x, y) => bead(x, y, 18, '#ff9fc4')) +
    solid(slab(-60, -316, 60, -276, 20), lighter(china, 0.3)) + bead(0, -322, 17, gold))],
  boot: [[0, -160, 62], house(rounded(26, [-104, -20], [-104, -256], [-204, -260, 46], [-196, -346, 40], [104, -346, 40], [104, -20]), rubber, [0, -160, 62],
    rows([[-62, -244], [64, -262], [-66, -76], [70, -84], [-140, -304], [4, -300]], (x, y) => disc(x, y, 13, white)) + solid(slab(-118, -50, 118, -14, 12),
      '#ff7d8e'), horns(-352, (x, y) => bead(x, y, 18, '#ff7d8e')) + solid(slab(-212, -368, 112, -334, 14), '#ff7d8e'))],
}
/** Somebody with such a house to put on. */
const housed = (figure, name) => {
  const [[x, y, r], drawing] = houses[name], leaf = '#8fdc8a'
  const door = { none: '', shut: planks(x, y, r + 3, leaf), open: plump(egg(x - r - 6, y, 13, r + 2), leaf) }
  return { ...dressed(dressed(figure, 'house', { none: '', worn: drawing }, { on: 'all' }), 'leaf', door, { on: 'all' }), reach: 500 }
}
const indoors = (leaf, does) => showing('house', 'worn', showing('leaf', leaf, does))

// ---- places -------------------------------------------------------------------------------------------------------------
const wet = ['#c9f0a0', '#8fd673', '#5cbf62', '#3fa860'], light = ['#f6ffdc', '#d3f5b4', '#9fe08c']
const blade = (x, y, tall, lean, colour, wide = 17) => shape(`M${x - wide} ${y}Q${x - wide * 0.4} ${y - tall * 0.6} ${x + lean} ${y - tall}` +
  `Q${x + wide * 1.2 + lean * 0.3} ${y - tall * 0.5} ${x + wide} ${y}Z`, across(lighter(colour, 0.3), colour))
const bells = (x, y, size, flip) => place(rod('M0 0Q-6 -190 70 -250Q110 -270 140 -236', '#5cb864', 8) + rows([[30, -190], [62, -228], [104, -244], [140, -226]],
  (dx, dy, i) => stroke(`M${dx} ${dy - 6}v16`, '#5cb864', 4) + place(plump('M-20 30Q-24 -6 0 -6T20 30Q12 38 6 30Q0 40 -6 30Q-12 38 -20 30Z', white, 2), dx, dy +
    8, { size: 1.1 - i * 0.1 })) + blade(-10, 4, 210, -66, '#4fae5c', 30) + blade(16, 4, 170, 60, '#6cc45e', 26), x, y, { size, flip })
const haze = rows([[120, 90, 60], [300, 190, 36], [470, 70, 46], [690, 150, 70], [880, 240, 44], [960, 90, 30]],
  (x, y, r) => disc(x, y, r, white, { see: 0.22 }))
const beams = rows([90, 330, 620], x => shape(`M${x} -10h90L${x - 60} 480h-190Z`, white, { see: 0.13 }))
const thicket = (count, y, tall, colours, wide, seed) => scattered(count, { y: y - 6, w: 1024, h: 12, seed },
  (x, at, near, i) => blade(x, at, tall * (0.7 + i * 37 % 10 / 20), i % 5 * 22 - 44, colours[i % colours.length], wide))
const moss = (y, colours = ['#a9dc7c', '#6fbf62']) => shape(`M0 ${y + 10}Q256 ${y - 14} 512 ${y + 4}T1024 ${y}V614H0Z`, down(...colours))
const pearls = (count, area) => scattered(count, area, (x, y, near, i) => dew(x, y, 5 + i % 3 * 3))
const times = {   // the sky, the far grass, the near grass, the moss
  fresh: [light, ['#c6ecaa', '#b4e49c'], ['#93db7c', '#7fd070'], ['#a2df74', '#58b860']],
  misty: [['#efeaff', '#d9ecf5', '#b4e0cf'], ['#c9e6e6', '#bcdfe0'], ['#98d3c0', '#86c9b4'], ['#a9dcb4', '#62b396']],
  golden: [['#fff0b8', '#ffe09a', '#dfe58c'], ['#e9e69a', '#dade88'], ['#bcd870', '#a8cd66'], ['#c3dc70', '#7dbb58']],
}
const garden = time => {
  const [air, far, near, ground] = times[time]
  return box(0, 0, 1024, 614, 0, down(...air)) + disc(300, 60, 360, glow('#fffbd0')) + haze + thicket(20, 450, 330, far, 22, 3) + beams +
    thicket(16, 456, 240, near, 20, 8) + moss(440, ground)
}
const web = several(7, i => place(stroke('M0 0V253', white, 3, 0.8) +
  (i < 6 ? rows([77, 132, 187, 238], r => stroke(`M0 ${r}Q${r * 0.11} ${r * 0.9} ${r * 0.26} ${r * 0.966}`, white, 3, 0.8) + dew(0, r, 7)) : ''), 0, 0,
  { turn: -i * 15 }))
const foreground = blade(-6, 640, 330, 60, wet[2], 30) + blade(46, 640, 210, 60, wet[1], 24) + blade(1030, 640, 300, -60, wet[3], 30) +
  blade(976, 640, 190, -40, wet[2], 24) + dew(24, 420, 13) + dew(64, 500, 9) + dew(996, 440, 12)
const through = box(0, 0, 1024, 614, 0, down('#eaffc4', '#a6dd86', '#5fb873')) + comingRound(disc(256, 40, 250, glow('#ffffe0')) +
  disc(768, 90, 200, glow('#ffffe0')) + thicket(18, 470, 480, ['#9fd98a', '#8fd082'], 30, 3) + thicket(12, 470, 430, ['#6cc274', '#57b56c'], 34, 5), 1024) +
  comingRound(beams, 1024) + shape('M0 448Q256 432 512 448T1024 448V614H0Z', down('#7fcb66', '#3f9f5c')) + comingRound(bells(180, 456, 1.2) + mushroom(520, 460, 3.4) + bells(800, 456, 1, true) +
    blade(660, 640, 190, 30, wet[3], 36) + blade(320, 640, 160, -30, wet[2], 34) + pearls(22, { x: 20, y: 90, w: 980, h: 440 }), 1024)
const doorstep = time => garden(time) + web + bells(900, 460, 1.25, true) + bells(60, 460, 0.9) + mushroom(960, 480, 3.4) +
  pearls(12, { y: 470, w: 1024, h: 90 }) + foreground
const sprinkler = garden('fresh') + greatLeaf(1090, 4, 3.6, -96, '#5cbf62') + bells(70, 466, 1.2) + pearls(12, { y: 480, w: 1024, h: 90 }) + foreground
const storm = box(0, 0, 1024, 614, 0, down('#dff5ff', '#e6fbd0', '#a9e08c')) +
  several(24, i => blade(i * 48 - 50, 456, 200 + i * 53 % 90, 170, ['#b4e49c', '#8fd47c', '#9fdc8a'][i % 3], 18)) + moss(436) +
  rows([[60, 120], [260, 220], [90, 320], [420, 90]], (x, y) => stroke(`M${x} ${y}q90 -34 180 0t150 -14q36 -26 14 -52t-50 -8t-6 34`, white, 9, 0.85)) +
  several(5, i => blade(i * 240 - 30, 640, 130, 130, wet[i % 3 + 1], 26))
const seedlings = rows([[80, 90], [260, 300], [420, 160], [600, 60], [760, 240], [930, 130], [180, 420], [860, 380]],
  (x, y, i) => place(stroke('M0 0V-34', white, 3) + place(around(7, stroke('M0 0V-20', white, 3.5)), 0, -36) + oval(0, 4, 4, 9, '#b9835a'), x, y,
    { turn: 50 + i * 17 % 30, size: 1.1 }))


// Inside, seen through the wall: a staircase, round and round, and the smallest room in the middle.
const middle = [512, 292], coil = (turn, out = 0) => {
  const r = 150 + 98 * turn + out, a = turn * 2 * Math.PI + 0.4
  return [middle[0] + r * Math.cos(a), middle[1] + r * Math.sin(a)].map(n => +n.toFixed(1))
}
const coilPath = `M${coil(0.02, -60).join(' ')}L${coiled(...middle, 153, 98, 3, 0.6).slice(1)}`
const onTheWay = (turn, out, drawing, size = 1) => place(drawing, ...coil(turn, out), { turn: turn * 360 + 23 - 90, size })
const lampLit = disc(0, 0, 60, glow('#fff3b0')) + bead(0, 0, 11, '#ffe27a')
const onTheStairs = [[0.2, 'potted-plant'], [0.42, 'teapot'], [0.78, 'books'], [1.08, 'teddy-bear'], [1.32, 'wrapped-gift'], [1.55, 'mantelpiece-clock'],
  [1.8, 'potted-plant'], [2.06, 'framed-picture'], [2.32, 'umbrella'], [2.6, 'watermelon'], [2.83, 'potted-plant']]
const inTheShell = box(0, 0, 1024, 614, 0, ball('#ffb09a', '#e56a7c')) + disc(...middle, 124, '#c9566c') + stroke(coilPath, '#c9566c', 96) +
  stroke(coilPath, '#ffdcb8', 84) + stroke(coilPath, '#fff3dc', 50, 0.7) +
  several(86, i => onTheWay(0.02 + i / 29, 36, box(-14, -9, 28, 15, 4, i % 2 ? '#ff9db0' : '#f57f98'))) +
  several(9, i => onTheWay(0.1 + i * 0.32, -28, lampLit)) + rows(onTheStairs, (turn, name) => onTheWay(turn, 0, icon(name, 0, 0, 58))) +
  place(planks(0, 0, 42, '#5fbf8f'), ...coil(2.98)) + disc(...middle, 114, ball('#fffbe8', '#ffd9a8')) + shape('M405 330H619A114 114 0 0 1 405 330Z',
    '#f2a57c') + icon('birthday-cake', 440, 350, 56)

const homely = alive({
  body: shadow(20, 4, 70) + solid('M-46 -100Q-54 -36 -40 -8Q-30 0 0 0H96Q124 -6 78 -22Q38 -34 38 -100Z', skin) + solid(slab(-50, -26, 60, 6, 16), '#8f7be0',
    disc(-22, -12, 9, '#ffb3cf')),
  head: [feelers(0, -160) + solid(egg(0, -128, 54, 50), skin) + place(cone('#79c142'), 0, 30), 0, -96],
}, { face: { at: [0, -134], on: 'head', size: 0.95, style: 'lashes' }, foot: [10, 0] })
const berryHouse = alive({ body: house('M0 -190Q80 -166 102 -78Q112 0 0 0T-102 -78Q-80 -166 0 -190Z', red, [0, -80, 48],
  rows([[-70, -50], [70, -50], [-46, -132], [46, -132], [0, -160], [0, -14]], (x, y) => oval(x, y, 4, 6, '#ffe9a8')), sepals + disc(0, -80, 50, '#ffe3c4')) +
  plump(egg(-54, -80, 13, 50), '#8fdc8a') +
  both(s => rod(`M${s * 12} -184q${s * 2} -24 ${s * 16} -32`, '#6b5488', 6) + bead(s * 30, -218, 9, '#6b5488')) }, { face: { at: [0, -86], size: 0.85 },
    foot: [0, 0] })

// ---- places for the friends' houses ---------------------------------------------------------------------------------------
const shedWall = box(0, 0, 1024, 614, 0, down('#fff3d2', '#ffdca8')) +
  several(5, row => several(9, i => box(i * 128 - row % 2 * 64 - 20, row * 92 - 10, 116, 80, 16, ['#ffe6b8', '#ffeccb', '#fbdba6'][(i + row) % 3]))) +
  box(0, 262, 1024, 22, 6, '#c98a55') + box(0, 284, 1024, 12, 0, '#a8693c', { see: 0.25 }) + moss(446) + thicket(9, 470, 70, wet, 14, 4) + foreground
const evening = sky(1024, 480, ['#3c4a9e', '#7a6fc4', '#f0a9b8']) + stars(1024, 240, 30) + thicket(20, 450, 300, ['#5a6fb8', '#5f83b8'], 22, 3) +
  moss(410, ['#5fa892', '#3f7f86']) + rows([[160, 400, 200], [330, 330, 150], [560, 400, 210], [752, 330, 150], [910, 410, 170]],
    (x, y, r) => disc(x, y, r, glow('#ffe9a0'), { see: 0.6 })) + rows([[-6, 330, 60], [46, 210, 60], [1030, 300, -60], [976, 190, -40]],
      (x, tall, lean) => blade(x, 640, tall, lean, '#3f8f8c', 28))

// ---- what they do ---------------------------------------------------------------------------------------------------------
const tiptoe = together('walk', { length: 1.3, all: { lift: [0, 12, 0, 12, 0] } }), leaning = { all: { turn: [16, 22, 15, 21, 16] } }
const hush = together('stand', { armR: { turn: [-128, -124, -128] }, mouth: { look: ['o'] } })
const hides = effect(({ scene, known }) => scene([0.8, known('slide')], [1.1, known('lever')]))
const showers = softly('splash', 0.5)
const jolt = { length: 0.9, all: { lift: [0, 26, 0, 8, 0] }, body: squash([1, 0.86, 1.1, 0.96, 1]) }
const splashed = rows([[-52, -214, 12], [20, -226, 15], [58, -180, 11], [-66, -150, 10], [30, -132, 9], [-30, -76, 10], [26, -52, 12]], dew)
const falls = { length: 1, body: { lift: [[0, 0], [0.25, 0, 'quickening'], [0.65, -190], [1, -330]], see: [[0, 1], [0.66, 1], [0.8, 0]] } },
  fallen = { length: 1, body: { see: [0] } }
const onTheShelf = (x, name, toX, whose) => {
  const [[doorX, doorY, r], drawing] = houses[name]
  return { at: [x, 262], is: drawing + planks(doorX, doorY, r + 3, '#8fdc8a'), size: 0.61, sways: 'quivers',
    drag: { to: [toX - 140, 220, 280, 280], then: { [whose]: holds(indoors('open', andStays('hop'))) } } }
}
const knockAt = (at, who, voice, says) => ({ at, is: who, size: 0.74, voice, does: indoors('shut', 'stand'), tap: indoors('open', 'talk'), says })
const tune = [[79, 76, 77, 79], [81, 79, 77, 76], [77, 74, 76, 77], [79, 74, 76, 72]]
const tinySong = part => effect(({ notes }) => notes('musicbox', 0.3, ...tune[part]), { loud: -28 })
const singsAt = (at, who, part) => ({ at, is: who, size: 0.74, does: indoors('open', 'stand'), tap: indoors('open', 'dance'), sound: tinySong(part) })

const loose = (colour, turn) => place(place(cone(colour), 0, 240), 0, 0, { turn })
const hatted = (name, colour) => dressed(friend(name), 'cone', { worn: cone(colour), none: '' }), bareheaded = does => showing('cone', 'none',
  together(does, leaning))
const me = hero('lion'), laden = dressed(me, 'berry', place(berry, 0, -226, { size: 0.62 }))
const gavi = dressed(hatted('gavi', '#ff7d9c'), 'wet', { none: '', drops: splashed }), fennic = hatted('fennic', '#7fb8f5')
const inPot = housed(me, 'pot'), inTeapot = housed(gavi, 'teapot'), inBoot = housed(fennic, 'boot'), small = { size: 0.74 }

export default story({
  shelf: ['mirel', 1, 1],
  title: ['쉿! 달팽이\n생일', "Shh! It's\nSnail's Birthday"],
  child: 4,
  colour: '#79c142',
  version: 3,
  cover: { page: 9, at: [540, 300], width: 620 },
  music: songs.meadow,
  cast: { me, gavi, fennic, snail },
  roles: { me: ['나', 'Me'], gavi: ['가비', 'Gavi'], fennic: ['페닉', 'Fennic'] },
  pages: [
    {
      text: ['{name}는 목소리가 아주아주 큰 사자예요.\n달팽이 생일에 살금살금 가요. 사자를 콕!',
        '{name} is a lion with a very big voice.\nTiptoe, tiptoe, to Snail\'s birthday! Tap the lion!'],
      scene: through, background: ['right', 16],
      who: {
        me: { at: [300, 484], is: laden, size: 0.95, does: tiptoe, tap: 'call', says: ['살금! 살금!', 'Tiptoe! Tiptoe!'] },
        gavi: { at: [540, 480], size: 0.9, does: tiptoe, tap: 'shake', says: ['쉿, 작게!', 'Shh, not so loud!'] },
        fennic: { at: [750, 482], size: 0.9, does: tiptoe, tap: 'surprise', says: ['아이, 깜짝이야!', 'Oh! You made me jump!'] },
      },
    },
    {
      text: ['{name}를 톡 눌러 주세요. 하나, 둘, 셋!\n"생일 축하해!"', 'Tap {name}, and all shout together.\nOne, two, three! "Happy birthday!"'],
      scene: doorstep('fresh'),
      who: {
        fennic: { at: [110, 470], size: 0.9, sound: softly('cheer') },
        gavi: { at: [470, 462], size: 0.9, sound: 'pop' },
        snail: { at: [770, 484], size: 0.9, sound: 'pop' },
        me: { at: [290, 486], is: laden, size: 0.95, says: ['생일 축하해!', 'Happy birthday!'], drag: { moving: 'stand', sound: hides,
          then: { me: becomes('call', 'stand'), gavi: becomes('cheer', 'stand'), fennic: becomes('cheer', 'stand'), snail: becomes(goesIn, inside) } } },
      },
      order: ['me'],
    },
    {
      text: ['쏙! 달팽이가 집에 들어갔어요.\n아주아주 살살, 문을 두드려 볼까요?', 'Pop! Snail has gone inside.\nShall we knock? Very, very softly!'],
      scene: sprinkler,
      who: {
        me: { at: [230, 486], is: laden, size: 0.95, does: 'point', tap: 'talk', says: ['나는 아주 조용한 사자야!', 'I\'m a very quiet lion!'] },
        gavi: { at: [880, 482], size: 0.9, sound: softly('jump') },
        drops: { at: [880, 138], is: rows([[-70, -10, 20], [-30, 6, 26], [16, -4, 22], [62, 10, 28], [100, -12, 17]], dew), flies: true, sound: showers },
        snail: { at: [570, 486], size: 1.2, flies: true, does: inside, sound: softly('bang'), drag: { moving: inside, sound: 'tap',
          then: { snail: becomes(together(inside, jolt), inside), me: becomes('surprise', 'stand'), drops: becomes(falls, fallen),
            gavi: becomes(showing('wet', 'drops', 'surprise'), showing('wet', 'drops', 'dance')) } } },
      },
      order: ['snail'],
    },
    {
      text: ['{name}가 소곤소곤 속삭여요. 휘이잉!\n날아간 모자를 잡아서 씌워 주세요.', 'Now {name} only whispers. Whoosh!\nCatch the hats, and put them back on!'],
      scene: storm, sound: softly('wind'),
      who: {
        seeds: { at: [0, 0], is: seedlings, scrolls: ['right', 5] },
        me: { at: [180, 486], is: laden, size: 0.95, does: 'talk', tap: 'call', says: ['달팽아, 안녕?', 'Hello, Snail!'] },
        gavi: { at: [440, 482], size: 0.9, does: bareheaded('surprise'), tap: bareheaded('shake'), says: ['개굴! 바람이 세다!', 'Ribbit! What a wind!'],
          later: { says: ['개굴! 고마워!', 'Ribbit! Thank you!'] } },
        fennic: { at: [690, 484], size: 0.9, does: bareheaded('dangle'), tap: bareheaded('surprise'), says: ['이게 속삭인 거야?', 'Was that a whisper?'] },
        blue: { at: [930, 220], is: loose('#7fb8f5', -20), size: 1.3, sways: 'floats', drag: { to: 'fennic', then: { fennic: becomes('cheer', 'stand') } } },
        pink: { at: [540, 120], is: loose('#ff7d9c', 24), size: 1.3, sways: 'floats', drag: { to: 'gavi', then: { gavi: holds(andStays('cheer')) } } },
      },
      order: ['gavi', 'pink', 'blue'],
    },
    {
      text: ['달팽이는 집 안 어디에 있을까요?\n뱅글뱅글 계단을 따라가서 톡 눌러요.', 'Where in her house is Snail?\nFollow the stairs, round and round, and tap her!'],
      scene: inTheShell, music: songs.letters,
      who: {
        guide: { at: [742, 236], is: ladybug(), size: 0.62, voice: 'wobin', tap: 'hop', says: ['더 안으로, 더 안으로!', 'Further in, further in!'] },
        snail: { at: [512, 376], is: homely, size: 0.86, voice: 'sisel', tap: 'talk', zooms: { to: 1.8, seconds: 1.2 },
          says: ['생일은 좋아. 조용한 생일!', 'I love birthdays. Quiet ones!'] },
      },
    },
    {
      text: ['쉿! 이번에는 아무도 말을 안 해요.\n딸기를 문 앞으로 살살 밀어 주세요.', 'Shh! This time nobody says a word.\nPush the strawberry up to the little door.'],
      scene: doorstep('misty'), music: songs.letters,
      who: {
        fennic: { at: [90, 470], size: 0.9, does: hush, tap: 'shake', sound: 'tap' },
        me: { at: [230, 486], size: 0.95, does: hush, tap: 'shake', sound: 'tap' },
        gavi: { at: [950, 478], size: 0.9, does: hush, tap: 'shake', sound: 'tap' },
        snail: { at: [730, 486], size: 1.2, flies: true, does: inside, sound: 'munch' },
        berry: { at: [400, 486], size: 0.85, sways: 'quivers', is: berry, drag: { to: 'snail', sound: 'slide', then: { snail: becomes(tastes, savours) } } },
      },
      order: ['berry'],
    },
    {
      text: ['우리도 달팽이 하자! 화분은 {name}에게,\n주전자는 가비에게, 장화는 페닉에게 쏙!',
        'Let\'s all be snails! The flowerpot is for {name},\nthe teapot for Gavi, and the boot for Fennic. Pop!'],
      scene: shedWall,
      who: {
        me: { at: [200, 486], is: inPot, ...small, tap: 'hop', says: ['내 집은 화분이야!', 'My house is a flowerpot!'],
          later: { says: ['나도 달팽이다!', 'Look, I\'m a snail!'] } },
        gavi: { at: [512, 484], is: inTeapot, ...small, tap: 'hop', says: ['개굴! 내 집은 주전자!', 'Mine is a teapot! Ribbit!'],
          later: { says: ['개굴개굴 달팽이!', 'A snail! Ribbit!'] } },
        fennic: { at: [824, 486], is: inBoot, ...small, tap: 'hop', says: ['장화도 집이 될까?', 'Can a boot be a house?'],
          later: { says: ['킁킁, 발 냄새!', 'Phew, it smells of feet!'] } },
        boot: onTheShelf(240, 'boot', 824, 'fennic'),
        pot: onTheShelf(512, 'pot', 200, 'me'),
        teapot: onTheShelf(790, 'teapot', 512, 'gavi'),
      },
      order: ['me', 'gavi', 'fennic', 'pot', 'teapot', 'boot'],
    },
    {
      text: ['달팽이가 빼꼼! 어? 이상한 달팽이들이네!\n문을 똑똑 두드려 보세요. 누구세요?', 'Out comes Snail. What very odd snails!\nKnock, knock on their doors! Who\'s there?'],
      scene: doorstep('golden') + bunting([300, 60], [760, 40], 46, 1.1),
      who: {
        boot: knockAt([360, 468], inBoot, 'fennic', ['페닉 달팽이!', 'Snail Fennic!']),
        pot: knockAt([160, 486], inPot, 'child', ['사자 달팽이!', 'Snail Lion!']),
        teapot: knockAt([540, 488], inTeapot, 'gavi', ['개굴 달팽이!', 'Snail Ribbit!']),
        snail: { at: [862, 484], size: 0.9, voice: 'sisel', does: 'wave', tap: 'cheer', says: ['우리 집에 딸기 있어!', 'Come and have some strawberry!'] },
      },
      order: ['pot', 'boot', 'teapot'],
    },
    {
      text: ['집이 다섯, 문도 다섯!\n톡톡, 아주아주 작은 노래를 불러요.', 'Five little houses, five little doors.\nTap them for a very, very small song.'],
      scene: evening, music: songs.letters,
      who: {
        boot: singsAt([336, 444], inBoot, 1),
        teapot: singsAt([756, 444], inTeapot, 2),
        pot: singsAt([150, 488], inPot, 0),
        snail: { at: [570, 486], size: 0.9, voice: 'sisel', tap: 'talk', says: ['응? 안 들려. 더 가까이 와!', 'What? I can\'t hear you. Come closer!'] },
        berry: { at: [910, 488], is: berryHouse, size: 0.95, does: 'stand', tap: 'dance', sound: tinySong(3) },
      },
      order: ['pot', 'boot', 'teapot', 'berry', 'snail'],
    },
  ],
})
