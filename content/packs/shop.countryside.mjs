// Mirel's further playgrounds: in the snow, in the rain, at the beach and under the stars. Written as default.garden.mjs is.
import {
  bush, cloud, disc, each, fence, fir, glow, hill, house, icon, lawn, mountain, mushroom, oval, palm, place, posy, rainbow, ridge, rock,
  scattered,
  songs, star, stars, stroke, trail, tree, tuft, twinkle,
} from '../kit.mjs'
import garden from './default.garden.mjs'
import { friendsThere, shell, toys as own, water, woollyHat } from './shop.toys.mjs'

const toys = { ...garden.toys, ...own }
const far = { swing: 22, waves: 1.5, from: 0.9 }, near = { swing: 10, waves: 2.5, from: 0.4 }
const front = { y: 450, w: 1640, h: 150 }
const wooded = (colours, draw) => (w, h) => hill(w, h, 322, colours, far) +
  each([40, 96, 196, 250, 330, 470, 600, 740, 850, 900, 990, 1100, 1190, 1270],
    (x, i) => draw(x, ridge(w, 322, far)(x) + 20, 0.6 + i % 3 * 0.14, i))

export const peaks = (colour, size = 1) => each([[90, 1.1], [300, 0.8], [560, 1.25], [820, 0.85], [1020, 1.15]], ([x, tall]) =>
  mountain(x, 330, tall * size, colour))
export const snowyWood = wooded(['#eef6ff', '#cfe2fa'], (x, y, size) => fir(x, y, size, { leaves: '#7cc0b0', snow: true }))
export const waves = (w, h, y, colours) => hill(w, h, y, colours, { swing: 0 }) + scattered(26, { y: y + 14, w, h: 90 }, (x, at, size) =>
  stroke(`M${x} ${at}q${9 * size} 7 ${18 * size} 0q${9 * size} 7 ${18 * size} 0`, '#ffffff', 3, 0.6))
export const starry = w => place(stars(w, 620, 110), 0, -340)
export const showers = [['rainCloud', 200, 110], ['rainCloud', 900, 130], ['rainCloud', 560, -120], ['rainCloud', 160, -220]]

const hats = { dabu: '#f4574f', fennic: '#2fbf8f', mirel: '#55b4fa', sisel: '#8f6fe8', hulm: '#ffc229' }
const winter = {
  toys, weather: 'snow', song: { ...songs.rainbow, lead: ['musicbox', 'glockenspiel'] },
  ...friendsThere(Object.keys(hats), [['눈이 펑펑 와!', 'Look, it\'s snowing!'], ['눈사람을 간질여 봐!', 'Tickle the snowman!'],
    ['이글루에 누가 있을까?', 'Who lives in the igloo?'], ['썰매 타러 가자!', 'Let\'s go sledging!']], name => ({ wears: { head: woollyHat(hats[name]) } })),
  sky: { colours: ['#6f8fe0', '#8fb4f0', '#c4d9fa', '#ffe6ee'], draw: () => peaks('#a9bdf0'),
    items: [['sun', 330, 140], ['balloon', 240, -60], ['bird', 500, 60, { move: 2, moveVar: 50 }]] },
  hills: { top: 210, draw: snowyWood, items: [] },
  ground: {
    top: 300,
    draw: (w, h) => hill(w, h, 378, ['#ffffff', '#cfe2fa'], near) + fence(560, 398, 5, 0.9, '#d9a56b') + fence(1290, 394, 5, 0.9, '#d9a56b') +
      fir(1620, 410, 1.1, { snow: true }) + icon('sled', 664, 410, 70) +
      scattered(34, front, (x, y, size, i) =>
        i % 3 ? stroke(`M${x} ${y}q${20 * size} -9 ${44 * size} 0`, '#bcd4f5', 3.5) : twinkle(x, y, 7 * size)),
    items: [['igloo', 170, 416], ['snowman', 470, 424], ['lodge', 830, 408], ['festiveFir', 1150, 418], ['rink', 1440, 428]],
  },
}

const rainyWood = {
  toys, weather: 'rain', song: songs.stroll,
  ...friendsThere(['wobin', 'mirel', 'gavi', 'hulm', 'sisel'],
    [['비가 주룩주룩!', 'Pitter, patter, here comes the rain!'], ['웅덩이에서 첨벙첨벙!', 'Let\'s jump in the puddles!'],
      ['달팽이야, 안녕!', 'Hello, little snail!'], ['우산 같이 쓰자!', 'Come under my umbrella!']]),
  sky: {
    colours: ['#6f8fc4', '#8fb0d9', '#bcd9e8', '#e6f5e6'], clouds: '#dbe6f5', pale: '#b9cde8',
    draw: (w, h) => rainbow(760, 330, 230, 0.5) + hill(w, h, 290, ['#a9d6c9', '#9ccdb9'], { swing: 18, waves: 2.4 }), items: showers,
  },
  hills: { top: 170, draw: wooded(['#a3d9a0', '#86c48c'], (x, y, size, i) =>
    i % 2 ? fir(x, y, size * 1.5, { leaves: '#62b096' }) : tree(x, y, size * 1.4, '#74c088')), items: [] },
  ground: {
    top: 130,
    draw: (w, h) => hill(w, h, 378, ['#86cf74', '#52ad62'], near) + trail([820, 400], [860, h + 4], 280, 70) +
      tree(40, 410, 2.6, '#4fb06a') + tree(1610, 408, 2.5, '#4fb06a') +
      bush(650, 408, 1, { dots: '#8fb8ff' }) + bush(990, 408, 0.9, { dots: '#c9a8ff' }) + mushroom(700, 424, 1.2) +
      mushroom(1330, 420, 1.4, '#ffb84a') + lawn(30, front) +
      each([[420, 560, 70], [1180, 540, 90], [120, 500, 60], [1500, 580, 64]], ([x, y, r]) => place(water(r, r / 5), x, y)),
    items: [['snail', 220, 424], ['umbrellas', 500, 420], ['mushroomHome', 820, 410], ['frogPond', 1160, 426], ['puddle', 620, 480],
      ['toadstools', 1450, 424]],
  },
}

const beach = {
  toys, song: songs.hello,
  ...friendsThere(['hulm', 'sisel', 'mirel', 'kukku', 'dabu'], [['바다다!', 'Look, the sea!'], ['모래성을 쌓자!', 'Let\'s build a sandcastle!'],
    ['저기 고래가 있어!', 'There\'s a whale!'], ['야자나무를 흔들어 봐!', 'Give the palm tree a shake!']]),
  sky: {
    colours: ['#2fa0f7', '#55c0ff', '#a8ecff', '#fff6d9'], draw: () => cloud(200, 250, 0.9) + cloud(760, 256, 0.7),
    items: [['sun', 300, 110], ['balloon', 820, -40], ['bird', 760, 70, { move: 2, moveVar: 50 }], ['bird', 850, 40, { move: 2, moveVar: 50 }]],
  },
  hills: {
    top: 190,
    draw: (w, h) => oval(1090, 262, 130, 26, '#a9df94') + palm(1160, 250, 0.5) + waves(w, h, 260, ['#3fb0f0', '#6fdcf0', '#a8f0ec']),
    items: [['farBeacon', 1070, 246], ['boat', 300, 290, { move: 1, moveVar: 140 }], ['whale', 430, 336]],
  },
  ground: {
    top: 340,
    draw: (w, h) => hill(w, h, 374, ['#e6fbff', '#ffffff'], { swing: 7, waves: 7 }) + hill(w, h, 390, ['#fdeab8', '#f8d48e'], near) +
      rock(1590, 424, 1.6) + rock(50, 430, 1.2) +
      scattered(44, front, (x, y, size, i) =>
        i % 9 === 4 ? star(x, y, 11 * size, '#ff9a7d') : i % 9 ? oval(x, y, 4 * size, 2 * size, '#e8bf7c') : shell(x, y, size * 0.8)),
    items: [['crab', 160, 440], ['coconuts', 380, 424], ['sandcastle', 840, 430], ['parasol', 1180, 440], ['coconuts', 1460, 424]],
  },
}

const firefly = (x, y) => ['firefly', x, y, { move: 3, moveVar: [x - 250, 220, x + 250, 380] }]
const camp = {
  toys, song: songs.letters,
  ...friendsThere(['nemt', 'dabu', 'mirel', 'fennic', 'wobin'],
    [['별이 반짝반짝!', 'The stars are twinkling!'], ['모닥불이 따뜻해.', 'The fire is nice and warm.'],
      ['부엉이가 깨어 있네!', 'The owl is awake!'], ['텐트에 누가 있을까?', 'Who\'s in the tent?']]),
  sky: {
    colours: ['#23245e', '#34368a', '#5a54b0', '#c99ad0'], clouds: '#7672c0', pale: false, draw: w => starry(w) + peaks('#6f70c0', 0.7),
    items: [['sleepyMoon', 800, 120], ['planet', 300, -160]],
  },
  hills: {
    top: 210, items: [],
    draw: (w, h) => wooded(['#5a7cb8', '#4a64a6'], (x, y, size) => fir(x, y, size, { leaves: '#43809a' }))(w, h) +
      house(410, 330, 0.3, { walls: '#b4aede', tiles: '#7a62b8', lit: true }),
  },
  ground: {
    top: 240,
    draw: (w, h) => hill(w, h, 378, ['#5aa0a8', '#3f7896'], near) + oval(1010, 450, 300, 70, glow('#ffe0a0'), { see: 0.5 }) +
      fir(60, 410, 1.6, { leaves: '#3f8f92' }) +
      fir(1590, 408, 1.5, { leaves: '#3f8f92' }) + bush(600, 406, 0.9, { leaves: '#4a9a98' }) + rock(1110, 428, 1) + posy(1340, 428, 0.9) +
      scattered(36, front, (x, y, size, i) => i % 4 ? tuft(x, y, size * 0.8, '#6fb8b0') :
        disc(x, y, 12, glow('#f3ffa8')) + disc(x, y, 2.2, '#ffffff')),
    items: [['toadstools', 200, 424], ['owlTree', 430, 412], ['tent', 770, 414], ['campfire', 1020, 432], ['telescope', 1220, 420],
      ['choir', 1450, 426],
      firefly(600, 280), firefly(1100, 250), firefly(1300, 330)],
  },
}

export default [winter, rainyWood, beach, camp]
