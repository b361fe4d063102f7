// Dravo, the dump truck, is mended in the shed at the quarry.
import {
  again, bead, block, box, bunting, child, cloud, disc, down, effect, egg, face, faceOf, fir, gold, hill, icon, lamp, mountain, oval,
  picture, pivoted, place, rock, rod, rounded, rows, several, shade, shadow, shape, sky, slab, solid, spares, standing, star, stroke, sun,
  tool, tyres, vehicle, voice, white, without, withPart,
} from '../../../kit.mjs'
import {
  commonWords, flooring, hurray, lastCards, lookout, ownPart, paintCard, planks, showingOff, trestle, waitingFor, wemi,
} from './repair.fittings.mjs'
import { driving, fitting, glints, onCard, painting, repairGame, scanning, stage, tightening, usually } from './repair.stages.mjs'
import { changingTyres, flat, jack, mudguard, swoosh, tyreTalk, wheelless } from './repair.tyres.mjs'

const { arrow, chain, chest, chrome, cone, drum, iron, paintPot, pulley, red, rivets, tyre, warning } = spares
const dravo = vehicle('dravo'), green = '#43b85c', sand = '#f5cf8e', hero = child('dino', face('happy'))
const bare = without(dravo, 'tipper')

// ---- the quarry -------------------------------------------------------------------------------------------------------
const day = ['#6cc4ff', '#bfe8ff', '#fff1d6'], dusk = ['#b58cf0', '#ffa9a0', '#ffe08a']
const cliff = (x, y, size, colour = '#f2b48a') => place(shape(
  rounded(14, [-220, 0], [-190, -70], [-130, -74], [-110, -140], [-50, -146], [-30, -204], [90, -204], [120, -120], [180, -112], [220, 0]),
  down('#ffd9b0', colour)) + stroke('M-150 -40h90M-70 -108h110M40 -60h120M0 -170h60', shade(colour, 0.2), 6, 0.6) +
  fir(10, -200, 0.4) + fir(52, -200, 0.3), x, y, { size })
const crane = (x, y, size) => place(stroke('M-10 0V-200M10 0V-200M-60 -200H170M-60 -184H170M0 -232L-60 -200M0 -232L130 -200' +
  several(6, i => `M-10 ${-i * 30}l20 -30`), '#ff9a6b', 5) + stroke('M140 -184v50', iron, 2.5) + block(120, -136, 40, 22, 4, '#ff8f7a') +
  block(-66, -190, 30, 26, 4, '#b9b6cf'), x, y, { size })
const heap = (x, y, size = 1) => place(shadow(0, 0, 110) +
  solid('M-110 0Q-70 -20 -36 -72Q0 -110 38 -70Q70 -20 112 0Q0 12 -110 0Z', '#f0b968',
    rows([[-30, -30], [10, -60], [40, -22], [-2, -14]], (a, b) => disc(a, b, 4, '#d9984a'))), x, y, { size })
const shovel = rod('M0 -62V14', '#e3a868', 10) + rod('M-13 -66h26', red, 11) + solid(slab(-23, 8, 23, 62, 6, 23), chrome)
const hardHat = (x, y, colour) => place(solid(slab(-28, -30, 28, 2, 28, 2), colour) + block(-38, -4, 76, 11, 5, colour), x, y)
const quarry = (colours, horizon, craneAt = 660) => sky(1024, horizon + 20, colours) +
  cloud(470, horizon - 230, 0.6) + cloud(120, horizon - 200, 0.45) +
  cliff(170, horizon, 0.95) + cliff(900, horizon, 1.2) + cliff(560, horizon, 0.6, '#f7c8a4') + crane(craneAt, horizon, 0.85) +
  box(0, horizon, 1024, 614 - horizon, 0, down('#f0c384', '#fbe0ac')) +
  rows([[90, 70], [330, 30], [470, 190], [720, 170], [960, 50]], (x, below) => rock(x, horizon + below, 0.5, '#e0b184'))
const shed = floor => planks(floor, '#f2ad7a') +
  rows([50, 634], x => lookout(x, 116, x + 340, floor - 120, place(quarry(day, 640), x, floor - 360, { size: 0.34 }), '#fff3dc')) +
  block(-10, 52, 1044, 26, 0, '#d98f58') + lamp(512, 0, { cord: 70 }) +
  box(0, floor - 62, 1024, 28, 0, '#ffd966') + warning(0, floor - 62, 1024, 28, '#c98a55') + flooring(floor, '#f0d6ae', '#d98f58') +
  rows([[452, gold], [572, '#ff8f7a']], (x, colour) => hardHat(x, floor - 84, colour))

// ---- his parts --------------------------------------------------------------------------------------------------------
const bolts = [[310, 187], [513, 187], [714, 187], [310, 424], [714, 424]]
const tailgate = chain(420, -10, 140) + chain(606, -10, 140) + shadow(512, 560, 260) +
  rows([[300, 122, 1.5], [512, 136, 2], [716, 126, 1.7], [776, 134, 1]], (x, y, size) => rock(x, y + 14, size, '#c9a0d8')) +
  solid(rounded(30, [222, 130], [802, 130], [768, 482], [256, 482]), gold,
    stroke('M400 262L410 400M512 262V400M624 262L614 400', '#eea21c', 24),
    box(200, 452, 620, 30, 0, shade(gold, 0.2)), warning(200, 452, 620, 30)) +
  solid(slab(206, 128, 818, 238, 30), '#ffb92e') + rows(bolts, (x, y) => solid(egg(x, y, 46), iron))
const jacked = wheelless(dravo, 'dump', green, solid(slab(-150, -62, 110, -26, 10), iron) + mudguard(-138, -13, 37, green))

const stripped = [dravo, 660, 470, 2.1], finished = [dravo, 665, 440, 1.7]
const headlamp = solid(egg(0, 0, 34), '#ff8a4c') + solid(egg(0, 0, 25), '#fff3b0') + star(0, 1, 13, white)
const fuelTank = place(block(16, -30, 20, 14, 4, chrome) + solid(slab(-46, -20, 46, 22, 18), red, stroke('M-22 -22V24M22 -22V24', white, 6)), 48, 24)
const tailLight = rod('M100 24H10', iron, 16) + solid(rounded(12, [0, -52], [48, 34], [-48, 34]), red) +
  shape(rounded(4, [0, -22], [22, 19], [-22, 19]), white)

// ---- the test: rocks come on a conveyor, and he tips them --------------------------------------------------------------
const rockOutline = rounded(20, [-56, 10], [-36, -44], [16, -54], [56, -16], [46, 52], [-38, 52])
const boulders = [['#b9a8f5', '#ffe27a'], ['#7fd0e8', white], ['#ff9f8a', '#fff3dc']].map(([colour, vein], i) => place(
  solid(rockOutline, colour, stroke('M-36 -44L-8 -6L56 -16M-8 -6L-16 52', shade(colour, 0.25), 4), star(22, 18, 11, vein)), 0, 0, { flip: i === 1 }))
const belt = step => place(solid(slab(-250, -48, 190, 8, 28), iron) +
  stroke(several(11, i => `M${-236 + i * 38 + step * 19} -42h16`), '#c9c4e8', 5) +
  several(6, i => place(pulley(19, gold), -198 + i * 72, -19, { turn: step * 30 })), 0, 0)
const bedSide = rounded(12, [8, 128], [402, 128], [402, 282], [46, 282])
const test = lang => stage({
  says: [lang('돌을 끌어다 짐칸 위에서 놓아요!', 'Drag each rock over the tipper, and let go!'),
    lang('가득 찼어요! 노란 짐칸을 꾹 눌러서 들어 올려요!', 'It is full! Hold your finger on the yellow tipper to lift it!')],
  back: ['4_back.jpg', quarry(day, 390, 400) + rod('M24 300V500M350 300V500M24 400L110 304M350 400L264 304', '#ff8a4c', 16) + shadow(24, 508, 30) +
    shadow(350, 508, 30) + heap(460, 596, 0.9) +
    shadow(660, 598, 130) +
    solid(slab(556, 516, 800, 552, 10), iron) + place(tyre(42, green), 612, 560)],
  stand: [bare, 822, 602, 1.35], isSad: false,
}, {
  files: {
    '4_a.json': wemi([185, 590, 1], [173, 452]), ...hurray(lang, 'wemi'), 'snd_rail.mp3': effect('belt', { loop: true, loud: -26 }),
    'snd_rotate.mp3': effect('lift', { seconds: 1.8, loud: -24 }),
  },
  frames: {
    ...Object.fromEntries(boulders.map((one, i) => [`4_c_${i + 1}.png`, pivoted(one)])),
    '4_d_1.png': pivoted(belt(0)), '4_d_2.png': pivoted(belt(1)),
    '4_e_1.png': pivoted(swoosh('M-140 50Q0 -70 140 56', [140, 56], 44)), '4_f_1.png': pivoted(place(arrow(), 0, 30)),
    '4_b_1.png': picture(410, 290, solid(rounded(12, [24, 108], [402, 108], [402, 200], [40, 200]), '#d9921c')),
    '4_b_2.png': picture(410, 290, solid(bedSide, gold, stroke('M100 168L112 240M186 168L192 240M272 168V240M352 168V240', '#eea21c', 14)),
      block(4, 120, 402, 26, 10, '#ffb92e'), bead(68, 264, 15, iron), rivets([30, 131], [205, 131], [380, 131])),
    '4_b_3.png': pivoted(place(waitingFor(rockOutline), 0, 0, { size: 0.82 })),
  },
})

const stages = lang => [
  tightening({
    says: lang('짐칸 나사가 헐거워요. 렌치를 잡고 빙글 돌려요!', 'The nuts on the tipper are loose. Take the wrench, and turn it all the way round!'),
    back: ['2_back.jpg', shed(480) + chest(90, 540) + heap(130, 630, 1.1) + place(shovel, 150, 520, { turn: 14 }) + tailgate],
    stand: [bare, 866, 596, 1], nut: '2_a_1', wrench: '2_a_2', hint: '2_a_3',
  }),
  changingTyres({
    says: tyreTalk(lang, lang('바퀴에 구멍이 났어요! 낡은 바퀴를 톡 눌러서 빼요!', 'His tyres have holes! Tap the old tyres to take them off!')),
    back: ['3_back.jpg', shed(400) + tyres(110, 470) + drum(210, 466) + cone(960, 480, 0.9) +
      oval(590, 450, 290, 14, '#20203a', { see: 0.12 }) +
      jack(520, 308, 452) + jack(820, 304, 452)],
    stand: [{ ...jacked, shadow: 0 }, 640, 356, 1.9], r: 72, hub: green, below: 181, arrow: swoosh('M56 30Q-56 -2 28 -86', [28, -86], -48),
    names: { tray: '3_e_1', spare: '3_e_2', tyre: '3_b_1', hubMark: '3_c_1', turnHint: '3_d_1' },
  }),
  painting({
    says: commonWords(lang).paint,
    back: ['6_back.jpg', shed(470) + paintPot(110, 560, 1.3, green) + paintPot(196, 592, 0.9, gold) + trestle(900, 570) +
      paintPot(900, 500, 0.9, red)],
    mural: sky(1024, 400, ['#ff9a6b', '#ffe28a']) + sun(850, 190, 40) + mountain(200, 360, 1.3, '#b48cf0') +
      mountain(860, 390, 1, '#c9a0f5') +
      hill(1024, 614, 350, ['#8fdc6a', '#5cc24f'], { swing: 10, waves: 4 }) + fir(120, 380, 0.8) + fir(930, 380, 0.7),
    stand: [dravo, 515, 530, 2.2], picture: '6_a_1', cover: '6_a_2', at: [514, 251], grid: [100, 133, 16, 5],
    before: ['3_b', [527, 455]], after: ['3_c', [521, 444]],
  }),
  fitting({
    says: lang('새 짐칸을 달아요. 부품을 같은 모양 자리에 끌어다 놓아요!', 'Here is a new tipper. Drag each part to its shape!'),
    back: ['1_back.jpg', shed(420) + chest(90, 470, 0.95) + cone(205, 480, 0.8)],
    stand: [bare, ...stripped.slice(1)], bar: '1_c',
    finale: ['1_a', [523, 277], [showingOff({ bed: { turn: [0, -14, 0] }, headlamp: { size: again(2, 1, 1.15) } })]],
    parts: {
      tailLight: ['1_d_4', '1_e_3', '1_b_3', [311, 354], tailLight, { widest: 136 }],
      bed: ['1_d_1', '1_e_4', '1_b_4', ...ownPart(stripped, 'tipper', [512, 183]), { joint: [416, 340], under: 'body' }],
      fuelTank: ['1_d_3', '1_e_2', '1_b_2', [498, 354], fuelTank],
      headlamp: ['1_d_2', '1_e_1', '1_b_1', [711, 354], headlamp],
    },
  }),
  test(lang),
  scanning({
    says: [commonWords(lang).lastParts, usually(lang).scan],
    back: ['5_back.jpg', shed(390) + heap(110, 460) + drum(960, 450, 0.9)],
    stand: [without(dravo, 'wheelL'), ...finished.slice(1)], bar: '5_c', finale: ['5_a', [507, 298]], scanner: '5_e_1', result: '5_e',
    colour: '#ffb35c',
    insides: { heart: [640, 330], gears: [[500, 280, 32], [554, 256, 24]] }, ticks: 240,
    parts: {
      hubcap: ['5_d_1', '5_f_4', '5_b_4', [621, 396], star(20, -6, 32, gold, { line: '#e89a1c', width: 4 }), { on: 'chassis' }],
      wheel: ['5_d_2', '5_f_1', '5_b_1', ...ownPart(finished, 'wheelL', [518, 381]), { on: 'chassis' }],
      shovel: ['5_d_3', '5_f_2', '5_b_2', [414, 267], place(shovel, 26, 4, { turn: -14 })],
      cone: ['5_d_4', '5_f_3', '5_b_3', [375, 393], cone(0, 46), { on: 'all' }],
      badge: ['5_d_5', '5_f_5', '5_b_5', [662, 288], place(solid(slab(-26, -24, 26, 28, 6, 26), '#ff8a4c') + icon('pick', 0, 0, 38), -18, 6)],
    },
  }),
  driving({
    says: usually(lang).drive, figure: dravo,
    paints: {
      road: '#d9b48a', kerb: '#ffe9bd', grass: '#b5d65c', tall: (x, y) => fir(x, y, 1.6), low: (x, y) =>
        place(boulders[0], x, y - 30, { size: 0.6 }),
      beyond: rows([[260, 1], [640, 0.6], [1200, 1.1], [1760, 0.8]], (x, size) => cliff(x, 260, size, '#f7c8a4')) + crane(880, 260, 0.8) +
        hill(2048, 400, 250, ['#fbe0ac', '#f5cf8e'], { swing: 12, waves: 3 }),
    },
    roadside: [(x, y) => heap(x, y, 0.9) + place(shovel, x + 20, y - 90, { turn: 12 }), (x, y) => crane(x, y, 0.95), (x, y) =>
      trestle(x, y) + cone(x + 96, y, 0.7)],
  }),
]

export default {
  game: [4, 3],
  tile: box(0, 0, 118, 80, 0, '#ffd9a8') + box(0, 80, 118, 38, 0, sand) + standing(dravo, 60, 100, 0.38) +
    place(tool('wrench', red), 22, 16, { size: 0.2, turn: -20 }),
  files: lang => ({
    'snd_sticker_size.mp3': effect('lift'), 'snd_dravo_yaho.mp3': voice(lang('야호! 힘이 솟는다!', 'Hooray! I feel strong!'), 'dravo'),
    ...repairGame({
      who: 'dravo', title: lang('덤프트럭 드라보 고치기!', 'Fix Dravo the dump truck!'), stages: stages(lang),
      texts: {
        opText: lang('덤프트럭 드라보가 고장 났어요.\n우리가 고쳐 줄까요?', 'Dravo the dump truck has broken down.\nShall we fix him?'),
        edText: lang('고마워요! 드라보가 다시 돌을 날라요!', 'Thank you! Dravo can carry rocks again!'),
        opVal: faceOf(790, 450, 0.95), edVal: faceOf(200, 440, 0.85),
      },
      opening: quarry(day, 340) + standing(withPart(without(dravo, 'wheelL', 'wheelR'), 'flats', { on: 'chassis',
        shows: place(flat(76, 30), -86, -30, { size: 0.4 }) + place(flat(76, 160), -14, -30, { size: 0.4 }) }), 440, 470, 1.75, 'sad') +
        cone(940, 480) + standing(hero, 790, 450, 0.95, 'wave', 0),
      ending: quarry(dusk, 340) + bunting([-10, 30], [1034, 30], 50) + standing(dravo, 560, 444, 1.6, 'cheer', 0) +
        glints([380, 110, 20], [790, 170, 26]) +
        rows([[850, 410, 0], [945, 410, 1], [898, 334, 2]], (x, y, i) => place(boulders[i], x, y, { size: 0.85 })) +
          standing(hero, 200, 440, 0.85, 'wave', 0),
      cards: [
        [paintCard(green), lang('초록 페인트! 멋지지?', 'Green paint! I look great!')],
        [place(ownPart(stripped, 'tipper', [520, 232])[1], 220, 220, { size: 1.05 }), lang('튼튼한 새 짐칸!', 'A strong new tipper!')],
        [rows([[140, 290, 0], [300, 290, 1], [220, 160, 2]], (x, y, i) => place(boulders[i], x, y, { size: 1.4 })),
          lang('커다란 돌도 번쩍!', 'Big rocks! Up they go!')],
        ...lastCards(lang, onCard(dravo)),
      ],
    }),
  }),
}
