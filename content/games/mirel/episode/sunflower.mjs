// Gavi waters a seed. It grows into a sunflower as tall as the house, and six small guests move into the flower bed.
import {
  alive, around, bead, blossom, bush, cloud, disc, egg, fence, foliage, friend, holding, house, lighter, mushroom, oval, place, posed, posy,
  rock, rod, rows, shade, sheet, slab, solid, songs, standing, stroke, sun, tree, tulip,
} from '../../../kit.mjs'
import { bee, bird, butterfly, caterpillar, ladybird, snail } from '../../../kit/cast/critters.mjs'
import { droplet } from '../../../kit/things/washing.mjs'
import { episode, hidden, jigsaw, screen, sketch } from './episode.parts.mjs'
import { land } from './garden.parts.mjs'

const [green, yolk, soil, timber, pink, violet] = ['#58b34a', '#ffcb3d', '#b9835a', '#e8b57e', '#ff9fc4', '#b79cf5']
const gavi = friend('gavi')
const guest = (figure, size) => place(posed(figure, 'stand', 0.1), 0, 0, { size })

const leaf = (x, y, turn, size = 1, colour = '#6cc95a') => place(solid('M0 0Q30 -52 84 -32Q112 -20 130 0Q100 36 56 34Q20 30 0 0Z', colour,
  stroke('M4 0H108M40 0l22 -20M40 0l22 20M72 0l16 -14M72 0l16 14', lighter(colour, 0.45), 3.5)), x, y, { turn, size })
/** Around its middle, 200 points to the tips of its petals. */
const petal = colour => solid('M0 -90Q-44 -146 -8 -196Q0 -204 8 -196Q44 -146 0 -90Z', colour, stroke('M0 -116V-166', shade(colour, 0.3), 3))
const [outer, inner] = [petal('#ffb02e'), petal('#ffd84a')]
const head = (hasFace = true) => place(around(14, outer), 0, 0, { turn: 13 }) + around(14, inner) + bead(0, 0, 112, '#c08055') +
  around(20, oval(0, -99, 4, 7, '#96603f')) + (hasFace
    ? posed(alive(disc(0, 0, 86, '#f5c98f'), { face: { at: [0, -14], size: 1.7, apart: 21 } }), 'stand', 0.1) :
    around(10, oval(0, -56, 6, 11, '#96603f')))
const stem = (x, top, foot, width) => rod(`M${x} ${top}Q${x + width} ${(top + foot) / 2} ${x} ${foot}`, green, width)
const mound = (x, y, size = 1) => place(solid('M-96 0Q-70 -44 0 -44T96 0Q0 18 -96 0Z', soil,
  rows([[-46, -12], [-8, -24], [30, -8], [56, -16]], (x, y) => oval(x, y, 7, 4, lighter(soil, 0.35)))), x, y, { size })
const sprout = (x, y) => stem(x, y - 90, y, 11) + leaf(x, y - 84, -34, 0.55) + leaf(x, y - 76, -150, 0.5)
const can = (x, y, turn = 0, size = 1) => place(rod('M34 -30Q84 -34 76 8T36 30', '#4aa3e0', 11) + rod('M-36 18L-92 -26', '#5cb8f0', 15) +
  place(solid(egg(0, 0, 10, 21), yolk), -96, -29, { turn: 38 }) +
  solid(slab(-46, -44, 46, 44, 18, 12), '#5cb8f0', place(blossom(22, '#ffffff'), 0, 2)),
  x, y, { turn, size })
const packet = (x, y) => rod(`M${x} ${y}v-70`, timber, 9) +
  solid(slab(x - 40, y - 150, x + 40, y - 56, 10), '#fff6e3', place(head(false), x, y - 103, { size: 0.16 }))

// ---- spring
const plot = land('morning', 380, sun(300, 100, 46), cloud(520, 70, 0.7), tree(850, 370, 3.2, '#ffb9d2'), tree(90, 370, 2, '#93d276')) +
  fence(0, 396, 40, 1.25) +
  place(guest(butterfly(), 0.5), 330, 240, { turn: -14 }) + packet(268, 520) + tulip(560, 596, 2.2) + mound(400, 570)
const watering = plot + sprout(400, 536) + standing(holding(gavi, can(-36, 12, -12, 0.53), { hand: 'L' }), 694, 570, 1.5, 'talk', 0.05) +
  rows([[432, 486], [418, 506], [440, 514], [424, 534]], (x, y) => droplet(x, y, 0.7, 20))
const puzzle = jigsaw({ picture: 'puzzle_a_2.jpg', background: 'puzzle_bg.jpg' }, watering,
  land('morning', 470, cloud(280, 90, 0.6)) + fence(0, 486, 40, 1.25) + posy(290, 590, 2), { frame: timber })

// ---- summer
const giant = stem(296, 380, 540, 30) + leaf(304, 490, -18, 0.95) + leaf(296, 480, -168, 1) + place(head(), 296, 228)
const painting = sketch({ picture: 'sketch_a_2.png', cover: 'sketch_a_1.png' }, giant + mound(298, 562), [307, 282], [450, 600])
const summer = land('day', 470, sun(760, 110, 44), cloud(600, 190, 0.6), cloud(930, 230, 0.7)) + fence(0, 486, 48, 1) + tree(980, 500, 2.2) +
  house(790, 510, 1.15, { tiles: '#7fcf8a', paint: yolk }) + bush(600, 520, 1.1, { dots: pink }) + posy(70, 590, 1.9) +
  posy(930, 598, 1.8, 2)

// ---- the flower bed, from close by
const bloom = (x, y, r, colour, petals) => stem(x, y, 520, 9) + place(blossom(r, colour, petals), x, y)
const sunflower = (x, y, size) => stem(x, y, 520, 16) + place(head(false), x, y, { size })
const flowerBed = land('morning', 430, cloud(420, 70, 0.7)) + fence(0, 446, 22, 2.2, '#fff3e2') +
  rod('M1040 70Q900 120 720 104', soil, 16) + foliage([[1010, 30, 70], [900, 10, 54], [840, 50, 30]], '#6cc95a') + leaf(730, 104, 160, 0.45) +
  stem(120, 130, 520, 18) + leaf(124, 270, -14, 1.3) + leaf(120, 350, -160, 0.9) + place(head(false), 110, 120, { size: 0.52 }) +
  sunflower(690, 270, 0.42) + leaf(696, 400, -150, 0.8) + leaf(700, 384, -16, 1.5) + stem(500, 150, 520, 20) + leaf(506, 330, -24, 0.9) +
  leaf(504, 300, -160, 1) +
  place(head(), 490, 150, { size: 0.56 }) + bloom(300, 300, 40, '#ff7d9c') + bloom(950, 290, 46, violet, 8) +
  bloom(930, 196, 34, '#ff7d9c') + rock(372, 478, 2.4)
const thicket = bush(60, 510, 2, { dots: pink }) + bush(600, 516, 1.9, { dots: yolk }) + bush(900, 520, 2.2) + tulip(200, 500, 3, '#ff7d9c') +
  tulip(250, 506, 2.4, violet) + mushroom(462, 500, 2) + tulip(760, 506, 2.6, '#ff8a4c') + leaf(150, 262, -8, 0.5) + leaf(800, 112, -150, 0.4)
const guests = [
  [guest(ladybird(), 0.5), [840, 310], { turn: 6 }], [guest(bee(), 0.48), [607, 178]], [guest(butterfly(), 0.46), [909, 138], { turn: 14 }],
  [guest(snail('#ff9a6b'), 0.62), [372, 405]], [guest(bird('#5cb0f5'), 0.54), [754, 70]], [guest(caterpillar(), 0.55), [217, 209], { turn: -10 }],
]
const search = hidden({ picture: 'hidden_bg.png', icon: 'hidden_a_{}.png' }, flowerBed, guests, thicket)

export default {
  game: [6, 18],
  tile: place(head(), 59, 57, { size: 0.25 }),
  files: lang => ({
    ...episode({
      title: lang('가비의 해바라기', 'The giant sunflower'),
      music: songs.meadow,
      shots: () => [
        [plot + standing(gavi, 700, 560, 1.6, 'wave'), lang('가비가 작은 씨앗을 하나 심었어요.', 'Gavi has planted one little seed.')],
        [plot + standing(gavi, 700, 560, 1.6, 'sleep'), lang('하룻밤, 이틀 밤, 기다리고 또 기다렸어요.', 'He waits, and waits, and waits.')],
        [plot + sprout(400, 536) + standing(gavi, 700, 560, 1.6, 'cheer'), lang('싹이 났다! 어떤 꽃이 필까?', 'A sprout! What will it be?'), 'gavi'],
      ],
      stages: [
        lang('새싹이 목말라요. 퍼즐을 맞춰서 물을 주세요!', 'The sprout is thirsty. Put the puzzle together, to water it!'),
        lang('우아, 집보다 크게 자랐어요! 쓱쓱 문질러서 색칠해 주세요.', 'It has grown taller than the house! Rub the flower to paint it.'),
        lang('꽃밭에 손님이 놀러 왔어요. 여섯 친구를 찾아 눌러요!', 'Six little guests are hiding in the flowers. Tap them all!'),
      ],
      ending: [
        land('evening', 400, cloud(120, 150, 0.7), cloud(880, 90, 0.6)) + fence(0, 416, 48, 1) +
          house(900, 424, 0.9, { tiles: '#7fcf8a', paint: yolk, lit: true }) + place(giant + mound(298, 562), 294, 0, { size: 0.76 }) +
          standing(gavi, 220, 440, 1.15, 'wave') + can(90, 416, 0, 0.55) + posy(70, 596, 2.2) + posy(950, 600, 2.2, 2) + posy(400, 600, 1.6, 1) +
          rows([[448, 352], [750, 170], [320, 130], [720, 404], [890, 240], [590, 346]], (x, y, i) => place(guests[i][0], x, y, { size: 0.9 })),
        lang('작은 씨앗이 모두의 집이 되었어요!', 'One little seed became a home for all!'),
      ],
    }),
    ...puzzle.files, ...search.files,
    'sketch_bg.jpg': screen(summer),
    'data_item.plist': sheet({ ...painting.frames, ...search.frames }),
  }),
}
