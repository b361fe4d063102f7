// Teskel, the tow truck, is mended in the workshop at the harbour.
import {
  again, bead, block, box, bunting, child, cloud, cream, cutOut, disc, down, effect, egg, face, faceOf, gold, hill, icon, lamp,
  lighthouse, looking, move, only, oval, picture, pivoted, place, posed, rainbow, rod, rounded, rows, sailboat, several, shade, shadow,
  sky, slab, solid, spares, standing, star, stroke, together, tool, toolBoard, tyres, vehicle, white, within, withPart, without,
} from '../../../kit.mjs'
import { hall } from './repair.fittings.mjs'
import {
  acting, bench, boltHoles, drilling, driving, fitted, fitting, glints, onBench, onCard, ownStage, painting, repairGame, scanning,
  splash, spraying, tightening, usually,
} from './repair.stages.mjs'

const { arrow, beacon, boom, chain, chest, chrome, cone, crate, drum, engine, gear, hook, iron, paintPot, porthole, pulley, red, tyre } = spares
const teskel = vehicle('teskel'), blue = '#2fa3d6'
const craneless = without(teskel, 'boom', 'hook'), hero = child('dino', face('happy'))

// ---- the harbour ------------------------------------------------------------------------------------------------------
const sea = sight => box(-100, -100, 200, 120, 0, down('#a5e1ff', '#effaf3')) + cloud(-26, -34, 0.3) +
  box(-100, 16, 200, 90, 0, down('#8fdcf7', '#5fc4ee')) + sight
const boat = (x, y, r = 58) => porthole(x, y, r, sea(sailboat(6, 34, 0.5)))
const beaconTower = (x, y, r = 58) => porthole(x, y, r, sea(oval(10, 26, 44, 10, '#bde896') + lighthouse(10, 26, 0.36)))
const buoy = (x, y, size = 84) => bead(x, y - size * 0.46, 5, iron) + icon('ring-buoy', x, y, size)
const bollard = (x, y, size = 1) => place(shadow(0, 0, 34) + solid(slab(-18, -48, 18, 0, 4), '#8f9bc8') +
  solid(slab(-28, -64, 28, -42, 12), '#8f9bc8') +
  rod('M-19 -26q19 8 38 0M-19 -15q19 8 38 0', '#f0cf9a', 8), x, y, { size })
const quay = (colours, sights = '') => sky(1024, 614, colours) + cloud(470, 110, 0.6) + cloud(90, 150, 0.45) + sights +
  box(0, 270, 1024, 130, 0, down('#a5e4f7', '#6fcaf0')) + stroke('M70 310h50M330 300h40M520 340h60M200 350h44M660 306h36', white, 4, 0.6) +
  box(0, 384, 1024, 230, 0, down('#e6dff2', '#d5cde8')) + block(-10, 374, 1044, 20, 0, '#fff3dc')

// ---- the boathouse that is his workshop -------------------------------------------------------------------------------
const timber = '#d99a66', rope = '#f7e3b8'
const boathouse = floor => hall(floor, '#ffd0a0', '#3fa9b8', '#e0a878', 'stripes') +
  stroke(several(Math.floor((floor - 150) / 44), i => `M0 ${66 + i * 44}H1024`), timber, 3, 0.3) +
  rows([-14, 1002], x => block(x, 0, 36, floor + 6, 6, timber)) + rod('M8 110L100 14M1016 110L924 14', timber, 20) +
  block(-8, -8, 1040, 32, 0, timber)
const netting = 'M-90 0Q0 26 90 0Q84 110 10 150Q-80 110 -90 0Z'
const net = (x, y, size = 1) =>
  place(within(netting, stroke(several(14, i => `M${i * 24 - 240} 0l150 150M${i * 24 - 70} 0l-150 150`), '#b87f52', 3)) +
    stroke(netting, '#b87f52', 5) + rows([[-90, 0, red], [0, 13, white], [90, 0, red]], (x, y, cork) => bead(x, y, 11, cork)) +
    icon('tropical-fish', -22, 66, 56) + place(star(0, 0, 19, '#ff7d9c'), 34, 88, { turn: 16 }), x, y, { size })
const helm = (x, y) => place(several(4, i => place(rod('M-54 0H54', timber, 10), 0, 0, { turn: i * 45 })) +
  disc(0, 0, 36, 'none', { line: '#b87f52', width: 12 }) + bead(0, 0, 13, gold), x, y)
const coil = (x, y) => place(shadow(0, 0, 58) +
  [`M44 -10q40 4 50 18`, ...[-12, -25, -38].map(at => `M-44 ${at}a44 13 0 1 0 88 0a44 13 0 1 0 -88 0`)]
    .map(turn => stroke(turn, '#b87f52', 15) + stroke(turn, rope, 10)).join('') +
  stroke(several(18, i => `M${i % 6 * 12 - 32} ${Math.floor(i / 6) * 13 - 23 - Math.abs(i % 6 - 2.5)}l4 -6`), timber, 2), x, y)
const harbourView = (left, right, bottom) => {
  const glass = slab(left, 96, right, bottom, 60, 6), middle = (left + right) / 2
  return stroke(glass, white, 20) + within(glass, sky(1024, bottom, ['#7ccbff', '#effaf3']) + cloud(middle, 130, 0.35) +
    box(left, bottom - 56, right - left, 56, 0, down('#8fdcf7', '#5fc4ee')) + oval(left + 70, bottom - 52, 56, 10, '#bde896') +
    lighthouse(left + 70, bottom - 54, 0.42) + sailboat(right - 80, bottom - 24, 0.45)) + block(left - 18, bottom, right - left + 36, 16, 7, timber)
}

// ---- his parts --------------------------------------------------------------------------------------------------------
const bolts = [[329, 178], [490, 178], [650, 178], [808, 178]]
const hungBoom = chain(430, -10, 146) + chain(730, -10, 146) + place(hook(70), 168, 190, { size: 1.3 }) +
  place(boom(200, 900, 66), 0, 186) + place(pulley(72, iron), 190, 184) + place(pulley(52, iron), 918, 184) + boltHoles(bolts, gold)

const hoist = chain(434, -10, 176) + chain(590, -10, 150)
const winch = pulley(42, red)
const turret = solid(rounded(14, [578, 402], [622, 296], [690, 290], [700, 402]), '#ff8a4c') + block(562, 384, 146, 22, 9, iron) +
  spares.rivets([612, 370], [680, 372]) + disc(661, 329, 16, iron)
const turreted = fitted([craneless, 760, 484, 1.7], 'turret', turret, { joint: [661, 400], on: 'chassis' })
const arm = rod('M-190 0H-100', chrome, 26) + boom(-130, 160, 27)
const hookHead = place(hook(42), -14, 14) + pulley(40, iron)
const workLamp = rod('M-14 0H12', iron, 10) + solid(egg(-30, 0, 29), '#ff8a4c') + solid(egg(-32, 0, 21), '#fff3b0') + star(-32, 1, 10, white)
const lifting = move(2.4, looking('happy', 'open'), {
  arm: { turn: [0, 28, 28, 0] }, hookHead: { turn: [0, -34, -24, 0] }, winch: { turn: [0, 170, 170, 0] },
  siren: { look: again(6, 'left', 'right') },
})

const spareWheel = place(posed(only(teskel, 'wheelM')), 56 * 1.85, 23 * 1.85, { size: 1.85 })
const badge = solid(egg(0, 0, 27), white) + star(0, 1, 18, '#ff8a4c')
const plate = place(solid(slab(-44, -16, 44, 18, 9), gold) + rows([-24, 0, 24], x => star(x, 1, 8, white)), 30, 0)
const toolbox = rod('M-14 -26v-12h28v12', iron, 6) + solid(slab(-40, -28, 40, 16, 10, 5), red, stroke('M-40 -12H40', shade(red, 0.6), 3)) +
  block(-7, -18, 14, 15, 4, white)

// ---- the test: he pushes loads along the quay, into the depot ------------------------------------------------------------
const crates = [['#ffb35c', 'anchor'], ['#8fd36a', 'tropical-fish'], ['#ff8fa8', 'banana'], ['#a99bf5', 'teddy-bear']]
  .map(([colour, name]) => crate(121, 88, colour, icon(name, 0, -1, 52)))
const giantTyre = tyre(152, '#ff8a4c')
const pusher = withPart(teskel, 'blade', { at: [126, -26], on: 'chassis',
  shows: rod('M126 -24H172', chrome, 13) + solid(slab(168, -62, 188, -4, 9), gold, spares.warning(150, -48, 60, 26)) })
const depot = several(4, i => block(698 + i * 9, 150, 14, 304, 6, i % 2 ? '#bfe8f5' : '#9fd8ee')) +
  solid(slab(730, 130, 1040, 462, 8), '#ff9f8a', several(8, i => stroke(`M${756 + i * 38} 130V462`, '#f58a76', 5))) +
  solid(rounded(14, [680, 152], [720, 92], [1050, 92], [1050, 152]), '#5cb8f0') + block(722, 440, 320, 26, 8, '#fff3dc') +
  porthole(880, 262, 56, disc(0, 0, 60, cream) + icon('package', 0, 0, 80)) + buoy(790, 376, 70)
const test = lang => ownStage({
  says: [lang('힘이 얼마나 세졌을까요? 상자를 끌어다 테스켈 앞에 쌓아요!', 'How strong is he now? Drag the crates in front of Teskel!'),
    lang('테스켈을 꾹 누르고 있으면 영차영차 밀어요!', 'Hold your finger on Teskel, and he will push!')],
  files: {
    '6_back.jpg': picture(1024, 614, quay(['#7ccbff', '#c9ecff', '#fff1d6'], oval(600, 274, 70, 12, '#bde896') +
      lighthouse(600, 272, 0.6)) + sailboat(330, 318, 0.5) +
      box(348, 284, 228, 166, 16, white, { see: 0.3 }) + stroke('M348 334v-34q0 -16 16 -16h34M576 334v-34q0 -16 -16 -16h-34', white, 7) +
      solid(rounded(8, [344, 440], [580, 440], [602, 468], [322, 468]), gold, spares.warning(310, 456, 310, 12)) +
      several(3, i => stroke(`M${622 + i * 24} 438l12 11l-12 11`, white, 7)) + bollard(70, 580, 1.3) + cone(950, 590, 1.1)),
    'test_a.json': acting([pusher, 150, 452, 1], [187, 340],
      ['stand', together('drive', looking('open', 'open'), { siren: { look: again(2, 'left', 'right') } })]),
    'snd_rail.mp3': effect('lorry', { loop: true, turns: 30, loud: -23 }),
  },
  frames: {
    'sticker_1.png': bench, 'sticker_6.png': onBench(giantTyre), 'test_b_6.png': pivoted(giantTyre),
    ...Object.fromEntries(crates.flatMap((one, i) =>
      [[`sticker_${i + 2}.png`, onBench(one)], [`test_b_${(i + 1) % 4 + 2}.png`, pivoted(one)]])),
    'test_b_7.png': pivoted(place(arrow(), 0, 20)), 'test_b_8.png': cutOut(depot, [867, 614 - 289]),
  },
})

const stages = lang => [
  drilling({
    says: lang('크레인 나사가 헐거워요. 나사를 톡 눌러서 조여 주세요!', 'The screws on the crane are loose. Tap each screw!'),
    back: ['2_back.jpg', boathouse(480) + boat(890, 330, 46) + hungBoom + chest(80, 560, 0.9) + cone(270, 590) + tyres(220, 506, { size: 0.8 })],
    stand: [craneless, 550, 590, 1.62], screw: '#9db4e8', bolt: '2_b_1', drill: '2_a', hint: '2_c_1',
  }),
  spraying({
    says: lang('진흙투성이네요! 꾹 눌러서 물을 칙칙 뿌려 주세요!', 'What a lot of mud! Hold your finger on it, and spray it away!'),
    back: ['2/2_back.jpg', boathouse(470) + beaconTower(920, 170, 48) + buoy(76, 300) + coil(70, 550) + oval(520, 590, 440, 26, '#bfe8f9')],
    stand: [teskel, 520, 596, 2.7], sprayer: '2/2_b',
    dirt: [['2_a_1', 56, 10, 0.85], '2_a_2', ['2_a_3', -36, 10], ['2_a_4', -30, 34, 0.75]],
  }),
  tightening({
    says: lang('엔진이 덜컹거려요. 렌치를 잡고 빙글 돌려요!', 'The engine rattles. Take the wrench, and turn it all the way round!'),
    back: ['3_back.jpg', boathouse(470) + net(170, 150, 1.1) + toolBoard(880, 230, { size: 0.9 }) + drum(940, 520) +
      cone(830, 580) + hoist + shadow(540, 584, 200) + rod('M320 400Q322 470 270 490', '#ff8a5c', 22) + place(engine(blue), 520, 336)],
    stand: [teskel, 168, 580, 1], nut: '3_2_a_1', wrench: '3_2_a_2', hint: '3_2_a_3', arrow: 100,   // the last nut is near the lower edge
  }),
  painting({
    says: lang('회색 부분을 쓱쓱 문질러서 색칠해요!', 'Rub all the grey parts to paint them!'),
    back: ['4_back.jpg', boathouse(470) + helm(82, 230) + buoy(938, 220) + paintPot(110, 560, 1.3, blue) + paintPot(200, 590, 0.9, gold) +
      paintPot(900, 570, 1.2, '#ff7d9c') +
      place(tool('paintbrush', blue), 770, 560, { size: 0.8, turn: -42 })],
    mural: sky(1024, 400, ['#ffb86b', '#ffe28a']) + rainbow(512, 400, 330) + cloud(230, 130, 0.6) +
      rows([[784, 128, 1], [832, 176, 0.8]], (x, y, size) => place(stroke('M-26 0Q-12 -16 0 2Q12 -16 26 0', white, 7), x, y, { size })) +
      hill(1024, 614, 340, ['#4fd1c0', '#2fb8b0'], { swing: 9, waves: 10 }) + sailboat(205, 345, 0.7),
    stand: [teskel, 512, 512, 2.05], picture: '4_a_2', cover: '4_a_1', at: [512, 240], grid: [170, 85, 13, 6],
    before: ['4_b', [510, 551]], after: ['4_c', [510, 551]], animation: 'animation',
  }),
  fitting({
    says: lang('새 크레인을 달아요. 부품을 같은 모양 자리에 끌어다 놓아요!', 'Here is a new crane. Drag each part to its shape!'),
    back: ['5_back.jpg', boathouse(420) + harbourView(90, 430, 236) + lamp(560, 10) + drum(80, 466, 0.9) + coil(410, 474)],
    stand: turreted, bar: '5_c_1', finale: ['5_a', [547, 269], { animation: lifting }],
    parts: {
      arm: ['5_c_4', '5_b2_2', '5_b_3', [498, 329], arm, { joint: [661, 329] }],
      winch: ['5_c_2', '5_b2_3', '5_b_4', [661, 329], winch],
      workLamp: ['5_c_3', '5_b2_4', '5_b_1', [708, 246], workLamp],
      hookHead: ['5_c_5', '5_b2_1', '5_b_2', [262, 329], hookHead, { on: 'arm' }],
    },
  }),
  test(lang),
  scanning({
    says: [lang('거의 다 됐어요! 남은 부품도 제자리에 붙여 주세요!', 'Almost done! Put the last parts in their places!'), usually(lang).scan],
    back: ['7_back.jpg', boathouse(380) + net(170, 110, 0.9) + helm(920, 170) + chest(140, 440, 0.9, '#b9a8f5') + coil(270, 464) + bollard(940, 456)],
    stand: [without(teskel, 'wheelM'), 607, 436, 1.85], bar: '7_5_c_1', finale: ['5_d', [558, 285]], scanner: '7_5_e_1', result: '5_e',
    insides: { heart: [606, 318], gears: [[490, 326, 28], [534, 308, 22]] }, ticks: 240,
    parts: {
      spareWheel: ['7_5_c_2', '7_5_b_1', '7_5_a_1', [503, 393], spareWheel, { on: 'chassis' }],
      badge: ['7_5_c_3', '7_5_b_4', '7_5_a_4', [577, 235], place(badge, 4, 16)],
      plate: ['7_5_c_4', '7_5_b_5', '7_5_a_5', [695, 365], plate],
      beacon: ['7_5_c_5', '7_5_b_3', '7_5_a_3', [454, 222], place(beacon(red), 22, -28, { turn: 48 })],
      toolbox: ['7_5_c_6', '7_5_b_2', '7_5_a_2', [438, 295], place(toolbox, -14, -20)],
    },
  }),
  driving({
    says: usually(lang).drive, figure: teskel,
    roadside: [(x, y) => cone(x, y, 0.8) + cone(x + 64, y, 0.8), (x, y) => lighthouse(x, y, 1.1),
      (x, y) => bollard(x, y) + drum(x + 76, y, 0.75, '#8fd0ff')],
    paints: {
      beyond: box(0, 170, 2048, 230, 0, down('#9fe0f7', '#5fc4ee')) + rows([[300, 210], [1150, 200], [1700, 220]], (x, y) => sailboat(x, y, 0.6)),
    },
  }),
]

const harbour = colours => quay(colours, oval(930, 274, 80, 12, '#bde896') + lighthouse(930, 272, 0.8)) + sailboat(110, 330, 0.6)

export default {
  game: [4, 8],
  tile: box(0, 0, 118, 80, 0, '#ffd0a0') + box(0, 80, 118, 38, 0, '#3fa9b8') + standing(teskel, 58, 100, 0.36) +
    place(tool('wrench', red), 22, 20, { size: 0.2, turn: -20 }),
  files: lang => repairGame({
    who: 'teskel', title: lang('견인차 테스켈 고치기!', 'Fix Teskel the tow truck!'), stages: stages(lang),
    texts: {
      opText: lang('견인차 테스켈이 고장 났어요.\n우리가 고쳐 줄까요?', 'Teskel the tow truck has broken down.\nShall we fix him?'),
      edText: lang('고마워요! 테스켈이 다시 힘이 세졌어요!', 'Thank you! Teskel is strong again!'),
      opVal: faceOf(770, 450, 0.95), edVal: faceOf(220, 440, 0.85),
    },
    opening: harbour(['#7ccbff', '#c9ecff', '#fff1d6']) + chest(936, 460, 0.95) + standing(teskel, 390, 470, 1.75, 'sad') +
      rows([[300, 380, 1], [360, 300, 2], [530, 428, 3]], (x, y, seed) => place(splash(seed), x, y, { size: 0.45 })) +
      place(gear(22, chrome), 110, 456) + place(spares.nut(15), 160, 470) + standing(hero, 770, 450, 0.95, 'wave', 0),
    ending: harbour(['#9a8df0', '#ffb1b8', '#ffe2a8']) + bunting([-10, 30], [1034, 30], 50) + standing(teskel, 540, 444, 1.6, 'cheer', 0) +
      glints([380, 130, 20], [760, 170, 26], [780, 330, 16]) +
        rows([[850, 408, 0], [870, 338, 1]], (x, y, i) => place(crates[i], x, y, { size: 0.8 })) +
      standing(hero, 220, 440, 0.85, 'wave', 0),
    cards: [
      [paintPot(200, 360, 3, blue) + place(tool('paintbrush', blue), 270, 130, { size: 1.2, turn: 10 }),
        lang('파란 페인트! 반짝반짝해!', 'Blue paint! I\'m so shiny!')],
      [place(place(arm, 226, 0) + place(winch, 389, 0), 120, 110, { size: 0.85, turn: 42 }) + place(hookHead, 124, 114, { size: 1.3 }),
        lang('튼튼한 새 크레인!', 'A strong new crane!')],
      [rows([[130, 300, 0], [310, 300, 1], [220, 172, 2]], (x, y, i) => place(crates[i], x, y, { size: 1.45 })),
        lang('무거운 상자도 거뜬해!', 'Heavy crates! No trouble for me!')],
      [place(tool('scanner'), 190, 170, { size: 1.55 }), lang('스캐너로 검사 끝!', 'The scanner says I\'m well!')],
      [onCard(teskel) + icon('trophy', 330, 90, 110), lang('달리기 성공! 트로피다!', 'What a drive! I won a cup!')],
    ],
  }),
}
