// The teeth song: the germs are chased out of a wide open mouth, and three teeth are brushed until they gleam.
import {
  again, alive, arms, blink, box, bubble, cloud, cutOut, ears, effect, egg, filesOf, friend, gold, holding, lilyPad, looking, move,
  picture, pivoted, place, posed, reeds, rows, shade, shape, sheet, skeleton, solid, spin, standing, sway, thing, tool, twinkle, voice,
  walls,
} from '../../../kit.mjs'
import { boards, concert, games, kidAs, notes, sized } from './songs.pack.mjs'
import {
  aroundMouth, brush, cup, dirt, enamel, foam, freshAir, germs, gums, mint, patients, riverSky, smileOf, splash, stream,
  throat, toothFace, toothShapes,
} from './toothsong.things.mjs'

const score = lang => ({
  key: 'C', mood: 'march', beats: 3,
  strum: ['marimba', '. . u . u .'], bass: '1 . . . 5 .', drums: { kick: 'x . . . . .', snare: '. . x . x x', shaker: 'x x x x x x' },
  melody: '3 1 5 - 3 - | 4 2 7_ - - . | 3 1 5 - 3 - | 4 2 1 - - . | 4 4 6 - 4 - | 3 3 5 - - . | 5 4 3 - 2 - | 1 . 1 . 1 .',
  chords: '1 | 5 | 1 | 5 1 1 | 4 | 1 | 1 1 5 | 1',
  words: lang([
    '치카치카 양치질 | 위아래로 쓱쓱쓱 | 숨어 있는 세균아 | 저리 가라 싹싹싹',
    '보글보글 거품을 | 가글가글 헹궈요 | 거울 보고 웃으면 | 하얀 이가 빛나요',
  ], [
    'Brush them up and brush them down | Brush them round and round and round | Little germs, you cannot stay | I will brush you all away',
    'Take a sip and swish it, so | Down the drain the bubbles go | In the morning and at night | See my teeth, so clean and bright',
  ]),
})

const withBrush = name => holding(friend(name), place(brush, 22, -150, { size: 0.56, turn: 90 }))
const withCup = name => holding(friend(name), place(tool('cup', gold), -26, -6, { size: 0.5 }), { hand: 'L' })
const toothPlace = [492, 272.5]

// A whole tooth that stands on the origin, some 200 points tall.
const littleTooth = i => alive(place(enamel(toothShapes[i]), -492 * 0.45, -566 * 0.45, { size: 0.45 }),
  { face: { at: [0, -112], size: 1.25, apart: 26, style: i === 1 ? 'lashes' : undefined } })
const cast = {
  'json/teeth_in_a': { figure: withCup('hulm'), at: [866, 322] }, 'json/teeth_in_b': { figure: littleTooth(0), at: [165, 319] },
  'json/teeth_in_e': { figure: withBrush('mirel'), at: [379, 267] }, 'json/teeth_in_f': { figure: withBrush('dabu'), at: [651, 325] },
  'json/teeth_in_g': { figure: kidAs('frog'), at: [515, 365] },
}

const wriggling = move(0.8, looking(blink(0.5), 'open'), { all: { turn: sway(-7), tall: [1, 1.08, 1, 1.08, 1] } })
const knockedOut = move(0.6, looking('closed', 'o'), { all: { turn: [0, 30, -24, 12], tall: [1, 1.2, 0.7, 0.5], wide: [1, 0.9, 1.2, 1.25] } })

const twitch = times => ears(again(times, 0, 14))
const browMoves = [
  move(3.6, looking(blink(2.2), 'smile'), twitch(1), { face: { shift: sway(-10) } }),
  move(0.5, looking('closed', 'smile'), twitch(2), { body: { tall: [1, 0.9, 1] } }),
  move(0.8, looking('happy', 'smile'), twitch(2), { body: { tall: [1, 1.04, 1] } }),
]

const flap = (...turn) => arms(again(...turn))
const toothMoves = [
  move(2.4, looking(blink(1.6), 'o'), flap(3, 0, 44), { face: { shift: [0, -8, 0, 8, 0] } }),
  move(0.8, looking('closed', 'o'), flap(2, 20, 70), { face: { lift: [0, 10, 0] } }),
  move(0.8, looking('happy', 'open'), flap(2, 10, 50), { face: { shift: again(2, -6, 6) } }),
  move(1.2, looking('happy', 'gape'), flap(2, 70, 110),
    { face: { lift: again(2, 0, 10) }, shine: { look: ['on'], size: again(2, 0.9, 1.1) } }),
]

// The germs that sit on each tooth: [x, below the top, how large, which]. Who taps a feeler has tapped its germ.
const sitters = [
  [[404, 168, 1.3, 0], [650, 198, 0.82, 2], [662, 489, 0.88, 4]], [[391, 168, 1.05, 1], [662, 489, 0.88, 5]],
  [[325, 194, 1.1, 3], [617, 161, 0.65, 1], [662, 489, 0.82, 0]],
]
const toothFrames = (outline, i) => filesOf([
  [1, dirt(outline, i)], [2, enamel(outline)],
  ...sitters[i].map(([x, y, size, which], n) => [7 + n, place(posed(germs[which], wriggling, n / 2), x, y, { size })]),
], ([number, drawing]) => ({ [`teeth_2_1_${'bcd'[i]}_${number}.png`]: cutOut(drawing, toothPlace) }))

const pouring = skeleton(alive({ stream, cup: [cup, 0, -60], splash: [place(splash, -100, 0), -100, 0] }, { foot: [0, 0] }),
  { 2: { length: 0.5, cup: { turn: sway(-2) }, splash: { ...spin(), size: [0.8, 1.15, 0.8] } } })
const lather = tint => skeleton(thing({ foam: foam(tint) }), [{ length: 1.2, all: { size: sway(0.94, 1.06), turn: sway(-5) } }])

const bubbles = rows([[200, 120, 34], [290, 220, 20], [420, 130, 26], [640, 150, 38], [760, 230, 20], [840, 120, 28]], bubble)
const gleams = places => rows(places, (x, y, r) => twinkle(x, y, r, gold))
const water = '#7fcdf5'
const bathing = (who, x, turn) => solid(egg(x - turn * 6, 440, 170, 76), shade(who.skin, 0.15)) +
  place(place(posed(who.brow, browMoves[2]), 0, -96, { size: 0.8 }) + smileOf(who), x, 350, { size: 0.95, turn }) +
  shape(`M${x - 200} 446${'q25 22 50 0'.repeat(8)}V530h-400Z`, water)
const germsGone = picture(1024, 614, box(0, 0, 1024, 614, 0, riverSky), cloud(150, 90, 0.9), cloud(760, 70, 0.7),
  solid(egg(200, 340, 360, 110), '#b5e6a0'), solid(egg(860, 340, 380, 130), '#a2df8a'), box(0, 320, 1024, 294, 0, water),
  bathing(patients[0], 204, -4), bathing(patients[1], 820, 4), solid(egg(512, 474, 130, 34), '#f5dca0'),
  standing(withBrush('dabu'), 500, 476, 1.1, 'cheer', 0), lilyPad(170, 520, 2.4), lilyPad(850, 540, 2),
  reeds(40, 620, 2.6), reeds(984, 624, 2.2), gleams([[40, 260, 22], [350, 230, 18], [670, 236, 22], [984, 270, 18]]))
const allClean = picture(1024, 614, freshAir, place(gums(1024), 0, 400, { size: 1.7 }),
  rows([[290, 1.05], [734, 1.05], [512, 1.25]], (x, size, i) => standing(littleTooth([1, 2, 0][i]), x, 482, size, 'cheer', 0)),
  standing(withBrush('mirel'), 84, 484, 0.8, 'cheer', 0), standing(withCup('dabu'), 926, 484, 0.8, 'wave'),
  gleams([[220, 270, 24], [420, 220, 32], [620, 250, 22], [810, 270, 26]]))

export default {
  game: [8, 6],
  tile: box(0, 0, 118, 118, 0, '#c9b8f5') + place(posed(littleTooth(1), 'cheer'), 52, 108, { size: 0.38 }) +
    place(posed(germs[0], wriggling), 96, 96, { size: 0.28 }) + place(notes('#ff6b8a'), 98, 28, { size: 0.5 }),
  files: lang => ({
    ...concert(lang, {
      number: 17, title: lang('치카치카 양치질', 'The Toothbrush Song'), colour: '#22a8b8', score: score(lang), cast,
      emblem: place(posed(littleTooth(0), 'cheer'), 0, 104, { size: 1.05 }) +
        rows([-170, 170], (x, i) => place(posed(germs[i], wriggling, i / 2), x, 40)),
      backdrop: ['source/intro/intro_bg.jpg', walls(1024, 614, 460, '#9fe0ea', { paper: 'dots', tiled: 260 }) + bubbles + boards()],
    }),
    ...games(17, score(lang), {
      says: lang('세균이 튀어나오면 두 번 콕콕 눌러요!', 'When a germ jumps out, tap it two times!'),
      ending: lang('세균이 모두 도망갔어요!', 'All the germs have run away!'),
    }, {
      says: lang('이에 붙은 세균을 콕 눌러요!', 'Tap the germs on the tooth!'),
      ending: lang('반짝반짝, 이가 하얘졌어요!', 'Three clean and shiny teeth!'),
    }),
    'sound/s17_g2_narr2.mp3': voice(lang('이제 동글동글 문질러서 닦아요!', 'Now rub the tooth, and brush it clean!')),
    'sound/s17_g2_narr3.mp3': voice(lang('거품을 문질러서 물로 헹궈요!', 'Rub the bubbles, and rinse them all away!')),
    'sound/s17_g1_germ_laugh.mp3': effect('giggle', { size: 0.9, seconds: 3.4, loud: -30 }), 'sound/snd_brush.mp3': effect('toothbrush', { loop: true, loud: -24 }),
    'sound/snd_bubble.mp3': effect('bubbles', { loop: true, loud: -32 }),
    'sound/snd_water.mp3': effect('faucet', { loop: true, loud: -26 }),
    'source/1_ed.jpg': germsGone, 'source/2_ed.jpg': allClean,

    'source/1_1/teeth_1_1_back.jpg': picture(1024, 614, box(0, 0, 1024, 614, 0, riverSky), throat),
    ...filesOf(patients, ({ brow, teeth, muzzle }, i) => ({
      [`source/1_1/teeth_1_1_${'ac'[i]}.png`]: cutOut(teeth + aroundMouth, [522.5, 299]),
      [`source/1_1/teeth_1_1_${'bd'[i]}.png`]: picture(1024, 614, muzzle), [`json/1_eyes_${i + 1}.json`]: skeleton(brow, browMoves),
    })),
    ...filesOf(germs, (germ, i) => ({ [`json/1_${'efghij'[i]}.json`]: skeleton(germ, [wriggling, knockedOut], { size: 1.1, middle: -14 }) })),

    'source/2_1/teeth_2_1_back.jpg': picture(1024, 614, freshAir), 'source/2_1/teeth_2_1_a.png': picture(2695, 130, gums(2695)),
    'source/2_1/songGame_17_2_source.plist': sheet({
      ...filesOf(toothShapes, toothFrames), 'teeth_2_1_e_1.png': picture(300, 90, brush),
      'teeth_2_1_e_2.png': pivoted(rows([-46, 44], x => place(foam(mint), x, -45, { size: 0.2 }))),
    }),
    ...filesOf([undefined, 'lashes', 'brows'], (style, i) => ({ [`json/2_${'bcd'[i]}.json`]: skeleton(toothFace(style), toothMoves) })),
    'json/2_i.json': sized(withBrush('mirel'), ['stand', 'work', 'wave', 'cheer'], 0.85, 80),
    'json/2_j.json': sized(withCup('dabu'), ['stand', 'dance', 'work', 'cheer'], 0.9, 120),
    'json/2_g.json': pouring, 'json/2_f.json': lather('#8fd0ff'), 'json/2_f_.json': lather(mint),
  }),
}
