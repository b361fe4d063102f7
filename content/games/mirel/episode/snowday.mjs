// Nemt has stood in the snow until he rattles. Five warm dishes by the stove thaw him, and he goes out again, wrapped up, on the sledge.
import {
  bead, block, both, box, cloud, cutOut, disc, down, effect, egg, filesOf, fir, friend, glow, helping, hill, house, icon, morsel, oval,
  pivoted, place, posed, rod, rounded, rows, scattered, several, shade, shadow, sheet, skeleton, skies, sky, slab, snowman, solid, songs,
  standing, star, stroke, sun, together, voice, walls, withPart,
} from '../../../kit.mjs'
import { bird } from '../../../kit/cast/critters.mjs'
import { episode, H, jigsaw, screen, sketch, W } from './episode.parts.mjs'

const [coral, mint, yolk, blue, white, timber, snow] = ['#ff7f6e', '#52cdb4', '#ffcb3d', '#5cb8f0', '#ffffff', '#e8b57e', '#f4f9ff']
const [nemt, wobin] = [friend('nemt'), friend('wobin')]
const robin = (x, y, size) => place(posed(bird('#ff8a7a'), 'stand', 0.1), x, y - 70 * size, { size })

const scarf = solid(slab(14, -110, 38, -58, 6), coral, stroke('M12 -72h28M12 -86h28', white, 5)) + solid(slab(-44, -120, 44, -98, 11), coral)
const snowCap = solid('M-62 -196Q-66 -228 -30 -226Q0 -238 30 -226Q66 -228 62 -196Q52 -186 42 -200Q30 -186 16 -202Q0 -192 -14 -202Q-30 -184 -42 -200Q-52 -186 -62 -196Z', snow)
const frozen = withPart(nemt, 'snow', { on: 'head', shows: snowCap +
  both(s => solid(rounded(2, [s * 44 - 7, -116], [s * 44 + 7, -116], [s * 44, -88]), '#d3ecff')) })
const shiver = (x, y) => both(s => rows([0, 22], out =>
  stroke(`M${x + s * (136 + out)} ${y - 40 + out / 2}l${s * 8} 14l${s * -8} 14l${s * 8} 14l${s * -8} 14`, '#5c9ae0', 5)))

// ---- outside
const flakes = scattered(50, { y: 0, w: W, h: 520 }, (x, y, near) => disc(x, y, 5 * near, white))
const mate = (x, y, size) => standing(snowman({ scarf: mint, hat: coral }), x, y, size)
const winter = sky(W, 420, ['#8fbdf0', '#e2eeff']) + sun(300, 70, 34) + cloud(500, 70, 0.8) +
  hill(W, H, 320, ['#e6f1ff', '#d3e4fb'], { swing: 20 }) + house(330, 330, 1.15, { lit: true }) +
  fir(750, 370, 3, { snow: true }) + fir(90, 380, 2.4, { snow: true }) + fir(950, 390, 2, { snow: true }) +
  hill(W, H, 380, [white, '#dbe9fb'], { swing: 8 }) +
  flakes + mate(306, 580, 0.95) + robin(400, 436, 0.36) + shadow(760, 586, 44) + icon('bucket', 760, 548, 86)
const freezing = () => winter + standing(frozen, 560, 574, 1.75, 'sad') + shiver(560, 300)
const puzzle = jigsaw({ picture: 'puzzle_a.jpg', background: 'puzzle_bg.jpg' }, freezing(),
  sky(W, H, ['#a9cdf5', '#e2eeff']) + hill(W, H, 500, [white, '#dbe9fb'], { swing: 12 }) + fir(270, 540, 2.2, { snow: true }) + flakes,
  { frame: '#8fb8f0' })

// ---- by the stove
const stove = rod('M150 190V-20', '#9a8fc0', 40) + disc(150, 300, 190, glow('#ffe9a8')) + solid(slab(56, 180, 244, 420, 40, 10), '#8a7fb5') +
  solid(slab(84, 246, 216, 366, 50, 12), '#5d4a78') + disc(150, 320, 70, glow('#ffb347')) + icon('fire', 150, 308, 92) +
  rod('M112 354H188', '#b9835a', 14)
const frostyPane = block(730, 70, 220, 190, 22, white) + box(744, 84, 192, 158, 12, down('#8fbdf0', '#e2eeff')) +
  fir(800, 236, 1.1, { snow: true }) +
  mate(890, 238, 0.36) + box(744, 226, 192, 16, 8, white) +
  scattered(16, { x: 754, y: 92, w: 172, h: 120 }, (x, y) => disc(x, y, 3.5, white)) +
  stroke('M840 84V242', white, 8) + block(716, 252, 248, 18, 9, timber)
const kitchen = walls(W, H, 420, '#ffcfa3', { paper: 'bricks' }) + stove + frostyPane + stroke('M168 56Q280 96 386 50', white, 3) + bead(168, 56, 6, '#8a7fb5') +
  bead(386, 50, 6, timber) +
  icon('gloves', 250, 100, 64) + icon('socks', 326, 96, 64) +
  both(s => rod(`M${542 + s * 150} 460V236`, timber, 20) + bead(542 + s * 150, 222, 17, timber)) +
  solid(slab(398, 250, 686, 460, 60), '#f28f8f', rows([300, 356], y => both(s => bead(542 + s * 118, y, 6, '#ffd0c8'))))
const table = solid(rounded(44, [110, 384], [914, 384], [1030, 650], [-6, 650]), '#fff6e3',
  several(11, i => stroke(`M${132 + i * 76} 380L${12 + i * 100} 650`, '#8fd8c4', 26, 0.35)),
  rows([420, 484, 560], y => stroke(`M0 ${y}H${W}`, '#8fd8c4', 24, 0.35)))
const dishes = [   // as the game lays them: what, its plate, its place, and the letter of its bite
  ['soup', '#ffb3c7', [517, 543], 'c'], ['dumpling', blue, [831, 509], 'e'], ['sweetPotato', mint, [220, 499], 'b'],
  ['corn', '#c9b4ff', [622, 414], 'a'], ['fishCake', coral, [434, 422], 'd'],
]
const served = (name, rim, eaten) => oval(0, 42, 80, 22, shade(rim, 0.5)) + oval(0, 38, 80, 22, rim) + oval(0, 37, 64, 15, white) +
  place(helping(name, eaten), 0, 44, { size: name === 'soup' ? 0.92 : 1 })
const laid = table + dishes.map(([name, rim, at]) => place(served(name, rim, 0), ...at)).reverse().join('')
const hungry = together('hungry', { all: { shift: [0, 1.5, -1.5, 1.5, -1.5, 0, 0, 0, 0, 0, 0] } })

// ---- down the hill
const bobble = bead(0, -238, 11, white) + solid('M-36 -198Q-34 -234 0 -234T36 -198Z', mint) + solid(slab(-40, -206, 40, -190, 8), yolk)
const sledge = rod('M-186 58H150Q226 54 222 -10q-4 -26 -26 -20', yolk, 16) + rod('M-120 10V54M0 10V54M116 10V54', timber, 14) +
  solid('M-206 -104Q-172 -112 -168 -66Q-164 -34 -120 -34H110Q166 -36 170 -110Q172 -170 160 -190Q176 -224 206 -204Q226 -180 214 -100' +
    'Q204 30 120 30H-150Q-204 30 -206 -104Z', coral, stroke('M-186 -60Q-180 8 -130 8H116Q186 6 194 -120', '#ffe9bd', 6),
    rows([-100, -30, 40, 110], x => star(x, -13, 12, white))) + bead(186, -192, 13, yolk)
const balloons = rows([[412, 84, blue], [344, 104, yolk], [338, 186, '#ff9fc4']], (x, y, colour) =>
  stroke(`M${x} ${y}Q${x + 4} 300 384 376`, white, 3) + solid(egg(x, y, 36, 42), colour))
const riders = balloons + place(
  place(place(solid('M0 -14Q-30 -32 -58 -18T-118 -22L-112 10Q-84 24 -56 12T0 14Z', coral,
    stroke('M-102 -26l5 40M-84 -26l5 44', white, 6)), -24, -104, { turn: -8 }) +
    posed(friend('nemt', { sits: true, wears: { body: scarf } }), 'wave', 0.35), -112, -4, { size: 1.3 }) +
  place(posed(friend('wobin', { sits: true, wears: { head: bobble } }), 'wave', 0.2), 60, -4, { size: 1.35 }) + sledge, 570, 410, { turn: 8 })
const companions = robin(864, 186, 0.8) +
  place(solid(egg(0, -6, 72, 17), mint) + place(posed(friend('penguin', { sits: true }), 'cheer', 0), 0, -6, { size: 0.68 }), 222, 484, { turn: 8 })
const painting = sketch({ picture: 'sketch_a_2.png', cover: 'sketch_a_1.png' }, riders + companions, [547, 290], [840, 510])
const bough = rod('M1040 214Q920 186 816 192M950 198L990 160', '#b9835a', 14) + solid(egg(968, 192, 40, 9), white)
const slope = sky(W, H, skies.evening) + hill(W, H, 340, ['#e9defa', '#d3d4f5'], { swing: 24 }) + house(930, 400, 0.7, { lit: true }) +
  fir(60, 400, 2.4, { snow: true }) + fir(170, 390, 1.5, { snow: true }) + solid('M-20 370L1050 521V640H-20Z', '#e3eeff') +
  stroke('M0 412L390 466M0 432L380 486', '#bfd4f5', 6) + flakes + fir(990, 620, 2, { snow: true }) + bough

// ---- home again. The words stand on the bare snow.
const homecoming = sky(W, H, ['#6f7fd8', '#d9c4f5']) + scattered(14, { x: 120, y: 16, w: 880, h: 130, seed: 3 }, (x, y, near) =>
  star(x, y, 9 * near, '#fff3b0')) + hill(W, H, 300, ['#e9defa', '#d3d4f5'], { swing: 18 }) + fir(60, 370, 2.3, { snow: true }) +
  hill(W, H, 366, [white, '#dbe9fb'], { swing: 5 }) + house(880, 392, 1.25, { lit: true }) + flakes + mate(190, 424, 0.95) +
  robin(98, 280, 0.34) + standing(friend('nemt', { wears: { body: scarf } }), 430, 430, 1.3, 'wave') +
  standing(friend('wobin', { wears: { head: bobble } }), 650, 430, 1.25, 'wave') + shadow(122, 594, 96) + place(sledge, 118, 566, { size: 0.43 }) +
  standing(friend('penguin'), 900, 596, 0.7, 'cheer', 0)

export default {
  game: [6, 21],
  tile: place(posed(frozen, 'hungry'), 59, 122, { size: 0.44 }) + place(helping('soup'), 59, 112, { size: 0.46 }),
  files: lang => ({
    ...episode({
      title: lang('꽁꽁 언 넴트', 'Nemt is cold'),
      music: songs.stroll,
      shots: () => [
        [winter + standing(nemt, 560, 560, 1.6, 'cheer'), lang('눈이다! 하루 종일 밖에서 놀 거야!', 'Snow! I\'ll play outside all day!'), 'nemt'],
        [freezing(), lang('너무 오래 놀았나 봐요. 꽁꽁 얼었어요.', 'But all day is too long. Nemt is freezing.')],
        [kitchen + standing(wobin, 542, 440, 1.9, 'wave') + laid, lang('어서 들어와! 따뜻한 간식이 있어!', 'Come inside! I\'ve made something warm!'), 'wobin'],
      ],
      stages: [
        lang('눈 속에 누가 있을까요? 퍼즐을 맞춰 보세요!', 'Who is out in the snow? Put the puzzle together!'),
        lang('따뜻한 음식을 끌어다 입에 쏙 넣어 주세요!', 'Drag the warm food to his mouth!'),
        lang('이제 따뜻해요! 쓱쓱 문질러서 썰매를 태워 주세요.', 'Warm again! Rub the picture, for a ride on the sledge.'),
      ],
      ending: [homecoming, lang('배도 든든, 몸도 따끈따끈해요!', 'Now Nemt is warm from top to toe!')],
    }),
    ...puzzle.files, ...painting.frames,
    'back.jpg': screen(kitchen),
    'sketch_bg.jpg': screen(slope),
    'nemt_eat.json': skeleton(nemt, [hungry, 'eat', 'wave'], { size: 1.8, middle: -nemt.mouth[1] }),
    'snd_cold.mp3': voice(lang('으으, 추워! 너무 추워!', 'Brr! I\'m so cold!'), 'nemt'),
    'snd_eat.mp3': effect('munch'),
    'snd_good.mp3': voice(lang('아, 따뜻하고 맛있다!', 'Mmm, nice and warm!'), 'nemt'),
    'data_item.plist': sheet({
      'table.png': cutOut(table, [512, H - 495]),
      ...filesOf(dishes, ([name, rim, , letter], i) => ({
        ...filesOf([0, 1, 2, 3], eaten => ({ [`${i + 1}_${eaten + 1}.png`]: pivoted(served(name, rim, eaten), { size: [168, 136] }) })),
        [`${letter}.png`]: pivoted(place(morsel(name), 0, 0, { size: 1.3 })),
      })),
    }),
  }),
}
