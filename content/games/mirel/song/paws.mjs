// The hand-washing song: two friends hold out their paws, and then the child outruns three germs along a giant washstand.
import {
  again, alive, arms, around, bead, block, both, box, bubble, disc, down, ears, effect, egg, filesOf, friend, jar, lighter, looking, move,
  oval, picture, pivoted, place, plant, plump, posed, rod, rows, several, shade, sheet, shelf, skeleton, slab, solid, squash, standing,
  steel, stroke, sway, thing, together, tool, voice, white, window, withPart,
} from '../../../kit.mjs'
import {
  bottle, droplet, duck, foldedTowel, glints, lather, showerHead, squeaks, tiling, washSounds,
} from '../../../kit/things/washing.mjs'
import { filling, owners, paw, taps, trough } from './paws.taps.mjs'
import { boards, concert, faceOn, games, hooray, kidAs, notes, singing, sized } from './songs.pack.mjs'

const score = lang => ({
  key: 'C', mood: 'playful', lead: ['marimba', 'flute'], strum: ['marimba', '. . u . . . u .'],
  melody: `5 4 5 4 . . 5 3 | 1 - - - . . . . | 4 3 4 3 . . 4 2 | 7_ - - - . . . .
         | 1 3 1 3 5 5 5 . | 6 5 4 3 2 - 7_ - | 1 - - - - - . .`,
  chords: '1 | 1 | 5 | 5 | 1 | 4 5 | 1',
  words: lang([
    '놀고 나면 손 씻자 | 밥 먹기 전 손 씻자 | 비누 거품 퐁퐁퐁 | 세균들아 저리 가',
    '손바닥을 싹싹싹 | 손등에도 싹싹싹 | 손가락도 하나씩 | 깨끗해진 내 두 손',
  ], [
    'After playing, wash your paws | Wash your fingers, wash your claws | Soap and water, scrub and spray | Send the tiny germs away',
    'Palms together, rub, rub, rub | Backs and fingers, scrub, scrub, scrub | Rinse them off and dry them too | Clean for me and clean for you',
  ]),
})

// ---- germs: cheeky, and no more than that ---------------------------------------------------------------------------------
const feet = colour => Object.fromEntries([['legL', -18], ['legR', 18]].map(([leg, x]) =>
  [leg, [plump(egg(x, -7, 14, 8), shade(colour, 0.4)), x, -20]]))
const knobs = (colour, count) => place(around(count, rod('M0 -30V-50', shade(colour, 0.2), 8) + bead(0, -52, 8, shade(colour, 0.2))), 0, -50)
const spotted = (outline, colour) => solid(outline, colour, disc(28, -76, 8, lighter(colour, 0.4)), disc(-32, -26, 6, lighter(colour, 0.4)))
const germ = parts => alive(parts, { face: { at: [3, -54], size: 0.8, apart: 20 } })
const germs = [
  germ({ earL: [plump(egg(-52, -78, 28, 15), '#e4f4ff'), -28, -66], earR: [plump(egg(52, -78, 28, 15), '#e4f4ff'), 28, -66],
    body: knobs('#b79cf5', 7) + spotted(egg(0, -50, 42, 40), '#b79cf5') }),
  germ({ body: knobs('#8fd14a', 9) + spotted(egg(0, -50, 44, 42), '#8fd14a'), ...feet('#8fd14a') }),
  germ({ ...feet('#ff8fb8'), hat: [both(s => rod(`M${s * 12} -88L${s * 24} -114`, '#e8609a', 7) + bead(s * 25, -117, 9, '#ffd166')), 0, -88],
    body: spotted(slab(-42, -96, 42, -10, 42, 30), '#ff8fb8') }),
]
const flapping = ears(again(3, 16, -16))
const germMoves = [
  move(0.5, looking('closed', 'o'), { body: squash([1, 0.5, 0.7, 0.6]) }),
  move(0.5, looking('happy', 'open'), flapping, { body: squash([1, 1.1, 1]) }),
  move(0.5, looking('open', 'yum'), flapping, { hips: { turn: sway(2, 10) }, legL: { turn: sway(36) }, legR: { turn: sway(-36) } }),
  move(1.2, looking('wide', 'o'), { all: { lift: [0, 190], turn: [0, -30] }, wash: { look: ['bubble'] } }),
]
const washable = figure => withPart(figure, 'wash',
  { at: [0, -54], shows: { none: '', bubble: disc(0, -54, 80, '#a8e2ff', { see: 0.4 }) + bubble(0, -54, 80) } })

// ---- the run -------------------------------------------------------------------------------------------------------------
const under = r => oval(0, 0, r, 9, '#4b3a63', { see: 0.13 })
const frieze = box(0, 330, 1024, 54, 0, '#8fdcd0') + rows([330, 384], y => stroke(`M0 ${y}H1024`, white, 6)) +
  several(8, i => place(posed(duck), 32 + i * 128, 374, { size: 0.32, see: 0.8 }) + bubble(96 + i * 128, 357, 11))
const puddle = (x, y, r) => oval(x, y, r, r / 6, '#a8e2ff') + stroke(`M${x - r / 2} ${y - 2}h${r / 2}`, white, 4)
const haze = box(0, 0, 1024, 440, 0, '#e4f6ff', { see: 0.35 })   // the wall keeps behind what is to be caught
const washstand = (...wall) => picture(1024, 614, tiling(0, 448, '#b5e4fa', 64), frieze, ...wall, haze,
  box(0, 440, 1024, 174, 0, down('#ffe2c4', '#fff3e0')), block(-8, 428, 1040, 20, 0, '#fffaf4'),
  rows([[130, 500, 74], [470, 476, 46], [800, 512, 90]], puddle), rows([[60, 0.9], [120, 0.6], [880, 0.7], [940, 1]], (x, size, i) =>
    lather(x, 446 - 26 * size, size, i)))
const adrift = rows([[70, 150, 26], [120, 90, 14], [960, 120, 20]], bubble)
const greatTap = rod('M512 430V330Q512 290 470 290H450Q420 290 420 322', steel, 30) + droplet(420, 366, 1.3) +
  block(474, 410, 76, 24, 10, steel) +
  both(s => rod(`M${512 + s * 92} 430V400`, steel, 20) + bead(512 + s * 92, 392, 22, s < 0 ? '#ff9f8a' : '#7fc4f0'))
const toiletries = shelf(840, 260,
  { w: 200, on: bottle(-60, 0, '#ffb3c7', 0.95) + jar(4, 0, { colour: '#ffe08a' }) + plant(62, 0, { size: 0.8 }) })
const lookingGlass = solid(egg(512, 204, 170, 104), '#ffe08a') + oval(512, 204, 153, 88, down('#f2fcff', '#cdeefc')) +
  stroke('M410 210l56 -56M440 236l84 -84', white, 12, 0.8)
const towels = rod('M330 150H700', steel, 16) + both(s => bead(515 + s * 190, 150, 15, steel) +
  place(tool('towel', s < 0 ? '#ffd0dc' : '#d9f0c0'), 515 + s * 86, 214, { size: 1.3 }))
const giants = [
  under(90) + place(posed(duck), 0, 0, { size: 1.8 }),
  under(60) + place(tool('toothbrush', '#ffb3c7'), -52, -210, { turn: 30 }) + place(tool('cup', '#b5e6a0'), 0, -128, { size: 1.4 }),
  under(150) + bottle(-84, 0, '#d6c8ff', 2) + place(foldedTowel('#ffd9a0'), 64, -42),
]
const edge = picture(1026, 72, box(0, 14, 1026, 58, 0, down('#ff9f8a', '#f07f74')), block(-8, 4, 1042, 20, 0, '#fffaf4'),
  several(8, i => disc(64 + i * 128, 48, 8, '#ffd9c4')))
const token = drawing => pivoted(bead(0, 0, 60, '#ffd23e') + disc(0, 0, 52, '#fffbe6') + drawing)
const water = droplet(0, 4, 3), soap = place(tool('soap'), 0, 2, { size: 0.7 })
const badge = (drawing, colour) => pivoted(bead(0, 0, 42, colour) + disc(0, 0, 34, white) + place(drawing, 0, 0, { size: 0.66 }))

// About the place of its skeleton; the runner stops 38 points to the left, its feet 207 below.
const rain = rows([[-100, -96], [-38, -110], [24, -92], [-130, -20], [56, -10], [-140, 70], [70, 80]], (x, y) => droplet(x, y, 1.4))
const greatShower = withPart(thing({
  pipe: place(under(60), 150, 206) + rod('M150 196V-170Q150 -236 80 -236H20Q-38 -236 -38 -196', steel, 26) +
  block(112, 184, 76, 24, 10, steel) +
    place(showerHead('#ff7f7a', 50, 92), -38, -204, { turn: 180 }) + bead(150, 30, 26, '#5cb8f0') + lather(-150, 190, 1.2) +
      lather(76, 192, 1.1, 1),
}), 'rain', { shows: { none: '', rain } })

const kid = kidAs('mirel')
const running = move(0.5, { hips: { turn: [7], lift: again(2, 0, 9) }, legL: { turn: sway(40) }, legR: { turn: sway(-40) },
  armL: { turn: sway(-10, 50) }, armR: { turn: sway(-50, 10) }, earL: { turn: again(2, -8, -20) }, earR: { turn: again(2, -8, -20) } })
const stumble = move(0.8, { hips: { turn: [0, -18, 8, 0] }, ...arms([0, 100, 60, 0]) })
const glad = together(running, arms([60, 110, 60]))

const bobbing = together(singing, { all: { lift: [0, 18, 0] } })
const cast = {
  'json/intro_in_a': { figure: germs[1], at: [817, 423], stands: [850, 500, 0.95] },
  'json/intro_in_b': { figure: germs[0], at: [231, 218], stands: [200, 270, 0.85], flies: true, sings: bobbing },
  'json/intro_in_d': { figure: friend('sisel'), at: [376, 275] }, 'json/intro_in_e': { figure: friend('hulm'), at: [653, 297] },
  'json/intro_in_f': { figure: kid, at: [509, 364] }, 'json/intro_in_c': { figure: germs[2], at: [142, 443], stands: [160, 504, 0.95] },
}
const pair = one => both(s => place(paw(one, 'open', 240), s * 96, 0, { flip: s > 0, turn: s * -10 })) + lather(0, -40, 1.2) +
  lather(-120, 40, 0.8, 1) +
  lather(130, 20, 0.7, 2)
const room = (wall, floor) => tiling(0, 410, wall, 82) + box(0, 400, 1024, 214, 0, down(floor, lighter(floor, 0.4))) +
  block(-8, 392, 1040, 16, 0, white)

export default {
  game: [8, 9],
  tile: box(0, 0, 118, 118, 0, '#b5ecd8') + place(pair(owners[0]), 58, 72, { size: 0.3 }) + place(notes('#8f6fe8'), 96, 20, { size: 0.42 }),
  files: lang => ({
    ...concert(lang, {
      number: 20, title: lang('뽀득뽀득 손 씻기', 'Wash Your Paws'), colour: '#8f6fe8', score: score(lang), cast,
      emblem: place(pair(owners[2]), 0, -4, { size: 0.85 }) + place(posed(germs[1]), 216, 84) + place(posed(germs[0]), -216, 76),
      backdrop: ['source/intro/intro_bg.jpg', tiling(0, 440, '#c4edcf', 88) + rod('M512 0V130', steel, 26) +
        place(showerHead('#ff7f7a', 50, 92), 512, 130, { turn: 180 }) +
          rows([[330, 190, 30], [720, 170, 22], [800, 240, 38], [650, 250, 14]], bubble) +
        bottle(770, 440, '#ffb3c7', 1.5) + several(9, i => lather(i * 128, 428, 1.3 + i % 2 * 0.4, i)) + boards()],
    }),
    ...games(20, score(lang), {
      says: lang('손이 더러워졌네요. 손을 하나씩 꾹 눌러서 물을 뿌려요!', 'What dirty paws! Touch and hold each one to wet it!'),
      ending: lang('뽀득뽀득, 모두 손이 깨끗해졌어요!', 'Squeaky clean! Look at all those paws!'), face: faceOn(512, 480, 1.3),
    }, {
      says: lang('세균이 쫓아와요! 화면을 눌러 폴짝 뛰고, 물방울과 비누를 모아요!', 'Germs are coming! Tap to jump, and catch the water and the soap!'),
      ending: lang('세균들아, 안녕! 손을 씻으면 튼튼해져요.', 'Bye-bye, germs! Clean hands keep us well.'), face: faceOn(512, 480, 1.3),
    }),
    'source/1ed.jpg': picture(1024, 614, room('#ffd9e8', '#b5e6dc'), rows([[214, 430], [86, 462], [344, 466], [736, 462], [906, 452]], (x, y, i) =>
      standing(friend(owners[i].who), x, y, 0.92, 'cheer', 0)),
      glints([70, 216, 20], [312, 206, 24], [660, 216, 18], [816, 214, 26], [984, 226, 18]),
      rows([[200, 90, 30], [270, 140, 16], [760, 80, 24], [850, 120, 34]], bubble), standing(kid, 512, 480, 1.3, hooray)),
    'source/ed2.jpg': picture(1024, 614, room('#b5e4fa', '#ffe2c4'),
      rows([[170, 250, -14], [790, 200, 12], [910, 350, 24]], (x, y, turn, i) =>
        place(posed(washable(germs[i]), move(1, looking('wide', 'o'), { wash: { look: ['bubble'] } })), x, y, { turn })),
      place(giants[0], 180, 470, { size: 0.7, flip: true }), standing(kid, 512, 480, 1.3, hooray), lather(390, 462, 1.3),
      lather(640, 466, 1.1, 1),
      glints([370, 230, 24], [660, 250, 22])),

    ...taps(),
    ...filesOf([
      lang('비누로 두 손을 쓱쓱 문질러요!', 'Now rub the soap all over both paws!'),
      lang('두 손을 모아서 싹싹 비벼요!', 'Push the paws together, and rub, rub, rub!'),
      lang('물로 거품을 깨끗이 헹궈요!', 'Rinse all the bubbles away!'), lang('수건으로 손목까지 닦아요!', 'Dry the paws and the wrists with the towel!'),
    ], (text, i) => ({ [`sound/s20_g1_narr${i + 2}.mp3`]: voice(text) })),
    ...filesOf(Object.entries({
      ...washSounds(), 'snd_hand.mp3': squeaks(), 'game_base_2.mp3': effect('sparkle'), 'game_base_3.mp3': effect('card'),
      'snd_water_2.mp3': effect('splash'), 's20_g2_germ_appear.mp3': effect('boing', { loud: -26 }),
    }), ([name, sound]) => ({ [`sound/${name}`]: sound })),

    'source/2/2_back1-1.jpg': washstand(lookingGlass, greatTap, toiletries, place(toiletries, -640, -30), adrift),
    'source/2/2_back1-2.jpg': washstand(towels, rows([150, 874], x => window(x, 200, { w: 140, h: 140, curtain: '#ffc4dc' }))),
    'source/2/2_back3.png': edge,
    'source/2/songGame_20_2_source.plist': sheet({
      ...filesOf(giants, (giant, i) => ({ [`2_back2-${i + 1}.png`]: pivoted(place(giant, 0, 100)) })),
      '2_d_1.png': token(water), '2_d_2.png': token(soap),
      '2_h_1.png': trough(420, '#5cb8f0'), '2_h_2.png': filling(420, '#45aef5'), '2_h_6.png': badge(water, '#5cb8f0'),
      '2_h_3.png': trough(420, '#ff8fb5'), '2_h_4.png': filling(420, '#ff7fa8'), '2_h_5.png': badge(soap, '#ff8fb5'),
    }),
    'json/2_g.json': sized(kid, ['stand', running, stumble, glad, 'cheer'], 0.95, 125),
    ...filesOf(germs, (one, i) => ({ [`json/2_${'abc'[i]}.json`]: skeleton(washable(one), germMoves, { middle: 50 }) })),
    'json/2_e.json': skeleton(greatShower, [move(1, { rain: { look: ['none'] } }),
      move(0.4, { rain: { look: ['rain'], lift: [10, -40], see: [0.4, 1, 0.4], even: true } })]),
  }),
}
