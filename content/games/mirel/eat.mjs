// Spoon feeding: Mirel and Fennic take turns to be hungry.
import { room } from '../../kit/art.mjs'
import { face } from '../../kit/faces.mjs'
import { child, faceOf, friend } from '../../kit/friends.mjs'
import { picture } from '../../kit/render.mjs'
import { place } from '../../kit/shapes.mjs'
import { sheet } from '../../kit/sheet.mjs'
import { skeleton, standing } from '../../kit/skeleton.mjs'
import { eachFood, eachPlate, emptyPlate, food, foodCard, spoonful, table } from '../../kit/table.mjs'
import { narrated } from '../../kit/voice.mjs'
import { sounds } from './eat.sounds.mjs'

const kitchen = room(1024, 614, 400, '#ffd9a0')
const dining = (...who) => picture(1024, 614, kitchen, ...who, place(table(940, 250, '#ff9f8a').svg, 42, 374), [['spaghetti', 150], ['strawberry', 401], ['cooked-rice', 623], ['tangerine', 874]].map(([name, x]) =>
  place(emptyPlate('#8fcbff').svg, x - 90, 384) + place(food(name).svg, x - 90, 290)))

const texts = lang => ({
  opText: lang('친구가 배고파요.\n맛있게 먹여 줄까요?', 'Our friend is hungry.\nShall we feed them?'),
  edText: lang('골고루 먹어서 튼튼해졌어요!', 'All eaten up! Now we are big and strong!'),
  opVal: faceOf(512, 426, 1), edVal: faceOf(512, 418, 1),
})

export default {
  game: [1, 1],
  tile: standing(friend('fennic'), 50, 136, 0.5, 'hungry') + place(food('spaghetti').svg, 44, 58, { size: 0.4 }),
  files: lang => ({
    'version.dat': '1', ...narrated(texts(lang)), ...sounds(lang),
    'op.jpg': dining(standing(friend('mirel'), 290, 454, 1.15, 'hungry'), standing(friend('fennic'), 734, 454, 1.15, 'hungry'), standing(child('dino', face('happy')), 512, 426, 1, 'wave', 0)),
    'ed.jpg': dining(standing(friend('mirel'), 290, 440, 1.15, 'cheer', 0), standing(friend('fennic'), 734, 440, 1.15, 'cheer', 0), standing(child('dino', face('happy')), 512, 418, 1, 'wave', 0)),

    'back.jpg': picture(1024, 614, kitchen),
    // The game places them by their mouths.
    ...Object.fromEntries(['mirel', 'fennic'].map(who => [`habit_food_${who}.json`, skeleton(friend(who), { 1: 'hungry', 2: 'eat', 3: 'cheer' }, { size: 1.45, middle: 134 })])),
    'data_item.plist': sheet({
      'table.png': table(1010, 236, '#ff9f8a'),
      ...eachPlate(emptyPlate),
      ...eachFood((set, n, name) => ({ [`${set}-${n}.png`]: food(name), [`${set}-${n}_1.png`]: food(name, 1), [`${set}-${n}_2.png`]: food(name, 2), [`spoon${set}-${n}.png`]: spoonful(name) })),
    }),
    'data_card.plist': sheet(eachFood((set, n, name, colour) => ({ [`${set}-${n}c.png`]: foodCard(name, colour) }))),
  }),
}
