// Dabu has never seen snow. A postcard invites him to the mountains, Sisel flies him there, and the wind plays a trick on them.
import {
  bead, beasts, block, both, box, cloud, disc, down, egg, fir, friend, greens, heart, hill, icon, lawn, mountain, oval, place, posy,
  puffs, rainbow, rock, rod, rounded, rows, scattered, several, shadow, shape, sheet, skies, sky, slab, solid, songs, standing, stroke,
  sun,
} from '../../../kit.mjs'
import { H, W, differences, episode, hidden, jigsaw, screen, sketch, stickers } from './episode.parts.mjs'
import { azure, coral, cream, faced, figure, mint, pink, violet, wood, yolk } from './faraway.parts.mjs'

const [dabu, sisel, penguin] = ['dabu', 'sisel', 'penguin'].map(name => friend(name))
const [snow, drift] = ['#fbfdff', ['#ffffff', '#d9e8fb']]

// ---- the balloon, as it waits in the valley
const gore = (half, colour) =>
  shape(`M0 -276C${half} -276 ${half} -70 ${half * 0.18} 84H${-half * 0.18}C${-half} -70 ${-half} -276 0 -276Z`, colour)
const envelope = solid('M0 -276C236 -276 236 -70 54 72H-54C-236 -70 -236 -276 0 -276Z', coral,
  gore(172, yolk), gore(110, mint), gore(42, cream)) +
  rows([-147, -105, -63, -21, 21, 63, 105, 147], (x, i) => place(solid(rounded(4, [-17, 0], [17, 0], [0, 32]), [violet, azure][i % 2]),
    x, -66 - x * x / 700, { turn: -x / 7 })) + stroke('M-168 -106Q0 -26 168 -106', cream, 5) + block(-60, 60, 120, 24, 11, violet)
const ropes = both(s => stroke(`M${s * 52} 80L${s * 76} 168M${s * 22} 80L${s * 30} 168`, '#a8743c', 5))
const weave = several(24, i => oval(i % 6 * 30 - 82 + Math.floor(i / 6) % 2 * 15, 192 + Math.floor(i / 6) * 20, 12, 6, '#f7cf94'))
const sandbag = colour => stroke('M0 -14V6', '#a8743c', 4) + solid('M0 0C30 30 18 46 0 46S-30 30 0 0Z', colour)
const basket = solid('M-80 170H80C94 230 72 270 40 270H-40C-72 270 -94 230 -80 170Z', '#dda05c', weave) + disc(0, 224, 27, cream) +
  heart(0, 224, 17, coral) + both(s => place(sandbag(s < 0 ? violet : mint), s * 62, 192)) + block(-92, 158, 184, 26, 13, azure)
const balloon = (x, y, size, aboard = '') => place(ropes + envelope + aboard + basket, x, y, { size })
const passengers = figure(dabu, -40, 196, 0.5, 'wave') + figure(sisel, 42, 196, 0.5)
const range = y => mountain(150, y, 1.2) + mountain(880, y, 1.5) + mountain(620, y, 1) + mountain(380, y, 0.8)
const valley = sky(W, 440, skies.morning) + cloud(130, 80, 0.8) + cloud(800, 90, 0.9) + range(400) +
  hill(W, H, 390, greens.far, { swing: 14 }) +
  rows([40, 84, 340, 700, 984], x => fir(x, 430, 0.9, { leaves: '#7cc795' })) + hill(W, H, 470, greens.near, { swing: 10, waves: 1 }) +
  lawn(24, { y: 500, w: W, h: 100 }) + posy(46, 596, 1.3) + posy(980, 598, 1.3, 2)

// ---- on the way up
const goose = solid('M-6 -4Q-20 -62 -58 -58Q-48 -10 -24 6Z', '#c9d6f5') +
  solid('M-84 -8Q-50 4 -10 -8Q30 -14 40 10Q20 44 -24 38Q-66 32 -84 -8Z', snow) +
  rod('M26 12Q48 6 56 -14', snow, 22) + solid(rounded(4, [74, -30], [104, -18], [74, -10]), '#ffa64d') +
  faced(solid(egg(60, -22, 22, 20), snow), [62, -25], 0.5, { apart: 0, mouth: 0 }) + stroke('M36 -4L60 8', coral, 10) +
  solid('M10 12Q16 -50 -18 -60Q-34 -20 -26 16Z', azure)
const snowCloud = rows([[-54, 66], [0, 84], [54, 66]], (x, y) => icon('snowflake', x, y, 46)) +
  faced(solid(puffs([[-66, 4, 36], [-30, -36, 44], [26, -40, 48], [66, 2, 38], [-22, 6, 38], [24, 6, 38]]), '#f2f0ff'), [0, -14])
const flight = stickers({ piece: 'sticker_{}_3.png', picture: 'sticker_{}_2.png', outline: 'sticker_{}_1.png' }, {
  a: [figure(beasts.goat, 218, 372, 0.85, 'stand', { flip: true }), [225, 268]], b: [place(goose, 374, 84, { size: 0.9 }), [409, 86]],
  c: [balloon(588, 268, 0.74, passengers), [569, 260]], d: [place(snowCloud, 843, 284), [843, 293]],
}, { empty: '#7fa5dc' })
const heights = sky(W, H, skies.day) + rainbow(800, 470, 330, 0.45) + range(520) + cloud(720, 70, 0.6) +
  shape('M0 614V450L90 420L124 374H312L346 440L420 500L450 614Z', down('#b4aede', '#8f8fcf'), { line: '#b4aede', width: 14 }) +
  shape(`M112 384Q112 362 136 362H304Q326 362 324 386${'q-18 22 -35 0'.repeat(6)}Z`, snow) + fir(52, 446, 1.1, { snow: true }) +
  several(5, i => cloud(i * 230 + 60, 500 + i % 2 * 14, 1.6)) + box(0, 520, W, 94, 0, '#ffffff') +
  several(5, i => cloud(i * 250, 596, 1.7, '#eaf3ff'))

// ---- at the top
const flakes = (w, count) => scattered(count, { y: 10, w, h: 420, seed: 6 }, (x, y, near) => disc(x, y, 3.6 * near, '#ffffff', { see: 0.85 }))
const straw = '#ffd873'                           // on the cream plate where it is looked up, cream would be lost
const hat = colour => solid('M-38 14C-38 -42 38 -42 38 14Z', colour, stroke('M-40 -6H40', straw, 7)) + block(-43, 8, 86, 20, 9, straw) +
  bead(0, -32, 12, straw)
const snowman = both(s => rod(`M${s * 46} -104L${s * 92} -136m${-s * 16} 10l${s * 2} -22`, '#a8743c', 6)) + solid(egg(0, -58, 70, 62), snow) +
  faced(solid(egg(0, -146, 48, 44), snow), [0, -152], 0.75, { mouth: 28 }) +
  solid(rounded(3, [-3, -148], [28, -140], [-3, -135]), '#ff9448') + rod('M-38 -110Q0 -94 38 -110', mint, 15)
const buttons = rows([-18, 14], y => bead(0, y, 11, violet))
const hut = (x, y, size) => place(block(34, -176, 26, 60, 4, coral) +
  solid(rounded(6, [-84, 0], [-84, -96], [0, -160], [84, -96], [84, 0]), wood,
    several(6, i => stroke(`M-90 ${-20 - i * 22}h180`, '#b97a45', 3))) + rod('M-102 -88L0 -168L102 -88', snow, 24) +
  solid(slab(-58, -72, -14, 0, 22, 2), coral) +
  box(10, -72, 50, 44, 8, '#ffe680', { line: cream, width: 5 }) + stroke('M35 -72v44M10 -50h50', cream, 4), x, y, { size })
const flag = (colour, mark) => rod('M-22 56V-46', wood, 7) + solid('M-20 -46Q14 -56 56 -40V6Q14 -8 -20 2Z', colour, mark)
const sledge = rod('M-52 22H40q22 0 18 -22M-30 22V2M24 22V2', wood, 7) + block(-50, -12, 92, 18, 8, coral)
const summit = differences({ left: 'wrong_bg_1.jpg', right: 'wrong_bg_2.jpg' },
  sky(512, 400, ['#7fc4f5', '#d6ecff']) + mountain(90, 330, 1.1, '#9fb8ec') + mountain(236, 330, 0.86, '#8fa8e6') +
  hill(512, H, 318, drift, { swing: 8, waves: 1 }) +
    hut(420, 372, 0.72) + shadow(236, 474, 80) + place(snowman, 234, 474, { size: 0.9, turn: -5 }) + fir(480, 490, 1.2, { snow: true }) +
      flakes(512, 30), [
        [[127, 52], sun(0, 0, 28), cloud(0, 6, 0.55)],
        [[258, 160], flag(coral, heart(18, -22, 14, cream)), flag(yolk, disc(18, -22, 13, violet))],
        [[419, 193], place(goose, 0, 8, { size: 0.66 }), ''],
        [[210, 293], place(hat(coral), 0, 0, { size: 0.9, turn: -10 }), place(hat(violet), 0, 0, { size: 0.9, turn: -10 })],
        [[232, 408], buttons, heart(0, -2, 24, coral)],
        [[54, 340], fir(0, 46, 0.95, { snow: true }), standing(penguin, 0, 46, 0.44, 'wave')],
      ])

// ---- what the wind took, and where it left it
const mitten = solid(egg(-26, 4, 12, 17), pink) + solid(slab(-22, -40, 28, 26, 25, 6), pink, heart(3, -8, 11, cream)) +
  block(-26, 20, 58, 20, 8, cream)
const scarfEnd = turn => place(several(4, i => rod(`M${i * 8 - 12} 70v16`, coral, 5)) +
  solid(slab(-17, 0, 17, 74, 5), yolk, stroke('M-20 34h40M-20 56h40', coral, 9)), 10, -26, { turn })
const scarf = scarfEnd(-26) + scarfEnd(14) +
  solid('M-48 -50Q0 -34 48 -50Q58 -34 48 -20Q0 -2 -48 -20Q-58 -34 -48 -50Z', yolk, stroke('M-28 -50v44M0 -50v44M28 -50v44', coral, 9))
const stump = solid('M574 420Q582 400 580 368H640Q638 400 646 420Q610 428 574 420Z', '#b97a45') + oval(610, 368, 31, 9, '#f0cf9c')
const boot = solid(rounded(14, [-26, -32], [12, -32], [12, 4], [42, 12], [42, 38], [-26, 38]), violet, box(-30, 28, 80, 12, 0, yolk)) +
  block(-32, -42, 50, 20, 9, cream)
const mug = rod('M22 -14Q52 -14 46 6T22 18', azure, 9) + solid(slab(-30, -28, 28, 32, 6, 18), azure, heart(0, 6, 12, cream)) +
  oval(-1, -26, 26, 7, '#a8683c', { line: cream, width: 3 })
const forest = sky(W, 420, skies.evening) + range(360) + hill(W, H, 340, drift, { swing: 12 }) +
  rows([300, 470, 530], x => fir(x, 356, 1, { leaves: '#8fbfc4', snow: true })) +
  fir(92, 420, 3.7, { snow: true }) + fir(924, 440, 4, { snow: true }) + fir(226, 410, 2.3, { leaves: '#5cbf8f', snow: true }) +
  hut(744, 384, 1.05) +
  shadow(400, 476, 70) + place(snowman, 380, 476, { size: 0.85 }) + shadow(520, 476, 60) + place(sledge, 520, 452) + rock(800, 470, 1.6) +
  flakes(W, 60)
const heap = (x, y, r) => shape(puffs([[x - r, y + 5, r * 0.7], [x, y, r], [x + r, y + 6, r * 0.7]]), down(...drift))
const search = hidden({ picture: 'hidden_bg.jpg', icon: 'hidden_a_{}.png' }, forest + stump, [
  [mitten, [218, 280], { turn: 20, size: 0.9 }], [mug, [610, 341], { size: 0.9 }], [icon('teddy-bear', 0, 0, 84), [88, 154], { turn: -12 }],
  [scarf, [931, 174], { size: 0.85 }], [hat(coral), [372, 305], { turn: -12, size: 0.9 }], [boot, [52, 392], { turn: -14, size: 0.8 }],
], heap(48, 442, 24) + heap(92, 200, 16))

// ---- before the start: the friends, their balloon, and all that the wind will take
const suitcase = (x, y, w, h, colour) => solid(slab(x - w / 2, y - h, x + w / 2, y, 12), colour,
  both(s => box(x + s * w * 0.28 - 5, y - h, 10, h, 0, cream))) + bead(x, y - h / 2, 7, yolk)
// It is piled up where the game counts the rubbing.
const luggage = suitcase(378, 570, 104, 58, mint) + suitcase(378, 514, 86, 46, pink) + icon('teddy-bear', 378, 428, 92) +
  place(hat(coral), 378, 380, { size: 0.66 }) + suitcase(656, 570, 100, 100, yolk) + suitcase(650, 472, 92, 50, azure) +
  place(boot, 652, 388, { size: 0.9 })
const painting = sketch({ picture: 'sketch_a_2.png', cover: 'sketch_a_1.png' },
  balloon(516, 296, 1) + figure(dabu, 200, 566, 1.8) + figure(sisel, 836, 566, 1.6, 'wave') + luggage, [523, 310], [1000, 590])

const peak = sky(W, 420, ['#7fc4f5', '#d6ecff']) + range(400) + mountain(512, 400, 2.1, '#8fa8e6') + hill(W, H, 390, drift, { swing: 12 }) +
  fir(60, 470, 2, { snow: true }) + fir(970, 470, 2.2, { snow: true }) + flakes(W, 60)
const dressed = (x, y, size) => shadow(x, y, 74 * size) + place(snowman + place(buttons, 0, -56) + place(hat(coral), -2, -200), x, y, { size })
const postcard = peak + sun(300, 96, 44) + place(flag(coral, heart(18, -22, 14, cream)), 534, 54, { size: 0.8 }) +
  place(snowCloud, 716, 100, { size: 0.8 }) +
  hut(700, 420, 0.95) + fir(280, 420, 1.9, { snow: true }) + dressed(500, 560, 1.3) + standing(penguin, 310, 590, 0.9, 'wave') +
  place(sledge, 710, 540, { size: 1.4 })
const puzzle = jigsaw({ picture: 'puzzle_a.jpg', background: 'puzzle_bg.jpg' }, postcard, valley)

export default {
  game: [6, 13],
  tile: balloon(59, 58, 0.18),
  files: lang => ({
    ...episode({
      title: lang('눈을 보러 가요', 'The first snow'),
      music: songs.morning,
      shots: () => [
        [peak + dressed(620, 540, 1.5) + standing(penguin, 350, 545, 1.3, 'wave'),
          lang('눈 나라에 사는 펭귄이 엽서를 보냈어요.', 'Penguin sends a card from the land of snow.')],
        [valley + standing(dabu, 512, 550, 1.6, 'sad'), lang('나는 눈을 한 번도 못 봤어.', 'I\'ve never seen snow.'), 'dabu'],
        [valley + shadow(512, 530, 84) + balloon(512, 296, 0.87) + standing(dabu, 260, 550, 1.25, 'cheer') +
          standing(sisel, 770, 550, 1.25, 'wave'),
          lang('내 열기구를 타고 같이 가자!', 'Then let\'s fly there in my balloon!'), 'sisel'],
      ],
      stages: [
        lang('엽서에 무엇이 있을까요? 퍼즐을 맞춰 주세요!', 'What is on the card? Put the puzzle together!'),
        lang('떠날 준비를 해요. 쓱쓱 문질러서 색칠해 주세요!', 'Get ready to fly! Rub the picture to paint it.'),
        lang('하늘에서 누구를 만날까요? 스티커를 붙여 주세요!', 'Who is up here? Drag each sticker to its place!'),
        lang('눈이다! 두 그림에서 다른 곳을 찾아 눌러 보세요.', 'Snow at last! Tap what is different in the two pictures.'),
        lang('바람에 짐이 날아갔어요! 숨은 물건을 찾아 눌러요.', 'The wind has blown our things away! Find them, and tap them.'),
      ],
      ending: [
        peak + shadow(890, 456, 64) + balloon(890, 272, 0.68) + dressed(410, 440, 1.3) + standing(dabu, 210, 446, 1.1, 'wave') +
          standing(sisel, 640, 446, 1.05, 'wave') +
          standing(penguin, 100, 596, 0.85, 'wave') + place(sledge, 860, 560, { size: 1.4 }),
        lang('다부가 처음으로 눈사람을 만들었어요!', 'Dabu has built his very first snowman!'),
      ],
    }),
    'sketch_bg.jpg': screen(valley, rows([[204, 566, 110], [516, 566, 210], [826, 566, 96]], shadow)),
    'sticker_bg.jpg': screen(heights),
    ...puzzle.files,
    ...summit.files,
    ...search.files,
    'data_item.plist': sheet({ ...painting.frames, ...flight.frames, ...search.frames }),
  }),
}
