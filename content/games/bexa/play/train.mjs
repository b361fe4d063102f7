// The train: it rolls along a seaside promenade, where passengers wave, some of them with a ticket.
import {
  again, alive, around, bead, bench, block, both, bounds, box, bunting, bush, cardOf, child, clipped, cloud, disc, down, each, effect,
  egg, face, faceOf, friend, glow, gold, hill, lighter, lighthouse, move, narrated, oval, palm, picture, pivoted, place, posed, posy, rod,
  rounded, rows, sailboat, several, shade, shape, sheet, skeleton, sky, slab, solid, spin, standing, star, stroke, together, underWords,
  vehicle, voice, white, words,
} from '../../../kit.mjs'
import { calmly, cardColours, carrying, cross, forEach } from './outing.parts.mjs'

const passengers = ['bear', 'cat', 'chick', 'dino', 'dog', 'elephant', 'fox', 'frog', 'hippo', 'koala', 'lion', 'monkey', 'mouse', 'panda',
  'penguin',
  'pig', 'rabbit', 'dabu', 'gavi', 'sisel']
const counts = [['하나', 'One'], ['둘', 'Two'], ['셋', 'Three'], ['넷', 'Four'], ['다섯', 'Five'], ['여섯', 'Six'], ['일곱', 'Seven'], ['여덟', 'Eight'],
  ['아홉', 'Nine'], ['열', 'Ten']]

// From far to near. The far passengers stand about 250 points below the top, the near ones 450.
const heaven = sky(1024, 614, ['#58bdff', '#e6f7ff', '#e6f7ff', '#e6f7ff']) + cloud(180, 112, 0.5) + cloud(560, 104, 0.4) + cloud(860, 116, 0.55)
const bay = box(0, 150, 1024, 100, 0, down('#8fdcf5', '#5fc2ec')) + oval(700, 162, 110, 15, '#b9e6cf') + lighthouse(710, 156, 0.4) +
  sailboat(260, 186, 0.42) + sailboat(930, 176, 0.3, '#ffc93c') +
    several(12, i => stroke(`M${30 + i * 82} ${172 + i % 3 * 12}h26`, white, 3, 0.6))
const station = x => place(block(-110, -84, 220, 86, 8, '#fff0d0') + each([-70, 70], at => box(at - 20, -52, 40, 32, 8, '#bfe6ff')) +
  box(-20, -52, 40, 52, 8, '#8fc9ee') + solid(rounded(10, [-128, -68], [-100, -104], [100, -104], [128, -68]), '#ffa694') +
  disc(0, -98, 22, white, { line: gold, width: 5 }) + stroke('M0 -112V-98H10', '#6b6488', 3), x, 226)
const paints = ['#ff8fb5', '#ffc93c', '#6fb8f7', '#3fb894']
const parasol = (x, y, colour) => place(oval(0, 0, 46, 10, '#fff6e3') + stroke('M0 0V-50', white, 4) +
  solid('M-46 -44Q0 -100 46 -44Z', lighter(colour, 0.4), stroke('M0 -76L-20 -40M0 -76L20 -40', white, 8)), x, y)
const pond = (x, y) => oval(x, y, 124, 34, '#fbeed2') + oval(x, y, 112, 27, down('#6fcdf0', '#a5e4f7')) +
  stroke(`M${x - 76} ${y + 2}h30M${x + 40} ${y + 10}h26`, white, 3, 0.7) + sailboat(x, y + 6, 0.3, '#ff8fb5')
const promenade = stroke('M0 204H2048', white, 5) + several(64, i => box(14 + i * 32, 202, 5, 24, 2, white)) +
  box(0, 222, 2048, 48, 0, down('#fbeed2', '#f3dfb6')) + station(520) + each([130, 900, 1380, 1850], x => palm(x, 228, 1)) +
    bench(1130, 230, 0.7) + bench(1620, 230, 0.7) +
  hill(2048, 410, 274, ['#a5df72', '#74c655'], { swing: 7, waves: 6 }) + each([330, 1420], x => pond(x, 334)) +
  rows([[90, 318], [640, 356], [860, 312], [1130, 352], [1720, 316], [1930, 358]], (x, y, i) =>
    bush(x, y + 12, 1.1, { leaves: '#5dbb62', dots: i % 2 ? white : '#ffd6e6' }) +
    (i % 3 ? posy(x + 84, y + 20, 1) : parasol(x + 96, y + 40, paints[i / 3])))
const lamp = x => place(oval(0, 0, 20, 5, '#c98a62') + rod('M0 -4V-104', '#3f9f8a', 7) + block(-11, -16, 22, 16, 5, '#3f9f8a') +
  solid(egg(0, -116, 15, 17), '#fff3b0') + solid('M-19 -124Q0 -148 19 -124Z', '#3f9f8a'), x, 408)
const tub = x => bush(x, 392, 0.55, { dots: '#ff8fb5' }) + solid(slab(x - 36, 386, x + 36, 412, 4, 10), '#6fb8f7')
// Flagstones, aslant so that they lie flat
const paving = (top, courses) => box(0, top, 1024, courses * 28, 0, '#f9dcb4') + several(courses, row => several(13, i =>
  shape(`M${i * 128 - 64 + row % 2 * 64 - row * 32} ${top + row * 28}h64l-32 28h-64Z`, '#f2bf94')))
const track = box(0, 530, 1024, 84, 0, down('#e0cdb0', '#cdb48f')) + several(16, i => block(i * 64 + 12, 592, 40, 18, 5, '#a87850')) +
  box(0, 588, 1024, 9, 0, '#8a86a8') + box(0, 588, 1024, 3, 0, '#dfe6f5')
const platform = paving(392, 3) + box(0, 388, 1024, 6, 0, '#fff6e3') + each([200, 712], lamp) + each([440, 930], tub) +
  box(0, 470, 1024, 10, 0, '#ffd75e') + box(0, 480, 1024, 54, 0, '#8f86c0') +
  several(16, i => box(i * 64 + 3, 485, 58, 22, 4, '#a59cd0')) + track

// The train is drawn in the screen's points. A carriage has its joint at its lower left corner; riders show above `sill`.
const joints = [[-11, 572], [254, 569], [508, 570], [763, 567]], sill = 524, rails = 590
const seatBacks = [[50, 106, 161], [311, 367, 422], [566, 622, 677], [820]]
const driver = [888, 576, 0.54]
const carriage = (i, right = joints[i][0] + 236) => {
  const left = joints[i][0] + (i ? -4 : 14)
  return rod(`M${left + 10} 556H${right + (i < 3 ? 40 : 0)}`, '#6b6488', 8) +
    each(seatBacks[i], x => solid(slab(x - 25, 478, x + 25, 540, 20, 4), '#fff6e3',
      box(x - 17, 486, 34, 50, 14, shade(paints[i], 0.05), { see: 0.45 }))) +
    solid(slab(left, sill, right, 572, 8, 20), paints[i], stroke(`M${left} 538H${right}`, white, 4, 0.8))
}
const wheel = (x, r) => place(solid(egg(0, 0, r), '#5b5378') + disc(0, 0, r * 0.68, '#fff6e3') +
  around(6, stroke(`M0 0V${-r * 0.62}`, '#ff6b6b', 3)) +
  bead(0, 0, r * 0.24, gold), x, rails - r)
const axles = [48, 178, 302, 436, 556, 690, 800, 872]
const boiler = solid(rounded(5, [958, 490], [948, 446], [988, 446], [978, 490]), '#5b5378') + block(944, 438, 48, 14, 6, gold) +
  solid(slab(904, 482, 1016, 572, 42, 22), paints[3], stroke('M926 480V574', gold, 6)) + solid(egg(976, 524, 38, 38), '#fff6e3') +
  solid(rounded(5, [930, 566], [1008, 566], [1022, 588], [920, 588]), '#ff6b6b')
const inPlace = drawing => place(drawing, -515, -525), joint = ([x, y]) => [x - 515, y - 525]
const cars = alive({
  ...forEach(joints, (at, n) => ({ [`car${n}`]: [inPlace(carriage(n - 1)), ...joint(at)] })),
  boiler: inPlace(boiler), ...forEach(axles, (x, n) => ({ [`axle${n}`]: [inPlace(wheel(x, 21)), ...joint([x, rails - 21])] })),
  steam: [inPlace(cloud(962, 424, 0.3)), ...joint([968, 436])],
}, { foot: [0, 0], face: { at: joint([977, 517]), size: 0.7 } })
const { figure: train, both: withDriver } = carrying(cars, child('bear', face('happy'), { slot: 'face0_0' }),
  { at: joint(driver), size: driver[2], on: 'car4', under: 'car4' })
const rolling = calmly(withDriver(move(1, {
  ...forEach(joints, (_, n) => ({ [`car${n}`]: { tall: n % 2 ? again(2, 1, 1.04) : again(2, 1.04, 1) } })),
  ...forEach(axles, (_, n) => ({ [`axle${n}`]: spin(1.5) })),
  steam: { shift: [0, -70], lift: [0, 36], size: [0.5, 1.4], see: [1, 0.9, 0] },
}), 'wave'))

// Its rider sits in the glass, 58 points ahead of its middle.
const chopper = alive({
  skids: rod('M10 60V92M90 60V92M-20 94H110q20 0 26 -14', '#6b6488', 8) + rod('M40 -60V-90', '#6b6488', 12),
  body: solid(rounded(12, [-20, -30], [-120, -14], [-134, -56], [-156, -56], [-146, 14], [-20, 44]), '#ff8433') +
    solid(egg(44, 8, 98, 78), '#ffa04d', star(-24, 14, 16, white)) + solid(slab(2, -48, 118, 50, 52, 16), '#d5f0ff'),
  rotor: [both(s => solid(egg(40 + s * 70, -92, 68, 7), '#6b6488')) + bead(40, -92, 11, gold), 40, -92],
  propeller: [place(around(3, oval(0, -16, 6, 16, '#6b6488')) + bead(0, 0, 6, gold), -142, -20), -142, -20],
}, { foot: [58, 10] })

// Passengers' pictures have their middle where a tap counts; a seated one ends at the sill.
const [wide, high] = [176, 216]
function waving(name, moment) {
  const { top, right } = bounds(posed(friend(name)))
  return picture(wide, high, standing(friend(name), wide / 2, high / 2 + 88, Math.min(0.82, 190 / -top, 80 / right),
    together('wave', { eyes: { look: ['open'] } }), moment))
}
const seated = name => clipped(0, 0, wide, high / 2 + sill - 488, 0,
  place(posed(friend(name), 'stand'), wide / 2, high / 2 + 72, { size: 0.45 }))
const ticket = place(oval(0, 0, 62, 46, glow('#fff6c4')) + stroke('M-38 -23H38V-8a8 8 0 0 0 0 16V23H-38V8a8 8 0 0 0 0 -16Z', white, 9) +
  solid('M-38 -23H38V-8a8 8 0 0 0 0 16V23H-38V8a8 8 0 0 0 0 -16Z', '#ff4f6b', several(4, i => disc(20, i * 10 - 15, 2, white))) +
    star(-7, 1, 14, '#ffe03d'),
  0, 0, { turn: -8 })

// To be counted, in rows of five
const tickets = count => several(count, i => {
  const size = count < 4 ? 1.2 : 0.74, inRow = Math.min(5, count - i + i % 5)
  return place(ticket, 220 + (i % 5 - (inRow - 1) / 2) * 95 * size, (count > 5 ? 300 : 326) + Math.floor(i / 5) * 56, { size })
})
// For title and ending the train is nearer, and higher up than the words.
const near = (drawing, size, y) => place(place(drawing, -1024, -rails), 1010, y, { size })
const nearFace = (size, y) => faceOf(Math.round(1010 + (driver[0] - 1024) * size), y + (driver[1] - rails) * size, driver[2] * size)
const lifted = by => heaven + bay + promenade + box(0, 400, 1024, 214, 0, down('#a3da70', '#6cc24e')) + place(platform, 0, -by)
const whole = place(posed(train, together(rolling, { 'rider.head': { turn: [0] }, 'rider.body': { turn: [0] }, car4: { tall: [1] } }), 0.3), 515, 525)

export default {
  game: [2, 0],
  tile: box(0, 0, 118, 118, 0, '#b5e4ff') + box(0, 96, 118, 22, 0, '#e0cdb0') + standing(vehicle('tiru'), 60, 104, 0.38) +
    place(ticket, 32, 22, { size: 0.55 }),
  files: lang => ({
    ...narrated({
      opText: lang('칙칙폭폭, 기차가 왔어요!\n기차표를 든 친구를 태워 줘요.', 'Choo choo, here comes the train!\nWho has a ticket?'),
      edText: lang('모두 탔어요. 신나게 출발!', 'All aboard! Off we go!'), opVal: nearFace(1.6, 372), edVal: nearFace(1, 450),
    }),
    'title.mp3': voice(lang('칙칙폭폭, 기차!', 'The train ride!')),
    'narr_1.mp3': voice(lang('빨간 기차표를 든 친구를 눌러 주세요!', 'Tap the friends who have a red ticket!')),
    ...forEach(counts, ([korean, english], n) => ({ [`card_${n}.mp3`]: voice(lang(`${korean}!`, `${english}!`), 'narrator', { seconds: 0.7 }) })),
    'snd_bg.mp3': effect('train', { loop: true, loud: -31 }),
    'snd_heli.mp3': effect('helicopter', { loop: true, ...underWords }),

    'op.jpg': picture(1024, 614, heaven, bay, promenade, place(track, 0, 372 - rails), near(whole, 1.6, 372),
      paving(404, 8), box(0, 394, 1024, 12, 0, '#ffd75e'), rows([['panda', 120], ['pig', 330], ['lion', 540]], (who, x) =>
        standing(friend(who), x, 496, 0.9, 'wave') + place(ticket, x, 444))),
    'ed.jpg': picture(1024, 614, lifted(140), bunting([0, 70], [1024, 70], 40, 1.3), near(whole, 1, 450)),
    'train_back_1.jpg': picture(1024, 614, heaven), 'train_back_2.png': picture(1024, 614, bay),
    'train_back_3.png': picture(2048, 614, promenade), 'train_back_4.png': picture(1024, 350, place(platform, 0, -264)),
    'train_b.json': skeleton(train, [rolling], { names: { car1: '11', car2: '16', car3: '21', car4: '26' } }),
    // The game mirrors it.
    'train_e.json': skeleton(chopper, { animation: move(1, { body: { tall: again(2, 1, 1.03) } }) },
      { flip: true, aside: 116, names: { body: '1' } }),
    'data_item.plist': sheet({
      ...forEach(passengers, (name, n) => ({
        [`train_a_${n}_1.png`]: waving(name, 0), [`train_a_${n}_2.png`]: waving(name, 0.5),
        [`train_c_${n}.png`]: picture(wide, high, seated(name)),
      })),
      // The game pins it over the head, where no tap counts: it hangs down from there to the tummy.
      'train_d.png': pivoted(place(ticket, wide / 2 - 50, 190 - high / 2)),
      'x.png': pivoted(place(cross(100), (wide / 2 - 50) / 0.4, -20)),
    }),
    'data_card.plist': sheet(forEach(counts, (_, n) => ({
      [`${n}.png`]: cardOf(words(String(n), 220, 156, 230, '#ff6b6b', { edge: white, width: 22 }) + tickets(n), cardColours[n % 6]),
    }))),
  }),
}
