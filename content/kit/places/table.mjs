// A laid table: the cloth, plates, the bill of fare of the eating games, and the spoon.
import { cardOf } from '../things/buttons.mjs'
import { helping, morsel, portrait } from '../things/foods.mjs'
import { picture } from '../formats/render.mjs'
import { darker, disc, down, lighter, oval, place, rows, several, shape } from '../drawing/shapes.mjs'
import { solid, within } from '../drawing/solid.mjs'
import { tool } from '../things/tools.mjs'
import { voice } from '../sound/voice.mjs'

// Four sets: filling foods, those to slurp, small dishes, and fruits. In a set's numbers its empty plates follow its foods.
const sets = {
  '01': { plates: 3, foods: [['rice', '밥', 'Rice'], ['curry', '카레', 'Curry'], ['spaghetti', '스파게티', 'Spaghetti']] },
  '02': { plates: 3, foods: [['noodles', '국수', 'Noodles'], ['stew', '찌개', 'Stew'], ['soup', '수프', 'Soup'], ['fishCake', '어묵', 'Fish cakes']] },
  '03': { plates: 5, foods: [
    ['broccoli', '브로콜리', 'Broccoli'], ['carrot', '당근', 'Carrot'], ['corn', '옥수수', 'Corn'], ['potato', '감자', 'Potato'],
    ['tomato', '토마토', 'Tomato'], ['cucumber', '오이', 'Cucumber'], ['mushroom', '버섯', 'Mushroom'], ['peas', '완두콩', 'Peas'],
    ['eggplant', '가지', 'Aubergine'], ['pepper', '피망', 'Pepper'], ['egg', '달걀', 'Egg'], ['cheese', '치즈', 'Cheese'],
    ['fish', '생선', 'Fish'], ['shrimp', '새우', 'Shrimp'], ['dumpling', '만두', 'Dumpling'], ['chicken', '닭고기', 'Chicken'],
    ['meat', '고기', 'Meat'], ['sweetPotato', '고구마', 'Sweet potato'], ['lettuce', '샐러드', 'Salad'], ['riceBall', '주먹밥', 'Rice ball'],
  ] },
  '04': { plates: 5, foods: [
    ['strawberry', '딸기', 'Strawberry'], ['grapes', '포도', 'Grapes'], ['banana', '바나나', 'Banana'], ['watermelon', '수박', 'Watermelon'],
    ['tangerine', '귤', 'Tangerine'],
  ] },
}
const rims = ['#8fcbff', '#ffb3c7', '#b5e48c', '#ffd166', '#c9b4ff']
// On which of its set's five plates each small dish is served: the one that the games leave behind when it is eaten up.
const servedOn = '13244235131233124214'

/** The frames that `draw` makes of each food: it is given the food's number, as in "03-12", its name, and the colour of its plate. */
export const eachFood = draw => Object.assign({}, ...Object.entries(sets).flatMap(([set, { foods }]) =>
  foods.map(([name], i) => draw(`${set}-${i + 1}`, name, rims[set === '03' ? servedOn[i] - 1 : i]))))
export const eachPlate = draw => Object.fromEntries(Object.entries(sets).flatMap(([set, { plates, foods }]) =>
  rims.slice(0, plates).map((colour, i) => [`${set}-${foods.length + 1 + i}.png`, draw(colour)])))

/** A card says the name of its food. */
export const foodNames = lang => Object.fromEntries(Object.values(sets).flatMap(({ foods }) => foods)
  .map(([, ...names], i) => [`card_${i}.mp3`, voice(`${lang(...names)}!`)]))
export const foodCard = (name, colour) => cardOf(place(portrait(name), 220, 218), colour)

// Two plates stand side by side 157 points apart. Plate, food and both share their pictures' lower edge.
const [w, h] = [156, 150]
const plate = colour => oval(0, -22, 77, 22, '#4b3a63', { see: 0.15 }) + oval(0, -27, 75, 24, darker(colour, 0.18)) +
  oval(0, -31, 76, 24, down(lighter(colour, 0.1), colour)) +
  oval(0, -31, 59, 16, down(lighter(colour, 0.35), lighter(colour, 0.65)))
const served = (name, eaten) => place(helping(name, eaten), 0, -22)
const standingIn = drawing => picture(w, h, place(drawing, w / 2, h))

/** Food on its plate, standing on the place. */
export const laid = (name, colour, x, y, eaten = 0) => place(plate(colour) + served(name, eaten), x, y)
export const emptyPlate = colour => standingIn(plate(colour))
export const food = (name, eaten = 0) => standingIn(served(name, eaten))
export const dish = (name, colour, eaten = 0) => standingIn(laid(name, colour, 0, 0, eaten))

// Small children choke on whole grapes, so these are cut.
const halfGrape = (x, y, turn) => place(solid('M-15 0A15 17 0 0 0 15 0Z', '#9a6be0') + oval(0, 0, 15, 7, '#e6f2b8'), x, y, { turn })
const bite = name => name === 'grapes' ? rows([[-17, -8, -14], [17, -10, 12], [0, 6, 4]], halfGrape) : morsel(name)
/** The food lies in the picture's middle, where the finger is. */
export const spoonful = name => picture(300, 160, place(tool('spoon') + place(bite(name), 0, -12), 150, 80, { size: 1.15 }))

/** A round table with a chequered cloth, as wide as the screen and reaching out of it below; its far edge is at the top. */
export function table(cloth) {
  const top = inset => `M${inset - 70} 215a${582 - inset} ${215 - inset * 0.6} 0 1 1 ${1164 - 2 * inset} 0V330H${inset - 70}Z`
  const along = several(13, i => shape(`M${i * 90 - 50} 0h45L${i * 150 - 350} 330h-75Z`, cloth, { see: 0.3 }))
  const athwart = several(6, i => shape(`M0 ${i * (38 + i * 4) + 14}h1024v${20 + i * 4}H0Z`, cloth, { see: 0.3 }))
  const lace = several(61, i => disc(512 + 572 * Math.cos(i * Math.PI / 60), 215 - 208 * Math.sin(i * Math.PI / 60), 3, '#ffffff'))
  return shape(top(0), down(lighter(cloth, 0.1), cloth)) + shape(top(22), '#fffaf0') + within(top(22), along + athwart) + lace
}
