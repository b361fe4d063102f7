// Mirel has to go, and does it all by herself.
import { child, effect, face, faceOf, narrated, picture, place, posed, standing, voice } from '../../../kit.mjs'
import { glints } from '../../../kit/things/washing.mjs'
import { figureOf, ownGame } from './morning.friends.mjs'
import { goToToilet, hurrying, lavatory, paperOnTheWall, poo, toilet } from './poopoo.routine.mjs'

const mirel = { ...ownGame('mirel'), wall: '#ffe2a8' }, helper = [730, 520, 1.3]
const atTheToilet = (move, ...more) => picture(1024, 614, lavatory(mirel), toilet(mirel.colour), paperOnTheWall, more,
  standing(figureOf(mirel), 200, 520, 1.4, move, 0), standing(child('dino', face('happy')), ...helper, 'stand', 0))

export default {
  game: [1, 3],
  tile: place(toilet(mirel.colour), -100, -44, { size: 0.3 }) + place(posed(poo, 'wave', 0), 86, 84, { size: 0.4 }),
  files: lang => ({
    'title.mp3': voice(lang('끙차, 응가하기!', 'Time for the toilet!')),
    ...narrated({
      opText: lang('미렐이 배가 살살 아프대요.\n화장실에 같이 가 줄까요?', 'Mirel\'s tummy is rumbling.\nLet\'s help her go to the toilet!'),
      edText: lang('아, 시원해! 이제 손도 꼭 씻어요!', 'Much better! Now wash your hands, too!'),
      opVal: faceOf(...helper), edVal: faceOf(...helper),
    }),
    'op.jpg': atTheToilet(hurrying), 'ed.jpg': atTheToilet('cheer', glints([370, 330, 18], [612, 250, 22], [560, 150, 14])),
    'card_0.mp3': voice(lang('앉기!', 'Sit down!')),
    'card_1.mp3': effect('pop'),   // the narrator names this one
    'card_2.mp3': voice(lang('깨끗이 닦기!', 'Wiped clean!')), 'card_3.mp3': voice(lang('물 내리기! 응가야, 안녕!', 'Flush! Bye bye, poo!')),
    ...goToToilet(lang, mirel),
  }),
}
