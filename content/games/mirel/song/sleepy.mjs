// The sleep song: seven friends won't stay in their beds, and six can't sleep without something.
import {
  again, alive, arms, around, aside, bead, blink, block, box, centred, cloud, cream, disc, ears, effect, egg, filesOf, glow, gold,
  holding, icon, known, lighter, looking, moon, move, oval, picture, place, plate, plump, posed, puffs, rod, rows, several, shadow, sheet,
  skeleton, solid, squash, star, stroke, sway, thing, tinted, together, twinkle, voice, white, withPart, words,
} from '../../../kit.mjs'
import { inPyjamas } from './bedtime.home.mjs'
import { attic, bedBack, bedFoot, comforts, fairyLights, pastels, quilt, rooftops, roundWindow } from './sleepy.attic.mjs'
import { bedroomOf, wallOf } from './sleepy.rooms.mjs'
import { boards, concert, faceOn, games, hooray, kidAs, notes } from './songs.pack.mjs'

const score = lang => ({
  key: 'C', mood: 'lullaby', beats: 3, pace: 72, strum: ['musicbox', '1 . 2 . 3 .'], bass: '1 - - - 1 -', drums: {},
  melody: `6 - - 5 3 1 | 2 1 2 - - . | 6 - - 5 3 1 | 2 - 2 - 3 - | 4 - - 3 2 1 | 2 3 5 - - . | 6 - - 5 3 1 | 2 7_ 1 - - .`,
  chords: '6 | 5 | 6 | 5 5 1 | 4 | 5 | 6 | 5 1 1',
  words: lang('하암 하품 나와요 | 잠이 솔솔 오네요 | 폭신폭신 이불 속 | 꿈나라로 떠나요',
    'Sleepy head, it is so late | All your games and toys can wait | Pull the blanket to your chin | Close your eyes, let dreams come in'),
})

// The child brings sleep: it rides a cloud, and the star of its wand comes down where the finger was.
const kid = kidAs('panda')
const wand = rod('M-10 6L58 -28', white, 7) + disc(70, -34, 44, glow('#fff3b0')) + star(70, -34, 24, gold, { line: '#ffb92e', width: 5 })
const sandman = withPart(holding(kid, wand, { swings: true }), 'cloud', { on: 'all', shows: cloud(0, 2, 1.1, '#d6ccff'), under: 'cape' })
const conjuring = move(0.9, { mood: { look: ['happy'] }, armR: { turn: [-70, 10, -20, 4, 0] }, hips: { turn: [-5, 5, 0] } })

// ---- seven beds -------------------------------------------------------------------------------------------------------
/** Several figures in one skeleton. Each has the moves "name_1", "name_2" and so on, in which only it is seen. */
function troupe(members, how) {
  const all = { bones: {}, slots: [], reach: 340 }, moves = {}
  for (const [member, [{ bones, slots: every }, ...does]] of Object.entries(members)) {
    const own = name => `${member}_${name}`, slots = every.filter(({ looks }) => Object.values(looks).some(Boolean))
    for (const [name, [x, y, parent]] of Object.entries(bones)) all.bones[own(name)] = parent ? [x, y, own(parent)] : [x, y]
    all.slots.push(...slots.map(({ name, bone, looks }) => ({ name: own(name), bone: own(bone), looks: { away: '', ...looks } })))
    does.map(known).forEach((parts, i) => {
      const shown = Object.fromEntries(slots.map(({ name, looks }) => [name, { look: [Object.keys(looks)[0]] }]))
      const kept = Object.entries(together(shown, parts)).filter(([name]) => bones[name] || shown[name])
      moves[own(i + 1)] = { length: parts.length, ...Object.fromEntries(kept.map(([name, part]) => [own(name), part])) }
    })
  }
  return skeleton(all, moves, how)
}

// Who only peeps out stands still at its beginning, and sleeps.
const romping = move(0.7, looking([[0, 'closed'], [0.1, 'open']], [[0, 'smile'], [0.1, 'open']]), {
  all: { lift: [[0, 0, 'slowing'], [0.35, 30, 'quickening'], [0.7, 0]] }, head: { turn: sway(-4) },
  ...arms(sway(50, 104)), ...ears(sway(0, 14)),
})
const bomb = alive({
  spring: stroke(`M0 -20${'l22 -8l-44 -8l22 -4'.repeat(3)}`, '#b9b0e8', 7),
  spark: [star(44, -222, 17, '#ff9f3c', {}, { points: 7 }) + disc(44, -222, 7, '#fff6b0'), 44, -222],
  body: stroke('M14 -196Q20 -224 42 -220', '#c9935e', 6) + block(-6, -204, 34, 22, 6, '#8a7fc0') + solid(egg(0, -132, 60), '#7468c8'),
  smoke: [{ none: '', cloud: plump(puffs([[0, -140, 56], [-52, -120, 36], [52, -122, 38], [-34, -182, 34], [36, -180, 34]]), '#e4dcfa') +
    star(0, -144, 48, '#ffb347', {}, { points: 8, inner: 0.6 }) }, 0, -140],
}, { face: { at: [0, -138] }, foot: [0, 0] })
const bang = move(0.9, looking([[0, 'none'], [0.6, 'closed']], [[0, 'none'], [0.6, 'o']]), {
  smoke: { look: ['cloud'], size: [[0, 0.8, 'slowing'], [0.3, 1.25], [0.9, 1.4]], see: [[0, 1], [0.5, 1], [0.9, 0]] },
  spark: { look: ['none'] },
})

const sleepers = ['dabu', 'fennic', 'sisel', 'gavi', 'hulm', 'mirel', 'nemt']
const snore = several(3, i => words('Z', i * 22, -i * 26, 26 + i * 8, white, { edge: '#8f7bd0' }))

const hidden = drawing => ({ none: '', shown: drawing }), shown = { look: ['shown'] }
const bed = alive({
  back: hidden(bedBack()), quilt: [hidden(quilt), 0, -8],
  foot: hidden(bedFoot()), snore: [hidden(place(snore, 70, -150)), 70, -150],
})
const covered = (length, tall) => ({ length, foot: shown, quilt: { ...shown, tall } })

const standingOn = (x, y, w, drawing) => shadow(x, y, w) + drawing
const nightLight = (x, y) => disc(x, y - 40, 100, glow('#fff0b0'), { see: 0.55 }) +
  standingOn(x, y, 24, place(comforts.lamp, x, y - 36, { size: 0.36 }))
const toy = (name, x, y, size) => standingOn(x, y, size * 0.42, icon(name, x, y - size * 0.44, size))
const dormitory = attic(196) + roundWindow(200, 128, 44) + roundWindow(840, 128, 44) + fairyLights(290, 750, 96, 9) +
  oval(520, 440, 400, 130, '#a9a0d8', { see: 0.55 }) + oval(520, 440, 370, 112, 'none', { line: '#e4dcfa', width: 5, see: 0.5 })

const firstGame = lang => ({
  'source/1/1_back.jpg': picture(1024, 614, dormitory, nightLight(524, 232)),
  // These lie between the rows of beds, from the lower left corner.
  'source/1/1_back_a.png': picture(110, 340, toy('teddy-bear', 52, 70, 70)),
  'source/1/1_back_b.png': picture(740, 240, toy('locomotive', 694, 62, 62)),
  'source/1/1_back_c.png': picture(660, 90, toy('books', 430, 76, 62), toy('thong-sandal', 590, 74, 44), toy('thong-sandal', 622, 80, 44)),
  'source/1/songGame_10_1_source.plist': sheet({
    '1_gauge_1.png': picture(480, 56, place(plate(476, 52, '#7468c8', { deep: 5 }), 2, 3), box(18, 12, 444, 30, 15, '#3b2f7a'),
      several(7, i => star(50 + i * 63, 27, 8, '#7468c8'))),
    '1_gauge_2.png': picture(440, 28, box(0, 0, 440, 26, 13, '#ffd966'), several(7, i => star(30 + i * 63, 13, 9, white))),
    '1_gauge_3.png': centred(84, 84, bead(0, -2, 38, '#7468c8'), place(moon(0, 0, 46), 2, -2, { size: 0.4 })),
  }),
  'json/1_a.json': skeleton(bed, [
    { ...covered(2.4, [1.6, 1.7, 1.6]), snore: { ...shown, lift: [0, 14, 0] } },
    covered(1.2, [1.6, 1]), covered(3, [1, 1.04, 1]), covered(1, [[0, 1], [0.25, 1.6], [1, 1.6]]), { length: 1, back: shown },
  ]),
  'json/1_character.json': troupe({
    bomb: [bomb, move(0.5, { hips: { turn: sway(-7) }, spark: { size: again(2, 1, 1.4) } }, looking('angry', 'smile')), bang],
    ...filesOf(sleepers, name => ({ [name]: [inPyjamas(name), romping, 'sleep'] })),
  }, { middle: -22 }),
  'json/2_c.json': skeleton(sandman, [together('stand', { all: { lift: sway(-4) } }), conjuring, 'shake',
    move(1.2, { mood: { look: ['happy'] }, all: { lift: sway(0, 10) }, armL: { turn: again(2, 60, 100) }, hips: { turn: sway(-4) } }),
    conjuring],
    { middle: 105, size: 0.9 }),
  'sound/success_snd_0.mp3': effect('twinkle'),
  ...filesOf(sleepers, name => ({ [`sound/se_${name}_sleep_${name === 'dabu' ? 4 : 1}.mp3`]: aside(lang('아함…', 'Aaah…'), name) })),
})

// ---- six wishes -------------------------------------------------------------------------------------------------------
const glad = (drawing, count = 3) => several(count, i => place(drawing, (i - (count - 1) / 2) * 130, i % 2 ? -138 : -90, { turn: (i - 1) * 14 }))
const wishes = [
  { name: 'mirel', item: 1, wants: 'lamp', brings: star(0, 0, 22, gold),
    no: ['아니야, 너무 깜깜해.', 'No, it\'s too dark.'], yes: ['등불이다! 이제 안 무서워.', 'A night light! Thank you.'] },
  { name: 'fennic', item: 3, wants: 'book', brings: icon('ringed-planet', 0, 0, 62),
    no: ['아니야, 이야기가 듣고 싶어.', 'No, I\'d like a story.'], yes: ['그림책이다! 고마워.', 'A storybook! Thank you.'] },
  { name: 'sisel', item: 5, wants: 'water', brings: icon('pink-heart', 0, 0, 52),
    no: ['아니야, 목이 말라.', 'No, I\'m thirsty.'], yes: ['시원한 물이다! 고마워.', 'Some water! Thank you.'] },
  { name: 'dabu', item: 7, wants: 'teddy', brings: icon('red-heart', 0, 0, 52),
    no: ['아니야, 꼭 안고 자고 싶어.', 'No, I need something to hug.'], yes: ['내 곰 인형! 고마워.', 'My teddy! Thank you.'] },
  { name: 'gavi', item: 9, wants: 'musicBox', brings: notes('#fff3b0'),
    no: ['아니야, 자장가가 듣고 싶어.', 'No, I\'d like a lullaby.'], yes: ['오르골이다! 고마워.', 'A music box! Thank you.'] },
  { name: 'hulm', item: 12, wants: 'blanket', brings: twinkle(0, 0, 26, '#fff3b0'),
    no: ['아니야, 너무 추워.', 'No, I\'m so cold.'], yes: ['포근한 담요다! 고마워.', 'A warm blanket! Thank you.'] },
]
const tooLively = { 2: 'drum', 4: 'soccer-ball', 6: 'trumpet', 8: 'alarm-clock', 10: 'lollipop', 11: 'kite' }
const onPlate = drawing => centred(120, 120, bead(0, -2, 54, cream), drawing)

// In its bed, with what it wants in its thoughts.
function wisher({ name, wants }) {
  const one = inPyjamas(name), part = (slot, drawing, bone = 'bed') => ({ name: slot, bone, looks: { plain: drawing, none: '' } })
  const thought = bead(-76, -222, 7, white) + bead(-94, -240, 11, white) + solid(egg(-146, -272, 56, 52), white) +
    place(comforts[wants], -146, -273, { size: 0.38 })
  const figure = {
    bones: { bed: [0, 0], quilt: [0, 0, 'bed'], thought: [-76, -222, 'bed'], ...one.bones }, reach: 340,
    slots: [part('back', place(bedBack(), 0, 14)), ...one.slots, part('quilt', place(quilt, 0, 10), 'quilt'),
      part('foot', place(bedFoot(), 0, 10)),
      part('thought', thought, 'thought')],
  }
  const restless = together('stand', looking(blink(1.9, 'sad'), 'sad'), { thought: { size: again(2, 1, 1.06) } })
  return skeleton(figure, [restless, together('sleep', { quilt: { tall: [1.9, 2, 1.9] }, thought: { look: ['none'] } }),
    together('shake', { thought: { size: [1, 1.2, 1] } })], { size: 1.15, middle: 178, aside: 10 })
}

const spell = thing({ stars: disc(0, 0, 170, glow('#fff6c4')) +
  around(10, i => i % 2 ? twinkle(0, -110, 22) : star(0, -140, 20, pastels[i / 2 % 4])) })

const secondGame = lang => ({
  'source/2/songGame_10_2_source.plist': sheet({
    ...filesOf(wishes, ({ name, item, wants }, i) => ({
      [`2_item_${item}.png`]: onPlate(place(comforts[wants], 0, -3, { size: 0.45 })),
      [`2_bar_${i + 1}.png`]: picture(980, 104, place(plate(972, 94, lighter(wallOf(name), 0.25), { round: 46 }), 4, 6)),
    })),
    ...filesOf(Object.entries(tooLively), ([item, name]) => ({ [`2_item_${item}.png`]: onPlate(icon(name, 0, -2, 88)) })),
  }),
  'json/2_b.json': skeleton(spell, [{ length: 1.5, body: { size: [[0, 0.1], [1, 1.1], [1.5, 1.3]], turn: [0, 150] },
    stars: { see: [[0, 1], [1.1, 1], [1.5, 0]] } }], { aside: -34 }),
  ...filesOf(wishes, (wish, i) => ({
    [`source/2/2_${i + 1}/2_${i + 1}_back.jpg`]: picture(1024, 614, bedroomOf(wish.name)),
    [`json/2_${i + 1}_a.json`]: wisher(wish),
    [`json/2_${i + 1}_b.json`]: skeleton(thing({ halo: disc(0, 0, 150, glow(white), { see: 0.7 }),
      shape: tinted(comforts[wish.wants], '#8f7be0'),
      mark: bead(74, -84, 30, gold) + words('?', 74, -84, 44, white) }),
        [{ length: 1.6, halo: { see: [1, 0.4, 1] }, shape: { see: [0.55, 0.8, 0.55] } }]),
    [`json/2_${i + 1}_c.json`]: skeleton(alive({ halo: disc(0, 0, 190, glow('#fff0b0')), body: comforts[wish.wants],
      joy: [glad(wish.brings), 0, 0] },
      { foot: [0, 100] }), [{ length: 1.4, body: squash([1, 1.04, 1]), joy: { turn: sway(-6), lift: [0, 10, 0] } }]),
    [`sound/s10_g2_${wish.name}_wrong.mp3`]: voice(lang(...wish.no), wish.name),
    [`sound/s10_g2_${wish.name}_right.mp3`]: voice(lang(...wish.yes), wish.name),
  })),
})

const tuckedIn = (name, x, y, size) => place(bedBack() + place(posed(inPyjamas(name), 'sleep', 0.3), 0, -8) +
  `<g transform="translate(0 -8) scale(1 1.7)">${quilt}</g>` + place(bedFoot(), 0, -15), x, y, { size })
const afloat = (x, y, size) => place(posed(sandman, { length: 1, armL: hooray.armL }), x, y, { size })

export default {
  game: [7, 9],
  tile: box(0, 0, 118, 118, 0, '#5f8fb0') + tuckedIn('dabu', 59, 116, 0.44),
  files: lang => ({
    ...concert(lang, {
      number: 10, title: lang('코 자자', 'Sleepy Head'), colour: '#3f7fc4', score: score(lang),
      emblem: tuckedIn('dabu', 0, 110, 0.95) + place(snore, 140, -30) + moon(-160, -30, 36),
      backdrop: ['source/intro/intro_back.jpg', attic(450) + roundWindow(512, 170, 74) + fairyLights(150, 430, 130, 6) +
        fairyLights(594, 874, 130, 6) + boards('#c9a08f')],
      cast: {
        'json/intro_a': { figure: inPyjamas('hulm'), at: [870, 316] },
        'json/intro_b': { figure: inPyjamas('fennic'), at: [226, 323], stands: [216, 466, 0.76] },
        'json/intro_d': { figure: inPyjamas('dabu'), at: [377, 328], stands: [350, 496, 1] },
        'json/intro_e': { figure: inPyjamas('mirel'), at: [653, 318] }, 'json/intro_f': { figure: kid, at: [511, 326] },
        'json/intro_c': { figure: inPyjamas('nemt'), at: [124, 293], stands: [112, 500, 0.7] },
      },
    }),
    ...games(10, score(lang), {
      says: lang('안 자고 노는 친구를 톡 눌러 재워 줘요.', 'Tap the friends who are awake, and send them to sleep.'),
      ending: lang('쉿! 친구들이 모두 잠들었어요.', 'Shh! All the friends are asleep.'), face: faceOn(512, 460, 0.95),
    }, {
      says: lang('친구가 잘 때 필요한 걸 찾아 줘요.', 'Find what your friend needs to fall asleep.'),
      ending: lang('포근한 밤이에요. 좋은 꿈 꿔요!', 'Snug and warm. Sweet dreams!'), face: faceOn(512, 330, 1),
    }),
    ...firstGame(lang), ...secondGame(lang),
    'source/1_ed/1_ed.jpg': picture(1024, 614, dormitory, rows([[322, 270, 0.62], [512, 250, 0.6], [702, 270, 0.62], [130, 350, 0.72],
      [894, 350, 0.72], [290, 470, 0.8], [750, 470, 0.8]], (x, y, size, i) => tuckedIn(sleepers[i], x, y, size)), afloat(512, 460, 0.95)),
    'source/2_ed/2_ed.jpg': picture(1024, 614, box(0, 0, 1024, 614, 0, '#4a4a9e'), disc(512, 240, 420, glow('#8a74c4')),
      disc(512, 190, 260, glow('#fff3b0'), { see: 0.6 }),
      solid(egg(512, 190, 160), '#fff0b8', rows([[410, 140, 22], [596, 100, 15], [626, 240, 18]], (x, y, r) => disc(x, y, r, '#f7dd90'))),
      several(26, i => twinkle(20 + i * 39, 20 + i * 137 % 560, 4 + i % 3 * 3, '#fff3b0')), rooftops(600),
      rows([[130, 200], [110, 440], [320, 420], [704, 430], [900, 440], [860, 210]], (x, y, i) =>
        place(posed(inPyjamas(wishes[i].name, true), 'sleep', 0.3), x, y, { size: 0.68 }) +
        place(comforts[wishes[i].wants], x - 66, y - 40, { size: 0.34 }) + cloud(x - 10, y + 16, 1, '#eeebff')), afloat(512, 330, 1)),
  }),
}
