// The fart song: sweet potatoes and beans make round tummies, and round tummies make a race to the stars.
import {
  again, arms, aside, block, box, disc, down, effect, filesOf, friend, gold, helping, lighter, looking, move, picture, place, posed,
  rounded, rows, several, shade, sheet, skeleton, solid, standing, sway, together, withPart,
} from '../../../kit.mjs'
import { boom, cloudTop, endLine, farm, harvest, laneColours, pad, picnic, puff, starry, track } from './fart.places.mjs'
import { belt, machineHum, onPlatter, platter, plumply } from './songs.belt.mjs'
import { boards, concert, faceOn, games, hooray, kidAs, notes, portrait, singing, sized } from './songs.pack.mjs'

const score = lang => ({
  key: 'F', mood: 'playful', lead: ['trumpet', 'marimba'], strum: ['horn', '. . u . . . u .'], drums: { kick: 'x . . . x . . .' },
  melody: `5_ - - 6_ 1 - 2 - | 3 3 1 - . . . . | 5_ - - 6_ 1 - 2 - | 4 4 2 - . . . .
         | 1 1 2 2 3 3 4 - | 4 3 2 7_ . . . . | 5_ . 5_ . 1 . . .`,
  chords: '1 | 1 | 1 | 5 | 1 1 1 5 | 5 | 5 1',
  words: lang([
    '고구마를 냠냠냠 | 배 속에서 꾸르륵 | 엉덩이를 흔들면 | 방귀 나팔 뿡뿡뿡',
    '토끼 방귀 뽕뽕뽕 | 곰돌이는 뿡뿡뿡 | 누구나 다 뀌어요 | 아이 시원 하하하',
  ], [
    'Sweet potato, beans and peas | Rumble, tummy, if you please | Here it comes, my little toot | Like a trumpet, like a flute',
    'Bunny toots are soft and small | Bear can toot the best of all | I can toot and so can you | Say excuse me when you do',
  ]),
})

const names = ['mirel', 'fennic', 'dabu', 'nemt'], kid = kidAs('dino'), green = laneColours[4]
const foods = ['sweetPotato', 'peas', 'corn', 'potato', 'broccoli', 'egg', 'cheese', 'banana', 'rice', 'carrot', 'dumpling', 'chicken',
  'strawberry', 'watermelon', 'riceBall']

// Everybody has a toot behind them, which is seen when a move lets it out.
const windy = (figure, colour = green) => withPart(figure, 'toot',
  { at: [50, -40], on: 'hips', shows: { none: '', out: place(puff(colour), 96, -44, { size: 0.9 }) }, under: 'tail' })
const toots = times => ({ toot: { look: ['out'], size: again(times, 0.1, 1, 1.25), see: again(times, 1, 1, 0),
  shift: again(times, 0, 10, 26) } })
const quiet = does => together(does, { toot: { look: ['none'] } })
const tooting = (name, colour) => ({ figure: windy(friend(name), colour), sings: together(singing, toots(1)) })
const cast = {
  'json/fart_in_a': { ...tooting('nemt', laneColours[3]), at: [880, 316], stands: [846, 474, 0.85] },
  'json/fart_in_b': { ...tooting('fennic', laneColours[1]), at: [164, 306] },
  'json/fart_in_e': { figure: friend('mirel'), at: [379, 303] },
  'json/fart_in_f': { ...tooting('dabu'), at: [644, 311] },
  'json/fart_in_g': { figure: kid, at: [515, 369] },
}

const fizzled = together('surprise', toots(1))
const eaterMoves = [
  ...['hungry', 'walk', 'eat'].map(quiet), fizzled, plumply(quiet('hungry'), 1.25), plumply(quiet('eat'), 1.3), plumply(fizzled, 1.2),
  plumply(together('hop', toots(1)), 1.4), plumply(quiet(together('stand', looking('happy', 'yum'))), 1.4),
]

const gauge = (name, i) => {
  const colour = laneColours[i], part = number => `fart_1_${'ijkl'[i]}_${number}.png`
  return {
    [part(1)]: picture(440, 64, block(2, 2, 436, 60, 30, lighter(colour, 0.2)), box(10, 10, 420, 40, 20, '#fffaf0'),
      several(6, n => place(puff('#eee6dc', false), 76 + n * 64, 30, { size: 0.36 }))),
    [part(2)]: picture(384, 64, several(6, n => place(puff(colour), 34 + n * 63, 30, { size: 0.52 }))),
    [part(3)]: picture(104, 104, disc(52, 54, 48, shade(colour, 0.4)), disc(52, 51, 48, lighter(colour, 0.4))),
    [part(4)]: portrait(friend(name), 40, colour),
  }
}

// In the race everybody is a rocket. Five moves of puffs for each lane: idle, going, fidgeting, straining, and the great one.
const flying = move(0.6, looking('open', 'open', 'happy'), {
  all: { turn: sway(-3), lift: [0, 5, 0] }, armL: { turn: sway(70, 100) }, armR: { turn: sway(-100, -70) },
  legL: { turn: sway(0, 18) }, legR: { turn: sway(-18, 0) }, tail: { turn: sway(14) },
})
const straining = together(flying, looking('closed', 'eat', 'surprised'), arms(sway(-30, -20)))
const shooting = move(1.2, looking('happy', 'gape', 'happy'),
  { all: { tall: [0.85, 1.14, 1.08, 1], turn: again(2, -4, 4) }, ...arms([120]) })
const racerMoves = ['stand', flying, 'hungry', straining, shooting, 'cheer']
const trail = [0, 1, 2]
const exhaust = {
  bones: { all: [0, 0], ...filesOf(trail, n => ({ [`puff${n}`]: [0, 60, 'all'] })) },
  slots: trail.map(n => ({ name: `puff${n}`, bone: `puff${n}`,
    looks: { none: '', ...filesOf(laneColours, (colour, lane) => ({ [`lane${lane}`]: place(puff(colour), 0, 60) })) } })),
}
const puffing = (lane, seconds, size, far) => ({ length: seconds, ...filesOf(trail, n => {
  const rising = (from, to) => {
    const now = from + (to - from) * n / 3, wrap = seconds * (1 - n / 3)
    return n ? [[0, now], [wrap - 0.01, to], [wrap, from], [seconds, now]] : [from, to]
  }
  return { [`puff${n}`]: { even: true, look: [size ? `lane${lane}` : 'none'], size: rising(size * 0.5, size), see: rising(1, 0.25),
    lift: rising(0, -far), shift: rising(0, (n - 1) * 34 * size) } }
}) })
const puffMoves = laneColours.flatMap((_, lane) =>
  [[1, 0, 0], [0.7, 0.7, 90], [1.4, 0.4, 30], [0.5, 0.8, 90], [0.45, 1.45, 170]].map(how => puffing(lane, ...how)))

const tootingAt = (x, y, i) => place(puff(laneColours[i]), x + (i < 2 ? -78 : 78), y - 34, { size: 0.8 }) +
  standing(friend(names[i]), x, y, 0.86, plumply('cheer', 1.35), 0)
const roundTummies = picture(1024, 614, picnic, rows([[140, 410], [318, 470], [716, 470], [884, 410]], tootingAt),
  rows([[330, 130, 0], [512, 84, 4], [700, 140, 2]], (x, y, lane) => place(puff(laneColours[lane]), x, y)),
  standing(kid, 512, 476, 1.3, hooray))
const aloft = (figure, x, y, size, colour, does) => place(puff(colour), x, y + 14, { size: size * 1.6 }) +
  place(posed(figure, does), x, y, { size })
const amongTheStars = picture(1024, 614, box(0, 0, 1024, 614, 0, down('#3d3c8e', '#9a86dc')), starry, cloudTop,
  rows([[130, 410], [310, 380], [714, 380], [894, 410]], (x, y, i) => aloft(friend(names[i]), x, y, 0.85, laneColours[i], 'cheer')),
  aloft(kid, 512, 400, 1.25, green, hooray))

const greatToot = effect('toot', { pitch: [90, 70, 120, 85, 130], seconds: 0.8 })

export default {
  game: [8, 2],
  tile: box(0, 0, 118, 118, 0, '#ffe2a8') + place(puff(green), 86, 88, { size: 0.56 }) +
    place(posed(friend('dabu'), plumply('cheer', 1.3)), 44, 112, { size: 0.41 }) + place(notes('#8f6fe8'), 96, 32, { size: 0.5 }),
  files: lang => ({
    ...concert(lang, {
      number: 13, title: lang('방귀 뿡뿡', 'Toot, Toot!'), colour: '#8f6fe8', score: score(lang), cast,
      emblem: rows([[-150, 0], [150, 4]], (x, lane) => place(puff(laneColours[lane]), x, 40, { size: 1.3 })) +
        standing(friend('dabu'), 0, 150, 0.95, 'cheer', 0),
      backdrop: ['source/intro/intro_bg.jpg', farm(330) + rows([[250, 170, 0], [512, 140, 4], [780, 180, 2]], (x, y, lane) =>
        place(puff(laneColours[lane]), x, y, { size: 1.2 })) + boards()],
    }),
    ...games(13, score(lang), {
      says: lang('음식을 끌어서 친구에게 먹여 줘요. 폭탄은 안 돼요!', 'Drag the food to your friend. But not the bomb!'),
      ending: lang('배가 빵빵해요. 방귀가 뿡뿡!', 'What round tummies! Toot, toot!'), face: faceOn(512, 476, 1.3),
    }, {
      says: lang('화면을 톡톡 눌러요. 방귀 뿡, 하늘로 출발!', 'Tap, tap, tap, and toot up to the sky!'),
      ending: lang('별나라까지 왔어요. 아, 시원해!', 'All the way to the stars. That feels better!'), face: faceOn(512, 400, 1.25),
    }),
    'source/1ed.jpg': roundTummies, 'source/2ed.jpg': amongTheStars,
    'sound/s13_g1_machine.mp3': machineHum, 'sound/snd_jump.mp3': effect('jump'), 'sound/snd_endLine.mp3': effect('done'),
    'sound/snd_boost.mp3': greatToot,

    'source/1/fart_1_back.jpg': picture(1024, 614, harvest),
    'source/1/fart_1_h_16.png': onPlatter(boom(0)), 'source/1/fart_1_h_17.png': onPlatter(boom(1)),
    'source/1/songGame_13_1_source.plist': sheet({
      'fart_1_f.png': belt('#b8b0dc', '#ff8a7a'), 'fart_1_g.png': platter(gold), 'fart_1_h_16.png': onPlatter(boom(0)),
      ...filesOf(foods, (food, i) => ({ [`fart_1_h_${i + 1}.png`]: onPlatter(helping(food)) })), ...filesOf(names, gauge),
    }),
    ...filesOf(names, (name, i) => ({
      [`sound/${name}_eat.mp3`]: aside(lang('냠냠!', 'Yum yum!'), name),
      [`json/fart_1_${'bcde'[i]}.json`]: sized(windy(friend(name), laneColours[i]), eaterMoves, 1.3, 146),
    })),

    ...filesOf(track, (screen, i) => ({ [`source/2/fart_2_back${i + 1}.jpg`]: screen })),
    'source/2/songGame_13_2_source.plist': sheet({
      'fart_2_i.png': endLine, ...filesOf(laneColours, (colour, lane) => ({ [`fart_2_h_${lane}.png`]: pad(colour) })),
    }),
    'source/2/1_c.png': picture(100, 130, solid(rounded(10, [30, 8], [70, 8], [70, 44], [94, 44], [50, 96], [6, 44], [30, 44]), '#ff6b8a')),
    'json/fart_2_a.json': skeleton(exhaust, puffMoves),
    ...filesOf([...['nemt', 'dabu', 'mirel', 'fennic'].map(name => friend(name)), kid], (figure, lane) =>
      ({ [`json/fart_2_${'bcdef'[lane]}.json`]: skeleton(figure, racerMoves, { size: 0.68, middle: 64 / 0.68 }) })),
  }),
}
