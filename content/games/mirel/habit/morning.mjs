// A friend's whole morning, eight times: five routines, each in a folder of the pack.
import {
  bubble, child, disc, effect, face, faceOf, foodNames, inFolder, lighter, narrated, picture, place, posed, rows, standing, voice,
} from '../../../kit.mjs'
import { brushTeeth } from './brushteeth.routine.mjs'
import { eat } from './eat.routine.mjs'
import { figureOf, morningFriends } from './morning.friends.mjs'
import { atHome } from './morning.homes.mjs'
import { goToToilet } from './poopoo.routine.mjs'
import { roomWith, wakeUp } from './wakeup.routine.mjs'
import { washFace } from './washface.routine.mjs'

const helper = [230, 530, 1.3], helping = standing(child('dino', face('happy')), ...helper, 'stand', 0)
const soapy = rows([[346, 330, 17], [374, 312, 11], [338, 298, 8], [616, 330, 16], [590, 314, 10], [622, 296, 12]], bubble)   // round both raised hands

export default morningFriends.map(atHome).map(who => {
  const [korean, english] = who.called
  return {
    game: [5, who.index],
    tile: disc(59, 59, 52, lighter(who.colour, 0.6)) + place(who.home.house, 74, 100, { size: 0.21 }) +
      place(posed(figureOf(who), 'wave', 0), 40, 132, { size: 0.4 }),
    files: lang => ({
      'title.mp3': voice(lang(`${korean}의 아침!`, `Good morning, ${english}!`)),
      ...narrated({
        opText: lang(`${korean}의 하루가 시작돼요.\n아침 준비를 도와줄까요?`, `A new day begins for ${english}.\nLet's help our friend get ready!`),
        edText: lang('손 씻고, 준비 끝! 이제 놀러 가요!', 'Hands washed, all ready! Time to play!'),
        opVal: faceOf(...helper), edVal: faceOf(...helper),
      }),
      'op.jpg': picture(1024, 614, place(roomWith(who, false), 0, -210), helping),
      'ed.jpg': picture(1024, 614, who.home.outside, standing(figureOf(who), 480, 524, 1.45, 'cheer', 0), soapy, helping),
      'card_1000.mp3': effect('twinkle', { loud: -26 }), ...foodNames(lang),
      ...Object.assign({}, ...[wakeUp, washFace, eat, brushTeeth, goToToilet].map((routine, i) => inFolder(i + 1, routine(lang, who)))),
    }),
  }
})
