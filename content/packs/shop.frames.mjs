// The photo frames: a place, children in the shop's clothes whose faces are the holes, and the theme's friends beside them.
import {
  aloft, around, box, bunting, cloud, disc, down, each, face, faceHeight, faceWidth, fir, friend, garage, glow, hill, icon, kitchen, lighter,
  meadow, night, oval, place, posed, posy, road, room, scattered, sea, several, shadow, sky, solid, standing, stars, street, stroke, town, twinkle,
  vehicle,
} from '../kit.mjs'
import { clothes } from './shop.clothes.mjs'
import { peaks } from './shop.countryside.mjs'
import { castle, crater, ringed, rocketShip, toadstoolHouse, toys } from './shop.toys.mjs'

const [w, h] = [1024, 614]
const toy = (name, x, y, size) => place(posed(toys[name].figure.figure), x, y, { size })
const thing = (name, x, y, size) => shadow(x, y, size * 0.4) + icon(name, x, y - size * 0.44, size)

const square = town(w, h) + street(w, h, 412, { pavement: h })
const space = sky(w, h, ['#23245e', '#47409e', '#8a6fd0']) + stars(w, 460, 60) + place(ringed('#ff9a7d'), 850, 130) +
  hill(w, h, 500, ['#d9d0f5', '#b4a8e3'], { swing: 14 }) +
  place(crater(70), 330, 560) + place(crater(44), 690, 540)
const snowfield = sky(w, h, ['#8fb4f0', '#c4d9fa', '#ffe6ee']) + place(peaks('#a9bdf0'), -40, 50) +
  hill(w, h, 390, ['#ffffff', '#cfe2fa'], { swing: 16 }) +
  fir(930, 440, 2.4, { snow: true }) + scattered(46, { y: 20, w, h: 380 }, (x, y, near) => disc(x, y, 5 * near, '#ffffff'))
const stage = box(0, 0, w, h, 0, down('#4a3f9e', '#9a6fd0')) + stars(w, 300, 30) + box(0, 470, w, 144, 0, down('#e8b57e', '#f7d6a6')) +
  each([250, 512, 774], x => oval(x, 400, 220, 300, glow('#fff3c4'), { see: 0.5 })) +
  each([0, 1], side => place(solid('M0 0H150Q140 250 50 380Q80 480 70 560H0Z', '#f4576f',
    stroke('M50 0Q50 220 20 360M100 0Q90 220 36 370', '#d9405e', 6)), side * w, 0, { flip: !!side }))
const party = room(w, h, 440, '#ffe0ea') + bunting([0, 40], [512, 40], 40, 1.5) + bunting([512, 40], [1024, 40], 40, 1.5)

// `who`: [clothes, x, y of the feet, size, degrees]. `pals`: [x, y, size]. `border`: its colour, and the icon in its corners.
export const frames = {
  1: [
    { back: meadow(w, h, { time: 'morning' }) + place(castle('#ffe3ee', '#b99cff'), 250, 420, { size: 1.4 }),
      who: [['princess', 580, 570, 1.85]], pals: [[850, 560, 1]],
      border: ['#ff9fc4', 'sparkling-heart'] },
    { back: square + garage(210, 470, 1.5, { sign: 'fire' }), who: [['firefighter', 540, 574, 1.85]], pals: [[830, 566, 1.05]],
      border: ['#ff7b6b', 'fire-extinguisher'] },
    { back: space + place(rocketShip, 170, 540, { size: 1.6 }), who: [['astronaut', 480, 520, 1.75, 12]], pals: [[820, 560, 1]],
      border: ['#9a8df0', 'glowing-star'] },
    { back: sea(w, h) + toy('sandcastle', 250, 550, 0.95), who: [['pirate', 560, 574, 1.85]], pals: [[830, 566, 1]], border: ['#55b4fa', 'anchor'] },
    { back: meadow(w, h, { time: 'evening', flowers: 20 }) + place(toadstoolHouse, 830, 480, { size: 1.15 }) +
      posy(330, 580, 2.2), who: [['fairy', 520, 540, 1.8, -8]],
      pals: [[190, 560, 1]], border: ['#6fd0a8', 'butterfly'] },
    { back: aloft(w, h) + cloud(850, 500, 1.6), who: [['plane', 470, 520, 1.8, 8]], pals: [[850, 470, 0.85]], border: ['#ffc93c', 'rainbow'] },
    { back: kitchen(w, h, 430) + thing('birthday-cake', 230, 570, 210), who: [['cook', 530, 580, 1.8]], pals: [[820, 566, 1.05]],
      border: ['#ffab6b', 'strawberry'] },
  ],
  2: [
    { back: night(w, h) + place(castle('#c9c0f0', '#ff8fb5'), 512, 440, { size: 1.4 }),
      who: [['witch', 250, 574, 1.6], ['knight', 774, 574, 1.6]], pals: [[512, 574, 0.8]],
      border: ['#b99cff', 'crescent-moon'] },
    { back: square, who: [['officer', 250, 574, 1.65], ['doctor', 774, 574, 1.65]], pals: [[512, 566, 0.95]],
      border: ['#55b4fa', 'red-heart'] },
    { back: snowfield + toy('snowman', 150, 540, 1.5), who: [['bear', 420, 574, 1.6], ['fox', 700, 574, 1.6]], pals: [[900, 576, 0.62]],
      border: ['#8fd0ff', 'snowflake'] },
    { back: road(w, h, { pavement: 66 }), who: [['racer', 240, 570, 1.6], ['fireEngine', 780, 550, 1.6]], pals: [[512, 444, 0.62]],
      border: ['#ff7b6b', 'trophy'] },
  ],
  3: [
    { back: meadow(w, h), who: [['elephant', 220, 570, 1.45], ['panda', 512, 580, 1.55], ['dog', 800, 570, 1.45]], pals: [],
      border: ['#8fd860', 'sunflower'] },
    { back: sea(w, h, { shore: h }), who: [['boat', 200, 540, 1.35, -5], ['boat', 512, 580, 1.45, 4], ['boat', 826, 540, 1.35, -4]],
      pals: [], border: ['#4fc9d9', 'tropical-fish'] },
    { back: stage, who: [['ballerina', 200, 560, 1.3], ['princess', 408, 574, 1.3], ['pirate', 616, 574, 1.3], ['knight', 824, 560, 1.3]],
      pals: [], border: ['#ffc93c', 'crown'] },
    { back: party + toy('balloons', 512, 470, 1.6) + thing('birthday-cake', 512, 584, 140),
      who: [['cat', 130, 560, 1.2], ['cook', 334, 576, 1.25], ['princess', 690, 576, 1.25],
        ['mouse', 890, 560, 1.2]], pals: [], border: ['#ff9fc4', 'party-popper'] },
  ],
}

const cast = { mirel: friend('mirel'), bexa: vehicle('bexa') }
const armsOut = { length: 1, armL: { turn: [44] }, armR: { turn: [-44] } }
const moods = ['happy', 'smile', 'winking', 'laughing']
export const noFace = disc(0, 0, 140, '#ffffff')

// With petals, so that it isn't taken for a button.
const rosette = (x, y, colour) => place(around(12, disc(0, -36, 11, colour)) + disc(0, 0, 37, lighter(colour, 0.75)), x, y)
const border = (colour, sign) => several(33, i => disc(i * 32, 8, 18, '#ffffff') + disc(i * 32, h - 8, 18, '#ffffff')) +
  several(20, i => disc(8, i * 32 + 3, 18, '#ffffff') + disc(w - 8, i * 32 + 3, 18, '#ffffff')) +
  box(0, 0, w, h, 0, 'none', { line: colour, width: 28 }) +
  each([[48, h - 48, -12], [w - 52, 52, 12]], ([x, y, turn]) => rosette(x, y, colour) + icon(sign, x, y, 50, { turn })) +
  twinkle(w - 116, 50, 12)

/** With all children's faces in turn, as its thumbnail shows it, or without. */
export const drawFrame = ({ back, who, pals, border: look }, theme, turnOfFaces) => back +
  each(pals, ([x, y, size]) => standing(cast[theme], x, y, size, 'cheer', 0)) +
  each(who, ([name, x, y, size, turn = 0], i) =>
    (turn ? '' : shadow(x, y, 70 * size)) + place(posed(clothes[name](turnOfFaces === undefined ? noFace : face(moods[i], turnOfFaces + i)), armsOut), x, y, { size, turn })) +
    border(...look)

/** Four numbers for each. The app shows a face of 256 points 20 of them above its hole's middle. */
export const holesOf = ({ who }) => who.flatMap(([, x, y, size, turn = 0]) => {
  const scale = faceWidth * size, high = faceHeight * size - 20 * scale / 256, angle = turn * Math.PI / 180
  return [x + high * Math.sin(angle), y - high * Math.cos(angle) - 1, scale, turn].map(Math.round)
})
