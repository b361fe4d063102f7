// The garden: the child rides on a water truck from bed to bed, and wakes the buds with a hose.
import {
  arch, bead, box, bush, cardOf, child, cloud, down, each, extras, face, faceOf, greens, grown, hill, house, icon, leaf, narrated, oval,
  picture, pivoted, place, rainbow, rod, rounded, rows, several, shape, sheet, skeleton, sky, slab, solid, standing, stroke, sun, together, tree,
  vehicle, voice, white, without, withPart,
} from '../../../kit.mjs'
import { bed, bedHeight, bedWidth, bud, budSpots, flowers } from './garden.flowers.mjs'
import { cardColours, carrying, drivingOn, forEach, hissing } from './outing.parts.mjs'
import { waterDrop } from '../../../kit/things/washing.mjs'

const greenhouse = (x, y) => place(shape('M-110 0V-90L0 -150L110 -90V0Z', '#dcf5f7', { line: white, width: 8 }) +
  each([-78, -44, 50, 80], at => bush(at, -4, 0.4, { leaves: '#a5dfb0', dots: '#ffc2d6' })) +
  stroke('M-110 -90H110M-55 0V-120M55 0V-120M0 -90V-150M-110 -45H-55M55 -45H110', white, 5) +
    arch(44, 74, '#bfe6ee', { line: white, width: 5 }), x, y)
const groundsUnder = light => sky(2048, 380, ['#8fd3ff', '#d6f1ff', '#fff6dc']) + light +
  rows([[400, 150, 0.7], [660, 120, 0.5], [1350, 130, 0.8], [1800, 150, 0.6]], (x, y, size) => cloud(x, y, size)) +
  hill(2048, 614, 300, greens.haze, { swing: 20, waves: 3 }) +
  place(greenhouse(330, 340) + house(1330, 340, 0.9) + each([130, 980, 1130, 1560, 1960], x =>
    tree(x, 340, 1.2, x % 20 ? '#ffc9de' : '#a5dc86')), 0, 0, { see: 0.75 }) +
  hill(2048, 614, 338, ['#d3f0a8', '#9fda74'], { swing: 4, waves: 4 }) +
  box(0, 506, 2048, 70, 0, down('#f7e8c8', '#eed7a8')) + several(32, i => oval(32 + i * 64, 528 + i % 2 * 26, 22, 7, '#e3c996')) +
  box(0, 574, 2048, 40, 0, '#7fce54')
const grounds = groundsUnder(sun(860, 120, 34))
// It stands still while the garden passes, so there is nothing on it for the eye to hold.
const verge = hill(2048, 40, 14, greens.low, { swing: 3, waves: 32 })

// The truck stands at x 140 of the screen, and the child on it with its hand where the water starts.
const truckX = 140, childX = 76
const spout = rod('M-10 0H34', '#ff8a4c', 17) + solid(rounded(5, [30, -8], [62, -21], [62, 21], [30, 8]), '#ffd23e') +
  box(58, -23, 9, 46, 4, '#fff3b0')
function gardener(truck, costume, ground, nozzleY) {
  const feet = [childX - truckX, 384 - ground], nozzle = [162 - truckX, nozzleY - ground]
  const hosed = withPart(truck, 'pipe', { under: 'side', shows: rod(`M${nozzle}c-22 14 8 50 -8 70s-20 20 -20 50`, '#4fae55', 11) })
  const { figure, both } = carrying(hosed, child(costume, face('happy'), { slot: 'face0_0' }), { at: feet })
  const holds = { armR: { turn: [-92] }, body: { tall: [1], wide: [1], turn: [0] } }, says = face => ({ says: [[0.01, 'face', face]] })
  return {
    ground, figure: withPart(figure, 'spout', { at: nozzle, shows: place(spout + bead(0, 0, 12, extras[costume].colour), ...nozzle) }),
    moves: [together(both('stand', 'stand', holds), says(0)),
      together(both(together('cheer', { chassis: { turn: [0] } }), 'dance', holds,
        { all: { lift: [0], tall: [1], wide: [1] }, hips: { turn: [0] } }), says(1)),
      together(both('drive', 'stand', holds), says(0))],
  }
}
const waterTank = { under: 'body', shows: solid(slab(-128, -141, -30, -119, 11), '#8fd3ff') }
const gardeners = [
  gardener(grown(withPart(without(vehicle('gusto'), 'ladder'), 'tank', waterTank), 1.05), 'frog', 530, 263),
  gardener(grown(without(vehicle('mava'), 'brush'), 1.1), 'rabbit', 536, 267),
]

const head = ([, , colour, draw]) => draw(colour)
const planted = (style, show) => place(bed(style) + rows(budSpots[style], (x, y, i) => place(show(i), x, y)), 679 - bedWidth / 2, 439 - bedHeight / 2)
const atWork = ({ figure, moves, ground }) => standing(figure, truckX, ground, 1, moves[0], 0)
const shower = rows([0, 1, 2, 3, 4, 5], i => icon('droplet', 256 + i * 32, 254 + i * i * 2 + i % 2 * 16, 24, { turn: -80 + i * 8 }))
const raised = (...drawings) => picture(1024, 614, place(drawings.join(''), 0, -50), hill(1024, 614, 524, greens.near, { swing: 6 }),
  bush(50, 620, 1.5, { dots: '#ffd6e6' }), bush(980, 622, 1.4, { dots: white }))
const thirsty = gardener => raised(grounds, planted(0, i => i ? place(bud(flowers[i + 2][2]), 0, 0, { size: 1.3 }) : head(flowers[0])),
  place(atWork(gardener) + shower, 15, 0))
const inBloom = gardener => raised(groundsUnder(''), rainbow(660, 340, 250, 0.2),
  planted(1, i => place(head(flowers[[2, 0, 5, 4, 7][i]]), 0, 0, { size: 1.15 })), atWork(gardener),
  icon('butterfly', 330, 190, 64, { turn: -20 }), icon('honeybee', 960, 230, 56))

export default {
  game: [2, 9],
  tile: box(0, 0, 118, 118, 0, '#cdeeff') + rod('M59 118V70', '#4fae55', 7) + leaf(59, 116, 42, -58) + leaf(59, 116, 42, 58) +
    place(head(flowers[2]), 59, 54, { size: 0.72 }) + icon('droplet', 17, 22, 22),
  files: lang => ({
    ...narrated({
      opText: lang('꽃봉오리가 목이 마르대요.\n시원한 물을 줄까요?', 'The little buds are thirsty.\nShall we give them some water?'),
      edText: lang('예쁜 꽃이 활짝 피었어요!', 'All the flowers are in bloom!'), opVal: faceOf(childX + 15, 334, 1), edVal: faceOf(childX, 334, 1),
    }),
    'title.mp3': voice(lang('꽃밭에 물 주기!', 'The flower garden!')),
    'narr_1.mp3': voice(lang('꽃봉오리를 꾹 눌러서 물을 주세요!', 'Hold your finger on a bud to water it!')),
    'snd_fire1.mp3': hissing(), 'snd_move.mp3': drivingOn(),
    ...forEach(flowers, ([korean, english], n) => ({ [`card_${n}.mp3`]: voice(lang(`${korean}!`, `${english}!`)) })),

    'op.jpg': thirsty(gardeners[1]), 'op_2.jpg': thirsty(gardeners[0]),
    'ed.jpg': inBloom(gardeners[1]), 'ed_2.jpg': inBloom(gardeners[0]),
    'garden_back_1.jpg': picture(2048, 614, grounds), 'garden_back_2.png': picture(2048, 40, verge),
    'water.png': waterDrop(26, 13),
    ...forEach(gardeners, ({ figure, moves, ground }, n) => ({
      [`${n}.json`]: skeleton(figure, moves, { aside: 67 - truckX, middle: ground - 369, names: { spout: 'bone18' } }),
    })),
    'data_item.plist': sheet({
      ...forEach(budSpots, (_, n) => ({ [`fence_${n}.png`]: picture(bedWidth, bedHeight, bed(n - 1)) })),
      ...forEach(flowers, (flower, n) => ({ [`flower_1_${n}.png`]: pivoted(head(flower)),
        [`flower_2_${n}.png`]: pivoted(place(bud(flower[2]), 0, 0, { size: 1.15 })) })),
    }),
    'data_card.plist': sheet(forEach(flowers, (flower, n) => ({
      [`card_${n}.png`]: cardOf(rod('M220 420V240', '#4fae55', 18) + leaf(220, 400, 130, -60) + leaf(220, 400, 130, 60) +
        place(head(flower), 220, 190, { size: 2.4 }), cardColours[[2, 1, 1, 0, 5, 1, 0, 4][n - 1]]),
    }))),
  }),
}
