// The town fair: Hulm blows up the balloons, takes too deep a breath, and floats away. The bouncy castle catches him.
import {
  again, arms, bead, bigWheel, blink, block, both, box, bunting, cloud, disc, down, eachLook, ears, effect, egg, friend, glow, greens,
  hill, lighter, looking, move, oval, pivoted, place, posed, puffs, rod, rounded, rows, scattered, several, shade, shadow, shape, sheet,
  skeleton, skies, sky, slab, solid, songs, standing, star, stroke, sway, townHouse, tree, voice,
} from '../../../kit.mjs'
import { H, W, episode, screen, sketch, stickers } from './episode.parts.mjs'
import { land } from './garden.parts.mjs'

const [coral, mint, yolk, violet, blue, pink, white] = ['#ff7f6e', '#52cdb4', '#ffcb3d', '#a583f0', '#5cb8f0', '#ff9fc4', '#ffffff']
const [hulm, sisel, pastels] = [friend('hulm'), friend('sisel'), ['#ffd0a8', '#d6ccff', '#ffd6e4', '#bfe8d4']]

/** Hulm with a ball of this radius for a tummy. It hangs below his chin, and his limbs stick out of it. */
function blownUp(r) {
  const centre = r - 140, [armX, armY] = [r * 0.9 - 43, centre - r * 0.36 + 94], [legX, legY] = [r * 0.4 - 20, centre + r * 0.9 + 32]
  const moved = { armL: [-armX, armY], armR: [armX, armY], legL: [-legX, legY], legR: [legX, legY],
    tail: [r * 0.86 - 34, centre + r * 0.4 + 40] }
  const band = (share, colour, width) => stroke(`M${-r} ${centre + r * share}q${r} ${r * 0.3} ${2 * r} 0`, colour, width)
  const tummy = solid(egg(0, centre, r), '#fffaf4', rows([-0.66, -0.36, -0.06], share => band(share, '#f8655a', r * 0.14)),
    band(0.68, '#93bdf0', r * 0.9),
    stroke(`M-6 ${centre + r * 0.62}q6 7 12 0`, shade('#93bdf0', 0.8), 3))
  return {
    ...hulm, reach: 420,
    bones: eachLook(hulm.bones, ([x, y, ...on], name) => [x + (moved[name]?.[0] ?? 0), y + (moved[name]?.[1] ?? 0), ...on]),
    slots: hulm.slots.map(slot => slot.name === 'body' ? { ...slot, looks: { plain: tummy } }
      : moved[slot.name] ? { ...slot, looks: eachLook(slot.looks, drawing => place(drawing, ...moved[slot.name])) } : slot),
  }
}
const paddling = mouth => move(1.4, looking(blink(0.9, 'wide'), mouth), {
  all: { turn: sway(-3) }, ...arms(again(2, 50, 90)), legL: { turn: again(2, 24, -4) },
  legR: { turn: again(2, 4, -24) }, ...ears(again(2, -8, 10)),
})
// The game lets the air out 230 and 170 points below where it puts him.
const afloat = (r, size, belly, mouth) => skeleton(blownUp(r), [paddling(mouth)], { size, middle: belly / size - (2 * r - 140) })
const billows = puffs([[116, 8, 40], [162, -18, 50], [210, 10, 42], [160, 32, 40]])
const gust = rows([-18, 4, 26], dy => stroke(`M8 ${dy / 4}Q40 ${dy / 2} 64 ${dy}`, blue, 7)) + stroke(billows, blue, 10) +
  shape(billows, white) + stroke('M140 6q4 -28 30 -24t12 30q-14 10 -19 -7', blue, 5)

// ---- the stall, and four balloons for it
const knot = (x, y, colour) => solid(rounded(3, [x, y - 6], [x + 9, y + 10], [x - 9, y + 10]), colour)
const balloon = (x, y, r, colour, ...marks) => knot(x, y + r * 1.16, colour) + solid(egg(x, y, r, r * 1.16), colour, ...marks)
const bunch = balloon(141, 150, 46, yolk) + balloon(92, 222, 46, mint) + balloon(188, 230, 46, coral)
const teddy = both(s => solid(egg(480 + s * 84, 158, 40), violet, disc(480 + s * 84, 158, 21, pink))) + knot(480, 360, violet) +
  solid(egg(480, 254, 122, 106), violet, oval(480, 288, 44, 34, lighter(violet, 0.6)), oval(480, 274, 13, 9, '#4b3a63'),
    stroke('M462 294q9 12 18 0q9 12 18 0', '#4b3a63', 4),
    both(s => disc(480 + s * 46, 240, 11, '#4b3a63') + disc(477 + s * 46, 236, 4, white) + oval(480 + s * 78, 278, 16, 11, pink)))
const sweetheart = knot(874, 190, '#ff6b8a') +
  place(solid('M0 -38C22 -88 90 -66 82 -14C76 22 30 50 0 68C-30 50 -76 22 -82 -14C-90 -66 -22 -88 0 -38Z', '#ff6b8a'), 874, 126, { size: 0.95 })
const twist = (x, y, long, turn) => place(solid(egg(0, 0, long, 18), '#ffa64d'), x, y, { turn })
const poodle = twist(812, 422, 38, 100) + twist(886, 422, 38, 80) + twist(912, 350, 30, -58) + twist(848, 384, 48, 0) + twist(796, 418, 38, 112) +
  twist(902, 418, 38, 68) + twist(800, 358, 28, 70) + twist(812, 306, 30, -68) + twist(764, 334, 36, -8) + twist(792, 302, 30, -96) +
  bead(727, 339, 7, coral) + disc(772, 328, 4, '#4b3a63')
const wares = stickers({ piece: 'sticker_{}_3.png', picture: 'sticker_{}_2.png', outline: 'sticker_{}_1.png' },
  { a: [bunch, [141, 212]], b: [teddy, [480, 250]], c: [poodle, [839, 373]], d: [sweetheart, [874, 129]] }, { empty: '#a99cd6' })

const houses = (y, size) => several(Math.ceil(8 / size), i =>
  townHouse(20 + i * 140 * size, y, size, { colour: pastels[i % 4], floors: 2 + i * 2 % 3 % 2 }))
const square = sky(W, 420, skies.morning) + cloud(300, 110, 0.6) + bigWheel(690, 380, 1.1) + houses(400, 0.9) +
  box(0, 0, W, 400, 0, white, { see: 0.45 }) +
  box(0, 396, W, H, 0, down('#fbe7c6', '#f0cf9e')) +
  scattered(34, { y: 416, w: W, h: 190 }, (x, y, near) => oval(x, y, 24 * near, 7 * near, '#e9c48f')) +
  bunting([-10, 6], [400, 10], 44, 1.2) + bunting([400, 10], [790, -6], 40, 1.2)
const string = d => stroke(d, '#b58fc9', 3)
const cart = shadow(420, 486, 190) + rod('M270 420L206 396', '#e8b57e', 10) +
  solid(slab(266, 400, 596, 464, 14), white, several(6, i => box(266 + i * 60, 398, 30, 70, 0, coral))) + block(254, 390, 354, 20, 10, yolk) +
  rows([326, 536], x => bead(x, 462, 26, blue) + bead(x, 462, 9, white))
const stall = square + string('M141 204Q150 340 208 396M92 280Q120 360 208 396M188 290Q190 350 208 396M480 366V394M874 196Q990 300 972 440') + cart +
  shadow(972, 482, 30) + rod('M972 480V436', '#e8b57e', 12) + bead(972, 432, 11, coral) + shadow(848, 486, 100) +
  block(756, 454, 186, 32, 12, mint)

// ---- above the roofs
const heights = sky(W, H, ['#7cc8f7', '#e2f5ff']) + cloud(130, 140, 1) + cloud(900, 250, 0.9) + cloud(800, 70, 0.5) + cloud(90, 380, 0.6) +
  hill(W, H, 560, greens.far, { swing: 14 }) + bigWheel(880, 600, 0.75) + houses(650, 0.55) +
  rows([[196, 292], [236, 312], [806, 356]], (x, y) => stroke(`M${x - 16} ${y}q9 -10 16 2q7 -12 16 -2`, white, 3.5))
const halo = disc(0, 0, 290, glow('#fffbe0'), { see: 0.8 })

// ---- the bouncy castle
const cushions = (left, right, top, count, high, colours) => several(count, i => {
  const y = top + (count - 1 - i) * high
  return solid(slab(left, y, right, y + high + 6, high / 2), colours[i % colours.length])
})
const tower = (x, top, count, colour, cap) => cushions(x - 50, x + 50, top, count, (440 - top) / count, [colour, lighter(colour, 0.5)]) +
  solid(rounded(16, [x, top - 96], [x + 70, top + 8], [x - 70, top + 8]), cap) + bead(x, top - 84, 13, yolk) +
  (count > 2 ? solid(slab(x - 19, top + 62, x + 19, top + 112, 19, 5), '#bfe8ff') : '')
const castle = several(4, i => solid(slab(432 + i * 64, 68, 484 + i * 64, 150, 22), mint)) +
  cushions(400, 710, 112, 6, 54, ['#fff3d6', '#ffe3a8']) +
  solid(slab(426, 140, 684, 440, 128, 8), violet) + solid(slab(448, 162, 662, 440, 106, 8), '#fff9e8') +
  rows([[430, 136], [680, 136]], (x, y) => star(x, y, 15, coral)) +
  tower(232, 326, 2, violet, mint) + cushions(262, 350, 290, 3, 50, [yolk, lighter(yolk, 0.5)]) +
  tower(366, 156, 5, coral, violet) + tower(744, 156, 5, coral, violet) +
  solid(slab(176, 414, 812, 496, 40), yolk, several(8, i => star(228 + i * 76, 458, 15, i % 2 ? coral : white))) +
  solid(slab(304, 474, 474, 556, 30), mint, stroke('M310 514H468', lighter(mint, 0.5), 6))
const bouncing = castle + place(posed(hulm, 'wave', 0.35), 555, 430, { size: 1.15 })
const painting = sketch({ picture: 'sketch_a_2.png', cover: 'sketch_a_1.png' }, bouncing, [523, 310], [750, 530])
const green = land('day', 410, cloud(120, 120, 0.7), cloud(900, 130, 0.6), bigWheel(930, 400, 0.8), tree(60, 410, 2, '#93d276'))

const squeak = (from, to) => effect(({ glide }) => glide(from, to, 0.3, { wobble: 22, depth: 0.06, rich: 0.3 }))

export default {
  game: [6, 14],
  tile: place(posed(blownUp(110), paddling('open'), 0.2), 59, 82, { size: 0.31 }),
  files: lang => ({
    ...episode({
      title: lang('둥실둥실 훌름', 'Hulm, the balloon'),
      music: songs.town,
      shots: () => [
        [square + cart + string('M340 300V394') + balloon(340, 236, 56, coral) +
          standing(hulm, 660, 556, 1.4, 'wave'), lang('오늘은 마을 잔칫날! 풍선은 내가 준비할게!', 'It\'s fair day! I\'ll get the balloons ready!'), 'hulm'],
        [square + cart + standing(blownUp(72), 560, 520, 1.6, paddling('eat')),
          lang('숨을 크게, 더 크게 들이마셔요.', 'He takes a big breath, and a bigger one.')],
        [square + cart + shadow(600, 550, 110) + place(posed(blownUp(100), paddling('o')), 600, 390, { size: 1.25 }) +
          standing(sisel, 280, 556, 1.25, 'surprise', 0.9),
          lang('조심해! 그러다 날아가겠어!', 'Careful, or you\'ll float away!'), 'sisel'],
      ],
      stages: [
        lang('풍선을 끌어다 제자리에 달아 주세요!', 'Drag each balloon to its place!'),
        lang('어머, 몸이 둥실 떠올랐어요! 배를 꾹 눌렀다 떼서 바람을 빼 주세요.', 'Oh no, Hulm is floating! Press his tummy and let go, to let the air out.'),
        lang('통! 폭신한 풍선 성이에요! 쓱쓱 문질러서 색칠해 주세요.', 'Boing! A bouncy castle! Rub it to paint it.'),
      ],
      ending: [
        land('day', 350, cloud(220, 110, 0.7), cloud(820, 90, 0.6), bigWheel(820, 350, 0.7)) +
          shadow(512, 396, 250) + place(place(bouncing, -500, -496), 512, 394, { size: 0.78 }) +
          string('M130 270L178 476M930 250L948 476') +
          place(place(teddy, -480, -360), 130, 270, { size: 0.55 }) + place(place(sweetheart, -874, -190), 930, 250, { size: 0.8 }) +
          standing(sisel, 110, 590, 1, 'wave') + standing(friend('gavi'), 880, 590, 1, 'wave'),
        lang('폭신폭신, 무사히 내려왔어요!', 'Hulm is back, safe and sound!'),
      ],
    }),
    'narr_ed_2.mp3': voice(lang('고마워! 이제 같이 통통 뛰자!', 'Thank you! Come and bounce with me!'), 'hulm'),
    'sticker_bg.jpg': screen(stall),
    'hulm_bg.jpg': screen(heights),
    'sketch_bg.jpg': screen(green, shadow(494, 496, 330), shadow(390, 556, 90)),
    'hulm_b.json': afloat(122, 1.22, 206, 'eat'),
    'hulm_c.json': afloat(84, 1.22, 150, 'o'),
    'hulm_d.json': skeleton(hulm, ['dangle'], { size: 1.15, middle: 115 }),
    'snd_hulm1.mp3': effect(({ scene, air, known }) =>   // he bursts, and nobody is frightened
      scene([0, air(0.15, { low: 250, high: 5000, swell: [1, 0.25, 0.08, 0.02, 0] })], [0.1, known('boing'), 0.5])),
    'snd_hulm2.mp3': squeak(420, 760),
    'snd_hulm3.mp3': squeak(640, 380),
    'data_item.plist': sheet({
      ...wares.frames, ...painting.frames, 'hulm_a_1.png': pivoted(halo),
      'hulm_e_1.png': pivoted(place(gust, 0, 0, { flip: true }), { anchor: [1, 0.5] }), 'hulm_e_2.png': pivoted(gust, { anchor: [0, 0.5] }),
    }),
  }),
}
