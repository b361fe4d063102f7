// What all games share: sparkles, hints, and the pieces of the jigsaw and the search games.
import {
  ball, blurred, box, disc, down, friend, glow, jigsawFrames, oval, picture, place, posed, shape, sheet, star, stroke,
} from '../kit.mjs'
import { arrow } from '../kit/things/spares.mjs'

// ---- the search for differences: a burning fuse with Mirel at its end -----------------------------------------------
const bomb = (spark, x = 0) => picture(100, 110, disc(48, 66, 38, ball('#7a7396', '#3a3454')), oval(36, 50, 12, 8, '#ffffff', { see: 0.45 }),
  box(36, 22, 24, 14, 5, '#8b84a8'),
  stroke('M48 22Q50 8 66 10', '#c98f5a', 6), star(70 + x, spark + 2, spark, '#ffb02e'), star(70 + x, spark + 2, spark * 0.5, '#fff3a8'),
  disc(38, 68, 5, '#ffffff'), disc(58, 68, 5, '#ffffff'), stroke('M40 80Q48 86 56 80', '#ffffff', 4))
const boom = (r, turn) => picture(220, 220, place(star(0, 0, r, '#ff8a3d', {}, { points: 9, inner: 0.66 }) +
  star(0, 0, r * 0.7, '#ffd23e', {}, { points: 9, inner: 0.66 }) + disc(0, 0, r * 0.3, '#ffffff'), 110, 110, { turn }))
const windows = 'M0 0H1024V614H0ZM30 12Q12 12 12 30V500Q12 518 30 518H486Q504 518 504 500V30Q504 12 486 12ZM538 12Q520 12 520 30V500Q520 518 538 518H994Q1012 518 1012 500V30Q1012 12 994 12Z'


export default {
  files: () => ({
    'plist/common/game/item_etc.plist': sheet({
      ...jigsawFrames(),
      'scroll.png': picture(214, 570, box(0, 4, 214, 566, 34, '#e0a567'), box(0, 0, 214, 562, 34, '#ffcf96'),
        box(9, 9, 196, 544, 27, down('#fff6e6', '#ffe9c9'))),
      'o.png': picture(120, 120, disc(60, 60, 46, 'none', { line: '#ffffff', width: 19 }),
        disc(60, 60, 46, 'none', { line: '#ff5d7a', width: 11 })),
      'x.png': picture(110, 110, stroke('M26 26L84 84M84 26L26 84', '#ffffff', 27), stroke('M26 26L84 84M84 26L26 84', '#5c8df0', 17)),
      'wrong_a.png': picture(1024, 614, shape(windows, '#ffc46b').replace('<path', '<path fill-rule="evenodd"'),
        box(148, 524, 150, 84, 30, '#fff8ec')),
      'wrong_b_1.png': picture(602, 26, box(0, 0, 602, 26, 13, '#d98f3a')),
      'wrong_b_2.png': picture(602, 26, box(3, 4, 596, 18, 9, down('#fff3a8', '#ff8a3d'))),
      'wrong_b_3.png': bomb(13), 'wrong_b_4.png': bomb(19, 2), 'wrong_b_5.png': boom(86, 0), 'wrong_b_6.png': boom(98, 20),
      'wrong_b_7.png': picture(110, 112, place(posed(friend('mirel'), 'surprise', 1), 55, 110, { size: 0.37 })),
      'wrong_b_8.png': picture(110, 112, place(posed(friend('mirel'), 'call', 0.25), 55, 110, { size: 0.37 })),
    }),
    'image/commonAll/common/etc/twinkle.png': picture(96, 96, disc(48, 48, 46, glow('#fff3a8')),
      star(48, 48, 40, '#ffffff', { width: 2 }, { points: 4, inner: 0.2 }), disc(48, 48, 9, '#ffffff')),
    'image/commonAll/common/etc/blingbling.png': picture(92, 92, star(46, 48, 32, '#dcdcdc', { width: 18 }),
      star(46, 46, 29, down('#fdfdfd', '#f2f2f2'), { width: 15, line: '#f8f8f8' }), place(oval(0, 0, 9, 5, '#ffffff'), 36, 34, { turn: -30 })),
    'image/commonAll/common/x.png': picture(150, 150, stroke('M36 36L114 114M114 36L36 114', '#ffffff', 36),
      stroke('M36 36L114 114M114 36L36 114', '#ff5d6e', 24)),
    'image/commonAll/common/all_arrow.png': picture(92, 94, place(arrow(), 46, 86)),
    'image/commonAll/common/tooltip.png': picture(90, 60, box(0, 3, 90, 57, 28, '#4b3a63', { see: 0.2 }), box(0, 0, 90, 56, 28, '#ffffff')),
    'image/commonAll/common/shadow.png': picture(220, 60, blurred(4, oval(110, 30, 92, 18, '#20203a', { see: 0.32 }))),
    'rain.png': picture(8, 54, box(1, 0, 6, 54, 3, down('#e6f7ff', '#9bd7ff'), { see: 0.75 })),
    'snow.png': picture(40, 40, disc(20, 20, 19, glow('#ffffff')), disc(20, 20, 10, '#ffffff')),
  }),
}
