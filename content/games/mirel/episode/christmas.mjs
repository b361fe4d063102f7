// Christmas Eve: Fennic is Santa at Gavi's pond, Hulm's hearth, Mirel's door and Sisel's tree.
import {
  again, alive, bead, blink, block, both, bow, box, cardOf, dice, disc, down, effect, egg, filesOf, fir, friend, glow, hill, house, icon,
  inTurn, lighter, looking, move, oval, picture, place, posed, rod, rounded, rows, rug, scattered, several, shadow, shape, sheet,
  skeleton, sky, slab, solid, standing, stars, stroke, sway, together, tune, voice, walls, withPart,
} from '../../../kit.mjs'
import * as the from './christmas.things.mjs'
import { gold, ice, pine, red, snow } from './christmas.things.mjs'
import { episode, H, screen, stickers, W } from './episode.parts.mjs'

const each = (all, entries) => filesOf(Object.entries(all), ([key, one], i) => entries(one, key, i))
const santa = friend('fennic', { wears: { head: the.cap(), body: the.coat } })

const carol = {
  key: 'G', mood: 'playful', pace: 104, lead: ['glockenspiel', 'flute'],
  melody: `5 - 1^ - 7 6 5 - | 6 - 4 6 1^ - . . | 5 - 3 5 1^ - 3 - | 2 3 4 - 2 - . .
         | 5 - 1^ - 7 6 5 - | 6 - 1^ - 2^ - 1^ 6 | 5 - 3 - 4 - 2 - | 1 - 5 - 1^ - . .`,
  chords: '1 | 4 | 1 | 5 | 1 | 4 | 1 5 | 1',
}

// ---- the living pieces of a visit: a figure at a place, how it waits, what a tap makes it do, and how it is afterwards
const piece = (figure, x, y, size, waits, tapped = waits, afterwards = waits) =>
  ({ figure, x, y, size, moves: [waits, tapped, afterwards, waits] })
const twice = name => inTurn(move(0.02), name, name, move(0.1))
const dancer = (figure, x, y, size = 1) => piece(figure, x, y, size, 'stand', twice('hop'))
const hanging = (drawing, x, y) => piece(alive(drawing, { foot: [0, 0] }), x, y, 1, move(3, { body: { turn: sway(2) } }),
  move(2.4, { body: { turn: [0, 20, -18, 15, -12, 6, 0] } }))
const lights = (drawing, places, x, y, size = 1) => piece(alive({ body: drawing,
  bulbs: { off: the.bulbs(places), one: the.bulbs(places, 0), two: the.bulbs(places, 1) } }),
  x, y, size, move(1, { bulbs: { look: ['off'] } }), move(2.4,
    { bulbs: { look: again(5, 'one', 'two') }, body: { size: [1, 1.04, 1, 1, 1, 1] } }),
  move(1.2, { bulbs: { look: ['one', 'two', 'one'] } }))
const shining = see => ({ halo: { see } })
const sleeper = (drawing, x, y, faceSize) => piece(alive({ halo: disc(0, 0, 110, glow('#fff3b0')), body: drawing },
  { face: { at: [0, -2], size: faceSize }, foot: [0, 0] }), x, y, 1,
  move(3, looking('closed', 'o'), shining([0]), { body: { turn: sway(4) } }),
  move(2.4, looking(['wide', 'happy', 'happy'], 'open'), shining([0, 1, 1]), { body: { turn: [0, -14, 14, -14, 0], size: [1, 1.25, 1] } }),
  move(2, looking(blink(1), 'smile'), shining([1, 0.6, 1]), { body: { turn: sway(6) } }))

/** A friend who waits beside the present, so far `aside`. Its lid flies off, and the toy comes out. */
function unwrapping(who, x, y, size, aside, { colour, toy }) {
  const at = [aside / size, 0], put = (drawing, dy = 0) => place(drawing, at[0], dy, { size: 1.15 / size })
  const figure = Object.entries({ toy: put(icon(toy, 0, -40, 72)), parcel: put(the.parcel(colour)), lid: put(the.lid(colour)) })
    .reduce((all, [name, shows]) => withPart(all, name, { at, on: 'ground', shows }),
      { ...friend(who), bones: { ground: [0, 0], ...friend(who).bones } })
  const open = { toy: { lift: [66], size: [1.35] }, lid: { see: [0] } }
  return piece(figure, x - aside, y, size, together('stand', { lid: { turn: [0, 0, 2, -2, 2, 0, 0] } }),
    together(inTurn('surprise', 'cheer'), { toy: { lift: [0, 100, 66, 66], size: [1, 1.35, 1.35, 1.35] },
      lid: { lift: [0, 150, 170, 170], turn: [0, 20, 20], see: [1, 0, 0, 0] } }),
    together('dance', open))
}

/** One sheet of flakes, which sinks and fades as the next appears. */
function snowfall(x, y, w, h, count) {
  const flakes = seed => { const at = dice(seed); return several(count, () => disc(at(-w / 2, w / 2), at(-h / 2, h / 2), at(2.5, 5), '#ffffff')) }
  return piece(alive({ early: [flakes(3), 0, 0], late: [flakes(8), 0, 0] }), x, y, 1, move(4, {
    early: { lift: [0, -50], see: [0, 1, 1, 1, 0], even: true },
    late: { lift: [[0, -25], [2, -50], [2.01, 0], [4, -25]], see: [1, 1, 0, 1, 1], even: true },
  }))
}
const flame = (x, tall, colour) => solid(`M${x} ${-tall}Q${x + tall * 0.7} -6 ${x} 0Q${x - tall * 0.7} -6 ${x} ${-tall}Z`, colour)
const flickering = (drawing, x, y) => piece(alive(drawing), x, y, 1,
  move(1.2, { body: { tall: [1, 1.08, 0.96, 1.05, 1], turn: [0, 1.5, -1.5, 0] } }))
const snowman = alive({ armL: [the.twig(-1), -36, -78], armR: [the.twig(1), 36, -78], body: the.snowman,
  hat: [place(the.topHat, 0, -152, { size: 0.7 }), 0, -152] },
  { face: { at: [0, -128], size: 0.62, mouth: 30 } })
const visitor = (x, y) => piece(santa, x, y, 1.02, inTurn('stand', 'wave'))
const swag = (half, sag, count) => Array.from({ length: count }, (_, i) =>
  (t => [Math.round(t * half), Math.round(sag * (1 - t * t))])(2 * i / (count - 1) - 1))
const garland = (half, sag) => rows(swag(half, sag, Math.round(half / 7)), (x, y, i) =>
  bead(x, y, 15 + i % 2 * 2, i % 2 ? pine : lighter(pine, 0.12))) + both(side => bow(side * half, 0, 22, red))

// ---- the places
const drifts = horizon => hill(W, H, horizon, ['#c9cdf5', '#b4bdee'], { swing: 26, from: 3.4 }) +
  hill(W, H, horizon + 80, ['#f3f5ff', '#d6defa'], { swing: 12 })
const winterNight = (horizon, colours = ['#34388a', '#6461b8', '#b79ad6']) => sky(W, horizon + 60, colours) + stars(W, horizon - 60) + drifts(horizon)
const firs = (...all) => rows(all, (x, y, size) => fir(x, y, size, { leaves: '#5fa8a0', snow: true }))
const nightWindow = (x, y, w, h) => block(x - 12, y - 12, w + 24, h + 28, 20, '#fffaf4') + box(x, y, w, h, 12, down('#3f4296', '#8a7ccc')) +
  box(x, y + h - 34, w, 34, 12, '#e6ebff') + firs([x + w * 0.25, y + h - 20, 0.8], [x + w * 0.75, y + h - 16, 0.6]) +
    stroke(`M${x + w / 2} ${y}v${h}M${x} ${y + h / 2}h${w}`, '#fffaf4', 7) + block(x - 24, y + h + 5, w + 48, 16, 8, '#fffaf4')
const feet = (...all) => all.map(([x, y, r = 70]) => shadow(x, y, r)).join('')

const pond = winterNight(300) + firs([470, 318, 1], [530, 320, 0.7], [990, 400, 2], [30, 380, 1.5]) +
  house(800, 340, 0.8, { lit: true, tiles: '#eef2ff', walls: '#c9ecb0' }) +
  oval(560, 424, 210, 36, '#ffffff') + oval(560, 426, 198, 29, down('#9fd4f7', '#cdeeff')) +
    stroke('M450 424q60 -16 110 0t110 -4', '#ffffff', 3) +
  oval(255, 320, 130, 26, '#e0e5fc') + feet([175, 521, 52], [410, 592], [560, 592], [830, 570], [710, 586, 56])
const hearth = walls(W, H, 440, '#ffd9bd') + nightWindow(70, 120, 200, 180) + rug(480, 548, { w: 700, colour: '#bfe3cf' }) +
  block(590, -10, 200, 200, 0, '#f7bfa8') + solid(slab(556, 180, 824, 450, 6), '#f0a08a',
    several(12, i => box(566 + i % 4 * 64 + (i / 4 | 0) % 2 * 14, 206 + (i / 4 | 0) * 36, 46, 20, 6, '#f7bfa8'))) +
  solid(slab(606, 322, 774, 450, 70, 0), '#8a5a66') + oval(690, 410, 100, 70, glow('#ffb45c')) +
    rod('M650 440l80 -8M654 430l76 12', '#b9835a', 14) +
  block(540, 164, 300, 24, 9, '#fffaf4') + rows([580, 800], x => place(the.candle, x, 166, { size: 0.6 })) + stroke('M920 0V110', red, 7) +
  feet([160, 560], [400, 570], [570, 570], [730, 560])
const cottage = winterNight(340, ['#3d3a8f', '#8a6fc0', '#f5b0c0']) + firs([620, 372, 1], [690, 376, 0.7], [30, 470, 1.9], [980, 420, 1.7]) +
  feet([265, 504, 190]) +
  solid(slab(110, 320, 420, 504, 8), '#ffdde6') + solid(rounded(22, [140, 226], [390, 226], [456, 346], [74, 346]), '#ff8f9c') +
  solid('M150 216H380Q400 216 420 268Q380 296 340 272Q300 298 262 274Q220 298 186 272Q146 296 110 268Q130 216 150 216Z', snow) +
  rows([164, 372], x => disc(x, 410, 50, glow('#fff3b0')) + box(x - 26, 384, 52, 54, 12, '#ffe88f', { line: '#ffffff', width: 6 })) +
  solid(slab(228, 376, 322, 504, 46, 0), '#fff0a8') + place(the.spruce() + the.baubles(the.onSpruce), 275, 500, { size: 0.38 }) +
    feet([585, 530], [730, 530], [900, 580])
const parlour = walls(W, H, 430, '#e3d6fa', { paper: 'dots' }) + nightWindow(90, 120, 250, 190) + rug(560, 520, { w: 620, colour: '#ffd9a8' }) +
  feet([560, 490, 100], [905, 500], [770, 500], [170, 580], [390, 470, 50]) + place(the.present(ice), 390, 470, { size: 0.7 })
const door = alive({ body: [solid(slab(0, -128, 94, 0, 46, 0), '#35c4c9') + place(the.wreath, 47, -82, { size: 0.3 }) + bead(78, -46, 5, gold),
  0, 0] })
const chimney = alive({
  smoke: [rows([[0, -84, 30], [26, -122, 40]], (x, y, size) => icon('red-heart', x, y, size)), 0, -50],
  body: solid(slab(-30, -54, 30, 30, 6), '#e8826f', stroke('M-30 -20h60M-30 4h60M0 -20v24', '#f7b8a3', 3)) +
    solid(slab(-38, -66, 38, -42, 12), snow),
})

// ---- the visits. A tap's piece lies where the game's zone is, under its arrow; Fennic says a line to each tap, and one at the end.
const visits = lang => ({
  gavi: {
    place: pond, gift: { colour: '#4fcf8f', toy: 'sled' },
    pieces: gift => ({
      a: snowfall(660, 170, 660, 300, 22), b: dancer(alive(the.spruce(true), { face: { at: [0, -112], size: 0.8 } }), 255, 326, 0.8),
      c: sleeper(the.goldStar(48), 604, 136, 0.6), d: visitor(830, 570), e: piece(snowman, 175, 524, 0.74, 'stand', twice('dance')),
      f: dancer(alive(the.sack), 710, 586, 0.7), g: unwrapping('gavi', 410, 592, 1, -150, gift),
    }),
    says: lang(['나무야, 폴짝폴짝!', '별님이 반짝반짝!', '눈사람도 춤을 춰!', '짜잔, 썰매야!', '가비야, 메리 크리스마스!'],
      ['Hop, hop, little tree!', 'Shine, little star!', 'The snowman is dancing!', 'A sledge for you!', 'Merry Christmas, Gavi!']),
  },
  hulm: {
    place: hearth, gift: { colour: ice, toy: 'soccer-ball' },
    pieces: gift => ({
      a: visitor(160, 560), b: lights(the.wreath, the.ring(8, 58).slice(1), 920, 182),
      d: flickering(flame(-22, 60, '#ff8f38') + flame(22, 66, '#ff8f38') + flame(0, 88, gold), 690, 430),
      c: piece(alive(Object.fromEntries([red, pine, ice].map((colour, i) =>
        [`sock${i}`, [place(the.stocking(colour), i * 74 - 70, 0), i * 74 - 70, 0]]))), 692, 186, 1,
        move(3, { sock1: { turn: sway(2) } }), move(2.4,
          ...[0, 1, 2].map(i => ({ [`sock${i}`]: { turn: [0, 22, -20, 16, -12, 0].map(turn => i % 2 ? -turn : turn) } })))),
      e: dancer(alive(the.sack, { face: { at: [0, -78], size: 0.85 } }), 730, 560, 0.92), f: unwrapping('hulm', 570, 570, 1.05, 170, gift),
    }),
    says: lang(['불을 켜자, 반짝반짝!', '양말이 흔들흔들!', '선물 자루가 들썩들썩!', '짜잔, 축구공이야!', '훌름아, 메리 크리스마스!'],
      ['The wreath lights up!', 'Swing, stockings, swing!', 'Something is in my sack!', 'A football for you!', 'Merry Christmas, Hulm!']),
  },
  mirel: {
    place: cottage, gift: { colour: '#ff8fb5', toy: 'teddy-bear' },
    pieces: gift => ({
      a: visitor(900, 580), b: sleeper(solid(egg(0, 0, 50), '#ffec9e'), 430, 134, 0.8),
      c: piece(chimney, 225, 258, 1, move(1, { smoke: { see: [0] } }),
        move(2.4, { smoke: { see: [0, 1, 1, 0], lift: [-20, 40], size: [0.5, 1.2] }, body: { tall: [1, 0.9, 1.08, 1, 1, 1] } })),
      d: piece(door, 228, 504, 1, move(1, { body: { wide: [1] } }), move(2.4, { body: { wide: [1, 0.95, 1, 0.95, 1, 0.2, 0.2] } }),
        move(1, { body: { wide: [0.2] } })),
      e: unwrapping('mirel', 585, 530, 1, -145, gift),
    }),
    says: lang(['달님, 길을 밝혀 줘!', '굴뚝에서 하트가 퐁퐁!', '똑똑, 산타가 왔어!', '짜잔, 곰 인형이야!', '미렐아, 메리 크리스마스!'],
      ['Light the way, dear moon!', 'The chimney puffs hearts!', 'Knock, knock! Santa is here!', 'A teddy bear for you!', 'Merry Christmas, Mirel!']),
  },
  sisel: {
    place: parlour, gift: { colour: '#a98bf5', toy: 'artist-palette' },
    pieces: gift => ({
      b: snowfall(215, 185, 230, 110, 9), a: lights(garland(120, 56), swag(100, 44, 6).map(([x, y]) => [x, y + 16]), 670, 66),
      d: hanging(stroke('M0 0V130', red, 6) + both(side => place(the.bell, side * 14, 140, { turn: side * -24, size: 1.05 })) + bow(0, 138, 34, red),
        875, 0),
      e: flickering(the.candle, 300, 318), c: visitor(170, 580), f: lights(the.spruce(), the.onSpruce, 560, 490, 1.08),
      g: unwrapping('sisel', 905, 500, 1, 135, gift),
    }),
    says: lang(['꼬마전구가 반짝반짝!', '종이 울려, 딸랑딸랑!', '트리에도 불을 켜자!', '짜잔, 그림물감이야!', '시셀아, 메리 크리스마스!'],
      ['On go the little lights!', 'Ring, bells, ring!', 'Now the tree is shining!', 'New paints for you!', 'Merry Christmas, Sisel!']),
  },
})

// ---- each friend's own Christmas picture: three stickers, which wait on a bank of snow
const capOf = (who, colour) => who !== 'gavi' ? the.cap(colour) :   // clear of a frog's eyes, and furred down to his brow
  place(disc(46, -224, 18, colour) + oval(0, -194, 24, 18, snow) + the.cap(colour), 0, -84, { size: 0.62 })
const capped = (who, x, y, size, colour) => place(posed(friend(who, { wears: { head: capOf(who, colour) } }), 'wave', 0.2), x, y, { size })
const bank = shape(`M0 ${H}V484${several(8, () => 'q64 -30 128 0')}V${H}Z`, down('#9f9be6', '#7d78cc')) +
  stroke(`M0 484${several(8, () => 'q64 -30 128 0')}`, '#ffffff', 12)
const pictures = {
  gavi: [winterNight(290, ['#7ccbff', '#c9ecff', '#fff1d6']) + firs([50, 400, 1.7], [950, 390, 1.9]) +
    feet([512, 436, 120], [762, 428], [150, 436, 40]) +
      rod('M150 434V190Q150 150 196 150T243 192', '#6a58b8', 11) +
        place(posed({ ...snowman, slots: snowman.slots.filter(({ name }) => name !== 'hat') }), 512, 436, { size: 1.9 }),
    [capped('gavi', 762, 428, 1, pine), [762, 302]], [place(the.lantern, 243, 194), [243, 259]],
    [place(the.topHat, 512, 140, { size: 1.4 }), [512, 104]]],
  hulm: [walls(W, H, 370, '#ffe3c4') + nightWindow(850, 120, 140, 160) + place(garland(150, 40), 190, 120) +
    feet([512, 432, 120], [719, 430], [278, 422, 80]) +
      place(the.spruce() + the.baubles(the.onSpruce), 512, 432, { size: 1.24 }),
    [capped('hulm', 724, 430, 1, ice), [719, 302]], [place(the.present(red), 278, 422, { size: 1.35 }), [278, 346]],
    [place(the.goldStar(52), 512, 106), [512, 104]]],
  mirel: [walls(W, H, 370, '#ffdde8', { paper: 'dots' }) + nightWindow(40, 130, 140, 160) + place(garland(140, 40), 790, 120) +
    feet([512, 430, 130], [299, 436], [741, 422, 80]) +
      place(the.cake, 512, 428),
    [place(the.candle, 512, 160, { size: 1.15 }), [512, 104]], [place(the.present(pine), 741, 422, { size: 1.35 }), [741, 346]],
    [capped('mirel', 299, 436, 1, red), [299, 302]]],
  sisel: [winterNight(290) + firs([90, 400, 1.9], [900, 390, 1.5], [980, 410, 2]) + feet([512, 432, 130], [299, 432], [757, 424, 40]) +
    place(the.gingerHouse, 512, 432),
    [capped('sisel', 299, 432, 1, '#a98bf5'), [299, 302]], [place(the.cane, 750, 412, { size: 0.95 }), [737, 278]],
    [place(the.goldStar(48), 512, 114), [512, 111]]],
}

const sleigh = (x, y, size) => place(place(the.sack, 78, -40, { size: 0.8 }) + place(posed(santa, 'wave', 0.2), -20, -30, { size: 0.9 }) +
  rod('M-60 -20V6M70 -20V6M130 6H-110Q-150 4 -146 -26', gold, 9) +
  solid('M-126 -104Q-96 -112 -84 -74H50Q70 -120 140 -124Q140 -16 80 -16H-70Q-120 -20 -126 -104Z', red, stroke('M-100 -44H120', gold, 6)),
  x, y, { size })
const village = winterNight(330) + firs([40, 440, 1.8], [990, 440, 1.8]) +
  rows([[200, '#ffdde6'], [410, '#c9ecb0'], [630, '#ffd9bd'], [840, '#e3d6fa']], (x, colour, i) =>
    house(x, 400 + i % 2 * 16, 0.75, { lit: true, tiles: '#eef2ff', walls: colour }))
const flakes = scattered(70, { y: 30, w: W, h: 540 }, (x, y, near) => disc(x, y, 2 + near * 2, '#ffffff', { see: 0.85 }))
const litTree = (x, y, size) => place(shadow(0, 0, 80) + the.spruce(true) + the.baubles(the.onSpruce), x, y, { size })
const carollers = (xs, y) => rows([['gavi', pine], ['mirel', red], ['hulm', ice], ['sisel', '#a98bf5']], (who, colour, i) =>
  shadow(xs[i], y, 56) + capped(who, xs[i], y, 0.85, colour))

export default {
  game: [6, 15],
  tile: sleigh(59, 102, 0.33),
  files: lang => ({
    ...episode({
      title: lang('산타가 된 페닉', 'Fennic is Santa'),
      music: carol,
      shots: () => [
        [village + disc(780, 140, 130, glow('#fff3b0')) + disc(780, 140, 54, '#ffec9e') +
          standing(snowman, 300, 550, 1, 'wave') + litTree(720, 556, 0.9) + flakes,
          lang('하얀 눈이 내린 크리스마스이브예요.', 'It is Christmas Eve, and all is white with snow.')],
        [village + litTree(512, 520, 1.4) + carollers([210, 350, 680, 830], 556) + flakes,
          lang('친구들이 선물을 기다리고 있어요.', 'The friends are waiting for their presents.')],
        [village + sleigh(512, 540, 1.5) + flakes, lang('오늘은 내가 산타야! 출발!', 'Tonight I\'m Santa! Off we go!'), 'fennic'],
      ],
      ending: [
        village + sleigh(512, 440, 1.15) + carollers([110, 260, 770, 920], 470),
        lang('모두 모두 메리 크리스마스!', 'Merry Christmas, everybody!'),
      ],
    }),
    'bgm_main.mp3': tune(carol),
    'bgm_ed.mp3': tune({ ...carol, mood: 'victory', verses: 1 }),
    'narr_01.mp3': voice(lang('화살표가 가리키는 곳을 눌러 보세요!', 'Tap what the arrow points at!')),
    'narr_02.mp3': voice(lang('스티커를 같은 모양에 붙여 주세요!', 'Put each sticker on its shape!')),
    'card_0.mp3': voice(lang('선물 배달 끝!', 'One more present delivered!')),
    'snd1.mp3': effect('pop'),
    'arrow.png': picture(80, 140, rows([['#ffffff', 12], [gold, 1]], (colour, width) =>   // low in its picture, to peep out below the slots, and slim, to fit beside the pause
      place(shape(rounded(6, [31, 26], [49, 26], [49, 54], [60, 54], [40, 92], [20, 54], [31, 54]), down('#ffe97f', '#ff9a2e'),
        { line: colour, width }), 0, 38))),
    ...each(visits(lang), ({ place: backdrop, pieces, gift, says }, who) => ({
      [`${who}_bg.jpg`]: screen(backdrop),
      [`${who}_sticker_bg.jpg`]: screen(pictures[who][0], bank),
      ...each(says, (line, _, i) => ({ [`fennic_${who}_${i + 1}.mp3`]: voice(line, 'fennic') })),
      ...each(pieces(gift), ({ figure, x, y, size, moves }, letter) =>
        ({ [`santa_${who}_${letter}.json`]: skeleton(figure, moves, { size, aside: (W / 2 - x) / size, middle: (y - H / 2) / size }) })),
    })),
    'data_item.plist': sheet(each(pictures, ([, ...three], who) =>
      stickers({ piece: `${who}_a_{}.png`, picture: `${who}_b_{}.png`, outline: `${who}_c_{}.png` },
        each(three, (sticker, _, i) => ({ [i + 1]: [...sticker, [130, 120]] }))).frames)),
    'data_card.plist': sheet(each(visits(lang), ({ gift: { colour, toy } }, who) =>
      ({ [`${who}.png`]: cardOf(capped(who, 166, 380, 1.15, red) + icon(toy, 324, 256, 120) +
        place(the.parcel(colour), 324, 380, { size: 1.15 }), lighter(colour, 0.4)) }))),
  }),
}
