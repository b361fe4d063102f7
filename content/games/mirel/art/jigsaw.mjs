// The jigsaw. Its places are those of the sliding puzzle, too.
import { block, box, down, effect, icon, jigsawFrames, picture, place, sheet, solid, voice, white, wood } from '../../../kit.mjs'
import { pictures } from './jigsaw.pictures.mjs'
import { puzzleFiles } from './puzzles.common.mjs'

const piece = 'M-26 -32H-7A12 12 0 1 1 7 -32H26Q32 -32 32 -26V-7A12 12 0 1 1 32 7V26Q32 32 26 32H-26Q-32 32 -32 26V-26Q-32 -32 -26 -32Z'

export default {
  game: [3, 5],
  tile: place(solid(piece, '#5cb0f5') + icon('crown', 0, -2, 44), 51, 64, { turn: -8 }),
  files: lang => ({
    'title.mp3': voice(lang('조각 퍼즐!', 'Jigsaw puzzle!')),
    'narr_01.mp3': voice(lang('퍼즐 조각을 끌어서 그림을 맞춰 보세요!', 'Slide each piece to its place in the picture!')),
    'snd_click.mp3': effect('pop'),
    ...puzzleFiles(pictures),
    'data_item.plist': sheet({
      ...jigsawFrames(),
      'jigsaw_a.png': picture(546, 546, box(0, 0, 546, 546, 0, white)),
      'jigsaw_b.png': picture(230, 580, block(0, 0, 230, 580, 30, wood, 6), box(11, 12, 208, 554, 20, '#c8925e'),
        box(11, 17, 208, 549, 20, down('#fff0d4', '#ffe2b8'))),
    }),
  }),
}
