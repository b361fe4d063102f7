// A fairground at dusk. Kukku stands on a little stage in front of his tent, and wands drift by in soap bubbles.
import {
  around, bead, bigWheel, blob, both, bow, box, bubble, cardOf, disc, down, effect, egg, faceOf, filesOf, fir, flag, friend, glow, gold,
  hill, icon, lighter, looking, narrated, oval, picture, pivoted, place, posed, puffs, rod, rounded, rows, several, shadow, shape, sheet,
  sky, slab, solid, star, stars, stroke, together, tuft, twinkle, underWords, voice, white, within, without, withPart,
} from '../../../kit.mjs'
import { armsAt, kidAs } from './classic.kid.mjs'

const wands = [
  ['별', 'star', 'star', '#5b8cf5'], ['하트', 'heart', 'red-heart', '#ffb3cd'], ['달', 'moon', 'crescent-moon', '#a678f0'],
  ['꽃', 'flower', 'cherry-blossom', '#4fc96a'], ['나비', 'butterfly', 'butterfly', '#ff9a3c'], ['왕관', 'crown', 'crown', '#ff5d6e'],
  ['무지개', 'rainbow', 'rainbow', '#3fc5e8'], ['클로버', 'clover', 'four-leaf-clover', gold], ['보석', 'diamond', 'gem-stone', '#f55cae'],
  ['딸기', 'strawberry', 'strawberry', '#14b5b0'],
]
const wand = ([, , top, colour]) => place(rod('M0 0V62', colour, 11) + stroke('M-4 36l8 -4M-4 50l8 -4', white, 3.5) + bead(0, 62, 7, gold) +
  icon(top, 0, -24, 80) + bow(0, 18, 13, colour), 0, 0, { turn: 22 })

const toyBall = r => solid(egg(0, 0, r), '#ff5d6e', star(0, 0, r * 0.55, gold))

// His costumes: what is on his head, on his body and behind him.
const band = colour => solid(blob(57, -116, -22, { belt: -56 }), colour)
const costumed = (head, body, behind = '') => withPart(without(friend('kukku', { isBare: true, wears: { head, body } }), 'tail'), 'wings',
  { shows: behind || undefined, under: 'legL' })
const costumes = [
  friend('kukku'),
  costumed(solid(rounded(5, [-34, -212], [-42, -258], [-18, -238], [0, -266], [18, -238], [42, -258], [34, -212]), gold) +
    bead(0, -228, 6, '#ff5d6e'),
    band('#e8435f') + solid(slab(-11, -112, 11, -24, 8), white) + solid(slab(-46, -118, 46, -94, 12), white) +
      rows([-76, -56, -38], y => disc(0, y, 4, gold))),
  costumed(both(s => rod(`M${s * 16} -214Q${s * 18} -244 ${s * 34} -252`, '#5d4a7e', 5) + bead(s * 36, -254, 9, gold)),
    solid(blob(57, -116, -22, { belt: -56 }), '#ffd23e', stroke('M-60 -90Q0 -74 60 -90M-60 -56Q0 -40 60 -56', '#5d4a7e', 14)),
    both(s => place(solid(egg(0, -34, 22, 38), '#d8f2ff'), s * 44, -84, { turn: s * 58 }) +
      place(solid(egg(0, -24, 16, 28), '#d8f2ff'), s * 44, -66, { turn: s * 108 }))),
  costumed(solid(rounded(6, [-30, -212], [4, -274], [30, -212]), '#3fc5e8', stroke('M-30 -222L30 -236M-20 -244L24 -256', white, 7)) +
    bead(4, -274, 9, '#ff5d6e') +
    bead(0, -160, 12, '#ff4d5e'), solid(blob(57, -116, -22, { belt: -56 }), '#4fd1a0',
      rows([[-32, -66], [30, -72], [0, -44], [-4, -80], [38, -42]], (x, y, i) =>
        disc(x, y, 8, [gold, white, '#ff7d9c'][i % 3]))) +
      several(7, i => bead(i * 15 - 45, -100 - (i - 3) ** 2, 11, i % 2 ? white : '#ff9fc0'))),
]
const kukku = (figure, left, right, ...face) => posed(figure, together(armsAt(left, right), looking(...face)))
const onStage = (drawing, lift = 0) => picture(216, 290, place(drawing, 108, 284 - lift, { size: 0.88 }))

const tentRoof = 'M0 -250Q60 -170 200 -140H-200Q-60 -170 0 -250Z', canvas = '#e583b0'
const tent = shape('M-180 0L-168 -144H168L180 0Z', '#e8d2ee') +
  several(6, i => shape(`M${i * 64 - 180} 0l${12 - i * 4} -144h30L${i * 64 - 148} 0Z`, canvas)) +
  shape('M-124 0Q-70 -60 -56 -140H56Q70 -60 124 0Z', down('#ffc878', '#fff3c8')) + shape(tentRoof, '#f0def2') +
  within(tentRoof, several(4, i => shape(`M0 -250L${i * 114 - 200} -140h57Z`, canvas))) +
  several(10, i => shape(`M${i * 40 - 200} -141a20 17 0 0 0 40 0Z`, i % 2 ? '#f0def2' : canvas)) + place(flag(gold, 28), 0, -248)
const lanterns = (from, to, y) => stroke(`M${from} ${y}Q${(from + to) / 2} ${y + 60} ${to} ${y}`, '#d9c8ff', 2) + several(8, i => {
  const t = (i + 0.5) / 8, at = [from + (to - from) * t, y + 120 * t * (1 - t) + 5]
  return disc(...at, 15, glow('#fff0a8')) + disc(...at, 5, ['#fff6c4', '#ffd0ea', '#c4f2ff'][i % 3])
})
const fair = sky(1024, 500, ['#3d3a8e', '#6a58bd', '#c58ad0', '#ffc4b0']) + stars(1024, 320, 46) +
  hill(1024, 614, 470, ['#8f7cc9', '#7a6abb'], { swing: 16 }) + place(bigWheel(0, 0, 0.72), 912, 486, { see: 0.6 }) +
  rows([[40, 1.1], [104, 0.8], [790, 0.7]], (x, size) => fir(x, 492, size, { leaves: '#6f8fc0' })) +
  box(0, 484, 1024, 130, 0, down('#6fb0ae', '#4f979e')) + several(12, i => tuft(30 + i * 88, 510 + i * 37 % 90, 1, '#84c4b8')) +
    lanterns(-10, 346, 372) + lanterns(680, 1034, 372) + place(tent, 512, 512, { size: 0.94 })
const stage = oval(512, 592, 190, 26, '#3a5f86', { see: 0.3 }) + shape('M338 570v18a174 26 0 0 0 348 0V570Z', '#c94a78') +
  oval(512, 570, 174, 26, '#ffe3a8') + several(9, i => disc(352 + i * 40, 605 - (i - 4) ** 2 * 0.85, 4, '#fff6c4'))
const poof = solid(puffs([[-70, 10, 48], [66, 14, 50], [-34, -48, 50], [36, -46, 48], [0, 50, 54], [0, 0, 60]]), '#fff0fb') +
  around(8, i => star(0, -112, i % 2 ? 10 : 15, [gold, '#ff8fc0', '#7fdcff'][i % 3]))

const kid = kidAs('penguin')
const kidAt = (left, right) => picture(150, 110, place(kid.body(armsAt(left, right), 0.78), 62, 26))

// In the ending all of it stands higher, above the cards.
const show = isOver => picture(1024, 614, box(0, 500, 1024, 114, 0, '#4f979e'), place(fair + place(stage, 0, -84) +
  place(kukku(costumes[0], 100, 100, isOver ? 'happy' : 'wink', 'open'), 512, 490, { size: 1.15 }) +
  shadow(220, 502, 64) + kid.standing(220, 502, 1, armsAt(20, 100)), 0, isOver ? -50 : 0),
  rows([[0, 770, 380], [1, 740, 170], [4, 300, 120], [6, 904, 270], [3, 110, 170]], (i, x, y) =>
    place((isOver ? disc(0, 0, 80, glow('#ffffff')) + around(6, twinkle(0, -76, 11, gold)) : bubble(0, 0, 71)) + wand(wands[i]),
      x, y, { size: 0.9 })))

export default {
  game: [0, 9],
  tile: box(0, 0, 118, 118, 0, down('#4a44a0', '#c58ad0')) + place(bubble(0, 0, 71) + wand(wands[0]), 59, 59, { size: 0.6 }) +
    twinkle(18, 20, 8, gold) + twinkle(102, 100, 7, gold),
  files: lang => ({
    ...narrated({
      opText: lang('마술 지팡이가 비눗방울에 갇혔어요!', 'The magic wands are stuck in bubbles!'),
      edText: lang('수리수리 마수리! 멋진 마술이었어요!', 'Abracadabra! What a magic show!'),
      opVal: faceOf(220, 502, 1), edVal: faceOf(220, 452, 1),
    }),
    'title.mp3': voice(lang('수리수리 마술 쇼!', 'The magic show!')),
    'voice.mp3': voice(lang('내가 생각하는 지팡이를 찾아서, 세 번 눌러 줘!', 'Find the wand I\'m thinking of, and tap it three times!'), 'kukku'),
    ...filesOf(wands, ([ko, en], i) => ({ [`card_${i}.mp3`]: voice(lang(`${ko} 지팡이!`, `The ${en} wand!`)) })),
    'game_magic_2.mp3': effect('boing'),
    'game_magic_3.mp3': effect(({ scene, known }) => scene([0, known('pop')], [0.12, known('wrong'), 0.7])),
    'game_magic_4.mp3': effect(({ scene, known }) => scene([0, known('pop')], [0.08, known('twinkle')]), underWords),
    'op.jpg': show(false), 'ed.jpg': show(true),

    'bg.jpg': picture(1024, 614, fair, stage),
    'data_item.plist': sheet(filesOf(wands, (one, i) => ({
      [`wand${i + 1}.png`]: picture(150, 150, place(wand(one), 73, 75)),
      [`card${i + 1}.png`]: cardOf(place(wand(one), 214, 220, { size: 2.4 }), lighter(one[3], 0.65)),
    }))),
    'data_other.plist': sheet({
      ...filesOf(costumes, (figure, i) => ({ [`change${i + 1}.png`]: onStage(kukku(figure, 10, 80, 'open', i ? 'open' : 'smile'),
        i === 2 ? 20 : 0) })),
      'change5-1.png': onStage(kukku(costumes[0], 110, 60, 'happy', 'gape') + twinkle(-98, -190, 18, gold) + twinkle(96, -240, 12, white)),
      'change5-2.png': onStage(kukku(costumes[0], 60, 110, 'happy', 'open') + twinkle(98, -190, 18, gold) + twinkle(-96, -240, 12, white)),
      'shadow.png': picture(206, 40, oval(103, 20, 76, 13, '#2a1a4a', { see: 0.2 })),
      'think.png': picture(260, 200, solid(puffs([[88, 68, 44], [136, 54, 46], [178, 78, 44], [178, 126, 44], [132, 146, 46],
        [86, 126, 44], [130, 100, 60]]), white),
        solid(egg(34, 40, 13), white), solid(egg(12, 22, 8), white)),
      'water_drop.png': picture(170, 170, bubble(85, 85, 71)),
      'effect.png': pivoted(poof),
      'ball.png': pivoted(toyBall(20)),
      'ball_pocket.png': pivoted(rows([[-20, -60], [20, -62], [0, -72]], (x, y) => place(toyBall(18), x, y)) +
        solid('M-38 -54H38Q58 -4 26 -4H-26Q-58 -4 -38 -54Z', '#a678f0', star(0, -26, 13, gold)) + rod('M-38 -55Q0 -47 38 -55', gold, 9),
          { anchor: [0.5, 0] }),
      'hood.png': kid.hood,
      'kid1-1.png': kidAt(-6, 10), 'kid1-2.png': kidAt(0, 34), 'kid2-1.png': kidAt(0, -30), 'kid2-2.png': kidAt(-10, 90),
      'kid2-3.png': kidAt(-10, 55),
    }),
  }),
}
