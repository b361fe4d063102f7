// What is heard on the bus.
import { voice } from '../../kit/voice.mjs'

export const sounds = lang => ({
  'title.mp3': voice(lang('버스 놀이!', 'The bus game!')),
})
