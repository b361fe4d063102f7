// An autumn day in the playground: friends level the seesaw, and Fennic measures three toys in the sandpit.
import {
  around, bead, block, both, bounds, box, bush, cloud, cutOut, disc, down, egg, empty, fence, filesOf, friend, heart, hill, icon, lighter,
  once, oval, picture, pivoted, place, posed, rod, rounded, rows, scattered, several, shade, shadow, shape, sheet, silhouette, skeleton,
  skies, sky, slab, solid, songs, standing, star, stroke, sun, swollen, tree, voice,
} from '../../../kit.mjs'
import { episode, H, screen, tray, W } from './episode.parts.mjs'

const [red, yellow, green, blue, violet, wood] = ['#ff6f61', '#ffcb3d', '#4fcf8f', '#55b4fa', '#a98bf5', '#e8b57e']
const autumn = ['#ffc56e', '#ffa58a', '#ffdc7a']
const leaves = (count, area) => scattered(count, area, (x, y, near, i) =>
  place(oval(0, 0, 12, 5.5, autumn[i % 3]) + stroke('M-15 0H6', shade(autumn[i % 3], 0.6), 1.6), x, y, { turn: i * 47 % 70 - 35 }))

// ---- the seesaw
const slide = rod('M-46 0V-150M0 0V-150', '#fff3dc', 8) + several(4, i => rod(`M-46 ${-20 - i * 24}h46`, '#fff3dc', 6)) +
  rod('M2 -108Q50 -108 76 -56T150 -8', '#9fd8f7', 20) + solid(rounded(8, [-66, -146], [-23, -196], [20, -146]), '#ffb3c1')
const swings = both(side => rod(`M${side * 84 - 22} 0l22 -150l22 150`, '#d3c6f7', 8)) + rod('M-92 -150H92', '#d3c6f7', 10) +
  both(side => stroke(`M${side * 34 - 15} -146V-42m30 0V-146`, '#ffffff', 3) + block(side * 34 - 21, -44, 42, 11, 5, '#ffc9a3'))
const tyre = x => shadow(x, 446, 44) + rod(`M${x - 27} 442a27 27 0 0 1 54 0`, '#8fcbf7', 18)
const playground = sky(W, 340, skies.morning) + sun(860, 96, 34) + cloud(640, 90, 0.7) + cloud(330, 130, 0.5) +
  hill(W, 360, 262, ['#e9f0b4', '#d9e8a0'], { swing: 22 }) +
  rows([[10, 2.5], [1020, 2.5]], (x, size, i) => tree(x, 312, size, lighter(autumn[i % 3], 0.15))) +
  fence(-10, 314, 58, 0.85, '#fffaf0') + box(0, 310, W, H - 310, 0, down('#cfe88f', '#a9d970')) +
  place(slide, 356, 318, { size: 0.8 }) + place(swings, 890, 326, { size: 0.8 }) +
  oval(449, 436, 446, 66, '#f2d3a0') + oval(449, 432, 434, 58, down('#fbe7c0', '#fff1d6')) + tyre(104) + tyre(794) +
  leaves(22, { y: 470, w: W, h: 140, seed: 4 }) + bush(40, 640, 2.2, { leaves: '#ffb457', dots: red }) +
    bush(170, 640, 1.4, { leaves: '#8fd05a' }) +
  shadow(290, 590, 28) + icon('basketball', 290, 564, 58)

/** About its middle, where it turns. Four cushions wait on its right half. */
const plank = rows([-252, -150], x => rod(`M${x} 0V-34m-11 0h22`, yellow, 9)) +
  solid(slab(-385, -4, 385, 26, 15), red, several(12, i => disc(i * 62 - 341, 13, 5, '#ffffff'))) +
  rows([-299, -196], x => solid(egg(x, -1, 42, 10), violet)) +
  rows([118, 181, 247, 322], x => oval(x, -3, 34, 15, '#ffffff') + solid(egg(x, -3, 29, 11), yellow))
const stand = shadow(449, 432, 96) + solid(rounded(22, [449, 290], [522, 428], [376, 428]), shade(blue, 0.5))
const pivot = solid(rounded(20, [449, 296, 44], [514, 438], [384, 438]), blue, heart(449, 396, 20, '#ffffff')) + bead(449, 334, 15, yellow)
const sizes = { mirel: 0.82, hulm: 0.94, dabu: 0.72, fennic: 0.68, sisel: 0.72, gavi: 0.74, nemt: 0.98, kukku: 0.94 }
const rider = who => friend(who, { sits: who === 'mirel' || who === 'hulm' })
const seesaw = (turn, moves, ...guests) => stand + place(plank +
  rows([['hulm', -299, moves], ['mirel', -196, moves], ...guests], (who, x, move) =>
    place(posed(rider(who), move, 0.02), x, 2, { size: sizes[who] * 0.8 })), 449, 319, { turn }) + pivot

// ---- the sandpit. Toys stand on its rim, and what they are measured with is laid in the sand below.
const rim = 272
const castle = rows([[-44, 62], [44, 62], [0, 92]], (x, tall) =>
  solid(rounded(6, [x - 20, -tall], [x + 20, -tall], [x + 27, 0], [x - 27, 0]), '#f5cf8f')) +
  stroke('M0 -92V-128', '#ffffff', 3) + shape('M0 -128l26 9l-26 9Z', red) + shape('M-11 0V-20a11 11 0 0 1 22 0V0Z', '#d9a868')
const sandpit = sky(W, 280, skies.morning) + cloud(640, 70, 0.6) + cloud(900, 110, 0.45) +
  hill(W, 290, 226, ['#eef3c4', '#dfecac'], { swing: 16, from: 2 }) +
  tree(20, 280, 2.6, autumn[0]) + tree(250, 268, 1.3, autumn[2]) + tree(1000, 280, 2.3, autumn[1]) +
  box(0, rim, W, H - rim, 0, down('#f2d6a4', '#fdeccb', '#fbe3b6')) +
    scattered(90, { y: 320, w: W, h: 290, seed: 6 }, (x, y) => disc(x, y, 2, '#eccb94')) +
  block(-10, rim - 6, W + 20, 30, 0, wood, 7) + several(6, i => disc(90 + i * 180, rim + 7, 3.5, shade(wood, 0.7))) +
  shadow(950, 456, 76) + place(castle, 950, 456, { size: 1.05 }) + shadow(127, 430, 70) + leaves(7, { x: 200, y: 440, w: 660, h: 150, seed: 2 }) +
  shadow(272, 462, 36) + icon('bucket', 272, 426, 84)

const toyTray = tray(118, '#62c4ff', yellow, both(side => rows([[170, 0, 20], [260, 14, 13], [340, -10, 24], [430, 10, 15]], (x, y, r) =>
  star(512 + side * x, 555 + y, r, '#2f8cff'))))

const wheel = (x, r, colour) => bead(x, -r, r, colour) + disc(x, -r, r * 0.42, '#ffffff')
const wagon = (x, colour, load) => load + solid(slab(x - 74, -92, x + 74, -24, 14), colour, star(x, -62, 17, '#ffffff')) +
  both(s => wheel(x + s * 42, 22, violet))
const train = rod('M-100 -36H130', '#8f86b8', 9) + solid(rounded(8, [-236, -158], [-186, -158], [-198, -96], [-224, -96]), yellow) +
  solid(slab(-255, -108, -130, -26, 34, 14), red, stroke('M-176 -110v90', yellow, 10)) + solid(slab(-152, -150, -78, -26, 12), blue) +
  box(-137, -132, 44, 42, 10, '#e6f7ff') + block(-162, -166, 94, 22, 10, red) + wheel(-214, 22, violet) + wheel(-120, 34, violet) +
  wagon(14, green, icon('teddy-bear', 14, -116, 100)) + wagon(181, yellow, bead(152, -104, 30, red) + bead(208, -106, 32, blue))
const crocodile = rows([-30, 16, 62, 108, 152], (x, i) => solid(rounded(7, [x - 24, -96], [x, -150 + i * i * 1.6], [x + 24, -96]), yellow)) +
  solid('M-100 -120H110Q210 -112 281 -140Q262 -30 110 -26H-100Z', green, oval(40, -22, 170, 24, '#e9fac4')) + bead(-252, -102, 17, green) +
  bead(-148, -124, 28, green) + solid(slab(-281, -104, -60, -26, 36), green) + bead(-104, -126, 32, green) +
  rows([-148, -104], x => disc(x, -128, 17, '#ffffff') + disc(x - 3, -127, 10, '#33223f') + disc(x - 6, -131, 3.5, '#ffffff')) +
  stroke('M-274 -58H-140q22 0 30 -16', shade(green, 1), 5) + oval(-96, -82, 13, 9, '#ff94ab') + disc(-252, -104, 5, shade(green, 1)) +
  wheel(-50, 30, red) + wheel(130, 30, red)
const boat = solid(rounded(8, [10, -178], [56, -178], [62, -120], [4, -120]), red, stroke('M0 -160h70', '#ffffff', 10)) +
  solid(slab(-104, -136, 116, -60, 22), '#fffaf0') + rows([-62, 6, 74], x => disc(x, -104, 19, yellow) + disc(x, -104, 13, '#a8e0fa')) +
  solid('M-222 -92Q-120 -70 0 -72H222Q216 0 150 0H-120Q-190 -10 -222 -92Z', blue, stroke('M-200 -10H220', red, 24)) +
  disc(140, -46, 15, 'none', { line: '#ffffff', width: 10 }) + place(around(4, stroke('M0 -11V-19', red, 6)), 140, -46)

const brick = solid(slab(-40, -40, 40, 40, 12), '#ff8a4c', box(-28, -28, 56, 54, 9, '#fff0d4'), star(0, 0, 19, '#ff8a4c'))
const shoe = solid('M-68 22Q-70 -8 -30 -10Q-4 -14 8 -36Q34 -20 56 -34Q70 -30 68 22Z', '#ff7fae', disc(-62, 18, 26, '#ffffff'),
  star(40, 0, 11, yellow)) +
  stroke('M-20 -13l7 12M-6 -20l9 12M4 -29l11 11', '#ffffff', 4.5) + block(-70, 18, 140, 17, 8, '#fffaf0')
const spade = rod('M-14 0H40', violet, 15) + rod('M40 0Q50 -20 66 -18V18Q50 20 40 0Z', violet, 11) +
  solid('M-8 -30V30Q-60 38 -73 0Q-60 -38 -8 -30Z', red, stroke('M-8 0H-42', shade(red, 0.5), 6))
const sets = lang => [
  { toy: train, unit: brick, at: [609, 200], long: 510, y: 369,
    asks: lang('기차는 블록 몇 개만큼 길까요?', 'How many blocks long is the train?'), tells: lang('블록을 하나씩 놓아 보세요!', 'Lay them one by one!') },
  { toy: crocodile, unit: shoe, at: [610, 189], long: 562, y: 337,
    asks: lang('악어는 신발 몇 개만큼 길까요?', 'How many shoes long is the crocodile?'), tells: lang('신발을 하나씩 놓아 보세요!', 'Lay them one by one!') },
  { toy: boat, unit: spade, at: [605, 193], long: 445, y: 341,
    asks: lang('배는 모래 삽 몇 개만큼 길까요?', 'How many spades long is the boat?'), tells: lang('삽을 하나씩 놓아 보세요!', 'Lay them one by one!') },
]
/** With a line from each of its ends down to the sand. */
const onRim = ({ toy, at: [x], long, y }) =>
  both(side => stroke(`M${x + side * (long / 2 + 4)} ${rim - 70}V${y + 40}`, '#d98f5a', 4).replace('/>', ' stroke-dasharray="2 11"/>')) +
    place(toy, x, rim - 3)
const print = unit => swollen(unit, 2.5, '#ffffff') + silhouette(unit, '#dcae72')

export default {
  game: [6, 5],
  tile: solid(rounded(5, [59, 72], [74, 100], [44, 100]), blue) + place(block(-45, -4, 90, 11, 5, red, 3) +
    both(side => place(posed(friend(side < 0 ? 'hulm' : 'mirel', { sits: true }), 'wave'), side * 22, -1, { size: 0.2 })), 61, 75, { turn: -8 }),
  files: lang => ({
    ...episode({
      title: lang('오르락내리락 시소', 'Up and down on the seesaw'),
      music: songs.stroll,
      shots: () => [
        [playground + seesaw(-10, 'wave') + standing(friend('fennic'), 720, 556, 1, 'wave'),
          lang('낙엽이 지는 날, 놀이터에 모였어요.', 'It is a fine autumn day in the playground.')],
        [playground + seesaw(-10, 'sad'), lang('어? 시소가 올라가지 않아!', 'Oh! The seesaw won\'t go up!'), 'mirel'],
        [playground + seesaw(-10, 'wave') + rows([['dabu', 330], ['fennic', 430], ['sisel', 530], ['gavi', 630], ['nemt', 740], ['kukku', 856]], (who, x) =>
          standing(friend(who), x, 560, sizes[who] * 0.95, 'cheer', 0.02)),
          lang('우리가 같이 타 줄게!', 'We\'ll ride with you!'), 'dabu'],
      ],
      ending: [
        playground + stand + place(plank, 449, 319) + pivot + place(train, 830, 440, { size: 0.5 }) +
          rows([['hulm', 170], ['mirel', 300], ['fennic', 620]], (who, x) => standing(friend(who), x, 450, 0.95, 'cheer', 0.02)),
        lang('무게도 재고 길이도 쟀어요!', 'Now we know how heavy and how long things are!'),
      ],
      stages: [lang('친구들을 시소에 태워서 양쪽을 똑같이 맞춰 주세요!', 'Put friends on the seesaw, until it is level!')],
      hints: {
        tooltip1: lang('친구들을 태워서 양쪽 높이를 맞춰요!', 'Make the seesaw level!'),
        ...filesOf(sets(lang), ({ asks }, i) => ({ [`tooltip2_${i}`]: asks })),
      },
    }),
    ...filesOf(sets(lang), ({ asks, tells }, i) => ({ [`narr_2_${i + 1}.mp3`]: voice(`${asks} ${tells}`) })),
    ...filesOf(lang('하나 둘 셋 넷 다섯 여섯', 'One Two Three Four Five Six').split(' '), (number, i) =>
      ({ [`snd_${i + 1}.mp3`]: voice(`${number}!`, 'fennic') })),
    ...filesOf(Object.keys(sizes), (who, i) => ({ [`seesaw_${who}.json`]: skeleton(rider(who), [i < 2 ? 'stand' : 'wave', 'cheer'], { size: sizes[who] }) })),
    'seesaw_bg.jpg': screen(playground),
    'length_bg.jpg': screen(sandpit, toyTray),
    'length_d.json': skeleton(friend('fennic'), ['stand', once('hop')], { size: 1.15, middle: (430 - 278) / 1.15 }),
    'data_item.plist': sheet({
      'seesaw_a_1.png': cutOut(stand, [449, H - 344]),
      'seesaw_a_2.png': pivoted(plank),
      'seesaw_a_3.png': cutOut(pivot, [449, H - 369]),
      ...filesOf(Object.keys(sizes).slice(2), who => ({
        [`shadow_${who}.png`]: picture(160, 28, shadow(80, 13, 66 * sizes[who])),
        [`seesaw_${who}_full.png`]: empty(2, Math.round(-bounds(posed(friend(who))).top * sizes[who])),   // only its height is read
      })),
      ...filesOf(sets(lang), (set, i) => ({
        [`length_${'abc'[i]}_1.png`]: pivoted(swollen(set.unit, 2, '#ffffff') + set.unit, { size: [160, 100] }),
        [`length_${'abc'[i]}_2.png`]: pivoted(print(set.unit)),
        [`length_${'abc'[i]}_3.png`]: cutOut(onRim(set), [set.at[0], H - set.at[1]]),
      })),
    }),
  }),
}
