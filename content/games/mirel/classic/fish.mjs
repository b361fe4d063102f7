// Fishing at sunrise, from the back of a whale.
import {
  across, alive, around, bead, both, box, cardOf, child, cloud, cutOut, disc, down, effect, egg, face, faceOf, filesOf, friend, gold,
  icon, lighter, lighthouse, looking, move, narrated, oval, palm, picture, pivoted, place, posed, puffs, recoloured, rock, rod, rounded,
  rows, sailboat, scattered, several, shade, shape, sheet, sky, solid, spot, star, stroke, sun, tinted, twinkle, voice, white, withPart,
} from '../../../kit.mjs'
import { crab, turtle } from '../../../kit/cast/critters.mjs'

const catches = [
  ['fish', '물고기', 'A fish'], ['tropical-fish', '열대어', 'A tropical fish'], ['blowfish', '복어', 'A pufferfish'],
  ['octopus', '문어', 'An octopus'], ['squid', '오징어', 'A squid'], ['crab', '꽃게', 'A crab'], ['lobster', '바닷가재', 'A lobster'],
  ['shrimp', '새우', 'A shrimp'], ['dolphin', '돌고래', 'A dolphin'], ['shark', '상어', 'A shark'], ['turtle', '거북이', 'A turtle'],
  ['seal', '물범', 'A seal'], ['jellyfish', '해파리', 'A jellyfish'], ['spiral-shell', '소라', 'A seashell'], ['coral', '산호', 'Coral'],
]
const cardColours = ['#9fe3f5', '#b5f0dc', '#ffe9a8']

// ---- the sea ----------------------------------------------------------------------------------------------------------
const horizon = 330, foam = '#eafcff'
const gull = (x, y, size) => place(stroke('M-22 0Q-10 -14 0 2Q10 -14 22 0', white, 5), x, y, { size })
const island = oval(0, 4, 176, 12, foam, { see: 0.7 }) + solid('M-160 2Q-110 -34 0 -36Q110 -34 160 2Q0 12 -160 2Z', '#ffe2a8') +
  solid('M-112 -20Q-60 -62 10 -58Q80 -56 112 -20Q0 -10 -112 -20Z', '#a5e08a') + lighthouse(30, -48, 0.82) + palm(-66, -26, 1.1) +
  rock(122, 0, 0.7)
const seascape = sky(1024, horizon, ['#8fcdff', '#d9dcff', '#ffd9d0', '#ffeeb8']) + sun(490, horizon - 22, 52) +
  rows([[190, 130, 0.7], [440, 150, 0.5], [640, 110, 0.6], [960, 190, 0.7]], (x, y, size) => cloud(x, y, size, '#fff6f4')) +
  gull(350, 200, 0.9) + gull(392, 176, 0.65) + box(0, horizon, 1024, 614 - horizon, 0, down('#a8e8f0', '#6fd3ee', '#58c2ee')) +
  several(6, i => box(490 - 62 + i * 8 + i % 2 * 10, horizon + 8 + i * 15, 116 - i * 17, 5, 3, '#fff6c4', { see: 0.85 - i * 0.1 })) +
  recoloured(place(island, 230, horizon + 12, { size: 0.86 }) + sailboat(396, horizon + 12, 0.34), colour => lighter(colour, 0.15)) +
  scattered(10, { y: horizon + 44, w: 1024, h: 70 }, (x, y, near) =>
    stroke(`M${x} ${y}q${9 * near} 7 ${18 * near} 0q${9 * near} 7 ${18 * near} 0`, white, 3, 0.6))

/** A row of waves from the origin's height down; wider than the screen, for it sways. */
function waves(deep, span, colours) {
  const crests = `M${-span / 3} 0${several(Math.ceil(1080 / span) + 1, () => `q${span / 2} ${span / 3.6} ${span} 0`)}`
  return shape(`${crests}V${deep}H${-span / 3}Z`, down(...colours)) + stroke(crests, foam, 6)
}
const shoal = (x, y) => rows([[0, 0], [38, 12], [20, -13]], (dx, dy) =>
  place(shape(egg(0, 0, 12, 6.5) + 'M9 0L20 -7V7Z', '#2f8fd8', { see: 0.35 }), x + dx, y + dy))
const farWaves = waves(190, 96, ['#5fcdf0', '#3fb0ea']) + shoal(150, 58) + shoal(440, 66)
const nearWaves = waves(84, 132, ['#3fb4ee', '#2f92e0'])

// ---- the whale and who sits on it, where the game shows them -----------------------------------------------------------
const whaleBlue = '#7d8ff2'
const whale = posed(alive({                                         // she holds up her tail for the child to sit on
  body: solid('M658 420C652 520 730 560 850 560C960 560 1014 530 1014 462C1014 400 960 362 880 362C800 362 772 408 744 450' +
    'C724 476 694 464 692 420Z', whaleBlue,
    shape('M740 570Q780 506 860 510Q950 522 1020 486V570Z', '#eef2ff'),
    stroke('M820 524Q900 538 1000 514M800 540Q890 554 980 534', '#c9d2fa', 3.5),
    rows([[796, 428, 8], [778, 452, 5], [806, 452, 5], [690, 486, 5], [708, 502, 4]], (x, y, r) => disc(x, y, r, '#b4c0ff'))),
  tail: solid('M675 452C636 448 612 412 617 358C640 368 664 356 675 376C694 346 730 366 766 350C766 412 720 450 675 452Z',
    lighter(whaleBlue, 0.12), stroke('M675 392V420', shade(whaleBlue, 0.5), 3.5)),
  fin: solid('M850 480Q806 466 772 512Q826 534 850 480Z', shade(whaleBlue, 0.25)),
}, { face: { at: [930, 456], size: 1.35, style: 'lashes' } }))

const sunHat = colour => solid(egg(0, -212, 66, 13), '#ffe2a8') +
  solid('M-38 -214Q-40 -252 0 -252Q40 -252 38 -214Q0 -206 -38 -214Z', '#ffe2a8',
    box(-44, -226, 88, 11, 0, colour))
const mates = { mirel: [friend('mirel', { sits: true }), -12],
  dabu: [friend('dabu', { sits: true, wears: { head: sunHat('#ff6b6b') } }), 14] }
const moods = [move(1, { face: { shift: [-5] } }),
  move(1, looking('wide', 'o'), { face: { shift: [-6] }, armL: { turn: [64] }, armR: { turn: [-30] } }),
  move(1, looking('happy', 'open'), { armL: { turn: [98] }, armR: { turn: [-98] } })]
const mate = (name, mood) => place(posed(mates[name][0], moods[mood]), mates[name][1], 0, { size: 0.72 })

// The child's face is 128 points wide; the line leaves the rod at (573, 465).
const seat = [668, 388], childSize = 128 / 110, tip = [(573 - seat[0]) / childSize, (spot(573, 465)[1] - seat[1]) / childSize]
const fishingRod = rod(`M-62 -40Q-76 -150 ${tip}`, '#d9934f', 6) + rod('M-61 -36L-69 -76', '#ff5a5f', 10) + bead(-80, -84, 10, gold) +
  disc(-80, -84, 3.5, white) + bead(...tip, 4, '#ff5a5f')
const angler = place(posed(withPart(child('penguin', face('smile'), { sits: true }), 'rod', { shows: fishingRod, under: 'armL' }),
  move(1, { armL: { turn: [6] }, armR: { turn: [56] } })), ...seat, { size: childSize })

const drop = (x, y, r, turn = 0) => place(solid('M0 -14Q11 2 7 8Q0 15 -7 8Q-11 2 0 -14Z', '#bfefff'), x, y, { size: r / 10, turn })
const spout = beat => {
  const top = 128 - [0, 10, 4][beat], water = '#8fe0fa'
  const jets = both(s =>
    rod(`M826 430V${top + 84}C826 ${top - 6} ${826 + s * 66} ${top - 6} ${826 + s * 70} ${top + 44 + beat * 4}`, water, 13) +
    drop(826 + s * 72, top + 68 + beat * 13, 8 - beat))
  return place(jets + rod(`M826 430V${top + 10}`, water, 17) +
    solid(puffs([[808, top + 4, 15], [826, top - 4, 18], [844, top + 4, 15]]), foam) +
    place(posed(alive(star(0, 0, 21, '#ff9a7d'), { face: { at: [0, -1], size: 0.27 } }), 'wave'), 826, top - 28, { turn: (beat - 1) * 14 }),
    -30, -8)
}

// ---- on the line: both stand on the origin, where the line ends ---------------------------------------------------------
const rings = wide => oval(0, -18, wide, 14, 'none', { line: foam, width: 4, see: 0.7 }) + oval(0, -18, wide * 0.66, 9, foam, { see: 0.6 })
const bobber = rings(52) + rod('M0 -70V-100', gold, 8) + bead(0, -104, 8, '#ff5a5f') +
  solid(egg(0, -47, 31), white, box(-36, -82, 72, 36, 0, '#ff5a5f'))

const fishIn = (body, fins, bands) => alive({
  tail: [solid(rounded(14, [40, 0], [112, -46], [98, 0], [112, 46]), fins), 56, 0],
  crest: solid('M-24 -48Q6 -86 44 -38Z', fins),
  body: solid(egg(0, 0, 74, 56), body, stroke('M26 -60Q46 0 26 60', bands, 15), stroke('M56 -44Q68 0 56 44', bands, 9)),
  fin: [solid(egg(22, 30, 20, 12), fins), 6, 26],
}, { face: { at: [-26, -12], size: 0.95 } })
const fish = fishIn('#ffb02e', '#ff6f5c', '#fff6e3')
const wriggle = move(1, { tail: { turn: [-20, 4, 22] }, fin: { turn: [20, -20, 10] } })
const leaping = (beat, mood = looking('wide', 'o')) => posed(fish, { ...wriggle, ...mood }, beat / 2)
const splash = beat => solid(puffs([-84, -58, -28, 4, 34, 62, 86].map((x, i) => [x, -25, 14 + (i + beat) % 3 * 3.5])), foam) +
  both(s => drop(s * (98 + beat * 8), -56 - beat * 16, 10 - beat, s * 36) + drop(s * (112 - beat * 9), -96 - beat * 12, 6, s * 20))
const hooked = beat => rings(112) + place(leaping(beat), [-8, 8, -8][beat], -84,
  { size: 0.9, turn: [-20, 14, -4][beat], flip: beat === 1 }) + splash(beat)

// The icons' octopus has no face to speak of.
const octopus = posed(alive(both(s => rows([[116, 14], [108, 62], [70, 96], [24, 110]], (x, y) =>
  rod(`M${s * x * 0.3} 10Q${s * x * 0.4} ${y + 30} ${s * x} ${y}`, '#ff7db4', 25))) +
  solid(egg(0, -36, 86, 80), '#ff7db4', rows([[40, -84, 11], [60, -62, 7]], (x, y, r) => disc(x, y, r, '#ffc2dc'))),
  { face: { at: [0, -24], size: 1.4 } }))
const faced = (drawing, x, y, size, look = 'open') => posed(alive(drawing, { face: { at: [x, y], size } }), move(1, looking(look, 'open')))
const swimming = (...colours) => place(posed(fishIn(...colours), { ...wriggle, ...looking('open', 'open') }), -12, 0, { size: 1.45 })
const quills = around(14, i => solid(rounded(4, [-15, -92], [0, -128 - i % 2 * 10], [15, -92]), '#f2a65e'))
const pufferfish = faced(place(solid('M84 0L142 -40Q128 0 142 40Z', '#f2a65e') + quills + solid(egg(0, 0, 104, 100), '#ffd08a',
  shape(egg(0, 74, 92, 62), '#fff3dc')) + solid(egg(70, 26, 26, 16), '#f2a65e'), 0, 0), -22, -12, 1.5)
// Eight arms, and two long ones with a paddle each.
const squid = faced(both(s => rows([[116, 66], [92, 102], [56, 122], [18, 128]], (x, y) =>
  rod(`M${s * x * 0.4} 30Q${s * x * 0.5} ${y - 14} ${s * x} ${y}`, '#d94f9e', 17)) +
  rod(`M${s * 48} 26Q${s * 122} 40 ${s * 104} -58`, '#d94f9e', 15) + solid(egg(s * 104, -78, 18, 30), '#f272b4') +
  solid(rounded(12, [s * 10, -140], [s * 88, -66], [s * 40, -50]), '#d94f9e')) +
  solid('M0 -146Q58 -92 64 -4Q70 52 0 54Q-70 52 -64 -4Q-58 -92 0 -146Z', '#f272b4', rows([[22, -84, 11], [-6, -104, 7]], (x, y, r) => disc(x, y, r, '#ffb6d8'))),
  0, -4, 1.15)
const visiting = critter => place(posed(critter, move(1, looking('open', 'open'))), 0, 0, { size: 1.2 })
const own = {
  fish: swimming('#5cb8f7', '#3a8be0', '#d6f0ff'), 'tropical-fish': swimming('#ffdc55', '#a56be0', '#b98af0'),
  blowfish: pufferfish, octopus, squid, crab: visiting(crab()), turtle: visiting(turtle()),
  jellyfish: faced(icon('jellyfish', 0, 0, 280), 0, -46, 1.2), 'spiral-shell': tinted(icon('spiral-shell', 0, 0, 280), '#ffb38a'),
}
const creature = name => place(own[name] ?? icon(name, 0, 0, 280), 220, 212)

// The game stands it upright: its right end is the top.
const gauge = solid(rounded(30, [4, 18], [296, 18], [296, 74], [4, 74]), white) + box(14, 28, 252, 36, 18, '#5b8cd8') + bead(302, 45, 38, white) +
  place(leaping(1, looking('happy', 'open')), 302, 39, { size: 0.34, turn: 90 })
const gaugeBar = box(14, 28, 252, 36, 18, across('#ff7b6b', '#ffd23e', '#6fdc6a')) + box(26, 33, 226, 7, 4, white, { see: 0.5 })

// ---- before and after -------------------------------------------------------------------------------------------------
const crew = mood => spout(1) + whale + place(mate('mirel', mood), 852, 370) + place(mate('dabu', mood), 918, 401) + angler
const outing = (mood, ...inFront) => picture(1024, 614, seascape, place(farWaves, -20, 430), place(crew(mood), -90, -34),
  place(waves(130, 132, ['#3fb4ee', '#2f92e0']), -20, 500), inFront)
const faceInPicture = faceOf(seat[0] - 90, seat[1] - 34, childSize)
const line = (x, y) => stroke(`M483 115Q${(483 + x) / 2 + 20} ${(115 + y) / 2 + 20} ${x} ${y}`, white, 2.5)

const opening = () => outing(0, line(340, 400), place(bobber, 340, 500),
  place(leaping(0, looking('open', 'smile')), 170, 420, { flip: true, turn: 16, size: 0.9 }),
  place(splash(0), 160, 516, { size: 0.8 }))
const ending = () => outing(2, line(400, 220), place(leaping(2, looking('happy', 'open')), 340, 250, { flip: true, turn: -34, size: 1.15 }),
  place(splash(1), 310, 450, { size: 0.9 }),
  rows([[200, 200], [420, 130], [240, 110]], (x, y) => twinkle(x, y, 16, gold)))

const sounds = lang => ({
  'title.mp3': voice(lang('고래 타고 낚시!', 'Fishing with the whale!')),
  'voice.mp3': voice(lang('물고기가 나타나면 톡톡톡, 빠르게 눌러요!', 'When a fish bites, tap it fast! Tap, tap, tap!')),
  'game_fishing_1.mp3': effect('waves', { loop: true, loud: -32 }),
  // The reel whirrs while the fish splashes.
  'game_fishing_2.mp3': effect(({ scene, known, repeat, struck }) =>
    scene([0, known('splash')], [0.7, known('splash'), 0.6], [1.4, known('splash'), 0.7],
      [0.1, repeat(30, 0.066, i => struck(900 + i * 14, [[1, 0.4, 0.04], [2.4, 0.15, 0.03]])), 0.5])),
  ...Object.fromEntries(catches.map(([, ...names], n) => [`card_${n}.mp3`, voice(`${lang(...names)}!`)])),
})

const thrice = (name, draw) => Object.fromEntries([0, 1, 2].map(i => [`${name}${i + 1}.png`, draw(i)]))
const onFeet = (drawing, size) => pivoted(drawing, { anchor: [0.5, 0], size })

export default {
  game: [0, 2],
  tile: sky(118, 118, ['#8fd4ff', '#e6f8ff']) + place(waves(50, 36, ['#5fcdf0', '#2f92e0']), 0, 82) + stroke('M96 4Q96 30 84 46', white, 2) +
    place(leaping(0, looking('happy', 'open')), 62, 58, { flip: true, turn: -24, size: 0.44 }) + place(splash(0), 52, 102, { size: 0.36 }),
  files: lang => ({
    ...sounds(lang),
    ...narrated({
      opText: lang('고래를 타고 바다로! 무엇이 잡힐까요?', 'Off to sea on a whale! What will we catch?'),
      edText: lang('우아, 바다 친구들을 많이 만났어요!', 'Wow! So many friends from the sea!'),
      opVal: faceInPicture, edVal: faceInPicture,
    }),
    'op.jpg': opening(), 'ed.jpg': ending(),

    'fishing_bg.jpg': picture(1024, 614, seascape),
    'bg.plist': sheet({
      'fishing_whale.png': cutOut(whale, [843, 190], { size: [460, 280] }),
      'fishing_shadow.png': pivoted(oval(0, -3, 36, 7, shade(whaleBlue, 1), { see: 0.3 })),
      'human.png': cutOut(angler, [626, 350], { size: [260, 400] }),
      ...thrice('fishing_mirel', mood => onFeet(place(mate('mirel', mood), 0, -4))),
      ...thrice('fishing_dabu', mood => onFeet(place(mate('dabu', mood), 0, -4))),
      'down_back.png': picture(346, 92, gauge), 'down_gage.png': picture(270, 92, gaugeBar),
    }),
    'wave.plist': sheet({
      'fishing_wave1.png': picture(1064, 84, place(nearWaves, 0, 6)), 'fishing_wave2.png': picture(1064, 190, place(farWaves, 0, 6)),
      'fishing_float.png': onFeet(bobber, [120, 120]),
      ...thrice('fishing_fish', beat => onFeet(hooked(beat), [260, 180])),
    }),
    'whaleWave.plist': sheet(thrice('fishing_whalewater', beat => cutOut(spout(beat), [826, 428]))),
    'card.plist': sheet(filesOf(catches, ([name], n) => ({ [`card_${n}.png`]:
      cardOf(place(waves(130, 96, ['#7fdcf5', '#4fb8ee']), 0, 320) + creature(name), cardColours[n % 3]) }))),
  }),
}
