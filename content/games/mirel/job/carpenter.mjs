// A log in the yard, a beam and a bare board in the workshop, and at last a bedroom that waits for its bed.
import {
  alive, around, aside, bead, both, bounds, box, bunting, cardOf, childIn, cloud, cutOut, disc, down, effect, egg, face, faceOf, filesOf,
  fir, friend, gold, greens, hill, inHand, lamp, lighter, looking, mix, move, mushroom, narrated, oval, picture, pivoted, place, plant,
  plump, posed, recoloured, rod, rows, rug, several, shade, shadow, shape, sheet, shelf, skeleton, sky, slab, solid, spares,
  spot, standing, star, steel, stroke, tinted, together, toolBoard, tuft, voice, walls, white, window, without, withPart, wood,
} from '../../../kit.mjs'
import { hats } from './job.crew.mjs'
import { assembled, beds } from './carpenter.beds.mjs'

const bark = '#b07a4e', pale = '#ffe0a8', red = '#f4574f', shirt = '#62c9c4'

// ---- sawing: the log's sawn end looks at the child, and the blade lies behind its last slice
const slice = r => solid(egg(0, 0, r), bark) + disc(0, 0, r * 0.87, pale) +
  rows([0.66, 0.44, 0.22], share => disc(2, 2, r * share, 'none', { line: '#e8b57e', width: r / 22 }))
const shavings = (...at) => rows(at, (x, y, i) => place(stroke('M-14 4Q-2 8 4 -2A7 7 0 1 0 -6 -6', '#fff0c8', 5), x, y, { turn: i * 70 }))
const yard = sky(1024, 400, ['#8fd6ff', '#fff6dc']) + cloud(170, 130, 0.6) + cloud(860, 170, 0.7) + hill(1024, 614, 270, greens.haze) +
  rows([[50, 320, 1.7], [160, 300, 1.2], [880, 330, 1.3], [980, 340, 1.9]], (x, y, size) => fir(x, y, size, { leaves: '#7cc79a' })) +
  hill(1024, 614, 340, greens.far, { swing: 10 }) + oval(512, 560, 330, 70, '#f5e0b0') + shadow(120, 548, 110) +
  rows([[52, 514], [122, 514], [192, 514], [87, 454], [157, 454]], (x, y) => place(slice(36), x, y)) + mushroom(930, 560, 1.2) +
    tuft(870, 580, 1.4) +
  shavings([330, 570], [690, 560], [740, 590])
const trestle = (x, y, size) => place(shadow(0, 132, 120) + both(s => rod(`M${s * 104} -40L${s * -84} 126`, wood, 26)), x, y, { size })
const log = trestle(780, 350, 0.72) + solid('M436 392L736 212Q800 184 846 236Q884 290 842 340L574 502Z', bark,
  stroke('M500 384L700 264M548 404L640 348M690 316L800 250M584 448L700 378M742 352L826 300', shade(bark, 0.5), 6),
  place(oval(0, 0, 22, 13, shade(bark, 0.4)) + oval(0, 0, 12, 6, shade(bark, 0.8)), 742, 268, { turn: -32 })) +
  rod('M800 216l14 -40', bark, 15) + solid(egg(838, 166, 22, 12), '#7fd068') + solid(egg(800, 158, 18, 11), '#6cc25c') +
  trestle(511, 452, 1) + place(slice(86), 511, 438)
const toAndFro = both(s => place(spares.arrow(gold), s * 150, -34, { turn: s * -90, size: 0.8 }))
/** It is held in the middle, over the log: so a hand that saws goes to both sides. */
const saw = posed(alive(
  rod('M-246 44V-46Q-246 -98 -194 -98H194Q246 -98 246 -46V44', red, 24) +
  solid(`M-262 14H262V62${several(25, i => `L${251 - i * 21} 78L${241 - i * 21} 62`)}H-262Z`, '#dfe6f7') +
  both(s => bead(s * 246, 36, 13, gold)) +
  solid(slab(-96, -130, 96, -64, 33), gold, both(s => stroke(`M${s * 64} -114v34M${s * 78} -110v26`, shade(gold, 0.3), 6))),
  { face: { at: [0, -104], size: 1 } }))
const sawdust = n => both(s => several(9, i =>
  bead(s * (92 + n * 16 + i * 13 % 44), -44 + n * 20 + i * 17 % 52, 4 + i % 3 * 2, i % 2 ? '#ffcf7a' : '#fff0c8')))

// ---- hammering
const workshop = walls(1024, 614, 410, '#c4e0f7') + window(880, 200, { w: 150, h: 130, curtain: '#9fdcc8' }) +
  toolBoard(640, 150, { size: 0.8 }) +
  rows([[24, 6], [56, 9], [92, 12]], (x, turn) => place(solid(slab(-14, -290, 14, 0, 5), lighter(wood, 0.2)), x, 430, { turn: -turn / 2 })) +
  shavings([120, 560], [330, 584], [900, 570], [950, 500])
const hardHat = solid('M-54 -196Q-56 -252 0 -252T54 -196Q0 -210 -54 -196Z', gold, stroke('M0 -256V-204', '#ffe07f', 16)) +
  solid('M-64 -188Q-64 -210 0 -212T64 -188Q0 -202 -64 -188Z', gold)
const kid = childIn(({ band }) => ({ hat: hardHat, sleeves: shirt, trousers: '#5a6cc0', shoes: gold, body: plump(band(-120, -20), shirt) +
  plump(slab(-30, -96, 30, -26, 10), '#c98a55') + rod('M6 -64l4 -16', red, 6) + shape(slab(-18, -66, 18, -40, 3, 10), '#e3a868') }),
    face('smile'))
/** About its grip. */
const mallet = rod('M0 0H76', wood, 12) + rod('M-18 0H26', red, 16) + solid(slab(55, -27, 93, 24, 10), steel) +
  both(s => solid(slab(51, s * 23 - 8, 97, s * 23 + 7, 7), '#8fb8f5'))
const hammerArm = rod('M0 0Q12 22 32 20', shirt, 22) + rod('M-2 -2L7 11', shirt, 28) + place(mallet, 32, 20, { turn: -16 }) +
  solid(egg(33, 19, 14), gold)
const nail = solid(slab(-8, 6, 8, 98, 4), steel) + solid(slab(-26, 0, 26, 13, 6), '#8fb8f5')
const beam = shadow(660, 578, 250) + rows([500, 770], x => solid(slab(x - 36, 490, x + 36, 578, 8), shade(wood, 0.3))) +
  solid(slab(436, 446, 850, 538, 12), wood, stroke('M460 470q70 -10 140 0t130 0M560 498q90 10 170 0t100 -4', shade(wood), 3.5),
    oval(790, 474, 13, 7, shade(wood)))

// The child takes a step to the right for each nail; beam and nails are hung on the same skeleton, in the child's measure.
const [kidX, kidY, kidSize, nailPitch] = [284, 500, 1.6, 110], raised = -46, landed = [-5, 5, 14]
const fixed = (figure, [name, drawing, at]) =>
  withPart(figure, name, { on: 'root', at, shows: place(place(drawing, -kidX, -kidY), 0, 0, { size: 1 / kidSize }) })
const grounded = withPart(without(kid, 'armR'), 'shadow', { on: 'root', shows: shadow(0, -2, 56), under: 'legL' })
const hammering = [...[0, 1, 2].map(i => [`nail${i}`, place(nail, 520 + i * nailPitch, 350)]), ['beam', beam],
  ['arrow', place(spares.arrow(), 520, 336), [(520 - kidX) / kidSize, (336 - kidY) / kidSize]]]
  .reduce(fixed, withPart({ ...grounded, reach: 460 }, 'swing', { at: [37, -94], shows: place(hammerArm, 37, -94) }))
const sunk = blows => -[0, 30, 60, 86][Math.max(0, Math.min(3, blows))] / kidSize, stepTo = n => n * nailPitch / kidSize
const nails = (before, after) => filesOf([0, 1, 2], i =>
  ({ [`nail${i}`]: { lift: [[0, sunk(before - 3 * i)], [0.08, sunk(before - 3 * i)], [0.12, sunk(after - 3 * i)]] } }))
const blow = (n, hit) => move(0.45, nails(3 * n + hit, 3 * n + hit + 1), looking('open', 'smile', 'smile'), {
  swing: { turn: [[0, raised, 'quickening'], [0.11, landed[hit]], [0.17, landed[hit]], [0.45, raised]] }, head: { turn: [0, 6, 0] },
  arrow: { see: [[0, 0], [0.35, 0], [0.45, hit < 2 ? 1 : 0]], shift: [stepTo(n)], lift: [sunk(hit + 1)] },
})
const toNail = n => together('hop', nails(3 * n, 3 * n), { swing: { turn: [raised, raised - 14, raised] },
  all: { shift: [stepTo(n && n - 1), stepTo(n)] }, shadow: { shift: [stepTo(n && n - 1), stepTo(n)] },
  arrow: { shift: [stepTo(n)], lift: [0], see: [0, 0, 1] } })
const hammerMoves = [...[0, 1, 2].flatMap(n => [toNail(n), blow(n, 0), blow(n, 1), blow(n, 2)]),
  together('hop', nails(9, 9), { swing: { turn: [raised] }, arrow: { see: [0] } }),
  { length: 1.2, arrow: { size: [[0, 1], [0.3, 1.3], [0.6, 1], [1.2, 1]] } }]   // all the time, beside the others

// ---- painting: a star is pencilled wherever the brush must pass
const tin = (x, y, colour) => shadow(x, y, 46) +
  solid(slab(x - 38, y - 66, x + 38, y, 6, 12), '#dfe6f7', box(x - 40, y - 46, 80, 28, 0, colour)) +
  oval(x, y - 66, 38, 10, colour, { line: white, width: 4 })
const paintShop = walls(1024, 614, 440, '#d6f0e4') + shelf(70, 330, { w: 110, on: plant(0, 0, { size: 0.6 }) }) +
  shape('M120 470H960L1010 590H70Z', '#fffaf0', { line: '#fffaf0', width: 16 }) +
  rows([[300, 560, '#5cb8f0'], [560, 572, '#ff8f7d'], [620, 548, gold]], (x, y, colour) => oval(x, y, 22, 7, colour)) +
  rows([380, 770], x => shadow(x, 516, 70) + both(s => rod(`M${x + s * 14} 430L${x + s * 50} 510`, wood, 18)) +
    solid(slab(x - 56, 418, x + 56, 442, 8), wood)) +
  tin(150, 572, '#5cb8f0') + tin(900, 578, '#ff8f7d')
const checkPoints = [[300, [[176, 464], [180, 390], [570, 426], [758, 425]]], [304, [[381, 370], [563, 370], [744, 370], [890, 340]]]]
  .map(([left, more]) => [...[0, 1, 2, 3].flatMap(column => [470, 390, 310, 230].map(y => [left + 180 * column, y])), ...more])
const bare = (bed, i) => tinted(bed.painted, '#f0cf9a') +
  rows(checkPoints[i], (x, y) => star(...spot(x, y), 11, white, { line: '#c98a55', width: 2.5 }))

// ---- the bedroom
const bedroom = ({ wall }) => walls(1024, 664, 420, wall, { paper: 'dots' }) + rug(512, 470, { w: 700, colour: '#fff0b8' }) +
  lamp(920, 0, { cord: 100 }) +
  window(96, 160, { w: 110, h: 100, curtain: '#ffd166' })
const tray = solid(slab(-30, 486, 1054, 650, 24), wood) + box(8, 496, 1008, 112, 20, down('#fff6e3', '#ffe9c4'))
const outline = drawing => around(12, i => place(place(recoloured(drawing, colour => shade(colour, 0.25)), 0, 0, { turn: -30 * i }), 4, 0))
const waiting = drawing => recoloured(drawing, colour => mix(colour, '#e6e3f4', 0.6))
function inTray(drawing, width) {
  const { left, top, right, bottom } = bounds(drawing), size = Math.min((width - 8) / (right - left), 96 / (bottom - top))
  return pivoted(place(place(drawing, -(left + right) / 2, -(top + bottom) / 2), 0, 0, { size }), { size: [width, 112] })
}
const nameOf = stem => stem.split('_')[1]

const cardWith = (drawing, [x, y], size, colour) => cardOf(place(place(drawing, -x, -y), 220, 218, { size }), colour)
const [heroX, heroY] = [330, 490]
const opening = picture(1024, 614, workshop, place(nail, 600, 350) + place(nail, 720, 380) + place(beam, 0, -4), shadow(heroX, heroY, 90),
  place(posed(without(kid, 'armR')) + place(hammerArm, 37, -94, { turn: -36 }), heroX, heroY, { size: kidSize }))
const lifted = 34                                                   // clear of the words and cards
function ending(bed) {
  const [inBed, beside] = Object.keys(bed.customers).map(nameOf)
  return picture(1024, 614, place(bedroom(bed) + bunting([200, 50], [840, 50], 24) +
    standing(friend(inBed), 520, 210, 0.6, 'cheer', 0) + assembled(bed) + standing(kid, 110, 476, 1.15, 'still') +
    standing(friend(beside), 920, 476, 1, 'cheer', 0), 0, -lifted))
}

export default {
  game: [2, 3],
  tile: box(0, 0, 118, 118, 0, down('#fff0d0', '#f7d9a8')) +
    place(posed(without(kid, 'armR')) + place(hammerArm, 37, -94, { turn: -46 }), 42, 128, { size: 0.44 }),
  files: lang => ({
    ...narrated({
      opText: lang('뚝딱뚝딱! 목수가 되어 침대를 만들어요!', 'Tap, tap! Be a carpenter and build a bed!'),
      edText: lang('멋진 침대가 됐어요! 고마워요, 목수님!', 'What a lovely bed! Thank you, carpenter!'),
      opVal: faceOf(heroX, heroY, kidSize), edVal: faceOf(110, 476 - lifted, 1.15),
    }),
    'title.mp3': voice(lang('뚝딱뚝딱 목수!', 'The carpenter!')),
    ...filesOf([
      lang(['톱을 왼쪽, 오른쪽으로 쓱싹쓱싹 밀어요!', '나무를 잘랐어요!'], ['Slide the saw left and right!', 'The wood is cut!']),
      lang(['못을 톡톡 눌러서 박아요!', '못을 다 박았어요!'], ['Tap the nail to hammer it in!', 'The nails are in!']),
      lang(['별이 모두 사라지게 문질러서 칠해요!', '예쁘게 칠했어요!'], ['Rub to paint over all the little stars!', 'What pretty paint!']),
      lang(['조각을 같은 모양에 끌어다 놓아요!', '침대!'], ['Drag each piece to its shape!', 'A bed!']),
    ], ([task, won], i) => ({ [`narr_0${i + 1}.mp3`]: voice(task), [`card_${i}.mp3`]: voice(won) })),
    'snd_tob1.mp3': effect('saw', { loud: -24 }), 'snd_tob2.mp3': effect('saw', { loud: -24 }),
    'snd_tob3.mp3': effect('bump'), 'snd_brush.mp3': effect('brush', { loud: -25 }), 'snd_pickup.mp3': effect('pop'),
    'snd_hammer.mp3': effect(({ scene, known }) => scene([0.1, known('hammer')])),
    'op.jpg': opening, 'ed.jpg': ending(beds[0]), 'ed_2.jpg': ending(beds[1]), ...hats(kid, kidSize, 1.15),

    '1_bg.jpg': picture(1024, 614, yard, log), '2_bg.jpg': picture(1024, 614, workshop), '3_bg.jpg': picture(1024, 614, paintShop),
    'job_carpenter_2.json': skeleton(hammering, hammerMoves, { size: kidSize, aside: (512 - kidX) / kidSize, middle: (kidY - 307) / kidSize }),
    ...filesOf(beds, (bed, i) => ({
      [`4_bg_${i + 1}.jpg`]: picture(1024, 614, bedroom(bed), tray),
      [`snd_${bed.speaker}1.mp3`]: aside(lang('야호!', 'Yay!'), bed.speaker),
      [`snd_${bed.speaker}2.mp3`]: aside(lang('우아!', 'Wow!'), bed.speaker),
      ...filesOf(Object.entries(bed.customers), ([stem, [, y]]) =>
        ({ [`job_carpenter_${stem}.json`]: skeleton(friend(nameOf(stem)), ['stand', 'cheer'], { size: 0.92, middle: (468 - y) / 0.92 }) })),
    })),
    'data_item.plist': sheet({
      '1_1.png': cutOut(place(saw + toAndFro, 514, 312), spot(514, 299)), '1_2.png': cutOut(place(slice(88), 511, 446), spot(511, 464)),
      ...filesOf([0, 1, 2], n => ({ [`1_3_${n + 1}.png`]: pivoted(sawdust(n)) })),
      '1_4_1.png': pivoted(solid(slab(-190, -22, 190, 22, 22), wood) + box(-160, -12, 336, 24, 12, '#fff6e3')),
      '1_4_2.png': picture(330, 24, box(6, 1, 322, 22, 11, down('#8fe07a', '#55c24e'))),
      '1_4_3.png': pivoted(stroke(several(9, i => `M${-96 + i * 32} -11v${i % 2 ? 8 : 13}`), '#c98a55', 2.5)),
      '1_4_4.png': pivoted(place(slice(34), 0, 0)), '3_3.png': inHand('paintbrush', '#5cb8f0'),
      ...filesOf(beds, (bed, i) => ({
        [`3_${i + 1}_1.png`]: cutOut(bare(bed, i), spot(...bed.paintedAt)), [`3_${i + 1}_2.png`]: cutOut(bed.painted, spot(...bed.paintedAt)),
        ...filesOf(bed.pieces, ([n, , drawing, width, stout = drawing], slot) => ({
          [`4_1_${n}_${i + 1}.png`]: pivoted(outline(drawing)),
          [`4_2_${n}_${i + 1}.png`]: pivoted(place(waiting(drawing), i === 0 && n === 4 ? 7 : 0, 0)),
          [`4_3_${n}_${i + 1}.png`]: pivoted(drawing), [`4_4_${slot + 1}_${i + 1}.png`]: inTray(stout, width),
        })),
      })),
    }),
    'data_card.plist': sheet({
      '1.png': cardWith(place(slice(130), 0, 90) + place(saw, 0, -110, { turn: -10 }), [0, 10], 0.62, '#c8f0c0'),
      '2.png': cardWith(place(nail, 150, 52) + solid(slab(40, 110, 220, 160, 10), wood) + place(mallet, 72, 42, { turn: -22 }),
        [128, 64], 1.7, '#bfe3ff'),
      ...filesOf(beds, (bed, i) => ({
        [`3${i ? '_2' : ''}.png`]: cardWith(bed.painted, [i ? 580 : 516, 266], 0.46, '#fff0a8'),
        [`4${i ? '_2' : ''}.png`]: cardWith(assembled(bed), [512, 284], 0.57, bed.wall),
      })),
    }),
  }),
}
