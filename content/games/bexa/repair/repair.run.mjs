// The test drive of a repair game: all that lies in the pack's folder "rungame".
import {
  again, bead, bigWheel, block, bounds, box, bush, cloud, courseHills, courseSegment, down, each, effect, egg, fence, fir, gold, hill,
  house, lighthouse, looking, mountain, move, onWheels, palm, picture, pivoted, place, posed, ridge, rod, rows, sailboat, shapeFile,
  skeleton, sky, skyline, slab, solid, spares, streetLamp, together, townHouse, tree, wayside, white, windmill, within, withPart,
} from '../../../kit.mjs'

const level = 84                       // where the wheels run
const size = 0.85, shown = size * 1.3  // of the vehicle: as drawn, and as the run enlarges it
const finishY = 43                     // the run sets the vehicle's origin half its height above this

// ---- five landscapes, of which each run has one. Their far strip goes round --------------------------------------------
const wide = 2048, high = 400
const far = { swing: 30, waves: 3 }, near = { swing: 22, waves: 2, from: 2 }
const onFar = x => [x, ridge(wide, 200, far)(x) + 14]
const hills = (back, front, behind = '', between = '') => behind + hill(wide, high, 200, back, far) + between +
  hill(wide, high, 270, front, near)
const greens = [['#cdeeb8', '#bde6a8'], ['#bde896', '#a8dd84']]
const along = (places, draw) => each(places, (x, i) => draw(...onFar(x), i))
const landscapes = [
  [['#3fa9f5', '#7ccbff', '#effaf3'], hills(...greens, '', along([330, 1400], (x, y) => windmill(x, y, 0.6)) +
    along([760, 1760], (x, y) => house(x, y + 6, 0.4)) +
      along([120, 560, 620, 980, 1180, 1600, 1920], (x, y) => tree(x, y, 0.6, '#9bd98a')))],
  [['#4fb0f5', '#8fd2ff', '#fff1d6'], hills(...greens, place(skyline(1900, 240, { tall: 170 }), 60, 0),
    along([240, 330, 900, 1420, 1510], (x, y, i) => townHouse(x, y + 12, 0.5, { colour: ['#ffd9b0', '#ffd0de'][i % 2] })))],
  [['#35a5f0', '#7fd0ff', '#e8fbff'], box(0, 170, wide, 230, 0, down('#9fe0f7', '#5fc4ee')) +
    rows([[300, 200], [1150, 190], [1700, 215]], (x, y) => sailboat(x, y, 0.5)) + solid(egg(760, 186, 120, 22), '#bde896') +
      lighthouse(760, 178, 0.6) +
    hill(wide, high, 280, ['#ffeebb', '#ffe2a0'], near) + each([150, 980, 1480], x => palm(x, 310, 1.1))],
  [['#5aa6f0', '#9ad4ff', '#f2fbff'], hills(...greens,
    rows([[280, 1.5], [620, 1.1], [1100, 1.45], [1420, 1], [1750, 1.3]], (x, k) => mountain(x, 240, k)),
    along([100, 160, 480, 820, 880, 1300, 1620, 1940], (x, y) => fir(x, y, 0.6, { leaves: '#86cfa0' })))],
  [['#8a86ee', '#c0a8f0', '#ffe2a8'], hills(['#e6c8e0', '#d9c0de'], ['#c5dc9c', '#b0d48a'], '',
    along([520, 1560], (x, y) => bigWheel(x, y + 8, 0.65)) +
    along([160, 860, 1120, 1860], (x, y) => tree(x, y, 0.65, '#ffb3c7')))],
]
const skies = beyond => Object.fromEntries(landscapes.flatMap(([[top, middle, low], strip], i) => [
  [`run_back_up_${i + 1}.jpg`, picture(1024, 614, sky(1024, 614, [top, middle]))],
  [`run_back_dw_${i + 1}.jpg`, picture(1024, 614, sky(1024, 614, [middle, low, low]), cloud(220, 150, 0.7), cloud(560, 110, 0.45),
    cloud(860, 190, 0.6))],
  [`run_back3_${i + 1}.png`, picture(wide, high, beyond ?? strip)],
]))

// ---- the road ---------------------------------------------------------------------------------------------------------
function ground(roadside, { leaves, tall = (x, y) => tree(x, y, 1.7, leaves), low = (x, y) => bush(x, y, 1.2, { dots: '#ffd0de' }), ...colours }) {
  const props = [tall, ...roadside.slice(0, 1), low, ...roadside.slice(1), (x, y) => streetLamp(x, y, 1.2)]
  const segments = courseHills.map((hills, n) => courseSegment({
    ...colours, level, hills,
    beside: [420, 760, 1180, 1560, 1900, 2380, 2840].map((x, i) => [x + n * 30, props[(i + n * 2) % props.length]]),
  }))
  const [end] = courseSegment({ ...colours, level, count: 1, beside: [[150, low], [300, (x, y) => fence(x, y, 8, 1.2)]] })
  const tiles = segments.flatMap((three, n) => three.map((tile, i) => ['abcd'[n], i + 1, tile]))
  return {
    ...Object.fromEntries(tiles.map(([letter, n, tile]) => [`run_land_${letter}_${n}.png`, tile.picture])),
    'run_land_ed.png': end.picture,
    'physics/ground.plist': shapeFile({
      ...Object.fromEntries(tiles.map(([letter, n, tile]) => [`run_land_${letter}2_${n}`, tile.shape])), run_land_ed: end.shape,
    }),
  }
}

const { chequers } = spares
// Its origin is 205 points up, and its posts stand beyond the road.
const gate = each([-220, 220], x => rod(`M${x} 78V-190`, '#ff7b6b', 18) + bead(x, -204, 17, gold) + block(x - 24, 66, 48, 20, 8, white)) +
  solid(slab(-212, -186, 212, -134, 8), white, chequers(-212, -186, 17, 2, 26))

// ---- what lies on it, and flies above ------------------------------------------------------------------------------------
const things = {
  'run_item_c.png': pivoted(wayside.oilCan), 'item_a.json': wayside.bomb(), 'item_b.json': wayside.spring(),
  'sun.json': wayside.sun(), 'bird_a.json': wayside.bird('#ff9fc2'), 'bird_b.json': wayside.bird('#ffe27a'),
  ...Object.fromEntries([white, '#fff4fa', '#f2f8ff'].map((colour, i) =>
    [`run_cloud_${i + 1}.png`, pivoted(cloud(0, 0, 1.4 + i * 0.3, colour))])),
  'run_flag.png': pivoted(gate),
  // The gauge hangs low in its picture, to leave the road free.
  'run_ikon_1.png': pivoted(box(-214, 28, 404, 22, 11, white) + box(-209, 33, 394, 12, 6, down('#ffd98a', '#ffb02e')) +
    rod('M180 40V0', spares.iron, 4) + within(slab(182, -2, 214, 22, 3), box(182, -2, 32, 24, 0, white) + chequers(182, -2, 4, 3, 8))),
  'snd_good.mp3': effect('fanfare'),
}

/**
 * For a vehicle. `roadside` are props of its own, (x, y) => drawing each.
 * `paints` are { road, kerb, grass, leaves }, and may bring other plants, `tall` and `low`,
 * and what lies `beyond` the road under all five skies: a strip of 2048 x 400 that goes round.
 */
export function testDrive(figure, roadside = [], { beyond, ...paints } = {}) {
  const { left, top, right } = bounds(posed(figure, 'drive'))
  const middle = (-top * shown / 2 + finishY - level) / shown, r = 26
  const wheels = onWheels(...[left + 50, right - 60].map(x => [x * shown, r - middle * shown, r]))
  const flame = solid('M0 -16Q-40 -30 -96 0Q-40 26 0 16Z', '#ff8a3c') + solid('M0 -8Q-26 -14 -56 0Q-26 13 0 8Z', '#ffe97f')
  const boosted = withPart(figure, 'flame', { at: [left + 24, -52], shows: place(flame, left + 24, -52), under: 'side' })
  const racing = together('drive', looking('happy', 'open'),
    { length: 0.4, flame: { wide: again(2, 0.8, 1.2) }, puff: { look: ['none'], size: [1] } })
  // The spring throws it up to the card slots: while it is there, it hangs below its origin and so stays in sight.
  const soaring = move(4, looking('happy', 'open'), {
    all: { lift: [[0, 0], [0.7, top * 0.5], [2.5, top * 0.5], [3.2, 0], [4, 0]], turn: again(5, -4, 4) }, mirror: { turn: again(6, -24, 24) },
  })
  const files = {
    ...skies(beyond), ...ground(roadside, paints), ...things,
    'car.json': skeleton(figure, ['drive', together('dangle', looking('wide', 'o')), soaring], { size, middle }),
    'car_a.json': skeleton(boosted, { 3: racing }, { size, middle }),
    'car_b.json': skeleton(figure, ['hop'], { size, middle }),
    'physics/car.plist': shapeFile({ run_car_full: wheels }), 'physics/car2.plist': shapeFile({ run_car_a_all_physics: wheels }),
    'run_ikon_2.png': pivoted(place(posed(figure), 0, 30, { size: 0.24 })),
  }
  return Object.fromEntries(Object.entries(files).map(([name, file]) => [`rungame/${name}`, file]))
}
