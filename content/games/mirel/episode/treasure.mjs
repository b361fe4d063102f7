// A bottle brings Hulm a torn map. He mends it, paints his ship, asks the creatures of the reef for the way, and finds the treasure.
import {
  around, bead, block, both, box, cloud, disc, down, egg, friend, heart, hill, icon, lighter, oval, palm, place, posed, rock, rod, rounded, rows,
  scattered, sea, several, shadow, shape, sheet, sky, slab, solid, songs, standing, star, stroke, sun, twinkle,
} from '../../../kit.mjs'
import { crab as shoreCrab } from '../../../kit/cast/critters.mjs'
import { H, W, episode, hidden, jigsaw, screen, sketch, stickers } from './episode.parts.mjs'
import { azure, coral, cream, faced, figure, mint, pink, tallPalm, violet, wood, yolk } from './faraway.parts.mjs'

const hulm = friend('hulm')

// ---- the ship, as it lies on the beach
// The wind comes from behind: it fills the sails and blows the pennants towards the bow.
const sail = (left, top, right, bottom, colour, ...marks) => solid(
  `M${left} ${top}H${right - 24}Q${right + 12} ${(top + bottom) / 2} ${right - 6} ${bottom}Q${(left + right) / 2} ${bottom - 20} ${left} ${bottom}` +
  `Q${left + 16} ${(top + bottom) / 2} ${left} ${top}Z`, colour, ...marks) + rod(`M${left - 6} ${top}H${right - 16}`, wood, 10)
const pennant = (x, colour) => solid(`M${x} 30Q${x + 60} 26 ${x + 136} 48Q${x + 60} 64 ${x} 64Z`, colour)
const lookout = x => solid(slab(x - 34, 62, x + 34, 94, 6, 13), '#e8894f', box(x - 40, 72, 80, 6, 0, '#c96f3c')) + block(x - 38, 57, 76, 11, 5, yolk)
const ship = pennant(388, coral) + pennant(616, violet) +
  rows([388, 616], x => rod(`M${x} 36V460`, wood, 15) + bead(x, 34, 10, yolk) + lookout(x)) +
  sail(312, 100, 470, 196, yolk, heart(390, 144, 24, coral)) + sail(502, 100, 716, 196, mint, star(612, 144, 24, cream)) +
  sail(272, 210, 490, 392, cream, several(3, i => stroke(`M${316 + i * 66} 200q14 100 0 200`, coral, 32))) +
  sail(502, 210, 726, 392, azure, disc(616, 294, 58, cream), icon('anchor', 616, 294, 80)) +
  solid(rounded(8, [738, 206], [822, 384], [740, 388]), pink) + rod('M760 440L840 404', wood, 14) +
  solid('M226 396H356Q362 440 400 440H700Q740 436 752 404H812Q812 540 712 584H340Q232 540 226 396Z', '#e8894f',
    box(220, 530, 600, 60, 0, coral), stroke('M220 524H820', cream, 12), stroke('M250 430h60M740 470h44M262 490h40', '#c96f3c', 4)) +
  rod('M224 396H356Q362 440 400 440H700Q740 436 752 404H814', yolk, 14) +
  several(4, i => bead(386 + i * 94, 482, 24, yolk) + disc(386 + i * 94, 482, 16, down('#bfe9ff', azure)))
const shipAt = (x, y, size, turn = 0) => place(place(ship, -523, -584), x, y, { size, turn })
const painting = sketch({ picture: 'sketch_a_2.png', cover: 'sketch_a_1.png' }, ship, [523, 310], [660, 574])
const beach = sea(W, H, { horizon: 300, shore: 460 })
const paint = (x, y, colour) => shadow(x, y, 40) + solid(slab(x - 30, y - 56, x + 30, y, 4, 12), '#e6ecff', disc(x, y - 24, 13, colour)) +
  oval(x, y - 55, 30, 9, colour, { line: '#ffffff', width: 3 })

// ---- the creatures of the reef, each around its middle
const crab = place(posed(shoreCrab()), 0, 0, { size: 0.62 })
const octopus = both(s => rod(`M${s * 32} 2Q${s * 64} 16 ${s * 60} -12M${s * 30} 8Q${s * 62} 44 ${s * 72} 16M${s * 22} 16Q${s * 36} 64 ${s * 54} 50M${s * 8} 20Q${s * 6} 76 ${s * 22} 70`, violet, 14)) +
  faced(solid(egg(0, -20, 48, 46), violet, disc(24, -48, 7, pink), disc(6, -56, 4, pink)), [0, -16], 0.8)
const turtle = place(solid(egg(0, 0, 28, 11), '#a5e07a'), 16, 30, { turn: 120 }) +
  place(solid(egg(0, 0, 20, 9), '#a5e07a'), -44, 22, { turn: 150 }) +
  solid('M-54 18C-54 -52 40 -52 40 18Q-7 30 -54 18Z', '#d9995f', rows([[-30, 0], [-7, -18], [16, 0]], (x, y) => disc(x, y, 11, '#ffd98a'))) +
  faced(solid(egg(48, -10, 26, 24), '#a5e07a'), [49, -14], 0.46)
const seahorse = solid(egg(22, 0, 14, 16), coral) + rod('M4 14Q14 52 -8 48Q-18 42 -8 34', yolk, 11) +
  solid(egg(0, 2, 19, 26), yolk, stroke('M-20 0h16M-20 11h16', '#f0a030', 3)) +
  rod('M-12 -24L-34 -20', yolk, 12) + rows([[2, -50], [14, -46], [21, -36]], (x, y) => bead(x, y, 6, coral)) +
  faced(solid(egg(0, -30, 21, 19), yolk), [-2, -31], 0.5, { apart: 0, mouth: 0 })
const jellyfish = several(4, i => rod(`M${i * 16 - 24} 6q-10 12 0 22t0 20`, '#ffc9e3', 7)) +
  faced(solid(`M-42 8C-46 -58 46 -58 42 8${'q-10 12 -21 0'.repeat(4)}Z`, '#ff8fc4'), [0, -16], 0.56)
const puffer = solid(rounded(5, [28, 0], [58, -20], [58, 20]), coral) +
  around(12, solid(rounded(2, [-7, -30], [0, -47], [7, -30]), '#ff9f43')) +
  faced(solid(egg(0, 0, 36), '#ffc95c', oval(0, 32, 34, 18, cream)), [-3, -6], 0.56)

// ---- where they hide
const kelp = (x, y, tall, colour) => stroke(`M${x} ${y}q-24 ${-tall / 6} 0 ${-tall / 3}t0 ${-tall / 3}t0 ${-tall / 3}`, colour, 7) +
  several(Math.floor(tall / 28), i => place(oval(0, -20, 9, 22, lighter(colour, i % 2 * 0.15)), x, y - 20 - i * 28, { turn: i % 2 ? 44 : -44 }))
const branches = (x, y, size, colour) => place(rod('M0 0V-96M0 -24Q-44 -28 -42 -78M0 -40Q40 -44 38 -90M-38 -48Q-68 -50 -68 -68M26 -48Q62 -40 66 -64', colour, 17), x, y, { size })
const tubes = (x, y, colour) => rows([[-28, 66], [30, 52], [0, 96]], (dx, tall) => block(x + dx - 17, y - tall, 34, tall, 15, colour) +
  oval(x + dx, y - tall + 11, 11, 6, '#5a5aa8', { see: 0.4 }))
const shoal = (x, y) => rows([[0, 0], [46, -22], [54, 20], [100, 0]], (dx, dy) =>
  place(oval(0, 0, 16, 9, '#a8ecf5') + shape('M12 0L26 -9V9Z', '#a8ecf5') + disc(-8, -2, 2, '#3f8fc4'), x + dx, y + dy))
const reef = sky(W, H, ['#7fdff0', '#3fb0e0', '#3a8ad0']) +
  rows([140, 420, 720], x => shape(`M${x} 0h90l130 460h-190Z`, '#ffffff', { see: 0.09 })) +
  hill(W, H, 370, ['#3f97cf', '#3580bd'], { swing: 34, waves: 2.3 }) + shoal(330, 130) + shoal(770, 150) + shoal(440, 250) +
  kelp(250, 440, 330, '#4fc4b4') + kelp(590, 440, 300, '#4fc4b4') + kelp(860, 440, 240, '#4fc4b4') +
  hill(W, H, 436, ['#f7e6b8', '#e8c98c'], { swing: 10, waves: 2 }) + rock(970, 452, 4.4, '#9a9fdc') + rock(90, 456, 4, '#9a9fdc') +
  tubes(300, 452, '#8fe0c8') + branches(540, 462, 1.25, '#ffb3c7') + icon('anchor', 655, 420, 96, { turn: 20 }) +
  scattered(16, { y: 30, w: W, h: 300, seed: 4 }, (x, y, near) => disc(x, y, 7 * near, 'none', { line: '#ffffff', width: 2.5, see: 0.5 }))
const weeds = kelp(140, 470, 440, '#3fb88c') + kelp(40, 470, 170, '#62cf8f') + branches(752, 470, 1.6, '#ffb88c') + kelp(668, 450, 380, '#3fb88c') +
  branches(986, 400, 1.05, '#ff9fc4') + kelp(916, 470, 220, '#62cf8f') + rock(446, 478, 1.5, '#b4b0e6') + kelp(360, 476, 90, '#62cf8f')
const search = hidden({ picture: 'hidden_bg.jpg', icon: 'hidden_a_{}.png' }, reef, [
  [crab, [405, 438], { size: 0.75 }], [octopus, [956, 259], { size: 1.05 }], [turtle, [119, 260], { flip: true, size: 0.95 }],
  [seahorse, [746, 284], { size: 0.9 }], [jellyfish, [189, 66], { size: 0.94 }], [puffer, [625, 102], { size: 0.9 }],
], weeds)

// ---- the island
const chest = both(s => stroke(`M${s * 86} 16c${s * 32} 0 ${s * 32} 34 0 34`, '#e8a92e', 8) + bead(s * 64, 80, 12, yolk)) + bead(0, -112, 13, yolk) +
  solid('M-74 -6L-90 -60C-84 -126 84 -126 90 -60L74 -6Z', '#b9703f', shape('M-60 0L-73 -58C-66 -104 66 -104 73 -58L60 0Z', '#7a4a6e')) +
  rows([[-58, -14], [58, -14], [-30, -24], [32, -26], [0, -36], [-4, -10]], (x, y) => bead(x, y, 21, yolk)) +
  icon('crown', 2, -56, 62, { turn: -8 }) +
  icon('gem-stone', 52, -30, 40, { turn: 20 }) + solid(rounded(14, [-96, -8], [96, -8], [80, 78], [-80, 78]), '#d9854a',
    stroke('M-92 26h184M-92 54h184', '#b9703f', 3),
    stroke('M-60 -10v96M60 -10v96M-92 0h184', yolk, 16)) + bead(0, 22, 18, yolk) + heart(0, 22, 9, '#b9703f')
const finds = stickers({ piece: 'sticker_{}_3.png', picture: 'sticker_{}_2.png', outline: 'sticker_{}_1.png' }, {
  a: [place(tallPalm('#a8683c'), 300, 424, { size: 1.1 }), [308, 247]], b: [place(chest, 486, 372), [505, 371]],
  c: [figure(hulm, 694, 446, 0.95, 'wave'), [694, 330]], d: [place(octopus, 874, 344, { size: 1.15 }), [867, 346]],
}, { empty: '#c9a088' })
const waves = area => scattered(18, area, (x, y, near) =>
  stroke(`M${x} ${y}q${9 * near} 7 ${18 * near} 0q${9 * near} 7 ${18 * near} 0`, '#ffffff', 3, 0.6))
const island = sky(W, 300, ['#8fc4ff', '#ffd9c9', '#ffeab8']) + sun(800, 100, 38) + cloud(560, 90, 0.8) + cloud(110, 80, 0.7) + cloud(930, 190, 0.6) +
  box(0, 260, W, H - 260, 0, down('#4fb9f2', '#7fe0f0', '#a8f0ec')) + waves({ y: 280, w: W, h: 320 }) + shipAt(96, 310, 0.24) +
  oval(96, 310, 70, 6, '#d6f7ff') +
  oval(560, 456, 450, 116, '#e6fbff') + oval(560, 448, 426, 104, down('#fdeab8', '#f8d48e')) + rock(880, 440, 2.3, '#c4b8dc') +
  star(380, 466, 14, '#ff9a7d') +
  star(226, 452, 11, pink) + rows([[300, 424, 50], [505, 456, 104], [694, 446, 60]], shadow)

// ---- the map: something on each of its nine pieces
const route = '<g stroke-dasharray="4 20">' + stroke('M390 530Q640 590 650 420Q650 220 480 204Q400 150 620 160', '#f2505f', 8) + '</g>'
const isle = (x, y, rx) => oval(x, y, rx + 8, rx * 0.42 + 6, '#e6fbff') + oval(x, y, rx, rx * 0.42, down('#ffe9b0', '#f5cf85'))
const volcano = cloud(524, 246, 0.4) + solid(rounded(12, [486, 268], [534, 268], [578, 364], [442, 364]), '#b98fd1',
  shape('M470 260H550V300q-12 22 -22 0q-10 34 -22 0q-14 20 -36 -4Z', '#ff8a5c'))
const map = box(205, 0, H, H, 0, '#f5dca6') + box(227, 22, H - 44, H - 44, 40, down('#a8e6f0', '#7fd0ec'), { line: '#d9a866', width: 5 }) +
  waves({ x: 240, y: 50, w: 510, h: 510 }) + isle(690, 170, 106) + palm(746, 166, 1.35) + stroke('M642 146l50 44m0 -44l-50 44', '#f2505f', 16) +
  isle(510, 350, 92) + volcano + route +
  shipAt(330, 574, 0.32) + place(disc(0, 0, 54, cream, { line: wood, width: 6 }) + star(0, 0, 56, coral, {}, { points: 4, inner: 0.28 }) +
    bead(0, 0, 10, yolk), 316, 110) +
  place(octopus, 730, 500) + place(turtle, 310, 300) + place(puffer, 734, 320, { size: 0.9 }) + place(crab, 520, 500, { size: 0.9 }) +
  place(jellyfish, 510, 84, { size: 0.85 })
const puzzle = jigsaw({ picture: 'puzzle_a.jpg', background: 'puzzle_bg.jpg' }, map, beach)
const bottle = block(62, -15, 34, 30, 8, wood) +
  solid(rounded(26, [-80, -38], [30, -38], [46, -17, 6], [72, -17, 4], [72, 17, 4], [46, 17, 6], [30, 38], [-80, 38]), '#9fe8d6',
    box(-62, -16, 90, 32, 10, cream), box(-24, -17, 12, 34, 3, coral))

export default {
  game: [6, 12],
  tile: shipAt(59, 104, 0.165),
  files: lang => ({
    ...episode({
      title: lang('보물섬을 찾아서', 'The treasure island'),
      music: songs.friends,
      shots: () => [
        [beach + shadow(630, 548, 90) + place(bottle, 630, 506, { turn: -14 }) + standing(hulm, 380, 550, 1.5, 'surprise'),
          lang('파도에 병 하나가 떠밀려 왔어요.', 'The waves have brought Hulm a bottle.')],
        [beach + place(place(map, -512, -307), 660, 310, { size: 0.6, turn: 6 }) + standing(hulm, 340, 550, 1.5, 'cheer'),
          lang('우아, 보물 지도다!', 'Wow, it\'s a treasure map!'), 'hulm'],
        [beach + shadow(660, 540, 190) + shipAt(660, 540, 0.8) + standing(hulm, 280, 550, 1.2, 'wave'),
          lang('지도를 맞추고, 배를 칠하고, 바다 친구들에게 길을 물어봐요!', 'Mend the map, paint the ship, and ask the fish the way!')],
      ],
      ending: [
        island + finds.drawing + place(crab, 850, 486, { size: 0.8 }) + place(turtle, 130, 540) +
          rows([[430, 250], [590, 270], [520, 220]], (x, y) => twinkle(x, y, 16, '#fff3a8')),
        lang('드디어 보물을 찾았어요!', 'Hulm has found the treasure!'),
      ],
    }),
    'sketch_bg.jpg': screen(beach, shadow(526, 586, 240), paint(160, 590, coral), paint(880, 584, azure), paint(812, 602, yolk)),
    'sticker_bg.jpg': screen(island),
    ...puzzle.files,
    ...search.files,
    'data_item.plist': sheet({ ...painting.frames, ...search.frames, ...finds.frames }),
  }),
}
