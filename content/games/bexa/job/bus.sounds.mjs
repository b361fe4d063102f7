// What is heard on the bus.
import { effect, numbered, songs, tune, voice } from '../../../kit.mjs'

export const passengers = ['panda', 'pig', 'rabbit', 'bear', 'frog', 'elephant']

// The radio plays over the game's music, so in its key and at its pace.
const onAir = song => tune({ ...song, key: songs.work.key, pace: 108, verses: 1, loop: false, loud: -22 })

export const sounds = lang => ({
  'title.mp3': voice(lang('부릉부릉, 버스!', 'The bus!')),
  'narr_1.mp3': voice(lang('정류장에 친구가 있으면 빵빵 눌러요!', 'Is a friend at the bus stop? Press the horn!')),
  'narr_2.mp3': voice(lang('친구가 부르면 톡 눌러 주세요!', 'When a friend calls, tap them!')),

  // The driver; Bexa sets off with the third, Valo with the first.
  ...numbered(n => `snd_bexa_${n}.mp3`, [
    voice(lang('어서 와! 꽉 잡아!', 'Welcome! Hold on tight!'), 'bexa'),
    voice(lang('다음 친구를 만나러 가자!', "Let's meet the next friend!"), 'bexa'),
    voice(lang('부릉부릉, 출발!', 'Vroom vroom, here we go!'), 'bexa'),
  ]),
  ...numbered(n => `snd_valo_${n}.mp3`, [
    voice(lang('자, 신나게 출발!', 'Off we go!'), 'valo'),
    voice(lang('반가워! 여기 앉아!', 'Nice to see you! Sit down here!'), 'valo'),
    voice(lang('친구가 또 기다려!', 'Another friend is waiting!'), 'valo'),
  ]),

  // The passengers: who they are on their cards, and how they call from their seats
  ...numbered(n => `card_${n}.mp3`, [
    voice(lang('안녕, 난 판다야!', "Hi, I'm Panda!"), 'panda'),
    voice(lang('안녕, 난 돼지야!', "Hi, I'm Pig!"), 'pig'),
    voice(lang('안녕, 난 토끼야!', "Hi, I'm Rabbit!"), 'rabbit'),
    voice(lang('안녕, 난 곰이야!', "Hi, I'm Bear!"), 'bear'),
    voice(lang('안녕, 난 개구리야!', "Hi, I'm Frog!"), 'frog'),
    voice(lang('안녕, 난 코끼리야!', "Hi, I'm Elephant!"), 'elephant'),
  ]),
  ...numbered(n => `snd_2_${n}.mp3`, passengers.map(who => voice(lang('여기야, 여기!', 'Over here!'), who))),
  'snd_animal_a.mp3': voice(lang('뒤뚱뒤뚱, 안녕!', 'Waddle waddle, hello!'), 'penguin'),
  'snd_animal_b.mp3': voice(lang('나도 빨라!', "I'm fast, too!"), 'fox'),
  'snd_animal_c.mp3': voice(lang('아함, 잘 가!', 'Yawn! Bye-bye!'), 'koala'),
  'snd_animal_d.mp3': voice(lang('우끼끼, 안녕!', 'Ooh ooh, hello!'), 'monkey'),

  'snd_bbang.mp3': effect('horn'),
  'snd_bus_start.mp3': effect('lorry'),
  'snd_stick.mp3': effect('lever'),
  'snd_up.mp3': effect('bump'),
  'snd_arrow.mp3': effect('blinker', { loud: -24 }),
  ...numbered(n => `snd_tv_${n + 1}.mp3`, ['meow', 'rocket', 'whale', 'strum'].map(show => effect(show))),
  ...numbered(n => `snd_music_${n}.mp3`, [
    onAir({ mood: 'driving', melody: '1 3 5 1^ 7 - 5 - | 6 4 5 - 1 - . .', chords: '1 5 | 4 1' }),
    onAir({ mood: 'playful', melody: '5 - 3 5 6 - 5 . | 4 2 7_ 2 1 - . .', chords: '1 | 5 1' }),
    onAir({ mood: 'victory', melody: '3 - 3 4 5 - 3 - | 2 5 7 - 1^ - . .', chords: '1 | 5 1' }),
  ]),
})
