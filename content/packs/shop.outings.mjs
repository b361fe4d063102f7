// Bexa's further playgrounds: a pass in the snow, a harbour in the rain, a fair at dusk, and the moon. Written as default.town.mjs is.
import {
  bench, block, box, bunting, down, each, fir, glow, hill, icon, oval, place, rock, rod, scattered, several, signpost, skyline, songs,
  streetLamp, stroke, townHouse, tree,
} from '../kit.mjs'
import town, { highStreet } from './default.town.mjs'
import { peaks, showers, snowyWood, starry, waves } from './shop.countryside.mjs'
import { crater, snowCap, toys as own, vehiclesThere, water } from './shop.toys.mjs'

const toys = { ...town.toys, ...own }
const flat = { swing: 3, waves: 5 }

const pass = {
  toys, weather: 'snow', song: songs.work,
  ...vehiclesThere(['skav', 'teskel', 'bexa', 'jorb', 'rulik'],
    [['눈이 펑펑 와!', 'Look, it\'s snowing!'], ['미끄러우니까 천천히!', 'Slowly now, it\'s slippery!'],
      ['케이블카가 지나가!', 'There goes the cable car!'], ['차고 문을 두드려 봐!', 'Knock on the garage door!']]),
  sky: {
    colours: ['#4f8fe8', '#7fb8f7', '#c4e0fc', '#fff0e6'], draw: w => peaks('#9db8ee', 1.3) + stroke(`M0 40H${w}`, '#7f8cb8', 3),
    items: [['sun', 700, -90], ['redCar', 240, 40, { move: 1, moveVar: 50 }], ['yellowCar', 860, 40, { move: 1, moveVar: 50 }],
      ['helicopter', 300, -190, { move: 2, moveVar: 50 }]],
  },
  hills: { top: 210, draw: snowyWood, items: [] },
  ground: {
    top: 180,
    draw: (w, h) => hill(w, h, 354, ['#ffffff', '#dbeafc'], flat) + highStreet(w, h) + box(0, 366, w, 36, 0, '#f4f9ff') +
      several(21, i => snowCap(i * 80 + 20, 408, 46)) + hill(w, h, 500, ['#ffffff', '#d5e5fa'], { swing: 4, waves: 11 }) +
      streetLamp(630, 396, 1.1, { lit: true }) + signpost(1010, 396, 0.9, 'snowflake') + fir(1610, 390, 1.3, { snow: true }) + fir(30, 390, 1.2, { snow: true }),
    items: [['lodge', 200, 388], ['snowman', 480, 394], ['ploughShed', 820, 390], ['festiveFir', 1170, 392], ['igloo', 1430, 390]],
  },
}

const bollard = x => block(x - 9, 354, 18, 28, 5, '#7d769c') + block(x - 15, 346, 30, 14, 7, '#8f88b0')
const harbour = {
  toys, weather: 'rain', song: songs.everyday,
  ...vehiclesThere(['brimo', 'mava', 'bexa', 'lumio', 'gusto'],
    [['비가 주룩주룩!', 'Pitter, patter, here comes the rain!'], ['큰 배가 들어왔어!', 'A big ship has come in!'],
      ['와이퍼가 쓱싹쓱싹!', 'My wipers go swish, swish!'], ['웅덩이에서 첨벙!', 'Splash, through the puddle!']]),
  sky: { colours: ['#6684bc', '#8aa8d6', '#b9d2e8', '#f0ecdc'], clouds: '#dbe6f5', pale: '#b4c8e6', draw: w => skyline(w, 290, { tall: 80 }),
    items: showers },
  hills: {
    top: 260, draw: (w, h) => waves(w, h, 280, ['#4f9cd9', '#6fc0e3', '#8fd9e6']),
    items: [['boat', 200, 312, { move: 1, moveVar: 150 }], ['ship', 660, 362], ['whale', 1230, 330]],
  },
  ground: {
    top: 200,
    draw: (w, h) => highStreet(w, h) + each([330, 620, 740, 900, 1020, 1380], bollard) +
      stroke('M620 358q60 26 120 0M900 358q60 26 120 0', '#e8c08c', 4) +
      townHouse(70, 384, 0.9, { colour: '#a8d8fa', lit: true }) + icon('anchor', 1400, 368, 50) + icon('ring-buoy', 680, 378, 38) +
      each([[330, 570, 70], [1200, 540, 84], [1500, 580, 64]], ([x, y, r]) => place(water(r, r / 6), x, y)),
    items: [['umbrellas', 250, 392], ['beacon', 460, 392], ['crane', 1160, 392], ['puddle', 800, 470], ['carWash', 1520, 384]],
  },
}

const fair = {
  toys, song: { ...songs.morning, mood: 'march' },
  ...vehiclesThere(['moffa', 'lirra', 'bexa', 'valo', 'wemi'],
    [['놀이공원에 왔어!', 'We\'re at the fair!'], ['회전목마 타러 가자!', 'Let\'s ride the roundabout!'],
      ['불꽃놀이다!', 'Look, fireworks!'], ['서커스가 시작돼!', 'The circus is starting!']]),
  sky: {
    colours: ['#4a3f9e', '#7a62c9', '#e88fc0', '#ffd9a0'], clouds: '#f0c4e6', pale: false, draw: w =>
      skyline(w, 370, { tall: 120, colours: ['#c99ad9', '#d9a6d9', '#b994d6'], lights: '#ffe9a8' }),
    items: [['pinkFirework', 200, 100], ['goldFirework', 760, 84], ['goldFirework', 400, -120], ['pinkFirework', 900, -170],
      ['balloon', 330, 150, { move: 1, moveVar: 170 }]],
  },
  hills: {
    top: 250, draw: (w, h) => hill(w, h, 326, ['#a9cf9a', '#86b88c'], { swing: 10, waves: 3 }) +
      each([60, 170, 300, 560, 790, 1000, 1130, 1260], (x, i) => tree(x, 346, 0.66 + i % 2 * 0.2, '#7fbf8c')),
    items: [['bigWheel', 900, 336]],
  },
  ground: {
    top: 180,
    draw: (w, h) => hill(w, h, 354, ['#96d074', '#6cb862'], flat) + highStreet(w, h, { crossing: 820 }) +
      box(0, 368, w, h - 368, 0, '#7a3fae', { see: 0.26 }) + bunting([20, 270], [310, 270]) + bunting([1330, 270], [1620, 270]) +
      each([20, 310, 1330, 1620], x => oval(x, 394, 150, 30, glow('#ffe9a8')) + streetLamp(x, 392, 1.1, { lit: true })) + bench(1070, 392, 0.95),
    items: [['parlour', 160, 384], ['carousel', 490, 392], ['bigTop', 820, 390], ['balloons', 1220, 396], ['fountain', 1480, 390]],
  },
}

const dust = ['#d9d0f5', '#b4a8e3']
const moonBase = {
  toys, song: songs.tools,
  ...vehiclesThere(['tufo', 'kelpo', 'bexa', 'pelmo', 'skav'],
    [['여기는 달나라야!', 'We\'re on the moon!'], ['셋, 둘, 하나, 발사!', 'Three, two, one, lift off!'],
      ['저기 지구가 보여!', 'I can see the Earth!'], ['몸이 둥실둥실!', 'I feel so light!']]),
  sky: {
    colours: ['#1f1f58', '#2b2c78', '#47409e', '#8a6fd0'], clouds: false, pale: false, draw: starry,
    items: [['earth', 740, 110], ['planet', 160, 120], ['planet', 860, -190], ['saucer', 400, 90, { move: 1, moveVar: 40 }],
      ['saucer', 300, -170, { move: 2, moveVar: 30 }]],
  },
  hills: {
    top: 200, items: [],
    draw: (w, h) => each([[140, 0.8], [520, 0.6], [900, 0.7], [1200, 0.9]], ([x, size]) => rock(x, 350, size * 4.4, '#8f82d0')) +
      hill(w, h, 330, ['#b0a4e6', '#9a8cd6'], { swing: 14, waves: 3 }),
  },
  ground: {
    top: 280,
    draw: (w, h) => hill(w, h, 378, dust, { swing: 8, waves: 3 }) + rock(640, 414, 1.2) + rock(1330, 420, 1.5) + rock(40, 420, 1.4) +
      rod('M1020 414V310', '#ffffff', 5) + box(1022, 308, 60, 40, 6, down('#ffd75e', '#ffb52e')) + icon('bus', 1052, 327, 32) +
      scattered(16, { y: 460, w, h: 140 }, (x, y, size, i) => place(crater(i % 3 ? 22 * size : 48 * size), x, y)),
    items: [['telescope', 190, 420], ['rocket', 480, 416], ['dome', 820, 412], ['peeker', 1190, 420], ['peeker', 1490, 430]],
  },
}

export default [pass, harbour, fair, moonBase]
