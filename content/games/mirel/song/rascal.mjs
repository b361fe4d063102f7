// The rascal song: Dabu can't leave a sandcastle standing, and at night he hunts his friends with a torch.
import {
  again, arms, aside, blob, bow, box, disc, each, effect, egg, filesOf, friend, glow, holding, looking, move, oval, picture, place, plump,
  rounded, rows, skeleton, slab, solid, standing, together, tune, voice, white,
} from '../../../kit.mjs'
import { bay, beach, castle, heap } from './rascal.beach.mjs'
import { darkRooms, litRoom } from './rascal.rooms.mjs'
import { boards, concert, games, grounded, kidAs, notes, sized } from './songs.pack.mjs'

const score = lang => ({
  key: 'C', mood: 'playful', strum: ['marimba', '. . u . . . u .'],
  melody: `3 . 3 . 1 1 . . | 2 . 1 . 6_ . . . | 3 . 3 . 1 1 . . | 2 . 1 . 7_ . . .
         | 1 - 2 - 3 4 . . | 5 3 5 - . . . . | 1 2 3 4 5 - 2 - | 1 - - - - - . .`,
  chords: '6 | 2 | 6 | 2 5 | 1 | 1 | 1 1 1 5 | 1',
  words: lang('살금살금 누굴까 | 킥킥 웃는 소리는 | 개구쟁이 바로 나 | 잡아 봐라 메롱롱',
    'Tip toe, tip toe, who is that | Little rascal in a hat | Here I giggle, there I run | Try to catch me, this is fun'),
})

const bandana = bow(52, -196, 15, '#f4474f', 30) + solid(blob(56, -230, -192, { belt: -198, low: 0.9 }), '#f4474f',
  each([[-30, -206], [-6, -218], [14, -204], [34, -212]], ([x, y]) => disc(x, y, 4.5, white)))
const sunHat = plump(egg(0, -206, 62, 11), '#ffe08a') + solid(blob(32, -236, -204, { belt: -210 }), '#ffe08a',
  box(-34, -216, 68, 9, 0, '#35c4c9'))
const dabu = friend('dabu', { wears: { head: bandana } }), mirel = friend('mirel', { wears: { head: sunHat } })
const torch = disc(0, -66, 44, glow('#fff3a0')) + solid(slab(-9, -34, 9, 18, 6), '#4f9ff2') +
  solid(rounded(4, [-19, -56], [19, -56], [10, -30], [-10, -30]), '#ffcb3d') + oval(0, -56, 18, 6, white)
const withTorch = holding(dabu, place(torch, 0, 0, { turn: 30 }))
const hiders = ['mirel', 'gavi', 'sisel', 'hulm'].map(name => friend(name))

const cast = {
  'json/rascal_in_a': { figure: friend('gavi'), at: [857, 216] },
  'json/rascal_in_b': { figure: friend('sisel'), at: [173, 256], stands: [160, 474, 0.85] },
  'json/rascal_in_e': { figure: mirel, at: [381, 315] }, 'json/rascal_in_f': { figure: dabu, at: [648, 324] },
  'json/rascal_in_g': { figure: kidAs('fox'), at: [524, 359] },
}

const stomp = move(0.5, looking('happy', 'open'), { all: { lift: [0, 70, 0], tall: [0.85, 1.1, 0.85] }, ...arms([0, 110, 20]) })
const wondering = move(1.2, looking('wide', 'o'), { head: { turn: [0, -12, 12, 0] }, face: { shift: [0, -8, 8, 0] },
  armR: { turn: [0, -130, -130, 0] } })
const grabbing = move(0.9, looking('angry', 'open'), { hips: { turn: [0, -14, -14, 0] }, armL: { turn: again(2, 20, 90) },
  armR: { turn: again(2, -20, 60) } })
const guard = skeleton(grounded(mirel), ['walk', wondering, 'shake', together('angry', { length: 0.8 }), grabbing],
  { size: 0.54, middle: 130, aside: -55 })
const crouching = move(1.6, looking(['closed', 'closed', 'open', 'closed'], 'smile'),
  { body: { tall: [0.92, 0.88, 0.92] }, ...arms([-120]), head: { turn: [-4, 4, -4] } })

export default {
  game: [7, 2],
  tile: box(0, 0, 118, 118, 0, '#8fdcff') + box(0, 84, 118, 34, 0, '#ffe9b8') + standing(dabu, 44, 116, 0.42, 'cheer', 0) +
    place(castle, 90, 108, { size: 0.45 }) + place(notes('#f4474f'), 96, 26, { size: 0.5 }),
  files: lang => ({
    ...concert(lang, {
      number: 3, title: lang('장난꾸러기', 'Little Rascal'), colour: '#f58a2e', score: score(lang), cast,
      emblem: standing(dabu, -70, 150, 0.95, 'cheer', 0) + place(castle, 100, 82, { size: 1.4 }),
      backdrop: ['source/intro/rascal_in_back.jpg', bay + place(castle, 260, 420, { size: 1.2 }) + boards()],
    }),
    ...games(3, score(lang), {
      says: lang('길을 눌러서 모래성을 모두 무너뜨려요. 잡히지 않게 조심!', 'Tap the path, and flatten every sandcastle. Don\'t get caught!'),
      ending: lang('와르르! 미안해. 더 큰 성을 같이 만들자!', "Crash! Sorry! Let's build a bigger one together."),
    }, {
      says: lang('깜깜해요! 불빛을 움직여서 숨은 친구를 찾아요.', 'It is dark! Move the light, and find who is hiding.'),
      ending: lang('모두 찾았다! 오늘 밤은 다 같이 놀아요.', 'Found you all! Now we can play together.'),
    }),
    'sound/aggro_snd_0.mp3': tune({ mood: 'driving', melody: '1 2 3 2 1 2 3 2 | 5 4 3 4 5 . 5 .', chords: '1 | 5', verses: 1 }),
    'sound/angry_0.mp3': aside(lang('야아!', 'Hey!'), 'mirel'),
    'sound/quaestio_0.mp3': voice(lang('어라?', 'Oh, what now?'), 'mirel'),
    'sound/break_snd_0.mp3': effect('jump'), 'sound/s3_g2_hint.mp3': effect('twinkle'),
    'sound/gage_0.mp3': effect(({ glide }) => glide(400, 1100, 1.2), { loud: -26 }),
    'sound/s3_g2_dabu_play.mp3': voice(lang('찾았다!', 'Found you!'), 'dabu'),

    ...beach, ...darkRooms(),
    'json/2_1_a.json': sized(dabu, ['stand', together('walk', { length: 0.4 }), stomp, 'surprise', together('shake', { length: 0.9 })],
      0.54, 70, true),
    'json/2_1_b.json': guard, 'json/2_1_b2.json': guard, 'json/3_1_d.json': sized(withTorch, ['dance'], 0.95, 120),
    ...filesOf(hiders, (figure, i) => ({
      [`json/3_${i + 1}_b.json`]: sized(figure, [crouching], 0.62, 70), [`json/3_${i + 1}_c.json`]: sized(figure, ['cheer'], 0.85, 100),
    })),
    '1_ed.jpg': picture(1024, 614, bay, rows([[130, 480], [900, 476]], (x, y) => place(heap, x, y)), place(castle, 512, 460, { size: 3.4 }),
      standing(dabu, 270, 474, 1.15, 'wave'), standing(mirel, 760, 474, 1.1, 'cheer', 0)),
    '3_ed.jpg': picture(1024, 614, litRoom(0, 2), rows([215, 365, 700, 860], (x, i) =>
      standing(hiders[i], x, 462, 0.9, i % 2 ? 'wave' : 'cheer', i % 2 * 0.3)),
      standing(withTorch, 512, 478, 1.15, 'cheer', 0)),
  }),
}
