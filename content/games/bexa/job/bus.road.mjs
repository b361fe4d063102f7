// What the driver sees: a road in summer or in winter, and all that comes by.
import {
  airBalloon, bench, block, box, bush, cloud, dice, disc, down, each, fence, fir, greens, hill, house, mountain, oval, picture, place, posy,
  puffs, rows, several, shape, shop, signpost, sky, skyline, snowman, standing, streetLamp, sun, townHouse, tree, windmill,
} from '../../../kit.mjs'

// The picture is 1260 x 640. The road leaves the horizon 240 points below the top, and all lines of the land run with it:
// only those can stand still while the bus drives.
const strip = (far, near, fill) => shape(`M${630 - far} 240H${630 + far}L${630 + near} 640H${630 - near}Z`, fill)
const land = (fields, pavement) => box(0, 238, 1260, 402, 0, down(...fields)) +
  rows([[520, 4200], [380, 2900], [260, 1900], [160, 1100]], (far, near, i) =>
    strip(far, near, i % 2 ? down(...fields) : down(fields[0], fields[0], fields[1]))) +
  strip(66, 560, pavement) + strip(52, 462, '#fffaf4') + strip(49, 442, down('#b7bbdb', '#8f93ba')) +
  each([-1, 1], s => shape(`M${630 + s * 16} 240h${s * 1.2}L${630 + s * 156} 640h${s * -12}Z`, '#fffaf4'))

export const summer = sky(1260, 250) + sun(960, 140, 32) + cloud(250, 160, 0.6) + cloud(560, 130, 0.7) + airBalloon(400, 190, 0.3) +
  mountain(230, 240, 0.6) + mountain(1060, 240, 0.7) + hill(1260, 260, 224, greens.haze, { swing: 12, waves: 2.5, from: 1 }) +
  place(skyline(620, 0), 476, 240, { size: 0.5 }) + land([greens.far[0], greens.near[1]], '#fbe9c8') + windmill(900, 246, 0.36) +
  rows([150, 190, 330, 430, 830, 990, 1110], (x, i) => tree(x, 245, 0.3 + i % 2 * 0.08, '#8fd47f'))

const flakes = (roll => several(60, () => disc(roll(0, 1260), roll(40, 240), roll(1.5, 3.5), '#ffffff', { see: 0.8 })))(dice(5))
export const winter = sky(1260, 250, ['#7fb0f5', '#bcd8ff', '#fdeef3']) + cloud(330, 150, 0.6) + cloud(960, 120, 0.7) +
  rows([[190, 0.8], [420, 0.6], [850, 0.7], [1070, 0.95], [630, 0.5]], (x, size) => mountain(x, 242, size, '#9fb8ee')) +
  land(['#f4f8ff', '#c4d8f8'], '#e3e4f7') + flakes +
  rows([140, 175, 300, 350, 480, 780, 900, 940, 1100], (x, i) => fir(x, 246, 0.3 + i % 2 * 0.1, { leaves: '#7cc4b0', snow: true }))

// What stands on the right of the road, from the kerb outwards. The game holds it by its lower left corner, and mirrors it for the left.
const beside = (...drawing) => picture(520, 300, place(drawing.join(''), 0, 288))
const drift = (x, size = 1) => place(shape(puffs([[-30, -4, 14], [0, -10, 20], [28, -4, 14]]), down('#ffffff', '#dbe8fc')), x, -2, { size })
const snowy = { snow: true }

/** By their numbers: 1 to 6 in summer, 8 to 11 in winter. */
export const roadside = {
  1: beside(tree(250, -8, 1.7, '#7ccb54'), tree(100, 0, 2.1), bush(360, 0, 1.1, { dots: '#ffffff' }), posy(180, 2)),
  2: beside(shop(170, 0, 1.05, { sells: 'strawberry' }), tree(350, 0, 1.8), streetLamp(36, 0, 1.1)),
  3: beside(house(150, -4, 1.1), tree(340, -4, 1.9, '#ffb3cd'), fence(250, 2, 8), posy(30, 2)),
  4: beside(townHouse(110, 0, 1.1, { floors: 2 }), townHouse(236, 0, 1.1, { colour: '#b9d9ff', tiles: '#9a7bf0' }), fir(380, 0, 1.8),
    bush(40, 4, 0.7)),
  5: beside(windmill(280, -6, 1.25), fence(20, -4, 9), several(5, i => posy(40 + i * 82, 4, 1.2, i))),
  6: beside(tree(110, 0, 2.2, '#ffb3cd'), bench(240, 2, 1.1), house(400, -6, 0.95, { walls: '#fff3e0', tiles: '#5cb8f0', paint: '#ff8fa8' })),
  8: beside(fir(210, -8, 1.7, snowy), fir(90, 0, 2.2, snowy), fir(340, 0, 2, snowy), drift(170)),
  9: beside(fir(300, -6, 2, snowy), fence(130, -2, 6, 1, '#e3b98a'), standing(snowman(), 76, -2, 0.62), drift(380)),
  10: beside(house(160, -4, 1.1, { walls: '#f5b98f', tiles: '#e8605a', paint: '#ff6b6b', lit: true }), fir(350, 0, 2, snowy), drift(50),
    drift(262, 0.8)),
  11: beside(streetLamp(50, 0, 1.2, { lit: true }), townHouse(180, 0, 1.1, { colour: '#ffb3c7', tiles: '#6f8fe8', floors: 2, lit: true }),
    fir(320, 0, 1.7, snowy), drift(100)),
}

/** The passenger stands before its near end. */
export const stop = flip => picture(190, 190, place(bench(50, 0, 0.9) + signpost(96, 0, 1.3), flip ? 190 : 0, 180, { flip }))

export const bump = picture(460, 44, block(0, 4, 460, 40, 20, '#ffd84a', 8),
  several(6, i => shape(`M${44 + i * 68} 4h30l-12 32h-30Z`, '#fffaf4')))
export const patch = picture(260, 90, oval(130, 45, 126, 40, '#4b3a63', { see: 0.1 }))
