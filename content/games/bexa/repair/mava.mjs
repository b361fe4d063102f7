// Mava, the street sweeper, is mended in the glasshouse of the park, in autumn.
import {
  again, alive, around, bead, bench as parkBench, blink, block, box, bunting, bush, child, cloud, cutOut, daisy, dice, disc, down, effect,
  egg, face, faceOf, flower, glow, gold, hill, icon, lighter, looking, move, oval, picture, pivoted, place, plant, puffs, rod, rounded, rows,
  several, shade, shadow, shape, skeleton, sky, slab, solid, spares, squash, standing, star, streetLamp, stroke, sway, tinted, together,
  tool, tree, vehicle, voice, white, within, without,
} from '../../../kit.mjs'
import { commonWords, flooring, hurray, lastCards, ownPart, paintCard, showingOff, wemi } from './repair.fittings.mjs'
import { driving, fitting, glints, onCard, painting, repairGame, scanning, splash, stage, usually } from './repair.stages.mjs'

const { iron, paintPot, pulley, red } = spares
const mava = vehicle('mava'), mint = '#5fd9ac', hero = child('dino', face('happy'))

// ---- the park ---------------------------------------------------------------------------------------------------------
const autumn = ['#ffb04c', '#ff8f6b', '#ffd45c'], noon = ['#8fd2ff', '#d9f1ff', '#fff1d0'], sundown = ['#ff9f9a', '#ffcf90', '#fff0c0']
const leaf = (x, y, turn, colour, size = 1) => place(shape('M-16 0Q-4 -16 18 0Q-4 16 -16 0Z', colour) +
  stroke('M-21 0H10', shade(colour, 0.4), 2), x, y, { turn, size })
const leaves = (count, left, top, w, h, size = 1) => {
  const thrown = dice(count)
  return several(count, i => leaf(left + thrown(0, w), top + thrown(0, h), thrown(0, 360), autumn[i % 3], size))
}
const trees = (colours, y) => sky(1024, y + 30, colours) + cloud(520, y - 240, 0.6) +
  hill(1024, 614, y - 20, ['#e0e896', '#c5dc7c'], { swing: 14 }) +
  rows([[40, 2.2], [200, 1.5], [370, 1.2], [650, 1.3], [820, 1.7], [980, 2.3]], (x, size, i) => tree(x, y + 6, size, autumn[i % 3]))
const park = (colours, y) => trees(colours, y) + box(0, y + 30, 1024, 614, 0, down('#f2d2b0', '#fbe6cc')) +
  block(-10, y + 20, 1044, 16, 0, '#fff3dc')
const hanging = (x, colour) => stroke(`M${x} 60L${x - 26} 130M${x} 60L${x + 26} 130`, '#b9835a', 2.5) +
  bush(x, 142, 0.75, { dots: colour }) + solid(slab(x - 32, 130, x + 32, 168, 4, 30), '#f59a7a')
const glasshouse = floor => trees(noon, floor - 80) + box(0, 0, 1024, floor, 0, white, { see: 0.3 }) +
  stroke(several(6, i => `M${i * 205} ${floor}V160a102 102 0 0 1 205 0`) + 'M0 56H1024', '#fffaf0', 13) +
    box(0, floor - 90, 1024, 90, 0, '#f5a884') +
  several(22, i => box(i * 50 - 20, floor - 76 + i % 2 * 30, 62, 22, 6, '#fac0a0')) + block(-10, floor - 100, 1044, 16, 0, '#fff3dc') +
  rows([[50, '#ff7d9c'], [92, gold], [930, gold], [974, '#b99cf0']], (x, colour) => flower(x, floor - 122, 1.2, colour) +
    solid(slab(x - 16, floor - 126, x + 16, floor - 100, 3, 8), '#e8805c')) +
  hanging(820, '#ffd0de') + flooring(floor, '#f5dcbc', '#d98a6a') + leaves(9, 20, floor + 16, 980, 590 - floor)
const bin = (x, y, colour, isOpen = false, size = 1) => place(shadow(0, 0, 56) +
  solid(rounded(10, [-48, -104], [48, -104], [40, 0], [-40, 0]), colour) +
  disc(0, -52, 28, white) + icon('litter-in-bin-sign', 0, -52, 42) + (isOpen ? oval(0, -103, 47, 11, shade(colour, 0.9)) : '') +
  place(block(-16, -26, 32, 14, 6, iron) + solid(slab(-54, -16, 54, 2, 12, 3), lighter(colour, 0.2)),
    ...isOpen ? [-34, -154, { turn: -66 }] : [0, -102]), x, y, { size })

// ---- the wash ---------------------------------------------------------------------------------------------------------
const funnel = solid(rounded(12, [-74, -90], [74, -90], [66, 110], [-66, 110]), '#ffb04c',
  stroke('M-80 40H80M-80 70H80', '#f08a30', 9)) + block(-80, -100, 160, 26, 11, gold)
const dirt = (...spots) => rows(spots, (x, y, size, i) => place(splash(i + 1), x, y, { size }))
const foam = seed => {
  const bubbles = [[0, 0, 26], ...[0, 1, 2, 3, 4].map(i => [22 * Math.cos(i * 1.3 + seed), 20 * Math.sin(i * 1.3 + seed), 13 + (i + seed) % 3 * 3])]
  return stroke(puffs(bubbles), '#a5dcf7', 4) + shape(puffs(bubbles), down(white, '#e2f5ff')) +
    disc(8, 6, 8, 'none', { line: '#c5e8fa', width: 2 })
}
const washing = lang => stage({
  says: [lang('마바가 지저분해요! 스펀지로 구석구석 문질러 거품을 내요!', 'Mava is so dirty! Rub her all over with the sponge!'),
    lang('이제 거품을 꾹 눌러서 물로 씻어요!', 'Now hold your finger on the foam, and rinse it away!')],
  back: ['2_back.jpg', glasshouse(480) + oval(520, 592, 400, 20, '#bfe8f9') + place(tool('soap'), 970, 500, { size: 0.5 })],
  stand: [mava, 500, 596, 2.5],
}, {
  files: {
    'snd_bubble.mp3': effect('lather', { loop: true, loud: -24 }),
    'snd_water.mp3': effect('hose', { loop: true, loud: -25 }),
  },
  frames: {
    '2_a_1.png': pivoted(rod('M-20 20V420', '#5cb8f0', 24) + block(-52, 400, 66, 26, 9, iron) + rod('M-20 20Q-20 0 20 0', '#5cb8f0', 34) +
      place(pulley(42, red), 26, 0)),
    '2_a_2.png': picture(150, 120, solid(rounded(12, [3, 38], [84, 34], [138, 8], [138, 110], [84, 84], [3, 80]), '#5cb8f0'),
      block(128, 4, 19, 112, 9, gold)),
    '2_b_1.png': cutOut(place(funnel, 466, 126), [638, 614 - 276]),
    '2_c_1.png': cutOut(dirt([460, 120, 0.75]), [503, 614 - 188]),
    '2_c_2.png': cutOut(dirt([350, 320, 0.9], [560, 270, 0.55]), [502, 614 - 315]),
    '2_c_3.png': cutOut(dirt([330, 470, 0.6], [480, 470, 0.8], [640, 520, 0.65]), [525, 614 - 464]),
    '2_d_1.png': pivoted(place(tool('sponge'), 0, 0, { size: 0.9 })), '2_d_2.png': pivoted(place(tool('sponge'), 0, 0, { turn: -14 })),
    ...Object.fromEntries([1, 2, 3].map(n => [`2_e_${n}.png`, pivoted(foam(n))])),
    'smudge.png': pivoted(shape(puffs([[0, 0, 13], [11, -5, 9], [-10, 6, 8]]), '#a9713f', { see: 0.6 })),
    '2_e_4.png': pivoted(solid('M0 -24Q13 0 12 9A12 12 0 0 1 -12 9Q-13 0 0 -24Z', '#6fd0ff')),
  },
})

// ---- the germs --------------------------------------------------------------------------------------------------------
const germ = (colour, i) => alive({
  spikes: [around(6 + i % 3 * 2, i % 2 ? rod('M0 -40V-58', colour, 7) +
    bead(0, -62, 9, colour) : solid(rounded(6, [-14, -38], [0, -70], [14, -38]), colour)), 0, 0],
  body: solid(egg(0, 0, 50, 47), colour, disc(-28, 24, 8, lighter(colour, 0.4)), disc(26, -28, 6, lighter(colour, 0.4))),
}, { face: { at: [0, -8], size: 0.85, style: 'brows' }, foot: [0, 0] })
const germs = ['#b07af0', '#ff7d9c', '#ffa040', '#5c9cf5', '#b5d62c', '#f06ad0'].map(germ)
const chasing = lang => stage({
  says: lang('세균이 숨어 있었네요! 톡톡, 두 번씩 눌러서 쫓아내요!', 'Look, germs! Tap each one twice to chase it away!'),
  back: ['3_back.jpg', glasshouse(450) + glints([260, 260, 24], [790, 300, 28], [740, 170, 16])], stand: [mava, 512, 540, 1.8],
}, {
  files: {
    '3_back_2.jpg': picture(1024, 614, tinted(glasshouse(450), '#b8ac94'), oval(512, 536, 238, 20, '#20203a', { see: 0.16 })),
    ...Object.fromEntries(germs.map((one, i) => [`3_${'abcdef'[i]}.json`, skeleton(one, [
      move(1.2, looking(blink(0.3 + i / 10), 'open'), { spikes: { turn: sway(12) }, body: squash([1, 1.07, 1]) }),
      move(0.6, looking('closed', 'o'), { body: { turn: [0, 170], size: [1.15, 0.3] } })])])),
  },
})

// ---- her parts --------------------------------------------------------------------------------------------------------
const stripped = [mava, 660, 456, 2], finished = [mava, 494, 419, 1.7]
const roundBrush = solid(rounded(6, [-30, -6], [30, -6], [48, 44], [-48, 44]), gold,
  stroke('M-20 0L-32 44M-7 0L-11 44M7 0L11 44M20 0L32 44', '#e89a1c', 3)) + block(-36, -20, 72, 20, 8, red)
const hose = rod('M130 40Q70 40 50 0T-10 -20', '#b99cf0', 28) + solid(rounded(8, [0, -42], [-56, -56], [-44, 36], [4, 2]), '#8a76d8')
const waterTank = solid(slab(-54, -20, 54, 20, 18), '#8fd8ff', box(-60, 0, 120, 24, 0, '#4fb0f0')) +
  rows([-26, 0, 26], x => disc(x, -2, 5, white))

// ---- the test: she cleans the square --------------------------------------------------------------------------------------
const square = slab(350, 152, 1020, 500, 60)
/** Rings of cobbles around the middle of the square. */
const paving = (joints, ...stones) => box(340, 140, 700, 380, 0, joints) + place(several(7, ring => {
  const r = 128 + ring * 42
  return around(Math.round(r / 9.5), box(-26, -r - 18, 52, 36, 12, stones[ring % stones.length]))
}), 686, 326)
const cleanSquare = within(square, paving('#f0d2b4', '#fff3e0', '#ffdcd0', '#fff3e0', '#e6e0fa') + disc(686, 326, 104, '#bfe8f5') + daisy(686, 326, 84))
const litter = ['canned-food', 'cup-with-straw', 'rolled-up-newspaper', 'beverage-box']
const test = lang => stage({
  says: [lang('광장에 낙엽이 가득해요. 쓱쓱 문질러서 모두 쓸어요!', 'The square is full of leaves. Rub, and sweep them all away!'),
    lang('저런, 쓰레기를 버리고 가네요! 톡 눌러서 쓰레기통에 넣어요!', 'Oh no, he dropped his litter! Tap each piece to put it in the bin!')],
  back: ['4_back.jpg', sky(1024, 130, noon) + box(0, 100, 1024, 514, 0, down('#d5e68c', '#a8d670')) +
    rows([40, 190, 470, 620, 770, 900], (x, i) => tree(x, 132, 1.1 + i % 2 * 0.2, autumn[i % 3])) + box(0, 270, 400, 220, 0, '#f5dcbc') +
      stroke(square, '#e8b58e', 20) +
    parkBench(480, 596, 1.5) + bush(930, 610, 1.6, { leaves: '#ffb04c' }) +
      rows([[660, '#ff7d9c'], [690, gold], [76, gold], [106, '#b99cf0']], (x, colour) => flower(x, 580, 1.5, colour)) +
      oval(105, 450, 80, 8, '#20203a', { see: 0.14 })],
  stand: [mava, 128, 310, 0.85], isSad: false,
}, {
  files: {
    '4_a.json': wemi([100, 452, 0.68], [105, 393]), ...hurray(lang, 'wemi'), 'snd_pop_trash.mp3': effect('pop'),
    '4_b.json': skeleton(alive(rod('M0 -30L52 -112', '#e3a868', 13) + place(roundBrush, 0, -20), { foot: [0, -30] }),
      [move(0.35, { body: { turn: sway(12) } }), move(1.2, { body: { size: [1, 1.07, 1] } })]),
    '4_f.json': skeleton(vehicle('pelmo'), ['drive', together('hop', { length: 1 })], { size: 0.95, middle: 60, flip: true }),
  },
  frames: {
    '4_c_2.png': cutOut(cleanSquare, [686, 614 - 332]),
    '4_c_1.png': cutOut(within(square, paving('#b08e6c', '#c9a884', '#bd9a78') + leaves(150, 350, 150, 670, 350, 1.5)), [686, 614 - 332]),
    ...Object.fromEntries([1, 2].map(n => [`4_d_${n}.png`,
      cutOut(bin(300, 316, '#5cb8f0', n === 2, 0.95), [200, 614 - 223], { size: [340, 240] })])),
    ...Object.fromEntries(litter.map((name, i) => [`4_e_${i + 1}.png`,
      pivoted(disc(0, 0, 62, glow(white)) + icon(name, 0, 0, 100, { turn: i * 30 - 40 }))])),
  },
})

const stages = lang => [
  washing(lang), chasing(lang),
  painting({
    says: commonWords(lang).paint,
    back: ['6_back.jpg', glasshouse(490) + paintPot(100, 570, 1.3, mint) + paintPot(186, 596, 0.9, gold) +
      paintPot(920, 580, 1.2, '#ff7d9c')],
    mural: sky(1024, 440, ['#b99cf0', '#ffc9de']) + hill(1024, 614, 390, ['#ffd45c', '#ffb04c'], { swing: 12, waves: 3 }) +
      tree(170, 420, 2.6, '#ff8f6b') + tree(900, 420, 2.3, '#ffb04c') +
      leaves(12, 260, 110, 560, 90, 1.3),
    stand: [mava, 530, 550, 2.25], picture: '6_a_2', cover: '6_a_1', at: [512, 267], grid: [90, 125, 17, 6],
    before: ['6_b', [512, 468]], after: ['6_c', [511, 479]],
  }),
  fitting({
    says: lang('청소 도구를 달아요. 같은 모양 자리에 끌어다 놓아요!', 'She needs her cleaning tools. Drag each one to its shape!'),
    back: ['1_back.jpg', glasshouse(410) + bin(80, 470, '#ff9f8a') + bin(190, 476, '#5cb8f0', false, 0.85)],
    stand: [without(mava, 'wheelR', 'brush'), ...stripped.slice(1)], bar: '1_c_1',
    finale: ['1_a', [517, 295], { animation: showingOff({ hose: { turn: sway(6) }, sweeper: { wide: again(4, 1, 0.8) },
      funnel: { tall: again(2, 1, 1.1) } }) }],
    parts: {
      funnel: ['1_c_2', '1_b2_2', '1_b_2', [548, 218], place(funnel, 0, -60, { size: 0.48 })],
      wheel: ['1_c_3', '1_b2_5', '1_b_5', ...ownPart(stripped, 'wheelR', [643, 413]), { on: 'chassis' }],
      waterTank: ['1_c_4', '1_b2_3', '1_b_3', [548, 338], waterTank],
      sweeper: ['1_c_5', '1_b2_4', '1_b_4', [495, 408], place(roundBrush, -44, 2), { joint: [451, 400], widest: 92 }],
      hose: ['1_c_6', '1_b2_1', '1_b_1', [318, 223], hose, { joint: [448, 263], widest: 92 }],
    },
  }),
  test(lang),
  scanning({
    says: [commonWords(lang).lastParts, usually(lang).scan],
    back: ['5_back.jpg', glasshouse(380) + plant(90, 450, { size: 1.4 }) + bin(920, 456, '#ff9f8a')],
    stand: [without(mava, 'wheelR', 'brush'), ...finished.slice(1)], bar: '5_c_1', finale: ['5_d', [494, 286]], scanner: '5_e_1',
    result: '5_e', colour: '#ffb04c',
    insides: { heart: [470, 290], gears: [[366, 290, 28], [410, 270, 22]] }, ticks: 800,
    parts: {
      wheel: ['5_c_2', '5_b_6', '5_a_6', ...ownPart(finished, 'wheelR', [480, 382]), { on: 'chassis' }],
      butterfly: ['5_c_3', '5_b_2', '5_a_2', [384, 228], icon('butterfly', -30, -24, 70, { turn: -24 })],
      waterTank: ['5_c_4', '5_b_3', '5_a_3', [397, 328], place(waterTank, 10, -8, { size: 0.9 })],
      hubcap: ['5_c_5', '5_b_5', '5_a_5', [388, 382], star(1, 0, 27, gold, { line: '#e89a1c', width: 4 }), { on: 'chassis' }],
      flower: ['5_c_6', '5_b_1', '5_a_1', [657, 268], daisy(34, 12, 26, '#ff9fc2')],
      sweeper: ['5_c_7', '5_b_4', '5_a_4', [309, 393], place(roundBrush, -8, -14, { size: 0.9 })],
    },
  }),
  driving({
    says: usually(lang).drive, figure: mava,
    paints: {
      road: '#d9b8b0', grass: '#c0d864', leaves: '#ff9f5c',
      beyond: hill(2048, 400, 220, ['#f5e6a8', '#ecd890'], { swing: 18, waves: 3 }) +
        several(14, i => tree(90 + i * 143, 270, 1 + i * 5 % 3 * 0.25, lighter(autumn[i % 3], 0.3))) +
          hill(2048, 400, 272, ['#e0e896', '#cfe084'], { swing: 8, waves: 2 }),
    },
    roadside: [(x, y) => bin(x, y, '#5cb8f0', false, 0.7) + bin(x + 76, y, '#ff9f8a', false, 0.7), (x, y) => tree(x, y, 2, '#ffd45c'),
      (x, y) => parkBench(x, y, 1.3)],
  }),
]

export default {
  game: [4, 4],
  tile: box(0, 0, 118, 80, 0, '#ffd0a0') + box(0, 80, 118, 38, 0, '#f5dcbc') + standing(mava, 62, 100, 0.38) +
    place(tool('wrench', red), 22, 16, { size: 0.2, turn: -20 }),
  files: lang => ({
    'snd_sticker_success.mp3': effect('brush'), 'snd_mava.mp3': voice(lang('아, 개운해!', 'I feel so fresh!'), 'mava'),
    ...repairGame({
      who: 'mava', title: lang('청소차 마바 고치기!', 'Fix Mava the street sweeper!'), stages: stages(lang),
      texts: {
        opText: lang('청소차 마바가 먼지투성이가 됐어요.\n우리가 도와줄까요?', 'Mava the street sweeper is covered in dust.\nShall we help her?'),
        edText: lang('고마워요! 마바 덕분에 공원이 깨끗해요!', 'Thank you! Mava keeps the park clean again!'),
        opVal: faceOf(800, 470, 0.95), edVal: faceOf(200, 450, 0.85),
      },
      opening: park(noon, 310) + leaves(46, 0, 360, 1024, 240, 1.3) + standing(mava, 420, 476, 1.8, 'sad') +
        dirt([280, 300, 0.5], [420, 230, 0.35], [610, 430, 0.4]) +
        standing(hero, 800, 470, 0.95, 'wave', 0),
      ending: park(sundown, 300) + streetLamp(70, 340, 1.4, { lit: true }) + bunting([-10, 30], [1034, 30], 50) +
        standing(mava, 570, 450, 1.6, 'cheer', 0) +
        glints([360, 170, 20], [810, 200, 26]) + bin(890, 450, '#5cb8f0') + standing(hero, 200, 450, 0.85, 'wave', 0),
      cards: [
        [paintCard(mint), lang('민트색 페인트! 상쾌해!', 'Mint green paint! So fresh!')],
        [place(roundBrush, 220, 190, { size: 3.2 }), lang('쓱싹쓱싹 새 빗자루!', 'A new brush! Swish, swish!')],
        [bin(220, 380, '#5cb8f0', false, 2.4), lang('쓰레기는 쓰레기통에!', 'Litter goes in the bin!')],
        ...lastCards(lang, onCard(mava)),
      ],
    }),
  }),
}
