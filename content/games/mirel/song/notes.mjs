// The song of the notes: a band dozes in the park at dusk, and a tune passes over a village of drums.
import {
  alive, bandstand, bead, block, both, box, bush, centred, cloud, cropped, disc, down, effect, filesOf, friend, gleam, glow, gold, hill,
  lighter, looking, moon, move, oval, picture, place, plump, posed, puffs, rod, rounded, rows, several, shade, sheet, skeleton, skies,
  sky, slab, solid, standing, star, stars, stroke, sway, thing, together, tree, tune, white, withPart, words,
} from '../../../kit.mjs'
import { boards, concert, faceOn, games, hooray, kidAs, notes, sized } from './songs.pack.mjs'

const { arms, beating, behindHands, drum, fiddleBow, guitar, inHand, overHands, stick, trumpet, violin, withSticks } = bandstand

const piece = {
  key: 'C', mood: 'playful',
  melody: `3 - 1 - 4 - - 2 | 5 3 5 - - - . . | 6 - 4 - 5 - - 3 | 4 - 3 - 2 - - .
         | 3 - 1 - 4 - - 2 | 5 3 6 - - - . . | 5 - 3 - 4 - - 2 | 3 2 1 - - - . .`,
  chords: '1 5 | 1 | 4 1 | 5 | 1 5 | 1 4 4 4 | 1 5 | 1',
}
const score = lang => ({
  ...piece, lead: ['trumpet', 'violin'], strum: ['musicbox', '. . u . . . u .'],
  words: lang('동글동글 음표가 | 바람 타고 날아와 | 북도 둥둥 나팔도 | 모두 함께 노래해',
    'Little notes are floating by | Up and down across the sky | Beat the drum and blow the horn | That is how a song is born'),
})

const kid = kidAs('fox'), violet = '#6b58b8'
export const paints = ['#f0364d', '#ffd02e', '#5fd694', '#79bdf2', '#8f5ff2']

// ---- the band ---------------------------------------------------------------------------------------------------------
// The `part`s are one piece: the tune, a second voice, the chords and the beat.
const tacet = { lead: [null], strum: ['ukulele', '.'], bass: '.', drums: {} }
// The child's own eyes can't be closed, so it dozes behind a mask.
const sleepMask = stroke('M-58 -168H58', violet, 7) + solid(slab(-50, -186, 50, -146, 20), '#b9a4f5',
  both(s => stroke(`M${s * 23 - 12} -168q12 13 24 0`, violet, 4)))
const masked = withPart(kid, 'mask', { at: [0, -166], on: 'head', shows: { none: '', on: sleepMask } })
const band = [{
  paint: paints[4], figure: inHand(overHands(friend('sisel'), place(violin, 52, -92, { turn: -8 }), 'body'), 'L', fiddleBow, 0),
  does: { ...arms([-40, -66, -40], [-56, -60, -56]), toolL: { turn: [96, 92, 96] } }, part: { lead: ['violin'], pad: 'strings', loud: -23 },
}, {
  paint: paints[2], figure: overHands(friend('gavi'), place(trumpet, 50, -126, { turn: 10, size: 0.8 }), 'head'), mouth: 'eat',
  does: arms([4, 34, 4], [-74, -84, -74]),
  part: { lead: ['trumpet'], loud: -27, melody: `1 - 5_ - 7_ - - 7_ | 1 1 3 - - - . . | 4 - 1 - 3 - - 1 | 2 - 1 - 7_ - - .
    | 1 - 5_ - 7_ - - 7_ | 1 1 4 - - - . . | 3 - 1 - 2 - - 7_ | 1 5_ 1 - - - . .` },
}, {
  paint: paints[1], figure: behindHands(masked, place(guitar, 4, -56, { turn: -20 }), 'body'), does: arms([-34, -68, -34], [-24, -34, -24]),
  dozes: together('sleep', { mask: { look: ['on'] } }),
  part: { strum: ['guitar', 'u . u u . u u .'], bass: '1 . . . 5 . . .', loud: -25 },
}, {
  paint: paints[3], figure: withSticks(behindHands(friend('hulm'), place(drum, 0, -38)), stick(46, 8, gold)),
  does: filesOf(Object.entries(beating), ([bone, { turn }]) => ({ [bone]: { turn: sway(...turn) } })),
  part: { drums: { kick: 'x . . . x . . .', snare: '. . x . . . x x', shaker: 'x x x x x x x x' }, loud: -28 },
}, {
  paint: paints[0], figure: inHand(friend('mirel'), 'R', stick(56, 6, white), 70), does: arms([30, 70, 30], [-90, -40, -90]),
}]
const plays = ({ does, mouth = 'open' }) => move(60 / 112, does, looking('happy', mouth, 'happy'),
  { head: { turn: sway(-4) }, body: { tall: [1, 0.96, 1] } })
const placesY = [533, 537, 513, 523, 539], feet = 596

const head = (x, y) => `M${x - 25} ${y + 8}C${x - 30} ${y - 16} ${x + 18} ${y - 32} ${x + 25} ${y - 8}C${x + 30} ${y + 16} ${x - 18} ${y + 32} ${x - 25} ${y + 8}Z`
// Heads, and the lines that go with them.
const signs = [
  [[[-4, 24]], 'M16 20V-42'], [[[-12, 24]], 'M8 20V-42Q16 -22 34 -16'], [[[-28, 28], [24, 20]], 'M-8 24V-32L44 -42V16'],
  [[[-12, 24]], 'M8 20V-42Q16 -28 32 -24M8 -20Q16 -8 32 -4'], [[[-28, 28], [24, 20]], 'M-8 24V-32L44 -42V16M-8 -14L44 -24'],
]
const note = ([heads, lines], paint) => stroke(lines + heads.map(at => head(...at)).join(''), white, 17) + rod(lines, paint, 9) +
  rows(heads, (x, y) => solid(head(x, y), paint))
// The last of a sleeper's bubble lies below the screen, and its colour with it: so it dreams of its notes.
const dreaming = ({ figure, paint }) => {
  const itsNote = place(disc(0, 0, 20, white) + place(note(signs[1], paint), -3, 4, { size: 0.48 }), 100, -238)
  return { ...figure, slots: figure.slots.map(slot => slot.name !== 'dream' ? slot
    : { ...slot, looks: { none: '', moon: slot.looks.moon + itsNote } }) }
}
const liveNote = paint => alive(place(note(signs[1], paint), 24, -48, { size: 2 }), { face: { at: [0, -6], size: 0.7 } })

const bomb = alive(stroke('M14 -30Q22 -52 38 -44', '#c9935e', 5) + place(block(-11, -48, 22, 16, 4, '#8a7fc0', 2), 0, 4, { turn: 22 }) +
  bead(0, 2, 42, '#4f4690') + star(42, -46, 15, '#ff9f3c', {}, { points: 7 }) + disc(42, -46, 6, '#fff6b0') +
  both(s => oval(s * 14, 0, 8, 9, white) + disc(s * 13, 2, 4.5, '#3b2f7a')) + stroke('M-9 22Q0 16 9 22', white, 3.5))
const smoke = thing({ smoke: plump(puffs([[0, 0, 70], [-66, -30, 46], [62, -38, 50], [-56, 44, 44], [58, 46, 46], [0, -72, 46], [0, 74, 40]]),
  '#d9d0f5', 5) + star(0, 0, 64, '#ff9f3c', {}, { points: 9, inner: 0.62 }) + star(0, 0, 38, '#fff08a', {}, { points: 9, inner: 0.62 }) })

const park = sky(1024, 520, ['#6f66cc', '#b79ae8', '#ffd0c4']) + stars(1024, 260, 26) +
  hill(1024, 614, 440, ['#a9b9e0', '#98b0d8']) +
    rows([[40, 1.5], [250, 0.9], [620, 0.8], [800, 1.1], [990, 1.6]], (x, size) => tree(x, 500, size, '#7fb9b0')) +
  hill(1024, 614, 500, ['#8fcf9f', '#6fbb8c'], { swing: 14 })
const bandstandFloor = oval(512, 600, 520, 62, shade('#f0b779', 0.4)) + oval(512, 594, 512, 56, down('#f7d3a0', '#f0b779'))
const stave = several(5, i => stroke(`M0 ${78 + i * 95}q128 -14 256 0t256 0t256 0t256 0`, white, 3, 0.3))
const bunting = both(s => stroke(`M512 2Q${512 + s * 256} 50 ${512 + s * 512} 2`, white, 3) + several(8, i => {
  const t = (i + 0.5) / 8
  return disc(512 + s * 512 * t, 10 + 96 * t * (1 - t), 20, glow('#fff3b0')) +
    bead(512 + s * 512 * t, 10 + 96 * t * (1 - t), 9, lighter(paints[i % 5], 0.3))
}))

const firstGame = {
  'source/1/1_bg.jpg': picture(1024, 614, park, moon(120, 116, 34), stave, bandstandFloor),
  'source/1/1_h_1.png': picture(1024, 614, bunting, both(s => bush(512 + s * 500, 630, 1.2, { dots: white }))),
  'source/1/songGame_8_1_source.plist': sheet({
    ...filesOf(Array.from({ length: 24 }), (_, i) =>
      ({ [`1_a_${i + 1}.png`]: centred(130, 124, note(signs[i % 5], band[Math.floor(i / 5)].paint)) })),
    ...filesOf(band, ({ paint }, i) => ({ [`1_${'bcdef'[i]}_2.png`]: centred(176, 220,
      oval(0, 0, 82, 104, down(lighter(paint, 0.45), paint), { line: white, width: 5, see: 0.8 }), gleam(-40, -62, 16)) })),
  }),
  ...filesOf(band, (player, i) => ({
    [`json/1_${'bcdef'[i]}.json`]: sized(dreaming(player), [plays(player), 'cheer', player.dozes ?? 'sleep'], 0.7, feet - placesY[i]),
    ...player.part && { [`sound/s8_g1_musicSnd_${i + 1}.mp3`]: tune({ ...piece, ...tacet, ...player.part, verses: 1 }) },
  })),
  'json/1_g.json': skeleton(bomb, [{ length: 0.5, all: { turn: sway(-6) } }, { length: 0.6 }]),
  'json/hide_1_h.json': skeleton(smoke, [{ length: 0.6, body: { size: [0.85, 1.1, 0.85], turn: sway(-8) } }]),
  'sound/s8_g1_bomb.mp3': effect('bang'), 'sound/s8_g1_game_finish.mp3': effect('fanfare'),
}

// ---- the tune ---------------------------------------------------------------------------------------------------------
const ball = paint => rod('M32 0V-70', paint, 9) + bead(0, 0, 36, paint)
const emptyNote = paint => disc(0, 0, 74, glow('#fff6b0')) + rod('M32 0V-70', paint, 9) +
  disc(0, 0, 38, white, { line: paint, width: 10 }) +
  words('?', 0, 0, 46, paint)
const clef = 'M-12 74Q8 92 12 64L-4 -62Q-2 -92 14 -88Q30 -60 -14 -22Q-44 10 -18 36Q14 54 30 24Q34 -4 6 -4Q-12 2 -6 18'
const keyEdges = [62, 230, 382, 581, 781, 962]
const keyboard = block(-30, 4, 1084, 140, 0, violet) + rod('M0 6H1024', '#ffc94d', 8) +
  several(5, i => solid(slab(keyEdges[i] + 4, 14, keyEdges[i + 1] - 4, 108, 8, 22), lighter(paints[i], 0.82))) +
  rows([230, 382, 781], x => solid(slab(x - 17, 12, x + 17, 66, 4, 10), '#4a3f96'))
// A village where they live in drums, between organ pipes.
const drumHouse = (x, y, paint) => place(solid('M-52 -84V-8Q0 10 52 -8V-84Z', lighter(paint, 0.55),
  stroke('M-52 -74L-34 -14L-17 -70L0 -10L17 -70L34 -14L52 -74', white, 4)) + solid(slab(-15, -44, 15, 0, 15, 2), lighter(paint, 0.25)) +
  solid(rounded(10, [0, -142], [70, -78], [-70, -78]), lighter(paint, 0.3)) + place(notes(lighter(paint, 0.2)), 0, -154, { size: 0.6 }),
    x, y)
const organ = (x, y, paint) => rows([70, 104, 140, 104, 70], (tall, i) =>
  solid(slab(x + i * 24 - 59, y - tall, x + i * 24 - 37, y, 11, 4), lighter(paint, 0.6)) +
    oval(x + i * 24 - 48, y - 30, 5, 7, lighter(paint, 0.2)))
const country = (w, ground = 484) => sky(w, ground, skies.morning) + several(w / 512, i => cloud(260 + i * 512, ground - 200, 0.7)) +
  hill(w, 614, ground - 90, ['#c5ead8', '#b2e0c2'], { waves: 3, swing: 36 }) +
  hill(w, 614, ground - 34, ['#c6ec92', '#a3da70'], { waves: 4, swing: 10 }) + several(w / 256, i =>
    (i % 3 === 1 ? organ : drumHouse)(110 + i * 256, ground - 6, paints[i % 5]) +
      (i % 4 < 3 ? tree(238 + i * 256, ground, 0.75, '#a5dc94') : ''))
const audience = [[kid, 432], [friend('mirel'), 433], [friend('sisel'), 420], [friend('dabu'), 401], [friend('hulm'), 425]]

const secondGame = {
  'source/2/2_back.jpg': picture(2048, 614, country(2048)),
  'source/2/2_a_1.png': cropped(picture(3050, 200, box(0, 14, 3050, 176, 0, '#fffaf0'),
    several(5, i => box(0, 36 + i * 33, 3050, 3, 0, '#cdbfe8')),
    several(6, i => box(250 + i * 507, 36, 3, 135, 0, '#cdbfe8')), rows([14, 190], y => box(0, y - 3, 3050, 6, 0, '#ffd98a')))),
  'source/2/songGame_8_2_source.plist': sheet({
    '2_e_1.png': cropped(picture(1024, 114, keyboard)),
    '2_d_1.png': centred(100, 230, solid(slab(-44, -108, 44, 108, 34), '#bfe9ff'), rod(clef, violet, 8)),
    '2_d_2.png': centred(120, 230, rows([[white, 10], ['#ff5d6e', 5]], (paint, width) =>
      stroke('M44 -10L16 -30L6 -4L-30 -44M16 -30L22 -72M44 -10L10 26L20 52L-14 80M10 26L-28 20', paint, width))),
    '2_b_7.png': centred(90, 160, ball('#ff9a3c')),
    ...filesOf(paints, (paint, i) => ({
      [`2_b_${i + 1}.png`]: centred(90, 160, ball(paint)), [`2_c_${i + 1}.png`]: centred(150, 160, emptyNote(paint)),
      [`2_f_${i + 1}.png`]: centred(100, 100, bead(0, 0, 40, paint), place(notes(white), -3, 1, { size: 0.85 })),
    })),
  }),
  ...filesOf(audience, ([figure, y], i) => ({ [`json/2_${'ghijk'[i]}.json`]: sized(figure, ['dance', 'hop', 'sad', 'cheer'],
    i === 1 ? 0.78 : 0.85, 506 - y) })),   // else her ears peep over the keys
  'sound/s8_g2_crack.mp3': effect(({ scene, known, notes }) =>
    scene([0, known('bump')], [0.05, notes('glockenspiel', 0.05, 91, 85, 80), 0.5])),
}

const flying = (...places) => rows(places, (x, y, i) =>
  place(note(signs[i % 5], paints[i % 5]), x, y, { size: 0.8, turn: i % 2 * 24 - 12 }))

export default {
  game: [7, 7],
  tile: box(0, 0, 118, 118, 0, '#fff0c4') + several(5, i => box(0, 26 + i * 17, 118, 2, 0, '#cdbfe8')) +
    place(posed(liveNote(paints[0])), 46, 82, { size: 0.52 }),
  files: lang => ({
    ...concert(lang, {
      number: 8, title: lang('음표야 놀자', 'Little Notes'), colour: '#8a62d8', score: score(lang),
      emblem: rows([0, 1, 3], (paint, i) => place(posed(liveNote(paints[paint]), 'wave'), i * 140 - 150, 40 - i % 2 * 20)),
      backdrop: ['source/intro/intro_bg.jpg', place(park, 0, -70) + boards()],
      cast: {
        'json/intro_a': { figure: liveNote(paints[1]), at: [869, 194], stands: [850, 210, 0.7], flies: true },
        'json/intro_b': { figure: band[0].figure, at: [150, 188], sings: plays(band[0]) },
        'json/intro_d': { figure: friend('hulm'), at: [331, 309] }, 'json/intro_e': { figure: friend('gavi'), at: [657, 334] },
        'json/intro_f': { figure: kid, at: [518, 315] }, 'json/intro_c': { figure: band[4].figure, at: [862, 371], sings: plays(band[4]) },
      },
    }),
    ...games(8, score(lang), {
      says: lang('음표를 눌러서 잠든 친구들을 깨워요.', 'Tap the notes to wake up the band.'),
      ending: lang('모두 일어났어요. 멋진 연주회예요!', 'Everyone is awake. What a great band!'), face: [513, 217, 150, 0],
    }, {
      says: lang('물음표 음표가 오면 같은 색 건반을 눌러요.', 'For a question mark, tap the key of the same colour.'),
      ending: lang('알록달록 노래가 완성됐어요!', 'Now our song has all its notes!'), face: faceOn(512, 470, 1.3),
    }),
    ...firstGame, ...secondGame,
    'source/1_ed/1_ed.jpg': picture(1024, 614, place(park, 0, -90), box(0, 520, 1024, 94, 0, '#6fbb8c'), bunting,
      place(bandstandFloor, 0, -140),
      rows([[0, 130], [1, 300], [3, 730], [4, 890]], (i, x) => standing(band[i].figure, x, 460, 0.9, plays(band[i]))),
      standing(band[2].figure, 513, 441, 150 / 110, { ...band[2].does, length: 1 }),
      flying([230, 160], [350, 110], [680, 120], [800, 170])),
    'source/2_ed/2_ed.jpg': picture(1024, 614, country(1024, 370), oval(512, 474, 490, 50, '#fbe9bb'),
      flying([110, 130], [230, 80], [340, 140], [690, 130], [800, 80], [900, 160]),
      rows([130, 300, 724, 894], (x, i) => standing(audience[i + 1][0], x, 480, 0.9, i % 2 ? 'wave' : 'cheer', i % 2 * 0.3)),
      standing(kid, 512, 470, 1.3, hooray)),
  }),
}
