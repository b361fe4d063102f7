// What the car passes: orchard hills in blossom, the rally's road, and the friends who cheer in front of their houses.
import {
  airBalloon, bench, bigWheel, box, bunting, bush, cloud, disc, down, fence, friend, garage, hill, holding, house, lighter, millSails,
  millTower, oval, place, posy, recoloured, ridge, rows, school, several, shop, skies, sky, standing, streetLamp, stroke, townHouse, tree,
  tuft, tulip, white,
} from '../../../kit.mjs'

const blossom = '#ffb3d1', lawn = '#b2e47e'
const hazy = (drawing, share) => recoloured(drawing, colour => lighter(colour, share))

/** 2048 points wide and without a seam, down to where the road begins. */
export function hills(bottom) {
  const far = { swing: 34, waves: 3, from: 1 }, near = { swing: 22, waves: 2, from: 4 }
  const [farAt, nearAt] = [ridge(2048, bottom - 150, far), ridge(2048, bottom - 86, near)]
  const orchard = (at, size, xs) => rows(xs, (x, i) => tree(x, at(x) + 16 + i % 3 * 6, size + i % 2 * 0.1, i % 3 ? blossom : '#93d276'))
  return sky(2048, bottom - 90, skies.morning) +
    rows([[130, 170, 0.7], [560, 130, 1], [900, 210, 0.55], [1290, 150, 0.9], [1700, 200, 0.6], [1900, 120, 0.8]], (x, y, size) =>
      cloud(x, y, size)) +
    hazy(airBalloon(1110, 250, 0.5) + airBalloon(1640, 270, 0.36, ['#7fb8ff', white]), 0.3) +
    hill(2048, bottom, bottom - 150, ['#c9ecd2', '#b4e3c0'], far) +
    hazy(orchard(farAt, 0.34, [90, 130, 520, 560, 610, 1010, 1380, 1420, 1850]), 0.35) +
    hill(2048, bottom, bottom - 86, ['#d3f0a0', lawn], near) +
    hazy(orchard(nearAt, 0.62, [200, 270, 330, 720, 780, 1130, 1200, 1260, 1600, 1660, 1950]), 0.2) + box(0, bottom - 30, 2048, 30, 0, lawn)
}

/** 1024 points of it, from its far kerb down to the flowers in front. */
export function rallyRoad(h) {
  const kerb = (y, tall) => several(16, i => box(i * 64, y, 64, tall, 0, i % 2 ? white : '#ff8f9c'))
  const colours = ['#ff7d9c', '#ffd23e', '#c9a8ff']
  return box(0, 0, 1024, 96, 0, down('#c3bfe3', '#a9a6d4')) + kerb(0, 8) +
    several(4, i => box(i * 256 + 60, 66, 120, 7, 4, white, { see: 0.6 })) +
    box(0, 96, 1024, h - 96, 0, down('#9bdb62', '#6cc24e')) + kerb(92, 13) + box(0, 105, 1024, 5, 0, '#1d3b1a', { see: 0.1 }) +
    rows([90, 330, 440, 690, 930], (x, i) => tuft(x, 132 + i % 2 * 18, 1.1)) +
    rows([180, 215, 560, 800, 835], (x, i) => tulip(x, h - 2 - i % 2 * 6, 1.15, colours[i % 3])) + box(0, h - 3, 1024, 3, 0, '#6cc24e')
}

export const chequered = (columns, lines, side) =>
  several(columns * lines, i => box(i % columns * side, Math.floor(i / columns) * side, side, side, 0,
    (i % columns + Math.floor(i / columns)) % 2 ? white : '#6b5a9e'))
const raceFlag = stroke('M0 14V-84', '#c98a55', 6) + place(chequered(4, 3, 15), 2, -84) + disc(0, -87, 6, '#ffcb3d')
export const fan = name => holding(friend(name), place(raceFlag, 0, 0, { turn: 12 }))

const cottage = house(330, 0, 1.3, { tiles: '#ff8fb5' }) + fence(480, 0, 6, 0.9) + posy(170, 2, 1.1)
const places = {
  10: ['mirel', () => cottage],
  2: ['dabu', () => shop(340, 0, 1.25, { colour: '#ffab5e', sells: 'bread' }) + bench(160, 0, 0.9)],
  3: ['fennic', beat => place(millTower + place(millSails, 0, -116, { turn: 20 + beat * 45 }), 330, 0, { size: 1.3 }) +
    fence(130, 0, 6, 0.9)],
  4: ['wobin', () => school(320, 0, 1.04)],
  5: ['kukku', () => bigWheel(320, 0, 1.04) + streetLamp(150, 0, 0.9)],
  7: ['sisel', () => townHouse(250, 0, 1.2) + townHouse(395, 0, 1.2, { colour: '#d6ccff', tiles: '#8f7be0', floors: 2 })],
  8: ['nemt', () => garage(320, 0, 1.15, { colour: '#6fc3e8' })],
}

/** A friend's place, 720 points wide, on the origin's line; paler than what lies on the road. `beat` is 0 or 1. */
export function home(number, beat) {
  const [who, building] = places[number]
  return oval(360, -3, 350, 9, '#8fcf62', { see: 0.5 }) +
    hazy(bunting([70, -150], [650, -160], 26, 0.9) + tree(76, 0, 1.8, blossom) + tree(650, 0, 1.6) + building(beat) +
      bush(125, 3, 0.7, { dots: white }), 0.22) +
    standing(fan(who), 530, 2, 0.6, beat ? 'cheer' : 'wave', beat ? 0.26 : 0.17)
}
export const houseNumbers = Object.keys(places)
