// Hozu, the police car, is mended in the garage of the police station.
import {
  again, bead, block, both, box, bunting, child, clock, cloud, cream, cutOut, disc, down, effect, egg, face, faceOf, glow, gold, grey,
  hill, house, icon, lighter, oval, pivoted, place, rod, rounded, rows, school, several, shadow, signpost, skies, sky, skyline, slab,
  solid, spares, standing, star, starOutline, street, streetLamp, stroke, tool, townHouse, trafficLight, tree, tyres, vehicle, voice,
  walls, white, within, without,
} from '../../../kit.mjs'
import { answering, catching } from './hozu.games.mjs'
import { commonWords, flooring, lastCards, ownPart, paintCard, showingOff, trestle } from './repair.fittings.mjs'
import { driving, fitting, glints, onCard, painting, repairGame, scanning, usually } from './repair.stages.mjs'

const { chest, chrome, cone, iron, paintPot, red, rivets, warning } = spares
const hozu = vehicle('hozu'), blue = '#4f8ff2', hero = child('dino', face('happy'))
const lightless = without(hozu, 'siren')

// ---- the police station -----------------------------------------------------------------------------------------------
const day = ['#5cb8ff', '#bfe8ff', '#fff6e0'], dusk = ['#6a6ad8', '#c0a0f0', '#ffd0b0']
const badge = (x, y, r) => place(solid(slab(-r, -r, r, r * 1.15, r * 0.25, r), blue) +
  star(0, 0, r * 0.68, gold), x, y)
const station = (x, y, size = 1) => place(solid(slab(-150, -190, 150, 0, 12, 2), '#fff3e0') + solid(slab(-166, -214, 166, -176, 14), blue) +
  solid(slab(-56, -262, 56, -190, 30, 0), blue) + badge(0, -222, 26) + block(-24, -284, 24, 24, 9, red) +
    block(0, -284, 24, 24, 9, '#8fd0ff') +
  rows([-100, 0, 100], at => box(at - 28, -160, 56, 44, 9, down('#bfe8ff', '#8fd0ff'))) +
    rows([-100, 100], at => box(at - 28, -86, 56, 50, 9, '#a8dcff')) +
  box(-36, -92, 72, 92, 12, blue) + stroke('M0 -88V0', white, 3), x, y, { size })
const outside = (colours, y, pavement) => sky(1024, y + 10, colours) + cloud(480, y - 240, 0.6) + skyline(1024, y, { tall: 150 }) +
  tree(470, y, 1) + tree(790, y, 1.3) +
  townHouse(930, y, 1) + station(140, y, 0.9) + street(1024, 614, y, { pavement })
const townMap = (x, y) => place(solid(slab(-92, -64, 92, 64, 12), '#e8b57e') + box(-82, -54, 164, 106, 6, '#d6f0c0') +
  stroke('M-78 -12H78M-26 -50V48M38 -50V-12L60 48', white, 10) + rows([[-52, -32], [8, 22], [60, -34]], (a, b) => bead(a, b, 8, red)), x, y)
const bareGarage = floor => walls(1024, 614, floor, '#ffd08a', { paper: 'bricks' }) + box(0, floor - 96, 1024, 90, 0, '#d6e6ff') +
  several(52, i => box((i >> 1) * 40, floor - 128 + i % 2 * 18, 40, 18, 0, ((i >> 1) + i) % 2 ? white : '#4f7fe0')) +
  flooring(floor, '#cfd4ee', '#4f7fe0') + stroke(`M150 ${floor + 14}L60 614M874 ${floor + 14}L964 614`, '#ffe27a', 9)
const policeCap = (x, y) => place(solid('M-26 0L-36 -22Q0 -44 36 -22L26 0Z', blue, box(-40, -9, 80, 9, 0, white)) +
  solid(egg(0, 2, 30, 6), '#3d4f9c') + star(0, -21, 8, gold), x, y)
const lockers = (x, y) => place(shadow(0, 0, 90) + both(s => solid(slab(s * 40 - 39, -190, s * 40 + 39, 0, 10), s < 0 ? '#8fd0ff' : '#8fdcc4') +
  stroke(several(3, i => `M${s * 40 - 18} ${i * 12 - 168}h36`), white, 4) + badge(s * 40, -100, 14) + bead(s * 14, -64, 5, white)) +
  policeCap(-34, -196) + icon('trophy', 40, -214, 54), x, y)
const wanted = (x, y, turn, who) => place(solid(slab(-32, -42, 32, 42, 5), cream) + icon(who, 0, -8, 48) +
  stroke('M-18 24h36M-12 33h24', '#d9b48a', 4) +
  bead(0, -40, 5, red), x, y, { turn })
/** The station's gate stands open on the street. */
const gate = floor => {
  const opening = slab(290, 92, 734, floor, 110, 0)
  return within(opening, sky(1024, floor, skies.morning) + cloud(400, 170, 0.5) + skyline(1024, floor - 40, { tall: 130 }) +
    street(1024, 614, floor - 44, { pavement: 14 })) + rod(`M290 ${floor - 6}V202Q290 92 400 92H624Q734 92 734 202V${floor - 6}`, blue, 26) +
    rows([[446, red], [578, '#8fd0ff']], (x, colour) => place(spares.beacon(colour), x, 74, { size: 0.8 })) + badge(512, 70, 34)
}
const garage = floor => bareGarage(floor) + gate(floor) + townMap(140, 170) + wanted(800, 150, -6, 'raccoon') + clock(900, 110) +
  lockers(930, floor + 8)

// ---- a traffic light is put up ------------------------------------------------------------------------------------------
// Its parts cover the points that the painting counts, and no two have the same outline. Each is drawn around its place.
const signalLamp = (x, colour) => solid(egg(x, 24, 57), '#ff9a4c') + disc(x, 24, 44, iron) + bead(x, 24, 37, colour) +
  rod(`M${x - 44} 8A47 47 0 0 1 ${x + 44} 8`, '#ffc48a', 9)
const fatStar = r => starOutline(0, 0, r, 0.58, 12)
const signal = [
  ['foot', '2_f_1', '2_a_3', '2_b_1', [663, 410],
    solid('M-36 -14Q-4 -34 28 -14Q32 40 66 56V76H-74V56Q-40 40 -36 -14Z', '#ff7d6b', warning(-80, 52, 160, 26, white)) + bead(-4, 14, 14, gold)],
  ['policeStar', '2_f_2', '2_a_6', '2_b_4', [640, 181], place(solid(fatStar(92), gold) + badge(0, -2, 30), 10, 22)],
  ['crossing', '2_f_3', '2_a_4', '2_b_2', [644, 285], place(solid(rounded(14, [0, -70], [100, 0], [0, 70], [-100, 0]), '#4fc98a') +
    icon('person-walking', 0, 0, 84), 10, 38)],
  ['oneWay', '2_f_4', '2_a_5', '2_b_3', [484, 284],
    solid(rounded(7, [-52, 16], [-2, -22], [-2, -4], [62, -4], [62, 36], [-2, 36], [-2, 54]), blue, stroke('M-18 16H46', white, 8))],
  ['lights', '2_f_5', '2_a_7', '2_b_5', [387, 184], block(-110, 0, 220, 48, 8, '#f0803a') +
    rows([[-110, red], [0, '#ffe03d'], [110, '#4fdc7a']], signalLamp)],
]
const mast = stroke('M500 260V290M530 260V290', iron, 4) + rod('M656 470V208H300', '#5cc8d8', 22)
const wholeSignal = rows(signal, (name, piece, moving, target, at, drawing) => place(drawing, ...at))
const roller = rod('M80 0h24V64H20V104', chrome, 12) + rod('M20 104V180', '#e3a868', 28) + solid(slab(-84, -38, 84, 38, 26), '#ff6f9c')
const signalling = lang => {
  const fit = fitting({
    says: [lang('신호등을 세워요. 부품을 같은 모양 자리에 끌어다 놓아요!', 'Let\'s put up a traffic light. Drag each part to its shape!'),
      lang('이제 쓱쓱 문질러서 신호등을 칠해요!', 'Now rub the traffic light, and paint it!')],
    back: ['2_back.jpg', outside(day, 400, 110) + shadow(660, 486, 84) + mast + cone(800, 490, 0.9)],
    stand: [lightless, 270, 488, 1.2], bar: '2_e_1',
    parts: Object.fromEntries(signal.map(([name, piece, moving, target, at, drawing]) =>
      [name, [piece, moving, target, at, grey(drawing), { widest: name === 'lights' ? 200 : 116 }]])),
  })
  return { ...fit, frames: {
    ...fit.frames, '2_c_1.png': cutOut(wholeSignal, [505, 307]), '2_a_2.png': cutOut(grey(wholeSignal), [505, 307]),
    '2_d_1.png': pivoted(place(roller, 0, 0, { size: 1.3, turn: -20 })), '2_d_2.png': pivoted(place(roller, 20, -70, { turn: -30 })),
  } }
}

// ---- his parts --------------------------------------------------------------------------------------------------------
const lampFoot = block(-56, 38, 112, 26, 9, chrome)
const globe = solid(egg(0, -30, 76), blue, disc(0, -30, 64, glow(white)),
  stroke('M0 -110V50M-16 -104Q-76 -30 -16 44M16 -104Q76 -30 16 44', lighter(blue, 0.5), 4)) + lampFoot
const beacon = bead(0, -104, 17, gold) + solid(rounded(14, [-30, -94], [30, -94], [76, 42], [-76, 42]), red, disc(0, -10, 62, glow(white)),
  stroke('M-70 -56H70M-80 -22H80M-80 12H80', lighter(red, 0.5), 4)) + lampFoot
const horn = rod('M0 0V52', iron, 20) + block(-34, 46, 68, 18, 7, chrome) + both(s =>
  solid(`M0 -36Q${s * 60} -36 ${s * 96} -76V36Q${s * 60} -4 0 -4Z`, '#b9a8f5') + solid(egg(s * 96, -20, 15, 58), white) +
  oval(s * 98, -20, 8, 46, '#8a76d8')) + badge(0, -22, 32)
const lightBase = solid(slab(-300, -26, 290, 28, 18), gold, warning(-310, 8, 620, 20)) +
  rivets([-270, -8], [-100, -8], [100, -8], [260, -8])
const finished = [hozu, 620, 426, 1.75]
const loudspeaker = rod('M0 -10V-34', iron, 9) + solid(rounded(6, [22, -62], [-34, -84], [-34, -22], [22, -40]), red) + oval(-34, -53, 9, 31, white)

const stages = lang => [
  answering(lang, lightless, bareGarage(560)),
  signalling(lang),
  painting({
    says: commonWords(lang).paint,
    back: ['3_back.jpg', bareGarage(460) + wanted(80, 170, -6, 'raccoon') + wanted(100, 270, 5, 'fox') + lockers(940, 468) +
      paintPot(110, 560, 1.3, blue) + paintPot(200, 590, 0.9, white) + cone(930, 590, 1.2)],
    mural: sky(1024, 400, ['#ff9fb0', '#ffe28a']) + skyline(1024, 380, { tall: 190, colours: ['#9a8df0', '#f58ab8', '#6fc8e0'] }) +
      badge(250, 165, 44) + cloud(770, 140, 0.5),
    stand: [lightless, 505, 515, 2.15], picture: '3_a_1', cover: '3_a_2', at: [513, 224], grid: [200, 115, 12, 5],
    before: ['3_b', [513, 462]], after: ['3_c', [513, 462]],
  }),
  fitting({
    says: lang('새 사이렌을 만들어요. 부품을 같은 모양 자리에 끌어다 놓아요!', 'He needs new flashing lights. Drag each part to its shape!'),
    back: ['4_back.jpg', garage(420) + trestle(310, 474, 76) + trestle(700, 474, 76) + cone(80, 480)],
    stand: [lightless, 912, 490, 0.78], bar: '4_d_1',
    finale: ['4_c', [511, 302], { animation: showingOff({
      redLamp: { size: again(2, 1.1, 1), see: again(2, 1, 0.6) }, blueLamp: { size: again(2, 1, 1.1), see: again(2, 0.6, 1) } }) }],
    parts: {
      base: ['4_e_3', '4_b_1', '4_a_1', [511, 373], lightBase, { widest: 330 }],
      horn: ['4_e_1', '4_b_4', '4_a_4', [512, 286], horn],
      blueLamp: ['4_e_2', '4_b_2', '4_a_2', [726, 286], globe, { joint: [726, 346] }],
      redLamp: ['4_e_4', '4_b_3', '4_a_3', [297, 286], beacon, { joint: [297, 346] }],
    },
  }),
  catching(lang, sky(1024, 500, day) + cloud(200, 170, 0.6) + skyline(1024, 470, { tall: 170 }) + townHouse(60, 470, 1.2) +
    tree(230, 472, 1.9) + street(1024, 614, 470, { pavement: 80 }) + streetLamp(310, 500, 1.4)),
  scanning({
    says: [commonWords(lang).lastParts, usually(lang).scan],
    back: ['6_back.jpg', garage(390) + chest(110, 460, 0.9) + policeCap(110, 352) + tyres(230, 440, { size: 0.75 })],
    stand: [without(hozu, 'wheelR'), ...finished.slice(1)], bar: '6_d_1', finale: ['6_a', [511, 314], 'animation'], scanner: '6_5_e_1',
    result: '6_f', colour: '#6fa4f5',
    insides: { heart: [590, 310], gears: [[470, 312, 28], [518, 298, 22]] }, ticks: 240,
    parts: {
      wheel: ['6_f_1', '6_c_3', '6_b_3', ...ownPart(finished, 'wheelR', [602, 384]), { on: 'chassis' }],
      loudspeaker: ['6_f_2', '6_c_1', '6_b_1', [507, 207], place(loudspeaker, 26, -14)],
      badge: ['6_f_3', '6_c_2', '6_b_2', [597, 276], badge(4, 0, 25)],
      exhaust: ['6_f_4', '6_c_4', '6_b_4', [409.5, 384], rod('M24 -22H-24', chrome, 24) + solid(slab(-48, -41, -22, -3, 8), '#ff8a4c')],
      flag: ['6_f_5', '6_c_5', '6_b_5', [412, 259], rod('M22 26V-56', iron, 7) + solid(rounded(5, [20, -58], [-44, -36], [20, -12]), gold)],
    },
  }),
  driving({
    says: usually(lang).drive, figure: hozu,
    paints: {
      road: '#94a0cc', kerb: '#ffe27a',
      beyond: place(skyline(1900, 260, { tall: 180 }), 60, 0) + hill(2048, 400, 256, ['#cdeeb8', '#bde896'], { swing: 4, waves: 2 }) +
        rows([200, 520, 1240, 1700], (x, i) => house(x, 280, 0.5, { tiles: i % 2 ? '#8fb8f5' : '#ff9f8a' })) + school(880, 280, 0.55),
    },
    roadside: [(x, y) => station(x, y, 0.65), (x, y) => trafficLight(x, y, 1.1), (x, y) => trestle(x, y, 70, blue) +
      signpost(x + 110, y, 1.1, 'children-crossing')],
  }),
]

export default {
  game: [4, 7],
  tile: box(0, 0, 118, 80, 0, '#ffe0b8') + box(0, 80, 118, 38, 0, '#cfd4ee') + standing(hozu, 57, 100, 0.39) +
    place(tool('wrench', red), 22, 16, { size: 0.2, turn: -20 }),
  files: lang => ({
    'snd_sticker_success.mp3': effect('police-car', { seconds: 1.2, loud: -23 }),
    'snd_hozu.mp3': voice(lang('출동 준비 완료!', 'Ready for duty!'), 'hozu'),
    ...repairGame({
      who: 'hozu', title: lang('경찰차 호즈 고치기!', 'Fix Hozu the police car!'), stages: stages(lang),
      texts: {
        opText: lang('경찰차 호즈의 사이렌이 떨어졌어요.\n우리가 고쳐 줄까요?', 'Hozu the police car has lost his lights.\nShall we fix him?'),
        edText: lang('고마워요! 호즈가 다시 마을을 지켜요!', 'Thank you! Hozu keeps the town safe again!'),
        opVal: faceOf(810, 470, 0.95), edVal: faceOf(830, 450, 0.85),
      },
      opening: outside(day, 350, 150) + standing(lightless, 460, 476, 1.8, 'sad') +
        place(beacon, 130, 452, { size: 0.36, turn: -70 }) +
        place(globe, 196, 464, { size: 0.36, turn: 30 }) + standing(hero, 810, 470, 0.95, 'wave', 0),
      ending: outside(dusk, 330, 150) + streetLamp(790, 350, 1.3, { lit: true }) + bunting([-10, 30], [1034, 30], 50) +
        standing(hozu, 490, 450, 1.65, 'cheer', 0) +
        glints([330, 150, 20], [700, 140, 26]) + standing(hero, 830, 450, 0.85, 'wave', 0),
      cards: [
        [paintCard(blue), lang('파란 페인트! 늠름하지?', 'Blue paint! I look so smart!')],
        [place(place(beacon, -96, -86) + place(globe, 96, -86) + solid(slab(-206, -26, 206, 28, 18), chrome), 220, 280, { size: 0.82 }),
          lang('번쩍번쩍 새 사이렌!', 'Flashing lights!')],
        [badge(220, 205, 130), lang('도둑을 잡았다! 경찰 배지!', 'We caught the robbers! A police badge!')],
        ...lastCards(lang, onCard(hozu)),
      ],
    }),
  }),
}
