// A laid table: plates, food that is eaten up bite by bite, and the spoon.
import { card, icon } from './art.mjs'
import { foods } from './foods.mjs'
import { picture } from './render.mjs'
import { ball, bitten, box, darker, down, lighter, oval, place, shape, stroke } from './shapes.mjs'

const rims = ['#8fcbff', '#ffb3c7', '#b5e48c', '#ffd166', '#c9b4ff']

// The foods come in four sets: filling ones, those to slurp, twenty small dishes, and fruits. Empty plates follow each set's foods.
export const sets = [{ set: '01', from: 0, count: 3, plates: [4, 5, 6] }, { set: '02', from: 3, count: 4, plates: [5, 6, 7] },
  { set: '03', from: 7, count: 20, plates: [21, 22, 23, 24, 25] }, { set: '04', from: 27, count: 5, plates: [6, 7, 8, 9, 10] }]

/** What `draw` makes of each food: it is given the set's name, the food's number in it, its icon, and a colour. */
export const eachFood = draw => Object.assign({}, ...sets.flatMap(({ set, from, count }) =>
  foods.slice(from, from + count).map(([name], i) => draw(set, i + 1, name, rims[(from + i) % 5]))))
export const eachPlate = draw => Object.fromEntries(sets.flatMap(({ set, plates }) => plates.map((n, i) => [`${set}-${n}.png`, draw(rims[i])])))

const w = 180
const plate = (colour, y) => oval(w / 2, y + 5, 86, 27, darker(colour, 0.2)) + oval(w / 2, y, 86, 26, ball('#ffffff', colour)) + oval(w / 2, y - 1, 58, 16, '#ffffff', { see: 0.9 })

export const emptyPlate = colour => picture(w, 64, plate(colour, 30))
/** The food alone, as it lies on a plate whose lower edge is the picture's own. */
export const food = (name, bites = 0) => picture(w, 150, bitten(w / 2, 72, 104, bites, icon(name, w / 2, 72, 104)))
/** Food and plate in one; after three spoonfuls only the plate is left. */
export const dish = (name, colour, eaten = 0) => picture(w, 160, plate(colour, 124), eaten < 3 ? bitten(w / 2, 78, 104, eaten, icon(name, w / 2, 78, 104)) : '')

export const spoonful = name => picture(190, 130, stroke('M104 76L172 112', '#aab4c8', 13) + stroke('M104 74L170 109', '#e6ebf4', 7) + oval(76, 66, 42, 27, '#aab4c8') + oval(76, 63, 41, 25, ball('#ffffff', '#cbd3e2')), icon(name, 76, 48, 54))

export const foodCard = (name, colour) => picture(440, 440, card(icon(name, 220, 222, 270), colour))

/** The table itself, seen from the front, with a cloth. */
export const table = (width, height, cloth) => picture(width, height, box(0, 16, width, height - 16, 46, darker(cloth, 0.18)) + box(0, 0, width, height - 14, 46, down(lighter(cloth, 0.35), cloth)) +
  Array.from({ length: Math.floor((width - 92) / 72) }, (_, i) => place(shape('M0 0q36 34 72 0', darker(cloth, 0.06)), (width % 72 + 20) / 2 + 36 + i * 72, 2)).join(''))
