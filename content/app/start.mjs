// The way in: the first picture, consent, and the choice between the two themes.
import { cloud, greens, hill, meadow, plate, words } from '../kit/art.mjs'
import { friend } from '../kit/friends.mjs'
import { picture } from '../kit/render.mjs'
import { ball, box, clipped, darker, disc, down, glow, oval, place, shape, stroke } from '../kit/shapes.mjs'
import { standing } from '../kit/skeleton.mjs'
import { vehicle } from '../kit/vehicles.mjs'

const themes = { mi: ['#ff8fb5', lang => lang('미렐과 친구들', 'Mirel and friends')], be: ['#ffb52e', lang => lang('벡사와 자동차들', 'Bexa and the cars')] }
const cast = {
  mi: (x, y, size) => standing(friend('dabu'), x - 104 * size, y - 14 * size, size * 0.86, 'wave') + standing(friend('fennic'), x + 108 * size, y - 14 * size, size * 0.86, 'cheer', 0) + standing(friend('mirel'), x, y, size, 'wave'),
  be: (x, y, size) => standing(vehicle('valo'), x + 70 * size, y - 92 * size, size * 0.72, 'cheer', 0) + standing(vehicle('kelpo'), x - 84 * size, y - 76 * size, size * 0.72, 'stand') + standing(vehicle('bexa'), x, y, size * 1.02, 'wave'),
}

const portrait = (theme, draw) => picture(320, 340, disc(160, 170, 156, darker(themes[theme][0], 0.12)), disc(160, 164, 154, '#ffffff'), place(
  clipped(0, 0, 284, 284, 142, box(0, 0, 284, 284, 0, down('#8fdcff', '#e2f7ff')) + cloud(60, 60, 0.5) + cloud(230, 44, 0.4) + oval(142, 290, 210, 96, down(...greens.near)) + draw), 18, 22))

const accept = (text, done) => picture(300, 84, plate(300, 84, done ? '#5cc24a' : '#c9c2d6', { round: 34, deep: 8 }), words(text, done ? 168 : 150, 38, 34, '#ffffff'), done ? stroke('M44 40L62 56L90 24', '#ffffff', 11) : '')

// The child flies over the meadow in a balloon; a photo takes the place of its face at (512, 217).
const balloon = shape('M452 330Q360 260 364 150Q380 20 512 16Q644 20 660 150Q664 260 572 330Z', ball('#ff9fb8', '#f2608d')) +
  shape('M486 330Q436 200 512 16Q588 200 538 330Z', '#ffd76b') + oval(430, 90, 22, 44, '#ffffff', { see: 0.35 }) +
  stroke('M460 330L474 372M564 330L550 372', '#a8714a', 5) + box(462, 368, 100, 62, 18, down('#d99a5e', '#b87440')) + stroke('M466 388H558M466 406H558', '#a8643a', 4) +
  disc(512, 217, 92, '#ffffff') + disc(512, 217, 82, ball('#fff3d9', '#ffe0b0'))

export default {
  files: lang => ({
    [`image/commonAll/${lang}/main.jpg`]: picture(1024, 614, meadow(1024, 614, { horizon: 400 }), balloon,
      standing(friend('mirel'), 160, 500, 0.85, 'wave'), standing(friend('dabu'), 300, 498, 0.85, 'cheer', 0), standing(vehicle('bexa'), 830, 510, 0.9, 'cheer', 0)),

    // Between the two columns that a parent reads, friends look on.
    'image/commonAll/common/privacy/img_intro_line.png': picture(300, 560, box(148, 150, 4, 390, 2, '#eadfd3'),
      standing(friend('mirel'), 108, 128, 0.4, 'wave'), standing(vehicle('bexa'), 200, 120, 0.36, 'cheer', 0)),
    [`image/commonAll/${lang}/privacy/btn_intro_accept_dim.png`]: accept(lang('동의합니다', 'I agree'), false),
    [`image/commonAll/${lang}/privacy/btn_intro_accept_sel.png`]: accept(lang('동의합니다', 'I agree'), true),

    [`image/commonAll/${lang}/selectCharacter/select_bg.jpg`]: picture(1024, 614, box(0, 0, 1024, 614, 0, down('#ffe7b8', '#ffd0dc')),
      disc(344, 223, 290, glow('#ffffff')), disc(679, 223, 290, glow('#ffffff')), hill(1024, 614, 470, ['#ffc0d2', '#ffa9c2'], { swing: 16 }),
      words(lang('누구랑 놀까요?', 'Who do you want to play with?'), 512, 446, 42, '#7a4a6a', { edge: '#ffffff' })),
    'image/commonAll/common/selectCharacter/ch_mirel.png': portrait('mi', place(cast.mi(0, 0, 1.02), 142, 262)),
    'image/commonAll/common/selectCharacter/ch_bexa.png': portrait('be', place(cast.be(0, 0, 0.96), 138, 250)),
    'image/commonAll/common/selectCharacter/ch_line.png': picture(350, 370, disc(175, 180, 164, 'none', { line: '#ff7a3d', width: 16 }),
      disc(292, 62, 38, '#5cc24a', { line: '#ffffff', width: 7 }), stroke('M274 62L288 76L312 46', '#ffffff', 10)),
    // The other theme, when the hub asks whether to go there: "mi" is what Mirel's theme shows.
    ...Object.fromEntries([['mi', 'be'], ['be', 'mi']].map(([here, there]) => [`image/commonAll/${lang}/selectCharacter/popup_character_${here}.png`,
      picture(620, 470, box(4, 12, 612, 456, 54, '#4b3a63', { see: 0.25 }), box(4, 4, 612, 456, 54, themes[there][0]), box(16, 16, 588, 432, 44, '#fff9ef'),
        clipped(34, 34, 552, 270, 34, box(34, 34, 552, 270, 0, down('#8fdcff', '#e2f7ff')) + cloud(120, 90, 0.7) + cloud(500, 80, 0.6) + oval(310, 330, 420, 96, down(...greens.near)) + cast[there](310, 286, 1)),
        words(lang(`${themes[there][1](lang)}에게 갈까요?`, `Visit ${themes[there][1](lang)}?`), 310, 332, 29, '#7a4a6a'))])),

    // Buttons
    'image/commonAll/common/btn/button_small.png': picture(124, 49, plate(124, 49, '#ff8a5c', { round: 21, deep: 6 })),
    'image/commonAll/common/btn/button_big.png': picture(250, 84, plate(250, 84, '#ff8a5c', { round: 36, deep: 9 })),
  }),
}
