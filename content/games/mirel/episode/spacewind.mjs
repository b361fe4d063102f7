// A space wind blows the sky empty, and Nemt, on a little moon, can't find the way home until everything is back in its place.
import {
  around, bead, both, cloud, cutOut, disc, down, egg, friend, glow, lighter, oval, place, puffs, rounded, rows, shade, shadow, shape,
  sheet, sky, slab, solid, songs, standing, star, starOutline, stars, stroke, tree, twinkle,
} from '../../../kit.mjs'
import { H, W, episode, jigsaw, screen, stickers, tray } from './episode.parts.mjs'
import { azure, coral, cream, faced, figure, mint, pink, violet, yolk } from './faraway.parts.mjs'

const nemt = friend('nemt')

// ---- who lives in the sky, each around its middle
const sun = around(12, i => solid(rounded(16, [-27, -84], [0, i % 2 ? -134 : -150], [27, -84]), i % 2 ? '#ffb03d' : '#ff9448')) +
  faced(solid(egg(0, 0, 96), '#ffd84d'), [0, -6], 1.7)
const earth = faced(solid(egg(0, 0, 76), azure,
  shape(puffs([[-54, -46, 28], [-22, -62, 22], [-70, -12, 16], [62, -34, 22], [50, 58, 28], [18, 72, 20], [-58, 52, 18]]), '#86dc78')),
    [0, -2], 1.2)
const ring = half => stroke(`M-112 0A112 30 0 0 ${half} 112 0`, shade(yolk, 0.4), 19) +
  stroke(`M-112 -2A112 30 0 0 ${half} 112 -2`, '#ffe08a', 15)
const ringed = place(place(ring(1), 0, 16) + faced(solid(egg(0, 0, 68), pink,
  stroke('M-70 -44Q0 -30 70 -44M-70 58Q0 68 70 54', '#ffc9de', 12)), [0, -10]) +
  place(ring(0), 0, 16), 0, 0, { turn: -20, size: 0.88 })
const comet = rows([[violet, -104, -58], [mint, -84, 6], [pink, -124, -28]], (colour, x, y) =>
  solid(`M34 -20Q-20 ${y * 0.7 - 24} ${x} ${y}Q-30 ${y * 0.3 + 30} 30 34Z`, colour)) +
  faced(solid(starOutline(40, 10, 68), '#ffe680'), [40, 6], 0.75)
/** Lit from the right, where the sun is. */
const crescent = faced(solid('M-24 -76A78 78 0 1 1 -70 38A62 62 0 0 0 -24 -76Z', '#fff0b8', disc(36, -42, 9, '#f5d98a'), disc(-22, 60, 8, '#f5d98a')),
  [34, 8], 0.75, { apart: 19 })
const rocket = (aboard = '') => both(s => solid(rounded(12, [s * 30, 20], [s * 66, 72], [s * 66, 122], [s * 26, 92]), coral)) +
  solid(slab(-26, 86, 26, 112, 8), violet) +
  solid('M0 -124C58 -78 58 30 36 96H-36C-58 30 -58 -78 0 -124Z', cream, oval(0, -112, 70, 46, coral), stroke('M-60 58Q0 72 60 58', mint, 16)) +
  bead(0, -14, 34, yolk) + disc(0, -14, 27, down('#bfe9ff', '#6fb8f0')) + aboard + stroke('M-19 -24q4 -10 14 -12', '#ffffff', 3, 0.8)
const flame = solid('M-24 108Q-40 160 0 214Q40 160 24 108Z', '#ff9448', shape('M-12 108Q-20 146 0 176Q20 146 12 108Z', '#ffe680'))

const heavens = stickers({ piece: 'sticker_d_{}.png', picture: 'sticker_b_{}.png', outline: 'sticker_c_{}.png' },
  Object.fromEntries([[earth, [670, 392]], [comet, [512, 125]], [rocket(), [853, 302]], [ringed, [721, 164]], [crescent, [96, 186]],
    [sun, [336, 297]]]
    .map(([drawing, at], i) => [i + 1, [place(drawing, ...at), at]])), { empty: '#8078cc' })

// ---- space, and the little moon
const space = sky(W, H, ['#26286b', '#45409c', '#7a5cb8']) + oval(220, 470, 380, 190, glow('#e07ac8'), { see: 0.35 }) +
  oval(700, 120, 400, 200, glow('#5cb8f0'), { see: 0.3 }) + stars(W, H, 90, 5)
const orbits = rows([[250, 170], [400, 250], [560, 340]], (rx, ry) => oval(336, 297, rx, ry, 'none', { line: '#c9c0ff', width: 3, see: 0.2 }))
const crater = (x, y, r) => oval(x, y + 3, r, r * 0.36, '#efe9ff') + oval(x, y, r, r * 0.36, '#b3a6e0')
const littleMoon = (x, y, rx, ry) => oval(x, y + ry, rx, ry, down('#e6dfff', '#9a8cd6'), { line: '#f5f0ff', width: 4 }) +
  rows([[-0.45, 0.55, 0.13], [0.05, 0.5, 0.09], [0.4, 0.72, 0.15], [-0.15, 0.9, 0.11]], (dx, dy, r) => crater(x + dx * rx, y + dy * ry, r * rx))
const ground = littleMoon(512, 470, 640, 170)
const gusts = rows([[150, 150], [520, 90], [620, 330], [90, 360]], (x, y) =>
  stroke(`M${x} ${y}q90 26 190 0c50 -14 40 -70 4 -62c-24 6 -20 36 2 34M${x + 30} ${y + 30}q70 18 140 2`, '#d6f3ff', 7, 0.7))

const flight = space + place(crescent, 348, 130, { size: 0.66 }) + place(ringed, 700, 84, { size: 0.75 }) +
  place(sun, 330, 516, { size: 0.66 }) +
  place(earth, 704, 496, { size: 1.35 }) + place(comet, 296, 360, { size: 0.6 }) + star(520, 560, 20, yolk) +
  twinkle(520, 50, 20, lighter(mint, 0.4)) +
  place(flame + rocket(), 560, 330, { size: 1.25, turn: 100 }) + figure(nemt, 548, 290, 0.8, 'cheer', { turn: 8 })
const home = jigsaw({ picture: 'puzzle_b_1.jpg', background: 'puzzle_bg.jpg' }, flight, space + ground, { frame: '#c9b3ff' })
const land = solid('M270 432Q512 376 810 440Q850 480 770 494Q760 540 660 522Q590 570 500 530Q400 560 370 508Q230 500 270 432Z', '#86dc78') +
  tree(270, 452, 0.9) + tree(826, 466, 0.7)
const waiting = move => cutOut(standing(nemt, 958, 442, 0.72, move), [885, H - 303], { size: [320, 320] })

export default {
  game: [6, 9],
  tile: place(flame + rocket(), 66, 50, { size: 0.32, turn: 40 }) + star(26, 30, 9, yolk) + star(94, 90, 7, yolk),
  files: lang => ({
    ...episode({
      title: lang('넴트의 우주여행', 'Nemt in space'),
      music: songs.rainbow,
      shots: () => [
        [space + place(sun, 250, 190, { size: 0.8 }) + place(ringed, 780, 150) + ground + place(rocket(), 690, 380, { size: 1.2 }) +
          standing(nemt, 470, 545, 1.3, 'wave'), lang('넴트가 작은 달에 놀러 왔어요.', 'Nemt has come to visit a little moon.')],
        [space + gusts + place(sun, 850, 150, { size: 0.5, turn: 50 }) + place(earth, 640, 200, { size: 0.7, turn: 120 }) +
          place(rocket(), 830, 370, { size: 0.7, turn: 70 }) + ground + standing(nemt, 400, 545, 1.3, 'surprise'),
          lang('그런데 우주 바람이 모두 날려 버렸어요!', 'But a space wind blows everything away!')],
        [space + ground + standing(nemt, 512, 550, 1.6, 'sad'), lang('우리 집이 어디지? 나 좀 도와줘!', 'Where is my home? Please help me!'), 'nemt'],
      ],
      stages: [
        lang('해와 달과 로켓을 끌어다 제자리에 붙여 주세요!', 'Drag the sun, the planets and the rocket back to their places!'),
        lang('이제 집으로 출발! 퍼즐 조각을 맞춰 주세요.', 'Time to fly home! Put the puzzle together.'),
      ],
      ending: [
        space + place(sun, 210, 164, { size: 0.72 }) + place(ringed, 850, 130, { size: 0.8 }) + place(comet, 590, 80, { size: 0.7 }) +
          oval(512, 640, 660, 240, down('#8fd6ff', '#3f9be6'), { line: '#d6f3ff', width: 8 }) + land + cloud(170, 540, 0.8) +
            cloud(870, 560, 0.9) +
          shadow(740, 440, 70) + place(rocket(), 740, 318) +
          standing(friend('fennic'), 390, 440, 0.95, 'wave') + standing(nemt, 560, 436, 1.05, 'cheer'),
        lang('넴트가 무사히 집에 돌아왔어요!', 'Nemt is safely home again!'),
      ],
    }),
    'sticker_bg.jpg': screen(space, orbits, littleMoon(900, 402, 212, 140), shadow(853, 426, 64), tray(120, '#8f86e0', '#c9b3ff')),
    ...home.files,
    'data_item.plist': sheet({ ...heavens.frames, 'sticker_a_1.png': waiting('stand'), 'sticker_a_2.png': waiting('cheer') }),
  }),
}
