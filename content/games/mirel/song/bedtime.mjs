// The bedtime song: pyjamas, the clock, a blanket, and a dream of stars.
import {
  box, cloud, disc, each, glow, gold, moon, picture, place, posed, sky, standing, star, stars, stroke, voice, withPart,
} from '../../../kit.mjs'
import { asleep, evening, inPyjamas, nightcap } from './bedtime.home.mjs'
import { dreamFlight, moonbed, nightSky } from './bedtime.sky.mjs'
import { boards, concert, games, kidAs, notes } from './songs.pack.mjs'

const score = lang => ({
  key: 'F', mood: 'lullaby', beats: 2, strum: ['musicbox', '1 . . 3 . 2'], bass: '1 - - 1 - -',
  melody: '3 - 2 3 - 1 | 2 - 1 6_ - - | 3 - 2 3 - 1 | 3 - 1 2 - - | 3 - 2 3 - 1 | 2 - 1 6_ - - | 3 - 4 2 - 1 | 5_ - 7_ 1 - -',
  chords: '1 | 2 | 1 | 1 5 | 1 | 2 | 1 2 | 5 1',
  words: lang([
    '해님 안녕 잘 가요 | 달님 별님 왔어요 | 보들보들 잠옷에 | 하품 한 번 하아암',
    '곰 인형을 꼭 안고 | 두 눈 살짝 감아요 | 구름 타고 두둥실 | 별나라로 날아요',
  ], [
    'Now the sun has gone to bed | Time to rest my sleepy head | Soft pyjamas, warm and snug | One more story, one more hug',
    'Teddy bear is yawning, too | Silver moon, I wave at you | On a cloud I float away | Dreaming till another day',
  ]),
})

const mobile = (x, y, r) => stroke(`M${x} 0V${y}`, '#c9c0f5', 3) + disc(x, y, r * 2, glow('#fff3b0')) + star(x, y, r, gold)
const starlit = sky(1024, 440, ['#34348a', '#5a55b8', '#9a86d8']) + stars(1024, 380, 50) + moon(512, 150, 56) +
  each([[330, 150, 20], [400, 110, 14], [640, 120, 16], [720, 170, 22]], at => mobile(...at)) +
  each([90, 330, 700, 940], x => cloud(x, 420, 1.5, '#b9aef0')) + boards('#c9b4f0')
const cast = {
  'json/intro_a': { figure: inPyjamas('gavi'), at: [907, 252], stands: [868, 474, 0.8] },
  'json/intro_b': { figure: withPart(inPyjamas('wobin'), 'cloud', { on: 'all', shows: cloud(0, -6, 1.2) }), at: [250, 219],
    stands: [214, 240, 0.55], flies: true },
  'json/intro_d': { figure: inPyjamas('mirel'), at: [388, 323] },
  'json/intro_e': { figure: inPyjamas('sisel'), at: [646, 322] },
  'json/intro_f': { figure: withPart(kidAs('koala'), 'cap', { on: 'head', shows: place(nightcap('#8fb8f5'), 0, -222) }), at: [524, 363] },
  'json/intro_c': { figure: inPyjamas('fennic'), at: [141, 269], stands: [156, 474, 0.8] },
}

const sweetDreams = picture(1024, 614, nightSky(1024), place(posed(moonbed), 830, 210, { size: 0.85 }),
  each([['fennic', 130, 300], ['sisel', 280, 456], ['mirel', 450, 270], ['gavi', 640, 462]], ([name, x, y]) =>
    place(posed(inPyjamas(name, true), 'sleep', 0.4) + cloud(0, 8, 1.15), x, y, { size: 0.85 })))

export default {
  game: [8, 4],
  tile: box(0, 0, 118, 118, 0, '#4a469e') + moon(26, 28, 16) + place(posed(inPyjamas('mirel'), 'sleep'), 56, 122, { size: 0.42 }) +
    cloud(59, 124, 0.7) + place(notes(gold), 98, 26, { size: 0.45 }),
  files: lang => ({
    ...concert(lang, {
      number: 15, title: lang('잘 자요', 'Good Night'), colour: '#7468d8', score: score(lang), cast,
      emblem: standing(inPyjamas('mirel'), -150, 150, 0.85, 'sleep') + standing(inPyjamas('fennic'), 150, 150, 0.85, 'sleep') + moon(0, 0, 62),
      backdrop: ['source/intro/intro_bg.jpg', starlit],
    }),
    ...games(15, score(lang), {
      says: lang('손잡이를 당겨서 옷장을 열어요. 잠옷을 끌어서 입혀 줘요!', 'Pull the handles, and drag the pyjamas to your friend!'),
      ending: lang('모두 새근새근 잠들었어요. 잘 자요!', 'Everyone is fast asleep. Good night!'),
    }, {
      says: lang('꿈나라예요! 친구를 끌어서 별을 모아요.', 'This is dreamland! Drag your friend, and catch the stars.'),
      ending: lang('달님과 함께 좋은 꿈 꿔요!', 'The moon says: sweet dreams!'),
    }),
    'sound/s15_g1_narr2.mp3': voice(lang('잘 시간이에요. 시곗바늘을 돌려서 그림과 똑같이 맞춰요!', 'It is bedtime. Turn the hands to match the little clock!')),
    'sound/s15_g1_narr3.mp3': voice(lang('이불을 끌어와서 톡톡 덮어 줘요!', 'Drag the blanket to the bed, and tap it!')),
    'sound/s15_g1_narr4.mp3': voice(lang('잠들었어요. 전등을 눌러 꺼요.', 'Fast asleep. Now tap the lamp to turn it off.')),
    ...evening(lang), ...dreamFlight(), 'source/1_ed.jpg': asleep(), 'source/2_ed.jpg': sweetDreams,
  }),
}
