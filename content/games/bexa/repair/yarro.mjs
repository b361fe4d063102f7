// Yarro, the tanker, is mended at the filling station in the desert.
import {
  again, bead, block, box, bunting, child, cloud, cream, cropped, disc, down, effect, face, faceOf, gold, hill, icon, looking, move,
  oval, palm, picture, pivoted, place, pump, rock, rod, rounded, rows, several, shade, shadow, shape, sky, slab, solid, spares, standing,
  stroke, sun, thing, together, tool, vehicle, white, within, without, withPart,
} from '../../../kit.mjs'
import {
  archWindow, commonWords, cutAt, dial, flasher, hall, headlamp, hubcap, hurray, ladder, lastCards, ownPart, paintCard, paintThings,
  pressingHand, trestle, turnedRound, valve,
} from './repair.fittings.mjs'
import {
  acting, driving, fitted, fitting, glints, onCard, ownStage, painting, repairGame, scanning, splash, spraying, tightening, usually,
} from './repair.stages.mjs'

const { chain, chrome, drum, iron, red, rivets } = spares
const yarro = vehicle('yarro'), hero = child('dino', face('happy'))
const orange = '#ff8433', oil = '#ffb92e', grease = '#7a5f86', teal = '#3fbdb0'

// ---- the desert and its station ---------------------------------------------------------------------------------------
const cactus = (x, y, size = 1) => place(shadow(0, 0, 30) + rod('M0 -44H-18Q-30 -44 -30 -58V-78M0 -62H18Q30 -62 30 -76V-92', '#4fb86a', 17) +
  solid(slab(-15, -122, 15, 0, 15, 3), '#5cc878', stroke('M-5 -106V-8M6 -106V-8', '#3fa35c', 2)) + bead(4, -122, 7, '#ff7d9c'),
  x, y, { size })
const mesa = (x, y, size, colour = '#f5b08a') =>
  place(shape(rounded(10, [-130, 4], [-84, -50], [-72, -130], [44, -130], [52, -84], [84, -80], [130, 4]), colour) +
    stroke('M-66 -104H38M-74 -58H78', white, 6, 0.25), x, y, { size })
const desert = (colours, y) => sky(1024, y + 10, colours) + cloud(520, 120, 0.5) + mesa(130, y, 1.3) + mesa(600, y, 0.8, '#f7c4a3') +
  mesa(900, y, 1.1) + box(0, y, 1024, 614 - y, 0, down('#ffe0a0', '#f7c882'))
const view = (x, y, size) => archWindow(x, y, box(-70, -90, 140, 170, 0, down('#8fd8ff', '#fff1d6')) + sun(28, -40, 14) + mesa(-20, 44, 0.45) +
  box(-70, 42, 140, 30, 0, '#ffe0a0') + cactus(32, 64, 0.5), size)
const pipe = (x, floor) => rod(`M${x} 20V${floor}`, gold, 22) + rows([130, floor - 40], y => block(x - 17, y, 34, 16, 5, shade(gold, 0.2))) +
  place(valve(26), x, 230)
const station = floor => hall(floor, '#aee8dc', teal, '#f2bf94') + rod('M0 46H1024', gold, 18)
const potted = (x, y, size) => cactus(x, y - 34 * size, size * 0.8) +
  place(solid(rounded(6, [-30, -42], [30, -42], [22, 0], [-22, 0]), '#f0845c'), x, y, { size })
const drop = (r, colour) => place(solid('M0 -34Q24 -4 22 10A22 22 0 0 1 -22 10Q-24 -4 0 -34Z', colour), 0, 0, { size: r / 22 })
const drums = (x, y, size) => drum(x - 44 * size, y, size, '#ffc94a') + drum(x + 44 * size, y + 8, size, '#ff8f7a')

// ---- his parts --------------------------------------------------------------------------------------------------------
const nuts = [[254, 274], [310, 441], [428, 321], [608, 321], [778, 274], [720, 441]]
const tank = shadow(500, 566, 300) + chain(300, 46, 186) + chain(730, 46, 186) + trestle(310, 566, 84, teal) + trestle(620, 566, 84, teal) +
  block(446, 140, 144, 50, 14, orange) + place(valve(24), 518, 130) +
  solid(slab(176, 176, 850, 500, 150), '#dde3f0', box(170, 410, 700, 62, 0, orange),
    rows([254, 778], x => box(x - 26, 170, 52, 340, 0, '#b9c6e8'))) +
  solid(slab(378, 240, 658, 390, 70), teal) + place(drop(34, oil), 518, 322) + rivets([470, 258], [566, 258], [470, 370], [566, 370]) +
  rows(nuts, (x, y) => disc(x, y, 39, iron))
const hoseCoil = rod('M22 -46Q-14 -44 -14 -10', iron, 12) + rows([30, 17], r => disc(-8, 6, r, 'none', { line: red, width: 11 })) +
  bead(-8, 6, 9, gold)
const showingOff = move(1.2, looking('happy', 'open'), {
  gauge: { size: again(2, 1, 1.2) }, coil: { turn: again(2, -14, 14) }, headlamp: { size: again(3, 1, 1.25) }, body: { lift: again(2, 0, 6) },
})

// ---- the test: he fills the tank below the ground -------------------------------------------------------------------------
const glass = slab(-170, -80, 170, 80, 70)
const inGlass = drawing => cropped(picture(340, 160, place(drawing, 170, 80)))
const oilBubbles = rows([[-90, 0, 9], [-30, 40, 6], [50, -20, 11], [110, 30, 7]], (x, y, r) => disc(x, y, r, '#ffe9a0'))
const waves = side => inGlass(shape(`M-170 -72${several(5, () => `q17 ${side * 12} 34 0q17 ${-side * 12} 34 0`)}V80H-170Z`,
  down('#ffd24a', '#ff9f2e')) +
  place(oilBubbles, 0, side * 6))
const stream = from => stroke('M761 268V538', oil, 20) + several(4, i => stroke(`M758 ${from + i * 48}v16`, '#ffe9a0', 5))
const nozzle = rod('M672 212H736Q761 212 761 238V254', chrome, 22) + solid(slab(650, 188, 722, 236, 16), red) + rod('M668 190L708 168', iron, 8)
const hose = [['nozzle', nozzle, [660, 212]], ['stream', { none: '', a: stream(276), b: stream(300) }]].reduce(
  (figure, [name, shows, at]) => withPart(figure, name, { at, shows, on: 'all', under: name === 'stream' ? 'nozzle' : undefined }),
  thing({ hose: rod('M600 346V216', gold, 14) + rod('M372 250Q430 330 500 290T600 212H660', iron, 20) + bead(600, 212, 17, gold) }))
const hoseMove = (seconds, turn, ...looks) => ({ length: seconds, nozzle: { turn }, stream: { look: looks.length ? looks : ['none'] } })
const tanker = fitted([turnedRound(without(yarro, 'hose')), 204, 348, 1.3], 'hand', place(pressingHand, 296, 190),
  { joint: [296, 190], on: 'all' })
const handless = { hand: { see: [0] } }
const test = lang => ownStage({
  says: lang('주유소에 기름이 떨어졌어요. 야로를 꾹 눌러서 가득 채워요!', 'The station has no fuel. Hold your finger on Yarro, and fill it up!'),
  files: {
    '4_back.jpg': picture(1024, 614, desert(['#5fb8fa', '#b9e6ff', '#fff1d6'], 310), cactus(490, 322, 0.9),
      box(0, 356, 1024, 258, 0, down('#dda070', '#b97f5c')),
      stroke('M0 450q130 -26 260 0t260 0M0 550q130 26 260 0t260 0t260 0t260 0', '#e8b585', 12),
      block(-10, 338, 1044, 26, 0, '#c9c2e0'), rod('M900 400V350', chrome, 20), pump(920, 342, { size: 1.1 }), shadow(204, 346, 160),
      rock(90, 520, 1.2), rock(470, 440, 0.8), icon('bone', 230, 500, 80), icon('spiral-shell', 390, 540, 64),
      icon('gem-stone', 990, 580, 44)),
    '4_a.json': acting(tanker, [105, 469], [together('work', { length: 1, eyes: { look: ['happy'] } }, handless),
      together('stand', { hand: { see: [1], lift: again(4, 0, 10) } }), together('hop', handless)]),
    '4_b.json': acting([hose, 0, 0, 1], [376, 381],
      { 1: hoseMove(0.5, [-40, 0]), 2: hoseMove(0.3, [0, 1, 0], 'a', 'b', 'a'), 3: hoseMove(0.5, [0, -40]),
        5: hoseMove(2, [-40, -36, -40]) }),
    'snd_concrete.mp3': effect('pouring', { deep: 1.6, loop: true, loud: -24 }),
    'snd_tong.mp3': effect(({ notes }) => notes('bell', 0.2, 60, 67)), ...hurray(lang, 'yarro'),
  },
  frames: {
    '4_c_1.png': pivoted(solid(slab(-190, -98, 190, 98, 88), teal) + shape(glass, down('#e6f7ff', '#bfe0f2'))),
    '4_c_0.png': pivoted(stroke(glass, white, 7) + stroke('M96 -44h30M106 0h30M96 44h30', white, 6) +
      stroke('M-130 -30Q-120 -56 -90 -58', white, 9, 0.7)),
    '4_c_2.png': waves(1), '4_c_3.png': waves(-1), '4_c_4.png': inGlass(within(glass, shape(glass, down('#ffd24a', '#ff9f2e')) + oilBubbles)),
    '4_d_1.png': picture(840, 330, place(solid(rounded(6, [706, 296], [816, 296], [781, 346], [781, 388], [741, 388], [741, 346]), teal), 0, -284)),
  },
})

const whole = [yarro, 525, 385, 1.8]
const stages = lang => [
  tightening({
    says: lang('탱크가 헐거워요. 렌치를 잡고 빙글 돌려요!', 'The tank is loose. Take the wrench, and turn it all the way round!'),
    back: ['2_back.jpg', station(480) + pipe(60, 480) + view(930, 190, 0.8) + potted(100, 570, 1.2) + tank],
    stand: [cutAt(-31, without(yarro, 'hose'), -52), 836, 602, 1.15], nut: '2_a_1', wrench: '2_a_2', hint: '2_a_3',
  }),
  spraying({
    says: lang('기름때가 잔뜩 묻었어요! 꾹 눌러서 물을 칙칙 뿌려 주세요!', 'What a lot of grease! Hold your finger on it, and spray it away!'),
    back: ['3_back.jpg', station(470) + view(100, 200, 0.8) + pipe(990, 470) + oval(560, 582, 430, 24, '#bfe8f9') + potted(64, 570, 1.2)],
    stand: [yarro, 560, 580, 2.75], sprayer: '3_b', colour: grease,
    dirt: ['3_a_1', ['3_a_2', 20, -14, 0.9], ['3_a_3', -10, 14, 0.8], ['3_a_4', 6, 50, 0.7]],
  }),
  painting({
    says: commonWords(lang).paint,
    back: ['6_back.jpg', station(490) + paintThings(orange, teal, gold)],
    mural: desert(['#7a9df5', '#ff9eb0', '#ffe28a'], 370) + sun(860, 170, 34) + cactus(130, 420, 1.4) + cactus(930, 416, 1),
    stand: [yarro, 530, 524, 2.1], picture: '6_a_2', cover: '6_a_1', at: [515, 261], grid: [65, 125, 17, 6],
    before: ['6_b', [510, 469]], after: ['6_c', [511, 429]],
  }),
  fitting({
    says: lang('새 부품이 왔어요. 같은 모양 자리에 끌어다 놓아요!', 'Here are new parts. Drag each one to its shape!'),
    back: ['1_back.jpg', station(410) + view(120, 190, 0.9) + pipe(980, 410) + drums(120, 470, 0.9) + potted(910, 474, 1.1)],
    stand: [without(yarro, 'hose'), 570, 466, 2], bar: '1_c_1', finale: ['1_a', [520, 290], { animation: showingOff }],
    parts: {
      steps: ['1_c_2', '1_b2_2', '1_b_2', [579, 289], place(ladder(96, 19, teal), -22, -18, { turn: 90 })],
      headlamp: ['1_c_3', '1_b2_1', '1_b_1', [764, 357], place(headlamp(27), 18, 14)],
      gauge: ['1_c_4', '1_b2_3', '1_b_3', [343, 235], dial(38, teal)],
      coil: ['1_c_5', '1_b2_4', '1_b_4', [283, 371], hoseCoil],
    },
  }),
  test(lang),
  scanning({
    says: [commonWords(lang).lastParts, usually(lang).scan],
    back: ['5_back.jpg', station(350) + view(890, 160, 0.7) + pipe(60, 350) + pump(150, 440, { size: 1.1 }) + drums(900, 450, 0.9)],
    stand: [without(yarro, 'wheelL'), ...whole.slice(1)], bar: '5_c_1', finale: ['5_d', [503, 282]], scanner: '5_e_1', result: '5_e',
    insides: { heart: [520, 270], gears: [[340, 220, 30], [390, 190, 24]] }, ticks: 196, colour: teal,
    parts: {
      hubcap: ['5_c_2', '5_b_2', '5_a_2', [510, 336], place(hubcap(gold), 1, 10), { on: 'chassis' }],
      sticker: ['5_c_3', '5_b_3', '5_a_3', [430, 244], place(drop(25, teal) + place(drop(10, white), 0, 3), 12, 0)],
      headlamp: ['5_c_4', '5_b_1', '5_a_1', [685, 302], place(headlamp(24), 30, 0)],
      wheel: ['5_c_5', '5_b_4', '5_a_4', ...ownPart(whole, 'wheelL', [345.5, 330.5]), { on: 'chassis' }],
      tailLamp: ['5_c_6', '5_b_5', '5_a_5', [271, 247], place(flasher(red), 0, -28, { turn: -90 })],
    },
  }),
  driving({
    says: usually(lang).drive, figure: yarro,
    roadside: [(x, y) => pump(x, y + 4, { size: 0.7 }), (x, y) => palm(x, y, 1.6), (x, y) => drums(x, y, 0.65)],
    paints: {
      road: '#d9a688', grass: '#f7cf7a', tall: (x, y) => cactus(x, y, 1.3), low: (x, y) => rock(x, y, 1.5, '#e8a37a'),
      beyond: rows([[260, 1.3], [640, 0.8], [1150, 1.5], [1700, 1]], (x, size) => mesa(x, 240, size)) +
        hill(2048, 400, 230, ['#ffe6b0', '#ffd999'], { swing: 16, waves: 3 }) + rows([460, 900, 1440, 1900], x => cactus(x, 270, 0.5)),
    },
  }),
]

const forecourt = colours => desert(colours, 380) + rod('M840 440V190M1000 440V190', cream, 14) + block(800, 160, 240, 44, 16, teal) +
  place(drop(13, oil), 920, 182) + pump(924, 444, { size: 1.05 }) + cactus(70, 450, 1.5)

export default {
  game: [4, 2],
  tile: box(0, 0, 118, 80, 0, '#aee8dc') + box(0, 80, 118, 38, 0, '#f7d79a') + standing(yarro, 62, 102, 0.36) +
    place(tool('wrench', red), 22, 18, { size: 0.2, turn: -20 }),
  files: lang => repairGame({
    who: 'yarro', title: lang('유조차 야로 고치기!', 'Fix Yarro the tanker!'), stages: stages(lang), firstCardVoice: 0,
    texts: {
      opText: lang('유조차 야로가 고장 났어요.\n우리가 고쳐 줄까요?', 'Yarro the tanker has broken down.\nShall we fix him?'),
      edText: lang('고마워요! 야로가 다시 기름을 나를 수 있어요!', 'Thank you! Yarro can bring fuel again!'),
      opVal: faceOf(750, 460, 0.95), edVal: faceOf(210, 450, 0.85),
    },
    opening: forecourt(['#5fb8fa', '#b9e6ff', '#fff1d6']) + oval(160, 474, 70, 11, oil) + standing(yarro, 390, 476, 1.7, 'sad') +
      rows([[210, 300, 1], [380, 390, 2], [530, 428, 3]], (x, y, seed) => place(splash(seed, grease), x, y, { size: 0.45 })) +
      standing(hero, 750, 460, 0.95, 'wave', 0),
    ending: forecourt(['#9a8df0', '#ffb1b8', '#ffe2a8']) + bunting([-10, 30], [1034, 30], 50) + standing(yarro, 550, 452, 1.55, 'wave') +
      glints([380, 150, 20], [740, 150, 26], [790, 330, 16]) + standing(hero, 210, 450, 0.85, 'wave', 0),
    cards: [
      [paintCard(orange), lang('주황색 페인트! 새 차 같아!', 'Orange paint! As good as new!')],
      [place(dial(140, teal), 220, 220), lang('바늘이 움직이는 새 계기판!', 'A brand new gauge!')],
      [pump(200, 380, { size: 1.65 }) + place(drop(34, oil), 350, 120), lang('기름을 가득 채웠어!', 'The fuel is all filled up!')],
      ...lastCards(lang, onCard(yarro)),
    ],
  }),
}
