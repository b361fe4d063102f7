// Cups: at a tea party in the garden, the smallest guests hide under the teacups.
import {
  blossom, box, bunting, bush, cardOf, daisy, disc, down, effect, egg, filesOf, friend, gold, heart, icon, lighter, narrated, oval,
  picture, pivoted, place, rod, rows, several, shade, shadow, shape, sheet, skeleton, skies, sky, solid, standing, star, stroke, voice,
  white, within,
} from '../../../kit.mjs'

// Upside down, around its middle. Its edge is strong, so that an eye can follow it past its twins.
const marks = [[-62, 50], [0, 62], [62, 50], [-36, -14], [36, -14], [-50, -66], [0, -62], [50, -66]]
const bell = 'M-106 100C-102 -20 -100 -104 0 -104S102 -20 106 100Q0 138 -106 100Z'
const teacup = ([colour, mark], turn = 0) => rod('M78 -46C142 -58 140 52 92 52', lighter(colour, 0.15), 17) +
  solid('M-44 -96L-48 -116Q0 -126 48 -116L44 -96Z', lighter(colour, 0.2)) +
  stroke(bell, shade(colour, 0.9), 9) + solid(bell, colour, rows(marks, (x, y) => place(mark(0, 0), x, y, { turn })),
    stroke('M-112 92Q0 130 112 92', white, 22), stroke('M-112 79Q0 117 112 79', gold, 5))
const cups = [
  ['#ff7d9c', (x, y) => heart(x, y, 15, white)], ['#55b4f2', (x, y) => star(x, y, 14, '#fff08a')],
  ['#62cf8a', (x, y) => daisy(x, y, 15)], ['#ffa53d', (x, y) => disc(x, y, 13, white)],
]

const teapot = shadow(0, 0, 70) + rod('M52 -80C112 -96 108 -20 56 -30', '#c9b8f5', 12) +
  solid('M-50 -26Q-92 -34 -104 -96L-84 -96Q-76 -66 -50 -70Z', '#c9b8f5') +
  solid(egg(0, -54, 68, 54), '#d9ccfa', daisy(0, -50, 22)) + solid('M-36 -100Q0 -132 36 -100Z', '#b9a5f0') + disc(0, -122, 9, gold)
const cloth = 'M-60 400Q-40 290 512 284T1084 400V614H-60Z'
const trellis = several(17, i => stroke(`M${i * 80 - 300} 320l300 -320M${i * 80 - 300} 0l300 320`, white, 6, 0.5))
const roses = rows([[10, 20], [90, -6], [-6, 130], [1014, 150], [940, 0], [1020, 50]], (x, y) =>
  bush(x, y + 40, 1.5, { leaves: '#93d98a', dots: '#ffb3c7' }))
const party = sky(1024, 400, skies.morning) + trellis +
  several(8, i => bush(i * 150, 340, 2, { leaves: i % 2 ? '#b4e6a0' : '#a3de98' })) + roses +
  bunting([60, 60], [512, 40], 44, 1.2) + bunting([512, 40], [980, 60], 44, 1.2) +
  shape(cloth, down('#fffaf0', '#ffeedd'), { line: '#ffc9d6', width: 8 }) +
  within(cloth, several(15, i => shape(`M${i * 80 - 68} 280h40L${i * 150 - 463} 614h-75Z`, '#ffb3c7', { see: 0.16 })) +
    rows([[306, 16], [346, 22], [400, 28], [466, 36], [548, 44]], (y, h) => box(0, y, 1024, h, 0, '#ffb3c7', { see: 0.16 }))) +
  place(teapot, 400, 322, { size: 0.7 }) + oval(630, 316, 52, 12, white, { line: '#e6dcf5', width: 3 }) + icon('shortcake', 630, 282, 76) +
  icon('cookie', 56, 570, 76) + icon('cookie', 112, 592, 60) + icon('strawberry', 960, 572, 66, { turn: 20 }) +
    place(blossom(18, '#ffd166'), 896, 594)
const lace = several(20, i => oval(122 * Math.cos(i * Math.PI / 10), 34 * Math.sin(i * Math.PI / 10), 22, 10, '#cfeaf7')) +
  oval(0, 0, 124, 35, '#e4f5fc') + oval(0, 0, 104, 27, 'none', { line: shade('#cfeaf7', 0.1), width: 3 })
const doily = (x, y, size) => place(lace, x, y, { size })
const table = party + rows([[233, 444, 1], [511, 510, 1], [793, 440, 1]], doily)

const guests = lang => [
  ['wobin', 0.84, lang('워빈이', 'Wobin')], ['chick', 0.74, lang('병아리가', 'The chick')],
  ['gavi', 0.74, lang('가비가', 'Gavi')], ['sisel', 0.7, lang('시셀이', 'Sisel')],
]
const cupAt = (cup, x, y, how) => place(teacup(cups[cup], how?.turn === 180 ? 180 : 0), x, y, how)

export default {
  game: [4, 3],
  tile: box(0, 0, 118, 118, 0, '#fff0dc') + standing(friend('chick'), 62, 88, 0.32) + cupAt(0, 62, 82, { size: 0.22, turn: 180 }),
  files: lang => ({
    'title.mp3': voice(lang('어느 컵에 숨었을까?', 'Hide and seek, with cups!')),
    ...narrated({
      opText: lang('친구들이 컵 속에 숨는대요.\n어디 있는지 찾아볼까요?', 'Our friends are hiding under the cups.\nShall we find them?'),
      edText: lang('까꿍! 모두 찾았어요!', 'Peekaboo! You found them all!'),
    }),
    'op.jpg': picture(1024, 614, table, cupAt(1, 233, 341), cupAt(2, 793, 341), standing(friend('wobin'), 500, 490, 1.05, 'wave'),
      cupAt(0, 560, 140, { turn: 22, size: 0.9 })),
    'ed.jpg': picture(1024, 614, party, rows([0, 1, 2, 3], i => cupAt(i, i < 2 ? 120 : 904, i % 2 ? 252 : 400, { size: 0.72 })),
      doily(512, 420, 2.1), rows(guests(lang), (name, size, _, i) =>
        standing(friend(name), 290 + i * 148, 430, size * 1.3, i % 2 ? 'cheer' : 'wave', 0))),

    '1_back.jpg': picture(1024, 614, table),
    ...filesOf(guests(lang), ([name, size, called], i) => ({
      [`${'abcd'[i]}.json`]: skeleton(friend(name), ['wave', 'cheer', 'shake'], { size, middle: 66 / size }),
      [`narr_${i + 1}.mp3`]: voice(lang(`${called} 숨어요. 어느 컵인지 잘 보고 눌러요!`, `${called} is hiding. Watch closely, then tap the right cup!`)),
      [`${i + 1}_yaho.mp3`]: voice(lang('까꿍!', 'Peekaboo!'), name),
      [`${i + 1}_cry.mp3`]: voice(lang('나 여기 있는데! 한 번 더!', 'I\'m over here! Try again!'), name),
    })),
    'data_item.plist': sheet(filesOf(cups, (cup, i) => ({ [`e_${i + 1}.png`]: pivoted(teacup(cup), { size: [276, 260] }) }))),
    'data_card.plist': sheet(filesOf(cups, ([colour], i) => ({
      [`${i + 1}.png`]: cardOf(oval(226, 340, 130, 26, white) + cupAt(i, 226, 216, { size: 1.05, turn: 180 }), lighter(colour, 0.6)),
    }))),
    'card_0.mp3': voice(lang('예쁜 찻잔!', 'A pretty teacup!')),
    'snd_cup_down.mp3': effect('drop'), 'snd_cup_up.mp3': effect('pop'), 'snd_mix.mp3': effect('whoosh'),
    'snd_success.mp3': effect('chime'), 'snd_fail.mp3': effect('boing'),
  }),
}
