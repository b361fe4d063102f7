// Deep in the jungle Gavi's caterpillar falls asleep, and wakes up as a butterfly. Everybody comes to see its first flight.
import {
  around, bead, beasts, both, box, disc, down, egg, foliage, friend, glow, heart, hill, leaf, oval, place, puffs, rock, rod, rows,
  several, shadow, shape, sheet, sky, slab, solid, songs, standing, stroke,
} from '../../../kit.mjs'
import { H, W, episode, jigsaw, screen, stickers } from './episode.parts.mjs'
import { azure, coral, cream, faced, fan, figure, mint, pink, violet, yolk } from './faraway.parts.mjs'

const [gavi, monkey] = [friend('gavi'), friend('monkey')]

// ---- the butterfly, as large as the screen
const upperWing = solid('M-44 268C-60 130 -170 40 -250 50C-320 62 -300 200 -236 246C-190 278 -100 282 -44 268Z', '#ff8a5c',
  shape('M-66 252C-84 150 -172 74 -240 80C-286 90 -270 188 -220 224C-180 252 -110 260 -66 252Z', '#ffc95c'), bead(-196, 150, 44, cream),
  bead(-196, 150, 27, azure), disc(-118, 218, 17, '#ff8a5c'),
  rows([[-268, 78], [-283, 124], [-270, 176], [-242, 224]], (x, y) => disc(x, y, 7, cream)))
const lowerWing = solid('M-46 298C-130 278 -250 290 -262 374C-270 450 -190 486 -132 452C-84 422 -58 360 -46 298Z', violet,
  shape('M-72 316C-140 304 -228 314 -238 376C-242 432 -186 454 -146 432C-108 408 -84 362 -72 316Z', pink), heart(-168, 374, 36, cream))
const [left, right] = [false, true].map(flip => wing => place(wing, 517, 0, { flip }))
const head = both(s => rod(`M${517 + s * 20} 150Q${517 + s * 22} 108 ${517 + s * 46} 96`, '#7a66c4', 7) + bead(517 + s * 48, 94, 13, pink)) +
  faced(solid(egg(517, 202, 68, 62), '#b5e86b'), [517, 198], 1.2)
const chest = solid(egg(518, 303, 48, 45), mint, heart(518, 304, 19, cream))
const tail = solid('M517 344C572 344 556 420 517 452C478 420 462 344 517 344Z', yolk,
  stroke('M470 374q47 16 94 0M470 406q47 16 94 0', '#ff8a5c', 12))
const wings = stickers({ piece: 'a_sticker_d_{}.png', picture: 'a_sticker_a_{}.png', outline: 'a_sticker_b_{}.png' }, {
  1: [left(upperWing), [365, 160]], 2: [right(upperWing), [671, 157]], 3: [head, [517, 195], [92, 104]],
  4: [left(lowerWing), [359, 375], [96, 104]], 5: [right(lowerWing), [665, 379], [90, 104]], 6: [chest, [518, 307], [90, 104]],
  7: [tail, [517, 383]],
}, { empty: '#6fb79a' })
const butterfly = (x, y, size, turn = 0) => place(place(wings.drawing, -517, -270), x, y, { size, turn })

const caterpillar = several(5, i => bead(150 - i * 44, -30 - i % 2 * 16, 32, i % 2 ? yolk : mint)) +
  place(place(head, -517, -202), -70, -66, { size: 0.85 })
const cocoon = rod('M0 -260V-110', '#5aa85c', 8) +
  solid('M0 -120C90 -100 90 70 0 130C-90 70 -90 -100 0 -120Z', '#ffe3a3',
    stroke('M-80 -70l160 -20M-80 30l160 24M-80 90l160 -30', '#f0c274', 8)) +
  both(s => stroke(`M${s * 26 - 12} -26q12 12 24 0`, '#8f5f42', 5) + oval(s * 42, -4, 10, 6, pink)) + stroke('M-8 0q8 8 16 0', '#8f5f42', 4)

// ---- its guests
const bird = (colour, wing, behind, beak) => behind + solid(egg(0, 14, 42, 50), colour, oval(0, 26, 25, 34, cream)) +
  solid(egg(40, 18, 14, 34), wing) + both(s => solid(egg(s * 15, 62, 11, 7), '#ffa64d')) +
  faced(solid(egg(0, -38, 44, 39), colour, both(s => disc(s * 18, -42, 18, cream))), [0, -42], 0.8, { mouth: 0 }) + beak
const feathers = (x, y, long, turns) =>
  rows(turns, (turn, i) => place(solid(egg(0, -long, 12, long), [azure, yolk, mint][i % 3]), x, y, { turn }))
// Their shapes must tell them apart: the parrot has a crest and waves a wing, the toucan is all beak.
const parrot = bird('#ff6b6b', azure,
  feathers(0, 44, 38, [158, 180, 202]) + feathers(0, -62, 25, [-32, 0, 32]) + feathers(-28, 14, 40, [-92, -70, -48]),
  solid('M-12 -32Q0 -42 12 -32Q12 -14 0 -6Q-12 -14 -12 -32Z', yolk))
const toucan = bird('#6f7fe0', mint, solid(slab(-16, 50, 16, 98, 4, 14), '#6f7fe0') + solid(egg(-40, 18, 14, 34), mint),
  solid('M-8 -30Q60 -66 92 -4Q40 -2 -6 -10Z', '#ffb03d', disc(92, -14, 24, coral)))
const rose = around(5, solid(egg(0, -34, 26, 29), '#ff7fa8', stroke('M0 -14V-38', '#ffbfd4', 6))) +
  faced(solid(egg(0, 0, 27), '#ffe680'), [0, -4], 0.48)
const lily = rows([-24, 0, 24], x => rod(`M0 0L${x} -56`, '#ffe680', 5) + bead(x, -60, 8, yolk)) +
  faced(solid('M-56 -44Q-30 -44 -22 -24Q-12 -44 0 -46Q12 -44 22 -24Q30 -44 56 -44Q42 -20 42 10C42 62 -42 62 -42 10Q-42 -20 -56 -44Z', '#c4a3ff'),
    [0, 4], 0.6)
const guests = stickers({ piece: 'b_sticker_d_{}.png', picture: 'b_sticker_b_{}.png', outline: 'b_sticker_c_{}.png' }, {
  1: [place(lily, 958, 273), [958, 273], [96, 104]], 2: [place(rose, 74, 275), [74, 275], [96, 104]],
  3: [figure(beasts.tiger, 306, 462, 0.9), [336, 338]], 4: [figure(monkey, 756, 310, 0.85, 'wave'), [741, 210]],
  5: [place(parrot, 452, 190), [452, 197]], 6: [place(toucan, 576, 190), [591, 195]],
}, { empty: '#6fb79a' })

// ---- the jungle
const vine = (x, long) => stroke(`M${x} 0q-16 ${long / 4} 0 ${long / 2}t0 ${long / 2}`, '#5aa85c', 5) +
  several(Math.floor(long / 34), i => leaf(x, 34 + i * 34, 30, i % 2 ? 120 : -120, '#6cc46a'))
const canopy = foliage(Array.from({ length: 12 }, (_, i) => [i * 94, -22 + i * 5 % 3 * 10, 62]), '#5cbf74')
const depths = sky(W, H, ['#bdeecf', '#eefad2', '#d6f2c0']) +
  rows([[130, 34], [280, 22], [430, 16], [640, 24], [790, 18], [900, 38]], (x, w) =>
    shape(`M${x - w} 440Q${x} 220 ${x - w / 2} 0h${w * 1.4}Q${x + w} 220 ${x + w * 1.8} 440Z`, '#b4e2c0')) +
  shape(puffs(Array.from({ length: 11 }, (_, i) => [i * 104, 410 - i * 7 % 3 * 18, 74])), '#a3dcb0') +
  disc(517, 220, 330, glow('#fffde0'), { see: 0.7 })
const floor = hill(W, H, 424, ['#a5de7c', '#68bd62'], { swing: 8, waves: 1.5 })
const ferns = fan(10, 520, 1.5, '#45ab74', 20) + fan(1014, 520, 1.5, '#45ab74', -20) + fan(110, 630, 1.2, '#5cc27a') + fan(920, 630, 1.2, '#5cc27a')
const jungle = depths + floor + vine(60, 250) + vine(150, 150) + vine(880, 190) + vine(950, 290) + canopy + ferns
const bark = '#b9835a'
const tree = shape('M826 462Q864 420 858 240T850 0H922Q906 240 916 380Q922 440 960 462Q890 476 826 462Z', down('#a3704c', '#c9935f')) +
  stroke('M880 90v60M894 200v40M882 350v60', '#96643f', 4) + rod('M866 330Q760 312 690 316Q660 264 590 262H410', bark, 22) +
  fan(406, 262, 0.45, '#5cc27a', -90)
const clearing = depths + box(150, 0, 96, 330, 0, down('#a5e4f7', '#c9f1ff')) +
  stroke('M172 60v90M200 170v90M226 90v70', '#ffffff', 5, 0.7) + hill(W, H, 306, ['#b9e58f', '#68bd62'], { swing: 6, waves: 1.5 }) +
  oval(190, 322, 104, 20, '#8fdcf5') + shape(puffs([[154, 308, 18], [182, 302, 22], [214, 304, 20], [242, 310, 15]]), '#ffffff') +
  rock(104, 336, 1.3, '#a9c4c0') +
  shape('M150 614Q110 440 260 416T600 372Q700 366 800 376Q560 410 520 470T560 614Z', down('#f2e6b0', '#e8cf94')) + tree +
  rows([74, 958], x => stroke(`M${x} 280q-14 100 0 200`, '#4fa851', 10) + leaf(x - 6, 410, 70, -50, '#5cc27a') +
    leaf(x - 6, 420, 70, 50, '#5cc27a')) +
  vine(330, 150) + vine(680, 110) + canopy + fan(650, 468, 0.8, '#5cc27a') + fan(750, 478, 0.6, '#45ab74') + fan(30, 560, 1.2, '#45ab74', 20) +
  fan(1000, 560, 1.2, '#45ab74', -20) + shadow(312, 460, 100)

const flowering = (x, y, size, bloom) => stroke(`M${x} ${y}q-12 80 0 ${480 - y}`, '#4fa851', 9) + fan(x, 484, 0.6, '#5cc27a') +
  place(bloom, x, y, { size })
const firstFlight = jungle + flowering(270, 300, 0.9, rose) + flowering(760, 310, 0.85, lily) + butterfly(520, 200, 0.66, 8) +
  stroke('M222 20C214 210 360 200 346 20', '#5aa85c', 7) + place(parrot, 284, 118, { size: 0.66 }) +
  standing(gavi, 512, 596, 1, 'cheer') + standing(monkey, 720, 596, 0.85, 'wave') +
  figure(beasts.tiger, 310, 596, 0.75, 'stand', { flip: true })
const puzzle = jigsaw({ picture: 'puzzle_b_1.jpg', background: 'puzzle_bg.jpg' }, firstFlight, jungle)

export default {
  game: [6, 16],
  tile: butterfly(59, 59, 0.17),
  files: lang => ({
    ...episode({
      title: lang('정글의 나비', 'The jungle butterfly'),
      music: songs.meadow,
      shots: () => [
        [jungle + leaf(440, 500, 360, 86, '#5cc27a') + place(caterpillar, 630, 500) + standing(gavi, 300, 545, 1.5, 'wave'),
          lang('가비는 정글에서 애벌레 친구를 만났어요.', 'In the jungle, Gavi met a little caterpillar.')],
        [jungle + place(cocoon, 620, 290) + standing(gavi, 350, 545, 1.5, 'sleep'),
          lang('애벌레는 오래오래 잠을 잤어요.', 'It slept for a long, long time.')],
        [jungle + disc(620, 290, 240, glow('#fff3a8')) + place(cocoon, 620, 290, { turn: 6 }) + standing(gavi, 350, 545, 1.5, 'surprise'),
          lang('어, 움직인다! 누가 나올까?', 'Look, it moves! Who will come out?'), 'gavi'],
      ],
      stages: [
        lang('나비가 되었어요! 스티커를 끌어다 나비를 완성해 주세요.', 'It is a butterfly! Drag each sticker to its place.'),
        lang('정글 친구들이 구경하러 왔어요. 제자리에 붙여 주세요!', 'The jungle friends have come to watch. Drag them to their places!'),
      ],
      ending: [
        jungle + flowering(90, 330, 0.9, rose) + flowering(950, 330, 0.9, lily) + butterfly(520, 236, 0.8, -6) +
          standing(gavi, 210, 596, 1, 'cheer') + standing(monkey, 830, 596, 0.95, 'cheer'),
        lang('나비가 훨훨 날아올랐어요!', 'Up, up flies the butterfly!'),
      ],
    }),
    'a_sticker_bg.jpg': screen(jungle),
    'b_sticker_bg.jpg': screen(clearing),
    ...puzzle.files,
    'data_item.plist': sheet({ ...wings.frames, ...guests.frames }),
  }),
}
