// Spoon feeding: Mirel and Fennic take turns to be hungry.
import {
  chair, child, eachFood, eachPlate, emptyPlate, face, faceOf, food, foodCard, friend, kitchen, laid, lamp, narrated, picture, place,
  sheet, skeleton, spoonful, standing, table,
} from '../../../kit.mjs'
import { sounds } from './eat.sounds.mjs'

const home = kitchen(1024, 614, 400), cloth = table('#ff9a8c')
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

// The game places them by their mouths, at (511, 252) and (512, 228) from the upper left; a spoon within 80 points is eaten.
const hungry = who => skeleton(who, { 1: 'hungry', 2: 'eat', 3: 'cheer' }, { size: 1.35, middle: -who.mouth[1] })

export default {
  game: [1, 1],
  tile: standing(friend('fennic'), 54, 118, 0.42, 'hungry') + place(laid('spaghetti', '#8fcbff', 0, 0), 80, 107, { size: 0.34 }),
  files: lang => ({
    ...narrated(texts(lang)), ...sounds(lang),
    'op.jpg': dining('hungry', 0), 'ed.jpg': dining('cheer', 3),

    'back.jpg': picture(1024, 614, home, chair(512, 470, { size: 1.35, colour: '#ffc15e' })),
    'habit_food_mirel.json': hungry(friend('mirel')), 'habit_food_fennic.json': hungry(friend('fennic')),
    'data_item.plist': sheet({
      'table.png': picture(1024, 290, cloth),   // its middle is 495 below the top
      ...eachPlate(emptyPlate),
      ...eachFood((n, name) => ({ [`${n}.png`]: food(name), [`${n}_1.png`]: food(name, 1), [`${n}_2.png`]: food(name, 2) })),
      ...eachFood((n, name) => ({ [`spoon${n}.png`]: spoonful(name) })),
    }),
    'data_card.plist': sheet(eachFood((n, name, colour) => ({ [`${n}c.png`]: foodCard(name, colour) }))),
  }),
}
