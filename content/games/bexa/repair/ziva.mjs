// Ziva, the ambulance, is mended in the little hospital among the cherry trees.
import {
  again, bead, bench, blink, block, both, box, bunting, bush, cheeks, child, cloud, cream, cutOut, daisy, disc, door, down, effect, egg,
  eyes, face, faceOf, fence, friend, glow, gold, greens, heart, hill, icon, jar, lighter, looking, mouths, move, oval, pane, picture,
  pivoted, place, plant, posy, rainbow, rod, rounded, rows, rug, scattered, several, shade, shadow, shape, shelf, signpost, skeleton,
  skies, sky, slab, solid, spares, standing, star, stroke, together, tool, tree, vehicle, voice, white, without, withPart, wood, words,
} from '../../../kit.mjs'
import {
  commonWords, flasher, flooring, hubcap, hurray, lastCards, lookout, ownPart, paintCard, paintThings, pressingHand, turnedRound,
} from './repair.fittings.mjs'
import {
  acting, beaming, driving, fitting, glints, onCard, ownStage, painting, repairGame, scanning, splash, spraying, stage, usually,
} from './repair.stages.mjs'

const { chrome, iron, red } = spares
const ziva = vehicle('ziva'), hero = child('dino', face('happy'))
const pink = '#ff6f9c', blossom = '#ffb3cf', mint = '#4fd1a8', blue = '#55b4fa'

// ---- the hospital -----------------------------------------------------------------------------------------------------
const ward = (floor, wall = '#94dfc8', foot = '#ffb3c7') => box(0, 0, 1024, floor, 0, down(lighter(wall, 0.25), wall)) +
  several(44, i => daisy(i % 11 * 100 + Math.floor(i / 11) % 2 * 50, 70 + Math.floor(i / 11) * 76, 9, lighter(wall, 0.7))) +
  several(22, i => disc(i * 48, floor - 84, 26, foot)) + box(0, floor - 84, 1024, 84, 0, foot) +
  stroke(`M0 ${floor - 50}${several(6, () => 'h120l10 -22l16 40l10 -18h24')}`, white, 5) + flooring(floor, '#ffe9d0', cream) +
  several(30, i => oval(i % 10 * 116 + Math.floor(i / 10) % 2 * 58, floor + 34 + Math.floor(i / 10) * 72, 26, 9, '#f9d9bc')) +
  several(22, i => disc(i * 48, 0, 26, i % 2 ? white : foot))
const orchard = (left, right, bottom) => lookout(left, 104, right, bottom, sky(1024, bottom, skies.morning) +
  hill(1024, 614, bottom - 44, greens.far, { swing: 10, waves: 4 }) +
  several(8, i => tree(40 + i * 136, bottom - 8 - i % 2 * 16, 1.5, blossom)),
  cream, { round: 70, panes: Math.round((right - left) / 130) })
const teddy = (x, y, size = 1) => place(icon('teddy-bear', 0, -40, 90) + place(plaster, 8, -66, { size: 0.36, turn: 24 }), x, y, { size })
const yardstick = (x, y) => place(rod('M-8 -226v-20M10 -226v-20', '#c98f5c', 6) +
  solid(slab(-20, -200, 20, 0, 6), '#ffd36e', several(5, i => disc(i % 2 * 20 - 6, i * -36 - 20, 9, '#e8a04f')),
    stroke(several(9, i => `M-20 ${i * -20 - 10}h${i % 2 ? 6 : 11}`), '#a8703f', 3)) +
    solid(egg(10, -208, 36, 24), '#ffd36e', oval(38, -204, 16, 20, '#ffe9c4')) +
  bead(4, -214, 4, iron) + stroke('M20 -198q8 5 16 0', '#a8703f', 3), x, y)
const cupboard = (x, y) => place(shadow(0, 0, 84) + solid(slab(-76, -250, 76, 0, 60, 8), white) + box(-62, -206, 124, 128, 12, '#d6f0ff') +
  rows([[-148, [mint, gold, pink]], [-84, [blue, pink, '#b9a8f5']]], (at, colours) =>
    rows(colours, (colour, i) => jar(i * 40 - 40, at, { colour, size: 0.85 })) + block(-62, at, 124, 7, 3, cream)) +
  both(s => block(s * 32 - 29, -68, 58, 56, 9, '#ffc9d9') + bead(s * 12, -42, 5, white)) + heart(0, -228, 13, pink), x, y)
const curtain = (x, floor) => solid(`M${x - 60} 96H${x + 60}Q${x + 50} 260 ${x + 10} 320L${x + 36} ${floor}H${x - 60}Z`, '#c9bcfa',
  stroke(several(3, i => `M${x - 32 + i * 30} 96Q${x - 30 + i * 24} 260 ${x - 40 + i * 18} 320L${x - 40 + i * 26} ${floor}`), '#b0a0f0', 6)) +
  rod(`M${x - 60} 320h70`, gold, 9)
const bay = (x, y, half) => oval(x, y + 8, half, 36, shade(mint, 0.2)) + oval(x, y, half, 36, '#b9f0dc') +
  oval(x, y, half - 18, 27, 'none', { line: white, width: 5 })
const plus = (r, colour = white) => stroke(`M${-r} 0H${r}M0 ${-r}V${r}`, colour, r * 0.75)
const sign = r => solid(egg(0, 0, r), white) + heart(0, 0, r * 0.72, pink) + plus(r * 0.22)
const eyeChart = (x, y) => place(solid(slab(-42, -60, 42, 60, 10), white) + star(0, -30, 17, blue) + heart(-17, 8, 12, pink) + disc(18, 8, 10, mint) +
  several(3, i => disc(i * 22 - 22, 40, 6, gold)), x, y)
const hospital = (x, y, size) => place(shadow(0, 0, 150) + solid(slab(-130, -190, 130, 0, 14, 2), '#fff3e6') +
  block(-142, -204, 284, 26, 10, mint) +
  rows([-86, 0, 86], at => pane(at, -128, 46, 46)) + rows([-86, 86], at => pane(at, -56, 46, 46)) + door(60, 84, pink) +
    place(sign(38), 0, -212),
  x, y, { size })
const park = (colours, y) => sky(1024, y + 40, colours) + cloud(600, 90, 0.5) +
  hill(1024, 614, y - 30, ['#c6ec92', '#a3da70'], { swing: 18 }) +
  box(0, y + 20, 1024, 614 - y, 0, down('#f7e3c9', '#edd0b0')) + block(-10, y + 12, 1044, 14, 0, cream)

// ---- her things, and their bins -------------------------------------------------------------------------------------------
const plaster = solid(slab(-40, -17, 40, 17, 17), '#ffb35c') + box(-14, -13, 28, 26, 5, cream) + heart(0, 0, 8, pink)
const bandage = solid(slab(-6, 14, 52, 33, 5), blue) + solid(egg(0, 0, 33), blue, rows([23, 12], r => disc(0, 0, r, 'none', { line: white, width: 4 })))
const thermometer = rod('M-38 0H-20', chrome, 9) + solid(rounded(12, [-26, -8], [40, -19], [40, 19], [-26, 8]), pink) + box(2, -8, 28, 16, 5, white)
// Each box is an animal that holds its picture in its paws; `ear` is its right one.
const bin = (x, colour, thing, ear) => place(shadow(0, 430, 104) + both(s => place(ear(colour), 0, 0, { flip: s < 0 })) +
  solid(slab(-100, 116, 100, 422, 70, 26), colour) +
  place(eyes([30, 0], 0.9).open + mouths(14, 0.8, { plain: true }).smile + cheeks(56, 14, 10), 0, 148) +
  box(-90, 182, 180, 170, 18, shade(colour, 0.3)) + box(-86, 186, 172, 162, 14, down(lighter(colour, 0.6), white)) +
  solid(slab(-54, 356, 54, 416, 26), white) + place(thing, 0, 386, { size: 0.8 }) +
  both(s => solid(egg(s * 62, 384, 18, 15), lighter(colour, 0.3)) + solid(egg(s * 66, 422, 28, 12), shade(colour, 0.15))), x, 0)
const bearEar = colour => solid(egg(66, 124, 28), colour) + disc(68, 120, 15, cream)
const catEar = colour => solid(rounded(10, [30, 124], [84, 84], [94, 160]), colour) + shape(rounded(5, [54, 120], [78, 102], [82, 138]), cream)
const rabbitEar = colour => place(solid(egg(0, -36, 20, 50), colour) + oval(0, -38, 9, 34, cream), 40, 122, { turn: 14 })
const sorting = lang => stage({
  says: lang('물건이 다 쏟아졌어요! 같은 그림이 있는 상자에 넣어 주세요!', 'What a mess! Put each thing in the box with its picture!'),
  back: ['1_back.jpg', ward(410) + cupboard(930, 428) + rug(520, 520, { w: 960, colour: '#d9ceff' }) +
    bin(296, '#ffc96b', plaster, bearEar) + bin(514, '#8fd0ff', bandage, catEar) + bin(728, '#ffa8c4', thermometer, rabbitEar)],
  stand: [ziva, 8, 440, 1.2],
}, { frames: { '1_a_2.png': pivoted(plaster), '1_a_3.png': pivoted(bandage), '1_a_1.png': pivoted(thermometer) } })

// ---- her telephone --------------------------------------------------------------------------------------------------------
const key = (w, colour, drawing, sunk = 0) => picture(w + 8, 96, box(4, 12, w, 80, 26, shade(colour, 0.6)),
  place(solid(slab(-w / 2, -38, w / 2, 38, 26), colour) + drawing, w / 2 + 4, 43 + sunk))
export const calls = '#4fc95c', rubsOut = '#6f86ee'
const receiver = stroke('M-26 6Q0 -16 26 6', white, 13) + stroke('M-28 8l5 7M28 8l-5 7', white, 17)
const rubOut = shape(rounded(5, [-32, 0], [-14, -19], [28, -19], [28, 19], [-14, 19]), white) + stroke('M-3 -8L13 8M13 -8L-3 8', rubsOut, 5)
const display = (y, colour) => box(244, y - 46, 288, 92, 24, white) + box(251, y - 39, 274, 78, 18, colour)
const handset = rod('M400 72Q590 26 780 72', '#ff5d8e', 40) + rows([[400, -10], [780, 10]], (x, turn) =>
  place(solid(slab(-62, -28, 62, 26, 40, 10), '#ff5d8e', box(-70, 12, 140, 16, 0, cream)), x, 84, { turn }))
const flex = rod(`M846 84Q960 60 976 150${several(9, () => 'c44 10 36 50 0 40c-20 -8 -10 -14 0 -4')}Q990 540 940 540`, '#ff5d8e', 7)
const telephone = shadow(580, 596, 400) + flex + rows([290, 870], x => block(x - 44, 574, 88, 26, 12, '#e0608c')) +
  solid(rounded(70, [222, 104], [940, 104], [962, 586, 40], [196, 586, 40]), '#ff9fbc', box(190, 556, 790, 34, 0, cream),
    several(15, i => heart(240 + i * 48, 571, 8, i % 2 ? mint : pink))) + handset +
  solid(slab(604, 124, 930, 536, 30), '#8fe0c8') + solid(slab(230, 176, 546, 440, 34), cream) + display(235, '#3fa8d8') +
  display(382, '#6f6ab8') +
  place(spares.arrow(gold), 388, 330, { size: 0.52 }) +
  place(eyes([44, 0], 1.1).open + mouths(8, 1, { plain: true }).smile + cheeks(86, 12, 13), 388, 144)
const tones = [60, 62, 64, 65, 67, 69, 71, 72, 74, 76]
const phoning = lang => stage({
  says: lang('위에 있는 숫자랑 똑같이 누르고, 초록 버튼을 눌러요!', 'Does the telephone work? Press the numbers you see at the top, and then the green button!'),
  back: ['2_back.jpg', ward(480, '#ffe294', '#9fd8f7') + eyeChart(100, 200) + telephone], stand: [ziva, 20, 580, 1.2], isSad: false,
}, {
  frames: {
    ...Object.fromEntries([...'123456789*0#'].flatMap((one, i) => [['a', white, 0], ['b', gold, 7]].map(([letter, colour, sunk]) =>
      [`2_${letter}_${i + 1}.png`, key(90, colour, words(one, 0, 2, 56, '#5a4470'), sunk)]))),
    '2_c_1.png': key(140, calls, receiver), '2_c_2.png': key(140, '#b5dcb8', receiver, 7),
    '2_d_1.png': key(140, rubsOut, rubOut), '2_d_2.png': key(140, '#c3cdf5', rubOut, 7),
    'x.png': pivoted(rows([[white, 84], [red, 58]], (colour, width) => stroke('M-90 -90L90 90M90 -90L-90 90', colour, width))),
  },
  files: {
    ...Object.fromEntries(tones.map((tone, i) => [`bell_${i + 1}.mp3`, effect(({ notes }) => notes('bell', 0.2, tone + 12))])),
    'snd_fail.mp3': effect('boing'), 'snd_call_2.mp3': voice(lang('네, 지바예요!', 'Hello, Ziva here!'), 'ziva'),
    'snd_call_1.mp3': effect(({ repeat, notes }) => repeat(2, 1.5, () => notes('bell', 0.08, ...again(4, 84, 88)))),
  },
})

// ---- what the ward needs ----------------------------------------------------------------------------------------------------
const kit = rod('M-16 -28v-12h32v12', iron, 7) + solid(slab(-46, -30, 46, 34, 12), '#2fae7c') + place(plus(15), 0, 2)
const monitor = solid(slab(-62, -46, 62, 46, 16), white) + box(-52, -36, 104, 70, 9, '#3f4a9c') +
  stroke('M-44 2h22l9 -24l14 44l10 -20h32', '#8ff0c0', 5)
const drip = stroke('M0 40V62', blue, 6) + solid(slab(-28, -42, 28, 42, 12, 24), '#e6f7ff', box(-30, -10, 60, 60, 0, blue)) + place(plus(9), 0, 14)
const oxygen = block(-9, -74, 18, 22, 4, chrome) + bead(0, -76, 11, red) +
  solid(slab(-28, -56, 28, 66, 28, 8), mint, box(-30, -10, 60, 30, 0, white))
const pillow = solid('M-50 -24Q0 -34 50 -24Q58 0 50 22Q0 30 -50 22Q-58 0 -50 -24Z', '#b9a8f5') + star(0, -1, 13, white)
const flowerBox = rows([[-20, pink], [20, white]], (x, colour) => daisy(x, -10, 21, colour)) +
  solid(slab(-44, 2, 44, 32, 6, 12), wood)
const sickbed = shadow(690, 478, 170) + solid(slab(512, 326, 542, 476, 15), wood) + solid(slab(842, 364, 872, 476, 15), wood) +
  block(536, 432, 312, 22, 6, wood) + block(540, 398, 304, 42, 14, white) + bead(527, 322, 14, pink) + bead(857, 360, 14, pink) +
  solid(slab(650, 384, 850, 446, 22, 8), blue, several(4, i => heart(680 + i * 46, 414, 10, white)))
const emptyWard = ward(430, '#a8d4fa') + orchard(190, 400, 270) + curtain(1004, 420) + rod('M920 96H1030', wood, 9) + shelf(84, 226, { w: 130 }) +
  oval(690, 474, 240, 24, '#ffd0dc') + rod('M517 260V400', cream, 12) + rod('M770 400V156H705V176', cream, 8) + sickbed +
  teddy(800, 398, 0.85) +
  shadow(960, 474, 56) + solid(slab(912, 402, 1010, 472, 10), '#ffc96b', stroke('M912 438h98', '#e8a04f', 3)) + bead(960, 421, 5, white) +
  bead(960, 454, 5, white)
const loudspeaker = rod('M4 0V26', iron, 9) + solid('M26 -12H0Q-16 -14 -30 -28V28Q-16 14 0 12H26Z', gold)
const bumper = solid(slab(-88, -14, 88, 14, 14), pink, several(3, i => heart(i * 44 - 44, 0, 9, white)))
const flashing = move(1.2, looking('happy', 'open'),
  { light: { size: again(3, 1, 1.25) }, loudspeaker: { size: again(2, 1, 1.3) }, body: { lift: again(2, 0, 5) } })

// ---- the test: three patients go up the ramp ----------------------------------------------------------------------------
const cart = picture(240, 120, place(rod('M-28 36L56 -22M28 36L-56 -22', '#8f9bc8', 11) + rod('M104 -28L112 -52', chrome, 8) +
  rows([-28, 28], x => bead(x, 42, 16, iron) + disc(x, 42, 6, white)) + solid(slab(-112, -46, 108, -18, 14), mint), 120, 60))
const hurt = who => withPart(friend(who), 'plaster', { at: [26, -186], on: 'head', shows: place(plaster, 26, -186, { size: 0.7, turn: 24 }) })
const quilt = solid('M-58 -14Q-62 -78 -30 -80H70Q110 -80 140 -96Q184 -104 188 -14Z', blue, box(-70, -90, 124, 30, 0, white),
  rows([[40, -36], [96, -52], [150, -44]], (x, y) => heart(x, y, 13, white)))
const inBed = who => withPart(withPart(without(hurt(who), 'legL', 'legR', 'tail'), 'quilt', { on: 'all', shows: quilt, under: 'armL' }),
  'pillow', { on: 'all', shows: solid(slab(-92, -170, 10, -14, 36), '#b9a8f5'), under: 'cape' })
const patients = Object.fromEntries([['c', 'd', 'panda'], ['e', 'f', 'pig'], ['g', 'h', 'dog']].flatMap(([upright, lying, who]) => [
  [`7_${upright}.json`, skeleton(hurt(who), ['sad'], { size: 0.76, middle: 106 })],
  [`7_${lying}.json`, skeleton(inBed(who), [move(2.4, looking(blink(1.2), 'smile'), { head: { turn: [-8, -3, -8] } })],
    { size: 0.64, aside: 48, middle: 124 })],
]))
// Seen from the side: the bed's wheels roll along its upper edge, behind the rail.
const rampUp = solid(rounded(6, [520, 374], [566, 386], [764, 474], [520, 474]), '#ffd36e',
  several(4, i => stroke(`M${556 + i * 44} ${404 + i * 19}V480`, white, 6)))
// Her back stands open, and the bed rolls in behind her side.
const openBack = solid(rounded(16, [590, 140], [690, 116], [690, 350], [590, 366]), white, shape('M580 292L700 276v34L580 326Z', pink)) +
  solid(rounded(10, [612, 166], [670, 154], [670, 226], [612, 236]), '#a5e1ff') + rod('M674 244v20', chrome, 7) +
  solid(rounded(18, [480, 116], [600, 134], [600, 380], [480, 410]), '#f2eefa') +
  shape(rounded(12, [490, 134], [586, 148], [586, 368], [490, 394]), down('#7a6bb0', '#b9a8f5')) + disc(560, 168, 34, glow('#fff3b0'))
const test = lang => ownStage({
  says: [lang('구급차가 왔어요! 다친 친구를 살살 침대에 눕혀 주세요!', 'The ambulance is here! Gently help your friend onto the bed!'),
    lang('침대를 꾹 눌러서 지바 안으로 밀어 주세요!', 'Hold your finger on the bed, and roll it into Ziva!')],
  files: {
    '7_back.jpg': picture(1024, 614, park(['#7ccbff', '#c9ecff', '#fff1e6'], 330), tree(960, 344, 2.4, blossom),
      shadow(290, 468, 270), openBack, rampUp, bush(60, 620, 1.7, { dots: blossom }),
      posy(220, 590, 1.4), posy(900, 596, 1.5)),
    '7_a.json': acting([turnedRound(ziva), 284, 470, 2.1], [86, 413],
      [move(0.8, looking('happy', 'smile'), { siren: { look: ['left', 'right', 'left'] } }), 'stand',
        together(beaming, { length: 1, body: { lift: [0, 7, 0] } })]),
    ...patients, ...hurray(lang, 'ziva'), 'snd_sticker_size.mp3': effect('ambulance', { seconds: 1.4, loud: -23 }),
    'snd_trash_move.mp3': effect('trolley', { loop: true, loud: -28 }),
  },
  frames: {
    '7_b_1.png': cart, '7_i_1.png': cutOut(rod('M520 378L566 390L770 480', '#f0a03c', 13), [386, 614 - 322]),
    '7_j_1.png': pivoted(place(spares.arrow(), -70, -14, { size: 1.7, turn: 90 })), '7_j_2.png': pivoted(place(pressingHand, 44, 60)),
  },
})

const lit = [ziva, 535, 416, 1.4], whole = [ziva, 505, 420, 1.8]
const stages = lang => [
  sorting(lang),
  phoning(lang),
  spraying({
    says: lang('구급차는 깨끗해야 해요! 진흙을 꾹 눌러 씻어 주세요!', 'An ambulance must be clean! Hold your finger on the mud!'),
    back: ['3_back.jpg', park(skies.morning, 400) + tree(40, 420, 3.8, blossom) + tree(980, 420, 3.4, blossom) + fence(0, 418, 50, 1.1) +
      scattered(22, { y: 60, w: 1024, h: 520 }, (x, y, near, i) => place(oval(0, 0, 9, 5, '#ff9fc2'), x, y, { turn: i * 50 })) +
      oval(520, 588, 440, 26, '#a8e0f9') + shadow(70, 560, 56) + icon('bucket', 70, 510, 110) + posy(976, 590, 1.6)],
    stand: [turnedRound(ziva), 530, 590, 2.85], sprayer: '2_b',
    dirt: [['3_a_1', 38, -72, 0.6], '3_a_2', ['3_a_3', -44, -10, 0.9], ['3_a_4', 30, 56, 0.7], ['3_a_5', 46, 0, 0.8], '3_a_6'],
  }),
  fitting({
    says: lang('환자를 맞을 준비를 해요. 같은 모양 자리에 끌어다 놓아요!', 'Let\'s get ready for the patients. Drag each thing to its shape!'),
    back: ['4_back.jpg', emptyWard], stand: [ziva, 116, 484, 0.8], bar: '4_c_1',
    parts: {
      drip: ['4_d_1', '4_a_4', '4_b_4', [705, 221], drip], oxygen: ['4_d_2', '4_a_5', '4_b_5', [960, 337], oxygen],
      pillow: ['4_d_3', '4_a_6', '4_b_6', [585, 378], pillow], monitor: ['4_d_4', '4_a_3', '4_b_3', [517, 220], monitor],
      kit: ['4_d_5', '4_a_1', '4_b_1', [84, 190], kit], flowers: ['4_d_6', '4_a_2', '4_b_2', [259, 307], flowerBox],
    },
  }),
  painting({
    says: commonWords(lang).paint,
    back: ['5_back.jpg', ward(490, '#ffe294', '#9fe0cc') + paintThings(pink, mint, gold)],
    mural: sky(1024, 440, ['#4fb0f5', '#b9ecff']) + rainbow(512, 440, 350) + hill(1024, 614, 370, ['#8fdc6a', '#5cc24f'], { swing: 14 }) +
      tree(170, 400, 2, '#ff9fc2') + tree(870, 404, 1.7, '#ff9fc2'),
    stand: [ziva, 516, 526, 2.05], picture: '5_a_1', cover: '5_a_2', at: [516, 248], grid: [120, 117, 15, 6],
    before: ['5_b', [516, 462]], after: ['5_c', [516, 454]],
  }),
  fitting({
    says: lang('삐뽀삐뽀! 사이렌과 새 부품을 달아 주세요!', 'She needs her siren. Drag each part to its shape!'),
    back: ['6_back.jpg', ward(380) + orchard(230, 800, 270) + cupboard(100, 410) + yardstick(950, 390) + bay(540, 420, 250) +
      shadow(870, 450, 40) + place(oxygen, 870, 384) + shadow(220, 462, 54) + place(kit, 220, 428)],
    stand: [without(ziva, 'siren', 'wheelL'), ...lit.slice(1)], bar: '6_c_1', finale: ['6_a_1', [504, 280], { animation: flashing }],
    parts: {
      light: ['6_d_1', '6_e_2', '6_b_2', [602, 198], place(flasher(pink), 18, -18)],
      bumper: ['6_d_2', '6_e_3', '6_b_3', [642, 382], place(bumper, -17, 0)],
      loudspeaker: ['6_d_3', '6_e_1', '6_b_1', [380, 198], place(loudspeaker, 14, -34)],
      wheel: ['6_d_4', '6_e_4', '6_b_4', ...ownPart(lit, 'wheelL', [420, 382]), { on: 'chassis' }],
    },
  }),
  test(lang),
  scanning({
    says: [commonWords(lang).lastParts, usually(lang).scan],
    back: ['8_back.jpg', ward(370, '#bfaef7', '#8fdcc4') + orchard(810, 990, 250) + eyeChart(200, 170) + curtain(50, 380) +
      rod('M-10 96H130', wood, 9) +
      bay(510, 424, 310) + shadow(900, 462, 54) + place(kit, 900, 428) + teddy(900, 398, 0.9) + plant(130, 460, { size: 1.3 })],
    stand: [without(ziva, 'wheelL'), ...whole.slice(1)], bar: '8_c', finale: ['8_a', [509, 304]], scanner: '5_e_1', result: '8_e',
    insides: { heart: [490, 280], gears: [[340, 300, 28], [390, 318, 22]] }, ticks: 210, colour: '#ff9fc2',
    parts: {
      daisy: ['8_d_1', '8_e_1', '8_b_3', [537, 241], place(daisy(0, 0, 26, mint), -34, 0)],
      plaster: ['8_d_2', '8_e_5', '8_b_5', [658, 314.5], place(plaster, 22, -20, { size: 0.72, turn: -24 })],
      hubcap: ['8_d_3', '8_e_3', '8_b_1', [499.5, 362], place(hubcap(gold), -20, 16), { on: 'chassis' }],
      sign: ['8_d_4', '8_e_2', '8_b_4', [378, 241], place(sign(70), 22, -38)],
      wheel: ['8_d_5', '8_e_4', '8_b_2', ...ownPart(whole, 'wheelL', [350, 374.5]), { on: 'chassis' }],
    },
  }),
  driving({
    says: usually(lang).drive, figure: ziva,
    roadside: [(x, y) => hospital(x, y + 10, 0.75), (x, y) => bench(x, y, 1.2) + posy(x + 90, y, 1.2), (x, y) =>
      signpost(x, y, 1.1, 'red-heart', pink)],
    paints: { road: '#d9b8d0', grass: '#9fe07a', tall: (x, y) => tree(x, y, 1.8, blossom), low: (x, y) => posy(x, y, 1.6) },
  }),
]

const grounds = colours => park(colours, 370) + hospital(880, 384, 1.05) + tree(80, 390, 2.6, blossom)

export default {
  game: [4, 5],
  tile: box(0, 0, 118, 80, 0, '#8fdccf') + box(0, 80, 118, 38, 0, '#edc08f') + standing(ziva, 57, 104, 0.37) +
    place(tool('wrench', red), 22, 16, { size: 0.18, turn: -20 }),
  files: lang => repairGame({
    who: 'ziva', title: lang('구급차 지바 고치기!', 'Fix Ziva the ambulance!'), stages: stages(lang),
    texts: {
      opText: lang('구급차 지바가 고장 났어요.\n우리가 고쳐 줄까요?', 'Ziva the ambulance has broken down.\nShall we fix her?'),
      edText: lang('고마워요! 지바가 다시 친구들을 도울 수 있어요!', 'Thank you! Ziva can help her friends again!'),
      opVal: faceOf(750, 460, 0.95), edVal: faceOf(210, 450, 0.85),
    },
    opening: grounds(['#7ccbff', '#c9ecff', '#fff1e6']) + standing(ziva, 390, 476, 1.7, 'sad') + place(plaster, 120, 470) +
      place(thermometer, 650, 474) +
      rows([[220, 360, 1], [380, 380, 2], [530, 428, 3]], (x, y, seed) => place(splash(seed), x, y, { size: 0.45 })) +
      standing(hero, 750, 460, 0.95, 'wave', 0),
    ending: grounds(['#9a8df0', '#ffb1b8', '#ffe2a8']) + bunting([-10, 30], [1034, 30], 50) + standing(ziva, 520, 452, 1.55, 'wave') +
      glints([380, 130, 20], [700, 150, 26]) + standing(hero, 210, 450, 0.85, 'wave', 0),
    cards: [
      [paintCard(pink), lang('분홍색 페인트! 정말 예뻐!', 'Pink paint! How pretty!')],
      [place(flasher(pink), 220, 230, { size: 4.4 }), lang('삐뽀삐뽀 사이렌!', 'My new siren!')],
      [place(kit, 220, 230, { size: 3.2 }), lang('구급상자로 친구들을 도왔어!', 'My first aid kit helped my friends!')],
      ...lastCards(lang, onCard(ziva)),
    ],
  }),
}
