// Hide and seek through a spyglass: in the wood, on the beach and in the snow.
import {
  around, bead, block, both, box, bush, chest, child, cutOut, disc, down, effect, egg, face, faceOf, filesOf, fir, flag, foliage, friend,
  gold, hill, holding, icon, lawn, mountain, mushroom, narrated, oval, palm, picture, pierced, place, posy, rock, rod, rounded, rows,
  scattered, sea, several, shade, shadow, shape, sheet, skeleton, skies, sky, slab, snowman, solid, spot, standing, star, stroke,
  together, trail, tree, voice, white, without, wood,
} from '../../../kit.mjs'
import { friendCard, itsMe } from './riddles.mjs'

const hiders = { a: 'mirel', b: 'fennic', c: 'dabu', d: 'gavi', e: 'nemt', f: 'sisel' }
const [bark, sand, snow, ice] = ['#b9835a', '#f2c879', '#f7fbff', '#a9d3f5']

const oak = shadow(330, 346, 90) +
  solid('M278 348Q300 320 296 130H372Q366 320 396 348Q336 362 278 348Z', bark, stroke('M318 320V270M352 300V250M316 200V170', shade(bark), 5),
    oval(336, 222, 15, 21, shade(bark, 0.9))) + place(foliage([[-32, 4, 19], [34, 4, 20], [-14, -14, 22], [16, -14, 22], [0, 4, 20]], '#5cc24f'),
      335, 92, { size: 2.5 })
const stump = shadow(745, 372, 100) + solid('M650 372Q680 350 678 290H812Q810 350 838 372Q744 392 650 372Z', bark,
  stroke('M706 320V356M748 326V366M788 316V350', shade(bark), 5)) + solid(egg(745, 290, 67, 20), '#f5d9ac',
    rows([44, 22], r => oval(745, 290, r, r * 0.28, 'none', { line: wood, width: 3 }))) + icon('snail', 716, 266, 50) + mushroom(664, 380, 1.2)
const thicket = rows([[90, 496, 2], [266, 502, 2], [176, 560, 2.8]], (x, y, size, i) =>
  bush(x, y, size, { leaves: i < 2 ? '#45ab6b' : '#5cc24f', dots: '#ff8fa8' }))
const toadstool = shadow(920, 540, 70) + solid('M890 440H946Q950 500 960 534Q918 550 876 534Q888 500 890 440Z', '#fff3dc') +
  solid('M812 456Q830 356 918 356T1022 456Q918 484 812 456Z', '#ff6b6b',
    rows([[866, 420, 17], [922, 388, 14], [968, 428, 19], [918, 446, 10]], (x, y, r) => disc(x, y, r, white)))

const tent = shadow(820, 492, 170) + solid(rounded(14, [810, 236], [1000, 330], [990, 492], [660, 492], [650, 330]), '#ff8f8f',
  rows([690, 770, 850, 930], x => shape(`M810 230L${x} 330V500h40V330Z`, white)), stroke('M650 330H1000', '#e8607a', 8)) +
  shape('M724 492Q730 320 796 312Q862 320 868 492Z', '#9a4f72') + place(flag(gold, 40), 810, 244)
const sandcastle = shadow(716, 520, 84) + solid(slab(682, 412, 742, 510, 8), sand) + place(flag('#55b4f2', 36), 712, 412) +
  both(s => solid(rounded(5, [712 + s * 52 - 20, 452], [712 + s * 52 + 20, 452], [712 + s * 52 + 26, 520], [712 + s * 52 - 26, 520]), sand) +
    several(3, i => block(691 + s * 52 + i * 15, 440, 12, 16, 3, sand))) +
  solid(slab(684, 474, 740, 522, 4), sand, shape('M698 524V504a14 14 0 0 1 28 0V524Z', shade(sand, 0.9))) + star(712, 442, 10, '#ff8f8f')
const boat = shadow(300, 372, 120) + rod('M232 300L176 250', wood, 8) + solid('M166 284Q296 312 424 280Q414 372 350 374H240Q180 372 166 284Z',
  '#55b4f2', stroke('M160 290Q296 318 430 286', white, 22), stroke('M170 344Q296 360 420 340', shade('#55b4f2'), 3)) +
  icon('ring-buoy', 350, 338, 54)
const treasure = chest(176, 502, 122, '#c9784a') + icon('crab', 268, 488, 64)

const igloo = shadow(868, 486, 150) + solid('M722 484Q722 304 868 304T1014 484Q868 500 722 484Z', snow,
  stroke('M720 430Q868 450 1016 430M740 372Q868 392 996 372M830 310L820 380M906 310L916 380M776 380L766 436M868 384V440M960 380L970 436', ice, 4)) +
  solid('M856 496Q856 402 912 402T968 496Z', snow) + shape('M878 496Q878 426 912 426T946 496Z', '#6f8fcf')
const snowy = standing(without(snowman({ hat: '#55b4f2' }), 'armR'), 686, 562, 0.92)
const snowWall = shadow(440, 326, 110) + rows([[340, 288], [392, 288], [444, 288], [496, 288], [364, 254], [416, 254], [468, 254], [460, 220]],
  (x, y) => solid(slab(x, y, x + 52, y + 37, 10), '#dcefff')) + place(flag('#ff6b6b', 44), 488, 222)

// Each place, and what stands in it to hide behind: [where the game puts it, its drawing].
const places = [
  [sky(1024, 300, skies.morning) + hill(1024, 614, 190, ['#b9e6cf', '#a9dfb9'], { swing: 16 }) +
    several(12, i => (i % 3 ? tree : fir)(20 + i * 90, 226 + i % 2 * 10, 1.5 + i * 7 % 5 * 0.12, i % 3 ? '#93d68f' : { leaves: '#7cc9a0' })) +
    hill(1024, 614, 236, ['#b5e57e', '#6cc24e'], { swing: 8 }) + trail([560, 240], [520, 614], 260, 60) +
    lawn(26, { y: 280, w: 1024, h: 320 }) +
    posy(430, 420, 1.4) + posy(690, 540, 1.7, 2) + mushroom(470, 330, 1.4) + mushroom(500, 342, 0.9) + icon('butterfly', 620, 170, 46) +
    rock(640, 440, 1.1),
    [[185, 479], thicket], [[319, 275], oak], [[915, 443], place(toadstool, 26, 6)], [[739, 303], stump]],

  [sea(1024, 614, { horizon: 130, shore: 216 }) + icon('spiral-shell', 520, 316, 60) + icon('bucket', 470, 520, 80) +
    rows([[560, 430], [80, 560], [900, 570]], (x, y) => star(x, y, 17, '#ff9f8a')),
    [[799, 418], tent], [[632, 165], palm(620, 280, 2.3) + rock(684, 296, 2) + rock(622, 298, 1.1)], [[729, 417], sandcastle],
    [[291, 332], boat],
    [[178, 442], treasure]],

  [sky(1024, 300, skies.evening) + rows([[170, 1.1], [620, 1.2], [900, 0.9]], (x, size) => mountain(x, 230, size, '#b4b8f0')) +
    hill(1024, 614, 222, ['#ffffff', '#cfe2fa'], { swing: 10 }) +
    rows([290, 590, 700, 760], (x, i) => fir(x, 246 + i % 2 * 14, 1, { snow: true })) +
    oval(420, 500, 160, 50, down('#a9d9fa', '#d5efff'), { line: white, width: 8 }) + stroke('M340 500l40 -18M440 516l60 -26', white, 4) +
    icon('sled', 540, 366, 90) + scattered(50, { y: 0, w: 1024, h: 614 }, (x, y) => disc(x, y, 4, white)),
    [[855, 401], igloo], [[689, 453], snowy], [[440, 263], snowWall], [[126, 354], fir(126, 500, 3, { snow: true })]],
]
const whole = ([back, ...things], ...behind) => back + behind.join('') + things.map(([, drawing]) => drawing).join('')

const ring = disc(0, 0, 99, 'none', { line: shade(gold, 0.7), width: 20 }) + disc(0, 0, 99, 'none', { line: gold, width: 13 }) +
  stroke('M-92 -36A99 99 0 0 1 -36 -92', '#fff3c0', 6) + around(8, bead(0, -99, 4, '#f5a94f'))
const spyglass = solid(slab(-20, -10, 30, 10, 5), gold) + solid(slab(22, -15, 76, 15, 6), '#f0587a') +
  solid(slab(70, -21, 116, 21, 7), gold) +
  solid(egg(116, 0, 8, 20), '#bfe8ff')
const seeker = holding(child('dino', face('happy')), place(spyglass, 0, 0, { turn: -24 }))
const peeking = together('stand', { hips: { turn: [0, -5, 0, 5, 0] } })
// All but a round opening lies in the dusk.
const spied = (x, y, r) => `<g opacity=".55">${pierced(`M-5 -5H1030V620H-5Z${egg(x, y, r)}`, '#2b2c6e')}</g>` +
  place(ring, x, y, { size: r / 92 })

export default {
  game: [4, 7],
  tile: box(0, 0, 118, 118, 0, '#4a4a9e') + disc(59, 59, 46, '#c9ecff') + standing(friend('fennic'), 59, 122, 0.36, 'wave') +
    bush(59, 112, 0.7) + pierced(`M-5 -5H125V125H-5Z${egg(59, 59, 46)}`, '#4a4a9e') + place(ring, 59, 59, { size: 0.48 }),
  files: lang => ({
    ...narrated({
      opText: lang('꼭꼭 숨어라! 망원경으로 친구를 찾아봐요.', 'Our friends are hiding.\nLet\'s look through the spyglass!'),
      edText: lang('숨은 친구들을 모두 찾았어요!', 'You found everybody!'),
      opVal: faceOf(310, 484, 1.15), edVal: faceOf(512, 440, 0.9),
    }),
    'title.mp3': voice(lang('망원경 숨바꼭질!', 'Spyglass hide and seek!')),
    'narr_main.mp3': voice(lang('동그라미를 움직여 봐요. 친구가 보이면 콕 눌러요!', 'Move the circle around. When you see a friend, tap!')),
    'snd_jump.mp3': effect('jump'),
    'card_0.mp3': effect('twinkle'),           // the friend says the name
    'op.jpg': picture(1024, 614, whole(places[0], standing(friend('fennic'), 790, 352, 0.8, 'wave')), spied(770, 252, 160),
      standing(seeker, 310, 484, 1.15, 'stand', 0)),
    'ed.jpg': picture(1024, 614, places[0][0], oak, rows(Object.values(hiders), (name, i) =>
      standing(friend(name), 100 + i * 118 + (i > 2) * 230, 428 + i % 2 * 14, 0.75, i % 2 ? 'cheer' : 'wave', 0)),
      standing(child('dino', face('happy')), 512, 440, 0.9, 'wave', 0)),
    ...filesOf(places, ([back], i) => ({ [`${i + 1}_back.jpg`]: picture(1024, 614, back) })),
    ...filesOf(Object.entries(hiders), ([letter, name]) => ({
      [`1_${letter}.json`]: skeleton(friend(name), [peeking, 'cheer'], { size: 0.62, middle: 130 }),
      [`${letter}_smile.mp3`]: voice(`${lang('까꿍!', 'Peekaboo!')} ${itsMe(lang, name)}`, name),
    })),
    'data_item.plist': sheet({
      ...filesOf(places, ([, ...things], i) => filesOf(things, ([at, drawing], j) =>
        ({ [`${i + 1}_${j + 1}.png`]: cutOut(drawing, spot(...at)) }))),
      '1_5.png': picture(311, 311, place(ring, 155.5, 155.5, { size: 1.4 })),
      '1_6.png': picture(70, 64, solid(rounded(7, [35, 2], [68, 38], [48, 38], [48, 58], [22, 58], [22, 38], [2, 38]), gold)),
      '1_7.png': picture(268, 268, disc(134, 134, 130, white)),
    }),
    'data_card.plist': sheet(filesOf(Object.entries(hiders), ([letter, name], i) =>
      ({ [`${letter}_card.png`]: friendCard(name, i, place(ring, 220, 217, { size: 1.65 })) }))),
  }),
}
