// The cook song's drive: strawberry fields, the child's truck, who brings fruit, and the bakery's lorry.
import {
  again, alive, arms, around, bead, blob, block, box, bush, cloud, cream, disc, down, each, effect, egg, fence, filesOf, friend, gold,
  hill, house, icon, lighter, looking, move, oval, picture, pivoted, place, plump, posy, rod, rounded, rows, several, shade, sheet, shop,
  skeleton, skies, sky, slab, solid, spin, squash, stroke, sway, together, tree, white, windmill, withPart,
} from '../../../kit.mjs'
import { cake } from './cook.table.mjs'
import { kidAs, missMark, sized } from './songs.pack.mjs'

const red = '#f4435a', leaf = '#4fbf5a', straw = '#e8b06a'
export const berry = solid('M0 46Q-44 16 -40 -14Q-36 -40 0 -34Q36 -40 40 -14Q44 16 0 46Z', red,
  rows([[-22, -8], [0, -10], [22, -8], [-12, 10], [12, 10], [0, 27]], (x, y) => oval(x, y, 2.6, 4, '#ffe9a0'))) +
  each([-70, -35, 0, 35, 70], turn => place(plump(egg(0, 11, 7, 14), leaf, 1.5), 0, -40, { turn })) + rod('M0 -38Q0 -48 6 -52', leaf, 6)
export const toque = solid('M-32 -16Q-62 -24 -54 -50Q-46 -68 -26 -62Q-18 -84 2 -82Q22 -82 28 -62Q50 -68 56 -48Q60 -24 32 -16Z', white) +
  solid(slab(-34, -22, 34, 4, 7), white, box(-34, -8, 68, 6, 0, '#ff9fb8'))
const apron = plump('M-20 -96H20L24 -70Q40 -60 38 -32Q0 -20 -38 -32Q-40 -60 -24 -70Z', white, 2) + place(berry, 0, -56, { size: 0.3 })
export const chef = name => friend(name, { wears: { head: place(toque, 0, -210, { size: 0.85 }), body: apron } })
const hatted = figure => withPart(figure, 'toque', { at: [0, -226], on: 'head', shows: place(toque, 0, -228, { size: 0.85 }) })
export const kid = hatted(withPart(kidAs('bear'), 'apron', { shows: apron, under: 'head' }))

export const basket = solid('M-84 0H84L68 62Q0 72 -68 62Z', straw, stroke('M-84 22H84M-84 44H84', shade(straw, 0.4), 3),
  several(7, i => stroke(`M${i * 24 - 72} 0L${i * 20 - 60} 70`, shade(straw, 0.4), 3))) + rod('M-84 0H84', lighter(straw, 0.2), 14)

// Three screens wide, and alike at both ends. Nothing in it is red: it might be taken for a fruit.
const long = 3072
export const fields = () => sky(long, 300, skies.morning) + several(9, i => cloud(170 + i * 340, 70 + i * 53 % 90, 0.6 + i % 3 * 0.18)) +
  hill(long, 614, 225, ['#c6ecb0', '#aee09a'], { swing: 30, waves: 4 }) +
  windmill(560, 262, 0.7) + house(1340, 264, 0.6, { tiles: '#8fb8f5' }) + shop(2412, 268, 0.8) +
  each([150, 260, 880, 1120, 1560, 1800, 2060, 2200, 2660, 2900], (x, i) => tree(x, 264, 0.8 + i % 3 * 0.15, i % 3 ? '#86d472' : '#ffc4d6')) +
  box(0, 258, long, 140, 0, down('#b5e58a', '#9bd870')) +
  each([[290, 0.42, 48], [324, 0.56, 64]], ([y, size, gap]) => box(0, y - 7, long, 13, 0, '#d9b98a') +
    several(long / gap, i => bush(gap * (i + 0.5), y, size, { leaves: '#7fcf6a', dots: white }))) +
  box(0, 344, long, 40, 0, '#f8ecd0') + box(0, 378, long, 10, 0, '#dfc59a') + box(0, 388, long, 176, 0, down('#ecd2a4', '#f5dfb6')) +
  several(24, i => box(i * 128 + 30, 470, 68, 9, 4, '#fff8e6')) + box(0, 560, long, 54, 0, down('#9bdc68', '#74c452')) +
  several(6, i => fence(i * 512 + 60, 618, 6, 0.9) + posy(i * 512 + 330, 606) + bush(i * 512 + 430, 622, 0.8, { dots: white }))

const wheel = (x, y, r) => [place(disc(0, 0, r, '#5d5680') + bead(0, 0, r * 0.62, cream) +
  around(5, disc(0, -r * 0.38, r * 0.11, '#ff9fb8')) + disc(0, 0, r * 0.16, gold), x, y), x, y]

// The child sits at the origin; the road is 70 below it.
const truck = [
  ['ground', { on: 'all', shows: oval(70, 72, 170, 14, '#20203a', { see: 0.16 }), under: 'cape' }],
  ['basket', { on: 'hips', shows: place(basket, 132, -88, { size: 0.9 }) }],
  ['van', { on: 'hips', shows: solid('M-84 -84Q-84 -104 -66 -100Q-56 -96 -54 -52H54Q60 -34 80 -34H196Q232 -30 232 10Q232 40 206 40H-62Q-88 40 -88 10Z',
    '#3fc4a8', box(-90, 18, 330, 30, 0, cream), place(berry, 66, -4, { size: 0.5 })) + bead(222, -2, 13, gold) }],
  ...[['wheelL', -22], ['wheelR', 160]].map(([name, x]) => [name, { at: [x, 34], on: 'all', shows: wheel(x, 34, 38)[0] }]),
].reduce((figure, [name, part]) => withPart(figure, name, part), hatted(kidAs('bear', { sits: true })))
const rolling = (length, mood, ...more) => move(length, looking('open', 'smile', mood),
  { wheelL: spin(1), wheelR: spin(1), hips: { lift: again(2, 0, 4) }, head: { turn: sway(3) } }, ...more)
const armsUp = arms(again(2, 100, 70))
const truckMoves = [rolling(0.9, 'smile'), rolling(0.9, 'smile'), rolling(0.8, 'happy', armsUp, { hips: { lift: [0, 22, 0] } }),
  rolling(0.8, 'surprised', { hips: { turn: [0, -4, 3, -2, 0] }, toque: { lift: [0, 26, 0] } }),
  rolling(1, 'happy', armsUp, { hips: { turn: [0, -10, 0] } }), rolling(1, 'happy', armsUp, { wheelL: { turn: [0] }, wheelR: { turn: [0] } })]

const lorry = alive({
  body: block(-310, 44, 400, 60, 16, '#ff8fb5') + several(9, i => disc(-284 + i * 44, 52, 22, cream)) + block(-316, 36, 410, 18, 9, white) +
    place(cake(0), 58, -120, { size: 0.5 }) + solid('M-6 -50Q-6 -72 20 -72H84Q124 -66 124 10V84Q124 104 104 104H-6Z', '#ff8fb5',
      box(10, -54, 100, 84, 26, '#eaf8ff')) + bead(116, 62, 11, gold),
  wheelL: wheel(-230, 110, 40), wheelM: wheel(-130, 110, 40), wheelR: wheel(58, 110, 40),
}, { face: { at: [60, -22], size: 0.9 } })

const bird = colour => alive({
  tail: [solid(rounded(8, [-30, -6], [-82, -30], [-70, -4], [-80, 14]), shade(colour, 0.2)), -34, 0],
  body: stroke('M-12 24L-24 44M4 26L-12 46', '#ff9a3c', 5) + solid(rounded(4, [38, -18], [64, -8], [38, 2]), '#ffb03c') +
    solid(egg(0, -6, 46, 36), colour, oval(10, 20, 32, 18, lighter(colour, 0.7))),
  wing: [solid(blob(20, -66, -2, { x: -12, belt: -36 }), lighter(colour, 0.3)), -10, -6],
}, { face: { at: [24, -14], apart: 0, mouth: 0, size: 0.8 } })
const flapping = move(0.5, { wing: { tall: [1, -0.7, 1] }, tail: { turn: sway(8) } })
const carrying = together('walk', { armL: { turn: [20] }, armR: { turn: [96] } })
const fruits = [berry, icon('pear', 0, 0, 96), icon('grapes', 0, 0, 96), icon('lemon', 0, 0, 92)]

export const drive = () => ({
  'source/2/bg.jpg': picture(long, 614, fields()), 'source/2/hidden_c_2.png': missMark,
  'source/2/songGame_12_1_source.plist': sheet({
    ...filesOf(fruits, (fruit, i) => ({ [`cook_2_${'mnop'[i]}.png`]: pivoted(place(fruit, 0, 0, { size: 1.15 })) })),
    'cook_2_k_1.png': picture(440, 48, box(0, 0, 440, 48, 24, white), box(5, 5, 430, 38, 19, '#ffe3ea'),
      several(10, i => place(berry, 30 + i * 42.5, 26, { size: 0.3, see: 0.3 }))),
    'cook_2_k_2.png': picture(432, 40, box(0, 0, 432, 40, 20, down('#ffc4d6', '#ff8fb0')),
      several(10, i => place(berry, 26 + i * 42.5, 22, { size: 0.34 }))),
    'cook_2_k_3.png': pivoted(disc(0, 0, 42, white) + place(berry, 0, 3, { size: 0.72 })),
  }),
  ...filesOf(['pig', 'panda', 'dog', 'koala', 'lion'], (name, i) =>
    ({ [`json/cook_2_${'abcde'[i]}.json`]: sized(friend(name), [carrying], 0.78, 112) })),
  'json/cook_2_f.json': skeleton(truck, truckMoves, { size: 0.8, middle: 124, aside: 70, names: { ground: '2/cook_2_f_1' } }),
  ...filesOf(['#5cb8f0', '#ffd24d', '#b99cf0'], (colour, i) => ({ [`json/cook_2_${'ghi'[i]}.json`]: skeleton(bird(colour), [flapping]) })),
  'json/cook_2_j.json': skeleton(lorry, ['stand',
    together('drive', looking('happy', 'open'), { hips: { lift: [0], turn: [0] }, body: squash([1]) })]),
  'sound/s12_g1_bird.mp3': effect('bird', { loud: -26 }),
  'sound/s12_g1_strawberry_touch.mp3': effect('jump'), 'sound/s12_g1_strawberry_jump.mp3': effect('twinkle'),
  'sound/s12_g1_truck.mp3': effect('hooter'),
})
