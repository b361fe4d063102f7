// The poo song: where food goes, and what it is good for in the end.
import {
  basin, bead, box, bunting, disc, each, friend, glow, holding, icon, picture, place, standing, toilet, towelRail, twinkle, voice, walls,
  white, gold, mirror, tub,
} from '../../../kit.mjs'
import { cartful, garden, gardenGame, sunflower } from './poo.garden.mjs'
import { broccoli, droplet, insides, poo } from './poo.tummy.mjs'
import { boards, concert, games, kidAs, notes } from './songs.pack.mjs'

const score = lang => ({
  key: 'C', mood: 'playful', lead: ['marimba', 'horn'], pace: 92, strum: ['marimba', '. . u . . . u .'], bass: '1 . 5 . 1 . 5 .',
  melody: `5 5 1 1 . . . . | 3 2 3 - . . . . | 6 - 5 - 4 - 3 - | 2 - - 3 2 . . .
         | 5 4 3 4 5 4 3 - | 2 3 4 2 5 - 5 - | . . 1 - - . . .`,
  chords: '1 | 1 | 4 4 4 1 | 5 | 1 | 5 | 1',
  words: lang([
    '아삭아삭 먹으면 | 응가 여행 떠나요 | 꼬불꼬불 길 따라 | 나온 것은 바로 똥',
    '변기 위에 앉아서 | 하나 둘 셋 끙끙끙 | 퐁당퐁당 잘 가라 | 손도 싹싹 씻고 끝',
  ], [
    'Crunch an apple, munch a pear | Down they go, I wonder where | Round and round and through and through | Out they come, and that is poo',
    'On the potty, one, two, three | Plip and plop, hooray for me | Wave goodbye and flush away | Wash my hands and off to play',
  ]),
})

const paperRoll = icon('roll-of-paper', 0, -16, 64)
const washroom = walls(1024, 614, 440, '#bfe8f5', { tiled: true }) + bunting([60, 104], [964, 104], 50) + mirror(140, 210, { size: 0.8 }) +
  towelRail(880, 200, { colour: '#ffd166' }) + each([[330, 190, 22], [372, 160, 12], [680, 176, 26], [640, 206, 12]], ([x, y, r]) =>
    bead(x, y, r, '#e8f8ff')) + boards('#f3c98f')
const cast = {
  'json/in_a': { figure: poo(gold), at: [863.5, 301.5], stands: [864, 474, 1.4] },
  'json/in_b': { figure: broccoli, at: [192, 312], stands: [168, 474, 1.4] },
  'json/in_c': { figure: holding(friend('dabu'), paperRoll), at: [658, 326], stands: [694, 492, 1.05] },
  'json/in_d': { figure: friend('mirel'), at: [369, 316.5], stands: [336, 492, 1.05] },
  'json/in_e': { figure: kidAs('panda'), at: [511, 352.5] },
}

const wellDone = picture(1024, 614, walls(1024, 614, 400, '#bfe8f5', { tiled: true, ground: '#c9d0f0' }), mirror(130, 130), basin(130, 410),
  tub(860, 420), towelRail(860, 130, { colour: '#ffd166' }), toilet(512, 476, { size: 1.8, colour: '#ffb3c7' }),
  standing(friend('dabu', { sits: true }), 512, 356, 1.15, 'wave'), standing(poo(gold), 730, 474, 1.3, 'cheer', 0),
  standing(broccoli, 310, 474, 1.3, 'cheer', 0), standing(droplet, 180, 480, 1.1, 'wave'),
  each([[350, 130], [680, 110], [740, 220]], ([x, y]) => twinkle(x, y, 22, gold)))
const inBloom = picture(1024, 614, garden,
  each([[90, 1.5], [230, 1.9], [790, 1.9], [936, 1.5]], ([x, size]) => sunflower(x, 470, size)),
  place(cartful, 620, 400), standing(friend('mirel'), 390, 478, 1.2, 'cheer', 0))

export default {
  game: [8, 3],
  tile: box(0, 0, 118, 118, 0, '#8fd4f5') + disc(59, 62, 60, glow(white)) + standing(poo(gold), 54, 106, 0.82, 'cheer', 0) +
    place(notes('#e8436f'), 94, 26, { size: 0.5 }),
  files: lang => ({
    ...concert(lang, {
      number: 14, title: lang('응가 여행', 'The Poo Song'), colour: '#2fa8c9', score: score(lang), cast,
      emblem: standing(broccoli, -160, 90, 1.2, 'wave') + standing(droplet, 160, 90, 1.2, 'wave') +
        standing(poo(gold), 0, 86, 1.7, 'cheer', 0),
      backdrop: ['source/intro/intro_bg.jpg', washroom],
    }),
    ...games(14, score(lang), {
      says: lang('배 속 음식을 콕콕 눌러서 부숴요! 폭탄은 조심!', 'We are in the tummy. Tap the food to mash it. Mind the bomb!'),
      ending: lang('퐁당! 응가를 하니까 배가 시원해요.', 'Plop! Now the tummy feels good.'),
    }, {
      says: lang('수레가 응가 밑에 오면 콕 눌러요!', 'Tap when the cart is under the poo!'),
      ending: lang('응가 거름 덕분에 꽃이 활짝 피었어요!', 'Look how the poo made the flowers grow!'),
    }),
    'sound/s14_g1_narr2.mp3': voice(lang('응가를 손가락으로 끌어 줘요. 두 친구를 만나서 변기로 가요!', 'Lead the poo with your finger, first to its two friends, and then to the toilet!')),
    ...insides(), ...gardenGame(lang), 'source/1_ed.jpg': wellDone, 'source/2_ed.jpg': inBloom,
  }),
}
