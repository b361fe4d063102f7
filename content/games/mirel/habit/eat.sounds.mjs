// What is heard at the table: two friends take turns to be hungry.
import { effect, foodNames, voice } from '../../../kit.mjs'

export const sounds = lang => ({
  'title.mp3': voice(lang('냠냠, 밥 먹기!', 'Yum yum, time to eat!')),
  'narr_01.mp3': voice(lang('맛있게 먹여 줘요!', 'Feed your friend!')),
  'snd_spoon.mp3': effect('spoon'),
  ...Object.fromEntries(['mirel', 'fennic'].flatMap(who => [
    [`snd_${who}_hungry.mp3`, voice(lang('배고파! 아!', "I'm hungry! Aah!"), who)],
    [`snd_${who}_eat.mp3`, voice(lang('냠냠냠!', 'Yum yum yum!'), who)],
    [`snd_${who}_happy.mp3`, voice(lang('정말 맛있었어! 고마워!', 'That was delicious! Thank you!'), who)],
  ])),
  ...foodNames(lang),
})
