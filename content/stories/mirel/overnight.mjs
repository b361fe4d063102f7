// The first night at a friend's, where all is huge and nobody hums as they do at home. In the end it's the elephant who is hummed to sleep.
import {
  alive, ball, bead, block, both, box, bunting, bush, chequeredFloor, clock, disc, down, effect, egg, friend, glow, gold, holding, icon, leaf, lighter,
  oval, picture, place, plump, rod, rounded, rows, rug, scattered, several, shade, shadow, shape, slab, solid, songs, squash, stars, stroke, sway,
  together, tree, white, within,
} from '../../kit.mjs'
import { bee } from '../../kit/cast/critters.mjs'
import { jiggle, speck, unseen } from '../manuscript.acting.mjs'
import { becomes, hero, holds, story } from '../manuscript.mjs'
import { dressed, showing } from '../manuscript.scenery.mjs'

// ---- things -------------------------------------------------------------------------------------------------------------
const brass = '#ffc04d', plum = '#e0698a', timber = '#c98a55', blue = '#93bdf0'
const suitcase = rod('M-12 -4V-12H12V-4', '#a8693c', 5) + solid(slab(-32, 0, 32, 44, 8), '#ff8f7a', box(-20, 0, 7, 60, 0, '#ffe0a8') +
  box(13, 0, 7, 60, 0, '#ffe0a8'))
const slipper = solid('M-150 0Q-166 -30 -120 -34H40Q60 -100 130 -96Q196 -84 192 -24Q190 0 160 0Z', plum, rows([[110, -56], [150, -44], [84, -30]],
  (x, y) => disc(x, y, 9, '#ffc4d2'))) + solid(slab(-156, -14, 194, 8, 9), shade(plum, 0.3)) + solid(egg(52, -66, 26, 40), '#ffe9f0')
const splinter = rod('M0 30V-14', '#62d5ea', 5) + box(-6, -26, 12, 16, 3, white)
const giantBrush = rod('M0 0V-240', '#ff8f5c', 32) + solid(slab(-30, -330, 34, -236, 18), '#ff8f5c') +
  several(5, i => box(30, -324 + i * 17, 34, 13, 4, i % 2 ? white : '#bfe8f5'))
const lather = rows([[-30, 6, 17], [-8, 12, 21], [18, 8, 17], [36, -2, 12], [-46, -6, 12]], (x, y, r) => disc(x, y, r, ball(white, '#d9f1ff'),
  { line: '#bfe2f7', width: 2 }))
const pan = solid(slab(-70, -44, 70, 0, 8, 26), '#8fb0d9') + rod('M64 -34H132', '#5f6fa8', 15) + rod('M-70 -44H70', '#c4d8f2', 9)
const pans = alive({ third: [place(pan, 4, -122, { size: 0.7 }), 0, -122], second: [place(pan, -4, -72, { size: 0.9, flip: true }), 0, -72],
  body: place(pan, 0, 0, { size: 1.5 }) }, { foot: [0, 0] })
const whirligig = alive({ body: rod('M0 -84V-118', timber, 12) + solid(rounded(14, [-76, -84], [76, -84], [60, -50], [0, 0, 4], [-60, -50]), '#ff7d8e',
  rows([[-90, -76, '#ffd23e'], [-90, -60, '#7fb8f5']], (x, y, colour) => box(x, y, 180, 9, 0, colour))) }, { foot: [0, 0] })
const whirls = { length: 0.5, body: { wide: sway(1, 0.82), turn: sway(-7, 7) } }
const mug = colour => alive({ body: rod('M30 -44Q62 -44 56 -22T28 -12', colour, 10) + solid(slab(-36, -66, 36, 0, 8, 20), colour, disc(0, -32, 13, white)) },
  { foot: [0, 0] })
const cushion = (x, y, colour, size = 1) => place(solid(egg(0, -22, 96, 30), colour, stroke('M-60 -18q60 22 120 0', lighter(colour, 0.4), 4)) +
  bead(0, -26, 7, gold), x, y, { size })

const bloom = (petals, sleeper = '') => both(s => place(plump('M0 0Q-30 -40 0 -84Q30 -40 0 0Z', '#ff9fc4', 2), 0, -150, { turn: s * petals })) + sleeper +
  rows([-0.45, 0, 0.45], at => place(plump('M0 0Q-34 -38 0 -80Q34 -38 0 0Z', '#ffb9d6', 2), 0, -150, { turn: at * petals }))
const potted = alive({ body: { open: bloom(86), shut: bloom(40, rows([0, 1, 2], i => box(-20, -226 + i * 13, 40, 13, 3, i % 2 ? '#6b5488' : '#ffd23e'))) },
  pot: rod('M0 -150V-70', '#5cb864', 12) + both(s => place(plump('M0 0Q-20 -30 0 -64Q20 -30 0 0Z', '#6cc45e', 2), 0, -84, { turn: s * 62 })) +
  solid(rounded(12, [-66, -90], [66, -90], [48, 0], [-48, 0]), '#f0936e') + solid(slab(-76, -104, 76, -74, 12), '#f7b08f') }, { foot: [0, 0] })
const phone = alive({ body: shadow(0, 0, 110) + solid(rounded(30, [-70, -104], [70, -104], [116, 0], [-116, 0]), '#ff6f5e', disc(0, -48, 34, '#fff3d6') +
  several(10, i => place(disc(0, -24, 5, '#c9564a'), 0, -48, { turn: 60 - i * 30 }))) + both(s => rod(`M${s * 52} -104v-18`, '#ff6f5e', 14)) }, { foot: [0, 0] })
const receiver = solid('M-92 -6Q-96 -56 0 -56T92 -6Q92 10 60 10Q34 10 36 -14Q0 -24 -36 -14Q-34 10 -60 10Q-92 10 -92 -6Z', '#ff6f5e')
const nightcap = place(solid('M-54 0Q-50 -70 10 -84Q74 -92 104 -30Q66 -52 54 0Z', '#7f8fe8', stroke('M-40 -30Q0 -50 44 -34M-26 -60Q20 -78 66 -60', white, 9)) +
  bead(104, -22, 15, white) + rod('M-56 0H56', white, 15), 0, -206)

// Hulm asleep on the floor. What little blanket there is reaches over one toe.
const toes = (x, y) => rows([-20, 0, 20], dx => oval(x + dx, y, 9, 11, '#dcebff'))
const shirt = several(9, i => stroke(`M${i * 34 - 78} -250q30 130 -4 270`, i % 2 ? '#f4574f' : white, 35))
const quilt = solid(slab(-58, -34, 58, 30, 12), plum, rows([[-30, -10], [6, 8], [36, -14]], (x, y) => bead(x, y, 7, '#ffd9e4')))
const slumber = 'M-100 0Q-120 -216 80 -224Q296 -220 300 -60Q302 0 250 0Z'
const sleeper = alive({
  tail: [rod('M284 -110Q350 -110 344 -50', blue, 12) + bead(344, -46, 12, shade(blue, 0.6)), 284, -110],
  body: solid(slumber, blue) + within(slumber, within('M-100 0Q-120 -230 60 -240H176V20H-100Z', shirt)) + solid(egg(262, -50, 50, 54), blue) + toes(262, -92),
  toe: { bare: '', warm: place(quilt, 286, -98, { size: 0.6, turn: 14 }) },
  head: [solid(egg(-132, -112, 108, 104), blue) + rows([[-212, -74], [-96, -70]], (x, y) => oval(x, y, 15, 10, '#ff9db8', { see: 0.8 })) +
    stroke('M-128 -62Q-108 -42 -88 -60', '#4a4470', 5) + rod('M-160 -96Q-170 -30 -236 -30Q-300 -34 -330 8', blue, 40) +
    place(nightcap, -110, 6, { size: 1.05, turn: 8 }), -60, -90],
}, { face: { at: [-146, -108], on: 'head', size: 1.3, apart: 46, mouth: 0 }, foot: [60, 0] })
const ear = solid('M-80 -60C-60 -96 70 -92 84 -30C90 44 40 84 -8 78C-60 70 -100 0 -80 -60Z', blue) +
  shape('M-58 -44C-40 -68 52 -66 62 -22C66 32 32 60 -4 56C-42 50 -72 0 -58 -44Z', '#ffc7d8')
const snores = { length: 3.2, eyes: { look: ['closed'] }, body: squash([0.97, 1.02, 0.97]), head: { turn: sway(-2, 1) } }

// ---- places: lamplight in the middle, and blue in the corners ------------------------------------------------------------
const pane = (x, y, w, h) => block(x - 14, y - 14, w + 28, h + 32, 18, timber) + within(`M${x} ${y}h${w}v${h}h${-w}Z`,
  box(x, y, w, h, 0, down('#262e6c', '#4c6cb4')) + tree(x + w * 0.75, y + h + 20, h / 90, '#5a5a9e') +
  several(14, i => stroke(`M${x + i * 47 % w} ${y + i * 31 % h}l-7 26`, '#b9d4ff', 3, 0.6)) + leaf(x + w * 0.3, y + h * 0.5, 40, 30, '#ff9a3c') +
  leaf(x + w * 0.62, y + h * 0.3, 32, -50, '#f2703f')) + stroke(`M${x + w / 2} ${y}v${h}M${x} ${y + h / 2}h${w}`, timber, 9)
const board = (x, y, w) => block(x, y, w, 16, 7, timber) + both(s => plump(`M${x + w / 2 + s * w * 0.36} ${y + 14}h14v24q-14 -4 -14 -24Z`, shade(timber, 0.2)))
const warmth = (x, y, r) => disc(x, y, r, glow('#ffc978'), { see: 0.85 })
const kitchen = (x, y, more = '') => box(0, 0, 1024, 430, 0, down('#343f8a', '#5c58a6', '#94709e')) + scattered(26, { y: 20, w: 1024, h: 380 },
  (px, py) => disc(px, py, 7, '#ffffff', { see: 0.08 })) + more + warmth(x, y, 460) + chequeredFloor(420, ['#b98f9a', '#a27a94']) +
  oval(x, 520, 470, 130, glow('#ffd79a'), { see: 0.8 }) + block(-10, 404, 1044, 20, 0, '#e0a878')
const hanging = (x, long = 60) => stroke(`M${x} 0V${long}`, '#6b5488', 6) + disc(x, long + 50, 110, glow('#fff3c0')) + bead(x, long + 54, 20, '#fff6cf') +
  solid(`M${x - 76} ${long + 50}Q${x - 70} ${long} ${x} ${long}T${x + 76} ${long + 50}Z`, '#ff9a5c')
const porch = box(0, 0, 1024, 614, 0, down('#3b4690', '#7a62a4')) +
  several(6, row => several(9, i => box(i * 130 - row % 2 * 65 - 20, row * 78 - 10, 120, 68, 12, '#ffffff', { see: 0.06 }))) +
  box(0, 452, 1024, 170, 0, down('#8f6f9e', '#5f5090')) + warmth(660, 250, 420) + block(440, -30, 440, 510, 10, '#ffdca0') +
  box(470, -30, 380, 500, 0, ball('#fff0bd', '#ffb95c')) + hanging(560, 20) + oval(660, 492, 250, 26, '#c9705c') + oval(660, 488, 220, 18, '#e58a6c') +
  rows([[70, 200], [130, 330], [30, 420], [300, 520], [380, 570]], (x, y, i) => leaf(x, y, 46, i * 70, i % 2 ? '#ff9a3c' : '#f2703f'))
const boots = both(s => place(solid('M-40 -190H34V-60Q100 -56 96 0H-44Z', '#ffd23e') + solid(slab(-50, -206, 44, -176, 12), '#ffe680'), 935 + s * 26, 486 +
  s * 6))
const door = alive({ body: [solid(slab(0, -510, 380, 0, 8), '#4fa89a', rows([60, 250], x => box(x, -190, 76, 150, 10, '#3f8f86')) +
  disc(190, -330, 74, '#ffe7a3', { line: '#ffdca0', width: 14 })) + bead(344, -230, 17, brass), 0, 0] }, { foot: [0, 0] })
const bell = solid(slab(-52, -70, 52, 70, 30), '#fff0d0') + bead(0, 0, 36, brass) + disc(0, 0, 14, '#fff6d8')

const counter = box(0, 430, 1024, 200, 0, down('#ffe0b8', '#e8b58f')) + box(0, 500, 1024, 120, 0, down('#5fb3b0', '#4a8fa0')) +
  several(9, i => box(i * 120 + 8, 512, 104, 110, 12, '#ffffff', { see: 0.14 }))
const tumbler = solid(slab(-64, -150, 64, 0, 12, 22), '#7fd0c4', disc(0, -70, 26, white)) + rod('M-64 -150H64', '#bfeee6', 10)
const brushed = dressed(friend('hulm'), 'brush', { none: '', worn: place(giantBrush, 122, -48, { size: 0.5, turn: -68 }) +
  place(lather, 12, -128, { size: 0.7 }) })
const scrubs = { ...together('stand', { eyes: { look: ['happy'] }, brush: { look: ['worn'], shift: sway(14, -10) } }), length: 0.6 }

// The page with the trunk shows the mouse's bedroom; whoever taps sees the garden, too. The bedroom begins at 488, 292.
const cottage = (() => {
  const room = box(-30, -30, 1084, 674, 26, '#fff0d8') + box(0, 0, 1024, 440, 0, down('#ffd0b8', '#ffe6c4')) +
    several(11, i => box(i * 96 + 10, 0, 40, 440, 0, white, { see: 0.25 })) + box(0, 440, 1024, 174, 0, down('#e0a878', '#f2c79c')) + warmth(250, 190, 240)
  const furniture = icon('framed-picture', 560, 120, 86) + clock(690, 126, { hour: 8 }) +
    box(936, 120, 120, 240, 50, '#2f3a80') + block(372, 300, 30, 184, 14, timber) + block(392, 404, 420, 80, 12, timber) + solid(slab(400, 370, 800, 420, 20),
      white) + solid(egg(490, 362, 90, 34), white) + block(796, 350, 30, 134, 14, timber) + rug(330, 500, { w: 560, colour: '#ffb3c1' }) +
    bunting([20, 30], [370, 24], 34) + board(60, 176, 190) + icon('cheese-wedge', 110, 146, 62) + icon('teddy-bear', 190, 144, 66)
  const giant = solid('M-420 1010Q-470 690 -150 690H1180Q1520 700 1500 1010Z', blue) + within('M-420 1010Q-470 690 -150 690H1180Q1520 700 1500 1010Z',
    several(14, i => box(i * 92 + 20, 660, 46, 360, 0, i % 2 ? '#f4574f' : white))) + solid(egg(-300, 800, 130, 150), blue) +
    rows([-360, -300, -240], x => oval(x, 690, 24, 30, '#dcebff')) + place(quilt, -236, 690, { size: 1.1, turn: 8 })
  const garden = rows([[-90, 660, 1.6], [1120, 650, 1.3], [-190, 668, 1]], (x, y, size) => bush(x, y, size, { leaves: '#4a94a0', dots: '#ffb9d6' })) +
    warmth(512, 640, 300)
  const roof = box(760, -230, 70, 140, 8, '#ffb9a0') + solid(rounded(30, [-110, -20], [512, -250], [1134, -20]), plum)
  return picture(2000, 1199, box(0, 0, 2000, 1199, 0, down('#242a66', '#4a4a9e', '#8a74c4')) + stars(2000, 700, 70) +
    disc(250, 190, 70, ball('#fff8c9', '#ffd95e')) + disc(250, 190, 170, glow('#fff6c4'), { see: 0.4 }) + shape('M0 820Q500 760 1000 800T2000 790V1199H0Z',
      down('#4c86a0', '#35618a')) + tree(110, 860, 4, '#4a94a0') + place(garden + roof + room + furniture + giant, 488, 292))
})()
const trunk = alive(rod('M1196 560Q1110 640 1104 420Q1090 190 950 200Q860 206 800 290Q720 420 560 350Q510 320 480 336', lighter(blue, 0.22), 74) +
  disc(474, 338, 15, '#f79ab6') + place(solid(slab(-110, -62, 110, 66, 26), '#7f8fe8', several(4, i => bead(i * 50 - 76, i % 2 * 40 - 18, 10, '#ffe680'))), 690,
    372, { turn: 6 }), { foot: [700, 420] })
const gardenHead = alive({ earR: [place(ear, 136, -150, { size: 1.5 }), 60, -180], body: solid(egg(0, -180, 170, 160), blue) +
  place(nightcap, 0, 40, { size: 1.7, turn: 4 }) }, { face: { at: [-30, -180], size: 2.2 }, foot: [0, 0] })

// ---- what they do ----------------------------------------------------------------------------------------------------------
const me = hero('mouse'), hulm = friend('hulm'), mum = friend('mouse',
  { wears: { body: solid(slab(-30, -86, 30, -30, 10, 20), '#ff9fc4', disc(0, -56, 9, white)) } })
const swingsOpen = { length: 0.9, body: { wide: [1, 0.08, 0.12] } }, staysOpen = { length: 1, body: { wide: [0.12] } }
const inTheSlipper = (at, more) => ({ at, is: hero('mouse', { sits: true }), size: 0.7, flies: true, ...more })
const inBed = { at: [800, 560], size: 1.4, flies: true }
const bedding = x => block(x - 250, 250, 34, 260, 16, timber) + solid(slab(x - 230, 420, x + 260, 620, 40), '#5f7fd6',
  several(14, i => bead(x - 180 + i % 7 * 62, 456 + i % 2 * 26 + Math.floor(i / 7) * 70, 11, '#ffe680'))) + rod(`M${x - 220} 424H${x + 250}`, white, 26)
const whirr = effect(({ glide }) => glide(250, 330, 1.7, { wobble: 12, depth: 0.05, fade: 0.4 }))
const crash = effect('tumble', { hz: 900, ring: 0.12, loud: -25 })
const thump = effect(({ scene, known }) => scene([1.9, known('bump')]), { loud: -24 })
const lands = delay => becomes({ length: 1.5, all: { lift: [[0, 0], [delay + 0.2, 24, 'quickening'], [delay + 0.75, -270], [delay + 0.9, -244],
  [delay + 1.05, -270], [1.5, -270]], turn: [[0, 0], [delay + 0.2, 0], [delay + 0.75, 360], [1.5, 360]] } }, { length: 1, all: { lift: [-270] } })
const tumbling = delay => ({ size: 1.15, flies: true, sound: effect(({ scene, known }) => scene([delay + 0.7, known('spoon')]), { loud: -26 }) })
const blownAway = { ...together('dangle'), length: 1.4, all: { shift: [0, -70, -40, 0], lift: [0, 150, 110, 0], turn: [0, -360, -360, -360] } }
const ringing = dressed(me, 'phone', { none: '', held: place(receiver, 64, -150, { size: 0.62, turn: 82 }) })
const humming = together('talk', { eyes: { look: ['closed'] } }), listening = together('sleep', { mood: { look: ['happy'] }, dream: { look: ['none'] },
  armR: { turn: [-120] } })
const topples = { ...together('sleep', { dream: { look: ['none'] } }), length: 2.3, all: { turn: [[0, 0], [1.6, 0], [1.9, -60]],
  size: [[0, 1], [1.85, 1], [1.95, 0.01]] } }
const gone = { length: 1, all: { size: [0.01] } }
const washingLine = stroke('M-10 184Q110 216 240 178', '#fff0d0', 4) + bead(240, 178, 9, timber) + rows([[62, 198], [158, 200]], (x, y) => rod(`M${x} ${y - 8}v24`, timber, 9))
const appears = { ...snores, length: 2.6, all: { size: [[0, 0.01], [1.85, 0.01], [1.95, 0.9], [2.2, 1.06], [2.6, 1]] } }
const dozes = together('sleep', { mood: { look: ['happy'] }, all: { lift: [4], turn: [-14] }, dream: { look: ['none'] } }),
  slips = { ...dozes, all: { lift: [0, 30, 4], turn: [0, 0, -14] } }

export default story({
  shelf: ['mirel', 1, 2],
  title: ['훌름네서\n자는 날', 'A Night\nat Hulm\'s'],
  version: 4,
  colour: '#f2a72e',
  cover: { page: 8, at: [512, 300], width: 640 },
  music: songs.dusk,
  cast: { me, hulm },
  roles: { me: ['나', 'Me'], hulm: ['훌름', 'Hulm'] },
  pages: [
    {
      text: ['{name}가 훌름네 집에 자러 왔어요.\n초인종을 톡 눌러 보세요. 딩동!', '{name} is sleeping at Hulm\'s tonight.\nPress the bell! Ding-dong!'],
      scene: porch, weather: ['rain', 950],
      who: {
        hulm: { at: [665, 470], size: 1.4, flies: true, says: ['어서 와! 기다렸어!', 'Come in! I\'ve been waiting!'] },
        door: { at: [470, 470], is: door, flies: true, sound: effect('bell', { loud: -25 }) },
        boots: { at: [0, 0], is: boots },
        me: { at: [270, 488], size: 0.62, is: holding(me, suitcase), tap: 'hop', says: ['문이 정말 크다!', 'What a big door!'] },
        bell: { at: [376, 210], is: bell, sways: 'quivers', drag: { sound: 'click', then: { door: becomes(swingsOpen, staysOpen),
          hulm: becomes('wave', 'stand') } } },
      },
      order: ['me', 'bell'],
    },
    {
      text: ['치카치카, 이를 닦아요.\n나무만 한 칫솔을 훌름에게 주세요!', 'Time to brush our teeth!\nGive Hulm his brush. It is as big as a tree!'],
      scene: kitchen(700, 200, pane(60, 60, 230, 190)),
      who: {
        hulm: { at: [720, 584], is: brushed, size: 1.9, flies: true, tap: 'cheer', says: ['치카치카치카!', 'Scrub, scrub, scrub!'] },
        counter: { at: [0, 0], is: counter },
        me: { at: [440, 480], size: 0.62, is: holding(me, splinter), does: 'eat', tap: 'cheer', says: ['내 칫솔은 요만해!', 'Mine is only this big!'] },
        brush: { at: [190, 440], is: place(giantBrush, 0, 0, { turn: 8 }), sways: 'quivers', drag: { to: 'hulm', then: { hulm: becomes(scrubs, scrubs) } } },
        tumbler: { at: [190, 484], is: tumbler },
      },
      order: ['brush', 'me'],
    },
    {
      text: ['딸깍, 불을 꺼요. 너무 조용해요.\n{name}가 속삭여요. "집에서는 음음음, 해 주는데."', 'Click! Put out the lamp. It is so quiet!\n{name} whispers, "At home they hum to me. Mmm, mmm."'],
      scene: kitchen(512, 190, pane(90, 60, 200, 170)),
      who: {
        hulm: { ...inBed, tap: 'wave', says: ['내일 봐!', 'See you tomorrow!'], dark: { does: 'surprise', tap: 'talk',
          says: ['음음음? 내가 찾아 줄게!', 'A hum? I\'ll find you one!'] } },
        bedding: { at: [0, 0], is: bedding(800) },
        me: inTheSlipper([190, 470], { tap: 'wave', says: ['슬리퍼 침대다!', 'My bed is a slipper!'], dark: { does: 'sad', tap: 'shake',
          says: ['잠이 안 와.', 'I can\'t sleep.'] } }),
        slipper: { at: [230, 486], is: slipper, size: 1.1 },
        lamp: { at: [512, 0], is: hanging(0, 90) + rod('M46 140V236', '#fff0d0', 5) + bead(46, 244, 15, plum),
          drag: { switches: ['me', 'hulm'], sound: 'click' } },
      },
      order: ['lamp', 'me', 'hulm'],
    },
    {
      text: ['팽이가 음음음, 해 줄까요?\n팽이를 톡! 위이잉, 와장창!', 'Can a spinning top hum, too?\nGive it a tap! Whirrr... crash!'],
      scene: kitchen(470, 160, board(640, 200, 300) + icon('teapot', 765, 160, 90) + icon('honey-pot', 865, 164, 84) + hanging(470, 40)),
      who: {
        hulm: { at: [600, 440], size: 1.2, is: dressed(hulm, 'pan', { none: '', worn: place(pan, 0, -196, { size: 0.9 }) }),
          tap: 'shake', says: ['음음음이 어디 있지?', 'Now, where is that hum?'] },
        me: inTheSlipper([130, 470], { does: 'stand', tap: 'surprise', says: ['아이, 시끄러워!', 'Oh, what a noise!'] }),
        slipper: { at: [170, 486], is: slipper, size: 1.1 },
        pans: { at: [880, 488], is: pans, size: 1.15, sound: crash },
        top: { at: [446, 490], is: whirligig, size: 1.15, does: { length: 1, body: { turn: [42] } }, sound: whirr, runs: { to: [760, 490],
          seconds: 1.8, moving: whirls, then: holds({ length: 0.8, body: { turn: [0, 42] } }),
          meets: { pans: becomes({ length: 0.9, third: { see: [0] }, second: { turn: [0, 40, 24], shift: [0, 60, 50], lift: [0, 30, -44] },
            body: squash([1, 0.9, 1]) }, { length: 1, third: { see: [0] }, second: { turn: [24], shift: [50], lift: [-44] } }),
            hulm: becomes(showing('pan', 'worn', 'surprise'), showing('pan', 'worn', 'stand')) } } },
      },
      order: ['top'],
    },
    {
      text: ['꿀벌은 붕붕붕, 밤새 노래해요.\n꿀벌을 꽃 침대에 눕혀 주세요.', 'The bee hums and hums, and never stops!\nPut her to bed in her flower.'],
      scene: kitchen(430, 180, pane(60, 50, 250, 200) + hanging(430, 30)),
      who: {
        hulm: { ...inBed, does: 'surprise', tap: 'talk', says: ['이러면 잠이 안 와!', 'I can\'t sleep like this!'],
          later: { says: ['이번엔 너무 조용해!', 'Now it\'s too quiet again!'] } },
        bedding: { at: [0, 0], is: bedding(800) },
        me: inTheSlipper([150, 470], { does: 'surprise', sound: 'pop' }),
        slipper: { at: [190, 486], is: slipper, size: 1.1 },
        pot: { at: [470, 488], is: potted, size: 1.05, sound: 'chime' },
        bee: { at: [560, 170], is: bee(), size: 0.85, flies: true, does: { length: 1, all: { lift: sway(-16), turn: sway(6) },
          armL: { turn: [0, 24, 0, 24, 0] }, armR: { turn: [0, -24, 0, -24, 0] } }, drag: { to: 'pot', moving: { length: 0.4, all: { turn: sway(8) } },
            sound: 'whee', then: { pot: becomes({ length: 0.8, body: { look: ['shut'], ...squash([1, 0.9, 1.05, 1]) } },
              { length: 2.4, body: { look: ['shut'], ...squash([1, 1.04, 1]) } }), hulm: becomes('shake', 'stand'), me: becomes('shake', 'sad') } } },
      },
      order: ['hulm', 'bee'],
    },
    {
      text: ['그럼 훌름이 코로 음음음, 해 볼까요?\n훌름을 톡 눌러 보세요. 뿌우우!', 'What if Hulm hums, with his trunk?\nTap him! Toooot!'],
      scene: kitchen(740, 170, board(60, 186, 400) + hanging(740, 10)) + cushion(130, 492, '#7fb8f5') + cushion(270, 500, '#ff9fc4', 1.1) +
        cushion(410, 492, '#9bdc8c'),
      who: {
        red: { at: [130, 188], is: mug('#ff7d8e'), ...tumbling(0) },
        yellow: { at: [262, 188], is: mug('#ffd23e'), ...tumbling(0.15) },
        green: { at: [394, 188], is: mug('#5fd9ac'), ...tumbling(0.3) },
        me: { at: [560, 488], size: 0.62, sound: effect('whee', { loud: -24 }) },
        hulm: { at: [780, 486], size: 1.4, says: ['뿌우우!', 'Toooot!'], drag: { moving: 'stand', sound: 'pop', then: { hulm: becomes('call', 'stand'),
          me: becomes(blownAway, 'surprise'), red: lands(0), yellow: lands(0.15), green: lands(0.3) } } },
      },
      order: ['hulm'],
    },
    {
      text: ['그래! 집에 전화해요. 따르릉!\n{name}에게 전화기를 주세요.', 'Of course! Let\'s ring home! Brrring!\nGive the phone to {name}.'],
      scene: kitchen(512, 170, disc(512, 176, 156, white) + disc(512, 176, 144, ball('#ffe9d0', '#ff9fb0')) + rows([[392, 340, 17], [360, 382, 11]],
        (x, y, r) => disc(x, y, r, white))),
      who: {
        mum: { at: [512, 300], is: mum, size: 0.95, flies: true, voice: 'mouse', tap: humming, says: ['음음음, 음음음.', 'Mmm, mmm, mmm.'] },
        sleeper: { at: [770, 490], is: sleeper, size: 0.66, flies: true, does: unseen, sound: thump },
        ear: { at: [733, 407], is: ear, size: 0.61, flies: true, does: unseen, sound: 'pop' },
        hulm: { at: [780, 486], size: 1.2, flies: true },
        me: { at: [250, 488], size: 0.75, is: ringing, sound: 'pop' },
        phone: { at: [500, 490], is: phone, size: 0.9 },
        receiver: { at: [500, 384], is: receiver + speck(0, 106), size: 0.95, sways: 'quivers', drag: { to: [120, 250, 270, 250], sound: 'bell',
          then: { mum: becomes('talk', humming), me: becomes(showing('phone', 'held', 'hop'), showing('phone', 'held', listening)),
            hulm: becomes(topples, gone), sleeper: becomes(appears, snores), ear: becomes(appears, 'still') } } },
      },
    },
    {
      text: ['쿵! 훌름이 먼저 잠들었어요.\n작은 이불을 살짝 덮어 주세요.', 'Bump! It is Hulm who has fallen asleep.\nTuck him in with the little blanket.'],
      scene: kitchen(430, 200, pane(660, 50, 220, 190) + hanging(300, 20) + washingLine),
      who: {
        hulm: { at: [500, 488], is: sleeper, size: 1.25, flies: true, does: snores, tap: snores, sound: effect('snore', { loud: -25 }) },
        me: { at: [430, 300], is: hero('mouse', { sits: true }), size: 0.6, flies: true, tap: 'wave', says: ['발가락은 따뜻하겠다!', 'One toe will be warm!'] },
        ear: { at: [430, 330], is: ear, size: 1.15 },
        blanket: { at: [110, 250], is: quilt, size: 1.3, sways: 'quivers', drag: { to: [200, 124, 752, 417], sound: 'slide',
          then: { hulm: becomes({ ...snores, toe: { look: ['warm'] } }, { ...snores, toe: { look: ['warm'] } }), me: becomes(slips, dozes) } } },
      },
      order: ['blanket'],
    },
    {
      text: ['오늘은 {name}가 훌름을 재워 줘요.\n어? 침대에 코만 있네요! 톡 눌러 볼까요?', 'Tonight Hulm is staying with {name}.\nBut what is that in the little bed? Tap it!'],
      scene: cottage,
      who: {
        head: { at: [1236, 730], is: gardenHead, flies: true, does: snores, tap: 'surprise', voice: 'hulm', says: ['잘 자!', 'Good night!'] },
        trunk: { at: [0, 0], is: trunk, flies: true, does: { length: 3, all: squash([1, 1.02, 1]) }, tap: jiggle, voice: 'hulm',
          says: ['쿨쿨, 푸우우.', 'Snore, snore.'], showsAll: { seconds: 1.5 } },
        mum: { at: [140, 480], is: mum, does: humming, tap: 'wave', voice: 'mouse', says: ['음음음, 음음음.', 'Mmm, mmm, mmm.'] },
        me: { at: [310, 488], size: 0.86, tap: 'wave', says: ['잘 자, 훌름아.', 'Sleep tight, Hulm.'] },
      },
      order: ['mum', 'trunk', 'me'],
    },
  ],
})
