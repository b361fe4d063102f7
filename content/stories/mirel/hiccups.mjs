// The child wishes for snow, but the wand has the hiccups and every spell goes astray.
import {
  across, alive, arch, ball, bead, blob, block, books, both, bow, box, cloud, cream, disc, down, egg, fir, friend, glow, gold, hill,
  house, icon, looking, moon, mountain, move, oval, place, plump, puffs, rod, rounded, rows, rug, scattered, several, shade, shadow, shape,
  skies, sky, slab, solid, songs, spire, squash, star, starOutline, stars, streetLamp, stroke, together, twinkle, white, wood,
} from '../../kit.mjs'
import { sized, softly } from '../manuscript.acting.mjs'
import { becomes, hero, story } from '../manuscript.mjs'
import { afloat, burst, comingRound, dressed, glitter } from '../manuscript.scenery.mjs'

// ---- things -------------------------------------------------------------------------------------------------------------
const wand = alive({
  body: rod('M0 -4V-120', '#b58cf5', 15) + several(4, i => stroke(`M-6 ${-16 - i * 20}l12 -8`, white, 4)) + bow(0, -98, 26, '#ff7fa8'),
  sparks: [{ none: '', fly: glitter(130) }, 0, -166],
  head: [solid(starOutline(0, -166, 68), '#ffd84d'), 0, -110],
}, { face: { at: [0, -170], size: 0.8 }, foot: [0, 0] })
const hiccup = move(1.6, looking([[0, 'open'], [0.5, 'closed'], [0.9, 'open']], [[0, 'smile'], [0.5, 'open'], [0.9, 'smile']]),
  { all: { lift: [[0, 0], [0.5, 0], [0.62, 26], [0.85, 0]], ...squash([[0, 1], [0.45, 0.88], [0.6, 1.14], [0.9, 1]]) } })
const hics = together('surprise', { sparks: { look: ['fly'], size: [0.3, 1.3, 0.01] } })
/** It hiccups from time to time, and at each touch. */
const hic = { flies: true, does: hiccup, tap: hics, says: ['딸꾹!', 'Hic!'] }
/** The first touch does some magic, too. */
const conjures = magic => ({ ...hic, drag: { sound: softly('twinkle'), then: { wand: hics, ...magic } } })

const china = '#8fdcd0', dotted = places => rows(places, (x, y) => disc(x, y, 11, white, { see: 0.85 }))
const cup = colour => rod('M112 -52C186 -66 180 16 92 16', colour, 18) + solid(slab(-60, 40, 60, 62, 8), shade(colour, 0.2)) +
  solid('M-126 -72H126Q126 52 0 52T-126 -72Z', colour, dotted([[-84, -30], [-30, -38], [28, -38], [82, -30], [-52, 8], [0, 6], [52, 8]])) +
  rod('M-126 -72H126', cream, 12)
const teapot = alive({
  body: rod('M110 -170C220 -190 210 -50 110 -56', china, 24) + solid('M-110 -60Q-190 -70 -204 -190L-168 -196Q-156 -136 -110 -140Z', china) +
    solid(blob(140, -226, 0, { belt: -100, low: 0.75 }), china, dotted([[-100, -50], [-50, -26], [4, -20], [58, -28], [104, -54]])),
  hat: [solid(blob(72, -256, -208, { belt: -218 }), '#ff9fb8') + bead(0, -266, 16, gold), 0, -214],
}, { face: { at: [-4, -130], size: 1.6, style: 'lashes' }, foot: [0, 0] })
const cocoa = place(cup('#ff7d8e') + oval(0, -76, 116, 15, '#a8704f') + rows([-44, 6, 50], x => block(x - 18, -102, 36, 30, 10, white)),
  0, -38, { size: 0.6 }) +
  rows([-26, 8, 40], x => stroke(`M${x} -112q-12 -14 0 -26t0 -26`, white, 6, 0.7))
const snowman = alive({
  armL: [rod('M-56 -96L-112 -132M-94 -120L-116 -112', '#a8744f', 8), -56, -96],
  armR: [rod('M56 -96L112 -132M94 -120L116 -112', '#a8744f', 8), 56, -96],
  body: solid(egg(0, -62, 74, 64), '#f4f8ff') + bead(0, -76, 7, '#8f7be0') + bead(0, -46, 7, '#8f7be0'),
  head: [solid(egg(0, -162, 56, 50), '#f4f8ff') + rod('M-44 -120Q0 -102 44 -120M32 -114L42 -78', '#ff6f7d', 17) +
    plump(rounded(3, [-2, -162], [26, -154], [-2, -149]), '#ff9a3c', 1) + place(spire(84, 66, '#8f7be0'), 0, -200) + star(0, -226, 10, gold),
    0, -116],
}, { face: { at: [0, -170], size: 0.9, mouth: 28 }, foot: [0, 0] })

const me = hero('cat'), inScarf = dressed(me, 'scarf', rod('M-40 -106Q0 -90 40 -106M26 -100L36 -62', '#ff6f7d', 17), { on: 'body' })
const inTheCup = dressed(inScarf, 'cup', cup('#ff9fb8'), { on: 'all' })
const underSnow = dressed(inTheCup, 'heap', { none: '', fallen: place(solid(puffs([[-66, -20, 34], [-30, -44, 40], [24, -48, 42], [66, -20, 34]]) +
  'M-66 -30H66V12H-66Z', '#f4f8ff'), 0, -212) }, { at: [0, -212] })

// What goes wrong at a hiccup: a fish falls from the sky, and the child grows, tumbles, or is buried in snow.
const below = [-240, -146]   // the child's head, seen from the wand
const withFish = dressed(wand, 'fish', { none: '', falls: place(icon('fish', 0, -34, 74), ...below) }, { on: 'root', at: below })
const conjuresFish = together(hics, { length: 1.8, fish: { look: ['falls'], size: [[0, 1], [1.5, 1], [1.7, 0.01]],
  lift: [[0, 240, 'quickening'], [0.45, 0], [0.65, 23], [0.8, 0], [1.8, 0]], turn: [[0, -30], [0.45, 0], [0.9, 14], [1.1, -14], [1.3, 0]] } })
const tiny = 0.36, grows = sized('surprise', [0, tiny], [0.25, 1.06], [0.4, 1], [1.5, 1], [1.8, tiny])
const tumbles = together('surprise', { length: 1.3, all: { turn: [0, 360], lift: [0, 230, 0] } })
const isBuried = afloat(together('shake', { length: 2.2, heap: { look: ['fallen'], lift: [[0, 260, 'quickening'], [0.4, 0], [1.6, 0], [2.2, 60]],
  shift: [[0, 0], [1.6, 0], [2.2, -160]], see: [[0, 1], [1.9, 1], [2.2, 0]] } }), -12)
// The snowman's head jumps at the end of his words.
const headOff = together('talk', { length: 2.6, mouth: { look: [[0, 'open'], [0.4, 'smile'], [0.7, 'open'], [1.4, 'o'], [2.2, 'smile']] }, head: {
  lift: [[0, 0], [1.5, 0, 'slowing'], [1.75, 74, 'quickening'], [2, 0], [2.12, 14], [2.25, 0]], turn: [[0, 0], [1.5, 0], [1.75, 14], [2, 0]] } })

// ---- places -------------------------------------------------------------------------------------------------------------
const potion = (x, y, colour, size = 1) => place(block(-8, -66, 16, 14, 4, '#c98a55') + box(-10, -56, 20, 22, 3, '#e6f2ff') +
  solid(egg(0, -22, 25, 23), '#e6f2ff', box(-30, -27, 60, 30, 0, colour)), x, y, { size })
const attic = box(0, 0, 1024, 614, 0, '#5d4a9e') + shape('M-60 430L330 -20H694L1084 430Z', down('#b9a4f0', '#d9c8fa')) +
  scattered(22, { x: 200, y: 40, w: 640, h: 360 }, (x, y) => star(x, y, 7, '#f0e8ff')) +
  disc(512, 170, 112, down(...skies.night), { line: wood, width: 18 }) + moon(546, 140, 30) + twinkle(460, 200, 9) +
  stroke('M512 62V278M404 170H620', wood, 8) +
  box(0, 420, 1024, 194, 0, down('#d9a56b', '#edc79c')) + several(7, i => stroke(`M${i * 150 + 60} 422L${i * 210 - 120} 614`, '#c98f58', 3)) +
  both(s => rod(`M${512 + s * 180} -20L${512 + s * 570} 430`, '#b9835a', 38)) + rug(512, 476, { w: 760, colour: '#9fdcd0' }) +
  rows([[90, 0], [190, 50], [850, 40], [930, 90]], (x, y) => stroke(`M${x} 0V${y + 70}`, '#b9a4f0', 3) + star(x, y + 84, 18, gold)) +
  books(80, 450, { size: 1.6 }) + potion(930, 456, '#ff7fa8', 1.6) + potion(985, 470, '#62d5ea', 1.2)
const spell = box(0, 0, 1024, 614, 0, ball('#9a7bf0', '#54429e')) + burst(640, 230, '#e6d6ff', 0.14) + stars(1024, 600, 36)
const tabletop = box(0, 0, 1024, 400, 0, down('#b9a4f0', '#e6dcff')) + scattered(9, { y: 30, w: 1024, h: 280 }, (x, y) => star(x, y, 26, '#e2d6ff')) +
  potion(90, 400, '#ffb3cf', 4.4) + box(0, 380, 1024, 234, 0, '#fff6ea') +
  several(9, i => stroke(`M${i * 128} 394L${i * 200 - 290} 620`, '#ffb3c1', 34, 0.45)) +
  rows([[392, 16], [440, 26], [520, 40]], (y, h) => box(0, y, 1024, h, 0, '#ffb3c1', { see: 0.45 })) + icon('cookie', 990, 560, 230) +
  shadow(260, 470, 70) + shadow(400, 482, 32) + solid(slab(206, 380, 306, 472, 18), '#f4f0ff') + solid(slab(226, 300, 312, 382, 18), '#f4f0ff')
const heavens = box(0, 0, 1024, 614, 0, across('#3d3a8c', '#5a52b0', '#3d3a8c')) +
  comingRound(stars(1024, 614, 46) + cloud(130, 120, 1.7, '#8f86d6') + cloud(900, 380, 1.9, '#8f86d6') + cloud(260, 520, 0.9, '#7a72c6') +
    cloud(760, 60, 0.8, '#7a72c6'), 0, 614)
const cottage = (x, y, size, walls) => house(x, y, size, { walls, tiles: '#eef3ff', lit: true })
const snowyFir = (x, y, size) => fir(x, y, size, { leaves: '#4a94a0', snow: true })
const drifts = [['#c3cdf5', '#aab6ea'], ['#f4f8ff', '#cfdaf8']], winterSky = ['#3d3a8c', '#6a66bc', '#b9a8e6']
const rooftops = sky(1024, 614, winterSky) + stars(1024, 260, 22) + hill(1024, 614, 450, drifts[0], { swing: 18, waves: 2 }) +
  comingRound(rows([[60, '#ffd0a8'], [330, '#ffc4d6'], [560, '#bfe8f5'], [800, '#ffe9bd']],
    (x, colour) => cottage(x, 490, 0.42, colour) + snowyFir(x + 110, 480, 0.7)) +
    cottage(190, 680, 1.1, '#ffc4d6') + snowyFir(450, 660, 1.7) + cottage(720, 690, 1.2, '#bfe8f5') + snowyFir(960, 650, 1.4), 1024)
const snowdrift = sky(1024, 480, winterSky) + mountain(280, 380, 1.4, '#8f94d6') + mountain(760, 380, 1.1, '#8f94d6') +
  hill(1024, 614, 360, drifts[0], { swing: 24 }) + rows([[70, 420, 2.8], [190, 400, 1.7], [950, 430, 3]], (x, y, size) =>
    place(snowyFir(0, 0, size), x, y, { turn: 9 })) +
  hill(1024, 614, 430, drifts[1], { swing: 12, from: 2 }) + place(cup('#ff9fb8'), 270, 420, { turn: -152, size: 0.9 }) +
  oval(280, 484, 190, 34, '#eef3ff') + shadow(760, 480, 36)
const fireside = box(0, 0, 1024, 614, 0, ball('#ffe2b8', '#f0a98a')) + block(330, 100, 400, 380, 30, '#e58f7a') +
  scattered(10, { x: 360, y: 140, w: 340, h: 60 }, (x, y) => box(x - 22, y, 44, 18, 6, '#f5b09a')) + block(300, 84, 460, 38, 14, wood) +
  place(arch(270, 250, down('#6b4a6e', '#b8625e')), 530, 470) + disc(530, 390, 170, glow('#ffd27a')) + icon('fire', 530, 358, 150) +
  both(s => rod(`M${530 - s * 66} 422L${530 + s * 66} 434`, '#a8744f', 18)) +
  potion(380, 86, '#ff7fa8') + potion(680, 86, '#62d5ea') + box(0, 440, 1024, 174, 0, down('#e8b57e', '#c98f58')) + shadow(830, 490, 56)
const village = sky(1024, 460, winterSky) + stars(1024, 240, 30) + moon(160, 100) + hill(1024, 614, 290, drifts[0], { swing: 34, waves: 1.2 }) +
  rows([[330, 290, 0.4, '#ffc4d6'], [470, 330, 0.5, '#ffe9bd'], [690, 350, 0.55, '#bfe8f5'], [860, 320, 0.45, '#ffd0a8'],
    [130, 330, 0.55, '#d6ccff']], cottage) +
  rows([[240, 300, 0.8], [580, 340, 0.9], [780, 340, 0.7]], snowyFir) + hill(1024, 614, 400, drifts[1], { swing: 14 }) +
  snowyFir(40, 520, 3) +
  streetLamp(950, 470, 1.7, { lit: true })

export default story({
  shelf: ['mirel', 4, 0],
  title: ['딸꾹딸꾹\n요술봉', 'The Wand\nwith Hiccups'],
  colour: '#8f7be0',
  version: 4,
  cover: { page: 4, at: [540, 280], width: 600 },
  music: songs.rainbow,
  say: { Hic: 'hick', '딸꾹 요': '딸꾹  요' },   // two spaces keep words apart
  cast: { me, kukku: friend('kukku'), wand, teapot, cocoa, snowman },
  roles: { me: ['나', 'Me'] },
  pages: [
    {
      text: ['{name}는 하얀 눈이 보고 싶어요.\n마술사 꾸꾸가 요술봉을 빌려주었어요.', '{name} wishes it would snow.\nKukku the magician has just the thing: a magic wand!'],
      scene: attic, background: ['cornered'],
      who: {
        me: { at: [300, 484], tap: 'cheer', says: ['눈사람 만들고 싶어!', 'I want to make a snowman!'] },
        kukku: { at: [730, 484], size: 1.1, does: 'point', tap: 'dance', says: ['살살 흔들어 보렴!', 'Give it a little wave!'] },
        wand: { at: [512, 470], size: 0.8, flies: true, does: afloat(), tap: 'dance', sound: 'sparkle' },
      },
    },
    {
      text: ['눈아, 내려라! 그런데, 딸꾹!\n요술봉이 딸꾹질을 하지 뭐예요.', 'Let it snow! But... Hic!\nThe wand has the hiccups.'],
      scene: spell, sound: 'sparkle',
      who: {
        sparks: { at: [660, 200], is: glitter(190), flashes: 'quickly' },
        me: { at: [240, 700], size: 2, tap: 'surprise', says: ['어, 괜찮니?', 'Oh! Are you all right?'] },
        wand: { at: [660, 520], size: 1.75, is: withFish, ...hic, tap: conjuresFish },
      },
      order: ['wand', 'me'],
    },
    {
      text: ['딸꾹! {name}가 콩알만 해졌어요.\n주전자가 집채만큼 커 보여요!', 'Hic! {name} is as small as a bean.\nThe teapot looks as big as a house!'],
      scene: tabletop, sound: 'boing',
      who: {
        teapot: { at: [740, 474], size: 1.35, voice: 'hulm', tap: 'dance', says: ['꼬마 손님, 어서 와요!', 'Hello, tiny guest!'] },
        me: { at: [400, 482], size: 1.4, flies: true, does: sized('stand', tiny), tap: grows, sound: softly('boing', 0.4) },
        wand: { at: [268, 304], size: 0.5, ...conjures({ me: grows }) },
      },
    },
    {
      text: ['딸꾹! 이번에는 찻잔이 두둥실.\n{name}를 태우고 하늘 높이 올라가요.', 'Hic! Now a teacup starts to fly.\nUp, up, up goes {name}!'],
      scene: heavens, background: ['down', 4], sound: 'whee',
      who: {
        trail: { at: [470, 296], is: glitter(190), flashes: 'quickly' },
        me: { at: [470, 380], is: inTheCup, size: 1.2, flies: true, does: afloat('wave'), tap: tumbles, sound: softly('whee', 0.3) },
        wand: { at: [740, 330], size: 0.85, ...conjures({ me: tumbles }) },
      },
    },
    {
      text: ['딸꾹! 드디어 눈이에요. 그런데 너무 많아요!\n눈보라가 쌩쌩!', 'Hic! Snow at last. But far too much!\nIt blows and blows over the roofs.'],
      scene: rooftops, background: ['left', 6], weather: ['snowFromRight', 3000], sound: softly('wind'),
      who: {
        wand: { at: [250, 270], size: 0.6, ...conjures({ me: isBuried }) },
        me: { at: [460, 290], is: underSnow, size: 0.8, flies: true, does: afloat('stand', -12), tap: isBuried, sound: softly('bump', 0.3) },
      },
    },
    {
      text: ['딸꾹! 바람이 거꾸로 불더니 눈밭에 폭!\n요술봉이 미안해서 훌쩍훌쩍 울어요.', 'Hic! The wind turns round. Plop, into the snow!\nThe poor wand starts to cry.'],
      scene: snowdrift, weather: ['snowFromLeft', 700], sound: 'bump',
      who: {
        me: { at: [560, 484], is: inScarf, tap: 'talk', says: ['괜찮아, 내가 도와줄게.', 'Don\'t cry. I\'ll help you.'] },
        wand: { at: [760, 480], flies: true, does: 'cry', tap: together('cry', { all: hiccup.all }), says: ['미안해, 딸꾹!', 'I\'m sorry. Hic!'] },
      },
      order: ['wand', 'me'],
    },
    {
      text: ['{name}가 따뜻한 코코아를 타 왔어요.\n요술봉에게 한 모금 먹여 주세요.', 'Back home, {name} makes warm cocoa.\nGive the wand a sip!'],
      scene: fireside, music: songs.letters,
      who: {
        me: { at: [150, 640], size: 1.8, tap: 'talk', says: ['천천히 마셔.', 'Drink it slowly.'] },
        wand: { at: [830, 490], size: 1.55, flies: true, does: hiccup, tap: hics, says: ['딸꾹질아, 저리 가라!', 'Hiccups, hiccups, go away!'],
          later: { says: ['꿀꺽! 어? 딸꾹질이 어디 갔지?', 'Gulp! Oh! Where did my hiccups go?'] } },
        cocoa: { at: [400, 486], sways: 'quivers', drag: { to: 'wand', then: { wand: becomes('eat', 'dance') } } },
      },
      order: ['me', 'wand', 'cocoa'],
    },
    {
      text: ['눈아, 내려라! 함박눈이 소복소복 내려요.\n{name}가 만든 눈사람을 톡! 인사해 볼까요?', 'Let it snow! And softly, softly, it does.\n{name} makes a snowman. Say hello!'],
      scene: village, weather: ['snow', 260], music: songs.letters, sound: 'sparkle', zoom: [1.05, 6],
      who: {
        kukku: { at: [230, 462], size: 0.7, does: 'wave', tap: 'cheer', says: ['멋진 마술사가 됐구나!', 'You\'re a real magician!'] },
        snowman: { at: [620, 474], voice: 'bear', tap: headOff, says: ['안녕, 나는 눈사… 딸꾹!', 'Hello! I\'m a snow... hic!'] },
        me: { at: [420, 482], is: inScarf, size: 0.8, does: 'dance', tap: 'cheer', says: ['눈이다!', 'It\'s snowing!'] },
        wand: { at: [810, 330], size: 0.6, flies: true, does: afloat(), tap: 'cheer', says: ['딸꾹질아, 어디 갔니?', 'Hiccups, where are you?'] },
      },
      order: ['me', 'wand', 'snowman'],
    },
  ],
})
