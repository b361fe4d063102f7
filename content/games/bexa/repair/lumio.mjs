// Lumio, the taxi, is mended in the taxi garage, while the town lights up for the evening.
import {
  again, bead, bigWheel, block, both, box, child, cropped, cutOut, daisy, disc, down, effect, face, faceOf, glow, gold, heart, hill, icon,
  looking, moon, move, oval, picture, place, plant, pump, rod, rounded, rows, several, shop, signpost, sky, skyline, slab,
  solid, spares, squash, standing, star, stars, streetLamp, stroke, tool, townHouse, trafficLight, tyres, vehicle, voice, white, without,
} from '../../../kit.mjs'
import { commonWords, flooring, hurray, lastCards, lookout, ownPart, paintCard, showingOff, wemi } from './repair.fittings.mjs'
import {
  acting, driving, fitting, glints, onCard, ownStage, painting, repairGame, scanning, splash, spraying, usually,
} from './repair.stages.mjs'
import { changingTyres, jack, mudguard, swoosh, tyreTalk, wheelless } from './repair.tyres.mjs'

const { chrome, cone, iron, paintPot, red, warning } = spares
const lumio = vehicle('lumio'), yellow = '#ffe03d', pink = '#ff8fb5', hero = child('dino', face('happy'))

// ---- the town in the evening ------------------------------------------------------------------------------------------
const sunset = ['#8f86f0', '#ffa9c0', '#ffe0a0'], night = ['#3f3f9c', '#7a6ad8', '#e8a0d0']
const roofs = (colours, y) => sky(1024, y + 10, colours) + stars(1024, y - 150, 26) +
  skyline(1024, y, { tall: 170, colours: ['#b49cf0', '#cfa4ec', '#a0a4f0'], lights: '#fff0a8' })
const avenue = (colours, y, lampX = 600) => roofs(colours, y) + townHouse(80, y, 1, { lit: true, colour: '#a8e0e8', tiles: '#8a76d8' }) +
  shop(740, y, 0.85, { lit: true }) +
  townHouse(920, y, 1.1, { lit: true, colour: '#c9c0ff', tiles: pink }) + streetLamp(lampX, y, 1.3, { lit: true }) +
  box(0, y, 1024, 614 - y, 0, down('#a79fd8', '#c4bce8')) + block(-10, y - 4, 1044, 34, 0, '#ffe9d6')
const chequers = (left, y, count, side, colour) => several(count, i => box(left + i * side, y + i % 2 * side, side, side, 0, colour))
const bulbs = stroke('M0 70Q256 130 512 70Q768 130 1024 70', '#9a7bd0', 3) + several(16, i => {
  const t = (i % 8 + 0.5) / 8, y = 80 + 120 * t * (1 - t)
  return disc(32 + i * 64, y, 24, glow('#fff6c4')) + bead(32 + i * 64, y, 8, [gold, pink, '#8ff0e0'][i % 3])
})
const garage = floor => box(0, 0, 1024, floor, 0, down('#f3c9ec', '#ffd6d0')) +
  rows([50, 392, 734], x => lookout(x, 130, x + 240, floor - 110, roofs(sunset, floor - 105), '#fff3ec', { round: 110 })) + bulbs +
  box(0, floor - 62, 1024, 36, 0, '#fff0b0') + chequers(0, floor - 62, 57, 18, '#b48cd8') + flooring(floor, '#c9b8ec', '#9a7bd0')
const suitcase = colour => rod('M-14 -28v-12h28v12', iron, 6) +
  solid(slab(-42, -30, 42, 28, 10), colour, stroke('M-22 -30V30M22 -30V30', '#fff3dc', 7))
const luggage = (x, y) => oval(x, y, 62, 8, '#20203a', { see: 0.14 }) + place(suitcase('#5cc8d8'), x, y - 36, { size: 1.3 }) +
  place(suitcase(pink), x + 4, y - 98, { size: 0.9 })

// ---- the car wash -----------------------------------------------------------------------------------------------------
const jets = [[104, 260, 1], [104, 400, 1], [922, 260, -1], [922, 400, -1]]
const arch = rod('M84 590V190Q84 110 164 110H862Q942 110 942 190V590', '#5cc8d8', 26) +
  rows([84, 942], x => block(x - 34, 580, 68, 22, 9, iron)) +
  rows(jets, (x, y, s) => place(solid(rounded(5, [-10, -10], [22, -22], [22, 22], [-10, 10]), pink), x, y, { flip: s < 0 }))
const mist = rows(jets, (x, y, s) => several(9, i =>
  disc(x + s * (36 + i * 11), y + (i * 37 % 9 - 4) * (3 + i), 5 + i / 2, '#e2f7ff', { line: '#7fd0f7', width: 2.5 })))
const washer = drawing => cutOut(drawing, [513, 614 - 351], { size: [940, 520] })

// ---- her parts --------------------------------------------------------------------------------------------------------
// The hubs lie far apart, so a wing goes out to each from her boot and her bonnet.
const wing = s => solid(`M${s * 90} -86H${s * 140}Q${s * 186} -84 ${s * 188} -12H${s * 90}Z`, yellow)
const jacked = wheelless(lumio, 'taxi', yellow, both(wing) + solid(slab(-110, -34, 110, -10, 6), '#ff6f9c') +
  rows([-142, 144], x => mudguard(x, -12, 33, yellow)))
const stripped = [lumio, 500, 445, 1.9], finished = [lumio, 655, 428, 1.75]
const foglamp = place(heart(0, 0, 34, pink) + bead(0, -2, 15, '#fff3b0'), 6, 6)

// ---- the test: she jumps on a giant button ------------------------------------------------------------------------------
const bouncing = move(1.7, looking([[0, 'wide'], [0.5, 'closed'], [1.1, 'happy']], 'open'), {
  all: {
    shift: [[0, 0, 'even'], [0.5, 215], [1.1, 215, 'even'], [1.55, 0], [1.7, 0]],
    lift: [[0, 0, 'slowing'], [0.25, 110, 'quickening'], [0.5, -28], [1.1, -28, 'slowing'], [1.33, 110, 'quickening'], [1.55, 0], [1.7, 0]],
    ...squash([[0, 1], [0.1, 1.08], [0.48, 1.04], [0.62, 0.8], [1.05, 0.9], [1.2, 1.08], [1.53, 1], [1.6, 0.9], [1.7, 1]]),
  },
  mirror: { turn: again(4, 20, -20) },
})
const test = lang => ownStage({
  says: lang('스프링이 튼튼할까요? 빨간 버튼을 톡 눌러 봐요!', 'Are her springs strong? Tap the red button, and Lumio jumps on it!'),
  files: {
    '4_back.jpg': picture(1024, 614, avenue(sunset, 380), oval(594, 556, 130, 24, '#5d5680'), trafficLight(840, 402, 1.5),
      cone(930, 560, 1.1),
      solid(slab(-30, 396, 476, 560, 16), '#8fd0e8', box(-30, 396, 520, 30, 0, '#fff0b0'), chequers(-6, 396, 33, 15, '#8a76d8'),
        rows([90, 230, 370], x => star(x, 490, 30, '#e2f7ff'))), oval(375, 398, 120, 6, '#20203a', { see: 0.14 })),
    '4_a.json': wemi([120, 398, 0.8], [135, 320]), ...hurray(lang, 'wemi'),
    '4_b.json': acting([lumio, 366, 398, 1.06], [373, 291], [bouncing, 'stand']),
    'snd_lumio_land.mp3': effect(({ scene, known }) => scene([0, known('bump')], [0.1, known('boing')])),
  },
  frames: {
    '4_c_1.png': cropped(picture(210, 130, solid(slab(6, 2, 204, 150, 36, 0), red),
      place(stroke('M0 -22V18M-24 -2L0 22L24 -2', white, 13), 105, 62))),
    '4_d_1.png': cropped(picture(730, 70, box(470, 14, 260, 56, 0, '#c0b8e6'),
      solid(slab(464, 4, 724, 36, 12), gold, warning(450, 8, 290, 24)))),
  },
})

const stages = lang => [
  spraying({
    says: lang('흙탕물이 튀었네요! 꾹 눌러서 물을 칙칙 뿌려 주세요!', 'She drove through a puddle! Hold your finger on the mud, and spray it away!'),
    back: ['2_back.jpg', garage(480) + oval(520, 590, 440, 24, '#bfe8f9')],
    stand: [lumio, 510, 596, 2.75], sprayer: '2_b', dirt: ['2_a_1', ['2_a_2', -50, 50, 0.8], '2_a_3', '2_a_4'],
  }),
  changingTyres({
    says: tyreTalk(lang, lang('바퀴에 못이 박혔어요! 낡은 바퀴를 톡 눌러서 빼요!', 'There are nails in her tyres! Tap the old tyres to take them off!')),
    back: ['3_back.jpg', garage(400) + oval(520, 452, 400, 14, '#20203a', { see: 0.12 }) + jack(410, 350, 454) + jack(626, 350, 454) +
      tyres(50, 480, { size: 0.8 }) +
      cone(980, 480, 0.9)],
    stand: [{ ...jacked, shadow: 0 }, 516, 372, 2.1], r: 70, hub: pink, below: 192,
    arrow: swoosh('M50 32Q-20 10 -46 -76', [-46, -76], -108),
    names: { tray: '3_b_1', spare: '3_b_2', tyre: '3_c_1', hubMark: '3_b_4', turnHint: '3_c_3' },
  }),
  painting({
    says: commonWords(lang).paint,
    back: ['6_back.jpg', garage(520) + paintPot(70, 580, 1.2, yellow) + paintPot(156, 600, 0.8, pink) + paintPot(950, 590, 1.2, '#8a76d8')],
    mural: roofs(night, 500) + moon(800, 190, 44) + rows([[210, 180], [300, 240], [690, 140]], (x, y) => star(x, y, 16, gold)),
    stand: [lumio, 505, 570, 2.3], picture: '6_a_2', cover: '6_a_1', at: [513, 297], grid: [154, 133, 14, 7],
    before: ['6_b', [514, 514]], after: ['6_c', [515, 502]],
  }),
  fitting({
    says: lang('빠진 부품이 있어요. 같은 모양 자리에 끌어다 놓아요!', 'Some parts are missing. Drag each one to its shape!'),
    back: ['1_back.jpg', garage(400) + pump(110, 460, { colour: '#5cc8d8' }) + luggage(900, 460)],
    stand: [without(lumio, 'wheelL', 'mirror'), ...stripped.slice(1)], bar: '1_c_1',
    finale: ['1_a', [523, 277], [showingOff({ flower: { turn: [0, 60, 0] }, glass: { turn: again(2, 0, -20) },
      foglamp: { size: again(2, 1, 1.15) } })]],
    parts: {
      flower: ['1_c_2', '1_b2_3', '1_b_3', [556, 257], daisy(-30, 6, 32, pink), { joint: [526, 263] }],
      foglamp: ['1_c_3', '1_b2_1', '1_b_1', [708, 354], foglamp],
      glass: ['1_c_4', '1_b2_2', '1_b_2', ...ownPart(stripped, 'mirror', [725, 212]), { joint: [715, 266] }],
      wheel: ['1_c_5', '1_b2_4', '1_b_4', ...ownPart(stripped, 'wheelL', [352, 400]), { on: 'chassis' }],
    },
  }),
  test(lang),
  scanning({
    says: [lang('손님을 태울 준비를 해요! 모두 제자리에 놓아 주세요!', 'Get ready for a passenger! Put everything in its place!'), usually(lang).scan],
    back: ['5_back.jpg', garage(380) + signpost(200, 440, 1.5, 'taxi', pink) + plant(80, 450, { size: 1.3 }) + cone(970, 450, 0.9)],
    stand: [without(lumio, 'wheelL', 'hat'), ...finished.slice(1)], bar: '5_c_1', finale: ['5_d', [546, 260]], scanner: '5_e_1',
    result: '5_e', colour: pink,
    insides: { heart: [630, 318], gears: [[500, 318, 28], [548, 304, 22]] }, ticks: 250,
    parts: {
      suitcase: ['5_c_2', '5_b_2', '5_a_2', [428, 281], place(suitcase('#5cc8d8'), 26, -26, { turn: -16 })],
      charm: ['5_c_3', '5_b_5', '5_a_5', [678, 261], heart(-18, 18, 27, '#ff6f9c')],
      sign: ['5_c_4', '5_b_4', '5_a_4', ...ownPart(finished, 'hat', [690, 161])],
      wheel: ['5_c_5', '5_b_1', '5_a_1', ...ownPart(finished, 'wheelL', [494, 386]), { on: 'chassis' }],
      passenger: ['5_c_6', '5_b_3', '5_a_3', [541, 216.5], icon('bear', 22, 16, 66)],
    },
  }),
  driving({
    says: usually(lang).drive, figure: lumio,
    paints: {
      road: '#a79fd8', kerb: '#ffe0ec', leaves: '#ffb3c7',
      beyond: place(skyline(1900, 270, { tall: 220, colours: ['#c9b8f5', '#f0c0e4', '#b8bcf7'], lights: '#fff6c4' }), 60, 0) +
        bigWheel(1000, 270, 0.85) +
        hill(2048, 400, 262, ['#d9cdf2', '#c9b8ec'], { swing: 4, waves: 2 }),
    },
    roadside: [(x, y) => shop(x, y, 0.9), (x, y) => signpost(x, y, 1.2, 'taxi', pink) + luggage(x + 90, y), (x, y) =>
      townHouse(x, y, 1, { colour: '#c9c0ff' })],
  }),
]

export default {
  game: [4, 1],
  tile: box(0, 0, 118, 80, 0, '#e0b8f0') + box(0, 80, 118, 38, 0, '#a79fd8') + standing(lumio, 57, 100, 0.39) +
    place(tool('wrench', red), 22, 16, { size: 0.2, turn: -20 }),
  files: lang => {
    const [wash, ...others] = stages(lang)
    return {
      'snd_sticker_success.mp3': effect('chime'), 'snd_lumio_success.mp3': voice(lang('어서 타세요! 빵빵!', 'Hop in! Beep beep!'), 'lumio'),
      ...repairGame({
        who: 'lumio', title: lang('택시 루미오 고치기!', 'Fix Lumio the taxi!'),
        stages: [{ ...wash, frames: { ...wash.frames, '2_c_1.png': washer(arch), '2_c_2.png': washer(mist) } }, ...others],
        texts: {
          opText: lang('택시 루미오가 웅덩이에 빠졌어요.\n우리가 도와줄까요?', 'Lumio the taxi fell into a puddle.\nShall we help her?'),
          edText: lang('고마워요! 루미오가 다시 손님을 태워요!', 'Thank you! Lumio can take passengers again!'),
          opVal: faceOf(800, 384, 0.95), edVal: faceOf(200, 362, 0.85),
        },
        opening: avenue(sunset, 360) + oval(390, 474, 280, 26, '#b98a5c') + standing(lumio, 390, 476, 1.8, 'sad') +
          rows([[230, 380, 1], [340, 290, 2], [580, 420, 3]], (x, y, seed) => place(splash(seed), x, y, { size: 0.55 })) +
            standing(hero, 800, 384, 0.95, 'wave', 0),
        ending: avenue(night, 340, 808) + moon(380, 170, 36) + bulbs + standing(lumio, 550, 450, 1.65, 'cheer', 0) + luggage(880, 362) +
          glints([330, 270, 20], [800, 240, 22]) + standing(hero, 200, 362, 0.85, 'wave', 0),
        cards: [
          [paintCard(yellow), lang('노란 페인트! 눈부시지?', 'Yellow paint! See me shine!')],
          [place(spares.tyre(130, pink), 210, 235) + daisy(320, 120, 60, pink), lang('새 바퀴랑 예쁜 꽃!', 'A new wheel, and a pretty flower!')],
          [place(rod('M-70 90L70 62L-70 34L70 6L-70 -22L70 -50', chrome, 24) + solid(slab(-120, -120, 120, -56, 26), red) +
            block(-104, 94, 208, 34, 14, iron), 220, 216),
            lang('통통 튀는 스프링!', 'Bouncy springs!')],
          ...lastCards(lang, onCard(lumio)),
        ],
      }),
    }
  },
}
