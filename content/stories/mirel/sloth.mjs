// The frog waits for Sloth to come and jump into the pool. She comes. But not fast.
import {
  across, again, alive, around, ball, bead, both, box, disc, down, effect, egg, foliage, glow, lighter, lilyPad, looking, mix, mushroom, oval, picture, place,
  plump,
  posed, rock, rod, rows, scattered, several, shade, shape, silhouette, solid, songs, squash, stars, stroke, sway, together, white, within,
} from '../../kit.mjs'
import { bee, ladybird } from '../../kit/cast/critters.mjs'
import { sized, speck, unseen } from '../manuscript.acting.mjs'
import { becomes, hero, holds, keeps, story } from '../manuscript.mjs'
import { afloat, burst, comingRound, dressed, greatLeaf } from '../manuscript.scenery.mjs'

// ---- Sloth --------------------------------------------------------------------------------------------------------------
const fur = '#b89a7c', dark = '#96785e', cream = '#fbe9cf', moss = '#a3b568'
const claws = (x, y, turn) => place(rows([-13, 0, 13], dx => rod(`M${dx} 0q-3 -20 -15 -26`, '#fff3dc', 8)), x, y, { turn })
const limb = (d, colour) => rod(d, colour, 34)
const tufts = (...places) => rows(places, (x, y, turn) =>
  place(stroke('M-10 -8q4 12 10 16M2 -10q2 14 8 18M14 -8q0 10 4 14', shade(fur, 0.5), 4), x, y, { turn }))
const mask = rows([[-18, -62, -20], [0, -66, 0], [18, -62, 20]], (x, y, turn) => place(rod('M0 8V-10', fur, 13), x, y, { turn })) +
  solid(egg(0, 0, 66, 60), fur) + plump(egg(0, 4, 54, 46), cream, 2) + both(s => place(oval(0, 0, 27, 14, '#8a6a55'), s * 32, 0, { turn: s * 18 })) +
  solid(egg(0, 15, 11, 8), '#5a4a5e')
const itsFace = (x, y, size = 1.05) => ({ at: [x, y], size, apart: 24, mouth: 27, on: 'head' })
/** She hangs from the origin, which lies on her bough. */
const hanging = ({ behind = {}, before = {}, foot = [0, 0] } = {}) => alive({
  ...behind, farArm: [limb('M-62 132Q-38 60 -30 2', dark) + claws(-30, 2, 8), -62, 132], farLeg: [limb('M92 136Q70 64 62 2', dark) + claws(62, 2, 8), 92, 136],
  body: solid('M-100 136C-96 84 110 80 128 144C140 218 40 246 -20 234C-86 226 -106 180 -100 136Z', fur, oval(6, 124, 96, 34, lighter(fur, 0.3)),
    disc(96, 212, 34, moss, { see: 0.7 }), disc(50, 236, 26, moss, { see: 0.6 })) + tufts([-20, 216, 0], [28, 218, -6], [72, 200, -20], [104, 168, -50]),
  leg: [limb('M110 144Q112 66 116 0', fur) + claws(116, 0, 4), 110, 144],
  head: [place(mask, -124, 160), -80, 150],
  arm: [limb('M-52 150Q-76 76 -78 0', fur) + claws(-78, 0, 4), -52, 150], ...before,
}, { face: itsFace(-124, 152), foot })
const sloth = hanging(), slow = { voice: 'koala', pace: 46 }
const dozy = { ...looking([[0, 'closed'], [2.6, 'open'], [3.6, 'closed']], 'smile'), length: 4, head: { turn: sway(3) } }
const dangling = { ...dozy, all: { turn: sway(1.2, -1.2) } }
const reaching = part => together(dozy, looking('open', ['smile', 'o', 'open', 'smile', 'smile']), { [part]: { turn: [0, -16, -26, -26] } })

// ---- the forest ---------------------------------------------------------------------------------------------------------
const fern = (x, y, size, turn, colour) => place(rod('M0 0Q10 -60 0 -124', shade(colour, 0.3), 5) + several(7, i => both(s =>
  place(plump('M0 0Q24 -14 50 -2Q26 10 0 0Z', colour, 1.5), 4 - i / 2, -14 - i * 16, { size: 1 - i * 0.11, flip: s < 0, turn: s * -24 }))), x, y, { size, turn })
const clump = (x, y, size, colour, seed = 0) => place(several(7, i => greatLeaf(0, 0, 1.5 + (i * 5 + seed) % 4 / 8, i * 30 - 90,
  mix(colour, '#e9ff9a', (i * 3 + seed) % 4 / 12))), x, y, { size })
const liana = (x, y, long, colour) => rod(`M${x} ${y}q24 ${long / 3} 0 ${long * 0.6}t0 ${long * 0.4}`, colour, 7) + several(3, i =>
  greatLeaf(x + 4, y + long * (0.3 + i * 0.3), 0.36, i % 2 ? 120 : -120, lighter(colour, 0.2)))
const shafts = (colour, h = 614) => rows([180, 400, 690], (x, i) => shape(`M${x} -20h${60 + i * 20}L${x - 130 + i * 30} ${h}h-${140 + i * 30}Z`, colour,
  { see: 0.2 }))
const bark = '#a87c5c'
const trunk = (x, w, h, colour = bark) => box(x, -20, w, h + 40, 0, across(lighter(colour, 0.25), colour, shade(colour, 0.5))) +
  several(Math.ceil(h / 90), i => stroke(`M${x + w * (0.25 + i % 3 / 5)} ${i * 90 + 10}v44`, shade(colour, 0.6), 5, 0.6))
const bough = (x0, x1, y, colour = bark, width = 40) => rod(`M${x0} ${y + 12}Q${(x0 + x1) / 2} ${y - 14} ${x1} ${y + 8}`, colour, width) +
  rows([0.2, 0.62, 0.85], share => disc(x0 + (x1 - x0) * share, y + 16, 13, moss, { see: 0.8 }))
/** Light in the middle, pale trunks far off, and leaves all around it. */
const forest = ([light, air, leaves], h = 614) => box(0, 0, 1024, h, 0, ball(light, air)) +
  rows([[90, 46], [270, 30], [560, 38], [730, 26], [900, 52]], (x, w) => box(x, 0, w, h, 0, mix(air, leaves, 0.35), { see: 0.55 })) +
  several(Math.ceil(h / 205), i => both(s => clump(512 + s * (470 + i % 2 * 40), 130 + i * 205, 1.1, mix(leaves, air, 0.45), i))) +
  rows([[150, 250], [480, 130], [660, 210], [860, 160]], (x, long) => liana(x, -20, long, mix(leaves, air, 0.3))) + shafts(light, h)
const near = (colour, h = 614) => clump(-20, h + 20, 1.5, colour, 1) + clump(1050, h + 10, 1.6, colour, 2)
const mist = ['#fdfff0', '#a9dcb8', '#4fae74'], noon = ['#f6ffc4', '#8fd39a', '#37a262'], gold = ['#fff6b8', '#d3cf74', '#6fa548'],
  deep = ['#4a78a8', '#26467c', '#1f5a6a'], dawn = ['#fff0dc', '#e8b8c0', '#6fae8a'], clear = ['#f0ffe6', '#9fdcd0', '#2f9e6b']
const water = ['#8fe6dc', '#2fa3b0']
const ripples = (y, h = 614, count = 10) => scattered(count, { y, w: 980, h: h - y }, (x, top, size) =>
  stroke(`M${x} ${top}q${14 * size} 7 ${28 * size} 0t${28 * size} 0`, white, 3, 0.6))
const pool = (y, h = 614) => shape(`M0 ${y + 40}Q512 ${y - 44} 1024 ${y + 40}V${h}H0Z`, '#d9cf8a') +
  shape(`M0 ${y + 54}Q512 ${y - 30} 1024 ${y + 54}V${h}H0Z`, down(...water)) + ripples(y + 40, h)
const shallows = y => shape(`M-20 ${y}q64 -12 128 0t128 0t128 0t128 0t128 0t128 0t128 0t128 0t128 0V640H-20Z`, down('#7fded6', water[1]), { see: 0.86 }) +
  ripples(y + 14, 600, 7)

const tallForest = picture(1024, 1228, forest(mist, 1228), trunk(820, 150, 1228), bough(250, 880, 190), bough(500, 880, 470), bough(330, 880, 700),
  bough(560, 880, 900), clump(930, 120, 1.3, '#5cbc74'), clump(300, 200, 0.6, '#5cbc74', 2), clump(520, 480, 0.5, '#5cbc74', 1),
  clump(350, 706, 0.55, '#5cbc74', 2),
  pool(1010, 1228), rock(250, 1110, 4, '#b3c0a4'), lilyPad(640, 1110, 2.4), lilyPad(740, 1150, 1.7), fern(960, 1120, 1.3, 14, '#3f9e62'), near('#2f8a58', 1228))
const poolside = forest(noon) + bough(540, 1060, 34, mix(bark, noon[1], 0.3), 24) + clump(1000, 30, 0.9, '#5fbc78') + pool(350) + lilyPad(880, 440, 2.2) +
  lilyPad(930, 480, 1.6) +
  rock(210, 470, 6.5, '#b3c0a4') + fern(40, 440, 1.5, -8, '#37935a') + mushroom(116, 436, 1.4)
const splash = alive({ body: plump(egg(0, 0, 130, 22), '#c9fff6', 2) +
  both(s => rows([[40, -90, 16], [92, -70, 13], [128, -34, 10], [70, -130, 10]], (x, y, r) => plump(egg(s * x, y, r, r * 1.25), '#c9fff6', 2)) +
    plump(`M0 6Q${s * 20} -80 ${s * 74} -110Q${s * 50} -50 ${s * 80} 6Z`, '#aef3ea', 2)) }, { foot: [0, 0] })

const eyed = figure => dressed(figure, 'eyesOnTop', both(s => solid(egg(s * 35, -228, 25, 24), '#a8dd62') +
  disc(s * 35, -230, 17, white) + disc(s * 33, -229, 10, '#3a3352') + disc(s * 33 - 4, -234, 4, white)), { under: 'head' })
const babySloth = alive({ arm: [both(s => rod(`M${s * 40} 30Q${s * 76} 6 ${s * 66} -26`, fur, 20)), 0, 20], body: solid(egg(0, 46, 52, 44), fur),
  head: [mask, 0, 30] }, { face: itsFace(0, -8), foot: [0, 80] })
const withBaby = hanging({ before: { baby: [place(posed(babySloth), 40, 176, { size: 0.5 }), 40, 200] } })

// The leaf as a slide, until she has eaten it: its tip lies at her mouth.
const wholeLeaf = greatLeaf(0, 0, 3.2, 0, '#4fb85c')
const bitten = tall => within(`M-130 20V${-tall}${'q13 22 26 0'.repeat(10)}V20Z`, wholeLeaf)
const leaning = leaf => place(leaf, -390, 396, { turn: 48 })
const slothAtSlide = hanging({ before: { slide: [{ none: '', whole: leaning(wholeLeaf), more: leaning(bitten(210)), less: leaning(bitten(120)) }, -390, 396] } })
const [inch, up] = [[[1.8, 0], [2.6, 82], [3, 82], [3.8, 150], [4.2, 150], [4.8, 200]], [[1.8, 0], [2.6, 74], [3, 74], [3.8, 134], [4.2, 134], [4.8, 180]]]
const munching = { length: 5.2, slide: { look: [[0, 'whole'], [1.8, 'more'], [3, 'less'], [4.4, 'none']], shift: inch, lift: up },
  eyes: { look: [[0, 'open'], [1.5, 'happy']] },
  mouth: { look: [[0, 'o'], [1.5, 'gape'], [1.8, 'eat'], [2.1, 'smile'], [2.4, 'eat'], [2.8, 'gape'], [3, 'eat'], [3.4, 'smile'], [3.7, 'eat'], [4, 'gape'],
    [4.2, 'eat'], [4.6, 'smile'], [4.9, 'eat']] },
  head: { turn: [0, -8, -8, -4, -8, -4, -8, 0] } }

// She hangs on a bough that bends about its trunk, on the left.
const vine = rod('M284 16q-6 24 0 56', '#5fae4e', 11)
const onTheBough = { ...hanging({ behind: { wood: bough(-480, 330, 0) + greatLeaf(316, 4, 0.9, 70, '#5cbc64') + greatLeaf(300, 0, 0.8, 20, '#7fce6a'),
  vine }, foot: [-460, 20] }), reach: 620 }
const snapping = { ...dozy, length: 2.2, ...looking([[0, 'open'], [1.6, 'closed']], [[0, 'smile'], [0.6, 'o'], [1.6, 'smile']]),
  all: { turn: [[0, 0], [0.6, 12], [0.72, -9], [1, 5], [1.3, -3], [1.7, 1], [2.2, 0]] } }
const flung = { length: 2.2, mood: { look: ['surprised'] }, armL: { turn: [90] }, armR: { turn: [-90] }, all: {
  lift: [[0, 0], [0.6, -10], [1.3, 430, 'quickening'], [1.8, 336], [2.2, 336]], shift: [[0, 0], [0.6, 0], [1.8, -170], [2.2, -170]],
  turn: [[0, 0], [0.6, 0], [1.7, 360], [2.2, 360]] } }
const onHigh = together('wave', { all: { lift: [336], shift: [-170] } })
const knot = rod('M0 -30V20', '#5fae4e', 12) +
  place(around(6, plump(egg(0, -15, 9, 12), '#ff8fb5', 1.5)) + bead(0, 0, 8, '#ffd24a'), 0, 24, { size: 1.6 }) + speck(0, -60)
const parrot = (colour, wing) => alive({
  tail: [rod('M34 30L70 96M24 40L44 108', wing, 15), 34, 30],
  body: both(s => rod(`M${s * 14} 46v20`, '#8a7f9c', 6)) + solid(egg(0, 0, 50, 56), colour, oval(-12, 40, 34, 28, '#ffe27a')) +
    rows([-24, 0, 24], turn => place(rod('M0 -50V-72', wing, 9), 0, 0, { turn: turn / 2 })) +
    plump(egg(-18, -16, 30, 22), white, 1) + solid('M-44 -10Q-24 -24 -8 -8Q-14 22 -34 26Q-30 8 -44 -10Z', '#5f5878'),
  armR: [solid('M10 -14Q54 -10 50 46Q20 40 10 -14Z', wing), 18, -8],
}, { face: { at: [-18, -20], size: 0.62, mouth: 0, apart: 17 } })
const fluttering = { length: 0.8, all: { lift: sway(5) }, armR: { turn: again(2, 0, -80) } }

const darkSloth = dressed(sloth, 'night', { dark: silhouette(posed(sloth), '#274a72'), lit: '' }, { on: 'all' })
const firefly = alive({ halo: [disc(0, 0, 60, glow('#f4ff9a')), 0, 0], armL: [plump(egg(-12, -20, 9, 16), '#d9f0ff', 1), 0, -8],
  armR: [plump(egg(12, -20, 9, 16), '#d9f0ff', 1), 0, -8],
  body: solid(egg(0, 6, 15, 22), '#f6ff8a') + solid(egg(0, -14, 13, 12), '#8a6a5c') }, { foot: [0, 0] })
const hovering = { length: 2.6, all: { lift: sway(9), shift: [0, 8, 0, -8, 0] }, halo: { size: [0.7, 1.1, 0.7] }, armL: { turn: again(10, 0, 20) },
  armR: { turn: again(10, 0, -20) } }
const fireflyAt = (x, y) => ({ at: [x, y], is: firefly, size: 1.2, flies: true, does: hovering,
  drag: { sound: 'twinkle',
    then: { sloth: holds({ ...looking('happy', 'smile'), length: 1.4, night: { look: ['lit'] }, arm: { turn: [0, -20, 0] } }) } } })

const head = alive({ head: [place(mask, 0, 0, { size: 2.1 }), 0, 60] }, { face: { at: [0, -14], size: 2.2, apart: 24, mouth: 27, on: 'head' } })
const cushion = foliage([[-66, 2, 36], [-30, -26, 42], [16, -34, 46], [58, -16, 38], [80, 10, 28], [0, 8, 50]], '#8cba4e') +
  rows([[-60, -14], [-16, -44], [30, -20], [66, -26], [-30, 6]], (x, y, i) => disc(x, y, 6, i % 2 ? '#fff6c4' : '#ffc9dc'))
const moth = alive({ armL: [solid('M0 -10Q-90 -70 -92 10Q-60 54 0 20Z', '#e8d3f0', disc(-56, 0, 13, '#b98fd0')), 0, 0],
  armR: [solid('M0 -10Q90 -70 92 10Q60 54 0 20Z', '#e8d3f0', disc(56, 0, 13, '#b98fd0')), 0, 0],
  body: rod('M-8 -40q-6 -20 -22 -24M8 -40q6 -20 22 -24', '#a284b8', 5) + solid(egg(0, 0, 30, 46), '#f6e9ff') }, { face: { at: [0, -16], size: 0.7 } })
const tuft = (guest, size) => ({ is: alive({ guest: [place(guest, 0, -36, { size }), 0, 0], body: cushion }, { foot: [0, 20] }), flies: true,
  does: { length: 2.2, guest: { size: [0.3] }, body: { turn: [[0, 0], [1.4, 0], [1.6, 4], [1.8, -4], [2, 2], [2.2, 0]] } },
  tap: becomes({ length: 0.7, guest: { size: [0.3, 1], lift: [0, 128, 116] }, body: squash([1, 0.8, 1.05, 1]) },
    { length: 2.4, guest: { lift: sway(116, 110), turn: sway(3) } }) })

const petals = (count, r, tall, colour) => around(count, plump(`M0 0C${-r} ${-tall * 0.4} ${-r * 0.7} ${-tall} 0 ${-tall}C${r * 0.7} ${-tall} ${r} ${-tall * 0.4} 0 0Z`, colour, 2))
const closed = solid('M0 0C-66 -30 -48 -124 0 -170C48 -124 66 -30 0 0Z', '#f7709c', stroke('M0 0Q-30 -80 0 -170M0 0Q30 -80 0 -170', '#ffb3cb', 5))
const halfOpen = rows([-52, 52, -26, 26, 0], (turn, i) => place(plump('M0 0C-44 -40 -36 -130 0 -160C36 -130 44 -40 0 0Z', i % 2 ? '#f7709c' : '#ff8fb0', 3), 0, 0,
  { turn }))
const wideOpen = place(petals(9, 46, 168, '#f7709c') + place(petals(9, 36, 124, '#ff9fbd'), 0, 0, { turn: 20 }) + disc(0, 0, 66, ball('#fff3a8', '#ffc94a')), 0,
  -40)
const bloom = alive({ stalk: rod('M0 0Q-16 70 6 160', '#4fa851', 17) + greatLeaf(0, 96, 1.3, 66, '#5cc26a') + greatLeaf(-4, 120, 1.2, -64, '#4fb45e'),
  flower: [{ bud: closed, half: halfOpen, open: wideOpen }, 0, 0], guest: { none: '', bee: place(posed(bee(), 'wave'), 4, -44, { size: 0.62 }) } },
    { foot: [0, 160] })
const bud = { length: 3, flower: { look: ['bud'], turn: sway(3) }, guest: { look: ['none'] } }
const blooming = { length: 4, flower: { look: [[0, 'bud'], [1.1, 'half'], [2.3, 'open']], size: [[0, 1], [1, 1.1], [1.1, 0.8], [2.2, 1.08], [2.3, 0.6], [3.4, 1]] },
  guest: { look: [[0, 'none'], [3.3, 'bee']] } }
const inBloom = { length: 3, flower: { look: ['open'], turn: sway(2) }, guest: { look: ['bee'] } }

// She says "three" to its end before she lets go: what lifts her meanwhile is what the run has already sunk.
const letsGo = turn => ({ turn: [[0, 0], [1.9, 0], [2.2, turn], [2.8, turn]] })
const dropping = { length: 2.8, ...looking([[0, 'open'], [1.9, 'wide']], [[0, 'smile'], [0.3, 'open']]),
  all: { lift: [[0, 0, 'even'], [1.9, 200, 'quickening'], [2.8, 0]] }, arm: letsGo(-60), farArm: letsGo(50), leg: letsGo(60), farLeg: letsGo(-40) }
/** To the left, with her baby on her back. */
const swimmer = alive({ farArm: [limb('M-90 -60Q-170 -150 -250 -70', dark) + claws(-250, -70, -120), -90, -60],
  baby: [place(posed(babySloth, 'cheer'), 60, -110, { size: 0.62 }), 60, -70],
  body: solid('M-110 -30C-90 -90 90 -96 170 -20C180 40 -60 60 -110 -30Z', fur, disc(110, -30, 34, moss, { see: 0.7 })) + tufts([20, -40, 90], [70, -30, 90]),
  head: [place(mask, -120, -70), -80, -40], arm: [limb('M-30 -10Q-80 50 -160 30', fur) + claws(-160, 30, -90), -30, -10] },
    { face: itsFace(-120, -78), foot: [0, 20] })
const paddling = { length: 0.7, ...looking('happy', 'open'), all: { lift: sway(8), turn: sway(-2, 3) }, arm: { turn: sway(0, -36) }, farArm: { turn: sway(50, 0) } }
const dashing = { length: 2.6, ...looking('happy', 'open'), all: { shift: [0, -640, -640, 420, 0], lift: again(4, 0, 12) }, arm: { turn: again(4, 0, -40) },
  farArm: { turn: again(4, 60, 0) } }

/** High up, with treetops below, and a bough to stand on. */
const upInTheTree = ([light, air, leaves], wood = bark) => forest([light, air, leaves]) +
  rows([[90, 1], [330, 0.8], [560, 1.1], [800, 0.8], [980, 1]], (x, size, i) => clump(x, 610, size, mix(leaves, air, 0.25 + i % 2 * 0.15), i)) +
    bough(-60, 1090, 484, wood, 50)
const clearing = upInTheTree(clear) + trunk(930, 160, 640) + bough(330, 960, 66) + clump(1000, 40, 1.2, '#3fa86c') + fern(20, 480, 1.5, 6, '#2f9460')
const goldenEdge = upInTheTree(gold, '#a88450') + trunk(-60, 120, 640, '#9c7a4e') + fern(1000, 480, 1.7, -10, '#6fa548') + mushroom(280, 474, 1.2, '#ffb26b')
const nightForest = upInTheTree(deep, '#5a5680') + place(stars(600, 200, 10), 210, 0) + bough(180, 1060, 110, '#5a5680') + near('#1a4a5a')
const furryHill = forest(dawn) + solid('M-60 640V390Q120 266 512 256Q900 262 1084 390V640Z', fur) +
  scattered(34, { y: 250, w: 1024, h: 320 }, (x, y, size, i) => y > 275 + Math.abs(x - 512) / 4 ?
    place(i % 5 ? stroke('M-10 -8q4 12 10 16M2 -10q2 14 8 18M14 -8q0 10 4 14', shade(fur, 0.4), 4) : disc(0, 0, 34, moss, { see: 0.6 }), x, y,
      { size: size * 1.2 }) : '') + mushroom(760, 286, 1.1, '#ffb26b') + mushroom(790, 292, 0.8, '#ffb26b')
const dawnForest = forest(dawn) + bough(-40, 640, 60) + clump(20, 40, 1, '#6fae8a') + pool(440) + oval(780, 500, 280, 40, '#b9cf9a')
const lastBranch = forest(['#fffbd0', '#b9e39a', '#3fae6e']) + burst(600, 260, '#fff6b0', 0.12) + trunk(900, 150, 420) + bough(300, 930, 86) +
  clump(1000, 60, 1.1, '#47ac66') + pool(350) + lilyPad(420, 440, 2)
const lagoon = box(0, 0, 1024, 614, 0, down('#f6ffc4', '#a9e0a8')) +
  comingRound(rows([[80, 46], [300, 34], [520, 50], [790, 36]], (x, w) => box(x, 0, w, 360, 0, '#9fd6a4')) +
    rows([[60, 1.1], [250, 0.9], [470, 1.2], [700, 0.9], [900, 1.1]], (x, size, i) => clump(x, 350, size, ['#5cbc74', '#47ac66', '#7fce7a'][i % 3], i)) +
    rows([[160, 190], [600, 150], [840, 210]], (x, long) => liana(x, 0, long, '#5cb86a')), 1024) +
  box(0, 350, 1024, 264, 0, down(...water))

const me = eyed(hero('frog')), sitting = eyed(hero('frog', { sits: true }))
const leap = { length: 1, all: { lift: [0, 150, 110, 0], ...squash([1, 1.1, 1.05, 1]) }, armL: { turn: [110] }, armR: { turn: [-110] }, mood: { look: ['happy'] } }

export default story({
  shelf: ['mirel', 5, 2],
  version: 3,
  title: ['느릿느릿,\n풍덩!', 'Sloth Is\nComing'],
  colour: '#2f9e5b',
  cover: { page: 7, at: [320, 196], width: 470 },
  music: songs.meadow,
  cast: { me, sloth, splash, head, swimmer },
  roles: { me: ['나', 'Me'] },
  pages: [
    {
      text: ['{name}가 연못에서 위를 보고 외쳐요.\n"늘보야, 같이 풍덩 하자!" 톡 눌러 불러 보세요.', '{name} looks up from the pool.\n"Sloth! Come and jump in!" Tap to call her.'],
      scene: tallForest, background: ['cornered'],
      who: {
        me: { at: [254, 400], size: 1.2, does: 'call', tap: 'call', says: ['늘보야!', 'Sloth!'], shifts: { by: [0, 614], seconds: 3, delay: 0.6 } },
        sloth: { at: [570, -416], ...slow, size: 1.15, flies: true, does: dangling, tap: reaching('arm'), says: ['지금… 갈게…', 'I\'m… coming…'] },
      },
      order: ['me'],
    },
    {
      text: ['하나, 둘, 셋! {name}를 눌러 보세요. 풍덩!\n늘보는 이제야 팔 하나를 움직였어요.', 'One, two, three! Tap {name}. Splash!\nAnd Sloth? She has moved one arm.'],
      scene: poolside,
      who: {
        sloth: { at: [740, 34], ...slow, size: 0.6, flies: true, does: reaching('farArm'), tap: reaching('arm'), says: ['조금만… 기다려…', 'Just… a minute…'] },
        splash: { at: [560, 452], size: 1.3, flies: true, does: unseen, sound: 'splash' },
        me: { at: [214, 332], size: 1.05, flies: true, says: ['풍덩!', 'Splash!'], runs: { to: [560, 510], seconds: 1, moving: leap, then: keeps(afloat('cheer')),
          meets: { splash: { length: 1, all: { size: [0.2, 1.15, 1, 0.01] } } } } },
        shallows: { at: [0, 0], is: shallows(452) },
      },
      order: ['me', 'sloth'],
    },
    {
      text: ['그럼 미끄럼틀을 놓아 주자!\n커다란 잎을 늘보 가지에 걸쳐 주세요.', 'A slide might help!\nLean the great leaf on Sloth\'s branch.'],
      scene: clearing,
      who: {
        sloth: { at: [640, 76], is: slothAtSlide, ...slow, flies: true, does: dangling, tap: reaching('arm'), says: ['배… 고파…', 'So… hungry…'],
          later: { says: ['냠… 냠… 고마워…', 'Mmm… thank… you…'] } },
        me: { at: [190, 484], size: 0.95, does: 'point', tap: 'surprise', says: ['이건 미끄럼틀이야!', 'It\'s a slide!'] },
        leaf: { at: [880, 594], is: greatLeaf(0, 0, 2.6, 14, '#4fb85c'), sways: 'quivers',
          drag: { to: [250, 0, 774, 310], sound: 'slide', then: { sloth: becomes(munching, { ...dozy, ...looking('happy', ['smile', 'eat', 'smile', 'eat', 'smile']),
            length: 2.4, slide: { look: ['none'] } }) } } },
      },
      order: ['sloth', 'leaf', 'me'],
    },
    {
      text: ['가지를 당기면 늘보가 내려올까요?\n앵무새랑 덩굴을 아래로 쭉! 그리고 놓으면...', 'What if we pull the branch down?\nTug the vine, all the way. And let go!'],
      scene: goldenEdge,
      who: {
        sloth: { at: [440, 186], is: onTheBough, ...slow, flies: true, does: { ...dozy }, tap: reaching('arm'), says: ['어… 안녕…', 'Oh… hello…'] },
        red: { at: [812, 306], is: parrot('#f2604f', '#4f9fe8'), size: 0.8, flies: true, voice: 'monkey', does: fluttering, tap: 'cheer',
          says: ['당겨라, 당겨라!', 'Pull! Pull!'] },
        blue: { at: [638, 330], is: parrot('#3f8fe8', '#ffc93c'), size: 0.72, flip: true, flies: true, voice: 'mouse', does: fluttering, tap: 'cheer',
          says: ['영차, 영차!', 'Heave-ho!'] },
        me: { at: [724, 494], size: 0.64, does: 'cheer', flies: true, sound: effect(({ scene, known }) => scene([0.6, known('whee')]), { loud: -26 }) },
        knot: { at: [724, 262], is: knot, sways: 'quivers', drag: { to: [560, 358, 330, 256], sound: 'boing',
          then: { sloth: becomes(snapping, dozy), me: becomes(flung, onHigh) } } },
      },
      order: ['knot', 'blue'],
    },
    {
      text: ['비가 오고, 해가 나고, 밤이 됐어요.\n반딧불이를 톡톡! 늘보는 어디까지 왔을까요?', 'Rain came, and sun, and then the night.\nTap the fireflies. How far has Sloth come?'],
      scene: nightForest, music: songs.dusk,
      who: {
        sloth: { at: [560, 120], is: darkSloth, ...slow, size: 1.15, flies: true, does: { ...dozy, night: { look: ['dark'] }, length: 4 },
          tap: { length: 2.4, all: { turn: sway(2.5, -2) }, night: { look: ['dark'] } }, says: ['나… 여기…', 'Over… here…'],
          later: { says: ['가지 하나… 내려왔어…', 'One… whole… branch…'] } },
        me: { at: [190, 486], is: sitting, size: 0.85, does: together('sleep', { mood: { look: ['happy'] } }), tap: 'surprise', says: ['하암, 늘보 왔어?', 'Mmm... is Sloth here?'] },
        one: fireflyAt(330, 200), two: fireflyAt(800, 330), three: fireflyAt(420, 400),
      },
      order: ['sloth', 'one', 'me', 'three'],                      // so she has time to say it
    },
    {
      text: ['{name}가 늘보 배에 폴짝! 초록 털이 폭신폭신.\n누가 살고 있을까요? 초록 털을 톡톡!', 'Hop! {name} sits on Sloth. Her fur is soft and green.\nWho lives in there? Tap it and see!'],
      scene: furryHill,
      who: {
        head: { at: [160, 350], ...slow, flies: true, does: dozy, tap: 'talk', says: ['아직… 아니야…', 'Not… yet…'] },
        me: { at: [540, 274], is: sitting, size: 0.95, tap: 'wave', says: ['폭신폭신!', 'So soft!'] },
        beetle: { at: [400, 452], ...tuft(posed(ladybird(), 'stand'), 0.85), voice: 'mouse', says: ['안녕? 여기 우리 집이야!', 'Hello! This is my house!'] },
        baby: { at: [650, 440], ...tuft(posed(babySloth, 'stand'), 1), voice: 'chick', says: ['엄마, 다 왔어?', 'Mum, are we there yet?'] },
        moth: { at: [890, 456], ...tuft(posed(moth, 'sleep'), 0.9), voice: 'sisel', says: ['쉿, 낮잠 시간이야.', 'Shh! I\'m having a nap.'] },
      },
      order: ['beetle', 'moth', 'baby'],
    },
    {
      text: ['천천히 가면 꽃이 피는 것도 보여요.\n꽃봉오리를 살짝 눌러 보세요. 사르르...', 'Go slowly, and you see the flowers open.\nTouch the bud, very gently.'],
      scene: dawnForest, music: songs.dusk,
      who: {
        sloth: { at: [300, 70], is: withBaby, ...slow, size: 1.2, flies: true, does: dangling, tap: reaching('arm'), says: ['예쁘다…', 'Pretty…'] },
        me: { at: [316, 262], is: sitting, size: 0.56, flies: true, tap: 'cheer', says: ['여기서 다 보여!', 'I can see it all!'] },
        flower: { at: [780, 400], is: bloom, flies: true, voice: 'mouse', does: bud, tap: becomes(blooming, inBloom),
          says: ['하암, 벌써 아침이야?', 'Mmm, is it morning already?'] },
      },
      order: ['flower', 'me'],
    },
    {
      text: ['드디어 마지막 가지예요. 하나... 두울...\n셋! 하고 늘보를 톡 눌러 주세요. 풍덩!', 'The very last branch! One... two...\nTap Sloth on three. Splash!'],
      scene: lastBranch,
      who: {
        splash: { at: [600, 470], size: 1.9, flies: true, does: unseen, sound: 'splash' },
        sloth: { at: [600, 96], is: withBaby, ...slow, size: 1.1, flies: true, does: dangling, says: ['세에엣…!', 'Threeee…!'],
          runs: { to: [600, 420], seconds: 2.8, moving: dropping, then: keeps({ length: 1, all: { size: [0.01] } }), meets: {
            splash: { length: 1.2, all: { size: [0.2, 1.2, 1.1, 0.01] } }, swimmer: becomes(sized(paddling, [0, 0.01], [0.5, 1.05], [0.7, 1]), paddling) } } },
        swimmer: { at: [620, 426], flies: true, does: unseen },
        red: { at: [380, 60], is: parrot('#f2604f', '#4f9fe8'), size: 0.7, flip: true, voice: 'monkey', flies: true, tap: 'cheer', says: ['하나, 둘!', 'One, two!'] },
        me: { at: [210, 520], flies: true, does: afloat('call'), tap: afloat('cheer'), says: ['뛰어, 늘보야!', 'Jump, Sloth!'] },
        shallows: { at: [0, 0], is: shallows(452) },
      },
      order: ['sloth', 'me'],
    },
    {
      text: ['그런데 물에서는 늘보가 아주 빨라요!\n톡 누르면, 쓩! {name}가 헐레벌떡 따라가요.', 'But in the water, Sloth is fast! Tap her. Whoosh!\nNow {name} can\'t keep up.'],
      scene: lagoon, background: ['right', 4], sound: 'splash',
      who: {
        wake: { at: [600, 420], is: stroke('M0 0H150M-40 30H90M30 -30H190', white, 9, 0.8), flashes: 'quickly' },
        sloth: { at: [370, 430], is: swimmer, size: 1.15, voice: 'koala', flies: true, does: paddling, tap: dashing,
          says: ['빨리 와!', 'Come on, hurry up!'] },
        me: { at: [830, 500], size: 0.95, flies: true, does: afloat('walk'), tap: afloat('call'), says: ['같이 가!', 'Wait for me!'] },
        shallows: { at: [0, 0], is: shallows(440), scrolls: ['right', 5] },
      },
      order: ['sloth', 'me'],
    },
  ],
})
