// The princess song: everybody wears a crown. One of six friends races to the palace, and looks for presents in its mazes.
import {
  again, block, box, bunting, disc, effect, filesOf, friend, glow, gold, icon, picture, place, posy, rainbow, rows, sheet, standing,
  together, trail, tree, voice, white, withPart,
} from '../../../kit.mjs'
import { mazes } from './princess.mazes.mjs'
import { ballroom, beam, chandelier, crown, dais, lilac, palace, park, track } from './princess.palace.mjs'
import { boards, concert, faceOn, games, hooray, kidAs, notes, portrait, sized } from './songs.pack.mjs'

const score = lang => ({
  key: 'C', mood: 'calm', beats: 3, pace: 124, strum: ['musicbox', '. u u'], bass: '1 - -', drums: { triangle: 'x . .' },
  melody: `3 - 5 | 4 - 3 | 2 - 4 | 3 - - | 4 - 6 | 5 - 4 | 3 - 1 | 2 - -
         | 3 - 5 | 4 - 3 | 2 - 5 | 7 - - | 7 - 6 | 5 - 3 | 4 - 2 | 1 - -`,
  chords: '1 | 5 | 5 | 1 | 4 | 5 | 6 | 5 | 1 | 5 | 5 | 3 | 5 | 1 | 5 | 1',
  words: lang('반짝반짝 왕관을 | 머리 위에 쓰고서 | 빙글빙글 춤춰요 | 우리 모두 주인공',
    'See my shiny golden crown | Watch me twirling round and round | Come and dance, the music plays | We are kings and queens today'),
})

const crowned = (name, y) => friend(name, { wears: { head: place(crown, 0, y) } })
const court = [['hulm', -216], ['mirel', -208], ['gavi', -208], ['sisel', -208], ['dabu', -212], ['fennic', -208]].map(one => crowned(...one))
const [, mirel, , sisel, dabu, fennic] = court
const kid = withPart(kidAs('rabbit'), 'crown', { at: [0, -226], on: 'head', shows: place(crown, 0, -226) })

const cast = {
  'json/princess_in_a': { figure: sisel, at: [874, 315] }, 'json/princess_in_b': { figure: mirel, at: [173, 273], stands: [160, 474, 0.85] },
  'json/princess_in_e': { figure: fennic, at: [377, 303] }, 'json/princess_in_f': { figure: dabu, at: [642, 314] },
  'json/princess_in_g': { figure: kid, at: [514, 361] },
}

const running = together('walk', { length: 0.5, hips: { turn: [-8, -12, -8], lift: again(2, 0, 12) }, armL: { turn: [-30, 70, -30] },
  armR: { turn: [-70, 30, -70] }, legL: { turn: [36, -30, 36] }, legR: { turn: [-36, 30, -36] } })

const prize = figure => picture(340, 420, disc(170, 210, 165, glow('#fff6c4')), standing(figure, 170, 352, 1.15, 'cheer', 0))
const gifts = rows([[120, 470, 110], [210, 492, 76], [830, 470, 120], [925, 488, 80]], (x, y, size, i) =>
  icon('wrapped-gift', x, y - size * 0.4, size, { turn: i % 2 * 8 }))

export default {
  game: [7, 1],
  tile: box(0, 0, 118, 118, 0, '#ffc4dc') + palace(59, 100, 0.3) + place(crown, 50, 108, { size: 0.9 }) +
    place(notes(lilac), 96, 26, { size: 0.5 }),
  files: lang => ({
    ...concert(lang, {
      number: 2, title: lang('반짝반짝 왕관', 'Golden Crown'), colour: '#e85aa0', score: score(lang), cast,
      emblem: standing(mirel, -140, 150, 0.85, 'wave') + standing(sisel, 140, 150, 0.85, 'cheer', 0) + place(crown, 0, 76, { size: 2.2 }),
      backdrop: ['source/intro/princess_in_back.jpg', park(380, 'evening') + palace(512, 400, 1.15) + boards('#f5c0d8')],
    }),
    ...games(2, score(lang), {
      says: lang('누가 성까지 달려갈까요? 친구를 눌러 보세요!', 'Who shall run to the palace? Tap a friend!'),
      ending: lang('끝까지 달렸어요. 정말 멋져요!', 'You ran all the way. Well done!'), face: faceOn(500, 470, 1.3),
    }, {
      says: lang('손가락으로 길을 알려 주세요. 선물을 두 개 찾으면 문이 열려요!', 'Lead the way with your finger. Two presents open the gate!'),
      ending: lang('선물을 가득 찾았어요. 이제 무도회를 열어요!', 'So many presents! Let the party begin!'), face: faceOn(610, 440, 1.25),
    }),
    'sound/s2_g1_narr2.mp3': voice(lang('톡톡 누르면 빨라져요. 준비, 출발!', 'Tap, tap, tap to run fast. Ready, steady, go!')),
    'sound/se_foot_small_01.mp3': effect('step', { loud: -26 }), 'sound/s2_g2_map_change.mp3': effect('slide'),

    'source/1_1/princess_1_1_back.jpg': picture(1024, 614, ballroom(330), dais(113, 362, 76, 44)),
    'source/1_1/songGame_2_1_source.plist': sheet({
      'princess_1_1_a_1.png': picture(140, 144, chandelier(false)), 'princess_1_1_a_2.png': picture(140, 144, chandelier(true)),
      'princess_1_1_a_3.png': picture(200, 500, beam(460)), 'princess_1_1_a_4.png': picture(200, 578, beam(536)),
    }),
    ...filesOf([1, 2, 3, 4], (n, i) => ({ [`source/1_2/princess_1_2_back${n}.jpg`]: picture(1024, 614, track(i)) })),
    'source/1_2/songGame_2_2_source.plist': sheet({
      'princess_1_2_h_1.png': picture(450, 28, block(2, 2, 446, 24, 12, lilac), box(10, 8, 430, 9, 5, white)),
      'princess_1_2_h_2.png': picture(60, 70, palace(30, 60, 0.15)),
      ...filesOf(court, (figure, i) => ({
        [`princess_1_2_h_${i + 10}-1.png`]: portrait(figure, 17, lilac), [`princess_1_2_h_${i + 10}-2.png`]: portrait(figure, 25, gold),
      })),
    }),
    ...mazes(),
    ...filesOf(court, (figure, i) => ({
      [`json/princess_1_1_${'bcdefg'[i]}.json`]: sized(figure, [i % 2 ? 'stand' : 'wave', 'dance'], 0.82, 90),
      [`json/princess_1_2_${'abcdef'[i]}.json`]: sized(figure, { 1: 'hop', 2: running, 3: 'cheer', 5: 'sad', 6: 'stand' }, 0.6, 74, true),
      [`json/princess_2_${'defghi'[i]}.json`]: sized(figure, ['stand', 'walk', 'cheer', 'hop'], 0.42, 52, true),
      [`source/1_ed/princess_1_ed_${'abcdef'[i]}.png`]: prize(figure), [`source/2_ed/princess_2_ed_${'abcdef'[i]}.png`]: prize(figure),
    })),
    'source/1_ed/princess_1_ed_back.jpg': picture(1024, 614, park(340), rainbow(780, 350, 290, 0.3), trail([790, 370], [600, 614], 420, 30),
      palace(790, 380, 1.05), tree(40, 380, 1.8, '#ffb0c8'), dais(174, 466, 104, 30), icon('trophy', 330, 430, 110),
      bunting([-10, 20], [600, 0], 50, 1.2), posy(900, 480, 1.6), standing(kid, 500, 470, 1.3, hooray)),
    'source/2_ed/princess_2_ed_back.jpg': picture(1024, 614, ballroom(330), rows([190, 700], x => place(chandelier(true), x, -6)),
      dais(334, 408, 104, 30), gifts, standing(kid, 610, 440, 1.25, hooray)),
  }),
}
