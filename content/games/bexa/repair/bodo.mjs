// Bodo, the car carrier, is mended in the evening, in the depot where the little cars sleep.
import {
  again, aside, bead, block, box, bunting, bush, child, disc, down, effect, egg, face, faceOf, fir, garage, gold, hill, icon, lamp, looking,
  moon, move, oval, picture, pivoted, place, posed, rod, rounded, rows, several, shadow, shape, shelf, signpost, skeleton, sky, skyline,
  slab, solid, spares, standing, star, stars, streetLamp, stroke, together, tool, trafficLight, tyres, vehicle, voice, white, without,
  withPart,
} from '../../../kit.mjs'
import {
  archWindow, commonWords, cutAt, hall, headlamp, hurray, lastCards, ownPart, paintCard, paintThings, shield, turnedRound,
} from './repair.fittings.mjs'
import {
  acting, beaming, driving, fitted, fitting, glints, onCard, ownStage, painting, repairGame, scanning, splash, spraying, tightening, usually,
} from './repair.stages.mjs'

const { arrow, chest, chrome, cone, iron, red, tyre, warning } = spares
const bodo = vehicle('bodo'), hero = child('dino', face('happy')), indigo = '#7683e8'

// ---- the depot --------------------------------------------------------------------------------------------------------
const depot = floor => hall(floor, '#ffd9a3', '#d99a66', '#c9b8dc', 'stripes')
const nightWindow = (x, y, size) => archWindow(x, y, box(-70, -90, 140, 170, 0, down('#4a4aa8', '#b98fe0')) + moon(-26, -40, 17) +
  star(30, -44, 6, gold) + star(40, 14, 4, white) + fir(-30, 80, 0.6) + fir(20, 84, 0.45), size)
const models = (x, y) => shelf(x, y, { w: 190, on: icon('automobile', -58, -24, 58) + icon('racing-car', 2, -20, 60) + icon('taxi', 62, -24, 56) })
const carKey = (x, colour) => place(stroke('M0 -20V-8', iron, 3) + rod('M0 10V40M0 28h8M0 38h8', chrome, 6) + bead(0, 2, 12, colour) +
  disc(0, -22, 4, iron), x, 0)
const keyRack = (x, y) => place(block(-54, -38, 108, 32, 10, '#d99a66') + rows([[-32, red], [0, '#5cc8b0'], [32, indigo]], carKey), x, y)
const lamps = (...places) => rows(places, x => lamp(x, 10, { size: 0.8 }))

// ---- his parts --------------------------------------------------------------------------------------------------------
const nuts = [[447, 160], [579, 160], [415, 285], [558, 285], [382, 420], [571, 420]]
const ramp = shadow(480, 552, 210) + rod('M590 130L690 540', iron, 20) +
  solid(rounded(22, [404, 104], [630, 104], [644, 548], [290, 548]), '#aab6dc',
    several(9, i => stroke(`M280 ${130 + i * 44}H660`, '#8f9bc8', 8)),
    box(280, 500, 380, 50, 0, gold), warning(280, 500, 380, 50)) +
  rod('M456 120L362 490', indigo, 62) + rod('M580 120Q544 290 578 490', indigo, 62) + rows(nuts, (x, y) => disc(x, y, 38, iron))
const horn = rod('M-8 4V26M20 4V26', iron, 7) + solid('M34 -7H-6Q-26 -8 -42 -24V24Q-26 8 -6 7H34Z', gold) + bead(40, 0, 14, red)
const toolbox = rod('M-14 -22v-12h28v12', iron, 6) + solid(slab(-36, -24, 36, 22, 10, 5), red) + block(-7, -10, 14, 15, 4, white)
const tailRamp = solid(slab(-14, -66, 14, 50, 8), gold, several(4, i => shape(`M-16 ${-52 + i * 28}l32 -14v13l-32 14Z`, iron))) +
  bead(8, 42, 9, chrome)
const ribbon = place(solid('M0 0L-30 -18V16ZM0 0L30 -18V16Z', '#ff6f9c') + bead(0, 0, 9, gold), -24, -24)
const tipping = move(1.2, looking('happy', 'open'),
  { upperDeck: { turn: [0, -10, -10, 0] }, horn: { size: again(2, 1, 1.25) }, handMirror: { turn: [0, -12, 0] } })

// ---- the test: small cars ride on his decks -------------------------------------------------------------------------------
// Each is [who, how it drives, how it sleeps, what it says when it is lifted].
const smallOnes = lang => [
  ['kelpo', 'k', 'a', lang('우아, 난다!', 'I can fly!')], ['wemi', 'l', 'd', lang('신난다!', 'What fun!')],
  ['lumio', 'm', 'b', lang('높다, 높아!', 'So high!')],
  ['lirra', 'n', 'c', lang('둥실둥실!', 'Up I go!')], ['pelmo', 'o', 'd_a', lang('야호!', 'Yippee!')],
  ['hozu', 'p', 'd_b', lang('출발!', 'Here we go!')],
]
const balloon = stroke('M0 -140V-190', white, 4) + solid(egg(0, -236, 44, 50), '#ff7d9c')
function smallFiles([who, letter, asleep, words], i, lang) {
  const car = turnedRound(vehicle(who)), flying = withPart(car, 'balloon', { on: 'all', shows: { none: '', up: balloon }, under: 'side' })
  return {
    [`5_${letter}.json`]: skeleton(flying, ['drive', together('dangle', looking('happy', 'open'), { balloon: { look: ['up'] } })],
      { size: 0.62, middle: 78 }),
    [`5_${asleep}.json`]: skeleton(vehicle(who), ['sleep'], { size: 0.47, middle: 150 }),
    [`snd_appear_${i + 1}.mp3`]: voice(words, who), [`snd_sleep_${i}.mp3`]: aside(lang('음냐', 'Mmm'), who),
  }
}
const decks = rod('M222 316V150M620 316V150M358 316V160M484 316V160', chrome, 9) + block(210, 314, 460, 24, 8, iron) +
  rows([152, 307], y => solid(slab(206, y, 634, y + 17, 8), gold) + several(3, i => box(250 + i * 127, y + 4, 88, 7, 3, white))) +
  rows([270, 340, 550], x => place(tyre(29, indigo), x, 342))
const cabin = [cutAt(-17, without(bodo, 'deck', 'wheelL', 'wheelM')), 660, 372, 1.45]
const evening = (colours, y) => sky(1024, y + 10, colours) + stars(1024, y - 180, 24) +
  skyline(1024, y, { tall: 150, colours: ['#b9a0e0', '#d0a8dc', '#a89ad8'], lights: '#fff0a8' }) +
  box(0, y, 1024, 614 - y, 0, down('#b9b0dc', '#9890c4')) + block(-10, y - 6, 1044, 16, 0, '#ffe9c9')
const dusk = ['#6a6ad0', '#e0a0d8', '#ffd9a3']
const test = lang => ownStage({
  says: lang('작은 차들이 졸리대요. 끌어다 보돌이 등에 태워 주세요!', 'The little cars are sleepy. Drag each little car up onto Bodo!'),
  files: Object.assign({
    '5_back.jpg': picture(1024, 614, evening(dusk, 320), moon(900, 130, 30), streetLamp(110, 326, 1.4, { lit: true }),
      trafficLight(970, 326, 0.9),
      block(-10, 384, 1044, 12, 0, '#ffe9c9'), stroke(several(8, i => `M${30 + i * 130} 500h70`), white, 7, 0.8), shadow(520, 370, 330)),
    '5_f.json': acting(fitted(cabin, 'decks', decks, { joint: [620, 316], on: 'all', under: 'side' }), [86, 316],
      ['stand', together(beaming, { length: 1, body: { lift: [0, 12, 0] } })]),
    'snd_start.mp3': effect('horn', { loud: -26 }), 'snd_fail.mp3': effect('boing'), 'snd_sticker_size.mp3': effect('horn'),
    ...hurray(lang, 'bodo'),
  },
    ...[['g', 'bexa'], ['h', 'dravo'], ['i', 'vrinn']].map(([letter, who]) =>
      ({ [`5_${letter}.json`]: skeleton(turnedRound(vehicle(who)), ['drive'], { size: 0.88, middle: 182 }) })),
    ...smallOnes(lang).map((one, i) => smallFiles(one, i, lang))),
  frames: {
    '5_e_1.png': pivoted(place(arrow(), 6, 114, { size: 0.8 })),
    '5_j_1.png': pivoted(place(solid(egg(0, 0, 46), red) + block(-30, -9, 60, 20, 7, white), 0, 140)),
  },
})

const onLift = [bodo, 525, 474, 2], whole = [bodo, 523, 420, 1.9]
const stages = lang => [
  tightening({
    says: lang('발판이 덜컹거려요. 렌치를 잡고 빙글 돌려요!', 'The ramp rattles. Take the wrench, and turn it all the way round!'),
    back: ['1_back.jpg', depot(480) + nightWindow(150, 220) + models(860, 220) + lamps(740) + chest(110, 560, 1, '#5cc8b0') + cone(230, 590) + ramp],
    stand: [bodo, 838, 590, 1.1], nut: '1_a_1', wrench: '1_a_2', hint: '1_a_3',
  }),
  spraying({
    says: lang('진흙투성이예요! 꾹 눌러서 물을 칙칙 뿌려 주세요!', 'What a muddy trip! Hold your finger on the mud, and spray it away!'),
    back: ['2_back.jpg', depot(480) + keyRack(76, 140) + oval(500, 596, 460, 18, '#bfe8f9') + cone(976, 560, 1.1)],
    stand: [bodo, 500, 600, 3.05], sprayer: '2_b',
    dirt: [['2_a_1', -60, 6, 0.7], ['2_a_2', -10, 34, 0.75], ['2_a_3', 60, -26, 0.6], ['2_a_4', 20, -20, 0.75], '2_a_5', ['2_a_6', -26, 66, 0.55]],
  }),
  painting({
    says: commonWords(lang).paint,
    back: ['3_back.jpg', depot(480) + trafficLight(46, 500, 1.2) + paintThings(indigo, gold, red)],
    mural: sky(1024, 400, ['#ff9fb8', '#ffe28a']) + moon(830, 140, 36) +
      rows([[190, 130], [330, 110], [740, 100]], (x, y) => star(x, y, 15, white)) +
      hill(1024, 614, 330, ['#7fd88a', '#4fb86a'], { swing: 20 }) + fir(160, 370, 1.4) + fir(880, 380, 1.2),
    stand: [bodo, 516, 520, 2.1], picture: '3_a_1', cover: '3_a_2', at: [511, 221], grid: [120, 85, 15, 6],
    before: ['3_b', [513, 467]], after: ['3_c', [510, 445]], animation: 'animation',
  }),
  fitting({
    says: lang('새 부품이 왔어요. 같은 모양 자리에 끌어다 놓아요!', 'Here are new parts. Drag each one to its shape!'),
    back: ['4_back.jpg', depot(410) + nightWindow(110, 190, 0.85) + keyRack(930, 200) + lamps(830) + tyres(110, 470) +
      chest(930, 470, 0.9, '#5cc8b0')],
    stand: [without(bodo, 'deck', 'wheelL', 'mirror'), ...onLift.slice(1)], bar: '4_d_1',
    finale: ['4_a_1', [511, 290], { animation: tipping }],
    parts: {
      handMirror: ['4_e_1', '4_b_1', '4_c_1', ...ownPart(onLift, 'mirror', [740, 243]), { joint: [781, 286] }],
      horn: ['4_e_2', '4_b_4', '4_c_4', [547, 139], place(horn, 10, -18)],
      wheel: ['4_e_3', '4_b_5', '4_c_5', ...ownPart(onLift, 'wheelL', [301, 432]), { on: 'chassis' }],
      toolbox: ['4_e_4', '4_b_3', '4_c_3', [516, 363], place(toolbox, 14, -14, { size: 0.85 })],
      upperDeck: ['4_e_5', '4_b_2', '4_c_2', ...ownPart(onLift, 'deck', [300, 243]), { joint: [473, 234] }],
    },
  }),
  test(lang),
  scanning({
    says: [commonWords(lang).lastParts, usually(lang).scan],
    back: ['6_back.jpg', depot(370) + models(110, 190) + nightWindow(920, 170, 0.7) + trafficLight(90, 460, 1.1) + cone(170, 470, 0.8) +
      tyres(930, 460)],
    stand: [without(bodo, 'wheelM'), ...whole.slice(1)], bar: '6_d_1', finale: ['6_a', [496, 299]], scanner: '7_5_e_1', result: '6_e',
    insides: { heart: [540, 300], gears: [[330, 340, 24], [450, 340, 22]] }, ticks: 186, colour: '#ffc15e',
    parts: {
      ribbon: ['6_e_1', '6_b_1', '6_c_1', [402, 258], ribbon],
      headlamp: ['6_e_2', '6_b_5', '6_c_5', [728, 306], place(headlamp(25), 12, 24)],
      tailRamp: ['6_e_3', '6_b_3', '6_c_3', [232, 292], place(tailRamp, 16, 0)],
      wheel: ['6_e_4', '6_b_2', '6_c_2', ...ownPart(whole, 'wheelM', [390, 381]), { on: 'chassis' }],
      badge: ['6_e_5', '6_b_4', '6_c_4', [545, 289], place(shield(gold, star(0, 0, 13, indigo)), -16, -8)],
    },
  }),
  driving({
    says: usually(lang).drive, figure: bodo,
    roadside: [(x, y) => trafficLight(x, y, 0.95), (x, y) => garage(x, y + 10, 0.8, { colour: indigo }), (x, y) =>
      signpost(x, y, 1.1, 'automobile')],
    paints: {
      road: '#8f8cc0', kerb: '#ffe08a', grass: '#5cc48a', tall: (x, y) => fir(x, y, 1.8), low: (x, y) => bush(x, y, 1.2, { dots: gold }),
      beyond: place(skyline(1900, 250, { tall: 190, colours: ['#b9b0f0', '#d9c0ee', '#b0c8f5'] }), 60, 0) +
        hill(2048, 400, 240, ['#b0e6c0', '#94dab0'], { swing: 12, waves: 2 }),
    },
  }),
]

const yard = colours => evening(colours, 400) + block(-10, 394, 1044, 40, 0, '#ffe9c9') +
  garage(910, 404, 1.2, { colour: indigo, sign: 'automobile' }) + streetLamp(60, 408, 1.7, { lit: true })
const sleeper = (who, x, y, size) => place(posed(vehicle(who), 'sleep', 0.3), x, y, { size })

export default {
  game: [4, 9],
  tile: box(0, 0, 118, 80, 0, '#ffd9a3') + box(0, 80, 118, 38, 0, '#c9b8dc') + standing(bodo, 57, 102, 0.35) +
    place(tool('wrench', red), 22, 18, { size: 0.2, turn: -20 }),
  files: lang => repairGame({
    who: 'bodo', title: lang('보돌이 고치기!', 'Fix Bodo the car carrier!'), stages: stages(lang),
    texts: {
      opText: lang('자동차 운반차 보돌이가 고장 났어요.\n우리가 고쳐 줄까요?', 'Bodo the car carrier has broken down.\nShall we fix him?'),
      edText: lang('고마워요! 보돌이가 다시 친구들을 태울 수 있어요!', 'Thank you! Bodo can carry his friends again!'),
      opVal: faceOf(770, 424, 0.95), edVal: faceOf(200, 424, 0.85),
    },
    opening: yard(['#8f9df0', '#ffc2c0', '#ffe6b0']) + standing(bodo, 380, 476, 1.7, 'sad') +
      rows([[200, 400, 1], [380, 370, 2], [530, 428, 3]], (x, y, seed) => place(splash(seed), x, y, { size: 0.45 })) +
      standing(hero, 770, 424, 0.95, 'wave', 0),
    ending: yard(dusk) + bunting([-10, 30], [1034, 30], 50) + moon(800, 140, 28) + standing(bodo, 550, 452, 1.55, 'cheer', 0) +
      glints([380, 130, 20], [790, 300, 16]) + standing(hero, 200, 424, 0.85, 'wave', 0),
    cards: [
      [paintCard(indigo), lang('파란색 페인트! 근사하다!', 'Blue paint! How smart I look!')],
      [place(horn, 210, 210, { size: 3.2, turn: 14 }), lang('빵빵! 새 경적이다!', 'Honk, honk! A new horn!')],
      [sleeper('kelpo', 200, 210, 0.8) + sleeper('wemi', 230, 370, 0.8), lang('작은 차들을 다 태웠어!', 'The little cars are all aboard!')],
      ...lastCards(lang, onCard(bodo)),
    ],
  }),
}
