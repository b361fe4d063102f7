// The friend song: red light, green light in the schoolyard, and then football.
import {
  again, arms, around, aside, bead, blink, block, both, box, bunting, bush, centred, cloud, cream, disc, down, effect, egg, fence, filesOf,
  friend, glow, gold, heart, hill, icon, lawn, lighter, looking, move, oval, picture, place, plate, posed, posy, rod, rounded, rows, school,
  several, shadow, shape, sheet, skeleton, skies, sky, solid, squash, standing, star, stroke, sway, together, toTheRight, tree, twinkle,
  voice, white, withPart, words,
} from '../../../kit.mjs'
import { boards, concert, faceOn, games, grounded, hooray, kidAs, sized } from './songs.pack.mjs'

const score = lang => ({
  key: 'C', mood: 'playful', lead: ['whistle', 'marimba'], strum: ['marimba', '. u . u . u . u'],
  melody: `. . . . 3 - - 2 | 5 - 3 - 4 - 2 - | 3 - - . 4 - - 3 | 6 - - 4 5 - - 3 | 4 - - . 4 - - 4
         | 6 - 5 - 4 - 3 - | 2 - - . 5 - - 4 | 3 - 1 - 4 - 2 - | 1 - - - - - . .`,
  chords: '1 | 1 5 | 1 4 | 4 1 | 2 | 4 4 4 1 | 5 | 1 5 | 1',
  words: lang('우리 손을 꼭 잡고 | 밖에 나가 뛰놀자 | 넘어져도 괜찮아 | 우린 좋은 친구야',
    'Take my hand and come and play | We can run and jump all day | When you tumble, I am here | You\'re my friend the whole long year'),
})

const kid = kidAs('lion'), pinks = ['#ffc2d8', '#ffb0cc'], chalk = (d, width = 6) => stroke(d, white, width, 0.85)

// ---- the schoolyard ---------------------------------------------------------------------------------------------------
const slide = (x, y) => place(shadow(20, 0, 70) + rod('M-34 0V-84M-8 0V-84', '#ffd166', 6) + stroke('M-34 -18h26m-26 -20h26', '#ffd166', 5) +
  rod('M-30 -58H-6Q24 -56 40 -26T86 -6', '#6fc3f7', 13) + solid(rounded(6, [-46, -80], [-21, -108], [4, -80]), '#ff8f8f'), x, y)
const grounds = y => sky(1024, y + 30, skies.morning) + cloud(110, y - 130, 0.6) + cloud(660, y - 140, 0.5) +
  hill(1024, 614, y - 24, ['#c6ec92', '#8fd468'], { swing: 10 }) + school(400, y - 6, 0.6) + slide(620, y - 4) +
  rows([[60, 1.2], [215, 1], [722, 0.9]], (x, size, i) => tree(x, y - 6, size, pinks[i % 2])) + fence(140, y, 4, 0.6) + bush(520, y, 0.55)
const petals = (x, y) => several(9, i => place(oval(0, 0, 7, 4, pinks[i % 2]), x + i * 53 % 170, y + i * 37 % 110, { turn: i * 50 }))

// The lanes lie under the runners' feet; the child's is the blue one.
const laneTops = [186, 280, 392, 504, 620]
const doodles = rows([[0, 0], [44, 0], [88, -20], [88, 20], [132, 0], [176, -20], [176, 20]], (x, y, i) =>
  box(400 + x, 318 + y, 44, 40, 6, 'none', { line: '#f59ab8', width: 4, see: 0.6 }) + words(i + 1, 422 + x, 338 + y, 24, '#f0a8b8')) +
  place(disc(0, 0, 15, 'none', { line: '#ffb95c', width: 4 }) + around(8, stroke('M0 -23V-32', '#ffb95c', 4)), 290, 234, { see: 0.7 }) +
  rows([[44, '#f59ab8'], [34, '#ffc96b'], [24, '#8fcff5']], (r, colour) =>
    stroke(`M${690 - r} 470a${r} ${r} 0 0 1 ${2 * r} 0`, colour, 5, 0.7)) +
  star(270, 450, 22, 'none', { line: '#8fcff5', width: 4, see: 0.8 }) + star(660, 232, 18, 'none', { line: '#b9a4f5', width: 4, see: 0.7 })
const yard = grounds(172) +
  several(4, i => box(-20, laneTops[i], 856, laneTops[i + 1] - laneTops[i], 0,
    i === 3 ? down('#a5dcfa', '#86c8f5') : ['#f9e4c0', '#f4d8ae'][i % 2])) +
  several(4, i => chalk(`M0 ${laneTops[i]}H830`)) + chalk('M150 190V614') + doodles +
  several(6, i => stroke(`M${240 + i * 100} 546l20 18l-20 18`, white, 9, 0.7)) +
  several(20, i => both(s => box(836 + s * 11 - 11, 184 + i * 22, 22, 22, 0, (i + (s > 0)) % 2 ? white : '#ff8f9c'))) +
  tree(945, 392, 3, pinks[1]) + petals(862, 440) + posy(930, 560, 1.1) + bush(1005, 612, 1.1, { dots: white })

const lightFace = (colour, sign) => bead(0, 0, 47, white) + bead(0, -1, 39, colour) + sign
const lights = {
  go: lightFace('#4fd06a', stroke('M-18 -18L-1 -1L-18 16M3 -18L20 -1L3 16', white, 9)),
  stop: lightFace('#ff5d6e', icon('raised-hand', 0, -1, 54)),
}
const warning = lightFace('#ffd23e', words('!', 0, 0, 66, white, { edge: '#e8892a' }))

// Hulm, and his signal. It stands at the far side of the yard, clear of the friends that he catches.
const signalRise = 112
function watcher() {
  const hulm = grounded(friend('hulm')), size = 0.95, signal = [-118, -241 - signalRise / size]
  const slots = hulm.slots.map(slot => !slot.name.startsWith('ear') ? slot
    : { ...slot, looks: { ...slot.looks, back: slot.looks.plain.replaceAll('#ffc7d8', '#86b0e8') } })   // not pink from behind
  const post = shadow(signal[0], -282, 22) + rod(`M${signal[0]} -286V${signal[1]}`, '#8a7fc0', 10)
  const figure = withPart({ ...hulm, slots, reach: 420 }, 'signal', { at: signal, on: 'ground', under: 'cape',
    shows: Object.fromEntries(Object.entries(lights).map(([name, light]) => [name, post + place(light, ...signal)])) })
  const stop = { signal: { look: ['stop'] } }
  return skeleton(figure, [
    move(1.2, looking('none', 'none'), { earL: { look: ['back'] }, earR: { look: ['back'] },
      hips: { turn: sway(-3) }, head: { turn: sway(-4) }, ...arms([112]) }),
    move(1.6, looking(blink(1.3, 'wide'), 'o'), stop, { face: { shift: [-10, -4, -10] }, hips: { turn: [-4] }, head: { turn: sway(-8, -2) } }),
    move(1, looking(blink(0.7), 'open'), stop, { face: { shift: [-8] }, armL: { turn: sway(56, 70) }, body: squash([1, 1.03, 1]) }),
    'cheer',
  ], { size, middle: (450 - 221) / size, aside: -20 / size })
}

const walking = (length, ...more) => together(toTheRight('walk'), { length }, ...more)
const creeps = [
  walking(0.5, { hips: { turn: [7] }, armL: { turn: sway(60, 80) }, armR: { turn: sway(-80, -60) } }),
  walking(0.5, { all: { lift: again(2, 0, 14) } }),
  walking(0.5, { hips: { turn: sway(-10) }, body: squash([0.9]) }),
]
const running = walking(0.8, looking('happy', 'open', 'happy'), { all: { lift: again(2, 0, 12) }, armL: { turn: sway(70, 100) } })
const runners = { b: 'fennic', c: 'sisel', d: 'mirel' }

const firstGame = lang => ({
  'source/2_1/friend_2_bg.jpg': picture(1024, 614, yard),
  'source/2_1/friend_2_aggro.png': centred(150, 150 + 2 * signalRise,
    place(around(10, stroke('M0 -58V-68', '#ff9f3c', 6)) + place(warning, 0, 0, { size: 1.06 }), 0, -signalRise)),
  'json/friend_2_a.json': watcher(),
  ...filesOf(Object.entries(runners), ([letter, name]) =>
    ({ [`json/friend_2_${letter}.json`]: sized(friend(name), ['stand', walking(0.8), 'surprise', 'sad', running], 0.68, 82) })),
  'json/friend_2_e.json': sized(kid, { 1: 'stand', 2: creeps[0], 3: creeps[1], 4: creeps[2], 5: 'surprise', 7: running }, 0.8, 96),
  'sound/s9_g1_hulm_back.mp3': voice(lang('초록불! 살금살금 와!', 'Green light! Come along.'), 'hulm'),
  'sound/s9_g1_hulm_head.mp3': voice(lang('멈춰!', 'Stop!'), 'hulm', { seconds: 0.9 }),
  'sound/s9_g1_hulm_find.mp3': voice(lang('움직였다!', 'You moved!'), 'hulm'),
  'sound/s9_g1_avatar_stop.mp3': aside(lang('앗!', 'Oops!'), 'child'),
})

// ---- the pitch --------------------------------------------------------------------------------------------------------
const patch = (x, y, r, turn) => place(star(0, 0, r, '#5a5fb8', {}, { inner: 0.81 }), x, y, { turn })
const football = solid(egg(0, 0, 32), white, around(5, stroke('M0 0V-24', '#c3c6ea', 2) + patch(0, -31, 10, 180)), patch(0, 0, 11, 0))
const pitch = top => box(0, top, 1024, 614 - top, 0, down('#9bdc6e', '#6cc658')) +
  several(4, i => shape(`M${150 + i * 220} ${top}h110L${248 + i * 270} 614h-136Z`, white, { see: 0.11 }))
const cone = (x, y) => place(shadow(0, 0, 26) + block(-24, -9, 48, 10, 4, '#ff8a4c', 3) +
  solid(rounded(5, [-16, -7], [0, -52], [16, -7]), '#ff9f5c', box(-20, -30, 40, 9, 0, white)), x, y)
const markings = chalk('M84 132H1024M84 132L50 590H1024M80 196H330L350 556H54M336 300Q430 376 346 456M900 132L940 590') +
  oval(920, 380, 170, 110, 'none', { line: white, width: 6, see: 0.85 })

// Seen from the side, around the middle of its net.
const mesh = (a, b, c, d, across, along) => {
  const at = (p, q, share) => p.map((n, i) => n + (q[i] - n) * share).join(' ')
  return shape(`M${a}L${b}L${c}L${d}Z`, white, { see: 0.22 }) +
    stroke(several(across + 1, i => `M${at(a, b, i / across)}L${at(d, c, i / across)}`) +
      several(along + 1, i => `M${at(a, d, i / along)}L${at(b, c, i / along)}`), white, 2.2, 0.85)
}
const goal = mesh([-50, -178], [62, -190], [84, -84], [-88, -84], 6, 5) + mesh([-50, -178], [62, -190], [62, 56], [-50, 64], 6, 11) +
  mesh([-50, -178], [-88, -84], [-88, 170], [-50, 64], 2, 11) + mesh([-50, 64], [62, 56], [84, 170], [-88, 170], 6, 5) +
  rod('M62 -190L-50 -178L-88 -84V170H84M62 56L-50 64L-88 170', '#dfe6fb', 6) + rod('M84 -84L62 -190V56L84 170', white, 14) +
  stroke('M62 -160v26m0 30v26m0 30v26m0 30v26', '#ff7d8e', 13)

const crowd = ['panda', 'pig', 'koala', 'lion', 'cat', 'chick', 'dino'], seat = i => 34 + i * 68, colours = ['#ff7d9c', '#ffd23e', '#6fc3f7']
const grandstand = box(0, 0, 1024, 81, 0, down('#b9d8fa', '#dcebff')) +
  several(15, i => place(posed(friend(crowd[i % 7]), 'wave', 0.3), seat(i), 92 + i % 2 * 4, { size: 0.3 })) +
  several(8, i => block(i * 128, 64, 128, 18, 4, lighter(colours[i % 3], 0.25), 3))
const pennants = first => picture(1024, 81, several(7, i =>
  place(stroke('M0 0V-44', white, 3) + shape('M0 -46L26 -36L0 -26Z', colours[(i + first) % 3]), seat(2 * i + first) + 28, 60, { turn: 8 })))

const cup = rod('M-20 -20Q-38 -22 -32 -8T-12 4M20 -20Q38 -22 32 -8T12 4', '#ffb92e', 5) + block(-5, 6, 10, 18, 2, '#ffb92e') +
  solid('M-23 -28H23Q24 12 0 13Q-24 12 -23 -28Z', gold, star(0, -11, 9, white)) + block(-17, 20, 34, 11, 4, '#c9855a', 3)
const arrow = rounded(9, [-74, 0], [-14, -50], [-14, -22], [66, -22], [66, 22], [-14, 22], [-14, 50])
const jersey = colour => solid('M-28 -112H28Q52 -84 52 -40Q0 -26 -52 -40Q-52 -84 -28 -112Z', colour, box(-60, -78, 120, 18, 0, white))
const defender = name => friend(name, { isBare: true, wears: { body: jersey('#4f8ff2') } })
const armsOut = (from, to) => arms(sway(from, to))
const kick = move(1.3, {
  hips: { turn: [[0, 0], [0.7, -12], [0.86, 20], [1.3, 0]] }, legL: { turn: [[0, 0], [0.7, -50], [0.86, 70], [1.3, 0]] },
  all: { lift: [[0, 0], [0.18, 12], [0.36, 0], [0.54, 12], [0.72, 0], [0.9, 14], [1.15, 0]] }, ...armsOut(0, 80),
})
const chaser = name => sized(friend(name), [together(running, { length: 0.3, hips: { turn: [12] } })], 0.7, 46)

const secondGame = lang => ({
  'source/3_1/friend_3_back4.png': picture(1024, 614, pitch(81), box(0, 81, 1024, 12, 0, '#4fa851', { see: 0.3 }), markings,
    shape('M10 264H182V520H10Z', '#3f9a48', { see: 0.25 }), lawn(12, { y: 596, w: 1024, h: 10 }), cone(700, 124), cone(760, 128),
    cone(990, 585)),
  'source/3_1/friend_3_back1.png': picture(1024, 81, grandstand),
  'source/3_1/friend_3_back2.png': pennants(0), 'source/3_1/friend_3_back3.png': pennants(1),
  'source/3_1/friend_3_i_1.png': centred(260, 260, disc(0, 0, 128, glow('#fff3a0'))),
  'source/3_1/friend_3_i_2.png': centred(200, 200, star(0, 0, 76, gold, { line: white, width: 8 }, { points: 9, inner: 0.66 })),
  'source/3_1/friend_3_i_3.png': centred(260, 260, around(9, i => star(0, -108, i % 2 ? 10 : 15, colours[i % 3])), twinkle(0, 0, 36)),
  'source/3_1/songGame_9_2_source.plist': sheet({
    'friend_3_b_1.png': centred(54, 54, place(football, 0, 0, { size: 0.75 })), 'friend_3_f_1.png': centred(196, 404, goal),
    'friend_3_g.png': centred(170, 120, stroke(arrow, white, 12), solid(arrow, '#ffc93c')),
    'friend_3_h_1.png': picture(260, 116, place(plate(252, 96, '#55b4f2', { round: 34 }), 4, 19),
      several(3, i => disc(51 + 78 * i, 67, 34, '#e4f4ff') + place(cup, 51 + 78 * i, 68, { size: 0.75, see: 0.2 }))),
    'friend_3_h_2.png': centred(76, 76, bead(0, -2, 35, cream), place(cup, 0, -1, { size: 0.85 })),
    ...filesOf([...'cde'], letter => ({ [`friend_3_${letter}_8.png`]: centred(24, 24, disc(0, 0, 10, white)) })),
  }),
  'json/friend_3_a.json': sized(kid, ['stand', kick, together('shake', { length: 1 }), 'cheer'], 1, 108),
  ...filesOf(['dabu', 'mirel', 'fennic'], (name, i) => ({
    [`json/friend_3_${'cde'[i]}.json`]: sized(defender(name), [
      move(0.6, armsOut(50, 70), { body: squash([1, 0.95, 1]), face: { shift: [6] } }), walking(0.6, armsOut(40, 60)),
      together('surprise', { length: 1.4 }), 'hop'], 0.65, 98),
  })),
  'json/2_r.json': chaser('dog'), 'json/2_p.json': chaser('chick'),
  'sound/s9_g2_kick.mp3': aside(lang('슛!', 'Kick!'), 'child'),
  'sound/s9_g2_kick_fail.mp3': voice(lang('아깝다! 한 번 더!', 'So close! Once more!'), 'child'),
  'sound/s9_g2_ball_get.mp3': voice(lang('골인! 야호!', 'Goal! Hooray!'), 'child'),
  'sound/shooting_snd_1.mp3': effect(({ scene, drums, known }) => scene([0, drums.kick()], [0.05, known('whee'), 0.6])),
  'sound/shooting_snd_0.mp3': effect('whoosh'), 'sound/crash_snd_0.mp3': effect('bump'),
})

const pair = (x, y, size) => both(s => place(posed(friend(s < 0 ? 'mirel' : 'fennic'), 'wave', 0.3), x + s * 78 * size, y, { size, flip: s > 0 }))

export default {
  game: [7, 8],
  tile: box(0, 0, 118, 118, 0, down('#c9ecff', '#fff1d6')) + box(0, 88, 118, 30, 0, '#9bdc6e') + pair(59, 104, 0.33) +
    place(football, 59, 98, { size: 0.45 }) + heart(59, 22, 12, '#ff6f9c'),
  files: lang => ({
    ...concert(lang, {
      number: 9, title: lang('우리는 친구', 'Best Friends'), colour: '#3cb0a0', score: score(lang),
      emblem: pair(0, 130, 0.9) + heart(0, -92, 28, '#ff6f9c'),
      backdrop: ['source/intro/intro_bg.jpg', place(grounds(270), -88, -10, { size: 1.5 }) + bunting([60, 110], [964, 110], 50) + boards()],
      cast: {
        'json/friend_in_a': { figure: friend('hulm'), at: [827.5, 269.5], stands: [858, 474, 0.85] },
        'json/friend_in_c': { figure: friend('dabu'), at: [173.5, 318.5] },
        'json/friend_in_d': { figure: friend('mirel'), at: [382, 317.5] }, 'json/friend_in_e': { figure: friend('fennic'), at: [640.5, 310] },
        'json/friend_in_f': { figure: kid, at: [514.5, 359.5] },
      },
    }),
    ...games(9, score(lang), {
      says: lang('초록불에 톡톡! 빨간불엔 멈춰요!', 'Tap on green. Stop on red!'),
      ending: lang('살금살금, 들키지 않고 도착했어요!', 'Tiptoe, tiptoe, you made it!'), face: faceOn(512, 470, 1.25),
    }, {
      says: lang('친구가 비켜나면 톡 눌러서 공을 차요!', 'Wait until the way is clear, then tap to kick!'),
      ending: lang('있는 힘껏 뻥! 세 골이나 넣었어요!', 'What a mighty kick! Three goals!'), face: faceOn(640, 460, 1.25),
    }),
    ...firstGame(lang), ...secondGame(lang),
    'source/1_ed.jpg': picture(1024, 614, grounds(260), lawn(24, { y: 300, w: 1024, h: 290 }), tree(930, 420, 3, pinks[1]), petals(40, 300),
      rows([['sisel', 150, 450], ['mirel', 320, 460], ['fennic', 700, 460], ['hulm', 880, 470]], (name, x, y, i) =>
        standing(friend(name), x, y, 0.95, i % 2 ? 'wave' : 'dance')), standing(kid, 512, 470, 1.25, hooray)),
    'source/2_ed.jpg': picture(1024, 614, sky(1024, 200), cloud(200, 60, 0.7), cloud(800, 50, 0.6), place(grandstand, 0, 110), pitch(191),
      place(goal, 110, 330, { size: 0.9 }), shape('M568 424Q400 130 172 296L190 352Q400 190 568 424Z', white, { see: 0.75 }),
      place(football, 150, 330, { size: 1.2 }),
      standing(defender('mirel'), 330, 480, 0.8, 'surprise', 1), standing(defender('fennic'), 936, 376, 0.75, 'surprise', 1),
      standing(defender('dabu'), 840, 474, 0.95, 'wave'),
      star(562, 424, 46, gold, { line: white, width: 6 }, { points: 9, inner: 0.55 }),
      standing(kid, 640, 460, 1.25, { length: 1, legL: { turn: [84] }, legR: { turn: [-20] }, armL: { turn: [76] }, armR: { turn: [-56] } })),
  }),
}
