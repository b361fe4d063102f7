// A meal, for any of the friends. Its cards say their foods' names in a morning, too: foodNames() belongs at the top of that pack.
import {
  aside, chair, eachFood, eachPlate, effect, emptyPlate, food, foodCard, kitchen, picture, sheet, skeleton, spoonful, table, underWords,
  voice,
} from '../../../kit.mjs'
import { figureOf } from './morning.friends.mjs'

const skeletons = ['habit_food_mirel', '4_', '7_', '5_', 'habit_food_fennic', '6_', '2_', '3_']

export const home = kitchen(1024, 614, 400), cloth = table('#ff9a8c')

// The game places them by their mouths, some 250 points below the top; a spoon within 80 points is eaten.
const hungry = figure => skeleton(figure, { 1: 'hungry', 2: 'eat', 3: 'cheer' }, { size: 1.35, middle: -figure.mouth[1] })

export function eat(lang, who) {
  const isHost = ['mirel', 'fennic'].includes(who.name), cry = name => `snd_${isHost ? `${who.name}_` : ''}${name}.mp3`
  const laid = { 'table.png': picture(1024, 290, who.home?.table ?? cloth) }   // its middle is 495 below the top
  return {
    'back.jpg': picture(1024, 614, who.home?.kitchen ?? home + chair(512, 470, { size: 1.35, colour: '#ffc15e' })),
    [`${skeletons[who.index]}.json`]: hungry(figureOf(who)),
    ...isHost ? {} : laid,
    'data_item.plist': sheet({
      ...isHost ? laid : {},
      ...eachPlate(emptyPlate),
      ...eachFood((n, name) => ({ [`${n}.png`]: food(name), [`${n}_1.png`]: food(name, 1), [`${n}_2.png`]: food(name, 2) })),
      ...eachFood((n, name) => ({ [`spoon${n}.png`]: spoonful(name) })),
    }),
    'data_card.plist': sheet(eachFood((n, name, colour) => ({ [`${n}c.png`]: foodCard(name, colour) }))),
    'narr_01.mp3': voice(lang('음식을 입에 쏙 넣어 줘요!', 'Drag the food to the mouth!')),
    'snd_spoon.mp3': effect('spoon', underWords),
    [cry('hungry')]: voice(lang('배고파! 아!', "I'm hungry! Aah!"), who.name),
    [cry('eat')]: aside(lang('냠냠냠!', 'Yum yum yum!'), who.name),
    [cry('happy')]: voice(lang('정말 맛있었어! 고마워!', 'That was delicious! Thank you!'), who.name),
  }
}
