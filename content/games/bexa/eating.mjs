// Eating: Kelpo and Wemi take turns at the table, between two friends.
import { room } from '../../kit/art.mjs'
import { face } from '../../kit/faces.mjs'
import { child, faceOf } from '../../kit/friends.mjs'
import { picture } from '../../kit/render.mjs'
import { place } from '../../kit/shapes.mjs'
import { sheet } from '../../kit/sheet.mjs'
import { skeleton, standing } from '../../kit/skeleton.mjs'
import { dish, eachFood, eachPlate, foodCard, spoonful, table } from '../../kit/table.mjs'
import { vehicle } from '../../kit/vehicles.mjs'
import { narrated } from '../../kit/voice.mjs'
import { sounds } from './eating.sounds.mjs'

const garage = room(1024, 614, 332, '#b9dcf5', { ground: '#c3b6d9', window: [360, 110] })
const dining = (...who) => picture(1024, 614, garage, ...who, place(table(940, 250, '#7fc8f0').svg, 42, 374), [['curry-rice', 150], ['watermelon', 401], ['spaghetti', 623], ['strawberry', 874]].map(([name, x]) =>
  place(dish(name, '#ffd166').svg, x - 90, 291)))

const texts = lang => ({
  opText: lang('자동차 친구들이 배고파요.\n냠냠, 먹여 줄까요?', 'The cars are hungry.\nShall we feed them?'),
  edText: lang('든든하게 먹고 힘이 나요!', 'What a good meal! Now they can go far!'),
  opVal: faceOf(512, 426, 1), edVal: faceOf(512, 418, 1),
})

export default {
  game: [1, 3],
  tile: standing(vehicle('kelpo'), 50, 82, 0.36, 'hungry') + place(dish('curry-rice', '#ffd166').svg, 50, 52, { size: 0.33 }),
  files: lang => ({
    'version.dat': '1', ...narrated(texts(lang)), ...sounds(lang),
    'op.jpg': dining(standing(vehicle('kelpo'), 250, 400, 1.35, 'hungry'), standing(vehicle('wemi'), 774, 400, 1.35, 'hungry'), standing(child('dino', face('happy')), 512, 426, 1, 'wave', 0)),
    'ed.jpg': dining(standing(vehicle('kelpo'), 250, 386, 1.35, 'cheer', 0), standing(vehicle('wemi'), 774, 386, 1.35, 'cheer', 0), standing(child('dino', face('happy')), 512, 418, 1, 'wave', 0)),

    'eat_back.png': picture(1024, 614, garage),
    'eat_e.png': table(1010, 340, '#7fc8f0'),
    // A spoon that comes in above the place of the one who eats is in the mouth.
    'eat_c.json': skeleton(vehicle('kelpo'), { 1: 'hungry', 2: 'eat', 3: 'cheer' }, { size: 1.3, middle: 46 }),
    'eat_d.json': skeleton(vehicle('wemi'), { 1: 'hungry', 2: 'eat', 3: 'cheer' }, { size: 1.3, middle: 46 }),
    'eat_a.json': skeleton(vehicle('lumio'), { 1: 'stand', 2: 'hop' }, { size: 1.1, middle: 88, flip: true }),
    'eat_b.json': skeleton(vehicle('bexa'), { 1: 'stand', 2: 'hop' }, { size: 1.1, middle: 88 }),

    'data_item.plist': sheet({
      ...eachPlate(colour => dish(null, colour, 3)),
      ...eachFood((set, n, name, colour) => Object.fromEntries([0, 1, 2, 3].map(eaten => [`${set}-${n}_${eaten}.png`, dish(name, colour, eaten)]))),
    }),
    'data_item2.plist': sheet(eachFood((set, n, name) => ({ [`spoon${set}-${n}.png`]: spoonful(name) }))),
    // The English cards end in "c".
    'data_card.plist': sheet(eachFood((set, n, name, colour) => ({ [`${set}-${n}${lang('', 'c')}.png`]: foodCard(name, colour) }))),
  }),
}
