// Where the eating song plays: a little restaurant, and a land whose hills are made of food.
import {
  airBalloon, awning, bead, block, both, box, bunting, bush, clock, cloud, courseHills, courseSegment, disc, door, down, egg, fence,
  filesOf, frame, gold, helping, hill, jar, lamp, lighter, morsel, onWheels, oval, pane, picture, place, plant, plump, posy, pot, rainbow,
  recoloured, rod, rows, several, shadow, shapeFile, shelf, sky, slab, solid, stroke, sun, tree, tulip, walls, white, windmill,
} from '../../../kit.mjs'

const stool = (x, y, tall, colour) => shadow(x, y + tall, 46) +
  both(s => rod(`M${x + s * 24} ${y + 12}L${x + s * 36} ${y + tall}`, '#dba56e', 9)) +
  rod(`M${x - 28} ${y + tall * 0.65}h56`, '#dba56e', 6) + solid(slab(x - 56, y - 10, x + 56, y + 20, 15), colour)

// The hatch to the kitchen, behind whoever is served.
const hatch = block(352, 96, 320, 190, 26, '#f0c08a') + box(366, 108, 292, 162, 18, down('#fff8e6', '#ffeccb')) + pot(414, 270, { size: 0.75 }) +
  jar(600, 270, { size: 0.9 }) + jar(634, 270, { size: 0.7, colour: gold }) + block(336, 270, 352, 20, 10, '#e8b57e') +
  place(awning(230, '#ff9a8a', 9), 512, 52, { size: 1.5 })

export const diningRoom = (floor = 350) => walls(1024, 614, floor, '#c9efdf', { paper: 'dots', tiled: floor - 100, ground: '#f5d3a6' }) + hatch +
  rows([[250, 40], [774, 40]], (x, cord) => lamp(x, cord + 8, { size: 0.7, cord: 70 })) +
    frame(96, 130, { size: 1.15, shows: place(morsel('carrot'), 0, 0, { size: 0.7 }) }) +
  shelf(880, 150, { w: 170, on: place(helping('rice'), -38, 0, { size: 0.5 }) + plant(44, 0, { size: 0.5 }) }) + clock(96, 226, { size: 0.6 })

export const restaurant = diningRoom() + stool(249, 272, 108, '#ffcf66') + stool(99, 428, 56, '#ff9fb8') + stool(913, 405, 70, '#8fcbff') +
  plant(992, 400, { size: 0.8 })

/** All is eaten, whatever it was. */
export const dinnerTable = box(0, 420, 1024, 194, 0, '#ffb3a6') +
  several(13, i => box(i * 84, 470, 42, 144, 0, white, { see: 0.3 })) +
    several(2, i => box(0, 512 + i * 72, 1024, 36, 0, white, { see: 0.3 })) +
  several(21, i => disc(i * 51, 470, 26, '#fff3dc')) + box(0, 416, 1024, 58, 0, down('#ffe9c4', '#fff3dc')) +
  several(4, i => place(oval(0, -4, 88, 19, white, { line: '#8fcbff', width: 6 }) + oval(0, -4, 56, 10, '#e3f1ff'),
    173 + i * 226, 460, { size: 0.9 }))

// ---- the run ----

// Three foods of each group, and its colour.
export const groups = [
  [['corn', 'riceBall', 'sweetPotato'], '#ffc94d'], [['chicken', 'egg', 'fish'], '#ff8f7a'],
  [['broccoli', 'carrot', 'peas'], '#7fd06a'], [['strawberry', 'grapes', 'banana'], '#c59af5'],
]
/** All three, for any of them may have been eaten. */
export const badge = (group, r) => disc(0, 0, r, groups[group][1]) + disc(0, 0, r * 0.86, lighter(groups[group][1], 0.78)) +
  rows([[0, -0.38], [-0.4, 0.28], [0.4, 0.28]], (x, y, i) => place(morsel(groups[group][0][i]), x * r, y * r, { size: r / 92 }))

const pale = drawing => recoloured(drawing, colour => lighter(colour, 0.22))
const lands = [
  [['#58bdff', '#a5e1ff', '#effaf3'], ['broccoli', 'mushroom', 'broccoli', 'carrot']],
  [['#7ccbff', '#c9ecff', '#fff1d6'], ['strawberry', 'watermelon', 'grapes', 'tangerine']],
  [['#7f8cf0', '#f5b4d0', '#ffdf9a'], ['corn', 'sweetPotato', 'carrot', 'riceBall']],
  [['#6fd0e8', '#c4f2ec', '#fffbd8'], ['cheese', 'broccoli', 'tomato', 'pepper']],
]
// Somebody lives in each of the giant foods, so that no child takes them for a bite.
const cottage = (food, size) => place(pale(morsel(food)), 0, -30 * size, { size }) + place(door(40, 62, '#f0925c'), 0, 0) +
  pane(0, -36 * size, 30, 30, { round: 15, lit: true })
const foodHills = (foods, w, h) => hill(w, h, h - 290, ['#a8dfc0', '#8fd4a8'], { swing: 34, waves: 3 }) +
  several(4, i => i === 3 ? windmill(w * i / 4, h - 236, 0.7) : tree(w * i / 4 + 46, h - 230, 1, i % 2 ? '#7fcf8a' : '#ffb3cc')) +
  hill(w, h, h - 236, ['#c2ea88', '#8fd05c'], { swing: 6, waves: 2 }) +
  rows(foods, (food, i) => place(shadow(0, 0, 84) + cottage(food, 3 - i % 2 * 0.5) +
    both(s => bush(s * 66, 4, 0.75, { leaves: '#6cc45a', dots: white })), w * (i + 0.5) / 4, h - 214)) +
  several(3, i => stroke(`M0 ${h - 196 + i * 18}H${w}`, '#7cc250', 5, 0.5))
export const foodLand = sky(1024, 614, lands[0][0]) + sun(120, 90) + cloud(800, 90) +
  place(foodHills(['broccoli', 'strawberry', 'riceBall', 'carrot'], 1024, 614), 0, -70) +
  hill(1024, 614, 400, ['#a2df66', '#6cc24e'], { swing: 8 })

const level = 110, look = { level, road: '#f0c888', kerb: '#fff8e6', lined: false }   // for walkers
const sprout = both(s => place(plump(egg(s * 13, 0, 14, 8), '#4fb85a', 1), 0, -22, { turn: s * -30 })) + rod('M0 -4V-22', '#4fb85a', 5)
const seedbed = (x, y) => several(3, i => place(plump(egg(0, 0, 26, 10), '#c98f5f') + sprout, x + i * 46 - 46, y + 4))
const scarecrow = rod('M0 0V-90M-44 -78H44', '#dba56e', 9) + solid('M-32 -90H32L24 -40H-24Z', '#6fb8f5', box(2, -64, 14, 14, 3, gold)) +
  bead(0, -110, 22, '#ffe3b0') + both(s => disc(s * 8, -111, 3, '#7a5648')) + stroke('M-7 -102Q0 -96 7 -102', '#7a5648', 3) +
  solid('M-18 -126Q0 -164 18 -126Z', gold) + rod('M-32 -126H32', gold, 9)
const byTheWay = [(x, y) => tree(x, y, 1.7), seedbed, (x, y) => posy(x, y, 1.6), (x, y) => fence(x - 50, y + 4, 4, 1.1),
  (x, y) => place(scarecrow, x, y + 4), seedbed, (x, y) => bush(x, y + 4, 1.3, { dots: '#ffb3c7' }), (x, y) => tulip(x, y, 1.7, gold)]
const wayside = seed => Array.from({ length: 13 }, (_, i) => [130 + i * 228 + i % 3 * 24, byTheWay[(i + seed * 3) % byTheWay.length]])

export function land() {
  const tiles = filesOf(courseHills, (hills, i) => filesOf(
    courseSegment({ ...look, hills: hills.map(([x, half, height]) => [x, half, height * 0.6]), beside: wayside(i) }),
    (tile, n) => ({ [`land_${'abcd'[i]}_${n + 1}`]: tile })))
  tiles.land = courseSegment({ ...look, count: 1 })[0]
  return {
    ...filesOf(Object.entries(tiles), ([name, tile]) => ({ [`source/2/bg/${name}.png`]: tile.picture })),
    'source/2/physics/ground.plist': shapeFile(filesOf(Object.entries(tiles), ([name, tile]) => ({ [name]: tile.shape }))),
    'source/2/physics/actor.plist': shapeFile({ eat_a_full: onWheels([0, 0, 110]) }),
    ...filesOf(lands, ([air, foods], i) => ({
      [`source/2/bg/eat_bg${i + 1}.jpg`]: picture(1024, 800, sky(1024, 800, air), i % 2 ? sun(890, 400, 40) : rainbow(640, 640, 300, 0.3),
        cloud(180, 400, 0.8), cloud(560, 230, 0.7), cloud(820, 430, 0.6), airBalloon(76, 336, 0.5)),
      [`source/2/bg/eat_bg${i + 1}_1.png`]: picture(1400, 420, foodHills(foods, 1400, 420)),
      ...filesOf([2, 3, 4], n => ({ [`source/2/bg/eat_bg${i + 1}_${n}.png`]: picture(320, 200,
        cloud(160, 110, 0.6 + n * 0.2, lighter(air[2], 0.7))) })),
    })),
  }
}

/** A cake under an arch. Its top is 110 points above the way; `shown` are the groups that were eaten most. */
export const goal = shown => picture(480, 640, rod('M70 428V230Q70 70 240 70T410 230V428', shown.length > 1 ? gold : groups[shown[0]][1], 24),
  bunting([84, 180], [396, 180], 16, 0.8), rows([[70, 300], [410, 300], [70, 424], [410, 424]], (x, y) => bead(x, y, 17, white)),
  shown.length > 1 ? rows([[76, 210], [130, 104], [350, 104], [404, 210]], (x, y, group) => place(badge(group, 44), x, y))
    : both(s => place(badge(shown[0], 52), 240 + s * 150, 140)),
  solid(slab(116, 378, 364, 470, 22), '#ff9fc4'), solid(slab(108, 372, 372, 398, 13), '#fff3dc'),
  several(8, i => disc(128 + i * 32, 398, 14, '#fff3dc') + bead(128 + i * 32, 426, 5, [gold, '#8fcbff'][i % 2])))
