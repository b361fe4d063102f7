// Eating: Kelpo and Wemi take turns at the table, between two friends.
import {
  bunting, child, dish, eachFood, eachPlate, face, faceOf, foodCard, laid, narrated, picture, place, shadow, sheet, skeleton, spoonful,
  standing, table, vehicle, workshop,
} from '../../../kit.mjs'
import { sounds } from './eating.sounds.mjs'

const home = workshop(1024, 614, 296), cloth = table('#6fbdf2')
const dining = (move, eaten) => picture(1024, 614, home, bunting([0, 10], [512, 10], 30, 1.3), bunting([512, 10], [1024, 10], 30, 1.3),
  standing(vehicle('kelpo'), 230, 366, 1.3, move, 0), place(standing(vehicle('wemi'), 0, 0, 1.3, move, 0), 794, 366, { flip: true }),
  standing(child('dino', face('happy')), 512, 400, 1.1, 'wave', 0),
  place(cloth, 0, 356), laid('curry', '#ffb3c7', 190, 476, eaten), laid('strawberry', '#ffd166', 404, 446, eaten),
  laid('corn', '#b5e48c', 620, 446, eaten), laid('noodles', '#c9b4ff', 834, 476, eaten))

const texts = lang => ({
  opText: lang('자동차 친구가 배고파요.\n냠냠, 먹여 줄까요?', 'Someone is hungry.\nShall we feed them?'),
  edText: lang('든든하게 먹고 힘이 나요!', 'Full tummies! Ready to roll!'),
  opVal: faceOf(512, 400, 1.1), edVal: faceOf(512, 400, 1.1),
})

// The game places them 292 and 299 points below the top, and a spoon that comes in above that is in the mouth,
// all of which lies there.
// The bowls before them reach up to 325.
const hungry = (who, middle) => skeleton(vehicle(who), { 1: 'hungry', 2: 'eat', 3: 'cheer' }, { size: 1.35, middle })
// At (204, 248) and (827, 241); both stand on the floor at 336.
const guest = (who, middle, flip) => skeleton(vehicle(who), { 1: 'stand', 2: 'hop' }, { size: 0.9, middle: middle / 0.9, flip })

export default {
  game: [1, 3],
  tile: standing(vehicle('wemi'), 58, 86, 0.35, 'hungry') + place(laid('broccoli', '#ffd166', 0, 0), 42, 107, { size: 0.36 }),
  files: lang => ({
    ...narrated(texts(lang)), ...sounds(lang),
    'op.jpg': dining('hungry', 0), 'ed.jpg': dining('cheer', 3),

    'eat_back.png': picture(1024, 614, home, bunting([500, 4], [1024, 4], 26, 1.2), shadow(204, 334, 110), shadow(827, 334, 110),
      shadow(512, 332, 160)),
    'eat_e.png': picture(1024, 294, cloth),   // its middle is 509 below the top
    'eat_c.json': hungry('kelpo', 31), 'eat_d.json': hungry('wemi', 26),
    'eat_b.json': guest('bexa', 88), 'eat_a.json': guest('mava', 95, true),

    'data_item.plist': sheet({
      ...eachPlate(colour => dish(null, colour, 3)),
      ...eachFood((n, name, colour) => Object.fromEntries([0, 1, 2, 3].map(eaten => [`${n}_${eaten}.png`, dish(name, colour, eaten)]))),
    }),
    'data_item2.plist': sheet(eachFood((n, name) => ({ [`spoon${n}.png`]: spoonful(name) }))),
    // The English cards end in "c".
    'data_card.plist': sheet(eachFood((n, name, colour) => ({ [`${n}${lang('', 'c')}.png`]: foodCard(name, colour) }))),
  }),
}
