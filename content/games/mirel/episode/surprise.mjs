// Hulm's surprise party: the guests hide behind what the party needs, and a peep-hole gives each away.
import {
  balloon, bead, block, bounds, box, bunting, cardOf, cropped, cutOut, disc, egg, filesOf, friend, icon, oval, picture, pivoted, place,
  posed, rod, rounded, rows, rug, scattered, scene, several, shade, shape, sheet, slab, solid, songs, standing, star, starOutline, stroke,
  voice, walls, white, wood,
} from '../../../kit.mjs'
import { episode, H, screen, W } from './episode.parts.mjs'
import { answers } from './faces.parts.mjs'

const guests = { dabu: [250, 329], fennic: [251, 259], gavi: [256, 289], mirel: [251, 296], nemt: [258, 298], sisel: [257, 274], kukku: [255, 308] }
const floor = 536, gold = '#ffcf4a', confetti = ['#ff8fb5', '#7fd8c0', '#ffd23e', '#9fb8ff']

// ---- five covers. Each hides all from 70 to 440 across and from 110 down to the floor, and ends at 78, below the card slots;
// its hole comes 176 or 299 from the top.
const present = solid(slab(56, 130, 454, 556, 10, 26), '#5cc8f0',
  several(30, i => disc(84 + i % 5 * 86 + (i / 5 | 0) % 2 * 30, 200 + (i / 5 | 0) * 66, 13, '#c8f0ff')),
  box(219, 130, 72, 430, 0, '#ff7d9c'), box(50, 420, 410, 50, 0, '#ff7d9c')) +
  solid(slab(40, 92, 470, 160, 20), '#7fd8f7', box(219, 80, 72, 90, 0, '#ff8fa8')) +
  rows([false, true], flip => place(solid('M0 0Q-50 -30 -96 -18Q-112 22 0 10Z', '#ff6f94') + oval(-64, 0, 18, 6, '#d9507a'), 255, 104, { flip })) +
  bead(255, 108, 17, '#ff6f94')
const tier = (left, top, bottom, colour) => solid(slab(left, top, 510 - left, bottom, 30, 10), colour,
  shape(`M0 ${top - 9}H520V${top + 30}${'a26 26 0 0 1 -52 0'.repeat(10)}Z`, '#fffaf0'),
  several(9, i => bead(47 + i * 52, bottom - 26, 8, confetti[i % 4])))
const cake = solid(egg(255, 550, 236, 20), '#e8e6f5') + tier(40, 380, 552, '#c98d66') + tier(58, 236, 390, '#ffd98a') +
  tier(84, 106, 246, '#ffa8c4') +
  rows([112, 398], x => icon('strawberry', x, 102, 44)) +
  rows([158, 255, 352], (x, i) => block(x - 6, 94, 12, 24, 5, confetti[i + 1]) + solid(`M${x} 76q11 15 0 18q-11 -3 0 -18Z`, '#ffb347'))
const tent = solid(rounded(14, [62, 200], [448, 200], [468, 556], [42, 556]), '#fffaf0',
  rows([52, 168, 284, 400], x => box(x, 200, 58, 360, 0, '#ff8a80'))) +
  solid('M186 556Q196 440 255 404Q314 440 324 556Z', '#ffd166', stroke('M255 410V556', '#e8a93c', 4)) +
  several(7, i => solid(egg(75 + i * 60, 204, 31, 30), i % 2 ? white : gold)) +
  solid('M36 204Q46 106 160 98Q226 94 255 80Q284 94 350 98Q464 106 474 204Z', '#8f7bf0',
    rows([[96, 166], [414, 166], [134, 126], [376, 126]], (x, y) => star(x, y, 15, '#ffe680'))) +
  bead(255, 88, 10, gold)
const balloons = solid(slab(80, 120, 430, 546, 40), '#ffc4d6') +
  rows([[190, 154, 3], [320, 154, 1], [126, 160, 1], [255, 156, 2], [384, 160, 0], [96, 250, 3], [414, 250, 1], [92, 376, 0], [418, 376, 2], [112, 484, 2], [398, 484, 3],
    [190, 240, 2], [320, 240, 3],
    [200, 368, 1], [312, 368, 0], [206, 486, 3], [306, 486, 1]], (x, y, colour) =>
      balloon(x, y + 18, 66, ['#ff7d9c', '#4fd0b0', '#ffd23e', '#7fa8ff'][colour], ''))
const curtain = solid(`M50 84H460L468 536${'a30.5 22 0 0 1 -61 0'.repeat(7)}Z`, '#6f8ff0',
  several(6, i => stroke(`M${108 + i * 59} 90Q${100 + i * 62} 300 ${102 + i * 61} 540`, '#5873d6', 7)), box(30, 470, 450, 22, 0, '#ffe680'),
  several(7, i => star(74 + i * 61, 430 - i % 2 * 34, 13, '#e0e8ff'))) +
  rod('M36 84H474', wood, 16) + rows([30, 480], x => bead(x, 84, 15, gold)) + several(7, i => block(70 + i * 59, 70, 16, 36, 8, '#ffe680'))

const covers = [
  { drawing: present, hole: egg(0, 0, 80), ko: '선물 상자', en: 'present', card: 'A present!' },
  { drawing: cake, hole: 'M0 84Q-96 24 -90 -24Q-82 -70 -30 -60Q-8 -56 0 -42Q8 -56 30 -60Q82 -70 90 -24Q96 24 0 84Z', ko: '케이크', en: 'cake',
    card: 'A cake!' },
  { drawing: tent, hole: starOutline(0, 0, 88, 0.73, 0), ko: '천막', en: 'tent', card: 'A tent!' },
  { drawing: balloons, hole: egg(0, 0, 88, 74), ko: '풍선', en: 'balloons', card: 'Balloons!' },
  { drawing: curtain, hole: slab(-80, -74, 80, 74, 70, 18), ko: '커튼', en: 'curtain', card: 'A curtain!' },
]
const cord = rod('M255 -10V100', '#f0d2ac', 6)
const peeping = (who, { drawing, hole }, y) => hidden(who) +
  `<clipPath id="peep"><path clip-rule="evenodd" transform="translate(253 ${y})" d="M-999 -999H999V999H-999Z${hole}"/></clipPath>` +
  `<g clip-path="url(#peep)">${drawing}</g>` + place(rim(hole), 253, y)
const rim = hole => stroke(hole, shade(gold, 0.4), 15) + stroke(hole, '#fff3c4', 10)

/** As large as the covers allow, so that the upper hole shows the ears and the lower one the nose. A frog's face sits higher. */
const sizeOf = who => Math.min(who === 'gavi' ? 1.6 : 1.87, 424 / -bounds(posed(friend(who))).top)
const hidden = who => place(posed(friend(who)), 253, floor, { size: sizeOf(who) })

// ---- the party room
const streamer = (x, long, colour) => stroke(`M${x} 0${'q16 12 0 24t0 24'.repeat(long)}`, colour, 6)
const partyRoom = (skirting = 470) => walls(W, H, skirting, '#ffe3d0') +
  bunting([0, 14], [520, 14], 30, 1.3) + bunting([520, 14], [W, 14], 26, 1.3) + streamer(526, 4, '#ffb3cb') + streamer(1008, 6, '#a8e6d4') +
  scattered(26, { y: 500, w: W, h: 104 }, (x, y, near, i) => oval(x, y, 7 * near, 3.5 * near, confetti[i % 4]))
// The faces hang on a board, as photographs of those who are invited.
const guestList = rows([600, 950], x => oval(x, 590, 30, 6, '#4b3a63', { see: 0.14 }) + block(x - 10, 500, 20, 92, 8, shade(wood, 0.2))) +
  block(540, 52, 470, 500, 40, wood, 7) + box(554, 66, 442, 466, 30, '#fff6e0') +
  scattered(60, { x: 572, y: 84, w: 406, h: 430 }, (x, y, near, i) => disc(x, y, 5, confetti[i % 4], { see: 0.35 }))

const partyHat = place(solid(rounded(6, [-30, 0], [0, -70], [30, 0]), '#ff7d9c', stroke('M-30 -12L30 -26M-20 -38L20 -48', '#ffe680', 8)) +
  bead(0, -70, 9, gold), 0, -218)
const hulm = friend('hulm', { wears: { head: partyHat } })
const small = (drawing, x, y, size) => place(place(drawing, -255, -556), x, y, { size })

export default {
  game: [6, 2],
  tile: small(peeping('fennic', { ...covers[0], hole: egg(0, 0, 124) }, 290), 59, 106, 0.185),
  files: lang => {
    const { frames, files } = answers({ face: 'f_', right: 'e_1.png', wrong: 'e_2.png' }, Object.keys(guests), '#ff9fb8')
    return {
      ...episode({
        title: lang('깜짝 생일잔치', 'The surprise party'),
        music: songs.friends,
        shots: () => [
          [partyRoom() + small(cake, 512, 520, 0.6) + standing(friend('mirel'), 260, 550, 1.3, 'talk') +
            standing(friend('dabu'), 770, 550, 1.3, 'cheer', 0.02),
            lang('오늘은 훌름의 생일이야. 쉿, 모두 숨어!', 'It\'s Hulm\'s birthday. Quick, everybody hide!'), 'mirel'],
          [partyRoom() + small(tent, 260, 520, 0.62) + small(balloons, 780, 520, 0.6) + standing(hulm, 520, 560, 1.4, 'surprise', 0.8),
            lang('어? 다들 어디 갔지?', 'Oh! Where is everybody?'), 'hulm'],
          [partyRoom() + small(peeping('dabu', covers[0], 256), 390, 560, 0.92) + standing(hulm, 760, 560, 1.3, 'talk'),
            lang('구멍 속에 누가 보여요. 누구일까요?', 'Somebody is peeping out. Who can it be?')],
        ],
        ending: [
          partyRoom(380) + small(balloons, 100, 420, 0.5) + small(cake, 930, 430, 0.38) +
            rows([['dabu', 196, 440], ['nemt', 300, 440], ['mirel', 408, 446], ['fennic', 670, 440], ['sisel', 790, 446], ['kukku', 96, 596],
              ['gavi', 930, 596]], (who, x, y) => standing(friend(who), x, y, 0.92, 'cheer', 0.02)) +
            standing(hulm, 534, 448, 1.15, 'cheer', 0.05),
          lang('짜잔! 훌름아, 생일 축하해!', 'Surprise! Happy birthday, Hulm!'),
        ],
        stages: covers.map(({ ko, en }) => lang(`${ko} 뒤에 누가 있을까요? 같은 얼굴을 눌러요!`, `Who is behind the ${en}? Tap the same face!`)),
      }),
      ...files,
      ...filesOf(covers, ({ ko, card }, i) => ({ [`card_${i + 1}.mp3`]: voice(lang(`${ko}!`, card)) })),
      ...filesOf(Object.entries(guests), ([who, [x, y]]) =>
        ({ [`${who}.json`]: scene({ guest: [friend(who), 253, floor, sizeOf(who)] }).skeleton('guest', [x, H - y], ['cheer']) })),
      'bg.jpg': screen(partyRoom(), rug(255, 542, { w: 490, colour: '#c9bdfa' }), guestList, oval(253, floor, 110, 12, '#4b3a63', { see: 0.14 })),
      'data_item.plist': sheet({
        ...frames,
        ...filesOf(Object.entries(guests), ([who, [x, y]]) => ({ [`${who}_full.png`]: cutOut(hidden(who), [x, H - y]) })),
        ...filesOf(covers, ({ drawing, hole }, i) => ({
          [`a_${i + 1}.png`]: cropped(picture(511, 586, cord, drawing)), [`b_${i + 1}.png`]: pivoted(shape(hole, white)),
          [`c_${i + 1}.png`]: pivoted(rim(hole)),
        })),
      }),
      'data_card.plist': sheet(filesOf(covers, ({ drawing }, i) =>
        ({ [`${i + 1}.png`]: cardOf(small(drawing, 220, 382, 0.62)) }))),
    }
  },
}
