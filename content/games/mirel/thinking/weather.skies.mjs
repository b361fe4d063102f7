// The seven weathers. Each has a land, figures that move in it, and a sign: the same face as in the sky, so that it can be matched.
import {
  again, alive, around, blink, cloud, drop, each, egg, friend, icon, looking, move, oval, place, posed, puffs, rainbow, rows, several,
  snowman, solid, spin, stroke, sway, white,
} from '../../../kit.mjs'

const puffy = colour => solid(puffs([[-104, 14, 48], [-48, -26, 60], [34, -34, 68], [104, 12, 50]]) + 'M-104 0H104V62H-104Z', colour)
const cloudWith = (colour, behind = {}) => alive({ ...behind, body: puffy(colour) }, { face: { at: [0, 0], size: 1.3 } })
const drifting = (length, mouth, ...more) => move(length, looking(blink(length / 2), mouth), { all: { shift: sway(-14) } }, ...more)
const bolt = solid('M-6 0H46L18 62H52L-28 178L-6 92H-42Z', '#ffd93d')
const leaf = (x, y, turn) => icon('fallen-leaf', x, y, 54, { turn })

const sunny = alive({
  rays: [around(12, i => solid(`M-19 -104Q0 ${i % 2 ? -180 : -216} 19 -104Z`, '#ffb53d')), 0, 0], body: solid(egg(0, 0, 104, 104), '#ffd93d'),
}, { face: { at: [0, -8], size: 1.8 } })
const cloudy = cloudWith('#f4f6ff', { far: [cloud(-210, 36, 1.2, '#dfe4f2') + cloud(200, -20, 1.1, '#dfe4f2'), 0, 0] })
const rainy = cloudWith('#bcd6fa')
const stormy = cloudWith('#9d97d1', { left: [place(bolt, -70, 40), -70, 40], right: [place(bolt, 66, 40, { size: 0.8 }), 66, 40] })
const arc = alive({
  body: rainbow(0, 110, 250), left: [cloud(-205, 110, 1.1), -205, 110], right: [cloud(205, 110, 1.1), 205, 110],
})
const snowy = snowman({ hat: '#5cb8f0' })
const rings = [[150, 26], [112, 44], [70, 66], [20, 92], [-44, 122], [-116, 156]]
const whirl = alive({
  ...Object.fromEntries(rings.map(([y, r], i) => [`ring${i}`, [solid(egg(0, y, r, 20 + r / 4), i % 2 ? '#c3d0e8' : '#a9bbdd',
    stroke(`M${-r} ${y}Q0 ${y + r / 2.5} ${r} ${y}`, white, 5, 0.6)), 0, y]])),
  leaves: [leaf(-190, -30, 20) + leaf(150, 50, 120) + leaf(-110, 110, 220), 0, 0],
}, { face: { at: [0, -130], size: 1.4, on: 'ring5' } })
const puddle = alive({
  body: oval(0, 84, 150, 26, '#8fd0f5'), ripple: [oval(0, 84, 130, 20, 'none', { line: white, width: 3 }), 0, 84],
  chick: [icon('umbrella', 12, -44, 210, { turn: -12 }) + place(posed(friend('chick')), -10, 88, { size: 0.56 }), 0, 84],
})

/** `figures`: [its file, the figure, its move, how the skeleton is made]. */
export const weathers = lang => ({
  cloud: {
    sky: ['#9fb2d1', '#c9d5e8', '#e6ebf2'], dull: 0.25, sign: place(posed(cloudWith('#f4f6ff')), 0, 6, { size: 1.1 }), tint: '#aebfdc',
    far: cloud(130, 170, 1.1, '#d5dcec') + cloud(880, 110, 1.2, '#d5dcec'),
    figures: [['cloud', cloudy, drifting(5, 'smile', { far: { shift: sway(30) } }), { size: 1.25, aside: 60, middle: 30 }]],
    says: lang('해님이 어디로 숨었을까요?', 'Where is the sun? It is hiding!'),
  },
  rain: {
    sky: ['#6f8fc4', '#a3bbdc', '#cfdeea'], dull: 0.3, tint: '#cfe6ff',
    sign: place(posed(rainy), 0, -44, { size: 0.9 }) +
      rows([[-84, 60], [-28, 88], [28, 60], [84, 88]], (x, y) => drop(x, y, 18, '#3fa9f5')),
    far: several(7, i => cloud(i * 170, 20 + i % 2 * 30, 1.5, '#9db4dc')),
    figures: [
      ['rain_a', puddle, { length: 1.6, chick: { turn: sway(-5) }, ripple: { size: [0.4, 1.1], see: [1, 1, 0] } }],
      ['rain_b', rainy, drifting(4, 'smile'), { size: 1.15, middle: 64 }],
    ],
    says: lang('주룩주룩! 우산을 써요.', 'Drip, drop! Take your umbrella!'),
  },
  rainbow: {
    sky: ['#7ccbff', '#c9ecff', '#fff1f6'], sign: place(posed(arc), 0, -4, { size: 0.62 }), tint: '#bfe8ff', far: '',
    figures: [['rainbow', arc, { length: 3, body: { size: [1, 1.02, 1] }, left: { lift: sway(8) }, right: { lift: sway(-8) } },
      { size: 1.1, aside: 150, middle: 20 }]],
    says: lang('하늘이 알록달록해요!', 'Look at the colours in the sky!'),
  },
  snow: {
    sky: ['#7f9fdc', '#b4c9f0', '#dfe9fa'], isWinter: true, tint: '#8fb0ea', far: '',
    sign: place(posed(snowy), 0, 118, { size: 0.94 }) + rows([[-132, -70], [136, -60], [-136, 66], [132, 70]], (x, y) =>
      place(around(6, stroke('M0 0V-26M-8 -21L0 -14L8 -21', white, 5)), x, y)),
    figures: [['snow', snowy, move(2.4, looking(blink(1.2), 'smile'), { head: { turn: sway(-5) }, armR: { turn: again(2, -18, 8) } }),
      { size: 1.25, middle: 92 }]],
    says: lang('아이, 추워! 온 세상이 하얘요.', 'How cold! Everything is white.'),
  },
  storm: {
    sky: ['#4a4a8a', '#7a76ad', '#aaa3c9'], dull: 0.5, sign: place(posed(stormy), 0, -44, { size: 0.78 }), tint: '#c9c2ec',
    far: several(7, i => cloud(i * 170, 30 + i % 2 * 36, 1.5, '#66629e')),
    figures: [['storm', stormy, drifting(2.4, 'o', { left: { size: [1, 1.15, 0.9, 1, 1] }, right: { size: [1, 0.9, 1, 1.2, 1] } }),
      { size: 1.25, aside: 100, middle: -70 }]],
    says: lang('우르릉 쾅! 얼른 집으로 들어가요!', 'Rumble, rumble! Quick, let\'s go inside!'),
  },
  sunny: {
    sky: ['#58bdff', '#a5e1ff', '#fffbe0'], sign: place(posed(sunny), 0, 0, { size: 0.76 }), tint: '#8fd6ff', far: '',
    figures: [['sunny', sunny, move(6, looking(blink(2), 'open'), { rays: spin(1 / 6) }), { size: 0.92, aside: 70 }]],
    says: lang('참 따뜻하고 환해요!', 'How warm and bright!'),
  },
  tornado: {
    sky: ['#8fb5b0', '#c9d9bd', '#f0e6c4'], dull: 0.15, sign: place(posed(whirl), 0, 2, { size: 0.7 }), tint: '#e6f0cf',
    far: each([[60, 170], [660, 130], [120, 270]], ([x, y]) =>
      stroke(`M${x} ${y}h110a22 22 0 1 0 -22 -26M${x + 30} ${y + 22}h120`, white, 6, 0.6)),
    figures: [['tornado', whirl, move(1.2, looking('open', 'o'), { leaves: { wide: [1, -1, 1] } },
      ...rings.map((_, i) => ({ [`ring${i}`]: { shift: [0, 1, 2, 3, 4].map(k => 16 * Math.sin(k * Math.PI / 2 + i)) } }))),
      { aside: 120, middle: 26 }]],
    says: lang('빙글빙글! 나뭇잎이 날아가요.', 'Round and round! The leaves fly away.'),
  },
})
