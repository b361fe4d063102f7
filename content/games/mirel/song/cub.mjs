// The bear song, in an autumn wood: a tummy full of toots beside a napping frog, and the run home past rolling toys.
import {
  again, arms, bead, bearCostume, blink, both, box, centred, cloud, cream, disc, down, ears, effect, egg, filesOf, fir, friend, gold, hill, icon,
  looking, move, mushroom, oval, picture, pivoted, place, plate, plump, posed, puffs, rod, rounded, rows, several, shadow, shape, sheet,
  skeleton, sky, slab, solid, squash, stagecraft, standing, star, stroke, sway, together, tree, voice, white, withPart, wood,
} from '../../../kit.mjs'
import { autumn, den, hive, homestead, honeyPot, leaves, stretch, toys } from './cub.wood.mjs'
import { boards, concert, faceOn, games, hooray, kidAs, sized } from './songs.pack.mjs'

const score = lang => ({
  loud: -20,   // it goes on at three quarters of that while the child plays
  key: 'F', mood: 'march', lead: ['horn', 'clarinet'], beats: 3,
  strum: ['horn', '. . u . u .'], bass: '1 - . . . .', drums: { kick: 'x . . . . .', wood: '. . x . x .' },
  melody: '1 - 1 - 3 1 | 5_ . 5_ . 5_ . | 2 - 2 - 4 2 | 5_ . 5_ . 5_ . | 1 - 2 - 3 4 | 3 - 2 - 1 - | 2 3 2 3 . . | 2 . 7_ . 1 .',
  chords: '1 | 1 | 5 | 5 | 1 | 1 | 5 | 5 5 1',
  words: lang('아기 곰이 쿵쿵쿵 | 꿀을 찾아 킁킁킁 | 동글동글 배불러 | 엉덩이를 흔들어',
    'Little bear goes stomp, stomp, stomp | Finds some honey, chomp, chomp, chomp | Round and full from ear to toe | Wiggle, wiggle, off we go'),
})

const kid = kidAs('bear'), fur = bearCostume

// ---- the wood ---------------------------------------------------------------------------------------------------------
const woodland = horizon => sky(1024, horizon + 30, ['#9fd8fa', '#e4f1f0', '#ffeec9']) +
  hill(1024, 614, horizon - 56, ['#f5dcb4', '#f0d09c'], { swing: 18, waves: 2 }) +
  hill(1024, 614, horizon - 14, ['#d5e08a', '#a9cc62'], { swing: 6, waves: 1 })
const copse = (y, size, seed) => several(8, i => {
  const [x, tall] = [76 + i * 124 + (i * 7 + seed * 5) % 4 * 6, size * (0.85 + (i + seed) % 3 * 0.16)]
  return (i + seed) % 4 === 1 ? fir(x, y, tall, { leaves: '#7fbf8a' }) : tree(x, y + i % 2 * 6, tall, autumn[(i + seed) % 3])
})
const glade = woodland(350) + cloud(140, 130, 0.7) + copse(342, 1.45, 0) + oval(520, 520, 470, 84, '#e8dca0', { see: 0.7 }) +
  leaves(22, { y: 390, w: 1024, h: 210 }) + tree(985, 440, 3.6, autumn[1]) + hive(900, 290) + mushroom(40, 596, 1.7) + mushroom(92, 604, 1.1)

// ---- the tummy --------------------------------------------------------------------------------------------------------
const tootColours = ['#c9f0a0', '#ffe9a0', '#ffc9e0', '#c4e8ff', '#dccbff']
const puff = colour => plump(puffs([[0, 0, 30], [-28, 10, 20], [30, 8, 23], [10, -22, 22], [-16, -16, 18]]), colour) +
  stroke('M-10 4a10 10 0 1 1 12 8', white, 4)
const belly = solid(egg(0, -60, 62, 48), '#c08055', oval(0, -56, 44, 36, '#f9d9a8'),
  stroke('M0 -56a5 5 0 0 1 9 3a11 11 0 0 1 -20 2a18 18 0 0 1 31 -15', '#e0a870', 3.5))
const fullBear = withPart(friend('dabu', { isBare: true, wears: { body: belly } }), 'toot', { at: [56, -36], on: 'all', under: 'cape',
  shows: { none: '', ...filesOf(tootColours, (colour, i) => ({ [`puff${i}`]: place(puff(colour), 112, -44) })) } })
const rubbing = { armL: { turn: again(2, -30, -8) }, armR: { turn: again(2, 8, 30) } }
// A toot lasts, and the napper stirs slowly and listens briefly: so even a child who taps every two seconds empties the tummy.
const toots = [
  [looking('closed', 'o'), { all: squash([1, 0.86, 1.05, 1, 0.96, 1, 0.98, 1]) }],
  [looking('happy', 'open'), { all: { lift: [0, 30, 0, 14, 0, 0] }, ...arms([0, 90, 0, 60, 0]) }],
  [looking('wink', 'smile'), { hips: { turn: [0, -14, -10, -14, 0] }, legR: { turn: [0, -40, -24, -40, 0] } }],
  [looking('wide', 'o'), { hips: { turn: again(2, 0, -7, 7, 0) }, ...ears(again(2, 0, 24)) }],
  [looking('happy', 'yum'), { body: squash([1, 1.1, 0.92, 1.05, 0.97, 1]) }, rubbing],
].map((does, i) => move(1.8, ...does, { toot: { look: [`puff${i}`], size: [[0, 0.4, 'slowing'], [0.6, 1.25], [1.8, 1.6]],
  lift: [[0, 0], [0.5, 0], [1.8, 60]], see: [[0, 1], [0.9, 0.9], [1.8, 0]] } }))

const deckChair = both(s => rod(`M${s * 88} 26L${s * 72} -214`, wood, 12)) +
  solid(rounded(14, [-72, -218], [72, -218], [90, 4], [-90, 4]), white,
    several(4, i => shape(`M${-66 + i * 38} -220h19L${-58 + i * 46} 6h-23Z`, '#7fc4f5'))) + rod('M-94 4H94', wood, 13)
const alarm = bead(0, 0, 44, white) + bead(0, -1, 37, '#ff5d6e') + icon('raised-hand', 0, -1, 50)
function napper() {
  const gavi = friend('gavi', { sits: true })
  return withPart({ ...gavi, bones: { chair: [0, 0], ...gavi.bones }, reach: 360,
    slots: [{ name: 'chair', bone: 'chair', looks: { plain: shadow(0, 28, 110) + deckChair } }, ...gavi.slots] },
    'sign', { at: [132, -214], on: 'chair', shows: { none: '', stop: place(alarm, 132, -214) } })
}
const stop = { sign: { look: ['stop'], size: again(2, 1, 1.12) } }

const firstGame = lang => ({
  'source/1/bear_1_back.jpg': picture(1024, 614, glade, honeyPot(470, 500), honeyPot(420, 530, 0.75), honeyPot(930, 570, 1.1)),
  'source/1/songGame_11_1_1_source.plist': sheet({
    'bear_1_c_1.png': picture(424, 56, place(plate(420, 52, '#e0a066', { deep: 5 }), 2, 3), box(10, 12, 404, 30, 15, cream)),
    'bear_1_c_2.png': picture(400, 28, box(0, 0, 400, 26, 13, down('#b9ec84', '#6cc658')),
      several(10, i => disc(26 + i * 39, 10 + i % 2 * 6, 4 + i % 3, white, { see: 0.6 }))),
    'bear_1_c_3.png': centred(92, 92, bead(0, -2, 42, '#e0a066'), disc(0, -2, 34, cream)),
    'bear_1_c_4.png': centred(80, 80, place(puff(tootColours[0]), -1, 1, { size: 0.58 })),
  }),
  'json/bear_1_a.json': sized(fullBear, [
    move(4, looking(blink(2, 'sad'), 'sad'), rubbing, { body: { wide: again(3, 1, 1.07) }, hips: { turn: again(2, -2, 2) } }), ...toots,
    move(0.8, looking('wide', 'o'), { ...arms([134]), head: { turn: sway(-3) }, face: { shift: [-7] } }),
    together('cheer', { length: 1.4 }),
  ], 1.65, 250),
  'json/bear_1_b.json': skeleton(napper(), [
    together('sleep', { length: 2.4 }),
    move(3, looking('closed', ['smile', 'eat', 'smile', 'eat']), { head: { turn: [9, -9, 9, 0] } }),
    move(3, looking('closed', ['o', 'gape', 'gape', 'o']), arms([0, 110, 110, 0])),
    move(1.3, looking(blink(1, 'wide'), 'o'), stop, { head: { turn: sway(4, 10) }, face: { shift: [7] }, armR: { turn: [-128] } }),
    together('surprise', stop), together('angry', stop), 'wave',
  ], { size: 1.2, middle: 110 }),
  'sound/s11_g1_mirel_idle.mp3': voice(lang('아이고, 배야!', 'Oh, my tummy!'), 'dabu'),
  'sound/s11_g1_gavi_angry.mp3': voice(lang('누가 방귀 뀌었어?', 'Hey! Who tooted?'), 'gavi'), 'sound/snd_angry.mp3': effect('wrong'),
})

// ---- the way home -----------------------------------------------------------------------------------------------------
const chequers = (w, h, side) => several(w / side * h / side, i => {
  const [column, row] = [i % (w / side), Math.floor(i / (w / side))]
  return (column + row) % 2 ? box(column * side, row * side, side, side, 0, '#ff7d6e') : ''
})
const flag = (w, h, side, pole) => solid(slab(0, 0, w, h, side / 2), white, chequers(w, h, side)) + rod(`M0 -2V${pole}`, wood, side / 2) +
  bead(0, -6, side * 0.45, gold)
const run = together('walk', { length: 0.42, hips: { turn: [8] }, all: { lift: again(2, 0, 9) }, mood: { look: ['happy'] },
  legL: { turn: sway(40, -36) }, legR: { turn: sway(-40, 36) }, armL: { turn: sway(0, 60) }, armR: { turn: sway(-60, 0) } })
const stumble = move(0.7, { mood: { look: ['sad'] }, hips: { turn: sway(-18, -6) }, armL: { turn: again(2, 60, 110) },
  armR: { turn: again(2, -110, -60) }, legR: { turn: sway(-60, -30) }, dizzy: { look: ['stars'], turn: sway(-14) } })
const runner = withPart(kid, 'dizzy', { at: [0, -200], on: 'head',
  shows: { none: '', stars: rows([[-66, -250], [0, -272], [66, -250]], (x, y) => star(x, y, 15, gold)) } })
const crown = solid(rounded(5, [-38, 0], [-46, -48], [-20, -26], [0, -56], [20, -26], [46, -48], [38, 0]), gold, bead(0, -16, 8, '#ff7d6e'))

const secondGame = {
  ...filesOf([0, 1, 2, 3], i => ({ [`source/2/bear_2_back${i + 1}.jpg`]: picture(1024, 614, stretch(i)) })),
  'source/2/bear_2_back5.jpg': picture(2052, 614, place(homestead, 1028, 0), stretch(4), place(homestead, 1024, 0)),
  'source/2/songGame_11_2_source.plist': sheet({
    ...filesOf(toys, (toy, i) => ({ [`bear_2_b_${i + 1}.png`]: centred(164, 170, shadow(0, 52, 58), place(toy, 0, 52)) })),
    'bear_2_c.png': centred(240, 230, shadow(0, 100, 30), place(flag(108, 72, 18, 160), 0, -62)),
    'bear_2_d_1.png': picture(480, 44, place(plate(476, 36, '#e0a066', { deep: 5 }), 2, 6), box(12, 14, 456, 16, 8, cream),
      several(15, i => disc(30 + i * 30, 22, 3.5, '#f0c48a'))),
    'bear_2_d_4.png': picture(64, 84, place(flag(48, 36, 12, 62), 10, 14)),
    // A hood round the child's face.
    'bear_2_d_2.png': picture(76, 76, both(s => bead(37.4 + s * 23, 16, 10, fur) + disc(37.4 + s * 23, 16, 5, cream)),
      disc(37.4, 44.5, 28.5, 'none', { line: fur, width: 5 })),
  }),
  'json/bear_2_a.json': sized(runner, ['stand', run, stumble, 'cheer'], 0.84, 76),
  'sound/s11_g2_crash.mp3': effect('bump'), 'sound/s11_g2_fly.mp3': effect('whee'), 'sound/snd_clicked.mp3': effect('pop'),
}

export default {
  game: [8, 0],
  tile: box(0, 0, 118, 118, 0, down('#ffeec9', '#ffd08a')) + place(posed(friend('dabu'), 'wave', 0.3), 52, 136, { size: 0.52 }) +
    honeyPot(96, 114, 0.5),
  files: lang => ({
    ...concert(lang, {
      number: 11, title: lang('아기 곰 쿵쿵', 'Little Bear'), colour: '#d9733c', score: score(lang),
      emblem: place(posed(friend('dabu'), 'wave', 0.3), 0, 130) + both(s => honeyPot(s * 150, 80, 1.1)) + icon('honeybee', 130, -60, 50),
      backdrop: ['source/intro/intro_bg.jpg', woodland(400) + copse(410, 2.1, 1) + den(720, 404, 0.9) + boards()],
      cast: {
        'json/bear_in_a': { figure: friend('gavi'), at: [873, 322] }, 'json/bear_in_b': { figure: friend('mirel'), at: [189, 282] },
        'json/bear_in_e': { figure: friend('dabu'), at: [379, 316] }, 'json/bear_in_f': { figure: friend('panda'), at: [640, 314] },
        'json/bear_in_g': { figure: kid, at: [516, 352] },
      },
    }),
    ...games(11, score(lang), {
      says: lang('개구리가 잘 때 곰을 톡톡!', 'Frog asleep? Tap the bear to toot!'),
      ending: lang('뿡! 이제 배가 편안해요.', 'Toot! That tummy feels much better.'),
    }, {
      says: lang('길을 막는 장난감을 휙 던져서 치워 줘요!', 'Flick the toys out of the way!'),
      ending: lang('집에 도착! 달콤한 꿀을 먹어요.', 'Home at last. Time for honey!'), face: faceOn(515, 472, 1.1),
    }),
    ...firstGame(lang), ...secondGame,
    'source/1ed.jpg': picture(1024, 614, glade, rows([[720, 400, 1.2], [790, 310, 0.9], [740, 220, 0.7]], (x, y, size, i) =>
      place(puff(tootColours[i]), x, y, { size })), standing(friend('dabu', { isBare: true }), 560, 476, 1.45, 'wave'),
      standing(friend('gavi'), 290, 470, 1.1, 'dance'), honeyPot(130, 470)),
    'source/2ed.jpg': picture(1024, 614, woodland(330), copse(324, 1.5, 2), den(840, 380, 0.95), leaves(20, { y: 370, w: 1024, h: 230 }),
      stagecraft.blanket(512, 462), standing(friend('dabu'), 310, 460, 1, 'wave'), standing(friend('mirel'), 710, 460, 0.95, 'dance'),
      standing(kid, 515, 472, 1.1, hooray), honeyPot(190, 490, 0.9), honeyPot(830, 494, 0.9)),
    'source/2ed_head.png': pivoted(place(crown, 0, -44)),
  }),
}
