// A laid table: plates, food that is eaten up bite by bite, and the spoon.
import { card, icon } from './art.mjs'
import { foods } from './foods.mjs'
import { picture } from './render.mjs'
import { ball, bitten, box, darker, disc, down, lighter, oval, place, shape, stroke } from './shapes.mjs'

const rims = ['#8fcbff', '#ffb3c7', '#b5e48c', '#ffd166', '#c9b4ff']

// The foods come in four sets: filling ones, those to slurp, twenty small dishes, and fruits. Empty plates follow each set's foods.
export const sets = [{ set: '01', from: 0, count: 3, plates: [4, 5, 6] }, { set: '02', from: 3, count: 4, plates: [5, 6, 7] },
  { set: '03', from: 7, count: 20, plates: [21, 22, 23, 24, 25] }, { set: '04', from: 27, count: 5, plates: [6, 7, 8, 9, 10] }]

/** What `draw` makes of each food: it is given the set's name, the food's number in it, its icon, and a colour. */
export const eachFood = draw => Object.assign({}, ...sets.flatMap(({ set, from, count }) =>
  foods.slice(from, from + count).map(([name], i) => draw(set, i + 1, name, rims[(from + i) % 5]))))
export const eachPlate = draw => Object.fromEntries(sets.flatMap(({ set, plates }) => plates.map((n, i) => [`${set}-${n}.png`, draw(rims[i])])))

// What is served in a bowl: the bowl's colour, what is in it, and what swims or lies on it. Strands are noodles.
const bowls = {
  'cooked-rice': ['#ff6b6b', '#ffffff', ['#e3e6f0', '#e3e6f0', '#e3e6f0']], 'curry-rice': ['#8fcbff', '#f39a2e', ['#ffffff', '#ff6b4a', '#7cc24a']],
  'spaghetti': ['#8fd36a', '#ffd75e', ['#f4574f', '#c93d3d', '#f4574f'], true], 'steaming-bowl': ['#4f9cf5', '#ffe9a8', ['#ffffff', '#7cc24a', '#ff9fb8'], true],
  'pot-of-food': ['#8b7bb5', '#e8603c', ['#ffffff', '#7cc24a', '#ffd166']], 'bowl-with-spoon': ['#ff9f56', '#ffe08a', ['#ff8a3c', '#7cc24a', '#ff8a3c']],
  'green-salad': ['#c9a27a', '#8fd14f', ['#ff5a4f', '#ffd75e', '#4fa83d']],
}
const bits = [[-20, -30], [18, -26], [0, -12], [4, -38], [-32, -14], [32, -12]]
const heap = ([, colour, tops, strands]) => shape('M-42 -10Q-40 -50 0 -52Q40 -50 42 -10Q0 8 -42 -10Z', ball(lighter(colour, 0.2), colour)) +
  (strands ? stroke('M-34 -14Q-30 -42 0 -42Q30 -42 34 -14M-22 -8Q-20 -30 0 -30Q20 -30 22 -8', darker(colour, 0.2), 4) : '') +
  bits.map(([x, y], i) => disc(x, y, 6.5, tops[i % 3])).join('')
const bowl = (food, eaten) => {
  const [colour, inside, tops] = food
  const rest = eaten === 1 ? oval(0, -8, 40, 11, inside) + bits.slice(0, 3).map(([x], i) => oval(x, -8 + i % 2 * 5, 6, 4, tops[i])).join('') : oval(2, -3, 24, 5, inside) + oval(8, -4, 5, 3, tops[0])
  return shape('M-52 -10Q-50 36 -22 44H22Q50 36 52 -10Z', down(lighter(colour, 0.15), darker(colour, 0.1))) + oval(0, -10, 52, 17, lighter(colour, 0.45)) + oval(0, -9, 45, 13, darker(colour, 0.25)) +
    (eaten ? rest : heap(food)) + stroke('M-38 14Q-34 30 -22 34', '#ffffff', 5, 0.4)
}
/** A food around a place: with each spoonful a bowl empties, and anything else is bitten. */
const helping = (name, x, y, size, eaten = 0) => bowls[name] ? place(bowl(bowls[name], eaten), x, y, { size: size / 104 }) : bitten(x, y, size, eaten, icon(name, x, y, size))

const w = 180
const plate = (colour, y) => oval(w / 2, y + 5, 86, 27, darker(colour, 0.2)) + oval(w / 2, y, 86, 26, ball('#ffffff', colour)) + oval(w / 2, y - 1, 58, 16, '#ffffff', { see: 0.9 })

export const emptyPlate = colour => picture(w, 64, plate(colour, 30))
/** The food alone, as it lies on a plate whose lower edge is the picture's own. */
export const food = (name, bites = 0) => picture(w, 150, helping(name, w / 2, 70, 116, bites))
/** Food and plate in one; after three spoonfuls only the plate is left. */
export const dish = (name, colour, eaten = 0) => picture(w, 160, plate(colour, 124), eaten < 3 ? helping(name, w / 2, 74, 116, eaten) : '')

export const spoonful = name => picture(190, 130, stroke('M104 76L172 112', '#aab4c8', 13) + stroke('M104 74L170 109', '#e6ebf4', 7) + oval(76, 66, 42, 27, '#aab4c8') + oval(76, 63, 41, 25, ball('#ffffff', '#cbd3e2')), bowls[name] ? place(heap(bowls[name]), 76, 66, { size: 0.72 }) : icon(name, 76, 46, 60))

export const foodCard = (name, colour) => picture(440, 440, card(helping(name, 220, 222, 270), colour))

/** The table itself, seen from the front, with a cloth. */
export const table = (width, height, cloth) => picture(width, height, box(0, 16, width, height - 16, 46, darker(cloth, 0.18)) + box(0, 0, width, height - 14, 46, down(lighter(cloth, 0.35), cloth)) +
  Array.from({ length: Math.floor((width - 92) / 72) }, (_, i) => place(shape('M0 0q36 34 72 0', darker(cloth, 0.06)), (width % 72 + 20) / 2 + 36 + i * 72, 2)).join(''))
