// Mirel's playground: a garden with a cottage, an apple tree and a pond.
import {
  ball, blossom, box, bush, crown, disc, door, down, drop, fence, fir, flower, friend, greens, hill, house, lawn, millSails, millTower,
  mountain, mushroom, oval, place, pond, posed, posy, reeds, ridge, rock, shadow, shape, songs, spin, stalk, stroke, trail, tree,
  trunk, tuft, wandering,
} from '../kit.mjs'
import { counted, during, flies, gladUntil, hidden, note, rocks, smiley, springs, toy } from './default.toys.mjs'

// Knock, and somebody comes out to wave.
const smoke = [0, 1, 2]
const rising = i => {
  const from = values => [...values, ...values].slice(2 * i, 2 * i + 7)   // each puff at another point of the same way
  return { even: true, size: from([0, 0.7, 1.1, 1.3, 0.9, 0]), lift: from([0, 10, 22, 34, 46, 54]), shift: from([0, 1, 5, 11, 19, 26]) }
}
const cottage = toy({
  ...counted('smoke', smoke, () => [disc(0, 0, 9, '#ffffff') + disc(8, 3, 6, '#ffffff'), 49, -186]),
  walls: [house(0, 0, 1, { open: true })],
  door: [place(door(42, 68, '#5cb8f0'), 21, 0), -21, -4, 'walls'],
  guest: [hidden(place(posed(friend('wobin'), 'wave', 0.3), 0, 0, { size: 0.36 })), 0, -2],
}, {
  idle: { length: 3, ...counted('smoke', smoke, rising) },
  tap: { length: 3, ...counted('smoke', smoke, rising), walls: springs(0, 0.05),
    door: { wide: [[0, 1], [0.2, 1], [0.5, -0.5], [2.6, -0.5], [2.9, 1]] },
    guest: { ...during(0.45, 2.6), size: [[0, 0.6], [0.45, 0.6], [0.75, 1.1], [2.3, 1.1], [2.6, 0.6]], turn: [0, 0, -8, 8, -8, 8, 0, 0] } },
  sound: 'bell', size: 1.36,
})

// Shake it: the apples drop, bounce, and grow again.
const apples = [[-66, -128], [-22, -196], [8, -136], [44, -184], [66, -122]]
const apple = stroke('M0 -10q0 -5 3 -8', '#8f5f42', 2.5) + shape('M2 -13q6 -7 12 -3q-5 6 -12 3Z', '#c6ec92') +
  oval(0, 0, 13, 12, ball('#ff9a8a', '#f0484f')) + oval(-5, -4, 3, 2.2, '#ffffff', { see: 0.7 })
const falling = ([, y], i) => {
  const t = 0.15 + i * 0.13, ground = y + 8 - i % 2 * 10
  return { lift: [[0, 0], [t, 0], [t + 0.35, ground], [t + 0.5, ground + 26], [t + 0.65, ground], [2.1, ground], [2.15, 0]],
    size: [[0, 1], [1.85, 1], [2.08, 0], [2.2, 0], [2.5, 1.2], [2.7, 1]] }
}
const appleTree = toy({
  trunk: [shadow(4, 0, 74) + place(trunk, 0, 0, { size: 2.5 })], crown: [place(crown('#5cc24f'), 0, 90, { size: 2.5 }), 0, -90],
  ...counted('apple', apples, ([x, y]) => [apple, x, y]),
}, {
  idle: { length: 4, crown: rocks(1.4), ...counted('apple', apples, (_, i) => rocks(i % 2 ? 10 : -10)) },
  tap: { length: 2.7, crown: { turn: [[0, 0], [0.12, 7], [0.28, -7], [0.44, 5], [0.6, -3], [0.8, 0]] }, ...counted('apple', apples, falling) },
  sound: 'boing',
})

// A fish leaps over the duck.
const duck = shape('M-24 -12Q-24 -28 -4 -26Q14 -24 28 -34Q36 -2 8 2H-8Q-24 2 -24 -12Z', ball('#fff3a0', '#ffcf3e')) +
  disc(-14, -38, 16, ball('#fff3a0', '#ffd84e')) +
  oval(-31, -34, 8, 4.4, '#ff9440') + disc(-19, -42, 2.6, '#6b4450') + oval(-12, -33, 4, 2.8, '#ffa08a') +
  shape('M-4 -18Q8 -20 18 -20Q14 -4 0 -8Z', '#ffc233') +
  stroke('M-30 2q10 5 20 1t20 0t20 -1', '#ffffff', 3)
const fish = shape('M-16 0L-36 -14Q-30 0 -36 14Z', '#ff8a5c') + oval(0, 0, 23, 16, ball('#ffc08a', '#ff7d4f')) +
  stroke('M-6 -13q-6 13 0 26', '#fff8ec', 4) +
  disc(11, -4, 4.6, '#ffffff') + disc(12, -4, 2.6, '#6b4450')
const splashes = [[-80, -26, 44], [-80, 20, 50], [80, -20, 50], [80, 28, 42]]
const duckPond = toy({
  water: [reeds(-118, -22, 1.2) + pond(0, 0) + reeds(128, -8, 1) + rock(-132, 28, 0.8)], duck: [duck, 0, 4], fish: [hidden(fish), -80, -4],
  ...counted('splash', splashes, ([x]) => [hidden(drop(0, 0, 8)), x, -4]),
}, {
  idle: { length: 6, duck: { shift: [0, -30, 0, 30, 0], turn: [0, 4, -4, 4, -4, 4, 0] } },
  tap: { length: 1.8, duck: springs(0.5, 0.25),
    fish: { ...during(0.05, 1.2), even: true, shift: [[0, 0], [1.2, 160], [1.8, 0]], turn: [[0, -70], [1.2, 70], [1.8, 0]],
      lift: [0, 60, 105, 132, 140, 132, 105, 60, 0].map((high, i) => [i * 0.15, high]) },
    ...counted('splash', splashes, ([x, ...to]) => flies(x < 0 ? 0.05 : 1.15, 0.5, to)) },
  sound: ({ scene, known }) => scene([0, known('splash'), 0.6], [0.7, known('duck')]),
})

// Three flowers that sleep until they may sing.
const singers = [[-78, 104, '#ff8fb5'], [80, 92, '#b99cff'], [0, 150, '#ffb84a']]
const choir = toy({
  ...counted('stalk', singers, ([x, tall]) =>
    [shadow(0, 0, 30) + stroke(`M0 0V${-tall}`, '#4fa851', 8) + place(stalk(70), 0, 0) + tuft(0, 3, 1.6), x, 0]),
  ...counted('head', singers, ([x, tall, colour], i) =>
    [blossom(50, colour, 9) + disc(0, 0, 27, ball('#fff6c9', '#ffdc6b')), x, -tall, `stalk${i}`]),
  ...counted('face', singers, ([x, tall], i) => [{ asleep: smiley(0.72).asleep, glad: smiley(0.72).glad }, x, -tall - 2, `head${i}`]),
  ...counted('note', singers, ([x, tall, colour]) => [hidden(note(colour)), x + 30, -tall - 36]),
}, {
  idle: { length: 4, ...counted('stalk', singers, (_, i) => rocks(i % 2 ? 3 : -3)) },
  tap: { length: 2, ...counted('stalk', singers, () => ({ turn: [0, 12, -12, 12, -12, 0] })),
    ...counted('head', singers, (_, i) => springs(i * 0.3, 0.2)),
    ...counted('face', singers, () => gladUntil(1.9, 'asleep')), ...counted('note', singers, (_, i) => flies(0.1 + i * 0.3, 1.1, [24, 60])) },
  sound: 'strum',
})

// Toadstools that bounce like drums, one after the other.
const stools = [[0, -6, 4.2, '#ff6b6b'], [-84, 8, 2.4, '#ffb84a'], [80, 12, 2, '#b99cff']]
const toadstools = toy({
  ...counted('stool', stools, ([x, y, size, colour]) => [mushroom(0, 0, size, colour), x, y]),
  face: [smiley(0.8), 0, -34, 'stool0'], ...counted('note', stools, ([x, y, size, colour]) => [hidden(note(colour)), x, y - size * 38]),
}, {
  idle: { length: 3, stool0: { tall: [1, 1.025, 1] } },
  tap: { length: 1.6, face: gladUntil(1.5), ...counted('stool', stools, (_, i) => springs(i * 0.3, 0.26)),
    ...counted('note', stools, (_, i) => flies(0.1 + i * 0.3, 0.8, [10, 60])) },
  sound: 'jump',
})

const mill = toy({ tower: [millTower], sails: [millSails, 0, -116, 'tower'] }, {
  idle: { length: 14, sails: spin(1) }, tap: { length: 2, sails: spin(3), tower: springs() }, sound: 'whoosh', size: 0.7,
})

const wing = flip => place(shape('M0 0Q4 -26 22 -22Q32 -10 10 1Q26 6 18 18Q6 22 0 2Z', ball('#fff3b0', '#ffb84a')) +
  disc(17, -13, 4, '#ffffff') + disc(12, 11, 2.6, '#ff8fb5'), 0, 0, { flip })
const butterfly = toy({
  wings: [wing(false) + wing(true)],
  body: [box(-3, -12, 6, 26, 3, down('#a87fd0', '#7a5aa8')) + stroke('M-1 -11q-2 -8 -7 -10M1 -11q2 -8 7 -10', '#7a5aa8', 1.6)],
}, {
  idle: { length: 0.5, wings: { wide: [1, 0.45, 1] }, all: { lift: [0, 5, 0] } },
  tap: { length: 1, all: { ...spin(1), lift: [0, 50, 0] } }, sound: 'twinkle',
})

const far = { swing: 22, waves: 1.5, from: 0.9 }, near = { swing: 10, waves: 2.5, from: 0.4 }

export default {
  song: songs.meadow,
  toys: { cottage, appleTree, duckPond, choir, toadstools, mill, butterfly },
  figure: name => [friend(name), wandering, { size: 0.76 }],
  onCard: 0.8,   // their size in my room
  inKorean: { gavi: '가비', dabu: '다부', mirel: '미렐', fennic: '페닉', sisel: '시셀' },
  residents: {
    gavi: [['안녕! 나는 가비야!', 'Hello! I\'m Gavi!'], ['폴짝 뛸까?', 'Shall we hop?'], ['히히히!', 'Hee hee hee!']],
    dabu: [['나는 다부야.', 'I\'m Dabu.'], ['사과 먹고 싶다!', 'I\'d love an apple!'], ['안아 줘!', 'Give me a hug!']],
    mirel: [['안녕, 나는 미렐이야!', 'Hi, I\'m Mirel!'], ['같이 놀자!', 'Let\'s play!'], ['신난다!', 'This is fun!']],
    fennic: [['나는 페닉이야!', 'I\'m Fennic!'], ['연못에 물고기가 있어!', 'There\'s a fish in the pond!'], ['랄랄라!', 'La la la!']],
    sisel: [['반가워, 시셀이야!', 'Hello, I\'m Sisel!'], ['꽃들이 노래해!', 'The flowers can sing!'], ['같이 춤추자!', 'Dance with me!']],
  },
  sky: {
    colours: ['#3fa5f7', '#62c3ff', '#b4e8ff', '#f4fbe9'],
    draw: (w, h) => [[360, 1.15], [90, 0.75], [230, 0.5], [690, 0.7], [940, 0.55], [1040, 0.8]].map(([x, size]) => mountain(x, 310, size)).join('') +
      hill(w, h, 296, greens.haze, { swing: 16, waves: 2.4 }),
    items: [['sun', 836, 184], ['rainCloud', 300, -110], ['balloon', 330, 150, { move: 1, moveVar: 170 }], ['balloon', 820, -40],
      ['bird', 760, 60, { move: 2, moveVar: 50 }], ['bird', 850, 30, { move: 2, moveVar: 50 }], ['bird', 600, -220, { move: 2, moveVar: 40 }]],
  },
  hills: {
    top: 230,
    draw: (w, h) => {
      const at = ridge(w, 322, far)
      return hill(w, h, 322, greens.far, far) + house(476, at(476) + 22, 0.3, { tiles: '#b9a8f0' }) +
        house(250, at(250) + 24, 0.28, { tiles: '#ffc15e' }) +
        [40, 90, 196, 330, 600, 850, 890, 990, 1190, 1270].map((x, i) => i % 3 === 1
          ? fir(x, at(x) + 18, 0.6, { leaves: '#74c48e' }) : tree(x, at(x) + 20, 0.5 + i % 2 * 0.14, '#8fd274')).join('')
    },
    items: [['mill', 1086, 362]],
  },
  ground: {
    top: 310,
    draw: (w, h) => hill(w, h, 378, greens.near, near) + trail([820, 400], [860, h + 4], 300, 70) +
      fence(566, 398, 6, 0.9) + fence(950, 396, 3, 0.9) + fence(1310, 394, 15, 0.9) + fence(4, 392, 15, 0.9) +
      bush(668, 410, 0.9, { dots: '#ff8fa8' }) + bush(966, 412, 0.85, { dots: '#ffffff' }) + bush(330, 404, 0.9, { dots: '#ffd23e' }) +
      bush(1618, 410, 1) +
      lawn(22, { y: 450, w: 640, h: 150, seed: 4 }) + lawn(20, { x: 1030, y: 470, w: 600, h: 130, seed: 9 }) +
      [[600, 424], [1350, 430], [290, 436]].map(([x, y], i) => posy(x, y, 0.85, i)).join('') + flower(30, 440, 0.9, '#ffd6e4'),
    items: [['toadstools', 150, 420], ['appleTree', 460, 412], ['cottage', 820, 408], ['duckPond', 1160, 424], ['choir', 1490, 424],
      ['butterfly', 640, 300, { move: 3, moveVar: [200, 220, 760, 360] }], ['butterfly', 1240, 310, { move: 3, moveVar: [980, 220, 1560, 360] }]],
  },
}
