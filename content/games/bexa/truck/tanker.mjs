// Yarro the tanker, in a garage in the desert. Mended, he pumps a pit of spilt oil dry.
import {
  again, around, bead, block, box, cloud, cropped, disc, down, each, effect, gleam, hill, lighter, looking, move, picture, place,
  rock, rod, rounded, rows, several, shape, sky, slab, solid, spares, stroke, sun, together, walls, white, withPart, within, workbench,
} from '../../../kit.mjs'
import { cactus, dirt, mesa } from './truck.arena.mjs'
import { beckoning, bouncing, inviting, monster, truck, truckMoves } from './truck.art.mjs'
import { belt, cylinder, earthAround, lozenge, onChassis, parts, pitWall, rosette, signs, stack, vents } from './workshop.art.mjs'
import { helping, screen, wheelwork, workshopGame } from './workshop.jobs.mjs'

const paint = '#ff8433', hub = '#22b8b0', sand = '#f2c489', oil = '#6a4fa8', skyColours = ['#6fb4f0', '#a8dcf5', '#ffe6b8']
const figure = truck('yarro', { hub }), helper = monster('blinky')

const derrick = (x, y, size = 1) => place(rod('M-34 0L0 -110L34 0M-22 -40H22M0 -110V0', '#d98a6a', 8) + rod('M-70 -96L62 -128', hub, 14) +
  stroke('M70 -120V0', spares.iron, 3) + shape('M56 -152Q88 -136 76 -100L58 -108Z', hub) + bead(-66, -84, 17, '#d98a6a'), x, y, { size })
const desert = ground => sky(1024, ground, skyColours) + sun(850, 150, 40) + cloud(480, 70, 0.5) + mesa(150, ground, 1.3) +
  mesa(720, ground, 0.8, '#f7c4a4') + derrick(930, ground, 0.9) + dirt(1024, 614, ground, sand)
const archway = x => {
  const opening = slab(x - 62, 110, x + 62, 290, 62, 6)
  return stroke(opening, '#e8a070', 20) + within(opening, box(x - 62, 110, 124, 180, 0, down(...skyColours)) + mesa(x + 30, 280, 0.5) +
    box(x - 62, 270, 124, 20, 0, sand) + cactus(x - 20, 284, 0.6))
}
const hall = floor => walls(1024, 614, floor, '#ffd9ae', { paper: 'bricks', ground: '#e8b48a' }) +
  box(0, floor - 70, 1024, 54, 0, '#8fdcd2') +
  stroke(`M0 ${floor - 32}${several(26, () => 'l20 -22l20 22')}`, white, 6, 0.8) + each([84, 512, 944], archway) +
  spares.drum(985, floor + 40, 0.8, hub) + cactus(30, floor + 24, 0.9)

// His tank, with its hoops, its ladder and its tap.
const valve = (x, y) => place(around(5, rod('M0 0V-24', spares.red, 6)) + disc(0, 0, 27, 'none', { line: spares.red, width: 10 }) +
  bead(0, 0, 9, white), x, y)
const flank = () => onChassis(
  each([500, 780], x => solid(slab(x - 52, 34, x + 52, 90, 20), paint) + block(x - 64, 24, 128, 20, 10, hub)) +
  each([250, 690], x => solid(rounded(12, [x - 50, 340], [x + 50, 340], [x + 84, 416], [x - 84, 416]), paint)) +
  solid(slab(12, 58, 1014, 404, 160), '#dde5f7', box(0, 344, 1024, 70, 0, '#b9c4e4', { see: 0.6 }), stroke('M150 104H880', white, 20, 0.7),
    each([250, 690], x => stroke(`M${x + 10} 50q-40 180 0 360`, paint, 46) + spares.rivets([x, 110], [x - 9, 190], [x - 9, 270], [x, 350]))) +
  solid('M362 110Q420 186 414 216A53 53 0 0 1 310 216Q304 186 362 110Z', paint) +
  rod('M610 392V452H730', hub, 24) + block(722, 432, 26, 44, 8, spares.chrome) + valve(610, 420), [150, 874], hub)

// Two banks of cylinders in a V, and a blower between them. It lies on oil drums.
const motor = (places, stacks) => each([400, 660], x => spares.drum(x, 584, 1.05, hub)) +
  several(3, i => rod(`M770 ${236 + i * 40}q${120 - i * 28} -8 ${120 - i * 28} 70V420`, spares.chrome, 22)) +
  block(812, 400, 104, 64, 24, spares.iron) + rows(stacks, (x, y) => stack(x, y, 140)) +
  place(cylinder(84, 270, paint, hub), 490, 370, { turn: -40 }) + place(cylinder(92, 300, paint, hub), 570, 360, { turn: 38 }) +
  solid(slab(436, 104, 624, 250, 30), spares.chrome, several(4, i => stroke(`M430 ${132 + i * 20}H630`, '#9aa6cc', 6))) +
  solid(rounded(60, [230, 320], [420, 290], [480, 200], [690, 220], [806, 270], [790, 476], [236, 476]), lighter(paint, 0.25),
    box(220, 446, 600, 40, 0, paint)) + vents(470, 404, 6, paint) + several(7, i => spares.rivets([420 + i * 54, 460])) +
  belt(places.slice(1, 3), 62, lighter(paint, 0.7))

function pumping() {
  const pit = [521, 881, 545], slick = shape(`M0 10${several(6, () => 'q15 -12 30 0t30 0')}V96H0Z`, down('#8a6fd0', oil)) +
    rows([[120, 40, 9], [230, 56, 12], [300, 34, 7]], (x, y, r) => disc(x, y, r, '#b49cf0') + gleam(x - 3, y - 3, 4))
  // He stands with his back to the pit. A gulp of oil climbs the hose.
  const hose = rod('M-138 -160Q-186 -160 -176 -80T-156 20V68', hub, 17) + block(-172, 58, 32, 20, 6, spares.chrome)
  const gulping = withPart(withPart(inviting(figure), 'longHose', { on: 'all', shows: hose, under: 'flame' }), 'gulp',
    { at: [-156, 40], on: 'all', shows: { none: '', drop: bead(-156, 40, 17, hub) } })
  const stroking = move(1.2, looking('closed', 'eat'), bouncing([0, -14, -4, 8, 0]), {
    gulp: { look: [[0, 'none'], [0.4, 'drop'], [1.1, 'none']], lift: [[0, 0], [0.4, 0, 'even'], [1.1, 185]],
      shift: [[0, 0], [0.5, 0], [0.95, -22], [1.1, -14]] }, mirror: { turn: again(3, 0, 20) } })
  return {
    frames: { '4_c_1.png': cropped(picture(360, 96, slick)),
      '4_d_1.png': picture(1024, 176, place(earthAround(pit, '#e0a468', '#ffe2b0'), 0, -438)) },
    files: {
      'source/4/png/4_back.jpg': screen(desert(380), cactus(690, 410, 1.2), spares.drum(960, 444, 1, '#9a7bf0'), pitWall(pit, '#e0a468')),
      'json/4_a.json': workbench.acting([helper, 115, 442, 0.85], [135, 320], helping),
      'json/4_b.json': workbench.acting([gulping, 400, 442, 1.25], [403, 291],
        [together(truckMoves.idle, { gulp: { look: ['none'] } }, beckoning), stroking],
        { flip: true }),
      'snd_lumio_land.mp3': effect('bubbles'),
    },
  }
}

const game = {
  index: 4, who: 'yarro', name: 'Yarro', figure, helper, paint, hub, pitch: 0.9, hall,
  outside: desert(380) + cactus(80, 440, 1.6) + cactus(940, 470, 1.2) + rock(860, 410, 1, '#d9a58a'),
  sheets: ['data_item', 'data_card', ...[1, 2, 3, 4].map(n => `source/monsterTruck_5_source_${n}`)], cardSheet: 'card/monsterTruck_5_card',
  scan: { truckAt: [892, 298], stopX: 511, hintAt: [956, 156], resultAt: [518, 285] },
  body: { back: '2_back', flank, places: [[138, 303], [511, 313], [877, 262]],
    kinds: [['can', hub], ['fan', '#55b4fa'], ['lamp', '#f7554a']],
    bolts: [[158, 211], [460, 237], [587, 96], [777, 237], [926, 77]], lower: 26, platesAt: [497, 308], helperX: 335 },
  engine: { motor, stacks: [[470, 52], [530, 44], [590, 52]],
    places: [[718, 168], [705, 322], [548, 234], [325, 389]], r: 62, runningAt: [510, 255],
    kinds: [['dial', '#9a7bf0'], ['gear', hub], ['piston', '#f7554a'], ['fan', '#ffcb3d']] },
  finery: { truckAt: [551, 250], stand: [513, 476, 1.488], flip: true, stickers: [
    [388, 393, rosette('#f7554a', signs.sun), 'wheelR'], [638, 393, rosette('#f7554a', signs.sun), 'wheelL'],
    [646, 152, place(lozenge('#9a7bf0', signs.bolt), -19, 0), 'body', 29]] },   // over the drop on his tank
  own: () => [wheelwork(game, { hubs: [226, 793], wrench: [135, 0.5925926] }), pumping()],
  finishY: 60,
  land: {
    sky: skyColours, birds: ['#ff9f7a', '#5fd9ac'], paints: { road: '#d99a66', grass: sand, kerb: '#ffe9c4' },
    verge: { '#5fb548': '#c9925a' },
    far: rows([[260, 1.4], [700, 0.9], [1200, 1.5], [1750, 1.1]], (x, size) => mesa(x, 270, size, '#f5bc9c')) + derrick(950, 270) +
      derrick(1500, 270, 0.8) +
      hill(2048, 400, 262, ['#ffe2b0', '#f7d09a'], { swing: 14, waves: 3 }),
    props: [(x, y) => cactus(x, y, 1.7), (x, y) => spares.drum(x, y, 0.8, hub), (x, y) => rock(x, y, 1.8, '#d9a58a'), (x, y) => derrick(x, y, 1.4),
      (x, y) => cactus(x, y, 1)],
  },
  workMusic: { mood: 'playful', melody: '1 3 5 3 | 6 - 5 - | 4 4 3 1 | 2 - - . | 1 3 5 3 | 6 - 1^ - | 5 3 2 3 | 1 - - .',
    chords: '1 | 4 | 4 1 | 5 | 1 | 4 | 1 5 | 1' },
  music: { melody: '5 3 5 1^ | 6 4 5 3 | 2 4 3 2 | 5 - - . | 5 3 5 1^ | 6 1^ 6 5 | 3 3 2 2 | 1 - - .',
    chords: '1 | 4 1 | 5 | 5 | 1 | 4 | 1 5 | 1' },
  words: lang => ({
    title: lang('사막의 몬스터 트럭!', 'The desert truck!'),
    opText: lang('사막을 달리던 야로가 고장 났어요. 우리가 고쳐 줄까요?', 'Yarro has broken down in the desert. Shall we fix him?'),
    edText: lang('고마워요! 야로가 다시 사막을 씽씽 달려요!', 'Thank you! Yarro races through the desert again!'),
    says: { '3_2': lang('기름이 쏟아졌어요! 톡톡 눌러서 쭉쭉 빨아들여요!', 'Oil has spilled! Tap, and suck it all up!') },
    workCard: [place(parts.can('#9a7bf0'), 220, 222, { size: 2.4 }), lang('기름이 가득!', 'A can full of oil!')],
  }),
}
export default workshopGame(game)
