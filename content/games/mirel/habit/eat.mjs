// Spoon feeding: Mirel and Fennic take turns to be hungry.
import { child, face, faceOf, foodNames, friend, laid, lamp, narrated, picture, place, standing, voice } from '../../../kit.mjs'
import { cloth, eat, home } from './eat.routine.mjs'
import { ownGame } from './morning.friends.mjs'

const dining = (move, eaten) => picture(1024, 614, home, lamp(512, 0),
  standing(friend('mirel'), 290, 420, 1.2, move, 0), standing(friend('fennic'), 734, 420, 1.2, move, 0),
  standing(child('dino', face('happy')), 512, 400, 1.1, 'wave', 0),
  place(cloth, 0, 350), laid('spaghetti', '#8fcbff', 200, 462, eaten), laid('strawberry', '#b5e48c', 404, 440, eaten),
  laid('curry', '#ffd166', 620, 440, eaten), laid('broccoli', '#c9b4ff', 824, 462, eaten))

const texts = lang => ({
  opText: lang('꼬르륵, 친구가 배고파요.\n맛있게 먹여 줄까요?', 'Rumble, rumble! Who is hungry?\nLet\'s feed our friend!'),
  edText: lang('골고루 먹어서 튼튼해졌어요!', 'All gone! Now we are big and strong!'),
  opVal: faceOf(512, 400, 1.1), edVal: faceOf(512, 400, 1.1),
})

export default {
  game: [1, 1],
  tile: standing(friend('fennic'), 54, 118, 0.42, 'hungry') + place(laid('spaghetti', '#8fcbff', 0, 0), 80, 107, { size: 0.34 }),
  files: lang => ({
    'title.mp3': voice(lang('냠냠, 밥 먹기!', 'Yum yum, time to eat!')),
    ...narrated(texts(lang)), ...foodNames(lang),
    'op.jpg': dining('hungry', 0), 'ed.jpg': dining('cheer', 3),
    ...eat(lang, ownGame('mirel')), ...eat(lang, ownGame('fennic')),
  }),
}
