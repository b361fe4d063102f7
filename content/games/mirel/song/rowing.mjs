// The rowing song: a day on the river. The child finds again what Mirel shows, and rows out for six little swimmers.
import {
  alive, box, effect, friend, gold, picture, place, posed, posy, reeds, rows, sailboat, standing, star, sun, sunBall, sunRays,
} from '../../../kit.mjs'
import { afloat, jetty, river, rower, swimmers } from './rowing.river.mjs'
import { board, creature, memory, nearBank, riverside } from './rowing.scenes.mjs'
import { boards, concert, faceOn, games, hooray, kidAs, notes, sized } from './songs.pack.mjs'

const score = lang => ({
  key: 'F', mood: 'playful', lead: ['flute', 'marimba'], beats: 2, pace: 60,
  strum: ['marimba', '. . u . . u'], bass: '1 - - 5 - -', drums: { shaker: '. . x . . x' },
  melody: `1 - - 5_ - - | 1 - - 5_ - - | 2 - 1 3 - - | 2 - - 5_ - - | 2 - - 5_ - - | 2 - 7_ 1 - -
         | 3 - 2 3 - 1 | 4 - 3 2 - - | 4 - 3 2 - 1 | 2 - - 7_ - - | 1 - - - - .`,
  chords: '1 | 1 | 5 1 | 5 | 5 | 5 1 | 1 | 4 5 | 4 2 | 5 | 1',
  words: lang('영차영차 노 저어 | 강물 따라 가 보자 | 오리들도 따라와 | 찰랑찰랑 신난다',
    'Dip, dip, paddle, splish and splash | See those silver fishes flash | Little ducklings in a row | Down the river, off we go'),
})

const mirel = friend('mirel'), kid = kidAs('fox')
const sunshine = alive({ rays: [sunRays(36), 0, 0], body: sunBall(36) }, { face: { at: [0, -4], size: 0.6 }, foot: [0, 0] })
const cast = {
  'json/intro_a': { figure: sunshine, at: [500.5, 103], stands: [512, 150, 1], flies: true },
  'json/intro_b': { figure: friend('gavi'), at: [161, 310.5] },
  'json/intro_d': { figure: friend('dabu'), at: [369.5, 342] }, 'json/intro_e': { figure: mirel, at: [661.5, 332.5] },
  'json/intro_f': { figure: kid, at: [515, 347.5] }, 'json/intro_c': { figure: friend('hulm'), at: [861, 304], stands: [872, 474, 0.8] },
}
const boating = (name, x, y, size) => place(posed(afloat(friend(name, { sits: true })), 'wave', 0.3), x, y, { size })

export default {
  game: [7, 3],
  tile: box(0, 0, 118, 118, 0, '#c9ecff') + box(0, 78, 118, 40, 0, '#62c4f0') + boating('dabu', 56, 98, 0.36) +
    place(notes('#4f7ff2'), 98, 26, { size: 0.5 }),
  files: lang => ({
    ...concert(lang, {
      number: 4, title: lang('영차영차 뱃놀이', 'Down the River'), colour: '#3f9fe8', score: score(lang), cast,
      emblem: boating('dabu', -40, 60, 0.8) + creature('duck', 140, 36, 100),
      backdrop: ['source/intro/river_intro_bg.jpg', riverside(300) + reeds(250, 446, 1.8) + reeds(780, 446, 1.6) + boards('#e0ac78')],
    }),
    ...games(4, score(lang), {
      says: lang('그림을 잘 보고 기억해요. 그리고 똑같은 그림을 찾아요!', 'Look at the picture, and remember it. Then find it again!'),
      ending: lang('모두 기억했어요. 정말 대단해요!', 'You remembered them all. How clever!'), face: faceOn(560, 480, 1.3),
    }, {
      says: lang('손가락으로 배를 끌어서 친구들을 태워요. 악어랑 복어는 조심!', 'Pull the boat with your finger, and pick up our friends. Mind the crocodiles and the spiky fish!'),
      ending: lang('친구들이 모두 도착했어요. 고마워요, 꼬마 선장님!', 'Everyone is back on land. Thank you, captain!'), face: faceOn(280, 440, 1.25),
    }),
    ...Object.fromEntries(Object.entries({
      s4_g1_scroll: effect('slide'), s4_g1_card_jump: effect('boing'), s3_g2_hint: effect('twinkle'), fail_btn_0: effect('wrong'),
      s4_g2_boat_rowing: effect('rowing', { loop: true, loud: -28 }), s4_g2_obstacle: effect('bump'), s4_g2_avatar_goal: effect('cheer'),
    }).map(([name, sound]) => [`sound/${name}.mp3`, sound])),
    ...memory(), ...river(), 'json/1_1_a.json': sized(mirel, ['point'], 1.3, 180),
    'source/1_ed/1_ed.jpg': picture(1024, 614, riverside(280), sun(452, 64, 36), nearBank(420), sailboat(110, 350, 1),
      place(board + rows([140, 260, 380], x => star(x, 192, 56, gold)), 696, 224, { size: 0.55 }),
      posy(90, 520, 1.5), posy(950, 530, 1.5, 2), standing(mirel, 340, 474, 1.15, 'cheer', 0), standing(kid, 560, 480, 1.3, hooray)),
    'source/2_ed/2_ed.jpg': picture(1024, 614, riverside(280, 'evening'), rows([590, 810, 1030], x => place(jetty, x, 400, { size: 1.2 })),
      rows(swimmers, (name, i) => standing(friend(name), 522 + i * 78, 414 + i % 2 * 20, 0.66, i % 2 ? 'wave' : 'cheer', i % 2 * 0.3)),
      place(posed(rower, hooray), 280, 440, { size: 1.25 }), reeds(50, 620, 2.4)),
  }),
}
