// Gusto, the fire engine, is mended in his own fire station.
import {
  again, alive, bead, blink, block, box, bunting, bush, child, cloud, cream, disc, doorway, each, effect, egg, face, faceOf, garage, glow,
  gold, hill, icon, looking, move, oval, picture, place, rod, rounded, rows, several, shade, shadow, shape, skeleton, sky, skyline,
  slab, solid, spares, standing, star, street, stroke, sun, together, tool, townHouse, tree, vehicle, white, without,
} from '../../../kit.mjs'
import { waterDrop } from '../../../kit/things/washing.mjs'
import {
  archWindow, commonWords, dial, hall, headlamp, hurray, ladder, lastCards, ownPart, paintCard, paintThings, shield, turnedRound,
  valve,
} from './repair.fittings.mjs'
import {
  acting, beaming, boltHoles, drilling, driving, fitted, fitting, glints, onCard, ownStage, painting, repairGame, scanning, splash, spraying,
  tightening, usually,
} from './repair.stages.mjs'

const { chain, chrome, cone, iron, red, rivets } = spares
const gusto = vehicle('gusto'), ladderless = without(gusto, 'ladder'), hero = child('dino', face('happy'))
const soot = '#6b6386', water = '#5fc4f7', silver = '#b9c6e8'

// ---- the fire station -------------------------------------------------------------------------------------------------
const station = floor => hall(floor, '#ffdf9e', '#f29a76', '#e8c9b0')
const roofs = (x, y, size) => archWindow(x, y, box(-70, -90, 140, 170, 0, '#a5e1ff') + cloud(-20, -44, 0.3) +
  townHouse(-28, 96, 0.5) + tree(36, 80, 0.7), size)
const pole = (x, floor) => oval(x, floor + 30, 50, 13, red) + rod(`M${x} 0V${floor + 26}`, gold, 15)
const helmet = colour => solid(slab(-30, -34, 30, 2, 30, 2), colour) + block(-42, -4, 84, 12, 6, colour) + star(0, -17, 9, white)
const coat = (x, y) => place(bead(0, -6, 7, iron) + rod('M-24 22L-38 74M24 22L38 74', '#5f7fd8', 19) +
  solid(rounded(12, [-26, 8], [26, 8], [33, 104], [-33, 104]), '#5f7fd8', box(-40, 72, 80, 13, 0, gold), stroke('M0 10V104', white, 3)) +
  place(helmet(gold), 0, 6, { size: 0.85 }), x, y)
const reel = r => place(solid(egg(0, 0, 40), '#5f7fd8') +
  rod('M8 0A9 9 0 0 0 -10 0A15 15 0 0 0 20 0A21 21 0 0 0 -22 0A27 27 0 0 0 32 0A33 33 0 0 0 -34 0V34', cream, 8) +
  solid(rounded(2, [-41, 30], [-27, 30], [-30, 54], [-38, 54]), gold), 0, 0, { size: r / 40 })
const extinguisher = rod('M4 -72Q34 -74 28 -34', iron, 7) + block(-7, -80, 14, 18, 3, chrome) + rod('M-16 -84L8 -78', iron, 6) +
  solid(slab(-19, -66, 19, 0, 19, 6), red, box(-20, -42, 40, 22, 0, white)) + disc(0, -31, 6, '#ffa826')
const standingExtinguisher = (x, y, size) => shadow(x, y, 26 * size) + place(extinguisher, x, y, { size })
const hydrant = (x, y, size = 1) => place(shadow(0, 0, 40) + block(-38, -62, 76, 22, 8, gold) + bead(0, -102, 9, gold) +
  solid(slab(-24, -100, 24, -4, 24, 2), red) + block(-30, -78, 60, 10, 5, red) + block(-32, -12, 64, 13, 5, red) + bead(0, -50, 12, gold),
  x, y, { size })
const bucket = (x, y, size = 1) => place(shadow(0, 0, 34) + stroke('M-30 -54Q0 -104 30 -54', iron, 4) +
  solid(rounded(6, [-32, -56], [32, -56], [24, 0], [-24, 0]), red) + oval(0, -56, 32, 8, water), x, y, { size })
const bell = rod('M0 -36V-26', iron, 6) + bead(0, 26, 8, iron) + solid('M-30 22Q-20 12 -20 -6A20 22 0 0 1 20 -6Q20 12 30 22Z', gold)

// ---- his parts --------------------------------------------------------------------------------------------------------
const lower = 36                       // the first bolt would lie behind the card slots
const bolts = [[255, 85], [566, 85], [878, 85], [392, 307], [740, 307]].map(([x, y]) => [x, y + lower + 2])
const hungLadder = chain(480, -10, 100) + chain(790, -10, 100) + several(6, i => rod(`M${230 + i * 134} 130V340`, '#8f9fd8', 34) +
    stroke(`M${222 + i * 134} 176V290`, white, 6, 0.4)) +
  rows([121, 343], y => solid(slab(150, y - 42, 980, y + 42, 42), silver, each([150, 924], x => box(x, y - 42, 56, 84, 0, red)),
    stroke(`M190 ${y - 28}H940`, white, 6, 0.6))) + boltHoles(bolts, silver)

const outlet = (x, colour) => solid(egg(x, 427, 62), colour) + disc(x, 427, 44, shade(colour, 0.5))
const pump = shadow(516, 566, 270) + rod('M290 430Q230 440 236 500T170 540', cream, 26) + rod('M740 430Q830 430 830 520T960 560', cream, 26) +
  rows([370, 610], x => block(x, 500, 54, 66, 10, iron)) + rod('M420 250H372V330M604 250H652V330', chrome, 26) +
  solid(slab(424, 146, 600, 340, 88, 4), gold) + disc(512, 239, 44, shade(gold, 0.4)) + place(valve(30), 512, 128) +
  solid(slab(268, 316, 764, 520, 56), red, box(260, 340, 510, 14, 0, white)) + rivets([300, 492], [732, 492], [432, 492], [596, 492]) +
  rows([351, 512, 682], x => outlet(x, chrome)) + place(dial(40, chrome), 368, 250) + place(dial(40, chrome), 656, 250)

const basket = rod('M-44 -34H44M-40 -34V10M0 -34V10M40 -34V10', chrome, 8) +
  solid(slab(-50, -4, 50, 44, 6, 16), gold, spares.warning(-60, 22, 120, 16))
const spout = solid(rounded(4, [14, -9], [84, -14], [84, 14], [14, 9]), gold) + block(78, -16, 16, 33, 5, red) + bead(8, 0, 14, red)
const gun = rod('M-50 52L-30 10', iron, 13) + place(spout, -36, 8, { turn: -14 })
const foot = place(ladder(290, 24, '#8f9fd8'), -84, 0) + place(spares.pulley(26, iron), -84, 8)
const raising = move(1.4, looking('happy', 'open'), {
  foot: { turn: [0, -11, -11, 0] }, reach: { shift: [0, -40, 0] }, basket: { turn: [0, 11, 11, 0] },
  siren: { look: again(4, 'left', 'right') },
})

// ---- the test: fires in the practice tower ------------------------------------------------------------------------------
const fires = [[654, 114], [812, 142], [576, 338], [728, 366], [895, 338]]
const tongue = 'M0 58C-62 58 -66 0 -40 -30Q-36 -12 -24 -10Q-30 -50 4 -76Q4 -44 26 -30Q34 -36 36 -48C70 -10 62 58 0 58Z'
const flame = (outer, inner) => disc(0, 0, 96, glow('#ffe08a')) + solid(tongue, outer) + place(shape(tongue, inner), 0, 18, { size: 0.66 })
const fire = (colours, seconds, flip) => skeleton(alive(flame(...colours), { foot: [0, 58] }),
  [move(seconds, { body: { tall: again(2, 0.93, 1.08), turn: [-4, 4, -4] } })], { flip })
const tower = shadow(736, 548, 270) + solid(slab(566, 36, 900, 260, 16), '#ffc9a3') + block(550, 20, 366, 26, 10, '#8f7fd8') +
  solid(slab(490, 244, 984, 548, 10), '#ffb996',
    several(14, i => box(500 + i * 97 % 440, 440 + i % 4 * 26, 44, 16, 5, white, { see: 0.25 }))) +
  block(474, 228, 526, 26, 10, '#8f7fd8') + place(doorway(76, 92), 640, 546) +
  rows(fires, (x, y) => stroke(slab(x - 52, y - 52, x + 52, y + 56, 52, 4), cream, 14) +
    shape(slab(x - 52, y - 52, x + 52, y + 56, 52, 4), '#7a6bb0') +
    block(x - 66, y + 54, 132, 16, 7, cream))
const yard = (colours, kerb, pavement) => sky(1024, 614, colours) + cloud(130, 190, 0.6) + cloud(470, 110, 0.4) + skyline(1024, kerb, { tall: 190 }) +
  street(1024, 614, kerb, { pavement })
const mast = place(ladder(372, 17, white), 84, 408, { turn: -52 }) + rod('M70 420Q120 300 210 250T312 132', '#5f7fd8', 11) +
  place(basket, 300, 160, { size: 0.85 })
const test = lang => ownStage({
  says: lang('불이 났어요! 불난 곳을 꾹 누르면 물이 나가요!', 'Fire! Press and hold where it burns, to spray water!'),
  files: {
    '5_bg.jpg': picture(1024, 614, yard(['#8f9df0', '#ffc2c0', '#ffe6b0'], 548), tower, hydrant(440, 560, 0.9), bush(990, 556, 1.1),
      shadow(200, 584, 170)),
    '5_a.json': acting(fitted([ladderless, 200, 586, 1.3], 'mast', mast, { joint: [84, 408], on: 'all', under: 'side' }), [110, 485], [
      move(0.5, looking('open', 'open'), { siren: { look: ['left', 'right', 'left'] }, head: { lift: [0, 2, 0] } }),
      move(2.4, looking(blink(1.4, 'wide'), 'o'), { mirror: { turn: again(2, 0, -20) } }),
      together(beaming, { length: 1, body: { lift: [0, 12, 0] } })]),
    '5_b.json': fire(['#ff6a3c', '#ffe066'], 1), '5_c.json': fire(['#ff9a2e', '#fff3b0'], 1.2, true),
    'water.png': waterDrop(36, 12),
    'snd_fire1.mp3': effect('hose', { loop: true, loud: -25 }),
    'snd_fire2.mp3': effect('fire', { loop: true, loud: -30 }),
    'snd_sadari.mp3': effect('lift', { seconds: 1.2 }),
    'snd_gusto.mp3': effect('fire-engine', { seconds: 1.4, loud: -23 }), ...hurray(lang, 'gusto'),
  },
  frames: { '5_d_1.png': picture(104, 34, place(spout, 9, 17, { size: 0.92 })) },
})

const whole = [gusto, 535, 412, 1.6]
const stages = lang => [
  drilling({
    says: lang('사다리가 흔들흔들해요. 나사를 톡 눌러서 조여 주세요!', 'The ladder wobbles. Tap each screw!'),
    back: ['2_back.jpg', station(500) + pole(70, 500) + hungLadder + hydrant(230, 580, 1.2) + bucket(330, 596) +
      standingExtinguisher(760, 560, 1.3)],
    stand: [ladderless, 550, 602, 1.15], bolt: '2_b_1', drill: '2_a', hint: '2_c_1', lower,
  }),
  tightening({
    says: lang('펌프에서 물이 새요. 렌치를 잡고 빙글 돌려요!', 'The pump leaks. Take the wrench, and turn it all the way round!'),
    back: ['3_bg.jpg', station(480) + roofs(150, 210) + coat(830, 170) + coat(936, 170) + oval(560, 590, 150, 14, '#a5e1ff') + pump +
      bucket(960, 530)],
    stand: [gusto, 124, 590, 0.95], nut: '3_a_1', wrench: '3_a_2', hint: '3_a_3',
  }),
  spraying({
    says: lang('그을음이 잔뜩 묻었어요! 꾹 눌러서 물을 칙칙 뿌려 주세요!', 'What a lot of soot! Hold your finger on it, and spray it away!'),
    back: ['4_back.jpg', station(480) + coat(80, 180) + pole(970, 480) + oval(540, 592, 420, 22, '#bfe8f9') + hydrant(80, 570, 1.3)],
    stand: [gusto, 540, 596, 2.65], sprayer: '4_b', colour: soot,
    dirt: [['4_a_1', -20, 10], ['4_a_2', 0, 50, 0.85], '4_a_3', ['4_a_4', -10, -4, 0.8]],
  }),
  painting({
    says: commonWords(lang).paint,
    back: ['7_back.jpg', station(490) + coat(60, 190) + place(reel(44), 970, 250) + paintThings(red, gold, water)],
    mural: sky(1024, 450, ['#5fb8fa', '#c9f0ff']) + sun(820, 180, 36) + cloud(250, 170, 0.6) +
      hill(1024, 614, 380, ['#8fdc6a', '#5cc24f'], { swing: 14 }) +
      townHouse(200, 420, 0.9) + tree(850, 430, 1.4),
    stand: [gusto, 516, 530, 1.95], picture: '7_a_1', cover: '7_a_2', at: [515, 277], grid: [154, 133, 14, 6],
    before: ['7_b', [512, 463]], after: ['7_c', [515, 452]], animation: 'animation',
  }),
  fitting({
    says: lang('긴 사다리를 달아요. 부품을 같은 모양 자리에 끌어다 놓아요!', 'Here is a long new ladder. Drag each part to its shape!'),
    back: ['1_back.jpg', station(430) + roofs(560, 140, 0.85) + roofs(760, 140, 0.85) + coat(110, 120) + place(reel(46), 320, 170) +
      hydrant(500, 476) + bucket(590, 480, 0.9) + standingExtinguisher(880, 472, 1.1) + cone(960, 480, 0.8)],
    stand: [turnedRound(ladderless), 176, 490, 1.2], bar: '1_c_1', finale: ['1_a', [487, 310], { animation: raising }],
    parts: {
      foot: ['1_d_4', '1_e_4', '1_b_4', [289, 319], foot, { joint: [205, 327], on: 'chassis' }],
      reach: ['1_d_3', '1_e_3', '1_b_3', [597, 320], place(ladder(262, 18, '#3f9ff0'), -116, 0), { on: 'foot' }],
      basket: ['1_d_2', '1_e_2', '1_b_2', [791, 320], basket, { on: 'reach' }],
      gun: ['1_d_1', '1_e_1', '1_b_1', [885, 265], gun, { on: 'basket', widest: 104 }],
    },
  }),
  test(lang),
  scanning({
    says: [commonWords(lang).lastParts, usually(lang).scan],
    back: ['6_back.jpg', station(370) + roofs(150, 170, 0.8) + coat(850, 120) + pole(960, 370) + hydrant(150, 450, 1.1) + bucket(850, 450)],
    stand: [without(gusto, 'wheelL'), ...whole.slice(1)], bar: '6_d_1', finale: ['6_c', [517, 262]], scanner: '5_e_1', result: '6_f',
    insides: { heart: [530, 300], gears: [[400, 300, 28], [446, 272, 22]] }, ticks: 220, colour: '#ff9f6a',
    parts: {
      wheel: ['6_e_1', '6_b_2', '6_a_2', ...ownPart(whole, 'wheelL', [388, 372]), { on: 'chassis', widest: 84 }],
      badge: ['6_e_2', '6_b_1', '6_a_1', [549, 296], place(shield(gold, star(0, 0, 13, red)), -28, 0, { size: 0.9 })],
      headlamp: ['6_e_3', '6_b_5', '6_a_5', [675, 309], place(headlamp(23), 30, 28)],
      reel: ['6_e_4', '6_b_4', '6_a_4', [380, 245], place(reel(37), -10, 14)],
      bell: ['6_e_5', '6_b_3', '6_a_3', [525, 175], place(bell, -4, 26)],
    },
  }),
  driving({
    says: usually(lang).drive, figure: gusto,
    roadside: [(x, y) => hydrant(x, y, 0.9), (x, y) => garage(x, y + 10, 0.85, { sign: 'bell' }), (x, y) => townHouse(x, y + 10, 0.95)],
    paints: { road: '#c9a8b8', grass: '#c2cf56', tall: (x, y) => tree(x, y, 1.7, '#ff9f45'), low: (x, y) =>
      bush(x, y, 1.2, { leaves: '#f0784a' }) },
  }),
]

const forecourt = colours => yard(colours, 420, 80) + garage(900, 424, 1.3, { sign: 'bell', open: true }) + tree(70, 424, 2, '#ff9f45')

export default {
  game: [4, 0],
  tile: box(0, 0, 118, 80, 0, '#ffdf9e') + box(0, 80, 118, 38, 0, '#e8c9b0') + standing(gusto, 58, 102, 0.37) +
    place(tool('wrench', water), 22, 16, { size: 0.18, turn: -20 }),
  files: lang => repairGame({
    who: 'gusto', title: lang('소방차 구스토 고치기!', 'Fix Gusto the fire engine!'), stages: stages(lang), firstCardVoice: 0,
    texts: {
      opText: lang('소방차 구스토가 고장 났어요.\n우리가 고쳐 줄까요?', 'Gusto the fire engine has broken down.\nShall we fix him?'),
      edText: lang('고마워요! 구스토가 다시 출동할 수 있어요!', 'Thank you! Gusto is ready to help again!'),
      opVal: faceOf(760, 460, 0.95), edVal: faceOf(210, 450, 0.85),
    },
    opening: forecourt(['#7ccbff', '#c9ecff', '#fff1d6']) + standing(gusto, 390, 480, 1.7, 'sad') + hydrant(110, 480) +
      rows([[230, 340, 1], [380, 400, 2], [530, 428, 3]], (x, y, seed) => place(splash(seed, soot), x, y, { size: 0.45 })) +
      standing(hero, 760, 460, 0.95, 'wave', 0),
    ending: forecourt(['#9a8df0', '#ffb1b8', '#ffe2a8']) + bunting([-10, 30], [1034, 30], 50) + standing(gusto, 540, 456, 1.55, 'wave') +
      glints([380, 130, 20], [760, 170, 26], [780, 330, 16]) + standing(hero, 210, 450, 0.85, 'wave', 0),
    cards: [
      [paintCard(red), lang('빨간 페인트! 멋지다!', 'Red paint! I look great!')],
      [place(ladder(320, 40, '#8f9fd8'), 110, 340, { turn: -48 }), lang('높이높이 올라가는 사다리!', 'A ladder that goes up high!')],
      [place(reel(120), 220, 200) + icon('droplet', 330, 340, 80),
        lang('소방 호스로 불을 다 껐어!', 'My hose put out the fire!')],
      ...lastCards(lang, onCard(gusto)),
    ],
  }),
}
