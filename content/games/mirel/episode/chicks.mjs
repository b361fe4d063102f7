// Ten chicks: they leap out of Mirel's basket onto the roosts of the hen house, and then have cookies in the orchard.
import {
  again, alive, bead, blob, block, blossom, box, cloud, disc, down, effect, egg, filesOf, frame, friend, glow, greens, hill, icon, lawn,
  lighter, oval, picture, pivoted, place, posed, posy, rod, rounded, rows, scattered, several, shade, shape, sheet, skeleton, skies, sky,
  slab, solid, songs, stagecraft, standing, stroke, sun, together, tree, voice, white, windmill, withPart, wood, words,
} from '../../../kit.mjs'
import { cross, episode, H, screen, W } from './episode.parts.mjs'

const counts = [
  ['하나', '한', 'one'], ['둘', '두', 'two'], ['셋', '세', 'three'], ['넷', '네', 'four'], ['다섯', '다섯', 'five'],
  ['여섯', '여섯', 'six'], ['일곱', '일곱', 'seven'], ['여덟', '여덟', 'eight'], ['아홉', '아홉', 'nine'], ['열', '열', 'ten'],
]
const columns = [170, 345, 518, 673, 846], perches = [266, 430], aboveFeet = 57
const [straw, wicker, cloth] = ['#ffd970', '#e3a562', '#ff8590']

const cookie = r => solid(egg(0, 0, r), '#eeb468', rows([[-0.4, -0.3], [0.24, -0.5], [0.5, 0.1], [0, 0.04], [-0.46, 0.34], [0.12, 0.54]],
  (x, y, i) => disc(x * r, y * r, r * (0.11 + i % 2 * 0.03), '#8a5538')))

// ---- the chicks stand on the origin, 100 points tall. No two wear the same.
const tuft = colour => rows([-28, 0, 28], turn => place(solid(egg(0, -8, 5, 11), colour), 0, 2, { turn }))
const ribbon = colour => solid(rounded(5, [0, 0], [-24, -14], [-24, 12]), colour) + solid(rounded(5, [0, 0], [24, -14], [24, 12]), colour) +
  bead(0, 0, 6, colour)
const brood = [
  ['#ffdf4e', tuft('#ffc21f')],
  ['#ffe97a', place(ribbon('#ff6f9c'), 10, 0, { turn: 14 })],
  ['#ffc94a', solid('M-28 12Q-28 -18 0 -18T28 12L18 4L9 14L0 4L-9 14L-18 4Z', '#fffaf0')],
  ['#fff0a0', place(blossom(16, '#ff9fc0'), 18, 2)],
  ['#ffd83d', solid(blob(25, -16, 10, { belt: 6 }), '#55b4fa') + block(4, 2, 36, 9, 4, '#3d95e0', 2)],
  ['#ffbf66', solid(rounded(3, [-17, 6], [-21, -16], [-9, -7], [0, -20], [9, -7], [21, -16], [17, 6]), '#b58cf5')],
  ['#ffe45e', rod('M0 4V-8', '#5cc24f', 4) + rows([-1, 1], side =>
    place(solid(egg(side * 11, 0, 12, 6), '#6fd05c'), 0, -8, { turn: side * -24 }))],
  ['#fff3b8', solid(egg(0, 6, 36, 8), '#f0bd70') + solid(blob(19, -16, 8, { belt: 4 }), '#f0bd70', stroke('M-20 1H20', '#ff6b6b', 6))],
  ['#ffd24a', solid(blob(24, -14, 10, { belt: 6 }), '#ff6b6b') + block(-26, 2, 52, 10, 5, white, 2) + bead(0, -15, 6, white)],
  ['#ffe680', place(ribbon('#3fc9b0'), -10, 0, { turn: -14 })],
].map(([down, hat]) => {
  const wing = side => [place(solid(egg(0, 13, 10, 19), shade(down, 0.12)), side * 41, -50, { turn: side * -26 }), side * 41, -50]
  const leg = side => [rod(`M${side * 17} -14V-3m-9 4l9 -4l9 4m-9 -4v6`, '#ff8a2e', 7), side * 17, -14]
  const chick = alive({
    legL: leg(-1), legR: leg(1), armL: wing(-1), armR: wing(1),
    body: solid(blob(46, -92, -8, { belt: -44 }), down, oval(0, -16, 28, 17, lighter(down, 0.55))),
    hat: [place(hat, 0, -88), 0, -88],
  }, { face: { at: [0, -58], size: 0.78, mouth: 0 } })
  const cheeks = rows([-29, 29], x => oval(x, -44, 7, 5, '#ff9a8a', { see: 0.7 }))
  const beaked = withPart(chick, 'beak', { at: [0, -46], on: 'face',
    shows: cheeks + solid(rounded(4, [-10, -49], [10, -49], [0, -35]), '#ff9538') })
  return withPart(beaked, 'snack', { at: [0, -22], shows: { none: '', cookie: place(cookie(21), 4, -19) } })
})
const nibbling = together('eat', { snack: { look: ['cookie'], lift: again(3, 0, 5), turn: again(3, -6, 6) } })

// ---- the hen house
const hay = (x, y, size) => place(solid('M-90 0Q-84 -84 0 -88T90 0Z', straw,
  stroke('M-46 -48l-12 28M-8 -70l-2 30M36 -58l10 28M10 -26v18M62 -28l6 18', '#e8b64c', 4)), x, y, { size })
/** A nook with straw in it waits for each chick. */
const nook = (x, y) => solid(slab(x - 70, y - 116, x + 70, y, 66, 0), '#fff6e0') +
  shape(slab(x - 62, y - 108, x + 62, y, 60, 0), down('#6fb3c4', '#a5dbe0')) +
  solid(`M${x - 66} ${y + 8}q-4 -26 22 -22q14 -12 30 -4q14 -8 28 0q16 -8 30 4q26 -4 22 22Z`, '#fbe7ae',
    stroke(`M${x - 52} ${y}l12 -7M${x - 6} ${y - 5}l12 -5M${x + 38} ${y - 7}l12 6`, '#e8b64c', 3))
const henHouse = box(0, 0, W, 470, 0, down('#bfe3e6', '#dff3ee')) +
  several(12, i => stroke(`M${i * 88 + 28} 0V470`, '#a5d0d6', 3) + disc(i * 88 + 60, 90 + i * 137 % 330, 3, '#a5d0d6')) +
  disc(760, 60, 190, glow('#fff9dc')) + bead(760, 58, 46, white) + disc(760, 58, 36, down('#8fdcff', '#e2f7ff')) +
    stroke('M724 58h72M760 22v72', white, 5) +
  rows([[-30, false], [W + 30, true]], (x, flip) => place(rod('M0 170L170 -20', '#f0d2ac', 30), x, 0, { flip })) +
  frame(590, 58, { shows: icon('chicken', 0, 0, 52), colour: '#fff0c8' }) +
  box(0, 462, W, H - 462, 0, down('#f9e3b0', '#f0cd88')) + block(-10, 452, W + 20, 16, 4, '#f5d9ac') +
  scattered(46, { y: 480, w: W, h: 124 }, (x, y, near, i) =>
    stroke(`M${x} ${y}l${18 * near} ${i % 3 * 4 - 4}`, i % 2 ? '#fff2c8' : '#e3b866', 3)) +
  rows([66, 950], x => oval(x, 506, 34, 7, '#b98a4e', { see: 0.3 }) + rod(`M${x} 226V500`, shade(wood, 0.2), 22) + bead(x, 222, 16, wood)) +
  rows(perches, y => rows(columns, x => nook(x, y)) + block(46, y + 4, 924, 16, 8, wood) +
    rows([66, 950], x => disc(x, y + 10, 4, '#b9835a'))) +
  hay(60, 620, 1.3) + rows([[196, -8], [228, 10]], (x, turn) => place(solid(egg(0, 0, 17, 22), '#fffaf0'), x, 556, { turn })) +
  place(stagecraft.nest(0, 0), 212, 580, { size: 0.7 }) +
  solid(blob(52, 506, 596, { x: 880, belt: 570, low: 0.8 }), '#e9c9a0') + solid(egg(880, 512, 36, 12), straw) +
    icon('ear-of-corn', 880, 560, 50) + hay(1010, 626, 0.9)

/** 250 by 176. Somebody's tuft looks out from under the cloth. */
const basket = place(tuft('#ffc21f'), 150, 24, { size: 1.3, turn: 10 }) +
  solid(rounded(24, [14, 52, 4], [236, 52, 4], [214, 172], [36, 172]), wicker,
    several(32, i => box(i % 8 * 34 + (i / 8 | 0) % 2 * 17 - 8, 78 + (i / 8 | 0) * 23, 26, 15, 7, lighter(wicker, 0.3)))) +
  block(4, 50, 242, 24, 12, shade(wicker, 0.15)) +
  solid('M24 56Q40 18 125 18T226 56Q196 66 180 92Q156 84 125 116Q94 84 70 92Q54 66 24 56Z', cloth,
    rows([[62, 52], [98, 38], [96, 72], [130, 56], [126, 92], [160, 38], [162, 72], [194, 52]], (x, y) => disc(x, y, 7, white)))

// ---- the orchard, with two long benches
const appleTree = (x, y, size) => tree(x, y, size, '#8fd67a') +
  rows([[-22, -62], [-2, -82], [20, -66], [4, -52], [26, -46], [-24, -44]], (dx, dy) => bead(x + dx * size, y + dy * size, 3.2 * size, '#ff8a80'))
const longBench = y => oval(510, y + 52, 440, 9, '#1d3b1a', { see: 0.12 }) +
  rows([92, 256, 590, 916], x => block(x, y + 6, 18, 46, 5, '#cf9a66')) +
  block(76, y + 4, 872, 16, 7, '#e3ad72') + shape(rounded(6, [96, y - 20], [928, y - 20], [950, y + 10], [74, y + 10]), '#f7d6a6') +
  rows(columns, x => oval(x, y - 3, 46, 10, '#cf9a66'))
const orchard = sky(W, 260, skies.morning) + sun(800, 70, 30) + cloud(620, 60, 0.55) + hill(W, H, 190, greens.haze, { swing: 18 }) +
  windmill(596, 196, 0.4) +
  hill(W, H, 232, ['#c6ec92', '#98d870'], { swing: 6 }) + lawn(22, { y: 320, w: W, h: 280 }) + appleTree(14, 290, 2.5) +
    appleTree(1010, 290, 2.3) +
  posy(34, 470, 1.4) + posy(990, 474, 1.4, 2)
const benches = orchard + rows(perches, longBench)
const tablecloth = box(0, 6, W, 114, 0, '#fff6f0') + several(16, i => box(i * 64 + 16, 6, 32, 114, 0, '#8fcbff', { see: 0.3 })) +
  rows([28, 88], y => box(0, y, W, 30, 0, '#8fcbff', { see: 0.3 })) + several(43, i => disc(i * 24 + 8, 12, 12, white))

const numeral = (n, colour) => picture(64, 54, bead(32, 25, 23, colour), words(String(n), 32, 25, n < 10 ? 36 : 30, white))
const arrow = rounded(5, [-13, -30], [13, -30], [13, -4], [32, -4], [0, 32], [-32, -4], [-13, -4])
const mirel = friend('mirel')

export default {
  game: [6, 1],
  tile: place(posed(brood[2], 'wave', 0.3), 52, 102, { size: 0.78 }) + place(cookie(17), 90, 86),
  files: lang => ({
    ...episode({
      title: lang('병아리 열 마리', 'Ten little chicks'),
      music: songs.morning,
      shots: () => [
        [henHouse + standing(mirel, 350, 560, 1.35, 'surprise', 0.7) + place(basket, 500, 390),
          lang('어? 바구니에서 삐악삐악 소리가 나!', 'Oh! My basket says cheep, cheep!'), 'mirel'],
        [henHouse + rows([[0, 390, 330, -24], [1, 520, 280, 0], [4, 650, 330, 24]], (i, x, y, turn) =>
          place(posed(brood[i], 'cheer'), x, y, { size: 1.4, turn })) +
          place(basket, 362, 350, { size: 1.25 }), lang('병아리들이 숨어 있었네요. 모두 몇 마리일까요?', 'It is full of chicks. How many are there?')],
        [orchard + standing(mirel, 400, 540, 1.4, 'wave') + stagecraft.plate(660, 520, 130) +
          rows([[600, 478], [720, 478], [660, 468], [660, 410]], (x, y) => place(cookie(42), x, y)),
            lang('같이 세어 보고, 쿠키도 나눠 주자!', 'Let\'s count them, and give each a cookie!'), 'mirel'],
      ],
      ending: [
        orchard + place(stagecraft.blanket(0, 0), 512, 384, { size: 1.25 }) + standing(mirel, 512, 370, 1.1, 'cheer', 0.05) +
          rows([[210, 344], [310, 336], [400, 340], [624, 340], [714, 336], [814, 344], [150, 440], [330, 442], [694, 442], [874, 440]],
            (x, y, i) => place(posed(brood[i], nibbling, 0.5), x, y, { size: i < 6 ? 0.85 : 1 })),
        lang('병아리 열 마리가 모두 배불러요!', 'Ten little chicks, and ten full tummies!'),
      ],
      stages: [
        lang('바구니를 눌러서 병아리를 세어 보세요!', 'Tap the basket, and count the chicks!'),
        lang('화살표가 가리키는 병아리에게 쿠키를 주세요!', 'Give a cookie to the chick under the arrow!'),
      ],
      hints: {
        tooltip1: lang('바구니를 눌러서 병아리를 세어 보세요!', 'Tap the basket and count the chicks!'),
        tooltip2: lang('차례대로 쿠키를 하나씩 주세요!', 'Give each chick a cookie, in turn!'),
      },
    }),
    ...filesOf(counts, ([alone, before, english], i) => ({
      [`a_${i + 1}.json`]: skeleton(brood[i], ['stand', nibbling], { middle: aboveFeet }),
      [`44_${i + 1}.mp3`]: voice(lang(`${alone}!`, `${english}!`)),
      [`45_${i + 1}.mp3`]: voice(lang(`쿠키 ${before} 개!`, `${english} ${i ? 'cookies' : 'cookie'}!`)),
    })),
    'back_1.jpg': screen(henHouse),
    'back_2.jpg': screen(benches),
    // Upwards: the game turns it over.
    'arrow.png': picture(76, 76, place(stroke(arrow, white, 9) + solid(arrow, '#ff6f61'), 38, 38, { turn: 180 })),
    'snd_click.mp3': effect('boing'),
    'snd_move.mp3': effect('chick'),
    'snd_stop.mp3': effect('pop'),
    'data_item.plist': sheet({
      ...filesOf(counts, (_, i) => ({ [`c_${i + 1}.png`]: numeral(i + 1, '#8f6fe8'), [`d_${i + 1}.png`]: numeral(i + 1, '#f2607f') })),
      'b_1.png': pivoted(oval(0, -6, 130, 13, '#b98a4e', { see: 0.35 })),
      'b_2.png': picture(250, 176, basket),
      'e_back.png': picture(W, 120, tablecloth),
      'e_cookie.png': picture(94, 100, place(cookie(41), 47, 52)),
      'x.png': cross,
    }),
  }),
}
