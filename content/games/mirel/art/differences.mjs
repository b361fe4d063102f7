// Spot the difference. A difference's place is measured from its two drawings, so picture and data can't disagree.
import {
  block, both, bounds, box, dice, disc, down, effect, egg, friend, glow, icon, inkColour, oval, picture, pierced, place, posed, puffs,
  rod, rows, several, sheet, slab, solid, star, stroke, voice, white,
} from '../../../kit.mjs'
import { pairs } from './differences.pairs.mjs'
import { blue, cheering, foundMark, green, missMark, orange, pink, red, searchSounds, violet } from './search.parts.mjs'

// ---- the pairs ---------------------------------------------------------------------------------------------------------------
const reach = { least: 48, most: 72 }              // of a tap: however small a difference is, and however far a sun's glow goes
const mount = pierced('M0 0H512V614H0Z' + slab(6, 6, 506, 600, 22), '#f7c98a')

function circleAround({ left, right }) {
  const edge = bounds(left + right), corner = Math.hypot(edge.right - edge.left, edge.bottom - edge.top) / 2
  return [(edge.left + edge.right) / 2, (edge.top + edge.bottom) / 2, Math.min(reach.most, Math.max(reach.least, corner))].map(Math.round)
}

function pairFiles(paint, index) {
  const layers = paint(), side = which => picture(512, 614, layers.map(layer => layer[which] ?? layer), mount)
  return {
    [`${index + 1}-1.jpg`]: side('left'), [`${index + 1}-2.jpg`]: side('right'),
    [`data_${index + 1}.json`]: { data: layers.filter(layer => typeof layer !== 'string').flatMap(circleAround) },
  }
}

// ---- the bar: a cord burns towards a ball full of confetti, and Mirel runs after the spark ---------------------------------------
const bar = () => picture(1024, 113, box(0, 0, 1024, 113, 0, down('#ffe3b3', '#f7c98a')), box(0, 0, 1024, 6, 0, '#f7c98a'),
  rows([[48, 70, 17], [96, 38, 13], [138, 72, 20]], (x, y, r) => star(x, y, r, '#f0bd7c')), disc(224, 59, 47, '#e3ad74'), disc(224, 56, 47, '#fffaf0'))
const cord = picture(591, 20, box(0, 2, 591, 16, 8, down('#ff9f8a', '#f2705e')),
  several(32, i => stroke(`M${i * 18 + 12} 15l7 -10`, white, 4)))
const confetti = (count, r, seed) => {
  const roll = dice(seed)
  return several(count, i =>
    place(box(-5, -r * roll(0.35, 1), 10, 6, 2, [red, blue, green, violet, pink][i % 5]), 0, 0, { turn: i * 137 }))
}
const bomb = isPeeking => picture(104, 104, place(rod('M24 12L44 15', '#ffc93c', 20) +
  solid(egg(0, 0, 37), violet, rows([[-24, -22], [6, -30], [-30, 16], [22, 26]], (x, y) => star(x, y, 6, '#ffe680'))) +
  both(side => oval(side * 12, -4, 9, 11, white) + disc(side * 12 + (isPeeking ? 3.5 : 0), -3, 5, inkColour)) +
  (isPeeking ? oval(0, 17, 5, 6, inkColour) : stroke('M-7 15q7 7 14 0', inkColour, 3)), 48, 52))
const burst = (r, seed) => picture(230, 230, place(solid(puffs([[0, 0, r * 0.5], ...Array.from({ length: 7 }, (_, i) =>
  [Math.sin(i * 0.9 + seed), Math.cos(i * 0.9 + seed), 0.56].map(n => Math.round(n * r * 0.48)))]), '#fff3c4') + confetti(44, r * 1.15, seed),
  115, 115))
/** The cord ends 10 points left of the picture's middle. */
const chaser = (does, moment, more) => picture(150, 130, place(posed(friend('mirel'), does, moment), 106, 128, { size: 0.39 }), more)
const spark = (r, turn) => place(disc(0, 0, 30, glow('#fff6c4')) +
  star(0, 0, r, orange, {}, { points: 8, inner: 0.5 }) + disc(0, 0, r * 0.4, '#fff6c4'), 62, 93, { turn })

export default {
  game: [3, 4],
  tile: rows([[38, -6, 'red-apple'], [79, 6, 'green-apple']], (x, turn, fruit) =>
    place(block(-20, -29, 40, 58, 9, '#ffffff') + icon(fruit, 0, -2, 32), x, 58, { turn })) +
    disc(79, 56, 20, 'none', { line: '#ff4f7b', width: 5 }),
  files: lang => ({
    'title.mp3': voice(lang('다른 그림 찾기!', 'Spot the difference!')),
    'narr_01.mp3': voice(lang('다른 곳을 눌러요!', 'Tap what is different!'), 'narrator', { seconds: 2 }),
    'snd_mirel_smile.mp3': voice(lang('헤헤, 잘 살펴봐!', 'Look closely!'), 'mirel'),
    'snd_mirel_bomb.mp3': voice(lang('아이고, 깜짝이야!', 'Oh, what a surprise!'), 'mirel'),
    'snd_time.mp3': effect('clock'), 'snd_bomb.mp3': effect('bang'), 'snd_replay.mp3': effect('again'),
    ...searchSounds(lang('우아, 정말 잘 찾는다!', 'Wow, what sharp eyes!')),
    'ed_1.json': cheering('#9be8c4', '#fffaf0'),
    ...Object.assign({}, ...Object.values(pairs).map(pairFiles)),
    'game_wrongpic_img.plist': sheet({
      'wrong_a.png': bar(), 'wrong_b_1.png': picture(611, 60, box(0, 16, 611, 28, 14, down('#cf9560', '#e3ad74'))), 'wrong_b_2.png': cord,
      'wrong_b_3.png': bomb(false), 'wrong_b_4.png': bomb(true), 'wrong_b_5.png': burst(76, 1), 'wrong_b_6.png': burst(92, 2),
      'wrong_b_7.png': chaser('walk', 0.25, spark(19, 0)), 'wrong_b_8.png': chaser('walk', 0.75, spark(24, 22)),
      'wrong_b_9.png': chaser('surprise', 0.5, place(confetti(16, 40, 3), 106, 66)),
      'wrong_c_1.png': foundMark, 'wrong_c_2.png': missMark,
    }),
  }),
}
