// Fennic meets a thirsty camel. They cross the desert together, pitch their tent at an oasis, and watch the stars come out.
import {
  around, bead, beasts, block, both, disc, down, egg, flame, friend, glow, hill, mirrored, oval, place, posed, puffs, recoloured, reeds, rock,
  rod, rounded, rows, scattered, several, shade, shadow, shape, sheet, sky, slab, solid, songs, standing, stars, stroke, withPart,
} from '../../../kit.mjs'
import { desertRose } from '../../../kit/cast/critters.mjs'
import { H, W, episode, jigsaw, screen, stickers } from './episode.parts.mjs'
import { azure, coral, cream, faced, figure, mint, tallPalm, wood, yolk } from './faraway.parts.mjs'

const fennic = friend('fennic')
const saddle = solid(slab(-4, -156, 74, -100, 12), '#e8557a', stroke('M-10 -116l14 -12l14 12l14 -12l14 12l14 -12l14 12', yolk, 6)) +
  several(4, i => bead(6 + i * 19, -96, 6, mint))
// Darker than the sand it walks on, and shaggy.
const wool = solid(puffs([[-80, -254, 13], [-66, -264, 17], [-52, -254, 13]]), '#a8683c')
const camel = withPart(withPart(recoloured(beasts.camel, colour => shade(colour, 0.55)), 'saddle', { shows: saddle, under: 'head' }),
  'wool', { on: 'head', shows: wool })

// ---- on the way
const sun = around(10, solid(egg(0, -72, 13, 20), '#ff9f43')) + faced(solid(egg(0, 0, 58), '#ffd84d'), [0, -4])
const falcon = mirrored(solid('M14 -6Q60 -56 112 -34Q104 -12 86 -12Q84 6 64 2Q56 22 14 22Z', '#b9764a',
  stroke('M40 0Q66 -24 92 -28', cream, 6))) +
  solid(rounded(6, [0, 10], [20, 54], [-20, 54]), '#b9764a') + solid(egg(0, 14, 24, 28), '#d9995f') +
  faced(solid(egg(0, -16, 30, 27), cream), [0, -20], 0.58, { mouth: 0 }) + solid(rounded(3, [-8, -12], [8, -12], [0, 3]), '#ffb03d')
const tortoise = rows([-42, 30], x => solid(slab(x - 14, 16, x + 14, 50, 11), '#a5d66b')) +
  solid('M-66 28C-66 -62 56 -62 56 28Q-5 40 -66 28Z', '#4fb39a',
    rows([[-38, 4], [-5, -16], [28, 4], [-5, 20]], (x, y) => disc(x, y, 13, '#a8e8cf'))) +
  faced(solid(egg(66, -8, 31, 28), '#a5d66b'), [68, -13], 0.55)
const pyramid = (x, y, r) => solid(rounded(7, [x, y - r * 1.15], [x + r, y], [x - r, y]), '#ffcf7d',
  shape(`M${x} ${y - r * 1.2}L${x + r * 0.4} ${y}h${r}Z`, '#eda95a'),
  several(4, i => stroke(`M${x - r} ${y - r * 0.22 * (i + 1)}h${2 * r}`, '#d9924a', 3, 0.5)))
const pyramids = pyramid(704, 312, 66) + pyramid(612, 312, 112) + solid(slab(590, 276, 618, 310, 14, 2), '#a8683c')
const way = stickers({ piece: '1_sticker_{}_3.png', picture: '1_sticker_{}_2.png', outline: '1_sticker_{}_1.png' }, {
  a: [place(sun, 207, 117), [207, 117]],
  b: [figure(camel, 420, 478, 0.95, 'stand', { flip: true }) + figure(friend('fennic', { sits: true }), 378, 352, 0.66, 'wave'), [424, 363]],
  c: [pyramids, [627, 245], [130, 104]], d: [place(falcon, 606, 74, { turn: 6 }), [606, 74], [130, 104]],
  e: [place(posed(desertRose()), 852, 149, { size: 0.95 }), [852, 148]], f: [place(tortoise, 715, 410), [721, 410], [120, 104]],
}, { empty: '#dba06b' })

const ripples = scattered(18, { y: 380, w: W, h: 220 }, (x, y, near) =>
  stroke(`M${x} ${y}q${16 * near} -8 ${32 * near} 0t${32 * near} 0`, '#e8b06b', 3, 0.6))
const dunes = hill(W, H, 286, ['#ffe9c0', '#fbdca6'], { swing: 22, waves: 1.6, from: 0.4 })
const sand = hill(W, H, 372, ['#ffe0a0', '#f5bf78'], { swing: 18, waves: 1.1, from: 2.2 }) + ripples
const noon = sky(W, 340, ['#7fd0f5', '#d0f0f5', '#fff3d0'])
const mesa = shape('M752 350Q786 310 786 250Q786 232 806 232H904Q924 232 926 252Q930 310 976 356Z', down('#f0a078', '#f5c08c')) +
  stroke('M796 268h60M846 296h74M790 320h50', '#e08c68', 5)
const desert = noon + dunes + mesa + sand + rock(90, 450, 1.9, '#e8a880') + rock(150, 462, 1, '#e8a880') + rock(940, 466, 1.4, '#e8a880')
const open = noon + dunes + sand + place(sun, 826, 112, { size: 0.66 })

// ---- at the oasis
const tent = rod('M0 -150V-196', wood, 6) + solid(rounded(4, [2, -198], [48, -184], [2, -170]), yolk) +
  solid('M-112 0L-98 -88H98L112 0Q0 10 -112 0Z', cream, rows([-78, 78], x => stroke(`M${x} -90L${x * 1.14} 8`, mint, 22)),
    shape('M-46 8Q-20 -40 0 -88Q20 -40 46 8Z', '#8a5c9e')) +
  solid(`M-120 -86Q-40 -112 0 -162Q40 -112 120 -86${'q-20 26 -40 0'.repeat(6)}Z`, coral,
    stroke('M0 -160L-60 -70M0 -160L60 -70M0 -160V-70', cream, 15))
const moon = faced(solid(egg(0, 0, 66), '#fff3b8', disc(-36, -36, 11, '#f5dc8c'), disc(44, -22, 7, '#f5dc8c'), disc(26, 48, 9, '#f5dc8c')),
  [0, -2], 1.05)
const fire = disc(0, -30, 110, glow('#ffd98a'), { see: 0.6 }) + rod('M-40 4L40 -12M-40 -12L40 4', '#a8683c', 16) + flame(0, -6, 92)
const well = both(s => rod(`M${s * 54} -70V-190`, wood, 13)) + rod('M-54 -160H74v18', '#a8683c', 8) + stroke('M0 -160v34', cream, 4) +
  solid(rounded(5, [-22, -130], [22, -130], [16, -96], [-16, -96]), azure) +
  solid(`M-84 -186Q-30 -206 0 -246Q30 -206 84 -186${'q-21 20 -42 0'.repeat(4)}Z`, mint, stroke('M0 -244V-170', cream, 14)) +
  solid(slab(-68, -76, 68, 0, 4, 14), '#e8956b', stroke('M-68 -48H68M-68 -24H68M-24 -48v24M24 -48v24M0 -24V0M0 -72v24', '#ffd0a8', 3)) +
  solid(slab(-78, -88, 78, -66, 11), cream)
const [palm, pitched, risen] = [place(tallPalm('#ff9f43'), 150, 400), place(tent, 312, 428), place(moon, 509, 146)]
const camp = stickers({ piece: '2_sticker_{}_3.png', picture: '2_sticker_{}_2.png', outline: '2_sticker_{}_1.png' }, {
  a: [palm, [164, 242]], b: [pitched, [312, 335]], c: [risen, [509, 146]],
  d: [figure(camel, 706, 432, 0.92), [701, 316]], e: [place(well, 896, 384), [869, 257]],
}, { empty: '#b083b8' })
const pool = (x, y) => oval(x, y, 132, 46, '#a5d67c') + oval(x, y, 116, 36, down('#4fb9e8', '#9fe6f5')) +
  stroke(`M${x - 60} ${y}h34m30 14h44m-30 -28h30`, '#ffffff', 4, 0.7) +
  reeds(x - 96, y - 14) + reeds(x + 70, y - 26, 0.8)
const dusk = sky(W, 340, ['#8a7fe0', '#f5a8c4', '#ffdca8']) + stars(W, 130, 22) +
  hill(W, H, 286, ['#f0b8a8', '#f0c0a0'], { swing: 22, waves: 1.6, from: 2 }) +
  hill(W, H, 346, ['#ffd9a3', '#f0b47c'], { swing: 10, waves: 1.1 }) + ripples
const oasis = dusk + pool(524, 436) + rows([[150, 400, 50], [312, 430, 124]], shadow)
const bucket = solid(rounded(9, [-42, -66], [42, -66], [31, 0], [-31, 0]), azure, stroke('M-44 -22H44', cream, 6)) + block(-47, -74, 94, 15, 7, cream)
/** At the well, with its mouth in the bucket on the rim. */
const drinking = shadow(864, 440, 92) + place(well, 864, 440, { size: 1.2 }) + shadow(742, 446, 76) +
  figure(camel, 742, 446, 0.88, 'sleep', { flip: true }) + place(bucket, 800, 336, { size: 0.8 })
const night = sky(W, 380, ['#2b2c6e', '#5550a8', '#b080c4']) + stars(W, 290, 70) +
  hill(W, H, 286, ['#8f7acc', '#7a68bd'], { swing: 22, waves: 1.6, from: 0.4 }) +
  hill(W, H, 372, ['#b994d1', '#8f72bd'], { swing: 18, waves: 1.1, from: 2.2 })
const campfire = night + place(moon, 520, 104) + place(tallPalm('#ff9f43'), 290, 380, { size: 0.95 }) +
  place(tallPalm('#a8683c'), 750, 370, { flip: true, size: 0.9 }) +
  place(tent, 500, 400) + standing(camel, 696, 580, 0.98) + standing(fennic, 320, 586, 1.05, 'cheer') + place(fire, 500, 570, { size: 1.2 })
const puzzle = jigsaw({ picture: 'puzzle_b_1.jpg', background: 'puzzle_bg.jpg' }, campfire, night)

export default {
  game: [6, 19],
  tile: figure(camel, 62, 106, 0.37),
  files: lang => ({
    ...episode({
      title: lang('목마른 낙타', 'The thirsty camel'),
      music: songs.stroll,
      shots: () => [
        [open + pyramids + standing(fennic, 420, 545, 1.4, 'walk'), lang('페닉이 뜨거운 사막을 걷고 있어요.', 'Fennic is walking through the hot desert.')],
        [open + standing(fennic, 330, 545, 1.3, 'surprise') + standing(camel, 690, 545, 1.55, 'sad'),
          lang('저런, 낙타가 목이 마르대요.', 'Oh dear, this camel is very thirsty.')],
        [open + place(tallPalm('#ff9f43'), 850, 316, { size: 0.36 }) + standing(fennic, 330, 545, 1.3, 'point') + standing(camel, 660, 545, 1.55),
          lang('나랑 같이 물을 찾으러 가자!', 'Come with me, and we\'ll find water!'), 'fennic'],
      ],
      stages: [
        lang('사막을 건너가요! 스티커를 끌어다 붙여 주세요.', 'Off across the desert! Drag each sticker to its place.'),
        lang('오아시스를 찾았어요! 스티커를 붙여서 쉴 곳을 만들어 주세요.', 'An oasis! Drag the stickers, and set up camp.'),
        lang('별이 뜨는 밤이에요. 퍼즐 조각을 맞춰 주세요!', 'The stars are out. Put the puzzle together!'),
      ],
      ending: [
        oasis + palm + pitched + risen + standing(fennic, 110, 596, 0.9, 'wave') + drinking,
        lang('낙타가 시원한 물을 실컷 마셨어요!', 'The camel has had a long, cool drink!'),
      ],
    }),
    '1_sticker_bg.jpg': screen(desert, shadow(416, 478, 96), shadow(712, 460, 70)),
    '2_sticker_bg.jpg': screen(oasis, shadow(712, 432, 90), shadow(896, 384, 80)),
    ...puzzle.files,
    'data_item.plist': sheet({ ...way.frames, ...camp.frames }),
  }),
}
