// A vegetable garden on a bright morning. Rabbits look out of nine burrows, each with what it has dug up; the child has a squeaky hammer.
import {
  around, blob, both, box, bush, cardOf, cheeks, cloud, cropped, down, effect, egg, eyes, faceOf, fence, filesOf, flower, gold, hill,
  icon, lighter, mouths, narrated, oval, picture, place, plump, posy, rod, rows, several, shade, shadow, shape, sheet, skies, sky, slab,
  solid, star, stroke, sun, tree, tuft, voice, white, windmill, within,
} from '../../../kit.mjs'
import { armsAt, kidAs } from './classic.kid.mjs'

const kinds = [
  ['당근', 'Carrot', 'carrot', '#fffaf4'], ['토마토', 'Tomato', 'tomato', '#ffe08a'], ['옥수수', 'Corn', 'ear-of-corn', '#c9b4f7'],
  ['가지', 'Aubergine', 'eggplant', '#ffc4d8'], ['브로콜리', 'Broccoli', 'broccoli', '#ffc79a'], ['오이', 'Cucumber', 'cucumber', '#e6e2f2'],
  ['감자', 'Potato', 'potato', '#a9dcff'], ['양파', 'Onion', 'onion', '#ffaeb0'], ['피망', 'Pepper', 'bell-pepper', '#f5dcb8'],
  ['고구마', 'Sweet potato', 'roasted-sweet-potato', '#b8f0e2'],
].map(([ko, en, crop, fur], i) => ({ ko, en, crop, fur, n: String(i + 1).padStart(2, '0') }))

// The front rim of each row of holes is the lower edge of where a touch counts, 134 points high.
const columns = [233, 509, 784], rims = [278, 412, 544], soil = '#b9825a', [holeX, holeY] = [88, 17]

/** From the hole's rim upwards, 134 points. */
function rabbit({ fur, crop }, isBopped) {
  const ear = s => place(solid(blob(15, -62, 8, { belt: -30, up: 0.5 }), fur) + oval(0, -28, 7, 21, '#ff9db8'), s * 23, -76,
    { turn: s * (isBopped ? 66 : 17) })
  const head = both(ear) + solid(slab(-38, -30, 38, 10, 14), fur) + solid(blob(56, -94, -10, { belt: -42, up: 0.6, low: 0.68 }), fur) +
    oval(0, -33, 21, 16, lighter(fur, 0.75)) + cheeks(38, -37, 9) + eyes([23, -56], 1)[isBopped ? 'happy' : 'open'] +
    mouths(-35, 0.8, { teeth: box(-5.5, 1, 11, 11, 3, white, { line: shade(fur), width: 1 }) })[isBopped ? 'gape' : 'smile'] +
    oval(0, -43, 6, 4.4, '#f2608c')
  const paw = (x, y) => solid(egg(x, y, 14, 11), fur)
  return place(head, -14, -2) + paw(-62, -17) +
    (isBopped ? icon(crop, 72, -88, 74, { turn: 28 }) + paw(50, -44) +
      rows([[-56, -114], [-14, -120], [24, -116]], (x, y) => star(x, y, 10, gold))
      : icon(crop, 68, -52, 84, { turn: 8 }) + paw(44, -24))
}

const burrow = (x, rim) => oval(x, rim - 6, 124, 35, '#4f9a45', { see: 0.3 }) + solid(egg(x, rim - 13, 116, 35), soil) +
  oval(x, rim - holeY, holeX, holeY, down('#4a2c3a', '#75483e')) +
  rows([[-92, 6, 6], [-58, 13, 4], [30, 13, 5], [84, 7, 7], [104, -14, 4]], (dx, dy, r) =>
    oval(x + dx, rim + dy, r * 1.3, r, lighter(soil, 0.3)))
const sprout = (x, y, size = 1) => place(oval(0, 0, 20, 7, soil) + plump(egg(0, -5, 10, 8), '#ff9a3c', 1) +
  rows([-28, 0, 28], turn => place(plump(egg(0, -15, 5, 14), '#4fb85a', 1), 0, -10, { turn })), x, y, { size })
const cabbage = (x, y, size = 1) => place(shadow(0, 0, 30) +
  both(s => place(solid(egg(0, 0, 20, 15), '#6cc788'), s * 16, -13, { turn: s * -30 })) +
  solid(egg(0, -21, 19), '#b4e8a0', stroke('M-12 -34Q8 -26 4 -2M14 -32Q4 -28 2 -22', '#7fcf84', 2.5)), x, y, { size })
const sunflower = (x, y, tall) => rod(`M${x} ${y}q-6 ${-tall / 2} 0 ${-tall}`, '#4fa851', 6) +
  both(s => place(plump(egg(s * 15, 0, 15, 7), '#5cc24f', 1), x - 3, y - tall * 0.4, { turn: s * -24 })) +
  place(around(12, plump(egg(0, -21, 6, 11), gold, 1)) + solid(egg(0, 0, 14), '#a8693f'), x, y - tall)

/** The ground, with the burrows from one row on. */
const beds = (from, holes = columns) => box(0, 166, 1024, 448, 0, down('#c8ee94', '#94d866')) +
  rows(rims, rim => shape(`M0 ${rim - 22}Q512 ${rim - 62} 1024 ${rim - 22}V${rim + 44}Q512 ${rim + 22} 0 ${rim + 44}Z`, '#f0d9a0', { see: 0.55 })) +
  rows(rims, (rim, r) => r < from ? '' : rows(holes, x => burrow(x, rim)) + rows([371, 647], x => sprout(x, rim + 22, 0.8 + r * 0.08)) +
    several(7, i => tuft(110 + i * 138 + r * 17, rim + 58 - i % 2 * 8, 0.8, '#7cc85a')))
const garden = holes => sky(1024, 200, skies.morning) + sun(860, 74, 30) + cloud(150, 100, 0.6) + cloud(640, 96, 0.45) +
  hill(1024, 300, 140, ['#c4ecc4', '#aee2b0'], { swing: 16 }) + windmill(372, 152, 0.42) + tree(650, 160, 0.66) + tree(60, 176, 1.05) +
  tree(975, 178, 0.95, '#7fcf5a') + beds(0, holes) + fence(-4, 180, 54, 0.9) + sunflower(22, 250, 96) + sunflower(1002, 256, 104) +
  rows(rims, (rim, r) => rows([58, 964], x => cabbage(x, rim + 8, 0.9 + r * 0.1)))
const flowerBed = bush(10, 630, 1.6, { dots: white }) + bush(1010, 632, 1.7, { dots: '#ff9db8' }) + posy(372, 612, 0.9) +
  flower(640, 612, 0.9) + flower(668, 616, 0.8, '#ffb3cd')

/** What lies in front of a row's rabbits: the garden again, from the rims down to where the next layer hides them. */
const inFrontOf = rim => columns.map(x =>
  `M${x - 132} ${rim - holeY}H${x - holeX}a${holeX} ${holeY} 0 0 0 ${2 * holeX} 0H${x + 132}V${rim + 150}H${x - 132}Z`).join('')
const lowest = (tall, drawing) => picture(1024, tall, place(drawing, 0, tall - 614))

const hammer = rod('M0 0H74', gold, 13) + solid(slab(-25, -30, 25, 30, 10), '#ff5d7e', stroke('M-25 -15H25M-25 15H25', '#ff9db0', 5),
  star(0, 0, 9, white)) +
  both(s => solid(slab(-29, s * 33 - 8, 29, s * 33 + 8, 8), gold))
const kid = kidAs('fox')

const besideTheChild = [columns[0], columns[2]]
const show = isOver => picture(1024, 614, garden(besideTheChild),
  rows([[0, 2], [3, 1]], (left, right, row) =>
    rows([[0, left], [2, right]], (column, kind) => place(rabbit(kinds[kind], isOver), columns[column], rims[row] + 2)) +
    within(inFrontOf(rims[row]), beds(0, besideTheChild))),
  flowerBed, shadow(512, 478, 70),
  isOver ? '' : place(hammer, 372, 314, { turn: 48, size: 1.15 }), kid.standing(512, 478, 1, armsAt(isOver ? 100 : 70, 100)))

export default {
  game: [0, 3],
  tile: box(0, 0, 118, 118, 0, down('#a5e1ff', '#b8ea86')) + place(burrow(0, 0) + rabbit(kinds[0]), 56, 100, { size: 0.56 }),
  files: lang => ({
    ...narrated({
      opText: lang('장난꾸러기 토끼들이 텃밭에 숨었어요!', 'Cheeky rabbits are hiding in the garden!'),
      edText: lang('와! 채소를 모두 찾았어요!', 'Hooray! You got all the vegetables!'),
      opVal: faceOf(512, 478, 1), edVal: faceOf(512, 478, 1),
    }),
    'title.mp3': voice(lang('뿅뿅 토끼 잡기!', 'Bop the bunnies!')),
    'voice.mp3': voice(lang('토끼가 쏙 나오면, 한 마리도 빠짐없이 눌러요!', 'When rabbits pop up, tap every single one!')),
    ...filesOf(kinds, ({ ko, en }, i) => ({ [`card_${i}.mp3`]: voice(`${lang(ko, en)}!`) })),
    'game_rabbit_1.mp3': effect('jump', { loud: -24 }),
    'game_rabbit_3.mp3': effect('boing'),
    'game_rabbit_4.mp3': effect('squeakyHammer', { loud: -23 }),
    'op.jpg': show(false), 'ed.jpg': show(true),

    'bg1.jpg': picture(1024, 614, garden(columns)),
    ...filesOf(rims, (rim, row) => ({ [`bg${row + 2}.png`]: lowest(640 - rim, within(inFrontOf(rim), beds(row))) })),
    'bg5.png': lowest(110, flowerBed),
    'effect.png': picture(150, 150, place(around(8, i => star(0, i % 2 ? -44 : -58, i % 2 ? 9 : 13, i % 2 ? white : gold)), 75, 75)),
    'data_item.plist': sheet({
      // It swings about (176, 0), and the hammer comes down where the finger is.
      'kid.png': picture(220, 200, place(kid.body(armsAt(50, -10), 0.84), 135, 89, { turn: -15 }), place(hammer, 38, 118, { turn: 10 }),
        solid(egg(92, 127, 12), '#ea7a4a')),
      'hood.png': kid.hood,
      ...filesOf(kinds, kind => ({
        [`${kind.n}-1.png`]: cropped(picture(240, 140, place(rabbit(kind, false), 120, 140))),
        [`${kind.n}-2.png`]: cropped(picture(240, 140, place(rabbit(kind, true), 120, 140))),
        [`${kind.n}.png`]: cardOf(icon(kind.crop, 220, 222, 280),
          lighter(kind.fur === '#fffaf4' ? '#bfe3ff' : kind.fur, 0.2)),
      })),
    }),
  }),
}
