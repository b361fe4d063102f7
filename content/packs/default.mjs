// What a theme brings on its first day: the playground behind the hub with those who live there,
// the child's own figure with its faces, and the games that need no download.
import bus from '../games/bexa/bus.mjs'
import { cloud, fir, greens, hill, icon, sky, strewn, tree } from '../kit/art.mjs'
import { effect } from '../kit/effect.mjs'
import { friend } from '../kit/friends.mjs'
import { picture } from '../kit/render.mjs'
import { ball, box, disc, down, lighter, oval, place, shape, stroke } from '../kit/shapes.mjs'
import { skeleton, thing } from '../kit/skeleton.mjs'
import { songs } from '../kit/songbook.mjs'
import { tune } from '../kit/tune.mjs'
import { vehicle } from '../kit/vehicles.mjs'
import { voice } from '../kit/voice.mjs'
import { childFiles } from './default.child.mjs'

// ---- those who wander on the hub ------------------------------------------------------------------------------------
const wandering = { stand: 'stand', walk: 'walk', reverse: 'dangle', act_1: 'wave', act_2: 'hop', act_3: 'dance' }
const rolling = { ...wandering, walk: 'drive', act_1: 'cheer' }

const lines = {
  mirel: [['안녕, 나는 미렐이야!', 'Hi, I\'m Mirel!'], ['같이 놀자!', 'Let\'s play!'], ['신난다!', 'This is fun!']],
  fennic: [['나는 페닉!', 'I\'m Fennic!'], ['어디 가?', 'Where are you going?'], ['랄랄라!', 'La la la!']],
  dabu: [['나는 다부야.', 'I\'m Dabu.'], ['꿀 먹고 싶다!', 'I\'d love some honey!'], ['안아 줘!', 'Give me a hug!']],
  gavi: [['개굴! 가비야!', 'Ribbit! I\'m Gavi!'], ['폴짝 뛸까?', 'Shall we hop?'], ['히히히!', 'Hee hee hee!']],
  bexa: [['빵빵! 벡사야!', 'Beep beep! I\'m Bexa!'], ['출발할까?', 'Shall we go?'], ['부릉부릉!', 'Vroom vroom!']],
  valo: [['나는 발로!', 'I\'m Valo!'], ['달리기 시합 하자!', 'Let\'s race!'], ['씽씽!', 'Whoosh!']],
  kelpo: [['나는 켈포야!', 'I\'m Kelpo!'], ['도와줄까?', 'Can I help?'], ['삐뽀삐뽀!', 'Wee-oo, wee-oo!']],
  wemi: [['안녕, 웨미야!', 'Hello, I\'m Wemi!'], ['아프면 말해!', 'Tell me if it hurts!'], ['고마워!', 'Thank you!']],
}
const figures = {
  mirel: name => skeleton(friend(name), wandering, { size: 0.86 }),
  bexa: name => skeleton(vehicle(name), rolling, { size: 0.82, flip: true }),
}
const cast = (theme, names, lang) => Object.fromEntries(names.flatMap(name => [
  [`${name}.json`, figures[theme](name)],
  ...lines[name].map((line, i) => [`${name}_${i + 1}.mp3`, voice(lang(...line), name)]),
  [`${name}_s.mp3`, voice(lang('우와아!', 'Wheee!'), name)],
]))

// ---- things that answer a tap ---------------------------------------------------------------------------------------
const sway = { length: 3, body: { turn: [-1.5, 1.5, -1.5] } }
const bounce = { length: 0.9, body: { tall: [1, 0.86, 1.1, 0.96, 1], wide: [1, 1.1, 0.94, 1.03, 1] } }
const flutter = { length: 0.5, body: { wide: [1, 0.4, 1], lift: [0, 6, 0] } }
const float = { length: 3, body: { lift: [0, 14, 0], turn: [-2, 2, -2] } }
const loop = { length: 1.2, body: { turn: [0, 360], lift: [0, 60, 0] } }
const hotAirBalloon = stroke('M-30 -70L-14 -22M30 -70L14 -22', '#8a5a3b', 3) + box(-18, -26, 36, 26, 6, down('#d89a5c', '#b0743c')) +
  shape('M-20 -60Q-78 -110 -74 -154C-70 -206 -34 -228 0 -228S70 -206 74 -154Q78 -110 20 -60Z', down('#ff9bb8', '#ff6f97')) +
  shape('M-8 -60Q-36 -110 -34 -154C-32 -206 -14 -228 0 -228S32 -206 34 -154Q36 -110 8 -60Z', down('#ffe9a8', '#ffd25e'))
const smilingSun = thing({
  rays: Array.from({ length: 12 }, (_, i) => place(box(-6, -104, 12, 26, 6, '#ffc533'), 0, 0, { turn: i * 30 })).join(''),
  body: disc(0, 0, 68, ball('#ffe97f', '#ffbb33')) + oval(-36, 16, 11, 8, '#ff9f6b', { see: 0.6 }) + oval(36, 16, 11, 8, '#ff9f6b', { see: 0.6 }),
  eyes: { open: disc(-20, -8, 7, '#5a3a2a') + disc(20, -8, 7, '#5a3a2a'), happy: stroke('M-30 -4Q-20 -20 -10 -4M10 -4Q20 -20 30 -4', '#5a3a2a', 6) },
  mouth: { smile: stroke('M-16 16Q0 32 16 16', '#5a3a2a', 6), open: shape('M-20 14H20Q18 42 0 42Q-18 42 -20 14Z', '#a33f3f') },
})
const shining = { length: 4, body: { turn: [-4, 4, -4] }, eyes: { look: ['open'] }, mouth: { look: ['smile'] } }
const laughing = { length: 1.2, body: { turn: [0, 30, -30, 15, 0], size: [1, 1.15, 1.05, 1.15, 1] }, eyes: { look: ['happy'] }, mouth: { look: ['open'] } }

const items = {
  sun: [smilingSun, shining, laughing, effect('chime')],
  tree: [thing({ body: tree(0, 0, 2.3) + [[-34, -128], [30, -150], [6, -196], [-18, -168], [44, -112]].map(([x, y]) => disc(x, y, 10, ball('#ff8f8f', '#e8433f'))).join('') }), sway, bounce, effect('boing')],
  butterfly: [thing({ body: icon('butterfly', 0, 0, 46) }), flutter, { length: 1, body: { turn: [0, 360], lift: [0, 40, 0] } }, effect('twinkle')],
  flower: [thing({ body: icon('sunflower', 0, -42, 84) }), sway, bounce, effect('pop')],
  house: [thing({ body: icon('house-with-garden', 0, -112, 236) }), { length: 2, body: { tall: [1, 1.01, 1] } }, bounce, effect('bell')],
  fountain: [thing({ body: icon('fountain', 0, -78, 170) }), { length: 1.4, body: { tall: [1, 1.04, 1] } }, bounce, effect('splash')],
  school: [thing({ body: icon('school', 0, -122, 260) }), { length: 2, body: { tall: [1, 1.01, 1] } }, bounce, effect('bell')],
  balloon: [thing({ body: hotAirBalloon }), float, bounce, effect('boing')],
  bird: [thing({ body: icon('dove', 0, -34, 76) }), float, flutter, effect('twinkle')],
  plane: [thing({ body: icon('airplane', 0, -50, 110, { turn: 45 }) }), float, loop, effect('slide')],
  helicopter: [thing({ body: icon('helicopter', 0, -55, 120) }), float, loop, effect('slide')],
  pump: [thing({ body: icon('fuel-pump', 0, -66, 140) }), sway, bounce, effect('horn')],
}
const item = (name, x, y, more) => ({ name, x, y, first: 'idle', firstVar: -1, second: 'tap', secondVar: 2, ...more })
const itemFiles = names => Object.fromEntries(names.flatMap(name => {
  const [figure, idle, tap, sound] = items[name]
  return [[`${name}.json`, skeleton(figure, { idle, tap })], [`${name}.mp3`, sound]]
}))
const numbered = list => Object.fromEntries(list.entries())

// ---- the playgrounds: sky, what lies behind, and the ground in front, which scroll at their own pace -----------------
// All heights count from the top of the sky, 960 points; the screen first shows the lower 614.
const high = 960
const treetops = 90                                // above the hills
const hills = (...drawing) => picture(1440, 330 + treetops, place(drawing.join(''), 0, treetops))
const ground = (...drawing) => picture(1640, 230, ...drawing)
const clouds = [[180, 250, 90], [760, 404, 120], [1040, 500, 75], [430, 456, 100], [900, 130, 140], [330, 90, 110]].map(([x, y, seconds], i) => ({ type: 1, name: `cloud${i % 2}.png`, x, y, move: 1 + i % 2, moveVar: seconds }))
const cloudFiles = { 'cloud0.png': picture(236, 110, cloud(118, 68, 1.2)), 'cloud1.png': picture(178, 84, cloud(89, 52, 0.9)) }
const characters = names => numbered(names.map(name => ({ name, move: [260, 850, 1380, 930] })))

const playgrounds = {
  mirel: {
    song: songs.meadow, names: ['mirel', 'fennic', 'dabu', 'gavi'],
    things: ['sun', 'balloon', 'bird', 'tree', 'butterfly', 'flower', 'house'],
    pictures: {
      'sky.png': picture(1240, high, sky(1240, high, ['#3fa9f5', '#7fd0ff', '#d9f4ff']), hill(1240, high, 640, ['#cdeeb0', '#a8dc7c'], { swing: 34, waves: 1.6 }), hill(1240, high, 690, ['#b9e58a', '#8fd060'], { swing: 26, waves: 1.2, from: 2 })),
      'hills.png': hills(hill(1440, 330, 70, greens.far, { swing: 30, waves: 1.3, from: 1 }), shape('M640 60Q700 130 620 200T560 330H800Q820 230 740 170T690 60Z', down('#fbeabf', '#f3d999')),
        tree(160, 120, 1.2), tree(1240, 130, 1.5), fir(330, 90, 1.3), fir(1060, 110, 1.2), fir(1120, 120, 0.9)),
      'ground.png': ground(hill(1640, 230, 34, greens.near, { swing: 16, waves: 2 }), strewn(['tulip', 'cherry-blossom', 'mushroom', 'tulip', 'four-leaf-clover'], 26, { x: 20, y: 60, w: 1600, h: 150, size: 28, seed: 7 })),
    },
    back: [item('sun', 240, 470), item('balloon', 720, 330, { move: 1, moveVar: 160 }), item('bird', 900, 240, { move: 2, moveVar: 45 }), item('bird', 1010, 190, { move: 2, moveVar: 45 })], middle: [item('house', 660, 716)],
    front: [item('tree', 130, 786), item('tree', 1530, 792), item('flower', 420, 800), item('flower', 1180, 806), item('butterfly', 600, 620, { move: 3, moveVar: [200, 180, 1400, 380] }), item('butterfly', 1000, 640, { move: 3, moveVar: [200, 160, 1400, 360] })],
  },
  bexa: {
    song: songs.town, names: ['bexa', 'valo', 'kelpo', 'wemi'],
    things: ['sun', 'plane', 'helicopter', 'school', 'fountain', 'pump', 'tree'],
    pictures: {
      'sky.png': picture(1240, high, sky(1240, high, ['#3fa9f5', '#8fd6ff', '#fff0d6']), ...Array.from({ length: 14 }, (_, i) => {
        const w = 74 + i * 37 % 40, h = 150 + i * 71 % 150, x = i * 90 - 10, colour = ['#b8d4f2', '#c9c6f0', '#a9dbe8'][i % 3]
        return box(x, 760 - h, w, h + 60, 12, down(lighter(colour, 0.3), colour)) + Array.from({ length: 9 }, (_, n) => box(x + 12 + n % 3 * (w - 20) / 3, 776 - h + Math.floor(n / 3) * 34, 12, 18, 4, '#ffffff', { see: 0.7 })).join('')
      }), hill(1240, high, 740, ['#b9e58a', '#8fd060'], { swing: 14, waves: 2 })),
      'hills.png': hills(hill(1440, 330, 110, greens.near, { swing: 10, waves: 2 }), ...[90, 330, 960, 1360].map((x, i) => tree(x, 150, 1.1 + i % 2 * 0.4)), fir(450, 150, 1.2), fir(1080, 150, 1.3)),
      'ground.png': ground(box(0, 18, 1640, 60, 0, down('#f6e3c0', '#e8cda0')), box(0, 58, 1640, 172, 0, down('#8d93a8', '#717891')), stroke('M0 62H1640', '#ffffff', 8),
        Array.from({ length: 14 }, (_, i) => box(30 + i * 120, 138, 66, 10, 5, '#ffffff', { see: 0.85 })).join('')),
    },
    back: [item('sun', 800, 440), item('plane', 300, 200, { move: 1, moveVar: 40 }), item('helicopter', 700, 320, { move: 2, moveVar: 70 })], middle: [item('school', 660, 782), item('fountain', 1190, 810)],
    front: [item('pump', 230, 784), item('tree', 1540, 784)],
  },
}

const theme0 = (theme, lang) => {
  const { song, names, things, pictures, back, middle, front } = playgrounds[theme]
  return {
    'theme_data.json': {
      0: { name: 'sky.png', item: numbered([...clouds, ...back]) },
      1: { name: 'hills.png', item: numbered(middle) },
      2: { name: 'ground.png', item: numbered(front), char: characters(names) },
    },
    'back.mp3': tune(song), ...pictures, ...cloudFiles, ...itemFiles(things), ...cast(theme, names, lang),
  }
}

const inFolder = (folder, files) => Object.fromEntries(Object.entries(files).map(([name, thing]) => [`${folder}/${name}`, thing]))

export default [['mirel', {}], ['bexa', { game0_0: bus }]].map(([theme, games]) => ({
  pack: `mibe/${theme}/default_resource_v2.zip`,
  files: lang => ({
    ...childFiles(theme),
    ...inFolder(`${theme}/${lang}/theme0`, theme0(theme, lang)),
    ...Object.assign({}, ...Object.entries(games).map(([name, game]) => inFolder(`${theme}/${lang}/${name}`, game.files(lang)))),
  }),
}))
