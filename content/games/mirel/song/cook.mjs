// The cook song: strawberries are gathered on a drive through the fields, and three friends eat up two cakes.
import { box, disc, each, friend, glow, gold, holding, icon, picture, place, rod, standing, walls, bunting, shelf, jar, pot, fridge, stove }
  from '../../../kit.mjs'
import { basket, berry, chef, drive, fields, kid, toque } from './cook.drive.mjs'
import { cake, party, slice, tableTop, tearoom } from './cook.table.mjs'
import { boards, concert, faceOn, games, hooray, notes } from './songs.pack.mjs'

const score = lang => ({
  loud: -20,   // it goes on at three quarters of that while the child plays
  key: 'C', mood: 'playful', lead: ['marimba', 'glockenspiel'], pace: 92,
  strum: ['marimba', '. . u . . . u .'], drums: { kick: 'x . . . . . . .', wood: 'x . . . x . x .' },
  melody: '6 4 5 3 5 . 5 . | 5 . . . 6 4 5 3 | 2 2 . . 1 - - . | 1 2 3 2 1 2 3 . | 4 5 6 4 3 2 1 -',
  chords: '4 1 5 5 | 5 5 4 1 | 5 1 | 1 | 4 4 5 1',
  words: lang([
    '밀가루를 솔솔솔 | 달걀 하나 톡톡톡 | 빙글빙글 저어요 | 나는 꼬마 요리사',
    '하얀 크림 바르고 | 빨간 딸기 콕콕콕 | 친구들아 모여라 | 나눠 먹자 냠냠냠',
  ], [
    'Shake the sugar, crack an egg | Do not drop it on your leg | Stir it round and let it bake | Look at me, I made a cake',
    'Spread the cream and do not stop | Put a berry on the top | One for you and one for me | Come, my friends, it\'s time for tea',
  ]),
})

const bakehouse = walls(1024, 614, 440, '#ffe6c4', { tiled: true }) + bunting([60, 110], [964, 110], 46) +
  fridge(110, 440, { colour: '#a8e6d0' }) + stove(900, 440, { size: 1.2 }) + pot(900, 276) +
  each([290, 734], x => shelf(x, 226, { on: jar(-60, 0) + jar(-10, 0, { colour: gold, h: 64 }) + icon('cupcake', 52, -28, 58) })) + boards()

const spoon = rod('M0 20V-56', '#e8b57e', 9) + disc(0, -66, 15, '#e8b57e')
const cast = {
  'json/cook_in_a': { figure: chef('hulm'), at: [803.5, 264.5], stands: [862, 474, 0.8] },
  'json/cook_in_b': { figure: chef('gavi'), at: [167, 301.5] },
  'json/cook_in_c': { figure: holding(chef('mirel'), spoon, { hand: 'L' }), at: [392.5, 307] },
  'json/cook_in_d': { figure: holding(chef('dabu'), place(berry, 0, -20, { size: 0.7 })), at: [644.5, 306.5] },
  'json/cook_in_e': { figure: kid, at: [514.5, 359.5] },
}

const fullBasket = each([[-52, -8], [52, -8], [0, -14], [-28, -46], [28, -46], [0, -78]], ([x, y]) => place(berry, x, y, { size: 0.75 })) + basket
const harvest = picture(1024, 614, place(fields(), -1900, 0),
  standing(chef('mirel'), 120, 470, 1, 'cheer', 0), standing(chef('dabu'), 904, 470, 1, 'wave'),
  each([305, 719], x => place(fullBasket, x, 390, { size: 1.2 })), standing(kid, 512, 476, 1.35, hooray))
const teaTime = picture(1024, 614, tearoom,
  each([['sisel', 130], ['gavi', 310], ['hulm', 722], ['mirel', 900]], ([name, x]) => standing(friend(name), x, 420, 1.05, 'cheer', 0)),
  standing(kid, 512, 440, 1.4, hooray), tableTop,
  each([168, 336, 512, 692, 860], (x, i) => place(slice(i % 2), x, 396, { size: 0.8 })))

export default {
  game: [8, 1],
  tile: box(0, 0, 118, 118, 0, '#8fdcc4') + disc(59, 60, 60, glow('#ffffff')) + place(cake(0), 59, 66, { size: 0.42 }) +
    place(toque, 34, 44, { size: 0.45, turn: -16 }) + place(notes('#e8436f'), 92, 26, { size: 0.5 }),
  files: lang => ({
    ...concert(lang, {
      number: 12, title: lang('꼬마 요리사', 'The Little Cook'), colour: '#f0608f', score: score(lang), cast,
      emblem: standing(chef('mirel'), -170, 150, 0.8, 'cheer', 0) + standing(chef('dabu'), 170, 150, 0.8, 'wave') +
        place(cake(0), 0, 10, { size: 0.85 }),
      backdrop: ['source/intro/intro_bg.jpg', bakehouse],
    }),
    ...games(12, score(lang), {
      says: lang('케이크에 딸기가 필요해요. 빨간 딸기만 콕 눌러요!', 'Our cake needs strawberries. Tap only the strawberries!'),
      ending: lang('딸기를 가득 모았어요. 이제 케이크를 만들어요!', 'So many strawberries! Now we can bake.'), face: faceOn(512, 476, 1.35),
    }, {
      says: lang('친구가 무엇을 먹고 싶을까요? 끌어서 입에 쏙 넣어 줘요!', 'What does each friend want? Drag it to their mouth!'),
      ending: lang('함께 먹으니까 더 맛있어요!', 'Cake is best when we share it!'), face: faceOn(512, 440, 1.4),
    }),
    ...drive(), ...party(), 'source/2_ed.jpg': harvest, 'source/3_ed.jpg': teaTime,
  }),
}
