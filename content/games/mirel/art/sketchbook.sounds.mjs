// What is heard over the sketch book.
import { effect, voice } from '../../../kit.mjs'

export const sounds = lang => ({
  'title.mp3': voice(lang('쓱싹쓱싹, 스케치북!', 'The sketchbook!')),
  'narr_01.mp3': voice(lang('색깔을 골라서 예쁘게 칠해 보세요!', 'Pick a colour and paint the picture!')),
  'snd_paint.mp3': effect('brush', { loop: true, loud: -26 }),
  'snd_good.mp3': voice(lang('우아!', 'Wow!'), 'mirel'),
})
