// Among the floating islands in a yellow plane, to meet all that flies.
import {
  alive, ball, bead, both, box, cardOf, cloud, cream, disc, effect, egg, face, filesOf, friend, glow, gold, icon, lighter, looking, mix,
  move, narrated, oval, picture, place, posed, puffs, rainbow, recoloured, rod, rounded, rows, several, shape, sheet, sky, solid,
  standing, star, stroke, twinkle, voice, white,
} from '../../../kit.mjs'
import { hangar, heights, isle, tower, windsock } from './airplane.isles.mjs'

const fliers = [
  ['honeybee', '꿀벌', 'A bee', '#ffc93c'], ['butterfly', '나비', 'A butterfly', '#b48cf5'], ['lady-beetle', '무당벌레', 'A ladybird', '#6fd36a'],
  ['parrot', '앵무새', 'A parrot', '#ff9a4d'], ['owl', '부엉이', 'An owl', '#4fd0c4'], ['balloon', '풍선', 'A balloon', '#ff8fb5'],
  ['kite', '연', 'A kite', '#ff7b6b'], ['helicopter', '헬리콥터', 'A helicopter', '#4fa8f5'], ['duck', '오리', 'A duck', '#a9d84a'],
  ['flying-saucer', '비행접시', 'A flying saucer', '#7d8ff2'],
]
// What flies comes in two rows. Between them there is just room for the plane, which then meets neither.
const flies = drawing => picture(74, 74, place(drawing, 37, 37, { size: 74 / 110 }))
const bubble = n => disc(0, 0, 53, white) + disc(0, 0, 49, fliers[n][3]) + disc(0, 0, 43, ball(white, lighter(fliers[n][3], 0.65))) +
  icon(fliers[n][0], 0, 0, 72)

// ---- the plane, on 320 x 210 points; the game lays the child's face, 102 points wide, into the cap ------------------------
const yellow = '#ffcb3d', red = '#ff5a5f', teal = '#45b8a4', head = [119, 75]
const blades = long => oval(302, 148, 11, 58, white, { see: 0.45 }) + both(s => solid(egg(302, 148 + s * long / 2, 7, long / 2), '#d9934f'))
const pilot = place(face('smile'), ...head, { size: 102 / 300 })
const plane = (beat = 0, inside = '') =>
  solid(`M84 120Q60 ${100 + beat * 4} 44 ${102 - beat * 3}L54 112L46 ${120 + beat * 2}Q66 126 84 130Z`, white) +
  solid(rounded(12, [8, 66], [36, 70], [64, 134], [18, 134]), red) +
  solid(egg(head[0], 72, 63, 62), teal) + disc(...head, 54, cream) + inside +
  both(s => oval(head[0] + s * 19, 16, 16, 10, '#bfefff', { line: gold, width: 4 })) +
  shape('M188 122Q192 88 200 88Q222 98 232 122Z', '#d6f4ff', { line: white, width: 4, see: 0.9 }) +
  rod('M226 176L232 192', '#6b6488', 6) + bead(233, 194, 13, '#6b6488') + disc(233, 193, 5, white) + blades([54, 34, 16][beat]) +
  solid('M10 128Q50 118 76 120Q119 138 166 120L250 114Q294 116 294 148Q294 182 246 184L160 186Q70 178 10 140Z', yellow,
    box(260, 104, 44, 90, 0, red), box(252, 104, 8, 90, 0, white), stroke('M14 136Q120 156 252 144', red, 7)) +
  bead(301, 148, 12, red) + solid(egg(34, 138, 28, 8), red) +
  solid('M130 154Q170 142 212 154Q190 200 132 200Q104 196 130 154Z', red) + star(158, 173, 14, white)
const puff = colour => solid(puffs([[-10, 3, 14], [2, -7, 14], [10, 5, 14]]), colour)
const bolt = (x, y, size, turn = 0) =>
  place(solid(rounded(2, [2, -24], [16, -24], [7, -6], [17, -6], [-9, 26], [-2, 3], [-13, 3]), '#ffe14d'), x, y, { size, turn })
// The cloud's shadow lies on all of it: the game darkens the pilot's face as much.
const struck = beat => recoloured(plane(2), colour => mix(colour, '#2f2b4a', [0.62, 0.56, 0.6][beat])) +
  rows([[58, 40, 1], [206, 34, 0.8], [250, 92, 0.7]], (x, y, size) => place(puff('#8f89ad'), x, y - beat * 3, { size })) +
  rows([[26, 40], [232, 56], [280, 80], [70, 176]], (x, y, i) => (i + beat) % 3 ? bolt(x, y, 0.95, i * 25 - 30) : '')

// Its middle is the plane's tail.
const flame = beat => rows([['#ff7b5c', 1], ['#ffc93c', 0.72], ['#fff6c4', 0.42]], (colour, size) =>
  place(shape(`M0 0Q-20 -44 -84 -34L-66 -20Q-104 -20 ${-140 + beat * 22} 0Q-104 20 -66 20L-84 34Q-20 44 0 0Z`, colour), 162, 50, { size }))
const booster = disc(0, 0, 55, glow('#fff6c4')) + star(0, 0, 50, white, {}, { points: 10, inner: 0.8 }) +
  star(0, 0, 45, ball('#ffe97f', '#ffb02e'), {}, { points: 10, inner: 0.8 }) + icon('rocket', 0, 0, 66)

const thundercloud = (colour, ...mood) => posed(alive(
  solid(puffs([[-54, 8, 30], [-26, -18, 33], [18, -22, 35], [54, 6, 30], [24, 14, 29], [-16, 15, 28]]), colour),
  { face: { at: [0, -4], size: 0.85 } }), move(1, looking(...mood)))
const grumbling = (size, ...look) => picture(190, 140, bolt(62, 112, size, 8), bolt(126, 112, size, -8), place(thundercloud(...look), 95, 64))

const bow = rainbow(210, 210, 180, 0.45) + both(s => cloud(210 + s * 140, 204, 0.7))

// ---- before and after ----------------------------------------------------------------------------------------------------
const flying = (x, y, size) => place(plane(0, pilot), x - 160 * size, y - 105 * size, { size })
const faceIn = (x, y, size) => [x + (head[0] - 160) * size, y + (head[1] - 105) * size, 102 * size, 0, 1].map(Math.round)
const bubbles = list => rows(list, (n, x, y, size) => place(bubble(n), x, y, { size }))

const title = [400, 260, 1.6], landed = [500, 314, 1.4]
const opening = () => picture(1024, 614, heights, cloud(130, 110, 0.9),
  stroke('M150 320Q90 340 50 310Q20 270 60 250Q100 260 70 320Q50 350 0 360', white, 8, 0.8), flying(...title),
  bubbles([[0, 640, 100, 1.1], [1, 860, 110, 1.2], [3, 950, 250, 1.1]]))
const ending = () => picture(1024, 614, heights, place(bow, 90, -20, { size: 2 }), place(isle(), 512, 430, { size: 3.2 }),
  place(hangar, 760, 420, { size: 1.4 }), place(tower, 262, 420, { size: 1.15 }), place(windsock, 790, 262, { size: 0.8 }),
  box(130, 428, 764, 46, 23, '#b9b0e8', { line: white }), stroke(several(7, i => `M${170 + i * 104} 452h54`), white, 5),
  oval(520, 458, 190, 10, '#4b3a63', { see: 0.2 }),
  rod('M424 396L416 444', '#6b6488', 7), bead(415, 447, 11, '#6b6488'), flying(...landed),
  standing(friend('mirel'), 150, 456, 0.85, 'cheer', 0.26), standing(friend('fennic'), 870, 456, 0.85, 'cheer', 0.26),
  rows([[0, 250, 130], [1, 620, 110], [3, 740, 90], [5, 930, 110], [6, 410, 80]], (n, x, y) => icon(fliers[n][0], x, y, 100)),
  rows([[170, 190], [560, 190], [720, 250]], (x, y) => twinkle(x, y, 16, gold)))

const sounds = lang => ({
  'title.mp3': voice(lang('슝슝 비행기!', 'Up in the air!')),
  'voice.mp3': voice(lang('비행기를 끌어서 같은 그림을 다섯 개 모아요! 먹구름은 조심!',
    'Drag your plane, and catch five of a kind! Mind the dark clouds!')),
  'game_fly_1.mp3': effect('propeller', { loop: true, loud: -34 }),
  'game_fly_2.mp3': effect(({ scene, known, glide }) =>
    scene([0, known('bump')], [0.1, glide(700, 240, 1.4, { wobble: 14, depth: 0.2, fade: 0.8 }), 0.6])),
  'game_fly_3.mp3': effect(({ scene, known }) => scene([0, known('sparkle')], [0.1, known('thrust', { seconds: 3.4 })])),
  'game_fly_4.mp3': effect(({ scene, known, gust }) => scene([0, gust(300, 900, 1.4)], [1.1, known('whee'), 0.5]), { loud: -26 }),
  'game_fly_5.mp3': effect('pop'),
  ...filesOf(fliers, ([, korean, english], n) => ({ [`card_${n}.mp3`]: voice(`${lang(korean, english)}!`) })),
})

export default {
  game: [0, 7],
  tile: sky(118, 118, ['#3f9cf0', '#d0cdfa', '#ffd6c4']) + cloud(34, 104, 0.45) + cloud(96, 26, 0.28) + flying(58, 60, 0.29),
  files: lang => ({
    ...sounds(lang),
    ...narrated({
      opText: lang('비행기를 타고 슝! 하늘에서 누구를 만날까요?', 'Up we go! Who will we meet in the sky?'),
      edText: lang('사뿐히 도착! 정말 멋진 조종사예요!', 'A soft landing! What a fine pilot you are!'),
      opVal: faceIn(...title), edVal: faceIn(...landed),
    }),
    'op.jpg': opening(), 'ed.jpg': ending(),

    'bg.jpg': picture(2048, 614, heights),
    'cloud.png': picture(190, 110, place(cloud(0, 0), 95, 62, { see: 0.6 })),
    'smog.png': picture(56, 50, place(puff(white), 28, 25)),
    'data_item.plist': sheet({
      ...filesOf(fliers, ([name, , , colour], n) => {
        const number = String(n + 1).padStart(2, '0')
        return {
          [`${number}.png`]: flies(bubble(n)),
          [`${number}_1.png`]: cardOf(cloud(130, 350, 0.9) + cloud(320, 110, 0.7) + icon(name, 220, 220, 280), lighter(colour, 0.5)),
        }
      }),
      '11.png': flies(booster),
    }),
    'data_other.plist': sheet({
      ...filesOf([0, 1, 2], beat =>
        ({ [`plane1-${beat + 1}.png`]: picture(320, 210, plane(beat)), [`plane2-${beat + 1}.png`]: picture(320, 210, struck(beat)) })),
      'booster1.png': picture(300, 100, flame(0)), 'booster2.png': picture(300, 100, flame(1)),
      'rainbow.png': picture(420, 250, bow),
    }),
    'data_cloud.plist': sheet({
      'cloud1.png': grumbling(0.8, '#9a93cc', 'angry', 'sad'), 'cloud2.png': grumbling(0.95, '#928ac6', 'angry', 'sad'),
      'cloud_light1.png': grumbling(1, '#cfc6ee', 'wide', 'o'), 'cloud_light2.png': grumbling(0.7, '#b4abe0', 'wide', 'o'),
    }),
  }),
}
