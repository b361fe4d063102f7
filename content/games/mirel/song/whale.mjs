// The whale song: four little whales are fed in a bay, and the big one carries the child to an island.
import {
  again, alive, arms, around, bead, both, box, centred, clipped, cropped, disc, down, effect, egg, filesOf, friend, glow, gold, house,
  icon, lighthouse, looking, mix, move, oval, picture, place, plump, posed, rainbow, recoloured, rod, rounded, rows, sailboat, several, sheet,
  skeleton, solid, standing, stroke, sway, thing, together, twinkle, underWords, voice, white,
} from '../../../kit.mjs'
import { colours as shapes } from './dance.moves.mjs'
import { boards, concert, faceOn, games, hooray, kidAs, notes } from './songs.pack.mjs'
import { bay, blue, froth, island, ocean, ripples, spout, waves, whale } from './whale.sea.mjs'

const score = lang => ({
  key: 'F', mood: 'calm', beats: 3, pace: 72, strum: ['ukulele', 'u - - - - -'], bass: '1 - - - - -', drums: { triangle: 'x . . . . .' },
  melody: `3 - - - - 1 | 5_ 6_ 1 2 3 - | 2 - - - - 7_ | 5_ 6_ 7_ 1 2 -
         | 3 - - - - 1 | 6_ 6_ 1 1 4 - | 3 - - - - 1 | 5_ - 6_ - 7_ 7_ | 1 - - - - .`,
  chords: '1 | 1 | 5 | 5 | 1 | 4 | 1 | 5 | 1',
  words: lang('푸른 바다 고래야 | 꼬리 살랑 흔들어 | 하늘 높이 푸우우 | 나랑 같이 놀아 줘',
    'Big blue whale out in the sea | Swish your tail and swim to me | Blow your breath out, way up high | Lift me up into the sky'),
})

const kid = kidAs('penguin'), big = whale(blue)

// ---- the little whales ------------------------------------------------------------------------------------------------
// Peaches and doughnuts can be pink, but the icons aren't. A leaf stays green.
const pink = drawing => recoloured(drawing, colour => {
  const [red, green, blue] = Buffer.from(colour.slice(1), 'hex'), light = (red + 2 * green + blue) / 1020
  if (green > red && green > blue) return colour
  return light < 0.55 ? mix('#a8246b', '#ff6fb0', light / 0.55) : mix('#ff6fb0', '#ffe6f2', (light - 0.55) / 0.45)
})
// Each has a friend on its back, who lends it a voice.
export const littles = [
  { name: 'yellow', korean: '노란', paint: '#ffde2f', rider: 'nemt', foods: 'banana lemon ear-of-corn cheese-wedge pineapple star' },
  { name: 'green', korean: '초록', paint: '#54bd68', rider: 'kukku', foods: 'broccoli green-apple pea-pod cucumber leafy-green pear' },
  { name: 'purple', korean: '보라', paint: '#a678f0', rider: 'fennic', foods: 'grapes eggplant blueberries grapes eggplant blueberries' },
  { name: 'pink', korean: '분홍', paint: '#ff8fc0', rider: 'sisel', dyed: pink,
    foods: 'peach doughnut cupcake candy shortcake shaved-ice' },
]
const ridden = ({ paint, rider }) => {
  const seated = does => place(posed(friend(rider), does, 0.3), -24, -104, { size: 1.2 })
  return whale(paint, { rider: [{ calm: seated('stand'), glad: seated('wave') }, -24, -104] })
}
// Only the whale grows: on a larger one, its rider is drawn so much smaller.
const riding = (does, look = 'calm', size = 1) => together(does, { rider: { look: [look], size: [size], turn: [0, 4, 0, -4, 0] } })
const bobbing = { all: { lift: sway(-5), turn: [0, 1.5, 0, -1.5, 0] } }

// Besides its own colour, a food has that of its bubble.
const food = (drawing, paint) => centred(132, 132, disc(0, 0, 58, down('#ffffff', paint), { line: paint, width: 9 }),
  disc(0, 0, 63, 'none', { line: white, width: 3 }), drawing)
const lifebuoy = ripples(0, 12, 88) + plump(egg(0, 0, 74, 25), '#fffaf0') +
  both(s => stroke(`M${s * 40} 6l${s * 6} 11M${s * 56} -2l${s * 12} 2`, '#ff7d6e', 12)) + oval(0, -7, 44, 11, '#7fd0f0')
const surfacing = (rise, splash) => ripples(0, 44, 96) +
  place(clipped(0, 0, 260, 144, 0, place(posed(big, 'wave', 0.3), 150, 140 - rise, { size: 0.36 })), -130, -100) +
  froth(0, 44, 70) + several(7, i => bead((i - 3) * splash * 0.34, 20 - splash * (1 - ((i - 3) / 4) ** 2), 6, '#bfeeff'))
const carrier = thing({
  whale: { none: '', big: place(posed(big, 'wave', 0.3), 40, 250, { size: 1.3 }) + froth(10, 410, 230) },
  foam: { ring: froth(-10, 128, 150), none: '' },
})

const firstGame = lang => ({
  'source/1/whale_1_back.jpg': picture(1024, 614, bay(), oval(512, 400, 280, 70, glow(white), { see: 0.5 })),
  'source/1/songGame_7_1_source.plist': sheet({
    'whale_1_g.png': cropped(picture(1024, 124, waves(1024, 8, 130, '#2f93dc'))), 'whale_1_h.png': centred(190, 70, lifebuoy),
    ...filesOf([[0, 30], [26, 70], [40, 100], [6, 60]], ([rise, splash], i) =>
      ({ [`whale_1_f_${i + 1}.png`]: centred(260, 200, surfacing(rise, splash)) })),
    ...filesOf(littles, ({ paint, foods, dyed = drawing => drawing }, c) =>
      filesOf(foods.split(' '), (name, i) => ({ [`whale_1_${'ijkl'[c]}_${i + 1}.png`]: food(dyed(icon(name, 0, 0, 84)), paint) }))),
    'whale_1_m_1.png': centred(120, 120, icon('hiking-boot', 0, 0, 104)), 'whale_1_m_2.png': centred(120, 120, icon('socks', 0, 0, 104)),
  }),
  ...filesOf(littles, (little, c) => {
    const fed = size => [together('hungry', bobbing, { length: 2.4 }), 'eat', 'shake'].map(does => riding(does, 'calm', size))
    const [[idle, eats, refuses], grown] = [fed(1), fed(0.83)]
    return {
      [`json/whale_1_${'abcd'[c]}.json`]: skeleton(ridden(little), {
        1: idle, 2: riding('wave', 'glad'), 3: eats, 5: refuses, 6: grown[0], 8: grown[1], 9: grown[2],
        10: riding(together('wave', { all: { turn: again(2, -4, 4), lift: [-14] } }), 'glad', 0.52),
        11: riding(together('wave', bobbing), 'glad'),
      }, { size: 1.05 }),
      [`sound/s7_g1_${little.name}_fin.mp3`]: voice(lang(`${little.korean} 고래가 쑥쑥 자랐어요!`, `The ${little.name} whale is so big now!`)),
    }
  }),
  'json/whale_1_e.json': skeleton({ ...carrier, reach: 640 }, [
    { length: 1.6, body: { wide: [1, 1.06, 1] }, whale: { look: ['none'] }, foam: { look: ['ring'] } },
    { length: 1, body: { lift: [0, 8, 0] }, whale: { look: ['big'] }, foam: { look: ['none'] } },
  ]),
  'sound/whale_snd_0.mp3': effect('splash'), 'sound/whale_snd_1.mp3': effect('whale'), 'sound/fail_snd_0.mp3': effect('wrong'),
  'sound/s7_g1_all_laugh.mp3': effect('cheer', underWords),
})

// ---- the ride ---------------------------------------------------------------------------------------------------------
const wing = turn => place(solid('M0 0Q6 -52 58 -58Q60 -14 26 8Z', '#8493cf'), 0, 0, { turn })
const gull = alive({
  tail: [solid(rounded(6, [30, -4], [74, -18], [68, 18], [30, 22]), '#8493cf'), 36, 8],
  body: solid(rounded(5, [-70, 2], [-36, -10], [-36, 14]), '#ffa23c') + solid(egg(0, 4, 48, 38), '#e4e9fb'),
  wing: [wing(10), 10, 0],
}, { face: { at: [-20, -6], size: 0.62, apart: 17, mouth: 0, style: 'brows' } })
const charm = thing({ charm: disc(0, 0, 70, glow('#fff6b0')) + disc(0, 0, 52, '#e9fbff', { line: gold, width: 6 }) + rainbow(0, 18, 42) +
  both(s => froth(s * 30, 22, 12)) + twinkle(42, -42, 15) })
const rolling = (y, colour, by) => skeleton({ ...thing({ sea: place(waves(1280, y, 150, colour), -640, 0) }), reach: 660 },
  { animation: { length: 1.1, body: { shift: [0, by], even: true } } })

// The spout's crown is under the child in each lane, and its foot behind the whale.
const crowns = [142, 14, -116]
const fountain = thing({ water: Object.fromEntries(crowns.map((y, lane) => [`lane${lane}`, place(spout(236 - y), 4, y)])) })
const headland = (x, w, tall, colour) => plump(`M${x - w} 452Q${x - w / 2} ${452 - tall} ${x} ${452 - tall}T${x + w} 452Z`, colour)
const coast = ocean(2048, 450, 'morning') + rainbow(1220, 450, 270, 0.6) +
  rows([[170, 150, 60, '#c2e6dc'], [330, 130, 38, '#b5e3bc'], [1010, 140, 44, '#c2e6dc'], [1790, 200, 74, '#b5e3bc']], headland) +
  lighthouse(1010, 414, 0.7) + rows([1690, 1860, 300], (x, i) => house(x, 440, 0.26, { tiles: ['#ff9a8a', '#8fb8f5', '#ffc94d'][i] })) +
  island(620, 458, 0.8) + island(1460, 454, 0.45) + sailboat(880, 468, 0.7) + sailboat(1270, 460, 0.5, '#8f7bd0')
const jar = egg(0, 0, 62)
const seated = kidAs('penguin', { sits: true })

const secondGame = {
  'source/2/whale_2_back.jpg': picture(2048, 614, coast),
  'source/2/songGame_7_2_source.plist': sheet({
    'whale_2_k_1.png': centred(190, 190, around(8, rod('M0 -60V-80', '#d9964f', 11) + bead(0, -82, 9, '#f0b46e'))),
    'whale_2_k_2.png': centred(150, 150, solid(jar, '#f0b46e'), disc(0, 0, 51, '#f2fbff'), icon('desert-island', 0, 0, 70, { see: 0.35 })),
    'whale_2_k_3.png': centred(102, 102, disc(0, 0, 50, down('#fff0a0', '#ffc93c')), icon('desert-island', 0, 0, 70)),
    'whale_2_b.png': centred(620, 680, place(froth(0, 0, 220), 0, 262)),
    ...filesOf(['red', 'yellow', 'green', 'orange', 'purple'], (name, i) => ({ [`whale_2_j_${i + 1}.png`]:
      centred(104, 104, place(stroke(shapes[name].outline, white, 12) + solid(shapes[name].outline, shapes[name].paint), 0, 0, { size: 0.78 })) })),
  }),
  'json/whale_2_a.json': rolling(-20, '#58bff0', -128), 'json/whale_2_g.json': rolling(14, '#2f93dc', -128),
  'json/whale_2_d.json': skeleton(fountain, crowns.map((_, lane) =>
    ({ length: 0.4, water: { look: [`lane${lane}`] }, body: { wide: [1, 1.1, 1] } }))),
  'json/whale_2_e.json': skeleton(big, [move(1.4, looking('open', 'smile'), { tail: { turn: sway(-10) }, all: { turn: sway(1.5) } }),
    move(0.6, looking('happy', 'open'), { tail: { turn: sway(-16) }, all: { turn: sway(-5, -2), lift: [-44] } })],
      { size: 0.72, middle: -16, aside: -166 }),
  'json/whale_2_f.json': skeleton(seated, {
    2: move(1, { all: { lift: sway(3), turn: [0, 3, 0, -3, 0] }, armL: { turn: sway(40, 60) }, armR: { turn: sway(-60, -40) } }),
    3: together('wave', { length: 0.9, armL: { turn: again(3, 100, 72) } }), 4: 'shake',
    5: move(0.5, { all: { turn: sway(6, 10) }, ...arms(sway(80, 104)) }),
  }, { size: 0.83, middle: 118 }),
  'json/whale_2_h.json': skeleton(gull, [move(0.5, { wing: { turn: sway(-20, 70) }, all: { lift: sway(-4) } })], { size: 1.2 }),
  'json/whale_2_i.json': skeleton(charm, [{ length: 0.6, body: { size: [1, 1.15, 1], turn: sway(-8) } }]),
  'json/whale_2_c.json': skeleton(alive({
    body: island(0, 250, 2.2),
    ...filesOf([['gavi', -50], ['sisel', 130]], ([name, x]) => ({ [name]: [standing(friend(name), x, 180, 1.15, 'wave'), x, 180] })),
  }), [{ length: 0.8, gavi: { lift: [0, 30, 0], turn: sway(-3) }, sisel: { lift: [30, 0, 30], turn: sway(3) } }], { middle: 10 }),
  'sound/s7_g2_bird.mp3': effect('gull'),
  'sound/aggro_snd_0.mp3': effect('whee'), 'sound/crash_snd_0.mp3': effect('bump'),
}

const afloat = (figure, x, y, size, flip) => place(posed(figure, 'wave', 0.3) + froth(-10, 128, 150), x, y, { size, flip })

export default {
  game: [7, 6],
  tile: box(0, 0, 118, 118, 0, '#c9ecff') + place(spout(70), 66, 26, { size: 0.3 }) + place(posed(big), 74, 72, { size: 0.24 }) +
    waves(128, 94, 30, '#2f93dc', 32) + place(notes('#8f6fe8'), 22, 20, { size: 0.45 }),
  files: lang => ({
    ...concert(lang, {
      number: 7, title: lang('고래야 놀자', 'Big Blue Whale'), colour: '#ff8a6b', score: score(lang),
      emblem: place(spout(90), 24, -96, { size: 0.6 }) + place(posed(big, 'wave', 0.3), 30, 20, { size: 0.62 }),
      backdrop: ['source/intro/whale_in_back.jpg', bay(280) + waves(1024, 396, 60, '#58bff0') + boards()],
      cast: {
        'json/whale_in_a': { figure: whale('#ff8fc0'), at: [845, 257], stands: [890, 356, 0.44], flies: true },
        'json/whale_in_b': { figure: big, at: [169, 290], stands: [196, 346, 0.52], flies: true },
        'json/whale_in_e': { figure: friend('gavi'), at: [379, 307] }, 'json/whale_in_f': { figure: friend('sisel'), at: [640, 298] },
        'json/whale_in_g': { figure: kid, at: [517, 368] },
      },
    }),
    ...games(7, score(lang), {
      says: lang('아기 고래에게 같은 색 먹이를 끌어다 줘요.', 'Drag food of the same colour to the little whale.'),
      ending: lang('냠냠! 아기 고래들이 모두 배불러요.', 'Yum! All the little whales are full.'), face: faceOn(512, 330, 1.1),
    }, {
      says: lang('위아래를 눌러 모양을 모아요. 새는 조심해요!', 'Tap high or low to catch the shapes. Watch out for birds!'),
      ending: lang('섬에 도착했어요. 고마워, 고래야!', 'We reached the island. Thank you, whale!'), face: faceOn(330, 256, 0.95),
    }),
    ...firstGame(lang), ...secondGame,
    'source/1ed.jpg': picture(1024, 614, bay(), rows([[310, 260, 0.36], [730, 260, 0.36], [166, 430, 0.46], [858, 430, 0.46]],
      (x, y, size, i) => afloat(ridden(littles[i]), x, y, size, i % 2 === 1)),
      afloat(big, 520, 400, 0.62), place(posed(kid, hooray), 512, 330, { size: 1.1 })),
    'source/2ed.jpg': picture(1024, 614, ocean(1024, 330, 'evening'), rainbow(640, 330, 250, 0.3), island(800, 440, 1.5),
      standing(friend('gavi'), 770, 400, 0.8, 'wave'), standing(friend('sisel'), 900, 410, 0.8, 'cheer', 0),
      place(spout(90), 330, 258), afloat(big, 330, 390, 0.6), place(posed(kid, hooray), 330, 256, { size: 0.95 })),
  }),
}
