// What is heard at the cars' table: two of them take turns to be fed, their friends jump for joy.
import { aside, effect, foodNames, voice } from '../../../kit.mjs'

export const sounds = lang => ({
  'title.mp3': voice(lang('냠냠, 맛있는 식사!', 'Yum yum, a tasty meal!')),
  'narr_1.mp3': voice(lang('켈포가 배고파요! 숟가락으로 먹여 주세요!', 'Kelpo is hungry! Feed him with the spoon!')),
  'narr_2.mp3': voice(lang('웨미가 배고파요! 숟가락으로 먹여 주세요!', 'Wemi is hungry! Feed her with the spoon!')),
  'snd_up.mp3': effect('spoon'),
  'snd_jump.mp3': effect('jump'),
  'snd_back.mp3': effect('cheer'),
  'snd_kelpo_eat.mp3': aside(lang('냠냠냠!', 'Yum yum yum!'), 'kelpo'),
  'snd_wemi_eat.mp3': aside(lang('냠냠!', 'Yum yum!'), 'wemi'),
  'snd_kelpo_success.mp3': voice(lang('배불러! 힘이 난다!', "I'm full! I feel strong!"), 'kelpo'),
  'snd_wemi_good.mp3': voice(lang('잘 먹었어! 고마워!', 'That was good! Thank you!'), 'wemi'),
  ...foodNames(lang),
})
