// Wumba, the small tow truck, is mended in the barn of the apple farm.
import {
  again, bead, block, box, bunting, child, cloud, cutOut, daisy, disc, down, effect, egg, face, faceOf, fence, glow, gold, hill, icon, oval,
  picture, pivoted, place, rod, rounded, rows, several, shadow, skeleton, sky, slab, solid, spares, spin, standing, star, stroke, sun,
  together, tool, tree, vehicle, voice, white, windmill, without, withPart,
} from '../../../kit.mjs'
import {
  commonWords, flooring, headlamp, lastCards, lookout, paintCard, planks, showingOff, turnedRound, waitingFor, wemi,
} from './repair.fittings.mjs'
import {
  boltHoles, driving, fitting, glints, onCard, ownStage, painting, repairGame, scanning, splash, spraying, stage, tightening, usually,
} from './repair.stages.mjs'
import { swoosh } from './repair.tyres.mjs'

const { arrow, chrome, crate, hook, iron, paintPot, pulley, red, tyre } = spares
const wumba = vehicle('wumba'), lime = '#a5d93c', orange = '#ff8433', hero = child('dino', face('happy'))
const craneless = without(wumba, 'boom', 'hook')

// ---- the farm ---------------------------------------------------------------------------------------------------------
const morning = ['#7ccbff', '#cdeeff', '#fff6d0'], evening = ['#ff9fb0', '#ffc98a', '#fff0b0']
const appleTree = (x, y, size) => tree(x, y, size) +
  place(rows([[-20, -60], [4, -80], [20, -56], [-4, -48]], (a, b) => bead(a, b, 5, red)), x, y, { size })
const fields = (colours, y) => sky(1024, y + 40, colours) + cloud(480, y - 210, 0.6) + cloud(860, y - 150, 0.45) +
  hill(1024, 614, y - 30, ['#ffe9a0', '#f7d878'], { swing: 24, waves: 2 }) + windmill(790, y - 10, 0.6) +
  hill(1024, 614, y + 10, ['#bde896', '#8fd36a'], { swing: 10, from: 2 }) +
    rows([130, 230, 420, 930], (x, i) => appleTree(x, y + 24, 1 + i % 2 * 0.3))
const orchard = (colours, y, lane) => fields(colours, y) + fence(290, y + 50, 9, 1) +
  box(0, lane, 1024, 614 - lane, 0, down('#f0cf9a', '#f9e2b8')) + stroke(`M0 ${lane}H1024`, '#a8dd84', 10)
const bale = (x, y, size = 1) => place(shadow(0, 0, 70) + solid(slab(-62, -72, 62, 0, 14), '#ffd866',
  stroke('M-52 -54h24M-10 -42h26M30 -56h22M-48 -22h20M8 -18h30', '#e8ae30', 4), stroke('M-24 -74V0M24 -74V0', '#d9764a', 6)),
  x, y, { size })
const churn = solid(rounded(8, [-24, 0], [-24, -48], [-14, -62], [-14, -72], [14, -72], [14, -62], [24, -48], [24, 0]), '#dfe8f7',
  box(-26, -36, 52, 14, 0, '#5cb8f0')) +
  block(-19, -80, 38, 12, 5, chrome)
const lantern = x => stroke(`M${x} 60v44`, iron, 3) + disc(x, 130, 56, glow('#fff0a8')) +
  solid(slab(x - 15, 108, x + 15, 150, 12), '#fff3b0') +
  block(x - 18, 100, 36, 12, 5, red) + block(x - 18, 146, 36, 10, 4, red)
const barnWithin = floor => planks(floor, '#f2a08a') +
  rows([60, 764], x => lookout(x, 150, x + 200, floor - 130, fields(morning, floor - 160), '#fff6e8', { round: 14 })) +
  stroke('M-20 170L150 50M1044 170L874 50', '#c9774f', 26) + block(-10, 40, 1044, 30, 0, '#d98a5c') + lantern(470) + lantern(690) +
  flooring(floor, '#f5dca4', '#d98a5c') + stroke(several(22, i =>
    `M${20 + i * 47} ${floor + 18 + i * 37 % 110}l${14 + i % 3 * 5} ${i % 2 ? 5 : -5}`), '#e8b84a', 4)
const barn = (x, y, size = 1) => place(solid(rounded(8, [-150, 0], [-150, -200], [-90, -290], [0, -326], [90, -290], [150, -200], [150, 0]),
  '#f2705c') +
  rod('M-166 -186L-96 -298L0 -336L96 -298L166 -186', '#fff6e8', 18) + box(-104, -180, 208, 180, 14, white) +
    box(-92, -168, 184, 168, 8, down('#8a4f4a', '#c98a6a')) +
  bale(-30, -2, 0.7) + disc(0, -244, 34, white) + icon('red-apple', 0, -245, 48), x, y, { size })
/** Wide enough for him to stand in. */
const bigBarn = (x, y) => place(solid(rounded(8, [-262, 0], [-262, -270], [-150, -380], [0, -430], [150, -380], [262, -270], [262, 0]), '#f2705c') +
  rod('M-282 -254L-160 -390L0 -442L160 -390L282 -254', '#fff6e8', 22) + box(-224, -262, 448, 262, 16, white) +
  box(-210, -250, 420, 250, 8, down('#8a4f4a', '#c98a6a')) + bale(-120, -40, 0.9) + bale(-30, -36, 0.7) +
  disc(0, -326, 42, white) + icon('red-apple', 0, -327, 60), x, y)

// ---- his parts --------------------------------------------------------------------------------------------------------
const bolts = [[326, 414], [444, 301], [646, 216], [806, 401]]
const bigArm = shadow(326, 570, 110) + solid(rounded(16, [280, 430], [372, 430], [404, 570], [248, 570]), gold,
  spares.warning(236, 530, 190, 40)) +
  spares.rivets([284, 500], [368, 500]) + place(hook(56), 806, 420, { size: 1.3 }) +
  rod('M646 216L806 401', chrome, 46) + rod('M326 414L444 301L646 216L716 296', orange, 84) +
    rows(bolts, (x, y) => solid(egg(x, y, 54), iron)) + boltHoles(bolts, chrome)
const arm = rod('M78 110V40Q78 -16 10 -22L-88 -30', orange, 26) + bead(-92, -30, 18, iron)
const bucket = stroke('M-24 -14Q0 -62 24 -14', iron, 4) + rows([-12, 11], x => bead(x, -18, 13, red)) +
  solid(rounded(6, [-30, -14], [30, -14], [22, 30], [-22, 30]), '#5cb8f0')
const finished = [wumba, 640, 442, 2.2]

// ---- the test: three boxes are loaded, and towed to the barn -------------------------------------------------------------
const boxes = [['#ffb35c', 'red-apple'], ['#8fd0ff', 'carrot'], ['#ff9fb5', 'ear-of-corn']].map(([colour, name]) =>
  crate(160, 122, colour, icon(name, 0, -1, 70)))
const pallet = (x, y) => shadow(x, y + 22, 110) + rows([-76, 0, 76], side => box(x + side - 13, y + 8, 26, 14, 3, '#b9683c')) +
  block(x - 96, y, 192, 11, 4, '#d98a5c')
const cart = rod('M-110 76H-180', iron, 12) + solid(slab(-112, 44, 112, 84, 10), '#d98a5c', stroke('M-112 62H112', '#b9683c', 3)) +
  place(tyre(30, red), 0, 98)
const loading = lang => stage({
  says: lang('맨 위의 상자부터 끌어다 수레에 실어요!', 'Drag the boxes onto the cart. Start with the top one!'),
  back: ['5_back.jpg', orchard(morning, 300, 440) + pallet(889, 549) + shadow(595, 594, 110) +
    rows([[595, 467], [562, 349], [594, 230]], (x, y) => waitingFor(slab(x - 72, y - 52, x + 72, y + 52, 12)))],
  stand: [turnedRound(wumba), 290, 596, 1.55], isSad: false,
}, {
  files: { '5/4_a.json': wemi([105, 410, 0.72], [107, 359]) },
  frames: {
    ...Object.fromEntries(boxes.map((one, i) => [`5_box_${i + 1}.png`, pivoted(one)])),
    '5_b_1.png': pivoted(swoosh('M96 -30Q0 -80 -70 20', [-70, 20], 124)),
    '5_b_2.png': cutOut(place(cart, 595, 467), [396, 181], { size: [792, 362] }),
  },
})
const behind = (figure, name, drawing, on) =>
  withPart(figure, name, { at: [152, 0], on, shows: place(drawing, 152, -64, { size: 0.5 }), under: 'side' })
/** Any boxes will do: the game shows those that the child has loaded. */
const loaded = [[0, 0], [-33, -118], [-1, -237]].reduce((figure, [x, y], i) => behind(figure, `box${i}`, place(boxes[i], x, y), 'load'),
  behind(turnedRound(wumba), 'load', cart, 'all'))
const towing = lang => ownStage({
  says: lang('움바를 꾹 누르고 있으면 헛간까지 끌고 가요!', 'Hold your finger on Wumba, and he will tow them to the barn!'),
  files: {
    '5b_back.jpg': picture(1024, 614, orchard(morning, 300, 470), sun(690, 100, 38), bigBarn(214, 548),
      bale(540, 480, 0.8), icon('rooster', 544, 388, 76), place(churn, 630, 480, { size: 0.8 }),
      rows([[690, 590, 80], [620, 596, 66], [290, 592, 76]], (x, y, size) => icon('sunflower', x, y, size)),
      several(4, i => stroke(`M${560 - i * 50} 560l-18 14l18 14`, white, 9))),
    '5b_a.json': skeleton(loaded, ['stand',
      together('drive', { load: { lift: again(4, 0, 1.5) }, wheelL: spin(-1), wheelR: spin(-1), puff: { look: ['none'] } })],
        { size: 1.12, middle: 102, aside: 52 }),
    'snd_move.mp3': effect('lorry', { seconds: 5, loud: -26 }),
  },
  frames: { '5b_b.png': pivoted(place(arrow(), -100, 110)) },
})

const stages = lang => [
  tightening({
    says: lang('크레인 팔이 흔들려요. 렌치를 잡고 빙글 돌려요!', 'His crane is wobbly. Take the wrench, and turn it all the way round!'),
    back: ['1_back.jpg', barnWithin(480) + bale(90, 560, 1.2) + icon('chicken', 96, 440, 80) + place(churn, 960, 580, { size: 1.3 }) + bigArm],
    stand: [craneless, 585, 596, 1.55], nut: '2_a_1', wrench: '2_a_2', hint: '2_a_3',
  }),
  spraying({
    says: lang('밭에서 진흙이 묻었어요! 꾹 눌러서 물을 칙칙 뿌려 주세요!', 'He got muddy in the field! Hold your finger on the mud, and spray it away!'),
    back: ['2_back.jpg', barnWithin(480) + oval(540, 590, 380, 22, '#bfe8f9') + bale(80, 560) + place(bucket, 950, 550, { size: 1.5 })],
    stand: [wumba, 556, 596, 2.95], sprayer: '3_b',
    dirt: ['4_2_a_1', ['4_2_a_2', -20, -22, 0.7], '4_2_a_3', ['4_2_a_4', 0, -20, 0.75]],
  }),
  painting({
    says: commonWords(lang).paint,
    back: ['3_back.jpg', barnWithin(480) + paintPot(100, 570, 1.3, lime) + paintPot(186, 596, 0.9, orange) + bale(920, 590) +
      paintPot(920, 520, 0.9, red)],
    mural: sky(1024, 440, ['#5cb8f0', '#c9ecff']) + sun(840, 170, 36) + cloud(330, 150, 0.5) +
      hill(1024, 614, 380, ['#ffd866', '#f7b93c'], { swing: 14, waves: 3 }) +
      appleTree(180, 420, 2.2) + icon('sunflower', 860, 370, 120),
    stand: [wumba, 510, 545, 2.7], picture: '3_a_2', cover: '3_a_1', at: [516, 277], grid: [121, 128, 15, 6],
    before: ['3/3_b', [512, 428]], after: ['3/3_c', [511, 437]],
  }),
  fitting({
    says: lang('새 크레인을 달아요. 부품을 같은 모양 자리에 끌어다 놓아요!', 'Here is a new crane. Drag each part to its shape!'),
    back: ['4_back.jpg', barnWithin(420) + bale(100, 476, 1.1) + place(churn, 220, 476) + icon('baby-chick', 100, 372, 56)],
    stand: [craneless, 680, 470, 2.3], bar: '4_c_1',
    finale: ['4_a', [491, 265], { animation: showingOff({ arm: { turn: [0, 10, 0] }, claw: { turn: [0, -22, 0] },
      winch: { turn: [0, 150, 0] } }) }],
    parts: {
      arm: ['4_c_5', '4_b2_3', '4_b_3', [462, 213], arm, { joint: [540, 323] }],
      winch: ['4_c_2', '4_b2_1', '4_b_1', [540, 358], place(pulley(38, red), 0, -18), { joint: [540, 340] }],
      claw: ['4_c_3', '4_b2_2', '4_b_2', [370, 262], place(hook(50), 0, -66, { size: 1.1 }), { on: 'arm', joint: [370, 190] }],
      light: ['4_c_4', '4_b2_4', '4_b_4', [611, 244], rod('M-4 0H26', iron, 11) + place(headlamp(29), -14, 0)],
    },
  }),
  loading(lang), towing(lang),
  scanning({
    says: [lang('거의 다 됐어요! 남은 것도 제자리에 놓아 주세요!', 'Almost done! Put the last things in their places!'), usually(lang).scan],
    back: ['7/5_back.jpg', barnWithin(390) + bale(110, 460, 1.1) + icon('rooster', 110, 340, 96) + place(bucket, 960, 420, { size: 1.2 })],
    stand: finished, bar: '7_5_c_1', finale: ['7/5_d', [513, 296]], scanner: '5_e_1', result: '7/5_e', colour: '#f2a08a',
    insides: { heart: [600, 330], gears: [[490, 330, 26], [534, 320, 20]] }, ticks: 240,
    parts: {
      bucket: ['7_5_c_2', '7_5_b_1', '7_5_a_5', [385, 250], place(bucket, 38, 14)],
      flower: ['7_5_c_3', '7_5_b_2', '7_5_a_1', [649, 296], daisy(-34, 4, 28, white)],
      pennant: ['7_5_c_4', '7_5_b_5', '7_5_a_4', [500, 239], solid(rounded(5, [16, -28], [-42, 0], [16, 28]), '#ff6f9c') + star(-2, 0, 10, white)],
      plate: ['7_5_c_5', '7_5_b_3', '7_5_a_2', [455, 342],
        place(solid(slab(-44, -17, 44, 17, 9), gold) + rows([-24, 0, 24], x => bead(x, 0, 8, red)), 44, -16)],
      churn: ['7_5_c_6', '7_5_b_4', '7_5_a_3', [400, 400], place(churn, 0, 42), { on: 'all' }],
    },
  }),
  driving({
    says: usually(lang).drive, figure: wumba,
    paints: {
      road: '#e3bf8e', kerb: '#c3e890', tall: (x, y) => appleTree(x, y, 1.5),
      beyond: hill(2048, 400, 210, ['#ffe9a0', '#f7d878'], { swing: 20, waves: 3 }) + rows([420, 1500], x => windmill(x, 250, 0.8)) +
        barn(960, 250, 0.35) +
        hill(2048, 400, 270, ['#cdeeb8', '#bde896'], { swing: 12, waves: 2 }) + several(10, i => appleTree(110 + i * 200, 296, 0.7)),
    },
    roadside: [(x, y) => barn(x, y, 0.6), (x, y) => appleTree(x, y, 1.8), (x, y) => bale(x, y, 0.8) + icon('sunflower', x + 90, y - 44, 90)],
  }),
]

export default {
  game: [4, 6],
  tile: box(0, 0, 118, 80, 0, '#f7b8a4') + box(0, 80, 118, 38, 0, '#f5dca4') + standing(wumba, 58, 100, 0.46) +
    place(tool('wrench', '#5cb8f0'), 22, 12, { size: 0.18, turn: -20 }),
  files: lang => ({
    'snd_sticker_success.mp3': effect('chime'), 'snd_wumba.mp3': voice(lang('야호! 새 차 같아!', 'Hooray! I feel like new!'), 'wumba'),
    ...repairGame({
      who: 'wumba', title: lang('꼬마 견인차 움바 고치기!', 'Fix Wumba the little tow truck!'), stages: stages(lang),
      texts: {
        opText: lang('꼬마 견인차 움바가 고장 났어요.\n우리가 고쳐 줄까요?', 'Little Wumba has broken down on the farm.\nShall we fix him?'),
        edText: lang('고마워요! 움바가 다시 농장 일을 도와요!', 'Thank you! Wumba can help on the farm again!'),
        opVal: faceOf(800, 460, 0.95), edVal: faceOf(820, 446, 0.85),
      },
      opening: orchard(morning, 270, 400) + barn(130, 404, 0.85) + standing(wumba, 460, 470, 2, 'sad') +
        rows([[330, 390, 1], [560, 215, 2], [640, 420, 3]], (x, y, seed) => place(splash(seed), x, y, { size: 0.5 })) +
          standing(hero, 800, 460, 0.95, 'wave', 0),
      ending: orchard(evening, 270, 390) + barn(130, 394, 0.85) + bunting([-10, 30], [1034, 30], 50) +
        standing(wumba, 490, 446, 1.9, 'cheer', 0) +
        glints([340, 130, 20], [700, 150, 26]) + rows([[200, 410, 0], [950, 410, 1]], (x, y, i) => place(boxes[i], x, y, { size: 0.65 })) +
        standing(hero, 820, 446, 0.85, 'wave', 0),
      cards: [
        [paintCard(lime), lang('연두색 페인트! 산뜻해!', 'Light green paint! So fresh!')],
        [place(arm + place(hook(50), -92, -18), 230, 150, { size: 1.5 }), lang('튼튼한 새 크레인!', 'A strong new crane!')],
        [rows([[135, 295, 0], [305, 295, 1], [220, 168, 2]], (x, y, i) => place(boxes[i], x, y, { size: 1.05 })),
          lang('사과, 당근, 옥수수 배달 끝!', 'Apples, carrots and corn, all home!')],
        ...lastCards(lang, onCard(wumba)),
      ],
    }),
  }),
}
