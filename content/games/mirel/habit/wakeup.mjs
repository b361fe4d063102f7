// The sun is up, but Mirel or Dabu is still in bed.
import { child, effect, face, faceOf, narrated, picture, place, posed, standing, sun, voice } from '../../../kit.mjs'
import { ownGame } from './morning.friends.mjs'
import { alarmClock, ringing, roomWith, wakeUp } from './wakeup.routine.mjs'

const mirel = ownGame('mirel'), dabu = ownGame('dabu'), helper = [230, 530, 1.3]
const atTheBed = (who, isMorning) => picture(1024, 614, place(roomWith(mirel, isMorning, who), 0, -210),
  standing(child('dino', face('happy')), ...helper, 'stand', 0))

export default {
  game: [1, 0],
  tile: sun(84, 36, 17) + place(posed(alarmClock, ringing), 56, 68, { size: 0.58 }),
  files: lang => ({
    'title.mp3': voice(lang('따르릉, 일어나기!', 'Ring ring, wake up!')),
    ...narrated({
      opText: lang('아침인데 친구가 아직 쿨쿨 자요.\n우리가 깨워 줄까요?', 'The sun is up, but who is still in bed?\nLet\'s wake our friend!'),
      edText: lang('일찍 일어나니 기분이 상쾌해요!', 'Up and ready for a brand new day!'),
      opVal: faceOf(...helper), edVal: faceOf(...helper),
    }),
    'op.jpg': atTheBed(null, false), 'ed.jpg': atTheBed(mirel, true), 'ed_2.jpg': atTheBed(dabu, true),
    'card_0.mp3': voice(lang('창문 열기!', 'Fresh air!')), 'card_1.mp3': voice(lang('알람 끄기!', 'Quiet, clock!')),
    'card_2.mp3': voice(lang('이불 걷기!', 'Blanket off!')),
    'card_3.mp3': effect('sparkle'),   // the sleeper says this one
    'snd_mirel_bed.mp3': effect('boing'),
    ...wakeUp(lang, mirel, dabu),
  }),
}
