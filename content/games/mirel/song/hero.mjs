// The hero song: capes on! The child rescues eight animals, and three heroes outwit three rascals.
import {
  box, cloud, disc, each, friend, glow, gold, moon, picture, place, shape, skeleton, sky, skyline, standing, star, stars, together,
} from '../../../kit.mjs'
import { battle, dusk } from './hero.battle.mjs'
import { badge, dabu, heroMoves, kid, mirel, rascalMoves, rascals } from './hero.cast.mjs'
import { sounds } from './hero.sounds.mjs'
import { animals, feast, town } from './hero.town.mjs'
import { boards, concert, faceOn, games, grounded, hooray, notes, singing } from './songs.pack.mjs'

const score = lang => ({
  key: 'F', mood: 'march',
  melody: `5_ - - 5_ 1 - - 2 | 3 - - 2 1 - - - | 5_ - - 5_ 2 - - 3 | 4 - - 3 2 - - -
         | 5 - - 3 5 - - 3 | 4 - - 3 2 - - - | 5_ - - 5_ 1 - - 3 | 2 - - 7_ 1 - - -`,
  chords: '1 | 1 | 5 | 5 | 1 | 5 | 1 | 5 1',
  words: lang([
    '빨간 망토 휘날려 | 바람처럼 달려요 | 도와줘요 부르면 | 내가 간다 슝슝슝',
    '친구 손을 꼭 잡고 | 씩씩하게 걸어요 | 우리 모두 다 함께 | 꼬마 영웅 짠짠짠',
  ], [
    'Put my cape on, off I run | Faster than the morning sun | If you need a friend or two | Here I come to rescue you',
    'Hold my hand and march along | We are brave and we are strong | Helping friends is what we do | You can be a hero too',
  ]),
})

// The town by night, where a searchlight calls the heroes.
const signal = sky(1024, 440, ['#34348a', '#5a55b8', '#b48cd8']) + stars(1024, 300, 46) + moon(872, 150, 34) +
  cloud(690, 190, 0.6, '#8f86d8') +
  shape('M760 440L448 196L570 128Z', '#fff3b0', { see: 0.25 }) + disc(512, 168, 120, glow('#fff3b0')) + disc(512, 168, 66, '#fff6c4') +
    star(512, 171, 44, gold) +
  skyline(1024, 440, { tall: 190, colours: ['#4a469e', '#5650ac', '#434c9e'], lights: '#ffe9a0' }) + boards()

const [gavi, fennic, hulm] = rascals
const cast = {
  'json/intro_a': { figure: gavi, at: [190.5, 145.5], stands: [176, 250, 0.55], flies: true,
    sings: together(singing, { all: { lift: [0, 22, 0] }, cape: { wide: [1.2, 0.8, 1.2, 0.8, 1.2, 0.8, 1.2] } }) },
  'json/intro_b': { figure: fennic, at: [131, 318], stands: [158, 474, 0.8] },
  'json/intro_d': { figure: mirel, at: [378, 331.5] },
  'json/intro_e': { figure: dabu, at: [656, 336.5] },
  'json/intro_f': { figure: kid, at: [516, 338] },
  'json/intro_c': { figure: hulm, at: [866, 299], stands: [872, 474, 0.8] },
}

const allSafe = picture(1024, 614, feast,
  each([[250, 400], [360, 386], [664, 386], [774, 400], [90, 462], [196, 478], [828, 478], [934, 462]], ([x, y], i) =>
    standing(friend(animals[i]), x, y, i < 4 ? 0.62 : 0.72, i % 2 ? 'wave' : 'cheer', i % 2 ? 0.3 : 0)),
  standing(kid, 512, 470, 1.35, hooray))
const friendsAgain = picture(1024, 614, dusk,
  each([['gavi', 110, 'wave'], ['fennic', 790, 'dance'], ['hulm', 922, 'wave']], ([name, x, does]) =>
    standing(friend(name), x, 450, 0.85, does, 0.3)),
  standing(mirel, 290, 462, 1.1, 'cheer', 0), standing(dabu, 650, 462, 1.05, 'cheer', 0), standing(kid, 470, 476, 1.3, hooray),
  each([[330, 110, 20], [470, 74, 30], [610, 110, 20]], ([x, y, r]) => disc(x, y, r * 2, glow('#fff6c4')) + star(x, y, r, gold)))

// The games place them by their middles, 85 points above the ground.
const actor = (figure, moves, flip) => skeleton(grounded(figure), moves, { size: 0.9, middle: 85 / 0.9, flip })

export default {
  game: [7, 0],
  tile: box(0, 0, 118, 118, 0, '#6f62c0') + disc(59, 56, 56, glow('#fff3b0')) + standing(mirel, 56, 122, 0.4, 'cheer', 0) +
    place(notes(gold), 92, 30, { size: 0.5 }),
  files: lang => ({
    ...concert(lang, {
      number: 1, title: lang('꼬마 영웅', 'Little Heroes'), colour: '#e8435f', score: score(lang), cast,
      emblem: standing(mirel, -130, 150, 0.85, 'cheer', 0) + standing(dabu, 130, 150, 0.85, 'wave') + badge(0, 16, 70, '#3f8ff2'),
      backdrop: ['source/intro/hero_intro_back.jpg', signal],
    }),
    ...games(1, score(lang), {
      says: lang('창문에서 친구가 불러요. 콕 눌러서 구하러 가요!', 'Who is calling from the window? Tap there, and run to help!'),
      ending: lang('친구들을 모두 구했어요. 고마워요, 꼬마 영웅!', 'Everyone is safe. Thank you, little hero!'), face: faceOn(512, 470, 1.35),
    }, {
      says: lang('장난꾸러기가 와요! 위에 있는 것과 똑같은 모양을 눌러요!', 'Here come the rascals! Look at the top, and tap the same shape!'),
      file: 'sound/s1_g1_narr2.mp3',
      ending: lang('장난은 이제 그만! 모두 사이좋은 친구가 됐어요.', 'No more tricks! Now we are all friends.'), face: faceOn(470, 476, 1.3),
    }),
    ...sounds(lang), ...town, ...battle,
    'source/1_ed/1_ed.jpg': allSafe, 'source/2_ed/2_ed.jpg': friendsAgain,
    ...Object.fromEntries([mirel, dabu, kid].map((hero, i) => [`json/2_${'ghi'[i]}.json`, actor(hero, heroMoves, true)])),
    ...Object.fromEntries(rascals.map((rascal, i) => [`json/2_${'jkl'[i]}.json`, actor(rascal, rascalMoves)])),
  }),
}
