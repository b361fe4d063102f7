// A little whale can't spout. Out come a cup, a bottle and a tin, and still her blowhole is stuck: the child sits on it.
import {
  across, again, alive, ball, blob, block, both, box, cloud, cream, disc, down, effect, egg, face, gleam, glow, hill, lighter, lighthouse,
  looking, moon, oval, palm, picture, place, plump, posed, rainbow, rock, rod, rounded, rows, sailboat, scattered, several, shade, shape,
  skies, sky, slab, solid, songs, squash, star, stars, stroke, sun, sway, together, white, withFace, withPart, within, wood,
} from '../../kit.mjs'
import { popsUp, softly, unseen } from '../manuscript.acting.mjs'
import { becomes, hero, holds, story, toggles } from '../manuscript.mjs'
import { afloat, comingRound, dressed } from '../manuscript.scenery.mjs'

// ---- things -------------------------------------------------------------------------------------------------------------
const paperCup = solid(rounded(6, [-34, -74], [34, -74], [23, 0], [-23, 0]), '#fff6ea', box(-40, -50, 80, 24, 0, '#ff6f7d')) +
  rod('M6 -78L14 -106L32 -112', '#ffc233', 7) + block(-39, -84, 78, 14, 6, '#ff6f7d', 2)
const bottle = place(block(-11, -116, 22, 16, 4, '#ff8a5c') + solid('M-10 -102H10Q28 -84 28 -66V-8Q28 0 20 0H-20Q-28 0 -28 -8V-66Q-28 -84 -10 -102Z',
  '#d9fbef', box(-30, -58, 60, 30, 0, '#5fc98a')), 0, 0, { turn: 22 })
const tin = place(solid(slab(-32, -80, 32, 0, 8), '#ff9a3c', disc(0, -38, 17, cream)) + rod('M-28 -80H28M-28 -2H28', '#dde3f2', 8),
  0, -8, { turn: -18 })
const sack = 'M-84 -130Q-110 0 0 0T84 -130Z'
const net = { ...alive(shape(sack, '#fff6e3', { see: 0.25 }) +
  within(sack, several(11, i => stroke(`M${i * 32 - 230} -140l140 150M${i * 32 - 90} -140l-140 150`, '#c9793c', 4))) +
  stroke(sack, '#c9793c', 5) +
  oval(0, -130, 88, 20, '#2f7fb8', { line: '#ffb347', width: 12 })), shadow: 70 }   // that of the cords, uncut, would be twice as wide
const gulp = { length: 0.7, body: squash([1, 0.8, 1.12, 1]) }

const blue = '#6f9df5'
const fountain = both(s => rod(`M-40 -166Q${s * 4 - 40} -370 ${s * 110 - 40} -270`, '#7fdcff', 24) +
  rows([[132, -236], [150, -290], [84, -342]], (x, y) => plump(egg(s * x - 40, y, 9, 12), '#7fdcff', 1.5))) +
  rod('M-40 -166V-334', '#b4ecff', 28)
const whaleWith = more => alive({
  ...more,
  tail: [solid('M190 -84Q140 -126 148 -186Q190 -176 203 -146Q226 -176 268 -170Q262 -108 190 -84Z', blue), 190, -96],
  body: solid('M-170 -80C-170 -190 40 -200 110 -112Q150 -70 186 -116L208 -98Q180 0 0 0C-110 0 -170 -20 -170 -80Z', blue,
    oval(-50, 12, 150, 52, '#e6f2ff'), rows([[30, -136, 8], [56, -118, 6], [28, -110, 5]], (x, y, r) => disc(x, y, r, lighter(blue, 0.4)))),
  fin: [solid('M20 -52Q70 -54 84 8Q26 4 20 -52Z', shade(blue, 0.15)), 28, -48],
}, { face: { at: [-74, -98], size: 1.4, style: 'lashes' }, foot: [0, 0] })
const hole = [-40, -166]
const whale = whaleWith(), spouting = whaleWith({ spout: [fountain, ...hole] })
const plugged = whaleWith({ cup: [place(paperCup, -40, -160, { size: 0.7 }), ...hole] })
const swimming = does => together(afloat(does), { tail: { turn: sway(-10) }, fin: { turn: sway(12) } })
const gushing = (does, tall) => together(swimming(does), { spout: { size: again(2, 0.9, tall) } })
/** She holds her breath and blows, twice, and wonders. */
const puffing = together(swimming('still'), looking([[0, 'closed'], [1.4, 'wide']], [[0, 'sad'], [0.35, 'o'], [0.7, 'sad'], [1, 'o']]),
  { length: 2, body: squash([1, 1.08, 0.94, 1.1, 0.92, 1, 1]) })
/** Out of her blowhole, and head over heels onto the sand. */
const flungOut = when => ({ after: when, flies: true, does: 'still', comes: { from: [348, 134], delay: when, seconds: 1.2, sound: 'pop',
  moving: { length: 1.2, all: { lift: [[0, 0], [0.5, 110], [1.2, 0]], turn: [0, 360] } } } })
const geyser = effect(({ scene, known }) => scene([0.4, known('whoosh')], [0.6, known('splash')], [0.9, known('twinkle'), 0.5]))

const turtle = alive({
  legR: [solid('M40 -30Q90 -34 100 0Q56 6 40 -30Z', '#8fdc8a'), 46, -26],
  body: solid('M-66 -26C-62 -112 70 -112 74 -26Q4 -6 -66 -26Z', '#d9904f',
    rows([[-30, -52], [6, -72], [42, -52], [6, -34]], (x, y) => oval(x, y, 17, 13, '#f5bd7a'))),
  legL: [solid('M-36 -30Q10 -24 14 18Q-34 14 -36 -30Z', '#8fdc8a'), -28, -26], head: [solid(egg(-88, -66, 44, 38), '#8fdc8a'), -60, -50],
}, { face: { at: [-90, -72], size: 0.75 }, foot: [0, 0] })
const claw = s => [rod(`M${s * 46} -40Q${s * 80} -44 ${s * 82} -76`, '#ff6f5e', 10) +
  place(solid('M0 0Q-30 -14 -16 -48L0 -26L14 -50Q32 -14 0 0Z', '#ff6f5e'), s * 82, -70), s * 46, -40]
const crab = alive({ armL: claw(-1), armR: claw(1),
  body: both(s => rows([[48, -40, 32], [44, -30, 23], [36, -22, 15], [24, -16, 8]], (x, y, far) =>
    rod(`M${s * x} ${y}q${s * far} 0 ${s * (far + 4)} ${-1 - y}`, '#f0564a', 7))) +
  solid(egg(0, -46, 58, 38), '#ff6f5e'),
}, { face: { at: [0, -54], size: 0.8 } })
const jelly = colour => alive({ tail: [several(4, i => rod(`M${i * 24 - 36} -76q-12 20 0 38t0 36`, lighter(colour, 0.3), 9)), 0, -76],
  body: solid(blob(60, -160, -66, { belt: -88, low: 0.8 }), colour) }, { face: { at: [0, -112], size: 0.8 } })
const fish = colour => alive({ tail: [solid(rounded(8, [26, -30], [72, -58], [64, -30], [72, -2]), shade(colour, 0.15)), 34, -30],
  body: solid(egg(0, -30, 46, 33), colour, stroke('M20 -66Q32 -30 20 4', cream, 11)) }, { face: { at: [-14, -36], size: 0.52 } })
const earth = alive(disc(0, 0, 230, glow('#a8e2ff'), { see: 0.6 }) + solid(egg(0, 0, 160), '#55b4f2',
  shape('M-150 -90Q-90 -170 -20 -140Q-10 -100 -60 -90Q-90 -40 -150 -30ZM60 -150Q160 -110 160 -30Q110 -30 100 -70Q50 -90 60 -150Z' +
    'M-110 90Q-60 70 -30 110Q20 100 30 160H-90ZM90 70Q140 40 150 70L100 130Q70 100 90 70Z', '#7fd45e')),
    { face: { at: [0, -14], size: 2 }, foot: [0, 0] })

const me = hero('penguin')
const helmeted = child => dressed(child, 'helmet', disc(0, -168, 88, '#d9f6ff', { see: 0.16 }) +
  disc(0, -168, 88, 'none', { line: '#e9fbff', width: 5 }) + gleam(-46, -222, 18) + rod('M-46 -92Q0 -74 46 -92', '#ffc233', 15))
const diver = helmeted(me)
const diving = (at, says, more) => ({ at, is: diver, flies: true, does: afloat(), tap: afloat('wave'), says, ...more })

/**
 * The child sits on her blowhole, as a part of her: whoever touches one of them has touched both. Bubbles get `past` it; when the
 * fountain does, a rainbow grows out of the sea.
 */
const ridden = (() => {
  const child = helmeted(hero('penguin', { sits: true })), size = 0.66, at = child.slots.findIndex(slot => slot.square)
  const { x, y, size: width } = child.slots[at].square, middle = from => (from + width / 2) * size
  const seated = (...slots) => ({ at: hole, on: 'rider', shows: place(posed({ ...child, slots }), ...hole, { size }) })
  const past = both(s => rows([[17, -14, 13], [52, -6, 9], [78, -20, 13], [108, -16, 8], [122, -40, 11]], (x, y, r) =>
    disc(s * x + hole[0], y + hole[1], r, '#c9f4ff', { see: 0.6, line: white, width: 3 })))
  const blowing = withPart(whaleWith({ past: [past, ...hole], spout: [fountain, ...hole] }), 'bow',
    { at: [310, -170], on: 'root', shows: rainbow(310, -170, 330, 0.25), under: 'past' })
  const bodied = withPart(blowing, 'rider', { ...seated(...child.slots.slice(0, at)), on: 'all' })
  const faced = withFace(bodied, 'face0_0', { at: [hole[0] + middle(x), hole[1] + middle(y)], width: width * size, on: 'rider', face: face('smile') })
  return { ...withPart(faced, 'helmet', seated(...child.slots.slice(at + 1))), reach: 680 }
})()
const none = { size: [0.01], see: [0] }
const corked = together(swimming('stand'), { past: none, spout: none, bow: none })
const blowsInVain = together(corked, puffing, { past: { size: [0.01, 1, 0.6, 1.2, 0.6, 0.01], see: [0, 1, 0.4, 1, 0.4, 0] },
  rider: { lift: [0, 12, 0, 20, 0, 0], turn: [0, -5, 0, 6, 0, 0] } })
const erupts = together(swimming('cheer'), { length: 2, past: none, spout: { size: [[0, 0.01], [0.4, 0.01], [0.7, 1.15], [1, 1]] },
  bow: { size: [[0, 0.01], [0.8, 0.01], [1.6, 1]], see: [[0, 0], [0.8, 0], [1, 1]] },
  rider: { lift: [[0, 0], [0.3, -8], [0.45, 0], [0.9, 212], [1.4, 170], [2, 176]], turn: [[0.4, 0], [0.9, 16], [1.5, -8], [2, 0]] } })
const onTop = together(swimming('stand'), { past: none, spout: { tall: [1, 1.05, 1] }, rider: { lift: [176, 186, 176] } })
const throwsHigher = together(swimming('cheer'), { length: 1.6, past: none, spout: { tall: [1, 0.8, 1.35, 1, 1] },
  rider: { lift: [176, 130, 214, 170, 176], turn: [0, -14, 18, -10, 0] } })

// ---- places -------------------------------------------------------------------------------------------------------------
const sand = ['#fdeab8', '#f0cd90']
const bubbles = (count, area) => scattered(count, area, (x, y, _, i) => disc(x, y, 5 + i % 3 * 4, 'none', { line: '#e9fbff', width: 2.5, see: 0.7 }))
const shoal = rows([[90, 70], [150, 110], [70, 140], [190, 50], [560, 60], [620, 96], [690, 54], [860, 150], [920, 120]], (x, y) =>
  place(oval(0, 0, 20, 11, '#c9f0ff') + shape('M-14 0l-20 -12v24Z', '#c9f0ff') + disc(10, -2, 2.2, '#2a78cc'), x, y))
const sunbeams = (y, long) => rows([120, 380, 660, 900], x => shape(`M${x} ${y}h70l-50 ${long}h-170Z`, white, { see: 0.09 }))
const kelp = (x, y, size, colour = '#3fbf8f') => place(rows([[-18, 0.7], [0, 1], [20, 0.8]], (dx, tall) =>
  place(rod('M0 0q-20 -30 0 -60t0 -60t4 -50', colour, 15), dx, 0, { size: tall, turn: dx / 2 })), x, y, { size })
const coral = (x, y, size, colour) => place(rod('M0 0V-84M0 -24Q-40 -26 -40 -66M0 -42Q36 -44 36 -92M-38 -44Q-62 -46 -64 -60M34 -60Q58 -60 60 -74', colour, 17), x, y, { size })
const ripples = (count, area) => scattered(count, area, (x, y, near) => stroke(`M${x} ${y}q${12 * near} 8 ${24 * near} 0t${24 * near} 0`,
  white, 3, 0.6))
const seabed = (y, h = 614) => hill(1024, h, y - 60, ['#3a9fd0', '#3590c4'], { swing: 30, waves: 2 }) +
  hill(1024, h, y, sand, { swing: 10, waves: 1 })
const isle = (x, y, size) => place(shape('M-170 0Q0 -90 170 0Z', down(...sand)) + lighthouse(30, -36, 0.9) + palm(-60, -26, 1.1), x, y, { size })
const openSea = (colours, horizon) => sky(1024, horizon + 4, colours) +
  box(0, horizon, 1024, 614 - horizon, 0, down('#7fdcf0', '#2f9fe0')) +
  ripples(18, { y: horizon + 20, w: 990, h: 580 - horizon })
const swell = y => hill(1060, 620, y, ['#4fbcee', '#2f9fe0'], { swing: 7, waves: 9 })

const jetty = openSea(skies.morning, 230, sun(620, 90, 36) + cloud(220, 80, 0.8)) + isle(830, 244, 0.8) + sailboat(520, 270, 0.55) +
  rows([60, 230, 400], x => block(x - 15, 440, 30, 130, 10, '#b9835a') + oval(x, 570, 34, 7, white, { see: 0.5 })) +
  several(8, i => block(i * 60 - 20, 420, 58, 56, 8, i % 2 ? wood : '#f0c48f', 12))
const downToTheReef = picture(1024, 1228, sky(1024, 330, skies.morning), cloud(160, 90), sun(800, 110, 40), isle(860, 304, 0.7),
  sailboat(190, 316, 1.5),
  hill(1024, 1228, 300, ['#6fd8f0', '#2583d0'], { swing: 7, waves: 8 }), sunbeams(310, 760), bubbles(16, { y: 420, w: 1024, h: 600 }),
  seabed(1120, 1228),
  kelp(80, 1150, 2.2), coral(220, 1140, 1.5, '#ff8fb5'), coral(900, 1150, 2, '#ffb347'), kelp(780, 1140, 1.2))
const cliff = rows([[0, 40, 130], [-10, 220, 120], [20, 380, 140], [0, 530, 110]], (x, y, r) => plump(egg(x, y, r), '#4a54a8', 8)) +
  coral(96, 320, 0.9, '#b58cf5') + kelp(50, 560, 0.8, '#3fa8b8') + star(60, 60, 22, '#ff9f8a')
const trench = box(0, 0, 1024, 614, 0, across('#1f4f9e', '#2f86d6', '#1f4f9e')) +
  comingRound(cliff + place(cliff, 1024, 200, { flip: true }), 0, 614) +
  bubbles(14, { x: 180, y: 20, w: 660, h: 570 })
const reef = box(0, 0, 1024, 614, 0, down('#4fc4ee', '#2a78cc')) + seabed(490) + bubbles(10, { x: 20, y: 30, w: 980, h: 300 }) +
  comingRound(kelp(40, 520, 1.9) + coral(190, 520, 1.6, '#ff8fb5') + rock(330, 530, 2.2, '#9f9ad6') + coral(470, 510, 1, '#ffd166') +
    kelp(620, 510, 1.2, '#7fd45e') +
    coral(800, 530, 1.9, '#ff9a6c') + star(920, 560, 20, '#ff8fb5'), 1024)
const hollow = box(0, 0, 1024, 614, 0, ball('#4fb4ea', '#21529e')) + sunbeams(0, 560) + seabed(560) + kelp(990, 640, 2.8, '#2f9f9a') +
  coral(40, 630, 1.8, '#b58cf5')
const lowOnTheSand = box(0, 0, 1024, 400, 0, down('#3fb0e8', '#7fdcf0')) + sunbeams(0, 360) + kelp(330, 330, 2, '#5fcfc0') +
  kelp(720, 330, 1.6, '#5fcfc0') + seabed(320) +
  coral(70, 400, 3.2, '#ff8fb5') + rock(960, 380, 3.6, '#9f9ad6') + star(70, 560, 44, '#ff9f6c') + star(970, 570, 34, '#ff8fb5') +
  scattered(22, { y: 380, w: 1024, h: 220 }, (x, y) => oval(x, y, 7, 3, '#e3b97c'))
const risingWater = box(0, 0, 1024, 614, 0, across('#2f9fe0', '#7fdcf0', '#2f9fe0')) + comingRound(bubbles(30, { y: 0, w: 1024, h: 614 }) +
  rows([[110, 100], [170, 150], [90, 190], [900, 400], [950, 450], [860, 480]], (x, y) => place(oval(0, 0, 24, 13, '#2583d0') +
    shape('M18 0l22 -13v26Z', '#2583d0'), x, y)), 0, 614)
const space = box(0, 0, 1024, 614, 0, ball('#4a4a9e', '#23245e')) + stars(1024, 600, 70) + moon(130, 110, 36)

export default story({
  shelf: ['mirel', 5, 0],
  title: ['아기 고래의\n분수', "Little Whale's\nFountain"],
  child: 5,
  colour: '#2fb4d6',
  cover: { page: 7, at: [560, 290], width: 680 },
  version: 4,
  music: songs.morning,
  cast: { me, whale, turtle, crab, net, earth, bottle, tin },
  roles: { me: ['나', 'Me'] },
  pages: [
    {
      text: ['{name}가 바닷가에 놀러 왔어요.\n거북이가 허둥지둥 헤엄쳐 와요.', '{name} is down by the sea.\nHere comes Turtle, in a great hurry.'],
      scene: jetty,
      who: {
        me: { at: [280, 446], tap: 'wave', says: ['거북아, 무슨 일이야?', 'What\'s the matter, Turtle?'] },
        turtle: { at: [690, 450], size: 1.3, flies: true, voice: 'koala', does: afloat('sad'), comes: { from: [1180, 420], seconds: 3 },
          tap: 'talk',
          says: ['아기 고래 분수가 안 나와!', 'Little Whale can\'t spout!'] },
      },
    },
    {
      text: ['동그란 잠수 모자를 쓰고, 풍덩!\n{name}를 누르면 바닷속으로 내려가요.', 'On goes the diving helmet. Splash!\nTap {name} to dive down.'],
      scene: downToTheReef, background: ['pansAtTap', 2], sound: 'splash',
      who: {
        turtle: { at: [740, 440], flies: true, voice: 'koala', does: afloat('walk'), tap: 'cheer', says: ['나를 따라와!', 'Follow me!'] },
        me: diving([480, 440], ['출발!', 'Down we go!']),
      },
      order: ['me', 'turtle'],
    },
    {
      text: ['뽀글뽀글, 더 깊이 내려가요.\n말랑말랑 해파리들이 길을 밝혀 줘요.', 'Blub, blub! Deeper and deeper.\nThe wobbly jellyfish light the way.'],
      scene: trench, background: ['up', 7], sound: 'bubbles',
      who: {
        lights: { at: [512, 300], is: disc(-240, -110, 130, glow('#ffd6ec'), { see: 0.5 }) + disc(240, 70, 130, glow('#fff0a8'), { see: 0.5 }) },
        pink: { at: [272, 290], is: jelly('#ff9fd0'), flies: true, does: afloat(), tap: 'dance', sound: 'twinkle' },
        yellow: { at: [752, 470], is: jelly('#ffdf7a'), flies: true, does: afloat(), tap: 'hop', sound: 'boing' },
        me: diving([512, 370], ['와, 반짝반짝해!', 'How they shine!'], { size: 0.7 }),
      },
    },
    {
      text: ['알록달록 산호 숲을 지나가요.\n물고기야, 아기 고래는 어디 있니?', 'On through the coral forest.\nLittle fish, where is Little Whale?'],
      scene: reef, background: ['left', 9],
      who: {
        whale: { at: [40, 440], is: plugged, size: 0.9, flip: true, flies: true, does: swimming('sad'), tap: swimming('cry'), sound: 'whale',
          comes: { from: [-280, 440], seconds: 3, delay: 2, moving: swimming('sad') } },
        me: diving([400, 380], ['같이 찾아 줘!', 'Help me find her!'], { size: 0.85, does: afloat('dangle', 28), tap: afloat('wave', 28) }),
        orange: { at: [700, 190], is: fish('#ff9a3c'), size: 1.4, flip: true, flies: true, does: afloat(), tap: 'hop', says: ['이쪽이야!', 'This way!'] },
        yellow: { at: [880, 320], is: fish('#ffd23e'), size: 1.3, flip: true, flies: true, does: afloat('walk'), tap: 'dance',
          says: ['아니, 저쪽이야!', 'No, that way!'] },
        pink: { at: [660, 370], is: fish('#ff8fb5'), size: 1.2, flies: true, voice: 'mouse', does: afloat('point'), tap: 'cheer',
          says: ['네 뒤에 있잖아!', 'Behind you!'] },
      },
    },
    {
      text: ['저런, 숨구멍에 컵이 꽉 끼었어요!\n쏙 빼서 그물에 넣어 주세요!', 'Oh no! A cup is stuck in her blowhole.\nPull it out and put it in the net!'],
      scene: hollow,
      who: {
        bubbles: { at: [0, 0], is: bubbles(16, { x: 30, y: 20, w: 960, h: 570 }), scrolls: ['up', 12] },
        whale: { at: [660, 490], size: 1.85, flies: true, voice: 'sisel', does: 'cry', tap: 'talk',
          says: ['푸우, 푸우. 아직도 막혔어!', 'Puff, puff. Still stuck!'] },
        me: diving([150, 270], ['내가 빼 줄게!', 'I\'ll get it out!'], { size: 0.85 }),
        caught: { at: [220, 472], is: paperCup, flies: true, does: unseen, sound: softly('bubbles', 0.2) },
        net: { at: [220, 480], flies: true, sound: softly('boing', 0.1) },
        cup: { at: [590, 186], is: paperCup, size: 1.3, sways: 'quivers', data: { z: 9 },
          drag: { to: 'net', then: { whale: becomes(puffing, swimming('sad')), net: becomes(gulp, 'still'),
            caught: becomes(popsUp('still'), 'still') } } },
      },
      order: ['cup'],
    },
    {
      text: ['푸… 뽁! 이번엔 병이랑 깡통이 나왔어요.\n그물에 쏙쏙 담아 주세요!', 'Puff… Pop! Out fly a bottle and a tin.\nInto the net with them!'],
      scene: lowOnTheSand, background: ['staysAtTap', 1],
      who: {
        shoal: { at: [0, 0], is: shoal, scrolls: ['right', 22] },
        whale: { at: [384, 284], size: 0.9, flies: true, voice: 'sisel', does: swimming('stand'), tap: swimming('cheer'),
          comes: { from: [384, 284], seconds: 3, moving: puffing }, says: ['휴, 이제 다 나왔다!', 'Phew! That\'s all of it!'] },
        me: diving([770, 310], ['그물에 쏙!', 'Into the net!'], { size: 0.8 }),
        cup: { at: [478, 452], is: paperCup },
        bottleIn: { at: [520, 456], is: bottle, flies: true, does: unseen, sound: softly('bubbles', 0.2) },
        tinIn: { at: [566, 456], is: tin, flies: true, does: unseen, sound: softly('bubbles', 0.2) },
        net: { at: [520, 462], size: 1.2, sound: 'chime' },
        crab: { at: [890, 486], size: 1.25, voice: 'frog', tap: 'dance', says: ['아이코, 깜짝이야!', 'Oh! That made me jump!'] },
        bottle: { at: [250, 476], size: 1.25, ...flungOut(1.2),
          drag: { to: 'net', moving: 'still', then: { net: holds(gulp), bottleIn: holds(popsUp('still')) } } },
        tin: { at: [720, 492], size: 1.15, ...flungOut(2.4),
          drag: { to: 'net', moving: 'still', then: { net: holds(gulp), tinIn: holds(popsUp('still')) } } },
      },
      order: ['bottle', 'tin', 'crab'],
    },
    {
      text: ['아기 고래가 {name}를 태우고 올라가요.\n푸… 어? 또 막혔네! 이번엔 뭘까요?',
        'Up goes Little Whale, with {name} on her back.\nPuff… Stuck again! What is it this time?'],
      scene: risingWater, background: ['down', 3], sound: softly('whale'),
      who: {
        whale: { at: [520, 490], is: ridden, size: 1.3, flies: true, voice: 'sisel', does: corked, tap: toggles(blowsInVain, corked, blowsInVain),
          says: ['푸우, 푸우. 왜 안 나오지?', 'Puff, puff. Why won\'t it come?'],
          later: { voice: 'child', says: ['여긴 아무것도 없는데?', 'There\'s nothing up here!'] } },
      },
      order: ['whale', 'whale'],
    },
    {
      text: ['아하! {name}가 숨구멍에 앉아 있었네요!\n아기 고래를 톡! 하나, 둘, 셋, 푸우우!',
        'Aha! {name} is sitting on the blowhole!\nTap Little Whale. One, two, three, whoosh!'],
      scene: openSea(skies.day, 340) + isle(110, 350, 0.6),
      who: {
        whale: { at: [440, 490], is: ridden, size: 0.9, flies: true, does: corked, tap: toggles(erupts, onTop, throwsHigher), sound: geyser,
          later: { voice: 'child', says: ['야호! 또, 또!', 'Whee! Again, again!'] } },
        turtle: { at: [850, 478], flies: true, voice: 'koala', does: afloat(), tap: 'talk', says: ['너무 세게 불지 마!', 'Not too hard!'] },
        swell: { at: [-18, 0], is: swell(456), sways: 'floats' },
      },
      order: ['whale', 'whale'],
    },
    {
      text: ['푸우! 분수가 {name}를 우주까지 올려 줬어요!\n지구가 간지러워서 까르르 웃어요.',
        'Whoosh! The fountain lifts {name} into space!\nIt tickles the Earth, and the Earth laughs.'],
      scene: space, music: songs.dusk,
      who: {
        earth: { at: [512, 424], flies: true, voice: 'hulm', does: afloat(), tap: afloat('dance'), says: ['아하하, 간지러워!', 'Ha ha, that tickles!'] },
        whale: { at: [450, 286], is: spouting, size: 0.42, flies: true, does: gushing('stand', 1.05), tap: gushing('cheer', 1.2), sound: 'whale' },
        me: diving([434, 154], ['야호!', 'Hooray!'], { size: 0.5, does: afloat('wave'), tap: 'cheer' }),
        turtle: { at: [800, 260], size: 1.1, flies: true, voice: 'koala', does: afloat('surprise'), tap: 'surprise',
          says: ['어? 나는 왜 여기 있지?', 'Wait! What am I doing up here?'] },
      },
      order: ['earth', 'me', 'turtle'],
    },
  ],
})
