// The sliding puzzle: left of the board stand the model, Mirel on a ledge, and her alarm clock.
import {
  bead, block, both, box, down, effect, friend, icon, picture, place, rod, several, shadow, sheet, skeleton, stroke, underWords, voice, white,
  wood, words,
} from '../../../kit.mjs'
import { frameAround, puzzleFiles } from './puzzles.common.mjs'
import { blue, green, pink, red, yellow } from './search.parts.mjs'
import { pictures } from './sliding.pictures.mjs'

const seams = stroke('M182 0V546M364 0V546M0 182H546M0 364H546', white, 4, 0.85)
const easel = colour => both(side => shadow(205 + side * 122, 602, 30) + rod(`M${205 + side * 96} 300L${205 + side * 122} 596`, wood, 14)) +
  frameAround(68.5, 33.5, 273, colour)
const alarmClock = both(side => rod(`M${side * 16} 22l8 14`, '#7d769c', 7) + bead(side * 22, -27, 14, yellow)) + bead(0, 0, 33, red) +
  bead(0, 0, 25, white) + stroke('M0 -16V0l11 7', '#5a4470', 4.5)

export default {
  game: [3, 6],
  tile: block(13, 10, 92, 94, 14, white) + several(3, i => place(block(0, 0, 39, 39, 9, [pink, blue, green][i]) +
    words(i + 1, 19.5, 18, 30, white), 18 + i % 2 * 43, 15 + (i >> 1) * 43)) + icon('star', 81, 78, 28),
  files: lang => ({
    'title.mp3': voice(lang('밀어서 맞추는 퍼즐!', 'Sliding puzzle!')),
    'narr_01.mp3': voice(lang('조각을 빈칸으로 밀어서 작은 그림과 똑같이 맞춰 보세요!', 'Slide the tiles into the gap, to match the little picture!')),
    'snd_mirel_smile.mp3': voice(lang('시작!', 'Ready!'), 'mirel'),
    'snd_mirel_success.mp3': voice(lang('해냈다!', 'You did it!'), 'mirel'),
    'snd_mirel_fail.mp3': voice(lang('아깝다! 다른 그림도 해 볼까?', 'So close! Let\'s try another one.'), 'mirel'),
    'snd_piece_move.mp3': effect('tap', underWords), 'snd_time.mp3': effect('bell'), 'snd_alarm.mp3': effect('clock', { loop: true }),
    'snd_replay.mp3': effect('again'),
    ...puzzleFiles(pictures, { seams, furnished: easel }),
    'sliding.json': skeleton(friend('mirel'), ['stand', 'point', 'cheer', 'wave'], { size: 0.72, middle: 130 }),
    'box.jpg': picture(10, 10, box(0, 0, 10, 10, 0, white)),
    'data_item.plist': sheet({
      'sliding_a.png': picture(566, 566, box(0, 0, 566, 566, 0, white)),
      'sliding_d_1.png': picture(290, 44, block(0, 0, 290, 44, 20, wood), box(7, 9, 276, 24, 12, '#fff6e3')),
      'sliding_d_2.png': picture(276, 26, box(0, 0, 276, 24, 12, down('#a6ec7a', '#4fc25a')), box(12, 4, 252, 5, 3, white, { see: 0.5 })),
      'sliding_d_3.png': picture(84, 90, place(alarmClock, 42, 45)),
    }),
  }),
}
