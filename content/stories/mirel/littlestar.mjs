// A baby star has dozed off and fallen into the garden. In the blue cape the child takes it home; it dozes all the way, and never admits it.
import {
  across, alive, ball, bead, blob, block, both, box, cloud, cream, disc, down, egg, frame, framed, glow, gold, hill, icon, lighter, mix,
  mushroom, oval, pane, picture, place, plump, posed, recoloured, rod, rounded, rows, rug, scattered, several, skies, sky, slab, solid,
  songs, star, starOutline, stars, stroke, together, walls, white, wood,
} from '../../kit.mjs'
import { softly, unseen } from '../manuscript.acting.mjs'
import { becomes, ends, hero, keeps, story } from '../manuscript.mjs'
import {
  afloat, blueCape, burst, captainBlue, comingRound, dressed, glitter, greatLeaf, puffCloud, showing,
} from '../manuscript.scenery.mjs'

// ---- things -------------------------------------------------------------------------------------------------------------
const babyStar = alive({ halo: disc(0, -60, 110, glow('#fff6c4'), { see: 0.6 }), body: solid(starOutline(0, -60, 72), '#ffdf5e') },
  { face: { at: [0, -64], size: 0.85 }, foot: [0, 0] })
const motherMoon = alive({
  halo: disc(0, 0, 250, glow('#fff6c4'), { see: 0.5 }),
  body: solid(egg(0, 0, 150), '#fff0a8', rows([[-96, -56, 20], [92, 74, 24], [-70, 100, 13], [110, -30, 11]], (x, y, r) => disc(x, y, r, '#f7dc86'))),
  hat: [solid('M-96 -112Q-20 -240 110 -200Q170 -170 176 -96Q140 -150 100 -112Q0 -150 -96 -112Z', '#9a8df0') +
    rod('M-98 -112Q0 -150 102 -112', white, 22) +
    bead(176, -90, 19, white), 0, -130],
}, { face: { at: [0, -14], size: 1.9, style: 'lashes' }, foot: [0, 0] })
const snuggled = place(posed(babyStar, 'wave', 0.3), -136, 156, { turn: -14 })
const owl = alive({
  body: both(s => plump(rounded(5, [s * 46, -80], [s * 48, -132], [s * 12, -106]), '#a8745e')) +
    solid(egg(0, -58, 54, 58), '#b9856a', oval(0, -14, 34, 32, cream)) +
    both(s => disc(s * 20, -76, 22, cream)) + plump(rounded(2, [-7, -64], [7, -64], [0, -50]), '#ffa826', 1),
  armL: [solid(egg(-54, -40, 13, 28), '#96624e'), -48, -62], armR: [solid(egg(54, -40, 13, 28), '#96624e'), 48, -62],
}, { face: { at: [0, -77], size: 0.9, mouth: 0 } })
const snail = alive({ body: solid('M-70 0Q-84 -70 -56 -74T-30 -24H70Q84 -8 96 0Z', '#ffd9a8') +
  stroke('M-64 -70l-8 -22M-48 -72l6 -22', '#f0b878', 5) +
  solid(egg(20, -54, 46), '#ff9fc4', stroke('M20 -54q12 -2 10 12t-26 4t4 -40t44 24', '#e0709f', 5)) },
  { face: { at: [-55, -50], size: 0.42 } })

const me = hero('bear'), { captain, before, changes } = captainBlue(me)
const notAsleep = ['안 졸았어!', 'I wasn\'t asleep!']
/** It sinks, starts up, and sinks again. */
const dozing = together('sleep', { all: { lift: [[0, 0], [2.5, -16], [2.8, 5], [3.2, 0]], turn: [[0, 0], [2.5, 22], [2.8, -5], [3.2, 0]] } })
const dropping = together('surprise', { length: 1.4, all: { lift: [[0, 0], [0.4, 0], [0.9, -90], [1.4, 0]] } })
const tumbling = together('surprise', { length: 1.6, all: { turn: [0, -360] } })
const flying = (at, says, size, turn = 0) => ({ at, is: captain, size, flies: true, does: afloat('wave', turn), tap: afloat('cheer', turn), says })

// ---- places -------------------------------------------------------------------------------------------------------------
const lit = (x, y, columns, floors, step, seed = 0) => several(columns * floors,
  i => box(x + i % columns * step, y + Math.floor(i / columns) * step * 1.3, step * 0.56, step * 0.75, step * 0.12,
    (i * 7 + seed) % 5 < 3 ? '#ffe08a' : '#5a58a8'))
const highRise = (x, y, w, h, colour) => block(x, y - h, w, h, w / 10, colour, 0) + block(x - 4, y - h - 4, w + 8, w / 8, 5, lighter(colour, 0.2)) +
  lit(x + w * 0.15, y - h + w / 4, 3, Math.floor((h - w / 4) / (w * 0.34)), w * 0.27, x)
const starry = (count = 50) => sky(1024, 614, skies.night) + stars(1024, 560, count)

const bigWindow = recoloured(walls(1024, 614, 470, '#b4aeea'), colour => mix(colour, '#5a52b0', 0.4)) +
  framed(380, 40, 520, 350, sky(520, 350, skies.night) + stars(520, 260, 24) + rows([[10, 110], [120, 70], [230, 130], [340, 80], [430, 120]],
    (x, h) => highRise(x, 356, 84, h, '#6f68bc')), 40) + box(380, 40, 520, 350, 40, 'none', { line: cream, width: 16 }) +
    block(350, 386, 580, 26, 12, cream) +
  both(s => place(solid('M0 0H96Q90 200 24 270Q60 340 50 400H0Z', '#ff9fb8'), 640 + s * 310, 14, { flip: s > 0 })) +
  rod('M316 16H964', wood, 14)
const bedroomAtNight = bigWindow + rug(560, 520, { w: 700, colour: '#9fb8f5' }) + frame(130, 170, { size: 1.3 })
const quilt = solid(slab(0, -70, 440, 90, 44, 16), '#6f9df5', scattered(8, { x: 20, y: -20, w: 400, h: 70 }, (x, y) => star(x, y, 12, '#ffe680'))) +
  solid(slab(-8, -82, 448, -38, 22), cream)
const inBed = bigWindow + solid(blob(214, 190, 560, { x: 270, belt: 330, low: 0.95 }), wood) + solid(slab(120, 280, 420, 420, 56), white)
const deepInTheGrass = starry(24) + rows([[60, 4.6, -8], [200, 3.4, 10], [860, 3.8, -12], [990, 5, 6], [330, 2.2, -14]], (x, size, turn) =>
  greatLeaf(x, 500, size, turn, '#3f8f9a')) +
  hill(1024, 614, 450, ['#4c9a90', '#35708a'], { swing: 10 }) + mushroom(880, 486, 5, '#e87f9f') + greatLeaf(-10, 660, 3, 30, '#2f7484') +
  scattered(7, { y: 120, w: 1024, h: 260 }, (x, y) => disc(x, y, 16, glow('#f4ffa8')))
const washingLine = box(0, 0, 1024, 614, 0, ball('#6f9df5', '#2b2c8e')) + burst(380, 280, '#cfe2ff') +
  oval(512, 640, 760, 190, down('#4c86a0', '#35618a')) +
  rod('M640 470V170', wood, 12) + rod('M1000 470V170', wood, 12) + stroke('M640 184Q820 226 1000 184', cream, 4) + icon('socks', 950, 232, 70)
const wallOfFlats = (x, colour) => box(x, 0, 250, 614, 0, across(lighter(colour, 0.1), colour)) +
  several(4, floor => box(x, floor * 153.5, 250, 10, 0, lighter(colour, 0.25)) +
    rows([34, 140], (dx, i) => pane(x + dx + 38, floor * 153.5 + 80, 72, 88, { lit: (floor + i) % 3 > 0 })))
const betweenTheFlats = box(0, 0, 1024, 614, 0, '#3a3a8a') +
  comingRound(stars(1024, 614, 50) + cloud(380, 140, 0.8, '#5f5cb0') + cloud(660, 460, 0.9, '#5f5cb0'), 0, 614) +
  wallOfFlats(0, '#8a7cd0') + wallOfFlats(774, '#b07cc0')
const overTheTown = starry() + hill(1024, 614, 480, ['#55529e', '#45428c'], { swing: 16, waves: 2 }) +
  comingRound(several(16, i => highRise(i * 64, 614, 50, 110 + i * 37 % 80, ['#7a70c6', '#9a74bc', '#6478c4'][i % 3])) +
    cloud(300, 400, 0.9, '#8f86d6') +
    cloud(820, 90, 0.7, '#6f68bc'), 1024)
const cloudFloor = y => rows([[60, 20], [330, 0], [620, 24], [930, 0]], (x, dy) => cloud(x, y + dy, 2.3, '#b4aeea')) +
  rows([180, 500, 840], x => cloud(x, y + 84, 2.6, '#d9d4fa'))
const wayDown = picture(1024, 900, box(0, 0, 1024, 900, 0, across('#5a52b0', '#8a74c4', '#5a52b0')), comingRound(stars(1024, 900, 70) +
  rows([[150, 150, 1.6], [860, 330, 1.4], [260, 560, 1], [800, 760, 1.8]], (x, y, size) => cloud(x, y, size, '#e6c8ee')), 0, 900))

export default story({
  shelf: ['mirel', 6, 0],
  title: ['파랑 용사와\n아기 별', 'Captain Blue and\nthe Baby Star'],
  colour: '#4f7fe8',
  cover: { page: 4, at: [512, 290], width: 500 },
  version: 4,
  music: songs.rainbow,
  cast: { me, babyStar, motherMoon, owl, snail, sleepyCloud: puffCloud('#cfc8f7') },
  roles: { me: ['나', 'Me'] },
  pages: [
    {
      text: ['꿈속에서 {name}가 창밖을 보았어요.\n어? 반짝이는 것이 마당에 떨어져요!', 'In a dream, {name} looks out of the window.\nOh! Something bright is falling!'],
      scene: bedroomAtNight,
      who: {
        babyStar: { at: [640, 290], size: 0.7, flies: true, does: afloat('surprise', -20), says: ['으아아!', 'Oh, oh, oh!'],
          comes: { from: [850, 130], seconds: 1.5, moving: afloat('surprise', -20) },
          runs: { to: [600, 510], seconds: 1.2, moving: 'surprise', then: ends(unseen), meets: { me: 'surprise' } } },
        belowTheWindow: { at: [0, 0], is: framed(350, 386, 580, 160, place(bedroomAtNight, -350, -386), 0) },
        me: { at: [220, 560], size: 1.4, tap: 'surprise', says: ['저게 뭐지?', 'What\'s that?'] },
      },
      order: ['babyStar'],
    },
    {
      text: ['아기 별이 엄마를 부르며 울어요.\n깜빡 졸다가 하늘에서 뚝 떨어졌대요.', 'A baby star is crying for its mummy.\nIt dozed off and fell out of the sky.'],
      scene: deepInTheGrass,
      who: {
        babyStar: { at: [540, 474], size: 2.2, does: 'cry', tap: 'angry', says: notAsleep },
        snail: { at: [220, 484], flip: true, voice: 'koala', tap: 'talk', says: ['누가 좀 도와주세요!', 'Somebody, please help!'] },
      },
    },
    {
      text: ['꿈속에서는 망토로 날 수 있어요.\n{name}에게 망토를 입혀 주세요. 변신!', 'In a dream, capes can fly.\nPut the cape on {name}!'],
      scene: washingLine,
      who: {
        me: { at: [380, 486], is: before, size: 1.5, tap: 'point', says: ['엄마 찾으러 가자!', 'Let\'s find your mummy!'],
          later: { says: ['파랑 용사, 출동!', 'Here comes Captain Blue!'] } },
        babyStar: { at: [110, 480], size: 0.9, does: 'hungry', tap: 'call', says: ['엄마는 저 위에 있어!', 'My mummy is up there!'] },
        cape: { at: [790, 336], is: blueCape + star(0, -62, 24, gold) + both(s => block(s * 24 - 5, -132, 10, 26, 4, '#ff9fb8')),
          size: 1.15, sways: 'quivers',
          drag: { to: 'me', sound: 'sparkle', then: { me: changes } } },
      },
      order: ['babyStar', 'me', 'cape'],
    },
    {
      text: ['파랑 용사가 슈웅 날아올라요.\n어? 아기 별이 또 꾸벅꾸벅 졸아요.', 'Up, up and away, Captain Blue!\nOh! Is the baby star nodding off again?'],
      scene: betweenTheFlats, background: ['down', 2], tinted: true, sound: softly('rocket'),
      who: {
        me: flying([410, 440], ['슈웅!', 'Up we go!'], 1.25),
        babyStar: { at: [650, 290], size: 1.1, flies: true, does: dozing, tap: 'surprise', says: notAsleep },
      },
    },
    {
      text: ['집들이 장난감처럼 작아 보여요.\n부엉이가 {name}에게 길을 알려 줘요.', 'The houses look as small as toys.\nAn owl shows {name} the way.'],
      scene: overTheTown, background: ['left', 10], tinted: true,
      who: {
        babyStar: { at: [600, 250], size: 0.9, flies: true, does: afloat('sleep', 180), tap: afloat('surprise'), says: notAsleep },
        me: flying([330, 380], ['우아, 높다!', 'Wow, so high!'], 1, 24),
        owl: { at: [850, 290], flies: true, voice: 'bear', does: afloat('cheer'), comes: { from: [1130, 200], moving: 'cheer' }, tap: 'talk',
          says: ['부엉, 구름 너머로 가 봐!', 'Look behind the clouds!'] },
      },
      order: ['owl', 'babyStar'],
    },
    {
      text: ['잠꾸러기 구름이 길을 막고 자요. 톡톡 깨워 보세요!\n어? 구름 위에 또 누가 자고 있네요.',
        'A sleepy cloud is in the way. Tap, tap!\nAnd who is that, fast asleep on top?'],
      scene: starry() + disc(680, 250, 260, glow('#fff6c4')) + cloudFloor(495), tinted: true,
      who: {
        babyStar: { at: [640, 146], size: 0.9, flies: true, does: 'sleep', tap: 'surprise', says: notAsleep },
        sleepyCloud: { at: [660, 440], size: 2.4, flies: true, voice: 'hulm', does: 'sleep',
          says: ['아하하, 간지러워!', 'Ha ha, that tickles!'],
          runs: { to: [840, 538], seconds: 2.4, moving: 'dance', then: keeps('stand'), meets: { babyStar: becomes(dropping, afloat('stand', 0)) } } },
        me: flying([190, 400], ['저 너머가 환해!', 'It\'s so bright back there!'], 0.85),
      },
      order: ['sleepyCloud'],
    },
    {
      text: ['저기 엄마 달님이 기다려요.\n아기 별을 데려다주세요.', 'There is Mother Moon, waiting.\nBring the baby star to her!'],
      scene: starry(70) + cloudFloor(540), tinted: true, music: songs.dusk,
      who: {
        motherMoon: { at: [740, 270], is: dressed(motherMoon, 'baby', { away: '', home: snuggled }, { on: 'body' }), flies: true,
          voice: 'sisel', does: 'sad', tap: 'talk', says: ['우리 아가! 또 졸았구나?', 'My baby! Did you doze off again?'] },
        me: flying([170, 450], ['엄마 달님이다!', 'There\'s Mother Moon!'], 1),
        babyStar: { at: [380, 330], flies: true, does: afloat('hungry'),
          drag: { to: 'motherMoon', moving: 'cheer', says: ['엄마!', 'Mummy!'],
            then: { motherMoon: becomes(showing('baby', 'home', 'cheer'), showing('baby', 'home', afloat())) } } },
      },
      order: ['babyStar'],
    },
    {
      text: ['달님이 고맙다고 별 가루를 솔솔 뿌려요.\n{name}는 사뿐사뿐 집으로 내려와요.', 'Mother Moon says thank you with stardust.\nSoftly, {name} floats back home.'],
      scene: wayDown, background: ['risesFromTop', 9], tinted: true, music: songs.dusk, sound: 'sparkle',
      who: {
        dust: { at: [512, 280], is: glitter(220, '#fff3a8', 10), flashes: 'first' },
        moreDust: { at: [512, 280], is: place(glitter(190, white, 10), 0, 0, { turn: 18 }), flashes: 'second' },
        me: flying([512, 420], ['아기 별아, 안녕!', 'Bye bye, baby star!'], 1.1),
      },
    },
    {
      text: ['아기 별이 창밖에서 또 꾸벅꾸벅 졸아요. 어, 어?\n잘 자요, 우리 용사 {plain}!', 'The baby star is nodding off again. Oh, oh!\nGood night, brave {plain}!'],
      scene: inBed, music: songs.dusk,
      who: {
        motherMoon: { at: [760, 170], size: 0.42, flies: true, voice: 'sisel', tap: 'talk', says: ['어디에 떨어지든 잘 자렴.', 'Sleep tight, wherever you land.'] },
        me: { at: [230, 560], size: 1.35, flies: true, does: showing('mood', 'happy', 'sleep'), tap: 'wave', says: ['잘 자!', 'Good night!'] },
        babyStar: { at: [590, 250], size: 0.75, flies: true, does: dozing, pace: 100, says: ['안 졸았어…', 'I wasn\'t asleep…'],
          runs: { to: [400, 458], seconds: 1.6, moving: tumbling, then: keeps('sleep'), meets: { motherMoon: becomes('talk', 'stand') } } },
        quilt: { at: [50, 520], is: quilt },
      },
      order: ['babyStar', 'me'],
    },
  ],
})
