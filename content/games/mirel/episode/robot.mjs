// Nemt is the only robot in the garden, until Fennic helps to build another. Its first day is a birthday, and wants a cake.
import {
  alive, around, balloon, bead, block, both, box, bunting, disc, down, egg, friend, heart, icon, jar, lighter, once, oval, place, posed,
  rod, rounded, rows, several, shadow, sheet, shelf, skeleton, slab, solid, songs, standing, starOutline, stroke, walls,
} from '../../../kit.mjs'
import { H, W, episode, screen, sketch, stickers } from './episode.parts.mjs'

const [coral, mint, yolk, violet, steel, cream] = ['#ff7f6e', '#52cdb4', '#ffcb3d', '#a583f0', '#b9c3e6', '#fff6e3']
const floor = 476

// ---- the robot, as it stands in the workshop
const cog = (x, y, r, colour) => place(around(8, box(-r * 0.2, -r * 1.24, r * 0.4, r * 0.5, r * 0.12, colour)) +
  disc(0, 0, r * 0.7, 'none', { line: colour, width: r * 0.6 }), x, y)
const head = rod('M510 90V58', steel, 9) + bead(510, 50, 15, yolk) + both(s => solid(egg(510 + s * 102, 156, 20, 32), yolk)) +
  block(480, 205, 60, 30, 10, steel) + solid(slab(412, 84, 608, 218, 54, 44), coral) + box(432, 106, 156, 94, 38, down('#ffffff', cream)) +
  posed(alive(disc(510, 150, 1, cream), { face: { at: [510, 142], size: 1.3, apart: 25 } }), 'stand', 0.1)
const body = solid(slab(422, 424, 602, floor, 26), '#7d76ac', several(4, i => bead(452 + i * 40, 450, 14, steel))) +
  solid(slab(412, 232, 612, 428, 56, 34), mint, box(412, 392, 200, 16, 0, lighter(mint, 0.5))) +
  disc(512, 306, 52, yolk) + disc(512, 306, 44, cream) + heart(512, 306, 28, '#ff6b8a') +
  rows([[472, coral], [512, yolk], [552, violet]], (x, colour) => bead(x, 376, 11, colour))
const hose = rod('M404 296C350 400 250 400 246 240', violet, 38) + bead(402, 294, 29, yolk) +
  rows([[369, 340], [327, 358], [286, 346], [260, 314], [249, 274]], (x, y) => disc(x, y, 6, cream))
const lever = rod('M620 296L722 368L772 242', '#5cb8f0', 36) + bead(622, 294, 29, yolk) + bead(722, 366, 27, coral) + cog(722, 366, 10, cream)
const mitten = (x, s, colour) => solid(egg(x + s * 30, 192, 15, 19), colour) + solid(egg(x, 190, 34, 36), colour) + block(x - 28, 216, 56, 24, 10, cream)
const pinwheel = rod('M240 190L222 112', '#e8b57e', 9) + place(around(4, i => solid('M0 0Q-4 -44 26 -54Q44 -16 0 0Z', [coral, mint, yolk, '#5cb8f0'][i])) +
  bead(0, 0, 8, cream), 222, 108) + mitten(244, 1, '#ff9fc4')
const sunflower = rod('M778 190L796 112', '#58b34a', 9) + place(around(10, solid(egg(0, -32, 12, 18), yolk)) + bead(0, 0, 21, '#c08055'), 797, 106) +
  mitten(774, -1, '#ffa64d')

const parts = stickers({ piece: 'sticker_a_{}.png', picture: 'sticker_f_{}.png', outline: 'sticker_b_{}.png' }, {
  1: [pinwheel, [231, 165]], 2: [body, [512, 343]], 3: [hose, [338, 329]], 4: [lever, [680, 328]], 5: [sunflower, [787, 165]], 6: [head, [508, 144]],
}, { empty: '#8fb0dd' })
const robot = (x, y, size) => shadow(x, y, 110 * size) + place(place(parts.drawing, -512, -floor), x, y, { size })

// ---- Fennic's workshop: the plan hangs on the wall, as large as the robot
const plan = box(172, 28, 680, 392, 22, '#a9c4ea') + box(172, 22, 680, 392, 22, down('#dcecff', '#c8defa')) +
  several(16, i => stroke(`M${212 + i * 40} 30V406`, '#ffffff', 2, 0.5)) + several(9, i => stroke(`M180 ${58 + i * 40}H844`, '#ffffff', 2, 0.5)) +
  rows([[194, 44], [830, 44]], (x, y) => bead(x, y, 9, coral)) + cog(346, 92, 22, '#ffffff') + cog(384, 126, 14, '#ffffff') + cog(676, 110, 20, '#ffffff')
const workshop = walls(W, H, 436, '#ffe3bd', { paper: 'bricks' }) + plan +
  shelf(84, 150, { w: 140, on: jar(-34, 0, { colour: mint }) + icon('hammer-and-wrench', 28, -32, 62) }) +
  shelf(940, 190, { w: 140, on: icon('toolbox', -22, -32, 72) + jar(44, 0, { colour: violet, h: 40 }) }) +
  oval(512, floor, 170, 15, '#c99c6e', { see: 0.5 }) + icon('nut-and-bolt', 300, 462, 40) + icon('wrench', 716, 464, 52, { turn: 45 })
const crate = (x, y) => shadow(x, y, 130) + place(place(head, -510, -150), x + 36, y - 140, { size: 0.62, turn: 14 }) +
  place(place(pinwheel, -240, -190), x - 62, y - 116, { size: 0.8, turn: -14 }) +
  solid(slab(x - 120, y - 120, x + 120, y, 14), '#e8b57e', stroke(`M${x - 120} ${y - 80}h240m0 40h-240`, '#c9925c', 4)) + cog(x, y - 60, 28, cream)

// ---- the cake, with a cupcake at either end of its stand
const berry = (x, y) => solid(egg(x, y + 28, 34, 17), '#ffffff') + icon('strawberry', x, y - 4, 66)
const candle = (x, colour) => solid(slab(x - 11, 186, x + 11, 250, 6), colour, stroke(`M${x - 12} 210l24 -12m0 24l-24 12`, '#ffffff', 6)) +
  solid(`M${x} 146Q${x + 26} 180 ${x} 184Q${x - 26} 180 ${x} 146Z`, '#ffb52e')
const cupcake = (x, colour) => solid(rounded(8, [x - 40, 446], [x + 40, 446], [x + 30, 504], [x - 30, 504]), colour,
  several(4, i => stroke(`M${x - 24 + i * 16} 450v54`, lighter(colour, 0.5), 4))) + solid(egg(x, 434, 44, 25), '#ffc2d9') +
  solid(egg(x, 410, 29, 18), '#ffc2d9') + bead(x, 388, 12, '#f2505f')
const cake = solid('M440 520H584Q590 556 700 564Q724 586 690 590H334Q300 586 324 564Q434 556 440 520Z', violet) +
  solid(slab(204, 236, 820, 504, 44, 20), '#ffd98a', box(200, 352, 624, 26, 0, '#ff8fa8'), box(200, 452, 624, 56, 0, '#c98a5c'),
    several(7, i => i % 2 ? heart(266 + i * 82, 414, 19, coral) : cog(266 + i * 82, 414, 18, i % 4 ? violet : mint))) +
  solid(`M196 270Q196 226 244 226H780Q828 226 828 270V296${'q0 34 -31 34t-32 -26q-8 -16 -16 -8'.repeat(8)}Z`, '#ff9fc4',
    several(22, i => place(box(-9, -3, 18, 6, 3, [cream, mint, yolk, violet][i % 4]), 226 + i * 27, 268 + i * 7 % 3 * 13, { turn: i * 67 }))) +
  rows([238, 370, 654, 786], x => berry(x, 200)) + rows([[304, mint], [436, '#5cb8f0'], [588, violet], [720, mint]], candle) +
  solid(starOutline(512, 202, 60), yolk) +
  cupcake(166, mint) + cupcake(858, '#5cb8f0') + solid(slab(126, 498, 898, 528, 10, 20), violet)
const painting = sketch({ picture: 'color_a_2.png', cover: 'color_a_1.png' }, cake, [512, 368], [790, 460])

const party = skirting => walls(W, H, skirting, '#bfe6dc', { paper: 'dots' }) +
  bunting([-10, 10], [512, 20], 60, 1.4) + bunting([512, 20], [1034, 10], 60, 1.4) +
  rows([[50, 230, '#ffb3c7', 8], [112, 170, '#ffe08a', -40], [918, 190, '#c9b3ff', 37], [978, 256, '#ffc49b', -9]], (x, y, colour, aside) =>
    balloon(x, y, 44, colour, `Q${aside - 20} 90 ${aside} ${(500 - y) * 0.77}`))
const table = box(0, 470, W, H - 470, 0, down('#fff3d6', '#ffe3ad')) + several(13, i => stroke(`M${i * 84 + 8} 476L${i * 100 - 88} ${H}`, '#ffc9a3', 22, 0.4)) +
  shadow(60, 540, 50) + icon('wrapped-gift', 60, 498, 92) + shadow(966, 540, 50) + icon('wrapped-gift', 966, 498, 92, { flip: true }) + shadow(512, 590, 230)

const [fennic, nemt] = [friend('fennic'), friend('nemt')]
const onlooker = (who, y) => skeleton(who, ['stand', once('cheer')], { size: 0.95, middle: (floor + 6 - y) / 0.95 })

export default {
  game: [6, 8],
  tile: place(place(head, -510, -130), 59, 54, { size: 0.42 }),
  files: lang => ({
    ...episode({
      title: lang('넴트의 새 친구', 'A friend for Nemt'),
      music: songs.tools,
      shots: () => [
        [workshop + standing(nemt, 512, 540, 1.7, 'sad'), lang('나도 로봇 친구가 있으면 좋겠어.', 'I wish I had a robot friend.'), 'nemt'],
        [workshop + crate(520, 540) + standing(fennic, 270, 545, 1.45, 'wave') + standing(nemt, 780, 545, 1.45, 'surprise'),
          lang('이것 봐! 상자에 부품이 가득해!', 'Look! A whole box of parts!'), 'fennic'],
        [workshop + standing(fennic, 340, 545, 1.6, 'cheer') + standing(nemt, 690, 545, 1.6, 'cheer'),
          lang('우리 함께 새 친구를 만들어 볼까요?', 'Shall we build a new friend together?')],
      ],
      stages: [
        lang('스티커를 끌어다 붙여서 로봇을 만들어 주세요!', 'Drag each sticker to its place, and build the robot!'),
        lang('오늘은 로봇의 생일이에요! 쓱쓱 문질러서 케이크를 색칠해 주세요.', 'Today is its birthday! Rub the cake to paint it.'),
      ],
      ending: [
        party(400) + robot(512, 444, 0.86) + standing(fennic, 130, 580, 1.05, 'wave') + standing(nemt, 894, 580, 1.05, 'wave') +
          shadow(512, 604, 66) + place(place(cake, -512, -590), 512, 604, { size: 0.24 }),
        lang('넴트에게 새 친구가 생겼어요!', 'Now Nemt has a new friend!'),
      ],
    }),
    'sticker_bg.jpg': screen(workshop),
    'color_bg.jpg': screen(party(470), table),
    'sticker_d.json': onlooker(fennic, 343),
    'sticker_e.json': onlooker(nemt, 365),
    'data_item.plist': sheet({ ...parts.frames, ...painting.frames }),
  }),
}
