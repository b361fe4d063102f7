// Vrinn the mixer, on a building site in the town. Mended, she fills a pit with concrete.
import {
  again, bead, block, box, churning, cloud, cream, cropped, disc, down, each, effect, gold, icon, lighter, looking, move, picture, place, plump,
  puffs, rod, rounded, rows, several, shade, shadow, shape, sky, skyline, slab, solid, spares, stroke, together, townHouse, white, withPart, workbench,
} from '../../../kit.mjs'
import { dirt } from './truck.arena.mjs'
import { beckoning, bouncing, inviting, monster, truck, truckMoves } from './truck.art.mjs'
import { belt, cylinder, earthAround, lozenge, onChassis, pitWall, rosette, signs, sixWheeled, stack, vents } from './workshop.art.mjs'
import { helping, screen, wheelwork, workshopGame } from './workshop.jobs.mjs'

const paint = '#d957a8', hub = '#55b4fa', concrete = '#c3c6e0', brick = '#f08a6a', skyColours = ['#3fa9f5', '#8fd2ff', '#eefaff']
const figure = sixWheeled(truck('vrinn', { hub }), [-119, -27.5, 119], hub), helper = monster('boxy')

const crane = (x, y, size = 1, colour = '#ffd166') =>
  place(stroke(`M-12 0V-250M12 0V-250M-12 0${several(5, () => 'l24 -25l-24 -25')}`, colour, 5) +
    stroke(`M-170 -236H70M-170 -236L0 -280L70 -236M0 -280V-250`, colour, 7) + block(44, -234, 34, 26, 5, concrete) +
    block(-20, -234, 36, 30, 8, hub) +
    stroke('M-140 -236V-160', spares.iron, 3) + block(-176, -160, 72, 16, 4, brick), x, y, { size })
const bricks = (x, y, size = 1) => place(shadow(0, 0, 70) +
  several(3, row => several(3 - row, i => block(-63 + row * 21 + i * 42, -22 - row * 21, 41, 22, 5, brick))), x, y, { size })
const hurdle = (x, y, size = 1) => place(shadow(0, 0, 62) + rod('M-44 -2V-70M44 -2V-70', white, 10) +
  solid(slab(-62, -76, 62, -46, 8), '#ff8a4c', spares.warning(-70, -76, 150, 30, white)), x, y, { size })
const site = ground => sky(1024, ground, skyColours) + cloud(560, 70, 0.55) + skyline(1024, ground, { tall: 210 }) + crane(930, ground, 1.05) +
  dirt(1024, 614, ground, '#dcc4a8')
const scaffold = (x, floor) => rod(`M${x - 56} ${floor}V100M${x + 56} ${floor}V100M${x - 56} 170l112 100M${x + 56} 280l-112 90`, '#a9b8dc', 8) +
  each([160, 270], y => block(x - 72, y, 144, 15, 5, '#ffd98a'))
const hall = floor => sky(1024, floor, skyColours) + skyline(1024, floor - 120, { tall: 200 }) + crane(700, floor - 100, 0.9) +
  several(16, i => block(i * 64, floor - 150, 63, 156, 6, i % 4 === 1 ? '#c5ecd9' : '#e2f5ea')) +
  box(0, floor - 30, 1024, 30, 0, '#ffe08a') + spares.warning(0, floor - 30, 1024, 30, white) +
    box(0, floor, 1024, 614 - floor, 0, down('#c9c6e2', '#e4e1f2')) +
  scaffold(70, floor + 8) + bricks(960, floor + 44) + spares.cone(900, floor + 100, 0.8)

// Her striped drum, from the chute to the back of the cab.
const flank = () => onChassis(
  rod('M150 410L110 280M150 410L230 330', spares.iron, 22) + solid('M96 290L8 372Q8 402 36 398L130 330Z', gold) +
  solid(rounded(50, [830, 60], [1090, 60], [1090, 420], [830, 420, 20]), lighter(paint, 0.2), box(820, 370, 280, 60, 0, paint)) +
  vents(910, 320, 4, paint) + place(spares.beacon(), 880, 46) +
  solid(rounded(50, [70, 130, 16], [330, 62], [640, 62], [826, 150, 30], [826, 320, 30], [640, 406], [330, 406], [70, 290, 16]), cream,
    several(5, i => stroke(`M${i * 170 + 30} 430q110 -130 130 -390`, lighter(paint, 0.35), 62)),
    stroke('M338 56q-34 180 0 356M632 56q34 180 0 356', '#e6cfc0', 6)) +
  block(48, 112, 40, 196, 18, hub) + plump(puffs([[52, 290, 16], [42, 318, 13], [34, 344, 9]]), concrete, 2) +
  solid(slab(604, 340, 816, 484, 40), hub) + spares.rivets([622, 456], [798, 456]), [118, 326, 912], hub)

// A radiator, and three cylinders in a row, on piles of bricks. The hoses lead the eye from two far arrows to their parts.
const motor = (places, stacks) => each([390, 700], x => bricks(x, 584, 1.5)) + rows(stacks, (x, y) => stack(x, y, 140)) +
  each([500, 590, 680], x => place(cylinder(43, 140, hub, spares.chrome), x, 256)) +
  solid(rounded(30, [300, 330], [430, 330, 4], [440, 232], [750, 232], [830, 300, 50], [830, 466], [300, 466]), lighter(paint, 0.38)) +
  rod('M400 150H440Q456 150 456 170', spares.iron, 20) + block(330, 92, 40, 30, 8, gold) +
  solid(slab(272, 112, 426, 350, 44, 16), paint) + box(288, 128, 122, 206, 30, lighter(paint, 0.75)) +
  several(8, i => stroke(`M298 ${156 + i * 22}H400`, shade(paint, 0.05), 7)) +
  solid(slab(268, 452, 860, 494, 14), gold, spares.warning(260, 452, 610, 42)) +
  belt(places.slice(1), 50, lighter(paint, 0.72)) +
  each(['M326 350Q326 392 372 390L480 378', 'M680 180Q640 186 606 244'], way => rod(way, gold, 22)) +
  block(306, 338, 40, 20, 7, spares.chrome) + bead(680, 180, 18, gold)

function pouring() {
  const pit = [601, 961, 592], grit = several(22, i => disc(14 + i * 71 % 336, 30 + i * 37 % 104, 3 + i % 3, i % 2 ? white : '#a3a6c8'))
  const fill = swell => cropped(picture(360, 142,
    shape(swell ? `M0 8${several(4, () => `q22.5 ${swell} 45 0t45 0`)}V142H0Z` : 'M0 0H360V142H0Z', down('#dcdef0', concrete)), grit))
  // She stands with her back to the pit.
  const stream = lump => rod('M-262 -96Q-276 -80 -276 -40V108', concrete, 24) +
    several(4, i => plump(puffs([[-276 + (i + lump) % 2 * 8 - 4, -50 + i * 38 + lump * 16, 15]]), '#d5d8ec', 2))
  const chute = rod('M-120 -132L-200 -122', spares.iron, 8) + solid('M-122 -186L-272 -114Q-272 -92 -252 -92L-116 -154Z', gold)
  const tipping = withPart(withPart(inviting(figure), 'flow',
    { at: [-262, -96], on: 'all', shows: { none: '', a: stream(0), b: stream(1) }, under: 'flame' }),
    'chute', { on: 'all', shows: chute, under: 'side' })
  const flowing = tall => ({ flow: { look: again(2, 'a', 'b'), tall } })
  return {
    frames: {
      '4_c_1.png': fill(0), '4_c_2.png': fill(12), '4_c_3.png': fill(-12),
      '4_d_1.png': picture(1024, 176, place(earthAround(pit, '#c9a27e', '#ffe08a'), 0, -438)),
    },
    files: {
      'source/4/png/4_back.jpg': screen(site(380), hurdle(900, 424, 0.9), pitWall(pit, '#c9a27e'),
        stroke(several(6, i => `M${636 + i * 58} 466V592`) + 'M601 500H961M601 544H961', '#e0a58a', 5)),
      'json/4_a.json': workbench.acting([helper, 100, 442, 0.8], [109, 369], helping),
      'json/4_b.json': workbench.acting([tipping, 420, 442, 1.25], [422, 253], [together(truckMoves.idle, beckoning),
        move(0.5, looking('open', 'o'), churning(1), flowing([0.05, 1])),
        move(0.6, looking('happy', 'open'), churning(1), flowing([1, 1]), bouncing(again(2, 0, -4))),
        move(0.4, looking('open', 'smile'), { flow: { look: ['a'], see: [1, 0] } })], { flip: true }),
      'snd_concrete.mp3': effect('mixer', { loop: true, loud: -25 }),
    },
  }
}

const cap = rosette('#ffa826', signs.heart)
const game = {
  index: 6, who: 'vrinn', name: 'Vrinn', figure, helper, paint, hub, pitch: 1.15, hall,
  outside: site(380) + bricks(90, 450, 1.2) + hurdle(930, 450) + spares.cone(850, 420, 0.7),
  sheets: [1, 2, 3].map(n => `source/monsterTruck_7_source_${n}`), cardSheet: 'card/monsterTruck_7_card',
  scan: { truckAt: [1030, 307], stopX: 513, hintAt: [926, 105], resultAt: [505, 293] },
  body: { flank, places: [[270, 305], [757, 221], [710, 396]], kinds: [['gear', gold], ['lamp', hub], ['battery', '#5fd9ac']],
    bolts: [[160, 178], [466, 178], [659, 70], [873, 179], [973, 70]], lower: 54, platesAt: [521, 276], helperX: 490 },
  engine: { motor, stacks: [[500, 50], [590, 50]],
    places: [[349, 207], [533, 370], [576, 287], [744, 357]], r: 50, runningAt: [524, 264],
    kinds: [['fan', hub], ['gear', '#ffa826'], ['pulley', '#62cf62'], ['can', '#9a7bf0']] },
  finery: { truckAt: [529, 270], stand: [495.5, 468.5, 1.5], stickers: [
    [317, 401, cap, 'wheelL'], [454, 401, cap, 'wheelM'], [674, 401, cap, 'wheelR'], [456, 216, lozenge('#55c24e', signs.star), 'body']] },
  own: () => [wheelwork(game, { hubs: [169, 454, 793], tyre: '2-2_b-{}.png' }), pouring()],
  finishY: 65,
  land: {
    sky: skyColours, birds: ['#c9b4ff', '#ffe27a'], paints: { road: '#aeb0d6', grass: '#dcc4a8', kerb: '#ffe08a' },
    verge: { '#5fb548': '#b59878' },
    far: place(skyline(1900, 300, { tall: 220 }), 60, 0) + each([420, 1150, 1800], x => crane(x, 300, 0.95)) +
      box(0, 296, 2048, 104, 0, '#e6d8c4'),
    props: [(x, y) => townHouse(x, y, 1.1), (x, y) => hurdle(x, y), (x, y) => crane(x + 40, y, 1), (x, y) => bricks(x, y, 1.1), (x, y) =>
      spares.cone(x, y)],
  },
  workMusic: { mood: 'playful', key: 'C', melody: '1 3 1 5 | 3 5 1^ - | 6 4 6 1^ | 5 - - . | 4 4 2 2 | 3 4 5 - | 6 5 3 2 | 1 - - .',
    chords: '1 | 1 | 4 | 5 | 2 | 1 | 4 5 | 1' },
  music: { melody: '3 3 5 3 | 4 4 6 4 | 5 6 5 3 | 2 - - . | 3 3 5 3 | 4 6 1^ 6 | 5 5 2 3 | 1 - - .',
    chords: '1 | 4 | 1 | 5 | 1 | 4 | 5 | 1' },
  words: lang => ({
    title: lang('공사장 몬스터 트럭!', 'The mixer truck!'),
    opText: lang('공사장에서 일하던 브린이 고장 났어요. 우리가 고쳐 줄까요?', 'Vrinn has broken down at work. Shall we fix her?'),
    edText: lang('고마워요! 브린의 통이 다시 빙글빙글 돌아요!', 'Thank you! Vrinn can mix and race again!'),
    says: { '3_2': lang('화면을 꾹 눌러서, 구덩이에 콘크리트를 가득 부어요!', 'Press and hold, and fill the pit with concrete!') },
    workCard: [plump(puffs([[170, 160, 50], [230, 135, 58], [280, 168, 44]]), concrete, 4) +
      solid('M106 180H334L304 356H136Z', hub) + block(94, 168, 252, 30, 14, hub) + icon('star', 220, 276, 90), lang('콘크리트!', 'Concrete!')],
  }),
}
export default workshopGame(game)
