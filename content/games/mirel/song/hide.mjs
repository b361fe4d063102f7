// The hide-and-seek song: the child counts, three friends choose where to hide, and then six are to be found.
import {
  arms, around, blink, board, box, bush, cropped, cutOut, disc, filesOf, friend, gold, looking, move, oval, picture, place, posed, rows,
  sheet, silhouette, skeleton, standing, star, sway, thing, voice, white,
} from '../../../kit.mjs'
import { bar, counted, garden, glade, places, things } from './hide.things.mjs'
import { boards, concert, hooray, kidAs, missMark, notes, portrait, sized } from './songs.pack.mjs'

const score = lang => ({
  key: 'C', mood: 'playful', lead: ['clarinet', 'marimba'], pace: 92,
  strum: ['marimba', '1 . 3 . 2 . 3 .'], bass: '1 - - - 5 - - -', drums: { wood: 'x . . . x . . .', shaker: '. . x . . . x .' },
  melody: `3 4 5 - - - - 5 | 1 - 2 - 3 - . . | 3 4 5 - - - - 5 | 6 - - 4 2 - - .
         | 2 . 2 . 3 . 3 . | 4 4 5 - . . . . | 6 5 4 3 . . . . | . . 5 5 1 - - .`,
  chords: '1 | 1 | 1 | 2 5 | 5 1 | 5 | 4 | 5 5 1 1',
  words: lang('눈 감고 하나 둘 셋 | 어디 어디 숨었나 | 버섯 뒤에 쫑긋 귀 | 여기 있다 찾았다',
    'Close my eyes, count one, two, three | Where, oh where can they all be | Two long ears are peeking through | Here I come, and I see you'),
})

// In the order of their numbered voices.
const friends = ['mirel', 'dabu', 'gavi', 'sisel', 'fennic', 'hulm'].map(name => friend(name)), kid = kidAs('fox')
const inGame = files => Object.fromEntries(Object.entries(files).map(([name, file]) => [`gameSong/game_5/${name}`, file]))
const cast = inGame({
  hide_in_a: { figure: friends[0], at: [188, 270.5], stands: [160, 474, 0.85] }, hide_in_b: { figure: friends[1], at: [871.5, 298] },
  hide_in_c: { figure: friends[2], at: [380.5, 311] }, hide_in_d: { figure: friends[3], at: [648, 306.5] },
  hide_in_e: { figure: kid, at: [511, 360.5] },
})

const peeking = (kind, count = 1) => counted(kind, count, place(posed(friends[kind]), 0, -30, { size: 0.5 }))
const small = drawing => picture(160, 140, place(drawing, 82, 116, { size: 0.8 }))
const frames = (kind, count) => ({
  [`hide_1_${'pqnmol'[kind]}_${count}.png`]: small(counted(kind, count)),
  [`hide_1_j_${[3, 1, 9, 5, 7, 11][kind] + count - 1}.png`]: picture(200, 170,
    place(silhouette(counted(kind, count)), 102, 140, { size: 0.95 })),
  [`hide_1_${'rstuvw'[kind]}_${count}.png`]: picture(210, 196, place(peeking(kind, count), 105, 173)),
})
const thought = picture(230, 240, oval(115, 116, 112, 102, '#c9b4f0'), oval(115, 114, 107, 97, white),
  rows([[200, 208, 13], [219, 229, 7]], (x, y, r) => disc(x, y, r, white, { line: '#c9b4f0', width: 4 })))

const counting = move(1.2, looking('closed', 'open', 'happy'), { ...arms([150]), hips: { turn: sway(-4) } })
const thinking = move(1.8, looking(blink(1.2), 'o'), { head: { turn: [0, -8, -8, 0] }, face: { shift: [0, -6, -6, 0] },
  armL: { turn: [0, 70, 70, 0] } })
const sparkle = skeleton(thing({ stars: around(10, i => star(0, i % 2 ? -90 : -130, i % 2 ? 14 : 22, [gold, '#ff8fb5', white][i % 3])) }),
  [move(1, { all: { size: [0.2, 1, 1.25], turn: [0, 50] }, stars: { see: [1, 1, 0] } })])

// The game lays the child's face at a place, turned and 256 points wide before its scale; the hood is drawn around it.
const leaning = (x, y, turn, scale, size = 256 * scale / 110) => place(place(posed(kid, hooray), 0, 164 * size, { size }), x, y, { turn })

export default {
  game: [7, 4],
  tile: box(0, 0, 118, 118, 0, '#c6ec92') + place(posed(friends[0]), 52, 116, { size: 0.4 }) + bush(56, 122, 1.15, { dots: white }) +
    place(notes('#8f6fe8'), 96, 26, { size: 0.5 }),
  files: lang => {
    const texts = { edText1: lang('꼭꼭 숨었어요. 이제 찾으러 가요!', 'Everyone is hiding. Here I come!'),
      edText2: lang('모두 찾았다! 숨바꼭질은 정말 재미있어요.', 'Found you all! Hide and seek is so much fun.') }
    return {
      ...concert(lang, {
        number: 5, title: lang('숨바꼭질', 'Hide and Seek'), colour: '#35b07a', score: score(lang), cast,
        emblem: rows([1, 0, 4], (kind, i) => place(peeking(kind), i * 150 - 150, 84, { size: 1.15 })),
        backdrop: ['gameSong/game_5/hide_in_bg1.jpg', glade + rows([[400, 0], [960, 4]], (x, kind) => place(things[kind], x, 400)) + boards()],
      }),
      'sound/narr1_ed.mp3': voice(texts.edText1), 'sound/narr2_ed.mp3': voice(texts.edText2),
      ...inGame({
        'strings.json': texts, 'hide_1_bg.jpg': picture(1024, 614, garden), 'hide_1_h.json': sparkle,
        'hide_1_a.json': sized(kid, ['stand', 'shake', 'hop', counting], 1.1, 150),
        ...filesOf(friends, (figure, kind) => ({
          [`hide_1_${'bcdefg'[kind]}.json`]: sized(figure, ['walk', 'wave', 'shake', thinking], 1.05, 150),
          [`hide_2_${'fdgech'[kind]}.json`]: sized(figure, ['stand', 'hop'], 0.6, 66),
        })),
        ...filesOf(places, ({ back }, i) => ({ [`hide_2_${i + 1}_bg.jpg`]: picture(1024, 614, back) })),
        'data_item.plist': sheet({
          'hide_1_i.png': thought, 'hide_1_k.png': picture(790, 170, board(790, 168)), 'hidden_c_2.png': missMark,
          'shadow.png': picture(190, 36, oval(95, 18, 90, 14, '#1d3b1a', { see: 0.18 })),
          ...filesOf(friends, (figure, kind) => ({
            ...frames(kind, 1), ...frames(kind, 2), [`hide_2_1_j_${[3, 4, 6, 2, 1, 5][kind]}.png`]: portrait(figure, 42, gold),
          })),
          ...filesOf(places, ({ bar: [letter, colour], a, b }, i) => ({
            [`hide_2_${i + 1}_${letter}.png`]: cropped(picture(1024, 116, bar(colour))),
            ...filesOf(Object.entries(b ? { a, b } : { a }), ([name, [drawing, x, y]]) =>
              ({ [`hide_2_${i + 1}_${name}.png`]: cutOut(drawing, [x, 614 - y]) })),
          })),
        }),
        '2_ed.jpg': picture(1024, 614, garden, rows([[1, 180, 256, 0.85], [3, 400, 250, 0.85],
          [5, 850, 252, 0.85], [0, 90, 410, 1.2], [2, 310, 420, 1.2], [4, 930, 416, 1.2]], (kind, x, y, size) =>
          place(peeking(kind), x, y, { size })),
          leaning(621, 291, 14, 0.7), bush(560, 600, 3.2, { dots: white })),
        '3_ed.jpg': picture(1024, 614, glade, rows([[90, 440], [215, 470], [340, 440], [470, 470], [860, 380], [950, 470]],
          (x, y, i) =>
          standing(friends[i], x, y, 0.8, i % 2 ? 'wave' : 'cheer', i % 2 * 0.3)), oval(728, 538, 90, 14, '#1d3b1a', { see: 0.16 }),
          leaning(694, 313, -9, 0.6)),
      }),
    }
  },
}
