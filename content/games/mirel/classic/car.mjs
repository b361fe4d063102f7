// The alphabet rally: the child's little racer jumps for letters.
import {
  alive, ball, bead, blob, both, box, disc, effect, egg, face, glow, gold, icon, narrated, oval, picture, place, posed, rod,
  rounded, rows, shade, shape, sheet, solid, standing, star, stroke, twinkle, voice, white,
} from '../../../kit.mjs'
import { letterBall, letterCards, letterItems, letterVoices } from '../../../kit/things/letters.mjs'
import { book, bookland, chequered, fan, home, houseNumbers, pencil, rallyRoad } from './car.desk.mjs'

const red = '#ff5a5f', blue = '#3fa4f5'
const wheel = (x, r) => disc(x, -r, r + 4, shade(red, 0.9)) + disc(x, -r, r, ball('#6b6488', '#453c63')) + bead(x, -r - 1, r * 0.55, white) +
  star(x, -r - 1, r * 0.32, gold)

// It stands on the origin. The game lays the child's face, 102 points wide, into the helmet.
const [headX, headY, faceWidth] = [-13, -143, 102]
const driver = place(face('smile'), headX, headY, { size: faceWidth / 300 })
const racer = (inside = '') =>
  solid('M-52 -92Q-78 -118 -96 -104Q-84 -98 -92 -86Q-70 -80 -52 -84Z', gold) +                                    // the scarf flies
  solid(blob(36, -104, -50, { x: headX }), blue) +
  solid(egg(headX, headY - 5, 64, 63), blue, box(headX - 13, -216, 26, 40, 0, white),
    both(s => box(headX + s * 21 - 3, -216, 6, 40, 0, gold))) +
  disc(headX, headY, 54, white) + inside + bead(headX - 60, headY + 4, 10, gold) +
  rod('M52 -70L44 -92', '#6b6488', 6) + place(rod('M0 -13V13', '#6b6488', 8), 44, -94, { turn: 22 }) +
  rod('M4 -80Q22 -76 36 -88', blue, 15) +
  bead(41, -91, 9, gold) +
  solid(rounded(22, [-92, -88], [-56, -88, 10], [-44, -70, 12], [34, -70, 10], [48, -82, 10], [94, -70, 30], [94, -16, 14], [-92, -16, 16]),
    red, box(-96, -54, 200, 11, 0, white)) +
  disc(-2, -45, 19, white) + star(-2, -45, 12, gold) + oval(86, -57, 7, 10, ball('#fffbe0', gold), { line: white, width: 2.5 }) +
  rod('M84 -22H93', '#e6e9f7', 10) + wheel(-54, 25) + wheel(54, 23)

const luckyStar = () => disc(0, 0, 50, glow('#fff6c4')) + star(0, 2, 43, white) +
  posed(alive(star(0, 4, 38, '#ffa826', {}, { inner: 0.55 }) + star(0, 1, 37, '#ffd83d', {}, { inner: 0.55 }),
    { face: { at: [0, -1], size: 0.5 } }), 'wave')

// From the picture's lower left corner; each tall one is as high as the car rides over it.
const hurdles = {
  1: [48, solid('M56 -36Q44 -6 14 -12Q30 6 58 -8Z', '#ffd83d') + solid('M72 -36Q84 -6 114 -14Q100 6 70 -8Z', '#ffd83d') +
    solid('M57 -40H71Q84 -16 64 -4Q44 -16 57 -40Z', '#ffe66e') + box(59, -46, 10, 9, 3, '#9c6a45')],
  2: [66, solid(rounded(12, [24, -60], [116, -60], [104, -5], [10, -5]), '#ff7d9c', shape('M78 -64H120V0H64Z', blue),        // an eraser
    shape('M50 -64H80L66 0H36Z', white), star(58, -32, 9, gold))],
  3: [86, rows([30, 96], x => place(pencil(78, '#ff8a2e', 20), x, -5)) +
    rows([[-52, gold], [-26, red]], (y, colour) => place(pencil(108, colour, 19), 9, y, { turn: 90 }))],
  4: [110, rows([[62, -6, red], [66, -40, gold], [61, -74, '#8f6fe8']], (x, y, colour) => place(book(100, 33, colour), x, y))],
}

const course = (...onIt) => picture(1024, 614, bookland(454), place(rallyRoad(164), 0, 450), onIt)
const speedLines = (x, y) => stroke(`M${x} ${y}h-90M${x - 20} ${y + 36}h-120M${x + 6} ${y + 72}h-70`, white, 8, 0.9)
const faceInPicture = (x, y, size, turn = 0) => {
  const [sin, cos] = [Math.sin(turn * Math.PI / 180), Math.cos(turn * Math.PI / 180)]
  return [x + size * (headX * cos - headY * sin), y + size * (headX * sin + headY * cos), size * faceWidth, turn, 1].map(Math.round)
}

const title = [330, 420, 1.55, -14]
const opening = () => course(place(home(10, 0), 420, 446, { size: 0.9 }), oval(340, 480, 130, 13, '#4b3a63', { see: 0.2 }),
  place(hurdles[3][1], 480, 492), speedLines(160, 300), place(racer(driver), title[0], title[1], { size: title[2], turn: title[3] }),
  rows([['A', 560, 170, -10], ['B', 710, 120, 4], ['C', 862, 140, 12]], (letter, x, y, turn) =>
    place(letterBall(letter), x, y, { size: 1.35, turn })))

const winner = [512, 462, 1.4]
const ending = () => course(
  place(chequered(16, 2, 30), 272, 62), both(s => place(pencil(446, s < 0 ? red : blue, 36), 512 + s * 250, 456)),
  oval(512, 460, 150, 13, '#4b3a63', { see: 0.2 }), place(racer(driver), winner[0], winner[1], { size: winner[2] }),
  icon('trophy', 618, 308, 100, { turn: 12 }),
  standing(fan('mirel'), 116, 456, 0.85, 'cheer', 0.26), standing(fan('dabu'), 866, 456, 0.85, 'cheer', 0.26),
  rows([[60, 290], [130, 170], [410, 150], [610, 150], [800, 230], [980, 260]], (x, y, i) =>
    twinkle(x, y, 14 + i % 2 * 6, i % 2 ? gold : white)))

const sounds = lang => ({
  'title.mp3': voice(lang('부릉부릉 자동차!', 'The letter rally!')),
  'voice.mp3': voice(lang('화면을 톡 누르면 점프! 같은 글자를 다섯 개 모아요!', 'Tap to jump! Catch five of the same letter!')),
  'game_car_1.mp3': effect(({ scene, known }) => scene([0, known('jump'), 0.3], [0, known('engine', { seconds: 1, turns: [40, 90, 70, 45] })]), { loud: -24 }),
  'game_car_2.mp3': effect(({ scene, known, notes }) =>
    scene([0, known('bump')], [0.4, notes('musicbox', 0.11, 88, 84, 88, 84, 86, 81, 86, 81), 0.5])),
  'game_car_3.mp3': effect('boing'),
  'game_car_4.mp3': effect('skid'),
  'game_car_5.mp3': effect(({ scene, known }) =>
    scene([0, known('sparkle')], [0.1, known('whee'), 0.6], [0, known('engine'), 0.5])),
  'game_car_6.mp3': effect(({ scene, known }) => scene([0, known('pop')], [0.04, known('whoosh')])),
  ...letterVoices(),
})

export default {
  game: [0, 0],
  tile: box(0, 94, 118, 24, 0, '#4faca0') + place(racer(driver), 50, 103, { size: 0.4, turn: -6 }) +
    place(letterBall('A'), 89, 33, { size: 0.34, turn: 10 }),
  files: lang => ({
    ...sounds(lang),
    ...narrated({
      opText: lang('부릉부릉! 알파벳을 모으러 달려 볼까요?', 'Vroom, vroom! Shall we race for the letters?'),
      edText: lang('결승선 통과! 알파벳을 열 개나 모았어요!', 'Over the line, with ten letters!'),
      opVal: faceInPicture(...title), edVal: faceInPicture(...winner),
    }),
    'op.jpg': opening(), 'ed.jpg': ending(),

    'back1.jpg': picture(2048, 454, bookland(454)), 'back2.jpg': picture(1024, 164, rallyRoad(164)),
    'car.png': picture(200, 220, place(racer(), 100, 215)),
    'car_shadow.png': picture(209, 30, oval(104, 18, 100, 10, '#4b3a63', { see: 0.22 })),
    'data_item.plist': sheet({
      ...letterItems(),
      'item.png': picture(100, 100, place(luckyStar(), 50, 51)),
      ...Object.fromEntries(Object.entries(hurdles).map(([n, [h, drawing]]) =>
        [`hurdle${n}.png`, picture(120, h + 2, place(drawing, 0, h))])),
    }),
    'data_card.plist': sheet(letterCards()),
    // The houses stand on the desk behind the road.
    'img_house.plist': sheet(Object.fromEntries(houseNumbers.flatMap(n =>
      ['', '_2'].map((second, beat) => [`1_${n}${second}.png`, picture(730, 350, place(home(n, beat), 0, 298))])))),
  }),
}
