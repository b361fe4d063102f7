// Dravo the dump truck, in a barn in autumn. Mended, he drives the belt that brings the harvest to the tipper.
import {
  around, bead, block, box, cloud, cropped, disc, down, each, effect, egg, fence, glow, gold, hill, house, icon, lighter, oval, picture,
  pivoted, place, rod, rounded, rows, several, shade, shadow, shape, sky, slab, solid, spares, stroke, tree, white, windmill, workbench,
} from '../../../kit.mjs'
import { strawBale } from './truck.arena.mjs'
import { giantTyre, monster, truck, truckMoves } from './truck.art.mjs'
import { cylinder, hand, onChassis, rosette, signs, sixWheeled, stack, vents } from './workshop.art.mjs'
import { screen, wheelwork, workshopGame } from './workshop.jobs.mjs'
import { allWheels } from './workshop.run.mjs'

const paint = '#43b85c', hub = '#ffa826', barn = '#f0917e', skyColours = ['#6fc0ea', '#b4e4f0', '#fff3c8']
const figure = sixWheeled(truck('dravo', { hub }), [-115, -15, 115], hub), helper = monster('jelly')
const leaves = ['#ffa04a', '#f5705a', '#ffcf4a']

const pumpkin = (x, y, size = 1) => place(rod('M0 -84q0 -14 10 -18', '#55a84e', 10) +
  each([[-26, 28], [26, 28], [0, 25]], ([at, r]) => solid(egg(at, -44, r, 44), '#ff9433')), x, y, { size })
const melon = solid(egg(0, 2, 54, 50), '#7fd65c', each([-30, 0, 30], x => stroke(`M${x / 2} -50q${x} 50 0 104`, '#3f9e4e', 10)))
const harvest = [pumpkin(0, 52), melon, icon('red-apple', 0, -2, 116)]
const fields = ground => sky(1024, ground, skyColours) + cloud(620, 80, 0.6) +
  hill(1024, ground + 40, ground - 70, ['#f5e09a', '#ecd07e'], { swing: 24 }) +
  windmill(900, ground - 50, 0.8) + rows([[70, 1.1], [300, 0.8], [720, 0.9]], (x, size, i) => tree(x, ground - 24, size, leaves[i])) +
  box(0, ground, 1024, 614 - ground, 0, down('#c9dc7e', '#a5c860')) +
  several(16, i => place(oval(0, 0, 10, 5, leaves[i % 3]), 30 + i * 193 % 970, ground + 30 + i * 71 % (570 - ground), { turn: i * 50 }))
const hall = floor => box(0, 0, 1024, floor, 0, down('#f7b4a0', barn)) +
  stroke(several(16, i => `M${i * 64 + 32} 0V${floor}`), shade(barn, 0.25), 3, 0.6) +
  each([0, 824], x => stroke(`M${x + 10} 130h180V${floor - 10}h-180ZL${x + 190} ${floor - 10}M${x + 190} 130L${x + 10} ${floor - 10}`,
    '#fff3dc', 14)) +
  spares.porthole(512, 170, 64, box(-70, -70, 140, 140, 0, down(...skyColours)) + tree(0, 80, 1.2, leaves[0]), '#fff3dc') +
  box(0, floor, 1024, 614 - floor, 0, down('#ecc888', '#f7e0a8')) + block(-10, floor - 12, 1044, 18, 0, '#fff3dc') +
  stroke(several(24, i => `M${20 + i * 173 % 990} ${floor + 26 + i * 53 % (580 - floor)}l22 ${i % 3 * 5 - 5}`), '#d9a850', 4) +
  strawBale(960, floor + 44) + pumpkin(965, floor - 6, 0.6)

// His ribbed skip, full of pumpkins, and the back of his cab.
const flank = () => onChassis(
  rows([[450, 104, 0.85], [540, 96, 0.9], [640, 104, 0.95]], pumpkin) + stack(768, 20, 410) +
  solid(rounded(50, [794, 70], [1090, 70], [1090, 420], [794, 420, 20]), lighter(paint, 0.2), box(780, 384, 320, 50, 0, paint)) +
  vents(836, 150, 2, paint) + solid(slab(996, 130, 1090, 240, 22), '#cfeeff') +
  solid(rounded(26, [8, 150], [300, 150, 10], [370, 66, 10], [738, 66], [738, 404], [44, 404]), '#ffd25e',
    rows([[250, 170], [350, 120], [640, 90]], (x, y) => block(x - 15, y, 30, 396 - y, 14, '#f5b53c')), box(0, 376, 750, 40, 0, '#f5b53c')) +
  rod('M14 152H300L370 68H736', hub, 24) + block(22, 372, 26, 44, 10, spares.red), [128, 340, 900], hub)

// Four cylinders in a star before a flywheel, on bales of straw.
const motor = ([a, b, [x, y], ...others], stacks) => each([400, 636], at => strawBale(at, 586, 1.7)) +
  rows(stacks, (at, top) => stack(at, top, 200)) + rod(`M410 486L${x} ${y}L626 486`, spares.iron, 30) +
  block(330, 474, 376, 26, 12, spares.iron) +
  place(around(10, rod('M0 0V-160', spares.red, 16)) + disc(0, 0, 166, 'none', { line: shade(spares.red, 0.3), width: 34 }) +
    disc(0, -2, 166, 'none', { line: spares.red, width: 26 }) + around(10, bead(0, -167, 6, white)), x, y) +
  rows([a, b, ...others], (toX, toY) => place(cylinder(74, Math.hypot(toX - x, toY - y) + 96, paint, spares.chrome), x, y,
    { turn: Math.atan2(toX - x, y - toY) * 180 / Math.PI })) +
  solid(egg(x, y, 104), lighter(paint, 0.3)) + place(around(10, bead(0, -88, 6, white)), x, y)

function loading() {
  const belt = turn => pivoted(solid(slab(-240, -52, 206, 0, 26), spares.rubber) +
    several(8, i => place(spares.gear(19, gold), -212 + i * 56, -26, { turn })))
  const skip = solid(rounded(18, [4, 56], [406, 56], [396, 282], [40, 282]), '#55b4fa',
    several(4, i => stroke(`M${84 + i * 84} 90L${100 + i * 78} 262`, shade('#55b4fa', 0.3), 12))) + block(0, 46, 412, 30, 14, gold) +
    place(rosette(hub, signs.flower), 214, 176) + bead(68, 264, 15, spares.chrome)
  const way = 'M-170 60Q-20 -50 150 50', head = (fill, width) =>
    place(shape('M0 -22L34 0L0 22Z', fill, { line: fill, width }), 146, 48, { turn: 34 })
  return {
    frames: {
      '4_d_1.png': belt(22), '4_d_2.png': belt(0), '4_b_1.png': cropped(picture(412, 290, skip)), '4_f_1.png': pivoted(place(hand, 0, 10)),
      '4_b_2.png': picture(40, 110, block(7, 2, 26, 106, 8, spares.chrome)),
      '4_e_1.png': pivoted(place(stroke(way, white, 28) + head(white, 18) + stroke(way, '#ff7a45', 17) + head('#ff7a45', 7), 0, 40)),
      ...Object.fromEntries(harvest.map((drawing, i) => [`4_c_${i + 1}.png`, pivoted(place(drawing, 0, 0, { size: 1.1 }))])),
    },
    files: {
      'source/4/png/4_back.jpg': screen(fields(400), oval(750, 220, 240, 130, glow(white)),
        rod('M24 290V560M390 290V560M24 380L100 296M390 380L314 296', '#c98f5a', 16), shadow(200, 596, 190),
        stroke('M352 590L372 272', spares.rubber, 7), block(20, 582, 350, 20, 10, spares.iron),
        shadow(740, 602, 230), rod('M560 538H930L1030 520', spares.red, 22), block(574, 496, 38, 44, 10, spares.red),
        each([650, 810], x => place(giantTyre(42, hub), x, 560))),
      'json/4_a.json': workbench.acting([figure, 200, 584, 0.84], [180, 485],
        [truckMoves.idle, truckMoves.drive, truckMoves.cheer].map(allWheels)),
      'snd_rail.mp3': effect('belt', { loop: true, loud: -27 }), 'snd_rotate.mp3': effect('lift', { seconds: 1.6, loud: -24 }),
    },
  }
}

const cap = rosette('#ff6f9c', signs.flower)
const game = {
  index: 7, who: 'dravo', name: 'Dravo', figure, helper, paint, hub, pitch: 0.8, hall,
  outside: fields(380) + fence(20, 410, 5, 1.1) + pumpkin(70, 480, 0.8) + strawBale(930, 460, 1.2) + pumpkin(930, 400, 0.6),
  sheets: [...[1, 2, 3].map(n => `source/monsterTruck_8_source_${n}`), '1111'], cardSheet: 'card/monsterTruck_8_card',
  scan: { truckAt: [1023, 319], stopX: 512, hintAt: [926, 108], resultAt: [504, 297] },
  body: { flank, places: [[131, 306], [511, 314], [886, 305]], kinds: [['horn', gold], ['dial', '#f7554a'], ['fan', '#ff8fbd']],
    bolts: [[147, 237], [445, 91], [556, 208], [667, 91], [931, 119]], lower: 14, platesAt: [495, 315], helperX: 690 },
  engine: { motor, stacks: [[482, 44], [552, 60]],
    places: [[335, 222], [341, 370], [517, 299], [694, 190], [701, 372]], r: 60, runningAt: [511, 267], order: [1, 2, 3, 5, 4],
    kinds: [['piston', '#ff8a5c'], ['pulley', '#9a7bf0'], ['gear', gold], ['battery', '#55b4fa'], ['spring', '#ff6f9c']] },
  finery: { truckAt: [511, 278], stand: [484, 463.5, 1.5], stickers: [
    [311, 396, cap, 'wheelL'], [462, 396, cap, 'wheelM'], [657, 396, cap, 'wheelR'], [404, 206, icon('red-apple', 0, 0, 96), 'body', -20]] },
  own: () => [wheelwork(game, { hubs: [169, 454, 793] }), loading()],
  finishY: 70,
  land: {
    sky: skyColours, birds: ['#ffa04a', '#ff9fc2'], paints: { road: '#cfa070', grass: '#b4d068', kerb: '#f7e0a8' },
    far: hill(2048, 400, 210, ['#f7e8b0', '#f0d890'], { swing: 26, waves: 3 }) + windmill(500, 250, 0.7) +
      house(1250, 240, 0.5, { walls: barn }) +
      rows([150, 820, 900, 1600, 1900], (x, i) => tree(x, 256, 0.7, leaves[i % 3])) +
        hill(2048, 400, 280, ['#d9e492', '#c4d878'], { swing: 18, waves: 2 }),
    props: [(x, y) => tree(x, y, 2, leaves[0]), (x, y) => pumpkin(x, y, 0.8), (x, y) => fence(x - 60, y, 6, 1.2), (x, y) =>
      tree(x, y, 1.7, leaves[1]),
      (x, y) => strawBale(x, y, 1.2)],
  },
  workMusic: { mood: 'playful', key: 'G', melody: '5_ 1 3 1 | 2 3 5 - | 4 6 4 1 | 2 - 5_ - | 5_ 1 3 1 | 4 5 6 - | 5 3 2 2 | 1 - - .',
    chords: '1 | 1 | 4 | 5 | 1 | 4 | 1 5 | 1' },
  music: { melody: '1 2 3 5 | 3 5 6 - | 6 5 3 1 | 2 - - . | 1 2 3 5 | 6 1^ 6 - | 5 6 3 2 | 1 - - .',
    chords: '1 | 1 4 | 1 | 5 | 1 | 4 | 5 | 1' },
  words: lang => ({
    title: lang('농장의 몬스터 트럭!', 'The farm truck!'),
    opText: lang('농장 일을 돕던 드라보가 고장 났어요. 우리가 고쳐 줄까요?', 'Dravo has broken down on the farm. Shall we fix him?'),
    edText: lang('고마워요! 드라보 덕분에 열매를 다 거두었어요!', 'Thank you! Dravo has brought the harvest home!'),
    says: {
      '3_2': lang('열매를 끌어다, 파란 짐칸 위에 놓아요!', 'Carry the fruit over the blue tipper, and let it drop!'),
      '3_2_1': lang('가득 찼어요! 짐칸을 꾹 눌러서 들어 올려요!', 'It is full! Hold the tipper, and lift it up!'),
    },
    workCard: [pumpkin(220, 350, 2.6), lang('커다란 호박!', 'A big pumpkin!')],
  }),
}
export default workshopGame(game)
