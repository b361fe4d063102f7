// Quesh, in a log cabin in the snow. His bent plough comes off, and with a new one he pushes ice and a snowball into the ice house.
import {
  again, around, bead, block, box, cropped, disc, down, each, effect, egg, fir, gold, hill, icon, lighter, looking, mountain, oval, picture,
  pivoted, place, plump, puffs, rod, rounded, rows, several, shade, shadow, shape, sky, slab, solid, spares, stroke, together,
  white, withPart, workbench,
} from '../../../kit.mjs'
import { coilSpring, flame, giantTyre, monster, truck, truckMoves } from './truck.art.mjs'
import { belt, cylinder, hand, looseScrew, lozenge, onChassis, pointer, rosette, signs, tray, vents } from './workshop.art.mjs'
import { allWheels } from './workshop.run.mjs'
import { bodyOf, drilling, lyingAt, screen, truckWatches, workshopGame } from './workshop.jobs.mjs'

const { acting, onBench } = workbench
const paint = '#8471d1', hub = '#ff6f9c', ice = '#9fdcfa', snow = '#f6faff', log = '#dba876', skyColours = ['#6f7fe0', '#a9b4f5', '#ffdce8']
const figure = truck('quesh', { hub }), helper = monster('yeti')

const snowyFir = (x, y, size) => fir(x, y, size, { leaves: '#4fae9a', snow: true })
const snowman = (x, y, size = 1) => place(shadow(0, 0, 44) + solid(egg(0, -38, 42, 38), snow) + solid(egg(0, -96, 29), snow) +
  rod('M-24 -72Q0 -62 24 -72M16 -68l6 24', hub, 10) + stroke('M-10 -102v1M10 -102v1M0 -46v1M0 -28v1', spares.rubber, 7) +
  shape('M-2 -97l22 5l-22 5Z', '#ff8a3c') + block(-18, -146, 36, 28, 6, paint) + block(-28, -124, 56, 9, 4, paint), x, y, { size })
const snowfield = ground => sky(1024, ground, skyColours) + mountain(180, ground, 1.5, '#8b93dc') + mountain(560, ground, 1, '#9c9fe4') +
  mountain(860, ground, 1.35, '#8b93dc') + box(0, ground - 4, 1024, 618 - ground, 0, down(white, '#cfe0fa')) +
  several(34, i => disc(i * 211 % 1024, 20 + i * 97 % (ground - 40), 3 + i % 3, white, { see: 0.85 }))
const icicles = (left, right, y) => several(Math.floor((right - left) / 32),
  i => shape(rounded(4, [left + i * 32 + 2, y], [left + i * 32 + 28, y], [left + i * 32 + 15, y + 26 + i * 13 % 30]), '#d9f1ff'))
const hall = floor => several(Math.ceil(floor / 50), i => block(-20, floor - 50 - i * 50, 1064, 52, 22, i % 2 ? log : '#e6b888', 5)) +
  box(0, floor, 1024, 614 - floor, 0, down('#b9c8ec', '#dce6fa')) + each([84, 512, 940], x => spares.porthole(x, 200, 58,
    box(-60, -60, 120, 120, 0, down(...skyColours)) + oval(0, 60, 90, 34, white) + snowyFir(14, 44, 0.6), white)) +
  icicles(0, 1024, 0) + snowyFir(985, floor + 40, 1.3) + plump(puffs([[10, floor + 14, 36], [54, floor + 26, 24]]), snow, 3)

// His side: a load of snow, the cab with its horns, the bonnet, and chains on his tyres.
const snowCap = (left, right, y) => icicles(left + 8, right, y + 6) + plump(slab(left, y - 16, right, y + 14, 15), snow, 3)
const chained = giantTyre(100, hub) + around(7, stroke('M0 -62L-22 -90M0 -62L22 -90', spares.chrome, 6)) +
  disc(0, 0, 62, 'none', { line: spares.chrome, width: 6 })
const flank = () => onChassis(
  rod('M250 200L292 96', log, 12) + rod('M276 90l34 14', hub, 14) +
  plump(puffs([[70, 206, 46], [130, 176, 62], [204, 186, 54], [276, 208, 44]]), snow, 4) +
  rows([[470, true], [590, false]], (x, flip) => place(solid('M0 20Q44 4 38 -52Q84 -14 50 30Z', '#fff6e3'), x, 58, { flip })) +
  solid(rounded(30, [14, 210], [330, 210, 6], [340, 62, 50], [650, 62, 60], [706, 122, 10], [990, 130, 80], [1004, 420], [14, 420]),
    lighter(paint, 0.25), box(0, 384, 1024, 44, 0, shade(paint, 0.1)), stroke('M332 210V384M690 130V384', shade(paint, 0.3), 5)) +
  solid(rounded(22, [472, 92], [630, 92, 40], [668, 150], [668, 200], [472, 200]), '#cfeeff',
    stroke('M520 190l60 -84M560 190l30 -42', white, 12, 0.8)) +
  place(flame(2), 676, 282) + block(600, 214, 62, 18, 9, spares.chrome) + block(6, 202, 326, 22, 11, hub) + vents(892, 262, 3, paint) +
  plump(slab(730, 112, 940, 136, 12), snow, 3) + solid(egg(996, 250, 20, 38), gold) + block(930, 356, 90, 44, 20, spares.chrome) +
  block(2, 250, 26, 60, 12, spares.red) + icicles(270, 760, 440), [150, 874], hub, chained)

// A boiler with a fire in its belly and snow on its back. It has come on a sledge.
const motor = (places, [[chimney], [whistle]]) => shadow(540, 572, 310) + each([360, 540, 720], x => rod(`M${x} 486V558`, log, 20)) +
  rod('M250 562H820Q890 562 884 510Q878 480 850 492', hub, 18) + block(262, 468, 560, 30, 14, log) +
  solid(rounded(10, [chimney - 30, 220], [chimney - 52, 84], [chimney + 52, 84], [chimney + 30, 220]), spares.iron) +
  block(chimney - 64, 62, 128, 32, 14, gold) + rod(`M${whistle} 170V128`, gold, 20) +
  solid(slab(whistle - 52, 150, whistle + 52, 230, 50, 6), gold) +
  each([380, 700], x => solid(rounded(10, [x - 44, 400], [x + 44, 400], [x + 66, 472], [x - 66, 472]), spares.iron)) +
  solid(slab(256, 190, 836, 444, 116), lighter(paint, 0.3), each([320, 770], x => stroke(`M${x} 180q${(x - 545) / 8} 135 0 270`, hub, 24))) +
  place(cylinder(88, 150, paint, hub), 371, 250) + snowCap(462, 660, 192) + belt(places.slice(0, 2), 52, lighter(paint, 0.7)) +
  solid(slab(466, 350, 590, 456, 54, 12), gold) + shape(slab(480, 364, 576, 442, 44, 8), '#6b3f5e') +
  each([508, 548], x => place(flame(0.7), x, 438, { turn: 90 })) + stroke('M504 372V440M528 366V440M552 372V440', gold, 6) +
  bead(590, 410, 10, hub)

const blade = colour => solid(rounded(26, [-236, -96], [236, -96], [270, 92], [40, 76], [-270, 92]), colour,
  spares.warning(-280, 44, 570, 50), several(5, i => stroke(`M${i * 96 - 192} -90l${i * 8 - 16} 120`, shade(colour, 0.3), 7)))
function ploughwork() {
  const xs = [397, 509, 622, 734]
  const bent = each(xs, x => rod(`M${x - 510} -140V-80`, '#c08a62', 26)) + place(blade('#e8b43c') +
    stroke('M30 -92l-24 44l36 30l-22 46', '#6b4436', 7) +
      rows([[-150, -20, 22], [-110, 14, 12], [160, -40, 17]], (x, y, r) => disc(x, y, r, '#b56a44')),
    55, -16, { turn: 3, size: 0.84 })
  return {
    frames: {
      '2-2_a.png': lyingAt(solid(slab(350, 230, 780, 280, 22), spares.chrome) + each(xs, x => disc(x, 255, 14, spares.iron)), [512, 207]),
      '2-2_b.png': pivoted(bent), '2-2_c_1.png': picture(106, 110, place(looseScrew, 53, 55)),
      '2-2_d.png': pivoted(place(pointer(-140, 0.62), 0, 28)),
      '2-2_e.png': pivoted(place(hand, 0, 110)),
    },
    files: {
      'source/2-2/2-2_back.jpg': screen(hall(380), spares.chest(110, 520, 1.1, hub), spares.cone(960, 580), rod('M350 424H780', spares.iron, 28),
        each([490, 640], x => place(coilSpring(170, hub, 26), x, 424)),
        each([350, 780], x => shadow(x, 556, 150) + place(chained, x, 424, { size: 1.35 }))),
      'json/wheel_watcher.json': acting([bodyOf(figure), 565, 462, 1.6], [512, 307], truckWatches),
      'json/2-2_c.json': drilling({ body: { size: [[0, 1], [1.5, 1.3]], lift: [[0, 0], [1.5, 0, 'quickening'], [2, -200]] },
        see: [[0, 1], [1.8, 1], [2, 0]] }),
    },
  }
}

const iceBlock = frozen => solid(slab(-66, -56, 66, 56, 16), ice) + icon(frozen, 0, 2, 76) +
  box(-66, -56, 132, 112, 16, '#d9f4ff', { see: 0.3 }) +
  stroke('M-52 -20L-28 -44M-52 0L-10 -44', white, 5, 0.8)
const snowball = solid(egg(0, 0, 144), '#eef5ff', rows([[-60, -50], [50, -80], [84, 30], [-10, 10], [-80, 60], [20, 96]],
  (x, y) => stroke(`M${x - 16} ${y}q16 16 32 0`, '#b9cdf2', 7)))
const iceHouse = solid(rounded(14, [700, 468], [700, 120, 40], [1040, 120], [1040, 468]), '#cfeafc',
  several(7, row => several(5, i => box(660 + i * 92 + row % 2 * 46, 126 + row * 50, 86, 44, 10, white, { see: 0.55 })))) +
  block(688, 140, 34, 328, 14, '#8fc4f0') + icicles(700, 1024, 128) + plump(slab(672, 88, 1050, 138, 25), white, 4) +
    place(rosette('#55b4fa', signs.flake), 872, 270, { size: 1.4 })
const ploughing = (colour, bent = 0) => withPart(figure, 'plough', { on: 'chassis', shows: rod('M100 -126L140 -80', spares.iron, 12) +
  place(solid('M-6 -52Q10 -58 18 -48Q0 10 22 76H-8Q-20 10 -6 -52Z', colour), 140, -80, { turn: bent }) })
function railwork() {
  const frozen = ['fish', 'strawberry', 'soft-ice-cream', 'cherries']
  return {
    frames: {
      '4_a.png': lyingAt(iceHouse, [867, 299]), '4_e.png': cropped(picture(1024, 118, place(tray(1016, hub), 512, 58))),
      '4_h.png': pivoted(pointer(0, 1)),
      ...Object.assign({}, ...frozen.map((name, i) =>
        ({ [`4_c_${i + 1}.png`]: pivoted(iceBlock(name)), [`4_f_${i + 1}.png`]: onBench(iceBlock(name)) }))),
      '4_g.png': onBench(place(solid(egg(0, 0, 150), '#9fc0f0') + snowball, 0, 0)), '4_d_2.png': pivoted(snowball),
      '4_d_1.png': pivoted(plump(puffs([[-70, 0, 13], [-36, -4, 17], [0, -5, 18], [38, -3, 16], [70, 1, 12]]), white, 2)),
    },
    files: {
      'source/4/4_back.jpg': screen(snowfield(380), snowyFir(40, 400, 1.5), snowyFir(640, 396, 1.1),
        several(18, i => block(i * 60 - 10, 464, 36, 16, 5, log)), rod('M-10 462H1034', '#8fa6dc', 10),
        box(322, 235, 268, 222, 20, white, { see: 0.4 }), box(322, 235, 268, 222, 20, 'none', { line: white, width: 5 }),
        rows([[120, 590], [520, 570], [880, 596]], (x, y) => plump(puffs([[x - 40, y, 20], [x, y - 8, 30], [x + 44, y, 22]]), snow, 3))),
      'json/4_b.json': acting([ploughing(gold), 164, 458, 1], [168, 325],
        [truckMoves.idle, allWheels(together(truckMoves.drive, looking('wink', 'eat'), { plough: { lift: again(2, 0, 2) } })), truckMoves.cheer]),
      'snd_rail.mp3': effect('monster', { loop: true, turns: 30, loud: -27 }),
    },
  }
}

export default workshopGame({
  index: 5, who: 'quesh', name: 'Quesh', figure, helper, hub, pitch: 1, hall,
  outside: snowfield(370) + snowyFir(70, 430, 2.2) + snowyFir(150, 400, 1.3) + snowman(930, 450, 1.15),
  sheets: [1, 2, 3].map(n => `monsterTruck_6_source${n}`), cardSheet: 'monsterTruck_6_card',
  scan: { figure: ploughing('#e8b43c', -24), faults: [[-150, -70], [66, -172]], truckAt: [958, 329], stopX: 507, hintAt: [956, 136], resultAt: [514, 303], scanner: '1_d_1.png', stencil: '1_d_2.png' },
  body: { prefix: '2-1', flank, places: [[139, 316], [400, 313], [774, 306]],
    kinds: [['battery', '#55c24e'], ['spring', gold], ['horn', gold]],
    bolts: [[176, 279], [411, 117], [479, 250], [748, 174], [889, 174]], platesAt: [488, 349], helperX: 600 },
  engine: { back: 'source/3/3_back.jpg', prefix: '3', motor, stacks: [[716, 62], [548, 118]],
    places: [[709, 304], [616, 277], [401, 313], [371, 188]], r: 52, runningAt: [510, 270],
    kinds: [['gear', gold], ['pulley', hub], ['fan', '#5fd9ac'], ['piston', '#ff8a5c']] },
  finery: { back: 'source/5/5_back.jpg', truck: '5_a', truckAt: [516, 266], stand: [495.5, 449, 1.613],
    names: ['5_b.png', '5_e_{}.png', '5_d_{}.png', '5_c_{}.png'], stickers: [
      [631, 349, rosette('#3fa9f5', signs.flake), 'wheelR', 9.5], [512, 397, place(icon('bell', 0, 0, 84), -16, 0), 'chassis'],
      [360, 368, lozenge('#ffa826', signs.star), 'wheelL', -9.5]] },
  own: () => [ploughwork(), railwork()],
  finishY: 70,
  land: {
    sky: skyColours, birds: ['#ff8f9c', '#8fd0ff'], paints: { road: '#a9cdf2', grass: '#eef5ff', kerb: white },
    verge: { '#5fb548': '#c4d8f5', '#ffc93c': ice },
    far: rows([[280, 1.6], [640, 1.1], [1100, 1.5], [1440, 1], [1760, 1.35]], (x, size) => mountain(x, 270, size, '#8b93dc')) +
      hill(2048, 400, 260, [white, '#dce8fc'], { swing: 18, waves: 3 }) +
        each([120, 480, 540, 900, 1300, 1620, 1940], x => snowyFir(x, 292, 0.6)),
    props: [(x, y) => snowyFir(x, y, 2), (x, y) => snowman(x, y, 1), (x, y) => snowyFir(x, y, 1.3),
      (x, y) => place(iceBlock('fish'), x, y - 34, { size: 0.65 })],
  },
  workMusic: { mood: 'playful', key: 'F', melody: '5 3 5 3 | 1^ - 5 - | 6 4 6 4 | 5 - - . | 4 2 4 2 | 5 - 3 - | 2 3 4 2 | 1 - - .',
    chords: '1 | 1 | 4 | 5 | 2 | 1 | 5 | 1' },
  music: { melody: '1 3 5 1^ | 7 6 5 - | 4 6 5 3 | 2 - 5 - | 1 3 5 1^ | 2^ 1^ 6 - | 5 4 3 2 | 1 - - .',
    chords: '1 | 5 | 4 1 | 5 | 1 | 4 | 5 | 1' },
  words: lang => ({
    title: lang('눈 나라 몬스터 트럭!', 'The snow truck!'),
    opText: lang('눈을 치우던 퀘시가 고장 났어요. 우리가 고쳐 줄까요?', 'Quesh has broken down in the snow. Shall we fix him?'),
    edText: lang('고마워요! 퀘시가 다시 눈길을 씽씽 달려요!', 'Thank you! Quesh races through the snow again!'),
    says: {
      '2_3': lang('눈삽이 휘었어요. 나사를 하나씩 눌러서 풀어요!', 'The plough is bent. Tap each screw, and take it out!'),
      '2_4': lang('이제 낡은 눈삽을 끌어서 떼어 내요!', 'Now pull the old plough off!'),
      '3_2': lang('얼음을 끌어다 트럭 앞에 쌓아요!', 'Drag the ice blocks in front of the truck!'),
      '3_2_1': lang('트럭을 꾹 눌러서, 얼음을 창고까지 밀어요!', 'Hold the truck, and push the ice into the ice house!'),
      '3_2_2': lang('이번엔 눈덩이를 트럭 앞에 놓아요!', 'Now put the snowball in front of the truck!'),
      '3_2_3': lang('트럭을 꾹 눌러서, 눈덩이를 굴려요!', 'Hold the truck, and roll the snowball along!'),
    },
    repairCard: [place(blade(gold), 220, 220, { size: 0.64 }), lang('눈삽!', 'A snowplough!')],
    workCard: [place(iceBlock('fish'), 220, 220, { size: 2.1 }), lang('꽁꽁 얼음!', 'A block of ice!')],
  }),
})
